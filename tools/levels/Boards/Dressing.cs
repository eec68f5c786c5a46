using Velmora.Game.Puzzle;

namespace Velmora.Levels;

/// <summary>Puts ice or glue on some tiles, mirrored like the board.</summary>
static class Dressing
{
    const float LeastShare = 0.04f, MostShare = 0.12f;

    static readonly Spot[] Neighbours = [new(2, 0), new(-2, 0), new(0, 2), new(0, -2)];

    /// <returns>False where the board has no place for what is planned.</returns>
    public static bool Dress(BoardSketch board, LevelPlan plan, Rng random)
    {
        if (plan.Obstacle == Obstacle.None) return true;
        var count = (int)(board.Count * random.Float(LeastShare, MostShare));
        if (plan.Obstacle == Obstacle.Ice) AddIce(board, count, plan.IsObstacleNew, random);
        else AddGlue(board, count, plan.IsObstacleNew, random);
        return board.Attachments.Count > 0;
    }

    /// <summary>Ice on tiles with at least two plain neighbours, so that it always breaks.</summary>
    /// <param name="openOnly">Where players have only just met it.</param>
    public static void AddIce(BoardSketch board, int count, bool openOnly, Rng random)
    {
        foreach (var (layer, spot) in Shuffled(board, random))
        {
            if (board.Attachments.Count >= count) return;
            Spot[] pair = [spot, spot.Mirrored];
            if (openOnly && pair.Any(tile => board.CoverOf(layer, tile) > 0)) continue;
            if (!pair.All(tile => CanFreeze(board, layer, tile))) continue;
            foreach (var tile in pair) board.Attachments[(layer, tile)] = AttachIds.Ice;
            if (pair.Any(tile => !CanFreeze(board, layer, tile)))
                foreach (var tile in pair) board.Attachments.Remove((layer, tile));
        }
    }

    /// <summary>Glue on pairs in a row whose halves are covered alike, else one half would long wait for the other.</summary>
    public static void AddGlue(BoardSketch board, int count, bool openOnly, Rng random)
    {
        foreach (var (layer, left) in Shuffled(board, random))
        {
            if (board.Attachments.Count >= count) return;
            var right = left.Move(2, 0);
            Spot[] tiles = [left, right, left.Mirrored, right.Mirrored];
            if (!tiles.All(tile => board.Layers[layer].Contains(tile) && !board.Piles.ContainsKey(tile))) continue;
            if (board.CoverOf(layer, left) is var cover && cover != board.CoverOf(layer, right) || openOnly && cover > 0) continue;
            if (tiles.Any(tile =>
                IsDressed(board, layer, tile) || IsDressed(board, layer, tile.Move(2, 0)) || IsDressed(board, layer, tile.Move(-2, 0))))
            {
                continue;
            }
            if (right.Mirrored.X is var other && other != left.X && Math.Abs(other - left.X) < 6) continue;
            foreach (var tile in tiles) board.Attachments[(layer, tile)] = AttachIds.Glue;
        }
    }

    static bool CanFreeze(BoardSketch board, int layer, Spot tile) =>
        board.Layers[layer].Contains(tile) && !board.Piles.ContainsKey(tile)
        && Neighbours.Count(step => board.Layers[layer].Contains(tile + step)) >= 2
        && !Neighbours.Any(step => IsDressed(board, layer, tile + step));

    static bool IsDressed(BoardSketch board, int layer, Spot tile) => board.Attachments.ContainsKey((layer, tile));

    static List<(int Layer, Spot Spot)> Shuffled(BoardSketch board, Rng random)
    {
        var tiles = board.Layers.SelectMany((layer, i) => layer.OrderBy(spot => spot.Cell).Select(spot => (i, spot))).ToList();
        random.Shuffle(tiles);
        return tiles;
    }
}

using Velmora.Game.Puzzle;

namespace Velmora.Levels;

/// <summary>Two fanned piles beside a board.</summary>
static class PileUp
{
    static readonly (TileMoveDirectionType Direction, int X, int Y)[] Ways =
    [
        (TileMoveDirectionType.Right, 1, 0),
        (TileMoveDirectionType.Left, -1, 0),
        (TileMoveDirectionType.Up, 0, -1),
        (TileMoveDirectionType.Down, 0, 1),
    ];

    /// <returns>False where the board leaves no room.</returns>
    public static bool Add(BoardSketch board, int height, Rng random)
    {
        var taken = Area.Under(board.Layers.SelectMany(layer => layer));
        var places = (from y in Enumerable.Range(0, Spot.Last + 1)
                      from x in Enumerable.Range(0, 6)
                      let spot = new Spot(x, y)
                      where IsFree(taken, spot)
                      from way in Ways
                      let fanned = spot.Move(way.X, way.Y)
                      where fanned.X >= 0 && fanned.X < 6 && fanned.Y is >= 0 and <= Spot.Last && IsFree(taken, fanned)
                      select (Spot: spot, way.Direction)).ToList();
        if (places.Count == 0) return false;
        var (place, direction) = random.Pick(places);
        Add(board, place, direction, height);
        return true;
    }

    /// <summary>One pile here, its mirrored twin on the other side.</summary>
    public static void Add(BoardSketch board, Spot place, TileMoveDirectionType direction, int height)
    {
        board.Piles[place] = direction;
        board.Piles[place.Mirrored] = direction switch
        {
            TileMoveDirectionType.Right => TileMoveDirectionType.Left,
            TileMoveDirectionType.Left => TileMoveDirectionType.Right,
            _ => direction,
        };
        while (board.Layers.Count < height) board.Layers.Add([]);
        foreach (var layer in board.Layers.Take(height)) layer.UnionWith([place, place.Mirrored]);
    }

    static bool IsFree(Area taken, Spot tile) => !taken.Touches(tile) && !taken.Touches(tile.Mirrored);
}

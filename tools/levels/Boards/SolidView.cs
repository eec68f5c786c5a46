using Velmora.Game.Puzzle;

namespace Velmora.Levels;

/// <summary>A board through all its layers. Two that differ only in their top look unlike and play alike.</summary>
sealed class SolidView(BoardSketch board)
{
    /// <summary>In half tiles: a tile more at the upper edge moves all the others.</summary>
    static readonly int[] Shifts = [0, -2, 2];

    readonly TileSet[][] mirrorings =
        [.. from layers in board.Turnings() from shift in Shifts select layers.Select(layer => SetOf(layer, shift)).ToArray()];

    readonly int count = board.Count;

    /// <summary>Whether the two have this share of their tiles in common, whichever way one of them is turned over.</summary>
    public bool IsLike(SolidView other, double share)
    {
        if (ShareOf(Math.Min(count, other.count)) < share) return false;
        var (most, theirs) = (0, other.mirrorings[0]);
        foreach (var mine in mirrorings)
        {
            var common = 0;
            for (var layer = 0; layer < Math.Min(mine.Length, theirs.Length); layer++) common += (mine[layer] & theirs[layer]).Count;
            most = Math.Max(most, common);
        }
        return ShareOf(most) >= share;

        double ShareOf(int common) => (double)common / (count + other.count - common);
    }

    static TileSet SetOf(List<Spot> layer, int shift) => layer
        .Select(spot => spot.Move(0, shift))
        .Where(spot => spot.Y is >= 0 and <= Spot.Last)
        .Aggregate(default(TileSet), (set, spot) => set | TileSet.Of(spot.Cell));
}

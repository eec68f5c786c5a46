using System.Runtime.Intrinsics;

namespace Velmora.Levels;

/// <summary>
/// A board from above: the quarter of a tile that each square of half a tile shows. Two boards that look alike are one too many.
/// </summary>
sealed class TopView(BoardSketch board)
{
    const int Size = Area.Size;

    readonly byte[][] mirrorings = [.. board.Turnings().Select(QuartersOf)];

    /// <summary>From 0 to 1: how much of the two looks the same, whichever way one of them is turned over.</summary>
    public double Likeness(TopView other) => mirrorings.Max(view => Likeness(view, other.mirrorings[0]));

    static double Likeness(byte[] a, byte[] b)
    {
        int same = 0, all = 0;
        for (var row = 0; row < a.Length; row += Size)
        {
            var (mine, theirs) = (Vector128.Create(a, row), Vector128.Create(b, row));
            var empty = Vector128.Count(mine | theirs, (byte)0);
            all += Size - empty;
            same += Vector128.Count(mine ^ theirs, (byte)0) - empty;
        }
        return (double)same / all;
    }

    static byte[] QuartersOf(List<Spot>[] layers)
    {
        var quarters = new byte[Size * Size];
        foreach (var tile in layers.SelectMany(layer => layer))
            for (var quarter = 0; quarter < 4; quarter++)
                quarters[(tile.Y + quarter / 2) * Size + tile.X + quarter % 2] = (byte)(quarter + 1);
        return quarters;
    }
}

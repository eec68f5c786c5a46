namespace Velmora.Levels;

/// <summary>A board from above: the quarter of a tile that each square of half a tile shows. Two boards that look alike are one too many.</summary>
sealed class TopView
{
    const int Size = Area.Size;

    readonly byte[] quarters = new byte[Size * Size];
    readonly byte[][] mirrorings;

    public TopView(BoardSketch board)
    {
        foreach (var layer in board.Layers)
            foreach (var tile in layer)
                for (var quarter = 0; quarter < 4; quarter++)
                    quarters[(tile.Y + quarter / 2) * Size + tile.X + quarter % 2] = (byte)(quarter + 1);
        mirrorings = [quarters, Mirror(true, false), Mirror(false, true), Mirror(true, true)];
    }

    /// <summary>From 0 to 1: how much of the two looks the same, whichever way one of them is turned over.</summary>
    public double Likeness(TopView other) => mirrorings.Max(view => Likeness(view, other.quarters));

    static double Likeness(byte[] a, byte[] b)
    {
        int same = 0, all = 0;
        for (var i = 0; i < a.Length; i++)
        {
            if ((a[i] | b[i]) == 0) continue;
            all++;
            if (a[i] == b[i]) same++;
        }
        return (double)same / all;
    }

    byte[] Mirror(bool across, bool down)
    {
        var turned = new byte[quarters.Length];
        for (var i = 0; i < quarters.Length; i++)
        {
            if (quarters[i] == 0) continue;
            var (x, y) = (i % Size, i / Size);
            var quarter = (quarters[i] - 1) ^ (across ? 1 : 0) ^ (down ? 2 : 0);
            turned[(down ? Size - 1 - y : y) * Size + (across ? Size - 1 - x : x)] = (byte)(quarter + 1);
        }
        return turned;
    }
}

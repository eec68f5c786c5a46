namespace Velmora.Engine;

/// <summary>
/// Finds what changed between two frames. The window is a grid; whatever is drawn mixes a number for its looks into every cell
/// that it touches, and a cell that ends on the same number as in the frame before shows the same.
/// </summary>
sealed class FrameMarks
{
    public const int Columns = 16, Rows = 32;

    /// <summary>Smoothing reaches this many pixels beyond an edge.</summary>
    const float Fringe = 2;

    const ulong Mixer = 0x100000001B3;

    ulong[] now = new ulong[Columns * Rows], before = new ulong[Columns * Rows];
    bool isAllNew, wasAllNew;
    SKRectI frame;
    SKRect visible; // what the clips around leave to be seen

    public int CellWidth { get; private set; }

    public int CellHeight { get; private set; }

    public void BeginFrame(int width, int height, bool isAllNew)
    {
        (CellWidth, CellHeight) = ((width + Columns - 1) / Columns, (height + Rows - 1) / Rows);
        visible = frame = new(0, 0, width, height);
        (now, before) = (before, now);
        Array.Clear(now);
        (wasAllNew, this.isAllNew) = (this.isAllNew, isAllNew);
    }

    /// <param name="pixels">Where it is drawn.</param>
    public void Mark(SKRect pixels, int looks)
    {
        pixels.Inflate(Fringe, Fringe);
        pixels.Intersect(visible);
        if (pixels.IsEmpty) return;
        int left = Cell(pixels.Left, CellWidth, Columns), right = Cell(pixels.Right, CellWidth, Columns);
        int top = Cell(pixels.Top, CellHeight, Rows), bottom = Cell(pixels.Bottom, CellHeight, Rows);
        for (var row = Math.Max(top, 0); row <= Math.Min(bottom, Rows - 1); row++)
        {
            for (var column = Math.Max(left, 0); column <= Math.Min(right, Columns - 1); column++)
            {
                ref var cell = ref now[row * Columns + column];
                cell = (cell ^ (uint)looks) * Mixer + 1;
            }
        }
    }

    /// <summary>Until it ends, nothing is marked outside these pixels.</summary>
    /// <returns>For <see cref="EndClip"/>.</returns>
    public SKRect BeginClip(SKRect pixels)
    {
        var outer = visible;
        visible.Intersect(SKRect.Inflate(pixels, Fringe, Fringe));
        return outer;
    }

    /// <summary>The end is marked too: the last thing inside a clip looks otherwise than the first one after it.</summary>
    public void EndClip(SKRect outer)
    {
        Mark(visible, looks: 0);
        visible = outer;
    }

    /// <summary>Something is drawn of which nobody knows where or how: this frame and the next are drawn whole.</summary>
    public void MarkAll() => isAllNew = true;

    bool HasChanged(int row, int column) =>
        isAllNew || wasAllNew || now[row * Columns + column] != before[row * Columns + column];

    /// <summary>Finds what has changed, in pixels; each part lies within one row of cells, and the upper ones come first.</summary>
    /// <returns>How many pixels they have.</returns>
    public int FindChanges(List<SKRectI> parts)
    {
        parts.Clear();
        var pixels = 0;
        for (var row = 0; row < Rows; row++)
        {
            for (var column = 0; column < Columns; column++)
            {
                var first = column;
                while (column < Columns && HasChanged(row, column)) column++;
                var part = new SKRectI(first * CellWidth, row * CellHeight, column * CellWidth, (row + 1) * CellHeight);
                part.Intersect(frame);
                if (part.Width <= 0 || part.Height <= 0) continue;
                parts.Add(part);
                pixels += part.Width * part.Height;
            }
        }
        return pixels;
    }

    static int Cell(float pixel, int size, int count) => (int)Math.Clamp(MathF.Floor(pixel / size), -1, count);
}

namespace Velmora.Engine;

/// <summary>Puts its active children side by side or one below the other, and can take the size they need.</summary>
public abstract class Layout : Node
{
    bool isStale = true;
    float arrangedSum;

    /// <summary>Between two children.</summary>
    public float Spacing { get; set; }

    /// <summary>Free space at the edges.</summary>
    public float Padding { get; set; }

    /// <summary>Takes the size of its content.</summary>
    public bool FitsContent { get; set; } = true;

    /// <summary>Children changed their size or activity: arrange them before the next frame is drawn.</summary>
    public void Rearrange() => isStale = true;

    /// <summary>At once, for whoever needs the sizes now.</summary>
    public void ArrangeNow()
    {
        isStale = false;
        List<Node> shown = [.. Children.Where(child => child.Active)];
        var needed = Arrange(shown);
        if (FitsContent) Size = needed;
    }

    /// <summary>Places the children around the middle and answers the size they need.</summary>
    protected abstract Vector2 Arrange(List<Node> shown);

    protected override void OnChildrenChanged() => Rearrange();

    protected override void OnEnable() => ArrangeNow();

    protected override void OnUpdate()
    {
        if (!isStale && Sum() == arrangedSum) return;
        ArrangeNow();
        arrangedSum = Sum();
    }

    /// <summary>Changes when a child appears, disappears or grows.</summary>
    float Sum()
    {
        var sum = 0f;
        for (var i = 0; i < Children.Count; i++)
        {
            var child = Children[i];
            if (child.Active) sum += (i + 1) * (child.Width + child.Height * 1.37f + 1);
        }
        return sum;
    }
}

public class Row : Layout
{
    protected override Vector2 Arrange(List<Node> shown)
    {
        var width = shown.Sum(child => child.Width * child.ScaleX) + Spacing * MathF.Max(0, shown.Count - 1) + 2 * Padding;
        var x = -width / 2 + Padding;
        foreach (var child in shown)
        {
            var own = child.Width * child.ScaleX;
            child.X = x + own * child.Pivot.X;
            x += own + Spacing;
        }
        return new(width, shown.Count == 0 ? 0 : shown.Max(child => child.Height * child.ScaleY) + 2 * Padding);
    }
}

public class Column : Layout
{
    protected override Vector2 Arrange(List<Node> shown)
    {
        var height = shown.Sum(child => child.Height * child.ScaleY) + Spacing * MathF.Max(0, shown.Count - 1) + 2 * Padding;
        var y = height / 2 - Padding;
        foreach (var child in shown)
        {
            var own = child.Height * child.ScaleY;
            child.Y = y - own * (1 - child.Pivot.Y);
            y -= own + Spacing;
        }
        return new(shown.Count == 0 ? 0 : shown.Max(child => child.Width * child.ScaleX) + 2 * Padding, height);
    }
}

/// <summary>Rows of cells of one size, filled from the upper left; a short last row can stand in the middle.</summary>
public class Grid : Layout
{
    public int Columns { get; set; } = 1;

    public Vector2 Cell { get; init; }

    public float RowSpacing { get; init; }

    public bool CentersLastRow { get; init; } = true;

    protected override Vector2 Arrange(List<Node> shown)
    {
        var columns = Math.Max(1, Math.Min(Columns, shown.Count));
        var rows = (shown.Count + columns - 1) / columns;
        var width = columns * Cell.X + (columns - 1) * Spacing;
        var height = rows * Cell.Y + Math.Max(0, rows - 1) * RowSpacing;
        for (var i = 0; i < shown.Count; i++)
        {
            int row = i / columns, inRow = row == rows - 1 ? shown.Count - row * columns : columns;
            var rowWidth = CentersLastRow ? inRow * Cell.X + (inRow - 1) * Spacing : width;
            shown[i].Position = new(
                -rowWidth / 2 + Cell.X / 2 + i % columns * (Cell.X + Spacing), height / 2 - Cell.Y / 2 - row * (Cell.Y + RowSpacing));
        }
        return new(width + 2 * Padding, height + 2 * Padding);
    }
}

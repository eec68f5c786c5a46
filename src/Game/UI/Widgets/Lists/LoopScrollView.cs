namespace Velmora.Game.UI;

/// <summary>Where in the window a list brings an item.</summary>
public enum Alignment { Upper, Middle, Lower }

/// <summary>What a list shares with its cells.</summary>
public sealed class CellContext
{
    public int SelectedIndex { get; internal set; } = -1;

    /// <summary>A cell may call it with its index.</summary>
    public Action<int>? OnCellClicked { get; set; }
}

/// <summary>Shows one id of a <see cref="LoopScrollView{TCell}"/> or a <see cref="GridScrollView{TCell}"/>, and later another.</summary>
public abstract class LoopCell : Node
{
    public int Index { get; internal set; }

    public CellContext Context { get; internal set; } = new();

    public abstract void UpdateContent(int item);
}

/// <summary>Ids from top to bottom, one cell for each that is in sight.</summary>
public sealed class LoopScrollView<TCell>(float cellSize = 100) : GridScrollView<TCell>(1, new(0, cellSize)) where TCell : LoopCell, new();

/// <summary>Ids in rows of several cells. Only the rows near the window are on stage.</summary>
public class GridScrollView<TCell> : Node where TCell : LoopCell, new()
{
    readonly ScrollArea area;
    readonly int perRow;
    readonly Vector2 cellSize;
    IReadOnlyList<int> items = [];

    public GridScrollView(int perRow, Vector2 cellSize)
    {
        (this.perRow, this.cellSize) = (perRow, cellSize);
        area = Add(new ScrollArea { Stretch = true });
    }

    public CellContext Context { get; } = new();

    public int DataCount => items.Count;

    public float PaddingTop { get; set => Relayout(ref field, value); }

    public float PaddingBottom { get; set => Relayout(ref field, value); }

    /// <summary>Between two rows.</summary>
    public float Spacing { get; set => Relayout(ref field, value); }

    /// <summary>Between two cells of a row.</summary>
    public float SpacingX { get; set => Relayout(ref field, value); }

    public static float GetAlignment(Alignment alignment) => alignment switch { Alignment.Upper => 0, Alignment.Lower => 1, _ => 0.5f };

    /// <summary>The list stays where it is.</summary>
    public void UpdateData(IReadOnlyList<int> newItems)
    {
        items = newItems;
        Relayout();
    }

    public void UpdateData(IReadOnlyList<int> newItems, int index)
    {
        UpdateData(newItems);
        area.VerticalPosition = PositionOf(index, Alignment.Upper);
    }

    public void UpdateSelection(int index)
    {
        if (index == Context.SelectedIndex) return;
        Context.SelectedIndex = index;
        area.Refresh();
    }

    public void JumpTo(int index, Alignment alignment = Alignment.Middle)
    {
        UpdateSelection(index);
        this.KillTweens();
        area.Stop();
        area.VerticalPosition = PositionOf(index, alignment);
    }

    public void ScrollTo(int index, float duration, Ease easing, Alignment alignment = Alignment.Middle)
    {
        UpdateSelection(index);
        this.KillTweens();
        area.Stop();
        Tween.Value(area.VerticalPosition, PositionOf(index, alignment), duration, value => area.VerticalPosition = value, this)
            .SetEase(easing);
    }

    float PositionOf(int index, Alignment alignment)
    {
        var range = area.Content.Height - area.Height;
        if (range <= 0) return 1;
        var top = PaddingTop + index / perRow * (cellSize.Y + Spacing);
        return 1 - Math.Clamp((top - GetAlignment(alignment) * (area.Height - cellSize.Y)) / range, 0, 1);
    }

    void Relayout(ref float measure, float value)
    {
        measure = value;
        Relayout();
    }

    void Relayout()
    {
        var scrolled = area.Content.Y;
        area.OnReset();
        // each row has half of the spacing above it and half below
        (area.ContentPaddingTop, area.ContentPaddingBottom) = (PaddingTop - Spacing / 2, PaddingBottom - Spacing / 2);
        for (var first = 0; first < items.Count; first += perRow) area.AddColumnLast(new CellRow(this, first));
        area.OnInit();
        area.Content.Y = Math.Clamp(scrolled, 0, MathF.Max(0, area.Content.Height - area.Height));
    }

    sealed class CellGroup : Node;

    sealed class CellRow(GridScrollView<TCell> list, int first) : ScrollColumn<CellGroup>(list.cellSize.Y + list.Spacing)
    {
        protected override void Show(CellGroup row) =>
            EngineUtility.AddChild(row, () => new TCell(), Math.Min(list.perRow, list.DataCount - first), (i, cell) =>
            {
                cell.X = (i - (list.perRow - 1) / 2f) * (list.cellSize.X + list.SpacingX);
                (cell.Index, cell.Context) = (first + i, list.Context);
                cell.UpdateContent(list.items[first + i]);
            });
    }
}

namespace Velmora.Engine;

/// <summary>
/// Shows one of several choices. A tap opens the list of all, below it or, where there is no room, above; a tap beside the list
/// closes it. Derived classes make the looks.
/// </summary>
public abstract class Dropdown : Node, IPressable
{
    const int LayerOfLists = 900;

    Node? list;
    int chosen = -1;

    protected Dropdown() => TakesTaps = true;

    public abstract int Count { get; }

    /// <summary>-1 before anything was chosen.</summary>
    public int Chosen
    {
        get => chosen;
        set
        {
            chosen = value;
            ShowChosen();
        }
    }

    /// <summary>The player chose something else.</summary>
    public Action<int>? Switched { get; set; }

    /// <summary>A longer list scrolls.</summary>
    public float LongestList { get; init; } = 600;

    public bool IsOpen => list != null;

    public void OnClick(Pointer pointer) => Open();

    public void Open()
    {
        if (IsOpen) return;
        var rows = new Column
        {
            Anchor = Anchors.Top,
            Pivot = Anchors.Top,
            Children = [.. Enumerable.Range(0, Count).Select(i => new Choice(this, i, MakeRow(i)))],
        };
        rows.ArrangeNow();
        var window = new ScrollView { Size = new(rows.Width, MathF.Min(rows.Height, LongestList)), CanDrag = rows.Height > LongestList };
        window.Content.Size = rows.Size;
        window.Content.Add(rows);

        var panel = MakePanel(window);
        var way = (Height + panel.Height) / 2;
        var hasRoomBelow = CanvasPosition.Y - way - panel.Height / 2 > -Stage.Current.Root.Height / 2;
        panel.Y = hasRoomBelow ? -way : way;
        list = Add(new Surroundings(this) { SortOrder = LayerOfLists, Children = [panel] });
    }

    public void Close()
    {
        list?.Destroy();
        list = null;
    }

    protected abstract void ShowChosen();

    protected abstract Node MakeRow(int index);

    /// <summary>What lies behind the rows, with the rows in it.</summary>
    protected abstract Node MakePanel(Node rows);

    protected override void OnDisable() => Close();

    void Choose(int index)
    {
        Close();
        if (index == chosen) return;
        Chosen = index;
        Switched?.Invoke(index);
    }

    sealed class Choice : Node, IPressable
    {
        readonly Dropdown owner;
        readonly int index;

        public Choice(Dropdown owner, int index, Node look)
        {
            this.owner = owner;
            this.index = index;
            Size = look.Size;
            TakesTaps = true;
            Add(look);
        }

        public void OnClick(Pointer pointer) => owner.Choose(index);
    }

    sealed class Surroundings : Node, IPressable
    {
        readonly Dropdown owner;

        public Surroundings(Dropdown owner) => (this.owner, TakesTaps) = (owner, true);

        public override bool Covers(Vector2 point) => true;

        public void OnClick(Pointer pointer) => owner.Close();
    }
}

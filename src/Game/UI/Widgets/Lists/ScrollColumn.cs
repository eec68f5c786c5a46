namespace Velmora.Game.UI;

/// <summary>A row of a long list, as data. Only while it is near the list's window does it have a node that shows it.</summary>
public abstract class ScrollColumn(float height)
{
    public string ID { get; init; } = "";

    /// <summary>The kind of row, for lists that mix several.</summary>
    public virtual string ColumnName => GetType().Name;

    public float Height { get; set; } = height;

    /// <summary>Its rank in the list; the uppermost is 0.</summary>
    public int Index { get; internal set; }

    public Node? Instance { get; private protected set; }

    /// <summary>The middle of the row, below the upper edge of the list's content.</summary>
    internal float Center { get; set; }

    /// <summary>Shows what has changed. A row without a node is drawn when it gets one.</summary>
    /// <returns>The seconds that the change takes on screen.</returns>
    public abstract float Refresh();

    internal abstract void Spawn(Node content);

    internal abstract void Unspawn();
}

/// <summary>A row shown by nodes of one class, which wander from the rows that leave the window to those that enter it.</summary>
public abstract class ScrollColumn<T>(float height) : ScrollColumn(height) where T : Node, new()
{
    const string Pool = "ScrollColumn";

    public override float Refresh()
    {
        if (Instance is T row) Show(row);
        return 0;
    }

    protected abstract void Show(T row);

    /// <summary>The node goes on to another row: undo what <see cref="Show"/> started on it.</summary>
    protected virtual void GiveBack(T row) { }

    internal sealed override void Spawn(Node content)
    {
        Instance = GameManager.ObjectPool.Spawn(Pool, typeof(T).FullName!, () => new T(), content);
        Instance.Anchor = Anchors.Top;
        Refresh();
    }

    internal sealed override void Unspawn()
    {
        if (Instance is T row) GiveBack(row);
        GameManager.ObjectPool.Unspawn(Pool, Instance);
        Instance = null;
    }
}

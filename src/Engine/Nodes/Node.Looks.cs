namespace Velmora.Engine;

public partial class Node
{
    float alpha = 1;
    int? sortOrder;

    /// <summary>How opaque the node and all below it are, from 0 to 1.</summary>
    public float Alpha
    {
        get => alpha;
        set
        {
            if (alpha == value) return;
            alpha = value;
            Changed();
        }
    }

    /// <summary>
    /// A sorting layer of its own: the node with all below it, taps included, is drawn by this number among all such layers.
    /// Null puts it back into the order of the tree, whose own number is 0.
    /// </summary>
    public int? SortOrder
    {
        get => sortOrder;
        set
        {
            if (sortOrder == value) return;
            if (ActiveInTree) Stage.Current.NodeLayerChanged(this, value != null);
            sortOrder = value;
            Changed();
        }
    }

    /// <summary>Can be hit by a finger, and covers what lies behind it.</summary>
    public bool TakesTaps { get; set; }

    /// <summary>False: the node and all below it swallow taps without acting on them.</summary>
    public bool Interactable { get; set; } = true;

    /// <summary>False: taps go through the node and all below it.</summary>
    public bool BlocksTaps { get; set; } = true;

    /// <summary>When this node or anything below it last changed its looks.</summary>
    internal long ChangedAt { get; private set; }

    /// <summary>Tells the stage that something looks different now.</summary>
    protected internal void Changed()
    {
        if (!Stage.HasCurrent) return;
        var now = Stage.Current.NextChange();
        var top = this;
        for (var node = this; node != null; node = node.Parent)
        {
            node.ChangedAt = now;
            top = node;
        }
        if (top.IsRoot) Stage.Current.NeedsDraw = true;
    }

    /// <summary>Draws what changes in every frame, straight onto the surface. Still things derive from <see cref="Painted"/>.</summary>
    protected internal virtual void Draw(Brush brush) { }

    /// <summary>Draws the children; clips and effects wrap it.</summary>
    protected internal virtual void DrawChildren(Brush brush) => brush.DrawAll(children);

    /// <summary>Could a child be hit at this point of the own space? Clips say no outside their box.</summary>
    protected internal virtual bool LetsTapsIn(Vector2 point) => true;
}

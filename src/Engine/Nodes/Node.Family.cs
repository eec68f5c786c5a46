namespace Velmora.Engine;

public partial class Node
{
    readonly List<Node> children = [];

    public Node? Parent { get; private set; }

    /// <summary>Drawn in order, the last one on top.</summary>
    public IReadOnlyList<Node> Children
    {
        get => children;
        init
        {
            foreach (var child in value) Add(child);
        }
    }

    /// <summary>The place among its siblings; a higher one is drawn later.</summary>
    public int SiblingIndex
    {
        get => Parent?.children.IndexOf(this) ?? 0;
        set
        {
            if (Parent is not { } parent) return;
            parent.children.Remove(this);
            parent.children.Insert(Math.Clamp(value, 0, parent.children.Count), this);
            Changed();
            parent.OnChildrenChanged();
        }
    }

    public T Add<T>(T child, int index = int.MaxValue) where T : Node
    {
        child.LeaveParent(); // still active, if it was: whoever only moves neither stops nor begins anew
        child.Parent = this;
        children.Insert(Math.Min(index, children.Count), child);
        child.PlaceChanged();
        child.ParentResized();
        child.RefreshActivity(ActiveInTree);
        OnChildrenChanged();
        return child;
    }

    /// <summary>Leaves its parent but lives on.</summary>
    public void Detach()
    {
        if (Parent == null) return;
        LeaveParent();
        RefreshActivity(IsRoot);
    }

    public void DestroyChildren()
    {
        for (var i = children.Count - 1; i >= 0; i--) children[i].Destroy();
    }

    /// <summary>Moves to another parent, by default without moving on the canvas.</summary>
    public void SetParent(Node parent, bool keepPlace = true)
    {
        var before = Matrix;
        parent.Add(this);
        if (keepPlace) TakePlace(before);
    }

    /// <summary>The first node below this one with that name.</summary>
    public Node? Find(string nodeName) => Descendants().FirstOrDefault(node => node.Name == nodeName);

    public T? Find<T>(string? nodeName = null) where T : class =>
        Descendants().FirstOrDefault(node => node is T && (nodeName == null || node.Name == nodeName)) as T;

    /// <summary>Everything below this node, each parent before its children.</summary>
    public IEnumerable<Node> Descendants()
    {
        foreach (var child in children.ToArray())
        {
            yield return child;
            foreach (var node in child.Descendants()) yield return node;
        }
    }

    /// <summary>This node, its parent, and so on up to the top.</summary>
    public IEnumerable<Node> SelfAndAncestors()
    {
        for (var node = this; node != null; node = node.Parent) yield return node;
    }

    public bool IsBelow(Node other) => SelfAndAncestors().Contains(other);

    protected virtual void OnChildrenChanged() { }

    void LeaveParent()
    {
        if (Parent is not { } parent) return;
        Changed();
        parent.children.Remove(this);
        Parent = null;
        parent.OnChildrenChanged();
    }
}

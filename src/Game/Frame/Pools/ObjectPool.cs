namespace Velmora.Game.Frame;

/// <summary>Nodes of one purpose: those in use, and those that wait to be used again.</summary>
public sealed class ObjectPool(int capacity, float autoReleaseInterval, float expireTime)
{
    readonly Dictionary<Node, string> used = [];
    readonly List<(string Name, Node Node, double Since)> idle = [];
    float sinceRelease;

    public int IdleCount => idle.Count;

    public Node? Take(string name)
    {
        var index = idle.FindLastIndex(i => i.Name == name);
        if (index < 0) return null;
        var node = idle[index].Node;
        idle.RemoveAt(index);
        used[node] = name;
        return node;
    }

    public void AddUsed(string name, Node node) => used[node] = name;

    public void AddIdle(string name, Node node) => idle.Add((name, node, Now));

    /// <summary>False for a node that isn't in use here.</summary>
    public bool GiveBack(Node node)
    {
        if (!used.Remove(node, out var name)) return false;
        AddIdle(name, node);
        return true;
    }

    public void Update(float elapseSeconds)
    {
        sinceRelease += elapseSeconds;
        if (sinceRelease >= autoReleaseInterval) Release();
    }

    /// <summary>Lets go of what waited too long, then of the longest waiting while there are too many.</summary>
    public void Release()
    {
        sinceRelease = 0;
        // a node can go with the screen it stood on
        foreach (var gone in used.Keys.Where(node => node.IsDestroyed).ToArray()) used.Remove(gone);

        var surplus = used.Count + idle.Count - capacity;
        var expired = idle.Count(i => Now - i.Since > expireTime);
        ReleaseIdle(Math.Min(idle.Count, Math.Max(surplus, expired)));
    }

    public void ReleaseIdle() => ReleaseIdle(idle.Count);

    public void Destroy()
    {
        ReleaseIdle();
        foreach (var node in used.Keys) node.Destroy();
        used.Clear();
    }

    static double Now => Stage.Current.Clock.UnscaledTime;

    void ReleaseIdle(int count)
    {
        for (var i = 0; i < count; i++) idle[i].Node.Destroy();
        if (count > 0) idle.RemoveRange(0, count);
    }
}

namespace Velmora.Game.Frame;

public enum BTResult { Ended = 1, Running = 2 }

/// <summary>What the nodes of one tree know in common, by name.</summary>
public sealed class Database
{
    readonly Dictionary<string, object?> values = [];

    public T? GetData<T>(string name) => values.TryGetValue(name, out var value) ? (T?)value : default;

    public void SetData<T>(string name, T value) => values[name] = value;
}

/// <summary>One node of a behaviour tree: first it is asked whether it may run, then it runs a tick at a time.</summary>
public abstract class BTNode(BTPrecondition? precondition = null)
{
    readonly List<BTNode> children = [];
    double lastTimeEvaluated;

    public string Name { get; set; } = "";

    public Database Database { get; private set; } = new();

    /// <summary>Game seconds between two runs.</summary>
    public float CooldownInterval { get; set; }

    public bool Activated { get; private set; }

    protected IReadOnlyList<BTNode> Children => children;

    public virtual void AddChild(BTNode? child)
    {
        if (child != null) children.Add(child);
    }

    public virtual void RemoveChild(BTNode child) => children.Remove(child);

    public void Activate(Database database)
    {
        if (Activated) return;
        Database = database;
        precondition?.Activate(database);
        foreach (var child in children) child.Activate(database);
        Activated = true;
        OnActivate();
    }

    public bool Evaluate() => CooledDown() && Activated && precondition?.Check() != false && DoEvaluate();

    public virtual BTResult Tick(float elapseSeconds, float realElapseSeconds) => BTResult.Ended;

    public virtual void Clear() { }

    protected virtual void OnActivate() { }

    protected virtual bool DoEvaluate() => true;

    bool CooledDown()
    {
        var now = Stage.Current.Clock.Time;
        if (now - lastTimeEvaluated <= CooldownInterval) return false;
        lastTimeEvaluated = now;
        return true;
    }
}

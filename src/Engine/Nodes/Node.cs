using System.Collections;
using System.Collections.Concurrent;

namespace Velmora.Engine;

/// <summary>
/// Everything on the stage: a place, a size, children and a state. What can be seen or tapped is a kind of node.
/// This part holds its life; the others hold its family, its place and its looks.
/// </summary>
public partial class Node
{
    static readonly ConcurrentDictionary<Type, bool> UpdatingTypes = new();

    bool active = true;
    string? name;

    public string Name
    {
        get => name ?? GetType().Name;
        set => name = value;
    }

    /// <summary>An inactive node and all below it are neither drawn, tapped nor updated.</summary>
    public bool Active
    {
        get => active;
        set
        {
            if (active == value) return;
            active = value;
            Changed();
            RefreshActivity(Parent?.ActiveInTree ?? IsRoot);
        }
    }

    /// <summary>On the stage, active, and so is everything above it.</summary>
    public bool ActiveInTree { get; private set; }

    /// <summary>When it last became so, in real seconds of the game.</summary>
    public double ActiveSince { get; private set; }

    /// <summary>It means something else from now on, as if it had just come.</summary>
    public void Renew() => ActiveSince = Stage.Current.Clock.UnscaledTime;

    public bool IsDestroyed { get; private set; }

    internal bool IsRoot { get; init; }

    /// <summary>Runs a method over several frames; it stops when this node leaves the stage or is switched off.</summary>
    public Steps Run(IEnumerator steps)
    {
        var run = new Steps(this, steps);
        Stage.Current.Begin(run);
        return run;
    }

    /// <summary>Takes the node and all below it off the stage for good.</summary>
    public void Destroy()
    {
        if (IsDestroyed) return;
        Detach();
        DestroyTree();
    }

    protected virtual void OnEnable() { }

    protected virtual void OnDisable() { }

    protected virtual void OnDestroy() { }

    /// <summary>Once a frame while the node is active on the stage. Costs nothing where it isn't overridden.</summary>
    protected virtual void OnUpdate() { }

    internal void Update()
    {
        // not through Guard: this runs for many nodes in every frame and must leave no garbage
        try
        {
            OnUpdate();
        }
        catch (Exception exception)
        {
            Log.Error($"{Name}: update", exception);
        }
    }

    internal bool UpdatesItself => UpdatingTypes.GetOrAdd(GetType(), static type =>
        type.GetMethod(nameof(OnUpdate), System.Reflection.BindingFlags.Instance | System.Reflection.BindingFlags.NonPublic)!
            .DeclaringType != typeof(Node));

    internal void RefreshActivity(bool parentActive)
    {
        var now = parentActive && active && !IsDestroyed;
        if (now == ActiveInTree) return;
        ActiveInTree = now;
        if (now)
        {
            ActiveSince = Stage.Current.Clock.UnscaledTime;
            Stage.Current.NodeEnabled(this);
            Guard(OnEnable, "enable");
        }

        // by index: a hook may add or take away siblings
        for (var i = 0; i < children.Count; i++) children[i].RefreshActivity(ActiveInTree);

        if (now) return;
        Stage.Current.NodeDisabled(this);
        Guard(OnDisable, "disable");
    }

    void DestroyTree()
    {
        if (IsDestroyed) return;
        IsDestroyed = true;
        for (var i = children.Count - 1; i >= 0; i--) children[i].DestroyTree();
        if (Stage.HasCurrent) this.KillTweens();
        Guard(OnDestroy, "destroy");
    }

    void Guard(Action hook, string what)
    {
        try
        {
            hook();
        }
        catch (Exception exception)
        {
            Log.Error($"{Name}: {what}", exception);
        }
    }
}

/*
 * Runs named behaviour trees from one component. CreateBehaviorTree builds and activates a tree,
 * Update evaluates its root each frame and ticks it only if that passes, and DestroyBehaviorTree
 * or Shutdown clears it. The Database made in Init is shared by the nodes of that tree alone.
 */
namespace Velmora.Game.Frame;

/// <summary>A behaviour tree: <see cref="OnInit"/> builds it, then it runs every frame until it is cleared.</summary>
public abstract class BTTree
{
    BTNode? root;

    public Database Database { get; private set; } = new();

    public bool IsPaused { get; set; }

    public bool IsDestroyed { get; private set; } = true;

    public void Init()
    {
        Database = new Database();
        root = OnInit();
        // Nodes refuse to run until activated. This reaches the children added in OnInit; one
        // added to an activated node later needs its own Activate.
        root.Activate(Database);
        IsDestroyed = false;
    }

    public void Update(float elapseSeconds, float realElapseSeconds)
    {
        if (IsPaused) return;
        // A root that refuses is neither ticked nor cleared, and OnUpdate still runs.
        if (root?.Evaluate() == true) root.Tick(elapseSeconds, realElapseSeconds);
        OnUpdate(elapseSeconds, realElapseSeconds);
    }

    public void Clear()
    {
        // Comes before the root is dropped, so that actions still running get their Exit.
        root?.Clear();
        root = null;
        IsPaused = false;
        IsDestroyed = true;
        OnClear();
    }

    /// <summary>The tree's root.</summary>
    protected abstract BTNode OnInit();

    protected virtual void OnUpdate(float elapseSeconds, float realElapseSeconds) { }

    protected virtual void OnClear() { }
}

/// <summary>The behaviour trees that run, by name.</summary>
public sealed class BehaviorTreeComponent : FrameworkComponent
{
    readonly Dictionary<string, BTTree> trees = [];

    public int Count => trees.Count;

    /// <summary>A new tree that runs from the next frame on; none when the name is taken.</summary>
    public T? CreateBehaviorTree<T>(string name) where T : BTTree, new()
    {
        if (trees.ContainsKey(name)) return null;
        var tree = new T();
        // Init comes before the tree is stored, so a tree whose OnInit throws leaves its name
        // free.
        tree.Init();
        trees[name] = tree;
        return tree;
    }

    public BTTree? GetBehaviorTree(string name) => trees.GetValueOrDefault(name);

    public bool DestroyBehaviorTree(string name)
    {
        if (!trees.Remove(name, out var tree)) return false;
        tree.Clear();
        return true;
    }

    public override void Update(float elapseSeconds, float realElapseSeconds)
    {
        if (trees.Count == 0) return;
        // Works on a copy, because a tree may create or destroy trees while it updates. A tree
        // created here first runs in the next update.
        foreach (var tree in trees.Values.ToArray())
        {
            // The copy may still hold a tree that an earlier one destroyed in this same loop.
            if (!tree.IsDestroyed) tree.Update(elapseSeconds, realElapseSeconds);
        }
    }

    public override void Shutdown()
    {
        foreach (var tree in trees.Values) tree.Clear();
        trees.Clear();
    }
}

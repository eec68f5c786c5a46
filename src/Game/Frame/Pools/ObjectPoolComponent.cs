namespace Velmora.Game.Frame;

/// <summary>
/// Named pools of nodes that come and go often: effects, rows of lists, flying icons. It advances before all other services.
/// </summary>
public sealed class ObjectPoolComponent : FrameworkComponent
{
    /// <summary>For pools that never let go of anything by themselves.</summary>
    public const float Never = int.MaxValue;

    readonly Dictionary<string, ObjectPool> pools = [];

    public override int Priority => 6;

    public bool HasObjectPool(string poolName) => pools.ContainsKey(poolName);

    public ObjectPool? GetObjectPool(string poolName) => pools.GetValueOrDefault(poolName);

    /// <summary>An existing pool stays as it is.</summary>
    public ObjectPool CreateObjectPool(string poolName, int capacity = 50, float autoReleaseInterval = 12, float expireTime = 12)
    {
        if (!pools.TryGetValue(poolName, out var pool)) pools[poolName] = pool = new ObjectPool(capacity, autoReleaseInterval, expireTime);
        return pool;
    }

    /// <summary>Makes nodes ahead of their use.</summary>
    public void PreloadObjectPool<T>(string poolName, int count) where T : Node, new() =>
        PreloadObjectPool(poolName, typeof(T).Name, () => new T(), count);

    public void PreloadObjectPool(string poolName, string name, Func<Node> make, int count)
    {
        var pool = CreateObjectPool(poolName);
        for (var i = 0; i < count; i++) pool.AddIdle(name, Add(Sleeping(make())));
    }

    /// <summary>A node below the parent, used before or new.</summary>
    public T Spawn<T>(string poolName, Node parent) where T : Node, new() => Spawn(poolName, typeof(T).Name, () => new T(), parent);

    /// <param name="name">Tells apart nodes of one class that were made differently.</param>
    public T Spawn<T>(string poolName, string name, Func<T> make, Node parent) where T : Node
    {
        var pool = CreateObjectPool(poolName);
        if (pool.Take(name) is not T node) pool.AddUsed(name, node = make());
        parent.Add(node);
        node.Active = true;
        return node;
    }

    /// <summary>Like <see cref="Spawn{T}(string, Node)"/>; the node goes back by itself after so many seconds of game time.</summary>
    public T SpawnWithRecycle<T>(string poolName, float useTime, Node parent) where T : Node, new() =>
        SpawnWithRecycle(poolName, typeof(T).Name, () => new T(), useTime, parent);

    public T SpawnWithRecycle<T>(string poolName, string name, Func<T> make, float useTime, Node parent) where T : Node
    {
        var node = Spawn(poolName, name, make, parent);
        // entering a level drops what is delayed: the node must come back all the same
        GameManager.Task.AddDelayTriggerTask(useTime, () => Unspawn(poolName, node), clearTrigger: true);
        return node;
    }

    /// <summary>Gives a node back. One that is gone or already back is no fault.</summary>
    public void Unspawn(string poolName, Node? node)
    {
        if (node is not { IsDestroyed: false } || GetObjectPool(poolName)?.GiveBack(node) != true) return;
        Add(Sleeping(node));
    }

    public bool DestroyObjectPool(string poolName)
    {
        if (!pools.Remove(poolName, out var pool)) return false;
        pool.Destroy();
        return true;
    }

    public void DestroyAllObjectPool()
    {
        foreach (var name in pools.Keys.ToArray()) DestroyObjectPool(name);
    }

    public void Release()
    {
        foreach (var pool in pools.Values) pool.Release();
    }

    public void ReleaseAllUnused()
    {
        foreach (var pool in pools.Values) pool.ReleaseIdle();
    }

    public override void Update(float elapseSeconds, float realElapseSeconds)
    {
        foreach (var pool in pools.Values) pool.Update(elapseSeconds);
    }

    static Node Sleeping(Node node)
    {
        node.KillTweens();
        node.Active = false;
        return node;
    }
}

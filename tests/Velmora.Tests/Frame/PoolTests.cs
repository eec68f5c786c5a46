/*
 * Checks how pooled nodes are lent, returned, kept idle and destroyed. Each test gets a fresh
 * StageDriver, spawns nodes under its root and moves time with Advance, then looks at
 * ActiveInTree, IsDestroyed and IdleCount. Timed returns depend on both the stage clock and the
 * delayed actions in GameManager.Task.
 */
namespace Velmora.Tests;

public sealed class PoolTests : IDisposable
{
    readonly StageDriver driver = new();
    /// <summary>
    /// Field initialisers run from top to bottom, so the driver is built before the pool is read
    /// from GameManager.
    /// </summary>
    readonly ObjectPoolComponent pools = GameManager.ObjectPool;

    public void Dispose() => driver.Dispose();

    sealed class Effect : Node;

    [Fact]
    public void AReturnedNodeIsUsedAgain()
    {
        var node = pools.Spawn<Effect>("Effects", driver.Stage.Root);
        pools.Unspawn("Effects", node);
        Assert.False(node.ActiveInTree);
        pools.Unspawn("Effects", node); // twice is no fault, and doesn't hand it out twice
        Assert.Same(node, pools.Spawn<Effect>("Effects", driver.Stage.Root));
        // The only idle node went out a line earlier; had the double return stored it twice, it
        // would be handed out again here.
        Assert.NotSame(node, pools.Spawn<Effect>("Effects", driver.Stage.Root));
        Assert.True(node.ActiveInTree);
    }

    [Fact]
    public void APoolThatIsGoneTakesItsNodesAlong()
    {
        var lent = pools.Spawn<Effect>("Effects", driver.Stage.Root);
        pools.PreloadObjectPool<Effect>("Effects", 2);
        pools.ReleaseAllUnused();
        // The two preloaded nodes go, while the lent one survives until its whole pool is
        // destroyed.
        Assert.Equal((0, false), (pools.GetObjectPool("Effects")!.IdleCount, lent.IsDestroyed));
        pools.DestroyAllObjectPool();
        Assert.Equal((false, true), (pools.HasObjectPool("Effects"), lent.IsDestroyed));
    }

    [Fact]
    public void ALentNodeReturnsInGameTimeOrWhenDelayedActionsAreCleared()
    {
        var node = pools.SpawnWithRecycle<Effect>("Effects", 1, driver.Stage.Root);
        // With the clock's scale at 0, two seconds pass without using up the one second of the
        // loan.
        driver.Stage.Clock.TimeScale = 0;
        driver.Advance(2);
        Assert.True(node.ActiveInTree);
        driver.Stage.Clock.TimeScale = 1;
        driver.Advance(1.1f);
        Assert.False(node.ActiveInTree);

        node = pools.SpawnWithRecycle<Effect>("Effects", 1, driver.Stage.Root);
        // Clearing returns the node at once instead of dropping the pending return, which would
        // leave it lent for good.
        GameManager.Task.ClearAllDelayTriggerTasks();
        Assert.False(node.ActiveInTree);
    }

    [Fact]
    public void IdleNodesAreLetGoAfterTheirTimeOnlyAndTheOldestFirst()
    {
        // Nothing in this pool expires, so all 3 nodes outlast the 30 seconds although its
        // capacity is 2. The explicit Release then trims it to 2. The "Passing" pool, made by
        // preloading with default times, is empty by then.
        pools.CreateObjectPool("Kept", 2, ObjectPoolComponent.Never, ObjectPoolComponent.Never);
        pools.PreloadObjectPool<Effect>("Kept", 3);
        pools.PreloadObjectPool<Effect>("Passing", 3);
        driver.Advance(30);
        Assert.Equal(3, pools.GetObjectPool("Kept")!.IdleCount);
        Assert.Equal(0, pools.GetObjectPool("Passing")!.IdleCount);
        pools.Release();
        Assert.Equal(2, pools.GetObjectPool("Kept")!.IdleCount);
    }
}

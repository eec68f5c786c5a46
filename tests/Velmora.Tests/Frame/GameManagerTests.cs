/*
 * Checks how GameManager keeps and drives its services. Stage.Current.Single creates small
 * recording services that write their class name into one shared list at each Update, so the list
 * shows the order of a frame. The second test looks a service up by type, short name and full
 * name, then removes it.
 */
namespace Velmora.Tests;

public sealed class GameManagerTests : IDisposable
{
    readonly StageDriver driver = new();

    public void Dispose() => driver.Dispose();

    [Fact]
    public void ServicesAdvanceByPriorityAndOneThatFailsStopsNoOther()
    {
        List<string> order = [];
        Stage.Current.Single<Late>().Order = order;
        Stage.Current.Single<Plain>().Order = order;
        Stage.Current.Single<Broken>().Order = order;
        Stage.Current.Single<Early>().Order = order;
        // Higher priority goes first: 6, 0, 0, -2. Plain and Broken tie at 0 and keep the order in
        // which they were created, while Late comes last although it was created first.
        driver.AdvanceFrames(1);
        Assert.Equal(["Early", "Plain", "Broken", "Late"], order);
        driver.AdvanceFrames(1);
        // Broken has thrown in two frames by now, yet the log holds a single error about it.
        Assert.Single(driver.Errors, line => line.Contains("Broken"));

        GameManager.IsPause = true;
        driver.AdvanceFrames(1);
        // Two frames of four services make 8; the paused frame adds none.
        Assert.Equal(8, order.Count);
    }

    [Fact]
    public void AServiceIsFoundByItsClassAndRegisteredOnce()
    {
        var tasks = GameManager.Task;
        // A second instance of the class does not displace the registered one.
        _ = new TaskComponent();
        Assert.Same(tasks, GameManager.GetGameComponent<TaskComponent>());
        Assert.Same(tasks, GameManager.GetGameComponent("TaskComponent"));
        Assert.Same(tasks, GameManager.GetGameComponent("Velmora.Game.Frame.TaskComponent"));
        // Removal goes by class: passing a fresh instance takes out the one that was registered.
        GameManager.UnregisterComponent(new TaskComponent());
        Assert.Null(GameManager.GetGameComponent<TaskComponent>());
    }

    abstract class Recorder(int priority) : FrameworkComponent
    {
        public List<string> Order = [];

        public override int Priority => priority;

        public override void Update(float elapseSeconds, float realElapseSeconds) => Order.Add(GetType().Name);
    }

    sealed class Early() : Recorder(6);

    sealed class Plain() : Recorder(0);

    sealed class Late() : Recorder(-2);

    sealed class Broken() : Recorder(0)
    {
        public override void Update(float elapseSeconds, float realElapseSeconds)
        {
            // Recording before throwing makes the failing service's turn visible in the order.
            base.Update(elapseSeconds, realElapseSeconds);
            throw new InvalidOperationException();
        }
    }
}

/*
 * Checks a queue of named steps that run one at a time, highest priority first. Steps write their
 * name to a shared log when they start, and the two callbacks set in the constructor add "mask"
 * and "free" to the same log. A test registers steps, starts the queue with ExecuteProcess and
 * moves it on with EndProcess, since a started step stays current until it is ended. Started then
 * gives the order of the steps without the mask entries.
 */
namespace Velmora.Tests;

public sealed class ProcessTests : IDisposable
{
    readonly StageDriver driver = new();
    readonly ProcessComponent process = GameManager.Process;
    readonly List<string> log = [];

    public ProcessTests() => process.SetProcessCallBack(() => log.Add("mask"), () => log.Add("free"));

    public void Dispose() => driver.Dispose();

    [Fact]
    public void StepsRunByPriorityThenInTheOrderTheyCame()
    {
        Register("5a", 5);
        Register("30", 30);
        Register("5b", 5);
        Register("100", 100);
        // Registering starts nothing; the queue waits for ExecuteProcess.
        Assert.Empty(log);
        process.ExecuteProcess();
        Register("200", 200); // the running step isn't pushed aside
        EndAll();
        Assert.Equal(["100", "200", "30", "5a", "5b"], Started);
        Assert.True(process.ProcessEnd);
        Assert.Null(process.CurrentProcessName);
    }

    /// <summary>
    /// "after" inherits priority 30 and so runs ahead of 20, though it was registered later. A step
    /// placed behind an unknown name isn't lost but comes last.
    /// </summary>
    [Fact]
    public void AStepBehindAnotherTakesItsPriority()
    {
        Register("30", 30);
        Register("20", 20);
        process.RegisterAfter("30", "after", () => log.Add("after"));
        process.RegisterAfter("unknown", "last", () => log.Add("last"));
        process.ExecuteProcess();
        EndAll();
        Assert.Equal(["30", "after", "20", "last"], Started);
    }

    [Fact]
    public void AWaitingStepThatIsEndedOnlyFinishesAndADroppedOneIsGone()
    {
        Register("first", 3);
        process.Register("ended", 2, () => log.Add("ended"), finish: () => log.Add("finished"));
        Register("dropped", 1);
        process.ExecuteProcess();
        // Ending a step that still waits skips its start action but runs its finish action, so
        // "finished" is logged and "ended" isn't.
        Assert.True(process.EndProcess("ended"));
        Assert.True(process.Unregister("dropped"));
        // The running step can't be unregistered; it has to be ended.
        Assert.False(process.Unregister("first"));
        process.EndProcess("first");
        Assert.Equal(["first", "finished"], Started);
        Assert.Equal(0, process.Count);
    }

    [Fact]
    public void TheMaskStaysWhileAnyStepAsksForIt()
    {
        Register("first", 3);
        process.Register("locking", 2, () => log.Add("locking"), () => true);
        Register("last", 1);
        process.ExecuteProcess();
        process.EndProcess("first");
        process.EndProcess("locking");
        Assert.False(process.EndProcess("unknown"));
        process.EndProcess("last");
        // The mask is up before "first", which doesn't lock, because "locking" waits behind it.
        // Each ended step is followed by "free", and "last" starts without a mask as no locking
        // step is left. The unknown name adds nothing.
        Assert.Equal(["mask", "first", "free", "mask", "locking", "free", "last", "free"], log);
    }

    [Fact]
    public void AStepThatFailsMakesWayForTheNext()
    {
        process.Register("broken", 2, () => throw new InvalidOperationException("no such popup"));
        Register("next", 1);
        process.ExecuteProcess();
        // No EndProcess was called: the exception itself ends the broken step, and the error line
        // names it.
        Assert.Equal(["next"], Started);
        Assert.Contains(driver.Errors, line => line.Contains("broken"));
    }

    [Fact]
    public void APausedQueueGoesOnByItself()
    {
        Register("step", 1);
        process.Pause = true;
        process.ExecuteProcess();
        driver.AdvanceFrames(2);
        Assert.Empty(Started);
        // ExecuteProcess isn't called again; the request made during the pause is picked up in the
        // next frame.
        process.Pause = false;
        driver.AdvanceFrames(1);
        Assert.Equal(["step"], Started);
    }

    [Fact]
    public void ClearingTheUnlockedKeepsWhatLocksAndWhatRuns()
    {
        Register("running", 3);
        Register("waiting", 2);
        process.Register("locking", 1, () => log.Add("locking"), () => true);
        process.ExecuteProcess();
        // Just "waiting" is dropped. "running" doesn't lock either, but it has started and stays
        // until it is ended.
        Assert.True(process.UnregisterAllUnlock());
        Assert.Equal("locking", process.GetLockProcessInfo().ProcessName);
        process.EndProcess("running");
        Assert.Equal(["running", "locking"], Started);
        // The count includes the running step, which is "locking" by now.
        Assert.Equal(1, process.UnregisterAll());
    }

    /// <summary>
    /// A test step must not be called "mask" or "free", or it would be filtered out here.
    /// </summary>
    IEnumerable<string> Started => log.Where(line => line is not ("mask" or "free"));

    void Register(string name, int priority) => process.Register(name, priority, () => log.Add(name));

    /// <summary>
    /// Ending the current step starts the next, so this runs until no step is current. Steps
    /// registered along the way are ended too.
    /// </summary>
    void EndAll()
    {
        while (process.CurrentProcessName is { } name) process.EndProcess(name);
    }
}

/*
 * Tests ConditionTriggerTasks, a queue that starts one task at a time and ends it when its
 * condition holds, its time is up or its start fails. The callback given in the constructor logs
 * "finished" for each ended task, so log shows how ends and starts interleave. Time passes only
 * through the values given to Update.
 */
namespace Velmora.Tests;

public sealed class LoadingTaskTests : IDisposable
{
    readonly StageDriver driver = new();
    readonly List<string> log = [];
    readonly ConditionTriggerTasks tasks;

    public LoadingTaskTests() => tasks = new(() => log.Add("finished"));

    public void Dispose() => driver.Dispose();

    [Fact]
    public void TasksRunOneAfterAnotherEachUntilItIsDone()
    {
        var isDone = false;
        tasks.Add("A", () => log.Add("A"), () => isDone, 0);
        tasks.Add("B", () => log.Add("B"), () => true, 0);
        // A limit of 0 means no limit: A is still waiting after 1000 seconds.
        for (var i = 0; i < 1000; i++) tasks.Update(1);
        Assert.Equal(["A"], log);
        isDone = true;
        // This one Update ends A and starts B. B's condition is true from the outset but is not
        // looked at until the next Update.
        tasks.Update(1);
        Assert.Equal(["A", "finished", "B"], log); // no frame passes between them
        tasks.Update(1);
        Assert.Equal(["A", "finished", "B", "finished"], log);
        Assert.Equal(0, tasks.Count);
    }

    [Fact]
    public void ATaskThatTakesTooLongOrFailsHoldsNobodyUp()
    {
        tasks.Add("slow", () => { }, () => false, 0.5f);
        tasks.Add("broken", () => throw new InvalidOperationException(), () => false, 0);
        // Without a condition the task simply lasts until its 0.1 seconds are over.
        tasks.Add("last", () => log.Add("last"), null, 0.1f);
        tasks.Update(0);
        // Exactly 0.5 seconds does not exceed the limit; the next 0.2 does. The broken task has no
        // limit and a condition that stays false, so its exception is what ends it.
        tasks.Update(0.5f);
        Assert.Empty(log); // as long as it may take, and no longer
        for (var i = 0; i < 4; i++) tasks.Update(0.2f);
        Assert.Equal(["finished", "finished", "last", "finished"], log);
        Assert.Contains(driver.Errors, line => line.Contains("broken"));
    }
}

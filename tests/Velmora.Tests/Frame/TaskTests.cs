/*
 * Checks delayed actions, actions run one per frame, and the deferred saving of settings. Actions
 * write their name to the list ran, which shows what ran and in which order. The tests of actions
 * call Update on the task component directly through Frames, while the saving tests let the driver
 * run whole frames and then read the settings file.
 */
namespace Velmora.Tests;

public sealed class TaskTests : IDisposable
{
    readonly StageDriver driver = new();
    readonly TaskComponent tasks = GameManager.Task;
    readonly List<string> ran = [];

    public void Dispose() => driver.Dispose();

    /// <summary>
    /// After 0.2 seconds C alone is due; after 0.4 both others are, and equal delays keep the order
    /// in which they were added.
    /// </summary>
    [Fact]
    public void DelayedActionsRunWhenDueInTheOrderTheyCame()
    {
        After(0.3f, "A");
        After(0.3f, "B");
        After(0.1f, "C");
        Frames(0.2f);
        Assert.Equal(["C"], ran);
        Frames(0.2f);
        Assert.Equal(["C", "A", "B"], ran);
    }

    [Fact]
    public void AnActionAddedByAnActionWaitsForTheNextFrame()
    {
        tasks.AddDelayTriggerTask(0, () => After(0, "inner"));
        Frames(0.1f);
        Assert.Empty(ran);
        // Even with no delay and no time passing, the inner action needs a second Update. Running
        // it in the same pass could loop forever when actions keep adding actions.
        Frames(0);
        Assert.Equal(["inner"], ran);
    }

    [Fact]
    public void ARemovedActionNeverRuns()
    {
        var second = 0;
        // The lambda reads second when it runs, so it sees the id assigned on the next line. Both
        // are due in the same frame, and the removal has to work in the middle of that pass.
        tasks.AddDelayTriggerTask(0, () => Assert.True(tasks.RemoveDelayTriggerTask(second)));
        second = After(0, "removed by the one before");
        After(0, "C");
        Assert.True(tasks.RemoveDelayTriggerTask(After(0, "removed at once")));
        Frames(0.1f);
        Assert.Equal(["C"], ran);
        Assert.False(tasks.RemoveDelayTriggerTask(second));
    }

    [Fact]
    public void ClearingRunsOnlyWhatAsksForIt()
    {
        After(0, "dropped");
        tasks.AddDelayTriggerTask(5, () => ran.Add("kept"), clearTrigger: true);
        // The action marked clearTrigger runs here, long before its 5 seconds are over. The 10
        // seconds that follow show that it doesn't run twice and that the other is gone.
        tasks.ClearAllDelayTriggerTasks();
        Frames(10);
        Assert.Equal(["kept"], ran);
    }

    [Fact]
    public void OneDeferredActionAFrame()
    {
        tasks.AddExecutionByFrame("A", () => ran.Add("old A"));
        tasks.AddExecutionByFrame("B", () => ran.Add("B"));
        // The same key replaces the earlier action but keeps its place ahead of B.
        tasks.AddExecutionByFrame("A", () => ran.Add("A"));
        Frames(0);
        Assert.Equal(["A"], ran);
        Frames(0, 0);
        Assert.Equal(["A", "B"], ran);
    }

    [Fact]
    public void TheSettingsAreSavedInTheNextFrameOnceForAllWhoAsk()
    {
        driver.Stage.Settings.SetInt("Coins", 5);
        tasks.AddSaveDataTask();
        tasks.AddSaveDataTask();
        Assert.DoesNotContain("Coins", ReadSettings());
        driver.AdvanceFrames(1);
        Assert.Contains("Coins", ReadSettings());

        // Changing a value doesn't save it. This also shows that two requests above led to one
        // save, with none left over for a later frame.
        driver.Stage.Settings.SetInt("Stars", 5);
        driver.AdvanceFrames(1);
        Assert.DoesNotContain("Stars", ReadSettings());
    }

    [Fact]
    public void WhatTheDiskRefusedIsSavedWhenItHasRoom()
    {
        // A folder with this name blocks the file that saving needs, which makes the save fail.
        var obstacle = Directory.CreateDirectory(Path.Combine(driver.Stage.DataFolder, "settings.copy.new"));
        driver.Stage.Settings.SetInt("Coins", 5);
        tasks.AddSaveDataTask();
        driver.Advance(1);
        Assert.Contains(driver.Errors, error => error.StartsWith("The settings can't be saved"));

        obstacle.Delete();
        // No new request is made; the failed save is tried again by itself within these five
        // seconds.
        driver.Advance(5);
        Assert.Contains("Coins", ReadSettings());
    }

    string ReadSettings()
    {
        // Sharing for reading and writing lets the file be opened while another handle still has
        // it open for writing.
        using var file = new FileStream(
            Path.Combine(driver.Stage.DataFolder, "settings"), FileMode.Open, FileAccess.Read, FileShare.ReadWrite);
        return new StreamReader(file).ReadToEnd();
    }

    int After(float seconds, string name) => tasks.AddDelayTriggerTask(seconds, () => ran.Add(name));

    /// <summary>
    /// Each value is one Update, with the same length passed for both of its times.
    /// </summary>
    void Frames(params float[] seconds)
    {
        foreach (var elapse in seconds) tasks.Update(elapse, elapse);
    }
}

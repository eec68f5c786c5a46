/*
 * Works the developer window as a person would, with F1, taps and the texts on its buttons, and
 * checks its effect on the level, the clock and the saved records. A LevelGame supplies the
 * running game, and its driver moves time. Most checks read GameManager.PlayerData or what the
 * screen shows afterwards.
 */
namespace Velmora.Tests;

public sealed class DeveloperWindowTests : IDisposable
{
    /// <summary>
    /// xUnit creates the class anew for each test, so no test sees the records or the clock of
    /// another.
    /// </summary>
    readonly LevelGame game = new();

    StageDriver Driver => game.Driver;

    public void Dispose() => game.Dispose();

    [Fact]
    public void ItOpensWithItsKeyOrTheHiddenPlaceAndCloses()
    {
        var window = GameManager.GetGameComponent<DebuggerComponent>()!;
        Assert.False(window.ActiveWindow);
        Driver.Press(Key.F1);
        Driver.Tap("DeveloperClose");
        // Closing the window leaves an icon that opens it again, whereas F1 puts it away
        // altogether.
        Driver.Tap("DeveloperIcon");
        Driver.Find("DeveloperWindow");
        Driver.Press(Key.F1);
        Assert.False(window.ActiveWindow);

        game.ReachMap();
        GameManager.UI.ShowUIForm("MapSettingMenuPanel");
        Driver.Advance(1);
        var place = Driver.Find(nameof(DebuggerTrigger));
        // Twelve taps are enough to open it. The exact number needed is not tested.
        for (var tap = 0; tap < 12; tap++) Driver.Tap(place);
        Assert.True(window.ActiveWindow);
        Assert.True(GameManager.PlayerData.HasOpenDebug);
    }

    [Fact]
    public void TheChosenLevelIsOnTheMapAtOnceAndCanBeWonAndLost()
    {
        Driver.Press(Key.F1);
        Driver.Find("DeveloperWindow").Find<NumberChooser>()!.Number = 119;
        // Moves the chosen 119 on to 120, the level expected on the map.
        Driver.TapText(">>");
        Driver.TapText("Open Target Level");
        Driver.Press(Key.F1);
        game.ReachMap();
        Driver.Advance(0.5f);
        Assert.True(Driver.Shows("Level 120"));

        game.Enter();
        Driver.Press(Key.F1);
        Driver.TapText("Level Lose");
        Assert.True(game.Panel.IsGameLose);
        Driver.TapText("Open Target Level"); // begins it anew
        // The panel may still be the lost one or have no data yet, so all three conditions must
        // hold before the level can be won.
        Driver.AdvanceUntil(() => game.Panel is { ActiveInTree: true, IsGameLose: false, PanelData: not null }, 20, "the new try");
        Driver.TapText("Level Win");
        Assert.Equal(121, GameManager.PlayerData.NowLevel);
    }

    [Fact]
    public void AChosenNumberIsStillThereAtTheNextOpening()
    {
        Driver.Press(Key.F1);
        Chooser().Number = 119;
        Driver.Press(Key.F1);
        Driver.Press(Key.F1);
        Assert.Equal(119, Chooser().Number);

        // Looks the chooser up at each use, so the number is read from the window as it is after
        // reopening.
        NumberChooser Chooser() => Driver.Find("DeveloperWindow").Find<NumberChooser>()!;
    }

    [Fact]
    public void NobodySkipsBackToTheEndOfATermThatIsOver()
    {
        Driver.Press(Key.F1);
        var skip = (DeveloperButton)Driver.Find("Skip to the term's end");
        skip.Clicked!();
        Driver.Stage.Clock.Skip(TimeSpan.FromDays(2));
        var now = Dates.Now;
        // The first click went to the term's end and two more days have passed, so that end is now
        // behind. A second click must leave the clock alone rather than turn it back.
        skip.Clicked!();
        Assert.Equal(now, Dates.Now);
    }

    [Fact]
    public void ClearedRecordsDoNotComeBack()
    {
        var player = GameManager.PlayerData;
        player.NowLevel = 77;
        player.AddItemNum(TotalItemData.Coin, 5000);
        // Falls due after the clearing. If it still ran, it would write level 78 into the fresh
        // records.
        GameManager.Task.AddDelayTriggerTask(1, () => player.NowLevel = 78);
        Driver.Press(Key.F1);
        Driver.TapText("Clear all Saved Data");
        Driver.Press(Key.F1);
        Driver.Advance(2);
        Assert.Equal(1, player.NowLevel);
        Assert.Equal((1000, 5), (player.CoinNum, player.LifeNum)); // what every new player has
        // Looks at the stored text too, since a reset in memory alone would bring level 77 back at
        // the next start.
        Assert.DoesNotContain("77", Driver.Stage.Settings.GetString("KQ.LevelModelData"));
        Assert.True(Driver.Shows("Level 1"));
    }
}

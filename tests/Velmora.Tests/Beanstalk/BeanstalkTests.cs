/*
 * Checks the beanstalk climb, in which a streak of won levels carries the player past chests that
 * pay on arrival at the map. The constructor keeps arriving until the activity has started, so
 * each test begins with it running. Tests then set the streak through the manager or the model,
 * call Arrive, let the game come to rest and compare coins, phase and current process. The manager
 * and the model are singletons shared by all steps of a test.
 */
using Velmora.Game.Beanstalk;
using Velmora.Game.CalendarChallenge;
using Velmora.Game.LevelFlow;

namespace Velmora.Tests;

/// <summary>In spring, when the two skins differ.</summary>
public sealed class BeanstalkTests : DatedGame
{
    public BeanstalkTests() : base(new(2027, 3, 22, 10, 0, 0), level: 10)
    {
        Player.NowLevel = 55;
        // one activity starts at each arrival, and the beanstalk is asked last
        for (var arrival = 0; arrival < GameManager.Activity.Managers.Length && !Climb.CheckActivityHasStarted(); arrival++)
        {
            Arrive();
            game.ComeToRest();
        }
    }

    static ClimbBeanstalkManager Climb => ClimbBeanstalkManager.Instance;

    static ClimbBeanstalkModel Model => ClimbBeanstalkModel.Instance;

    /// <summary>
    /// The menu's name depends on the skin, so it is asked for anew at each use and must not be
    /// kept across a change of ActivityTypeIndex.
    /// </summary>
    static string Menu => Climb.GetClimbBeanstalkMenuName(nameof(ClimbBeanstalkMenu));

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void EachChestPaysOnceAndTheLastOneLeadsToTheNextPhase(int skin)
    {
        Climb.ActivityTypeIndex = skin;
        var undos = Stock(TotalItemData.Prop_Back);
        List<int> paid = [];
        // Chests wait at streaks of 2, 4 and 6. The second win pays 100, the loss resets the
        // streak, and passing 2 again pays nothing. Streak 4 then pays 100, and streak 6 pays 150
        // and opens phase 2.
        foreach (var result in "wwwLwwwwww")
        {
            var coins = Player.CoinNum;
            if (result == 'w') Climb.OnLevelWin(0, 0);
            else Climb.OnLevelLose();
            Arrive();
            game.ComeToRest();
            paid.Add(Player.CoinNum - coins);
        }
        Assert.Equal([0, 100, 0, 0, 0, 0, 0, 100, 0, 150], paid);
        // The new phase starts with a streak of 0 and has 9 steps. One undo came with the chests.
        Assert.Equal(
            (undos + 1, 2, 0, 9), (Stock(TotalItemData.Prop_Back), Model.CurrentPhaseID, Climb.CurrentWinStreak, Climb.Steps.Count));
    }

    [Fact]
    public void AKillDuringTheClimbLosesNoChest()
    {
        var coins = Player.CoinNum;
        Model.CurrentWinStreak = 2;
        Arrive();
        PassPopupsUntil(Menu);
        game.Kill();
        // The menu has just appeared when the game is killed, so the coins and the claimed mark
        // must both be stored before the climb is shown. With one stored and not the other, the
        // chest would be lost or paid twice.
        Assert.Equal((coins + 100, 2), (Player.CoinNum, Model.HighestClaimRewardNum));
    }

    [Fact]
    public void TheMapNamesTheNextLevelBeforeAPrizeIsShown()
    {
        Model.CurrentWinStreak = 2;
        Player.NowLevel++;
        // Coins still waiting from a won level give the arrival one more thing to show. The level
        // button must carry the new number within half a second, ahead of all that.
        Driver.Stage.Settings.SetInt("LevelWinCoin", 20);
        Arrive();
        Driver.Advance(0.5f);
        Assert.True(Driver.Shows($"Level {Player.NowLevel}"));
    }

    [Fact]
    public void TheEndPaysOnlyTheFirstChestThatWasNeverSeen()
    {
        var coins = Player.CoinNum;
        // A streak of 4 has passed the chests at 2 and 4, worth 100 each. When the activity ends
        // with neither seen, the player gets 100 and not 200.
        Model.CurrentWinStreak = 4;
        Driver.Stage.Clock.Skip(TimeSpan.FromDays(7));
        Climb.ActivityEndProcess();
        Assert.True(RewardManager.Instance.IsShowing);
        Assert.Equal((coins + 100, false), (Player.CoinNum, Climb.CheckActivityHasStarted()));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void TheWelcomeEndsItsStepByEscapeOrAfterTheLadder(bool goesOn)
    {
        // The welcome comes on the first visit of a day, so the flag has to be set before the
        // arrival.
        Player.IsFirstShowEveryday = true;
        Arrive();
        PassPopupsUntil(Climb.GetClimbBeanstalkMenuName(nameof(ClimbBeanstalkWelcomeMenu)));
        Driver.Advance(0.5f);
        if (goesOn)
        {
            Tap("Go");
            Driver.Escape(); // refused while the whole way is shown
            Driver.Advance(5);
            Assert.True(ShopGame.IsOpen(Menu));
        }
        // The step must last as long as one of its menus is open. If it ended early, the next
        // popup would cover the beanstalk, and if it never ended, the arrival would hang.
        Assert.Equal(nameof(ProcessType.CheckClimbBeanstalk), GameManager.Process.CurrentProcessName);
        Driver.Escape();
        Driver.Advance(0.5f);
        Assert.NotEqual(nameof(ProcessType.CheckClimbBeanstalk), GameManager.Process.CurrentProcessName);
        Assert.False(Player.IsFirstShowEveryday); // it doesn't come again today
    }

    [Fact]
    public void TheClimberStaysAboveTheButtonWhenTheWindowShrinks()
    {
        Driver.Stage.Resize(1080, 2400);
        GameManager.UI.ShowUIForm(Menu);
        Driver.Advance(5);
        // The menu is laid out for the tall window first, so this catches a position that is
        // computed once and not renewed after the resize.
        Driver.Stage.Resize(1080, 1920);
        Driver.AdvanceFrames(2);
        Assert.InRange(Driver.Find("Climber").CanvasPosition.Y - Driver.Find("Play").CanvasPosition.Y, 200, 1000);
    }

    [Fact]
    public void TheClimbHasItsTurnAfterACalendarLevelToo()
    {
        HashSet<string?> steps = [];
        // Collects the names of the steps while they run, since each is gone once the game has
        // come to rest. The handler must be added before Arrive.
        Driver.Stepped += () => steps.Add(GameManager.Process.CurrentProcessName);
        Player.IsFirstShowEveryday = true;
        GameManager.Task.CalendarChallengeManager.LastFailDate = Driver.Stage.Clock.Now;
        Arrive();
        game.ComeToRest();
        Assert.Contains(nameof(ProcessType.CheckClimbBeanstalk), steps);
        Assert.Contains(nameof(ProcessType.ShowCalendarChallengeMenu), steps);
    }

    [Fact]
    public void ARealLevelCountsAndItsWarningComesOnlyWithAStreak()
    {
        // With no streak there is nothing to lose, so no warning is due. After one win the same
        // question must be answered with yes.
        Assert.False(new ClimbBeanstalkLosePanel().IsShowFailPanel);
        ProcedureUtil.ProcedureMapToGame();
        WaitForLevel().CheckWin(isForce: true);
        WaitFor(nameof(GameWellDonePanel));
        Assert.Equal((1, true), (LevelGuests.All.Max(guest => guest.WinStreak), new ClimbBeanstalkLosePanel().IsShowFailPanel));
        ProcedureUtil.ProcedureGameToMap();
        game.ComeToRest();
        // The flight of the reward must have been used up on the map, and the entrance's badge
        // must show the streak of 1.
        Assert.False(Model.NeedFlyReward);
        Assert.Contains(Entrance<ClimbBeanstalkEntrance>().Children, node => node is Badge { Text: "1" });
    }
}

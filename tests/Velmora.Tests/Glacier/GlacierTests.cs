/*
 * Plays the glacier quest through the whole game on a stage whose clock can be moved: invitation,
 * run, fall, pause, prize and the change of periods. Each test comes back to the map at a chosen
 * date, directly with Return or through Start, which also begins a run and books wins on the quest
 * manager. Tests then change the shared manager and model, move the clock or play a level, and
 * check the model against the pages that are open.
 */
using Velmora.Game.Glacier;
using Velmora.Game.LevelFlow;
using Velmora.Game.Shop;
using static Velmora.Game.Data.GlacierQuestState;

namespace Velmora.Tests;

public class GlacierTests() : DatedGame(Wednesday, level: 10)
{
    /// <summary>
    /// Thursday is noon on 2026-12-31. That leaves twelve hours to the change of date and 27 to the
    /// close at three on Friday, and the skips below count on both.
    /// </summary>
    static readonly DateTime Wednesday = new(2026, 12, 30), Thursday = Wednesday.AddDays(1).AddHours(12);

    static GlacierQuestTaskManager Quest => GlacierQuestTaskManager.Instance;

    static GlacierQuestModel Model => GlacierQuestModel.Instance;

    [Fact]
    public void APlayerIsInvitedFallsAndStartsAgain()
    {
        Return(Thursday, level: 48, until: nameof(GlacierQuestStartMenu));
        Levels.Press("StartRun");
        Driver.Escape();
        Assert.True(ShopGame.IsOpen(nameof(GlacierQuestTeamMenu)));
        Levels.Press("Together");
        for (var page = 0; page < 3; page++)
        {
            Driver.Advance(1);
            Assert.True(ShopGame.IsOpen(nameof(CommonGuideMenu)));
            Driver.Tap(new Vector2(0, -900));
        }
        Levels.Press("GlacierPlay");
        PlayFromMenu();

        Assert.Contains(typeof(GlacierQuestLosePanel), GiveUpLevel());
        Driver.Advance(1);
        Assert.Equal((true, Time), (ShopGame.IsOpen(nameof(GlacierQuestMenu)), Quest.ActivityState));
        Driver.Escape();
        Levels.ReachMap();
        Enter<GlacierQuestEntrance>();
        // During the pause the button can't be tapped, so the driver throws. Five minutes later
        // the same button starts a run from level 0 with 100 people.
        Assert.Throws<DriverException>(() => Driver.Tap("StartRun"));
        Driver.Stage.Clock.Skip(TimeSpan.FromMinutes(5));
        Levels.Press("StartRun");
        Assert.Equal((Open, 0, 100), (Quest.ActivityState, Model.CurLevel, Model.CurPeople));
        Assert.Equal((1, 2), (LevelGame.Reports("LavaQuest_First_Open"), LevelGame.Reports("LavaQuest_Challenge_Start")));
    }

    [Fact]
    public void TheLastTwoWinsLeadToThePrize()
    {
        // Five wins are booked without play, so the first played level is the sixth of seven and
        // the second one wins the prize.
        Start(Thursday, wins: 5, curve: 4);
        WinLevel();
        Driver.Advance(4);
        Assert.True(Driver.Shows("6/7"));
        Driver.Tap(Vector2.Zero);
        Levels.ReachMap();
        Enter<GlacierQuestEntrance>();
        Levels.Press("Rules", wait: 2);
        Assert.True(ShopGame.IsOpen(nameof(GlacierQuestMenu))); // on the map it is a page again, not a popup that others hide
        Driver.Escape();
        Driver.Escape();

        WinLevel();
        Driver.Advance(1);
        Driver.Escape();
        PassPopupsUntil(nameof(GlacierQuestRewardSet));
        var coins = Player.CoinNum;
        // This tap must pay nothing yet. Only the tap two seconds later adds the 1670 coins, the
        // prize with six people left.
        Driver.Tap(Vector2.Zero);
        Assert.Equal((coins, 6), (Player.CoinNum, Model.SuccessPeopleNum));
        Driver.Advance(2);
        Driver.Tap(Vector2.Zero);
        Assert.Equal(coins + 1670, Player.CoinNum);
        PassPopupsUntil(nameof(GlacierQuestStartMenu));
        Assert.False(Quest.IsCanClaimedReward);
    }

    [Fact]
    public void APrizeWithNoStepToReplayOpensOverTheLevel()
    {
        Start(Thursday, wins: 7);
        // The seven wins are complete but their step is cleared away, so the prize has to open
        // before the map is reached.
        Quest.ClearOldData();
        WinLevel();
        PassPopupsUntil(nameof(GlacierQuestRewardSet));
        Driver.Advance(2);
        Driver.Escape();
        Levels.ReachMap();
        Assert.False(Quest.IsCanClaimedReward);
    }

    [Fact]
    public void APrizeThatWasLeftWaitsOnTheMap()
    {
        Start(Thursday, wins: 7, curve: 0);
        var coins = Player.CoinNum;
        Return(Thursday.AddMinutes(1), until: nameof(GlacierQuestRewardSet));
        Driver.Advance(2);
        Driver.Escape();
        Driver.AdvanceUntil(() => ShopGame.IsOpen(nameof(GlacierQuestStartMenu)));
        Driver.Escape();
        game.ComeToRest();
        Assert.Equal(coins + 910, Player.CoinNum);
    }

    [Fact]
    public void ARefusedContinueIsAFall()
    {
        Start(Thursday, wins: 2);
        Levels.Enter();
        // Forces the loss so that the shop offers to go on. The offer is closed as often as it
        // comes back, and the fall must then be booked exactly once.
        Levels.Panel.CheckLose(isForce: true);
        WaitFor(nameof(ShopBuyItemPanel));
        while (ShopGame.IsOpen(nameof(ShopBuyItemPanel))) Levels.Press("Close", wait: 1.5f);
        Assert.Equal((Time, 1), (Quest.ActivityState, LevelGame.Reports("LavaQuest_Challenge_Fail")));
        Driver.Advance(1);
        Driver.Tap(Vector2.Zero);
        Levels.ReachMap();
    }

    [Fact]
    public void AFallThatAPowerCutHidWaitsForNoOtherLoss()
    {
        Start(Thursday, wins: 2);
        // Books the fall without its page. Giving up a level afterwards must still reach the play
        // menu.
        Quest.OnGameFail();
        GiveUpLevel();
        Assert.True(ShopGame.IsOpen(nameof(LevelPlayMenu)));
    }

    [Fact]
    public void AWinWithoutTheNetworkIsNoJump()
    {
        Start(Thursday, wins: 2);
        // The network goes only after Start, so the two booked wins stay and the played one adds
        // nothing.
        Outside.Network = new LocalNetwork { IsReachable = false };
        WinLevel();
        Levels.ReachMap();
        Assert.Equal((Open, 2), (Quest.ActivityState, Model.CurLevel));
    }

    [Fact]
    public void ARunThatRunsOutTakesItsPageWithIt()
    {
        Start(Thursday, wins: 2);
        Enter<GlacierQuestEntrance>();
        Driver.Advance(4);
        // A day later it is Friday noon, still before the close at three, so the old run is over
        // but a new one can start.
        Driver.Stage.Clock.Skip(TimeSpan.FromDays(1));
        Driver.Advance(1);
        Assert.Equal((false, true), (ShopGame.IsOpen(nameof(GlacierQuestMenu)), Quest.CanStart));
    }

    [Fact]
    public void TheWindowOpensAndShutsAtThree()
    {
        Return(Wednesday.AddHours(14).AddMinutes(59), level: 48);
        // The skips add up: 14:59 is shut, 15:00 is open, 47.99 hours later it is Friday 14:59:24
        // and still open, and one more minute shuts it.
        foreach (var (hours, isOn) in ((double, bool)[])[(0, false), (1 / 60d, true), (47.99, true), (1 / 60d, false)])
        {
            Driver.Stage.Clock.Skip(TimeSpan.FromHours(hours));
            Driver.Advance(0.1f);
            Assert.Equal(isOn, Entrance<GlacierQuestEntrance>().Active);
        }
    }

    /// <summary>
    /// Times count from Thursday noon. The pause is five minutes but ends at midnight, so a fall at
    /// 23:57 waits only 3. After 28 hours it is Friday 16:00, past the close, and the state is
    /// Close.
    /// </summary>
    [Theory]
    [InlineData(0, 0, Time, 5)]
    [InlineData(11, 57, Time, 3)]
    [InlineData(28, 0, Close, 5)]
    public void AFallIsFollowedByAPause(int hours, int minutes, GlacierQuestState state, int wait)
    {
        Start(Thursday, wins: 2);
        Driver.Stage.Clock.Skip(new(hours, minutes, 0));
        Quest.OnGameFail();
        Assert.Equal((state, wait), (Quest.ActivityState, (int)Math.Ceiling((Model.RestartTime - Dates.Now).TotalMinutes)));
    }

    [Fact]
    public void TheThirdPrizeEndsTheDayAndAWinWithoutALevelCountsNothing()
    {
        Start(Thursday, wins: 0);
        Quest.ConfirmTargetCollection(new());
        Assert.Equal(0, Model.CurLevel);
        for (var run = 0; run < 3; run++)
        {
            Quest.StartRun();
            for (var win = 0; win < 7; win++) Quest.OnGameWin();
            Quest.ClaimReward();
            Quest.FollowClock();
            // Runs 0 and 1 leave another start open; run 2 brings the day's third prize and shuts
            // the quest until the date changes.
            Assert.Equal(run < 2, Quest.CanStart);
        }
        Entrance<GlacierQuestEntrance>().Refresh();
        Driver.Stage.Clock.Skip(TimeSpan.FromHours(12));
        Driver.Advance(1);
        Assert.Equal((true, true, 0), (Quest.CanStart, Entrance<GlacierQuestEntrance>().Active, Model.TodayOpenCount));
    }

    [Theory]
    [InlineData(45, false)]
    [InlineData(48, true)]
    public void APeriodThatHasEndedMakesWayForTheNext(int level, bool withRun)
    {
        Return(Thursday, level);
        if (withRun) Quest.StartRun();
        Return(Thursday.AddDays(7));
        var entrance = Entrance<GlacierQuestEntrance>();
        Assert.Equal((20270104, true, !withRun), (Model.CurrentActivityID, entrance.Active, entrance.IsLocked));
    }

    [Fact]
    public void AJourneyWestCostsNoPeriod()
    {
        var monday = new DateTime(2027, 1, 4, 0, 30, 0);
        Return(monday, level: 48);
        // Fourteen hours back is Sunday 10:30, in the week before. The period first seen on Monday
        // must still be there to start on Thursday.
        Return(monday.AddHours(-14));
        Return(Thursday.AddDays(7));
        Assert.Equal((20270104, true), (Model.CurrentActivityID, Quest.CanStart));
    }

    [Fact]
    public void AClockThatWasAheadOnceDoesntShutTheGlacierUntilThatDate()
    {
        // 364 days are 52 whole weeks, so the clock that is ahead also stands on a Thursday at
        // noon.
        Return(Thursday.AddDays(364), level: 48);
        Return(Thursday.AddDays(7));
        Assert.True(Quest.CanStart);
    }

    /// <summary>
    /// Comes back at level 48 with a run that already has the given wins. The curve index is set
    /// before the wins, so they all run under it, and the entrance is refreshed last because the
    /// model changed without it.
    /// </summary>
    void Start(DateTime now, int wins, int curve = 2)
    {
        Return(now, level: 48);
        Quest.StartRun();
        (Model.ReducePeopleCurveIndex, Model.IsShowGuide) = (curve, false);
        for (; wins > 0; wins--) Quest.OnGameWin();
        Entrance<GlacierQuestEntrance>().Refresh();
    }
}

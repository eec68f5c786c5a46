using Velmora.Game.Glacier;
using Velmora.Game.LevelFlow;
using static Velmora.Game.Data.GlacierQuestState;

namespace Velmora.Tests;

public class GlacierTests : ContestGame
{
    static readonly DateTime Wednesday = new(2026, 12, 30), Thursday = Wednesday.AddDays(1).AddHours(12);

    static GlacierQuestTaskManager Quest => GlacierQuestTaskManager.Instance;

    static GlacierQuestModel Model => GlacierQuestModel.Instance;

    [Fact]
    public void APlayerIsInvitedFallsAndStartsAgain()
    {
        Begin(Thursday);
        Launch(Thursday);
        Await<GlacierQuestStartMenu>();
        game.Press("StartRun");
        Driver.Escape();
        Assert.True(IsOpen<GlacierQuestTeamMenu>());
        game.Press("Together");
        for (var page = 0; page < 3; page++)
        {
            Driver.Advance(1);
            Assert.True(IsOpen<CommonGuideMenu>());
            Driver.Tap(new Vector2(0, -900));
        }
        game.Press("GlacierPlay");
        PlayFromMenu();

        Assert.Contains(typeof(GlacierQuestLosePanel), GiveUpLevel());
        Driver.Advance(1);
        Assert.Equal((true, Time), (IsOpen<GlacierQuestMenu>(), Quest.ActivityState));
        Driver.Escape();
        game.ReachMap();
        Enter<GlacierQuestEntrance>();
        Assert.Throws<DriverException>(() => Driver.Tap("StartRun"));
        Driver.Stage.Clock.Skip(TimeSpan.FromMinutes(5));
        game.Press("StartRun");
        Assert.Equal((Open, 0, 100), (Quest.ActivityState, Model.CurLevel, Model.CurPeople));
        Assert.Equal((1, 2), (LevelGame.Reports("LavaQuest_First_Open"), LevelGame.Reports("LavaQuest_Challenge_Start")));
    }

    [Fact]
    public void TheLastTwoWinsLeadToThePrize()
    {
        Start(Thursday, wins: 5, curve: 4);
        WinLevel();
        Driver.Advance(4);
        Assert.True(Driver.Shows("6/7"));
        Driver.Tap(Vector2.Zero);
        game.ReachMap();
        Enter<GlacierQuestEntrance>();
        game.Press("Rules", wait: 2);
        Assert.True(IsOpen<GlacierQuestMenu>()); // on the map it is a page again, not a popup that others hide
        Driver.Escape();
        Driver.Escape();

        WinLevel();
        Driver.Advance(1);
        Driver.Escape();
        Await<GlacierQuestRewardSet>();
        var coins = Player.CoinNum;
        Driver.Tap(Vector2.Zero);
        Assert.Equal((coins, 6), (Player.CoinNum, Model.SuccessPeopleNum));
        Driver.Advance(2);
        Driver.Tap(Vector2.Zero);
        Assert.Equal(coins + 1670, Player.CoinNum);
        Await<GlacierQuestStartMenu>();
        Assert.False(Quest.IsCanClaimedReward);
    }

    [Fact]
    public void APrizeWithNoStepToReplayOpensOverTheLevel()
    {
        Start(Thursday, wins: 7);
        Quest.ClearOldData();
        WinLevel();
        Await<GlacierQuestRewardSet>();
        Driver.Advance(2);
        Driver.Escape();
        game.ReachMap();
        Assert.False(Quest.IsCanClaimedReward);
    }

    [Fact]
    public void APrizeThatWasLeftWaitsOnTheMap()
    {
        Start(Thursday, wins: 7, curve: 0);
        var coins = Player.CoinNum;
        Launch(Thursday.AddMinutes(1));
        Await<GlacierQuestRewardSet>();
        Driver.Advance(2);
        Driver.Escape();
        Driver.AdvanceUntil(() => IsOpen<GlacierQuestStartMenu>());
        Driver.Escape();
        game.ReachMap();
        Assert.Equal(coins + 910, Player.CoinNum);
    }

    [Fact]
    public void TheWindowOpensAndShutsAtThree()
    {
        Begin(Wednesday.AddHours(14).AddMinutes(59));
        foreach (var (hours, isOn) in ((double, bool)[])[(0, false), (1 / 60d, true), (47.99, true), (1 / 60d, false)])
        {
            Driver.Stage.Clock.Skip(TimeSpan.FromHours(hours));
            Driver.Advance(0.1f);
            Assert.Equal(isOn, Entrance<GlacierQuestEntrance>().Active);
        }
    }

    [Theory]
    [InlineData(0, 0, Time, 5)]
    [InlineData(11, 57, Time, 3)]
    [InlineData(28, 0, Close, 5)]
    public void AFallIsFollowedByAPause(int hours, int minutes, GlacierQuestState state, int wait)
    {
        Start(Thursday, wins: 2);
        Driver.Stage.Clock.Skip(new(hours, minutes, 0));
        Quest.OnGameFail();
        Assert.Equal((state, wait), (Quest.ActivityState, (int)Math.Ceiling((Model.RestartTime - MapSteps.Now).TotalMinutes)));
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
            Assert.Equal(run < 2, Quest.CanStart);
        }
        Launch(Thursday.AddDays(1));
        game.ReachMap();
        Assert.True(Quest.CanStart);
    }

    [Theory]
    [InlineData(45, false)]
    [InlineData(48, true)]
    public void APeriodThatHasEndedMakesWayForTheNext(int level, bool withRun)
    {
        Begin(Thursday, level);
        if (withRun) Quest.StartRun();
        Launch(Thursday.AddDays(7));
        game.ReachMap();
        var entrance = Entrance<GlacierQuestEntrance>();
        Assert.Equal((20270104, true, !withRun), (Model.CurrentActivityID, entrance.Active, entrance.IsLocked));
    }

    void Start(DateTime now, int wins, int curve = 2)
    {
        Begin(now);
        Quest.StartRun();
        (Model.ReducePeopleCurveIndex, Model.IsShowGuide) = (curve, false);
        for (; wins > 0; wins--) Quest.OnGameWin();
    }
}

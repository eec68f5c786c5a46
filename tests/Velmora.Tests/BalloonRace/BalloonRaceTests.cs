/*
 * Plays the balloon race from its invitation to the chest, on a simulated clock that starts at
 * noon on Monday 4 January 2027. Most tests call Start to get a running stage at level 48, count
 * wins through Win, then open the race from its entrance and check score, stage and coins. The
 * manager and the model are singletons, so a test can set up a rival's arrival, an expired timer
 * or damaged data by writing to them directly. Such writes belong before Enter when the menu must
 * find them as it opens.
 */
using Velmora.Game.BalloonRace;
using Velmora.Game.Cards;
using Velmora.Game.LevelFlow;

namespace Velmora.Tests;

public class BalloonRaceTests() : DatedGame(RaceDay, level: 10)
{
    static readonly DateTime RaceDay = new(2027, 1, 4, 12, 0, 0);

    static BalloonRiseActivityManager Race => BalloonRiseActivityManager.Instance;

    [Fact]
    public void AStageFromTheInvitationToTheChest()
    {
        // The three levels won here are the target of the first stage, which is why the player
        // ends at level 51 after starting at 48.
        Return(RaceDay, level: 48, until: nameof(BalloonRiseStartMenu));
        Levels.Press("StartStage");
        Assert.InRange(Player.GetInfiniteLifeTime(), 59, 60);
        Collect();
        PassPopupsUntil(nameof(LevelPlayMenu));
        Assert.Equal(5, Driver.Stage.Root.Descendants().OfType<BalloonRiseSmallPlayerPanel>().Count());
        PlayFromMenu();
        WinLevel();
        // The first win is already behind, so each pass sees a score equal to its counter, 1 and
        // then 2, and adds another win. The third win comes in the last pass and brings up the
        // race menu instead of the plain map.
        for (var level = 1; level < 3; level++)
        {
            Levels.ReachMap();
            Assert.Equal((level, false), (Race.Score, BalloonRiseModel.Instance.ScoreChange));
            WinLevel();
        }
        PassPopupsUntil(nameof(BalloonRiseMainMenu));
        Driver.Advance(4);
        CardModel.Instance.ShowedStartPanel = true;
        var coins = Player.CoinNum;
        Levels.Press("RacePlay");
        Assert.IsType<BalloonRiseChestRewardPanel>(RewardManager.Instance.RewardPanel);
        Assert.Contains(RewardManager.Instance.RewardArea.Rewards, reward => reward.RewardType == TotalItemData.CardPack2);
        // The chest holds a card pack, so the reward show includes card screens. Escape and
        // CollectCards are repeated until the whole show is over, since one press would not get
        // through it.
        Driver.AdvanceUntil(() =>
        {
            Driver.Escape();
            Driver.CollectCards();
            return !RewardManager.Instance.IsShowing;
        });
        Levels.ReachMap();
        Assert.Equal((51, coins + 80, 1), (Player.NowLevel, Player.CoinNum, LevelGame.Reports("Balloon_Finish")));

        Enter<BalloonRiseEntrance>();
        Levels.Press("StartStage");
        // Entering again must not pay the first chest twice: stage 2 starts at once with a target
        // of 5 and a fresh limit of 25 minutes.
        Assert.Equal((2, 5, false), (Race.Stage, Race.StageTarget, RewardManager.Instance.IsShowing));
        Assert.InRange((Race.StageEndTime - Dates.Now).TotalMinutes, 24.9, 25);
    }

    [Fact]
    public void OnlyAWonStagePaysAndOnlyOnceThoughTheGameIsClosedDuringTheShow()
    {
        Start();
        var coins = Player.CoinNum;
        Enter<BalloonRiseEntrance>();
        // Tapping a chest while its stage is unfinished must neither pay nor end the stage.
        Levels.Press("Chest2");
        Assert.Equal((coins, true), (Player.CoinNum, Race.HasStage));
        Driver.Escape();

        Win(3);
        Enter<BalloonRiseEntrance>();
        Levels.Press("RacePlay");
        // The game is restarted right after the press, with no time given to the show. The 80
        // coins and the step to stage 2 must therefore have been saved before the animation.
        Return(RaceDay.AddMinutes(1));
        Assert.Equal((coins + 80, false, 2), (Player.CoinNum, Race.HasStage, Race.NextStage));
    }

    /// <summary>
    /// The three ways to lose: the time runs out while the menu is open, a rival arrives first, or
    /// a rival arrives first and the race itself has ended too. Each has its own text in the
    /// settlement panel.
    /// </summary>
    [Theory]
    [InlineData(true, "Balloon.Try again")]
    [InlineData(false, "Balloon.MainLose")]
    [InlineData(false, "Balloon.Over")]
    public void AStageThatIsLostIsPlayedAgainUnlessTheRaceIsOver(bool byTime, string words)
    {
        Start();
        Win(2);
        var coins = Player.CoinNum;
        if (words == "Balloon.Over") BalloonRiseModel.Instance.Data.endTime = Dates.Now;
        if (byTime) BalloonRiseModel.Instance.Data.stageEndTime = Dates.Now.AddSeconds(3);
        else (Race.RobotPlayers[1].Score, BalloonRiseModel.Instance.CheckIsFinishStage) = (3, true);
        Enter<BalloonRiseEntrance>();
        // This brings the player to 3 wins as well, but after the rival, so the coins must stay as
        // they were.
        if (!byTime) Win(1); // too late
        var finger = Driver.Find("RacePlay").CanvasPosition; // it lies there when the time is up, and leaves during the show
        Driver.Stage.Input.Press(finger);
        Driver.AdvanceUntil(() => Driver.Stage.Root.Find<BalloonRiseSettlementPanel>() != null);
        Driver.Stage.Input.Release(finger);
        Driver.Advance(4);
        var result = Driver.Stage.Root.Find<BalloonRiseSettlementPanel>()!;
        Assert.Contains(result.Descendants().OfType<RichTextLocalize>(), text => text.Term == words);
        Driver.Escape();
        // NextStage stays 1: a lost stage is repeated, not skipped.
        Assert.Equal((false, 1, coins), (Race.HasStage, Race.NextStage, Player.CoinNum));
    }

    [Fact]
    public void AFinishThatWasSeenBeforeHasItsButtonAtOnce()
    {
        Start();
        Win(3);
        // The recorded score equals the real one, so there is no rise left to show and the button
        // must answer after 0.3 seconds rather than after the animation.
        BalloonRiseModel.Instance.RecordScore = 3;
        Enter<BalloonRiseEntrance>();
        Tap("RacePlay", wait: 0.3f);
        Assert.False(Race.HasStage);
    }

    /// <summary>
    /// A target of 0 risks a division or an empty track, and a shown score far above or below the
    /// real one risks an endless climb. In each case the menu must still close on Escape after two
    /// seconds.
    /// </summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(3, 1_000_000)]
    [InlineData(3, int.MinValue)]
    public void ADamagedStageHoldsNobody(int target, int shownScore)
    {
        Start();
        (BalloonRiseModel.Instance.Data.stageTarget, BalloonRiseModel.Instance.Data.recordScore) = (target, shownScore);
        Enter<BalloonRiseEntrance>();
        Driver.Advance(2);
        Driver.Escape();
        Assert.Null(GameManager.UI.GetUIForm<BalloonRiseMainMenu>());
    }

    [Fact]
    public void GivingUpWarnsAndGroundsTheBalloon()
    {
        Start();
        Win(2);
        // GiveUpLevel returns the panels met on the way out, so the warning can be checked after
        // the level has been left.
        Assert.Contains(typeof(BalloonRiseFailPanel), GiveUpLevel());
        Assert.Equal(0, Race.Score);
    }

    [Fact]
    public void AStageThatIsWonSurvivesALevelLostBeforeItsClaim()
    {
        Start();
        // Three wins reach the target, so the stage is won but not yet claimed. Losing a level in
        // that state must not reset it, and no warning is due.
        Win(3);
        Assert.DoesNotContain(typeof(BalloonRiseFailPanel), GiveUpLevel());
        Assert.True(Race.IsStageWon);
    }

    [Fact]
    public void ARivalsArrivalHoldsNobodyElseInTheAir()
    {
        Start();
        Win(2);
        (Race.RobotPlayers[1].Score, BalloonRiseModel.Instance.CheckIsFinishStage) = (3, true);
        GiveUpLevel();
        // The rival has already ended the stage, yet giving up still drops the player's score from
        // 2 to 0. The stage itself remains until it is settled.
        Assert.Equal((0, true), (Race.Score, Race.HasStage));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ANewDayEndsAStageThatIsNotWon(bool isLost)
    {
        Start();
        Win(2);
        if (isLost) (Race.RobotPlayers[1].Score, BalloonRiseModel.Instance.CheckIsFinishStage) = (3, true);
        Enter<BalloonRiseEntrance>();
        // Skips exactly to midnight with the menu open, so the change of day has to be noticed by
        // the running screen and not on the next entry.
        Driver.Stage.Clock.Skip(RaceDay.Date.AddDays(1) - Dates.Now);
        Driver.Advance(0.5f);
        Assert.Null(GameManager.UI.GetUIForm<BalloonRiseMainMenu>());
        Assert.True(Driver.Shows("this stage is over") && Driver.Shows("Start"));
        Assert.Equal((false, 1), (Race.HasStage, Race.NextStage));
    }

    [Fact]
    public void AStageThatWasWonBeforeMidnightIsPaidInTheMorning()
    {
        Start();
        // The stage number is raised after the start, so the target stays at 3 and three wins are
        // enough, while the prize is that of the third stage. The coins are therefore compared
        // with "more than" instead of an exact sum.
        BalloonRiseModel.Instance.Data.stage = 3;
        Win(3);
        var coins = Player.CoinNum;
        Return(RaceDay.AddDays(1), until: nameof(BalloonRiseMainMenu));
        Levels.Press("RacePlay");
        Assert.True(Player.CoinNum > coins);
        // The claim belongs to yesterday's race. Today's begins afresh at stage 1, with its
        // invitation not yet shown.
        Assert.Equal((true, 1, false), (Race.CheckIsOpen, Race.NextStage, BalloonRiseModel.Instance.ShowedStartMenu));
    }

    [Fact]
    public void AnInvitationLeftOpenOvernightIsToTheFirstStageAgain()
    {
        Return(RaceDay, level: 48);
        var race = BalloonRiseModel.Instance;
        (race.Data.stage, race.Upgrade, race.ShowedStartMenu) = (2, true, true);
        Enter<BalloonRiseEntrance>();
        Assert.True(Driver.Shows("7 levels in a row"));
        Driver.Stage.Clock.Skip(RaceDay.Date.AddDays(1) - Dates.Now);
        Driver.Advance(0.5f);
        Assert.True(Driver.Shows("3 levels in a row") && Driver.Shows("1h"));
        Driver.Escape();

        (race.Data.stage, race.Upgrade, race.ShowedStartMenu) = (1, true, true);
        LevelPlayMenu.Open();
        Driver.Advance(1);
        Assert.True(Driver.Shows("Stage 2"));
        race.ResetByNewDay();
        Driver.Advance(0.1f);
        Assert.True(Driver.Shows("Stage 1") && Driver.Shows("1h"));
    }

    [Fact]
    public void AfterThreeStagesTheRaceIsOverForTheDay()
    {
        Return(RaceDay, level: 48);
        foreach (var target in (int[])[3, 5, 7])
        {
            Race.StartStage();
            // One win short of the target must leave the stage open, and the next one must end it.
            // Settle then makes the following stage available.
            Win(target - 1);
            Assert.False(Race.IsStageOver);
            Win(1);
            Race.Settle();
        }
        Entrance<BalloonRiseEntrance>().Refresh();
        Assert.Equal((false, false), (Race.CheckIsOpen, Entrance<BalloonRiseEntrance>().Active));
    }

    [Fact]
    public void RivalsRiseAndPopAndNeverMoreThanOneArrives()
    {
        Return(RaceDay, level: 48);
        var (pops, arrivals) = (0, 0);
        for (var stage = 0; stage < 40; stage++)
        {
            Race.StartStage();
            // Even stages pass as if the game were closed, in leaps of an hour through
            // UpdateRobotScore. Odd ones pass as if it were open, in steps of 10 seconds through
            // Update.
            var isAway = stage % 2 == 0;
            for (var seconds = 0; !Race.IsStageOver; seconds += 10)
            {
                var heights = Race.RobotPlayers.ConvertAll(rival => rival.Score);
                Driver.Stage.Clock.Skip(TimeSpan.FromSeconds(isAway ? 3600 : 10));
                if (isAway) Race.UpdateRobotScore();
                else Race.Update(10);
                // A rival whose score fell since the last step has popped. For example, heights 2,
                // 1 before and 0, 1 after count as one pop. During an absence no score may fall.
                var popped = Race.RobotPlayers.Zip(heights).Count(pair => pair.First.Score < pair.Second);
                Assert.False(isAway && popped > 0);
                pops += popped;
            }
            var arrived = Race.RobotPlayers.Count(rival => rival.Score == Race.StageTarget);
            Assert.Equal(Race.CheckIsFinishStage ? 1 : 0, arrived);
            arrivals += arrived;
            Race.Settle();
        }
        // The totals are taken over 40 stages and compared with low bounds, so the test proves
        // that both events happen without depending on how a single stage goes.
        Assert.True(pops > 5 && arrivals > 10, $"{pops} pops, {arrivals} arrivals");
    }

    /// <summary>
    /// Level 42 is too low to see the entrance, 45 shows it locked and 48 opens it. Three days
    /// later it is Thursday, when the race is not on and the entrance is hidden.
    /// </summary>
    [Theory]
    [InlineData(42, 0, false, false)]
    [InlineData(45, 0, true, true)]
    [InlineData(45, 3, false, false)]
    [InlineData(48, 0, true, false)]
    public void TheEntranceFollowsLevelAndSchedule(int level, int daysLater, bool isShown, bool isLocked)
    {
        Return(RaceDay.AddDays(daysLater), level);
        Assert.Equal((isShown, isLocked), (Entrance<BalloonRiseEntrance>().Active, Entrance<BalloonRiseEntrance>().IsLocked));
    }

    /// <summary>
    /// Records wins with the race directly, without playing a level, so no map arrival or menu
    /// comes between them.
    /// </summary>
    static void Win(int levels)
    {
        for (; levels > 0; levels--) BalloonRaceScore.RecordWin();
    }

    void Start()
    {
        Return(RaceDay, level: 48);
        // Marks the invitation as shown, since the stage is started here without it.
        BalloonRiseModel.Instance.ShowedStartMenu = true;
        Race.StartStage();
        Driver.Advance(1);
    }
}

/*
 * Drives whole games through duels and checks what both players see, pay and store. Ann is made
 * for every test, and some tests add Ben in the same folder so that the two meet through shared
 * documents. A test starts a search, moves time on with Pass, Advance or Skip, scores with Win,
 * and then reads the screen, the coins, the reports or the stored records. Restart closes Ann's
 * game and opens it again from the folder, which shows what outlasts a closed game. The rule tests
 * at the end start no game and check the weekend and the rival's plan by arithmetic.
 */
using Velmora.Game.Duel;
using Velmora.Game.LevelFlow;

namespace Velmora.Tests;

public sealed class DuelTests : IDisposable
{
    /// <summary>
    /// Path of the document whose PlayerTotalNum counts those who joined. The players' own records
    /// lie below it as Group/1, Group/2 and so on, and 1 and 2 are rivals.
    /// </summary>
    const string Counter = "PkGameLessThan100/155_1";

    readonly string folder = Directory.CreateTempSubdirectory("velmora-").FullName;
    /// <summary>
    /// Not readonly, because Restart puts a new game in its place. Read it afresh after a restart
    /// and keep no reference to the old one.
    /// </summary>
    Contestant ann;

    public DuelTests() => ann = new("Ann", folder);

    public void Dispose()
    {
        // Ann's game is closed before the folder it was given is deleted.
        ann.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void TwoGamesThatStartThreeSecondsApartMeet()
    {
        using var ben = new Contestant("Ben", folder);
        ann.Search();
        // Ann is three seconds into her search when Ben begins, so the later seven seconds must be
        // enough for both.
        Contestant.Pass(3, ann, ben);
        ben.Search();
        Contestant.Pass(7, ann, ben);
        Assert.Equal((2, "Ben", "Ann"), (ann.Read(Counter).Whole("PlayerTotalNum"), ann.Duel.Rival.PlayerName, ben.Duel.Rival.PlayerName));

        // A first win is worth 10 flags, so one win on each side must show as 10 to 10.
        ann.Duel.Win();
        ben.Duel.Win();
        // The page is closed and entered again through the map's button, so the scores are read
        // from a page built after both wins.
        ann.Driver.Escape();
        Contestant.Pass(1, ann, ben);
        ann.Enter<PkGameEntrance>();
        var bar = ann.Form<PkGameStartPanel>()!.Find<PkSorce>()!;
        Assert.Equal(("10", "10"), (bar.Find<RichText>("SelfSorce")!.Text, bar.Find<RichText>("TargetSorce")!.Text));
        Assert.Equal(10, ben.Duel.Rival.ItemNum);
    }

    [Fact]
    public void AWinDuringAnOutageReachesTheRivalAfterIt()
    {
        using var ben = new Contestant("Ben", folder);
        ann.Search();
        ben.Search();
        Contestant.Pass(7, ann, ben);
        // From here Ann's documents refuse what she writes. Her 10 flags count for her, but Ben
        // must still see 0 after seven seconds.
        ann.Trouble = DocumentTrouble.Refusal;
        ann.Duel.Win();
        ann.Driver.Advance(1);
        ann.Game.Enter();
        Contestant.Pass(7, ann, ben);
        Assert.Equal(0, ben.Duel.Rival.ItemNum);
        ann.Trouble = DocumentTrouble.None;
        // No further win is needed: within four seconds of the refusal's end the held-back score
        // has to go out by itself.
        Contestant.Pass(4, ann, ben);
        Assert.Equal(10, ben.Duel.Rival.ItemNum);

        ann.Trouble = DocumentTrouble.Refusal;
        ann.Duel.Win();
        // The second win is still unsent when the game closes. The restarted game has no trouble
        // set and must send the total of 20 from what it saved.
        Restart(Contestant.Saturday.AddMinutes(1));
        ann.Game.ReachMap();
        Contestant.Pass(1, ann, ben);
        Assert.Equal(20, ben.Duel.Rival.ItemNum);
    }

    [Fact]
    public void FriendsMeetThoughOneHasOnlyJustBeenOffline()
    {
        using var ben = new Contestant("Ben", folder);
        var network = (LocalNetwork)Outside.Network; // Ben's
        network.IsReachable = false;
        // A minute offline and only one second online again: the long absence must not make Ben
        // count as missing when Ann looks for company.
        Contestant.Pass(60, ann, ben);
        network.IsReachable = true;
        Contestant.Pass(1, ann, ben);
        ann.Search();
        Contestant.Pass(3, ann, ben);
        ben.Search();
        Contestant.Pass(7, ann, ben);
        Assert.Equal(("Ben", "Ann"), (ann.Duel.Rival.PlayerName, ben.Duel.Rival.PlayerName));
    }

    [Fact]
    public void InCompanyASeatIsKeptForAMinuteAndAnOverdueOneIsFilledFirst()
    {
        using var ben = new Contestant("Ben", folder);
        foreach (var player in (Contestant[])[ann, ben]) player.Skip(TimeSpan.FromHours(1)); // as when a server tells them its time
        ben.Driver.AdvanceFrames();
        ann.Search();
        // With another player about, Ann gets no made-up rival after 30 seconds. Her duel runs,
        // but the other seat stays open.
        Contestant.Pass(30, ann, ben);
        Assert.Equal((PkGameStatus.Playing, "???"), (ann.Duel.PkGameStatus, ann.Duel.Rival.PlayerName));

        // Only Ben's clock jumps. By his time Ann has waited 30 + 40 = 70 seconds, more than the
        // minute for which a seat is kept.
        ben.Skip(TimeSpan.FromSeconds(40));
        ben.Search();
        Contestant.Pass(2, ann, ben);
        // Seat 2 beside Ann was overdue, so a made-up rival with a face from 1 to 9 got it, and
        // Ben opens the next pair as number 3.
        Assert.Equal(3, ben.Duel.Data.PlayerPosNum);
        Assert.InRange(ann.Duel.Rival.PlayerHeadPortrait, 1, 9);
    }

    [Fact]
    public void WhoJoinsAsTheSearchEndsTakesTheKartInPlaceOfNobody()
    {
        Outside.Documents = Outside.DocumentStore;
        ann.Search();
        ann.Driver.Advance(12); // she no longer looks
        // Eve's record is written straight into seat 2, beside Ann's seat 1, so no second game has
        // to run. The page must pick it up although the search is over.
        Outside.DocumentStore.Commit([DocumentChange.Set($"{Counter}/Group/2", new PkGamePlayerData("Eve", 3, 0).GetDict())]);
        ann.Driver.AdvanceUntil(() => ann.Driver.Shows("Eve"), 10);
        Assert.False(ann.Form<PkGameStartPanel>()!.Find<RivalSearch>()!.Active);
    }

    [Fact]
    public void WhicheverFaceThePlayerHasTheMadeUpRivalHasAnother()
    {
        // Each of the nine faces gets a fresh game, as the one to be avoided is the player's own.
        for (var face = 1; face <= 9; face++)
        {
            using var player = new Contestant("Ann");
            player.Player.HeadPortrait = face;
            player.FindRival();
            Assert.NotEqual("???", player.Duel.Rival.PlayerName);
            Assert.NotEqual(face, player.Duel.Rival.PlayerHeadPortrait);
        }
    }

    [Fact]
    public void TheNextMadeUpRivalHasAnotherFaceThoughTheGameWasClosedMeanwhile()
    {
        var faces = new List<int>();
        for (var duel = 0; duel < 40; duel++)
        {
            // Restarts come at duels 9, 19, 29 and 39, at as many hours after the start. Ten duels
            // of 15 minutes take about two and a half hours, so the clock never runs backwards
            // here.
            if (duel % 10 == 9) Restart(Contestant.Saturday.AddHours(duel));
            ann.Duel.Enter();
            ann.Duel.MatchTargetPlayer(() => { });
            ann.Driver.AdvanceUntil(() => !ann.Duel.IsNoNetwork, 10, "the rival");
            faces.Add(ann.Duel.Rival.PlayerHeadPortrait);
            ann.Duel.Begin();
            ann.Duel.BalanceActivity();
            ann.Skip(TimeSpan.FromMinutes(15));
        }
        // Zipping the list with itself shifted by one pairs each face with the next. A repeat is
        // allowed later on, just not in two duels running.
        Assert.DoesNotContain(faces.Zip(faces.Skip(1)), pair => pair.First == pair.Second);
    }

    [Fact]
    public void AloneARivalComesScoresAndIsBeaten()
    {
        var coins = ann.Coins;
        ann.Search();
        ann.Driver.Escape(); // a search can't be left
        ann.Driver.AdvanceUntil(() => ann.Duel.IsActivityOpen, 3.5f);
        Assert.NotNull(ann.Form<PkGameStartPanel>());
        Assert.Contains(RandomNamesConfig.Table.RandomNames, row => row.Name == ann.Duel.Rival.PlayerName);

        // A lost level lowers the next win to 5 flags, and that win restores the full 10. The two
        // wins therefore give 5 + 10 = 15.
        ann.Duel.Lose();
        Assert.Equal(15, ann.Duel.Win() + ann.Duel.Win());
        ann.Skip(TimeSpan.FromMinutes(10));
        ann.Driver.Advance(2);
        Assert.True(ann.Duel.Rival.ItemNum > 0);
        // Four more wins bring Ann to 15 + 40 = 55 flags, enough to beat the rival, who has been
        // scoring for ten minutes.
        for (var i = 0; i < 4; i++) ann.Duel.Win();

        ann.Skip(TimeSpan.FromMinutes(5));
        ann.Game.Press("Continue");
        ann.Collect();
        // The fee of 100 and the prize of 200 leave her 100 up. The next duel costs 200, which is
        // why she stands at coins - 100 after the second start.
        Assert.Equal((coins + 100, 200, 1), (ann.Coins, ann.Duel.NeedCoinStartPkGame, LevelGame.Reports("PKMatch_Win")));
        Assert.True(ann.Duel.IsHaveAutoOpenPanel); // invited already
        ann.Game.Press("Start");
        Assert.Equal(coins - 100, ann.Coins);
    }

    [Fact]
    public void AReturnWithoutAConnectionLeavesTheInvitationForTheNext()
    {
        var network = new LocalNetwork { IsReachable = false };
        Outside.Network = network;
        CardModel.Instance.ShowedStartPanel = true;
        // Lives must not run out, since the loop below enters and leaves up to 51 levels without
        // winning one.
        ann.Player.AddInfiniteLifeTime(60);
        Assert.False(IsInvitedAfter(levels: 1));
        network.IsReachable = true;
        Assert.True(IsInvitedAfter(levels: 50)); // others come first

        // Goes in and out of levels until the invitation has come or the given number is used up,
        // and tells whether it came.
        bool IsInvitedAfter(int levels)
        {
            for (; levels > 0 && !ann.Duel.IsHaveAutoOpenPanel; levels--)
            {
                ann.Game.Enter();
                ProcedureUtil.ProcedureGameToMap();
                ann.Driver.Advance(1);
                ann.Game.ReachMap();
            }
            return ann.Duel.IsHaveAutoOpenPanel;
        }
    }

    [Fact]
    public void AWonLevelFeedsDuelAndLeague()
    {
        // The duel must be running before the level starts, as the road, the greeting and the
        // score panel awaited below belong to it.
        ann.Search();
        ann.Game.Press("Play", wait: 1);
        Assert.NotNull(ann.Form<LevelPlayMenu>());
        ann.Driver.Escape();
        ProcedureUtil.ProcedureMapToGame();
        // Neither the road before the level nor the score panel after it may be skipped with
        // Escape, or the steps that follow them would be cut short.
        EscapeLeavesAlone<PkReadyGoPanel>();
        ann.Driver.AdvanceUntil(() => ann.Driver.Stage.Root.Find<PkStartGameRewardPanel>() != null, 10, "the greeting");
        ann.Game.WaitForLevel();
        ann.Game.Win();
        ann.Driver.AdvanceUntil(() => RewardManager.Instance.RewardPanel is PkGameRewardPanel);
        ann.Driver.Advance(1.5f);
        ann.Driver.Tap("RewardBackdrop");
        // Waits for the text and not just for the panel, because the score has to reach 10 on it.
        ann.Driver.AdvanceUntil(() => ann.Form<PkGameShowPkScorePanel>()?.Find<RichText>("SelfSorce")!.Text == "10", 5);
        EscapeLeavesAlone<PkGameShowPkScorePanel>();
        ann.Game.ReachWellDone();
        ann.Game.Press("Home");
        ann.Game.ReachMap();
        // No flags are left to fly, the league has counted the same win once, and the stored
        // record agrees with what the screen showed.
        Assert.Equal((0, 1, PersonRankState.Playing), (ann.Duel.PkItemFlyNum, ann.League.Score, ann.League.TaskState));
        Assert.Equal(10, ann.Read($"{Counter}/Group/1").Whole("ItemNum"));
        Assert.False(ann.League.NeedToFlyMedal);
    }

    [Fact]
    public void WhoGivesALevelUpIsWarnedOfFlagsAndStreakAndLosesBoth()
    {
        // Three league wins build the streak, and the running duel puts flags at stake. Both are
        // needed, as each has its own warning.
        ann.WinForLeague(3);
        ann.FindRival();
        ann.Game.Enter();
        GameManager.UI.ShowUIForm(nameof(GameLoseLifePanel));
        ann.Driver.Advance(1);
        Assert.True(ann.Driver.Shows("X 10"));
        ann.Game.Press("Quit");
        Assert.True(ann.Driver.Shows("You will lose your trophy multiplier!"));
        ann.Game.PassWarnings();
        // Giving up has the same price as losing: the next win brings 5 flags instead of 10, and
        // the streak is back at 0.
        Assert.Equal((5, 0), (ann.Duel.PkRewardItemNum, ann.League.ContinuousWinTime));
    }

    [Fact]
    public void FromALostLevelsMenuTheNextTryLeadsStraightToTheRoad()
    {
        ann.FindRival();
        ann.Game.Enter();
        ann.Game.Panel.CheckLose(isForce: true);
        ann.Game.PassWarnings("Close");
        ann.Game.Press("Play", wait: 0);
        // The condition asserts as well as waits. Each time it is asked, the road, the menu or a
        // held picture must be there, so a glimpse of the bare level between menu and road fails
        // the test.
        ann.Driver.AdvanceUntil(() =>
        {
            var isOnRoad = ann.Form<PkReadyGoPanel>() is { Active: true };
            Assert.True(isOnRoad || ann.Form<LevelPlayMenu>() is { Active: true } || ann.Driver.Stage.HoldsPicture);
            return isOnRoad;
        }, 1);
    }

    /// <summary>
    /// Nine wins make 90 flags and take the prize of stage 4. With no win at stage 3 the rival's
    /// final score decides, and nothing is paid. Either way the stage returns to 1.
    /// </summary>
    [Theory]
    [InlineData(4, 9, 2000, "PKMatch_Win")]
    [InlineData(3, 0, 0, "PKMatch_Lose")]
    public void AResultClaimedAfterTheWeekendCountsTheRivalsLastScoreAndPaysByTheFee(int stage, int wins, int prize, string report)
    {
        (ann.Duel.Data.CurRankNum, ann.Duel.Data.LastOpenDateTime) = (stage, DuelWeekend.EndOf(Contestant.Saturday));
        ann.FindRival();
        for (var i = 0; i < wins; i++) ann.Duel.Win();
        ann.Driver.Advance(1);
        // Counted after the fee has been paid, so the prize alone makes the difference below.
        var coins = ann.Coins;

        // Four days after Saturday is Wednesday, past the weekend's end on Monday. The result must
        // still be there to claim, but no new duel may open after it.
        Restart(Contestant.Saturday.AddDays(4));
        ann.Driver.PassMapSteps();
        ann.Enter<PkGameEntrance>();
        Assert.Equal(prize == 0, ann.Driver.Shows("Your rival was faster this time. The next races start on Friday!"));
        ann.Game.Press("Continue");
        Assert.Equal((coins + prize, 1, 1), (ann.Coins, ann.Duel.Data.CurRankNum, LevelGame.Reports(report)));
        ann.Collect();
        Assert.Null(ann.Form<PkGameStartPanel>());
    }

    [Fact]
    public void AScoreThatIsHeardLateChangesNoResultOnScreen()
    {
        ann.FindRival();
        ann.Driver.Advance(1);
        var slow = new SlowReads(Outside.Documents);
        // Put in only once the rival is found, so the search itself is answered and just the later
        // reads hang.
        Outside.Documents = slow;
        ann.Duel.Win();
        // Without the listener, Eve's score can reach Ann through one of the waiting reads only.
        ann.Duel.RemoveListen();
        ann.Skip(PkGameModel.Length);
        ann.Driver.AdvanceUntil(() => ann.Form<PkGameWinPanel>() is { Active: true }, 10);
        var coins = ann.Coins;

        // 999 flags would beat Ann's 10 if they were counted. Since the win is already on screen,
        // its prize of 200 and its report must stand.
        Outside.DocumentStore.Commit([DocumentChange.Set($"{Counter}/Group/2", new PkGamePlayerData("Eve", 3, 999).GetDict())]);
        slow.LetThrough();
        ann.Driver.Advance(1);
        ann.Game.Press("Continue");
        Assert.Equal((coins + 200, 1), (ann.Coins, LevelGame.Reports("PKMatch_Win")));
    }

    [Fact]
    public void AGameClosedInTheSearchBeginsItsDuelAtTheNextStart()
    {
        var coins = ann.Coins;
        ann.WinForLeague(2);
        // Kept from the old game, to compare the league's group before and after the restart.
        var group = ann.League.RankDatas;
        ann.Search();
        Restart(Contestant.Saturday.AddHours(1));
        ann.Driver.AdvanceUntil(() => MapSteps.Hud is { ActiveInTree: true });
        // The fee is gone once, not twice and not for nothing: the search that was cut off has
        // become a running duel.
        Assert.Equal((PkGameStatus.Playing, coins - 100), (ann.Duel.PkGameStatus, ann.Coins));
        ann.Driver.Advance(1);
        // Ordered by serial number, since the members may change places as their scores grow.
        Assert.Equal(group.Select(member => member.SerialNum).Order(), ann.League.RankDatas.Select(member => member.SerialNum).Order());
        Assert.True(ann.League.RankDatas.Sum(member => member.Score) > group.Sum(member => member.Score)); // they went on meanwhile
    }

    /// <summary>A page that lies over it ends with the time, and the result waits below it.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void TheResultTakesThePlaceOfTheOpenPage(bool isReadingRules)
    {
        ann.Search();
        ann.Driver.AdvanceUntil(() => ann.Duel.IsActivityOpen, 10);
        ann.Driver.Advance(1);
        if (isReadingRules) ann.Game.Press("Rules", wait: 2);
        // Leaves two seconds of the duel, so that its end is watched frame by frame within the
        // limit of three.
        ann.Skip(PkGameModel.Length - TimeSpan.FromSeconds(2));
        ann.Driver.AdvanceUntil(() =>
        {
            var hasResult = GameManager.UI.GetAllLoadedUIForms().Any(form => form is DuelResult { ActiveInTree: true });
            // Without the rules open, there may be no moment at which neither the duel's page, its
            // result nor a held picture is seen.
            Assert.True(hasResult || isReadingRules || ann.Form<PkGameStartPanel>() != null || ann.Driver.Stage.HoldsPicture);
            // The && binds first: with the rules open, the wait also ends when the duel's page is
            // gone, even though no result is visible yet.
            return hasResult || isReadingRules && ann.Form<PkGameStartPanel>() == null;
        }, 3);
        if (isReadingRules) ann.Driver.Escape();
        ann.Game.Press("Continue");
        // Ann has no flags, so she can draw or lose but not win. One report in all means the
        // result was counted once.
        Assert.Equal(1, LevelGame.Reports("PKMatch_Lose") + LevelGame.Reports("PKMatch_Draw"));
    }

    [Fact]
    public void AClockThatIsSetBackMakesNoDuelLonger()
    {
        ann.FindRival();
        // Set back by 20 days, the saved end would lie almost three weeks ahead. The time left
        // must be cut to at most one duel's length.
        Restart(Contestant.Saturday.AddDays(-20));
        ann.Driver.PassMapSteps();
        Assert.InRange(ann.Duel.LocalEndDateTime - ann.Driver.Stage.Clock.Now, TimeSpan.Zero, PkGameModel.Length);
    }

    /// <summary>
    /// One case has the documents refuse, the other has them give no answer at all. The second can
    /// be survived only by a time limit in the search.
    /// </summary>
    [Theory]
    [InlineData(DocumentTrouble.Refusal)]
    [InlineData(DocumentTrouble.Silence)]
    public void APaidDuelBeginsAndEndsWhateverIsWrongWithTheDocuments(DocumentTrouble trouble)
    {
        var coins = ann.Coins;
        ann.Trouble = trouble;
        ann.Search();
        ann.Driver.AdvanceUntil(() => ann.Duel.IsActivityOpen, 9.5f);
        ann.Driver.Advance(1);
        ann.Skip(TimeSpan.FromMinutes(15));
        ann.Game.Press("Continue");
        // With nobody found and no flags won the duel is a draw, which gives back the fee, so the
        // coins are as before the search.
        Assert.Equal((coins, 1, 1), (ann.Coins, LevelGame.Reports("PkMatch_EmptyMatch"), LevelGame.Reports("PKMatch_Draw")));
    }

    [Fact]
    public void FlagsAreThePlayersThoughTheGameIsClosedDuringTheCelebration()
    {
        ann.FindRival();
        ann.Game.Enter();
        ann.Game.Panel.CheckWin(isForce: true);
        // Closes the game as soon as the level number has gone up, which is before the flags have
        // been shown flying.
        ann.Driver.AdvanceUntil(() => ann.Player.NowLevel == 41);
        Restart(Contestant.Saturday.AddMinutes(1));
        ann.Game.ReachMap();
        Assert.Equal((41, 10), (ann.Player.NowLevel, ann.Duel.Self.ItemNum));
    }

    [Fact]
    public void ADoubleTapOnALostDuelBuysNoOther()
    {
        ann.FindRival();
        ann.Driver.Advance(1);
        ann.Skip(PkGameModel.Length);
        var coins = ann.Coins;
        ann.Game.Press("Continue", wait: 0.2f);
        // A second tap 0.2 seconds after the first, while the page is changing. It may not start
        // and charge for a new duel.
        ann.Driver.Tap(new Vector2(0, -790));
        ann.Driver.Advance(1);
        Assert.Equal((coins, true), (ann.Coins, ann.Form<PkGameStartPanel>() != null));
    }

    [Fact]
    public void NoDuelIsSoldOnceTheWeekendIsOver()
    {
        var coins = ann.Coins;
        ann.Enter<PkGameEntrance>();
        // The page was opened in time and is still there when the weekend ends, so the check has
        // to be made at the press as well.
        ann.Skip(DuelWeekend.EndOf(Contestant.Saturday) - Contestant.Saturday);
        ann.Game.Press("Start");
        Assert.Equal((coins, null), (ann.Coins, ann.Form<PkGameStartPanel>()));
    }

    [Fact]
    public void ALockedButtonLeavesTheMapWithTheWeekendToo()
    {
        ann.Player.NowLevel = PkGameModel.PreviewPkGameLevel;
        var entrance = MapSteps.Hud!.Entrance<PkGameEntrance>()!;
        entrance.Refresh();
        Assert.True(entrance.Active && ann.Driver.Shows("Level 34"));
        ann.Skip(DuelWeekend.EndOf(Contestant.Saturday) - Contestant.Saturday);
        ann.Driver.Advance(1);
        Assert.False(entrance.Active);
    }

    /// <summary>
    /// The cases build on each other. A record with a value of the wrong type is dropped whole and
    /// the last good one stays: Nobody in the first two, the long name in the last. A missing name
    /// becomes empty, and negative numbers and face 77 become 0. The long name loses its line break
    /// and is cut to 20 characters, 15 of the tag and five W, before the dots.
    /// </summary>
    [Fact]
    public void AStrangerCannotBreakTheScoreBar()
    {
        (Dictionary<string, object> Written, PkGamePlayerData Shown)[] cases =
        [
            (new() { ["PlayerName"] = 7L, ["ItemNum"] = 10L }, PkGamePlayerData.Nobody),
            (new() { ["PlayerName"] = "Eve", ["ItemNum"] = "many" }, PkGamePlayerData.Nobody),
            (new() { ["ItemNum"] = 5L }, new("", 0, 5)),
            (new() { ["PlayerName"] = "Eve", ["PlayerHeadPortrait"] = -3L, ["ItemNum"] = -8L }, new("Eve", 0, 0)),
            (new() { ["PlayerName"] = "<color=#FF0000>\n" + new string('W', 500), ["PlayerHeadPortrait"] = 77L, ["ItemNum"] = 2L << 29 },
                new("<color=#FF0000>WWWWW...", 0, 2 << 29)),
            (new() { ["PlayerHeadPortrait"] = true }, new("<color=#FF0000>WWWWW...", 0, 2 << 29)),
        ];
        // With one player counted already, Ann becomes number 2, and Group/1, which the loop
        // writes, is her rival's record.
        ann.Write(Counter, new() { ["PlayerTotalNum"] = 1L });
        ann.Search();
        ann.Driver.AdvanceUntil(() => ann.Duel.IsActivityOpen, 20);
        foreach (var (written, shown) in cases)
        {
            Outside.DocumentStore.Commit([DocumentChange.Set($"{Counter}/Group/1", written)]);
            ann.Driver.Advance(1);
            Assert.Equal(shown, ann.Duel.Rival);
            Assert.True(ann.Driver.Shows(shown.PlayerName));
        }
    }

    /// <summary>
    /// Text, a negative number and one that can't be raised without overflow. Ann gets no seat, so
    /// her number stays 0, but she can play and score.
    /// </summary>
    [Theory]
    [InlineData("many")]
    [InlineData(-1L)]
    [InlineData(long.MaxValue)]
    public void ACounterThatMakesNoSenseStillGivesThePaidDuel(object count)
    {
        ann.Write(Counter, new() { ["PlayerTotalNum"] = count });
        ann.Search();
        ann.Driver.AdvanceUntil(() => ann.Duel.IsActivityOpen, 9.5f);
        Assert.Equal((10, 0), (ann.Duel.Win(), ann.Duel.Data.PlayerPosNum));
    }

    [Fact]
    public void TooFewCoinsLeadToTheShop()
    {
        // Leaves 99 coins, one short of the fee of 100.
        ann.Player.UseItem(TotalItemData.Coin, ann.Coins - 99);
        ann.Search();
        ann.Driver.Advance(1);
        Assert.Equal((99, false, true), (ann.Coins, ann.Duel.IsSearching, GameManager.UI.HasUIForm("ShopMenuManager")));
    }

    [Fact]
    public void TheRivalNeverSaysTheSameTwiceInARowNorMoreThanThreeTimes()
    {
        // The rival stands at 25 throughout. From 20 to 30 Ann overtakes, from 30 to 40 she was
        // ahead already, and from 10 to 20 she is still behind. The second 30 would repeat the
        // taunt just given, and the last would be the fourth Overtaken, so both give None.
        ann.Duel.Data.TargetPlayerPkData = new("Ben", 1, 25);
        int[] scores = [30, 30, 25, 30, 40, 30, 20, 30];
        Assert.Equal(
            [
                Taunt.Overtaken, Taunt.None, Taunt.DrawnLevel, Taunt.Overtaken, Taunt.StillAhead, Taunt.Overtaken, Taunt.StillBehind,
                Taunt.None,
            ],
            scores.Select(score =>
            {
                ann.Duel.Data.SelfItemNum = score;
                // Each call remembers what was said, so the scores must be gone through once and
                // in order.
                return ann.Duel.TauntAfter(10);
            }).ToList());
    }

    [Fact]
    public void TheEntranceCallsWhileADuelCanBeBegun()
    {
        var sign = MapSteps.Hud!.Entrance<PkGameEntrance>()!.Find<ObjectShaker>()!;
        Assert.True(sign.Active);
        ann.FindRival();
        ann.Driver.Advance(1);
        Assert.False(sign.Active);
        ann.Trouble = DocumentTrouble.Silence;
        ann.Skip(PkGameModel.Length);
        ann.Driver.Advance(0.5f);
        Assert.Equal((PkGameStatus.Over, false), (ann.Duel.PkGameStatus, sign.Active)); // its result waits
    }

    void EscapeLeavesAlone<T>() where T : UIForm
    {
        // Waits until no reward is showing, so that Escape meets the form in question.
        ann.Driver.AdvanceUntil(() => ann.Form<T>() is { Active: true } && !RewardManager.Instance.IsShowing);
        ann.Driver.Escape();
        Assert.NotNull(ann.Form<T>());
    }

    /// <summary>
    /// Closes Ann's game and opens it at the given time. The old game goes first because both use
    /// the same folder, and the new one gets no name, as the player comes from what was saved.
    /// </summary>
    void Restart(DateTime now)
    {
        ann.Driver.AdvanceFrames(2);
        ann.Dispose();
        ann = new(null, folder, now);
    }

    /// <summary>Every read waits until it is let through.</summary>
    sealed class SlowReads(IDocuments real) : IDocuments
    {
        readonly List<Action> waiting = [];

        /// <summary>
        /// Call it once: the list keeps its entries, so a second call would send the same reads
        /// again.
        /// </summary>
        public void LetThrough() => waiting.ForEach(read => read());

        /// <summary>
        /// The real read is made only on letting through, so its answer holds what was committed in
        /// the meantime.
        /// </summary>
        public void Read(string path, Action<DocumentReading> answer) => waiting.Add(() => real.Read(path, answer));

        public void Commit(IReadOnlyList<DocumentChange> changes, Action<bool>? answer) => real.Commit(changes, answer);

        public void Transact(string path, Func<IReadOnlyDictionary<string, object>?, DocumentChange?> decide, Action<bool> answer) =>
            real.Transact(path, decide, answer);

        public IDisposable Listen(string path, Action<IReadOnlyDictionary<string, object>?> changed) => real.Listen(path, changed);
    }
}

public sealed class DuelRuleTests
{
    /// <summary>
    /// The opening minute belongs to the weekend and the closing minute doesn't. Outside it, EndOf
    /// gives the coming Monday on Friday just before three, but the past Monday on Thursday.
    /// </summary>
    [Theory]
    [InlineData("2026-12-25 14:59", false, "2026-12-28")]
    [InlineData("2026-12-25 15:00", true, "2026-12-28")]
    [InlineData("2026-12-27 03:00", true, "2026-12-28")]
    [InlineData("2026-12-28 14:59", true, "2026-12-28")]
    [InlineData("2026-12-28 15:00", false, "2026-12-28")]
    [InlineData("2026-12-31 12:00", false, "2026-12-28")]
    public void TheWeekendRunsFromFridayToMondayAtThree(string time, bool isOpen, string monday) => Assert.Equal(
        (isOpen, DateTime.Parse(monday).AddHours(15)), (DuelWeekend.Covers(DateTime.Parse(time)), DuelWeekend.EndOf(DateTime.Parse(time))));

    [Theory]
    [InlineData(3)]
    [InlineData(6)]
    [InlineData(10)]
    public void TheRivalWinsHalfOfTheDuelsWhoeverThePlayerIs(int levels)
    {
        var chance = new Random(levels);
        List<long> results = [];
        var (won, decided) = (0, 0);
        for (var duel = 0; duel < 1000; duel++)
        {
            // The plan sees at most the last eight results and not the one about to be played. In
            // the first duel the range ^0.. is empty, so it must cope with no history.
            var plan = new RivalPlan(0, 5, 900, RivalPlan.DrawFlags(results[^Math.Min(8, duel)..], chance), chance.Next());
            // A win gives 10, 5 or 2 flags with chances of 70, 20 and 10 percent, 8.2 on average,
            // so three levels come to about 25 flags and ten to about 82.
            var own = Enumerable.Range(0, levels).Sum(_ => chance.NextDouble() switch { < 0.7 => 10, < 0.9 => 5, _ => 2 });
            results.Add(own);
            // Draws are left out, so the share is taken of the duels that had a winner.
            if (plan.FlagsAt(900) != own) decided++;
            if (plan.FlagsAt(900) > own) won++;
        }
        Assert.InRange(100.0 * won / decided, 45, 55);
    }

    [Fact]
    public void TheRivalScoresAsPlayersDoUntilTheTimeIsUp()
    {
        for (var flags = 4; flags < 100; flags += 7)
        {
            var plan = new RivalPlan(0, 5, 900, flags, Seed: flags);
            // In every second the rival gains nothing or one of the amounts a single win can
            // bring, 2, 5 or 10.
            Assert.All(
                Enumerable.Range(0, 900), time => Assert.Contains(plan.FlagsAt(time + 1) - plan.FlagsAt(time), (int[])[0, 2, 5, 10]));
            // Starts at 0, reaches exactly the planned total when the 900 seconds are up, and
            // gains nothing afterwards.
            Assert.Equal((0, flags, flags), (plan.FlagsAt(0), plan.FlagsAt(900), plan.FlagsAt(90000)));
        }
    }
}

/*
 * Plays the dig activity in a whole game: its start, the digging, chests, offers, kills and the
 * end. The constructor runs the start phase, so each test begins with the start popup open and 10
 * pickaxes in stock. Most then leave the popup, set the saved stage and stock through the helpers,
 * and enter by the temple on the map. Phases of the activity run as steps of the map's queue, and
 * a test advances the clock after each action so that popups and animations can follow.
 */
using Velmora.Game.Dig;
using Velmora.Game.LevelFlow;
using Velmora.Game.Map;

namespace Velmora.Tests;

/// <summary>The dig in the whole game, from the start of a run on 19 December 2026.</summary>
public sealed class DigGameTests : DatedGame
{
    public DigGameTests() : base(new(2026, 12, 19, 10, 0, 0), level: 2)
    {
        PlayerBehaviorModel.Instance.RecordHelpFirstGuide();
        GameManager.PlayerData.NowLevel = DigPlayerData.UnlockLevel;
        RunPhase(Manager.ActivityStartProcess);
    }

    static HiddenTempleManager Manager => HiddenTempleManager.Instance;

    static DigPlayerData Saved => HiddenTempleManager.PlayerData;

    /// <summary>
    /// Looked up afresh at each use, so it is right after a kill or a reopening, but there must be
    /// an open screen.
    /// </summary>
    static HiddenTempleMainMenu Menu => GameManager.UI.GetUIForm<HiddenTempleMainMenu>()!;

    /// <summary>
    /// The board changes with the stage, so a test shouldn't keep one across a finished door.
    /// </summary>
    static DigBoard Board => Menu.DigArea.CurDigBoard!;

    static HiddenTempleEntrance Temple => Entrance<HiddenTempleEntrance>();

    [Fact]
    public void TheFirstRunLeadsThroughFiveDoorsToItsEnd()
    {
        Driver.Escape();
        Driver.Advance(5);
        Assert.Equal(10, Saved.PickaxeNum);
        foreach (var height in (int[])[2400, 1920])
        {
            Driver.Stage.Resize(1080, height);
            Driver.AdvanceFrames(2);
            // The copy that can be tapped must stay exactly over the real entrance when the window
            // changes its height.
            Assert.Equal(Temple.EntranceBtn.CanvasPosition, Driver.Find("EntranceCopy").CanvasPosition);
        }
        Tap("EntranceCopy");
        Assert.True(Menu.IsGuiding);
        // Keeps the place and not the slab, because the slab is gone once it is dug.
        var first = Board.GridAt(new(1, 2))!.CanvasPosition;
        // Ten quick taps on one place cost a single pickaxe, 10 - 1 = 9; the other nine find
        // nothing to dig.
        for (var i = 0; i < 10; i++) Driver.Tap(first);
        Assert.Equal((9, false), (Saved.PickaxeNum, Menu.IsGuiding));
        Assert.Contains(Board.Stage.Gems, gem => gem.Covers(new(1, 2)));

        // Leaves none, so the next tap on a slab brings the shortage popup, whose pack fills the
        // stock to 40.
        Saved.SubtractPickaxeNum(9);
        Tap("Grid_0_0");
        Driver.Advance(1);
        game.Buy(GameManager.UI.GetUIForm<HiddenTempleAccessMenu>()!.Find("Buy")!);
        Assert.Equal("40", Board.Find<ResourceBar>()!.Text);

        Saved.AddPickaxeNum(100);
        // Read after the purchase, so the 1100 coins below come from the five chests alone.
        var coins = GameManager.PlayerData.CoinNum;
        for (var stage = 1; stage <= 5; stage++)
        {
            DigOutGems();
            Driver.Advance(10);
            Tap($"Claim{stage}");
        }
        Assert.Equal(coins + 1100, GameManager.PlayerData.CoinNum);
        Assert.Equal((5, 1), (LevelGame.Reports("LostTemple_Stage"), LevelGame.Reports("LostTemple_Complete")));
        Assert.True(Driver.Shows("You have opened every door!"));
        Escape();
        Assert.Null(GameManager.Process.CurrentProcessName);
        Assert.False(Temple.Active);
        RunPhase(Manager.ActivityEndProcess);
        AssertTheEndNoticeShowsOnce();
    }

    [Fact]
    public void OnlyTheBackKeyLeadsAwayFromTheShownEntrance()
    {
        Driver.Escape();
        Driver.Advance(5);
        // Taps the place and not the button, since something else may lie over it. The tap opens
        // no level; the start popup is still there.
        Driver.Tap(Driver.Find("LevelButton").CanvasPosition);
        Driver.Advance(1);
        Assert.True(IsOpen<HiddenTempleStartMenu>());
        Escape();
        Assert.Equal((null, 10), (GameManager.Process.CurrentProcessName, Saved.PickaxeNum));
        Assert.True(MapSteps.IsMapInFront);
        Driver.Tap(Temple);
        Driver.Advance(2);
        Assert.True(Menu.IsGuiding);
    }

    [Fact]
    public void WhoClosedTheGameOnTheAnnouncementIsShownHowToDigOnceAndThenThePack()
    {
        // The game dies before Start was tapped, so the guide is still owed at the first entry.
        game.Kill();
        foreach (var isFirst in new[] { true, false })
        {
            Enter<HiddenTempleEntrance>();
            Assert.Equal((isFirst, !isFirst), (Menu.IsGuiding, IsOpen<HiddenTempleGiftPackMenu>()));
            // The guide counts as shown even though nothing was dug, so the second entry brings
            // the pack instead.
            Escape(); // without a dig
        }
    }

    [Fact]
    public void TheNextRunStartsWithThreePickaxesAndOffersThePackOnce()
    {
        LeaveStartPopup();
        Saved.CurrentStage = 2;
        // Chest 1 belongs to the stage already passed; claimed, it leaves no unpaid prize for the
        // end of the run.
        Saved.SetChestIsClaimed(1, true);
        Manager.EndActivity();
        Driver.Advance(1);
        Escape();
        Driver.Stage.Clock.Skip(TimeSpan.FromDays(27));
        RunPhase(Manager.ActivityStartProcess);
        // The old stock of 10 and stage 2 are dropped: the new run has 3 pickaxes, not 13, and
        // begins at the first door.
        Assert.Equal((3, 1), (Saved.PickaxeNum, Saved.CurrentStage));
        Tap("Start", wait: 5);
        Assert.Equal((true, false), (IsOpen<HiddenTempleGiftPackMenu>(), Menu.IsGuiding));
        // One press closes the pack, the next the screen beneath it.
        Escape();
        Escape();
        Driver.Tap(Temple);
        Driver.Advance(1);
        Assert.Equal((true, false), (IsOpen<HiddenTempleMainMenu>(), IsOpen<HiddenTempleGiftPackMenu>()));
    }

    [Fact]
    public void AStreakEarnsMoreAndItsTokenBanksIt()
    {
        LeaveStartPopup();
        for (var i = 0; i < 5; i++) GameManager.Activity.OnLevelWin(0, 0);
        // The stock is still 10, as the 12 won wait on the entrance. A win after a loss gives 1,
        // so without the streak five wins would earn only 5.
        Assert.Equal((10, 12), (Saved.PickaxeNum, Saved.PickaxeLevelCollectNum));
        Assert.Equal(3, LevelGuests.Ask(guest => guest.PickaxeStreak).Single().Stage);
        Temple.FlyReward();
        EntranceFlyObjectManager.Instance.ShowEntranceFlyObjectsAnim();
        Driver.Advance(0.1f);
        // The 12 are banked as soon as the token sets off, 10 + 12 = 22; the badge is checked only
        // after the flight.
        Assert.Equal((22, 0), (Saved.PickaxeNum, Saved.PickaxeLevelCollectNum));
        Driver.AdvanceUntil(() => EntranceFlyObjectManager.Instance.Count == 0);
        Assert.Equal("22", Temple.Find<Badge>("PickaxeBadge")!.Text);

        GameManager.Activity.OnLevelLose();
        GameManager.Activity.OnLevelWin(0, 0);
        Assert.Equal(1, Saved.PickaxeLevelCollectNum);
    }

    [Fact]
    public void NothingIsLostWhenTheGameIsKilled()
    {
        game.Kill(); // on the start popup
        Assert.Equal(10, Saved.PickaxeNum);

        Open(stage: 3, pickaxes: 50);
        // A square that needs two taps. The square is kept and not its slab, because the slab
        // belongs to the screen that dies with the game.
        var hard = Board.Stage.Squares.First(square => Board.Stage.TapsLeft(square) == 2);
        Driver.Tap(Board.GridAt(hard)!);
        KillAndOpen();
        Assert.False(Board.GridAt(hard)!.IsHard);
        Driver.Tap(Board.GridAt(hard)!);
        // One tap before the kill and one after it dig the square together, and both are paid for:
        // 50 - 2 = 48.
        Assert.Equal((true, 48), (Board.Stage.IsDug(hard), Saved.PickaxeNum));

        DigOutGems();
        KillAndOpen();
        var before = Stock();
        Assert.Equal(4, Board.Stage.Number);
        Tap("Claim3");
        KillAndOpen();
        Tap("Chest3");
        // The chest was paid at the first claim, so neither a tap on it nor a direct claim after
        // the kill gives anything more.
        Assert.Empty(DigRun.Claim(3));
        Assert.Equal((before.Coins + 190, before.Undos + 1), Stock());

        static (int Coins, int Undos) Stock() => (ShopGame.Player.CoinNum, ShopGame.Player.GetItemNum(TotalItemData.Prop_Back));
    }

    [Fact]
    public void ManyPickaxesOpenTheScreenAtEveryFourthReturn()
    {
        LeaveStartPopup();
        Saved.AddPickaxeNum(15);
        // Keeps the pack from coming up, so that only the screen itself can open.
        Saved.HasAutoShowedGiftPackMenu = true;
        // With 25 pickaxes there are enough, but without a return from a level the phase opens
        // nothing.
        Assert.False(OpensByItself());
        MapTrials.ComeFromLevel();
        // Opens at the first return, skips three, and opens again at the fifth.
        Assert.Equal([true, false, false, false, true], Enumerable.Range(0, 5).Select(_ => OpensByItself()));

        bool OpensByItself()
        {
            RunPhase(Manager.ActivityAfterStartProcess);
            if (!IsOpen<HiddenTempleMainMenu>()) return false;
            Escape();
            return true;
        }
    }

    [Fact]
    public void AnUnfinishedRunBringsTheLastChanceAndAQuestion()
    {
        LeaveStartPopup();
        Saved.CurrentStage = 4;
        for (var chest = 1; chest < 4; chest++) Saved.SetChestIsClaimed(chest, true);
        // Of the 10 pickaxes 3 stay, which the question at the end shows as x3.
        Saved.SubtractPickaxeNum(7);
        // Takes 11 hours off the time that is left, so the run then has just that long to go.
        Driver.Stage.Clock.Skip(HiddenTempleManager.EndTime - Dates.Now - TimeSpan.FromHours(11));
        Driver.Advance(2);
        Manager.ActivityAfterStartProcess();
        // Drops the queued popup before it was shown. It must not count as seen, so the next phase
        // still brings it, and the one after that doesn't.
        GameManager.Process.UnregisterAll(); // a level has begun before its turn came
        RunPhase(Manager.ActivityAfterStartProcess);
        Assert.True(IsOpen<HiddenTempleLastChanceMenu>());
        Escape();
        RunPhase(Manager.ActivityAfterStartProcess);
        Assert.Null(GameManager.Process.CurrentProcessName);

        GameManager.Activity.SetCurActivityEndTime(Driver.Stage.Clock.Now);
        RunPhase(Manager.ActivityEndProcess);
        Assert.True(Menu.IsFinished);
        Escape();
        Assert.True(Driver.Shows("x3"));
        Tap("Quit");
        Assert.False(IsOpen<HiddenTempleMainMenu>());
        AssertTheEndNoticeShowsOnce();
    }

    /// <summary>It comes by itself when the digging begins.</summary>
    [Fact]
    public void NoSlabLiesUnderThePriceOfThePack()
    {
        LeaveStartPopup();
        for (var stage = 1; stage <= TemplePlan.LastStage; stage++)
        {
            Open(stage, pickaxes: 10);
            Tap("Sale");
            var slabs = Menu.Descendants().OfType<DigGrid>().ToList();
            // The check below would pass on an empty list, so there must be slabs to test.
            Assert.NotEmpty(slabs);
            // Asks what a tap on each slab's centre would hit while the pack lies over the board,
            // and looks for Buy among its ancestors.
            Assert.DoesNotContain(slabs, slab => Driver.Stage.Input.HitTest(slab.CanvasPosition)!.SelfAndAncestors().Any(part => part.Name == "Buy"));
            Escape();
            Escape();
        }
    }

    [Fact]
    public void ThePackOutlivesItsClockWhileThePlayerDigsOn()
    {
        LeaveStartPopup();
        // Spends the stock first, so Open has a difference of 0 to add.
        Saved.SubtractPickaxeNum(10);
        Open(stage: 1, pickaxes: 0);
        Tap("Sale");
        Assert.False(IsLate());
        Driver.Stage.Clock.Skip(HiddenTempleManager.EndTime - Dates.Now);
        Driver.Advance(2);
        Assert.True(IsLate());
        Escape();
        // Without pickaxes this digs nothing but brings the pack back, although the time of the
        // run is over.
        Tap("Grid_0_0");
        Assert.True(IsLate());
        game.Buy(GameManager.UI.GetUIForm<HiddenTempleGiftPackMenu>()!.Find("Buy")!);
        Tap("Grid_0_0");
        // The pack gives 40 and the tap after it costs one.
        Assert.Equal(39, Saved.PickaxeNum);

        // The clock has stopped and the text speaks of finishing the door; it needs the pack to be
        // open.
        bool IsLate() => !GameManager.UI.GetUIForm<HiddenTempleGiftPackMenu>()!.Find<ClockBar>()!.IsStart && Driver.Shows("finish this door");
    }

    [Fact]
    public void ChestsThatNobodyClaimedArePaidWhenTheTimeIsUp()
    {
        LeaveStartPopup();
        Saved.CurrentStage = 4;
        Saved.SubtractPickaxeNum(10);
        Saved.SetChestIsClaimed(2, true);
        // Chests 1 and 3 are earned at stage 4 but unclaimed. Chest 2 is left out, as it was
        // claimed before.
        var (coins, won) = (GameManager.PlayerData.CoinNum, new[] { 1, 3 }.SelectMany(DigRun.ContentsOf));
        GameManager.Activity.SetCurActivityEndTime(Driver.Stage.Clock.Now);
        RunPhase(Manager.ActivityEndProcess);
        Tap("OK");
        Assert.NotNull(GameManager.Process.CurrentProcessName);
        // Killed while the queue is still busy after OK, so the coins must already be saved by
        // then.
        game.Kill();
        Assert.Equal(coins + won.Where(item => item.type == TotalItemData.Coin).Sum(item => item.num), GameManager.PlayerData.CoinNum);
    }

    [Fact]
    public void TheScreenCanBeClosedInTheMiddleOfTheShow()
    {
        LeaveStartPopup();
        // The moments fall at different points of the show after a finished door. The next stage
        // must be saved at each of them.
        foreach (var (stage, seconds) in new[] { (1, 0.2f), (2, 1), (3, 4), (4, 6.6f) })
        {
            Open(stage, pickaxes: 50);
            DigOutGems();
            Driver.Advance(seconds);
            Escape();
            Assert.Equal(stage + 1, Saved.CurrentStage);
        }
        // Gives what the closed screens may have left pending time to run.
        Driver.Advance(10);
    }

    [Fact]
    public void AWindowThatGetsLowerKeepsItsLastSlabs()
    {
        LeaveStartPopup();
        Driver.Stage.Resize(1080, 2400);
        Open(stage: 5, pickaxes: 50);
        Driver.Stage.Resize(1080, 1920);
        Driver.Advance(0.1f);
        // Zero is the middle of the canvas, so its lower edge is at minus half the height; the
        // lowest slab's centre must be at least half a cell above it.
        Assert.InRange(Board.Slabs.Min(slab => slab.CanvasPosition.Y), DigBoard.Cell / 2 - Stage.CanvasHeight / 2, 0);
    }

    [Theory]
    [InlineData("NormalTurntable")]
    [InlineData(nameof(LifeShopPanel))]
    public void ATimeThatRunsOutBehindAnotherScreenWaitsForTheMap(string screen)
    {
        LeaveStartPopup();
        GameManager.UI.ShowUIForm(screen);
        Driver.Advance(1);
        Driver.Stage.Clock.Skip(HiddenTempleManager.EndTime - Dates.Now);
        Driver.Advance(3);
        // The end of the run doesn't push its screen over the one in front; it comes once that one
        // is closed.
        Assert.Equal((true, false), (ShopGame.IsOpen(screen), IsOpen<HiddenTempleMainMenu>()));
        Escape();
        Driver.Advance(1);
        Assert.True(Menu.IsFinished);
    }

    [Fact]
    public void TheEditorTakesBothButtonsAndGemsOverTheEdge()
    {
        LeaveStartPopup();
        var editor = game.Show<HiddenTempleEditorMenu>();
        foreach (var name in new[] { "GemSlot_102", "Grid_1_1", "Grid_4_4", "DoubleBlock", "Grid_0_0", "Grid_0_0", "Grid_0_3" })
            Tap(name, 0);
        RightClick("Grid_0_3");
        Tap("DoubleBlock", 0);
        RightClick("Grid_2_2");
        // On a door of 5/5 the square 4_4 is the last corner. The right clicks have left no entry
        // for 0_3 and no gem at 1_1.
        Assert.Equal("STAGE 1\nSIZE 5/5\nDoubleBlock 0_0_2\n102/4_4\n", editor.Draft.Level.WriteLevelText());
        Assert.Single(editor.Descendants().OfType<DigGem>());

        Tap("Columns", 0);
        Driver.Press(Key.End);
        Driver.Press(Key.Backspace);
        Driver.Type("3");
        Driver.Press(Key.Enter);
        // Only the columns were changed from 5 to 3, yet 9 slabs remain: the door stays square, 3
        // by 3.
        Assert.Equal(9, editor.Descendants().OfType<DigGrid>().Count());

        void RightClick(string name)
        {
            var place = Driver.Find(name).CanvasPosition;
            Driver.Stage.Input.PressRight(place);
            Driver.Stage.Input.ReleaseRight(place);
            Driver.AdvanceFrames(2);
        }
    }

    void AssertTheEndNoticeShowsOnce()
    {
        Assert.True(IsOpen<HiddenTempleEndMenu>());
        // The notice shows the door after the last claimed chest: with three claimed it is Door4,
        // with all five Door6.
        var opened = Enumerable.Range(1, 5).Count(HiddenTempleManager.PlayerData.GetChestIsClaimed);
        Assert.Contains(
            GameManager.UI.GetUIForm<HiddenTempleEndMenu>()!.Descendants(), node => node is Sprite { Key: var key } && key == $"Dig[Door{opened + 1}]");
        Tap("OK");
        RunPhase(Manager.ActivityEndProcess);
        Assert.False(IsOpen<HiddenTempleEndMenu>() || Manager.CheckActivityHasStarted());
        Assert.Null(GameManager.Process.CurrentProcessName);
    }

    /// <summary>One of the activities' phases, as a step of the map; other features' popups stay out of the way.</summary>
    void RunPhase(Action phase)
    {
        // The step ends at once, but popups that the phase has queued go on after it. They are
        // still open when this method returns.
        GameManager.Process.Register("Phase", 1, () =>
        {
            phase();
            GameManager.Process.EndProcess("Phase");
        });
        GameManager.Process.ExecuteProcess();
        Driver.Advance(1);
    }

    void LeaveStartPopup()
    {
        // Hides the popup directly, without its Start button and what follows from it.
        GameManager.UI.HideUIForm(nameof(HiddenTempleStartMenu));
        Driver.Advance(1);
    }

    void Open(int stage, int pickaxes)
    {
        (Saved.CurrentStage, Saved.HasAutoShowedGiftPackMenu) = (stage, true);
        // Adds only the difference, so the stock ends at the wanted number. The callers keep that
        // difference at zero or more.
        Saved.AddPickaxeNum(pickaxes - Saved.PickaxeNum);
        Driver.Advance(1);
        Enter<HiddenTempleEntrance>();
    }

    void KillAndOpen()
    {
        // Lets frames pass after the last tap, so the save needn't be made within the tap itself.
        Driver.AdvanceFrames();
        game.Kill();
        // Both values are read after the kill, so the reopened screen shows what was really saved.
        Open(Saved.CurrentStage, Saved.PickaxeNum);
    }

    void DigOutGems()
    {
        // Taps each square until its slab is gone, which takes two taps on a hard one. There must
        // be enough pickaxes, or the loop would go on without end.
        foreach (var square in Board.Stage.Gems.SelectMany(gem => gem.Squares))
        {
            while (Board.GridAt(square) is { } grid) Driver.Tap(grid);
        }
    }

    void Escape()
    {
        Driver.Escape();
        Driver.Advance(1);
    }
}

/*
 * Tests the merge game where it meets the rest of the game: levels won or lost, map steps, the
 * level editor, sudden stops and a long run of random input. Most tests build a MergeGame, the one
 * with the broken schedule a bare LevelGame, and move time forward through its driver. State is
 * read through static members such as Menu, Boxes and Board, so the same expression serves before
 * and after Kill. The stop tests then build a new MergeComponent to see what was saved.
 */
using Velmora.Game.LevelFlow;
using Velmora.Game.Merge;
using Velmora.Game.Puzzle;
using static Velmora.Tests.MergeGame;
using static Velmora.Tests.MergeRulesGame;

namespace Velmora.Tests;

/// <summary>The merge game among levels, power cuts and careless fingers.</summary>
public class MergeJourneyTests
{
    /// <summary>
    /// The ten boxes of a new period are removed first, so the 0 after the win shows that the three
    /// won boxes still wait in MergeEnergyBoxLevelCollectNum. They reach Boxes only on the map: (0,
    /// 3) becomes (3, 0).
    /// </summary>
    [Fact]
    public void APlayerWithoutBoxesWinsALevelAndTheBoxesFlyHome()
    {
        using var merge = new MergeGame(level: 22);
        var game = merge.Game;
        GameManager.PlayerData.AddItemNum(TotalItemData.Coin, 20_000);
        MergeManager.PlayerData.SubtractMergeEnergyBoxNum(10);
        merge.Open(null);
        merge.Press("GetMore");
        game.Driver.TapText("Play");
        game.Driver.Advance(1.5f);
        Assert.True(game.Driver.Shows("x3"));
        game.Press("Play");
        game.WaitForLevel();
        Assert.Equal((null, false), (Menu, GameManager.Sound.CurrentBgMusicName == Activity.Look.Music));
        var pages = new MergeFeature().MakeLosePages().Where(page => page.IsShowFailPanel);
        Assert.Equal([FailHost.Offer, FailHost.Quit], pages.Select(page => page.ShownIn));

        game.Win();
        game.ReachWellDone();
        Assert.Equal((0, 3), (Boxes, Model.MergeEnergyBoxLevelCollectNum));
        game.Press("Home");
        game.ReachMap();
        Assert.Equal((3, 0), (Boxes, Model.MergeEnergyBoxLevelCollectNum));
    }

    /// <summary>
    /// The first assertion proves that this setup does yield a fail panel, so its absence later
    /// comes from the trial.
    /// </summary>
    [Fact]
    public void ATrialFromTheEditorWarnsOfNoBoxes()
    {
        using var merge = new MergeGame(level: 22);
        Assert.Contains(new MergeFeature().MakeLosePages(), page => page.IsShowFailPanel);
        LevelTrial.Instance.Start(1, new DavoZuzad_LevelData());
        Assert.DoesNotContain(new MergeFeature().MakeLosePages(), page => page.IsShowFailPanel);
    }

    [Fact]
    public void WhoLeavesANewBoardWithManyBoxesIsNotLedStraightBack()
    {
        using var merge = new MergeGame(isStarted: false);
        foreach (var guide in Enum.GetValues<GuideTriggerType>())
            Stage.Current.Settings.SetInt(MergeGuideMenu.KeyOf(MergeTheme.StPatricks, guide), 1);
        MapTrials.ComeFromLevel();
        // The step after the start is queued by hand and ends itself through MapSteps.End. With
        // the 10 boxes of the new period and 30 more it has enough to open the board by itself,
        // yet Screen must stay null after Escape.
        GameManager.Process.Register(ProcessType.ActivityAfterStartProcess, 0, () =>
        {
            MergeManager.Instance.ActivityAfterStartProcess();
            MapSteps.End(ProcessType.ActivityAfterStartProcess);
        });
        merge.Run(ProcessType.ActivityStartProcess, MergeManager.Instance.ActivityStartProcess);
        merge.Game.Press("StartMerge", wait: 2);
        merge.TapAnywhere(); // the rules
        MergeManager.PlayerData.AddMergeEnergyBoxNum(30);
        Assert.NotNull(Screen);

        merge.Escape();
        Assert.Null(Screen);
    }

    /// <summary>
    /// Both taps hit the square of a clod that can be dug, while the card of a find lies above it.
    /// The card must be gone afterwards and the box count unchanged, although the second tap comes
    /// only 0.15 seconds after the first.
    /// </summary>
    [Fact]
    public void ADoubleTapOnANewFindDigsNothingBelow()
    {
        using var merge = new MergeGame(theme: MergeTheme.DigTreasure);
        MergeManager.PlayerData.AddMergeEnergyBoxNum(30);
        merge.Open(null);
        var clod = Board.Grid.Props.First(prop => prop is ClodProp { CanBeDug: true });
        var (boxes, place) = (Boxes, Screen!.Board.CanvasPlaceOf(clod.Square));
        Screen.Find<NewPropMergedBoard>()!.Show("Sign[Glow]");
        merge.Driver.Advance(1);
        for (var tap = 0; tap < 2; tap++)
        {
            merge.Driver.Tap(place);
            merge.Driver.Advance(0.15f);
        }
        merge.Driver.Advance(1);
        Assert.Equal((false, boxes), (Screen.Find<NewPropMergedBoard>()!.Active, Boxes));
    }

    /// <summary>
    /// The board starts empty, so boxes and saved things must add up to 10 after Kill: 9 + 1 if the
    /// opening was saved, 10 + 0 if not. A sum of 9 or 11 would mean that the two were saved apart.
    /// </summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void APowerCutKeepsABoxAndItsThingTogether(int frames)
    {
        using var game = new MergeGame();
        game.Open("");
        var (input, supply) = (game.Driver.Stage.Input, Menu!.Supply.CanvasPosition);
        input.Press(supply);
        input.Release(supply);
        game.Driver.AdvanceFrames(frames);
        Assert.Equal(9, Boxes);
        game.Kill();
        Assert.Equal(10, Boxes + new MergeComponent(Activity).Grid.Props.Count());
    }

    [Theory]
    [InlineData("2#2#20105#0", null, 50, "")]
    [InlineData("2#2#30101#0", null, 80, "")]
    [InlineData("2#2#10112#0", null, 500, "")]
    [InlineData("2#2#10104#1", "ConfirmBuy", -20, "2,2:10104")]
    public void APowerCutKeepsCoinsAndTheirThingTogether(string saved, string? button, int change, string after)
    {
        foreach (var frames in new[] { 0, 1 })
        {
            using var game = new MergeGame();
            game.Open(saved);
            var (input, coins, before) = (game.Driver.Stage.Input, Owned(TotalItemData.Coin), Board.Describe());
            game.Tap(2, 2);
            if (button != null) game.Press("BuyBubble");
            var place = button == null ? PlaceOf(2, 2) : game.Driver.Find(button).CanvasPosition;
            input.Press(place);
            input.Release(place);
            // Kill has to strike in the very frame in which the coins change, or one later, which
            // is when a half saved deal would show.
            game.Driver.AdvanceUntil(() => Owned(TotalItemData.Coin) == coins + change, 1, "the payment");
            game.Driver.AdvanceFrames(frames);
            game.Kill();
            var found = (Owned(TotalItemData.Coin) - coins, new MergeComponent(Activity).Describe());
            // Two outcomes are allowed: neither coins nor board changed, or both did. For the
            // bubble that is (0, "2,2:10104/1") or (-20, "2,2:10104").
            Assert.Contains(found, new[] { (0, before), (change, after) });
        }
    }

    [Fact]
    public void ABrokenScheduleIsLoggedAndTheMapOpens()
    {
        // The table holds a single row with a word in its last column, and one error must name the
        // table and the row. The game is disposed of before its folder is deleted.
        var content = Directory.CreateTempSubdirectory("velmora-rows-");
        File.WriteAllText(Path.Combine(content.CreateSubdirectory("Tables/Rows").FullName, "MergeScheduleData.tsv"), "\t1\t\tsoon");
        using (var game = new LevelGame(content: content.FullName))
        {
            Assert.Contains("MergeScheduleData, row 1", Assert.Single(game.Driver.Errors));
            Assert.Null(MergeManager.Instance.Activity);
        }
        content.Delete(recursive: true);
    }

    [Fact]
    public void HastyFingersLeaveEveryThingOnItsSquare()
    {
        using var game = new MergeGame();
        ForgetGuides(Enum.GetValues<GuideTriggerType>());
        MergeManager.PlayerData.AddMergeEnergyBoxNum(400);
        game.Open(null);
        // The fixed seed repeats the same 900 moves on each run. Adding or removing a call to
        // random shifts the moves after it.
        var (random, driver) = (new Random(5), game.Driver);
        for (var move = 0; move < 900; move++)
        {
            var pair = new MergeHints(Board).Pairs.FirstOrDefault();
            // This makes 22 skips of two minutes each, so bubbles can run out in the middle of
            // other moves.
            if (move % 40 == 39) driver.Stage.Clock.Skip(TimeSpan.FromMinutes(2));
            if (Shows<MergePopup>()) driver.Escape();
            else if (Teaching != GuideTriggerType.None && random.Next(8) == 0) Menu!.Guides.FinishGuide(Teaching);
            else if (random.Next(3) == 0) driver.Tap(random.Next(2) == 0 ? Menu!.Supply.CanvasPosition : Anywhere());
            else if (pair != null && random.Next(3) > 0) driver.Drag(Place(pair.Moved), Place(pair.Target), 0.05f);
            else driver.Drag(Anywhere(), Anywhere(), 0.05f);
            driver.AdvanceFrames(random.Next(1, 12));
        }
        driver.Advance(2);
        Assert.InRange(Model.CurrentMaxMergeStage, 6, 11);
        // From here three records of one board are compared: the logic, the views on screen and
        // the saved text. Equal counts rule out leftover views, and equal places rule out things
        // that are drawn on the wrong square.
        Assert.Equal(Board.Grid.Props.Count(), Menu!.Descendants().OfType<Prop>().Count());
        Assert.All(Board.Grid.Props, prop => Assert.Equal(Place(prop), Menu.Board.ViewOf(prop).CanvasPosition));
        Assert.Equal(SavedSquare.WriteBoard(Board.Grid.Props), Model.SavedPropDistributedMap);

        Vector2 Anywhere() => new(random.Next(-470, 470), random.Next(-600, 340));

        static Vector2 Place(PropLogic prop) => PlaceOf(prop.Square.Row, prop.Square.Col);
    }
}

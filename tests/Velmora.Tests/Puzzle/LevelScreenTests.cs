/*
 * Plays levels through real taps and checks what the player sees and pays: losing and going on,
 * props, boosters, fingers that slip, damaged levels and the way back to the map. Most tests enter
 * through LevelGame.Enter, which follows introductions and waits until the tiles have landed.
 * Those that need falling tiles or an early moment start the level by hand with
 * ProcedureMapToGame. They then compare the rules' state in Play with the views on the screen, as
 * the two move at different times. Level numbers are chosen for what they bring, such as glue in
 * 21 or the first Prop_Grab in 20.
 */
using System.Runtime.CompilerServices;
using Velmora.Game.Decoration;
using Velmora.Game.LevelFlow;
using Velmora.Game.Map;
using Velmora.Game.Puzzle;
using Velmora.Game.Shop;

namespace Velmora.Tests;

/// <summary>The level screen as a player meets it.</summary>
public class LevelScreenTests
{
    [Fact]
    public void ALostLevelGoesOnForCoinsAndThenForMore()
    {
        using var game = new LevelGame(level: 90);
        var player = GameManager.PlayerData;
        player.AddItemNum(TotalItemData.Coin, 5000);
        game.Enter();
        var coins = player.CoinNum;
        Lose("900");
        // Counted after the loss, as filling the bar has taken tiles from the board.
        var left = game.Play.Board.Count;
        game.Driver.Tap("Continue");
        game.Driver.Advance(3);
        // Going on moves three of the seven tiles from the bar to the holding row and leaves the
        // board alone.
        Assert.Equal((coins - 900, 3, 4, left), (player.CoinNum, game.Play.HoldingRow.Count, game.Play.Bar.Count, game.Play.Board.Count));
        Assert.Equal((false, true, 3), (game.Panel.IsGameLose, game.Panel.Interactable, player.GetItemNum(TotalItemData.Prop_ChangePos)));

        // The second loss in the same attempt costs twice as much. It isn't paid, so the level is
        // given up and started again.
        Lose("1800");
        var lives = player.LifeNum;
        game.PassWarnings("Close");
        game.Press("Play");
        game.Driver.Advance(3);
        // One life is gone, and the new attempt begins with an empty bar of seven slots.
        Assert.Equal((lives - 1, 0, 7), (player.LifeNum, game.Play.Bar.Count, game.Play.TileCellNum));
        // Both full bars are reported as Level_Fail, but only the attempt that was given up counts
        // as a failure of level 90.
        Assert.Equal(1, game.Driver.Stage.Settings.GetInt("PlayerData.LevelFailTime90"));
        Assert.Equal(2, LevelGame.Reports("Level_Fail"));

        void Lose(string price)
        {
            while (!game.Panel.IsGameLose) game.FillBar(1);
            // The offer with its price appears a moment after the loss.
            game.Driver.Advance(1.3f);
            Assert.True(game.Driver.Shows(price));
        }
    }

    [Fact]
    public void ABarThatSwellsInWarningKeepsItsSlotButtonBesideTheTiles()
    {
        using var game = new LevelGame(level: 20);
        game.Enter();
        var bar = game.Panel.Find<SlotBarView>()!;
        while (game.Play.Bar.Count < 6) game.FillBar(1);
        var widest = 0f;
        for (var frame = 0; frame < 60; frame++, game.Driver.AdvanceFrames())
        {
            // The distance on the canvas between the points 0 and 1 of the bar is its present
            // scale.
            widest = Math.Max(widest, bar.Tiles.ToCanvas(new(1, 0)).X - bar.Tiles.ToCanvas(default).X);
            // Slot places count from 0, so 7 is the eighth, just beyond the seven of the bar. The
            // button has to follow it in each frame of the swelling.
            Assert.Equal(bar.Tiles.ToCanvas(bar.SlotPlace(7)).X, bar.ExtraSlot.CanvasPosition.X, 0.1f);
        }
        // Without this the test would also pass if the bar never swelled.
        Assert.InRange(widest, 1.04f, 1.06f);
    }

    [Theory]
    [InlineData(135)]
    [InlineData(976)]
    public void BoardsWithPilesLieBetweenTheSignAndTheHoldingRowInEveryWindow(int level)
    {
        using var game = new LevelGame(level);
        // The level is laid out for the tall window first. Going to 1920 then checks that a board
        // in play is fitted again.
        game.Driver.Stage.Resize(1080, 2200);
        game.Enter();
        foreach (var height in (int[])[2200, 1920])
        {
            game.Driver.Stage.Resize(1080, height);
            game.Driver.AdvanceFrames();
            // The upper edge of the topmost tile: half a cell above its middle, turned into canvas
            // coordinates, where Y grows upwards.
            var highest = game.Play.Board.Tiles.Max(tile => game.View(tile).ToCanvas(new(0, TileArt.CellHeight / 2)).Y);
            var sign = game.Panel.Find<LevelSign>()!.Find<Badge>()!;
            Assert.InRange(highest, 0, sign.ToCanvas(new(0, -sign.Height / 2)).Y);
            var lowest = game.Play.Board.Tiles.Min(tile => game.View(tile).ToCanvas(new(0, -TileArt.CellHeight / 2)).Y);
            var row = game.Panel.Find<HoldingPlace>()!;
            // The lowest tile edge may not go below the upper edge of the holding place.
            Assert.InRange(lowest, row.ToCanvas(new(0, row.Height / 2)).Y, highest);
        }
    }

    /// <summary>Pressed in fright when the bar is full, a moment too late.</summary>
    [Fact]
    public void TheFirstFreeUseIsNotLostWithTheLevel()
    {
        using var game = new LevelGame(level: 20);
        game.Enter();
        var stock = GameManager.PlayerData.GetItemNum(TotalItemData.Prop_Grab);
        while (!game.Panel.IsGameLose) game.FillBar(1);
        // The level is already lost here, so this tap must not use up the free try.
        game.Driver.Tap(nameof(TotalItemType.Prop_Grab));
        game.Driver.Advance(1.5f);
        game.Driver.Tap("Continue");
        game.Driver.Advance(4);
        game.Use(TotalItemType.Prop_Grab);
        // The late tap and the free use both leave the stock as it was, and neither is reported as
        // a paid use.
        Assert.Equal((stock, 0), (GameManager.PlayerData.GetItemNum(TotalItemData.Prop_Grab), LevelGame.Reports("Level_Prop_Use")));
    }

    [Fact]
    public void TheBoardNeverStandsOnTheMap()
    {
        using var game = new LevelGame(level: 90);
        game.Enter();
        while (!game.Panel.IsGameLose) game.FillBar(1);
        game.PassWarnings("Close");
        // There is no wait after the press, so that the first frame in which the map is visible
        // isn't missed.
        game.Press("Close", wait: 0);
        game.Driver.AdvanceUntil(() => GameManager.UI.GetUIForm<MapDecorationBGPanel>() is { ActiveInTree: true }, 5, "the map");
        // The panel may be gone or hidden. Both pass, as null is not true.
        for (var frame = 0; frame < 10; frame++, game.Driver.AdvanceFrames())
            Assert.NotEqual(true, GameManager.UI.GetUIForm<DavoZuzadPanel>()?.ActiveInTree);
    }

    [Fact]
    public void AWinReturnsOnlyALifeThatWasSpent()
    {
        using var game = new LevelGame();
        LevelAttempt.Begin(costLife: true); // of an earlier level
        // With endless lives the level costs none. A win that went by the earlier attempt would
        // return a life too many and give six.
        GameManager.PlayerData.AddItemNum(TotalItemData.InfiniteLifeTime, 30);
        game.Enter();
        game.Win();
        Assert.Equal(5, GameManager.PlayerData.LifeNum);
    }

    [Theory]
    [InlineData(TotalItemType.Prop_Back, false, 4, 1, 0)]
    [InlineData(TotalItemType.Prop_Back, true, 4, 0, 1)]
    [InlineData(TotalItemType.Prop_Grab, false, 2, 3, 0)]
    [InlineData(TotalItemType.Prop_Absorb, false, 4, 0, -2)]
    [InlineData(TotalItemType.Prop_ChangePos, false, 5, 0, 0)]
    public void APropIsPaidForAndDoesItsWork(TotalItemType prop, bool changesScale, int bar, int held, int board)
    {
        using var game = new LevelGame(level: 89, changesScale: changesScale);
        game.Enter();
        // FillBar picks the kinds the bar has fewest of, so the five tiles stay in it without
        // clearing.
        game.FillBar(5);
        game.Driver.Advance(0.5f);
        var before = game.Play.Board.Count;
        game.Use(prop);
        game.Driver.Advance(1.5f);
        // From five tiles, Prop_Back returns one, to the holding row or, with changesScale, to the
        // board. Prop_Grab moves three to the holding row. Prop_Absorb takes one from the bar and
        // the two that complete it from the board. Prop_ChangePos moves none in or out.
        Assert.Equal((bar, held, board), (game.Play.Bar.Count, game.Play.HoldingRow.Count, game.Play.Board.Count - before));
        // One of the three props is gone and one use is reported.
        Assert.Equal((2, 1), (GameManager.PlayerData.GetItemNum(TotalItemData.FromInt((int)prop)), LevelGame.Reports("Level_Prop_Use")));
        // what was taken out can be tapped again
        foreach (var (tile, _) in game.Play.HoldingRow.Tiles.ToList()) game.Tap(tile);
        Assert.Equal(0, game.Play.HoldingRow.Count);
    }

    [Theory]
    [InlineData(TotalItemType.Prop_Back, 0.3f, 0.8f)]
    [InlineData(TotalItemType.Prop_Absorb, 1.3f, 1.2f)]
    public void TilesTouchedWhileAPropWorksStayWhereTheyAre(TotalItemType prop, float before, float after)
    {
        using var game = new LevelGame(level: 90);
        game.Enter();
        game.FillBar(2);
        // LevelGame.Use would wait for the end of the show, but the taps have to fall into it.
        game.Driver.Tap($"{prop}");
        game.Driver.Advance(before);
        // Two open tiles of different kinds, so that they can't clear each other and vanish from
        // the bar unnoticed.
        var wanted = game.Play.ReachableTiles.Where(tile => game.View(tile).Interactable).DistinctBy(tile => tile.TileID).Take(2).ToList();
        foreach (var tile in wanted) game.Tap(tile, wait: 0.1f);
        game.Driver.Advance(after);
        Assert.Equal((true, 2), (game.Panel.Interactable, wanted.Count));
        // The panel takes taps again by now, so a tap that was merely put off would have brought
        // its tile into the bar.
        Assert.Empty(game.Play.Bar.Tiles.Intersect(wanted));
    }

    /// <summary>Taps and props at any moment, in the middle of each other's shows and while tiles still fall.</summary>
    [Theory]
    [InlineData(33, false)]
    [InlineData(64, true)]
    [InlineData(140, false)]
    [InlineData(777, true)]
    public void WildPlayLeavesEveryTileWhereItBelongs(int level, bool changesScale)
    {
        using var game = new LevelGame(level, changesScale: changesScale);
        // Coins and props for the whole run, so that a full bar never ends it.
        GameManager.PlayerData.AddItemNum(TotalItemData.Coin, 1_000_000);
        foreach (var prop in game.Props) GameManager.PlayerData.AddItemNum(prop, 100);
        ProcedureUtil.ProcedureMapToGame();
        // Doesn't wait for the tiles to land: the first taps should meet them falling.
        game.Driver.AdvanceUntil(() => GameManager.UI.HasUIForm(nameof(DavoZuzadPanel)) && game.Panel.Active, 10, "the level");
        game.Play.PlaceFireworks();
        // Seeded with the level, so a failure can be played again move by move.
        var random = new Rng(level);
        for (var move = 0; move < 150 && GameManager.UI.GetUIForm<DavoZuzadPanel>() is { IsGameWin: false }; move++)
        {
            // Covered tiles are among them on purpose. The tap goes to a place on the canvas, and
            // whatever lies on top there gets it.
            var tiles = game.Play.Board.Tiles.Concat(game.Play.HoldingRow.Tiles.Select(entry => entry.Tile)).ToList();
            if (GameManager.UI.HasUIForm(nameof(ShopBuyItemPanel))) game.Driver.Tap("Continue");
            else if (random.Chance(0.12)) game.Driver.Tap(random.Pick(game.Panel.SkillList).CanvasPosition);
            else if (tiles.Count > 0) game.Driver.Tap(game.View(random.Pick(tiles)).CanvasPosition);
            // A random and sometimes empty pause, so the next tap can fall into any stage of a
            // show. Reach is checked after each frame.
            for (var frames = random.Next(18); frames > 0; frames--)
            {
                game.Driver.AdvanceFrames();
                game.CheckReach();
            }
            // Now and then everything comes to rest. Otherwise the run would only see tiles in
            // motion.
            if (random.Chance(0.1)) game.Rest();
            if (random.Chance(0.1)) game.CheckPlaces();
        }
        game.Rest();
        game.CheckPlaces();
        Expect.NoErrors(game.Driver);
    }

    [Fact]
    public void TilesThatAreShuffledWhileTheyFallCanBeTappedAfterwards()
    {
        using var game = new LevelGame(level: 90);
        ProcedureUtil.ProcedureMapToGame();
        game.Driver.AdvanceUntil(() => GameManager.UI.HasUIForm(nameof(DavoZuzadPanel)) && game.Panel.Active, 10, "the level");
        // Early enough that tiles are still falling when the shuffle begins.
        game.Driver.Advance(0.3f);
        game.Driver.Tap(nameof(TotalItemType.Prop_ChangePos));
        game.Driver.Advance(4);
        // The fall is what makes tiles take taps. A shuffle that cuts it short has to do so as
        // well.
        Assert.All(game.Play.Board.Tiles.Where(tile => !tile.IsBeCover), tile => Assert.True(game.View(tile).Interactable));
    }

    [Fact]
    public void NeitherOfTwoGluedTilesLiftsAlone()
    {
        using var game = new LevelGame(level: 21);
        game.Enter();
        var input = game.Driver.Stage.Input;
        // AttachLogic_2 is the glue. Dark tiles are left out, as they don't answer a finger
        // anyway.
        var glued = game.Play.Board.Tiles.Where(tile => tile is { IsDark: false, AttachLogic: AttachLogic_2 }).Take(2).ToList();
        foreach (var tile in glued.Select(game.View))
        {
            input.Press(tile.CanvasPosition);
            game.Driver.Advance(0.2f);
            // A single tile grows under the finger. A glued one stays at scale 1, as its partner
            // would be left behind.
            Assert.Equal(1, tile.Picture.Scale);
            // Letting go far from the tile cancels the tap, so nothing goes into the bar.
            input.Release(new(0, -900)); // thinks better of it
            game.Driver.Advance(0.5f);
        }
        // With no glued tiles the loop would check nothing and the test would still pass.
        Assert.Equal(2, glued.Count);
    }

    [Fact]
    public void ATileThatIsTappedTooLateLiesStraightAgain()
    {
        using var game = new LevelGame(level: 90);
        game.Enter();
        var tile = game.View(game.Play.Board.Tiles.First(tile => tile is { IsBeCover: false, AttachLogic: null }));
        tile.PlayShakeAnim();
        // Stops in the middle of the shaking, when the picture may be tilted.
        game.Driver.Advance(0.15f);
        // The level is lost before the tap, which therefore takes no tile. The picture must still
        // come back to rotation 0.
        game.Panel.CheckLose(isForce: true);
        game.Driver.Tap(tile);
        game.Driver.Advance(1);
        Assert.Equal(0, tile.Picture.Rotation);
    }

    /// <summary>Quick fingers are on their way to the next tile when they let go of this one.</summary>
    [Theory]
    [InlineData(0.7f, 1)]
    [InlineData(1.5f, 0)]
    public void AFingerMaySlipOffATileALittle(float tiles, int taken)
    {
        using var game = new LevelGame(level: 90);
        game.Enter();
        var input = game.Driver.Stage.Input;
        var tile = game.View(game.Play.Board.Tiles.First(tile => tile is { IsBeCover: false, AttachLogic: null }));
        input.Press(tile.CanvasPosition);
        game.Driver.AdvanceFrames(4);
        // Measured from the middle of the tile: 0.7 widths is 0.2 beyond the edge and still
        // counts, 1.5 is a whole width beyond and doesn't.
        input.Release(tile.CanvasPosition + new Vector2(tile.Width * tiles, 0));
        game.Driver.AdvanceFrames(2);
        Assert.Equal(taken, game.Play.Bar.Count);
    }

    /// <summary>A finger on the screen, and a hand on the mouse.</summary>
    [Fact]
    public void ATileThatIsHeldLiesDownWhenAnotherHandTakesTheNext()
    {
        using var game = new LevelGame(level: 90);
        game.Enter();
        var input = game.Driver.Stage.Input;
        var tiles = game.Play.Board.Tiles.Where(tile => tile is { IsBeCover: false, AttachLogic: null }).Take(2).Select(game.View).ToList();
        foreach (var tile in tiles)
        {
            // The second tile is pressed while the first is still held, which is what makes the
            // first lie down.
            input.Press(tile.CanvasPosition);
            game.Driver.Advance(0.3f);
        }
        // The second tile is let go first and is taken. The later release of the first must not
        // take that one too.
        foreach (var tile in tiles.AsEnumerable().Reverse()) input.Release(tile.CanvasPosition);
        game.Driver.Advance(1);
        // One tile in the bar, and the first back at its normal size on the board.
        Assert.Equal((1, 1), (game.Play.Bar.Count, tiles[0].Picture.Scale));
        game.CheckReach();
    }

    [Fact]
    public void ATileOnItsWayIsInNobodysWay()
    {
        using var game = new LevelGame(level: 90);
        game.Enter();
        var open = game.Play.Board.Tiles
            .Where(tile => !tile.IsBeCover)
            .OrderByDescending(tile => game.View(tile).CanvasPosition.Y)
            .ToList();
        // The highest open tile is tapped, so that others lie below it.
        var way = game.View(open[0]);
        game.Driver.Tap(way);
        for (var frame = 0; frame < 30; frame++)
        {
            game.Driver.AdvanceFrames();
            // Looks at the place where the tile is in this frame. A hit there may find another
            // node or nothing, but not the flying tile or a part of it.
            Assert.NotEqual(true, game.Driver.Stage.Input.HitTest(way.CanvasPosition)?.IsBelow(way));
        }
    }

    [Fact]
    public void AnotherLanguageLeavesALevelInPlayAsItIs()
    {
        using var game = new LevelGame(level: 90);
        game.Enter();
        game.FillBar(3);
        GameManager.Localization.Language = Language.Spanish;
        game.Driver.Advance(1);
        // Texts on the open screen change at once, without the level being loaded again, which
        // would empty the bar.
        Assert.True(game.Driver.Shows("Nivel 90"));
        Assert.Equal(3, game.Play.Bar.Count);
    }

    [Fact]
    public void ALockedPropExplainsItselfAndCostsNothing()
    {
        using var game = new LevelGame(level: 4);
        game.Enter();
        game.FillBar(1);
        // Begins after the first tile, so only the pause of the explanation is heard.
        var clock = LevelGame.ListenToClock();
        game.Driver.Tap(nameof(TotalItemType.Prop_Back));
        game.Driver.Advance(0.3f);
        Assert.True(game.Driver.Shows("Unlocks at level 5"));
        Assert.Equal((3, 1), (GameManager.PlayerData.GetItemNum(TotalItemData.Prop_Back), game.Play.Bar.Count));
        // The clock goes on by itself within the 0.3 seconds, without a tap to close the
        // explanation.
        Assert.Equal([CommonEventType.PauseLevelTime, CommonEventType.ContinueLevelTime], clock);
    }

    [Fact]
    public void AfterTenQuietSecondsTilesThatBelongTogetherSwayUntilTheNextTouch()
    {
        using var game = new LevelGame(level: 90);
        game.Enter();
        // Hits no tile, but the ten seconds are counted from this touch.
        game.Driver.Tap(new Vector2(0, 900));
        game.Driver.Advance(9.5f);
        Assert.Empty(Swaying());
        game.Driver.Advance(2.2f);
        var kinds = Swaying().Select(tile => tile.TileID).ToList();
        // Three tiles sway and they are of one kind, so the hint shows a set that clears.
        Assert.Equal((3, 1), (kinds.Count, kinds.Distinct().Count()));
        game.Driver.Tap(new Vector2(0, 900));
        // No time passes after the tap, so the swaying must stop with the touch itself and not
        // fade out.
        Assert.Empty(Swaying());

        // A swaying picture differs from scale 1. The list is made at once, so it keeps the state
        // of this moment.
        IEnumerable<TileItemData> Swaying() => game.Play.Board.Tiles.Where(tile => game.View(tile).Picture.Scale != 1).ToList();
    }

    [Fact]
    public void TheFirstLevelsHandWaitsUntilThePauseIsOver()
    {
        using var game = new LevelGame();
        ProcedureUtil.ProcedureMapToGame();
        game.Driver.AdvanceUntil(() => game.IsPlaying, 10, "the level");
        // Short enough that the hand hasn't appeared when the settings are opened.
        game.Driver.Advance(0.7f);
        game.Press("Setting_Btn", wait: 3);
        // Three seconds later the settings are still up: the hand has waited and not come over
        // them.
        Assert.True(GameManager.UI.GetUIForm<GameSettingPanel>() is { ActiveInTree: true });
        game.Driver.Escape();
        game.Driver.Advance(1);
        Assert.True(GameManager.UI.HasUIForm(nameof(GamePlayGuide)));

        game.Press("Setting_Btn", wait: 1); // which lies below the hand, but isn't covered by it
        Assert.True(GameManager.UI.GetUIForm<GameSettingPanel>() is { ActiveInTree: true });
    }

    [Fact]
    public void ChosenBoostersAreSpentAndAct()
    {
        using var game = new LevelGame(level: 60);
        var player = GameManager.PlayerData;
        player.AddItemNum(TotalItemData.FireworkBoost, 1);
        GameManager.DataNode.SetData("BoostIsSelected_Prop_AddOneStep", true);
        GameManager.DataNode.SetData("BoostIsSelected_FireworkBoost", true);
        // Noted before Enter, which spends the boosters.
        var (slots, fireworks) = (player.GetItemNum(TotalItemData.Prop_AddOneStep), player.GetItemNum(TotalItemData.FireworkBoost));
        game.Enter();
        game.Driver.Advance(3);
        // The slot booster makes seven slots eight, and the other lays three fireworks on the
        // board.
        Assert.Equal((8, 3), (game.Play.TileCellNum, game.Play.Board.Tiles.Count(tile => tile.TileID == DavoZuzadUtil.FireworkTileID)));
        // Laying fireworks must not count as progress in the level.
        Assert.Equal(0, game.Play.ClearedCount);
        Assert.Equal(
            (slots - 1, fireworks - 1),
            (player.GetItemNum(TotalItemData.Prop_AddOneStep), player.GetItemNum(TotalItemData.FireworkBoost)));
        // A booster stays chosen for the next level only while there is another in stock.
        Assert.Equal(
            (slots > 1, fireworks > 1),
            (GameManager.DataNode.GetData("BoostIsSelected_Prop_AddOneStep", false),
             GameManager.DataNode.GetData("BoostIsSelected_FireworkBoost", false)));

        var count = game.Play.SurplusCount;
        game.Tap(game.Play.Board.Tiles.First(tile => tile is { TileID: DavoZuzadUtil.FireworkTileID, IsBeCover: false }), wait: 3);
        // A firework takes three tiles with it and doesn't go into the bar itself.
        Assert.Equal(count - 3, game.Play.SurplusCount);
        Assert.Equal(0, game.Play.Bar.Count);
    }

    [Fact]
    public void ACalendarLevelShowsItsDayAndLeavesThePlayersLevelAlone()
    {
        using var game = new LevelGame(level: 40);
        // From here on the level entered is that of May 3 and not the player's level 40.
        GameManager.DataNode.SetData("CalendarChallengeDate", new DateTime(2026, 5, 3));
        GameManager.PlayerData.AddItemNum(TotalItemData.Coin, 50_000); // however often it has to play on
        game.Enter();
        Assert.True(game.Driver.Shows("May 3"));
        Assert.False(game.Panel.Find<ExtraSlotButton>()!.Active);
        Assert.All(game.Panel.SkillList, prop => Assert.True(prop.IsUnlocked)); // though this device has seen no other level
        game.Win();
        game.Press("Claim", wait: 5);
        game.Driver.Escape();
        game.ReachMap();
        // The win moves neither the player's level nor the star count, and costs no life.
        Assert.Equal(
            (40, 5, 0),
            (GameManager.PlayerData.NowLevel, GameManager.PlayerData.LifeNum, game.Driver.Stage.Settings.GetInt("LevelWinStar")));
        // The win is reported under the calendar's name only, so it doesn't mix with those of
        // ordinary levels.
        Assert.Equal((1, 0), (LevelGame.Reports("DailyChallenge_Level_Win"), LevelGame.Reports("Level_Win")));
        Assert.False(ProcedureUtil.IsCalendarLevel);
    }

    /// <summary>The file of level 1 is damaged.</summary>
    [Theory]
    [InlineData("{")]
    [InlineData("{}")]
    [InlineData("""{"AllLayerTileDict":{"1":{"0":"2","2":"2","4":"3"}}}""")]
    [InlineData("""{"AllLayerTileDict":{"1":{"0":"2","2":"1","4":"1","6":"1"}}}""")]
    [InlineData("""{"AllLayerTileDict":{"1":{"0":"2","2":"2","4":"2","6":"21"}}}""")]
    [InlineData("""{"AllLayerTileDict":{"1":{"0":"-7","2":"-7","4":"-7"}}}""")]
    [InlineData("""{"AllLayerTileDict":{"1":{"0":"2","2":"2","999":"2"}}}""")]
    [InlineData("""{"AllLayerTileDict":null}""")]
    public void ALevelThatCannotBePlayedLeadsBackAndReturnsTheLife(string file)
    {
        var content = Directory.CreateTempSubdirectory("velmora-content-").FullName;
        // The folder holds just this file at the game's own path. LevelGame adds the real content
        // folder as well, so the other files are still found.
        File.WriteAllText(
            Path.Combine(Directory.CreateDirectory(Path.Combine(content, "Assets/DavoZuzad/Res/Level")).FullName, "1.json"), file);
        using (var game = new LevelGame(content: content))
        {
            game.Driver.Tap("LevelButton");
            game.Driver.AdvanceUntil(() => GameManager.Procedure.CurrentProcedure is ProcedureGame, 10, "the level");
            // Both must hold at once: the map is back and the player is told why.
            game.Driver.AdvanceUntil(
                () => GameManager.Procedure.CurrentProcedure is ProcedureMap && game.Driver.Shows("can't be played"), 10, "the message");
            game.ReachMap();
            // The life paid on entering is returned, and the level isn't skipped.
            Assert.Equal((5, 1), (GameManager.PlayerData.LifeNum, GameManager.PlayerData.NowLevel));
        }
        // Deleted after the block, when the game that reads from the folder is closed.
        Directory.Delete(content, recursive: true);
    }

    [Fact]
    public void ALevelScreenThatBreaksLeadsBackAndReturnsTheLife()
    {
        using var game = new LevelGame();
        GameManager.PlayerData.TileImageIndex = 77; // no such skin: shown as the first
        game.Enter();
        // The level is left again, so that the second part starts from the map.
        ProcedureUtil.ProcedureGameToMap();
        game.ReachMap();

        var lives = GameManager.PlayerData.LifeNum;
        // From now on, making the level screen throws.
        FormCatalog.Instance.Add(nameof(DavoZuzadPanel), () => throw new InvalidOperationException());
        // The screen of the first visit could be used again and wouldn't break. Releasing all but
        // the map's top panel forces a new one to be made.
        GameManager.UI.ReleaseAllUIForm([GameManager.UI.GetUIForm<MapTopPanelManager>()!]);
        game.Driver.Tap("LevelButton");
        game.Driver.Advance(1);
        game.ReachMap();
        Assert.Equal(lives, GameManager.PlayerData.LifeNum);
    }

    [Fact]
    public void ALevelScreenThatWasLeftIsFreed()
    {
        using var game = new LevelGame(level: 90);
        var screen = EnterAndLeave(game);
        // A collection is tried again and again for up to ten seconds, since a single one may come
        // too early.
        Assert.True(SpinWait.SpinUntil(IsFreed, TimeSpan.FromSeconds(10))); // another core may still be painting one of its pictures

        bool IsFreed()
        {
            // The weak reference doesn't keep the screen alive, so it loses its target once
            // nothing else holds the screen.
            GC.Collect();
            return !screen.TryGetTarget(out _);
        }
    }

    /// <summary>On its own, so that no variable of the test holds the screen.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    static WeakReference<DavoZuzadPanel> EnterAndLeave(LevelGame game)
    {
        game.Enter();
        var screen = new WeakReference<DavoZuzadPanel>(game.Panel);
        ProcedureUtil.ProcedureGameToMap();
        game.ReachMap();
        // A screen that was left may be kept for the next visit. It has to be released before it
        // can be collected.
        GameManager.UI.ReleaseAllUIForm([GameManager.UI.GetUIForm<MapTopPanelManager>()!]);
        game.Driver.Advance(0.1f);
        return screen;
    }

    [Theory]
    [InlineData("5 10 100 110 300 400 2000 3000 10000", true)]
    [InlineData("1 7 105 350 2100 11000", false)]
    public void MilestonesGetRarer(string levels, bool isMilestone) =>
        Assert.All(levels.Split(' ').Select(int.Parse), level => Assert.Equal(isMilestone, LevelBooks.IsMilestone(level)));

    [Fact]
    public void ATileUndoneBeneathAnotherIsDark()
    {
        var content = Directory.CreateTempSubdirectory("velmora-content-").FullName;
        // Three tiles of kind 3 and three of kind 2, so the level can be won. Cell 4 is filled on
        // both layers, which puts one tile right on top of another.
        new Assets(content).WriteText(
            "Assets/DavoZuzad/Res/Level/90.json",
            """{"AllLayerTileDict":{"1":{"0":"3","4":"3","8":"3","64":"2","68":"2"},"2":{"4":"2"}}}""");
        using (var game = new LevelGame(level: 90, content, changesScale: true))
        {
            game.Enter();
            // Looked up before the first tap, while the tiles still lie in their places.
            var (other, above, beneath) = (TileAt(1, 0), TileAt(2, 4), TileAt(1, 4));
            // The order matters: the lower tile can be tapped only when the upper one is gone.
            foreach (var tile in new[] { other, above, beneath }) game.Tap(tile, wait: 0.5f);
            // Undo goes backwards: first the lower tile returns to the board, then the upper one
            // covers it again. That needs changesScale, as undone tiles would otherwise go to the
            // holding row.
            game.Use(TotalItemType.Prop_Back);
            game.Use(TotalItemType.Prop_Back);
            game.CheckPlaces();
            Assert.True(beneath.IsBeCover);
            // The rule alone isn't enough: the picture has to turn dark as well, though the tile
            // lay open when it came back.
            Assert.Contains("Covered", game.View(beneath).Picture.Find<Sprite>()!.Key);

            TileItemData TileAt(int layer, int cell) => game.Play.Board.PlaceAt(layer, cell)!.Tile!;
        }
        Directory.Delete(content, recursive: true);
    }
}

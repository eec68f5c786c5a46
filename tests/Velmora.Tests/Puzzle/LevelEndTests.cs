/*
 * Tests what happens when the end of a level meets something still under way: a flying tile, a
 * parting pair, a running clock, an open panel. Each test writes a small level of its own, and
 * Start puts it on disk before it creates the game that reads it. Calendar levels go through
 * StartDay, which links a fixed day to the timed level, and EnterCalendarLevel, which also gets
 * past the guide. The waits between taps are part of the cases, since they decide what is still
 * moving when the next event comes.
 */
using Velmora.Game.Ads;
using Velmora.Game.CalendarChallenge;
using Velmora.Game.LevelFlow;
using Velmora.Game.Puzzle;
using Velmora.Game.Shop;

namespace Velmora.Tests;

/// <summary>A level ends once and in one way, whatever is still in the air then.</summary>
public sealed class LevelEndTests : IDisposable
{
    const int Level = 90, TimedLevel = 60;
    /// <summary>
    /// Three tiles of kind 2: a glued pair side by side at 33 and 35, and a loose one at 100.
    /// Tapping the last and then the first tile therefore brings in the whole board, with the pair
    /// parting at the end.
    /// </summary>
    const string LastPairGlued = """{"AllLayerTileDict":{"1":{"33":"2_2","35":"2_2","100":"2"}}}""";

    static readonly DateTime Day = new(2026, 5, 3);

    readonly string content = Directory.CreateTempSubdirectory("velmora-content-").FullName;
    /// <summary>
    /// Set by Start, which each test has to reach, directly or through a helper, because Dispose
    /// uses it.
    /// </summary>
    LevelGame game = null!;

    public void Dispose()
    {
        game.Dispose();
        Directory.Delete(content, recursive: true);
    }

    [Fact]
    public void ALevelThatWasGivenUpIsNotWonByItsLastTiles()
    {
        EnterCalendarLevel(LastPairGlued);
        GameManager.UI.ShowUIForm(nameof(GameSettingPanel));
        game.Driver.Advance(0.5f);
        // The last tiles are taken in behind the open settings, and Quit follows before they have
        // won. The 5 seconds after it give a late win the time to show itself.
        game.Play.Absorb();
        game.Driver.Advance(2.2f);
        game.Driver.Tap("Quit");
        game.Driver.Advance(5);
        Assert.Equal((Level, 0), (GameManager.PlayerData.NowLevel, LevelGame.Reports("Level_Win")));
    }

    [Fact]
    public void NoTimeIsSoldWhileTheLastPairParts()
    {
        EnterCalendarLevel(LastPairGlued);
        game.Tap(game.Play.Board.Tiles.Last());
        var clock = game.Panel.Find<TimeBar>()!;
        // The clock counts up. At 90 plus 0.8 seconds hardly any time is left, so it would run out
        // while the glued pair is still parting.
        game.Driver.AdvanceUntil(() => clock.ContinueAddTime == 90, 100, "the last second");
        game.Driver.Advance(0.8f);
        game.Tap(game.Play.Board.Tiles.First());
        game.Driver.AdvanceUntil(() => game.Panel.IsGameWin, 5, "the win");
        Assert.False(GameManager.UI.HasUIForm(nameof(ShopBuyItemPanel)));
    }

    [Fact]
    public void APauseThatCameWithTheLastTilesGoesWithTheWin()
    {
        Start("Level", Level, LastPairGlued);
        game.Enter();
        game.Tap(game.Play.Board.Tiles.Last());
        game.Tap(game.Play.Board.Tiles.First());
        game.Driver.Escape();
        game.Driver.Advance(3);
        Assert.Equal((Level + 1, false), (GameManager.PlayerData.NowLevel, GameManager.UI.HasUIForm(nameof(GameSettingPanel))));
    }

    [Fact]
    public void ADayThatCannotBePlayedReturnsItsPriceAndTheOrdinaryLevels()
    {
        StartDay("{}");
        game.Driver.AdvanceUntil(() => game.Driver.Shows("can't be played"), 10, "the message");
        Assert.Equal((1000, false), (GameManager.PlayerData.CoinNum, ProcedureUtil.IsCalendarLevel));
    }

    [Fact]
    public void TheClockStandsInTheShopAndRunsOnAfterIt()
    {
        EnterCalendarLevel(LastPairGlued);
        var clock = game.Panel.Find<TimeBar>()!;
        // Uses up the stock, so that pressing the prop offers to buy it. The 20 seconds spent on
        // the way to the shop must not count; the 5 after closing it must.
        GameManager.PlayerData.UseItem(TotalItemData.Prop_Absorb, 3);
        game.Press(nameof(TotalItemType.Prop_Absorb));
        game.Press("Buy", wait: 20);
        Assert.True(GameManager.UI.HasUIForm(nameof(ShopMenuManager)));
        Assert.InRange(clock.ContinueAddTime, 0, 1);
        game.Press("Close", wait: 5);
        Assert.InRange(clock.ContinueAddTime, 5, 7);
    }

    [Fact]
    public void UndoCostsNothingWhileFireworksFlyAtAllThatTheBarHolds()
    {
        Start("Level", Level, """{"AllLayerTileDict":{"1":{"33":"2","35":"2","37":"2","100":"20"}}}""");
        game.Enter();
        // Kind 20 sends its fireworks at the two tiles of kind 2 in the bar, so there is nothing
        // left to take back. The list is copied first, since tapping changes the board.
        foreach (var tile in game.Play.Board.Tiles.Where(tile => tile.MapID != 37).ToList()) game.Tap(tile);
        game.Driver.Tap(nameof(TotalItemType.Prop_Back));
        game.Driver.Advance(0.3f);
        Assert.Equal(3, GameManager.PlayerData.GetItemNum(TotalItemData.Prop_Back));
    }

    [Theory]
    [InlineData("20")]
    [InlineData("2")]
    public void AForcedWinLeavesNothingInTheAir(string tapped)
    {
        Start("Level", Level, """{"AllLayerTileDict":{"1":{"33":"2","35":"2","37":"2_3","100":"20","102":"3","104":"3","106":"3"}}}""");
        game.Enter();
        game.Tap(game.Play.Board.Tiles.First(tile => $"{tile.TileID}" == tapped));
        // One case has fireworks in the air when the win is forced, the other tiles that Absorb is
        // bringing in.
        if (tapped == "2") game.Play.Absorb();
        game.Driver.Advance(1);
        game.Panel.CheckWin(isForce: true);
        game.Driver.Advance(5);
        Expect.NoErrors(game.Driver);
    }

    [Fact]
    public void APropThatCannotActBeforeAPartingPairFillsTheBarCostsNothing()
    {
        LetAPairFillTheBar();
        game.Driver.Tap(nameof(TotalItemType.Prop_Grab));
        game.Driver.Advance(2);
        // Lost, but with the prop still in stock: it is paid for only if it can act.
        Assert.Equal((true, 3), (game.Panel.IsGameLose, GameManager.PlayerData.GetItemNum(TotalItemData.Prop_Grab)));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void AgainstAPartingPairTheEighthSlotHelpsWhoHasItAndNoAdvertIsWatchedInVain(int slots)
    {
        LetAPairFillTheBar(() =>
        {
            // Adverts are ready, so one could be shown. The stock is emptied and refilled to make
            // it exactly 0 or 1, whatever the game starts with.
            game.Driver.FillAdverts();
            GameManager.PlayerData.UseItem(TotalItemData.Prop_AddOneStep, GameManager.PlayerData.GetItemNum(TotalItemData.Prop_AddOneStep));
            GameManager.PlayerData.AddItemNum(TotalItemData.Prop_AddOneStep, slots);
        });
        game.Driver.Tap(game.Panel.Find<ExtraSlotButton>()!);
        game.Driver.Advance(2);
        Assert.Equal((slots == 0, false, 0), (game.Panel.IsGameLose, GameManager.Ads.IsShowing, LevelGame.Reports("Reward_Ads_Show")));
    }

    [Fact]
    public void HelpThatWasEarnedAndFindsNothingToDoIsKept()
    {
        Start("Level", Level, LastPairGlued);
        game.Enter();
        // The bar is empty, so undo has nothing to do and the help goes into stock: 3 become 4.
        game.Panel.GetSkillAction(TotalItemData.Prop_Back);
        game.Driver.Advance(2);
        Assert.Equal(4, GameManager.PlayerData.GetItemNum(TotalItemData.Prop_Back));
    }

    /// <summary>Five different tiles lie in it, and two more have just let go of each other.</summary>
    void LetAPairFillTheBar(Action? prepare = null)
    {
        // Makes three rows of seven tiles with kinds 2 to 8, so each kind comes three times. In
        // the first row, tiles 5 and 6 are glued.
        var cells = Enumerable.Range(0, 21).Select(i => $"\"{i / 7 * 32 + i % 7 * 2}\":\"{2 + i % 7}{(i is 5 or 6 ? "_2" : "")}\"");
        Start("Level", Level, """{"AllLayerTileDict":{"1":{""" + string.Join(',', cells) + "}}}");
        prepare?.Invoke();
        game.Enter();
        // Five loose tiles and then the glued sixth, which brings the seventh along: seven
        // different kinds, so no three can clear the bar.
        foreach (var tile in game.Play.Board.Tiles.Take(6).ToList()) game.Tap(tile);
    }

    void Start(string folder, int number, string file)
    {
        var levels = Directory.CreateDirectory(Path.Combine(content, "Assets/DavoZuzad/Res", folder));
        File.WriteAllText(Path.Combine(levels.FullName, $"{number}.json"), file);
        // The game starts at level 90 whatever number the file has; a calendar file is reached
        // through its day instead.
        game = new LevelGame(Level, content);
        foreach (var prop in game.Props) GameManager.PlayerData.RecordSkillUnlock(prop.TotalItemType);
    }

    void StartDay(string file)
    {
        Start("Level_Challenge_Dif", TimedLevel, file);
        // Ties the day to the file just written, so that the calendar doesn't choose a level of
        // its own.
        CalendarChallengeModel.Instance.DailyLevelNum[$"{Day:yyyy-MM-dd}"] = DTLevelID.ChallengeLevelBase + TimedLevel;
        GameManager.Task.CalendarChallengeManager.StartCalendarChallenge(Day, ButtonState.NeedCoins);
    }

    void EnterCalendarLevel(string file)
    {
        StartDay(file);
        game.WaitForLevel();
        game.Driver.Escape(); // past the time's guide
        game.Driver.Advance(0.5f);
    }
}

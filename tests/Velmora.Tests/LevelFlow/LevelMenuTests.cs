/*
 * Checks the menu that opens before a level: choosing, buying and timing boosters, the banners for
 * races and objectives, and the retry menu after a loss. A test creates a `LevelGame` at a level
 * where the feature in question is available, presses elements by name and advances the driver
 * until the game has reacted. Whether a booster is chosen is kept in `GameManager.DataNode` and
 * read by `IsChosen`; stock, coins and endless time come from `Player`. Some tests write that
 * state directly, which has to happen before the menu opens or the level starts, so that it is
 * there when they read it.
 */
using Velmora.Game.Ads;
using Velmora.Game.Dig;
using Velmora.Game.LevelFlow;
using Velmora.Game.Objectives;

namespace Velmora.Tests;

public class LevelMenuTests
{
    /// <summary>
    /// The part after `Boost_` is the name of the `TotalItemType`, which `IsChosen` also uses to
    /// build its key.
    /// </summary>
    const string Slot = "Boost_Prop_AddOneStep", Firework = "Boost_FireworkBoost";

    static PlayerDataComponent Player => GameManager.PlayerData;

    [Fact]
    public void LevelTenOpensTheExtraSlotWithFifteenEndlessMinutesOnce()
    {
        using var game = new LevelGame(level: 10);
        game.Press("LevelButton", wait: 2);
        Assert.True(game.Driver.Shows("Start with one more slot in your rack!"));
        game.Press(Slot);
        game.Press("Close");
        game.Press("LevelButton", wait: 2);
        Assert.False(GameManager.UI.HasUIForm(nameof(CommonGuideMenu)));
        // The menu has been opened twice by now. A second gift would bring the time close to 30
        // minutes, and the guide would be open again.
        Assert.InRange(Player.GetInfiniteBoostTime(TotalItemType.Prop_AddOneStep), 14.5f, 15);

        game.Press("Play");
        game.WaitForLevel();
        game.Rest();
        // The rack has its eighth cell while the stock is still 3, so the endless time paid for
        // the booster and not an item.
        Assert.Equal((8, 3), (game.Play.TileCellNum, Player.GetItemNum(TotalItemData.Prop_AddOneStep)));
    }

    [Fact]
    public void AChoiceEndsWithItsEndlessTimeAndOthersStay()
    {
        using var game = new LevelGame(level: 31);
        Player.AddInfiniteBoostTime(TotalItemType.FireworkBoost, 1);
        game.Press("LevelButton");
        game.Press(Slot);
        game.Press(Firework);
        Assert.Equal((true, true), (IsChosen(TotalItemType.Prop_AddOneStep), IsChosen(TotalItemType.FireworkBoost)));
        // The endless time is one minute: 58 seconds skipped and 3 played make 61. The menu stays
        // open meanwhile, so it must notice the end by itself. The slot was chosen from stock and
        // has no time to run out.
        game.Driver.Stage.Clock.Skip(TimeSpan.FromSeconds(58));
        game.Driver.Advance(3);
        Assert.Equal((true, false), (IsChosen(TotalItemType.Prop_AddOneStep), IsChosen(TotalItemType.FireworkBoost)));
    }

    [Fact]
    public void MoreThanADayOfEndlessBoostersIsCountedInHours()
    {
        using var game = new LevelGame(level: 31);
        // The time is given in minutes, so this is 30 hours. Moments later the menu must show
        // 29:59 and not start again after a day; the seconds are left out of the comparison
        // because they depend on the waiting.
        Player.AddInfiniteBoostTime(TotalItemType.FireworkBoost, 30 * 60);
        game.Press("LevelButton");
        Assert.True(game.Driver.Shows("29:59:"));
    }

    [Fact]
    public void AChosenBoosterShowsATickInPlaceOfItsStockAndStaysChosenForTheNextLevel()
    {
        using var game = new LevelGame(level: 14);
        game.Press("LevelButton");
        Assert.Equal(["3"], StockShown());
        game.Press(Slot);
        Assert.Empty(StockShown());
        game.Press("Play");
        game.WaitForLevel();
        game.Rest();
        game.Panel.CheckWin(isForce: true);
        game.ReachWellDone();
        game.Press("Home");
        game.ReachMap();
        game.Press("LevelButton");
        Assert.True(IsChosen(TotalItemType.Prop_AddOneStep));
        Assert.Empty(StockShown());
        // Pressing a chosen booster takes the choice back and brings the number into view again: 3
        // at first, less the one spent in the level that was won, gives 2.
        game.Press(Slot);
        Assert.Equal(["2"], StockShown());

        // Only badges that are active in the tree count, so an empty result means that the number
        // is hidden, not that the stock is zero.
        IEnumerable<string> StockShown() =>
            game.Driver.Find(Slot).Descendants().OfType<Badge>().Where(badge => badge.ActiveInTree).Select(badge => badge.Text);
    }

    [Fact]
    public void AnEndlessBoosterWhoseTimeEndsBeforeItActsCostsNothing()
    {
        using var game = new LevelGame(level: 11);
        Player.AddInfiniteBoostTime(TotalItemType.Prop_AddOneStep, 1);
        game.Press("LevelButton");
        game.Press("Play");
        game.Driver.AdvanceUntil(() => GameManager.UI.HasUIForm(nameof(ElementUnlockPanel)));
        // The panel for the new element holds up the start of level 11. The endless minute
        // therefore runs out after Play was pressed but before the booster acts.
        game.Driver.Stage.Clock.Skip(TimeSpan.FromMinutes(1));
        game.WaitForLevel();
        game.Rest();
        Assert.Equal(8, game.Play.TileCellNum);
        // The player still gets the eighth cell that was promised at Play. Nothing is taken from
        // the stock, and the choice is dropped because the time behind it has gone.
        Assert.Equal((3, false), (Player.GetItemNum(TotalItemData.Prop_AddOneStep), IsChosen(TotalItemType.Prop_AddOneStep)));
    }

    [Fact]
    public void ALockedBoosterTellsItsLevel()
    {
        using var game = new LevelGame(level: 26);
        game.Press("LevelButton");
        game.Press(Firework);
        Assert.Equal((true, false), (game.Driver.Shows("Unlocks at level 27"), IsChosen(TotalItemType.FireworkBoost)));
    }

    [Theory]
    [InlineData(3899, 0)]
    [InlineData(3900, 3)]
    public void ABoosterThatHasRunOutIsBoughtAndChosen(int coins, int stock)
    {
        using var game = new LevelGame(level: 12);
        // The player begins with three. Only with none left does pressing the slot lead to the
        // purchase instead of choosing it.
        Player.UseItem(TotalItemData.Prop_AddOneStep, 3);
        Player.AddItemNum(TotalItemData.Coin, coins - Player.CoinNum);
        game.Press("LevelButton");
        game.Press(Slot);
        game.Press("Buy", wait: 4);
        Assert.Equal((stock, stock > 0), (Player.GetItemNum(TotalItemData.Prop_AddOneStep), IsChosen(TotalItemType.Prop_AddOneStep)));
        Assert.Equal(stock > 0 ? 0 : coins, Player.CoinNum);
        Assert.Equal(1, LevelGame.Reports(stock > 0 ? "Level_Booster_Purchase" : "Level_Booster_Purchase_Fail"));
    }

    [Theory]
    [InlineData(32, 0, 600)]
    [InlineData(33, -239, 380)]
    public void FromLevel33AnAdvertBringsABooster(int level, float x, float width)
    {
        using var game = new LevelGame(level);
        game.Driver.FillAdverts();
        game.Press("LevelButton");
        var play = game.Driver.Find("Play");
        // At level 32 Play stands in the middle at full width; from 33 it is narrower and moved
        // left, which leaves room for the advert's button.
        Assert.Equal((new Vector2(x, 0), new Vector2(width, 209)), (play.Position, play.Size));
        if (level < 33) return;
        game.Press("AdBoost", wait: 0.1f);
        game.Driver.WatchAdvert();
        game.Driver.AdvanceUntil(() => GameManager.UI.HasUIForm(nameof(AdShowBoostPanel)), 10);
        game.Rest();
        // The advert may bring either booster, so the test accepts both results: the eighth cell
        // in the rack or three firework tiles on the board.
        Assert.True(game.Play.TileCellNum == 8 || game.Play.Board.Tiles.Count(tile => tile.TileID == TileSkin.FireworkKind) == 3);
    }

    [Theory]
    [InlineData(false, 1.9)]
    [InlineData(true, 2.5)]
    public void TheShowOfBoostersTakesItsTime(bool withFirework, double seconds)
    {
        using var game = new LevelGame(level: 31);
        game.Enter();
        List<TotalItemType> boosts = [TotalItemType.Prop_AddOneStep];
        if (withFirework) boosts.Add(TotalItemType.FireworkBoost);
        GameManager.UI.ShowUIForm(nameof(GameShowBoostPanel), userData: boosts);
        game.Driver.AdvanceUntil(() => GameManager.UI.HasUIForm(nameof(GameShowBoostPanel)));
        // The clock is read once the panel is there, so the time it takes to open is not measured.
        // The firework adds 0.6 seconds to the 1.9 of the slot alone.
        var start = game.Driver.Stage.Clock.Time;
        game.Driver.AdvanceUntil(() => !GameManager.UI.HasUIForm(nameof(GameShowBoostPanel)));
        Assert.Equal(seconds, game.Driver.Stage.Clock.Time - start, tolerance: 0.05);
        Assert.Equal(8, game.Play.TileCellNum);
    }

    /// <summary>The booster of the advert has a show of its own, those that were chosen another, and no tap comes before either.</summary>
    [Fact]
    public void BoostersShowOneAfterTheOtherBeforeTheFirstTap()
    {
        using var game = new LevelGame(level: 34);
        Player.AddItemNum(TotalItemData.FireworkBoost, 1);
        // The choice and the advert's booster are set without the menu. Both must be in place
        // before the level starts, since that is when they are used.
        GameManager.DataNode.SetData("BoostIsSelected_FireworkBoost", true);
        GameManager.DataNode.SetData("UsedAdsBoost", true);
        ProcedureUtil.ProcedureMapToGame();
        game.Driver.AdvanceUntil(() => game.IsPlaying, 10, "the level");
        foreach (var show in (string[])[nameof(AdShowBoostPanel), nameof(GameShowBoostPanel)])
        {
            var count = game.Play.Bar.Count;
            // Until the show appears, a tile is tapped at each step in which the panel takes no
            // input. The count from before the loop must still hold afterwards, which proves that
            // those taps were swallowed.
            while (!GameManager.UI.HasUIForm(show))
            {
                if (!game.Panel.Interactable) TapATile();
                game.Driver.Advance(0.1f);
            }
            Assert.Equal((count, true), (game.Play.Bar.Count, game.Panel.Interactable));
        }
        game.Driver.AdvanceUntil(() => !GameManager.UI.HasUIForm(nameof(GameShowBoostPanel)), 5, "the end");
        Assert.True(game.Play.Board.Tiles.Count(tile => tile.TileID == TileSkin.FireworkKind) >= 3);
        // The same kind of tap now puts a tile in the bar. Without this, the unchanged counts
        // above could also mean that the taps had missed.
        TapATile();
        Assert.Equal(1, game.Play.Bar.Count);

        // Picks a tile that could really be taken: not covered, with nothing attached, and not one
        // of the fireworks the show has just added.
        void TapATile() => game.Driver.Tap(game.View(game.Play.Board.Tiles.First(
            tile => tile is { IsBeCover: false, AttachLogic: null } && tile.TileID != TileSkin.FireworkKind)).CanvasPosition);
    }

    [Fact]
    public void TheRaceComesBeforeAnObjectiveAndGivesItsHourOnce()
    {
        using var game = new LevelGame(level: 52);
        game.Driver.Stage.Clock.Skip(TimeSpan.FromDays(20)); // to a weekend with a race
        for (var stage = 0; stage < 2; stage++)
        {
            game.Press("LevelButton", wait: 1.5f); // it lies in the same place
            game.Press("StartRace");
            Assert.True(BalloonRiseModel.Instance.IsStageRunning);
            game.Press("Close");
            // Resetting the stage makes the race startable a second time in the same weekend. Its
            // endless hour must not come again, or the time at the end would be near 120 minutes
            // instead of 60.
            BalloonRiseModel.Instance.ResetStage();
        }
        Assert.InRange(Player.GetInfiniteLifeTime(), 59, 60);
    }

    [Fact]
    public void AnObjectiveIsAnnouncedAfterItsLevelAndClaimedBeforeTheNext()
    {
        using var game = new LevelGame(level: 26);
        var objectives = GameManager.Objective;
        game.Enter();
        objectives.ChangeObjectiveProgress(ObjectiveType.Clear_Tiles, 5000);
        game.Panel.CheckWin(isForce: true);
        game.ReachWellDone();
        Assert.True(game.Driver.Shows("Goal reached!"));
        game.Press("Home");
        game.ReachMap();

        Player.NowLevel = 28;
        LevelPlayMenu.Open();
        // The objective is read before it is claimed, because `Pick` returns the next one
        // afterwards. That next one must then be on the banner, and the claimed one gone from the
        // offer.
        var (goal, isAllTime) = LevelBanner_Objective.Pick()!.Value;
        game.Driver.Advance(1);
        game.Press("ClaimObjective", wait: 1.5f);
        Assert.True(game.Driver.Shows(LevelBanner_Objective.Pick()!.Value.Data.Title()));
        Assert.DoesNotContain(goal.ID, objectives.OfferedIds(isAllTime));
        var report = isAllTime ? "Objective_AllTime_Claim" : "Objective_Daily_Claim";
        // A claim from the banner is reported under its own name; counting it under the plain name
        // as well would mix it with claims made elsewhere.
        Assert.Equal((1, 0), (LevelGame.Reports($"{report}_Banner"), LevelGame.Reports(report)));
    }

    [Fact]
    public void TheRetryMenuShowsThePickaxeStreakRunningBack()
    {
        using var game = new LevelGame(level: 56);
        game.Driver.Stage.Clock.Skip(TimeSpan.FromDays(32)); // to the dig's turn
        HiddenTempleManager.Instance.StartActivity();
        HiddenTempleManager.PlayerData.PickaxeWinStreakStage = 3;
        game.Enter();
        List<string> shown = [];
        // The number is on show only for a moment, so it is noted at each step from before the
        // loss. `Distinct` then reduces the steps to the order of values seen: 3 first, then 1.
        game.Driver.Stepped += () =>
        {
            if (GameManager.UI.GetUIForm<LevelPlayMenu>()?.Find("Streak") is RichText streak) shown.Add(streak.Text);
        };
        game.Panel.CheckLose(isForce: true);
        game.PassWarnings("Close");
        game.Driver.Advance(1);
        Assert.Equal(["3", "1"], shown.Distinct());
        Assert.Equal(1, HiddenTempleManager.PlayerData.PickaxeWinStreakStage);
    }

    /// <summary>
    /// A booster that was never touched has no entry and counts as not chosen.
    /// </summary>
    static bool IsChosen(TotalItemType boost) => GameManager.DataNode.GetData($"BoostIsSelected_{boost}", false);

    sealed class Guest : ILevelGuest
    {
        public LevelBannerOffer? Banner { get; init; }
    }
}

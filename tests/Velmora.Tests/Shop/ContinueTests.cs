/*
 * Plays levels to a loss and checks what the player can then buy, watch or refuse, along with the
 * packs and boosters that are sold around a level. Most tests enter a level through the shared
 * LevelGame, call Lose to bring up the offer to continue, and then tap its buttons. Coins are set
 * to exact amounts beforehand, so the price that was paid can be read from what is left. Time only
 * passes when the driver is advanced, which is why waits stand between the taps.
 */
using Velmora.Game.Ads;
using Velmora.Game.Glacier;
using Velmora.Game.LevelFlow;
using Velmora.Game.Puzzle;
using Velmora.Game.Shop;
using static Velmora.Game.Data.ProductNameType;
using static Velmora.Tests.ShopGame;

namespace Velmora.Tests;

/// <summary>What is sold in the middle of a level.</summary>
public sealed class ContinueTests : IDisposable
{
    /// <summary>
    /// The test framework creates a new instance of the class for each test, so every test has its
    /// own game, and Dispose ends it.
    /// </summary>
    readonly LevelGame game = new(level: 36);

    StageDriver Driver => game.Driver;

    static ShopBuyItemPanel Offer => GameManager.UI.GetUIForm<ShopBuyItemPanel>()!;

    public void Dispose() => game.Dispose();

    [Fact]
    public void WhoLacksOneCoinBuysAHeapAndPlaysOnWithoutAnotherTap()
    {
        Driver.FillAdverts();
        game.Enter();
        // One coin less than the first price of 900. The heap of 1000 makes 1899, and the continue
        // that follows by itself leaves 999.
        SetCoins(899);
        Lose();
        Assert.True(Driver.Shows("No more space!"));
        Driver.Tap("Continue");
        Driver.Advance(1);
        var shortage = ((LocalAnalytics)Outside.Analytics).Events.Single(e => e.Name == "Coin_Not_Enough");
        Assert.Equal([("LevelID", 1), ("Source", "BuyContinue")], shortage.Parameters);
        BuyInShop(Coins_1000);
        Assert.Equal((true, 999, 1), (game.IsPlaying, Player.CoinNum, LevelGame.Reports("IAP_Succeed")));

        Driver.Advance(2);
        Lose();
        // The second continue of the same attempt costs 1800 instead of 900, and the advert is no
        // longer offered.
        Assert.Equal((1800, false), (Offer.Find<PriceButton>()!.Price, Offer.Find("Watch")!.Active));
    }

    [Fact]
    public void ANewAttemptOfARestoredGameContinuesForTheFirstPriceAgain()
    {
        game.Enter();
        SetCoins(900);
        Lose();
        Driver.Tap("Continue");
        Driver.Advance(2);
        Assert.Equal((true, 0), (game.IsPlaying, Player.CoinNum));

        // One continue has been bought by now. If its count outlived the restored game, the last
        // line would find a higher price than 900.
        RestoredGame.TakeOver(() => { });
        Assert.False(LevelAttempt.Current.CostLife);
        Driver.Advance(2);
        game.ReachMap();
        game.Enter();
        Lose();
        Assert.Equal(900, Offer.Find<PriceButton>()!.Price);
    }

    [Fact]
    public void ARefusedAdvertSpendsNothingAndAWatchedOneContinues()
    {
        Driver.FillAdverts();
        game.Enter();
        Lose();
        Driver.Tap("Watch");
        Driver.Advance(0.1f);
        GameManager.Ads.ShowRewardedAd("Another place"); // is quicker
        // The advert that plays here belongs to the other place. Watching it to its end must
        // neither resume the level nor count as today's continue, and the offer must still be
        // there for the second try.
        Driver.WatchAdvert();
        Driver.Advance(1);
        Assert.Equal((false, 0, false), (game.IsPlaying, Player.TodayWatchContinueAdTime, game.Panel.PanelData!.IsHaveContinue));

        Driver.Tap("Watch");
        Driver.Advance(0.6f);
        Driver.WatchAdvert();
        Driver.Advance(1);
        Assert.Equal((true, 1), (game.IsPlaying, Player.TodayWatchContinueAdTime));
    }

    [Fact]
    public void TheBannersPackContinuesAndGrowsToItsThirdStage()
    {
        game.Enter();
        List<ProductNameType> sold = [];
        // Four losses for three stages: the fourth shows that the banner stays at the third stage
        // instead of running past it.
        for (var i = 0; i < 4; i++)
        {
            Lose();
            var button = Offer.Find<PurchaseBanner>()!.BuyButton;
            // The product is noted before the purchase, because a purchase moves the banner on to
            // its next stage.
            sold.Add(button.Order.Product);
            Buy(Driver, button);
            Driver.Advance(2);
            Assert.True(game.IsPlaying);
        }
        Assert.Equal([LevelContinueFavor1, LevelContinueFavor2, LevelContinueFavor3, LevelContinueFavor3], sold);
    }

    [Fact]
    public void TheBoardCanBeSeenButNotTouched()
    {
        game.Enter();
        Lose();
        Driver.Tap("CheckBoard");
        Driver.Advance(0.5f);
        Assert.False(Driver.Shows("No more space!"));
        // A tap on the middle of the uncovered board brings the offer back and moves nothing.
        // Escape does the same further down.
        Driver.Tap(Vector2.Zero);
        Driver.Advance(0.3f);
        Assert.True(Driver.Shows("No more space!") && !game.IsPlaying);
        game.Press("CheckBoard");
        Driver.Escape();
        Assert.True(Driver.Shows("No more space!"));
    }

    [Fact]
    public void EscapeTurnsTheWarningsButLeavesTheLastWordToTheCross()
    {
        game.Enter();
        Lose();
        Assert.True(Offer.Find<FailPages>()!.HasNext);
        // Eight tries are more than there are pages, so the last ones meet the final page. There
        // Escape only leaves the cross moving, and the offer stays open until the cross itself is
        // pressed.
        for (var i = 0; i < 8; i++)
        {
            Driver.Advance(1);
            Driver.Escape();
        }
        Assert.Equal((true, true), (Driver.Shows("Give up?"), Offer.Find("Close")!.IsMoving()));
        game.Press("Close");
        Driver.Advance(1);
        Assert.False(IsOpen(nameof(ShopBuyItemPanel)));
    }

    /// <summary>
    /// The price is 3900: with 3899 the shop opens and nothing is spent, with 3900 no coin is left.
    /// The banner is paid for in the store, so it works without coins and brings 900 of them. The 2
    /// is what remains after one shuffle has been used.
    /// </summary>
    [Theory]
    [InlineData(3899, false, 3899, 0)]
    [InlineData(3900, false, 0, 2)]
    [InlineData(0, true, 900, 2)]
    public void AShuffleThatHasRunOutIsBoughtAndUsedOrTheShopOpens(int coins, bool byBanner, int coinsLeft, int shuffles)
    {
        game.Enter();
        Player.UseItem(TotalItemData.Prop_ChangePos, Player.GetItemNum(TotalItemData.Prop_ChangePos));
        SetCoins(coins);
        Driver.Tap(nameof(TotalItemType.Prop_ChangePos));
        Driver.Advance(0.6f);
        if (byBanner) Buy(Driver, Driver.Find("BuyBanner"));
        else Driver.Tap("Buy");
        Driver.Advance(4);
        Assert.Equal((coinsLeft, shuffles), (Player.CoinNum, Player.GetItemNum(TotalItemData.Prop_ChangePos)));
        // The shop must be open in just the case where no shuffle could be bought.
        Assert.Equal(shuffles == 0, IsOpen(nameof(ShopMenuManager)));
    }

    [Fact]
    public void AHardLevelOffersTheScarcestPropOnceAlsoPastTheLastDesignedLevel()
    {
        Player.IsRemoveAds = true;
        // The search begins at 1901, and RealLevel turns such a number into the level that is
        // really played, whose hardness counts.
        Player.NowLevel = Enumerable.Range(1901, 40).First(level => DTLevelUtil.GetLevelHard(Player.RealLevel(level)) == 1);
        // Nine more of one prop and two fewer of the other make Prop_Absorb the scarcest, which
        // the pack then has to contain.
        Player.AddItemNum(TotalItemData.Prop_AddOneStep, 9);
        Player.UseItem(TotalItemData.Prop_Absorb, 2);
        Assert.Equal("HardLevelSupportPackMenu", LevelPacks.SupportForm);

        var wentOn = 0;
        GameManager.UI.ShowUIForm(LevelPacks.SupportForm!, form => form.SetHideCompleteAction(() => wentOn++));
        Driver.Advance(1);
        Driver.Tap("Buy");
        Answer(Driver, "Pay");
        // Paying alone doesn't let the game go on: the action runs once the goods have been
        // collected, and only once.
        Assert.Equal(0, wentOn);
        Collect(Driver);
        // SupportForm is null after the purchase, so the same level doesn't offer the pack a
        // second time.
        Assert.Equal((1, 4, null), (wentOn, Player.GetItemNum(TotalItemData.Prop_Absorb), LevelPacks.SupportForm));
    }

    [Fact]
    public void TheSupportPackComesBeforeTheBoostersWhichActOnceItsGoodsHaveLanded()
    {
        Player.IsRemoveAds = true;
        Player.NowLevel = Enumerable.Range(201, 40).First(level => DTLevelUtil.GetLevelHard(level) == 2);
        Player.AddItemNum(TotalItemData.Prop_AddOneStep, 9);
        Driver.Stage.Settings.SetInt("IsFirstTryPanelPopup_2", 1);
        CommonModel.Instance.SetNewPlayerForGoldCollection(false);
        // The booster is chosen before the level begins. While the pack is open its extra slot
        // must still be missing, or the booster would have acted too early.
        GameManager.DataNode.SetData("BoostIsSelected_Prop_AddOneStep", true);
        ProcedureUtil.ProcedureMapToGame();
        Driver.Advance(5);
        Assert.Equal((true, false), (IsOpen("SuperhardLevelSupportPackMenu"), game.Play.HasExtraSlot));
        // Counted while the pack is open, so the comparison below shows that exactly one booster
        // was spent on the extra slot.
        var slots = Player.GetItemNum(TotalItemData.Prop_AddOneStep);
        Buy(Driver, Driver.Find("Buy"));
        Driver.Advance(5);
        Assert.Equal((true, slots - 1), (game.Play.HasExtraSlot, Player.GetItemNum(TotalItemData.Prop_AddOneStep)));
        Assert.False(GameManager.UI.IsHasFormInGroup(nameof(UIFormType.PopupUI)));
    }

    [Fact]
    public void TheBoostersBannerBringsThreeAndChoosesOne()
    {
        LevelPlayMenu.Open();
        // Guides may come up one after another while the menu opens, so they are hidden once a
        // second for eight seconds. One that stayed could cover what is tapped later.
        for (var seconds = 0; seconds < 8; seconds++)
        {
            Driver.Advance(1);
            foreach (var guide in GameManager.UI.GetAllLoadedUIForms().OfType<GuideMenu>()) GameManager.UI.HideUIForm(guide);
        }
        var booster = Driver.Stage.Root.Find<LevelPlayBooster>()!;
        var boost = TotalItemData.Prop_AddOneStep;
        // With none in stock and none chosen, the three boosters and the choice at the end can
        // only come from the banner.
        Player.UseItem(boost, Player.GetItemNum(boost));
        GameManager.DataNode.SetData("BoostIsSelected_Prop_AddOneStep", false);
        GameManager.UI.ShowUIForm(nameof(BoostPurchaseMenu), userData: boost);
        Driver.Advance(1);
        Buy(Driver, Driver.Find("BuyBanner"));
        Assert.Equal((3, true), (Player.GetItemNum(boost), booster.ActiveInTree));
        Assert.True(GameManager.DataNode.GetData("BoostIsSelected_Prop_AddOneStep", false));
    }

    [Fact]
    public void LaterPagesAskAndARefusalLeadsToTheGlacierAndFromThereToTheMap()
    {
        Player.NowLevel = 48;
        // Skip takes a span and not a date, hence the subtraction of the present time.
        Driver.Stage.Clock.Skip(new DateTime(2026, 12, 31, 12, 0, 0) - Driver.Stage.Clock.Now);
        GameManager.UI.RefreshUIByFirebaseLogin();
        Driver.Advance(2);
        GlacierQuestTaskManager.Instance.StartRun();
        GlacierQuestModel.Instance.IsShowGuide = false;
        game.Enter();
        Lose();
        game.Press("Close");
        // The first press of the cross doesn't close the offer but turns to a page that asks
        // again. The loop below presses on until the offer is gone.
        Assert.Equal("Settings.Are You Sure?", Offer.Find<Ribbon>()!.Text);
        while (IsOpen(nameof(ShopBuyItemPanel))) game.Press("Close");
        Driver.Advance(1);
        Assert.Equal((true, false), (IsOpen(nameof(GlacierQuestMenu)), GameManager.UI.HasUIForm(nameof(LevelPlayMenu))));
        Driver.Escape();
        game.ReachMap();
        Assert.False(GameManager.UI.HasUIForm(nameof(DavoZuzadPanel)));
    }

    [Fact]
    public void AContinueThatIsPaidForCantBeThrownAwayWhileItsPackFlies()
    {
        game.Enter();
        Lose();
        // The place is kept because the loop taps the screen at this point, whatever lies over the
        // button by then.
        var pause = game.Panel.Find("Setting_Btn")!.CanvasPosition;
        Driver.Tap("BuyBanner");
        Answer(Driver, "Pay");
        while (RewardManager.Instance.IsShowing)
        {
            Driver.Tap(pause);
            Driver.Escape();
            // The settings, from which a level can be left, may be open only once the level is
            // being played again.
            Assert.True(game.IsPlaying || !GameManager.UI.HasUIForm(nameof(GameSettingPanel)));
        }
    }

    [Fact]
    public void TheClockOfADayStandsUnderOfferAndShopAndRunsOnAfterThem()
    {
        GameManager.DataNode.SetData("CalendarChallengeDate", new DateTime(2026, 5, 1));
        CalendarChallengeModel.Instance.DailyLevelNum["2026-05-01"] = DTLevelID.ChallengeLevelBase + 60;
        Player.RecordSkillUnlock(TotalItemType.Prop_ChangePos);
        game.Enter();
        Driver.Tap(new Vector2(0, 700));
        Driver.Advance(4);
        var clock = game.Panel.Find<TimeBar>()!;
        SetCoins(0);
        Player.UseItem(TotalItemData.Prop_ChangePos, Player.GetItemNum(TotalItemData.Prop_ChangePos));
        // The shop is left once with empty hands and once after a purchase, and the clock has to
        // run on after both.
        foreach (var leave in new Action[] { Driver.Escape, () => BuyInShop(Coins_1000) })
        {
            game.Press(nameof(TotalItemType.Prop_ChangePos));
            game.Press("Buy");
            // The values are read from left to right: the shop is checked first, and then Runs
            // lets three seconds pass under it.
            Assert.Equal((true, false), (IsOpen(nameof(ShopMenuManager)), Runs()));
            leave();
            Assert.True(Runs());
        }

        SetCoins(0);
        // No move is made here: the level is lost because its time runs out, which brings the same
        // offer as a full board.
        Driver.AdvanceUntil(() => IsOpen(nameof(ShopBuyItemPanel)), 600, "the end of the time");
        game.Press("Continue");
        Driver.Escape();
        Driver.Advance(3);
        Assert.Equal(1, LevelGame.Reports("Level_Fail_Fuu")); // the shop's end doesn't let the time run out once more
        game.Press("Continue");
        BuyInShop(Coins_1000);
        // 1000 coins from the shop less the 900 for more time leave 100. The clock runs again, and
        // the spending is reported once.
        Assert.Equal((100, true, 1), (Player.CoinNum, Runs(), LevelGame.Reports("DailyChallenge_Spend_Coin_More_Time")));

        Lose();
        Driver.Escape(); // the day's next try has its price
        Assert.Empty(CalendarChallengeModel.Instance.LevelPlayedTimes);
        game.Press("Close");
        Driver.AdvanceUntil(() => !ProcedureUtil.IsCalendarLevel && !GameManager.UI.HasUIForm(nameof(DavoZuzadPanel)), 5, "the map");
        Expect.NoErrors(Driver);

        // Tells whether the level's clock is running by reading its used time twice, two seconds
        // apart. Each call moves the game on by three seconds.
        bool Runs()
        {
            Driver.Advance(1);
            var used = clock.ContinueAddTime;
            Driver.Advance(2);
            return clock.ContinueAddTime > used;
        }
    }

    /// <summary>
    /// Buys from the bar of the given product. The shop must already be open, since its form is
    /// looked up without a check.
    /// </summary>
    void BuyInShop(ProductNameType product) =>
        Buy(Driver, GameManager.UI.GetUIForm<ShopMenuManager>()!.Bars.First(bar => bar.Product == product).BuyButton);

    /// <summary>
    /// Spends whatever is there and then adds the wanted amount, so the result doesn't depend on
    /// what the player began with.
    /// </summary>
    static void SetCoins(int coins)
    {
        Player.UseItem(TotalItemData.Coin, Player.CoinNum);
        Player.AddItemNum(TotalItemData.Coin, coins);
    }

    /// <summary>
    /// Plays badly until the level stops, with 60 moves as a limit so that a level that can't be
    /// lost doesn't hang the test. It then waits up to five seconds for the offer, and a little
    /// longer so that its buttons can be tapped at once. If the level has already stopped, no move
    /// is made.
    /// </summary>
    void Lose()
    {
        for (var i = 0; i < 60 && game.IsPlaying; i++) game.Move(badly: true);
        Driver.AdvanceUntil(() => IsOpen(nameof(ShopBuyItemPanel)), 5, "the offer to continue");
        Driver.Advance(1.1f);
    }
}

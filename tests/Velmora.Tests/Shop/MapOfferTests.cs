/*
 * Checks the piggy bank and the offers around adverts on the map: when they can be bought, when
 * they come up by themselves, and what a refusal or a purchase leaves behind. Each test starts its
 * own ShopGame, writes the state it needs straight into the bank or the player, and then opens a
 * menu or taps an entrance. Purchases go through the store's question, which Answer accepts or
 * declines, and the coins before and after are compared.
 */
using Velmora.Game.Activities;
using Velmora.Game.Ads;
using Velmora.Game.Shop;
using static Velmora.Tests.ShopGame;

namespace Velmora.Tests;

/// <summary>The pig, and the offer to remove the adverts.</summary>
public class MapOfferTests
{
    static PiggyBankModel Bank => PiggyBankModel.Instance;

    /// <summary>
    /// The second mark is 1000 coins for the first pig and 3000 for the second; one coin less keeps
    /// the button locked.
    /// </summary>
    [Theory]
    [InlineData(1, 999, false)]
    [InlineData(1, 1000, true)]
    [InlineData(2, 2999, false)]
    [InlineData(2, 3000, true)]
    public void ThePigIsForSaleFromItsSecondMark(int pigLevel, int coins, bool isForSale)
    {
        using var game = new ShopGame();
        (Bank.Data.PigLevel, Bank.Data.PigTotalCoins) = (pigLevel, coins);
        var menu = game.Show<PiggyBankMenu>();
        game.Driver.Advance(0.3f);
        Assert.Equal(isForSale, menu.Find<CommonBuyButton>()!.Usable);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void ThePigIsNeverDearerThanTheShop(int pigLevel)
    {
        using var game = new ShopGame();
        Bank.Data.PigLevel = pigLevel;
        var heap = ProductNameType.Coins_1000;
        var leastCoins = Bank.PiggyBankDataByCurLevel[1];
        // Compares prices per coin at the pig's emptiest point of sale. With a mark of 3000, the
        // pig may cost at most three times the heap of 1000.
        Assert.True(PriceOf(Bank.PiggyBankProductNameType) <= PriceOf(heap) * leastCoins / Package.CoinsOf(heap));

        static double PriceOf(ProductNameType product) =>
            GameManager.DataTable.Get<DTProductID>().ProductIDDatas.Single(row => row.ProductName == product.ToString()).Price;
    }

    [Fact]
    public void ASuperHardWinFillsThePigToItsBrimAndBuyingPaysItOut()
    {
        using var game = new ShopGame(level: 12, before: () => Player.IsRemoveAds = true);
        // Only 100 below the brim of 3000, so a win that brings more than that has to stop at the
        // brim.
        Bank.Data.PigTotalCoins = 2900;
        Bank.RecordCoinByLevelWin(Enumerable.Range(1, 200).First(level => DTLevelUtil.GetLevelHard(level) == 2));
        // Each round begins a new return to the map and passes what pops up, until the pig is
        // there or the map is at rest.
        while (!IsOpen(nameof(PiggyBankMenu))) // something else may come first
        {
            MapTrials.BeginReturn();
            game.PassPopups(until: () => IsOpen(nameof(PiggyBankMenu)) || ShopGame.IsAtRest);
        }
        game.Driver.Advance(1.5f);
        // Read only now, because popups passed on the way may have paid coins of their own.
        var coins = Player.CoinNum;
        Assert.Equal(3000, Bank.Data.PigTotalCoins);

        game.Buy(game.Driver.Find("Buy"));
        // The whole content is paid out and the bank is empty. Its highest mark is now 5000, so
        // the next pig has taken over.
        Assert.Equal((coins + 3000, 0, 5000), (Player.CoinNum, Bank.Data.PigTotalCoins, Bank.PiggyBankDataByCurLevel[^1]));
        Assert.False(IsOpen(nameof(PiggyBankMenu)));
    }

    [Theory]
    [InlineData("PiggyBankMenu")]
    [InlineData("RemoveAdsMenu")]
    [InlineData("CeremonyPackMenu")]
    [InlineData("AnimalPackMenu")]
    [InlineData("SweetMomentsPackThreeColumnPackMenu")]
    [InlineData("WeekendPicnicPackMenu")]
    public void OnAnOfferThatComesByItselfAThumbWhereHomeWasBuysNothing(string form)
    {
        using var game = new ShopGame();
        Bank.Data.PigTotalCoins = 3000;
        game.Show<UIForm>(form);
        game.Driver.Advance(2);
        // The form has come up under a thumb that was about to tap the map. The tap may neither
        // close it nor open the store's question.
        game.Driver.Tap(new Vector2(-200, -645));
        game.Driver.Advance(1);
        Assert.Equal((true, false), (IsOpen(form), IsOpen(nameof(StoreSheet))));
    }

    [Fact]
    public void AFullPigComesAtOneStartADayWhoeverHasLookedInBefore()
    {
        using var game = new ShopGame(level: 12, before: () => Player.IsRemoveAds = true);
        Bank.Data.PigTotalCoins = 3000;
        game.Show<PiggyBankMenu>();
        // Opening the menu by hand must not use up the day's showing. The start after the kill
        // does use it, although the pig is still full.
        Assert.True(Bank.IsShowAutoOpenPanelByMenuToMap);
        game.Kill();
        Assert.Equal((true, false), (Bank.IsPiggyBankFull, Bank.IsShowAutoOpenPanelByMenuToMap));
    }

    [Fact]
    public void TheEntranceSurvivesARefusalAndGivesWayToThePigOnceBought()
    {
        using var game = new ShopGame(level: 12);
        var (entrance, coins) = (game.Driver.Stage.Root.Find<RemoveAdsEntrance>()!, Player.CoinNum);
        // The refusal comes first, and the second round taps the same button, so it has to work
        // again after a declined purchase.
        foreach (var answer in new[] { "Decline", "Pay" })
        {
            game.Driver.Tap(entrance.EntranceBtn);
            game.Driver.AdvanceUntil(() => IsOpen(nameof(StoreSheet)), 5, "the store's question");
            var words = GameManager.UI.GetUIForm<StoreSheet>()!.Descendants().OfType<RichTextLocalize>();
            // Both texts must be visible in the store's question itself, in both rounds.
            foreach (var term in new[] { "Shop.No More Ads", "Shop.Videos stay" })
                Assert.Contains(words, text => text.ActiveInTree && text.Term == term);
            Answer(game.Driver, answer);
        }
        game.Driver.Advance(0.5f);
        game.Driver.Tap("OK");
        game.Driver.Advance(0.3f);
        Assert.True(RewardManager.Instance.IsShowing);
        // The 1500 coins are already counted while the rewards are still on show, and the pig's
        // entrance is active in place of the other.
        Assert.Equal(
            (coins + 1500, false, true), (Player.CoinNum, entrance.Active, game.Driver.Stage.Root.Find<PiggyBankEntrance>()!.Active));
    }

    /// <summary>
    /// The entrance and its clock show at both levels, but the button to buy only at the later one.
    /// </summary>
    [Theory]
    [InlineData(5, false)]
    [InlineData(11, true)]
    public void TheEndOfTheAdvertsIsForSaleOnceThereAreAny(int level, bool hasButton)
    {
        using var game = new ShopGame(level: level);
        var entrance = game.Driver.Stage.Root.Find<RemoveAdsEntrance>()!;
        Assert.Equal(
            (true, true, hasButton),
            (entrance.ActiveInTree, entrance.Find<ClockBar>()!.ActiveInTree, entrance.EntranceBtn.ActiveInTree));
    }

    [Fact]
    public void TheMenusButtonReturnsAfterAFailure()
    {
        using var game = new ShopGame();
        var button = game.Show<RemoveAdsMenu>().Find<CommonBuyButton>()!;
        game.Driver.Tap(button);
        Answer(game.Driver, "Decline");
        // The same button is used once more without reopening the menu, so the refusal must have
        // left it in place and usable.
        game.Buy(button);
        Assert.True(Player.IsRemoveAds && !GameManager.UI.HasUIForm(nameof(RemoveAdsMenu)));
    }

    [Fact]
    public void ThePigGoesOnFillingUnderTheStoresQuestion()
    {
        using var game = new ShopGame();
        (Bank.Data.PigTotalCoins, Bank.Data.RecordLastBankSliderValue) = (3000, 0.5f);
        GameManager.UI.ShowUIForm(nameof(PiggyBankMenu));
        game.Driver.Advance(1);
        game.Driver.Tap("Buy");
        game.Driver.Advance(1);
        Answer(game.Driver, "Decline");
        Assert.Equal(1, GameManager.UI.GetUIForm<PiggyBankMenu>()!.Find<ProgressBar>()!.Share);
    }

    [Fact]
    public void TheHiddenWayToFreeCoinsAsksFirstUnlessItWasToldNotTo()
    {
        using var game = new ShopGame(level: 9);
        // The entrance is added by hand, and the last line confirms that it doesn't count as being
        // on the map.
        var (entrance, coins) = (game.Driver.Stage.Root.Add(new WatchAdsCoinEntrance()), Player.CoinNum);
        game.Driver.FillAdverts();
        entrance.OnButtonClick();
        game.Driver.Advance(1);
        Assert.True(IsOpen(nameof(WatchDaliyCoinAdsPanel)));
        game.Driver.Escape();
        // From here on the same click goes straight to the advert, without the panel that asked
        // the first time.
        Player.RecordIsShowWatchAdsPanel();
        entrance.OnButtonClick();
        game.Driver.WatchAdvert();
        Assert.Equal((coins + 100, true, false), (Player.CoinNum, game.Driver.Shows("4/5"), entrance.IsOnMap));
    }
}

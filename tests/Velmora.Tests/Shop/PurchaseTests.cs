/*
 * Tests purchases from the request through the store's answer to the goods, failures and reports
 * that follow. A test starts a whole game with ShopGame, calls BuyProduct or taps a shop button,
 * and advances the driver so that the store's sheet can appear and be answered. Store and network
 * are swapped through Outside: before the start when the start itself should meet the trouble,
 * afterwards when only the purchase should. Results are read from the player's data, the
 * callbacks, the reports and the open forms.
 */
using Velmora.Game.Shop;
using static Velmora.Game.Data.ProductNameType;
using static Velmora.Tests.ShopGame;

namespace Velmora.Tests;

public class PurchaseTests
{
    /// <summary>
    /// Both requests go out before the sheet is answered, so the second finds the first unfinished
    /// and is refused as Pending. The single payment then adds 1000 coins, calls back once and
    /// sends one report of each kind.
    /// </summary>
    [Fact]
    public void ADoubleClickBuysOnceAndEndsThePopUpAdverts()
    {
        using var game = new ShopGame();
        var (coins, bought, refused) = (Player.CoinNum, 0, new List<PurchaseFailure>());
        Assert.Equal("0.99 USD", GameManager.Purchase.GetPrice(Coins_1000));

        for (var i = 0; i < 2; i++) GameManager.Purchase.BuyProduct(Coins_1000, () => bought++, refused.Add);
        Answer(game.Driver, "Pay");

        Assert.Equal((coins + 1000, 1, true), (Player.CoinNum, bought, Player.IsRemoveAds));
        Assert.Equal([PurchaseFailure.Pending], refused);
        Assert.Equal((1, 1), (LevelGame.Reports("Buy_Purchase_Success"), LevelGame.Reports("IAPrevenue")));
        Assert.False(GameManager.Purchase.IsPurchasing || IsOpen(nameof(LoadingMenu)));
    }

    [Theory]
    [InlineData("cancel", PurchaseFailure.Cancelled)]
    [InlineData("escape", PurchaseFailure.Cancelled)]
    [InlineData("declined", PurchaseFailure.Declined)]
    [InlineData("offline", PurchaseFailure.Unavailable)]
    [InlineData("silent store", PurchaseFailure.Unavailable)]
    public void AnAttemptWithoutGoodsFailsOnceAndChangesNothing(string trouble, PurchaseFailure reason)
    {
        // The silent store has to be in place before the game starts, hence the hook; the other
        // cases keep the store that is already there. ShopGame.Store casts to LocalStore, so it
        // can't be used in the silent case.
        using var game = new ShopGame(before: () => Outside.Store = trouble == "silent store" ? new SilentStore() : Outside.Store);
        var (coins, failures) = (Player.CoinNum, new List<PurchaseFailure>());
        if (trouble == "declined") Store.Failure = PurchaseFailure.Declined;
        if (trouble == "offline") Outside.Network = new LocalNetwork { IsReachable = false };

        GameManager.Purchase.BuyProduct(Big_Bundle, () => Assert.Fail("bought"), failures.Add);
        game.Driver.Advance(1);
        if (trouble == "cancel") game.Driver.Tap("Decline");
        if (trouble == "escape") game.Driver.Escape();
        // SilentStore never calls back, so only a time limit in the game can end that attempt.
        // With the step above, 17 pass in all; the other troubles need just 1 more.
        game.Driver.Advance(trouble == "silent store" ? 16 : 1);

        Assert.Equal([reason], failures);
        Assert.Equal((coins, false, false), (Player.CoinNum, Player.IsRemoveAds, IsOpen(nameof(LoadingMenu))));
        // Unavailable opens PurchaseCancelMenu, while Cancelled and Declined must end without it.
        Assert.Equal(reason == PurchaseFailure.Unavailable, IsOpen(nameof(PurchaseCancelMenu)));
    }

    /// <summary>
    /// One visit gives one of the two reports: the coins count as IAP_Succeed, the bundle as
    /// Shop_Close. The sum of 1 proves that the other report was not sent as well.
    /// </summary>
    [Theory]
    [InlineData(Coins_1000, "IAP_Succeed")]
    [InlineData(Big_Bundle, "Shop_Close")]
    public void ABundleCountsAsAVisitWithoutAPurchase(ProductNameType product, string report)
    {
        using var game = new ShopGame();
        GameManager.Purchase.OpenShop(ShopSource.BuyContinue);
        game.Driver.Advance(1);
        game.Buy(GameManager.UI.GetUIForm<ShopMenuManager>()!.Bars.First(bar => bar.Product == product).BuyButton);
        Assert.Equal((1, 1), (LevelGame.Reports(report), LevelGame.Reports("IAP_Succeed") + LevelGame.Reports("Shop_Close")));
    }

    /// <summary>
    /// The start runs offline, so the price is empty. BuyProduct must reach the store anew once the
    /// network is back, without a restart.
    /// </summary>
    [Fact]
    public void AStoreThatWasOutOfReachAtTheStartIsAskedAgain()
    {
        using var game = new ShopGame(before: () => Outside.Network = new LocalNetwork { IsReachable = false });
        var coins = Player.CoinNum;
        Assert.Equal("", GameManager.Purchase.GetPrice(Coins_5000));

        Outside.Network = new LocalNetwork();
        GameManager.Purchase.BuyProduct(Coins_5000);
        Answer(game.Driver, "Pay");
        Assert.Equal(coins + 5000, Player.CoinNum);
    }

    [Fact]
    public void WhatLastsIsRestoredToANewInstallation()
    {
        using var game = new ShopGame();
        GameManager.Purchase.BuyProduct(Remove_Ads_New_Pro);
        Answer(game.Driver, "Pay");

        // The settings files are deleted from the copied folder before the restart, so the flag
        // has to come back from somewhere else.
        game.Kill(files: folder => Array.ForEach(Directory.GetFiles(folder, "settings*"), File.Delete));
        Assert.True(Player.IsRemoveAds);
    }

    [Fact]
    public void TheShopIsFoldedAtFirstAndSellsTheSpecialOfferOnce()
    {
        using var game = new ShopGame();
        ProductNameType[] coins = [Coins_1000, Coins_5000, Coins_10000, Coins_25000, Coins_50000, Coins_100000];
        var shop = game.Show<ShopMenuManager>();
        Assert.Equal([Special_Offer, Big_Bundle, .. coins], shop.Bars.Select(bar => bar.Product));
        Assert.Equal(Remove_Ads_New_Pro, ShopShelves.GetShopPackagesData(isUnfold: true)[^1].Type);

        game.Buy(shop.Bars[0].BuyButton);
        Assert.False(IsOpen(nameof(ShopMenuManager)));

        shop = game.Show<ShopMenuManager>();
        // With the special offer sold, Super_Bundle moves up and the folded list keeps its 2 + 6 =
        // 8 bars. Unfolding it brings 12.
        Assert.Equal([Big_Bundle, Super_Bundle, .. coins], shop.Bars.Select(bar => bar.Product));
        game.Driver.Tap("More");
        game.Driver.Advance(1);
        Assert.Equal((12, Coins_100000), (shop.Bars.Count, shop.Bars[^1].Product));
    }

    [Theory]
    [InlineData(59, "59min")]
    [InlineData(60, "1h")]
    [InlineData(90, "1h")]
    public void ADisplayThatIsFilledAgainShowsOnlyTheNewItemsInTheirOrder(int minutes, string time)
    {
        using var game = new ShopGame();
        var area = new PackageDisplayArea(columns: 3, cell: 100);
        area.OnInit(Package.Of(Champion_Bundle));
        area.OnInit([new(TotalItemData.Prop_Grab, 2), new(TotalItemData.InfiniteLifeTime, minutes)]);
        // Slots of the first filling may stay as inactive children, so only active ones are
        // compared. Times under 60 minutes show minutes; from 60 on only whole hours count, so 90
        // gives 1h.
        Assert.Equal(["x2", time], area.Children.Cast<ShopItemSlot>().Where(slot => slot.Active).Select(slot => slot.Amount));
    }

    /// <summary>
    /// Stands for a store that is there but never answers: Start and Buy drop their callbacks, and
    /// Find knows no offer.
    /// </summary>
    sealed class SilentStore : IStore
    {
        public void Start(IReadOnlyList<StoreProduct> products, Func<StorePurchase, bool> deliver, Action<bool> answer) { }

        public StoreOffer? Find(string productId) => null;

        public void Buy(string productId, Action<PurchaseFailure> failed) { }
    }
}

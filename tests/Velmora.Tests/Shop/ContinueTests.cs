using Velmora.Game.Ads;
using Velmora.Game.Shop;
using static Velmora.Game.Data.ProductNameType;
using static Velmora.Tests.ShopGame;

namespace Velmora.Tests;

/// <summary>What is sold in the middle of a level.</summary>
public sealed class ContinueTests : IDisposable
{
    readonly LevelGame game = new(level: 36);

    StageDriver Driver => game.Driver;

    static ShopBuyItemPanel Offer => GameManager.UI.GetUIForm<ShopBuyItemPanel>()!;

    public void Dispose() => game.Dispose();

    [Fact]
    public void WhoLacksOneCoinBuysAHeapAndPlaysOnWithoutAnotherTap()
    {
        Driver.FillAdverts();
        game.Enter();
        SetCoins(899);
        Lose();
        Assert.True(Driver.Shows("No more space!"));
        Driver.Tap("Continue");
        Driver.Advance(1);
        Buy(Driver, GameManager.UI.GetUIForm<ShopMenuManager>()!.Bars.First(bar => bar.Product == Coins_1000).BuyButton);
        Assert.Equal((true, 999, 1), (game.IsPlaying, Player.CoinNum, LevelGame.Reports("IAP_Succeed")));

        Driver.Advance(2);
        Lose();
        Assert.Equal((1800, false), (Offer.Find<PriceButton>()!.Price, Offer.Find("Watch")!.Active));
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
        for (var i = 0; i < 4; i++)
        {
            Lose();
            var button = Offer.Find<PurchaseBanner>()!.BuyButton;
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
        Driver.Advance(0.3f);
        Assert.False(Driver.Shows("No more space!"));
        Driver.Tap(Vector2.Zero);
        Driver.Advance(0.3f);
        Assert.True(Driver.Shows("No more space!") && !game.IsPlaying);
    }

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
        Assert.Equal(shuffles == 0, IsOpen(nameof(ShopMenuManager)));
    }

    [Fact]
    public void AHardLevelOffersTheScarcestPropOnceAlsoPastTheLastDesignedLevel()
    {
        Player.IsRemoveAds = true;
        Player.NowLevel = Enumerable.Range(1901, 40).First(level => DTLevelUtil.GetLevelHard(Player.RealLevel(level)) == 1);
        Player.AddItemNum(TotalItemData.Prop_AddOneStep, 9);
        Player.UseItem(TotalItemData.Prop_Absorb, 2);
        Assert.Equal("HardLevelSupportPackMenu", LevelPacks.SupportForm);

        var wentOn = 0;
        GameManager.UI.ShowUIForm(LevelPacks.SupportForm!, form => form.SetHideCompleteAction(() => wentOn++));
        Driver.Advance(1);
        Driver.Tap("Buy");
        Answer(Driver, "Pay");
        Assert.Equal(0, wentOn);
        Collect(Driver);
        Assert.Equal((1, 4, null), (wentOn, Player.GetItemNum(TotalItemData.Prop_Absorb), LevelPacks.SupportForm));
    }

    static void SetCoins(int coins)
    {
        Player.UseItem(TotalItemData.Coin, Player.CoinNum);
        Player.AddItemNum(TotalItemData.Coin, coins);
    }

    void Lose()
    {
        for (var i = 0; i < 60 && game.IsPlaying; i++) game.Move(badly: true);
        Driver.AdvanceUntil(() => IsOpen(nameof(ShopBuyItemPanel)), 5, "the offer to continue");
        Driver.Advance(0.6f);
    }
}

/*
 * Plays one long session in which adverts become available step by step, once without a device
 * switch and once with each of two. Arrive moves the player to a level, requests adverts and gives
 * them time; after that come an interstitial following a win and a rewarded advert for the extra
 * slot. The steps build on each other, so the levels and screens can't change places.
 */
using Velmora.Game.Ads;
using Velmora.Game.Puzzle;
using Velmora.Game.Shop;

namespace Velmora.Tests;

/// <summary>A new player's levels 7 to 11, with the networks as they are in the window.</summary>
public class FirstAdvertsTests
{
    [Theory]
    [InlineData("", true)]
    [InlineData("LocalOpenKV", true)]
    [InlineData("IsCanLocalUseYandex", false)]
    public void AdvertsArriveLevelByLevelAndEscapeCutsNoneShort(string deviceSwitch, bool asksConsent)
    {
        using var game = new LevelGame(new StageOptions { Now = new(2026, 5, 4, 10, 0, 0), Seed = 1, Data = "" });
        var (driver, player, ads) = (game.Driver, GameManager.PlayerData, GameManager.Ads);
        if (deviceSwitch != "") driver.Stage.Settings.SetInt(deviceSwitch, 1);
        AdvertTheatre.Open();
        game.ReachMap();
        PlayerBehaviorModel.Instance.RecordHelpFirstGuide();
        player.AddItemNum(TotalItemData.Coin, 100_000);

        Arrive(7);
        // At level 7 neither may the adverts be ready nor the consent question be open.
        Assert.False(ads.IsInitComplete || GameManager.UI.HasUIForm(nameof(AdvertConsentPanel)));
        Arrive(8);
        Assert.Equal(asksConsent, GameManager.UI.HasUIForm(nameof(AdvertConsentPanel)));
        if (asksConsent) game.Press("ConsentYes");
        Arrive(9);
        // Level 9 brings the rewarded advert but not yet the banner, which follows at 10.
        Assert.Equal((true, false), (ads.CheckRewardedAdIsLoaded(), AdvertTheatre.Instance.HasBanner));
        Arrive(10);
        Assert.True(driver.Stage.Root.Find<BannerStrip>()!.IsOnScreen);

        driver.Advance(600); // who has just come is spared
        game.Enter();
        game.Win();
        driver.AdvanceUntil(() => ads.IsShowing, 15, "the first interstitial");
        driver.Advance(2);
        game.ReachWellDone();
        game.Press("Home");
        driver.AdvanceUntil(() => GameManager.UI.HasUIForm(nameof(RemoveAdsMenu)), 30, "the offer to remove adverts");
        driver.Advance(1);
        driver.Escape();
        game.ReachMap();

        player.NowLevel = 40;
        game.Enter();
        player.UseItem(TotalItemData.Prop_AddOneStep, player.GetItemNum(TotalItemData.Prop_AddOneStep));
        driver.Tap(game.Panel.Find<SlotBarView>()!.ExtraSlot);
        driver.AdvanceUntil(() => ads.IsShowing, 1, "the advert for the extra slot");
        // Escape is pressed every 0.15 seconds for at most 100 times, 15 seconds in all. That the
        // slot and one watched advert are there afterwards shows that the presses didn't cost the
        // reward.
        for (var presses = 0; presses < 100 && ads.IsShowing; presses++)
        {
            driver.Escape();
            driver.Advance(0.15f);
        }
        driver.Advance(2);
        Assert.Equal((true, 1, true), (game.Play.HasExtraSlot, player.TodayWatchRewardedAdTime, game.Panel.Interactable));
        Assert.False(GameManager.UI.IsHasFormInGroup(nameof(UIFormType.PopupUI)));
        Expect.NoErrors(driver);

        void Arrive(int level)
        {
            player.NowLevel = level;
            ads.RequestAds();
            driver.Advance(45);
        }
    }
}

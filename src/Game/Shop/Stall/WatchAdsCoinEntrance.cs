/*
 * Offers coins for a rewarded advert, either through a panel or by starting the advert at once. A
 * click that starts one also listens for the reward event; the handler then stops listening,
 * updates the caption, hides the entrance when no adverts are left, and pays.
 */
using Velmora.Game.Activities;

namespace Velmora.Game.Shop;

/// <summary>The way to coins for an advert. It is switched off: the map never shows it.</summary>
public sealed class WatchAdsCoinEntrance() : EntranceUIForm("Account.Coins", "TotalItemAtlas[Coin1]", Skin.Yellow)
{
    const string Placement = "DaliyWatchAds_Btn";

    public override bool IsOnMap => false;

    public override void OnButtonClick()
    {
        if (GameManager.PlayerData.IsShowWatchAdsPanel && GameManager.Ads.CheckRewardedAdIsLoaded())
        {
            GameManager.UI.ShowUIForm(nameof(WatchDaliyCoinAdsPanel));
            return;
        }
        if (!GameManager.Ads.TryRewardedAd(Placement)) return;
        CoinAdverts.Begin();
        GameManager.Event.Subscribe(RewardAdEarnedRewardEventArgs.EventId, OnAdvertEnded);
    }

    public override void OnRelease()
    {
        GameManager.Event.Unsubscribe(RewardAdEarnedRewardEventArgs.EventId, OnAdvertEnded);
        base.OnRelease();
    }

    void OnAdvertEnded(object? sender, GameEventArgs args)
    {
        // The event is not bound to one placement, so rewards that carry other user data are
        // passed over.
        if (args is not RewardAdEarnedRewardEventArgs { UserData: Placement }) return;
        GameManager.Event.Unsubscribe(RewardAdEarnedRewardEventArgs.EventId, OnAdvertEnded);
        ShowCaption(CoinAdverts.LeftText);
        if (!CoinAdverts.AreLeft) Active = false;
        CoinAdverts.Pay();
    }
}

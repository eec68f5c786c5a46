namespace Velmora.Game.Shop;

/// <summary>The way to coins for an advert. It is switched off: the map never shows it.</summary>
public sealed class WatchAdsCoinEntrance() : EntranceUIForm("TotalItemAtlas[Coin1]", Skin.Yellow)
{
    public override bool IsOnMap => false;

    public override void OnButtonClick()
    {
        if (GameManager.Ads.CheckRewardedAdIsLoaded()) GameManager.UI.ShowUIForm("WatchDaliyCoinAdsPanel");
        else GameManager.UI.ShowWeakHint("Common.Ad is still loading");
    }
}

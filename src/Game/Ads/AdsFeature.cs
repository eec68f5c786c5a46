/*
 * Hooks the adverts into the game's feature list: it registers the theatre's pictures and lists
 * the developer rows, which act on the same AdsComponent as the game does.
 */
using static Velmora.Game.UI.DeveloperTools;

namespace Velmora.Game.Ads;

/// <summary>Adverts: the theatre's pictures, and switches for trying every stack. The rest begins at <see cref="AdsComponent"/>.</summary>
sealed class AdsFeature : Feature
{
    /// <summary>
    /// The names given to the switches are the very settings keys that AdsCommon reads, so they
    /// must change together. LocalOpenKV, for instance, feeds IsUseKVGroup.
    /// </summary>
    public override DeveloperSection DeveloperRows => new("Adverts",
    [
        Switch("Native interstitial", "IsForceOpenNativeInterstitial"),
        Switch("Native rewarded", "IsForceOpenNativeReward"),
        Switch("KV", "LocalOpenKV"),
        Switch("Yandex", "IsCanLocalUseYandex", isOn => Log.Info($"IsCanLocalUseYandex = {isOn}")),
        new DeveloperButton("Clear Remove Ads State", ToggleAds) { IsLit = () => Player.IsRemoveAds },
        new DeveloperButton("KV test", () => GameManager.DataNode.SetData("IsOpenKVTest", true))
        {
            IsLit = () => GameManager.DataNode.GetData("IsOpenKVTest", false),
        },
        new DeveloperButton("Reload banner", GameManager.Ads.DestroyBannerAndReLoad),
        new DeveloperButton("Show rewarded", () => GameManager.Ads.ShowRewardedAd("Developer")),
        new DeveloperButton("Show interstitial", () => GameManager.Ads.ShowInterstitialAd(null)),
    ]);

    public override void AddPictures() => TheatreArt.Register();

    static void ToggleAds()
    {
        var ads = GameManager.Ads;
        ads.IsRemovePopupAds = !ads.IsRemovePopupAds;
        // Reads the new state. Once adverts are removed there is nothing to start; only their
        // return needs the two calls below.
        if (ads.IsRemovePopupAds) return;
        ads.ReInitAds();
        // ReInitAds does nothing without a manager, whereas RequestAds creates one if need be,
        // unless the start is still waiting for the remote settings.
        ads.RequestAds();
    }
}

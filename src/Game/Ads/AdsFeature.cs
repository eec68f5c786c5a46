using static Velmora.Game.UI.DeveloperTools;

namespace Velmora.Game.Ads;

/// <summary>Adverts.</summary>
sealed class AdsFeature : Feature
{
    public override DeveloperSection DeveloperRows => new("Adverts",
    [
        Switch("Native interstitial", "IsForceOpenNativeInterstitial"),
        Switch("Native rewarded", "IsForceOpenNativeReward"),
        Switch("KV", "LocalOpenKV"),
        Switch("Yandex", "IsCanLocalUseYandex", isOn => Log.Info($"IsCanLocalUseYandex = {isOn}")),
        new DeveloperButton("Clear Remove Ads State", ToggleAds) { IsLit = () => Player.IsRemoveAds },
        new DeveloperButton("KV test", () => GameManager.DataNode.SetData("IsOpenKVTest", true)) { IsLit = () => GameManager.DataNode.GetData("IsOpenKVTest", false) },
    ]);

    static void ToggleAds()
    {
        Player.IsRemoveAds = !Player.IsRemoveAds;
        if (Player.IsRemoveAds) return;
        GameManager.Ads.Init();
        GameManager.Ads.RequestAds();
    }
}

namespace Velmora.Game.Ads;

/// <summary>
/// The second stack: two networks take turns in long waterfalls. It asks no consent, knows no prices and has no native units.
/// </summary>
public sealed class AdsManager_YandexMyTargetMix : AdsManagerBase
{
    const int FirstLevel = 8;

    readonly string[] interstitialIds = MixedIds.Make(7100, "NNSNSNNSNNSNNSNNS");
    readonly string[] rewardedIds = MixedIds.Make(7200, "NNSNSNNSNNSNNSNNS");
    readonly string[] bannerIds = MixedIds.Make(7300, "NNSNNSNSNNSNNS");

    public override void Init()
    {
        if (IsInit || GameManager.PlayerData.NowLevel < FirstLevel) return;
        IsInit = IsInitComplete = true;
        SetChildDirectedTreatment(GameManager.PlayerData.KidMode);
        InitAllAdUnits();
    }

    public override void SetChildDirectedTreatment(bool open) => Outside.Adverts.Second.IsChildDirected = open;

    public override string[]? GetAdsId(AdsType type) => type switch
    {
        AdsType.Banner => bannerIds,
        AdsType.Interstitial => interstitialIds,
        AdsType.Reward => rewardedIds,
        _ => null,
    };

    protected override AdUnitBase? CreateUnit(AdsType slot) => slot switch
    {
        AdsType.Banner => new BannerAds_YandexMyTargetMix(),
        AdsType.Interstitial => new InterstitialAds_YandexMyTargetMix(),
        AdsType.Reward => new RewardAds_YandexMyTargetMix(),
        _ => null,
    };
}

/// <summary>An id tells its network: the second one's are names, the third one's are slots, which are numbers.</summary>
static class MixedIds
{
    const string NameMark = "R-M-";

    /// <param name="pattern">An N for each name, an S for each slot.</param>
    public static string[] Make(int series, string pattern) =>
        [.. pattern.Select((kind, place) => kind == 'N' ? $"velmora-{NameMark}{series + place}" : $"{series + place}")];

    public static bool IsName(string id) => id.Contains(NameMark, StringComparison.Ordinal);

    public static IAdvertNetwork NetworkOf(string id) => IsName(id) ? Outside.Adverts.Second : Outside.Adverts.Third;

    public static string LogNameOf(string id) => IsName(id) ? "Yandex" : "MyTarget";
}

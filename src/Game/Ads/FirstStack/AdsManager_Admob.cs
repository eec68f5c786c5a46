/*
 * Starts one advert network and chooses, by the switches in AdsCommon, which unit class and which
 * id serve each slot. Init passes through consent where that is needed, then StartNetwork creates
 * the units and starts the network. Network answers are queued and run by Update on the game's
 * thread, and the first requests wait for such an answer. CreateUnit and IdOf read overlapping
 * switches, so a new case usually has to be added to both.
 */
using System.Collections.Concurrent;

namespace Velmora.Game.Ads;

/// <summary>The first stack: one network behind the consent form, with native twins and, where switched on, price groups.</summary>
public sealed class AdsManager_Admob : AdsManagerBase
{
    /// <summary>
    /// Fetched while the manager is constructed, so a Stage must be current by then. Later
    /// callbacks use this field and needn't touch the Stage.
    /// </summary>
    readonly ConcurrentQueue<Action> callbacks = AdmobUtils.ConcurrentQueue;

    public override void Init()
    {
        // Leaves IsInit false when the level is too low, so a later call can still start the
        // adverts.
        if (IsInit || GameManager.PlayerData.NowLevel < AdsCommon.AdsInitLevel) return;
        // Set before consent is answered, so that a second call in the meantime doesn't start the
        // network twice.
        IsInit = true;
        SetChildDirectedTreatment(GameManager.PlayerData.KidMode);
        EngineUtility.InvokeSafely(AdvertConsent.IsNeeded ? () => AdvertConsent.Gather(StartNetwork) : StartNetwork);
    }

    public override void Update(float elapseSeconds, float realElapseSeconds)
    {
        // One callback a frame: five answers at once take five frames. It runs before the units'
        // own update, which then sees its result.
        if (callbacks.TryDequeue(out var callback)) EngineUtility.InvokeSafely(callback);
        base.Update(elapseSeconds, realElapseSeconds);
    }

    public override void SetChildDirectedTreatment(bool open) => Outside.Adverts.First.IsChildDirected = open;

    public override string[] GetAdsId(AdsType type) => [IdOf(type)];

    /// <summary>
    /// Order decides: the native replacement wins over price groups. Null means that the slot has
    /// no unit.
    /// </summary>
    protected override AdUnitBase? CreateUnit(AdsType slot) => slot switch
    {
        AdsType.Banner => new BannerAds_Admob(),
        AdsType.Interstitial when AdsCommon.IsInterstitialChangeNative => new Interstitial_NativeAds_AdMob(),
        AdsType.Interstitial => AdsCommon.IsUseKVGroup ? new InterstitialAdsGroup_AdMob() : new InterstitialAds_AdMob(),
        AdsType.Reward when AdsCommon.IsRewardChangeNative => new Reward_NativeAds_AdMob(),
        AdsType.Reward => AdsCommon.IsUseKVGroup ? new RewardAdsGroup_Admob() : new RewardAds_Admob(),
        AdsType.NativeInterstitial when AdsCommon.IsOpenNativeInterstitialAds => new Interstitial_NativeAds_AdMob(),
        AdsType.NativeReward when AdsCommon.IsOpenNativeRewardAds => new Reward_NativeAds_AdMob(),
        _ => null,
    };

    /// <summary>
    /// The first match wins: poster, then light, then targeted or ordinary. For the native slots a
    /// remote id that is null or empty gives way to the built-in one.
    /// </summary>
    static string IdOf(AdsType type) => type switch
    {
        AdsType.Banner => AdsCommon.IsUseKVAds && !AdsCommon.IsLowPerformanceMachine ? "velmora/banner-targeted" : "velmora/banner",
        AdsType.Interstitial when AdsCommon.IsInterstitialChangeNative => "velmora/interstitial-as-poster",
        AdsType.Interstitial when GameManager.Ads.CheckIsUseLowInterstitial() => "velmora/interstitial-light",
        AdsType.Interstitial => AdsCommon.IsUseKVAds ? "velmora/interstitial-targeted" : "velmora/interstitial",
        AdsType.Reward when AdsCommon.IsRewardChangeNative => "velmora/rewarded-as-poster",
        AdsType.Reward when GameManager.Ads.CheckIsUseLowRV() => "velmora/rewarded-light",
        AdsType.Reward => AdsCommon.IsUseKVAds ? "velmora/rewarded-targeted" : "velmora/rewarded",
        AdsType.NativeInterstitial => AdsCommon.RemoteNativeInterstitialAdId is { Length: > 0 } id ? id : "velmora/interstitial-poster",
        _ => AdsCommon.RemoteNativeRewardAdId is { Length: > 0 } id ? id : "velmora/rewarded-poster",
    };

    void StartNetwork()
    {
        InitAllAdUnits();
        // The answer may come on another thread, so it only queues the work; IsInitComplete turns
        // true in a later Update.
        Outside.Adverts.First.Start(() => callbacks.Enqueue(() =>
        {
            IsInitComplete = true;
            RequestAds();
        }));
    }
}

/// <summary>The first network's answers on their way to the game's thread; the manager takes one a frame.</summary>
sealed class AdmobUtils
{
    readonly ConcurrentQueue<Action> queue = new();

    /// <summary>To be fetched on the game's thread; then any thread may add to it.</summary>
    public static ConcurrentQueue<Action> ConcurrentQueue => Stage.Current.Single<AdmobUtils>().queue;
}

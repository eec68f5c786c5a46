namespace Velmora.Game.Ads;

/// <summary>A stack of networks, as the advert service uses it.</summary>
public interface IAdsManager
{
    /// <summary>Writing true drops the interstitial and banner units.</summary>
    bool IsRemovePopupAds { get; set; }

    /// <summary>The network is ready and loads may start.</summary>
    bool IsInitComplete { get; set; }

    void DestroyBannerAndReLoad();

    /// <summary>Starts the network once the player's level allows it.</summary>
    void Init();

    void Update(float elapseSeconds, float realElapseSeconds);

    /// <summary>Queues the first load of each kind that is due; from then on its unit looks after itself.</summary>
    void RequestAds();

    bool CheckInterstitialAdIsLoaded();

    bool CheckRewardedAdIsLoaded();

    void ShowBanner();

    void HideBanner();

    bool ShowInterstitial();

    bool ShowRewardedAd(string rewardType);

    void SetChildDirectedTreatment(bool open);

    int GetBannerAdsHeight();

    /// <summary>New interstitial and banner units, which load at the next <see cref="RequestAds"/>.</summary>
    void ReInitAds();
}

/// <summary>The manager's slots, one for each kind of advert.</summary>
public enum AdsType
{
    Banner = AdvertKind.Banner,
    Interstitial = AdvertKind.Interstitial,
    Reward = AdvertKind.Rewarded,
    NativeInterstitial = AdvertKind.NativeInterstitial,
    NativeReward = AdvertKind.NativeRewarded,
}

/// <summary>Something that waits in a queue.</summary>
public readonly record struct AdsEvent(Action Action, float DelayTime);

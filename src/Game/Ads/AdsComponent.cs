using System.Collections;
using static Velmora.Game.Frame.Constant.RemoteConfig;

namespace Velmora.Game.Ads;

/// <summary>
/// The one door to adverts. It owns a manager, chosen once a run, whose units load by themselves; the service adds what features
/// rely on: level gates, the day's cap, the timed shows and the banner's hide requests. What plays is in <see cref="AdvertTheatre"/>.
/// </summary>
public sealed partial class AdsComponent : FrameworkComponent
{
    const float LongestWaitForSettings = 5;

    readonly List<string> hideBannerRequests = [];
    bool isIniting;
    double recordInitTime;

    public bool IsInitComplete => Manager is { IsInitComplete: true };

    /// <summary>No advert can start before the player has answered, and the question is only put on the map.</summary>
    public bool AwaitsConsent { get; internal set; }

    public bool IsRequestingInterstitialAd { get; set; }

    public bool IsRequestingRewardAd { get; set; }

    public bool IsRequestingBannerAd { get; set; }

    public bool IsRequestingAd => IsRequestingInterstitialAd || IsRequestingRewardAd || IsRequestingBannerAd;

    /// <summary>Interstitials and the banner were bought off; rewarded adverts go on.</summary>
    public bool IsRemovePopupAds
    {
        get => Player.IsRemoveAds;
        set
        {
            Player.IsRemoveAds = value;
            Manager?.IsRemovePopupAds = value;
        }
    }

    public bool IsBannerAdInHideStatus => hideBannerRequests.Count > 0;

    /// <summary>In canvas units; 0 without a banner.</summary>
    public int BannerAdsHeight => Manager?.GetBannerAdsHeight() ?? 0;

    /// <summary>The settings have to offer <see cref="AskConsentAgain"/>.</summary>
    public bool IsPrivacyOptionsRequired => Outside.Adverts.Consent.IsOptionsRequired;

    internal AdsManagerBase? Manager { get; private set; }

    static PlayerDataComponent Player => GameManager.PlayerData;

    static FirebaseComponent Firebase => GameManager.Firebase;

    /// <summary>Gives the remote settings a moment to come, because they choose the manager.</summary>
    public void Init()
    {
        if (IsInitComplete || isIniting) return;
        if (recordInitTime == 0) recordInitTime = Stage.Current.Clock.UnscaledTime;
        isIniting = true;
        Run(WaitForSettings());
    }

    /// <summary>At every arrival on the map: starts whatever the player's level allows by now.</summary>
    public void RequestAds()
    {
        if (isIniting) return;
        Manager ??= AdsCommon.IsAdsUseAdmob ? new AdsManager_Admob() : new AdsManager_YandexMyTargetMix();
        Manager.Init();
        Manager.RequestAds();
    }

    /// <summary>Hides the banner until <see cref="ShowBanner"/> is called with the same name.</summary>
    public void HideBanner(string? requestName)
    {
        if (!string.IsNullOrEmpty(requestName) && !hideBannerRequests.Contains(requestName)) hideBannerRequests.Add(requestName);
        Manager?.HideBanner();
    }

    /// <summary>The banner returns when the last who hid it has let go.</summary>
    public void ShowBanner(string? requestName, bool clearAllRequests = false)
    {
        if (clearAllRequests) hideBannerRequests.Clear();
        else if (requestName != null) hideBannerRequests.Remove(requestName);
        if (!IsBannerAdInHideStatus) Manager?.ShowBanner();
    }

    public bool CheckIsUseLowInterstitial() => IsOnForSpecialDevice(Is_Use_Special_Device_Strage_Use_Low_Interstitial);

    public bool CheckIsUseLowRV() => IsOnForSpecialDevice(Is_Use_Special_Device_Strage_Use_Low_RV);

    public void SetChildDirectedTreatment(bool open) => Manager?.SetChildDirectedTreatment(open);

    public void DestroyBannerAndReLoad() => Manager?.DestroyBannerAndReLoad();

    public void ReInitAds() => Manager?.ReInitAds();

    /// <summary>Forgets the player's answer and shows the consent form again.</summary>
    public void AskConsentAgain(Action? dismissed = null) => AdvertConsent.AskAgain(dismissed);

    public override void Update(float elapseSeconds, float realElapseSeconds)
    {
        Manager?.Update(elapseSeconds, realElapseSeconds);
        delayed.Update(elapseSeconds);
    }

    static bool IsOnForSpecialDevice(string key) => SystemInfoManager.CheckIsSpecialDevice() && Firebase.GetBool(key, false);

    IEnumerator WaitForSettings()
    {
        for (var left = LongestWaitForSettings; !Firebase.IsFetchRemoteConfig && left > 0; left -= Stage.Current.Clock.DeltaTime)
            yield return null;
        isIniting = false;
        RequestAds();
    }
}

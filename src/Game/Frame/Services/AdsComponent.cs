namespace Velmora.Game;

/// <summary>Adverts. There are none to show yet.</summary>
public sealed partial class AdsComponent : FrameworkComponent
{
    public bool IsInitComplete { get; private set; }

    public bool IsRequestingAd => false;

    public void Init() => IsInitComplete = true;

    public void RequestAds() { }

    public bool IsBannerAdInHideStatus => false;

    public bool CheckRewardedAdIsLoaded() => false;

    /// <summary>False when there is none; nothing follows then.</summary>
    public bool ShowRewardedAd(string placement) => false;

    /// <summary>Goes on after the advert, or at once where there is none.</summary>
    public bool ShowInterstitialAd(Action finishAction)
    {
        finishAction();
        return false;
    }

    public void ShowBanner(string? requestName, bool clearAllRequests) { }
}

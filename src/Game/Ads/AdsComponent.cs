namespace Velmora.Game.Ads;

/// <summary>Keeps one rewarded advert ready. Where nobody advertises there never is one.</summary>
public sealed partial class AdsComponent : FrameworkComponent
{
    const string CoolDownEnd = "RewardAdColdingTime";

    IAdvert? rewarded;

    public bool IsInitComplete { get; private set; }

    public bool IsRequestingAd { get; private set; }

    public bool IsBannerAdInHideStatus => false;

    public void Init() => Outside.Adverts.Start(() => IsInitComplete = true);

    public void RequestAds()
    {
        if (IsRequestingAd || rewarded != null) return;
        IsRequestingAd = true;
        Outside.Adverts.Load(AdvertKind.Rewarded, "", advert =>
        {
            IsRequestingAd = false;
            rewarded = advert;
            if (advert != null) GameManager.Event.Fire(this, RewardAdLoadCompleteEventArgs.Create());
        });
    }

    public bool CheckRewardedAdIsLoaded() =>
        rewarded != null && GameManager.PlayerData.TodayWatchRewardedAdTime < GameManager.Firebase.GetLong(Constant.RemoteConfig.RV_Times_Total, 99);

    /// <summary>Its end is told with the placement, and whether the reward was earned. False when there is none; nothing follows then.</summary>
    public bool ShowRewardedAd(string placement)
    {
        if (!CheckRewardedAdIsLoaded()) return false;
        var advert = rewarded!;
        var isEarned = false;
        rewarded = null;
        GameManager.PlayerData.TodayWatchRewardedAdTime++;
        advert.Show(moment =>
        {
            isEarned |= moment == AdvertMoment.Rewarded;
            if (moment is not (AdvertMoment.Closed or AdvertMoment.Failed)) return;
            advert.Dispose();
            GameManager.Event.Fire(this, RewardAdEarnedRewardEventArgs.Create(isEarned, placement));
            RequestAds();
        });
        return true;
    }

    /// <summary>After some offers the next one waits a while.</summary>
    public bool CheckRewardAdCanShow() =>
        Stage.Current.Settings.GetString(CoolDownEnd, "") is var end && (end == "" || (StoredDate.TryRead(end, out var date) && Stage.Current.Clock.Now > date));

    public void SetRewardAdColdingTime()
    {
        var minutes = GameManager.Firebase.GetLong(Constant.RemoteConfig.Level_RV_CD, 0);
        if (minutes >= 1) Stage.Current.Settings.SetString(CoolDownEnd, StoredDate.Write(Stage.Current.Clock.Now.AddMinutes(minutes)));
    }

    /// <summary>Goes on after the advert, or at once where there is none.</summary>
    public bool ShowInterstitialAd(Action finishAction)
    {
        finishAction();
        return false;
    }

    public void ShowBanner(string? requestName, bool clearAllRequests) { }
}

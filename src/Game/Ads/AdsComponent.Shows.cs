using System.Globalization;
using static Velmora.Game.Frame.Constant.RemoteConfig;

namespace Velmora.Game.Ads;

// A show in game time: the curtain falls, the advert starts, it is counted, the curtain rises.
// While the advert plays, that time stands still.
partial class AdsComponent
{
    /// <summary>From the end of a rewarded advert to its event.</summary>
    internal const float RewardDelay = 0.4f;

    const float ShowDelay = 0.5f, CountDelay = 0.4f, CoverSeconds = 1.5f;
    const int InterstitialsBeforeRemoveOffer = 5;
    const double SecondsOfGraceAtStart = 300;

    const string CoolDownEnd = "RewardAdColdingTime", CoolDownFormat = "MM/dd/yyyy HH:mm:ss";

    /// <summary>After so many interstitials the attribution hears of one.</summary>
    static readonly int[] AttributedInterstitials = [80, 85, 90, 95, 100];

    // not the task service's: entering a level drops those
    readonly DelayTriggerTasks delayed = new();

    /// <summary>From an accepted request until the curtain rises. Further requests are refused meanwhile.</summary>
    public bool IsShowing { get; private set; }

    public bool CheckRewardedAdIsLoaded() =>
        Manager?.CheckRewardedAdIsLoaded() == true && Player.TodayWatchRewardedAdTime < Firebase.GetLong(RV_Times_Total, 99);

    public bool CheckInterstitialAdIsLoaded() => Manager?.CheckInterstitialAdIsLoaded() == true;

    /// <summary>True: exactly one <see cref="RewardAdEarnedRewardEventArgs"/> with this placement follows. False: nothing does.</summary>
    public bool ShowRewardedAd(string placement)
    {
        if (IsShowing || !CheckRewardedAdIsLoaded()) return false;
        BehindCurtain(() =>
        {
            if (Manager!.ShowRewardedAd(placement)) delayed.Add(CountDelay, CountRewardedAd, false);
            else Reward(this, placement, RewardDelay);
        }, null);
        return true;
    }

    /// <summary>For a button: its advert may have expired since it was offered, and then the player is told so.</summary>
    public bool TryRewardedAd(string placement)
    {
        if (ShowRewardedAd(placement)) return true;
        if (!IsShowing) GameManager.UI.ShowWeakHint("Common.Ad is still loading");
        return false;
    }

    /// <summary>Goes on after the advert, or at once where there is none.</summary>
    public bool ShowInterstitialAd(Action? finishAction)
    {
        var isDue = Player.NowLevel > AdsCommon.InterstitialNeedLevel;
        if (isDue && !IsRemovePopupAds) RecordInterstitialMoment();
        if (!isDue || IsShowing || !CheckInterstitialAdIsLoaded())
        {
            EngineUtility.InvokeSafely(finishAction);
            return false;
        }
        BehindCurtain(() =>
        {
            if (Manager!.ShowInterstitial()) delayed.Add(CountDelay, CountInterstitial, false);
        }, finishAction);
        return true;
    }

    /// <summary>At once, or after the advert that is showing: behind its closed curtain nobody would see it.</summary>
    public void ShowInSight(Action show, Node owner)
    {
        if (IsShowing) Tween.Delay(0.05f, () => ShowInSight(show, owner), owner);
        else show();
    }

    /// <summary>After some offers the next one waits a while.</summary>
    public bool CheckRewardAdCanShow()
    {
        var end = Stage.Current.Settings.GetString(CoolDownEnd);
        return end == "" || (StoredDate.TryRead(end, out var date) && Dates.Now > date);
    }

    public void SetRewardAdColdingTime()
    {
        var minutes = Firebase.GetLong(Level_RV_CD, 0);
        if (minutes < 1) return;
        var end = Dates.Now.AddMinutes(minutes);
        Stage.Current.Settings.SetString(CoolDownEnd, end.ToString(CoolDownFormat, CultureInfo.InvariantCulture));
        GameManager.Task.AddSaveDataTask();
    }

    /// <summary>Ends a rewarded request. However the advert went, the player gets what they asked for.</summary>
    internal void Reward(object sender, object? placement, float delay)
    {
        if (placement == null) return;
        if (delay > 0) delayed.Add(delay, Fire, false);
        else Fire();

        void Fire() => GameManager.Event.Fire(sender, RewardAdEarnedRewardEventArgs.Create(true, placement));
    }

    void BehindCurtain(Action show, Action? finishAction)
    {
        IsShowing = true;
        GameManager.UI.ShowUIForm(nameof(AdsCanvasPanel));
        delayed.Add(ShowDelay, show, false);
        delayed.Add(CoverSeconds, () =>
        {
            EngineUtility.InvokeSafely(finishAction);
            IsShowing = false;
            GameManager.UI.HideUIForm(nameof(AdsCanvasPanel));
        }, false);
    }

    void CountRewardedAd()
    {
        Player.TodayWatchRewardedAdTime++;
        Firebase.RecordMessageByEvent("Reward_Ads_Show");
        GameManager.Event.Fire(this, CommonEventArgs.Create(CommonEventType.RewardAdsShownEvent));
    }

    static void CountInterstitial()
    {
        Firebase.RecordMessageByEvent("Show_Interstitial");
        Player.WatchInterstitialAdTimeToday++;
        Player.AFShowInterstitial++;
        if (AttributedInterstitials.Contains(Player.AFShowInterstitial)) GameManager.AppsFlyer.SendShowInterstitialEvent();

        var isOfferDue = !Player.LifeTimeEverShowedNoAdsPanel || Player.WatchInterstitialAdTimeToday == InterstitialsBeforeRemoveOffer;
        if (isOfferDue && !Player.TodayEverShowedNoAdsPanel) Player.ShowRemoveAdsMenuWhenBackToMap = true;
    }

    void RecordInterstitialMoment()
    {
        var isStarting = !IsInitComplete && Stage.Current.Clock.UnscaledTime - recordInitTime <= SecondsOfGraceAtStart;
        if (!isStarting && !CheckInterstitialAdIsLoaded())
        {
            Firebase.RecordMessageByEvent("AdInterShowFail", ("key", "total"));
            Firebase.RecordMessageByEvent("AdInterShowFail", ("key", Outside.Network.IsReachable ? "NoFill" : "NoNet"));
        }
        Firebase.Should_show_Int();
    }
}

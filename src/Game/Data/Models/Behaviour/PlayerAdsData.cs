/*
 * Stores the advert counters and flags that PlayerBehaviorModel reads and records. The new day
 * hook refills the daily allowance and clears the day's counts, while the lifetime count and flags
 * stay.
 */
using System.Text.Json.Serialization;

namespace Velmora.Game.Data;

public sealed class PlayerAdsData : PlayerDataBase
{
    const int DailyAds = 5;

    public bool IsWatchAdsDouble = true;

    /// <summary>Daily watch-and-win adverts left.</summary>
    public int WatchDaliyAdsCountByDay = DailyAds;

    public int WatchInterstitialAdTimeToday;
    public bool TodayEverShowedNoAdsPanel;
    public int WatchInterstitialAdTime;
    public bool IsShowWatchAdsPanel = true;
    public bool LifeTimeEverShowedNoAdsPanel;
    public int TodayWatchRewardedAdTime;
    public int TodayWatchPropsAdTime;
    public int TodayWatchContinueAdTime;

    /// <summary>
    /// Left out of the saved JSON, so it is false again after a restart.
    /// </summary>
    [JsonIgnore] public bool ShowRemoveAdsMenuWhenBackToMap;

    public override void IsRefreshDataByNewDay()
    {
        IsWatchAdsDouble = true;
        WatchDaliyAdsCountByDay = DailyAds;
        TodayEverShowedNoAdsPanel = false;
        // WatchInterstitialAdTime, without Today, is the running total and must not join this
        // line.
        WatchInterstitialAdTimeToday = TodayWatchRewardedAdTime = TodayWatchPropsAdTime = TodayWatchContinueAdTime = 0;
    }
}

/// <summary>The free first use of the watch-an-advert button in levels.</summary>
public sealed class DaliyWatchAdsData : PlayerDataBase
{
    /// <summary>
    /// No hook here sets it back, so the guide stays done once RecordShowWatchAdsGuide has cleared
    /// it.
    /// </summary>
    public bool NeedShowWatchAdsGuide = true;
}

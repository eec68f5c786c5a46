/*
 * Answers what adverts and gifts the player may still see today and records what was used. The
 * values lie in AdsData, DaliyWatchAdsData and DaliyGiftData. Some methods take the new total from
 * the caller and others add or subtract one themselves, so check which kind it is before calling.
 */
namespace Velmora.Game.Data;

// adverts, and the gifts of the day
partial class PlayerBehaviorModel
{
    public bool IsWatchAdsDoubleByToday() => Data.AdsData.IsWatchAdsDouble;
    /// <summary>
    /// Can only switch the doubling off. The new day hook of PlayerAdsData switches it on again.
    /// </summary>
    public void RecordWatchAdsDoubleByToday() => Store(ref Data.AdsData.IsWatchAdsDouble, false);

    public int WatchDaliyAdsCountByDay() => Data.AdsData.WatchDaliyAdsCountByDay;
    public bool IsCanDaliyWatchAds() => Data.AdsData.WatchDaliyAdsCountByDay > 0;
    /// <summary>
    /// Subtracts without a lower limit, so ask IsCanDaliyWatchAds first. From 5, the fifth call
    /// reaches 0 and that check turns false.
    /// </summary>
    public void RecordDaliyWatchAdsByToday() => Store(ref Data.AdsData.WatchDaliyAdsCountByDay, Data.AdsData.WatchDaliyAdsCountByDay - 1);

    public bool IsShowWatchAdsPanel() => Data.AdsData.IsShowWatchAdsPanel;
    public void RecordIsShowWatchAdsPanel(bool value) => Store(ref Data.AdsData.IsShowWatchAdsPanel, value);

    public int WatchInterstitialAdTime() => Data.AdsData.WatchInterstitialAdTime;
    public void RecordWatchInterstitialAdTime(int value) => Store(ref Data.AdsData.WatchInterstitialAdTime, value);

    public int WatchInterstitialAdTimeToday() => Data.AdsData.WatchInterstitialAdTimeToday;
    public void RecordWatchInterstitialAdTimeToday(int value) => Store(ref Data.AdsData.WatchInterstitialAdTimeToday, value);

    public bool TodayEverShowedNoAdsPanel() => Data.AdsData.TodayEverShowedNoAdsPanel;
    public void RecordTodayEverShowedNoAdsPanel(bool value) => Store(ref Data.AdsData.TodayEverShowedNoAdsPanel, value);

    /// <summary>
    /// Kept apart from the flag for today, so recording one doesn't set the other.
    /// </summary>
    public bool LifeTimeEverShowedNoAdsPanel() => Data.AdsData.LifeTimeEverShowedNoAdsPanel;
    public void RecordEverShowedNoAdsPanel(bool value) => Store(ref Data.AdsData.LifeTimeEverShowedNoAdsPanel, value);

    /// <summary>
    /// Adds the one itself, unlike the interstitial counters above, which expect the finished
    /// total.
    /// </summary>
    public void RecordShowRewardedAds() => Store(ref Data.AdsData.TodayWatchRewardedAdTime, Data.AdsData.TodayWatchRewardedAdTime + 1);
    public void RecordShowPropsRewardedAds() => Store(ref Data.AdsData.TodayWatchPropsAdTime, Data.AdsData.TodayWatchPropsAdTime + 1);
    public void RecordShowContinueRewardedAds() =>
        Store(ref Data.AdsData.TodayWatchContinueAdTime, Data.AdsData.TodayWatchContinueAdTime + 1);

    public void RecordShowWatchAdsGuide() => Store(ref Data.DaliyWatchAdsData.NeedShowWatchAdsGuide, false);

    public bool IsShowDaliyGiftByToday() => Data.DaliyGiftData.IsShowDaliyGiftBtn;
    public void RecordShowDaliyGiftByToday()
    {
        // Set before Store is called, so that both flags already agree when it runs.
        Data.DaliyGiftData.IsLockDaliyGift = true;
        Store(ref Data.DaliyGiftData.IsShowDaliyGiftBtn, false);
    }

    /// <summary>Answers the lock, and locks it from now on.</summary>
    public bool IsLockDaliyGift() => !Change(ref Data.DaliyGiftData.IsLockDaliyGift, true);

    public bool NeedShowLoginGiftByToday() => Data.DaliyGiftData.NeedShowLoginGiftBtn;
    public void RecordShowLoginGiftByToday() => Store(ref Data.DaliyGiftData.NeedShowLoginGiftBtn, false);
}

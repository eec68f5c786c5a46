/*
 * Gives the rest of the game one place to ask for and change the player's counters, flags and
 * times, while keeping no state of its own here. Most members hand the call to
 * PlayerBehaviorModel; the others use AdsModel, CommonModel, two separate keys in the settings
 * store or a data table. Some getters read a field straight from a model's Data, whereas writes
 * usually go through a model method. Setters need care: most pass the assigned value on, but a few
 * call a method that takes no value.
 */
namespace Velmora.Game.Data;

// what is counted by day and by version, and what depends on it: adverts, offers, gifts, the wheel
partial class PlayerDataComponent
{
    /// <summary>
    /// Looked up again on each use rather than held in a field, because ModelUtil.ForgetModels
    /// drops the models and a held one would then be out of date.
    /// </summary>
    static PlayerBehaviorModel Behavior => PlayerBehaviorModel.Instance;

    /// <summary>Not kept beyond this run of the game.</summary>
    public bool WinLastGame { get => Behavior.GetIfWinLastGame(); set => Behavior.RecordWinLastGame(value); }

    public void RecordPlayerLevelWinBehavior() => Behavior.RecordTodayWinCount();

    public bool IsShowRateByLevel(int level, bool isSave) => Behavior.IsShowRatePanelByLevel(level, isSave);

    public bool IsShowRateByWinCount(bool isSave) => Behavior.IsShowRatePanelByTodayFiveWin(isSave);

    public bool IsShowRateByUnlockBG(bool isSave) => Behavior.IsShowRatePanelByBg(isSave);

    public bool IsEffectiveDisplayRate() => Behavior.Data.RateData.IfHaveEffectiveRate;

    public void RecordUnlockBG(int nowLevel) => Behavior.RecordUnlockBg(nowLevel);

    public void RecordEffectiveRate() => Behavior.RecordEffectiveDisplay();

    public void RecordPlayerLevelWinByDaliy_Rate(int nowLevel) => Behavior.RecordWinByDaliy_Rate(nowLevel);

    /// <summary>
    /// Takes the number straight from the record, without a method of the model in between.
    /// </summary>
    public int GetGameToMapCountByDay() => Behavior.Data.LevelData.GameToMapCountByDay;

    /// <summary>
    /// True only while the count is exactly 1; both 0 and 2 give false. The answer therefore
    /// depends on whether it is asked before or after the return to the map is recorded.
    /// </summary>
    public bool IsFirstGameToMapByDay() => GetGameToMapCountByDay() == 1;

    public void RecordGameToMapCountByDay() => Behavior.RecordGameToMapCount();

    /// <summary>
    /// The getter reads the field, but a change must go through AdsModel's method, because
    /// assigning the field alone wouldn't ask for the record to be written.
    /// </summary>
    public bool IsRemoveAds { get => AdsModel.Instance.Data.IsRemoveAds; set => AdsModel.Instance.SetRemoveAds(value); }

    public bool IsUseMytarget { get => AdsModel.Instance.Data.IsUseMytarget; set => AdsModel.Instance.SetUseMytarget(value); }

    public bool IsWatchAdsDoubleByToday => Behavior.IsWatchAdsDoubleByToday();

    public void RecordWatchAdsDoubleByToday() => Behavior.RecordWatchAdsDoubleByToday();

    public int DaliyWatchAdsCountByToday => Behavior.WatchDaliyAdsCountByDay();

    public bool IsCanDaliyWatchAds => Behavior.IsCanDaliyWatchAds();

    public void RecordDaliyWatchAdsByToday() => Behavior.RecordDaliyWatchAdsByToday();

    public bool IsShowWatchAdsPanel => Behavior.IsShowWatchAdsPanel();

    /// <summary>
    /// The model's method takes a flag, and this wrapper passes false each time, so callers can't
    /// set it back to true from here.
    /// </summary>
    public void RecordIsShowWatchAdsPanel() => Behavior.RecordIsShowWatchAdsPanel(false);

    public bool TodayEverShowedNoAdsPanel
    {
        get => Behavior.TodayEverShowedNoAdsPanel();
        set => Behavior.RecordTodayEverShowedNoAdsPanel(value);
    }

    public bool LifeTimeEverShowedNoAdsPanel
    {
        get => Behavior.LifeTimeEverShowedNoAdsPanel();
        set => Behavior.RecordEverShowedNoAdsPanel(value);
    }

    /// <summary>
    /// Today's number and the all-time one below have separate model methods, and nothing in this
    /// class carries a change from one to the other.
    /// </summary>
    public int WatchInterstitialAdTimeToday
    {
        get => Behavior.WatchInterstitialAdTimeToday();
        set => Behavior.RecordWatchInterstitialAdTimeToday(value);
    }

    public int WatchInterstitialAdTime { get => Behavior.WatchInterstitialAdTime(); set => Behavior.RecordWatchInterstitialAdTime(value); }

    /// <summary>Not kept beyond this run of the game.</summary>
    public bool ShowRemoveAdsMenuWhenBackToMap
    {
        get => Behavior.Data.AdsData.ShowRemoveAdsMenuWhenBackToMap;
        // Assigned directly to the field, so this line asks for no write of the record.
        set => Behavior.Data.AdsData.ShowRemoveAdsMenuWhenBackToMap = value;
    }

    /// <summary>Writing it adds one, whatever the value.</summary>
    public int TodayWatchRewardedAdTime { get => Behavior.Data.AdsData.TodayWatchRewardedAdTime; set => Behavior.RecordShowRewardedAds(); }

    /// <summary>Writing it adds one, whatever the value.</summary>
    public int TodayWatchPropsAdTime { get => Behavior.Data.AdsData.TodayWatchPropsAdTime; set => Behavior.RecordShowPropsRewardedAds(); }

    /// <summary>Writing it adds one, whatever the value.</summary>
    public int TodayWatchContinueAdTime
    {
        get => Behavior.Data.AdsData.TodayWatchContinueAdTime;
        // The assigned value is dropped: writing 0 makes the same call as writing 5, so this can't
        // be used as a reset.
        set => Behavior.RecordShowContinueRewardedAds();
    }

    public bool NeedShowDaliyWatchAdsGuide => Behavior.Data.DaliyWatchAdsData.NeedShowWatchAdsGuide;

    public void RecordShowDaliyWatchAdsGuide() => Behavior.RecordShowWatchAdsGuide();

    /// <summary>For the attribution of installs.</summary>
    public int AFPassLevel { get => Stage.Current.Settings.GetInt("AF_PassLevel_1", 0); set => SetCount("AF_PassLevel_1", value); }

    /// <summary>
    /// Lives under its own key in the settings store, outside the models' records, and reads as 0
    /// until it is first written. Getter and setter must use the same key; changing it would start
    /// the count again from 0.
    /// </summary>
    public int AFShowInterstitial
    {
        get => Stage.Current.Settings.GetInt("AF_ShowInterstitial_1", 0);
        set => SetCount("AF_ShowInterstitial_1", value);
    }

    public string OnePlusOnePackType { get => Common.OnePlusOnePackType; set => CommonModel.Instance.SetOnePlusOnePackType(value); }

    /// <summary>
    /// Reads come from Common, while a write goes through CommonModel's method.
    /// </summary>
    public int OnePlusTwoPackGetRewardTime
    {
        get => Common.OnePlusTwoPackGetRewardTime;
        set => CommonModel.Instance.SetOnePlusTwoPackGetRewardTime(value);
    }

    public int ChainPackStage { get => Common.ChainPackStage; set => CommonModel.Instance.SetChainPackStage(value); }

    public int GetTodayActivityPackShowTimes() => Behavior.GetTodayActivityPackShowTimes();

    public void RecordTodayActivityPackShowTimes(int value) => Behavior.RecordTodayActivityPackShowTimes(value);

    public bool GetEverBoughtSpecialOfferPack() => Behavior.GetEverBoughtSpecialOfferPack();

    public void RecordEverBoughtSpecialOfferPack(bool value) => Behavior.RecordEverBoughtSpecialOfferPack(value);

    public bool GetEverFocusedOnEventBGItemInChangeImagePanel() => Behavior.GetEverFocusedOnEventBGItemInChangeImagePanel();

    public void RecordEverFocusedOnEventBGItemInChangeImagePanel(bool value) =>
        Behavior.RecordEverFocusedOnEventBGItemInChangeImagePanel(value);

    public bool GetEverFocusedOnFirstTileItemInChangeImagePanel() => Behavior.GetEverFocusedOnFirstTileItemInChangeImagePanel();

    public void RecordEverFocusedOnFirstTileItemInChangeImagePanel(bool value) =>
        Behavior.RecordEverFocusedOnFirstTileItemInChangeImagePanel(value);

    public bool IsShowDaliyGiftByToday() => Behavior.IsShowDaliyGiftByToday();

    public void RecordShowDaliyGiftByToday() => Behavior.RecordShowDaliyGiftByToday();

    public bool IsLockDaliyGift() => Behavior.IsLockDaliyGift();

    public bool NeedShowLoginGiftByToday() => Behavior.NeedShowLoginGiftByToday();

    public void RecordShowLoginGiftByToday() => Behavior.RecordShowLoginGiftByToday();

    /// <summary>
    /// Unlike the rewarded advert counters above, the spin counters pass the assigned value on. A
    /// caller therefore supplies the new total: with 2 stored, adding one through the property
    /// hands 3 to the model.
    /// </summary>
    public int NormalTurntableCoinSpinTime
    {
        get => Behavior.GetTurntableNormalCoinSpinTime();
        set => Behavior.RecordTurntableNormalCoinSpinTime(value);
    }

    public int NormalTurntableAdsSpinTime
    {
        get => Behavior.GetTurntableNormalAdsSpinTime();
        set => Behavior.RecordTurntableNormalAdsSpinTime(value);
    }

    public int NormalTurntableFreeSpinTime
    {
        get => Behavior.GetTurntableNormalFreeSpinTime();
        set => Behavior.RecordTurntableNormalFreeSpinTime(value);
    }

    public int NormalTurntableDailySpinTime
    {
        get => Behavior.GetTurntableNormalDailySpinTime();
        set => Behavior.RecordTurntableNormalDailySpinTime(value);
    }

    public int TurntableCoinSpinGuaranteeLevel
    {
        get => Behavior.GetTurntableCoinSpinGuaranteeLevel();
        set => Behavior.RecordTurntableCoinSpinGuaranteeLevel(value);
    }

    public int TurntableCoinSpinCumulativeNumber
    {
        get => Behavior.GetTurntableCoinSpinCumulativeNumber();
        set => Behavior.RecordTurntableCoinSpinCumulativeNumber(value);
    }

    /// <summary>
    /// Takes the moment itself, not a waiting time, so a caller adds the delay to the current time
    /// before assigning it.
    /// </summary>
    public DateTime TurntableNextAdsSpinReadyTime
    {
        get => Behavior.GetTurntableNextAdsSpinReadyTime();
        set => Behavior.RecordTurntableNextAdsSpinReadyTime(value);
    }

    public DateTime TurntableShowWarningTime
    {
        get => Behavior.GetTurntableShowWarningTime();
        set => Behavior.RecordTurntableShowWarningTime(value);
    }

    /// <summary>Writing it uses the turn up, whatever the value.</summary>
    public bool IsFirstFreeTurnByDaliy { get => Behavior.IsFirstFreeTurnByDaliy; set => Behavior.RecordFirstFreeTrun(); }

    public bool IsFirstShowEveryday { get => Behavior.GetIsFirstShowEveryday(); set => Behavior.SetIsFirstShowEveryday(value); }

    /// <summary>
    /// Uses its own pair of model methods, apart from the general flag above, so the two must not
    /// be swapped.
    /// </summary>
    public bool IsFirstShowEveryDay_Kitchen
    {
        get => Behavior.GetIsFirstShowEveryday_Kitchen();
        set => Behavior.SetIsFirstShowEveryday_Kitchen(value);
    }

    public int CurFrogJumpLevel { get => Behavior.GetCurFrogJumpActivityLevel(); set => Behavior.RecordCurFrogJumpActivityLevel(value); }

    public DateTime NextFrogAdReadyTime { get => Behavior.GetNextAdReadyTime(); set => Behavior.RecordNextAdReadyTime(value); }

    public bool IsFirstStartFrogJumpActivity
    {
        get => Behavior.GetIsFirstStartFrogJumpActivity();
        set => Behavior.RecordIsFirstStartFrogJumpActivity(value);
    }

    public DTFrogJumpData FrogJumpData => GameManager.DataTable.Get<DTFrogJumpData>();

    /// <summary>
    /// Comes from the data table and not from the player's record, so the limit follows the table's
    /// content, while CurFrogJumpLevel is the player's own value. Nothing here holds the level to
    /// that limit.
    /// </summary>
    public int MaxFrogJumpLevel => FrogJumpData.MaxLevel;

    public bool IsSkillUnlock(TotalItemType type) => Behavior.IsSkillUnlock(type);

    public void RecordSkillUnlock(TotalItemType type) => Behavior.RecordSkillUnlock(type);

    /// <summary>
    /// Takes the same two steps as BaseModel.SetInt, for counters that belong to no record. The
    /// value goes into the store first and the save is requested afterwards; without that request,
    /// nothing here would ask for it to be saved.
    /// </summary>
    static void SetCount(string key, int value)
    {
        Stage.Current.Settings.SetInt(key, value);
        GameManager.Task.AddSaveDataTask();
    }
}

/*
 * Gives the rest of the game access to the saved state of single activities without exposing how
 * Data is laid out. Reads return the field as it stands, and writes hand the field by ref to
 * Store. The methods hold no rules: a number passed in replaces the old one, so a caller that
 * counts must read, add and record. Which values fall back at midnight or with a new version is
 * decided by the hooks of the data classes, run from Refresh.
 */
namespace Velmora.Game.Data;

// the league, the calendar challenge, the offers and other activities
partial class PlayerBehaviorModel
{
    public int GetLeaderBoardCurrentRank() => Data.PersonRankBehaviourData.CurrentRank;
    public void RecordLeaderBoardCurrentRank(int value) => Store(ref Data.PersonRankBehaviourData.CurrentRank, value);

    public int GetLeaderBoardLastRank() => Data.PersonRankBehaviourData.LastRank;
    public void RecordLeaderBoardLastRank(int value) => Store(ref Data.PersonRankBehaviourData.LastRank, value);

    /// <summary>
    /// To count one more level, pass the old value plus one: with 4 stored, record 5.
    /// </summary>
    public int GetLeaderBoardLevelPass() => Data.PersonRankBehaviourData.LevelPass;
    public void RecordLeaderBoardLevelPass(int value) => Store(ref Data.PersonRankBehaviourData.LevelPass, value);

    public int GetLeaderBoardScore() => Data.PersonRankBehaviourData.Score;
    public void RecordLeaderBoardScore(int value) => Store(ref Data.PersonRankBehaviourData.Score, value);

    public int GetLeaderBoardLastScore() => Data.PersonRankBehaviourData.LastScore;
    public void RecordLeaderBoardLastScore(int value) => Store(ref Data.PersonRankBehaviourData.LastScore, value);

    /// <summary>
    /// Until an end is recorded this is the default DateTime, which lies before any real date.
    /// </summary>
    public DateTime GetLeaderBoardEndTime() => Data.PersonRankBehaviourData.EndTime;
    public void RecordLeaderBoardEndTime(DateTime value) => Store(ref Data.PersonRankBehaviourData.EndTime, value);

    public bool HasShownPersonRankEntranceBtn() => Data.PersonRankBehaviourData.HasShownEntranceBtn;
    public void RecordHasShownPersonRankEntranceBtn(bool value) => Store(ref Data.PersonRankBehaviourData.HasShownEntranceBtn, value);

    /// <summary>
    /// False again after each new day, unlike the entrance button's flag above, which lasts.
    /// </summary>
    public bool HasShownTodayWelcomeMenu() => Data.PersonRankBehaviourData.HasShownTodayWelcomeMenu;
    public void RecordHasShownTodayWelcomeMenu(bool value) => Store(ref Data.PersonRankBehaviourData.HasShownTodayWelcomeMenu, value);

    /// <summary>
    /// The new day hook clears this, which gives the chance back.
    /// </summary>
    public bool HasUsedTodayFreeChance() => Data.CommonBehaviorData.HasUsedTodayFreeChance;
    public void RecordHasUsedTodayFreeChance(bool value) => Store(ref Data.CommonBehaviorData.HasUsedTodayFreeChance, value);

    /// <summary>
    /// The two calendar guides have separate flags, and neither is cleared by a day or a version.
    /// </summary>
    public bool HasShownCalendarChallengeGuide() => Data.CommonBehaviorData.HasShownCalendarChallengeGuide;
    public void RecordHasShownCalendarChallengeGuide(bool value) =>
        Store(ref Data.CommonBehaviorData.HasShownCalendarChallengeGuide, value);

    public bool HasShownCalendarSwitchGuide() => Data.CommonBehaviorData.HasShownCalendarSwitchGuide;
    public void RecordHasShownCalendarSwitchGuide(bool value) => Store(ref Data.CommonBehaviorData.HasShownCalendarSwitchGuide, value);

    /// <summary>
    /// False from the new day's refresh until a caller records true.
    /// </summary>
    public bool DailyFirstStartLevel() => Data.CommonBehaviorData.DailyFirstStartLevel;
    public void RecordDailyFirstStartLevel(bool value) => Store(ref Data.CommonBehaviorData.DailyFirstStartLevel, value);

    /// <summary>
    /// Drops to 0 with the new day, so a caller's limit on it is a limit per day.
    /// </summary>
    public int GetTodayActivityPackShowTimes() => Data.ActivityPackData.TodayActivityPackShowTimes;
    public void RecordTodayActivityPackShowTimes(int value) => Store(ref Data.ActivityPackData.TodayActivityPackShowTimes, value);

    /// <summary>
    /// Outlasts both days and versions, so a purchase is remembered for good.
    /// </summary>
    public bool GetEverBoughtSpecialOfferPack() => Data.ActivityPackData.everBoughtSpecialOfferPack;
    public void RecordEverBoughtSpecialOfferPack(bool value) => Store(ref Data.ActivityPackData.everBoughtSpecialOfferPack, value);

    /// <summary>
    /// This flag and the one for the first tile are cleared by a new version, so the items can draw
    /// attention again after an update.
    /// </summary>
    public bool GetEverFocusedOnEventBGItemInChangeImagePanel() => Data.ActivityPackData.everFocusedOnEventBGItemInChangeImagePanel;
    public void RecordEverFocusedOnEventBGItemInChangeImagePanel(bool value) =>
        Store(ref Data.ActivityPackData.everFocusedOnEventBGItemInChangeImagePanel, value);

    public bool GetEverFocusedOnFirstTileItemInChangeImagePanel() => Data.ActivityPackData.everFocusedOnFirstTileItemInChangeImagePanel;
    public void RecordEverFocusedOnFirstTileItemInChangeImagePanel(bool value) =>
        Store(ref Data.ActivityPackData.everFocusedOnFirstTileItemInChangeImagePanel, value);

    /// <summary>
    /// Despite the general name this is the beanstalk activity's flag alone. The kitchen has its
    /// own below, so recording one leaves the other as it was.
    /// </summary>
    public bool GetIsFirstShowEveryday() => Data.ClimbBeanstalkDayData.isFirstShowEveryday;
    public void SetIsFirstShowEveryday(bool value) => Store(ref Data.ClimbBeanstalkDayData.isFirstShowEveryday, value);

    public bool GetIsFirstShowEveryday_Kitchen() => Data.KitchenDayData.isFirstShowEveryday;
    public void SetIsFirstShowEveryday_Kitchen(bool value) => Store(ref Data.KitchenDayData.isFirstShowEveryday, value);

    /// <summary>
    /// Falls back to 0 with the new day, while the ad time and first-start flag below are kept.
    /// </summary>
    public int GetCurFrogJumpActivityLevel() => Data.FrogJumpActivityData.CurFrogJumpActivityLevel;
    public void RecordCurFrogJumpActivityLevel(int value) => Store(ref Data.FrogJumpActivityData.CurFrogJumpActivityLevel, value);

    public DateTime GetNextAdReadyTime() => Data.FrogJumpActivityData.NextAdReadyTime;
    public void RecordNextAdReadyTime(DateTime value) => Store(ref Data.FrogJumpActivityData.NextAdReadyTime, value);

    /// <summary>
    /// True for a player who has never started, and no hook makes it true again once false is
    /// recorded.
    /// </summary>
    public bool GetIsFirstStartFrogJumpActivity() => Data.FrogJumpActivityData.IsFirstStartFrogJumpActivity;
    public void RecordIsFirstStartFrogJumpActivity(bool value) => Store(ref Data.FrogJumpActivityData.IsFirstStartFrogJumpActivity, value);
}

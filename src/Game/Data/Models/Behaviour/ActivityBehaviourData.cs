/*
 * Holds the small saved records of single activities, one class for each, with the rule for what a
 * new day or version clears. PlayerBehaviorModelData owns an instance of each and calls the hooks,
 * which PlayerBehaviorModel.Refresh sets off. A field that no hook names keeps its value across
 * days and versions.
 */
namespace Velmora.Game.Data;

// what single activities remember for a day

public sealed class PersonRankBehaviourData : PlayerDataBase
{
    public int CurrentRank;
    public int LastRank;
    public int LevelPass;
    public int Score;
    public int LastScore;
    public bool HasShownEntranceBtn;
    public DateTime EndTime;
    public bool HasShownTodayWelcomeMenu;

    /// <summary>
    /// Ranks, scores and EndTime outlast the day, since they belong to a league with an end of its
    /// own.
    /// </summary>
    public override void IsRefreshDataByNewDay() => HasShownTodayWelcomeMenu = false;
}

public sealed class CommonBehaviorData : PlayerDataBase
{
    public bool HasUsedTodayFreeChance;
    public bool HasShownCalendarChallengeGuide;
    public bool HasShownCalendarSwitchGuide;
    public bool DailyFirstStartLevel;

    public override void IsRefreshDataByNewDay() => HasUsedTodayFreeChance = DailyFirstStartLevel = false;
}

public sealed class ActivityPackData : PlayerDataBase
{
    public int TodayActivityPackShowTimes;
    public bool everBoughtSpecialOfferPack;
    public bool everFocusedOnEventBGItemInChangeImagePanel;
    public bool everFocusedOnFirstTileItemInChangeImagePanel;

    /// <summary>
    /// Only the two focus flags start over with a version. The purchase flag is in neither hook and
    /// stays set.
    /// </summary>
    public override void IsRefreshDataByVersion() =>
        everFocusedOnEventBGItemInChangeImagePanel = everFocusedOnFirstTileItemInChangeImagePanel = false;

    public override void IsRefreshDataByNewDay() => TodayActivityPackShowTimes = 0;
}

public sealed class GlacierQuestDayData : PlayerDataBase
{
    /// <summary>Read and cleared by the quest.</summary>
    public bool isNewDayRefresh;

    public override void IsRefreshDataByNewDay() => isNewDayRefresh = true;
}

public sealed class BalloonRiseBehaviourData : PlayerDataBase
{
    /// <summary>
    /// Has no state of its own and is there to pass the new day on to the balloon model.
    /// </summary>
    public override void IsRefreshDataByNewDay() => BalloonRiseModel.Instance.ResetByNewDay();
}

public sealed class ClimbBeanstalkDayData : PlayerDataBase
{
    /// <summary>
    /// Starts as true, so a new player's first day is treated like later ones.
    /// </summary>
    public bool isFirstShowEveryday = true;

    public override void IsRefreshDataByNewDay() => isFirstShowEveryday = true;
}

public sealed class KitchenDayData : PlayerDataBase
{
    public bool isFirstShowEveryday = true;

    public override void IsRefreshDataByNewDay() => isFirstShowEveryday = true;
}

public sealed class FrogJumpActivityData : PlayerDataBase
{
    public int CurFrogJumpActivityLevel;
    public bool IsFirstStartFrogJumpActivity = true;
    /// <summary>
    /// Not reset with the level, so a wait that began before midnight goes on after it.
    /// </summary>
    public DateTime NextAdReadyTime;

    public override void IsRefreshDataByNewDay() => CurFrogJumpActivityLevel = 0;
}

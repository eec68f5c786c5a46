/*
 * Keeps the progress of the calendar challenge in one record, which Init loads from the local
 * copy. Properties write single fields through Store, while PassServiceData exchanges four of the
 * collections with the cloud. The four queues, the last win date and the random count are not
 * passed there.
 */
namespace Velmora.Game.Data;

public sealed class CalendarChallengeData
{
    /// <summary>By day, as in "2026-05-04".</summary>
    public Dictionary<string, int> FinishDays = [];

    /// <summary>
    /// Starts empty like the other collections here: a key that was never written is missing, and
    /// reading it by index throws.
    /// </summary>
    public Dictionary<string, int> MonthlyChestStatus = [];
    public Dictionary<string, int> DailyLevelNum = [];
    public List<int> RandomLevelQueue = [];
    public Queue<int> EasyRandomLevelQueue = [];
    public Queue<int> HardRandomLevelQueue = [];
    public Queue<int> EasyRandomTimeLevelQueue = [];
    public Queue<int> HardRandomTimeLevelQueue = [];
    public DateTime LastWinDate;
    public int RandomCount;
}

/// <summary>The calendar challenge: the days that were played and the levels that wait.</summary>
public sealed class CalendarChallengeModel : BaseModelService<CalendarChallengeModel, CalendarChallengeData>
{
    /// <summary>How often each level was tried since the game started.</summary>
    public Dictionary<string, int> LevelPlayedTimes { get; } = [];

    /// <summary>
    /// The getter hands out the live dictionary. Adding a day to it changes the record without a
    /// call to Store; only assigning the property makes one.
    /// </summary>
    public Dictionary<string, int> FinishDays { get => Data.FinishDays; set => Store(ref Data.FinishDays, value); }

    public Dictionary<string, int> MonthlyChestStatus { get => Data.MonthlyChestStatus; set => Store(ref Data.MonthlyChestStatus, value); }

    public Dictionary<string, int> DailyLevelNum { get => Data.DailyLevelNum; set => Store(ref Data.DailyLevelNum, value); }

    public List<int> RandomLevelQueue { get => Data.RandomLevelQueue; set => Store(ref Data.RandomLevelQueue, value); }

    public Queue<int> EasyRandomLevelQueue { get => Data.EasyRandomLevelQueue; set => Store(ref Data.EasyRandomLevelQueue, value); }

    public Queue<int> HardRandomLevelQueue { get => Data.HardRandomLevelQueue; set => Store(ref Data.HardRandomLevelQueue, value); }

    public Queue<int> EasyRandomTimeLevelQueue
    {
        get => Data.EasyRandomTimeLevelQueue;
        set => Store(ref Data.EasyRandomTimeLevelQueue, value);
    }

    public Queue<int> HardRandomTimeLevelQueue
    {
        get => Data.HardRandomTimeLevelQueue;
        set => Store(ref Data.HardRandomTimeLevelQueue, value);
    }

    public DateTime LastWinDate { get => Data.LastWinDate; set => Store(ref Data.LastWinDate, value); }

    public int RandomCount { get => Data.RandomCount; set => Store(ref Data.RandomCount, value); }

    /// <summary>
    /// Replaces the whole record but leaves LevelPlayedTimes alone, as that is not part of it.
    /// </summary>
    public void Init() => Data = GetLocalModel();

    public override void PassServiceData(ServiceValues cloud)
    {
        // The value is read now, but the callback looks up Data only when it runs, so it writes
        // into the record that is current then. It sets the field directly, without Store. The key
        // is text of its own and doesn't follow when the field is renamed.
        cloud.Json("CalendarChallengeModel.FinishDays", Data.FinishDays, value => Data.FinishDays = value, isIndented: true);
        cloud.Json(
            "CalendarChallengeModel.MonthlyChestStatus",
            Data.MonthlyChestStatus,
            value => Data.MonthlyChestStatus = value,
            isIndented: true);
        cloud.Json("CalendarChallengeModel.DailyLevelNum", Data.DailyLevelNum, value => Data.DailyLevelNum = value, isIndented: true);
        cloud.Json(
            "CalendarChallengeModel.RandomLevelQueue", Data.RandomLevelQueue, value => Data.RandomLevelQueue = value, isIndented: true);
    }
}

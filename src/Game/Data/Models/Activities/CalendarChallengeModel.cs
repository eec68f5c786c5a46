namespace Velmora.Game;

public sealed class CalendarChallengeData
{
    /// <summary>By day, as in "2026-05-04".</summary>
    public Dictionary<string, int> FinishDays = [];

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

    public Dictionary<string, int> FinishDays { get => Data.FinishDays; set => Store(ref Data.FinishDays, value); }

    public Dictionary<string, int> MonthlyChestStatus { get => Data.MonthlyChestStatus; set => Store(ref Data.MonthlyChestStatus, value); }

    public Dictionary<string, int> DailyLevelNum { get => Data.DailyLevelNum; set => Store(ref Data.DailyLevelNum, value); }

    public List<int> RandomLevelQueue { get => Data.RandomLevelQueue; set => Store(ref Data.RandomLevelQueue, value); }

    public Queue<int> EasyRandomLevelQueue { get => Data.EasyRandomLevelQueue; set => Store(ref Data.EasyRandomLevelQueue, value); }

    public Queue<int> HardRandomLevelQueue { get => Data.HardRandomLevelQueue; set => Store(ref Data.HardRandomLevelQueue, value); }

    public Queue<int> EasyRandomTimeLevelQueue { get => Data.EasyRandomTimeLevelQueue; set => Store(ref Data.EasyRandomTimeLevelQueue, value); }

    public Queue<int> HardRandomTimeLevelQueue { get => Data.HardRandomTimeLevelQueue; set => Store(ref Data.HardRandomTimeLevelQueue, value); }

    public DateTime LastWinDate { get => Data.LastWinDate; set => Store(ref Data.LastWinDate, value); }

    public int RandomCount { get => Data.RandomCount; set => Store(ref Data.RandomCount, value); }

    public void Init() => Data = GetLocalModel();

    public override Dictionary<string, object> GetNeedSaveToServiceDictAllModelVersion() => new()
    {
        ["CalendarChallengeModel.FinishDays"] = RecordJson.Write(Data.FinishDays, isIndented: true),
        ["CalendarChallengeModel.MonthlyChestStatus"] = RecordJson.Write(Data.MonthlyChestStatus, isIndented: true),
        ["CalendarChallengeModel.DailyLevelNum"] = RecordJson.Write(Data.DailyLevelNum, isIndented: true),
        ["CalendarChallengeModel.RandomLevelQueue"] = RecordJson.Write(Data.RandomLevelQueue, isIndented: true),
    };

    protected override void ReadServiceData(ServiceReader document)
    {
        document.Json<Dictionary<string, int>>("CalendarChallengeModel.FinishDays", value => Data.FinishDays = value);
        document.Json<Dictionary<string, int>>("CalendarChallengeModel.MonthlyChestStatus", value => Data.MonthlyChestStatus = value);
        document.Json<Dictionary<string, int>>("CalendarChallengeModel.DailyLevelNum", value => Data.DailyLevelNum = value);
        document.Json<List<int>>("CalendarChallengeModel.RandomLevelQueue", value => Data.RandomLevelQueue = value);
    }
}

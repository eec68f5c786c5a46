namespace Velmora.Game.Objectives;

/// <summary>
/// Goals that pay when they are claimed: a daily set, and all-time chains in which each claim offers the next. Features report
/// what the player did; this service says what is offered, how far it has come, and records claims.
/// </summary>
public sealed partial class ObjectiveComponent : FrameworkComponent
{
    /// <summary>The goals offered now and not yet claimed.</summary>
    public List<int> CurDailyObjectiveIds { get; } = [];

    public List<int> CurAllTimeObjectiveIds { get; } = [];

    /// <summary>Reads the tables; nobody waits for them.</summary>
    public void Initialize()
    {
        Read<DTAllTimeObjective>(() => RefreshAllTimeObjective(isObjectiveClaim: false));
        Read<DTDailyObjective>(RefreshDailyObjective);
    }

    public List<int> OfferedIds(bool isAllTime) => isAllTime ? CurAllTimeObjectiveIds : CurDailyObjectiveIds;

    public ObjectiveData? GetData(int id, bool isAllTime) => Rows(isAllTime).Find(row => row.ID == id);

    public bool CheckObjectiveCompleted(int id, bool isAllTime) => GetData(id, isAllTime) is { } goal && IsComplete(goal, isAllTime);

    public (float Ratio, bool Completed) GetObjectiveStatus(int id, bool isAllTime) =>
        GetData(id, isAllTime) is { TargetNum: > 0 } goal
            ? (GetObjectiveProgress(goal, isAllTime) / (float)goal.TargetNum, IsComplete(goal, isAllTime))
            : (1, true);

    /// <summary>How many rewards of a list wait.</summary>
    public int CountCompleted(bool isAllTime) => OfferedIds(isAllTime).Count(id => CheckObjectiveCompleted(id, isAllTime));

    /// <summary>The offered goals as players see them: complete ones first, then those that have come furthest.</summary>
    public List<ObjectiveData> GetSortedObjectives(bool isAllTime) =>
    [
        .. from goal in Offered(isAllTime)
           let status = GetObjectiveStatus(goal.ID, isAllTime)
           orderby status.Completed descending, status.Completed ? 0 : status.Ratio descending, goal.ID
           select goal,
    ];

    /// <summary>
    /// The number of today's set. It turns at the hour of the first login, which a wrong clock may have put into the future.
    /// </summary>
    public int GetObjectiveTypeId()
    {
        var sets = Rows(isAllTime: false).Select(row => row.TypeId).DefaultIfEmpty().Max();
        return sets > 0 ? (DateModel.Instance.DaysSinceFirstLogin % sets + sets) % sets + 1 : 0;
    }

    /// <summary>Offers today's set, unless a reward of the last one waits: players don't know the hour at which it turns.</summary>
    public void RefreshDailyObjective()
    {
        OfferDaily(Settings.GetInt(Constant.Objective.DailySet));
        if (CountCompleted(isAllTime: false) == 0) TurnDailySet();
    }

    /// <param name="isObjectiveClaim">Keeps the list, and only adds what a claim has opened.</param>
    public void RefreshAllTimeObjective(bool isObjectiveClaim)
    {
        var claimed = ClaimedIds(isAllTime: true);
        var open = Rows(isAllTime: true)
            .Where(row => !claimed.Contains(row.ID) && (row.PreObjective == 0 || claimed.Contains(row.PreObjective)));
        if (!isObjectiveClaim)
        {
            OfferAnew(open, isAllTime: true);
            return;
        }
        var offered = CurAllTimeObjectiveIds;
        foreach (var goal in open.Where(row => !offered.Contains(row.ID)))
            offered.Insert(IsComplete(goal, isAllTime: true) ? 0 : offered.Count, goal.ID);
    }

    /// <summary>Pays a goal and records its claim in one save. False for one that isn't offered or isn't complete.</summary>
    public bool Claim(ObjectiveData goal, bool isAllTime)
    {
        if (!IsComplete(goal, isAllTime) || !OfferedIds(isAllTime).Remove(goal.ID)) return false;
        Pay(goal);
        StoredIds.Write(ClaimedKey(isAllTime), [.. ClaimedIds(isAllTime), goal.ID]);
        if (isAllTime && goal.Type.CountsAnew()) ClearObjectiveProgress(goal.Type, isAllTime: true);
        if (isAllTime) RefreshAllTimeObjective(isObjectiveClaim: true);
        TellScreens();
        return true;
    }

    /// <summary>For a goal that can't be claimed any more: midnight came while its reward stood on the screen.</summary>
    public void Pay(ObjectiveData goal) => RewardManager.Instance.SaveRewardData(goal.Reward().type, goal.RewardNum, isSyncData: true);

    /// <summary>The goal that the banner before a level shows.</summary>
    public ObjectiveData? GetAllTimeFirstObjectiveData() => GetSortedObjectives(isAllTime: true).FirstOrDefault();

    public ObjectiveData? GetDailyCompletedObjectiveData() => FirstCompleted(isAllTime: false);

    public ObjectiveData? GetAllTimeCompletedObjectiveData() => FirstCompleted(isAllTime: true);

    /// <summary>The offered goals that levels count for, complete ones or the others.</summary>
    public (List<int> Daily, List<int> AllTime) GetObjectiveStatusIdByLevel(bool isComplete)
    {
        return (Of(isAllTime: false), Of(isAllTime: true));

        List<int> Of(bool isAllTime) => OfferedIds(isAllTime).FindAll(id =>
            GetData(id, isAllTime) is { } goal && goal.Type.GrowsInLevels() && IsComplete(goal, isAllTime) == isComplete);
    }

    /// <summary>Of the goals that were open when a level began, those that it completed.</summary>
    public (List<int> Daily, List<int> AllTime) GetObjectiveCompleteIds((List<int> Daily, List<int> AllTime) lastNoCompleteIds)
    {
        var (daily, allTime) = GetObjectiveStatusIdByLevel(isComplete: true);
        return ([.. daily.Intersect(lastNoCompleteIds.Daily)], [.. allTime.Intersect(lastNoCompleteIds.AllTime)]);
    }

    static void Read<T>(Action offer) where T : ObjectiveTable, new()
    {
        var table = GameManager.DataTable.GetDataTable<T>() ?? GameManager.DataTable.CreateDataTable<T>();
        if (table.Data != null) offer();
        else table.ReadData(typeof(T).Name, _ => offer());
    }

    /// <summary>None while the table isn't read.</summary>
    static List<ObjectiveData> Rows(bool isAllTime) => (isAllTime
        ? GameManager.DataTable.GetDataTable<DTAllTimeObjective>()?.Data?.ObjectiveDatas
        : GameManager.DataTable.GetDataTable<DTDailyObjective>()?.Data?.ObjectiveDatas) ?? [];

    static string ClaimedKey(bool isAllTime) =>
        isAllTime ? Constant.Objective.ClaimedAllTimeObjectiveIds : Constant.Objective.ClaimedDailyObjectiveIds;

    static List<int> ClaimedIds(bool isAllTime) => StoredIds.Read(ClaimedKey(isAllTime));

    bool IsComplete(ObjectiveData goal, bool isAllTime) => GetObjectiveProgress(goal, isAllTime) >= goal.TargetNum;

    IEnumerable<ObjectiveData> Offered(bool isAllTime) => Rows(isAllTime).Where(row => OfferedIds(isAllTime).Contains(row.ID));

    ObjectiveData? FirstCompleted(bool isAllTime) => Offered(isAllTime).FirstOrDefault(goal => IsComplete(goal, isAllTime));

    void TurnDailySet()
    {
        var today = GetObjectiveTypeId();
        Settings.SetInt(Constant.Objective.DailySet, today);
        GameManager.Task.AddSaveDataTask();
        OfferDaily(today);
    }

    void OfferDaily(int set)
    {
        var claimed = ClaimedIds(isAllTime: false);
        OfferAnew(Rows(isAllTime: false).Where(row => row.TypeId == set && !claimed.Contains(row.ID)), isAllTime: false);
    }

    void OfferAnew(IEnumerable<ObjectiveData> goals, bool isAllTime)
    {
        OfferedIds(isAllTime).Clear();
        OfferedIds(isAllTime).AddRange(goals.OrderByDescending(goal => IsComplete(goal, isAllTime)).Select(goal => goal.ID).Distinct());
    }

    void TellScreens() => GameManager.Event.Fire(this, CommonEventArgs.Create(CommonEventType.Objective));
}

namespace Velmora.Game.Activities;

/// <summary>
/// The frame of the activities that take turns. One at most runs at a time, for some minutes from its start within a window of the
/// schedule. The frame knows nothing of what they do: it keeps the slot, chooses who is next, and passes on map phases and level results.
/// </summary>
public sealed class ActivityComponent : FrameworkComponent, IActivityProcess
{
    const string OpenedKey = "OpenedActivitiesKQ";

    /// <summary>So many that ended are remembered; one more, and the round begins anew.</summary>
    const int RememberedEnds = 2;

    ActivityManagerBase[]? managers;
    bool isInitialized;
    int lastEndActivityId;

    /// <summary>Made on first use; a test may put its own in their place.</summary>
    public ActivityManagerBase[] Managers { get => managers ??= RoutineActivities.Make(); set => managers = value; }

    public DTActivityRoutineEventScheduleData ScheduleDatas => GameManager.DataTable.Get<DTActivityRoutineEventScheduleData>();

    static ActivityModel Slot => ActivityModel.Instance;

    public T Get<T>() where T : ActivityManagerBase => Managers.OfType<T>().First();

    public void Initialize()
    {
        isInitialized = true;
        var running = Managers.FirstOrDefault(manager => manager.ActivityID == Slot.CurActivityID);
        if (running != null) ShortenRun();
        foreach (var manager in Managers) manager.Initialize();

        // an activity that has left the game, or has lost its record, would hold the slot for ever
        if (running?.CheckActivityHasStarted() != true) Slot.CurActivityID = 0;
    }

    public bool CheckInitializationComplete() => isInitialized && Managers.All(manager => manager.CheckInitializationComplete());

    public override void Shutdown()
    {
        foreach (var manager in managers ?? []) manager.Shutdown();
    }

    /// <param name="levelFailTime">How often the level was lost before.</param>
    public void OnLevelWin(int levelFailTime, int hardIndex) => TellAll(manager => manager.OnLevelWin(levelFailTime, hardIndex));

    public void OnLevelLose() => TellAll(manager => manager.OnLevelLose());

    public void ActivityPreEndProcess() => TellAll(manager => manager.ActivityPreEndProcess());

    public void ActivityEndProcess() => TellAll(manager => manager.ActivityEndProcess());

    public void ActivityStartProcess() => EngineUtility.InvokeSafely(() => ChooseNext()?.ActivityStartProcess());

    public void ActivityAfterStartProcess() => TellAll(manager => manager.ActivityAfterStartProcess());

    public bool CheckActivityCanStart(int activityID) => FindOpenWindow(activityID) != null;

    public ActivityRoutineEventScheduleData? CheckIsInSchedule(int activityID, int periodID) =>
        ScheduleDatas.CheckIsInSchedule(activityID, periodID);

    public bool CheckActivityHasStarted(int activityID, int periodID) =>
        periodID > 0 && periodID == Slot.CurPeriodID && activityID == Slot.CurActivityID;

    /// <summary>Takes the slot and answers the period's id, or 0. The run counts from now, so it may outlast its window.</summary>
    public int StartActivity(int activityID)
    {
        if (FindOpenWindow(activityID) is not { } window) return 0;
        Slot.CurPeriodID = window.ID;
        Slot.CurActivityID = window.ActivityID;
        Slot.CurActivityStartTime = window.StartTimeDT;
        Slot.CurActivityEndTime = Dates.Now.AddMinutes(window.Time);
        return window.ID;
    }

    public void EndActivity(int activityID)
    {
        if (activityID != Slot.CurActivityID) return;
        lastEndActivityId = activityID;
        Slot.CurActivityID = 0;
        AddOpenedActivities(activityID);
    }

    public int GetCurActivityID() => Slot.CurActivityID;

    public void SetCurActivityID(int activityID) => Slot.CurActivityID = activityID;

    public int GetCurPeriodID() => Slot.CurPeriodID;

    public void SetCurPeriodID(int periodID) => Slot.CurPeriodID = periodID;

    public DateTime GetCurActivityStartTime() => Slot.CurActivityStartTime;

    public void SetCurActivityStartTime(DateTime time) => Slot.CurActivityStartTime = time;

    public DateTime GetCurActivityEndTime() => Slot.CurActivityEndTime;

    public void SetCurActivityEndTime(DateTime time) => Slot.CurActivityEndTime = time;

    /// <summary>The activities that ended lately, oldest first.</summary>
    public List<int> GetOpenedActivities() => StoredIds.Read(OpenedKey);

    public void AddOpenedActivities(int activityID)
    {
        var opened = GetOpenedActivities();
        if (opened.Contains(activityID)) return;
        StoredIds.Write(OpenedKey, opened.Count < RememberedEnds ? [.. opened, activityID] : []);
    }

    public void ClearOpenedActivities() => StoredIds.Write(OpenedKey, []);

    /// <summary>One that began while the clock was ahead would keep the slot.</summary>
    void ShortenRun()
    {
        if (ScheduleDatas.GetScheduleData(Slot.CurPeriodID) is { } window)
            Slot.CurActivityEndTime = Slot.CurActivityEndTime.AtMost(Dates.Now.AddMinutes(window.Time));
    }

    ActivityRoutineEventScheduleData? FindOpenWindow(int activityID) =>
        Slot.CurActivityID == 0 ? CheckIsInSchedule(activityID, Slot.CurPeriodID) : null;

    /// <summary>
    /// A fresh one that can start, else one that ended lately, whether or not it can, else the one that has only just ended.
    /// </summary>
    ActivityManagerBase? ChooseNext()
    {
        var opened = GetOpenedActivities();
        var justEnded = Managers.FirstOrDefault(manager => manager.ActivityID == lastEndActivityId);
        var others = Managers.Where(manager => manager != justEnded).ToList();
        var pool = others.FindAll(manager => !opened.Contains(manager.ActivityID) && manager.CheckActivityCanStart());
        if (pool.Count == 0) pool = others.FindAll(manager => opened.Contains(manager.ActivityID));
        return pool.Count > 0 ? Stage.Current.Random.Pick(pool) : justEnded;
    }

    /// <summary>One that fails is logged, and the others still hear.</summary>
    void TellAll(Action<ActivityManagerBase> tell)
    {
        foreach (var manager in Managers) EngineUtility.InvokeSafely(tell, manager);
    }
}

namespace Velmora.Game.Frame;

/// <summary>What is put off: delayed and deferred actions, one save for many writers, and the counts of a won level.</summary>
public sealed partial class TaskComponent : FrameworkComponent
{
    const float SecondsToNextTry = 3;

    readonly DelayTriggerTasks delayed = new();
    readonly OrderDictionary<string, Action> deferred = new();
    readonly TaskTargetCollection targetCollection = new();
    readonly List<TaskManagerBase> taskManagers = [];
    bool needSaveData, isSaveFailing, hasToldOfFailure;
    double nextTry;

    /// <summary>The game can't be saved, and the player doesn't know yet: nothing should keep them from the map.</summary>
    public bool HasFailureToTell => isSaveFailing && !hasToldOfFailure;

    /// <summary>Runs the action once after so many seconds of game time; answers the id to take it back with.</summary>
    /// <param name="clearTrigger">It also runs when all delayed actions are cleared.</param>
    public int AddDelayTriggerTask(float waitTime, Action endAction, bool clearTrigger = false) =>
        delayed.Add(waitTime, endAction, clearTrigger);

    public bool RemoveDelayTriggerTask(int serialId) => delayed.Remove(serialId);

    public void ClearAllDelayTriggerTasks() => delayed.Clear();

    /// <summary>
    /// Runs the action in one of the next frames, one such action a frame; a name that waits already gets the new action.
    /// </summary>
    public void AddExecutionByFrame(string name, Action action) => deferred[name] = action;

    /// <summary>Flushes the settings in the next frame, once for all who ask.</summary>
    public void AddSaveDataTask() => needSaveData = true;

    public void AddTargetCollection(TaskTarget target, int count) => targetCollection.Add(target, count);

    public void ClearTargetCollectNum(TaskTarget target) => targetCollection.Remove(target);

    /// <summary>Hands the counts to every collecting activity, and starts again from nothing.</summary>
    public void ConfirmTargetCollection()
    {
        foreach (var manager in taskManagers) EngineUtility.InvokeSafely(manager.ConfirmTargetCollection, targetCollection);
        targetCollection.Clear();
    }

    public void AddTaskManager(TaskManagerBase manager)
    {
        if (!taskManagers.Contains(manager)) taskManagers.Add(manager);
    }

    public void OnReset()
    {
        foreach (var manager in taskManagers) EngineUtility.InvokeSafely(manager.OnReset);
        ClearAllDelayTriggerTasks();
    }

    public override void Update(float elapseSeconds, float realElapseSeconds)
    {
        delayed.Update(elapseSeconds);
        RunOneDeferred();
        if (needSaveData || isSaveFailing && Stage.Current.Clock.UnscaledTime >= nextTry) Save();
        if (HasFailureToTell) TellOfFailure();
        if (IsInit) BalloonRiseManager.Update(realElapseSeconds);
    }

    /// <summary>A full disk may have room again a little later, and nobody else may ask by then.</summary>
    void Save()
    {
        needSaveData = false;
        isSaveFailing = !Stage.Current.Settings.Flush();
        nextTry = Stage.Current.Clock.UnscaledTime + SecondsToNextTry;
    }

    /// <summary>On the quiet map, where nothing closes the warning before it was read.</summary>
    void TellOfFailure()
    {
        if (GameManager.Procedure is not { CurrentProcedure: ProcedureMap, ProcedureSkipType: ProcedureSkipType.None }) return;
        hasToldOfFailure = true;
        GameManager.UI.ShowUIForm(nameof(NotSavedPanel));
    }

    void RunOneDeferred()
    {
        if (deferred.Keys.Count == 0) return;
        var name = deferred.Keys[0];
        var action = deferred[name];
        deferred.Remove(name);
        EngineUtility.InvokeSafely(action);
    }
}

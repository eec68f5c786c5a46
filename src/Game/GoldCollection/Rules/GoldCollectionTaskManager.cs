namespace Velmora.Game.GoldCollection;

/// <summary>A stage that is being collected for, with the prizes it had when it began.</summary>
public sealed record RewardTask(int Index, TaskTarget Target, int TargetNum, List<TotalItemData> Reward, List<int> RewardNum);

/// <summary>
/// For four days some levels have gold tiles. What a won level has collected climbs a ladder of stages; gold beyond one stage counts
/// for the next. The map pays the stages that are complete.
/// </summary>
public sealed class GoldCollectionTaskManager : RewardTaskManager<RewardTask>
{
    DTGoldCollectionData? table;

    /// <summary>The first one that the player met: it stays from one week to the next.</summary>
    public int ActivityID => Model.ActivityID < 1 ? Model.ActivityID = Schedule.GetNowActiveActivityID() : Model.ActivityID;

    /// <summary>The stages of the player's activity.</summary>
    public DTGoldCollectionData DataTable => table ??= new()
    {
        GoldCollectionStages = GameManager.DataTable.Get<DTGoldCollectionData>().GoldCollectionStages
            .FindAll(row => ActivityID < 1 || row.ActivityID == ActivityID),
    };

    public int CurrentIndex => Model.CurrentIndex;

    public DateTime EndTime => Model.EndTime;

    /// <summary>Never less than the paid stages have needed.</summary>
    public int TotalCollectNum => Math.Max(Model.TotalCollectNum, DataTable.GetNeedCollectNum(CurrentIndex - 1));

    /// <summary>What counts towards the current stage; it may be more than that needs.</summary>
    public int GoldInStage => TotalCollectNum - DataTable.GetNeedCollectNum(CurrentIndex - 1);

    /// <summary>The part of it that the player has seen on a bar.</summary>
    public int SeenInStage => Math.Max(0, Model.LastRecordTotalCollectNum - DataTable.GetNeedCollectNum(CurrentIndex - 1));

    public bool IsHaveRewardByGoldCollection => GoldInStage >= CurrentTask?.TargetNum;

    public bool IsUnlocked => GameManager.PlayerData.NowLevel >= Constant.GameConfig.UnlockGoldCollectionLevel;

    public override TaskTarget GetTaskTarget => CurrentTask?.Target ?? TaskTarget.None;

    static GoldCollectionModel Model => GoldCollectionModel.Instance;

    static DTGoldCollectionScheduleData Schedule => GameManager.DataTable.Get<DTGoldCollectionScheduleData>();

    public bool CheckAllTaskComplete() => CurrentIndex > DataTable.GoldCollectionStages.Count;

    /// <summary>Joins the week that runs, if the player is in none yet; below its level they only learn when it ends.</summary>
    public override void OnInit()
    {
        if (GameManager.PlayerData.NowLevel < Constant.GameConfig.UnlockGoldCollectionButtonLevel) return;
        Model.EndTime = EndTime.IsSet() ? Schedule.GoldCollectionSchedules.PlausibleEnd(EndTime) : Schedule.GetNowActiveActivityEndTime();
        if (!IsUnlocked || !EndTime.IsSet()) return;
        if (CurrentIndex == 0 && !EndTime.HasPassed() && DataTable.GoldCollectionStages.Count > 0) Model.CurrentIndex = 1;
        if (CurrentTask?.Index != CurrentIndex) AcceptTask();
    }

    /// <summary>The week's first page is shown: from now on levels have gold.</summary>
    public void Open()
    {
        // these levels introduce something new, and gold on top would be too much
        var level = GameManager.PlayerData.NowLevel;
        if (level is not (Constant.GameConfig.UnlockElementIceLevel or Constant.GameConfig.UnlockElementGlueLevel
            or Constant.GameConfig.UnlockElementFireworksLevel))
            GameManager.DataTable.Get<DTLevelID>().SetAsSpecialGoldTile(GameManager.PlayerData.RealLevel(level));
        Model.ShowedFirstMenu = true;
        GameManager.Firebase.RecordMessageByEvent("Lucky_Collect_Activity_Open");
    }

    public override void OnReset()
    {
        (CurrentTask, table) = (null, null);
        Model.CurrentIndex = Model.TotalCollectNum = Model.LastRecordTotalCollectNum = Model.LevelCollectNum = 0;
        Model.EndTime = DateTime.MinValue;
        Model.ShowedFirstMenu = Model.ShowedLastMenu = false;
    }

    /// <summary>A level with gold tiles is won.</summary>
    public void Collect(int gold) => (Model.LevelCollectNum, Model.TotalCollectNum) = (gold, TotalCollectNum + gold);

    public override void ConfirmTargetCollection(TaskTargetCollection collection)
    {
        if (CurrentTask != null) Model.TotalCollectNum = TotalCollectNum + collection.GetTargetCollectNum(CurrentTask.Target);
    }

    public void MarkSeen() => Model.LastRecordTotalCollectNum = TotalCollectNum;

    /// <summary>Grants and queues the prizes of every complete stage and moves on, all in one save. Answers those stages.</summary>
    public List<RewardTask> PayCompleteStages()
    {
        List<RewardTask> paid = [];
        while (IsHaveRewardByGoldCollection && CurrentTask is { } task)
        {
            RewardManager.Instance.AddNeedGetReward(task.Reward, task.RewardNum);
            task.Reward.ForEach(_ => GameManager.Firebase.RecordMessageByEvent("Lucky_Collect_Task", ("TaskNum", task.Index)));
            paid.Add(task);
            Model.CurrentIndex++;
            AcceptTask();
        }
        MarkSeen();
        return paid;
    }

    void AcceptTask() => CurrentTask = DataTable.GetStageTaskByIndex(CurrentIndex) is { } row
        ? new(row.Index, row.Target, row.TargetNum, row.RewardTypeList, row.RewardNumList)
        : null;
}

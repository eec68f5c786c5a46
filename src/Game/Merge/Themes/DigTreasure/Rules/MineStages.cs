namespace Velmora.Game.Merge;

/// <summary>The chain of rewards that gems pay for. Points beyond a stage's target count for the next.</summary>
public sealed class MineStages(RowTable<DRMergeStageReward> rows)
{
    const string NumberKey = "DigTreasureRewardStage", PointsKey = "DigTreasureRewardProgress";

    /// <summary>The stage that is being worked on; past the last one when all are paid.</summary>
    public static int Number
    {
        get => Stage.Current.Settings.GetInt(NumberKey, 1);
        set => MergePlayerData.SetInt(NumberKey, value);
    }

    public static int Points { get => Stage.Current.Settings.GetInt(PointsKey); set => MergePlayerData.SetInt(PointsKey, value); }

    public RowTable<DRMergeStageReward> Rows => rows;

    /// <summary>Null when all are paid.</summary>
    public DRMergeStageReward? Current => rows.GetDataRow(Number);

    public bool IsReached => Points >= Current?.TargetNum;

    public static void Clear() => (Number, Points) = (1, 0);

    public static void RecordUnlock(int stage) =>
        GameManager.Firebase.RecordMessageByEvent("DigTreasure_Merge_Task_Unlock", ("Stage", stage));

    /// <summary>Pays a stage that is reached and moves on, in one save. Its rewards then wait for their panel.</summary>
    public bool PayReached()
    {
        if (TakeReached() is not { } stage) return false;
        RewardManager.Instance.AddNeedGetReward(stage.Rewards);
        return true;
    }

    /// <summary>Moves past a stage that is reached; whoever asks has to pay it.</summary>
    public DRMergeStageReward? TakeReached()
    {
        if (Current is not { } stage || !IsReached) return null;
        (Number, Points) = (stage.Id + 1, Points - stage.TargetNum);
        RecordUnlock(stage.Id);
        return stage;
    }
}

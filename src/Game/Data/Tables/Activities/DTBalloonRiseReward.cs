/*
 * Finds what a stage pays in two steps: FindCurrent narrows the table to the race that the
 * schedule names, then GetRewardByStageNum picks the row by level bucket and stage. The bucket
 * comes from the level stored in BalloonRiseModel as the stage's start.
 */
namespace Velmora.Game.Data;

/// <summary>What the stages of the balloon race pay, by the player's level.</summary>
public sealed class DTBalloonRiseReward
{
    const int LastBucket = 150, BucketBeyond = 9999;

    List<BalloonRiseStage>? currentBalloonRiseStages;

    public List<BalloonRiseStage> BalloonRiseStages { get; init; } = [];

    /// <summary>The rows of the race that runs, worked out once.</summary>
    public List<BalloonRiseStage> CurrentBalloonRiseStages => currentBalloonRiseStages ??= FindCurrent();

    public BalloonRiseStage? GetRewardByStageNum(int stageNum)
    {
        // Whole-number division rounds down to a multiple of 50, and the added 50 gives the bound
        // above: 49 gives 50, 50 gives 100, 149 gives 150. Level 150 gives 200, past the last
        // bucket, and becomes 9999.
        var bucket = BalloonRiseModel.Instance.Data.stageStartLevel / 50 * 50 + 50;
        if (bucket > LastBucket) bucket = BucketBeyond;
        return CurrentBalloonRiseStages.Find(row => row.LevelCondition == bucket && row.Stage == stageNum);
    }

    List<BalloonRiseStage> FindCurrent()
    {
        var id = GameManager.DataTable.Get<DTBalloonRiseScheduleData>().GetNowActiveActivityID();
        // Outside a period the ID is -1 and all rows stay in play.
        return id < 1 ? BalloonRiseStages : BalloonRiseStages.FindAll(row => row.ActivityID == id);
    }
}

public sealed class BalloonRiseStage : SeasonalReward
{
    public int Index { get; init; }
    public int ActivityID { get; init; }

    /// <summary>For players below this level: 50, 100, 150, or 9999 for all others.</summary>
    public int LevelCondition { get; init; }

    public int Stage { get; init; }
    public string Reward { get; init; } = "";
    public string RewardNum { get; init; } = "";
    public string CardReward { get; init; } = "";
    public string CardRewardNum { get; init; } = "";

    protected override (string, string) NormalCells => (Reward, RewardNum);

    protected override (string, string) CardCells => (CardReward, CardRewardNum);
}

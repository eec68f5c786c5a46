namespace Velmora.Game.Data;

/// <summary>The stages of the gold collection, in order.</summary>
public sealed class DTGoldCollectionData
{
    public List<GoldCollectionStage> GoldCollectionStages { get; set; } = [];

    /// <summary>By number, from 1; none past the last.</summary>
    public GoldCollectionStage? GetStageTaskByIndex(int index) => GoldCollectionStages.ElementAtOrDefault(index - 1);

    /// <summary>The gold that finishes this stage and all before it; 0 for no stage.</summary>
    public int GetNeedCollectNum(int index) =>
        index > GoldCollectionStages.Count ? 0 : GoldCollectionStages.Take(index).Sum(row => row.TargetNum);
}

public sealed class GoldCollectionStage : SeasonalReward
{
    public int ActivityID { get; init; }
    public int Index { get; init; }
    public TaskTarget Target { get; init; }
    public int TargetNum { get; init; }
    public string Reward { get; init; } = "";
    public string RewardNum { get; init; } = "";
    public string CardReward { get; init; } = "";
    public string CardRewardNum { get; init; } = "";

    /// <summary>The activity's digits, then the stage's with zeros in front.</summary>
    public int StageID => int.Parse($"{ActivityID}{(Index < 10 ? "00" : "0")}{Index}");

    protected override (string, string) NormalCells => (Reward, RewardNum);

    protected override (string, string) CardCells => (CardReward, CardRewardNum);
}

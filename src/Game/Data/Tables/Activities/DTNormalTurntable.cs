namespace Velmora.Game.Data;

/// <summary>The sectors of the lucky wheel.</summary>
public sealed class DTNormalTurntable
{
    public List<TurntableReward> turntableRewardData { get; init; } = [];

    /// <summary>By place, from 0; none past the end.</summary>
    public TurntableReward? GetTurntableRewardByIndex(int index) => turntableRewardData.ElementAtOrDefault(index);
}

public sealed class TurntableReward : SeasonalReward
{
    public int Index { get; init; }
    public string Rewards { get; init; } = "";
    public string RewardsNum { get; init; } = "";
    public string CardRewards { get; init; } = "";
    public string CardRewardsNum { get; init; } = "";

    /// <summary>The sector's weight among all.</summary>
    public float Probability { get; init; }

    protected override (string, string) NormalCells => (Rewards, RewardsNum);

    protected override (string, string) CardCells => (CardRewards, CardRewardsNum);
}

namespace Velmora.Game.Data;

/// <summary>The chests that the stars of double cards buy.</summary>
public sealed class DTCardStarRewardData
{
    public List<CardStarReward> CardStarRewards { get; init; } = [];

    public CardStarReward? GetRewardByID(int id) => CardStarRewards.Find(row => row.ID == id);
}

public sealed class CardStarReward : RewardRow
{
    public int ID { get; init; }
    public int StarNum { get; init; }
}

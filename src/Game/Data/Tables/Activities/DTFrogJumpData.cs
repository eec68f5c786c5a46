/*
 * Pays a level of the ladder by finding its row and taking the card or the normal pair, as a card
 * activity is on or not at the call.
 */
namespace Velmora.Game.Data;

/// <summary>The frog's ladder of leaves.</summary>
public sealed class DTFrogJumpData
{
    public List<FrogJumpRewardData> FrogJumpRewardDatas { get; init; } = [];

    public int MaxLevel => FrogJumpRewardDatas.Count;

    public (TotalItemData Item, int Count) GetReward(int level)
    {
        // First throws when no row has this level, and the first of two equal ones wins.
        var row = FrogJumpRewardDatas.First(row => row.Level == level);
        return CardModel.Instance.IsInCardActivity
            ? (TotalItemData.FromInt(row.CardRewardType), row.CardRewardNum)
            : (TotalItemData.FromInt(row.RewardType), row.RewardNum);
    }
}

public sealed class FrogJumpRewardData
{
    public int Level { get; init; }
    public int RewardType { get; init; }
    public int RewardNum { get; init; }
    public int CardRewardType { get; init; }
    public int CardRewardNum { get; init; }
}

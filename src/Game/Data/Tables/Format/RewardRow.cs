namespace Velmora.Game.Data;

/// <summary>A row that pays items, named and counted in two list cells.</summary>
public abstract class RewardRow
{
    List<TotalItemData>? rewardTypeList;
    List<int>? rewardNumList;

    public string Reward { get; init; } = "";
    public string RewardNum { get; init; } = "";

    public List<TotalItemData> RewardTypeList => rewardTypeList ??= Cell.Items(Reward);

    public List<int> RewardNumList => rewardNumList ??= Cell.Numbers(RewardNum);
}

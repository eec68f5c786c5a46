/*
 * Finds a day's gift in a list and turns its three reward strings into items when they are first
 * asked for.
 */
namespace Velmora.Game.Data;

/// <summary>The gifts of seven days.</summary>
public sealed class DTLoginGift
{
    public List<LoginGiftData> LoginGiftDatas { get; init; } = [];

    public LoginGiftData? GetLoginGift(int day) => LoginGiftDatas.Find(row => row.Day == day);
}

public sealed class LoginGiftData
{
    List<ItemData>? m_ItemDatas;

    public int Day { get; init; }
    public string RewardIDs { get; init; } = "";
    public string RewardNums { get; init; } = "";
    public string RewardTypes { get; init; } = "";

    /// <summary>
    /// Built once and kept: callers share one list, so a change to it reaches them all.
    /// </summary>
    public List<ItemData> GetRewardDatas() => m_ItemDatas ??= RewardList.OfKinds(RewardIDs, RewardNums, RewardTypes);
}

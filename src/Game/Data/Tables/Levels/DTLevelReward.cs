/*
 * Finds level rewards by scanning the rows in table order, with a reward counted as reached once
 * the level equals its own. Each row turns its cells into items on first request and hands out
 * that same list afterwards.
 */
namespace Velmora.Game.Data;

/// <summary>The chests and backgrounds that wait at certain levels, in ascending order.</summary>
public sealed class DTLevelReward
{
    public List<LevelRewardData> LevelRewardDatas { get; init; } = [];

    public LevelRewardData? GetNextUnlockLevelReward(int curLevel) => LevelRewardDatas.Find(row => row.RewardGetLevel > curLevel);

    public LevelRewardData? GetLevelReward(int id) => LevelRewardDatas.Find(row => row.ID == id);

    /// <summary>The level of the last reward reached, 1 before the first.</summary>
    public int GetLastUnlockLevel(int curLevel)
    {
        // With rewards at 5, 10 and 20, level 4 gives 1 and level 10 gives 10; the break relies on
        // ascending rows.
        var last = 1;
        foreach (var row in LevelRewardDatas)
        {
            if (row.RewardGetLevel > curLevel) break;
            last = row.RewardGetLevel;
        }
        return last;
    }
}

public sealed class LevelRewardData
{
    List<ItemData>? m_ItemDatas;

    public int ID { get; init; }
    public int RewardGetLevel { get; init; }
    public string RewardIDs { get; init; } = "";
    public string RewardNums { get; init; } = "";
    public string RewardTypes { get; init; } = "";

    public List<ItemData> GetRewardDatas() => m_ItemDatas ??= RewardList.OfKinds(RewardIDs, RewardNums, RewardTypes);
}

namespace Velmora.Game.Data;

/// <summary>The endless chain of chests, free ones and sold ones, opened in order. Chests are numbered from 1.</summary>
public sealed class DTEndlessTreasureData
{
    const int CycleLength = 24, ChestsShown = 6;

    public List<EndlessTreasureDatas> EndlessTreasureDatas { get; init; } = [];

    /// <summary>Past the end of the table its last rows repeat.</summary>
    public EndlessTreasureDatas GetEndlessTreasureDatasById(int id)
    {
        var count = EndlessTreasureDatas.Count;
        var cycle = Math.Min(CycleLength, count);
        return EndlessTreasureDatas[id <= count ? id - 1 : count - cycle + (id - count - 1) % cycle];
    }

    /// <summary>The chests that are shown together.</summary>
    public List<EndlessTreasureDatas> GetEndlessTreasureDataListById(int curEndChestId) =>
        [.. Enumerable.Range(curEndChestId, ChestsShown).Select(GetEndlessTreasureDatasById)];

    /// <summary>What the free chests hold from this one up to the next that is sold.</summary>
    public Dictionary<TotalItemData, int> GetFreeRewardChest(int curChestId) => SumFreeRewards(curChestId, chest => chest.RewardIdsDict);

    public Dictionary<TotalItemData, int> GetNormalFreeRewardChest(int curChestId) =>
        SumFreeRewards(curChestId, chest => chest.NormalRewardDict);

    public Dictionary<TotalItemData, int> GetCardFreeRewardChest(int curChestId) =>
        SumFreeRewards(curChestId, chest => chest.CardRewardDict);

    Dictionary<TotalItemData, int> SumFreeRewards(int first, Func<EndlessTreasureDatas, Dictionary<TotalItemData, int>> rewards)
    {
        Dictionary<TotalItemData, int> sum = [];
        HashSet<EndlessTreasureDatas> seen = [];
        for (var id = first; ; id++)
        {
            var chest = GetEndlessTreasureDatasById(id);
            // a chain that sells nothing ends after one round
            if (chest.ProductID > 0 || !seen.Add(chest)) return sum;
            if (chest.ProductID < 0) continue;
            foreach (var (item, count) in rewards(chest)) sum[item] = sum.GetValueOrDefault(item) + count;
        }
    }
}

public sealed class EndlessTreasureDatas
{
    Dictionary<TotalItemData, int>? normalRewardDict, cardRewardDict;

    public int ActivityID { get; init; }

    /// <summary>Above 0 sold as that product, 0 free, below 0 left out of the sums of free rewards.</summary>
    public int ProductID { get; init; }

    public int Rewardlevel { get; init; }
    public string Reward { get; init; } = "";
    public string RewardNum { get; init; } = "";
    public string CardReward { get; init; } = "";
    public string CardRewardNum { get; init; } = "";

    /// <summary>Above 0: shown as a chest, not as its items.</summary>
    public int RewardChestID { get; init; }

    public bool IsHaveChest => RewardChestID > 0;

    public Dictionary<TotalItemData, int> RewardIdsDict => CardModel.Instance.IsInCardActivity ? CardRewardDict : NormalRewardDict;

    public Dictionary<TotalItemData, int> NormalRewardDict => normalRewardDict ??= Read(Reward, RewardNum);

    public Dictionary<TotalItemData, int> CardRewardDict => cardRewardDict ??= Read(CardReward, CardRewardNum);

    static Dictionary<TotalItemData, int> Read(string ids, string counts)
    {
        Dictionary<TotalItemData, int> rewards = [];
        if (ids == "" || counts == "") return rewards;
        foreach (var (id, count) in Cell.StrictNumbers(ids).Zip(Cell.StrictNumbers(counts)))
            if (id > 0 && count > 0) rewards.Add(TotalItemData.FromInt(id), count);
        return rewards;
    }
}

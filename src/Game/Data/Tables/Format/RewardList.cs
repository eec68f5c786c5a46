namespace Velmora.Game.Data;

/// <summary>Two list cells, read together as what they pay.</summary>
static class RewardList
{
    const int BackgroundKind = 2;

    /// <summary>Items and counts, paired by place. An item that stands twice is a fault of the table.</summary>
    public static Dictionary<TotalItemData, int> Pair(List<TotalItemData> items, List<int> counts)
    {
        Dictionary<TotalItemData, int> rewards = [];
        for (var i = 0; i < items.Count; i++) rewards.Add(items[i], counts[i]);
        return rewards;
    }

    /// <summary>Kind 1 names an item, kind 2 a background; entries of other kinds are skipped.</summary>
    public static List<ItemData> OfKinds(string ids, string counts, string kinds)
    {
        var id = Cell.StrictNumbers(ids);
        var count = Cell.StrictNumbers(counts);
        var kind = Cell.StrictNumbers(kinds);
        List<ItemData> rewards = [];
        for (var i = 0; i < id.Count; i++)
        {
            if (kind[i] == 1) rewards.Add(new(TotalItemData.FromInt(id[i]), count[i]));
            if (kind[i] == BackgroundKind) rewards.Add(new(new(id[i], 0, (int)TotalItemType.Item_BgID), count[i]));
        }
        return rewards;
    }
}

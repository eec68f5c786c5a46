namespace Velmora.Game.Rewards;

/// <summary>
/// The one way in which the game gives the player anything. What is queued is theirs at once, and saved as pending; a show then
/// takes the whole queue, lays it out in a panel and lets it fly to the bars and buttons that hold it. A show grants nothing.
/// </summary>
public sealed partial class RewardManager
{
    readonly OrderedDictionary<TotalItemData, int> needGetRewards = [];

    public static RewardManager Instance => Stage.Current.Single<RewardManager>();

    /// <summary>How many kinds of items wait to be shown.</summary>
    public int NeedGetRewardCount => needGetRewards.Count;

    /// <summary>Grants the item at once and queues it for the next show.</summary>
    /// <param name="saveData">False: the player has it already, it is only to be shown.</param>
    public void AddNeedGetReward(TotalItemData rewardType, int rewardNum, bool saveData = true)
    {
        if (rewardNum == 0) return;
        if (saveData) SaveRewardData(rewardType, rewardNum);
        needGetRewards[rewardType] = needGetRewards.GetValueOrDefault(rewardType) + rewardNum;
    }

    public void AddNeedGetReward(IEnumerable<KeyValuePair<TotalItemData, int>> rewards)
    {
        foreach (var (item, num) in rewards) AddNeedGetReward(item, num);
    }

    public void AddNeedGetReward(IEnumerable<ItemData> rewards)
    {
        foreach (var reward in rewards) AddNeedGetReward(reward.type, reward.num);
    }

    /// <summary>Lists that don't pair up give nothing.</summary>
    public void AddNeedGetReward(IReadOnlyList<TotalItemData> rewardTypeList, IReadOnlyList<int> rewardNumList)
    {
        if (rewardTypeList.Count == rewardNumList.Count) AddNeedGetReward(rewardTypeList.Zip(rewardNumList, KeyValuePair.Create));
    }

    public void AddNeedGetReward(ProductNameType product) => AddNeedGetReward(ContentsOf(product));

    public void SaveRewardData(ProductNameType product)
    {
        foreach (var reward in ContentsOf(product)) SaveRewardData(reward.type, reward.num);
    }

    /// <summary>Grants an item without queuing it.</summary>
    /// <param name="isSyncData">No show will follow: the item goes straight into the stock, and its bar hears of it.</param>
    public void SaveRewardData(TotalItemData rewardType, int rewardNum, bool isSyncData = false)
    {
        var player = GameManager.PlayerData;
        switch (rewardType.TotalItemType)
        {
            case TotalItemType.Item_BgID:
                player.BuyBGID(rewardType.RefID == 0 ? rewardType.ID : rewardType.RefID);
                break;
            case TotalItemType.Item_TileID:
                player.BuyTileID(rewardType.RefID);
                break;
            case TotalItemType.RemoveAds:
                player.IsRemoveAds = true;
                break;
            case var _ when isSyncData:
                player.AddItemNum(rewardType, rewardNum);
                Announce(rewardType.TotalItemType, rewardNum);
                break;
            default:
                player.AddAdditionalItem(rewardType, rewardNum);
                break;
        }
    }

    void Announce(TotalItemType type, int num)
    {
        if (type == TotalItemType.Coin) GameManager.Event.Fire(this, CoinNumChangeEventArgs.Create(num, null));
        if (type is TotalItemType.InfiniteLife or TotalItemType.Life)
            GameManager.Event.Fire(this, LifeNumChangeEventArgs.Create(num, null));
    }

    static IEnumerable<ItemData> ContentsOf(ProductNameType product) =>
        GameManager.DataTable.Get<DTShopPackageData>().GetShopPackageData(product)?.GetItemDatas() ?? [];
}

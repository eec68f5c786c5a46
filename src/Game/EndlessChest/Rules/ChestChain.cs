namespace Velmora.Game.EndlessChest;

/// <summary>
/// Chests that are opened strictly in order, for as long as the offer runs. The free ones that lie between the last opened and the next
/// sold one are owed to the player, and paid when the offer is settled.
/// </summary>
public static class ChestChain
{
    public const string Purpose = "EndlessChest";

    /// <summary>The offer that is open to the player now.</summary>
    public static EndlessTreasureScheduleData? Offer =>
        Model.IsEndlessUnlock && Table.EndlessTreasureDatas.Count > 0 && Schedule.GetEndlessDataByDateTimeNow() is { } row
            && !Model.IsHaveOverById(row.ActivityID) ? row : null;

    /// <summary>The place of the chest that is opened next, from 1.</summary>
    public static int Current => Model.Data.CurChestId;

    public static bool HasFreeChests => Table.GetFreeRewardChest(Current).Count > 0;

    static EndlessChestModel Model => EndlessChestModel.Instance;

    static DTEndlessTreasureData Table => GameManager.DataTable.Get<DTEndlessTreasureData>();

    static DTEndlessTreasureScheduleData Schedule => GameManager.DataTable.Get<DTEndlessTreasureScheduleData>();

    public static EndlessTreasureDatas At(int place) => Table.GetEndlessTreasureDatasById(place);

    public static List<ItemData> ContentOf(int place) => [.. At(place).RewardIdsDict.Select(item => new ItemData(item.Key, item.Value))];

    /// <summary>Null for a free chest.</summary>
    public static PurchaseOrder? OrderFor(int place)
    {
        if (At(place).ProductID <= 0) return null;
        var name = GameManager.DataTable.Get<DTProductID>().GetProductNameById(At(place).ProductID);
        return new(Enum.TryParse<ProductNameType>(name, out var product) ? product : ProductNameType.None, Purpose, place);
    }

    /// <summary>False, and nothing happens, for any chest but the next, and for one that is sold.</summary>
    public static bool OpenFree(int place)
    {
        if (place != Current || OrderFor(place) != null) return false;
        Grant(place);
        MoveOn();
        return true;
    }

    /// <summary>What was paid for is granted even if the chain is somewhere else by now.</summary>
    public static void OpenBought(int place)
    {
        Grant(place);
        if (place != Current) return;
        Model.RecordBuyChestId(At(place).ActivityID);
        MoveOn();
    }

    /// <summary>Closes an offer that is over, once. True: what it owed is granted, and queued for a show.</summary>
    public static bool Settle(bool paysOnlyBuyers)
    {
        var id = Model.Data.LastActivityId > 0 ? Model.Data.LastActivityId : Model.Data.ActivityId;
        // one that the calendar no longer knows is over as well
        if (id == 0 || Schedule.GetEndlessDataByActivityId(id) is { IsOver: false } || Model.IsHaveOverById(id)) return false;
        var owed = paysOnlyBuyers && !Model.Data.IsPurchase ? [] : Model.GetRcordFreeRewards() ?? [];
        Model.Balance();
        RewardManager.Instance.AddNeedGetReward(owed);
        return owed.Count > 0;
    }

    /// <summary>Card packs wait to be opened in a show; all else is in the stock at once.</summary>
    static void Grant(int place)
    {
        foreach (var (item, count) in At(place).RewardIdsDict)
        {
            if (item.IsCardPack()) RewardManager.Instance.AddNeedGetReward(item, count);
            else RewardManager.Instance.SaveRewardData(item, count, isSyncData: true);
        }
    }

    static void MoveOn()
    {
        Model.RecordGetRewardChestId(Current);
        Model.RecordCanGetRewards(Table.GetNormalFreeRewardChest(Current), Table.GetCardFreeRewardChest(Current));
    }
}

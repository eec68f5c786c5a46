/*
 * Names the orders for the season pass and hands over what a paid order contains. The purpose of
 * an order decides the way: one bought in season goes to Activate, which opens the paid track,
 * while a last chance pays all paid rewards at once. Both write to the shared TilePassModel.
 */
namespace Velmora.Game.TilePass;

/// <summary>What is for sale: the pass, the super pass, the step from one to the other, and an ended period's last chance.</summary>
public static class PassProducts
{
    public const int Coins = 1000, SuperFuel = 100;

    const string InSeason = "TilePass", AfterSeason = "TilePassLastChance";

    public static PurchaseOrder Pass => new(ProductNameType.VIP_Pass, InSeason);

    /// <summary>
    /// Worked out at each reading: once the pass is owned, this becomes the discounted step up.
    /// </summary>
    public static PurchaseOrder SuperPass => new(Model.IsVIP ? ProductNameType.Super_VIP_Discount : ProductNameType.Super_VIP, InSeason);

    public static PurchaseOrder LastChance => new(ProductNameType.VIP_Pass, AfterSeason);

    static TilePassModel Model => TilePassModel.Instance;

    static IEnumerable<PassReward> VipRewards => SeasonPass.Stages.Select((_, stage) => new PassReward(stage, IsVip: true));

    /// <summary>The coins, and the paid rewards of every stage, reached or not.</summary>
    public static List<ItemData> LastChanceItems() =>
    [
        .. from item in VipRewards.SelectMany(reward => reward.Items()).Append(new(TotalItemData.Coin, Coins))
           group item.num by item.type into counts
           orderby counts.Key.TotalItemType
           select new ItemData(counts.Key, counts.Sum()),
    ];

    public static void Deliver(PurchaseOrder order)
    {
        if (order.Purpose == InSeason) Activate(order.Product);
        if (order.Purpose == AfterSeason) TakeLastChance();
    }

    static void Activate(ProductNameType product)
    {
        TilePassUtil.RecordTilePassPurchase(GameManager.DataTable.Get<DTProductID>().GetProductID(product) ?? "");
        Model.IsVIP = true;
        // The step up brings no coins, as they came with the pass before it.
        if (product != ProductNameType.Super_VIP_Discount) RewardManager.Instance.SaveRewardData(TotalItemData.Coin, Coins, true);
        if (product == ProductNameType.VIP_Pass) return;
        Model.IsSuperVIP = true;
        // Only the two super products get this far; the plain pass has returned above.
        Model.TotalTargetNum += SuperFuel;
    }

    static void TakeLastChance()
    {
        TilePassUtil.RecordLastChancePurchase();
        Model.IsVIP = true;
        RewardManager.Instance.AddNeedGetReward(LastChanceItems());
        // Marks the rewards just queued as claimed. With IsVIP now set, reached stages would
        // otherwise count as unclaimed and be paid again.
        foreach (var reward in VipRewards) Model.AddRewardGetStatus(reward.Key);
    }
}

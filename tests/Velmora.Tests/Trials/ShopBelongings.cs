using Velmora.Game.Shop;
using Velmora.Game.TilePass;

namespace Velmora.Tests;

/// <summary>What a purchase for money may change.</summary>
static class ShopBelongings
{
    /// <summary>The last one that was granted; empty for who has never bought.</summary>
    public static string LastTransaction => PurchaseModel.Instance.Data.Transactions.LastOrDefault() ?? "";

    /// <summary>One whole package, from a banner with its three helpers; or the pig's coins.</summary>
    public static bool IsOnePurchase(IEnumerable<ProductNameType> everBought, Dictionary<TotalItemType, int> change)
    {
        var text = Stage.Current.Assets.ReadBytes("Tables/DTShopPackageData.json"); // a witness may look before the game has
        var table = TableReader.Read<DTShopPackageData>(nameof(DTShopPackageData), text);
        return everBought.Any(product =>
        {
            var rest = new Dictionary<TotalItemType, int>(change);
            foreach (var item in table.GetShopPackageItemDatas(product) ?? [])
                rest[item.type.TotalItemType] = rest.GetValueOrDefault(item.type.TotalItemType) - item.num;
            rest.Remove(TotalItemType.InfiniteLife); // time isn't counted among the items
            var beyond = rest.Where(entry => entry.Value != 0).ToList();
            return product switch
            {
                ProductNameType.Coffer_Bank_1 or ProductNameType.Coffer_Bank_2 => beyond is [{ Key: TotalItemType.Coin, Value: >= 1000 }],
                >= ProductNameType.PropFavor1 and <= ProductNameType.PropFavor3 => beyond is [{ Value: PropPack.Count }],
                ProductNameType.VIP_Pass or ProductNameType.Super_VIP => beyond is [{ Key: TotalItemType.Coin, Value: PassProducts.Coins }],
                ProductNameType.Frog_ad => ProgressBelongings.IsRestOfThePond(beyond),
                >= ProductNameType.Endless_Treasure_Package_1 and <= ProductNameType.Endless_Treasure_Package_5 =>
                    ProgressBelongings.IsOneSoldChest(beyond),
                >= ProductNameType.Halloween_Merge_Offer_1 and <= ProductNameType.Halloween_Merge_Offer_9 =>
                    MergeBelongings.IsOneOffer(product, beyond),
                _ => beyond is [],
            };
        });
    }
}

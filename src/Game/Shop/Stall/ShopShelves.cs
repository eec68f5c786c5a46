/*
 * Builds the shop's list of packages from the data table, sorted and then cut to what the view and
 * the player's past purchases allow.
 */
namespace Velmora.Game.Shop;

/// <summary>Which packages the shop lists.</summary>
public static class ShopShelves
{
    const int FoldedTier = 1, UnfoldedTier = 2, BundlesWhileFolded = 2;

    public static List<ShopPackageData> GetShopPackagesData(bool isUnfold)
    {
        var table = GameManager.DataTable.Get<DTShopPackageData>();
        var player = GameManager.PlayerData;
        var rows = table.GetShopPackageDatas(isUnfold ? UnfoldedTier : FoldedTier).OrderBy(row => row.Sort).ToList();
        if (player.GetEverBoughtSpecialOfferPack()) rows.RemoveAll(row => row.BarName == nameof(ShopSpecialOfferBar));
        // Bought special offers are already gone here, so they use up neither of the two places:
        // bundles A, B, C and a plain row D give A, B, D.
        if (!isUnfold) return [.. rows.Except(rows.Where(IsBundle).Skip(BundlesWhileFolded))];

        if (!player.IsRemoveAds && table.GetShopPackageData(ProductNameType.Remove_Ads_New_Pro) is { } removeAds) rows.Add(removeAds);
        return rows;
    }

    static bool IsBundle(ShopPackageData row) => row.BarName is nameof(ShopSpecialOfferBar) or nameof(ShopPackageBar);
}

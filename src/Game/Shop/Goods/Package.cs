namespace Velmora.Game.Shop;

/// <summary>What a product holds, by the package table. Whatever shows a package reads it here.</summary>
public static class Package
{
    /// <summary>Empty for a product whose feature grants it.</summary>
    public static IReadOnlyList<ItemData> Of(ProductNameType product) =>
        GameManager.DataTable.Get<DTShopPackageData>().GetShopPackageItemDatas(product) ?? [];

    public static int CoinsOf(ProductNameType product) => Of(product).Where(IsCoins).Sum(item => item.num);

    /// <summary>All but the coins.</summary>
    public static IReadOnlyList<ItemData> ExtrasOf(ProductNameType product) => [.. Of(product).Where(item => !IsCoins(item))];

    static bool IsCoins(ItemData item) => item.type == TotalItemData.Coin;
}

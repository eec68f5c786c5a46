namespace Velmora.Tables;

static class ShopCheck
{
    static readonly string[] bars = ["ShopCoinBar", "ShopPackageBar", "ShopRemoveAdsBar", "ShopSpecialOfferBar"];

    public static void Look(TableSet tables, Faults faults)
    {
        var products = tables.Get<DTProductID>().ProductIDDatas;
        foreach (var row in products)
        {
            var place = $"DTProductID, {row.ProductName}";
            faults.Unless(Enum.TryParse<ProductNameType>(row.ProductName, out _), place, "no product has that name");
            faults.Unless(row.Price > 0, place, "it has no price");
            faults.Unless(products.Count(other => other.ProductID == row.ProductID) == 1, place, "another product has the same number in the store");
        }
        foreach (var row in tables.Get<DTShopPackageData>().ShopPackageDatas.Where(row => row.ShowType > ProductPosType.None))
        {
            var place = $"DTShopPackageData, {row.Type}";
            faults.Unless(bars.Contains(row.BarName), place, $"the shop has no bar \"{row.BarName}\"");
            faults.Unless(products.Exists(product => product.ProductName == row.Type.ToString()), place, "the shop shows it, but it isn't sold");
        }
    }
}

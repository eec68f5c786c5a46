/*
 * Checks that products can be sold and that the shop shows only what is sold. The product rows are
 * read once and serve both loops: the first checks each product by itself and against the others,
 * the second joins packages to products by name.
 */
namespace Velmora.Tables;

static class ShopCheck
{
    /// <summary>
    /// BarName must match one of these exactly, including upper and lower case.
    /// </summary>
    static readonly string[] bars = ["ShopCoinBar", "ShopPackageBar", "ShopRemoveAdsBar", "ShopSpecialOfferBar"];

    public static void Look(TableSet tables, Faults faults)
    {
        var products = tables.Get<DTProductID>().ProductIDDatas;
        foreach (var row in products)
        {
            var place = faults.At($"DTProductID, {row.ProductName}");
            place.Must(Enum.TryParse<ProductNameType>(row.ProductName, out _), "no product has that name");
            place.Must(row.Price > 0, "it has no price");
            // The count includes the row itself, so 1 means unique, and two products that share a
            // number are both reported.
            place.Must(products.Count(other => other.ProductID == row.ProductID) == 1, "another product has the same number in the store");
        }
        // Packages at None or below have no place in the shop, so they need neither a bar nor a
        // product.
        foreach (var row in tables.Get<DTShopPackageData>().ShopPackageDatas.Where(row => row.ShowType > ProductPosType.None))
        {
            var place = faults.At($"DTShopPackageData, {row.Type}");
            place.Must(bars.Contains(row.BarName), $"the shop has no bar \"{row.BarName}\"");
            place.Must(products.Exists(product => product.ProductName == row.Type.ToString()), "the shop shows it, but it isn't sold");
        }
    }
}

/*
 * Builds the catalogue of what can be bought and the packages that say what each product holds, in
 * one pass over the product names. A product takes its contents and price from its own line or,
 * lacking one, from the season offer of its size. Comparison products enter only the catalogue and
 * free twins only the packages; a product without contents gets no package.
 */
using System.Text.RegularExpressions;

namespace Velmora.Tables;

/// <summary>The catalogue of products and what they hold.</summary>
static partial class ShopMaker
{
    /// <summary>
    /// Ends the name of a crossed-out price. CoinWorth prices it from the contents: 5,000 coins
    /// make 4.95, rounded down to 4, less 0.01 is 3.99. Each item in such a pack needs an entry in
    /// coinPrices, or the lookup throws.
    /// </summary>
    const string Comparison = "_line";

    /// <summary>What the shop asks in coins for one of an item; infinite life by the minute.</summary>
    static readonly Dictionary<int, double> coinPrices = new()
    {
        [1] = 1, [2] = 1900 / 3.0, [3] = 1300, [4] = 2900 / 3.0, [5] = 1300, [6] = 1300, [18] = 15, [21] = 2900 / 3.0,
    };

    public static void Make(Maker maker)
    {
        var listed = maker.Read("products").ToDictionary(line => line["Product"]);
        var sizes = maker.Read("season-offers").ToDictionary(line => line["Size"]);
        var (catalogue, packages) = (new DTProductID(), new DTShopPackageData());
        foreach (var product in Enum.GetValues<ProductNameType>().Where(product => product != ProductNameType.None))
        {
            var name = product.ToString();
            // a crossed-out price names what the contents of its pack cost in coins
            var isComparison = name.EndsWith(Comparison);
            // The ending is cut off, so a comparison finds the line of the pack it belongs to.
            var line = listed.GetValueOrDefault(isComparison ? name[..^Comparison.Length] : name);
            var size = SizeOf(name);
            // A product with neither a line of its own nor a known size throws here.
            var contents = (line ?? sizes[size]).Prize("Contents");
            if (name.Contains("_Card_")) contents = contents.With(size switch { "Small" => 53, "Middle" => 54, _ => 55 }, 1);

            // the free twins of a pack are granted, never bought
            if (!FreeTwin().IsMatch(name))
                catalogue.ProductIDDatas.Add(MakeProduct(
                    product, isComparison ? CoinWorth(contents) : (line ?? sizes[size]).Fraction("Price")));
            if (!isComparison && contents.Parts is { Length: > 0 })
                packages.ShopPackageDatas.Add(MakePackage(maker, product, contents, line));
        }
        maker.Tables.Add(catalogue);
        maker.Tables.Add(packages);
    }

    /// <summary>
    /// The ID is the enum value plus one, as in the endless chests, so reordering the enum
    /// renumbers products.
    /// </summary>
    static ProductIDData MakeProduct(ProductNameType product, double price) => new()
    {
        ID = (int)product + 1,
        ProductName = product.ToString(),
        ProductID = "velmora." + product.ToString().ToLowerInvariant(),
        ProductType = product.ToString().StartsWith("Remove_Ads") ? StoreProductType.NonConsumable : StoreProductType.Consumable,
        Price = price,
    };

    /// <summary>
    /// The line is null for a product known only by its size: its texts are then empty, and its
    /// order and shop part 0.
    /// </summary>
    static ShopPackageData MakePackage(Maker maker, ProductNameType product, Prize contents, Sheet.Line? line) => new()
    {
        ID = (int)product + 1,
        Type = product,
        ProductNameTerm = ShopText(maker, line?["Title"]),
        Items = contents.Items,
        Nums = contents.Counts,
        ShowType = (ProductPosType)(line?.Number("Shop part") ?? 0),
        BarName = line?["Bar"] ?? "",
        Sort = line?.Number("Order") ?? 0,
        SideMarkTerm = ShopText(maker, line?["Mark"]),
    };

    /// <summary>
    /// Stages count as sizes, so "Stage_2" reads the "Middle" offer. A name without a size gives an
    /// empty string and needs its own line.
    /// </summary>
    static string SizeOf(string name) =>
        Size().Match(name).Value switch { "Stage_1" => "Small", "Stage_2" => "Middle", "Stage_3" => "Big", var size => size };

    /// <summary>
    /// The English text is part of the key, so equal titles share one entry.
    /// </summary>
    static string ShopText(Maker maker, string? english) => string.IsNullOrEmpty(english) ? "" : maker.Text("Shop." + english, english);

    /// <summary>1,000 coins count as 0.99; rounded down, so that no price is an invention.</summary>
    static double CoinWorth(Prize contents) =>
        Math.Floor(contents.Parts.Sum(part => part.Count * coinPrices[part.Item]) / 1000 * 0.99) - 0.01;

    [GeneratedRegex("Small|Middle|Big|Getall|Stage_[123]")]
    private static partial Regex Size();

    /// <summary>
    /// Matches names that end in "_Free" and one digit, and numbered travel packages such as
    /// "Travel_Package_Small_2".
    /// </summary>
    [GeneratedRegex(@"_Free\d$|^Travel_Package_(Small|Big)_\d$")]
    private static partial Regex FreeTwin();
}

/*
 * Checks the lookups of the tables for shop packages, products, story lines, idle remarks and
 * decoration objects. Each test fills a table with a few rows in memory, so neither files nor a
 * running game are needed. Rows that must not be found stand among those that must, and lookups
 * without a match are checked for the value that callers have to expect: null, an empty text or
 * list, or a default.
 */
namespace Velmora.Tests;

public class ContentTableTests
{
    [Fact]
    public void TheShopListsWhatItsPartShows()
    {
        var shop = new DTShopPackageData
        {
            ShopPackageDatas =
            [
                new() { Type = ProductNameType.VIP_Pass, Items = "1,2,3", Nums = "5,6" },
                new() { Type = ProductNameType.Big_Bundle, ShowType = ProductPosType.ShopMenu_2, Items = "1,3", Nums = "500,2" },
                new() { Type = ProductNameType.Coins_1000, ShowType = ProductPosType.ShopMenu_1 },
                new() { Type = ProductNameType.Giant_Bundle, ShowType = ProductPosType.ShopMenu_3 },
            ],
        };
        // Part 2 shows the rows of ShopMenu_1 and ShopMenu_2 in table order. ShopMenu_3 stays out,
        // and so does the pass, whose ShowType isn't set.
        Assert.Equal([ProductNameType.Big_Bundle, ProductNameType.Coins_1000], shop.GetShopPackageDatas(2).Select(row => row.Type));
        // Items and Nums are paired by position: item 1 with 500, item 3 with 2.
        Assert.Equal(
            [(TotalItemData.Coin, 500), (TotalItemData.Prop_ChangePos, 2)],
            shop.GetShopPackageItemDatas(ProductNameType.Big_Bundle)!.Select(item => (item.type, item.num)));
        Assert.Null(shop.GetShopPackageItemDatas(ProductNameType.VIP_Pass)); // its lists don't pair up
        Assert.Null(shop.GetShopPackageItemDatas(ProductNameType.Frog_ad));
    }

    [Fact]
    public void ProductsAreFoundByNameAndNumber()
    {
        var products = new DTProductID
        {
            ProductIDDatas = [new()
            {
                ID = 14, ProductName = "Remove_Ads", ProductID = "store.ads", ProductType = StoreProductType.NonConsumable, Price = 3.99,
            }],
        };
        Assert.Equal(("store.ads", "store.ads"), (products.GetProductID(ProductNameType.Remove_Ads), products.GetProductID(14)));
        // Number 0 gives an empty name while an unknown number gives null, so callers have to tell
        // the two apart.
        Assert.Equal(
            ("", "Remove_Ads", null), (products.GetProductNameById(0), products.GetProductNameById(14), products.GetProductNameById(15)));
        // An unknown store code costs 0 and, below, counts as Consumable; neither lookup throws.
        Assert.Equal((3.99, 0), (products.GetProductPriceByCode("store.ads", "EUR"), products.GetProductPriceByCode("other", "EUR")));
        Assert.Equal(
            (StoreProductType.NonConsumable, StoreProductType.Consumable),
            (products.GetProductType("store.ads"), products.GetProductType("other")));
    }

    [Fact]
    public void AMomentOfTheStoryKeepsItsLinesInOrder()
    {
        // Keys count the matching lines from 1. Line c belongs to another area and uses up no
        // number, so b and d become 1 and 2.
        var story = new DTHelp { HelpDatas = [Line(1, 0, "a"), Line(1, 2, "b"), Line(2, 2, "c"), Line(1, 2, "d")] };
        Assert.Equal([(1, "b"), (2, "d")], story.GetDictByBuildSchedule(1, 2).Select(line => (line.Key, line.Value.Dialogue)));
        Assert.Equal((true, false), (story.IsShowStory(2, 2), story.IsShowStory(2, 0)));

        static HelpData Line(int area, int step, string text) => new() { Chapter = area, BuildSchedule = step, Dialogue = text };
    }

    [Theory]
    [InlineData(2, 0)]
    [InlineData(3, 1)]
    [InlineData(5, 1)]
    [InlineData(6, 0)]
    public void ARemarkHasItsTime(int restored, int remarks)
    {
        // Both ends of the range count: the remark is there from 3 to 5 restored objects. The
        // empty first row must never match, and role 2 has nothing to say.
        var table = new DTIdleDialogue
        {
            IdleDialogueData = [new(), new() { Chapter = 4, Role = 1, BuildScheduleStart = 3, BuildScheduleEnd = 5 }],
        };
        Assert.Equal(remarks, table.GetAllAvailableIdleDialogueData(4, restored, 1).Count);
        Assert.Empty(table.GetAllAvailableIdleDialogueData(4, restored, 2));
    }

    [Fact]
    public void AnObjectCanWaitForOthers()
    {
        // An unset RequireString means no conditions and gives an empty list, not a failure to
        // parse an empty number.
        Assert.Empty(new DecorateItem().Require);
        Assert.Equal([101, 103], new DecorateItem { RequireString = "101,103" }.Require);
    }
}

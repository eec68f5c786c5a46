/*
 * Makes sure that the endless row of chests keeps leading to one that is sold, and that each sold
 * chest names an existing product. A chest with a ProductID above 0 counts as sold.
 */
namespace Velmora.Tables;

static class EndlessChestCheck
{
    /// <summary>
    /// Only the last 24 chests are searched for a sold one, and a shorter table fails outright.
    /// </summary>
    const int Cycle = 24;

    public static void Look(TableSet tables, Faults faults)
    {
        var chests = tables.Get<DTEndlessTreasureData>().EndlessTreasureDatas;
        // the free chests ahead are summed up to the next one that is sold
        var isSold = chests.Count >= Cycle && chests.TakeLast(Cycle).Any(chest => chest.ProductID > 0);
        faults.At("DTEndlessTreasureData").Must(isSold, $"none of the last {Cycle} chests is sold");

        var products = tables.Get<DTProductID>();
        foreach (var chest in chests.Where(chest => chest.ProductID > 0))
            faults.At($"DTEndlessTreasureData, chest {chest.ActivityID}")
                .Must(products.GetProductID(chest.ProductID) != null, $"there is no product {chest.ProductID}");
    }
}

namespace Velmora.Tables;

static class EndlessChestCheck
{
    const int Cycle = 24;

    public static void Look(TableSet tables, Faults faults)
    {
        var chests = tables.Get<DTEndlessTreasureData>().EndlessTreasureDatas;
        // the free chests ahead are summed up to the next one that is sold
        faults.Unless(chests.Count >= Cycle && chests.TakeLast(Cycle).Any(chest => chest.ProductID > 0), "DTEndlessTreasureData", $"none of the last {Cycle} chests is sold");
        foreach (var chest in chests.Where(chest => chest.ProductID > 0))
            faults.Unless(tables.Get<DTProductID>().GetProductID(chest.ProductID) != null, $"DTEndlessTreasureData, chest {chest.ActivityID}", $"there is no product {chest.ProductID}");
    }
}

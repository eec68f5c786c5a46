namespace Velmora.Game.Shop;

/// <summary>The pack of the season, and what becomes of its free gifts when it is over.</summary>
public static class Seasons
{
    public static DTSeasonPackSchedule Table => GameManager.DataTable.Get<DTSeasonPackSchedule>();

    public static PackSeason? OnSale => Table.OnSale(Dates.Now);

    /// <summary>Grants the gifts that were paid for and not taken in time. False when there are none.</summary>
    public static bool GiveOverdueGifts()
    {
        var (twin, two) = (TwinGift.IsOverdue, TwoGifts.IsOverdue);
        if (twin) TwinGift.Give();
        if (two) TwoGifts.GiveAll();
        return twin || two;
    }
}

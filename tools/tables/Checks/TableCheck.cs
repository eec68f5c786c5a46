namespace Velmora.Tables;

/// <summary>
/// Looks through all tables for what would surprise the game: references to nothing, numbers that stand twice,
/// weights of nothing, loops without an end.
/// </summary>
public static class TableCheck
{
    static readonly Action<TableSet, Faults>[] checks =
    [
        RowCheck.Look, PrizeCheck.Look, LevelCheck.Look, ThemeCheck.Look, ShopCheck.Look, LadderCheck.Look,
        EndlessChestCheck.Look, KitchenCheck.Look, CardCheck.Look, ObjectiveCheck.Look, StoryCheck.Look,
        MergeCheck.Look, MergeThemeCheck.Look, DigCheck.Look,
    ];

    public static IReadOnlyList<string> FindFaults(TableSet tables)
    {
        var faults = new Faults();
        foreach (var look in checks)
        {
            try
            {
                look(tables, faults);
            }
            catch (Exception fault)
            {
                // a fault that another check has named already may stop this one
                faults.At(look.Method.DeclaringType!.Name).Add($"it stopped: {fault.Message}");
            }
        }
        return faults.All;
    }
}

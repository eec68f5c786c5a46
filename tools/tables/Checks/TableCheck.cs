namespace Velmora.Tables;

/// <summary>Looks through all tables for what would surprise the game: references to nothing, numbers that stand twice, weights of nothing, loops without an end.</summary>
public static class TableCheck
{
    delegate void Check(TableSet tables, Faults faults);

    static readonly Check[] checks =
    [
        RowCheck.Look, PrizeCheck.Look, LevelCheck.Look, ThemeCheck.Look, ShopCheck.Look, LadderCheck.Look,
        EndlessChestCheck.Look, KitchenCheck.Look, CardCheck.Look, ObjectiveCheck.Look, StoryCheck.Look,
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
                faults.Add($"{look.Method.DeclaringType!.Name} stopped", fault.Message);
            }
        }
        return faults.All;
    }
}

/// <summary>What is wrong, each with its place.</summary>
sealed class Faults
{
    readonly List<string> all = [];

    public IReadOnlyList<string> All => all;

    public void Add(string place, string fault) => all.Add($"{place}: {fault}");

    public void Unless(bool isRight, string place, string fault)
    {
        if (!isRight) Add(place, fault);
    }
}

/*
 * Checks the levels and tasks of two kitchens, the usual one and the harvest one, which share
 * their row types and so their rules. Look works out what differs, the number of foods that can be
 * ordered and the most kinds of tiles, and hands it to LookAtLevel.
 */
namespace Velmora.Tables;

static class KitchenCheck
{
    /// <summary>The kitchen's tiles, and those that fill up the harvest kitchen beside what its guests order.</summary>
    const int Kinds = 11, Fillers = 9;

    /// <summary>
    /// The largest wave of guests that may arrive together.
    /// </summary>
    const int Seats = 3;

    public static void Look(TableSet tables, Faults faults)
    {
        foreach (var level in tables.Get<DTKitchenLevelData>().KitchenLevelDatas)
            LookAtLevel(level, ordered: level.MinTileNumber, most: Kinds, faults.At($"DTKitchenLevelData, level {level.ID}"));
        foreach (var level in tables.Get<DTHarvestKitchenLevelData>().KitchenLevelDatas)
        {
            // With 5 foods and a MinTileNumber of 4, an order can choose among 4 foods, and the
            // level may use up to 14 kinds of tiles.
            var foods = level.FoodNeedNumberList.Count;
            LookAtLevel(
                level, Math.Min(foods, level.MinTileNumber), foods + Fillers, faults.At($"DTHarvestKitchenLevelData, level {level.ID}"));
        }
        LookAtTasks(tables.Get<DTKitchenTaskData>().KitchenTaskDatas, "DTKitchenTaskData", faults);
        LookAtTasks(tables.Get<DTHarvestKitchenTaskData>().KitchenTaskDatas, "DTHarvestKitchenTaskData", faults);
    }

    static void LookAtLevel(DTKitchenLevelDatas level, int ordered, int most, Faults.Place place)
    {
        var (fewest, usual) = (level.MinTileNumber, level.NormalTileNumber);
        place.Must(fewest >= 1 && fewest <= usual && usual <= most, $"its kinds of tiles don't lie between 1 and {most}");
        // a guest searches until the foods of the order differ
        place.Must(level.FoodTypeNumber is 1 or 2 && level.FoodTypeNumber <= ordered, "an order can't have so many different foods");
        // Each weight needs an amount to go with it. Amounts beyond the last weight are let
        // through.
        place.Must(level.FoodNumberList.Count >= level.FoodProbabilityList.Count, "an amount of food is missing");
        place.Must(level.FoodNumberList.All(amount => amount > 0), "an order asks for nothing");
        place.Must(level.FoodProbabilityList.All(weight => weight > 0), "an amount has no weight");
        place.Must(level.TargetCustomer > 0 && level.WaveCustomerNumList.All(customers => customers > 0), "nobody comes");
        // The pattern asks for at least one wave before Max runs, which would throw on an empty
        // list. The check above passes an empty list, so this one has to catch it.
        place.Must(level.WaveCustomerNumList is [_, ..] waves && waves.Max() <= Seats, $"its waves don't fit {Seats} seats");
    }

    static void LookAtTasks(IEnumerable<DTKitchenTaskDatas> tasks, string table, Faults faults)
    {
        // Starting from 0 makes the first ID at least 1, and the strict comparison refuses
        // duplicates. Each task is measured against the one just before it: 1, 3, 2, 3 gives one
        // fault, at the 2.
        var last = 0;
        foreach (var task in tasks)
        {
            var place = faults.At($"{table}, stage {task.ID}");
            place.Must(task.ID > last, "it stands below a later stage");
            place.Must(task.TargetPraise > 0 && task.ChallengeToolNumber > 0, "it costs nothing");
            place.Must(task.StartingSpeed > 0, "its tiles stand still");
            last = task.ID;
        }
    }
}

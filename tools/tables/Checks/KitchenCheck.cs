namespace Velmora.Tables;

static class KitchenCheck
{
    /// <summary>The kitchen's tiles, and those that fill up the harvest kitchen beside what its guests order.</summary>
    const int Kinds = 11, Fillers = 9;

    public static void Look(TableSet tables, Faults faults)
    {
        foreach (var level in tables.Get<DTKitchenLevelData>().KitchenLevelDatas)
            LookAtLevel(level, $"DTKitchenLevelData, level {level.ID}", ordered: level.MinTileNumber, most: Kinds, faults);
        foreach (var level in tables.Get<DTHarvestKitchenLevelData>().KitchenLevelDatas)
        {
            var foods = level.FoodNeedNumberList;
            LookAtLevel(level, $"DTHarvestKitchenLevelData, level {level.ID}", Math.Min(foods.Count, level.MinTileNumber), foods.Count + Fillers, faults);
        }
        LookAtTasks(tables.Get<DTKitchenTaskData>().KitchenTaskDatas, "DTKitchenTaskData", faults);
        LookAtTasks(tables.Get<DTHarvestKitchenTaskData>().KitchenTaskDatas, "DTHarvestKitchenTaskData", faults);
    }

    static void LookAtLevel(DTKitchenLevelDatas level, string place, int ordered, int most, Faults faults)
    {
        faults.Unless(level.TargetCustomer > 0, place, "nobody comes");
        faults.Unless(level.MinTileNumber >= 1 && level.MinTileNumber <= level.NormalTileNumber && level.NormalTileNumber <= most, place, $"its kinds of tiles don't lie between 1 and {most}");
        // a guest searches until the foods of the order differ
        faults.Unless(level.FoodTypeNumber is 1 or 2 && level.FoodTypeNumber <= ordered, place, "an order can't have so many different foods");
        faults.Unless(level.FoodNumberList.Count >= level.FoodProbabilityList.Count && level.FoodNumberList.All(amount => amount > 0), place, "an amount of food is missing");
        faults.Unless(level.FoodProbabilityList.All(weight => weight > 0), place, "an amount has no weight");
        faults.Unless(level.WaveCustomerNumList.All(customers => customers > 0), place, "a wave brings nobody");
    }

    static void LookAtTasks(IEnumerable<DTKitchenTaskDatas> tasks, string table, Faults faults)
    {
        var last = 0;
        foreach (var task in tasks)
        {
            var place = $"{table}, stage {task.ID}";
            faults.Unless(task.ID > last, place, "it stands below a later stage");
            faults.Unless(task.TargetPraise > 0 && task.ChallengeToolNumber > 0, place, "it costs nothing");
            faults.Unless(task.StartingSpeed > 0, place, "its tiles stand still");
            last = task.ID;
        }
    }
}

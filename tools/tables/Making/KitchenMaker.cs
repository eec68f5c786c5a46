namespace Velmora.Tables;

/// <summary>The stages of both kitchens, each with its level.</summary>
static class KitchenMaker
{
    /// <summary>What the guests of the harvest kitchen order, stage by stage: the ingredients of that stage's dish.</summary>
    static readonly string[] harvestFoods =
    [
        "1,2", "3,5", "1,6,7", "8,9,11", "12,5,3", "13,14,5", "15,16,6", "2,1,6", "8,7,3", "3,14,13",
        "5,1,11,7", "6,14,9,7", "8,9,16,11", "15,1,16,11", "18,14,3,5",
    ];

    /// <summary>
    /// Found with the bot (the command "kitchens"), which is to win 95 of 100 levels at the first stage and 80 at the last. The belt
    /// is slow for long and then rushes: a level is lost by taking too many rows, and hardly by a slow hand.
    /// </summary>
    static readonly Pace[] kitchenPace =
    [
        new(9, 4, 5.5f), new(9, 5, 5.5f), new(9, 5, 6), new(9, 9, 5.5f), new(9, 9, 6), new(9, 9, 6.7f), new(9, 9, 7), new(9, 10, 6.2f),
        new(9, 10, 6.6f), new(9, 11, 5.5f),
    ];

    static readonly Pace[] harvestPace =
    [
        new(10, 5, 5.5f), new(10, 6, 5.2f), new(10, 6, 11.4f), new(9, 8, 4.5f), new(9, 8, 5.5f), new(10, 8, 4.64f), new(10, 8, 4.64f),
        new(10, 8, 5.5f), new(10, 8, 9.4f), new(10, 8, 9.9f), new(11, 8, 4.64f), new(11, 8, 6.1f), new(11, 8, 6.1f), new(11, 8, 8.02f),
        new(11, 8, 9.6f),
    ];

    /// <summary>With more, a harvest level would last longer than three minutes.</summary>
    const int MostHarvestCustomers = 8;

    /// <summary>From this stage on an order may name two foods, and the belt begins a little faster.</summary>
    const int FirstFullStage = 4;

    public static void Make(Maker maker)
    {
        var (kitchen, harvest) = (maker.Ladder("kitchen"), maker.Ladder("harvest-kitchen"));
        List<DTHarvestKitchenTaskDatas> harvestTasks = [.. harvest.Select(MakeTask<DTHarvestKitchenTaskDatas>)];
        List<DTHarvestKitchenLevelDatas> harvestLevels = [.. harvest.Select(MakeLevel<DTHarvestKitchenLevelDatas>)];
        for (var i = 0; i < harvestTasks.Count; i++) (harvestTasks[i].DishID, harvestLevels[i].FoodNeedNumber) = (i + 1, harvestFoods[i]);

        maker.Tables.Add(new DTKitchenTaskData { KitchenTaskDatas = [.. kitchen.Select(MakeTask<DTKitchenTaskDatas>)] });
        maker.Tables.Add(new DTKitchenLevelData { KitchenLevelDatas = [.. kitchen.Select(MakeLevel<DTKitchenLevelDatas>)] });
        maker.Tables.Add(new DTHarvestKitchenTaskData { KitchenTaskDatas = harvestTasks });
        maker.Tables.Add(new DTHarvestKitchenLevelData { KitchenLevelDatas = harvestLevels });
        maker.Tables.Add(new DTHarvestKitchenChestData { KitchenChestDatas = [.. maker.Ladder("harvest-chest").Select(MakeChest)] });
    }

    static T MakeTask<T>(Sheet.Line line) where T : DTKitchenTaskDatas, new()
    {
        var (stage, isHarvest) = (line.Number("Step"), typeof(T) == typeof(DTHarvestKitchenTaskDatas));
        return new()
        {
            ID = stage,
            TargetPraise = line.Number("Needs"),
            ChallengeToolNumber = int.Parse(line["Group"].Replace("costs ", "")),
            StartingLineNum = PaceOf(stage, isHarvest).SteadyRows,
            StartingSpeed = stage < FirstFullStage ? 13 : 14,
            GrowthRate = PaceOf(stage, isHarvest).Growth,
            Rewards = line.Prize("Reward").Items,
            RewardsNum = line.Prize("Reward").Counts,
        };
    }

    static T MakeLevel<T>(Sheet.Line line) where T : DTKitchenLevelDatas, new()
    {
        var (stage, isHarvest) = (line.Number("Step"), typeof(T) == typeof(DTHarvestKitchenLevelDatas));
        return new()
        {
            ID = stage,
            TargetCustomer = isHarvest ? Math.Min(6 + stage / 2, MostHarvestCustomers) : 6 + stage / 2,
            NormalTileNumber = PaceOf(stage, isHarvest).Kinds,
            MinTileNumber = 4,
            FailedNumber = 1,
            FoodTypeNumber = stage < FirstFullStage ? 1 : 2,
            EmotionReduce = 1.2f,
            CoinProbability = 10,
            FoodNumber = "1,2",
            FoodProbability = "70,30",
            WaveCustomerNum = stage <= 5 ? "1,1,2" : "1,1,3",
        };
    }

    static DTHarvestKitchenChestDatas MakeChest(Sheet.Line line) => new()
    {
        ID = line.Number("Step"),
        TargetDishNum = line.Number("Needs"),
        Rewards = line.Prize("Reward").Items,
        RewardsNum = line.Prize("Reward").Counts,
    };

    static Pace PaceOf(int stage, bool isHarvest) => (isHarvest ? harvestPace : kitchenPace)[stage - 1];

    /// <summary>The kinds on the belt, the rows that come at its first speed, and how much faster each later row makes it.</summary>
    sealed record Pace(int Kinds, int SteadyRows, float Growth);
}

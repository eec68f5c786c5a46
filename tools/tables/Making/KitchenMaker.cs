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
    /// How much faster each row makes the belt, stage by stage. Found with the bot (the command "kitchens"), which is to win 95 of 100
    /// levels at the first stage and 80 at the last; a short level needs a steeper rise than a long one.
    /// </summary>
    static readonly float[] kitchenGrowth = [3.2f, 2.55f, 2.8f, 1, 1.05f, 1.01f, 1.03f, 0.67f, 0.7f, 0.61f],
        harvestGrowth = [3.3f, 2.25f, 5.2f, 0.95f, 1.1f, 0.68f, 0.72f, 0.73f, 0.78f, 0.84f, 0.81f, 0.55f, 0.56f, 0.6f, 0.61f];

    /// <summary>With more, a harvest level would last longer than three minutes.</summary>
    const int MostHarvestCustomers = 10;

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
            StartingLineNum = 2,
            StartingSpeed = (isHarvest ? 22 : 20) + stage / 4,
            GrowthRate = (isHarvest ? harvestGrowth : kitchenGrowth)[stage - 1],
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
            NormalTileNumber = isHarvest ? 8 + stage / 6 : 7 + stage / 4,
            MinTileNumber = 4,
            FailedNumber = 1,
            FoodTypeNumber = stage < 4 ? 1 : 2,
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
}

namespace Velmora.Tables;

/// <summary>The stages of both kitchens, each with its level.</summary>
static class KitchenMaker
{
    /// <summary>What the guests of the harvest kitchen order, stage by stage; none of it is among the tiles that only fill up.</summary>
    static readonly string[] harvestFoods =
    [
        "1,2", "3,5", "6,7,1", "8,9,2", "11,12,3", "13,14,5", "15,16,6", "18,1,7", "2,8,11", "3,9,12",
        "5,13,15,1", "6,14,16,2", "7,18,8,3", "9,11,13,5", "12,15,18,6",
    ];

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
        var stage = line.Number("Step");
        return new()
        {
            ID = stage,
            TargetPraise = line.Number("Needs"),
            ChallengeToolNumber = int.Parse(line["Group"].Replace("costs ", "")),
            StartingLineNum = 6,
            StartingSpeed = 12 + stage,
            GrowthRate = 0.5f,
            Rewards = line.Prize("Reward").Items,
            RewardsNum = line.Prize("Reward").Counts,
        };
    }

    static T MakeLevel<T>(Sheet.Line line) where T : DTKitchenLevelDatas, new()
    {
        var stage = line.Number("Step");
        return new()
        {
            ID = stage,
            TargetCustomer = 6 + stage / 2,
            NormalTileNumber = 5 + stage / 3,
            MinTileNumber = 4,
            FailedNumber = 1,
            FoodTypeNumber = stage < 4 ? 1 : 2,
            EmotionReduce = 1.2f,
            CoinProbability = 10,
            FoodNumber = "1,2",
            FoodProbability = "70,30",
            WaveCustomerNum = stage < 4 ? "1,1,2" : "1,2,2,3",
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

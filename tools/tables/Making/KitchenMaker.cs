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
    /// Found with the bot (the command "kitchens"): a slow hand wins nearly every first stage at once, and needs two tries later on.
    /// The belt never rushes, for its speed outlasts a loss: who pays to go on must have the time to serve the rest.
    /// </summary>
    const float KitchenSpeed = 14, KitchenGrowth = 1;

    const int KitchenSteadyRows = 5;

    /// <summary>It hardly hurries: nothing lowers the belt any more when the last guests sit there.</summary>
    const float HarvestSpeed = 16, HarvestGrowth = 0.6f;

    const int HarvestSteadyRows = 4;

    const int FirstKinds = 7, StagesPerKind = 5;

    /// <summary>With more, a level would last longer than three minutes.</summary>
    const int MostCustomers = 8;

    /// <summary>From this stage on an order may name two foods.</summary>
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
            StartingLineNum = isHarvest ? HarvestSteadyRows : KitchenSteadyRows,
            StartingSpeed = isHarvest ? HarvestSpeed : KitchenSpeed,
            GrowthRate = isHarvest ? HarvestGrowth : KitchenGrowth,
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
            TargetCustomer = Math.Min(6 + stage / 2, MostCustomers),
            NormalTileNumber = FirstKinds + stage / StagesPerKind,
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
}

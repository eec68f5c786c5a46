namespace Velmora.Game.Data;

/// <summary>The stages of a kitchen: the praise that each needs and what it pays.</summary>
public abstract class KitchenTaskTable<T> where T : DTKitchenTaskDatas
{
    public List<T> KitchenTaskDatas { get; init; } = [];
}

public sealed class DTKitchenTaskData : KitchenTaskTable<DTKitchenTaskDatas>;

public sealed class DTHarvestKitchenTaskData : KitchenTaskTable<DTHarvestKitchenTaskDatas>;

public class DTKitchenTaskDatas : KitchenReward
{
    public int ID { get; init; }
    public int TargetPraise { get; init; }

    /// <summary>Tickets that one try costs.</summary>
    public int ChallengeToolNumber { get; init; }

    /// <summary>Rows of tiles that still come at the starting speed.</summary>
    public int StartingLineNum { get; init; }

    public float StartingSpeed { get; init; }

    /// <summary>Added with each row after those.</summary>
    public float GrowthRate { get; init; }
}

public sealed class DTHarvestKitchenTaskDatas : DTKitchenTaskDatas
{
    public int DishID { get; set; }
}

/// <summary>What a stage or a chest of a kitchen pays.</summary>
public abstract class KitchenReward
{
    List<TotalItemData>? rewardsList;
    List<int>? rewardsNumList;

    public string Rewards { get; init; } = "";
    public string RewardsNum { get; init; } = "";

    public List<TotalItemData> RewardsList => rewardsList ??= Cell.Items(Rewards);

    public List<int> RewardsNumList => rewardsNumList ??= Cell.StrictNumbers(RewardsNum);
}

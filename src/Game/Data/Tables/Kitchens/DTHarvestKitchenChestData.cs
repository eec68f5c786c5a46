/*
 * Holds the chest rows, each joining a dish target to the rewards that KitchenReward parses on
 * demand.
 */
namespace Velmora.Game.Data;

/// <summary>The chests that finished dishes fill.</summary>
public sealed class DTHarvestKitchenChestData
{
    public List<DTHarvestKitchenChestDatas> KitchenChestDatas { get; init; } = [];
}

public sealed class DTHarvestKitchenChestDatas : KitchenReward
{
    public int ID { get; init; }
    public int TargetDishNum { get; init; }
}

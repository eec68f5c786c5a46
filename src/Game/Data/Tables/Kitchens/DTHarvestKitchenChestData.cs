namespace Velmora.Game.Data;

/// <summary>The chests that finished dishes fill.</summary>
public sealed class DTHarvestKitchenChestData
{
    public List<DTHarvestKitchenChestDatas> KitchenChestDatas { get; init; } = [];

    public DTHarvestKitchenChestDatas? GetKitchenChestDataById(int id) => KitchenChestDatas.Find(row => row.ID == id);
}

public sealed class DTHarvestKitchenChestDatas : KitchenReward
{
    public int ID { get; init; }
    public int TargetDishNum { get; init; }
}

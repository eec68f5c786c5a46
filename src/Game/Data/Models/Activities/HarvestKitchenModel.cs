namespace Velmora.Game.Data;

public sealed class HarvestKitchenData : KitchenDataBase
{
    public int chestId;
    public int finishedActivityId;
}

/// <summary>The harvest kitchen: its round, and the last one that was finished.</summary>
public sealed class HarvestKitchenModel : KitchenModelBase<HarvestKitchenModel, HarvestKitchenData>
{
    public int ChestId { get => Data.chestId; set => Change(ref Data.chestId, value); }

    public override bool EverFinishedTargetActivityID(int activityId) => Data.finishedActivityId == activityId;

    public override void RecordFinishedActivityId(int activityId) => Change(ref Data.finishedActivityId, activityId);
}

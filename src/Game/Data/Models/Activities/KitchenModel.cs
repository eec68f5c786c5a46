/*
 * Adds to the shared kitchen round a list of finished activity ids, which Init does not clear.
 */
namespace Velmora.Game.Data;

public sealed class KitchenData : KitchenDataBase
{
    public List<int> finishedActivityIdList = [];
}

/// <summary>The kitchen: its round, and the rounds that were finished.</summary>
public sealed class KitchenModel : KitchenModelBase<KitchenModel, KitchenData>
{
    public override bool EverFinishedTargetActivityID(int activityId) => Data.finishedActivityIdList.Contains(activityId);

    public override void RecordFinishedActivityId(int activityId)
    {
        // Keeps each id in the list once and skips the save when nothing would change.
        if (EverFinishedTargetActivityID(activityId)) return;
        Data.finishedActivityIdList.Add(activityId);
        SaveToLocal();
    }
}

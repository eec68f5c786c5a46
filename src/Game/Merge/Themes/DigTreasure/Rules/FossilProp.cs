/*
 * Turns the best fossil into the final chest in two ways: a tap queues the chest's rewards and
 * removes the fossil, while a settlement adds the same rewards to its own list.
 */
namespace Velmora.Game.Merge;

/// <summary>The mine's main route. The last fossil always holds the best final chest.</summary>
public sealed class FossilProp : DefaultProp
{
    protected internal override void OnClick()
    {
        if (!WantsTap) return;
        RewardManager.Instance.AddNeedGetReward(BestChest(Board.Tables));
        MergeModel.Instance.GetFinalRewardTime++;
        Board.ReleaseProp(this);
        // The rewards are queued by now, because the screen answers this news by opening the panel
        // that shows them.
        Board.Tell(new FossilClaimed(Square));
        GameManager.Firebase.RecordMessageByEvent("Merge_Final_Box_Claim");
    }

    protected internal override void Settle(Settlement settlement, int propId, PropSavedData data)
    {
        if (propId == settlement.Activity.MaxPropId) settlement.Add(BestChest(settlement.Activity.Tables));
    }

    static List<ItemData> BestChest(MergeTables tables) => tables.FinalChests.MaxIdDataRow?.Rewards ?? [];
}

/*
 * Covers three moments of a main-route thing: a merge may raise the saved top stage and throw out
 * extras, a tap opens the top thing, and settling pays for one left over. Tap and settlement both
 * advance GetFinalRewardTime.
 */
namespace Velmora.Game.Merge;

/// <summary>A thing of the main route. Making it throws out extras; the last one is the final chest.</summary>
public class DefaultProp : MaxProp
{
    public override bool WantsTap => PropId == Board.Activity.MaxPropId;

    protected internal override void OnClick()
    {
        if (PropId != Board.Activity.MaxPropId) return;
        RewardManager.Instance.AddNeedGetReward(Board.Activity.NextFinalChest);
        MergeModel.Instance.GetFinalRewardTime++;
        Board.ReleaseProp(this);
        Board.Tell(new FinalChestOpened());
        GameManager.Firebase.RecordMessageByEvent("Merge_Final_Box_Claim");
    }

    protected internal override void OnGeneratedByMerge()
    {
        var level = PropIds.LevelOf(PropId);
        // Stages start at 0: 10103 is level 3, so stage 2, and counts as first only while the
        // saved maximum is below 2.
        var stage = level - 1;
        var isFirst = stage > MergeModel.Instance.CurrentMaxMergeStage;
        if (isFirst)
        {
            MergeModel.Instance.CurrentMaxMergeStage = stage;
            Board.Tell(new MaxStageUpgrade(this));
        }
        // A level without an outputs row also skips the bubble roll in the base.
        if (Board.Tables.Outputs.GetDataRow(level) is not { } outputs) return;
        base.OnGeneratedByMerge();
        foreach (var propId in outputs.AdditionalPropIds.Where(id => isFirst || id != PropIds.FirstStar)) Board.ThrowOut(propId, Square);
    }

    protected internal override void Settle(Settlement settlement, int propId, PropSavedData data)
    {
        if (propId != settlement.Activity.MaxPropId) return;
        // Counts up before the lookup: after 4 chests, two leftovers ask for chests 5 and 6.
        settlement.Add(settlement.Activity.Tables.FinalChest(++MergeModel.Instance.GetFinalRewardTime)?.Rewards ?? []);
    }
}

/*
 * Checks the tables that only two of the merge themes use. Look builds one row reader over the raw
 * table texts and shares it between two checks: the one for the tree reads its rows directly, the
 * one for the thief through a MergeTables of its theme. Each check gets a fault place of its own,
 * so that a message names the theme it is about.
 */
namespace Velmora.Tables;

/// <summary>What only Winter Feast and Sweetheart Square have: the tree's bubbles, the thief's stages, things with contents.</summary>
static class MergeThemeCheck
{
    /// <summary>
    /// The limit is inclusive: a stage with 7 bubbles passes, one with 8 is a fault.
    /// </summary>
    const int MostBubbles = 7;

    public static void Look(TableSet tables, Faults faults)
    {
        var rows = new RowTables(tables.RowTexts.GetValueOrDefault, faults.At("Merge").Add);
        LookAtTree(rows, PrizeCheck.ItemNumbers(tables), faults.At($"Merge, {MergeTheme.Christmas}"));
        LookAtThief(new(rows, MergeTheme.LoveGiftBattle), faults.At($"Merge, {MergeTheme.LoveGiftBattle}"));
    }

    static void LookAtTree(RowTables rows, HashSet<int> items, Faults.Place place)
    {
        foreach (var stage in rows.Get<DRChristmasBubbleConfig>(DRChristmasBubbleConfig.Table))
            place.Must(stage.MaxBubbleNum <= MostBubbles, $"stage {stage.Id} has too many bubbles");
        foreach (var prize in rows.Get<DRChristmasBubbleReward>(DRChristmasBubbleReward.Table))
            place.Must(items.Contains(prize.RewardId), $"there is no item {prize.RewardId}");
    }

    static void LookAtThief(MergeTables merge, Faults.Place place)
    {
        var rewards = merge.Get<DRMerchantReward>(DRMerchantReward.Table);
        // A stage and its reward are joined by having the same Id.
        foreach (var stage in merge.Get<DRMerchantInventory>(DRMerchantInventory.Table))
            place.Must(rewards.HasDataRow(stage.Id), $"stage {stage.Id} gives nothing");
        // Rewards and the output of generators are gathered before the lookup, so that Distinct
        // reports a missing thing once, however many rows name it.
        var things = rewards.SelectMany(row => row.ChestReward.Concat(row.UnitReward))
            .Concat(merge.Generators.SelectMany(row => row.Things));
        foreach (var id in things.Distinct()) place.Must(merge.Props.HasDataRow(id), $"there is no thing {id}");
    }
}

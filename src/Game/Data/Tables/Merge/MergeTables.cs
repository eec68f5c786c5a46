namespace Velmora.Game.Data;

/// <summary>The tables of one theme of the merge game, and what is looked up in them.</summary>
public sealed class MergeTables(RowTables tables, MergeTheme theme)
{
    readonly Dictionary<string, object> known = [];

    public RowTable<DRProp> Props => Get<DRProp>("PropData");

    public RowTable<DRAttachment> Attachments => Get<DRAttachment>("AttachmentData");

    public RowTable<DRPropMerge> Routes => Get<DRPropMerge>("PropMergeData");

    public RowTable<DRMergeAdditionalOutput> Outputs => Get<DRMergeAdditionalOutput>("MergeAdditionalOutput");

    public RowTable<DRMergeGenerateBubble> Bubbles => Get<DRMergeGenerateBubble>("MergeGenerateBubble");

    public RowTable<DRChestPropReward> Chests => Get<DRChestPropReward>("ChestPropRewardData");

    public RowTable<DRGeneratePropWeights> Weights => Get<DRGeneratePropWeights>("GeneratePropWeights");

    public RowTable<DRMergeFinalChestReward> FinalChests => Get<DRMergeFinalChestReward>("MergeFinalChestRewardData");

    public RowTable<DRMergeOffer> Offers => Get<DRMergeOffer>("MergeOfferData");

    public RowTable<DRPropDistributedMap> StartingBoard => Get<DRPropDistributedMap>("PropDistributedMap");

    /// <summary>Only the two themes that are games of their own have things with contents.</summary>
    public RowTable<DRCanGenerateProp> Generators => Get<DRCanGenerateProp>("CanGenerateProp");

    /// <summary>Only the mine has clods and stages.</summary>
    public RowTable<DRDigOutput> DigOutputs => Get<DRDigOutput>("DigOutputData");

    public RowTable<DRMergeStageReward> Stages => Get<DRMergeStageReward>("MergeStageRewardData");

    public RowTable<T> Get<T>(string prefix) where T : DataRowBase, new()
    {
        if (!known.TryGetValue(prefix, out var table)) known[prefix] = table = tables.Get<T>($"{prefix}_{theme}");
        return (RowTable<T>)table;
    }

    public DRPropMerge? RouteOf(int propId) => Routes.FirstOrDefault(route => route.MergeRoute.Contains(propId));

    /// <summary>The step on its route, from 1.</summary>
    public int RankOf(int propId) => RouteOf(propId)?.MergeRoute.IndexOf(propId) + 1 ?? 1;

    /// <summary>What two of this thing become; 0 where it is the last of its route, or the next has no row.</summary>
    public int NextOf(int propId)
    {
        var next = RouteOf(propId)?.MergeRoute.ElementAtOrDefault(RankOf(propId)) ?? 0;
        return Props.HasDataRow(next) ? next : 0;
    }

    /// <summary>The row that names the price of this thing in a bubble.</summary>
    public DRMergeGenerateBubble? BubbleHolding(int propId) => Bubbles.FirstOrDefault(row => row.GenerateBubble == propId);

    /// <summary>The last row serves for all further chests.</summary>
    public DRMergeFinalChestReward? FinalChest(int number) => FinalChests.GetDataRow(number) ?? FinalChests.MaxIdDataRow;
}

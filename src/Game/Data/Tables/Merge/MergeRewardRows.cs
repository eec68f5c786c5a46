namespace Velmora.Game.Data;

/// <summary>A row that pays the game's own items.</summary>
public abstract class MergeRewardRow : DataRowBase
{
    public int[] RewardPropIds { get; private set; } = [];

    public int[] RewardPropNums { get; private set; } = [];

    /// <summary>Numbers that name no item are left out.</summary>
    public List<ItemData> Rewards =>
    [
        .. RewardPropIds.Zip(RewardPropNums)
            .Where(reward => TotalItemData.Exists(reward.First))
            .Select(reward => new ItemData(TotalItemData.FromInt(reward.First), reward.Second)),
    ];

    protected override void Read(RowCells cells) => ReadRewards(cells, 3);

    protected void ReadRewards(RowCells cells, int column)
    {
        (RewardPropIds, RewardPropNums) = (cells.Numbers(column), cells.Numbers(column + 1));
        if (RewardPropIds.Length != RewardPropNums.Length) throw new FormatException("items and counts are not as many");
    }
}

/// <summary>By chest: what it holds.</summary>
public sealed class DRChestPropReward : MergeRewardRow;

/// <summary>What the first, second, … final chest of a period holds.</summary>
public sealed class DRMergeFinalChestReward : MergeRewardRow;

/// <summary>A link in the chain of offers, counted from 1.</summary>
public sealed class DRMergeOffer : MergeRewardRow
{
    /// <summary>A <see cref="ProductNameType"/>; 0: the offer is free.</summary>
    public int ProductID { get; private set; }

    protected override void Read(RowCells cells)
    {
        base.Read(cells);
        ProductID = cells.Number(5);
    }
}

namespace Velmora.Game.Data;

/// <summary>By stage: how much the thief can bear, in units, and what a flower does to him.</summary>
public sealed class DRMerchantInventory : DataRowBase
{
    public const string Table = "MerchantInventoryData";

    /// <summary>Where each unit ends: the running sums of their sizes.</summary>
    public int[] UnitValueArray { get; private set; } = [];

    public int TotalUnitValue => UnitValueArray[^1];

    /// <summary>A hit deals at least the first, and less than the second.</summary>
    public int[] ReduceRange { get; private set; } = [];

    /// <summary>In percent.</summary>
    public float CriticalHitProbability { get; private set; }

    public int UnitsPassedBy(int damage) => UnitValueArray.Count(end => end <= damage);

    protected override void Read(RowCells cells)
    {
        var sum = 0;
        UnitValueArray = [.. cells.Numbers(3).Select(size => sum += size)];
        (ReduceRange, CriticalHitProbability) = (cells.Numbers(4), cells.Fraction(5));
        if (ReduceRange is not [var least, var limit] || least >= limit) throw new FormatException("the damage is no range");
    }
}

/// <summary>By stage, one entry a thing: what the thief's gift holds, and what he drops with each unit.</summary>
public sealed class DRMerchantReward : DataRowBase
{
    public const string Table = "MerchantRewardData";

    public int[] ChestReward { get; private set; } = [];

    public int[] UnitReward { get; private set; } = [];

    protected override void Read(RowCells cells) => (ChestReward, UnitReward) = (cells.Repeated(3), cells.Repeated(5));
}

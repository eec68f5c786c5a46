namespace Velmora.Game.Data;

/// <summary>By the tree's stage: how many bubbles float around it.</summary>
public sealed class DRChristmasBubbleConfig : DataRowBase
{
    public const string Table = "ChristmasBubbleConfig";

    public int MaxBubbleNum { get; private set; }

    protected override void Read(RowCells cells) => MaxBubbleNum = cells.Number(4);
}

/// <summary>Something that a bubble of the tree may hold.</summary>
public sealed class DRChristmasBubbleReward : DataRowBase
{
    public const string Table = "ChristmasBubbleReward";

    public int RewardId { get; private set; }

    public int RewardNum { get; private set; }

    public int WeightRandom { get; private set; }

    /// <summary>Minutes until it is ripe.</summary>
    public int CD { get; private set; }

    /// <summary>An advert may end the wait.</summary>
    public bool EnableAd { get; private set; }

    public ItemData Reward => new(TotalItemData.FromInt(RewardId), RewardNum);

    protected override void Read(RowCells cells)
    {
        (RewardId, RewardNum) = (cells.Number(3), cells.Number(4));
        (WeightRandom, CD, EnableAd) = (cells.Number(5), cells.Number(6), cells.Flag(7));
    }
}

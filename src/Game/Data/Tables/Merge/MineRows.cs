namespace Velmora.Game.Data;

/// <summary>By clod: what its first, second and third dig throw out.</summary>
public sealed class DRDigOutput : DataRowBase
{
    public int[][] Outputs { get; private set; } = [];

    protected override void Read(RowCells cells) =>
        Outputs = [cells.Numbers(3), .. Enumerable.Range(4, 2).Select(column => IsBlank(cells, column) ? [] : cells.Numbers(column))];

    static bool IsBlank(RowCells cells, int column) => string.IsNullOrEmpty(cells.From(column).FirstOrDefault());
}

/// <summary>By stage, counted from 1: the gem points that it takes, and what it pays.</summary>
public sealed class DRMergeStageReward : MergeRewardRow
{
    public int TargetNum { get; private set; }

    protected override void Read(RowCells cells)
    {
        TargetNum = cells.Number(3);
        ReadRewards(cells, 4);
    }
}

namespace Velmora.Game.Data;

/// <summary>By the thing that hands them out: the things inside, and how many of each.</summary>
public sealed class DRCanGenerateProp : DataRowBase
{
    /// <summary>One entry a thing.</summary>
    public int[] Things { get; private set; } = [];

    protected override void Read(RowCells cells) => Things = cells.Repeated(3);
}

namespace Velmora.Game.Data;

/// <summary>A thing that can lie on the board, and the name of its picture.</summary>
public class DRProp : DataRowBase
{
    public string AssetName { get; private set; } = "";

    protected override void Read(RowCells cells) => AssetName = cells.Text(3);
}

/// <summary>A cover. The first word of its name is its kind.</summary>
public sealed class DRAttachment : DRProp
{
    public string Kind => AssetName.Split('_')[0];
}

/// <summary>A route: two of one step make the next.</summary>
public sealed class DRPropMerge : DataRowBase
{
    public List<int> MergeRoute { get; private set; } = [];

    protected override void Read(RowCells cells) => MergeRoute = [.. cells.From(3).Where(cell => cell != "").Select(RowCells.ToNumber)];
}

/// <summary>By the best level so far: the chances of the main route's first, second, … thing to come out of a box.</summary>
public sealed class DRGeneratePropWeights : DataRowBase
{
    public float[] GenerateWeights { get; private set; } = [];

    protected override void Read(RowCells cells) => GenerateWeights = cells.FractionsOrNone(3);
}

/// <summary>By the level just made: what jumps out beside it.</summary>
public sealed class DRMergeAdditionalOutput : DataRowBase
{
    public int[] AdditionalPropIds { get; private set; } = [];

    protected override void Read(RowCells cells) => AdditionalPropIds = cells.NumbersOrNone(3);
}

/// <summary>By the thing just made: what may come with it in a bubble, and what freeing that costs.</summary>
public sealed class DRMergeGenerateBubble : DataRowBase
{
    public int GenerateBubble { get; private set; }

    /// <summary>In percent.</summary>
    public int GenerateBubbleProbability { get; private set; }

    public int BubbleCostCoinNum { get; private set; }

    public bool CanBreakByAds { get; private set; }

    protected override void Read(RowCells cells)
    {
        (GenerateBubble, GenerateBubbleProbability) = (cells.Number(3), cells.Number(4));
        (BubbleCostCoinNum, CanBreakByAds) = (cells.Number(5), cells.Flag(6));
    }
}

/// <summary>A row of the starting board, 0 at the top. A square is "thing" or "thing/cover"; 0 is empty.</summary>
public sealed class DRPropDistributedMap : DataRowBase
{
    public (int PropId, int AttachmentId)[] Squares { get; private set; } = [];

    protected override void Read(RowCells cells) => Squares = [.. cells.From(2).Select(ReadSquare)];

    static (int, int) ReadSquare(string cell) => cell.Split('/', StringSplitOptions.RemoveEmptyEntries) switch
    {
        [var prop] => (RowCells.ToNumber(prop), 0),
        [var prop, var cover, ..] => (RowCells.ToNumber(prop), RowCells.ToNumber(cover)),
        _ => throw new FormatException("a square is blank"),
    };
}

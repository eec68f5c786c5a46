namespace Velmora.Game.Dig;

public readonly record struct DigSquare(int Row, int Col);

/// <summary>A gem in the ground, by its upper left square.</summary>
public sealed record BuriedGem(DRGemData Data, int Row, int Col)
{
    public IEnumerable<DigSquare> Squares =>
        from row in Enumerable.Range(Row, Data.Height) from col in Enumerable.Range(Col, Data.Width) select new DigSquare(row, col);

    public bool Covers(DigSquare square) => Squares.Contains(square);
}

/// <summary>What one blow did.</summary>
/// <param name="Struck">The gem that shows below the square, if it broke.</param>
/// <param name="Freed">The same gem, if nothing covers it any more.</param>
public sealed record Blow(DigSquare Square, int TapsLeft, BuriedGem? Struck, BuriedGem? Freed);

/// <summary>The board of one stage: its squares, its gems, and what a blow finds. It knows no pickaxes and no screen.</summary>
public sealed class DigStage
{
    public const int HardTaps = 2, LongestSide = 10;

    readonly HiddenTempleLevelData level;
    readonly int[,] taps;

    /// <summary>The table must know every gem of the level.</summary>
    public DigStage(HiddenTempleLevelData level, RowTable<DRGemData> gems)
    {
        this.level = level;
        Gems = [.. level.GemDatas.Select(gem => new BuriedGem(gems.GetDataRow(gem.GemId)!, gem.Row, gem.Col))];
        taps = new int[Rows, Columns];
        foreach (var (row, col) in Squares)
        {
            var counted = level.DoubleBlockLayoutDatas?.FirstOrDefault(entry =>
                (entry.Row, entry.Col) == (row, col) && entry.CanDigTime > 0);
            var isDug = level.DiggedGridDatas?.Contains(new(row, col)) == true;
            taps[row, col] = isDug ? 0 : counted?.CanDigTime ?? 1;
        }
    }

    public int Number => level.Stage;

    public int Rows => level.BoardRow;

    public int Columns => level.BoardCol;

    public IReadOnlyList<BuriedGem> Gems { get; }

    /// <summary>Row by row.</summary>
    public IEnumerable<DigSquare> Squares =>
        from row in Enumerable.Range(0, Rows) from col in Enumerable.Range(0, Columns) select new DigSquare(row, col);

    public bool IsComplete => Gems.All(IsFree);

    /// <summary>Why the level can't fill the temple of this stage; null if it can.</summary>
    public static string? FindFault(HiddenTempleLevelData level, int stage, RowTable<DRGemData> gems)
    {
        if (level.Stage != stage) return $"it belongs to stage {level.Stage}";
        if (!level.IsValid() || level.BoardRow > LongestSide || level.BoardCol > LongestSide) return "its size is impossible";
        var ids = level.GemDatas.Select(gem => gem.GemId).Order().ToList();
        if (!ids.SequenceEqual(TemplePlan.Of(stage).Sockets.Select(socket => socket.GemId).Order())) return "its gems don't fit the door";
        if (!ids.TrueForAll(id => gems.GetDataRow(id) is { Width: > 0, Height: > 0 })) return "a gem is unknown";

        var board = new DigStage(level, gems);
        var covered = board.Gems.SelectMany(gem => gem.Squares);
        if (!board.Gems.All(gem => board.Has(new(gem.Row, gem.Col))) || !covered.All(board.Has)) return "a gem lies over the edge";
        return covered.CountBy(square => square).Any(square => square.Value > 1) ? "gems overlap" : null;
    }

    public bool Has(DigSquare square) => square.Row >= 0 && square.Row < Rows && square.Col >= 0 && square.Col < Columns;

    public int TapsLeft(DigSquare square) => taps[square.Row, square.Col];

    /// <summary>A square beyond the edge is never dug.</summary>
    public bool IsDug(DigSquare square) => Has(square) && TapsLeft(square) == 0;

    public bool IsFree(BuriedGem gem) => gem.Squares.All(IsDug);

    public bool CanDig(DigSquare square) => Has(square) && !IsDug(square) && !IsComplete;

    public Blow Dig(DigSquare square)
    {
        var left = taps[square.Row, square.Col] = TapsLeft(square) == HardTaps ? 1 : 0;
        var struck = left == 0 ? Gems.FirstOrDefault(gem => gem.Covers(square)) : null;
        return new(square, left, struck, struck != null && IsFree(struck) ? struck : null);
    }

    public HiddenTempleLevelData SaveLevelData() => level with
    {
        DiggedGridDatas = [.. Squares.Where(IsDug).Select(square => new DiggedGridLayoutData(square.Row, square.Col))],
        DoubleBlockLayoutDatas =
        [
            .. Squares.Where(square => !IsDug(square))
                .Select(square => new DoubleBlockLayoutData(square.Row, square.Col, TapsLeft(square))),
        ],
    };
}

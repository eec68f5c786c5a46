/*
 * Holds a dig board as plain data and turns it to and from text. A level's text has one fact per
 * line, which With folds into an empty board; a saved stage is two compact strings, one for the
 * board and one for the blows left. Both readers share Entries, Numbers and ReadTaps, and run
 * inside UnlessBroken, which turns a malformed text into null. Reading checks only the form:
 * whether the board fits its stage is decided by DigStage.FindFault.
 */
using static Velmora.Game.Data.RowCells;

namespace Velmora.Game.Dig;

/// <summary>A gem, by its upper left square.</summary>
public sealed record GemLayoutData(int GemId, int Row, int Col);

/// <summary>
/// Records compare by value, which lets DigStage look up a dug square with a newly made one.
/// </summary>
public sealed record DiggedGridLayoutData(int Row, int Col);

/// <summary>A square, and the blows that it still takes.</summary>
public sealed record DoubleBlockLayoutData(int Row, int Col, int CanDigTime);

/// <summary>A board as it is written down: in a level's text, or in the two strings that save a stage.</summary>
public sealed record HiddenTempleLevelData(int Stage, int LevelId, int BoardRow, int BoardCol)
{
    /// <summary>
    /// The space at the end is part of each word; a line must begin with it to match.
    /// </summary>
    const string StageWord = "STAGE ", SizeWord = "SIZE ", HardWord = "DoubleBlock ";

    public IReadOnlyList<GemLayoutData> GemDatas { get; init; } = [];

    /// <summary>
    /// Null and empty both mean to DigStage that nothing is dug.
    /// </summary>
    public IReadOnlyList<DiggedGridLayoutData>? DiggedGridDatas { get; init; }

    /// <summary>
    /// DigStage gives one blow to a square that isn't listed, and lets a dug square win over its
    /// entry here.
    /// </summary>
    public IReadOnlyList<DoubleBlockLayoutData>? DoubleBlockLayoutDatas { get; init; }

    /// <summary>Below the content folder.</summary>
    public static string FileOf(int levelId) => $"Dig/HT_Level_{levelId}.txt";

    /// <summary>Null where a number is missing or is none.</summary>
    public static HiddenTempleLevelData? ReadLevelData(int levelId, string text) =>
        UnlessBroken(() => Cut(text, '\n').Aggregate(new HiddenTempleLevelData(1, levelId, 0, 0), (level, line) => level.With(line)));

    /// <summary>Null where the strings can't be read.</summary>
    public static HiddenTempleLevelData? LoadLocalLevelData(string board, string taps) => UnlessBroken(() =>
    {
        // Empty parts are dropped, so "2#7#6#7#1/0/1&#", with nothing dug yet, has five parts and
        // leaves DiggedGridDatas null.
        var parts = Cut(board, '#');
        // Fewer than four parts throw here, so the whole result is null and DigRun.LoadLevel turns
        // to a fresh level.
        var head = Numbers(parts, 4);
        return new(head[0], head[1], head[2], head[3])
        {
            GemDatas = parts.Length > 4 ? [.. Entries(parts[4], '&', '/', 3).Select(gem => new GemLayoutData(gem[0], gem[1], gem[2]))] : [],
            DiggedGridDatas = parts.Length > 5
                ? [.. Entries(parts[5], '&', '/', 2).Select(square => new DiggedGridLayoutData(square[0], square[1]))]
                : null,
            DoubleBlockLayoutDatas = [.. ReadTaps(taps)],
        };
    });

    /// <summary>
    /// A level text without a size line stays at 0 by 0 and fails here. The upper limit is checked
    /// in DigStage.FindFault.
    /// </summary>
    public bool IsValid() => BoardRow >= 1 && BoardCol >= 1;

    /// <summary>"2#7#6#7#1/0/1&amp;#0/0&amp;": stage, level, rows, columns, the gems, the dug squares.</summary>
    public string SaveLocalLevelData()
    {
        // Each entry ends with its mark, and Cut drops the empty piece after the last one.
        var gems = string.Concat(GemDatas.Select(gem => $"{gem.GemId}/{gem.Row}/{gem.Col}&"));
        var dug = DiggedGridDatas == null ? "" : "#" + string.Concat(DiggedGridDatas.Select(square => $"{square.Row}/{square.Col}&"));
        return $"{Stage}#{LevelId}#{BoardRow}#{BoardCol}#{gems}{dug}";
    }

    /// <summary>"0_2_1/0_3_2/": row, column and the blows left.</summary>
    public string SaveLocalDoubleBlockData() =>
        string.Concat((DoubleBlockLayoutDatas ?? []).Select(square => $"{square.Row}_{square.Col}_{square.CanDigTime}/"));

    /// <summary>
    /// The counterpart of ReadLevelData. The level id and the dug squares aren't written; the
    /// reader gets the id from its caller.
    /// </summary>
    public string WriteLevelText()
    {
        var hard = DoubleBlockLayoutDatas is { Count: > 0 } ? $"{HardWord}{SaveLocalDoubleBlockData().TrimEnd('/')}\n" : "";
        var gems = string.Concat(GemDatas.Select(gem => $"{gem.GemId}/{gem.Row}_{gem.Col}\n"));
        return $"{StageWord}{Stage}\n{SizeWord}{BoardRow}/{BoardCol}\n{hard}{gems}";
    }

    /// <summary>
    /// Answers a copy with one line added. A later stage or size line replaces the earlier one,
    /// while hard squares and gems add up.
    /// </summary>
    HiddenTempleLevelData With(string line)
    {
        if (After(StageWord) is { } stage) return this with { Stage = ToNumber(stage) };
        if (After(HardWord) is { } hard) return this with { DoubleBlockLayoutDatas = [.. DoubleBlockLayoutDatas ?? [], .. ReadTaps(hard)] };
        if (After(SizeWord) is { } sides)
        {
            var size = Numbers(Cut(sides, '/'), 2);
            return this with { BoardRow = size[0], BoardCol = size[1] };
        }
        // What has no known word must be a gem: "1/0_1" is gem 1 at row 0, column 1. A line that
        // isn't throws, which voids the whole level.
        if (Cut(line, '/') is not [var id, var square, ..]) throw new FormatException("a gem has no place");
        var place = Numbers(Cut(square, '_'), 2);
        return this with { GemDatas = [.. GemDatas, new(ToNumber(id), place[0], place[1])] };

        string? After(string word) => line.StartsWith(word, StringComparison.Ordinal) ? line[word.Length..].Trim() : null;
    }

    static IEnumerable<DoubleBlockLayoutData> ReadTaps(string text) =>
        Entries(text, '/', '_', 3).Select(square => new DoubleBlockLayoutData(square[0], square[1], square[2]));

    /// <summary>
    /// Lazy: a bad number throws only when the entries are walked. Callers must spread them into a
    /// list inside UnlessBroken, or the exception escapes it.
    /// </summary>
    static IEnumerable<int[]> Entries(string text, char between, char inside, int count) =>
        Cut(text, between).Select(entry => Numbers(Cut(entry, inside), count));

    /// <summary>
    /// Numbers beyond the count are ignored; too few throw.
    /// </summary>
    static int[] Numbers(string[] parts, int count) =>
        parts.Length >= count ? [.. parts.Take(count).Select(ToNumber)] : throw new FormatException("a number is missing");

    static string[] Cut(string text, char mark) => text.Split(mark, StringSplitOptions.RemoveEmptyEntries);

    /// <summary>
    /// Catches only what malformed numbers and missing parts throw; other exceptions pass through.
    /// </summary>
    static HiddenTempleLevelData? UnlessBroken(Func<HiddenTempleLevelData> read)
    {
        try
        {
            return read();
        }
        catch (Exception fault) when (fault is FormatException or OverflowException)
        {
            return null;
        }
    }
}

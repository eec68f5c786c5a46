using Velmora.Game.Puzzle;

namespace Velmora.Levels;

/// <summary>
/// The first levels, drawn by hand: they decide whether a player stays. Each has its layers side by side, the lowest on the
/// left, each in the middle of the board. '#' is dealt anew at every start, a letter is always the same kind (A the first of
/// the list), 'i' has ice and 'g' glue.
/// </summary>
static class OpeningLevels
{
    const int PileX = 3;
    const int PileY = 12;

    public static IEnumerable<(int Level, BoardSketch Board, DavoZuzad_LevelData Data)> Read() =>
        File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "Opening", "levels.txt")).Trim().Split("\n\n").Select(Read);

    static (int, BoardSketch, DavoZuzad_LevelData) Read(string text)
    {
        var lines = text.Split('\n');
        var head = lines[0].Split('|', StringSplitOptions.TrimEntries);
        var level = int.Parse(head[0].Split(' ')[0]);
        int[] kinds = [.. head[1].Split(' ').Select(int.Parse)];

        var layers = Columns(lines[1..]);
        var board = new BoardSketch { Name = head[0], Layers = [.. layers.Select(layer => layer.Keys.ToHashSet())] };
        for (var i = 0; i < layers.Count; i++)
            foreach (var (spot, sign) in layers[i])
                if ("#ig".IndexOf(sign) is var attachment and > 0) board.Attachments[(i, spot)] = attachment;
        if (head.Length > 2) Add(board, head[2].Split(' '), new Rng(level));

        var data = board.ToLevel(TileLevelHardType.Normal);
        (data.TileItemArray, data.TotalItemNum) = (kinds, kinds.Length);
        for (var i = 0; i < layers.Count; i++)
            foreach (var (spot, sign) in layers[i])
                if (char.IsUpper(sign)) data.AllLayerTileDict[i + 1][spot.Cell] = new(kinds[sign - 'A']);
        return (level, board, data);
    }

    static void Add(BoardSketch board, string[] extra, Rng random)
    {
        var count = int.Parse(extra[1]);
        if (extra[0] == "ice") Dressing.AddIce(board, count, openOnly: true, random);
        if (extra[0] == "glue") Dressing.AddGlue(board, count, openOnly: true, random);
        if (extra[0] == "piles") PileUp.Add(board, new(PileX, PileY), TileMoveDirectionType.Right, count);
    }

    /// <summary>Upper layers may have fewer rows, so a column that ends early stays empty from there on.</summary>
    static List<Dictionary<Spot, char>> Columns(string[] lines)
    {
        var rows = lines.Select(line => line.Split(' ', StringSplitOptions.RemoveEmptyEntries)).ToList();
        return [.. Enumerable.Range(0, rows[0].Length).Select(i => Layer([.. rows.Where(row => row.Length > i).Select(row => row[i])]))];
    }

    static Dictionary<Spot, char> Layer(List<string> rows) =>
        (from y in Enumerable.Range(0, rows.Count)
         from x in Enumerable.Range(0, rows[y].Length)
         where rows[y][x] != '.'
         select (Spot: new Spot(8 - rows[y].Length + 2 * x, 8 - rows.Count + 2 * y), Sign: rows[y][x]))
        .ToDictionary(tile => tile.Spot, tile => tile.Sign);
}

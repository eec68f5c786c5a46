/*
 * Checks the level files as data: that they load, agree with the lists beside them, can be dealt
 * and seen properly, and differ enough from one another. Read parses one file by folder and
 * number; Start deals it with fixed seeds where a rule depends on the board in play. The
 * comparisons cut a board into squares of half a tile, sixteen to a row, where the tile at cell c
 * covers c, c + 1, c + 16 and c + 17. Faults are gathered before a test fails, so one run can name
 * several bad levels.
 */
using Velmora.Game.Puzzle;

namespace Velmora.Tests;

/// <summary>The level files that the game ships.</summary>
public class LevelContentTests
{
    static readonly string Content = Assets.FindContent();

    [Theory]
    [InlineData("Level", "classes.tsv", 1900)]
    [InlineData("Level_Challenge_Dif", "calendar.tsv", 100)]
    public void EveryLevelCanBePlayedAsItsClassSays(string folder, string list, int count)
    {
        // The first line holds headings. Of the tab-separated columns, 0 is the level, 1 its
        // class, 3 its number of tiles and 4 its number of kinds.
        var classes = File.ReadLines(Path.Combine(Content, "Levels", list)).Skip(1).Select(line => line.Split('\t')).ToList();
        Assert.Equal(Enumerable.Range(1, count).Select(level => $"{level}"), classes.Select(row => row[0]));
        Expect.Nothing(classes.AsParallel()
            .SelectMany(row => Faults(Read(folder, int.Parse(row[0])), row).Select(fault => $"{row[0]}: {fault}")));
    }

    static IEnumerable<string> Faults(DavoZuzad_LevelData level, string[] row)
    {
        if (level.TotalCount % 3 != 0 || level.TotalCount is < 9 or > 219) yield return $"{level.TotalCount} tiles";
        if ($"{level.TileLevelHardType} {level.TotalCount} {level.TotalItemNum}" != $"{row[1]} {row[3]} {row[4]}")
            yield return "another class";
        if (level.TileItemArray.Distinct().Count() != level.TotalItemNum) yield return "kinds";
        if (level.TileItemArray.Except(DavoZuzadUtil.NormalKinds).Any()) yield return "a kind that can't be dealt";
        foreach (var (layer, cells) in level.AllLayerTileDict)
        {
            if (cells.Keys.Any(cell => CellGrid.ColumnOf(cell) > 14 || CellGrid.RowOf(cell) > 14)) yield return "a tile beyond the edge";
            // These steps reach the overlapping cells to the right and below; a tile to the left
            // or above finds this one from its own side. A step of 2 only touches.
            if (cells.Keys.Any(cell => new[] { 1, 15, 16, 17 }.Any(step => cells.ContainsKey(cell + step))))
                yield return $"tiles in each other on layer {layer}";
        }

        // Counted before the board is dealt, since an attachment with nothing to work on is
        // missing afterwards and the two counts then differ.
        var attached = level.AllLayerTileDict.Values.Sum(cells => cells.Values.Count(tile => tile.AttachID > 0));
        var play = Start(level);
        if (play.Board.Tiles.Count(tile => tile.AttachID > 0) != attached) yield return "glue without a partner, or ice that can't break";
        if (play.Board.Tiles.GroupBy(tile => tile.TileID).Any(kind => kind.Count() % 3 != 0))
            yield return "a kind that doesn't come in threes";
        // A hidden tile is one that the rules call open although a higher one is drawn over its
        // middle. Tiles in Above are no fault, because they keep the place shut, nor are those
        // above them, because they must go first.
        if (play.Board.Places.FirstOrDefault(IsHiddenWhileOpen) is { } hidden)
            yield return $"an open tile out of sight at {hidden.Layer}, {hidden.MapID}";

        // piles lean and rise over tiles that they don't cover: those must show their middle all the same
        bool IsHiddenWhileOpen(TilePlace place) => play.Board.Places
            .Where(other => other.Layer > place.Layer && LiesOverMiddle(BoardView.PlaceOf(other) - BoardView.PlaceOf(place)))
            .Except(place.Above)
            .Any(other => !place.Above.Any(above => above.Above.Contains(other))); // else it leaves before this one opens

        static bool LiesOverMiddle(Vector2 distance) =>
            Vector2.Abs(distance) is { X: < TileArt.CellWidth / 2, Y: < TileArt.CellHeight / 2 };
    }

    [Fact]
    public void AQuarterOfEachClassHasGlue()
    {
        // Range takes a start and a count, so 30 and 1871 give levels 30 to 1900. Averaging 1 for
        // glue and 0 for none gives each class its share.
        var classes = Enumerable.Range(30, 1871).Select(level => Read("Level", level)).GroupBy(level => level.TileLevelHardType);
        Assert.All(classes, levels => Assert.InRange(levels.Average(level => HasGlue(level) ? 1 : 0), 0.2, 0.3));

        static bool HasGlue(DavoZuzad_LevelData level) =>
            level.AllLayerTileDict.Values.Any(cells => cells.Values.Any(tile => tile.AttachID == AttachIds.Glue));
    }

    /// <summary>The calendar's boards are met by the same players.</summary>
    static IEnumerable<(string Folder, int Level)> FilesFromFirstHard => Enumerable.Range(30, 1871).Select(level => ("Level", level))
        .Concat(Enumerable.Range(1, 100).Select(level => ("Level_Challenge_Dif", level)));

    [Fact]
    public void NoBoardComesTwice() => Expect.Nothing(FilesFromFirstHard
        .GroupBy(file => Shape(Read(file.Folder, file.Level)))
        .Where(same => same.Count() > 1)
        .Select(same => string.Join(" and ", same)));

    /// <summary>A pile beside it, or another tile here and there, doesn't make a board a new one.</summary>
    [Fact]
    public void NoBoardLooksLikeAnother()
    {
        // The views are made once because 1971 boards give almost two million pairs. Take(i)
        // compares a board only with those before it, so no pair comes up twice.
        var boards = FilesFromFirstHard.Select(file => (File: file, View: QuartersFromAbove(Read(file.Folder, file.Level)))).ToList();
        Expect.Nothing(boards.AsParallel().SelectMany((one, i) => boards.Take(i)
            .Where(other => Likeness(one.View, other.View) >= 0.85)
            .Select(other => $"{other.File} and {one.File}")));

        // The share of squares showing the same quarter, among those that at least one board
        // covers. If 80 squares agree and one board has a separate pile of 4 more, 80 / 84 is 0.95
        // and they are alike; with 16 more it is 0.83 and they pass.
        static double Likeness(byte[] one, byte[] other)
        {
            int same = 0, all = 0;
            for (var square = 0; square < one.Length; square++)
            {
                if ((one[square] | other[square]) == 0) continue;
                all++;
                if (one[square] == other[square]) same++;
            }
            return (double)same / all;
        }
    }

    /// <summary>Which quarter of a tile each square of half a tile shows; 0 where the table is bare.</summary>
    static byte[] QuartersFromAbove(DavoZuzad_LevelData level)
    {
        var squares = new byte[CellGrid.Count];
        // Goes from the lowest layer up, so that a higher tile overwrites what it hides. A tile at
        // 34 writes 1 to 34, 2 to 35, 3 to 50 and 4 to 51.
        foreach (var cell in level.AllLayerTileDict.OrderBy(layer => layer.Key).SelectMany(layer => layer.Value.Keys))
            for (var quarter = 0; quarter < 4; quarter++) squares[cell + CellGrid.At(quarter % 2, quarter / 2)] = (byte)(quarter + 1);
        return squares;
    }

    /// <summary>They are what people remember, so they would know a picture again, even with other edges, a row further down or wider.</summary>
    [Fact]
    public void SuperHardLevelsDontLookAlikeWithinFiveHundred()
    {
        var boards = Enumerable.Range(30, 1871).Select(level => (Level: level, Data: Read("Level", level)))
            .Where(board => board.Data.TileLevelHardType == TileLevelHardType.Heroic)
            .Select(board => (board.Level, Squares: FromAbove(board.Data)))
            .Select(board => (board.Level, board.Squares, Wider: Widened(board.Squares)))
            .ToList();
        Expect.Nothing(
            from one in boards
            from other in boards
            where other.Level - one.Level is > 0 and <= 500
            where LookAlike(one.Squares, other.Squares) || LookAlike(one.Wider, other.Squares) || LookAlike(one.Squares, other.Wider)
            select $"{one.Level} and {other.Level}");

        // Tries nine shifts, from four rows up to four down. Both limits are shares of the squares
        // that either board covers: 100 squares each with 80 shared make 120, so the outline falls
        // short of 96, but 78 shared squares that agree on being open or not are enough.
        static bool LookAlike(Dictionary<int, bool> one, Dictionary<int, bool> other) => Enumerable.Range(-4, 9).Any(rows =>
        {
            var step = CellGrid.At(0, rows);
            var shared = one.Where(square => other.ContainsKey(square.Key + step)).ToList();
            var all = one.Count + other.Count - shared.Count;
            return shared.Count >= 0.8 * all || shared.Count(square => other[square.Key + step] == square.Value) >= 0.65 * all;
        });
    }

    /// <summary>With one more tile across its middle; empty where the table has no room for it.</summary>
    static Dictionary<int, bool> Widened(Dictionary<int, bool> squares)
    {
        const int right = CellGrid.InRow / 2;
        // A square in column 0 or 15 would be pushed into a neighbouring row. The empty result
        // shares nothing with a board that has tiles, so LookAlike turns it down.
        if (squares.Keys.Any(square => CellGrid.ColumnOf(square) is 0 or CellGrid.InRow - 1)) return [];
        // Columns 0 to 7 go one left and 8 to 15 one right, which frees 7 and 8 for the loop to
        // fill again. A row over columns 4 to 11 then covers 3 to 12.
        var wider = squares.ToDictionary(square => square.Key + (CellGrid.ColumnOf(square.Key) < right ? -1 : 1), square => square.Value);
        foreach (var (square, isOpen) in squares)
            if (CellGrid.ColumnOf(square) is right - 1 or right) wider.Add(square, isOpen);
        return wider;
    }

    /// <summary>The squares of half a tile that a board covers, and whether an open tile lies there.</summary>
    static Dictionary<int, bool> FromAbove(DavoZuzad_LevelData level)
    {
        var squares = new Dictionary<int, bool>();
        // Goes from the top layer down, since TryAdd keeps the first value that a square gets.
        // Whether a tile is open has to be asked before its own squares are added.
        foreach (var cell in level.AllLayerTileDict.OrderByDescending(layer => layer.Key).SelectMany(layer => layer.Value.Keys))
        {
            int[] under = [cell, cell + 1, cell + CellGrid.At(0, 1), cell + CellGrid.At(1, 1)];
            var isOpen = !under.Any(squares.ContainsKey);
            foreach (var square in under) squares.TryAdd(square, isOpen);
        }
        return squares;
    }

    /// <summary>The same wherever the board lies and whichever way it is turned over.</summary>
    static string Shape(DavoZuzad_LevelData level)
    {
        // A board and its mirror images yield the same four strings, so the smallest can stand for
        // them. Ordinal comparison keeps that choice free of the culture.
        return new[] { Turned(1, 1), Turned(-1, 1), Turned(1, -1), Turned(-1, -1) }.Min(StringComparer.Ordinal)!;

        string Turned(int across, int down)
        {
            // Turned positions lie between -238 and 238, so 1000 a layer keeps the layers apart
            // when sorted. Subtracting the first number removes where the board lies: 34 and 36 on
            // layer 1 become 1034 and 1036 and then "0 2", just like 50 and 52.
            var tiles = (from layer in level.AllLayerTileDict
                         from cell in layer.Value.Keys
                         select layer.Key * 1000 + CellGrid.At(CellGrid.ColumnOf(cell) * across, CellGrid.RowOf(cell) * down))
                .Order()
                .ToList();
            return string.Join(' ', tiles.Select(tile => tile - tiles[0]));
        }
    }

    /// <summary>What the guides of the first levels point at.</summary>
    [Fact]
    public void TheGuidesFindTheirTiles()
    {
        Assert.Equal([9, 21, 24, 33, 27], Enumerable.Range(1, 5).Select(level => Read("Level", level).TotalCount));

        // The last tile names the kind: exactly three of it must be open, and its tiles must share
        // one row.
        var first = Start(Read("Level", 1)).Board.Tiles.ToList();
        var pointedAt = first.FindAll(tile => tile.TileID == first[^1].TileID);
        Assert.Equal(3, pointedAt.Count(tile => !tile.IsBeCover));
        Assert.Single(pointedAt.DistinctBy(tile => CellGrid.RowOf(tile.MapID)));

        var undo = Start(Read("Level", 5)).Board;
        var tapped = undo.Tiles.First(tile => tile.Layer == undo.Places[^1].Layer);
        Assert.True(undo.Tiles.Count(tile => tile.TileID == tapped.TileID && !tile.IsBeCover) >= 3);

        var ice = Start(Read("Level", 11)).Board;
        var iced = ice.Tiles.Last(tile => tile.AttachID == AttachIds.Ice).Layer;
        var firstIced = ice.Tiles.First(tile => tile.Layer == iced && tile.AttachID == AttachIds.Ice);
        Assert.Equal((false, 0), (firstIced.IsBeCover, ice.PlaceAt(iced, firstIced.MapID + 2)!.Tile!.AttachID));

        var glue = Start(Read("Level", 21)).Board;
        var glued = glue.Tiles.Last(tile => tile.AttachID == AttachIds.Glue);
        Assert.Equal(glue.Places[^1].Layer, glued.Layer);
        Assert.Same(glue.PlaceAt(glued.Layer, glued.MapID - 2)!.Tile, ((AttachLogic_2)glued.AttachLogic!).Partner);
    }

    [Fact]
    public void TheCurrentLevelIsPreparedFromItsFile()
    {
        using var game = new StageDriver(new StageOptions { Now = new DateTime(2026, 5, 4), Content = Content, Data = "" });
        // InitData takes no arguments, so the table and the current level number have to be in
        // place before it runs.
        GameManager.DataTable.CreateDataTable<DTLevelID>().ReadNow();
        LevelModel.Instance.SetLevelNum(1900);
        var level = DavoZuzadPanelData.InitData()!;
        Assert.Equal(DavoZuzadPanelData.GetNowLevelTileTotalCount(), level.DavoZuzadData.TotalCount);
        Assert.DoesNotContain(
            level.DavoZuzadData.AllLayerTileDict.Values, cells => cells.Values.Any(tile => DavoZuzadUtil.IsNeedRandom(tile.TileID)));
        Assert.Null(DavoZuzad_LevelData.GetDavoZuzadLevelData(5000));
    }

    static PuzzlePlay Start(DavoZuzad_LevelData level)
    {
        // Deals a copy, so the level that was read stays as its file has it. Fixed seeds make a
        // fault come back on the next run, and dealing and play are given the same pile
        // directions.
        PileDirections piles = [];
        return new PuzzlePlay(DavoZuzadUtil.GetNewData(level.Copy(), piles, new Rng(1)), piles, new Rng(1));
    }

    static DavoZuzad_LevelData Read(string folder, int level) =>
        DavoZuzad_LevelData.FromJson(File.ReadAllText(Path.Combine(Content, "Assets", "DavoZuzad", "Res", folder, $"{level}.json")));
}

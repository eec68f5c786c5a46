/*
 * Tests the rules of LevelDraft by calling it directly and comparing the whole board as text. Each
 * test has its own empty content folder, so a level starts without tiles until something is laid
 * or saved. Lay makes one change on the current layer and returns what Text prints: layers parted
 * by "|", each with its cells and tiles, as in "1: 34=5 36=8". Cells count sixteen to a row, so a
 * tile's neighbours are 2 cells away across and 32 down.
 */
using Velmora.Game.Puzzle;

namespace Velmora.Tests;

/// <summary>Drawing levels in the editor, without its screen.</summary>
public sealed class LevelDraftTests : IDisposable
{
    readonly string content = Directory.CreateTempSubdirectory("velmora-content-").FullName;
    readonly StageDriver driver;
    readonly LevelDraft draft = new();

    public LevelDraftTests()
    {
        driver = new(new StageOptions { Now = new(2026, 5, 4), Data = "", Content = content });
        draft.Init(1);
    }

    /// <summary>
    /// The driver goes first, because it was given the folder that is deleted next.
    /// </summary>
    public void Dispose()
    {
        driver.Dispose();
        Directory.Delete(content, recursive: true);
    }

    /// <summary>
    /// Cells are 60 apart and cell 0 has its middle at -420, 420, so column 1 begins at -390.
    /// Points outside go to the edge: -481 would be row 15 but gives row 14, and 14 * 16 + 14 is
    /// 238.
    /// </summary>
    [Theory]
    [InlineData(-440, 450, 0)]
    [InlineData(-391, 420, 0)]
    [InlineData(-390, 420, 1)]
    [InlineData(0, 0, 119)]
    [InlineData(420, -481, 238)]
    public void APointBelongsToTheNearestCell(float x, float y, int cell) => Assert.Equal(cell, DraftBoard.CellAt(new(x, y)));

    [Fact]
    public void TilesOfALayerNeverOverlap()
    {
        Assert.Equal("1: 34=5", Lay(34, 5));
        // The eight cells around 34 would share at least one square with its tile, so laying there
        // changes nothing.
        foreach (var near in new[] { 17, 18, 19, 33, 35, 49, 50, 51 }) Assert.Equal("1: 34=5", Lay(near, 6));
        Assert.Equal("1: 34=7", Lay(34, 7)); // the same cell takes the new tile
        Assert.Equal("1: 34=7 36=8", Lay(36, 8));
        // Cell 51 is the lower right square of the tile at 34, so the move is refused.
        Assert.False(draft.Move(36, 35 + 16));
        Assert.True(draft.Move(36, 37)); // half a tile on, over its own old place
        Assert.Equal("1: 34=7 37=8", Text());
    }

    [Fact]
    public void AStackIsLaidAndRemovedAtOnce()
    {
        draft.LayerIndex = 3;
        Assert.Equal("3: 34=5|2: 34=5|1: 34=5", Lay(34, 5, throughLayers: true));
        draft.Remove(34, throughLayers: true);
        Assert.Equal(0, draft.TileCount);

        // A tile at 35 covers 35, 36, 51 and 52, and one at 34 would need two of these.
        draft.LayerIndex = 1;
        Lay(35, 6);
        draft.LayerIndex = 3;
        Assert.Equal("3: 34=5|2: 34=5|1: 35=6", Lay(34, 5, throughLayers: true)); // stops above what lies half under it
    }

    [Fact]
    public void APileTakesTheDirectionOfTheRandomTileOnTop()
    {
        // Lays 5, then 5 with attachment 1, then the random tile -2. The last one changes the kind
        // of both below it, but the attachment on layer 2 stays.
        foreach (var layer in new[] { 1, 2, 3 })
        {
            draft.LayerIndex = layer;
            draft.Lay(34, new(layer == 3 ? -2 : 5, layer == 2 ? 1 : 0));
        }
        Assert.Equal("1: 34=-2|2: 34=-2_1|3: 34=-2", Text());
    }

    /// <summary>
    /// From column 12 the new tile touches the one at 14, and both get the glue. From 10 a whole
    /// tile is missing between them, so only the new one has it.
    /// </summary>
    [Theory]
    [InlineData(12, "1: 14=5_2 12=6_2")]
    [InlineData(10, "1: 14=5 10=6_2")]
    public void GlueJoinsTheNextTile(int column, string result)
    {
        Lay(14, 5);
        draft.Lay(column, new(6, 2));
        Assert.Equal(result, Text());
    }

    [Fact]
    public void LayersCanBeMirroredAndStrokesToo()
    {
        Lay(0, 5);
        Lay(7 * 16, 6);
        // Row r is copied to row 14 - r: cell 0 goes to 224, while 112 lies in row 7 and is its
        // own image. Left and right work the same way with columns.
        draft.SetSymmetryData(upDown: true);
        Assert.Equal("1: 0=5 112=6 224=5", Text());
        draft.SetSymmetryData(upDown: false);
        Assert.Equal("1: 0=5 112=6 224=5 14=5 126=6 238=5", Text());

        draft.Init(2);
        (draft.MirrorsLeftRight, draft.MirrorsUpDown) = (true, true);
        Assert.Equal("1: 16=5 30=5 208=5 222=5", Lay(16, 5));
        // The images move along, to 18, 28, 210 and 220, so removing any one of them clears the
        // board.
        draft.Move(16, 18);
        draft.Remove(220);
        Assert.Equal(0, draft.TileCount);
        Assert.Equal("1: 119=5", Lay(119, 5)); // the middle is its own mirror image
    }

    /// <summary>
    /// Random tiles first fill up threes that are begun, and then need threes of their own. With 5
    /// alike and 3 random, one random tile completes the second three and two are left, so 1 is
    /// missing.
    /// </summary>
    [Theory]
    [InlineData(4, 2, 0)]
    [InlineData(4, 0, 2)]
    [InlineData(3, 4, 2)]
    [InlineData(5, 3, 1)]
    [InlineData(0, 0, 0)]
    public void TheEditorSaysHowManyTilesAreMissing(int alike, int random, int missing)
    {
        for (var i = 0; i < alike + random; i++) Lay(i % 7 * 2 + i / 7 * 32, i < alike ? 5 : 1);
        Assert.Equal(missing, draft.UnmatchedCount);
    }

    [Fact]
    public void KindsOnTheBoardAlwaysBelongToTheLevel()
    {
        draft.SwitchKind(9);
        Lay(34, 5);
        Lay(36, DavoZuzadUtil.GoldTileID);
        Assert.Equal([9, 5], draft.ChooseTileItems);
        Assert.Equal(2, draft.TotalItemNum);
        // Kind 5 lies on the board, so switching it off does nothing; 9 doesn't and goes.
        draft.SwitchKind(5);
        draft.SwitchKind(9);
        Assert.Equal([5], draft.ChooseTileItems);
        draft.TotalItemNum = 99;
        Assert.Equal(17, draft.TotalItemNum);
        draft.TotalItemNum = 0;
        Assert.Equal(1, draft.TotalItemNum);
    }

    [Fact]
    public void AStrokeIsUndoneAsOne()
    {
        Lay(0, 5);
        draft.BeginStroke();
        Lay(4, 5);
        Lay(6, 5);
        draft.EndStroke();
        draft.Undo();
        Assert.Equal("1: 0=5", Text());
        draft.Redo();
        Assert.Equal("1: 0=5 4=5 6=5", Text());
        draft.Undo();
        draft.Shift(1, 2, allLayers: false);
        Assert.Equal(("1: 33=5", false), (Text(), draft.CanRedo));
        // A refused shift must leave no undo step, or the two calls below would not get back to
        // the empty board.
        draft.Shift(-2, 0, allLayers: false); // not over the edge
        draft.Undo();
        draft.Undo();
        Assert.Equal((0, false, false), (draft.TileCount, draft.CanUndo, draft.HasChanges));
    }

    [Fact]
    public void OnlyAChangedLevelIsWritten()
    {
        // Without a file the class follows from the number. The last Init leaves level 21 open,
        // which the rest of the test edits.
        Assert.Equal(
            [TileLevelHardType.Hard, TileLevelHardType.Normal],
            new[] { 20, 21 }.Select(number =>
            {
                draft.Init(number);
                return draft.TileLevelHardType;
            }));
        draft.LayerIndex = 5; // a look at layers that aren't there
        Assert.Null(draft.SaveLocal());
        Assert.Empty(Directory.GetFiles(content, "*", SearchOption.AllDirectories));

        draft.LayerIndex = 2;
        Lay(34, 5);
        draft.LayerIndex = 1;
        Lay(36, 6);
        draft.TileLevelHardType = TileLevelHardType.Heroic;
        Assert.Null(draft.SaveLocal());
        Assert.False(draft.HasChanges);
        draft.Init(1);
        draft.Init(21);
        // The level opens on layer 2, where its highest tile lies, although 1 was selected when it
        // was saved.
        Assert.Equal(("1: 36=6|2: 34=5", TileLevelHardType.Heroic, 2), (Text(), draft.TileLevelHardType, draft.LayerIndex));

        var file = Assert.Single(Directory.GetFiles(content, "*", SearchOption.AllDirectories));
        // Only the spacing changes, so the level reads the same, but writing it anew would lose
        // the added spaces and show up below.
        File.WriteAllText(file, File.ReadAllText(file).Replace(":{", ": {", StringComparison.Ordinal));
        var written = File.ReadAllText(file);
        draft.Init(21);
        Assert.Null(draft.SaveLocal());
        Assert.Equal(written, File.ReadAllText(file));
    }

    [Fact]
    public void ASaveThatFailsSaysSoAndKeepsTheOldFile()
    {
        Lay(34, 5);
        Assert.Null(draft.SaveLocal());
        var file = Assert.Single(Directory.GetFiles(content, "*", SearchOption.AllDirectories));
        var before = File.ReadAllText(file);

        Directory.CreateDirectory(file + ".new"); // the new file can't be written
        Lay(36, 6);
        Assert.NotNull(draft.SaveLocal());
        Assert.Equal((before, true, "1: 34=5 36=6"), (File.ReadAllText(file), draft.HasChanges, Text()));

        Directory.Delete(file + ".new");
        Assert.Null(draft.SaveLocal());
        Assert.NotEqual(before, File.ReadAllText(file));

        draft.Remove(34);
        draft.Remove(36);
        Assert.NotNull(draft.SaveLocal()); // nothing to play

        // The setting now leads out of the content folder. Tiles are laid again so that the
        // refusal can't come from an empty board.
        driver.Stage.Settings.SetString("RecordLevelPathName", "../../../../elsewhere");
        Lay(34, 5);
        Lay(38, 5);
        Assert.NotNull(draft.SaveLocal());
    }

    string Lay(int cell, int tile, bool throughLayers = false)
    {
        draft.Lay(cell, new(tile), throughLayers);
        return Text();
    }

    /// <summary>
    /// Empty layers are left out, and layers and cells keep the order of their dictionaries, so the
    /// expected texts depend on the order of laying.
    /// </summary>
    string Text() => string.Join('|', draft.AllLayerTileDict.Where(layer => layer.Value.Count > 0)
        .Select(layer => $"{layer.Key}: {string.Join(' ', layer.Value.Select(cell => $"{cell.Key}={cell.Value.ToText()}"))}"));
}

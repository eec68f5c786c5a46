/*
 * Checks how levels are read from text, written back and laid out. The first two tests take cell
 * texts and level JSON through a round trip, and the other two compare computed places with fixed
 * numbers. No game is started: the tests call the puzzle code directly.
 */
using Velmora.Game.Puzzle;

namespace Velmora.Tests;

public class LevelFileTests
{
    [Theory]
    [InlineData("5", 5, 0, TileMoveDirectionType.None)]
    [InlineData("5_3", 5, 3, TileMoveDirectionType.None)]
    [InlineData("-1_0_-2", -1, 0, TileMoveDirectionType.Down)]
    [InlineData("7_1_-3", 7, 1, TileMoveDirectionType.Up)]
    public void CellTextsReadAndWriteTheSame(string text, int tile, int attachment, TileMoveDirectionType direction)
    {
        Assert.Equal(new TileInfo(tile, attachment, direction), TileInfo.Parse(text));
        // Zeros at the end are left out, but a zero before a direction is kept: "5" stays "5",
        // while "-1_0_-2" needs its middle 0.
        Assert.Equal(text, TileInfo.Parse(text).ToText());
    }

    [Fact]
    public void LevelsKeepTheirOrderAndRefuseDamage()
    {
        var level = DavoZuzad_LevelData.FromJson("""
            {"AllLayerTileDict":{"2":{"53":"7_1","20":"3"},"1":{"52":"2"}},"TileItemArray":[4,2],"TileLevelHardType":"Heroic","Unknown":1}
            """);
        // 2 stands before 1 and 53 before 20 in the text, so sorted keys would fail here.
        Assert.Equal([2, 1], level.AllLayerTileDict.Keys);
        Assert.Equal([53, 20], level.AllLayerTileDict[2].Keys);
        Assert.Equal((3, 0, TileLevelHardType.Heroic), (level.TotalCount, level.TotalItemNum, level.TileLevelHardType));
        Assert.Equal(
            DavoZuzad_LevelData.ToJson(level),
            DavoZuzad_LevelData.ToJson(DavoZuzad_LevelData.FromJson(DavoZuzad_LevelData.ToJson(level, indented: false))));

        Assert.Throws<FormatException>(() => DavoZuzad_LevelData.FromJson("""{"AllLayerTileDict":{"1":{"5":"2__1"}}}"""));
        Assert.Throws<ArgumentException>(() => DavoZuzad_LevelData.FromJson("""{"AllLayerTileDict":{"1":{"5":"2","5":"3"}}}"""));
    }

    [Theory]
    [InlineData(new[] { 119 }, 16 / 9f, null, 1.4f, 0, 0)]
    [InlineData(new[] { 0, 238 }, 16 / 9f, null, 0.875f, 0, 0)]
    [InlineData(new[] { 7, 231 }, 1.8f, null, 0.875f, 0, 0)]
    [InlineData(new[] { 7, 231 }, 1.9f, null, 1, 0, 0)]
    [InlineData(new[] { 125 }, 2f, null, 1, -3, 0)] // the left side is never right of the middle
    [InlineData(new[] { 119 }, 16 / 9f, 1.2f, 1.2f, 0, 0)]
    public void BoardsStandInTheMiddleAndFit(int[] cells, float heightToWidth, float? largest, float scale, float x, float y)
    {
        var level = new DavoZuzad_LevelData
        {
            AllLayerTileDict = new() { [1] = new(cells.Select(cell => KeyValuePair.Create(cell, new TileInfo(2)))) },
        };
        // With 16 cells to a row, cell 125 is column 13. The left side counts as column 7 at most,
        // so the middle is (7 + 13) / 2 = 10, three right of 7, and the board moves by -3.
        BoardPlacement.Place(level, heightToWidth, largest);
        Assert.Equal(scale, level.Scale, 3);
        Assert.Equal([x, y], level.MoveVect);
    }

    [Fact]
    public void PilesFanOut()
    {
        PileDirections piles = [];
        foreach (var layer in new[] { 2, 3, 4 }) piles[(layer, 17)] = TileMoveDirectionType.Right;
        Assert.Equal(
            [new(-402, 401), new(-390, 401), new(-378, 401)],
            piles.Keys.Select(key => DavoZuzadUtil.GetTilePos(key.Layer, key.Cell, piles[key], piles)));
        // Nothing is recorded for this key, so the tile keeps its plain place.
        Assert.Equal(new Vector2(-469, 469), DavoZuzadUtil.GetTilePos(5, 0, TileMoveDirectionType.None, piles));
    }
}

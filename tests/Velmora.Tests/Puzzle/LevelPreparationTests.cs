/*
 * Checks how a level's raw tiles become a playable deal: placeholders get kinds, kinds are reduced
 * and gold is placed. Level builds a one-layer board, GetNewData or ReduceKinds changes it in
 * place, and Kinds counts the result. Fixed seeds make each deal repeatable.
 */
using Velmora.Game.Puzzle;

namespace Velmora.Tests;

public class LevelPreparationTests
{
    [Fact]
    public void PlaceholdersCompleteFixedKindsAndThenComeInThrees() =>
        Assert.All(Enumerable.Range(0, 50), seed =>
        {
            // Twelve tiles: four fixed fives and eight placeholders (1, 0 and -3). Two
            // placeholders bring the fives to six, and the other six make two threes.
            var level = Level([5, 5, 5, 5, 1, 1, 1, 1, 1, -3, 0, 1], kinds: [5, 6, 7], count: 3);
            DavoZuzadUtil.GetNewData(level, [], new Rng(seed));
            var counts = Kinds(level);
            Assert.Equal(12, counts.Values.Sum());
            Assert.True(counts[5] >= 6);
            Assert.All(counts, count => Assert.Equal(0, count.Value % 3));
        });

    [Fact]
    public void ADealUsesEveryKindItIsGivenAndRecordsTheDirections()
    {
        PileDirections piles = [];
        var level = Level([.. Enumerable.Repeat(1, 21), -2, -2, -2], kinds: [4, 9, 11, 16], count: 4);
        DavoZuzadUtil.GetNewData(level, piles, new Rng(3));
        Assert.Equal([4, 9, 11, 16], Kinds(level).Keys.Order());
        // Cell 23 held the last -2, whose direction is kept in piles although the tile has a kind
        // now.
        Assert.Equal(TileMoveDirectionType.Down, piles[(1, 23)]);
    }

    [Fact]
    public void FewerKindsKeepTheSmallest()
    {
        var level = Level([], kinds: [9, 4, 12, 4, 3, 7, 5, 6, 11], count: 8);
        // 8 - 2 would be 6, but fewest holds it at 7. The double 4 counts twice.
        DavoZuzadUtil.ReduceKinds(level, reduce: 2, fewest: 7);
        Assert.Equal(7, level.TotalItemNum);
        Assert.Equal([3, 4, 4, 5, 6, 7, 9], level.TileItemArray);
        DavoZuzadUtil.ReduceKinds(level, reduce: 0, fewest: 2);
        Assert.Equal(7, level.TotalItemNum);
    }

    [Fact]
    public void TheCommonestKindTurnsToGoldAndAtMostFourLieOpen()
    {
        var level = Level([.. Enumerable.Repeat(3, 9), .. Enumerable.Repeat(5, 9), .. Enumerable.Repeat(4, 3)], kinds: [], count: 3);
        level.AllLayerTileDict.Add(2, new(Enumerable.Range(15, 5).Select(cell => KeyValuePair.Create(cell, new TileInfo(6)))));
        DavoZuzadUtil.GetNewData(level, [], new Rng(1), isGoldLevel: true);
        // Threes and fives tie at nine. The threes turn to gold, as the nine fives below show.
        var gold = level.AllLayerTileDict[1].Where(cell => cell.Value.TileID == 17).ToList();
        Assert.Equal(9, level.GoldTileCount);
        Assert.Equal(9, gold.Count);
        Assert.All(gold, cell => Assert.Equal(3, cell.Value.AttachID));
        Assert.Equal(4, gold.Count(cell => !DavoZuzadUtil.IsCovered(1, cell.Key, level.AllLayerTileDict)));
        Assert.Equal(9, level.AllLayerTileDict[1].Values.Count(tile => tile.TileID == 5));
    }

    static DavoZuzad_LevelData Level(int[] tiles, int[] kinds, int count) => new()
    {
        AllLayerTileDict = new() { [1] = new(tiles.Select((tile, cell) => KeyValuePair.Create(cell, new TileInfo(tile)))) },
        TileItemArray = kinds,
        TotalItemNum = count,
    };

    static Dictionary<int, int> Kinds(DavoZuzad_LevelData level) =>
        level.AllLayerTileDict[1].Values.CountBy(tile => tile.TileID).ToDictionary();
}

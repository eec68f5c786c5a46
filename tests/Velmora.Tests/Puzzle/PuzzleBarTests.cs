/*
 * Exercises the bar that collects tapped tiles, its holding row, and the helpers that move tiles
 * between them: undo, continue, extra slot, magnet, crane and hints. A test lays out a SmallLevel,
 * often with Flat so that the tiles can be tapped in any order, taps kinds, then compares Bar and
 * Held from left to right. Tap is followed by finished results, while Press with Advance stops in
 * mid-move, and Absorb and Grab need a Settle before the bar is read.
 */
namespace Velmora.Tests;

public class PuzzleBarTests
{
    /// <summary>
    /// Constants, because attribute arguments such as those of InlineData must be known at compile
    /// time. The values are the kinds used in layout texts, so "101=3" lays a B.
    /// </summary>
    const int A = 2, B = 3, C = 4, D = 5, E = 6;

    [Theory]
    [InlineData(new[] { A, B, A }, new[] { A, A, B })]
    [InlineData(new[] { A, B, C, A }, new[] { A, A, B, C })]
    [InlineData(new[] { A, A, B, A }, new[] { B })]
    public void TilesJoinTheirKindAndThreeClear(int[] taps, int[] bar)
    {
        var level = new SmallLevel(SmallLevel.Flat(A, A, A, B, B, B, C, C, C));
        level.Tap(taps);
        Assert.Equal(bar, level.Bar);
    }

    [Fact]
    public void UndoTakesTheRightmostTileToTheHoldingRow()
    {
        var level = new SmallLevel(SmallLevel.Flat(A, A, A, B, B, B));
        // The bar now reads A, A, B. Undo goes by position and not by time: it takes the B,
        // although an A was tapped last.
        level.Tap(A, B, A);
        level.Play.Undo(toBoard: false);
        Assert.Equal([A, A], level.Bar);
        Assert.Equal([B], level.Held);

        level.Play.Press(level.Play.HoldingRow.Tiles[0].Tile);
        Assert.Equal([A, A, B], level.Bar);
        Assert.Empty(level.Held);
    }

    [Fact]
    public void UndoToTheBoardCoversAgainWhatTheTileCovered()
    {
        var level = new SmallLevel("1: 100=2 104=2 108=2 \n 2: 101=3");
        level.Tap(B);
        Assert.False(level[1, 100].IsBeCover);
        level.Play.Undo(toBoard: true);
        // Tile 101 on layer 2 is back over cell 100, so the cell must be blocked again.
        Assert.True(level[1, 100].IsBeCover);
        Assert.Equal(B, level[2, 101].TileID);

        // from the holding row there is no way back to the board
        level.Tap(B);
        level.Play.Undo(toBoard: false);
        level.Play.Press(level.Play.HoldingRow.Tiles[0].Tile);
        level.Play.Undo(toBoard: true);
        Assert.Equal([B], level.Held);
    }

    [Fact]
    public void TheSeventhOpenTileLosesAndACompletingOneDoesNot()
    {
        var tiles = SmallLevel.Flat(A, A, A, B, B, B, C, C, C, D, D, D, E, E, E);
        var saved = new SmallLevel(tiles);
        // The last A arrives at six tiles and clears its kind, leaving four, whereas a D in the
        // same position is the seventh open tile and loses.
        saved.Tap(A, A, B, B, C, C, A);
        Assert.False(saved.Play.IsGameLose);
        Assert.Equal([B, B, C, C], saved.Bar);

        var lost = new SmallLevel(tiles);
        lost.Tap(A, A, B, B, C, C, D);
        Assert.True(lost.Play.IsGameLose);
        lost.Tap(A);
        // A lost level takes no more taps, so the bar stays at seven.
        Assert.Equal(7, lost.Bar.Length);

        lost.Play.Continue(pull: false);
        Assert.False(lost.Play.IsGameLose);
        Assert.Equal([A, A, B, B], lost.Bar);
        // The three rightmost tiles leave from the right end inwards, so D gets slot 0 and the two
        // Cs slots 1 and 2.
        Assert.Equal([D, C, C], lost.Held);
        Assert.Equal([0, 1, 2], lost.Play.HoldingRow.Tiles.Select(entry => entry.Slot));
    }

    [Fact]
    public void AnEighthSlotTakesOneMore()
    {
        var level = new SmallLevel(SmallLevel.Flat(A, B, C, D, E, 7, 8, 9));
        level.Play.AddSlot();
        level.Tap(A, B, C, D, E, 7, 8);
        Assert.False(level.Play.IsGameLose);
        Assert.True(level.Play.IsNearlyFull);
        level.Tap(9);
        Assert.True(level.Play.IsGameLose);
    }

    [Fact]
    public void QuickTapsOverlapAndTheLastTripleCountsOnce()
    {
        var level = new SmallLevel(SmallLevel.Flat(A, A, A, B, B, B));
        foreach (var tile in level.Play.Board.Tiles.ToList())
        {
            level.Play.Press(tile);
            // Six presses take 0.12 seconds, too short for a triple to clear. All six tiles are
            // still in the bar, but none counts as open because both kinds are complete.
            level.Play.Advance(0.02f);
        }
        Assert.Equal(6, level.Bar.Length);
        Assert.Equal(0, level.Play.Bar.OpenCount);
        Assert.Empty(level.Matches);

        level.Play.Advance(0.5f);
        Assert.Equal([B, B, B], level.Bar);
        Assert.False(level.Play.IsGameWin);
        level.Play.Settle();
        Assert.Equal(2, level.Matches.Count);
        Assert.Equal(1, level.Wins);
        // Only the second of two matches in quick succession earns praise.
        Assert.Equal([false, true], level.Matches.Select(match => match.Praise != null));
    }

    [Theory]
    [InlineData(new[] { B, A, A }, B)] // two A are nearer to three
    [InlineData(new[] { A, B }, A)] // of equals, the kind that came later
    public void TheMagnetCompletesOneKind(int[] taps, int left)
    {
        var level = new SmallLevel(SmallLevel.Flat(A, A, A, B, B, B, C, C, C));
        level.Tap(taps);
        Assert.True(level.Play.Absorb());
        level.Play.Settle();
        Assert.Equal([left], level.Bar);
    }

    [Fact]
    public void TheMagnetAlwaysTakesThreeOrdinaryTiles() =>
        Assert.All(Enumerable.Range(0, 50), seed =>
        {
            // The three 2s lie under fireworks and the bar is empty. One use must still pick the
            // covered 2s and win, whatever the seed.
            var level = new SmallLevel("1: 0=2 2=2 4=2 \n 2: 0=20 2=20 4=20 64=20", seed);
            Assert.True(level.Play.Absorb());
            level.Play.Settle();
            Assert.True(level.Play.IsGameWin);
        });

    [Fact]
    public void ThePullingCraneCompletesTwoKinds()
    {
        var level = new SmallLevel(SmallLevel.Flat(A, A, A, B, B, B, C, C, C));
        level.Tap(A, B, C);
        level.Play.Grab(pull: true);
        level.Play.Settle();
        // Of three equal kinds the two that came later, B and C, are completed.
        Assert.Equal([A], level.Bar);
        Assert.Equal(2, level.Matches.Count);
    }

    [Theory]
    [InlineData(new[] { A, A, B }, new[] { A })] // completes the kind with two tiles first
    [InlineData(new[] { B }, new[] { B, B })]
    [InlineData(new[] { C }, new[] { A, A, A })] // nothing completes C: a fresh triple
    [InlineData(new[] { C, D, E, 7, 8 }, new int[0])] // and no room for one
    [InlineData(new[] { B, C, D, E, 7, 8 }, new int[0])] // B lacks two, and there is room for one
    public void HintsPointAtWhatCompletesAKind(int[] taps, int[] hint)
    {
        var level = new SmallLevel(SmallLevel.Flat(A, A, A, B, B, B, C, D, E, 7, 8));
        level.Tap(taps);
        Assert.Equal(hint, level.Play.FindHint().Select(tile => tile.TileID));
    }

    [Fact]
    public void ATapThatOpensAWayIsPraised()
    {
        var level = new SmallLevel("1: 100=2 102=2 108=2 \n 2: 101=3 108=4");
        level.Play.PraisesTaps = true;
        // Taking B opens two As, but the third stays covered by the C at 108, so no praise is due.
        // Taking C opens it, and the A in the bar can then be completed.
        level.Tap(B, A);
        Assert.Equal(0, level.GoodTaps);
        level.Tap(C);
        Assert.Equal(1, level.GoodTaps);
    }
}

/*
 * Exercises the puzzle rules for tiles that carry an attachment (ice, glue, gold, oil drums,
 * curtains) and for fireworks, shuffles and continues. Each test builds a SmallLevel from text
 * such as "1: 119=2_1", read as layer 1, cell 119, kind 2, attachment 1. Tap picks tiles by kind
 * and TapCell by layer and cell; assertions straight after them see the finished result. Press
 * starts a move without finishing it, so tests about tiles still in motion combine it with
 * Advance, and Settle lets the rest play out. Facts that depend on chance run over many seeds.
 */
using Velmora.Game.Puzzle;

namespace Velmora.Tests;

public class PuzzleAttachmentTests
{
    [Theory]
    [InlineData(121, true)]
    [InlineData(152, true)]
    [InlineData(153, false)]
    public void OpenIceBreaksWhenANeighbourIsTaken(int taken, bool breaks)
    {
        // The cells behave as rows of sixteen with tiles two by two. The ice at 119 is in row 7,
        // column 7: 121 lies beside it, 152 lies below and shares half an edge, and 153 meets it
        // only at a corner, which does not count.
        var level = new SmallLevel($"1: 115=3 117=3 119=2_1 {taken}=4");
        level.TapCell(1, 119);
        Assert.Single(level.Refused);
        level.TapCell(1, taken);
        Assert.Equal(breaks, level[1, 119].AttachLogic == null);
    }

    [Theory]
    [InlineData(DavoZuzadUtil.FireworkTileID, false)]
    [InlineData(4, true)]
    public void IceAlsoBreaksWhenAPropTakesItsNeighbour(int tapped, bool usesMagnet)
    {
        // Kind 4 is the one with three copies, so firework and magnet both end up removing the
        // copy at 121, next to the ice. The magnet case taps one 4 first so that the magnet has a
        // kind to complete.
        var level = new SmallLevel("1: 0=4 4=4 64=20 117=3 119=2_1 121=4");
        level.Tap(tapped);
        if (usesMagnet) level.Play.Absorb();
        level.Play.Settle();
        Assert.Null(level[1, 119].AttachLogic);
    }

    [Fact]
    public void CoveredIceWaitsAndIceAmongIceBreaksWhenUncovered()
    {
        // Tile 118 on layer 2 covers the ice at 119, so taking 121 leaves that ice whole. Once 118
        // goes, the only neighbour left is 87, itself iced, and the ice breaks at once instead of
        // waiting for a neighbour that cannot be taken.
        var level = new SmallLevel("1: 119=2_1 121=2 87=2_1 \n 2: 118=3 86=3");
        level.Play.Press(level[1, 121]);
        Assert.Equal(1, level[1, 119].AttachID);
        level.TapCell(2, 118);
        Assert.Equal(0, level[1, 119].AttachID);
    }

    [Theory]
    [InlineData("0=5 2=6 4=7 6=8 8=9 10=10 115=2", true)]
    [InlineData("0=2 2=2 4=7 6=8 8=9 10=10 115=2", false)]
    [InlineData("0=5 2=6 4=7 6=8 8=9 115=2_2 117=3_2", true)]
    [InlineData("0=2 2=6 4=7 6=8 8=9 115=2_2 117=2_2", false)]
    [InlineData("0=5 2=6 4=7 6=8 8=9 10=10 115=20", false)]
    public void AGluedPairTakesTwoSlotsUnlessItCompletesAKind(string tiles, bool isLost)
    {
        var level = new SmallLevel($"1: 200=4 {tiles}");
        // ToList fixes the selection before the taps begin to take tiles off the board.
        foreach (var tile in level.Play.Board.Tiles.Where(tile => tile.MapID <= 10).ToList()) level.TapCell(1, tile.MapID);
        level.TapCell(1, 115);
        Assert.Equal(isLost, level.Play.IsGameLose);
    }

    [Fact]
    public void GluedTilesLeaveTogether()
    {
        // Glue works only in pairs: of three marked tiles in a row the first loses its mark,
        // giving 0, 2, 2. The partners enter the bar in board order, so tapping 119 still gives 3
        // before 4.
        var three = new SmallLevel("1: 115=2_2 117=3_2 119=4_2");
        Assert.Equal([0, 2, 2], three.Play.Board.Tiles.Select(tile => tile.AttachID));
        three.TapCell(1, 119);
        Assert.Equal([3, 4], three.Bar);

        var four = new SmallLevel("1: 115=2_2 117=3_2 119=4_2 121=5_2");
        four.TapCell(1, 117);
        Assert.Equal([2, 3], four.Bar);
        Assert.Equal(2, four[1, 119].AttachID);

        // Tile 118 covers only 117, yet its partner 115 is dark too and cannot be taken alone. The
        // tap is refused for both tiles, hence two entries in Refused.
        var covered = new SmallLevel("1: 115=2_2 117=3_2 \n 2: 118=4");
        Assert.True(covered[1, 115].IsDark);
        covered.TapCell(1, 115);
        Assert.Empty(covered.Bar);
        Assert.Equal(2, covered.Refused.Count);
    }

    [Fact]
    public void APartingPairDoesNotLoseBeforeBothHaveArrived()
    {
        // Six tiles plus a pair would make eight, but the glued 2 completes the kind and leaves
        // five. Judging the loss while the pair is still on its way would end the level wrongly,
        // so the test looks at 0.1 seconds and again after settling.
        var level = new SmallLevel(SmallLevel.Flat(2, 2, 3, 4, 5, 6) + " 100=2_2 102=7_2");
        level.Tap(2, 2, 3, 4, 5, 6);
        level.Play.Press(level[1, 102]);
        level.Play.Advance(0.1f);
        Assert.Equal(6, level.Bar.Length);
        level.Play.Settle();
        Assert.Equal([3, 4, 5, 6, 7], level.Bar);
        Assert.False(level.Play.IsGameLose);
    }

    [Fact]
    public void GoldPaysForFourTapsAfterItWasUncovered()
    {
        var level = new SmallLevel("1: 0=17_3 100=2 102=3 104=4 106=5 64=17_3 \n 2: 0=6");
        level.Tap(6);
        // The tap that uncovers a gold tile does not age it, whereas gold that was already open
        // goes from state 1 to 2.
        Assert.Equal(1, level[1, 0].AttachLogic!.AttachState);
        Assert.Equal(2, level[1, 64].AttachLogic!.AttachState);
        level.Tap(2, 3, 4);
        // The taps on 6, 2, 3 and 4 have used up the four for cell 64, so this fifth one pays
        // nothing. Cell 0 started one tap later and is also taken on its fifth.
        level.TapCell(1, 64);
        Assert.Equal(0, level.Play.GoldCount);
        level.TapCell(1, 0);
        Assert.Equal(0, level.Play.GoldCount);

        var quick = new SmallLevel("1: 0=17_3 100=2 102=3 104=4");
        // Here the gold itself is the fourth tap, the last one that still pays.
        quick.Tap(2, 3, 4, 17);
        Assert.Equal(1, quick.Play.GoldCount);
    }

    [Fact]
    public void WhereverAShuffleLaysThemCrumbledGoldLooksSpentAndOtherGoldWhole()
    {
        var level = new SmallLevel("1: 0=17_3 4=17_3 100=2 102=3 104=4 106=5 \n 2: 0=6 32=7");
        // The tiles are kept by reference because a shuffle may move them to other cells. Cell 0
        // is covered and does not age, while cell 4 lies open through four taps and is spent.
        var (whole, spent) = (level[1, 0], level[1, 4]);
        level.Tap(2, 3, 4, 5);
        for (var i = 0; i < 20; i++)
        {
            Assert.Equal((false, true), (whole.IsSpentGold, spent.IsSpentGold));
            level.Play.Shuffle();
        }
    }

    [Fact]
    public void CurtainsTurnWithEveryTapAndOpenWhenOnlyTheyAreLeft()
    {
        var level = new SmallLevel("1: 0=2_5 4=3_6 100=4 104=5");
        // Attachment 5 is a closed curtain and 6 an open one. This refused tap must not turn them:
        // the next tap gives 6 and 5, which is one turn from the start.
        level.TapCell(1, 0);
        Assert.Single(level.Refused);
        level.Tap(4);
        Assert.Equal([6, 5], [level[1, 0].AttachID, level[1, 4].AttachID]);
        level.Tap(5);
        // A plain turn would give 5 and 6. With no other tiles left both open, or the closed one
        // could block the level.
        Assert.Equal([6, 6], [level[1, 0].AttachID, level[1, 4].AttachID]);
    }

    [Fact]
    public void TheMagnetTurnsCurtainsOnceAndWearsNoGold()
    {
        var level = new SmallLevel("1: 0=2 2=2 4=2 64=3_5 68=17_3 100=4");
        level.Tap(2);
        Assert.Equal((6, 2), (level[1, 64].AttachID, level[1, 68].AttachLogic!.AttachState));
        level.Play.Absorb();
        level.Play.Settle();
        // The magnet moves two tiles but turns the curtain once, from 6 back to 5, and the gold
        // stays at state 2 where a tap would have aged it.
        Assert.Equal((5, 2), (level[1, 64].AttachID, level[1, 68].AttachLogic!.AttachState));
    }

    [Fact]
    public void AFireworkCompletesWhatTheBarHolds()
    {
        var level = new SmallLevel("1: 0=2 2=2 4=2 64=20");
        level.Tap(2, 2, 20);
        Assert.Empty(level.Bar);
        Assert.Equal(1, level.Wins);
    }

    [Fact]
    public void ALateBoosterMakesNoFireworksInTheBar()
    {
        var level = new SmallLevel(SmallLevel.Flat(2, 2, 2));
        level.Tap(2, 2);
        level.Play.PlaceFireworks();
        // This tap needs a 2 on the board, so the booster must not have changed the tile that the
        // two in the bar are waiting for.
        level.Tap(2);
        Assert.Equal(1, level.Wins);
    }

    [Fact]
    public void FireworksPreferOpenTilesAndKeepTheKindsPlaceInTheBar()
    {
        // two open 2 and a covered one; three open 3 found later
        var level = new SmallLevel("1: 0=2 2=2 100=2 102=3 104=3 106=3 64=20 \n 2: 100=4");
        level.Tap(20);
        Assert.Equal([2, 2, 2, 4], level.Play.Board.Tiles.Select(tile => tile.TileID));
    }

    [Fact]
    public void ShufflingKeepsPlacesKindsFireworksAndGluedPairs() =>
        Assert.All(Enumerable.Range(0, 500), seed =>
        {
            var level = new SmallLevel(
                "1: 34=2 36=2 38=3 40=3 66=20 68=4 70=4 72=4_1 98=5_2 100=5_2 102=5 104=6 \n 2: 51=6 53=6 55=2 57=3", seed);
            // Puts a 2 in the bar, so that each shuffle must leave one of the remaining 2s
            // uncovered.
            level.Tap(2);
            var kinds = Kinds();
            Assert.True(level.Play.Shuffle());
            Assert.Equal(kinds, Kinds());
            Assert.Equal(20, level[1, 66].TileID);
            Assert.Equal(1, level[1, 72].AttachID);
            Assert.Contains(level.Play.Board.Tiles, tile => tile.TileID == 2 && !tile.IsBeCover);
            Assert.Same(level[1, 100], Assert.IsType<AttachLogic_2>(level[1, 98].AttachLogic).Partner);

            // Joins which places are occupied with the sorted kinds, so tiles may trade places but
            // neither set may change.
            string Kinds() =>
                string.Join(' ', level.Play.Board.Places.Select(place => place.Tile != null)) +
                string.Join(' ', level.Play.Board.Tiles.Select(tile => tile.TileID).Order());
        });

    [Fact]
    public void NoShuffleMakesOrLosesGoldOrOilDrums() =>
        Assert.All(Enumerable.Range(0, 100), seed =>
        {
            var level = new SmallLevel("1: 34=17_3 36=17_3 38=17_3 40=2_4 66=2_4 68=2_1 70=3 72=3 98=3_4", seed);
            for (var i = 0; i < 3; i++) level.Play.Shuffle();
            var tiles = level.Play.Board.Tiles.ToList();
            // With gold about, drums keep to their kinds, 2, 2 and 3, wherever those land; gold
            // stays on the 17s.
            Assert.Equal([2, 2, 3], tiles.Where(tile => tile.AttachID == AttachIds.OilDrum).Select(tile => tile.TileID).Order());
            Assert.Equal([17, 17, 17], tiles.Where(tile => tile.AttachID == AttachIds.Gold).Select(tile => tile.TileID));
        });

    [Fact]
    public void WithoutGoldDrumsStayWithTheirPlaces() =>
        Assert.All(Enumerable.Range(0, 100), seed =>
        {
            var level = new SmallLevel("1: 34=4 36=5 38=6 40=2_4 66=2_4 68=2_1 70=3 72=3 98=3_4", seed);
            for (var i = 0; i < 3; i++) level.Play.Shuffle();
            var drums = level.Play.Board.Tiles.Where(tile => tile.AttachID == AttachIds.OilDrum);
            // Without gold it is the cells 40, 66 and 98 that keep the drums, whatever kinds lie
            // there.
            Assert.Equal([40, 66, 98], drums.Select(tile => tile.MapID).Order());
        });

    [Fact]
    public void AGluedTileThatAFireworkClaimedStaysTheFireworks()
    {
        var level = new SmallLevel("1: 33=2_2 35=3_2 97=2 99=2 101=3 103=3 161=20");
        level.Play.Press(level[1, 161]);
        // By now the firework has claimed the 2s, including the glued one at 33, so parting the
        // pair sends only the 3 to the bar.
        level.Play.Advance(0.6f);
        level.TapCell(1, 35);
        Assert.Equal([3], level.Bar);
        level.Tap(3, 3);
        Assert.Equal(1, level.Wins);
    }

    [Fact]
    public void AGluedFireworkGoesOffWhenThePairParts()
    {
        var level = new SmallLevel("1: 33=20_2 35=3_2 97=2 99=2 101=2 161=3 163=3");
        level.TapCell(1, 35);
        Assert.Equal([3], level.Bar);
        // The win also proves that the firework went off, since nothing else removes the three 2s.
        level.Tap(3, 3);
        Assert.Equal(1, level.Wins);
    }

    [Fact]
    public void AContinueMakesRoomAlsoWhereTwoPairsOverfilledTheBar()
    {
        var level = new SmallLevel(SmallLevel.Flat(2, 3, 4, 5, 6, 7, 2) + " 64=8_2 66=9_2 128=10_2 130=11_2");
        level.Tap(2, 3, 4, 5, 6, 7);
        // Press leaves the first pair in flight, so the second is still accepted and the bar
        // reaches 6 + 2 + 2 = 10. Moving out three would leave seven, a full bar, so the continue
        // takes four.
        level.Play.Press(level[1, 64]);
        level.TapCell(1, 128);
        Assert.Equal((true, 10), (level.Play.IsGameLose, level.Bar.Length));
        level.Play.Continue(pull: false);
        Assert.Equal(6, level.Bar.Length);
    }

    [Fact]
    public void AContinueThatPullsIsNotLostBeforeItsSecondKindHasCome()
    {
        // With 2 to 9 in the bar, clearing the 8s leaves seven tiles until the two 9s arrive; that
        // moment must not count as lost.
        var level = new SmallLevel(SmallLevel.Flat(2, 3, 4, 5, 6, 7) + " 64=8_2 66=9_2 128=8 130=8 132=9 134=9");
        level.Tap(2, 3, 4, 5, 6, 7, 8);
        level.Play.Continue(pull: true);
        level.Play.Settle();
        Assert.Equal((false, 6), (level.Play.IsGameLose, level.Bar.Length));
    }

    [Fact]
    public void AContinueThatPullsMakesRoomAlsoWithTenKindsInTheBar()
    {
        var level = new SmallLevel(
            SmallLevel.Flat(2, 3, 4, 5, 6, 7) + " 64=8_2 66=9_2 128=10_2 130=11_2 192=10 194=10 196=11 198=11");
        level.Tap(2, 3, 4, 5, 6, 7);
        level.Play.Press(level[1, 64]);
        level.TapCell(1, 128);
        Assert.Equal((true, 10), (level.Play.IsGameLose, level.Bar.Length));
        level.Play.Continue(pull: true);
        level.Play.Settle();
        // Ten tiles less the completed 10 and 11 leave eight, of which four move to the holding
        // row and four stay.
        Assert.Equal((false, 4, 4), (level.Play.IsGameLose, level.Bar.Length, level.Held.Length));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void APullThatCannotReachTheHoldingRowDoesNotLoseTheLevel(bool isContinue)
    {
        var level = new SmallLevel(SmallLevel.Flat(2, 3, 4, 5, 6, 7, 7, 7, 8, 8, 8, 9));
        level.Tap(7, 8);
        // Empties the bar into the holding row. After the next taps, kinds 7 and 8 each have one
        // tile in the bar, one held and one on the board, so the board alone cannot complete them.
        level.Play.Grab(pull: false);
        level.Tap(isContinue ? [2, 3, 4, 5, 6, 7, 8] : [2, 3, 4, 5, 7, 8]);
        Assert.Equal(isContinue, level.Play.IsGameLose);
        if (isContinue) level.Play.Continue(pull: true);
        else level.Play.Grab(pull: true);
        level.Play.Settle();
        Assert.Equal((false, 4), (level.Play.IsGameLose, level.Bar.Length));
    }

    [Fact]
    public void GoldThatAContinuePullsIntoAFullBarPays()
    {
        // Tile 65 covers both gold tiles, so they stay fresh through seven taps and the 17 tapped
        // is the plain one at 12. Both pay as soon as the pull begins, without a Settle.
        var level = new SmallLevel("1: 0=2 2=3 4=4 6=5 8=6 10=7 12=17 64=17_3 66=17_3 \n 2: 65=8");
        level.Tap(2, 3, 4, 5, 6, 7, 17);
        level.Play.Continue(pull: true);
        Assert.Equal(2, level.Play.GoldCount);
    }
}

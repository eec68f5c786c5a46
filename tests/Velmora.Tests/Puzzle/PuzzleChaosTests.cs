using Velmora.Game.Puzzle;

namespace Velmora.Tests;

/// <summary>Plays real levels wildly: taps and props at any moment, in the middle of each other's moves.</summary>
public class PuzzleChaosTests
{
    [Fact]
    public void NoMixOfMovesLosesTilesOrGetsStuck() => Expect.Nothing(
        from seed in Enumerable.Range(0, 400).AsParallel()
        let fault = Record.Exception(() => PlayWildly(seed))
        where fault != null
        select $"Seed {seed}: {fault}");

    static void PlayWildly(int seed)
    {
        var random = new Rng(seed);
        var level = DavoZuzad_LevelData.FromJson(File.ReadAllText(
            Path.Combine(Assets.FindContent(), $"Assets/DavoZuzad/Res/Level/{1 + seed * 37 % 1900}.json")));
        PileDirections piles = [];
        DavoZuzadUtil.GetNewData(level, piles, random, isGoldLevel: random.Chance(0.3));
        if (random.Chance(0.3)) DavoZuzadUtil.AddOilDrumAttachItem(level, 3, random);
        if (random.Chance(0.3)) Decorate(level.AllLayerTileDict, random);
        var play = new PuzzlePlay(level, piles, random);
        if (random.Chance(0.5)) play.PlaceFireworks();

        for (var move = 0; move < 3000; move++)
        {
            Move(play, random);
            play.Advance(random.Float(0, 0.5f));
            Assert.All(play.Board.Tiles, tile => Assert.Equal(tile.Place!.Above.Any(above => above.Tile != null), tile.IsBeCover));
            if (random.Chance(0.05)) play.Settle();
            Assert.False(IsStuck(play), "Nothing can be tapped any more.");
            if (!play.IsGameWin) continue;
            play.Settle();
            Assert.Equal((0, 0, 0), (play.Board.Count, play.Bar.Count, play.HoldingRow.Count));
            return;
        }
        play.Settle();
        Assert.Fail($"Neither won nor lost with {play.Board.Count} tiles on the board, {play.Bar.Count} in the bar.");
    }

    /// <summary>As somebody may do in the editor: a few, or all of its tiles get something, of one kind or of every kind.</summary>
    static void Decorate(TileMap map, Rng random)
    {
        var share = random.Float(0.1f, 1);
        var (first, last) = random.Chance(0.5) ? (AttachIds.Ice, AttachIds.OpenCurtain) : (AttachIds.ClosedCurtain, AttachIds.OpenCurtain);
        foreach (var cells in map.Values)
            foreach (var (cell, tile) in cells.ToList())
                if (random.Chance(share)) cells[cell] = tile with { AttachID = random.Next(first, last + 1) };
    }

    static bool IsStuck(PuzzlePlay play) =>
        play is { IsSettled: true, IsGameWin: false, IsGameLose: false }
        && (play.Bar.OpenCount >= play.TileCellNum || play.HoldingRow.Count == 0 && play.Board.Tiles.All(IsBlocked));

    static bool IsBlocked(TileItemData tile) => tile.IsDark || tile.AttachLogic is { DisableClick: true, AttachId: not AttachIds.Glue };

    static void Move(PuzzlePlay play, Rng random)
    {
        if (play.IsGameLose)
        {
            play.Continue(pull: random.Chance(0.3));
            play.Shuffle();
            return;
        }
        switch (random.Next(60))
        {
            case 0: play.Undo(toBoard: true); break;
            case 1: play.Undo(toBoard: false); break;
            case 2: play.Shuffle(); break;
            case 3 or 4: play.Absorb(); break;
            case 5: play.Grab(pull: true); break;
            case 6: play.Grab(pull: false); break;
            case 7: play.AddSlot(); break;
            default:
                var tiles = play.Board.Tiles.Concat(play.HoldingRow.Tiles.Select(entry => entry.Tile)).ToList();
                if (tiles.Count > 0) play.Press(random.Pick(tiles));
                break;
        }
    }
}

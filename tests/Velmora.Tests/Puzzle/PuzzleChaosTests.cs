/*
 * Plays puzzle games that are chosen entirely by a seed and gathers the seeds whose run throws.
 * One test deals level files and makes up to 3000 random moves on each, asking after every step
 * whether covering is right and something can still be tapped. The other builds tiny boards and
 * acts with a prop some time after it was found allowed. The level, the taps and the waits draw
 * from one Rng in a fixed order, so an added or moved draw changes what a seed plays.
 */
using Velmora.Game.Puzzle;

namespace Velmora.Tests;

/// <summary>Plays real levels wildly: taps and props at any moment, in the middle of each other's moves.</summary>
public class PuzzleChaosTests
{
    /// <summary>
    /// Record.Exception turns a failed assertion into a value, so one bad seed doesn't hide the
    /// others and the message names the one to replay.
    /// </summary>
    [Fact]
    public void NoMixOfMovesLosesTilesOrGetsStuck() => Expect.Nothing(
        from seed in Enumerable.Range(0, 400).AsParallel()
        let fault = Record.Exception(() => PlayWildly(seed))
        where fault != null
        select $"Seed {seed}: {fault}");

    /// <summary>A prop is paid when it is pressed, and acts a moment later. Nothing is tapped meanwhile, but pairs part and fireworks fly.</summary>
    [Fact]
    public void APropThatMayBePaidForStillFindsItsWork() => Expect.Nothing(
        from seed in Enumerable.Range(0, 3000).AsParallel()
        let fault = Record.Exception(() => UsePropsInTheLastMoments(seed))
        where fault != null
        select $"Seed {seed}: {fault}");

    /// <summary>
    /// Stops after 40 moves without asking for a win; what counts is that a prop allowed when
    /// pressed still works after its wait.
    /// </summary>
    static void UsePropsInTheLastMoments(int seed)
    {
        var random = new Rng(seed);
        // three of each kind, many of them glued or fireworks
        int[] kinds = [.. Enumerable.Range(1, random.Next(1, 5)).SelectMany(kind => new[] { kind, kind, kind })];
        random.Shuffle(kinds);
        string[] extras = ["", "_2", "_2"];
        // Six tiles to a row, two cells apart, with 32 cells from row to row: i = 7 lies at 32 + 2
        // = 34. The optional tail lies in rows 6 and 7, away from these, and brings kind 20 twice
        // and kind 3 three times.
        var tiles = kinds.Select((kind, i) => $" {i / 6 * 32 + i % 6 * 2}={kind}{random.Pick(extras)}");
        var level = new SmallLevel("1:" + string.Concat(tiles) + (random.Chance(0.5) ? " 200=20 204=20_2 206=3_2 240=3 244=3" : ""), seed);
        var play = level.Play;
        for (var move = 0; move < 40 && !play.IsGameWin && !play.IsGameLose; move++)
        {
            if (play.Board.Count + play.HoldingRow.Count > 0)
                play.Press(random.Pick(play.Board.Tiles.Concat(play.HoldingRow.Tiles.Select(entry => entry.Tile)).ToList()));
            // Often too short for the press to come to rest, so the prop is asked for in the
            // middle of a move.
            play.Advance(random.Float(0, 0.6f));
            if (!random.Chance(0.4)) continue;
            var pull = random.Chance(0.3);
            (bool May, float Wait, Action Act) prop = random.Next(4) switch
            {
                0 => (play.CanUndo, 0, () => play.Undo(toBoard: pull)),
                1 => (play.CanShuffle, 0.65f, () => Assert.True(play.Shuffle())),
                2 => (play.CanAbsorb, 0.7f, () => Assert.True(play.Absorb())),
                _ => (play.CanGrab(pull), 0.7f, () => play.Grab(pull)),
            };
            // May was read when the tuple was made, before the wait; Act runs after it. That gap
            // is what this test is about.
            if (play.IsGameWin || play.IsGameLose || !prop.May) continue;
            play.Advance(prop.Wait);
            Assert.False(play.IsGameWin || play.IsGameLose, "It came too late.");
            var before = Describe(play);
            prop.Act();
            // The wait of 0.65 marks the shuffle, so change both together. Describe leaves out the
            // kinds of board tiles, and a shuffle that only exchanged those would look like
            // nothing; its own result is asserted instead.
            if (prop.Wait != 0.65f) Assert.NotEqual(before, Describe(play));
            play.Advance(prop.Wait == 0 ? 2.1f : 1.6f);
            Assert.False(play.IsGameLose, "It didn't help.");
        }
    }

    static string Describe(PuzzlePlay play) => string.Join(' ', play.Board.Tiles
        .Select(tile => $"{tile.MapID}{tile.IsDestroyed}")
        .Concat(play.Bar.Tiles.Select(tile => $"{tile.TileID}"))
        .Concat(play.HoldingRow.Tiles.Select(entry => $"{entry.Slot}{entry.Tile.IsDestroyed}")));

    static void PlayWildly(int seed)
    {
        var random = new Rng(seed);
        // 37 shares no factor with 1900, so the 400 seeds open 400 different files: seed 100 gives
        // 3700 % 1900 = 1800, file 1801.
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
            // IsStuck answers false while anything moves, so a rest now and then makes sure it has
            // something to judge.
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
        // Copied with ToList, as the loop replaces entries of the dictionary it walks through.
        foreach (var cells in map.Values)
            foreach (var (cell, tile) in cells.ToList())
                if (random.Chance(share)) cells[cell] = tile with { AttachID = random.Next(first, last + 1) };
    }

    /// <summary>
    /// An empty board with an empty holding row that isn't won counts as stuck too, since All is
    /// true of no tiles.
    /// </summary>
    static bool IsStuck(PuzzlePlay play) =>
        play is { IsSettled: true, IsGameWin: false, IsGameLose: false }
        && (play.Bar.OpenCount >= play.TileCellNum || play.HoldingRow.Count == 0 && play.Board.Tiles.All(IsBlocked));

    /// <summary>
    /// Glue is excepted: a glued tile isn't counted as blocked for its DisableClick.
    /// </summary>
    static bool IsBlocked(TileItemData tile) => tile.IsDark || tile.AttachLogic is { DisableClick: true, AttachId: not AttachIds.Glue };

    /// <summary>
    /// A lost game is continued and shuffled rather than ended, so a run goes on until it is won.
    /// Otherwise 8 of 60 draws are props and 52 tap some tile, covered ones included.
    /// </summary>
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

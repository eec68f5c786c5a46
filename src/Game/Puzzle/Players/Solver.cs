namespace Velmora.Game.Puzzle;

/// <summary>
/// Looks for a way to win a deal without props. It sees every tile, covered ones too, and always digs for the kind that
/// costs the bar least; when it gets stuck, it starts again a little differently.
/// </summary>
sealed class Solver(int mostTries)
{
    readonly int[] inBar = new int[SimulatedPlayer.Kinds], load = new int[SimulatedPlayer.Kinds];
    readonly List<int>[] leftByKind = [.. Enumerable.Range(0, SimulatedPlayer.Kinds).Select(_ => new List<int>())];
    readonly List<int> taps = [];

    TilePlace[] places = [];
    TileSet[] digs = [];

    /// <summary>The places of the tiles to tap, in order; null when none of the tries won.</summary>
    /// <param name="start">Makes the same deal each time.</param>
    public List<TilePlace>? Solve(Func<PuzzlePlay> start, int seed)
    {
        for (var attempt = 0; attempt < mostTries; attempt++)
        {
            var solution = new List<TilePlace>();
            var play = start();
            places = play.Board.Places;
            if (attempt == 0) digs = Digs.FindWithGlue(places);
            if (Play(play, new Rng(seed + attempt), whim: attempt % 12 * 0.35f, solution)) return solution;
        }
        return null;
    }

    bool Play(PuzzlePlay play, Rng random, float whim, List<TilePlace> solution)
    {
        while (!play.IsGameWin && !play.IsGameLose)
        {
            PlanCheapestTriple(play, random, whim);
            var moved = false;
            foreach (var number in taps)
            {
                var place = places[number];
                if (place.Tile is not { IsBeCover: false } tile) continue;
                play.Press(tile);
                play.Settle();
                if (place.Tile != null) continue;
                moved = true;
                solution.Add(place);
            }
            if (!moved && !play.IsGameWin) return false;
        }
        return play.IsGameWin;
    }

    /// <summary>Fills the taps with the tiles that complete the cheapest kind, those on top first.</summary>
    void PlanCheapestTriple(PuzzlePlay play, Rng random, float whim)
    {
        var left = new TileSet();
        foreach (var tiles in leftByKind) tiles.Clear();
        foreach (var place in places)
        {
            if (place.Tile is not { } tile) continue;
            left |= TileSet.Of(place.Number);
            leftByKind[tile.TileID].Add(place.Number);
        }
        play.Bar.CountOpen(inBar);
        var room = play.TileCellNum - play.Bar.OpenCount;

        var best = new TileSet();
        var lowest = float.MaxValue;
        for (var kind = 0; kind < inBar.Length; kind++)
        {
            if (DigFor(kind, left, random, whim) is not { IsEmpty: false } dig) continue;
            var (most, after) = LoadOf(dig);
            var cost = after + random.Float(0, whim) + (most >= room ? 100 : 0);
            if (cost >= lowest) continue;
            (best, lowest) = (dig, cost);
        }

        taps.Clear();
        foreach (var i in best) taps.Add(i);
        // what freezes a tile is taken before it
        var iced = taps.FindAll(i => places[i].Tile is { AttachLogic: AttachLogic_1 });
        taps.RemoveAll(iced.Contains);
        taps.AddRange(iced);
    }

    /// <summary>The tiles to take so that the kind is complete, each of its tiles where least lies above it.</summary>
    TileSet DigFor(int kind, TileSet left, Rng random, float whim)
    {
        var dig = new TileSet();
        for (var needed = 3 - inBar[kind]; needed > 0; needed--)
        {
            var next = new TileSet();
            var fewest = float.MaxValue;
            foreach (var i in leftByKind[kind])
            {
                if (dig[i]) continue;
                var more = (digs[i] & left) - dig;
                var count = more.Count + random.Float(0, whim);
                if (count < fewest) (next, fewest) = (more, count);
            }
            dig |= next;
        }
        return dig;
    }

    /// <summary>How many more tiles the bar holds on the way, at most, and afterwards.</summary>
    (int Most, int After) LoadOf(TileSet dig)
    {
        inBar.AsSpan().CopyTo(load);
        int most = 0, now = 0;
        foreach (var i in dig)
        {
            var kind = places[i].Tile!.TileID;
            load[kind] = (load[kind] + 1) % SlotBar.Triple;
            now += load[kind] == 0 ? -2 : 1;
            most = Math.Max(most, now);
        }
        return (most, now);
    }
}

namespace Velmora.Game.Puzzle;

/// <summary>
/// Looks for a way to win a deal without props. It sees every tile, covered ones too, and always digs for the kind that
/// costs the bar least; when it gets stuck, it starts again a little differently.
/// </summary>
sealed class Solver(int mostTries)
{
    readonly int[] inBar = new int[32];
    readonly int[] load = new int[32];
    readonly List<int> taps = [];

    IReadOnlyList<TilePlace> places = [];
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
            if (attempt == 0) digs = Digs.Find(places);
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
        for (var i = 0; i < places.Count; i++)
            if (places[i].Tile != null) left |= TileSet.Of(i);
        for (var kind = 0; kind < inBar.Length; kind++) inBar[kind] = play.Bar[kind].Count % 3;
        var room = play.TileCellNum - play.Bar.OpenCount;

        var best = new TileSet();
        var lowest = float.MaxValue;
        for (var kind = 0; kind < inBar.Length; kind++)
        {
            if (DigFor(kind, left, random, whim) is not { Count: > 0 } dig) continue;
            var (most, after) = LoadOf(dig);
            var cost = after + random.Float(0, whim) + (most >= room ? 100 : 0);
            if (cost >= lowest) continue;
            (best, lowest) = (dig, cost);
        }

        taps.Clear();
        for (var i = places.Count - 1; i >= 0; i--)
            if (best[i]) taps.Add(i);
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
            for (var i = 0; i < places.Count; i++)
            {
                if (places[i].Tile is not { } tile || tile.TileID != kind || dig[i]) continue;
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
        inBar.CopyTo(load, 0);
        int most = 0, now = 0;
        for (var i = places.Count - 1; i >= 0; i--)
        {
            if (!dig[i]) continue;
            var kind = places[i].Tile!.TileID;
            load[kind] = (load[kind] + 1) % 3;
            now += load[kind] == 0 ? -2 : 1;
            most = Math.Max(most, now);
        }
        return (most, now);
    }
}

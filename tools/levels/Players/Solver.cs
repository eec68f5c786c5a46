namespace Velmora.Levels;

/// <summary>
/// Looks for a way to win a deal without props. It sees every tile, covered ones too, and always clears the kind that
/// costs the bar least; when it gets stuck, it starts again a little differently.
/// </summary>
sealed class Solver(int mostTries)
{
    readonly List<TileItemData> taps = [];

    /// <summary>The tiles to tap, by layer and cell; null when none of the tries won.</summary>
    /// <param name="start">Makes the same deal each time.</param>
    public List<(int Layer, int Cell)>? Solve(Func<PuzzlePlay> start, int seed)
    {
        for (var attempt = 0; attempt < mostTries; attempt++)
        {
            var solution = new List<(int, int)>();
            var random = new Rng(seed + attempt);
            if (Play(start(), random, whim: attempt % 12 * 0.35f, solution)) return solution;
        }
        return null;
    }

    bool Play(PuzzlePlay play, Rng random, float whim, List<(int, int)> solution)
    {
        while (!play.IsGameWin && !play.IsGameLose)
        {
            PlanCheapestTriple(play, random, whim);
            var moved = false;
            foreach (var tile in taps)
            {
                if (tile.Place is not { } place || tile.IsBeCover) continue;
                play.Press(tile);
                play.Settle();
                if (tile.Place != null) continue;
                moved = true;
                solution.Add((place.Layer, place.MapID));
                if (play.IsGameLose) return false;
            }
            if (!moved && !play.IsGameWin) return false;
        }
        return play.IsGameWin;
    }

    /// <summary>Fills the taps with the tiles that complete the cheapest kind, those on top first.</summary>
    void PlanCheapestTriple(PuzzlePlay play, Rng random, float whim)
    {
        taps.Clear();
        var room = play.TileCellNum - play.Bar.OpenCount;
        var best = float.MaxValue;
        foreach (var kind in play.Board.Tiles.GroupBy(tile => tile.TileID))
        {
            var needed = 3 - play.Bar[kind.Key].Count % 3;
            var dig = new HashSet<TileItemData>();
            foreach (var _ in Enumerable.Range(0, needed))
            {
                var next = kind.Where(tile => !dig.Contains(tile)).Select(tile => Above(tile, dig)).MinBy(above => above.Count + random.Float(0, whim));
                if (next != null) dig.UnionWith(next);
            }
            var cost = Burden(play, dig) + random.Float(0, whim);
            if (HighestLoad(play, dig) >= room) cost += 100;
            if (cost >= best) continue;
            best = cost;
            taps.Clear();
            taps.AddRange(dig.OrderByDescending(tile => tile.Layer).ThenBy(tile => tile.AttachID == 1));
        }
    }

    /// <summary>The tile and everything that has to go before it.</summary>
    static HashSet<TileItemData> Above(TileItemData tile, HashSet<TileItemData> gone)
    {
        var found = new HashSet<TileItemData>();
        var open = new Stack<TileItemData>([tile]);
        while (open.TryPop(out var next))
        {
            if (gone.Contains(next) || !found.Add(next)) continue;
            foreach (var above in next.Place!.Above)
                if (above.Tile is { } covering) open.Push(covering);
            if (next.AttachLogic is AttachLogic_2 { Partner: { } partner }) open.Push(partner);
        }
        return found;
    }

    /// <summary>How many more open tiles the bar holds afterwards.</summary>
    static float Burden(PuzzlePlay play, HashSet<TileItemData> dig)
    {
        var burden = 0;
        foreach (var kind in dig.GroupBy(tile => tile.TileID))
        {
            var inBar = play.Bar[kind.Key].Count % 3;
            burden += (inBar + kind.Count()) % 3 - inBar;
        }
        return burden;
    }

    /// <summary>The most tiles that the bar has to take in on the way, if nothing clears before the end.</summary>
    static int HighestLoad(PuzzlePlay play, HashSet<TileItemData> dig)
    {
        int load = 0, highest = 0;
        var bar = new Dictionary<int, int>();
        foreach (var tile in dig.OrderByDescending(tile => tile.Layer))
        {
            var count = bar.GetValueOrDefault(tile.TileID, play.Bar[tile.TileID].Count % 3) + 1;
            bar[tile.TileID] = count % 3;
            load += count == 3 ? -2 : 1;
            highest = Math.Max(highest, load);
        }
        return highest;
    }
}

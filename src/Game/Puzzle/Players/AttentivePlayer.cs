namespace Velmora.Game.Puzzle;

/// <summary>
/// Plays as people do who take their time: overlooks few of the open tiles, reads the grey ones that show from under one or two
/// others, and digs for the triple that costs the bar least. It never knows a tile that can't be seen.
/// </summary>
sealed class AttentivePlayer(Rng random) : SimulatedPlayer
{
    const int MostTilesOnAReadOne = 2, WholeTile = 0b1111;

    /// <summary>Slots that it doesn't like to leave filled.</summary>
    const int LastSlots = 2;

    /// <summary>It plans so many taps ahead.</summary>
    const int LongestPlan = 3;

    const float Whim = 1.6f;

    readonly float overlooks = random.Float(0.03f, 0.2f);
    readonly int[] inBar = new int[Kinds], load = new int[Kinds];
    readonly List<int>[] seenByKind = [.. Enumerable.Range(0, Kinds).Select(_ => new List<int>())];

    TilePlace[] places = [];
    TileSet[] digs = [];
    TileSet left, seen, open;
    int room;

    public override TileItemData? Choose(PuzzlePlay play)
    {
        if (places != play.Board.Places) (places, digs) = (play.Board.Places, Digs.Find(play.Board.Places));
        play.Bar.CountOpen(inBar);
        room = play.TileCellNum - play.Bar.OpenCount;

        Look(overlooks);
        if (open.IsEmpty) Look(0);
        return FirstOf(CheapestTriple()) ?? Venture() ?? play.HoldingRow.Tiles.Select(held => held.Tile).FirstOrDefault();
    }

    void Look(float overlooked)
    {
        left = seen = open = default;
        foreach (var tiles in seenByKind) tiles.Clear();
        for (var i = 0; i < places.Length; i++)
        {
            if (places[i].Tile is not { } tile) continue;
            left |= TileSet.Of(i);
            if (tile.IsBeCover ? !ShowsFromUnder(places[i]) : random.Chance(overlooked)) continue;
            seen |= TileSet.Of(i);
            if (CanTap(tile)) open |= TileSet.Of(i);
            if (tile.AttachLogic is not AttachLogic_1) seenByKind[tile.TileID].Add(i);
        }
    }

    static bool ShowsFromUnder(TilePlace place)
    {
        if (place.TilesAbove > MostTilesOnAReadOne) return false;
        int hidden = 0, missing = place.TilesAbove;
        foreach (var above in place.Above)
        {
            if (above.Tile == null) continue;
            var across = CellGrid.ColumnOf(above.MapID) - CellGrid.ColumnOf(place.MapID);
            hidden |= QuartersUnder(across, down: CellGrid.RowOf(above.MapID) - CellGrid.RowOf(place.MapID));
            if (--missing == 0) break;
        }
        return hidden != WholeTile;
    }

    /// <summary>The quarters of a tile that one lying so many half tiles beside and below it hides.</summary>
    static int QuartersUnder(int across, int down) =>
        (across switch { < 0 => 0b0101, > 0 => 0b1010, _ => WholeTile }) & (down switch { < 0 => 0b0011, > 0 => 0b1100, _ => WholeTile });

    /// <summary>The tiles to take for it; none where no triple in sight fits the bar.</summary>
    TileSet CheapestTriple()
    {
        var (best, lowest) = (default(TileSet), float.MaxValue);
        for (var kind = 0; kind < Kinds; kind++)
        {
            if (seenByKind[kind].Count < 3 - inBar[kind]) continue;
            var dig = DigFor(kind);
            if (CostOf(dig) + random.Float(0, Whim) is var cost && cost < lowest) (best, lowest) = (dig, cost);
        }
        return best;
    }

    /// <summary>Completes the kind with those of its tiles on which least lies, the higher ones first.</summary>
    TileSet DigFor(int kind)
    {
        var dig = default(TileSet);
        for (var needed = 3 - inBar[kind]; needed > 0; needed--)
        {
            var (next, fewest) = (default(TileSet), int.MaxValue);
            foreach (var i in seenByKind[kind])
                if (!dig[i] && (digs[i] & left) - dig is var more && more.Count <= fewest) (next, fewest) = (more, more.Count);
            dig |= next;
        }
        return dig;
    }

    /// <summary>Mostly what stays in the bar afterwards. A tile that can't be seen counts as one of a kind of its own.</summary>
    float CostOf(TileSet dig)
    {
        if (dig.Count > LongestPlan || (dig & open).IsEmpty) return float.PositiveInfinity;
        inBar.AsSpan().CopyTo(load);
        int most = 0, now = 0, height = 0;
        foreach (var i in dig)
        {
            var completes = seen[i] && ++load[places[i].Tile!.TileID] % 3 == 0;
            now += completes ? -2 : 1;
            most = Math.Max(most, now);
            height += places[i].Layer;
        }
        if (most >= room) return float.PositiveInfinity;
        var crowding = Math.Max(0, LastSlots - (room - now));
        return now + 2 * crowding + 0.3f * dig.Count - 0.25f * height / dig.Count;
    }

    /// <summary>A tile that completes a triple goes first, else the highest.</summary>
    TileItemData? FirstOf(TileSet dig)
    {
        TileItemData? first = null;
        foreach (var i in dig & open)
        {
            var tile = places[i].Tile!;
            if (tile.AttachLogic is AttachLogic_2 && room <= LastSlots && inBar[tile.TileID] < 2) continue;
            if (inBar[tile.TileID] == 2) return tile;
            if (first == null || inBar[tile.TileID] > inBar[first.TileID]) first = tile;
        }
        return first;
    }

    /// <summary>The tile that most likely leads to a triple: one with company, from a tall pile, that uncovers others.</summary>
    TileItemData? Venture()
    {
        var (best, highest) = (default(TileItemData), float.MinValue);
        foreach (var i in open)
        {
            var tile = places[i].Tile!;
            var company = 2.5f * inBar[tile.TileID] + Math.Min(seenByKind[tile.TileID].Count, 3);
            var glue = tile.AttachLogic is not AttachLogic_2 ? 0 : room <= LastSlots ? 20 : 2;
            var appeal = company + Frees(tile) + 0.3f * tile.Layer - glue + random.Float(0, Whim);
            if (appeal > highest) (best, highest) = (tile, appeal);
        }
        return best;
    }
}

namespace Velmora.Game.Puzzle;

/// <summary>
/// Plays as people do who take their time: overlooks few of the open tiles, reads the grey ones that show from under one or two
/// others, and digs for the triple that costs the bar least. A glued pair is one tap that brings two tiles.
/// It never knows a tile that can't be seen.
/// </summary>
sealed class AttentivePlayer(Rng random) : SimulatedPlayer
{
    /// <summary>Under more than these it doesn't read a grey tile, even where a corner shows.</summary>
    const int MostTilesOnAReadOne = 2;

    /// <summary>In taps. So far it plans only now and then where it has to dig; otherwise one tap fewer.</summary>
    const int LongestPlan = 3;
    const double SeesLongestDig = 0.25;

    /// <summary>By how many slots of the bar it may misjudge a plan.</summary>
    const float Whim = 3;

    /// <summary>What each layer of height is worth to it: in a triple that it sees, and in a tap that it ventures.</summary>
    const float HeightOfTriple = 0.25f, HeightOfVenture = 0.3f;

    /// <summary>Slots that it doesn't like to leave filled.</summary>
    const int LastSlots = 2;

    const float Defeat = 100;

    /// <summary>What it is worth to be rid of a glued tile while the bar has room for it.</summary>
    const float GlueGone = 0.4f;

    /// <summary>The share of the open tiles that it misses at a look: more on some days than on others.</summary>
    readonly float overlooks = random.Float(0.03f, 0.2f);

    readonly int[] inBar = new int[Kinds], load = new int[Kinds];
    readonly List<int>[] seenByKind = [.. Enumerable.Range(0, Kinds).Select(_ => new List<int>())];

    TilePlace[] places = [];
    TileSet[] digs = [];
    TileSet left, seen, open, glued;
    int room, longestDig;

    public override TileItemData? Choose(PuzzlePlay play)
    {
        if (places != play.Board.Places) (places, digs) = (play.Board.Places, Digs.Find(play.Board.Places));
        play.Bar.CountOpen(inBar);
        room = play.TileCellNum - play.Bar.OpenCount;
        longestDig = random.Chance(SeesLongestDig) ? LongestPlan : LongestPlan - 1;

        Look(overlooks);
        if (open.IsEmpty) Look(0);
        return FirstOf(CheapestTriple()) ?? Venture() ?? play.HoldingRow.Tiles.Select(held => held.Tile).FirstOrDefault();
    }

    void Look(float missed)
    {
        left = seen = open = glued = default;
        foreach (var tiles in seenByKind) tiles.Clear();
        for (var i = 0; i < places.Length; i++)
        {
            if (places[i].Tile is not { } tile) continue;
            left |= TileSet.Of(i);
            if (!Notices(tile, missed)) continue;
            seen |= TileSet.Of(i);
            if (CanTap(tile)) open |= TileSet.Of(i);
            if (PartnerOf(tile) != null) glued |= TileSet.Of(i);
            if (tile.AttachLogic is not AttachLogic_1) seenByKind[tile.TileID].Add(i);
        }
    }

    /// <summary>Glue catches the eye: an open pair is never overlooked.</summary>
    bool Notices(TileItemData tile, float missed) =>
        tile.IsBeCover ? ShowsFromUnder(tile.Place!) : PartnerOf(tile) != null || !random.Chance(missed);

    static TileItemData? PartnerOf(TileItemData tile) =>
        tile.AttachLogic is AttachLogic_2 { Partner: { Place: not null } partner } ? partner : null;

    int PartnerOf(int place) => PartnerOf(places[place].Tile!)!.Place!.Number;

    static bool ShowsFromUnder(TilePlace place) => place.TilesAbove <= MostTilesOnAReadOne && Sight.Shows(place);

    /// <summary>The tiles to take for it; none where no triple in sight fits the bar.</summary>
    TileSet CheapestTriple()
    {
        var (best, lowest) = (default(TileSet), float.MaxValue);
        for (var kind = 0; kind < Kinds; kind++)
        {
            if (seenByKind[kind].Count < SlotBar.Triple - inBar[kind]) continue;
            var dig = DigFor(kind);
            if (CostOf(dig) + random.Float(0, Whim) is var cost && cost < lowest) (best, lowest) = (dig, cost);
        }
        return best;
    }

    /// <summary>Completes the kind with those of its tiles on which least lies, the higher ones first.</summary>
    TileSet DigFor(int kind)
    {
        var (dig, ofKind) = (default(TileSet), default(TileSet));
        foreach (var i in seenByKind[kind]) ofKind |= TileSet.Of(i);
        while (inBar[kind] + (dig & ofKind).Count < SlotBar.Triple)
        {
            var (next, fewest) = (default(TileSet), int.MaxValue);
            foreach (var i in seenByKind[kind])
            {
                if (dig[i]) continue;
                var more = WithPartners(digs[i] & left) - dig;
                var others = (more - ofKind).Count;
                if (others <= fewest) (next, fewest) = (more, others);
            }
            dig |= next;
        }
        return dig;
    }

    /// <summary>Each glued tile in sight brings its partner, and what lies on that has to go first.</summary>
    TileSet WithPartners(TileSet dig)
    {
        var whole = dig;
        foreach (var i in dig & glued) whole |= digs[PartnerOf(i)] & left;
        return whole == dig ? dig : WithPartners(whole);
    }

    /// <summary>Mostly what stays in the bar afterwards. A tile that can't be seen counts as one of a kind of its own.</summary>
    float CostOf(TileSet dig)
    {
        var taps = dig.Count - (dig & glued).Count / 2;
        if (taps > ((dig - open).IsEmpty ? LongestPlan : longestDig) || (dig & open).IsEmpty) return float.PositiveInfinity;
        inBar.AsSpan().CopyTo(load);
        int most = 0, now = 0, height = 0;
        foreach (var i in dig)
        {
            var completes = seen[i] && ++load[places[i].Tile!.TileID] % SlotBar.Triple == 0;
            now += completes ? -2 : 1;
            height += places[i].Layer;
            // the bar is only judged when both halves of a pair are in
            if (!glued[i] || PartnerOf(i) > i) most = Math.Max(most, now);
        }
        if (most >= room) return float.PositiveInfinity;
        var crowding = Math.Max(0, LastSlots - (room - now));
        return now + 2 * crowding + 0.3f * taps - HeightOfTriple * height / dig.Count - GlueGone * (dig & glued).Count;
    }

    /// <summary>How many more slots are filled after a tap on this open tile; below 0 where it completes a triple.</summary>
    int GrowthBy(TileItemData tile)
    {
        if (PartnerOf(tile) is not { } partner) return Growth(tile.TileID, 1);
        return partner.TileID == tile.TileID ? Growth(tile.TileID, 2) : Growth(tile.TileID, 1) + Growth(partner.TileID, 1);

        int Growth(int kind, int tiles) => (inBar[kind] + tiles) % SlotBar.Triple - inBar[kind];
    }

    /// <summary>A tile that completes a triple goes first, else the highest.</summary>
    TileItemData? FirstOf(TileSet dig)
    {
        TileItemData? first = null;
        foreach (var i in dig & open)
        {
            var tile = places[i].Tile!;
            var growth = GrowthBy(tile);
            if (growth < 0) return tile;
            if (growth < room && (first == null || inBar[tile.TileID] > inBar[first.TileID])) first = tile;
        }
        return first;
    }

    /// <summary>The tap that most likely leads to a triple. It fills the bar only where every tap would.</summary>
    TileItemData? Venture()
    {
        var (best, highest) = (default(TileItemData), float.MinValue);
        foreach (var i in open)
        {
            var tile = places[i].Tile!;
            var appeal = PartnerOf(tile) is { } partner ? (AppealOf(tile) + AppealOf(partner)) / 2 : AppealOf(tile);
            appeal += random.Float(0, Whim) - (GrowthBy(tile) >= room ? Defeat : 0);
            if (appeal > highest) (best, highest) = (tile, appeal);
        }
        return best;
    }

    /// <summary>A tile with company, from a tall pile, that uncovers others.</summary>
    float AppealOf(TileItemData tile) =>
        2.5f * inBar[tile.TileID] + Math.Min(seenByKind[tile.TileID].Count, 3) + Frees(tile) + HeightOfVenture * tile.Layer;
}

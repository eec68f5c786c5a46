namespace Velmora.Game.Puzzle;

/// <summary>
/// A level as somebody goes on with it in their head. It knows tiles, ice, glue and the bar as bare numbers only, so that thousands
/// of continuations can be tried for one tap.
/// </summary>
sealed class ImaginedPlay(ImaginedPlay.Links links)
{
    /// <summary>A tile whose kind can be completed at once outdoes any other.</summary>
    const float Triple = 100;

    /// <summary>What each filled slot takes from the hope to win.</summary>
    const float Burden = 0.06f;

    readonly int[] partners = new int[links.Count], open = new int[links.Count];
    readonly byte[] kinds = new byte[links.Count], tilesAbove = new byte[links.Count];
    readonly byte[] inBar = new byte[SimulatedPlayer.Kinds], openOfKind = new byte[SimulatedPlayer.Kinds];
    readonly bool[] isGone = new bool[links.Count], isIced = new bool[links.Count];
    int openCount, left, filled, slots;

    bool IsOver => left == 0 || filled >= slots;

    /// <summary>Takes over how things stand.</summary>
    public void Observe(PuzzlePlay play)
    {
        openCount = 0;
        left = 0;
        slots = play.TileCellNum;
        filled = play.Bar.OpenCount;
        Array.Clear(openOfKind);
        Span<int> waiting = stackalloc int[SimulatedPlayer.Kinds];
        play.Bar.CountOpen(waiting);
        for (var kind = 0; kind < inBar.Length; kind++) inBar[kind] = (byte)waiting[kind];
        foreach (var (i, place) in play.Board.Places.Index())
        {
            tilesAbove[i] = (byte)place.TilesAbove;
            isGone[i] = place.Tile == null;
            if (place.Tile is not { } tile) continue;
            left++;
            kinds[i] = (byte)tile.TileID;
            isIced[i] = tile.AttachLogic is AttachLogic_1;
            partners[i] = tile.AttachLogic is AttachLogic_2 { Partner.Place: { } partner } ? partner.Number : i;
            if (tilesAbove[i] == 0) Open(i);
        }
    }

    public void CopyFrom(ImaginedPlay other)
    {
        openCount = other.openCount;
        left = other.left;
        slots = other.slots;
        filled = other.filled;
        other.partners.CopyTo(partners, 0);
        other.open.AsSpan(0, openCount).CopyTo(open);
        other.kinds.CopyTo(kinds, 0);
        other.tilesAbove.CopyTo(tilesAbove, 0);
        other.inBar.CopyTo(inBar, 0);
        other.openOfKind.CopyTo(openOfKind, 0);
        other.isGone.CopyTo(isGone, 0);
        other.isIced.CopyTo(isIced, 0);
    }

    /// <summary>What may lie there, under others.</summary>
    public void Suppose(int place, byte kind) => kinds[place] = kind;

    /// <summary>This single tile is the third of a pair in the bar.</summary>
    public bool Completes(int place) => inBar[kinds[place]] == SlotBar.Pair && partners[place] == place;

    /// <summary>Takes a tile, and its partner if it is glued.</summary>
    public void Tap(int place)
    {
        var partner = partners[place];
        Take(place);
        if (partner != place && !isGone[partner]) Take(partner);
    }

    /// <summary>Goes on with whatever looks good at once.</summary>
    /// <returns>The hope to win then: 0 when lost, 1 when won.</returns>
    public float PlayOn(int taps)
    {
        for (; !IsOver && taps > 0; taps--)
        {
            if (FindNext() is not (>= 0 and var next)) return 0;
            Tap(next);
        }
        return filled >= slots ? 0 : left == 0 ? 1 : 1 - Burden * filled;
    }

    /// <summary>How good a tap on this open tile looks without further thought.</summary>
    public float AppealOf(int place)
    {
        var partner = partners[place];
        if (partner == place || isGone[partner]) return AppealOfTile(place);
        return (AppealOfTile(place) + AppealOfTile(partner)) / 2 - (filled + 2 >= slots ? Triple / 5 : 0);
    }

    void Take(int place)
    {
        var kind = kinds[place];
        isGone[place] = true;
        left--;
        openOfKind[kind]--;
        open[Array.IndexOf(open, place, 0, openCount)] = open[--openCount];
        filled++;
        if (++inBar[kind] == SlotBar.Triple) (inBar[kind], filled) = (0, filled - SlotBar.Triple);
        foreach (var other in links.Below[place])
            if (--tilesAbove[other] == 0 && !isGone[other]) Open(other);
        foreach (var other in links.Around[place])
            if (isIced[other] && !isGone[other] && tilesAbove[other] == 0) Thaw(other);
    }

    void Open(int place)
    {
        open[openCount++] = place;
        if (!isIced[place]) openOfKind[kinds[place]]++;
        else if (Array.TrueForAll(links.Around[place], other => isGone[other])) Thaw(place);
    }

    void Thaw(int place)
    {
        isIced[place] = false;
        openOfKind[kinds[place]]++;
    }

    bool CanTap(int place) => !isIced[place] && (isGone[partners[place]] || tilesAbove[partners[place]] == 0);

    int FindNext()
    {
        var (best, highest) = (-1, float.MinValue);
        for (var i = 0; i < openCount; i++)
        {
            var place = open[i];
            if (!CanTap(place) || highest >= Triple && !IsOfTriple(kinds[place])) continue;
            if (AppealOf(place) is var appeal && appeal > highest) (best, highest) = (place, appeal);
        }
        return best;
    }

    /// <summary>The kind can be completed at once.</summary>
    bool IsOfTriple(int kind) =>
        SlotBar.Triple - inBar[kind] is var needed && openOfKind[kind] >= needed && filled + needed <= slots;

    float AppealOfTile(int place)
    {
        var kind = kinds[place];
        var height = 0.3f * links.Layers[place];
        if (IsOfTriple(kind)) return Triple + 10 * inBar[kind] + height;
        float freed = 0, found = 0;
        foreach (var other in links.Below[place])
        {
            if (tilesAbove[other] != 1) continue;
            freed++;
            if (links.Cells[other] != links.Cells[place]) found = Math.Max(found, WorthOfFinding(kinds[other], kind));
        }
        return 2.5f * inBar[kind] + Math.Min((int)openOfKind[kind], SlotBar.Triple) + freed + found + height - (filled + 1 >= slots ? Triple : 0);
    }

    /// <summary>What comes to light may complete a triple.</summary>
    float WorthOfFinding(int found, int taken)
    {
        var (waiting, others) = (inBar[found], openOfKind[found]);
        if (found == taken) (waiting, others) = ((byte)(waiting + 1), (byte)(others - 1));
        return waiting + others + 1 >= SlotBar.Triple && filled + 1 + SlotBar.Triple - waiting <= slots ? 10 + 4 * waiting : 0;
    }

    /// <summary>What never changes on a board.</summary>
    public sealed class Links(TilePlace[] places)
    {
        public int Count => places.Length;

        public int[][] Below { get; } = [.. places.Select(place => NumbersOf(place.Below))];

        public int[][] Around { get; } = [.. places.Select(place => NumbersOf(place.Around))];

        public int[] Layers { get; } = [.. places.Select(place => place.Layer)];

        public int[] Cells { get; } = [.. places.Select(place => place.MapID)];

        static int[] NumbersOf(TilePlace[] places) => Array.ConvertAll(places, place => place.Number);
    }
}

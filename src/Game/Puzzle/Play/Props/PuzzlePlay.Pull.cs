namespace Velmora.Game.Puzzle;

/// <summary>The magnet, and the crane where it pulls: they complete kinds with tiles from anywhere.</summary>
public sealed partial class PuzzlePlay
{
    /// <summary>Completes the kind that has most tiles in the bar; without one, a kind that lies open on the board.</summary>
    /// <returns>False when there is nothing to take.</returns>
    public bool Absorb()
    {
        if (IsOver || (BestKind() ?? DrawSeed()) is not { } chosen) return false;
        AddSameKind(chosen, []);
        foreach (var tile in HoldingRow.Tiles.Select(entry => entry.Tile))
            if (chosen.Count < SlotBar.Triple && IsFree(tile) && tile.TileID == chosen[0].TileID && !chosen.Contains(tile))
                chosen.Add(tile);
        Claim(chosen, PuzzleTimes.AbsorbWobble, isLast: true);
        return true;
    }

    /// <summary>The open tiles of a bar kind that others still wait for. Of equals, the kind that came later.</summary>
    List<TileItemData>? BestKind() =>
        OpenKinds().Reverse().Where(tiles => FreeTiles.Any(free => free.TileID == tiles[0].TileID)).MaxBy(tiles => tiles.Count);

    IEnumerable<List<TileItemData>> OpenKinds() =>
        from kind in Bar.Kinds
        let open = Bar[kind].Count % SlotBar.Triple
        where open > 0
        select Bar[kind].TakeLast(open).ToList();

    /// <summary>An ordinary tile: an open one, else one of the holding row, else a covered one.</summary>
    List<TileItemData>? DrawSeed()
    {
        var ordinary = Board.Tiles.Where(IsFree).ToList();
        foreach (var choice in new[]
        {
            ordinary.Where(tile => !tile.IsBeCover).ToList(),
            HoldingRow.Tiles.Select(entry => entry.Tile).Where(IsFree).ToList(),
            ordinary,
        })
            if (choice.Count > 0) return [random.Pick(choice)];
        return null;
    }

    /// <summary>
    /// The last of the kinds with most tiles in the bar, and the one that it outdid or, failing that, the next smaller one.
    /// Where the board has more of some kinds, only those count.
    /// </summary>
    void CompleteTwoKinds()
    {
        var kinds = OpenKinds().ToLookup(kind => Board.Tiles.Any(tile => IsFree(tile) && tile.TileID == kind[0].TileID));
        List<TileItemData>? first = null, second = null;
        foreach (var kind in kinds[kinds.Contains(true)])
        {
            if (first == null || kind.Count >= first.Count) (first, second) = (kind, first);
            else second ??= kind;
        }
        if (first == null) return;
        AddSameKind(first, []);
        Claim(first, PuzzleTimes.GrabFirst, isLast: second == null);
        if (second == null) return;
        AddSameKind(second, first);
        movesUnderWay++; // the first kind alone may fill the bar
        timeline.After(PuzzleTimes.GrabSecond, () => movesUnderWay--);
        Claim(second, PuzzleTimes.GrabSecond, isLast: true);
    }

    /// <summary>Fills up to three with board tiles of the same kind, open ones first.</summary>
    void AddSameKind(List<TileItemData> chosen, List<TileItemData> taken) => chosen.AddRange(Board.Tiles
        .Where(tile => IsFree(tile) && tile.TileID == chosen[0].TileID && !chosen.Contains(tile) && !taken.Contains(tile))
        .OrderBy(tile => tile.IsBeCover)
        .Take(SlotBar.Triple - chosen.Count)
        .ToList());

    static bool IsFree(TileItemData tile) => !tile.IsDestroyed && !DavoZuzadUtil.IsSpecial(tile.TileID);

    /// <summary>Reserves the chosen tiles that aren't in the bar yet and takes them there after a while.</summary>
    /// <param name="isLast">No more tiles follow in this use: attachments hear of it, and the bar must have room.</param>
    void Claim(List<TileItemData> chosen, float seconds, bool isLast)
    {
        var claimed = chosen.Where(tile => !Bar.Contains(tile)).ToList();
        movesUnderWay++;
        foreach (var tile in claimed)
        {
            tile.IsDestroyed = true;
            if (tile.Place != null) TellAround(tile.Place);
            tile.AttachLogic?.SpecialCollect(!tile.IsBeCover);
            Show.OnClaimed(tile, seconds);
        }
        movesUnderWay--;
        timeline.After(seconds, () =>
        {
            for (var i = 0; i < claimed.Count; i++)
            {
                MoveToBar(claimed[i], TakeCause.Prop);
                if (i == 0 && isLast) TellAll(includeGold: false);
            }
            KeepAWayOpen();
            if (isLast) MakeRoom();
        });
    }

    /// <summary>
    /// A pull leaves the bar full where it was overfilled, or where what it lacked lies in the holding row.
    /// Help that was paid for mustn't lose the level: the last open tiles go there too, until three slots are free.
    /// </summary>
    void MakeRoom()
    {
        if (IsOver || !IsFull) return;
        for (var order = 1; Bar.OpenCount > TileCellNum - ContinueTiles && Bar.TakeLast(openOnly: true) is { } tile; order++)
            Hold(tile, order);
    }
}

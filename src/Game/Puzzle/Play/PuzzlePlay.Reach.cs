namespace Velmora.Game.Puzzle;

/// <summary>What the player can reach now, and the help that follows from it: a hint, and praise for a tap that opens a way.</summary>
public sealed partial class PuzzlePlay
{
    /// <summary>Open board tiles, then the topmost tile of each holding slot.</summary>
    public IEnumerable<TileItemData> ReachableTiles =>
        Board.Tiles.Where(tile => !tile.IsBeCover)
            .Concat(HoldingRow.Tiles.Reverse().DistinctBy(entry => entry.Slot).Select(entry => entry.Tile));

    /// <summary>
    /// Up to three tiles to point at: those that complete a kind of the bar, best one with two tiles, else three of a kind
    /// for which the bar has room. Empty when there is nothing to point at.
    /// </summary>
    public IReadOnlyList<TileItemData> FindHint()
    {
        var room = TileCellNum - Bar.OpenCount;
        var kinds = ReachableTiles.Where(CanBeTapped).GroupBy(tile => tile.TileID).ToDictionary(kind => kind.Key, kind => kind.ToList());
        var begun = Bar.Kinds.Where(kind => Bar[kind].Count == SlotBar.Pair).Reverse()
            .Concat(Bar.Kinds.Where(kind => Bar[kind].Count == 1));
        foreach (var kind in begun)
        {
            var missing = SlotBar.Triple - Bar[kind].Count;
            if (!kinds.TryGetValue(kind, out var tiles) || tiles.Count < missing) continue;
            if (missing > room) break;
            return [.. tiles.Take(missing)];
        }
        var fresh = kinds.Values.FirstOrDefault(tiles => tiles.Count >= SlotBar.Triple);
        return fresh != null && room >= SlotBar.Triple ? fresh[..SlotBar.Triple] : [];
    }

    static bool CanBeTapped(TileItemData tile) => IsFree(tile) && tile.AttachLogic is not { DisableClick: true };

    /// <summary>Taps, and tells the screen when a kind of the bar can be completed now that couldn't before.</summary>
    void Praised(TileItemData tile, Action tap)
    {
        var before = Completable(without: null);
        var inBar = Bar.Tiles.Aggregate(0, (kinds, other) => kinds | 1 << other.TileID);
        tap();
        var after = Completable(without: tile);
        if (Bar[tile.TileID].Count >= SlotBar.Triple) after &= ~(1 << tile.TileID);
        if ((inBar & after & ~before) != 0) Show.OnGoodTap(tile);
    }

    /// <summary>Kinds with three tiles in the bar and in reach, for which the bar has room. One bit for each kind.</summary>
    int Completable(TileItemData? without)
    {
        Span<int> reachable = stackalloc int[32];
        foreach (var tile in ReachableTiles)
            if (tile != without) reachable[tile.TileID]++;
        var room = TileCellNum - Bar.Count;
        var kinds = 0;
        for (var kind = 0; kind < reachable.Length; kind++)
            if (reachable[kind] + Bar[kind].Count >= SlotBar.Triple && reachable[kind] <= room) kinds |= 1 << kind;
        return kinds;
    }
}

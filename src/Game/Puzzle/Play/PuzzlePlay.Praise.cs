namespace Velmora.Game;

/// <summary>Notices taps that open a way: a kind of the bar can be completed now that couldn't before.</summary>
public sealed partial class PuzzlePlay
{
    void Praised(TileItemData tile, Action tap)
    {
        var before = Completable(without: null);
        var inBar = Kinds(Bar.Tiles);
        tap();
        var after = Completable(without: tile);
        if (Bar[tile.TileID].Count > 2) after &= ~(1 << tile.TileID);
        if ((inBar & after & ~before) != 0) Show.OnGoodTap(tile);
    }

    /// <summary>Kinds with three tiles in the bar and in reach, for which the bar has room. One bit for each kind.</summary>
    int Completable(TileItemData? without)
    {
        Span<int> reachable = stackalloc int[32];
        foreach (var tile in Board.Tiles)
            if (!tile.IsBeCover && tile != without) reachable[tile.TileID]++;
        foreach (var tile in TopOfHoldingRow())
            if (tile != without) reachable[tile.TileID]++;
        var room = TileCellNum - Bar.Count;
        var kinds = 0;
        for (var kind = 0; kind < reachable.Length; kind++)
            if (reachable[kind] + Bar[kind].Count >= 3 && reachable[kind] <= room) kinds |= 1 << kind;
        return kinds;
    }

    IEnumerable<TileItemData> TopOfHoldingRow() =>
        HoldingRow.Tiles.Reverse().DistinctBy(entry => entry.Slot).Select(entry => entry.Tile);

    static int Kinds(IEnumerable<TileItemData> tiles) => tiles.Aggregate(0, (kinds, tile) => kinds | 1 << tile.TileID);
}

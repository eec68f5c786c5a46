namespace Velmora.Game.Puzzle;

/// <summary>Firework tiles: a tap spends one and bursts three tiles of a kind, wherever they are.</summary>
public sealed partial class PuzzlePlay
{
    /// <summary>The booster turns three board tiles of a kind into firework tiles.</summary>
    public void PlaceFireworks()
    {
        foreach (var tile in FindTargets(forBooster: true) ?? [])
        {
            Release(tile, showEffect: false);
            tile.TileID = DavoZuzadUtil.FireworkTileID;
            Show.OnBecameFirework(tile);
        }
    }

    void LaunchFireworks(TileItemData firework)
    {
        if (IsFull) return;
        Release(firework, showEffect: false);
        var place = Leave(firework)!;
        TellAll();
        Uncover(place);
        TellAround(place);
        KeepAWayOpen();
        Show.OnDestroyed(firework);
        var targets = FindTargets(forBooster: false) ?? [];
        foreach (var target in targets) target.IsDestroyed = true;
        Show.OnFireworks(firework, targets);
        for (var i = 0; i < targets.Length; i++)
        {
            var target = targets[i];
            timeline.After(
                i * PuzzleTimes.FireworkInterval + PuzzleTimes.FireworkFlight + PuzzleTimes.FireworkShake,
                () => Burst(target));
        }
    }

    void Burst(TileItemData tile)
    {
        if (!Bar.Remove(tile))
        {
            if (tile.Place != null) TellAround(tile.Place);
            tile.AttachLogic?.SpecialCollect(!tile.IsBeCover);
            if (Leave(tile) is { } place) Uncover(place);
            KeepAWayOpen();
        }
        Show.OnDestroyed(tile);
        ClearTriples();
    }

    /// <summary>
    /// Three tiles of one kind: best all open, high layers first; else with one or two covered; else tiles that complete
    /// what the bar holds. The booster takes neither gold nor tiles that have left the board.
    /// </summary>
    TileItemData[]? FindTargets(bool forBooster)
    {
        var tiles = Board.Tiles.Where(IsFree).OrderByDescending(tile => tile.Layer);
        var kinds = (forBooster
                ? tiles.Where(tile => tile.TileID != DavoZuzadUtil.GoldTileID)
                : tiles.Concat(HoldingRow.Tiles.Select(entry => entry.Tile).Where(IsFree)))
            .GroupBy(tile => tile.TileID)
            .Select(kind => kind.ToList())
            .ToList();
        return Find(0, false) ?? Find(1, false) ?? Find(2, false) ?? Find(0, !forBooster) ?? Find(SlotBar.Triple, !forBooster);

        TileItemData[]? Find(int mostCovered, bool withBar) =>
            kinds.Select(kind => PickThree(kind, mostCovered, withBar)).FirstOrDefault(three => three != null);
    }

    TileItemData[]? PickThree(List<TileItemData> kind, int mostCovered, bool withBar)
    {
        var covered = 0;
        TileItemData[] picked = [.. kind.Where(tile => !tile.IsBeCover || covered++ < mostCovered).Take(SlotBar.Triple)];
        if (picked.Length == SlotBar.Triple) return picked;
        if (!withBar) return null;
        var inBar = Bar[kind[0].TileID].Where(IsFree).ToList();
        var missing = SlotBar.Triple - picked.Length;
        return inBar.Count % SlotBar.Triple == missing ? [.. picked, .. inBar.TakeLast(missing)] : null;
    }
}

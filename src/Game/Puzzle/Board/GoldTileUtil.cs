namespace Velmora.Game.Puzzle;

/// <summary>Turns a board's commonest kind to gold while the gold collection runs.</summary>
public static class GoldTileUtil
{
    public const int GoldTileID = DavoZuzadUtil.GoldTileID;
    public const int GoldAttachID = AttachIds.Gold;

    const int MostOpen = 4;

    static readonly TileInfo Gold = new(GoldTileID, GoldAttachID);

    /// <summary>
    /// The number of tiles that turned to gold. At most four of them lie open, where covered tiles can change places with them.
    /// </summary>
    /// <param name="tileIndexCounts">Tiles of each kind, in the order in which the deal met the kinds.</param>
    public static int ReplaceWithGoldTile(OrderedDictionary<int, int> tileIndexCounts, TileMap map, Rng random)
    {
        if (GetMaxTileID(tileIndexCounts) is not { } kind) return 0;
        var gold = 0;
        var open = new List<(int Layer, int Cell)>();
        foreach (var (layer, cell) in Find(map, tile => tile.TileID == kind).ToList())
        {
            map[layer][cell] = Gold with { DirectionType = map[layer][cell].DirectionType };
            gold++;
            if (!DavoZuzadUtil.IsCovered(layer, cell, map)) open.Add((layer, cell));
        }
        while (open.Count > MostOpen)
        {
            var picked = random.Next(open.Count);
            Hide(map, open[picked]);
            open.RemoveAt(picked);
        }
        return gold;
    }

    /// <summary>The commonest kind, the first met among equals. Placeholders and firework tiles don't count.</summary>
    public static int? GetMaxTileID(OrderedDictionary<int, int> tileIndexCounts) => tileIndexCounts
        .Where(count => count.Key >= DavoZuzadUtil.FirstKind && count.Key != DavoZuzadUtil.FireworkTileID)
        .OrderByDescending(count => count.Value)
        .Select(count => (int?)count.Key)
        .FirstOrDefault();

    /// <summary>Changes places with the first covered tile that isn't gold.</summary>
    static void Hide(TileMap map, (int Layer, int Cell) place)
    {
        foreach (var (layer, cell) in Find(map, tile => tile.TileID != GoldTileID))
        {
            if (!DavoZuzadUtil.IsCovered(layer, cell, map)) continue;
            var other = map[layer][cell];
            map[place.Layer][place.Cell] = other;
            map[layer][cell] = Gold with { DirectionType = other.DirectionType };
            return;
        }
    }

    static IEnumerable<(int Layer, int Cell)> Find(TileMap map, Func<TileInfo, bool> condition) =>
        from layer in map
        from cell in layer.Value
        where condition(cell.Value)
        select (layer.Key, cell.Key);
}

namespace Velmora.Game.Puzzle;

/// <summary>Makes a level file ready to be played.</summary>
public static partial class DavoZuzadUtil
{
    /// <summary>The kinds that a tile skin has for the deal.</summary>
    public static IReadOnlyList<int> NormalKinds { get; } =
    [
        .. Enumerable.Range(FirstKind, LastKind - FirstKind + 1).Where(kind => !IsNonRandomized(kind)),
    ];

    /// <summary>
    /// Deals a kind to every placeholder, so that each kind comes in threes.
    /// </summary>
    /// <param name="piles">Refilled with what the placeholders were.</param>
    /// <param name="isGoldLevel">The gold collection turns the commonest kind to gold.</param>
    public static DavoZuzad_LevelData GetNewData(
        DavoZuzad_LevelData data, PileDirections piles, Rng random, bool isGoldLevel = false)
    {
        var map = data.AllLayerTileDict;
        var counts = CountKinds(map);
        piles.Clear();
        if (counts.Keys.Any(IsNeedRandom)) Deal(map, piles, DrawTiles(data, counts, random), random);
        data.GoldTileCount = isGoldLevel ? GoldTileUtil.ReplaceWithGoldTile(counts, map, random) : 0;
        return data;
    }

    /// <summary>There are tiles to clear, and the placeholders can complete every kind to threes.</summary>
    public static bool ComesInThrees(TileMap map)
    {
        var ordinary = CountKinds(map).Where(count => !IsSpecial(count.Key)).ToList();
        var placeholders = ordinary.Where(count => IsNeedRandom(count.Key)).Sum(count => count.Value);
        var missing = ordinary.Where(count => !IsNeedRandom(count.Key)).Sum(count => SlotBar.MissingTo(count.Value));
        return ordinary.Count > 0 && placeholders >= missing && (placeholders - missing) % SlotBar.Triple == 0;
    }

    /// <summary>Takes kinds out of the deal, so that a level that was lost too often becomes easier.</summary>
    /// <param name="fewest">Kinds that stay in any case.</param>
    public static void ReduceKinds(DavoZuzad_LevelData data, int reduce, int fewest)
    {
        if (reduce <= 0) return;
        data.TotalItemNum = Math.Max(fewest, data.TotalItemNum - reduce);
        if (data.TotalItemNum < data.TileItemArray.Length) data.TileItemArray = [.. data.TileItemArray.Order().Take(data.TotalItemNum)];
    }

    /// <summary>Lays oil drums on tiles that are covered at the start.</summary>
    public static void AddOilDrumAttachItem(DavoZuzad_LevelData data, int count, Rng random)
    {
        var map = data.AllLayerTileDict;
        var free = (from layer in map
                    from cell in layer.Value
                    where cell.Value.AttachID <= AttachIds.None && IsBeCover(layer.Key, cell.Key, map)
                    select (Layer: layer.Key, Cell: cell.Key)).ToList();
        random.Shuffle(free);
        foreach (var (layer, cell) in free.Take(count)) map[layer][cell] = map[layer][cell] with { AttachID = AttachIds.OilDrum };
    }

    /// <summary>Kinds in the order in which the board shows them.</summary>
    static OrderedDictionary<int, int> CountKinds(TileMap map)
    {
        var counts = new OrderedDictionary<int, int>();
        foreach (var cells in map.Values)
            foreach (var tile in cells.Values)
                Add(counts, tile.TileID, 1);
        return counts;
    }

    /// <summary>One kind for each placeholder: first what completes the fixed kinds to threes, then triples.</summary>
    static List<int> DrawTiles(DavoZuzad_LevelData data, OrderedDictionary<int, int> counts, Rng random)
    {
        var left = counts.Where(count => IsNeedRandom(count.Key)).Sum(count => count.Value);
        var target = Math.Max(data.TotalItemNum, 1);
        var kinds = counts.Keys.Concat(data.TileItemArray).Where(IsDealt).Distinct().ToList();
        var pool = new List<int>(left + 2);
        foreach (var (kind, count) in counts.Where(count => count.Key is >= FirstKind and <= LastKind).ToList())
        {
            var missing = SlotBar.MissingTo(count);
            for (var i = 0; i < missing; i++) pool.Add(kind);
            Add(counts, kind, missing);
            left -= missing;
        }

        var bag = new List<int>(kinds);
        for (; left > 0; left -= SlotBar.Triple)
        {
            var kind = DrawKind();
            kinds.Add(kind);
            for (var i = 0; i < SlotBar.Triple; i++) pool.Add(kind);
            Add(counts, kind, SlotBar.Triple);
        }
        return pool;

        int DrawKind()
        {
            if (kinds.Count < target && NormalKinds.Except(kinds).ToList() is { Count: > 0 } unused) return random.Pick(unused);
            if (bag.Count == 0) bag.AddRange(kinds);
            var kind = random.Pick(bag);
            bag.Remove(kind);
            return kind;
        }
    }

    static bool IsDealt(int kind) => kind >= FirstKind && !IsNonRandomized(kind);

    static void Deal(TileMap map, PileDirections piles, List<int> pool, Rng random)
    {
        foreach (var (layer, cells) in map)
        {
            for (var i = 0; i < cells.Count; i++)
            {
                var (cell, tile) = cells.GetAt(i);
                if (!IsNeedRandom(tile.TileID)) continue;
                piles[(layer, cell)] = (TileMoveDirectionType)tile.TileID;
                var kind = random.Pick(pool);
                cells.SetAt(i, tile with { TileID = kind });
                pool.Remove(kind);
            }
        }
    }

    static void Add(OrderedDictionary<int, int> counts, int kind, int more) =>
        counts[kind] = counts.GetValueOrDefault(kind) + more;
}

namespace Velmora.Game.Puzzle;

/// <summary>
/// The bar in which three of a kind clear. Kinds stand in the order in which they first came, the tiles of a kind side by side.
/// </summary>
public sealed class SlotBar
{
    public const int Slots = 7, SlotsWithExtra = 8;

    /// <summary>So many of a kind clear.</summary>
    public const int Triple = 3;

    /// <summary>One more of their kind clears them.</summary>
    public const int Pair = Triple - 1;

    readonly OrderDictionary<int, List<TileItemData>> kinds = new();

    /// <summary>From left to right.</summary>
    public IEnumerable<TileItemData> Tiles
    {
        get
        {
            foreach (var kind in kinds.Keys)
                foreach (var tile in kinds[kind])
                    yield return tile;
        }
    }

    /// <summary>Kinds from left to right. One whose tiles a firework took keeps its place.</summary>
    public IReadOnlyList<int> Kinds => kinds.Keys;

    public IReadOnlyList<TileItemData> this[int kind] => kinds.Values.TryGetValue(kind, out var tiles) ? tiles : [];

    /// <summary>All tiles, complete triples on their way out included.</summary>
    public int Count
    {
        get
        {
            var count = 0;
            foreach (var tiles in kinds.Values.Values) count += tiles.Count;
            return count;
        }
    }

    /// <summary>Tiles that are not part of a complete triple. The level is lost when they fill the slots.</summary>
    public int OpenCount
    {
        get
        {
            var count = 0;
            foreach (var tiles in kinds.Values.Values) count += tiles.Count % Triple;
            return count;
        }
    }

    /// <summary>How many more tiles let so many of a kind clear without a rest.</summary>
    public static int MissingTo(int count) => (Triple - count % Triple) % Triple;

    /// <summary>Notes for each kind how many of its tiles wait for a triple.</summary>
    internal void CountOpen(Span<int> byKind)
    {
        byKind.Clear();
        foreach (var (kind, tiles) in kinds.Values) byKind[kind] = tiles.Count % Triple;
    }

    public bool Contains(TileItemData tile) => kinds.Values.TryGetValue(tile.TileID, out var tiles) && tiles.Contains(tile);

    internal void Add(TileItemData tile)
    {
        if (!kinds.ContainsKey(tile.TileID)) kinds.Add(tile.TileID, []);
        kinds[tile.TileID].Add(tile);
    }

    /// <summary>Takes the rightmost tile that nothing else has claimed.</summary>
    /// <param name="openOnly">Triples on their way out stay whole.</param>
    internal TileItemData? TakeLast(bool openOnly = false)
    {
        var last = Tiles.LastOrDefault(tile => !tile.IsDestroyed && !(openOnly && kinds[tile.TileID].Count % Triple == 0));
        if (last == null) return null;
        kinds[last.TileID].Remove(last);
        if (kinds[last.TileID].Count == 0) kinds.Remove(last.TileID);
        return last;
    }

    /// <summary>Takes out a tile that a firework hit; its kind keeps its place.</summary>
    internal bool Remove(TileItemData tile) => kinds.Values.TryGetValue(tile.TileID, out var tiles) && tiles.Remove(tile);

    /// <summary>The first three tiles of a kind that stand still in their slots.</summary>
    internal TileItemData[]? FindTriple(double now)
    {
        foreach (var kind in kinds.Keys)
        {
            if (kinds[kind].Count < Triple) continue;
            TileItemData[] triple = [.. kinds[kind].Where(tile => !tile.IsDestroyed).Take(Triple)];
            if (triple.Length == Triple && triple.All(tile => tile.ArrivesAt <= now)) return triple;
        }
        return null;
    }

    internal void Clear(TileItemData[] triple)
    {
        var kind = triple[0].TileID;
        foreach (var tile in triple) kinds[kind].Remove(tile);
        if (kinds[kind].Count == 0) kinds.Remove(kind);
    }
}

namespace Velmora.Game.Puzzle;

/// <summary>The occupied cells of a level: layer (from 1 upward) to cell to tile, both in the order of the level's file.</summary>
public sealed class TileMap : OrderedDictionary<int, OrderedDictionary<int, TileInfo>>
{
    public int TileCount => Values.Sum(layer => layer.Count);

    public bool Has(int layer, int cell) => TryGetValue(layer, out var cells) && cells.ContainsKey(cell);

    public TileMap Copy()
    {
        var copy = new TileMap();
        foreach (var (layer, cells) in this) copy.Add(layer, new(cells));
        return copy;
    }
}

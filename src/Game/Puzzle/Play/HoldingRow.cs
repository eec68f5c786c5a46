namespace Velmora.Game.Puzzle;

/// <summary>Tiles that wait outside the bar, free to be tapped. When every slot holds one, further ones lie on top.</summary>
public sealed class HoldingRow
{
    public const int SlotCount = 3;

    readonly List<(TileItemData Tile, int Slot)> tiles = [];

    /// <summary>In the order in which they came.</summary>
    public IReadOnlyList<(TileItemData Tile, int Slot)> Tiles => tiles;

    public int Count => tiles.Count;

    public bool Contains(TileItemData tile) => tiles.Exists(entry => entry.Tile == tile);

    /// <summary>How many tiles lie under this one in its slot.</summary>
    public int HeightOf(TileItemData tile)
    {
        var at = tiles.FindIndex(entry => entry.Tile == tile);
        return tiles.Take(at).Count(entry => entry.Slot == tiles[at].Slot);
    }

    /// <summary>Puts a tile into the first of the emptiest slots.</summary>
    internal void Add(TileItemData tile)
    {
        var slot = Enumerable.Range(0, SlotCount).MinBy(slot => tiles.Count(entry => entry.Slot == slot));
        tiles.Add((tile, slot));
    }

    internal bool Remove(TileItemData tile) => tiles.RemoveAll(entry => entry.Tile == tile) > 0;
}

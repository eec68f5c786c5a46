namespace Velmora.Game.Puzzle;

/// <summary>The board of a level in play.</summary>
public sealed class PuzzleBoard
{
    readonly Dictionary<int, TilePlace?[]> layers = [];

    /// <param name="level">With its placeholders dealt.</param>
    /// <param name="piles">The directions of the placeholders that were dealt.</param>
    public PuzzleBoard(TileMap level, PileDirections piles)
    {
        Places = new TilePlace[level.TileCount];
        var number = 0;
        foreach (var (layer, tiles) in level)
        {
            var cells = layers[layer] = new TilePlace?[CellGrid.Count];
            foreach (var cell in tiles.Keys.Order())
            {
                var tile = tiles[cell];
                var direction = piles.TryGetValue((layer, cell), out var dealt) ? dealt : tile.DirectionType;
                var place = new TilePlace(number, layer, cell, DavoZuzadUtil.GetTilePos(layer, cell, direction, piles));
                Places[number++] = cells[cell] = place;
                Put(new TileItemData(tile.TileID), place);
            }
        }
        Connect();
    }

    /// <summary>All places, empty ones too: layers upward, cells ascending.</summary>
    public TilePlace[] Places { get; }

    /// <summary>The tiles that lie there now, in the order of their places.</summary>
    public IEnumerable<TileItemData> Tiles
    {
        get
        {
            foreach (var place in Places)
                if (place.Tile is { } tile) yield return tile;
        }
    }

    public int Count { get; private set; }

    /// <summary>Without firework tiles, which need not be cleared.</summary>
    public int OrdinaryCount => Tiles.Count(IsOrdinary);

    public bool HasOrdinary => Tiles.Any(IsOrdinary);

    /// <summary>How many different kinds lie there.</summary>
    public int KindCount => Tiles.Select(tile => tile.TileID).Distinct().Count();

    public TilePlace? PlaceAt(int layer, int cell) => layers.TryGetValue(layer, out var cells) ? At(cells, cell) : null;

    /// <summary>Lays a tile on an empty place. Tiles below become covered.</summary>
    internal void Put(TileItemData tile, TilePlace place)
    {
        place.Put(tile);
        foreach (var below in place.Below) below.CountAbove(1);
        Count++;
    }

    /// <summary>Takes a tile off. What it covered stays covered until <see cref="Uncover"/>.</summary>
    internal TilePlace Remove(TileItemData tile)
    {
        var place = tile.Place!;
        place.Clear();
        tile.Place = null;
        Count--;
        return place;
    }

    internal static void Uncover(TilePlace place)
    {
        foreach (var below in place.Below) below.CountAbove(-1);
    }

    static bool IsOrdinary(TileItemData tile) => !DavoZuzadUtil.IsSpecial(tile.TileID);

    static TilePlace? At(TilePlace?[] cells, int cell) => cell is >= 0 and < CellGrid.Count ? cells[cell] : null;

    /// <summary>Tells each place of the full board its neighbours.</summary>
    void Connect()
    {
        List<TilePlace> below = [], above = [], around = [];
        foreach (var place in Places)
        {
            foreach (var (layer, cells) in layers)
            {
                if (layer == place.Layer) AddRing(around, cells, place.MapID);
                else AddOverlapping(layer < place.Layer ? below : above, cells, place.MapID);
            }
            (place.Below, place.Above, place.Around) = (Drain(below), Drain(above), Drain(around));
            place.CountAbove(place.Above.Length);
        }
    }

    static void AddOverlapping(List<TilePlace> found, TilePlace?[] cells, int cell)
    {
        foreach (var step in DavoZuzadUtil.LinkSteps)
            if (At(cells, cell + step) is { } place) found.Add(place);
    }

    static void AddRing(List<TilePlace> found, TilePlace?[] cells, int cell)
    {
        foreach (var (row, column) in DavoZuzadUtil.RingSteps)
        {
            if (CellGrid.ColumnOf(cell) + column is < 0 or >= CellGrid.InRow) continue;
            if (At(cells, cell + CellGrid.At(column, row)) is { } place) found.Add(place);
        }
    }

    static TilePlace[] Drain(List<TilePlace> found)
    {
        var places = found.ToArray();
        found.Clear();
        return places;
    }
}

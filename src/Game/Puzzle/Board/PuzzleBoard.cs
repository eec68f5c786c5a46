namespace Velmora.Game.Puzzle;

/// <summary>The board of a level in play.</summary>
public sealed class PuzzleBoard
{
    readonly TilePlace[] places;
    readonly Dictionary<int, TilePlace?[]> layers = [];

    /// <param name="level">With its placeholders dealt.</param>
    /// <param name="piles">The directions of the placeholders that were dealt.</param>
    public PuzzleBoard(TileMap level, PileDirections piles)
    {
        places =
        [
            .. from layer in level
               from cell in layer.Value.Keys.Order()
               let direction = piles.GetValueOrDefault((layer.Key, cell), layer.Value[cell].DirectionType)
               select new TilePlace(layer.Key, cell, DavoZuzadUtil.GetTilePos(layer.Key, cell, direction, piles)),
        ];
        Connect();
        foreach (var place in places) Put(new TileItemData(level[place.Layer][place.MapID].TileID), place);
    }

    /// <summary>All places, empty ones too: layers upward, cells ascending.</summary>
    public IReadOnlyList<TilePlace> Places => places;

    /// <summary>The tiles that lie there now, in the order of their places.</summary>
    public IEnumerable<TileItemData> Tiles
    {
        get
        {
            foreach (var place in places)
                if (place.Tile is { } tile) yield return tile;
        }
    }

    public int Count { get; private set; }

    /// <summary>Without firework tiles, which need not be cleared.</summary>
    public int OrdinaryCount => Tiles.Count(tile => !DavoZuzadUtil.IsSpecial(tile.TileID));

    /// <summary>How many different kinds lie there.</summary>
    public int KindCount => Tiles.Select(tile => tile.TileID).Distinct().Count();

    public TilePlace? PlaceAt(int layer, int cell) =>
        cell is >= 0 and < CellGrid.Count && layers.TryGetValue(layer, out var cells) ? cells[cell] : null;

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

    void Connect()
    {
        foreach (var place in places)
        {
            if (!layers.TryGetValue(place.Layer, out var cells)) layers[place.Layer] = cells = new TilePlace?[CellGrid.Count];
            cells[place.MapID] = place;
        }
        foreach (var place in places)
        {
            List<TilePlace> below = [], above = [];
            var overlapping = DavoZuzadUtil.GetLinkTileIndex(place.MapID);
            foreach (var layer in layers.Keys)
                if (layer != place.Layer) AddPlaces(layer < place.Layer ? below : above, layer, overlapping);
            List<TilePlace> around = [];
            AddPlaces(around, place.Layer, DavoZuzadUtil.GetRing(place.MapID));
            (place.Below, place.Above, place.Around) = ([.. below], [.. above], [.. around]);
        }
    }

    void AddPlaces(List<TilePlace> places, int layer, IReadOnlyList<int> cells)
    {
        foreach (var cell in cells)
            if (PlaceAt(layer, cell) is { } place) places.Add(place);
    }
}

namespace Velmora.Game.Puzzle;

// how tiles are laid, moved and mirrored
partial class LevelDraft
{
    /// <summary>The editor leaves the grid's last column and row free, so that every board can be mirrored.</summary>
    public const int Last = 14;

    const int Glue = AttachIds.Glue;

    /// <summary>What is drawn on one side is drawn on the other too.</summary>
    public bool MirrorsLeftRight { get; set; }

    public bool MirrorsUpDown { get; set; }

    /// <summary>No other tile of the layer would overlap one here.</summary>
    public bool IsCanAddTile(int layer, int cell) =>
        DavoZuzadUtil.GetLinkTileIndex(cell).All(other => other == cell || !AllLayerTileDict.Has(layer, other));

    /// <summary>A tile of the layer lies here or overlaps this cell.</summary>
    public bool IsContainMapIndex(int layer, int cell) =>
        DavoZuzadUtil.GetLinkTileIndex(cell).Any(other => AllLayerTileDict.Has(layer, other));

    /// <summary>
    /// Lays a tile on the current layer, over one that lies there already. Where it would overlap another, nothing happens.
    /// </summary>
    /// <param name="throughLayers">Also lays it on every layer below, down to the first that has something there.</param>
    public void Lay(int cell, TileInfo tile, bool throughLayers = false)
    {
        if (IsCanAddTile(LayerIndex, cell)) ChangeTiles(() => LayDown(cell, tile, throughLayers));
    }

    /// <param name="throughLayers">Also removes the pile below it.</param>
    public void Remove(int cell, bool throughLayers = false) => ChangeTiles(() =>
    {
        for (var layer = LayerIndex; layer > 0 && AllLayerTileDict.Has(layer, cell); layer = throughLayers ? layer - 1 : 0)
            AllLayerTileDict[layer].Remove(cell);
    });

    /// <summary>Takes all tiles off the board.</summary>
    public void Clear()
    {
        Change(AllLayerTileDict.Clear);
        LayerIndex = 1;
    }

    /// <summary>Takes a tile of the current layer to another cell. False when it doesn't fit there.</summary>
    public bool Move(int from, int to)
    {
        if (!AllLayerTileDict.TryGetValue(LayerIndex, out var cells) || !cells.TryGetValue(from, out var tile)) return false;
        if (DavoZuzadUtil.GetLinkTileIndex(to).Any(other => other != from && cells.ContainsKey(other))) return false;
        ChangeTiles(() =>
        {
            cells.Remove(from);
            cells[to] = tile;
        });
        return true;
    }

    /// <summary>Shifts the current layer, or all of them, by half tiles; not over the edge.</summary>
    public void Shift(int columns, int rows, bool allLayers)
    {
        var shifted = AllLayerTileDict.Where(layer => allLayers || layer.Key == LayerIndex).ToList();
        if (shifted.Any(layer =>
            layer.Value.Keys.Any(cell =>
                CellGrid.ColumnOf(cell) + columns is < 0 or > Last || CellGrid.RowOf(cell) + rows is < 0 or > Last)))
        {
            return;
        }
        Change(() =>
        {
            foreach (var (layer, cells) in shifted)
                AllLayerTileDict[layer] = new(cells.Select(cell => KeyValuePair.Create(cell.Key + columns + 16 * rows, cell.Value)));
        });
    }

    /// <summary>Adds to the current layer what it lacks to be the same on both sides.</summary>
    public void SetSymmetryData(bool upDown)
    {
        if (!AllLayerTileDict.TryGetValue(LayerIndex, out var cells)) return;
        var missing = cells.Select(cell => (Cell: Mirrored(cell.Key, upDown), Tile: cell.Value))
            .Where(other => !IsContainMapIndex(LayerIndex, other.Cell))
            .ToList();
        Change(() =>
        {
            foreach (var (cell, tile) in missing) cells[cell] = tile;
        });
    }

    static int Mirrored(int cell, bool upDown) =>
        upDown
            ? CellGrid.At(CellGrid.ColumnOf(cell), Last - CellGrid.RowOf(cell))
            : CellGrid.At(Last - CellGrid.ColumnOf(cell), CellGrid.RowOf(cell));

    void LayDown(int cell, TileInfo tile, bool throughLayers)
    {
        var layer = LayerIndex;
        Put(layer, cell, tile);
        while (throughLayers && layer > 1 && !IsContainMapIndex(layer - 1, cell)) Put(--layer, cell, tile);

        // a random tile carries the direction of its pile, so the whole pile takes it
        while (DavoZuzadUtil.IsNeedRandom(tile.TileID) && AllLayerTileDict.Has(--layer, cell))
            Put(layer, cell, tile with { AttachID = AllLayerTileDict[layer][cell].AttachID });

        // glue joins the next tile to the right
        if (tile.AttachID == Glue && CellGrid.ColumnOf(cell) + 2 <= Last && AllLayerTileDict.Has(LayerIndex, cell + 2))
            Put(LayerIndex, cell + 2, new(AllLayerTileDict[LayerIndex][cell + 2].TileID, Glue));
    }

    void Put(int layer, int cell, TileInfo tile)
    {
        if (!AllLayerTileDict.ContainsKey(layer)) AllLayerTileDict.Add(layer, []);
        AllLayerTileDict[layer][cell] = tile;
    }

    /// <summary>Changes tiles, and does the same on the other side where the board is mirrored.</summary>
    void ChangeTiles(Action change) => Change(() =>
    {
        var before = AllLayerTileDict.Copy();
        change();
        if (MirrorsLeftRight) Reflect(before, upDown: false);
        if (MirrorsUpDown) Reflect(before, upDown: true);
        AddKindsOfTheBoard();
    });

    void Reflect(TileMap before, bool upDown)
    {
        var now = AllLayerTileDict.Copy();
        foreach (var layer in now.Keys)
        {
            var (was, cells) = (before.GetValueOrDefault(layer) ?? [], now[layer]);
            foreach (var cell in was.Keys.Except(cells.Keys)) AllLayerTileDict[layer].Remove(Mirrored(cell, upDown));
            foreach (var (cell, tile) in cells)
                if ((!was.TryGetValue(cell, out var old) || old != tile)
                    && Mirrored(cell, upDown) is var other
                    && IsCanAddTile(layer, other))
                {
                    Put(layer, other, tile);
                }
        }
    }
}

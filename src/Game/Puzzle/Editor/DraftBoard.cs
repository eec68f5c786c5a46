/*
 * Shows the draft as tiles and turns the mouse into edits of it. A press begins a stroke in the
 * draft, Follow feeds the points of a drag to Draw, Erase or a move, and EndStroke closes it.
 * After an edit, Tell calls Refresh, which matches the tile views to the draft, and then informs
 * the panel through Edited. Finding a tile under the mouse relies on these views, so Refresh has
 * to run before the next search. ShowPointed draws the preview and the rings, after each refresh
 * and whenever the mouse has moved.
 */
namespace Velmora.Game.Puzzle;

/// <summary>
/// The board that is drawn on. The left button lays tiles or moves them, the right one removes them, the wheel changes the layer.
/// </summary>
sealed class DraftBoard : Node, IPressable, IDraggable, IRightPressable, IScrollable
{
    /// <summary>Half a tile, and from the middle to the outermost tiles.</summary>
    const float Step = 60, Edge = 420;

    /// <summary>
    /// Applied to the tiles and to the offsets of piles alike, so a pile keeps its proportions.
    /// </summary>
    const float TileScale = Step / 67;

    readonly LevelDraft draft;
    readonly LevelBrush brush;
    readonly Node layers, marks;
    readonly DraftTile next;
    /// <summary>
    /// One view for each tile shown so far. TileAt searches these and not the draft, so a tile
    /// without a view can't be hit.
    /// </summary>
    readonly Dictionary<(int Layer, int Cell), DraftTile> tiles = [];
    Vector2 lastPoint, seenPointer;
    /// <summary>
    /// The cell this stroke last drew on, and the cell of the tile being moved. Null means none.
    /// </summary>
    int? lastCell, held;
    bool showsPlay;

    public DraftBoard(LevelDraft draft, LevelBrush brush)
    {
        (this.draft, this.brush, TakesTaps) = (draft, brush, true);
        // 1000 each way: the outermost tiles reach 480 from the middle, which leaves a margin of
        // 20.
        Size = new(2 * (Edge + Step) + 40);
        Children =
        [
            new Cells { Size = Size },
            layers = new Node(),
            next = new DraftTile { Alpha = 0.45f, Scale = TileScale, Active = false },
            marks = new Node(),
        ];
    }

    /// <summary>Tiles, or the layer, are no longer what they were.</summary>
    public Action? Edited { get; set; }

    /// <summary>Says what lies under the mouse.</summary>
    public Action<string>? Pointed { get; set; }

    /// <summary>All layers, lit and dark as the player will see them.</summary>
    public bool ShowsPlay
    {
        get => showsPlay;
        set
        {
            showsPlay = value;
            Refresh();
        }
    }

    /// <summary>The cell under the mouse, if a tile of the current layer lies there.</summary>
    public int? PointedCell => TileAt(FromCanvas(seenPointer), draft.LayerIndex);

    public void Refresh()
    {
        var map = draft.AllLayerTileDict;
        foreach (var gone in tiles.Keys.Where(key => !map.Has(key.Layer, key.Cell)).ToList())
        {
            tiles[gone].Destroy();
            tiles.Remove(gone);
        }
        // The placeholders are still undealt here, so the direction of each pile is read from the
        // tile's own ID.
        PileDirections piles = [];
        foreach (var (layer, cells) in map)
            foreach (var (cell, tile) in cells)
                if (DavoZuzadUtil.IsNeedRandom(tile.TileID)) piles[(layer, cell)] = (TileMoveDirectionType)tile.TileID;

        var order = 0;
        foreach (var (layer, cells) in map.OrderBy(layer => layer.Key))
        {
            var parent = layers.Find($"{layer}") ?? layers.Add(new Node { Name = $"{layer}" });
            // Layer nodes stand in ascending order, even if a lower layer was created later. An
            // emptied layer keeps its node, without tiles.
            if (parent.SiblingIndex != order) parent.SiblingIndex = order;
            order++;
            parent.Active = showsPlay || layer <= draft.LayerIndex;
            if (!parent.Active) continue;
            // With layer 3 current, layer 3 gets 1, layer 2 gets 0.6 and layer 1 gets 0.3.
            var light = showsPlay || layer == draft.LayerIndex ? 1 : layer == draft.LayerIndex - 1 ? 0.6f : 0.3f;
            foreach (var (cell, tile) in cells)
            {
                if (!tiles.TryGetValue((layer, cell), out var view))
                    tiles[(layer, cell)] = view = parent.Add(new DraftTile { Scale = TileScale });
                view.Show(tile, showsPlay && DavoZuzadUtil.IsCovered(layer, cell, map), light);
                view.Position = PlaceOf(cell) + DavoZuzadUtil.GetTileMove(layer, cell, DraftTile.DirectionOf(tile), piles) * TileScale;
            }
        }
        ShowPointed();
    }

    public void OnPress(Pointer pointer)
    {
        draft.BeginStroke();
        // Forgetting the last cell lets a new press draw again on the cell where the stroke before
        // ended.
        lastCell = held = null;
        lastPoint = FromCanvas(pointer.Position);
        if (brush.Moves) TakeUp(lastPoint);
        else Draw(lastPoint);
    }

    public void OnDrag(Pointer pointer) => Follow(pointer, point =>
    {
        // A refused move leaves the tile in hand at its old cell, and the next point of the drag
        // tries again.
        if (!brush.Moves) Draw(point);
        else if (held is { } cell && CellAt(point) is var target && target != cell && draft.Move(cell, target)) held = target;
        else return;
        Tell();
    });

    public void OnRelease(Pointer pointer) => EndStroke();

    public void OnRightPress(Pointer pointer)
    {
        draft.BeginStroke();
        lastPoint = FromCanvas(pointer.Position);
        Erase(lastPoint);
    }

    public void OnRightDrag(Pointer pointer) => Follow(pointer, Erase);

    public void OnRightRelease(Pointer pointer) => EndStroke();

    public void OnScroll(float turns)
    {
        // One layer for each event, however far the wheel was turned.
        draft.LayerIndex += Math.Sign(turns);
        Tell();
    }

    protected override void OnUpdate()
    {
        var pointer = Stage.Current.Input.Pointer.Position;
        // A resting mouse costs nothing here. If the tiles under it change, Refresh calls
        // ShowPointed itself.
        if (pointer == seenPointer) return;
        seenPointer = pointer;
        ShowPointed();
    }

    /// <summary>
    /// Closes a stroke whose release may not arrive any more. It also runs when no stroke was
    /// begun.
    /// </summary>
    protected override void OnDisable() => EndStroke();

    static Vector2 PlaceOf(int cell) => new(Step * CellGrid.ColumnOf(cell) - Edge, Edge - Step * CellGrid.RowOf(cell));

    /// <summary>The nearest cell; a point half way belongs to the next one.</summary>
    public static int CellAt(Vector2 point)
    {
        // Clamping keeps column and row within 0 to 14. The middle (0, 0) gives 7.5 for both,
        // rounded down to 7, so cell 7 + 16 × 7 = 119. At X = -390 the sum is exactly 1, hence
        // column 1.
        point = Vector2.Clamp(point, new(-Edge), new(Edge));
        return (int)MathF.Floor((point.X + Edge) / Step + 0.5f) + 16 * (int)MathF.Floor((Edge - point.Y) / Step + 0.5f);
    }

    /// <summary>A quick stroke leaves no gaps, and one that leaves the board goes on when it comes back.</summary>
    void Follow(Pointer pointer, Action<Vector2> act)
    {
        var (from, to) = (lastPoint, FromCanvas(pointer.Position));
        lastPoint = to;
        // Keeps the points less than a third of a step apart: a distance of 100 gives 6 parts of
        // about 16.7. It is at least 1, so the end point is tried even without movement. The start
        // was handled before.
        var steps = (int)(Vector2.Distance(from, to) / (Step / 3)) + 1;
        for (var i = 1; i <= steps; i++)
            if (Vector2.Lerp(from, to, i / (float)steps) is var point && Covers(point)) act(point);
    }

    void Draw(Vector2 point)
    {
        // A tile under the point wins over the nearest cell. With a tile on cell 119, the point
        // (40, 0) is nearest to cell 120 but still means 119.
        var cell = TileAt(point, draft.LayerIndex) ?? CellAt(point);
        if (cell == lastCell || !draft.IsCanAddTile(draft.LayerIndex, cell)) return;
        lastCell = cell;
        draft.Lay(cell, brush.Tile, brush.ThroughLayers);
        Tell();
    }

    /// <summary>Takes the topmost tile in hand. Its layer is then the one that is drawn on, and the next tile is one like it.</summary>
    void TakeUp(Vector2 point)
    {
        // With no tile there, nothing is held and the drag that follows moves nothing.
        if (TopAt(point) is not { } top) return;
        (draft.LayerIndex, held) = top;
        brush.Take(draft.AllLayerTileDict[top.Layer][top.Cell]);
        Tell();
    }

    void Erase(Vector2 point)
    {
        if (TileAt(point, draft.LayerIndex) is not { } cell) return;
        draft.Remove(cell, brush.ThroughLayers);
        Tell();
    }

    void EndStroke()
    {
        held = null;
        draft.EndStroke();
        Edited?.Invoke();
    }

    void Tell()
    {
        // The views come first, since the next point of the same stroke already searches them.
        Refresh();
        Edited?.Invoke();
    }

    /// <summary>
    /// Hits anywhere within a step of a tile's middle, edges included, and takes the nearest where
    /// tiles overlap. The cast to int? makes "none" null, as 0 is a valid cell.
    /// </summary>
    int? TileAt(Vector2 point, int layer) =>
        tiles.Where(tile => tile.Key.Layer == layer && Vector2.Abs(tile.Value.Position - point) is { X: <= Step, Y: <= Step })
            .OrderBy(tile => Vector2.Distance(tile.Value.Position, point)).Select(tile => (int?)tile.Key.Cell).FirstOrDefault();

    (int Layer, int Cell)? TopAt(Vector2 point)
    {
        // Layers out of sight are passed over, so a hidden tile can't be picked up.
        foreach (var layer in draft.AllLayerTileDict.Keys.Where(layer => showsPlay || layer <= draft.LayerIndex).OrderDescending())
            if (TileAt(point, layer) is { } cell) return (layer, cell);
        return null;
    }

    /// <summary>Shows where the next tile would lie; and of a tile that lies there, which others hold it down.</summary>
    void ShowPointed()
    {
        next.Active = false;
        marks.DestroyChildren();
        // Outside the board, or where another node lies in front, the empty text makes the panel
        // show its totals.
        if (!ActiveInTree || Stage.Current.Input.HitTest(seenPointer) != this)
        {
            Pointed?.Invoke("");
            return;
        }
        var point = FromCanvas(seenPointer);
        if (TopAt(point) is { } top)
        {
            // Counted in the draft, so layers out of sight are included, and rings appear for
            // their tiles too.
            var (above, below) = (Overlapping(top, above: true), Overlapping(top, above: false));
            foreach (var (_, cell) in above)
            {
                marks.Add(new Shape(2 * Step, 2 * Step, SKColors.Transparent)
                {
                    Position = PlaceOf(cell), Radius = 26, Stroke = 7, StrokeColor = Palette.Hex("FF5C8A"),
                });
            }
            var (column, row) = (CellGrid.ColumnOf(top.Cell), CellGrid.RowOf(top.Cell));
            Pointed?.Invoke($"Layer {top.Layer}, column {column}, row {row}: covered by {above.Count}, covers {below.Count}");
        }
        else
        {
            Pointed?.Invoke("");
        }
        var free = CellAt(point);
        next.Active = !brush.Moves && !showsPlay && TileAt(point, draft.LayerIndex) == null && draft.IsCanAddTile(draft.LayerIndex, free);
        if (!next.Active) return;
        next.Position = PlaceOf(free);
        next.Show(brush.Tile);
    }

    List<(int Layer, int Cell)> Overlapping((int Layer, int Cell) tile, bool above) =>
    [
        .. from layer in draft.AllLayerTileDict
           where above ? layer.Key > tile.Layer : layer.Key < tile.Layer
           from cell in DavoZuzadUtil.IntersectWithDictionary(DavoZuzadUtil.GetLinkTileIndex(tile.Cell), layer.Value)
           select (layer.Key, cell),
    ];

    /// <summary>The grid: a dot for each place, a ring for the middle.</summary>
    sealed class Cells : Painted
    {
        protected override void Paint(SKCanvas canvas)
        {
            canvas.Box(new(-Width / 2, -Height / 2, Width / 2, Height / 2), 40, Palette.Colors("7FC7E8 A9DEC4"));
            // Last × 17 is Last + 16 × Last, the last column of the last row. Rows are numbered in
            // sixteens, so the columns beyond Last are skipped.
            for (var cell = 0; cell <= LevelDraft.Last * 17; cell++)
            {
                if (CellGrid.ColumnOf(cell) > LevelDraft.Last) continue;
                var place = PlaceOf(cell);
                var isMiddle = CellGrid.ColumnOf(cell) == LevelDraft.Last / 2 || CellGrid.RowOf(cell) == LevelDraft.Last / 2;
                // The canvas counts y downward, the board upward, hence the minus.
                canvas.Disc(place.X, -place.Y, isMiddle ? 7 : 4, SKColors.White.WithAlpha(isMiddle ? (byte)200 : (byte)130));
            }
        }
    }
}

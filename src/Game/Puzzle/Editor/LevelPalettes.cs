/*
 * Rows of cells that show and set the LevelBrush, and below them the kinds and their number, which
 * belong to the LevelDraft. Pressing a tile, attachment or direction changes the brush and
 * refreshes the cells here; pressing a kind or typing a number changes the draft and calls edited
 * instead. Refresh copies the state of both into the cells. The constructor doesn't call it, so
 * the owner has to, both at the start and after the board changes.
 */
namespace Velmora.Game.Puzzle;

/// <summary>What can be drawn with: tiles, what lies on them, the way piles fan out; and the kinds that random tiles may become.</summary>
sealed class LevelPalettes : Node
{
    const int Glue = AttachIds.Glue;
    const float CellWidth = 82;

    static readonly TileMoveDirectionType[] Directions =
    [
        TileMoveDirectionType.Up, TileMoveDirectionType.Down, TileMoveDirectionType.Left, TileMoveDirectionType.Right,
    ];

    readonly LevelDraft draft;
    readonly LevelBrush brush;
    readonly Dictionary<int, PaletteCell> tiles, attachments, kinds;
    readonly Dictionary<TileMoveDirectionType, PaletteCell> directions;
    readonly NumberField tileTypeNum;
    readonly RichText kindsLabel;

    /// <param name="edited">The level deals other kinds than before.</param>
    public LevelPalettes(LevelDraft draft, LevelBrush brush, Action edited)
    {
        (this.draft, this.brush) = (draft, brush);
        tiles = DavoZuzadUtil.AllDavoZuzadSprites(DavoZuzadUtil.CurTileImageIndex).ToDictionary(
            tile => tile.Key, tile => Cell(tile.Value, () => brush.TileID = tile.Key));
        // A random tile's number is the direction of its pile, so the direction cast to int finds
        // that tile's cell, which gets the arrow on top.
        foreach (var way in Directions)
            if (tiles.TryGetValue((int)way, out var pile)) pile.Add(new Sprite($"TileEditor[{way}]", 56, 57) { Y = 14 });
        // Ids run from 0 up to the first without a picture, so a gap ends the row: with pictures
        // for 0, 1 and 3, only 0 and 1 appear.
        attachments = Enumerable.Range(0, int.MaxValue).TakeWhile(id => Pictures.Has($"TileEditor[{id}]")).ToDictionary(
            id => id, id => Cell($"TileEditor[{id}]", () => brush.AttachID = id));
        // a second press takes the direction back
        directions = Directions.ToDictionary(
            way => way,
            way => Cell($"TileEditor[{way}]", () => brush.Direction = brush.Direction == way ? TileMoveDirectionType.None : way));
        kinds = DavoZuzadUtil.NormalKinds.ToDictionary(kind => kind, kind => new PaletteCell(DavoZuzadUtil.GetTileSprite(kind), 47, () =>
        {
            // A kind that lies on the board can't be switched off, as the draft adds it again at
            // once.
            draft.SwitchKind(kind);
            edited();
        }, hasCount: false) { Name = $"Kind{kind}" });
        Children =
        [
            new Grid
            {
                Name = "TileGroup", Y = 74, Columns = 12, Cell = new(CellWidth, 106), Spacing = 4, RowSpacing = 4,
                Children = [.. tiles.Values],
            },
            new Row { Y = -92, Spacing = 4, Children = [.. attachments.Values, new Node { Size = new(40) }, .. directions.Values] },
            new Row
            {
                Y = -182, Spacing = 4, Children =
                [
                    .. kinds.Values,
                    kindsLabel = DeveloperLook.Text("Kinds"),
                    tileTypeNum = new NumberField(76, number =>
                    {
                        // Null puts the present number back, so the draft stays as it was. The
                        // draft also clamps: with 5 kinds chosen, a typed 3 becomes 5.
                        draft.TotalItemNum = number ?? draft.TotalItemNum;
                        edited();
                    }) { Name = "TileTypeNum_InputField" },
                ],
            },
        ];
    }

    public void Refresh()
    {
        foreach (var (id, cell) in tiles)
        {
            var count = draft.CountOfTile(id);
            cell.IsChosen = id == brush.TileID;
            cell.ShowCount(count, DavoZuzadUtil.IsSpecial(id) || count % SlotBar.Triple == 0);
        }
        foreach (var (id, cell) in attachments)
        {
            // Id 0 isn't counted, and its zero leaves the number blank.
            var count = id == 0 ? 0 : draft.CountOfAttachment(id);
            cell.IsChosen = id == brush.AttachID;
            // Glue joins two neighbouring tiles, so an odd count means that one lacks its partner.
            cell.ShowCount(count, id != Glue || count % 2 == 0);
        }
        // While the brush has no direction, none of these is lit, because None isn't among them.
        foreach (var (way, cell) in directions) cell.IsChosen = way == brush.Direction;
        foreach (var (kind, cell) in kinds) cell.IsDark = !draft.ChooseTileItems.Contains(kind);
        tileTypeNum.Number = draft.TotalItemNum;
        // all random tiles would be alike
        kindsLabel.Look = TextLook.Plain(draft.TotalItemNum < 2 && draft.TileCount > 0 ? PaletteCell.Wrong : SKColors.White);
    }

    /// <summary>
    /// The choice is made before Refresh, which reads the brush to light the right cell.
    /// </summary>
    PaletteCell Cell(string picture, Action choose) => new(picture, CellWidth, () =>
    {
        choose();
        Refresh();
    });
}

namespace Velmora.Game.Puzzle;

/// <summary>A tile on the editor's board: its picture, what lies on it, and where its pile goes.</summary>
sealed class DraftTile : Node
{
    readonly Sprite face, attachment, direction;

    public DraftTile()
    {
        Size = new(TileArt.CellWidth, TileArt.CellHeight);
        Children = [face = new Sprite { Size = Size }, attachment = new Sprite { Size = Size }, direction = new Sprite { Size = Size }];
    }

    public void Show(TileInfo tile, bool isCovered = false, float light = 1)
    {
        face.Key = DavoZuzadUtil.GetTileSprite(DavoZuzadUtil.CurTileImageIndex, tile.TileID, isCovered);
        Show(attachment, tile.AttachID == AttachIds.None ? "" : $"TileEditor[{tile.AttachID}]");
        var way = DirectionOf(tile);
        Show(direction, way == TileMoveDirectionType.None ? "" : $"TileEditor[{way}]");
        var value = (byte)(255 * light);
        foreach (var part in new[] { face, attachment, direction }) part.Tint = new(value, value, value);
    }

    /// <summary>A random tile carries the direction of its pile as its number.</summary>
    public static TileMoveDirectionType DirectionOf(TileInfo tile) =>
        DavoZuzadUtil.IsNeedRandom(tile.TileID) ? (TileMoveDirectionType)tile.TileID : tile.DirectionType;

    static void Show(Sprite part, string key)
    {
        part.Active = key != "";
        if (part.Active) part.Key = key;
    }
}

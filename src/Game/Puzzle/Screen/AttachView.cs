namespace Velmora.Game;

/// <summary>Draws what lies on a tile: ice, glue, gold, an oil drum or a curtain.</summary>
public sealed class AttachView(TileItem tile)
{
    Sprite? sprite;

    /// <summary>Shows the tile's attachment as it is now.</summary>
    public void Refresh()
    {
        if (KeyOf(tile.Data) is not { } key)
        {
            sprite?.Destroy();
            sprite = null;
            return;
        }
        sprite ??= tile.Picture.Add(new Sprite { Size = tile.Size, Y = 2 });
        sprite.Key = key;
        // the goo hangs over the seam to the left neighbour
        if (tile.Data.AttachLogic is AttachLogic_2) sprite.Position = new(-TileArt.CellWidth / 2, -24);
    }

    /// <summary>It breaks off and falls.</summary>
    public void Break(AttachLogic attach)
    {
        if (sprite is not { } broken) return;
        sprite = null;
        if (attach is AttachLogic_1)
        {
            broken.Key = "Tile[IceSplinters]";
            broken.ScaleTo(1.35f, 0.35f);
            TapFeedback.Give("SFX_ice_cracking");
            PuzzleEffects.Play("IceBreak", tile.Picture, Vector2.Zero);
        }
        broken.FadeTo(0, 0.35f).OnComplete(broken.Destroy);
    }

    static string? KeyOf(TileItemData data) => data.AttachLogic switch
    {
        AttachLogic_1 => "Tile[Ice]",
        AttachLogic_2 glue => glue.Partner is { } left && left.MapID < data.MapID ? "Tile[Glue]" : null,
        AttachLogic_3 { AttachState: < 5 } gold => $"GoldAttachment[{gold.AttachState}]",
        AttachLogic_4 => "Tile[OilDrum]",
        AttachLogic_5_6 curtain => curtain.DisableClick ? "Tile[Curtain]" : "Tile[CurtainOpen]",
        _ => null,
    };
}

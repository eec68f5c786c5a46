/*
 * Registers the tile pictures and what is laid over them, each under a name with its size, margin
 * and a callback that paints it around (0, 0). Register walks through the skins and kinds; AddTile
 * makes the free and the covered version, and Draw picks the painter by the kind's number.
 * Overlays keep the cell's size, so they can be centred on a tile without an offset.
 */
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Art;

/// <summary>
/// Tiles as sprites. "TileIcons1[2]" is a whole tile, "TileIcons1[2_Covered]" the same one under another.
/// What sits on a tile, "Tile[Ice]" and others, is as large as a cell and is laid over it.
/// </summary>
static class TilePainters
{
    /// <summary>
    /// Room beyond the cell for the tile's shadow: its box ends at y 77 while the cell ends at 68,
    /// and the blur goes further still.
    /// </summary>
    const float ShadowReach = 18;

    public static void Register()
    {
        foreach (var skin in TileSkin.All)
        {
            // Both ends count: -3 to 20 gives 24 kinds, hence 48 pictures per skin.
            for (var kind = TileSkin.FirstKind; kind <= TileSkin.FireworkKind; kind++) AddTile(skin, kind);
        }

        AddOverlay("Ice", canvas => canvas.DrawIce(0, 0));
        AddOverlay("IceSplinters", canvas => canvas.DrawIceSplinters(0, 0));
        AddOverlay("Glue", canvas => canvas.DrawGlue(0, 0));
        AddOverlay("Curtain", canvas => canvas.DrawCurtain(0, 0, open: 0));
        AddOverlay("CurtainOpen", canvas => canvas.DrawCurtain(0, 0, open: 1));
        AddOverlay("CurtainHalf", canvas => canvas.DrawHalfCurtain());
        AddOverlay("CurtainRod", canvas => canvas.DrawCurtainRod());
        AddOverlay("OilDrum", canvas => canvas.DrawOilMark(0, 0));
        // At 150 by 152 it is larger than the cell, and needs the overlay margin to show around
        // the tile.
        AddOverlay("Glow", canvas => canvas.BoxGlow(Outlines.Around(0, 0, 150, 152), 40, 14, Hex("FFE45C", 230)));
        AddOverlay("Chosen", canvas => canvas.DrawChosenRing());

        for (var stage = 0; stage < 4; stage++)
        {
            // A for loop has one variable for all rounds, so a callback run after the loop would
            // see 4; this copy keeps its own stage.
            var worn = stage;
            // Names count from 1 and stages from 0: "GoldAttachment[1]" is whole,
            // "GoldAttachment[4]" is stage 3 with six cracks.
            Pictures.Add(
                $"GoldAttachment[{stage + 1}]", TileArt.CellWidth, TileArt.CellHeight, canvas => canvas.DrawGoldTile(0, 0, worn),
                ShadowReach);
        }
        // DrawOilMark moves by (36, 26) itself, so (-36, -26) brings it back to the origin.
        Pictures.Add("Tile[OilMark]", 88, 88, canvas => canvas.DrawOilMark(-36, -26), ShadowReach); // alone, in the middle
        AddSpentGold("SpentGold", covered: false);
        AddSpentGold("SpentGold_Covered", covered: true);
    }

    static void AddSpentGold(string name, bool covered) => Pictures.Add(
        $"Tile[{name}]", TileArt.CellWidth, TileArt.CellHeight, canvas => canvas.DrawSpentGoldTile(covered), ShadowReach);

    static void AddTile(TileSkin skin, int kind)
    {
        Add("", false);
        Add("_Covered", true);

        void Add(string suffix, bool covered) =>
            Pictures.Add(
                $"TileIcons{skin.Id}[{kind}{suffix}]", TileArt.CellWidth, TileArt.CellHeight, canvas => Draw(canvas, skin, kind, covered),
                ShadowReach);
    }

    /// <summary>
    /// The special kinds must be tested before PictureOf: 17 would get the picture of 16, and 20
    /// would index past the last of 17 pictures. Kinds -3 to 1 become sorts 0 to 4.
    /// </summary>
    static void Draw(SKCanvas canvas, TileSkin skin, int kind, bool covered)
    {
        if (kind == TileSkin.GoldKind) canvas.DrawGoldTile(0, 0, 0, covered);
        else if (kind == TileSkin.FireworkKind) canvas.DrawFireworkTile(0, 0, covered);
        else if (kind < 2) canvas.DrawOpenTile(0, 0, kind - TileSkin.FirstKind, covered);
        else canvas.DrawTile(skin.PictureOf(kind), 0, 0, skin, covered: covered);
    }

    static void AddOverlay(string name, Action<SKCanvas> paint) =>
        Pictures.Add($"Tile[{name}]", TileArt.CellWidth, TileArt.CellHeight, paint, margin: 30);
}

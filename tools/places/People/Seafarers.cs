/*
 * Draws six boats and ships, each floating in the same strip of waves. The public methods hand a
 * scale, a depth and a drawing callback to Afloat, which places the ship, cuts it off at the
 * bottom and lays the sea over it. Steamer and Speedboat are built here and share Hull; the others
 * call drawings that exist as canvas extensions.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>The ships of the cards, each with the piece of sea on which it floats.</summary>
static class Seafarers
{
    static readonly SKColor Cream = Hex("FFF3DC"), Plum = Hex("4A2468");

    public static void Canoe(SKCanvas canvas) => canvas.Afloat(0.74f, 24, () => canvas.Canoe(240, Hex("F0733C")));

    public static void Ferry(SKCanvas canvas) => canvas.Afloat(0.48f, 10, () => canvas.Ferry(isLit: true));

    public static void Liner(SKCanvas canvas) => canvas.Afloat(0.68f, 4, () => canvas.WorldLiner(isLaidUp: false));

    public static void Sailboat(SKCanvas canvas) => canvas.Afloat(0.52f, 24, () => canvas.SailingShip(Hex("FF6F5E"), "star"));

    /// <summary>She carries whatever fits into a crate.</summary>
    public static void Steamer(SKCanvas canvas) => canvas.Afloat(1, 4, () =>
    {
        canvas.Rod(52, -40, 52, -128, 5, Cream);
        canvas.Rod(52, -116, 14, -88, 4, Cream);
        canvas.Across("M-62-96V-148Q-48-142-34-148V-96Z", "FFE07A FFB02E C8642E");
        canvas.Across("M-62-122V-138Q-48-132-34-138V-122Q-48-116-62-122Z", "FF8A8A E8405A 8A2C58");
        canvas.SoftBox(new(-84, -106, -14, -40), 7, Cream);
        canvas.SoftBox(new(-90, -112, -8, -100), 5, Hex("2FB5B0"), 4);
        foreach (var x in (int[])[-70, -49, -28]) canvas.Box(Around(x, -82, 14, 15), 4, Colors("3E8CD8 9AE0FF"));
        foreach (var (x, y, color) in ((int, int, string)[])[(10, -58, "FFB83E"), (44, -58, "4DB8E8"), (27, -84, "7CCB4E")])
        {
            canvas.SoftBox(Around(x, y, 32, 25), 4, Hex(color), 4);
            // Three slats at 7 to either side of the middle and on it, kept shorter than the crate
            // so that its rim stays visible.
            foreach (var slat in (int[])[-7, 0, 7]) canvas.Straight(x + slat, y - 8, x + slat, y + 8, 2, Plum.WithAlpha(70));
        }
        // The hull follows the cabin and the crates and hides their lower edges. The second path
        // repeats the first one's top edge, so the two must be changed together.
        Hull(canvas, "M-98-52Q-20-42 62-48Q84-52 102-66Q98-20 78 12H-82Q-98-14-98-52Z", "M-98-52Q-20-42 62-48Q84-52 102-66", Hex("E8405A"));
        canvas.Thing("anchor", 72, -28, 24);
    });

    /// <summary>Its bow is out of the water, so great is its hurry.</summary>
    public static void Speedboat(SKCanvas canvas) => canvas.Afloat(1, 6, () =>
    {
        // A negative turn lifts the right-hand side, where the bow is. It acts inside Afloat's
        // space, so the sea stays level.
        using var place = canvas.At(0, 0, turn: -7);
        canvas.SoftBox(new(-100, -58, -80, -4), 7, Hex("54406A"), 5);
        using (var pane = Svg("M-10-44L8-78Q34-74 54-44Z")) canvas.Shape(pane, Hex("C8F4FF"), Hex("5AB8F0"));
        canvas.Limb("M-10-46L8-78Q34-74 54-46", 5, Cream);
        canvas.SoftBox(new(-58, -66, -36, -36), 8, Hex("FFB83E"));
        Hull(canvas, "M-90-44Q0-36 104-50Q80-4 30 14H-80Q-92-10-90-44Z", "M-90-44Q0-36 104-50", Hex("F05A48"));
    });

    static void Hull(SKCanvas canvas, string outline, string rail, SKColor color)
    {
        using SKPath hull = Svg(outline), edge = Svg(rail);
        canvas.Soft(hull, color, 10);
        // The rail's line is drawn a second time 15 lower, as a stripe. The clip is set before the
        // shift and so stays on the hull, where it trims the stripe's ends.
        using (canvas.Inside(hull))
        using (canvas.At(0, 15))
            canvas.ShapeLine(edge, 9, Cream);
        canvas.ShapeLine(edge, 6, Cream);
    }

    /// <summary>Lets a ship sink in so far, and closes the waves before it.</summary>
    static void Afloat(this SKCanvas canvas, float scale, float depth, Action ship)
    {
        using var sea = Svg("M-106-9Q-94-19-82-12T-58-12T-34-12T-10-12T14-12T38-12T62-12T86-12Q98-18 106-9Q92 9 0 10Q-92 9-106-9Z");
        // Nothing of the ship may show below y = 0, where the sea narrows towards its ends.
        using (canvas.Inside(new SKRect(-130, -220, 130, 0)))
        using (canvas.At(0, depth * scale - 8, scale: scale))
            ship();
        canvas.Shape(sea, Hex("6FD6F8"), Hex("2E90DC"));
        using var inside = canvas.Inside(sea);
        // The clip leaves only the inner half of this line, so the foam never widens the sea.
        canvas.ShapeLine(sea, 6, White.WithAlpha(210));
    }
}

/*
 * Draws the two big kitchen pieces of the fair, a pumpkin full of soup and a fountain of lemonade,
 * as extensions of the canvas. RainbowFair calls them with the origin already at the foot and a
 * scale of its own. One flag chooses between the working and the abandoned state; most of the body
 * is shared, while flames, steam and jets belong to the working one. Shapes are layered from back
 * to front, so the order of the calls matters.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Supper in sizes for very many guests. The middle of each thing's foot is the origin.</summary>
static class SupperKitchenArt
{
    static readonly SKColor Lemon = Hex("FFD83A"), Juice = Hex("FFEC70"), Stone = Hex("FFEEDC");

    /// <summary>One pumpkin, and the soup that was made of it: 220 wide and 210 high.</summary>
    public static void PumpkinKettle(this SKCanvas canvas, bool isCold)
    {
        // Unlit in both states: this is the burnt wood, and the fire of a warm kettle comes from
        // Flames, in front of the pumpkin.
        canvas.Campfire(0, -8, 190, isLit: false, isLongOut: true);
        using var weather = canvas.Weathered(isCold);
        // Cuts off the top of the pumpkin at -136, exactly where the rim is laid next, so it looks
        // hollow.
        using (canvas.Inside(new SKRect(-140, -136, 140, 20))) canvas.Pumpkin(0, -24, 196);
        canvas.Oval(0, -136, 90, 20, Hex("FFD48A"));
        canvas.Oval(0, -134, 78, 15, isCold ? Hex("5A2A4A") : Hex("FF8A2A"));
        if (isCold) canvas.Cobweb(-60, -150, 60);
        else canvas.Oval(-18, -137, 46, 6, Hex("FFD060"), blur: 3);
        canvas.Rod(26, -136, 74, -200, 8, Hex("C07A50"));
        if (isCold) return;
        Flames(canvas);
        foreach (var (x, y, size) in ((int, int, int)[])[(-40, -158, 17), (-22, -176, 21), (-44, -194, 15), (6, -160, 14)])
            canvas.Glow(x, y, size * 1.3f, White.WithAlpha(210), White.WithAlpha(90), White.Clear());
    }

    static void Flames(SKCanvas canvas)
    {
        canvas.Glow(0, -14, 84, Hex("FFE070", 220), Hex("FF9A30", 120), Hex("FF8A30", 0));
        foreach (var (x, height) in ((int, int)[])[(-44, 26), (40, 30), (-20, 38), (18, 42), (0, 32)])
        {
            // The tip stands 6 + height above the foot and leans 2 to the right: a height of 32
            // ends at -38. The height must be positive, because its minus sign also separates two
            // numbers in the path.
            using var flame = Svg($"M{x - 13}-6Q{x - 15}{-height * 0.6f} {x + 2} {-6 - height}Q{x + 16}{-height * 0.6f} {x + 13}-6Q{x} 2 {x - 13}-6Z");
            canvas.Shape(flame, Hex("FF7A3A"), Hex("FFB040"), Hex("FFF4A0"));
        }
    }

    /// <summary>Half a lemon on a stem fills a bowl with lemonade: 184 wide and 200 high.</summary>
    public static void LemonadeBowls(this SKCanvas canvas, bool isDry)
    {
        canvas.GroundShadow(0, 0, 84);
        using (canvas.Weathered(isDry))
        {
            canvas.Body("M-40-14H40L54 2Q0 12-54 2Z", Stone);
            canvas.Body("M-92-58Q-86-6-40-6Q0 2 40-6Q86-6 92-58Z", Hex("5CD0B8"));
            canvas.Oval(0, -58, 92, 20, Stone);
            canvas.Oval(0, -56, 81, 15, isDry ? Hex("7A5A7A") : Lemon);
            if (!isDry) canvas.Oval(-14, -59, 56, 8, Hex("FFF8B0"), blur: 3);
            // Both cases move the origin to the foot of the stem, so it tips over there and the
            // lemon goes with it. The block ends this before the jets, which count from the foot
            // of the bowl again.
            using var crooked = isDry ? canvas.At(0, -58, turn: 13) : canvas.At(0, -58);
            canvas.Rod(0, 0, 0, -52, 15, Stone);
            canvas.Body("M-50-74Q-46-34-10-32Q0-24 10-32Q46-34 50-74Z", Lemon);
            LemonSlice(canvas, 0, -74, 50);
        }
        if (isDry) canvas.Cobweb(-66, -100, 60);
        else
        {
            foreach (var side in (int[])[-1, 1]) Jet(canvas, side);
            foreach (var (x, y) in ((int, int)[])[(-40, -52), (34, -50), (2, -46)]) LemonSlice(canvas, x, y, 13);
        }
    }

    static void LemonSlice(SKCanvas canvas, float x, float y, float half)
    {
        using var place = canvas.At(x, y, scale: half / 50);
        // Flattens the round slice as if seen from the side: a half width of 50 becomes 15 high,
        // and 13 becomes 3.9.
        canvas.Scale(1, 0.3f);
        canvas.Disc(0, 0, 50, Lemon);
        canvas.Disc(0, 0, 45, Hex("FFFBE0"));
        for (var i = 0; i < 8; i++)
        {
            // Eight parts, 45 degrees apart and 32 wide, leave 13 degrees of pith between them.
            SKPoint from = OnCircle(0, 0, 37, i * 45 - 16), to = OnCircle(0, 0, 37, i * 45 + 16), tip = OnCircle(0, 0, 9, i * 45);
            using var part = Polygon(tip, from, to);
            canvas.RoundedShape(part, 5, Hex("FFE25A"));
        }
    }

    static void Jet(SKCanvas canvas, int side)
    {
        foreach (var (reach, top) in ((int, int)[])[(70, -196), (46, -184)])
        {
            // Side mirrors the curve. It starts just above the cut lemon at -132 and falls to the
            // lemonade at -56. The upper points only pull at it: with top -196 it rises to about
            // -178.
            using var jet = Svg($"M0-134C{side * 4} {top - 10} {side * reach} {top} {side * reach}-56");
            canvas.ShapeLine(jet, 9, Juice.WithAlpha(220));
            canvas.ShapeLine(jet, 3, White.WithAlpha(230));
            canvas.OvalLine(side * reach, -55, 13, 4, 2.4f, White.WithAlpha(220));
        }
    }
}

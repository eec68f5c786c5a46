/*
 * Draws a small cabin under an upturned hull and, when it is let out, the shark that looks out of
 * it. CaptainsCabin puts the origin on the doorstep and paints from back to front: wall, opening,
 * head or eyes, Sill, Chimney, Roof and last the fin. The helpers rely on that origin and order,
 * since later shapes hide the ends of earlier ones. ShySharksHead has its own origin and scale, so
 * it can be drawn without the cabin.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A captain's cabin under an upturned boat, and the quiet shark who rents it.</summary>
static class ShyLodgerArt
{
    static readonly SKColor Skin = Hex("7FA6D8"), Gold = Hex("FFC54D"), Wood = Hex("C98256"), Boat = Hex("2FB5A6"), Night = Hex("1C2A5E");

    /// <summary>(x, y) is the middle of its doorstep.</summary>
    public static void CaptainsCabin(this SKCanvas canvas, float x, float y, bool isLetOut)
    {
        // The turn holds for the whole cabin, and lasts until the method returns.
        using var place = canvas.At(x, y, turn: isLetOut ? 0 : 3);
        canvas.Oval(10, 2, 112, 16, Shadow.WithAlpha(120), blur: 9);
        canvas.Box(new(-88, -158, 88, 0), 10, Colors("FFE9C4 F2BE8C C8805E"));
        for (var i = 1; i < 6; i++) canvas.Straight(-84, -i * 25, 84, -i * 25, 3, Wood.Mix(Shadow, 0.2f).WithAlpha(100));
        var opening = new SKRect(-72, -146, 72, -42);
        // The frame is the opening grown by 9 all round. It has to come first, so that a rim of it
        // is left.
        canvas.Box(opening.Inset(-9), 34, Boat.Lighter(0.4f), Boat.Mix(Night, 0.3f));
        canvas.Box(opening, 28, isLetOut ? Colors("FFF6C4 FFC55A E8864A") : Colors("141C48 2A3468"));
        // The head's foot lies at -38, so the clip cuts it at -42, and Sill then covers the cut.
        // The crown rises past the opening, and Roof hides it.
        if (isLetOut) using (canvas.Inside(new SKRect(-140, -260, 140, -42))) canvas.ShySharksHead(0, -38, 152);
        else canvas.EyesInTheDark(4, -84, 74);
        Sill(canvas, isLetOut);
        Chimney(canvas, isLetOut);
        Roof(canvas);
        if (!isLetOut) return;
        FinThroughTheRoof(canvas);
    }

    /// <summary>Somebody lives here, and has put the kettle on.</summary>
    static void Chimney(SKCanvas canvas, bool isLetOut)
    {
        // The foot at -196 is deep inside the hull, whose top is near -225 here, so Roof has to
        // follow.
        canvas.Box(new(-78, -262, -46, -196), 4, Hex("FFB48C"), Hex("C8604C"));
        canvas.Box(new(-84, -270, -40, -254), 5, Wood.Lighter(0.4f), Wood);
        if (!isLetOut) return;
        foreach (var (x, y, size) in ((int, int, int)[])[(-62, -282, 8), (-50, -298, 6)]) canvas.OvalLine(x, y, size, size, 3, Hex("E8FFFA", 220));
    }

    static void Roof(SKCanvas canvas)
    {
        using var boat = Svg("M-120-150Q-96-236 0-240Q96-236 120-150Q0-176-120-150Z");
        canvas.Shape(boat, Boat.Lighter(0.5f), Boat, Boat.Mix(Night, 0.45f));
        using (canvas.Inside(boat))
            foreach (var rise in (int[])[0, 22, 44])
            {
                // The planks run to 130 on both sides, past the hull's 120, and the clip trims
                // them. The factor 1.3 bends the upper ones more: at a rise of 44 the ends climb
                // 44, and the middle control point 57.
                using var plank = Svg($"M-130 {-146 - rise}Q0 {-186 - rise * 1.3f} 130 {-146 - rise}");
                canvas.ShapeLine(plank, 3, Night.WithAlpha(90));
            }
        using SKPath edge = Svg("M-120-150Q0-176 120-150"), keel = Svg("M-70-222Q0-256 70-222");
        canvas.BentRod(edge, 11, Gold);
        canvas.BentRod(keel, 9, Wood);
    }

    /// <summary>He had measured everything else.</summary>
    static void FinThroughTheRoof(SKCanvas canvas)
    {
        // This dark oval is the hole. It goes onto the finished roof, and the fin's foot stands in
        // it at the same -212.
        canvas.Oval(4, -212, 40, 10, Night.WithAlpha(200));
        using var fin = Svg("M-30-212Q-18-268 34-286Q20-246 38-212Q4-200-30-212Z");
        canvas.Shape(fin, Skin.Lighter(0.35f), Skin, Skin.Mix(Night, 0.3f));
    }

    static void Sill(SKCanvas canvas, bool isLetOut)
    {
        canvas.Box(new(-78, -48, 78, -30), 8, Wood.Lighter(0.4f), Wood, Wood.Mix(Shadow, 0.4f));
        if (!isLetOut) return;
        foreach (var side in (int[])[-1, 1])
        {
            using var fin = Svg($"M{side * 78}-66Q{side * 74}-30 {side * 46}-26Q{side * 40}-50 {side * 60}-74Z");
            canvas.Shape(fin, Skin.Lighter(0.3f), Skin.Mix(Night, 0.2f));
            using var curtain = Svg($"M{side * 80}-160H{side * 44}Q{side * 52}-116 {side * 74}-96L{side * 80}-92Z");
            canvas.Shape(curtain, Hex("FFF6E4"), Hex("FF8C84"));
        }
        canvas.Box(new(-60, -32, 60, -10), 6, Hex("FF9C74"), Hex("C85A58"));
        for (var x = -46; x <= 46; x += 23)
        {
            canvas.Ball(x, -32, 9, Hex("8CE4B0"), Boat.Mix(Night, 0.2f));
            // x runs -46, -23, 0, 23, 46. In C# -23 % 2 is -1, which isn't 0 either, so pink falls
            // on -46, 0 and 46, and yellow on the two between.
            canvas.Blossom(x, -36, 8, x % 2 == 0 ? Hex("FF94B8") : Hex("FFE680"));
        }
    }

    /// <summary>He smiles with few of his teeth, so as not to frighten a ship.</summary>
    public static void ShySharksHead(this SKCanvas canvas, float x, float y, float height)
    {
        // The shapes are made for a height of 130, but the outline peaks near -121, so with 152
        // the head comes out about 141 tall.
        using var place = canvas.At(x, y, scale: height / 130);
        using var head = Svg("M-54 0Q-64-84-34-108Q0-134 34-108Q64-84 54 0Z");
        canvas.Shape(head, Skin.Lighter(0.35f), Skin, Skin.Mix(Night, 0.3f));
        using (canvas.Inside(head)) canvas.Oval(0, -6, 44, 46, Hex("FFF8F0"));
        foreach (var side in (int[])[-1, 1])
        {
            using var gills = Svg($"M{side * 46}-40q{side * 6} 9 0 18M{side * 39}-36q{side * 6} 9 0 18");
            canvas.ShapeLine(gills, 3, Skin.Mix(Night, 0.45f));
        }
        using (canvas.At(0, -72)) canvas.Features(new(Hex("3C78D8")) { EyesApart = 23, EyeSize = 15, BrowWidth = 0, Smile = 0 });
        using var mouth = Svg("M-26-36Q0-14 26-36Q0-30-26-36Z");
        canvas.RoundedShape(mouth, 4, Hex("8E2F5A"));
        // The two middle teeth, at -7 and 3, start 2 lower than the outer ones, as the upper lip
        // sags there.
        foreach (var tooth in (int[])[-17, -7, 3, 12]) canvas.Body($"M{tooth}-{(tooth is -7 or 3 ? 30 : 32)}h8l-4 8Z", White);
    }
}

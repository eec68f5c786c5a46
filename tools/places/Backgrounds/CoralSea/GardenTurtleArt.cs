/*
 * Paints one large turtle onto a Skia canvas in layers, from back to front. GardenTurtle is the
 * way in and calls the helpers in a fixed order: far flippers, garden, belly, head, near flippers
 * and last the dome. Each layer hides part of what came before it, so the order of calls is what
 * gives the picture its depth. The helpers share one system of coordinates and never move the
 * canvas, so the caller decides place and size by its own transform.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A turtle so old that a reef has grown on her back. She swims to the left.</summary>
static class GardenTurtleArt
{
    static readonly SKColor Skin = Hex("6CC87C"), Shell = Hex("E88A58"), Deep = Hex("1C3C84");

    /// <summary>950 wide; (0, 0) is the middle of her belly.</summary>
    public static void GardenTurtle(this SKCanvas canvas)
    {
        // The two far flippers are mixed with Deep, by 0.4 and 0.3, so that they recede; the near
        // pair further down keeps the plain Skin.
        Flipper(canvas, "M-250-60Q-330-200-470-250Q-500-256-488-222Q-430-100-300-10Z", Skin.Mix(Deep, 0.4f));
        Flipper(canvas, "M250-20Q350-40 440-120Q462-134 464-104Q440 10 290 44Z", Skin.Mix(Deep, 0.3f));
        // The growths are set at points inside the dome's outline, such as (-60, -226), where the
        // dome's top is near -270. Dome is painted later and covers their lower ends, so they seem
        // to grow from the shell.
        Garden(canvas);
        using (var belly = Svg("M-280 60Q0 150 280 62Q200 156 0 164T-280 60Z")) canvas.Shape(belly, Hex("FFE4B0"), Hex("C89C8C"));
        Head(canvas);
        Flipper(canvas, "M-210 0Q-220 160-350 300Q-376 326-330 326Q-120 290-20 0Z", Skin);
        Flipper(canvas, "M230 0Q380 80 440 190Q448 218 412 204Q280 170 170 0Z", Skin);
        Dome(canvas);
    }

    static void Flipper(SKCanvas canvas, string outline, SKColor skin)
    {
        using var flipper = Svg(outline);
        canvas.Soft(flipper, skin, 26);
        using var clip = canvas.Inside(flipper);
        // The seed is the length of the path text, so a flipper has the same spots at each
        // drawing. An edit that changes that length scatters them anew.
        var chance = new Random(outline.Length);
        for (var i = 0; i < 46; i++)
        {
            // Spots are picked in the bounding box, which is larger than the flipper; the clip
            // cuts off those that fall outside.
            var (box, radius) = (flipper.Bounds, chance.Between(9, 20));
            canvas.SoftOval(chance.Between(box.Left, box.Right), chance.Between(box.Top, box.Bottom), radius, radius * 0.8f, skin.Lighter(0.22f), 4);
        }
    }

    static void Dome(SKCanvas canvas)
    {
        using SKPath dome = Svg("M-330 10Q-340-170-170-244Q10-310 190-230Q330-150 330 20Q180 76 0 76T-330 10Z"), rim = Svg("M-344 4Q-180 66 0 66T344 8Q352 52 290 70Q150 116 0 116T-290 66Q-350 46-344 4Z");
        canvas.Soft(dome, Shell, 40);
        // Each plate is a hexagon made from its middle and half its width. For (-10, -130, 88) the
        // side corners lie at x -98 and 78, and the top edge runs from -54 to 34 at y -195. The
        // outer plates reach past the shell, as (-280, 12, 64) does with -344, and are trimmed by
        // the clip.
        using (canvas.Inside(dome))
            foreach (var (x, y, half) in ((int, int, int)[])[(-10, -130, 88), (-196, -100, 74), (178, -106, 78), (-104, 14, 80), (78, 16, 82), (-280, 12, 64), (254, 12, 66), (-90, -236, 70), (90, -236, 70)])
                canvas.Soft($"M{x - half} {y}L{x - half * 0.5f} {y - half * 0.74f}H{x + half * 0.5f}L{x + half} {y}L{x + half * 0.5f} {y + half * 0.74f}H{x - half * 0.5f}Z", Hex("FFB46C"), 16);
        canvas.Soft(rim, Hex("FFD494"), 16);
    }

    static void Head(SKCanvas canvas)
    {
        // The first joint lies under the shell, so the dome hides where the neck begins.
        using (var neck = JointedBodyArt.Coat([(-270, 20, 60), (-350, -10, 56), (-410, -50, 66), (-446, -52, 56)])) canvas.Soft(neck, Skin, 26);
        foreach (var (x, y, radius) in ((int, int, int)[])[(-350, -44, 15), (-318, -16, 18), (-360, 4, 14), (-402, -96, 15), (-372, -84, 11), (-318, 24, 13)]) canvas.SoftOval(x, y, radius, radius * 0.8f, Skin.Lighter(0.25f), 4);
        canvas.Oval(-438, -68, 21, 25, Ink);
        canvas.Disc(-445, -78, 8, White);
        canvas.Disc(-430, -58, 4, White.WithAlpha(190));
        canvas.Oval(-412, -34, 18, 11, Hex("FF8FA0", 150), blur: 4);
        using var smile = Svg("M-496-40Q-470-16-434-22");
        canvas.ShapeLine(smile, 6, Hex("1C5C5C"));
    }

    /// <summary>It stands on the top of her shell.</summary>
    static void Garden(SKCanvas canvas)
    {
        canvas.SeaFan(-60, -226, 250, Hex("B078F0"));
        canvas.TubeSponge(150, -200, 190, Hex("FFC04E"));
        canvas.Staghorn(-180, -196, 220, Hex("FF6E7E"));
        canvas.Staghorn(60, -226, 170, Hex("FF9AC0"));
        canvas.SeaFan(230, -160, 170, Hex("FF7E6A"));
        foreach (var (x, y, radius, color) in ((int, int, int, string)[])[(-250, -176, 42, "FFC04E"), (-116, -236, 40, "7CE0C8"), (8, -250, 46, "FF86B4"), (110, -242, 38, "FFB060"), (200, -206, 42, "B48CF4"), (262, -160, 34, "7CE0C8")])
            canvas.PolypBall(x, y, radius, Hex(color));
    }
}

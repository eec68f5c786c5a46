/*
 * Builds shell architecture and lamps out of a few repeated shapes. Each public painter draws at a
 * fixed design size and, apart from the door-sized scallop, scales its frame to the size asked
 * for; that one keeps its own size at the current origin. The courthouse is the largest
 * composition and calls the tower, arch, column, scallop and scales painters inside its frame, so
 * their sizes are in its units. Overlap is made by drawing order, and a lit or worn flag chooses
 * between bright and dark openings.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>What the people of the sea build from shells. Everything stands with its foot at (x, y).</summary>
static class ShellPalaceArt
{
    static readonly SKColor Pearl = Hex("FFF0DC"), Rose = Hex("FF8E86"), Plum = Hex("5A2468"), Gold = Hex("FFC94A");

    /// <summary>A court of justice: columns of twisted shell, and a scallop for a gable.</summary>
    public static void ShellCourthouse(this SKCanvas canvas, float x, float y, float width, bool wornOut)
    {
        // The numbers below suit a width of 460; at 230 everything is drawn at half size.
        using var place = canvas.At(x, y, scale: width / 460);
        foreach (var side in (int[])[-1, 1]) canvas.SpiralTower(side * 188, -40, 300, Rose.Mix(Gold, 0.35f), isLit: !wornOut);
        canvas.Box(new(-160, -262, 160, -50), 8, Colors("8C3F74 B65676 7A3470"));
        Arch(canvas, 0, 44, 110, isLit: !wornOut);
        // Arch has a fixed foot at y = -50, so the side windows are raised by moving the canvas:
        // their sills come to -114.
        foreach (var window in (int[])[-109, 109]) using (canvas.At(0, -64)) Arch(canvas, window, 13, 46, isLit: !wornOut);
        foreach (var column in (int[])[-140, -78, 78, 140]) Column(canvas, column, -52, 196);
        // From the top step down, 372, 412 and 452 wide; each is 22 high but 18 below the last, so
        // it laps over it by 4.
        for (var step = 2; step >= 0; step--)
            canvas.Box(Around(0, -9 - step * 18, 452 - step * 40, 22), 9, Pearl, Hex("F6C9B8"), Hex("C98AA0"));
        // The beam that follows has to cover the hinge, where the ribs run together.
        canvas.Scallop(0, -268, 168, Rose);
        canvas.Box(new(-184, -292, 184, -244), 14, Pearl, Hex("FBD6BE"), Hex("D494A0"));
        for (var i = -5; i <= 5; i++) canvas.Ball(i * 31, -268, 9, White, wornOut ? Hex("A88CA8") : Hex("F0A8C0"));
        using (canvas.At(0, -292)) canvas.GoldenScales(86, tilt: wornOut ? 24 : 0);
        if (!wornOut) canvas.Spark(-88, -372, 26, White);
        else foreach (var (root, height) in ((int, int)[])[(-112, 190), (106, 236), (176, 150)]) canvas.Kelp(root, -16, height, Hex("3FA07A"));
    }

    static void Arch(SKCanvas canvas, float x, float half, float height, bool isLit)
    {
        // The height counts the straight sides; the half circle adds half to it, so the door of 44
        // and 110 ends at -204.
        using var arch = Svg($"M{x - half}-50V{-50 - height}A{half} {half} 0 0 1 {x + half} {-50 - height}V-50Z");
        // The inner half of this line disappears under the fill that follows, which leaves a frame
        // outside the opening.
        canvas.ShapeLine(arch, 5 + half * 0.25f, Pearl);
        canvas.Shape(arch, isLit ? Colors("FFFBD8 FFE07A FFA84A") : Colors("2A1C50 47306E"));
        if (isLit) canvas.Glow(x, -70 - height * 0.5f, half * 1.8f, Hex("FFF6C0", 200));
    }

    static void Column(SKCanvas canvas, float x, float y, float height)
    {
        using var shaft = Svg($"M{x - 15} {y}L{x - 12} {y - height}H{x + 12}L{x + 15} {y}Z");
        canvas.Body(shaft, Hex("FFD2BE"), slant: 0);
        // The stripes stick out at the sides and run on past the top, so that slanting ones still
        // fill the corners; the clip trims them.
        using (canvas.Inside(shaft))
            for (var up = 0f; up < height + 20; up += 21)
            {
                canvas.Straight(x - 20, y - up + 10, x + 20, y - up - 10, 6, Hex("D8748C", 150));
                canvas.Straight(x - 20, y - up + 5, x + 8, y - up - 9, 3, White.WithAlpha(150));
            }
        foreach (var end in (float[])[y - 2, y - height + 8]) canvas.Box(Around(x, end, 44, 18), 9, Pearl, Hex("DE9AA4"));
    }

    /// <summary>The open half of a scallop, with its hinge at (x, y).</summary>
    public static void Scallop(this SKCanvas canvas, float x, float y, float radius, SKColor color)
    {
        const int ribs = 6;
        using var place = canvas.At(x, y, scale: radius / 100);
        using var rib = Svg("M-3 0L-15-84Q-15-102 0-102T15-84L3 0Z");
        // From the outer ribs inward, so the middle one lies on top; it has one side in the list,
        // or its translucent lines would be drawn twice.
        for (var i = ribs; i >= 0; i--)
            foreach (var side in i == 0 ? (int[])[1] : [1, -1])
            {
                using var turned = canvas.At(0, 0, side * i * 14.2f);
                // Every other rib is lighter, and the right side takes twice the plum: 0.36
                // against 0.18 at the outermost.
                var tone = color.Lighter(i % 2 * 0.26f).Mix(Plum, 0.03f * (i + (side > 0 ? i : 0)));
                canvas.Shape(rib, tone.Lighter(0.3f), tone, Pearl);
                canvas.Straight(-5, -82, -1, -20, 4, White.WithAlpha(105));
                canvas.Straight(11, -86, 2, -12, 2.5f, Plum.WithAlpha(70));
            }
        foreach (var ring in (int[])[52, 74, 90]) canvas.Arc(ring, 186, 168, 2.4f, White.WithAlpha(75));
    }

    /// <summary>As large as a door, 180 wide and 165 high. It stands on its hinge at (0, 0), with a broad rib for each finger of a giant.</summary>
    public static void GreatScallop(this SKCanvas canvas, SKColor color)
    {
        foreach (var side in (int[])[-1, 1])
        {
            using var ear = Svg($"M0 2H{side * 48}L{side * 42}-32L0-40Z");
            canvas.RoundedShape(ear, 6, color.Lighter(0.35f), color.Mix(Plum, side > 0 ? 0.25f : 0.1f));
        }
        for (var i = 4; i >= 0; i--)
            foreach (var side in i == 0 ? (int[])[1] : [1, -1])
            {
                // Ribs shorten outward, 158, 155, 146, 131 and 110, and the round end has half as
                // its radius, so the tip lies one length from the hinge.
                float length = 158 - 3 * i * i, half = length * 0.125f;
                using var turned = canvas.At(0, 0, side * i * 13.5f);
                using var rib = Svg($"M-4 4L{-half} {half - length}A{half} {half} 0 0 1 {half} {half - length}L4 4Z");
                var tone = color.Mix(Plum, side > 0 ? 0.04f * i : 0);
                canvas.ShapeLine(rib, 5, tone.Mix(Plum, 0.45f));
                canvas.Shape(rib, Pearl, tone.Lighter(0.55f), tone.Lighter(0.15f), tone, tone.Mix(Plum, 0.2f));
                using var inside = canvas.Inside(rib);
                canvas.Straight(-half * 0.45f, half - length, -2, -10, half * 0.4f, White.WithAlpha(120));
                canvas.Straight(half * 0.95f, half - length, 4, -10, half * 0.5f, Plum.WithAlpha(60));
            }
        foreach (var ring in (int[])[74, 104, 130]) canvas.Arc(ring, 214, 112, 3, White.WithAlpha(90));
    }

    /// <summary>A pearl that shines in its open shell.</summary>
    public static void ClamLamp(this SKCanvas canvas, float x, float y, float width)
    {
        using var place = canvas.At(x, y, scale: width / 100);
        canvas.Oval(6, 0, 54, 9, Plum.WithAlpha(120), blur: 5);
        canvas.Scallop(0, -14, 52, Hex("B98AF0"));
        canvas.Glow(0, -26, 90, Hex("FFE48A", 190), Hex("FFC46A", 60), Hex("FFC46A", 0));
        canvas.Ball(0, -26, 17, White, Hex("FFD9A0"));
        // The lip comes last, to cover the lower edge of the pearl and seat it in the shell.
        using var lip = Svg("M-50-14Q-38-22-30-14T-10-12T10-12T30-14T50-14Q44 4 0 4T-50-14Z");
        canvas.Shape(lip, Hex("E8C8FF"), Hex("9A62D8"));
    }

    /// <summary>A turret that a sea snail has left to others.</summary>
    public static void SpiralTower(this SKCanvas canvas, float x, float y, float height, SKColor color, bool isLit)
    {
        const int turns = 9;
        using var place = canvas.At(x, y, scale: height / 100);
        for (var i = 0; i < turns; i++)
        {
            // Each coil rises 0.8 times as far as the one below and is 0.81 times as wide: they
            // start at 0, 22 and 39.6. The first is nearly 30 high, so its top lies behind the
            // second.
            float up = 100 * (1 - MathF.Pow(0.8f, i)) * 1.1f, half = 17 * MathF.Pow(0.81f, i);
            using var coil = Svg($"M{-half} {-up}Q{-half * 1.3f} {-up - half * 0.9f} {-half * 0.8f} {-up - half * 1.4f}L{half * 0.8f} {-up - half * 1.75f}" +
                $"Q{half * 1.35f} {-up - half} {half} {-up - half * 0.2f}Q0 {-up + half * 0.35f} {-half} {-up}Z");
            canvas.Body(coil, i % 2 == 0 ? color : color.Lighter(0.4f), slant: 0.25f);
        }
        canvas.Ball(0, -101, 3.4f, White, Gold);
        if (isLit) canvas.Glow(0, -13, 13, Hex("FFE27A", 170));
        canvas.Box(Around(0, -13, 9, 14), 4.5f, isLit ? Colors("FFFBD8 FFC24A") : Colors("2A1C50 47306E"));
    }

    /// <summary>What justice weighs with; tilt says how much it is out of order.</summary>
    static void GoldenScales(this SKCanvas canvas, float height, float tilt)
    {
        using var place = canvas.At(0, 0, scale: height / 100);
        canvas.Rod(0, 0, 0, -96, 9, Gold);
        canvas.Box(Around(0, -4, 46, 14), 7, Gold.Lighter(0.4f), Hex("D88A2A"));
        // The ends are 180 degrees apart on one circle, so one sinks as far as the other rises,
        // about 25 at a tilt of 24.
        SKPoint left = OnCircle(0, -84, 62, 180 + tilt), right = OnCircle(0, -84, 62, tilt);
        canvas.Rod(left.X, left.Y, right.X, right.Y, 8, Gold);
        canvas.Ball(0, -98, 11, White, Hex("F0A8C0"));
        foreach (var end in (SKPoint[])[left, right])
        {
            foreach (var side in (int[])[-1, 1]) canvas.Straight(end.X, end.Y, end.X + side * 22, end.Y + 40, 3, Gold.Lighter(0.3f));
            // Drawn from the end's position without the turn, so the pans hang level however the
            // beam tilts.
            using var pan = Svg($"M{end.X - 29} {end.Y + 38}H{end.X + 29}Q{end.X + 20} {end.Y + 58} {end.X} {end.Y + 58}T{end.X - 29} {end.Y + 38}Z");
            canvas.Shape(pan, Gold.Lighter(0.45f), Gold, Hex("C8742A"));
        }
    }
}

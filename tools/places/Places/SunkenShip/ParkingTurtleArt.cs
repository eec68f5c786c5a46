/*
 * Draws a giant turtle whose shell is a dome seen at a slant. The shell is laid out flat, with its
 * middle at 0 and its edge at 1, and Spot lifts each point onto the picture; Ring and Plates build
 * their outlines through it. ParkingTurtle paints the body, the sleeping head, the shell's
 * thickness, its rim and its plates, in that order. TurtlesSeams traces the same outlines in
 * light, so it belongs on top of a painted shell. TurtlesHead can also be drawn alone, to put an
 * awake head over the sleeping one.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A turtle as large as a harbour. On its shell one takes it for the ground.</summary>
static class ParkingTurtleArt
{
    /// <summary>
    /// X and Y are the middle of the shell's edge and Height is the lift of the dome at its centre:
    /// Spot(0, 0) is (540, 1096), while Spot(0, 1) is (540, 1556). Past the edge the lift stays 0.
    /// Scute is the distance from a plate's middle to its corner, and the field of plates ends at
    /// Rim.
    /// </summary>
    const float X = 540, Y = 1226, HalfWidth = 640, HalfDepth = 330, Height = 130, Scute = 0.245f, Rim = 0.9f;

    static readonly SKColor Skin = Hex("7FE0A4"), Horn = Hex("2FA898"), Night = Hex("0E2A60");

    /// <summary>A spot on the shell, from the middle: 1 is its edge.</summary>
    static SKPoint Spot(float right, float near) =>
        new(X + right * HalfWidth, Y + near * HalfDepth - Height * (1 - Math.Min(1, right * right + near * near)));

    /// <summary>
    /// A point at each 3 degrees gives four to a bump, since the scallops repeat after 12 degrees.
    /// The caller has to dispose the path.
    /// </summary>
    static SKPath Ring(float reach) => Polygon([.. Enumerable.Range(0, 120).Select(i => OnCircle(0, 0, reach * Scalloped(i * 3), i * 3)).Select(at => Spot(at.X, at.Y))]);

    /// <summary>Every plate of the rim is a little rounded.</summary>
    static float Scalloped(float turn) => 1 + 0.016f * MathF.Abs(MathF.Sin(turn * 15 * MathF.PI / 180));

    /// <summary>The plates of its back, each as the way around it.</summary>
    static IEnumerable<(SKPoint Middle, Func<float, SKPath> Outline)> Plates()
    {
        for (var column = -3; column <= 3; column++)
            for (var row = -3; row <= 3; row++)
            {
                // A honeycomb: columns are 1.5 corner lengths apart, rows the square root of 3,
                // and odd columns shift by half a row. The remainder is -1 for negative odd
                // columns, which shifts them the other way but onto the same grid: column 1, row 0
                // lies at (0.37, 0.21) and column -1 at (-0.37, -0.21).
                SKPoint middle = new(column * Scute * 1.5f, (row + column % 2 * 0.5f) * Scute * 1.732f);
                // Plates with their middle slightly past the rim are kept, because they still
                // reach inside; the callers clip them to it.
                if (middle.Length > Rim + 0.08f) continue;
                yield return (middle, size => Polygon([.. Enumerable.Range(0, 24).Select(i =>
                {
                    // The division is of whole numbers and picks the side, the remainder the
                    // quarter along it: i = 5 is a quarter of the way from 60 to 120 degrees.
                    // Cutting the sides up lets them bend with the dome.
                    SKPoint from = OnCircle(middle.X, middle.Y, Scute * size, i / 4 * 60), to = OnCircle(middle.X, middle.Y, Scute * size, i / 4 * 60 + 60);
                    var share = i % 4 / 4f;
                    SKPoint at = new(float.Lerp(from.X, to.X, share), float.Lerp(from.Y, to.Y, share));
                    return Spot(at.X, at.Y);
                })]));
            }
    }

    public static void ParkingTurtle(this SKCanvas canvas)
    {
        Shoulders(canvas);
        canvas.TurtlesHead(isAwake: false);
        // Twelve rings from 46 down to 2, the lowest and darkest first. Each next one lies 4
        // higher and leaves a thin band of the last, which together make the edge look thick.
        for (var down = 46; down >= 0; down -= 4)
        {
            using var edge = canvas.At(0, down);
            using var ring = Ring(1);
            canvas.Shape(ring, Hex("1E7C8C").Mix(Night, down / 70f));
        }
        using var shell = Ring(1);
        canvas.Shape(shell, Hex("5CCFAE"), Hex("2F9C9C"));
        using var clip = canvas.Inside(shell);
        // The 30 seams fall where the scallops dip to 0. They run out to 1.02 and the clip trims
        // them.
        for (var turn = 0; turn < 360; turn += 12)
        {
            SKPoint inner = OnCircle(0, 0, Rim, turn), outer = OnCircle(0, 0, 1.02f, turn), from = Spot(inner.X, inner.Y), to = Spot(outer.X, outer.Y);
            canvas.Straight(from.X, from.Y, to.X, to.Y, 7, Hex("176078"));
        }
        using var back = Ring(Rim);
        // The fill that follows covers the inner half of this line, so only its outer half remains
        // as a light edge.
        canvas.ShapeLine(back, 10, Hex("A4F4C8", 150));
        canvas.Shape(back, Hex("1A6C84"), Hex("14557A"));
        using var inside = canvas.Inside(back);
        foreach (var (middle, outline) in Plates())
        {
            // Plates darken towards the near side and the flanks: the middle one gets 0.12, the
            // one two rows nearer about 0.31, and the one two rows farther falls below 0 and is
            // held there.
            var shade = Math.Clamp(0.12f + 0.22f * middle.Y + 0.2f * MathF.Abs(middle.X), 0, 0.4f);
            // The largest comes first, or it would cover the others. As 0.955 stops short of the
            // full plate, the dark back shows through as seams.
            foreach (var (size, color) in new[] { (0.955f, Hex("2C9498")), (0.9f, Hex("48BCA2")), (0.74f, Hex("66D2A6")), (0.56f, Hex("88E4AC")), (0.36f, Hex("B4F2B8")) })
            {
                using var plate = outline(size);
                canvas.RoundedShape(plate, 16 * size, color.Lighter(0.12f).Mix(Hex("2A78A8"), shade), color.Mix(Hex("2A78A8"), shade));
            }
        }
    }

    /// <summary>Between its plates it glows.</summary>
    public static void TurtlesSeams(this SKCanvas canvas, SKColor light)
    {
        using var back = Ring(Rim);
        canvas.ShapeLine(back, 9, light.WithAlpha(60), blur: 4);
        canvas.ShapeLine(back, 3, light.WithAlpha(170));
        using var inside = canvas.Inside(back);
        foreach (var (_, outline) in Plates())
        {
            // At full size neighbours share their sides, so a seam between two plates is drawn
            // twice and glows more strongly than a single line.
            using var plate = outline(1);
            canvas.ShapeLine(plate, 9, light.WithAlpha(40), blur: 4);
            canvas.ShapeLine(plate, 3, light.WithAlpha(110));
        }
    }

    /// <summary>From one flipper to the other: the shell rests on them.</summary>
    static void Shoulders(SKCanvas canvas)
    {
        // Only x is moved, so the heights below are those of the picture.
        using var place = canvas.At(X, 0);
        using var body = Svg("""
            M-500 1470H500Q580 1600 574 1740Q560 1900 440 1996Q396 2020 372 1976Q350 1900 330 1836Q300 1750 220 1736Q120 1760 0 1760
            T-220 1736Q-300 1750-330 1836Q-350 1900-372 1976Q-396 2020-440 1996Q-560 1900-574 1740Q-580 1600-500 1470Z
            """);
        using (canvas.At(0, 22)) canvas.ShapeLine(body, 30, Night.WithAlpha(120), blur: 16);
        canvas.Shape(body, Skin, Skin.Mix(Horn, 0.3f), Skin.Mix(Horn, 0.7f), Horn.Mix(Night, 0.3f));
        using var clip = canvas.Inside(body);
        canvas.ShapeLine(body, 26, Hex("C8FFD0", 110), blur: 8);
        foreach (var side in (int[])[-1, 1])
        {
            using var half = canvas.At(0, 0);
            // The folds and spots are given for the right flipper; a scale of -1 mirrors them to
            // the left, and the scope around it undoes that before the next pass.
            canvas.Scale(side, 1);
            using var fold = Svg("M226 1600Q286 1660 300 1770");
            canvas.ShapeLine(fold, 26, Horn.Mix(Night, 0.5f).WithAlpha(110), blur: 12);
            foreach (var (x, y, size) in new[] { (330, 1640, 30), (404, 1632, 38), (378, 1712, 34), (456, 1702, 38), (522, 1680, 28), (400, 1788, 30), (472, 1782, 34), (528, 1760, 22), (416, 1858, 26), (476, 1854, 24), (410, 1922, 20), (448, 1914, 14) })
            {
                canvas.Oval(x, y, size, size * 0.8f, Horn.Mix(Night, 0.15f));
                canvas.Oval(x - 2, y - 4, size * 0.84f, size * 0.62f, Horn.Lighter(0.12f));
            }
        }
        using var underShell = Ring(1);
        // Ring already contains X, so it is moved back by it here. The clip keeps this shadow of
        // the shell on the body.
        using (canvas.At(-X, 84)) canvas.ShapeLine(underShell, 70, Night.WithAlpha(150), blur: 22);
    }

    /// <summary>It sleeps until somebody turns on the light on its back.</summary>
    public static void TurtlesHead(this SKCanvas canvas, bool isAwake)
    {
        using var place = canvas.At(X, 1790, scale: 0.86f);
        using SKPath neck = Svg("M-216-290H216Q150-200 142-50H-142Q-150-200-216-290Z"),
            head = Svg("M0-136C84-136 138-104 158-50C188-34 196 20 168 54C132 100 70 124 0 124S-132 100-168 54C-196 20-188-34-158-50C-138-104-84-136 0-136Z");
        // An awake head comes without a neck and relies on the sleeping turtle beneath it, whose
        // neck and head lie in the same place.
        if (!isAwake)
        {
            canvas.Shape(neck, Horn.Mix(Night, 0.6f), Horn.Mix(Night, 0.3f), Skin.Mix(Horn, 0.4f), Skin.Mix(Horn, 0.1f));
            using var inNeck = canvas.Inside(neck);
            foreach (var side in (int[])[-1, 1]) canvas.Oval(side * 176, -150, 44, 130, Night.WithAlpha(100), blur: 16);
            foreach (var y in (int[])[-192, -160])
            {
                using var fold = Svg($"M-130 {y - 16}Q0 {y + 22} 130 {y - 16}");
                canvas.ShapeLine(fold, 8, Night.WithAlpha(70), blur: 2);
            }
            canvas.Oval(0, -104, 150, 40, Night.WithAlpha(110), blur: 14); // of its head
        }
        // Turned only now, so the head tilts while the neck stays straight.
        canvas.RotateDegrees(-5);
        canvas.Shape(head, Hex("A4F0B4"), Skin, Skin.Mix(Horn, 0.45f), Horn.Mix(Night, 0.1f));
        using (canvas.Inside(head))
        {
            foreach (var (x, y, wide, high) in new[] { (0, -86, 40, 26), (-74, -92, 28, 20), (74, -92, 28, 20), (-34, -126, 26, 14), (34, -126, 26, 14), (-124, -62, 18, 16), (124, -62, 18, 16) })
            {
                canvas.Oval(x, y + 3, wide, high, Horn.Mix(Night, 0.2f).WithAlpha(170));
                canvas.Oval(x, y, wide - 3, high - 3, Horn.Lighter(0.16f));
            }
            using (canvas.At(-8, -18)) canvas.ShapeLine(head, 44, Horn.Mix(Night, 0.5f).WithAlpha(120), blur: 14); // it is round
            using var beak = Svg("M0-4Q70 0 104 40Q112 84 62 108Q0 128-62 108Q-112 84-104 40Q-70 0 0-4Z");
            using (canvas.At(4, 14)) canvas.ShapeLine(beak, 16, Horn.Mix(Night, 0.5f).WithAlpha(130), blur: 9);
            canvas.Shape(beak, Hex("E8FFC0"), Hex("B4E8A0"), Hex("7CC898"));
            canvas.Oval(-8, 14, 56, 10, White.WithAlpha(120), blur: 6);
        }
        foreach (var side in (int[])[-1, 1])
        {
            canvas.Oval(side * 134, 38, 30, 19, Hex("FF7F98", 150), blur: 8);
            canvas.Oval(side * 15, 24, 5, 8, Night.WithAlpha(170));
            Eye(canvas, side, isAwake);
        }
        using var smile = Svg(isAwake ? "M-72 46Q-46 82-12 70L0 82L12 70Q46 82 72 46" : "M-54 56Q-34 76-10 68L0 78L10 68Q34 76 54 56");
        canvas.ShapeLine(smile, 9, Night.WithAlpha(210));
    }

    /// <summary>It looks up, to where the light is.</summary>
    static void Eye(SKCanvas canvas, int side, bool isAwake)
    {
        using var place = canvas.At(side * 88, -14);
        // Mirroring makes negative x point to the nose in both eyes, so the irises at -5 turn
        // slightly inwards and the lashes stay outside.
        canvas.Scale(side, 1);
        using SKPath lid = Svg("M-38-4Q0 30 38-4"), lashes = Svg("M34-20L50-34M40-4L58-12");
        if (!isAwake)
        {
            canvas.ShapeLine(lid, 10, Night.WithAlpha(220));
            return;
        }
        canvas.Oval(0, 0, 40, 45, Night);
        // The white is smaller than the dark oval and sits 2 lower, which leaves a rim of 7 above
        // and 3 below, like a heavy upper lid.
        canvas.Oval(0, 2, 35, 40, White);
        canvas.Disc(-5, -4, 31, Hex("1C2A5E"), Hex("3A6CD8"), Hex("6CD8F0"));
        canvas.Disc(-5, -6, 16, Hex("101A44"));
        canvas.Disc(-14, -18, 11, White);
        canvas.Disc(6, 12, 6, White.WithAlpha(220));
        canvas.ShapeLine(lashes, 8, Night);
    }
}

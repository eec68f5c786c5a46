/*
 * Draws a unicorn and a horse that face right and turn their heads to the viewer. Both are painted
 * by depth: tail, far legs, body with near legs, near hooves, and the head last in a coordinate
 * system of its own. Unicorn leaves its head to UnicornHead, which calls Horn, and Lock shapes its
 * hair; FriendlyHorse uses Limb for hair and FriendlyHorseHead, which can also be called alone.
 * The mane's colours set the number of strands, so an empty array draws none.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class UnicornArt
{
    static readonly SKColor Gold = Hex("FFC94E"), Coat = Hex("FAF4FF");

    /// <summary>A unicorn, 260 high with its horn and 200 wide, that trots to the right on (0, 0), with a strawberry that somebody will miss.</summary>
    public static void Unicorn(this SKCanvas canvas, SKColor[] mane, bool hasLashes = true)
    {
        SKColor coat = Coat, shade = Hex("B998E4");
        canvas.GroundShadow(0, 0, 76);
        // The mane's colours also make the tail. Each strand shifts with i and lies on the one
        // before; the body comes later and hides the roots.
        foreach (var (i, color) in mane.Index())
            canvas.Lock(new(-56, -112 + i * 2), new(-112 + i * 8, -152 + i * 13), new(-86 + i * 6, -50 + i * 4), new(-132 + i * 14, -16 - i * 3), 13, color);
        using (var farLegs = JointedBodyArt.Coat(
            [(-20, -84, 20), (-10, -58, 11), (-22, -36, 7.5f), (-16, -12, 6.5f)], [(30, -84, 18), (34, -58, 10.5f), (32, -36, 7.5f), (32, -12, 6.5f)]))
            canvas.Soft(farLegs, coat.Mix(shade, 0.6f), 4);
        foreach (var x in new[] { -15, 33 }) canvas.Hoof(x, 0, 0, Gold.Mix(Sunlight.Plum, 0.2f));
        // Three chains make one outline: back and neck, hind leg, front leg. The third number of a
        // joint shrinks towards the hoof, from 26 to 7 on the hind leg. Hooves have their own
        // coordinates below, so whoever moves a last joint must move its hoof too.
        using (var body = JointedBodyArt.Coat(
            [(-38, -98, 30), (-4, -92, 27), (32, -98, 30), (44, -126, 27)],
            [(-42, -92, 26), (-38, -62, 14), (-51, -38, 8), (-46, -12, 7)],
            [(44, -90, 22), (68, -66, 11), (76, -54, 8.5f), (68, -33, 7)]))
        {
            canvas.Soft(body, coat, 7);
            // Keeps the blurred shades within the body; the braces end it before heart and hooves
            // are drawn.
            using var clip = canvas.Inside(body);
            canvas.Oval(2, -62, 40, 12, shade.WithAlpha(190), blur: 5);
            canvas.Oval(52, -112, 30, 12, shade.WithAlpha(170), blur: 5); // below the chin
        }
        using (canvas.At(-42, -98, scale: 0.17f)) canvas.Body(HeartChapelArt.Heart, Hex("FF6FA6"));
        canvas.Hoof(-45, 2, 0, Gold);
        canvas.Hoof(63, -20, 26, Gold);
        using var head = canvas.At(50, -164, 4);
        UnicornHead(canvas, coat, shade, mane, hasLashes);
    }

    /// <summary>A round head that has turned to us; between its eyes is the origin.</summary>
    static void UnicornHead(SKCanvas canvas, SKColor coat, SKColor shade, SKColor[] mane, bool hasLashes)
    {
        SKColor lips = Hex("B8487E"), ink = Hex("3A1C5E"), rose = Hex("FF9CC2");
        // Reversed, unlike the tail: here the first colour is painted last and lies on top.
        foreach (var (i, color) in mane.Index().Reverse())
            canvas.Lock(new(-14 - i * 3, -34 + i * 8), new(-78 + i * 4, -50 + i * 13), new(-40 + i, 14 + i * 11), new(-88 + i * 8, 38 + i * 10), 13, color);
        canvas.Twice(() =>
        {
            canvas.Soft("M17-36Q18-66 37-74Q50-56 41-26Z", coat, 4);
            canvas.Soft("M25-38Q26-56 36-63Q42-50 37-32Z", rose, 3);
        });
        canvas.Soft("M0-49C34-49 51-30 51-4C51 14 42 24 31 31C23 44 12 47 0 47S-23 44-31 31C-42 24-51 14-51-4C-51-30-34-49 0-49Z", coat, 6);
        canvas.SoftOval(0, 31, 21, 12, Hex("FFEAF2"), 3);
        Horn(canvas);
        canvas.Twice(() =>
        {
            canvas.Oval(24, -2, 12.5f, 15.5f, ink);
            canvas.Oval(24, 5, 9, 7, hasLashes ? Hex("A266F4") : Hex("6A3C8C"));
            using var lashes = Svg("M33-13L42-19M36-6L45-9");
            if (hasLashes) canvas.ShapeLine(lashes, 3.4f, ink);
            canvas.Oval(39, 18, 8, 5, rose.WithAlpha(200), blur: 1);
            canvas.Oval(7, 26, 1.6f, 2, lips);
        });
        // These stay out of Twice, as both eyes catch the light on the same side, 4 left of their
        // middle; a mirrored pair would look in two directions.
        foreach (var x in new[] { -24, 24 })
        {
            canvas.Oval(x - 4, -8, 5, 5.6f, White);
            canvas.Disc(x + 5, 5, 2.4f, White);
        }
        using (var smile = Svg("M-11 32Q0 41 11 32")) canvas.ShapeLine(smile, 3.4f, lips);
        canvas.Thing("strawberry", 18, 42, 32, turn: -24, shadow: 2);
        // Painted after the horn, so the forelock falls over its foot. A fourth colour and later
        // ones appear just in mane and tail.
        foreach (var (i, color) in mane.Take(3).Index())
            canvas.Lock(new(2 - i * 5, -49), new(-8 - i * 12, -56), new(-12 - i * 11, -38), new(-17 - i * 13, -22 + i * 3), 9, color);
    }

    /// <summary>
    /// Its foot is at y = -36, below the top of the head at -49, so it has to be drawn after the
    /// head.
    /// </summary>
    static void Horn(SKCanvas canvas)
    {
        canvas.Shape("M-11-36L3-100L13-36Q1-30-11-36Z", Hex("FFF0A0"), Gold, Hex("F09A3C"));
        using var grooves = Svg("M-9-43Q4-42 11-52M-6-57Q3-56 9-66M-3-71Q3-70 7-79");
        canvas.ShapeLine(grooves, 3, Hex("D8742E"));
    }

    /// <summary>Of hair: it swings from its root to its tip, and is broadest in its middle.</summary>
    public static void Lock(this SKCanvas canvas, SKPoint root, SKPoint bend, SKPoint swing, SKPoint tip, float halfWidth, SKColor color)
    {
        using var way = Svg($"M{root.X} {root.Y}C{bend.X} {bend.Y} {swing.X} {swing.Y} {tip.X} {tip.Y}");
        using var measure = new SKPathMeasure(way);
        const int steps = 24;
        // Filled from both ends: i runs along one side from the root, ^(i + 1) along the other.
        // Root points land at 0 and 47, the tip at 23 and 24, so the points go once round the
        // lock.
        var edge = new SKPoint[2 * steps];
        for (var i = 0; i < steps; i++)
        {
            var share = i / (steps - 1f);
            measure.GetPositionAndTangent(measure.Length * share, out var spot, out var ahead);
            // The square root closes the tip, and the second factor narrows the start. A halfWidth
            // of 13 gives 7.8 at the root, about 10.1 halfway and 0 at the tip, so the full 13 is
            // never reached.
            var half = halfWidth * MathF.Sqrt(1 - share) * (0.6f + share);
            edge[i] = new(spot.X - ahead.Y * half, spot.Y + ahead.X * half);
            edge[^(i + 1)] = new(spot.X + ahead.Y * half, spot.Y - ahead.X * half);
        }
        using var hair = Polygon(edge);
        canvas.Shape(hair, color.Lighter(0.25f), color, color.Mix(Sunlight.Plum, 0.15f));
    }

    /// <summary>
    /// Parses an outline that is used once and disposes it again; the call inside goes to the
    /// overload for paths.
    /// </summary>
    static void Shape(this SKCanvas canvas, string outline, params SKColor[] colors)
    {
        using var path = Svg(outline);
        canvas.Shape(path, colors);
    }

    /// <summary>A horse, 220 high and 180 wide, that turns its head to us. It stands on (0, 0).</summary>
    public static void FriendlyHorse(this SKCanvas canvas, SKColor coat, SKColor[] mane, SKColor hoof, SKColor muzzle)
    {
        canvas.GroundShadow(0, 0, 76);
        // The minus signs before the braces are text, so the values behind them must not fall
        // below zero. In this method 20 - i * 2 is the first to do so, at i = 11, which limits a
        // mane to 11 colours.
        using (canvas.At(-56, 0))
            foreach (var (i, color) in mane.Index())
                canvas.Limb($"M0-112Q{-40 + i * 7}-{122 - i * 3} {-32 + i * 6}-66Q{-28 + i * 4}-40 {-48 + i * 9}-{20 - i * 2}", 13, color);
        using (var farLegs = JointedBodyArt.Coat(
            [(-20, -84, 20), (-12, -60, 12), (-22, -36, 8), (-17, -12, 7)], [(32, -84, 19), (33, -60, 11), (32, -36, 8.5f), (32, -12, 7)]))
            canvas.Soft(farLegs, coat.Mix(Sunlight.Plum, 0.2f), 6);
        foreach (var x in new[] { -16, 33 }) canvas.Hoof(x, 0, 0, hoof.Mix(Sunlight.Plum, 0.15f));
        using (var body = JointedBodyArt.Coat(
            [(-38, -100, 31), (-4, -94, 30), (34, -100, 31), (48, -128, 24), (54, -158, 20)],
            [(-42, -94, 27), (-38, -64, 15), (-51, -38, 8.5f), (-46, -12, 7.5f)],
            [(44, -92, 24), (66, -64, 12), (73, -54, 9.5f), (66, -33, 7.5f)]))
        {
            canvas.Soft(body, coat, 9);
            using var clip = canvas.Inside(body);
            canvas.Oval(6, -62, 34, 9, coat.Mix(Sunlight.Plum, 0.35f).WithAlpha(150), blur: 7);
            canvas.Oval(-40, -116, 20, 9, White.WithAlpha(90), blur: 6);
        }
        canvas.Hoof(-45, 2, 0, hoof);
        canvas.Hoof(61, -20, 26, hoof);
        foreach (var (i, color) in mane.Index())
            canvas.Limb($"M{30 - i * 3}-{206 - i * 13}Q{4 - i * 2}-{186 - i * 14} {12 + i}-{158 - i * 13}", 15, color);
        using var head = canvas.At(56, -168);
        canvas.FriendlyHorseHead(coat, mane, muzzle);
    }

    /// <summary>It looks at you, 66 wide and 112 high; between its cheeks is the origin.</summary>
    public static void FriendlyHorseHead(this SKCanvas canvas, SKColor coat, SKColor[] mane, SKColor muzzle, bool isCarved = false)
    {
        foreach (var side in new[] { -1, 1 })
        {
            canvas.Soft($"M{side * 14}-46Q{side * 20}-74 {side * 32}-72Q{side * 38}-54 {side * 28}-34Z", coat, 5);
            canvas.Soft($"M{side * 20}-48Q{side * 24}-62 {side * 30}-62Q{side * 32}-52 {side * 27}-42Z", isCarved ? coat.Mix(Shadow, 0.25f) : Hex("FFB4D0"), 3);
        }
        canvas.Soft("M-31-18Q-33-52 0-53Q33-52 31-18Q27 4 30 20Q28 40 0 40Q-28 40-30 20Q-27 4-31-18Z", coat, 10);
        canvas.Soft("M-30 20Q-26 6 0 6Q26 6 30 20Q28 40 0 40Q-28 40-30 20Z", muzzle, 6);
        foreach (var side in new[] { -1, 1 })
        {
            // A carved head has a lowered lid instead of an open eye. The continue skips gloss,
            // blush and lashes, which is why both branches draw a nostril.
            if (isCarved)
            {
                using var lid = Svg($"M{side * 8}-17Q{side * 17}-4 {side * 26}-17");
                canvas.Oval(side * 17, -18, 10, 8, coat.Lighter(0.4f), blur: 2);
                canvas.ShapeLine(lid, 4, coat.Mix(Shadow, 0.5f));
                canvas.Oval(side * 11, 18, 3.5f, 4.5f, coat.Mix(Shadow, 0.5f));
                continue;
            }
            canvas.Oval(side * 17, -16, 7.5f, 9.5f, Hex("4A2E7A"));
            // The offset of -2.4 is not multiplied by side, so the gloss sits left of the middle
            // in both eyes.
            canvas.Disc(side * 17 - 2.4f, -19.5f, 3, White);
            canvas.Oval(side * 25, 0, 7, 5, Hex("FF8FB8", 150), blur: 1);
            canvas.Oval(side * 11, 18, 3, 4, Hex("C86A94"));
            using var lash = Svg($"M{side * 23}-21L{side * 29}-26M{side * 24}-16L{side * 31}-18");
            canvas.ShapeLine(lash, 3, Hex("4A2E7A"));
        }
        using (var smile = Svg("M-9 28Q0 35 9 28")) canvas.ShapeLine(smile, 3.5f, isCarved ? coat.Mix(Shadow, 0.5f) : Hex("C86A94"));
        foreach (var (i, color) in mane.Take(4).Index())
            canvas.Limb($"M{-4 + i * 3}-54Q{-22 + i * 8}-{48 - i} {-24 + i * 11}-{30 - i * 2}", 11, color);
    }
}

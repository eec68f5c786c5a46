using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class UnicornArt
{
    static readonly SKColor Gold = Hex("FFC94E");

    /// <summary>A unicorn, 260 high with its horn and 200 wide, that trots to the right on (0, 0), with a strawberry that somebody will miss.</summary>
    public static void Unicorn(this SKCanvas canvas, SKColor[] mane)
    {
        SKColor coat = Hex("FAF4FF"), shade = Hex("B998E4");
        canvas.GroundShadow(0, 0, 76);
        foreach (var (i, color) in mane.Index())
            Lock(canvas, new(-56, -112 + i * 2), new(-112 + i * 8, -152 + i * 13), new(-86 + i * 6, -50 + i * 4), new(-132 + i * 14, -16 - i * 3), 13, color);
        using (var farLegs = JointedBodyArt.Coat(
            [(-20, -84, 20), (-10, -58, 11), (-22, -36, 7.5f), (-16, -12, 6.5f)], [(30, -84, 18), (34, -58, 10.5f), (32, -36, 7.5f), (32, -12, 6.5f)]))
            canvas.Soft(farLegs, coat.Mix(shade, 0.6f), 4);
        foreach (var x in new[] { -15, 33 }) canvas.Hoof(x, 0, 0, Gold.Mix(Sunlight.Plum, 0.2f));
        using (var body = JointedBodyArt.Coat(
            [(-38, -98, 30), (-4, -92, 27), (32, -98, 29), (46, -128, 22), (52, -168, 17)],
            [(-42, -92, 26), (-38, -62, 14), (-51, -38, 8), (-46, -12, 7)],
            [(44, -90, 22), (68, -66, 11), (76, -54, 8.5f), (68, -33, 7)]))
        {
            canvas.Soft(body, coat, 7);
            using var clip = canvas.Inside(body);
            canvas.Oval(2, -62, 40, 12, shade.WithAlpha(190), blur: 5);
            canvas.Oval(66, -150, 16, 17, shade.WithAlpha(190), blur: 4); // below the chin
        }
        using (canvas.At(-42, -98, scale: 0.17f)) canvas.Body(HeartChapelArt.Heart, Hex("FF6FA6"));
        canvas.Hoof(-45, 2, 0, Gold);
        canvas.Hoof(63, -20, 26, Gold);
        using var head = canvas.At(58, -186, 4);
        UnicornHead(canvas, coat, shade, mane);
    }

    /// <summary>It looks ahead, and at the player.</summary>
    static void UnicornHead(SKCanvas canvas, SKColor coat, SKColor shade, SKColor[] mane)
    {
        SKColor lips = Hex("C8508C"), ink = Hex("3E1E66"), rose = Hex("FF9CC2");
        canvas.Soft("M16-44Q18-74 32-78Q40-60 30-40Z", coat.Mix(shade, 0.35f), 4);
        foreach (var (i, color) in mane.Index().Reverse())
            Lock(canvas, new(-12 - i * 2, -46 + i * 12), new(-66 + i * 4, -54 + i * 15), new(-26 + i, 2 + i * 13), new(-70 + i * 5, 22 + i * 14), 12, color);
        canvas.Soft("M-30-10Q-36-54 4-56Q30-56 41-34Q58-20 69-4Q80 16 64 27Q48 34 30 24Q12 30-8 25Q-30 16-30-10Z", coat, 7);
        canvas.Soft("M52-21Q62-13 69-4Q80 16 64 27Q52 32 39 28Q33 2 52-21Z", Hex("FFC4DA"), 5);
        using (canvas.At(17, -50, 15))
        {
            canvas.Shape("M-10 2L0-72L10 2Q0 7-10 2Z", Hex("FFF0A0"), Gold, Hex("F09A3C"));
            using var grooves = Svg("M-9-4Q2-4 9-14M-7-20Q2-20 7-30M-5-36Q1-36 5-45M-3-51Q1-51 3-57");
            canvas.ShapeLine(grooves, 3, Hex("D8742E"));
        }
        canvas.Soft("M-26-36Q-34-68-18-80Q0-70-2-44Z", coat, 4);
        canvas.Shape("M-20-44Q-24-62-16-70Q-6-62-8-48Z", rose, Hex("FFC4DA"));
        foreach (var (x, half) in new[] { (36, 6), (8, 10.5f) })
        {
            canvas.Oval(x, -14, half, 14, ink);
            canvas.Oval(x + half * 0.1f, -8, half * 0.7f, 7, Hex("A05CF0"));
            canvas.Oval(x - half * 0.2f, -20, half * 0.42f, 4.6f, White);
            canvas.Oval(x + half * 0.4f, -8, half * 0.2f, 2.2f, White);
        }
        using SKPath lashes = Svg("M0-24L-8-31M-3-18L-12-22M40-25L45-32"), smile = Svg("M66 17Q50 22 34 10Q32 7 33 3");
        canvas.ShapeLine(lashes, 3.4f, ink);
        canvas.ShapeLine(smile, 3.6f, lips);
        canvas.Oval(6, 9, 9, 6, rose.WithAlpha(190), blur: 1);
        canvas.Oval(58, -3, 2.8f, 3.8f, lips);
        canvas.Thing("strawberry", 72, 25, 34, turn: -30, shadow: 2);
        foreach (var (i, color) in mane.Take(3).Index())
            Lock(canvas, new(8 - i * 3, -58), new(22 - i * 16, -60), new(6 - i * 11, -44), new(28 - i * 17, -30 - i * 2), 9, color);
    }

    /// <summary>Of hair: it swings from its root to its tip, and is broadest in its middle.</summary>
    static void Lock(SKCanvas canvas, SKPoint root, SKPoint bend, SKPoint swing, SKPoint tip, float halfWidth, SKColor color)
    {
        using var way = Svg($"M{root.X} {root.Y}C{bend.X} {bend.Y} {swing.X} {swing.Y} {tip.X} {tip.Y}");
        using var measure = new SKPathMeasure(way);
        const int steps = 24;
        var edge = new SKPoint[2 * steps];
        for (var i = 0; i < steps; i++)
        {
            var share = i / (steps - 1f);
            measure.GetPositionAndTangent(measure.Length * share, out var spot, out var ahead);
            var half = halfWidth * MathF.Sqrt(1 - share) * (0.6f + share);
            edge[i] = new(spot.X - ahead.Y * half, spot.Y + ahead.X * half);
            edge[^(i + 1)] = new(spot.X + ahead.Y * half, spot.Y - ahead.X * half);
        }
        using var hair = Polygon(edge);
        canvas.Shape(hair, color.Lighter(0.25f), color, color.Mix(Sunlight.Plum, 0.15f));
    }

    static void Shape(this SKCanvas canvas, string outline, params SKColor[] colors)
    {
        using var path = Svg(outline);
        canvas.Shape(path, colors);
    }

    /// <summary>A horse, 220 high and 180 wide, that turns its head to us. It stands on (0, 0).</summary>
    public static void FriendlyHorse(this SKCanvas canvas, SKColor coat, SKColor[] mane, SKColor hoof, SKColor muzzle)
    {
        canvas.GroundShadow(0, 0, 76);
        foreach (var (i, color) in mane.Index())
            canvas.Limb($"M-56-112Q{-96 + i * 7}-{122 - i * 3} {-88 + i * 6}-66Q{-84 + i * 4}-40 {-104 + i * 9}-{20 - i * 2}", 13, color);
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
    public static void FriendlyHorseHead(this SKCanvas canvas, SKColor coat, SKColor[] mane, SKColor muzzle)
    {
        foreach (var side in new[] { -1, 1 })
        {
            canvas.Soft($"M{side * 14}-46Q{side * 20}-74 {side * 32}-72Q{side * 38}-54 {side * 28}-34Z", coat, 5);
            canvas.Soft($"M{side * 20}-48Q{side * 24}-62 {side * 30}-62Q{side * 32}-52 {side * 27}-42Z", Hex("FFB4D0"), 3);
        }
        canvas.Soft("M-31-18Q-33-52 0-53Q33-52 31-18Q27 4 30 20Q28 40 0 40Q-28 40-30 20Q-27 4-31-18Z", coat, 10);
        canvas.Soft("M-30 20Q-26 6 0 6Q26 6 30 20Q28 40 0 40Q-28 40-30 20Z", muzzle, 6);
        foreach (var side in new[] { -1, 1 })
        {
            canvas.Oval(side * 17, -16, 7.5f, 9.5f, Hex("4A2E7A"));
            canvas.Disc(side * 17 - 2.4f, -19.5f, 3, White);
            canvas.Oval(side * 25, 0, 7, 5, Hex("FF8FB8", 150), blur: 1);
            canvas.Oval(side * 11, 18, 3, 4, Hex("C86A94"));
            using var lash = Svg($"M{side * 23}-21L{side * 29}-26M{side * 24}-16L{side * 31}-18");
            canvas.ShapeLine(lash, 3, Hex("4A2E7A"));
        }
        using (var smile = Svg("M-9 28Q0 35 9 28")) canvas.ShapeLine(smile, 3.5f, Hex("C86A94"));
        foreach (var (i, color) in mane.Take(4).Index())
            canvas.Limb($"M{-4 + i * 3}-54Q{-22 + i * 8}-{48 - i} {-24 + i * 11}-{30 - i * 2}", 11, color);
    }
}

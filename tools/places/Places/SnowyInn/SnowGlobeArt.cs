/*
 * Draws the stand, the frost and the glass of a snow globe at a fixed place in the picture. A
 * caller paints GlobeStand first, then what the globe holds, clipped to Opening, then GlobeFrost
 * if it is cold, and GlobeGlass last, since the brass collar hides the seam between glass and
 * stand. The four share one circle and one lower curve, so a change to one shape has to be carried
 * through the others.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A globe of glass as wide as the picture, on a wooden stand with a snowed-in step around it.</summary>
static class SnowGlobeArt
{
    /// <summary>
    /// The end points of the curve in Opening depend on these: (236, 1112) lies 304 beside and 374
    /// below the middle, and the root of 304² + 374² is 482. The points are written out there and
    /// in the collar, so changing a constant alone would tear the shapes apart.
    /// </summary>
    public const float X = 540, Y = 738, Radius = 482;

    static readonly SKColor Wood = Hex("A8526A"), Dark = Hex("3E2468");
    static readonly SKColor[] Brass = Colors("FFF3B4 FFC552 B8703A");

    /// <summary>What one sees through it: below, it sits in its stand.</summary>
    public static SKPath Opening => Svg($"M236 1112A{Radius} {Radius} 0 1 1 844 1112Q540 1206 236 1112Z");

    public static void GlobeStand(this SKCanvas canvas)
    {
        canvas.Oval(560, 1424, 520, 66, Dark.WithAlpha(150), blur: 22);
        // The wide step comes first, then the snow and a soft shadow on its top, and then the
        // narrower drum, which stands in that shadow and carries the glass.
        Drum(canvas, 1240, 462, 92, 96, Wood);
        canvas.Oval(X, 1236, 452, 84, Hex("B8B0EC"));
        canvas.Oval(X, 1230, 446, 80, Hex("E6DEFF"));
        canvas.Oval(X, 1246, 380, 66, Dark.WithAlpha(110), blur: 12);
        Drum(canvas, 1128, 330, 66, 92, Wood.Mix(Dark, 0.12f));
        for (var i = 0; i < 17; i++) // snow hangs over the step
        {
            // The angles go from 6 to 176, which is the front half of the rim, where the heaps may
            // hang before the step. The remainders by three and four vary angle, width and height
            // without a random source.
            var rim = OnCircle(0, 0, 1, i * 10.5f + 6 + i % 3 * 2);
            canvas.SnowHeap(X + rim.X * 452, 1254 + rim.Y * 86, 80 + i % 4 * 22, 20 + i % 3 * 6);
        }
        var plate = Around(X + 64, 1384, 106, 44);
        canvas.BoxShadow(plate, 14, 4, 4);
        canvas.Box(plate, 14, Brass);
        canvas.BoxLine(plate.Inset(7), 9, 2.5f, Brass[2]);
        foreach (var (x, size) in ((int, float)[])[(-30, 0.09f), (0, 0.14f), (30, 0.09f)])
        {
            using var heart = canvas.At(plate.MidX + x, plate.MidY, scale: size);
            canvas.Body(HeartChapelArt.Heart, Hex("E0506A"));
        }
    }

    /// <summary>(X, y) is the middle of its top.</summary>
    static void Drum(SKCanvas canvas, float y, float half, float depth, float height, SKColor color)
    {
        using var side = Svg($"M{X - half} {y}A{half} {depth} 0 0 0 {X + half} {y}L{X + half * 1.03f} {y + height}A{half * 1.03f} {depth} 0 0 1 {X - half * 1.03f} {y + height}Z");
        using var paint = new SKPaint { IsAntialias = true };
        // The light runs across the drum and makes it look round: dark at both edges, brightest at
        // 0.4. The side is 3 percent wider at the bottom, and the lighter top is drawn over its
        // upper edge.
        paint.Shader = SKShader.CreateLinearGradient(new(X - half, 0), new(X + half, 0),
            [color.Mix(Dark, 0.55f), color.Lighter(0.12f), color.Lighter(0.3f), color, color.Mix(Dark, 0.7f)], [0, 0.2f, 0.4f, 0.66f, 1], SKShaderTileMode.Clamp);
        canvas.DrawPath(side, paint);
        canvas.Oval(X, y, half, depth, color.Lighter(0.25f));
        // Two brass bands, 5 below the top and 8 above the bottom. Each is the front curve stroked
        // four times: a shadow 4 lower, dark brass, a brighter core of 0.6 of the width, and a
        // thin gleam moved up.
        foreach (var (down, width) in new[] { (5, 9), ((int)height - 8, 13) })
        {
            using var band = Svg($"M{X - half * 1.01f} {y + down}A{half * 1.01f} {depth} 0 0 0 {X + half * 1.01f} {y + down}");
            using (canvas.At(0, 4)) canvas.ShapeLine(band, width, Dark.WithAlpha(120));
            canvas.ShapeLine(band, width, Brass[2]);
            canvas.ShapeLine(band, width * 0.6f, Brass[1]);
            using (canvas.At(0, -width * 0.2f)) canvas.ShapeLine(band, width * 0.2f, Brass[0]);
        }
    }

    /// <summary>Ice has grown up from below, as on a window of a cold house.</summary>
    public static void GlobeFrost(this SKCanvas canvas)
    {
        var random = new Random(9);
        using var glass = Opening;
        using var inside = canvas.Inside(glass);
        // Forty ferns from -20 to 194.5 degrees, so the top of the glass stays free. They are
        // rooted 4 outside the circle, and the clip hides the roots.
        for (var turn = -20f; turn < 200; turn += 5.5f)
        {
            var root = OnCircle(X, Y, Radius + 4, turn);
            // The angle comes to turn + 90, give or take 24, and points the fern's own y axis at
            // the middle. At 90 degrees, the lowest point, that is a half turn, and the fern grows
            // upwards.
            using var fern = canvas.At(root.X, root.Y, turn - 90 + random.Next(-24, 24) + 180, random.Between(0.5f, 1.1f));
            canvas.Straight(0, 0, 0, 96, 3, White.WithAlpha(150));
            for (var twig = 10; twig < 92; twig += 12)
                foreach (var side in (int[])[-1, 1])
                    canvas.Straight(0, twig, side * (96 - twig) * 0.36f, twig + (96 - twig) * 0.3f, 2.4f, White.WithAlpha(130));
        }
    }

    /// <summary>The rim of its glass, and the window that mirrors itself there.</summary>
    public static void GlobeGlass(this SKCanvas canvas, SKColor sky)
    {
        using var glass = Opening;
        using (canvas.Inside(glass))
        {
            using var depth = new SKPaint();
            // The colour of the surroundings shows only near the rim: it is clear up to 0.8 of the
            // radius, about 386, and then thickens to alpha 210. DrawPaint has no outline of its
            // own and fills just what the clip lets through.
            depth.Shader = SKShader.CreateRadialGradient(new(X, Y), Radius, [sky.Clear(), sky.Clear(), sky.WithAlpha(90), sky.WithAlpha(210)], [0, 0.8f, 0.92f, 1], SKShaderTileMode.Clamp);
            canvas.DrawPaint(depth);
            canvas.OvalLine(X, Y, Radius - 6, Radius - 6, 5, White.WithAlpha(150));
            using var gleam = Svg("M112 700C116 540 200 400 330 322C350 330 352 346 336 358C236 440 180 560 166 704C158 726 120 724 112 700Z");
            canvas.Shape(gleam, White.WithAlpha(150), White.WithAlpha(36));
            canvas.Oval(132, 790, 17, 30, White.WithAlpha(110), blur: 2);
            using var back = Svg("M996 800Q970 960 880 1064");
            canvas.ShapeLine(back, 16, White.WithAlpha(110), blur: 4);
        }
        // The lower curve of Opening, written out again. It is drawn after the clip has ended,
        // because half of its width lies outside the glass.
        using var collar = Svg("M236 1112Q540 1206 844 1112");
        using (canvas.At(0, 7)) canvas.ShapeLine(collar, 22, Dark.WithAlpha(140), blur: 3);
        canvas.ShapeLine(collar, 20, Brass[2]);
        canvas.ShapeLine(collar, 13, Brass[1]);
        using (canvas.At(0, -4)) canvas.ShapeLine(collar, 4, Brass[0]);
    }
}

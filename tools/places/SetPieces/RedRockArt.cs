/*
 * Draws layered red rock: long cliffs, table mountains, standing rocks, boulders and a teacup. Two
 * ways lead to the layers, and both read the same colour table. RedCliff follows a rim from left
 * to right and hangs one slab per layer under each of its segments; Butte and StandingRock reach
 * it through Drum. Layered instead clips to a closed shape and paints curved bands into it. The
 * random numbers are seeded from the arguments, so equal arguments give an equal picture.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Red rock in layers, as a river leaves it.</summary>
static class RedRockArt
{
    /// <summary>How thick each layer is, from the top.</summary>
    static readonly (float Share, SKColor Color)[] Layers =
    [
        (0.07f, Hex("FFC08A")), (0.12f, Hex("FF8E5E")), (0.05f, Hex("FFD6A0")), (0.15f, Hex("F26A4C")), (0.06f, Hex("FFA272")),
        (0.13f, Hex("E2524A")), (0.04f, Hex("FFBE92")), (0.14f, Hex("D04450")), (0.07f, Hex("EE7E66")), (0.17f, Hex("B43A58")),
    ];

    /// <summary>A rim that juts out towards the eye and recedes again, along a line.</summary>
    public static SKPoint[] RockyRim(float left, float right, float jut, Func<float, float> line)
    {
        var random = new Random((int)(right + jut));
        List<SKPoint> rim = [];
        // Each pass sets a point on the line, then one further right that hangs lower, as y grows
        // downwards. With jut 10, and well before the right end, the second lies 9 to 36 to the
        // right and 3 to 9.5 down.
        for (var x = left; x < right;)
        {
            rim.Add(new(x, line(x)));
            x = MathF.Min(right - 2, x + jut * random.Between(0.9f, 3.6f));
            rim.Add(new(x, line(x) + jut * random.Between(0.3f, 0.95f)));
            x = MathF.Min(right, x + jut * random.Between(0.3f, 1.3f));
        }
        rim.Add(new(right, line(right)));
        // Each rounding doubles the points and keeps both ends in place: (0, 0), (4, 0), (4, 4)
        // becomes (0, 0), (1, 0), (3, 0), (4, 1), (4, 3), (4, 4).
        return Rounded(Rounded([.. rim]));
    }

    /// <summary>Cuts every corner off.</summary>
    static SKPoint[] Rounded(SKPoint[] line) =>
        [line[0], .. line.Zip(line.Skip(1), (from, to) => new[] { At(from, to, 0.25f), At(from, to, 0.75f) }).SelectMany(pair => pair), line[^1]];

    static SKPoint At(SKPoint from, SKPoint to, float share) => new(float.Lerp(from.X, to.X, share), float.Lerp(from.Y, to.Y, share));

    /// <summary>The wall under a rim: lit where it looks to the left, shaded where it looks to the right. Its foot drowns in the haze.</summary>
    public static void RedCliff(this SKCanvas canvas, SKPoint[] rim, float depth, SKColor haze, bool isStained = true)
    {
        // The distance from the rim to the top of the current layer. The shares in the table add
        // up to 1, so the wall ends at depth.
        var down = 0f;
        foreach (var (share, color) in Layers)
        {
            // The alpha of the haze is its strength. Opaque haze gets a share of 0.15 in the top
            // layer and about 0.86 in the last, which begins at 0.83 of the depth; transparent
            // haze leaves the rock bare.
            var (thickness, distance) = (share * depth, haze.Alpha / 255f * (0.15f + 0.85f * down / depth));
            foreach (var (from, to) in rim.Zip(rim.Skip(1)))
            {
                var slope = (to.Y - from.Y) / MathF.Max(1, to.X - from.X);
                // Where the rim drops to the right, light is mixed in: 0.15 at a slope of 0.5,
                // never above 0.3. Where it climbs, plum is: 0.35 at -0.5, never above 0.55. A
                // level piece takes the second branch with a share of 0.
                var tone = slope > 0
                    ? color.Mix(Hex("FFF0B0"), MathF.Min(0.3f, slope * 0.3f))
                    : color.Mix(Sunlight.Plum, MathF.Min(0.55f, -slope * 0.7f));
                // The extra unit reaches under the next layer, which is painted later and hides
                // it, so no gap opens between the two.
                Slab(canvas, from, to, down, thickness + 1, tone.Mix(haze.WithAlpha(255), distance));
            }
            down += thickness;
        }
        if (isStained) Stains(canvas, rim, depth);
    }

    /// <summary>Rain has run down here.</summary>
    static void Stains(SKCanvas canvas, SKPoint[] rim, float depth)
    {
        var random = new Random((int)depth);
        // Where is lazy, so its draws alternate with those in the loop body; collecting the spots
        // first would change the stains. Points near both ends get none.
        foreach (var spot in rim.Skip(4).SkipLast(5).Where(_ => random.Next(4) == 0))
        {
            var (half, length) = (depth * random.Between(0.02f, 0.07f), depth * random.Between(0.3f, 0.85f));
            var stain = new SKRect(spot.X - half, spot.Y + half, spot.X + half, spot.Y + length);
            canvas.Box(stain, half, Sunlight.Plum.Clear(), Sunlight.Plum.WithAlpha(80), Sunlight.Plum.Clear());
        }
    }

    static void Slab(SKCanvas canvas, SKPoint from, SKPoint to, float down, float thickness, SKColor color)
    {
        const float overlap = 0.6f; // or the sky would shine through the joints
        var (left, right) = (from.X - overlap, to.X + overlap);
        using var slab = Polygon(
            new(left, from.Y + down), new(right, to.Y + down), new(right, to.Y + down + thickness), new(left, from.Y + down + thickness));
        canvas.Shape(slab, color);
    }

    /// <summary>A table mountain on its skirt of scree: round like a drum, with a step on one side, and light on its top.</summary>
    public static void Butte(this SKCanvas canvas, float x, float foot, float width, float height, SKColor haze)
    {
        var (half, top, side) = (width * 0.29f, foot - height, (int)x % 80 == 0 ? -1 : 1);
        var box = new SKRect(x - width, top - 40, x + width, foot + 2);
        // The butte is built in a layer of its own, so that the haze at the end meets its pixels
        // alone and not the scenery behind.
        canvas.SaveLayer(box, null);
        using (canvas.At(x, foot))
        {
            canvas.Scale(width / 100, height / 100);
            canvas.Body("M-25-42H25Q36-10 72 1H-72Q-36-10-25-42Z", Hex("F08A62"));
            foreach (var (from, to) in new[] { (-22, -46), (-13, -24), (2, 4), (12, 26), (22, 50) }) // gullies
                canvas.Soft($"M{from}-34Q{from + (to - from) * 0.3f}-14 {to + 5} 2H{to - 4}Q{from + (to - from) * 0.2f}-14 {from}-34Z", Hex("C4566A", 110), 2);
        }
        // The step comes first because the main drum has to cover its inner part. On that side the
        // step reaches out to 1.16 of half, the main drum to 0.74.
        Drum(canvas, new(x + side * half * 0.42f, top + height * 0.3f), half * 0.74f, height * 0.42f);
        Drum(canvas, new(x - side * half * 0.12f, top), half * 0.86f, height * 0.7f);
        StandingArt.Over(canvas, box, Gradients.Down(top, foot, [haze.WithAlpha((byte)(haze.Alpha / 2)), haze]));
        canvas.Restore();
    }

    static void Drum(SKCanvas canvas, SKPoint middle, float half, float height, bool isStained = true)
    {
        // From 180 to 0 degrees the sine is positive, so rim is the front edge, running from left
        // to right as the slopes in RedCliff need it. The other list returns behind it from 0 to
        // -180 degrees and closes the top.
        SKPoint[] rim = [.. Enumerable.Range(0, 73).Select(i => RimAt(180 - i * 2.5f))], back = [.. Enumerable.Range(0, 37).Select(i => RimAt(-i * 5))];
        using (var body = Polygon([.. rim, new(middle.X + half * 1.1f, middle.Y + height * 1.2f), new(middle.X - half * 1.1f, middle.Y + height * 1.2f)]))
        using (canvas.Inside(body)) canvas.RedCliff(rim, height, SKColors.Transparent, isStained);
        using var top = Polygon([.. rim, .. back]);
        canvas.Shape(top, Hex("FFE6B4"), Hex("FFBE8C"));
        canvas.ShapeLine(top, 2.5f, Hex("FFF0CC"));

        SKPoint RimAt(float degrees)
        {
            var turn = degrees * MathF.PI / 180;
            // Whole waves, 5 and 13 to a turn, make the outline meet itself at 180 and -180
            // degrees. Together they reach 1.085 of half at most, which stays inside the 1.1 of
            // the body.
            var reach = half * (1 + 0.05f * MathF.Sin(turn * 5 + middle.X) + 0.035f * MathF.Sin(turn * 13));
            return new(middle.X + reach * MathF.Cos(turn), middle.Y + reach * 0.2f * MathF.Sin(turn));
        }
    }

    /// <summary>A piece that the wind has left of a cliff, on (0, 0): half as wide at its top, as high as given, no larger than its outline.</summary>
    public static void StandingRock(this SKCanvas canvas, string outline, float half, float height)
    {
        using var corners = Svg(outline);
        using var rounding = new SKPaint { Style = SKPaintStyle.StrokeAndFill, StrokeWidth = 6, StrokeJoin = SKStrokeJoin.Round };
        // Outline and stroke become one path, 3 units larger all round and with rounded corners.
        // All that follows is clipped to it.
        using var rock = rounding.GetFillPath(corners)!;
        using var clip = canvas.Inside(rock);
        Drum(canvas, new(0, -height), half, height, isStained: false);
        canvas.Box(new(-half * 1.2f, -height * 0.5f, half * 1.2f, 12), 0, Sunlight.Plum.WithAlpha(0), Sunlight.Plum.WithAlpha(80));
        canvas.Glow(-half * 0.5f, -height * 0.8f, MathF.Max(half * 1.8f, height * 1.1f), Hex("FFF3C0", 70), Hex("FFF3C0", 0), Sunlight.Plum.WithAlpha(170));
    }

    /// <summary>A loose rock with its layers, round from all sides.</summary>
    public static void RedBoulder(this SKCanvas canvas, string outline)
    {
        using var corners = Svg(outline);
        using var rounding = new SKPaint { Style = SKPaintStyle.StrokeAndFill, StrokeWidth = 16, StrokeJoin = SKStrokeJoin.Round };
        using var rock = rounding.GetFillPath(corners)!;
        canvas.Layered(rock);
    }

    static void Layered(this SKCanvas canvas, SKPath rock)
    {
        var box = rock.Bounds;
        using var clip = canvas.Inside(rock);
        var y = box.Top;
        foreach (var (share, color) in Layers)
        {
            var (sag, end) = (y + box.Height * 0.1f, y - box.Height * 0.03f);
            // Each layer is filled from its own upper edge to below the rock, and the next covers
            // all but a strip of it, so the table must run from top to bottom. In a rock 100 high
            // the second edge starts 7 below the first.
            using var layer = Svg($"M{box.Left} {y}Q{box.MidX} {sag} {box.Right} {end}V{box.Bottom + 20}H{box.Left}Z");
            canvas.Shape(layer, color);
            y += share * box.Height;
        }
        canvas.Glow(box.Left + box.Width * 0.3f, box.Top + box.Height * 0.2f, MathF.Max(box.Width, box.Height) * 1.1f,
            Hex("FFF3C0", 150), Hex("FFF3C0", 0), Sunlight.Plum.WithAlpha(170));
    }

    /// <summary>Wind and water have made a cup of it, with an arch for a handle, and the last rain fills it.</summary>
    public static void RockTeacup(this SKCanvas canvas, float x, float foot, float width)
    {
        using var place = canvas.At(x, foot, scale: width / 100);
        canvas.Oval(2, 0, 66, 7, Sunlight.Plum.WithAlpha(110), blur: 3);
        using (var saucer = Svg("M-68-6Q0 4 68-6L50 2Q0 9-50 2Z")) canvas.Layered(saucer);
        // The arch is only a line. Its stroke is turned into a closed shape, because Layered needs
        // an area to clip to; the cup is then painted over its ends.
        using (var arch = Svg("M40-62Q76-74 74-46Q70-24 36-22"))
        using (var stone = new SKPaint { Style = SKPaintStyle.Stroke, StrokeWidth = 13, StrokeCap = SKStrokeCap.Round })
        using (var handle = stone.GetFillPath(arch)!) canvas.Layered(handle);
        using (var cup = Svg("M-50-78Q-54-40-34-18Q-26-8-26-3H26Q26-8 34-18Q54-40 50-78Q0-66-50-78Z")) canvas.Layered(cup);
        canvas.Oval(0, -78, 50, 10, Hex("FFE2B0"));
        canvas.Oval(0, -77, 44, 7.5f, Hex("B8583C"));
        canvas.Oval(-8, -78, 26, 3, Hex("FFD8A0", 150), blur: 1);
    }
}

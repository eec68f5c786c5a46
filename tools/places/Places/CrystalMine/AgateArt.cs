/*
 * Draws cut agate as walls, as a lining of quartz and as steps. All three build their contours
 * with Outline, which depends only on its arguments, so a wall and a lining with the same seed and
 * measures fit each other. Each contour lies around the origin and is moved into place on the
 * canvas.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A stone that is a hall inside: ring lies in ring, each of another colour. Seed shapes its outline.</summary>
static class AgateArt
{
    static readonly SKColor Plum = Hex("2C1266");

    /// <summary>Cut upright: one looks through its rings into the hollow. The first ring is the outermost.</summary>
    public static void AgateWall(this SKCanvas canvas, float x, float y, float half, float high, int seed, params (float Size, SKColor Color)[] rings)
    {
        using var place = canvas.At(x, y);
        // Each ring is filled over the one before, so the sizes must go down; a larger ring that
        // came later would hide the earlier ones.
        foreach (var (size, color) in rings)
        {
            using var ring = Outline(half * size, high * size, seed, size);
            canvas.Shape(ring, color.Mix(Plum, 0.34f), color, color.Lighter(0.12f));
            canvas.ShapeLine(ring, 3, White.WithAlpha(70));
        }
    }

    /// <summary>Quartz that grows from the innermost ring towards the middle, wherever that is above the ground.</summary>
    /// <param name="hanging">Grows from the same ring, before the quartz.</param>
    public static void QuartzLining(this SKCanvas canvas, float x, float y, float half, float high, int seed, float size, Action<SKCanvas> hanging, params SKColor[] colors)
    {
        var random = new Random(seed);
        using var ring = Outline(half, high, seed, 1);
        using var way = new SKPathMeasure(ring);
        // Steps of 0.5 to 0.9 of the size are shorter than most crystals are large, so the lining
        // closes up.
        for (var at = 0f; at < way.Length; at += size * random.Between(0.5f, 0.9f))
        {
            var root = way.GetPosition(at);
            // With a high of 400, roots more than 220 below the middle are left out.
            if (root.Y > high * 0.55f) continue;
            // The angle points to the middle, and 90 is added because crystals grow upwards: a
            // root at the very top gets about 180 and hangs down.
            var inwards = MathF.Atan2(-root.Y, -root.X) * 180 / MathF.PI + 90 + random.Next(-10, 11);
            using var druse = canvas.At(x + root.X * 1.04f, y + root.Y * 1.04f, inwards);
            canvas.Crystals(0, 0, size * random.Between(0.7f, 1.5f), colors[random.Next(colors.Length)], colors[random.Next(colors.Length)], colors[0]);
        }
        using (canvas.At(x, y, scale: 1.06f))
        {
            // The clip stays where it was set, while the next two lines undo scale and shift, so
            // hanging draws in the coordinates of the caller.
            canvas.ClipPath(ring, antialias: true);
            canvas.Scale(1 / 1.06f);
            canvas.Translate(-x, -y);
            hanging(canvas);
        }
        using var rim = canvas.At(x, y, scale: 1.06f);
        // From wide to narrow, each line leaves 6 or 7 of the one before on both sides. The rim
        // hides the feet of the crystals.
        foreach (var (width, color) in new[] { (46, Hex("6A40B8")), (34, Hex("FFC8DC")), (22, Hex("C878D8")), (8, Hex("A8F0E4")) }) canvas.ShapeLine(ring, width, color);
    }

    /// <summary>Cut level, as a step: (x, y) is the middle of its top, and its rings show once more on the side.</summary>
    public static void AgateStep(this SKCanvas canvas, float x, float y, float half, float deep, float height, int seed, SKColor top, params SKColor[] layers)
    {
        using var place = canvas.At(x, y);
        using var outline = Outline(half, deep, seed, 1);
        using (canvas.At(10, height + 12)) canvas.ShapeLine(outline, 26, Plum.WithAlpha(150), blur: 16);
        // Three slices per layer, lowest first: with 4 layers, i = 11 lies at the full height and
        // is about 5 percent smaller.
        for (var i = layers.Length * 3 - 1; i >= 0; i--)
        {
            using var layer = canvas.At(0, height * (i + 1) / (layers.Length * 3));
            canvas.Scale(1 - 0.02f * i / layers.Length);
            using var paint = new SKPaint { IsAntialias = true };
            var color = layers[i / 3].Mix(Plum, i % 3 * 0.07f);
            paint.Shader = SKShader.CreateLinearGradient(new(-half, 0), new(half, 0),
                [color.Mix(Plum, 0.2f), color.Lighter(0.2f), color, color.Mix(Plum, 0.5f)], [0, 0.35f, 0.6f, 1], SKShaderTileMode.Clamp);
            canvas.DrawPath(outline, paint);
        }
        canvas.Shape(outline, top.Lighter(0.16f), top, top.Mix(Plum, 0.12f));
        using (canvas.Inside(outline))
            foreach (var (i, share) in new[] { 0.95f, 0.88f, 0.84f, 0.72f, 0.66f, 0.5f, 0.36f }.Index())
            {
                using var ring = Outline(half * share, deep * share, seed, share);
                canvas.ShapeLine(ring, i % 3 == 0 ? 9 : 4, layers[i % layers.Length].Lighter(0.3f).WithAlpha(90));
            }
        canvas.ShapeLine(outline, 5, White.WithAlpha(170));
    }

    static SKPath Outline(float half, float high, int seed, float size)
    {
        const int corners = 120;
        return Polygon([.. Enumerable.Range(0, corners).Select(i =>
        {
            var turn = i * MathF.Tau / corners;
            // Whole factors of turn close the contour without a jump. The waves add up to 0.094 at
            // most, so a half of 300 stays between about 272 and 328.
            var reach = 1 + 0.05f * MathF.Sin(2 * turn + seed) + 0.03f * MathF.Sin(5 * turn + seed * 2 + size) + 0.014f * MathF.Sin(11 * turn + seed * 3 - size * 2);
            return new SKPoint(half * reach * MathF.Cos(turn), high * reach * MathF.Sin(turn));
        })]);
    }
}

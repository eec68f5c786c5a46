using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A cave that the sea has washed out of layered rock, with a hole in its roof.</summary>
static class GrottoDomeArt
{
    static readonly SKColor[] Layers = Colors("5A2A66 7E3A70 A44C6C C8605E E27C56 F29A5C FBB668 FFCE7C FFE29A FFF0BC");

    /// <summary>All the rock around the hole. Its layers run around it, and grow darker with the distance to its light.</summary>
    public static void GrottoDome(this SKCanvas canvas, SKRect hole, SKPoint floor, float reach)
    {
        const int rings = 26;
        canvas.Backcloth(SceneFrame.Top, SceneFrame.Bottom, [Layers[0]]);
        for (var ring = rings; ring >= 0; ring--)
        {
            var away = ring / (float)rings;
            float x = float.Lerp(hole.MidX, floor.X, away), y = float.Lerp(hole.MidY, floor.Y, away);
            using var rim = Wavy(x, y, float.Lerp(hole.Width / 2, reach, away), float.Lerp(hole.Height / 2, reach * 1.4f, away), ring);
            var color = At(1 - away).Mix(ring % 3 == 0 ? Hex("FFF0B0") : Sunlight.Plum, ring % 3 == 0 ? 0.16f : 0.05f * (ring % 4));
            using (canvas.At(0, 9))
                foreach (var width in (int[])[30, 23, 16, 9, 3]) canvas.ShapeLine(rim, width, Sunlight.Plum.WithAlpha(17)); // many times faster than a blur
            canvas.Shape(rim, color.Lighter(0.12f), color, color.Mix(Hex("E0744E"), 0.3f));
            canvas.ShapeLine(rim, 3, Hex("FFF3C4", 100));
        }
    }

    static SKColor At(float light)
    {
        var place = Math.Clamp(light, 0, 0.999f) * (Layers.Length - 1);
        return Layers[(int)place].Mix(Layers[(int)place + 1], place % 1);
    }

    static SKPath Wavy(float x, float y, float halfWidth, float halfHeight, int seed)
    {
        var corners = Enumerable.Range(0, 120).Select(i =>
        {
            var turn = i * MathF.Tau / 120;
            var wave = 1 + 0.035f * MathF.Sin(turn * 3 + seed * 0.3f) + 0.022f * MathF.Sin(turn * 7 + seed * 0.9f) + 0.010f * MathF.Sin(turn * 13 + seed * 2);
            return new SKPoint(x + MathF.Cos(turn) * halfWidth * wave, y + MathF.Sin(turn) * halfHeight * wave);
        });
        return Polygon([.. corners]);
    }

    /// <summary>An opening in the rock, as thick as the rock is there, with a view through it.</summary>
    public static void GrottoWindow(this SKCanvas canvas, string outline, SKPoint depth, Action view)
    {
        using var opening = Svg(outline);
        canvas.ShapeLine(opening, 26, Hex("FFE9A8", 90), blur: 9);
        canvas.Shape(opening, Hex("FFE6A6"), Hex("F2A070"), Hex("A45A86"));
        using var outside = canvas.Inside(opening);
        using var further = Svg(outline);
        further.Transform(SKMatrix.CreateTranslation(depth.X, depth.Y));
        canvas.ShapeLine(further, 8, Hex("FFF6D0", 170));
        using var clip = canvas.Inside(further);
        view();
    }

    /// <summary>A piece of it that lies around, layer on layer; (x, y) is the middle of its foot.</summary>
    public static void GrottoBoulder(this SKCanvas canvas, float x, float y, float width, SKColor color)
    {
        const int layers = 7;
        var random = new Random((int)(x * 3 + y));
        var lean = random.Between(-0.1f, 0.1f) * width;
        canvas.Oval(x + width * 0.06f, y, width * 0.58f, width * 0.15f, Sunlight.Plum.WithAlpha(120), blur: width * 0.05f);
        for (var layer = 0; layer < layers; layer++)
        {
            var up = layer / (float)layers;
            var half = width * 0.5f * MathF.Sqrt(1 - up * up * 0.85f) * random.Between(0.93f, 1.02f);
            using var slab = Wavy(x + lean * up, y - width * (0.04f + 0.46f * up), half, half * 0.36f, (int)(x + layer));
            using (canvas.At(0, width * 0.075f)) canvas.Body(slab, color.Mix(Sunlight.Plum, 0.26f - 0.16f * up));
            canvas.Body(slab, color.Mix(Hex("FFE9A8"), 0.16f + 0.4f * up));
        }
    }
}

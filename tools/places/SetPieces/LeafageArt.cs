using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Trees, hedges and climbing plants, grown from round tufts of leaves.</summary>
static class LeafageArt
{
    /// <summary>The green of plants that nobody has cut for forty years.</summary>
    public static readonly SKColor Ivy = Hex("86A062");

    static readonly SKColor Sun = Hex("F6FF94"), Shade = Hex("1D3D78");

    /// <summary>Fills an oval with tufts of leaves: a dark coat below, then two lighter ones that lean towards the sun.</summary>
    public static void Leafage(this SKCanvas canvas, SKRect crown, float tuft, SKColor color)
    {
        var random = new Random((int)(crown.Left * 3 + crown.Top));
        var count = 5 + (int)(crown.Width * crown.Height / (tuft * tuft) * 0.7f);
        for (var coat = 0; coat < 3; coat++)
        {
            var lit = color.Mix(Shade, 0.34f - coat * 0.17f).Mix(Sun, coat * 0.13f);
            for (var i = count; i > 0; i--)
            {
                // spread as evenly as the seeds of a sunflower
                var spot = OnCircle(-0.09f * coat, -0.15f * coat, MathF.Sqrt(i / (float)count) * (1 - coat * 0.2f), i * 137.5f + coat * 50);
                float x = crown.MidX + spot.X * crown.Width / 2, y = crown.MidY + spot.Y * crown.Height / 2;
                var radius = tuft * random.Between(0.7f, 1.15f) * (1 - coat * 0.16f);
                canvas.Tuft(x, y, radius, lit.Mix(Shade, Math.Max(0, 0.12f * (spot.X + spot.Y + 1))), coat == 2 ? random : null);
            }
        }
    }

    /// <summary>A tree of three crowns; (x, y) is the foot of its trunk.</summary>
    /// <param name="tuft">In hundredths of its height: a near tree shows finer leaves.</param>
    public static void Tree(this SKCanvas canvas, float x, float y, float height, SKColor color, float tuft = 8, SKColor? grass = null)
    {
        canvas.GroundShadow(x, y, height * 0.2f);
        using var place = canvas.At(x, y, scale: height / 100);
        using var trunk = Svg("M-7 1Q-3-20-5-34L-20-52L-16-55L-2-42L3-62L8-60L6-40L22-52L24-48L8-28Q6-12 11 1Z");
        canvas.Shape(trunk, Colors("C9946C 8A5668"));
        for (var i = -2; i < 3; i++) canvas.GrassTuft(i * 4, 2.5f, 7, grass ?? color, new(i));
        canvas.Leafage(new(-2, -70, 42, -38), tuft, color.Mix(Shade, 0.1f));
        canvas.Leafage(new(-42, -74, 0, -42), tuft, color);
        canvas.Leafage(new(-27, -100, 27, -56), tuft * 1.1f, color);
    }

    /// <summary>They throw their shadows away from the light.</summary>
    public static void TreesInLight(this SKCanvas canvas, SKPoint light, SKColor leaves, SKColor shade, params (float X, float Y, float Height)[] trees)
    {
        foreach (var (x, y, height) in trees)
        {
            canvas.LongShadow(light, x, y, height * 0.2f, height, shade);
            canvas.Tree(x, y, height, leaves);
        }
    }

    /// <summary>A climbing plant along a line in SVG notation, from its root to its tip.</summary>
    public static void Climber(this SKCanvas canvas, string way, float leaf, SKColor color, params SKColor[] blossoms)
    {
        using var line = Svg(way);
        using var stem = new SKPathMeasure(line);
        using var blade = Svg("M0 4Q-62-8-54-52Q-34-54 0-100Q34-54 54-52Q62-8 0 4Z");
        canvas.ShapeLine(line, leaf * 0.2f, color.Mix(Sunlight.Plum, 0.5f));
        var random = new Random(way.Length);
        var count = (int)(stem.Length / leaf * 1.7f);
        for (var i = 0; i < count; i++)
        {
            stem.GetPositionAndTangent(stem.Length * i / count, out var spot, out var ahead);
            var turn = float.RadiansToDegrees(MathF.Atan2(ahead.Y, ahead.X)) + (i % 2 == 0 ? 10 : 170) + random.Next(-30, 30);
            var size = leaf * random.Between(0.9f, 1.5f) * (1 - 0.4f * i / count); // young leaves are small
            using (canvas.At(spot.X, spot.Y, turn, size / 100))
                canvas.Shape(blade, color.Mix(Sun, random.Between(0, 0.5f)), color.Mix(Shade, random.Between(0.05f, 0.45f)));
            if (blossoms.Length == 0 || random.Next(3) > 0) continue;
            var aside = random.Between(-0.6f, 0.6f) * leaf;
            canvas.Blossom(spot.X + aside, spot.Y, leaf * random.Between(0.26f, 0.48f), blossoms[i % blossoms.Length]);
        }
    }

    /// <summary>A ball of leaves; with a source of chance, some of them catch the light.</summary>
    public static void Tuft(this SKCanvas canvas, float x, float y, float radius, SKColor color, Random? random)
    {
        using (var paint = new SKPaint { IsAntialias = true })
        {
            paint.Shader = SKShader.CreateRadialGradient(
                new(x - radius * 0.4f, y - radius * 0.5f), radius * 1.6f,
                [color.Mix(Sun, 0.3f), color, color.Mix(Shade, 0.3f)], SKShaderTileMode.Clamp);
            canvas.DrawCircle(x, y, radius, paint);
        }
        for (var i = 0; i < 4 && random != null; i++)
        {
            var spot = OnCircle(x, y, radius * random.Between(0.3f, 0.95f), random.Next(160, 310));
            using var place = canvas.At(spot.X, spot.Y, random.Next(-50, 50));
            canvas.Oval(0, 0, radius * 0.2f, radius * 0.1f, color.Mix(Sun, 0.55f));
        }
    }

    public static float Between(this Random random, float from, float to) => float.Lerp(from, to, random.NextSingle());
}

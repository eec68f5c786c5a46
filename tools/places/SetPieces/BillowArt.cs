using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Clouds that one could walk on.</summary>
static class BillowArt
{
    /// <summary>Each lobe by its middle and radius, in shares of the cloud's width, from the farthest to the nearest.</summary>
    static readonly (float X, float Up, float Radius)[] Lobes =
        [(0.05f, 0.3f, 0.17f), (-0.2f, 0.19f, 0.15f), (0.27f, 0.15f, 0.14f), (-0.37f, 0.07f, 0.11f), (0.42f, 0.05f, 0.09f), (0.04f, 0.1f, 0.2f)];

    /// <summary>(x, foot) is where it dissolves. A negative width mirrors it, but not its light.</summary>
    public static void Billow(this SKCanvas canvas, float x, float foot, float width, SKColor lit, SKColor shaded)
    {
        var size = MathF.Abs(width);
        var box = new SKRect(x - size * 0.65f, foot - size * 0.6f, x + size * 0.65f, foot);
        using var soft = new SKPaint { ImageFilter = SKImageFilter.CreateBlur(1.5f, 1.5f) };
        canvas.SaveLayer(box, soft);
        var chance = new Random((int)(x + foot * 3 + width));
        foreach (var (side, up, radius) in Lobes)
            Lobe(canvas, x + side * width, foot - up * size, radius * size * chance.Between(0.9f, 1.15f), lit, shaded, chance);
        using var fade = new SKPaint { BlendMode = SKBlendMode.DstIn };
        fade.Shader = Gradients.Down(foot - size * 0.24f, foot, [White, White.WithAlpha(130), White.WithAlpha(30), White.Clear()]);
        canvas.DrawPaint(fade); // the blur has made room around the box
        canvas.Restore();
    }

    /// <summary>Several of them side by side, at about the same height.</summary>
    public static void CloudBank(this SKCanvas canvas, float foot, float width, string lit, string shaded, params int[] places)
    {
        foreach (var (i, x) in places.Index())
            canvas.Billow(x, foot + i * 17 % 30, width * (i % 2 == 0 ? 1 : -1.15f), Hex(lit), Hex(shaded));
    }

    /// <summary>Many tufts, lit as one ball.</summary>
    static void Lobe(SKCanvas canvas, float x, float y, float radius, SKColor lit, SKColor shaded, Random chance)
    {
        canvas.Ball(x, y, radius, lit, shaded);
        const int tufts = 26;
        for (var i = 0; i < tufts; i++)
        {
            // a golden angle spreads them evenly, from the rim to the middle
            var spot = OnCircle(0, 0, MathF.Sqrt(1 - i / (float)tufts) * 0.92f, i * 137.5f + chance.Next(30));
            var light = Math.Clamp(0.52f - spot.X * 0.3f - spot.Y * 0.62f, 0, 1);
            var color = shaded.Mix(lit, light);
            canvas.Ball(x + spot.X * radius, y + spot.Y * radius, radius * chance.Between(0.24f, 0.4f), color.Mix(lit, 0.35f), color);
        }
    }
}

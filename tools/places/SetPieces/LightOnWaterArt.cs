using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>What still water makes of all that shines, or stands, beside it.</summary>
static class LightOnWaterArt
{
    /// <summary>A lamp's light on the water, from (x, y) down to the player.</summary>
    public static void LampReflection(this SKCanvas canvas, float x, float y, SKColor color)
    {
        for (var i = 0; i < 15; i++)
        {
            var half = (34 - i) * (0.7f + 0.3f * MathF.Sin(i * 2.1f + x));
            canvas.Oval(x + 8 * MathF.Sin(i * 1.7f + x), y + i * 13, half, 4, color.WithAlpha((byte)(235 - i * 14)), blur: 1.5f);
        }
    }

    /// <summary>The road of glints that a low light lays on water or ice, from its narrow end to its wide one.</summary>
    /// <param name="half">Half its width at the wide end.</param>
    /// <param name="end">Its colour there; without one, it dies away.</param>
    public static void LightRoad(this SKCanvas canvas, float x, float from, float to, float half, SKColor light, SKColor? end = null, float glint = 1)
    {
        const int glints = 170;
        var chance = new Random((int)(x + half));
        for (var i = 0; i < glints; i++)
        {
            var way = i / (float)glints;
            var spread = half * (0.16f + 0.84f * way);
            var aside = (chance.NextSingle() + chance.NextSingle() - 1) * spread;
            float y = from + (to - from) * MathF.Pow(way, 1.6f), length = (8 + 60 * way) * chance.Between(0.5f, 1.2f);
            var color = light.Mix(end ?? light.WithAlpha((byte)(light.Alpha * 0.4f)), way);
            canvas.Oval(x + aside, y, glint * length, glint * (1.6f + 5 * way), color.WithAlpha((byte)(color.Alpha * (1 - 0.6f * MathF.Abs(aside) / spread))));
        }
    }

    /// <summary>Still water shows once more, upside down, what stands on its far shore, and fades down to the given depth.</summary>
    /// <param name="alpha">How much of it the water keeps.</param>
    /// <param name="height">How high it is there, measured by what it is a likeness of.</param>
    public static void Reflection(this SKCanvas canvas, float shore, byte alpha, Action<SKCanvas> draw, float depth = 900, float height = 0.8f)
    {
        using var water = canvas.Inside(new SKRect(0, shore, Stage.CanvasWidth, SceneFrame.Bottom));
        using var soft = new SKPaint { ImageFilter = SKImageFilter.CreateBlur(5, 2) };
        canvas.SaveLayer(soft);
        using (canvas.At(0, shore * (1 + height)))
        {
            canvas.Scale(1, -height);
            draw(canvas);
        }
        using var fade = Strokes.Fill(shore, shore + depth, White.WithAlpha(alpha), White.WithAlpha((byte)(alpha * 0.7f)), White.Clear());
        fade.BlendMode = SKBlendMode.DstIn;
        canvas.DrawPaint(fade);
        canvas.Restore();
    }
}

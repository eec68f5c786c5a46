using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class AuroraArt
{
    /// <summary>A curtain of northern light that hangs above its hem, a line in SVG notation; the colours run from its top down.</summary>
    public static void Aurora(this SKCanvas canvas, string hem, float height, SKColor[] colors)
    {
        using var line = Svg(hem);
        using var measure = new SKPathMeasure(line);
        using var light = new SKPaint { BlendMode = SKBlendMode.Screen, ImageFilter = SKImageFilter.CreateBlur(4, 0) };
        SKColor[] fading = [colors[0].Clear(), .. colors.Select((color, i) => color.WithAlpha((byte)(26 + 30 * i))), colors[^1].Clear()];
        canvas.SaveLayer(light);
        for (var walked = 0f; walked < measure.Length; walked += 6)
        {
            measure.GetPosition(walked, out var spot);
            var rise = height * (0.7f + 0.16f * MathF.Sin(walked / 61) + 0.14f * MathF.Sin(walked / 23 + 1));
            canvas.Box(new(spot.X - 11, spot.Y - rise, spot.X + 11, spot.Y + 26), 0, fading);
        }
        canvas.Restore();
    }
}

/*
 * Draws rainbows in two ways. Rainbow is a full ring made by one radial gradient, while
 * BlownRainbow lays seven bands along a path and lets them widen on the way.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class RainbowArt
{
    /// <summary>All around the middle; its outer edge is that far away. Both edges are soft.</summary>
    public static void Rainbow(this SKCanvas canvas, SKPoint middle, float radius)
    {
        const float inner = 0.84f;
        var colors = Colors("B48CFF 7FA0FF 6FE0E8 8CF08C FFF27A FFB45E FF6A6A").Select(color => color.WithAlpha(190)).ToArray();
        // Seven colours stand 0.02 apart from 0.86 to 0.98, and clear ones at 0.84 and 1 soften
        // both edges. With a radius of 500 the ring lies between 420 and 500. Colours and places
        // must stay equal in number.
        var places = Enumerable.Range(0, colors.Length).Select(i => float.Lerp(inner + 0.02f, 0.98f, i / (colors.Length - 1f)));
        using var paint = new SKPaint { IsAntialias = true };
        paint.Shader = SKShader.CreateRadialGradient(
            middle, radius, [colors[0].Clear(), .. colors, colors[^1].Clear()], [inner, .. places, 1], SKShaderTileMode.Clamp);
        canvas.DrawCircle(middle, radius, paint);
    }

    /// <summary>It leaves somewhere small and grows on its way; red lies on the left of who goes there.</summary>
    public static void BlownRainbow(this SKCanvas canvas, string way, float start, float end)
    {
        const int steps = 90;
        using var line = Svg(way);
        using var measure = new SKPathMeasure(line);
        var colors = Colors("FF6A7A FFA85A FFE66A 8CEB8C 6FDCEC 7FA0FF B48CFF");
        SKPoint Edge(int step, float share)
        {
            var along = step / (steps - 1f);
            measure.GetPositionAndTangent(along * measure.Length, out var spot, out var ahead);
            // Share 0 lies on the left and 1 on the right of the path, 0.5 on the path itself.
            var aside = (share - 0.5f) * float.Lerp(start, end, along);
            return new(spot.X - ahead.Y * aside, spot.Y + ahead.X * aside);
        }
        // Transparency and blur belong to the layer, so they act on the finished rainbow at
        // Restore. Set on each band, they would show the overlaps.
        using var soft = new SKPaint { Color = White.WithAlpha(215), ImageFilter = SKImageFilter.CreateBlur(2.5f, 2.5f) };
        canvas.SaveLayer(soft);
        foreach (var (i, color) in colors.Index())
        {
            // Each band runs 15% under the next one, which leaves no gap between them.
            var (from, to) = (i / (float)colors.Length, (i + 1.15f) / colors.Length);
            using var band = Polygon([.. Enumerable.Range(0, steps).Select(step => Edge(step, from)), .. Enumerable.Range(0, steps).Reverse().Select(step => Edge(step, to))]);
            using var paint = new SKPaint { IsAntialias = true, Color = color };
            canvas.DrawPath(band, paint);
        }
        canvas.Restore();
    }
}

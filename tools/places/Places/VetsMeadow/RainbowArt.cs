/*
 * Paints a rainbow as one circle filled with a radial gradient that is clear up to 0.84 of the
 * radius.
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
        // Seven colours sit at 0.86, 0.88 and so on to 0.98. The clear ends add a stop at 0.84 and
        // at 1, and stops and colours must stay equal in number.
        var places = Enumerable.Range(0, colors.Length).Select(i => float.Lerp(inner + 0.02f, 0.98f, i / (colors.Length - 1f)));
        using var paint = new SKPaint { IsAntialias = true };
        paint.Shader = SKShader.CreateRadialGradient(
            middle, radius, [colors[0].Clear(), .. colors, colors[^1].Clear()], [inner, .. places, 1], SKShaderTileMode.Clamp);
        canvas.DrawCircle(middle, radius, paint);
    }
}

/*
 * Paints light effects by combining a radial glow with outlines: the rays clip one, the spark lies
 * over one.
 */
using static Velmora.Game.Art.Outlines;

namespace Velmora.Game.Art;

/// <summary>Rays and sparks, as they look in a still moment.</summary>
static class LightArt
{
    public static void Rays(this SKCanvas canvas, float x, float y, float length, int count, SKColor color)
    {
        var step = 360f / count;
        using var builder = new SKPathBuilder();
        for (var i = 0; i < count; i++)
        {
            // With 12 rays the step is 30 degrees: the first has its middle at 9 and runs from 0.9
            // to 17.1.
            var middle = (i + 0.3f) * step;
            SKPoint[] ray = [new(x, y), OnCircle(x, y, length, middle - step * 0.27f), OnCircle(x, y, length, middle + step * 0.27f)];
            builder.AddPoly(ray, close: true);
        }
        using var rays = builder.Detach();
        // One glow seen through all rays gives them the same fading from the middle outwards.
        using var clip = canvas.Inside(rays);
        canvas.Glow(x, y, length, color, color.WithAlpha((byte)(color.Alpha / 2)), color.Clear());
    }

    /// <summary>A four-point spark with a soft light around it.</summary>
    public static void Spark(this SKCanvas canvas, float x, float y, float radius, SKColor color)
    {
        // Drawn before scaling, in the caller's units; its alpha of 150 replaces the colour's own.
        canvas.Glow(x, y, radius * 0.9f, color.WithAlpha(150));
        using var place = canvas.At(x, y, scale: radius / 100);
        using var star = Svg("M0-100Q9-9 100 0Q9 9 0 100Q-9 9-100 0Q-9-9 0-100Z");
        canvas.Shape(star, color);
    }
}

using static Velmora.Game.Outlines;
using static Velmora.Game.Palette;

namespace Velmora.Game;

/// <summary>Rays, sparks and confetti, as they look in a still moment.</summary>
static class LightArt
{
    public static void Rays(this SKCanvas canvas, float x, float y, float length, int count, SKColor color)
    {
        var step = 360f / count;
        using var builder = new SKPathBuilder();
        for (var i = 0; i < count; i++)
        {
            var middle = (i + 0.3f) * step;
            SKPoint[] ray = [new(x, y), OnCircle(x, y, length, middle - step * 0.27f), OnCircle(x, y, length, middle + step * 0.27f)];
            builder.AddPoly(ray, close: true);
        }
        using var rays = builder.Detach();
        using var clip = canvas.Inside(rays);
        canvas.Glow(x, y, length, color, color.WithAlpha((byte)(color.Alpha / 2)), color.Clear());
    }

    /// <summary>A four-point spark with a soft light around it.</summary>
    public static void Spark(this SKCanvas canvas, float x, float y, float radius, SKColor color)
    {
        canvas.Glow(x, y, radius * 0.9f, color.WithAlpha(150));
        using var place = canvas.At(x, y, scale: radius / 100);
        using var star = Svg("M0-100Q9-9 100 0Q9 9 0 100Q-9 9-100 0Q-9-9 0-100Z");
        canvas.Shape(star, color);
    }

    public static void Confetti(this SKCanvas canvas, int count, float height)
    {
        var colors = Colors("FF6FA8 FFD23E 57C8FF 8BE05A B583FF FFFFFF");
        var random = new Random(4);
        for (var i = 0; i < count; i++)
        {
            float x = random.NextSingle() * 1080, size = 10 + 16 * random.NextSingle();
            var y = MathF.Pow(random.NextSingle(), 1.35f) * height; // more of it near the top
            using var place = canvas.At(x, y, turn: random.Next(360));
            canvas.Scale(1, 0.35f + 0.65f * random.NextSingle()); // pieces turn in the air
            if (i % 3 == 0) canvas.Disc(0, 0, size / 2, colors[i % 6]);
            else canvas.Box(Around(0, 0, size * 1.5f, size * 0.8f), 3, colors[i % 6]);
        }
    }
}

/*
 * Paints a day or a night sky from back to front: first the backcloth, then the lights, then by
 * day the clouds, so that each step covers the one before. The scattered parts draw their numbers
 * from the caller's Random, so a given seed repeats the same sky, and an added or removed call
 * shifts whatever is drawn later from that generator.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Art;

/// <summary>Everything behind the farthest ridge.</summary>
static class SkyArt
{
    /// <summary>Colours are those of its top, its middle and its horizon.</summary>
    public static void DaySky(this SKCanvas canvas, float horizon, float sunY, SKColor[] colors, Random random)
    {
        // The gradient ends 400 below the horizon, so its last colour is not yet reached there:
        // with a horizon of 800 it runs to 1200, and the horizon lies two thirds down.
        canvas.Backcloth(0, horizon + 400, colors);
        Sun(canvas, 790, sunY);
        Clouds(canvas, White.Mix(colors[2], 0.25f).WithAlpha(225), horizon, random);
    }

    /// <summary>With its stars and a full moon.</summary>
    public static void NightSky(this SKCanvas canvas, float horizon, SKColor[] colors, Random random)
    {
        canvas.Backcloth(0, horizon + 400, colors);
        Stars(canvas, horizon, random);
        Moon(canvas, 820, 260);
    }

    /// <summary>Size is the cloud's width; its base is flat.</summary>
    public static void Cloud(this SKCanvas canvas, float x, float y, float size, SKColor color)
    {
        // The flat base below runs from -62 to 64, which is 126 units, so a size of 252 gives a
        // scale of 2.
        using var place = canvas.At(x, y, scale: size / 126);
        using var builder = new SKPathBuilder();
        builder.AddOval(Around(-42, 0, 50, 30));
        builder.AddOval(Around(-12, -12, 52, 46));
        builder.AddOval(Around(22, -5, 46, 36));
        builder.AddOval(Around(48, 4, 34, 20));
        builder.AddRoundRect(new(-62, -2, 64, 15), 8, 8);
        using var cloud = builder.Detach();
        canvas.Shape(cloud, color, color.Mix(Hex("A9C8F0", color.Alpha), 0.38f));
    }

    static void Stars(SKCanvas canvas, float horizon, Random random)
    {
        for (var i = 0; i < 90; i++)
        {
            var light = White.WithAlpha((byte)random.Next(90, 240));
            // Next throws on a negative bound, so the horizon must not lie above 0.
            canvas.Disc(random.Next(1080), random.Next((int)horizon), 1.5f + 3 * random.NextSingle(), light);
        }
    }

    static void Moon(SKCanvas canvas, float x, float y)
    {
        canvas.Glow(x, y, 230, Hex("FFF8D0", 150));
        canvas.Thing("full-moon", x, y, 190);
    }

    static void Sun(SKCanvas canvas, float x, float y)
    {
        canvas.Glow(x, y, 700, Hex("FFFDE8", 130), Hex("FFF3B0", 40), Hex("FFF3B0", 0));
        canvas.Glow(x, y, 130, Hex("FFFDE8"), Hex("FFF3B0", 230), Hex("FFE9A0", 0));
    }

    static void Clouds(SKCanvas canvas, SKColor color, float horizon, Random random)
    {
        (float X, float Share, float Size)[] clouds = [(210, 0.46f, 370), (985, 0.62f, 330), (540, 0.33f, 260)];
        // With a horizon of 1000 the clouds sit at heights 460, 620 and 330, and only their x
        // varies.
        foreach (var (x, share, size) in clouds)
            canvas.Cloud(x + random.Next(-80, 80), horizon * share, size, color);
    }
}

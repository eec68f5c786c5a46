using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Art;

/// <summary>Everything behind the farthest ridge.</summary>
static class SkyArt
{
    public static void DrawSky(this SKCanvas canvas, SceneFamily family, float horizon, Random random)
    {
        canvas.Backcloth(0, horizon + 400, family.Sky);
        if (family.Air.HasFlag(SceneAir.Stars)) Stars(canvas, horizon, random);
        if (family.Air.HasFlag(SceneAir.Moon)) Moon(canvas, 820, 260);
        if (family.Air.HasFlag(SceneAir.Sun)) Sun(canvas, 790, 220);
        if (family.Air.HasFlag(SceneAir.LowSun)) Sun(canvas, 790, horizon - 150);
        if (family.Air.HasFlag(SceneAir.Clouds)) Clouds(canvas, family, horizon, random);
        if (family.Air.HasFlag(SceneAir.CloudBanks)) CloudBanks(canvas, horizon);
        if (family.Air.HasFlag(SceneAir.Underwater)) LightAndBubbles(canvas, horizon, random);
    }

    /// <summary>Size is the cloud's width; its base is flat.</summary>
    public static void Cloud(this SKCanvas canvas, float x, float y, float size, SKColor color)
    {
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

    static void Clouds(SKCanvas canvas, SceneFamily family, float horizon, Random random)
    {
        var color = White.Mix(family.Sky[2], 0.25f).WithAlpha(225);
        (float X, float Share, float Size)[] clouds = [(210, 0.46f, 370), (985, 0.62f, 330), (540, 0.33f, 260)];
        foreach (var (x, share, size) in clouds)
            canvas.Cloud(x + random.Next(-80, 80), horizon * share, size, color);
    }

    static void CloudBanks(SKCanvas canvas, float horizon)
    {
        canvas.Cloud(120, horizon - 40, 530, White.WithAlpha(240));
        canvas.Cloud(860, horizon - 10, 650, White.WithAlpha(240));
        canvas.Cloud(480, horizon + 20, 600, White.WithAlpha(240));
    }

    static void LightAndBubbles(SKCanvas canvas, float horizon, Random random)
    {
        canvas.Rays(540, SceneFrame.Top - 160, 1900, 14, Hex("BFFFF8", 80));
        for (var i = 0; i < 40; i++)
        {
            float x = random.Next(1080), y = random.Next((int)horizon + 500), size = 6 + random.Next(26);
            canvas.OvalLine(x, y, size, size, 3, White.WithAlpha(150));
            canvas.Disc(x - size * 0.35f, y - size * 0.35f, size * 0.2f, White.WithAlpha(200));
        }
    }
}

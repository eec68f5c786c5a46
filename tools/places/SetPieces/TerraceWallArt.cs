using Velmora.Game.Dig;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Where a town on a hill ends one level and begins the next.</summary>
static class TerraceWallArt
{
    /// <summary>A slope below 0 makes it climb to the right; then it is the right end that stays in place.</summary>
    public static void TerraceWall(this SKCanvas canvas, SKRect box, float slope, SKColor stone, SKColor coping)
    {
        using var place = canvas.At(0, -slope * (slope < 0 ? box.Right : box.Left));
        canvas.Skew(0, slope);
        canvas.BoxGlow(new(box.Left + 20, box.Bottom, box.Right - 20, box.Bottom + 10), 5, 9, Shadow.WithAlpha(150));
        canvas.Box(box, 8, stone.Mix(Shadow, 0.5f));
        var random = new Random((int)box.Top);
        for (var y = box.Top + 11; y < box.Bottom - 8; y += 19)
            for (var x = box.Left + random.Next(14); x < box.Right - 20; x += 45)
                canvas.Box(new(x, y, MathF.Min(x + 42, box.Right), y + 16), 6,
                    stone.Mix(coping, random.Between(0.1f, 0.4f)), stone.Mix(Shadow, 0.35f));
        canvas.Box(new(box.Left - 6, box.Top - 10, box.Right + 6, box.Top + 9), 8, coping.Mix(Hex("FFE8B8"), 0.65f), coping);
    }

    /// <summary>A round lamp on a pillar.</summary>
    public static void GlobePost(this SKCanvas canvas, float x, float y, float height, SKColor stone)
    {
        using var place = canvas.At(x, y, scale: height / 100);
        canvas.Oval(4, 0, 34, 9, Shadow.WithAlpha(150), blur: 5);
        canvas.Box(new(-22, -52, 22, 4), 7, stone.Lighter(0.5f), stone, stone.Mix(Shadow, 0.4f));
        canvas.Box(new(-29, -60, 29, -46), 6, stone.Lighter(0.65f), stone);
        canvas.Glow(0, -78, 92, Hex("FFE098", 210), Hex("FFB060", 60), Hex("FFB060", 0));
        canvas.Ball(0, -78, 24, Hex("FFFDE4"), Hex("FFB23E"));
    }
}

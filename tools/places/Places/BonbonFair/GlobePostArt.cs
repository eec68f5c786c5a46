/*
 * Draws a lamp whose foot stands on (x, y), in a space where 100 units equal the asked height,
 * from shadow to ball, so that each later part covers the one before.
 */
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class GlobePostArt
{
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

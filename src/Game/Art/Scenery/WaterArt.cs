/*
 * Strews short white strokes over an area, from a fixed seed so that redrawing does not move them.
 */
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Art;

static class WaterArt
{
    public static void Glitter(SKCanvas canvas, SKRect area, int count)
    {
        var random = new Random(3);
        for (var i = 0; i < count; i++)
        {
            float x = area.Left + area.Width * random.NextSingle(), y = area.Top + area.Height * random.NextSingle();
            // Strokes are 24 to 84 long and may reach past the area's sides.
            var half = 12 + 30 * random.NextSingle();
            canvas.Straight(x - half, y, x + half, y, 3.6f, White.WithAlpha((byte)random.Next(90, 200)));
        }
    }
}

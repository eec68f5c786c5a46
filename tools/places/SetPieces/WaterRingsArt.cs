/*
 * Draws three flat rings on water with a cluster of four bubbles above them. WaterRings is the way
 * in: it derives all sizes but the line widths from halfWidth, then calls Bubbles, which paints
 * over the rings.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class WaterRingsArt
{
    public static void WaterRings(this SKCanvas canvas, float x, float y, float halfWidth)
    {
        // The rings fade as they widen: alpha 175, 130, 85, with the outermost at 0.9 of
        // halfWidth.
        for (var i = 1; i <= 3; i++)
            canvas.OvalLine(x, y - 8, halfWidth * 0.3f * i, halfWidth * 0.085f * i, 4, White.WithAlpha((byte)(220 - i * 45)));
        canvas.Bubbles(x, y - halfWidth * 0.3f, halfWidth * 0.7f);
    }

    static void Bubbles(this SKCanvas canvas, float x, float y, float size)
    {
        (float X, float Y, float Size)[] bubbles = [(-0.2f, 0.2f, 0.15f), (0.12f, 0, 0.2f), (-0.06f, -0.28f, 0.11f), (0.3f, -0.26f, 0.08f)];
        foreach (var bubble in bubbles)
        {
            float bubbleX = x + bubble.X * size, bubbleY = y + bubble.Y * size, radius = bubble.Size * size;
            canvas.Glow(bubbleX, bubbleY, radius, White.WithAlpha(30), White.WithAlpha(110));
            canvas.OvalLine(bubbleX, bubbleY, radius, radius, 3, White.WithAlpha(200));
            canvas.Disc(bubbleX - radius * 0.35f, bubbleY - radius * 0.35f, radius * 0.2f, White.WithAlpha(230));
        }
    }
}

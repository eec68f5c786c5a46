/*
 * Paints a body of water with its bank, and the rings and bubbles over something that went under.
 * Water strokes, fills and then clips one path made from the outline; WaterRings works on its own
 * around a given point and hands the bubbles to its helper.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class PondArt
{
    /// <summary>A pond or river with a sandy bank. The outline is in SVG notation.</summary>
    public static void Water(this SKCanvas canvas, string outline, SceneFamily family)
    {
        using var water = Svg(outline);
        // Strokes lie half inside the outline, and the fill covers that half. Outside remain 13
        // units of earth, the inner 7 of them under sand.
        canvas.ShapeLine(water, 26, family.Ground[1].Mix(Hex("5E3A22"), 0.35f));
        canvas.ShapeLine(water, 14, Hex("F3DDA8"));
        canvas.Shape(water, family.Water.Lighter(0.42f), family.Water, family.Water.Mix(Hex("12508E"), 0.45f));

        using var clip = canvas.Inside(water);
        // The clip stays in place while the line moves down by 8, so the shadow falls into the
        // water below the upper bank.
        using (canvas.At(0, 8)) canvas.ShapeLine(water, 22, Hex("0D3E78", 80), blur: 8); // the bank's shadow
        WaterArt.Glitter(canvas, water.Bounds, 34);
    }

    public static void WaterRings(this SKCanvas canvas, float x, float y, float halfWidth)
    {
        // For a half width of 100 the rings are 30, 60 and 90 wide to each side, with alpha
        // falling from 175 to 130 and 85.
        for (var i = 1; i <= 3; i++)
            canvas.OvalLine(x, y - 8, halfWidth * 0.3f * i, halfWidth * 0.085f * i, 4, White.WithAlpha((byte)(220 - i * 45)));
        canvas.Bubbles(x, y - halfWidth * 0.3f, halfWidth * 0.7f);
    }

    /// <summary>
    /// Places and radii are shares of size: at size 70 the largest bubble has a radius of 14.
    /// </summary>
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

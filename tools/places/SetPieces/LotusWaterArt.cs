/*
 * Paints a lamp's broken reflection and a floating lotus leaf on still water, each by its own
 * extension method, with no state shared between them.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>What floats and shines on still water.</summary>
static class LotusWaterArt
{
    /// <summary>A lamp's light on the water, from (x, y) down to the player.</summary>
    public static void LampReflection(this SKCanvas canvas, float x, float y, SKColor color)
    {
        for (var i = 0; i < 15; i++)
        {
            // The half-width shrinks from 34 towards 20 while the sine cuts it to between 0.4 and
            // 1 of that. Because x shifts the wave, lamps side by side ripple differently. Alpha
            // falls from 235 to 39, so the cast to a byte can't wrap.
            var half = (34 - i) * (0.7f + 0.3f * MathF.Sin(i * 2.1f + x));
            canvas.Oval(x + 8 * MathF.Sin(i * 1.7f + x), y + i * 13, half, 4, color.WithAlpha((byte)(235 - i * 14)), blur: 1.5f);
        }
    }

    public static void LotusLeaf(this SKCanvas canvas, float x, float y, float width, SKColor color)
    {
        using var place = canvas.At(x, y, scale: width / 100);
        using var leaf = Svg("M0 0L34-17Q58-6 50 8Q34 24 0 23Q-46 22-52 2Q-48-20 0-22Q12-22 22-20Z");
        using var veins = Svg("M0 0L-40-6M0 0L-30 14M0 0L2 20M0 0L34 12M0 0L-14-18");
        canvas.Oval(4, 8, 52, 22, Shadow.WithAlpha(90), blur: 4);
        canvas.RoundedShape(leaf, 4, color.Lighter(0.4f), color, color.Mix(Shadow, 0.3f));
        canvas.ShapeLine(veins, 2, White.WithAlpha(90));
    }
}

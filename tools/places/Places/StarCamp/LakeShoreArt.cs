/*
 * Paints a clump of twenty stems, laid out for a height of 100 and scaled to the one asked for.
 * Bulrushes chooses foot, tip and tone, and hands every fifth stem to Bulrush, which adds a head
 * tilted with the stem's lean.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Where still water meets the land.</summary>
static class LakeShoreArt
{
    /// <summary>Bulrushes in the water; (x, y) is the middle of their foot.</summary>
    public static void Bulrushes(this SKCanvas canvas, float x, float y, float height, SKColor color)
    {
        using var place = canvas.At(x, y, scale: height / 100);
        canvas.Oval(0, 2, 34, 7, Shadow.WithAlpha(110), blur: 3);
        // The seed is x, so a clump looks the same at each drawing; one more call to random would
        // change the stems after it.
        var random = new Random((int)x);
        for (var i = 0; i < 20; i++)
        {
            float foot = random.Next(-24, 25), tall = random.Next(50, 104), tip = foot * 1.9f + random.Next(-8, 9);
            var tone = color.Mix(Hex("C8FFC0"), 0.35f * random.NextSingle());
            // The feet step down from -3 to 3.65, so later stems stand in front.
            using var stem = canvas.At(0, i * 0.35f - 3);
            canvas.OvalLine(foot, 0, 5, 1.4f, 0.5f, White.WithAlpha(50));
            if (i % 5 == 0) Bulrush(canvas, foot, tip, tall, tone);
            else canvas.Body($"M{foot - 2} 0Q{foot} {-tall * 0.6f} {tip} {-tall}Q{foot + 5} {-tall * 0.5f} {foot + 3} 0Z", tone);
        }
    }

    static void Bulrush(SKCanvas canvas, float foot, float tip, float tall, SKColor stem)
    {
        canvas.Straight(foot, 0, tip, -tall, 1.4f, stem);
        using var head = canvas.At(tip, -tall, turn: (tip - foot) * 0.5f);
        canvas.Rod(0, 0, 0, 12, 5, Hex("9A5A50"));
    }
}

/*
 * Draws a bonbon in a space where its whole width is 200 units: the two paper fans first, then the
 * sweet over their inner ends, the stripes clipped to it, and shade and gloss last.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class SugarWrapArt
{
    /// <summary>A bonbon in its paper, both ends twisted; (x, y) is its middle, width goes from end to end.</summary>
    public static void WrappedBonbon(this SKCanvas canvas, float x, float y, float width, float turn, SKColor paper, SKColor stripe)
    {
        using var place = canvas.At(x, y, turn, width / 200);
        foreach (var side in new[] { -1, 1 })
        {
            using var end = canvas.At(0, 0);
            // One right-hand fan serves both ends: a scale of -1 mirrors it, and the guard above
            // undoes that before the next side.
            canvas.Scale(side, 1);
            using var fan = Svg("M44 0L84-44Q92-36 91-26Q102-22 98-11Q108 0 98 11Q102 22 91 26Q92 36 84 44Z");
            canvas.RoundedShape(fan, 5, paper.Lighter(0.35f), paper, paper.Mix(Sunlight.Plum, 0.4f));
            foreach (var pleat in new[] { -24, 0, 24 }) canvas.Straight(58, pleat * 0.2f, 90, pleat, 3, Sunlight.Plum.WithAlpha(80));
        }
        using var sweet = Svg("M-58 0Q-54-46 0-47Q54-46 58 0Q54 46 0 47Q-54 46-58 0Z");
        canvas.Shape(sweet, paper);
        using var clip = canvas.Inside(sweet);
        // Gives four bands, at -70, -32, 6 and 44; they reach beyond the sweet, and the clip trims
        // them.
        for (var left = -70; left < 70; left += 38)
        {
            using var band = Svg($"M{left}-60Q{left + 34} 0 {left + 6} 60H{left + 24}Q{left + 54} 0 {left + 18}-60Z");
            canvas.Shape(band, stripe);
        }
        canvas.Shape(sweet, White.WithAlpha(110), White.Clear(), Sunlight.Plum.WithAlpha(150));
        canvas.Oval(-20, -28, 20, 7, White.WithAlpha(210), blur: 3);
    }
}

/*
 * Draws a moon at any phase, and craters that can also be put on other ground. The dark disc comes
 * first, then the lit shape, which also clips the craters so that none shows on the dark part.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class MoonArt
{
    static readonly SKColor Night = Hex("1C0C58");

    /// <summary>A moon with craters. Phase is the lit share: negative where it wanes.</summary>
    public static void Moon(this SKCanvas canvas, float x, float y, float radius, float phase, SKColor color)
    {
        canvas.Glow(x, y, radius * 2.4f, color.WithAlpha((byte)(50 + 110 * MathF.Abs(phase))), color.WithAlpha(40), color.Clear());
        using var place = canvas.At(x, y, 18, radius / 100);
        canvas.Disc(0, 0, 100, Night.WithAlpha(70));
        // A negative phase mirrors the light to the left. At phase 0 the width collapses and
        // nothing is lit.
        canvas.Scale(MathF.Sign(phase), 1);
        // The inner edge is half an ellipse: 0.25 and 0.75 both give a bulge of 50, but the sweep
        // flag bends it into the lit side or away from it.
        var (bulge, isMoreThanHalf) = (MathF.Abs(2 * MathF.Abs(phase) - 1) * 100, MathF.Abs(phase) > 0.5f);
        using var lit = Svg($"M0-100A100 100 0 0 1 0 100A{bulge} 100 0 0 {(isMoreThanHalf ? 1 : 0)} 0-100Z");
        canvas.Shape(lit, color.Lighter(0.6f), color.Lighter(0.2f), color);
        using var clip = canvas.Inside(lit);
        foreach (var (aside, down, size) in new[] { (34, -40, 22), (-30, 10, 28), (44, 36, 18), (0, 62, 14), (-52, -40, 13), (70, -4, 10) })
            canvas.Crater(aside, down, size, size * 0.9f, color);
    }

    public static void Crater(this SKCanvas canvas, float x, float y, float half, float high, SKColor ground)
    {
        // This pale oval peeps out below the dark one as a sunlit rim.
        canvas.Oval(x + half * 0.05f, y + high * 0.14f, half, high, ground.Lighter(0.5f));
        canvas.Oval(x, y, half, high, ground.Mix(Night, 0.32f));
        canvas.Oval(x + half * 0.08f, y + high * 0.16f, half * 0.86f, high * 0.8f, ground.Mix(Night, 0.14f));
    }
}

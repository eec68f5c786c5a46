/*
 * Draws a fountain of three stacked cups, either running or dry. The running one is built from the
 * bottom up, with each curtain of water drawn before the cup it falls from, so the cup hides where
 * the water begins. The dry one has its middle cup tilted and its smallest on the ground, and gets
 * no water or notes.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Three cups, one above the other: each runs over into the next, and the water sings.</summary>
static class TeaCupFountainArt
{
    static readonly SKColor Indigo = Hex("4866B4"), Jade = Hex("8CE0D4");

    /// <summary>(x, y) is the middle of its foot; 212 wide and 270 high.</summary>
    public static void TeaCupFountain(this SKCanvas canvas, float x, float y, bool isDry)
    {
        using var place = canvas.At(x, y, scale: 1.18f);
        using var faded = canvas.Weathered(isDry);
        canvas.Oval(4, 2, 62, 13, Hex("1E4A70", 140), blur: 6);
        // The wider ring is fainter: 62 gives an alpha of 156 and 86 gives 108. The cast to a byte
        // needs half widths from 13 to 140.
        if (!isDry) foreach (var half in (int[])[62, 86]) canvas.OvalLine(0, 4, half, half * 0.17f, 3, White.WithAlpha((byte)(280 - half * 2)));
        Cup(canvas, 0, 0, 88, 64, isDry);
        if (isDry)
        {
            Cup(canvas, -8, -52, 54, 44, isDry, turn: -9);
            Cup(canvas, 62, -2, 32, 30, isDry, turn: 76); // it fell
            canvas.Cobweb(44, -84, 46);
            return;
        }
        // The top is the lip of the cup above: -52 - 46 = -98. Falling 40, the water ends at -58,
        // a little under the bottom cup's lip at -64. Whoever moves or resizes a cup has to change
        // its curtain as well.
        Curtain(canvas, -98, 52, 40);
        Cup(canvas, 0, -52, 54, 46, isDry);
        Curtain(canvas, -126, 30, 32);
        Cup(canvas, 0, -92, 31, 34, isDry);
        Jet(canvas);
        foreach (var (i, (side, up, size)) in new[] { (-50, 168, 32), (52, 178, 34) }.Index()) canvas.JazzNote(side, -up, size, i + 1, Hex("FFD060"));
    }

    static void Cup(SKCanvas canvas, float x, float foot, float half, float height, bool isDry, float turn = 0)
    {
        using var place = canvas.At(x, foot, turn);
        var lip = half * 0.2f;
        // Invariant, because a decimal comma would split one number into two: 50.76 written as
        // 50,76 is read as two coordinates.
        using var cup = Svg(FormattableString.Invariant(
            $"M{-half} {-height}C{-half * 0.94f} {-height * 0.4f} {-half * 0.6f} {-height * 0.16f} {-half * 0.36f} {-height * 0.12f}L{-half * 0.4f} 0Q0 {lip * 0.6f} {half * 0.4f} 0L{half * 0.36f} {-height * 0.12f}C{half * 0.6f} {-height * 0.16f} {half * 0.94f} {-height * 0.4f} {half} {-height}Z"));
        canvas.Body(cup, Hex("F4F0F4"));
        using (canvas.Inside(cup))
            foreach (var (down, width) in ((float, float)[])[(0.62f, 0.13f), (0.3f, 0.06f)])
            {
                using var band = Svg(FormattableString.Invariant($"M{-half} {-height * down - lip * 0.2f}Q0 {-height * down + lip * 1.5f} {half} {-height * down - lip * 0.2f}"));
                canvas.ShapeLine(band, height * width, Indigo);
            }
        canvas.Oval(0, -height, half, lip, Hex("FFFCF0"));
        canvas.Oval(0, -height + 1, half * 0.9f, lip * 0.78f, isDry ? Hex("54406A") : Jade);
        if (!isDry) canvas.OvalLine(0, -height, half, lip, 2.5f, Hex("FFD060"));
    }

    /// <summary>Water that falls from the lip of one cup into the next.</summary>
    static void Curtain(SKCanvas canvas, float top, float half, float fall)
    {
        for (var i = -3; i <= 3; i++)
        {
            // The sine crowds the threads towards the sides, as on a round rim: for a half width
            // of 52 they start at 0, 25, 44 and 52.
            float from = half * MathF.Sin(i * 0.5f), to = from * 1.2f;
            using var water = Svg(FormattableString.Invariant($"M{from} {top}Q{to} {top} {to} {top + fall}"));
            canvas.ShapeLine(water, 8, White.WithAlpha(120));
        }
    }

    static void Jet(SKCanvas canvas)
    {
        foreach (var (reach, up) in ((int, int)[])[(-44, 44), (44, 44), (-26, 66), (26, 66), (-9, 80), (9, 80)])
        {
            // All jets leave the top cup's lip at -126; one that reaches 44 comes down at about
            // -95, one that reaches 9 at about -120.
            using var water = Svg(FormattableString.Invariant($"M0-126C{reach * 0.2f} {-126 - up * 1.3f} {reach} {-126 - up} {reach} {-126 + Math.Abs(reach) * 0.7f}"));
            canvas.ShapeLine(water, 8, Hex("C8F4FA", 130), blur: 1.5f);
            canvas.ShapeLine(water, 4, White.WithAlpha(240));
        }
    }
}

/*
 * Paints the fig's roots straight into picture coordinates, from above the upper edge at y = -250
 * down to each foot. Roots are drawn in table order, so a later one covers an earlier one where
 * they cross.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class StranglerFigArt
{
    static readonly SKColor Bark = Hex("C48C78"), Plum = Hex("5A2048");

    /// <summary>
    /// An old fig at the right edge of a picture, root by root: where each leaves the trunk, where it ends, and how thick it is.
    /// </summary>
    static readonly (int Top, int Foot, int Y, int Width)[] Roots =
    [
        (1090, 1150, 900, 90), (990, 838, 838, 34), (1060, 1120, 960, 80), (1000, 890, 902, 44), (1070, 1070, 1010, 70), (1006, 930, 956, 50),
        (1040, 1010, 1010, 66),
    ];

    public static void StranglerFig(this SKCanvas canvas)
    {
        foreach (var (top, foot, y, width) in Roots)
        {
            // The bend varies by root without a random source: top 1090 gives 7630 % 90 = 70, so
            // its knee is at 630.
            float knee = 560 + top * 7 % 90, middle = (top + foot) / 2f, left = top - width / 2f, right = top + width / 2f;
            using var root = Svg(
                $"M{left}-250Q{left - 12} {knee / 2} {left} {knee}Q{left - 6} {y - 110} {middle - width * 0.2f} {y - 60}T{foot} {y}" +
                $"Q{middle + width / 2} {y - 20} {right - 8} {y - 120}T{right} {knee}V-250Z");
            canvas.ShapeLine(root, 12, Plum.WithAlpha(90), blur: 6);
            canvas.Body(root, Bark.Mix(Plum, 0.04f * (y % 5)), slant: 0);
            // The furrows are rough curves of their own; this clip keeps them on the root. It ends
            // with each turn of the loop.
            using var inside = canvas.Inside(root);
            for (var line = 1; line < 4; line++)
            {
                var x = left + width * 0.25f * line;
                using var furrow = Svg($"M{x}-250Q{x - 14} {knee / 2} {x} {knee}T{(x + foot) / 2} {y - 60}");
                canvas.ShapeLine(furrow, 4, line == 1 ? Hex("FFE0B0", 170) : Plum.WithAlpha(50), blur: 1);
            }
        }
    }
}

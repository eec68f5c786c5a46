/*
 * Draws the rope, then places mittens along it at even shares of the way, each in its own turned
 * and mirrored coordinates.
 */
using Velmora.Game.Merge;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class MittenStringArt
{
    static readonly SKColor[] Wool = Colors("F2503C FFC23E 2EB8B0 FF7AA8 2E8CE8");

    /// <summary>Bunting for the cold: mittens on a rope, which hangs low by its sag.</summary>
    public static void MittenString(this SKCanvas canvas, SKPoint from, SKPoint to, float sag)
    {
        canvas.Rope(from, to, sag);
        // A span of 300 gives 4 parts and so 3 mittens, none at the ends; below 128 there are
        // none.
        var count = (int)(SKPoint.Distance(from, to) / 64);
        for (var i = 1; i < count; i++)
        {
            var share = i / (float)count;
            // The parabola is 0 at both ends and the full sag in the middle; a quarter of the way
            // along it is 0.75 of it.
            var (x, y) = (float.Lerp(from.X, to.X, share), float.Lerp(from.Y, to.Y, share) + sag * 4 * share * (1 - share));
            using var place = canvas.At(x, y, turn: i % 2 * 16 - 8);
            canvas.Scale(i % 2 * 2 - 1, 1); // a left one and a right one
            var wool = Wool[i % Wool.Length];
            canvas.Outline("M-15 10H15L17 40Q30 26 34 36T16 62Q10 74-4 72Q-20 70-19 48Z", wool.Lighter(0.3f), wool, wool.Mix(Shadow, 0.2f));
            canvas.Box(Around(0, 6, 38, 15), 7, Colors("FFFFFF F0DCE4"));
        }
    }
}

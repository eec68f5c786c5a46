/*
 * Draws a cloth carp around its mouth at the origin, so that a limp one swings down from the point
 * where it is tied.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class CarpStreamerArt
{
    /// <summary>A carp of cloth, tied at its mouth; about 106 long at size 1. Without wind it hangs.</summary>
    public static void ClothCarp(this SKCanvas canvas, float x, float y, float size, SKColor color, bool isLimp)
    {
        using var place = canvas.At(x, y, isLimp ? 80 : -5, size);
        // This follows the turn, so it shortens the carp along its own length and narrows its
        // girth.
        if (isLimp) canvas.Scale(0.8f, 0.6f);
        using var cloth = Svg("M0-15Q34-30 66-13Q84-6 104-22Q96-2 106 18Q86 8 66 11Q32 26 0 13Z");
        canvas.Body("M30-20Q44-36 62-30Q58-20 60-12Z", color.Mix(ShrineBuildings.Plum, 0.2f));
        canvas.Body(cloth, color);
        using (canvas.Inside(cloth))
        {
            // Seven columns of three scales, odd columns 5 lower: i = 4 is column 1, row 1, at 41,
            // 4.
            for (var i = 0; i < 21; i++) canvas.OvalLine(32 + i / 3 * 9, -12 + i % 3 * 11 + i / 3 % 2 * 5, 7, 7, 1.6f, White.WithAlpha(120));
            canvas.Box(new(0, -30, 26, 30), 0, color.Lighter(0.3f));
            canvas.Oval(26, 0, 4, 24, Hex("FFF6EC"));
        }
        canvas.Disc(14, -6, 6.5f, White);
        canvas.Disc(15, -6, 3.6f, Ink);
        canvas.Oval(0, -1, 3.5f, 14, Hex("FFF6EC"));
    }
}

/*
 * Draws a rosette from back to front, in a space scaled so that its given radius is 100 units: two
 * tails, a blurred shadow, a ring of pleats, then the pale disc with the star.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class PrizeRosetteArt
{
    /// <summary>A pleated ribbon with a star and two tails, for whoever is the best at something.</summary>
    public static void PrizeRosette(this SKCanvas canvas, float x, float y, float radius, SKColor color)
    {
        using var place = canvas.At(x, y, scale: radius / 100);
        foreach (var turn in (int[])[18, -16])
            using (canvas.At(0, 40, turn)) canvas.Body("M-34 0H34V176L0 146L-34 176Z", color.Mix(Shadow, 0.12f));
        canvas.Oval(8, 14, 100, 100, Shadow.WithAlpha(110), blur: 12);
        for (var turn = 0; turn < 360; turn += 30)
        {
            // Twelve balls of 30 stand 30 degrees apart on a circle of 76, so neighbours are about
            // 39 units from each other and overlap.
            var pleat = OnCircle(0, 0, 76, turn);
            canvas.Ball(pleat.X, pleat.Y, 30, color.Lighter(0.4f), color.Mix(Shadow, 0.25f));
        }
        canvas.Disc(0, 0, 66, Hex("FFFDF0"), Hex("FFE2A8"));
        using var star = Star(0, 2, 40, 0.5f);
        canvas.RoundedShape(star, 10, Hex("FFC63C"), Hex("F0882C"));
    }
}

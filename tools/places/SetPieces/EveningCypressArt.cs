/*
 * Builds a cypress from 46 overlapping tufts, from the foot upwards, in a space where the tree is
 * 100 high.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class EveningCypressArt
{
    static readonly SKColor Needles = Hex("2F8A78"), Gold = Hex("FFE08A");

    /// <summary>A slender tree like a flame, gilded by a low sun on its left; (x, y) is its foot.</summary>
    public static void EveningCypress(this SKCanvas canvas, float x, float y, float height, SKColor haze)
    {
        canvas.GroundShadow(x, y, height * 0.1f);
        using var place = canvas.At(x, y, scale: height / 100);
        canvas.Box(new(-2, -8, 2, 1), 1, Hex("8A5668"));
        // Seeded by its place, so a tree looks the same whenever it is drawn again at the same x.
        var random = new Random((int)x);
        for (var i = 0; i < 46; i++)
        {
            var rise = i / 46f;
            // Half the breadth at this height: 6.5 at the foot, 11 at a rise of about 0.29, 1.4 at
            // the top.
            var half = 11 * MathF.Pow(MathF.Sin(MathF.PI * MathF.Pow(0.06f + 0.92f * rise, 0.62f)), 0.8f);
            var side = random.Between(-0.75f, 0.75f);
            using var tuft = canvas.At(side * half, -5 - rise * 84, side * 16);
            using var flame = Svg("M0-13Q7-2 4 6Q0 10-4 6Q-7-2 0-13Z");
            var tone = Needles.Mix(Sunlight.Plum, 0.3f + side * 0.45f).Mix(Gold, Math.Max(0, -side * 0.75f));
            // The haze's alpha is its share in the mix, so the tufts themselves stay opaque.
            canvas.Shape(flame, tone.Lighter(0.1f).Mix(haze.WithAlpha(255), haze.Alpha / 255f), tone.Mix(haze.WithAlpha(255), haze.Alpha / 255f));
        }
    }
}

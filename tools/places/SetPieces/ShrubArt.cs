/*
 * Draws a leafy shrub with flowers and a tuft of windblown grass, each over a soft shadow. Both
 * scatter their parts with the caller's random source, so a seeded one repeats the same plant. An
 * added or reordered draw changes everything that follows it, including whatever the caller draws
 * from it next.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>What grows where nobody planted it.</summary>
static class ShrubArt
{
    /// <summary>A round shrub, leaf by leaf, with a ready-made flower here and there.</summary>
    public static void Shrub(this SKCanvas canvas, float x, float y, float width, SKColor lit, SKColor shaded, string flower, Random chance, int flowers = 6)
    {
        const int rings = 6;
        canvas.Oval(x + width * 0.06f, y, width * 0.56f, width * 0.09f, Shadow.WithAlpha(110), blur: 12);
        using var place = canvas.At(x, y - width * 0.24f, scale: width / 200);
        canvas.Disc(0, 4, 74, shaded, shaded.Mix(Shadow, 0.4f));
        using var leaf = Svg("M0 8Q-17-12 0-42Q17-12 0 8Z");
        // The outer ring comes first, so the leaves nearer the middle lie on top.
        for (var ring = rings; ring > 0; ring--)
        {
            // Whole-number division sets the gap: 90 / 6 + 8 = 23 degrees outside, 98 degrees in
            // the innermost ring, which gets four leaves.
            for (var turn = chance.Next(20); turn < 360; turn += 90 / ring + 8)
            {
                var spot = OnCircle(0, 0, ring * 14 + chance.Next(8), turn);
                // Higher values mean more shade, so leaves darken downwards and, more weakly, to
                // the right.
                var shade = Math.Clamp(0.28f + (spot.X * 0.35f + spot.Y) / 150 + 0.28f * chance.NextSingle(), 0, 1);
                using var grown = canvas.At(spot.X, spot.Y * 0.84f, turn + 90 + chance.Next(-26, 26), 0.7f + 0.3f * chance.NextSingle());
                canvas.Shape(leaf, lit.Mix(shaded, shade), lit.Mix(shaded, Math.Min(1, shade + 0.35f)));
            }
        }
        for (var i = 0; i < flowers; i++)
        {
            var spot = OnCircle(0, -8, chance.Next(30, 78), i * 360f / flowers + chance.Next(40));
            canvas.Thing(flower, spot.X, spot.Y * 0.8f, chance.Next(26, 40), chance.Next(-40, 40), shadow: 2);
        }
    }

    /// <summary>Marram grass, combed by the wind from the sea.</summary>
    public static void Tussock(this SKCanvas canvas, float x, float y, float size, Random chance)
    {
        canvas.Oval(x + size * 0.1f, y, size * 0.5f, size * 0.1f, Shadow.WithAlpha(80), blur: 6);
        using var place = canvas.At(x, y, scale: size / 100);
        for (var i = 0; i < 26; i++)
        {
            int foot = chance.Next(-30, 30), lean = chance.Next(-70, 100), tall = chance.Next(50, 110);
            // The blade bends mostly near its tip: a lean of 100 moves the middle by 25 and the
            // tip by 80.
            var (bend, tip) = (foot + lean / 4, foot + lean * 4 / 5);
            using var blade = Svg($"M{foot} 0Q{bend} {-tall * 4 / 5} {tip} {-tall}Q{bend + 6} {-tall * 3 / 5} {foot + 6} 0Z");
            canvas.Shape(blade, Hex("E2E58A").Mix(Hex("9CCB6A"), chance.NextSingle()), Hex("5E9E5E"));
        }
    }
}

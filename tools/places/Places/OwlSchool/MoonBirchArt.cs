/*
 * Paints a birch in three layers that share one Random: 50 dark twigs, the trunk with its marks,
 * then 70 bright twigs in front. Twigs draws no branch, only leaves strung along a curve that the
 * eye completes.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class MoonBirchArt
{
    /// <summary>A slender tree with white bark and hanging twigs; (x, y) is its foot.</summary>
    public static void MoonBirch(this SKCanvas canvas, float x, float y, float height, SKColor leaf)
    {
        // Seeded by the place, so a tree looks the same at each redraw; another order of the
        // random calls below would change its shape.
        var random = new Random((int)(x + y));
        using var place = canvas.At(x, y, scale: height / 1000);
        canvas.Oval(24, 0, 90, 14, Shadow.WithAlpha(120), blur: 8);
        Twigs(canvas, leaf.Mix(Hex("7A3C8C"), 0.7f), 50, random);
        using var trunk = Svg("M-46 10Q-26-30-24-110Q-22-500-4-960H6Q20-500 26-110Q30-30 50 10Q0 24-46 10Z");
        canvas.Body(trunk, Hex("E4DCF4"), slant: 0.1f);
        using (canvas.Inside(trunk))
            for (var i = 0; i < 34; i++)
            {
                float markY = -20 - i * 27 + random.Next(14), side = random.Next(-26, 27), half = random.Next(6, 20);
                canvas.Oval(side, markY, half, 3.5f + half * 0.16f, Hex("4A3468", 210));
            }
        Twigs(canvas, leaf, 70, random);
    }

    static void Twigs(SKCanvas canvas, SKColor leaf, int count, Random random)
    {
        for (var i = 0; i < count; i++)
        {
            var rise = random.NextSingle();
            // Twigs get shorter towards the top: they reach up to 241 aside at rise 0, but only 73
            // near rise 1.
            float top = -430 - 540 * rise, reach = (random.NextSingle() * 2 - 1) * 230 * MathF.Sqrt(1.1f - rise), fall = random.Next(110, 260);
            var tone = leaf.Mix(Hex("D8487C"), 0.45f * random.NextSingle());
            for (var share = 0.1f; share < 1; share += 0.055f)
            {
                // The square makes the twig rise a little, then hang: with a fall of 200 it is 3
                // above its start at share 0.1 and 181 below it at 0.98.
                var (leafX, leafY) = (reach * MathF.Sqrt(share) + random.Next(-8, 9), top - 50 * share + fall * share * share * 1.2f);
                using var blade = canvas.At(leafX, leafY, random.Next(-50, 51));
                canvas.Oval(0, 0, 5.5f, 10, tone.Lighter(0.4f * random.NextSingle()));
            }
        }
    }
}

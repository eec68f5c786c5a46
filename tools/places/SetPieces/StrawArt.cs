/*
 * Draws things of straw on a Skia canvas: a dome of stacked coils and a heap of hay. Each method
 * first moves the canvas to its place, then draws around (0, 0) with up as negative y. The random
 * numbers are seeded from an argument, so the same call gives the same picture, and one more draw
 * from the generator, or another order of draws, shifts the pattern.
 */
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class StrawArt
{
    static readonly SKColor Plum = Hex("6A2C4A");

    /// <summary>
    /// Coils of straw, one on top of the other: a beehive, or a round roof. (x, y) is the middle of its lower edge.
    /// </summary>
    public static void StrawDome(this SKCanvas canvas, float x, float y, float halfWidth, float height, int coils, SKColor straw)
    {
        using var place = canvas.At(x, y);
        var chance = new Random(coils);
        var thickness = height / coils * 1.35f;
        using var lit = Strokes.Line(thickness, White);
        lit.Shader = SKShader.CreateLinearGradient(
            new(-halfWidth, -height), new(halfWidth, 0),
            [straw.Mix(Hex("FFF6C8"), 0.75f), straw, straw.Mix(Plum, 0.52f)], SKShaderTileMode.Clamp);
        for (var i = 0; i < coils; i++)
        {
            // Runs from 0 at the lowest coil to 1 at the highest, so there must be at least two
            // coils: one alone would make this 0 / 0.
            var share = i / (coils - 1f);
            var half = MathF.Max(4, halfWidth * MathF.Pow(1 - share * share, 0.56f) - thickness / 2);
            using var middle = canvas.At(0, -thickness / 2 - (height - thickness) * share);
            using var coil = Outlines.Svg($"M{-half} 0Q0 {half * 0.34f} {half} 0");
            using (canvas.At(0, thickness * 0.2f)) canvas.ShapeLine(coil, thickness, Plum.WithAlpha(100), blur: 2);
            canvas.DrawPath(coil, lit);
            for (var stalk = -half; stalk < half; stalk += 6)
            {
                // A quadratic curve passes halfway to its control point, which lies 0.34 of half
                // down. This parabola is therefore the coil's own middle line: 0.17 of half deep
                // at stalk 0, and 0 at both ends.
                var sag = half * 0.17f * (1 - stalk * stalk / (half * half));
                float reach = thickness * chance.Next(15, 42) / 100f, lean = stalk / halfWidth * 7;
                var shade = chance.Next(2) == 0 ? Hex("FFF3B8", 90) : straw.Mix(Plum, 0.5f).WithAlpha(80);
                canvas.Straight(stalk - lean, sag - reach, stalk + lean, sag + reach, 2.2f, shade);
            }
        }
    }

    /// <summary>A loose heap of hay.</summary>
    /// <param name="fineness">The larger the heap, the finer its stalks are beside it.</param>
    public static void Hay(this SKCanvas canvas, float x, float y, float width, float fineness = 1)
    {
        using var place = canvas.At(x, y, scale: width / 100);
        canvas.Oval(4, 0, 54, 8, Shadow.WithAlpha(90), blur: 4);
        using var heap = Outlines.Svg("M-50 2Q-46-20-28-28Q-14-50 4-44Q26-46 32-26Q48-20 50 2Q0 10-50 2Z");
        canvas.Shape(heap, Colors("FFE99A F2C05A C07C40"));
        var chance = new Random((int)x);
        // Fineness 2 halves the length and thickness of a stalk, so it takes four times as many,
        // 520 instead of 130, to cover the heap.
        for (var i = 0; i < 130 * fineness * fineness; i++)
        {
            var stalkX = chance.Next(-48, 49);
            var stalkY = 3 - chance.NextSingle() * 46 * MathF.Sqrt(1 - stalkX * stalkX / 2500f);
            using var stalk = canvas.At(stalkX, stalkY, stalkX * 1.3f + 90 + chance.Next(-30, 30));
            canvas.Straight(-4 / fineness, 0, 5 / fineness, 0, 1.3f / fineness, i % 3 == 0 ? Hex("A8622C", 110) : Hex("FFF2B0", 190));
        }
    }
}

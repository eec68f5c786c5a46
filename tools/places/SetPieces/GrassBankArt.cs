using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>The tall grass before whoever looks, low in the middle and high at the sides, and what blooms in it.</summary>
static class GrassBankArt
{
    /// <summary>From its edge down to the lower end of the picture, blade by blade.</summary>
    /// <param name="middle">Where its edge is in the middle of the picture.</param>
    /// <param name="rise">How much higher it is at both sides.</param>
    public static void GrassBank(this SKCanvas canvas, float middle, float rise, float blade, SKColor lit, SKColor deep)
    {
        var chance = new Random((int)middle);
        using var bank = Polygon(
            [new(-80, SceneFrame.Bottom + 80), .. Enumerable.Range(-4, 62).Select(i => new SKPoint(i * 20, BankAt(i * 20, middle, rise))), new(1160, SceneFrame.Bottom + 80)]);
        using (var ground = Strokes.Fill(middle - rise, middle + blade * 4, lit.Mix(deep, 0.35f), deep)) canvas.DrawPath(bank, ground);
        for (var row = 0; middle - rise + row * blade * 0.6f < SceneFrame.Bottom; row++)
        {
            var depth = MathF.Min(row * 0.14f, 0.7f);
            for (var x = -30f; x < 1110; x += blade * chance.Between(0.1f, 0.22f))
            {
                var y = BankAt(x, middle, rise) + row * blade * 0.6f + blade * chance.Between(0.3f, 0.6f);
                float height = blade * chance.Between(0.6f, 1.25f), lean = height * chance.Between(-0.32f, 0.32f), half = blade * 0.055f;
                using var leaf = Svg(FormattableString.Invariant(
                    $"M{x - half} {y}Q{x + lean * 0.1f - half} {y - height * 0.6f} {x + lean} {y - height}Q{x + lean * 0.3f + half} {y - height * 0.5f} {x + half} {y}Z"));
                var tip = lit.Mix(deep, depth + chance.Between(0, 0.3f));
                canvas.Shape(leaf, tip, tip.Mix(deep, 0.35f), deep.Clear());
            }
        }
    }

    /// <summary>Where the flowers of some clumps stand, in each from the farthest to the nearest; size is the radius of a head.</summary>
    public static IEnumerable<(float X, float Y, float Size)> Clumps(params (float X, float Y, float Size, int Count)[] clumps)
    {
        foreach (var (x, y, size, count) in clumps)
        {
            var chance = new Random((int)(x + y));
            var flowers = Enumerable.Range(0, count)
                .Select(i => OnCircle(0, 0, size * 1.25f * MathF.Sqrt(i + 0.3f), i * 137.5f + x))
                .Select(spot => (x + spot.X * 1.15f, y + spot.Y * 0.75f, size * chance.Between(0.7f, 1.1f)));
            foreach (var flower in flowers.OrderBy(flower => flower.Item2)) yield return flower;
        }
    }

    public static void Daisies(this SKCanvas canvas, SKColor[] petals, params (float X, float Y, float Size, int Count)[] clumps)
    {
        foreach (var (i, (x, y, size)) in Clumps(clumps).Index()) canvas.OxeyeDaisy(x, y, size, petals[i % petals.Length], x % 40 - 20);
    }

    /// <summary>The edge of the bank.</summary>
    public static float BankAt(float x, float middle, float rise) =>
        middle - rise * MathF.Pow(MathF.Abs(x - 540) / 540, 2.4f) + 12 * MathF.Sin(x / 90 + middle);

    /// <summary>A daisy's head, seen a little from above; its stalk leads down into the grass.</summary>
    static void OxeyeDaisy(this SKCanvas canvas, float x, float y, float radius, SKColor petals, float turn = 0, float stalk = 3)
    {
        using (var stem = Svg(FormattableString.Invariant($"M{x} {y}Q{x + radius * 0.2f} {y + radius * stalk / 2} {x - radius * turn * 0.02f} {y + radius * stalk}")))
            canvas.ShapeLine(stem, radius * 0.13f, Hex("3E9A50"));
        using var place = canvas.At(x, y, turn, radius / 100);
        canvas.Scale(1, 0.86f);
        canvas.Oval(6, 18, 92, 92, Hex("1C6A58", 90), blur: 10);
        using var petal = Svg("M-7-20C-20-44-19-86-8-98Q-3-92 0-99Q4-92 9-97C19-84 20-44 7-20Z");
        foreach (var (start, length, shade) in new[] { (13, 1f, 0.24f), (0, 0.92f, 0.06f) })
        {
            for (var i = 0; i < 14; i++)
            {
                using var grown = canvas.At(0, 0, start + i * 360 / 14f, length);
                canvas.Shape(petal, petals, petals.Mix(Hex("8C7AD8"), shade), petals.Mix(Hex("8C7AD8"), shade + 0.16f));
            }
        }
        canvas.Oval(3, 6, 34, 32, Hex("8A4A2C", 110), blur: 4);
        canvas.Ball(0, 0, 31, Hex("FFE468"), Hex("EE8E1E"));
        for (var i = 1; i < 34; i++)
        {
            var pollen = OnCircle(0, 0, 4.8f * MathF.Sqrt(i), i * 137.5f);
            canvas.Disc(pollen.X, pollen.Y, 2.3f, Hex("FFF3A8", 190));
        }
    }
}

/*
 * Draws a leaning palm outwards from its crown. BowingPalm moves the origin there and paints the
 * trunk, the fronds one after another, and last three nuts, so what comes later covers what came
 * before. Frond bends a rib out of the crown and walks along it from tip to crown, handing Leaf a
 * root, a direction and a length. Its chance is seeded from the frond's direction, so the palm
 * looks the same on each call.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A coconut palm so close that one sees each leaf give way to its own weight.</summary>
static class BowingPalmArt
{
    static readonly SKColor Sunny = Hex("C8EC6A"), Green = Hex("3CB46C"), Deep = Hex("0E6468"), Bark = Hex("C89070");

    /// <param name="crown">Where its fronds start. The trunk leans away to the right.</param>
    public static void BowingPalm(this SKCanvas canvas, SKPoint crown, float height, float frond)
    {
        using var place = canvas.At(crown.X, crown.Y);
        using var trunk = Svg($"M0 0Q10 {height * 0.4f} {height * 0.16f} {height}");
        canvas.Rod(trunk, frond * 0.12f, Bark);
        // Painted in this order: the two of full length, 206 and 168, come last and lie over the
        // others.
        foreach (var (turn, reach) in ((int, float)[])[(306, 0.8f), (92, 0.5f), (272, 0.86f), (114, 0.62f), (236, 0.94f), (138, 0.8f), (206, 1), (168, 1)]) Frond(canvas, turn, frond * reach);
        foreach (var (x, y) in ((float, float)[])[(-0.1f, 0.1f), (0.08f, 0.12f), (-0.01f, 0.18f)])
            canvas.Ball(x * frond, y * frond, frond * 0.085f, Hex("F0B47C"), Hex("8A4450"));
    }

    /// <summary>It leaves the crown in this direction, rises, and hangs over.</summary>
    static void Frond(SKCanvas canvas, float turn, float length)
    {
        const int leaves = 30;
        SKPoint way = OnCircle(0, 0, length, turn);
        using var rib = Svg($"M0 0Q{way.X * 0.6f} {way.Y * 0.6f - length * 0.14f} {way.X * 0.94f} {way.Y * 0.8f + length * 0.34f}");
        using var measure = new SKPathMeasure(rib);
        var chance = new Random((int)turn);
        foreach (var side in (int[])[way.X < 0 ? 1 : -1, way.X < 0 ? -1 : 1]) // the lit side lies on top
            for (var i = leaves; i >= 2; i--)
            {
                var along = i / (float)leaves;
                measure.GetPositionAndTangent(measure.Length * along, out var spot, out var ahead);
                // The sine makes leaves longest a little before the middle of the rib: at 0.45
                // along it is about 1, at the tip only 0.25.
                var reach = length * 0.36f * MathF.Sin(MathF.PI * (0.16f + 0.76f * along)) * chance.Between(0.88f, 1.08f);
                var spread = (62 - 34 * along) * MathF.PI / 180 * side;
                SKPoint aside = new(ahead.X * MathF.Cos(spread) - ahead.Y * MathF.Sin(spread), ahead.X * MathF.Sin(spread) + ahead.Y * MathF.Cos(spread));
                // With y growing downwards, a positive side turns a leaf on a rightward rib down
                // and on a leftward rib up, so the sign of the product tells which leaves hang
                // below.
                Leaf(canvas, spot, aside, reach, length * 0.03f, side * ahead.X > 0);
            }
        canvas.ShapeLine(rib, length * 0.018f, Sunny.Lighter(0.2f));
    }

    static void Leaf(SKCanvas canvas, SKPoint root, SKPoint way, float reach, float half, bool isBelow)
    {
        // The extra 0.4 of reach pulls the tip down while the bend stays on the straight line, so
        // the leaf droops at its end.
        SKPoint tip = new(root.X + way.X * reach * 0.86f, root.Y + way.Y * reach * 0.8f + reach * 0.4f), bend = new(root.X + way.X * reach * 0.55f, root.Y + way.Y * reach * 0.55f);
        SKPoint across = new(-way.Y * half, way.X * half);
        using var leaf = Svg($"M{root.X} {root.Y}Q{bend.X + across.X} {bend.Y + across.Y} {tip.X} {tip.Y}Q{bend.X - across.X} {bend.Y - across.Y} {root.X} {root.Y}Z");
        using var paint = new SKPaint { IsAntialias = true };
        paint.Shader = SKShader.CreateLinearGradient(root, tip, isBelow ? [Green.Mix(Deep, 0.35f), Deep] : [Sunny, Green, Green.Mix(Deep, 0.5f)], SKShaderTileMode.Clamp);
        canvas.DrawPath(leaf, paint);
    }
}

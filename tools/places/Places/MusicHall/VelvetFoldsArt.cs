using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Heavy cloth that hangs in folds.</summary>
static class VelvetFoldsArt
{
    /// <summary>The cloth between two edges; each is a curve of four points, as C draws it in SVG.</summary>
    public static void VelvetFolds(this SKCanvas canvas, SKPoint[] first, SKPoint[] second, int folds, SKColor velvet)
    {
        const int strips = 12;
        for (var i = 0; i < folds * strips; i++)
        {
            SKPoint[] near = Edge(i), far = Edge(folds * strips);
            using var builder = new SKPathBuilder();
            builder.MoveTo(near[0]);
            builder.CubicTo(near[1], near[2], near[3]);
            builder.LineTo(far[3]);
            builder.CubicTo(far[2], far[1], far[0]);
            using var rest = builder.Detach();
            canvas.Shape(rest, Tone(i % strips / (float)strips));
        }

        // folds are never equally wide
        SKPoint[] Edge(int strip)
        {
            var share = strip / (float)(folds * strips);
            share += MathF.Sin(share * folds * 2.4f) * 0.22f / folds * MathF.Sin(share * MathF.PI);
            return [.. first.Zip(second, (a, b) => new SKPoint(a.X + (b.X - a.X) * share, a.Y + (b.Y - a.Y) * share))];
        }

        SKColor Tone(float across)
        {
            var light = 0.5f + 0.5f * MathF.Cos((across - 0.3f) * 2 * MathF.PI);
            return velvet.Mix(Shadow, 0.62f * (1 - light)).Lighter(0.26f * light * light * light);
        }
    }

    /// <summary>A golden cord with a tassel that hangs at (x, y).</summary>
    public static void CurtainTassel(this SKCanvas canvas, float x, float y, float height)
    {
        using var place = canvas.At(x, y, scale: height / 100);
        canvas.Across("M-15 34Q-24 70-22 100H22Q24 70 15 34Z", "FFE9A0 F0B040 A8602C");
        for (var thread = -15; thread <= 15; thread += 6) canvas.Straight(thread * 0.7f, 40, thread, 96, 1.6f, Hex("A8602C", 130));
        canvas.Box(new(-17, 26, 17, 40), 6, Colors("FFF3C0 E8A040 A8602C"));
        canvas.Ball(0, 14, 15, Hex("F4B848"));
    }
}

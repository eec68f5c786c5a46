using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>An open umbrella as large as an island, seen from above: its panels run together under what stands on top.</summary>
static class UmbrellaLandArt
{
    const float Panel = 30, Height = 520;

    static readonly SKColor Shade = Hex("2E6C98"), Brass = Hex("FFCB5A");

    /// <summary>A spot on its cloth: from 0 at the top to 1 at the rim, in degrees clockwise from the right.</summary>
    public static SKPoint SpotOn(float share, float turn)
    {
        var (sine, cosine) = MathF.SinCos(turn * MathF.PI / 180);
        return new(540 - 92 * (1 - share) + 640 * share * cosine, 1334 + 364 * share * sine - Height * (1 - share * share));
    }

    /// <param name="cloth">Of every other panel, in the light and in the shade.</param>
    public static void UmbrellaLand(this SKCanvas canvas, (SKColor Lit, SKColor Shaded)[] cloth, SKColor trim)
    {
        Handle(canvas);
        foreach (var from in new[] { 195f, 165, 345, 135, 15, 105, 45, 75 }) // the others hang down behind its ridge
        {
            var (lit, shaded) = cloth[(int)((from - 75) / Panel) & 1];
            lit = lit.Mix(shaded, MathF.Abs(from - 75) / 300);
            using var panel = Between(from, 0, 1);
            canvas.Shape(panel, lit.Lighter(0.4f), lit.Lighter(0.15f), lit, lit.Mix(shaded, 0.5f));
            using (canvas.Inside(panel))
            {
                using var hem = Between(from, 0.945f, 1.01f);
                using (canvas.At(0, -7)) canvas.Shape(hem, Shade.WithAlpha(60));
                canvas.Shape(hem, trim.Lighter(0.2f), trim, trim.Mix(Shade, 0.35f));
                using SKPath left = Rib(from), right = Rib(from + Panel); // the cloth sinks between its ribs
                canvas.ShapeLine(left, 56, White.WithAlpha(56), blur: 16);
                canvas.ShapeLine(right, 46, Shade.WithAlpha(56), blur: 16);
                SKPoint[] seam = [.. Hem(from, 0.928f)];
                for (var stitch = 0; stitch + 1 < seam.Length; stitch += 2)
                    canvas.Straight(seam[stitch].X, seam[stitch].Y, seam[stitch + 1].X, seam[stitch + 1].Y, 4, White.WithAlpha(200));
            }
        }
        for (var turn = 15f; turn < 180; turn += Panel)
        {
            using var rib = Rib(turn);
            using (canvas.At(3, 2)) canvas.ShapeLine(rib, 6, Shade.WithAlpha(120));
            canvas.ShapeLine(rib, 5, White.WithAlpha(190));
            var tip = SpotOn(1, turn);
            canvas.Rod(tip.X, tip.Y - 12, tip.X, tip.Y + 20, 13, Brass.Mix(Shade, 0.2f));
            canvas.Ball(tip.X, tip.Y + 26, 16, Brass.Lighter(0.6f), Brass.Mix(Hex("C05A5A"), 0.4f));
        }
    }

    static SKPath Rib(float turn) => Polyline([.. Enumerable.Range(0, 31).Select(i => SpotOn(i / 30f, turn))]);

    static SKPath Between(float from, float inner, float outer) => Polygon(
    [
        .. inner > 0 ? Hem(from, inner).Reverse() : Enumerable.Range(0, 31).Select(i => SpotOn(i / 30f, from)),
        .. Hem(from, outer),
        .. inner > 0 ? [] : Enumerable.Range(0, 31).Select(i => SpotOn(1 - i / 30f, from + Panel)),
    ]);

    /// <summary>From rib to rib, where the wind pulls it in.</summary>
    static IEnumerable<SKPoint> Hem(float from, float share) =>
        Enumerable.Range(0, 25).Select(i => SpotOn(share * (1 - 0.07f * MathF.Sin(i * MathF.PI / 24)), from + Panel * i / 24));

    /// <summary>It hangs down into the clouds like an anchor.</summary>
    static void Handle(SKCanvas canvas)
    {
        using var hook = Svg("M560 1500V1900Q560 2010 450 2010T340 1900");
        canvas.ShapeLine(hook, 46, Hex("7A3E68"));
        using (canvas.At(-4, 0)) canvas.ShapeLine(hook, 34, Hex("C8785C"));
        using (canvas.At(-11, 0)) canvas.ShapeLine(hook, 9, Hex("FFC894"));
    }
}

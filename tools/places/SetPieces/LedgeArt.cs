/*
 * Builds one step of rock from back to front: shadow, side, facets, top, and moss hanging over the
 * edge. The outlines are 100 to each side and 50 deep, and are stretched to the size asked for.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class LedgeArt
{
    /// <summary>A mossy step of rock: (x, y) is the middle of its top. Half its width is negative where it is mirrored.</summary>
    public static void Ledge(this SKCanvas canvas, float x, float y, float half, float height, SKColor stone, SKColor[] moss)
    {
        using var place = canvas.At(x, y);
        // Comes before the scaling, in the caller's units, so it needs the width without its sign.
        canvas.Oval(8, height, MathF.Abs(half), height * 0.5f, Shadow.WithAlpha(110), blur: 10);
        // A half of -60 and a height of 25 scale by -0.6 and 0.5, and the minus mirrors the rock.
        canvas.Scale(half / 100, height / 50);
        using var side = Svg("M-100-4L-97 24L-82 44L-50 48L-30 58L6 54L34 60L68 48L90 38L99-4Z");
        using var facets = Svg("M-82 6L-82 44L-50 48L-56 10ZM-30 10V58L6 54L2 10ZM34 8V60L68 48L64 8Z");
        using var top = Svg("M-100 0Q-98-24-50-26Q0-38 46-28Q98-26 100-2Q96 18 58 14Q20 26-18 16Q-66 24-100 0Z");
        using var lip = Svg("M-100-2Q-66 16-18 10Q20 20 58 8Q92 12 100-4L98 10Q92 22 84 14Q74 32 62 18Q50 22 44 36Q34 20 20 26Q8 40-4 24" +
            "Q-20 20-28 32Q-36 38-46 20Q-60 18-66 28Q-76 32-82 14Q-96 14-100-2Z");
        canvas.RoundedShape(side, 3, stone.Mix(Shadow, 0.4f), stone.Mix(Shadow, 0.75f));
        canvas.Shape(facets, Shadow.WithAlpha(90), Shadow.WithAlpha(20));
        canvas.RoundedShape(top, 3, stone.Lighter(0.34f), stone.Mix(Shadow, 0.1f));
        canvas.RoundedShape(lip, 2, moss);
    }
}

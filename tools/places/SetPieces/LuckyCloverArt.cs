using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Clover, as near as a horse sees it.</summary>
static class LuckyCloverArt
{
    static readonly SKPath Chevron = Svg("M-36-52Q0-26 36-52");

    /// <summary>(x, y) is where its leaves meet; size is its height. A lucky one has four.</summary>
    public static void CloverLeaf(this SKCanvas canvas, float x, float y, float size, float turn, SKColor color, int leaves = 3)
    {
        using var place = canvas.At(x, y, turn, size / 200);
        for (var i = 0; i < leaves; i++)
        {
            using var leaf = canvas.At(0, 0, i * 360f / leaves);
            canvas.Oval(8, -54, 46, 46, Sunlight.Plum.WithAlpha(90), blur: 8);
            canvas.Body("M0 0C-30-18-64-48-54-80C-46-106-14-106 0-82C14-106 46-106 54-80C64-48 30-18 0 0Z", color);
            canvas.ShapeLine(Chevron, 9, color.Lighter(0.6f).WithAlpha(150), blur: 1.5f);
        }
    }

    /// <summary>(x, y) is the middle of the blossom; its stalk leads down.</summary>
    public static void CloverBlossom(this SKCanvas canvas, float x, float y, float size, SKColor petals)
    {
        using var place = canvas.At(x, y, scale: size / 100);
        canvas.Rod(0, 20, 6, 170, 9, Hex("5E9A6A"));
        for (var i = 70; i > 0; i--)
        {
            var spot = OnCircle(0, 0, 5.4f * MathF.Sqrt(i), i * 137.5f);
            using var petal = canvas.At(spot.X, spot.Y, MathF.Atan2(spot.Y, spot.X) * 180 / MathF.PI + 90);
            canvas.Oval(0, 0, 6, 13, petals.Lighter(0.55f - i / 160f).Mix(Sunlight.Plum, Math.Clamp((spot.X + spot.Y) / 180, 0, 0.5f)));
        }
    }
}

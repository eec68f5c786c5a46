using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Dandelion clocks, and what the wind takes of them.</summary>
static class DandelionArt
{
    /// <summary>(x, y) is its root. Lean is how far the wind bends its head aside.</summary>
    public static void Dandelion(this SKCanvas canvas, float x, float y, float height, float lean)
    {
        var radius = height * 0.2f;
        using var stem = Svg($"M{x} {y}Q{x} {y - height * 0.6f} {x + lean} {y - height}");
        canvas.ShapeLine(stem, height * 0.028f, Hex("3F9A78"));
        canvas.ShapeLine(stem, height * 0.01f, Hex("B8F0B0"));
        using var head = canvas.At(x + lean, y - height, scale: radius / 100);
        canvas.Glow(0, 0, 118, Hex("FFFFFF", 150), Hex("FFF6E6", 90), Hex("FFF6E6", 0));
        const int seeds = 74;
        for (var i = 0; i < seeds; i++)
        {
            // a golden angle spreads them evenly over the ball
            var reach = MathF.Sqrt((i + 0.5f) / seeds);
            using var seed = canvas.At(0, 0, turn: i * 137.5f);
            Seed(canvas, 34 + 62 * reach, 0.55f + 0.3f * reach);
        }
        canvas.Ball(0, 0, 13, Hex("D8B87A"), Hex("7A5A4A"));
    }

    /// <summary>A seed on its way; (x, y) is its parachute.</summary>
    public static void DandelionSeed(this SKCanvas canvas, float x, float y, float size, float turn)
    {
        using var place = canvas.At(x, y, turn - 90, size / 46);
        canvas.Translate(-46, 0);
        Seed(canvas, 46, 1);
        canvas.Oval(2, 0, 6, 2.4f, Hex("A87A5A"));
    }

    static void Seed(SKCanvas canvas, float length, float tuft)
    {
        canvas.Straight(8, 0, length, 0, 1.3f, White.WithAlpha(130));
        for (var hair = -2; hair <= 2; hair++)
            canvas.Straight(length, 0, length + (13 - MathF.Abs(hair) * 2) * tuft, hair * 7 * tuft, 1.7f, White.WithAlpha(225));
    }
}

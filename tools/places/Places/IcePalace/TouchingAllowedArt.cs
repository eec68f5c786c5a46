using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>What keeps people away from beautiful things, and what invites them again.</summary>
static class TouchingAllowedArt
{
    /// <summary>Brass posts and a cord of velvet: hands off.</summary>
    public static void VelvetCord(this SKCanvas canvas, float half)
    {
        using var cord = Svg($"M{-half}-52Q0-8 {half}-52");
        canvas.Rod(cord, 9, Hex("E8306C"));
        foreach (var side in new[] { -half, half })
        {
            canvas.Oval(side, 0, 15, 5, Hex("9C7040"));
            canvas.Rod(side, -2, side, -56, 7, Hex("F0B848"));
            canvas.Ball(side, -62, 8, Hex("FFE8A8"), Hex("B07838"));
        }
    }

    /// <summary>A cut block to show things on.</summary>
    public static void IcePlinth(this SKCanvas canvas, float half, float height)
    {
        canvas.Across($"M{-half * 0.8f} 0V{-height}H{half * 0.8f}V0Z", "F4FFFF 7CDCEC 4A80D4");
        foreach (var edge in new[] { -0.4f, 0.34f }) canvas.Straight(half * edge, -height, half * edge, 0, 2.5f, White.WithAlpha(170));
        canvas.FrostStar(-2, -height * 0.48f, half * 0.26f, 3, White);
        foreach (var y in new[] { -7, -height }) canvas.Box(Around(0, y, half * 2, 16), 6, Colors("FFFFFF 9CDCF0"));
    }

    /// <summary>Somebody has touched the floor; size is half the width of the palm.</summary>
    public static void MittenPrint(this SKCanvas canvas, float x, float y, float size, float turn, SKColor color)
    {
        using var place = canvas.At(x, y, turn, size / 17);
        canvas.Scale(1, 0.7f);
        using var mitten = Svg("M-15 18Q-19-6-16-22Q-12-40 2-40Q16-38 17-20V-8Q24-20 31-15Q36-8 26 4L15 18Z");
        canvas.ShapeLine(mitten, 4, color);
        canvas.Shape(mitten, color);
        canvas.Straight(-14, 27, 14, 27, 8, color);
    }
}

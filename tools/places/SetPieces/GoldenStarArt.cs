using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Stars that somebody has cut out of gold paper.</summary>
static class GoldenStarArt
{
    public static void GoldenStar(this SKCanvas canvas, float x, float y, float size, float turn = 0)
    {
        canvas.Glow(x, y, size * 2.6f, Hex("FFEA98", 150));
        using var place = canvas.At(x, y, turn);
        using var star = Star(0, 0, size, 0.52f);
        canvas.RoundedShape(star, size * 0.3f, Colors("FFF9CC FFD052 F0B044"));
    }

    /// <summary>It hangs into the picture on its thread.</summary>
    public static void HangingStar(this SKCanvas canvas, float x, float y, float size)
    {
        canvas.Straight(x, SceneFrame.Top, x, y - size, 2.5f, Hex("FFE8A8", 170));
        canvas.GoldenStar(x, y, size);
    }
}

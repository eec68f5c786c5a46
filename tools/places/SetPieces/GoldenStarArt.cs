using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Stars that somebody has cut out of gold paper.</summary>
static class GoldenStarArt
{
    /// <summary>It hangs into the picture on its thread.</summary>
    public static void HangingStar(this SKCanvas canvas, float x, float y, float size)
    {
        canvas.Straight(x, SceneFrame.Top, x, y - size, 2.5f, Hex("FFE8A8", 170));
        canvas.Glow(x, y, size * 2.6f, Hex("FFEA98", 150));
        using var star = Star(x, y, size, 0.52f);
        canvas.RoundedShape(star, size * 0.3f, Colors("FFF9CC FFD052 F0B044"));
    }
}

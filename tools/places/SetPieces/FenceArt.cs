/*
 * Draws a picket fence along a ridge: first two rails, each a straight line between the ground
 * heights at both ends, then the pickets over them, each planted at the ridge's own height beneath
 * it.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class FenceArt
{
    /// <summary>White pickets from left to right, their feet on the ridge.</summary>
    public static void Fence(this SKCanvas canvas, float left, float right, Ridge ground, float height)
    {
        var pitch = height * 0.62f;
        foreach (var rail in new[] { 0.33f, 0.66f })
        {
            float leftY = ground.At(left) - height * rail, rightY = ground.At(right) - height * rail;
            canvas.Straight(left, leftY, right, rightY, height * 0.15f, Hex("B98A62"));
            // The paler line is thinner and one unit higher, so more of the brown shows beneath it
            // than above, like shade.
            canvas.Straight(left, leftY - 1, right, rightY - 1, height * 0.1f, Hex("FFF6E4"));
        }
        for (var x = left; x <= right; x += pitch)
        {
            // The picket is drawn 100 high, hence the scale.
            using var place = canvas.At(x, ground.At(x), scale: height / 100);
            using var picket = Svg("M-11 0V-82L0-100L11-82V0Z");
            canvas.ShapeLine(picket, 7, Hex("A87950"));
            canvas.Shape(picket, White, Hex("EBD3B2"));
        }
    }
}

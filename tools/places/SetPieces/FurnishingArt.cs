/*
 * Paints a lamp and a picket fence onto a Skia canvas. Both move the canvas to a foot point and
 * scale it by height / 100, so their shapes are written in units of which about 100 make the full
 * height, with y below 0 going up. Later calls cover earlier ones, so the order of the lines is
 * the depth of the picture.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Drawn things that fill the gaps of a scene.</summary>
static class FurnishingArt
{
    static readonly SKColor Iron = Hex("3B2A5C");

    public static void Lamp(this SKCanvas canvas, float x, float y, float height)
    {
        using var place = canvas.At(x, y, scale: height / 100);
        canvas.Oval(0, 0, 12, 3, Hex("123A3A", 90), blur: 3);
        canvas.Straight(0, 0, 0, -78, 6, Iron);
        canvas.Straight(-0.8f, 0, -0.8f, -78, 2.5f, Hex("7B62B0"));
        canvas.Glow(0, -87, 36, Hex("FFF0A0", 190), Hex("FFD860", 0));
        canvas.Box(Around(0, -87, 17, 22), 4, Iron);
        canvas.Box(Around(0, -98.5f, 21, 4.5f), 2, Iron);
        canvas.Box(Around(0, 0, 14, 5), 2, Iron);
        canvas.Box(Around(0, -87, 11.5f, 16.5f), 3, Colors("FFFBD8 FFC94A"));
    }

    /// <summary>White pickets from left to right, their feet on the ridge.</summary>
    public static void Fence(this SKCanvas canvas, float left, float right, Ridge ground, float height)
    {
        // A picket is 22 units wide where 100 make its height, so a pitch of 62 leaves 40 between
        // two of them, less their outlines. Height must be above 0, because the loop over the
        // pickets advances by this pitch.
        var pitch = height * 0.62f;
        foreach (var rail in new[] { 0.33f, 0.66f })
        {
            // A rail is one straight line between the ground at both ends, while the pickets each
            // ask the ridge for their own foot.
            float leftY = ground.At(left) - height * rail, rightY = ground.At(right) - height * rail;
            canvas.Straight(left, leftY, right, rightY, height * 0.15f, Hex("B98A62"));
            canvas.Straight(left, leftY - 1, right, rightY - 1, height * 0.1f, Hex("FFF6E4"));
        }
        for (var x = left; x <= right; x += pitch)
        {
            using var place = canvas.At(x, ground.At(x), scale: height / 100);
            using var picket = Svg("M-11 0V-82L0-100L11-82V0Z");
            canvas.ShapeLine(picket, 7, Hex("A87950"));
            canvas.Shape(picket, White, Hex("EBD3B2"));
        }
    }
}

/*
 * Draws an ambulance in the slanted view of CornerwiseArt, from blocks that rise off a ground plan
 * and flat details laid on their sides. The painting runs from back to front: shadow, far wheels,
 * blocks, glass and lights, near wheels, and the lamp last. A wreck keeps the same body but has
 * dark glass and dull headlights, and it has no lamp.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;
using static Velmora.Places.CornerwiseArt;

namespace Velmora.Places;

static class AmbulanceArt
{
    static readonly SKColor Cream = Hex("FFF4F0"), Red = Hex("FF4A5E"), Rubber = Hex("3E2C66");

    /// <summary>It comes out to the right, 208 wide and 186 high; its rear wheel stands near (0, 0). Its lamp is at (152, -71).</summary>
    public static void CornerwiseAmbulance(this SKCanvas canvas, bool isWreck)
    {
        canvas.CornerwiseShadow(new(-4, -4, 200, 88));
        // These are the far wheels. They go first so that the chassis, whose underside is at 16,
        // hides their upper part.
        using (canvas.OnLongSide(70)) foreach (var x in new[] { 38, 156 }) canvas.Disc(x, -17, 18, Rubber);
        canvas.CornerwiseBlock(new(0, 0, 196, 84), 16, 52, Cream);
        canvas.CornerwiseBlock(new(0, 0, 132, 84), 50, 138, Red);
        canvas.CornerwiseBlock(new(136, 4, 182, 80), 52, 96, Cream);
        // 182 is the right edge of the cab and 196, further down, that of the chassis. If a block
        // changes, its side must change too, or the details float off it.
        using (canvas.OnShortSide(182))
        {
            SKColor[] glass = isWreck ? Colors("5A5480 3C3464") : Colors("C8F4FF 5AB8F0");
            canvas.Box(new(10, -90, 74, -56), 5, glass);
            if (!isWreck) canvas.Straight(20, -60, 38, -86, 7, White.WithAlpha(110));
        }
        using (canvas.OnLongSide(4)) canvas.Box(new(142, -89, 174, -56), 5, isWreck ? Colors("5A5480 3C3464") : Colors("C8F4FF 5AB8F0"));
        using (canvas.OnShortSide(196))
        {
            foreach (var x in new[] { 14, 70 }) canvas.Disc(x, -38, 8.5f, isWreck ? Hex("9A8CB0") : Hex("FFF0A0"));
            canvas.Box(new(26, -44, 58, -32), 3, Hex("8C7CB8"));
            canvas.Box(new(-2, -25, 86, -15), 4, Hex("FFFFFF"), Hex("A89AD0"));
        }
        using (canvas.OnLongSide())
        {
            canvas.Box(Around(66, -95, 18, 56), 4, Cream);
            canvas.Box(Around(66, -95, 56, 18), 4, Cream);
            canvas.Box(new(0, -44, 196, -36), 0, Red);
            foreach (var x in new[] { 38, 156 })
            {
                // Arch, tyre and hub lie over each other, so their order matters. The x values
                // match those of the far wheels.
                canvas.Disc(x, -20, 25, Cream.Mix(Shadow, 0.3f));
                canvas.Disc(x, -17, 21, Rubber);
                canvas.Disc(x, -17, 10, White, Hex("B8A8DC"));
            }
        }
        if (isWreck) return;
        // The plinth starts at 96, where the cab ends, and the blue lamp at 99, where the plinth
        // ends.
        canvas.CornerwiseBlock(new(150, 20, 168, 64), 96, 99, Rubber, edge: 2);
        canvas.CornerwiseBlock(new(151, 22, 167, 62), 99, 111, Hex("3C9CFF"), edge: 2);
    }
}

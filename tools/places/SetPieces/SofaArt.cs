/*
 * Paints a sofa from its feet up: Sofa sets the place and the wear, and Upholstery paints the
 * velvet in three shades made from one colour. The damage is added last, over the finished seat.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class SofaArt
{
    /// <summary>A sofa with buttoned velvet, 330 wide; (x, y) is where it stands. Worn out, it shows a spring and a patch.</summary>
    public static void Sofa(this SKCanvas canvas, float x, float y, SKColor velvet, bool wornOut)
    {
        using var place = canvas.At(x, y);
        // Dusty ends with this statement, so the spring and the patch below keep their full
        // colours.
        using (canvas.Dusty(wornOut)) Upholstery(canvas, velvet.Lighter(0.28f), velvet, velvet.Mix(Shadow, 0.5f));
        if (!wornOut) return;
        canvas.Oval(-62, -92, 30, 9, Hex("3A1836"));
        for (var coil = 0; coil < 5; coil++) canvas.OvalLine(-62 + coil * 2, -96 - coil * 10, 15, 6, 4, Hex("D8C4D4"));
        using var patch = canvas.At(64, -72, 8);
        canvas.Box(Around(0, 0, 42, 34), 6, Hex("B8906A"));
        canvas.DashedBox(Around(0, 0, 34, 26), 4, 3, Hex("5A2A3A"));
    }

    static void Upholstery(SKCanvas canvas, SKColor light, SKColor velvet, SKColor deep)
    {
        canvas.Oval(8, -2, 164, 14, Shadow.WithAlpha(150), blur: 8);
        foreach (var side in (int[])[-1, 1]) canvas.Box(Around(side * 130, -8, 22, 22), 6, GoldThread, Bronze);
        using var back = Svg("M-146-40V-150Q-146-186-104-184Q-50-186 0-200Q50-186 104-184Q146-186 146-150V-40Z");
        canvas.Shape(back, light, velvet, deep);
        // Nine buttons in two rows, 28 apart: even ones at y = -156, odd ones at -124, from x =
        // -112 to 112.
        for (var i = -4; i <= 4; i++)
        {
            var height = i % 2 == 0 ? -156 : -124;
            canvas.Oval(i * 28, height, 9, 7, deep.WithAlpha(170), blur: 3);
            canvas.Disc(i * 28, height, 4, light);
        }
        canvas.Box(new(-140, -64, 140, -16), 14, velvet, deep);
        // Each cushion reaches from the middle to x = 116, where the arm begins at 117; change one
        // width and the other must follow.
        foreach (var side in (int[])[-1, 1])
        {
            canvas.Box(Around(side * 58, -74, 116, 44), 16, light.Lighter(0.15f), velvet);
            canvas.Box(Around(side * 140, -68, 46, 106), 20, light, velvet, deep);
            canvas.Disc(side * 140, -104, 25, light.Lighter(0.15f), velvet);
            canvas.Disc(side * 140, -104, 9, GoldThread, Bronze);
        }
    }
}

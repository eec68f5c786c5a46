/*
 * Draws a shepherd's hut on wheels from back to front, in coordinates whose origin is the point
 * the caller gives. ShepherdWagon sets up origin, shadow and weathering, then builds the body
 * through Chimney and DoorAndSteps, and puts the wheels on last. The helpers draw relative to
 * whatever transform is active, so they must be called inside its scopes. The isWaiting flag is
 * passed down and swaps a lived-in hut for a dark, leaning one.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class ShepherdWagonArt
{
    static readonly SKColor Iron = Hex("6A4A7A"), Cream = Hex("FFF6E0");

    /// <summary>A hut that moves house with its flock, 270 wide; (x, y) is the middle between its wheels. One that waits has lost a wheel.</summary>
    public static void ShepherdWagon(this SKCanvas canvas, float x, float y, SKColor paint, bool isWaiting)
    {
        using var place = canvas.At(x, y);
        canvas.GroundShadow(4, 0, 128);
        using var weathered = canvas.Weathered(isWaiting);
        if (isWaiting) canvas.Stand("wood", 78, 4, 66);
        // The lean of 5 degrees covers the body alone. The wheels follow after this scope has
        // closed, so they stay upright, and the wood stands at x 78, where the missing wheel would
        // be.
        using (canvas.At(0, 0, isWaiting ? 5 : 0))
        {
            Chimney(canvas, isWaiting);
            canvas.Planks(new(-112, -172, 112, -44), 9, paint.Lighter(0.35f), paint.Mix(Shadow, 0.15f));
            canvas.Box(new(-120, -54, 120, -38), 6, Cream, Hex("D9A98A"));
            using var roof = Svg("M-134-160Q-126-226 0-232Q126-226 134-160Q0-178-134-160Z");
            canvas.Shape(roof, Colors("FFB49A F0786E B84A72"));
            canvas.ShapeLine(roof, 4, Hex("FFD9B8", 150));
            DoorAndSteps(canvas, isWaiting);
            foreach (var left in new[] { -94, 50 })
            {
                // Each bed reaches 8 past its window on both sides: a left edge of -94 gives a
                // window to -50 and flowers from -102 to -42.
                canvas.GardenWindow(SKRect.Create(left, -142, 44, 48), 14, !isWaiting);
                if (!isWaiting) canvas.FlowerBed(new(left - 8, -76), new(left + 52, -76), 24, Hex("6DBE6C"), Colors("FF7FA6 FFF3E4 FFD24E"));
            }
        }
        Wheel(canvas, -78);
        if (!isWaiting) Wheel(canvas, 78);
    }

    static void Chimney(SKCanvas canvas, bool isWaiting)
    {
        canvas.Box(new(52, -258, 68, -200), 4, Iron.Lighter(0.3f), Iron);
        canvas.Box(new(46, -266, 74, -254), 5, Iron.Lighter(0.4f), Iron);
        foreach (var (x, y, radius) in ((int, int, int)[])[(64, -282, 11), (76, -300, 15)])
            if (!isWaiting) canvas.Glow(x, y, radius, Hex("FFFAF0", 230), Hex("FFE9D8", 170), Hex("FFE9D8", 0));
    }

    static void DoorAndSteps(SKCanvas canvas, bool isWaiting)
    {
        canvas.Box(new(-34, -154, 34, -46), 16, Cream, Hex("E2B9A0"));
        canvas.Box(new(-27, -147, 27, -46), 12, isWaiting ? Colors("5A4A7E 3E2A58") : Colors("FFF9C8 FFD25A FF9F4A"));
        // The lamb must come before the planks of the half-door, which then hide it below y -92.
        if (!isWaiting) using (canvas.At(0, -104)) Lamb(canvas);
        canvas.Planks(new(-27, -92, 27, -46), 4, Hex("C9A8F8"), Hex("7E5CC0"));
        if (isWaiting) return;
        // Steps widen by 3 on each side and drop by 14, so the third spans -36 to 36 and ends at y
        // 0, on the ground.
        for (var step = 0; step < 3; step++)
            canvas.Box(new(-30 - step * 3, -38 + step * 14, 30 + step * 3, -28 + step * 14), 4, Hex("FFD2A0"), Hex("B4708A"));
    }

    /// <summary>The smallest of the flock lives here too, and looks out over the half-door.</summary>
    static void Lamb(SKCanvas canvas)
    {
        SKColor wool = Hex("FFFBF4"), shade = Hex("DCC4DC"), face = Hex("8A5A66");
        foreach (var (x, y, radius) in ((int, int, int)[])[(-13, 6, 12), (13, 6, 12), (0, 10, 14)]) canvas.Ball(x, y, radius, wool, shade);
        foreach (var side in (int[])[-1, 1]) canvas.Oval(side * 17, -9, 8, 4.5f, face);
        canvas.Body("M-13-14Q0-22 13-14Q13 8 0 10T-13-14Z", face.Lighter(0.2f));
        foreach (var (x, y) in ((int, int)[])[(-9, -17), (9, -17), (0, -21)]) canvas.Ball(x, y, 8, wool, shade);
        foreach (var side in (int[])[-1, 1])
        {
            canvas.Oval(side * 6, -5, 3.6f, 4.4f, White);
            canvas.Oval(side * 5.4f, -4.4f, 2.2f, 3, Ink);
        }
        canvas.Oval(0, 3, 3, 2, Hex("FFB0B8"));
    }

    static void Wheel(SKCanvas canvas, float x)
    {
        using var place = canvas.At(x, -30);
        // Each rod is a full diameter, so the four turns 0, 45, 90 and 135 make eight spokes.
        for (var turn = 0; turn < 180; turn += 45)
        {
            var (from, to) = (OnCircle(0, 0, 26, turn), OnCircle(0, 0, 26, turn + 180));
            canvas.Rod(from.X, from.Y, to.X, to.Y, 5, Hex("FFC27A"));
        }
        canvas.Hoop(27, 8, Iron);
        canvas.Disc(0, 0, 7, GoldThread, Hex("C9762C"));
    }
}

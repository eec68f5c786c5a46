/*
 * Draws a taxi facing left, either running or wrecked, from back to front: roof and window, then
 * body, lamps and wheels. CheckerCab tilts only the first three, so the wheels stay level on the
 * ground. Roof, Body and Lights share its coordinates, and the wheel positions there must agree
 * with the arches in Body.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class CheckerCabArt
{
    static readonly SKColor Yellow = Hex("FFC42E"), Rubber = Hex("3A2A56");
    static readonly SKColor[] Chrome = Colors("FFFFFF C8D4E8 7E84AC");

    /// <summary>An old round taxi on its way to the left, 270 wide; (0, 0) is the ground below its middle.</summary>
    public static void CheckerCab(this SKCanvas canvas, string driver, bool isWreck)
    {
        canvas.Oval(8, -2, 134, 13, Shadow.WithAlpha(150), blur: 7);
        using (canvas.At(0, 0, isWreck ? 3 : 0))
        {
            Roof(canvas, driver, isWreck);
            Body(canvas);
            Lights(canvas, isWreck);
        }
        Wheel(canvas, 80);
        // A wreck has three blocks in place of the front wheel, two below and one across them,
        // reaching up into the empty arch.
        if (!isWreck) Wheel(canvas, -76);
        else foreach (var (x, y) in new[] { (-90, -9), (-60, -9), (-75, -25) }) canvas.Box(Around(x, y, 29, 15), 4, Hex("FFA888"), Hex("B05A60"));
    }

    static void Roof(SKCanvas canvas, string driver, bool isWreck)
    {
        using SKPath roof = Svg("M-78-84Q-60-140-26-146H42Q76-142 92-84Z"), glass = Svg("M-60-84Q-48-126-22-132H38Q64-128 76-84Z");
        canvas.Shape(roof, Yellow.Lighter(0.6f), Yellow, Hex("E8922A"));
        canvas.Shape(glass, isWreck ? Colors("5A5480 3C3464") : Colors("FFF6CC FFC87A E88A6A"));
        // The clip lets the window's edge cut off the driver or the web. A wreck shows the web and
        // does not use the driver's name.
        using (canvas.Inside(glass))
        {
            if (!isWreck) canvas.Thing(driver, -22, -98, 54);
            else canvas.Thing("spider-web", 48, -106, 58);
            canvas.Straight(-70, -80, -40, -140, 9, White.WithAlpha(90));
        }
        canvas.Rod(8, -84, 8, -136, 8, Yellow);
        canvas.Box(Around(6, -156, 64, 22), 8, isWreck ? Colors("A89AA8 6E6088") : Colors("FFFFFF FFF0A0 FFC24A"));
        if (!isWreck) canvas.Glow(6, -156, 46, Hex("FFF0A0", 190));
    }

    static void Body(SKCanvas canvas)
    {
        canvas.Body("M-134-40Q-134-74-104-82L-70-90H96L120-82Q136-74 134-40Q134-26 122-26H-122Q-134-26-134-40Z", Yellow);
        // Thirteen columns of two squares, the second one 8 right and 8 down: i = 0 is at -104,
        // -70, i = 1 at -96, -62 and i = 2 at -88, -70. The yellow between them completes the
        // chequers.
        for (var i = 0; i < 26; i++)
            canvas.Box(SKRect.Create(-104 + i / 2 * 16 + i % 2 * 8, -70 + i % 2 * 8, 8, 8), 1, Hex("3A2450"));
        // These two centres match the wheels in CheckerCab. The dark disc has radius 29 against
        // the wheel's 26, so a dark gap stays around the tyre.
        foreach (var x in new[] { -76, 80 })
        {
            // T mirrors the control point of the first curve, so one formula gives both halves of
            // the arch.
            using var arch = Svg($"M{x - 42}-28Q{x - 42}-70 {x}-72T{x + 42}-28Z");
            canvas.Shape(arch, Yellow.Lighter(0.5f), Yellow, Hex("D87A30"));
            canvas.Disc(x, -36, 29, Rubber);
        }
        canvas.Straight(8, -86, 8, -34, 2.5f, Hex("B8602E", 150));
        canvas.Box(new(16, -50, 34, -44), 3, Chrome);
        foreach (var x in new[] { -122, 122 }) canvas.Box(Around(x, -30, 40, 13), 6, Chrome);
    }

    static void Lights(SKCanvas canvas, bool isWreck)
    {
        canvas.Disc(-122, -58, 13, Chrome);
        canvas.Disc(-124, -58, 9, isWreck ? Colors("6E6488 4A4068") : Colors("FFFFFF FFF0A0"));
        canvas.Box(Around(129, -58, 9, 18), 4, Hex("FF8A7A"), Hex("D83A50"));
        if (!isWreck) canvas.Glow(-126, -58, 44, Hex("FFF8D0"), Hex("FFE890", 120), Hex("FFE890", 0));
    }

    static void Wheel(SKCanvas canvas, float x)
    {
        canvas.Ball(x, -26, 26, Hex("6A5A8A"), Rubber.Mix(Shadow, 0.4f));
        canvas.Disc(x, -26, 16, White, Hex("E8DCE8"));
        canvas.Ball(x, -26, 10, White, Hex("8A8AB4"));
    }
}

/*
 * Paints a kiosk from back to front on an SKCanvas, each layer covering the raw edges of the one
 * before. CocoaMug moves the origin to the mug's foot, so the numbers in the helpers are offsets
 * from there, with y negative upwards. Cosy is clipped to the mug, while Hatch and Topping paint
 * over it unclipped. The flag isOpen picks between a lit, stocked hatch with a topping and a dim
 * one under snow.
 */
using Velmora.Game.Merge;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class CocoaMugArt
{
    static readonly SKColor Cream = Hex("FFF6E4");

    /// <summary>A kiosk that is a mug in a knitted cosy, 220 wide and 250 high; (x, y) is the middle of its foot.</summary>
    public static void CocoaMug(this SKCanvas canvas, float x, float y, bool isOpen)
    {
        using var place = canvas.At(x, y);
        canvas.Oval(14, 0, 96, 12, Hex("3A3CA0", 120), blur: 7);
        // Comes before the body, which hides both ends of the handle.
        using (var handle = Svg("M70-132C124-150 128-52 66-48")) canvas.Rod(handle, 20, Cream);
        // The same outline is written again in the next call, so change both together; this one
        // serves as the clip for the cosy.
        using var mug = Svg("M-84-168H84Q84-60 72-18Q66 6 40 8H-40Q-66 6-72-18Q-84-60-84-168Z");
        canvas.Across("M-84-168H84Q84-60 72-18Q66 6 40 8H-40Q-66 6-72-18Q-84-60-84-168Z", "FFFFFF FFF6E4 F0D8DC B9A0CC");
        using (canvas.Inside(mug)) Cosy(canvas);
        canvas.Oval(0, -168, 84, 17, Hex("FFFFFF"));
        canvas.Oval(0, -166, 74, 12, Hex("8A4A3C"));
        Hatch(canvas, isOpen);
        if (isOpen) Topping(canvas);
        else foreach (var (heap, width) in ((int, int)[])[(-20, 130), (38, 80)]) canvas.SnowHeap(heap, -164, width, width * 0.4f);
    }

    static void Cosy(SKCanvas canvas)
    {
        canvas.Across("M-90-146H90V-16H-90Z", "FF8A6A F2503C D23A50 96285C");
        // The remainder is negative on odd rows, which staggers the stitches: y = -138 starts at x
        // = -84, y = -127 at -84 - 4 = -88.
        for (var y = -138; y < -16; y += 11)
            for (var x = -84 + y % 2 * 4; x < 90; x += 11) canvas.Curve($"M{x - 4}{y - 3}L{x} {y + 3}L{x + 4} {y - 3}", 2.4f, Hex("8A1E50", 90));
        foreach (var y in (int[])[-140, -24])
            for (var x = -86; x < 90; x += 14) canvas.Outline($"M{x} {y}l7-8l7 8l-7 8Z", White, Cream);
    }

    static void Hatch(SKCanvas canvas, bool isOpen)
    {
        canvas.Box(new(-52, -116, 48, -50), 12, Cream, Hex("E8BE98"));
        canvas.Box(new(-44, -108, 40, -52), 7, isOpen ? WindowArt.Lit : Colors("B08A78 8A6470"));
        if (isOpen) canvas.Thing("hot-beverage", -20, -76, 46);
        if (isOpen) canvas.Thing("cookie", 20, -66, 28);
        canvas.Box(new(-60, -56, 56, -44), 5, Hex("FFD09A"), Hex("B4705C"));
        // The awning runs from -62 to 58 in six strips of 20 and covers the top of the hatch. As
        // isOpen is part of the loop's condition, a closed kiosk gets none.
        for (var stripe = 0; isOpen && stripe < 6; stripe++)
            canvas.Box(new(-62 + stripe * 20, -128, -42 + stripe * 20, -98), 6, stripe % 2 == 0 ? Colors("8AE8E0 2EB0B0") : Colors("FFFFFF F0DCE0"));
    }

    static void Topping(SKCanvas canvas)
    {
        canvas.Rod(48, -166, 70, -226, 10, Hex("C8743C")); // cinnamon
        canvas.IcingSwirl(-8, -164, 108, 64, Hex("FFF4E4"), rings: 3);
        foreach (var (x, turn) in ((int, int)[])[(-56, -14), (44, 10)])
        {
            using var marshmallow = canvas.At(x, -172, turn);
            canvas.Box(Around(0, 0, 26, 22), 8, Colors("FFFFFF FFD0DC F0A8C8"));
        }
    }
}

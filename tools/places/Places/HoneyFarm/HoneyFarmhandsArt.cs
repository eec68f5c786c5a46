/*
 * Paints the cow, her tail and the rooster from simple shapes, from back to front, so the order of
 * the calls decides what covers what. Feet are at the origin and upward is negative; the caller
 * places, scales and mirrors the canvas beforehand. The tail is separate so that it can swing by
 * itself, and FarmCow leaves it out. Leg and CowHead serve the cow, while Eye is shared with the
 * rooster.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Who works at the honey farm. Each stands on (0, 0).</summary>
static class HoneyFarmhandsArt
{
    /// <summary>A cream cow with caramel patches, 250 wide; her head is turned to us.</summary>
    public static void FarmCow(this SKCanvas canvas)
    {
        canvas.Oval(-8, -2, 118, 13, Hex("1E5A44", 120), blur: 6);
        // The far legs stand 8 higher and are darker, which sets them back. Near and far ones come
        // before the body, which hides their tops.
        foreach (var x in new[] { -66, 42 }) Leg(canvas, x, -8, Colors("D9BCB4 B8949C"));
        foreach (var x in new[] { -92, 16 }) Leg(canvas, x, 0, Colors("FFF6E6 E6CCC4"));
        // Only the lower part shows, as the body covers the rest.
        canvas.Oval(-34, -46, 24, 16, Hex("F7A6A8"));
        using var body = Svg("M-112-118Q-112-166-62-164Q-10-156 30-166Q72-164 72-112Q72-48 20-46Q-30-40-76-46Q-112-54-112-118Z");
        canvas.Shape(body, Colors("FFFFF8 FFF0DC E2C2BE"));
        // Patches run past her outline, the first one to x -132 while her back ends at -112, so
        // they are cut to the body.
        using (canvas.Inside(body))
        {
            foreach (var (x, y, width, height) in new[] { (-92, -148, 40, 36), (-26, -104, 34, 26), (-8, -118, 24, 24), (58, -66, 32, 30) })
                canvas.Oval(x, y, width, height, Hex("D0824A"));
            canvas.ShapeLine(body, 10, Hex("FFFFFF", 120), blur: 5);
        }
        using var head = canvas.At(66, -138, 4);
        CowHead(canvas);
    }

    public static void CowTail(this SKCanvas canvas)
    {
        // The root lies slightly inside the outline of FarmCow's body and is hidden when the tail
        // is drawn behind her. Whoever moves it must also move the pivot in HoneyFarm.Movements.
        using var tail = Svg("M-100-140Q-124-124-116-78");
        canvas.ShapeLine(tail, 9, Hex("E8CDB8"));
        canvas.Oval(-115, -70, 10, 18, Hex("B0663E"));
    }

    static void Leg(SKCanvas canvas, float x, float y, SKColor[] colors)
    {
        using var leg = Svg($"M{x - 19} {y - 76}H{x + 19}L{x + 11} {y - 6}H{x - 11}Z");
        canvas.RoundedShape(leg, 4, colors);
        canvas.Box(new(x - 15, y - 16, x + 15, y), 7, Colors("9A6468 6A3E48"));
    }

    static void CowHead(SKCanvas canvas)
    {
        canvas.Oval(2, 10, 46, 50, Hex("8A4A4C", 70), blur: 7);
        // Ears come before the head, which covers their inner ends; multiplying by side mirrors
        // place and tilt.
        foreach (var side in new[] { -1, 1 })
        {
            using var ear = canvas.At(side * 47, -20, side * 18);
            canvas.Oval(0, 0, 23, 13, Hex("C07444"));
            canvas.Oval(0, 2, 14, 7, Hex("F7B0A8"));
        }
        canvas.Box(new(-40, -54, 40, 44), 38, Colors("FFFDF4 F2DCCC"));
        // The clip repeats the rectangle and radius of the head above, and has to change with
        // them.
        using (canvas.Inside(new SKRect(-40, -54, 40, 44), 38)) canvas.Oval(30, -22, 26, 34, Hex("D0824A"));
        // Wider than the head, 92 against 80, and painted over it, so that the muzzle stands out.
        canvas.Box(new(-46, 8, 46, 60), 26, Colors("FFC9BE F29A9E"));
        foreach (var side in new[] { -1, 1 })
        {
            canvas.Eye(side * 19, -14, 10);
            canvas.Oval(side * 18, 27, 6, 5, Hex("A8505E"));
        }
        using var smile = Svg("M-16 42Q0 54 16 42");
        canvas.ShapeLine(smile, 4, Hex("A8505E"));
    }

    static void Eye(this SKCanvas canvas, float x, float y, float size)
    {
        canvas.Oval(x, y, size * 0.86f, size, Hex("3A2038"));
        // The gleam sits up and to the left, so it changes sides when the caller mirrors the
        // animal.
        canvas.Disc(x - size * 0.25f, y - size * 0.35f, size * 0.34f, White);
    }

    /// <summary>A plump rooster, 180 high, who crows to the left.</summary>
    public static void CrowingRooster(this SKCanvas canvas)
    {
        SKColor comb = Hex("F03C60"), beak = Hex("FFB02E"), coat = Hex("F8784A"), collar = Hex("FFD25E");
        foreach (var (feather, color) in ((string, string)[])
            [("M26-40Q58-94 90-78Q104-56 86-30Q74-54 40-26Z", "4A8EE0"), ("M22-52Q44-122 86-114Q106-94 92-68Q72-88 42-40Z", "34BCA8"), ("M16-64Q26-140 66-142Q90-130 82-100Q60-112 42-54Z", "FFB23E")])
            canvas.Soft(feather, Hex(color), 8);
        // No space parts the numbers in these paths: the minus sign does. A positive number after
        // x would run into it.
        foreach (var x in (int[])[-10, 16]) canvas.Limb($"M{x}-18V-4M{x - 11}-1L{x}-5L{x + 10}-1", 7, beak);
        canvas.Soft("M-48-66Q-54-14 4-12Q60-14 56-62Q44-98 6-100Q-44-106-48-66Z", coat, 14);
        canvas.Soft("M6-70Q44-82 56-50Q46-24 18-32Q-4-42 6-70Z", collar.Mix(coat, 0.4f), 8);
        // The comb goes before the head, which covers its lower half.
        foreach (var (x, y, size) in ((int, int, int)[])[(-42, -156, 11), (-8, -155, 11), (-26, -162, 14)]) canvas.SoftOval(x, y, size, size * 1.1f, comb, 6);
        foreach (var (x, y) in ((int, int)[])[(-38, -68), (6, -70), (-16, -62)]) canvas.SoftOval(x, y, 16, 17, collar, 6);
        canvas.Soft("M-56-116Q-60-156-25-156Q8-156 9-116Q18-92 14-72Q-16-60-46-72Q-50-92-56-116Z", collar, 12);
        // The dark throat comes before both halves of the beak and shows between them, which makes
        // the beak look open.
        canvas.Oval(-57, -119, 9, 10, Hex("A8304A"));
        canvas.Soft("M-48-136Q-70-142-86-130Q-70-118-48-120Z", beak, 5);
        canvas.Soft("M-50-116Q-62-112-72-102Q-56-98-44-106Z", beak, 4);
        canvas.SoftOval(-42, -92, 8, 13, comb, 5);
        canvas.Oval(-25, -127, 13, 15, White);
        // Set 2 to the left of the white, so he looks the way he crows.
        canvas.Eye(-27, -126, 12);
        canvas.Oval(-12, -106, 9, 6, Hex("FF7A7E", 170), blur: 1.5f);
    }
}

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
        foreach (var x in new[] { -66, 42 }) Leg(canvas, x, -8, Colors("D9BCB4 B8949C"));
        foreach (var x in new[] { -92, 16 }) Leg(canvas, x, 0, Colors("FFF6E6 E6CCC4"));
        canvas.Oval(-34, -46, 24, 16, Hex("F7A6A8"));
        using var body = Svg("M-112-118Q-112-166-62-164Q-10-156 30-166Q72-164 72-112Q72-48 20-46Q-30-40-76-46Q-112-54-112-118Z");
        canvas.Shape(body, Colors("FFFFF8 FFF0DC E2C2BE"));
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
        foreach (var side in new[] { -1, 1 })
        {
            using var ear = canvas.At(side * 47, -20, side * 18);
            canvas.Oval(0, 0, 23, 13, Hex("C07444"));
            canvas.Oval(0, 2, 14, 7, Hex("F7B0A8"));
        }
        canvas.Box(new(-40, -54, 40, 44), 38, Colors("FFFDF4 F2DCCC"));
        using (canvas.Inside(new SKRect(-40, -54, 40, 44), 38)) canvas.Oval(30, -22, 26, 34, Hex("D0824A"));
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
        canvas.Disc(x - size * 0.25f, y - size * 0.35f, size * 0.34f, White);
    }

    /// <summary>A plump rooster, 180 high, who crows to the left.</summary>
    public static void CrowingRooster(this SKCanvas canvas)
    {
        SKColor comb = Hex("F03C60"), beak = Hex("FFB02E"), coat = Hex("F8784A"), collar = Hex("FFD25E");
        foreach (var (feather, color) in ((string, string)[])
            [("M26-40Q58-94 90-78Q104-56 86-30Q74-54 40-26Z", "4A8EE0"), ("M22-52Q44-122 86-114Q106-94 92-68Q72-88 42-40Z", "34BCA8"), ("M16-64Q26-140 66-142Q90-130 82-100Q60-112 42-54Z", "FFB23E")])
            canvas.Soft(feather, Hex(color), 8);
        foreach (var x in (int[])[-10, 16]) canvas.Limb($"M{x}-18V-4M{x - 11}-1L{x}-5L{x + 10}-1", 7, beak);
        canvas.Soft("M-48-66Q-54-14 4-12Q60-14 56-62Q44-98 6-100Q-44-106-48-66Z", coat, 14);
        canvas.Soft("M6-70Q44-82 56-50Q46-24 18-32Q-4-42 6-70Z", collar.Mix(coat, 0.4f), 8);
        foreach (var (x, y, size) in ((int, int, int)[])[(-42, -156, 11), (-8, -155, 11), (-26, -162, 14)]) canvas.SoftOval(x, y, size, size * 1.1f, comb, 6);
        foreach (var (x, y) in ((int, int)[])[(-38, -68), (6, -70), (-16, -62)]) canvas.SoftOval(x, y, 16, 17, collar, 6);
        canvas.Soft("M-56-116Q-60-156-25-156Q8-156 9-116Q18-92 14-72Q-16-60-46-72Q-50-92-56-116Z", collar, 12);
        canvas.Oval(-57, -119, 9, 10, Hex("A8304A"));
        canvas.Soft("M-48-136Q-70-142-86-130Q-70-118-48-120Z", beak, 5);
        canvas.Soft("M-50-116Q-62-112-72-102Q-56-98-44-106Z", beak, 4);
        canvas.SoftOval(-42, -92, 8, 13, comb, 5);
        canvas.Oval(-25, -127, 13, 15, White);
        canvas.Eye(-27, -126, 12);
        canvas.Oval(-12, -106, 9, 6, Hex("FF7A7E", 170), blur: 1.5f);
    }

    /// <summary>A round bee in flight, 190 wide, who carries home a pail of honey.</summary>
    public static void BusyBee(this SKCanvas canvas)
    {
        foreach (var (x, turn, length) in new[] { (36, 28, 62), (2, -8, 74) })
        {
            using var wing = canvas.At(x, -42, turn);
            canvas.Box(new(-27, -length, 27, 12), 27, Hex("F4FDFF", 240), Hex("9ADCFA", 225));
            canvas.Oval(-8, -length * 0.6f, 7, 16, White.WithAlpha(190));
        }
        using var sting = Svg("M74-8L104 4L74 18Z");
        canvas.RoundedShape(sting, 5, Hex("5A3040"));
        using var body = Svg("M-88 0C-88-72 20-74 62-42C98-14 92 28 58 44C10 66-88 66-88 0Z");
        canvas.Shape(body, Colors("FFE873 FFC534 F0921E"));
        using (canvas.Inside(body))
        {
            foreach (var (x, width) in new[] { (10, 24), (58, 20) })
            {
                using var stripe = Svg($"M{x}-80Q{x + 22} 0 {x} 80");
                canvas.ShapeLine(stripe, width, Hex("5A3040"));
            }
            canvas.Oval(-10, -44, 66, 13, White.WithAlpha(110), blur: 7);
        }
        foreach (var (from, to) in new[] { (-56, -82), (-32, -34) })
        {
            using var feeler = Svg($"M{from}-46Q{from}-74 {to}-80");
            canvas.ShapeLine(feeler, 5, Hex("5A3040"));
            canvas.Disc(to, -80, 8, Hex("5A3040"));
        }
        foreach (var x in new[] { -64, -26 }) canvas.Eye(x, -8, 13);
        foreach (var x in new[] { -76, -12 }) canvas.Oval(x, 14, 10, 6, Hex("FF7E6A", 190));
        using var smile = Svg("M-56 12Q-45 26-34 12");
        canvas.ShapeLine(smile, 5, Hex("5A3040"));
        using var pail = canvas.At(-20, 84);
        canvas.HoneyPail();
    }

    public static void HoneyPail(this SKCanvas canvas, bool isEmpty = false)
    {
        using var handle = Svg("M-24-16Q0-62 24-16");
        canvas.ShapeLine(handle, 5, Hex("8A5A6A"));
        using var pail = Svg("M-27-18H27L20 24H-20Z");
        canvas.RoundedShape(pail, 5, Colors("FF9E86 D8485A"));
        canvas.Oval(0, -18, 28, 8, isEmpty ? Hex("6E2A46") : Hex("FFC23E"));
        if (!isEmpty) canvas.Box(new(6, -18, 17, 8), 5, Colors("FFC23E F0981E"));
    }

    /// <summary>A glazed pot, 150 wide, that runs over with honey; an empty one has cracks.</summary>
    public static void HoneyCrock(this SKCanvas canvas, bool isEmpty)
    {
        canvas.Oval(0, -2, 64, 9, Shadow.WithAlpha(120), blur: 5);
        canvas.Straight(16, -120, 40, -176, 9, Hex("B0703E"));
        canvas.Oval(41, -178, 13, 11, Hex("D08A4A"));
        using var belly = Svg("M-44-126H44C84-104 88-26 48 0H-48C-88-26-84-104-44-126Z");
        canvas.RoundedShape(belly, 6, Colors("5CE0D0 22A6B4 1C6A96"));
        using (canvas.Inside(belly))
        {
            canvas.Oval(-46, -70, 11, 34, White.WithAlpha(130), blur: 5);
            canvas.Oval(62, -50, 22, 66, Hex("1A3A7A", 70), blur: 9);
        }
        foreach (var (x, y) in new[] { (-17, -64), (17, -64), (0, -35) })
        {
            using var cell = Polygon([.. Enumerable.Range(0, 6).Select(i => OnCircle(x, y, 16, i * 60 + 30))]);
            canvas.RoundedShape(cell, 4, Colors("FFF3B0 FFC23E"));
        }
        canvas.Box(new(-56, -140, 56, -120), 10, Colors("8CF0DC 2AA8B4"));
        if (isEmpty)
        {
            using var cracks = Svg("M-40-122L-25-102L-33-88L-15-74L-20-54L-25-72L-44-86L-34-101ZM-33-88L-52-78L-34-84ZM32-122L50-98L42-84L58-62L36-82L42-97Z");
            using (canvas.At(1.5f, 2)) canvas.Shape(cracks, White.WithAlpha(120)); // its glaze has an edge
            canvas.Shape(cracks, Hex("1C4A66"));
            return;
        }
        using var honey = Svg("M-50-138Q0-160 50-138Q64-128 54-112Q44-84 36-112Q26-126 18-108Q8-78-4-110Q-14-126-24-110Q-34-64-46-110Q-64-126-50-138Z");
        canvas.Shape(honey, Colors("FFF3A0 FFC83E F0981E"));
        canvas.Oval(-14, -138, 26, 4, White.WithAlpha(190), blur: 1);
    }

    /// <summary>A woolly sheep, 150 wide, that looks at us.</summary>
    public static void WoollySheep(this SKCanvas canvas)
    {
        canvas.Oval(0, 0, 66, 8, Hex("1E5A44", 110), blur: 4);
        foreach (var x in new[] { -34, -14, 20, 38 }) canvas.Box(new(x - 6, -36, x + 6, 0), 5, Colors("7A5560 4E3448"));
        foreach (var (x, y, size) in new[] { (-46, -56, 25), (44, -52, 25), (-26, -38, 24), (4, -34, 25), (30, -36, 22), (-24, -78, 27), (8, -82, 28), (36, -74, 24), (0, -58, 36) })
            canvas.Disc(x, y, size, Colors("FFFFFF FFF4E4 E4CFE0"));
        foreach (var side in new[] { -1, 1 }) canvas.Oval(38 + side * 26, -82, 13, 7, Hex("6A4656"));
        canvas.Box(new(17, -106, 59, -48), 21, Colors("8A6270 5E3E50"));
        foreach (var x in new[] { 22, 38, 54 }) canvas.Disc(x, -106, 13, Colors("FFFFFF F4E4EC"));
        foreach (var x in new[] { 29, 47 })
        {
            canvas.Oval(x, -81, 8.5f, 10, White);
            canvas.Oval(x + 0.5f, -79, 6, 8, Ink);
            canvas.Disc(x - 1.5f, -83, 2.6f, White);
        }
        canvas.Oval(38, -65, 5, 3.5f, Hex("F2A0A8"));
        using var smile = Svg("M31-58Q38-51 45-58");
        canvas.ShapeLine(smile, 3, Hex("FFC8C8"));
    }
}

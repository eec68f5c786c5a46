/*
 * Draws a bee who carries a pail, the pail by itself, and a honey pot. Coordinates are fixed
 * around the canvas's current origin, so a caller places the canvas before the call. BusyBee ends
 * by moving that origin and calling HoneyPail; HoneyCrock stands alone. Parts are painted from
 * back to front, so the order of the calls decides what covers what.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A bee, and what she has brought home.</summary>
static class HoneyBeeArt
{
    /// <summary>A round bee in flight, 190 wide, who carries home a pail of honey.</summary>
    public static void BusyBee(this SKCanvas canvas)
    {
        // Each wing turns about its own root at (x, -42) and reaches upwards from there. The using
        // ends with each pass, so the second wing does not inherit the first one's turn.
        foreach (var (x, turn, length) in new[] { (36, 28, 62), (2, -8, 74) })
        {
            using var wing = canvas.At(x, -42, turn);
            canvas.Box(new(-27, -length, 27, 12), 27, Hex("F4FDFF", 240), Hex("9ADCFA", 225));
            canvas.Oval(-8, -length * 0.6f, 7, 16, White.WithAlpha(190));
        }
        // Painted before the body, which reaches to about x = 86 here and so hides the sting's
        // base at 74; the tip at 104 stays in sight.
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
        foreach (var x in new[] { -64, -26 })
        {
            canvas.Oval(x, -8, 11.18f, 13, Hex("3A2038"));
            canvas.Disc(x - 3.25f, -12.55f, 4.42f, White);
        }
        foreach (var x in new[] { -76, -12 }) canvas.Oval(x, 14, 10, 6, Hex("FF7E6A", 190));
        using var smile = Svg("M-56 12Q-45 26-34 12");
        canvas.ShapeLine(smile, 5, Hex("5A3040"));
        // In the pail's own units its handle peaks at -39, which is 45 here. The belly's lower
        // edge is at about 55, so handle and belly overlap and no gap shows.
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
            // Corners at 30, 90, 150 degrees and so on give a point at top and bottom and upright
            // sides 13.9 from the middle. The upper two cells, 34 apart, thus keep about 6 between
            // them.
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
        // Must follow the rim, over which it flows: its top curve rises to -149, above the rim's
        // edge at -140, and its longest drip ends near -87.
        using var honey = Svg("M-50-138Q0-160 50-138Q64-128 54-112Q44-84 36-112Q26-126 18-108Q8-78-4-110Q-14-126-24-110Q-34-64-46-110Q-64-126-50-138Z");
        canvas.Shape(honey, Colors("FFF3A0 FFC83E F0981E"));
        canvas.Oval(-14, -138, 26, 4, White.WithAlpha(190), blur: 1);
    }
}

/*
 * Draws the butterfly in layers from back to front: two mirrored pairs of wings, then the trunk,
 * feelers, head, face and hat, so that each later shape hides the joints of the earlier ones.
 * BestMan sets up the mirrored canvas and hands Wing an outline, an eye spot, four glass colours
 * and the ends of the veins; Wing knows nothing of left or right. Coordinates are relative to the
 * point where the wings grow, so the caller places and scales the whole figure through the canvas.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A butterfly whose wings are as rich as the chapel's windows. He has the rings.</summary>
static class BestManArt
{
    static readonly SKColor Fur = Hex("8A5CD0"), Border = Hex("3C1C74"), Gold = Hex("FFC23A");

    /// <summary>(0, 0) is where his wings grow. He is 220 wide and 210 high.</summary>
    public static void BestMan(this SKCanvas canvas)
    {
        foreach (var side in (int[])[-1, 1])
        {
            using var wings = canvas.At(0, 0);
            // Flips x for the left side, so one set of outlines serves both. The flip ends with
            // this turn of the loop, which is why the face below has to multiply by side itself.
            canvas.Scale(side, 1);
            Wing(canvas, "M4 4C34 0 80 8 88 38C92 60 76 74 64 74C70 92 58 104 48 94C44 84 42 80 36 70C18 54 6 30 4 4Z",
                new(48, 44), Colors("FFF0B8 FF9CC4 E84AA8 9A3CD0"), (70, 34), (66, 66), (40, 68));
            Wing(canvas, "M4 4C14-40 58-92 98-90C120-84 112-34 90-8C70 14 28 16 4 8Z",
                new(66, -38), Colors("FFF6A8 FFC23A FF8A3C F0487C"), (92, -74), (102, -44), (78, -8), (40, 2));
        }
        Trunk(canvas);
        foreach (var side in (int[])[-1, 1])
        {
            using var feeler = Svg($"M{side * 16}-70C{side * 24}-98 {side * 40}-106 {side * 50}-98");
            canvas.ShapeLine(feeler, 3.6f, Border);
            canvas.Ball(side * 50, -97, 5, Gold.Lighter(0.5f), Gold);
        }
        canvas.Ball(0, -44, 31, Fur.Lighter(0.45f), Fur.Mix(Border, 0.35f));
        foreach (var side in (int[])[-1, 1])
        {
            canvas.Oval(side * 13, -46, 8, 11, Hex("2A1250"));
            canvas.Disc(side * 13 - 2, -50, 3.4f, White);
            canvas.Oval(side * 21, -32, 6, 4, Hex("FF7FA6", 210));
        }
        using (var smile = Svg("M-8-33Q0-24 8-33")) canvas.ShapeLine(smile, 3.4f, Hex("2A1250"));
        canvas.Thing("top-hat", 4, -86, 50, turn: 6);
    }

    /// <param name="tips">Where its veins end.</param>
    static void Wing(SKCanvas canvas, string outline, SKPoint eye, SKColor[] glass, params (int X, int Y)[] tips)
    {
        using var wing = Svg(outline);
        canvas.Body(wing, glass[2]);
        using var inside = canvas.Inside(wing);
        canvas.Glow(8, 2, 124, glass);
        foreach (var (x, y) in tips)
        {
            // The bend sits at half the way, pushed aside by 0.08 of the length. For the tip (70,
            // 34) it is (37.7, 11.4) instead of (35, 17).
            using var vein = Svg($"M6 4Q{x * 0.5f + y * 0.08f} {y * 0.5f - x * 0.08f} {x} {y}");
            canvas.ShapeLine(vein, 2.6f, Border.WithAlpha(170));
        }
        canvas.Disc(eye.X, eye.Y, 11, Border);
        canvas.Disc(eye.X, eye.Y, 8, Hex("8CF0F4"), Hex("3C8CE8"));
        canvas.Disc(eye.X - 2.5f, eye.Y - 3, 2.6f, White);
        // The clip is still on, so just the inner half of these 17 shows, a rim 8.5 wide. It comes
        // after the veins to cover their ends.
        canvas.ShapeLine(wing, 17, Border);
        using var measure = new SKPathMeasure(wing);
        for (var way = 34f; way < measure.Length - 30; way += 15)
        {
            measure.GetPositionAndTangent(way, out var spot, out var ahead);
            // (-ahead.Y, ahead.X) points to the right of the direction of travel, which is inwards
            // as long as an outline runs clockwise on the screen. 4.4 is about the middle of the
            // visible rim.
            canvas.Disc(spot.X - ahead.Y * 4.4f, spot.Y + ahead.X * 4.4f, 2.3f, Hex("FFF4D0"));
        }
    }

    /// <summary>With his bow tie, and the rings on it: they didn't get lost in forty years.</summary>
    static void Trunk(SKCanvas canvas)
    {
        canvas.Soft("M-16-16Q0-24 16-16Q24 10 13 40Q7 62 0 72Q-7 62-13 40Q-24 10-16-16Z", Fur, 6);
        foreach (var y in (int[])[26, 40, 53])
        {
            // The stripes shorten as the trunk tapers: half of one is 17.2 wide at y 26 and 9.1 at
            // y 53.
            using var stripe = Svg($"M{y * 0.3f - 25} {y}Q0 {y + 9} {25 - y * 0.3f} {y}");
            canvas.ShapeLine(stripe, 5, Hex("FFE08A"));
        }
        foreach (var side in (int[])[-1, 1]) canvas.OvalLine(side * 6, 14, 8, 9, 4, Gold);
        canvas.Thing("ribbon", 0, -7, 42);
    }
}

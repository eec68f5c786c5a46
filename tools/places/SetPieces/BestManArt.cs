/*
 * Draws a butterfly in a suit, around the point where his wings grow. BestMan paints from back to
 * front: Wing twice for each side, then Suit over the wing roots, then feelers, head and hat. Each
 * layer hides the loose ends of the one before, so the order matters. The wings are described for
 * the right side only and mirrored for the left.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A butterfly in his best coat, whose wings are as rich as the chapel's windows. He has the rings.</summary>
static class BestManArt
{
    static readonly SKColor Coat = Hex("4A2C8C"), Border = Hex("3C1C74"), Gold = Hex("FFC23A");

    static readonly Face Happy = new(Hex("8A4AD8")) { EyeSize = 14, EyesApart = 20, Smile = 12, Laugh = 13, BrowTilt = 12 };

    /// <summary>(0, 0) is where his wings grow. He is 220 wide and 210 high.</summary>
    public static void BestMan(this SKCanvas canvas)
    {
        foreach (var side in (int[])[-1, 1])
        {
            // It moves nothing, but its end takes back the mirroring below, which would otherwise
            // stay for the other side and the suit.
            using var wings = canvas.At(0, 0);
            canvas.Scale(side, 1);
            // The lower wing comes first, so that the upper one overlaps it.
            Wing(canvas, "M4 4C34 0 80 8 88 38C92 60 76 74 64 74C70 92 58 104 48 94C44 84 42 80 36 70C18 54 6 30 4 4Z",
                new(48, 44), Colors("FFF0B8 FF9CC4 E84AA8 9A3CD0"), (70, 34), (66, 66), (40, 68));
            Wing(canvas, "M4 4C14-40 58-92 98-90C120-84 112-34 90-8C70 14 28 16 4 8Z",
                new(66, -38), Colors("FFF6A8 FFC23A FF8A3C F0487C"), (92, -74), (102, -44), (78, -8), (40, 2));
        }
        Suit(canvas);
        foreach (var side in (int[])[-1, 1])
        {
            using var feeler = Svg($"M{side * 16}-70C{side * 24}-98 {side * 40}-106 {side * 50}-98");
            canvas.ShapeLine(feeler, 3.6f, Border);
            canvas.Ball(side * 50, -97, 5, Gold.Lighter(0.5f), Gold);
        }
        // The smaller scale ends with this block; the hat after it is placed in the full-size
        // space again.
        using (canvas.At(0, -40, scale: 0.8f))
        {
            canvas.Head(Hex("FFD0A6"), Happy, jaw: -2);
            canvas.PartedHair(Hex("7A3A2C"));
        }
        canvas.Thing("top-hat", 4, -86, 56, turn: 6);
    }

    /// <param name="tips">Where its veins end.</param>
    static void Wing(SKCanvas canvas, string outline, SKPoint eye, SKColor[] glass, params (int X, int Y)[] tips)
    {
        using var wing = Svg(outline);
        canvas.Body(wing, glass[2]);
        // From here on, drawing is kept inside the outline, so half of the wide border line is cut
        // off and 8.5 of its 17 remains.
        using var inside = canvas.Inside(wing);
        canvas.Glow(8, 2, 124, glass);
        foreach (var (x, y) in tips)
        {
            // The bend is the middle of the way, pushed sideways by 0.08 of the vein's run. For
            // the tip (92, -74) it is about (40, -44) instead of (43, -41).
            using var vein = Svg($"M6 4Q{x * 0.5f + y * 0.08f} {y * 0.5f - x * 0.08f} {x} {y}");
            canvas.ShapeLine(vein, 2.6f, Border.WithAlpha(170));
        }
        canvas.Disc(eye.X, eye.Y, 11, Border);
        canvas.Disc(eye.X, eye.Y, 8, Hex("8CF0F4"), Hex("3C8CE8"));
        canvas.Disc(eye.X - 2.5f, eye.Y - 3, 2.6f, White);
        canvas.ShapeLine(wing, 17, Border);
        using var measure = new SKPathMeasure(wing);
        // Dots begin 34 along the outline and stop 30 before its end, which keeps them away from
        // the root.
        for (var way = 34f; way < measure.Length - 30; way += 15)
        {
            measure.GetPositionAndTangent(way, out var spot, out var ahead);
            // A quarter turn of the direction points inwards because the outlines run clockwise;
            // one drawn the other way would lose its dots outside the wing. 4.4 is about the
            // middle of the visible border.
            canvas.Disc(spot.X - ahead.Y * 4.4f, spot.Y + ahead.X * 4.4f, 2.3f, Hex("FFF4D0"));
        }
    }

    static void Suit(SKCanvas canvas)
    {
        canvas.Soft("M-17-12Q0-18 17-12Q23 14 14 40Q8 60 0 72Q-8 60-14 40Q-23 14-17-12Z", Coat, 6);
        canvas.Soft("M-9-14H9L0 26Z", Hex("FFFBF2"), 3);
        // Both buttons sit below the tip of the shirt, which ends at 26.
        foreach (var y in (int[])[34, 46]) canvas.Disc(0, y, 2.6f, Gold.Lighter(0.4f), Gold);
        canvas.Rod(-16, 0, -27, 18, 9, Coat.Lighter(0.12f));
        canvas.Ball(-27, 20, 6.5f, White, Hex("E4D4F0"));
        canvas.Rod(16, 0, 33, 10, 9, Coat.Lighter(0.12f));
        canvas.OvalLine(40, -3, 8, 9, 4.4f, Gold); // they didn't get lost in forty years
        canvas.Ball(40, -14, 4.4f, White, Hex("8CE4F4"));
        // The hand comes after the ring and covers its lower rim, so that he seems to hold it.
        canvas.Ball(35, 9, 6.5f, White, Hex("E4D4F0"));
        canvas.Thing("ribbon", 0, -5, 34);
    }
}

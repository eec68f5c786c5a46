/*
 * Paints the route's pictures around the point (0, 0), mostly from ready-made pieces, with the
 * coach and the box drawn from plain shapes. Each painter works from back to front, so the order
 * of its calls decides what covers what. The coach takes place, scale and colours from its caller,
 * which lets two steps of the route and the ballroom's banner share it.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Merge;

/// <summary>The twelve things of the Midnight Ball, each in a square of 160, and its box.</summary>
static class BallThings
{
    /// <summary>
    /// The order is the merge order, from the needle to the palace, so moving an entry changes
    /// which thing a step shows.
    /// </summary>
    public static readonly Action<SKCanvas>[] Route =
    [
        canvas => canvas.Piece("sewing-needle", 0, 0, 176),
        canvas => canvas.Piece("thread", 0, 0, 164),
        canvas => canvas.Piece("ribbon", 0, 0, 170),
        canvas => canvas.Piece("gloves", 0, 0, 166, filter: PlaceArt.Dyed("C9A0FF", lift: 0.3f)),
        canvas => canvas.Piece("folding-hand-fan", 0, -10, 164),
        Slipper,
        canvas => canvas.Piece("dress", 0, -12, 164),
        CrownOnCushion,
        canvas => canvas.Piece("princess", 0, -15, 174),
        canvas => Coach(canvas, 0, -4, 1.04f, Colors("FFB14A F2680F")),
        GoldCoach,
        Palace,
    ];

    public static void Slipper(SKCanvas canvas)
    {
        canvas.Piece("high-heeled-shoe", 0, -10, 156, filter: PlaceArt.Dyed("78D2FF", lift: 0.55f));
        canvas.Spark(-26, -36, 18, White);
        canvas.Spark(40, 26, 13, White);
    }

    public static void Coach(SKCanvas canvas, float x, float y, float scale, SKColor[] shell)
    {
        // All that follows is drawn in the coach's own units until the method returns. The shell
        // needs at least two colours, as shell[1] gives the dark edge.
        using var place = canvas.At(x, y, scale: scale);
        canvas.Curve("M0-52C0-72 14-80 26-70", 9, Hex("3FA04A"));
        // The middle rib comes last, so that it lies over the two side ribs. Together they span
        // -66 to 66.
        foreach (var middle in new[] { -26, 26, 0 })
        {
            canvas.Box(Around(middle, -8, 80, 98), 42, shell[1].Darker(0.25f));
            canvas.Box(Around(middle, -8, 74, 93), 40, shell);
        }
        canvas.Box(Around(0, -12, 44, 54), 20, Hex("FFEFA0"));
        canvas.Box(Around(0, -12, 34, 44), 16, Colors("3444C4 8FB8FF"));
        canvas.Curve("M-76 14C-76 44-50 42 0 42C50 42 76 44 76 14", 7, Hex("D98E1E"));
        foreach (var hub in new[] { -44, 44 })
        {
            using var wheel = canvas.At(hub, 44);
            // Eight spokes, 45 degrees apart, go under the rim, which hides their outer ends.
            foreach (var end in Enumerable.Range(0, 8).Select(spoke => OnCircle(0, 0, 22, spoke * 45)))
                canvas.Straight(0, 0, end.X, end.Y, 4, Bronze);
            canvas.OvalLine(0, 0, 23, 23, 9, Bronze);
            canvas.OvalLine(0, 0, 23, 23, 5, GoldThread);
        }
    }

    public static void Hatbox(SKCanvas canvas)
    {
        var box = new SKRect(-68, -40, 68, 74);
        canvas.BoxShadow(box, 30, 6, 4, 90);
        canvas.Box(box, 30, Colors("B5C6FF 6F86E8"));
        // Five stripes, at -54, -27, 0, 27 and 54. They run on to 80, below the box's edge at 74,
        // so the clip is what gives them the box's rounded foot.
        using (canvas.Inside(box, 30))
            for (var x = -54; x < 68; x += 27) canvas.Straight(x, -40, x, 80, 11, White.WithAlpha(120));
        // The lid is painted after the stripes and covers their tops.
        canvas.Box(new(-76, -50, 76, -12), 18, Colors("5D70E0 3444C4"));
        canvas.Oval(0, -48, 75, 19, Hex("C9D6FF"));
        canvas.Piece("ribbon", 0, -54, 74, filter: PlaceArt.Dyed("F2F4FF", lift: 0.55f));
    }

    static void CrownOnCushion(SKCanvas canvas)
    {
        canvas.Box(new(-70, 18, 70, 62), 22, Colors("FF7A9A B81E56"));
        canvas.Disc(-70, 54, 9, GoldThread);
        canvas.Disc(70, 54, 9, GoldThread);
        canvas.Piece("crown", 0, -20, 132);
    }

    static void GoldCoach(SKCanvas canvas)
    {
        Coach(canvas, 30, -16, 0.8f, Colors("FFF3A0 F2AE34"));
        canvas.Piece("crown", 30, -68, 40);
        // The horse is drawn last and so stands in front of the coach.
        canvas.Piece("horse", -38, 14, 108, filter: PlaceArt.Dyed("F4F0FF", lift: 0.42f));
    }

    static void Palace(SKCanvas canvas)
    {
        canvas.Disc(0, -4, 80, Colors("1C2374 6F66D8"));
        foreach (var (x, y, color) in new[] { (-46, -44, "FF8FD0"), (48, -46, "8FE8FF") })
        {
            // Twenty bulbs, 18 degrees apart, lie in turn at radius 14 and 27, which makes two
            // rings of ten. The castle comes later and covers those behind it.
            for (var ray = 0; ray < 20; ray++)
                canvas.Bulb(OnCircle(x, y, 14 + ray % 2 * 13, ray * 18).X, OnCircle(x, y, 14 + ray % 2 * 13, ray * 18).Y, 2.8f, Hex(color));
        }
        canvas.Piece("castle", 0, 6, 150);
    }
}

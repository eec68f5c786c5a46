/*
 * Paints ice over a tile: DrawIce lays a translucent block with icicles on it, and
 * DrawIceSplinters a ring of flying shards for the break. Both are canvas extensions centred on
 * (x, y) and keep no state between calls. Shapes are fixed outlines and the random numbers have a
 * fixed seed, so equal arguments paint the same picture.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Art;

static class IceArt
{
    /// <summary>Drawn over a tile: the tile stays visible.</summary>
    public static void DrawIce(this SKCanvas canvas, float x, float y)
    {
        using var place = canvas.At(x, y);
        // Painted before the block, which reaches down to y 70 and so lies over their roots at 60;
        // the tips, at 76 to 88, hang out below it.
        Icicles(canvas);
        var block = new SKRect(-68, -69, 68, 70);
        canvas.BoxLine(block, 30, 6, Hex("2E86C8", 200));
        canvas.Box(block, 30, Hex("DDF8FF", 120), Hex("8ADAFB", 92), Hex("4FB2EC", 150));
        canvas.BoxLine(block.Inset(5), 26, 5, White.WithAlpha(230));

        // Holds to the end of the method, so the reflections, which start and end outside the
        // block, are cut at its inner edge.
        using var clip = canvas.Inside(block.Inset(8), 22);
        canvas.Straight(-80, 26, 30, -84, 20, White.WithAlpha(120)); // reflections
        canvas.Straight(-64, 54, 62, -72, 9, White.WithAlpha(100));
        using var crack = Svg("M20 60L34 34L60 26M34 34L26 14");
        canvas.ShapeLine(crack, 3, White.WithAlpha(200));
    }

    /// <summary>The moment the ice breaks: splinters fly off.</summary>
    public static void DrawIceSplinters(this SKCanvas canvas, float x, float y)
    {
        const int count = 13;
        var random = new Random(3);
        using var splinter = Svg("M-17 8L-3-17L16 3L3 15Z");
        for (var i = 0; i < count; i++)
        {
            // Thirteen splinters stand about 27.7 degrees apart, 58 to 83 from the middle. Radius,
            // turn and scale draw from one random sequence, so reordering these calls changes the
            // picture.
            var spot = OnCircle(x, y, 58 + random.Next(26), i * 360f / count);
            using var place = canvas.At(spot.X, spot.Y, turn: random.Next(360), scale: 0.7f + 0.4f * random.NextSingle());
            canvas.ShapeLine(splinter, 6, Hex("3C9AD6", 150));
            canvas.ShapeLine(splinter, 3, White);
            canvas.Shape(splinter, Colors("E6FBFF 6CCBF5"));
        }
    }

    static void Icicles(SKCanvas canvas)
    {
        using var icicles = Svg("M-63 60L-51 76L-40 60M-37 60L-25 79L-14 60M-11 60L1 82L12 60M15 60L27 85L38 60M41 60L53 88L64 60");
        canvas.ShapeLine(icicles, 4, Hex("3C9AD6"));
        canvas.Shape(icicles, Colors("BDEEFF F2FDFF"));
    }
}

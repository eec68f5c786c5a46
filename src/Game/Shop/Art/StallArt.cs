/*
 * Draws the parts of the market stall straight onto a canvas, as extension methods that share only
 * the colours and the stripe count. Each works from back to front: shadows and ground first, then
 * the solid pieces, then thin lines and highlights, so changing the order of calls changes what
 * covers what. ShopPainters registers the shelf and the awning as pictures.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Shop;

/// <summary>The market stall: its wall, its shelves and its awning.</summary>
static class StallArt
{
    /// <summary>
    /// An odd count puts a whole stripe in the middle: for i = 4, from is -0.5, and the stripe
    /// spans -0.5 to 0.5.
    /// </summary>
    const int Stripes = 9;

    static readonly SKColor Seam = Hex("4A2238");

    public static void Boards(this SKCanvas canvas, SKRect wall)
    {
        const float width = 135;
        // The fixed seed repeats the same boards at every painting. One more or one fewer draw
        // from it changes all that come after.
        var random = new Random(7);
        using var flat = new SKPaint { Color = Seam }; // plain fills: this is the largest picture of the shop
        canvas.DrawRect(wall, flat);
        for (var left = wall.Left; left < wall.Right; left += width)
        {
            flat.Color = Hex("7A3E48").Mix(Hex("96524A"), random.NextSingle());
            // The board is 6 narrower than its step, so the ground colour shows as a seam 6 wide
            // between neighbours.
            canvas.DrawRect(left + 3, wall.Top, width - 6, wall.Height, flat);
            canvas.Straight(left + 7, wall.Top, left + 7, wall.Bottom, 4, White.WithAlpha(22));
            for (var i = 0; i < 7; i++)
            {
                // Next excludes its upper bound, so the grain starts 22 to 111 from the left, well
                // inside a board that spans 3 to 132.
                var (x, y) = (left + random.Next(22, 112), wall.Top + random.NextSingle() * wall.Height);
                canvas.Straight(x, y, x, y + random.Next(90, 300), 3, Seam.WithAlpha(60));
            }
        }
    }

    public static void Shelf(this SKCanvas canvas)
    {
        canvas.Box(new(-530, 0, 530, 34), 12, Shadow.WithAlpha(80));
        canvas.Box(new(-534, -34, 534, -6), 10, Colors("D99552 F3BE7C"));
        canvas.Box(new(-538, -10, 538, 20), 10, Colors("E0A05C A8622C"));
        canvas.Straight(-526, -8, 526, -8, 3, Hex("FFE6B8"));
        foreach (var x in new[] { -490, -170, 170, 490 }) canvas.Disc(x, 6, 5, Hex("6B3A1C"));
    }

    /// <summary>Striped cloth that widens towards the player and ends in scallops.</summary>
    public static void Awning(this SKCanvas canvas)
    {
        const float lower = Stage.CanvasWidth / Stripes, upper = lower * 0.84f;
        canvas.Box(new(-540, -130, 540, 40), 0, Hex("B82850"));
        canvas.Box(new(-540, 60, 540, 150), 0, Shadow.WithAlpha(150), Shadow.Clear());
        // One stripe more on each side than fit the lower edge. At the top a stripe has only 0.84
        // of that width, and 11 * 0.84 = 9.24 still covers all nine widths.
        for (var i = -1; i <= Stripes; i++)
        {
            var from = i - Stripes / 2f;
            // For i = -1 the remainder is -1, not 1; comparing with 0 keeps the colours
            // alternating there too.
            var cloth = i % 2 == 0 ? Colors("C82A55 FF6F7E") : Colors("EBCFC0 FFFBF0");
            using var slope = Polygon(
                new(from * upper, -130), new((from + 1) * upper, -130), new((from + 1) * lower, 44), new(from * lower, 44));
            canvas.Shape(slope, cloth);
            // The invariant format keeps a point as the decimal sign, which the path syntax needs.
            // The scallop starts at 42, 2 above the end of the slope, falls straight to 68 and
            // swings down to about 114 and back.
            using var scallop = Svg(FormattableString.Invariant($"M{from * lower} 42h{lower}v26c0 62 {-lower} 62 {-lower} 0z"));
            canvas.Shape(scallop, cloth[1].Mix(cloth[0], 0.3f), cloth[0]);
            canvas.ShapeLine(scallop, 3, Hex("8E1740", 110));
        }
        // Drawn last, the thread covers the joint between slopes and scallops.
        canvas.Straight(-540, 42, 540, 42, 8, GoldThread);
    }
}

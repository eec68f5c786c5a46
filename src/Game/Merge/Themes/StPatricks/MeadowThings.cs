/*
 * Draws the route's things round the point (0, 0), some from one ready picture and some from
 * several pieces laid over one another. Rainbow and PotOfGold are extension methods that MeadowArt
 * uses too, for its banner, strip and arch. Later calls cover earlier ones, which hides the
 * rainbows' feet behind clouds and sinks the coins into the pot.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Merge;

/// <summary>The twelve things of Lucky Meadow, each in a square of 160.</summary>
static class MeadowThings
{
    public static readonly Action<SKCanvas>[] Route =
    [
        canvas => canvas.Piece("beans", 0, 0, 160),
        canvas => canvas.Piece("seedling", 0, 0, 170),
        canvas => canvas.Piece("shamrock", 0, 0, 170),
        Posy,
        canvas => canvas.Piece("potted-plant", 0, -8, 164),
        CloverBasket,
        canvas => canvas.Piece("deciduous-tree", 0, -10, 170),
        canvas => canvas.Piece("hut", 0, -10, 164),
        canvas => canvas.Piece("house-with-garden", 0, -12, 160),
        canvas => canvas.Piece("castle", 0, -12, 166, filter: GreenRoofs),
        canvas => WholeRainbow(canvas, 0, 34, 76),
        RainbowsEnd,
    ];

    /// <summary>
    /// Outermost first. MeadowArt.Strip relies on there being six.
    /// </summary>
    static readonly SKColor[] Bands = Colors("FF5A6E FF9F3E FFE14A 62D65A 45B8FF 9A6BF0");

    /// <summary>Red and green change places.</summary>
    static SKColorFilter GreenRoofs => SKColorFilter.CreateColorMatrix(
        [0, 1, 0, 0, 0.02f, 0.88f, 0.08f, 0, 0, 0.03f, 0, 0.25f, 0.7f, 0, 0, 0, 0, 0, 1, 0]);

    /// <summary>The upper half of an oval, from the outer band inwards.</summary>
    public static void Rainbow(this SKCanvas canvas, float x, float y, float halfWidth, float height, float band)
    {
        // Stroke i is centred (i + 0.5) bands inside the oval: with a band of 17, 8.5 for the
        // first and 93.5 for the last. y is the oval's middle and so the height of the rainbow's
        // feet.
        foreach (var (i, color) in Bands.Index())
        {
            // One wider than the band, so neighbours overlap and no gap shows between the colours.
            using var paint = Strokes.Line(band + 1, color);
            paint.StrokeCap = SKStrokeCap.Butt;
            canvas.DrawArc(Around(x, y, 2 * halfWidth, 2 * height).Inset((i + 0.5f) * band), 180, 180, false, paint);
        }
    }

    public static void PotOfGold(this SKCanvas canvas, float x, float y, float size)
    {
        // All that follows is drawn for a size of 100: 150 scales it by 1.5, 112 by 1.12.
        using var place = canvas.At(x, y, scale: size / 100);
        canvas.Glow(0, -26, 62, Hex("FFF3A0", 220));
        foreach (var (coinX, coinY) in new[] { (0, -44), (-16, -36), (16, -37), (-28, -26), (28, -26), (-9, -26), (10, -27) })
            canvas.Coin(coinX, coinY, 26);
        canvas.Box(Around(-24, 44, 16, 16), 6, Hex("241B3C"));
        canvas.Box(Around(24, 44, 16, 16), 6, Hex("241B3C"));
        using var belly = Svg("M-36-16C-62 16-44 47 0 47C44 47 62 16 36-16Z");
        canvas.Shape(belly, Colors("5A5480 2E2749 1D1733"));
        canvas.Oval(-28, 10, 6, 14, White.WithAlpha(80), blur: 2);
        // Comes after the coins and the belly, so the rim covers the lower edge of the heap.
        canvas.Box(Around(0, -15, 90, 15), 8, Colors("7C76A6 352D55"));
        canvas.Piece("four-leaf-clover", 2, 17, 42);
        canvas.Spark(30, -46, 11, White);
    }

    static void Posy(SKCanvas canvas)
    {
        canvas.Piece("four-leaf-clover", -38, 0, 104, turn: -40);
        canvas.Piece("four-leaf-clover", 40, 0, 104, turn: 40);
        canvas.Piece("four-leaf-clover", 0, -34, 112);
        canvas.Piece("ribbon", 0, 46, 80);
    }

    static void CloverBasket(SKCanvas canvas)
    {
        canvas.Piece("basket", 0, -6, 164);
        foreach (var (x, y, turn) in new[] { (-42, -14, -30), (42, -14, 30), (-16, -30, -10), (18, -28, 14), (0, -2, 0) })
            canvas.Piece("four-leaf-clover", x, y, 60, turn);
    }

    static void WholeRainbow(SKCanvas canvas, float x, float y, float radius)
    {
        canvas.Rainbow(x, y, radius, radius * 1.35f, radius * 0.1f);
        // With a radius of 76 the six bands take 45.6, so a foot reaches from 30.4 to 76 out; a
        // cloud 72.2 wide, centred 47.12 out, covers it.
        canvas.Piece("cloud", x - radius * 0.62f, y - 2, radius * 0.95f);
        canvas.Piece("cloud", x + radius * 0.62f, y - 2, radius * 0.95f);
    }

    static void RainbowsEnd(SKCanvas canvas)
    {
        canvas.Rainbow(0, 30, 82, 108, 6);
        canvas.Piece("cloud", -60, 34, 56);
        canvas.Piece("cloud", 60, 34, 56);
        // Drawn last, so the pot stands in front of the rainbow and both clouds.
        canvas.PotOfGold(0, 22, 112);
    }
}

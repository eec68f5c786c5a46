/*
 * Paints the glacier's ice, coats, gold and map button, and registers each picture under the key
 * by which sprites ask for it. One Slab drawing underlies the whole floe, the shore and the broken
 * pieces, so a platform can swap one for another without a jump in shape. Floe is shared further:
 * it also makes the shards, the map button and the scenery of PolarNightArt.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Glacier;

/// <summary>What floats and stands on the glacier's water: floes, ice cubes, climbers' coats, the gold.</summary>
static class IceFloeArt
{
    /// <summary>
    /// Coats counts the crowd's coats only; Register paints one more for the player. Pieces must
    /// equal the number of entries in Cuts.
    /// </summary>
    public const int Coats = 5, Pieces = 3;

    /// <summary>
    /// The snow's outline runs from -200 to 198, which is why Floe takes 400 as its natural width.
    /// </summary>
    const string Rim = "M-200-4L-168-52L-84-78L30-82L138-64L198-16L184 38L104 72L-20 82L-140 60Z";

    /// <summary>The parts into which a floe breaks, from left to right.</summary>
    static readonly string[] Cuts =
    [
        "M-260-120H-60L-84-30L-44 10L-80 70V180H-260Z", "M-60-120H70L96-36L56 14L90 76V180H-80V70L-44 10L-84-30Z",
        "M70-120H260V180H90V76L56 14L96-36Z",
    ];

    public static void Register()
    {
        Pictures.Add("Glacier[Floe]", 460, 300, canvas => Floe(canvas, 0, 0, 400));
        Pictures.Add("Glacier[Shore]", 460, 300, Shore, margin: 30);
        foreach (var piece in Enumerable.Range(0, Pieces))
            Pictures.Add($"Glacier[Piece{piece}]", 460, 300, canvas => Piece(canvas, piece));
        // Six skins fill indexes 0 to 5. Yellow must stay at index Coats, since that is the one
        // the player's icon asks for.
        foreach (var (i, skin) in new[] { Skin.Red, Skin.Green, Skin.Pink, Skin.Violet, Skin.Blue, Skin.Yellow }.Index())
            Pictures.Add($"Glacier[Coat{i}]", 90, 64, canvas => Coat(canvas, skin), margin: 12);
        Pictures.Add("Glacier[Shards]", 400, 170, canvas =>
        {
            foreach (var (x, y, width) in ((int, int, int)[])
            [
                (-20, -46, 70), (110, -26, 120), (-120, -6, 100), (30, 36, 80), (150, 46, 44),
            ])
                Floe(canvas, x, y, width);
        });
        Pictures.Add("Glacier[Cube]", 130, 156, Cube, margin: 8);
        // The dark oval goes over the wider light one, which leaves a pale ring of foam around it.
        Pictures.Add("Glacier[Ripple]", 220, 76, canvas =>
        {
            canvas.Oval(0, 0, 104, 34, Hex("9FE8FF", 60));
            canvas.OvalLine(0, 0, 104, 34, 3, White.WithAlpha(120));
            canvas.Oval(0, 4, 82, 25, Hex("0E4E9E", 120));
            canvas.OvalLine(0, 4, 82, 25, 5, White.WithAlpha(210));
        }, margin: 10);
        Pictures.Add("Glacier[Gold]", 360, 260, Gold, margin: 70);
        // The floe comes first, so that the penguin stands on its snow.
        Pictures.Add("Glacier[Entrance]", 190, 190, canvas =>
        {
            Floe(canvas, 0, 50, 200);
            canvas.Stand("penguin", 0, 66, 165);
        }, margin: 30);
    }

    /// <summary>(x, y) is the middle of its snow.</summary>
    public static void Floe(SKCanvas canvas, float x, float y, float width)
    {
        // A width of 200 gives a scale of 0.5 for all that follows. Disposing of the placement on
        // return keeps the caller's next drawing from being shifted.
        using var place = canvas.At(x, y, scale: width / 400);
        canvas.Oval(0, 56, 222, 86, Hex("9FE8FF", 70));
        canvas.OvalLine(0, 52, 212, 80, 4, White.WithAlpha(110));
        Slab(canvas);
    }

    /// <summary>Snow on solid rock, where the way begins: it stays when all ice has broken.</summary>
    static void Shore(SKCanvas canvas)
    {
        // Uses the common slab in rock colours, then puts the tent and flag on top of its snow.
        canvas.OvalLine(0, 52, 212, 80, 5, White.WithAlpha(150));
        Slab(canvas, Colors("A99CC0 786C98 4C4270"), Hex("2E2550", 90));
        canvas.Stand("tent", -112, -8, 118);
        canvas.Straight(132, -8, 132, -112, 7, Hex("8A5448"));
        using var flag = Svg("M134-112L186-94L134-74Z");
        canvas.RoundedShape(flag, 8, Skin.Red.Top, Skin.Red.Bottom);
    }

    static void Slab(SKCanvas canvas) => Slab(canvas, Colors("9FE2FF 6CC4F8 3690E4"), Hex("2A6CD0", 80));

    static void Slab(SKCanvas canvas, SKColor[] below, SKColor dark)
    {
        using var rim = Svg(Rim);
        using var side = Svg("M-200-4L-194 38L-134 104L-18 126L100 116L178 80L198-16Z");
        // Painted from below upwards: the side, its dark facets, then the snow, which covers the
        // side's upper edge.
        canvas.RoundedShape(side, 10, below);
        // The corners are points of the two outlines, such as 104 72 on the rim and 100 116 on the
        // side; whoever reshapes those must move these as well.
        foreach (var facet in (string[])["M-140 60L-20 82L-18 126L-134 104Z", "M104 72L184 38L178 80L100 116Z"])
        {
            using var shade = Svg(facet);
            canvas.Shape(shade, dark);
        }
        canvas.RoundedShape(rim, 16, White, Hex("F0FAFF"), Hex("CDEEFF"));
        canvas.Oval(20, 8, 130, 42, Hex("A8DCFA", 90), blur: 10);
        // Each icicle is 20 wide at its root and hangs 34 down from the given point.
        foreach (var (x, y) in ((int, int)[])[(-150, 60), (-96, 72), (40, 82), (140, 60)])
        {
            using var icicle = Polygon(new(x - 10, y), new(x + 10, y), new(x, y + 34));
            canvas.Shape(icicle, Hex("D6F1FF"), White);
        }
        canvas.Spark(-140, -26, 13, White);
    }

    static void Piece(SKCanvas canvas, int piece)
    {
        // Clips first and then paints the whole slab, so the three pieces laid on one spot make up
        // an unbroken floe. Neighbouring cuts share their edge, for instance -84 -30 and -44 10; a
        // point moved in one must move in the other, or a gap or overlap appears.
        using var cut = Svg(Cuts[piece]);
        using var inside = canvas.Inside(cut);
        Slab(canvas);
    }

    static void Coat(SKCanvas canvas, Skin skin)
    {
        canvas.Oval(0, 28, 36, 9, Hex("2A6CD0", 80));
        // The body is painted after these and hides their inner part: a disc reaches from 24 to
        // 46, the body to 33, so 13 stick out on each side.
        foreach (var side in (int[])[-1, 1])
        {
            canvas.Oval(side * 15, 24, 13, 8, Hex("5A3418"));
            canvas.Disc(side * 35, -2, 11, skin.Lip);
        }
        canvas.Box(Around(0, -6, 66, 56), 22, skin.Rim);
        canvas.Box(Around(0, -7, 59, 50), 20, skin.Top, skin.Bottom);
        canvas.Straight(-24, 15, 24, 15, 8, White);
    }

    static void Cube(SKCanvas canvas)
    {
        var box = Around(0, 0, 126, 152);
        canvas.Box(box, 22, Hex("BDEBFF", 84), Hex("3CB0FA", 120));
        canvas.BoxLine(box, 22, 6, Hex("EAFBFF"));
        canvas.Straight(-42, -26, -16, -56, 9, White.WithAlpha(220));
        canvas.Straight(-42, 0, -34, -10, 7, White.WithAlpha(200));
        canvas.Spark(46, 48, 16, White);
    }

    static void Gold(SKCanvas canvas)
    {
        canvas.Glow(0, 10, 195, Hex("FFF0A0", 210), Hex("FFD860", 0));
        using var heap = Svg("M-168 112Q-90 40-46-40Q0-90 46-40Q90 40 168 112Q0 140-168 112Z");
        canvas.Shape(heap, Hex("FFD84A"), Hex("D88410"));
        // A fixed seed gives the same heap at every painting.
        var random = new Random(2);
        // Row 0 has one coin and row 6 has seven, 28 in all. Each row is centred: row 2 starts
        // from -46, 0 and 46 before the random shift. Lower rows come later and overlap those
        // above.
        for (var row = 0; row < 7; row++)
        {
            for (var i = 0; i <= row; i++)
                canvas.Coin((i - row / 2f) * 46 + random.Next(-7, 7), -52 + row * 26 + random.Next(-6, 6), 56);
        }
        canvas.Thing("crown", 6, -92, 96, turn: 10);
        foreach (var (x, y) in ((int, int)[])[(-96, -6), (104, 26), (-20, 60)]) canvas.Spark(x, y, 22, White);
    }
}

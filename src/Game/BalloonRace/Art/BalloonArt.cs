/*
 * Paints the race's balloons and closed chests and registers them as pictures. Register pairs the
 * names from Whole and Chest with painters; other code uses the same two methods to find the
 * pictures, so names and painters stay in step. Balloon is also called directly where one is
 * painted into a larger picture. A balloon is built from back to front: ropes, envelope, collar,
 * basket.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.BalloonRace;

/// <summary>The five hot-air balloons and the three chests. A balloon is drawn in a box of 200 by 316.</summary>
static class BalloonArt
{
    /// <summary>
    /// Lane 2 is the middle of 0 to 4, where the manager's Lanes puts the player. Count must not
    /// exceed the number of Dyes, which are indexed by lane.
    /// </summary>
    public const int Count = 5, PlayersLane = 2;

    /// <summary>So far above the middle of a chest's picture its lid begins: the origin of the figure that opens.</summary>
    public const float ChestMouth = 27;

    /// <summary>
    /// Reaches from -98 to 98 across and from -156 to 44 down, which leaves the lower part of the
    /// 316 high box to ropes and basket.
    /// </summary>
    const string Envelope = "M0-156C62-156 98-112 98-66C98-18 48 14 28 44H-28C-48 14-98-18-98-66C-98-112-62-156 0-156Z";

    static readonly (Skin Cloth, SKColor Stripe)[] Dyes =
    [
        (Skin.Green, Hex("F4FFD8")), (Skin.Blue, White), (Skin.Red, Hex("FFD84A")), (Skin.Violet, Hex("FFD0EE")),
        (Skin.Yellow, Hex("FF8A3C")),
    ];

    public static string Whole(int lane) => $"BalloonRise[Balloon{lane}]";

    /// <summary>
    /// Clamped to the registered pictures: stage 0, before the first start, gives Chest1.
    /// </summary>
    public static string Chest(int stage) => $"BalloonRise[Chest{Math.Clamp(stage, 1, 3)}]";

    /// <summary>
    /// Any stage but 2 and 3 gets wood, so stage 0 has a look too.
    /// </summary>
    public static ChestLook ChestOf(int stage) => stage switch
    {
        2 => new(Skin.Blue),
        3 => new(Skin.Red),
        _ => new(ChestLook.Wood),
    };

    public static void Register()
    {
        // Unlike a for loop, foreach gives each round its own variable, so the callback can
        // capture lane without a copy.
        foreach (var lane in Enumerable.Range(0, Count))
            Pictures.Add(Whole(lane), 200, 316, canvas => Balloon(canvas, lane), margin: 12);
        foreach (var stage in Enumerable.Range(1, 3))
            Pictures.Add(Chest(stage), 520, 460, canvas => ClosedChest(canvas, ChestOf(stage)), margin: 12);
        // Has the box of a whole balloon though it fills only the bottom: RacerBalloon lays it at
        // the same spot over balloon and portrait, and the basket hides the portrait's lower edge.
        Pictures.Add("BalloonRise[Basket]", 200, 316, Basket);
        Pictures.Add("BalloonRise[Entrance]", 190, 190, canvas =>
        {
            // Scaled, the balloon is about 228 high, more than the 190 of the picture; the margin
            // of 40 takes the rest.
            using var tilted = canvas.At(0, -6, turn: 8, scale: 0.72f);
            Balloon(canvas, PlayersLane);
        }, margin: 40);
    }

    public static void Balloon(SKCanvas canvas, int lane)
    {
        var (cloth, stripe) = Dyes[lane];
        foreach (var side in (int[])[-1, 1]) canvas.Straight(side * 27, 46, side * 46, 120, 5, Hex("7A4A22"));
        using var envelope = Svg(Envelope);
        canvas.ShapeLine(envelope, 8, cloth.Rim);
        // The clip trims the scallops and the shine at the cloth's edge; the rim, painted before,
        // stays whole outside it.
        using (canvas.Inside(envelope))
        {
            canvas.Shape(envelope, cloth.Top, cloth.Bottom, cloth.Bottom);
            // The wider gore goes first: it reaches 69 to each side, and the next covers its
            // middle up to 27, which leaves two stripes.
            Gore(canvas, envelope, 0.7f, stripe, stripe.Darker(0.08f));
            Gore(canvas, envelope, 0.28f, cloth.Top, cloth.Bottom);
            // The row bows upwards at its ends: y is -2 in the middle and -19.6 at i = 4, where x
            // is 76.
            for (var i = -4; i <= 4; i++) canvas.Disc(i * 19, -2 - i * i * 1.1f, 10, cloth.Lip);
            canvas.OvalLine(-22, -78, 124, 124, 34, cloth.Rim.WithAlpha(46));
            canvas.Oval(-44, -108, 22, 30, White.WithAlpha(170), blur: 9);
        }
        canvas.Box(Around(0, 47, 68, 18), 8, GoldThread, Bronze);
        Basket(canvas);
    }

    /// <summary>A lane of cloth: the envelope itself, narrowed.</summary>
    static void Gore(SKCanvas canvas, SKPath envelope, float share, params SKColor[] colors)
    {
        // Moves nothing; it is there so that its disposal takes back the scale below.
        using var narrowed = canvas.At(0, 0);
        canvas.Scale(share, 1);
        canvas.Shape(envelope, colors);
        canvas.ShapeLine(envelope, 3, Ink.WithAlpha(50));
    }

    static void Basket(SKCanvas canvas)
    {
        using var wicker = Svg("M-50 122H50L42 154H-42Z");
        canvas.RoundedShape(wicker, 8, Hex("7A4A22"));
        canvas.Shape(wicker, Hex("F0B868"), Hex("C07A34"));
        // The lower ends draw in by a tenth, -33 to -29.7, to follow the tapering basket.
        for (var x = -33; x <= 33; x += 11) canvas.Straight(x, 126, x * 0.9f, 152, 2.5f, Hex("8F5524", 150));
        canvas.Straight(-44, 141, 44, 141, 2.5f, Hex("8F5524", 150));
        canvas.Box(Around(0, 122, 114, 17), 8, Hex("7A4A22"));
        canvas.Box(Around(0, 121, 108, 11), 6, Hex("FFDCA0"), Hex("D89448"));
    }

    static void ClosedChest(SKCanvas canvas, ChestLook look)
    {
        // Puts the lid's origin 27 above the picture's middle. SetChest in the reward panel
        // applies the same offset, so the opening figure lands on this picture.
        canvas.Translate(0, -ChestMouth);
        look.PaintLid(canvas);
        look.PaintBody(canvas);
    }
}

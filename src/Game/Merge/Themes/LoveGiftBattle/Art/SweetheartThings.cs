/*
 * Paints the things that lie on the Sweetheart Square board: five merge routes, the seven stage
 * gifts and the supply box. A route is an array of painters in the order of its steps, which
 * Register hands to PropArt under the route's name. The painters draw around the origin, either a
 * ready piece directly or a composition through helpers such as Bunch, Fan and Praline. Where a
 * helper moves, turns or scales the canvas, it does so through canvas.At, whose result is disposed
 * to put the canvas back.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Merge;

/// <summary>The five routes and seven gifts of Sweetheart Square, each thing in a square of 160, and its box.</summary>
static class SweetheartThings
{
    /// <summary>
    /// Bunch takes the colour by the balloon's index, so seven dyes allow at most seven balloons; a
    /// larger count would run past the end.
    /// </summary>
    static readonly string[] BalloonDyes = ["FF4F6E", "FF9ED0", "FFD23E", "B98AFF", "6FC8FF", "FF8A5A", "7BE0A0"];

    /// <summary>
    /// The order is that of the route: the tulip comes first and the bouquet, which FlowerProp
    /// throws at the thief, last. A new step needs its painter at the matching place.
    /// </summary>
    static readonly Action<SKCanvas>[] Flowers =
    [
        canvas => canvas.Piece("tulip", 0, 0, 190),
        canvas => Fan(canvas, "rose", 2, 150, 44),
        Jug,
        canvas => canvas.Piece("bouquet", 0, 0, 176),
    ];

    static readonly Action<SKCanvas>[] Balloons =
    [
        canvas => Bunch(canvas, 1), canvas => Bunch(canvas, 2), canvas => Bunch(canvas, 3), canvas => Bunch(canvas, 5),
        canvas =>
        {
            Bunch(canvas, 7);
            canvas.Piece("sparkling-heart", 0, 48, 80);
        },
    ];

    static readonly Action<SKCanvas>[] Letters =
    [
        canvas => canvas.Piece("envelope", 0, 0, 170, filter: PlaceArt.Dyed("9CCBFF", lift: 0)),
        canvas => canvas.Piece("love-letter", 0, 0, 170, turn: -14, filter: Parchment),
        Bundle,
        canvas =>
        {
            canvas.Piece("basket", 0, 0, 166);
            // The middle letter is painted last to lie on top. The turn follows x, so the outer
            // two lean outwards by 26.6 degrees.
            foreach (var x in new[] { -38, 38, 0 }) canvas.Piece("love-letter", x, -16, 76, turn: x * 0.7f);
        },
        canvas => canvas.Piece("postbox", 0, 0, 170),
    ];

    static readonly Action<SKCanvas>[] Jewels =
    [
        canvas => Pearl(canvas, 0, 8, 54),
        canvas => canvas.Piece("ring", 0, 0, 166),
        Necklace,
        canvas => canvas.Piece("gem-stone", 0, 0, 160),
        canvas => canvas.Piece("crown", 0, 0, 164),
        Casket,
    ];

    static readonly Action<SKCanvas>[] Chocolates =
    [
        canvas => Praline(canvas, 0, 10, 1.5f),
        canvas =>
        {
            foreach (var (x, y) in new[] { (0, -28), (-42, 32), (42, 32) }) Praline(canvas, x, y, 1);
        },
        canvas => canvas.Piece("chocolate-bar", 0, 0, 166),
        canvas => canvas.Piece("shortcake", 0, 0, 160),
        Cake,
        canvas => canvas.Piece("heart-with-ribbon", 0, 0, 170),
        canvas =>
        {
            foreach (var (x, y) in new[] { (-36, 32), (36, 32), (0, -30) }) canvas.Piece("heart-with-ribbon", x, y, 108, turn: x / 3f);
        },
        OpenHeart,
    ];

    static SKColorFilter Parchment => ColorChange.Mute(1, green: 0.9f, blue: 0.66f);

    public static void Register(MergeLook look)
    {
        PropArt.AddRoute(look, look.FirstRoute, Flowers);
        PropArt.AddRoute(look, "Balloon", Balloons);
        PropArt.AddRoute(look, "Letter", Letters);
        PropArt.AddRoute(look, "Jewel", Jewels);
        PropArt.AddRoute(look, "Chocolate", Chocolates);
        // The foreach variable is new in each round, so each stored painter keeps its own stage.
        // GiftStrip looks these pictures up by the same Gift_ names.
        foreach (var stage in Enumerable.Range(1, ThiefBattle.Stages)) PropArt.Add(look, $"Gift_{stage}", canvas => Gift(canvas, stage));
    }

    public static void Bunch(SKCanvas canvas, int count)
    {
        // Balloons shrink as the bunch grows, from 96 wide when alone to 54 from four upwards, so
        // that they fit between the same outer places.
        var (size, spread) = (count switch { 1 => 96, 2 => 78, 3 => 68, _ => 54 }, count switch { 1 => 0, 2 => 36, _ => 52 });
        // False sorts before true, so the odd balloons, which hang higher from three upwards, are
        // painted first and the lower, even ones overlap them.
        foreach (var i in Enumerable.Range(0, count).OrderBy(i => i % 2 == 0))
        {
            // Spreads the balloons evenly from -spread to spread: five of them stand at -52, -26,
            // 0, 26 and 52. A single one is set apart because count - 1 would be zero.
            var x = count == 1 ? 0 : spread * (2f * i / (count - 1) - 1);
            var (y, color) = (count < 3 ? -24 : i % 2 == 0 ? -10 : -48, Hex(BalloonDyes[i]));
            // The strings all end at (0, 76), whatever the count, which makes it a bunch held in
            // one hand.
            canvas.Straight(x, y + size * 0.5f, 0, 76, 3, Hex("A8607A"));
            canvas.Disc(x, y + size * 0.56f, 5, color.Darker(0.2f));
            canvas.Box(Around(x, y, size, size * 1.14f), size / 2f, color.Lighter(0.35f), color, color.Darker(0.18f));
            canvas.Oval(x - size * 0.2f, y - size * 0.24f, size * 0.1f, size * 0.15f, White.WithAlpha(190), blur: 1.5f);
        }
    }

    public static void HeartBox(SKCanvas canvas)
    {
        // The with expression changes a copy, so the shared pink skin keeps its own top colour.
        canvas.Parcel(Skin.Pink with { Top = Skin.Pink.Bottom });
        canvas.Piece("red-heart", 0, 22, 58);
    }

    /// <summary>Each is larger than the one before, and has something more.</summary>
    static void Gift(SKCanvas canvas, int stage)
    {
        // One paper for each stage, read at stage - 1, so the list has to stay as long as
        // ThiefBattle.Stages.
        Skin[] papers = [Skin.Blue, Skin.Green, Skin.Violet, Skin.Blue, Skin.Red, Skin.Violet, Skin.Yellow];
        // The rays are painted before the canvas is scaled, so they keep their size and lie behind
        // the box.
        if (stage >= 6) canvas.Rays(0, 0, 104, 12, Hex("FFC83E"));
        // Grows from 0.81 at stage 1 to 0.99 at stage 7, which keeps the largest gift just under
        // full size.
        using var place = canvas.At(0, 4, scale: 0.78f + stage * 0.03f);
        var paper = papers[stage - 1];
        canvas.Box(new(-64, -24, 64, 74), 16, paper.Rim, paper.Bottom, paper.Top.Mix(paper.Bottom, 0.5f), paper.Bottom);
        canvas.Box(new(-74, -42, 74, -4), 13, paper.Top.Lighter(0.3f), paper.Bottom);
        canvas.Box(new(-14, -42, 14, 74), 3, Colors("FFFFFF FFD0E0"));
        canvas.Piece("ribbon", 0, -46, 104);
        if (stage >= 2) canvas.Piece(stage < 5 ? "red-heart" : "gem-stone", 0, 22, 56);
        if (stage >= 3) canvas.Piece("rose", -62, 44, 72, turn: -24);
        if (stage >= 4) canvas.Piece("rose", 62, 44, 72, turn: 24);
        if (stage == ThiefBattle.Stages) canvas.Piece("crown", 0, -64, 70);
        // Whole-number division gives one spark at stage 1 and four at stage 7. They go left and
        // right in turn at x -62 and 62, and each pair sits 44 below the one before: -52, then -8.
        for (var spark = 0; spark < (stage + 1) / 2; spark++) canvas.Spark(spark % 2 * 124 - 62, -52 + spark / 2 * 44, 14, Hex("FFD23E"));
    }

    static void Fan(SKCanvas canvas, string flower, int count, float size, float degrees)
    {
        for (var i = 0; i < count; i++)
        {
            // The turn is about a point below the flower, where the stems meet, and is spread
            // around upright: five flowers at 26 degrees lean -52, -26, 0, 26 and 52. Disposing
            // stem in each round keeps the turns from adding up.
            using var stem = canvas.At(0, size * 0.42f, turn: degrees * (i - (count - 1) / 2f));
            canvas.Piece(flower, 0, -size * 0.44f, size);
        }
    }

    static void Jug(SKCanvas canvas)
    {
        // The braces-free using ends with this statement, so the tulips alone are raised by 30.
        // The jug comes after them and covers their stems.
        using (canvas.At(0, -30)) Fan(canvas, "tulip", 5, 100, 26);
        canvas.OvalLine(38, 40, 17, 19, 8, Hex("4C8CE0"));
        canvas.Outline("M-26 6H26C24 20 44 34 38 58Q34 78 0 78Q-34 78-38 58C-44 34-24 20-26 6Z", Colors("A8DCFF 4C8CE0"));
        canvas.Piece("white-heart", 0, 48, 34);
    }

    static void Bundle(SKCanvas canvas)
    {
        foreach (var y in new[] { 26, 2, -22 })
            canvas.Piece("envelope", 0, y, 146, turn: y / 3f, filter: PlaceArt.Dyed("FFD9C4", lift: 0.08f));
        canvas.Box(Around(0, 4, 20, 136), 4, Colors("FF6B7A C82840"));
        canvas.Piece("ribbon", 0, -10, 84);
    }

    static void Pearl(SKCanvas canvas, float x, float y, float radius)
    {
        canvas.Disc(x, y, radius, Hex("9A82C4"));
        canvas.Disc(x, y, radius * 0.93f, Colors("FFFFFF EADCFA BFA8E4"));
        canvas.Oval(x - radius * 0.3f, y - radius * 0.35f, radius * 0.26f, radius * 0.2f, White);
    }

    static void Necklace(SKCanvas canvas)
    {
        // 13f keeps the division in fractions, about 27.7 degrees a pearl; neighbours then stand
        // about 28 apart and, being 30 wide, just overlap. The heart comes last and covers the
        // lowest of them.
        foreach (var place in Enumerable.Range(0, 13).Select(i => OnCircle(0, -12, 58, i * 360f / 13))) Pearl(canvas, place.X, place.Y, 15);
        canvas.Piece("blue-heart", 0, 56, 56);
    }

    static void Casket(SKCanvas canvas)
    {
        canvas.Chest(0, 4, 164, Skin.Pink, open: true);
        canvas.Piece("gem-stone", -26, -12, 62, turn: -16);
        canvas.Piece("ring", 28, -14, 62, turn: 16);
    }

    static void Praline(SKCanvas canvas, float x, float y, float scale)
    {
        using var place = canvas.At(x, y, scale: scale);
        canvas.Disc(0, -4, 34, Colors("A8643A 4E2410"));
        canvas.Curve("M-22-20Q-10-8-6-30Q4-10 10-30Q16-12 24-18", 4, Hex("FFD0E0"));
        canvas.Outline("M-40 4H40L28 36H-28Z", Colors("FFE58A D98E1E"));
        // The pleats run from 14 apart at the rim to 10 apart at the foot, following the cup as it
        // narrows from 80 to 56.
        for (var pleat = -2; pleat <= 2; pleat++) canvas.Straight(pleat * 14, 7, pleat * 10, 33, 2, Hex("B8680C", 150));
    }

    static void Cake(SKCanvas canvas)
    {
        canvas.Oval(0, 60, 80, 17, Hex("D9D4F0"));
        foreach (var tier in new[] { new SKRect(-66, 2, 66, 64), new SKRect(-44, -42, 44, 8) })
        {
            canvas.Box(tier, 16, Colors("A8643A 4E2410"));
            // Drops 22 apart, begun half a step in, fill a tier exactly: six on the lower one, 132
            // wide, and four on the upper, 88 wide. Other widths should stay multiples of 22.
            for (var x = tier.Left + 11; x < tier.Right; x += 22) canvas.Disc(x, tier.Top + 8, 12, Colors("FFF0F4 FFB8D0"));
        }
        canvas.Piece("strawberry", 0, -58, 52);
    }

    static void OpenHeart(SKCanvas canvas)
    {
        canvas.Piece("red-heart", 0, 4, 196);
        canvas.Piece("yellow-heart", 0, 2, 160);
        // The pralines are painted from the back row to the front, so the nearer ones overlap
        // those behind.
        foreach (var (x, y) in new[] { (-34, -26), (34, -26), (0, -4), (-30, 12), (30, 12), (0, 36) }) Praline(canvas, x, y, 0.48f);
    }
}

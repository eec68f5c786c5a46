/*
 * Paints a stable with a horseshoe for a gate, either open and lit or closed and neglected, as
 * isClosed decides. HorseshoeStable moves the origin to the threshold, so that all its helpers
 * count from there, with negative y going up. It paints the stalls, the gable over their inner
 * edges, the gate, the golden shoe around the gate and at last the vane. The path Shoe shapes both
 * the gate's opening and the golden rim, so the two fit together. GoldenHorseshoe also serves
 * alone, as on the hay wagon.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A stable whose gate is a giant horseshoe; in the evening the sun goes home through it.</summary>
static class HorseshoeStableArt
{
    static readonly SKColor Berry = Hex("D8405A"), Gold = Hex("FFC244"), Teal = Hex("2C8C9C"), Cream = Hex("FFEFD2"), Dark = Hex("4A2350");
    /// <summary>
    /// An open line from one end over the arch to the other; filling or clipping closes it straight
    /// across at y = -4. It is shared by all paintings, so it must not be disposed of like the
    /// paths made on the spot.
    /// </summary>
    static readonly SKPath Shoe = Svg("M-64-4C-92-44-100-84-100-118A100 100 0 0 1 100-118C100-84 92-44 64-4");

    /// <summary>(x, y) is the middle of its threshold. It is 500 wide and 460 high.</summary>
    public static void HorseshoeStable(this SKCanvas canvas, float x, float y, bool isClosed)
    {
        using var place = canvas.At(x, y);
        canvas.GroundShadow(-10, 0, 240);
        using var weathered = canvas.Weathered(isClosed);
        foreach (var side in new[] { -1, 1 }) Stall(canvas, side, isClosed);
        Gable(canvas, isClosed);
        if (isClosed) ShutGate(canvas);
        else OpenGate(canvas);
        // Painted after the gate, so that the rim covers the edge where the gate was clipped. On a
        // closed stable it hangs 7 degrees askew, turned about the threshold.
        using (canvas.At(0, 0, isClosed ? -7 : 0)) canvas.GoldenHorseshoe(0, 0, 1);
        Vane(canvas, isClosed);
    }

    /// <summary>(x, y) is the middle between its ends, which point down; at size 1 it is 234 wide.</summary>
    public static void GoldenHorseshoe(this SKCanvas canvas, float x, float y, float size, float turn = 0)
    {
        using var place = canvas.At(x, y, turn, size);
        canvas.ShapeLine(Shoe, 42, Gold.Mix(Sunlight.Plum, 0.55f));
        using (canvas.At(-1, -3)) canvas.ShapeLine(Shoe, 35, Gold);
        using (canvas.At(-4, -6)) canvas.ShapeLine(Shoe, 12, Gold.Lighter(0.5f));
        using var measure = new SKPathMeasure(Shoe);
        // Eight nails divide the line into nine equal parts. That leaves both ends free, and the
        // crown too, since the middle falls between the fourth nail and the fifth.
        for (var nail = 1; nail <= 8; nail++)
        {
            var spot = measure.GetPosition(measure.Length * nail / 9);
            canvas.Disc(spot.X, spot.Y, 6.5f, Dark, Hex("9A5A48"));
        }
    }

    /// <summary>Somebody looks out of each, over the lower half of the door.</summary>
    static void Stall(SKCanvas canvas, int side, bool isEmpty)
    {
        // It moves nothing, but its disposal also takes back the Scale below. Without it, the flip
        // for the left stall would carry over to whatever is painted next.
        using var mirrored = canvas.At(0, 0);
        canvas.Scale(side, 1);
        canvas.Planks(new(120, -162, 240, 0), 8, Berry, Berry.Mix(Dark, 0.45f));
        using var opening = Svg("M154 0V-92Q154-134 192-134Q230-134 230-92V0Z");
        canvas.ShapeLine(opening, 12, Cream);
        canvas.Shape(opening, isEmpty ? Colors("5A3A70 3A2250") : Colors("FFF3B0 FFC45C E8804A"));
        using (canvas.Inside(opening))
            if (isEmpty) canvas.Cobweb(156, -126, 60);
            else if (side < 0) Neighbour(canvas, Hex("D4C8E4"), Colors("8A78B4 A494CC 8A78B4 B8A8DC"), Hex("FFE4E0"));
            else Neighbour(canvas, Hex("BC6844"), Colors("FFD890 F4BC68 FFD890 FFE8B4"), Hex("F0C0A0"));
        // The half-door comes after the neighbour and hides where the neck stops: 60 * 0.72 - 84
        // is about -41, below the door's top at -58.
        canvas.Planks(new(150, -58, 234, 0), 5, Teal.Lighter(0.3f), Teal);
        canvas.Straight(156, -52, 228, -6, 7, Cream);
        canvas.Straight(228, -52, 156, -6, 7, Cream);
        canvas.BoxLine(new(152, -56, 232, -3), 3, 7, Cream);
        using var roof = Svg("M118-232L216-190L258-140L118-150Z");
        canvas.Shingles(roof, 19, Teal);
    }

    /// <summary>Ears, eyes and a smile over the half-door.</summary>
    static void Neighbour(SKCanvas canvas, SKColor coat, SKColor[] mane, SKColor muzzle)
    {
        using var place = canvas.At(192, -84, scale: 0.72f);
        canvas.Soft("M-26-30Q-44 20-48 60H48Q44 20 26-30Z", coat.Mix(Sunlight.Plum, 0.25f), 6);
        // One lock for each colour in mane, every one 16 lower than the last. The head is painted
        // afterwards and lies over them.
        foreach (var (i, color) in mane.Index()) canvas.Limb($"M{22 + i * 3} {i * 16 - 40}Q{42 + i} {i * 16 - 20} {36 + i} {i * 14}", 12, color);
        canvas.FriendlyHorseHead(coat, mane, muzzle);
    }

    static void Gable(SKCanvas canvas, bool isDark)
    {
        using var wall = Svg("M-144 0V-196L-112-276L0-366L112-276L144-196V0Z");
        canvas.Shape(wall, Berry.Lighter(0.25f), Berry, Berry.Mix(Dark, 0.35f));
        using (canvas.Inside(wall))
            for (var x = -140; x < 150; x += 20) canvas.Straight(x, -400, x, 0, 2.5f, Dark.WithAlpha(70));
        canvas.ShapeLine(wall, 10, Cream);
        // RoofEdge paints just the right half, and Twice is there for the left one. It follows the
        // wall's cream outline, so the boards lie on top of that.
        canvas.Twice(() => RoofEdge(canvas));
        canvas.LitWindow(new(-24, -326, 24, -270), 24, !isDark);
        if (!isDark) canvas.Hay(0, -254, 92);
    }

    /// <summary>Its right half: a steep slope and a flat one, shingles on top and a painted board below them.</summary>
    static void RoofEdge(SKCanvas canvas)
    {
        using (var shade = Polyline(Slope(-14))) canvas.ShapeLine(shade, 12, Dark.WithAlpha(120), blur: 5);
        // Each Slope holds eaves, bend and ridge in this order, so part and part + 1 bound one
        // slope. The distance is measured square to the wall, and a negative one lies inside it.
        // Slope's factors come from the wall: the flat slope is 112 across and 90 high, thus 143.7
        // long, and 143.7 / 112 gives the 1.28 at the ridge.
        SKPoint[] under = Slope(-8), board = Slope(10), top = Slope(32);
        for (var part = 0; part < 2; part++)
        {
            using var plank = Polygon(under[part], under[part + 1], board[part + 1], board[part]);
            canvas.Shape(plank, Cream, Cream.Mix(Teal, 0.12f), Cream.Mix(Dark, 0.22f));
            canvas.Straight(under[part].X, under[part].Y, board[part].X, board[part].Y, 2, Dark.WithAlpha(120));
            foreach (var grain in (float[])[0.36f, 0.66f])
            {
                SKPoint from = Between(under[part], board[part], grain), to = Between(under[part + 1], board[part + 1], grain);
                canvas.Straight(from.X, from.Y, to.X, to.Y, 1.2f, Dark.WithAlpha(50));
            }
            // The flat slope is longer, about 154 against 94 along the board, so these counts make
            // shingles of nearly equal length, 22 and 24.
            var count = part == 0 ? 4 : 7;
            for (var i = 0; i < count; i++) // each lies on the one below it
            {
                // Each begins 0.12 of a shingle early to overlap the one below. On the flat slope
                // the first low is negative, and Lerp runs on past the bend, which covers the
                // joint.
                float low = (i - 0.12f) / count, high = (i + 1f) / count;
                // True for the very first shingle alone, which must not stick out below the eaves.
                if (part + i == 0) low = 0;
                SKPoint foot = Between(board[part], board[part + 1], low), head = Between(board[part], board[part + 1], high),
                    back = Between(top[part], top[part + 1], high), tip = Between(top[part], top[part + 1], low);
                // The upper corner reaches 0.82 of the height and the lower one all of it, which
                // makes the steps in the roof's outline.
                using var sharp = Polygon(foot, head, Between(head, back, 0.82f), tip);
                using var shingle = sharp.WithRoundCorners(3);
                canvas.Soft(shingle, Teal.Lighter(i % 3 * 0.08f), 5);
            }
        }

        static SKPoint Between(SKPoint from, SKPoint to, float part) => new(float.Lerp(from.X, to.X, part), float.Lerp(from.Y, to.Y, part));
    }

    /// <summary>Along the gable's wall, so far outside it: from the eaves, which rest on the side roof, over the bend to the ridge.</summary>
    static SKPoint[] Slope(float outside) =>
        [new(148 + outside * 1.08f, -196), new(112 + outside * 0.83f, -276 - outside * 0.62f), new(0, -366 - outside * 1.28f)];

    /// <summary>Right behind it, the sun touches the ground.</summary>
    static void OpenGate(SKCanvas canvas)
    {
        canvas.Shape(Shoe, Colors("FF8A5A FFB65A FFE58C FFF8CC"));
        using var clip = canvas.Inside(Shoe);
        canvas.Rays(0, -50, 230, 11, White.WithAlpha(120));
        canvas.Glow(0, -56, 150, White, Hex("FFFBD8", 240), Hex("FFE080", 0));
        // Wider than the gate on purpose of the clip: the light on the floor spreads to 120 on
        // each side, and the shoe cuts it off near 64.
        using var floor = Svg("M-120 0L-46-48H46L120 0Z");
        canvas.Shape(floor, Colors("FFFDE8 FFE79A"));
    }

    static void ShutGate(SKCanvas canvas)
    {
        // The planks and bars reach past the arch, whose half width is at most 100, and are
        // trimmed to its curve here.
        using var clip = canvas.Inside(Shoe);
        canvas.Planks(new(-104, -230, 104, 0), 10, Hex("A86A62"), Hex("6A3A58"));
        canvas.Straight(0, -230, 0, 0, 6, Dark);
        canvas.Rod(-110, -150, 110, -96, 20, Hex("D09A78"));
        canvas.Rod(-110, -66, 110, -82, 20, Hex("D09A78"));
        canvas.Cobweb(-72, -196, 90);
    }

    static void Vane(SKCanvas canvas, bool isBent)
    {
        // The origin is the foot of the rod, so a bent vane tips over from the ridge and takes the
        // horse along.
        using var place = canvas.At(0, -392, isBent ? 38 : 0);
        canvas.Rod(0, 0, 0, -40, 7, Gold);
        canvas.Thing("horse", 0, -64, 86, filter: ColorChange.Mute(0, 0.5f, 0.9f, 1.1f)); // dark, for the sun is behind it
    }
}

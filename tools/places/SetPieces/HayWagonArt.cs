/*
 * Paints a hay wagon seen from the top of its load, in fixed picture coordinates with the middle
 * at x = 540. HayWagon draws the side racks, then the bales of the Load table, then the front
 * board and the two wheels, and what comes later covers what came before. Depth is drawn by hand:
 * the sides of the bales run towards one vanishing point at (540, Horizon), and the rungs of the
 * racks grow thicker and farther apart as they come nearer.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>The last load of the year. All who helped ride home on it, and so does the stable.</summary>
static class HayWagonArt
{
    const float Horizon = 330;

    static readonly SKColor Plum = Sunlight.Plum, Straw = Hex("FFC95C"), Wood = Hex("B8603E"), Iron = Hex("7A4470"), Twine = Hex("F0567A");

    /// <summary>Bales as large as rooms, from the farthest to the nearest: from left to right, from back to front, and how high.</summary>
    static readonly (int Left, int Right, int Back, int Front, int High)[] Load =
    [
        (90, 470, 800, 1060, 78), (630, 1000, 800, 1086, 78), (462, 640, 800, 1004, 84),
        (300, 590, 1076, 1262, 100), (20, 316, 1124, 1298, 84), (574, 1046, 1148, 1282, 84),
        (-40, 560, 1364, 1566, 92), (552, 1120, 1350, 1584, 84),
    ];

    public static void HayWagon(this SKCanvas canvas)
    {
        foreach (var side in (int[])[-1, 1]) Rack(canvas, side);
        // The place in the table does two things: a later bale covers an earlier one, and the
        // index seeds its straw. Moving an entry therefore changes both the overlap and the
        // pattern.
        foreach (var (i, bale) in Load.Index()) Bale(canvas, bale.Left, bale.Right, bale.Back, bale.Front, bale.High, i);
        FrontBoard(canvas);
        foreach (var x in (int[])[84, 996]) Wheel(canvas, x, 1806, 206);
    }

    static void Bale(SKCanvas canvas, float left, float right, float back, float front, float high, int number)
    {
        using SKPath top = Polygon(new(left, front), new(right, front), Away(right), Away(left)),
            side = Polygon(new(left, front - 6), new(right, front - 6), new(right - 4, front + high), new(left + 4, front + high));
        // The shadow is the outline of the front, moved down by 26 and blurred. It falls on the
        // bales already painted below, and the bale itself then covers its upper part.
        using (canvas.At(0, 26)) canvas.ShapeLine(side, 24, Plum.WithAlpha(130), blur: 14);
        canvas.RoundedShape(side, 22, Hex("F49C4C"), Hex("CE6C40"), Hex("8E3E58"));
        canvas.RoundedShape(top, 20, Hex("F8AC50"), Hex("FFD282"));
        // One generator serves the front, the top and the fringe in turn, so a change to the
        // number of draws in one loop also shifts the straw in those after it.
        var chance = new Random(number);
        // The number of strokes follows the width alone, about 456 for a bale 380 wide. A higher
        // bale has the same straw spread thinner.
        using (canvas.Inside(side))
            for (var i = 0; i < (right - left) * 1.2f; i++)
            {
                float x = left + chance.NextSingle() * (right - left), y = front + chance.NextSingle() * high;
                canvas.Straight(x, y, x + chance.Next(10, 34), y + chance.Next(-4, 5), 2.6f, i % 3 == 0 ? Hex("7A2E58", 64) : Hex("FFD890", 130));
            }
        // Here the number follows the area: 380 wide and 260 deep gives 520 stalks. They are
        // strewn over a full rectangle, and the clip drops those beyond the slanting sides.
        using (canvas.Inside(top))
            for (var i = 0; i < (right - left) * (front - back) / 190; i++)
            {
                float x = left + chance.NextSingle() * (right - left), y = back + chance.NextSingle() * (front - back), length = chance.Next(8, 26);
                // The stalk turns about its own middle, so length is only half of what is drawn: 8
                // to 25 makes 16 to 50.
                using var stalk = canvas.At(x, y, chance.Next(-24, 25));
                canvas.Straight(-length, 0, length, 0, 2.6f, i % 3 == 0 ? Hex("D87838", 64) : Hex("FFF0B0", 150));
            }
        foreach (var share in (float[])[0.2f, 0.8f])
        {
            var x = float.Lerp(left, right, share);
            // The twine uses Away as the corners do, so on top it runs to the same vanishing
            // point, then bends over the front edge and stops 4 above the bottom.
            using var twine = Polyline(Away(x), new(x, front), new(x, front + high - 4));
            using (canvas.At(4, 2)) canvas.ShapeLine(twine, 7, Plum.WithAlpha(110), blur: 2);
            canvas.ShapeLine(twine, 7, Twine);
        }
        // A fringe of loose straw, one piece for each 9 of width, breaks the hard line between top
        // and front. It is not clipped, since it has to hang over both.
        using (canvas.At(0, front))
            for (var x = left + 14; x < right - 10; x += 9)
                canvas.Straight(x, chance.Next(-9, 3), x + chance.Next(-9, 10), chance.Next(4, 22), 3, chance.Next(3) == 0 ? Hex("D98444") : Hex("FFE89A"));

        // Finds where a line from (x, front) to the vanishing point crosses the height of back.
        // For back 800 and front 1060 the factor is 470 / 730 = 0.644, so 90 moves in to about
        // 250. Front must lie below Horizon, as equal values would divide by zero.
        SKPoint Away(float x) => new(540 + (x - 540) * (back - Horizon) / (front - Horizon), back);
    }

    /// <summary>A ladder that leans outwards, so that more hay fits in.</summary>
    static void Rack(SKCanvas canvas, int side)
    {
        using var place = canvas.At(540, 0);
        // The points below describe the right rack. A side of -1 mirrors them about x = 540, so
        // 610 becomes 1150 on the right and -70 on the left.
        canvas.Scale(side, 1);
        SKPoint[] lower = [new(418, 856), new(610, 1700)], upper = [new(462, 716), new(716, 1330)];
        for (var rung = 0; rung < 7; rung++)
        {
            // The power bunches the far rungs: the first two lie at about 0.01 and 0.10 of the
            // rail, the last two at 0.74 and 0.94. The same share sets the thickness, from about
            // 10 to 22.
            var near = MathF.Pow((rung + 0.3f) / 6.6f, 1.4f);
            SKPoint foot = Between(lower, near), end = Between(upper, near);
            canvas.Rod(foot.X, foot.Y, end.X, end.Y, 10 + near * 13, Wood);
        }
        foreach (var rail in (SKPoint[][])[lower, upper]) canvas.Rod(rail[0].X, rail[0].Y, rail[1].X, rail[1].Y, 18, Wood.Lighter(0.15f));

        static SKPoint Between(SKPoint[] ends, float share) => new(float.Lerp(ends[0].X, ends[1].X, share), float.Lerp(ends[0].Y, ends[1].Y, share));
    }

    static void FrontBoard(SKCanvas canvas)
    {
        canvas.Box(new(-60, 1668, 1140, 1700), 8, Plum.WithAlpha(150), Plum.Clear());
        canvas.Box(new(40, 1700, 1040, 1830), 14, Iron.Mix(Plum, 0.4f), Hex("4A2462"));
        canvas.Box(new(-60, 1652, 1140, 1742), 16, Hex("4FB8B0"), Hex("2F8A9C"), Hex("2A5A80"));
        canvas.BoxLine(new(-40, 1664, 1120, 1730), 10, 6, Hex("FFE0A0"));
        foreach (var x in (int[])[330, 540, 750])
        {
            // 1697 is half way between the board's edges at 1652 and 1742, so the discs sit in the
            // middle of the frame.
            canvas.Disc(x, 1697, 27, Hex("2A5A80"));
            canvas.GoldenHorseshoe(x, 1716, 0.17f);
        }
    }

    /// <summary>A sun that has come down to earth.</summary>
    static void Wheel(SKCanvas canvas, float x, float y, float radius)
    {
        using var place = canvas.At(x, y);
        canvas.Oval(10, 16, radius + 8, radius + 8, Plum.WithAlpha(140), blur: 16);
        for (var turn = 0; turn < 360; turn += 30)
        {
            // The spokes begin at 30, under the hub of radius 48 that is painted later, and end
            // under the rim. The extra 8 degrees tilt the wheel, while the colour goes by the
            // untilted turn, so that it alternates.
            SKPoint from = OnCircle(0, 0, 30, turn + 8), to = OnCircle(0, 0, radius - 20, turn + 8);
            canvas.Rod(from.X, from.Y, to.X, to.Y, 22, turn % 60 == 0 ? Hex("F6A850") : Hex("E8604E"));
        }
        canvas.Hoop(radius - 26, 40, Hex("E87848"));
        canvas.Hoop(radius - 2, 15, Iron);
        canvas.Ball(0, 0, 48, Straw);
        canvas.Ball(0, 0, 24, Iron);
    }
}

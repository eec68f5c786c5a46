/*
 * Paints a loaded hay wagon in fixed coordinates, mirrored about x = 540, with its near end
 * lowest. HayWagon works from back to front, so that later steps cover the edges of earlier ones:
 * first the racks at the sides, then the bales from far to near with blankets on the first two,
 * then the front board and the wheels. Bale and Blanket both narrow towards Horizon, which keeps
 * them in one perspective. The small horseshoes on the board come from GoldenHorseshoe in
 * HorseshoeStableArt.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>The last load of the year. All who helped ride home on it, and so does the stable.</summary>
static class HayWagonArt
{
    /// <summary>
    /// Where the receding sides would meet: a width grows in proportion to y - 330. Moving it
    /// reshapes bales and blankets together, but not the racks, whose ends are plain numbers.
    /// </summary>
    const float Horizon = 330;

    static readonly SKColor Plum = Sunlight.Plum, Straw = Hex("FFC95C"), Wood = Hex("B8603E"), Iron = Hex("7A4470");

    /// <summary>Bales as broad as the wagon, from the farthest to the nearest: half their front, where they begin and end, and how high they are.</summary>
    static readonly (int Half, int Back, int Front, int High)[] Load = [(462, 800, 1070, 84), (522, 1130, 1300, 92), (580, 1370, 1580, 92)];

    public static void HayWagon(this SKCanvas canvas)
    {
        foreach (var side in (int[])[-1, 1]) Rack(canvas, side);
        // The order in Load counts, for each bale hides the lower edge of the one behind it. The
        // first ends at 1070 + 84 = 1154, and the second begins at 1130.
        foreach (var (i, bale) in Load.Index())
        {
            Bale(canvas, bale.Half, bale.Back, bale.Front, bale.High, i);
            if (i < 2) Blanket(canvas, bale.Half, bale.Back, bale.Front, i);
        }
        FrontBoard(canvas);
        foreach (var x in (int[])[84, 996]) Wheel(canvas, x, 1806, 206);
    }

    /// <summary>Smooth where things stand, and shaggy only at its edges.</summary>
    static void Bale(SKCanvas canvas, float half, float back, float front, float high, int number)
    {
        using var middle = canvas.At(540, 0);
        // Half the width at the far edge. For the first bale it is 462 * (800 - 330) / (1070 -
        // 330), about 293. The front must lie below Horizon, or the division fails to give a
        // sensible width.
        var away = half * (back - Horizon) / (front - Horizon);
        using SKPath top = Polygon(new(-half, front), new(half, front), new(away, back), new(-away, back)),
            side = Polygon(new(-half, front - 6), new(half, front - 6), new(half - 6, front + high), new(6 - half, front + high));
        using (canvas.At(0, 26)) canvas.ShapeLine(side, 24, Plum.WithAlpha(130), blur: 14);
        canvas.RoundedShape(side, 26, Hex("EE9248"), Hex("C05E44"), Hex("7E3458"));
        canvas.RoundedShape(top, 26, Hex("F0A050"), Hex("FFCB7A"));
        // Seeded with the bale's number, so the straw lies the same way at each painting. The
        // loops below share this generator: one more call in any of them shifts all the stalks
        // after it.
        var chance = new Random(number);
        using (canvas.Inside(side))
            for (var i = 0; i < half * 0.9f; i++)
            {
                // The root crowds the strokes towards the bottom: half of them land below 0.71 of
                // the height.
                float x = half * (2 * chance.NextSingle() - 1), y = front + high * MathF.Sqrt(chance.NextSingle());
                canvas.Straight(x, y, x + chance.Next(16, 46), y + chance.Next(-3, 4), 3, i % 2 == 0 ? Hex("7A2E58", 50) : Hex("FFC880", 80));
            }
        // Tufts hide the seam between top and side. Each is 12 wide at a step of 8, so no gap
        // stays open between their roots.
        for (var x = 16 - half; x < half - 16; x += 8)
        {
            using var stalk = Svg($"M{x - 6} {front - 8}H{x + 6}L{x + chance.Next(-12, 13)} {front + chance.Next(14, 44)}Z");
            canvas.Shape(stalk, chance.Next(3) == 0 ? Hex("DC8644") : Hex("FFCC74"), Hex("F0A050"));
        }
        using (canvas.Inside(top))
            for (var i = 0; i < half / 8; i++) // what fell off on the way
            {
                var near = chance.NextSingle();
                // The spread grows with nearness just as the top does, so the middle of each stalk
                // stays on it; the clip trims the ends.
                float x = float.Lerp(away, half, near) * (2 * chance.NextSingle() - 1), length = chance.Next(10, 26);
                using var stalk = canvas.At(x, float.Lerp(back, front, near), chance.Next(-30, 31));
                canvas.Straight(-length, 2, length, 2, 3, Hex("C8683C", 70));
                canvas.Straight(-length, 0, length, 0, 3, Hex("FFECA8", 170));
            }
        canvas.Straight(20 - half, front - 5, half - 20, front - 5, 12, Hex("FFD486"));
    }

    /// <summary>Horses' blankets keep the load together, and what stands on it out of the straw.</summary>
    static void Blanket(SKCanvas canvas, float half, float back, float front, int number)
    {
        using var middle = canvas.At(540, 0);
        // Here it is a factor and not a width, as it is in Bale, because the cloth and its stripes
        // all shrink by it. For the first blanket it is (814 - 330) / 740, about 0.65.
        var away = (back + 14 - Horizon) / (front - Horizon);
        half -= 44;
        var hang = front + 40;
        using var cloth = Polygon(new(-half * away, back + 14), new(half * away, back + 14), new(half, front - 4), new(half - 4, hang), new(4 - half, hang), new(-half, front - 4));
        using (canvas.At(3, 9)) canvas.ShapeLine(cloth, 8, Plum.WithAlpha(110), blur: 7);
        // Fringes come before the cloth, which then covers their upper ends.
        for (var x = 10 - half; x < half - 4; x += 15) canvas.Straight(x, hang - 2, x + 1, hang + 16, 6, Hex("FFDCA0"));
        canvas.RoundedShape(cloth, 12, Hex("8A4494"), Hex("A8508E"), Hex("92428A"));
        using var clip = canvas.Inside(cloth);
        foreach (var side in (int[])[-1, 1])
            foreach (var (share, width, color) in ((float, float, SKColor)[])[(0.94f, 0.024f, Hex("FFD9A0")), (0.89f, 0.01f, Hex("FFD9A0"))])
            {
                float outer = side * half * (share + width), inner = side * half * (share - width);
                using var stripe = Polygon(new(inner * away, back), new(outer * away, back), new(outer, front - 4), new(outer, hang), new(inner, hang), new(inner, front - 4));
                canvas.Shape(stripe, color);
            }
        // Painted after the stripes, so that they darken along with the cloth below the fold.
        canvas.Box(new(-half, front - 4, half, hang), 0, Plum.WithAlpha(30), Plum.WithAlpha(130)); // it hangs over the edge
        canvas.Straight(-half, front - 6, half, front - 6, 5, White.WithAlpha(70));
    }

    /// <summary>A ladder that leans outwards, so that more hay fits in.</summary>
    static void Rack(SKCanvas canvas, int side)
    {
        using var place = canvas.At(540, 0);
        // After the move to 540, a side of -1 flips the ladder about the wagon's middle, and one
        // set of points serves both sides.
        canvas.Scale(side, 1);
        SKPoint[] lower = [new(418, 856), new(610, 1700)], upper = [new(462, 716), new(716, 1330)];
        for (var rung = 0; rung < 7; rung++)
        {
            // The power widens the gaps towards the viewer: the first two rungs are about 0.09 of
            // the rail apart, the last two about 0.20.
            var near = MathF.Pow((rung + 0.3f) / 6.6f, 1.4f);
            SKPoint foot = Between(lower, near), end = Between(upper, near);
            canvas.Rod(foot.X, foot.Y, end.X, end.Y, 10 + near * 13, Wood);
        }
        // Rails come last and cover the ends of the rungs.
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
            canvas.Disc(x, 1697, 27, Hex("2A5A80"));
            // Its y is the point between the shoe's ends, not its centre, hence 19 lower than the
            // disc's.
            canvas.GoldenHorseshoe(x, 1716, 0.17f);
        }
    }

    /// <summary>A sun that has come down to earth.</summary>
    static void Wheel(SKCanvas canvas, float x, float y, float radius)
    {
        using var place = canvas.At(x, y);
        canvas.Oval(10, 16, radius + 8, radius + 8, Plum.WithAlpha(140), blur: 16);
        // Twelve spokes in alternating colours. The 8 degrees tilt them all but stay out of the
        // test on turn, which would otherwise never find a multiple of 60.
        for (var turn = 0; turn < 360; turn += 30)
        {
            SKPoint from = OnCircle(0, 0, 30, turn + 8), to = OnCircle(0, 0, radius - 20, turn + 8);
            canvas.Rod(from.X, from.Y, to.X, to.Y, 22, turn % 60 == 0 ? Hex("F6A850") : Hex("E8604E"));
        }
        canvas.Hoop(radius - 26, 40, Hex("E87848"));
        canvas.Hoop(radius - 2, 15, Iron);
        // The hub has a radius of 48 and hides the spokes' inner ends, which begin at 30.
        canvas.Ball(0, 0, 48, Straw);
        canvas.Ball(0, 0, 24, Iron);
    }
}

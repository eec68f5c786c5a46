/*
 * Paints sweets on the caller's canvas, from a loose sprinkle to a hill of waffle. The public
 * methods do not call one another and keep no state; they share just the colour fields. Within a
 * method the order matters: shadow and body first, then details, often clipped to the body, and
 * highlights late. Where a shape follows a curve, a local function such as On, Rim or Corner turns
 * shares of it into points, and loops feed that function. Random details are seeded with a
 * constant or with x, so a picture can be repeated.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Desserts of any size, up to that of a mountain.</summary>
static class DessertArt
{
    static readonly SKColor Plum = Hex("5A1C50"), Cream = Hex("FFF3E2");

    static readonly SKColor[] SugarColors = Colors("FFF8F0 FFD83C 48C8FF FF4C84 8CE070");

    /// <summary>A ring with icing, half sunk into the sea.</summary>
    public static void Doughnut(this SKCanvas canvas, float x, float y)
    {
        // half and deep are the radii of the ring's centre line; thick is half the thickness of
        // the dough, hence the lines of thick * 2.
        const float half = 350, deep = 200, thick = 134;
        using var place = canvas.At(x, y);
        canvas.Oval(0, 70, half + thick + 30, deep + thick + 6, Hex("105C9C", 120), blur: 26);
        canvas.OvalLine(0, 44, half, deep, thick * 2 + 26, Hex("E8FFFA", 170));
        // The same oval painted three times, higher and lighter each time (at 26, 6 and -18),
        // gives the dough its height.
        canvas.OvalLine(0, 26, half, deep, thick * 2, Hex("A85434"));
        canvas.OvalLine(0, 6, half, deep, thick * 2, Hex("E89C50"));
        canvas.OvalLine(-4, -18, half, deep, thick * 1.7f, Hex("FFC878"));
        using var icing = Icing();
        using (canvas.At(8, 16)) canvas.Shape(icing, Hex("8C3830", 130));
        canvas.Shape(icing, Colors("FFB0D0 FF7CB0 F4508C"));
        using var clip = canvas.Inside(icing);
        using var ring = new SKPathBuilder();
        ring.AddOval(Around(0, -40, half * 2, deep * 2));
        using var middle = ring.Detach();
        using (canvas.At(10, 66)) canvas.ShapeLine(middle, 90, Hex("C02C74", 110), blur: 30);
        using (canvas.At(-14, -30)) canvas.ShapeLine(middle, 62, Hex("FFE4F0", 170), blur: 20);
        using (canvas.At(-22, -46)) canvas.ShapeLine(middle, 14, White.WithAlpha(210), blur: 6);
        var chance = new Random(8);
        for (var i = 0; i < 110; i++)
        {
            // Steps of 137.5 degrees, the golden angle, spread the sprinkles without visible rows.
            // At 0.52 at most, their middles stay on the icing, whose edge comes no nearer to the
            // centre line than 0.57.
            var spot = On(i * 137.5f, chance.Between(-0.52f, 0.52f));
            using var sprinkle = canvas.At(spot.X, spot.Y, chance.Next(180));
            canvas.Straight(-12, 4, 12, 4, 13, Hex("A01C60", 130));
            canvas.Straight(-12, 0, 12, 0, 13, SugarColors[i % SugarColors.Length]);
        }

        // Gives a point on the ring: turn runs along the centre line in degrees, across goes from
        // -1 to 1 over the dough. The shift follows the oval's normal, not the line to its middle,
        // so the width is the same all round. For turn 0 and across 0.5 the normal is (200, 0) and
        // reach is 0.335, so the point lies 67 outside the line, at (417, -40).
        SKPoint On(float turn, float across)
        {
            var (sin, cos) = MathF.SinCos(turn * MathF.PI / 180);
            SKPoint outwards = new(deep * cos, half * sin);
            var reach = across * thick / outwards.Length;
            return new(half * cos + outwards.X * reach, deep * sin + outwards.Y * reach - 40);
        }

        SKPath Icing()
        {
            // Two closed outlines, one outside the centre line and one inside; even-odd filling
            // makes the inner one a hole. Both waves fit into the 180 points a whole number of
            // times, 9 and 14, so the ends meet. The caller disposes of the path.
            using var builder = new SKPathBuilder { FillType = SKPathFillType.EvenOdd };
            foreach (var side in (int[])[1, -1])
                builder.AddPoly([.. Enumerable.Range(0, 180).Select(i => On(i * 2, side * (0.74f
                    + 0.1f * MathF.Sin(i * 2 * MathF.PI / 20 + side) + 0.07f * MathF.Sin(i * 2 * MathF.PI / 12.857f))))], close: true);
            return builder.Detach();
        }
    }

    /// <summary>A mountain as it leaves the spoon, with its sauce.</summary>
    public static void Scoop(this SKCanvas canvas, float x, float y, float radius, SKColor ice, SKColor sauce)
    {
        var (chance, shade) = (new Random((int)x), ice.Mix(Hex("4C5CA8"), 0.34f));
        canvas.Oval(x, y + radius * 0.7f, radius * 1.3f, radius * 0.26f, Plum.WithAlpha(110), blur: 24);
        canvas.Ball(x, y, radius, ice.Lighter(0.5f), shade);
        for (var i = 0; i < 46; i++) // the spoon has torn it
        {
            var spot = OnCircle(x, y, radius * chance.Between(0.2f, 0.9f), chance.Next(0, 180));
            canvas.Oval(spot.X, spot.Y, radius * chance.Between(0.05f, 0.2f), radius * 0.025f, i % 2 == 0 ? White.WithAlpha(80) : shade.WithAlpha(90), blur: 3);
        }
        using var builder = new SKPathBuilder();
        const int drips = 8;
        builder.MoveTo(Rim(0));
        for (var i = 0; i < drips; i++)
        {
            SKPoint left = Rim(i / (float)drips), right = Rim((i + 1f) / drips);
            // Both control points lie at this height, and the curve goes three quarters of the way
            // to them: a tip 0.8 radius down gives a drip of 0.6. Odd ones pull up by a little,
            // which keeps the runs apart.
            var tip = (left.Y + right.Y) / 2 + radius * (i % 2 == 1 ? -0.1f : chance.Between(0.2f, 0.8f) * (i is 0 or drips - 1 ? 0.5f : 1));
            builder.CubicTo(new(left.X, tip), new(right.X, tip), right);
        }
        // The arc starts at -26 degrees because Rim(1) lies there (0.9 across, 0.44 up), and goes
        // back over the top to Rim(0) at -154. It is slightly larger than the ball, so the sauce
        // covers the edge of the ice.
        builder.ArcTo(Around(x, y, radius * 2.03f, radius * 2.03f), -26, -128, false);
        builder.Close();
        using var running = builder.Detach();
        using (canvas.At(6, 14)) canvas.ShapeLine(running, 10, shade.WithAlpha(170), blur: 7);
        canvas.Shape(running, sauce.Lighter(0.34f), sauce, sauce.Mix(Plum, 0.3f));
        canvas.Oval(x - radius * 0.4f, y - radius * 0.6f, radius * 0.24f, radius * 0.12f, White.WithAlpha(180), blur: radius * 0.05f);
        // A ruffle of 31 balls hides the lower edge of the scoop. It sags from 0.34 radius below
        // the middle at the ends to 0.7 at the front, and darkens from left to right.
        for (var i = 0; i <= 30; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 30);
            var size = radius * chance.Between(0.12f, 0.24f);
            canvas.Ball(x - cos * radius * 1.04f, y + radius * (0.34f + 0.36f * sin), size, ice.Lighter(0.4f), ice.Mix(shade, 0.3f + 0.5f * i / 30));
        }

        // Share 0 is the left end and 1 the right, both 0.44 radius above the middle. At 0.5 the
        // rim sinks to 0.12 above it, which makes the ball look round.
        SKPoint Rim(float share)
        {
            var (sin, cos) = MathF.SinCos(share * MathF.PI);
            return new(x - radius * 0.9f * cos, y - radius * (0.44f - 0.32f * sin));
        }
    }

    /// <summary>A waffle as large as a hill: its rows run together in one point; what has run into its pockets shines there.</summary>
    public static void WaffleHill(this SKCanvas canvas, float horizon, SKPoint vanishing)
    {
        SKColor[] fillings = Colors("FFA834 FF86B4 7CDCBC FFA834 E8487C");
        var chance = new Random(11);
        using var hill = Svg($"M-20 {horizon + 110}Q540 {horizon - 110} 1100 {horizon + 110}V2180H-20Z");
        canvas.Shape(hill, Colors("FFEDB0 FCCC70 F4B058 E08C4C B05C50"));
        using var clip = canvas.Inside(hill);
        // A row is 0.3 as deep as its distance from the vanishing point: 200 away gives 60, then
        // 260 away gives 78. The vanishing point has to lie above horizon + 10, or y would not
        // grow and the loop would not end.
        for (float y = horizon + 10, next; y < SceneFrame.Bottom; y = next)
        {
            next = y + (y - vanishing.Y) * 0.3f;
            for (var column = -7; column < 7; column++) Pocket(column, y, next);
        }

        void Pocket(int column, float top, float bottom)
        {
            using var pocket = Polygon(Corner(0.16f, 0.18f), Corner(0.5f, 0.16f), Corner(0.84f, 0.18f), Corner(0.84f, 0.84f), Corner(0.5f, 0.84f), Corner(0.16f, 0.84f));
            var deep = (bottom - top) * 0.12f;
            using (canvas.At(0, deep * 0.7f)) canvas.ShapeLine(pocket, deep * 2, Hex("FFF4C8"));
            canvas.RoundedShape(pocket, deep * 2, Hex("C47840"), Hex("ECA854"));
            // Two numbers out of five go on, so about two pockets in five are filled. The first
            // colour is in the list twice and comes up twice as often as any other.
            if (chance.Next(5) > 1) return;
            var filling = fillings[chance.Next(fillings.Length)];
            using var clip = canvas.Inside(pocket);
            using (canvas.At(0, deep)) canvas.RoundedShape(pocket, deep, filling.Mix(Plum, 0.16f), filling, filling.Lighter(0.3f));
            canvas.Oval(pocket.Bounds.MidX, pocket.Bounds.Top + deep * 2.2f, pocket.Bounds.Width * 0.3f, deep * 0.5f, White.WithAlpha(190), blur: deep * 0.3f);

            SKPoint Corner(float side, float down)
            {
                var y = float.Lerp(top, bottom, down);
                // Cells widen with the distance from the vanishing point, so the column lines meet
                // there. The square below bends the rows like the hill, 110 lower at 540 to either
                // side, which fits a vanishing point near x = 540.
                var x = (column + side) * (y - vanishing.Y) * 0.5f;
                return new(vanishing.X + x, y + 110 * x * x / 540 / 540);
            }
        }
    }

    public static void WaferRoll(this SKCanvas canvas, float x, float y, float height, float width, float turn)
    {
        using var place = canvas.At(x, y, turn);
        canvas.Across($"M{-width / 2} 0V{-height}H{width / 2}V0Z", "FFE0A0 F4B064 A8603C");
        // The stripes overshoot both sides and the clip trims them. They slant, so the loop runs
        // one width past the height to fill the top corner as well.
        using (canvas.Inside(new SKRect(-width / 2, -height, width / 2, 0)))
            for (var up = 0f; up < height + width; up += width * 0.6f)
                canvas.Straight(-width, -up + width * 0.5f, width, -up - width * 0.5f, width * 0.14f, Hex("8C4430", 150));
        canvas.Oval(0, -height, width / 2, width * 0.2f, Hex("FFE8B8"));
        canvas.Oval(0, -height, width * 0.3f, width * 0.1f, Hex("8C4430"));
    }

    public static void CherryBall(this SKCanvas canvas, float x, float y, float radius)
    {
        canvas.Oval(x + radius * 0.2f, y + radius * 0.9f, radius, radius * 0.3f, Plum.WithAlpha(130), blur: radius * 0.16f);
        using var stem = Svg($"M{x} {y - radius * 0.8f}Q{x + radius * 0.1f} {y - radius * 2} {x + radius} {y - radius * 2.5f}");
        canvas.BentRod(stem, radius * 0.12f, Hex("7CA848"));
        canvas.Ball(x, y, radius, Hex("FF6C74"), Hex("98103C"));
        canvas.Oval(x, y - radius * 0.78f, radius * 0.34f, radius * 0.1f, Hex("7C0C30", 150), blur: 4);
        canvas.Oval(x - radius * 0.4f, y - radius * 0.42f, radius * 0.2f, radius * 0.14f, White.WithAlpha(220), blur: 3);
    }

    /// <summary>A child of gingerbread and icing, 190 high, that waves; it stands on (0, 0).</summary>
    public static void GingerbreadChild(this SKCanvas canvas)
    {
        SKColor dough = Hex("D8844C"), icing = Hex("FFF8F0");
        // The limbs come before body and head, which cover their inner ends. The last one is the
        // raised arm: its hand is at -112, the other at -66.
        foreach (var (limb, cuff) in new[]
        {
            ("M-16-50L-26-16", "M-42-24Q-26-16-10-22"), ("M16-50L26-16", "M42-24Q26-16 10-22"), ("M-24-82L-66-66", "M-56-86Q-48-70-54-56"), ("M24-82L64-112", "M44-114Q52-98 64-92"),
        })
        {
            canvas.Limb(limb, 34, dough);
            using var hem = Svg(cuff);
            canvas.ShapeLine(hem, 5, icing);
        }
        canvas.SoftOval(0, -64, 36, 40, dough, 10);
        canvas.SoftOval(0, -140, 54, 50, dough, 13);
        using SKPath fringe = Svg("M-38-164Q-30-178-20-168T0-172T20-168T38-164"), smile = Svg("M-17-126Q0-108 17-126");
        canvas.ShapeLine(fringe, 7, icing);
        canvas.ShapeLine(smile, 5, icing);
        foreach (var side in new[] { -20, 20 })
        {
            canvas.Oval(side, -144, 7.5f, 9.5f, Plum);
            canvas.Disc(side - 2.4f, -148, 3, White);
            canvas.Oval(side * 1.8f, -128, 9, 6, Hex("FF7C9C", 170), blur: 2);
        }
        foreach (var (y, color) in new[] { (-78, "FF4C84"), (-56, "58E0A0") }) canvas.Ball(0, y, 7, White, Hex(color));
    }

    public static void MintLeaf(this SKCanvas canvas, float x, float y, float size, float turn)
    {
        using var place = canvas.At(x, y, turn, size / 100);
        using var leaf = Svg("M0 0Q-18-4-22-14L-28-16L-28-26L-35-30L-33-40L-38-46L-34-56L-36-64L-28-72L-26-82L-16-88L0-104"
            + "L16-88L26-82L28-72L36-64L34-56L38-46L33-40L35-30L28-26L28-16L22-14Q18-4 0 0Z");
        using var veins = Svg("M0-2V-96M0-18L-24-34M0-18L24-34M0-38L-28-56M0-38L28-56M0-58L-22-74M0-58L22-74");
        using (canvas.At(3, 5)) canvas.ShapeLine(leaf, 5, Hex("0C4C50", 90), blur: 4);
        canvas.RoundedShape(leaf, 4, Colors("A4F0A0 4CC884 1C9474"));
        using var clip = canvas.Inside(leaf);
        // Just the right half is darkened, from the midrib on, which folds the leaf; the veins
        // come afterwards and stay bright.
        canvas.Box(new(0, -110, 44, 4), 0, Hex("0C6C5C", 70));
        canvas.ShapeLine(veins, 2, Hex("D8FFC8", 150));
    }

    /// <summary>A piece of a bar that stands upright, its foot at (x, y). The light comes from the left, or from the right where the turn is positive.</summary>
    public static void ChocolateBar(this SKCanvas canvas, float x, float y, float cell, int rows, float turn, SKColor color)
    {
        using var place = canvas.At(x, y, turn);
        // The front reaches one cell below the foot, so there is one row more than rows: for 4
        // they run from -4 to 0. At least 1 is needed, as the tone is divided by it.
        SKRect front = new(-cell, -rows * cell, cell, cell);
        // The body behind the front shows on the right for a positive turn, on the left for a
        // negative one, and just above it for 0.
        canvas.Box(front.Moved(cell * 0.2f * MathF.Sign(turn), -cell * 0.12f), cell * 0.1f, Hex("FFD890"), color.Mix(Hex("FF9050"), 0.6f), color);
        canvas.Box(front, cell * 0.1f, color.Mix(Hex("FF9050"), 0.24f), color.Mix(Plum, 0.5f));
        for (var row = -rows; row < 1; row++)
            foreach (var left in (float[])[-cell, 0])
            {
                var piece = SKRect.Create(left, row * cell, cell, cell).Inset(cell * 0.08f);
                var tone = color.Mix(Plum, 0.34f * (row + rows) / rows);
                canvas.Box(piece, cell * 0.1f, tone.Mix(Hex("FFB470"), 0.6f), tone.Mix(Plum, 0.4f));
                canvas.Box(piece.Inset(cell * 0.1f), cell * 0.06f, tone.Mix(Hex("FF9C58"), 0.2f), tone.Mix(Plum, 0.14f));
            }
    }

    public static void OrangeSlice(this SKCanvas canvas, float x, float y, float radius)
    {
        using var place = canvas.At(x, y, 9, radius / 100);
        canvas.Disc(0, 0, 100, Colors("FFB83C FF7428"));
        canvas.Disc(0, 0, 92, Colors("FFF8D0 FFE0A0"));
        // The segment points up, and ten turns of 36 degrees fill the disc. Its outer corners span
        // about 28 degrees, which leaves pale pith between neighbours.
        using var segment = Svg("M0-16L-18-72Q0-84 18-72Z");
        for (var i = 0; i < 10; i++)
        {
            using var turned = canvas.At(0, 0, i * 36);
            canvas.RoundedShape(segment, 6, Colors("FF7A1C FF9C2C FFC040"));
            for (var vein = -2; vein <= 2; vein++) canvas.Straight(vein * 1.4f, -26, vein * 7, -72 + MathF.Abs(vein) * 2, 2, Hex("FFF0B0", 130));
        }
    }

    public static void Marshmallow(this SKCanvas canvas, float x, float y, float size, float turn)
    {
        using var place = canvas.At(x, y, turn, size / 100);
        canvas.Oval(0, 36, 66, 15, Hex("FFC890", 120), blur: 5);
        canvas.Box(new(-50, -44, 50, 40), 26, Colors("FFE8D4 F8B8B4 A85C80"));
        canvas.Oval(0, -34, 49, 19, Hex("FFF4E4"));
        canvas.Oval(-4, -37, 36, 11, Hex("FFD0A0"), blur: 5);
        canvas.Oval(-34, -4, 5, 18, White.WithAlpha(150), blur: 3);
    }

    public static void Macaron(this SKCanvas canvas, float x, float y, float width, SKColor color, float turn)
    {
        using var place = canvas.At(x, y, turn, width / 100);
        canvas.Oval(8, 4, 56, 12, Plum.WithAlpha(130), blur: 6);
        using SKPath lower = Svg("M-48-18Q-50 4 0 4Q50 4 48-18Z"), upper = Svg("M-50-34Q-48-72 0-72Q48-72 50-34Q46-26 0-24Q-46-26-50-34Z");
        canvas.Body(lower, color);
        canvas.Box(Around(0, -22, 90, 18), 9, Cream, Cream.Mix(Plum, 0.2f));
        for (var i = -6; i <= 6; i++)
        {
            // The cosine lets this row sag by nearly 4 in the middle, like the edge of the upper
            // shell, which is painted afterwards and leaves the lower rims of the row in view.
            canvas.Disc(i * 7.6f, -30 + 4 * MathF.Cos(i / 4f), 5, color.Lighter(0.2f), color.Mix(Plum, 0.2f));
            canvas.Disc(i * 7.4f, -14 + 2 * MathF.Cos(i / 4f), 4.6f, color, color.Mix(Plum, 0.3f));
        }
        canvas.Body(upper, color);
        canvas.Oval(-20, -58, 14, 5, White.WithAlpha(170), blur: 2);
    }

    /// <summary>It came out of a fluted mould, and light shines in it.</summary>
    public static void Jelly(this SKCanvas canvas, float x, float foot, float width, float height, SKColor color)
    {
        const int flutes = 9, steps = 16;
        using var place = canvas.At(x, foot);
        canvas.Glow(0, -height * 0.4f, width, color.WithAlpha(150), color.WithAlpha(60), color.Clear());
        // The outermost flutes come first and the middle one, number 4, last, so the front ones
        // lie over those at the sides.
        foreach (var i in Enumerable.Range(0, flutes).OrderBy(i => -MathF.Abs(i - flutes / 2)))
        {
            // Nine flutes share the half turn from -90 to 90 degrees, 20 each; the middle one
            // takes -10 to 10.
            float from = (i - flutes / 2f) / flutes * MathF.PI, to = from + MathF.PI / flutes;
            // Up one side, down the other, then back along the foot, where negative heights let
            // the flute bulge below its base line.
            using var flute = Polygon([
                .. Enumerable.Range(0, steps + 1).Select(step => On(from, step / (float)steps)),
                .. Enumerable.Range(0, steps + 1).Select(step => On(to, 1 - step / (float)steps)),
                .. Enumerable.Range(1, 7).Select(step => On(to + (from - to) * step / 8, -0.05f * MathF.Sin(step * MathF.PI / 8)))]);
            var turned = MathF.Abs(i - flutes / 2) / (flutes / 2f);
            canvas.RoundedShape(flute, 3, color.Mix(Hex("8C1C8C"), 0.3f + 0.2f * turned), color, color.Lighter(0.5f - 0.3f * turned));
            using (canvas.Inside(flute))
            {
                canvas.ShapeLine(flute, width * 0.05f, color.Mix(Hex("6C1488"), 0.55f).WithAlpha(170), blur: width * 0.012f);
                SKPoint shoulder = On((from + to) / 2 - 0.05f, 0.72f), waist = On((from + to) / 2 - 0.05f, 0.34f);
                canvas.Straight(shoulder.X, shoulder.Y, waist.X, waist.Y, width * 0.014f, White.WithAlpha((byte)(150 - 90 * turned)));
            }
        }
        canvas.Glow(0, -height * 0.26f, width * 0.4f, Hex("FFFCE0", 200), color.Lighter(0.6f).WithAlpha(110), color.Clear());
        canvas.Oval(-width * 0.06f, -height * 0.95f, width * 0.09f, height * 0.02f, White.WithAlpha(220), blur: 3);

        // Turn is the angle around the jelly, 0 at the front; up is the share of the height. The
        // reach is half the width at the foot, about 70 percent of that at 0.72, and nothing at 1,
        // so the flutes meet at the top. The inner Max keeps a negative height from giving NaN in
        // the power. The last term lowers the front and lifts the sides, which rounds the foot.
        SKPoint On(float turn, float up)
        {
            var (sin, cos) = MathF.SinCos(turn);
            var reach = 0.5f * width * MathF.Pow(MathF.Max(0, 1 - MathF.Pow(MathF.Max(0, up), 3.4f)), 0.5f) * (1 - 0.2f * up);
            return new(reach * sin, -height * up + reach * 0.2f * (cos - 0.3f));
        }
    }

    public static void Croissant(this SKCanvas canvas, float x, float y, float size)
    {
        canvas.Glow(x, y, size * 2.4f, Hex("FFB8C8", 150));
        for (var i = 0; i < 9; i++)
        {
            // This is 1 at both tips and 0 in the middle, so the radius swells from 0.12 to 0.42
            // of the size and shrinks again.
            var side = MathF.Abs(i - 4) / 4f;
            var spot = OnCircle(x, y, size * 0.72f, 20 + i * 26);
            canvas.Ball(spot.X, spot.Y, size * (0.42f - 0.3f * side), Hex("FFF8D0"), Hex("F0A050"));
        }
    }

    /// <summary>(x, y) is the middle of its disc.</summary>
    public static void Lollipop(this SKCanvas canvas, float x, float y, float radius, float turn, params SKColor[] colors)
    {
        using var place = canvas.At(x, y, turn);
        canvas.Rod(0, radius * 0.8f, 0, radius * 1.75f, radius * 0.13f, Hex("FFE8F4"));
        canvas.SwirlDisc(radius, colors);
    }

    /// <summary>Sugar in all colours that somebody has dropped.</summary>
    public static void Sprinkles(this SKCanvas canvas, float x, float y, float reach, int count)
    {
        var chance = new Random((int)x);
        for (var i = 0; i < count; i++)
        {
            var spot = OnCircle(0, 0, reach * chance.NextSingle(), chance.Next(360));
            // Half the height lays the scatter flat on the ground. The scale comes from y, as
            // lower in the picture is nearer: around 1400 the sprinkles have full size, around 700
            // half of it.
            using var sprinkle = canvas.At(x + spot.X, y + spot.Y * 0.5f, chance.Next(180), y / 1400);
            canvas.Straight(-7, 3, 7, 3, 7, Plum.WithAlpha(90));
            canvas.Straight(-7, 0, 7, 0, 7, SugarColors[i % SugarColors.Length]);
        }
    }
}

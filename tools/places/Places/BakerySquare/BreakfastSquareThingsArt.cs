/*
 * Draws the props of a breakfast scene as extension methods on SKCanvas. The seven that stand in
 * the square take a bool for their worn state, which selects other parts, colours or poses within
 * one method; ButteredToast has no such state. Each public method moves the origin first, and the
 * private helpers then work in those local coordinates. Nothing is kept between calls, but the
 * turns, clips and dust opened with using var last until the method returns, so the order of the
 * drawing calls matters.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>What four thousand guests need at breakfast. (x, y) is always the middle of a thing's foot.</summary>
static class BreakfastSquareThingsArt
{
    static readonly SKColor Blue = Hex("2F6FD0"), Red = Hex("F0564E"), Wood = Hex("D98F55"), Brass = Hex("FFC94E");
    /// <summary>
    /// Both run from light to dark, and code below takes entry 0 for lit surfaces and entry 2 for
    /// their dark edges.
    /// </summary>
    static readonly SKColor[] China = Colors("FFFFFF F4F6FF B9C4EA"), Stone = Colors("FFF8E8 EED6CC B294B8");

    static readonly SKColorFilter Tarnish = ColorChange.Mute(0.5f, 0.66f, 0.62f, 0.8f);

    /// <summary>Dark crust becomes amber, light crust almost white: gold shines more than bread.</summary>
    static readonly SKColorFilter Gilding = SKColorFilter.CreateColorMatrix(
        [0.3f, 0.5f, 0.1f, 0, 0.4f, 0.55f, 1.05f, 0.15f, 0, -0.42f, 0.45f, 0.9f, 0.2f, 0, -0.78f, 0, 0, 0, 1, 0]);

    /// <summary>The square's monument, 190 wide and 236 high. Its gold comes back with some polish.</summary>
    public static void CroissantMonument(this SKCanvas canvas, float x, float y, bool isTarnished)
    {
        using var place = canvas.At(x, y);
        canvas.GroundShadow(0, -3, 84);
        // Opened after the ground shadow, which therefore stays outside it, and in force until the
        // method returns, so it takes in the cobweb and the ivy too.
        using var dusty = canvas.Dusty(isTarnished);
        canvas.Box(new(-84, -24, 84, 2), 8, Stone);
        canvas.Box(new(-56, -96, 56, -20), 6, Stone);
        canvas.Box(new(-70, -112, 70, -92), 8, Stone);
        canvas.Box(Around(0, -58, 78, 34), 7, Brass.Lighter(0.4f), Hex("D98A2C"));
        using (var wheat = Svg("M-26-58H26M-14-58L-20-66M-14-58L-20-50M0-58L-6-66M0-58L-6-50M14-58L8-66M14-58L8-50"))
            canvas.ShapeLine(wheat, 4, Hex("9A5A2C"));
        // Strokes are centred on the outline and the fill covers their inner halves. What remains
        // outside is 6 of light stone from the stroke of 12 and 3 more of dark stone from the one
        // of 18.
        using (var niche = Svg("M-74-104V-182A74 74 0 0 1 74-182V-104Z")) // gold shines most before blue
        {
            canvas.ShapeLine(niche, 18, Stone[2]);
            canvas.ShapeLine(niche, 12, Stone[0]);
            canvas.Shape(niche, Blue.Lighter(0.1f), Blue.Mix(Shadow, 0.35f));
        }
        // Under Gilding white becomes (1, 1, 0.77) once the red and green sums of 1.3 and 1.33 are
        // cut off at 1. A brown of (0.6, 0.3, 0.1) becomes about (0.74, 0.24, 0), as its blue sum
        // falls below zero.
        canvas.Thing("croissant", 0, -170, 150, turn: isTarnished ? 58 : 38, filter: isTarnished ? Tarnish : Gilding);
        if (isTarnished)
        {
            canvas.Cobweb(-52, -206, 50);
            canvas.Climber("M70 0Q86-50 56-90Q20-120 40-150", 15, LeafageArt.Ivy);
        }
        else foreach (var (sparkX, sparkY, size) in new[] { (-46, -204, 22), (52, -150, 15) }) canvas.Spark(sparkX, sparkY, size, White);
    }

    /// <summary>Milk that rains on sugar, 236 wide and 246 high. Dry, only its ants are left.</summary>
    public static void SugarFountain(this SKCanvas canvas, float x, float y, bool isEmpty)
    {
        using var place = canvas.At(x, y);
        canvas.GroundShadow(0, -4, 112);
        using var faded = canvas.Dusty(isEmpty);
        // The lower basin comes before the stem and the upper basin after it, so the stem stands
        // in the one and carries the other. Half width and depth must match the outline that is
        // passed with them.
        Basin(canvas, "M-112-62Q-110-8-70 0H70Q110-8 112-62Z", 112, 24, isEmpty);
        using (var stem = Svg("M-24-60Q-8-84-12-150H12Q8-84 24-60Z")) canvas.Shape(stem, China);
        Basin(canvas, "M-60-152Q-54-120-20-114H20Q54-120 60-152Z", 60, 13, isEmpty);
        canvas.Across("M-12-152L-7-186H7L12-152Z", "FFFFFF F0F4FF A9B6E4");
        if (isEmpty)
        {
            foreach (var (antX, antY) in new[] { (-74, -70), (-30, -58), (26, -60) }) canvas.Thing("ant", antX, antY, 38);
            canvas.Cobweb(-38, -128, 52);
            return;
        }
        foreach (var (lumpX, lumpY, size) in new[] { (-40, -72, 44), (42, -72, 44), (0, -64, 52) }) SugarLump(canvas, lumpX, lumpY, size);
        foreach (var side in (int[])[-1, 1])
        {
            // The first fall goes from the spout to the upper rim at -152, the second from there
            // to the lower rim at -62. Other rim heights need other end points here.
            MilkFall(canvas, $"M{side * 4}-188C{side * 20}-224 {side * 42}-206 {side * 42}-152", 3);
            MilkFall(canvas, $"M{side * 50}-152C{side * 74}-160 {side * 82}-124 {side * 83}-62", 5);
        }
        using (var overflow = Svg("M-56-147Q0-132 56-147Q50-136 40-136V-128Q36-120 32-128V-134Q16-130 10-131V-112Q5-102 0-112V-130Q-12-130-22-133V-124Q-26-116-30-124V-135Q-50-138-56-147Z"))
            canvas.RoundedShape(overflow, 3, White, Hex("E6F0FF"));
        SugarLump(canvas, 0, -212, 44);
    }

    static void Basin(SKCanvas canvas, string outline, float half, float depth, bool isEmpty)
    {
        using var basin = Svg(outline);
        // The rim's height is read from the outline, so the surface follows if the path moves: -62
        // for the large basin and -152 for the small one.
        var rim = basin.Bounds.Top;
        canvas.Shape(basin, Blue.Lighter(0.4f), Blue, Blue.Mix(Shadow, 0.35f)); // sugar is white enough
        // Nine rings at steps of half / 4, each half / 8 in radius, so neighbours just touch: in
        // the large basin every 28 with a radius of 14. The clip cuts the outermost two at the
        // basin's edge.
        using (canvas.Inside(basin))
            for (var x = -half; x <= half; x += half / 4) canvas.OvalLine(x, rim + depth * 1.7f, half / 8, depth * 0.42f, 4, White.WithAlpha(200));
        canvas.Oval(0, rim, half, depth, China[0]);
        canvas.OvalLine(0, rim, half - 2, depth - 1, 4, Blue);
        canvas.Oval(0, rim + 2, half * 0.88f, depth * 0.74f, isEmpty ? Hex("8A7C9C") : Hex("BFE0FF"));
        if (!isEmpty) canvas.Oval(-half * 0.1f, rim, half * 0.72f, depth * 0.5f, White, blur: 3);
    }

    /// <summary>The faster it falls, the thinner it gets, until it breaks into drops.</summary>
    static void MilkFall(SKCanvas canvas, string svg, float radius)
    {
        using var way = Svg(svg);
        using var measure = new SKPathMeasure(way);
        var end = way.LastPoint;
        canvas.OvalLine(end.X, end.Y, radius * 3.4f, radius, 2, Hex("8CBCF4"));
        // Two passes over the same way: a wide bluish one set slightly right, then a narrower
        // white one set slightly left, which leaves a shaded edge.
        foreach (var (aside, color, share) in new[] { (0.5f, Hex("B4CCF4"), 1f), (-0.4f, White, 0.74f) })
        {
            // Discs one unit apart merge into a stream. The radius shrinks with the way covered
            // and is at about 47 percent where the stream stops, at 0.76 of the length; two
            // stretched drops at 0.83 and 0.94 continue it.
            for (var along = 0f; along < measure.Length * 0.76f; along += 1)
            {
                measure.GetPosition(along, out var spot);
                canvas.Disc(spot.X + aside, spot.Y, radius * share * (1 - 0.7f * along / measure.Length), color);
            }
            foreach (var (drop, size) in new[] { (0.83f, 0.62f), (0.94f, 0.5f) })
            {
                measure.GetPosition(measure.Length * drop, out var spot);
                canvas.Oval(spot.X + aside, spot.Y, radius * share * size, radius * share * size * 1.7f, color);
            }
        }
        foreach (var side in (int[])[-1, 1]) canvas.Disc(end.X + side * radius * 2, end.Y - radius * 1.8f, radius * 0.4f, White);
    }

    /// <summary>A cube that shows three of its sides.</summary>
    static void SugarLump(SKCanvas canvas, float x, float y, float size)
    {
        // The turn depends only on the position, so a lump lies the same way in each redraw. In C#
        // the remainder keeps the sign of the left side, so turns can go below -8: for (-40, -72)
        // it is -352 % 17 - 8 = -12 - 8 = -20, while (42, -72) gets 1 - 8 = -7.
        using var place = canvas.At(x, y, (x * 7 + y) % 17 - 8, size / 40);
        foreach (var (side, color) in new[] { ("M-18-9L0 0V20L-18 11Z", "FFE6CC"), ("M18-9L0 0V20L18 11Z", "DDAE98"), ("M0-18L18-9L0 0L-18-9Z", "FFFFFF") })
        {
            using var face = Svg(side);
            canvas.RoundedShape(face, 3, Hex(color));
        }
    }

    /// <summary>Large enough to wake a baker, 190 wide and 176 high.</summary>
    public static void BakersCoffee(this SKCanvas canvas, float x, float y, bool isEmpty)
    {
        using var place = canvas.At(x, y);
        canvas.Oval(6, -4, 92, 20, Sunlight.Plum.WithAlpha(90), blur: 7);
        using var faded = canvas.Dusty(isEmpty);
        canvas.Oval(0, -10, 90, 21, China[2]);
        canvas.Oval(0, -15, 90, 20, China[0]);
        canvas.OvalLine(0, -15, 80, 16, 4, Blue);
        // Null leaves the full cup upright, as using accepts it. Otherwise the cup drawn from here
        // on tips about (66, -55), while the saucer, already painted, stays level.
        using var tipped = isEmpty ? canvas.At(66, -55, turn: -74) : null;
        canvas.OvalLine(64, -70, 25, 28, 14, China[2]);
        canvas.OvalLine(63, -72, 25, 28, 8, China[0]);
        canvas.Across("M-66-122Q-68-40-36-18Q0-8 36-18Q68-40 66-122Z", "FFFFFF F2F5FF 9FAEE0");
        using (canvas.At(-4, -64, scale: 0.42f)) canvas.Body(HeartChapelArt.Heart, Blue.Lighter(0.2f));
        canvas.Oval(0, -122, 66, 18, White);
        canvas.OvalLine(0, -122, 64, 17, 4, Blue);
        canvas.Oval(0, -119, 57, 13, isEmpty ? Hex("A89AB8") : Hex("7A3E2C"));
        if (isEmpty)
        {
            canvas.Cobweb(-52, -126, 46, turn: 8);
            return;
        }
        canvas.Oval(-6, -119, 34, 8, Hex("E8B27A"), blur: 2);
        using var steam = Svg("M-22-134Q-36-148-22-158T-20-172M8-134Q-4-146 8-156T10-170M34-132Q24-144 34-154");
        canvas.ShapeLine(steam, 9, White.WithAlpha(200), blur: 3);
    }

    /// <summary>Passed, with one bite, and there's milk with it; 190 wide and 200 high. The one before it was harder than the hammer.</summary>
    public static void TestCookie(this SKCanvas canvas, float x, float y, bool isBurnt)
    {
        using var place = canvas.At(x, y);
        canvas.GroundShadow(4, -3, 88);
        Milk(canvas, 50, isBurnt);
        using (canvas.At(-20, -76, -9))
        {
            canvas.Scale(0.95f, 1);
            Cookie(canvas, isBurnt);
        }
        if (isBurnt) canvas.Thing("hammer", 34, -38, 84, turn: 14);
    }

    static void Milk(SKCanvas canvas, float x, bool isEmpty)
    {
        using var place = canvas.At(x, 0);
        if (!isEmpty) canvas.Rod(8, -120, 26, -196, 9, Red);
        using var glass = Svg("M-42-168L-33-6Q0 8 33-6L42-168Q0-156-42-168Z");
        using var milk = Svg("M-39-136L-32-9Q0 4 32-9L39-136Q0-122-39-136Z");
        if (!isEmpty)
        {
            canvas.Shape(milk, White, Hex("F4F2FF"), Hex("C8CCF0"));
            canvas.Oval(0, -136, 39, 8, White);
        }
        canvas.Shape(glass, Hex("E8F4FF", 90), Hex("A8C8F8", 90));
        canvas.ShapeLine(glass, 4, Hex("F4FAFF", 230));
        canvas.OvalLine(0, -168, 42, 8, 4, Hex("F4FAFF", 230));
        canvas.Straight(27, -146, 21, -40, 6, White.WithAlpha(190));
        if (isEmpty) canvas.Cobweb(-10, -140, 44);
    }

    /// <summary>Thick, uneven and 160 wide, around the middle.</summary>
    static void Cookie(SKCanvas canvas, bool isBurnt)
    {
        // Gives back the canvas without the bites. They are cut out of the clip before any dough
        // is painted, so edge, dough and chips are missing there alike, and the crack of a burnt
        // cookie meets no bite.
        using var restore = new SKAutoCanvasRestore(canvas);
        if (!isBurnt)
            foreach (var (x, y, reach) in ((int, int, int)[])[(-52, -54, 24), (-24, -74, 20), (-74, -24, 20)])
            {
                using var bite = new SKPathBuilder();
                bite.AddOval(Around(x, y, reach, reach));
                using var gone = bite.Detach();
                canvas.ClipPath(gone, SKClipOperation.Difference, antialias: true);
            }
        SKColor dough = isBurnt ? Hex("4A3444") : Hex("F0AC5C"), chocolate = isBurnt ? Hex("241624") : Hex("6A3028");
        // Ninety points, 4 degrees apart. Two waves move the radius between 76 - 4.4 and 76 + 4.4
        // at most. They run 5 and 8 times around; these must stay whole numbers, or the outline
        // would jump where its end meets its start.
        using var round = Polygon([.. Enumerable.Range(0, 90).Select(i =>
            OnCircle(0, 0, 76 + 2.6f * MathF.Sin(i * 4 * 5 * MathF.PI / 180) + 1.8f * MathF.Sin(i * 4 * 8 * MathF.PI / 180 + 1), i * 4))]);
        // A darker copy, moved by (7, 5) and painted first, shows along the lower right as the
        // cookie's thickness.
        using (canvas.At(7, 5)) canvas.Shape(round, dough.Mix(Hex("8A3C2C"), 0.6f));
        canvas.Soft(round, dough, 14);
        foreach (var (x, y, turn) in ((int, int, int)[])[(-38, -8, 20), (-6, -46, -30), (34, -38, 24), (6, -8, 34), (46, 6, -14), (-22, 34, -10), (22, 36, 40), (-50, 26, 12), (0, 62, 4)])
        {
            using var chip = canvas.At(x, y, turn, 0.86f);
            canvas.Oval(2, 5, 17, 13, Sunlight.Plum.WithAlpha(110), blur: 3);
            canvas.Body("M-16 6Q-12-16 0-17Q12-16 16 6Q0 14-16 6Z", chocolate);
            canvas.Oval(-5, -7, 4, 3, White.WithAlpha(isBurnt ? (byte)50 : (byte)190), blur: 1);
        }
        if (!isBurnt) return;
        using var crack = Svg("M-12-76L-2-48L-20-26L0-4L-10 20");
        canvas.ShapeLine(crack, 5, Hex("2A1040"));
    }

    /// <summary>Brings the bread, 262 wide and 206 high. Zuri repaired it, so it makes toast.</summary>
    public static void BreadBicycle(this SKCanvas canvas, float x, float y, bool isBroken)
    {
        using var place = canvas.At(x, y);
        canvas.GroundShadow(0, -2, 116);
        using var faded = canvas.Dusty(isBroken);
        // The lost wheel is painted before the turn, so it lies level on the ground. The turn of
        // -15 about (84, -48) then lowers the left end for all that follows: the missing wheel's
        // centre at (-84, -38) comes down to a y of about 5, where the bicycle rests on the
        // ground.
        if (isBroken)
        {
            LostWheel(canvas);
            canvas.RotateDegrees(-15, 84, -48); // on its nose
        }
        else Wheel(canvas, -84, -38, 36);
        Wheel(canvas, 78, -48, 46);
        using var carrier = Svg("M-18-60H-112M-84-60V-40M-24-102H-60"); // it holds the crate
        canvas.BentRod(carrier, 11, Red);
        canvas.Box(new(-126, -78, -26, -66), 5, Wood.Lighter(0.2f), Wood.Mix(Shadow, 0.2f));
        using var frame = Svg("M78-48L52-112L-18-62H30L78-48M30-62L52-112M-18-62L-30-148");
        canvas.BentRod(frame, 11, Red);
        canvas.Rod(52, -112, 48, -136, 9, Hex("C8D0E8"));
        canvas.Box(new(24, -150, 76, -134), 8, Hex("9A5A44"), Hex("5E3348"));
        using var handle = Svg("M-30-148Q-32-166-8-164");
        canvas.BentRod(handle, 9, Hex("C8D0E8"));
        canvas.Disc(30, -62, 14, Brass.Lighter(0.3f), Hex("E0902C"));
        // Painted before the crate, whose front then covers the lower ends of the loaves.
        if (!isBroken) foreach (var (breadX, turn) in new[] { (-106, -58), (-84, -46), (-62, -36) }) canvas.Thing("baguette-bread", breadX, -146, 92, turn: turn + 8, shadow: 2);
        Crate(canvas);
        if (isBroken) canvas.Cobweb(-122, -130, 50);
    }

    static void LostWheel(SKCanvas canvas)
    {
        using var place = canvas.At(-10, 0);
        // Flattens the wheel so that it seems to lie down: its radius of 36 is only about 9 in
        // height.
        canvas.Scale(1, 0.24f);
        Wheel(canvas, 0, 0, 36);
    }

    static void Crate(SKCanvas canvas)
    {
        canvas.Box(new(-128, -134, -40, -72), 10, Blue.Lighter(0.35f), Blue, Blue.Mix(Shadow, 0.2f));
        canvas.Box(new(-132, -140, -36, -124), 7, Blue.Lighter(0.5f), Blue.Lighter(0.1f));
        canvas.Thing("bread", -84, -98, 46);
    }

    static void Wheel(SKCanvas canvas, float x, float y, float radius)
    {
        using var place = canvas.At(x, y);
        // Each line spans the whole wheel, so six of them, at 0 to 150 degrees, make twelve
        // spokes.
        for (var turn = 0; turn < 180; turn += 30)
        {
            SKPoint from = OnCircle(0, 0, radius, turn), to = OnCircle(0, 0, radius, turn + 180);
            canvas.Straight(from.X, from.Y, to.X, to.Y, 2.4f, Hex("E8EAF8"));
        }
        canvas.Hoop(radius, 10, Hex("5A4278"));
        canvas.OvalLine(0, 0, radius - 7, radius - 7, 3, Hex("FFF3DC"));
        canvas.Ball(0, 0, 7, Brass.Lighter(0.4f), Hex("D98A2C"));
    }

    /// <summary>Under glass, where Bruno can see it, 160 wide and 196 high.</summary>
    public static void CakeForLater(this SKCanvas canvas, float x, float y, bool isEaten)
    {
        using var place = canvas.At(x, y, scale: 0.88f);
        canvas.Oval(5, -3, 62, 13, Sunlight.Plum.WithAlpha(90), blur: 6);
        // Closed again before the cake, so the dust covers the stand only; the dome has its own
        // dusty colours, and the mouse keeps its own.
        using (canvas.Dusty(isEaten))
        {
            canvas.Across("M-34 0Q-10-10-11-34H11Q10-10 34 0Q0 12-34 0Z", "FFFFFF F2F5FF 9FAEE0");
            canvas.Oval(0, -36, 78, 15, China[2]);
            canvas.Oval(0, -41, 78, 14, White);
            canvas.OvalLine(0, -41, 70, 11, 3, Blue);
        }
        if (isEaten) foreach (var (crumbX, crumbY) in new[] { (-26, -42), (-8, -38), (14, -44), (30, -39) }) canvas.Disc(crumbX, crumbY, 5, Hex("F0B878"), Hex("A8684C"));
        else StrawberryCake(canvas);
        // The origin goes to the dome's lower right end, and Dome moves it back by the same (66,
        // -42). Without a turn the two cancel out. With 24 degrees the left end, 132 away, rises
        // by 132 * sin 24, about 54, which makes room for the mouse.
        using (canvas.At(66, -42, isEaten ? 24 : 0)) Dome(canvas, isEaten);
        if (isEaten) canvas.Thing("mouse", -30, -76, 88, shadow: 2); // has lifted it
    }

    /// <summary>From its lower right end, on which it can tilt.</summary>
    static void Dome(SKCanvas canvas, bool isDusty)
    {
        canvas.Translate(-66, 42);
        using var glass = Svg("M-66-42V-104Q-64-168 0-170Q64-168 66-104V-42Q0-22-66-42Z");
        canvas.Shape(glass, isDusty ? Hex("B8A8D0", 150) : White.WithAlpha(30), isDusty ? Hex("7C6CA8", 170) : Hex("BFE0FF", 40));
        canvas.ShapeLine(glass, 4, White.WithAlpha(200));
        using var shine = Svg("M-50-64V-106Q-48-140-24-152");
        canvas.ShapeLine(shine, 8, White.WithAlpha(190));
        canvas.Ball(0, -178, 11, Brass.Lighter(0.5f), Hex("D98A2C"));
        if (isDusty) canvas.Cobweb(-44, -140, 60);
    }

    static void StrawberryCake(SKCanvas canvas)
    {
        canvas.Across("M-54-96V-46Q0-26 54-46V-96Z", "D98A5A A85A3E 6A3038");
        using (var filling = Svg("M-54-70Q0-50 54-70")) canvas.ShapeLine(filling, 8, Hex("FFE9D0"));
        using (var icing = Svg("M-56-104Q0-128 56-104V-84Q48-70 38-84Q28-62 14-78Q0-56-14-78Q-26-62-36-84Q-48-68-56-86Z"))
            canvas.RoundedShape(icing, 6, Hex("FF9AB4"), Hex("F0486E"));
        foreach (var (x, y) in new[] { (-34, -118), (34, -118), (0, -128) }) canvas.Thing("strawberry", x, y, 42, shadow: 2);
    }

    /// <summary>Held upright by its handle, whose end is at (0, 0).</summary>
    static void Magnifier(SKCanvas canvas)
    {
        canvas.Rod(0, 4, 0, -34, 11, Hex("E8484E"));
        canvas.Disc(0, -62, 27, Hex("E8F8FF", 220), Hex("8CCCF8", 200));
        canvas.OvalLine(0, -62, 27, 27, 10, Hex("8A4A2C"));
        canvas.OvalLine(-1, -63, 27, 27, 6, Brass);
        using var shine = Svg("M-15-62Q-14-74-3-77");
        canvas.ShapeLine(shine, 6, White);
    }

    /// <summary>He checks the loaf from inside too, 200 wide and 230 high.</summary>
    public static void CrumbInspector(this SKCanvas canvas, float x, float y, bool isInside)
    {
        using var place = canvas.At(x, y);
        canvas.Oval(6, -2, 96, 18, Sunlight.Plum.WithAlpha(90), blur: 6);
        canvas.Box(new(-98, -18, 98, 4), 10, Wood.Lighter(0.5f), Wood);
        using (canvas.At(0, -12))
        {
            // The origin is the loaf's foot on the board, so the squash lowers its top from 100 to
            // 66 and leaves the foot in place. The bird, which is then outside, stands at that
            // height.
            if (!isInside) canvas.Scale(0.94f, 0.66f);
            canvas.Body("M-64-2Q-86-10-82-46Q-86-96-30-100H34Q92-96 84-46Q88-8 70-2Z", Hex("C0703C"));
            foreach (var cut in new[] { -38, 2, 42 })
            {
                using var slash = Svg($"M{cut - 12}-88Q{cut + 14}-80 {cut + 10}-58");
                canvas.ShapeLine(slash, 13, Hex("FFE2A8"));
            }
        }
        if (isInside) canvas.EyesInTheDark(4, -46, 84);
        else
        {
            using var loaf = canvas.At(10, -66, scale: 1.14f);
            // The magnifier is handed over as a callback, so InspectingBird decides when and where
            // it is painted; its handle ends at (0, 0) to suit that.
            canvas.InspectingBird(Hex("4AA4F4"), Hex("9A5A3C"), () => Magnifier(canvas));
        }
        foreach (var (crumbX, crumbY, size) in new[] { (-76, -16, 6), (-52, -12, 4), (-22, -10, 5), (40, -11, 6), (74, -15, 5), (58, -7, 4) })
            canvas.Disc(crumbX, crumbY, size, Hex("FFDCA0"), Hex("C88450"));
    }

    /// <summary>A slice with butter that melts, as it lies on a plate. Size is its width.</summary>
    /// <param name="flatness">How much of its height is left as it lies there.</param>
    public static void ButteredToast(this SKCanvas canvas, float x, float y, float size, float turn = 0, float flatness = 1)
    {
        using var place = canvas.At(x, y);
        // This has to come before the turn. In this order the turned slice is pressed flat from
        // top to bottom as seen in the picture; the other way round it would be squashed along its
        // own height and look skewed on the plate.
        canvas.Scale(1, flatness);
        using var turned = canvas.At(0, 0, turn, size / 100);
        using var slice = Svg("M-38 40V-2Q-52-10-48-26Q-42-46 0-46Q42-46 48-26Q52-10 38-2V40Z");
        // The dark copy serves as the crust's side. It moves within the turned coordinates, so its
        // offset of (3, 7) turns and grows with the slice.
        using (canvas.At(3, 7)) canvas.RoundedShape(slice, 10, Hex("9A5234"));
        canvas.RoundedShape(slice, 10, Hex("D98A3C"), Hex("B8642E"));
        using (canvas.At(0, 0, scale: 0.86f)) canvas.RoundedShape(slice, 4, Hex("FFDF9C"), Hex("F4B65E"));
        canvas.Oval(2, 4, 24, 16, Hex("FFE95E", 210), blur: 2);
        canvas.Box(Around(0, 0, 26, 20), 4, Hex("FFFBD0"), Hex("FFDF4E"));
    }
}

using static Velmora.Places.CornerwiseArt;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A train that comes towards the eye, from the upper left. (x, y) is under the middle of each vehicle's near side.</summary>
static class CornerwiseTrainArt
{
    static readonly SKColor Iron = Hex("51346E"), Cream = Hex("FFEFD0"), Cherry = Hex("E8405A"), Wood = Hex("D9A067"), Chalk = Hex("FFFDF2", 230);
    static readonly SKColor[] Brass = Colors("FFF3B4 FFCB4A C97A22"), Lit = Colors("FFFAD0 FFD766 FFB04A");

    /// <summary>
    /// The order matters: the cab stands behind the boiler, the boiler rests on the footplate, and
    /// front and chimney cover parts of the boiler.
    /// </summary>
    public static void CornerwiseEngine(this SKCanvas canvas, float x, float y, SKColor paint, bool isRunning)
    {
        using var place = canvas.At(x, y);
        canvas.CornerwiseShadow(new(-205, 0, 240, 110));
        canvas.CornerwiseBlock(new(-200, 8, 196, 102), 30, 66, Iron);
        using (canvas.OnLongSide(2))
        {
            // The wheels stand on a face at 2, nearer than the frame's side at 8, so they are
            // drawn over the frame.
            foreach (var (middle, radius) in new[] { (-150, 32), (-62, 46), (34, 46), (112, 28), (168, 28) }) canvas.SpokedWheel(middle, radius);
            canvas.Straight(-62, -36, 112, -30, 11, Iron.Darker(0.2f));
            canvas.Straight(-62, -38, 112, -32, 6, Cream);
            canvas.Box(new(96, -76, 176, -46), 10, Brass);
        }
        Cab(canvas, paint, isRunning);
        // The plate's top at 86 is where the boiler's underside lies: its middle is 138 high and
        // its main radius 52. Change one and the other must follow.
        canvas.CornerwiseBlock(new(-64, -6, 200, 116), 76, 86, Brass[1]);
        Boiler(canvas, paint);
        Front(canvas, isRunning);
        Chimney(canvas);
        // This spot lies on the larger dome that Boiler sets at 78 along, so the spark has to move
        // with it.
        var polished = Spot(74, 55, 212);
        if (isRunning) canvas.Spark(polished.X - 8, polished.Y, 30, White);
    }

    /// <summary>A wheel that stands on the ground; draw it on an upright face.</summary>
    public static void SpokedWheel(this SKCanvas canvas, float x, float radius)
    {
        // With its middle at -radius the wheel touches y = 0, the ground, whatever its size.
        canvas.Disc(x, -radius, radius, Colors("F4EAF8 9A86B0"));
        canvas.Disc(x, -radius, radius * 0.86f, Iron.Darker(0.3f));
        // Ten spokes at steps of 36 fill the circle. They end at 0.78 of the radius, under the red
        // ring drawn next, which hides their tips as the hub hides their inner ends.
        for (var spoke = 0; spoke < 10; spoke++)
        {
            var rim = OnCircle(x, -radius, radius * 0.78f, spoke * 36);
            canvas.Straight(x, -radius, rim.X, rim.Y, radius * 0.12f, Cherry.Lighter(0.2f));
        }
        canvas.OvalLine(x, -radius, radius * 0.76f, radius * 0.76f, radius * 0.15f, Cherry);
        canvas.Disc(x, -radius, radius * 0.26f, Brass);
    }

    static void Cab(SKCanvas canvas, SKColor paint, bool isRunning)
    {
        canvas.CornerwiseBlock(new(-196, 0, -62, 110), 66, 222, paint);
        using (canvas.OnLongSide())
        {
            canvas.Box(new(-176, -206, -84, -138), 10, isRunning ? Lit : Colors("5A4A84 35285E"));
            canvas.BoxLine(new(-176, -206, -84, -138), 10, 7, Cream);
            canvas.Straight(-130, -204, -130, -140, 5, Cream);
            canvas.BoxLine(new(-180, -122, -80, -80), 8, 4, Brass[1]);
        }
        // The front window sits beside the top of the boiler, which is drawn later and covers its
        // lower part.
        using (canvas.OnShortSide(-62)) canvas.Box(new(74, -208, 102, -150), 8, isRunning ? Lit : Colors("5A4A84 35285E"));
        // The roof juts 16 out behind the cab and 18 in front.
        Roof(canvas, -212, -44, 222, Colors("FF9A8A E8405A A82A58"));
    }

    static void Roof(SKCanvas canvas, float from, float to, float up, params SKColor[] colors)
    {
        // The vault is written with its eaves at height 0 and runs from -12 to 122, so it
        // overhangs a wall 110 deep by 12 on both sides.
        const string vault = "M-12 0Q-10-34 55-38Q120-34 122 0Z";
        var (tail, corner, front) = (Spot(from, -12), Spot(to, -12), Spot(to, 122));
        // Lifts everything that follows to the top of the wall: 222 up becomes 222 * 0.92 = 204.24
        // on the canvas. That is why the sweep and the eaves give no height themselves.
        using var place = canvas.At(0, Spot(0, 0, up).Y);
        canvas.CornerwiseSweep(from, to, vault, colors);
        using var eaves = Polyline(tail, corner, front);
        // The eaves take the last colour, so callers must pass at least one.
        canvas.ShapeLine(eaves, 6, colors[^1]);
    }

    static void Boiler(SKCanvas canvas, SKColor paint)
    {
        // The sections run from the cab towards the eye, each starting where the last one ends, so
        // nearer ones cover the ends of farther ones. The brass bands stand out by 2 or 3 over the
        // painted barrel.
        foreach (var (from, to, radius, color) in new[]
        {
            (-62, -44, 52, paint), (-44, -35, 54, Brass[1]), (-35, 34, 52, paint), (34, 43, 54, Brass[1]),
            (43, 120, 52, paint), (120, 130, 55, Brass[1]), (130, 192, 54, Iron),
        })
            Barrel(canvas, from, to, radius, color);
        foreach (var (along, size) in new[] { (0, 0.72f), (78, 0.9f) })
        {
            // 55 is the middle of the boiler's depth. Its top is at 190, so a foot at 184 sinks in
            // a little and leaves no gap.
            var spot = Spot(along, 55, 184);
            using var dome = canvas.At(spot.X, spot.Y, scale: size);
            canvas.Across("M-30 12Q-30-46 0-48Q30-46 30 12Q0 24-30 12Z", "FFF3B4 FFCB4A C97A22 8A4A2A");
        }
    }

    /// <summary>
    /// Two half circles around 55 across and 138 up, joined at the sides: radius 52 runs from 3 to
    /// 107. CornerwiseSweep repeats this outline every 3 units to make a solid barrel.
    /// </summary>
    static void Barrel(SKCanvas canvas, float from, float to, float radius, SKColor color) =>
        canvas.CornerwiseSweep(from, to, $"M{55 - radius}-138A{radius} {radius} 0 1 1 {55 + radius}-138A{radius} {radius} 0 1 1 {55 - radius}-138Z",
            color.Lighter(0.3f), color.Lighter(0.5f), color, color.Mix(Sunlight.Plum, 0.4f), color.Mix(Sunlight.Plum, 0.65f));

    /// <summary>What one sees when it arrives.</summary>
    static void Front(SKCanvas canvas, bool isRunning)
    {
        // The face lies 2 in front of the last barrel, which ends at 192, and its circles share
        // the barrel's middle.
        using (canvas.OnShortSide(194))
        {
            canvas.Disc(55, -138, 55, Iron.Lighter(0.35f), Iron);
            canvas.Disc(55, -138, 43, Iron.Lighter(0.12f), Iron.Darker(0.2f));
            canvas.OvalLine(55, -138, 43, 43, 4, Brass[1]);
            using var star = Star(55, -138, 27, 0.5f);
            canvas.RoundedShape(star, 4, Brass);
            canvas.Box(new(-4, -86, 114, -56), 6, Cherry.Lighter(0.15f), Cherry.Mix(Sunlight.Plum, 0.3f));
        }
        // Seven points along the beam, from 2 to 110 away, all 58 high.
        SKPoint[] beam = [.. Enumerable.Range(0, 7).Select(i => Spot(202, 2 + i * 18, 58))];
        // The tips lie near the ground in a wedge: the middle one, i = 3, reaches 252 along, the
        // outer ones only 219.
        SKPoint[] tips = [.. Enumerable.Range(0, 7).Select(i => Spot(252 - Math.Abs(i - 3) * 11, 10 + i * 15, 4))];
        // The tips are added in reverse so that the outline goes round without crossing itself.
        // The array keeps its order, so Zip below still joins each beam point to its own tip.
        using var catcher = Polygon([.. beam, .. tips.Reverse()]);
        canvas.RoundedShape(catcher, 6, Iron, Iron.Darker(0.3f));
        foreach (var (top, tip) in beam.Zip(tips)) canvas.Rod(top.X, top.Y, tip.X, tip.Y, 8, Brass[1]);
        var lamp = Spot(196, 55, 210);
        if (isRunning) canvas.Glow(lamp.X, lamp.Y, 74, Hex("FFF6C0", 240), Hex("FFD060", 110), Hex("FFD060", 0));
        canvas.Disc(lamp.X - 7, lamp.Y - 2, 22, Brass);
        canvas.Oval(lamp.X + 2, lamp.Y + 1, 15, 18, isRunning ? White : Iron);
    }

    static void Chimney(SKCanvas canvas)
    {
        // The foot at 186 lies below the top of the last barrel at 192, so the chimney seems to
        // grow out of it.
        var spot = Spot(146, 55, 186);
        using var place = canvas.At(spot.X, spot.Y);
        canvas.Across("M-17 6L-15-24L-36-66Q-38-84-26-90H26Q38-84 36-66L15-24L17 6Q0 14-17 6Z", "9A78B8 6A4888 51346E 2E1A48");
        canvas.Across("M-37-64Q0-48 37-64V-74Q0-58-37-74Z", "FFF3B4 FFCB4A C97A22");
        canvas.Oval(0, -90, 26, 8, Iron.Darker(0.45f));
    }

    public static void CornerwiseDiner(this SKCanvas canvas, float x, float y, SKColor paint, bool isOpen)
    {
        using var place = canvas.At(x, y);
        canvas.CornerwiseShadow(new(-165, 0, 175, 110));
        canvas.CornerwiseBlock(new(-160, 8, 164, 102), 26, 52, Iron);
        using (canvas.OnLongSide(2))
            foreach (var middle in new[] { -122, -64, 68, 126 }) canvas.SpokedWheel(middle, 26);
        // The body starts at 50 while wheels and frame reach 52, so it covers their upper edge.
        canvas.CornerwiseBlock(new(-166, 0, 168, 110), 50, 196, Cream);
        using (canvas.OnLongSide())
        {
            canvas.Box(new(-166, -106, 168, -50), 2, paint.Lighter(0.15f), paint, paint.Mix(Sunlight.Plum, 0.3f));
            canvas.Box(new(-166, -111, 168, -104), 2, Brass);
            // Gives windows at -150, -46 and 58, each 88 wide with 16 between them.
            for (var window = -150; window < 150; window += 104) DinnerWindow(canvas, window, isOpen);
        }
        if (isOpen)
            for (var window = -150; window < 150; window += 104)
            {
                var table = Spot(window + 43, 0, 120);
                canvas.FullCup(table.X, table.Y, 21); // it stands upright, whatever the wall does
            }
        using (canvas.OnShortSide(168))
        {
            canvas.Box(new(0, -106, 110, -50), 2, paint.Mix(Sunlight.Plum, 0.3f), paint.Mix(Sunlight.Plum, 0.5f));
            canvas.Box(new(34, -178, 78, -52), 8, Cherry.Lighter(0.1f), Cherry.Mix(Sunlight.Plum, 0.35f));
            canvas.Box(new(42, -168, 70, -122), 6, isOpen ? Lit : Colors("5A4A84 35285E"));
        }
        // The roof reaches 12 beyond the body at both ends, as far as the vault does at the sides.
        Roof(canvas, -178, 180, 196, paint.Lighter(0.55f), paint.Lighter(0.1f), paint.Mix(Sunlight.Plum, 0.35f));
    }

    /// <summary>Curtains, and a table with a white cloth.</summary>
    static void DinnerWindow(SKCanvas canvas, float left, bool isOpen)
    {
        const float width = 88;
        var box = SKRect.Create(left, -180, width, 66);
        canvas.Box(box.Inset(-5), 11, Brass);
        canvas.Box(box, 8, isOpen ? Lit : Colors("5A4A84 35285E"));
        // A closed diner shows only the frame and a dark pane.
        if (!isOpen) return;
        using var clip = canvas.Inside(box, 8);
        // From here 0, 0 is the window's upper left corner, so the cloth and curtains below are
        // written for a pane of 88 by 66 and must change with it.
        using var place = canvas.At(left, -180);
        canvas.Box(new(0, 56, 88, 66), 0, White, Hex("E4C8E0"));
        canvas.Body("M0 0H34Q28 26 0 40Z", Cherry);
        canvas.Body("M88 0H54Q60 26 88 40Z", Cherry);
    }

    /// <summary>Tea up to the brim. (x, y) is under its middle.</summary>
    public static void FullCup(this SKCanvas canvas, float x, float y, float width)
    {
        // 100 is the width of the cup without its handle, which sticks out further on the right.
        using var place = canvas.At(x, y, scale: width / 100);
        canvas.OvalLine(54, -46, 24, 24, 14, Hex("F0DCEC"));
        canvas.Across("M-50-86H50Q52-18 20-4H-20Q-52-18-50-86Z", "FFFFFF FFFFFF F4DCEC B894C8");
        canvas.Box(new(-48, -52, 49, -40), 4, Cherry);
        canvas.Oval(0, -86, 50, 13, White);
        canvas.Oval(0, -85, 42, 9, Hex("A8543A"));
    }

    /// <summary>Until the real ones come, crates show where they will stand.</summary>
    public static void CrateEngine(this SKCanvas canvas, float x, float y)
    {
        using var place = canvas.At(x, y);
        canvas.CornerwiseShadow(new(-190, 6, 190, 104));
        // The crates go from far to near, with gaps of 4; the first is taller and takes the place
        // of the cab.
        Crate(canvas, new(-186, 6, -60, 104), 0, 190);
        Crate(canvas, new(-56, 14, 66, 96), 0, 122);
        Crate(canvas, new(70, 14, 186, 96), 0, 122);
        using (canvas.OnLongSide(8))
        {
            foreach (var (middle, radius) in new[] { (-122, 36), (4, 36), (128, 36) }) ChalkWheel(canvas, middle, radius);
            canvas.BoxLine(new(-158, -168, -88, -108), 6, 6, Chalk);
        }
        // Just in front of the last crate's end at 186, with 55 as the middle of its depth from 14
        // to 96.
        using (canvas.OnShortSide(187))
        {
            canvas.OvalLine(55, -74, 26, 26, 6, Chalk);
            canvas.OvalLine(55, -74, 8, 8, 5, Chalk);
        }
        // The middle of the last crate's lid: 128 is halfway from 70 to 186, and 122 is its top.
        // Bucket and bird both hang on this point.
        var chimney = Spot(128, 55, 122);
        using (canvas.Weathered(true)) canvas.Thing("bucket", chimney.X, chimney.Y - 34, 104, shadow: 3);
        using (canvas.At(chimney.X, chimney.Y - 62, scale: 0.56f)) canvas.CheerfulBird(Hex("FFC84A"));
    }

    /// <summary>Supper is laid; what it lacks is the dining car around it.</summary>
    public static void WaitingTable(this SKCanvas canvas, float x, float y)
    {
        using var place = canvas.At(x, y);
        canvas.CornerwiseShadow(new(-140, 12, 130, 98));
        // The far legs come first. All reach up to 40, past the cloth's lower edge at 34, so the
        // cloth drawn after them hides their tops.
        foreach (var (along, across) in new[] { (-126, 90), (112, 90), (-126, 20), (112, 20) })
        {
            SKPoint foot = Spot(along, across), top = Spot(along, across, 40);
            canvas.Rod(foot.X, foot.Y, top.X, top.Y, 13, Wood);
        }
        canvas.CornerwiseBlock(new(-140, 10, 126, 100), 34, 92, Cream);
        using (canvas.OnLongSide(10)) Checks(canvas, -140, 126);
        using (canvas.OnShortSide(126)) Checks(canvas, 10, 100);
        foreach (var along in new[] { -96, 84 })
        {
            var cup = Spot(along, 50, 92);
            canvas.FullCup(cup.X, cup.Y, 44);
        }
        var middle = Spot(-8, 55, 92);
        canvas.Thing("teapot", middle.X - 14, middle.Y - 32, 84, shadow: 3);
        canvas.Thing("sandwich", middle.X + 48, middle.Y + 8, 54, shadow: 3);
    }

    static void Checks(SKCanvas canvas, float left, float right)
    {
        // Translucent stripes 13 wide with gaps of 13; where the two directions cross, the red
        // deepens and gives a checked cloth. They fit heights 34 to 92, those of the table block.
        for (var x = left + 8; x < right - 8; x += 26) canvas.Box(new(x, -92, x + 13, -34), 0, Cherry.WithAlpha(130));
        foreach (var y in new[] { -82, -56 }) canvas.Box(new(left, y, right, y + 13), 0, Cherry.WithAlpha(110));
    }

    static void Crate(SKCanvas canvas, SKRect floor, float bottom, float top)
    {
        canvas.CornerwiseBlock(floor, bottom, top, Wood);
        // A line for each board, 24 apart: a crate from 0 to 122 gets them at 24, 48, 72, 96 and
        // 120. The short side uses the same heights, so the lines meet at the corner.
        using (canvas.OnLongSide(floor.Top))
            for (var y = bottom + 24; y < top; y += 24) canvas.Straight(floor.Left + 4, -y, floor.Right - 4, -y, 3, Sunlight.Plum.WithAlpha(90));
        using (canvas.OnShortSide(floor.Right))
            for (var y = bottom + 24; y < top; y += 24) canvas.Straight(floor.Top + 4, -y, floor.Bottom - 4, -y, 3, Sunlight.Plum.WithAlpha(110));
    }

    static void ChalkWheel(SKCanvas canvas, float x, float radius)
    {
        canvas.OvalLine(x, -radius, radius - 4, radius - 4, 6, Chalk);
        canvas.Straight(x - radius * 0.6f, -radius * 1.6f, x + radius * 0.6f, -radius * 0.4f, 4, Chalk);
        canvas.Straight(x + radius * 0.6f, -radius * 1.6f, x - radius * 0.6f, -radius * 0.4f, 4, Chalk);
    }

    /// <summary>Sleepers and rails along a line on level ground.</summary>
    public static void CornerwiseTrack(this SKCanvas canvas, string line, float size = 1)
    {
        using var way = Svg(line);
        canvas.ShapeLine(way, 88 * size, Hex("8E3A58", 90), blur: 12 * size);
        List<(SKPoint Left, SKPoint Right)> rails = [];
        var nextSleeper = 0f;
        // One pass collects rail points at every sample and draws sleepers at some of them. The
        // rails wait until it is over, so that they lie on top of all the sleepers.
        foreach (var (at, spot, across) in AlongTrack(way, size))
        {
            rails.Add((spot - across, spot + across));
            if (at < nextSleeper) continue;
            // The distance is a whole multiple of the sampling step of 6, so each sleeper falls on
            // a sample: size 1 gives 36, and size 0.4 gives the least, 18.
            nextSleeper += 6 * Math.Max(3, (int)(6 * size));
            // The rails lie at one across from the middle and the sleepers reach 1.44: at size 1
            // that is 72 against 50, seen at full width.
            SKPoint from = new(spot.X - across.X * 1.44f, spot.Y - across.Y * 1.44f), to = new(spot.X + across.X * 1.44f, spot.Y + across.Y * 1.44f);
            canvas.Straight(from.X + 2, from.Y + 5 * size, to.X + 2, to.Y + 5 * size, 15 * size, Sunlight.Plum.WithAlpha(130));
            canvas.Rod(from.X, from.Y, to.X, to.Y, 13 * size, Hex("B87858"));
        }
        foreach (var side in new[] { rails.Select(rail => rail.Left), rails.Select(rail => rail.Right) })
        {
            using var rail = Polyline([.. side]);
            // Three strokes make a rail: a dark one moved right and down as its shade, the metal,
            // and a thin white light along its upper edge.
            foreach (var (width, lower, color) in new[] { (9, 4, Hex("5A2F5E")), (8, 0, Hex("B9A8D4")), (3, -1.5f, White) })
                using (canvas.At(lower > 0 ? 2 * size : 0, lower * size)) canvas.ShapeLine(rail, width * size, color);
        }
    }

    static IEnumerable<(float At, SKPoint Spot, SKPoint Across)> AlongTrack(SKPath way, float size)
    {
        using var measure = new SKPathMeasure(way);
        // Samples the line every 6 units of its length, so the last one may fall a little short of
        // the end.
        for (var at = 0f; at < measure.Length; at += 6)
        {
            measure.GetPositionAndTangent(at, out var spot, out var ahead);
            yield return (at, spot, AcrossOf(ahead, 50 * size));
        }
    }

    /// <summary>Level ground is seen from above at such a slant that its depth shrinks to this share.</summary>
    static SKPoint AcrossOf(SKPoint ahead, float half)
    {
        const float slant = 0.42f;
        // Dividing by the slant gives the direction as it is on the ground, where a right angle
        // can be taken; the result is then flattened again. With half = 50, a track running right
        // gets 0, 21, while one running straight down gets -50, 0.
        var (x, depth) = (ahead.X, ahead.Y / slant);
        var length = MathF.Sqrt(x * x + depth * depth);
        return new(-depth / length * half, x / length * half * slant);
    }
}

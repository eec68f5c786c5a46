/*
 * Draws a round corner theatre with two receding wings, lit or closed, from flat outlines. On
 * turns a radius, an angle and a height into a canvas point; Band and Ring string such points
 * together, and Panel lays a Band on the tower's wall. DecoTheatre paints from back to front, from
 * the wings to the canopy, so later parts cover the joins of earlier ones. The wings are drawn
 * flat and get their perspective from the matrix in Along. isClosed is handed down to swap
 * colours, leave out the glows and add boards and a hole.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A small theatre from the days of jazz. Its corner is round, and a shining canopy runs around it over the doors.</summary>
static class DecoTheatreArt
{
    /// <summary>
    /// Round and CanopyRound are the radii of the tower and the canopy; EyeLevel is the height at
    /// which a ring looks straight. On and Along both use EyeLevel, so tower and wings share one
    /// horizon.
    /// </summary>
    const float Round = 122, CanopyRound = 172, EyeLevel = 100;

    const string Plaster = "FFF6DC FFE6C0 FCC898 DC949A A8648C", Gilding = "FFF8D0 FFD878 F0A040 A85A58";

    static readonly SKColor Crimson = Hex("E23E52"), Brass = Hex("F4B24A"), Petrol = Hex("2A8C9C");
    static readonly SKColor[] Glowing = Colors("FFFDE0 FFE082 FFB04A"), Dark = Colors("5A4478 342458");

    /// <summary>(0, 0) is the ground before its middle; it is 430 wide, and 470 high.</summary>
    public static void DecoTheatre(this SKCanvas canvas, bool isClosed)
    {
        // The front of a ring at ground level hangs below its ends by 0.22 of its radius, which is
        // 35 for the lowest step of 160. The shift of 40 lifts that edge above the caller's ground
        // line.
        using var place = canvas.At(0, -40);
        canvas.Oval(0, 14, 200, 30, Shadow.WithAlpha(150), blur: 9);
        // The wings start 100 from the middle, inside the tower's radius of 122, so the tower has
        // to come later to hide their inner ends.
        foreach (var side in new[] { -1, 1 }) Wing(canvas, side, isClosed);
        foreach (var (radius, foot) in new[] { (160, 0), (144, 8) })
        {
            canvas.Across(Band(radius, foot, radius, foot + 9), "FFE6C0 F4B890 C87A88 7A4878");
            using var top = Svg(Band(radius, foot + 9, radius, foot + 9));
            canvas.Shape(top, Hex("FFF0D0"), Hex("F8C8A0"));
        }
        canvas.Across(Band(Round, 16, Round, 336), Plaster);
        Doors(canvas, isClosed);
        UpperWindows(canvas, isClosed);
        Crown(canvas, isClosed);
        Canopy(canvas, isClosed);
        canvas.Thing("performing-arts", isClosed ? 8 : 0, isClosed ? -244 : -262, 132, turn: isClosed ? 24 : 0, shadow: 6);
    }

    /// <summary>A spot on something round that is seen from the street: what is high up bends upwards.</summary>
    static SKPoint On(float radius, float turn, float height)
    {
        var (aside, near) = MathF.SinCos(turn * MathF.PI / 180);
        // Turn 0 faces the viewer; at 90, the right edge, near is 0 and nothing bends. At radius
        // 122 and turn 0, height 0 gives a rise of -100 and y 26.8, below the ground line, while
        // height 336 gives -336 - 122 * 0.2 * 0.92 = -358. Tanh keeps the upward bend under a
        // fifth of the radius, however high the spot is.
        var rise = height - EyeLevel;
        return new(radius * aside, -height - radius * near * (rise < 0 ? 0.22f * rise / EyeLevel : 0.2f * MathF.Tanh(rise / 150)));
    }

    /// <param name="arch">How much higher its middle is than its ends.</param>
    static string Band(float below, float foot, float above, float top, float from = -90, float to = 90, float arch = 0)
    {
        const int steps = 24;
        List<SKPoint> outline = [];
        for (var i = 0; i <= steps; i++) outline.Add(On(below, from + (to - from) * i / steps, foot));
        for (var i = steps; i >= 0; i--)
        {
            // aside goes from 1 to -1 and the root makes half an ellipse: the arch adds nothing at
            // the ends and its full height at i 12. This edge is walked backwards so that the
            // outline doesn't cross itself.
            var aside = 2f * i / steps - 1;
            outline.Add(On(above, from + (to - from) * i / steps, top + arch * MathF.Sqrt(1 - aside * aside)));
        }
        // Invariant formatting keeps a point as the decimal sign, as SVG path data demands,
        // whatever the machine's culture is.
        return FormattableString.Invariant($"M{string.Join('L', outline.Select(spot => FormattableString.Invariant($"{spot.X:0.##} {spot.Y:0.##}")))}Z");
    }

    static SKPath Ring(float radius, float height, float from = -90, float to = 90) =>
        Polyline([.. Enumerable.Range(0, 31).Select(i => On(radius, from + (to - from) * i / 30, height))]);

    static void Panel(SKCanvas canvas, float from, float to, float foot, float top, float arch, params SKColor[] colors)
    {
        using var panel = Svg(Band(Round, foot, Round, top, from, to, arch));
        canvas.Shape(panel, colors);
    }

    static void Doors(SKCanvas canvas, bool isClosed)
    {
        Panel(canvas, -76, 76, 17, 126, 0, isClosed ? Dark : Glowing);
        // The doors are 34 degrees wide, from -74 to -40, -36 to -2, 2 to 36 and 40 to 74, so the
        // panel behind them shows through gaps of 4 degrees.
        foreach (var turn in new[] { -57, -19, 19, 57 })
        {
            Panel(canvas, turn - 17, turn + 17, 17, 118, 0, Crimson.Lighter(0.2f), Crimson, Crimson.Mix(Shadow, 0.4f));
            Panel(canvas, turn - 11, turn + 11, 40, 94, 12, Brass);
            Panel(canvas, turn - 8, turn + 8, 44, 92, 10, isClosed ? Dark : Glowing);
            // The knobs sit at -44 and -32 and at 32 and 44, which makes two pairs of doors.
            var knob = On(Round, turn + (turn is -57 or 19 ? 13 : -13), 58);
            canvas.Ball(knob.X, knob.Y, 4, Hex("FFF6C0"), Brass);
        }
        if (!isClosed) return;
        foreach (var turn in new[] { -9, 7 })
        {
            using var board = canvas.At(0, -62 + turn * 2, turn);
            canvas.Box(Around(0, 0, 226, 18), 4, Hex("E8B088"), Hex("A06A68"));
        }
    }

    static void UpperWindows(SKCanvas canvas, bool isClosed)
    {
        foreach (var (turn, half) in new[] { (-62, 14), (62, 14), (0, 34) })
        {
            float top = half > 20 ? 274 : 272, arch = half > 20 ? 38 : 18;
            if (!isClosed)
            {
                var middle = On(Round, turn, 240);
                canvas.Glow(middle.X, middle.Y, half * 3, Hex("FFD070", 150), Hex("FFB050", 0));
            }
            // The frame goes on first and is 4 degrees wider on either side, 4 lower and 8 higher
            // at the crown; the pane then covers all but that border.
            Panel(canvas, turn - half - 4, turn + half + 4, 180, top + 2, arch + 6, Colors("FFF0B8 F0A844 B8683E"));
            Panel(canvas, turn - half, turn + half, 184, top, arch, isClosed ? Dark : half > 20 ? Colors("FF9A78 E2485C 9A2458") : Glowing);
            // Bars start one step inside the left edge and stop before the right one: at -7, 0 and
            // 7 from the middle of a side window, and seven of them in the large one.
            for (var bar = turn - half + (half > 20 ? 8.5f : 7); bar < turn + half; bar += half > 20 ? 8.5f : 7)
                using (var line = Polyline(On(Round, bar, 184), On(Round, bar, top + arch * 0.84f))) canvas.ShapeLine(line, 3.5f, isClosed ? Hex("8A6A80") : half > 20 ? Hex("FFB088", 120) : Hex("E8863E"));
        }
        foreach (var turn in new[] { -84, -43, 43, 84 })
        {
            SKPoint foot = On(Round + 3, turn, 170), top = On(Round + 3, turn, 322);
            canvas.Rod(foot.X, foot.Y, top.X, top.Y, 12, Hex("FFDCB0"));
        }
    }

    /// <summary>A dome with ribs like a shell, and room for one singer on its top.</summary>
    static void Crown(SKCanvas canvas, bool isClosed)
    {
        canvas.Across(Band(Round, 322, Round + 12, 336), Gilding);
        canvas.Across(Band(Round + 12, 336, Round + 12, 346), "FFFFF0 FFE6B0 F4A878 A85A78");
        const int floors = 14;
        // A layer reaches 1.3 floors up and so overlaps the next by 0.3, which leaves no gap
        // between them. From floor 0 to 14 the radius shrinks from 122 to 46 while the height goes
        // from 346 to 404.
        for (var i = 0; i < floors; i++)
            canvas.Across(Band(Dome(i), Rise(i), Dome(i + 1.3f), Rise(i + 1.3f)), "A8FFF0 4CD0CC 2A98B0 28608C 2E3A78");
        for (var turn = -80; turn <= 80; turn += 20)
        {
            using var rib = Polyline([.. Enumerable.Range(0, floors + 1).Select(i => On(Dome(i), turn, Rise(i)))]);
            canvas.Rod(rib, 5, isClosed ? Hex("B89A98") : Hex("FFD888"));
        }
        if (isClosed)
        {
            using var hole = Svg("M30-400L50-412L62-400L80-394L74-376L54-382L38-376Z");
            canvas.RoundedShape(hole, 4, Hex("2A1C48"), Hex("4A3468"));
        }
        canvas.Across(Band(50, 400, 50, 418), Plaster);
        canvas.Across(Band(56, 416, 60, 426), Gilding);
        Bulbs(canvas, Round + 12, 341, 9, isClosed);

        static float Dome(float floor) => 46 + 76 * MathF.Cos(floor / floors * MathF.PI / 2);
        static float Rise(float floor) => 346 + 58 * MathF.Sin(floor / floors * MathF.PI / 2);
    }

    static void Canopy(SKCanvas canvas, bool isClosed)
    {
        using (var ceiling = Svg(Band(Round, 122, CanopyRound, 138))) canvas.Shape(ceiling, isClosed ? Dark : Colors("FFC85A FFF6B8"));
        Bulbs(canvas, (Round + CanopyRound) / 2, 130, 10, isClosed, 4);
        if (!isClosed) canvas.Glow(0, -160, 200, Hex("FFB060", 90), Hex("FF9060", 0));
        canvas.Across(Band(CanopyRound, 138, CanopyRound, 186), "FF9A90 F0566A D83A5C B02C5C 8A2458");
        canvas.Across(Band(CanopyRound, 146, CanopyRound, 178), isClosed ? "A890A0 B8A0A8 8A7490" : "FFE0B0 FFFFF4 FFFFF4 FFF0CC F8B890");
        for (var i = 0; i < 5; i++)
        {
            // The notes stand from -42 to 42 degrees in steps of 21, at 162, midway between the
            // panel's edges at 146 and 178. On the closed theatre those at -21 and 42 are left.
            var spot = On(CanopyRound, (i - 2) * 21, 162);
            if (!isClosed || i is 1 or 4) canvas.JazzNote(spot.X, spot.Y, 32, i, isClosed ? Dark[0] : i % 2 == 0 ? Crimson : Petrol);
        }
        foreach (var height in new[] { 138, 186 })
        {
            using var edge = Ring(CanopyRound + 2, height);
            canvas.Rod(edge, 11, Brass);
            Bulbs(canvas, CanopyRound + 2, height, 7.5f, isClosed);
        }
    }

    /// <summary>What lies along the street on both sides of the corner. Until the returned value is disposed, x runs away from it.</summary>
    static SKAutoCanvasRestore Along(SKCanvas canvas, int side)
    {
        const float corner = 100, depth = 0.2f / WingLength;
        var restore = new SKAutoCanvasRestore(canvas);
        canvas.Scale(side, 1);
        // A point x along the wall lands at 100 + x / (1 + depth * x), and the height EyeLevel
        // stays where it is. At x 130 the divisor is 1.2: the roof edge moves from -310 to -275
        // and the ground from 0 to -16.7. Scale comes before this so that a side of -1 mirrors the
        // whole wing.
        canvas.Concat(new SKMatrix(1 + corner * depth, 0, corner, -EyeLevel * depth, 1, 0, depth, 0, 1));
        return restore;
    }

    const float WingLength = 130;

    static void Wing(SKCanvas canvas, int side, bool isClosed)
    {
        using var wall = Along(canvas, side);
        canvas.Box(new(0, -310, WingLength, 4), 0, side < 0 ? Colors("FFE8C4 F8C8A0 D88A90") : Colors("F0B8A0 C87E94 8A5088"));
        canvas.Box(new(0, -26, WingLength, 4), 0, Colors("C87A88 7A4878"));
        foreach (var x in new[] { 52, 104 })
        {
            if (!isClosed) canvas.Glow(x, -230, 60, Hex("FFC860", 120), Hex("FFB050", 0));
            using SKPath frame = Svg($"M{x - 22}-184V-256Q{x - 22}-282 {x}-282T{x + 22}-256V-184Z"), pane = Svg($"M{x - 16}-188V-256Q{x - 16}-275 {x}-275T{x + 16}-256V-188Z");
            canvas.Shape(frame, Colors("FFF0B8 F0A844 B8683E"));
            canvas.Shape(pane, isClosed ? Dark : Glowing);
            if (!isClosed)
                using (canvas.Inside(pane))
                    foreach (var edge in new[] { -17, 17 }) canvas.Oval(x + edge, -236, 9, 46, Hex("E2566A")); // a curtain
            canvas.Box(Around(x, -182, 52, 9), 3, Colors("FFF6DC D8908C"));
        }
        Poster(canvas, 78, isClosed, side);
        canvas.Box(new(-4, -322, WingLength + 5, -304), 3, Colors("FFF8D0 F4B860 A85A58"));
        canvas.Box(new(-4, -334, WingLength + 8, -320), 3, Colors("FFFFF0 F8C8A0"));
        for (var x = 8; x < WingLength; x += 16) canvas.Disc(x, -312, 4, isClosed ? Hex("7A5A78") : Hex("FFFFEC"));
    }

    /// <summary>Tonight: the orange cat. Tomorrow: the orange cat.</summary>
    static void Poster(SKCanvas canvas, float x, bool isClosed, int side)
    {
        if (!isClosed) canvas.Glow(x, -84, 84, Hex("FFE090", 170), Hex("FFC860", 0));
        canvas.Box(Around(x, -78, 78, 104), 6, Colors("FFF0B8 F0A844 B8683E"));
        canvas.Box(Around(x, -78, 64, 90), 3, isClosed ? Colors("8A7A98 5A4878") : side < 0 ? Colors("5CE0D8 2A7CA8") : Colors("FF8AB0 B03878"));
        if (isClosed) return;
        canvas.Disc(x, -82, 26, Hex("FFF6C0"), Hex("FFD060"));
        canvas.JazzNote(x, -84, 46, side < 0 ? 0 : 1, side < 0 ? Crimson : Hex("4A3A98"));
        canvas.Box(Around(x, -43, 46, 7), 3, White);
    }

    static void Bulbs(SKCanvas canvas, float radius, float height, float pitch, bool isClosed, float size = 5)
    {
        // pitch is in degrees. The row starts at -84 and ends at the last full step: 7.5 gives 23
        // bulbs, up to 81.
        for (var turn = -84f; turn <= 84; turn += pitch)
        {
            var spot = On(radius, turn, height);
            if (!isClosed) canvas.Glow(spot.X, spot.Y, size * 3, Hex("FFF0A0", 200), Hex("FFD070", 0));
            canvas.Disc(spot.X, spot.Y, size, isClosed ? Hex("7A5A78") : Hex("FFFFEC"));
        }
    }
}

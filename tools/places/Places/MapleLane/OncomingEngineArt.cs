/*
 * Draws a steam engine seen from the front, with its kitchen carriage receding behind it, in a
 * running or a worn-out state. OncomingEngine places and scales the canvas, then paints the parts
 * from back to front, each over what came before. The parts share one set of coordinates, with the
 * rails at y 0 and negative y going up, so a number changed in one has to fit the others. The
 * isRunning flag decides between lit windows and lamps on one side, and cobweb, acorns, plaster
 * and cracked glass on the other.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A steam engine that has just arrived before our feet, and behind it the kitchen that it pulls.</summary>
static class OncomingEngineArt
{
    static readonly SKColor Iron = Hex("4A2F63"), Steel = Hex("D9CBE4");
    /// <summary>
    /// Runs from light to dark. The whole array fills a surface, Brass[1] alone serves for thin
    /// lines, and Brass[0] and Brass[2] shade the two sides of a bolt.
    /// </summary>
    static readonly SKColor[] Brass = Colors("FFF6BC FFCB4A C97A22");

    /// <summary>(x, y) is between the rails, below its front. At size 1 it is 400 wide, its lamp is 452 up, and its chimney ends 640 up.</summary>
    public static void OncomingEngine(this SKCanvas canvas, float x, float y, float size, SKColor paint, bool isRunning)
    {
        using var place = canvas.At(x, y, scale: size);
        canvas.Oval(16, -4, 230, 22, Shadow.WithAlpha(170), blur: 12);
        // From here on the order is the depth: the boiler has to hide the chimney's foot and the
        // middle of the cab, and the beam the upper ends of the undercarriage.
        Kitchen(canvas, paint, isRunning);
        Cab(canvas, paint, isRunning);
        Chimney(canvas, isRunning);
        Undercarriage(canvas, paint);
        Boiler(canvas, paint, isRunning);
        Beam(canvas, paint, isRunning);
        Headlamp(canvas, isRunning);
        if (!isRunning) canvas.Cobweb(118, -356, 74, turn: 12);
    }

    /// <summary>It follows round the bend: one sees its side, with the hatch where breakfast is served.</summary>
    static void Kitchen(SKCanvas canvas, SKColor paint, bool isOpen)
    {
        using var side = canvas.At(150, -452);
        // Everything is divided by 1 + 0.00195x, so it shrinks to the right. The wall from y 0 to
        // 274 is about 304 high at x 0; at x 128 the divisor is 1.25, and it is about 243 high
        // with its top 43 lower.
        canvas.Concat(new SKMatrix(1.36f, 0, 0, 0.42f, 1.11f, 1, 0.00195f, 0, 1)); // its roof and its wheels draw together with the distance
        canvas.Box(new(0, 270, 126, 338), 4, Iron, Iron.Darker(0.4f));
        foreach (var x in new[] { 26, 68, 110 }) Wheel(canvas, x, 326, paint);
        canvas.Straight(26, 348, 110, 348, 15, Iron.Darker(0.4f)); // all turn together
        canvas.Straight(26, 346, 110, 346, 11, Steel.Lighter(0.3f));
        foreach (var x in new[] { 26, 68, 110 }) canvas.Oval(x, 346, 3, 5, Iron);
        // The wall follows the wheels and rods because its lower trim, which reaches y 283, has to
        // overlap the wheels' tops at 280.
        canvas.Box(new(0, 0, 128, 274), 6, paint.Lighter(0.12f), paint, paint.Mix(Shadow, 0.35f));
        canvas.Box(new(0, 268, 132, 283), 4, Brass);
        canvas.Box(new(-4, -14, 138, 12), 8, Colors("FFF8E4 F3D3A8"));
        canvas.Box(new(40, 58, 118, 150), 6, isOpen ? Colors("FFE9A8 FFF8D0") : Colors("5A3A66 3A2048"));
        if (isOpen) canvas.Thing("croissant", 79, 116, 60, turn: -20, shadow: 2);
        canvas.Box(new(32, 148, 126, 162), 5, Colors("F7CF92 B9743E"));
        canvas.BoxLine(new(40, 180, 118, 250), 8, 4, Brass[1]);
        if (isOpen) canvas.Awning(30, 130, 40, 38, paint);
    }

    /// <summary>Foreshortened: one looks at it from the front.</summary>
    static void Wheel(SKCanvas canvas, float x, float y, SKColor paint)
    {
        using var place = canvas.At(x, y);
        // Only x is squeezed: a radius of 46 leaves about 21 to each side, while the height stays.
        canvas.Scale(0.46f, 1);
        canvas.Disc(0, 0, 46, Steel, Hex("7A6390"));
        canvas.Disc(0, 0, 39, Iron.Darker(0.45f));
        // Each line is a whole diameter, so half a turn is enough: 0, 36, 72, 108 and 144 degrees
        // give ten spokes.
        for (var turn = 0; turn < 180; turn += 36)
        {
            SKPoint from = OnCircle(0, 0, 38, turn), to = OnCircle(0, 0, 38, turn + 180);
            canvas.Straight(from.X, from.Y, to.X, to.Y, 8, paint.Lighter(0.2f));
        }
        canvas.OvalLine(0, 0, 36, 36, 7, paint);
        canvas.Disc(0, 0, 11, Brass);
    }

    static void Chimney(SKCanvas canvas, bool isRunning)
    {
        // It leans about a point near its foot. The foot ends 16 below that point, at y -414, and
        // the boiler painted later reaches up to about -442, so no gap shows when it tilts.
        using var place = canvas.At(0, -430, turn: isRunning ? 0 : -7);
        using var chimney = Svg("M-40 16L-30-96Q-66-126-70-180H70Q66-126 30-96L40 16Z");
        canvas.Shape(chimney, Iron.Lighter(0.14f), Iron.Darker(0.3f));
        using (canvas.Inside(chimney))
        {
            canvas.Oval(-30, -70, 10, 130, White.WithAlpha(90), blur: 9);
            canvas.Oval(52, -70, 26, 150, Shadow.WithAlpha(120), blur: 14);
        }
        canvas.Box(Around(0, -96, 76, 18), 8, Brass);
        canvas.Box(Around(0, -184, 162, 28), 13, Brass);
        if (isRunning) return;
        // Still in the chimney's frame, so the acorns lean with it. Later ones cover earlier ones.
        foreach (var (x, y, turn) in ((int, int, int)[])[(0, -240, 6), (-42, -208, -24), (40, -206, 28), (0, -198, -4)])
            Acorn(canvas, x, y, turn); // this is why it coughs
    }

    /// <summary>As large as whoever stores it there.</summary>
    static void Acorn(SKCanvas canvas, float x, float y, float turn)
    {
        using var place = canvas.At(x, y, turn, 1.2f);
        canvas.Limb("M0-30Q0-42 7-46", 7, Hex("8A5438"));
        canvas.Soft("M-24-8Q-24 18-8 28L0 37L8 28Q24 18 24-8Z", Hex("FFB85A"), 9);
        canvas.Oval(-9, 8, 4, 11, White.WithAlpha(150), blur: 1.5f);
        // The cap follows stem and nut, because it hides the lower end of the one and the straight
        // upper edge of the other at y -8.
        canvas.Soft("M-30-7Q-30-34 0-34Q30-34 30-7Q0 3-30-7Z", Hex("A4623E"), 7);
        using var scales = Svg("M-22-18L-10-8M-10-26L10-8M10-26L22-14M22-18L10-8M10-26L-10-8M-10-26L-22-14");
        canvas.ShapeLine(scales, 2.5f, Hex("6A3432", 150));
    }

    static void Cab(SKCanvas canvas, SKColor paint, bool isRunning)
    {
        canvas.Box(new(-168, -478, 168, -150), 14, paint.Lighter(0.1f), paint, paint.Mix(Shadow, 0.3f));
        foreach (var side in new[] { -1, 1 })
        {
            var window = Around(side * 122, -404, 58, 84);
            // Painted before frame and pane, so that only the halo around the window is seen.
            if (isRunning) canvas.Glow(window.MidX, window.MidY, 80, LampLight.WithAlpha(120), LampLight.Clear());
            canvas.Box(window.Inset(-9), 16, Brass);
            canvas.Box(window, 10, isRunning ? Colors("FFFBD8 FFD25A FFAE3C") : Colors("4A3A6A 34244E"));
            canvas.Straight(window.MidX, window.Top, window.MidX, window.Bottom, 5, Brass[1]);
        }
        using var roof = Svg("M-198-466Q-196-504-150-520Q0-556 150-520Q196-504 198-466Q0-500-198-466Z");
        canvas.RoundedShape(roof, 10, Colors("FFFBEC F6D8AE C09488"));
    }

    static void Undercarriage(SKCanvas canvas, SKColor paint)
    {
        foreach (var side in new[] { -1, 1 })
        {
            // Only the lower part stays in view: the beam is painted later and covers everything
            // here down to y -108.
            canvas.Box(Around(side * 134, -60, 62, 112), 12, Iron.Lighter(0.1f), Iron.Darker(0.35f));
            canvas.Box(Around(side * 176, -104, 58, 78), 26, Brass);
            canvas.Disc(side * 176, -104, 24, Steel, Hex("7A6390"));
            canvas.Disc(side * 176, -104, 10, Brass);
        }
    }

    static void Boiler(SKCanvas canvas, SKColor paint, bool isRunning)
    {
        canvas.Disc(22, -292, 150, Shadow.WithAlpha(130));
        // Stacked discs make the barrel. From (18, -299) with radius 145, each step goes 1.4 left
        // and 0.45 down, towards (-10, -290) with radius 150. That is also the centre of the
        // front, whose radius of 152 covers the end of the stack whether or not rounding lets the
        // loop reach 1.
        for (var nearness = 0f; nearness <= 1; nearness += 0.05f) // one sees along its side
        {
            // Four discs become the hoop: 0.30, 0.35, 0.40 and 0.45. Both limits lie between two
            // steps, so rounding in the sum cannot add or drop one.
            var isHoop = nearness is > 0.28f and < 0.47f;
            canvas.Disc(18 - 28 * nearness, -299 + 9 * nearness, 145 + 5 * nearness, isHoop ? Brass[1].Mix(Brass[2], 0.4f) : paint.Mix(Shadow, 0.5f - 0.2f * nearness));
        }
        using var front = canvas.At(-10, 2);
        canvas.Ball(0, -292, 152, paint.Lighter(0.28f), paint.Mix(Shadow, 0.3f));
        canvas.Disc(0, -292, 134, Brass);
        canvas.Ball(0, -292, 124, Iron.Lighter(0.42f), Iron.Darker(0.35f));
        // Twelve bolts from 15 degrees on. Their radius of 112 keeps them between the door's edge
        // at 97 and the outer edge at 124.
        for (var turn = 0; turn < 360; turn += 30)
        {
            var bolt = OnCircle(0, -292, 112, turn + 15);
            canvas.Ball(bolt.X, bolt.Y, 6, Brass[0], Brass[2]);
        }
        canvas.Disc(0, -290, 97, Iron.Darker(0.35f));
        canvas.Ball(0, -292, 94, Iron.Lighter(0.5f), Iron.Lighter(0.02f));
        foreach (var y in new[] { -334, -252 }) // hinges
        {
            canvas.Box(new(-104, y - 8, -20, y + 8), 7, Brass);
            canvas.Disc(-104, y, 12, Brass);
        }
        // Covers the inner ends of the hinges, which run on as far as x -20.
        canvas.Disc(0, -292, 60, Brass);
        canvas.Disc(0, -292, 51, paint.Lighter(0.25f), paint.Mix(Shadow, 0.12f));
        canvas.MapleLeaf(0, -290, 84, 0, Brass[1]);
        using (var shine = Svg("M-98-336Q-78-384-30-398"))
            canvas.ShapeLine(shine, 11, White.WithAlpha(isRunning ? (byte)170 : (byte)60), blur: 2);
        if (isRunning) return;
        using var plaster = Svg("M-66-350L64-236M64-350L-66-236");
        // The same cross is stroked twice, and the wider stroke leaves a rim of 3.5 on either side
        // of the lighter one.
        canvas.ShapeLine(plaster, 42, Hex("D99E86"));
        canvas.ShapeLine(plaster, 35, Hex("FFE9CC"));
        foreach (var (x, y) in ((int, int)[])[(-8, -299), (8, -299), (-8, -285), (8, -285)]) canvas.Disc(x, y, 3, Hex("C98A74"));
    }

    static void Beam(SKCanvas canvas, SKColor paint, bool isRunning)
    {
        using SKPath guard = Svg("M-108-112H108L166-6H-166Z"), ribs = Svg("M-84-106L-132-12M-56-106L-88-12M-28-106L-44-12M0-106V-12M28-106L44-12M56-106L88-12M84-106L132-12");
        canvas.RoundedShape(guard, 9, Iron.Lighter(0.05f), Iron.Darker(0.4f));
        canvas.ShapeLine(ribs, 13, paint.Mix(Shadow, 0.3f));
        // The lighter ribs are narrower and 2 to the left, so more of the dark ones shows on the
        // right, as their shaded side.
        using (canvas.At(-2, 0)) canvas.ShapeLine(ribs, 8, paint.Lighter(0.2f));
        canvas.Box(new(-174, -20, 174, -2), 8, Brass);
        canvas.Box(new(-206, -164, 206, -108), 12, paint.Lighter(0.3f), paint, paint.Mix(Shadow, 0.3f));
        canvas.BoxLine(new(-196, -155, 196, -117), 8, 4, Brass[1]);
        foreach (var side in new[] { -1, 1 })
        {
            canvas.Disc(side * 128 + 3, -130, 34, Shadow.WithAlpha(110));
            canvas.Ball(side * 128, -136, 33, Steel.Lighter(0.5f), Hex("7A6390"));
            canvas.Disc(side * 128, -136, 15, Brass);
            canvas.Box(Around(side * 184, -186, 34, 44), 9, Brass);
            if (isRunning) canvas.Glow(side * 184, -188, 70, Hex("FFF0B0", 220), Hex("FFC860", 80), Hex("FFC860", 0));
            canvas.Disc(side * 184, -188, 12, isRunning ? White : Iron);
        }
        canvas.Box(Around(0, -136, 62, 34), 8, Brass);
        canvas.OvalLine(0, -122, 13, 15, 8, Iron);
    }

    /// <summary>As large as a face: nobody overlooks who is coming.</summary>
    static void Headlamp(SKCanvas canvas, bool isRunning)
    {
        canvas.Box(Around(0, -420, 40, 40), 6, Brass);
        // Glow or shadow has to come before the brass rim, which then covers its middle.
        if (isRunning) canvas.Glow(0, -460, 160, Hex("FFF0A0", 230), Hex("FFC850", 90), Hex("FFA030", 0));
        else canvas.Disc(4, -454, 62, Shadow.WithAlpha(110));
        canvas.Disc(0, -460, 60, Brass);
        canvas.Disc(0, -460, 47, isRunning ? Colors("FFFFFF FFF6C8 FFD870") : Colors("8A7AA8 54406E"));
        if (isRunning)
        {
            canvas.Disc(0, -460, 30, White);
            canvas.Oval(-16, -478, 14, 8, White);
            return;
        }
        // The crack needs no clip: its points stay within 43 of the lamp's centre, and the glass
        // has a radius of 47.
        using var crack = Svg("M-30-490L-10-470L-18-452L4-446L-2-420M-10-470L14-478");
        canvas.ShapeLine(crack, 4, Hex("D8CCEC"));
    }
}

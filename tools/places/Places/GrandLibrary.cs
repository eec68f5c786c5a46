/*
 * Paints a library hall and the eight things in it that are worn out until they are woken. The
 * constructor enters each thing with a rectangle and a method taking wornOut, and that flag picks
 * the look. DrawLand paints the fixed hall from back to front; two parts of it are drawn again
 * elsewhere, the sunbeams over the bookcase and the thread over its halo. The quiet cases on all
 * walls come from QuietCase, seeded by their place, so the hall looks the same at each drawing.
 * Bright bindings are left to SortedBooks and the festive flock.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A hall of books with galleries. The afternoon falls through a high window, onto a table where the director sleeps.</summary>
sealed class GrandLibrary : Place
{
    /// <summary>
    /// Heights of floor and gallery, and the way from the eye's x to the corners of the back wall:
    /// 540 ± 375 gives 165 and 915, and DrawLand ends the upper storey at that 915.
    /// </summary>
    const float Floor = 860, Gallery = 400, Corner = 375;

    static readonly SKPoint Eye = new(540, 446);
    /// <summary>
    /// Written as left, top, right, bottom, while the constructor mostly uses SKRect.Create with
    /// width and height: the lamp's 162, 520, 150, 370 ends at 312, 890.
    /// </summary>
    static readonly SKRect Window = new(276, 70, 506, 690), Case = new(546, 430, 908, 872);
    static readonly SKColor Wood = Hex("B86A44"), Wall = Hex("2C7480"), Sun = Hex("FFEFB8"), Sunlight = Hex("745A34");
    static readonly SKColor[] Brass = Colors("FFE9A0 E8A848 A8622C"), Oak = Colors("F0AC70 B4603F 6E3242");
    /// <summary>
    /// SortedBooks blends each of its five rows into the next colour, so it needs one colour more
    /// than rows.
    /// </summary>
    static readonly SKColor[] Rainbow = Colors("F0506A FF8A4A FFC84A 6CC46A 3FA8C8 7A6AD8");
    static readonly SKColor[] Quiet = Colors("8A4A5C 6A4A78 3E6E80 A0644C 4E7A6C 7A4058");

    public GrandLibrary()
    {
        Object(7, SKRect.Create(636, 262, 198, 170), Clock);
        Object(1, Case.Inset(-10), SortedBooks);
        Light(1, canvas => canvas.Oval(727, 902, 200, 24, Hex("FFC860", 170), blur: 12)); // polished boards shine back
        Light(8, ShiningThread);
        Light(3, canvas =>
        {
            canvas.Glow(232, 600, 300, Hex("FFD870", 150), Hex("FFC860", 0));
            canvas.Oval(250, 900, 170, 26, Hex("FFD870", 170), blur: 14);
        });
        Object(2, SKRect.Create(524, 412, 140, 480), Ladder);
        Object(3, SKRect.Create(162, 520, 150, 370), Lamp);
        Object(5, SKRect.Create(168, 764, 336, 214), Sofa);
        Object(6, SKRect.Create(735, 938, 180, 290), Globe);
        Object(8, SKRect.Create(380, 1038, 320, 240), Scroll);
        Object(4, SKRect.Create(418, 936, 250, 142), Director);
        Glimmer(3, 232, 580, 70, Hex("FFF0B0"));
        // Repeats the places of the two hanging lamps in DrawLand, (640, 176) and (842, 96), so
        // move them together.
        foreach (var (i, (x, y)) in new[] { (640, 172), (842, 96) }.Index()) Glimmer(0, x, y, 60, Hex("FFE9A0"), 0.3f + i * 0.4f);
    }

    public override SKPoint[] Feet => [new(270, 1505), new(812, 1505)];

    public override void DrawLand(SKCanvas canvas)
    {
        canvas.Backcloth(SceneFrame.Top, Floor, [Wall.Mix(Shadow, 0.7f), Wall.Mix(Shadow, 0.3f), Wall, Wall.Mix(Shadow, 0.3f)]);
        canvas.Glow(Window.MidX, 330, 520, Hex("9FF0DC", 120), Hex("7FE0D0", 0));
        canvas.DeepFloor(Eye, Floor, Colors("CE8A56 B8704C 7E4450"));
        canvas.Moulding(new(150, Floor - 26, 560, Floor + 4), Wood);
        canvas.ArchedWindow(Window, Hex("E3A86C"), () => View(canvas));
        canvas.Glow(Window.MidX - 30, 330, 360, White.WithAlpha(80));
        UpperStorey(canvas, 556, 915);
        foreach (var side in (int[])[-1, 1]) SideWall(canvas, side);
        canvas.HangingLamp(640, 176, 52);
        canvas.HangingLamp(842, 96, 68);
        Rug(canvas);
        canvas.SunlitPanes(640, 1196, Sunlight.Lighter(0.3f));
        // The beams go over walls and rug but under thread and table, whose colours they leave
        // alone. Table has to follow Thread, since its front board (y 1102 to 1186) covers the
        // thread's start at y 1160.
        Light(canvas);
        Thread(canvas);
        Table(canvas);
        Foreground(canvas);
    }

    /// <summary>At last the books are awake.</summary>
    public override void DrawFestive(SKCanvas canvas)
    {
        var chance = new Random(9);
        for (var i = 0; i < 60; i++) canvas.Spark(chance.Next(1080), chance.Next(20, 1560), chance.Next(6, 20), Hex("FFF3B0"));
        (float, float, float, float)[] flock =
        [
            (78, 880, 150, 24), (70, 560, 170, -20), (206, 350, 130, -26), (338, 196, 108, -12), (478, 300, 120, 10),
            (566, 118, 96, -14), (728, 190, 112, 8), (884, 268, 136, 20), (1004, 470, 168, 14), (1000, 790, 140, -16),
        ];
        foreach (var (i, (x, y, size, turn)) in flock.Index())
            canvas.FlyingBook(x, y, size, turn, Rainbow[i % Rainbow.Length]);
    }

    /// <summary>
    /// share mixes the beam's colour up from black: 0 gives black, 1 the full Sunlight. DrawLand
    /// takes 1, SortedBooks less.
    /// </summary>
    static void Light(SKCanvas canvas, float share = 1) => canvas.Sunbeams(Window, new(300, 500), SKColors.Black.Mix(Sunlight, share));

    /// <summary>
    /// Turns a place along a shelf into one of six bindings. The factor 97 makes neighbours jump
    /// about: 0.50 gives 48 % 6 = 0 and 0.51 gives 49 % 6 = 1. place must not be negative, or the
    /// index could be too.
    /// </summary>
    static SKColor QuietBinding(float place) => Quiet[(int)(place * 97) % Quiet.Length];

    static void View(SKCanvas canvas)
    {
        canvas.Box(Window, 0, Colors("3A9CE6 74CBF6 BEEBF6 FFF0C8 FFD68E"));
        canvas.Cloud(452, 330, 170, White.WithAlpha(240));
        canvas.Cloud(300, 440, 130, White.WithAlpha(225));
        canvas.Thing("castle", 444, 586, 134);
        canvas.Oval(300, 720, 170, 120, Hex("86CFA0"));
        canvas.Oval(470, 742, 150, 112, Hex("58B488"));
        canvas.Glow(310, 190, 420, White.WithAlpha(240), White.WithAlpha(90), White.Clear());
    }

    static void SideWall(SKCanvas canvas, int side)
    {
        const float length = 420, pitch = 200;
        // Until wall is disposed, x runs along the side wall. Both sides run the same code, and
        // QuietCase is seeded with the left edge in these coordinates (14, 214, 414), so the two
        // walls carry the same books; only corner and shade differ.
        using var wall = canvas.AlongWall(Eye, side * Corner);
        canvas.Box(new(0, -400, length, Floor), 0, Wall.Mix(Shadow, 0.6f), Wall.Mix(Shadow, 0.3f));
        for (var x = 14f; x < length; x += pitch) QuietCase(canvas, SKRect.Create(x, Gallery + 24, pitch - 14, Floor - Gallery - 24), 5);
        UpperStorey(canvas, 0, length);
        var shade = Shadow.WithAlpha(side < 0 ? (byte)90 : (byte)30); // the window is on the left
        canvas.Box(new(0, -400, length, Floor), 0, Shadow.WithAlpha(120), shade);
    }

    /// <summary>What is high up lies in the dusk.</summary>
    static void UpperStorey(SKCanvas canvas, float left, float right)
    {
        for (var x = left; x < right; x += 176) QuietCase(canvas, SKRect.Create(x, -320, 168, 710), 8);
        // Dusk goes over the cases but under the railing, which is drawn afterwards in its full
        // colours.
        canvas.Box(new(left, -320, right, Gallery), 0, Hex("2A1A5C", 215), Hex("3A2A70", 150), Hex("7A3A6A", 90));
        canvas.Box(new(left, Gallery - 80, right, Gallery), 0, Hex("2A1240", 130), Hex("2A1240", 200));
        using var baluster = Svg("M-5 0Q-15-26-4-44Q-10-56-6-70H6Q10-56 4-44Q15-26 5 0Z");
        for (var x = left + 16; x < right; x += 34)
        {
            using var place = canvas.At(x, Gallery);
            canvas.Shape(baluster, Colors("FFCB8A B4603F"));
        }
        // Last, to hide both ends of the balusters: they stand from y 330 to 400, and the
        // mouldings cover 314 to 334 and 392 to 424.
        foreach (var (top, bottom) in ((float, float)[])[(-86, -66), (-8, 24)])
            canvas.Moulding(new(left, Gallery + top, right, Gallery + bottom), Wood);
    }

    static void QuietCase(SKCanvas canvas, SKRect box, int rows)
    {
        var chance = new Random((int)box.Left);
        canvas.Bookcase(box, rows, 2, Wood.Mix(Shadow, 0.2f), (shelf, _, _) => canvas.BookRow(shelf, QuietBinding, chance));
    }

    /// <summary>A map of the stars, woven.</summary>
    static void Rug(SKCanvas canvas)
    {
        var chance = new Random(11);
        using var place = canvas.At(540, 1300);
        // The rug is drawn as a circle and flattened to half its height, so everything below is
        // laid out by plain radius and angle.
        canvas.Scale(1, 0.5f);
        canvas.Oval(0, 22, 560, 560, Shadow.WithAlpha(130), blur: 12);
        // Largest first, each disc leaving a ring of the one before. The stars at 497 sit in the
        // middle of the dark band between 455 and 540.
        foreach (var (radius, colors) in ((float, string)[])
            [(556, "F4CC80 D89A50"), (540, "1B4F70 2A7A90"), (455, "F2D49A E0A860"), (445, "1F3F78 2F6AA0")])
            canvas.Disc(0, 0, radius, Colors(colors));
        for (var i = 0; i < 24; i++)
        {
            using var turned = canvas.At(0, 0, i * 15);
            using var star = Star(0, 497, i % 2 == 0 ? 30 : 14, 0.5f);
            canvas.RoundedShape(star, 4, GoldThread);
            // True for i = 1, 4, 7 and so on: eight figures, 45 degrees apart.
            if (i % 3 == 1) Constellation(canvas, chance);
        }
        canvas.OvalLine(0, 0, 235, 235, 6, GoldThread.WithAlpha(150));
    }

    static void Constellation(SKCanvas canvas, Random chance)
    {
        // The outer stars are pulled in by up to 36 (i = ±2), which bends the row round the rug's
        // centre. They end up between about 256 and 414 from it, clear of the line at 235 and the
        // border at 445.
        SKPoint[] stars = [.. Enumerable.Range(-2, 5).Select(i => new SKPoint(i * 52, chance.Next(270, 415) - i * i * 9))];
        using var lines = Polyline(stars);
        canvas.ShapeLine(lines, 4, Hex("BFE4FF", 110));
        foreach (var star in stars) canvas.Spark(star.X, star.Y, chance.Next(16, 34), Hex("FFF3C8"));
    }

    static void Table(SKCanvas canvas)
    {
        canvas.Oval(560, 1298, 240, 26, Shadow.WithAlpha(150), blur: 14);
        using var leg = Svg("M-16 0Q-24-14-12-26Q-30-70-14-104Q-26-130-22-180H22Q26-130 14-104Q30-70 12-26Q24-14 16 0Z");
        foreach (var x in (float[])[372, 708])
        {
            using var place = canvas.At(x, 1300);
            canvas.Shape(leg, Oak);
        }
        canvas.Box(new(356, 1102, 724, 1186), 12, Colors("8A4240 C4724A 8A4240"));
        foreach (var x in (float[])[396, 684]) canvas.Disc(x, 1150, 9, Brass);
        using var top = Polygon(new(372, 1046), new(708, 1046), new(748, 1098), new(332, 1098));
        canvas.RoundedShape(top, 16, Colors("FFD08E E09A5E"));
        canvas.Moulding(new(324, 1098, 756, 1118), Wood);
        canvas.Glow(560, 1072, 150, Sun.WithAlpha(130));
        // Before the inkwell, whose box from y 1046 to 1080 covers the nib at (366, 1052).
        Quill(canvas, 366, 1052);
        canvas.Box(new(350, 1046, 384, 1080), 9, Colors("5A7AC8 2A3A78"));
        canvas.Box(new(346, 1042, 388, 1052), 5, Brass);
    }

    /// <summary>Its nib is in the ink.</summary>
    static void Quill(SKCanvas canvas, float x, float y)
    {
        using var place = canvas.At(x, y, -16, 0.88f);
        using var vane = Svg("M0-26C-26-40-32-84-6-128C2-118 4-112 4-104L12-112C28-80 22-44 0-26Z");
        using var barbs = Svg("M0-44L-18-62M0-62L-20-82M0-80L-17-100M1-52L17-68M1-70L18-88");
        using var shaft = Svg("M0 0Q4-60-4-122");
        canvas.Shape(vane, Colors("FFFFFF D4ECFF 7FA4F0"));
        canvas.ShapeLine(barbs, 2.5f, Hex("4A62B8", 130));
        canvas.ShapeLine(shaft, 5, Hex("FFF0C0"));
    }

    /// <summary>
    /// Read by Thread and by ShiningThread, so halo and thread follow one line. It ends at (300,
    /// 1612), just on the rim of the ball, which has its middle at (262, 1590) and a radius of 44.
    /// </summary>
    const string ThreadLine = "M540 1160Q560 1240 600 1280C660 1340 470 1350 500 1420S690 1470 640 1560S400 1580 300 1612";

    /// <summary>Once the scroll is open, one sees where it leads.</summary>
    static void ShiningThread(SKCanvas canvas)
    {
        using var thread = Svg(ThreadLine);
        canvas.Glow(262, 1590, 130, Hex("FFE08A", 190), Hex("FFD060", 0));
        canvas.ShapeLine(thread, 46, Hex("FFC84A", 110), blur: 14);
        canvas.ShapeLine(thread, 20, Hex("FFE9A0", 170), blur: 5);
        Thread(canvas);
        foreach (var (x, y, size) in ((int, int, int)[])[(608, 1292, 24), (494, 1404, 30), (648, 1530, 26), (240, 1562, 30)]) canvas.Spark(x, y, size, White);
    }

    /// <summary>From the scroll to whoever picks it up: the thread that the story is about.</summary>
    static void Thread(SKCanvas canvas)
    {
        using var thread = Svg(ThreadLine);
        // Three passes, a shadow moved down and right, the thread, and a thinner gleam moved up
        // and left, which together make it look round.
        using (canvas.At(3, 7)) canvas.ShapeLine(thread, 8, Shadow.WithAlpha(110), blur: 3);
        canvas.ShapeLine(thread, 8, Hex("D88A2A"));
        using (canvas.At(-1, -2)) canvas.ShapeLine(thread, 4, Hex("FFE9A0"));
        canvas.Oval(268, 1626, 50, 12, Shadow.WithAlpha(130), blur: 6);
        canvas.Disc(262, 1590, 44, Colors("FFE28A F0A83A B8622C"));
        // Five ovals turned from 2 to 58 degrees. The middle one is the flattest (8), and they
        // open up to 24 at the ends, as windings do on a ball.
        for (var winding = -2; winding <= 2; winding++)
        {
            using var turned = canvas.At(262, 1590, winding * 14 + 30);
            canvas.OvalLine(0, 0, 42, 8 + 8 * Math.Abs(winding), 3.5f, Hex("FFF0B8", 170));
        }
    }

    static void Foreground(SKCanvas canvas)
    {
        canvas.Box(new(0, 1560, 1080, SceneFrame.Bottom), 0, Shadow.Clear(), Shadow.WithAlpha(110));
        canvas.BookPile(62, 1664, 230, Colors("7A4AA0 2C8A90 D0506A E8A040 4A7AC0"));
        canvas.BookPile(1030, 1644, 210, Colors("3A8AA0 C84A70 6A5AB0"));
        canvas.Stand("potted-plant", 1012, 1522, 190);
        canvas.BookPile(40, 2140, 300, Colors("4A3A78 8A3A5C 2C6480")); // for tall windows
        canvas.BookPile(1050, 2150, 280, Colors("8A3A5C 2C7480 6A4A78"));
    }

    static void Clock(SKCanvas canvas, bool wornOut)
    {
        using (canvas.Dusty(wornOut))
        {
            if (wornOut) canvas.Box(new(778, 408, 836, 425), 4, Hex("F08A9C"), Hex("A8405C")); // a book is in its way
            using var place = canvas.At(735, wornOut ? 422 : 430, wornOut ? -8 : 0);
            using var body = Svg("M-92-6V-22Q-62-28-58-70V-84A58 58 0 0 1 58-84V-70Q62-28 92-22V-6Z");
            canvas.BoxShadow(new(-60, -140, 60, -10), 50, 6, 12, 130);
            canvas.Shape(body, Colors("D08058 9A4A44 5A2A40"));
            canvas.Box(new(-98, -14, 98, 0), 6, Brass);
            canvas.Disc(0, -150, 10, Brass);
            canvas.Disc(0, -84, 48, Brass);
            canvas.Disc(0, -84, 40, Colors("FFFDF2 FFE9C4"));
            for (var hour = 0; hour < 12; hour++)
            {
                var mark = OnCircle(0, -84, 31, hour * 30);
                canvas.Disc(mark.X, mark.Y, hour % 3 == 0 ? 4.5f : 2.5f, Hex("B4603F"));
            }
            // Turn 0 points straight up. Awake, 48 degrees is 8 minutes and -52 lies between ten
            // and eleven; worn out, the hands hang nearly straight down.
            foreach (var (turn, length) in wornOut ? ((float, float)[])[(172, 17), (190, 25)] : [(-52, 17), (48, 25)])
            {
                using var hand = canvas.At(0, -84, turn);
                canvas.Straight(0, 0, 0, -length, 6, Hex("4A2145"));
            }
        }
        if (wornOut) canvas.Cobweb(684, 318, 76, -20);
    }

    /// <summary>Sorted by colour; before, nothing is left but dust and a hungry bookworm.</summary>
    static void SortedBooks(SKCanvas canvas, bool wornOut)
    {
        var chance = new Random(3);
        using (canvas.Dusty(wornOut))
        {
            canvas.Bookcase(Case, 5, 2, Wood, (shelf, row, column) =>
            {
                // For a place from 0 to 1, column 0 covers the first half of the blend and column
                // 1 the second, so a row runs from its own colour to the next across both shelves,
                // and the row below takes over there. Worn out, only four of the ten shelves keep
                // a stack: rows 0 and 3 in column 1, rows 1 and 4 in column 0.
                if (!wornOut) canvas.BookRow(shelf, place => Rainbow[row].Mix(Rainbow[row + 1], (place + column) / 2), chance);
                else if ((row + column) % 3 == 1) canvas.BookRow(Around(shelf.MidX, shelf.MidY, 46, shelf.Height), QuietBinding, chance);
            });
            canvas.Straight(Case.Left, Case.Top + 12, Case.Right, Case.Top + 12, 6, Brass[1]); // the ladder rolls along it
        }
        if (wornOut)
        {
            canvas.Thing("worm", 862, 675, 60);
            canvas.Cobweb(Case.Left + 16, Case.Top + 24, 120);
            canvas.Cobweb(Case.Right - 16, Case.Top + 110, 90, 90);
        }
        // The case hides the beams that DrawLand laid on the wall, so they are painted again, kept
        // to the case.
        using (canvas.Inside(Case)) Light(canvas, wornOut ? 0.7f : 0.22f); // its own colours shine
    }

    /// <summary>Where one of the ladder's rails has snapped.</summary>
    static readonly SKPath Break = Svg("M20-300L48-276L54-292L80-270V-150L56-172L50-150L40-166L20-150Z");

    static void Ladder(SKCanvas canvas, bool wornOut)
    {
        using var dust = canvas.Dusty(wornOut);
        using var place = canvas.At(594, 884, wornOut ? 4 : 0);
        for (var rung = 0; rung < 10; rung++)
        {
            if (wornOut && rung is 2 or 4 or 5 or 8) continue;
            // Worn out, rungs 3 and 6 hang at 52 degrees. They turn about x -40, next to the left
            // rail, so it is the right end that drops. Taking 1.5 per rung off each side narrows
            // the ladder upwards.
            using var loose = canvas.At(-40, -35 - rung * 44, wornOut && rung is 3 or 6 ? 52 : 0);
            canvas.Box(new(-10 + rung * 1.5f, -7, 90 - rung * 1.5f, 7), 5, Colors("FFDFA0 C8845A"));
        }
        foreach (var side in (int[])[-1, 1])
        {
            using var unbroken = canvas.At(0, 0);
            // Cuts the gap out of the right rail alone; Break is in the ladder's own coordinates,
            // x 20 to 80 and y -300 to -150. The empty At above ends the clip with this turn of
            // the loop. Break is shared and must not be disposed here.
            if (wornOut && side > 0) canvas.ClipPath(Break, SKClipOperation.Difference, antialias: true);
            using var rail = Polygon(new(side * 40, -462), new(side * 52, -462), new(side * 62, -14), new(side * 48, -14));
            canvas.RoundedShape(rail, 6, Colors("FFE8B0 E8A868 A8664C"));
            canvas.Box(Around(side * 46, -440, 22, 16), 5, Brass);
            canvas.Disc(side * 55, -8, 14, Brass);
            canvas.Disc(side * 55, -8, 5, Oak[2]);
        }
    }

    static void Lamp(SKCanvas canvas, bool wornOut)
    {
        using var place = canvas.At(232, 880);
        using (canvas.Dusty(wornOut))
        {
            canvas.Box(new(-5, -290, 5, 0), 5, Brass);
            canvas.Disc(0, -150, 10, Brass);
            using var shade = Svg("M-30-350H30Q36-300 64-262Q32-250 0-250T-64-262Q-36-300-30-350Z");
            // Turns about the lamp's foot, not the shade's own middle: 300 units up, 8 degrees
            // move it about 42 sideways.
            using var askew = canvas.At(0, 0, wornOut ? 8 : 0);
            canvas.Shape(shade, wornOut ? Colors("B08A6A 8A5A50") : Colors("FFB04A FFE08A FFF6C8"));
        }
        if (wornOut) canvas.Cobweb(6, -250, 70, 10);
        else canvas.Glow(0, -280, 118, Hex("FFF0A0", 200), Hex("FFD860", 0));
    }

    static void Sofa(SKCanvas canvas, bool wornOut)
    {
        canvas.Sofa(336, 970, Hex("D0406A"), wornOut);
        if (wornOut) return;
        using (canvas.At(244, 858, -16)) canvas.Box(Around(0, 0, 66, 58), 16, Colors("FFE08A F0A040 C87030"));
        canvas.Thing("open-book", 388, 866, 76, turn: 6, shadow: 4);
    }

    /// <summary>Before, the world has rolled off its stand.</summary>
    static void Globe(SKCanvas canvas, bool wornOut)
    {
        using var dust = canvas.Dusty(wornOut);
        using var place = canvas.At(826, 1218);
        canvas.Oval(6, 0, 84, 12, Shadow.WithAlpha(150), blur: 8);
        using var stand = Svg(
            "M-88-170Q-74-88-10-70L-12-30Q-60-24-66-2H-46Q-30-14 0-14T46-2H66Q60-24 12-30L10-70Q74-88 88-170H72Q54-104 0-98T-72-170Z");
        canvas.Shape(stand, Oak);
        // Whole, it is drawn before the ring, which runs in front of it. Worn out, it comes at the
        // very end instead, so it lies in front of the stand and the ring stays empty.
        if (!wornOut) canvas.Thing("globe-showing-americas", 0, -178, 158, turn: 18);
        canvas.OvalLine(0, -178, 80, 80, 9, Brass[2]);
        canvas.OvalLine(-1, -180, 80, 80, 4, Brass[0]);
        if (wornOut) canvas.Thing("globe-showing-americas", -22, -62, 136, turn: 100, shadow: 6);
    }

    /// <summary>Before, it is rolled up and sealed.</summary>
    static void Scroll(SKCanvas canvas, bool wornOut)
    {
        using var place = canvas.At(540, 1076);
        // Before the roll, which hides the sheet's upper edge at y 0.
        if (!wornOut) Parchment(canvas);
        // Stays in force to the end, so ribbon, seal and cobweb sink by 20 with the closed roll.
        // That roll is also thicker, 50 instead of 38, with its sheet wound up inside.
        using var fallen = canvas.At(0, wornOut ? 20 : 0);
        var roll = Around(0, 0, 256, wornOut ? 50 : 38);
        canvas.BoxShadow(roll, 18, 6, 6);
        foreach (var side in (int[])[-1, 1])
        {
            canvas.Box(Around(side * 136, 0, 34, 16), 6, Oak);
            canvas.Disc(side * 150, 0, 11, Brass);
        }
        canvas.Box(roll, 19, Colors(wornOut ? "F6E8C8 D8B888 8E6450" : "FFF4D0 EFC488 A8704C"));
        if (!wornOut) return;
        foreach (var side in (int[])[-1, 1])
            foreach (var (half, color) in new[] { (13, Hex("8E6450")), (10, Hex("FFF2D4")), (6.5f, Hex("A87858")), (4, Hex("FFF2D4")) })
                canvas.Oval(side * 122, 0, half, half * 1.9f, color); // its paper is wound many times
        using var ribbon = Svg("M-12-19H12L16 30L40 118L22 106L8 120L-2 40L-16 112L-30 98L-46 106L-16 30Z");
        canvas.Shape(ribbon, Colors("F0607A A02A50"));
        canvas.Disc(0, 24, 24, Colors("E8506A 8A2040"));
        canvas.Disc(0, 24, 14, Colors("B83050 E8607A"));
        canvas.Cobweb(-120, 14, 70, -10);
    }

    /// <summary>A gate, and the thread that leads there.</summary>
    static void Parchment(SKCanvas canvas)
    {
        canvas.Glow(0, 90, 170, Hex("FFE9A0", 150), Hex("FFD860", 0));
        using var sheet = Svg("M-102 0H102Q96 90 112 184Q60 168 5 182T-112 184Q-96 90-102 0Z");
        canvas.ShapeLine(sheet, 8, Shadow.WithAlpha(90), blur: 6);
        canvas.Shape(sheet, Colors("F4D8A0 FFF6D8 FFEBBE F0C684"));
        canvas.Box(Around(-60, 56, 40, 40), 8, Colors("E8607A B03A5C"));
        using var star = Star(-60, 57, 13, 0.5f);
        canvas.RoundedShape(star, 3, GoldThread);
        foreach (var (y, right) in ((float, float)[])[(42, 80), (57, 80), (72, 40)])
            canvas.Straight(-26, y, right, y, 5, Hex("B8743C", 170));
        using var gate = Svg("M32 158V122A20 20 0 0 1 72 122V158Z");
        canvas.Shape(gate, Colors("7A5AB0 4A2A70"));
        canvas.ShapeLine(gate, 6, Hex("B8743C"));
        // Ends at (52, 144), inside the gateway, and comes after the gate so that its end shows on
        // it.
        using var thread = Svg("M-84 152C-40 82-30 172 5 132S30 148 52 144");
        canvas.ShapeLine(thread, 6, Hex("E89A2A"));
        foreach (var (x, y, size) in ((float, float, float)[])[(-84, 92, 16), (90, 94, 22), (-70, 126, 12)])
            canvas.Spark(x, y, size, White);
    }

    /// <summary>Before, a cushion tells that somebody often lies here.</summary>
    static void Director(SKCanvas canvas, bool wornOut)
    {
        // Cat and cushion share the spot (540, 1066) on the table's top, which reaches from y 1046
        // to 1098.
        if (!wornOut)
        {
            canvas.SleepingCat(540, 1066);
            return;
        }
        using var place = canvas.At(540, 1066);
        canvas.VelvetCushion(100, Hex("8A5CD0")); // where he curls up
        canvas.Thing("paw-prints", 0, -34, 34, turn: 20);
    }
}

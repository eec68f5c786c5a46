/*
 * Paints a library hall by night and by lamplight, and places eight things in it that have a worn
 * look and a restored one. The constructor puts each thing on its foot, with a method that draws
 * either look, and gives lights to three of them. Hall is recorded once as LitHall; DrawLand shows
 * that picture darkened, and LampLight brings it back bright. The window and the thread are
 * painted again above the darkened picture to keep their own colours. Many positions are written
 * out in several methods and have to be moved together.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>
/// Sorted by colour, the books stand as a rainbow, and below it the director sleeps on the scroll that everybody needs. The hall lies in
/// the moonlight until somebody lights the reading lamp.
/// </summary>
sealed class GrandLibrary : Place
{
    /// <summary>
    /// Corner is half the width of the back wall: 540 - 375 and 540 + 375 are the 165 and 915 that
    /// Hall writes out.
    /// </summary>
    const float Floor = 860, Gallery = 400, Corner = 375, BowFeet = 190;

    static readonly SKPoint Eye = new(540, 446), Rainbows = new(540, 828), Lamplight = new(250, 770);
    static readonly SKColor Wood = Hex("B86A44"), Wall = Hex("1F7A78"), Moonlight = Hex("B4D4EC");
    static readonly SKColor[] Brass = Colors("FFE9A0 E8A848 A8622C"), Oak = Colors("F0AC70 B4603F 6E3242");
    /// <summary>
    /// SortedBooks mixes each shelf's colour with the next one, so this needs one colour more than
    /// the bookcase has shelves: six for five.
    /// </summary>
    static readonly SKColor[] Rainbow = Colors("F0506A FF8A4A FFC84A 6CC46A 3FA8C8 7A6AD8");
    static readonly SKColor[] Quiet = Colors("8A4A5C 6A4A78 3E6E80 A0644C 4E7A6C 7A4058");

    static readonly (int X, int Y, int Size)[] HangingLamps = [(232, 176, 60), (846, 130, 70)];

    /// <summary>
    /// Recorded at the first use and then kept for all instances. Hall must not read it itself, as
    /// a Lazy that asks for its own value while it is being made throws.
    /// </summary>
    static readonly Lazy<SKPicture> LitHall = new(() => NightRevealArt.Recorded(Hall));

    public GrandLibrary()
    {
        Put(1, Rainbows.X, Rainbows.Y, new(-396, -392, 396, BowFeet + 12), SortedBooks, 0.96f);
        // The clock stands on top of the bow: with its frame that reaches 388 * 0.96 above 828, to
        // about 455, and the clock's foot at 462 overlaps it a little.
        Put(7, 540, 462, new(-100, -177, 100, 6), Clock, 1.08f);
        Put(2, 844, 1024, new(-90, -480, 70, 6), Ladder);
        Put(3, 250, 1130, new(-74, -356, 74, 12), Lamp, 1.14f);
        Put(8, 600, 1100, new(-162, -44, 162, 214), Scroll, 0.96f);
        Put(4, 600, 1084, new(-122, -160, 122, 8), Director, 1.62f);
        Put(5, 298, 1272, new(-168, -202, 168, 10), Sofa, 0.8f);
        Put(6, 848, 1268, new(-90, -270, 90, 12), Globe, 0.8f);
        // The numbers repeat those given to Put: 3 is the lamp, 1 the books and 8 the scroll.
        Light(3, LampLight);
        Light(1, canvas =>
        {
            // The colours lie as far out as in the bow above them: the first one 350 from the
            // middle, the sixth 160, just outside the opening's 150 * 0.96 = 144.
            foreach (var (i, color) in Rainbow.Index()) // polished boards shine back
                foreach (var side in (int[])[-1, 1])
                    canvas.Oval(540 + side * (350 - i * 38), 1040, 30, 40, color.WithAlpha(120), blur: 12);
        });
        Light(8, ShiningThread);
        // At 810 this meets the glow in Lamp, which lies 280 * 1.14 above the foot at 1130.
        Glimmer(3, Lamplight.X, Lamplight.Y + 40, 84, Hex("FFF0B0"));
    }

    /// <param name="room">Around its foot, which stands on (x, y).</param>
    void Put(int id, float x, float y, SKRect room, Action<SKCanvas, bool> draw, float size = 1)
    {
        // The room grows with the size, but the foot stays where it is. For the lamp, the top is
        // 1130 - 356 * 1.14 = 724 and the left edge 250 - 74 * 1.14 = 166.
        SKRect box = new(x + room.Left * size, y + room.Top * size, x + room.Right * size, y + room.Bottom * size);
        // The drawing methods work in their own measure around (0, 0), because the canvas is moved
        // and scaled before they are called. The sign turns the edge of light towards the middle
        // of the hall: 3 for a thing left of 540, -3 for one on the right.
        Object(id, box, WaitingLooks.AtDusk(box, (canvas, isWorn) =>
        {
            using var place = canvas.At(x, y, scale: size);
            draw(canvas, isWorn);
        }, Moonlight, WaitingLooks.EdgeOfLight(Math.Sign(540 - box.MidX) * 3, -4, Hex("98C4EC", 200)))); // from the window
    }

    /// <summary>
    /// LampLight throws shadows from these two places, and the ball of thread lies right below the
    /// first, so a change here concerns both.
    /// </summary>
    public override SKPoint[] Feet => [new(262, 1508), new(818, 1508)];

    public override void DrawLand(SKCanvas canvas)
    {
        // The filter multiplies each channel by the first colour and adds the second. White
        // becomes (136, 134, 188) and black (8, 10, 32), so even the darkest corner keeps some
        // blue.
        using (var night = new SKPaint { ColorFilter = SKColorFilter.CreateLighting(Hex("807C9C"), Hex("080A20")) }) canvas.DrawPicture(LitHall.Value, night);
        canvas.Falloff(new(540, 980), 1150, "FFFFFF E4DCF4 A48CCC 7C68B0");
        Moonbeam(canvas);
        var (x, y, size) = HangingLamps[1]; // one still burns low
        // This has to come after the darkening, since it lays the bright picture over it around
        // the lamp.
        canvas.Reveal(x, y, 460, Hex("D89878"), LitHall.Value);
        canvas.Glow(x, y, size * 2.4f, Hex("FFC070", 170), Hex("F08A50", 60), Hex("F08A50", 0));
        // The recorded window was darkened with the hall, so it is painted anew with a bluish
        // frame, and the thread after it.
        View(canvas, frame: "5C6CA8");
        Thread(canvas);
    }

    /// <summary>The panes of the window lie on the rug, long and silvery.</summary>
    static void Moonbeam(SKCanvas canvas)
    {
        using var light = new SKPaint { BlendMode = SKBlendMode.Plus };
        // The patches are gathered in a layer of their own, and only the Restore below adds it to
        // the floor as light. Without that Restore, whatever is drawn next would land in the layer
        // too.
        canvas.SaveLayer(light);
        canvas.Glow(540, 800, 460, Hex("6AA0B8", 130), Hex("4A78A8", 60), Hex("4A78A8", 0));
        for (var pane = 0; pane < 4; pane++)
        {
            // Aside runs from -1 to 1 over the whole beam. The first pane covers -0.96 to -0.54
            // and the next begins at -0.46, which leaves 0.08 for the bar between them.
            float left = -1 + pane * 0.5f + 0.04f, right = left + 0.42f;
            foreach (var (top, foot) in ((float, float)[])[(990, 1130), (1146, 1320), (1340, 1570)])
            {
                using var patch = Polygon(At(left, top), At(right, top), At(right, foot), At(left, foot));
                // The range is that of the whole beam and not of one patch, so the fading runs on
                // through all three rows.
                using var fill = Strokes.Fill(990, 1570, Hex("C8CCA8", 150), Hex("A0B0A8", 110), Hex("7088A0", 30));
                fill.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 4);
                canvas.DrawPath(patch, fill);
            }
        }
        canvas.Restore();

        // The beam widens towards the viewer: half of it is 150 at 980, where the window ends with
        // a half of 148, and about 398 at 1570.
        static SKPoint At(float aside, float y) => new(540 + aside * (150 + (y - 980) * 0.42f), y);
    }

    static void Hall(SKCanvas canvas)
    {
        // Painted from back to front, as each step covers part of the one before: walls, window,
        // rug, round steps, thread, foreground.
        canvas.Backcloth(SceneFrame.Top, Floor, [Wall.Mix(Shadow, 0.7f), Wall.Mix(Shadow, 0.3f), Wall, Wall.Mix(Shadow, 0.3f)]);
        canvas.DeepFloor(Eye, Floor, Colors("CE8A56 B8704C 7E4450"));
        UpperStorey(canvas, 165, 915);
        canvas.Box(new(165, Gallery + 24, 915, Floor), 0, Wall.Mix(Shadow, 0.3f), Wall);
        canvas.Moulding(new(150, Floor - 26, 930, Floor + 4), Wood);
        foreach (var side in (int[])[-1, 1]) SideWall(canvas, side);
        foreach (var (x, y, size) in HangingLamps) canvas.HangingLamp(x, y, size);
        View(canvas);
        Rug(canvas);
        Dais(canvas, 600, 1160, 330, 74, 44);
        // The upper step ends at 1088 + 62 = 1150, on top of the lower one, whose middle is at
        // 1160. It has to be drawn second.
        Dais(canvas, 600, 1088, 240, 50, 62);
        Thread(canvas);
        Foreground(canvas);
    }

    /// <summary>A round step, gilded at its edge.</summary>
    static void Dais(SKCanvas canvas, float x, float y, float half, float deep, float height)
    {
        // The given point is the middle of the upper face; the side hangs below it by the height,
        // and the face is laid over it last.
        using var place = canvas.At(x, y);
        canvas.Oval(14, height + 10, half * 1.04f, deep * 1.06f, Shadow.WithAlpha(140), blur: 12);
        canvas.Across($"M{-half} 0V{height}A{half} {deep} 0 0 0 {half} {height}V0Z", "F4B87C C87A50 A05A48 5E2E44");
        foreach (var (down, color) in new[] { (height - 8, Brass[1]), (8, Brass[1]) })
        {
            using var line = Svg($"M{-half} {down}A{half} {deep} 0 0 0 {half} {down}");
            canvas.ShapeLine(line, 6, color);
        }
        canvas.Oval(0, 0, half, deep, Brass[0]);
        canvas.Oval(0, -2, half - 8, deep - 5, Hex("2A4F9C"));
        canvas.Oval(-half * 0.2f, -deep * 0.2f, half * 0.6f, deep * 0.6f, Hex("5A8AE0", 130), blur: 20);
    }

    /// <summary>It takes the night away from the hall, and everything throws a shadow.</summary>
    static void LampLight(SKCanvas canvas)
    {
        // The bright picture covers the hanging lamps and window painted so far, so they are drawn
        // once more above it. Shadows come last, to fall on the lit floor.
        canvas.Reveal(Lamplight.X + 150, Lamplight.Y + 80, 1700, White, LitHall.Value);
        canvas.Falloff(new(500, 900), 1250, "FFFFFF FFFFFF F0C8B8 A080A8 6C5090");
        canvas.Glow(Lamplight.X, Lamplight.Y, 520, Hex("FFD870", 170), Hex("FFC050", 70), Hex("FFC050", 0));
        foreach (var (x, y, size) in HangingLamps)
        {
            canvas.HangingLamp(x, y, size);
            canvas.Glow(x, y, size * 3, Hex("FFE08A", 170), Hex("FFC860", 60), Hex("FFC860", 0));
        }
        View(canvas); // its night stays blue
        // The first two stand at Feet, two higher, and the others close to the feet of the globe
        // and the sofa given in the constructor.
        foreach (var (x, y, half, length) in ((int, int, int, int)[])[(262, 1506, 40, 110), (818, 1506, 44, 120), (842, 1266, 60, 110), (298, 1264, 110, 50)])
            canvas.LongShadow(Lamplight, x, y, half, length, Hex("2A1450"));
    }

    /// <summary>At last the books are awake.</summary>
    public override void DrawFestive(SKCanvas canvas)
    {
        // With a fixed seed the sparks stay in place from one drawing to the next.
        var chance = new Random(9);
        for (var i = 0; i < 26; i++) canvas.Spark(chance.Next(1080), chance.Next(20, 620), chance.Next(6, 18), Hex("FFF3B0"));
        (float, float, float, float)[] flock =
        [
            (176, 338, 156, -20), (318, 252, 130, -14), (446, 188, 108, -8), (560, 142, 88, 0), (658, 112, 72, 6), (742, 96, 58, 10),
        ];
        // Six books take the six colours in turn; a seventh would begin again with the first.
        foreach (var (i, (x, y, size, turn)) in flock.Index())
            canvas.FlyingBook(x, y, size, turn, Rainbow[i % Rainbow.Length]);
    }

    /// <summary>
    /// Scatters neighbouring places over the colours without any chance: 0.3 gives 29 and so colour
    /// 5, 0.31 gives 30 and so colour 0. The place must not be negative, or the index would be too.
    /// </summary>
    static SKColor QuietBinding(float place) => Quiet[(int)(place * 97) % Quiet.Length];

    /// <summary>The moon looks in below the rainbow.</summary>
    static void View(SKCanvas canvas, string frame = "D8925C")
    {
        // The window fills the opening of the bow, which spans 396 to 684 at its size of 0.96 and
        // begins at 684 from above.
        var window = new SKRect(392, 680, 688, 980);
        canvas.ArchedWindow(window, Hex(frame), () =>
        {
            canvas.Box(window, 0, Colors("123A9C 2C74D0 6CC0EC D8F4F0"));
            canvas.Glow(560, 790, 200, Hex("FFF8D8", 220), Hex("DCEEFF", 90), Hex("DCEEFF", 0));
            canvas.Disc(560, 776, 62, Colors("FFFEF0 FFEFC0"));
            foreach (var (x, y, size) in ((int, int, int)[])[(446, 770, 9), (478, 720, 7), (634, 740, 8), (650, 800, 6), (424, 816, 6)]) canvas.Spark(x, y, size, White);
        });
    }

    static void SideWall(SKCanvas canvas, int side)
    {
        const float length = 420, pitch = 200;
        // From here on x runs along the wall and no longer across the scene, until the method
        // ends.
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
        // The dusk goes over the books but under the balusters and mouldings, so the railing
        // stands out bright before them.
        canvas.Box(new(left, -320, right, Gallery), 0, Hex("2A1A5C", 215), Hex("3A2A70", 150), Hex("7A3A6A", 90));
        canvas.Box(new(left, Gallery - 80, right, Gallery), 0, Hex("2A1240", 130), Hex("2A1240", 200));
        using var baluster = Svg("M-5 0Q-15-26-4-44Q-10-56-6-70H6Q10-56 4-44Q15-26 5 0Z");
        for (var x = left + 16; x < right; x += 34)
        {
            using var place = canvas.At(x, Gallery);
            canvas.Shape(baluster, Colors("FFCB8A B4603F"));
        }
        // These cover both ends of the balusters: the rail reaches down to -66 over tops at -70,
        // and the ledge begins at -8 above their feet at 0.
        foreach (var (top, bottom) in ((float, float)[])[(-86, -66), (-8, 24)])
            canvas.Moulding(new(left, Gallery + top, right, Gallery + bottom), Wood);
    }

    static void QuietCase(SKCanvas canvas, SKRect box, int rows)
    {
        // Seeded by its left edge, a case gets the same books each time. The two side walls use
        // the same edges and so the same seeds.
        var chance = new Random((int)box.Left);
        canvas.Bookcase(box, rows, 2, Wood.Mix(Shadow, 0.2f), (shelf, _, _) => canvas.BookRow(shelf, QuietBinding, chance));
    }

    /// <summary>A map of the stars, woven.</summary>
    static void Rug(SKCanvas canvas)
    {
        var chance = new Random(11);
        using var place = canvas.At(540, 1300);
        // All that follows is drawn as if seen from above, in true circles, and flattened to half
        // its height to lie on the floor.
        canvas.Scale(1, 0.5f);
        canvas.Oval(0, 22, 560, 560, Shadow.WithAlpha(130), blur: 12);
        // Each disc covers the middle of the one before, so they must go from large to small; what
        // stays visible of each is a ring.
        foreach (var (radius, colors) in ((float, string)[])
            [(556, "F4CC80 D89A50"), (540, "1B4F70 2A7A90"), (455, "F2D49A E0A860"), (445, "1F3F78 2F6AA0")])
            canvas.Disc(0, 0, radius, Colors(colors));
        for (var i = 0; i < 24; i++)
        {
            using var turned = canvas.At(0, 0, i * 15);
            // The stars sit at 497, in the middle of the dark ring between 455 and 540, large and
            // small by turns, 15 degrees apart.
            using var star = Star(0, 497, i % 2 == 0 ? 30 : 14, 0.5f);
            canvas.RoundedShape(star, 4, GoldThread);
            // True for 1, 4, 7 and so on up to 22: eight constellations, 45 degrees apart. They
            // share one source of chance, so that they differ.
            if (i % 3 == 1) Constellation(canvas, chance);
        }
        canvas.OvalLine(0, 0, 235, 235, 6, GoldThread.WithAlpha(150));
    }

    static void Constellation(SKCanvas canvas, Random chance)
    {
        // The points are put into an array because they are used twice; a lazy sequence would draw
        // new chances, and the sparks would miss the lines. Taking off 9 * i * i bends the ends
        // inwards with the ring, by 36 at the outermost stars.
        SKPoint[] stars = [.. Enumerable.Range(-2, 5).Select(i => new SKPoint(i * 52, chance.Next(270, 415) - i * i * 9))];
        using var lines = Polyline(stars);
        canvas.ShapeLine(lines, 4, Hex("BFE4FF", 110));
        foreach (var star in stars) canvas.Spark(star.X, star.Y, chance.Next(16, 34), Hex("FFF3C8"));
    }

    /// <summary>
    /// The upright pieces hang down the fronts of the round steps: 1146 to 1194 before the upper
    /// one, which spans 1138 to 1200, and 1238 to 1286 before the lower one, from 1234 to 1278. The
    /// end at (300, 1612) touches the rim of the ball in Thread.
    /// </summary>
    const string ThreadLine = "M600 1120Q592 1136 602 1146V1194Q598 1224 608 1238V1286C600 1390 650 1440 640 1520S500 1622 300 1612";

    /// <summary>Once the scroll is open, one sees where it leads.</summary>
    static void ShiningThread(SKCanvas canvas)
    {
        using var thread = Svg(ThreadLine);
        canvas.Glow(262, 1590, 130, Hex("FFE08A", 190), Hex("FFD060", 0));
        // The wide and faint lines go first, 46 and then 20, so that the thread of 8 lies sharp on
        // its own shine.
        canvas.ShapeLine(thread, 46, Hex("FFC84A", 110), blur: 14);
        canvas.ShapeLine(thread, 20, Hex("FFE9A0", 170), blur: 5);
        Thread(canvas);
        foreach (var (x, y, size) in ((int, int, int)[])[(640, 1510, 26), (520, 1604, 24), (240, 1562, 30)]) canvas.Spark(x, y, size, White);
    }

    /// <summary>From the scroll to whoever picks it up: the thread that the story is about.</summary>
    static void Thread(SKCanvas canvas)
    {
        using var thread = Svg(ThreadLine);
        using (canvas.At(3, 7)) canvas.ShapeLine(thread, 8, Shadow.WithAlpha(110), blur: 3);
        canvas.ShapeLine(thread, 8, Hex("D88A2A"));
        using (canvas.At(-1, -2)) canvas.ShapeLine(thread, 4, Hex("FFE9A0"));
        canvas.Oval(268, 1626, 50, 12, Shadow.WithAlpha(130), blur: 6);
        canvas.Disc(262, 1590, 44, Colors("FFE28A F0A83A B8622C"));
        // The ovals get wider away from the middle one, 8, 16 and 24, which makes the windings
        // seem to run around a ball.
        for (var winding = -2; winding <= 2; winding++)
        {
            using var turned = canvas.At(262, 1590, winding * 14 + 30);
            canvas.OvalLine(0, 0, 42, 8 + 8 * Math.Abs(winding), 3.5f, Hex("FFF0B8", 170));
        }
    }

    static void Foreground(SKCanvas canvas)
    {
        canvas.Box(new(0, 1560, 1080, SceneFrame.Bottom), 0, Shadow.Clear(), Shadow.WithAlpha(110));
        InkTrail(canvas);
        canvas.BookPile(62, 1664, 230, Colors("7A4AA0 2C8A90 D0506A E8A040 4A7AC0"));
        canvas.BookPile(1030, 1644, 210, Colors("3A8AA0 C84A70 6A5AB0"));
        canvas.BookPile(40, 2140, 300, Colors("4A3A78 8A3A5C 2C6480")); // for tall windows
        canvas.BookPile(1050, 2150, 280, Colors("8A3A5C 2C7480 6A4A78"));
    }

    /// <summary>Who has knocked over the ink is no secret.</summary>
    static void InkTrail(SKCanvas canvas)
    {
        var ink = Hex("2A3C9C");
        foreach (var (x, y, turn) in ((float, float, float)[])[(556, 1800, -62), (500, 1752, -50), (430, 1746, -62), (384, 1694, -40), (318, 1700, -56)])
        {
            using var place = canvas.At(x, y);
            // Flattening is set before turning, so it acts on the print already turned: each one
            // is pressed along the scene's height, whichever way it points.
            canvas.Scale(1, 0.62f); // they lie on the boards
            canvas.RotateDegrees(turn);
            canvas.Oval(0, 6, 15, 12, ink.WithAlpha(210));
            foreach (var (toe, up) in ((float, float)[])[(-16, -8), (-6, -17), (6, -17), (16, -8)]) canvas.Oval(toe, up, 5, 7, ink.WithAlpha(210));
        }
        using var puddle = Svg("M560 1846Q570 1816 630 1824Q690 1808 720 1834Q770 1846 736 1866Q700 1888 650 1874Q600 1886 584 1868Q552 1866 560 1846Z");
        canvas.RoundedShape(puddle, 8, ink.Lighter(0.15f), ink);
        canvas.Oval(630, 1838, 34, 5, White.WithAlpha(130), blur: 2);
        // From here all is drawn as if the bottle stood upright. The turn by -78 lays its neck to
        // the left, with the mouth near (729, 1824) in the puddle, so the puddle has to be there
        // first.
        using var bottle = canvas.At(784, 1836, -78);
        canvas.Oval(-24, 4, 20, 52, Shadow.WithAlpha(130), blur: 8);
        canvas.Body("M-34 44V-10Q-34-26-16-28V-46H16V-28Q34-26 34-10V44Q34 54 24 54H-24Q-34 54-34 44Z", Hex("8AC8E8"));
        canvas.Box(new(-20, -56, 20, -44), 5, Brass);
        canvas.Box(new(-22, -2, 22, 34), 5, Hex("FFF4D8"), Hex("F0CC98"));
        using var drop = Svg("M0 4Q14 20 0 27Q-14 20 0 4Z");
        canvas.Shape(drop, ink);
    }

    static void Clock(SKCanvas canvas, bool wornOut)
    {
        using (canvas.Dusty(wornOut))
        {
            if (wornOut) canvas.Box(new(43, -20, 101, -3), 4, Hex("F08A9C"), Hex("A8405C")); // a book is in its way
            // Book and cobweb stay outside this tilt: the one is drawn before it, the other after
            // the block has ended.
            using var place = canvas.At(0, wornOut ? -8 : 0, wornOut ? -8 : 0);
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
            // The short hand comes first. Restored, they show about eight past ten, as 48 / 6 is 8
            // minutes; worn out, both hang down.
            foreach (var (turn, length) in wornOut ? ((float, float)[])[(172, 17), (190, 25)] : [(-52, 17), (48, 25)])
            {
                using var hand = canvas.At(0, -84, turn);
                canvas.Straight(0, 0, 0, -length, 6, Hex("4A2145"));
            }
        }
        if (wornOut) canvas.Cobweb(-51, -112, 76, -20);
    }

    /// <summary>Before, hardly anything is left on the shelves but dust.</summary>
    static void SortedBooks(SKCanvas canvas, bool wornOut)
    {
        // The flag also empties the shelves, where about one place in seven keeps its books.
        // Restored, the share of the next shelf's colour grows from 0.1 to 0.3 along the shelf,
        // and the last shelf reads Rainbow[5].
        using (canvas.Dusty(wornOut))
            canvas.BookRainbow(BowFeet, Wood, wornOut, (shelf, place) => wornOut ? QuietBinding(place) : Rainbow[shelf].Mix(Rainbow[shelf + 1], 0.1f + place * 0.2f));
        if (!wornOut) return;
        canvas.Cobweb(-250, -236, 130, 0);
        canvas.Cobweb(148, -296, 120, 40);
        canvas.Cobweb(-354, 20, 90, 0);
    }

    /// <summary>Where one of the ladder's rails has snapped.</summary>
    static readonly SKPath Break = Svg("M20-300L48-276L54-292L80-270V-150L56-172L50-150L40-166L20-150Z");

    static void Ladder(SKCanvas canvas, bool wornOut)
    {
        using var dust = canvas.Dusty(wornOut);
        using var place = canvas.At(0, -6, wornOut ? -3 : -7);
        for (var rung = 0; rung < 10; rung++)
        {
            // The pattern belongs to rung as a whole, so a restored ladder skips nothing. Worn
            // out, 3 and 6 still hang by their left end, and the rails drawn later cover where
            // they are fixed.
            if (wornOut && rung is 2 or 4 or 5 or 8) continue;
            using var loose = canvas.At(-40, -35 - rung * 44, wornOut && rung is 3 or 6 ? 52 : 0);
            canvas.Box(new(-10 + rung * 1.5f, -7, 90 - rung * 1.5f, 7), 5, Colors("FFDFA0 C8845A"));
        }
        foreach (var side in (int[])[-1, 1])
        {
            // It moves nothing, but ends the clip with each turn of the loop. Break is shared by
            // all drawings and must not be disposed here.
            using var unbroken = canvas.At(0, 0);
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
        using (canvas.Dusty(wornOut))
        {
            canvas.Box(new(-5, -290, 5, 0), 5, Brass);
            canvas.Disc(0, -150, 10, Brass);
            using var shade = Svg("M-30-350H30Q36-300 64-262Q32-250 0-250T-64-262Q-36-300-30-350Z");
            // Opened after the pole is drawn, so only the shade leans. It turns about the foot,
            // which carries it some 42 to the side at a height of 300.
            using var askew = canvas.At(0, 0, wornOut ? 8 : 0);
            canvas.Shape(shade, wornOut ? Colors("FFF8E8 F4DCC8 C8A8A8") : Colors("FFB04A FFE08A FFF6C8"));
        }
        // Outside the dusty block, so neither the web nor the glow is dulled with the lamp.
        if (wornOut) canvas.Cobweb(6, -250, 70, 10);
        else canvas.Glow(0, -280, 118, Hex("FFF0A0", 200), Hex("FFD860", 0));
    }

    static void Sofa(SKCanvas canvas, bool wornOut)
    {
        // The shared drawing is told itself whether it is worn, so no dusty block is opened here.
        canvas.Sofa(0, 0, Hex("D0406A"), wornOut);
        if (wornOut) return;
        using (canvas.At(-92, -112, -16)) canvas.Box(Around(0, 0, 66, 58), 16, Colors("FFE08A F0A040 C87030"));
        canvas.Thing("open-book", 52, -104, 76, turn: 6, shadow: 4);
    }

    /// <summary>Before, the world has rolled off its stand.</summary>
    static void Globe(SKCanvas canvas, bool wornOut)
    {
        using var dust = canvas.Dusty(wornOut);
        canvas.Oval(6, 0, 84, 12, Shadow.WithAlpha(150), blur: 8);
        using var stand = Svg(
            "M-88-170Q-74-88-10-70L-12-30Q-60-24-66-2H-46Q-30-14 0-14T46-2H66Q60-24 12-30L10-70Q74-88 88-170H72Q54-104 0-98T-72-170Z");
        canvas.Shape(stand, Oak);
        // The globe comes before the ring, which then runs across its rim; the one that has rolled
        // off comes after it and lies in front of the stand.
        if (!wornOut) canvas.Thing("globe-showing-americas", 0, -178, 158, turn: 18);
        canvas.OvalLine(0, -178, 80, 80, 9, Brass[2]);
        canvas.OvalLine(-1, -180, 80, 80, 4, Brass[0]);
        if (wornOut) canvas.Thing("globe-showing-americas", -22, -62, 136, turn: 100, shadow: 6);
    }

    /// <summary>Before, it is rolled up and sealed.</summary>
    static void Scroll(SKCanvas canvas, bool wornOut)
    {
        if (!wornOut)
        {
            Parchment(canvas);
            return;
        }
        Roll(canvas, Around(0, -4, 256, 84));
        // From the largest oval to the smallest, since each one covers the middle of the last.
        // Ribbon and seal follow, over the finished roll.
        foreach (var side in (int[])[-1, 1])
            foreach (var (half, color) in new[] { (16, Hex("8E6450")), (13, Hex("FFF2D4")), (9.5f, Hex("A87858")), (7, Hex("FFF2D4")), (4, Hex("8E6450")) })
                canvas.Oval(side * 120, -4, half, half * 2.2f, color); // its paper is wound many times
        using var ribbon = Svg("M-16-44H16L18 10L40 90L22 78L8 92L-2 20L-16 84L-30 70L-46 78L-18 10Z");
        canvas.Shape(ribbon, Colors("F0607A A02A50"));
        canvas.Disc(0, -4, 27, Colors("E8506A 8A2040"));
        canvas.Disc(0, -4, 16, Colors("B83050 E8607A"));
    }

    /// <summary>
    /// The roll must be centred on x = 0, as the knobs are mirrored from its right edge alone.
    /// </summary>
    static void Roll(SKCanvas canvas, SKRect roll)
    {
        canvas.Oval(4, roll.Bottom - 4, roll.Width * 0.58f, 10, Shadow.WithAlpha(150), blur: 6);
        foreach (var side in (int[])[-1, 1])
        {
            canvas.Box(Around(side * (roll.Right + 8), roll.MidY, 34, 16), 6, Oak);
            canvas.Disc(side * (roll.Right + 22), roll.MidY, 11, Brass);
        }
        // The corners are rounded by at most half the height: 14 for a roll of 28, but 19 for the
        // thick one of 84.
        canvas.Box(roll, MathF.Min(19, roll.Height / 2), Colors("FFF4D0 EFC488 A8704C"));
    }

    /// <summary>A gate, and the thread that leads there. It lies on the round steps, and hangs from their edges.</summary>
    static void Parchment(SKCanvas canvas)
    {
        canvas.Glow(0, 70, 190, Hex("FFE9A0", 150), Hex("FFD860", 0));
        (float Y, float Half, float Bend)[] folds = [(14, 104, 0), (34, 106, 7), (100, 106, 7), (135, 114, 6), (186, 114, 6)];
        using (var sheet = Svg("M-104 14H104L106 34V100L114 135V190H-114V135L-106 100V34Z")) canvas.ShapeLine(sheet, 9, Shadow.WithAlpha(110), blur: 7);
        // Five folds bound four strips. The light ones lie on the steps and the darker ones hang:
        // at 1100 and a size of 0.96, the fold at 34 sags to about 1139, by the upper step's edge
        // at 1138. Steps and folds have to change together.
        for (var i = 0; i < 4; i++)
        {
            var ((top, topHalf, topBend), (foot, half, bend)) = (folds[i], folds[i + 1]);
            // A curve of this kind passes halfway to its control point, so that one is set twice
            // as low: a bend of 7 at 34 puts it at 48, and the middle of the fold at 41.
            using var part = Svg($"M{-topHalf} {top}Q0 {top + 2 * topBend} {topHalf} {top}L{half} {foot}Q0 {foot + 2 * bend} {-half} {foot}Z");
            canvas.Shape(part, i % 2 == 0 ? Colors("FFF0C8 FFFCEA") : Colors("F8DCA4 E8BE80")); // light falls from above
        }
        // The first and last entries are the sheet's ends, which the rolls hide. At 100 the sheet
        // turns from hanging to lying, so that fold is dark and the two edges are bright.
        foreach (var (y, half, bend) in folds.Skip(1).Take(3))
        {
            using var fold = Svg($"M{-half} {y}Q0 {y + 2 * bend} {half} {y}");
            canvas.ShapeLine(fold, 3, y == 100 ? Bronze.WithAlpha(110) : White.WithAlpha(200), blur: 1);
        }
        canvas.Box(Around(-66, 72, 38, 38), 8, Colors("E8607A B03A5C"));
        using var star = Star(-66, 73, 12, 0.5f);
        canvas.RoundedShape(star, 3, GoldThread);
        foreach (var (y, right) in ((float, float)[])[(60, 82), (74, 82), (88, 44)])
            canvas.Straight(-34, y, right, y, 5, Hex("B8743C", 190));
        using var gate = Svg("M46 184V166A16 16 0 0 1 78 166V184Z");
        canvas.Shape(gate, Colors("7A5AB0 4A2A70"));
        canvas.ShapeLine(gate, 5, Hex("B8743C"));
        using var thread = Svg("M-90 176C-60 136-40 196-10 166S30 178 60 176");
        canvas.ShapeLine(thread, 6, Hex("D8802A"));
        // Drawn last, to cover the cut ends of the sheet at 14 and 190.
        Roll(canvas, Around(0, 20, 232, 28)); // whoever sleeps above has nothing to do with it
        Roll(canvas, Around(0, 198, 240, 32));
    }

    /// <summary>Before, a cushion tells that somebody often lies here.</summary>
    static void Director(SKCanvas canvas, bool wornOut)
    {
        // The flag stands for the time before, so the cat appears only once it is false.
        if (!wornOut)
        {
            canvas.SleepingCat(0, 0);
            return;
        }
        using var place = canvas.At(0, -12, scale: 0.8f);
        canvas.VelvetCushion(100, Hex("8A5CD0")); // where he curls up
        canvas.Thing("paw-prints", 0, -34, 34, turn: 20);
    }
}

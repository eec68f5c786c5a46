/*
 * Builds one place of the story from vector drawings: a sunset landscape, eight numbered objects,
 * and the lights that go with them. The landscape is recorded once into a shared picture. DrawLand
 * shows that picture muted, and the lights registered in the constructor uncover it in full colour
 * around what has been restored. An object's painter gets isWorn and draws either its neglected or
 * its restored state, with its foot at the origin and negative y upwards. Scenery draws land,
 * lights, festive things and then the objects, so later layers cover earlier ones.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>
/// A school for wizards on a pile of enormous books, at sunset. Whatever lies on a wizard's desk is as high as a house here,
/// and a golden bookmark leads up to the tower.
/// </summary>
sealed class WizardTower : Place
{
    /// <summary>For what waits: less colour, but not grey.</summary>
    static readonly SKColorFilter Forgotten = ColorChange.Mute(0.58f, 0.84f, 0.77f, 0.94f);

    /// <summary>
    /// Recorded at first use and then shared, so the muted land and the revealed parts match
    /// exactly. The delay also matters because static fields are set in the order they are written:
    /// Desk needs the colours declared below, which an immediate recording would find unset.
    /// </summary>
    static readonly Lazy<SKPicture> AtSunset = new(() => NightRevealArt.Recorded(Desk));

    static readonly SKColor Leaves = Hex("A4B848"), Rose = Hex("FF9C8C"), Plum = Hex("8A3A80");

    /// <summary>
    /// The numbers for Put are id, middle, foot, width and height. After the dragon the feet go
    /// down from 750 to 1502, from far to near; the dragon comes before the tower, whose box
    /// overlaps its own. Glimmers, moving parts and lights use coordinates of the scene, not of the
    /// object, so they must be moved along with it.
    /// </summary>
    public WizardTower()
    {
        Put(8, 600, 876, 480, 266, (canvas, isWorn) => canvas.SleepingDragon(isWorn));
        Put(1, 626, 750, 300, 480, (canvas, isWorn) => canvas.HatTower(isWorn));
        Put(6, 248, 846, 170, 290, ProfessorUma);
        Put(5, 446, 1108, 166, 226, StubbornWand);
        Put(2, 798, 1124, 160, 260, DrippingCandle);
        Put(3, 262, 1316, 190, 262, Exam);
        Put(4, 812, 1356, 200, 240, BubblingFlask);
        Put(7, 240, 1502, 150, 178, CrystalBall);
        // The candle's foot is at 1124, so 906 is 218 above it, in the middle of the flame.
        Glimmer(2, 798, 906, 60, Hex("FFF0A0"));
        Glimmer(7, 240, 1410, 50, Hex("F0D0FF"), 0.5f);
        // The box leaves 3 around a bubble, enough for its outline: radius 11 gives 28. In
        // Scenery's still picture a start of 0 is fully transparent, while 0.5 shows the bubble
        // half faded.
        foreach (var (x, y, radius, start) in ((int, int, int, float)[])[(900, 1204, 11, 0), (884, 1176, 8, 0.5f)])
            Moving(4, Around(x, y, radius * 2 + 6, radius * 2 + 6), Motion.Rise(80, 4, start), canvas => Bubble(canvas, x, y, radius, "C8FFE0"));
        // Id 1 is missing here because the tower has a light of its own, which uncovers far more.
        foreach (var (id, x, y, reach) in ((int, int, int, int)[])
            [(2, 798, 960, 420), (3, 262, 1200, 330), (4, 812, 1260, 330), (5, 446, 1010, 330), (6, 248, 720, 330), (7, 240, 1420, 340), (8, 560, 780, 470)])
            Light(id, canvas => canvas.Reveal(x, y, reach, White, AtSunset.Value));
        // The stars have to follow the reveal, or the uncovered picture would be painted over
        // them.
        Light(1, canvas =>
        {
            canvas.Reveal(626, 500, 4200, White, AtSunset.Value);
            StarsFromTheHat(canvas);
        });
        // A second light for id 2. It is registered after the tower's, whose picture would cover
        // this glow if it were drawn later.
        Light(2, canvas => canvas.Glow(798, 910, 250, Hex("FFE08A", 190), Hex("FFB05C", 70), Hex("FFB05C", 0)));
    }

    /// <summary>
    /// Scenery pairs these with the chapter's people in order and stops at the shorter list, so two
    /// people at most are drawn.
    /// </summary>
    public override SKPoint[] Feet => [new(420, 1504), new(652, 1504)];

    /// <summary>
    /// Sets the origin to the middle of the foot and leaves 10 below it for shadows. Scenery cuts
    /// off what reaches beyond the box, so a painter has to stay within its width and height: the
    /// crystal ball's top is at -170, in a box of 178.
    /// </summary>
    void Put(int id, float x, float foot, float width, float height, Action<SKCanvas, bool> draw) =>
        Object(id, new(x - width / 2, foot - height, x + width / 2, foot + 10), (canvas, isWorn) =>
        {
            // Without a filter the layer leaves the colours as they are, so both states take the
            // same path.
            using var look = new SKPaint { ColorFilter = isWorn ? Forgotten : null };
            // The layer collects the finished drawing, and the filter works on it as a whole at
            // Restore. The inner using has to end before that, so that Restore closes this layer
            // and not the shifted state.
            canvas.SaveLayer(look);
            using (canvas.At(x, foot)) draw(canvas, isWorn);
            canvas.Restore();
        });

    /// <summary>Ink has run over the evening, until the tower remembers its stars.</summary>
    public override void DrawLand(SKCanvas canvas)
    {
        using var ink = new SKPaint { ColorFilter = ColorChange.Mute(0.25f, 0.34f, 0.60f, 0.84f) };
        canvas.DrawPicture(AtSunset.Value, ink);
    }

    /// <summary>
    /// Goes from far to near, each step painting over the one before. It runs only while AtSunset
    /// is being recorded, so nothing here can depend on what is restored.
    /// </summary>
    static void Desk(SKCanvas canvas)
    {
        Sky(canvas);
        Meadow(canvas);
        Books(canvas);
        Overgrown(canvas);
        Bookmark(canvas);
    }

    /// <summary>
    /// Scenery calls this before it draws the objects, so they stand in front of the chimes. The
    /// row of spoons leaves a gap from 380 to 700 for the bookmark.
    /// </summary>
    public override void DrawFestive(SKCanvas canvas)
    {
        Chime(canvas, new(130, 520), new(590, 470));
        Chime(canvas, new(660, 470), new(960, 560));
        foreach (var x in new[] { 200, 290, 380, 700, 790, 880 }) LitSpoon(canvas, x, 1610, 80);
    }

    /// <summary>Spoons on a thread, each with a light.</summary>
    static void Chime(SKCanvas canvas, SKPoint from, SKPoint to)
    {
        // The curve sags only half as far as its control point: from 520 to 470 with the control
        // at 690, the middle hangs at about 593.
        using var thread = Svg($"M{from.X} {from.Y}Q{(from.X + to.X) / 2} {from.Y + 170} {to.X} {to.Y}");
        using var measure = new SKPathMeasure(thread);
        canvas.ShapeLine(thread, 4, GoldThread);
        // Steps are measured along the thread, not across the picture, so the spoons keep their
        // distance where it is steep.
        for (var walked = 34f; walked < measure.Length; walked += 44)
        {
            measure.GetPosition(walked, out var spot);
            // Half a turn makes a spoon that stands on its foot hang from the thread, with its
            // spark about 60 below.
            using var hanging = canvas.At(spot.X, spot.Y, turn: 180);
            LitSpoon(canvas, 0, 0, 72);
        }
    }

    static void LitSpoon(SKCanvas canvas, float x, float foot, float height)
    {
        canvas.StandingSpoon(x, foot, height, 0, Hex("FFC850"));
        canvas.Spark(x, foot - height * 0.84f, height * 0.3f, Hex("FFFBD8"));
    }

    /// <summary>They fly up as soon as the tower is itself again.</summary>
    static void StarsFromTheHat(SKCanvas canvas)
    {
        // Begins at 692, 282, near the top of the box that the constructor gives the hat tower; if
        // the tower moves, this has to follow.
        using var way = Svg("M692 282C780 270 860 200 760 150S500 190 420 250S250 300 200 220");
        using var measure = new SKPathMeasure(way);
        canvas.ShapeLine(way, 10, Hex("FFE8A0", 90), blur: 9);
        // Leaves out both ends of the way, which gives 23 stars.
        for (var i = 1; i < 24; i++)
        {
            measure.GetPosition(measure.Length * i / 24, out var spot);
            // The remainder by 3 shifts a star by -12, 0 or 12 and sizes it 9, 12 or 15; every
            // fourth is 26 instead. Star 5 is 12 lower and 15 in size.
            canvas.Spark(spot.X, spot.Y + i % 3 * 12 - 12, i % 4 == 0 ? 26 : 9 + i % 3 * 3, Hex("FFF4C0"));
        }
    }

    static void Sky(SKCanvas canvas)
    {
        canvas.Backcloth(-240, 1200, Colors("3E1458 6A1C68 A82C6C E4505E FF8A5C FFC474 FFDC9C F8A08C B85888"));
        canvas.Glow(400, 560, 520, Hex("FFE89C", 200), Hex("FFC070", 90), Hex("FFB060", 0));
        canvas.Disc(400, 560, 186, Hex("FFFBE0"), Hex("FFE694"), Hex("FFB060"));
        // Multiplying and taking the remainder scatters the stars without a random generator: star
        // 3 lands at 111, -57. Heights run from -230 to 229, so part of them lie above y 0.
        for (var i = 0; i < 60; i++) canvas.Disc(i * 397 % 1080, i * 211 % 460 - 230, 1.5f + i % 3, Hex("FFE8F0", 150));
        foreach (var (x, y, size) in ((int, int, int)[])[(304, 440, 62), (236, 476, 44), (366, 492, 40), (180, 420, 34), (420, 440, 30)])
            canvas.FlyingBook(x, y, size, -8, Hex("D8487C")); // they go south
        foreach (var (x, y, scale) in ((int, int, float)[])[(70, 880, 0.9f), (1010, 860, 1), (60, 1010, 1.2f), (1040, 1020, 1.2f)])
            OpenBookHill(canvas, x, y, scale);
        // The higher a cloud, the more rose is mixed in: a foot at 300 gives two thirds. Below 900
        // the share would turn negative, so it is held at 0.
        foreach (var (x, foot, width) in ((int, int, int)[])
        [
            (900, 300, 360), (120, 250, 300), (1010, 560, 300), (60, 600, 260),
            (250, 770, 420), (880, 780, 460), (30, 1200, 420), (1060, 1190, 420),
        ])
            canvas.Billow(x, foot, width, Hex("FFD0A0").Mix(Rose, Math.Max(0, 1 - foot / 900f)), Hex("C04C80").Mix(Plum, 0.4f));
    }

    /// <summary>Far away, the hills are open books.</summary>
    static void OpenBookHill(SKCanvas canvas, float x, float y, float scale)
    {
        using var place = canvas.At(x, y, scale: scale);
        using var pages = Svg("M-210 90V-50Q-120-130 0-40Q120-130 210-50V90Z");
        canvas.Shape(pages, Hex("FFD8A8"), Hex("F89C88"), Hex("D87088"));
        using var line = Svg("M-196-34Q-116-108-12-28M196-34Q116-108 12-28");
        // Six lines, 16 apart. Each shift ends with its round, so they don't add up.
        for (var down = 0; down < 96; down += 16)
        {
            using var below = canvas.At(0, down);
            canvas.ShapeLine(line, 3, Hex("C05C7C", 80));
        }
    }

    /// <summary>Orla's spoons were planted. They didn't grow.</summary>
    static void Meadow(SKCanvas canvas)
    {
        // Starts at 1500, higher than the grass, because the lowest book is painted later and
        // reaches down over this edge.
        canvas.Box(new(0, 1500, 1080, SceneFrame.Bottom), 0, Colors("2C7080 2C5C84 3C3A7C 2C1C5C"));
        // The fixed seed grows the same meadow in each run. One more or one less draw from it
        // changes all tufts that follow.
        var chance = new Random(29);
        for (var y = 1744; y < 2200; y += 3)
        {
            // Runs from 0 at the far edge to almost 1 at the near one. It makes the tufts taller,
            // from 38 to about 98, and shifts their colour; going downwards lets near grass cover
            // far grass.
            var near = (y - 1744) / 456f;
            canvas.GrassTuft(chance.Next(1080), y, 38 + 60 * near, Hex("3C9C94").Mix(Hex("5A3C98"), near), chance);
        }
        // Odd rows are shifted by half a gap, 105 of 210. The remainder by 17 tilts a spoon
        // between -8 and 8: x 20 gives -5, x 230 gives 1.
        for (var row = 0; row < 4; row++)
            for (var x = 20 + row % 2 * 105; x < 1080; x += 210)
                canvas.StandingSpoon(x, 1862 + row * 90, 100 + row * 20, x % 17 - 8, Hex("B49CE0"));
    }

    /// <summary>
    /// Built from the bottom up. The emblem has to come right after its cover, and the trees before
    /// the two upper books, which hide what leans in behind them.
    /// </summary>
    static void Books(SKCanvas canvas)
    {
        canvas.GiantBook([new(-40, 1190), new(1120, 1180), new(1170, 1600), new(-90, 1620)], 130, Hex("2C8C94"));
        Emblem(canvas);
        canvas.QuillTree(44, 1290, 860, Hex("F0508C"), lean: 0.5f);
        canvas.QuillTree(1040, 1270, 760, Hex("8C74F0"), lean: -0.55f);
        canvas.GiantBook([new(130, 960), new(960, 980), new(1010, 1160), new(80, 1140)], 96, Hex("D03C5C"));
        canvas.GiantBook([new(210, 720), new(900, 710), new(950, 880), new(160, 890)], 84, Hex("5448B8"));
    }

    /// <summary>The school's seal on the lowest cover.</summary>
    static void Emblem(SKCanvas canvas)
    {
        using var flat = canvas.At(540, 1420);
        // Comes after the shift, so it flattens around the emblem's own middle: the circle of
        // radius 350 becomes 147 high and lies on the cover.
        canvas.Scale(1, 0.42f);
        var print = Hex("8CE0C8", 120);
        foreach (var (radius, width) in ((int, int)[])[(350, 8), (326, 3), (210, 5)]) canvas.OvalLine(0, 0, radius, radius, width, print);
        canvas.OvalLine(0, 0, 268, 268, 110, print.WithAlpha(34));
        canvas.Rays(0, 0, 196, 16, print.WithAlpha(90));
        for (var i = 0; i < 12; i++)
        {
            var spot = OnCircle(0, 0, 268, i * 30 + 15);
            using var star = Star(spot.X, spot.Y, i % 3 == 0 ? 34 : 20, 0.45f);
            canvas.RoundedShape(star, 4, print);
        }
    }

    /// <summary>Forty years of moss, grass and toadstools.</summary>
    static void Overgrown(SKCanvas canvas)
    {
        Moss(canvas, 150, 960, 978, 15);
        Moss(canvas, 40, 1060, 1256, 20);
        foreach (var (way, leaf) in ((string, int)[])
        [
            ("M900 880Q880 920 906 966T880 1040", 17), ("M110 1140Q140 1180 112 1226T130 1290", 20),
            ("M960 1590Q930 1650 966 1700T940 1800", 27), ("M90 1600Q120 1660 84 1720T110 1810", 27), ("M180 1610Q200 1650 176 1690", 22),
        ])
            canvas.Climber(way, leaf, Leaves, Hex("FFF0D0"), Hex("FF9CC0"));
        foreach (var (x, y, size) in ((int, int, int)[])[(970, 1290, 84), (1024, 1322, 60), (98, 1570, 90), (40, 1592, 64), (1010, 1590, 80)])
            canvas.Toadstool(x, y, size, 0, Hex("FF6C7C"), glows: true);
    }

    /// <summary>It creeps along the gap between two books.</summary>
    static void Moss(SKCanvas canvas, float left, float right, float y, float size)
    {
        // The height is the seed, so the two gaps get different moss, yet the same each time.
        var chance = new Random((int)y);
        // A step is 1.5 to 6 sizes, 22 to 90 for size 15, so clumps overlap in some spots and
        // leave gaps in others. The size has to be above zero, or the loop would not end.
        for (var x = left; x < right; x += size * chance.Between(1.5f, 6))
        {
            // Wider clumps also grow higher, through the share of half that is added.
            float half = size * chance.Between(0.8f, 3.6f), high = size * chance.Between(0.5f, 1.2f) + half * 0.3f;
            canvas.Oval(x + 6, y + 4, half * 1.1f, size * 0.5f, Shadow.WithAlpha(120), blur: 6);
            var color = Leaves.Mix(Hex("2C9C8C"), chance.NextSingle() * 0.7f);
            canvas.Leafage(new(x - half, y - high, x + half, y + size * 0.3f), size * 0.5f, color);
            if (chance.Next(3) == 0) canvas.GrassTuft(x + half, y + 4, size * chance.Between(1.2f, 2.4f), Leaves, chance);
            if (chance.Next(2) == 0) canvas.Blossom(x - half * 0.4f, y - high * 0.5f, size * 0.4f, Hex("FFE0D8"));
        }
    }

    /// <summary>It leads from the tower down to the player.</summary>
    static void Bookmark(SKCanvas canvas)
    {
        // Down the right side, around the notch at 1758 between two tips at 1800, and back up the
        // left.
        using var ribbon = Svg("M632 850H712L714 976C726 1060 650 1080 640 1154L636 1256C664 1380 630 1460 624 1612V1800L537 1758L450 1800V1612" +
            "C470 1450 520 1380 540 1256L536 1154C540 1060 636 1060 634 976Z");
        using (canvas.At(8, 7)) canvas.ShapeLine(ribbon, 8, Shadow.WithAlpha(130), blur: 5);
        canvas.Shape(ribbon, Hex("FFC25C"), Hex("FFD87C"));
        // Holds to the end of the method. Of the two border lines only the inner half remains, 17
        // red and 6.5 gold, and the wide boxes below shade nothing but the ribbon.
        using var clip = canvas.Inside(ribbon);
        canvas.ShapeLine(ribbon, 34, Hex("E0486C"));
        canvas.ShapeLine(ribbon, 13, Hex("FFD87C"));
        foreach (var (x, y, size) in ((int, int, int)[])
            [(676, 1016, 15), (588, 1106, 17), (590, 1320, 20), (577, 1420, 23), (545, 1530, 26), (537, 1694, 30)])
        {
            using var star = Star(x, y, size, 0.5f);
            canvas.RoundedShape(star, 3, Hex("E0486C"));
        }
        // Where the ribbon hangs down over the front of a book: light above the edge, shade on the
        // drop, and a shadow that fades out over the next 60.
        foreach (var (top, bottom) in ((int, int)[])[(885, 974), (1152, 1254), (1610, 1800)])
        {
            canvas.Box(new(400, top - 40, 800, top), 0, White.Clear(), Hex("FFF8D0", 130));
            canvas.Box(new(400, top, 800, bottom), 0, Hex("C0386C", 60), Hex("9C2C74", 150));
            canvas.Box(new(400, bottom, 800, bottom + 60), 0, Hex("9C2C74", 110), Hex("9C2C74", 0));
        }
    }

    /// <summary>An open book is her roof.</summary>
    static void ProfessorUma(SKCanvas canvas, bool isWorn)
    {
        canvas.BookPile(0, 0, 140, Colors("F0587C FFC04C 3CB8A8"));
        using var room = Svg("M-56-84V-204L0-248L56-204V-84Z");
        canvas.Shape(room, isWorn ? Colors("2A1C40") : Colors("C4709C 5C3480"));
        foreach (var side in (int[])[-1, 1]) canvas.Rod(side * 56, -200, side * 56, -88, 11, Hex("E8A45C"));
        // Comes before the roof, which then covers the top of whoever is in the room.
        if (isWorn) canvas.EyesInTheDark(0, -146, 84);
        else
        {
            using (canvas.At(0, -84, scale: 0.98f)) canvas.LearnedOwl(Hex("A8663E"));
        }
        using var pages = Svg("M-70-196L0-256L70-196");
        canvas.ShapeLine(pages, 20, Hex("FFE8C4"));
        using (canvas.At(0, -12)) canvas.BentRod(pages, 13, Hex("E0507C"));
    }

    /// <summary>It was asked for lightning, and makes spoons.</summary>
    static void StubbornWand(SKCanvas canvas, bool isWorn)
    {
        // Applies to all that follows, so the numbers below are smaller than what is seen: the
        // star's top at -184 ends up at -213, in a box of 226.
        using var larger = canvas.At(0, 0, scale: 1.16f);
        canvas.Oval(8, -2, 92, 14, Shadow.WithAlpha(150), blur: 7);
        canvas.Soft("M-70 4L-78-20L-60-52L-34-64L-14-82L26-78L50-52L70-38L78-4Q40 14 0 12T-70 4Z", Hex("9C88BC"), 15);
        canvas.Soft("M20 10L8-30L26-50L50-52L70-38L78-4Q50 12 20 10Z", Hex("7C689E"), 8);
        canvas.Soft("M-62-48L-34-64L-14-82L26-78L48-54L30-46L18-58L2-44L-14-58L-32-40L-44-50Z", Hex("8ACB62"), 6);
        foreach (var (x, y, size) in ((int, int, int)[])[(-74, 4, 14), (-52, 11, 9), (72, 8, 11)]) canvas.SoftOval(x, y, size * 1.3f, size, Hex("8E7AB0"), 5);
        canvas.Oval(0, -48, 15, 6, Shadow.WithAlpha(190), blur: 2);
        using var wand = Svg(isWorn ? "M0-50Q-4-110 24-130T66-104" : "M0-50L26-150");
        canvas.BentRod(wand, 15, Hex("8C4CC8"));
        // The worn wand is bent and ends here with a seedling; spoons, glow and star belong to the
        // restored one.
        if (isWorn)
        {
            canvas.Thing("seedling", 20, -148, 46);
            return;
        }
        foreach (var (x, y, turn) in ((int, int, int)[])[(-36, -96, -44), (-8, -140, -20), (52, -92, 48)])
            canvas.StandingSpoon(x, y, 58, turn, Hex("E8DCF8"));
        using var star = Star(28, -158, 26, 0.5f);
        canvas.Glow(28, -158, 56, Hex("FFF4B0", 220));
        canvas.RoundedShape(star, 6, Hex("FFF4B0"), Hex("FFBC3C"));
    }

    static void DrippingCandle(SKCanvas canvas, bool isWorn)
    {
        canvas.Oval(8, -2, 80, 14, Shadow.WithAlpha(150), blur: 6);
        canvas.Across("M-74-14Q0-2 74-14Q70 10 0 10Q-70 10-74-14Z", "FFE69A F0AC48 A85C4C");
        canvas.Oval(0, -15, 74, 12, Hex("FFDC88"));
        // Changes nothing itself, but keeps the squashing below from outlasting this method. The
        // dish is already drawn and stays in shape.
        using var burntDown = canvas.At(0, 0);
        // Height becomes 0.52 of itself less 8, and x leans by a tenth of y: the top at -172 sinks
        // to about -97 and moves 17 to the left. The cobweb is squashed along with it.
        if (isWorn) canvas.Concat(new SKMatrix(1, 0.1f, 0, 0, 0.52f, -8, 0, 0, 1));
        canvas.Across("M-42-168H42V-26Q60-20 58-12Q0 4-60-10Q-58-22-42-28Z", "FFFBEC FFECD0 FFC8AC D87E94");
        canvas.Across("M-46-172Q0-190 46-172Q54-150 46-112Q38-98 32-114Q30-140 20-138Q12-134 12-92Q4-74-6-92Q-6-136-16-134Q-24-130-26-76" +
            "Q-36-58-44-78Q-52-140-46-172Z", "FFFFF6 FFF4DC FFD4B8 E89098");
        canvas.Oval(0, -172, 40, 8, Hex("FFDCA0"));
        canvas.Straight(0, -172, 3, -190, 5, Hex("6A3050"));
        if (isWorn)
        {
            canvas.Cobweb(-44, -166, 70);
            return;
        }
        canvas.Glow(2, -210, 76, Hex("FFF4B0", 230), Hex("FFC860", 90), Hex("FFC860", 0));
        using var flame = Svg("M2-250Q34-208 20-190Q2-174-16-190Q-28-212 2-250Z");
        canvas.Shape(flame, Hex("FFE060"), Hex("FF9A3C"));
        canvas.Oval(2, -195, 9, 13, Hex("FFFBE0"), blur: 3);
    }

    /// <summary>How many spoons? All answers are right, and there is a prize.</summary>
    static void Exam(SKCanvas canvas, bool isWorn)
    {
        canvas.Oval(8, 0, 96, 11, Shadow.WithAlpha(130), blur: 6);
        foreach (var side in (int[])[-1, 1])
        {
            canvas.Rod(side * 74, -4, side * 74, -236, 11, Hex("A86478"));
            canvas.Rod(side * 74 - 15, 0, side * 74 + 15, 0, 13, Hex("A86478"));
        }
        // The lower end of the paper: 100 higher when worn, as if rolled up.
        var end = isWorn ? -130 : -30;
        canvas.Across($"M-66-226H66V{end}H-66Z", "FFFEF4 FFF6DC FFE6C0 E8A898");
        foreach (var y in (int[])[-230, end])
        {
            canvas.Rod(-90, y, 90, y, 13, Hex("C8506C"));
            canvas.Rod(-64, y, 64, y, 24, Hex("FFE2B0"));
        }
        if (isWorn) canvas.Cobweb(-62, -216, 80);
        // Questions sit at -194, -156, -118 and -80. Worn, the cut at -140 leaves the first two;
        // restored, at -40, all four show.
        using (canvas.Inside(new SKRect(-66, -216, 66, end - 10))) // the rest is rolled up
            for (var question = 0; question < 4; question++)
            {
                var y = -194 + question * 38;
                // Question 0 has one spoon, question 3 has four.
                for (var i = 0; i <= question; i++) canvas.StandingSpoon(-50 + i * 14, y + 14, 31, 0, Hex("8C74C8"));
                canvas.Box(Around(36, y, 28, 28), 6, Hex("8A5C7C"));
                canvas.Box(Around(36, y, 21, 21), 4, White);
                if (isWorn) continue;
                using var tick = Svg($"M27 {y - 3}L36 {y + 8}L56 {y - 18}");
                canvas.ShapeLine(tick, 8, Hex("1FAE72"));
            }
        // After the clip has ended, so the rosette may hang over the paper's edge.
        if (!isWorn) canvas.PrizeRosette(58, -40, 27, Hex("F0486C"));
    }

    static void BubblingFlask(SKCanvas canvas, bool isWorn)
    {
        canvas.Oval(6, -2, 84, 13, Shadow.WithAlpha(140), blur: 6);
        // The spilt flask is a drawing of its own; the two states share only the shadow.
        if (isWorn)
        {
            SpiltFlask(canvas);
            return;
        }
        canvas.Thing("alembic", 0, -90, 206);
        foreach (var (x, y, radius, color) in ((int, int, int, string)[])
            [(92, -136, 8, "B8FFD0"), (84, -160, 13, "FFC0F0"), (98, -184, 9, "C8E8FF"), (66, -192, 11, "FFF0A0")])
            Bubble(canvas, x, y, radius, color);
    }

    /// <summary>
    /// Serves both the flask, around its foot, and the rising bubbles, in coordinates of the scene.
    /// The colour comes without opacity, which is added here.
    /// </summary>
    static void Bubble(SKCanvas canvas, float x, float y, float radius, string color)
    {
        canvas.Disc(x, y, radius, Hex(color, 190), Hex(color, 70));
        canvas.OvalLine(x, y, radius, radius, 2, White.WithAlpha(190));
    }

    /// <summary>It has rolled off its stand, and the last bubble is long gone.</summary>
    static void SpiltFlask(SKCanvas canvas)
    {
        using var aside = canvas.At(12, 0, scale: 0.94f);
        var iron = Hex("4A3A78");
        foreach (var (top, foot) in ((int, int)[])[(-80, -90), (-38, -38), (2, 20)]) canvas.Rod(top, -88, foot, -4, 8, iron);
        canvas.OvalLine(-38, -90, 46, 11, 8, iron);
        canvas.Oval(66, -3, 40, 11, Hex("38F090"));
        canvas.Body("M22-88Q62-66 98-28L84-10Q50-22 20-14Z", Hex("B8D8F8"));
        canvas.Oval(91, -19, 6, 12, Hex("4A5C98"));
        canvas.Disc(16, -50, 49, Hex("E8F8FF"), Hex("98C4EC"));
        // A box of 92 with corners of 46 is a circle, so the puddle's oval shows only inside the
        // glass, filling it up to -22.
        using (canvas.Inside(Around(16, -50, 92, 92), 46)) canvas.Oval(24, 0, 60, 22, Hex("38F090", 220));
        canvas.OvalLine(16, -50, 47, 47, 4, White.WithAlpha(190));
        canvas.Oval(0, -74, 16, 9, White.WithAlpha(220), blur: 3);
    }

    static void CrystalBall(SKCanvas canvas, bool isWorn)
    {
        canvas.Oval(6, -2, 66, 12, Shadow.WithAlpha(150), blur: 6);
        canvas.Across("M-44-40H44L62-6Q0 12-62-6Z", "FFEFA8 F4B44C A85C5C");
        // Two half circles of radius 72 around 0, -98.
        using var ball = Svg("M-72-98A72 72 0 1 1 72-98A72 72 0 1 1-72-98Z");
        canvas.Shape(ball, isWorn ? Colors("C8C0D8 8C80A8") : Colors("4C3CB0 C860D0 FFB0B8"));
        // Keeps the mist or the little lighthouse within the glass. The highlights come after it,
        // so that they lie on top.
        using (canvas.Inside(ball))
        {
            if (isWorn)
                foreach (var (x, y) in ((int, int)[])[(-30, -60), (34, -70), (0, -100)]) canvas.Billow(x, y, 110, Hex("F0ECF8"), Hex("A89CC0"));
            else
                using (canvas.At(0, -44, scale: 0.2f)) canvas.Lighthouse(isLit: true);
        }
        canvas.Oval(-28, -132, 22, 12, White.WithAlpha(200), blur: 4);
        canvas.OvalLine(0, -98, 70, 70, 4, White.WithAlpha(90));
    }
}

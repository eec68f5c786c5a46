/*
 * Builds the place in two layers: a sleeping land, and the things on it, which the constructor
 * registers by id with their looks, lights and prices. DrawLand paints the evening sky and a
 * darkened Ground. LookOfSchool, the light of object 1, paints the sky awake and the same Ground
 * undarkened, then adds beams, shadows and the tail. Both must match to the pixel, so scattered
 * things come from fixed seeds or plain arithmetic. Put gives each thing its box, its muted look
 * while worn and, if it has a reach, a lamp on the ground.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>
/// A hill above the woods, with a playground of slate: the blackboard of a pupil who writes as large as a house. School begins
/// when the moon rises, and the building opens its eyes.
/// </summary>
sealed class OwlSchool : Place
{
    /// <summary>For what still sleeps.</summary>
    static readonly SKColorFilter Moonlight = ColorChange.Mute(0.8f, 0.94f, 0.8f, 0.86f);

    /// <summary>The land's, as long as the school sleeps.</summary>
    static readonly SKColorFilter Night = SKColorFilter.CreateLighting(Hex("74789C"), Hex("04061C"));

    /// <summary>
    /// The foot of the building. Rays, glow, shadows and the centre of its light take their x from
    /// here, but the road, the beams and the handwriting have the door's position written into
    /// their paths.
    /// </summary>
    static readonly SKPoint School = new(606, 916);
    /// <summary>
    /// Scales only the drawing; the box given to Put is in the land's units and has to be changed
    /// along with it.
    /// </summary>
    const float SchoolSize = 1.34f;

    /// <summary>What stands on the playground throws one away from the school: its foot, and half its width.</summary>
    static readonly (int X, int Y, int Half)[] Shadows =
        [(270, 908, 70), (846, 940, 60), (362, 1152, 154), (784, 1190, 84), (262, 1510, 40), (250, 1436, 62), (410, 1506, 42), (600, 1506, 40), (804, 1462, 104)];

    /// <summary>
    /// Leaf colours both the birches and what has fallen from them.
    /// </summary>
    static readonly SKColor Slate = Hex("6C6CC8"), Leaf = Hex("FFC04E"), Lamplight = Hex("FFDCA0"), Afterglow = Hex("FF8CB0");

    /// <summary>
    /// Fill, edge, clips and the gap in the meadow use this one outline, so they stay together when
    /// it changes. It runs past the sides of the picture on purpose of being cut there.
    /// </summary>
    const string Playground =
        "M150 930Q420 872 640 874Q860 872 960 930Q1040 1010 1010 1150Q1060 1300 1130 1400V2200H-50V1400Q60 1290 84 1180Q60 1000 150 930Z";

    /// <summary>From the tip of a tail to the school's door.</summary>
    const string Handwriting =
        "M330 1668Q560 1700 800 1660C1080 1600 1080 1440 860 1420Q700 1400 540 1410" +
        "C340 1410 300 1280 420 1250Q560 1220 700 1210C860 1190 880 1030 740 1000Q600 980 640 900";

    /// <summary>
    /// An id ties an object to its light, glimmer and price. Three things have no reach: the school
    /// has LookOfSchool as its light instead, the telescope and the ball have none.
    /// </summary>
    public OwlSchool()
    {
        Put(1, School.X, School.Y, 576, 644, (canvas, isWorn) =>
        {
            canvas.Scale(SchoolSize);
            canvas.OwlSchoolhouse(0, 0, isWorn);
        });
        Put(7, 272, 906, 220, 290, HomeworkTelescope);
        Put(3, 846, 944, 150, 230, SpellingBooks, 200);
        Put(2, 362, 1156, 390, 268, SchoolBus, 340);
        Put(6, 784, 1194, 200, 240, TeachersApple, 260);
        Put(4, 250, 1440, 170, 206, InvitationPaints, 220);
        Put(5, 262, 1514, 100, 100, BreakTimeBall);
        Put(8, 802, 1466, 236, 252, OwlInBackRow, 280);
        Light(1, LookOfSchool);
        // On the lantern of TeachersApple: 784 - 70 * 0.9 = 721, and 1081 is a little above its
        // foot at 1194 - 104 * 0.9 = 1100. It has to move with the desk.
        Glimmer(6, 721, 1081, 40, Hex("FFE9A0"));
        Price(1, 605, 730);
    }

    /// <summary>
    /// Shadows has an entry for each of these, at 410 and 600, which has to move with them.
    /// </summary>
    public override SKPoint[] Feet => [new(410, 1508), new(600, 1508)];

    void Put(int id, float x, float foot, float width, float height, Action<SKCanvas, bool> draw, float reach = 0)
    {
        if (reach > 0) Light(id, canvas => Lamp(canvas, x, foot, reach));
        // The box is centred on x and goes 16 below the foot, for shadows on the ground. The ball
        // at (262, 1514), 100 by 100, gets 212 to 312 across and 1414 to 1530 down.
        SKRect box = new(x - width / 2, foot - height, x + width / 2, foot + 16);
        Object(id, box, WaitingLooks.AtDusk(box, (canvas, isWorn) =>
        {
            using var look = new SKPaint { ColorFilter = isWorn ? Moonlight : null };
            // The layer lets the filter work on the finished picture at Restore, not on each
            // stroke. Without a filter it changes nothing.
            canvas.SaveLayer(look);
            // A block, so that the move to the foot is undone before Restore takes off the layer;
            // draw works with the foot as its origin.
            using (canvas.At(x, foot)) draw(canvas, isWorn);
            canvas.Restore();
        }, Hex("D4CCF4"), WaitingLooks.EdgeOfLight(-4, -4, Hex("D4C0C7", 200))));
    }

    /// <summary>Its eyes open, and the night is over: two beams lie on the playground, and the evening has its colours back.</summary>
    static void LookOfSchool(SKCanvas canvas)
    {
        // Sky and Ground land exactly on what DrawLand painted, so only the light seems to change.
        canvas.ShownBy(new(School.X, 900), 1240, () =>
        {
            Sky(canvas, isAwake: true);
            Ground(canvas);
        });
        using (var soft = new SKPaint { ImageFilter = SKImageFilter.CreateBlur(20, 20) })
        {
            // Both beams go into one layer, which is blurred as a whole at Restore; their last
            // colour is fully transparent, so they fade out on the slate.
            canvas.SaveLayer(soft);
            foreach (var outline in (string[])["M440 880H600L520 1640Q300 1720 20 1620Z", "M620 880H780L1070 1600Q880 1720 660 1660Z"])
            {
                using var beam = Svg(outline);
                canvas.Shape(beam, Hex("FFE494", 250), Hex("FFB87C", 225), Hex("FF86A0", 150), Hex("D868C0", 0));
            }
            canvas.Restore();
        }
        foreach (var (x, y, half) in Shadows)
            canvas.LongShadow(new(School.X, 300), x, y, half, (y - 780) * 0.4f, Hex("3C2480"));
        // Ground has painted the tail already, but beams and shadows have since fallen on it; this
        // puts it back on top.
        Tilda(canvas);
    }

    /// <summary>What a lamp shows of the ground.</summary>
    static void Lamp(SKCanvas canvas, float x, float y, float reach)
    {
        using var flat = canvas.At(x, y);
        // Flattens the round glow to lie on the ground: a reach of 340 stays 340 aside but becomes
        // 153 up and down. The move has to come first, or y would shrink as well.
        canvas.Scale(1, 0.45f);
        canvas.Glow(0, 0, reach, Lamplight.WithAlpha(220), Afterglow.WithAlpha(130), Afterglow.Clear());
    }

    public override SceneAir Air => SceneAir.Fireflies;

    public override void DrawLand(SKCanvas canvas)
    {
        Sky(canvas, isAwake: false);
        using var night = new SKPaint { ColorFilter = Night };
        // Only the ground passes through the Night filter; the sky has evening colours of its own.
        canvas.SaveLayer(night);
        Ground(canvas);
        canvas.Restore();
        using var slate = Svg(Playground);
        // Holds to the end of the method, so that sunset and moonlight fall on the slate and not
        // on the grass.
        using var clip = canvas.Inside(slate);
        canvas.Oval(760, 930, 520, 110, Hex("FF9C7C", 170), blur: 50); // the day's last
        using var moonpath = Svg("M170 900H400L640 1640Q480 1700 250 1640Z");
        using var light = Strokes.Fill(900, 1700, Hex("FFF4DC", 150), Hex("D8DCFF", 130), Hex("B8C4FF", 0));
        light.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 60);
        canvas.DrawPath(moonpath, light);
    }

    static void Ground(SKCanvas canvas)
    {
        Woods(canvas);
        Hill(canvas);
        // From far to near by their feet, 1000 to 1230, so that closer trees cover those behind.
        foreach (var (x, y, height) in ((int, int, int)[])[(1010, 1000, 620), (130, 1010, 760), (44, 1150, 1050), (1060, 1230, 900)])
            canvas.MoonBirch(x, y, height, Leaf);
        Tilda(canvas);
    }

    /// <summary>The invitations are out, and the small ones have found out what a tail is good for.</summary>
    public override void DrawFestive(SKCanvas canvas)
    {
        foreach (var (x, y, size, turn) in ((int, int, int, int)[])
        [
            (400, 150, 84, -4), (560, 70, 66, 6), (700, 160, 112, -10), (930, 110, 84, 0),
        ])
        {
            // The f matters: with whole numbers, 84 / 100 would be 0 and the dove would vanish.
            using var place = canvas.At(x, y, turn, size / 100f);
            canvas.Straight(-6, 24, -2, 60, 2.4f, White);
            canvas.Thing("dove", 0, 0, 100);
            // Turned back by the dove's own angle, so the letter hangs straight however the dove
            // tilts.
            canvas.Thing("love-letter", -2, 70, 50, turn: -turn, shadow: 3);
        }
        var coats = Colors("C8804E 5C8CE0 E07AA8 8A6AC8");
        (int, int, int)[] perches = [(940, 1690, -14), (810, 1744, -22), (470, 1782, 12)];
        foreach (var (i, (x, y, turn)) in perches.Index())
            using (canvas.At(x, y, turn, 0.62f)) canvas.BackRowOwl(0, 0, coats[i], isPerched: true);
    }

    static void Sky(SKCanvas canvas, bool isAwake)
    {
        canvas.Backcloth(-240, 860, isAwake ? Colors("1C1860 3C2C94 8448B4 E4609C FF9C6C FFDC84") : Colors("0C1040 182060 303484 7450A0 D87098 FFA478 FFC888"));
        // The stars don't depend on isAwake, so they stay where they are when the school wakes.
        var random = new Random(37);
        for (var i = 0; i < 120; i++)
            canvas.Disc(random.Next(1080), random.Next(-240, 480), 1.2f + 2.2f * random.NextSingle(), White.WithAlpha((byte)random.Next(90, 230)));
        foreach (var (x, y, size) in ((int, int, int)[])
            [(700, 90, 20), (880, 180, 26), (560, 180, 15), (300, 60, 18), (780, 330, 14), (1010, 60, 16), (480, -90, 20)])
            canvas.Spark(x, y, size, Hex("FFF4D0"));
        if (isAwake)
        {
            canvas.Rays(School.X, 560, 900, 20, Hex("FFE08C", 110));
            canvas.Glow(School.X, 660, 720, Hex("FFE89A", 240), Hex("FFB070", 120), Hex("FFB070", 0));
        }
        else canvas.Glow(900, 840, 560, Hex("FFC08C", 230), Hex("F08C98", 110), Hex("F08C98", 0)); // the day's last
        canvas.Glow(250, 316, 150, Hex("FFF4D0", 130), Hex("FFF4D0", 0));
        // Two arcs between the same two points: the wider goes out, the tighter comes back, and
        // the crescent is what lies between them.
        using var crescent = Svg("M250 234A84 84 0 1 0 322 358A70 70 0 1 1 250 234Z");
        canvas.Shape(crescent, Hex("FFFDF0"), Hex("FFD98A"));
        if (!isAwake) return;
        foreach (var (x, y, width) in ((int, int, int)[])[(240, 690, 210), (560, 640, 150), (860, 560, 180), (120, 420, 130), (960, 430, 110)])
            canvas.Oval(x, y, width, 10, Hex("FFC8B0", 120), blur: 7);
    }

    static void Woods(SKCanvas canvas)
    {
        foreach (var (foot, width, lit, shaded) in ((int, int, string, string)[])
            [(800, 110, "FFC09C", "B8689C"), (850, 150, "C880B0", "6C48A0"), (910, 200, "7C64C4", "38348C")])
            for (var i = -1; i < 1200 / width * 2; i++)
                canvas.Heap(i * width * 0.5f, foot + i * 29 % 17 - i * 13 % 23, width, Hex(lit), Hex(shaded));
    }

    static void Hill(SKCanvas canvas)
    {
        canvas.Hill(new Ridge(880, 10, 2), Hex("4C7CB0"), Hex("20306C"));
        using var playground = Svg(Playground);
        Meadow(canvas, playground);
        // Half of this soft edge lies inside the outline, where the slate then covers it, together
        // with grass that leans in.
        canvas.ShapeLine(playground, 26, Hex("2A2C70", 180), blur: 8);
        canvas.Shape(playground, Slate.Lighter(0.3f), Slate.Lighter(0.1f), Hex("5C5CC0"), Hex("4C48A8"));
        // From here to the end everything is clipped to the slate, including road, writing,
        // drawings and leaves.
        using var clip = canvas.Inside(playground);
        canvas.Glow(470, 900, 620, Hex("FFB0A8", 170), Afterglow.WithAlpha(60), Afterglow.Clear());
        for (var i = 0; i < 9; i++) // the sponge was here
        {
            // The factor 397 scatters the strokes across the slate: they start at -60, 337, 734
            // and 231, each 96 lower than the last.
            using var wiped = Svg($"M{i * 397 % 900 - 60} {1180 + i * 96}q{150 + i * 20}-{70 + i * 6} {300 + i * 40} 20");
            canvas.ShapeLine(wiped, 40 + i * 9, Hex("DCE0FF", 26), blur: 9);
        }
        for (var i = 0; i < 13; i++)
        {
            // The square spreads the lines towards the viewer, as on a floor seen at a slant: 900,
            // 908, 932, and 2052 for the last.
            var y = 900 + 8 * i * i;
            using var line = Svg($"M-20 {y + 20}Q540 {y - 30} 1100 {y + 20}");
            canvas.ShapeLine(line, 2 + i * 0.35f, Hex("B8C4FF", 80));
        }
        BusRoad(canvas);
        using var writing = Svg(Handwriting);
        // The writing needs a layer of its own: DstIn below fades whatever is already there, and
        // without the layer that would be the slate too.
        canvas.SaveLayer();
        // Letters are sized by their distance below 800, and so are the steps along the path. The
        // whole path has to stay below that line, or the loop would no longer advance; its highest
        // point is 900.
        canvas.DragonHandwriting(writing, 800);
        using (var worn = Strokes.Fill(1290, 1590, White.WithAlpha(26), White.WithAlpha(60), White)) // many feet have crossed it near the school
        {
            // DstIn keeps the chalk only as far as the fill is opaque: about a tenth above 1290,
            // all of it below 1590.
            worn.BlendMode = SKBlendMode.DstIn;
            canvas.DrawRect(0, 800, Stage.CanvasWidth, 1600, worn);
        }
        canvas.Restore();
        Doodle(canvas, 930, 1760, 120, 10, "FFE08C", "M0-46L12-14L46-12L20 10L30 44L0 24L-30 44L-20 10L-46-12L-12-14Z");
        Doodle(canvas, 130, 1830, 170, 14, "8CE8F8", "M-50 0Q-10-44 30 0Q-10 44-50 0M30 0L54-24V24ZM-30-6V-4"); // a fish
        Doodle(canvas, 560, 1960, 190, -6, "FF9CC4", "M0 40C-60 0-40-44 0-20C40-44 60 0 0 40Z");
        FallenLeaves(canvas);
    }

    /// <summary>Where the teacher has drawn a road, a bus has to come.</summary>
    static void BusRoad(SKCanvas canvas)
    {
        using var road = Svg("M-60 1108H330C520 1108 618 1040 606 900");
        canvas.ShapeLine(road, 130, Hex("FFF4FF", 200));
        // The narrower line leaves 7 of the pale one showing on either side as a kerb.
        canvas.ShapeLine(road, 116, Slate.Mix(Hex("FF9CB8"), 0.42f));
        canvas.Stitch(road, 9, Hex("FFE08C"));
    }

    static void Meadow(SKCanvas canvas, SKPath playground)
    {
        var random = new Random(3);
        for (var i = 0; i < 420; i++)
        {
            // The square crowds the tufts near the top: number 130 is only at y = 938, the last
            // near 1441. Up to there they spread over the full width, then only over 160 at the
            // sides, where the slate leaves room.
            float near = i / 420f, x = random.Next(i < 130 ? 1080 : 160), y = 884 + 560 * near * near;
            if (i % 2 == 0) x = 1080 - x;
            // Tested 8 above the foot, so a tuft may stand right at the lower edge of the slate.
            if (playground.Contains(x, y - 8)) continue;
            if (i % 9 > 0) canvas.GrassTuft(x, y, 26 + 30 * near, Hex("3C9CB4"), random);
            else canvas.Flower(x, y, 18 + 14 * near, Hex("FFC8E8"));
        }
    }

    /// <summary>By smaller pupils.</summary>
    static void Doodle(SKCanvas canvas, float x, float y, float size, float turn, string chalk, string figure)
    {
        using var place = canvas.At(x, y, scale: size / 100);
        // Before the turn, so that the figure is turned first and then flattened; the other way
        // round it would be squashed along its own slanted axis.
        canvas.Scale(1, 0.66f);
        canvas.RotateDegrees(turn);
        using var line = Svg(figure);
        using (canvas.Inside(line))
            for (var hatch = -110; hatch < 110; hatch += 11) canvas.Straight(hatch - 40, 60, hatch + 40, -60, 4.5f, Hex(chalk, 110));
        canvas.ShapeLine(line, 7, Hex(chalk, 230));
    }

    static void FallenLeaves(SKCanvas canvas)
    {
        using var leaf = Svg("M-22 2L-11 0Q-6-12 14 0Q-6 12-11 0Z");
        var random = new Random(5);
        for (var i = 0; i < 150; i++)
        {
            float near = i / 150f, aside = random.NextSingle();
            // The square pulls them to the edges: 0.5 gives 125, not 250. Even numbers lie on the
            // left, odd ones on the right.
            var x = aside * aside * 500; // most of them lie below the trees
            using var place = canvas.At(i % 2 == 0 ? x : 1080 - x, 930 + near * 1200, random.Next(180), 0.6f + near);
            using (canvas.At(2, 5)) canvas.Shape(leaf, Shadow.WithAlpha(90));
            canvas.Body(leaf, Leaf.Mix(Hex("F0608C"), random.NextSingle() * 0.6f));
        }
    }

    /// <summary>Her tail, at least; the rest wouldn't fit on the hill.</summary>
    static void Tilda(SKCanvas canvas)
    {
        // The chalk comes first, so that the tip of the tail curls around it from above.
        canvas.DragonChalk(new(232, 1598), new(338, 1660), 40);
        // It has to run from root to tip, since the thickness falls from 104 to 17 along it. It
        // starts beyond the right edge, where nobody sees the cut.
        using var tail = Svg("M1200 1800C960 1680 760 1910 470 1840C180 1770 90 1610 200 1580Q270 1566 276 1636");
        canvas.TildasTail(tail, 104, 17);
    }

    static void SchoolBus(SKCanvas canvas, bool isWorn)
    {
        canvas.Scale(1.1f);
        canvas.NightSchoolBus(isWorn);
        if (isWorn) canvas.Thing("nest-with-eggs", 62, -214, 74);
    }

    static void HomeworkTelescope(SKCanvas canvas, bool isWorn)
    {
        // This calls the extension method of the same name on the canvas, not this method again.
        canvas.HomeworkTelescope(isWorn);
        if (isWorn) canvas.Cobweb(4, -160, 84, turn: 20);
    }

    /// <summary>Whoever can spell makes them fly.</summary>
    static void SpellingBooks(SKCanvas canvas, bool isWorn)
    {
        canvas.Scale(0.8f);
        if (isWorn)
        {
            canvas.SpellingDictionaries(190, Colors("6A54D8 F0508C"));
            // A pile of one book, turned as a whole: this one slides off the heap, the next leans
            // at its side.
            using (canvas.At(-32, -88, 26)) canvas.SpellingDictionaries(164, Hex("2CB8B0"));
            using (canvas.At(62, -4, -72)) canvas.SpellingDictionaries(150, Hex("FFB43C"));
            canvas.Cobweb(-84, -92, 80, turn: 4);
            return;
        }
        canvas.SpellingDictionaries(190, Colors("6A54D8 F0508C 2CB8B0 FFB43C"));
        canvas.FlyingBook(-14, -206, 110, -8, Hex("F4485E"));
        canvas.FlyingBook(58, -238, 54, 14, Hex("4C8CF0"));
    }

    static void TeachersApple(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(0, 0, scale: 0.9f);
        canvas.NightSchoolDesk();
        canvas.Oval(34, -105, 58, 9, Shadow.WithAlpha(120), blur: 4);
        // The top of the desk spans -124 to -90, so -104 puts the core and the lantern in the
        // middle of it.
        if (isWorn) canvas.LastNightsApple(28, -104, 112);
        else canvas.Thing("red-apple", 28, -176, 160);
        canvas.FoxWoodsLantern(-70, -104, 64, !isWorn);
    }

    static void InvitationPaints(SKCanvas canvas, bool isWorn)
    {
        canvas.Scale(0.8f);
        canvas.Oval(6, 2, 100, 12, Shadow.WithAlpha(140), blur: 7);
        canvas.Rod(0, -240, 10, -10, 12, Hex("A86A50"));
        foreach (var foot in (int[])[-80, 84]) canvas.Rod(foot * 0.2f, -250, foot, -2, 14, Hex("E09A5C"));
        if (isWorn) TornLetter(canvas);
        else
        {
            canvas.Box(new(-84, -224, 84, -92), 8, White, Hex("FFE8C8"));
            canvas.Box(new(-76, -216, 76, -100), 5, Colors("5C8CF0 C480F8 FF8CA8 FFD070"));
            canvas.Thing("love-letter", 0, -158, 118, turn: -4, shadow: 4);
        }
        // The ledge comes after the picture and hides its lower edge, torn or whole.
        canvas.Rod(-92, -88, 92, -88, 14, Hex("E09A5C"));
        canvas.Thing("artist-palette", 4, -52, 112, turn: -8, shadow: 5);
        canvas.ToyPaintPots(-84, 2, 36, isWorn ? Colors("A89CB8 A89CB8") : Colors("F0508C 2CB8B0"));
    }

    /// <summary>Whoever painted it first wasn't content.</summary>
    static void TornLetter(SKCanvas canvas)
    {
        // The origin moves to the lower edge of the picture, so the sheet below has the size of
        // the whole one, 168 by 132, and tilts about its foot.
        using var place = canvas.At(0, -92, turn: -7);
        using SKPath left = Svg("M-100-150H6L-8-118L14-100L2-76L30-62L26-40L54-36L62-16L100-14V20H-100Z"),
            flap = Svg("M2-76L30-62L26-40L54-36L62-16L84-14L76 26L44 14L34 34L10-4Z");
        // The clip tears the sheet along a jagged line. The flap repeats five of its points, so
        // both paths have to be changed together.
        using (canvas.Inside(left))
        {
            canvas.Box(new(-84, -132, 84, 0), 8, White, Hex("E8D8D0"));
            canvas.Thing("love-letter", -8, -66, 118, turn: -4);
        }
        canvas.ShapeLine(flap, 5, Shadow.WithAlpha(120), blur: 4);
        canvas.RoundedShape(flap, 3, Hex("FFF8EC"), Hex("D8C0C0"));
    }

    static void BreakTimeBall(SKCanvas canvas, bool isWorn)
    {
        canvas.Scale(0.66f);
        canvas.Oval(10, -2, 72, 11, Shadow.WithAlpha(170), blur: 6);
        if (!isWorn)
        {
            canvas.Thing("soccer-ball", 0, -58, 146);
            return;
        }
        using SKPath skin = Svg("M-82-20Q-84-66-44-76Q-20-80-6-64Q4-54 18-62Q50-80 74-52Q92-26 78-6Q70 6 40 5Q0 10-44 5Q-78 6-82-20Z"),
            folds = Svg("M-6-64Q-10-44-28-32M-2-60Q6-40 26-34M74-40Q56-34 48-20M-74-34Q-58-30-50-16");
        canvas.Oval(4, 2, 92, 13, Shadow.WithAlpha(190), blur: 5);
        canvas.Shape(skin, White);
        using var inside = canvas.Inside(skin); // the air is out of it
        using (canvas.At(0, -34))
        {
            // Squashes the ball to about 186 by 111, enough to fill the limp skin; the clip
            // removes what sticks out.
            canvas.Scale(1.24f, 0.74f);
            canvas.Thing("soccer-ball", 0, 0, 150, turn: 24, shadow: 0);
        }
        canvas.ShapeLine(folds, 8, Shadow.WithAlpha(120), blur: 3);
        // The outline, moved up and to the left, falls inside the clip only at the right and
        // below, and so shades just those edges.
        using (canvas.At(-5, -10)) canvas.ShapeLine(skin, 22, Shadow.WithAlpha(110), blur: 8);
    }

    /// <summary>It knows the answer. Before, somebody behind the bench isn't sure.</summary>
    static void OwlInBackRow(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(0, 0, scale: 0.95f);
        canvas.Oval(8, 0, 124, 13, Shadow.WithAlpha(150), blur: 7);
        if (isWorn)
        {
            using var shy = canvas.At(-34, -126);
            canvas.Body("M-60 6C-70-30-70-50-58-68Q-64-84-62-100Q-44-88-32-80Q0-90 32-80Q44-88 62-100Q64-84 58-68C70-50 70-30 60 6V74H-60Z", Hex("3A2460"));
            foreach (var side in (int[])[-1, 1]) canvas.Disc(side * 25, -42, 28, Hex("6A4C98"));
            canvas.Eyes(0, -42, 23);
            canvas.Body("M-8-32Q0-38 8-32Q6-20 0-14Q-6-20-8-32Z", Hex("C88A50"));
        }
        // Between the two on purpose: the shy one, drawn before, peeps over the back, while the
        // owl, drawn after, has its feet at -98 + 40 = -58, on the seat.
        canvas.BackRowBench();
        if (!isWorn) canvas.BackRowOwl(-30, -98, Hex("38B8C8"), isPerched: true);
        canvas.Thing("backpack", 70, -100, 92, turn: 4, shadow: 5);
    }
}

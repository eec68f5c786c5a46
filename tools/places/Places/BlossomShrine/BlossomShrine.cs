/*
 * Paints one lakeside scene twice, by moonlight and by sunset, and hands the base class the
 * drawings that lead from one to the other. DrawLand paints the night: its own sky and moon, then
 * Garden through a colour filter. BySunset records Sky, the same Garden and a paler Dusk as a
 * picture, which the light of object 4 reveals. The constructor registers lights by object id, and
 * object drawers that take isWorn and choose the shape for that state. Trees, Bushes and Rocks are
 * read by more than one drawing, so a change there moves buds and blossom, leaves and flowers, or
 * rock and furrows together.
 */
using static Velmora.Places.MossGardenArt;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>
/// The tower stands on a hill in a lake, and the gate in the water is the way to it. The blossom is late: with each thing that is
/// restored, one more tree blooms, and the tower's lamps bring the evening's colours back.
/// </summary>
sealed class BlossomShrine : Place
{
    /// <summary>
    /// Scene coordinates, with y growing downwards. SunHalf is a radius, so the disc reaches down
    /// to 476 + 272 = 748, which is 58 below the waterline at Lake. The water is painted later and
    /// hides that part, in both the night and the sunset.
    /// </summary>
    const float SunX = 520, SunY = 476, SunHalf = 272, Lake = 690, TowerX = 546;

    static readonly SKColor Rose = Hex("F0689A"), Plum = ShrineBuildings.Plum;

    static readonly SKPoint Sun = new(SunX, SunY);

    /// <summary>What the moon leaves of all colours.</summary>
    static readonly SKColorFilter Moonlit = SKColorFilter.CreateColorMatrix(
        [0.34f, 0.1f, 0.04f, 0, 0, 0.06f, 0.42f, 0.06f, 0, 0.01f, 0.1f, 0.2f, 0.36f, 0, 0.06f, 0, 0, 0, 1, 0]);

    /// <summary>What stands between the sun and the tea: its foot, half its width, and how far its shadow reaches.</summary>
    static readonly (int X, int Y, int Half, int Length)[] Standing = [(290, 1508, 46, 170), (790, 1508, 46, 170), (520, 1488, 104, 130), (300, 1752, 76, 120), (800, 1668, 50, 90)];

    /// <summary>
    /// Lazy puts the recording off until the picture is first asked for. By then Trees, Bushes and
    /// Rocks, which are initialised further down and which Garden reads, are filled in. Later uses
    /// replay the same picture, so nothing that changes while the program runs may go into it.
    /// </summary>
    static readonly Lazy<SKPicture> BySunset = new(() => NightRevealArt.Recorded(canvas =>
    {
        Sky(canvas);
        Garden(canvas);
        Dusk(canvas, "FFFFFF F0C0DC B088D0");
    }));

    /// <summary>The crowns of all trees, and which object makes each bloom.</summary>
    static readonly (int PositionId, float Puff, SKRect[] Crowns)[] Trees =
    [
        (6, 26, [new(320, 836, 470, 930)]),
        (4, 26, [new(-90, 770, 70, 860)]),
        (9, 30, [new(920, 880, 1120, 1030)]),
        (1, 28, [new(-70, 960, 100, 1100)]),
        (3, 26, [new(700, 60, 960, 170)]),
        (5, 26, [new(950, 610, 1140, 740)]),
        (8, 42, [new(700, -240, 1240, -40), new(880, -130, 1190, 150), new(600, -150, 860, 20)]),
    ];

    /// <summary>
    /// Garden fills these boxes with plain leaves, and the light with the same id strews flowers
    /// over them. Ids 2 and 7 are the two that Trees leaves out, so together the lists give one
    /// plant or group of crowns to each id from 1 to 9.
    /// </summary>
    static readonly (int PositionId, SKRect Box)[] Bushes = [(2, new(-170, 1640, 180, 2220)), (7, new(900, 1640, 1250, 2220))];

    /// <summary>
    /// Size is the width of influence in Furrow as well as the size of the painted rock. The
    /// shadows in Standing for the rocks at x 300 and 800 are separate numbers and have to be moved
    /// by hand.
    /// </summary>
    static readonly (float X, float Y, float Size)[] Rocks = [(300, 1740, 150), (800, 1660, 100), (410, 1790, 70)];

    public BlossomShrine()
    {
        // The recorded garden has its cherry trees only in bud and its bushes without flowers.
        // Blossom, flowers and lilies are therefore lights of their own, to be laid over this
        // picture and not under it.
        Light(4, canvas =>
        {
            canvas.Reveal(590, 640, 4000, White, BySunset.Value);
            // These come after the picture, which would otherwise cover them. They stretch away
            // from Sun, and the night has none of them because DrawLand does not draw them.
            foreach (var (x, y, half, length) in Standing) canvas.LongShadow(Sun, x, y, half, length, Hex("7A4890"));
        });
        // The loop variables are new in each round, so every callback keeps its own crowns and
        // puff. The three crowns of id 8 bloom in one call.
        foreach (var (id, puff, crowns) in Trees)
            Light(id, canvas => { foreach (var crown in crowns) canvas.CherryCloud(crown, puff); });
        // The flowers stay 30 inside the leaves, so the box from -170 to 180 is strewn only from
        // -140 to 150 and a green rim remains.
        foreach (var (id, bush) in Bushes) Light(id, canvas => canvas.Drift(bush.Inset(30), 20, White, Rose, Rose.Lighter(0.4f)));
        Light(8, WaterLilies);
        Light(9, canvas => canvas.Glow(796, 986, 200, Hex("FFE08A", 190), Hex("FFC47A", 70), Hex("FFC47A", 0)));
        Object(4, new(330, 262, 762, 820), (canvas, isWorn) => Faded(canvas, isWorn, () =>
        {
            using var place = canvas.At(TowerX, 810, scale: 1.14f);
            // PetalTower takes the opposite flag from the gate below: true here means restored.
            canvas.PetalTower(0, 0, Rose, !isWorn);
        }));
        Object(3, new(772, 262, 920, 516), RedLantern);
        Object(6, new(160, 520, 414, 850), Carps);
        Object(7, new(748, 682, 908, 828), Mochi);
        Object(9, new(676, 818, 908, 1074), Bell);
        Object(8, new(344, 984, 694, 1292), (canvas, isWorn) => Faded(canvas, isWorn, () =>
        {
            // The clip is set before the move and the scale, so 1288 is a scene height. The gate
            // stands at 1266, which leaves 22 units under its foot for what the water shows.
            using var water = canvas.Inside(new SKRect(0, 0, Stage.CanvasWidth, 1288)); // sand mirrors nothing
            using var place = canvas.At(518, 1266, scale: 1.02f);
            canvas.ShrineWaterGate(0, 0, isWorn);
        }));
        Object(1, new(160, 1030, 380, 1310), FirstBlossom);
        Object(5, new(750, 1066, 914, 1306), WishingBamboo);
        Object(2, new(395, 1310, 645, 1490), Tea);
        // This is the middle of the red lantern: it hangs from y 262 and its ball is centred 134
        // down at scale 0.92, which gives about 385. Move both together.
        Glimmer(3, 846, 386, 56, Hex("FFE9A0"));
        Glints(0, 44, (110, 1110), (420, 1180), (640, 1200));
        // The rim of the upright cup lies at 1484 - 58 - 84 = 1342, so the smoke starts just above
        // it.
        Smoke(2, 520, 1330, 12, 70);
    }

    /// <summary>
    /// The same two points open the Standing list, where they cast the shadows. Change them in both
    /// places.
    /// </summary>
    public override SKPoint[] Feet => [new(290, 1508), new(790, 1508)];

    /// <summary>
    /// A restored object is drawn plainly. A worn one is drawn inside two layers that dim and
    /// weather it, and the lit edge goes round the result. Only the look of the surface changes
    /// here; drawers that also change shape test isWorn themselves.
    /// </summary>
    static void Faded(SKCanvas canvas, bool isWorn, Action draw)
    {
        if (!isWorn)
        {
            draw();
            return;
        }
        canvas.WithLitEdge(new(0, -3.5f), Hex("FFE8D8", 150), () =>
        {
            // Both layers close in reverse order at the end of this lambda, before WithLitEdge
            // goes on, so the edge itself is neither dimmed nor weathered.
            using var dark = canvas.Dimmed(Hex("B4B4DC"));
            using var old = canvas.Weathered(true);
            draw();
        });
    }

    public override SceneAir Air => SceneAir.Petals;

    public override void DrawLand(SKCanvas canvas)
    {
        canvas.Backcloth(-240, Lake, Colors("14204C 1E3C70 3C6494 8C8CB0 E0A4A8 FFC4A0"));
        // The fixed seed puts the stars in the same places at every drawing. The lake's light goes
        // on with the same sequence, so another star would also shift the ripples.
        var chance = new Random(3);
        for (var i = 0; i < 50; i++) canvas.Disc(chance.Next(1080), chance.Next(-220, 300), chance.Between(1, 2.8f), White.WithAlpha((byte)chance.Next(90, 220)));
        canvas.Glow(SunX, SunY, 560, Hex("FFE8D0", 190), Hex("F0B0B8", 80), Hex("F0B0B8", 0));
        canvas.Disc(SunX, SunY, SunHalf, Hex("FFFBEC"), Hex("FFE8D0"), Hex("F8C0B0"));
        // Offsets from the moon's centre. The farthest patch, (90, -200) with radius 36, reaches
        // about 255, which keeps it within the disc's 272.
        foreach (var (x, y, half) in ((int, int, int)[])[(-170, -60, 40), (-110, -170, 30), (90, -200, 36), (-190, 60, 24), (196, -60, 30), (-70, -226, 16)])
            canvas.Disc(SunX + x, SunY + y, half, Hex("F0C0B0", 90));
        // The filter works on the whole layer when it is restored, so the sky and moon painted
        // before it keep their colours. White comes out near 0.48 red, 0.54 green and 0.66 blue,
        // before small offsets. Alpha is unchanged, so the sky still shows where the garden leaves
        // the layer empty.
        using var night = new SKPaint { ColorFilter = Moonlit };
        canvas.SaveLayer(night);
        Garden(canvas);
        canvas.Restore();
        for (var i = 0; i < 60; i++) // its light on the lake
        {
            // Squaring crowds the ripples towards the horizon: they start at y 700, the middle one
            // is at 800 and the last near 1087. They also grow longer and thicker as they come
            // closer.
            var near = i / 60f;
            canvas.Oval(170 + chance.Next(-120, 120), Lake + 10 + near * near * 400, (12 + 40 * near) * chance.Between(0.5f, 1.2f), 1.5f + 2.5f * near, Hex("FFE8D8", 150));
        }
        // Plus adds the layer's colours to what is already there, so these ovals can only brighten
        // the ground.
        using (var light = new SKPaint { BlendMode = SKBlendMode.Plus })
        {
            canvas.SaveLayer(light);
            canvas.Oval(480, 1400, 360, 60, Hex("C09090", 90), blur: 50);
            canvas.Oval(520, 1180, 130, 60, Hex("D0B0A0", 110), blur: 30);
            canvas.Restore();
        }
        Dusk(canvas, "FFFFFF B4B0DC 7078B0");
    }

    /// <summary>It comes from the near end of the garden.</summary>
    static void Dusk(SKCanvas canvas, string colors)
    {
        // Multiply leaves the picture as it is where the shade is white, so no edge shows at 1400
        // where the box begins. Lower down it darkens: the night's last colour, 7078B0, keeps
        // about 44% of the red but 69% of the blue.
        using var shade = new SKPaint { BlendMode = SKBlendMode.Multiply };
        canvas.SaveLayer(shade);
        canvas.Box(new(0, 1400, 1080, SceneFrame.Bottom), 0, Colors(colors));
        canvas.Restore();
    }

    /// <summary>
    /// Painted from far to near, each step covering the feet of the one before. Night and sunset
    /// both call it, and its random numbers have fixed seeds, so the shapes match exactly when the
    /// colours come in.
    /// </summary>
    static void Garden(SKCanvas canvas)
    {
        Distance(canvas);
        Water(canvas);
        canvas.MossGardenBank("M-60 846Q60 820 180 834Q262 846 250 872Q200 900 60 900L-60 910Z");
        canvas.MossGardenBank("M1140 740Q1020 740 980 780Q960 810 1040 820L1140 826Z");
        Hill(canvas);
        CherryTrees(canvas);
        canvas.MossGardenBank("M-60 1190Q80 1160 220 1196Q330 1230 380 1290L400 1460H-60Z");
        canvas.MossGardenBank("M1140 1201Q960 1201 800 1222Q700 1246 690 1290L680 1460H1140Z");
        RakedSand(canvas);
        canvas.MossGardenStones((548, 1160, 58), (530, 1192, 70), (512, 1226, 84), (500, 1262, 98), (516, 1300, 116));
        canvas.ShrineStoneLantern(990, 1290, 200);
        foreach (var (_, bush) in Bushes) canvas.Leafage(bush, 34, DeepMoss);
        foreach (var mound in (SKRect[])[new(-70, 1230, 80, 1330), new(1010, 1220, 1160, 1330)])
            canvas.Leafage(mound, mound.Height * 0.16f, Hex("5CAE78"));
    }

    /// <summary>A way winds up to the tower's door, and the bell has a terrace of its own.</summary>
    static void Hill(SKCanvas canvas)
    {
        canvas.Oval(610, 1142, 400, 26, Hex("0E4C6C", 120), blur: 14);
        canvas.MossGardenBank("M256 1122Q270 1060 330 1000Q380 930 396 850Q410 776 470 766H660Q724 776 750 850Q800 930 900 990Q970 1040 964 1112Q800 1146 610 1146Q380 1146 256 1122Z");
        canvas.ShrineWay("M560 782C566 840 640 850 610 910S470 980 500 1050S560 1110 552 1140", 46, 104);
        // The bell's terrace. Bell draws its house at (791, 1068) on its own, so the two have to
        // move together.
        canvas.MossGardenBank("M652 1074Q690 1040 790 1040Q900 1040 936 1074Q930 1106 790 1110Q670 1106 652 1074Z");
        canvas.Oval(600, 1140, 420, 12, Hex("FFF4E0", 130), blur: 9);
    }

    static void CherryTrees(SKCanvas canvas)
    {
        // Each trunk ends inside a crown from Trees, which is painted later and hides the top. The
        // first rises from 770 to 670, into the crown between 610 and 740. Its thickness is 0.16
        // of its height, here 16.
        foreach (var (x, foot, height) in ((int, int, int)[])[(1060, 770, 100), (-6, 880, 80), (26, 1190, 150), (394, 990, 90), (1020, 1120, 140)])
            canvas.Rod(x, foot, x + 6, foot - height, height * 0.16f, LateCherryArt.Bark);
        canvas.CherryWood("M1160-40Q1000 40 760-60L740-50Q960 90 1160 20Z");
        canvas.CherryWood("M1160 10Q1010 130 860 134Q780 138 716 110L712 118Q780 158 866 156Q1020 160 1160 70Z");
        // The cord of the red lantern. It belongs to the garden and runs to 270, a little past the
        // point at 262 where the lantern hangs, so no gap opens between them.
        canvas.Straight(846, 150, 846, 270, 5, Plum);
        foreach (var (_, puff, crowns) in Trees)
            foreach (var crown in crowns)
            {
                // Crowns above y 200 are those of ids 3 and 8, which hang on the boughs from the
                // right edge. They get buds without leaves; the five trees on trunks get both.
                if (crown.Top > 200) canvas.Leafage(crown.Inset(14), puff * 0.7f, Hex("7CB87C"));
                canvas.CherryBuds(crown, puff);
            }
    }

    /// <summary>Paper lights swim on the lake.</summary>
    public override void DrawFestive(SKCanvas canvas)
    {
        foreach (var (x, y, size) in ((int, int, int)[])
            [((int)SunX, (int)Lake + 38, 30), (232, 962, 38), (150, 1016, 52), (700, 1196, 46)])
            SwimmingLight(canvas, x, y, size);
        canvas.CherryPetals(new(-100, 1150, 1180, 2150), 130);
        canvas.CherryPetals(new(100, 100, 1000, 760), 50);
    }

    static void SwimmingLight(SKCanvas canvas, float x, float y, float size)
    {
        // Sizes are percentages, so 52 draws the light at 0.52 of the measures below. The origin
        // is at the waterline: the paper stands above it, and the gleam on the water lies below.
        using var place = canvas.At(x, y, scale: size / 100);
        canvas.Glow(0, -40, 150, Hex("FFD070", 220));
        canvas.Oval(0, 30, 44, 26, Hex("FFB45A", 170), blur: 8);
        canvas.Box(new(-40, -92, 40, 0), 10, Colors("FFFBDC FFD45E FF8E4E"));
        canvas.Box(new(-58, -4, 58, 12), 8, Hex("B4586A"), Plum);
        canvas.Blossom(0, -46, 20, Hex("FF8AA8"));
    }

    static void Sky(SKCanvas canvas)
    {
        canvas.Backcloth(-100, Lake, Colors("1F6E94 4FAFB4 B4DEC0 FFEBBE FFC39E"));
        canvas.Rays(SunX, SunY, 1200, 15, Hex("FFF8D8", 34));
        canvas.Glow(SunX, SunY, 640, Hex("FFF3C8", 240), Hex("FFE0A8", 120), Hex("FFE0A8", 0));
        // It has the moon's centre and radius, so the one disc turns into the other when the
        // sunset is revealed.
        canvas.Disc(SunX, SunY, SunHalf, Colors("FFDC94 FFA46C FF7474"));
        foreach (var (x, y, half) in ((int, int, int)[])[(300, 560, 190), (560, 530, 150), (930, 330, 210), (780, 250, 130), (90, 470, 170)])
            canvas.Oval(x, y, half, 9, Hex("FFF6E0", 170), blur: 5);
        Cranes(canvas);
    }

    static void Distance(SKCanvas canvas)
    {
        canvas.Hill(new(590, 70, 0.9f), Hex("F2B4B4"), Hex("FFD9B8"), edge: 0);
        canvas.Hill(new(640, 44, 3.4f), Hex("B79BBE"), Hex("F2C4B4"), edge: 0);
        var chance = new Random(1);
        // The far shore. Radii are at least 9 and the step is 17, so neighbours at the same height
        // overlap. Their lower halves sink below Lake, and Water covers them next.
        for (var x = -10; x < 1090; x += 17) canvas.Ball(x, Lake - chance.Next(12), chance.Next(9, 20), Hex("FFD8DC"), Hex("CF9CBE"));
    }

    static void Cranes(SKCanvas canvas)
    {
        foreach (var (x, y, size) in ((int, int, float)[])[(250, 200, 1.1f), (330, 150, 0.8f), (180, 160, 0.7f)])
        {
            using var crane = canvas.At(x, y, -12, size);
            canvas.Body("M-46-16Q-20-26 0 0Q16-30 50-28Q28-14 14 8Q32 10 44 4Q30 18 4 16Q-16 14-46-16Z", Hex("FFFAF0"));
        }
    }

    static void Water(SKCanvas canvas)
    {
        canvas.Box(new(-10, Lake, 1090, 1340), 0, Colors("FFD8AE C6DCBC 62BDB4 2C8C9E 1F6E94"));
        var chance = new Random(2);
        for (var i = 0; i < 90; i++)
        {
            var near = i / 90f;
            // The rows start at 696, pass 801 halfway and end near 1107, closest together at the
            // horizon. A ripple halfway down is between 22 and 53 to each side.
            float y = Lake + 6 + near * near * 420, half = (14 + 60 * near) * chance.Between(0.5f, 1.2f);
            // Even ripples are the sun's warm path, in turn around 170 and 560: 4 falls at the
            // first and 6 at the second. Odd ones are pale and lie anywhere across the lake.
            float x = i % 2 == 0 ? (i % 4 == 0 ? 170 : 560) + chance.Next(-110, 110) * (1 + near * 0.4f) : chance.Next(1080); // the hill hides the middle of its path
            canvas.Oval(x, y, half, 1.5f + 4 * near, i % 2 == 0 ? Hex("FFC890", 210) : Hex("E8FFF0", 110));
        }
    }

    static void RakedSand(SKCanvas canvas)
    {
        using var sand = Svg("M-60 1350Q120 1300 300 1306Q420 1300 560 1312Q720 1322 860 1326Q1000 1326 1140 1376V2240H-60Z");
        canvas.ShapeLine(sand, 18, Hex("2F7A68", 120), blur: 7);
        canvas.Shape(sand, Colors("FFEFD8 F8D6CC CFA6CC 8F7CBC"));
        // The clip ends the furrows at the sand's edge and is lifted before the rocks are drawn,
        // which may stand out over it. The gaps widen towards the viewer, from about 18 to 43, and
        // the last furrows run past the bottom of the sand.
        using (canvas.Inside(sand))
            for (var i = 0; i < 36; i++) Furrow(canvas, 1250 + i * 18 + i * i * 0.36f, 2.5f + i * 0.09f);
        foreach (var (x, y, size) in Rocks) canvas.MossGardenRock(x, y, size);
    }

    /// <summary>The rake went round every rock.</summary>
    static void Furrow(SKCanvas canvas, float level, float width)
    {
        // Points from x -20 to 1130, ten apart, so both ends lie off the canvas. The detours of
        // all rocks are added up, and a furrow between two rocks bends for both.
        using var line = Polyline([.. Enumerable.Range(-2, 116).Select(i => new SKPoint(i * 10, level + Rocks.Sum(rock => Detour(rock, i * 10))))]);
        canvas.ShapeLine(line, width, Hex("8A5C98", 70));
        // The same line again, paler and lower by its own width, gives the dark groove a lit lip.
        using (canvas.At(0, width)) canvas.ShapeLine(line, width, Hex("FFF8EC", 110));

        float Detour((float X, float Y, float Size) rock, float x)
        {
            // Distances are measured in rock sizes, and the furrow bends away from the rock's
            // middle. For the rock at (300, 1740) with size 150, level 1650 gives down = -0.6, so
            // at x 300 the line rises by 75 * e^-0.54, about 44. At x 450 only about 10 is left. A
            // level exactly at the middle counts as below.
            float aside = (x - rock.X) / rock.Size, down = (level - rock.Y) / rock.Size;
            return MathF.CopySign(rock.Size * 0.5f, down) * MathF.Exp(-aside * aside * 1.5f - MathF.Abs(down) * 0.9f);
        }
    }

    static void WaterLilies(SKCanvas canvas)
    {
        foreach (var (x, y, size) in ((int, int, int)[])
            [(306, 1000, 48), (270, 1022, 36), (690, 1236, 58), (650, 1262, 44), (424, 1292, 50)])
        {
            canvas.Oval(x + 3, y + size * 0.14f, size * 0.5f, size * 0.2f, Hex("17587A", 130), blur: 3);
            using var flat = canvas.At(x, y);
            // Flattened so that the flower lies on the water. The scale is undone with flat at the
            // end of each round; if it were kept, the fifth lily would be squeezed to about 0.09.
            canvas.Scale(1, 0.62f);
            canvas.Hover("lotus", 0, 0, size);
        }
    }

    static void Bell(SKCanvas canvas, bool isWorn)
    {
        Faded(canvas, isWorn, () => canvas.ShrineBellHouse(791, 1068, Hex("2FA8AC"), isWorn));
        if (isWorn)
        {
            // Drawn outside Faded, so the nest keeps its full colours in front of the worn bell
            // house.
            canvas.Thing("nest-with-eggs", 791, 1030, 62, shadow: 2);
            return;
        }
        canvas.Spark(775, 968, 24, White);
    }

    static void RedLantern(SKCanvas canvas, bool isWorn) => Faded(canvas, isWorn, () =>
    {
        // The origin is the hanging point, so the worn lantern swings 7 degrees about its cord.
        using var place = canvas.At(846, 262, isWorn ? 7 : 0, 0.92f);
        canvas.Straight(0, 0, 0, 50, 5, Plum);
        if (!isWorn) canvas.Glow(0, 134, 118, Hex("FFC070", 230), Hex("FF9A60", 0));
        canvas.Ball(0, 134, 78, Hex("FF8A5C"), Hex("C42848"));
        // The first glow lies behind the ball and shines round it. This one lies on the ball, as
        // if the paper were lit from within.
        if (!isWorn) canvas.Glow(0, 150, 72, Hex("FFF0A0", 230), Hex("FFB050", 0));
        foreach (var rib in (int[])[26, 54]) canvas.OvalLine(0, 134, rib, 77, 2.5f, Hex("9C2038", 130));
        canvas.Blossom(0, 134, 34, Hex("FFF6EC"));
        // The caps sit at 134 - 78 and 134 + 78, the top and bottom of the ball.
        foreach (var y in (int[])[56, 212]) canvas.Box(Around(0, y, 70, 18), 6, Hex("FFCE62"), Hex("B4623A"));
        if (isWorn) canvas.Body("M20 86Q44 78 58 100Q66 128 52 152Q44 128 36 136Q24 128 22 140Q12 110 20 86Z", Hex("8A4A6A"));
        else for (var x = -12; x <= 12; x += 6) canvas.Straight(x * 0.4f, 222, x, 262, 4, Hex("FFCE62"));
    });

    static void Carps(SKCanvas canvas, bool isWorn) => Faded(canvas, isWorn, () =>
    {
        // The numbers below are shifted by this much: the pole at 188 stands at x 180, with its
        // foot at y 820.
        using var place = canvas.At(-8, -46);
        canvas.Rod(188, 866, 188, 604, 11, Hex("E8A468"));
        canvas.Ball(188, 592, 15, Hex("FFF0A0"), Hex("E08A2C"));
        foreach (var (y, size, color) in ((int, float, string)[])[(632, 1.86f, "4468D0"), (698, 1.56f, "F2503C"), (754, 1.1f, "F58AB4")])
            canvas.ClothCarp(196, y, size, Hex(color), isWorn);
    });

    static void FirstBlossom(SKCanvas canvas, bool isWorn)
    {
        // The fallen petals use scene coordinates, so they come before the move to the tree's
        // foot. This tree does not go through Faded: the worn one differs by its bare twigs and
        // scarf.
        if (!isWorn) canvas.CherryPetals(new(150, 1244, 450, 1314), 50);
        using var place = canvas.At(262, 1290, scale: 0.9f);
        canvas.GroundShadow(0, 0, 80);
        canvas.CherryWood(
            "M-22 2Q-2-40-16-84Q-32-118-74-136L-70-146Q-28-136-6-112Q-2-158-26-212L-16-214Q14-172 14-126Q38-142 60-186L70-180Q52-120 20-90Q6-46 26 2Z");
        canvas.RootedInMoss(34);
        if (isWorn)
        {
            foreach (var (x, y, turn) in ((int, int, int)[])[(-70, -140, -58), (-42, -126, -84), (-22, -210, -16), (-14, -150, 12), (64, -182, 22), (40, -150, 66)]) BareTwig(canvas, new(x, y), turn, 46, 8);
            canvas.Blossom(-22, -262, 19, Rose.Lighter(0.5f));
            WoollyScarf(canvas);
            return;
        }
        foreach (var cloud in (SKRect[])[Around(-58, -150, 100, 66), Around(64, -166, 96, 70), Around(30, -212, 110, 70), Around(-32, -222, 116, 80)])
            canvas.CherryCloud(cloud, 20);
    }

    /// <summary>It forks, and each of its ends has a bud.</summary>
    static void BareTwig(SKCanvas canvas, SKPoint from, float turn, float length, float width)
    {
        // A turn of 0 points straight up, hence the 90 taken off.
        var to = OnCircle(from.X, from.Y, length, turn - 90);
        canvas.Rod(from.X, from.Y, to.X, to.Y, width, LateCherryArt.Bark);
        // The shrinking width ends the recursion: 8, then 5.28, then 3.48, which is under 4 and
        // gets a bud. One call from the tree thus makes seven rods and four buds. A factor of 1 or
        // more would never stop.
        if (width < 4) canvas.Ball(to.X, to.Y, 5, Hex("FFB4C8"), Hex("C8608C"));
        else foreach (var side in (int[])[-26, 22]) BareTwig(canvas, to, turn + side, length * 0.68f, width * 0.66f);
    }

    /// <summary>Somebody has thought of the tree that is always cold.</summary>
    static void WoollyScarf(SKCanvas canvas)
    {
        var wool = Hex("FF6A62");
        foreach (var x in (int[])[10, 17, 24, 31]) canvas.Straight(x, 0, x + 1, 13, 4, wool);
        canvas.Soft("M4-62L26-64L36 2L7 4Z", wool, 5);
        foreach (var y in (int[])[-20, -10]) canvas.Straight(9, y, 31, y - 2, 4, Hex("FFF0D8"));
        // The wraps come last and cover the top of the hanging end. They are 14 apart and 17
        // thick, so no bark shows between them.
        foreach (var (y, half) in ((int, int)[])[(-58, 24), (-72, 22), (-86, 21)]) canvas.Rod(-half - 4, y - 2, half - 6, y + 2, 17, wool);
    }

    static void Mochi(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(828, 820);
        canvas.GroundShadow(0, 0, 78);
        canvas.VelvetCushion(76, Hex("8A5CD0"));
        // The cushion is the same in both states; only the cat gives way to its paw prints.
        if (isWorn) canvas.Thing("paw-prints", 0, -30, 44);
        else canvas.MochiCat();
    }

    static void WishingBamboo(SKCanvas canvas, bool isWorn) => Faded(canvas, isWorn, () =>
    {
        using var place = canvas.At(838, 1300, scale: 0.88f);
        canvas.GroundShadow(0, 0, 50);
        foreach (var (foot, tip, height) in ((int, int, int)[])[(-18, -48, 206), (20, 54, 196), (2, 6, 240)])
        {
            for (var joint = 0; joint < 6; joint++)
            {
                // Each joint stops 0.06 short of the next, 2.4 units on the tallest cane. Sideways
                // the share is squared, so a cane starts upright and leans more towards its tip:
                // from -18 to -48 it has only reached -25.5 at half height.
                float from = joint / 6f, to = (joint + 0.94f) / 6;
                canvas.Rod(float.Lerp(foot, tip, from * from), -height * from, float.Lerp(foot, tip, to * to), -height * to, 13 - joint, isWorn ? Hex("E8C47C") : Hex("7CC85A"));
            }
        }
        foreach (var (x, y) in ((int, int)[])[(-50, -182), (54, -172), (4, -218), (-30, -122), (38, -112)])
            canvas.Leaves(x, y, 62, 40, 26, isWorn ? Hex("D8A860") : Hex("58B85E"));
        canvas.RootedInMoss(38);
        // Multiplying by 37 and taking the rest by 90 scatters the heights without random numbers:
        // 0, 37, 74, 21, 58, 5, 42. The columns are 22 apart, from -66 to 66.
        if (isWorn) Wish(canvas, 30, -150, Hex("FFE28A"));
        else foreach (var (i, color) in Colors("FF6FA0 FFD24E 57B8F0 FFFFFF B98AF5 FF8A4E 6FD8B0").Index())
            Wish(canvas, -66 + i * 22, -184 + i * 37 % 90, color);
    });

    static void Wish(SKCanvas canvas, float x, float y, SKColor paper)
    {
        canvas.Straight(x, y - 12, x, y, 2, Plum);
        // Papers left of the middle turn one way and those on the right the other, up to about 5
        // degrees at x 66. The string above is drawn before the turn and stays upright.
        using var place = canvas.At(x, y, x * 0.08f);
        canvas.Box(new(-8, 0, 10, 58), 2, Plum.WithAlpha(70));
        canvas.Box(new(-9, -2, 9, 55), 2, paper.Lighter(0.3f), paper);
        canvas.Straight(0, 10, 0, 42, 2.5f, Plum.WithAlpha(130));
    }

    /// <summary>Three dumplings on a stick, which leans on the cup.</summary>
    static void Dango(SKCanvas canvas)
    {
        canvas.Rod(-96, -66, -58, -160, 6, Hex("E0A868"));
        foreach (var (x, y, color) in new[] { (-84, -94, Hex("8ACB62")), (-74, -119, Hex("FFF4E0")), (-64, -144, Hex("FF9CBC")) }) canvas.Ball(x, y, 16, color);
    }

    static void Teapot(SKCanvas canvas)
    {
        using var place = canvas.At(80, -62);
        var glaze = Hex("4AA8A8");
        using SKPath handle = Svg("M-22-42Q-22-82 2-82T26-42"), spout = Svg("M-22-18Q-36-22-40-40");
        // Handle and spout come before the body, which hides where they join it.
        canvas.ShapeLine(handle, 7, Hex("C8844A"));
        canvas.ShapeLine(spout, 10, glaze);
        canvas.Body("M-28-22Q-28-48 2-48T32-22Q32-4 18 0H-14Q-28-4-28-22Z", glaze);
        canvas.Oval(2, -46, 17, 5, glaze.Lighter(0.4f));
        canvas.Ball(2, -53, 6, Hex("FFE0A0"), Hex("C8844A"));
        canvas.Blossom(4, -23, 9, Hex("FFF0F0"));
    }

    static void Tea(SKCanvas canvas, bool isWorn) => Faded(canvas, isWorn, () =>
    {
        using var place = canvas.At(520, 1484);
        canvas.GroundShadow(0, 0, 112);
        foreach (var x in (int[])[-84, 84]) canvas.Rod(x, -34, x, -4, 16, Plum);
        canvas.Body("M-116-52Q-116-64-96-64H96Q116-64 116-52Q116-34 96-34H-96Q-116-34-116-52Z", ShrineBuildings.Vermilion);
        Teapot(canvas);
        if (!isWorn) Dango(canvas);
        // The origin is the cup's foot. Upright it stands at -58 on the tray. Worn, it is tipped
        // by 86 degrees, which puts the lower edge of its rim 40 below the origin, at -104 + 40 =
        // -64, just on the tray's top.
        using var cup = canvas.At(isWorn ? -70 : 0, isWorn ? -104 : -58, isWorn ? 86 : 0);
        canvas.Body("M-46-84H46Q46-14 20-8V0H-20V-8Q-46-14-46-84Z", Hex("8FD8D0"));
        canvas.Oval(0, -84, 46, 10, Hex("E4FFF6"));
        canvas.Oval(0, -82, 39, 7, isWorn ? Plum : Hex("A8C83C"));
        canvas.Blossom(0, -44, 15, Hex("FFD0DE"));
        // The steam is drawn in the cup's own coordinates and would tip over with it, so a worn
        // cup stops here.
        if (isWorn) return;
        using var steam = Svg("M-16-100Q-28-116-14-130T-16-158M14-98Q2-114 16-128T14-152");
        canvas.ShapeLine(steam, 8, White.WithAlpha(170), blur: 3);
    });
}

/*
 * Paints an inn in a snow globe by night, with eight objects that each have a worn and a restored
 * painter. The evening inside is recorded once as a picture and used twice: DrawLand shows it
 * through a cold filter and lays frost over it, and LightOfGlobe, registered for object 1, paints
 * it in full colour on top, which also covers the frost. DrawLand surrounds it with night, snow,
 * stand and near firs. Objects within the globe are placed by canvas.At, and Smoke, Moving and the
 * long shadows repeat those places in picture coordinates, so they have to be changed together.
 */
using Velmora.Game.Merge;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>
/// An inn at the end of a mountain road, in a globe of glass that stands in the snow by night. It holds an evening of its own:
/// all warm light is the player's to kindle.
/// </summary>
sealed class SnowyInn : Place
{
    /// <summary>
    /// The source of light within the globe: LightOfGlobe centres its warm glow 40 below it and
    /// throws the shadows of guest, porter and tree away from it.
    /// </summary>
    static readonly SKPoint Hearth = new(470, 960);
    static readonly SKColor Needles = Hex("177078"), Drift = Hex("EAE2FF"), Red = Hex("E8425A"), Night = Hex("1E2C78");
    static readonly SKColor FarNeedles = Hex("1E5C90"), FarDrift = Hex("C4A8E8");
    static readonly SKColor[] Baubles = Colors("FFE070 FF7A8A 8AF0FF FFF6D0");
    /// <summary>
    /// Foreground draws these firs and DrawFestive puts candles on the same list, so a fir moved
    /// here keeps its lights.
    /// </summary>
    static readonly (float X, float Foot, float Height)[] NearFirs = [(20, 1500, 400), (1066, 1480, 380), (-10, 1760, 520), (1080, 1850, 560), (110, 1900, 330), (950, 1960, 300)];

    /// <summary>
    /// Recorded at the first use of Value and kept from then on. It has to be a picture, for
    /// DrawLand puts one colour filter over the whole of it. What the lambda draws must not depend
    /// on anything that changes later, as it does not run again.
    /// </summary>
    static readonly Lazy<SKPicture> Evening = new(() => NightRevealArt.Recorded(canvas =>
    {
        Sky(canvas);
        Mountains(canvas);
        Forest(canvas);
        canvas.SnowField("M-60 830Q300 900 560 850Q740 780 860 752Q1000 750 1140 740V2200H-60Z", "FFE0D0 F4B8D0 C49AE0");
        // The two nearer fields can end at y 1240, because the glass reaches no lower than 1159.
        canvas.SnowField("M-60 960Q200 900 480 940Q760 960 1140 900V1240H-60Z", "FFE8D0 F8BCC4 C890D4");
        canvas.SnowField("M-60 1060Q260 1020 520 1050Q800 1070 1140 1010V1240H-60Z", "FFDCC8 E8A8CC A47CD4");
    }));

    public SnowyInn()
    {
        // A painter does not receive its rectangle, so an object is moved by changing both this
        // and the canvas.At in its painter. Objects 1 to 6 and 8 but for the sled and skates stand
        // in or near the glass; the deer at the end is the nearest, with its lower edge at y 1520.
        Object(8, new(486, 290, 920, 845), CableCar);
        Object(1, new(162, 478, 782, 1016), Inn);
        Object(4, new(700, 745, 905, 1080), WinterTree);
        Object(5, new(205, 935, 385, 1125), QuietGuest);
        Object(3, new(450, 930, 645, 1145), Porter);
        Object(2, new(172, 1130, 380, 1300), LuggageSled);
        Object(6, new(705, 1120, 920, 1290), LostSkates);
        Object(7, new(645, 1255, 890, 1520), Deer);
        // Tied to object 1, the inn, as are the smoke and its chimney. The smoke's x follows from
        // Inn's placing: 478 + 56 * 1.2 = 545.
        Light(1, LightOfGlobe);
        Smoke(1, 545, 524, radius: 14, height: 70, color: Hex("FFE6F0"));
        // CableCar moves its lift by (46, -6), which takes the joint of the ropes from (694, 572)
        // to (740, 566). The cabin hangs and turns there, and the restored CableCar does not paint
        // it.
        Moving(8, new(688, 558, 792, 666), Motion.Sway(new(740, 566), 3.5f, 3.2f), canvas => canvas.Cabin(740, 566, 98, isLit: true, Red));
    }

    /// <summary>
    /// LightOfGlobe throws a shadow from each of these places, at x 262 and 458, so it has to be
    /// changed along with them.
    /// </summary>
    public override SKPoint[] Feet => [new(262, 1512), new(458, 1512)];

    public override SKColor LightOnPeople => Hex("F2E8FF");

    public override SceneAir Air => SceneAir.Snowfall;

    public override void DrawLand(SKCanvas canvas)
    {
        canvas.Backcloth(-160, 1000, Colors("0E1450 1C3488 2C68B0 58A8CC A4DCE0"));
        canvas.Stars(new(0, SceneFrame.Top, 1080, 620), 150);
        // Woods outside the globe. The fixed seed keeps them still between draws, and later rows
        // are nearer: they stand 60 lower, up to 44 taller in their smallest size, wider apart and
        // darker.
        var random = new Random(5);
        for (var row = 0; row < 4; row++)
            for (var x = -20 + row * 17; x < 1120; x += 60 + row * 14)
                canvas.Fir(x + random.Next(-14, 14), 1010 + row * 60, 130 + row * 44 + random.Next(70), Hex("3E78B4").Mix(Hex("1C4A8C"), row / 3f), Hex("A8CCEC"));
        canvas.SnowField("M-60 1150Q140 1110 400 1150Q700 1180 1140 1120V2200H-60Z", "A8C4F4 7C94E4 5468C8");
        canvas.SnowField("M-60 1300Q90 1270 300 1330Q640 1400 1140 1290V2200H-60Z", "B4C4FA 8494E8 5866CC 4450B0");
        canvas.GlobeStand();
        // Comes after the stand, whose shadow reaches down to y 1490; the snow covers its lower
        // part, and the stand seems to have sunk in.
        canvas.SnowField("M-60 1450Q90 1370 330 1420Q620 1450 800 1424Q980 1390 1140 1440V2200H-60Z", "C4CEFF 929EF0 6470D4 444CB0 2E3490");
        canvas.SnowField("M-60 1690Q200 1590 460 1650Q760 1710 1140 1610V2200H-60Z", "9CA8F4 6874D8 4048A8 282C80");
        using (var glass = SnowGlobeArt.Opening)
        using (canvas.Inside(glass))
        {
            // Each colour is multiplied by the first value and the second is added, so the evening
            // turns to cold blue: white becomes 7494F8 and black 040C30. Blue is kept best, and
            // red is dimmed most.
            using var frozen = new SKPaint { ColorFilter = SKColorFilter.CreateLighting(Hex("7088C8"), Hex("040C30")) };
            canvas.DrawPicture(Evening.Value, frozen);
        }
        // Frost, then glass, then the near firs: the rim of the glass lies over the ice, and the
        // firs may stand before both.
        canvas.GlobeFrost();
        canvas.GlobeGlass(Hex("BCE4FF"));
        Foreground(canvas);
    }

    /// <summary>The inn's windows bring evening to the globe, and the globe lights the snow around it.</summary>
    static void LightOfGlobe(SKCanvas canvas)
    {
        using (var glass = SnowGlobeArt.Opening)
        using (canvas.Inside(glass))
        {
            // Covers the filtered evening and the frost of DrawLand, and with them the inner edge
            // of the glass, which is why GlobeGlass is called again below, now with a warm colour.
            canvas.DrawPicture(Evening.Value);
            canvas.Glow(Hearth.X, Hearth.Y + 40, 440, Hex("FFD070", 170), Hex("FFB060", 80), Hex("FFA080", 0));
            // The shadows start at the feet of the quiet guest, the porter and the tree, which
            // stand at (290, 1110), (528, 1130) and (792, 1059). They are clipped to the glass.
            foreach (var (x, y, half) in ((int, int, int)[])[(290, 1112, 40), (530, 1128, 40), (800, 1060, 40)])
                canvas.LongShadow(Hearth, x, y, half, 90, Hex("7C4CA8"));
        }
        canvas.GlobeGlass(Hex("FFE6B0"));
        using (var around = SnowGlobeArt.Opening)
        {
            using var restore = new SKAutoCanvasRestore(canvas);
            // The opposite clip: from here to the end of the block only what lies outside the
            // glass is painted, so the glow cannot wash out the evening just drawn.
            canvas.ClipPath(around, SKClipOperation.Difference, antialias: true);
            using var warm = new SKPaint { BlendMode = SKBlendMode.Plus }; // the colours below stay as clear as they are
            // The glow is gathered in a layer of its own and added to the picture when Restore
            // closes it. That call must come before the next glow, which is meant to be painted in
            // the ordinary way.
            canvas.SaveLayer(warm);
            canvas.Glow(540, 1000, 740, Hex("FF9A40", 66), Hex("FF9A40", 58), Hex("F08050", 0));
            canvas.Restore();
            using (canvas.At(540, 1530))
            {
                // Flattens the light on the snow before the globe, from a radius of 500 to a
                // height of 150.
                canvas.Scale(1, 0.3f);
                canvas.Glow(0, 0, 500, Hex("FFDCA0", 190), Hex("FFC8A0", 90), Hex("FFB0A0", 0));
            }
        }
        // The first two places are those of Feet, the third is the deer, which stands at (746,
        // 1498). The light comes from the globe, so all three shadows fall towards the viewer.
        foreach (var (x, y, half) in ((int, int, int)[])[(262, 1508, 42), (458, 1508, 42), (748, 1500, 50)])
            canvas.LongShadow(new(540, 1000), x, y, half, 130, Hex("3A3A9C"));
    }

    /// <summary>All firs around are lit, and the sky has its own lights.</summary>
    public override void DrawFestive(SKCanvas canvas)
    {
        // The northern lights belong to the night outside, so the glass is cut out. The block ends
        // the clip before the lanterns and candles are drawn.
        using (var glass = SnowGlobeArt.Opening)
        {
            using var restore = new SKAutoCanvasRestore(canvas);
            canvas.ClipPath(glass, SKClipOperation.Difference, antialias: true);
            canvas.Aurora("M-60 330Q160 150 420 240T820 190T1140 250", 290, Colors("B070FF 58D8F0 70FFB8"));
        }
        foreach (var (x, y, size) in ((int, int, int)[])[(330, 1606, 40), (560, 1660, 50), (440, 1790, 58), (720, 1840, 66)]) IceLantern(canvas, x, y, size);
        foreach (var (x, foot, height) in NearFirs) Candles(canvas, x, foot, height);
    }

    /// <summary>A candle in a ring of snow and ice.</summary>
    static void IceLantern(SKCanvas canvas, float x, float foot, float size)
    {
        canvas.Glow(x, foot - size * 0.4f, size * 2.6f, Hex("FFC860", 190), Hex("FFB070", 70), Hex("FFA080", 0));
        // The lantern is measured for a size of 50, so size 40 is drawn at 0.8. The large glow
        // before it is not scaled by this and takes its radius from the size directly.
        using var place = canvas.At(x, foot, scale: size / 50);
        canvas.Box(new(-22, -50, 22, 2), 12, Hex("F8D0B0"), Hex("FF9C5C"), Hex("D878A0"));
        canvas.Oval(0, -48, 20, 6, Hex("FFE8D0"));
        canvas.Glow(0, -24, 24, Hex("FFF0A0"), Hex("FFD060", 170), Hex("FFC050", 0));
        using var flame = Svg("M-7-14Q-12-28 0-46Q12-28 7-14Q0-8-7-14Z");
        canvas.Shape(flame, Hex("FFF4B0"), White);
        canvas.SnowHeap(0, 5, 66, 14);
    }

    static void Sky(SKCanvas canvas)
    {
        canvas.Backcloth(200, 760, Colors("6E4CB8 C070C0 FF9CA4 FFCC94 FFE8B8"));
        canvas.Glow(250, 640, 460, Hex("FFF2C0", 220), Hex("FFD0A0", 110), Hex("FFC0A0", 0));
    }

    static void Mountains(SKCanvas canvas)
    {
        SKColor[] lit = Colors("FFD8C4 F4B0C4 D49CD2"), shaded = Colors("C48AC8 B080CA B08CD2");
        canvas.Peak(Peaks.Broad, 930, 430, 1, lit, shaded);
        canvas.Peak(Peaks.Broad, 160, 470, 0.9f, lit, shaded);
        canvas.Peak(Peaks.High, 498, 284, 1, Colors("FFF6DC FFD0BC ECA8C8"), Colors("A878CC 8C6CC4 9474C8"));
        Foothill(canvas);
        // Haze that begins with alpha 0 at y 600. It follows the peaks and the foothill and dims
        // their feet, and Forest is painted over it.
        canvas.Box(new(0, 600, 1080, 900), 0, Hex("E8A0C0", 0), Hex("E8A0C0", 170));
    }

    /// <summary>The slope behind the inn, which carries the pylon.</summary>
    static void Foothill(SKCanvas canvas)
    {
        // The crest passes through (616, 500), where the pylon of CableCar stands at x 574 + 46 =
        // 620. Slope and lift have to be moved together, though the slope is part of the recorded
        // evening.
        canvas.SnowField("M420 620C500 590 536 502 616 500C690 498 712 612 770 690S880 760 940 790V900H420Z", "FBE0E8 E6B4D8 B890DA");
        Firs(canvas, FarNeedles, (668, 566, 52), (652, 584, 60), (684, 596, 56));
    }

    static void Forest(SKCanvas canvas)
    {
        var random = new Random(5);
        for (var row = 0; row < 4; row++)
        {
            // Needles and snow go from violet to the nearer colours as row / 3 rises from 0 to 1.
            // Spacing grows from 46 to 76 and the least height from 76 to 148, which gives the
            // wood its depth.
            SKColor needles = Hex("6C58B8").Mix(FarNeedles, row / 3f), snow = FarDrift.Mix(Drift, row / 3f);
            for (var x = -20 + row * 17; x < 1120; x += 46 + row * 10)
                canvas.Fir(x + random.Next(-14, 14), 760 + row * 50 + random.Next(-12, 12), 76 + row * 24 + random.Next(56), needles, snow);
        }
    }

    static void Foreground(SKCanvas canvas)
    {
        foreach (var aside in new[] { 0, 34 }) // a sled has come this way
        {
            using var track = Svg("M620 2180C700 1960 560 1800 420 1700C260 1600 130 1560 150 1470");
            // The pale line is wider and 3 lower than the dark one over it, so a bright lip of
            // snow remains along the rut. The second runner is the same path, 34 to the right.
            using (canvas.At(aside, 3)) canvas.ShapeLine(track, 9, Hex("DCE0FF", 120));
            using (canvas.At(aside, 0)) canvas.ShapeLine(track, 7, Hex("2E3490", 150));
        }
        Firs(canvas, Needles.Mix(Night, 0.35f), NearFirs);
        // This fir stands so low that it is kept out of NearFirs, and so it gets no candles.
        Firs(canvas, Needles.Mix(Night, 0.35f), (60, 2180, 380));
        foreach (var (x, y, size) in ((int, int, int)[])[(830, 1900, 120), (230, 1980, 130)])
        {
            canvas.Shrub(x, y, size * 1.2f, Hex("2E7A96"), Red);
            foreach (var (aside, up, width) in ((float, float, float)[])[(-0.26f, 0.34f, 0.42f), (0.28f, 0.32f, 0.4f), (0, 0.46f, 0.54f)])
                canvas.SnowHeap(x + aside * size * 1.2f, y - up * size * 1.2f, width * size * 1.1f, size * 0.16f);
        }
    }

    static void Firs(SKCanvas canvas, SKColor needles, params (float X, float Foot, float Height)[] firs)
    {
        foreach (var (x, foot, height) in firs) canvas.Fir(x, foot, height, needles, Drift);
    }

    /// <summary>The rope has snapped below the pylon, and some firs have caught the cabin.</summary>
    static void CableCar(SKCanvas canvas, bool isWorn)
    {
        // Moves the whole lift onto the foothill, in both states. The numbers below are those
        // before the shift; Moving in the constructor stands outside it and needs them with the
        // shift added.
        using var place = canvas.At(46, -6);
        if (!isWorn)
        {
            Lift();
            return;
        }
        // The lift and the fallen cabin are snowed as one. The firs come after and outside, with
        // their tips at y 682 to 688 before the shift, so they reach in front of the cabin and
        // hold it.
        canvas.Snowed(() =>
        {
            Lift();
            using var fallen = canvas.At(706, 600, turn: 19);
            canvas.Cabin(0, 0, 124, isLit: false, Red);
        });
        Firs(canvas, FarNeedles, (662, 838, 150), (772, 806, 120), (712, 846, 164));

        void Lift()
        {
            canvas.SnowHeap(486, 376, 100, 22);
            canvas.Station(478, 366, 62, !isWorn);
            if (isWorn)
            {
                canvas.Curve("M594 423Q628 442 624 500T640 572", 4.5f, Hex("3A2C62"));
                canvas.Curve("M774 712Q750 726 752 752", 4.5f, Hex("3A2C62"));
            }
            else // the cabin's weight pulls it down
            {
                canvas.Rope(new(594, 423), new(694, 572), sag: 3);
                canvas.Rope(new(694, 572), new(774, 702), sag: 3);
            }
            // The glow stays still while the cabin is painted elsewhere and swings in it. It comes
            // before the pylon, which keeps its dark outline.
            if (!isWorn) canvas.Glow(694, 630, 96, Hex("FF9A70", 150)); // of the cabin, which swings
            canvas.Pylon(574, 434, 100);
            foreach (var x in (int[])[558, 590]) canvas.Ball(x, 428, 7, Hex("A898D0"), Hex("4A3A74"));
            canvas.Rope(new(458, 338), new(556, 421), isWorn ? 26 : 6);
            canvas.Rope(new(556, 421), new(594, 423), sag: -2);
            canvas.ValleyStation(800, 766, 112, !isWorn);
        }
    }

    static void Inn(SKCanvas canvas, bool isWorn)
    {
        // Chalet draws around the foot of the house, so this one line sets its place and size.
        // Chimney smoke and the light of the windows depend on it.
        using var place = canvas.At(478, 1000, scale: 1.2f);
        if (isWorn)
        {
            canvas.Snowed(() => canvas.Inn(isLit: false));
            foreach (var (x, width, height) in ((int, int, int)[])[(-180, 110, 34), (-68, 130, 52)]) canvas.SnowHeap(x, 14, width, height);
            // Repeats the entry (28, -46, 46, 42) of Chalet's WindowPlaces and covers the dark
            // window exactly. It is drawn outside Snowed, so its light stays warm.
            canvas.SnowyWindow(28, -46, 46, 42, isLit: true, Hex("C48A70")); // somebody keeps the soup warm
            return;
        }
        canvas.LightOfInn();
        canvas.Inn(isLit: true);
    }

    static void WinterTree(SKCanvas canvas, bool isWorn)
    {
        // Brings the foot of the tree from (760, 1075) to (792, 1059). The shadow in LightOfGlobe
        // begins there.
        using var place = canvas.At(32, -16);
        if (isWorn)
        {
            canvas.Snowed(() => canvas.Fir(760, 1075, 300, Hex("4A7A70"), Drift));
            canvas.Snowed(() => canvas.Thing("star", 822, 1070, 50, turn: 24));
            canvas.SnowHeap(826, 1094, 80, 24);
            return;
        }
        canvas.Glow(760, 940, 138, Hex("FFB080", 130));
        canvas.Fir(760, 1075, 300, Hex("2E9A60"), Drift);
        Candles(canvas, 760, 1075, 300);
        canvas.Glow(760, 782, 42, Hex("FFE070", 150)); // no wider: the end of the roof is right behind it
        canvas.Thing("star", 760, 784, 62);
        canvas.Stand("wrapped-gift", 818, 1092, 62);
    }

    /// <summary>On a fir of this height.</summary>
    static void Candles(SKCanvas canvas, float x, float foot, float height)
    {
        using var place = canvas.At(x, foot, scale: height / 300);
        foreach (var (tier, lights) in new[] { 7, 6, 5, 4, 2 }.Index())
        {
            for (var i = 0; i < lights; i++)
            {
                // Spreads the lights of a tier from -1 to 1, which needs at least two of them. In
                // tier 1 six lights stand 0.4 apart, from x -74 to 74; the cosine lowers the
                // middle ones by up to 8, so the row sags.
                var across = 2f * i / (lights - 1) - 1;
                canvas.Bulb(across * (88 - tier * 14), -29 - tier * 48 + 8 * MathF.Cos(across * 1.5f), 6, Baubles[(tier + i) % Baubles.Length]);
            }
        }
    }

    static void LuggageSled(SKCanvas canvas, bool isWorn)
    {
        // Takes the sled out of the globe to the snow before it: its origin goes from (642, 1126)
        // to (280, 1276).
        using var place = canvas.At(-362, 150);
        if (isWorn)
        {
            canvas.GroundShadow(650, 1130, 80);
            canvas.Snowed(() =>
            {
                // Turning happens around the sled's own origin, which is why Sled draws around (0,
                // 0). The heaps after it hide the ends that stick in the snow.
                using var stuck = canvas.At(644, 1084, turn: 38, scale: 0.86f);
                Sled(canvas);
            });
            canvas.SnowHeap(686, 1138, 140, 66);
            canvas.SnowHeap(590, 1138, 80, 24);
            return;
        }
        canvas.GroundShadow(637, 1126, 92);
        using (canvas.At(642, 1126, scale: 0.92f)) Sled(canvas);
        canvas.Thing("luggage", 622, 1030, 96, turn: -5, shadow: 4);
        canvas.Thing("briefcase", 680, 1046, 70, turn: 6, shadow: 4);
    }

    /// <summary>It slides to the left; its load stands 54 above the snow.</summary>
    static void Sled(SKCanvas canvas)
    {
        using SKPath runner = Svg("M88-5H-62Q-98-5-98-40Q-96-62-78-58"), seat = Svg("M-70-44L-58-62H92L84-44Z");
        SKColor wood = Hex("FFC88A");
        using (canvas.At(8, -12)) canvas.ShapeLine(runner, 9, Red.Mix(Shadow, 0.4f));
        // The posts are drawn between the far and the near runner, so they seem to stand on both;
        // the front plank then covers their upper ends.
        foreach (var x in new[] { -46, 8, 62 }) canvas.Rod(x, -6, x, -42, 9, Red);
        canvas.ShapeLine(runner, 11, Red.Mix(Shadow, 0.2f));
        using (canvas.At(-1, -2)) canvas.ShapeLine(runner, 6, Red.Lighter(0.3f));
        canvas.RoundedShape(seat, 4, wood.Lighter(0.3f), wood);
        foreach (var y in new[] { -56, -50 }) canvas.Straight(-64, y, 86, y, 2, Hex("A8603C", 130));
        canvas.Box(new(-74, -46, 88, -34), 5, wood, Hex("B8704C"));
    }

    /// <summary>Until he comes for the luggage, one rings for him.</summary>
    static void Porter(SKCanvas canvas, bool isWorn)
    {
        // Both states stand on this spot, the desk with its bell and the porter with his suitcase,
        // and LightOfGlobe has his shadow at (530, 1128).
        using var place = canvas.At(528, 1130, scale: 1.14f);
        if (isWorn)
        {
            Desk(canvas);
            return;
        }
        canvas.Penguin(Red, hasTray: false);
        canvas.SoftBox(Around(2, -151, 44, 28), 7, Red, 6);
        canvas.SoftBox(Around(2, -140, 48, 8), 3, GoldThread, 2);
        canvas.Ball(2, -167, 5, GoldThread.Lighter(0.4f), GoldThread);
        Suitcase(canvas, 66, 2);
    }

    static void Desk(SKCanvas canvas)
    {
        canvas.GroundShadow(0, 0, 58);
        canvas.Snowed(() =>
        {
            canvas.Planks(new(-44, -56, 44, 0), 5, Hex("C07A58"), Hex("8A4A48"));
            canvas.Box(new(-54, -66, 54, -52), 5, Hex("E0A070"), Hex("A8604C"));
        });
        canvas.SnowHeap(-30, -66, 44, 14);
        // Kept out of Snowed, so the bell stays bright on the snowed-in desk.
        canvas.Thing("bellhop-bell", 8, -88, 64, shadow: 3);
        canvas.SnowHeap(-26, 6, 90, 20);
    }

    static void Suitcase(SKCanvas canvas, float x, float foot)
    {
        using var place = canvas.At(x, foot);
        canvas.GroundShadow(0, 0, 36);
        using var handle = Svg("M-11-46V-56Q-11-62 0-62T11-56V-46");
        canvas.ShapeLine(handle, 6, Hex("7A4034"));
        canvas.SoftBox(new(-34, -48, 34, 0), 8, Hex("3EB4B8"), 8);
        foreach (var side in (int[])[-1, 1]) canvas.Box(Around(side * 20, -24, 8, 48), 2, Hex("FFE0A0"), Hex("D89A58"));
        using var heart = canvas.At(0, -24, scale: 0.12f);
        canvas.Body(HeartChapelArt.Heart, Hex("FF7A94"));
    }

    /// <summary>In the cold he has lost his head, but not his hat.</summary>
    static void QuietGuest(SKCanvas canvas, bool isWorn)
    {
        // Drawn before the snowman, so the snow lies behind him. His own worn look comes from the
        // flag passed to Snowman.
        if (isWorn) canvas.SnowHeap(288, 1118, 150, 26);
        using (canvas.At(290, 1110, scale: 0.95f)) canvas.Snowman(Hex("3E8CF0"), isWorn);
    }

    static void LostSkates(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(10, 10);
        if (isWorn)
        {
            canvas.Snowed(() => canvas.Bench(795, 1270));
            FrozenSkates(canvas);
            return;
        }
        canvas.Lamp(896, 1268, 150);
        canvas.Oval(870, 1274, 62, 9, Hex("FFD890", 200), blur: 7);
        canvas.Bench(795, 1270);
        // Worn, the skates are at the same two places: 795 - 31 and 795 + 31, at y 1224 - 44 =
        // 1180, only smaller and enclosed in ice.
        foreach (var x in (int[])[764, 826]) canvas.Thing("ice-skate", x, 1180, 104, shadow: 3);
    }

    /// <summary>Somebody left them out all winter.</summary>
    static void FrozenSkates(SKCanvas canvas)
    {
        using var place = canvas.At(795, 1224);
        using SKPath ice = Svg("M-74-4Q-84-44-72-84Q-66-104-40-102Q0-112 44-102Q74-104 76-78Q82-40 74-4Q40 6 0 2Q-44 8-74-4Z"),
            gleams = Svg("M-62-58Q-62-88-40-90M60-30Q62-14 50-10"), cracks = Svg("M-6-98L2-74L-8-58M2-74L16-66");
        canvas.RoundedShape(ice, 5, Hex("E4F8FF"), Hex("9CD0FA"), Hex("6C98E8"));
        foreach (var x in (int[])[-31, 31]) canvas.Thing("ice-skate", x, -44, 88);
        // A thin second coat of the same shape over the skates puts them inside the block; gleams,
        // cracks and snow lie on its surface and follow after.
        canvas.RoundedShape(ice, 5, Hex("E4F8FF", 70), Hex("78A8F4", 100));
        using (canvas.Inside(ice)) canvas.ShapeLine(ice, 12, White.WithAlpha(120), blur: 3);
        canvas.ShapeLine(gleams, 7, White.WithAlpha(230));
        canvas.ShapeLine(cracks, 3, White.WithAlpha(200));
        canvas.SnowHeap(4, -96, 118, 22);
        foreach (var (x, length) in ((int, int)[])[(-58, 24), (-38, 38), (-14, 20), (18, 32), (44, 22), (62, 34)])
            canvas.Body($"M{x - 6} 0H{x + 6}L{x} {length}Z", Hex("B4DCFC"));
    }

    /// <summary>Where it will stand, antlers and two eyes are seen in some young firs; then the snow has melted there.</summary>
    static void Deer(SKCanvas canvas, bool isWorn)
    {
        // Sets the deer to the right of the path before the globe: its feet go from (256, 1404) to
        // (746, 1498), the place of its shadow in LightOfGlobe.
        using var place = canvas.At(490, 94);
        if (isWorn)
        {
            // The clip lets only the antlers through, above y 1262. It closes with this statement,
            // and the firs then cover the cut, since their tips rise to 1234.
            using (canvas.Inside(new SKRect(180, 1140, 340, 1262))) using (canvas.At(260, 1304, scale: 1.15f)) canvas.DeerHead();
            Firs(canvas, Needles, (206, 1412, 176), (316, 1412, 164), (260, 1424, 190));
            canvas.EyesInTheDark(260, 1352, 66);
            return;
        }
        canvas.Oval(258, 1406, 92, 22, Hex("6C70B8", 130), blur: 9); // here the snow has thawed
        canvas.Oval(258, 1404, 96, 20, Hex("8CB0C0", 200), blur: 9);
        canvas.Oval(258, 1404, 70, 12, Hex("5CA488", 220), blur: 7);
        var random = new Random(3);
        for (var i = 0; i < 34; i++)
        {
            var (aside, down) = (MathF.Sin(i * 2.4f), i / 33f * 2 - 1);
            // The tufts go from back to front as down rises from -1 to 1. The root narrows the
            // first and last to about 38 aside against 84 in the middle, and tufts at the side are
            // up to half as high. The same random source is passed on to each tuft.
            canvas.GrassTuft(258 + 84 * aside * MathF.Sqrt(1 - down * down * 0.8f), 1405 + 17 * down, (13 + i % 3 * 3) * (1 - 0.5f * aside * aside), Hex(i % 2 == 0 ? "56B070" : "8CCC84"), random);
        }
        for (var i = 0; i < 15; i++) // the last snow lies over its rim
        {
            // Fifteen places from 6 to 174 degrees, all on the near side of the patch. The blue
            // oval below and the pale one moved by (-2, -2) over it give each piece of snow some
            // thickness.
            var rim = OnCircle(0, 0, 1, i * 12 + 6);
            canvas.Oval(258 + rim.X * 96, 1404 + MathF.Abs(rim.Y) * 19, 15 + i % 3 * 4, 5 + i % 2, Hex("A79BE6", 235), blur: 2);
            canvas.Oval(256 + rim.X * 96, 1402 + MathF.Abs(rim.Y) * 19, 10 + i % 3 * 3, 3, Hex("D8D0FA", 200), blur: 1.5f);
        }
        using (canvas.At(256, 1404, scale: 0.92f)) canvas.Deer(Red);
        foreach (var (x, y) in ((int, int)[])[(184, 1392), (262, 1404), (334, 1396)]) canvas.Thing("tulip", x, y, 36);
    }
}

/*
 * Registers eight objects of a snowy scene and paints the land they stand in. The constructor
 * gives each object a number, a rectangle and a painter; the painter draws a snowed-up state when
 * isWorn is true and a restored one otherwise. Movements adds smoke, a swinging cabin and
 * flickering lights under the same numbers. DrawLand paints the scenery from back to front, and
 * DrawFestive lays lights over it at places that repeat numbers from DrawLand's helpers. No
 * painter keeps state between calls, and the random layouts start from fixed seeds, so repeated
 * draws agree.
 */
using Velmora.Game.Merge;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>
/// An inn at the end of a mountain road, with the last sunlight on the peaks. The land itself has no lamp: all warm light
/// is the player's to kindle.
/// </summary>
sealed class SnowyInn : Place
{
    static readonly SKColor Needles = Hex("177078"), Drift = Hex("EAE2FF"), Red = Hex("E8425A");
    static readonly SKColor FarNeedles = Hex("1E5C90"), FarDrift = Hex("C4A8E8");
    /// <summary>
    /// Candles picks from these by a remainder of Length, so colours can be added or removed
    /// without touching it, as long as one is left.
    /// </summary>
    static readonly SKColor[] Baubles = Colors("FFE070 FF7A8A 8AF0FF FFF6D0");

    public SnowyInn()
    {
        // The entries run from far to near by the lower edge of their rectangles, 850 to 1465, and
        // not by number. A rectangle is not handed to its painter, which has its own picture
        // coordinates: to move an object, change both, and for 1, 4 and 8 also the numbers in
        // Movements.
        Object(8, new(440, 300, 915, 850), CableCar);
        Object(1, new(165, 520, 643, 1000), Inn);
        Object(4, new(655, 760, 865, 1095), WinterTree);
        Object(2, new(574, 982, 776, 1152), LuggageSled);
        Object(3, new(366, 985, 566, 1188), Porter);
        Object(5, new(162, 975, 335, 1190), QuietGuest);
        Object(6, new(710, 1136, 920, 1306), LostSkates);
        Object(7, new(165, 1205, 390, 1465), Deer);
        Movements();
    }

    /// <summary>
    /// Both points lie on the road of DrawLand, whose nearest point is (560, 1490) with a width of
    /// 214, so about x 453 to 667. If the road is moved, these must follow.
    /// </summary>
    public override SKPoint[] Feet => [new(460, 1512), new(656, 1512)];

    public override SKColor LightOnPeople => Hex("F2E8FF");

    public override SceneAir Air => SceneAir.Snowfall;

    void Movements()
    {
        // The smoke starts at the chimney that Chalet draws around x 56 with its cap at y -430.
        // Inn places the house at (418, 985) with scale 0.95, which gives 418 + 56 * 0.95 = 471
        // and 985 - 430 * 0.95 = 576, so the start follows any change of that placing.
        Smoke(1, 471, 572, radius: 30, color: Hex("FFE6F0"));
        // The restored CableCar leaves the cabin out, because it is painted here. The pivot (694,
        // 572) is both the point the cabin hangs from and the point where the two ropes meet in
        // Lift; if one of the three is changed alone, the cabin swings beside its rope.
        Moving(8, new(624, 556, 764, 706), Motion.Sway(new(694, 572), 3.5f, 3.2f), canvas => canvas.Cabin(694, 572, 124, isLit: true, Red));
        // Three lights on the tree of WinterTree. The offsets are 0, 0.37 and 0.74, which keeps
        // them from flickering in step, and the rectangle of 44 just holds a glow of radius 22.
        // Each painter keeps its own x and y, since a foreach variable is new in every round.
        foreach (var (i, (x, y)) in new[] { (730, 998), (790, 1006), (742, 948) }.Index())
            Moving(4, Around(x, y, 44, 44), Motion.Flicker(0.9f, 2.2f, i * 0.37f % 1), canvas => canvas.Glow(x, y, 22, White.WithAlpha(230)));
    }

    public override void DrawLand(SKCanvas canvas)
    {
        // Each step paints over the one before, so the order is the depth of the picture. The snow
        // fields run from x -60 to 1140, past both sides of the 1080 wide picture, and down to y
        // 2200; each therefore hides all that lies below its upper edge, and something that stands
        // on a field must be drawn after it.
        Sky(canvas);
        Mountains(canvas);
        Forest(canvas);
        canvas.SnowField("M-60 905Q120 880 300 905Q560 930 690 850Q800 770 900 776Q1000 780 1140 740V2200H-60Z", "F2C4E0 BEA4E8 9486DC");
        SkiTracks(canvas);
        canvas.SnowField("M-60 985Q100 940 330 968Q620 985 800 1060Q960 1110 1140 1050V2200H-60Z", "E6BEE6 AE98E6 8276D8 6860C4");
        canvas.SnowField("M-60 1190Q80 1150 250 1180Q420 1240 640 1230Q900 1210 1140 1230V2200H-60Z", "D2BCF2 9E90E8 786ED6 6058C0");
        canvas.SnowField("M-60 1560Q90 1510 240 1560Q420 1640 640 1610Q860 1560 1140 1600V2200H-60Z", "BEB0F4 847ADE 5C54BE 40389A");
        Pond(canvas);
        // Each point is x, y and width. The width grows from 64 at y 1000 to 290 at y 1700, which
        // makes the road come towards the viewer.
        canvas.SnowRoad(
            [new(346, 1000, 64), new(356, 1075, 84), new(470, 1180, 112), new(580, 1310, 150), new(560, 1490, 214), new(470, 1700, 290)],
            "F2C0DA CAA8E6 A08EE2 8072CE");
        Foreground(canvas);
    }

    /// <summary>Skiers come down the mountain with torches, all firs along the road are lit, and the sky has its own lights.</summary>
    public override void DrawFestive(SKCanvas canvas)
    {
        canvas.Aurora("M-60 330Q160 150 420 240T820 190T1140 250", 290, Colors("B070FF 58D8F0 70FFB8"));
        // The torches wind down from (468, 384) at the high peak. The swing to the side is
        // multiplied by down, so it starts at nothing and widens: half-way, at 0.5, the line is at
        // x 468 - 95 + 45 * sin(7.5) = 415 and y 517, with a bulb of size 4. The step of 0.022
        // gives 46 bulbs, the last at 0.99.
        for (var down = 0f; down < 1; down += 0.022f)
            canvas.Bulb(468 - 190 * down + 90 * down * MathF.Sin(down * 15), 384 + 266 * down, 3 + 2 * down, Hex("FFB040"));
        // These are the first six firs of Foreground, number for number. Candles finds its tiers
        // from the foot and height alone, so a fir changed there but not here would leave its
        // lights hanging in the air.
        foreach (var (x, foot, height) in ((int, int, int)[])[(30, 1330, 420), (1060, 1240, 380), (-10, 1640, 520), (1090, 1800, 560), (90, 1830, 340), (960, 1900, 300)])
            Candles(canvas, x, foot, height);
        foreach (var (x, y, half) in ((int, int, int)[])[(860, 1400, 70), (980, 1330, 90), (960, 1450, 100)]) canvas.Glow(x, y, half, Hex("FFD890", 150)); // in the ice
    }

    static void Sky(SKCanvas canvas)
    {
        // The colours go from the night above to the glow at the horizon. The stars end at y 330,
        // where the sky is still dark, and the clouds come last, so that they lie over both the
        // stars and the sunlight.
        canvas.Backcloth(-100, 720, Colors("1C1E66 43409E 8C68C4 EC98B4 FFD4A8"));
        canvas.Stars(new(0, SceneFrame.Top, 1080, 330), 90);
        canvas.Glow(90, 620, 560, Hex("FFE2B0", 190), Hex("FFB8A8", 80), Hex("FFB8A8", 0));
        foreach (var (x, y, length) in ((int, int, int)[])[(150, 372, 190), (60, 412, 150), (860, 250, 210), (960, 284, 150), (700, 226, 110)])
            canvas.Oval(x, y, length, 9, Hex("FFC4C4", 150), blur: 6);
    }

    static void Mountains(SKCanvas canvas)
    {
        SKColor[] lit = Colors("FFC8C4 E0A4CC C090D2"), shaded = Colors("B48ACC A882CA B08CD2");
        canvas.Peak(Peaks.Broad, 930, 380, 1.15f, lit, shaded);
        canvas.Peak(Peaks.Broad, 130, 470, 0.9f, lit, shaded);
        // The high peak comes after the two broad ones and stands before them. It has its own,
        // warmer colours for the lit side, while the broad peaks share one pair of arrays.
        canvas.Peak(Peaks.High, 452, 290, 1, Colors("FFF0DC FFC4C0 D89CD2"), Colors("9474CA 7A66C0 8870C4"));
        Crag(canvas);
        // Haze over the feet of the mountains. It begins with alpha 0 at y 600, so it has no upper
        // edge, and it must come after the peaks and the crag but before Forest, whose trees stay
        // clear of it.
        canvas.Box(new(0, 600, 1080, 900), 0, Hex("A884D0", 0), Hex("A884D0", 200));
    }

    /// <summary>A crag before the high mountain, whose flat top carries the pylon.</summary>
    static void Crag(SKCanvas canvas)
    {
        // The shift brings the flat top, x 616 to 682 at y 500, to x 542 to 608 at y 538. That is
        // right under the pylon, which CableCar draws at x 574; crag and pylon have to be moved
        // together.
        using var place = canvas.At(-74, 38);
        using SKPath rock = Svg("M616 500H682L696 530L704 574L738 620L752 680L800 780H520L560 690L574 626L598 588L604 536Z"),
            lit = Svg("M616 500H648L638 544L654 590L630 640L640 700L616 780H520L560 690L574 626L598 588L604 536Z"),
            snow = Svg("M608 508Q612 490 630 492H672Q688 492 692 512Q684 524 676 512Q668 534 656 514Q646 526 636 514Q624 532 608 508Z");
        canvas.Shape(rock, Colors("7460BC 6C5AB6 8068C0"));
        canvas.Shape(lit, Colors("D4B4E0 AC90D4 8C74C8"));
        canvas.Shape(snow, Colors("FAF4FF CDBDEC"));
    }

    static void Forest(SKCanvas canvas)
    {
        // The seed keeps every tree in its place from one draw to the next. Each tree takes three
        // numbers in turn, so one more call in the loop would rearrange all trees after it.
        var random = new Random(5);
        for (var row = 0; row < 4; row++)
        {
            // The row number stands for nearness: row 0 has small violet firs at about y 760, 46
            // apart and 76 to 131 high, and row 3 has blue ones at about y 910, 76 apart and 148
            // to 203 high. Since near rows come later, they cover the feet of the far ones.
            SKColor needles = Hex("6C58B8").Mix(FarNeedles, row / 3f), snow = FarDrift.Mix(Drift, row / 3f);
            for (var x = -20 + row * 17; x < 1120; x += 46 + row * 10)
                canvas.Fir(x + random.Next(-14, 14), 760 + row * 50 + random.Next(-12, 12), 76 + row * 24 + random.Next(56), needles, snow);
        }
    }

    static void SkiTracks(SKCanvas canvas)
    {
        // One curve drawn twice, 10 apart, makes the pair of tracks. The shift ends with each
        // round, so the firs below are not moved by it.
        foreach (var x in (int[])[0, 10])
        {
            using var place = canvas.At(x, 0);
            canvas.Curve("M900 790C1010 800 1040 830 960 856C880 880 880 904 950 924C1040 948 1060 980 960 1010", 3.5f, Hex("5A48B0", 110));
        }
        Firs(canvas, FarNeedles, (1030, 800, 96), (1000, 905, 84), (690, 842, 70));
    }

    static void Pond(SKCanvas canvas)
    {
        using var pond = Svg("M790 1350Q810 1270 960 1262Q1100 1262 1180 1300V1520Q1050 1550 920 1510Q770 1460 790 1350Z");
        // Both rims are drawn before the ice, which then covers their inner half: of the 18 wide
        // line only 9 remain outside the shore. From the clip onwards it is the other way round,
        // and the blurred dark line shades only the inner side of the shore.
        canvas.ShapeLine(pond, 44, White.WithAlpha(100), blur: 7);
        canvas.ShapeLine(pond, 18, Hex("9A90E0"));
        canvas.Shape(pond, Colors("FAD0E0 B4C0F8 6C90E4"));
        using var inside = canvas.Inside(pond);
        canvas.ShapeLine(pond, 26, Hex("4A50B8", 110), blur: 9);
        // Traces on the ice, flattened to 0.36 of their width so that they lie in its plane. The
        // clip lasts until the method returns, so none of them can run over the snow.
        foreach (var (x, y, half) in ((int, int, int)[])[(930, 1380, 90), (990, 1412, 110), (900, 1420, 60), (1040, 1350, 80)])
            canvas.OvalLine(x, y, half, half * 0.36f, 3, White.WithAlpha(150));
    }

    static void Foreground(SKCanvas canvas)
    {
        foreach (var (x, y, height) in ((int, int, int)[])[(744, 1590, 130), (330, 1640, 140)]) Pole(canvas, x, y, height);
        foreach (var (x, y, size) in ((int, int, int)[])[(226, 1580, 110), (840, 1640, 120), (160, 1606, 80), (760, 1960, 170), (220, 2070, 190)])
        {
            canvas.Shrub(x, y, size * 1.2f, Hex("2E8A86"), Red);
            // Three caps of snow, measured from the shrub's own size, with the highest last so
            // that it overlaps the other two. For size 110 the shrub is 132, and the first cap
            // sits 34 to the left and 45 above the foot, 51 wide and 18 high.
            foreach (var (aside, up, width) in ((float, float, float)[])[(-0.26f, 0.34f, 0.42f), (0.28f, 0.32f, 0.4f), (0, 0.46f, 0.54f)])
                canvas.SnowHeap(x + aside * size * 1.2f, y - up * size * 1.2f, width * size * 1.1f, size * 0.16f);
        }
        Firs(
            canvas, Needles, (30, 1330, 420), (1060, 1240, 380), (-10, 1640, 520), (1090, 1800, 560), (90, 1830, 340), (960, 1900, 300),
            (60, 2150, 380));
        var random = new Random(8);
        // Still flakes in the air, painted last so that they lie over the firs too. The radius
        // goes through ten steps, from 3 to 10.2, and the colour fades to nothing at the rim.
        for (var i = 0; i < 70; i++)
            canvas.Glow(random.Next(1080), random.Next(560, 2160), 3 + i % 10 * 0.8f, White, White.WithAlpha(170), White.Clear());
    }

    /// <summary>
    /// For firs that carry the near snow colour. Forest calls canvas.Fir itself, because there the
    /// snow changes from row to row.
    /// </summary>
    static void Firs(SKCanvas canvas, SKColor needles, params (float X, float Foot, float Height)[] firs)
    {
        foreach (var (x, foot, height) in firs) canvas.Fir(x, foot, height, needles, Drift);
    }

    /// <summary>It shows the road when snow has covered it.</summary>
    static void Pole(SKCanvas canvas, float x, float foot, float height)
    {
        canvas.Oval(x + height * 0.16f, foot + 2, height * 0.22f, 4, Shadow.WithAlpha(70), blur: 3);
        canvas.Straight(x, foot, x, foot - height, height * 0.09f, Red.Mix(Shadow, 0.15f));
        // The pale band is a second stroke of the same width over the red one. On a pole of 130 it
        // reaches from 65 to 88 above the foot. The two heaps come last and hide the cut ends of
        // the strokes.
        canvas.Straight(x, foot - height * 0.5f, x, foot - height * 0.68f, height * 0.09f, Hex("FFF6FA"));
        canvas.SnowHeap(x, foot - height, height * 0.14f, height * 0.08f);
        canvas.SnowHeap(x, foot + 3, height * 0.4f, height * 0.12f);
    }

    /// <summary>The rope has snapped below the pylon, and some firs have caught the cabin.</summary>
    static void CableCar(SKCanvas canvas, bool isWorn)
    {
        // The restored state is the lift alone, as Movements paints the lit cabin. When worn, lift
        // and fallen cabin go through Snowed together, and the firs are drawn afterwards, outside
        // it: their tips at y 682 to 688 reach in front of the cabin and seem to hold it.
        if (!isWorn)
        {
            Lift();
            return;
        }
        canvas.Snowed(() =>
        {
            Lift();
            // The canvas is moved to the hanging point before it is turned, and the cabin is drawn
            // at (0, 0), so it tilts by 19 degrees around that point and not around the corner of
            // the picture.
            using var fallen = canvas.At(706, 600, turn: 19);
            canvas.Cabin(0, 0, 124, isLit: false, Red);
        });
        Firs(canvas, FarNeedles, (662, 838, 150), (772, 806, 120), (712, 846, 164));

        // Draws both states, as it reads isWorn from the method around it. The ropes share their
        // ends, (556, 421) and (594, 423) at the pylon and (694, 572) at the cabin, so an end must
        // be changed wherever it occurs. Ropes below the pylon come before it and are covered
        // where they meet it.
        void Lift()
        {
            canvas.SnowHeap(486, 376, 100, 22);
            canvas.Station(478, 366, 62, !isWorn);
            if (isWorn)
            {
                canvas.Curve("M594 423Q628 442 624 500T640 572", 4.5f, Hex("3A2C62"));
                canvas.Curve("M806 716Q776 726 770 752", 4.5f, Hex("3A2C62"));
            }
            else // the cabin's weight pulls it down
            {
                canvas.Rope(new(594, 423), new(694, 572), sag: 3);
                canvas.Rope(new(694, 572), new(806, 704), sag: 3);
            }
            canvas.Pylon(574, 434, 100);
            foreach (var x in (int[])[558, 590]) canvas.Ball(x, 428, 7, Hex("A898D0"), Hex("4A3A74"));
            canvas.Rope(new(458, 338), new(556, 421), isWorn ? 26 : 6);
            canvas.Rope(new(556, 421), new(594, 423), sag: -2);
            canvas.ValleyStation(838, 776, 128, !isWorn);
        }
    }

    static void Inn(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(418, 985, scale: 0.95f);
        if (isWorn)
        {
            canvas.Snowed(() => canvas.Inn(isLit: false));
            // The second heap lies at x -68, in front of the door, and so blocks the way in.
            foreach (var (x, width, height) in ((int, int, int)[])[(-180, 110, 34), (-68, 130, 52)]) canvas.SnowHeap(x, 14, width, height);
            // Drawn again after Snowed, so that the light is not dulled with the house. Place and
            // size are those of one entry in Chalet's WindowPlaces, (28, -46, 46, 42), and must
            // stay equal to it to cover the dark window.
            canvas.Window(28, -46, 46, 42, isLit: true, Hex("C48A70")); // somebody keeps the soup warm
            return;
        }
        // The light on the snow goes first, for the house has to stand on it.
        canvas.LightOfInn();
        canvas.Inn(isLit: true);
    }

    static void WinterTree(SKCanvas canvas, bool isWorn)
    {
        if (isWorn)
        {
            canvas.Snowed(() => canvas.Fir(760, 1075, 300, Hex("4A7A70"), Drift));
            // The star has fallen beside the tree and is half buried by the heap that follows.
            // Restored, it sits at y 784, just below the tip of the fir at 1075 - 300 = 775.
            canvas.Snowed(() => canvas.Thing("star", 822, 1070, 50, turn: 24));
            canvas.SnowHeap(826, 1094, 80, 24);
            return;
        }
        canvas.Glow(760, 930, 158, Hex("FFB080", 130));
        canvas.Fir(760, 1075, 300, Hex("2E9A60"), Drift);
        Candles(canvas, 760, 1075, 300);
        canvas.Glow(760, 782, 70, Hex("FFF0A0", 210));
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
                // It runs evenly from -1 at the left to 1 at the right, so a tier needs at least
                // two lights, or the division would be by zero. Tier 0 has seven lights from -88
                // to 88; tier 4 has two, at -32 and 32. The cosine lets the middle of each tier
                // hang about 7 lower than its ends, like a garland. All of it is measured for a
                // fir of 300 and scaled, so one of 420 gets bulbs 1.4 times as large.
                var across = 2f * i / (lights - 1) - 1;
                canvas.Bulb(across * (88 - tier * 14), -29 - tier * 48 + 8 * MathF.Cos(across * 1.5f), 6, Baubles[(tier + i) % Baubles.Length]);
            }
        }
    }

    static void LuggageSled(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(36, 10);
        if (isWorn)
        {
            canvas.GroundShadow(650, 1130, 80);
            canvas.Snowed(() =>
            {
                // The sled is painted around its own origin, so it can be turned by 38 degrees
                // here and stand upright below. The two heaps come after it and bury its ends; the
                // luggage appears only once the sled is restored.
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
        // The far runner is the same path, moved back by (8, -12) and darker. Then follow the
        // posts, the near runner with a light streak along it, and the seat. The plank at the
        // front comes last and covers the tops of the posts, which end at y -42 behind its edge at
        // -34.
        using (canvas.At(8, -12)) canvas.ShapeLine(runner, 9, Red.Mix(Shadow, 0.4f));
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
        using var place = canvas.At(448, 1180, scale: 1.14f);
        if (isWorn)
        {
            Desk(canvas);
            return;
        }
        canvas.Penguin(Red, hasTray: false);
        // Cap, gold band and button are drawn on top of the penguin, in its coordinates, so they
        // depend on where canvas.Penguin has its head.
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
        // This heap and the bell are drawn after Snowed and keep their own colours. The bell must
        // stand out, for it is what one looks for here.
        canvas.SnowHeap(-30, -66, 44, 14);
        canvas.Thing("bellhop-bell", 8, -88, 64, shadow: 3);
        canvas.SnowHeap(-26, 6, 90, 20);
    }

    static void Suitcase(SKCanvas canvas, float x, float foot)
    {
        using var place = canvas.At(x, foot);
        canvas.GroundShadow(0, 0, 36);
        using var handle = Svg("M-11-46V-56Q-11-62 0-62T11-56V-46");
        // The ends of the handle reach down to y -46, and the case, whose top is at -48, is drawn
        // over them.
        canvas.ShapeLine(handle, 6, Hex("7A4034"));
        canvas.SoftBox(new(-34, -48, 34, 0), 8, Hex("3EB4B8"), 8);
        foreach (var side in (int[])[-1, 1]) canvas.Box(Around(side * 20, -24, 8, 48), 2, Hex("FFE0A0"), Hex("D89A58"));
        using var heart = canvas.At(0, -24, scale: 0.12f);
        canvas.Body(HeartChapelArt.Heart, Hex("FF7A94"));
    }

    /// <summary>In the cold he has lost his head, but not his hat.</summary>
    static void QuietGuest(SKCanvas canvas, bool isWorn)
    {
        // The heap is painted first and lies behind the snowman's foot. Snowman gets the same flag
        // and draws its own worn state.
        if (isWorn) canvas.SnowHeap(242, 1186, 170, 30);
        using (canvas.At(246, 1178, scale: 1.04f)) canvas.Snowman(Hex("3E8CF0"), isWorn);
    }

    static void LostSkates(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(10, 26);
        if (isWorn)
        {
            canvas.Snowed(() => canvas.Bench(795, 1270));
            FrozenSkates(canvas);
            return;
        }
        canvas.Lamp(896, 1268, 150);
        canvas.Oval(896, 1302, 13, 22, Hex("FFD890", 200), blur: 7); // in the ice
        canvas.Bench(795, 1270);
        // These are the places the skates have in the ice as well: FrozenSkates has its origin at
        // x 795 and y 1224 and puts them at -31 and 31 and 44 higher, which is again 764, 826 and
        // 1180.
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
        // The same block once more, now translucent, lies over the skates and makes them look
        // enclosed. The clipped line then brightens only the inner edge of the ice.
        canvas.RoundedShape(ice, 5, Hex("E4F8FF", 70), Hex("78A8F4", 100));
        using (canvas.Inside(ice)) canvas.ShapeLine(ice, 12, White.WithAlpha(120), blur: 3);
        canvas.ShapeLine(gleams, 7, White.WithAlpha(230));
        canvas.ShapeLine(cracks, 3, White.WithAlpha(200));
        canvas.SnowHeap(4, -96, 118, 22);
        // Icicles below the block, 12 wide at y 0 and pointed at their length. The lengths are
        // uneven, from 20 to 38.
        foreach (var (x, length) in ((int, int)[])[(-58, 24), (-38, 38), (-14, 20), (18, 32), (44, 22), (62, 34)])
            canvas.Body($"M{x - 6} 0H{x + 6}L{x} {length}Z", Hex("B4DCFC"));
    }

    /// <summary>Where it will stand, antlers and two eyes are seen in some young firs; then the snow has melted there.</summary>
    static void Deer(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(0, 40);
        if (isWorn)
        {
            // Only what lies above y 1262 is let through, so the antlers show and the rest of the
            // head does not. The clip ends with this statement. The firs after it have their tips
            // at y 1234 to 1248, above that cut, and the eyes are drawn last to shine out of them.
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
            // Down goes evenly from -1 to 1, so the tufts are painted from the back of the patch
            // to its front, while the sine scatters them sideways. The root narrows the rows
            // towards back and front to an oval: 84 to each side in the middle, about 38 at the
            // ends. Tufts at the sides are half as high as those in the middle.
            var (aside, down) = (MathF.Sin(i * 2.4f), i / 33f * 2 - 1);
            canvas.GrassTuft(258 + 84 * aside * MathF.Sqrt(1 - down * down * 0.8f), 1405 + 17 * down, (13 + i % 3 * 3) * (1 - 0.5f * aside * aside), Hex(i % 2 == 0 ? "56B070" : "8CCC84"), random);
        }
        for (var i = 0; i < 15; i++) // the last snow lies over its rim
        {
            // The angles 6 to 174 cover one half of the oval, and the absolute value puts it in
            // front. The snow therefore overlaps the grass at the near rim, and the deer, drawn
            // next, stands before both.
            var rim = OnCircle(0, 0, 1, i * 12 + 6);
            canvas.Oval(258 + rim.X * 96, 1404 + MathF.Abs(rim.Y) * 19, 15 + i % 3 * 4, 5 + i % 2, Hex("A79BE6", 235), blur: 2);
            canvas.Oval(256 + rim.X * 96, 1402 + MathF.Abs(rim.Y) * 19, 10 + i % 3 * 3, 3, Hex("D8D0FA", 200), blur: 1.5f);
        }
        using (canvas.At(256, 1404, scale: 0.92f)) canvas.Deer(Red);
        foreach (var (x, y) in ((int, int)[])[(184, 1392), (262, 1404), (334, 1396)]) canvas.Thing("tulip", x, y, 36);
    }
}

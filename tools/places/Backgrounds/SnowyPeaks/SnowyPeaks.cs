/*
 * Paints five mountain scenes, each with two painters paired in All: the first lays the backcloth
 * and the distance, the second adds only what is nearer. Within a painter the order of calls is
 * the depth, since later shapes cover earlier ones. Bear and MoonOnHorns are painted directly and
 * also handed on for the reflection in the ice, so they need nothing but the canvas. IceCave and
 * IceWall share CavesSun, while Tent, Crocus and RowanBerries move the canvas and draw around
 * their own origin. Random seeds are fixed or come from the arguments, so that a scene repeats
 * itself.
 */
using Velmora.Game.Merge;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>High up, the mountains are somebody: they dream, they blush, they hold the moon. And whoever skates there leaves a drawing.</summary>
static class SnowyPeaks
{
    /// <summary>
    /// Static fields are set in the order they are written, so CavesSun is still (0, 0) while this
    /// array is being built. The painters may be stored here, but must not run yet.
    /// </summary>
    public static readonly Background[] All =
    [
        new(DreamingBear, BearsShore) { SmallTop = 450 },
        new(HeartLake, CrocusBrook),
        new(SnowflakeRink, RinksEdge),
        new(IceCave, CaveFloor),
        new(MoonCradle, DeersShore) { SmallTop = 60 },
    ];

    /// <summary>
    /// The sun, its rays and glow, the light road and the openings in the ice walls take their x
    /// from here and move together. The sleeping face and the openings keep heights of their own,
    /// 1200 and 1060.
    /// </summary>
    static readonly SKPoint CavesSun = new(540, 1220);

    /// <summary>Night: a mountain is a white bear, and the northern lights are his dream.</summary>
    static void DreamingBear(SKCanvas canvas)
    {
        canvas.Backcloth(SceneFrame.Top, 1400, Colors("0A1446 10306E 14648C 24A094 7CDCB0"));
        canvas.Stars(new(0, SceneFrame.Top, 1080, 900), 150);
        canvas.Aurora("M-60 140C200 -60 380 220 620 90S940 -80 1140 60", 300, Colors("A050F0 4C78F0 20C8C0 8CFFC0"));
        canvas.Aurora("M-60 590C140 420 300 380 480 500S860 640 1140 410", 400, Colors("8A50F0 2C9CE0 20E0B0 B4FFC0"));
        canvas.Peak(Peaks.Broad, 60, 890, 0.9f, Colors("5CC4C0 2C88A8 246C98"), Colors("24688C 184C7C 143C70"));
        canvas.Peak(Peaks.Broad, 1010, 860, 1, Colors("5CC4C0 2C88A8 246C98"), Colors("24688C 184C7C 143C70"));
        // The snow runs down to 1500, past the edge of the ice at 1405, so no gap opens where the
        // backcloth ends at 1400.
        canvas.SnowField("M-60 1260Q80 1230 200 1280T540 1300T1140 1240V1500H-60Z", "8CE0D8 3C94C0 2460A4", Hex("1C4C90"));
        Bear(canvas);
        Firs(canvas, Hex("14587C"), Hex("A8F0E0"), (800, 940, 80), (850, 990, 104), (906, 1030, 84), (962, 1100, 110), (1020, 1180, 96));
        Ice(canvas, "M-60 1405H1140V2200H-60Z", "5CC8CC 3088B4 2058A0 1A3888 142468");
        // Has to follow the ice, which would cover anything painted below 1405 before it. Bear
        // itself is passed on, so a change to him reaches his mirror image too.
        canvas.Reflection(1407, 100, Bear);
    }

    static void BearsShore(SKCanvas canvas)
    {
        SKColor needles = Hex("1C7C88"), snow = Hex("CCFFF2");
        canvas.FirBough(new(-40, -70), new(330, 60), 96, needles, snow);
        canvas.FirBough(new(-40, 60), new(200, 200), 84, needles.Darker(0.2f), snow);
        canvas.FirBough(new(1120, -90), new(760, 40), 96, needles, snow);
        canvas.FirBough(new(1120, 40), new(900, 180), 84, needles.Darker(0.2f), snow);
        canvas.SnowField("M-60 1560Q60 1540 150 1660Q260 1790 470 1820C700 1850 820 1800 900 1710Q1000 1590 1140 1540V2200H-60Z", "C4FCF0 6CBCE0 3C70C0 283C98");
        canvas.SnowGlitter(1850, Hex("E8FFF4"));
        Firs(canvas, needles, snow, (40, 1790, 400), (1044, 1770, 420), (130, 1900, 260), (960, 1890, 250), (20, 1990, 320), (1070, 2000, 330));
        Tent(canvas, 426, 1906, 0.6f);
        canvas.Campfire(600, 1908, 50, isLit: true);
    }

    /// <summary>Dawn: the snow blushes around a lake in the shape of a heart.</summary>
    static void HeartLake(SKCanvas canvas)
    {
        canvas.Backcloth(SceneFrame.Top, 800, Colors("4A48B8 8C5CD0 E070C0 FF98A8 FFCC98"));
        canvas.Rays(260, 590, 1300, 22, Hex("FFE8B0", 110));
        canvas.Glow(260, 590, 520, Hex("FFE4A8"), Hex("FFD094", 150), Hex("FFC890", 0));
        canvas.Disc(260, 590, 120, Hex("FFF2B0"), Hex("FFCC70"));
        canvas.Peak(Peaks.High, 700, 350, 0.95f, Colors("FFE0D0 FF9CB0 E070B8"), Colors("B868C8 8C58C0 7450B8"));
        canvas.Peak(Peaks.Broad, 1010, 560, 0.85f, Colors("FFD0CC F890B4 D86CB8"), Colors("A860C8 8054BC 6C4CB4"));
        canvas.SnowField("M-60 800Q200 700 420 780Q560 830 700 780Q900 710 1140 810V2200H-60Z", "FFC4C8 F09CC8 C884D8 9470D0 6C5CC0");
        // The last argument makes the brook grow as it comes nearer: 22 at y = 1240 and 166 at y =
        // 2200. It starts 30 above the tip of the heart, which is painted later and hides the
        // beginning.
        using var brook = LaneArt.Edges("M540 1240C560 1380 680 1420 640 1520C600 1620 470 1640 490 1760C510 1880 600 1940 600 2200", 0.6f, y => 22 + (y - 1240) * 0.15f).Strip();
        canvas.ShapeLine(brook, 44, Hex("8C5CC8", 120), blur: 12);
        canvas.ShapeLine(brook, 26, Hex("FFE4EC"));
        canvas.Shape(brook, Colors("34D0D8 24B4D4 1C90C8 2070B8"));
        // This clip ends with the statement; if it lasted longer, the heart would be cut to the
        // shape of the brook.
        using (canvas.Inside(brook)) WaterArt.Glitter(canvas, brook.Bounds, 60);
        using var heart = Svg("M540 1270C420 1160 180 1080 180 915C180 780 440 745 540 870C640 745 900 780 900 915C900 1080 660 1160 540 1270Z");
        canvas.ShapeLine(heart, 90, Hex("A860C8", 90), blur: 22);
        // Half of a line lies inside the shape and is covered by the water, so of these 58 only a
        // bank of 29 stays visible.
        canvas.ShapeLine(heart, 58, Hex("FFE0E4"));
        canvas.Shape(heart, Colors("A0FFE8 34D4D8 1CA0CC 2080C0"));
        // Holds until the method ends, so whatever is added below is cut to the heart.
        using var inside = canvas.Inside(heart);
        // Moved 20 down, the line falls inside the upper shore and darkens the water there, while
        // at the lower shore most of it lands outside and is clipped away.
        using (canvas.At(0, 20)) canvas.ShapeLine(heart, 30, Hex("1868A8", 110), blur: 12);
        canvas.Oval(330, 880, 110, 26, Hex("FFF0D0", 190), blur: 14);
    }

    /// <summary>The lake's water goes on to us, and spring comes to meet it. Two have a flower for each other.</summary>
    static void CrocusBrook(SKCanvas canvas)
    {
        canvas.DaisyRabbit(310, 1368, 190);
        using (canvas.Mirrored()) canvas.DaisyRabbit(270, 1368, 174);
        foreach (var (x, foot, width) in ((int, int, int)[])[(120, 60, 460), (980, 20, -420), (900, 150, 260)])
            canvas.Billow(x, foot, width, Hex("FFE0D8"), Hex("D078D0"));
        canvas.SnowField("M-60 1570Q90 1540 190 1640Q320 1790 380 1880Q450 2000 470 2200H-60Z", "FFDCE8 E8A0DC A878D8 7858C0");
        canvas.SnowField("M1140 1550Q970 1560 890 1680Q780 1830 760 1960Q750 2100 740 2200H1140Z", "FFDCE8 E8A0DC A878D8 7858C0");
        canvas.SnowGlitter(1700, Hex("FFF4F8"));
        var (chance, petals) = (new Random(8), Colors("FFC44C 8C58F0 ECD8FF A468F8"));
        // Seventy flowers, from y = 1590 to 2142, go from far to near, so that the larger ones in
        // front cover those behind. Their size grows from 62 to about 117 on the way.
        for (var y = 1590f; y < 2150; y += 8)
        {
            // The bank widens with nearness: 60 at the top, 330 at y = 1950, and from there on the
            // cap of 330 keeps the middle free for the water.
            var reach = 60 + (y - 1590) * 0.75f;
            var x = chance.Between(-30, MathF.Min(reach, 330));
            // About half of the flowers change to the right bank, a little closer to the edge: 100
            // becomes 990, and 330 becomes 783.
            if (chance.Next(2) == 0) x = 1080 - x * 0.9f;
            Crocus(canvas, x, y, 62 + (y - 1590) * 0.1f, chance.Next(-14, 14), petals[chance.Next(petals.Length)]);
        }
    }

    /// <summary>Noon: somebody has skated until there was a snowflake.</summary>
    static void SnowflakeRink(SKCanvas canvas)
    {
        canvas.Backcloth(SceneFrame.Top, 700, Colors("1468D8 2C9CF0 74D0F8 C4F0F4"));
        canvas.Rays(270, 450, 1300, 20, Hex("FFFFE0", 90));
        canvas.Glow(270, 450, 330, Hex("FFFCE0"), Hex("F4FCFF", 150), Hex("F4FCFF", 0));
        canvas.Disc(270, 450, 92, Hex("FFFBD0"), Hex("FFE888"));
        canvas.Peak(Peaks.High, 720, 360, 0.75f, Colors("F8FFFF B8E4FC 7CC0F4"), Colors("5C9CEC 4484E0 3C78D8"));
        canvas.Peak(Peaks.Broad, 190, 560, 0.7f, Colors("F0FCFF A8DCFC 74BCF4"), Colors("5494E8 3C7CDC 3870D4"));
        canvas.Peak(Peaks.Broad, 1040, 530, 0.7f, Colors("F0FCFF A8DCFC 74BCF4"), Colors("5494E8 3C7CDC 3870D4"));
        canvas.SnowField("M-60 720Q200 640 480 690Q800 740 1140 660V2200H-60Z", "BCE8FC 8CC8FC 5CA0F4 4484E8 386CD8", Hex("3870E0"));
        // Both strings begin with their own M, so they can be joined into one path and still stay
        // two separate tracks.
        const string toTheRight = "M600 1300C700 1440 940 1430 930 1540C920 1660 640 1570 620 1690C610 1780 760 1800 800 1850",
            toTheLeft = "M330 1280C200 1460 420 1560 330 1650C240 1740 90 1640 130 1560C170 1490 400 1640 420 1850";
        using (var trace = Svg(toTheRight + toTheLeft))
        {
            canvas.ShapeLine(trace, 12, Hex("2C60D0", 130));
            // Narrower than the dark line and 4 lower, it leaves the dark bare along the upper
            // side wherever the track runs sideways, which makes it look cut into the ice.
            using (canvas.At(0, 4)) canvas.ShapeLine(trace, 7, Hex("F0FCFF"));
        }
        using var flat = canvas.At(540, 1010);
        // Lays the rink flat: 486 stays 486 sideways but becomes about 360 in height. It must
        // follow the move to (540, 1010), or that height would shrink as well, to about 747. It
        // ends together with flat.
        canvas.Scale(1, 0.74f);
        canvas.Disc(0, 24, 500, Hex("3C78E0", 170));
        canvas.Disc(0, 0, 486, Hex("E8FCFF"));
        canvas.Disc(0, 8, 460, Colors("7CECDC 34C0D8 2098D0"));
        using var arm = Svg("M0 0V-400M0-130L-70-200M0-130L70-200M0-230L-100-330M0-230L100-330M0-330L-50-380M0-330L50-380");
        // One arm, turned six times by 60 degrees, makes the flake. The turning happens inside the
        // flattened space, so the arms shorten with the rink, and their reach of 400 stays within
        // the inner ice of 460.
        for (var turn = 0; turn < 360; turn += 60)
            using (canvas.At(0, 0, turn)) canvas.ShapeLine(arm, 26, Hex("E0FFFC", 230));
    }

    /// <summary>The artist, and who has watched.</summary>
    static void RinksEdge(SKCanvas canvas)
    {
        var berry = Hex("F0283C");
        foreach (var (way, width) in ((string, int)[])[("M-40-150Q120-60 330 30", 26), ("M90-86Q130 10 210 120", 16), ("M1120-170Q960-50 780 20", 26), ("M960-66Q930 40 1010 150", 16)])
            canvas.SnowyBranch(way, width, Hex("8C5468"), Hex("F4FCFF"));
        (int X, int Y, int Size)[] berries = [(330, 26, 70), (236, -20, 62), (206, 112, 78), (60, -70, 80), (780, 16, 70), (866, -36, 66), (1010, 140, 80), (1050, -110, 80)];
        // The berries come after the branches so that they hang in front of them. A bunch takes
        // its random seed from x + y, so two places with the same sum would get the same scatter.
        foreach (var (x, y, size) in berries) canvas.RowanBerries(x, y, size, berry);

        canvas.SnowField("M-60 1800Q200 1780 420 1850Q600 1900 800 1850Q980 1790 1140 1800V2200H-60Z", "FFFFFF B4DCFF 6CACF8 4484E8", Hex("3870E0"));
        canvas.SnowGlitter(1870, White);
        Firs(canvas, Hex("1C98A0"), Hex("F4FCFF"), (30, 1700, 330), (1056, 1690, 350), (1000, 1800, 210));
        foreach (var (x, y, size, coat) in ((int, int, float, string)[])
            [(84, 1362, 1.6f, "D8A884"), (196, 1372, 1.3f, "FFF4EA"), (1000, 1366, 1.5f, "F4C8A0")])
            using (canvas.At(x, y, scale: size))
            {
                // The shadow is painted inside the rabbit's own scale and before it, so it grows
                // with the rabbit and stays under its feet.
                canvas.Oval(8, 0, 44, 9, Hex("3870E0", 130), blur: 5);
                canvas.SledRabbit(Hex(coat));
            }
        canvas.Oval(744, 1322, 74, 12, Hex("1C5CA8", 130), blur: 6);
        using var skater = canvas.At(740, 1320, scale: 1.2f);
        canvas.Penguin(berry, hasTray: false);
    }

    /// <summary>Evening: the sun has found a cave where it can set in peace.</summary>
    static void IceCave(SKCanvas canvas)
    {
        // Sky, ice and light road meet at this one height; they have to share it, or a strip would
        // show between them.
        const float horizon = 1296;
        // The sky can begin as low as 540, because the smallest opening in the walls reaches no
        // higher than 1060 - 400 * 1.062, about 635. Above that, the walls cover everything.
        canvas.Backcloth(540, horizon, Colors("D85C78 F08060 FFA458 FFC468"));
        canvas.Rays(CavesSun.X, CavesSun.Y, 900, 20, Hex("FFF0B8", 90));
        canvas.Glow(CavesSun.X, CavesSun.Y, 430, Hex("FFD880", 230), Hex("FFC060", 130), Hex("FFC060", 0));
        // The disc reaches below the horizon, and the ice painted later hides that part, which is
        // what makes the sun set.
        canvas.Disc(CavesSun.X, CavesSun.Y, 176, Hex("FFF8B8"), Hex("FFC850"));
        canvas.SmilingFace(CavesSun.X, 1200, 1.1f, Hex("B0503C"), isAsleep: true);
        // The farthest wall, with the smallest opening, has to come first. Each nearer one opens
        // wider and leaves a rim of the last in sight; the other way round, the smallest opening
        // would hide them all.
        foreach (var (i, light) in Colors("94ECFC 60C8F8 3C98F0 2870DC").Index()) IceWall(canvas, i, light);
        Ice(canvas, $"M-60 1400Q120 1380 230 {horizon}H850Q960 1380 1140 1400V2200H-60Z", "FFD080 F89C90 C880C8 6C6CD4 3450B8 1C3494 142874");
        canvas.LightRoad(CavesSun.X, 1900, horizon, 230, Hex("FFF0B8", 50), Hex("FFF0B8", 190), glint: 1.4f);
    }

    /// <summary>What grows here is ice, and whoever is cold comes to the fireside.</summary>
    static void CaveFloor(SKCanvas canvas)
    {
        // Gives the height of the edge for any x: a shallow arch, highest near the middle, with
        // two waves of different length on it. At x = 0 it is 121.6, and at x = 540 about -162.
        static float Ceiling(float x) => -170 + 0.001f * (x - 540) * (x - 540) + 16 * MathF.Sin(x / 70) + 8 * MathF.Sin(x / 31);
        // The 61 points stand 20 apart from x = -60 to 1140, the same x as the two upper corners,
        // so the sides close upright and out of sight.
        using (var ceiling = Polygon([new(-60, -300), .. Enumerable.Range(-3, 61).Select(i => new SKPoint(i * 20, Ceiling(i * 20))), new(1140, -300)]))
        {
            canvas.ShapeLine(ceiling, 30, Hex("123490", 150), blur: 14);
            // Gets the same function as the ceiling, so the icicles follow its edge. They are
            // painted before it, because their flat tops begin 12 higher and have to vanish behind
            // it.
            canvas.Icicles(Ceiling, 72, 270, Colors("4C94EC 8CD8FC E4FFFF"));
            canvas.Shape(ceiling, Colors("143C9C 1C50B8 3C8CE8"));
            canvas.ShapeLine(ceiling, 44, Hex("8CC8F8"));
            // The line below it covers 22 on both sides of the edge. This one, 7 higher and 28
            // wide, covers only 7 on the lower side and leaves a blue strip of 15 as shade under
            // the snow.
            using (canvas.At(0, -7)) canvas.ShapeLine(ceiling, 28, Hex("F0FCFF"));
        }
        foreach (var (x, y, size) in ((int, int, int)[])[(70, 1650, 250), (1020, 1640, 270), (190, 1850, 200), (900, 1850, 210), (30, 1960, 330), (1050, 1970, 330)])
            canvas.Crystals(x, y, size, Hex("3C9CF4"), Hex("6CDCF8"), Hex("F09CC0"), Hex("4878E8"));
        using (canvas.At(250, 1368, scale: 1.3f)) canvas.Penguin(Hex("F04C78"), hasTray: false);
        using var place = canvas.At(830, 1368, scale: 0.9f);
        // Tail and fox share one place and scale, and the tail goes first so that the fox sits in
        // front of it.
        canvas.FoxTail();
        canvas.SittingFox();
    }

    /// <summary>Moonrise: two horns hold it until it is awake.</summary>
    static void MoonCradle(SKCanvas canvas)
    {
        canvas.Backcloth(SceneFrame.Top, 980, Colors("1C1460 40289C 8440B8 D860B0 FF9C90 FFC090"));
        canvas.Stars(new(0, SceneFrame.Top, 1080, 500), 110);
        canvas.Glow(540, 460, 600, Hex("FFD8A0", 230), Hex("FF98A0", 120), Hex("FF98A0", 0));
        MoonOnHorns(canvas);
        // After their shift the horns reach down to 980, 20 below this edge, so the ice has to
        // come later to cut them off in a straight shore.
        Ice(canvas, "M-60 960H1140V2200H-60Z", "F498A8 B064C0 6444B4 3C2C98 241C70");
        // The same painter again, this time with a height of 0.62, so moon and horns need to be
        // changed in one place only.
        canvas.Reflection(962, 210, MoonOnHorns, height: 0.62f);
        canvas.Glow(541, 1270, 420, Hex("FFC490", 150), Hex("FF98A0", 70), Hex("FF98A0", 0));
    }

    static void DeersShore(SKCanvas canvas)
    {
        foreach (var (x, foot, width) in ((int, int, int)[])[(90, 100, 420), (990, 60, -460)]) canvas.Billow(x, foot, width, Hex("E098E0"), Hex("5838A8"));
        canvas.SnowField("M-60 1340Q120 1330 250 1356Q340 1378 250 1412Q120 1470-60 1480Z", "F8C8E8 A880E0 8468CC", Hex("3C2C98"));
        canvas.SnowField("M-60 1600Q100 1560 200 1700Q330 1850 560 1830C760 1812 880 1850 960 1770Q1040 1680 1140 1640V2200H-60Z", "F8C8E8 A880E0 6450C0 382C90");
        canvas.SnowGlitter(1860, Hex("FFDCF0"));
        Firs(canvas, Hex("5C48B0"), Hex("F4C4E8"), (50, 1760, 520), (170, 1850, 330), (1050, 1740, 300), (20, 1960, 400), (1010, 1850, 210), (1070, 1990, 330));
        foreach (var (x, y) in ((int, int)[])[(270, 1800), (380, 1852), (500, 1872), (620, 1862)])
        {
            // The half-clear glow goes behind its lantern; painted afterwards, it would veil the
            // lamp.
            canvas.Glow(x, y - 12, 70, Hex("FFC080", 190), Hex("FF9C80", 0));
            canvas.FoxWoodsLantern(x, y, 50, isLit: true);
        }
        using var deer = canvas.At(150, 1370, scale: 0.9f);
        canvas.Deer(Hex("FF6C8C"));
    }

    /// <summary>His face is low enough to look out below the tiles.</summary>
    static void Bear(SKCanvas canvas)
    {
        // With this shift the body ends at 1408 and the head at 1428, both below the ice edge at
        // 1405. The ice must therefore be painted after him, and raising him by more than a few
        // units would bare the lower edge of the body.
        using var lower = canvas.At(0, 318);
        SKColor navy = Hex("1C2C70"), lilac = Hex("8C9CE8");
        canvas.Outline("M260 1090C200 760 380 560 620 520C880 500 1060 760 1110 1090Z", Colors("A8F0DC 5CA8D0 3C70B8 2C509C"));
        foreach (var x in (int[])[262, 738])
        {
            canvas.Disc(x, 664, 96, Colors("E4FFF4 8CD8DC 5C9CD4"));
            canvas.Disc(x, 676, 54, lilac, Hex("5C70C8"));
        }
        using var head = Svg("M150 900C130 700 290 596 500 596C710 596 870 700 850 900C830 1050 690 1110 500 1110C310 1110 170 1050 150 900Z");
        canvas.ShapeLine(head, 30, Hex("1C4C90", 130), blur: 14);
        canvas.Shape(head, Colors("D8FFF0 9CE0E0 74B4DC 5C8CCC"));
        // The clip takes away the outer half of the line, so a soft light of about 17 is left
        // along the inside of the head.
        using (canvas.Inside(head)) canvas.ShapeLine(head, 34, Hex("F0FFF4", 170), blur: 12);
        canvas.Oval(500, 990, 156, 96, Hex("D4F8F4"), blur: 8);
        foreach (var side in (int[])[-1, 1])
        {
            // The face is built outward from x = 500, so both halves match. For side = -1 the eye
            // runs from 396 to 268, and its middle hangs lower than its ends, which closes it in
            // sleep.
            canvas.Curve($"M{500 + side * 104} 852Q{500 + side * 168} 912 {500 + side * 232} 848", 20, navy);
            canvas.Oval(500 + side * 250, 944, 54, 34, Hex("F09CC8", 130), blur: 14);
            canvas.Curve($"M500 996Q{500 + side * 40} 1044 {500 + side * 84} 1006", 14, navy);
        }
        canvas.Oval(500, 940, 62, 42, navy);
        canvas.Oval(484, 924, 24, 11, Hex("8CB4E8"), blur: 3);
    }

    /// <summary>Whoever sleeps in it has left the light on.</summary>
    static void Tent(SKCanvas canvas, float x, float y, float size)
    {
        using var place = canvas.At(x, y, scale: size);
        canvas.Glow(0, -30, 300, Hex("FFC060", 170), Hex("FF9850", 60), Hex("FF9850", 0));
        canvas.Outline("M-70 2L56 2L110 70Q0 100-150 66Z", Hex("FFE08C", 190), Hex("FFC070", 0));
        // The shaded side goes first, then the front, then the bright doorway on the front; the
        // light seams come last, because the surfaces would cover half of their width.
        canvas.Outline("M-10-112L92-98L146-10L52 4Z", Hex("FF9C48"), Hex("D0503C"), Hex("A83C5C"));
        canvas.Outline("M-92 4L-10-112L52 4Z", Hex("FFB04C"), Hex("F07038"));
        canvas.Outline("M-50 4L-10-100L18 4Z", Hex("FFFCE0"), Hex("FFE080"));
        canvas.Curve("M-92 4L-10-112L52 4M-10-112L92-98", 6, Hex("FFE0A0"));
        canvas.FoxWoodsLantern(-128, 12, 44, isLit: true);
    }

    static void Crocus(SKCanvas canvas, float x, float y, float size, float turn, SKColor petal)
    {
        // The flower is drawn as if it were 100 in size, with (0, 0) where it leaves the ground. A
        // size of 62 scales it by 0.62, and the turn tilts it around its foot.
        using var place = canvas.At(x, y, turn, size / 100);
        canvas.Oval(4, 2, 26, 8, Hex("6840B0", 120), blur: 4);
        // The division is between whole numbers, and the three leans divide by 4 without a rest:
        // -40 gives -10, 36 gives 9, -20 gives -5.
        foreach (var lean in (int[])[-40, 36, -20]) canvas.Curve($"M0 0Q{lean / 4} -24 {lean} -40", 6, Hex(lean > 0 ? "2C8C98" : "44BC84"));
        canvas.Straight(0, 0, 0, -30, 11, petal.Lighter(0.6f));
        using var leaf = Svg("M0 4C-30-16-26-52 0-74C26-52 30-16 0 4Z");
        // One petal shape serves five times, turned around (0, -24). The inner pair lies behind
        // and is darker, and the outer pair covers its lower part.
        foreach (var (lean, tone) in ((int, SKColor)[])[(-22, petal.Mix(Shadow, 0.3f)), (22, petal.Mix(Shadow, 0.3f)), (-38, petal), (38, petal.Mix(Shadow, 0.12f))])
            using (canvas.At(0, -24, lean)) canvas.Shape(leaf, tone.Lighter(0.3f), tone);
        // These stand between the back petals and the front one. Its point reaches about -86, just
        // as high as they do, but is so narrow there that their tips show beside it.
        foreach (var lean in (int[])[-8, 0, 8]) canvas.Straight(0, -40, lean, -86, 5, Hex("FF8C2C"));
        using (canvas.At(0, -24, scale: 0.84f)) canvas.Shape(leaf, petal.Lighter(0.5f), petal);
    }

    /// <summary>They stand one before the other, each open farther than the last, and all of them see the sun.</summary>
    static void IceWall(SKCanvas canvas, int nearness, SKColor light)
    {
        // Nearness 0 to 3 gives openings of 1, 1.3, 1.6 and 1.9. The waves below change that by at
        // most 6.2 percent, so neighbours do not cross: the first reaches at most 1.062, the
        // second at least 1.219.
        var size = 1 + nearness * 0.3f;
        using var opening = Polygon([.. Enumerable.Range(0, 90).Select(i => i * 4f).Select(turn =>
        {
            // Dividing by 57.3 turns degrees into radians. The edge swings 3 and 11 times in a
            // full turn, and only whole numbers let the end meet the beginning without a step.
            // Nearness shifts the waves, so the walls do not repeat one another.
            var wave = 1 + 0.04f * MathF.Sin(turn / 57.3f * 3 + nearness * 2.3f) + 0.022f * MathF.Sin(turn / 57.3f * 11 + nearness);
            var spot = OnCircle(0, 0, size * wave, turn);
            return new SKPoint(CavesSun.X + spot.X * 350, 1060 + spot.Y * 400);
        })]);
        // Takes the clip back at the end of the method. If it stayed, the ice and the light road
        // that IceCave paints afterwards would be missing inside the opening.
        using var restore = new SKAutoCanvasRestore(canvas);
        // Difference keeps everything except the opening, so the full-size painting below becomes
        // a wall with a hole, and the sun behind it stays untouched.
        canvas.ClipPath(opening, SKClipOperation.Difference, antialias: true);
        var (lit, ice, deep) = (Hex("FFF4D0"), light, light.Mix(Hex("1C3CA0"), 0.42f));
        canvas.Backcloth(SceneFrame.Top, SceneFrame.Bottom, [deep]);
        // Ends in the colour of the flat wall, so no edge shows where the glow stops. It grows
        // with the opening, which keeps the light at the rim alike from wall to wall.
        canvas.Glow(CavesSun.X, 1080, size * 560, lit, lit, lit, ice, deep);
    }

    static void MoonOnHorns(SKCanvas canvas)
    {
        // Moon and horns move up together, so the moon keeps its place between the tips. The horns
        // are painted after it and cover whatever reaches below the hollow.
        using var higher = canvas.At(0, -50);
        canvas.Disc(541, 506, 208, Hex("FFECB4"), Hex("FFB080"));
        foreach (var (x, y, half) in ((int, int, int)[])[(470, 430, 46), (600, 400, 30), (630, 520, 54), (480, 570, 34)])
            canvas.Oval(x, y, half, half * 0.9f, Hex("F09068", 110), blur: 6);
        using var horns = Svg(
            "M-60 1030V760C40 700 130 600 190 470C230 380 270 290 330 216C318 330 312 420 334 520C366 670 450 748 545 750" +
            "C640 748 721 670 748 520C766 420 758 320 742 236C810 310 850 400 890 490C950 610 1040 700 1140 750V1030Z");
        canvas.Shape(horns, Colors("D8B4FF 9478E8 6450C4 4C38A4"));
        using (canvas.Inside(horns))
        {
            // The shaded flanks are drawn roughly, out beyond the silhouette, and only the clip
            // gives them the edge of the horns.
            canvas.Outline("M330 216C290 420 250 640 40 1040H-60V700L200 420Z", Hex("7C68DC"), Hex("3C2C94"));
            canvas.Outline("M742 236C800 440 840 660 1010 1040H1140V700L880 420Z", Hex("7C68DC"), Hex("3C2C94"));
            foreach (var ridge in (string[])["M380 660L190 1040H400Z", "M530 750L450 1040H650Z", "M706 650L740 1040H930Z"]) canvas.Outline(ridge, Hex("FFC0B8", 150), Hex("B070D0", 30));
            canvas.ShapeLine(horns, 80, Hex("FFB898", 150), blur: 24);
            canvas.ShapeLine(horns, 24, Hex("FFE8D8", 220), blur: 6);
        }
    }

    /// <summary>Still and deep, with a bright edge.</summary>
    static void Ice(SKCanvas canvas, string outline, string colors)
    {
        using var ice = Svg(outline);
        canvas.Shape(ice, Colors(colors));
        using var inside = canvas.Inside(ice);
        // The clip leaves 8 of the 16 inside the ice. Outlines should run from -60 to 1140, as
        // those of the callers do, so that the bright line at their sides stays out of the
        // picture.
        canvas.ShapeLine(ice, 16, White.WithAlpha(150), blur: 5);
    }

    static void Firs(SKCanvas canvas, SKColor needles, SKColor snow, params (int X, int Foot, int Height)[] firs)
    {
        // Later trees cover earlier ones, so on either side of a scene the list has to go from the
        // far trees to the near ones. An empty list paints nothing.
        foreach (var (x, foot, height) in firs) canvas.Fir(x, foot, height, needles, snow);
    }

    /// <summary>Berries on red stalks that meet at (x, y), each with a cap of snow.</summary>
    static void RowanBerries(this SKCanvas canvas, float x, float y, float size, SKColor berry)
    {
        // The seed comes from the place, so a bunch looks the same whenever it is painted there,
        // but moving it also scatters its berries anew.
        var chance = new Random((int)(x + y));
        using var place = canvas.At(x, y, scale: size / 100);
        foreach (var side in (int[])[-1, 0, 1]) canvas.Curve($"M0-12Q{side * 10} 20 {side * 46} 50", 5, berry.Mix(Shadow, 0.5f));
        foreach (var (row, count) in ((int, int)[])[(0, 4), (1, 5), (2, 6), (3, 5), (4, 3)])
            for (var i = 0; i < count; i++)
            {
                // Centres the row on the stalks: four berries stand at -39, -13, 13 and 39 before
                // the scatter of up to 5. The 2f matters, since whole-number division would push
                // rows with an even count to the right.
                float berryX = (i - (count - 1) / 2f) * 26 + chance.Between(-5, 5), berryY = 44 + row * 18 + chance.Between(-5, 5);
                canvas.Ball(berryX, berryY, 16, berry.Lighter(0.2f), berry.Mix(Shadow, 0.45f));
                canvas.Disc(berryX - 5, berryY - 6, 3.4f, White.WithAlpha(220));
            }
        // Comes last, so that the snow lies on the berries and hides where the stalks run into
        // them.
        canvas.SnowHeap(0, 50, 128, 42);
    }

    /// <summary>They hang from an edge that is given by x, long ones beside short ones.</summary>
    static void Icicles(this SKCanvas canvas, Func<float, float> edge, float width, float length, SKColor[] ice)
    {
        var chance = new Random((int)(width + length));
        // Starts and ends 10 outside the picture. With a width of 72 the steps are 36 to 65, so
        // some icicles touch and others leave a gap. The width has to be above zero, or x would
        // never reach the end.
        for (var x = -10f; x < 1090; x += width * chance.Between(0.5f, 0.9f))
        {
            // The edge is asked once, at the middle of the icicle, and its top lies 12 above that.
            // A length of 270 gives icicles from 54 to 270 long.
            var (half, tall, y) = (width * chance.Between(0.3f, 0.6f), length * chance.Between(0.2f, 1), edge(x) - 12);
            canvas.Outline($"M{x - half} {y}H{x + half}Q{x + half * 0.5f} {y + tall * 0.3f} {x} {y + tall}Q{x - half * 0.5f} {y + tall * 0.3f} {x - half} {y}Z", ice);
            // The gleam keeps to the left half and ends at 55 percent of the length, before the
            // icicle becomes too thin to hold it.
            canvas.Straight(x - half * 0.35f, y + tall * 0.06f, x - half * 0.1f, y + tall * 0.55f, half * 0.22f, White.WithAlpha(170));
        }
    }
}

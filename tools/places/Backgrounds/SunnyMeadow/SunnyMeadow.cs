/*
 * Paints five meadow scenes and lists them in All as pairs of methods. The first method of a pair
 * fills the sky with Backcloth and builds the land; the second paints plants and animals and lays
 * no sky of its own. Within a method the order of calls is the depth: what comes later covers what
 * came before, so a moved line can hide a flower or uncover a root. Helpers further down are
 * shared between scenes: CloudSheep by both halves of the flock, DandelionSeed by both halves of
 * the night, Sunshine by Quilt and RibbonBrook. They keep nothing from one call to the next.
 */
using Velmora.Game.Merge;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>One meadow from sunrise to moonlight; at every hour it plays at being something else.</summary>
static class SunnyMeadow
{
    /// <summary>
    /// The entries hand over methods, not pictures. Static fields are set in the order of the text,
    /// so Leaf and Daisy are still unset while this array is built; a scene that ran at that moment
    /// would find Leaf transparent and Daisy null.
    /// </summary>
    public static readonly Background[] All =
    [
        new(Quilt, PoppiesAndRabbit),
        new(Flock, SheepInClover),
        new(SunflowerSun, SunflowersAndBee),
        new(RibbonBrook, WillowsAndDucks),
        new(DandelionMoon, DandelionsAndFox),
    ];

    static readonly SKColor Leaf = Hex("5CBF62");
    static readonly SKColor[] Daisy = Colors("FFFFFF FFE8F0 FFFFFF FFC4DA");

    /// <summary>The fields are a quilt, and the morning turns it back: the sun gets up.</summary>
    static void Quilt(SKCanvas canvas)
    {
        // Rays, glow, disc, trees, shadow and Sunshine all measure from this point, so moving the
        // sun here moves its light with it.
        SKPoint sun = new(540, 560);
        canvas.Backcloth(SceneFrame.Top, 720, Colors("2F7DF0 3890F6 4CACFA 70C8F8 9CD8E4 FFCC84"));
        canvas.Rays(sun.X, sun.Y, 1300, 18, Hex("FFFBE0", 120));
        foreach (var (x, foot, width) in new[] { (100, 640, 520), (1000, 650, -560), (800, 330, 300), (230, 250, -260) })
            canvas.Billow(x, foot, width, Hex("FFF3D8"), Hex("9CC0F0"));
        canvas.Glow(sun.X, sun.Y, 470, Hex("FFE27A", 240), Hex("FFD060", 120), Hex("FFC850", 0));
        canvas.Disc(sun.X, sun.Y, 176, Colors("FFF8C0 FFDD5E FFB83C"));
        canvas.Hill(new(676, 24, 0.4f), Hex("B8E8D0"), Hex("8CD6B0"), edge: 5);
        // Has to follow the disc: in the middle the quilt's far edge lies at 722 - 91 = 631, while
        // the disc reaches down to 560 + 176 = 736, so the cloth hides the sun's lowest part.
        Patches(canvas);
        canvas.TreesInLight(sun, Leaf, Hex("1F6A70"), (196, 806, 100), (262, 822, 74), (836, 800, 112), (902, 816, 78), (130, 1010, 130), (960, 1060, 150));
        canvas.LongShadow(sun, 740, 846, 50, 150, Hex("1F6A70"));
        canvas.Cottage(740, 850, 130, Hex("F0705C"), isLivedIn: true);
        // Soft light changes what is already on the canvas, so this comes last; a tree painted
        // after it would keep its plain colour.
        Sunshine(canvas, sun, 640);
    }

    /// <summary>
    /// Goes from far to near: the grass banks start with 1570, 1790 and 2010, and each later one is
    /// painted over the flowers of the one before. A flower belongs after the bank it grows on and
    /// before the next, which can hide its foot.
    /// </summary>
    static void PoppiesAndRabbit(SKCanvas canvas)
    {
        using (canvas.At(0, 70)) canvas.BlossomingBough();
        using (canvas.At(262, 136, scale: 1.1f)) canvas.CheerfulBird(Hex("4C94F0"));
        using (canvas.Mirrored())
        using (canvas.At(0, -50)) canvas.BlossomingBough();
        canvas.DaisyRabbit(230, 1370, 226);
        canvas.GrassBank(1570, 230, 120, Hex("A8E868"), Hex("3CA868"));
        Poppies(canvas, (1030, 1450, 44, 4), (60, 1500, 47, 4));
        SmallFlowers(canvas, Hex("FFE04C"), (280, 1600, 13, 9), (860, 1640, 15, 7));
        SmallFlowers(canvas, Hex("8C84FF"), (700, 1590, 14, 8), (470, 1640, 14, 6));
        canvas.Daisies(Daisy, (40, 1410, 40, 4), (1000, 1550, 42, 5));
        canvas.GrassBank(1790, 150, 140, Hex("88D860"), Hex("2C9068"));
        SmallFlowers(canvas, Hex("FFE04C"), (560, 1820, 17, 8), (860, 1880, 19, 8));
        SmallFlowers(canvas, Hex("8C84FF"), (240, 1850, 18, 7));
        Poppies(canvas, (690, 1850, 50, 4), (40, 1860, 54, 3));
        canvas.Daisies(Daisy, (968, 1775, 46, 5), (150, 1800, 44, 3), (520, 1868, 36, 3));
        canvas.GrassBank(2010, 90, 150, Hex("6CC860"), Hex("237C6A"));
        canvas.Daisies(Daisy, (240, 2060, 60, 5), (820, 2070, 66, 4));
    }

    /// <summary>At noon the flock climbs the round hill, and goes on as clouds.</summary>
    static void Flock(SKCanvas canvas)
    {
        canvas.Backcloth(SceneFrame.Top, 900, Colors("1450D4 2580F0 58B8FA A8E4FA D8F6EE"));
        canvas.Rays(980, -160, 1500, 20, White.WithAlpha(70));
        canvas.Glow(980, -160, 330, Hex("FFFBD0"), Hex("FFF0A0", 220), Hex("8CD8FF", 110), Hex("58B8FA", 0));
        canvas.Disc(980, -160, 92, Colors("FFFDE8 FFE98C"));
        foreach (var (x, y, width) in new[] { (716, 520, 150), (560, 420, 210), (330, 330, 280) }) CloudSheep(canvas, x, y, width);
        canvas.Hill(new(820, 40, 1.4f), Hex("8CD8D0"), Hex("5CBCB0"), edge: 5);
        using var hill = Svg("M-60 1240C60 800 420 600 760 620C980 636 1100 760 1160 900V2240H-60Z");
        canvas.Shape(hill, Colors("C4F07C 7CD66A 38B068 1F8C6C 1B7A70"));
        canvas.ShapeLine(hill, 12, Hex("F4FFB4", 190), blur: 4);
        using (canvas.Inside(hill))
        {
            // The rings begin and end outside the picture, and the clip gives them the hill's
            // edge. Their lines widen from 30 to 78, so the stripes seem nearer further down.
            for (var i = 0; i < 9; i++) // mown round and round
                using (var ring = Svg($"M-80 {1330 + i * 130}C100 {860 + i * 118} 460 {680 + i * 104} 790 {690 + i * 100}S1100 {830 + i * 100} 1180 {980 + i * 104}"))
                    canvas.ShapeLine(ring, 30 + i * 6, i % 2 == 0 ? Hex("E4FF8C", 60) : Hex("14806C", 50), blur: 7);
            // The function makes the lane broader the lower it lies, so that it seems to come
            // nearer: 10 at y = 600, and 10 + 1000 * 0.055 = 65 at y = 1600.
            using var way = LaneArt.Edges(
                "M780 616C800 700 420 700 380 800C350 900 900 860 900 1010C890 1170 240 1100 190 1290C160 1440 620 1420 700 1600", 0.42f, y => 10 + (y - 600) * 0.055f).Strip();
            canvas.ShapeLine(way, 12, Hex("1E8A5C", 120), blur: 6);
            canvas.Shape(way, Colors("FFF3B4 F6DC94 E8C488"));
        }
        canvas.TreesInLight(new(1100, 200), Leaf, Hex("12606C"), (180, 1010, 150), (110, 1050, 200), (1010, 830, 130), (950, 780, 90), (930, 1260, 190), (1030, 1310, 250));
        foreach (var (x, y, size) in new[] { (772, 640, 0.36f), (560, 716, 0.44f), (394, 800, 0.56f), (680, 886, 0.66f), (890, 1010, 0.82f), (500, 1146, 0.96f) })
            using (canvas.At(x, y, scale: size)) canvas.WoollySheep();
        canvas.Falloff(new(860, 500), 1700, "FFFFFF FFFFFF C4DCEC 7CA8D0");
    }

    static void SheepInClover(SKCanvas canvas)
    {
        CloudSheep(canvas, 190, 200, 470);
        CloudSheep(canvas, 880, 190, 320);
        using (canvas.At(200, 1366, scale: 1.6f)) canvas.WoollySheep();
        using (canvas.At(400, 1370, scale: 0.8f)) canvas.WoollySheep();
        canvas.GrassBank(1570, 190, 110, Hex("B4EC6C"), Hex("2FA068"));
        Clover(canvas, (60, 1440, 30, 6), (1020, 1420, 32, 6));
        canvas.GrassBank(1780, 110, 130, Hex("84D85C"), Hex("1F8468"));
        Clover(canvas, (500, 1850, 31, 5), (1020, 1790, 42, 5));
        Clover(canvas, (150, 1814, 42, 7));
        canvas.GrassBank(2040, 50, 140, Hex("60C05C"), Hex("1A6E68"));
        Clover(canvas, (250, 2100, 40, 5), (850, 2090, 44, 6));
    }

    /// <summary>In the afternoon the sun itself is the largest sunflower of all.</summary>
    static void SunflowerSun(SKCanvas canvas)
    {
        SKPoint sun = new(540, 690);
        canvas.Backcloth(SceneFrame.Top, 800, Colors("0F7FA8 2CA8B4 8CD4A8 FFE48C FFC04C"));
        canvas.Rays(sun.X, sun.Y, 1400, 17, Hex("FFF8C0", 90));
        canvas.Glow(sun.X, sun.Y, 640, Hex("FFF3A0", 230), Hex("FFD860", 130), Hex("FFD060", 0));
        // The petal points up from the origin, with its root at -30 and its tip at -114. At puts
        // the origin on the sun, so a scale of 5 makes the petal reach from 150 to 570 around the
        // centre.
        using var petal = Svg("M-8-30C-28-56-15-92 0-114C15-92 28-56 8-30Z");
        // The back ring comes first, its petals longer and half a step further round, so they show
        // in the gaps of the front one. A step is 360 / 17, about 21.2 degrees; the 0.5f also
        // makes offset a float, and with whole numbers the division would cut that to 21.
        foreach (var (offset, length, colors) in new[] { (0.5f, 5f, "FFB43A F88A2C D8602C"), (0, 4.5f, "FFF08C FFD040 F0902A") })
            for (var i = 0; i < 17; i++)
                using (canvas.At(sun.X, sun.Y, (i + offset) * 360 / 17, length)) Petal(canvas, petal, Colors(colors));
        // Covers the lower petals from 790 down. The heart comes afterwards and reaches to 690 +
        // 206 = 896, so it stays whole in front of the land.
        PetalFields(canvas, sun);
        canvas.Glow(sun.X, sun.Y, 206, Colors("FFE98A FFC03E E07C30 A84C34"));
        // The square root gives the seeds equal shares of the area, and 137.5 degrees, the golden
        // angle, keeps them from lining up in spokes. The last, i = 189, lies 13.8 * 13.75 = 190
        // from the centre, inside the heart's 206. Starting at 1 leaves the very middle free.
        for (var i = 1; i < 190; i++)
        {
            var seed = OnCircle(sun.X, sun.Y, 13.8f * MathF.Sqrt(i), i * 137.5f);
            canvas.Disc(seed.X, seed.Y, 6, Hex("FFF3B4", 150));
        }
        canvas.Falloff(new(540, 640), 1500, "FFFFFF FFF4D8 E0B89C 6C8C9C");

        static void Petal(SKCanvas canvas, SKPath petal, SKColor[] colors)
        {
            canvas.ShapeLine(petal, 3, Hex("A8482C", 110), blur: 2);
            canvas.Shape(petal, colors);
            foreach (var vein in new[] { -9, 0, 9 }) canvas.Straight(vein * 0.4f, -40, vein, -86, 1.3f, Hex("FFF6B0", 110));
        }
    }

    static void SunflowersAndBee(SKCanvas canvas)
    {
        // A stalk's path has to end near its flower's centre: the first ends at (140, 120) for a
        // head at (146, 118). The head is painted second and hides the join, so text and numbers
        // change together.
        foreach (var (way, x, y, radius, turn) in new[] { ("M-30 2200C30 1500-20 500 140 120", 146, 118, 126, 24), ("M1110 2200C1040 1400 1090 600 1050-60", 1034, -80, 200, -30) })
        {
            using (var stalk = Svg(way)) canvas.Rod(stalk, 26, Hex("6CB04A"));
            canvas.SunflowerHead(x, y, radius, turn);
        }
        foreach (var (x, y, turn, size) in new[] { (26, 420, 60, 190), (18, 1050, 70, 220), (1064, 330, -66, 200), (1060, 900, -60, 230), (10, 1400, 48, 260), (1070, 1370, -50, 260) })
            canvas.JungleLeaf(x, y, size, turn, turn > 0 ? 0.4f : -0.4f, Hex("5CAC4C"), new(0.36f, 0.04f, 5));
        canvas.GrassBank(1640, 160, 130, Hex("C8E860"), Hex("3C9C60"));
        foreach (var (x, y, height) in new[] { (150, 1960, 440), (950, 1950, 480), (300, 2000, 330), (800, 2010, 300) }) canvas.Sunflower(x, y, height);
        canvas.GrassBank(1870, 90, 140, Hex("A0D854"), Hex("2A8060"));
        canvas.Daisies(Daisy, (230, 2090, 46, 5), (860, 2096, 50, 4), (560, 2130, 40, 3));
        using (canvas.At(800, 1290, -8, 0.9f)) canvas.BusyBee();
    }

    /// <summary>At sunset the brook ties itself into a bow.</summary>
    static void RibbonBrook(SKCanvas canvas)
    {
        SKPoint sun = new(760, 600);
        canvas.Backcloth(SceneFrame.Top, 780, Colors("4A3CB4 8A54CC E07CC4 FFA4A4 FFD898"));
        canvas.Rays(sun.X, sun.Y, 1300, 16, Hex("FFF0C8", 70));
        foreach (var (x, foot, width) in new[] { (180, 480, 440), (960, 330, -420), (470, 620, 300) }) canvas.Billow(x, foot, width, Hex("FFE0D0"), Hex("C878C8"));
        canvas.Glow(sun.X, sun.Y, 420, Hex("FFF0B0"), Hex("FFD090", 130), Hex("FFB890", 0));
        canvas.Disc(sun.X, sun.Y, 116, Colors("FFFCE0 FFE08C"));
        canvas.Hill(new(650, 40, 2.4f), Hex("D888C0"), Hex("A878C8"), edge: 5);
        canvas.Hill(new(730, 24, 0.9f), Hex("D8C888"), Hex("5CA088"), edge: 6);
        // Starts fully transparent at 760, so the meadow grows out of the hills without an edge.
        canvas.Box(new(0, 760, 1080, SceneFrame.Bottom), 0, Hex("C8E078", 0), Hex("98D47C", 220), Hex("5CB884"), Hex("3C949C"));
        canvas.CropField("M-40 1130Q90 1090 250 1130Q170 1250 190 1400Q150 1560-40 1640Z", new(420, 640), Hex("C0E87C"), Hex("84CC7C"));
        canvas.CropField("M1120 1120Q960 1080 830 1130Q900 1260 880 1400Q900 1560 1120 1640Z", new(700, 640), Hex("F4E08C"), Hex("C8DC84"));
        // Four bands leave the knot at (540, 1190): two tails that run to the bottom, then two
        // loops, painted later and so lying over them. Between the heights top and bottom a band
        // widens from far to near.
        foreach (var (way, top, bottom, far, near, colors) in new[]
        {
            ("M540 1190C500 1290 260 1300 270 1460C280 1640 60 1740 60 2240", 1190, 2200, 30, 150, "FFB0B4 F088C4 A070DC 6C64D0 5058BC"),
            ("M540 1190C590 1290 830 1300 800 1460C770 1640 1000 1750 960 2240", 1190, 2200, 30, 150, "FFB0B4 F088C4 A070DC 6C64D0 5058BC"),
            ("M540 1190C430 980 70 940 70 1110C70 1290 420 1270 540 1190", 900, 1260, 34, 50, "FFE0B0 FFB0B8 EC88CC"),
            ("M540 1190C650 970 1010 930 1010 1100C1010 1280 660 1270 540 1190", 900, 1260, 34, 50, "FFE0B0 FFB0B8 EC88CC"),
        })
        {
            // In a tail, y = 1695 is half of the way from top to bottom and gives 90; at 2240,
            // past bottom, the clamp holds 150. A share of 0.4 turns the same band into the narrow
            // shine along its middle.
            SKPath Strip(float share) => LaneArt.Edges(way, 0.5f, y => share * float.Lerp(far, near, Math.Clamp((y - top) / (bottom - top), 0, 1))).Strip();
            using SKPath water = Strip(1), shine = Strip(0.4f);
            canvas.ShapeLine(water, 22, Hex("2C5C78", 130), blur: 8);
            canvas.ShapeLine(water, 9, Hex("FFE9B8"));
            canvas.Shape(water, Colors(colors));
            canvas.ShapeLine(shine, 5, Hex("FFF3DC", 150), blur: 2);
        }
        // Painted over the tails, so that they run into it and their ends at 2240 are out of
        // sight.
        using (var pond = Svg("M-60 1800Q200 1700 540 1730T1140 1790V2240H-60Z"))
        {
            canvas.ShapeLine(pond, 24, Hex("2C5C78", 130), blur: 8);
            canvas.ShapeLine(pond, 10, Hex("FFE9B8"));
            canvas.Shape(pond, Colors("E084CC 9C74DC 5C68CC"));
        }
        canvas.Oval(540, 1196, 104, 60, Hex("2C5C78", 130), blur: 8);
        canvas.Oval(540, 1188, 92, 54, Hex("FFE9B8"));
        canvas.Oval(540, 1188, 84, 47, Hex("FF9CBC"));
        canvas.Oval(520, 1176, 46, 20, Hex("FFE6D0"), blur: 6);
        canvas.TreesInLight(sun, Hex("B4E47C"), Hex("2C5C78"), (250, 950, 104), (316, 960, 74), (800, 940, 110), (866, 956, 76));
        foreach (var (x, y, half) in new[] { (500, 1490, 130), (590, 1620, 170) })
            canvas.Oval(x, y, half, half * 0.2f, Hex("F0F090", 130), blur: 18);
        foreach (var (x, y) in new[] { (430, 1470), (560, 1580), (450, 1660) }) canvas.Drift(new(x, y, x + 190, y + 60), 9, Colors("FFB4D0 FFE08C FFFFFF"));
        Sunshine(canvas, sun, 700);
        canvas.Falloff(new(700, 700), 1700, "FFFFFF FFFAF4 E8D0EC B0A4DC");
    }

    static void WillowsAndDucks(SKCanvas canvas)
    {
        // Twigs come in pairs, even ones from the left edge and odd ones from the right. i / 2 is
        // a whole number, so both twigs of a pair share a step of 30, up to 360. Tips rise from
        // about 330 at the edge to about 6 at 360, give or take 70, which leaves the view open
        // between the two curtains.
        for (var i = 0; i < 26; i++)
        {
            var aside = i / 2 * 30 + 14 * MathF.Sin(i * 2.1f);
            canvas.WillowTwig(i % 2 == 0 ? aside : 1080 - aside, 330 - aside * 0.9f + 70 * MathF.Sin(i * 1.7f), 10 * MathF.Sin(i));
        }
        for (var i = 0; i < 16; i++) canvas.Oval(540 + 380 * MathF.Sin(i * 2.4f), 1800 + i * 22, 60 + i * 5, 4, Hex("FFDCE0", 130), blur: 1.5f);
        using (canvas.At(430, 1900, scale: 1.1f)) canvas.PaddlingDuck(Hex("FFF0E4"));
        foreach (var (x, y) in new[] { (530, 1904), (600, 1898), (664, 1906) })
            using (canvas.At(x, y, scale: 0.7f)) canvas.PaddlingDuck(Hex("FFD870"));
        BirdOnRibbon(canvas, 190, 176);
        foreach (var (x, y, turn, size) in new[] { (540, 1314, -8, 0.8f), (170, 1322, 20, 0.56f) }) // a bow flies, too
            using (canvas.At(x, y, turn, size)) canvas.ButterflyWings();
        canvas.GrassBank(2080, 560, 140, Hex("D8DC68"), Hex("3C8C7C"));
        canvas.Daisies(Daisy, (30, 1640, 44, 6), (1060, 1620, 48, 5), (90, 1890, 60, 4), (1000, 1900, 56, 5));
    }

    /// <summary>Somebody has hung a ribbon into the willow, for whoever likes to swing.</summary>
    static void BirdOnRibbon(SKCanvas canvas, float x, float y)
    {
        using var place = canvas.At(x, y);
        using var ribbon = Svg("M-62-440Q-70-160-56-60Q-40 6 0 6T56-60Q70-160 62-440");
        canvas.ShapeLine(ribbon, 24, Hex("A0488C"));
        canvas.ShapeLine(ribbon, 19, Hex("FF9CC0"));
        canvas.ShapeLine(ribbon, 5, Hex("FFE4E8", 210));
        using (canvas.At(0, -2, scale: 1.2f)) canvas.CheerfulBird(Hex("FFB83C"));
    }

    /// <summary>The moon is a dandelion, and the night blows its seeds among the stars.</summary>
    static void DandelionMoon(SKCanvas canvas)
    {
        SKPoint moon = new(540, 560);
        canvas.Backcloth(SceneFrame.Top, 1100, Colors("1A2070 20409C 2C68B4 48A0BC 84D0C0"));
        canvas.Stars(new(0, SceneFrame.Top, 1080, 760), 90);
        canvas.Glow(moon.X, moon.Y, 620, Hex("E8FFE0", 170), Hex("A8E8E0", 70), Hex("A8E8E0", 0));
        canvas.Hill(new(930, 50, 3.1f), Hex("5CB4B0"), Hex("2C7CA0"), edge: 5);
        // Has to come before the clock, which covers its upper end at (548, 600), and before the
        // nearer hill, which can hide its foot.
        using (var stem = Svg("M548 600Q610 860 520 1080")) canvas.Rod(stem, 22, Hex("7CC8A0"));
        canvas.DandelionClock(moon.X, moon.Y, 290, 170, Hex("FFFDE0"));
        foreach (var (x, y, size, turn) in new[] { (860, 470, 70, 30), (950, 330, 90, 44), (800, 290, 60, 20), (250, 250, 56, -20), (1000, 640, 60, 50) })
            canvas.DandelionSeed(x, y, size, turn);
        canvas.Hill(new(1050, 44, 1.2f), Hex("6CC49C"), Hex("1F6088"), edge: 8);
        canvas.TreesInLight(moon, Hex("6CC0A0"), Hex("1C3C7C"), (150, 1090, 190), (250, 1100, 120), (950, 1090, 170), (60, 1230, 260), (1030, 1260, 290));
        canvas.LongShadow(moon, 800, 1076, 60, 150, Hex("1C3C7C"));
        canvas.Cottage(800, 1076, 150, Hex("E87888"), isLivedIn: true);
        using (var pond = Svg("M250 1290Q280 1220 470 1226Q700 1210 780 1270Q860 1350 640 1376Q520 1400 400 1370Q230 1370 250 1290Z"))
        {
            canvas.ShapeLine(pond, 18, Hex("1C4C7C", 130), blur: 6);
            canvas.Shape(pond, Colors("D8FFE8 7CD0D8 3C88B8"));
            canvas.ShapeLine(pond, 6, Hex("E8FFE0", 190));
        }
        canvas.LightRoad(530, 1236, 1366, 120, Hex("FFFCE0", 170), Hex("FFFCE0", 110));
        canvas.Falloff(new(540, 700), 1600, "FFFFFF F0FFF8 A0C4E0 5C78B8");
    }

    static void DandelionsAndFox(SKCanvas canvas)
    {
        foreach (var (x, y, size, turn) in new[] { (860, 40, 170, 32), (1010, 230, 110, 40), (60, -130, 120, -40) })
            canvas.DandelionSeed(x, y, size, turn);
        RabbitInTheAir(canvas, 180, 244);
        using (canvas.Dimmed(Hex("BCD0F4")))
        using (canvas.At(850, 1368, scale: 0.96f))
        {
            canvas.FoxTail();
            canvas.SittingFox();
        }
        canvas.GrassBank(1600, 200, 130, Hex("5CC09C"), Hex("1F5C88"));
        foreach (var (x, y, size) in new[] { (70, 1440, 92), (1010, 1400, 104), (930, 1580, 60), (180, 1600, 56) })
        {
            canvas.Straight(x, y, x + 10, y + 500, 8, Hex("6CB898"));
            canvas.DandelionClock(x, y, size, 90, Hex("F4FFE8"));
        }
        canvas.GrassBank(1820, 110, 140, Hex("48A898"), Hex("1C4C80"));
        foreach (var (x, y, size) in new[] { (300, 1580, 9), (560, 1860, 10), (780, 1590, 8), (960, 1850, 11), (130, 1860, 9), (430, 1960, 11), (280, 2090, 12), (640, 2110, 10), (880, 2080, 12) })
            canvas.Firefly(x, y, size);
    }

    /// <summary>Whoever is light enough takes a seed, and flies along.</summary>
    static void RabbitInTheAir(SKCanvas canvas, float x, float y)
    {
        SKColor coat = Hex("E4ECFF");
        using var place = canvas.At(x, y, 8);
        // The stem of a seed is 76 long at size 100, so here 97, and ends at -150 + 97 = -53. That
        // is where the arm, painted last, puts its paw, at (42, -54). Changing the seed's size or
        // place means moving the paw.
        canvas.DandelionSeed(42, -150, 128, 0);
        canvas.SledRabbit(coat);
        canvas.Limb("M22-28L42-54", 13, coat);
    }

    /// <summary>The sun warms the land up to the horizon, and leaves what is far from it a little bluer.</summary>
    static void Sunshine(SKCanvas canvas, SKPoint sun, float horizon)
    {
        using var warm = new SKPaint { BlendMode = SKBlendMode.SoftLight };
        // The colours are spread evenly over the radius: yellow at the sun, a faint one at 650 and
        // blue at 1300. Clamp carries the blue on beyond that.
        warm.Shader = SKShader.CreateRadialGradient(sun, 1300, [Hex("FFF2A0", 210), Hex("FFE9A0", 60), Hex("1C6AB0", 130)], SKShaderTileMode.Clamp);
        canvas.DrawRect(0, horizon, 1080, SceneFrame.Bottom - horizon, warm);
    }

    static void Patches(SKCanvas canvas)
    {
        const int rows = 6, side = 4;
        var cloths = Colors("8ED65E 5DBE72 F6D264 74CCA4 B4E066 F59CAC 7CC4D8");
        for (var row = 0; row < rows; row++)
        {
            for (var column = -side; column < side; column++)
            {
                SKPoint[] corners = [Cloth(column, row), Cloth(column + 1, row), Cloth(column + 1, row + 1), Cloth(column, row + 1)];
                // Neighbours ask Cloth for the same corners, so they meet exactly. A seam gives
                // its first point and not its last; four seams of 8 make 32 points without a
                // double.
                using var patch = Polygon([.. Enumerable.Range(0, 4).SelectMany(i => Seam(corners[i], corners[(i + 1) % 4]))]);
                // Adding 70 keeps the index from going negative (column -4 alone would give -12)
                // and, being ten times 7, doesn't shift the pattern. Steps of 3 across and 5 down
                // are no multiples of 7, so patches that share a side differ. Another number of
                // cloths needs both checked again.
                var cloth = cloths[(column * 3 + row * 5 + 70) % cloths.Length];
                canvas.Shape(patch, cloth.Lighter(0.2f), cloth, cloth.Mix(Hex("1F8A78"), 0.25f));
                using (canvas.Inside(patch)) canvas.ShapeLine(patch, 18 + row * 4, Hex("1A7274", 80), blur: 9 + row);
                canvas.Stitch(patch, 3 + row * 0.6f, Hex("FFFDEC", 190));
                // A remainder of 0 comes out alike for negative columns: row 0 prints on -3, 0 and
                // 3, row 1 on -2 and 1.
                if ((column + row * 2) % 3 == 0) PrintedFlowers(canvas, (corners[0].X + corners[2].X) / 2, (corners[0].Y + corners[2].Y) / 2, 24 + row * 9, cloth);
            }
        }
        // Follows row 0, the quilt's far edge, in quarter columns from -4 to 4: Range takes a
        // start and a count, here -16 and 33.
        using var fold = Polyline([.. Enumerable.Range(-side * 4, side * 8 + 1).Select(i => Cloth(i / 4f, 0))]);
        using (canvas.At(0, 30)) canvas.ShapeLine(fold, 70, Hex("1F6A70", 130), blur: 13);
        foreach (var (up, width, color) in new[] { (0, 76, "EE8A7E"), (-4, 65, "FFB08E"), (-11, 42, "FFCF9C"), (-19, 14, "FFEFC4") })
            using (canvas.At(0, up)) canvas.ShapeLine(fold, width, Hex(color));
        using (canvas.At(0, 20)) canvas.Stitch(fold, 4.5f, Hex("FFFDEC"));

        // wider and lower towards the player; the sun lifts the far edge
        static SKPoint Cloth(float column, float row)
        {
            // row is a float, so near is a true share, 0 at the far edge and 1 at the front; it
            // widens a column from 158 to 348. The power above 1 spaces the rows wider towards the
            // front: at half, y is 722 + 370 and not 722 + 440, before the lift. The lift is a
            // hump of 62 around column 0 that fades to nothing at the front, plus a wave across
            // the cloth.
            var near = row / rows;
            var lift = 62 * MathF.Exp(-column * column / 2) * (1 - near) + 34 * MathF.Sin(column * 1.2f + row * 0.7f + 1) * (1 - near * 0.5f);
            return new(540 + column * (158 + 190 * near) + 26 * MathF.Sin(row * 1.4f), 722 + 880 * MathF.Pow(near, 1.25f) - lift);
        }

        static IEnumerable<SKPoint> Seam(SKPoint from, SKPoint to) // cloth bulges between its corners
        {
            for (var i = 0; i < 8; i++)
            {
                // The bulge is 5 percent of the side's length in its middle and nothing at the
                // corners. Corners go clockwise, so it points outwards; two neighbours walk their
                // common side in opposite directions and overlap instead of leaving a gap.
                float share = i / 8f, bulge = 0.05f * MathF.Sin(share * MathF.PI);
                yield return new(float.Lerp(from.X, to.X, share) + (to.Y - from.Y) * bulge, float.Lerp(from.Y, to.Y, share) - (to.X - from.X) * bulge);
            }
        }
    }

    /// <summary>On a patch of the quilt, or in a field: who can tell.</summary>
    static void PrintedFlowers(SKCanvas canvas, float x, float y, float size, SKColor cloth)
    {
        // Five blossoms stand in a flattened ring, and the sixth goes last into the middle. Adding
        // x turns the ring differently from patch to patch.
        for (var i = 0; i < 6; i++)
        {
            var spot = i == 5 ? new() : OnCircle(0, 0, size, i * 72 + x);
            canvas.Blossom(x + spot.X, y + spot.Y * 0.6f, size * 0.34f, cloth.Mix(i % 2 == 0 ? White : Hex("FF7CA0"), 0.6f));
        }
    }

    static void SmallFlowers(SKCanvas canvas, SKColor petals, params (float X, float Y, float Size, int Count)[] clumps)
    {
        foreach (var (x, y, size) in GrassBankArt.Clumps(clumps)) canvas.Blossom(x, y, size, petals);
    }

    static void Poppies(SKCanvas canvas, params (float X, float Y, float Size, int Count)[] clumps)
    {
        // x % 30 - 15 varies the last number from -15 up to 15 without chance. % keeps the sign,
        // so x = -10 would give -25.
        foreach (var (x, y, size) in GrassBankArt.Clumps(clumps)) canvas.Poppy(x, y + size * 2.8f, size * 1.7f, x % 30 - 15);
    }

    /// <summary>Wool and weather are the same up there.</summary>
    static void CloudSheep(SKCanvas canvas, float x, float y, float width)
    {
        canvas.Billow(x, y, width, White, Hex("A8C8F4"));
        // The head is drawn for a cloud 340 wide and follows its width: 170 halves it.
        using var head = canvas.At(x - width * 0.15f, y - width * 0.25f, scale: width / 340);
        foreach (var side in new[] { -1, 1 })
            using (canvas.At(side * 38, -14, side * 24)) canvas.SoftOval(0, 0, 21, 11, Hex("B8C8F0"), 5);
        canvas.SoftOval(0, 6, 35, 42, Hex("D4DEFA"), 10);
        foreach (var (tuft, up) in new[] { (-20, -30), (0, -38), (20, -30) }) canvas.Ball(tuft, up, 18, White, Hex("C4D6F6"));
        using var asleep = Svg("M-22 4Q-14 12-6 4M6 4Q14 12 22 4M-8 28Q0 34 8 28");
        canvas.ShapeLine(asleep, 4, Hex("5A6CB4"));
        foreach (var side in new[] { -24, 24 }) canvas.Oval(side, 18, 8, 5, Hex("FF9CB8", 150), blur: 2);
    }

    static void Clover(SKCanvas canvas, params (float X, float Y, float Size, int Count)[] clumps)
    {
        foreach (var (i, (x, y, size)) in GrassBankArt.Clumps(clumps).Index()) canvas.CloverBlossom(x, y, size * 1.7f, i % 2 == 0 ? Hex("FF8CC0") : Hex("FFF0F8"));
    }

    /// <summary>They lie on the land below their flower.</summary>
    static void PetalFields(SKCanvas canvas, SKPoint sun)
    {
        // The fields meet in a point at y = 760, and the clip starts at 790 to cut that point off.
        // Of sun only X is read: raising or lowering the sun leaves the land where it is, and 760
        // and 790 have to be moved by hand.
        using var clip = canvas.Inside(new SKRect(0, 790, 1080, SceneFrame.Bottom));
        const int count = 7;
        // A fixed seed keeps the blossoms in place from one drawing to the next. All fields draw
        // from it in turn, so another count in one changes those after it.
        var chance = new Random(4);
        for (var i = 0; i < count; i++)
        {
            float from = 2 + i * 176f / count, to = from + 176f / count;
            // Out along one edge and back along the other; without Reverse the outline would cross
            // itself.
            using var field = Polygon([new(sun.X, 760), .. Edge(from, -3), .. Edge(to, 3).Reverse()]);
            var isGold = i % 2 == 1;
            canvas.Shape(field, isGold ? Colors("FFD95C F2B03A E09038") : Colors("B8D85C 74B854 3E9460"));
            using var rows = canvas.Inside(field);
            canvas.ShapeLine(field, 26, isGold ? Hex("B8602C", 130) : Hex("1F7468", 130), blur: 12);
            for (var blossom = 0; blossom < 130; blossom++)
            {
                // The power crowds blossoms towards the far end: number 65 of 130 lies at 60 +
                // 1300 * 0.38, about 553, not at 710. Their sizes are shares of reach, so they
                // shrink with distance.
                var reach = 60 + 1300 * MathF.Pow(blossom / 130f, 1.4f);
                // Blossoms stand in rows at sevenths of the field's angle, counted from 1 to keep
                // them off the first edge; the rows run together towards the flower.
                var spot = Spot(reach, from + (to - from) * (1 + MathF.Floor(chance.Between(0, 6))) / 7);
                if (isGold) canvas.OvalLine(spot.X, spot.Y, reach * 0.012f, reach * 0.009f, reach * 0.013f, Hex("FFF08C", 190));
                else canvas.Oval(spot.X, spot.Y, reach * 0.022f, reach * 0.012f, Hex("DCF08C", 110));
            }
        }

        // The two edges of a field get -3 and 3, so they part up to step 6, where the sine is
        // still positive, and close in from step 7.
        IEnumerable<SKPoint> Edge(float turn, float bulge) => Enumerable.Range(1, 12).Select(step => Spot(step * 150, turn + bulge * MathF.Sin(step * 0.5f)));

        SKPoint Spot(float reach, float turn)
        {
            var spot = OnCircle(0, 0, reach, turn);
            return new(sun.X + spot.X * 1.25f, 760 + spot.Y);
        }
    }

    /// <summary>A dandelion's, on its way: (x, y) is where its hairs meet.</summary>
    static void DandelionSeed(this SKCanvas canvas, float x, float y, float size, float turn)
    {
        using var place = canvas.At(x, y, turn, size / 100);
        canvas.Glow(0, -24, 74, Hex("E8FFF0", 110));
        canvas.Straight(0, 0, 0, 76, 2.4f, Hex("E4FFF4", 220));
        canvas.Oval(0, 82, 4, 11, Hex("FFE0A0"));
        // Thirteen hairs, 12 degrees apart, fan from -162 to -18 with the middle one straight up;
        // the outermost are 6 shorter, which rounds the tuft.
        for (var hair = -6; hair <= 6; hair++)
        {
            var tip = OnCircle(0, 0, 58 - MathF.Abs(hair), hair * 12 - 90);
            canvas.Straight(0, 0, tip.X, tip.Y, 1.8f, Hex("F4FFFA", 230));
            canvas.Disc(tip.X, tip.Y, 2.6f, White);
        }
    }
}

using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>
/// A village square in the low sun of an autumn afternoon. Its street leads up to the platform, where the Maple Express stands.
/// </summary>
sealed class MapleLane : Place
{
    const float Rail = 962, Platform = 1046, Porch = 1446;

    static readonly SKColorFilter Faded = ColorChange.Mute(0.36f, red: 0.82f, green: 0.75f, blue: 0.82f);
    static readonly SKPoint Sun = new(250, 410);
    static readonly SKColor Crimson = Hex("E2384E"), Terracotta = Hex("EE7448"), Slate = Hex("4C9AA6"), Haze = Hex("FFC79A", 80);
    static readonly SKColor Dusk = Hex("471468"), Beam = Hex("A8624C"), Aster = Hex("B98AF0"), Rose = Hex("FF8FB0"), Lemon = Hex("FFE27A");
    static readonly SKColor[] Foliage = Colors("FFC23E F58A36 E4573E F7A63A D8B048"), Gold = Colors("FFEB8A FFD84A FFC236 FFA834 F08A38");
    static readonly SKColor[] Stone = Colors("FFE6C4 DDAA9E 8E5E88"), Plaster = Colors("FFF3D4 FFD9A6 E8A684");

    public MapleLane()
    {
        Object(1, new(560, 380, 905, 695), Fading(Cottages));
        Object(8, new(435, 596, 915, 972), Fading((canvas, isWorn) => canvas.SteamEngine(675, Rail, 480, Crimson, !isWorn)));
        Object(7, new(300, 848, 452, 1054), Fading(Stationmaster));
        Object(3, new(162, 1050, 378, 1296), Fading((canvas, isWorn) => canvas.Fountain(270, 1286, 208, Gold[2], !isWorn)));
        Object(6, new(735, 1100, 915, 1352), Fading(Neighbour));
        Object(4, new(560, 1046, 720, 1250), Chipmunk);
        Object(5, new(755, 1300, 905, 1450), Fading((canvas, isWorn) => canvas.PumpkinLantern(830, Porch, 146, !isWorn)));
        Object(2, new(395, 1130, 575, 1300), LeafPile);
        Light(7, new(0, 630, 356, 1064), canvas => Station(canvas, isWorn: false));
        Light(6, new(680, 980, 1080, 1484), canvas => Stable(canvas, isWorn: false));
    }

    public override SKPoint[] Feet { get; } = [new(285, 1514), new(560, 1514)];

    public override void DrawLand(SKCanvas canvas)
    {
        Sky(canvas);
        Valley(canvas);
        Railway(canvas);
        Square(canvas);
        FallenLeaves(canvas);
        Fading(Station)(canvas, true);
        Fading(Stable)(canvas, true);
        Shrubs(canvas,
        [
            (40, 1180, 150, 4, Aster), (20, 1290, 170, 1, Rose), (60, 1640, 190, 4, Aster), (1020, 1630, 210, 0, Rose),
            (20, 1790, 270, 2, Lemon), (970, 1800, 260, 4, Aster), (110, 1950, 280, 0, Rose), (1060, 1980, 330, 2, Lemon),
            (0, 2140, 340, 4, Aster), (900, 2160, 320, 1, Rose),
        ]);
        Branch(canvas);
    }

    /// <summary>The harvest feast: lights and leaves across the valley, pumpkins along the way, gold in the air.</summary>
    public override void DrawFestive(SKCanvas canvas)
    {
        canvas.LeafGarland(new(322, 212), new(900, 400), 70, Foliage);
        canvas.LeafGarland(new(222, 640), new(530, 560), 50, Foliage);
        canvas.LeafGarland(new(-20, 560), new(222, 640), 50, Foliage);
        foreach (var (x, y, width) in ((int, int, int)[])
        [
            (40, 1066, 62), (100, 1070, 46), (470, 1058, 44), (700, 1058, 50),
            (175, 1650, 84), (240, 1690, 120), (700, 1740, 130), (785, 1760, 84),
        ])
            canvas.PumpkinLantern(x, y, width, isLit: true);
        var random = new Random(5);
        for (var i = 0; i < 60; i++)
            canvas.MapleLeaf(random.Next(1080), random.Next(260, 1500), random.Next(14, 34), random.Next(360), Gold[i % Gold.Length]);
    }

    /// <summary>The years have taken the colour of what is worn.</summary>
    static Action<SKCanvas, bool> Fading(Action<SKCanvas, bool> draw) => (canvas, isWorn) =>
    {
        using var paint = new SKPaint { ColorFilter = isWorn ? Faded : null };
        canvas.SaveLayer(paint);
        draw(canvas, isWorn);
        canvas.Restore();
    };

    static void Sky(SKCanvas canvas)
    {
        canvas.Backcloth(-60, 600, Colors("3C6AD0 84ACF0 FFD6AE FF9C66"));
        canvas.Glow(Sun.X, Sun.Y, 640, Hex("FFF6C0", 245), Hex("FFD98A", 130), Hex("FFB870", 0));
        canvas.Rays(Sun.X, Sun.Y, 760, 15, Hex("FFF8D8", 70));
        foreach (var (x, y, width) in ((int, int, int)[])[(800, 190, 330), (130, 235, 210), (1040, 330, 240), (520, 40, 230), (560, 330, 150)])
            EveningCloud(canvas, x, y, width);
        using var bird = Svg("M-14-7Q-5-9 0 0Q7-11 16-9");
        for (var i = -3; i <= 4; i++) // geese on their way south
        {
            using var place = canvas.At(655 + i * 27, 322 + Math.Abs(i) * 15 - i * 5, scale: 0.9f);
            canvas.ShapeLine(bird, 4.5f, Hex("7A5A94"));
        }
    }

    /// <summary>White where the sun meets it, and the colour of peaches below.</summary>
    static void EveningCloud(SKCanvas canvas, float x, float y, float width)
    {
        using var place = canvas.At(x, y, scale: width / 200);
        using var cloud = Svg("M-84 22C-112 20-108-12-82-12C-84-40-52-46-42-32C-32-72 26-74 34-36C52-52 80-38 76-14C106-16 110 20 84 22Z");
        canvas.Shape(cloud, White, Hex("FFF4E6"), Hex("F9CFC4"));
        using var clip = canvas.Inside(cloud);
        foreach (var (puffX, puffY, radius) in ((int, int, int)[])[(-60, 0, 36), (50, -8, 40), (-8, -28, 50)])
            canvas.Glow(puffX, puffY, radius, White, White.WithAlpha(170), White.Clear());
    }

    static void Valley(SKCanvas canvas)
    {
        Ridge far = new(560, 26, 4.1f), near = new(676, 22, 2.2f), slope = new(700, 8, 0.4f);
        canvas.Hill(new(455, 50, 1.2f), Hex("8268C4"), Hex("E89AA4"), edge: 4);
        canvas.Hill(new(505, 24, 3.3f), Hex("C274A4"), Hex("F0A07C"), edge: 4);
        canvas.Hill(far, Hex("E0905E"), Hex("E8A850"), edge: 4);
        canvas.Forest(far, 42, 3, Foliage, Haze);
        canvas.Box(new(0, 560, 1080, 660), 0, Hex("FFD9A8", 0), Hex("FFD9A8", 220)); // mist
        Viaduct(canvas, 556);
        canvas.Hill(near, Hex("E8B850"), Hex("8A9444"));
        canvas.Forest(near with { Level = 690 }, 64, 1, Foliage, Haze.WithAlpha(40));
        canvas.Glow(Sun.X, Sun.Y + 40, 460, Hex("FFF3B4", 130), Hex("FFDF9A", 40), Hex("FFDF9A", 0));
        canvas.MapleTree(950, 700, 350, Foliage[1]);
        canvas.MapleTree(555, 712, 240, Foliage[0]);
        canvas.Hill(slope, Hex("E6C254"), Hex("8C9A46"));
        Shrubs(canvas, [(395, 770, 90, 2, Lemon), (1000, 780, 130, 2, Lemon), (440, 812, 70, 4, Aster), (930, 822, 90, 0, Rose)]);
        canvas.Fence(350, 1090, slope with { Level = 852 }, 46);
    }

    /// <summary>The line comes from beyond the hills.</summary>
    static void Viaduct(SKCanvas canvas, float top)
    {
        using var arch = Svg("M-26 90V-6H26V90H18V26A18 18 0 0 0-18 26V90Z");
        for (var x = 0; x < 560; x += 50)
        {
            using var place = canvas.At(x, top);
            canvas.Shape(arch, Colors("E8B4AC A8709E 8E5E96"));
        }
        canvas.Box(new(-30, top - 12, 560, top), 3, Colors("FFF0D2 D09AA4"));
    }

    static void Railway(SKCanvas canvas)
    {
        canvas.Box(new(0, 896, 1080, 990), 0, Colors("A6A04E C09A7E A88090 8A6680"));
        for (var x = -10; x < 1100; x += 44) canvas.Box(new(x, 932, x + 24, 980), 5, Colors("B87C62 7A4A5A"));
        foreach (var y in new[] { 940, Rail })
        {
            canvas.Box(new(0, y, 1080, y + 9), 0, Hex("6B4A66"));
            canvas.Box(new(0, y, 1080, y + 4), 0, Hex("F6E4EA"));
        }
    }

    static void Square(SKCanvas canvas)
    {
        canvas.Hill(new(1060, 0, 0), Hex("C9B44C"), Hex("4E8250"), edge: 0);
        canvas.Meadow(1110, SceneFamilies.Named("Autumn") with { Ground = Colors("C9B44C 5E8E50") }, new Random(3));
        using var street = Svg("M440 1080H640Q656 1190 716 1330Q768 1480 726 1620Q690 1800 830 2170H170"
            + "Q160 1850 250 1660Q270 1560 170 1500Q70 1420 118 1310Q180 1216 330 1196Q428 1180 440 1080Z");
        canvas.Cobbles(street, Hex("F6D0AA"), Hex("96648E"));
        canvas.Glow(500, 1200, 480, Hex("FFE9A0", 120)); // the last sun, and dusk around it
        canvas.Glow(500, 560, 1700, Dusk.Clear(), Dusk.Clear(), Dusk.WithAlpha(50), Dusk.WithAlpha(140));
        canvas.Shrub(668, 1176, 130, Hex("7FA85A"), White);
        canvas.Box(new(0, 984, 1080, 1064), 0, Stone[0], Stone[1].Lighter(0.3f));
        for (var x = 20; x < 1080; x += 74) canvas.Straight(x, 996, x - 8, 1058, 2.5f, Stone[2].WithAlpha(90));
        canvas.Box(new(0, 984, 1080, 993), 0, White);
        canvas.Box(new(0, 1060, 1080, 1086), 0, Stone[1], Stone[2]);
        foreach (var step in new[] { 0, 1 }) canvas.Box(Around(540, 1074 + step * 18, 220 + step * 24, 20), 5, Stone);
    }

    /// <summary>The wind has gathered them in drifts.</summary>
    static void FallenLeaves(SKCanvas canvas)
    {
        var random = new Random(9);
        for (var nearness = 0f; nearness < 1; nearness += 0.022f)
        {
            float x = random.Next(1080), y = 1120 + 1020 * nearness;
            for (var leaf = random.Next(1, 7); leaf > 0; leaf--)
            {
                var (leafX, leafY) = (x + random.Next(-60, 60) * (1 + nearness), y + random.Next(-14, 14) * (1 + nearness));
                canvas.Oval(leafX + 3, leafY + 5, 8 + 10 * nearness, 4 + 5 * nearness, Shadow.WithAlpha(70), blur: 3);
                canvas.MapleLeaf(leafX, leafY, random.Next(13, 20) + 26 * nearness, random.Next(360), Foliage[random.Next(Foliage.Length)]);
            }
        }
    }

    /// <summary>Wakes with its master, as the stable does with the neighbour.</summary>
    static void Station(SKCanvas canvas, bool isWorn)
    {
        using var roof = Svg("M-80 780L-20 650H280L346 780Z");
        using var gable = Svg("M126 782V748L222 640L318 748V782Z");
        using var boards = Svg("M112 762L222 636L332 762");
        using var beams = Svg("M-60 788H316V1004M130 788V1004");
        using var door = Svg("M184 1046V916Q222 872 260 916V1046Z");
        canvas.Oval(200, Platform, 190, 14, Shadow.WithAlpha(120), blur: 9);
        canvas.Box(new(-60, 760, 322, Platform), 4, Plaster);
        canvas.Box(new(-60, 1006, 326, Platform), 4, Stone[1], Stone[2]);
        canvas.Shingles(roof, 26, Slate);
        canvas.Shape(gable, Plaster);
        canvas.ShapeLine(beams, 11, Beam);
        canvas.ShapeLine(boards, 20, Slate.Mix(Shadow, 0.35f));
        using (canvas.At(-1, -4)) canvas.ShapeLine(boards, 13, Slate.Lighter(0.35f));
        Clock(canvas, 222, 738);
        foreach (var x in new[] { -44, 44 }) WindowWithFlowers(canvas, x, 846, !isWorn);
        canvas.ShapeLine(door, 12, Beam);
        canvas.Shape(door, isWorn ? Colors("8A5A6A 5A3A5C") : Colors("FFF4B8 FFC860 F2904A"));
        canvas.Straight(222, 900, 222, Platform, 7, Beam);
        canvas.Awning(140, 336, 816, 44, Crimson);
    }

    static void Clock(SKCanvas canvas, float x, float y)
    {
        using var place = canvas.At(x, y);
        using var marks = Svg("M0-25V-22M25 0H22M0 25V22M-25 0H-22M0-18V0L-13-8");
        canvas.Disc(0, 0, 37, Colors("FFE9A0 D98A34"));
        canvas.Disc(0, 0, 30, White, Plaster[1]);
        canvas.ShapeLine(marks, 5, Ink);
    }

    static void WindowWithFlowers(SKCanvas canvas, float left, float top, bool isLit)
    {
        canvas.Window(SKRect.Create(left, top, 64, 92), isLit);
        canvas.Shrub(left + 32, top + 112, 78, Hex("7FA85A"), Rose);
        canvas.Box(SKRect.Create(left - 8, top + 100, 80, 20), 5, Terracotta, Terracotta.Mix(Shadow, 0.35f));
    }

    static void Stable(SKCanvas canvas, bool isWorn)
    {
        using var roof = Svg("M690 1096L742 990H1120V1096Z");
        canvas.Planks(new(716, 1070, 1120, 1376), 14, Hex("DE9A62"), Hex("8E4E4C"));
        canvas.Box(new(716, 1084, 1120, 1130), 0, Shadow.WithAlpha(110), Shadow.Clear());
        canvas.Shingles(roof, 30, Terracotta);
        WindowWithFlowers(canvas, 972, 1146, !isWorn);
        canvas.Planks(new(700, 1366, 1120, Porch + 6), 9, Hex("FFD9A4"), Hex("E0A26C"));
        canvas.Box(new(700, Porch + 2, 1120, Porch + 32), 6, Colors("C07A58 7A4256"));
        canvas.Fence(930, 1110, new(Porch, 0, 0), 96);
    }

    /// <summary>Each with its colour of <see cref="Foliage"/> and its blossoms.</summary>
    static void Shrubs(SKCanvas canvas, (int X, int Y, int Width, int Leaves, SKColor Blossom)[] shrubs)
    {
        foreach (var shrub in shrubs) canvas.Shrub(shrub.X, shrub.Y, shrub.Width, Foliage[shrub.Leaves], shrub.Blossom);
    }

    /// <summary>Hangs into the picture, close to the eye.</summary>
    static void Branch(SKCanvas canvas)
    {
        var random = new Random(4);
        using var place = canvas.At(-60, 40, turn: 24);
        using var wood = Svg("M0-9Q210-40 420 12Q210-18 0 11Z");
        canvas.Shape(wood, Hex("8A5048"), Hex("4A2444"));
        for (var x = 40; x < 440; x += 20)
        {
            var size = random.Next(74, 116) - x / 10;
            canvas.MapleLeaf(x, random.Next(-64, 48), size, random.Next(106, 206), Foliage[random.Next(Foliage.Length)]);
        }
    }

    static void Cottages(SKCanvas canvas, bool isWorn)
    {
        canvas.Cottage(650, 642, 170, Hex("C9785A"), !isWorn);
        canvas.Cottage(826, 648, 170, Hex("C9785A"), !isWorn);
        canvas.Cottage(737, 688, 236, Terracotta, !isWorn);
    }

    static void Horse(SKCanvas canvas, float x, float y)
    {
        SKColor[] coat = Colors("E8A068 CC7A50 A0564A"), mane = Colors("FFF6DC FFD890 E8A468");
        using var place = canvas.At(x, y);
        using var neck = Svg("M-52 0Q-40-60-22-100H26Q58-60 62 0Z");
        using var hair = Svg("M6-134Q60-128 62-84Q80-50 70 0H40Q46-60 20-104Z");
        using var ears = Svg("M-32-112Q-46-136-32-146Q-14-138-12-120ZM32-112Q46-136 32-146Q14-138 12-120Z");
        using var head = Svg("M0-130C36-130 40-104 34-80Q28-56 34-36C40-8 20-4 0-4S-40-8-34-36Q-28-56-34-80C-40-104-36-130 0-130Z");
        using var blaze = Svg("M0-118Q14-96 8-48H-8Q-14-96 0-118Z");
        using var forelock = Svg("M-14-134Q8-146 20-130Q22-104 4-92Q8-108-4-112Q-4-102-14-96Q-20-116-14-134Z");
        using var smile = Svg("M-18-18Q0-6 18-18");
        canvas.Shape(neck, coat[1], coat[2]);
        canvas.Shape(hair, mane);
        canvas.RoundedShape(ears, 5, coat);
        canvas.Shape(head, coat);
        canvas.Shape(blaze, White, mane[0]);
        canvas.Oval(0, -28, 37, 25, Hex("FFDCC0"));
        foreach (var side in new[] { -1, 1 }) canvas.Oval(side * 15, -36, 4.5f, 6, coat[2]);
        Face(canvas, -80, 23, smile);
        canvas.RoundedShape(forelock, 4, mane);
    }

    /// <summary>His cap waits on his luggage.</summary>
    static void Stationmaster(SKCanvas canvas, bool isAway)
    {
        if (isAway) canvas.Stand("luggage", 378, Platform, 120);
        else Hedgehog(canvas, 376, Platform);
        using var place = isAway ? canvas.At(375, 940, turn: 8) : canvas.At(374, 906, turn: -5, scale: 1.1f);
        using var cap = Svg("M-30 0L-38-26Q0-46 38-26L30 0Z");
        using var peak = Svg("M-33 0H33Q24 13 0 13T-33 0Z");
        canvas.RoundedShape(cap, 6, Crimson.Lighter(0.3f), Crimson, Crimson.Mix(Shadow, 0.3f));
        canvas.Box(new(-33, -9, 33, 2), 5, Gold[0], Gold[4]);
        canvas.RoundedShape(peak, 4, Ink);
        canvas.Disc(0, -20, 7, Gold[0], Gold[3]);
    }

    /// <summary>In uniform, his signal raised: the line is clear.</summary>
    static void Hedgehog(SKCanvas canvas, float x, float y)
    {
        using var place = canvas.At(x, y);
        using var spines = Polygon([.. Enumerable.Range(0, 44).Select(i => OnCircle(0, -86, i % 2 == 0 ? 68 : 54, i * 360 / 44f))]);
        using var coat = Svg("M-36-8C-48-60-34-84 0-84C34-84 48-60 36-8Q0 2-36-8Z");
        using var sleeves = Svg("M-34-62Q-54-48-44-30M34-62Q56-58 58-84");
        using var smile = Svg("M-12-92Q0-80 12-92");
        canvas.Oval(4, 0, 56, 8, Shadow.WithAlpha(130), blur: 5);
        canvas.RoundedShape(spines, 5, Colors("C08A6C 8A5660 573458"));
        foreach (var side in new[] { -1, 1 }) canvas.Oval(side * 18, -4, 17, 8, Hex("4A2850"));
        canvas.Shape(coat, Crimson.Lighter(0.2f), Crimson, Crimson.Mix(Shadow, 0.35f));
        canvas.Straight(58, -70, 58, -116, 5, Hex("FFE9C0"));
        canvas.Disc(58, -126, 17, White);
        canvas.Disc(58, -126, 13, Colors("7BE08A 2FA46A"));
        canvas.ShapeLine(sleeves, 17, Crimson.Mix(Shadow, 0.14f));
        foreach (var (handX, handY) in ((int, int)[])[(-43, -26), (58, -86)]) canvas.Disc(handX, handY, 9, Colors("FFE2BC E8A880"));
        foreach (var button in new[] { -56, -38, -20 }) canvas.Disc(0, button, 5, Gold[0], Gold[3]);
        foreach (var side in new[] { -1, 1 }) canvas.Disc(side * 38, -128, 12, Colors("F2BE96 C07C70"));
        canvas.Oval(0, -104, 43, 34, Hex("FFE6C6"));
        Face(canvas, -110, 17, smile);
        canvas.Oval(0, -100, 9, 7, Ink);
    }

    static void Face(SKCanvas canvas, float eyes, float apart, SKPath smile)
    {
        canvas.ShapeLine(smile, 3.5f, Hex("8A4450"));
        foreach (var side in new[] { -1, 1 })
        {
            canvas.Glow(side * apart * 1.6f, eyes + 16, 12, Rose.WithAlpha(200));
            canvas.Oval(side * apart, eyes, 6.5f, 8, Ink);
            canvas.Disc(side * apart - 2, eyes - 3, 2.6f, White);
        }
    }

    /// <summary>Her nose is already outside.</summary>
    static void Neighbour(SKCanvas canvas, bool isAway)
    {
        SKRect whole = new(745, 1110, 905, 1352), upper = whole with { Bottom = 1258 }, lower = whole with { Top = 1258 };
        SKColor top = Hex("74C8B8"), bottom = Hex("3E8F94");
        canvas.Box(whole.Inset(-9), 8, Colors("FFE3B4 B9744E"));
        canvas.Box(whole, 4, Colors("6A3A66 B0645E"));
        if (isAway) canvas.Planks(upper, 5, top, bottom);
        else using (canvas.Inside(whole)) Horse(canvas, 825, 1262);
        canvas.Planks(lower, 5, top, bottom);
        canvas.Box(new(739, 1253, 911, 1269), 5, Colors("FFE9C0 C98A5C"));
        if (!isAway) return;
        using var horseshoe = Svg("M801 1212Q775 1150 825 1146Q875 1150 849 1212");
        canvas.ShapeLine(horseshoe, 20, Hex("7A4A3A"));
        canvas.ShapeLine(horseshoe, 13, Hex("FFD27A"));
    }

    /// <summary>Somebody looks out of the stump.</summary>
    static void Chipmunk(SKCanvas canvas, bool isAway)
    {
        using var place = canvas.At(634, 1240);
        using var stump = Svg("M-52-56Q-52-8-68 0Q-8 14 52 0Q36-8 36-56Z");
        canvas.Oval(0, 0, 66, 10, Shadow.WithAlpha(120), blur: 5);
        canvas.Shape(stump, Colors("D9986C 8A5450"));
        canvas.Oval(-8, -56, 44, 12, Hex("FFE0B0"));
        canvas.OvalLine(-8, -56, 26, 6, 2.5f, Hex("C98A5C"));
        canvas.Oval(-8, -22, 21, 20, Hex("3A2048"));
        if (!isAway) Pippo(canvas, -8, -52);
        else foreach (var x in new[] { -16, 0 }) canvas.Disc(x, -24, 5, LampLight);
    }

    /// <summary>Stripes from nose to tail, and an acorn for later.</summary>
    static void Pippo(SKCanvas canvas, float x, float y)
    {
        SKColor[] fur = Colors("FFB25E E27A3A B04E3C");
        SKColor stripe = Hex("6A2E40"), cream = Hex("FFF2D8");
        using var place = canvas.At(x, y);
        using var tail = Svg("M16-4C62 6 88-34 76-78C70-112 40-122 34-100C30-82 50-66 40-44Q32-28 12-26Z");
        using var tailStripes = Svg("M30-12C62-18 68-46 60-76Q56-92 48-98");
        using var body = Svg("M-36-6C-44-44-26-74 0-74S44-44 36-6Q0 6-36-6Z");
        using var head = Svg("M0-136C30-136 36-112 46-96C54-76 28-62 0-62S-54-76-46-96C-36-112-30-136 0-136Z");
        using var mask = Svg("M-12-116Q-30-118-42-94M12-116Q30-118 42-94");
        using var crown = Svg("M0-134V-116M-13-131L-10-118M13-131L10-118");
        using var smile = Svg("M-9-84Q-4-78 0-84Q4-78 9-84");
        using var acorn = Svg("M-13-38H13Q14-18 0-10Q-14-18-13-38Z");
        canvas.RoundedShape(tail, 8, fur);
        canvas.ShapeLine(tailStripes, 17, cream);
        canvas.ShapeLine(tailStripes, 8, stripe);
        foreach (var side in new[] { -1, 1 })
        {
            canvas.Disc(side * 27, -130, 13, fur);
            canvas.Disc(side * 27, -129, 7, Rose);
        }
        canvas.Shape(body, fur);
        canvas.Oval(0, -30, 23, 30, cream);
        canvas.Shape(head, fur);
        foreach (var side in new[] { -1, 1 }) canvas.Oval(side * 21, -82, 23, 17, cream);
        canvas.ShapeLine(mask, 15, stripe);
        canvas.ShapeLine(mask, 8, cream);
        canvas.ShapeLine(crown, 4, stripe);
        Face(canvas, -101, 18, smile);
        canvas.Oval(0, -92, 6, 4.5f, Ink);
        canvas.Shape(acorn, Colors("FFC46A B0643C"));
        canvas.Box(new(-16, -46, 16, -34), 6, Colors("A86A4A 70404A"));
        foreach (var side in new[] { -1, 1 })
        {
            canvas.Oval(side * 17, -28, 9, 7, fur[1]);
            canvas.Oval(side * 20, -2, 15, 7, fur[1]);
        }
    }

    static void LeafPile(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(222, -200);
        if (!isWorn)
        {
            canvas.LeafPile(255, 1494, 142, 124, Gold);
            foreach (var (x, y, size) in ((int, int, int)[])[(206, 1392, 14), (286, 1376, 18), (320, 1440, 12)])
                canvas.Spark(x, y, size, White);
            return;
        }
        using var rake = Svg("M330 1478L270 1372L232 1350M240 1335L270 1372L253 1325M269 1321L270 1372L285 1323M246 1351L279 1334");
        canvas.LeafPile(255, 1492, 160, 46, Colors("B8957E A07C74 86666E"));
        canvas.ShapeLine(rake, 9, Hex("8A5048"));
        canvas.ShapeLine(rake, 4, Hex("E8AE78"));
    }
}

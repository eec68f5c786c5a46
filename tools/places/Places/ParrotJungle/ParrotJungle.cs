using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>
/// Everybody lives in the lap of a volcano. As long as it has the hiccups, its ash makes it evening all day long; then the sun
/// comes back, and a river runs from its crater past everybody's door.
/// </summary>
sealed class ParrotJungle : Place
{
    static readonly SKColor Leaf = Hex("3CB464"), DeepLeaf = Hex("1C7C78"), Mist = Hex("FFF6CC"), Bark = Hex("B87450");
    static readonly SKColor Stone = Hex("C89CB0"), Hibiscus = Hex("FF4F94");
    static readonly SKColor[] Moss = Colors("C4E868 3CA468");

    /// <summary>From the volcano's foot to ours: middle, half width, half depth, height of the wall, and whether one can stand in it.</summary>
    static readonly (int X, int Y, int Half, int HalfDeep, int Wall, bool IsDry)[] Terraces =
    [
        (700, 1036, 300, 62, 50, false), (230, 1136, 400, 112, 52, false), (720, 1240, 400, 108, 60, true), (170, 1420, 380, 112, 64, false),
        (730, 1490, 390, 118, 70, true), (500, 2000, 900, 360, 90, false),
    ];

    /// <summary>What stands in the ash's evening.</summary>
    static readonly SKColor Dusk = Hex("B4A0D8");

    static readonly SKColorFilter Evening = ColorChange.Mute(0.8f, 0.5f, 0.44f, 0.7f);

    readonly SKPicture day = NightRevealArt.Recorded(canvas => Ground(canvas, isByDay: true)),
        evening = NightRevealArt.Recorded(canvas => Ground(canvas, isByDay: false));

    public ParrotJungle()
    {
        Object(11, new(200, 316, 920, 860), Volcano); // its crater lies 144 above the middle: there the cup pours
        Put(1, new(160, 420, 540, 1010), 300, 620, Hut);
        Put(5, new(412, 706, 552, 978), 482, 800, (canvas, isWorn) => Shy(canvas, isWorn, 468, 862, JungleFolkArt.Macaw, JungleFolkArt.MacawTail, size: 0.67f));
        Put(6, new(230, 806, 410, 1040), 310, 930, Tito);
        Put(3, new(732, 800, 920, 1214), 836, 980, Palm);
        Put(10, new(400, 890, 800, 1276), 580, 1080, GiantsCup);
        Put(8, new(748, 1070, 920, 1300), 836, 1190, StoneGrandpa);
        Put(4, new(690, 1232, 782, 1330), 736, 1280, CoconutDrum);
        Put(9, new(300, 1210, 562, 1470), 430, 1350, (canvas, isWorn) =>
            Shy(canvas, isWorn, 444, 1460, JungleFolkArt.Leopard, JungleFolkArt.HiddenLeopardTail, size: 1));
        Put(2, new(162, 1076, 366, 1196), 264, 1140, Canoe);
        Put(7, new(160, 1290, 310, 1450), 234, 1370, BigHibiscus);
        Light(11, Morning); // over all the small lights
        Glints(0, 46, (100, 1120), (60, 1190), (110, 1390), (430, 1390), (560, 1760), (740, 1830));
        foreach (var (i, x) in new[] { 722, 790 }.Index()) Splash(11, x, 968, 50, i * 0.4f);
        Price(5, 410, 724);
    }

    /// <summary>What is awake has daylight around itself, from (x, y).</summary>
    void Put(int id, SKRect box, float x, float y, Action<SKCanvas, bool> draw)
    {
        Light(id, canvas => canvas.Reveal(x, y, 230, Hex("FFF0D8"), day));
        var inTheDark = WaitingLooks.InTheDark(draw, Dusk);
        if (id == 1) Object(id, box, inTheDark); // its branch has grown together with the trunk
        else Object(id, box, (canvas, isWorn) => Edged(canvas, isWorn, box.MidX, box.MidY, () => inTheDark(canvas, isWorn)));
    }

    /// <summary>Lit by the crater, and then by the sun.</summary>
    static void Edged(SKCanvas canvas, bool isWorn, float x, float y, Action draw)
    {
        var ember = new SKPoint(560 - x, 450 - y);
        if (isWorn) canvas.WithLitEdge(new(ember.X * 6 / ember.Length, ember.Y * 6 / ember.Length), Hex("FFA070", 220), draw);
        else canvas.WithLitEdge(new(0, -4), Hex("FFF8D0", 190), draw);
    }

    public override SKPoint[] Feet => [new(646, 1516), new(838, 1516)];

    public override void DrawLand(SKCanvas canvas)
    {
        canvas.Backcloth(-100, 900, Colors("24164E 5C2868 B8446C F08058 FFC880"));
        foreach (var (x, foot, width) in ((int, int, int)[])[(920, 330, 420), (150, 250, 460), (560, 160, 520), (1040, 560, 380), (200, 560, 330)])
            canvas.Cumulus(x, foot, width, Hex("D87C84"), Hex("5C2C6C"));
        using var ash = new SKPaint { ColorFilter = Evening };
        canvas.SaveLayer(ash);
        canvas.DrawPicture(evening);
        canvas.Restore();
        using var embers = new SKPaint { BlendMode = SKBlendMode.Screen };
        canvas.SaveLayer(embers);
        canvas.Glow(540, 470, 760, Hex("FF6A3C", 150), Hex("D83C5C", 90), Hex("8C2C80", 0));
        foreach (var (x, y, half) in ((int, int, int)[])[(560, 1730, 330), (230, 1130, 240), (700, 1036, 170), (190, 1410, 220)])
            canvas.Oval(x, y, half, half * 0.2f, Hex("F0605C", 150), blur: half * 0.15f); // the sky in the water
        canvas.Restore();
        foreach (var (x, y) in ((int, int)[])[(610, 1256), (730, 1500)]) canvas.Oval(x, y, 230, 44, Hex("FF9468", 150), blur: 30); // and on the sand
    }

    /// <summary>All that isn't sky, by day.</summary>
    static void Ground(SKCanvas canvas, bool isByDay)
    {
        FarJungle(canvas);
        canvas.Hill(new Ridge(1000, 8, 2), Hex("8CD45C"), Hex("148070"));
        foreach (var (x, y, half, halfDeep, wall, isDry) in Terraces) canvas.SinterTerrace(x, y, half, halfDeep, wall, isDry, isByDay);
        var chance = new Random(7);
        for (var i = 0; i < 44; i++) // on both dry ones
        {
            var spot = OnCircle(0, 0, chance.Between(0.5f, 0.9f), chance.Next(360));
            canvas.FoxWoodsStone(725 + spot.X * 360, (i % 2 == 0 ? 1240 : 1490) + spot.Y * 100, chance.Next(5, 22), Hex("F4CCA4"));
        }
        using (var walk = Svg("M430 1500Q620 1590 760 1540T1000 1440")) canvas.Tracks(walk, 20, Hex("A05A58", 100));
        foreach (var (x, y, size) in ((int, int, int)[])[(1010, 1400, 60), (1040, 1420, 80), (352, 1516, 44), (370, 1560, 50), (400, 1580, 64), (520, 1350, 40), (980, 1170, 60)])
            canvas.Fern(x, y, size, Leaf);
        canvas.Box(new(0, 1570, 1080, SceneFrame.Bottom), 0, Hex("0A4C84", 0), Hex("0A3C7A", 190), Hex("081C54", 225));
        Undergrowth(canvas);
        GreatTree(canvas);
        canvas.DappledShade(1540, 1740, Hex("CCC4EE"));
        Foreground(canvas);
    }

    void Morning(SKCanvas canvas)
    {
        Sky(canvas);
        Rainbow(canvas);
        canvas.DrawPicture(day);
        using (var sun = new SKPaint { BlendMode = SKBlendMode.SoftLight })
        {
            sun.Shader = SKShader.CreateRadialGradient(new(300, 420), 1500, [Hex("FFE890", 110), Hex("FFD890", 90), Hex("2C5C90", 110), Hex("10286C", 220)], [0, 0.4f, 0.68f, 1], SKShaderTileMode.Clamp);
            canvas.DrawPaint(sun);
        }
        canvas.LightFan(new(-120, -220), 2000, Hex("FFE08C"), (0, 0), (34, 0), (42, 44), (47, 10), (54, 52), (60, 12), (66, 44), (74, 0), (360, 0));
        foreach (var (x, y, half) in ((int, int, int)[])
            [(546, 1204, 118), (736, 1322, 30), (836, 1294, 72), (444, 1458, 80), (906, 1204, 30), (646, 1512, 40), (838, 1512, 40)])
            canvas.LongShadow(new(x - 300, 700), x, y, half, 120, Hex("8A3C58"));
    }

    /// <summary>Nothing jumps any more: everybody who had flown away comes home.</summary>
    public override void DrawFestive(SKCanvas canvas)
    {
        foreach (var (x, y, size, turn, coat, nearWing, farWing) in ((int, int, float, int, string, int, int)[])
            [(606, 130, 0.3f, -4, "FF5A4E", 152, 196), (536, 216, 0.36f, -8, "FFC43C", 30, -8), (700, 214, 0.52f, -4, "3C8CF4", 152, 196), (400, 310, 0.9f, -10, "FF5A4E", 30, -8), (890, 280, 1.16f, 6, "FFC43C", 128, 14)])
            using (canvas.At(x, y, turn, size)) canvas.FlyingParrot(Hex(coat), nearWing, farWing);
    }

    static void Sky(SKCanvas canvas)
    {
        canvas.Backcloth(-100, 760, Colors("0E8CB0 30B8C4 84E0C8 E8F6BC FFE0A8"));
        canvas.Glow(250, 330, 520, Hex("FFFDE0", 230), Hex("FFF6B8", 90), Hex("FFF6B8", 0));
        canvas.Rays(250, 330, 1100, 15, Hex("FFFBD8", 60));
        foreach (var (x, foot, width) in ((int, int, int)[])[(930, 330, 330), (520, 250, 220), (1040, 560, 380), (330, 620, 360)])
            canvas.Cumulus(x, foot, width, Hex("FFFDF0"), Hex("B4DCDC"));
    }

    /// <summary>It ends in the clouds.</summary>
    static void Rainbow(SKCanvas canvas)
    {
        canvas.SaveLayer();
        using (canvas.At(540, 800))
            foreach (var (i, color) in Colors("FF6C8C FFA860 FFE870 7CE48C 5CC8F4 A08CF4").Index())
                canvas.Arc(600 - i * 18, 190, 160, 18, color.WithAlpha(190));
        using var fading = new SKPaint { BlendMode = SKBlendMode.DstIn };
        fading.Shader = SKShader.CreateLinearGradient(new(700, 0), new(960, 0), [White, White.Clear()], SKShaderTileMode.Clamp);
        canvas.DrawPaint(fading);
        canvas.Restore();
    }

    static void FarJungle(SKCanvas canvas)
    {
        foreach (var (foot, size, color) in ((int, int, string)[])[(700, 70, "98DCC4"), (790, 90, "68C4A0"), (890, 96, "44B474"), (960, 80, "2C9C6C")])
        {
            for (var x = -40; x < 1120; x += size * 2)
                canvas.Leafage(Around(x, foot + x * 7 % 31, size * 2.8f, size * 1.7f), size * 0.28f, Hex(color));
            canvas.Oval(540, foot + size * 0.6f, 700, size * 0.5f, Mist.WithAlpha(90), blur: 26);
        }
    }

    /// <summary>In both its lights the jungle grows up to it.</summary>
    void Volcano(SKCanvas canvas, bool hasHiccups)
    {
        if (hasHiccups) // it has held its breath for a while
            foreach (var (x, foot, width) in ((int, int, int)[])[(560, 410, 340), (474, 370, 215), (646, 358, 205)])
                canvas.Cumulus(x, foot, width, Hex("FF9C80"), Hex("5C2C74"));
        canvas.HiccupVolcano(560, 960, hasHiccups, size: 1.5f);
        using var dusk = new SKPaint { ColorFilter = hasHiccups ? Evening : null };
        canvas.SaveLayer(dusk);
        foreach (var (x, y, width) in ((int, int, int)[])[(220, 908, 170), (340, 916, 190), (890, 912, 160), (460, 918, 190), (590, 920, 190)])
            canvas.Leafage(Around(x, y, width, width * 0.3f + 40), 17 + width * 0.04f, Leaf.Mix(x % 3 == 0 ? Hex("78C840") : DeepLeaf, 0.25f));
        Basalt(canvas);
        canvas.Restore();
        if (!hasHiccups) Fall(canvas);
    }

    /// <summary>The columns that it left when it was young.</summary>
    static void Basalt(SKCanvas canvas)
    {
        foreach (var (i, x) in ((int[])[588, 892, 620, 862, 650, 832, 682, 800, 712, 770, 741]).Index())
        {
            float top = 884 - i * 2 + i * 37 % 11, foot = 956 + i * 1.6f, half = 18 + i * 5 % 4;
            var tone = Stone.Mix(Hex("7858A4"), 0.2f + i * 29 % 40 / 100f);
            canvas.Box(new(x - half, top, x + half, foot), 5, tone.Lighter(0.15f), tone.Mix(Shadow, 0.5f));
            canvas.Box(new(x - half, top, x - half * 0.1f, foot), 5, tone.Lighter(0.4f), tone.Mix(Shadow, 0.3f));
            canvas.Oval(x, top + 2, half, 6, tone.Lighter(0.55f));
        }
        foreach (var (x, y, width) in ((int, int, int)[])[(600, 932, 110), (910, 930, 110), (646, 890, 80), (862, 888, 90)])
            canvas.Leafage(Around(x, y, width, 64), 17, Leaf.Mix(DeepLeaf, 0.2f));
    }

    /// <summary>What runs over goes to its neighbours.</summary>
    static void Fall(SKCanvas canvas)
    {
        canvas.SoftFall((aside, down) => new(float.Lerp(710 - down * 16, 850 + down * 8, aside) + MathF.Sin(down * 4 + aside * 3) * 3, 868 + aside * (1 - aside) * 40 * (1 - down) + down * 96),
            11, Colors("D8FAFF 7CE0EC A8F0F8 F4FFFF"), isLow: true);
        canvas.FallsFoam(784, 884, 78);
        canvas.FallsFoam(774, 962, 96);
    }

    /// <summary>It stands on a branch of the great tree.</summary>
    static void Hut(SKCanvas canvas, bool isWorn)
    {
        const string branchLine = "M92 946Q150 816 300 802Q430 792 560 846Q500 858 420 836Q320 836 226 880Q156 912 92 1036Z";
        SKRect area = new(80, 760, 600, 1060);
        canvas.SaveLayer(area, null);
        using var branch = Svg(branchLine);
        canvas.Across(branchLine, "9C5848 B87450 D8976A C88058");
        using (canvas.Inside(branch))
        {
            using SKPath moss = Svg("M150 846Q200 812 300 800Q430 790 560 844"), underside = Svg("M560 850Q500 862 420 840Q320 840 226 884Q156 916 92 1040");
            canvas.ShapeLine(underside, 24, Shadow.WithAlpha(90), blur: 7);
            canvas.ShapeLine(moss, 17, Hex("B0D850", 230));
        }
        using (var grown = new SKPaint { BlendMode = SKBlendMode.DstIn }) // together with the trunk
        {
            grown.Shader = SKShader.CreateLinearGradient(new(94, 0), new(130, 0), [White.Clear(), White], SKShaderTileMode.Clamp);
            canvas.DrawRect(area, grown);
        }
        canvas.Restore();
        foreach (var turn in (int[])[70, 108]) canvas.JungleLeaf(540, 848, 62, turn, 0.2f, Leaf, JungleLeafCut.Banana);
        Edged(canvas, isWorn, 276, 680, () =>
        {
            using var floor = canvas.At(276, 772, scale: 0.78f);
            canvas.TreetopHut(0, 0, isWorn);
        });
    }

    static void Undergrowth(SKCanvas canvas)
    {
        foreach (var (x, y, size) in ((int, int, int)[])[(500, 1046, 70), (420, 1050, 90), (340, 1056, 76), (850, 1060, 80), (930, 1070, 110), (1010, 1090, 130)])
            canvas.Fern(x, y, size, Hex("58C45C"));
        foreach (var (x, y, length, turn) in ((int, int, int, int)[])[(1060, 1210, 190, -36), (1070, 1220, 200, -68), (1080, 1200, 190, -6)])
            canvas.JungleLeaf(x, y, length, turn, -0.3f, Leaf, JungleLeafCut.Monstera);
        foreach (var (x, y, width) in ((int, int, int)[])[(120, 985, 260), (960, 975, 300), (1060, 1010, 200)])
            canvas.Leafage(Around(x, y, width, width * 0.3f + 50), 17 + width * 0.04f, Leaf.Mix(DeepLeaf, 0.25f));
        canvas.Drift(new(950, 1220, 1080, 1340), 15, Hibiscus, Hex("FFE27A"));
        canvas.Ledge(262, 1450, 100, 42, Stone, Moss);
    }

    static void GreatTree(SKCanvas canvas)
    {
        using var place = canvas.At(0, 70);
        canvas.Trunk(50, 1010, 190, 1400, Bark);
        foreach (var (x, y, size) in ((int, int, int)[])[(214, 1024, 70), (20, 1070, 130), (110, 1060, 90)]) canvas.Fern(x, y, size, Leaf);
        canvas.Climber("M96 1010Q20 880 76 740T46 400T110 60", 30, Leaf, Hibiscus, Hex("FFD0E0"));
        foreach (var (x, y, width, height) in ((int, int, int, int)[])[(180, -110, 640, 330), (20, 60, 330, 260)])
            canvas.Leafage(Around(x, y, width, height), 44, DeepLeaf);
        foreach (var (x, y, turn) in ((int, int, int)[])[(40, 120, 150), (140, 70, 130), (230, 0, 166), (330, -30, 118), (440, -70, 140)])
            canvas.JungleLeaf(x, y, 230, turn, 0.15f, Leaf.Mix(DeepLeaf, 0.5f), JungleLeafCut.Banana);
    }

    static void Foreground(SKCanvas canvas)
    {
        foreach (var (x, y, size) in ((int, int, int)[])[(90, 1640, 70), (230, 1700, 96), (60, 1790, 110), (330, 1830, 90)]) LilyPad(canvas, x, y, size);
        foreach (var (x, y, length, turn) in ((int, int, int, int)[])
            [(1120, 1720, 300, -74), (1120, 1800, 380, -46), (1130, 2180, 560, -30), (1060, 2230, 520, -8), (-30, 2200, 430, 24), (60, 2250, 420, 52)])
            canvas.JungleLeaf(x, y, length, turn, turn < 0 ? -0.3f : 0.3f, DeepLeaf, length > 500 ? JungleLeafCut.Banana : JungleLeafCut.Monstera);
        foreach (var (x, y, size) in ((int, int, int)[])[(1010, 1840, 150), (930, 1900, 110), (40, 1900, 130)])
            canvas.Thing("hibiscus", x, y, size, turn: x % 50, shadow: 6);
    }

    static void LilyPad(SKCanvas canvas, float x, float y, float half)
    {
        using var place = canvas.At(x, y, scale: half / 100);
        canvas.Oval(6, 16, 100, 38, Hex("083C6C", 150), blur: 6);
        using var pad = Svg("M0 0L96-14Q84-40 0-40Q-100-36-100 0Q-96 38 0 40Q88 38 100 8Z");
        canvas.Body(pad, Hex("48B868"));
        if (half > 80) canvas.Thing("lotus", -10, -34, 110, shadow: 5);
    }

    static void Tito(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(312, 826, turn: isWorn ? -4 : 6);
        foreach (var side in (int[])[-52, 52]) canvas.Rod(side, 0, side, 190, 6, Hex("A8C858"));
        canvas.Rod(-70, 194, 70, 194, 16, Bark);
        if (isWorn) canvas.Thing("banana", 0, 158, 70);
        else using (canvas.At(0, 188, scale: 0.93f)) canvas.SwingingMonkey();
    }

    static void Palm(SKCanvas canvas, bool isWorn)
    {
        canvas.Oval(836, 900, 90, 78, Mist.WithAlpha(isWorn ? (byte)80 : (byte)190), blur: 24); // of the falls
        using var faded = canvas.Weathered(isWorn);
        canvas.CoconutPalm(908, 1200, new(836, 904), 100, isWorn, Hex("8CD83C"));
    }

    static void StoneGrandpa(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(isWorn ? 832 : 836, isWorn ? 1294 : 1290, turn: isWorn ? 9 : 0, scale: 0.8f);
        canvas.StoneGrandpa(isWorn);
        if (isWorn) canvas.Climber("M84-6Q20-50 60-110T-40-200", 24, LeafageArt.Ivy);
        else foreach (var (x, size) in ((int, int)[])[(-40, 58), (4, 66), (52, 86)]) canvas.Thing("hibiscus", x, -200, size, turn: x, shadow: 4);
    }

    static void Canoe(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(264, 1176, scale: 0.75f);
        canvas.Oval(0, 0, 122, 15, Hex("0C4C78", 140), blur: 7);
        using (canvas.Inside(new SKRect(-160, -190, 160, 2)))
        using (canvas.At(isWorn ? -16 : 0, isWorn ? 28 : 10, turn: isWorn ? 16 : -2))
            canvas.Canoe(isWorn ? 212 : 240, Hex(isWorn ? "D8C0CC" : "FF6F5C"), isWorn ? "seedling" : null, isHoled: isWorn);
        canvas.OvalLine(isWorn ? -16 : 0, 2, isWorn ? 108 : 120, 10, 4, White.WithAlpha(150));
    }

    static void GiantsCup(SKCanvas canvas, bool isWorn)
    {
        if (isWorn) // whoever lives in it now sits before the door
        {
            using (canvas.At(694, 1164, turn: -64, scale: 1.6f)) canvas.GiantsCup(isEmpty: true);
            using (canvas.At(530, 1264)) canvas.SittingFrog();
            return;
        }
        using var place = canvas.At(560, 1216, scale: 1.6f);
        canvas.GiantsCup(isEmpty: false);
        foreach (var side in (int[])[-74, -46]) canvas.Rod(side, 8, side + 20, -156, 7, Hex("FFD07C"));
        for (var i = 0; i < 6; i++) canvas.Rod(-72 + i * 3, -10 - i * 25, -44 + i * 3, -10 - i * 25, 6, Hex("FFD07C"));
    }

    /// <summary>Half a nut with a skin. Somebody has beaten a hole into it, and a spider has moved in.</summary>
    static void CoconutDrum(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(736, 1322, scale: 0.58f);
        canvas.GroundShadow(0, 0, 62);
        using var weathered = canvas.Weathered(isWorn);
        if (isWorn)
        {
            canvas.Rod(52, 0, 76, -3, 8, Hex("F4C078"));
            canvas.RotateDegrees(-7);
        }
        using SKPath shell = Svg("M-62-88Q-72-30-40-6Q0 10 40-6Q72-30 62-88Z"),
            lacing = Svg("M-60-84L-48-56L-34-78L-18-52L0-74L18-52L34-78L48-56L60-84");
        canvas.Body(shell, Hex("A8603C"));
        using (canvas.Inside(shell))
            for (var i = 0; i < 40; i++)
            {
                float x = -62 + i * 37 % 124, y = -70 + i * 23 % 66;
                canvas.Straight(x, y, x * 0.88f, y + 15, 2.5f, i % 3 == 0 ? Hex("5E2C34", 150) : Hex("E8A870", 170));
            }
        foreach (var (x, y) in ((int, int)[])[(-15, -32), (15, -32), (0, -15)]) canvas.Oval(x, y, 7, 6, Hex("4A2030")); // every coconut has three eyes
        canvas.ShapeLine(lacing, 4, Hex("FFE0A8"));
        canvas.Oval(0, -90, 66, 22, Hex("7C3C40"));
        canvas.Oval(0, -92, 62, 19, Hex("FFFAEC"));
        if (isWorn)
        {
            using var hole = Svg("M-44-94L-22-104L-8-98L14-106L26-96L46-92L24-86L16-78L-4-85L-24-79Z");
            canvas.Shape(hole, Hex("3C2040"));
            canvas.Rod(4, -90, 22, -142, 8, Hex("F4C078")); // one stick is still in it
            canvas.Cobweb(-58, -92, 56, 14);
            return;
        }
        canvas.Oval(0, -93, 55, 15, Hex("FFE9BE"));
        foreach (var side in (int[])[-1, 1])
        {
            canvas.Rod(side * 8, -100, side * 46, -132, 8, Hex("F4C078"));
            canvas.Ball(side * 8, -102, 11, Hex("FF8CB4"), Hex("B8306C"));
        }
    }

    static void BigHibiscus(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(234 - 275 * 0.72f, 1446 - 1466 * 0.72f, scale: 0.72f);
        using var weathered = canvas.Weathered(isWorn);
        foreach (var turn in (int[])[-78, 80, -46, 48])
            canvas.JungleLeaf(275, 1466, 110, isWorn ? turn * 1.2f : turn, MathF.CopySign(0.3f, turn), Leaf, JungleLeafCut.Banana);
        using var stalk = Svg(isWorn ? "M275 1466Q270 1330 320 1330Q350 1334 346 1372" : "M275 1466V1380");
        canvas.Rod(stalk, 12, Hex("4CB454"));
        if (isWorn) canvas.Thing("hibiscus", 342, 1400, 84, turn: 160);
        else canvas.Thing("hibiscus", 275, 1362, 204, shadow: 6);
    }

    /// <summary>Until the ground is still, it stays in a bush. Trace is what tells who that is.</summary>
    static void Shy(SKCanvas canvas, bool isWorn, float x, float y, Action<SKCanvas> animal, Action<SKCanvas> trace, float size = 1)
    {
        using var place = canvas.At(x, y, scale: size);
        if (!isWorn)
        {
            animal(canvas);
            return;
        }
        trace(canvas);
        canvas.GroundShadow(0, 0, 64);
        canvas.Leafage(new(-74, -84, 70, 2), 15, Leaf);
        foreach (var (blossomX, blossomY, radius) in ((int, int, int)[])[(46, -66, 12), (58, -50, 9), (-54, -26, 10)])
            canvas.Blossom(blossomX, blossomY, radius, Hibiscus);
        canvas.EyesInTheDark(0, -36, 56);
    }
}

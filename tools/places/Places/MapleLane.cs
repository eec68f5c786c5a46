/*
 * Paints a layered autumn scene 1080 units wide. The constructor registers numbered objects, each
 * a rectangle with a drawing function that takes a worn flag, and ties smoke, splashes, a swaying
 * signal and pools of light to the same numbers. DrawLand paints the ground from far to near, and
 * DrawFestive adds decorations placed by the land's own coordinates. Most objects go through
 * Fading, which mutes their colours while worn. The static helpers share the palettes and the
 * anchor constants, so moving one anchor moves several drawings together.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>
/// A village square in the low sun of an autumn afternoon. Its street leads up to the platform, where the Maple Express stands.
/// </summary>
sealed class MapleLane : Place
{
    /// <summary>
    /// Shared anchors. Rail is the top of the front rail and the line the engine stands on;
    /// Platform is the ground line of the station and of its master. The stable and the door in its
    /// front both take StableX, StableFoot and StableSize, so the door stays in its wall.
    /// </summary>
    const float Rail = 962, Platform = 1046, AlfX = 374, StableX = 800, StableFoot = 1314, StableSize = 0.94f;

    /// <summary>
    /// Shared by the paints that Fading makes and disposes, so it lives as long as the class does.
    /// </summary>
    static readonly SKColorFilter Faded = ColorChange.Mute(0.36f, red: 0.82f, green: 0.75f, blue: 0.82f);
    static readonly SKPoint Sun = new(250, 410);
    static readonly SKColor Crimson = Hex("E2384E"), Terracotta = Hex("EE7448"), Slate = Hex("4C9AA6"), Haze = Hex("FFC79A", 80);
    static readonly SKColor Dusk = Hex("471468"), Beam = Hex("A8624C"), Aster = Hex("B98AF0"), Rose = Hex("FF8FB0"), Lemon = Hex("FFE27A");
    /// <summary>
    /// Foliage holds five colours, and code below picks them by fixed numbers from 0 to 4 or by a
    /// remainder of 5. A shorter list would throw there.
    /// </summary>
    static readonly SKColor[] Foliage = Colors("FFC23E F58A36 E4573E F7A63A D8B048"), Gold = Colors("FFEB8A FFD84A FFC236 FFA834 F08A38");
    static readonly SKColor[] Stone = Colors("FFE6C4 DDAA9E 8E5E88"), Plaster = Colors("FFF3D4 FFD9A6 E8A684");

    /// <summary>
    /// The number given here is the one that Smoke, Splash, Moving and Light use for the same
    /// object, so renumber them together.
    /// </summary>
    public MapleLane()
    {
        Object(1, new(560, 380, 905, 695), Fading(Cottages));
        Object(8, new(466, 614, 916, 972), Fading((canvas, isWorn) => canvas.SteamEngine(692, Rail, 446, Crimson, !isWorn)));
        Object(7, new(300, 848, 452, 1054), Fading(Stationmaster));
        Object(3, new(162, 1050, 378, 1296), Fading((canvas, isWorn) => canvas.Fountain(270, 1286, 208, Gold[2], !isWorn)));
        Object(6, new(726, 1112, 874, 1312), Fading(Neighbour));
        Object(4, new(530, 1024, 690, 1246), Fading(Chipmunk));
        // Goes without Fading because LeafPile picks its own dull colours when worn; the filter
        // would mute them a second time.
        Object(2, new(548, 1284, 728, 1488), LeafPile);
        // The last argument is isLit, the opposite of worn, hence the negation.
        Object(5, new(744, 1328, 918, 1516), Fading((canvas, isWorn) => canvas.PumpkinLantern(832, 1508, 168, !isWorn)));
        Movements();
        Light(5, canvas => canvas.Oval(832, 1514, 132, 24, Hex("FFB83A", 170), blur: 14));
        Light(8, canvas => canvas.Oval(700, 1010, 250, 18, Hex("FFD060", 120), blur: 10));
        // DrawLand paints the barn worn. This paints it again at the same spot in full colour,
        // without Fading, so both calls must keep the same geometry for one to cover the other.
        Light(6, canvas =>
        {
            Stable(canvas, isWorn: false);
            canvas.Oval(StableX, StableFoot + 24, 90, 16, Hex("FFD070", 120), blur: 12); // from its lamp, on the stones
        });
    }

    public override SKPoint[] Feet { get; } = [new(252, 1514), new(454, 1514)];

    public override SceneAir Air => SceneAir.Leaves;

    void Movements()
    {
        // One plume for each chimney in Cottages, which draws its houses with hasSmoke off. A
        // plume sits right of its cottage's x by about 0.195 of the width: 650 + 33 = 683 for the
        // 170 wide one, 737 + 46 = 783 for the 236 wide one. Move a cottage and its plume must
        // follow.
        foreach (var (x, y, radius) in ((int, int, int)[])[(683, 482, 17), (859, 488, 17), (783, 464, 22)]) Smoke(1, x, y, radius, height: 70);
        Smoke(8, 560, 686, radius: 41, height: 150);
        // Two jets lie 70 to either side of the fountain's x of 270 and one at its middle; the
        // different starts keep them out of step.
        foreach (var (x, start) in ((int, float)[])[(200, 0), (340, 0.4f), (270, 0.7f)]) Splash(3, x, 1236, 40, start);
        // The raised signal is kept apart from the Stationmaster drawing so that it can sway. The
        // sway point and the drawing's origin are both 439, 946, so it swings about the hand end
        // of its stick. The disc, 48 above that, reaches up to y 878, inside the rectangle that
        // begins at 872.
        Moving(7, new(412, 872, 470, 960), Motion.Sway(new(AlfX + 65, Platform - 100), 8, 1.9f), canvas =>
        {
            using var place = canvas.At(AlfX + 65, Platform - 100);
            canvas.Straight(0, 8, 0, -34, 6, Hex("FFE9C0"));
            canvas.SoftOval(0, -48, 20, 20, White, 4);
            canvas.SoftOval(0, -48, 15, 15, Hex("3CC078"), 4);
        });
    }

    /// <summary>
    /// The order is the depth: each call paints over those before it. The barn therefore covers the
    /// leaves that fall behind it, the shrubs stand before the barn, and the branch, closest to the
    /// eye, comes last.
    /// </summary>
    public override void DrawLand(SKCanvas canvas)
    {
        Sky(canvas);
        Valley(canvas);
        Railway(canvas);
        Square(canvas);
        canvas.DappledShade(1540, 1740, Hex("D0B4DC"));
        FallenLeaves(canvas);
        Station(canvas);
        // Fading returns a function, which is called at once with worn set to true.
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
        canvas.LeafGarland(new(300, 212), new(1100, 330), 110, Foliage); // from the branch into the old maple, and on
        // Ends at the tip of the station's gable: its boards peak at 222, 636, and Station moves
        // everything 58 to the left, giving x 164.
        canvas.LeafGarland(new(-20, 560), new(164, 634), 44, Foliage);
        foreach (var (x, y, width) in ((int, int, int)[])
        [
            (40, 1066, 62), (100, 1070, 46), (175, 1650, 84), (240, 1690, 120), (700, 1740, 130), (785, 1760, 84),
        ])
            canvas.PumpkinLantern(x, y, width, isLit: true);
        // The fixed seed gives the same leaves on each drawing. Adding, removing or reordering
        // calls to random changes all the leaves after that point.
        var random = new Random(5);
        // Even turns spread over the full width at y 330 to 559. Odd turns fall at y 1110 to 1499
        // with x below 660, which keeps them left of the stable.
        for (var i = 0; i < 40; i++) // above the roofs, and on the square
            canvas.MapleLeaf(
                random.Next(i % 2 == 0 ? 1080 : 660), i % 2 == 0 ? random.Next(330, 560) : random.Next(1110, 1500),
                random.Next(14, 34), random.Next(360), Gold[i % Gold.Length]);
    }

    /// <summary>The years have taken the colour of what is worn.</summary>
    static Action<SKCanvas, bool> Fading(Action<SKCanvas, bool> draw) => (canvas, isWorn) =>
    {
        // The drawing goes into a layer of its own, and the filter acts on the finished layer at
        // Restore, so the drawing functions need not know of it. Without a filter the layer
        // changes no colours. The flag is passed on as well, since a worn object may also have
        // other shapes. A drawing must leave the canvas stack as it found it, or Restore would
        // close the wrong level.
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
            canvas.Billow(x, y + width * 0.12f, width, Hex("FFFAF0"), Hex("F6BFC4"));
        using var bird = Svg("M-14-7Q-5-9 0 0Q7-11 16-9");
        // Eight birds in a lopsided wedge, led by i = 0 at 700, 247. The last term tilts it: each
        // bird to the left sits 20 lower than the one before, each to the right only 10. So i = -3
        // lands at 619, 307 and i = 4 at 808, 287.
        for (var i = -3; i <= 4; i++) // geese on their way south
        {
            using var place = canvas.At(700 + i * 27, 247 + Math.Abs(i) * 15 - i * 5, scale: 0.9f);
            canvas.ShapeLine(bird, 4.5f, Hex("7A5A94"));
        }
    }

    static void Valley(SKCanvas canvas)
    {
        // Ridges are named so that what stands on them can reuse their shape. The nearer forest
        // and the fence take a copy with another Level, and so follow the same curve lower down:
        // the fence at 852 runs 152 below its slope.
        Ridge far = new(560, 26, 4.1f), near = new(676, 22, 2.2f), slope = new(700, 8, 0.4f);
        canvas.Hill(new(455, 50, 1.2f), Hex("8268C4"), Hex("E89AA4"), edge: 4);
        canvas.Hill(new(505, 24, 3.3f), Hex("C274A4"), Hex("F0A07C"), edge: 4);
        canvas.Hill(far, Hex("E0905E"), Hex("E8A850"), edge: 4);
        canvas.Forest(far, 42, 3, Foliage, Haze);
        canvas.Box(new(0, 560, 1080, 660), 0, Hex("FFD9A8", 0), Hex("FFD9A8", 220)); // mist
        // Comes after the mist and before the near hill, so the mist does not veil it and the hill
        // can cover its feet.
        Viaduct(canvas, 556);
        canvas.Hill(near, Hex("E8B850"), Hex("8A9444"));
        canvas.Forest(near with { Level = 690 }, 64, 1, Foliage, Haze.WithAlpha(40));
        canvas.Glow(Sun.X, Sun.Y + 40, 460, Hex("FFF3B4", 130), Hex("FFDF9A", 40), Hex("FFDF9A", 0));
        canvas.MapleTree(950, 700, 350, Foliage[1]);
        canvas.MapleTree(492, 712, 240, Foliage[0]);
        canvas.Hill(slope, Hex("E6C254"), Hex("8C9A46"));
        Shrubs(canvas, [(395, 770, 90, 2, Lemon), (1000, 780, 130, 2, Lemon), (440, 812, 70, 4, Aster), (930, 822, 90, 0, Rose)]);
        canvas.Fence(350, 1090, slope with { Level = 852 }, 46);
    }

    /// <summary>The line comes from beyond the hills.</summary>
    static void Viaduct(SKCanvas canvas, float top)
    {
        // An arch is 52 wide and the loop steps by 50, so neighbours overlap by 2 and no gap
        // shows. Two legs of 8 together make a pillar of 14.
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
        // Each rail is a dark bar 9 high with a light one 4 high over its upper part, which leaves
        // 5 of dark as its side.
        foreach (var y in new[] { 940, Rail })
        {
            canvas.Box(new(0, y, 1080, y + 9), 0, Hex("6B4A66"));
            canvas.Box(new(0, y, 1080, y + 4), 0, Hex("F6E4EA"));
        }
    }

    static void Square(SKCanvas canvas)
    {
        canvas.Hill(new(1060, 0, 0), Hex("C9B44C"), Hex("4E8250"), edge: 0);
        // The with expression makes a changed copy, so the named family keeps its own ground. The
        // new ground begins with the same colour as the hill above, which lets the two blend.
        canvas.Meadow(1110, SceneFamilies.Named("Autumn") with { Ground = Colors("C9B44C 5E8E50") }, new Random(3));
        // The street starts 200 wide at x 404 to 604, the same width and middle as the upper
        // platform step, opens into the square, and runs out past the right edge at 1140 and past
        // y 2170.
        using var street = Svg("M404 1080H604Q616 1240 690 1300Q760 1330 900 1332T1140 1356V1500Q900 1520 790 1560Q740 1580 726 1620Q690 1800 830 2170H170"
            + "Q160 1850 250 1660Q270 1560 170 1500Q70 1420 118 1310Q180 1216 330 1196Q404 1180 404 1080Z");
        canvas.Cobbles(street, Hex("F6D0AA"), Hex("96648E"));
        canvas.Glow(500, 1200, 480, Hex("FFE9A0", 120)); // the last sun, and dusk around it
        canvas.Glow(500, 560, 1700, Dusk.Clear(), Dusk.Clear(), Dusk.WithAlpha(50), Dusk.WithAlpha(140));
        canvas.Box(new(0, 984, 1080, 1064), 0, Stone[0], Stone[1].Lighter(0.3f));
        for (var x = 20; x < 1080; x += 74) canvas.Straight(x, 996, x - 8, 1058, 2.5f, Stone[2].WithAlpha(90));
        canvas.Box(new(0, 984, 1080, 993), 0, Stone[0].Lighter(0.4f));
        canvas.Box(new(0, 1060, 1080, 1086), 0, Stone[1], Stone[2]);
        foreach (var step in new[] { 0, 1 }) canvas.Box(Around(504, 1074 + step * 18, 200 + step * 24, 20), 5, Stone);
    }

    /// <summary>The wind has gathered them in drifts.</summary>
    static void FallenLeaves(SKCanvas canvas)
    {
        // Seeded, so the drifts lie in the same places on each drawing.
        var random = new Random(9);
        // About 46 drifts from far to near, so that closer leaves cover farther ones. Nearness
        // sets height, scatter and size together: near 0.5 a drift lies at about y 1630, its
        // leaves stray up to 90 sideways and measure about 26 to 32.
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

    static void Station(SKCanvas canvas)
    {
        // All numbers below, the clock and windows included, are 58 more in x than in the scene.
        // The shift lasts until the method returns.
        using var place = canvas.At(-58, 0);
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
        // The lighter, narrower stroke is set up and to the left of the dark one, so the dark
        // shows as a lower edge. The barn's roof edge is done the same way.
        using (canvas.At(-1, -4)) canvas.ShapeLine(boards, 13, Slate.Lighter(0.35f));
        Clock(canvas, 222, 738);
        foreach (var x in new[] { -44, 44 }) WindowWithFlowers(canvas, x, 846);
        // Stroked before it is filled: the fill hides the inner half of the 12 wide line and
        // leaves a frame of 6 around the door.
        canvas.ShapeLine(door, 12, Beam);
        canvas.Shape(door, Colors("FFF4B8 FFC860 F2904A"));
        canvas.Straight(222, 900, 222, Platform, 7, Beam);
        canvas.Awning(140, 336, 816, 44, Crimson);
    }

    static void Clock(SKCanvas canvas, float x, float y)
    {
        using var place = canvas.At(x, y);
        // Four ticks and both hands in a single path. The long hand points straight up and the
        // short one to -13, -8, about 302 degrees clockwise from the top, so the clock shows ten.
        using var marks = Svg("M0-25V-22M25 0H22M0 25V22M-25 0H-22M0-18V0L-13-8");
        canvas.Disc(0, 0, 37, Colors("FFE9A0 D98A34"));
        canvas.Disc(0, 0, 30, White, Plaster[1]);
        canvas.ShapeLine(marks, 5, Ink);
    }

    static void WindowWithFlowers(SKCanvas canvas, float left, float top)
    {
        canvas.Window(SKRect.Create(left, top, 64, 92), isLit: true);
        // The plant comes before its box, which then hides the lower leaves. The box is 80 wide
        // against the window's 64, so it juts out 8 on each side.
        canvas.Shrub(left + 32, top + 112, 78, Hex("7FA85A"), Rose);
        canvas.Box(SKRect.Create(left - 8, top + 100, 80, 20), 5, Terracotta, Terracotta.Mix(Shadow, 0.35f));
    }

    /// <summary>A red barn, whose gable looks into the square. It wakes with the neighbour.</summary>
    static void Stable(SKCanvas canvas, bool isWorn)
    {
        SKColor red = Hex("E0604C"), trim = Hex("FFF0D2");
        // From here the origin is the middle of the front wall's foot, with negative y going up.
        // The front spans -98 to 98, and the side wall runs back from 98 to 190.
        using var place = canvas.At(StableX, StableFoot, scale: StableSize);
        using SKPath front = Svg("M-98 0V-222L-66-282L0-316L66-282L98-222V0Z"), side = Svg("M98 0V-222L190-236V-20Z"),
            upper = Svg("M0-318L66-284L158-298L92-330Z"), lower = Svg("M66-284L106-212L202-226L158-298Z"), edge = Svg("M-106-210L-66-284L0-318L66-284L106-210"),
            loft = Svg("M-26-226V-252A26 26 0 0 1 26-252V-226Z"), foot = Svg("M-98 1H98L190-19");
        canvas.Oval(70, 2, 176, 17, Shadow.WithAlpha(110), blur: 11);
        canvas.ShapeLine(foot, 9, Shadow.WithAlpha(170), blur: 3);
        canvas.Shape(side, red.Mix(Shadow, 0.36f), red.Mix(Shadow, 0.56f));
        // The board lines follow the slant of the side wall: its top climbs 14 and its foot 20
        // over 92 units, hence about 0.15 and 0.21. At x = 142 a line runs from about -232.6 to
        // -9.2. The upper ends reach past the eaves, so the shingles must be drawn afterwards to
        // cover them.
        for (var x = 112; x < 190; x += 15) canvas.Straight(x, -226 - (x - 98) * 0.15f, x, -(x - 98) * 0.21f, 2.5f, Shadow.WithAlpha(80));
        canvas.Shingles(upper, 17, Slate.Mix(Shadow, 0.12f));
        canvas.Shingles(lower, 19, Slate.Mix(Shadow, 0.28f));
        // The planks fill a plain rectangle; clipping to the front cuts them to the gable's
        // outline. The next line clips the roof's soft shadow in the same way, so it stays off the
        // side and the sky.
        using (canvas.Inside(front)) canvas.Planks(new(-100, -320, 100, 0), 12, red.Lighter(0.18f), red.Mix(Shadow, 0.16f));
        using (canvas.Inside(front)) canvas.ShapeLine(edge, 44, Shadow.WithAlpha(90), blur: 7);
        canvas.ShapeLine(loft, 10, trim);
        canvas.Shape(loft, isWorn ? Colors("5A3A5C 3A2448") : Colors("C8803C FFC850"));
        if (!isWorn) canvas.Hay(0, -222, 56);
        canvas.ShapeLine(edge, 17, trim.Mix(Shadow, 0.3f));
        using (canvas.At(-1, -4)) canvas.ShapeLine(edge, 11, trim);
        foreach (var x in new[] { -93, 93 }) canvas.Box(Around(x, -106, 11, 212), 3, trim, trim.Mix(Shadow, 0.3f));
        // The third bale is raised by 34 and sits between the other two, so it must be drawn last
        // to rest on them.
        foreach (var (x, y, half, height) in ((int, int, int, int)[])[(206, 12, 36, 48), (252, 28, 38, 50), (230, -34, 32, 42)])
            using (canvas.At(x, y)) canvas.ShowBale(half, height);
    }

    /// <summary>Each with its colour of <see cref="Foliage"/> and its blossoms.</summary>
    static void Shrubs(SKCanvas canvas, (int X, int Y, int Width, int Leaves, SKColor Blossom)[] shrubs)
    {
        // Leaves is an index into Foliage, so it must be 0 to 4. Bushes are drawn in list order;
        // list the far ones first.
        foreach (var shrub in shrubs) canvas.Shrub(shrub.X, shrub.Y, shrub.Width, Foliage[shrub.Leaves], shrub.Blossom);
    }

    /// <summary>Hangs into the picture, close to the eye.</summary>
    static void Branch(SKCanvas canvas)
    {
        var random = new Random(4);
        // The branch starts beyond the left edge and slopes down to the right. Its tip, 420, 12
        // here, lands near 319, 222 in the scene, where the festive garland begins at 300, 212.
        // Change the turn and the garland hangs loose.
        using var place = canvas.At(-60, 40, turn: 24);
        using var wood = Svg("M0-9Q210-40 420 12Q210-18 0 11Z");
        canvas.Shape(wood, Hex("8A5048"), Hex("4A2444"));
        for (var x = 40; x < 440; x += 20)
        {
            // Leaves shrink towards the tip: 70 to 111 at x = 40, but 32 to 73 at x = 420.
            var size = random.Next(74, 116) - x / 10;
            canvas.MapleLeaf(x, random.Next(-64, 48), size, random.Next(106, 206), Foliage[random.Next(Foliage.Length)]);
        }
    }

    static void Cottages(SKCanvas canvas, bool isWorn)
    {
        canvas.Cottage(650, 642, 170, Hex("C9785A"), !isWorn, hasSmoke: false);
        canvas.Cottage(826, 648, 170, Hex("C9785A"), !isWorn, hasSmoke: false);
        // The widest cottage stands lowest and comes last, in front of the other two.
        canvas.Cottage(737, 688, 236, Terracotta, !isWorn, hasSmoke: false);
    }

    static void Horse(SKCanvas canvas, float x, float y)
    {
        SKColor[] coat = Colors("E8A068 CC7A50 A0564A"), mane = Colors("FFF6DC FFD890 E8A468");
        // The origin is the foot of the neck. Neighbour puts it at -90, just behind the lower door
        // that begins at -94, so the flat end of the neck stays hidden. The ears reach -146, which
        // becomes -236 and just fits under the opening's top at -242.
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
        // Clipped because the blush is centred 36.8 from the middle with a radius of 12, wider
        // than the head there. The smile's path is only lent to Face and is released here.
        using (canvas.Inside(head)) Face(canvas, -80, 23, smile);
        canvas.RoundedShape(forelock, 4, mane);
    }

    /// <summary>The line is clear. Until he is back, his cap waits on his luggage.</summary>
    static void Stationmaster(SKCanvas canvas, bool isAway)
    {
        using var place = canvas.At(AlfX, Platform);
        // The flag is the worn flag that Fading hands on. This branch returns before the scaling
        // below, so its sizes are in plain scene units.
        if (isAway)
        {
            using (canvas.At(4, 0, turn: -6)) canvas.Stand("luggage", 0, 2, 120);
            Cap(canvas, -104, turn: -16);
            canvas.Thing("spider-web", 30, -62, 54);
            canvas.Stand("snail", -50, 4, 46);
            return;
        }
        // Enlarges only the figure: the cap's -126 below is about 144 scene units above the
        // platform.
        canvas.Scale(1.14f);
        canvas.Hedgehog(Uniform, Crimson, isWaving: true);
        Cap(canvas, -126, turn: -4);
    }

    /// <summary>
    /// Handed to Hedgehog as a function, so it draws in whatever coordinates are set when that
    /// calls it.
    /// </summary>
    static void Uniform(SKCanvas canvas)
    {
        canvas.Soft("M-41-10Q-48-74 0-76Q48-74 41-10Q0 0-41-10Z", Crimson, 9);
        foreach (var y in new[] { -54, -38, -22 }) canvas.Disc(0, y, 4.5f, Gold[0], Gold[3]);
    }

    static void Cap(SKCanvas canvas, float y, float turn)
    {
        // The origin is the middle of the band's lower edge, and the peak hangs below it. The
        // caller's y therefore says where the band sits, on the head or on the luggage. The peak
        // is drawn after the band to overlap it.
        using var place = canvas.At(0, y, turn);
        canvas.Soft("M-31 0L-40-27Q0-46 40-27L31 0Z", Crimson, 7);
        canvas.SoftBox(new(-33, -10, 33, 2), 4, Gold[2], 3);
        canvas.Soft("M-33 0H33Q26 15 0 15T-33 0Z", Hex("46306A"), 4);
        canvas.Disc(0, -22, 7, Gold[0], Gold[3]);
    }

    static void Face(SKCanvas canvas, float eyes, float apart, SKPath smile)
    {
        canvas.ShapeLine(smile, 3.5f, Hex("8A4450"));
        // The parameter apart is the distance from the middle to one eye, not between the eyes.
        // Cheeks sit 1.6 times as far out, so 23 gives 36.8. The glint moves 2 to the left in both
        // eyes rather than being mirrored, as if lit from one side.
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
        // Scaled by 0.84 within the barn's own 0.94, about 0.79 in all. The frame's top at -251
        // then comes to y 1112, the top of the rectangle registered for this object; a taller door
        // needs a taller rectangle.
        using var place = canvas.At(StableX, StableFoot - 4, scale: 0.84f * StableSize);
        SKRect whole = new(-80, -242, 80, 0), upper = whole with { Bottom = -94 }, lower = whole with { Top = -94 };
        SKColor top = Hex("74C8B8"), bottom = Hex("3E8F94");
        canvas.Box(whole.Inset(-9), 8, Colors("FFF0D2 C99A74"));
        canvas.Box(whole, 4, Colors("6A3A66 B0645E"));
        // Away, the upper leaf is shut; otherwise the horse is drawn in the opening, clipped to
        // it. The lower leaf follows in both cases, so that it covers the neck.
        if (isAway) canvas.Planks(upper, 5, top, bottom);
        else using (canvas.Inside(whole)) Horse(canvas, 0, -90);
        canvas.Planks(lower, 5, top, bottom);
        canvas.Box(new(-86, -99, 86, -83), 5, Colors("FFE9C0 C98A5C"));
        // The horseshoe belongs to the closed upper leaf and would otherwise lie across the
        // horse's face.
        if (!isAway) return;
        using var horseshoe = Svg("M-24-140Q-50-202 0-206Q50-202 24-140");
        canvas.ShapeLine(horseshoe, 20, Hex("7A4A3A"));
        canvas.ShapeLine(horseshoe, 13, Hex("FFD27A"));
    }

    /// <summary>Somebody looks out of the stump.</summary>
    static void Chipmunk(SKCanvas canvas, bool isAway)
    {
        using var place = canvas.At(626, 1240);
        // The negative x mirrors all that follows: the hollow at -8 lands about 7 to the right of
        // 626, not to the left.
        canvas.Scale(-0.92f, 0.92f); // the tail has no room beside the stable
        using var stump = Svg("M-52-56Q-52-8-68 0Q-8 14 52 0Q36-8 36-56Z");
        canvas.Oval(0, 0, 66, 10, Shadow.WithAlpha(120), blur: 5);
        canvas.Shape(stump, Colors("D9986C 8A5450"));
        canvas.Oval(-8, -56, 44, 12, Hex("FFE0B0"));
        canvas.OvalLine(-8, -56, 26, 6, 2.5f, Hex("C98A5C"));
        canvas.Oval(-8, -22, 21, 20, Hex("3A2048"));
        if (isAway)
        {
            // The two eyes, at -16 and 0, lie evenly about the hollow's middle at -8.
            foreach (var x in new[] { -16, 0 }) canvas.Disc(x, -24, 5, LampLight);
            return;
        }
        using var top = canvas.At(-8, -52, scale: 0.95f);
        canvas.Chipmunk();
    }

    static void LeafPile(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(638, 1466, scale: 0.96f);
        if (isWorn) // sodden, and the rake forgotten in it
        {
            // Drawn before the heap, so the leaves bury the lower end of its handle while the
            // tines stand clear.
            Rake(canvas, -14, -18, 12);
            canvas.LeafPile(0, -4, 156, 56, Colors("C0A08A A8846E 8E6A62 785458 5E4450"));
            return;
        }
        canvas.LeafPile(4, -4, 154, 96, Colors("FFF08A FFD84A FFB836 F58A36 E4573E"));
        // Turn and colour come from x, so no random numbers are needed. Adding 72 keeps the index
        // from going negative, as the leftmost leaf is at -72: that one gets 0, the one at -50
        // gets 22 % 5 = 2. A leaf farther left could give a negative index and throw.
        foreach (var (x, y) in ((int, int)[])[(-72, -6), (-50, 5), (-14, 8), (32, 6), (70, -2), (82, -20)])
            canvas.MapleLeaf(x, y, 27, x * 7, Foliage[(x + 72) % 5]);
        foreach (var (x, y, size) in ((int, int, int)[])[(-44, -78, 14), (10, -96, 18), (38, -48, 12)]) canvas.Spark(x, y, size, White);
    }

    static void Rake(SKCanvas canvas, float x, float foot, float turn)
    {
        using var place = canvas.At(x, foot, turn);
        using var rake = Svg("M0 0V-112M0-112L-32-142M0-112L-17-148M0-112V-151M0-112L17-148M0-112L32-142M-19-130Q0-138 19-130");
        // The shadow's offset is applied inside the turned space, so its direction turns with the
        // rake.
        using (canvas.At(4, 4)) canvas.ShapeLine(rake, 8, Shadow.WithAlpha(80), blur: 3);
        canvas.ShapeLine(rake, 9, Hex("8A5048"));
        canvas.ShapeLine(rake, 4.5f, Hex("F0B880"));
    }
}

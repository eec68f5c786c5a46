/*
 * Paints five autumn scenes with Skia, each split into a far land and a near frame. Background
 * calls the land first, softens it behind the tiles and then lets the near part draw over it, so
 * what must stay crisp belongs in the second method. Later calls cover earlier ones, which makes
 * the order of lines the order of depth. The helpers in the lower half draw things that scenes
 * repeat or that need many strokes, and they seed their random numbers from their arguments, so
 * that the same call scatters things the same way again.
 */
using Velmora.Game.Merge;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Coloured woods that have taken on a shape: a gate for the sun, a leaf, a fox. A way or a brook leads into most.</summary>
static class AutumnLane
{
    /// <summary>
    /// Land first, near second. The pairs belong together: RabbitByTheWall draws the head and tail
    /// of the fox whose back is FoxHill, and OwlInGinkgo strews leaves on the river of GinkgoRiver.
    /// The colours below are set after this list, which works because it merely stores the methods
    /// and draws nothing yet.
    /// </summary>
    public static readonly Background[] All =
    [
        new(SunGate, HedgehogInLeaves),
        new(LeafLake, ChipmunkInCanoe),
        new(MillAtDusk, DucksAmongLeafBoats),
        new(FoxHill, RabbitByTheWall),
        new(GinkgoRiver, OwlInGinkgo),
    ];

    /// <summary>
    /// Mixed has the reds at 0 to 3 and the golds at 4 to 7, and ChipmunkInCanoe picks from it by
    /// number. It must stay behind the other two, since static fields are set in the order they are
    /// written.
    /// </summary>
    static readonly SKColor[] Crimson = Colors("C8285A E8384E F0583C F4783C"), Gold = Colors("F08C34 FFA834 FFC83A F8E06A"), Mixed = [.. Crimson, .. Gold];
    static readonly SKColor Bark = Hex("8A5048"), Amethyst = Hex("6A2458");

    /// <summary>The crowns of an alley leave a round gate, and the low sun stands in it.</summary>
    static void SunGate(SKCanvas canvas)
    {
        // Sun, lane, trunks and crowns share x as their axis. Move one without the others and the
        // sun no longer stands in the gate.
        const float x = 540, horizon = 610;
        SKPoint sun = new(x, 440);
        canvas.Backcloth(SceneFrame.Top, 640, Colors("E85A4A FF8A48 FFB850 FFCC6A"));
        canvas.Glow(sun.X, sun.Y, 460, Hex("FFE48C"), Hex("FFC858", 200), Hex("FFB040", 0));
        canvas.Disc(sun.X, sun.Y, 92, Hex("FFF0A8"), Hex("FFDC78"));
        canvas.Hill(new(horizon - 40, 12, 2), Hex("F8B060"), Hex("E88A50"), edge: 4);
        using (var meadow = Svg($"M-20 {horizon}Q540 {horizon - 20} 1100 {horizon}V2200H-20Z")) canvas.Shape(meadow, Colors("FFC050 F08C44 D8604A A44258 6A2C58"));
        // The lane is 80 wide where it begins, 10 above the horizon, and 1240 wide at 2200, so its
        // lower corners lie outside the picture.
        using (var lane = Svg($"M{x - 40} {horizon - 10}H{x + 40}Q{x + 110} 1100 {x + 620} 2200H{x - 620}Q{x - 110} 1100 {x - 40} {horizon - 10}Z"))
        {
            canvas.ShapeLine(lane, 40, Hex("FFE08A", 120), blur: 18);
            canvas.Shape(lane, Colors("FFD880 FAA468 EC7468 CC506C 983A6C"));
        }
        // Four rows of trees from far to near, so that each larger row covers the one behind.
        // Distances from the axis and the horizon are multiplied by size, which makes the rows
        // shrink towards one point: the feet stand at 656 for 0.62 and at 795 for 2.5.
        foreach (var (size, near, leaves) in new[] { (0.62f, 0.1f, "FFE070 FFC850"), (0.98f, 0.35f, "FFBC40 FF9C3C"), (1.55f, 0.7f, "F8803A EE5E3E"), (2.5f, 1, "D83A4A B82E5A") })
        {
            var colors = Colors(leaves);
            float foot = horizon + 74 * size, middle = horizon - 210 * size;
            foreach (var side in (int[])[-1, 1])
            {
                canvas.LongShadow(sun, x + side * 250 * size, foot, 24 * size, 800 * size, Amethyst);
                canvas.Trunk(x + side * 250 * size, foot, 44 * size, 480 * size, Hex("FFC070").Mix(Hex("8A4450"), near), gnarls: 4);
            }
            // The outer ring goes first, and the inner crowns then lie over it and form the edge
            // of the gate. Each ring starts 10 degrees later than the one inside it while crowns
            // are 20 apart, so they sit in each other's gaps.
            for (var ring = 2; ring >= 0; ring--)
            {
                for (var turn = 170 + ring * 10; turn <= 370 - ring * 10; turn += 20)
                {
                    var spot = OnCircle(x, middle, size * (290 + 66 * ring), turn);
                    // Saves drawing crowns far beyond the sides. The largest row has a limit of
                    // 540 + 175 = 715 from the axis, so its outer ring, with a radius of 1055,
                    // keeps just the crowns near the top.
                    if (MathF.Abs(spot.X - x) > 540 + 70 * size) continue;
                    // The two colours take turns: 170 / 20 is 8 and gives the first, 190 / 20 is 9
                    // and gives the second. Outer rings of near rows take on more of the dark
                    // violet.
                    canvas.Crown(spot.X, spot.Y, 78 * size, 72 * size, colors[turn / 20 % 2].Mix(Amethyst, ring * 0.14f * near), 34);
                }
            }
        }
        canvas.Glow(sun.X, sun.Y, 620, Hex("FFE080", 90), Hex("FFB850", 50), Hex("FFB850", 0));
        canvas.Falloff(sun, 1560, "FFFFFF FFFFFF F0B0C0 9A5A90");
    }

    /// <summary>
    /// The depth comes from the order: two piles at 1400, the shadows, bicycle and hedgehog at
    /// about 1368, and at last the large piles at 1800 and 1940 in front of them.
    /// </summary>
    static void HedgehogInLeaves(SKCanvas canvas)
    {
        canvas.Bough("M-60 -250Q540 -170 1140 -250", 110, Bark, Crimson, MapleArt.MapleLeaf);
        canvas.Bough("M-60 -120Q140 -60 330 70", 92, Bark, Crimson, MapleArt.MapleLeaf);
        canvas.Bough("M1150 -190Q960 -20 800 -10", 92, Bark, Crimson, MapleArt.MapleLeaf);
        canvas.Bough("M1160 -20Q1060 110 940 180", 80, Bark, Mixed, MapleArt.MapleLeaf);
        canvas.Bough("M-60 60Q120 150 320 176", 70, Bark, Mixed, MapleArt.MapleLeaf);
        using (canvas.At(226, 168, scale: 1.2f)) canvas.CheerfulBird(Hex("3CA4D8"));
        // Both palettes are turned round, so the colours run from light yellow to deep red without
        // a jump. Reverse yields a new sequence here, and the shared arrays keep their order.
        canvas.LeafPile(30, 1400, 330, 170, [.. Gold.Reverse(), .. Crimson.Reverse()]);
        canvas.LeafPile(1060, 1400, 260, 200, [.. Gold.Reverse(), .. Crimson.Reverse()]);
        FallenLeaves(canvas, 1130, 110, Mixed, MapleArt.MapleLeaf);
        canvas.Oval(250, 1368, 90, 11, Amethyst.WithAlpha(170), blur: 7);
        canvas.Oval(806, 1370, 150, 12, Amethyst.WithAlpha(170), blur: 8);
        // This clip has to end before the hedgehog is drawn: he sits at 250, left of the
        // rectangle's edge at 580, and would be cut away.
        using (canvas.Inside(new SKRect(580, 1100, 1040, 1390)))
            canvas.WithLitEdge(new(0, -5), Hex("FFE69A"), () =>
            {
                using var place = canvas.At(806, 1368, scale: 1.5f);
                canvas.Bicycle(Hex("2FA8A0"));
            });
        using (canvas.At(250, 1368, scale: 1.4f)) canvas.Hedgehog();
        canvas.LeafPile(110, 1800, 520, 300, [.. Gold.Reverse(), .. Crimson.Reverse()]);
        canvas.LeafPile(990, 1940, 480, 240, [.. Gold.Reverse(), .. Crimson.Reverse()]);
    }

    /// <summary>Among the woods lies a lake in the shape of a maple leaf. Its stalk is the brook that leaves it.</summary>
    static void LeafLake(SKCanvas canvas)
    {
        canvas.Backcloth(SceneFrame.Top, 460, Colors("1F7CB8 4CB4CC A8E8D8 FFF4D0"));
        canvas.Glow(250, 330, 520, Hex("FFFCE0", 230), Hex("FFF4C0", 90), Hex("FFF4C0", 0));
        canvas.Hill(new(360, 60, 1.2f), Hex("98B0D8"), Hex("E8B8B8"), edge: 4);
        canvas.Hill(new(430, 34, 3.3f), Hex("E89A90"), Hex("F0A070"), edge: 4);
        using (var land = Svg("M-60 480Q300 440 620 470T1140 470V2200H-60Z"))
        {
            canvas.Shape(land, Colors("E8804A C04A48 7A2C50"));
            canvas.Woodland(land, 40, 130, Mixed);
        }
        // One half of the leaf, from the tip at (0, -100) to the stalk at (0, 38), closed along x
        // = 0. The other half is the same outline mirrored, so a change here keeps the lake even.
        const string half = "M0-100Q8-74 22-60Q32-62 42-72Q36-50 38-34Q48-40 62-52Q64-44 70-38Q84-40 100-40Q86-22 80-12Q88-4 94 4Q68 12 54 24Q56 34 60 46Q30 36 0 38Z";
        using SKPath leaf = Svg(half), other = Svg(half),
            brook = LaneArt.Edges("M540 1230C530 1330 620 1390 600 1480S420 1720 560 2240", 0.6f, y => float.Lerp(60, 350, MathF.Pow((y - 1230) / 970, 1.2f))).Strip();
        // Scales and moves the half to its place: the point (100, -40) lands on (1000, 944), and
        // with -4.6 in the next line on (80, 944).
        leaf.Transform(new(4.6f, 0, 540, 0, 4.4f, 1120, 0, 0, 1));
        // The leaf ends in the middle at 38 * 4.4 + 1120 = 1287 and the brook begins at 1230, so
        // they overlap and the union is one water. The brook's breadth uses a power of (y - 1230),
        // which is not a number for smaller y: move its start and that value together.
        other.Transform(new(-4.6f, 0, 540, 0, 4.4f, 1120, 0, 0, 1));
        using SKPath lake = leaf.Op(other, SKPathOp.Union), both = lake.Op(brook, SKPathOp.Union);
        using var round = Strokes.Line(34, White);
        // With StrokeAndFill the path holds the water and its 34 wide outline, so the shore moves
        // out by 17. A plain stroke would leave a band along the shore. Simplify then removes the
        // overlaps, or later lines would also follow the inner contours.
        round.Style = SKPaintStyle.StrokeAndFill;
        using SKPath rounded = round.GetFillPath(both)!, water = rounded.Simplify();
        using (canvas.At(0, -10)) canvas.ShapeLine(water, 40, Hex("7A1C4A", 190), blur: 8);
        // The water is filled over this line and hides its inner half, so 9 of the 18 remain as a
        // bright bank.
        canvas.ShapeLine(water, 18, Hex("FFE4B0"));
        canvas.Shape(water, Colors("D4F8E0 7CDCD4 38B4C8 2490BC 1C6CA4 1C4C88"));
        // Holds until the method ends, so neither the shade nor the glints below spill onto the
        // land.
        using var inside = canvas.Inside(water);
        using (canvas.At(0, 16)) canvas.ShapeLine(water, 26, Hex("B83C5C", 130), blur: 10); // the woods look into it
        foreach (var (x, y, length) in ((int, int, int)[])[(430, 950, 200), (640, 1030, 260), (360, 1090, 240), (640, 1180, 300), (560, 1500, 160), (480, 1720, 240)])
            canvas.Oval(x, y, length * 0.5f, 7, White.WithAlpha(110), blur: 4);
    }

    static void ChipmunkInCanoe(SKCanvas canvas)
    {
        canvas.Billow(150, 200, 400, Hex("FFFDF2"), Hex("F0A8A4"));
        canvas.Billow(560, -60, 300, Hex("FFFDF2"), Hex("F0A8A4"));
        canvas.Bough("M1160 -150Q1000 -60 880 110", 96, Bark, Crimson, MapleArt.MapleLeaf);
        canvas.Bough("M1180 40Q1080 110 1010 250", 84, Bark, Mixed, MapleArt.MapleLeaf);
        canvas.Oval(540, 1302, 130, 12, Hex("123C78", 190), blur: 7);
        using (canvas.At(540, 1298, turn: -3))
        {
            canvas.Canoe(240, Hex("F0445A"));
            using (canvas.At(0, -16, scale: 1.24f)) canvas.Chipmunk();
            // The canoe is drawn twice with the chipmunk between. This outline dips from -104 at
            // the ends to -44 in the middle, and below it the second canoe covers him. Both canoes
            // need the same size and colour, or a seam shows.
            using var side = Svg("M-140-104H-116Q-112-100-110-84Q-70-44 0-44T110-84Q112-100 116-104H140V40H-140Z");
            using var clip = canvas.Inside(side); // it hides his feet
            canvas.Canoe(240, Hex("F0445A"));
        }
        // The last number picks from Mixed: 5 is a gold, 1 a red. Even ones get yellowish lights,
        // odd ones pink. The list runs from 1480 down to 2140, so nearer shrubs cover farther
        // ones.
        foreach (var (x, y, width, color) in ((int, int, int, int)[])
            [(60, 1480, 260, 5), (1040, 1500, 280, 1), (-10, 1640, 330, 2), (1080, 1690, 340, 6), (110, 1810, 330, 0), (960, 1880, 360, 3), (0, 1980, 420, 6), (1080, 2080, 460, 1), (180, 2140, 420, 3)])
            canvas.Shrub(x, y, width, Mixed[color], Hex(color % 2 == 0 ? "FFF0B0" : "FFB8D0"));
    }

    /// <summary>The last light lies on the mill's pond, and the wheel goes on turning.</summary>
    static void MillAtDusk(SKCanvas canvas)
    {
        const float shore = 1300;
        canvas.Backcloth(SceneFrame.Top, 1050, Colors("2E2470 5A3C98 A054A8 F08098 FFC08A"));
        canvas.Glow(250, 950, 760, Hex("FFDCA0", 230), Hex("FF9C80", 100), Hex("FF9C80", 0));
        canvas.Hill(new(810, 60, 2.2f), Hex("8A54A8"), Hex("D070A0"), edge: 4);
        using (var pond = Svg($"M-40 {shore - 20}H1140V2200H-40Z")) canvas.Shape(pond, Colors("FFB890 D0749C 7450A4 40388C 2C2468"));
        // Reflection gets the same method that the next line calls, so a change to the shore also
        // reaches its mirror image. The pond has to be there before, and the real shore comes
        // after.
        canvas.Reflection(shore, 170, Shore, depth: 560);
        Shore(canvas);
        foreach (var (x, y, length) in ((int, int, int)[])[(560, 1336, 300), (820, 1360, 260), (420, 1430, 380), (700, 1500, 300), (250, 1560, 260)])
            canvas.Oval(x, y, length * 0.5f, 6, Hex("FFE0C0", 130), blur: 4);
        canvas.Falloff(new(400, 990), 1500, "FFFFFF FFFFFF D8C0F0 8C78D0");

        static void Shore(SKCanvas canvas)
        {
            canvas.Forest(new(930, 24, 1), 110, 3, Colors("C85A80 F0805A B04C80 F8A050"), Hex("A060A8", 70));
            using (var bank = Svg($"M-40 1120Q300 1070 640 1120T1140 1090V{shore}H-40Z")) canvas.Shape(bank, Colors("F0905C B0587A 6A3A70"));
            canvas.MapleTree(60, 1240, 620, Hex("E8483E"));
            using (canvas.Dimmed(Hex("E8ACB4"))) canvas.Cottage(430, shore - 14, 690, Hex("C84A6A"), isLivedIn: true, hasSmoke: false);
            // These come after the dimming has ended, so the lights keep their full strength on
            // the darkened cottage.
            foreach (var (x, y) in ((int, int)[])[(208, 1128), (420, 1128), (314, 932)]) canvas.Glow(x, y, 110, Hex("FFE490", 230), Hex("FFB050", 90), Hex("FFB050", 0));
            canvas.Glow(790, 1180, 330, Hex("FFC890", 190), Hex("FF9C80", 70), Hex("FF9C80", 0));
            // The paddles reach 116 * 2.9 = 336 below the middle of the wheel, down to 1426. The
            // clip cuts them off at 1300, where the water begins.
            using (canvas.Inside(new SKRect(0, 0, 1080, shore))) MillWheel(canvas, 790, 1090, 290);
        }
    }

    static void DucksAmongLeafBoats(SKCanvas canvas)
    {
        canvas.Stars(new(0, SceneFrame.Top, 1080, 260), 60);
        canvas.Glow(180, 190, 230, Hex("FFE8D0", 120), Hex("FFD0D8", 40), Hex("FFD0D8", 0));
        // Two arcs between the same two points, with radius 74 outside and 60 on the way back,
        // leave a crescent.
        using (var moon = Svg("M200 120A74 74 0 1 0 256 214A60 60 0 1 1 200 120Z")) canvas.Shape(moon, Hex("FFFDF0"), Hex("FFE0B8"));
        canvas.Bough("M1160 -190Q960 -80 780 -50", 90, Bark, Crimson, MapleArt.MapleLeaf);
        canvas.Bough("M1170 -20Q1060 30 960 170", 84, Bark, Mixed, MapleArt.MapleLeaf);
        foreach (var (x, y, size) in ((int, int, int)[])[(330, 1450, 70), (600, 1500, 84), (190, 1520, 90), (470, 1886, 80), (640, 1896, 70), (540, 2130, 90)])
            LeafBoat(canvas, x, y, size);
        foreach (var (x, foot, size) in ((int, int, float)[])[(20, 1700, 0.9f), (1060, 1760, 1), (-10, 2010, 1.4f), (1080, 2130, 1.5f)]) Reeds(canvas, x, foot, size);
        using (canvas.At(330, 1366, scale: 1.7f)) canvas.PaddlingDuck(Hex("FFE9B0"));
        using (canvas.At(470, 1370, scale: 1.05f)) canvas.PaddlingDuck(Hex("FFD84A"));
    }

    /// <summary>A hill sleeps in the morning mist. This is its back.</summary>
    static void FoxHill(SKCanvas canvas)
    {
        canvas.Backcloth(SceneFrame.Top, 760, Colors("4C88D0 8CB8E0 F0C8CC FFC49C"));
        canvas.Glow(780, 270, 520, Hex("FFFCE0", 250), Hex("FFE8B0", 150), Hex("FFD8A8", 0));
        canvas.Hill(new(500, 60, 2.2f), Hex("C0B4DC"), Hex("F4CCC8"), edge: 4);
        canvas.Hill(new(600, 34, 0.4f), Hex("D49CB8"), Hex("FAC8A8"), edge: 4);
        using (var meadow = Svg("M-40 900Q400 820 1140 900V2200H-40Z")) canvas.Shape(meadow, Colors("F4BCA8 DCA8B8 AC88BC 7C68A8 54488C"));
        // The tail in FoxAsleep lies along the lower edge of this back, so the two outlines have
        // to be moved together.
        using var back = Svg("M50 1330Q20 1080 170 990Q320 930 420 830C510 740 610 700 720 700C890 700 1000 810 1024 970Q1060 1150 990 1400Z");
        canvas.ShapeLine(back, 40, Hex("FFE8B0", 150), blur: 26);
        canvas.WithLitEdge(new(3, -6), Hex("FFDC98"), () => canvas.Woodland(back, 36, 44, Colors("C04A38 D05A38 E0703C")));
        foreach (var (x, y, half) in ((int, int, int)[])[(130, 1010, 260), (1010, 900, 240)]) canvas.Oval(x, y, half, half * 0.1f, Hex("FFE0D0", 150), blur: 24);
    }

    /// <summary>He has laid his tail around himself, and his head on it.</summary>
    static void FoxAsleep(SKCanvas canvas)
    {
        // RabbitByTheWall calls this, not FoxHill, so head and tail stay crisp while the back is
        // softened. The tail comes first, then its pale tip, then the head that rests on it.
        SKColor[] rust = Colors("F0743C F8903C FFAC50"), cream = Colors("FFE0B8 FFEACC FFF4E0"), dark = Colors("8A3C50 9C4850");
        const string tail = "M1010 1090Q1130 1300 990 1420Q820 1560 480 1540Q200 1520 80 1420Q40 1350 100 1320Q300 1370 520 1340Q780 1300 850 1180Q910 1090 1010 1090Z";
        foreach (var (x, y, half) in ((int, int, int)[])[(130, 1080, 300), (700, 1070, 240)]) canvas.Oval(x, y, half, half * 0.09f, Hex("FFE4D4", 110), blur: 26);
        Shade(tail, 90);
        Wood(tail, rust);
        // The tip repeats the tail's own points at its left end, (80, 1420), (40, 1350) and (100,
        // 1320), so that both edges coincide there.
        Wood("M440 1350Q370 1450 420 1536Q190 1520 80 1420Q40 1350 100 1320Q270 1364 440 1350Z", cream);
        // From here to the end the middle of the head is the origin, also for Shade and Wood: a
        // width of 110 comes out as about 94.
        using var head = canvas.At(376, 1353, turn: -2, scale: 0.85f);
        const string face = "M-262-84Q-230-168-110-177Q0-184 110-177Q230-168 262-84L0-4Z";
        Shade(face, 110);
        // The sign mirrors one ear into two. They are drawn before the face, which covers their
        // lower ends.
        foreach (var side in (int[])[-1, 1])
        {
            Wood($"M{side * 236}-116Q{side * 258}-212 {side * 220}-264Q{side * 146}-222 {side * 96}-168Z", rust);
            Wood($"M{side * 216}-146Q{side * 226}-200 {side * 210}-230Q{side * 166}-200 {side * 136}-162Z", dark);
        }
        Wood(face, rust);
        Wood("M-262-84Q-90-116 0-40Q90-116 262-84Q190-40 120-16Q50 16 0 16T-120-16Q-190-40-262-84Z", cream);
        canvas.Curve("M-164-126Q-120-84-74-116M164-126Q120-84 74-116", 15, Hex("5A2848"));
        canvas.Oval(0, -20, 34, 25, Hex("4A2444"));

        void Shade(string outline, float width)
        {
            using var land = Svg(outline);
            canvas.ShapeLine(land, width, Hex("6A2450", 190), blur: 26);
        }

        void Wood(string outline, SKColor[] colors)
        {
            // The dark line goes under the trees, so that parts of the same colour still stand
            // apart where they overlap.
            using var land = Svg(outline);
            canvas.ShapeLine(land, 12, Hex("7A3058", 130), blur: 8);
            canvas.Woodland(land, 25, 30, colors);
        }
    }

    /// <summary>As long as he sleeps, somebody dares to come quite close.</summary>
    static void RabbitByTheWall(SKCanvas canvas)
    {
        // The fox has to come first: trees, birches, wall and rabbit stand in front of him.
        FoxAsleep(canvas);
        // The height also picks one of the first three reds: 170 gives 17 % 3 = 2, 130 and 100
        // give 1, and 120 gives 0.
        foreach (var (x, foot, size) in ((int, int, int)[])[(1000, 1490, 170), (900, 1520, 130), (610, 1520, 100), (690, 1530, 120)])
            canvas.MapleTree(x, foot, size, Crimson[size / 10 % 3]);
        Birch(canvas, "M-40 1550Q30 1200 -30 500Q-60 100 10 -260H90Q20 100 56 500Q98 1200 88 1550Z");
        Birch(canvas, "M1016 1570Q1060 1200 1040 700Q1030 200 1064 -260H1120V1570Z");
        canvas.Bough("M20 -190Q160 -90 330 -120", 76, Hex("C8B4C0"), Gold, MapleArt.MapleLeaf);
        canvas.Bough("M20 20Q100 40 210 150", 70, Hex("C8B4C0"), Gold, MapleArt.MapleLeaf);
        canvas.Bough("M1080 -140Q960 -60 800 -130", 76, Hex("C8B4C0"), Gold, MapleArt.MapleLeaf);
        canvas.Bough("M1080 60Q1010 100 930 90", 66, Hex("C8B4C0"), Gold, MapleArt.MapleLeaf);
        canvas.StoneWall(new(-30, 1640), new(1110, 1680), 170, 30, Hex("B8A8CC"));
        canvas.Oval(900, 1320, 96, 90, Hex("7A3C70", 150), blur: 34);
        canvas.DaisyRabbit(900, 1370, 190);
        foreach (var (x, y, width, heather) in ((int, int, int, string)[])
            [(180, 1760, 330, "D070D0"), (880, 1790, 350, "B458C8"), (520, 1770, 330, "E080C8"), (300, 1940, 260, "D070D0"), (760, 1960, 280, "E080C8"), (60, 1960, 330, "B458C8"), (1020, 1980, 340, "C464CC"), (520, 2020, 330, "B458C8"), (230, 2120, 400, "C864C8"), (860, 2140, 420, "A850C0")])
            canvas.Shrub(x, y, width, Hex(heather), Hex("FFC8F0"));
        canvas.Pumpkin(420, 1908, 120);
        canvas.Pumpkin(510, 1914, 84);
    }

    /// <summary>By moonlight, a lane under ginkgo trees is a river of gold.</summary>
    static void GinkgoRiver(SKCanvas canvas)
    {
        canvas.Backcloth(SceneFrame.Top, 760, Colors("16205C 263A90 4468B8 80A4D8"));
        canvas.Glow(330, 330, 480, Hex("E8F0FF", 190), Hex("A8C0FF", 70), Hex("A8C0FF", 0));
        canvas.Disc(330, 330, 104, Hex("FFFDF0"), Hex("FFECC0"));
        canvas.Hill(new(600, 60, 2.2f), Hex("4464B4"), Hex("5C7CC8"), edge: 4);
        canvas.Hill(new(690, 30, 1), Hex("34509C"), Hex("1E2C6C"), edge: 4);
        using var way = GinkgoWay();
        canvas.ShapeLine(way, 80, Hex("FFC040", 110), blur: 36);
        canvas.Shape(way, Colors("FFF4A0 FFE060 FFD040 FFBC3C FFA844"));
        // Clipped to the river, so half of the line's width shows, as a darker rim along the
        // inside of the banks.
        using (canvas.Inside(way)) canvas.ShapeLine(way, 40, Hex("F08838", 150), blur: 14);
        // Sorted by foot, from 690 to 1500, so that nearer trees cover farther ones. The golden
        // patch under each grows with it: a height of 500 gives one 420 wide and 100 high.
        foreach (var (x, foot, height) in ((int, int, int)[])
            [(590, 690, 90), (960, 760, 170), (470, 800, 170), (250, 880, 230), (980, 960, 290), (70, 1000, 330), (680, 1120, 330), (1040, 1290, 400), (100, 1470, 500), (460, 1500, 260)])
        {
            canvas.Oval(x, foot, height * 0.42f, height * 0.1f, Hex("FFC83C", 200), blur: height * 0.04f);
            canvas.MapleTree(x, foot, height, Hex("FFCC3A"));
        }
        canvas.Falloff(new(540, 760), 1560, "FFFFFF FFFFFF D0D0F8 9094E0");
    }

    static void OwlInGinkgo(SKCanvas canvas)
    {
        canvas.Bough("M1160 -170Q960 -60 790 -70", 90, Hex("5A4878"), Gold, GinkgoLeaf);
        canvas.Bough("M1170 20Q1060 60 960 190", 84, Hex("5A4878"), Gold, GinkgoLeaf);
        canvas.Bough("M-80 60Q60 180 270 190", 80, Hex("5A4878"), Gold, GinkgoLeaf);
        using (canvas.Dimmed(Hex("D8DCF8")))
        using (canvas.At(200, 182, scale: 1.15f)) canvas.LearnedOwl(Hex("B87448"));
        // The land is drawn in another pass, so the river is built again from the same curve. That
        // keeps these leaves on it.
        using (var way = GinkgoWay()) FallenLeaves(canvas, 1340, 420, Gold, GinkgoLeaf, way);
        foreach (var (x, y, width) in ((int, int, int)[])
            [(20, 1900, 300), (1040, 1900, 360), (190, 1960, 260), (40, 2110, 420), (1080, 2100, 440)])
            canvas.Shrub(x, y, width, Hex("2C8C8C"), Hex("A8D8FF"));
        canvas.GlobeLamp(130, 1764, 1.1f);
        // Mouse, canoe and lantern share this place and its tilt. The mouse comes before the
        // canoe, whose side then hides what reaches below the rim.
        using var boat = canvas.At(800, 1362, turn: -5, scale: 1.08f);
        using (canvas.At(-30, -20, scale: 1.2f)) canvas.HungryMouse();
        canvas.Canoe(240, Hex("3C64C8"));
        canvas.FoxWoodsLantern(40, -52, 76, isLit: true);
    }

    /// <summary>Its paddles are wet, and its foot is in the pond.</summary>
    static void MillWheel(SKCanvas canvas, float x, float y, float radius)
    {
        var wood = Hex("A85C50");
        // From here on 100 units are the radius, so the numbers below hold for a wheel of another
        // size as well.
        using var place = canvas.At(x, y, scale: radius / 100);
        canvas.Disc(0, 0, 92, Hex("3A1C50", 70));
        // The far rim, darker and shifted a little, gives the wheel its thickness.
        using (canvas.At(9, -4)) canvas.Hoop(90, 14, wood.Mix(Amethyst, 0.6f));
        // Fifteen paddles, from 8 to 344 degrees. The eight spokes follow, then the near rim over
        // their ends at 88 and the hub over their start.
        for (var turn = 8; turn < 360; turn += 24)
        {
            using var paddle = canvas.At(0, 0, turn);
            canvas.Box(new(-5, -116, 13, -74), 3, Hex("F4B088"), wood, wood.Mix(Amethyst, 0.5f));
        }
        for (var turn = 20; turn < 380; turn += 45)
        {
            var end = OnCircle(0, 0, 88, turn);
            canvas.Rod(0, 0, end.X, end.Y, 11, wood);
        }
        canvas.Hoop(90, 13, wood.Mix(Hex("FFC890"), 0.25f));
        canvas.Ball(0, 0, 17, Hex("FFD0A0"), Hex("7A3A50"));
        foreach (var (reach, width, alpha) in ((int, int, byte)[])[(112, 15, 150), (106, 6, 210), (118, 5, 190)]) canvas.Arc(reach, -78, 104, width, Hex("D8ECFF", alpha));
    }

    /// <summary>
    /// The foot is the seed, so a clump keeps its shape from one drawing to the next, and clumps at
    /// other heights get other numbers. Another call to chance in the loop would change the stalks
    /// after it.
    /// </summary>
    static void Reeds(SKCanvas canvas, float x, float foot, float size)
    {
        var chance = new Random((int)foot);
        using var place = canvas.At(x, foot, scale: size);
        // 25 stalks spread like a fan: the outermost stand 132 from the middle and lean about 29
        // degrees, give or take 5.
        for (var i = -12; i <= 12; i++)
        {
            using var stalk = canvas.At(i * 11, chance.Next(-10, 10), i * 2.4f + chance.Next(-5, 6), chance.Between(0.7f, 1.1f));
            // Nine of them carry a brown head, from -12 to 12 in steps of three. The remainder is
            // 0 for negative multiples too.
            if (i % 3 == 0)
            {
                canvas.Straight(0, 0, 0, -330, 4, Hex("E0A088"));
                canvas.Box(new(-10, -300, 10, -226), 10, Hex("F09A64"), Hex("8A4450"));
                continue;
            }
            using var blade = Svg($"M-6 0Q-4-160 {i * 4}-290Q8-150 6 0Z");
            canvas.Shape(blade, Hex("E8A08C"), Hex("A0648C"), Hex("4C3474"));
        }
    }

    /// <summary>A leaf that carries a candle over the water.</summary>
    static void LeafBoat(SKCanvas canvas, float x, float y, float size)
    {
        // The reflection and the glow are drawn before the scaling below, so they work with size
        // itself, while leaf and candle count in hundredths of it.
        canvas.LampReflection(x, y + size * 0.24f, Hex("FFB860"));
        canvas.Glow(x, y - size * 0.2f, size * 1.5f, Hex("FFC860", 170), Hex("FF9040", 60), Hex("FF9040", 0));
        using var place = canvas.At(x, y, scale: size / 100);
        // This moves nothing. It ends the flattening with its block, so the leaf lies on the water
        // and the candle still stands upright.
        using (canvas.At(0, 0))
        {
            canvas.Scale(1, 0.4f);
            canvas.MapleLeaf(0, 0, 130, 70, Hex("F4683C"));
        }
        canvas.Box(new(-12, -42, 12, 0), 5, Hex("FFF6D8"), Hex("F4B080"));
        canvas.Flame(0, -40, 26);
    }

    static void Birch(SKCanvas canvas, string outline)
    {
        using var trunk = Svg(outline);
        canvas.Across(outline, "FFFFFF FFF0E8 DCC4DC 9C84B4");
        using var inside = canvas.Inside(trunk);
        // The seed is the length of the text, so even another space in an outline moves the marks
        // on that trunk.
        var chance = new Random(outline.Length);
        for (var y = trunk.Bounds.Top; y < trunk.Bounds.Bottom; y += chance.Next(30, 90))
        {
            // The place is chosen within the bounds, which are wider than the curved trunk. The
            // clip above cuts off what falls beside it.
            using var mark = canvas.At(chance.Between(trunk.Bounds.Left, trunk.Bounds.Right), y, chance.Next(-8, 8));
            canvas.Oval(0, 0, chance.Next(16, 40), chance.Next(4, 10), Hex("5A3C64", 210));
        }
    }

    /// <summary>
    /// The breadth value grows from 14 at 660 to 230 at 2060 and goes on growing below, as Lerp has
    /// no limit. Each call builds a new path, which the caller disposes of.
    /// </summary>
    static SKPath GinkgoWay() => LaneArt.Edges(
        "M700 660C860 720 900 800 640 860S120 980 260 1140S980 1300 860 1520S400 1760 560 2240", 0.5f, y => float.Lerp(14, 230, (y - 660) / 1400)).Strip();

    /// <summary>On the ground, larger towards the front. Few lie beside the way, if there is one.</summary>
    static void FallenLeaves(SKCanvas canvas, float top, int count, SKColor[] colors, BoughArt.Leaf leaf, SKPath? way = null)
    {
        var chance = new Random(count);
        for (var i = 0; i < count; i++)
        {
            // Cuts the ground into as many strips as there are leaves and puts each somewhere in
            // its own: of 110, number 55 falls between 0.5 and 0.51. They are spread evenly and
            // come from back to front without sorting.
            var near = (i + chance.NextSingle()) / count;
            float x = chance.Next(-20, 1100), y = float.Lerp(top, SceneFrame.Bottom, near), size = float.Lerp(26, 80, near) * chance.Between(0.7f, 1.2f);
            // Without a way the comparison is null == false, which is false, so no leaf is left
            // out. With one, a leaf beside it stays when its number divides by five.
            if (way?.Contains(x, y) == false && i % 5 > 0) continue;
            canvas.Oval(x + size * 0.08f, y + size * 0.1f, size * 0.45f, size * 0.3f, Shadow.WithAlpha(80), blur: 4);
            leaf(canvas, x, y, size, chance.Next(360), colors[chance.Next(colors.Length)]);
        }
    }

    /// <summary>A fan with a notch, as the ginkgo has it.</summary>
    static void GinkgoLeaf(SKCanvas canvas, float x, float y, float size, float turn, SKColor color)
    {
        // The outline is about 120 high, so size is the height on the canvas. The parameters are
        // those of BoughArt.Leaf, which lets boughs and FallenLeaves take this method in place of
        // the maple leaf.
        using var place = canvas.At(x, y, turn, size / 120);
        using var leaf = Svg("M-3 64Q-2 30-12 14Q-60 10-74-18Q-54-56-10-54L0-30L10-54Q54-56 74-18Q60 10 12 14Q4 30 4 64Z");
        using var ribs = Svg("M0 20L-50-16M0 20L-26-40M0 20L26-40M0 20L50-16");
        canvas.RoundedShape(leaf, 6, color.Lighter(0.3f), color, color.Mix(Hex("B0582C"), 0.35f));
        canvas.ShapeLine(ribs, 3, color.Lighter(0.5f).WithAlpha(130));
    }
}

/*
 * Paints five city pictures on a SkiaSharp canvas, each made of two painters paired in the list at
 * the top. The first painter of a pair lays the backdrop and the far scenery; the second lays none
 * and draws straight over it, so it has to come after. Within a painter the order of calls is the
 * order of depth, and later shapes often hide the feet and seams of earlier ones. The scenes are
 * built around x = 540, the middle of a picture 1080 wide. No state is kept between calls and
 * random choices use fixed seeds, so towers, windows and rain come out alike at every painting;
 * the mirrored scenes, which are painted twice, depend on that.
 */
using Velmora.Game.Merge;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>The city after work: it has the eyes of a cat, an umbrella for everybody, and a road that has gone to sleep like a snail.</summary>
static class CityLights
{
    /// <summary>
    /// The order inside a pair matters: the first painter fills the sky, the second would stand on
    /// nothing without it. A new scene needs both, and the first should begin with a backcloth from
    /// SceneFrame.Top.
    /// </summary>
    public static readonly Background[] All =
    [
        new(CityCat, Roofs),
        new(SharedUmbrella, Puddles),
        new(NeonFlamingo, RoofPool),
        new(RingBridge, Quay),
        new(SnailRoad, LastCar),
    ];

    /// <summary>On which the houses below the umbrella stand.</summary>
    const float Street = 1290;

    /// <summary>Sunset: an old house with two gables looks over the roofs.</summary>
    static void CityCat(SKCanvas canvas)
    {
        canvas.Backcloth(SceneFrame.Top, 1700, Colors("3A2478 8438A4 E45890 FF8C68 FFB878 F08878 A04C98"));
        canvas.Glow(800, 330, 560, Hex("FFE0A0", 190), Hex("FFA080", 90), Hex("FFA080", 0));
        canvas.Disc(800, 330, 150, Hex("FFF2C0"), Hex("FFC070"));
        canvas.Skyline(1000, 460, Hex("D8609C"), Hex("FFD890"), 3);
        // Moves everything that follows in this method down by 430, so the eyes at y 730 appear at
        // 1160. Sun and skyline are drawn before it and keep their picture coordinates.
        using var lower = canvas.At(0, 430);
        using var cat = Svg(
            "M0 2200C20 1240 110 1080 170 1000C110 880 120 740 168 640C170 520 176 420 214 330C290 380 350 440 400 506Q540 470 680 506" +
            "C730 440 790 380 866 330C904 420 910 520 912 640C960 740 970 880 910 1000C970 1080 1060 1240 1080 2200Z");
        // The blurred line comes before the fill, which covers its inner half; only the outer half
        // remains, as a glow around the cat.
        canvas.ShapeLine(cat, 40, Hex("FFB080", 130), blur: 18);
        canvas.Shape(cat, Colors("9C4CA8 6C3490 583088 4C2C84 402474"));
        using (canvas.Inside(cat))
        {
            // The same outline again, now clipped to the cat, so that this time only the inner
            // half shows and lights the edge of the fur.
            canvas.ShapeLine(cat, 30, Hex("FFB088", 200), blur: 10);
            // The ears, mirrored about 540: side -1 puts the corners at x 240, 232 and 350, side 1
            // at 840, 848 and 730.
            foreach (var side in (int[])[-1, 1]) canvas.Outline($"M{540 + side * 300} 400L{540 + side * 308} 560L{540 + side * 190} 516Z", Hex("FF90A0"), Hex("D858A0"));
            // The fixed seed lights the same windows each time. About one cell in three gets a
            // box, and the clip cuts off whatever would reach beyond the cat.
            var chance = new Random(4);
            for (var y = 1000; y < 1900; y += 62)
                for (var x = 160; x < 960; x += 58)
                    if (chance.Next(3) == 0) canvas.Box(Around(x, y, 24, 34), 6, Hex("FFD880", 190), Hex("FF9C60", 190));
        }
        foreach (var side in (int[])[-1, 1])
        {
            var x = 540 + side * 172;
            canvas.Glow(x, 730, 210, Hex("FFD060", 150), Hex("FF9C50", 0));
            canvas.Disc(x, 730, 104, Hex("5C2C88"));
            canvas.Disc(x, 730, 90, Colors("FFF8B0 FFD048 FF9C38"));
            canvas.Oval(x, 730, 24, 74, Hex("3C1C68"));
            // The whiskers fan out because the fall counts a quarter at the root and double at the
            // tip. Whole-number division gives -12, 2 and 17, so they start at y 868, 882 and 897
            // and end at 790, 910 and 1030.
            foreach (var fall in (int[])[-50, 10, 70])
                canvas.Curve($"M{540 + side * 120} {880 + fall / 4}Q{540 + side * 320} {860 + fall} {540 + side * 500} {890 + fall * 2}", 10, Hex("FFD8B0", 190));
            canvas.Curve($"M540 890Q{540 + side * 40} 950 {540 + side * 96} 916", 14, Hex("FFB0A8"));
        }
        // The nose comes last because it covers the spot at 540 890 where the two halves of the
        // mouth meet.
        canvas.Outline("M492 846H588L540 896Z", Hex("FFA0A8"), Hex("E85C90"));
    }

    /// <summary>Somebody small sings to him.</summary>
    static void Roofs(SKCanvas canvas)
    {
        // Each wire comes with the x positions of its birds, measured on the picture and not along
        // the wire.
        foreach (var (way, birds) in ((string, int[])[])[("M-20-90Q420 70 1100-20", [100, 190, 940]), ("M-20 60Q420 210 1100 130", [60, 140, 790, 870])])
        {
            using var wire = Svg(way);
            using var measure = new SKPathMeasure(wire);
            canvas.ShapeLine(wire, 6, Hex("4C2878"));
            foreach (var x in birds)
            {
                // Turns a bird's x into a share of the wire's length: the wires run from -20 to
                // 1100, so x = 100 becomes 120 / 1120, about 0.11. That is close enough only
                // because the wires are nearly flat; a deeply sagging one would shift its birds
                // sideways. A wire with other ends needs other numbers here.
                measure.GetPosition(measure.Length * (x + 20) / 1120, out var spot);
                using var place = canvas.At(spot.X, spot.Y, scale: 0.62f);
                canvas.CheerfulBird(Hex("7C58D0"));
            }
        }
        // Chimneys come before the roofs, which hide their feet. The left one is 112 wide and its
        // right side, at x 246, meets the roof line at about y 1799, just above its foot at 1800;
        // a shorter chimney would hang in the air.
        Chimney(canvas, 190, 1386, 1800);
        using (canvas.At(190, 1380, scale: 0.95f)) canvas.SingingCat();
        Chimney(canvas, 930, 1420, 1760);
        Roof(canvas, new(1160, 1440), new(640, 1970), Hex("B8508C"));
        Roof(canvas, new(-80, 1480), new(420, 1970), Hex("D8607C"));
        Roof(canvas, new(1160, 1620), new(260, 2200), Hex("E8705C"));
        Roof(canvas, new(-80, 1660), new(820, 2200), Hex("F08858"));
        // Each dormer takes the tile colour of the front roof it stands on, and must be painted
        // after that roof.
        Dormer(canvas, 990, 1940, Hex("E8705C"));
        Dormer(canvas, 70, 1936, Hex("F08858"));
    }

    /// <summary>Of brick, and cold in summer: a stage for one.</summary>
    static void Chimney(SKCanvas canvas, float x, float top, float foot)
    {
        canvas.Across($"M{x - 56} {top}H{x + 56}V{foot}H{x - 56}Z", "F09878 C8586C 7C3468");
        // The row number shifts every second course by 22, half a brick of 44: even rows have
        // joints at x - 42, x + 2 and x + 46, odd rows at x - 20 and x + 24. The last joints may
        // run below the foot, where a roof painted later covers them.
        for (var (y, row) = (top + 52, 0); y < foot; y += 34, row++)
        {
            canvas.Straight(x - 56, y, x + 56, y, 3, Hex("FFC8A0", 110));
            for (var joint = x - 42 + row % 2 * 22; joint < x + 56; joint += 44) canvas.Straight(joint, y, joint, y + 34, 3, Hex("FFC8A0", 110));
        }
        canvas.Box(new(x - 70, top, x + 70, top + 34), 8, Hex("FFC098"), Hex("C8586C"));
    }

    /// <summary>Rain: somebody holds an umbrella over the whole city.</summary>
    static void SharedUmbrella(SKCanvas canvas)
    {
        canvas.Backcloth(SceneFrame.Top, Street, Colors("18285C 24488C 3C74AC 6CA4C0"));
        // The glow of the shelter reaches well below the street, so the ground has to be painted
        // after it. The ground starts 2 above the street line to leave no seam.
        Shelter(canvas);
        canvas.Outline($"M-60 {Street - 2}H1140V2200H-60Z", Colors("F0A868 B87C80 6C5C98 30488C 1C3474 18306C"));
        // Shelter is handed over as a painter and drawn a second time for the wet street. The next
        // outline starts fully transparent 180 below the street and thickens, so that the mirrored
        // houses sink into the dark.
        canvas.Reflection(Street, 90, Shelter);
        canvas.Outline($"M-60 {Street + 180}H1140V2200H-60Z", Hex("2C3C80", 0), Hex("2C3C80"), Hex("1C3070"), Hex("18306C"));
        Rain(canvas, 260, 5, Hex("BCE8FF", 110));
    }

    /// <summary>A frog has one of its own, and the ducks need none.</summary>
    static void Puddles(SKCanvas canvas)
    {
        foreach (var (x, foot, width) in ((int, int, int)[])[(150, 60, 560), (960, 20, -520), (560, -90, 480)]) canvas.Billow(x, foot, width, Hex("7CA4D8"), Hex("24407C"));
        Rain(canvas, 120, 4, Hex("D8F4FF", 150));
        // The puddle is drawn around its own middle and reaches about 100 to each side. Dividing
        // the wanted half width by 100 therefore gives the scale: 190 becomes 1.9. The f matters,
        // as whole numbers would turn 190 into 1.
        using var puddle = Svg("M-100 3C-106-9-72-11-52-12C-30-21 18-20 40-14C72-18 106-8 100 3C96 13 62 12 46 15C22 23-18 21-40 14C-70 18-98 13-100 3Z");
        // Sorted from far to near by y, so that a nearer puddle lies over a farther one.
        foreach (var (x, y, half) in ((int, int, int)[])[(270, 1372, 200), (820, 1470, 210), (200, 1590, 190), (560, 1720, 180), (800, 1900, 330), (200, 1930, 260), (560, 2070, 330)])
        {
            using var place = canvas.At(x, y, scale: half / 100f);
            canvas.ShapeLine(puddle, 3, Hex("5C80C0"));
            canvas.Shape(puddle, Colors("24408C 4C5C9C 9C7C98"));
            using (canvas.Inside(puddle)) canvas.Oval(-10, 3, 62, 9, Hex("FFD48C", 220), blur: 7);
            for (var ring = 1; ring < 4; ring++) canvas.OvalLine(34, 1, ring * 11, ring * 2.4f, 0.9f, White.WithAlpha(170));
        }
        foreach (var x in (int[])[46, 1034]) canvas.GlobeLamp(x, 1830, 0.92f);
        // The ducks swim in the puddle at 800 1900, which reaches from about 470 to 1130; move one
        // and the other has to follow.
        foreach (var (x, y, size) in ((int, int, float)[])[(656, 1900, 1.1f), (770, 1904, 0.8f), (850, 1898, 0.7f), (924, 1902, 0.74f)])
            using (canvas.At(x, y, scale: size)) canvas.PaddlingDuck(Hex("FFD850"));
        canvas.Parasol(312, 1368, 250, Hex("FFB838"), hasCloth: true, lean: -5, hasShadow: false);
        using (canvas.At(250, 1370, scale: 1.2f)) canvas.SittingFrog();
    }

    /// <summary>Midnight: the brightest bird in town stands in a pool on a roof.</summary>
    static void NeonFlamingo(SKCanvas canvas)
    {
        canvas.Backcloth(SceneFrame.Top, 1120, Colors("120C44 241C74 5428A0 A83CB0 F060A8"));
        canvas.Stars(new(0, SceneFrame.Top, 1080, 500), 90);
        canvas.Skyline(1110, 520, Hex("3C2890"), Hex("5CE8F0"), 9);
        Flamingo(canvas);
        // The water begins at 1106 and is painted after the neon, so it swallows the last 4 units
        // of the leg and the trunk, which both end at 1110.
        canvas.Outline("M-60 1106H1140V2200H-60Z", Colors("5C3CB8 3C3CB0 2450A8 1C3890"));
        // The two roads of light lie right below the flamingo's leg at x 560 and the palm's trunk
        // at x 812, in their colours. They have to move with them.
        canvas.LightRoad(560, 1112, 1800, 130, Hex("FF7CC8", 170), Hex("FF4CA8", 60));
        canvas.LightRoad(812, 1112, 1700, 60, Hex("7CF8DC", 170), Hex("30F0C0", 60));
    }

    /// <summary>Around it everything is as pink, and somebody enjoys that.</summary>
    static void RoofPool(SKCanvas canvas)
    {
        (SKPoint From, SKPoint To)[] strings =
            [(new(-20, -60), new(460, -300)), (new(-20, 100), new(330, -300)), (new(620, -300), new(1100, -60)), (new(750, -300), new(1100, 100))];
        foreach (var (from, to) in strings) canvas.LightString(from, to, 60, 44, Colors("FF6CB8 5CF0D8 FFD860"));
        canvas.Outline("M-60 1700Q260 1860 560 1850T1140 1730V2200H-60Z", Hex("30F0D0"), Hex("2890C8"));
        // The deck has the same curve as the water before it, only 22 lower, so a strip of water
        // 22 high stays visible as the rim.
        using (var deck = Svg("M-60 1722Q260 1882 560 1872T1140 1752V2200H-60Z"))
        {
            canvas.Shape(deck, Colors("A858C0 7C3CB0 50288C 3C1C74"));
            using var inside = canvas.Inside(deck);
            // The joints spread towards the viewer: the one at 600 above ends at 642 below, while
            // the one at 540 stays upright. They start above the deck's edge and rely on the clip
            // to end exactly on it.
            for (var x = -600; x <= 600; x += 60) canvas.Straight(540 + x, 1700, 540 + x * 1.7f, 2200, 5, Hex("3C1C74", 130));
        }
        FlamingoFloat(canvas, 300, 1350);
        canvas.FeatherPalm(1010, 1920, 430, isThirsty: false);
        canvas.Parasol(170, 1870, 340, Hex("FF5CA8"), hasCloth: true, lean: -8);
        canvas.DeckChair(330, 1920, 150, Hex("30D8C8"), hasCloth: true);
        canvas.DeckChair(800, 1910, 150, Hex("FFC040"), hasCloth: true);
    }

    /// <summary>Full of air, with its neck up. A dog lies on it, and drifts.</summary>
    static void FlamingoFloat(SKCanvas canvas, float x, float y)
    {
        var pink = Hex("FF74B4");
        using var place = canvas.At(x, y, -2);
        canvas.Glow(0, -40, 280, Hex("FF7CC8", 130), Hex("FF7CC8", 0));
        canvas.Oval(0, 12, 220, 22, Hex("8CF0F8", 150), blur: 5);
        canvas.Soft("M-150-20Q-210-40-222-92Q-180-84-166-96Q-150-60-110-40Z", pink.Lighter(0.2f), 10);
        canvas.SoftBox(new(-190, -62, 190, 14), 38, pink, 14);
        // The dog goes between body and neck: it lies on the float, and the neck drawn next can
        // pass in front of it.
        using (canvas.At(-26, -44, scale: 1.1f)) canvas.PeekingDog();
        canvas.Soft("M116-20C150-50 214-70 176-118C140-160 120-224 184-238C236-246 250-204 232-186C214-204 184-200 188-176C196-140 242-110 226-50Q210 0 150 4Z", pink, 14);
        canvas.Soft("M222-222Q268-212 262-158Q238-168 226-186Z", Hex("FFF0D8"), 6);
        // The dark tip shares the lower end of the beak, from 268 -186 to 262 -158, so both paths
        // must change together.
        canvas.Soft("M248-196Q268-186 262-158Q246-164 238-172Z", Hex("4C2C70"), 4);
        canvas.BrightEye(204, -214, 9);
    }

    /// <summary>Dawn: a bridge and what the river makes of it are one ring, and the sun is its stone.</summary>
    static void RingBridge(SKCanvas canvas)
    {
        Morning(canvas);
        // Covers what the morning scene has painted below 800, such as the lower half of its glow,
        // before the mirrored copy is laid there.
        canvas.Box(new(0, 800, 1080, SceneFrame.Bottom), 0, Hex("8CD0C0"));
        canvas.Reflection(812, 255, Morning);
        // The water is almost clear at the top and thick further down: near the bridge the
        // reflection closes the ring, and below that it fades.
        canvas.Outline("M-60 810H1140V2200H-60Z", Hex("2C98B0", 20), Hex("2490B4", 40), Hex("1C78A8", 200), Hex("1C5C98"), Hex("1C4484"));
        canvas.LightRoad(540, 1760, 950, 170, Hex("FFF0C0", 50), Hex("FFF0C0", 170), glint: 1.4f);
    }

    /// <summary>Whoever came by bicycle has caught the first ferry.</summary>
    static void Quay(SKCanvas canvas)
    {
        foreach (var (x, y, size, turn) in ((int, int, float, int)[])[(150, 130, 1.3f, 8), (290, 210, 0.8f, -6), (250, -110, 0.9f, 4), (836, 130, 1, 4), (970, 230, 0.7f, -8), (826, -124, 0.9f, -4)])
            using (canvas.At(x, y, turn, size)) canvas.Dove();
        using (canvas.At(290, 1356, scale: 0.66f)) canvas.Ferry(isLit: true);
        canvas.Oval(276, 1378, 150, 8, Hex("A8E0DC", 210), blur: 3);
        canvas.Outline("M-60 1880H1140V2200H-60Z", Colors("FFDCB0 E0A090 94648C 5C4478"));
        for (var x = -540; x <= 540; x += 90) canvas.Straight(540 + x, 1884, 540 + x * 1.6f, 2170, 5, Hex("A06C88", 150));
        var iron = Hex("2C8CA0");
        // Posts start at 15 and come every 50. The remainder by 200 is 15 for every fourth one, at
        // 15, 215, 415 and so on, which makes it thick; another start would leave no thick posts
        // unless the test changes too. The two rails come afterwards, across the posts.
        for (var x = 15; x < 1080; x += 50) canvas.Rod(x, 1890, x, 1806, x % 200 == 15 ? 16 : 7, iron);
        foreach (var y in (int[])[1806, 1872]) canvas.Rod(-20, y, 1100, y, 12, iron);
        foreach (var x in (int[])[40, 1040]) canvas.GlobeLamp(x, 1900, 0.96f);
        canvas.FlowerBed(new(80, 1908), new(330, 1908), 84, Hex("3CA88C"), Colors("FF7C6C FFD870 FFF4E0"));
        using var bicycle = canvas.At(656, 1914, scale: 0.76f);
        canvas.Bicycle(Hex("F0584C"));
    }

    /// <summary>Night: the last cars find their way home out of a road that has curled up.</summary>
    static void SnailRoad(SKCanvas canvas)
    {
        canvas.Backcloth(SceneFrame.Top, 640, Colors("0C1450 1C2C84 3C4CB8 7C70D8"));
        canvas.Stars(new(0, SceneFrame.Top, 1080, 400), 90);
        canvas.Skyline(640, 460, Hex("28348C"), Hex("FFD880"), 12);
        canvas.Outline("M-60 620H1140V2200H-60Z", Colors("2C6C94 1C5080 1C3C78 142860"));
        canvas.Glow(540, 900, 560, Hex("FFC870", 150), Hex("7C6CD0", 110), Hex("7C6CD0", 0));
        // The snail's shell: 82 points, 10 degrees apart, make two and a quarter turns while the
        // radius grows from 40 to about 469. Heights are pressed to 0.7, so the coil seems to lie
        // on the ground. The first point is 580 890, where the road's path begins. Rounding to
        // whole numbers keeps decimal separators out of the path text.
        var coil = Enumerable.Range(0, 82).Select(i => OnCircle(0, 0, 40 + i * 5.3f, i * 10))
            .Select(spot => $"L{540 + spot.X:0} {890 + spot.Y * 0.7f:0}");
        // The width grows with y, as the road comes nearer: 30 down to y 700, about 74 at 1500 and
        // about 115 at 2240.
        var road = LaneArt.Edges($"M580 890{string.Concat(coil)}C400 1210 210 1270 200 1420C190 1570 460 1620 520 1780C560 1900 560 2000 560 2240", 0.7f, y => 30 + MathF.Max(0, y - 700) * 0.055f, steps: 500);
        using var asphalt = road.Strip();
        canvas.ShapeLine(asphalt, 16, Hex("A890F0"));
        canvas.Shape(asphalt, Hex("5C50A8"), Hex("3C3484"));
        // Both trails keep the same distance, 0.22, from the middle of the road, one on each side.
        foreach (var (side, color) in ((float, SKColor)[])[(0.28f, Hex("FFD860")), (0.72f, Hex("FF4C60"))])
        {
            using var trail = Polyline([.. road.Along(side)]);
            canvas.ShapeLine(trail, 40, color.WithAlpha(150), blur: 12);
            canvas.ShapeLine(trail, 16, color.Lighter(0.35f));
        }
        // Covers the blunt beginning of the road at the heart of the coil.
        canvas.Glow(590, 892, 90, Hex("FFFCE0"), Hex("FFE090", 200), Hex("FFD080", 0));
        // Lamps stand on every 13th point of the left edge, so their number follows from the steps
        // asked for above. The first 20 points are left out, close to the glow in the middle.
        for (var i = 20; i < road.Left.Length; i += 13)
        {
            var spot = road.Left[i];
            canvas.Glow(spot.X, spot.Y, 70, Hex("FFE8A0", 170), Hex("FFD080", 0));
            canvas.Disc(spot.X, spot.Y, 12, Hex("FFF8D8"));
        }
    }

    /// <summary>
    /// Sky lanterns first, then trees, lamps and flowers, and the two cars last so that nothing
    /// covers them. Their places are set by hand on the bends of the snail road, near 200 1420 and
    /// 560 1900; if its path changes, they have to be moved.
    /// </summary>
    static void LastCar(SKCanvas canvas)
    {
        (int X, int Y, int Height, int Turn)[] lanterns =
            [(110, 90, 130, -6), (270, -80, 90, 5), (250, 170, 70, 4), (840, 96, 110, 6), (826, -130, 96, -4), (1000, 226, 76, -5)];
        foreach (var (x, y, height, turn) in lanterns) canvas.SkyLantern(x, y, height, turn);
        foreach (var (x, y, height) in ((int, int, int)[])[(40, 1700, 330), (1040, 1690, 360), (930, 1800, 250), (160, 1840, 240), (1050, 1920, 340), (30, 1960, 330)])
            canvas.Tree(x, y, height, Hex("2C8C84"));
        foreach (var x in (int[])[300, 790]) canvas.GlobeLamp(x, 1900, 0.6f);
        canvas.FlowerBed(new(-20, 1906), new(250, 1926), 96, Hex("2C8C84"), Colors("FFC860 FF7C90 B8A0FF"));
        canvas.FlowerBed(new(820, 1926), new(1100, 1900), 96, Hex("2C8C84"), Colors("FFC860 FF7C90 B8A0FF"));
        foreach (var (x, y, turn, size) in ((int, int, int, float)[])[(208, 1376, 12, 1), (545, 1912, 0, 0.8f)])
            using (canvas.At(x, y, turn, size)) Car(canvas);
    }

    /// <summary>Somebody lives right below the tiles, and has flowers at the window.</summary>
    static void Dormer(SKCanvas canvas, float x, float foot, SKColor tiles)
    {
        canvas.Box(new(x - 62, foot - 116, x + 62, foot), 6, Hex("FFE8C8"), Hex("D89088"));
        canvas.CottageWindow(x, foot - 20, 66, 86, isLit: true, Hex("FFF4E0"));
        canvas.FlowerBed(new(x - 50, foot), new(x + 50, foot), 34, Hex("3CA08C"), Colors("FFD860 FF7C9C FFF4F0"));
        canvas.Curve($"M{x - 84} {foot - 100}L{x} {foot - 170}L{x + 84} {foot - 100}", 30, tiles.Mix(Shadow, 0.3f));
        // The lighter, thinner stroke is shifted up and to the left, so that more of the dark one
        // shows below it, like the shaded thickness of the roof.
        using var lit = canvas.At(-2, -5);
        canvas.Curve($"M{x - 84} {foot - 100}L{x} {foot - 170}L{x + 84} {foot - 100}", 17, tiles.Lighter(0.25f));
    }

    /// <summary>It falls from its ridge to its eaves; the ridge lies beyond the picture's edge.</summary>
    static void Roof(SKCanvas canvas, SKPoint ridge, SKPoint eaves, SKColor tiles)
    {
        // From the sloping line the shape goes straight down to 60 below the picture, so its lower
        // edge stays out of sight. The ridge may lie left or right of the eaves.
        using var slope = Polygon(ridge, eaves, new(eaves.X, SceneFrame.Bottom + 60), new(ridge.X, SceneFrame.Bottom + 60));
        canvas.ShapeLine(slope, 30, Hex("2C1458", 130), blur: 14);
        canvas.Shingles(slope, 46, tiles);
        using (canvas.Inside(slope)) canvas.Shape(slope, Hex("5C2480", 0), Hex("5C2480", 120));
        canvas.Rod(ridge.X, ridge.Y, eaves.X, eaves.Y, 24, tiles.Lighter(0.3f));
    }

    /// <summary>The light below the umbrella has no way out, and so it warms all houses.</summary>
    static void Shelter(SKCanvas canvas)
    {
        // Together with the next line this puts the local point 540 1062 on the street and shrinks
        // everything around it to 0.89. The umbrella's top at 260 thus lands at about 576, and its
        // rim reaches from 95 to 985.
        using var place = canvas.At(540, Street, scale: 0.89f);
        canvas.Translate(-540, -1062);
        canvas.Glow(540, 800, 620, Hex("FFCC88"), Hex("FFB478"), Hex("E88474", 210), Hex("6C78BC", 90), Hex("3C64A8", 0));
        canvas.Rod(540, 250, 540, 1062, 26, Hex("A86C68"));
        (int X, int Width, int Height, string Wall)[] houses =
            [(250, 150, 260, "C8688C"), (840, 150, 250, "B8649C"), (380, 150, 330, "F0886C"), (710, 150, 340, "E8706C"), (540, 190, 250, "E88C54")];
        // Outer houses come first and the middle one last, as neighbours overlap. The foot at 1066
        // lies 4 below the local street line, where the ground covers it.
        foreach (var (x, width, height, color) in houses)
        {
            var (wall, eaves) = (Hex(color), 1066 - height);
            canvas.Outline($"M{x - width / 2} 1066V{eaves}L{x} {eaves - width * 2 / 3}L{x + width / 2} {eaves}V1066Z", wall.Lighter(0.25f), wall);
            canvas.Curve($"M{x - width / 2 - 8} {eaves + 6}L{x} {eaves - width * 2 / 3}L{x + width / 2 + 8} {eaves + 6}", 24, wall.Mix(Shadow, 0.2f));
            // Two windows to a row, one row for each full 80 of height: a house of 260 gets 3 rows
            // and 6 windows, one of 330 gets 4 rows and 8. The remainder of i picks the column, 33
            // left or right of the middle, and half of i the row. The whole-number divisions are
            // needed.
            for (var i = 0; i < height / 80 * 2; i++) canvas.Box(Around(x + i % 2 * 66 - 33, eaves + 50 + i / 2 * 84, 40, 52), 12, Hex("FFE89C"), Hex("FFC060"));
        }
        // Seven ribs make six panels. Neighbours share the curve of a rib, so no gap opens between
        // them, and the colours alternate. The cloth is painted last and hides the top of the pole
        // and the tips of the tall roofs.
        int[] ribs = [-500, -370, -190, 0, 190, 370, 500];
        for (var i = 1; i < ribs.Length; i++)
        {
            var (left, right) = (ribs[i - 1], ribs[i]);
            canvas.Outline(
                $"M540 260C{540 + left * 0.7f} 280 {540 + left} 460 {540 + left} 700Q{540 + (left + right) / 2} 620 {540 + right} 700" +
                $"C{540 + right} 460 {540 + right * 0.7f} 280 540 260Z",
                i % 2 == 0 ? Colors("FFE070 FFB838 F08438") : Colors("FFECA8 FFD888 E8A868"));
        }
    }

    /// <summary>
    /// The number of drops is also the seed, so the two showers of the rainy scene fall
    /// differently. It counts attempts, not streaks: whatever would start in the dry space is
    /// dropped.
    /// </summary>
    static void Rain(SKCanvas canvas, int drops, float width, SKColor color)
    {
        var chance = new Random(drops);
        for (var i = 0; i < drops; i++)
        {
            float x = chance.Next(-40, 1200), y = chance.Next((int)SceneFrame.Top, (int)SceneFrame.Bottom), length = chance.Next(40, 130);
            // Keeps dry the space between x 40 and 1040 and y 260 and 1100. Only the start of a
            // drop is tested, so one from just above may still reach in. A streak 100 long leans
            // 20 to the left.
            if (MathF.Abs(x - 540) > 500 || y < 260 || y > 1100) canvas.Straight(x, y, x - length * 0.2f, y + length, width, color);
        }
    }

    static void Flamingo(SKCanvas canvas)
    {
        SKColor mint = Hex("30F0C0"), pink = Hex("FF4CA8");
        canvas.Neon("M812 1110V500", 20, mint);
        // The fronds are written for a crown at 812 340 and moved down by 160, onto the trunk's
        // end at 812 500.
        foreach (var frond in (string[])["C740 250 640 270 600 340", "C780 230 700 180 640 200", "C850 220 930 190 990 220", "C890 270 980 290 1020 370", "C760 330 700 380 690 450", "C870 330 930 380 940 460"])
            using (canvas.At(0, 160)) canvas.Neon($"M812 340{frond}", 20, mint);
        canvas.Neon("M350 490C310 500 280 520 262 560L250 600M262 560C230 500 250 420 330 400C420 380 470 450 440 540C410 630 350 690 380 770C410 860 560 890 680 840C740 815 780 770 800 700C700 640 560 600 470 680C430 716 420 750 440 790", 26, pink);
        canvas.Neon("M520 740C580 700 660 700 720 730M530 790C590 770 640 770 690 790", 26, pink);
        canvas.Neon("M560 870V1110M620 862L690 960L590 1000", 26, pink);
    }

    /// <summary>
    /// Painted twice, once as it is and once through the reflection in RingBridge; the fixed seed
    /// of the skyline makes both match.
    /// </summary>
    static void Morning(SKCanvas canvas)
    {
        canvas.Backcloth(SceneFrame.Top, 830, Colors("1870C8 30A4D8 68D0D4 B4E4C4 FCE0A0"));
        canvas.Rays(540, 800, 1200, 24, Hex("FFF4C8", 90));
        canvas.Glow(540, 800, 420, Hex("FFF4C0"), Hex("FFDC90", 170), Hex("FFD890", 0));
        canvas.Disc(540, 660, 150, Hex("FFC850"), Hex("FF7048"));
        canvas.Skyline(816, 170, Hex("4CA0B4"), Hex("FFE8A0"), 34);
        var steel = Hex("F04838");
        // Each cable hangs from the arch, a half circle of radius 400 around 540 800: at x 515 it
        // starts at about y 401, at x 165 at about 661. An x more than 400 from the middle would
        // ask for the root of a negative number. The deck painted below covers the lower ends.
        for (var x = 165; x <= 915; x += 50) canvas.Straight(x, 800 - MathF.Sqrt(400 * 400 - (x - 540) * (x - 540)), x, 780, 7, steel.Lighter(0.2f));
        using (canvas.At(540, 800))
        {
            canvas.Arc(400, 180, 180, 50, steel.Mix(Shadow, 0.2f));
            canvas.Arc(404, 182, 176, 24, Hex("FF8C70"));
            // Nine lamps, from 190 to 350 degrees, given relative to the arch's middle because the
            // canvas has been moved there.
            for (var turn = 190; turn < 360; turn += 20) Lamp(OnCircle(0, 0, 402, turn));
        }
        canvas.Box(new(-20, 770, 1100, 806), 0, Hex("FF8C70"), steel);

        void Lamp(SKPoint spot)
        {
            canvas.Glow(spot.X, spot.Y, 50, Hex("FFF0A0", 170), Hex("FFE080", 0));
            canvas.Disc(spot.X, spot.Y, 13, Hex("FFFCE0"));
        }
    }

    /// <summary>From behind, 150 wide, on its way home.</summary>
    static void Car(SKCanvas canvas)
    {
        // The origin lies on the road between the wheels, so the caller places the car by its
        // shadow. Tyres come before the body, which hides their tops.
        canvas.Oval(0, 0, 92, 16, Hex("140C40", 170), blur: 8);
        foreach (var side in (int[])[-1, 1]) canvas.Box(Around(side * 52, -10, 30, 34), 9, Hex("3C3470"), Hex("1C1440"));
        canvas.Outline("M-50-62Q-44-118-28-122H28Q44-118 50-62Z", Hex("FFD0A0"), Hex("FF7C5C"));
        canvas.Outline("M-38-66Q-34-108-24-110H24Q34-108 38-66Z", Hex("FFF0B0"), Hex("F0A068"));
        canvas.Box(new(-76, -70, 76, -12), 24, Colors("FFA070 F0503C B83058"));
        canvas.Box(new(-80, -24, 80, -10), 7, Colors("FFFFFF A8A0D0"));
        canvas.Box(Around(0, -36, 46, 18), 5, Hex("FFF4D0"), Hex("E0C0A0"));
        foreach (var side in (int[])[-1, 1]) canvas.Bulb(side * 58, -46, 11, Hex("FF3C50"));
    }

    /// <summary>Towers of all kinds across the whole picture, in two rows, with a window lit here and there.</summary>
    static void Skyline(this SKCanvas canvas, float foot, float height, SKColor wall, SKColor light, int seed)
    {
        // One sequence serves both rows, so the near row does not repeat the far one. Each tower
        // draws from it in turn; one more call anywhere changes all towers after it.
        var chance = new Random(seed);
        foreach (var isFar in (bool[])[true, false])
            for (var x = -30f; x < 1100;)
            {
                var (width, tall) = (chance.Between(70, 150), height * chance.Between(0.4f, 1) * (isFar ? 1 : 0.7f));
                var tower = SKRect.Create(x, foot - tall, width, tall);
                var color = isFar ? wall.Lighter(0.14f) : wall;
                if (chance.Next(3) == 0) canvas.Straight(tower.MidX, tower.Top, tower.MidX, tower.Top - 70, 6, color);
                if (chance.Next(2) == 0) canvas.Box(tower.Inset(width * 0.2f).Moved(0, -width * 0.5f), 6, color);
                canvas.Box(tower, 6, color.Lighter(0.14f), color, color.Mix(light, 0.3f));
                // Windows need a tower more than 64 tall: the first row is 34 below its top and
                // none starts within 30 of the foot. Small ones in the near row stay dark.
                for (var y = tower.Top + 34; y < foot - 30; y += 52)
                    for (var window = tower.Left + 24; window < tower.Right - 20; window += 40)
                        if (chance.Next(3) == 0) canvas.Box(Around(window, y, 22, 30), 5, light.WithAlpha(isFar ? (byte)150 : (byte)240));
                // The next tower overlaps by up to 10 or leaves a gap of up to 24. The step is at
                // least 60, so the row always ends.
                x += width + chance.Between(-10, 24);
            }
    }

    /// <summary>A tube of light in the shape of a line.</summary>
    static void Neon(this SKCanvas canvas, string way, float width, SKColor color)
    {
        using var tube = Svg(way);
        // Three strokes on one line, from wide to narrow: a tube of 26 gets a faint halo of about
        // 88, then its own colour, then a pale core of about 9. In any other order the wider ones
        // would cover the core.
        canvas.ShapeLine(tube, width * 3.4f, color.WithAlpha(90), blur: width * 1.2f);
        canvas.ShapeLine(tube, width, color);
        canvas.ShapeLine(tube, width * 0.36f, color.Lighter(0.75f));
    }
}

/*
 * Paints the garden scene and registers its eight things, from the house to the party tent, with
 * the base class. The constructor hands over a box and a painter for each, then calls Blossoms and
 * Movements, which add plants, glows and motion. One number, such as 1 for the house or 3 for the
 * fountain, ties a thing's painter, lights and movements together, so it must agree across them.
 * DrawLand paints the land from sky to gate, and DrawFestive adds the celebration. Path,
 * SweptPath, Weeds and GoldThread share PathLine, so a changed stop moves them together.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>
/// Orla stands at the gate of her grandmother's garden, on the first morning. The path leads past the fountain to the door.
/// Velmora is sewn: the fields behind the house are patches of cloth.
/// </summary>
sealed class GardenHouse : Place
{
    /// <summary>
    /// The wheel's three numbers serve both its painting and the cabins in Movements, which keeps
    /// the cabins on the rim when the wheel is moved.
    /// </summary>
    const float SunX = 170, SunY = 360, WheelX = 760, WheelFoot = 742, WheelRadius = 138;

    static readonly SceneFamily Meadow = SceneFamilies.All.Single(family => family.Name == "Meadow");
    static readonly SKColor Leaf = Hex("63C05C"), Deep = Hex("45AE78"), Lawn = Hex("A6DC62");
    static readonly SKColor[] Roses = Colors("FF6F9E FFB8CE FFF3E4"), Summer = Colors("FF6F9E FFD24E B98AF5 FFFFFF FF9A5A");

    static readonly Ridge Fields = new(606, 26, 2.2f);

    /// <summary>From the door past the fountain to the gate.</summary>
    static readonly List<LaneStop> PathLine = LaneArt.Smooth(
    [
        new(333, 862, 78), new(352, 930, 84), new(456, 1040, 96), new(576, 1160, 108),
        new(598, 1260, 124), new(552, 1390, 156), new(524, 1500, 182), new(560, 1660, 225), new(520, 1900, 290),
    ]);

    public GardenHouse()
    {
        // The calls run nearly from far to near, while the numbers are identities in no order. The
        // box is in scene units and encloses the painting: the wheel's top is at 742 - 2.5 * 138 =
        // 397, just under the box's 384.
        Object(2, new(600, 384, 920, 750), (canvas, isAsleep) => canvas.GardenBigWheel(WheelX, WheelFoot, WheelRadius, isAsleep));
        Object(1, new(164, 415, 634, 865), House);
        Object(8, new(700, 770, 918, 1000), (canvas, isAsleep) => canvas.PartyTent(816, 990, 218, Lawn, isAsleep));
        Object(5, new(510, 772, 710, 1030), (canvas, isAsleep) => canvas.Carousel(594, 1012, 162, isAsleep));
        Object(4, new(160, 858, 350, 1054), (canvas, isAsleep) => canvas.GardenSlide(252, 1044, 178, isAsleep));
        Object(3, new(346, 1040, 550, 1254), (canvas, isAsleep) => canvas.BirdFountain(448, 1240, 192, isAsleep));
        Object(6, new(690, 1090, 895, 1250), Swan);
        Object(7, new(165, 1118, 330, 1270), Rabbit);
        Blossoms();
        Movements();
    }

    public override SKPoint[] Feet => [new(352, 1515), new(722, 1515)];

    /// <summary>
    /// The order is the depth, as later steps cover earlier ones. The dappled shade falls on grass
    /// and path but not on the gate, because Foreground comes after it.
    /// </summary>
    public override void DrawLand(SKCanvas canvas)
    {
        Sky(canvas);
        Distance(canvas);
        UpperGarden(canvas);
        LowerGarden(canvas);
        Pond(canvas);
        canvas.DappledShade(1520, 1720, Hex("C0B0E0"));
        Foreground(canvas);
    }

    /// <summary>The garden is only green at first: what wakes up makes the plants around it bloom.</summary>
    void Blossoms()
    {
        Light(1, canvas => Bunches(canvas, [White, Roses[1]], 
            (66, 408, 21), (150, 372, 17), (212, 452, 20), (112, 500, 18), (56, 556, 20), (206, 602, 16), (104, 362, 12), (186, 408, 13),
            (128, 434, 15), (40, 470, 14), (170, 512, 14), (232, 528, 13), (88, 596, 14), (146, 574, 16), (20, 520, 12), (76, 462, 11)));
        Light(1, SweptPath);
        Light(5, canvas => canvas.Oval(596, 1018, 136, 22, Hex("FFF6A0", 190), blur: 12));
        // This bed blooms along the line of the green one in LowerGarden, which runs from (-10,
        // 950) to (250, 956) and has reached about 951 at x = 52. A green bed that is moved needs
        // its flowers moved here too.
        Light(4, canvas => canvas.FlowerBed(new(52, 951), new(250, 956), 60, Leaf, Summer));
        Light(8, canvas =>
        {
            canvas.FlowerBed(new(660, 944), new(1030, 960), 56, Leaf, Summer);
            canvas.Oval(816, 1004, 150, 22, Hex("FFE07A", 190), blur: 12);
        });
        Light(7, canvas =>
        {
            canvas.Drift(new(170, 1166, 290, 1190), 7, White);
            canvas.Drift(new(40, 1300, 270, 1370), 10, White);
        });
        Light(3, canvas => canvas.Drift(new(820, 1410, 1000, 1460), 10, Summer[1]));
        Light(6, canvas =>
        {
            canvas.Hover("lotus", 955, 1180, 48);
            canvas.FlowerBed(new(900, 1345), new(1035, 1364), 80, Deep, Colors("B98AF5 FFFFFF 8FB4FF"));
        });
    }

    /// <summary>Somebody lives here again, and the sun lies on the stones.</summary>
    static void SweptPath(SKCanvas canvas)
    {
        // Disposing the result of At restores the canvas, so the clip does not outlast this block.
        // Repainting the path covers the weeds, whose stops lie above 1490, and ending at 1500
        // spares the dappled shade that begins at 1520.
        using (canvas.At(0, 0))
        {
            canvas.ClipRect(new(0, 840, 1080, 1500));
            Path(canvas);
        }
        foreach (var stop in PathLine.Where(stop => stop.Y is > 880 and < 1420))
            canvas.Oval(stop.X, stop.Y, stop.Width * 0.3f, stop.Width * 0.2f, Hex("FFF3B0", 34), blur: 8);
    }

    void Movements()
    {
        Smoke(1, 529, 408, radius: 32);
        Moving(8, new(813, 782, 864, 822), Motion.Sway(new(816, 799), 7, 2.4f), canvas => canvas.PartyFlag(816, 990, 218));
        // The splashes sit 5 below the ends of the five streams in BirdFountainArt.Water. A stream
        // ending at -74 in the fountain's units lands at 448 - 74 * 192 / 200, about 377, so
        // moving or resizing the fountain means working these out again.
        foreach (var (x, y, start) in new[] { (377, 1197, 0), (400, 1197, 0.3f), (423, 1201, 0.6f), (479, 1201, 0.15f), (521, 1197, 0.45f) })
            Splash(3, x, y, 34, start);
        var (hub, rim) = GardenBigWheelArt.GardenWheelAt(WheelX, WheelFoot, WheelRadius);
        TurningCabins(2, hub, rim, GardenBigWheelArt.Gondolas, new(-38, -16, 38, 72), (canvas, i) =>
        {
            // A gondola is drawn for a wheel of radius 100, hence the factor 1.38. The box above
            // is in scene units already: the tulip reaches down 43 * 1.1 * 1.38, about 65, within
            // its 72.
            canvas.Scale(WheelRadius / 100);
            canvas.Gondola(i);
        });
    }

    /// <summary>Everything blooms, birds and butterflies are back, and a gold thread shines at the gate.</summary>
    public override void DrawFestive(SKCanvas canvas)
    {
        Bunches(canvas, Roses, (102, 390, 30), (188, 410, 22), (36, 474, 24), (160, 540, 34), (236, 560, 18));
        Bunches(canvas, Roses, (946, 800, 24), (1006, 792, 17), (1030, 840, 22));
        foreach (var left in new[] { -60, 750 }) canvas.Drift(new(left, 1850, left + 390, 2200), 24, Roses);
        foreach (var (x, y, size) in new[] { (610, 350, 0.66f), (700, 296, 0.5f) })
            using (canvas.At(x, y, scale: size)) canvas.Dove();
        foreach (var (x, y, turn) in new[] { (96, 1300, 24), (850, 1420, -18) })
        {
            canvas.Oval(x + 8, y + 48, 22, 6, Shadow.WithAlpha(70), blur: 4);
            using var butterfly = canvas.At(x, y, turn, 0.36f);
            canvas.ButterflyWings();
        }
        GoldThread(canvas);
    }

    /// <summary>Blossoms as they grow at the ends of twigs: a few large ones crowd together, and buds look out between them.</summary>
    static void Bunches(SKCanvas canvas, SKColor[] petals, params (float X, float Y, float Radius)[] bunches)
    {
        foreach (var (x, y, radius) in bunches)
        {
            // Seeding from the bunch's own place makes it grow alike at each repaint. An added or
            // dropped draw below changes the rest of the bunch.
            var chance = new Random((int)(x + y));
            var dusk = Math.Clamp((y - 420) / 500, 0, 0.35f); // below it is in the crown's own shade
            canvas.Oval(x + 3, y + radius * 0.3f, radius, radius * 0.8f, Hex("1D5D58", 90), blur: radius * 0.2f);
            // Counting down paints from the rim inwards, so the largest blossom ends on top: i = 7
            // lies a full radius out at 0.245 of the radius, i = 0 in the middle at 0.56.
            for (var i = 7; i >= 0; i--)
            {
                // The square root spreads the blossoms evenly by area, and steps of 137.5 degrees,
                // the golden angle, keep them from lining up in spokes.
                var spot = OnCircle(x, y, radius * MathF.Sqrt(i / 7f), i * 137.5f + chance.Next(-30, 30));
                using var place = canvas.At(spot.X, spot.Y, chance.Next(72));
                canvas.Blossom(0, 0, radius * (0.56f - i * 0.045f), petals[chance.Next(petals.Length)].Mix(Hex("F0649C"), dusk));
            }
        }
    }

    /// <summary>It winds along the path from the door, and ends in a ball that somebody left at the gate.</summary>
    static void GoldThread(SKCanvas canvas)
    {
        // TakeWhile keeps an unbroken start of PathLine, so way[i] and PathLine[i] are the same
        // stop, as the widths below require. With no stop before 1400, way[^1] would throw.
        SKPoint[] way = [.. PathLine.TakeWhile(stop => stop.Y < 1400).Select(Winding)];
        using var end = Svg($"M{way[^1].X} {way[^1].Y}C{way[^1].X} 1450 440 1480 466 1530S560 1560 590 1510");
        // One colour is laid along the whole way before the next, narrower one; otherwise the dark
        // of one piece would cover the light of its neighbour at the joint.
        foreach (var (color, share) in new[] { (Hex("C9762C"), 1), (Hex("FFD24A"), 0.7f), (Hex("FFF6B8"), 0.25f) })
        {
            for (var i = 1; i < way.Length; i++)
                canvas.Straight(way[i - 1].X, way[i - 1].Y, way[i].X, way[i].Y, PathLine[i].Width * 0.046f * share, color);
            canvas.ShapeLine(end, 8 * share, color);
        }
        // Shadow and ball follow the thread to hide its end: (590, 1510) is 30 from the ball's
        // middle, inside its 42.
        canvas.GroundShadow(566, 1530, 46);
        canvas.DragonYarn(566, 1492, 42, Hex("FFD84A"), shade: Hex("D0661C"));
        foreach (var (x, y, size) in new[] { (548, 1462, 22), (612, 1216, 20), (352, 930, 14) }) canvas.Spark(x, y, size, White);

        // The swing is at most 0.24 of the width, so the thread stays on the lane, whose edge lies
        // at 0.5.
        static SKPoint Winding(LaneStop stop, int i) => new(stop.X + stop.Width * 0.24f * MathF.Sin(i * 0.33f), stop.Y);
    }

    static void Sky(SKCanvas canvas)
    {
        canvas.Backcloth(-100, 640, Colors("3466E4 55A4F6 9AD8F8 FFEBC4 FFCB9C"));
        canvas.Rays(SunX, SunY, 1100, 13, Hex("FFF6C8", 50));
        canvas.Glow(SunX, SunY, 520, Hex("FFFBE0", 230), Hex("FFE9A0", 90), Hex("FFE9A0", 0));
        foreach (var (x, foot, width) in new[] { (700, 560, 420), (1010, 570, -560), (860, 300, 330), (330, 190, -250) })
            canvas.Billow(x, foot, width, Hex("FFFDF4"), Hex("B9C4F4"));
    }

    static void Distance(SKCanvas canvas)
    {
        canvas.Hill(new(505, 44, 0.4f), Hex("B4B8F0"), Hex("A6CDEB"), edge: 5);
        canvas.Hill(new(560, 30, 4.1f), Hex("9FD8D8"), Hex("8CD3A8"), edge: 5);
        for (var x = 20; x < 1080; x += 47) canvas.Leafage(Around(x, 590 + x % 5 * 5, 74, 40), 13, Hex("7CCBA0"));
        canvas.Hill(Fields, Hex("BEE682"), Hex("6FC47C"));
        Patchwork(canvas);
    }

    static void Patchwork(SKCanvas canvas)
    {
        const int pitch = 150, drop = 78;
        var cloths = Colors("FFE28A C9B0F4 B8E67C FFBFC4 8FD9A4");
        for (var row = 0; row < 3; row++)
        {
            for (var column = -1; column < 8; column++)
            {
                var left = column * pitch + row * 55;
                // Adding 5 keeps the index from going negative, since % keeps the sign: column -1
                // in row 0 gives 4. The 3 per row gives the patch below another colour than those
                // it touches above.
                var cloth = cloths[(column + row * 3 + 5) % cloths.Length];
                // The lower edge is reversed so that the outline runs round the patch instead of
                // crossing itself; its shift of 60 slants the seams.
                using var patch = Polygon([.. Edge(left, row * drop), .. Edge(left + 60, row * drop + drop).Reverse()]);
                canvas.Shape(patch, cloth.Lighter(0.15f), cloth.Mix(Deep, 0.2f));
                canvas.Stitch(patch, 4, Hex("FFFBE6", 200));
            }
        }

        IEnumerable<SKPoint> Edge(float left, float down) =>
            Enumerable.Range(0, 6).Select(i => left + i * pitch / 5f).Select(x => new SKPoint(x, Fields.At(x) + 4 + down));
    }

    static void UpperGarden(SKCanvas canvas)
    {
        // Distance has covered the lower rays of Sky, so a weaker set is laid over the hills
        // before the garden is painted.
        canvas.Rays(SunX, SunY, 1000, 13, Hex("FFF6C8", 40));
        canvas.Hill(new(790, 18, 1.1f), Hex("B6E56E"), Hex("5FBE66"));
        canvas.Tree(110, 850, 500, Leaf, tuft: 5);
        canvas.Tree(1050, 800, 340, Deep, tuft: 5.5f);
        canvas.Leafage(new(600, 770, 760, 850), 14, Leaf);
        canvas.Leafage(new(880, 780, 1100, 870), 15, Deep);
    }

    static void LowerGarden(SKCanvas canvas)
    {
        canvas.DryWall(-20, 1100, new(884, 16, 1.1f), 50, Leaf);
        canvas.Hill(new(938, 16, 1.1f), Hex("B6E56A"), Hex("4DB868"), edge: 4);
        canvas.FlowerBed(new(-10, 950), new(250, 956), 60, Leaf);
        canvas.FlowerBed(new(660, 944), new(1090, 962), 56, Leaf);
        SunAndShade(canvas);
        Path(canvas);
        Weeds(canvas);
        SandPit(canvas);
        Burrow(canvas);
    }

    /// <summary>The tree and the house throw long shadows, and between them the morning lies on the grass.</summary>
    static void SunAndShade(SKCanvas canvas)
    {
        canvas.Box(new(-20, 1350, 1100, SceneFrame.Bottom), 0, Hex("1F6F7A", 0), Hex("1F6F7A", 110), Hex("1F5F7A", 190));
        foreach (var (x, y, half) in new[] { (90, 1030, 170), (560, 985, 130), (860, 1060, 250), (120, 1240, 150), (600, 1330, 260) })
            canvas.Oval(x, y, half, half * 0.16f, Hex("1F6F7A", 60), blur: 14);
        foreach (var (x, y, half) in new[] { (300, 985, 170), (720, 1030, 130), (330, 1160, 190), (170, 1420, 190), (860, 1460, 210) })
            canvas.Oval(x, y, half, half * 0.15f, Hex("FBFF9C", 120), blur: 16);
        var random = new Random(4);
        for (var i = 0; i < 60; i++) canvas.GrassTuft(random.Next(1080), 1000 + i * 12, 14 + i * 0.3f, Leaf, random);
    }

    static void SandPit(SKCanvas canvas)
    {
        using var pit = Svg("M140 1044Q150 1013 248 1015Q348 1015 354 1044Q348 1074 248 1074Q146 1074 140 1044Z");
        canvas.Shape(pit, Hex("EFC384"), Hex("FFE9B4"));
        canvas.Pebbles(pit, _ => 17);
    }

    static void Burrow(SKCanvas canvas)
    {
        using var mound = Svg("M106 1256Q160 1220 180 1180Q225 1140 275 1180Q300 1220 356 1256Q230 1270 106 1256Z");
        canvas.GroundShadow(236, 1250, 140);
        canvas.Shape(mound, Hex("E2FA92"), Hex("8ED668"), Hex("55B85C"));
        canvas.Oval(215, 1222, 42, 31, Hex("A87452"));
        canvas.Oval(217, 1225, 36, 26, Hex("4A2440"));
        for (var x = 110; x < 350; x += 16) canvas.GrassTuft(x, 1262, 17, Leaf, new(x));
    }

    static void Path(SKCanvas canvas)
    {
        var left = PathLine.Select(stop => new SKPoint(stop.X - stop.Width / 2, stop.Y));
        var right = PathLine.Select(stop => new SKPoint(stop.X + stop.Width / 2, stop.Y)).Reverse();
        using var lane = Polygon([.. left, .. right]);
        using var builder = new SKPathBuilder();
        builder.AddOval(Around(450, 1230, 250, 96));
        using var square = builder.Detach();
        // Joining the lane and the oval round the fountain first gives one pavement without a
        // seam. The far end, 862, is the y of PathLine's first stop and has to follow it.
        using var paved = lane.Op(square, SKPathOp.Union);
        canvas.Cobbles(paved, farEnd: 862);
    }

    /// <summary>Nobody has walked here for years.</summary>
    static void Weeds(SKCanvas canvas)
    {
        var chance = new Random(6);
        // Nothing checks the list's length: the loop ends because PathLine runs on past 1490, to
        // 1900. In steps of 2, i % 4 alternates, so weeds stand right, then left, at most 0.44 of
        // the width from the middle and thus on the stones.
        for (var i = 2; PathLine[i].Y < 1490; i += 2)
        {
            var stop = PathLine[i];
            var x = stop.X + stop.Width * (i % 4 == 0 ? chance.Between(-0.44f, -0.1f) : chance.Between(0.1f, 0.44f));
            canvas.Oval(x, stop.Y, stop.Width * 0.2f, stop.Width * 0.06f, Hex("5FA85C", 110), blur: 3);
            canvas.GrassTuft(x, stop.Y + 3, stop.Width * 0.17f, Leaf, chance);
        }
    }

    static void Pond(SKCanvas canvas)
    {
        const string shore = """
            M668 1190Q660 1120 800 1108Q900 1100 980 1126Q1050 1140 1120 1120
            V1350Q1020 1350 940 1318Q860 1330 790 1310Q680 1290 668 1190Z
            """;
        canvas.Water(shore, Meadow);
        using var bank = Svg(shore);
        // Nearer stones are larger: 26 at y = 1100, 36 at 1350. Using the water's own outline
        // keeps them at its edge.
        canvas.Pebbles(bank, y => 26 + (y - 1100) * 0.04f);
        canvas.FlowerBed(new(900, 1345), new(1090, 1370), 80, Deep);
    }

    static void Foreground(SKCanvas canvas)
    {
        canvas.Leafage(new(-120, 1530, 60, 1760), 22, Deep);
        canvas.Leafage(new(1020, 1530, 1200, 1760), 22, Deep);
        canvas.GateWing(130, 1690, 150, 190);
        canvas.GateWing(950, 1690, -150, 190);
        // The posts follow the arch so that they stand before its stems, and the beds come later
        // still to cover the posts' feet.
        RoseArch(canvas);
        foreach (var x in new[] { 90, 990 }) canvas.GatePost(x, 1700, 270);
        canvas.FlowerBed(new(-20, 1760), new(300, 1840), 120, Leaf, Summer);
        canvas.FlowerBed(new(1100, 1760), new(780, 1840), 120, Leaf, Summer);
        canvas.Leafage(new(-60, 1860, 330, 2220), 27, Deep);
        canvas.Leafage(new(750, 1860, 1140, 2220), 27, Deep);
    }

    /// <summary>It frames the picture: the player stands under it, just outside the gate.</summary>
    static void RoseArch(SKCanvas canvas)
    {
        // The thicker, shaded stems go first, so the lit ones lie in front. Their ends are at y =
        // -130 or higher, above the sky's start at -100.
        SKColor shaded = Hex("2F8A64"), lit = Hex("46A85E");
        canvas.Climber("M4 1240Q-34 1150 8 1060T4 880T8 700T6 430Q-10 40 420-150", 48, shaded, Roses);
        canvas.Climber("M1082 1100Q1116 1010 1074 920T1078 740T1074 560T1076 330Q1070 20 760-130", 46, shaded, Roses);
        canvas.Climber("M18 1500Q66 1430 20 1350T24 1200T20 1050T26 900T20 750T20 600Q30 30 590-170", 40, lit, Roses);
        canvas.Climber("M1062 1500Q1014 1430 1060 1350T1056 1200T1060 1050T1054 900T1060 750T1062 560Q1064 430 1070 330Q1030 0 500-180", 38, lit, Roses);
    }

    /// <summary>Once she is back home, roses grow round her door.</summary>
    static void House(SKCanvas canvas, bool isAsleep)
    {
        canvas.Cottage(399, 855, isAsleep);
        if (isAsleep) return;
        // These are scene units, not the cottage's own, so climber, wreath and lamp must be moved
        // by hand whenever the 399 and 855 above change.
        canvas.Climber("M274 856Q266 800 276 764Q290 712 333 710Q376 712 390 764Q400 800 392 856", 14, Leaf, Roses);
        for (var i = 0; i < 8; i++)
        {
            var bloom = OnCircle(333, 778, 17, i * 45);
            canvas.Blossom(bloom.X, bloom.Y, 9, Summer[i % 4]);
        }
        canvas.Glow(425, 776, 42, Hex("FFE38A", 190));
        canvas.Box(new(415, 758, 435, 792), 6, Colors("FFFBD8 FFC552"));
        canvas.Box(new(411, 751, 439, 760), 4, Colors("B98AF5 6B43C8"));
    }

    static void Swan(SKCanvas canvas, bool isAsleep)
    {
        if (isAsleep) canvas.WaterRings(785, 1230, 100);
        else canvas.RoseSwan(792, 1226, 142, isBlushing: true);
    }

    static void Rabbit(SKCanvas canvas, bool isAsleep)
    {
        if (!isAsleep) canvas.DaisyRabbit(274, 1264, 142);
        else foreach (var x in new[] { 204, 230 })
        {
            canvas.Oval(x, 1224, 8, 9, White);
            canvas.Oval(x + 1, 1225, 4, 6, Ink);
        }
    }
}

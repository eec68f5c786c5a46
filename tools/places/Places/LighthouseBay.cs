/*
 * Paints a harbour scene and registers the things in it that can be worn or mended. The
 * constructor ties eight numbers to a rectangle and a drawing method that takes isWorn, then
 * Movements attaches animation to some of the same numbers. DrawLand paints the backdrop from far
 * to near, and DrawFestive has the extra lights. Most drawing happens in local coordinates that
 * canvas.At opens and a using closes, also on an early return. Scattered details come from Random
 * with fixed seeds, so a repaint gives the same picture.
 */
using Velmora.Game.Dig;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A harbour after sunset, seen from a boat that comes home. Its quay bends around the bay and up to the lighthouse.</summary>
sealed class LighthouseBay : Place
{
    /// <summary>
    /// Sky, Sea and Quay all measure from this line. The sky and the hills reach a few units below
    /// it, so the sea, painted later, leaves no gap.
    /// </summary>
    const float Horizon = 560;

    /// <summary>
    /// Wanda is the whale's place on the waterline: the clip, the foam and the spout all follow
    /// from it. LampSpot is the centre of the lighthouse's glimmer, 386 above the foot that
    /// Lighthouse uses, so move those two together.
    /// </summary>
    static readonly SKPoint Wanda = new(300, 748), LampSpot = new(690, 380);

    static readonly SKColor Stone = Hex("FFBF9A"), ShadedStone = Hex("864C8A");
    static readonly SKColor Wood = Hex("D8925E"), Gold = Hex("FFC24A"), Coral = Hex("FF6F66");
    static readonly SKColor[] Moss = Colors("B4DC8C 3A9484");

    public LighthouseBay()
    {
        // The rows run by the bottom edge of their rectangles, from 770 down to 1466, and not by
        // number. The number is what Movements uses to name a thing, and the rectangles are in
        // scene coordinates, so a drawing that is moved needs its rectangle moved too.
        Object(8, new(438, 290, 918, 770), Lighthouse);
        Object(7, new(172, 590, 436, 790), KnockingWhale);
        Object(6, new(176, 840, 566, 1080), BayFerry);
        Object(3, new(574, 896, 744, 1198), PatientRod);
        Object(4, new(322, 1084, 448, 1286), RingBuoy);
        Object(5, new(450, 1064, 646, 1328), LordLobster);
        Object(2, new(724, 938, 920, 1342), LuckyHook);
        Object(1, new(164, 1214, 372, 1466), SleepyAnchor);
        Movements();
    }

    public override SKPoint[] Feet => [new(480, 1520), new(706, 1520)];

    void Movements()
    {
        Glimmer(8, LampSpot.X, LampSpot.Y, 74, Hex("FFF6C8"));
        // The spout starts at (286, 636), which is both the point given to Breathe and the origin
        // of the drawing. The rectangle is centred on that x and ends 6 below that y, so all three
        // have to change together.
        Moving(7, new(238, 552, 334, 642), Motion.Breathe(new(Wanda.X - 14, Wanda.Y - 112), 0.2f, 1.2f), canvas =>
        {
            using var place = canvas.At(Wanda.X - 14, Wanda.Y - 112);
            canvas.WhaleSpout();
        }, isBehind: true);
        Smoke(6, 305, 850, radius: 16, height: 52);
        Moving(3, Around(616, 1046, 30, 30), Motion.Bob(7, 1.7f), canvas => canvas.Disc(616, 1046, 11, White, White, Coral, Coral));
        Glints(0, 54, (60, 660), (440, 640), (110, 860), (640, 880), (240, 1770), (560, 1830), (760, 1760));
    }

    public override void DrawLand(SKCanvas canvas)
    {
        // The order is the depth: each layer covers the edges of the one before. The crag, for
        // instance, hides where the quay's outlines begin.
        Sky(canvas);
        Sea(canvas);
        Islet(canvas, 930, 800, -170, 60);
        Quay(canvas);
        Crag(canvas);
        Foreground(canvas);
    }

    /// <summary>Little lights sail out to greet whoever is on the way.</summary>
    public override void DrawFestive(SKCanvas canvas)
    {
        // Size stands in for distance, so boats lower in the picture are generally larger, from
        // 0.4 near y 640 to 1.9 at y 1880.
        foreach (var (x, y, size) in ((int, int, float)[])
        [
            (60, 640, 0.4f), (440, 650, 0.4f), (130, 800, 0.6f), (90, 980, 0.9f), (680, 900, 0.7f), (730, 1010, 0.8f),
            (920, 1610, 1.3f), (760, 1800, 1.6f), (200, 1720, 1.4f), (560, 1880, 1.9f),
        ])
            PaperBoat(canvas, x, y, size);
        foreach (var (x, y, size) in ((int, int, int)[])[(880, 900, 110), (1000, 1120, 170), (960, 1400, 220), (70, 1606, 250)])
            canvas.Lamp(x, y, size);
    }

    static void PaperBoat(SKCanvas canvas, float x, float y, float size)
    {
        using var place = canvas.At(x, y, scale: size);
        canvas.Glow(0, -16, 70, Hex("FFE08A", 190));
        canvas.Oval(0, 22, 12, 26, Hex("FFD878", 120), blur: 6);
        using SKPath sail = Svg("M-16-8L0-40L16-8Z"), hull = Svg("M-38-18L-18 8H18L38-18L0-6Z");
        canvas.Shape(sail, Hex("FFFBE0"), Gold);
        canvas.Shape(hull, White, Hex("FFC8A0"));
    }

    static void Sky(SKCanvas canvas)
    {
        canvas.Backcloth(-100, Horizon + 10, Colors("0E2058 163C80 2A5CA4 5E70BC B07CB8 F690A0 FFC490"));
        // The seed fixes the stars. Each one takes its numbers in the order x, y, radius, alpha,
        // so an extra call to random shifts whatever follows it.
        var random = new Random(3);
        for (var i = 0; i < 70; i++)
            canvas.Disc(random.Next(1080), random.Next(-240, 330), random.Between(1, 3), White.WithAlpha((byte)random.Next(90, 230)));
        canvas.Glow(190, 170, 190, Hex("A8B8FF", 120), Hex("8C9CF0", 40), Hex("7088E0", 0));
        canvas.Thing("crescent-moon", 190, 170, 104, turn: 30);
        canvas.Glow(250, Horizon, 330, Hex("FFF3C0", 230), Hex("FFC890", 100), Hex("FFB080", 0));
        foreach (var (x, y, half) in new[] { (70, 410, 230), (380, 466, 190), (980, 330, 220), (270, 300, 130), (1010, 460, 200) })
            Streak(canvas, x, y, half);
        foreach (var (x, foot, width) in new[] { (1000, 560, 330), (90, 566, 260) })
            canvas.Cumulus(x, foot, width, Hex("FFBCAC"), Hex("A078B8"));
        // The hills come after the clouds and cover their flat feet.
        using var far = Svg("M-20 566V520Q80 480 190 516T420 566Z");
        using var near = Svg("M560 568Q700 528 820 520T1100 470V568Z");
        canvas.Shape(far, Hex("A870A0"), Hex("E0909A"));
        canvas.Shape(near, Hex("80609E"), Hex("C07C98"));
    }

    /// <summary>A cloud that the sun still reaches from below.</summary>
    static void Streak(SKCanvas canvas, float x, float y, float half)
    {
        // The proportions follow from half: 230 gives a dark oval 16 high to either side, and a
        // lit one of 184, moved 23 right and 11.5 down so that the glow sits on the underside.
        canvas.Oval(x, y, half, half * 0.07f, Hex("9A74B8", 150), blur: 9);
        canvas.Oval(x + half * 0.1f, y + half * 0.05f, half * 0.8f, half * 0.04f, Hex("FFB8A0", 210), blur: 5);
    }

    static void Sea(SKCanvas canvas)
    {
        using (var paint = Strokes.Fill(Horizon, 1900, Colors("FFC898 D890A4 6A8CB4 2A80A4 1B6C94 155888 12487A 103C6C")))
            canvas.DrawRect(0, Horizon, Stage.CanvasWidth, SceneFrame.Bottom - Horizon, paint);
        var random = new Random(11);
        for (var y = 880; y < SceneFrame.Bottom; y += 46)
            canvas.Oval(random.Next(1080), y, y * 0.2f, y * 0.016f, Hex("4CC4D0", 60), blur: 12);
        for (var i = 0; i < 420; i++)
        {
            // Squaring nearness crowds the glints towards the horizon: the first lies at y 566,
            // the one halfway at 966, the last near 2158. They also grow longer and thicker on the
            // way.
            var nearness = i / 420f;
            float x = random.Next(1080), y = Horizon + 6 + 1600 * nearness * nearness, half = 10 + nearness * random.Next(25, 80);
            // The path of light is centred on x 250, below the sun's glow in Sky. The random
            // factor thins it outwards: halfway down, the limit is 240, so a glint 120 away turns
            // golden about half the time.
            var isGolden = MathF.Abs(x - 250) < (90 + 300 * nearness) * random.NextSingle();
            var color = isGolden ? Hex("FFDFA0", 220) : Hex("FFE0DC", 80).Mix(Hex("6CD0DC", 100), nearness);
            canvas.Oval(x, y, half, 1.6f + 3 * nearness, color);
        }
    }

    static void Islet(SKCanvas canvas, float x, float y, float half, float height)
    {
        // A negative half is allowed, as DrawLand passes -170. The oval needs a positive radius,
        // hence Abs, while Ledge receives the sign as it is.
        canvas.Oval(x, y + height * 0.9f, MathF.Abs(half) * 1.04f, height * 0.4f, Hex("FFE6DC", 110), blur: 4);
        canvas.Ledge(x, y, half, height, Stone, Moss);
    }

    static void Quay(SKCanvas canvas)
    {
        // The inner and outer edge of the quay, both running from the crag to beyond the left side
        // of the picture, at x -60.
        using var bay = Svg("M700 800Q838 826 848 930Q850 1050 690 1092Q480 1140-60 1106");
        using var sea = Svg("M800 780Q1040 900 1036 1180Q1010 1510 640 1586Q300 1650-60 1590");
        canvas.Quay(bay, sea, Horizon, Stone, ShadedStone);
        canvas.Oval(260, 1240, 380, 100, Hex("FFD496", 120), blur: 50);
        canvas.Oval(860, 1350, 130, 150, Hex("4A2C78", 90), blur: 50);
        var random = new Random(9);
        foreach (var (x, y, size) in new[] { (700, 1110, 40), (996, 1240, 60), (956, 1010, 40), (30, 1566, 80), (480, 1592, 64) })
            canvas.Tussock(x, y, size, random);
        foreach (var (x, y) in new[] { (40, 1196), (120, 1210), (76, 1146) })
            using (canvas.At(x, y, scale: 0.8f)) LobsterPot(canvas);
        foreach (var (x, y, size) in new[] { (872, 900, 0.4f), (1012, 1050, 0.7f), (1000, 1330, 1), (862, 1506, 1.2f), (180, 1620, 1.3f) })
            Bollard(canvas, x, y, size);
    }

    static void Bollard(SKCanvas canvas, float x, float y, float size)
    {
        using var place = canvas.At(x, y, scale: size);
        canvas.Oval(8, 0, 32, 8, Shadow.WithAlpha(130), blur: 4);
        canvas.Across("M-17 0L-13-40H13L17 0Q0 8-17 0Z", "9A8CD0 5A4A92 2E2460");
        canvas.Across("M-24-40Q-24-56 0-56T24-40Q0-30-24-40Z", "FFC8B0 8C74B4 3A2C70");
    }

    /// <summary>What the lighthouse stands on, and the steps up to it.</summary>
    static void Crag(SKCanvas canvas)
    {
        Islet(canvas, 500, 796, 90, 40);
        Islet(canvas, 690, 772, 240, 76);
        var random = new Random(2);
        foreach (var (x, y, size) in new[] { (478, 776, 60), (880, 768, 74), (838, 756, 44) }) Thrift(canvas, x, y, size, random);
        using var flight = Polygon(new(761, 781), new(819, 781), new(897, 876), new(815, 876));
        canvas.Shape(flight, ShadedStone, ShadedStone.Mix(Shadow, 0.3f));
        // The steps must fit the flight drawn beneath them. The first is 58 wide around 790, from
        // 761 to 819, and the seventh is 82 wide around 856, from 815 to 897, just like the
        // polygon's two ends. They are 14 high but only 13 apart, so no gap shows.
        for (var i = 0; i < 7; i++)
        {
            var step = Around(790 + i * 11, 788 + i * 13, 58 + i * 4, 14);
            canvas.Box(step, 2, Stone.Mix(ShadedStone, 0.35f), Stone.Mix(ShadedStone, 0.6f));
            canvas.Box(step with { Bottom = step.Top + 7 }, 3, Stone.Lighter(0.5f), Stone.Lighter(0.2f));
        }
    }

    static void Thrift(SKCanvas canvas, float x, float y, float size, Random random) =>
        canvas.Shrub(x, y, size, Hex("A0DC98"), Hex("24747E"), "cherry-blossom", random);

    static void Foreground(SKCanvas canvas)
    {
        var random = new Random(4);
        canvas.Ledge(1050, 1780, -200, 110, Stone.Mix(ShadedStone, 0.4f), Moss);
        canvas.Ledge(0, 1860, 180, 110, Stone.Mix(ShadedStone, 0.4f), Moss);
        foreach (var (x, y, size) in new[] { (1000, 1780, 170), (60, 1850, 170) }) Thrift(canvas, x, y, size, random);
        // The rope starts at the bollard that Quay places at (862, 1506) and ends at the canoe,
        // which is drawn later and lies over its end. Moving either means changing this path.
        using var rope = Svg("M862 1490Q800 1740 520 1752");
        canvas.Rod(rope, 7, Hex("F0C890"));
        canvas.Oval(400, 1796, 160, 22, Hex("0A2850", 170), blur: 9);
        using (canvas.At(400, 1800, turn: -3)) canvas.Canoe(290, Hex("35B8B0"));
    }

    static void Lighthouse(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(690, 766);
        if (!isWorn) canvas.Oval(-30, 4, 190, 20, Hex("FFE08A", 190), blur: 14);
        canvas.Oval(10, 4, 100, 12, Shadow.WithAlpha(120), blur: 8);
        // The weathering wraps the building alone, so the shadow and the light on the ground are
        // drawn outside it.
        using (canvas.Weathered(isWorn)) canvas.Lighthouse(!isWorn);
    }

    static void KnockingWhale(SKCanvas canvas, bool isWorn)
    {
        if (isWorn)
        {
            using var below = Svg("M196 742C204 712 330 708 366 732L404 716L394 740L410 764L368 752C330 776 200 776 196 742Z");
            using var deep = new SKPaint { ImageFilter = SKImageFilter.CreateBlur(4, 4) };
            // The blur belongs to the layer and takes effect when Restore lays it on the canvas,
            // so both colours soften as one shape. Restore has to come before the rings, or they
            // would be blurred too.
            canvas.SaveLayer(deep);
            canvas.Shape(below, Hex("3A5CA8", 190), Hex("2A3C88", 220));
            canvas.Restore();
            canvas.WaterRings(262, 736, 132);
            return;
        }
        canvas.Oval(Wanda.X, Wanda.Y + 2, 104, 14, Hex("2A5C98", 130), blur: 7);
        // The clip cuts the whale off at the waterline, and the foam then hides the straight cut.
        // The foam has to come after the clip has closed, since half of it lies below that line.
        using (canvas.Inside(new SKRect(140, 560, 460, Wanda.Y)))
        using (canvas.At(Wanda.X, Wanda.Y)) canvas.CuriousWhale();
        Foam(canvas, Wanda.X - 6, Wanda.Y, 112);
    }

    static void Foam(SKCanvas canvas, float x, float y, float half)
    {
        using var place = canvas.At(x, y);
        // Scaling x alone stretches the foam to its object and leaves the height of the ripples as
        // it is. The path reaches 106, so a half of 112 gives about 119 to each side.
        canvas.Scale(half / 100, 1);
        using var foam = Svg("M-106 3Q-60-5-30 2T30 1T106 3");
        canvas.ShapeLine(foam, 6, Hex("FFF3E0", 230));
    }

    static void BayFerry(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(370, 1066, scale: 0.9f);
        // Together with At, this keeps scene-like coordinates for the drawing while shrinking it
        // around one point: (384, 1066) lands on (370, 1066). PatientRod and LuckyHook use the
        // same pair of steps.
        canvas.Translate(-384, -1066);
        canvas.Oval(388, 1068, 190, 18, Hex("0C2E5C", 150), blur: 8);
        if (!isWorn) for (var x = 260; x < 500; x += 42) canvas.Oval(x, 1082, 10, 14, Hex("FFD070", 170), blur: 4);
        // The clip is set before the tilt, so the waterline at 1066 stays level while the ferry
        // leans. A worn ferry sits 12 lower, which puts more of its hull below the cut.
        using (canvas.Inside(new SKRect(100, 700, 660, 1066)))
        using (canvas.At(384, isWorn ? 1070 : 1058, turn: isWorn ? 6 : 0))
        using (canvas.Weathered(isWorn))
            canvas.Ferry(!isWorn);
        Foam(canvas, 384, 1066, 184);
    }

    static void PatientRod(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(704, 1192, scale: 1.22f);
        canvas.Translate(-702, -1192);
        var wood = isWorn ? Hex("A08488") : Wood;
        // Both shapes start in the bucket, which is drawn later and hides the butt. The tips
        // matter to what follows: the broken piece starts at (662, 1004), the line and the last
        // ring at (642, 960).
        using var rod = Svg(isWorn ? "M704 1160Q702 1070 662 1004" : "M704 1160Q696 1010 642 960");
        canvas.Rod(rod, 14, wood);
        canvas.Stand("bucket", 702, 1192, 84, wornOut: isWorn);
        canvas.Ball(699, 1114, 12, Hex("FFF0D0"), Hex("8A6CA0"));
        if (isWorn)
        {
            using var broken = Svg("M662 1004Q634 1012 628 1068");
            canvas.Rod(broken, 11, wood);
            canvas.Thing("spider-web", 654, 1046, 56);
            return;
        }
        foreach (var (x, y) in new[] { (690, 1050), (671, 994), (642, 960) }) canvas.Ball(x, y, 9, Hex("F0485C"));
        canvas.Straight(642, 960, 642, 994, 3, White.WithAlpha(220));
        // The fish hangs from the line, which ends at 994: its body begins 36 above its origin, at
        // about 992 after scaling. Tail and fins come first so that the body covers their roots.
        using var bite = canvas.At(642, 1026, turn: 8, scale: 0.94f); // at last
        canvas.Soft("M0 20Q-10 44-26 50Q-2 42 0 50Q2 42 26 50Q10 44 0 20Z", Hex("F07A3C"), 4);
        canvas.Soft("M-18-8L-34 8L-14 14ZM18-8L34 8L14 14Z", Hex("F07A3C"), 4);
        canvas.Soft("M0-36Q24-22 20 4Q14 26 0 30Q-14 26-20 4Q-24-22 0-36Z", Hex("FFC23E"), 7);
        foreach (var x in new[] { -9, 9 })
        {
            canvas.Disc(x, -14, 7.5f, White);
            canvas.Disc(x, -15, 4.5f, Ink);
        }
        canvas.Oval(0, -28, 4.5f, 4, Hex("8A3A4E"));
    }

    static void LuckyHook(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(888, 1330, scale: 1.26f);
        canvas.Translate(-890, -1236);
        using var weathered = canvas.Weathered(isWorn);
        canvas.Oval(884, 1240, 50, 10, Shadow.WithAlpha(120), blur: 6);
        Beam(canvas, new(890, 1236), new(890, 996), 34);
        if (isWorn) Beam(canvas, new(894, 1030), new(800, 1096), 27); // its arm has come down
        else
        {
            // The ropes are drawn before the things that hold them. The wheel at (824, 960) covers
            // their upper ends, the lashing covers this one's foot, and the winch, further down,
            // covers the end at (862, 1176).
            canvas.Rod(890, 1010, 824, 956, 8, Hex("FFE6C0"));
            Beam(canvas, new(896, 1144), new(818, 946), 30);
            canvas.Rod(802, 962, 802, 1044, 7, Hex("FFE6C0"));
            canvas.Rod(838, 974, 862, 1176, 6, Hex("FFE6C0"));
            canvas.Disc(824, 960, 26, Gold, Gold.Mix(Shadow, 0.4f));
            canvas.Disc(824, 960, 15, Gold.Lighter(0.4f), Gold);
            canvas.Disc(824, 960, 7, Wood.Mix(Shadow, 0.4f));
            Lashing(canvas, 890, 1014, 38, 24, 0);
        }
        Lashing(canvas, 890, 1136, 38, 24, 0);
        if (!isWorn) Winch(canvas, 876, 1182);
        canvas.Box(new(854, 1210, 916, 1246), 8, Hex("8AA0DC"), Hex("4A4C8E"));
        if (isWorn)
        {
            canvas.Thing("spider-web", 862, 1086, 62);
            using var lying = canvas.At(870, 1184, turn: 76, scale: 0.9f);
            Hook(canvas, Hex("B07C6C"));
            return;
        }
        canvas.Glow(806, 1110, 90, Hex("FFE080", 150));
        using (canvas.At(802, 1050, scale: 0.86f)) Hook(canvas, Gold);
        // The clover goes on last because it hides the joint, where the rope ends at 1044 and the
        // hook begins at 1050.
        canvas.Thing("four-leaf-clover", 802, 1046, 54, turn: 10, shadow: 3);
        canvas.Spark(826, 1134, 15, White);
    }

    /// <summary>A drum of rope, and its crank.</summary>
    static void Winch(SKCanvas canvas, float x, float y)
    {
        canvas.Disc(x, y, 22, Hex("F6CC8C"), Hex("B87858"));
        canvas.OvalLine(x, y, 15, 15, 3, Hex("A86C50"));
        // The crank is about 27 long and the drum's radius is 22, so the knob stands clear of the
        // rim.
        canvas.Rod(x, y, x - 22, y + 16, 7, Hex("8AA0DC"));
        canvas.Ball(x - 22, y + 16, 7, Coral.Lighter(0.3f), Coral);
        canvas.Disc(x, y, 6, Hex("8AA0DC"), Hex("4A4C8E"));
    }

    /// <summary>Squared timber, with its grain and a lit edge.</summary>
    static void Beam(SKCanvas canvas, SKPoint from, SKPoint to, float width)
    {
        // The canvas is turned so that x runs along the beam and y across it. The post from (890,
        // 1236) to (890, 996) gives -90 degrees and a length of 240. The lit edge lies on the
        // negative y side, so swapping from and to moves it to the other side.
        var way = to - from;
        using var place = canvas.At(from.X, from.Y, MathF.Atan2(way.Y, way.X) * 180 / MathF.PI);
        var length = way.Length;
        canvas.Box(new(0, -width / 2, length, width / 2), 4, Wood.Lighter(0.2f), Wood, Wood.Mix(Shadow, 0.45f));
        canvas.Straight(4, -width * 0.36f, length - 4, -width * 0.36f, 2.5f, Hex("FFE0B4", 170));
        // The odd step of 37 makes x alternately even and odd, which switches between two slants
        // of grain. Each stroke is 24 long and starts more than 30 before the end, so it stays
        // inside the timber.
        for (var x = 8f; x < length - 30; x += 37) canvas.Straight(x, width * (x % 2 < 1 ? 0.02f : 0.2f), x + 24, width * 0.1f, 1.8f, Shadow.WithAlpha(110));
    }

    /// <summary>Rope, wound around a beam of that width.</summary>
    static void Lashing(SKCanvas canvas, float x, float y, float width, float height, float turn)
    {
        using var place = canvas.At(x, y, turn);
        // A height of 24 gives four windings, at -9, -3, 3 and 9, each rising 3 from left to
        // right.
        for (var rise = -height / 2 + 3; rise < height / 2; rise += 6)
            canvas.Rod(-width / 2, rise + 1.5f, width / 2, rise - 1.5f, 6, Hex("F6CC8C"));
    }

    static void Hook(SKCanvas canvas, SKColor color)
    {
        using var hook = Svg("M0 0V54Q34 74 26 104Q14 134-16 126Q-40 116-36 88");
        using var barb = Svg("M-36 74L-50 100L-24 98Z");
        canvas.Rod(hook, 20, color);
        canvas.RoundedShape(barb, 6, color.Lighter(0.3f), color);
    }

    static void SleepyAnchor(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(262, 1454, scale: 1.18f);
        canvas.Oval(4, 0, 88, 13, Shadow.WithAlpha(120), blur: 7);
        if (!isWorn)
        {
            canvas.Oval(0, -22, 74, 22, Hex("6A3C5C"));
            // The far halves of the rope come before the anchor and the near halves after it, so
            // the anchor seems to lie inside the coil.
            for (var i = 0; i < 3; i++) Coil(canvas, i, -1);
        }
        using (canvas.At(0, isWorn ? 2 : -16, turn: isWorn ? -18 : -7)) Anchor(canvas, isWorn ? Hex("B08078") : Hex("5C9CF0"));
        if (isWorn) return;
        for (var i = 0; i < 3; i++) Coil(canvas, i, 1);
        // The cap shares the anchor's turn of -7. The top of the shank, at -138, ends up near
        // (-17, -153) after the move and the turn, and the cap's brim goes there; tilt one and the
        // other must follow.
        using (canvas.At(-16, -152, turn: -7)) NightCap(canvas);
        foreach (var (x, y, size) in ((int, int, float)[])[(50, -128, 0.8f), (66, -158, 1.2f)])
        {
            using var snore = canvas.At(x, y, turn: 8, scale: size);
            using var letter = Svg("M-7-8H7L-7 8H7");
            canvas.ShapeLine(letter, 4.5f, White);
        }
    }

    /// <summary>Half a turn of the rope it sleeps in, in front of it (1) or behind (-1).</summary>
    static void Coil(SKCanvas canvas, int turn, int side)
    {
        // Higher turns are narrower: the first has a half of 76 at y -14, the third 70 at y -38.
        // These stay whole numbers, which matters because they are written into the path text,
        // where a fraction would take the decimal sign of the current culture.
        float half = 76 - turn * 3, y = -14 - turn * 12;
        using var rope = Svg($"M{-half} {y}C{-half} {y + side * 23} {half} {y + side * 23} {half} {y}");
        canvas.Rod(rope, 16, Hex("F6CC8C").Mix(Hex("B87460"), side < 0 ? 0.5f : 0.3f - turn * 0.15f));
        // Measuring along the path spaces the strands evenly, every 10 units of rope, also where
        // it curves.
        using var way = new SKPathMeasure(rope);
        for (var along = 5f; along < way.Length; along += 10)
        {
            way.GetPosition(along, out var strand);
            canvas.Straight(strand.X - 3, strand.Y + 5, strand.X + 3, strand.Y - 5, 2, Hex("8A4A50", 130));
        }
    }

    static void Anchor(SKCanvas canvas, SKColor iron)
    {
        using var arms = Svg("M-60-56Q-48-12 0-10Q48-12 60-56");
        using var flukes = Svg("M-60-80L-44-50L-78-48ZM60-80L78-48L44-50Z");
        canvas.OvalLine(0, -156, 15, 15, 9, iron.Mix(Shadow, 0.3f));
        canvas.Rod(0, -138, 0, -12, 21, iron);
        canvas.Rod(-34, -114, 34, -114, 14, iron);
        canvas.Rod(arms, 21, iron);
        canvas.RoundedShape(flukes, 8, iron.Lighter(0.35f), iron);
    }

    static void NightCap(SKCanvas canvas)
    {
        using var cap = Svg("M-25 0Q-22-44 6-42Q44-40 52 8Q30-18 25 0Z");
        canvas.RoundedShape(cap, 6, Hex("8CF0DC"), Hex("34B0B4"));
        // The stripes run past the cap and are cut to its shape. The brim is drawn outside the
        // clip and covers their lower ends.
        using (canvas.Inside(cap))
            for (var x = -16; x < 60; x += 19) canvas.Straight(x, -50, x + 10, 10, 7, White.WithAlpha(200));
        canvas.Rod(-25, 2, 25, 2, 13, Hex("FFF3E0"));
        canvas.Ball(53, 12, 11, White, Hex("E8C8D8"));
    }

    static void LordLobster(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(548, 1322, scale: 1.08f);
        canvas.Oval(5, 0, 82, 12, Shadow.WithAlpha(120), blur: 7);
        LobsterPot(canvas);
        if (isWorn)
        {
            foreach (var x in new[] { -16, 16 })
            {
                canvas.Ball(x, -36, 12, White, LampLight);
                canvas.Disc(x + 2, -35, 6, Ink);
            }
            return;
        }
        // The top of the pot is at -72, so the lobster's origin lies 6 below it. A worn pot
        // returns earlier, with nothing but a pair of eyes inside.
        using var onTop = canvas.At(0, -66, scale: 0.82f);
        canvas.NobleLobster();
        canvas.Thing("top-hat", 2, -140, 62, turn: -6);
    }

    static void LobsterPot(SKCanvas canvas)
    {
        using var pot = Svg("M-72 0V-34Q-68-72 0-72T72-34V0Z");
        canvas.Shape(pot, Hex("5A3468"), Hex("3A2050"));
        // The crossing cords start above the pot, end below it and reach well past both sides, so
        // the clip leaves the net without holes. The wooden frame then covers the cut ends.
        using (canvas.Inside(pot))
            for (var i = -6; i < 7; i++)
            {
                canvas.Straight(i * 24, -80, i * 24 + 60, 4, 3, Hex("F0C890", 170));
                canvas.Straight(i * 24, -80, i * 24 - 60, 4, 3, Hex("F0C890", 170));
            }
        canvas.Rod(pot, 9, Wood);
    }

    static void RingBuoy(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(384, 1276, scale: 1.08f);
        canvas.Oval(4, 0, 50, 9, Shadow.WithAlpha(120), blur: 6);
        using var weathered = canvas.Weathered(isWorn);
        canvas.Rod(0, 0, 0, -160, 16, Hex("FFF3E0"));
        using var roof = Svg("M-48-150L0-174L48-150Z");
        canvas.RoundedShape(roof, 8, Hex("7FE0D4"), Hex("2E9CA4"));
        // A fallen ring is first flattened to 0.4 of its height and then turned by 24 degrees,
        // because the later call acts on the drawing first. The other way round it would come out
        // skewed.
        using var ring = isWorn ? canvas.At(26, -16, turn: 24) : canvas.At(0, -84);
        if (isWorn) canvas.Scale(1, 0.4f); // it has fallen down
        canvas.Hoop(42, 25, Hex("FFF6EA"));
        // The coral bands start at 34, 124, 214 and 304 degrees and sweep 22 each; on a worn buoy
        // the third shrinks to 4.
        for (var i = 0; i < 4; i++) canvas.Arc(42, i * 90 + 34, isWorn && i == 2 ? 4 : 22, 25, Coral);
        canvas.OvalLine(0, 0, 57, 57, 4, Hex("F0C890"));
    }
}

/*
 * Paints the garden of one place in two lights and registers the pieces that wake in it. The
 * constructor ties drawings to numbers, and one number joins what belongs together: 2 is the wheel
 * and its cabins, 8 the tent, its flag and a flower bed. The day's sky, land and frame are
 * recorded lazily, once each. DrawLand replays land and frame through a dusk filter, while Morning
 * reveals all three in full colour, so a change to the land shows in both lights. Shadows, beds
 * and flag repeat the coordinates of the things they belong to.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>
/// Orla stands at the gate of her grandmother's garden, before the first morning: it comes once the house is awake.
/// Velmora is sewn: the fields behind the house are patches of cloth, and so is the lawn for parties.
/// </summary>
sealed class GardenHouse : Place
{
    const float WheelX = 790, WheelFoot = 640, WheelRadius = 118;

    const string Shore = """
        M604 1262Q600 1176 700 1150Q860 1128 1120 1140
        V1400Q1020 1400 960 1366Q880 1350 800 1346Q640 1340 604 1262Z
        """;

    static readonly SKPoint Sun = new(150, 452);

    static readonly SKColor Leaf = Hex("63C05C"), Deep = Hex("45AE78");
    static readonly SKColor[] Roses = Colors("FF6F9E FFB8CE FFF3E4"), Summer = Colors("FF6F9E FFD24E B98AF5 FFFFFF FF9A5A");

    /// <summary>
    /// Distance draws its hill along Fields and Patchwork asks the same ridge for its heights,
    /// which keeps the cloth on the hill.
    /// </summary>
    static readonly Ridge Fields = new(606, 26, 2.2f), PartyWall = new(1092, 8, 0.6f);

    /// <summary>From the door past the fountain to the gate.</summary>
    static readonly List<LaneStop> PathLine = LaneArt.Smooth(
    [
        new(366, 912, 104), new(362, 980, 106), new(368, 1060, 108), new(400, 1160, 116),
        new(452, 1270, 134), new(508, 1390, 160), new(540, 1500, 186), new(552, 1660, 225), new(530, 1900, 290),
    ]);

    /// <summary>
    /// Lazy puts the recording off until Value is first read; later reads replay it. The land is
    /// painted from far to near: the lawn's cloths end at y 1090, and Pond then sets its wall along
    /// 1092.
    /// </summary>
    static readonly Lazy<SKPicture> MorningSky = new(() => NightRevealArt.Recorded(Sky)), MorningLand = new(() => NightRevealArt.Recorded(canvas =>
    {
        Distance(canvas);
        UpperGarden(canvas);
        LowerGarden(canvas);
        PartyLawn(canvas);
        Pond(canvas);
        canvas.DappledShade(1520, 1720, Hex("C0B0E0"));
    })), Frame = new(() => NightRevealArt.Recorded(Foreground));

    /// <summary>
    /// Objects are entered by their feet from far to near, the wheel at y 640 first and the rabbit
    /// at 1298 last; the numbers follow no such order. Rectangles are left, top, right, bottom.
    /// </summary>
    public GardenHouse()
    {
        Object(2, new(640, 350, 920, 660), InTheDusk((canvas, isAsleep) => canvas.GardenBigWheel(WheelX, WheelFoot, WheelRadius, isAsleep)));
        Object(1, new(160, 268, 812, 915), InTheDusk((canvas, isAsleep) => canvas.Cottage(438, 905, 1.25f, isAsleep)));
        Object(8, new(705, 817, 920, 1032), InTheDusk((canvas, isAsleep) => canvas.PartyTent(830, 1022, 200, isAsleep)));
        Object(5, new(560, 830, 740, 1084), InTheDusk((canvas, isAsleep) => canvas.Carousel(640, 1066, 150, isAsleep)));
        Object(4, new(160, 885, 374, 1100), InTheDusk((canvas, isAsleep) => canvas.GardenSlide(262, 1092, 200, isAsleep)));
        Object(3, new(350, 965, 590, 1262), InTheDusk((canvas, isAsleep) => canvas.BirdFountain(474, 1246, 226, isAsleep)));
        Object(6, new(670, 1130, 905, 1316), InTheDusk(Swan));
        Object(7, new(165, 1120, 330, 1300), Rabbit);
        Blossoms();
        Movements();
    }

    /// <summary>
    /// Morning repeats these two points in its list of long shadows, so move both together.
    /// </summary>
    public override SKPoint[] Feet => [new(340, 1515), new(740, 1515)];

    static Action<SKCanvas, bool> InTheDusk(Action<SKCanvas, bool> draw) => WaitingLooks.InTheDark(draw, Hex("DCD8FF"));

    /// <summary>Before sunrise, with mist over the fields and the pond.</summary>
    public override void DrawLand(SKCanvas canvas)
    {
        canvas.Backcloth(SceneFrame.Top, 640, Colors("26358E 4A56B4 8C78C8 DC94BC FFBE9E"));
        // The fixed seed puts the 60 stars in the same places at each drawing. Arguments are
        // evaluated left to right, so an extra draw from chance would shift the stars after it.
        // Opacity runs from 90 to 229, since the upper bound is excluded.
        var chance = new Random(8);
        for (var i = 0; i < 60; i++) canvas.Disc(chance.Next(1080), chance.Next(-200, 380), chance.Between(1, 3), White.WithAlpha((byte)chance.Next(90, 230)));
        canvas.Glow(880, 200, 190, Hex("FFF0E0", 120), Hex("FFF0E0", 0));
        canvas.Body("M896 144A58 58 0 1 0 938 226A50 50 0 0 1 896 144Z", Hex("FFF2D0"));
        // Each channel is multiplied by the first colour and then raised by the second, capped at
        // FF: white turns to 98A8FF (84+14, 94+14, and D0+3C over the cap). Black turns to 14143C,
        // so nothing in the land gets darker than that.
        using var dusk = new SKPaint { ColorFilter = SKColorFilter.CreateLighting(Hex("8494D0"), Hex("14143C")) };
        canvas.DrawPicture(MorningLand.Value, dusk);
        foreach (var (x, y, half) in new[] { (220, 640, 300), (860, 676, 320), (820, 1170, 260), (180, 1120, 220), (520, 1330, 240) })
            canvas.Oval(x, y, half, half * 0.1f, Hex("E4DCFF", 110), blur: 16);
        using (var pond = Svg(Shore)) canvas.Shape(pond, Hex("FFB4C4", 190), Hex("C890D8", 90), Hex("6070D0", 0)); // the sky is brighter than the land
        // After the mist and the water's glow, so that arch and gate stand in front of both.
        canvas.DrawPicture(Frame.Value, dusk);
    }

    /// <summary>The sun comes up beside the roof, and everything throws its shadow.</summary>
    static void Morning(SKCanvas canvas)
    {
        // Sky, then land, then sun and shadows, and the frame at the end: the recorded land would
        // cover the light if it came later, and the frame has to stay in front.
        canvas.Reveal(Sun.X, Sun.Y, 3600, White, MorningSky.Value);
        canvas.Reveal(Sun.X, Sun.Y, 3000, White, MorningLand.Value);
        canvas.Glow(Sun.X, Sun.Y, 600, Hex("FFE08C", 210), Hex("FFD070", 70), Hex("FFC860", 0));
        canvas.Glow(Sun.X, Sun.Y, 130, Hex("FFFDE8"), Hex("FFF6C0", 190), Hex("FFE9A0", 0));
        canvas.Disc(Sun.X, Sun.Y, 62, Colors("FFFDF0 FFE89C"));
        SweptPath(canvas);
        // The clip starts at y 800, well below the sun at 452, so the fan lights only the ground.
        // In its pairs the second number is above zero only between 46 and 104, with peaks of 34,
        // 38, 30 and 20 as four beams.
        using (canvas.Inside(new SKRect(0, 800, 1080, SceneFrame.Bottom)))
            canvas.LightFan(Sun, 1300, Hex("FFE08A"), (0, 0), (46, 0), (56, 34), (62, 4), (69, 38), (75, 4), (82, 30), (88, 4), (96, 20), (104, 0), (360, 0));
        // Feet of fixed pieces copied by hand, slide, fountain, carousel, tent and rabbit, then
        // the two points of Feet. Small shifts are meant to be kept small: the fountain is drawn
        // at 1246 and shaded from 1254.
        foreach (var (x, y, half) in new[] { (262, 1092, 74), (474, 1254, 92), (640, 1070, 62), (830, 1026, 76), (258, 1298, 40), (340, 1515, 42), (740, 1515, 42) })
            canvas.LongShadow(Sun, x, y, half, 120, Hex("2A4A88"));
        canvas.Reveal(Sun.X, Sun.Y, 2700, White, Frame.Value);
    }

    /// <summary>The garden is only green at first: what wakes up makes the plants around it bloom.</summary>
    void Blossoms()
    {
        Light(1, Morning);
        Light(1, canvas =>
        {
            // Same ends and size as the bed in LowerGarden, which is called without petal colours,
            // so the flowers open on green that is already there. The beds of 3 and 6 pair up with
            // Pond's; that of 6 stops at x 1045, short of 1090.
            canvas.FlowerBed(new(-20, 962), new(180, 968), 84, Leaf, Summer);
            canvas.FlowerBed(new(430, 960), new(560, 966), 62, Leaf, Roses);
        });
        Light(5, canvas => canvas.Oval(652, 1068, 130, 22, Hex("FFF6A0", 170), blur: 12));
        Light(4, canvas => canvas.FlowerBed(new(30, 1120), new(170, 1136), 70, Leaf, Summer));
        Light(8, canvas => canvas.FlowerBed(new(900, 960), new(1080, 980), 84, Leaf, Summer));
        Light(7, canvas => canvas.Drift(new(40, 1330, 240, 1400), 11, White));
        Light(3, canvas => canvas.FlowerBed(new(880, 1140), new(1090, 1152), 62, Deep, Roses));
        Light(6, canvas =>
        {
            canvas.Hover("lotus", 955, 1220, 56);
            canvas.FlowerBed(new(880, 1390), new(1045, 1404), 90, Deep, Colors("B98AF5 FFFFFF 8FB4FF"));
        });
    }

    /// <summary>Somebody lives here again, and the sun lies on the stones.</summary>
    static void SweptPath(SKCanvas canvas)
    {
        // At(0, 0) moves nothing; disposing it lifts the clip again, before the patches of light
        // below are drawn.
        using (canvas.At(0, 0))
        {
            // The recorded land has weeds on its lane. Weeds puts them at stops above y 1490, so a
            // fresh lane between 890 and 1500 covers them, and the rest of the lane stays as
            // recorded.
            canvas.ClipRect(new(0, 890, 1080, 1500));
            Path(canvas);
        }
        foreach (var stop in PathLine.Where(stop => stop.Y is > 920 and < 1420))
            canvas.Oval(stop.X, stop.Y, stop.Width * 0.3f, stop.Width * 0.2f, Hex("FFF3B0", 34), blur: 8);
    }

    void Movements()
    {
        Smoke(1, 600, 411, radius: 36);
        // PartyFlag needs the same 830, 1022, 200 as object 8, or it leaves its pole. Scaled by
        // 200/245, its cloth reaches from y 841 to 864, inside the moving rectangle of 830 to 870.
        Moving(8, new(827, 830, 878, 870), Motion.Sway(new(830, 847), 7, 2.4f), canvas => canvas.PartyFlag(830, 1022, 200));
        foreach (var (x, y, start) in new[] { (391, 1195, 0), (418, 1195, 0.3f), (445, 1200, 0.6f), (510, 1200, 0.15f), (560, 1195, 0.45f) })
            Splash(3, x, y, 38, start);
        Glints(0, 46, (690, 1210), (930, 1290), (860, 1190), (640, 1270));
        var (hub, rim) = GardenBigWheelArt.GardenWheelAt(WheelX, WheelFoot, WheelRadius);
        TurningCabins(2, hub, rim, GardenBigWheelArt.Gondolas, new(-38, -16, 38, 72), (canvas, i) =>
        {
            // Hub and rim come from the wheel's own constants; the cabin is drawn for a radius of
            // 100, so here it grows by 1.18.
            canvas.Scale(WheelRadius / 100);
            canvas.Gondola(i);
        });
    }

    /// <summary>Everything blooms, birds and butterflies are back, and a gold thread shines at the gate.</summary>
    public override void DrawFestive(SKCanvas canvas)
    {
        foreach (var left in new[] { -60, 750 }) canvas.Drift(new(left, 1850, left + 390, 2200), 24, Roses);
        Bunches(canvas, Roses, (1006, 640, 30), (946, 700, 24), (1040, 730, 26), (980, 770, 20));
        foreach (var (x, y, size) in new[] { (330, 300, 0.66f), (236, 236, 0.5f) })
            using (canvas.At(x, y, scale: size)) canvas.Dove();
        foreach (var (x, y, turn) in new[] { (96, 1300, 24), (880, 1440, -18) })
        {
            // Drawn before the canvas is turned and shrunk, so the shadow stays level, 48 units
            // below the butterfly.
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
            // Seeded by place: each bunch keeps its look from one drawing to the next, and moving
            // it reshuffles it.
            var chance = new Random((int)(x + y));
            var dusk = Math.Clamp((y - 420) / 500, 0, 0.35f); // below it is in the crown's own shade
            canvas.Oval(x + 3, y + radius * 0.3f, radius, radius * 0.8f, Hex("1D5D58", 90), blur: radius * 0.2f);
            // Counts down from rim to middle, so that large blossoms cover the buds: at i = 7 a
            // bud of 0.245 radius sits a full radius out, at i = 0 one of 0.56 sits in the centre.
            // Steps of 137.5 degrees keep them from lining up in spokes.
            for (var i = 7; i >= 0; i--)
            {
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
        // stop; the widths below rely on it. At least one stop has to lie above y 1400, or way[^1]
        // throws.
        SKPoint[] way = [.. PathLine.TakeWhile(stop => stop.Y < 1400).Select(Winding)];
        using var end = Svg($"M{way[^1].X} {way[^1].Y}C{way[^1].X} 1450 440 1480 466 1530S560 1560 590 1510");
        // Dark and wide first, then gold, then a thin gleam. Each colour is finished before the
        // next starts, so no dark joint shows between segments. The width follows the lane: 160
        // across gives 7.4, close to the fixed 8 of the end piece.
        foreach (var (color, share) in new[] { (Hex("C9762C"), 1), (Hex("FFD24A"), 0.7f), (Hex("FFF6B8"), 0.25f) })
        {
            for (var i = 1; i < way.Length; i++)
                canvas.Straight(way[i - 1].X, way[i - 1].Y, way[i].X, way[i].Y, PathLine[i].Width * 0.046f * share, color);
            canvas.ShapeLine(end, 8 * share, color);
        }
        canvas.GroundShadow(566, 1530, 46);
        canvas.DragonYarn(566, 1492, 42, Hex("FFD84A"), shade: Hex("D0661C"));
        foreach (var (x, y, size) in new[] { (548, 1462, 22), (408, 1160, 20), (366, 950, 14) }) canvas.Spark(x, y, size, White);

        // Swings by at most 0.24 of the lane's width, so the thread keeps inside the edges at 0.5.
        // One full swing takes about 19 stops.
        static SKPoint Winding(LaneStop stop, int i) => new(stop.X + stop.Width * 0.24f * MathF.Sin(i * 0.33f), stop.Y);
    }

    static void Sky(SKCanvas canvas)
    {
        canvas.Backcloth(-100, 660, Colors("3A78EC 5EB0F8 A6E0F8 FFF0C0 FFCE8E"));
        canvas.Rays(Sun.X, Sun.Y, 1200, 15, Hex("FFF6C8", 70));
        foreach (var (x, foot, width) in new[] { (1010, 330, -380), (560, 250, 300), (930, 560, 420), (60, 330, 240) })
            canvas.Billow(x, foot, width, Hex("FFFBEA"), Hex("C4B8F0"));
    }

    static void Distance(SKCanvas canvas)
    {
        canvas.Hill(new(505, 44, 0.4f), Hex("B4B8F0"), Hex("A6CDEB"), edge: 5);
        canvas.Hill(new(560, 30, 4.1f), Hex("9FD8D8"), Hex("8CD3A8"), edge: 5);
        // x % 5 * 5 shifts the bushes by 0, 10, 20, 5 and 15 in turn, which breaks up the row
        // without a random.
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
                // Adding 5 keeps the index from going below zero: column -1 in row 0 gives 4,
                // where a bare -1 % 5 would stay -1 and throw. Each row starts three cloths
                // further on.
                var cloth = cloths[(column + row * 3 + 5) % cloths.Length];
                // The lower edge is reversed so that the outline runs round the patch instead of
                // crossing itself.
                using var patch = Polygon([.. Edge(left, row * drop), .. Edge(left + 60, row * drop + drop).Reverse()]);
                canvas.Shape(patch, cloth.Lighter(0.15f), cloth.Mix(Deep, 0.2f));
                canvas.Stitch(patch, 4, Hex("FFFBE6", 200));
            }
        }

        // Six points 30 apart follow the ridge, so a patch bends with the hill. The extra 4 leaves
        // a strip of grass along the crest.
        IEnumerable<SKPoint> Edge(float left, float down) =>
            Enumerable.Range(0, 6).Select(i => left + i * pitch / 5f).Select(x => new SKPoint(x, Fields.At(x) + 4 + down));
    }

    static void UpperGarden(SKCanvas canvas)
    {
        canvas.Hill(new(800, 18, 1.1f), Hex("B6E56E"), Hex("5FBE66"));
        canvas.Tree(1010, 900, 380, Deep, tuft: 5.5f);
        canvas.Leafage(new(-40, 780, 190, 890), 16, Leaf);
        canvas.Leafage(new(700, 790, 860, 900), 15, Leaf);
    }

    /// <summary>The house stands on a terrace of its own.</summary>
    static void LowerGarden(SKCanvas canvas)
    {
        canvas.DryWall(-20, 1100, new(932, 10, 1.1f), 56, Leaf);
        canvas.Hill(new(990, 12, 1.1f), Hex("B6E56A"), Hex("4DB868"), edge: 4);
        canvas.FlowerBed(new(-20, 962), new(180, 968), 84, Leaf);
        // Shade first, then lane, then weeds: the gradient of SunAndShade would dull the stones,
        // and the weeds have to grow on top of them.
        SunAndShade(canvas);
        Path(canvas);
        Weeds(canvas);
        SandPit(canvas);
        Burrow(canvas);
    }

    /// <summary>Whoever sews a land has cloth left over for a picnic.</summary>
    static void PartyLawn(SKCanvas canvas)
    {
        const int rows = 3, columns = 6;
        var cloths = Colors("FFB8C8 FFE9A0 B8E0FF D4C0FF FFD0A0 C4F0C0");
        canvas.Oval(820, 1096, 330, 24, Hex("1F6F7A", 120), blur: 10);
        for (var row = 0; row < rows; row++)
            for (var column = 0; column < columns; column++)
            {
                using var patch = Polygon(Corner(column, row), Corner(column + 1, row), Corner(column + 1, row + 1), Corner(column, row + 1));
                var cloth = cloths[(column + row * 4) % cloths.Length];
                canvas.Shape(patch, cloth.Lighter(0.25f), cloth);
                canvas.Stitch(patch, 3.5f, Hex("FFFBE6", 230));
            }

        static SKPoint Corner(int column, int row)
        {
            // The cast prevents whole-number division, which would give 0. A patch widens from 84
            // at the back to 100 in front, and the power makes the rows deeper towards the player:
            // about 32, 41 and 45 units, from y 972 to 1090.
            var near = row / (float)rows;
            return new(800 + (column - columns / 2f) * (84 + 16 * near), 972 + 118 * MathF.Pow(near, 1.2f));
        }
    }

    /// <summary>The house throws a long shadow, and beside it the morning lies on the grass.</summary>
    static void SunAndShade(SKCanvas canvas)
    {
        canvas.Box(new(-20, 1350, 1100, SceneFrame.Bottom), 0, Hex("1F6F7A", 0), Hex("1F6F7A", 110), Hex("1F5F7A", 190));
        foreach (var (x, y, half) in new[] { (90, 1180, 150), (270, 1400, 240), (860, 1440, 210) })
            canvas.Oval(x, y, half, half * 0.15f, Hex("FBFF9C", 120), blur: 16);
        var random = new Random(4);
        for (var i = 0; i < 60; i++) canvas.GrassTuft(random.Next(1080), 1020 + i * 12, 14 + i * 0.3f, Leaf, random);
    }

    static void SandPit(SKCanvas canvas)
    {
        // Brings the outline down to the slide: its middle at y 1044 lands on 1090, and the slide
        // stands on 1092.
        using (canvas.At(0, 46))
        {
            using var pit = Svg("M140 1044Q150 1013 248 1015Q348 1015 354 1044Q348 1074 248 1074Q146 1074 140 1044Z");
            canvas.Shape(pit, Hex("EFC384"), Hex("FFE9B4"));
            canvas.Pebbles(pit, _ => 17);
        }
    }

    static void Burrow(SKCanvas canvas)
    {
        // With this shift the hole at (215, 1222) lands on (201, 1252), where Rabbit puts its two
        // eyes at y 1254.
        using var down = canvas.At(-14, 30);
        using var mound = Svg("M66 1256Q130 1220 170 1170Q225 1130 275 1170Q300 1220 356 1256Q230 1270 66 1256Z");
        canvas.GroundShadow(236, 1250, 140);
        canvas.Shape(mound, Hex("E2FA92"), Hex("8ED668"), Hex("55B85C"));
        canvas.Oval(215, 1222, 42, 31, Hex("A87452"));
        canvas.Oval(217, 1225, 36, 26, Hex("4A2440"));
        for (var x = 80; x < 350; x += 16) canvas.GrassTuft(x, 1262, 17, Leaf, new(x));
    }

    static void Path(SKCanvas canvas)
    {
        var left = PathLine.Select(stop => new SKPoint(stop.X - stop.Width / 2, stop.Y));
        var right = PathLine.Select(stop => new SKPoint(stop.X + stop.Width / 2, stop.Y)).Reverse();
        using var lane = Polygon([.. left, .. right]);
        using var builder = new SKPathBuilder();
        builder.AddOval(Around(474, 1246, 300, 112));
        using var square = builder.Detach();
        // One joined shape, so the cobbles run on from the lane into the round place at the
        // fountain without a seam.
        using var paved = lane.Op(square, SKPathOp.Union);
        canvas.Cobbles(paved, farEnd: 912);
    }

    /// <summary>Nobody has walked here for years.</summary>
    static void Weeds(SKCanvas canvas)
    {
        var chance = new Random(6);
        // Every second stop from 2 on, so i % 4 alternates between 2 (right half) and 0 (left
        // half); 0.44 keeps the weeds within the lane's edge at 0.5. The loop ends only because
        // the list reaches stops below y 1490, the last at 1900.
        for (var i = 2; PathLine[i].Y < 1490; i += 2)
        {
            var stop = PathLine[i];
            var x = stop.X + stop.Width * (i % 4 == 0 ? chance.Between(-0.44f, -0.1f) : chance.Between(0.1f, 0.44f));
            canvas.Oval(x, stop.Y, stop.Width * 0.2f, stop.Width * 0.06f, Hex("5FA85C", 110), blur: 3);
            canvas.GrassTuft(x, stop.Y + 3, stop.Width * 0.17f, Leaf, chance);
        }
    }

    /// <summary>The terrace's wall stands in it, and the fountain feeds it.</summary>
    static void Pond(SKCanvas canvas)
    {
        using var bank = Svg(Shore);
        Water(canvas, bank);
        canvas.Pebbles(bank, y => 26 + (y - 1140) * 0.04f);
        canvas.DryWall(566, 1100, PartyWall, 62, Leaf);
        canvas.FlowerBed(new(880, 1140), new(1090, 1152), 62, Deep);
        canvas.FlowerBed(new(880, 1390), new(1090, 1410), 90, Deep);
    }

    static void Water(SKCanvas canvas, SKPath bank)
    {
        // A stroke lies half outside its line, and the fill hides the inner half: what remains is
        // 7 units of sand with 6 of green beyond.
        canvas.ShapeLine(bank, 26, Hex("49854B"));
        canvas.ShapeLine(bank, 14, Hex("F3DDA8"));
        canvas.Shape(bank, Colors("98D5F1 4FB7E8 3388BF"));
        using var clip = canvas.Inside(bank);
        using (canvas.At(0, 8)) canvas.ShapeLine(bank, 22, Hex("0D3E78", 80), blur: 8); // the bank's shadow
        WaterArt.Glitter(canvas, bank.Bounds, 34);
    }

    static void Foreground(SKCanvas canvas)
    {
        canvas.Leafage(new(-120, 1530, 60, 1760), 22, Deep);
        canvas.Leafage(new(1020, 1530, 1200, 1760), 22, Deep);
        canvas.GateWing(130, 1690, 150, 190);
        canvas.GateWing(950, 1690, -150, 190);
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
        SKColor shaded = Hex("2F8A64"), lit = Hex("46A85E");
        // The two shaded stems go first and the lit ones, nearer the middle, are laid over them,
        // which gives the arch its depth.
        canvas.Climber("M4 1240Q-34 1150 8 1060T4 880T8 700T6 430Q-10 40 420-150", 48, shaded, Roses);
        canvas.Climber("M1082 1100Q1116 1010 1074 920T1078 740T1074 560T1076 330Q1070 20 760-130", 46, shaded, Roses);
        canvas.Climber("M18 1500Q66 1430 20 1350T24 1200T20 1050T26 900T20 750T20 600Q30 30 590-170", 40, lit, Roses);
        canvas.Climber("M1062 1500Q1014 1430 1060 1350T1056 1200T1060 1050T1054 900T1060 750T1062 560Q1064 430 1070 330Q1030 0 500-180", 38, lit, Roses);
    }

    static void Swan(SKCanvas canvas, bool isAsleep)
    {
        if (isAsleep) canvas.WaterRings(806, 1284, 130);
        else canvas.RoseSwan(816, 1284, 182, isBlushing: true);
    }

    static void Rabbit(SKCanvas canvas, bool isAsleep)
    {
        if (!isAsleep) canvas.DaisyRabbit(262, 1298, 172);
        else foreach (var x in new[] { 190, 216 })
        {
            canvas.Oval(x, 1254, 8, 9, White);
            canvas.Oval(x + 1, 1255, 4, 6, Ink);
        }
    }
}

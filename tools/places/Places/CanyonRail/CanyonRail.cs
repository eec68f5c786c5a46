/*
 * Describes one place: its landscape, the things in it that change, and what moves. The
 * constructor registers lights, objects, smoke and moving parts with the base class under shared
 * numbers, so that the station and the sunrise both belong to 1, and the engine, its smoke, its
 * gap in the far track and the footprint to 8. DrawLand and Sunrise both replay the recorded
 * MorningLand, once tinted for the night and once in full colour, which keeps the two in register.
 * The remaining methods paint single pieces, in canvas coordinates or around a foot point.
 */
using Velmora.Game.Merge;
using static Velmora.Places.CornerwiseArt;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;
using static Velmora.Places.RedRockArt;

namespace Velmora.Places;

/// <summary>
/// High above a river that winds through red rock, next to one that looks like a full teacup. It stays night until the station's clock
/// runs again. The train stands on the other side, where no bridge leads, until somebody very large lends a hand.
/// </summary>
sealed class CanyonRail : Place
{
    /// <summary>
    /// The mare's and the inspector's positions are shared by the still figure and its moving part.
    /// Change them here only, or tail and pincer come loose.
    /// </summary>
    const float FarTrainSplit = 312, MareX = 792, MareFoot = 1404, MareSize = 0.96f, InspectorX = 248, InspectorFoot = 1494, DinerX = 311, DinerY = 1013;

    static readonly SKPoint StationCorner = new(795, 888), Chimney = new(780, 872), Sun = new(596, 470);

    /// <summary>
    /// Recording waits until Value is first read. That matters, because static fields are set in
    /// textual order and the painters use Distance, Blooms and Sand, which come further down. The
    /// calls go from far to near, and the sky is left out since night and morning each bring their
    /// own.
    /// </summary>
    static readonly Lazy<SKPicture> MorningLand = new(() => NightRevealArt.Recorded(canvas =>
    {
        Buttes(canvas);
        FarPlain(canvas);
        FarTrain(canvas);
        Gorge(canvas);
        River(canvas);
        Promontory(canvas);
        Railway(canvas);
        Ground(canvas);
        NearBank(canvas);
    }));

    static readonly SKImageFilter DawnEdge = WaitingLooks.EdgeOfLight(0, -2.6f, Hex("FFC8B0", 190));

    static readonly SKColor Plum = Hex("7A3E78"), Violet = Hex("8E62D8");
    static readonly SKColor Turquoise = Hex("1FB0B4"), Sage = Hex("6FB89A"), Distance = Hex("B8A0E0");
    /// <summary>
    /// The last number of each Sagebrush cushion is an index into this, so it must stay within 0 to
    /// 2.
    /// </summary>
    static readonly SKColor[][] Blooms = [Colors("E8609A FF9AC0 FFD9E8"), Colors("F09A2E FFC84A FFF0A0"), Colors("4E9E96 7CC8B0 C4F0D0")];
    static readonly SKColor[] Tickets = Colors("F2587C 2CB8B0 FFB43C 8E62D8");
    static readonly SKColor[] Sand = Colors("FFCB94 FFA877 F58660 DE6656");

    public CanyonRail()
    {
        Light(1, Sunrise);
        // The far train is taken away in two halves that meet at FarTrainSplit: the diner on the
        // right goes with 7, the engine on the left with 8.
        EmptyTrack(7, new(FarTrainSplit, 538, 430, 646));
        EmptyTrack(8, new(200, 538, FarTrainSplit, 662));
        Light(8, Footprint);
        Put(1, new(505, 326, 920, 905), Station);
        Put(2, new(352, 560, 502, 830), Cactus);
        Put(7, new(172, 732, 496, 1052), Diner);
        Put(8, new(478, 800, 905, 1200), Engine);
        Put(3, new(162, 1040, 368, 1350), BalancingRock);
        Put(4, new(385, 1110, 602, 1285), LuggageCart);
        Put(6, new(664, 1116, 920, 1410), Juno);
        Put(5, new(165, 1340, 330, 1505), TicketInspector);
        Smoke(8, Chimney.X, Chimney.Y + 24, radius: 34, height: 150);
        // The tail is drawn apart from the mare so that it can sway. Its pivot and its origin are
        // the same point, (879, 1268), and it needs the mare's own scale to fit her.
        Moving(6, new(840, 1230, 940, 1374), Motion.Sway(new(MareX + 87, MareFoot - 136), 9, 1.4f), canvas =>
        {
            using var place = canvas.At(MareX + 87, MareFoot - 136, scale: MareSize);
            canvas.MaresTail(Plum);
        }, isBehind: true);
        // Unlike the tail, the pincer is drawn from the inspector's foot point, while it sways
        // about a pivot 10 to the left of that and 20 above.
        Moving(5, new(160, 1430, 250, 1500), Motion.Sway(new(InspectorX - 10, InspectorFoot - 20), 8, 1.7f), canvas =>
        {
            using var place = canvas.At(InspectorX, InspectorFoot);
            canvas.Pincer(Violet, isNear: true);
        });
        Glints(0, 50, (240, 1850), (520, 1880), (700, 1850), (600, 1830));
    }

    /// <summary>
    /// Wraps each object's painter, so that they share one dark tint and one edge of light. In
    /// these painters true means the waiting state: closed, thirsty, away, tumbling or empty.
    /// </summary>
    void Put(int id, SKRect box, Action<SKCanvas, bool> draw) => Object(id, box, WaitingLooks.InTheDark(draw, Hex("ACA8D4"), DawnEdge));

    /// <summary>What has come over to this side is no longer on that one.</summary>
    void EmptyTrack(int positionId, SKRect box) => Light(positionId, canvas =>
    {
        // Paints the plain again over the train. FarPlain uses no random numbers, so track and
        // teacup line up with the recorded picture at the edges of the box.
        using var clip = canvas.Inside(box);
        FarPlain(canvas);
    });

    public override SKPoint[] Feet => [new(440, 1510), new(636, 1510)];

    public override void DrawLand(SKCanvas canvas)
    {
        canvas.Backcloth(-200, 590, Colors("06183C 0C3460 1C6488 5CA4A8 F4C0A0 FF9C84"));
        canvas.Stars(new(0, SceneFrame.Top, 1080, 430), 130);
        // Each channel is multiplied by the first colour and the second is added. White becomes
        // (168, 156, 224) and black (12, 16, 52), so the land turns violet and nothing in it stays
        // fully black.
        using var night = new SKPaint { ColorFilter = SKColorFilter.CreateLighting(Hex("9C8CAC"), Hex("0C1034")) };
        canvas.DrawPicture(MorningLand.Value, night);
        // This clip holds for the rest of the method and keeps the dawn light off the sky above
        // 520.
        using var land = canvas.Inside(new SKRect(0, 520, 1080, SceneFrame.Bottom));
        canvas.Falloff(new(Sun.X, 560), 1500, "FFF0D8 FCD0C4 D8B8D4 A8A0DC 7890D4 5878C0"); // behind the horizon it is getting light
        canvas.Oval(580, 1886, 300, 40, Hex("58A0B0", 130), blur: 34); // the river mirrors the sky
        using var gleam = canvas.Shining();
        canvas.Oval(600, 620, 560, 90, Hex("6C3420"), blur: 60);
        canvas.Oval(520, 900, 420, 90, Hex("30181C"), blur: 60);
    }

    /// <summary>The clock runs again, and so the sun may rise.</summary>
    static void Sunrise(SKCanvas canvas)
    {
        // The recorded land has no sky, so this has to be painted first.
        Sky(canvas);
        canvas.DrawPicture(MorningLand.Value);
        foreach (var (x, y, size) in new[] { (140, 358, 1.1f), (196, 362, 1.35f), (236, 358, 0.9f) })
        {
            using var steam = Svg("M0 0Q-26-26-4-52T-6-104");
            using var place = canvas.At(x, y, scale: size);
            canvas.ShapeLine(steam, 13, White.WithAlpha(210), blur: 4);
        }
        // The scale squeezes a round glow of radius 640 to 352 in height, so that it lies flat on
        // the ground. The block undoes it before the light and the shadows follow.
        using (canvas.At(Sun.X, 1010))
        {
            canvas.Scale(1, 0.55f);
            canvas.Glow(0, 0, 640, Hex("FFE890", 150), Hex("FFD080", 80), Hex("FFC070", 0));
        }
        canvas.Falloff(new(Sun.X, 620), 1500, "FFFFFF FFFFFF FFFAF0 FCECE8 E8DCF4 D0C4F0");
        // The first two belong to the people at Feet, the others to the rock, the cart, the mare,
        // the inspector and the cactus. Whoever moves one of those must move its shadow here.
        foreach (var (x, y, half) in ((int, int, int)[])[(440, 1508, 42), (636, 1508, 42), (262, 1340, 84), (470, 1268, 70), (800, 1402, 76), (248, 1496, 50), (432, 806, 24)])
            canvas.LongShadow(Sun, x, y, half, 160, Hex("9A2E6C"));
    }

    /// <summary>There are tickets for everybody.</summary>
    public override void DrawFestive(SKCanvas canvas)
    {
        // Both ends lie outside the picture, which is 1080 wide, so the cord seems to go on.
        TicketString(canvas, new(-20, 40), new(1100, 130), 72); // above the sun and the clock
    }

    static void TicketString(SKCanvas canvas, SKPoint from, SKPoint to, float sag)
    {
        // Rounded down: a distance of about 1124 gives 11 gaps and 12 knots. The ends must be at
        // least 96 apart, or count is 0 and KnotAt gets 0 / 0.
        var count = (int)(SKPoint.Distance(from, to) / 96);
        SKPoint[] knots = [.. Enumerable.Range(0, count + 1).Select(i => KnotAt(i / (float)count))];
        using var cord = Polyline(knots);
        canvas.ShapeLine(cord, 4, GoldThread);
        // The first and last knot carry no ticket, so 11 gaps hold ten. They turn by 0, 5 and -5
        // degrees in rotation.
        for (var i = 1; i < count; i++)
        {
            using var place = canvas.At(knots[i].X, knots[i].Y, i % 3 * 5 - 5);
            Ticket(canvas, Tickets[i % Tickets.Length]);
        }

        // A straight line plus a parabola that is zero at both ends and equals sag in the middle.
        // With sag 72, a quarter of the way along hangs 54 lower.
        SKPoint KnotAt(float share) => new(float.Lerp(from.X, to.X, share), float.Lerp(from.Y, to.Y, share) + sag * 4 * share * (1 - share));
    }

    /// <summary>It hangs by a corner of its upper edge, and has a notch at each end.</summary>
    static void Ticket(SKCanvas canvas, SKColor color)
    {
        // The knot is the origin, 2 above the middle of the upper edge, so a turned ticket swings
        // about the cord.
        using var paper = Svg("M-34 2H34V15A8 8 0 0 0 34 31V44H-34V31A8 8 0 0 0-34 15Z");
        using (canvas.At(3, 5)) canvas.Shape(paper, Sunlight.Plum.WithAlpha(80));
        canvas.Shape(paper, color.Lighter(0.3f), color);
        using var star = Star(0, 23, 14, 0.5f);
        canvas.RoundedShape(star, 3, White);
    }

    static void Sky(SKCanvas canvas)
    {
        canvas.Backcloth(-160, 590, Colors("1E7CC4 3CA8D4 9CDCD8 FFE8B4 FFCC8C FFB07C"));
        canvas.Glow(Sun.X, Sun.Y, 640, Hex("FFF4C0"), Hex("FFE090", 190), Hex("FFC880", 90), Hex("FFC080", 0));
        canvas.Rays(Sun.X, Sun.Y, 1100, 18, Hex("FFF6D0", 110));
        canvas.Disc(Sun.X, Sun.Y, 226, Hex("FFFDE8"), Hex("FFEE9C"), Hex("FFCC5C"));
        foreach (var (x, foot, width) in new[] { (960, 330, 420), (200, 190, 380), (20, 400, 300) })
            canvas.Billow(x, foot, width, Hex("FFFAEC"), Hex("F4A8A8"));
    }

    static void Buttes(SKCanvas canvas)
    {
        foreach (var (x, foot, width, height) in new[] { (440, 546, 240, 110), (1000, 556, 300, 200) })
            canvas.Butte(x, foot, width, height, Distance.WithAlpha(150));
    }

    /// <summary>The wrong side.</summary>
    static void FarPlain(SKCanvas canvas)
    {
        using var plain = Svg("M-60 534Q300 516 600 534T1140 526V760H-60Z");
        canvas.Shape(plain, Colors("FFDC9C FFB884 F8946C"));
        canvas.RockTeacup(176, 584, 270);
        canvas.CornerwiseTrack("M760 556Q580 554 460 588L246 655Q190 670 120 661T-80 640", 0.3f);
    }

    static void FarTrain(SKCanvas canvas)
    {
        // This moves nothing. It is here so that the translation and the mirroring below are
        // undone at the end.
        using var place = canvas.At(0, 0);
        canvas.Translate(318, 636);
        // The negative factor mirrors the train. The diner's -160 lands at 318 + 43 = 361 and the
        // engine's 145 at 318 - 39 = 279, on either side of FarTrainSplit.
        canvas.Scale(-0.27f, 0.27f);
        canvas.CornerwiseDiner(-160, -52, Violet, isOpen: false);
        canvas.CornerwiseEngine(145, 47, Turquoise, isRunning: false);
    }

    static void Gorge(SKCanvas canvas)
    {
        // 240 points, 5 apart, from x -40 to 1155. Three waves of different length add up to at
        // most 21.4 either way, which looks rough yet comes out the same every time.
        SKPoint[] rim = [.. Enumerable.Range(0, 240).Select(i => i * 5 - 40f).Select(x =>
            new SKPoint(x, 676 - 0.02f * x + 12 * MathF.Sin(x / 90) + 7 * MathF.Sin(x / 31 + 1) + 2.4f * MathF.Sin(x / 9)))];
        canvas.RedCliff(rim, 200, Hex("8A7AD8", 200));
    }

    /// <summary>Of the ledge that carries the railway.</summary>
    static float UpperRim(float x) => 944 + x * 0.3236f;

    /// <summary>Of the ledge above the people's heads.</summary>
    static float MiddleRim(float x)
    {
        // A smooth step between two levels: up to x 560 the rim lies around 1352, from 690 on
        // around 1430, and at 625 halfway, at 1391. The sine adds up to 6 either way.
        var share = Math.Clamp((x - 560) / 130, 0, 1);
        return 1352 + 78 * share * share * (3 - 2 * share) + 6 * MathF.Sin(x / 40);
    }

    /// <summary>
    /// A parabola that comes nearest to the viewer at x 520, at about 1556, and recedes to about
    /// 1464 at the left edge and 1449 at the right, give or take 12.
    /// </summary>
    static float NearRim(float x) => 1556 - 0.00034f * (x - 520) * (x - 520) + 12 * MathF.Sin(x / 63);

    /// <summary>It has cut this deep, and bends around the rock on which the station stands.</summary>
    static void River(SKCanvas canvas)
    {
        canvas.Box(new(0, 1500, 1080, SceneFrame.Bottom), 0, Colors("B4FFE8 6CE8D8 34C4CC 1E96C0 1C6CA8 2A4A94"));
        // The fixed seed repeats the same ripples on each run. An extra call to random shifts all
        // that come after it.
        var random = new Random(8);
        for (var i = 0; i < 110; i++)
        {
            float x = random.Next(1080), y = 1790 + random.Next(360);
            canvas.Straight(x, y, x + random.Next(16, 80), y, 3, White.WithAlpha((byte)random.Next(50, 170)));
        }
        canvas.Thing("swan", 868, 1832, 44);
    }

    static void Promontory(SKCanvas canvas)
    {
        // The ledges go from the lowest to the highest. The top of each reaches back to about y
        // 800, so in another order a lower one would paint over those above it.
        Terrace(canvas, RockyRim(-60, 1140, 54, x => NearRim(x) + 112), 118, Colors("F0906C D86A60"));
        var random = new Random(4);
        // The cushions sit 10 to 28 below the lowest rim, which lies 112 under NearRim. They come
        // before the next terrace, which may cover their tops.
        for (var x = 10; x < 1080; x += random.Next(24, 90))
            canvas.LavenderCushion(x, NearRim(x) + random.Next(122, 140), random.Next(24, 44), Sage.Mix(Sunlight.Plum, 0.15f));
        Terrace(canvas, RockyRim(-60, 1140, 44, NearRim), 104, Sand);
        Terrace(canvas, RockyRim(-60, 1140, 16, MiddleRim), 46, Sand);
        Terrace(canvas, RockyRim(-60, 1140, 24, UpperRim), 74, Sand[..3]);
    }

    /// <summary>Level ground that ends at a rim, and the wall below it.</summary>
    static void Terrace(SKCanvas canvas, SKPoint[] rim, float depth, SKColor[] ground)
    {
        canvas.RedCliff(rim, depth, Hex("6A3A8A", 110));
        // The back edge runs from left to right, so the rim has to run back from right to left.
        // Otherwise the outline would cross itself.
        using var top = Polygon([new(-60, 800), new(60, 812), new(190, 800), new(420, 770), new(700, 780), new(1140, 760), .. rim.Reverse()]);
        canvas.Shape(top, ground);
        canvas.ShapeLine(top, 5, Hex("FFE9B8"));
    }

    static void Railway(SKCanvas canvas)
    {
        using (canvas.At(StationCorner.X, StationCorner.Y)) canvas.CornerwiseBlock(new(-330, -66, 44, 175), 0, 10, Hex("F7C8A0"));
        // The rails fall by 309 over 955, about 0.3236, the slope in UpperRim. That keeps the rim
        // some 60 below them all the way, so change both together.
        canvas.CornerwiseTrack("M-80 858L875 1167L1140 1253");
    }

    /// <summary>Clay that the wind has swept, pebbles, and whatever grows on so little water.</summary>
    static void Ground(SKCanvas canvas)
    {
        var random = new Random(12);
        for (var i = 0; i < 90; i++)
        {
            float x = random.Next(1080), y = random.Next(1000, 1530), size = random.Between(3, 9);
            // Leaves out pebbles that would stick to a wall, from 16 above to 104 below the upper
            // rim and from 12 above to 68 below the middle one. Skipped ones draw no colour
            // number, so a changed rim alters the pebbles after them too.
            if (Math.Abs(y - UpperRim(x) - 44) < 60 || Math.Abs(y - MiddleRim(x) - 28) < 40) continue;
            canvas.Oval(x + size * 0.5f, y + size * 0.4f, size * 1.3f, size * 0.6f, Sunlight.Plum.WithAlpha(80));
            canvas.Oval(x, y, size * 1.2f, size * 0.7f, Hex("FFC79C").Mix(Hex("E87A68"), random.NextSingle()));
        }
        canvas.Saguaro(1010, 830, 170, isThirsty: false);
        canvas.Saguaro(52, 1100, 190, isThirsty: false);
        Sagebrush(canvas,
        [
            (930, 846, 80, 0), (1062, 880, 96, 1), (960, 1012, 62, 2), (1044, 1070, 90, 0), (88, 1122, 60, 1), (4, 1160, 92, 0),
            (1022, 1300, 96, 1), (950, 1340, 64, 2), (1060, 1420, 116, 0), (24, 1350, 100, 2), (104, 1400, 64, 0),
            (330, 1090, 46, 2),
        ]);
    }

    /// <summary>Each with the number of its bloom.</summary>
    static void Sagebrush(SKCanvas canvas, (int X, int Y, int Width, int Bloom)[] cushions)
    {
        foreach (var (x, y, width, bloom) in cushions) canvas.LavenderCushion(x, y, width, Sage, Blooms[bloom]);
    }

    /// <summary>The morning hasn't come here yet.</summary>
    static void NearBank(SKCanvas canvas)
    {
        var box = new SKRect(0, 1560, 1080, SceneFrame.Bottom);
        // Until Restore the bank is painted on a layer of its own. That lets the violet shade at
        // the end work on the bank alone, without the river and the ledges already on the canvas.
        canvas.SaveLayer(box, null);
        canvas.RedBoulder("M-80 2200V1800Q-20 1736 70 1766Q150 1790 164 1850Q230 1880 240 1940Q330 1980 350 2060Q380 2120 380 2200Z");
        canvas.RedBoulder("M1160 2200V1760Q1090 1730 1020 1778Q960 1800 946 1862Q870 1890 858 1960Q760 1990 740 2070Q700 2120 690 2200Z");
        canvas.Saguaro(66, 1800, 230, isThirsty: false);
        canvas.Saguaro(1030, 1800, 190, isThirsty: false);
        Sagebrush(canvas,
        [
            (140, 1840, 120, 1), (10, 1850, 150, 0), (210, 1930, 120, 2), (70, 2000, 200, 0),
            (1064, 1840, 130, 2), (966, 1868, 110, 0), (880, 1960, 120, 1), (1020, 2040, 220, 1),
        ]);
        StandingArt.Over(canvas, box, Gradients.Down(box.Top, box.Bottom, [Hex("8A2A7A", 70), Hex("5A2468", 190)]));
        canvas.Restore();
    }

    /// <summary>Somebody came by in the night, and took great care.</summary>
    static void Footprint(SKCanvas canvas)
    {
        using var place = canvas.At(108, 1262, turn: 12);
        canvas.Scale(0.8f, 0.5f);
        // Three passes over the same five ovals, a sole and four toes: a light rim set 7 lower,
        // the dark hollow, and a smaller floor 6 lower. The hollow so stays visible as a crescent
        // along the upper edge.
        foreach (var (lower, smaller, color) in new[] { (7, 0, Hex("FFE6B8", 200)), (0, 0, Hex("B45A58")), (6, 3, Hex("DC8462")) })
            foreach (var (toeX, toeY, half, length) in new[] { (0, 24, 36, 28), (-50, -22, 13, 20), (-19, -48, 14, 22), (19, -48, 14, 22), (50, -22, 13, 20) })
                canvas.Oval(toeX, toeY + lower, half - smaller, length - smaller, color);
    }

    static void Station(SKCanvas canvas, bool isClosed)
    {
        using var place = canvas.At(StationCorner.X, StationCorner.Y, scale: 1.14f);
        canvas.AdobeStation(0, 0, isClosed);
    }

    static void Cactus(SKCanvas canvas, bool isThirsty)
    {
        using var place = canvas.At(430, 797, scale: 1.12f);
        canvas.Saguaro(0, 0, 200, isThirsty);
        canvas.Thing("luggage", 46, -56, 58, turn: -6, shadow: 3);
        // Plant and luggage are there in both states. Only the one that has had water gets a face
        // and a bow.
        if (isThirsty)
        {
            canvas.Cobweb(20, -152, 46, turn: 20);
            return;
        }
        using var face = Svg("M-13-126Q-9-133-5-126M6-126Q10-133 14-126M-8-110Q1-100 10-110");
        canvas.ShapeLine(face, 4, Hex("1A4A4E"));
        foreach (var x in new[] { -15, 16 }) canvas.Oval(x, -114, 5, 3.5f, Hex("FF8FB0", 190));
        canvas.Soft("M0-88L-17-98V-78ZM0-88L17-98V-78Z", Hex("E8405A"), 4); // dressed for the journey
        canvas.Disc(0, -88, 4.5f, GoldThread);
    }

    static void Diner(SKCanvas canvas, bool isAway)
    {
        using var faded = canvas.Weathered(isAway);
        // While the diner is away it can be seen in FarTrain, and EmptyTrack with the same number
        // 7 takes it from there.
        if (isAway) canvas.WaitingTable(DinerX, DinerY);
        else canvas.CornerwiseDiner(DinerX, DinerY, Violet, isOpen: true);
    }

    static void Engine(SKCanvas canvas, bool isAway)
    {
        if (isAway) canvas.CrateEngine(640, 1120);
        else canvas.CornerwiseEngine(640, 1120, Turquoise, isRunning: true);
    }

    /// <summary>It holds a full cup, that is how steady it is. Before, two sticks just keep it from falling.</summary>
    static void BalancingRock(SKCanvas canvas, bool isTumbling)
    {
        using var place = canvas.At(262, 1334, scale: 1.17f);
        canvas.Oval(26, 2, 92, 17, Sunlight.Plum.WithAlpha(130), blur: 7);
        using var faded = canvas.Weathered(isTumbling);
        canvas.StandingRock("M-82-2L-86-14L-70-18L-66-34L-52-40L-48-56H40L46-42L62-38L66-24L86-18L88-2Q40 12 0 10T-82-2Z", 96, 48);
        foreach (var (x, y, size) in new[] { (-88, 6, 9), (-64, 13, 7), (92, 5, 8) }) canvas.Oval(x, y, size * 1.2f, size * 0.7f, Hex("F09A78"));
        canvas.Oval(2, -46, 30, 6, Sunlight.Plum.WithAlpha(130), blur: 4);
        // Both boulders share the foot point, but the upper one turns about its own tip, 47 above
        // the ground. Tumbling, it sits 26 further left and leans 30 degrees instead of 8.
        using (canvas.At(isTumbling ? -34 : -8, -47, turn: isTumbling ? 30 : 8)) // a giant, on tiptoe
        {
            canvas.StandingRock(
                "M-12 3L-22-10L-42-14L-46-32L-62-38L-66-58L-82-64L-74-84L-78-92L-86-98L-80-126L-66-132L-68-148L-36-160H38L62-148L60-130L78-124L82-100L70-92L72-72L84-66L76-46L56-42L52-22L34-16L26-4L12 3Z", 94, 142);
            if (isTumbling) canvas.Cobweb(-34, -130, 50);
            else using (canvas.At(-2, -142, turn: -8)) canvas.FullCup(0, 0, 52);
        }
        // The sticks come last, so that they stand in front of the rock they prop.
        if (!isTumbling) return;
        foreach (var (foot, head, up) in new[] { (106, 92, 98), (86, 70, 56) })
            canvas.Rod(foot, 4, head, -up, 10, Hex("E0A468"));
    }

    static void LuggageCart(SKCanvas canvas, bool isEmpty)
    {
        using var place = canvas.At(490, 1250, turn: isEmpty ? 4 : 0, scale: 0.84f);
        using var faded = canvas.Weathered(isEmpty);
        canvas.CornerwiseShadow(new(-90, 0, 96, 84));
        // The wheel on the far side comes before the box, which hides its upper part. The near
        // wheels follow at the end.
        using (canvas.OnLongSide(80)) canvas.SpokedWheel(60, 30);
        canvas.CornerwiseBlock(new(-96, 4, 96, 80), 40, 54, Hex("D9945E"));
        if (isEmpty) canvas.Thing("socks", 0, -70, 56, turn: 24, shadow: 2);
        else Luggage(canvas);
        SKPoint shaft = Spot(98, 42, 46), grip = Spot(140, 42, 96), end = Spot(140, 66, 96);
        canvas.Rod(shaft.X, shaft.Y, grip.X, grip.Y, 8, Hex("B87858"));
        // Mirrors end about grip, so that the crossbar reaches equally far on both sides of the
        // shaft.
        canvas.Rod(grip.X * 2 - end.X, grip.Y * 2 - end.Y, end.X, end.Y, 9, Hex("E8A870"));
        using (canvas.OnLongSide())
        {
            canvas.SpokedWheel(-58, 34);
            // The empty cart lacks this wheel, which is why it is tilted by 4 degrees above. The
            // toolbox stands in the gap.
            if (!isEmpty) canvas.SpokedWheel(58, 34);
        }
        if (isEmpty) canvas.Thing("toolbox", 50, -4, 62, shadow: 3);
    }

    static void Luggage(SKCanvas canvas)
    {
        // Lower pieces come first. They start at 54, the top of the cart, and the upper ones at
        // 112 and 100, exactly on the tops of those beneath.
        foreach (var (floor, bottom, top, color) in new[]
        {
            (new SKRect(-90, 12, 0, 76), 54, 112, Turquoise), (new SKRect(6, 12, 88, 76), 54, 100, Hex("F2B23E")),
            (new SKRect(-76, 18, -10, 66), 112, 146, Hex("E8506A")), (new SKRect(16, 20, 74, 66), 100, 128, Hex("8A6AD0")),
        })
        {
            canvas.CornerwiseBlock(floor, bottom, top, color);
            using var side = canvas.OnLongSide(floor.Top);
            // The straps sit at 22 and 78 percent of the width: on the first piece, from -90 to 0,
            // that is about -70 and -20.
            foreach (var share in new[] { 0.22f, 0.78f })
                canvas.Straight(float.Lerp(floor.Left, floor.Right, share), -top, float.Lerp(floor.Left, floor.Right, share), -bottom, 7, Hex("FFE3B0"));
        }
    }

    /// <summary>Her hat and her breakfast are here already.</summary>
    static void Juno(SKCanvas canvas, bool isAway)
    {
        // The rail comes first, so the mare stands in front of it.
        HitchingRail(canvas);
        if (!isAway)
        {
            using var place = canvas.At(MareX, MareFoot, scale: MareSize);
            canvas.PatientMare(Hex("FFF0DC"), Plum, Turquoise);
            canvas.Thing("womans-hat", -76, -262, 78, turn: -8, shadow: 3);
            return;
        }
        canvas.Thing("womans-hat", 746, 1254, 66, turn: 12, shadow: 3);
        foreach (var (x, y, turn) in new[] { (760, 1370, 65), (800, 1384, 105), (838, 1366, 35) })
            canvas.Carrot(x, y, 50, turn);
    }

    static void HitchingRail(SKCanvas canvas)
    {
        foreach (var x in new[] { 688, 884 }) canvas.Rod(x, 1372, x, 1262, 15, Hex("C98A62"));
        canvas.Rod(674, 1284, 898, 1284, 13, Hex("D99A6C"));
    }

    static void TicketInspector(SKCanvas canvas, bool isAway)
    {
        if (isAway)
        {
            canvas.EyesInTheDark(246, 1444, 96);
            canvas.Thing("ticket", 204, 1486, 56, turn: 20, shadow: 2);
            // This position is on the whole canvas. The other call to Cap counts from the
            // inspector's foot point, where (-12, -78) means (236, 1416).
            Cap(canvas, 204, 1414);
            return;
        }
        using var place = canvas.At(InspectorX, InspectorFoot);
        canvas.Inspector(Violet);
        Cap(canvas, -12, -78);
        canvas.Thing("ticket", -66, -110, 46, turn: 70, shadow: 2);
    }

    static void Cap(SKCanvas canvas, float x, float y)
    {
        using var place = canvas.At(x, y, scale: 0.82f);
        using var top = Svg("M-27-6L-32-24Q0-38 32-24L27-6Z");
        using var peak = Svg("M-26-4H26Q20 8 0 8T-26-4Z");
        canvas.RoundedShape(peak, 4, Hex("4A2F6E"));
        canvas.RoundedShape(top, 6, Turquoise.Lighter(0.3f), Turquoise, Turquoise.Mix(Sunlight.Plum, 0.3f));
        // The band goes on last, as it covers the seam between peak and top.
        canvas.Box(new(-28, -12, 28, -3), 4, Colors("FFF3B4 FFCB4A"));
    }
}

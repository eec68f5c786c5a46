/*
 * Paints five scenes of a fairground country and lists them as backgrounds, each a pair of drawing
 * methods: the wide scene, and the nearer figures and things that go before it. Smaller methods
 * draw what recurs or needs arithmetic, such as tents, cabins, kerbs and basketwork. The one thing
 * they share besides the canvas is the list of seven rainbow colours. Painting goes from back to
 * front, so a call moved up or down changes what covers what. Positions are plain numbers in a
 * picture 1080 wide, and many of them have to agree between neighbouring calls.
 */
using Velmora.Game.Merge;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A land that is one great fair: its roads, mountains, sun and night are rides.</summary>
static class RainbowCountry
{
    public static readonly Background[] All =
    [
        new(RainbowRoad, UnicornOnRoad),
        new(BalloonRide, RimOfBasket) { SmallTop = 275 },
        new(TentMountains, TigerOnTrapeze),
        new(SunWheel, ChickOnWheel) { SmallTop = 210 },
        new(NightCarousel, RunawayHorse) { SmallTop = 420 },
    ];

    /// <summary>
    /// Seven colours from red to violet. Bow, RainbowRoad and SunWheel count on there being seven:
    /// they use 6 - i, sevenths of the road and modulo 7.
    /// </summary>
    static readonly SKColor[] Rainbow = Colors("FF6C86 FF9C54 FFD250 86D868 4CC4D4 6C90F4 A67CEC");

    /// <summary>The rainbow doesn't end where it touches the land: from there one can walk on it.</summary>
    static void RainbowRoad(SKCanvas canvas)
    {
        canvas.Backcloth(SceneFrame.Top, 860, Colors("3C78E8 5CA0F4 84CCF8 B0E8EC FFE0C8"));
        canvas.Rays(60, 120, 1500, 18, Hex("FFF8DC", 80));
        canvas.Glow(60, 120, 460, Hex("FFFDE4"), Hex("F4FAEC", 200), Hex("C4ECFC", 110), Hex("A0DCFC", 0)); // cream over blue would turn grey
        foreach (var (x, foot, width) in new[] { (930, 300, 460), (600, 520, 300), (1000, 700, 380) }) canvas.Billow(x, foot, width, Hex("FFE8F0"), Hex("B49CE8"));
        // The bow stands between two groups of clouds: it covers the first, and the second covers
        // it on the left. The hills then hide its foot on the right, where the road begins.
        Bow(canvas);
        foreach (var (x, foot, width) in new[] { (40, 830, 560), (260, 800, 300) }) canvas.Billow(x, foot, width, Hex("FFF0F4"), Hex("C0A0E8"));
        canvas.Hill(new(740, 34, 2.6f), Hex("A8E4D8"), Hex("74C8C8"), edge: 5);
        canvas.Hill(new(810, 26, 0.2f), Hex("A8E88C"), Hex("4CB89C"), edge: 7);
        canvas.Hill(new(1090, 40, 4.2f), Hex("8CE090"), Hex("38A498"), edge: 7);
        // The last argument widens the road towards the viewer, from 66 at y = 800 to 285 at y =
        // 2260.
        var edges = LaneArt.Edges("M806 800C800 900 330 880 300 1040C270 1230 860 1180 830 1420C800 1660 420 1700 440 2260", 0.46f, y => 66 + (y - 800) * 0.15f);
        using (var road = edges.Strip()) canvas.ShapeLine(road, 22, Hex("1F7484", 120), blur: 9);
        foreach (var (i, color) in Rainbow.Index())
        {
            // One edge forwards and the other backwards make a closed outline; without Reverse it
            // would cross itself. The band is 1.08 sevenths wide, so the next one overlaps it
            // slightly and no gap shows between the colours.
            using var band = Polygon([.. edges.Along(i / 7f), .. edges.Along((i + 1.08f) / 7).Reverse()]);
            canvas.Shape(band, color.Lighter(0.22f), color, color.Mix(Hex("5C3CA8"), 0.22f));
        }
        // The light lies on the point where the road's path starts and softens the joint with the
        // bow.
        canvas.Glow(806, 800, 190, Hex("FFFCE8", 230), Hex("FFF4C8", 90), Hex("FFF4C8", 0));
        foreach (var (x, foot, size) in new[] { (150, 960, 120), (250, 940, 84), (560, 1010, 130), (960, 1060, 170), (1040, 1120, 120), (130, 1300, 190), (500, 1420, 170) })
            SugarTree(canvas, x, foot, size);
        canvas.Falloff(new(500, 700), 1700, "FFFFFF FFFFFF D0CCF0 9C94D8");
    }

    /// <summary>She who lives at its one end is on her way to the other.</summary>
    static void UnicornOnRoad(SKCanvas canvas)
    {
        foreach (var (x, foot, width) in new[] { (1010, 140, 620), (40, 40, 560), (700, -120, 420) }) canvas.Billow(x, foot, width, Hex("FFF4F6"), Hex("C89CE4"));
        canvas.GrassBank(1640, 250, 120, Hex("B8F08C"), Hex("2CA08C"));
        foreach (var (x, y, radius, color) in new[] { (130, 1590, 62, "8CD4F8"), (950, 1570, 68, "FF94C4"), (40, 1470, 92, "FF94C4"), (1050, 1430, 104, "A8A0F8") })
        {
            // The sticks end between 1700 and 1751, between the 1640 and 1850 given to the two
            // grass banks, so they are drawn after the first and before the second. Their tops
            // vanish behind the sugar.
            canvas.Rod(x, y, x + 6, y + radius * 2.6f, radius * 0.16f, Hex("FFF0DC"));
            for (var blade = -2; blade <= 2; blade++) canvas.GrassTuft(x + 6 + blade * 12, y + radius * 2.7f + 8, radius * 0.7f, Hex("6CCC84"), new(x + blade));
            canvas.SpunSugar(x, y, radius, Hex(color));
        }
        canvas.GrassBank(1850, 120, 130, Hex("94E080"), Hex("248C8C"));
        canvas.Nimbo(176, 220, 210, isHappy: true);
        using var unicorn = canvas.At(760, 1352, scale: 0.88f);
        canvas.Unicorn(Rainbow);
    }

    /// <summary>At noon everybody is in the air, and so are we. The one ahead looks back.</summary>
    static void BalloonRide(SKCanvas canvas)
    {
        canvas.Backcloth(SceneFrame.Top, SceneFrame.Bottom, Colors("1C62DC 2C8CF0 58B8F8 90DCF8 A8D4F4 7CA4E8 6C8CDC"));
        canvas.Rays(1000, -100, 1700, 20, White.WithAlpha(70));
        // The smaller a balloon, the stronger its haze: 90 at a width of 190, 150 at a width of
        // 70. That makes the small ones look far away.
        foreach (var (x, foot, width, cloth, haze) in new[]
        {
            (150, 620, 150, "FFD25C FF9C54", 110), (930, 560, 190, "6CD0B8 FFE08C", 90), (300, 400, 90, "FF94B4 FFFFFF", 140), (800, 250, 70, "A67CEC FFD25C", 150),
        })
            canvas.FestivalBalloon(x, foot, width, Colors(cloth), Hex("A8DCFA", (byte)haze));
        foreach (var (x, foot, width) in new[] { (160, 1180, 620), (960, 1260, 700), (540, 1420, 800) }) canvas.Billow(x, foot, width, Hex("D8ECFF"), Hex("7CA0E8"));
        // Clouds are painted before the balloon and again after it, so that it floats between two
        // layers. The dog follows the basket, which would otherwise cover it.
        using (canvas.At(540, 1140, scale: 3.4f)) canvas.BalloonCloth(Colors("3C7CE8 2CB4A8 FFCE4C FF9A3C E84C64"));
        canvas.Rod(458, 1140, 622, 1140, 15, Hex("A8563C"));
        using (canvas.At(540, 1484, scale: 3.2f)) canvas.BalloonBasket(100);
        using (canvas.At(540, 1290, scale: 1.25f)) canvas.PeekingDog();
        foreach (var (x, foot, width) in new[] { (60, 1620, 760), (1010, 1640, 800), (520, 1820, 900), (200, 1900, 900), (900, 1960, 900) })
            canvas.Billow(x, foot, width, Hex("E0F0FF"), Hex("7C98E4"));
    }

    /// <summary>Above us our own balloon, before us the rim of its basket.</summary>
    static void RimOfBasket(SKCanvas canvas)
    {
        // Two ropes on either side draw together upwards, towards the balloon overhead: the outer
        // pair is 524 from the middle at the foot and 474 at the top. They end at 1600, behind the
        // rim that Wicker paints afterwards.
        foreach (var side in new[] { -1, 1 })
            foreach (var (above, below) in new[] { (474, 524), (510, 536) }) canvas.Rod(540 + side * above, -250, 540 + side * below, 1600, 12, Hex("D8A468"));
        canvas.Valance(-150, 150, Rainbow);
        Wicker(canvas);
        using var post = canvas.At(186, 190, -8, 1.8f);
        // Mirrors the dove about its own origin, since the scale follows At.
        canvas.Scale(-1, 1);
        canvas.Dove(hasLetter: true);
    }

    /// <summary>The mountains are tents, and the show is about to begin.</summary>
    static void TentMountains(SKCanvas canvas)
    {
        canvas.Backcloth(SceneFrame.Top, 1180, Colors("0C7C9C 2CA8B4 74D0C0 C8ECB8 FFE494"));
        canvas.Rays(540, 880, 1500, 20, Hex("FFF8C8", 90));
        canvas.Billow(170, 470, 360, Hex("FFF6DC"), Hex("8CC8C8"));
        canvas.Billow(930, 380, -420, Hex("FFF6DC"), Hex("8CC8C8"));
        canvas.Hill(new(1120, 30, 1.4f), Hex("D8E88C"), Hex("7CC890"), edge: 6);
        // The two far tents come first, so that the next hill covers their feet.
        Tent(canvas, 150, 560, 1210, 270, "4CB8A8 B8ECC0");
        Tent(canvas, 940, 610, 1230, 250, "F09038 FFDC8C");
        canvas.Hill(new(1230, 16, 0.4f), Hex("DCE878"), Hex("4CAC84"), edge: 7);
        // The way widens from 100 to 172 towards the viewer. It starts at 1280, but the hem of the
        // middle tent hangs to nearly 1320, so that tent has to be drawn after it to hide the
        // start.
        using (var way = LaneArt.Edges("M540 1280V1360C540 1400 480 1430 490 1490S540 1580 540 1640", 0.5f, y => 100 + (y - 1280) * 0.2f).Strip())
        {
            canvas.ShapeLine(way, 20, Hex("2C7C70", 110), blur: 8);
            canvas.Shape(way, Colors("FFE9A8 F8CC84 E8A868"));
        }
        Tent(canvas, 540, 420, 1270, 420, "E0405C FFB884");
        foreach (var (x, y) in new[] { (390, 1520), (690, 1520) })
        {
            canvas.Rod(x, y, x, y - 70, 7, Hex("C85C5C"));
            canvas.Glow(x, y - 80, 60, Hex("FFF3A8", 200));
            canvas.Ball(x, y - 80, 17, Hex("FFFBD8"), Hex("FFB84C"));
        }
        canvas.TreesInLight(new(540, 500), Hex("7CC864"), Hex("2C6C74"),
            (40, 1350, 170), (1050, 1350, 180), (150, 1524, 116), (60, 1546, 140), (930, 1524, 116), (1030, 1548, 140));
        canvas.Falloff(new(540, 760), 1700, "FFFFFF FFFFF0 C8CCC8 7C8CB0");
    }

    /// <summary>We sit at the edge of the ring, and the first number is above us.</summary>
    static void TigerOnTrapeze(SKCanvas canvas)
    {
        canvas.Pennants(new(-30, 60), new(430, -260), 60, 78, Rainbow);
        canvas.Pennants(new(650, -260), new(1110, 40), 60, 78, Rainbow);
        canvas.Pennants(new(890, -260), new(1110, 230), 30, 64, Rainbow);
        // The far edge of the sand rises from 1640 at the sides to 1540 in the middle. The first
        // kerb has the same curve, with its bend of -100; the near one bends the other way, and
        // together they make the ring look round.
        using (var sand = Svg("M-60 1640Q540 1440 1140 1640V2240H-60Z"))
        {
            canvas.ShapeLine(sand, 40, Hex("3C7C70", 110), blur: 14);
            canvas.Shape(sand, Colors("FFDC90 F4B46C D88C5C B4686C"));
        }
        Kerb(canvas, 1640, -100, 42);
        var chance = new Random(6);
        for (var i = 0; i < 90; i++)
            canvas.Oval(chance.Next(1080), chance.Next(1640, 1960), chance.Next(8, 26), 3, i % 2 == 0 ? Hex("FFF0B8", 130) : Hex("A85C50", 90));
        // Comes after the specks, which reach down to 1959, and so covers those that fall under
        // it.
        Kerb(canvas, 1950, 110, 92);
        foreach (var rope in new[] { 104, 256 }) canvas.Rod(rope, SceneFrame.Top, rope, 190, 8, Hex("FFE4B0"));
        canvas.Rod(84, 192, 276, 192, 16, Hex("E84860"));
        using (canvas.At(180, 190, scale: 0.88f)) canvas.TigerAtLeisure();
        using (canvas.At(300, 1358, scale: 0.86f)) canvas.HappyElephant();
        canvas.GroundShadow(790, 1356, 52);
        // The ball's centre is one radius above its shadow, 1304 + 52 = 1356, and the chick stands
        // at 1256, just below the ball's top at 1252. Move or resize one, and the others have to
        // follow.
        using (canvas.At(790, 1304, turn: 20)) canvas.SwirlDisc(52, Rainbow);
        using var acrobat = canvas.At(790, 1256);
        canvas.FluffyChick();
    }

    /// <summary>In the evening the big wheel takes the sun for a last round.</summary>
    static void SunWheel(SKCanvas canvas)
    {
        const int cabins = 10;
        SKPoint hub = new(540, 785);
        Action<SKCanvas>[] riders = [SoftAnimalsArt.HungryMouse, SoftAnimalsArt.FluffyChick, WoodlandFolkArt.Chipmunk];
        canvas.Backcloth(SceneFrame.Top, 1370, Colors("33248C 6C3CB0 C050B0 F87C90 FFB478 FFD898"));
        canvas.Rays(hub.X, hub.Y, 1400, 24, Hex("FFE9B0", 80));
        foreach (var (x, foot, width) in new[] { (60, 520, 420), (1020, 400, 460), (980, 1120, 380), (120, 1140, 420) })
            canvas.Billow(x, foot, width, Hex("FFC8B4"), Hex("B45CB8"));
        canvas.Hill(new(1270, 40, 2.2f), Hex("B05CB0"), Hex("7C48A8"), edge: 5);
        canvas.Box(new(0, 1350, 1080, SceneFrame.Bottom), 0, Colors("FFB884 F07C94 A858B4 5C44A8 443C98"));
        using (var island = Svg("M130 1396Q160 1340 330 1334Q540 1318 750 1334Q920 1340 950 1396Q540 1446 130 1396Z"))
        {
            canvas.Oval(540, 1414, 440, 40, Hex("6C3C94", 150), blur: 12);
            canvas.Shape(island, Colors("FFC48C C8749C 8C4CA4"));
        }
        // The legs end at 1366, within the island's 1334 to 1396, so the island is already there
        // and the wheel is still to come.
        foreach (var side in new[] { -1, 1 }) canvas.Rod(hub.X, hub.Y, hub.X + side * 300, 1366, 34, Hex("7C4CB8"));
        canvas.Glow(hub.X, hub.Y, 520, Hex("FFF0A8", 240), Hex("FFC878", 120), Hex("FFB878", 0));
        using (canvas.At(hub.X, hub.Y))
        {
            for (var i = 0; i < cabins; i++)
            {
                // Here the hub is the origin; the loop for the cabins works out the same ten
                // points, 36 degrees apart, in the picture's own coordinates. Both need the radius
                // 400, as does the hoop.
                var rim = OnCircle(0, 0, 400, i * 360f / cabins);
                canvas.Rod(0, 0, rim.X, rim.Y, 12, Hex("FFE0A8"));
            }
            canvas.Hoop(300, 13, Hex("FF9C6C"));
            canvas.Hoop(400, 26, Hex("F0587C"));
            canvas.Glow(0, 0, 190, Colors("FFFCE0 FFF0A0 FFCC54 FFA83C"));
        }
        for (var i = 0; i < cabins; i++)
        {
            var pin = OnCircle(hub.X, hub.Y, 400, i * 360f / cabins);
            // The cabin is moved but not turned, so it hangs upright wherever its pin is. At this
            // scale it is 163 wide, while neighbouring pins are about 247 apart.
            using var place = canvas.At(pin.X, pin.Y, scale: 1.85f);
            // The rider comes before the cabin, whose lower part then hides its feet.
            using (canvas.At(0, 58, scale: 0.6f)) riders[i % riders.Length](canvas);
            // Steps of two through the seven colours give 0, 2, 4, 6, 1, 3, 5, 0, 2, 4, so
            // neighbours differ, even the last and the first.
            Cabin(canvas, Rainbow[i * 2 % 7], headroom: 30);
        }
        canvas.LightRoad(540, 1900, 1420, 190, Hex("FFE9A0", 60), Hex("FFE9A0", 190), glint: 1.4f);
    }

    /// <summary>It hangs from the origin, 88 wide and 100 high. With headroom its roof is higher by that.</summary>
    static void Cabin(SKCanvas canvas, SKColor color, float headroom = 0)
    {
        canvas.Soft("M-38 36H38Q36 78 16 80H-16Q-36 78-38 36Z", color, 9);
        using (canvas.At(0, -headroom)) canvas.Soft("M-44 10Q-36-18 0-20Q36-18 44 10Q0 20-44 10Z", color.Lighter(0.25f), 8);
        // The posts grow with the headroom and so still meet the raised roof. Their lower ends
        // reach 4 into the body, which begins at 36.
        foreach (var x in new[] { -32, 32 }) canvas.Straight(x, 8 - headroom, x, 40, 5, Hex("FFF0D0"));
    }

    /// <summary>Another wheel turns above us, and somebody looks down.</summary>
    static void ChickOnWheel(SKCanvas canvas)
    {
        canvas.LanternString(new(-40, -60), new(470, -300), 90, 92, Rainbow);
        canvas.LanternString(new(610, -300), new(1120, 40), 90, 92, Rainbow);
        // 2.4 radians is close to the golden angle, which scatters the glints without a random
        // generator: x is 540, then about 918, then -18. They lengthen towards the viewer.
        for (var i = 0; i < 40; i++) canvas.Oval(540 + 560 * MathF.Sin(i * 2.4f), 1560 + i * 15, 40 + i * 2, 3.4f, Hex("FFC8D8", 130), blur: 1.5f);
        // Ends inside the roof. Raised by 38, scaled by 1.4 and turned by 4 degrees, the roof has
        // its top near (186, 11), which is why the rod stands at 184 and not at 180.
        canvas.Rod(184, SceneFrame.Top, 184, 18, 14, Hex("F0587C"));
        using (canvas.At(180, 92, 4, 1.4f))
        {
            using (canvas.At(0, 64, scale: 0.64f)) canvas.FluffyChick();
            Cabin(canvas, Rainbow[4], headroom: 38);
        }
        foreach (var (x, top) in new[] { (28, 1380), (1052, 1340) })
        {
            // The tests against 540 turn the lamp, its arm and its reflection towards the middle
            // of the picture on both sides.
            canvas.LampReflection(x + (x < 540 ? 60 : -60), 1790, Hex("FFC878"));
            canvas.Rod(x, 2200, x, top, 34, Hex("9C5C88"));
            canvas.Rod(x, top + 30, x + (x < 540 ? 66 : -66), top + 10, 14, Hex("9C5C88"));
            canvas.TasselLantern(x + (x < 540 ? 62 : -62), top + 14, 150, Hex("FF7C8C"), glow: 130);
            // Invariant formatting keeps the path readable as path data in whatever culture the
            // program runs. The plant is drawn last, over the post it climbs.
            canvas.Climber(FormattableString.Invariant($"M{x} 2160Q{x + 40} 1960 {x - 10} 1820T{x + 6} {top + 100}"), 46, Hex("6CA87C"), Colors("FF8CB0 FFD0D8"));
        }
    }

    /// <summary>At night the sky turns, and the horses run around the moon.</summary>
    static void NightCarousel(SKCanvas canvas)
    {
        SKPoint moon = new(540, 1190);
        canvas.Backcloth(SceneFrame.Top, SceneFrame.Bottom, Colors("101050 1C2078 282C98 3C38A8 5C48B8 6C54C4"));
        canvas.Stars(new(0, SceneFrame.Top, 1080, 1200), 110, Hex("FFF3D0"));
        // The floor comes before the moon, whose lower edge at 1370 then rests on it, 40 below the
        // floor's centre.
        CarouselFloor(canvas, 1330);
        canvas.Glow(moon.X, moon.Y, 560, Hex("FFF0B8", 190), Hex("FFB8D0", 80), Hex("D8A0F0", 0));
        canvas.Disc(moon.X, moon.Y, 180, Colors("FFFBE0 FFEFA8 FFCC68"));
        foreach (var (x, y, half) in new[] { (450, 1110, 30), (640, 1100, 40), (560, 1060, 22), (470, 1290, 26), (630, 1300, 30) })
            canvas.Oval(x, y, half, half * 0.9f, Hex("F4B45C", 120), blur: 5);
        // The height is written out here, as are the spots above; if the moon moves up or down,
        // they have to move with it.
        canvas.SmilingFace(moon.X, 1190, 1.15f, Hex("A8503C"), isAsleep: true);
        foreach (var (x, hair) in new[] { (180, "FFB04C E8604C"), (908, "C894FF 7C4CD8") })
        {
            // The pole is drawn first, so that it passes behind the horse.
            canvas.Rod(x, -260, x, 1376, 18, Hex("FFCC5C"));
            using (canvas.At(x, 1368, scale: 1.5f)) canvas.CarouselHorse(isBare: false, Colors(hair));
        }
        foreach (var (x, foot, width) in new[] { (60, 1760, 700), (1010, 1780, 740), (540, 1880, 800), (160, 1980, 800), (900, 2000, 800) })
            canvas.Billow(x, foot, width, Hex("D0B8FF"), Hex("5C4CB8"));
    }

    /// <summary>Round, striped towards its middle, with a lamp on every stripe.</summary>
    static void CarouselFloor(SKCanvas canvas, float y)
    {
        canvas.Oval(540, y + 90, 640, 170, Hex("241C70", 150), blur: 20);
        canvas.Oval(540, y + 44, 620, 150, Hex("B04890"));
        canvas.Oval(540, y, 620, 150, Hex("FFC860"));
        // Ninety points, 4 degrees apart, serve as an ellipse to clip by. It is 30 narrower on
        // either side and 12 flatter than the oval beneath, which stays visible as a golden rim.
        using (var floor = Polygon([.. Enumerable.Range(0, 90).Select(i => Rim(i * 4, 590, 138))]))
        using (canvas.Inside(floor))
            for (var i = 0; i < 24; i++)
            {
                // The wedge reaches well beyond the clip. Its outer side is a straight line, and
                // if it ended at 590 by 138 it would cut off the curve. 24 wedges of 15 degrees
                // close the circle.
                using var stripe = Polygon(new(540, y), Rim(i * 15, 700, 170), Rim(i * 15 + 15, 700, 170));
                canvas.Shape(stripe, i % 2 == 0 ? Hex("F088B8") : Hex("C860B0"));
            }
        // Fifteen lamps from 7 to 175 degrees, over half of the rim. They are 12 degrees apart and
        // the stripes 15, so the two don't match one to one. Lowering them by 24 puts them on the
        // edge between the floor and the oval 44 below.
        for (var turn = 7; turn < 180; turn += 12)
        {
            var lamp = Rim(turn, 612, 148);
            canvas.Glow(lamp.X, lamp.Y + 24, 40, Hex("FFF3A8", 190), Hex("FFF3A8", 0));
            canvas.Ball(lamp.X, lamp.Y + 24, 14, Hex("FFFBD8"), Hex("FFB84C"));
        }

        // Points on an ellipse about the floor's centre. The turn is that of the circle before it
        // is flattened, so equal steps lie closer together on the picture at the sides.
        SKPoint Rim(float turn, float half, float high)
        {
            var spot = OnCircle(0, 0, 1, turn);
            return new(540 + spot.X * half, y + spot.Y * high);
        }
    }

    /// <summary>One of them has found out that it goes without the pole.</summary>
    static void RunawayHorse(SKCanvas canvas)
    {
        foreach (var (x, y, size) in new[] { (40, 130, 30), (330, 60, 26), (1022, 370, 44), (920, 200, 28), (1066, 560, 24) })
            canvas.HangingStar(x, y, size);
        canvas.Valance(-70, 190, Colors("E84C84 FFC454"));
        foreach (var (x, foot, width) in new[] { (40, 1700, 520), (1050, 1720, 560), (300, 2000, 700), (860, 2040, 760), (520, 2140, 800), (100, 2310, 760), (1000, 2330, -780), (560, 2380, 800) })
            canvas.Billow(x, foot, width, Hex("E4D0FF"), Hex("6854C0"));
        canvas.Billow(180, 330, 360, Hex("E4D0FF"), Hex("6854C0"));
        using var horse = canvas.At(190, 200, -5, 0.8f);
        canvas.FriendlyHorse(Hex("FFE4F0"), Colors("FF9CC0 C894FF 6CD0E8"), Hex("FFC454"), Hex("FFC0D0"));
    }

    static void Bow(SKCanvas canvas)
    {
        // The largest arc is violet and the smallest red. At the right foot the colours thus run
        // from red at x = 758 to violet at 872, around the start of the road at 806. The radii
        // differ by 19 and the arcs are 20 wide, so they overlap by 1.
        for (var i = 0; i < 7; i++)
            using (canvas.At(320, 800)) canvas.Arc(552 - i * 19, 180, 180, 20, Rainbow[6 - i].Lighter(0.1f).WithAlpha(225));
    }

    /// <summary>Spun sugar on a stick.</summary>
    static void SugarTree(SKCanvas canvas, float x, float foot, float height)
    {
        canvas.GroundShadow(x, foot, height * 0.3f);
        // The stick ends at 0.6 of the height, inside the sugar, which reaches from 0.36 to 1.04.
        canvas.Rod(x, foot, x, foot - height * 0.6f, height * 0.08f, Hex("FFF0DC"));
        // The colour follows from the place: x = 560 is divisible by 4 and gives pink, x = 150
        // gives violet. Moving a tree a little can therefore change its colour.
        canvas.SpunSugar(x, foot - height * 0.7f, height * 0.34f, x % 4 == 0 ? Hex("FF94C4") : Hex("A8A0F8"));
    }

    static void Wicker(SKCanvas canvas)
    {
        const int strand = 76;
        using var side = Svg("M-40 1600Q540 1690 1120 1600V2240H-40Z");
        canvas.Shape(side, Colors("A8643C 985444 84444C"));
        using (canvas.Inside(side))
            for (var row = 0; row < 22; row++)
                for (var x = -strand + row % 2 * strand; x < 1160; x += strand * 2)
                {
                    // Rows are 29 apart and sag by 74 in the middle, down to nothing at x = -40
                    // and 1120. Row 0 lies at 1684 in the middle.
                    var y = 1610 + row * 29 + 74 * (1 - MathF.Pow((x - 540) / 580f, 2));
                    using var weave = Svg(FormattableString.Invariant($"M{x - strand} {y + 5}Q{x} {y - 26} {x + strand} {y + 5}Q{x} {y + 22} {x - strand} {y + 5}Z"));
                    canvas.RoundedShape(weave, 9, Hex("FFD48C").Mix(Hex("C87C54"), row * 0.03f), Hex("D8904C").Mix(Hex("94504C"), row * 0.03f));
                }
        using var rim = Svg("M-40 1580Q540 1670 1120 1580");
        using (canvas.At(0, 26)) canvas.ShapeLine(rim, 50, Hex("5C2C4C", 130), blur: 10);
        canvas.Rod(rim, 56, Hex("F0A060"));
        for (var x = 30; x < 1080; x += 74) // bound with cord
        {
            // The very curve of the rim: its control point at 1670 pulls the middle down by half
            // of 90, which is 45, and 580 is half its width. If the rim's path changes, this has
            // to change too, or the cords leave it.
            var y = 1580 + 45 * (1 - MathF.Pow((x - 540) / 580f, 2));
            canvas.Rod(x - 8, y - 27, x + 8, y + 27, 11, Hex("FFE4B0"));
        }
    }

    /// <summary>Its roof swings up to the tip, as only cloth and old mountains do.</summary>
    static void Tent(SKCanvas canvas, float x, float top, float foot, float half, string cloths)
    {
        const int stripes = 9;
        var cloth = Colors(cloths);
        float height = foot - top, sag = half * 0.12f;
        for (var i = 0; i < stripes; i++)
        {
            // The edges run from -1 to 1. For half = 420 the outermost stripe is about 25 wide at
            // the foot and the middle one 146, as on something round.
            float left = Across(i), right = Across(i + 1);
            // The curve's control point lies at 0.62 of the height but 0.22 of the width, which
            // draws the roof inwards. The foot hangs lowest in the middle, by nearly the whole
            // sag, and not at all at the sides. Neighbours share their edges exactly.
            using var stripe = Svg(FormattableString.Invariant($"""
                M{x} {top}Q{x + left * half * 0.22f} {top + height * 0.62f} {x + left * half} {foot + (1 - left * left) * sag}
                L{x + right * half} {foot + (1 - right * right) * sag}Q{x + right * half * 0.22f} {top + height * 0.62f} {x} {top}Z
                """));
            // Two colours take turns, so cloths has to name at least two. The shade stays at 0.1
            // on the left and rises to 0.45 at the right edge, as if lit from the left.
            canvas.Shape(stripe, cloth[i % 2].Lighter(0.2f), cloth[i % 2], cloth[i % 2].Mix(Hex("6C2C5C"), 0.1f + 0.35f * MathF.Max(0, right)));
        }
        for (var i = 0; i < stripes; i++) // the hem, but for the door
        {
            // The fifth of the nine stripes is the middle one, where the door goes.
            if (i == stripes / 2) continue;
            float left = Across(i), right = Across(i + 1);
            canvas.Oval(x + (left + right) / 2 * half, foot + (1 - left * right) * sag, (right - left) / 2 * half, half * 0.07f, cloth[(i + 1) % 2].Mix(Hex("6C2C5C"), 0.12f));
        }
        // The door and the flag are drawn for a tent of half = 100 and scaled from there. The door
        // reaches 13 below the foot, just past the sag of 12, so no cloth shows under it.
        using (canvas.At(x, foot, scale: half / 100))
        using (var door = Svg("M0-62Q4-10 22 13H-22Q-4-10 0-62Z"))
            canvas.Shape(door, Colors("C8506C FFB050 FFF0A0"));
        canvas.Rod(x, top + 6, x, top - half * 0.24f, half * 0.028f, Hex("FFE4A0"));
        using var flag = canvas.At(x, top - half * 0.24f, scale: half / 100);
        canvas.Soft("M0 0Q16-6 26 4T46 8L30 15L42 24Q30 24 20 19T0 18Z", cloth[0].Lighter(0.15f), 3);

        static float Across(int stripe) => MathF.Sin((stripe / (float)stripes - 0.5f) * MathF.PI); // narrower at the sides
    }

    /// <summary>Cushions side by side, from one side to the other; where it bends, it is round.</summary>
    static void Kerb(SKCanvas canvas, float y, float bend, float height)
    {
        // The cushions are somewhat more than 1.7 times as wide as high, because the count is
        // rounded down: 16 for a height of 42, 7 for 92. Above a height of about 705 the count is
        // 0 and nothing is drawn.
        var count = (int)(1200 / height / 1.7f);
        for (var i = 0; i < count; i++)
        {
            SKPoint left = Edge(i), right = Edge(i + 1);
            // Neighbours share an edge point, and 1 taken off either side leaves a seam of 2
            // between them.
            canvas.Soft(
                FormattableString.Invariant($"M{left.X + 1} {left.Y}L{right.X - 1} {right.Y}V{right.Y + height}L{left.X + 1} {left.Y + height}Z"),
                i % 2 == 0 ? Hex("E84860") : Hex("FFC04C"), height * 0.24f);
            using var star = Star((left.X + right.X) / 2, (left.Y + right.Y + height) / 2, height * 0.24f, 0.5f);
            canvas.RoundedShape(star, height * 0.05f, Hex("FFF3C8"));
        }

        SKPoint Edge(int cushion)
        {
            // across goes from -1 to 1, so the kerb runs from x = -60 to 1140. The bend is full in
            // the middle and 0 at the ends: with y = 1640 and a bend of -100, edge 8 of 16 is at
            // (540, 1540).
            var across = 2f * cushion / count - 1;
            return new(540 + across * 600, y + bend * (1 - across * across));
        }
    }
}

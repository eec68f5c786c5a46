/*
 * Builds a farm scene out of scenery, eight objects and a few moving parts. The constructor gives
 * each object a number, a rectangle and a method that draws it in one of two states, chosen by
 * isWorn; Movements then uses the same numbers to tie smoke, bee and tail to their objects.
 * DrawLand paints the land from back to front, and DrawFestive holds the extra decoration. Nearly
 * all positions are scene coordinates written out by hand, so what belongs together has to be
 * moved together.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A hillside farm early in the morning. Its house wears a roof like a beehive, and breakfast waits on the lawn.</summary>
sealed class HoneyFarm : Place
{
    /// <summary>
    /// Shared by Cow and by the swaying tail, which is drawn apart from her; both need the same
    /// place and size to stay joined.
    /// </summary>
    const float CowX = 290, CowFoot = 1238, CowSize = 0.84f;

    static readonly SKColor Grass = Hex("6DBB50"), Straw = Hex("F0B548"), Stone = Hex("EAD2AA");

    public HoneyFarm()
    {
        // Listed roughly from far to near, not by number: the rectangles end at y 684 for the
        // sheep and at 1430 for the honey pot.
        Object(6, new(162, 575, 300, 684), Sheep);
        Object(1, new(380, 350, 845, 830), (canvas, isWorn) => canvas.StrawCottage(580, 815, isWorn));
        Object(2, new(200, 680, 400, 1010), Sunflower);
        Object(7, new(640, 770, 920, 985), Tractor);
        Object(8, new(395, 835, 580, 1025), Rooster);
        Object(5, new(165, 1000, 430, 1240), Cow);
        Object(3, new(660, 1030, 920, 1265), Bee);
        Object(4, new(350, 1125, 625, 1430), HoneyPot);
        Movements();
    }

    public override SKPoint[] Feet { get; } = [new(262, 1515), new(800, 1515)];

    void Movements()
    {
        Smoke(1, 681, 352, radius: 30);
        Smoke(7, 750, 800, radius: 13, height: 50);
        // The bee herself is drawn here; the method Bee draws her hive, trail and shadow, so the
        // shadow stays on the ground while she bobs.
        Moving(3, new(650, 1000, 860, 1230), Motion.Bob(12, 1.6f), canvas =>
        {
            using var place = canvas.At(724, 1130, -6, 0.8f);
            canvas.BusyBee();
        });
        // The pivot is the root of the tail: in the cow's own units (207 - 290) / 0.84 = -99 and
        // (1117 - 1238) / 0.84 = -144. Neither pivot nor rectangle follows CowX or CowFoot, so
        // change them along with those.
        Moving(5, new(144, 1106, 222, 1208), Motion.Sway(new(207, 1117), 9, 2.2f), canvas =>
        {
            using var place = canvas.At(CowX, CowFoot, scale: CowSize);
            canvas.CowTail();
        }, isBehind: true);
        // The third number shifts the start, so that the chicks don't hop in step. The rectangle
        // leaves room for a height of 62 plus a bob of 7, above and below.
        foreach (var (x, y, start) in new[] { (700, 1580, 0), (628, 1592, 0.3f), (556, 1600, 0.6f) })
            Moving(0, new(x - 40, y - 75, x + 40, y + 12), Motion.Bob(7, 0.8f, start), canvas => canvas.Stand("baby-chick", x, y, 62));
    }

    public override void DrawLand(SKCanvas canvas)
    {
        // Each layer covers the ones before: the wall has to cross the lane's edges, and the
        // pollen floats over everything.
        Sky(canvas);
        Distance(canvas);
        Hillside(canvas);
        Lane(canvas);
        Wall(canvas);
        Lawn(canvas);
        Foreground(canvas);
        Pollen(canvas);
    }

    static void Sky(SKCanvas canvas)
    {
        canvas.Backcloth(-60, 640, Colors("3F8FF2 84C6FF EFE2F8 FFE2C8 FFCF8C"));
        // Rays and glow share one centre, with the sun's disc 20 above it. Hillside puts its warm
        // light at the same x, so a moved sun needs both.
        canvas.Rays(250, 520, 900, 13, Hex("FFF3B0", 70));
        canvas.Glow(250, 520, 430, Hex("FFF3B8", 230), Hex("FFE08A", 90), Hex("FFE08A", 0));
        canvas.Disc(250, 500, 66, Hex("FFFDE8"));
        foreach (var (x, y, size) in ((float, float, float)[])[(920, 260, 330), (470, 150, 250), (90, 90, 320), (760, -90, 420)])
            canvas.Billow(x, y + size * 0.2f, size, Hex("FFFDF4"), Hex("B9C4F4"));
    }

    static void Distance(SKCanvas canvas)
    {
        // Pale blue far away, greener nearer by: the colours make the distance.
        canvas.Hill(new(520, 40, 2), Hex("B4C6F0"), Hex("D8DCF0"), edge: 3);
        canvas.Hill(new(580, 26, 5), Hex("A8D8B8"), Hex("B8E09A"), edge: 4);
        canvas.CropField("M-20 580Q120 560 230 585L420 720H-20Z", new(200, 540), Hex("B79AE8"), Hex("A8D49A"));
        canvas.CropField("M905 580Q1000 560 1100 572V800H700Q850 700 905 580Z", new(900, 520), Hex("FFD76A"), Hex("B4D888"));
    }

    static void Hillside(SKCanvas canvas)
    {
        // Reaches beyond 0 and 1080 at the sides, so that its upright edges stay out of the
        // picture.
        using var hill = Svg("M-90 630Q160 600 330 700T700 780T1170 720V2260H-90Z");
        canvas.Shape(hill, Colors("CDEA74 93D25A 62B956 3F9E5A 2C8259"));
        using (canvas.Inside(hill))
        {
            Blades(canvas);
            // The clip cuts away the outer half of this line, leaving 8 units of light along the
            // crest.
            canvas.ShapeLine(hill, 16, Hex("FFF8B0", 200), blur: 4);
            canvas.Glow(250, 560, 620, Hex("FFF3A0", 130));
            foreach (var (x, y, width) in ((float, float, float)[])[(900, 1290, 300), (160, 1350, 330), (980, 900, 200), (420, 1560, 400)])
                canvas.Oval(x, y, width, width * 0.16f, Hex("F6FF9C", 60), blur: 24);
        }
        // Outside the clip, so that the crowns may rise above the hill.
        canvas.FruitTree(1010, 880, 390, Hex("7CC552"), Hex("F0506A"));
        canvas.FruitTree(55, 900, 270, Hex("84C84E"), Hex("F0506A"));
    }

    static void Blades(SKCanvas canvas)
    {
        // A fixed seed gives the same meadow at every drawing. One more call to chance in the loop
        // would move all the blades that follow.
        var chance = new Random(8);
        for (var i = 0; i < 900; i++)
        {
            // Blades grow towards the viewer, from about 6 high at y 680 to almost 20 at the
            // bottom.
            float y = chance.Next(680, 2160), x = chance.Next(1080), height = y / 110;
            canvas.Straight(x, y, x + chance.Next(-4, 5), y - height, height * 0.2f, i % 3 == 0 ? Hex("1E7A5C", 50) : Hex("EFFF9C", 60));
        }
    }

    static void Lane(SKCanvas canvas)
    {
        using var lane = Svg("""
            M530 830Q620 810 720 843C860 850 985 880 975 945C960 1000 860 1008 780 1012Q650 1020 628 1100
            C650 1200 725 1240 745 1330C770 1430 740 1530 690 1680C640 1850 620 2050 640 2200H150
            C180 2100 250 1950 380 1750C470 1600 632 1440 628 1330C625 1240 560 1180 525 1100Q515 1010 450 965Q420 870 530 830Z
            """);
        // The lane is filled over this line, so only its outer 13 units remain, as a soft shadow
        // in the grass.
        canvas.ShapeLine(lane, 26, Hex("3E8E4C", 150), blur: 7);
        canvas.Shape(lane, Colors("FFEBB4 F5D390 E6B878 CF9468"));
        Tracks(canvas, lane);
        // After the tracks, so that the grass hangs over the lane's hard edge.
        canvas.GrassFringe(lane, Grass);
        canvas.Hay(962, 935, 170);
    }

    static void Tracks(SKCanvas canvas, SKPath lane)
    {
        // Holds to the end of the method. Pebbles are strewn over a plain rectangle, and those
        // beside the lane simply vanish.
        using var clip = canvas.Inside(lane);
        using var ruts = Svg("""
            M760 985Q570 1000 552 1100C590 1200 655 1250 660 1340C665 1450 520 1640 440 1790S320 2040 280 2200
            M880 985Q640 1010 604 1100C640 1210 708 1260 712 1340C718 1460 640 1600 590 1790S520 2050 510 2200
            """);
        canvas.ShapeLine(ruts, 18, Hex("A8683C", 80), blur: 4);
        var chance = new Random(4);
        for (var i = 0; i < 130; i++)
        {
            // Nearer pebbles may be larger: 3 to 6 at y 850, 3 to 11 at y 2080.
            float x = chance.Next(150, 980), y = chance.Next(850, 2160), size = 3 + y / 260 * chance.NextSingle();
            canvas.Oval(x + 1, y + 2, size * 1.5f, size, Hex("9A5E4A", 90));
            canvas.Oval(x, y, size * 1.4f, size * 0.85f, Hex("FFF3D0", 220));
        }
    }

    static void Wall(SKCanvas canvas)
    {
        // The two lengths stop at 475 and 690 to let the lane through; the pillars come afterwards
        // and hide their ends.
        canvas.StoneWall(new(-40, 1040), new(475, 1105), 78, 14, Stone);
        canvas.StoneWall(new(690, 1105), new(1120, 1035), 78, 14, Stone);
        canvas.StonePillar(480, 1118, 76, 108, Stone);
        canvas.StonePillar(695, 1118, 76, 108, Stone);
    }

    static void Lawn(SKCanvas canvas)
    {
        foreach (var (x, y) in new[] { (470, 1168), (215, 1290), (60, 1330), (395, 1500), (130, 1460), (800, 1262) })
            canvas.Drift(x, y, 74, 20, 12, White, Grass);
        canvas.Drift(60, 1150, 200, 40, 15, Hex("FFD65A"), Grass);
        canvas.Drift(1000, 1150, 190, 44, 15, White, Grass);
        // Each bush stands 0.95 of the last one's height further down and is 1.12 times as high:
        // 1290 with 72, then 1358 with 81. That way the nearer ones overlap the farther ones, down
        // to the bottom of the scene.
        for (var (y, height) = (1290f, 72f); y < SceneFrame.Bottom; y += height * 0.95f, height *= 1.12f)
            canvas.Lavender(1070 - height * 0.5f, y, 90 + height * 1.9f, height, Grass.Mix(Hex("1E7A5C"), 0.5f));
    }

    /// <summary>Large flowers frame the picture; below them it grows dark, so that buttons stand out.</summary>
    static void Foreground(SKCanvas canvas)
    {
        canvas.Drift(150, 1590, 330, 110, 26, White, Grass);
        canvas.Drift(330, 1690, 250, 90, 30, Hex("FF8A6E"), Grass);
        foreach (var (x, y) in new[] { (10, 2000), (170, 2100), (-10, 2270) }) canvas.Sunflower(x, y, 430);
        // Comes after the flowers, so that it darkens them as well, from nothing at y 1560 to its
        // full strength at the bottom.
        canvas.Box(new(0, 1560, 1080, SceneFrame.Bottom), 0, Shadow.Clear(), Shadow.WithAlpha(110));
    }

    static void Pollen(SKCanvas canvas)
    {
        var chance = new Random(12);
        for (var i = 0; i < 60; i++)
        {
            var size = chance.Next(7, 17);
            canvas.Glow(chance.Next(1080), chance.Next(560, 1560), size, Hex("FFFBD8", 240), Hex("FFE98A", 120), Hex("FFE98A", 0));
        }
    }

    /// <summary>Jars of honey shine from tree to tree, blossoms lie on the lane, and the bees write a heart into the sky.</summary>
    public override void DrawFestive(SKCanvas canvas)
    {
        // Two strings with a gap from x 500 to 690, where the cottage stands between them.
        canvas.JarLights(new(-60, 366), new(500, 432), 10, 4);
        canvas.JarLights(new(690, 437), new(1140, 350), 40, 4);
        foreach (var (x, y) in new[] { (40, 980), (118, 996), (955, 1000), (1035, 984) }) canvas.HoneyLight(x, y, 56);
        HeartInTheSky(canvas);
        var chance = new Random(9);
        for (var i = 0; i < 44; i++)
        {
            // Drawn first because it also sets the size: a petal is 0.72 as large at y 860 and
            // 1.58 at 1900.
            var y = chance.Next(860, 1900);
            using var petal = canvas.At(chance.Next(430, 800), y, chance.Next(180), y / 1200f);
            canvas.Oval(0, 0, 9, 5, i % 3 == 0 ? White : Hex("FF9EBE"));
        }
    }

    static void HeartInTheSky(SKCanvas canvas)
    {
        using var place = canvas.At(0, -30);
        using var heart = Svg("M420 330C380 270 330 300 345 345S400 400 420 420C450 395 500 370 500 330S450 270 420 330");
        using var flight = Strokes.Line(8, White);
        // Strokes of 2 with gaps of 18 turn the line into a trail of dots.
        flight.PathEffect = SKPathEffect.CreateDash([2, 18], 0);
        canvas.DrawPath(heart, flight);
        using var bee = canvas.At(534, 318, 12, 0.36f);
        // Mirrors the bee about her own place, since the move to (534, 318) has already happened.
        canvas.Scale(-1, 1);
        canvas.BusyBee();
    }

    static void Sunflower(SKCanvas canvas, bool isWorn)
    {
        using (canvas.Fading(isWorn)) canvas.Sunflower(300, 1005, 314, isWorn);
        // A worn flower has no face, so everything below is for the fresh one.
        if (isWorn) return;
        // The face sits 231 above the foot of a flower 314 high; another height needs another
        // place for it.
        using var face = canvas.At(300, 774, -6);
        using var lines = Svg("M-28-10Q-18 4-8-10M8-10Q18 4 28-10M-11 13Q0 25 11 13");
        canvas.ShapeLine(lines, 6, Hex("FFF0C0"));
        foreach (var side in new[] { -30, 30 }) canvas.Oval(side, 9, 8, 6, Hex("FF8A6E", 210));
    }

    static void Sheep(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(226, 674, scale: 0.76f);
        if (!isWorn)
        {
            canvas.WoollySheep();
            return;
        }
        // From here on (236, 682) stands for the sheep's place, so the bush has numbers close to
        // the scene's but is still shrunk to 0.76.
        canvas.Translate(-236, -682);
        canvas.Oval(240, 680, 76, 9, Shadow.WithAlpha(130), blur: 4);
        canvas.Leafage(Around(236, 646, 122, 62), 16, Grass);
        canvas.Drift(Around(236, 634, 120, 50), 8, White);
        // After leaves and blossoms, or they would cover the eyes.
        canvas.EyesInTheDark(236, 650, 64);
        // Whole-number division bends the row slightly: 686 in the middle, 680 at both ends.
        for (var x = 176; x <= 296; x += 12) canvas.GrassTuft(x, 686 - Math.Abs(x - 236) / 10, 20, Grass, new(x));
    }

    static void Tractor(SKCanvas canvas, bool isWorn)
    {
        // Closed at once, because bird and flowers below are placed in scene coordinates.
        using (canvas.At(800, 970)) canvas.OldTractor(isWorn);
        if (!isWorn) return;
        canvas.Stand("bird", 731, 845, 58); // on the exhaust
        canvas.Drift(810, 958, 170, 22, 14, White, Hex("6A9A3E"));
    }

    /// <summary>Until he is back, an alarm clock does his work.</summary>
    static void Rooster(SKCanvas canvas, bool isWorn)
    {
        // Before the fading, so cock and clock have the same shadow.
        canvas.Oval(487, 1016, 36, 5, Shadow.WithAlpha(120), blur: 2);
        using var faded = canvas.Fading(isWorn);
        using var place = canvas.At(482, 1018);
        if (isWorn) canvas.Hover("alarm-clock", 0, -64, 145);
        else canvas.CrowingRooster();
    }

    static void Cow(SKCanvas canvas, bool isWorn)
    {
        if (isWorn)
        {
            using (canvas.Fading(isWorn))
            {
                canvas.Hay(290, 1235, 230);
                canvas.Stand("bucket", 388, 1240, 84);
            }
            // Outside the fading, so the hat keeps its colour on the pale hay.
            StrawHat(canvas, 298, 1138, 6);
            return;
        }
        using var place = canvas.At(CowX, CowFoot, scale: CowSize);
        canvas.FarmCow();
        // In the cow's units; in the scene this is 290 + 70 * 0.84 = 349 and 1238 - 188 * 0.84 =
        // 1080, and the hat shrinks with her.
        StrawHat(canvas, 70, -188, 8);
    }

    /// <summary>Whoever wears it is in charge.</summary>
    static void StrawHat(SKCanvas canvas, float x, float y, float turn)
    {
        using var place = canvas.At(x, y, turn);
        canvas.Oval(0, 4, 46, 12, Hex("8A4A3C", 130), blur: 3);
        canvas.Oval(0, 0, 46, 12, Hex("F2BE5A"));
        // The crown reaches down to 4, over the middle of the brim, and the ribbon then hides
        // where they meet.
        canvas.Box(new(-25, -32, 25, 4), 16, Colors("FFE79A F2BE5A"));
        canvas.Box(new(-25, -10, 25, 1), 4, Colors("F0616E C03A5A"));
    }

    static void Bee(SKCanvas canvas, bool isWorn)
    {
        using (canvas.At(854, 1258, scale: 0.82f)) Hive(canvas, isWorn);
        // Serves both states, under the hovering bee or under the fallen pail.
        canvas.Oval(730, 1258, 42, 7, Shadow.WithAlpha(90), blur: 4);
        if (!isWorn)
        {
            using var flight = Strokes.Line(6, White.WithAlpha(230));
            flight.PathEffect = SKPathEffect.CreateDash([1, 13], 0);
            // Starts beside the hole of the hive, which lies at (854, 1199) once Hive is moved and
            // scaled.
            using var home = Svg("M836 1206C806 1240 762 1226 770 1196S806 1176 806 1146");
            canvas.DrawPath(home, flight);
            return;
        }
        using var faded = canvas.Fading(isWorn);
        // Turned by -80 degrees, so the empty pail lies almost flat.
        using var place = canvas.At(742, 1232, -80);
        canvas.HoneyPail(isEmpty: true);
    }

    static void Hive(SKCanvas canvas, bool isWorn)
    {
        // Only the hive itself fades; eyes and web come later, at full strength.
        using (canvas.Fading(isWorn))
        {
            canvas.Oval(10, -2, 92, 12, Shadow.WithAlpha(100), blur: 6);
            foreach (var x in new[] { -54, 54 }) canvas.Box(new(x - 8, -37, x + 8, 0), 5, Colors("A8683C 6E3E34"));
            canvas.Box(new(-74, -48, 74, -30), 8, Colors("E0A468 A8683C"));
            canvas.StrawDome(0, -44, 66, 138, 8, Straw);
        }
        if (isWorn)
        {
            // The eyes look out where the entrance would be, which is drawn at -72 in the other
            // state.
            canvas.EyesInTheDark(0, -74, 50);
            canvas.Thing("spider-web", 28, -152, 70);
            return;
        }
        canvas.Oval(0, -72, 17, 13, Hex("5A2A30"));
        using var honey = Svg("M-40-134Q-40-182 0-184Q42-180 40-132Q36-100 28-126Q18-142 12-116Q4-86-4-120Q-12-138-20-120Q-34-108-40-134Z");
        canvas.Shape(honey, Colors("FFF0A0 FFC23E F0981E"));
    }

    static void HoneyPot(SKCanvas canvas, bool isWorn)
    {
        using (canvas.Fading(isWorn)) canvas.ClothedTable(487, 1312, 255, Hex("F0566A"));
        if (isWorn)
        {
            using (canvas.Fading(isWorn))
            using (canvas.At(424, 1262, 82, 0.92f)) canvas.HoneyCrock(isEmpty: true);
            // Drawn after the fading has ended, so that the drop still shines beside the pale
            // crock.
            canvas.Oval(590, 1322, 13, 7, Hex("FFB42E")); // the last drop
            canvas.Oval(586, 1319, 4, 2, White);
            return;
        }
        // Behind the crock but over the tablecloth, which it therefore lights up.
        canvas.Glow(487, 1240, 130, Hex("FFE27A", 150));
        using (canvas.At(487, 1314, scale: 0.88f)) canvas.HoneyCrock(isEmpty: false);
        canvas.Stand("pancakes", 412, 1324, 72);
        canvas.Stand("croissant", 556, 1328, 60);
        canvas.Spark(436, 1216, 20, White);
    }
}

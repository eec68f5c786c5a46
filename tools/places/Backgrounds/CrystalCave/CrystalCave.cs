/*
 * Paints five caves, each as a pair of methods listed in All: the first lays down the cave from
 * its backcloth on, the second adds the foreground and, in four of them, an animal of its own on
 * bare canvas, so it needs the first beneath it. Within a cave the light comes first, then the
 * wall with its hole, then water, crystals and whatever stands nearest. The colour sets are shared
 * by both methods of a pair, and Organ, GlowWorm and Treasure serve single caves. Fixed seeds make
 * each picture repeatable.
 */
using Velmora.Game.Merge;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Five caves, each of another stone, and in each the light comes in another way.</summary>
static class CrystalCave
{
    /// <summary>
    /// The entries hold the methods without running them. That matters, because static fields are
    /// set in the order they are written, and the colour sets below are still null at this point.
    /// </summary>
    public static readonly Background[] All =
    [
        new(EmeraldPool, TurtleOnMoss) { SmallTop = 240 },
        new(HeartWindow, BatAmongCrystals),
        new(SapphireOrgan, CanoeUnderGlowWorms),
        new(AmberSun, DragonOnTreasure),
        new(MoonStair, FoxOnStair) { SmallTop = 180 },
    ];

    static readonly SKColor[] Emeralds = Colors("2CD088 70ECA8 10A884 B4F490"), Rubies = Colors("FF9CC4 FFC0D8 F078B0 FFB0A8"),
        Sapphires = Colors("4C9CF8 78C8FF 3C78E8 8CE8FF"), Ambers = Colors("FFC04C FFD878 FF9C3C FFE8A0"), Amethysts = Colors("B08CF8 D0B0FF 8C78F0 F0B0F0");

    /// <summary>In the morning the sun falls through a hole in the ceiling, onto the emerald that has waited for it.</summary>
    static void EmeraldPool(SKCanvas canvas)
    {
        using var skylight = CaveArt.Opening(580, 90, 290, 190, 3);
        // Has to fill the whole hole, as the wall leaves it bare: the skylight can reach from
        // about -123 to 303, inside -200 to 340.
        canvas.Backcloth(-200, 340, Colors("48A8F0 88D8F8 C8F4E8"));
        canvas.CaveWall(skylight, Hex("1C7888"), Hex("FFFFC0"));
        canvas.Druse(60, 1250, 380, new(2), Emeralds);
        canvas.Druse(1030, 1250, 330, new(3), Emeralds);
        // Covers the feet of the two side druses, which stand at 1250, 40 below the waterline.
        canvas.Box(new(0, 1210, 1080, SceneFrame.Bottom), 0, Colors("5CD8B8 28ACA0 148088 0C5470 0C3C60"));
        canvas.Box(new(0, 1206, 1080, 1213), 3, Hex("D8FFE8", 150));
        canvas.SeaBeams(new(590, -760), 2100, Hex("E8F8A0", 64), (80, 3), (85, 4), (90, 5), (95, 4), (100, 3));
        canvas.Oval(620, 1310, 420, 80, Hex("F0FFC0", 190), blur: 40);
        canvas.Glow(620, 900, 620, Hex("E8FFC8", 110), Hex("80F0D0", 60), Hex("80F0D0", 0));
        WaterArt.Glitter(canvas, new(0, 1230, 1080, 1800), 90);
        // The druse is given the same place, size and number as the real one below, so that image
        // and crystal match; change both together. The ledge and the crystal then go over it.
        canvas.Reflection(1350, 120, water => water.Druse(620, 1310, 900, new(5), Emeralds));
        canvas.Ledge(600, 1310, 300, 80, Hex("5CBC68"), Colors("D8F08C 6CCC7C"));
        canvas.Druse(620, 1320, 900, new(5), Emeralds);
        canvas.Oval(620, 1392, 480, 44, Hex("4CCCB0"), blur: 12);
    }

    static void TurtleOnMoss(SKCanvas canvas)
    {
        foreach (var way in new[] { "M-560-60Q-450 60-480 290", "M-390-260Q-350-60-250 50", "M-500-200Q-420 0-370 170" })
            canvas.OnBothSides(() => canvas.Climber(way, 50, Hex("4CB868"), Hex("FFF4A0"), Hex("FFB0C8")));
        // Negative x values fall inside the picture, which runs from 0 to 1080, only when counted
        // from its middle: -500 is 40 from the edge, and its mirror image is at 1040.
        canvas.OnBothSides(() =>
        {
            canvas.Ledge(-500, 1740, 210, 90, Hex("58B860"), Colors("C8F08C 5CBC74"));
            canvas.Fern(-480, 1740, 170, Hex("3CA080"));
            canvas.Ledge(-420, 1960, 300, 130, Hex("58B860"), Colors("C8F08C 5CBC74"));
            canvas.Druse(-500, 1980, 260, new(8), Emeralds);
            canvas.Fern(-330, 1970, 170, Hex("48B088"));
        });
        // The rings widen while they grow thinner and fainter: the first is 190 wide to each side
        // with alpha 150, the third 258 with alpha 70. The alpha has to stay within a byte. The
        // ledge comes afterwards and covers their middle.
        foreach (var ring in (int[])[0, 1, 2]) canvas.OvalLine(270, 1430, 190 + ring * 34, 26 + ring * 7, 5 - ring, Hex("C8FFE8", (byte)(150 - ring * 40)));
        canvas.Ledge(270, 1376, 170, 60, Hex("58B860"), Colors("C8F08C 5CBC74"));
        using (canvas.At(280, 1376, scale: 1.1f)) canvas.RoundTurtle(Hex("F0A86C"), Hex("FFE8A8"));
    }

    /// <summary>The evening looks in through a heart, and a pool of the same shape keeps it.</summary>
    static void HeartWindow(SKCanvas canvas)
    {
        // This one outline serves as window, as the line the rubies follow and, flattened, as the
        // pool, so a change here moves all three.
        const string heart = "M540 1050C420 940 150 800 160 580C166 420 330 340 440 400C500 432 530 480 540 520C550 480 580 432 640 400"
            + "C750 340 914 420 920 580C930 800 660 940 540 1050Z";
        using var window = Svg(heart);
        canvas.Backcloth(240, 780, Colors("B858B0 F8789C FFA47C FFD890"));
        canvas.Rays(540, 730, 700, 16, Hex("FFF0B8", 110));
        canvas.Glow(540, 730, 420, Hex("FFF8D0"), Hex("FFE08C", 220), Hex("FFB070", 90), Hex("FFB070", 0));
        canvas.Disc(540, 730, 120, Colors("FFFCE0 FFE48C"));
        // The sea begins where the sky ends and covers the lowest 70 of the sun, which reaches
        // down to 850. It runs on to 1140, past the heart's tip at 1050.
        canvas.Box(new(0, 780, 1080, 1140), 0, Colors("FFC48C F0789C 9C4CA8"));
        WaterArt.Glitter(canvas, new(440, 785, 640, 1040), 60);
        canvas.CaveWall(window, Hex("C85C9C"), Hex("FFD0A0"));
        canvas.CrystalRim(window, 0, 1, 160, Rubies);
        // Starts fully transparent just below the heart's tip, so the wall passes into the floor
        // without an edge.
        canvas.Box(new(0, 1060, 1080, SceneFrame.Bottom), 0, Hex("9C3C88", 0), Hex("B04890"), Hex("84347C"), Hex("5C246C"));
        canvas.LightFan(new(540, 1010), 900, Hex("FFA888"), (10, 0), (50, 60), (90, 100), (130, 60), (170, 0));
        // From here to the end everything is moved down and then flattened, so a height y lands on
        // 856 + 0.66y: the tip at 1050 comes to 1549. Swapping move and scale would shift the
        // pool.
        using var pool = canvas.At(0, 856);
        canvas.Scale(1, 0.66f);
        // The dark line sits lower and the bright one higher than the rim between them, which
        // makes it look raised. The shifts are flattened too, so 30 becomes about 20.
        using (canvas.At(0, 30)) canvas.ShapeLine(window, 60, Hex("6C2470", 150), blur: 12);
        canvas.ShapeLine(window, 54, Hex("F8A8C8"));
        using (canvas.At(0, -8)) canvas.ShapeLine(window, 26, Hex("FFE0DC"), blur: 3);
        canvas.Shape(window, Colors("FFD890 FFA07C F0688C A8489C"));
        // Keeps the inner shadow, the glow and the glitter within the pool. It is released before
        // the squeeze and the path, as using declarations end in reverse order.
        using var clip = canvas.Inside(window);
        using (canvas.At(0, 14)) canvas.ShapeLine(window, 40, Hex("9C3484", 150), blur: 10);
        canvas.Glow(540, 560, 260, Hex("FFF4C0", 230), Hex("FFDC98", 120), Hex("FFD090", 0));
        WaterArt.Glitter(canvas, new(380, 500, 700, 940), 70);
    }

    static void BatAmongCrystals(SKCanvas canvas)
    {
        canvas.OnBothSides(() =>
        {
            // The size is also the seed, so the two of 330 are the same druse, told apart only by
            // place and turn. Turns near 180 make them hang from the ceiling.
            foreach (var (x, y, size, turn) in new[] { (-500, -40, 330, 160), (-330, -280, 330, 175), (-560, 140, 230, 120) })
                using (canvas.At(x, y, turn)) canvas.Druse(0, 0, size, new(size), Rubies);
            using (canvas.At(-580, 1690, 46)) canvas.Druse(0, 0, 260, new(2), Rubies);
            foreach (var (x, size) in new[] { (-520, 480), (-430, 240) }) canvas.Druse(x, 2200, size, new(size), Rubies);
        });
        using (canvas.At(540, 1308, scale: 1.14f)) canvas.SingingBat();
    }

    /// <summary>Deep below, where glow-worms are the stars, the blue crystals stand like the pipes of an organ.</summary>
    static void SapphireOrgan(SKCanvas canvas)
    {
        canvas.Backcloth(SceneFrame.Top, 1100, Colors("101C68 183C98 2458B4 3C8CD0"));
        canvas.Stars(new(0, SceneFrame.Top, 1080, 800), 150, Hex("C4FFF4"));
        canvas.Glow(540, 900, 900, Hex("8CF0FF", 220), Hex("4CB0F0", 150), Hex("3C78E0", 0));
        Organ(canvas);
        canvas.Box(new(0, 1090, 1080, SceneFrame.Bottom), 0, Colors("4CA8E8 2468C0 183C98 142870"));
        // Mirrors the same method at the waterline, so organ and image cannot drift apart. The
        // water is painted in between, over the crystals' feet, which end between 1089 and 1110.
        canvas.Reflection(1090, 110, Organ);
        WaterArt.Glitter(canvas, new(200, 1120, 880, 1700), 50);
        foreach (var (x, y, size) in new[] { (150, 1260, 230), (950, 1240, 210), (40, 1440, 300), (1050, 1420, 320) })
        {
            canvas.Oval(x, y, size * 0.5f, size * 0.08f, Hex("A8F0FF", 170), blur: 8);
            canvas.Druse(x, y, size, new(x), Sapphires);
        }
    }

    static void CanoeUnderGlowWorms(SKCanvas canvas)
    {
        using var mouth = CaveArt.Opening(540, 760, 620, 1010, 4);
        // Keeps the wall to the upper part, so that it does not cover the water in the lower
        // corners. At 1000 the mouth is about 602 wide to each side before its jitter, more than
        // the 540 to the picture's edge, so the cut hardly shows.
        using (canvas.Inside(new SKRect(0, SceneFrame.Top, 1080, 1000))) canvas.CaveWall(mouth, Hex("2C4CB0"), Hex("5CC8FF"));
        canvas.OnBothSides(() =>
        {
            // The tips rise from 390 at the edge to 40 and 50 further in, which leaves the middle
            // open.
            foreach (var (x, from, length) in new[]
            {
                (-500, 60, 330), (-450, -40, 260), (-400, -60, 300), (-340, -120, 230), (-290, -160, 200), (-240, -200, 250),
            })
                GlowWorm(canvas, x, from, from + length);
            using (canvas.At(-580, 1700, 44)) canvas.Druse(0, 0, 280, new(4), Sapphires);
            canvas.Druse(-520, 2200, 480, new(6), Sapphires);
            canvas.Druse(-430, 2200, 240, new(9), Sapphires);
        });
        canvas.Glow(600, 1320, 260, Hex("FFC890", 150), Hex("FFA8A0", 50), Hex("FFA8A0", 0));
        // Shares its x with the lantern below; move them together. The chipmunk comes before the
        // canoe so that the hull covers its lower part.
        canvas.LampReflection(664, 1386, Hex("FFC878"));
        using (canvas.At(524, 1336)) canvas.Chipmunk();
        using (canvas.At(540, 1376)) canvas.Canoe(330, Hex("F07C5C"));
        canvas.Lantern(664, 1268, 76, true);
    }

    /// <summary>A sun of amber shines in the mountain by day and night, and somebody sleeps well in its warmth.</summary>
    static void AmberSun(SKCanvas canvas)
    {
        using var hall = CaveArt.Opening(540, 720, 570, 720, 8);
        canvas.Backcloth(SceneFrame.Top, 1500, Colors("A8442C E87C38 FFB450 F08C40 A84C38"));
        canvas.Rays(540, 735, 1000, 18, Hex("FFF0A8", 90));
        canvas.Glow(540, 735, 560, Hex("FFF0A8"), Hex("FFD878", 170), Hex("FFD070", 0));
        foreach (var (count, length, width, color) in new[] { (18, 540, 110, Hex("E8701C")), (18, 450, 124, Hex("F89424")), (12, 300, 136, Hex("FFB83C")) })
            for (var i = 0; i < count; i++)
            {
                // The middle ring is turned by one whole step, since 450 % 4 / 2 is 1, and the
                // others by none. Its long rays of 450 therefore lie over the outer ring's short
                // ones of 432, and the tips alternate. The counts must be even for long and short
                // to take turns all the way round.
                using var ray = canvas.At(540, 735, (i + length % 4 / 2f) * 360 / count);
                canvas.Crystal(0, 0, width, length * (i % 2 == 0 ? 1 : 0.8f), color);
            }
        canvas.Glow(540, 735, 190, Hex("FFFCE0"), Hex("FFF0A8", 190), Hex("FFD070", 0));
        // Comes after the sun, so that stone covers a ray's tip wherever the ragged edge is nearer
        // than the ray is long.
        canvas.CaveWall(hall, Hex("A84C44"), Hex("FFC060"));
        foreach (var (x, y, size) in new[] { (90, 1330, 330), (990, 1350, 310), (260, 1430, 190), (830, 1440, 180) }) canvas.Druse(x, y, size, new(x), Ambers);
    }

    static void DragonOnTreasure(SKCanvas canvas)
    {
        canvas.Oval(540, 1430, 640, 130, Hex("FFB45C", 190), blur: 60);
        canvas.OnBothSides(() =>
        {
            using (canvas.At(-580, 1660, 44)) canvas.Druse(0, 0, 260, new(3), Ambers);
            canvas.Druse(-500, 1600, 300, new(5), Ambers);
        });
        // Written out for both sides because heights and colours differ: the lantern at 70 hangs
        // at 90, its partner at 1010 at 80 in the other colour.
        foreach (var (x, y, height, color) in new[]
        {
            (70, 90, 170, Hex("FF6C5C")), (200, 10, 150, Hex("FFB43C")), (310, -60, 120, Hex("FF6C5C")), (1010, 80, 170, Hex("FFB43C")),
            (880, 0, 150, Hex("FF6C5C")), (770, -70, 120, Hex("FFB43C")),
        })
        {
            canvas.Straight(x, SceneFrame.Top, x, y, 4, Hex("FFD88C"));
            canvas.TasselLantern(x, y, height, color);
        }
        // The heap hides the feet of the druses and carries the dragon, so it belongs between
        // them.
        Treasure(canvas);
        using (canvas.At(560, 1386, scale: 0.86f)) canvas.SleepingDragon(false);
    }

    /// <summary>At night one can climb out of this one, step by step, up to the moon.</summary>
    static void MoonStair(SKCanvas canvas)
    {
        canvas.Backcloth(SceneFrame.Top, 1000, Colors("1C2070 3C40A8 7C78D8 B8A0F0"));
        canvas.Stars(new(0, SceneFrame.Top, 1080, 800), 150);
        canvas.Moon(540, 490, 270, 1, Hex("C4B0F4"));
        // The smaller opening must come first: the second wall leaves a larger hole, in which a
        // band of the first stays visible. The other way round, the first would be painted over.
        foreach (var (half, seed, color) in new[] { (330, 5, "7C54D0"), (430, 9, "5C3CB4") })
        {
            using var ring = CaveArt.Opening(540, 500 + (half - 330) * 0.9f, half, half * 1.05f, seed);
            canvas.CaveWall(ring, Hex(color), Hex("F0B8FF"));
        }
        canvas.LightFan(new(540, 500), 1050, Hex("A8A0FF"), (50, 0), (72, 40), (90, 64), (108, 40), (130, 0));
        // Sorting is stable, so the last key rules: steps at the back, 5 to 9 for instance, come
        // before those in front, and within each group the higher come before the lower. Nearer
        // steps thus cover farther ones.
        foreach (var i in Enumerable.Range(0, 24).OrderBy(i => -i).OrderBy(i => MathF.Sin(Turn(i)) > -0.3f))
        {
            // Shrinks the steps with height, to 0.287 for the last. It would fall below zero from
            // i = 33 on.
            var size = 1 - i * 0.031f;
            var (sin, cos) = MathF.SinCos(Turn(i));
            canvas.Ledge(540 + 330 * size * cos, 1400 - i * 37 + 70 * size * sin, 150 * size, 60 * size, Hex("B8A8F8"), Colors("F8F4FF B098F8"));
        }

        // In radians, so about 12.6 steps make a full turn and the 24 climb nearly two.
        static float Turn(int i) => 1.2f + i * 0.5f;
    }

    static void FoxOnStair(SKCanvas canvas)
    {
        using var mouth = CaveArt.Opening(540, 760, 620, 1010, 15);
        using (canvas.Inside(new SKRect(0, SceneFrame.Top, 1080, 1000))) canvas.CaveWall(mouth, Hex("5C44B8"), Hex("C8B8FF"));
        canvas.OnBothSides(() =>
        {
            foreach (var (y, size) in new[] { (1330, 210), (1700, 280) })
                using (canvas.At(-580, y, 44)) canvas.Druse(0, 0, size, new(4), Amethysts);
            canvas.Druse(-530, 2200, 480, new(6), Amethysts);
        });
        // Listed from far to near, each larger than the one before, so a nearer ledge covers a
        // farther one. The fox stands on the first.
        foreach (var (x, y, half) in new[] { (860, 1378, 150), (460, 1650, 210), (640, 1890, 290) }) canvas.Ledge(x, y, half, half * 0.4f, Hex("B8A8F8"), Colors("F8F4FF A890F8"));
        using (canvas.At(860, 1376)) canvas.SittingFox();
    }

    /// <summary>
    /// Works from the outside in, so the middle crystal ends up in front; it is drawn for one side
    /// only, which makes 15 in all. Odd ones gain 90, so the heights go 760, 792, 644, 676 and so
    /// on down to 444, while the outer ones lean out by up to 16.8 degrees.
    /// </summary>
    static void Organ(SKCanvas canvas)
    {
        for (var i = 7; i >= 0; i--)
            foreach (var side in (int[])[-1, 1])
                if (i > 0 || side > 0) canvas.Crystal(540 + side * i * 74, 1110 - i * 3, 120, 760 - 58 * i + 90 * (i % 2), Sapphires[i % 4], side * i * 2.4f);
    }

    /// <summary>Its thread shines with drops.</summary>
    static void GlowWorm(SKCanvas canvas, float x, float from, float to)
    {
        canvas.Straight(x, from, x, to, 2, Hex("A8FFF0", 130));
        // Drops start 16 below the top and stop short of the worm: a thread from 60 to 390 gets
        // 15, the last at 384.
        for (var y = from + 16; y < to; y += 22) canvas.Disc(x, y, 4, Hex("D8FFF8"), Hex("5CE8E0"));
        canvas.Glow(x, to, 46, Hex("8CFFE8", 210));
        canvas.Disc(x, to, 8, White, Hex("8CFFE8"));
    }

    /// <summary>It has been counted, and lies where it is soft.</summary>
    static void Treasure(SKCanvas canvas)
    {
        using var heap = Svg("M-40 1500C100 1480 150 1350 330 1340S560 1370 700 1350S900 1330 960 1410S1060 1490 1120 1490V2200H-40Z");
        canvas.ShapeLine(heap, 40, Hex("FFD878", 130), blur: 20);
        canvas.Shape(heap, Colors("FFE08C F8A83C C8642C 8C3C34"));
        // Cuts off the coins that would stick out above the heap, as the first rows start at 1340
        // across the whole width.
        using var clip = canvas.Inside(heap);
        var chance = new Random(9);
        for (var i = 0; i < 1100; i++)
        {
            // Coins run from back to front: y goes from 1340 to about 2175 while the size grows
            // from 14 to 29, so each new one overlaps those behind it.
            float y = 1340 + i * 0.76f, x = chance.Next(-20, 1100), size = 14 + i * 0.014f;
            using var coin = canvas.At(x, y, chance.Next(-40, 40));
            var gold = Hex("FFC84C").Mix(Hex("B8542C"), i / 1300f).Lighter(0.3f * chance.NextSingle());
            // The darker oval, set a little lower, shows below the coin as its thickness.
            canvas.Oval(0, size * 0.24f, size, size * 0.52f, gold.Mix(Hex("7C2C34"), 0.5f));
            canvas.Oval(0, 0, size, size * 0.5f, gold);
            canvas.OvalLine(0, 0, size * 0.66f, size * 0.3f, 2, gold.Lighter(0.5f));
        }
        foreach (var (x, y) in new[] { (150, 1450), (300, 1590), (900, 1400), (656, 1870), (190, 1880) }) canvas.Spark(x, y, 34, Hex("FFFCE0"));
    }
}

/*
 * Paints five scenes under the sea on a Skia canvas, far things first and near things over them.
 * All hands over the methods: the first of an entry lays the water and builds the view, and a
 * second, where there is one, adds figures without a Backcloth of its own. Scenes share the sand,
 * the reef corners and the fish, while the round window's ripples, fish and reef are all laid out
 * around the point Window. Plants and fish are scattered by Random with fixed seeds, so the order
 * in which numbers are drawn is part of the picture.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Under water everything that we know from above has a life of its own: the garden, the sky, love, the moon, and the sun's bed.</summary>
static class CoralSea
{
    /// <summary>
    /// SunsBed stands alone, since its sleeper and foreground are painted in the one method; the
    /// other entries bring a second method.
    /// </summary>
    public static readonly Background[] All =
    [
        new(SwimmingGarden, PassingFish) { SmallTop = 560 },
        new(RoundSky, CatOverTheSide),
        new(SeahorseHeart, SeahorsePair),
        new(MoonUnderWater, LampFishBelow),
        new(SunsBed) { SmallTop = 560 },
    ];

    /// <summary>
    /// Static fields are filled from top to bottom, so these come after All. That works because All
    /// merely names the methods; a scene painted while All is being built would find these colours
    /// still empty.
    /// </summary>
    static readonly SKColor Coral = Hex("FF6E6A"), Rose = Hex("FF86B4"), Amber = Hex("FFB84E"), Violet = Hex("A070F0"), Mint = Hex("6CE0C0"), Deep = Hex("2C1A6E");

    /// <summary>
    /// The middle of the round window. Ripples, ring and reef follow it, but the sun, clouds and
    /// palm seen through it have fixed places in RoundSky and would have to be moved by hand.
    /// </summary>
    static readonly SKPoint Window = new(540, 770);

    /// <summary>At noon a garden comes by, on the back of a turtle.</summary>
    static void SwimmingGarden(SKCanvas canvas)
    {
        // The water ends at 1500 because the sand takes over there: with the floor at 1450 its
        // wavy edge dips to about 1481 at the lowest, so no gap opens between them.
        canvas.Backcloth(SceneFrame.Top, 1500, Colors("8CF0E8 3CD0DC 18ACD0 1890C4 1C84BC 30A4C0"));
        canvas.LightNet(130, SceneFrame.Top - 500, 44, White.WithAlpha(50));
        canvas.SeaBeams(new(760, -700), 2600, Hex("C8FFF0", 44), (96, 6), (104, 4), (112, 8), (122, 5), (88, 4));
        canvas.Shoal(850, 330, 120, 18, Hex("4CC4DC"));
        SeaFloor(canvas, 1450, Colors("5CC4C8 ECD8A8 F8D8A0 F0BC94 C88CA0"), Hex("FFF4D0"));
        // The turtle's shadow, on the sand far below it. It has to come after the floor and before
        // the turtle.
        canvas.Oval(560, 1560, 420, 50, Hex("1C5C94", 110), blur: 40);
        canvas.LightNet(1520, SceneFrame.Bottom, 40, White.WithAlpha(30));
        using (canvas.At(590, 1080, -20)) canvas.GardenTurtle();
        foreach (var (x, y, size, color) in ((int, int, float, SKColor)[])[(900, 1290, 0.62f, Amber), (1010, 1220, 0.46f, Rose), (780, 1340, 0.5f, Rose)])
            canvas.ReefFish(x, y, size, color, White);
        ReefCorner(canvas, 3, Coral, Violet, Amber, Rose);
        // The same corner, turned over to the right side. Its other number and colours keep the
        // two sides from looking alike.
        using (canvas.Mirrored()) ReefCorner(canvas, 8, Rose, Mint, Coral, Amber);
    }

    static void PassingFish(SKCanvas canvas)
    {
        canvas.ReefFish(170, 130, 1.1f, Amber, White, 8);
        // A negative size turns this fish and the next to the right, towards where the first is
        // not looking.
        canvas.ReefFish(960, 240, -0.8f, Coral, White, -6);
        canvas.ReefFish(830, -60, -0.6f, Coral, White, -10);
    }

    /// <summary>Who lies on the ground and looks up sees all the sky in one round window.</summary>
    static void RoundSky(SKCanvas canvas)
    {
        canvas.Backcloth(SceneFrame.Top, SceneFrame.Bottom, Colors("143C98"));
        // The glow's last colour is that of the Backcloth, so it fades into the water without a
        // visible edge.
        canvas.Glow(Window.X, Window.Y, 1500, Hex("5CD8E4"), Hex("38B4DC"), Hex("2080C4"), Hex("1858A8"), Hex("143C98"));
        canvas.Rays(Window.X, Window.Y, 1500, 26, Hex("A0F4F4", 60));
        // Rings from the outside in, each thinner and stronger than the one before: radius 680
        // with alpha 40, 580 with 60, 490 with 120.
        foreach (var (wider, width, alpha) in ((int, int, byte)[])[(250, 40, 40), (150, 30, 60), (60, 16, 120)])
            using (var ripple = RoundRipple(430 + wider)) canvas.ShapeLine(ripple, width, Hex("A8F4F0", alpha), blur: width * 0.25f);
        using var sky = RoundRipple(430);
        // What follows is clipped to the window, which reaches from about y 329 to 1211; the sky's
        // own cloth, 300 to 1240, is a little larger so that the wavy edge stays filled.
        using (canvas.Inside(sky))
        {
            canvas.Backcloth(300, 1240, Colors("2C84E4 409CEC 5CB4F0 70C0EC"));
            canvas.Glow(390, 600, 330, Hex("FFE88C"), Hex("FFE08C", 130), Hex("FFE08C", 0));
            canvas.Disc(390, 600, 62, Hex("FFF0A8"), Hex("FFC848"));
            foreach (var (x, foot, width) in ((int, int, int)[])[(700, 620, 330), (300, 960, 360)]) canvas.Billow(x, foot, width, White, Hex("90BCF0"));
            // The palm's heart at (1010, 800) lies outside the window, so just the leaves reach
            // in. CopySign takes the sign of the turn, and as the six turns are negative, each
            // leaf gets -0.3.
            foreach (var (turn, length) in ((int, int)[])[(-150, 280), (-18, 260), (-125, 350), (-44, 330), (-72, 390), (-100, 380)])
                canvas.JungleLeaf(1010, 800, length, turn, MathF.CopySign(0.3f, turn), Hex("2CA87C"), JungleLeafCut.Palm);
            canvas.ShapeLine(sky, 70, Hex("38A8E0", 190), blur: 24);
        }
        canvas.ShapeLine(sky, 12, Hex("E0FFFA", 230), blur: 2);
        // The ring swims over the window's rim, and the reef comes after it to frame them both.
        RingOfFish(canvas);
        Reef(canvas);
    }

    /// <summary>Somebody up there has forgotten to row: such a lot of fish.</summary>
    static void CatOverTheSide(SKCanvas canvas)
    {
        using var place = canvas.At(540, 1300, -8);
        // The cat is painted before the boat, so the hull hides what is behind its edge. The paws
        // follow after the boat, to lie over the side, at 57 and 56 from the cat's middle.
        using (canvas.At(74, -92, 8, 1.2f)) canvas.NightBaker();
        BoatFromBelow(canvas);
        foreach (var x in (int[])[16, 130]) canvas.SoftOval(x, -54, 20, 15, Hex("FFA04A"), 6);
    }

    /// <summary>Where two have found each other, the kelp makes room for them, in the shape of a heart.</summary>
    static void SeahorseHeart(SKCanvas canvas)
    {
        canvas.Backcloth(SceneFrame.Top, SceneFrame.Bottom, Colors("1C7C64 2C9C6C 3CA070 2C8C68 1C7464 0C5054 084858"));
        canvas.SeaBeams(new(540, -700), 2500, Hex("F0FFA0", 40), (78, 5), (84, 3), (90, 6), (97, 4), (103, 5));
        // Rows go from the inside out, each under a weaker veil, so the outer and taller ones seem
        // nearer.
        foreach (var (x, foot, height, lean, veil) in ((int, int, int, int, byte)[])
            [(330, 1400, 1000, 5, 205), (200, 1420, 1200, 6, 190), (110, 1600, 1600, 7, 160), (-10, 1700, 1800, 6, 120)])
            using (canvas.ThroughWater(Hex("5CB86C", veil)))
                foreach (var side in (int[])[-1, 1])
                    using (canvas.At(540 + side * (540 - x - (side > 0 ? 24 : 0)), foot, side * -lean))
                        canvas.Kelp(0, 0, height + side * 60, Hex("4CA84C"));
        // The floor covers the feet of the first rows of kelp; the heart comes next, and grass and
        // stars last.
        SeaFloor(canvas, 1500, Colors("8CC878 D0D078 ECD084 E4BC74 B8A464"), Hex("FFF8B0"));
        HeartInKelp(canvas);
        foreach (var (x, y, height, color) in ((int, int, int, string)[])
        [
            (30, 1760, 380, "3CA070"), (1050, 1740, 400, "3CA070"), (150, 1860, 330, "7CC84C"), (960, 1870, 350, "5CB85C"), (270, 1960, 230, "C8D050"),
            (20, 2010, 480, "4CB060"), (1040, 2020, 470, "8CCC4C"), (800, 1990, 210, "C8D050"), (190, 2140, 360, "5CB85C"), (880, 2170, 380, "4CB060"),
        ])
            canvas.SeaGrass(x, y, height, Hex(color));
        canvas.SeaStar(470, 1880, 62, Coral, 12);
        canvas.SeaStar(590, 2040, 84, Amber, -20);
    }

    /// <summary>The evening shines through it, and leaves are its edge.</summary>
    static void HeartInKelp(SKCanvas canvas)
    {
        using SKPath heart = Svg("M540 1450C330 1380 60 1190 60 880C60 600 420 540 540 780C660 540 1020 600 1020 880C1020 1190 750 1380 540 1450Z"), leaf = Svg("M0 10C-26-20-20-70 0-104C20-70 26-20 0 10Z");
        // The halo lies under the heart, which covers the inner half of this stroke.
        canvas.ShapeLine(heart, 90, Hex("FFE8A0", 130), blur: 30);
        canvas.Shape(heart, Colors("FFC478 FF9C80 F87490 D8588C"));
        using (canvas.Inside(heart)) canvas.Glow(540, 1210, 420, Hex("FFE8B0", 230), Hex("FFC090", 120), Hex("FFC090", 0));
        using var measure = new SKPathMeasure(heart);
        var greens = Colors("2C8C5C 5CB84C 3CA060 8CCC50");
        // One leaf for every 17 units of the outline, enough to overlap and hide the heart's bare
        // edge.
        for (var (along, i) = (0f, 0); along < measure.Length; along += 17, i++)
        {
            measure.GetPositionAndTangent(along, out var spot, out var way);
            // The leaf follows the outline's direction, and the remainders make it look untidy
            // without a Random: leaves 0, 1, 2 and 3 are turned a further 40, 87, 44 and 91
            // degrees and scaled 0.8, 1, 1.2 and 0.9. Multiplication and remainder go from left to
            // right, before the sums.
            using var place = canvas.At(spot.X, spot.Y, float.RadiansToDegrees(MathF.Atan2(way.Y, way.X)) + 40 + i * 47 % 90, 0.8f + i * 7 % 5 * 0.1f);
            canvas.Shape(leaf, greens[i % 4].Lighter(0.25f), greens[i % 4], greens[i % 4].Mix(Deep, 0.25f));
        }
    }

    /// <summary>They bow to each other, and are a heart themselves.</summary>
    static void SeahorsePair(SKCanvas canvas)
    {
        using var place = canvas.At(540, 1338, scale: 0.4f);
        canvas.Seahorse(Hex("FFD450"));
        // Mirrors across the line x = 540, where both are rooted, so the second faces the first.
        // This flip has no scope of its own; it ends with place.
        canvas.Scale(-1, 1);
        canvas.Seahorse(Hex("5CDCD0"));
    }

    /// <summary>One night the moon fell into the sea, and learned to swim.</summary>
    static void MoonUnderWater(SKCanvas canvas)
    {
        canvas.Backcloth(SceneFrame.Top, SceneFrame.Bottom, Colors("1C1C6C 282880 30349C 2C3494 202878 181C5C"));
        canvas.SeaSparks(new(0, SceneFrame.Top, 1080, 1400), 70, Hex("B8C8FF"));
        foreach (var (x, y, size, color) in ((int, int, int, SKColor)[])[(130, 110, 130, Rose), (290, -120, 80, Violet), (960, 240, 100, Violet), (820, -150, 70, Rose), (830, 60, 60, Mint), (290, 130, 60, Violet)])
            canvas.JellyLantern(x, y, size, color);
        SeaFloor(canvas, 1440, Colors("5C58C8 4C44B0 3C3498 2C2878 20205C"), Hex("F0B0F0"));
        // The moon's light on the sand, straight below it: after the floor, before the jelly.
        canvas.Oval(540, 1500, 420, 70, Hex("FFB0E8", 120), blur: 40);
        using (canvas.At(540, 826)) canvas.MoonJelly(500);
        foreach (var (x, y, height, light) in ((int, int, int, SKColor)[])[(60, 1760, 260, Rose), (1010, 1700, 240, Mint), (190, 1900, 200, Mint), (900, 1900, 230, Rose), (60, 2040, 320, Violet), (1030, 2060, 330, Violet)])
            canvas.GlowReeds(x, y, height, light);
    }

    /// <summary>With a moon of her own.</summary>
    static void LampFishBelow(SKCanvas canvas)
    {
        canvas.LampFish(880, 1270, 190, Hex("5CA8E8"), Hex("FFE890"));
    }

    /// <summary>When the sun has set, it lies here and sleeps.</summary>
    static void SunsBed(SKCanvas canvas)
    {
        canvas.Backcloth(SceneFrame.Top, SceneFrame.Bottom, Colors("3C2C8C 5C3098 8C389C B84890 A04090 6C3490 3C2474"));
        // Glow and rays spread from (540, 1160), above the sleeper at 1500, so the light stands
        // over the bed.
        canvas.Glow(540, 1160, 1300, Hex("FFB060", 230), Hex("F87060", 150), Hex("C84C88", 60), Hex("C84C88", 0));
        canvas.Rays(540, 1160, 1700, 22, Hex("FFD080", 60));
        SeaFloor(canvas, 1440, Colors("F8A070 E87C78 B85488 7C3C90 4C2C80"), Hex("F09488"));
        using (canvas.At(540, 1500)) canvas.SleepingSun();
        canvas.Breath(820, 1060, 1300, 14); // he snores
        canvas.ReefFish(150, 130, 1, Hex("F08C5C"), Hex("FFE0B8"), 6);
        canvas.ReefFish(290, 40, 0.6f, Hex("E870A0"), Hex("FFE0B8"), 4);
        // Just the right corner comes from ReefCorner; the left is laid by hand below, with fans,
        // clams and stars.
        using (canvas.Mirrored()) ReefCorner(canvas, 26, Hex("9C54D0"), Hex("F08C5C"), Hex("E85C88"));
        canvas.SeaFan(40, 1760, 330, Hex("D0588C"));
        canvas.SeaFan(-10, 1880, 300, Hex("9C54D0"));
        canvas.ClamLamp(170, 1930, 270);
        canvas.ClamLamp(420, 2080, 200);
        // Each star also gets its x as the last argument, which is 12 and -20 for the stars in
        // SeahorseHeart, so no two here have the same value.
        foreach (var (x, y, radius, color) in ((int, int, int, string)[])[(560, 1880, 56, "FF9C6C"), (400, 1850, 36, "F070A0"), (40, 2080, 84, "F070A0"), (640, 2110, 74, "B070E0")])
            canvas.SeaStar(x, y, radius, Hex(color), x);
    }

    /// <summary>Sand from this height down, in colours that end with its shade.</summary>
    static void SeaFloor(SKCanvas canvas, float y, SKColor[] colors, SKColor light)
    {
        // The edge waves around y and starts and ends 40 outside a width of 1080, so the stroke's
        // ends do not show. T continues each bend from the one before it, so changing the first
        // control point changes the whole line.
        using var sand = Svg($"M-40 {y + 30}Q160 {y - 40} 420 {y + 10}T820 {y - 10}T1120 {y + 20}V2200H-40Z");
        // Painted before the sand, which leaves a soft haze above its edge. The first colour
        // serves here and the last one for the hollows, so the array must not be empty.
        canvas.ShapeLine(sand, 50, colors[0].WithAlpha(150), blur: 22);
        canvas.Shape(sand, colors);
        using var clip = canvas.Inside(sand);
        canvas.SandHollows(y, light, colors[^1]);
    }

    /// <summary>What grows at the lower left. Each number is another garden.</summary>
    static void ReefCorner(SKCanvas canvas, int number, params SKColor[] colors)
    {
        // The seed makes the corner the same each time it is painted. An added, removed or
        // reordered call to chance changes the plants that come after it.
        var chance = new Random(number);
        // The methods share one signature, so a number can pick the plant. PolypBall fills three
        // of the five low places and is therefore the commonest.
        Action<float, float, float, SKColor>[] tall = [canvas.SeaFan, canvas.Staghorn, canvas.TubeSponge], low = [canvas.PolypBall, canvas.SeaAnemone, canvas.PolypBall, canvas.BrainCoral, canvas.PolypBall];
        // Five tall plants in two columns, each 64 lower and so in front of the last. Number 3
        // gives fan, staghorn, sponge, fan, staghorn; number 8 starts with the sponge. A negative
        // number would give a negative index.
        for (var i = 0; i < 5; i++)
            tall[(number + i) % 3](i % 2 * 110 + chance.Next(-20, 40), 1740 + i * 64, chance.Next(220, 330), colors[i % colors.Length]);
        for (var i = 0; i < 12; i++)
        {
            // Runs from 0 to 11/12, and low plants spread, sink and grow with it. At i = 6 it is
            // 0.5: x lies from -10 to 314, y is 2015 and the size 54 to 73, because the upper
            // bound of Next is left out.
            var near = i / 12f;
            low[i % 5](chance.Next(-10, (int)(150 + 330 * near)), 1880 + 270 * near, chance.Next(36, 56) + 36 * near, colors[(i + 1) % colors.Length]);
        }
    }

    /// <summary>
    /// A circle of 180 points, two degrees apart, with two waves laid over it. Their steps, 0.1745
    /// and 0.279, make very nearly 5 and 8 full waves in 180 points, so the end meets the start
    /// without a jump; new factors should keep whole waves. Together they shift the radius by at
    /// most 2.5 percent: 430 stays between about 419 and 441. The radius also shifts the waves, so
    /// rings of different size are not parallel.
    /// </summary>
    static SKPath RoundRipple(float radius) => Polygon([.. Enumerable.Range(0, 180).Select(i =>
        OnCircle(Window.X, Window.Y, radius + radius * (0.016f * MathF.Sin(i * 0.1745f + radius * 0.02f) + 0.009f * MathF.Sin(i * 0.279f + radius)), i * 2))]);

    static void BoatFromBelow(SKCanvas canvas)
    {
        using SKPath hull = Svg("M-180 0Q-110-74 20-70Q130-62 180 0Q130 62 20 70Q-110 74-180 0Z"), planks = Svg("M-160-8Q0-52 164-8M-160 8Q0 52 164 8M-130-30Q0-82 130-30M-130 30Q0 82 130 30");
        canvas.ShapeLine(hull, 40, Hex("E0FFFA", 130), blur: 14);
        // Oars go before the hull, which then covers their inner ends at 60 from the keel.
        foreach (var side in (int[])[-1, 1])
        {
            canvas.Rod(0, side * 60, -50, side * 178, 9, Hex("E0A068"));
            canvas.Oval(-62, side * 206, 15, 36, Hex("E0A068"));
        }
        canvas.Shape(hull, Hex("FF8C78"), Hex("D8506C"), Hex("8C2C64"));
        canvas.ShapeLine(planks, 4, Hex("5A1C58", 120));
        canvas.Rod(-172, 0, 172, 0, 13, Hex("FFD8B0"));
    }

    /// <summary>They have swum in a ring for so long that nobody knows who is the first.</summary>
    static void RingOfFish(SKCanvas canvas)
    {
        using var fish = Svg("M-30 0Q-8-20 18-2L34-14Q28 0 34 14L18 2Q-8 20-30 0Z");
        var chance = new Random(2);
        for (var i = 0; i < 48; i++)
        {
            var turn = i * 7.5f;
            // Two lanes, 500 and 580, blurred by up to 20 either way and by a slow wave of 60, so
            // the fish keep between 420 and 660 from the middle. The 48 steps of 7.5 degrees make
            // one full round.
            var spot = OnCircle(Window.X, Window.Y, 500 + i % 2 * 80 + chance.Next(-20, 21) + 60 * MathF.Sin(i * 0.175f), turn);
            // The angle is tied to the place on the ring, so the fish follow one another round;
            // each strays by at most 8 degrees.
            using var place = canvas.At(spot.X, spot.Y, turn - 90 + chance.Next(-8, 9), chance.Between(0.7f, 1.3f));
            var color = i % 4 == 0 ? Amber : Hex("D0F4FF");
            canvas.Shape(fish, color.Lighter(0.4f), color);
        }
    }

    /// <summary>It grows towards the light, from below and from above.</summary>
    static void Reef(SKCanvas canvas)
    {
        const int layers = 3;
        var chance = new Random(7);
        SKColor[] far = Colors("3C94D4 4C80D8 34A4C8"), near = [Coral, Amber, Rose, Violet];
        for (var layer = 0; layer < layers; layer++)
        {
            var isNear = layer == layers - 1;
            // The two far layers are painted through water, with alpha 190 and then 150. The near
            // one gets null, which using accepts, and so stays clear.
            using var haze = isNear ? null : canvas.ThroughWater(Hex("2890CC", (byte)(190 - layer * 40)));
            // Each layer starts 4 degrees later, to fill the gaps of the one behind. Starting at
            // 39 or later and stopping before 360 also keeps the right side open: the last plants
            // stand at 347, 351 and 355 degrees.
            for (var turn = 39 + layer * 4; turn < 360; turn += 14)
            {
                if (turn is > 144 and < 218) continue; // the sides stay free
                var (sin, cos) = MathF.SinCos(float.DegreesToRadians(turn));
                // An oval, not a circle, since the scene is taller than it is wide. A positive
                // sine points down, where the reef stands farther off: 1130 below against 880
                // above in the first layer, and 1420 against 1170 in the last.
                var spot = new SKPoint(Window.X + cos * (760 + layer * 50), Window.Y + sin * ((sin > 0 ? 1130 : 880) + layer * 145));
                // Plants are drawn upright, so 90 is added to the direction of the window.
                // Straight below it that direction is -90, and the plant stands at 0; straight
                // above, it hangs at 180.
                using var place = canvas.At(spot.X, spot.Y, float.RadiansToDegrees(MathF.Atan2(Window.Y - spot.Y, Window.X - spot.X)) + 90);
                var colors = isNear ? near : far;
                // One in nine is a sponge, on average; the others depend on the layer, with fans
                // in the middle one.
                if (chance.Next(9) == 0) canvas.TubeSponge(0, 0, 230, colors[chance.Next(colors.Length)]);
                else if (layer == 1) canvas.SeaFan(0, 0, 280, colors[chance.Next(colors.Length)]);
                else canvas.Staghorn(0, 0, 260, colors[chance.Next(colors.Length)]);
                // Three balls hide the plant's foot. The sides go first, at 80 and 75, and the
                // middle one at 50 lies over them.
                foreach (var side in (int[])[-60, 50, 0]) canvas.PolypBall(side, 50 + Math.Abs(side) / 2, chance.Next(64, 90), colors[chance.Next(colors.Length)]);
            }
        }
    }

    /// <summary>A tuft of ribbons that sway, as it grows on quiet ground.</summary>
    static void SeaGrass(this SKCanvas canvas, float x, float y, float height, SKColor color)
    {
        // The place is the seed: a tuft at (30, 1760) has 1970 and looks the same every time, but
        // moving it gives it other ribbons.
        var random = new Random((int)(x * 7 + y));
        // The tuft is drawn for a height of about 100, so 380 scales it by 3.8, in breadth as
        // well.
        using var place = canvas.At(x, y, scale: height / 100);
        canvas.Oval(0, 0, 40, 7, Deep.WithAlpha(90), blur: 4);
        for (var i = 0; i < 15; i++)
        {
            // Each ribbon is rooted 0.7 lower than the one before, from -5 to 4.8, so the later
            // ones stand in front.
            using var rooted = canvas.At(0, i * 0.7f - 5);
            // Lean grows with the distance from the middle, so the tuft opens like a fan: a root
            // at 24 leans 26.4 outwards, give or take 16.
            float root = random.Between(-24, 24), tall = random.Between(60, 104), lean = root * 1.1f + random.Between(-16, 16), sway = random.Between(-18, 18);
            // Up one side and down the other, 6 wide at the root and closing to a point at the
            // tip. Sway pushes the lower and upper bends opposite ways, which makes the S.
            using var ribbon = Svg($"M{root - 3} 0C{root + sway} {-tall * 0.4f} {root + lean - sway} {-tall * 0.7f} {root + lean} {-tall}C{root + lean - sway + 7} {-tall * 0.7f} {root + sway + 7} {-tall * 0.4f} {root + 3} 0Z");
            var tone = color.Mix(Deep, random.Between(0, 0.3f));
            canvas.Shape(ribbon, tone.Lighter(0.45f), tone, tone.Mix(Deep, 0.35f));
        }
    }

    /// <summary>A round fish with three bands, 170 long, with its middle at (x, y). It swims to the left; a negative size turns it round.</summary>
    static void ReefFish(this SKCanvas canvas, float x, float y, float size, SKColor color, SKColor bands, float turn = 0)
    {
        using var place = canvas.At(x, y, turn);
        // Height takes the size without its sign, so a negative one mirrors the fish from left to
        // right but does not put it on its back. The turn is applied outside the mirror and means
        // the same for both directions.
        canvas.Scale(size, MathF.Abs(size));
        var fins = color.Mix(bands, 0.4f).Lighter(0.1f);
        // Tail and fins come before the body, which covers their roots.
        foreach (var fin in (string[])["M52 0Q78-40 100-40Q84 0 100 40Q78 40 52 0Z", "M-30-46Q8-92 50-70Q60-50 44-34Z", "M-6 44Q20 76 46 60Q50 44 38 34Z"]) canvas.Soft(fin, fins, 8);
        using var body = Svg("M-72 4Q-50-54 4-54T64 0Q46 52 4 52T-72 4Z");
        canvas.Soft(body, color, 13);
        using (canvas.Inside(body))
            foreach (var (stripe, width) in ((int, int)[])[(-16, 15), (16, 17), (44, 12)])
            {
                using var band = Svg($"M{stripe - 6}-60Q{stripe + 12} 0 {stripe - 6} 60");
                // The dark stroke is 4 wider than the band above it, so 2 are left on each side as
                // a soft outline. The bands run from -60 to 60, beyond the body, and are cut by
                // the clip.
                canvas.ShapeLine(band, width + 4, Ink.WithAlpha(60));
                canvas.ShapeLine(band, width, bands);
            }
        // The side fin goes over the bands, outside the clip, and so lies on the near side of the
        // body.
        canvas.Soft("M2 8Q26-4 42 12Q26 30 2 22Z", fins, 5);
        canvas.Oval(-40, -12, 12, 14, White);
        // The dark of the eye sits 3 left of its white, so the fish looks where it swims; the
        // small light on top comes last.
        canvas.Oval(-43, -11, 7.5f, 10, Ink);
        canvas.Disc(-46, -15, 3, White);
        using var smile = Svg("M-66 12Q-58 20-48 18");
        canvas.ShapeLine(smile, 3.5f, Ink.WithAlpha(190));
    }
}

/*
 * Paints five island backgrounds with Skia, each an entry in All that pairs two drawing methods:
 * the first fills sky, sea and land, the second adds further figures. They work from back to
 * front, so what is drawn later covers what came before, and moving a call changes what is hidden.
 * Sandbank, StarOnSand and the flower and leaf helpers are shared between scenes, while Garland,
 * BentPalm and MilkyWay each serve one. Positions count downwards from the top, and what At
 * returns is held with using, so that a shift or turn ends with its scope.
 */
using Velmora.Game.Merge;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Five warm islands, and what each has been given: a crown, the sun, a garland, a swing, and the stars.</summary>
static class IslandBreeze
{
    /// <summary>
    /// The entries hand over methods and do not call them here. Static fields are filled in the
    /// order they are written, so a scene painted while this array is being built would find the
    /// colours below still at their default value.
    /// </summary>
    public static readonly Background[] All =
    [
        new(PineappleIsland, ParrotOverFlowers),
        new(SunWave, SurferAndFlyingFish) { SmallTop = 268 },
        new(GarlandMountain, DovesWithGarland),
        new(PalmSwing, MacawOnSwing),
        new(StarSurf, StarAngler),
    ];

    static readonly SKColor Pink = Hex("FF6EA0"), Coral = Hex("FF7E62"), Amber = Hex("FFB84A"), Leaf = Hex("2CA868");

    /// <summary>Its mountain has grown like a pineapple, and every summer it bears fruit.</summary>
    static void PineappleIsland(SKCanvas canvas)
    {
        // The island stands 160 below the horizon, so a strip of sea stays visible behind its
        // sand. Mountain, bushes and sand follow shore when it changes, but the points (140, 750)
        // and (930, 810) given to the palms are absolute and do not.
        const float horizon = 900, shore = 1060;
        canvas.Backcloth(SceneFrame.Top, horizon, Colors("1C94B4 30B4BC 5CC4AC 8CCC90 DCC870"));
        canvas.Rays(540, 620, 1300, 24, Hex("FFFBD0", 60));
        canvas.Glow(540, 620, 620, Hex("FFD870", 200), Hex("FFE080", 70), Hex("FFE080", 0));
        foreach (var (x, foot, width) in ((int, int, int)[])[(80, 330, 440), (990, 480, 460), (120, 900, 420), (960, 910, 460)])
            canvas.Billow(x, foot, width, Hex("FFFCE8"), Hex("7CC8C0"));
        canvas.OpenWater(horizon, Colors("A0DCB8 3CC0C0 1CA8C0 1C9CBC 2CB4BC 5CD0BC 98E4C4"), White.WithAlpha(110));
        Sandbank(canvas, 540, shore, 440);
        canvas.CoconutPalm(230, shore, new(140, 750), 190, isWithered: false);
        canvas.CoconutPalm(860, shore + 4, new(930, 810), 170, isWithered: false);
        using (canvas.At(540, shore + 4, scale: 0.8f)) canvas.PineappleMountain();
        // The box of the left bush runs from 270 to 390 across and from 1000 to 1078 down, so it
        // reaches a little below the shore line. It comes after the mountain to cover part of its
        // foot.
        foreach (var (x, half) in ((int, int)[])[(330, 60), (730, 64)]) canvas.Leafage(new(x - half, shore - half, x + half, shore + half * 0.3f), half * 0.3f, Leaf);
        Sandbank(canvas, 410, 1372, 420);
        using (canvas.At(76, 1256, 84, 0.56f)) canvas.Pineapple();
        canvas.LightRoad(540, 1440, 1800, 300, Hex("FFE48C", 210));
    }

    /// <summary>Sand, and the shallow water around it.</summary>
    static void Sandbank(SKCanvas canvas, float x, float y, float half)
    {
        // The widest oval comes first and the sand last, so only rims of the others remain. Height
        // is 0.14 of the width, which makes the rims thin in front: with half = 440 the water
        // shows 36 at the sides but only about 5 below.
        foreach (var (wider, color) in ((int, SKColor)[])[(36, Hex("A8F4DC", 190)), (8, White), (0, Hex("FFDCA0"))])
            canvas.Oval(x, y, half + wider, (half + wider) * 0.14f, color);
    }

    /// <summary>Someone flies home to the crown, and someone else comes as high as he can.</summary>
    static void ParrotOverFlowers(SKCanvas canvas)
    {
        CornerFlowers(canvas, Amber);
        BankFlowers(canvas, Coral, Amber);
        using (canvas.At(920, 1376, scale: 1.2f)) canvas.LeapingDolphin();
        // Mirroring comes after At, so the parrot turns round on its own spot. Before At it would
        // also flip the 176, and the bird would land left of the canvas.
        using var parrot = canvas.At(176, 136, 10, 1.2f);
        canvas.Scale(-1, 1);
        canvas.FlyingParrot(Hex("F0445A"), 34, 6);
    }

    /// <summary>The greatest wave of the morning has caught the sun, and carries it ashore.</summary>
    static void SunWave(SKCanvas canvas)
    {
        const float horizon = 1010;
        // The wave is drawn around this point. Its hollow is at least 240 from the middle, so the
        // sun's disc of 210 fits inside without touching the water. The wave's level sea starts
        // 300 below, at 1080, which is why the light road begins at 1090; move them together.
        SKPoint sun = new(600, 780);
        canvas.Backcloth(SceneFrame.Top, horizon, Colors("D84884 F86C78 FF8C64 FFA860"));
        canvas.Rays(sun.X, sun.Y, 1300, 24, Hex("FFF4C0", 70));
        canvas.Glow(sun.X, sun.Y, 460, Hex("FFD468"), Hex("FFB850", 130), Hex("FFA050", 0));
        foreach (var (x, foot, width) in ((int, int, int)[])[(960, 60, 520), (60, 330, 480), (620, -60, 380), (1040, 400, 380)])
            canvas.Billow(x, foot, width, Hex("FFE8C8"), Hex("F07890"));
        canvas.OpenWater(horizon, Colors("FFB468 FFC87C 1CA8C4"), White.WithAlpha(110));
        canvas.Disc(sun.X, sun.Y, 210, Hex("FFF09C"), Hex("FFBC48"));
        using (canvas.At(sun.X, sun.Y)) canvas.GreatWave();
        canvas.LightRoad(640, 1090, 2000, 260, Hex("FFF4A8", 230), end: Hex("FFFCE0", 110));
    }

    /// <summary>Whoever can has come to see it, and whoever dares rides along.</summary>
    static void SurferAndFlyingFish(SKCanvas canvas)
    {
        foreach (var (x, y, turn, size) in ((int, int, int, float)[])[(220, 106, -16, 0.84f), (96, 204, -24, 0.5f)])
            using (canvas.At(x, y, turn, size)) canvas.FlyingFish(Hex("1CB0B8"), Amber);
        BankFlowers(canvas, Pink, Amber);
        using var place = canvas.At(620, 1340, -7, 1.1f);
        using (var wake = Svg("M-60-6Q-340 20-520-110Q-380 50-60 10Z")) canvas.Shape(wake, White.WithAlpha(60), White.WithAlpha(190));
        // The remainder scatters the spray without chance: the first heights are 8, -5, -18, -31,
        // -4. The balls run back from -150 to -285 and shrink from 16 to 5.5.
        for (var i = 0; i < 16; i++) canvas.Ball(-150 - i * 9, 8 - i * 13 % 40, 16 - i * 0.7f, White, Hex("A0E4F0"));
        canvas.Soft("M-170-6Q-60-26 60-20Q150-18 190-40Q170 10 60 16Q-90 18-170-6Z", Amber, 7);
        canvas.Curve("M-140-6Q0-10 150-20", 6, Coral);
        // Only what follows is mirrored; board, wake and spray are already painted. The tail goes
        // before the puppy so that the body covers its root, and its 64 counts in the mirrored
        // direction, so it lies to the left.
        using var rider = canvas.At(0, -12);
        canvas.Scale(-1, 1);
        using (canvas.At(64, -78)) canvas.PuppysTail();
        canvas.WaffleThePuppy();
    }

    /// <summary>The mountain has been welcomed as every guest is here: with a garland of flowers.</summary>
    static void GarlandMountain(SKCanvas canvas)
    {
        const float horizon = 1240;
        canvas.Backcloth(SceneFrame.Top, horizon, Colors("2864DC 4490F0 74B4F8 A4CCF8 E8CCE4"));
        canvas.Rays(540, 420, 1300, 22, Hex("FFFBE0", 54));
        foreach (var (x, foot, width) in ((int, int, int)[])[(930, 60, 480), (110, 360, 440), (980, 470, 440), (540, 500, 620), (60, 960, 480), (1020, 970, 520)])
            canvas.Billow(x, foot, width, White, Hex("A0A8F0"));
        // The mountains are recorded once because they are needed twice: upright above the
        // horizon, and again as a reflection on the water. The garland is part of the recording,
        // so it is reflected too. The inner canvas is the recorder's, not the scene's.
        using var island = NightRevealArt.Recorded(canvas =>
        {
            canvas.Peak(Peaks.Broad, 60, 740, 1.4f, Colors("A8DCC0 6CC0A8 4CA8A0"), Colors("5CACA8 3C8CA0 347C98"));
            canvas.Peak(Peaks.Broad, 1040, 700, 1.5f, Colors("A8DCC0 6CC0A8 4CA8A0"), Colors("5CACA8 3C8CA0 347C98"));
            canvas.Peak(Peaks.High, 540, 370, 1.37f, Colors("C8EC7C 5CC068 2C9C6C"), Colors("3CA478 1C7C78 145C6C"));
            Garland(canvas);
        });
        // The clip ends the mountains at the horizon. The reflection has to wait until the water
        // is painted, or the water would cover it.
        using (canvas.Inside(new SKRect(0, SceneFrame.Top, Stage.CanvasWidth, horizon))) canvas.DrawPicture(island);
        canvas.OpenWater(horizon, Colors("8CDCD4 3CBCCC 1C9CC0 2088BC 28A4C4 4CC8C8 7CE0CC"), White.WithAlpha(100));
        canvas.Reflection(horizon, 110, canvas => canvas.DrawPicture(island), height: 0.5f);
        canvas.Oval(540, horizon + 2, 640, 11, Hex("FFE4B8"), blur: 2);
        canvas.StiltHut(150, 1350, 0.9f, isLit: false);
        canvas.Dinghy(390, 1330, 1.2f, Amber);
        Sandbank(canvas, 780, 1376, 270);
    }

    /// <summary>They bring one more, in case that it gets cold up there.</summary>
    static void DovesWithGarland(SKCanvas canvas)
    {
        CornerFlowers(canvas, Hex("FF9CC0"));
        using (canvas.Mirrored()) BankFlowers(canvas, Pink, Hex("FF9CC0"));
        GarlandCrab(canvas);
        for (var i = 0; i <= 8; i++)
        {
            // Nine flowers hang in a parabola: the ends are at height 84 and the middle, at way =
            // 0.5, is 82.5 lower. Hibiscus and frangipani alternate, and every second hibiscus is
            // coral.
            var way = i / 8f;
            float x = float.Lerp(42, 272, way), y = 84 + 330 * way * (1 - way);
            if (i % 2 == 0) canvas.Hibiscus(x, y, 27, i % 4 == 0 ? Pink : Coral, i * 50);
            else canvas.Frangipani(x, y, 23, i * 40);
        }
        // Each dove is 24 to the right of one end of the garland and is painted after it, so it
        // covers part of the flowers there.
        foreach (var (x, y) in ((int, int)[])[(66, 76), (296, 76)])
            using (canvas.At(x, y, scale: 0.94f)) canvas.Dove();
    }

    /// <summary>It has a flower for the mountain, too, and a drink for whoever brings the next.</summary>
    static void GarlandCrab(SKCanvas canvas)
    {
        canvas.CoconutCup(624, 1368, 0.8f);
        using var place = canvas.At(830, 1372, scale: 1.4f);
        // The flower comes before the crab and the claw after it, so that the claw closes over the
        // stem side and seems to hold it.
        canvas.Hibiscus(74, -128, 36, Pink);
        canvas.RoundCrab(Coral);
        canvas.CrabClaw(Coral, isRight: true);
    }

    /// <summary>The wind has bent a palm for years, until somebody saw what it is good for.</summary>
    static void PalmSwing(SKCanvas canvas)
    {
        const float horizon = 1000;
        canvas.Backcloth(SceneFrame.Top, horizon, Colors("14588C 2884A0 5CA8A0 E4A88C F88C84 F06898"));
        canvas.Glow(560, 880, 600, Hex("FFC880", 230), Hex("FF9C80", 120), Hex("FF8890", 0));
        canvas.Disc(560, 880, 190, Hex("FFDC78"), Hex("FF7078"));
        foreach (var (x, foot, width) in ((int, int, int)[])[(180, 120, 500), (180, 720, 380), (960, 790, 420), (80, 1010, 380), (1000, 1010, 420)])
            canvas.Billow(x, foot, width, Hex("FFC8A8"), foot < 400 ? Hex("5C8CA8") : Hex("B0689C"));
        canvas.OpenWater(horizon, Colors("FF9C94 C870A0 5C78A8 2C7C9C 1C6C90 1C5C84"), Hex("FFC8A8", 110));
        canvas.LightRoad(560, horizon, 1700, 260, Hex("FFD8A0", 230));
        using var beach = Svg("M-140 1500Q200 1440 420 1520T800 1700T1220 1720V2400H-140Z");
        // A line is centred on its path, and the sand painted next covers the inner half. So these
        // lines of 60 and 20 leave 30 and 10 of surf on the sea side.
        canvas.ShapeLine(beach, 60, Hex("FFB8B0", 90), blur: 16);
        canvas.ShapeLine(beach, 20, Hex("FFECDC", 230), blur: 2);
        canvas.Shape(beach, Colors("F0AC90 D88C94 A86C98 6C4C8C"));
        using (canvas.Inside(beach)) canvas.SandHollows(1500, Hex("F0A898"), Hex("5C3C80"));
        BentPalm(canvas);
        foreach (var (x, y, radius) in ((int, int, int)[])[(1030, 1840, 100), (900, 1930, 84), (1040, 2030, 120)]) canvas.Hibiscus(x, y, radius, Pink, x);
        canvas.Frangipani(940, 1830, 54);
        foreach (var (x, y, length, turn) in ((int, int, int, int)[])[(1140, -230, 470, -128), (1120, -60, 400, -104), (1040, -330, 420, -160)])
            canvas.JungleLeaf(x, y, length, turn, -0.3f, Hex("2C8478"), JungleLeafCut.Palm);
    }

    /// <summary>There is a swing for everybody.</summary>
    static void MacawOnSwing(SKCanvas canvas)
    {
        using var swing = canvas.At(180, 166, 3);
        // Ropes, seat and bird share one tilt of 3 around the middle of the seat. The ropes go up
        // 500, well past the top edge of the picture's coordinates, and the scale comes after them
        // so that it shrinks the macaw alone.
        foreach (var rope in (int[])[-52, 52]) canvas.Rod(rope, -500, rope, 0, 7, Hex("FFDCB8"));
        canvas.Rod(-66, 2, 66, 2, 14, Hex("E89C70"));
        canvas.Scale(0.66f);
        canvas.Macaw();
    }

    /// <summary>On some nights the sea washes the stars ashore.</summary>
    static void StarSurf(SKCanvas canvas)
    {
        const float horizon = 640;
        canvas.Backcloth(SceneFrame.Top, horizon, Colors("101858 1C2878 2848A0 3C78B8"));
        canvas.Stars(new(0, SceneFrame.Top, 1080, 600), 90);
        MilkyWay(canvas);
        canvas.OpenWater(horizon, Colors("4490C0 2868A8 1C5098 1C4490 203C84"), Hex("8CE0F0", 70));
        canvas.LightRoad(240, horizon, 1300, 150, Hex("D0E8FF", 220));
        canvas.StiltHut(170, 790, 0.7f, isLit: true);
        canvas.StiltHut(400, 740, 0.45f, isLit: true);
        using var beach = Svg("M1320 960Q1040 990 940 1080T660 1150Q520 1150 440 1230T180 1310Q40 1320-240 1420V2500H1320Z");
        // The beach lies to the lower right, so shifting its outline up and to the left gives
        // waves parallel to the shore, for instance by 170 and 119 for the farther one.
        foreach (var (seawards, alpha) in ((int, byte)[])[(170, 130), (90, 200)])
            using (canvas.At(-seawards, -seawards * 0.7f)) canvas.ShapeLine(beach, 14, Hex("7CF4F4", alpha), blur: 4);
        foreach (var (width, alpha) in ((int, byte)[])[(260, 90), (110, 130)]) canvas.ShapeLine(beach, width, Hex("5CF0F0", alpha), blur: width * 0.3f);
        canvas.Shape(beach, Colors("C8A4E8 A084DC 6C64C0 3C4098"));
        using (canvas.Inside(beach))
        {
            // Clipped to the sand, the line of 130 glows only 65 inland. The bright lines that
            // follow are not clipped, because they mark the edge itself on both sides.
            canvas.SandHollows(1000, Hex("E0C0F4"), Hex("4C3C98"));
            canvas.ShapeLine(beach, 130, Hex("5CE8F0", 120), blur: 30);
        }
        canvas.ShapeLine(beach, 18, Hex("A8FFFA", 230), blur: 5);
        canvas.ShapeLine(beach, 7, White);
        using (canvas.Dimmed(Hex("6C8CD0")))
        {
            canvas.CoconutPalm(1040, 1060, new(1000, 600), 210, isWithered: false);
            canvas.CoconutPalm(960, 1030, new(790, 530), 240, isWithered: false);
        }
        foreach (var (x, y, radius, turn) in ((int, int, int, int)[])
            [(440, 1300, 86, 8), (180, 1220, 76, -16), (130, 1466, 76, 20), (760, 1468, 80, -20), (420, 1690, 56, 16), (900, 1902, 58, 12), (180, 1902, 58, -10), (660, 2106, 76, -18), (180, 2100, 70, 30)])
            StarOnSand(canvas, x, y, radius, turn);
    }

    /// <summary>Somebody has taken the moon out, to fish for stars. The turtles see to those on the beach.</summary>
    static void StarAngler(SKCanvas canvas)
    {
        canvas.Glow(170, 110, 250, Hex("FFF0B8", 170), Hex("FFE0A0", 60), Hex("FFE0A0", 0));
        using (var moon = Svg("M118 6A100 100 0 1 0 266 134A92 92 0 0 1 118 6Z"))
        {
            canvas.Shape(moon, Colors("FFF4B8 FFD878 F8A860"));
            using var inside = canvas.Inside(moon);
            canvas.ShapeLine(moon, 12, Hex("FFFDE4", 200), blur: 4);
        }
        canvas.Curve("M214 96Q270 40 330 34", 7, Hex("E8A868"));
        // The line ends at 150 and the star, with radius 24 around 172, begins at 148, so they
        // meet. Its x must stay that of the rod's tip, 330.
        canvas.Straight(330, 34, 330, 150, 2.5f, White.WithAlpha(200));
        StarOnSand(canvas, 330, 172, 24, 10);
        using (canvas.At(176, 128, -4, 0.86f)) canvas.HungryMouse();
        foreach (var (x, size) in ((int, float)[])[(670, 1.3f), (930, 0.9f)])
            using (canvas.At(x, 1360, scale: size)) canvas.RoundTurtle(Hex("58C8A8"), Hex("B8F09C"));
    }

    /// <summary>They hang into the upper right corner.</summary>
    static void CornerFlowers(SKCanvas canvas, SKColor flower)
    {
        Leaves(canvas, (1130, -190, 420, -150), (1140, -60, 380, -118), (960, -290, 360, -176));
        canvas.Hibiscus(1010, 20, 92, flower);
        foreach (var (x, y, radius) in ((int, int, int)[])[(890, -70, 60), (1050, 170, 54)]) canvas.Frangipani(x, y, radius, y);
    }

    /// <summary>They grow on the bank where we stand, most of them to the left.</summary>
    static void BankFlowers(SKCanvas canvas, SKColor flower, SKColor bud)
    {
        Leaves(canvas, (-60, 2060, 460, 24), (40, 2200, 430, 50), (-80, 1880, 360, 46), (160, 2240, 360, 70), (1150, 2160, 380, -40), (1120, 2260, 420, -66));
        // The radius also picks the colour: 120 and 110 take flower, 90 takes bud. The position
        // serves as the turn in degrees, so neighbours differ; x = 1020 is 300 after two full
        // turns, and moving a flower also rotates it.
        foreach (var (x, y, radius) in ((int, int, int)[])[(70, 1850, 120), (250, 1960, 90), (1020, 2060, 110)]) canvas.Hibiscus(x, y, radius, radius > 100 ? flower : bud, x);
        foreach (var (x, y, radius) in ((int, int, int)[])[(190, 1820, 58), (60, 2040, 80), (380, 2060, 66), (900, 2130, 70)]) canvas.Frangipani(x, y, radius, y);
    }

    static void Leaves(SKCanvas canvas, params (int X, int Y, int Length, int Turn)[] leaves)
    {
        // Leaves bend the way they turn, as the sign is copied. The cut hangs on y: -60 divides by
        // 20 and gives Monstera, -190 gives Banana, so a shift of 10 can change the shape of a
        // leaf.
        foreach (var (x, y, length, turn) in leaves)
            canvas.JungleLeaf(x, y, length, turn, MathF.CopySign(0.2f, turn), Leaf.Mix(Hex("7CCC4C"), x % 3 * 0.2f), y % 20 == 0 ? JungleLeafCut.Monstera : JungleLeafCut.Banana);
    }

    /// <summary>
    /// Two rows of 19 flowers hang across the mountain, and way runs from 0 to 1 over both. The
    /// second row is half a step further and 38 lower, so its flowers fill the gaps of the first.
    /// At way = 0.5 the sag is 280, which puts the lower row at 1178, just clear of the horizon at
    /// 1240 with its radius of 52.
    /// </summary>
    static void Garland(SKCanvas canvas)
    {
        for (var row = 0; row < 2; row++)
            for (var i = 0; i <= 18; i++)
            {
                var way = (i + row * 0.5f) / 18.5f;
                float x = float.Lerp(112, 1030, way), y = 860 + 1120 * way * (1 - way) + row * 38;
                // Adding the row shifts the cycle of frangipani, pink and coral by one, so flowers
                // of the same number in both rows differ.
                if ((i + row) % 3 == 0) canvas.Frangipani(x, y, 45, i * 50);
                else canvas.Hibiscus(x, y, 52, (i + row) % 3 == 1 ? Pink : Coral, i * 40);
            }
    }

    static void BentPalm(SKCanvas canvas)
    {
        using var trunk = Svg("M-30 1640C60 1100 100 560 420 420Q640 340 880 440");
        using var measure = new SKPathMeasure(trunk);
        // The trunk is a chain of balls set 9 apart, far less than their radius, so they merge.
        // The radius falls from 42 at the foot to about 27 at the crown, and every fourth ball is
        // 3 wider and darker, as a ring.
        for (var (along, ring) = (0f, 0); along < measure.Length; along += 9, ring++)
        {
            measure.GetPosition(along, out var spot);
            var radius = 42 - 15 * along / measure.Length;
            canvas.Ball(spot.X, spot.Y, ring % 4 == 0 ? radius + 3 : radius, Hex("E4A08C"), ring % 4 == 0 ? Hex("6C3C64") : Hex("844C6C"));
        }
        // At x = 560 the middle of the trunk is about 388 high, so ropes starting at 386 seem tied
        // to it. A new trunk curve needs new rope heights, and the crown at (890, 440) must follow
        // its end.
        foreach (var rope in (int[])[-73, 73]) canvas.Rod(560 + rope, 386, 560 + rope, 1314, 9, Hex("FFDCB8"));
        canvas.Rod(466, 1316, 654, 1316, 20, Hex("E89C70"));
        using (canvas.At(560, 1314, scale: 1.4f)) canvas.SwingingMonkey();
        foreach (var (turn, length) in ((int, int)[])[(10, 300), (-40, 300), (56, 380), (-84, 340), (96, 420), (-124, 400), (132, 420), (-158, 420), (166, 430)])
            canvas.JungleLeaf(890, 440, length, turn, MathF.CopySign(0.34f, turn), Hex("2C8478").Mix(Hex("8CBC5C"), length % 50 / 100f), JungleLeafCut.Palm);
        foreach (var (side, down) in ((int, int)[])[(-34, 26), (36, 30), (2, 48)]) canvas.Ball(890 + side, 440 + down, 30, Hex("F0A878"), Hex("6C2C4C"));
    }

    /// <summary>
    /// The band is tilted and reaches below the horizon, so StarSurf has to paint the water after
    /// it.
    /// </summary>
    static void MilkyWay(SKCanvas canvas)
    {
        using var place = canvas.At(540, 260, -52);
        canvas.Oval(0, 0, 1000, 130, Hex("8CA8FF", 80), blur: 60);
        canvas.Oval(0, 10, 900, 50, Hex("FFD0F0", 90), blur: 34);
        // The fixed seed gives the same stars at each drawing; another call to chance in between
        // would move those after it. Three random numbers added, less 1.5, crowd the stars around
        // the middle line and keep them within 285 of it.
        var chance = new Random(6);
        for (var i = 0; i < 420; i++)
            canvas.Disc(chance.Next(-900, 900), (chance.NextSingle() + chance.NextSingle() + chance.NextSingle() - 1.5f) * 190, chance.Between(1, 4.4f), White.WithAlpha((byte)chance.Next(90, 250)));
    }

    static void StarOnSand(SKCanvas canvas, float x, float y, float radius, float turn)
    {
        canvas.Glow(x, y, radius * 2, Hex("FFE08C", 190), Hex("FFB87C", 70), Hex("FF9C8C", 0));
        canvas.SeaStar(x, y, radius, Hex("FFD860"), turn);
        // Only stars with a radius above 70 get a face: one of 76 does, one of 70 does not. Place
        // and size of the face grow with the radius.
        if (radius > 70) canvas.SmilingFace(x, y - radius * 0.06f, radius * 0.0034f, Hex("A85030"), isAsleep: true);
    }
}

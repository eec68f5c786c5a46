/*
 * Pairs up ten drawing methods into the five backgrounds of All. The first method of a pair paints
 * the whole land, starting with a backcloth; the second adds clouds, plants, animals and other
 * things in the foreground, without a backcloth of its own. They work from back to front on the
 * canvas they are given, so the order of calls decides what covers what. Places, scales and clips
 * last as long as their using scope. The lattice of the pie is built in steps: WheatStrip paints
 * what Strip outlines, and Strip takes its points from OnStrip, which bends them over the pie with
 * OnPie.
 */
using Velmora.Game.Merge;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>What was harvested is as large as the land: a pie, an ear of corn, a bunch of grapes. In the end everything lies in the barn.</summary>
static class HarvestTime
{
    /// <summary>
    /// Static fields are set from top to bottom, so Bark and Plum are still unset while this list
    /// is built. The entries name the drawing methods without calling them here.
    /// </summary>
    public static readonly Background[] All =
    [
        new(PieHill, BeeOverSunflowers),
        new(CornValley, ChickOnPopcorn) { SmallTop = 210 },
        new(GrapeLamp, FoxInBasket) { SmallTop = 212 },
        new(MoonBarn, BatAndLanterns) { SmallTop = 200 },
        new(SunApple, ChipmunkOnBough) { SmallTop = 700 },
    ];

    static readonly SKColor Bark = Hex("8C5C4C"), Plum = Sunlight.Plum;

    /// <summary>An orchard under a lattice of wheat fields, fresh from the oven.</summary>
    static void PieHill(SKCanvas canvas)
    {
        canvas.Backcloth(SceneFrame.Top, 640, Colors("1478B8 40ACD0 88D8D0 B8E4B8"));
        canvas.Hill(new(470, 50, 1.2f), Hex("8CC8C0"), Hex("A8D8A0"), edge: 4);
        canvas.Hill(new(560, 20, 3), Hex("B8D870"), Hex("4C9C58"));
        CheckedMeadows(canvas, 590, Hex("E8F4A0"));
        canvas.Barn(910, 590, 130);
        foreach (var (x, y, size) in ((int, int, int)[])[(40, 640, 130), (130, 600, 90), (800, 590, 80), (1030, 630, 130)]) canvas.FruitTree(x, y, size, AppleHarvestArt.Leaves[2], AppleHarvestArt.Sorts[0]);
        // The pie is drawn in its own coordinates and moved down by 100, so a y of 800 in Pie is
        // 900 in the scene.
        using (canvas.At(0, 100)) Pie(canvas);
        canvas.Falloff(new(500, 600), 1700, "FFFFFF FFFFFF E8E8D8 90A8B0");
    }

    /// <summary>It is proud of itself, and says so below the tiles.</summary>
    static void Pie(SKCanvas canvas)
    {
        canvas.Oval(560, 1240, 470, 70, Hex("1C4C48", 190), blur: 26);
        canvas.Across("M70 860Q140 1160 250 1230Q540 1300 830 1230Q940 1160 1010 860Z", "3C80B8 5CB0DC A4ECF0 5CB0DC 3C78B0 2C5090");
        // Ribs of the dish. Their upper ends lie on an ellipse of 470 by 270 around (540, 850),
        // their lower ends on a flatter one around (540, 1222). Turn 0 gives a rib from (540,
        // 1120) to (540, 1258), and the outer ones lean inwards.
        for (var turn = -80; turn <= 80; turn += 8)
        {
            var (sin, cos) = MathF.SinCos(turn * MathF.PI / 180);
            canvas.Straight(540 + 470 * sin, 850 + 270 * cos, 540 + 296 * sin, 1222 + 36 * cos, 11, Hex("F0FFFF", 90));
        }
        // On the unit circle the bulge of OnPie is zero, so these 60 points form a plain ellipse
        // of 470 by 296 around (540, 800).
        using (var filling = Polygon([.. Enumerable.Range(0, 60).Select(i => OnPie(MathF.Cos(i * MathF.Tau / 60), MathF.Sin(i * MathF.Tau / 60)))]))
        {
            canvas.Shape(filling, Colors("D03844 A02444"));
            canvas.Woodland(filling, 44, 62, Colors("B82848 D83848 F0503E"));
        }
        // The lattice is woven in two passes. The falling strips go first and the rising ones over
        // them; then, clipped to the rising strip, the falling ones with an even i + other are
        // painted again and so come out on top. For i = 1 these are -1 and 1, while -2, 0 and 2
        // stay below. The clip also holds the shadow of the repeated strip on the strip it
        // crosses.
        for (var i = -2; i <= 2; i++) WheatStrip(canvas, i, isFalling: true);
        for (var i = -2; i <= 2; i++)
        {
            WheatStrip(canvas, i, isFalling: false);
            using var strip = Strip(i, isFalling: false);
            using var crossing = canvas.Inside(strip);
            for (var other = -2; other <= 2; other++)
                if ((i + other) % 2 == 0) WheatStrip(canvas, other, isFalling: true);
        }
        // The crust is laid from the back edge round both sides to the front, so nearer crimps
        // cover farther ones. It comes after the lattice because the ends of the strips reach a
        // little over the pie's edge and have to be hidden.
        for (var i = 0; i <= 44; i++)
        {
            foreach (var side in (int[])[-1, 1])
            {
                var turn = -90 + side * i * 180f / 44;
                var spot = OnCircle(0, 0, 1, turn);
                // The tilt is zero at the back, the front and both sides, and largest, 25, halfway
                // between them.
                using var crimp = canvas.At(540 + spot.X * 480, 800 + spot.Y * 306, spot.X * spot.Y * 50);
                canvas.Scale(1, 0.78f);
                canvas.Ball(0, 0, 44 + 10 * spot.Y, Hex("FCD890"), Hex("B86438"));
            }
        }
        foreach (var side in (int[])[-1, 1]) BoughArt.FruitLeaf(canvas, 540 + side * 66, 1108, 136, side * 100, Hex("E09848")); // of dough
        canvas.Ball(540, 1112, 24, Hex("FCD890"), Hex("B86438"));
        foreach (var (x, foot, reach) in ((int, int, int)[])[(360, 720, 60), (700, 690, -70), (540, 620, 50)]) PieSteam(canvas, x, foot, reach);
        canvas.SmilingFace(540, 1196, 1, Hex("1C4478"));
    }

    /// <summary>A pie needs honey.</summary>
    static void BeeOverSunflowers(SKCanvas canvas)
    {
        canvas.Billow(180, 70, 430, White, Hex("94C8E8"));
        canvas.Billow(620, -90, 330, White, Hex("94C8E8"));
        canvas.AppleBough("M1160 -190Q980 -110 800 -60", 84);
        canvas.AppleBough("M1170 -20Q1070 60 980 190", 80);
        canvas.Fence(-20, 1110, new(1552, 12, 2), 150);
        foreach (var (x, foot, height) in ((int, int, int)[])[(50, 1700, 420), (170, 1760, 330), (1020, 1720, 440), (900, 1790, 300)]) canvas.Sunflower(x, foot, height);
        using (canvas.At(640, 1546, scale: 1.24f)) canvas.HungryMouse();
        using var bee = canvas.At(176, 128, 8);
        // Mirrors the bee about the place set just before, so the two lines can't change places.
        // The flip lasts until the method ends, and anything drawn after the bee would be mirrored
        // too.
        canvas.Scale(-1, 1);
        canvas.BusyBee();
    }

    /// <summary>A valley like an ear of corn: its fields are the husk, and its trees the kernels. It sleeps, well tucked in.</summary>
    static void CornValley(SKCanvas canvas)
    {
        canvas.Backcloth(SceneFrame.Top, 560, Colors("1C5CD0 4494E8 8CCCF8 D4F0F0"));
        canvas.Rays(170, -180, 1300, 20, White.WithAlpha(80));
        canvas.Hill(new(420, 50, 1.2f), Hex("7CB4D8"), Hex("94D0B0"), edge: 4);
        canvas.Hill(new(500, 30, 3), Hex("84C870"), Hex("2C7C58"));
        // The lane widens towards the viewer: the width function gives 70 at y = 1480 and 260 at y
        // = 2240.
        using (var lane = LaneArt.Edges("M540 1480C560 1600 440 1700 500 1820S620 2000 540 2240", 0.5f, y => (y - 1200) / 4).Strip())
        {
            canvas.ShapeLine(lane, 30, Hex("A8DC70", 170), blur: 12);
            canvas.Shape(lane, Colors("FFE8A8 F8C888 E0A468"));
        }
        canvas.Barn(170, 560, 130);
        foreach (var (x, y, size) in ((int, int, int)[])[(60, 560, 110), (270, 550, 80), (820, 540, 90), (900, 550, 120), (1020, 560, 100)]) canvas.Tree(x, y, size, AppleHarvestArt.Leaves[1]);
        // These two leaves lie behind the cob. The two that tuck it in are painted after the
        // kernels and the face, and must stay there to cover its lower end.
        Husk(canvas, "M540 1480C240 1420 20 1120-60 560C140 700 330 900 380 1180Z", new(540, 1500));
        Husk(canvas, "M540 1480C840 1420 1060 1120 1140 560C940 700 750 900 700 1180Z", new(540, 1500));
        for (var i = -9; i <= 9; i++) // its silk
        {
            // The threads start at y = 440, below the top of the cob, which is painted later and
            // hides their roots. The tips fan out from x = 306 to 774 and hang lower at the sides:
            // 230 in the middle, 392 at i = 9.
            using var thread = Svg($"M{540 + i * 6} 440C{540 + i * 8} 330 {540 + i * 16} 330 {540 + i * 26} {230 + i * i * 2}");
            canvas.ShapeLine(thread, 9, Hex(i % 2 == 0 ? "FFE0A0" : "E8A05C"));
        }
        using (var cob = Svg("M540 380C730 420 800 700 770 980C750 1200 650 1340 540 1350C430 1340 330 1200 310 980C280 700 350 420 540 380Z")) canvas.Shape(cob, Colors("F0A838 D87C30"));
        for (var row = 0; row < 23; row++)
        {
            // Half the width of the cob at this height, from an ellipse around y = 860 that is 500
            // high each way. Row 11 gets the full 232, the first and last rows about 110. The rows
            // stay within 440 of the middle; Max keeps the root real if more are added.
            float y = 420 + row * 40, half = 232 * MathF.Sqrt(MathF.Max(0, 1 - MathF.Pow((y - 860) / 500, 2)));
            // The kernels are spread by angle around the cob and not by distance, so they crowd
            // together at the sides. Odd rows are turned by 7 degrees, which sets them between
            // their neighbours and gives them 10 kernels where even rows have 11.
            for (var turn = -75 + row % 2 * 7; turn <= 75; turn += 15)
            {
                var (sin, cos) = MathF.SinCos(turn * MathF.PI / 180);
                // The cosine makes the cob look round: a kernel in the middle has a radius of 29
                // and lies 14 lower, one at 75 degrees has about 18 and lies 4 lower. The share of
                // the darker colour grows from left to right, from almost 0 to about 0.66.
                canvas.Ball(540 + sin * half, y + 14 * cos, 29 * (0.5f + 0.5f * cos), Hex("FFF08C").Mix(Hex("F8B848"), (sin + 1) / 3), Hex("E89030").Mix(Hex("A8502C"), (sin + 1) / 3));
            }
        }
        canvas.SmilingFace(540, 1176, 1.1f, Hex("8C4820"), isAsleep: true);
        Husk(canvas, "M540 1560C260 1500 150 1300 200 960C270 1180 420 1300 570 1370Z", new(540, 1600));
        Husk(canvas, "M540 1560C820 1500 930 1300 880 960C810 1180 660 1300 510 1370Z", new(540, 1600));
        canvas.Falloff(new(380, 500), 1800, "FFFFFF FFFFF4 E8F4E0 A4C8B8");
    }

    /// <summary>A kernel has popped, and somebody has got on.</summary>
    static void ChickOnPopcorn(SKCanvas canvas)
    {
        canvas.Billow(160, 40, 460, White, Hex("94B8F0"));
        canvas.Billow(900, 130, 420, White, Hex("94B8F0"));
        canvas.Billow(620, -110, 300, White, Hex("94B8F0"));
        // Sorted by foot, so the nearer stalks are painted over the farther ones. Keep that order
        // when adding one.
        foreach (var (x, foot, height) in ((int, int, int)[])
            [(110, 1830, 480), (960, 1840, 500), (20, 1900, 640), (1100, 1920, 660), (190, 2010, 480), (880, 2020, 500), (60, 2180, 640), (1010, 2190, 640)])
            canvas.MaizeStalk(x, foot, height, Hex("5CB04C"));
        Popcorn(canvas, 180, 170, 1.1f);
        using (canvas.At(180, 138)) canvas.FluffyChick();
    }

    /// <summary>It was a hot day for a maize field. 200 wide around (x, y).</summary>
    static void Popcorn(SKCanvas canvas, float x, float y, float size)
    {
        using var place = canvas.At(x, y, scale: size);
        foreach (var (side, down, radius) in ((int, int, int)[])[(-62, 4, 34), (64, 0, 36), (-34, 24, 34), (36, 26, 32), (-28, -14, 38), (30, -16, 38), (0, 8, 36)])
            canvas.Ball(side, down, radius, Hex("FFFEF0"), Hex("F0C070"));
        foreach (var (side, down) in ((int, int)[])[(-46, 12), (50, 12), (2, 34)]) canvas.Oval(side, down, 11, 7, Hex("E8983C", 170), blur: 3);
    }

    /// <summary>The sun goes down behind the last bunch of the year, and lights every grape of it.</summary>
    static void GrapeLamp(SKCanvas canvas)
    {
        const float horizon = 1130;
        // The disc reaches down to 1290, below the horizon at 1130, and the hills painted after it
        // make the sun set. Bunch needs the same point to colour the grapes.
        SKPoint sun = new(540, 940);
        canvas.Backcloth(SceneFrame.Top, horizon, Colors("442C90 8444A8 E0609C FF9478 FFC478"));
        canvas.Rays(sun.X, sun.Y, 1400, 22, Hex("FFE8B0", 60));
        canvas.Glow(sun.X, sun.Y, 640, Hex("FFA050"), Hex("FF9858", 150), Hex("FF9070", 0));
        canvas.Disc(sun.X, sun.Y, 350, Hex("FFF0A0"), Hex("FFC858"));
        canvas.Hill(new(1080, 50, 1.2f), Hex("B868A8"), Hex("F08C88"), edge: 4);
        canvas.Hill(new(horizon, 20, 3), Hex("D89878"), Hex("7C4880"));
        using (var lane = Polygon(new(530, horizon - 20), new(550, horizon - 20), new(1080, SceneFrame.Bottom), new(0, SceneFrame.Bottom)))
        {
            canvas.ShapeLine(lane, 60, Hex("F8B080", 130), blur: 26);
            canvas.Shape(lane, Colors("FFE0A0 FFB884 E09088 A06890"));
        }
        VineRows(canvas, new(540, 1090));
        Bunch(canvas, sun);
        canvas.Falloff(new(540, 800), 1700, "FFFFFF FFFFFF E8D8F0 9C88C0");
    }

    /// <summary>They run together in one point, and leave a way to it.</summary>
    static void VineRows(SKCanvas canvas, SKPoint vanishing)
    {
        // The distance grows by a factor from row to row, 50, 62, 77 and so on, which looks like
        // even spacing seen in perspective. It runs from far to near, so the nearer stocks cover
        // the farther ones.
        for (var near = 50f; near < 720; near *= 1.24f)
            foreach (var row in (float[])[-5, -3.7f, -2.4f, -1.05f, 1.05f, 2.4f, 3.7f, 5])
            {
                // The sideways step is a multiple of the distance, so a row runs straight to the
                // vanishing point. No row lies between -1.05 and 1.05, which keeps the lane free.
                var x = vanishing.X + row * near;
                // Stocks too far outside the 1080 wide scene are skipped: at near = 200, row 5
                // would stand at x = 1540. The margin of 200 keeps those whose leaves may still
                // reach in. The haze colour fades out from 0.4 at near = 50 to nothing at 250.
                if (x is > -200 and < 1280) canvas.VineStock(x, vanishing.Y + near, near * 0.6f, Hex("9CB84C").Mix(Hex("F0A070"), MathF.Max(0, 0.5f - near / 500)), grapes: null);
            }
    }

    /// <summary>Those before the sun are as clear as glass.</summary>
    static void Bunch(SKCanvas canvas, SKPoint sun)
    {
        const float pitch = 118, radius = 78;
        using (var stalk = Svg("M600-300Q500 80 540 470")) canvas.Rod(stalk, 34, Bark);
        canvas.VineLeaf(500, 450, 370, -70, Hex("B0D04C"));
        canvas.VineLeaf(580, 450, 370, 66, Hex("6CB850"));
        // Index gives the number of the row first, then its count of grapes. With a pitch of 118
        // and a radius of 78 neighbours overlap, and lower rows lie over upper ones.
        foreach (var (row, count) in ((int[])[5, 6, 7, 6, 5, 4, 3, 2, 1]).Index())
            for (var i = 0; i < count; i++)
            {
                // A row is centred on 540, whether its count is odd or even: 5 grapes run from x =
                // 304 to 776, and 4 from 363 to 717. Odd ones hang 14 lower, which breaks the
                // straight line.
                float x = 540 + (i - (count - 1) / 2f) * pitch, y = 476 + row * 96 + i % 2 * 14;
                // 0 at the centre of the sun and 1 from 480 away, where the grape is fully violet.
                // The second grape of row 5, at (481, 970), gets about 0.14 and glows red.
                var shade = MathF.Min(1, SKPoint.Distance(new(x, y), sun) / 480);
                Grape(canvas, x, y, radius, Hex("FF6C7C").Mix(Hex("7028B4"), shade));
            }
    }

    /// <summary>
    /// The measures are shares of the radius, so the large grapes of Bunch and the small ones on
    /// the ground look alike. The order counts: a soft shadow sets the grape off from those behind
    /// it, and the glow low on the ball looks like light passing through.
    /// </summary>
    static void Grape(SKCanvas canvas, float x, float y, float radius, SKColor color)
    {
        canvas.Oval(x, y + radius * 0.1f, radius * 1.04f, radius * 1.04f, Hex("3C1468", 150), blur: radius * 0.08f);
        canvas.Ball(x, y, radius, color.Lighter(0.3f), color.Mix(Plum, 0.4f));
        canvas.Glow(x + radius * 0.16f, y + radius * 0.36f, radius * 0.6f, Hex("FFC0B0", 190), Hex("FF9CB0", 80), Hex("FF9CB0", 0));
        canvas.Oval(x - radius * 0.34f, y - radius * 0.46f, radius * 0.26f, radius * 0.15f, White.WithAlpha(210), blur: radius * 0.04f);
    }

    /// <summary>He has said that they are sour, and has come back with a rope and a basket.</summary>
    static void FoxInBasket(SKCanvas canvas)
    {
        canvas.Bough("M-60 -100Q260 -60 560 -190", 90, Bark, Colors("8CB44C A8C050 D8B048"), VineLeafAt);
        canvas.Bough("M1140 -90Q860 -50 640 -200", 90, Bark, Colors("8CB44C A8C050 D8B048"), VineLeafAt);
        foreach (var (x, y, height) in ((int, int, int)[])[(40, -50, 230), (330, -100, 190), (870, -60, 180), (1010, -30, 260)]) canvas.GrapeBunch(x, y, height, VineyardArt.RipeGrape);
        // The ropes start at y = 128, behind the rim of the basket, which covers about 125 to 139.
        // Ropes, then fox, then basket: this order puts him inside it.
        foreach (var side in (int[])[-1, 1]) canvas.Rod(190 + side * 80, 128, 190 + side * 8, SceneFrame.Top, 7, Hex("FFDCA8"));
        using (canvas.At(190, 188, scale: 0.74f)) canvas.SittingFox();
        canvas.Basket(190, 202, 176);
        foreach (var (x, foot, height) in ((int, int, int)[])[(60, 1790, 300), (1020, 1800, 310), (0, 2080, 400), (1080, 2100, 410)]) canvas.VineStock(x, foot, height, Hex("9CB84C"), VineyardArt.RipeGrape);
        foreach (var (x, y, radius) in ((int, int, int)[])[(440, 1500, 24), (640, 1590, 28), (520, 1740, 32), (700, 1900, 38), (380, 1960, 40), (570, 2080, 44)]) Grape(canvas, x, y, radius, Hex("B848A8"));
        canvas.JuiceBarrel(370, 1372, 110);
        using (canvas.At(714, 1366, scale: 1.2f)) canvas.HungryMouse();

        // Passes VineLeaf on in the form in which Bough takes its leaf painter.
        static void VineLeafAt(SKCanvas canvas, float x, float y, float size, float turn, SKColor color) => canvas.VineLeaf(x, y, size, turn, color);
    }

    /// <summary>Everything is in, and the largest moon of the year rises behind the barn.</summary>
    static void MoonBarn(SKCanvas canvas)
    {
        canvas.Backcloth(SceneFrame.Top, 940, Colors("1C2468 3C48A0 7C64B8 E8908C"));
        canvas.Glow(540, 560, 640, Hex("FFC070", 190), Hex("F88C70", 80), Hex("F88C70", 0));
        canvas.Disc(540, 560, 310, Hex("FFC868"), Hex("F08440"));
        // Bars of cloud, painted after the moon so that they cross it.
        foreach (var (x, y, half) in ((int, int, int)[])
            [(300, 430, 230), (800, 380, 200), (620, 330, 130), (180, 640, 220), (930, 600, 230)])
            canvas.Oval(x, y, half, 15, Hex("A86CA8", 150), blur: 8);
        canvas.Hill(new(860, 30, 1.2f), Hex("D88848"), Hex("5C3468"));
        for (var i = -16; i <= 16; i++)
        {
            // The furrows are 50 apart and 16 wide at y = 840, and 260 apart and 90 wide at the
            // bottom, so they spread towards the viewer. Their first colour has an alpha of 0,
            // which lets them fade in without a hard edge at the hill.
            using var furrow = Polygon(new(540 + i * 50, 840), new(540 + i * 50 + 16, 840), new(540 + i * 260 + 90, SceneFrame.Bottom), new(540 + i * 260, SceneFrame.Bottom));
            canvas.Shape(furrow, Hex("FFC878", 0), Hex("F0A060", 70), Hex("B87070", 70));
        }
        foreach (var (x, y, size) in ((int, int, int)[])[(120, 960, 100), (930, 930, 80), (1010, 1040, 130), (60, 1230, 150)]) Bale(canvas, x, y, size);
        canvas.Barn(540, 1300, 620);
        // The light starts 50 above the barn's foot, within the gateway, and has to come after the
        // barn to fall on the ground before it.
        canvas.LightFan(new(540, 1250), 800, Hex("C07028"), (30, 0), (60, 120), (90, 170), (120, 120), (150, 0));
    }

    /// <summary>Now those who work at night may celebrate.</summary>
    static void BatAndLanterns(SKCanvas canvas)
    {
        canvas.Stars(new(0, SceneFrame.Top, 1080, 200), 50);
        canvas.LeafGarland(new(-40, -130), new(540, -250), 130, Colors("F08C34 E8384E FFC83A"));
        canvas.LeafGarland(new(540, -250), new(1120, -90), 250, Colors("F08C34 E8384E FFC83A"));
        foreach (var (x, y, size) in ((int, int, int)[])[(90, 1720, 330), (1000, 1760, 360), (20, 2170, 330)]) Bale(canvas, x, y, size);
        using (canvas.At(540, 1352, scale: 1.2f)) canvas.WoollySheep();
        canvas.PumpkinLantern(250, 1350, 170, isLit: true);
        canvas.PumpkinLantern(850, 1356, 190, isLit: true);
        using var bat = canvas.At(176, 128, -6);
        canvas.SingingBat();
    }

    /// <summary>On the last morning of the harvest, the sun itself hangs ripe on its branch.</summary>
    static void SunApple(SKCanvas canvas)
    {
        SKPoint sun = new(540, 1110);
        canvas.Backcloth(SceneFrame.Top, 1330, Colors("2C94B8 78C8C0 FCCC8C F88868"));
        canvas.Rays(sun.X, sun.Y, 1300, 18, Hex("FFF0C0", 80));
        canvas.Glow(sun.X, sun.Y, 520, Hex("FFD078", 230), Hex("FFA068", 100), Hex("FFA068", 0));
        canvas.Hill(new(1270, 40, 1.2f), Hex("F0C890"), Hex("D8C888"), edge: 4);
        using (var branch = Svg("M1160 480Q860 520 700 680T556 870")) canvas.Rod(branch, 26, Bark);
        BoughArt.FruitLeaf(canvas, 680, 880, 190, 118, Hex("5CA858"));
        BoughArt.FruitLeaf(canvas, 470, 830, 150, -70, Hex("84C060"));
        canvas.CiderApple(sun.X, sun.Y, 210, 0, Hex("F8584A"));
        canvas.SmilingFace(sun.X, 1190, 1.15f, Hex("8C1C3C"));
        // The near hill comes after the sun, its rays and its glow, which reaches down to 1630,
        // and so hides what would shine through the ground.
        canvas.Hill(new(1340, 30, 3.6f), Hex("ECE47C"), Hex("4CA864"));
        using (var lane = LaneArt.Edges("M560 1340C620 1410 440 1450 480 1540S680 1700 620 1860S420 2000 500 2240", 0.5f, y => (y - 1290) / 5).Strip())
            canvas.Shape(lane, Colors("FFD890 F8C080 E8A874 C88C74"));
        using var warm = new SKPaint { ColorFilter = SKColorFilter.CreateLighting(White, Hex("201808")) }; // their shade is in the haze
        // The trees and their shadows are gathered in a layer, and the filter works on it as a
        // whole at Restore: it adds 32 to red, 24 to green and 8 to blue, which lifts the dark
        // tones most visibly. The land painted before stays as it is.
        canvas.SaveLayer(warm);
        foreach (var (x, foot, size) in ((int, int, int)[])[(270, 1346, 150), (800, 1346, 140), (120, 1362, 230), (960, 1364, 240), (250, 1546, 170), (1030, 1640, 300), (30, 1660, 330)])
        {
            canvas.LongShadow(sun, x, foot, size * 0.2f, size * 0.8f, Hex("4C6C70"));
            // The haze takes 0.39 of the colour at a foot of 1346 and 0.08 at 1660. x also picks
            // the sort of apple among the four; it must not be negative, since the remainder would
            // be negative too and no valid index.
            canvas.FruitTree(x, foot, size, Hex("A8E060").Mix(Hex("FFD088"), 0.4f - (foot - 1340) / 1000f), AppleHarvestArt.Sorts[x % 4]);
        }
        canvas.Restore();
        canvas.Falloff(new(540, 900), 1700, "FFFFFF FFFFFF FFF0E0 B8B8D0");
    }

    /// <summary>Breakfast hangs right before the door.</summary>
    static void ChipmunkOnBough(SKCanvas canvas)
    {
        canvas.AppleBough("M-60 -170Q120 -80 330 -130", 90);
        canvas.AppleBough("M-70 210Q140 150 320 190", 54);
        using (canvas.At(160, 178)) canvas.Chipmunk();
        canvas.AppleBough("M1150 -90Q980 -40 820 -80", 90);
        using (canvas.At(800, 1546, scale: 0.56f)) canvas.OrchardCart(0, 0, Hex("3CA0A0"), isWorn: false);
    }

    /// <summary>Meadows like a cloth on a table: two stripes darken each other where they cross.</summary>
    static void CheckedMeadows(SKCanvas canvas, float horizon, SKColor light)
    {
        using var stripe = new SKPaint { Color = light.WithAlpha(70), IsAntialias = true };
        // A stripe and the gap below it are equally deep, and both grow by 1.32 each time: from a
        // horizon of 590 the first covers 590 to 606, the second 622 to 643. y has to move on
        // before depth grows, or the gap would no longer match its stripe.
        for (var (y, depth) = (horizon, 16f); y < SceneFrame.Bottom; y += depth * 2, depth *= 1.32f) canvas.DrawRect(0, y, 1080, depth, stripe);
        for (var i = -14; i <= 14; i++)
        {
            // Half of each step is striped and half left free, 84 wide at the horizon and 420 at
            // the bottom. Where a furrow crosses a stripe the paint lies twice, and its cover
            // rises from 27 to 47 percent.
            using var furrow = Polygon(new(540 + i * 84, horizon), new(540 + (i + 0.5f) * 84, horizon), new(540 + (i + 0.5f) * 420, SceneFrame.Bottom), new(540 + i * 420, SceneFrame.Bottom));
            canvas.DrawPath(furrow, stripe);
        }
    }

    /// <summary>
    /// A double bend that rises 460 above its foot and ends 0.4 of the reach to the other side; the
    /// sign of reach picks the side it bends to first. The path needs no separator before a minus:
    /// 60 gives "c60-70 -60-140 0-220". A wide faint stroke lies under a narrow, denser one.
    /// </summary>
    static void PieSteam(SKCanvas canvas, float x, float foot, float reach)
    {
        using var way = Svg($"M{x} {foot}c{reach}-70 {-reach}-140 0-220s{reach}-150 {-reach * 0.4f}-240");
        foreach (var (width, alpha) in ((int, byte)[])[(56, 60), (26, 110)]) canvas.ShapeLine(way, width, White.WithAlpha(alpha), blur: width * 0.35f);
    }

    /// <summary>The pie's surface bulges; (0, 0) is its middle, and its edge is 1 away.</summary>
    static SKPoint OnPie(float x, float y) => new(540 + 470 * x, 800 + 296 * y - 70 * (1 - x * x - y * y));

    /// <summary>
    /// Turns a point on a strip by 45 degrees into the pie's unit circle, and OnPie then lifts it
    /// onto the bulge. With along = 1 and across = 0 a falling strip ends at the lower right, about
    /// (872, 1009), and a rising one at the upper right, about (872, 591).
    /// </summary>
    static SKPoint OnStrip(float along, float across, bool isFalling)
    {
        const float diagonal = 0.7071f;
        return isFalling ? OnPie((along - across) * diagonal, (along + across) * diagonal) : OnPie((along + across) * diagonal, (across - along) * diagonal);
    }

    /// <summary>
    /// Outlines a band along a chord of the pie; from and to are its edges, measured from its
    /// middle line. The reach is half the chord: 1 for number 0 and about 0.67 for number 2. The
    /// number has to stay within -2 to 2, for at 3 the middle is 1.11 and the root has no real
    /// value.
    /// </summary>
    static SKPath Strip(int number, bool isFalling, float from = -0.11f, float to = 0.11f)
    {
        float middle = number * 0.37f, reach = MathF.Sqrt(1 - middle * middle);
        var steps = Enumerable.Range(-10, 21).Select(i => i * reach / 10);
        // One edge is followed forwards and the other backwards, so the polygon runs round the
        // band once and doesn't cross itself. The 21 points to an edge let it follow the bulge.
        return Polygon([.. steps.Select(along => OnStrip(along, middle + from, isFalling)), .. steps.Reverse().Select(along => OnStrip(along, middle + to, isFalling))]);
    }

    static void WheatStrip(SKCanvas canvas, int number, bool isFalling)
    {
        using var strip = Strip(number, isFalling);
        canvas.ShapeLine(strip, 20, Hex("6C1C3C", 150), blur: 8);
        canvas.Shape(strip, Hex("F8CC70"), Hex("F0A848"), Hex("D07C3C"));
        // Six thin furrows, from -0.09 to 0.09. The last ends at 0.098, still inside the strip's
        // edge at 0.11.
        for (var row = -0.09f; row < 0.1f; row += 0.036f)
        {
            using var furrow = Strip(number, isFalling, row, row + 0.008f);
            canvas.Shape(furrow, Hex("B06830", 150));
        }
    }

    /// <summary>A leaf whose furrows run together at its root, with a hedge around it.</summary>
    static void Husk(SKCanvas canvas, string outline, SKPoint root)
    {
        using var leaf = Svg(outline);
        canvas.ShapeLine(leaf, 34, Hex("14504C", 170), blur: 14);
        canvas.Shape(leaf, Colors("A4D868 5CB054 2C7C50"));
        // The wedges are 2.2 degrees wide in steps of 5 and reach 1300 from the root, far past the
        // leaf, so the clip gives them their ends. It closes before the hedge is planted, whose
        // balls stand half outside the outline.
        using (canvas.Inside(leaf))
            for (var turn = -170f; turn < -10; turn += 5)
            {
                using var furrow = Polygon(root, OnCircle(root.X, root.Y, 1300, turn), OnCircle(root.X, root.Y, 1300, turn + 2.2f));
                canvas.Shape(furrow, Hex("E8F89C", 120), Hex("A8E07C", 60));
            }
        using var hedge = new SKPathMeasure(leaf);
        // A ball stands at each 17 along the outline, with radii that repeat as 12, 14, 16, 13,
        // 15. Even the smallest is 24 wide, so the hedge has no gaps.
        for (var (along, i) = (0f, 0); along < hedge.Length; along += 17, i++)
        {
            hedge.GetPosition(along, out var spot);
            canvas.Ball(spot.X, spot.Y, 12 + i * 7 % 5, Hex("DCF48C"), Hex("3C9450"));
        }
    }

    /// <summary>Straw, rolled up. (x, y) is the middle of its foot.</summary>
    static void Bale(SKCanvas canvas, float x, float y, float size)
    {
        using var place = canvas.At(x, y, scale: size / 100);
        canvas.Oval(8, 0, 74, 10, Hex("2C1848", 170), blur: 6);
        // The box has square corners, and the clip rounds them by 48. It also cuts off the stalks
        // that stick out.
        using (canvas.Inside(new SKRect(-66, -100, 72, 0), 48))
        {
            canvas.Box(new(-66, -100, 72, 0), 0, Hex("FFD890"), Hex("D88C4C"), Hex("84446C"));
            // Seeded with its place, a bale keeps its straw each time it is painted, and bales at
            // different x get different straw.
            var chance = new Random((int)x);
            for (var i = 0; i < 260; i++)
            {
                var stalk = new SKPoint(chance.Next(-10, 76), -chance.Next(100));
                canvas.Straight(stalk.X - 10, stalk.Y, stalk.X, stalk.Y + chance.Between(-2, 2), 0.8f, i % 2 == 0 ? Hex("8C4858", 90) : Hex("FFF0B8", 110));
            }
        }
        canvas.Oval(-30, -50, 36, 50, Hex("F4B868"));
        // The rings go from the largest, 35 by 48, inwards and stay within the face of 36 by 50.
        // Shifting them by 0 to 2 makes the roll look uneven.
        for (var ring = 10; ring > 0; ring--) canvas.OvalLine(-30 + ring % 3, -50, ring * 3.5f, ring * 4.8f, 1.4f, Hex(ring % 2 == 0 ? "FFE8A8" : "B86848", 200));
    }
}

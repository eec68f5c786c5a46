/*
 * Paints five dusk scenes and lists them in All, each as a pair of methods: a distant view and the
 * things close to the viewer. The views build up from the sky forwards and end with a Falloff over
 * the whole picture, so a new object belongs at its depth in that order. Larger motifs have
 * helpers of their own, such as Wings, Bee, Sunset and Snail, which draw in local coordinates or
 * at a place they are given. Positions are fixed numbers on a picture 1080 wide, and many of them
 * depend on one another.
 */
using Velmora.Game.Merge;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>The lavender land when its day is over: the longer the evening, the more it dreams itself into other things.</summary>
static class LavenderDusk
{
    /// <summary>
    /// Static fields are set in the order they stand, so Violet and Rosy are still null while this
    /// list is built. The entries merely name the methods, which read those colours when they are
    /// run.
    /// </summary>
    public static readonly Background[] All =
    [
        new(ButterflyFields, ButterfliesOverLavender),
        new(HiveHill, LandingBoard),
        new(BottledSunset, ClimbersAndLavender),
        new(WisteriaFalls, LotusLights) { SmallTop = 240 },
        new(SnailHill, SnailAmongToadstools) { SmallTop = 440 },
    ];

    /// <summary>
    /// Shaded, half shaded and sunlit, in this order: LavenderSpike pairs the entries by index with
    /// its three groups of blossoms, so fewer than three would fail.
    /// </summary>
    static readonly SKColor[] Violet = Colors("6C44BC A078E4 E0BCFF"), Rosy = Colors("8C3CA8 D070CC FFBCE0");

    /// <summary>From the pass one sees that the fields are a butterfly, warming itself in the last sun.</summary>
    static void ButterflyFields(SKCanvas canvas)
    {
        SKPoint sun = new(540, 560);
        canvas.Backcloth(SceneFrame.Top, 720, Colors("4C3CB0 8C54C8 E078C0 FFA090 FFD088"));
        canvas.Rays(sun.X, sun.Y, 1300, 20, Hex("FFF0C0", 80));
        foreach (var (x, foot, width) in new[] { (130, 470, 460), (960, 400, -500), (330, 200, 260) }) canvas.Billow(x, foot, width, Hex("FFD8C0"), Hex("B868C0"));
        canvas.Glow(sun.X, sun.Y, 430, Hex("FFF0A8"), Hex("FFD080", 130), Hex("FFC080", 0));
        canvas.Disc(sun.X, sun.Y, 120, Colors("FFFDE0 FFDC74"));
        // The hills follow the sun because its disc reaches down to 560 + 120 = 680, where the
        // nearer hill lies and can cover its edge.
        canvas.Hill(new(610, 40, 2.4f), Hex("C87CC8"), Hex("9C6CC8"), edge: 5);
        canvas.Hill(new(680, 20, 0.7f), Hex("D8D488"), Hex("5C9C80"), edge: 6);
        // The first colour is fully transparent, so the meadow fades in below 720 without a hard
        // edge against the hills.
        canvas.Box(new(0, 720, 1080, SceneFrame.Bottom), 0, Hex("E0DC7C", 0), Hex("B4D47C", 220), Hex("6CB484"), Hex("4C8C98"));
        canvas.CropField("M-40 760Q260 730 540 760T1120 750V1700H-40Z", new(540, 470), Hex("E8DC84", 150), Hex("98C880", 120));
        foreach (var (x, y, half) in new[] { (180, 1420, 210), (900, 1440, 230), (540, 1500, 200) })
            canvas.Oval(x, y, half, half * 0.2f, Hex("FFD88C", 90), blur: 20);
        // Wings outlines the right-hand pair around (0, 0), and Twice supplies both sides. The
        // body is painted afterwards and hides the roots of the wings.
        using (canvas.At(540, 1010)) canvas.Twice(() => Wings(canvas));
        using (var body = Svg("M540 800C590 840 584 1060 540 1370C496 1060 490 840 540 800Z"))
        {
            canvas.ShapeLine(body, 14, Hex("3C4C80", 120), blur: 8);
            canvas.Shape(body, Colors("FFE9A8 F4B878 B87C90"));
        }
        canvas.Cottage(540, 890, 96, Hex("F07C6C"), isLivedIn: true);
        // The side mirrors each x around 540: the feelers end at 704 and 376.
        foreach (var side in new[] { -1, 1 })
            using (var feeler = Svg($"M{540 + side * 10} 810Q{540 + side * 30} 730 {540 + side * 130} 706Q{540 + side * 172} 704 {540 + side * 164} 726"))
                canvas.ShapeLine(feeler, 11, Hex("FFE0A8"));
        // Last, since it has to lie over everything painted before it.
        canvas.Falloff(new(540, 700), 1700, "FFFFFF FFF8F0 DCC4EC 8C84D0");
    }

    static void ButterfliesOverLavender(SKCanvas canvas)
    {
        foreach (var (x, y, turn, size) in new[] { (160, 150, 24, 1.3f), (950, 260, -28, 1.1f), (820, 80, -8, 0.7f), (90, -130, 40, 0.8f) })
            using (canvas.At(x, y, turn, size)) canvas.ButterflyWings();
        // The bank takes its random seed from its middle, 1600, so moving it up or down also
        // rearranges the stalks.
        canvas.LavenderBank(1600, 170, 190, Hex("8CB88C"), Hex("4C5C9C"), Violet);
    }

    /// <summary>The bees have built their town as high as a hill, and carry the last light home.</summary>
    static void HiveHill(SKCanvas canvas)
    {
        canvas.Backcloth(SceneFrame.Top, 1000, Colors("14508C 1C80A0 5CB8AC D8D890 FFC860"));
        canvas.Rays(540, 880, 1500, 22, Hex("FFF0B0", 60));
        canvas.Glow(540, 900, 700, Hex("FFE9A0", 220), Hex("FFD880", 100), Hex("FFD880", 0));
        canvas.Hill(new(850, 40, 1.1f), Hex("B090D8"), Hex("7468BC"), edge: 5);
        canvas.StrawDome(150, 1110, 130, 250, 6, Hex("E09A48"));
        canvas.StrawDome(940, 1130, 150, 290, 6, Hex("E09A48"));
        canvas.StrawDome(540, 1230, 400, 800, 9, Hex("F8B440"));
        // The doors are set by hand on the three domes, the last two on the small ones at the
        // sides; whoever moves a dome must move its doors.
        foreach (var (x, y, size) in new[]
        {
            (540, 1170, 1.7f), (380, 1010, 0.8f), (690, 1040, 0.86f), (530, 880, 0.8f), (640, 760, 0.66f), (430, 720, 0.62f), (545, 600, 0.54f),
            (150, 1060, 0.6f), (940, 1070, 0.66f),
        })
            HiveDoor(canvas, x, y, size);
        canvas.Hill(new(1200, 20, 3.3f), Hex("7858C8"), Hex("403890"), edge: 7);
        // The way broadens as it comes nearer: the width function gives 64 at the start, y 1226,
        // and about 149 at 1760. It starts above the big door's lower end, 1170 + 50 * 1.7 = 1255,
        // so that door and way meet.
        using var way = LaneArt.Edges("M540 1226C530 1300 680 1340 640 1430C600 1520 460 1560 480 1760", 0.5f, y => 64 + (y - 1226) * 0.16f).Strip();
        canvas.ShapeLine(way, 20, Hex("3C3484", 130), blur: 8);
        canvas.Shape(way, Colors("FFEFA8 FFC46C D88C74"));
        // Bees left of the middle are mirrored and the others are not, so the two sides face
        // opposite ways.
        foreach (var (x, y, size) in new[] { (130, 640, 0.42f), (900, 560, 0.5f), (800, 380, 0.34f), (250, 420, 0.36f), (980, 880, 0.5f) })
            Bee(canvas, x, y, size, isBound: x < 540);
        canvas.Falloff(new(540, 900), 1500, "FFFFFF FFF8E8 BCB0E0 6C70BC");
    }

    /// <summary>We look out of a hive of our own, over its landing board.</summary>
    static void LandingBoard(SKCanvas canvas)
    {
        SKPoint middle = new(540, 740);
        // Twelve coils of straw, from the outermost at 1500 down to 818. They are 62 apart while
        // the widest stroke is 66, so neighbours overlap and leave no gap.
        for (var radius = 1500f; radius > 790; radius -= 62)
        {
            // Four strokes from broad and dark to narrow and light, shifted step by step towards
            // the middle, make a flat ring look round.
            foreach (var (inwards, width, color) in new[] { (-8, 66, "6C3444"), (0, 60, "C87C3C"), (9, 40, "F0AC48"), (18, 14, "FFDC88") })
                canvas.OvalLine(middle.X, middle.Y, radius - inwards, radius - inwards, width, Hex(color));
            // Dividing by the radius keeps the straws equally far apart on every coil: 900 /
            // radius degrees is an arc of about 15.7, whether the radius is 1500 or 818.
            for (var turn = 0f; turn < 360; turn += 900 / radius)
            {
                SKPoint from = OnCircle(middle.X, middle.Y, radius - 24, turn), to = OnCircle(middle.X, middle.Y, radius + 24, turn + 1.6f);
                // Straws that start well outside the picture's width are skipped.
                if (from.X is > -40 and < 1120) canvas.Straight(from.X, from.Y, to.X, to.Y, 3, turn % 2 < 1 ? Hex("FFE8A8", 120) : Hex("8C4840", 110));
            }
        }
        canvas.OvalLine(middle.X, middle.Y, 776, 776, 16, Hex("FFF0B8", 200));
        // Here the Falloff comes before the bees and the board, so they keep their full colours.
        canvas.Falloff(middle, 1500, "FFFFFF FFFFFF FFF0E0 B478A0");
        Bee(canvas, 180, 110, 0.9f, isBound: true);
        Bee(canvas, 930, 270, 0.8f, isBound: false);
        Bee(canvas, 800, 1240, 0.9f, isBound: false);
        using (var board = Svg("M-60 1800Q540 1850 1140 1800V2240H-60Z"))
        {
            canvas.ShapeLine(board, 30, Hex("4C2444", 130), blur: 12);
            canvas.Shape(board, Colors("F4B878 C87C58 8C4C5C"));
            using var planks = canvas.Inside(board);
            // The joints spread towards the viewer: the one at 560 runs from x 887 at the top to
            // 1100 at the bottom. They start above the board's curved edge and the outer ones
            // leave its sides, hence the clip.
            foreach (var x in (int[])[-900, -560, -260, 0, 260, 560, 900]) canvas.Straight(540 + x * 0.62f, 1800, 540 + x, 2240, 7, Hex("7C4050", 150));
        }
        foreach (var (x, y, size) in new[] { (160, 1914, 0.5f), (236, 1916, 0.38f) })
            using (canvas.At(x, y, scale: size)) canvas.HoneyCrock(isEmpty: false);
        // Nine stalks lie fanned in a bunch, turned from -64 to -24 degrees, their feet at three
        // heights in rotation.
        for (var i = 0; i < 9; i++) canvas.LavenderSpike(900 + i * 9, 1925 - i % 3 * 8, 180, -64 + i * 5, Hex("7CA880"), Violet);
    }

    /// <summary>Somebody has caught the sunset in a scent bottle.</summary>
    static void BottledSunset(SKCanvas canvas)
    {
        canvas.Backcloth(SceneFrame.Top, 1200, Colors("1C1C6C 28288C 3834A0 5040AC 7C4CB0"));
        canvas.Stars(new(0, SceneFrame.Top, 1080, 760), 80);
        canvas.Hill(new(930, 50, 1.9f), Hex("7850B0"), Hex("4C4098"), edge: 5);
        canvas.Hill(new(1080, 24, 4.4f), Hex("6448A8"), Hex("3C3090"), edge: 6);
        canvas.Glow(540, 960, 700, Hex("FFB478", 170), Hex("FF7C9C", 70), Hex("FF6CA0", 0));
        canvas.Oval(540, 1340, 430, 60, Hex("2C2070", 170), blur: 18);
        // One outline serves as glass, as clip for the sunset and as rim; the rim is drawn after
        // the clip has ended and covers the cut edge.
        using var bottle = Svg("M440 640C440 720 200 700 176 880V1220C176 1310 230 1340 320 1340H760C850 1340 904 1310 904 1220V880C880 700 640 720 640 640Z");
        canvas.Shape(bottle, Hex("FFF0F8", 150));
        using (canvas.Inside(bottle))
        using (canvas.At(0, 120)) Sunset(canvas);
        canvas.ShapeLine(bottle, 16, Hex("FFE4EC", 230));
        using (var shine = Svg("M222 900Q250 780 372 756M222 960V1200M858 1230V1010")) canvas.ShapeLine(shine, 22, White.WithAlpha(150), blur: 2);
        canvas.Box(new(424, 560, 656, 650), 20, Colors("FFF0B0 F4B85C B8705C"));
        canvas.Box(new(410, 618, 670, 656), 18, Colors("FFF4C8 F4B85C B8705C"));
        using (canvas.At(540, 470))
        {
            canvas.Glow(0, 0, 230, Hex("FFB0C8", 150));
            for (var i = 0; i < 8; i++) // cut like a jewel
            {
                // Each facet spans 45 degrees and starts where the last one ended, so eight close
                // the circle; the empty point below is the centre they share.
                SKPoint one = OnCircle(0, 0, 112, i * 45 + 22), other = OnCircle(0, 0, 112, i * 45 + 67);
                using var facet = Polygon(new(), one, other);
                // Facets 4 to 6 are mixed with white and the others with purple, by 0.12, 0.28 or
                // 0.44 in turn, so that neighbours differ.
                canvas.Shape(facet, Hex("FF8CB4").Mix(i is > 3 and < 7 ? White : Hex("8C3CA8"), 0.12f + i % 3 * 0.16f));
            }
            canvas.Ball(0, 0, 62, Hex("FFE4EC"), Hex("F070A8"));
        }
        canvas.Falloff(new(540, 960), 1500, "FFFFFF FFFFFF C8B8F0 8078D0");
    }

    static void ClimbersAndLavender(SKCanvas canvas)
    {
        foreach (var way in new[]
        {
            "M-40-150Q160-60 300-100T470-230", "M100-90Q190 30 300 70", "M10-110Q0 110 60 270", "M1120-190Q900-70 800-110T640-240",
            "M960-90Q900 40 800 60", "M1070-120Q1090 80 1020 250",
        })
            canvas.Climber(way, 46, Hex("5C9C9C"), Colors("FFB0D8 E0B8FF"));
        canvas.LavenderBank(1570, 180, 190, Hex("9C98C0"), Hex("3C3090"), Rosy);
        // The dimming lasts until its using ends and so touches the chipmunk but not the flowers.
        using (canvas.Dimmed(Hex("D8CCFF")))
        using (canvas.At(970, 1370, scale: 0.94f)) canvas.Chipmunk();
    }

    /// <summary>Nobody knows where the blossoms end and the water begins.</summary>
    static void WisteriaFalls(SKCanvas canvas)
    {
        canvas.Backcloth(SceneFrame.Top, 1240, Colors("28409C 4C70CC 8CA4E8 CCBCF0 FFD4E0"));
        canvas.Glow(540, 430, 520, Hex("FFF4F0", 200), Hex("FFD8EC", 90), Hex("FFD8EC", 0));
        canvas.Disc(540, 430, 150, Colors("FFF0DC F8B4C8"));
        canvas.Hill(new(640, 40, 1.4f), Hex("9CA0E0"), Hex("7C8CD4"), edge: 4);
        // Both cliffs reach down to 1250, while the pond, painted later, starts at 1230 and covers
        // their feet.
        foreach (var (outline, colors) in new[]
        {
            ("M-40 520Q150 500 270 600Q400 620 420 720Q470 900 400 1250H-40Z", "7C84CC 4858AC 2C4090"),
            ("M1120 480Q920 500 820 590Q690 610 660 720Q620 900 690 1250H1120Z", "7C84CC 4858AC 2C4090"),
        })
        {
            using var cliff = Svg(outline);
            canvas.Shape(cliff, Colors(colors));
            canvas.ShapeLine(cliff, 12, Hex("D8D0FF", 130), blur: 4);
        }
        using (var water = Svg("M410 700Q540 660 670 700Q650 960 740 1250H340Q430 960 410 700Z"))
        {
            canvas.Shape(water, Colors("E8E0FF A8C4F8 78B0EC 90C8F0"));
            using var clip = canvas.Inside(water);
            for (var i = 0; i < 30; i++)
            {
                var x = 350 + i * 13;
                // The threads are squeezed towards 540 at the top: x 350 at the foot starts at
                // 407. Invariant formatting keeps the decimal point, since path data reads a comma
                // as a separator between numbers.
                using var thread = Svg(FormattableString.Invariant($"M{540 + (x - 540) * 0.7f} 690Q{540 + (x - 540) * 0.74f} 960 {x} 1260"));
                canvas.ShapeLine(thread, 4 + i % 3 * 4, i % 2 == 0 ? White.WithAlpha(110) : Hex("5C80D8", 90));
            }
        }
        canvas.Box(new(0, 1230, 1080, 2200), 0, Colors("8CD0EC 4C98D4 3468B8 2C4898 283C88"));
        // Pale mist over the line where the fall meets the pond.
        foreach (var (x, half) in new[] { (400, 130), (540, 190), (690, 130) }) canvas.Oval(x, 1246, half, 34, Hex("F0F4FF", 200), blur: 16);
        foreach (var (x, y, size) in new[] { (60, 1250, 150), (190, 1262, 110), (290, 1256, 80), (800, 1258, 100), (900, 1266, 130), (1030, 1250, 170) })
            canvas.FoxWoodsStone(x, y, size, Hex("8C90D0"));
        foreach (var x in new[] { 110, 240, 850, 980 }) canvas.Leafage(Around(x, 1226, 110, 60), 14, Hex("5CA0A8"));
        foreach (var side in new[] { -1, 1 })
            foreach (var (aside, y, half) in new[] { (500, 540, 190), (340, 590, 160), (230, 640, 100) })
                canvas.Leafage(Around(540 + side * aside, y, half * 2, half * 0.9f), 26, Hex("6C94C0"));
        for (var i = 0; i < 30; i++)
        {
            // The integer division gives two clusters in a row the same distance from the edge,
            // one left and one right. The distance grows from 30 to 408, which leaves the middle,
            // 408 to 672, open for the fall.
            var aside = 30 + i / 2 * 27f;
            // The clusters start lower towards the middle, by 0.28 of their distance, and the sine
            // breaks up the line.
            var top = 550 + aside * 0.28f + 50 * MathF.Sin(i * 2.3f);
            canvas.Wisteria(i % 2 == 0 ? aside : 1080 - aside, top, 330 + 130 * MathF.Sin(i * 1.9f), i % 5 < 2 ? Hex("F4A8E0") : Hex("B894FF"));
        }
        // The opacity falls from 150 to 46 and must not drop below zero: a seventh ring would get
        // -6, which the cast turns into 250, nearly opaque.
        for (var i = 0; i < 5; i++) canvas.OvalLine(540, 1290, 240 + i * 110, 34 + i * 28, 5, Hex("E0F4FF", (byte)(150 - i * 26)));
        canvas.Falloff(new(540, 600), 1600, "FFFFFF FFFFFF C0B8EC 8080CC");
    }

    static void LotusLights(SKCanvas canvas)
    {
        canvas.RoseSwan(250, 1350, 250);
        for (var i = 0; i < 22; i++)
        {
            var aside = i / 2 * 40f;
            // The clusters shorten from about 520 at the sides to about 160 near the middle, give
            // or take 70, and so form an arch around the view.
            canvas.Wisteria(i % 2 == 0 ? aside : 1080 - aside, -230 + 30 * MathF.Sin(i * 2), 520 - i * 17 + 70 * MathF.Sin(i * 1.7f), i % 5 < 2 ? Hex("E8A0E4") : Hex("A884F4"));
        }
        foreach (var (x, y, width) in new[]
        {
            (60, 1580, 210), (200, 1650, 130), (1020, 1560, 230), (900, 1640, 140), (150, 1890, 240), (960, 1896, 250), (560, 1900, 170),
            (330, 2030, 260), (760, 2060, 250),
        })
            canvas.LotusLeaf(x, y, width, Hex("58A8A8"));
        // After the leaves, because the lights rest on them.
        foreach (var (x, y, size) in new[] { (190, 1904, 62), (940, 1904, 62), (1000, 1540, 80), (70, 1560, 76) }) canvas.LotusLight(x, y, size);
        // A fixed seed keeps the scattered petals in the same places at each painting.
        var chance = new Random(8);
        for (var i = 0; i < 70; i++)
        {
            float x = chance.Next(1080), y = chance.Next(1420, 2140);
            using var petal = canvas.At(x, y, chance.Next(-30, 30));
            // Petals lower in the picture count as nearer and are larger: half the width is about
            // 6 at y 1420 and about 15 at 2139.
            canvas.Oval(0, 0, 6 + (y - 1400) * 0.012f, 3 + (y - 1400) * 0.005f, Hex("D0A8FF").Mix(Hex("FFC0EC"), chance.NextSingle()));
        }
    }

    /// <summary>A snail has taken the whole hill along, and nobody up there has noticed.</summary>
    static void SnailHill(SKCanvas canvas)
    {
        canvas.Backcloth(SceneFrame.Top, 1400, Colors("141C60 20388C 3464B0 68A4CC A8D8D0"));
        canvas.Stars(new(0, SceneFrame.Top, 1080, 900), 90);
        canvas.Glow(190, 330, 300, Hex("FFF6D0", 130), Hex("E0F0E8", 50), Hex("E0F0E8", 0));
        // Two large arcs join the same two points, one of radius 100 and one of 84 going back;
        // what lies between them is the crescent.
        canvas.Body("M216 236A100 100 0 1 0 288 384A84 84 0 1 1 216 236Z", Hex("FFF2C0"));
        canvas.Hill(new(1280, 30, 2.2f), Hex("7C88D8"), Hex("4C5CB4"), edge: 5);
        // Moved down by 250, the snail's foot ends at 1560, and the hill painted next, set at
        // 1520, can cover it.
        using (canvas.At(0, 250)) Snail(canvas);
        canvas.Hill(new(1520, 20, 0.3f), Hex("5CA4B4"), Hex("2C5490"), edge: 7);
        canvas.Falloff(new(560, 960), 1600, "FFFFFF F4FFFF ACB4EC 6470C0");
    }

    static void Snail(SKCanvas canvas)
    {
        SKPoint shell = new(640, 880);
        // The body comes before the shell, which then hides its back.
        using (var body = Svg("M1080 1300Q1000 1180 820 1190L480 1180Q360 1090 275 960Q260 830 160 830Q50 840 60 960Q80 1110 120 1220Q140 1290 250 1310Z"))
        {
            canvas.ShapeLine(body, 16, Hex("1C2C70", 130), blur: 10);
            canvas.Shape(body, Colors("D0F0C8 8CD0BC 4C94A8"));
        }
        foreach (var (from, x, y) in new[] { (120, 60, 690), (200, 250, 670) })
        {
            // The bend of each feeler lies halfway between root and tip: 120 and 60 give 90.
            using var feeler = Svg($"M{from} 850Q{(from + x) / 2} 760 {x} {y}");
            canvas.ShapeLine(feeler, 22, Hex("B8E4C4"));
            canvas.Glow(x, y, 110, Hex("FFF0A0", 230), Hex("FFE080", 80), Hex("FFE080", 0));
            canvas.Ball(x, y, 30, Hex("FFFCE0"), Hex("FFC85C"));
        }
        using (var face = Svg("M96 936Q108 922 120 936M186 936Q198 922 210 936M124 976Q152 1004 182 976")) canvas.ShapeLine(face, 9, Hex("2C4474"));
        Shell(canvas, shell);
        // House and trees stand about 8 to 14 below the rim of the shell, so that no gap shows: at
        // x 690 the rim is at about 499 and the house at 512. They depend on the centre here and
        // on the radius in Shell.
        canvas.Cottage(690, 512, 150, Hex("F07C8C"), isLivedIn: true);
        foreach (var (x, y, height) in new[] { (560, 518, 120), (810, 546, 100), (864, 576, 74) }) canvas.EveningCypress(x, y, height, Hex("6C8CC8", 70));
    }

    static void SnailAmongToadstools(SKCanvas canvas)
    {
        foreach (var (x, foot, width) in new[] { (20, 130, 480), (1060, 190, 560), (760, -90, 420) }) canvas.Billow(x, foot, width, Hex("A8C0F0"), Hex("3C50A8"));
        canvas.GrassBank(1600, 190, 140, Hex("6CC0B0"), Hex("24407C"));
        foreach (var (x, y, size) in new[] { (60, 1640, 250), (1030, 1630, 270), (190, 1680, 170), (890, 1690, 180) }) canvas.Fern(x, y, size, Hex("5CB0A8"));
        foreach (var (x, y, size, turn, color) in new[] { (50, 1600, 130, -8, "8C7CF0"), (150, 1650, 80, 9, "E07CC8"), (1020, 1590, 140, 7, "E07CC8"), (920, 1660, 76, -9, "8C7CF0") })
            canvas.Toadstool(x, y, size, turn, Hex(color), glows: true);
        // This nearer bank separates the two groups of toadstools: it is painted over the large
        // ones, and the small ones stand in front of it.
        canvas.GrassBank(1810, 110, 140, Hex("50A4A8"), Hex("203470"));
        foreach (var (x, y, size, turn, color) in new[] { (210, 1912, 66, -6, "E07CC8"), (400, 1914, 54, 8, "8C7CF0"), (630, 1912, 66, 8, "8C7CF0") })
            canvas.Toadstool(x, y, size, turn, Hex(color), glows: true);
        using (canvas.Dimmed(Hex("C8D0F8")))
        using (canvas.At(890, 1914, scale: 0.5f)) canvas.RacingSnail();
        foreach (var (x, y, size) in new[] { (120, 1580, 9), (360, 1850, 11), (560, 1580, 8), (960, 1600, 10), (1020, 1860, 11), (200, 1900, 10) })
            canvas.Firefly(x, y, size);
    }

    /// <summary>The right ones, around where they grow; their rows of lavender run outwards.</summary>
    static void Wings(SKCanvas canvas)
    {
        // Measured from the middle of the body. The lower wing comes first, so the upper one
        // overlaps it.
        foreach (var (outline, root, colors, eye) in new[]
        {
            ("M12 30C90 40 330 60 400 190C440 310 330 420 210 380C100 330 40 210 10 110Z", new SKPoint(10, 60), "F090B8 D86CC0 9C4CB8", new SKPoint(250, 240)),
            ("M10-60C70-220 300-330 500-270C590-220 540-20 420 50C300 110 100 80 10 30Z", new SKPoint(0, 10), "B890F4 8C60DC 6444B8", new SKPoint(370, -120)),
        })
        {
            using var wing = Svg(outline);
            canvas.ShapeLine(wing, 26, Hex("2C4C80", 120), blur: 12);
            canvas.Shape(wing, Colors(colors));
            using var clip = canvas.Inside(wing);
            // Rows fan out from the root every 9 degrees, a green one and, 4 degrees on, a pale
            // one. At 640 they are long enough to cross the wing, and the clip trims them.
            for (var turn = -80; turn < 90; turn += 9)
            {
                var far = OnCircle(root.X, root.Y, 640, turn);
                canvas.Straight(root.X, root.Y, far.X, far.Y, 9, Hex("4C9C80", 150));
                far = OnCircle(root.X, root.Y, 640, turn + 4);
                canvas.Straight(root.X, root.Y, far.X, far.Y, 7, Hex("FFD8F0", 90));
            }
            // Strokes lie centred on the outline, and the clip removes the outer half: 33 of the
            // violet band remain and 10 of the golden edge on top of it.
            canvas.ShapeLine(wing, 66, Hex("5038A8", 210));
            canvas.ShapeLine(wing, 20, Hex("FFD898"));
            canvas.Oval(eye.X, eye.Y, 84, 62, Hex("5038A8"));
            canvas.Oval(eye.X, eye.Y, 68, 48, Hex("FFC468"));
            canvas.Oval(eye.X, eye.Y, 46, 31, Hex("6CC8D8"));
            canvas.Oval(eye.X - 10, eye.Y - 9, 20, 9, White.WithAlpha(200), blur: 3);
            using var edge = new SKPathMeasure(wing);
            // Bushes follow the outline by its length, one every 74, so a changed wing shape needs
            // no new positions.
            for (var way = 30f; way < edge.Length; way += 74)
            {
                edge.GetPosition(way, out var spot);
                canvas.Oval(spot.X, spot.Y + 12, 20, 7, Hex("2C3C78", 120), blur: 4);
                canvas.Leafage(Around(spot.X, spot.Y, 34, 32), 8, Hex("6CB078"));
            }
        }
    }

    static void HiveDoor(SKCanvas canvas, float x, float y, float size)
    {
        using var place = canvas.At(x, y, scale: size);
        canvas.Glow(0, -10, 150, Hex("FFF0A0", 200), Hex("FFE080", 70), Hex("FFE080", 0));
        using var door = Svg("M-46 50V-14Q-44-66 0-68Q44-66 46-14V50Z");
        // The frame is stroked first; the door then covers its inner half and leaves 9 showing
        // outside.
        canvas.ShapeLine(door, 18, Hex("A85C48"));
        canvas.Shape(door, Colors("FFFCD8 FFE070 FFA840"));
    }

    /// <summary>With her pail full of light.</summary>
    static void Bee(SKCanvas canvas, float x, float y, float size, bool isBound)
    {
        using var place = canvas.At(x, y);
        // The glow comes before the scaling, so its place and radius are multiplied by size here;
        // inside the scaled space they would be scaled twice.
        canvas.Glow(0, size * 90, size * 170, Hex("FFE890", 210), Hex("FFE080", 60), Hex("FFE080", 0));
        // A negative x scale mirrors the bee. It ends with place, so the caller's canvas is not
        // left mirrored.
        canvas.Scale(isBound ? -size : size, size);
        canvas.BusyBee();
    }

    /// <summary>All of it: the sun, the sea and the lavender hills.</summary>
    static void Sunset(SKCanvas canvas)
    {
        canvas.Box(new(160, 500, 920, 1110), 0, Colors("B464C8 F080A8 FFA878 FFD880"));
        canvas.Rays(540, 1060, 600, 18, Hex("FFF4B8", 110));
        canvas.Billow(330, 900, 240, Hex("FFE0C8"), Hex("E084B0"));
        canvas.Billow(770, 850, -200, Hex("FFE0C8"), Hex("E084B0"));
        canvas.Glow(540, 1050, 300, Hex("FFF6B0"), Hex("FFE080", 130), Hex("FFE080", 0));
        canvas.Disc(540, 1050, 112, Colors("FFFDE0 FFE07C"));
        // The sea starts at 1090 and is painted after the sun, whose disc reaches 1162, so the sun
        // looks half sunk.
        canvas.Box(new(160, 1090, 920, 1350), 0, Colors("FFBC74 F07898 A050B8"));
        canvas.LightRoad(540, 1330, 1096, 130, Hex("FFF0A8", 60), Hex("FFF0A8", 150));
        foreach (var (outline, colors) in new[]
        {
            ("M140 1060Q260 1010 400 1110Q330 1130 140 1130Z", "C878C8 9450B4"), ("M940 1040Q800 1020 690 1112Q800 1136 940 1130Z", "C878C8 9450B4"),
            ("M140 1190Q330 1170 470 1360H140Z", "9C5CD0 6438A8"), ("M940 1170Q760 1190 640 1360H940Z", "9C5CD0 6438A8"),
        })
        {
            using var shore = Svg(outline);
            canvas.Shape(shore, Colors(colors));
        }
    }

    /// <summary>A lane winds up to its top; between its turns grows lavender.</summary>
    static void Shell(SKCanvas canvas, SKPoint middle)
    {
        const float radius = 384;
        // Before the clip is set, because the shadow reaches beyond the shell.
        canvas.Oval(middle.X, middle.Y + 14, radius + 14, radius + 10, Hex("1C2470", 130), blur: 16);
        using var whole = new SKPathBuilder();
        whole.AddOval(Around(middle.X, middle.Y, radius * 2, radius * 2));
        using var shell = whole.Detach();
        using var clip = canvas.Inside(shell);
        canvas.Ball(middle.X, middle.Y, radius, Hex("7C70D8"), Hex("302C88"));
        // Starts one turn early: the coil there lies partly outside the shell, and without it the
        // space between the lane's outermost turn and the rim would stay bare.
        for (var turn = -1f; turn < 4; turn += 0.022f)
            foreach (var row in (float[])[0.8f, 0.6f, 0.4f, 0.2f])
            {
                // Blossoms shrink along with the coil: in row 0.2 the size is about 23 at turn 0
                // and about 7 at turn 3.
                var (spot, size) = (Coil(turn, row), radius * MathF.Pow(0.66f, turn + row) * 0.066f);
                canvas.Oval(spot.X + size * 0.3f, spot.Y + size * 0.5f, size * 1.1f, size, Hex("241C70", 130));
                canvas.Ball(spot.X, spot.Y, size, row is 0.4f or 0.8f ? Hex("D0A8FF") : Hex("F0B4F0"), row is 0.4f or 0.8f ? Hex("6C48C0") : Hex("9450B8"));
            }
        // Sixty points make one turn. The first, at -8 / 60, lies about 395 from the centre,
        // outside the radius of 384, so the lane runs in over the rim instead of beginning with a
        // visible end.
        using var lane = Polyline([.. Enumerable.Range(-8, 250).Select(i => Coil(i / 60f, 0))]);
        using (canvas.At(0, 8)) canvas.ShapeLine(lane, 32, Hex("241C70", 170), blur: 5);
        canvas.ShapeLine(lane, 25, Hex("FFE0A0"));

        // Each full turn shrinks the distance to 0.66 of what it was: 374 at turn 0, about 247 at
        // turn 1. A row of 1 would fall on the lane's next turn inwards, so rows 0.2 to 0.8 fill
        // the space between two turns.
        SKPoint Coil(float turn, float row) => OnCircle(middle.X, middle.Y, (radius - 10) * MathF.Pow(0.66f, turn + row), turn * 360 + 110);
    }
}

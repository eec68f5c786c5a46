/*
 * Paints the desert scenes, five backgrounds listed in All, each with a painter for the distance
 * that starts with a backcloth and one for the foreground that lays none. As nothing but drawing
 * order gives depth, skies and suns come first and the nearest sand and plants late. Dune is the
 * shared workhorse: it turns an outline and a list of colours into sand, and even the sleeping cat
 * is made of it. Small painters such as PricklyPear, LitTent and StorkFromAbove work in a space of
 * their own, which they shift and scale into place and leave again when they return.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>
/// Sand and rock take the shapes of what the desert dreams of: a cat, a peacock's feather, an elephant. The night comes out of a lamp,
/// and above the tents its stars turn like a wheel.
/// </summary>
static class GoldenDesert
{
    public static readonly Background[] All =
    [
        new(SleepingDune, CamelsUnderPalm) { SmallTop = 170 },
        new(OasisFeather, StorksOverPalms),
        new(NightLamp, CamelsAndCarpet) { SmallTop = 10 },
        new(ThirstyRock, BalloonsOverCacti),
        new(StarWheel, CatOnCarpets),
    ];

    static readonly SKColor Plum = Sunlight.Plum, Cream = Hex("FFF0C8");

    /// <summary>The largest dune has two ears, and whoever crosses it walks softly.</summary>
    static void SleepingDune(SKCanvas canvas)
    {
        // Rays, glow and disc share this centre, and are drawn in that order so that the disc
        // covers the point where the rays meet.
        SKPoint sun = new(210, 290);
        canvas.Backcloth(SceneFrame.Top, 900, Colors("0868A8 1C98C0 54C4C4 B0DCB4 F8D08C"));
        canvas.Rays(sun.X, sun.Y, 1200, 20, Hex("FFF3B0", 70));
        canvas.Glow(sun.X, sun.Y, 480, Hex("FFF8D0"), Hex("FFE890", 170), Hex("FFE090", 50), Hex("FFE090", 0));
        canvas.Disc(sun.X, sun.Y, 104, Hex("FFFBD8"), Hex("FFE890"));
        Dune(canvas, "M-40 860Q160 760 380 820T760 740T1120 700V1500H-40Z", "F8C494 E89C8C", 0);
        // DuneCat keeps its own coordinates, 390 higher than where it is seen: its ground at y =
        // 1090 ends up at 1480.
        using (canvas.At(0, 390)) DuneCat(canvas);
        Dune(canvas, "M-40 1590Q200 1470 520 1540Q760 1600 1120 1480V2200H-40Z", "FFD48C F4A45C D06C5C 7C3C74", 30);
    }

    /// <summary>
    /// Builds the cat out of dunes, back to front: body with stripes, the shadow under the chin,
    /// the head, the tail laid before it, and sand over the lower edge. The head hides most of the
    /// shadow, so it must not come earlier.
    /// </summary>
    static void DuneCat(SKCanvas canvas)
    {
        Dune(canvas, "M-60 1100Q-30 830 120 700Q260 560 470 590Q640 610 760 700L1140 960V1200H-60Z", "FFD884 FFB04C F08848 C8586C", 32);
        foreach (var (line, width) in ((string, int)[])[("M180 690Q250 740 262 840", 34), ("M300 616Q380 690 392 820", 40), ("M440 600Q520 680 524 800", 36)])
            using (var stripe = Svg(line)) canvas.ShapeLine(stripe, width, Hex("D06438", 120), blur: 8);
        using (canvas.At(800, 990)) canvas.Oval(-30, 0, 260, 60, Hex("8C3C60", 150), blur: 26);
        DuneCatsHead(canvas);
        Dune(canvas, "M-60 1010Q200 1120 470 1060Q600 1020 560 970Q530 940 480 975Q330 1050 100 960L-60 900V1200Z", "FFD078 F09850 D87050", 0);
        Dune(canvas, "M-40 1090Q200 1050 420 1110T800 1070T1120 1040V2200H-40Z", "FFCC80 F8A460 E07C58 B85868 7C3C70", 34);
    }

    /// <summary>
    /// Hangs a palm with its dates into the upper right corner and lets two camels walk by, with
    /// their tracks leading through the near sand.
    /// </summary>
    static void CamelsUnderPalm(SKCanvas canvas)
    {
        foreach (var (turn, length) in ((int, int)[])
            [(-150, 520), (-120, 560), (-92, 470), (-172, 380)])
            canvas.JungleLeaf(1110, -150, length, turn, 0.4f, Hex("2C9C78"), JungleLeafCut.Palm);
        foreach (var (x, y) in ((int, int)[])[(1016, -20), (1060, 10), (1040, -50)]) canvas.Ball(x, y, 24, Hex("FFC85A"), Hex("D8503A"));
        using var walk = Svg("M60 2120Q500 2040 560 1900T900 1700T1000 1540");
        canvas.Tracks(walk, 17, Hex("8C3C60", 120));
        foreach (var (x, foot, size, coat) in ((int, int, float, string)[])
            [(150, 1356, 0.5f, "F0B070"), (290, 1384, 0.34f, "FFD0A0")])
            using (canvas.At(x, foot, scale: size)) canvas.Camel(Hex(coat));
        PricklyPear(canvas, 1030, 1980, 300);
        PricklyPear(canvas, 20, 1680, 180);
    }

    /// <summary>Water has come up here, and the gardens around it look like something that a peacock has lost.</summary>
    static void OasisFeather(SKCanvas canvas)
    {
        canvas.Backcloth(SceneFrame.Top, SceneFrame.Bottom, Colors("FFD890 FFC078 F8A868 E88860 D07468 A85C74"));
        // Thirty crests, 90 apart, from above the picture to below it. Each has a soft shadow 12
        // lower, which makes the line look raised.
        for (var i = 0; i < 30; i++)
        {
            using var crest = Svg($"M-40 {-300 + i * 90}Q260 {-400 + i * 90} 540 {-280 + i * 90}T1120 {-320 + i * 90}");
            using (canvas.At(0, 12)) canvas.ShapeLine(crest, 22, Hex("B05460", 50), blur: 9);
            canvas.ShapeLine(crest, 7, Hex("FFF0C0", 110), blur: 3);
        }
        using var stream = Svg("M510 700C510 840 560 1010 570 1180S520 1400 530 1520S640 1960 820 2240");
        // Measures the stream, so that the palm rows can be rooted along it. They use only its
        // first 820 units, and the rest flows on without them.
        using var way = new SKPathMeasure(stream);
        using (canvas.At(34, 44)) canvas.Oval(530, 760, 440, 620, Hex("8C3C60", 130), blur: 40);
        const int rows = 84;
        // From the bottom up, so that upper rows lie over lower ones, as the barbs of a feather
        // do.
        for (var i = rows; i >= 0; i--)
        {
            var down = i / (float)rows;
            way.GetPositionAndTangent(20 + down * 800, out var root, out var ahead);
            // The tangent is negated, so this is the direction back up the stream, in degrees. The
            // rows are turned away from it.
            var back = float.RadiansToDegrees(MathF.Atan2(-ahead.Y, -ahead.X));
            // 700 at the top, 313 at the bottom, because the root of 0.2 is 0.447.
            var length = 700 * MathF.Sqrt(1 - 0.8f * down * down);
            // The top rows stand almost upright, 2 degrees off the stream, the lowest open to 76.
            // Both sides get the same i and so match in colour and length.
            foreach (var side in (int[])[-1, 1]) PalmRow(canvas, root, back, side * (2 + 74 * down), length, i);
        }
        // Drawn over the roots of the rows. The narrower blue leaves a bank of 7 on either side.
        canvas.ShapeLine(stream, 36, Hex("FFE8A8"));
        canvas.ShapeLine(stream, 22, Hex("38BCCC"));
        // The largest comes first and each next one covers its middle, so only rings remain: the
        // outermost is 350 - 316 = 34 wide.
        foreach (var (half, color) in ((int, string)[])
            [(350, "F0983C"), (316, "FFD060"), (290, "14907C"), (252, "FFE8A0"), (236, "48D8D0"), (190, "1C9CC4"), (130, "2450B0")])
            canvas.Oval(540, 980, half, half * 0.92f, Hex(color), blur: 2);
        canvas.Oval(470, 900, 80, 34, White.WithAlpha(110), blur: 16);
    }

    /// <summary>
    /// Looks straight down, as OasisFeather does, so storks and palms are the variants seen from
    /// above.
    /// </summary>
    static void StorksOverPalms(SKCanvas canvas)
    {
        foreach (var (x, y, size, turn) in ((int, int, float, int)[])
            [(180, 110, 1.35f, 24), (910, 250, 1, 30), (840, -110, 0.8f, 18)])
            StorkFromAbove(canvas, x, y, size, turn);
        foreach (var (x, y, size) in ((int, int, int)[])
            [(1060, 1500, 260), (60, 1880, 460), (280, 2080, 380), (1040, 1960, 420), (10, 1560, 230)])
            canvas.PalmFromAbove(x, y, size * 0.54f, Hex("44AC68"), Hex("7C3460"));
    }

    /// <summary>Somebody has lost a lamp here, and every evening the night comes out of it.</summary>
    static void NightLamp(SKCanvas canvas)
    {
        canvas.Backcloth(SceneFrame.Top, 1120, Colors("D0508C F47878 FF9C60 FFD080"));
        canvas.Glow(900, 1060, 620, Hex("FFF4B0"), Hex("FFE088", 160), Hex("FFC070", 0));
        canvas.Disc(900, 1040, 110, Hex("FFFBD0"), Hex("FFE080"));
        // Before the dunes and the lamp, so that the smoke's lower end is hidden behind them.
        canvas.NightSmoke();
        Dune(canvas, "M-40 1080Q200 1000 460 1070T1120 1020V2240H-40Z", "F8B070 D87868", 0);
        Dune(canvas, "M-40 1180Q300 1140 620 1200T1120 1130V2240H-40Z", "FFC870 F09858 B85468 6C2C68", 30);
        using (canvas.At(590, 1266, scale: 0.86f)) canvas.BrassLamp();
    }

    /// <summary>They are on their way home. One of them has had enough of walking.</summary>
    static void CamelsAndCarpet(SKCanvas canvas)
    {
        foreach (var (x, foot, size) in ((int, int, float)[])[(860, 1372, 0.62f), (1000, 1366, 0.42f)])
            using (canvas.At(x, foot, scale: size)) canvas.Camel(Hex("D87C50"));
        // First the carpet, then the camel that rides on it: their positions belong together.
        canvas.Kilim(180, 214, 280, -4, Hex("C83C64"), Hex("F0A040"));
        using (canvas.At(186, 212, scale: 0.66f)) canvas.Camel(Hex("F8C080"));
        Dune(canvas, "M-40 1700Q180 1640 380 1740Q560 1830 720 1780Q900 1690 1120 1660V2240H-40Z", "FFC874 F09458 B85468 6C2C68", 26);
        PricklyPear(canvas, 90, 2000, 300);
        PricklyPear(canvas, 1000, 1880, 220);
    }

    /// <summary>It has come to the river to drink, and has taken so long over it that it is a rock by now.</summary>
    static void ThirstyRock(SKCanvas canvas)
    {
        // The waterline for sky, water, reflection and foam. A constant, because the static local
        // function below could not capture a variable.
        const float shore = 1210;
        SKPoint sun = new(354, 1120);
        canvas.Backcloth(SceneFrame.Top, shore, Colors("3C2470 8C3484 E0506C FF8C50 FFD070"));
        canvas.Rays(sun.X, sun.Y, 1500, 24, Hex("FFE8A0", 60));
        canvas.Glow(sun.X, sun.Y, 620, Hex("FFF4C0"), Hex("FFD070", 190), Hex("FF9C58", 0));
        canvas.Disc(sun.X, sun.Y, 120, Hex("FFF8D0"), Hex("FFD868"));
        using (var water = Svg($"M-40 {shore - 10}H1120V2240H-40Z")) canvas.Shape(water, Colors("FFD890 8CDCC8 2CB0C4 1C74AC 2C3C88 2C2468"));
        // Takes the painter itself and not a finished picture, so whatever is added to Shore shows
        // up in the water too. Shore is then called once more for the upright view.
        canvas.Reflection(shore, 170, Shore, depth: 300);
        canvas.LightRoad(sun.X, shore, 1640, 110, Hex("FFF0B0"));
        Shore(canvas);
        // Foam where the rock meets the water. The places fit ElephantRock's outlines: the trunk
        // ends between x = 110 and 184, the near legs between 524 and 664 and between 866 and
        // 1004.
        foreach (var (x, half) in ((int, int)[])[(146, 62), (594, 110), (936, 108)]) canvas.Oval(x, shore + 5, half, 5, Hex("FFF4C8", 170), blur: 3);

        static void Shore(SKCanvas canvas)
        {
            foreach (var (x, width, height) in ((int, int, int)[])[(-20, 260, 150), (1070, 260, 210)]) canvas.Butte(x, shore, width, height, Hex("F0708C", 130));
            canvas.ElephantRock();
        }
    }

    /// <summary>
    /// Puts balloons into the sky and cacti on a near dune. The lizard's place is given separately
    /// from the boulder's, so whoever moves one has to move both.
    /// </summary>
    static void BalloonsOverCacti(SKCanvas canvas)
    {
        canvas.FestivalBalloon(170, 246, 158, Colors("FF6C5C FFE0A0"));
        canvas.FestivalBalloon(960, 330, 110, Colors("3CB8B8 FFE0A0"));
        canvas.FestivalBalloon(800, -20, 100, Colors("FFB04A FFE8C0"));
        Dune(canvas, "M-40 1640C120 1620 120 1850 470 1850S940 1800 1120 1600V2240H-40Z", "FF9C60 D05C5C 8C3868 50246C", 38);
        // Only what is drawn inside the lambda is lit from behind. The boulder and the lizard stay
        // outside it.
        canvas.AgainstTheLight(isAbove: false, Hex("E098B8"), Hex("FFE0A0"), () =>
        {
            canvas.Saguaro(30, 1760, 330, isThirsty: false);
            canvas.Saguaro(1056, 1700, 260, isThirsty: false);
            PricklyPear(canvas, 900, 1960, 240);
        });
        canvas.Oval(850, 1410, 210, 12, Hex("1C3C78", 150), blur: 8);
        using (canvas.At(850, 1392, scale: 1.3f)) canvas.RedBoulder("M-140 0Q-160-50-110-76Q-40-104 40-90Q130-80 150-30Q160-4 130 4Q0 16-140 0Z");
        using (canvas.At(830, 1276, scale: 1.3f)) canvas.BaskingLizard(Hex("2CC0A0"));
    }

    /// <summary>Whoever lies on the carpet long enough can see it turn.</summary>
    static void StarWheel(SKCanvas canvas)
    {
        canvas.Backcloth(SceneFrame.Top, 1130, Colors("081038 0C1C54 142C78 1C3C98 4834A0 C84C8C F89C78"));
        var chance = new Random(7);
        using (canvas.At(540, 470))
        {
            canvas.Glow(0, 0, 420, Hex("4C8CF0", 110));
            // Each arc is 6.4 further out than the last and begins 137.5 degrees further round.
            // That is close to the golden angle, so the beginnings never line up in spokes. The
            // radius runs from 14 to about 968, the width from 3 to 7.
            for (var i = 0; i < 150; i++)
                canvas.Arc(14 + i * 6.4f, i * 137.5f, chance.Next(30, 110), 3 + i % 5, Colors("FFFFFF FFE08C 8CD0FF FFA8C0")[i % 4].WithAlpha((byte)chance.Next(110, 240)));
        }
        Dune(canvas, "M-40 1060Q200 960 460 1040T1120 980V2200H-40Z", "A84C88 5C2C80 3C2870", 0);
        Dune(canvas, "M-40 1140Q260 1080 560 1130T1120 1110V2200H-40Z", "F08C60 B84870 582878 282860", 34);
        // The two tents further back come first, the large one in the middle overlaps them.
        foreach (var (x, foot, width, cloth) in ((int, int, int, string)[])
            [(250, 1190, 280, "E8485C"), (850, 1200, 320, "2C9CB0"), (545, 1260, 440, "F88C34")])
            LitTent(canvas, x, foot, width, Hex(cloth));
    }

    /// <summary>
    /// Looks out from under an awning: carpets at the bottom, each laid over the one before, with
    /// tea and lanterns on top, and the cat on a small one of its own.
    /// </summary>
    static void CatOnCarpets(SKCanvas canvas)
    {
        Awning(canvas);
        canvas.Kilim(250, 1346, 440, -3, Hex("C83C64"), Hex("F0A040"));
        using (canvas.At(240, 1362, scale: 1.2f)) canvas.SleepingCat(0, 0);
        canvas.Kilim(880, 1880, 760, 9, Hex("2C8CA0"), Hex("F0A040"));
        canvas.Kilim(260, 1930, 800, -7, Hex("C83C64"), Hex("F0A040"));
        canvas.Kilim(700, 2090, 900, 4, Hex("7C4CB0"), Hex("3CB8B0"));
        foreach (var (x, y, glaze) in ((int, int, string)[])[(780, 1886, "3CB8B8"), (890, 1904, "F0707C")])
        {
            canvas.TeaBowl(x, y, 84, Hex(glaze), isFull: true);
            canvas.Steam(x, y - 60, 100);
        }
        foreach (var (x, y) in ((int, int)[])[(64, 1740), (1016, 1750)]) canvas.Lantern(x, y, 170, isLit: true);
    }

    /// <summary>
    /// Draws the head at the place where DuneCat needs it. The features lie on top of a Dune
    /// without ripples, so that no line of sand runs through the face.
    /// </summary>
    static void DuneCatsHead(SKCanvas canvas)
    {
        const string outline = "M990 900Q1004 770 950 690L956 560Q948 540 928 556L846 634Q780 614 714 634L632 556Q612 540 604 560L610 690Q556 770 570 900Q660 980 780 980Q900 980 990 900Z";
        Dune(canvas, outline, "FFE08C FFBC5C F0904C D06C50", 0);
        foreach (var ear in (string[])["M634 596L636 672L690 646Z", "M926 596L924 672L870 646Z"]) canvas.Soft(ear, Hex("E88060"), 10);
        foreach (var (line, width) in ((string, int)[])[("M780 630V690", 22), ("M728 644L736 690", 18), ("M832 644L824 690", 18)])
            using (var stripe = Svg(line)) canvas.ShapeLine(stripe, width, Hex("D06438", 150), blur: 4);
        // Both closed eyes, the line under the nose and the two halves of the mouth are one path
        // and share one stroke. The nose comes last and covers the upper end of its line, which
        // starts at y = 856.
        using (var eyesAndSmile = Svg("M644 800Q684 836 724 800M836 800Q876 836 916 800M780 856V874M780 874Q762 898 738 886M780 874Q798 898 822 886"))
            canvas.ShapeLine(eyesAndSmile, 10, Hex("8C3450", 220));
        using (var whiskers = Svg("M566 850L470 834M566 884L476 896M996 850L1076 834M996 884L1076 896")) canvas.ShapeLine(whiskers, 8, Hex("8C3450", 190));
        canvas.Soft("M758 840H802L780 862Z", Hex("E0606C"), 5);
    }

    /// <summary>The wind draws the same line again and again below its crest.</summary>
    static void Dune(SKCanvas canvas, string outline, string colors, float ripple)
    {
        using var dune = Svg(outline);
        // A haze along the crest. Painted before the sand, so only what reaches beyond the outline
        // is seen.
        using (canvas.At(0, -6)) canvas.ShapeLine(dune, 14, Plum.WithAlpha(50), blur: 14);
        canvas.Shape(dune, Colors(colors));
        using var inside = canvas.Inside(dune);
        // Draws the outline again and again, lower each time and further apart: with a ripple of
        // 30 the first is 19 down, the tenth 300. The sine shifts each sideways by up to 9, so
        // they don't look copied. A ripple of 0 skips the loop.
        for (var i = 1; ripple > 0 && i < 24; i++)
            using (canvas.At(MathF.Sin(i * 1.7f) * 9, i * ripple * (0.6f + i * 0.04f)))
                canvas.ShapeLine(dune, 3 + i * 0.4f, i % 2 == 0 ? Hex("FFF4C0", 60) : Hex("A84C5C", 44), blur: 2);
        // Still inside the clip, so only the inner half of the stroke shows, a lit edge 6 wide.
        canvas.ShapeLine(dune, 12, Hex("FFF0B8", 190), blur: 3);
    }

    /// <summary>A cactus of flat pads, each on the rim of an older one.</summary>
    static void PricklyPear(SKCanvas canvas, float x, float foot, float height)
    {
        // Drawn in a space 200 high, so height is the size of the whole plant.
        using var place = canvas.At(x, foot, scale: height / 200);
        canvas.GroundShadow(0, 0, 70);
        // The order is the depth: four pads behind, then the large one over their lower ends, then
        // a small one in front.
        foreach (var (padX, padY, turn, size) in ((int, int, int, int)[])
            [(-66, -100, -46, 34), (70, -92, 50, 36), (-28, -150, -16, 34), (36, -148, 22, 38), (0, -50, 0, 52), (-62, -40, -64, 30)])
        {
            using var pad = canvas.At(padX, padY, turn, size / 50f);
            canvas.Oval(6, 6, 36, 52, Plum.WithAlpha(80), blur: 5);
            canvas.SoftOval(0, 0, 36, 50, Hex("48B47C"), 12);
            // Nine spines in a grid of three by three: the remainder gives the column (-20, 0,
            // 20), the quotient the row (-26, 0, 26).
            for (var spine = 0; spine < 9; spine++) canvas.Disc(spine % 3 * 20 - 20, spine / 3 * 26 - 26, 2.6f, Cream);
            // Blossoms grow on the young pads only. The oldest, with its size of 52, has none.
            if (size < 50) foreach (var side in (int[])[-14, 12]) canvas.Blossom(side, -48, 13, side < 0 ? Hex("FF5C8C") : Hex("FFB04A"));
        }
    }

    /// <summary>Date palms from the water out into the sand, bent like the barb of a feather.</summary>
    static void PalmRow(SKCanvas canvas, SKPoint root, float back, float turn, float length, int i)
    {
        // The bend lies at 55 percent of the length but at 1.25 times the angle, so a row swings
        // outwards and curls back. i * 37 % 10 makes neighbours differ in length by up to 10.8
        // percent, without random numbers.
        SKPoint bend = OnCircle(root.X, root.Y, length * 0.55f, back + turn * 1.25f), tip = OnCircle(root.X, root.Y, length * (1 + i * 37 % 10 * 0.012f), back + turn);
        using var row = Svg($"M{root.X} {root.Y}Q{bend.X} {bend.Y} {tip.X} {tip.Y}");
        // Greenest at row 40, turning to gold towards both ends: by 0.36 at row 0 and 0.4 at row
        // 84.
        var color = Colors("1C9488 4CB46C 147C8C 88C858")[i % 4].Mix(Hex("E8A83C"), MathF.Abs(i - 40) / 110f);
        using (canvas.At(6, 9)) canvas.ShapeLine(row, 19, Hex("144C64", 100));
        canvas.ShapeLine(row, 17, color);
        canvas.ShapeLine(row, 5, color.Mix(Hex("F8FF9C"), 0.5f));
    }

    /// <summary>
    /// Draws the bird with its beak towards -y, then turned. The shadow is shifted within the
    /// bird's own space, so its distance grows with size, which makes a larger bird seem to fly
    /// higher.
    /// </summary>
    static void StorkFromAbove(SKCanvas canvas, float x, float y, float size, float turn)
    {
        using var place = canvas.At(x, y, turn, size);
        using var shadow = Svg("M-110-10Q-50-34 0-20Q50-34 110-10Q60 6 14 16L8 60H-8L-14 16Q-60 6-110-10Z");
        using (canvas.At(60, 110)) canvas.ShapeLine(shadow, 30, Hex("7C3460", 70), blur: 10);
        canvas.Straight(-4, 30, -6, 84, 4, Hex("F0604C"));
        canvas.Straight(4, 30, 6, 84, 4, Hex("F0604C"));
        // The dark wings are a little larger than the white ones above them, and what sticks out
        // forms the black tips and edges.
        canvas.Soft("M-112-12Q-50-38 0-20Q50-38 112-12Q104 10 60 10H-60Q-104 10-112-12Z", Hex("3C2C54"), 5);
        canvas.Soft("M-84-20Q-40-36 0-20Q40-36 84-20Q50 2 14 14L8 46H-8L-14 14Q-50 2-84-20Z", Hex("FFF8EC"), 7);
        canvas.Soft("M-7-12Q-6-50 0-62Q6-50 7-12Z", Hex("FFF8EC"), 4);
        canvas.Soft("M-4-58L0-92L4-58Z", Hex("F0604C"), 2);
    }

    /// <summary>Somebody is at home, and has put the lamp in the middle.</summary>
    static void LitTent(SKCanvas canvas, float x, float foot, float width, SKColor cloth)
    {
        // The tent is 200 wide in its own space, so width is its real size on the canvas.
        using var place = canvas.At(x, foot, scale: width / 200);
        canvas.Glow(0, -50, 190, Hex("FFC870", 150), Hex("FF9C58", 60), Hex("FF9C58", 0));
        canvas.Oval(0, 4, 130, 16, Hex("FFD890", 130), blur: 8);
        using var tent = Svg("M-100 0Q-70-60-78-84Q-30-110 0-168Q30-110 78-84Q70-60 100 0Q0 14-100 0Z");
        canvas.Shape(tent, cloth.Mix(Plum, 0.2f), cloth, cloth.Mix(Hex("FFE890"), 0.3f));
        using var inside = canvas.Inside(tent);
        // Four pale strips run from the tip down to the ground and widen on the way. For seam = 1
        // the strip covers 12 to 32 at y = -84 and 16 to 44 at y = 12.
        foreach (var seam in (int[])[-3, -1, 1, 3])
            canvas.Soft($"M0-168L{seam * 22 - 10}-84L{seam * 30 - 14} 12H{seam * 30 + 14}L{seam * 22 + 10}-84Z", Hex("FFE0A0", 150), 3);
        canvas.Glow(0, -30, 96, Hex("FFF8C8", 230), Hex("FFE08C", 120), Hex("FFE08C", 0));
        canvas.Soft("M0-76Q-16-30-24 10H24Q16-30 0-76Z", Hex("FFF3B0"), 4);
    }

    /// <summary>The edge of the tent from which one looks out, with a tassel at each of its scallops.</summary>
    static void Awning(SKCanvas canvas)
    {
        const int stripes = 8;
        for (var i = 0; i < stripes; i++)
        {
            // Each of the eight stripes is 135 wide. It takes its ends from Sag, so neighbours
            // meet at the same height.
            float left = i * 1080f / stripes, right = left + 1080f / stripes, sagLeft = Sag(left), sagRight = Sag(right);
            var cloth = i % 2 == 0 ? Hex("C83C64") : Hex("F0B060");
            // At the top the x values are drawn in to 0.6 of the width: 0 becomes 216, 1080
            // becomes 864, and 540 stays, so the stripes converge as in a tent. The control point
            // 66 lower makes each scallop hang 33 below the line between its ends.
            using var stripe = Svg($"M{left * 0.6f + 216} -260L{left} {sagLeft}Q{(left + right) / 2} {(sagLeft + sagRight) / 2 + 66} {right} {sagRight}L{right * 0.6f + 216} -260Z");
            canvas.Shape(stripe, cloth.Mix(Hex("1C1450"), 0.6f), cloth.Mix(Hex("1C1450"), 0.2f));
            canvas.ShapeLine(stripe, 4, Hex("FFD890", 120));
            // The tassel hangs at the left end, over the seam with the stripe before, which is
            // already painted.
            canvas.Straight(left, sagLeft, left, sagLeft + 44, 8, GoldThread);
            canvas.BrassBead(left, sagLeft, 11);
        }

        // Gives the height of the lower edge: 70 at both sides and -60 in the middle, so the
        // awning opens upwards like an arch.
        static float Sag(float x) => 70 - 130 * MathF.Sin(MathF.PI * x / 1080);
    }
}

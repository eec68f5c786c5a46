/*
 * Builds a jungle valley out of fixed scenery and numbered objects that can be whole or worn. The
 * constructor registers each object with a number, a rectangle and a callback that receives
 * isWorn, along with a rainbow light, a filler, glints and splashes. DrawLand paints the ground
 * from far to near, and DrawFestive adds a garland and parrots. Scenery and objects are tied
 * together only by equal coordinates written in separate methods, so moving one usually means
 * moving its partner. Scattered details come from seeded generators or remainders, which makes
 * each repaint come out the same.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>
/// A valley that steams after the morning's rain. The river comes down from the volcano, over a fall, past everybody's door and
/// out of the picture at its lower left.
/// </summary>
sealed class ParrotJungle : Place
{
    static readonly SKColor Leaf = Hex("3CB464"), DeepLeaf = Hex("1C7C78"), Mist = Hex("FFF6CC"), Bark = Hex("B87450");
    static readonly SKColor Stone = Hex("C89CB0"), Hibiscus = Hex("FF4F94");
    static readonly SKColor[] Moss = Colors("C4E868 3CA468");

    /// <summary>
    /// The top edge, x 570 to 670 at y 880, lies behind the foot of Fall, which reaches down to
    /// 926. The left side runs along x -80, beyond the picture, so that the bank stroked around
    /// this outline does not show there.
    /// </summary>
    const string River =
        "M670 880Q720 950 690 1040Q640 1130 520 1240Q420 1340 398 1500Q380 1660 470 1800Q620 1990 700 2240H-80V1000Q200 980 400 958Q540 940 570 880Z";

    public ParrotJungle()
    {
        // Rectangle and callback use the same picture coordinates: the volcano stands at (704,
        // 670), on the bottom edge of its box. Whoever moves an object has to change both.
        Object(11, new(464, 270, 920, 670), (canvas, isWorn) => canvas.HiccupVolcano(704, 670, isWorn));
        // It carries the volcano's number, 11, so the rainbow is tied to that object and not to a
        // place of its own.
        Light(11, Rainbow);
        Filler(new(0, 560, 1080, 800), BeforeVolcano);
        Object(1, new(166, 350, 436, 720), (canvas, isWorn) => canvas.TreetopHut(300, 680, isWorn));
        Object(5, new(440, 530, 580, 806), (canvas, isWorn) => Shy(canvas, isWorn, 512, 716, JungleFolkArt.Macaw, JungleFolkArt.MacawTail, size: 0.76f));
        Object(6, new(250, 716, 420, 950), Tito);
        Object(3, new(660, 690, 916, 1004), Palm);
        Object(10, new(380, 876, 632, 1110), GiantsCup);
        Object(4, new(792, 870, 918, 1012), CoconutDrum);
        Object(8, new(708, 1024, 926, 1296), StoneGrandpa);
        Object(9, new(440, 1040, 690, 1290), (canvas, isWorn) =>
            Shy(canvas, isWorn, 602, 1290, JungleFolkArt.Leopard, bush => bush.LeopardTail(-20, -34), size: 0.82f));
        Object(2, new(162, 1082, 416, 1242), Canoe);
        Object(7, new(170, 1260, 380, 1500), BigHibiscus);
        Glints(0, 46, (150, 1130), (330, 1010), (120, 1240), (110, 1380), (60, 1560), (240, 1600));
        // Both splashes sit at y 926, where the outline in Fall ends, and between its lower
        // corners at x 548 and 690. The last value is 0 for the first and 0.4 for the second, so
        // the two differ.
        foreach (var (i, x) in new[] { 574, 618 }.Index()) Splash(0, x, 926, 50, i * 0.4f);
    }

    /// <summary>
    /// Both points are on the trodden ground of Clearing, whose outline at y 1516 reaches from
    /// about x 509 to 952. A narrower clearing would leave them in the grass.
    /// </summary>
    public override SKPoint[] Feet => [new(600, 1516), new(820, 1516)];

    /// <summary>
    /// The order is the depth of the picture, since later calls cover earlier ones. The dappled
    /// shade comes after the great tree and before the foreground, so it falls on everything
    /// painted up to then but leaves the nearest leaves and lily pads alone.
    /// </summary>
    public override void DrawLand(SKCanvas canvas)
    {
        Sky(canvas);
        FarJungle(canvas);
        Basalt(canvas);
        canvas.Hill(new Ridge(900, 8, 2), Hex("B8E45C"), Hex("148070"));
        Clearing(canvas);
        RiverFromFall(canvas);
        Undergrowth(canvas);
        GreatTree(canvas);
        canvas.DappledShade(1540, 1740, Hex("CCC4EE"));
        Foreground(canvas);
    }

    /// <summary>Nothing jumps any more: everybody who had flown away comes home.</summary>
    public override void DrawFestive(SKCanvas canvas)
    {
        canvas.Climber("M110 120Q600 300 1130 30", 26, Leaf, Hibiscus, White, Hex("FFD04A"));
        foreach (var (x, y, size, turn, coat) in ((int, int, float, int, string)[])
            [(566, 360, 0.56f, -4, "3C8CF4"), (400, 296, 0.84f, -12, "FF5A4E"), (884, 270, 0.94f, 4, "FFC43C"), (1010, 352, 0.66f, 8, "38C880"), (960, 470, 0.5f, 10, "FF5A4E")])
            using (canvas.At(x, y, turn, size)) FlyingParrot(canvas, Hex(coat));
    }

    /// <summary>To the left, with its wings up; 190 wide.</summary>
    static void FlyingParrot(SKCanvas canvas, SKColor coat)
    {
        SKColor[] feathers = [Hex("FFD848"), Hex("3CC878"), Hex("2C7CF0")];
        // The far wing is darkened and goes first, the near one last, with tail, body and head
        // between them; that order alone puts the bird between its wings.
        Wing(-16, coat.Mix(Shadow, 0.25f));
        foreach (var (turn, color) in ((int, SKColor)[])[(9, feathers[2]), (-7, feathers[0]), (1, coat)])
            using (canvas.At(34, 6, turn)) canvas.Body("M0-9Q60-10 96 4Q56 12 0 9Z", color);
        canvas.Body("M-56 2Q-30-28 6-20Q30-14 46 0Q30 22-6 22Q-40 22-56 2Z", coat);
        canvas.Body("M-70 8Q-66 22-52 16L-54 4Z", Hex("3A2450"));
        canvas.Ball(-46, -10, 23, coat.Lighter(0.2f), coat);
        canvas.Oval(-54, -6, 13, 12, Hex("FFF6E4"));
        canvas.Body("M-58-20Q-88-18-82 16Q-74 4-56 4Q-50-10-58-20Z", Hex("FFE2A0"));
        canvas.Disc(-47, -13, 6, Hex("2A1840"));
        canvas.Disc(-49, -15, 2.2f, White);
        Wing(14, coat);

        void Wing(float x, SKColor color)
        {
            using var place = canvas.At(x, -8, x > 0 ? 14 : -16);
            // One feather outline is laid four times around the same joint at scales 1, 0.81, 0.62
            // and 0.43, from blue through green and yellow to the coat's colour. The largest has
            // to come first or it would hide the others.
            foreach (var (i, feather) in ((SKColor[])[feathers[2], feathers[1], feathers[0], color]).Index())
            {
                using var layer = canvas.At(0, 0, scale: 1 - i * 0.19f);
                canvas.Body("M-22 6Q-34-50 8-104Q20-112 26-96L36-92Q42-88 38-76L44-66Q48-58 40-48Q36-10 22 8Q0 14-22 6Z", feather);
            }
        }
    }

    static void Sky(SKCanvas canvas)
    {
        canvas.Backcloth(-100, 760, Colors("0E8CB0 30B8C4 84E0C8 E8F6BC FFE0A8"));
        canvas.Glow(250, 330, 520, Hex("FFFDE0", 230), Hex("FFF6B8", 90), Hex("FFF6B8", 0));
        // The rays start from the same point as the glow, (250, 330), and the two must move
        // together. The clouds follow so that they cover the rays.
        canvas.Rays(250, 330, 1100, 15, Hex("FFFBD8", 60));
        foreach (var (x, foot, width) in ((int, int, int)[])[(930, 330, 330), (520, 250, 220), (1040, 560, 380), (330, 620, 360)])
            canvas.Cumulus(x, foot, width, Hex("FFFDF0"), Hex("B4DCDC"));
    }

    /// <summary>It ends in the clouds.</summary>
    static void Rainbow(SKCanvas canvas)
    {
        // The bands get a layer of their own because the fade multiplies the alpha of whatever is
        // already there; painted straight onto the picture it would wipe out the sky as well.
        // Radii shrink by 15, which is also the band's width, so six bands from 476 down to 401
        // touch without a gap.
        canvas.SaveLayer();
        using (canvas.At(690, 700))
            foreach (var (i, color) in Colors("FF6C8C FFA860 FFE870 7CE48C 5CC8F4 A08CF4").Index())
                canvas.Arc(476 - i * 15, 190, 160, 15, color.WithAlpha(130));
        using var fading = new SKPaint { BlendMode = SKBlendMode.DstIn };
        // This runs after the shift to (690, 700) has ended, so the numbers are picture
        // coordinates again: full strength up to x 660, half at 760 and nothing from 860 on.
        fading.Shader = SKShader.CreateLinearGradient(new(660, 0), new(860, 0), [White, White.Clear()], SKShaderTileMode.Clamp);
        canvas.DrawPaint(fading);
        canvas.Restore();
    }

    static void FarJungle(SKCanvas canvas)
    {
        foreach (var (foot, size, color) in ((int, int, string)[])[(640, 70, "98DCC4"), (700, 90, "68C4A0")])
        {
            // Crowns are 2.8 sizes wide but only 2 apart, so for size 70 they are 196 wide every
            // 140 and leave no hole. The remainder, which may be negative, moves the foot up or
            // down by less than 31: by -1 at x -40 and by 18 at x 100. The mist follows each row,
            // so the nearer row stands in front of the farther one's haze.
            for (var x = -40; x < 1120; x += size * 2)
                canvas.Leafage(Around(x, foot + x * 7 % 31, size * 2.8f, size * 1.7f), size * 0.28f, Hex(color));
            canvas.Oval(540, foot + size * 0.6f, 700, size * 0.5f, Mist.WithAlpha(120), blur: 26);
        }
    }

    /// <summary>The columns that the volcano left when it was young, and the river's way down.</summary>
    static void Basalt(SKCanvas canvas)
    {
        var random = new Random(5);
        // The step uses the width of the column just drawn, and only then is the next width
        // picked. The 3 taken off makes neighbours overlap: the first column covers 130 to 170 and
        // the second starts at 167. Tone and width share one generator, so an extra draw from it
        // would change all columns after it.
        for (var (x, width) = (130, 40); x < 1090; x += width - 3, width = random.Next(30, 62))
        {
            var tone = Stone.Mix(Hex("7858A4"), random.NextSingle() * 0.6f);
            // Three boxes start at the same left edge, each narrower and lighter than the last,
            // which gives a column its lit side. The full width has to come first.
            foreach (var (share, light) in ((float, float)[])[(1, 0), (0.64f, 0.25f), (0.22f, 0.55f)])
                canvas.Box(new(x, 730, x + width * share, 908), 6, tone.Mix(Shadow, 0.2f).Lighter(light), tone.Mix(Shadow, 0.4f).Lighter(light * 0.8f));
        }
        canvas.Box(new(100, 740, 1100, 850), 0, Hex("0C4C70", 170), Hex("0C4C70", 0));
        canvas.Oval(420, 890, 420, 26, Mist.WithAlpha(170), blur: 16);
    }

    static void Fall(SKCanvas canvas)
    {
        using var fall = Svg("M566 740H676Q670 820 690 926H548Q572 820 566 740Z");
        canvas.Shape(fall, Colors("4CCCDC A0F4F0 F4FFFF"));
        // Remainders scatter the streaks without a generator. For i = 1 the top is 793, the length
        // 97 and the width 5. The foot moves away from x 620 in proportion to the distance from
        // it, so the streaks spread as the fall does. Each third one is blue and only 3 wide.
        for (var i = 1; i < 24; i++)
        {
            float x = 564 + i * 4.6f, top = 740 + i * 53 % 90;
            canvas.Straight(x, top, x + (x - 620) * 0.16f, top + 60 + i * 37 % 50, 3 + i % 3 * 2, i % 3 == 0 ? Hex("38A8CC", 130) : White.WithAlpha(190));
        }
        canvas.Glow(620, 920, 150, White.WithAlpha(170));
        // As 31 and 17 share no factor, the 17 balls get 17 different heights from 914 to 930.
        // They follow the streaks to hide their lower ends.
        for (var i = 0; i < 17; i++) canvas.Ball(544 + i * 9.6f, 930 - i * 31 % 17, 12 + i * 7 % 9, White, Hex("A4E8EC"));
    }

    /// <summary>What the volcano looks over, and the branch that carries a house.</summary>
    static void BeforeVolcano(SKCanvas canvas)
    {
        canvas.CoconutPalm(1010, 720, new(980, 566), 74, isWithered: false);
        canvas.CoconutPalm(940, 720, new(950, 630), 60, isWithered: false);
        // The tint hangs on x: only positions divisible by 3, here 900 and 300, turn yellowish, so
        // nudging a bush by one can change its colour.
        foreach (var (x, y, width) in ((int, int, int)[])
            [(170, 700, 210), (1060, 690, 260), (900, 682, 200), (440, 690, 190), (300, 716, 200), (560, 712, 180), (770, 712, 210), (980, 726, 190), (680, 726, 170)])
            canvas.Leafage(Around(x, y, width, width * 0.3f + 50), 17 + width * 0.04f, Leaf.Mix(x % 3 == 0 ? Hex("78C840") : DeepLeaf, 0.25f));
        foreach (var (x, length) in ((int, int)[])[(470, 60), (730, 90), (880, 70), (950, 110), (1040, 80)])
            canvas.Climber($"M{x} 750q-12 {length / 2} 6 {length}", 16, Leaf.Mix(DeepLeaf, 0.3f));
        const string branchLine = "M92 870Q150 740 300 726T640 700Q570 746 420 752T226 798Q156 836 92 960Z";
        SKRect area = new(80, 680, 660, 980);
        // The branch needs its own layer so that the fade at its left end erases only the branch
        // and not the valley behind it. Restore puts the layer on the picture, so the clip opened
        // in between has to be closed before that, which its using block does.
        canvas.SaveLayer(area, null);
        using var branch = Svg(branchLine);
        canvas.Across(branchLine, "9C5848 B87450 D8976A C88058");
        using (canvas.Inside(branch))
        {
            using SKPath moss = Svg("M150 770Q200 736 300 724T640 698"), underside = Svg("M640 706Q570 752 420 756T226 802Q156 840 92 964");
            canvas.ShapeLine(underside, 24, Shadow.WithAlpha(90), blur: 7);
            canvas.ShapeLine(moss, 17, Hex("B0D850", 230));
        }
        using (var grown = new SKPaint { BlendMode = SKBlendMode.DstIn }) // together with the trunk
        {
            // Nothing is left of the branch at x 100 and all of it from 150 on, which lets it run
            // softly into the trunk that GreatTree places near the left edge.
            grown.Shader = SKShader.CreateLinearGradient(new(100, 0), new(150, 0), [White.Clear(), White], SKShaderTileMode.Clamp);
            canvas.DrawRect(area, grown);
        }
        canvas.Restore();
        foreach (var turn in (int[])[62, 100, 136]) canvas.JungleLeaf(618, 706, 92, turn, 0.2f, Leaf, JungleLeafCut.Banana);
    }

    static void Clearing(SKCanvas canvas)
    {
        using var trodden = Svg("M500 1300Q560 1180 740 1180T1010 1300Q1040 1430 930 1540Q860 1640 940 1800T1020 2200H700Q740 1900 690 1760T560 1560Q384 1430 500 1300Z");
        canvas.ShapeLine(trodden, 30, Hex("0C6458", 120), blur: 12);
        canvas.Shape(trodden, Colors("FFE6A4 F4C484 B87C68 7C5070"));
        var random = new Random(4);
        for (var i = 0; i < 60; i++)
        {
            // All three numbers are drawn before the test, so a changed outline adds or drops
            // stones but does not shift the remaining ones. Sixty is the number of tries; those
            // that miss the path are skipped.
            float x = random.Next(500, 1000), y = random.Next(1200, 2150), size = random.Next(6, 30);
            if (trodden.Contains(x, y)) canvas.FoxWoodsStone(x, y, size, Hex("F0C098"));
        }
        canvas.GrassFringe(trodden, Hex("58BC58"));
        using var walk = Svg("M640 1180Q760 1230 900 1330T800 1600T860 1960");
        canvas.Tracks(walk, 22, Hex("8A4A60", 110));
    }

    static void RiverFromFall(SKCanvas canvas)
    {
        using var river = Svg(River);
        // Both strokes straddle the outline and the water then covers their inner halves. What
        // remains is a strip of brown bank, 8.5 of its 17, inside a wider green rim.
        canvas.ShapeLine(river, 44, Hex("C8EC70"), blur: 5);
        canvas.ShapeLine(river, 17, Hex("A0705C"));
        canvas.Shape(river, Colors("D4FFE8 64E4D0 20B4BC 1088A4 0C6494 0C4C84"));
        // The clip is set before the shade is shifted, so the shifted, blurred stroke still ends
        // at the water's edge. Ripples may likewise be thrown across the whole width, and the clip
        // drops what falls on land.
        using (canvas.Inside(river))
        {
            using (canvas.At(-5, 9)) // the bank's shade, but none where the fall's foam is bright
            {
                using var shade = Strokes.Fill(1060, 1300, Hex("084468", 0), Hex("084468", 130));
                shade.Style = SKPaintStyle.Stroke;
                shade.StrokeWidth = 34;
                shade.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 7);
                canvas.DrawPath(river, shade);
            }
            canvas.Oval(130, 1060, 260, 46, Hex("0C5474", 120), blur: 18); // the great tree's shade
            var random = new Random(8);
            for (var i = 0; i < 230; i++)
            {
                // Squaring crowds the ripples towards the fall and spreads them out in front.
                // Halfway, at i = 115, y is 1212.5 and the thickness 3.8, against 900 and 1.8 at
                // the start, while length and colour change with the same value.
                var near = i / 230f;
                float x = random.Next(720), y = 900 + 1250 * near * near, half = 8 + near * random.Next(20, 70);
                canvas.Oval(x, y, half, 1.8f + 4 * near, Hex("E4FFF0").Mix(Hex("50D4DC"), near).WithAlpha((byte)random.Next(60, 170)));
            }
        }
        canvas.GrassFringe(river, Leaf);
        foreach (var (x, y, size) in ((int, int, int)[])
        [
            (240, 994, 34), (272, 998, 22), (446, 956, 30), (690, 1000, 38), (702, 1026, 24), (714, 936, 36), (706, 966, 24), (684, 1060, 46), (662, 1096, 30), (636, 1128, 50), (598, 1158, 34), (574, 1186, 46), (524, 1232, 60), (484, 1262, 40), (424, 1372, 54),
            (410, 1408, 74), (396, 1452, 44), (402, 1590, 66), (412, 1640, 96), (440, 1690, 60), (566, 1900, 90), (600, 1950, 130),
        ])
            canvas.FoxWoodsStone(x, y, size, Stone.Lighter(0.2f));
        // The fall comes last because its foot and foam have to cover the river's straight upper
        // edge.
        Fall(canvas);
    }

    static void Undergrowth(SKCanvas canvas)
    {
        foreach (var (x, y, size) in ((int, int, int)[])[(500, 916, 70), (440, 910, 90), (360, 916, 76), (736, 920, 80), (728, 990, 60), (920, 930, 110), (1010, 950, 130)])
            canvas.Fern(x, y, size, Hex("58C45C"));
        foreach (var (x, y, length, turn) in ((int, int, int, int)[])[(1060, 1090, 190, -36), (1070, 1100, 200, -68), (1080, 1080, 190, -6)])
            canvas.JungleLeaf(x, y, length, turn, -0.3f, Leaf, JungleLeafCut.Monstera);
        foreach (var (x, y, size) in ((int, int, int)[])[(470, 1560, 90), (520, 1740, 130), (600, 1900, 130), (450, 1470, 70)]) canvas.Fern(x, y, size, Hex("48B464"));
        canvas.Drift(new(430, 1580, 620, 1860), 19, Hibiscus, White, Hex("FFD24A"));
        canvas.Drift(new(940, 1100, 1080, 1240), 15, Hibiscus, Hex("FFE27A"));
        canvas.Drift(new(664, 966, 764, 1030), 10, White, Hex("FFB0D0"));
        // The two ledges carry objects: this one is under the stalk that BigHibiscus starts at
        // (275, 1466), the next under the cup that GiantsCup stands at (486, 1086).
        canvas.Ledge(275, 1476, 96, 40, Stone, Moss);
        canvas.Ledge(486, 1078, 106, 26, Stone, Moss);
        canvas.Rod(560, 836, 566, 960, 11, Bark);
        canvas.Rod(606, 800, 512, 878, 19, Hex("C8D468"));
    }

    static void GreatTree(SKCanvas canvas)
    {
        canvas.Trunk(50, 1010, 190, 1400, Bark);
        foreach (var (x, y, size) in ((int, int, int)[])[(214, 1024, 70), (20, 1070, 130), (110, 1060, 90)]) canvas.Fern(x, y, size, Leaf);
        canvas.Climber("M96 1010Q20 880 76 740T46 400T110 60", 30, Leaf, Hibiscus, Hex("FFD0E0"));
        foreach (var (x, y, width, height) in ((int, int, int, int)[])[(180, -110, 640, 330), (20, 60, 330, 260)])
            canvas.Leafage(Around(x, y, width, height), 44, DeepLeaf);
        foreach (var (x, y, turn) in ((int, int, int)[])[(40, 120, 150), (140, 70, 130), (230, 0, 166), (330, -30, 118), (440, -70, 140)])
            canvas.JungleLeaf(x, y, 230, turn, 0.15f, Leaf.Mix(DeepLeaf, 0.5f), JungleLeafCut.Banana);
    }

    static void Foreground(SKCanvas canvas)
    {
        foreach (var (x, y, size) in ((int, int, int)[])[(90, 1640, 70), (230, 1700, 96), (60, 1790, 110), (330, 1830, 90)]) LilyPad(canvas, x, y, size);
        foreach (var (x, y, length, turn) in ((int, int, int, int)[])
            [(1120, 1720, 300, -74), (1120, 1800, 380, -46), (1130, 2180, 560, -30), (1060, 2230, 520, -8), (-30, 2200, 430, 24), (60, 2250, 420, 52)])
            canvas.JungleLeaf(x, y, length, turn, turn < 0 ? -0.3f : 0.3f, DeepLeaf, length > 500 ? JungleLeafCut.Banana : JungleLeafCut.Monstera);
        // The remainder of x serves as the tilt, giving 10, 30 and 40 for the three flowers;
        // shifting one sideways turns it too.
        foreach (var (x, y, size) in ((int, int, int)[])[(1010, 1840, 150), (930, 1900, 110), (40, 1900, 130)])
            canvas.Thing("hibiscus", x, y, size, turn: x % 50, shadow: 6);
    }

    static void LilyPad(SKCanvas canvas, float x, float y, float half)
    {
        // The pad is written for a half width of 100 and scaled, flower included. A lotus sits
        // only on pads above 80, so of the four in Foreground the one of 70 stays bare.
        using var place = canvas.At(x, y, scale: half / 100);
        canvas.Oval(6, 16, 100, 38, Hex("083C6C", 150), blur: 6);
        using var pad = Svg("M0 0L96-14Q84-40 0-40Q-100-36-100 0Q-96 38 0 40Q88 38 100 8Z");
        canvas.Body(pad, Hex("48B868"));
        if (half > 80) canvas.Thing("lotus", -10, -34, 110, shadow: 5);
    }

    static void Tito(SKCanvas canvas, bool isWorn)
    {
        // The origin is the top of the ropes, so the turn tips ropes, seat and passenger together,
        // by -4 or 6. When worn, a banana lies where the monkey would swing.
        using var place = canvas.At(322, 738, turn: isWorn ? -4 : 6);
        foreach (var side in (int[])[-52, 52]) canvas.Rod(side, 0, side, 190, 6, Hex("A8C858"));
        canvas.Rod(-70, 194, 70, 194, 16, Bark);
        if (isWorn) canvas.Thing("banana", 0, 158, 70);
        else using (canvas.At(0, 188, scale: 0.93f)) canvas.SwingingMonkey();
    }

    static void Palm(SKCanvas canvas, bool isWorn)
    {
        using var faded = canvas.Weathered(isWorn);
        canvas.CoconutPalm(742, 988, new(790, 800), 122, isWorn);
    }

    static void StoneGrandpa(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(isWorn ? 808 : 822, isWorn ? 1286 : 1272, turn: isWorn ? 9 : 0);
        // This is the extension method of the same name on the canvas and not a call back into
        // this one; Canoe and GiantsCup do the same.
        canvas.StoneGrandpa(isWorn);
        if (isWorn) canvas.Climber("M84-6Q20-50 60-110T-40-200", 24, LeafageArt.Ivy);
        else foreach (var (x, size) in ((int, int)[])[(-40, 58), (4, 66), (52, 86)]) canvas.Thing("hibiscus", x, -200, size, turn: x, shadow: 4);
    }

    static void Canoe(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(0, 16);
        canvas.Oval(290, 1208, 118, 15, Hex("0C4C78", 140), blur: 7);
        // The clip ends at y 1210 and cuts off the hull there, which makes the boat sit in the
        // water. It is set before the boat is turned, so the waterline stays level even at a tilt
        // of 24. The white ring afterwards hides the cut.
        using (canvas.Inside(new SKRect(146, 1026, isWorn ? 410 : 436, 1210)))
        using (canvas.At(isWorn ? 306 : 290, isWorn ? 1240 : 1218, turn: isWorn ? 24 : -2))
        using (canvas.Weathered(isWorn))
            canvas.Canoe(240, Hex("FF6F5C"), isWorn ? "seedling" : null, isHoled: isWorn);
        canvas.OvalLine(290, 1210, 116, 10, 4, White.WithAlpha(150));
    }

    static void GiantsCup(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(isWorn ? 560 : 486, isWorn ? 1054 : 1086, turn: isWorn ? -64 : 0, scale: 0.92f);
        canvas.GiantsCup(isWorn);
        if (isWorn)
        {
            // The turn of 64 cancels the cup's -64, so the frog sits upright on a cup that lies on
            // its side.
            canvas.Thing("frog", -22, -152, 70, turn: 64, shadow: 3);
            return;
        }
        canvas.Straight(24, -222, 10, -146, 17, Hex("7CE4F4"));
        canvas.Straight(21, -222, 7, -146, 5, White);
        // C# keeps the sign in a remainder, so the radii for x = -26, -9, 8, 25 and 42 are 7, 6,
        // 11, 10 and 9.
        for (var x = -26; x < 44; x += 17) canvas.Ball(x, -144, 9 + x % 6, White, Hex("84DCF0"));
        foreach (var side in (int[])[-104, -76]) canvas.Rod(side, 6, side + 34, -176, 7, Hex("FFD07C"));
        // Rungs are 28 wide like the gap between the rails and move 5 to the right for 24 up,
        // close to the rails' lean of 34 in 182.
        for (var i = 0; i < 7; i++) canvas.Rod(-100 + i * 5, -14 - i * 24, -72 + i * 5, -14 - i * 24, 6, Hex("FFD07C"));
    }

    /// <summary>Half a nut with a skin. Without one it lies in the sand, and a spider has moved in.</summary>
    static void CoconutDrum(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(isWorn ? 846 : 856, 1002, scale: 0.84f);
        canvas.GroundShadow(0, 0, 62);
        using var weathered = canvas.Weathered(isWorn);
        if (isWorn)
        {
            canvas.Rod(-40, 20, 12, 12, 8, Hex("F4C078"));
            // Read from the last to the first, these bring the shell's middle, (0, -46), to the
            // origin, turn it there and set it down at (30, -44). The stick is drawn before them
            // and so keeps lying flat. No call here undoes them; that happens when the usings
            // above end.
            canvas.Translate(30, -44);
            canvas.RotateDegrees(-74);
            canvas.Translate(0, 46);
        }
        using SKPath shell = Svg("M-62-88Q-72-30-40-6Q0 10 40-6Q72-30 62-88Z"),
            lacing = Svg("M-60-84L-48-56L-34-78L-18-52L0-74L18-52L34-78L48-56L60-84");
        canvas.Body(shell, Hex("A8603C"));
        using (canvas.Inside(shell))
            for (var i = 0; i < 40; i++)
            {
                // The fibres are spread by remainders: i = 1 starts at (-25, -47) and ends at
                // (-22, -32). The factor 0.88 draws each lower end inwards, as the shell narrows,
                // and the clip trims those that run past its bottom.
                float x = -62 + i * 37 % 124, y = -70 + i * 23 % 66;
                canvas.Straight(x, y, x * 0.88f, y + 15, 2.5f, i % 3 == 0 ? Hex("5E2C34", 150) : Hex("E8A870", 170));
            }
        foreach (var (x, y) in ((int, int)[])[(-15, -32), (15, -32), (0, -15)]) canvas.Oval(x, y, 7, 6, Hex("4A2030")); // every coconut has three eyes
        if (!isWorn) canvas.ShapeLine(lacing, 4, Hex("FFE0A8"));
        canvas.Oval(0, -90, 66, 22, Hex("7C3C40"));
        canvas.Oval(0, -92, 62, 19, Hex("FFFAEC"));
        if (isWorn)
        {
            canvas.Oval(0, -91, 49, 13, Hex("3C2040"));
            canvas.Thing("spider-web", 6, -91, 54, turn: 74);
            return;
        }
        canvas.Oval(0, -93, 55, 15, Hex("FFE9BE"));
        foreach (var side in (int[])[-1, 1])
        {
            canvas.Rod(side * 8, -100, side * 46, -132, 8, Hex("F4C078"));
            canvas.Ball(side * 8, -102, 11, Hex("FF8CB4"), Hex("B8306C"));
        }
    }

    static void BigHibiscus(SKCanvas canvas, bool isWorn)
    {
        using var weathered = canvas.Weathered(isWorn);
        // Wear adds a fifth to each turn, so -78 becomes -93.6 and the leaves hang lower. CopySign
        // makes each leaf bend to the side it leans to.
        foreach (var turn in (int[])[-78, 80, -46, 48])
            canvas.JungleLeaf(275, 1466, 110, isWorn ? turn * 1.2f : turn, MathF.CopySign(0.3f, turn), Leaf, JungleLeafCut.Banana);
        // The flower's position depends on the end of this stalk: bent over it stops at (346,
        // 1372) with a small flower below it, upright at (275, 1380) with the large one on top.
        using var stalk = Svg(isWorn ? "M275 1466Q270 1330 320 1330Q350 1334 346 1372" : "M275 1466V1380");
        canvas.Rod(stalk, 12, Hex("4CB454"));
        if (isWorn) canvas.Thing("hibiscus", 342, 1400, 84, turn: 160);
        else canvas.Thing("hibiscus", 275, 1362, 204, shadow: 6);
    }

    /// <summary>Until the ground is still, it stays in a bush. Trace is what tells who that is.</summary>
    static void Shy(SKCanvas canvas, bool isWorn, float x, float y, Action<SKCanvas> animal, Action<SKCanvas> trace, float size = 1)
    {
        using var place = canvas.At(x, y, scale: size);
        if (!isWorn)
        {
            animal(canvas);
            return;
        }
        // The trace goes first so that the bush covers its root and only the rest sticks out; the
        // eyes go last, on top of the leaves. The size scales the bush as well as the animal.
        trace(canvas);
        canvas.GroundShadow(0, 0, 64);
        canvas.Leafage(new(-74, -84, 70, 2), 15, Leaf);
        foreach (var (blossomX, blossomY, radius) in ((int, int, int)[])[(46, -66, 12), (58, -50, 9), (-54, -26, 10)])
            canvas.Blossom(blossomX, blossomY, radius, Hibiscus);
        canvas.EyesInTheDark(0, -36, 56);
    }
}

/*
 * Paints five dessert landscapes on a Skia canvas, in a scene 1080 units wide. Each entry of All
 * pairs two painters: the first lays a sky and builds a whole scene on it, the second lays no sky
 * of its own and adds shores, sweets and animals. Depth comes from call order, since later shapes
 * cover earlier ones, so the order of statements, and of tuples in the lists, is part of the
 * picture. Changes of place, turn, scale or clip are held by using scopes, whose end takes them
 * back. The painters keep no state between calls and share just the colour fields and the helpers
 * at the end.
 */
using Velmora.Game.Merge;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A land that was baked, whipped and melted. Whatever a dessert can be, it is here as large as a mountain.</summary>
static class SugarHills
{
    /// <summary>
    /// Static fields are initialised in the order they are written, so this list is built before
    /// the colours below it. That works because the entries are references to methods; an entry
    /// that read Plum or Pink here would get the default colour.
    /// </summary>
    public static readonly Background[] All =
    [
        new(DoughnutLagoon, BakersBeach),
        new(SundaePeaks, MintAndCherries),
        new(CocoaFalls, BearInCocoa),
        new(LollipopLight, SnailAmongLollipops),
        new(JellyNight, BiscuitRafts),
    ];

    static readonly SKColor Plum = Hex("5A1C50"), Cream = Hex("FFF3E2"), Pink = Hex("FF86B4"), Lilac = Hex("B48CF4"), Cherry = Hex("F02C54"), Cocoa = Hex("7A3830");

    /// <summary>At noon, seen from under an awning: an island with a hole in which one can bathe.</summary>
    static void DoughnutLagoon(SKCanvas canvas)
    {
        canvas.Backcloth(SceneFrame.Top, 640, Colors("2470E8 3C9CF8 6CC0F8 ACDCF8"));
        canvas.Rays(800, 190, 1300, 20, Hex("FFFBE0", 70));
        canvas.Glow(800, 190, 400, White, Hex("FFF8D0", 130), Hex("FFF4D0", 0));
        foreach (var (x, width) in new[] { (130, 520), (990, -460), (560, 300) }) canvas.Billow(x, 690, width, Hex("FFE4EE"), Hex("F0A0CC"));
        // The sea begins at 620, 20 units above the end of the sky, so that no gap can open
        // between them.
        canvas.Box(new(0, 620, 1080, SceneFrame.Bottom), 0, Colors("88E4E4 5CD4DC 34BCDC 1C9CD0 1C74BC 1C58A4"));
        WaterArt.Glitter(canvas, new(0, 640, 1080, 1400), 90);
        canvas.Doughnut(540, 930);
        canvas.Parasol(800, 812, 330, Hex("FFC83C"), true, hasShadow: false);
    }

    static void BakersBeach(SKCanvas canvas)
    {
        // The outline runs 20 units past both sides of the scene, which keeps the upright edges of
        // the beach out of sight.
        using var beach = Svg("M-20 1330Q140 1270 330 1370T700 1500T1100 1400V2180H-20Z");
        // Both lines of surf are drawn before the sand. The fill then hides their inner halves, so
        // about 35 of the 70 units and 13 of the 26 are left on the water side.
        canvas.ShapeLine(beach, 70, Hex("C8FFF4", 110), blur: 12);
        canvas.ShapeLine(beach, 26, White, blur: 3);
        canvas.Shape(beach, Colors("FFEFC8 FFDCA4 FFC088 F09078 C8607C 8C3C78"));
        // The clip holds for this one loop and keeps the sprinkles off the water.
        using (canvas.Inside(beach))
            foreach (var (x, y) in new[] { (130, 1800), (980, 1780) }) canvas.Sprinkles(x, y, 330, 50);
        foreach (var (x, y, size, turn) in new[] { (430, 1890, 50, -24), (640, 1896, 46, 18), (500, 2130, 60, -8) })
            using (canvas.At(x, y, turn)) canvas.Scallop(0, 0, size, Hex("F09838")); // madeleines
        // On each side the list runs down the scene, so that a nearer macaron covers the one
        // behind it. Those left of the middle, x below 540, are turned by -8, the others by 10.
        foreach (var (x, y, width, color) in new[]
        {
            (60, 1640, 150, Hex("8CE0C8")), (1010, 1600, 130, Pink), (150, 1890, 210, Pink), (60, 1960, 230, Hex("FFD060")),
            (960, 1880, 230, Lilac), (250, 2010, 180, Hex("8CE0C8")), (860, 2020, 210, Hex("FFD060")),
        })
            canvas.Macaron(x, y, width, color, x < 540 ? -8 : 10);
        DoughnutRing(canvas, 850, 1306);
        using (canvas.At(230, 1374, scale: 1.12f))
        {
            canvas.RoundCrab(Cherry);
            canvas.CrabClaw(Cherry, isRight: true);
        }
        canvas.Valance(52, 66, [Cherry, Cream], hasLamps: false);
    }

    /// <summary>There are small ones, too, and they swim.</summary>
    static void DoughnutRing(SKCanvas canvas, float x, float y)
    {
        // The scopes in this method nest and are undone in reverse order on return. Everything
        // below is measured in the doughnut's own units, at 0.3 of full size.
        using var place = canvas.At(x, y, -3, 0.3f);
        canvas.Doughnut(0, 0);
        // The clip stands in for the front rim: it is open far upwards, to -800, but ends in a
        // curve near y = 54. What reaches lower is cut off, so the swimmer seems to sit in the
        // hole.
        using var hole = Svg("M-230-800H230V-20Q200 50 0 54T-230-20Z");
        using var clip = canvas.Inside(hole);
        // The scales multiply, 0.3 * 4 = 1.2, so the penguin comes out larger than the ring's
        // scale suggests. Its origin at 190 lies below the clip's lower edge.
        using var seat = canvas.At(0, 190, scale: 4);
        canvas.Penguin(Cherry, hasTray: false);
    }

    /// <summary>Early in the morning the sauce runs down from three summits, into the pockets of a waffle as wide as the land.</summary>
    static void SundaePeaks(SKCanvas canvas)
    {
        SKColor mint = Hex("8CE8C4"), vanilla = Hex("FFE9A8"), sauce = Hex("8C3C38");
        canvas.Backcloth(SceneFrame.Top, 900, Colors("2498C8 3CB8CC 74D0C4 FFDC94 FFBC70"));
        canvas.Rays(540, 700, 1300, 18, Hex("FFFCE0", 110));
        canvas.Glow(540, 700, 800, Hex("FFFCE0"), Hex("FFE898", 180), Hex("FFD47C", 60), Hex("FFD47C", 0));
        foreach (var (x, y, width) in new[] { (120, 420, 360), (980, 340, -400) }) canvas.Billow(x, y, width, White, Hex("FFD8B0"));
        canvas.WaffleHill(860, new(540, 700));
        // The wafers come before the scoops, which hide their lower ends and make them look stuck
        // in.
        foreach (var (x, y, turn) in new[] { (770, 800, 22), (850, 830, 30) }) canvas.WaferRoll(x, y, 520, 74, turn);
        canvas.Scoop(160, 830, 250, vanilla, Hex("FF9C3C"));
        canvas.Scoop(940, 870, 220, Pink.Lighter(0.2f), Hex("E8487C"));
        canvas.Scoop(520, 800, 320, mint, sauce);
        // The cherry reaches down to 432 + 66 = 498, a little below the top of the middle scoop at
        // 800 - 320 = 480, so it rests in the sauce. Move the two together.
        canvas.CherryBall(520, 432, 66);
    }

    static void MintAndCherries(SKCanvas canvas)
    {
        canvas.Falloff(new(540, 900), 1500, "FFFFFF FFFFFF FFF0D8 D89C8C");
        // Inside the callback x is counted from the middle of the scene: -540 is the left edge,
        // and the stalk starts out of sight at -620.
        canvas.OnBothSides(() =>
        {
            using (var stalk = Svg("M-620 110Q-570-20-410-110T-190-180")) canvas.Rod(stalk, 16, Hex("3CB478"));
            foreach (var (x, y, size, turn) in new[]
            {
                (-560, -40, 300, 130), (-410, -110, 290, 165), (-250, -170, 260, 150), (-520, 60, 210, 100), (-520, 1990, 250, -20),
                (-410, 2040, 260, 30),
            })
                canvas.MintLeaf(x, y, size, turn);
        });
        foreach (var (x, y, radius) in new[] { (70, 1916, 86), (200, 1960, 76), (1000, 1910, 90), (870, 1970, 70) }) canvas.CherryBall(x, y, radius);
        using (canvas.At(230, 1368, scale: 1.5f))
        {
            canvas.GroundShadow(0, 0, 44);
            canvas.HungryMouse();
        }
    }

    /// <summary>The sun sets as a slice of orange, and lights a river of cocoa that comes down from it between broken bars of chocolate.</summary>
    static void CocoaFalls(SKCanvas canvas)
    {
        canvas.Backcloth(SceneFrame.Top, 780, Colors("4C1C68 A02C6C E8584C FF9C48 FFD888"));
        canvas.Rays(540, 600, 1300, 16, Hex("FFE0A0", 70));
        canvas.Glow(540, 600, 760, Hex("FFF4B8"), Hex("FFC860", 200), Hex("FF9440", 90), Hex("FF9440", 0));
        canvas.OrangeSlice(540, 560, 270);
        // The river drawn next covers all below 740, which turns these balls into hills. The one
        // with radius 170 has its top at 830 - 170 = 660 and shows 80 units.
        foreach (var (x, radius) in new[] { (90, 150), (1000, 170), (300, 100), (800, 90) }) canvas.Ball(x, 830, radius, Hex("E88858"), Hex("8C3450"));
        canvas.Box(new(0, 740, 1080, SceneFrame.Bottom), 0, Colors("FFC878 E08C54 B05C48 8C3C48 5C2450"));
        canvas.Oval(540, 1270, 700, 60, Hex("4C1C44", 150), blur: 26);
        // The two steps are chained: this one ends at 910 with a half width of 130, and the lower
        // one starts with the same two numbers. Change them in both calls. The bars between the
        // calls are partly covered by the lower pool.
        CocoaStep(canvas, 730, 60, 810, 910, 130);
        BrokenBars(canvas, (340, 930, 56, 3, -8), (750, 920, 58, 3, 7), (210, 960, 64, 4, 5), (900, 950, 66, 4, -6), (60, 990, 70, 4, -9), (1040, 980, 70, 5, 8));
        CocoaStep(canvas, 910, 130, 1000, 1230, 230);
        BrokenBars(canvas, (190, 1170, 96, 3, 7), (900, 1180, 98, 3, -8), (20, 1270, 120, 4, -7), (1080, 1280, 120, 4, 9));
    }

    static void BearInCocoa(SKCanvas canvas)
    {
        canvas.Falloff(new(540, 700), 1700, "FFFFFF FFFFFF FFE8D8 C8889C");
        // The circle is squashed into a surface seen at a slant: 660 units across from the centre,
        // but about 409 up and down.
        using (canvas.At(540, 1780))
        {
            canvas.Scale(1, 0.62f);
            canvas.ShownBy(default, 660, () => // cream that somebody has stirred in
            {
                // The layer gathers the whole whirl and blurs it as one picture when Restore puts
                // it back. Without that call the layer would stay open and take in what is drawn
                // next.
                using var soft = new SKPaint { ImageFilter = SKImageFilter.CreateBlur(7, 7) };
                canvas.SaveLayer(soft);
                canvas.Whirl(660, Colors("7C3844 E8A47C 98484C FFD4AC"));
                canvas.Restore();
            }, core: 0.3f);
        }
        foreach (var (x, y, size, turn) in new[]
        {
            (64, 1590, 90, -12), (1020, 1580, 100, 14), (150, 1850, 150, 10), (30, 1900, 170, -16),
            (960, 1850, 160, -8), (1060, 1930, 170, 12), (270, 1960, 120, -6), (800, 1990, 130, 9), (90, 2080, 190, 7),
        })
            canvas.Marshmallow(x, y, size, turn);
        using (canvas.At(560, 1902, scale: 0.9f)) canvas.PaddlingDuck(Hex("FFDC70"));
        BathingBear(canvas, 240, 1376);
        // These lie in the cup, a quarter turn further than the given angle: -24 becomes 66 and 14
        // becomes 104.
        foreach (var (x, y, turn) in new[] { (410, 2060, -24), (690, 2090, 14) }) canvas.WaferRoll(x, y, 190, 30, turn + 90);
        // The two strings make one path, and the break falls between whole commands. The sides lie
        // 20 units outside the scene, so the dripping lower edge is the one that shows.
        using var melting = Svg("M-20-260H1100V96C1100 250 1034 250 1034 110C1034 40 984 40 984 90C984 190 916 190 916 60C916-20 866-10 866 20C866 80 806 80 806 10Q790-80 746-112C746-60 690-60 690-120Q640-160 596-130C596-84 548-84 548-140"
            + "Q500-170 452-130C452-76 400-76 400-120Q330-90 284 0C284 110 216 110 216 10C216-30 166-30 166 40C166 240 90 240 90 100C90 40 46 50 46 110C46 190-20 190-20 96Z");
        using (canvas.At(4, 16)) canvas.ShapeLine(melting, 14, Hex("3C0C38", 110), blur: 10);
        canvas.Shape(melting, Colors("3C1430 6C2C34 B0583C"));
        // Clipped to the chocolate, the bright line shifted up by 6 leaves a rim of light just
        // inside the drips and does not spill over the shadow outside.
        using (canvas.Inside(melting))
        {
            using (canvas.At(0, -6)) canvas.ShapeLine(melting, 20, Hex("FF9458", 170), blur: 9);
            foreach (var (x, y, high) in new[]
            {
                (1052, 120, 50), (938, 70, 40), (826, 0, 30), (238, 10, 40), (112, 90, 60), (4, 90, 40),
            })
                canvas.Oval(x, y, 7, high, Hex("FFE0C0", 210), blur: 3);
        }
    }

    /// <summary>The sun stands behind a lollipop, and paints the hills with its colours.</summary>
    static void LollipopLight(SKCanvas canvas)
    {
        var colors = Colors("FF5C94 FFC8C0 FFB838 FFC8C0 7C8CFF FFC8C0");
        // Rays, glows, stick and disc all hang on this point, so the lollipop stays in front of
        // the sun if it is moved.
        SKPoint sun = new(440, 1000);
        canvas.Backcloth(SceneFrame.Top, 960, Colors("4C48C4 7C64E0 B884F0 F4A8D8 FFD0B0"));
        // Colours 0, 2 and 4 are the strong ones; the pale ones between them get no rays. The
        // three fans are turned by 0, 20 and 40, so that they do not fall on each other.
        foreach (var (i, color) in colors.Index())
            if (i % 2 == 0) using (canvas.At(sun.X, sun.Y, i * 10)) canvas.Rays(0, 0, 1250, 6, color.Lighter(0.3f).WithAlpha(120));
        canvas.Glow(sun.X, sun.Y, 620, Hex("FFF8D8"), Hex("FFE8B0", 200), Hex("FFC8C0", 70), Hex("FFC8C0", 0));
        canvas.Hill(new(880, 40, 2.2f), Hex("F4B4E4"), Hex("A46CD8"));
        foreach (var (x, y, size, turn) in new[]
        {
            (170, 820, 74, -6), (90, 900, 100, -10), (900, 830, 66, 6), (1000, 900, 110, 10), (820, 890, 60, 3),
        })
            canvas.Lollipop(x, y, size, turn, Pink, Cream, Lilac, Cream);
        // The nearer hill comes after the far lollipops and hides the feet of their sticks.
        canvas.Hill(new(1010, 46, 5f), Hex("F8A4D0"), Hex("7C4CC0"));
        foreach (var (x, y, radius, color) in new[]
        {
            (70, 1190, 110, Lilac), (1030, 1180, 120, Pink), (170, 1240, 70, Pink), (920, 1230, 70, Lilac),
        })
            canvas.SpunSugar(x, y, radius, color);
        // The stick starts at the centre of the disc, which is drawn over it and hides the upper
        // end.
        canvas.Rod(sun.X, sun.Y, sun.X, 1960, 43, Hex("FFE8F4"));
        using (canvas.At(sun.X, sun.Y)) canvas.SwirlDisc(330, colors);
        // This second glow lies on top of the disc, so the sun seems to shine through the sugar.
        canvas.Glow(sun.X, sun.Y, 230, Hex("FFFCE0", 210), Hex("FFF4C0", 70), Hex("FFF0C0", 0));
    }

    static void SnailAmongLollipops(SKCanvas canvas)
    {
        canvas.Falloff(new(540, 1000), 1500, "FFFFFF FFFFFF F0D8FF 9C7CD0");
        foreach (var (x, y, radius, color) in new[]
        {
            (30, -70, 190, Lilac), (230, -150, 150, Pink), (10, 80, 110, Pink), (1050, -70, 190, Pink), (850, -150, 150, Lilac),
            (1075, 84, 116, Lilac),
        })
            canvas.SpunSugar(x, y, radius, color);
        foreach (var (x, y, radius, color) in new[]
        {
            (10, 1640, 100, Lilac), (1080, 1620, 110, Pink), (540, 2070, 230, Pink), (120, 2110, 240, Lilac), (960, 2110, 240, Lilac),
            (0, 1960, 130, Pink), (1080, 1960, 130, Pink),
        })
            canvas.SpunSugar(x, y, radius, color);
        // Each side lists three lollipops from small to large, and i % 3 gives the matching ones
        // the same colours: 0 and 3 orange, 1 and 4 blue, 2 and 5 pink.
        foreach (var (i, (x, y, radius, turn)) in new[]
        {
            (330, 1950, 60, 8), (80, 1800, 70, -12), (200, 1860, 92, -6), (750, 1960, 62, -8), (1010, 1790, 74, 12), (880, 1870, 90, 6),
        }.Index())
            canvas.Lollipop(x, y, radius, turn, i % 3 == 0 ? Colors("FFC040 FFF0D8") : i % 3 == 1 ? Colors("7C8CFF FFF0D8") : Colors("FF5C94 FFF0D8"));
        canvas.Rod(890, 1440, 860, 1860, 16, Cream); // she sits on a candyfloss
        using (canvas.At(884, 1276, scale: 1.2f)) canvas.RacingSnail();
        // Drawn last, it covers the upper end of the stick at 1440 and the foot of the snail: it
        // spans 1248 to 1480.
        canvas.SpunSugar(890, 1364, 116, Pink);
    }

    /// <summary>By night the jellies glow, as if somebody had left a lamp on in each.</summary>
    static void JellyNight(SKCanvas canvas)
    {
        canvas.Backcloth(SceneFrame.Top, 1290, Colors("0C1450 1C2880 3840AC 7048B8 C05CB0"));
        canvas.Stars(new(0, SceneFrame.Top, 1080, 700), 90, Hex("FFF0D8"));
        canvas.Croissant(850, 480, 130);
        canvas.Box(new(0, 1290, 1080, SceneFrame.Bottom), 0, Colors("9C54B8 5C3CA4 3C348C 302C80"));
        // The same method is handed to Reflection below, so a change to the jellies shows in the
        // water as well. It must go on drawing from its canvas argument alone.
        Jellies(canvas);
        canvas.Reflection(1345, 120, Jellies);
    }

    static void BiscuitRafts(SKCanvas canvas)
    {
        canvas.OnBothSides(() =>
        {
            SugarLamps(canvas, "M-570-40Q-350 260-70-280", Colors("FFC04C FF86B4 7CE090 6CA8FF"));
            SugarLamps(canvas, "M-570 150Q-450 200-370-280", Colors("FF86B4 FFC04C"));
            using var shore = Svg("M-580 1600C-470 1590-420 1650-440 1730S-270 1860-240 1960S-310 2110-320 2200H-580Z");
            // The wide glow goes under the shore and keeps its outer half; the thin line goes over
            // it and is seen whole.
            canvas.ShapeLine(shore, 40, Hex("FFB8E8", 110), blur: 12);
            canvas.Shape(shore, Colors("D8A8F0 9C70D0 5C44A8"));
            canvas.ShapeLine(shore, 7, Hex("FFE8FF", 200), blur: 2);
        });
        foreach (var (x, y, size) in new[] { (420, 1500, 74), (440, 1890, 44), (640, 1900, 46), (480, 2120, 64), (690, 2136, 60) })
        {
            Raft(canvas, x, y, size);
            canvas.CakeCandle(x, y, size * 0.9f, Pink);
        }
        Raft(canvas, 890, 1360, 110);
        using (canvas.At(890, 1356, scale: 1.1f)) canvas.GingerbreadChild();
        foreach (var (x, y, size, color) in new[]
        {
            (70, 1640, 110, Hex("58E0C0")), (1010, 1630, 120, Pink), (60, 1926, 220, Pink), (230, 1940, 150, Hex("FFC04C")),
            (1010, 1926, 220, Hex("6CA8FF")), (860, 1940, 150, Hex("7CE090")),
        })
        {
            // The glow sits above the foot and grows with the sweet: for 220 it is 88 higher and
            // reaches 330. As glow and gumdrop are drawn in turn, a later glow also tints the
            // neighbours drawn before it.
            canvas.Glow(x, y - size * 0.4f, size * 1.5f, color.WithAlpha(150));
            canvas.Gumdrop(x, y, size, color);
        }
    }

    /// <summary>White as a marshmallow, up to his chin in the warm; the cocoa reaches to y.</summary>
    static void BathingBear(SKCanvas canvas, float x, float y)
    {
        canvas.Oval(x, y, 150, 26, Hex("4C1C34", 130), blur: 8);
        // The clip ends at y, the surface of the cocoa. The body is centred 60 below it with a
        // half height of 104, so 44 units of it show under the head.
        using (canvas.Inside(new SKRect(x - 200, y - 300, x + 200, y)))
        {
            canvas.SoftOval(x, y + 60, 98, 104, White, 14);
            using var head = canvas.At(x, y - 74, -4, 1.42f);
            canvas.WhiteBearHead();
        }
        // The ripples reach below y and must wait until the clip is gone. The inner one is as wide
        // as the body, 98 to each side.
        canvas.OvalLine(x, y + 2, 98, 13, 5, Hex("FFE4C4", 210));
        canvas.OvalLine(x, y + 8, 146, 22, 4, Hex("FFE4C4", 110));
    }

    /// <summary>A biscuit that swims.</summary>
    static void Raft(SKCanvas canvas, float x, float y, float half)
    {
        canvas.LampReflection(x, y + half * 0.2f, Hex("FFC070", 90));
        // The darker oval, lower by a tenth of half, shows as the thickness of the biscuit: 11
        // units for a half of 110.
        canvas.Oval(x, y + half * 0.1f, half, half * 0.3f, Hex("7C3C48"));
        canvas.Oval(x, y, half, half * 0.3f, Hex("F4C078"));
    }

    /// <summary>
    /// One pool that widens towards the viewer from above to edge, and the fall from edge to foot.
    /// All widths are half widths around x = 540.
    /// </summary>
    static void CocoaStep(SKCanvas canvas, float above, float narrow, float edge, float foot, float half)
    {
        // The pool is wider than the fall at its lip: with a half of 130 it ends 195 to each side.
        using var pool = Polygon(new(540 - narrow * 1.3f, above), new(540 + narrow * 1.3f, above), new(540 + half * 1.5f, edge), new(540 - half * 1.5f, edge));
        canvas.Shape(pool, Colors("FFDC98 F8A45C"));
        CocoaFall(canvas, edge, foot, half);
    }

    static void BrokenBars(SKCanvas canvas, params (float X, float Y, float Cell, int Rows, float Turn)[] bars)
    {
        foreach (var (x, y, cell, rows, turn) in bars)
        {
            canvas.Oval(x, y + cell, cell * 1.3f, cell * 0.24f, Plum.WithAlpha(150), blur: 10);
            // The remainder varies the brown without a further argument: cells of 66, 58 and 56
            // give 0, 1 and 2, and so a mix of 0, 0.3 and 0.6.
            canvas.ChocolateBar(x, y, cell, rows, turn, Cocoa.Mix(Hex("C8744C"), cell % 3 * 0.3f));
        }
    }

    static void CocoaFall(SKCanvas canvas, float edge, float foot, float half)
    {
        // Starting 8 units above the edge, the fall laps over the pool and leaves no seam.
        canvas.Box(new(540 - half, edge - 8, 540 + half, foot), half * 0.08f, Colors("FFE0A4 E08C50 A8543C C87048"));
        // The seed is the half width, so a fall looks the same each time it is painted, while the
        // two falls differ. An added or removed draw from chance shifts all the later ones.
        var chance = new Random((int)half);
        for (var i = 0; i < 40; i++)
        {
            float x = 540 + half * chance.Between(-0.96f, 0.96f), from = chance.Between(edge, foot - 20);
            // A streak is at most half the fall long and stops at the foot. Between 810 and 910,
            // one from 870 would reach 920 and is cut to 910. Starts end 20 above the foot, so
            // none shrinks to nothing.
            var to = MathF.Min(foot, from + (foot - edge) * 0.5f);
            canvas.Straight(x, from, x, to, half * chance.Between(0.02f, 0.06f), i % 3 == 0 ? Hex("6C2C34", 90) : Hex("FFE4B0", 120));
        }
        // Foam hides the foot of the fall. Its height rises with i from 0.12 of half above the
        // foot to nearly as much below, so lower bubbles cover upper ones. The f in 22f matters:
        // whole-number division would leave two rows.
        for (var i = 0; i < 44; i++)
            canvas.Ball(540 + half * chance.Between(-1.1f, 1.1f), foot + half * 0.12f * (i / 22f - 1), half * chance.Between(0.05f, 0.13f), Hex("FFF4DC"), Hex("F0A878"));
    }

    static void Jellies(SKCanvas canvas)
    {
        canvas.Jelly(80, 1290, 330, 250, Hex("3CDC8C"));
        canvas.Jelly(940, 1300, 380, 300, Hex("4C9CFF"));
        canvas.Jelly(450, 1340, 640, 340, Hex("FF3C88"));
        // The upper tier stands at 1080, inside the lower one, whose top is at 1340 - 340 = 1000.
        // It reaches up to 820, and the icing at 842 overlaps it.
        canvas.Jelly(450, 1080, 420, 260, Hex("FF6C9C"));
        canvas.IcingSwirl(450, 842, 190, 130, Hex("FFE8F0"));
    }

    /// <summary>Sugar pearls on a thread, and star biscuits that shine.</summary>
    static void SugarLamps(SKCanvas canvas, string way, SKColor[] colors)
    {
        using var thread = Svg(way);
        using var measure = new SKPathMeasure(thread);
        canvas.ShapeLine(thread, 3, Hex("FFE8C0", 160));
        // Rounding down makes the gaps 34 units or a little more: a thread of 500 gives 14 gaps of
        // about 35.7. The loop leaves both ends bare, and a thread shorter than 68 gets no lamps,
        // so count is never zero where it divides.
        var count = (int)(measure.Length / 34);
        for (var i = 1; i < count; i++)
        {
            var spot = measure.GetPosition(i * measure.Length / count);
            // Stars come at i = 3, 6, 9, so the first takes the second colour: with four colours
            // the order is 1, 2, 3, 0. The array must not be empty.
            var color = colors[i / 3 % colors.Length];
            if (i % 3 > 0)
            {
                canvas.Ball(spot.X, spot.Y, 8, White, Hex("D8A0D0"));
                continue;
            }
            // The star's centre hangs 24 below the thread, as far as its size, so its upper tip
            // touches the thread.
            canvas.Glow(spot.X, spot.Y + 24, 90, color.WithAlpha(170));
            using var star = Star(spot.X, spot.Y + 24, 24, 0.55f);
            canvas.RoundedShape(star, 14, color.Lighter(0.7f), color);
        }
    }
}

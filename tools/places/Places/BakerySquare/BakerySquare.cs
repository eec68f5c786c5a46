/*
 * Paints a street scene before sunrise and by day, with a stack of three pancakes on a plate as
 * its square. DrawLand puts Distance, Town and Breakfast through three colour filters, with the
 * moon and the lit windows unfiltered between them. ByDay records the same three without those
 * filters, and Toast reveals that picture and adds light, shadows, syrup and butter. The
 * constructor registers eight objects and ties Toast to id 1. Stack, Standing, Feet, the icing and
 * the syrup hold separate numbers for one layout, so they have to move together.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Seven in the morning in an old town. Its square is the breakfast itself, on the player's own plate.</summary>
sealed class BakerySquare : Place
{
    /// <summary>Where all streets meet.</summary>
    static readonly SKPoint Vanishing = new(590, 560);

    static readonly SKColor Blue = Hex("2F6FD0"), Shade = Hex("7C78BE");
    static readonly SKColor[] Fronts = Colors("F7B25A 8CCFC8 F58A7A FFE09A 8FC4F0 FFD27A A5D8B0");
    static readonly SKColor[] China = Colors("FFFFFF D5DCF4");

    /// <summary>Before the first loaf is out it's hardly day.</summary>
    static readonly SKColorFilter BeforeSunrise = SKColorFilter.CreateColorMatrix(
            [0.26f, 0.04f, 0, 0, 0.02f, 0.06f, 0.4f, 0.06f, 0, 0.01f, 0.08f, 0.24f, 0.32f, 0, 0.14f, 0, 0, 0, 1, 0]),
        Cold = SKColorFilter.CreateColorMatrix([0.42f, 0.06f, 0, 0, -0.01f, 0.05f, 0.27f, 0.06f, 0, 0.02f, 0.04f, 0.14f, 0.32f, 0, 0.17f, 0, 0, 0, 1, 0]),
        PaleSky = SKColorFilter.CreateColorMatrix([0.84f, 0, 0, 0, -0.02f, 0, 0.64f, 0, 0, -0.06f, 0, 0.1f, 0.5f, 0, 0.24f, 0, 0, 0, 1, 0]);

    /// <summary>
    /// Recorded at the first read of Value, in Toast. By then the static fields are set, so
    /// Breakfast can use Stack although it is declared further down; a plain field initializer here
    /// would run before Stack exists.
    /// </summary>
    static readonly Lazy<SKPicture> ByDay = new(() => NightRevealArt.Recorded(canvas =>
    {
        Distance(canvas);
        Town(canvas);
        Breakfast(canvas);
        // Multiplying by white changes nothing, so the gradient starts without a seam at y = 900
        // and tints more strongly further down. It is part of the recorded day picture only, not
        // of DrawLand.
        using var near = new SKPaint { BlendMode = SKBlendMode.Multiply };
        near.Shader = Gradients.Down(900, 1760, Colors("FFFFFF FFFAF0 FFECDC C4A8D4"));
        canvas.DrawRect(0, 900, 1080, SceneFrame.Bottom - 900, near);
    }));

    /// <summary>The square, from the lowest to the uppermost.</summary>
    static readonly Pancake[] Stack = [new(552, 1338, 620), new(508, 1072, 500), new(548, 850, 428)];

    /// <summary>The shop's window and the oven beside it.</summary>
    static readonly SKPoint Shop = new(560, 740);

    /// <summary>What stands in their light: its foot, half its width, and how far its shadow reaches.</summary>
    static readonly (int X, int Y, int Half, int Length)[] Standing =
        [(322, 1214, 112, 90), (788, 1214, 102, 90), (846, 1426, 60, 110), (662, 1504, 102, 100), (240, 1500, 48, 150), (440, 1500, 48, 150)];

    /// <summary>
    /// Scaled things draw themselves around (0, 0), and the box must follow the scale. The fountain
    /// is 236 wide and 246 high; at 1.2 that is about 283 by 295, which from its foot at (322,
    /// 1222) fits the box from (172, 926) to (472, 1230).
    /// </summary>
    public BakerySquare()
    {
        Put(1, new(212, 262, 872, 870), (canvas, isWorn) =>
        {
            using var place = canvas.At(544, 862, scale: 1.36f);
            canvas.LoafGableBakery(0, 0, isWorn);
        });
        Put(7, new(164, 756, 312, 956), (canvas, isWorn) => canvas.CakeForLater(234, 942, isWorn));
        Put(5, new(676, 776, 918, 960), (canvas, isWorn) => Scaled(canvas, 804, 930, 0.84f, () => canvas.BreadBicycle(0, 0, isWorn)));
        Put(6, new(172, 926, 472, 1230), (canvas, isWorn) => Scaled(canvas, 322, 1222, 1.2f, () => canvas.SugarFountain(0, 0, isWorn)));
        Put(2, new(676, 956, 904, 1230), (canvas, isWorn) => Scaled(canvas, 790, 1226, 1.14f, () => canvas.CroissantMonument(0, 0, isWorn)));
        Put(3, new(456, 1116, 584, 1240), (canvas, isWorn) => Scaled(canvas, 516, 1238, 0.6f, () => canvas.BakersCoffee(0, 0, isWorn)));
        Put(4, new(770, 1276, 916, 1436), (canvas, isWorn) => Scaled(canvas, 848, 1430, 0.72f, () => canvas.TestCookie(0, 0, isWorn)));
        Put(8, new(536, 1222, 784, 1516), (canvas, isWorn) => Scaled(canvas, 662, 1508, 1.18f, () => canvas.CrumbInspector(0, 0, isWorn)));
        Light(1, Toast);
        Glimmer(1, 310, 804, 44, Hex("FFC060"));
        // Both points lie on the syrup that Toast pours, so they belong with the paths there.
        Glints(1, 22, (580, 1024), (606, 1076));
    }

    static void Scaled(SKCanvas canvas, float x, float y, float scale, Action draw)
    {
        using var place = canvas.At(x, y, scale: scale);
        draw();
    }

    void Put(int id, SKRect box, Action<SKCanvas, bool> draw) =>
        Object(id, box, WaitingLooks.AtDusk(box, draw, Hex(id == 1 ? "B8A8DC" : "D4D0F0"), WaitingLooks.EdgeOfLight(-4, -5, Hex("D4B0A6", 190)))); // no white wall before the sunrise

    public override SKPoint[] Feet => [new(236, 1508), new(432, 1508)];

    /// <summary>
    /// The order decides what is tinted and what is hidden. The night sky and moon come before
    /// Town, so the roofs cover them; the lit windows come after its layer is restored, so they
    /// keep their warm colours. Breakfast has a filter of its own, which is why Town doesn't call
    /// it.
    /// </summary>
    public override void DrawLand(SKCanvas canvas)
    {
        using var dawn = new SKPaint { ColorFilter = PaleSky };
        canvas.SaveLayer(dawn);
        Distance(canvas);
        canvas.Restore();
        LastOfNight(canvas);
        dawn.ColorFilter = BeforeSunrise;
        canvas.SaveLayer(dawn);
        Town(canvas);
        canvas.Restore();
        EarlyRisers(canvas);
        dawn.ColorFilter = Cold;
        canvas.SaveLayer(dawn);
        Breakfast(canvas);
        canvas.Restore();
        // Stack runs from the lowest to the uppermost. For pancake 0 Without is called with 1 and
        // 2, for 1 with 2, and for the top one not at all. At(0, 0) moves nothing; its using
        // restores the canvas, so one turn's exclusions don't reach the next.
        for (var i = 0; i < Stack.Length; i++)
        {
            using var rest = canvas.At(0, 0);
            foreach (var upper in Stack.Skip(i + 1)) canvas.Without(upper);
            canvas.EarlyLight(Stack[i], Hex("FFB078", 170));
        }
    }

    /// <summary>The moon is as curved as what will soon be in the oven, and behind the roofs it grows light.</summary>
    static void LastOfNight(SKCanvas canvas)
    {
        canvas.Box(new(-20, SceneFrame.Top, 1100, 620), 0, Hex("1A2068", 245), Hex("343C94", 215), Hex("9A5CB0", 150), Hex("FF8858", 190));
        canvas.Oval(560, 800, 620, 260, Hex("FFC070", 215), blur: 80);
        canvas.Glow(176, 236, 150, Hex("FFF0C8", 120), Hex("FFF0C8", 0));
        // A large arc of radius 54 goes out and a small one of radius 46 comes back, which leaves
        // a crescent. Its tips are about 84 apart, and this has to stay below 92 for the inner arc
        // to fit.
        using var moon = Svg("M196 184A54 54 0 1 0 226 262A46 46 0 0 1 196 184Z");
        canvas.Shape(moon, Hex("FFFBE4"), Hex("FFE4B0"));
    }

    /// <summary>A few neighbours are up, and wait for their rolls.</summary>
    static void EarlyRisers(SKCanvas canvas)
    {
        // The panes lie on windows that Houses projects, but in fixed numbers. The second one
        // covers the right window of the second house on the left: x = 132 + 0.72 * 146, about
        // 237, lands at (276 - 590 * 237 / 900) / (1 - 237 / 900), about 164. New widths or
        // heights there mean new numbers here. The slant lifts the right edge to follow the
        // street.
        foreach (var (left, right, top, bottom, slant) in ((int, int, int, int, int)[])[(94, 115, 610, 678, -4), (156, 171, 534, 612, -1), (994, 1010, 530, 612, -1)])
        {
            float x = (left + right) / 2f, y = (top + bottom) / 2f;
            using var pane = Polygon(new(left, top), new(right, top + slant), new(right, bottom + slant), new(left, bottom));
            canvas.Glow(x, y, 110, Hex("FFA850", 150), Hex("FF8A48", 50), Hex("FF8A48", 0));
            canvas.Shape(pane, Hex("FFF4B8"), Hex("FFB050"));
            canvas.Straight(x, top, x, bottom, 2, Hex("A85A50"));
            canvas.Straight(left, top + 25, right, top + 25 + slant, 2, Hex("A85A50"));
        }
    }

    static void Distance(SKCanvas canvas)
    {
        Morning(canvas);
        FarTown(canvas);
    }

    static void Town(SKCanvas canvas)
    {
        Table(canvas);
        Houses(canvas);
        Plate(canvas);
        Cutlery(canvas);
        canvas.Box(new(0, 1480, 1080, SceneFrame.Bottom), 0, Hex("4A3A90", 0), Hex("4A3A90", 90), Hex("4A3A90", 120)); // so near, white cloth would outshine the square
    }

    /// <summary>Icing runs over the edges wherever something stands.</summary>
    static void Breakfast(SKCanvas canvas)
    {
        foreach (var cake in Stack) canvas.Pancake(cake);
        // Each pair is a path and its width: broad strokes lie under the things that stand there,
        // and the short vertical ones run down as drips.
        canvas.Icing(("M234 1190H500", 92), ("M200 1192H540", 56), ("M260 1220V1262", 26), ("M348 1230V1290", 30), ("M446 1230V1270", 24));
        canvas.Icing(("M742 1184H846", 74), ("M716 1186H872", 44), ("M768 1210V1256", 26), ("M832 1206V1238", 22));
        canvas.Icing(("M634 1462H844", 116), ("M584 1466H892", 72), ("M716 1500V1556", 34), ("M800 1500V1590", 28));
    }

    /// <summary>All that Zuri ever repaired brings toast.</summary>
    public override void DrawFestive(SKCanvas canvas)
    {
        canvas.Thing("rocket", 944, 216, 150);
        foreach (var (i, (x, y)) in new[] { (860, 262), (800, 250), (744, 226), (694, 192) }.Index())
            canvas.ButteredToast(x, y, 56 - i * 7, turn: 20 + i * 47);
    }

    static void Morning(SKCanvas canvas)
    {
        canvas.Backcloth(-60, 760, Colors("2A78D8 4CA4EC 8CD4F4 FFE4B0 FFB47C"));
        canvas.Rays(250, 420, 1300, 15, Hex("FFF6C0", 90));
        canvas.Glow(250, 420, 360, Hex("FFFBD8"), Hex("FFE890", 150), Hex("FFE080", 0));
        foreach (var (x, y, width) in new[] { (820, 330, 330), (540, 190, 240), (960, 80, 300), (170, 60, 340) }) canvas.Cumulus(x, y, width, shaded: Hex("F6CFC0"));
    }

    /// <summary>Roofs in the haze, and a clock that says when breakfast is.</summary>
    static void FarTown(SKCanvas canvas)
    {
        canvas.SaveLayer();
        ClockTower(canvas);
        for (var row = 0; row < 3; row++)
            for (var (x, i) = (180 + row * 20, row); x < 920; x += 46 + row * 8, i++)
            {
                // A front is 130 wide, so the rows show it about 44, 52 and 60 wide at steps of
                // 46, 54 and 62, which leaves about 2 between neighbours.
                using var house = canvas.At(x, 800 + row * 30, scale: 0.34f + row * 0.06f);
                canvas.BellGableHouse(new(Fronts[i * 5 % 7], 130, 280 + i * 3 % 5 * 40, Blue));
            }
        StandingArt.Over(canvas, new(0, 300, 1080, 900), Gradients.Down(400, 880, [Hex("FFE9A8", 150), Hex("FFE0A0", 190)]));
        canvas.Restore();
    }

    static void ClockTower(SKCanvas canvas)
    {
        using var place = canvas.At(826, 800);
        canvas.Across("M-44 0V-330H44V0Z", "FFF3DC F3C79E B98698");
        canvas.Box(new(-52, -344, 52, -326), 5, Hex("FFF8E8"), Hex("D9A98A"));
        canvas.Across("M-50-344Q-20-390-12-440L0-490L12-440Q20-390 50-344Z", "7CA8F0 2F6FD0 2A3E8C");
        canvas.Disc(0, -278, 34, Blue);
        canvas.Disc(0, -278, 27, White);
        canvas.Straight(0, -278, 0, -298, 5, Ink);
        canvas.Straight(0, -278, -8, -264, 6, Ink);
    }

    /// <summary>
    /// BellGableRow divides by 1 - x / 900, so the widths of a row must add up to less than 900.
    /// They come to 568 on the left and 576 on the right; a house that reached 900 would have no
    /// finite place on the canvas.
    /// </summary>
    static void Houses(SKCanvas canvas)
    {
        using (var shaded = new SKPaint { ColorFilter = ColorChange.Mute(0.95f, 0.78f, 0.78f, 1) })
        {
            canvas.SaveLayer(shaded);
            canvas.BellGableRow(Vanishing, new(276, 862), 900,
                new(Hex("F7B25A"), 132, 300, Hex("E85A5A")), new(Hex("8CCFC8"), 146, 340, Blue), new(Hex("F58A7A"), 140, 290, Hex("3FA88A")),
                new(Hex("FFE09A"), 150, 330, Blue));
            canvas.Restore();
        }
        canvas.SaveLayer();
        canvas.BellGableRow(Vanishing, new(856, 862), 900,
            new(Hex("8FC4F0"), 136, 330, Hex("F2B030")), new(Hex("FFD27A"), 140, 290, Hex("E85A5A")), new(Hex("F79A86"), 150, 340, Blue),
            new(Hex("A5D8B0"), 150, 300, Hex("F2B030")));
        StandingArt.Over(canvas, new(840, 200, 1080, 1240), Gradients.Down(300, 1160, [Hex("FFEFA0", 120), Hex("FFE08A", 20), Shade.WithAlpha(90)]));
        canvas.Restore();
    }

    /// <summary>A cloth whose stripes run away from the player.</summary>
    static void Table(SKCanvas canvas)
    {
        using var top = Svg($"M-60 860H1140V{SceneFrame.Bottom + 60}H-60Z");
        canvas.Shape(top, Hex("FFFDF4"), White);
        using var clip = canvas.Inside(top);
        // Fifteen stripes, each as wide as the gap beside it. Their edges spread from 40 to 112
        // per step between y = 1100 and 2300, so extended upwards they would meet at x = 540, y of
        // about 433.
        for (var i = -14; i < 15; i += 2)
        {
            using var stripe = Polygon(new(540 + i * 40, 1100), new(540 + (i + 1) * 40, 1100), new(540 + (i + 1) * 112, 2300), new(540 + i * 112, 2300));
            canvas.Shape(stripe, Blue.Lighter(0.2f).WithAlpha(110));
        }
        using var stripes = new SKPaint { Color = Blue.Lighter(0.2f).WithAlpha(110) };
        // y moves on by twice the old width before the width grows, so a gap is as high as the
        // stripe above it: 1130 to 1144, then from 1158 with 15.4, then from 1188.8.
        for (var (y, width) = (1130f, 14f); y < SceneFrame.Bottom + 60; y += width * 2, width *= 1.1f)
            canvas.DrawRect(-60, y, 1200, width, stripes);
    }

    static void Plate(SKCanvas canvas)
    {
        using var place = canvas.At(548, 1420);
        // Squashes the circles below into ovals, along with their offsets, so the 120 of the
        // shadow is also shortened by Flatness.
        canvas.Scale(1, Pancake.Flatness);
        canvas.Disc(10, 120, 850, Sunlight.Plum.WithAlpha(110));
        canvas.Disc(0, 60, 830, China[1].Mix(Shade, 0.4f));
        canvas.Disc(0, 0, 830, White, China[1]);
        canvas.OvalLine(0, 0, 800, 800, 26, Blue);
        canvas.OvalLine(0, 0, 766, 766, 8, Blue);
        canvas.Disc(0, 10, 700, Hex("DCE4FA"), Hex("F6F8FF"));
    }

    static void Cutlery(SKCanvas canvas)
    {
        var silver = Hex("D4DCF4");
        using (canvas.At(948, 1852, 10, 1.5f))
        {
            canvas.Oval(10, -36, 16, 120, Sunlight.Plum.WithAlpha(90), blur: 7);
            canvas.Body("M-13-40V-120Q-8-170 14-176V-40Z", silver);
            canvas.Rod(0, -34, 0, 96, 22, Blue);
        }
        using var fork = canvas.At(132, 1852, -10, 1.5f);
        canvas.Oval(10, -36, 16, 120, Sunlight.Plum.WithAlpha(90), blur: 7);
        foreach (var x in new[] { -18, -6, 6, 18 }) canvas.Rod(x, -120, x, -172, 7, silver);
        canvas.Body("M-22-124H22Q24-84 6-74V-30H-6V-74Q-24-84-22-124Z", silver);
        canvas.Rod(0, -34, 0, 96, 22, Blue);
    }

    /// <summary>As soon as the bakery is open the day begins, the butter melts, and syrup runs over the edge.</summary>
    static void Toast(SKCanvas canvas)
    {
        canvas.Reveal(Shop.X, Shop.Y, 2500, White, ByDay.Value);
        canvas.LightFan(Shop, 900, Hex("B84808"), (20, 0), (40, 60), (56, 10), (70, 90), (84, 30), (98, 100), (112, 20), (128, 80), (146, 40), (164, 0));
        foreach (var (x, y, half, length) in Standing) canvas.LongShadow(Shop, x, y, half, length, Hex("7A2A50"));
        // The pairs are paths with widths, and the pieces of a run overlap: one ends at y = 1030
        // and the next starts at 1020, so no gap shows where the width changes.
        canvas.Syrup(
            ("M490 950Q540 942 594 950", 40), ("M512 966Q550 976 588 964", 30), ("M518 972Q514 988 517 1004", 20), ("M517 1002V1016", 16),
            ("M562 972Q586 1000 584 1030", 34), ("M584 1020Q580 1050 586 1070", 27),
            ("M556 1082Q600 1070 652 1084", 34), ("M570 1098Q610 1106 640 1098", 26), ("M622 1104Q650 1140 636 1170Q626 1190 630 1206", 30), ("M630 1200V1226", 22));
        canvas.Butter(542, 926, 112);
        canvas.Oval(794, 1694, 92, 30, Hex("3A2A78", 150), blur: 7);
        // The same slice is drawn twice, the second 10 higher, so the rim of the first shows
        // beneath it.
        canvas.ButteredToast(786, 1686, 166, turn: 24, flatness: 0.45f); // it found room on the plate
        canvas.ButteredToast(786, 1676, 166, turn: 24, flatness: 0.45f);
    }
}

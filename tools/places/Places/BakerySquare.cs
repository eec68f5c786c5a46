/*
 * Paints one scene of a game at two times of day, with a table whose bends, folds and stripes are
 * computed in perspective. DrawLand paints Distance and Town through colour filters for the dim
 * state; ByDay records the same two without filters, and Toast reveals that picture and adds light
 * and shadows. The constructor registers eight objects and ties Toast to id 1. Middle, Spot, Cloth
 * and Paces measure depth by how far y lies below Vanishing.Y, so they need a y greater than that.
 * Stools and DrawFestive both walk Seats, which puts the birds on the stools.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Seven in the morning in an old town. Its table winds from the bakery to the player's own plate.</summary>
sealed class BakerySquare : Place
{
    /// <summary>Where all streets meet, and how far below it the square begins.</summary>
    static readonly SKPoint Vanishing = new(590, 560);
    /// <summary>
    /// Begin is also the unit of depth: a distance of 1 in Paces lands at y = 560 + 310 = 870.
    /// TableEnd runs 40 past the scene's bottom, which keeps the cloth's lower edge out of sight.
    /// </summary>
    const float Begin = 310, TableEnd = SceneFrame.Bottom + 40;

    /// <summary>The player's plate.</summary>
    static readonly SKPoint Own = new(540, 1740);

    static readonly SKColor Blue = Hex("2F6FD0"), Butter = Hex("FFD873"), Paving = Hex("F3D3AE"), Shade = Hex("7C78BE");
    static readonly SKColor[] Fronts = Colors("F7B25A 8CCFC8 F58A7A FFE09A 8FC4F0 FFD27A A5D8B0");
    static readonly SKColor[] China = Colors("FFFFFF D5DCF4");

    static readonly SKColor[] Coats = Colors("FF6C7C 4A9CF0");

    /// <summary>Before the first loaf is out it's hardly day.</summary>
    static readonly SKColorFilter BeforeSunrise = SKColorFilter.CreateColorMatrix(
            [0.4f, 0.06f, 0, 0, 0, 0.05f, 0.44f, 0.05f, 0, -0.01f, 0.1f, 0.2f, 0.46f, 0, 0.13f, 0, 0, 0, 1, 0]),
        PaleSky = SKColorFilter.CreateColorMatrix([0.84f, 0, 0, 0, -0.02f, 0, 0.64f, 0, 0, -0.06f, 0, 0.1f, 0.5f, 0, 0.24f, 0, 0, 0, 1, 0]);

    /// <summary>
    /// Recorded at the first read of Value, which happens in Toast, and kept from then on. Since it
    /// calls the same Distance and Town as DrawLand, whatever is added there appears at the same
    /// spot in both lights.
    /// </summary>
    static readonly Lazy<SKPicture> ByDay = new(() => NightRevealArt.Recorded(canvas =>
    {
        Distance(canvas);
        Town(canvas);
    }));

    /// <summary>The shop's window and the oven beside it.</summary>
    static readonly SKPoint Shop = new(580, 740);

    /// <summary>What stands in their light: its foot, half its width, and how far its shadow reaches.</summary>
    static readonly (int X, int Y, int Half, int Length)[] Standing =
        [(292, 1040, 96, 130), (818, 1026, 80, 130), (262, 1250, 62, 150), (786, 1250, 96, 120), (250, 1494, 48, 190), (812, 1494, 48, 190)];

    /// <summary>
    /// The ids don't follow the order of the calls. A box and the foot inside its callback are
    /// separate numbers, so moving an object means changing both, and for 2, 4, 5 and 6 the entry
    /// in Standing too.
    /// </summary>
    public BakerySquare()
    {
        Put(1, new(324, 366, 856, 870), (canvas, isWorn) =>
        {
            using var place = canvas.At(590, 864, scale: 1.13f);
            canvas.LoafGableBakery(0, 0, isWorn);
        });
        Put(2, new(720, 796, 914, 1034), (canvas, isWorn) => canvas.CroissantMonument(818, 1030, isWorn));
        Put(6, new(172, 804, 412, 1054), (canvas, isWorn) => canvas.SugarBowlFountain(292, 1048, isWorn));
        Put(7, new(540, 866, 700, 1062), (canvas, isWorn) => canvas.CakeForLater(620, 1056, isWorn));
        Put(4, new(170, 1070, 354, 1260), (canvas, isWorn) => canvas.TestCookie(262, 1256, isWorn));
        Put(5, new(654, 1050, 918, 1260), (canvas, isWorn) => canvas.BreadBicycle(786, 1256, isWorn));
        Put(3, new(402, 1038, 596, 1218), (canvas, isWorn) => canvas.BakersCoffee(496, 1214, isWorn));
        Put(8, new(396, 1228, 600, 1462), (canvas, isWorn) => canvas.CrumbInspector(497, 1456, isWorn));
        Light(1, Toast);
    }

    void Put(int id, SKRect box, Action<SKCanvas, bool> draw) => Object(id, box, NightRevealArt.InTheDark(draw));

    /// <summary>
    /// The last two entries of Standing have the same x and lie 6 higher, so that shadows start at
    /// these feet; change them together.
    /// </summary>
    public override SKPoint[] Feet => [new(250, 1500), new(812, 1500)];

    /// <summary>
    /// Each layer is filtered as a whole on Restore, so overlapping shapes aren't tinted twice, and
    /// the paint gets its second filter only after the first layer is done. BeforeSunrise turns
    /// white into a dim blue of about (0.46, 0.53, 0.89): red is 0.4 + 0.06, blue is 0.1 + 0.2 +
    /// 0.46 + 0.13.
    /// </summary>
    public override void DrawLand(SKCanvas canvas)
    {
        using var dawn = new SKPaint { ColorFilter = PaleSky };
        canvas.SaveLayer(dawn);
        Distance(canvas);
        canvas.Restore();
        dawn.ColorFilter = BeforeSunrise;
        canvas.SaveLayer(dawn);
        Town(canvas);
        canvas.Restore();
    }

    static void Distance(SKCanvas canvas)
    {
        Morning(canvas);
        FarTown(canvas);
    }

    /// <summary>
    /// Painted from back to front: the table's cloth has to cover what reaches under it from the
    /// stools, and the gradient in Plates must darken a finished foreground.
    /// </summary>
    static void Town(SKCanvas canvas)
    {
        Square(canvas);
        Houses(canvas);
        foreach (var (x, y) in new[] { (984, 1090), (72, 1180), (1046, 1330), (20, 1440) }) BayTree(canvas, x, y);
        Stools(canvas);
        Table(canvas);
        Plates(canvas);
    }

    /// <summary>All that Zuri ever repaired brings toast, and the helpers are here to eat it.</summary>
    public override void DrawFestive(SKCanvas canvas)
    {
        canvas.Thing("rocket", 896, 240, 150);
        foreach (var (i, (x, y)) in new[] { (762, 300), (700, 318), (642, 318), (590, 304) }.Index())
            canvas.ButteredToast(x, y, 56 - i * 7, turn: 20 + i * 47);
        foreach (var (i, (spot, scale)) in Seats.Index())
        {
            using var seat = canvas.At(spot.X, spot.Y, scale: scale);
            canvas.Scale(i % 2 == 0 ? 1.6f : -1.6f, 1.6f);
            canvas.CheerfulBird(Coats[i % Coats.Length]); // they show each other the rocket
        }
    }

    static void Morning(SKCanvas canvas)
    {
        canvas.Backcloth(-60, 760, Colors("3F94E0 7CC4F0 C9ECEE FFF1B8 FFD488"));
        canvas.Rays(250, 420, 1300, 15, Hex("FFF6C0", 110));
        canvas.Glow(250, 420, 420, Hex("FFFDE0"), Hex("FFF0A0", 150), Hex("FFE890", 0));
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
                using var house = canvas.At(x, 800 + row * 30, scale: 0.34f + row * 0.06f);
                // As 5 and 7 share no factor, the colours come in the order 0, 5, 3, 1, 6, 4, 2
                // before they repeat. The height term is (i * 3 % 5) * 40, so heights go 280, 400,
                // 320, 440, 360.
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
        // The long hand points straight up, this one 8 left and 14 down, which is about 210
        // degrees clockwise from the top: seven o'clock.
        canvas.Straight(0, -278, -8, -264, 6, Ink);
    }

    static void Square(SKCanvas canvas)
    {
        using var ground = Svg($"M-60 800H1140V{SceneFrame.Bottom + 60}H-60Z");
        canvas.Cobbles(ground, Paving, Shade);
        using var shadow = Svg("M-60 800H330L420 900L300 960L380 1060L190 1130L230 1260L-60 1420Z");
        canvas.ShapeLine(shadow, 20, Shade.WithAlpha(60), blur: 14);
        canvas.Shape(shadow, Shade.WithAlpha(130));
    }

    /// <summary>
    /// The rows start at (276, 862) and (856, 862), and Toast cuts its street between the same two
    /// points, so moving a row means moving that outline as well.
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

    /// <summary>
    /// Size grows with the distance below the horizon: at y = 1090 the scale is 530 / 800, about
    /// 0.66, and at 1440 it is 1.1.
    /// </summary>
    static void BayTree(SKCanvas canvas, float x, float y)
    {
        using var place = canvas.At(x, y, scale: (y - Vanishing.Y) / 800);
        canvas.GroundShadow(10, 0, 60);
        canvas.Rod(0, -60, 0, -150, 12, Hex("A8684C"));
        canvas.Leafage(new(-62, -262, 62, -138), 17, Hex("4FB06A"));
        canvas.Across("M-46-72Q-48-10-30 0H30Q48-10 46-72Z", "FFFFFF F2F5FF 9FAEE0");
        canvas.Box(new(-52, -84, 52, -64), 8, White, China[1]);
        canvas.Straight(-42, -40, 42, -40, 8, Blue);
    }

    /// <summary>Where the table's middle is; it winds less the farther away it is.</summary>
    static float Middle(float y) => 565 + 75 * MathF.Sin(5 * MathF.Log((y - Vanishing.Y) / Begin));

    /// <summary>A spot on the table, or next to it: from its left edge at -1 to its right one at 1. Towards the player it opens like a skirt.</summary>
    static SKPoint Spot(float across, float y)
    {
        // Half the table's width is 0.19 of the depth, plus a square term from y = 1470 on. At
        // 1470 that makes about 173, at 1740 it makes 224 + 0.004 * 270 * 270, about 516. Middle
        // takes a logarithm, so at or above the horizon the result would not be a number.
        var near = MathF.Max(0, y - 1470);
        return new(Middle(y) + across * (0.19f * (y - Vanishing.Y) + 0.004f * near * near), y);
    }

    /// <param name="drop">How far it hangs over the edge.</param>
    static SKPath Cloth(float left, float right, float drop = 0)
    {
        var steps = Enumerable.Range(0, 91).Select(i => float.Lerp(880, TableEnd, i / 90f)).ToArray();
        return Polygon([.. steps.Select(y => Hung(left, y)), .. steps.Reverse().Select(y => Hung(right, y))]);

        // The drop is a share of the depth, not a length: 0.12 hangs 72 down at y = 1160 and 120
        // at y = 1560.
        SKPoint Hung(float across, float y) => Spot(across, y) + new SKSize(0, drop * (y - Vanishing.Y));
    }

    /// <summary>Heights in the picture that are equally far apart on the ground.</summary>
    static IEnumerable<float> Paces(float pace)
    {
        // Distance on the ground goes with 1 / (y - horizon), so equal steps of away are equally
        // far apart. At a pace of 0.02 the first two heights are about 876 and 883, but 0.5 and
        // 0.48 give 1180 and 1206. A pace of zero would never end.
        for (var away = 0.98f; away > 0.18f; away -= pace) yield return Vanishing.Y + Begin / away;
    }

    static void Table(SKCanvas canvas)
    {
        using var top = Cloth(-1, 1);
        using (canvas.At(26, 84)) canvas.ShapeLine(top, 30, Sunlight.Plum.WithAlpha(70), blur: 16);
        // Goes from the longest overhang to the shortest, so each fold leaves a thin rim of the
        // one before; the other way round, the longest would hide the rest. Folds 11 and 10 become
        // a blue hem.
        for (var fold = 12; fold > 0; fold--)
        {
            using var hanging = Cloth(-1, 1, fold * 0.01f);
            canvas.Shape(hanging, fold is 10 or 11 ? Blue.Mix(Shade, 0.3f) : China[1].Mix(Shade, 0.2f + fold * 0.02f));
        }
        canvas.Shape(top, Hex("FFFDF4"), White);
        using var clip = canvas.Inside(top);
        foreach (var edge in new[] { -0.93f, 0.93f }) Stripe(canvas, edge, 0.03f, 150);
        for (var across = -0.72f; across < 0.8f; across += 0.24f) Stripe(canvas, across, 0.06f, 75);
        foreach (var y in Paces(0.02f))
        {
            // A step of 0.02 in away moves y by about 0.02 / 310 = 0.0000645 of the squared depth.
            // With 0.00003 a stripe fills a little less than half of that gap, near and far alike.
            var next = y + 0.00003f * (y - Vanishing.Y) * (y - Vanishing.Y);
            using var stripe = Polygon(Spot(-0.86f, y), Spot(0.86f, y), Spot(0.86f, next), Spot(-0.86f, next));
            canvas.Shape(stripe, Blue.Lighter(0.2f).WithAlpha(75));
        }
    }

    static void Stripe(SKCanvas canvas, float across, float half, byte alpha)
    {
        using var stripe = Cloth(across - half, across + half);
        canvas.Shape(stripe, Blue.Lighter(0.2f).WithAlpha(alpha));
    }

    /// <summary>Where the helpers sit. Farther on, other things stand beside the table.</summary>
    static IEnumerable<(SKPoint Spot, float Scale)> Seats =>
        from y in Paces(0.075f) where y is > 925 and < 960
        from side in new[] { -1.22f, 1.22f } select (Spot(side, y), (y - Vanishing.Y) / 1000);

    static void Stools(SKCanvas canvas)
    {
        // Of the heights that Seats gets, only the one for 0.83, about 933, lies between 925 and
        // 960. That makes one row of two stools at a scale of about 0.37. i / 2 counts rows, so
        // both stools in a row share a colour.
        foreach (var (i, (spot, scale)) in Seats.Index())
        {
            using var place = canvas.At(spot.X, spot.Y, scale: scale);
            canvas.Oval(8, 66, 54, 14, Sunlight.Plum.WithAlpha(100), blur: 6);
            foreach (var leg in new[] { -30, 30 }) canvas.Rod(leg, 0, leg * 1.3f, 62, 10, Hex("D98F55"));
            canvas.Oval(0, 8, 52, 20, Hex("B8683C"));
            canvas.Oval(0, 0, 52, 20, i / 2 % 2 == 0 ? Hex("F0605A") : Butter);
        }
    }

    static void Plates(SKCanvas canvas)
    {
        Plate(canvas, Own, 190);
        Cutlery(canvas);
        canvas.Box(new(0, 1480, 1080, SceneFrame.Bottom), 0, Hex("4A3A90", 0), Hex("4A3A90", 80), Hex("4A3A90", 100)); // so near, white cloth would outshine the square
    }

    static void Plate(SKCanvas canvas, SKPoint spot, float radius)
    {
        using var place = canvas.At(spot.X, spot.Y, scale: radius / 100);
        canvas.Oval(8, 10, 100, 44, Sunlight.Plum.WithAlpha(90), blur: 6);
        canvas.Oval(0, 4, 100, 42, China[1]);
        canvas.Oval(0, 0, 100, 42, White);
        canvas.OvalLine(0, 0, 90, 36, 5, Blue);
        canvas.Oval(0, 3, 68, 26, Hex("E6ECFA"));
    }

    static void Cutlery(SKCanvas canvas)
    {
        var silver = Hex("C8D0EC");
        using (canvas.At(Own.X + 262, Own.Y + 50, turn: 6))
        {
            canvas.Scale(1, 0.8f);
            canvas.Oval(8, -40, 14, 120, Sunlight.Plum.WithAlpha(80), blur: 7);
            canvas.Body("M-13-40V-120Q-8-170 14-176V-40Z", silver);
            canvas.Rod(0, -34, 0, 66, 20, Blue);
        }
        using var fork = canvas.At(Own.X - 262, Own.Y + 50, turn: -6);
        canvas.Scale(1, 0.8f);
        canvas.Oval(8, -40, 14, 120, Sunlight.Plum.WithAlpha(80), blur: 7);
        foreach (var x in new[] { -18, -6, 6, 18 }) canvas.Rod(x, -120, x, -172, 7, silver);
        canvas.Body("M-22-124H22Q24-84 6-74V-30H-6V-74Q-24-84-22-124Z", silver);
        canvas.Rod(0, -34, 0, 66, 20, Blue);
    }

    /// <summary>As soon as the bakery is open the day begins, its light runs down the table, and there is toast on your plate.</summary>
    static void Toast(SKCanvas canvas)
    {
        canvas.Reveal(Shop.X, Shop.Y, 1700, White, ByDay.Value);
        using (var street = Svg($"M276 862H856L1170 1218V{SceneFrame.Bottom}H-90V1214Z"))
        using (canvas.Inside(street))
        {
            // Each turn cuts one outline of the cloth out of the clip, a little lower than the
            // last. Together they remove the tabletop and its overhang, whose longest fold is 0.12
            // too; that outline alone would leave the upper parts in.
            foreach (var drop in (float[])[0, 0.04f, 0.08f, 0.12f]) // white cloth is bright enough
            {
                using var table = Cloth(-1, 1, drop);
                canvas.ClipPath(table, SKClipOperation.Difference, antialias: true);
            }
            canvas.LightFan(Shop, 1100, Hex("D85410"),
                (14, 0), (30, 110), (42, 60), (54, 150), (68, 100), (84, 170), (96, 170), (112, 100), (126, 150), (138, 60), (150, 110), (166, 0));
            foreach (var (x, y, half, length) in Standing) canvas.LongShadow(Shop, x, y, half, length, Hex("7A4A90"));
        }
        // Drawn after the clip has ended, because the plate lies on the table that was cut out of
        // it.
        canvas.ButteredToast(Own.X - 10, Own.Y - 34, 150, turn: -8);
    }
}

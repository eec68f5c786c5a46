using Velmora.Game.Merge;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>
/// A headland in a still lake under the northern lights. The water is the sky once more, upside down; the land is painted
/// by daylight, lies in the night, and each restored thing lights up its own part of it.
/// </summary>
sealed class StarCamp : Place
{
    const float Horizon = 690;

    static readonly SKColorFilter Night = ColorChange.Mute(0.9f, 0.43f, 0.55f, 0.98f);

    /// <summary>For what waits: nearer than the woods, it must be recognisable.</summary>
    static readonly SKColorFilter Moonlight = ColorChange.Mute(0.62f, 0.74f, 0.82f, 1f);

    static readonly SKColor Lamplight = Hex("FFE2B0");
    static readonly SKColor Grass = Hex("86CC5C"), Needles = Hex("3E9A6C"), Rock = Hex("C8A49C"), Sand = Hex("F8CCA0");

    /// <summary>Every light shows the same land once more.</summary>
    static readonly Lazy<SKPicture> ByDaylight = new(() => NightRevealArt.Recorded(Headland));

    const string Shore =
        "M1160 760C900 790 760 850 600 872C420 900 250 860 130 918C20 980 70 1080 92 1160C110 1260 20 1330 40 1430" +
        "C70 1560 240 1560 380 1590C560 1630 760 1560 900 1600C1000 1640 1080 1650 1160 1630Z";

    /// <summary>They are brighter than what the water can mirror.</summary>
    static readonly (int X, int Y, int Size)[] BrightStars =
    [
        (120, 90, 20), (620, 70, 24), (960, 250, 20), (510, 300, 16), (800, 60, 14), (330, 40, 16), (80, 330, 14), (420, -130, 22), (900, -160, 18),
    ];

    public StarCamp()
    {
        Put(8, 325, 500, 298, 220, RingedPlanet);
        Put(1, 738, 752, 360, 416, Telescope, 400);
        Put(6, 488, 838, 216, 124, MoonlightCanoe);
        Put(7, 276, 922, 222, 367, Rocket, 250);
        Put(2, 740, 1080, 356, 280, SecretCamp, 380);
        Put(3, 294, 1194, 252, 255, TentOfLostGloves, 270);
        Put(5, 510, 1176, 222, 250, CocoaFire, 600);
        Put(4, 800, 1354, 232, 258, Jasper, 300);
        Light(5, FireOnGround);
        Light(6, MoonOnWater);
        Moving(5, new(450, 1000, 570, 1175), Motion.Breathe(new(510, 1168), 0.16f, 0.7f), canvas => canvas.Flame(510, 1176, 176));
        Smoke(5, 510, 996, radius: 20, height: 110);
        foreach (var (x, y, start) in ((int, int, float)[])[(660, 1290, 0), (210, 1400, 0.35f), (880, 1500, 0.7f)])
            Moving(0, Around(x, y, 40, 40), Motion.Bob(24, 3.6f, start), canvas => canvas.Firefly(x, y, 6));
        foreach (var (x, y, size) in BrightStars.Take(4))
            Moving(0, Around(x, y, size * 3.2f, size * 3.2f), Motion.Flicker(1, 1.9f, x * 0.37f % 1), canvas => canvas.Spark(x, y, size * 1.5f, White));
        Light(8, canvas => canvas.Glow(325, 390, 250, Hex("FFF4C8", 130)));
    }

    public override SKPoint[] Feet => [new(320, 1508), new(590, 1508)];

    /// <summary>Its lamps reach some of the land. Before, it stands in the moonlight.</summary>
    void Put(int id, float x, float foot, float width, float height, Action<SKCanvas, bool> draw, float reach = 0)
    {
        if (reach > 0)
            Light(id, canvas => canvas.Reveal(x, foot, reach, Lamplight, ByDaylight.Value));
        Object(id, new(x - width / 2, foot - height, x + width / 2, foot + 16), (canvas, isWorn) =>
        {
            using var look = new SKPaint { ColorFilter = isWorn ? Moonlight : null };
            canvas.SaveLayer(look);
            using (canvas.At(x, foot)) draw(canvas, isWorn);
            canvas.Restore();
        });
    }

    public override SceneAir Air => SceneAir.Fireflies;

    public override void DrawLand(SKCanvas canvas)
    {
        Sky(canvas);
        Lake(canvas);
        foreach (var (x, y, size) in BrightStars) canvas.Spark(x, y, size, Hex("FFF8D8"));
        using var night = new SKPaint { ColorFilter = Night };
        canvas.DrawPicture(ByDaylight.Value, night);
        foreach (var (x, y, height) in ((int, int, int)[])
        [
            (40, 1730, 270), (130, 1850, 230), (1050, 1760, 300), (950, 1880, 250), (60, 2120, 300), (1010, 2140, 300),
        ])
            canvas.Bulrushes(x, y, height, Hex("2A7C88"));
        for (var i = 0; i < 16; i++) canvas.Firefly(i * 397 % 1080, 1060 + i * 211 % 800, 4 + i % 3);
    }

    /// <summary>Umbrellas bring lanterns down from the sky, where the stars show what else was lost.</summary>
    public override void DrawFestive(SKCanvas canvas)
    {
        Constellation(canvas, 572, 206, "0 14,-64 20,-46 -28,0 -50,46 -28,64 20,0 14,0 74,20 84,32 70",
            "M-64 20Q-66-48 0-50T64 20Q46 2 32 17Q16 0 0 14Q-16 0-32 17Q-46 2-64 20Z"); // an umbrella
        Constellation(canvas, 892, 170, "-28 30,-30 -14,-2 -54,26 -14,54 -22,50 4,28 30,-28 30,-30 58,30 58,28 30",
            "M-28 30Q-36 0-30-20Q-24-54-2-54T26-12Q36-36 52-26Q66-12 28 30ZM-34 34H34V58H-34Z"); // a mitten
        Constellation(canvas, 150, 180, "0 -60,42 -14,0 46,-42 -14,0 -60,0 46,20 70,4 92,26 110",
            "M0-60L42-14L0 46L-42-14ZM20 70L2 62V80ZM20 70L38 62V80ZM4 92L-14 84V102ZM4 92L22 84V102Z"); // a kite
        foreach (var (x, y, size, turn, color) in ((int, int, int, int, string)[])
        [
            (330, 130, 96, -8, "FFB43C"), (700, 120, 110, 7, "F0588C"), (70, 470, 110, 10, "4C8CF0"),
            (1010, 420, 120, -9, "FFB43C"), (330, 1700, 170, -6, "F4485E"), (770, 1740, 190, 8, "2CB8B0"),
        ])
            FlyingUmbrella(canvas, x, y, size, turn, Hex(color));
    }

    static void Constellation(SKCanvas canvas, float x, float y, string stars, string shape)
    {
        using var place = canvas.At(x, y, scale: 1.16f);
        using var body = Svg(shape);
        canvas.RoundedShape(body, 5, Hex("E8FFFF", 150), Hex("BFD8FF", 80));
        using var figure = Svg("M" + stars.Replace(',', 'L'));
        canvas.ShapeLine(figure, 2.4f, Hex("FFF4C8", 150));
        foreach (var star in figure.Points) canvas.Spark(star.X, star.Y, 13, Hex("FFF8D8"));
    }

    static void FlyingUmbrella(SKCanvas canvas, float x, float y, float width, float turn, SKColor color)
    {
        using var place = canvas.At(x, y, turn, width / 100);
        canvas.Glow(0, 20, 74, Hex("FFD88A", 170));
        canvas.Straight(0, -8, 0, 22, 2.4f, Hex("FFE0A8"));
        canvas.FoxWoodsLantern(0, 54, 36, true);
        canvas.LostUmbrella(0, 0, 100, color);
    }

    static void Sky(SKCanvas canvas, bool hasMoon = true)
    {
        canvas.Backcloth(-200, Horizon, Colors("0A1444 0E2C66 125A84 2A9C9C 9CE0B4"));
        var random = new Random(21);
        for (var i = 0; i < 170; i++)
        {
            var light = White.WithAlpha((byte)random.Next(90, 240));
            canvas.Disc(random.Next(1080), random.Next(-240, 600), 1.2f + 2.4f * random.NextSingle(), light);
        }
        canvas.Aurora("M-40 150C160 330 330 60 560 190S860 420 1130 150", 330, Colors("C050F0 5C8CF0 20D8A0 9CFFC0"));
        canvas.Aurora("M-40 520C180 420 300 590 520 500S900 360 1130 520", 300, Colors("9048E0 2CA8C0 2CE0A0 C8FFC8"));
        if (hasMoon)
        {
            canvas.Glow(500, 590, 260, Hex("FFF6D0", 220), Hex("FFF0B8", 70), Hex("FFF0B8", 0));
            canvas.Thing("full-moon", 500, 590, 130);
            canvas.Disc(500, 590, 57, Hex("FFFEF0", 190), Hex("FFF4D0", 120));
        }
        foreach (var (x, y, scale) in ((int, int, float)[])[(190, 560, 0.62f), (860, 540, 0.72f)])
            canvas.Peak(Peaks.Broad, x, y, scale, Colors("5CB4B4 3E94A8 5CB8B0"), Colors("2C6C94 2A6C90 4AA4A8"));
        canvas.FarFirs(Horizon + 6, 62, Hex("1C5C80"), Hex("58BCA8"));
    }

    static void Lake(SKCanvas canvas)
    {
        using var clip = canvas.Inside(new SKRect(0, Horizon, 1080, SceneFrame.Bottom));
        using (canvas.At(0, Horizon))
        {
            canvas.Scale(1, -1.58f); // so that the sky's top is mirrored at the picture's foot
            canvas.Translate(0, -Horizon);
            Sky(canvas, hasMoon: false);
        }
        canvas.Box(new(0, Horizon, 1080, SceneFrame.Bottom), 0, Hex("0C4C78", 60), Hex("0C3068", 70), Hex("0C2058", 90));
        var random = new Random(2);
        for (var i = 0; i < 90; i++)
        {
            var near = i / 90f;
            canvas.Oval(random.Next(1080), Horizon + 8 + 1400 * near * near, 20 + 70 * near, 1.5f + 2 * near, Hex("C8FFF0", 60));
        }
    }

    static void Headland(SKCanvas canvas)
    {
        using var shore = Svg(Shore);
        using (canvas.At(0, 12)) canvas.ShapeLine(shore, 34, Hex("4A3470", 190), blur: 9);
        canvas.Shape(shore, Sand, Sand.Mix(Hex("B4786C"), 0.4f));
        using (canvas.Inside(shore)) Ground(canvas);
        canvas.ShoreStones(shore, 46, Rock);
        foreach (var (x, foot, height) in ((int, int, int)[])[(1050, 742, 330), (958, 724, 190), (24, 1040, 250), (110, 966, 150)])
            canvas.Fir(x, foot, height, Needles);
        Crag(canvas);
        foreach (var (x, foot, height) in ((int, int, int)[])[(1068, 1330, 400), (980, 1210, 210), (30, 1330, 280)])
            canvas.Fir(x, foot, height, Needles);
        foreach (var (x, y, half) in ((int, int, int)[])[(104, 1266, 38), (966, 1420, 62), (1030, 1440, 50), (950, 1120, 40)])
        {
            canvas.Oval(x + 6, y + 2, half * 1.1f, half * 0.2f, Shadow.WithAlpha(110), blur: 6);
            canvas.Leafage(new(x - half, y - half * 1.15f, x + half, y + 4), half * 0.42f, Grass.Mix(Needles, 0.4f));
        }
    }

    static void Ground(SKCanvas canvas)
    {
        using var meadow = Svg("M1160 740C900 780 760 860 600 890C420 910 260 890 160 940C60 1000 110 1080 130 1160C150 1280 60 1330 80 1420" +
            "C110 1520 260 1510 400 1540C560 1580 760 1520 900 1550C1000 1590 1080 1600 1160 1580Z");
        canvas.Body(meadow, Grass);
        using var trodden = Svg("M190 930Q300 900 400 930Q470 1000 600 1060Q740 1110 1000 1070Q1060 1110 960 1140Q800 1150 690 1210" +
            "Q640 1290 720 1360Q820 1390 780 1420Q660 1400 640 1470Q640 1560 700 1660H260Q380 1540 380 1440Q390 1300 300 1220" +
            "Q180 1210 170 1180Q240 1150 330 1130Q380 1040 300 970Q200 960 190 930Z");
        canvas.ShapeLine(trodden, 26, Hex("C4D07C", 200), blur: 8);
        canvas.Shape(trodden, Sand, Sand.Mix(Hex("C88A78"), 0.5f));
        var random = new Random(3);
        for (var i = 0; i < 260; i++)
        {
            float near = i / 260f, x = random.Next(60, 1080), y = 920 + 630 * near;
            if (trodden.Contains(x, y)) canvas.Stone(x, y, 5 + 9 * near * random.NextSingle(), Hex("F4D4B4"));
            else if (i % 4 > 0) canvas.GrassTuft(x, y, 20 + 18 * near, Hex("5CB450"), random);
            else canvas.Flower(x, y, 13 + 10 * near, Hex(i % 8 == 0 ? "FFF0FF" : "E4A4FF"));
        }
        using var walk = Svg("M470 1640Q520 1500 560 1420T740 1370");
        canvas.Tracks(walk, 22, Hex("9A5A5C", 150));
        using var seat = canvas.At(450, 1298, scale: 0.78f);
        canvas.LogBench(isBroken: false);
    }

    /// <summary>The telescope's hill, with a dry hollow in its foot.</summary>
    static void Crag(SKCanvas canvas)
    {
        using var crag = Svg("M1160 690Q1000 700 930 734Q800 718 690 738Q590 746 588 800Q552 850 568 930Q540 1010 566 1078" +
            "Q740 1104 900 1084Q1040 1100 1160 1086Z");
        canvas.Body(crag, Rock);
        using (canvas.Inside(crag))
            foreach (var facet in (string[])
            [
                "M588 790L640 830L612 930L640 1110H540L530 1010L568 930L552 850Z", "M900 780L960 860L930 960L980 1110H880L896 940Z",
            ])
                canvas.Body(facet, Rock.Mix(Shadow, 0.18f));
        canvas.Body("M612 1076Q574 860 700 826Q860 806 900 880Q940 980 916 1076Z", Hex("5A3468"));
        canvas.StoneStairs([new(1000, 750, 74), new(1024, 850, 92), new(1006, 960, 116), new(974, 1100, 150)], Hex("D8A49C"));
        var moss = new Random(2);
        for (var y = 770; y < 1090; y += 26)
            foreach (var side in new[] { -1, 1 })
                canvas.GrassTuft(1012 - MathF.Max(0, y - 900) * 0.18f + side * (36 + (y - 750) * 0.11f), y + 8, moss.Next(14, 34), Hex("5CB450"), moss);
        canvas.Body("M1160 680Q1000 690 930 726Q800 706 690 728Q584 736 572 792Q590 820 612 794Q630 812 652 786Q690 812 724 780" +
            "Q762 806 806 780Q846 806 884 778Q906 800 944 776L958 742Q1040 760 1050 730L1160 740Z", Grass);
        var random = new Random(6);
        for (var x = 590; x < 960; x += 23) canvas.GrassTuft(x, 770 - x % 5 * 6, 26, Hex("5CB450"), random);
    }

    static void MoonOnWater(SKCanvas canvas)
    {
        for (var i = 0; i < 21; i++)
        {
            var half = 18 + i * 3 * (0.7f + 0.3f * MathF.Sin(i * 1.9f));
            canvas.Oval(500 + 16 * MathF.Sin(i * 2.3f), 700 + i * 8, half, 2.6f, Hex("FFF6CC", 210), blur: 1);
        }
    }

    static void FireOnGround(SKCanvas canvas)
    {
        using var flat = canvas.At(510, 1190);
        canvas.Scale(1, 0.4f);
        canvas.Glow(0, 0, 320, Hex("FFF0B0", 190), Hex("FFE098", 70), Hex("FFE098", 0));
    }

    static void RingedPlanet(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(0, -110, turn: -20);
        if (!isWorn) Ring(canvas, from: 180);
        canvas.Ball(0, 0, 84, Hex("FF8A5C"));
        using (canvas.Inside(Around(0, 0, 168, 168), 84))
            foreach (var (y, half, color) in ((int, int, string)[])[(-50, 8, "FFD08A"), (-14, 12, "FFB06A"), (28, 7, "FFE0A0"), (54, 9, "E8607A")])
                canvas.Oval(0, y, 100, half, Hex(color, 150), blur: 3);
        if (!isWorn)
        {
            Ring(canvas, from: 0);
            return;
        }
        canvas.Cobweb(-78, -32, 92, turn: 8); // nobody has dusted it
        using var slipped = canvas.At(34, 66, turn: 42, scale: 0.72f);
        Ring(canvas, from: 180);
        Ring(canvas, from: 0);
    }

    /// <summary>The half of the planet's ring behind it, or the one before it.</summary>
    static void Ring(SKCanvas canvas, float from)
    {
        using var flat = canvas.At(0, 0);
        canvas.Scale(1, 0.26f);
        foreach (var (radius, width, color) in ((int, int, string)[])[(126, 24, "FFEDB0"), (106, 11, "FF8CB8"), (146, 8, "8AF0E0")])
            canvas.Arc(radius, from, 180, width, Hex(color));
    }

    static void Telescope(SKCanvas canvas, bool isWorn)
    {
        canvas.StarTelescope(isWorn);
        if (isWorn) canvas.Thing("nest-with-eggs", -90, -284, 90, turn: -16);
    }

    static void MoonlightCanoe(SKCanvas canvas, bool isWorn)
    {
        canvas.Scale(0.97f);
        canvas.Oval(0, 0, isWorn ? 104 : 84, 9, Hex("0C3068", 150), blur: 4);
        if (!isWorn)
        {
            canvas.Canoe(200, Hex("FF6F66"));
            canvas.FoxWoodsLantern(-62, -50, 56, true);
            return;
        }
        canvas.SinkingCanoe(244, Hex("FFA090"));
    }

    static void Rocket(SKCanvas canvas, bool isWorn)
    {
        canvas.Oval(8, 0, 100, 13, Shadow.WithAlpha(120), blur: 7);
        using (canvas.At(0, 0, turn: isWorn ? 7 : 0)) canvas.PatchedRocket(isWorn);
        if (isWorn) return;
        foreach (var (x, y, radius) in ((int, int, int)[])
            [(-100, -6, 16), (-74, -12, 24), (-46, -4, 14), (38, -5, 13), (66, -13, 25), (96, -6, 17)])
            canvas.Oval(x, y, radius, radius * 0.8f, Hex("FFF4F4", 205), blur: 4); // steam
    }

    static void SecretCamp(SKCanvas canvas, bool isWorn)
    {
        using (canvas.At(0, 0, turn: isWorn ? -3 : 0))
            canvas.Bookcase(new(-132, -196, 118, -4), 1, 1, Hex("D08C54"), (den, _, _) =>
            {
                if (!isWorn)
                {
                    Den(canvas, den);
                    return;
                }
                canvas.Cobweb(den.Left, den.Top + 30, 100);
                canvas.Thing("teddy-bear", 66, -54, 70, turn: 24, shadow: 3);
            });
        if (isWorn)
        {
            foreach (var (x, width) in ((int, int)[])[(-140, 90), (-60, 130), (30, 120), (120, 110)])
                canvas.Leaves(x, -226 + x * x / 500, width, 110, 34, Hex("66D84C")); // it was a secret
            return;
        }
        foreach (var (x, y, width, color, turn) in ((int, int, int, string, int)[])
        [
            (-114, -184, 116, "2CB8B0", -14), (112, -184, 116, "F0588C", 14),
            (-66, -196, 150, "F4485E", -6), (66, -196, 150, "4C8CF0", 6), (0, -200, 164, "FFB43C", 0),
        ])
            canvas.LostUmbrella(x, y, width, Hex(color), turn);
        canvas.Rod(150, -2, 150, -150, 9, Hex("D08C54"));
        canvas.Box(Around(150, -126, 62, 50), 10, Hex("FFE4B8"), Hex("E0A468"));
        canvas.Thing("red-heart", 150, -126, 38);
        canvas.FoxWoodsLantern(146, 0, 66, true);
        canvas.FoxWoodsLantern(-152, -4, 66, true);
    }

    /// <summary>Whoever looks after lost things likes to sleep near them.</summary>
    static void Den(SKCanvas canvas, SKRect den)
    {
        canvas.Box(den, 6, Hex("7A4468"), Hex("C87A54"));
        canvas.Glow(den.MidX, den.MidY, 130, Hex("FFD070", 210), Hex("FFB060", 0));
        foreach (var (x, thing) in ((int, string)[])[(-78, "gloves"), (64, "womans-hat")]) canvas.Thing(thing, x, -128, 48, shadow: 2);
        canvas.Straight(-7, den.Top, -7, -150, 3, Hex("5A3C74"));
        canvas.FoxWoodsLantern(-7, -112, 46, true);
        using var clip = canvas.Inside(den);
        canvas.Box(new(-114, -52, 100, -18), 10, Colors("FFF4DC D8A888"));
        canvas.Body("M-112-50Q-112-80-82-80Q-50-80-48-50Z", Hex("FFFFFF"));
        canvas.Thing("teddy-bear", -52, -74, 78, turn: -12, shadow: 2);
        canvas.Body("M-40-18V-54Q-26-80 14-74Q74-84 104-60V-18Z", Hex("2CB8B0"));
        foreach (var (x, y, color) in ((int, int, string)[])[(-16, -48, "FFD45A"), (20, -42, "FF8FB0"), (54, -50, "FFF4DC"), (84, -42, "FFD45A")])
            canvas.Box(Around(x, y, 22, 22), 4, Hex(color));
    }

    /// <summary>One glove still hopes.</summary>
    static void TentOfLostGloves(SKCanvas canvas, bool isWorn)
    {
        canvas.WoollyTent(isWorn, isWorn ? [] : Colors("4CA8FF FFC83C 5CD898 C480F8"));
        if (isWorn) canvas.LostMitten(62, -68, 54, Hex("7CE4FF"));
    }

    static void CocoaFire(SKCanvas canvas, bool isWorn)
    {
        canvas.Campfire(0, 0, 176, !isWorn);
        canvas.Rod(-92, 6, 8, -244, 9, Hex("B8744A"));
        canvas.Rod(92, 6, -8, -244, 9, Hex("B8744A"));
        canvas.Straight(0, -232, 0, -176, 4, Hex("5A3C74"));
        using var pot = canvas.At(0, -140);
        canvas.OvalLine(0, -26, 34, 30, 4, Hex("5A3C74"));
        canvas.Body("M-44-26Q-50 32 0 32T44-26Z", Hex("5C8CF0"));
        canvas.Oval(0, -26, 45, 12, Hex("C8DCFF"));
        canvas.Oval(0, -25, 37, 8, Hex("7A3C2C"));
        canvas.Thing("white-heart", 0, 6, 30);
        if (isWorn) return;
        foreach (var x in (int[])[-66, 70]) canvas.Thing("hot-beverage", x, 158, 50, shadow: 3);
    }

    /// <summary>A stump with an umbrella for a roof.</summary>
    static void Jasper(SKCanvas canvas, bool isWorn)
    {
        using (canvas.At(0, -8))
        {
            canvas.Scale(1.5f, 1); // a stump is broader than a trunk
            canvas.Trunk(0, 0, 80, 168, Hex("C07A48"));
        }
        foreach (var (x, size, turn) in ((int, int, int)[])[(-112, 44, -10), (-78, 62, 4)])
            canvas.Toadstool(x, 8, size, turn, Hex("F4485E"), glows: false);
        canvas.Oval(0, -82, 60, 64, Hex("8A4E3C"));
        canvas.Oval(0, -80, 51, 56, Shadow);
        if (isWorn) canvas.Eyes(0, -84, 14);
        else
        {
            canvas.Glow(0, -80, 52, Hex("FFC860"), Hex("FF9A4A", 140));
            using (canvas.At(0, -82, scale: 0.88f)) canvas.RaccoonHead();
            foreach (var x in (int[])[-38, 38]) canvas.Ball(x, -34, 13, Hex("8C8498")); // his paws
            canvas.FoxWoodsLantern(88, 0, 70, true);
        }
        canvas.LostUmbrella(isWorn ? 14 : 0, isWorn ? -136 : -146, 216, Hex("8A5CE0"), isWorn ? 13 : -3);
    }
}

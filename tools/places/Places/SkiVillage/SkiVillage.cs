using Velmora.Game.Merge;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>
/// One ski run winds from the summit around everybody who lives here. Somebody enormous has walked by in the storm, and has left the
/// mountain a cap, and lost a mitten.
/// </summary>
sealed class SkiVillage : Place
{
    static readonly SKColor Needles = Hex("1E9488"), Drift = Hex("E4F4FF"), Red = Hex("F2503C"), Blue = Hex("2E8CE8"), Gold = Hex("FFC23E");

    /// <summary>It winds around whoever lives here, and passes the player's feet.</summary>
    static readonly (SKPoint[] Left, SKPoint[] Right) Run = LaneArt.Edges(
        "M676 352C600 420 492 460 496 530C500 610 640 640 740 706C870 790 900 890 760 944C600 1000 330 960 262 1070C210 1170 440 1200 510 1300C570 1400 560 1520 540 1700L520 2240",
        0.44f, y => y < 700 ? 14 + MathF.Max(0, y - 400) * 0.18f : 68 + (y - 700) * 0.2f + MathF.Max(0, y - 1200) * 0.14f, steps: 240);

    static readonly SKRect SlopeBox = new(362, 265, 822, 735);

    static readonly SKColor Azure = Hex("3A62D0");

    /// <summary>Until somebody has swept the mountain, its snow lies in the dark of a storm.</summary>
    static readonly SKColorFilter InTheStorm = SKColorFilter.CreateColorMatrix(
        [0.46f, 0.04f, 0, 0, -0.04f, 0.1f, 0.46f, 0.02f, 0, -0.02f, 0.08f, 0.24f, 0.32f, 0, 0.05f, 0, 0, 0, 1, 0]);

    static readonly SKPoint Sun = new(150, 120), LowSun = new(206, 500);

    /// <summary>What stands in the sun: its foot, half its width, and how far its shadow reaches.</summary>
    static readonly (int X, int Y, int Half, int Length)[] Standing =
        [(346, 916, 150, 130), (590, 930, 40, 120), (756, 1228, 130, 130), (262, 1474, 84, 150), (500, 1496, 46, 150), (710, 1500, 46, 150)];

    /// <summary>The storm is over: the sun is out, and the run lies in its light down to the player's feet.</summary>
    static readonly Lazy<SKPicture> Noon = new(() => NightRevealArt.Recorded(canvas =>
    {
        Sky(canvas);
        Land(canvas);
        canvas.SkiRun(Run, isGroomed: true);
        foreach (var start in (float[])[0, 0.8f]) Track(canvas, start);
        foreach (var (x, y, half, length) in Standing) canvas.LongShadow(Sun, x, y, half, length, Azure);
        FinishLine(canvas);
        Gates(canvas, isHigh: false);
        Foreground(canvas);
        using var shade = new SKPaint { BlendMode = SKBlendMode.Multiply };
        shade.Shader = SKShader.CreateRadialGradient(new(460, 900), 1500, Colors("FFFFFF F0F2FF 7C98F8"), SKShaderTileMode.Clamp);
        canvas.DrawRect(0, 700, 1080, SceneFrame.Bottom - 700, shade);
        shade.Shader = SKShader.CreateRadialGradient(new(240, 900), 620, Colors("FFF0E4 FFF6F0 FFFFFF"), SKShaderTileMode.Clamp);
        canvas.DrawRect(0, 280, 1080, 1240, shade); // the snow is as warm as its sun
    }));

    public SkiVillage()
    {
        Object(1, SlopeBox, WaitingLooks.InTheDark(BigSlope, Hex("A4ACE4")));
        Put(5, new(750, 400, 918, 622), CableCar);
        Put(2, new(165, 560, 545, 944), SkiHut);
        Put(3, new(536, 716, 668, 946), RacingSkis);
        Put(4, new(664, 808, 890, 962), FamilySled);
        Put(7, new(200, 950, 410, 1150), Champion);
        Put(8, new(612, 944, 920, 1262), Bjarne, "8C88B8");
        Put(6, new(165, 1220, 395, 1490), HotChocolate);
        Light(1, canvas => canvas.DrawPicture(Noon.Value));
        Light(6, Apology);
        Smoke(6, 300, 1250, radius: 13, height: 60);
        Moving(1, new(856, 1536, 950, 1662), Motion.Sway(new(866, 1656), 4, 1.7f), canvas => canvas.SlalomFlag(866, 1656, 112, Red));
    }

    /// <summary>What waits has its face to the last light.</summary>
    void Put(int id, SKRect box, Action<SKCanvas, bool> draw, string dark = "A4ACE4") =>
        Object(id, box, WaitingLooks.InTheDark(draw, Hex(dark), WaitingLooks.EdgeOfLight(-4, -2, Hex("FFD0AC", 190))));

    /// <summary>Mittens hang from tree to tree, and somebody who is made of snow has come to watch the race.</summary>
    public override void DrawFestive(SKCanvas canvas)
    {
        canvas.MittenString(new(-20, -50), new(1100, 150), 30);
        canvas.Stand("snowman-without-snow", 956, 1560, 150, mirrored: true);
    }

    public override SKPoint[] Feet => [new(500, 1502), new(710, 1506)];

    public override SceneAir Air => SceneAir.Snowfall;

    public override void DrawLand(SKCanvas canvas)
    {
        StormySky(canvas);
        using (var storm = new SKPaint { ColorFilter = InTheStorm })
        {
            canvas.SaveLayer(storm);
            Land(canvas);
            canvas.SkiRun(Run, isGroomed: false);
            Avalanche(canvas);
            Foreground(canvas);
            canvas.Restore();
        }
        LastLight(canvas);
        foreach (var (x, y) in ((int, int)[])[(140, 828), (522, 808), (600, 814), (556, 838), (968, 790)])
            canvas.Glow(x, y, 44, Hex("FFE08A"), Hex("FFC060", 110), Hex("FFB050", 0)); // somebody waits for better weather there
        var random = new Random(6);
        for (var i = 0; i < 18; i++) // gusts of snow
        {
            float x = random.Next(-100, 1100), y = random.Next(200, 1000), half = random.Next(60, 220);
            using var gust = canvas.At(x, y, -14);
            canvas.Oval(0, 0, half, half * 0.05f, White.WithAlpha(34), blur: 5);
        }
    }

    static void Land(SKCanvas canvas)
    {
        Mountain(canvas);
        Forest(canvas);
        Field(canvas, "M-60 860Q120 770 330 800Q560 850 760 770Q940 740 1140 790V2200H-60Z", "FFFFFF CDE6FF 8CC4FC 6AA8F6 5C98F0");
        Field(canvas, "M-60 1060Q160 1000 380 1050Q640 1090 800 960Q960 880 1140 900V2200H-60Z", "FFFFFF B8DCFF 70B0FA 5898F2 4C88EA");
        Field(canvas, "M-60 1290Q140 1220 330 1260Q640 1320 860 1240Q1000 1180 1140 1190V2200H-60Z", "FFFFFF A4D0FF 5CA0F8 4888EE 3C76E0");
        Field(canvas, "M-60 1640Q140 1560 360 1620Q640 1690 860 1600Q1000 1540 1140 1560V2200H-60Z", "E4F2FF 62A4F8 3E78E4 3058C8");
        Houses(canvas);
    }

    static void StormySky(SKCanvas canvas)
    {
        canvas.Backcloth(SceneFrame.Top, 640, Colors("141C54 26347C 4C4A98 A86898 E89880 F4C090"));
        canvas.Glow(LowSun.X, LowSun.Y, 460, Hex("FFE8B0", 240), Hex("FFB088", 110), Hex("FFB088", 0));
        canvas.Disc(LowSun.X, LowSun.Y, 74, Hex("FFFCE4"), Hex("FFE8A8"));
        foreach (var (x, foot, width) in ((int, int, int)[])[(200, 20, 620), (760, -20, 700), (1040, 180, 460)])
            canvas.Cumulus(x, foot, width, Hex("6C74B8"), Hex("2C3678"));
        foreach (var (x, foot, width) in ((int, int, int)[])[(60, 270, 380), (960, 400, 330)])
            canvas.Cumulus(x, foot, width, Hex("C88CA4"), Hex("5C5098"));
    }

    /// <summary>The storm leaves a gap above the horizon: the evening reaches the snow on that side, and the valley lies in the dark.</summary>
    static void LastLight(SKCanvas canvas)
    {
        using var light = new SKPaint { BlendMode = SKBlendMode.ColorDodge }; // firs stay dark
        light.Shader = SKShader.CreateRadialGradient(LowSun, 900, Colors("583828 583428 301820 000000"), SKShaderTileMode.Clamp);
        canvas.DrawRect(0, SceneFrame.Top, 1080, 1700, light);
        light.Shader = null;
        light.BlendMode = SKBlendMode.Screen;
        canvas.SaveLayer(light);
        foreach (var (x, y, half) in ((int, int, int)[])[(210, 1010, 300), (420, 960, 280), (330, 1190, 190), (130, 870, 200)]) // it lies on the run
            canvas.Oval(x, y, half, half * 0.13f, Hex("F09060", 110), blur: 26);
        canvas.Restore();
        light.BlendMode = SKBlendMode.Multiply;
        light.Shader = SKShader.CreateLinearGradient(new(300, 1100), new(540, 2000), Colors("FFFFFF A898D4 5048A0"), SKShaderTileMode.Clamp);
        canvas.DrawRect(0, 860, 1080, SceneFrame.Bottom - 860, light);
    }

    static void Field(SKCanvas canvas, string outline, string colors) => canvas.SnowField(outline, colors, Azure);

    static void Sky(SKCanvas canvas)
    {
        canvas.Backcloth(-160, 760, Colors("0F5CCB 1A80E8 4FB4FA A6E2FF E8FAFF"));
        canvas.Rays(150, 120, 1000, 12, Hex("FFFBD8", 44));
        canvas.Glow(150, 120, 480, Hex("FFF6C0", 200), Hex("FFF0B0", 50), Hex("FFF0B0", 0));
        canvas.Glow(150, 120, 110, White, Hex("FFFCE0"), Hex("FFF6C0", 0));
        foreach (var (x, foot, width) in ((int, int, int)[])[(900, 300, 260), (1040, 420, 200), (30, 600, 220)]) canvas.Cumulus(x, foot, width);
    }

    static void Mountain(SKCanvas canvas)
    {
        SKColor[] far = Colors("E6F6FF C2E2FC CDEBFF"), farShade = Colors("94C2F4 A4D0F8 C4E6FF");
        canvas.Peak(Peaks.Broad, 140, 500, 0.9f, far, farShade);
        canvas.Peak(Peaks.Broad, 960, 470, 1, far, farShade);
        Massif(canvas, isLit: false);
    }

    static void Massif(SKCanvas canvas, bool isLit)
    {
        canvas.Outline("""
            M-80 900V742C40 700 140 690 236 610C320 540 392 500 446 420C500 346 560 300 612 290C652 286 668 330 704 376
            C752 436 806 452 856 520C924 600 1010 640 1160 716V900Z
            """, Colors("FFFFFF EAF6FF BCDFFF 90C4FA"));
        canvas.Outline("""
            M612 290C652 286 668 330 704 376C752 436 806 452 856 520C924 600 1010 640 1160 716V900H980C900 820 950 760 880 700
            C810 640 830 600 760 548C700 500 720 450 672 408C640 376 650 330 612 290Z
            """, Colors("8EB4F4 7A9EEE 84B4F6"));
        foreach (var (x, y, half) in ((int, int, int)[])[(404, 560, 70), (330, 640, 90), (610, 470, 50), (690, 600, 44), (440, 690, 90)])
        {
            using var fold = canvas.At(x, y, turn: x < 520 ? -34 : 38);
            canvas.Oval(0, 0, half, half * 0.2f, Hex("4C8CE8", 44), blur: 8);
            canvas.Oval(-8, -half * 0.22f, half, half * 0.14f, White.WithAlpha(130), blur: 6);
        }
        foreach (var (spur, light) in ((string, byte)[])
        [
            ("M704 376C730 430 716 470 760 516C800 556 790 600 850 660C800 590 850 560 800 500C770 466 744 440 704 376Z", 90),
            ("M856 520C872 580 930 610 960 680C990 720 1040 760 1090 790V712C1010 660 920 600 856 520Z", 80),
        ])
            canvas.Outline(spur, White.WithAlpha(light), White.WithAlpha((byte)(light / 4)));
        canvas.Rope(new(1130, 390), new(752, 404), 18);
        canvas.Station(752, 432, 62, isLit);
    }

    static void Forest(SKCanvas canvas)
    {
        var random = new Random(7);
        for (var row = 0; row < 3; row++)
        {
            for (var x = -10 + row * 20; x < 1110; x += 44 + row * 8)
            {
                if (x is > 420 and < 820) continue;
                var (foot, height) = (740 + row * 40 + random.Next(-10, 10), 70 + row * 22 + random.Next(40));
                canvas.Fir(x + random.Next(-12, 12), foot, height, Hex("5AA6D8").Mix(Needles, row / 2f), Drift);
            }
        }
    }

    static void Houses(SKCanvas canvas)
    {
        foreach (var (x, foot, width, paint) in ((int, int, int, SKColor)[])
        [
            (520, 826, 66, Hex("F2A050")), (600, 832, 60, Hex("E8708A")), (556, 858, 74, Hex("48B8B0")),
            (900, 800, 66, Hex("E8708A")), (966, 812, 76, Hex("F2A050")), (60, 838, 80, Hex("E8708A")), (140, 850, 70, Hex("48B8B0")),
        ]) House(canvas, x, foot, width, paint);
    }

    /// <summary>A house that is far away, 100 wide.</summary>
    static void House(SKCanvas canvas, float x, float foot, float width, SKColor paint)
    {
        using var place = canvas.At(x, foot, scale: width / 100);
        canvas.Oval(12, 0, 58, 7, Azure.WithAlpha(120), blur: 4);
        canvas.Box(new(-40, -50, 40, 2), 3, paint.Lighter(0.3f), paint.Mix(Shadow, 0.12f));
        canvas.Outline("M-40-48L0-86L40-48Z", paint.Lighter(0.35f));
        foreach (var window in (int[])[-20, 18]) canvas.Box(Around(window, -28, 16, 20), 3, WindowArt.Lit);
        canvas.Box(Around(0, -62, 12, 14), 3, WindowArt.Lit);
        canvas.Curve("M-52-42L0-92L52-42", 17, Hex("A8CCFA"));
        canvas.Curve("M-53-46L-1-96L51-46", 12, White);
    }

    static void Foreground(SKCanvas canvas)
    {
        Footprints(
            canvas, (986, 836, 66, -40), (1016, 890, 76, -30), (970, 962, 90, -20), (1010, 1040, 104, -10),
            (956, 1140, 124, 0), (1016, 1250, 146, 4), (944, 1390, 176, 0), (1020, 1560, 210, -4), (940, 1760, 260, -8), (1010, 2010, 320, 0));
        foreach (var (x, foot, height) in ((int, int, int)[])
            [(40, 1040, 330), (1060, 960, 250), (-10, 1480, 460), (90, 1760, 400), (1090, 1480, 330), (1080, 2010, 440), (20, 2080, 460)])
        {
            canvas.Oval(x + height * 0.3f, foot + height * 0.05f, height * 0.36f, height * 0.05f, Azure.WithAlpha(110), blur: 9);
            canvas.Fir(x, foot, height, Needles, Drift);
        }
        canvas.MountainMitten(520, 1846, -8, 1);
    }

    static void Avalanche(SKCanvas canvas)
    {
        var random = new Random(4);
        for (var i = 48; i < Run.Left.Length; i += 4)
        {
            SKPoint left = Run.Left[i], right = Run.Right[i];
            var share = 0.12f + random.NextSingle() * 0.76f;
            SKPoint stop = new(float.Lerp(left.X, right.X, share), float.Lerp(left.Y, right.Y, share));
            var x = stop.X;
            var radius = (60 + (stop.Y - 600) * 0.26f) * (0.04f + 0.1f * random.NextSingle());
            canvas.Oval(x + radius, stop.Y + radius * 0.7f, radius * 1.3f, radius * 0.4f, Azure.WithAlpha(120), blur: radius * 0.2f);
            using (var track = Svg(FormattableString.Invariant($"M{x} {stop.Y}q{radius * random.Between(-1.4f, 1.4f)} {-radius * 2} {radius * random.Between(-1, 1)} {-radius * random.Between(3, 5.5f)}")))
            {
                canvas.ShapeLine(track, radius * 0.9f, Azure.WithAlpha(56), blur: radius * 0.2f); // where it has rolled
                using (canvas.At(radius * 0.14f, 0)) canvas.ShapeLine(track, radius * 0.4f, White.WithAlpha(110), blur: radius * 0.16f);
            }
            canvas.Ball(x, stop.Y, radius, White, Hex("7CA4EE"));
            for (var crumb = random.Next(4); crumb > 0; crumb--)
            {
                var (aside, size) = (random.Between(-2.6f, 2.6f), random.Between(0.14f, 0.34f));
                canvas.Ball(x + radius * aside, stop.Y + radius * random.Between(0.5f, 1.3f), radius * size, White, Hex("7CA4EE"));
            }
        }
    }

    static void BigSlope(SKCanvas canvas, bool isWorn)
    {
        canvas.SaveLayer();
        Massif(canvas, isLit: !isWorn);
        if (isWorn) Overcast(canvas);
        else
        {
            canvas.SkiRun(Run, isGroomed: true);
            Gates(canvas, isHigh: true);
        }
        using var fade = new SKPaint { BlendMode = SKBlendMode.DstIn };
        fade.Shader = SKShader.CreateRadialGradient(
            new(SlopeBox.MidX, 474), 264, [White, White, White.Clear()], [0, 0.74f, 1], SKShaderTileMode.Clamp,
            SKMatrix.CreateScale(1.17f, 1, SlopeBox.MidX, 0));
        canvas.DrawPaint(fade);
        canvas.Restore();
        if (isWorn) return;
        using (canvas.At(590, 476, scale: 1.24f)) canvas.MountainCap(0, 0, 3);
    }

    /// <summary>Somebody enormous came down here, in the shade of a cloud that has not left since.</summary>
    static void Overcast(SKCanvas canvas)
    {
        canvas.SkiRun(Run, isGroomed: false);
        Footprints(
            canvas, (700, 706, 62, -50), (606, 676, 56, -60), (556, 608, 50, -50), (478, 560, 44, -20), (512, 490, 38, 10), (520, 430, 32, 30));
        SKColor shade = Hex("2E6CE0", 104);
        StandingArt.Over(canvas, SlopeBox.Inset(-60), SKShader.CreateRadialGradient(
            new(SlopeBox.MidX, 430), 270, [shade, shade.WithAlpha(100), shade.Clear()], SKShaderTileMode.Clamp));
        StandingArt.Over(canvas, SlopeBox.Inset(-60), SKShader.CreateRadialGradient(
            new(400, 500), 250, [Hex("FFB890", 200), Hex("FF98A0", 90), Hex("FF98A0", 0)], SKShaderTileMode.Clamp));
        canvas.Cumulus(622, 400, 300, Hex("FFDCD8"), Hex("A898D8"));
    }

    static void Footprints(SKCanvas canvas, params (int X, int Y, int Size, int Turn)[] prints)
    {
        foreach (var (x, y, size, turn) in prints) canvas.GiantFootprint(x, y, size, turn);
    }

    /// <summary>Written into the snow, with one claw.</summary>
    static void Apology(SKCanvas canvas)
    {
        using var place = canvas.At(548, 1128);
        canvas.Scale(0.74f, 0.44f);
        using var heart = Svg("M0 46C-44 20-78-4-72-28C-64-50-18-46 0-20C18-46 64-50 72-28C78-4 44 20 0 46Z");
        using (canvas.At(3, 5)) canvas.ShapeLine(heart, 17, White);
        canvas.ShapeLine(heart, 15, Hex("4E78DC"));
        using (canvas.At(2, 3)) canvas.ShapeLine(heart, 8, Hex("7AA6F2"));
    }

    /// <summary>Somebody has been down here before the others were awake.</summary>
    static void Track(SKCanvas canvas, float start)
    {
        foreach (var (right, width, color) in ((float, float, SKColor)[])[(0, 5, Azure.WithAlpha(90)), (3, 2.5f, White)])
            foreach (var ski in (float[])[0, 0.035f])
            {
                using var place = canvas.At(right, 0);
                using var line = Polyline([.. Run.Left.Zip(Run.Right).Skip(86).Select((edges, i) =>
                {
                    var share = 0.5f + 0.26f * MathF.Sin(i * 0.085f + start * 4) + ski;
                    return new SKPoint(float.Lerp(edges.First.X, edges.Second.X, share), float.Lerp(edges.First.Y, edges.Second.Y, share));
                })]);
                canvas.ShapeLine(line, width, color);
            }
    }

    static void FinishLine(SKCanvas canvas)
    {
        const int squares = 20;
        for (var row = 0; row < 2; row++)
        for (var i = 0; i < squares; i++)
        {
            using var square = Polygon(Spot(i, row), Spot(i + 1, row), Spot(i + 1, row + 1), Spot(i, row + 1));
            canvas.Shape(square, (i + row) % 2 == 0 ? Red : White);
        }
        canvas.SlalomFlag(232, 1656, 112, Red); // the other one waves

        static SKPoint Spot(int across, int row)
        {
            var (left, right) = (Run.Left[^56], Run.Right[^56]);
            return new(float.Lerp(left.X, right.X, across / (float)squares), float.Lerp(left.Y, right.Y, across / (float)squares) + row * 19);
        }
    }

    /// <summary>Those on the mountain belong to it, the others stand on the land.</summary>
    static void Gates(SKCanvas canvas, bool isHigh)
    {
        foreach (var (i, stop) in ((int[])[40, 56]).Index())
            foreach (var edge in (SKPoint[])[Run.Left[stop], Run.Right[stop]])
                if (edge.Y < 690 == isHigh) canvas.SlalomFlag(edge.X, edge.Y, 28 + (edge.Y - 380) * 0.13f, i % 2 == 0 ? Red : Blue);
    }

    static void CableCar(SKCanvas canvas, bool isWorn)
    {
        if (!isWorn)
        {
            canvas.EggGondola(834, 408, Gold, isBusy: true);
            return;
        }
        canvas.Snowed(() => canvas.EggGondola(834, 408, Gold));
        Icicles(canvas, 778, 890, 610);
    }

    static void Icicles(SKCanvas canvas, int left, int right, int y)
    {
        for (var x = left; x < right; x += 14) canvas.Outline($"M{x} {y}h13l-6 {16 + x * 5 % 24}Z", White, Hex("8CC4FA"));
    }

    static void SkiHut(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(-14, -170, scale: 1.1f);
        if (isWorn)
        {
            canvas.Snowed(() => canvas.SteepRoofHut(325, 985, Red, Blue, isOpen: false));
            foreach (var (x, width, height) in ((int, int, int)[])[(222, 170, 40), (322, 210, 66), (424, 130, 30)])
                canvas.SnowHeap(x, 1000, width, height);
        }
        else canvas.SteepRoofHut(325, 985, Red, Blue, isOpen: true);
    }

    /// <summary>The footprints lead past his door, but his own feet are a size small.</summary>
    static void Bjarne(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(756, 1236, scale: 1.22f);
        canvas.Igloo(0, 0);
        if (isWorn)
        {
            canvas.Eyes(0, -56, 22);
            canvas.SnowHeap(0, 10, 150, 40);
            return;
        }
        using var bear = canvas.At(0, 12, scale: 0.88f);
        SKColor fur = White, shade = Hex("9CB0EC"), pad = Hex("F0A0B8");
        canvas.Oval(8, 2, 84, 10, Azure.WithAlpha(130), blur: 6);
        canvas.Ball(0, -56, 58, fur, shade);
        foreach (var side in (int[])[-1, 1])
        {
            canvas.Ball(side * 54, -66, 20, fur, shade);
            canvas.Ball(side * 34, -16, 24, fur, shade);
            canvas.Oval(side * 34, -12, 11, 9, pad);
            for (var toe = -1; toe < 2; toe++) canvas.Disc(side * 34 + toe * 10, -26, 4, pad);
        }
        using (canvas.At(0, -132)) canvas.WhiteBearHead();
        canvas.Box(Around(0, -88, 92, 20), 10, Hex("FFD86A"), Hex("F0982E"));
        canvas.Box(Around(34, -66, 22, 46), 8, Hex("FFC850"), Hex("E8862A"));
        canvas.Outline("M-30-184Q-26-222 2-222Q28-222 32-184Z", Hex("FF8A6A"), Red);
        canvas.Box(Around(1, -184, 72, 16), 8, Hex("FFF6E4"), Hex("E8C8D4"));
        canvas.Ball(2, -226, 12, Hex("FFF6E4"), Hex("D8A8C4"));
    }

    /// <summary>Presto couldn't stop, and so he won.</summary>
    static void Champion(SKCanvas canvas, bool isWorn)
    {
        using var onTheRun = canvas.At(-284, 70);
        if (isWorn)
        {
            using (canvas.Inside(new SKRect(480, 840, 700, 1064)))
            using (canvas.At(540, 1000, turn: 78)) Snowboard(canvas);
            using (canvas.At(574, 1076, turn: -16, scale: 0.8f)) canvas.SnailShell(); // nobody is looking out
            canvas.SnowHeap(576, 1080, 170, 44);
            Mailbag(canvas, 662, 1070);
            return;
        }
        canvas.Oval(584, 1084, 86, 12, Azure.WithAlpha(120), blur: 8);
        using var place = canvas.At(588, 1070, turn: -12, scale: 0.76f);
        canvas.Cumulus(88, 12, 80);
        Snowboard(canvas);
        using (canvas.At(0, -14)) canvas.RacingSnail();
        canvas.Curve("M-40-56Q10-150 62-66", 7, Hex("B82A58"));
        canvas.Thing("1st-place-medal", -48, -62, 52);
        Mailbag(canvas, 44, -36);
    }

    static void Mailbag(SKCanvas canvas, float x, float foot)
    {
        canvas.Thing("love-letter", x + 4, foot - 40, 46, turn: 10);
        canvas.Box(Around(x, foot - 18, 68, 42), 10, Hex("FF6A6A"), Hex("B82A58"));
        canvas.Box(Around(x, foot - 28, 72, 20), 9, Hex("FF9A8A"), Hex("E04060"));
        canvas.Disc(x, foot - 18, 5, GoldThread);
    }

    static void Snowboard(SKCanvas canvas)
    {
        const string side = "M-100-20Q-84-4-60-4H70Q90-4 102-16";
        canvas.Curve(side, 22, Hex("6A3CC8"));
        using var top = canvas.At(0, -4);
        canvas.Curve(side, 13, Hex("B48AFF"));
        canvas.Straight(-30, -4, 44, -4, 6, Gold);
    }

    static void RacingSkis(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(600, 930, scale: 0.8f);
        if (isWorn)
        {
            canvas.Snowed(() => Ski(canvas, -14, -16));
            using (canvas.Inside(new SKRect(-80, -200, 140, 10)))
            using (canvas.At(14, 90, 8)) canvas.Snowed(() => Ski(canvas, 0, 0)); // most of it is in the snow
            canvas.SnowHeap(10, 12, 150, 56);
            return;
        }
        foreach (var side in (int[])[-1, 1])
        {
            canvas.Rod(side * 44, 0, side * 54, -136, 6, Hex("7A7CC0"));
            canvas.Box(Around(side * 55, -140, 12, 30), 5, Hex("6A3CC8"));
            Ski(canvas, side * 15, side * 5);
        }
        canvas.SnowHeap(0, 8, 140, 40);
    }

    static void Ski(SKCanvas canvas, float x, float turn)
    {
        using var ski = canvas.At(x, 0, turn);
        canvas.Outline("M-13 0V-170Q-12-206 0-212Q12-206 13-170V0Z", Hex("FF9A6A"), Red, Hex("B82A58"));
        canvas.Outline("M-6-186L6-178L-1-136H7L-6-84L-1-122H-7Z", Gold);
        canvas.Box(Around(0, -60, 22, 44), 5, Hex("5A5CA8"), Hex("34347A"));
    }

    static void FamilySled(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(772, 954, isWorn ? 7 : -6, scale: 0.84f);
        if (isWorn)
        {
            canvas.Snowed(() => Sled(canvas));
            foreach (var (x, width) in ((int, int)[])[(-40, 90), (76, 120)]) canvas.SnowHeap(x, 12, width, width * 0.4f);
            using (canvas.Weathered(true)) canvas.Thing("carrot", 6, -66, 56);
            return;
        }
        canvas.Oval(10, 4, 122, 10, Azure.WithAlpha(190), blur: 6);
        foreach (var (x, size, coat) in ((int, float, string)[])[(70, 0.94f, "D8A884"), (2, 0.8f, "FFF4EA"), (-56, 0.66f, "B9B4D4")])
            using (canvas.At(x, -36, scale: size)) canvas.SledRabbit(Hex(coat));
        Sled(canvas);
        canvas.Box(new(-86, -66, 112, -36), 13, Hex("7AD8FF"), Blue); // a blanket for all
        for (var x = -70; x < 110; x += 30) canvas.Straight(x, -62, x, -40, 6, White.WithAlpha(190));
    }

    static void Sled(SKCanvas canvas)
    {
        foreach (var x in (int[])[-66, 6, 78]) canvas.Rod(x, -6, x, -32, 9, Hex("D88A50"));
        using var runner = Svg("M-96-44Q-128-50-124-24Q-118-4-92-4H116");
        canvas.Rod(runner, 11, Red);
        canvas.Box(new(-96, -46, 118, -30), 7, Hex("FFD09A"), Hex("C47C50"));
        canvas.Rod(114, -38, 122, -92, 10, Hex("F0A860"));
    }

    static void HotChocolate(SKCanvas canvas, bool isWorn)
    {
        if (!isWorn)
        {
            canvas.CocoaMug(272, 1476, isOpen: true);
            return;
        }
        canvas.Snowed(() => canvas.CocoaMug(272, 1476, isOpen: false));
        Icicles(canvas, 214, 322, 1362);
        canvas.SnowHeap(250, 1486, 150, 30);
    }
}

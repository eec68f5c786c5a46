using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>The last bay of the land. The gold thread leads over the square, the scarf and the sea, to whoever has just tugged.</summary>
sealed class HarbourLights : Place
{
    const float Horizon = 650, Quay = 876;

    const float WheelX = 268, WheelFoot = 964, WheelRadius = 110;

    static readonly SKPoint Lady = new(566, 834);
    static readonly SKColor Night = Hex("1A2470"), Gold = Hex("FFCB5A"), Paper = Hex("F4485A");
    static readonly SKColorFilter Dark = SKColorFilter.CreateLighting(Hex("8C98D8"), SKColors.Black), Golden = SKColorFilter.CreateLighting(Hex("FFF4F0"), Hex("22100A"));
    static readonly SKColor[] Glass = Colors("FF7A9A FFD05A 5AE0D0 FF9A5A A88AFF");

    static readonly (int X, int Y, int Size)[] Rocks =
        [(-96, -8, 66), (92, -10, 74), (-34, -10, 110), (40, -10, 104), (-122, 2, 46), (-68, 4, 70), (4, 6, 84), (72, 4, 72), (124, 2, 40)];

    /// <summary>What stands on the square throws one away from the torch: its foot, and half its width.</summary>
    static readonly (int X, int Y, int Half)[] Shadows = [(246, 1420, 12), (832, 1450, 74), (390, 1516, 44), (660, 1516, 40), (64, 1496, 16), (1020, 1496, 16)];

    /// <summary>Two lands and the bay between them: the last gap.</summary>
    const string FarLand = "M-60 886H1140V1016Q800 1046 540 1040T-60 1050Z", NearLand = "M-60 1300C160 1300 300 1236 540 1236S900 1232 1140 1196V2200H-60Z";

    public HarbourLights()
    {
        Light(8, TorchLight);
        Light(4, canvas =>
        {
            using (canvas.Inside(new SKRect(0, 0, Stage.CanvasWidth, Quay))) City(canvas, isAwake: true);
            QuayLamps(canvas, isLit: false, from: 605); // they stand before it
        });
        Light(4, canvas => Shimmer(canvas, 808, 1072, 110, 120, Gold));
        Light(6, canvas => Shimmer(canvas, WheelX, 1076, 130, 110, Hex("FF9AB8")));
        Light(7, canvas => Shimmer(canvas, 316, 724, 70, 130, Hex("FFC060")));
        Light(9, ThreadToTheSea);
        Light(9, canvas =>
        {
            using var near = Svg(NearLand);
            using var inside = canvas.Inside(near);
            canvas.Oval(540, 1470, 430, 160, Hex("FF8CB4", 130), blur: 70); // the whole square is warm now
        });
        Light(1, canvas => QuayLamps(canvas, isLit: true));
        Light(1, canvas => canvas.Oval(254, 1424, 150, 36, Hex("FF7C90", 170), blur: 22));
        Stand(7, 314, 684, new(300, 170), Liner);
        Stand(8, Lady.X, Lady.Y, new(250, 572), (canvas, isWorn) => canvas.SpoolLady(isWorn));
        Stand(6, WheelX, WheelFoot, new(252, 278), (canvas, isWorn) => canvas.BigWheel(0, 0, WheelRadius, isWorn, Hex("8A9CFF"), isTurning: true));
        Stand(4, 811, 950, new(216, 364), (canvas, isWorn) =>
        {
            canvas.Scale(0.9f);
            canvas.FullWindows(isWorn);
        });
        Stand(3, 800, 1028, new(176, 110), (canvas, isWorn) =>
        {
            canvas.Scale(0.62f);
            canvas.CheckerCab("owl", isWorn);
        });
        Stand(2, 834, 1204, new(172, 168), NightFountain);
        Stand(9, 540, 1330, new(370, 360), LastStitch);
        Stand(1, 246, 1420, new(172, 290), LanternMast);
        Stand(5, 832, 1450, new(184, 186), BoatKennel);

        var (hub, rim) = BigWheelArt.WheelAt(WheelX, WheelFoot, WheelRadius);
        TurningCabins(6, hub, rim, BigWheelArt.Cabins, new(-26, -16, 26, 36), Globe);
        Glimmer(8, Lady.X + SpoolLadyArt.Torch.X, Lady.Y + SpoolLadyArt.Torch.Y, 38, Hex("FFF3B0"));
    }

    public override SKPoint[] Feet => [new(390, 1516), new(660, 1516)];

    /// <summary>Its drawing starts from the middle of its foot.</summary>
    void Stand(int positionId, float x, float foot, SKSize size, Action<SKCanvas, bool> draw) =>
        Object(positionId, new(x - size.Width / 2, foot - size.Height, x + size.Width / 2, foot), (canvas, isWorn) =>
        {
            using var place = canvas.At(x, foot);
            using var weather = canvas.Weathered(isWorn);
            draw(canvas, isWorn);
        });

    public override int Landmark => 8;

    public override void DrawLand(SKCanvas canvas)
    {
        using var night = new SKPaint { ColorFilter = Dark };
        canvas.SaveLayer(night);
        Bay(canvas);
        canvas.Restore();
        Front(canvas);
    }

    /// <summary>What stays as it is, whoever lights a torch.</summary>
    static void Front(SKCanvas canvas)
    {
        NeedleStars(canvas);
        QuayLamps(canvas, isLit: false);
        GoldThread(canvas);
        Foreground(canvas);
    }

    /// <summary>All on which light can fall.</summary>
    static void Bay(SKCanvas canvas)
    {
        Sky(canvas);
        Sea(canvas);
        City(canvas, isAwake: false);
        Island(canvas);
        Square(canvas);
    }

    /// <summary>Every window of Velmora sends a light out to sea, and the sky is stitched up too.</summary>
    public override void DrawFestive(SKCanvas canvas)
    {
        using var heart = Svg("M0 48C-18 28-60 4-60-26C-60-48-46-60-30-60C-14-60-4-50 0-36C4-50 14-60 30-60C46-60 60-48 60-26C60 4 18 28 0 48Z");
        using (canvas.At(210, 190, scale: 2.1f)) canvas.Stitch(heart, 4, Gold);
        foreach (var (i, (x, y, size)) in new[] { (600, 110, 170), (730, 440, 100), (90, 440, 130) }.Index())
            Firework(canvas, x, y, size, Glass[i], Glass[(i + 1) % Glass.Length]);
        var chance = new Random(6);
        for (var i = 0; i < 26; i++)
        {
            var y = chance.Next(330, 860);
            canvas.SkyLantern(i * 397 % 1080, y, 10 + (y - 330) * 0.05f);
        }
    }

    /// <summary>Two shells in one: sparks fly out, slow down, and begin to fall.</summary>
    static void Firework(SKCanvas canvas, float x, float y, float size, SKColor outer, SKColor inner)
    {
        canvas.Glow(x, y, size * 1.1f, outer.Lighter(0.3f).WithAlpha(130), outer.WithAlpha(60), outer.Clear());
        var chance = new Random((int)x);
        foreach (var (reach, count, color) in new[] { (1f, 26, outer), (0.6f, 17, inner) })
            for (var i = 0; i < count; i++)
            {
                var far = size * reach * chance.Between(0.84f, 1.04f);
                SKPoint start = OnCircle(x, y, far * 0.2f, i * 360f / count), bend = OnCircle(x, y, far * 0.72f, i * 360f / count), end = OnCircle(x, y, far, i * 360f / count);
                end.Y += far * 0.14f;
                using var trail = Svg($"M{start.X} {start.Y}Q{bend.X} {bend.Y} {end.X} {end.Y}");
                using var line = Strokes.Line(size * 0.026f, White);
                line.Shader = SKShader.CreateRadialGradient(new(x, y), far, [color.Clear(), color.WithAlpha(200), color.Lighter(0.5f)], SKShaderTileMode.Clamp);
                canvas.DrawPath(trail, line);
                canvas.Glow(end.X, end.Y, size * 0.07f, color.Lighter(0.3f), color.Clear());
                canvas.Disc(end.X, end.Y, size * 0.022f, Hex("FFFEF0"));
            }
        canvas.Glow(x, y, size * 0.22f, White, inner.Lighter(0.4f).WithAlpha(160), inner.Clear());
    }

    static void Sky(SKCanvas canvas)
    {
        canvas.Backcloth(-240, Horizon, Colors("0E1450 18237A 2C46A8 5A6CD0 B886D0 FFB89A"));
        foreach (var (x, y, half) in new[] { (160, 60, 330), (560, -60, 360), (930, -170, 300) })
            using (canvas.At(x, y, -17)) canvas.Oval(0, 0, half, 62, Hex("9C8CFF", 70), blur: 38);
        var chance = new Random(47);
        for (var i = 0; i < 150; i++)
        {
            float x = chance.Next(1080), y = chance.Next(-240, 520), size = chance.Between(1, 3.2f);
            canvas.Disc(x, y, size, White.WithAlpha((byte)chance.Next(90, 230)));
        }
        foreach (var (x, y, width) in new[] { (90, 600, 260), (420, 640, 300), (700, 620, 280), (250, 655, 340) }) canvas.Billow(x, y, width, Hex("F8C4DC"), Hex("8468C8"));
    }

    /// <summary>The constellation under which the land was sewn.</summary>
    static void NeedleStars(SKCanvas canvas)
    {
        SKPoint[] needle = [new(966, 40), new(946, 112), new(876, 140), new(896, 68), new(966, 40)], point = [new(876, 140), new(748, 282)];
        using SKPath eye = Polyline(needle), shaft = Polyline(point), thread = Svg("M922 90Q1016 150 950 214Q890 270 920 330");
        foreach (var line in new[] { eye, shaft, thread }) canvas.ShapeLine(line, 2, Hex("C8D0FF", 110));
        foreach (var (i, star) in needle.Skip(1).Concat(point.Skip(1)).Append(new(973, 170)).Append(new(920, 330)).Index())
            canvas.Spark(star.X, star.Y, 11 + i % 3 * 4, Hex("FFF4D0"));
    }

    static void Sea(SKCanvas canvas)
    {
        canvas.Box(new(-20, Horizon, 1100, 1330), 0, Colors("F0A8B0 6C78D0 2C58B4 2450A8 2C68C0 3C8CD0 58B4DC"));
        var chance = new Random(3);
        for (var i = 0; i < 190; i++)
        {
            var near = chance.NextSingle() * chance.NextSingle();
            canvas.Oval(chance.Next(1080), Horizon + 6 + near * 620, 10 + near * 50, 1.2f + near * 2.6f, i % 3 == 0 ? Hex("FFC8A8", 130) : Hex("8AB0FF", 80));
        }
        for (var y = 1076; y < 1300; y += 5) // waves in the bay
            canvas.Oval(chance.Next(1080), y, chance.Between(26, 80), 2.4f, Hex("A8E4FF", (byte)chance.Next(50, 130)));
    }

    /// <summary>It holds the bay in its arm. Once one house has found its people, all the others light up.</summary>
    static void City(SKCanvas canvas, bool isAwake)
    {
        var chance = new Random(22);
        Row(Hex("9C88D4"), -30, 150, 668, 40, 90);
        Row(Hex("8478CC"), 640, 1080, 690, 70, 330);
        Row(Hex("5258B8"), 850, 1080, 830, 300, 440);
        Row(Hex("343A94"), 925, 1080, 900, 330, 500);

        void Row(SKColor color, int from, int to, float foot, float low, float high)
        {
            for (var x = from; x < to; x += chance.Next(42, 68))
            {
                var top = foot - float.Lerp(low, high, (x - from) / (float)(to - from)) * chance.Between(0.75f, 1);
                Roof(canvas, x + 37, top, chance.Next(4), color);
                var (light, floors) = (isAwake ? Gold : color.Lighter(0.06f), 1 + (int)((foot - top) / 27));
                canvas.CityBlock(new(x, top, x + 74, foot), color, light, 3, floors, chance, 0.4f);
            }
        }
    }

    static void Roof(SKCanvas canvas, float x, float top, int kind, SKColor color)
    {
        var roof = kind switch
        {
            0 => $"M{x - 34} {top + 2}Q{x - 30} {top - 40} {x} {top - 44}Q{x + 30} {top - 40} {x + 34} {top + 2}Z",
            1 => $"M{x - 30} {top + 2}L{x} {top - 64}L{x + 30} {top + 2}Z",
            _ => $"M{x - 22} {top + 2}V{top - 20}H{x + 22}V{top + 2}Z",
        };
        if (kind == 0)
        {
            canvas.Rod(x, top, x, top - 70, 3, color);
            canvas.Disc(x, top - 72, 3.5f, Hex("FF8A8A"));
        }
        using var shape = Svg(roof);
        canvas.Shape(shape, color.Lighter(0.3f), color);
    }

    static void Island(SKCanvas canvas)
    {
        canvas.Oval(Lady.X, Lady.Y + 18, 138, 24, Hex("BFE4FF", 150), blur: 5);
        foreach (var (x, y, size) in Rocks) canvas.FoxWoodsStone(Lady.X + x, Lady.Y + y, size, Hex("A88CCC"));
    }

    /// <summary>One torch, and it's no longer night: the bay has its colours back, and the ship finds its way.</summary>
    static void TorchLight(SKCanvas canvas)
    {
        float x = Lady.X + SpoolLadyArt.Torch.X, y = Lady.Y + SpoolLadyArt.Torch.Y;
        using (var light = new SKPaint { ColorFilter = Golden })
        using (var fade = new SKPaint { BlendMode = SKBlendMode.DstIn })
        {
            canvas.SaveLayer(light);
            Bay(canvas);
            fade.Shader = SKShader.CreateRadialGradient(new(Lady.X, 760), 1000, [White, White.Clear()], [0.5f, 1], SKShaderTileMode.Clamp);
            canvas.DrawPaint(fade);
            canvas.Restore();
        }
        using (var warm = new SKPaint { BlendMode = SKBlendMode.Screen })
        using (canvas.Inside(new SKRect(-20, SceneFrame.Top, 1100, Horizon)))
        {
            canvas.SaveLayer(warm);
            canvas.Glow(x, y, 620, Hex("FFD080"), Hex("FF8A70", 190), Hex("E0508C", 90), Hex("A040A0", 0));
            canvas.Restore();
        }
        foreach (var (upper, lower, alpha) in new[] { (440, 690, 120), (500, 640, 150) })
        {
            using var beam = Polygon(new(x, y - 7), new(x, y + 7), new(-80, lower), new(-80, upper));
            using var paint = new SKPaint { IsAntialias = true, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 10) };
            paint.Shader = SKShader.CreateLinearGradient(new(x, y), new(-20, 560), [Hex("FFE9A0", (byte)alpha), Hex("FFC070", 0)], SKShaderTileMode.Clamp);
            canvas.DrawPath(beam, paint);
        }
        canvas.Rays(x, y, 420, 14, Hex("FFE9A8", 80));
        canvas.Glow(x, y, 300, Hex("FFE9A8", 200), Hex("FFC070", 90), Hex("FF9A70", 0));
        Shimmer(canvas, Lady.X, Horizon + 8, 190, 210, Hex("FFB850"));
        Shimmer(canvas, Lady.X, 1066, 170, 250, Hex("FFB850"));
        foreach (var (footX, footY, half) in Shadows)
        {
            var away = (footX - Lady.X) * 0.34f;
            using var shadow = Polygon(new(footX - half, footY - 4), new(footX + half, footY - 4), new(footX + half * 1.3f + away, footY + 130), new(footX - half * 1.3f + away, footY + 130));
            using var paint = new SKPaint { IsAntialias = true, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 7) };
            paint.Shader = SKShader.CreateLinearGradient(new(footX, footY), new(footX, footY + 130), [Hex("3A2080", 150), Hex("3A2080", 0)], SKShaderTileMode.Clamp);
            canvas.DrawPath(shadow, paint);
        }
        Front(canvas);
    }

    /// <summary>Tilda holds the end. The third tug came from the horizon.</summary>
    static void ThreadToTheSea(SKCanvas canvas)
    {
        Tilda(canvas);
        foreach (var (way, width) in new[] { ("M496 950Q470 890 506 846", 7f), ("M470 826C410 720 240 780 130 726S-20 690-40 688", 5) }) // to the lady's spool, and on
        {
            using var thread = Svg(way);
            canvas.ShapeLine(thread, width * 3, Hex("FFC050", 120), blur: 6);
            canvas.Stitch(thread, width, Gold);
        }
    }

    static void Tilda(SKCanvas canvas)
    {
        using var place = canvas.At(404, 1186, scale: 0.62f);
        canvas.SwimmingDragon();
    }

    /// <summary>What a light leaves on the waves below it.</summary>
    static void Shimmer(SKCanvas canvas, float x, float y, float depth, float half, SKColor color)
    {
        var chance = new Random((int)x);
        canvas.Oval(x, y + depth * 0.4f, half, depth * 0.6f, color.WithAlpha(60), blur: 14);
        for (var down = 0f; down < depth; down += 8)
        {
            var away = down / depth;
            for (var i = 0; i < half / 30; i++)
                canvas.Oval(x + chance.Between(-half, half) * (1 - away * 0.4f), y + down, chance.Between(6, 22), 1.6f + away, color.Lighter(0.2f).WithAlpha((byte)(230 * (1 - away))));
        }
    }

    static void Square(SKCanvas canvas)
    {
        using SKPath far = Svg(FarLand), near = Svg(NearLand), ground = Svg(FarLand + NearLand);
        using (canvas.At(0, 34)) canvas.ShapeLine(far, 10, Hex("BFE4FF", 170), blur: 3);
        using (canvas.At(0, 30)) canvas.Shape(far, Hex("5A4AA0"), Hex("3A2C80"));
        canvas.Cobbles(ground, Hex("EFC4E4"), Hex("7C68D8"));
        using (canvas.Inside(ground))
        {
            CompassRose(canvas);
            canvas.Shape(ground, Hex("7A58D0", 50), Hex("6A48C0", 90), Hex("4A38B0", 140), Hex("1E2074", 200));
            canvas.Oval(824, 956, 136, 13, Night.WithAlpha(130), blur: 8); // below the house
            foreach (var (x, y) in new[] { (540, 1400), (70, 1500), (1016, 1500) }) canvas.Oval(x, y, 260, 80, Hex("FF9CC4", 110), blur: 45);
        }
        foreach (var land in new[] { far, near })
        {
            canvas.ShapeLine(land, 17, Hex("5A4AA0"));
            using (canvas.At(-1, -4)) canvas.ShapeLine(land, 11, Hex("F4CFC8"));
        }
    }

    static void QuayLamps(SKCanvas canvas, bool isLit, int from = 20)
    {
        for (var x = from; x < 1080; x += 65)
        {
            if (isLit) canvas.Glow(x, 848, 36, Hex("FFD080", 200), Hex("FF8A60", 90), Hex("FF7A60", 0));
            else canvas.Rod(x, 886, x, 860, 7, Hex("7A68B8"));
            canvas.Ball(x, 848, 10, isLit ? Hex("FFFBD8") : Hex("8C7CB8"), isLit ? Hex("FF8A4A") : Hex("4A3C80"));
        }
    }

    static void CompassRose(SKCanvas canvas)
    {
        using var flat = canvas.At(540, 1752);
        canvas.Scale(1, 0.44f);
        foreach (var (radius, color) in new[] { (318, Hex("E8B48C")), (306, Hex("2C3C9C")), (262, Hex("E8B48C")), (252, Hex("5A4CB8")) }) canvas.Disc(0, 0, radius, color);
        foreach (var turn in new[] { 45, 135, 225, 315, 0, 90, 180, 270 })
            using (canvas.At(0, 0, turn))
                foreach (var side in new[] { -1, 1 })
                {
                    using var half = Polygon(new(0, turn % 90 == 0 ? -290 : -210), new(side * 46, -46), new(0, 0));
                    canvas.Shape(half, side < 0 ? Hex("F2CCB4") : turn % 90 == 0 ? Hex("D04A84") : Hex("2F8CB4"));
                }
    }

    /// <summary>It comes from a garden gate, 46 places away.</summary>
    static void GoldThread(SKCanvas canvas)
    {
        using var way = Svg("M540 2180Q470 2000 590 1880Q740 1740 580 1620Q500 1560 530 1470Q550 1400 540 1320");
        canvas.ShapeLine(way, 26, Hex("FFC050", 90), blur: 12);
        canvas.Stitch(way, 9, Gold);
    }

    /// <summary>The last place ends where the first one began: at the garden gate.</summary>
    static void Foreground(SKCanvas canvas)
    {
        canvas.GlobeLamp(64, 1500, 0.9f);
        canvas.GlobeLamp(1020, 1500, 0.9f);
        var chance = new Random(9);
        using var night = new SKPaint { ColorFilter = ColorChange.Mute(1, 0.66f, 0.56f, 0.88f) };
        canvas.SaveLayer(night);
        foreach (var side in new[] { -1, 1 })
        {
            canvas.GatePost(540 + side * 370, 1950, 260);
            foreach (var (x, y, width) in new[] { (520, 1900, 230), (500, 2060, 330), (360, 2080, 240) })
                canvas.Shrub(540 + side * x, y, width, Hex("4FB09A"), Hex("23408C"), "rose", chance);
        }
        canvas.Restore();
    }

    static void Liner(SKCanvas canvas, bool isWorn)
    {
        canvas.Translate(0, -12);
        using (canvas.Inside(new SKRect(-190, -220, 190, 7)))
        using (canvas.At(0, isWorn ? 10 : 0, isWorn ? -4 : 0)) canvas.WorldLiner(isWorn);
        canvas.Oval(0, 7, 122, 4, Hex("DCE8FF", 200), blur: 2);
        if (!isWorn) foreach (var (x, half) in new[] { (-112, 24), (118, 28) }) canvas.Oval(x, 5, half, 6, White, blur: 2);
    }

    static void Globe(SKCanvas canvas, int number)
    {
        var color = Glass[number % Glass.Length];
        canvas.Glow(0, 10, 22, color.WithAlpha(190));
        canvas.Ball(0, 10, 12, Hex("FFFDE8"), color);
        canvas.Box(Around(0, -1, 10, 5), 2, Gold);
    }

    /// <summary>Tilda's scarf reaches from land to land, if somebody sews it on.</summary>
    static void LastStitch(SKCanvas canvas, bool isWorn)
    {
        canvas.Translate(-540, -1330);
        if (isWorn) RolledScarf(canvas);
        else
        {
            using var way = Svg("M0 790C0 900 90 980 60 1140S-80 1400 -70 1660");
            canvas.DragonKnit(540, 643, way, [.. DragonKnitArt.Wool.SelectMany(wool => new[] { wool, wool })], eyeLevel: 440, arch: 46);
            GoldSeam(canvas, 398, 682, 1238, 12);
            GoldSeam(canvas, 438, 556, 946, 7);
            using (canvas.At(560, 1106, scale: 0.6f)) canvas.Person("Agatha", 0, 0);
        }
        MorasNeedle(canvas, isWorn ? 618 : 658, isWorn ? 1216 : 1262, 30);
    }

    static void GoldSeam(SKCanvas canvas, float from, float to, float y, float width)
    {
        using var seam = Svg($"M{from} {y}H{to}");
        canvas.ShapeLine(seam, width * 2.4f, Hex("FFD060", 130), blur: width * 0.6f);
        canvas.Stitch(seam, width, Gold);
    }

    /// <summary>As long as the land has its gap, it's only a very large scarf.</summary>
    static void RolledScarf(SKCanvas canvas)
    {
        using var place = canvas.At(536, 1278);
        canvas.Oval(6, 4, 140, 18, Shadow.WithAlpha(150), blur: 7);
        for (var x = -92; x <= 100; x += 16) canvas.Rod(x, -6, x + x % 3 * 2, 22, 9, DragonKnitArt.Wool[(x + 92) / 16 % 6]);
        using var roll = Svg("M-92-116H100Q130-58 100 0H-92Z");
        using (canvas.Inside(roll))
        {
            canvas.Knitting("M0-118V4", 240);
            canvas.Shape(roll, White.WithAlpha(120), White.WithAlpha(0), Shadow.WithAlpha(60), Shadow.WithAlpha(170));
        }
        for (var turn = 0; turn < 7; turn++)
        {
            var share = 1 - turn / 7f;
            canvas.Oval(-92, -58, 40 * share, 58 * share, Shadow.WithAlpha(150));
            canvas.Oval(-93, -59, 40 * share - 2, 58 * share - 2.5f, DragonKnitArt.Wool[turn % 6]);
        }
    }

    /// <summary>It has been a tent pole and a mast; now it sews again.</summary>
    static void MorasNeedle(SKCanvas canvas, float x, float y, float turn)
    {
        using var place = canvas.At(x, y, turn);
        using var cloth = canvas.Inside(new SKRect(-60, -240, 60, -34)); // its point is in the wool
        using SKPath needle = Svg("M0 0Q-7-60-8-150Q-9-186 0-190Q9-186 8-150Q7-60 0 0Z"), eye = Svg("M0-152V-176");
        using (canvas.At(5, 4)) canvas.ShapeLine(needle, 4, Shadow.WithAlpha(60), blur: 4);
        canvas.Across("M0 0Q-7-60-8-150Q-9-186 0-190Q9-186 8-150Q7-60 0 0Z", "FFFFFF DCE6FF 7C88C8");
        canvas.ShapeLine(eye, 6.5f, Hex("2C2A70"));
        using var thread = Svg("M0-164Q-40-170-34-120T-50-60");
        canvas.ShapeLine(thread, 9, Hex("FFC050", 90), blur: 4);
        canvas.ShapeLine(thread, 5, Gold);
    }

    static void NightFountain(SKCanvas canvas, bool isWorn)
    {
        canvas.Scale(0.76f);
        canvas.Oval(4, 2, 116, 13, Night.WithAlpha(150), blur: 6);
        canvas.Across("M-48-30H48L56 2Q0 16-56 2Z", "F0CCD0 B888B0 5C4890"); // it stands in the bay
        canvas.OvalLine(0, 5, 84, 11, 4, Hex("D8F4FF", 190));
        canvas.Translate(0, -18);
        canvas.Across("M-112-48Q-106-6-78 0H78Q106-6 112-48Z", "FFD0A8 F0708C 7C3C94");
        canvas.Oval(0, -48, 112, 23, Hex("FFE8A8"));
        canvas.Oval(0, -46, 99, 17, isWorn ? Hex("7A6090") : Hex("2FB4E0"));
        if (isWorn)
        {
            canvas.Across("M-14-46L-9-104H9L14-46Z", "FFF0DC E0A8B8 6C4C9C");
            canvas.Across("M-50-108L-34-76H34L50-108Z", "FFFFFF E4E0F8 A89CD0"); // a paper boat that waits for the tide
            canvas.Across("M-26-106L0-158L26-106Z", "FFFFFF F0ECFF B8ACDC");
            return;
        }
        foreach (var (i, x) in new[] { -66, 0, 66 }.Index()) canvas.Oval(x, -46, 34, 10, Glass[i], blur: 7);
        foreach (var reach in new[] { 88, 60, 30 })
            foreach (var side in new[] { -1, 1 })
            {
                using var jet = Svg($"M0-50Q{side * reach * 0.3f} {-380 + reach * 1.6f} {side * reach}-46");
                canvas.ShapeLine(jet, 13, Hex("7FE4FF", 110), blur: 2);
                canvas.ShapeLine(jet, 5, White.WithAlpha(230));
            }
    }

    static void LanternMast(SKCanvas canvas, bool isWorn)
    {
        canvas.Scale(0.94f);
        canvas.Oval(4, -4, 44, 10, Shadow.WithAlpha(140), blur: 5);
        canvas.Rod(0, -8, 0, -284, 14, Hex("C8745A"));
        canvas.Rod(-66, -262, 66, -262, 10, Hex("C8745A"));
        canvas.Ball(0, -288, 10, Hex("FFF0B0"), Gold);
        foreach (var (x, y, size) in new[] { (-52, -258, 104), (52, -258, 104), (0, -200, 124) })
            canvas.TasselLantern(x, y, size, Paper, !isWorn);
    }

    /// <summary>A boat that was turned over is a good roof for a dog.</summary>
    static void BoatKennel(SKCanvas canvas, bool isWorn)
    {
        canvas.Scale(0.95f);
        canvas.Oval(4, -4, 92, 13, Shadow.WithAlpha(150), blur: 6);
        canvas.Box(new(-70, -112, 70, 0), 5, isWorn ? Colors("C8A8A0 8A6880") : Colors("FFE9C8 F0A878 B4687C"));
        foreach (var y in new[] { -84, -56, -28 }) canvas.Straight(-68, y, 68, y, 3, Hex("8A4668", 120));
        canvas.Across("M-46 0V-62Q-44-108 0-108Q44-108 46-62V0Z", "FFFFFF FFE8D0 C89AB8");
        canvas.Across("M-38 0V-62Q-36-100 0-100Q36-100 38-62V0Z", "4A3878 2E2258");
        using (canvas.At(0, 0, isWorn ? 5 : 0)) BoatRoof(canvas, isWorn);
        if (isWorn)
        {
            canvas.Eyes(0, -48, 13);
            return;
        }
        canvas.Glow(0, -60, 52, Hex("FFE08A", 230), Hex("FFA850", 120), Hex("FFA850", 0));
        using var dog = canvas.At(-3, 2, scale: 0.56f);
        canvas.SpottedDog();
    }

    static void BoatRoof(SKCanvas canvas, bool isWorn)
    {
        using var hull = Svg("M-96-100Q-84-172-34-180H44Q84-172 96-100Q0-92-96-100Z");
        canvas.Shape(hull, Colors("A8FFF0 3CC0B4 1F5A90"));
        using (canvas.Inside(hull))
            foreach (var y in new[] { -156, -132 })
            {
                using var plank = Svg($"M-100 {y}Q0 {y + 8} 100 {y}");
                canvas.ShapeLine(plank, 3, Hex("1F5A90", 130));
            }
        using var rim = Svg("M-94-103Q0-94 94-103");
        canvas.Rod(rim, 11, White);
        canvas.Rod(-36, -181, 46, -181, 9, Hex("E8906A"));
        if (isWorn) canvas.Across("M14-160L36-166L50-146L34-130L18-138Z", "4A3878 2E2258");
    }
}

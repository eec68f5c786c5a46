using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>The last bay of the land. The gold thread leads over the square, the scarf and the sea, to whoever has just tugged.</summary>
sealed class HarbourLights : Place
{
    const float Horizon = 800;

    const float WheelX = 256, WheelFoot = 1094, WheelRadius = 92, LadySize = 0.94f;

    static readonly SKPoint Lady = new(532, 1172), Torch = Lady + OfHerSize(LanternLadyArt.Torch), Hand = Lady + OfHerSize(LanternLadyArt.Hand);
    static readonly SKColor Night = Hex("1A2470"), Gold = Hex("FFCB5A"), Paper = Hex("F4485A");
    static readonly SKColorFilter Dark = SKColorFilter.CreateLighting(Hex("8C98D8"), SKColors.Black), Golden = SKColorFilter.CreateLighting(Hex("FFF4F0"), Hex("22100A"));
    static readonly SKColor[] Glass = Colors("FF7A9A FFD05A 5AE0D0 FF9A5A A88AFF");

    /// <summary>What stands on the cloth throws one away from the torch: its foot, and half its width.</summary>
    static readonly (int X, int Y, int Half)[] Shadows =
        [(334, 1338, 12), (800, 1290, 70), (426, 1512, 40), (632, 1512, 40), (256, 1094, 62), (852, 1100, 62), (820, 1434, 100), (532, 1160, 190), (244, 1452, 56)];

    static SKPoint OfHerSize(SKPoint spot) => new(spot.X * LadySize, spot.Y * LadySize);

    public HarbourLights()
    {
        Light(8, TorchLight);
        Light(4, canvas => City(canvas, isAwake: true));
        Light(9, canvas =>
        {
            canvas.SewnQuilt();
            Village(canvas, isAwake: true);
            canvas.Glow(Lady.X, 1240, 460, Hex("FFE8A8", 90), Hex("FFC080", 0));
            CastShadows(canvas);
            Tilda(canvas);
            using var bridge = canvas.Inside(new SKRect(0, ScarfEnd, 1080, SceneFrame.Bottom));
            Scarf(canvas);
        });
        Light(1, canvas => HoopLamps(canvas, isLit: true));
        Light(1, canvas => canvas.Oval(334, 1344, 130, 34, Hex("FF7C90", 170), blur: 22));
        Stand(7, 274, 868, new(228, 136), Liner);
        Stand(8, Lady.X, Lady.Y, new(540, 850), (canvas, isWorn) =>
        {
            canvas.Scale(LadySize);
            canvas.LanternLady(isWorn);
        });
        Stand(6, WheelX, WheelFoot, new(248, 282), (canvas, isWorn) => canvas.BigWheel(0, 0, WheelRadius, isWorn, Hex("8A9CFF"), isTurning: true));
        Stand(4, 854, 1100, new(134, 230), (canvas, isWorn) =>
        {
            canvas.Scale(0.56f);
            canvas.FullWindows(isWorn);
        });
        Stand(9, 548, 1520, new(500, 780), LastStitch);
        Stand(2, 800, 1290, new(204, 200), NightFountain);
        Stand(1, 334, 1342, new(150, 250), LanternMast);
        Stand(5, 244, 1456, new(150, 150), BoatKennel);
        Stand(3, 820, 1440, new(198, 124), (canvas, isWorn) =>
        {
            canvas.Scale(0.73f);
            canvas.CheckerCab("owl", isWorn);
        });

        var (hub, rim) = BigWheelArt.WheelAt(WheelX, WheelFoot, WheelRadius);
        TurningCabins(6, hub, rim, BigWheelArt.Cabins, new(-26, -16, 26, 36), Globe);
        Glimmer(8, Torch.X, Torch.Y - 24, 72, Hex("FFE070", 120));
        Price(8, 560, 880);
    }

    public override SKPoint[] Feet => [new(426, 1512), new(632, 1512)];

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
        HoopLamps(canvas, isLit: false);
        GoldThread(canvas);
        Foreground(canvas);
    }

    /// <summary>All on which light can fall.</summary>
    static void Bay(SKCanvas canvas)
    {
        Sky(canvas);
        Sea(canvas);
        City(canvas, isAwake: false);
        canvas.QuiltHoop();
        Village(canvas, isAwake: false);
    }

    /// <summary>A heart in the sky, two shells from the ship, and lights on the water.</summary>
    public override void DrawFestive(SKCanvas canvas)
    {
        using var heart = Svg("M0 48C-18 28-60 4-60-26C-60-48-46-60-30-60C-14-60-4-50 0-36C4-50 14-60 30-60C46-60 60-48 60-26C60 4 18 28 0 48Z");
        using (canvas.At(190, 150, -8, 1.8f)) canvas.Stitch(heart, 4, Gold);
        foreach (var (i, (x, y, size)) in new[] { (610, 126, 150), (930, 440, 110) }.Index())
            Firework(canvas, x, y, size, Glass[i], Glass[(i + 1) % Glass.Length]);
        var chance = new Random(6);
        for (var i = 0; i < 9; i++)
        {
            var y = chance.Next(330, 800);
            canvas.SkyLantern(i * 397 % 1080, y, 10 + (y - 330) * 0.05f);
        }
        foreach (var (i, (x, y)) in new[]
            { (110, 1640), (800, 1720), (960, 1636) }.Index())
            FloatingLight(canvas, x, y, (y - 900) / 800f, Glass[i % Glass.Length]);
    }

    /// <summary>A paper boat with a flame in it, and what the water shows of it.</summary>
    static void FloatingLight(SKCanvas canvas, float x, float y, float size, SKColor paper)
    {
        using var place = canvas.At(x, y, scale: size);
        canvas.Oval(0, 44, 12, 46, Hex("FFD070", 120), blur: 8);
        canvas.Glow(0, -14, 90, Hex("FFE090", 190), Hex("FFA860", 70), Hex("FFA860", 0));
        canvas.Oval(0, 6, 44, 9, Hex("FFF0C0", 150), blur: 3);
        canvas.Glow(0, -16, 22, Hex("FFFDE8"), Hex("FFE080", 220), Hex("FFB050", 0));
        foreach (var side in new[] { -1, 1 })
        {
            using var petal = Svg($"M0 8Q{side * 30} 10 {side * 42}-20Q{side * 14}-18 0 8Z");
            canvas.Shape(petal, paper.Lighter(0.6f), paper);
        }
        using var front = Svg("M-26 4Q-10-12 0-22Q10-12 26 4Q0 16-26 4Z");
        canvas.Shape(front, paper.Lighter(0.7f), paper.Lighter(0.1f));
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
        canvas.Backcloth(-240, Horizon, Colors("0A1046 142274 2446A4 5C68BC EE9490 FFCE8C"));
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
        canvas.Box(new(-20, Horizon, 1100, SceneFrame.Bottom), 0, Colors("F0A8B0 6C78D0 2C58B4 2450A8 2C68C0 2A70C4 1E4C9C 183880"));
        var chance = new Random(3);
        for (var i = 0; i < 420; i++)
        {
            var near = chance.NextSingle();
            canvas.Oval(chance.Next(1080), Horizon + 6 + near * near * 1300, 10 + near * 70, 1.2f + near * 3.4f, i % 3 == 0 ? Hex("FFC8A8", 110) : Hex("8AC0FF", 80));
        }
    }

    /// <summary>It holds the bay in its arm. Once one house has found its people, all the others light up.</summary>
    static void City(SKCanvas canvas, bool isAwake)
    {
        var chance = new Random(22);
        Row(Hex("9C88D4"), -30, 190, 818, 40, 90);
        Row(Hex("8478CC"), 640, 1080, 840, 70, 380);
        Row(Hex("5258B8"), 800, 1080, 910, 240, 500);
        Row(Hex("343A94"), 930, 1080, 960, 280, 510);
        using var quay = Svg("M640 842L800 908H910L950 962H1100V986H930L890 930H790L630 852Z");
        canvas.Shape(quay, Hex("A890D8"), Hex("5A4CA8"));
        Embankment(canvas, isAwake);

        void Row(SKColor color, int from, int to, float foot, float low, float high)
        {
            for (var x = from; x < to; x += chance.Next(42, 68))
            {
                var top = foot - float.Lerp(low, high, (x - from) / (float)(to - from)) * chance.Between(0.75f, 1);
                Roof(canvas, x + 37, top, chance.Next(4), color);
                var (light, floors) = (isAwake ? Gold.Mix(color, 0.4f) : color.Lighter(0.06f), 1 + (int)((foot - top) / 27));
                canvas.CityBlock(new(x, top, x + 74, foot), color, light, 3, floors, chance, 0.4f);
            }
        }
    }

    /// <summary>Trees stand along the water, which shows the towers once more.</summary>
    static void Embankment(SKCanvas canvas, bool isAwake)
    {
        const float left = 934, water = 1010;
        var chance = new Random(9);
        for (var y = water; y < water + 62; y += 6)
            for (var i = 0; i < 4; i++)
                canvas.Oval(left + 30 + i * 38 + chance.Next(-16, 16), y, chance.Between(18, 38), 2.6f, Hex("343A94", (byte)(210 - (y - water) * 3)));
        using var wall = Svg($"M{left} 982H1100V{water}H{left + 8}Z");
        canvas.Shape(wall, Hex("8C78CC"), Hex("4C449C"));
        using (canvas.Inside(wall))
            for (var x = left + 24; x < 1100; x += 30) canvas.Oval(x, water + 2, 10, 17, Hex("2A2C7C"));
        canvas.Rod(left - 4, 982, 1100, 982, 7, Hex("B8A4E4"));
        foreach (var (from, to, foot, size) in ((int, int, int, int)[])[(806, 910, 906, 11), (952, 1100, 962, 17)])
            for (var x = (float)from; x < to; x += size * 1.7f)
            {
                var radius = size * chance.Between(0.85f, 1.2f);
                canvas.Rod(x, foot + size * 0.7f, x, foot - size, size * 0.24f, Hex("6A4C8C"));
                canvas.Ball(x, foot - size, radius, isAwake ? Hex("64C0B4") : Hex("6C78C0"), isAwake ? Hex("2E6C9C") : Hex("40469C"));
            }
        if (!isAwake) return;
        for (var x = left + 34; x < 1080; x += 44)
        {
            canvas.Glow(x, 972, 22, Hex("FFF0B0"), Hex("FFD070", 110), Hex("FFD070", 0));
            canvas.Oval(x, water + 18, 4, 16, Hex("FFD890", 130), blur: 3);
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

    /// <summary>One torch, and it's no longer night: the bay has its colours back, and the ship finds its way.</summary>
    static void TorchLight(SKCanvas canvas)
    {
        using (var light = new SKPaint { ColorFilter = Golden })
        using (var fade = new SKPaint { BlendMode = SKBlendMode.DstIn })
        {
            canvas.SaveLayer(light);
            Bay(canvas);
            fade.Shader = SKShader.CreateRadialGradient(new(Lady.X, 960), 1100, [White, White.Clear()], [0.5f, 1], SKShaderTileMode.Clamp);
            canvas.DrawPaint(fade);
            canvas.Restore();
        }
        using (var warm = new SKPaint { BlendMode = SKBlendMode.Screen })
        using (canvas.Inside(new SKRect(-20, SceneFrame.Top, 1100, Horizon)))
        {
            canvas.SaveLayer(warm);
            canvas.Glow(Torch.X, Torch.Y, 700, Hex("FFC860"), Hex("E87838", 200), Hex("A83840", 110), Hex("601840", 0));
            canvas.Restore();
        }
        canvas.Rays(Torch.X, Torch.Y, 520, 16, Hex("FFE9A8", 70));
        canvas.Glow(Torch.X, Torch.Y, 340, Hex("FFE9A8", 200), Hex("FFC070", 90), Hex("FF9A70", 0));
        Shimmer(canvas, 540, 1640, 300, 330, Hex("FFB850"));
        Shimmer(canvas, 290, 868, 90, 150, Hex("FFC060"));
        canvas.Glow(Lady.X, 1240, 420, Hex("FFE0A0", 120), Hex("FFC080", 0));
        CastShadows(canvas);
        Front(canvas);
    }

    /// <summary>Outside the ring road one sees how tall the lady is.</summary>
    static void Village(SKCanvas canvas, bool isAwake)
    {
        foreach (var (i, (x, y, size)) in new[] { (118, 1128, 80), (62, 1216, 100), (964, 1128, 80), (1020, 1216, 100) }.Index())
            canvas.Cottage(x, y, size, Glass[i + i / 2].Mix(Hex("8C7CC8"), isAwake ? 0 : 0.6f), isAwake, hasSmoke: false);
        foreach (var (x, y, size) in new[] { (166, 1164, 20), (30, 1290, 27), (94, 1318, 33), (914, 1160, 20), (1048, 1292, 27), (984, 1322, 33) })
        {
            canvas.Oval(x + 5, y, size, size * 0.24f, Hex("5A2880", 120), blur: 5);
            canvas.Rod(x, y, x, y - size, size * 0.3f, Hex("B87868"));
            canvas.Ball(x, y - size * 1.9f, size, isAwake ? Hex("7CDCB8") : Hex("8C84C8"), isAwake ? Hex("3C88A8") : Hex("6458A8"));
        }
    }

    static void CastShadows(SKCanvas canvas)
    {
        foreach (var (x, y, half) in Shadows) canvas.LongShadow(new(Lady.X, 700), x, y - 4, half, 130, Hex("8A3088"));
    }

    /// <summary>She holds the end of the scarf, which hides her middle.</summary>
    static void Tilda(SKCanvas canvas)
    {
        foreach (var x in (int[])[330, 580])
            using (canvas.At(x, 1822, scale: 0.78f))
            using (canvas.Inside(x < 540 ? new SKRect(-300, -400, 120, 60) : new SKRect(130, -400, 400, 60))) canvas.SwimmingDragon();
    }

    /// <summary>What a light leaves on the waves below it.</summary>
    static void Shimmer(SKCanvas canvas, float x, float y, float depth, float half, SKColor color)
    {
        var chance = new Random((int)x);
        using (var warm = new SKPaint { BlendMode = SKBlendMode.Plus })
        {
            canvas.SaveLayer(warm);
            canvas.Oval(x, y + depth * 0.4f, half, depth * 0.6f, color.WithAlpha(50), blur: half * 0.2f);
            canvas.Restore();
        }
        for (var down = 0f; down < depth; down += 8)
        {
            var away = down / depth;
            for (var i = 0; i < half / 30; i++)
                canvas.Oval(x + chance.Between(-half, half) * (1 - away * 0.4f), y + down, chance.Between(6, 22), 1.6f + away, color.Lighter(0.2f).WithAlpha((byte)(230 * (1 - away))));
        }
    }

    /// <summary>All around the frame, like pins.</summary>
    static void HoopLamps(SKCanvas canvas, bool isLit)
    {
        for (var turn = 0; turn < 360; turn += 18)
        {
            if (turn is 72 or 90 or 108) continue; // the way to the garden gate
            var spot = OnCircle(0, 0, QuiltHoopArt.HalfWidth + 16, turn);
            float x = QuiltHoopArt.X + spot.X, y = QuiltHoopArt.Y + spot.Y * QuiltHoopArt.Flatness, size = 0.8f + spot.Y / 1400;
            if (isLit) canvas.Glow(x, y - 26 * size, 36 * size, Hex("FFE090", 170), Hex("FF9A60", 60), Hex("FF7A60", 0));
            else canvas.Rod(x, y, x, y - 20 * size, 7 * size, Hex("7A68B8"));
            canvas.Ball(x, y - 28 * size, 12 * size, isLit ? Hex("FFFBD8") : Hex("8C7CB8"), isLit ? Hex("FF9A4A") : Hex("4A3C80"));
        }
    }

    /// <summary>It comes from a garden gate, 46 places away.</summary>
    static void GoldThread(SKCanvas canvas)
    {
        using var way = Svg("M540 2180Q470 2000 560 1880Q640 1760 560 1640Q500 1560 530 1480Q546 1400 540 1320");
        canvas.ShapeLine(way, 26, Hex("FFC050", 90), blur: 12);
        canvas.Stitch(way, 9, Gold);
    }

    /// <summary>The last place ends where the first one began: at the garden gate.</summary>
    static void Foreground(SKCanvas canvas)
    {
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
        canvas.Scale(0.76f);
        canvas.Translate(0, -12);
        using (canvas.Inside(new SKRect(-190, -220, 190, 7)))
        using (canvas.At(isWorn ? -6 : 0, isWorn ? 26 : 0, isWorn ? 13 : 0)) canvas.WorldLiner(isWorn); // she has run aground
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

    /// <summary>Tilda's scarf is the town's main road. Once it is whole, it leads over the water to a garden gate.</summary>
    static void LastStitch(SKCanvas canvas, bool isWorn)
    {
        canvas.Translate(-548, -ScarfEnd);
        if (isWorn)
        {
            using SKPath whole = Svg("M300 1100H800V1322L660 1330L632 1306L604 1342L576 1310L548 1346L520 1308L492 1342L464 1306L436 1334L300 1320Z"),
                loose = Svg("M496 1330Q482 1364 504 1380T494 1414M548 1336Q568 1370 546 1392T560 1440M604 1332Q588 1360 608 1376T598 1404");
            canvas.BentRod(loose, 7, DragonKnitArt.Wool[2]);
            using (canvas.Inside(whole)) Scarf(canvas);
        }
        else
            using (canvas.Inside(new SKRect(300, 1100, 800, ScarfEnd))) Scarf(canvas);
        MorasNeedle(canvas, isWorn);
    }

    const float ScarfEnd = 1520;

    static void Scarf(SKCanvas canvas)
    {
        using var way = Svg("M0 430C-10 640 14 900 8 1100S0 1500 4 1680");
        canvas.DragonKnit(540, Horizon, way, [.. DragonKnitArt.Wool.SelectMany(wool => new[] { wool, wool })], eyeLevel: 600);
        using var seam = Svg("M548 1200Q552 1330 546 1440Q540 1640 552 1760T540 2180");
        canvas.ShapeLine(seam, 18, Hex("D0406C", 90), blur: 6);
        canvas.Stitch(seam, 9, Gold);
    }

    /// <summary>It has been a tent pole and a mast; now the lady has a thread for it.</summary>
    static void MorasNeedle(SKCanvas canvas, bool isIdle)
    {
        SKPoint foot = new(598, 1288);
        using SKPath outline = Svg("M0 0Q-7-80-9-170Q-17-196-16-222Q-14-254 0-254Q14-254 16-222Q17-196 9-170Q7-80 0 0Z"), eye = Svg("M0-184Q-9-204-8-222Q-7-240 0-240Q7-240 8-222Q9-204 0-184Z"),
            needle = outline.Op(eye, SKPathOp.Difference)!;
        if (isIdle) // it has fallen over, and its thread is lost
        {
            using var rusty = canvas.Weathered(true);
            using var lying = canvas.At(404, 1262, 74, 1.16f);
            using (canvas.At(8, 2)) canvas.ShapeLine(needle, 6, Shadow.WithAlpha(110), blur: 4);
            canvas.Body(needle, Hex("D8C8C8"), slant: 0);
            return;
        }
        Thread($"M{Hand.X} {Hand.Y}C{Hand.X + 2} {Hand.Y + 60} 742 860 736 910S716 988 684 994");
        using (canvas.At(foot.X, foot.Y, 16, 1.4f))
        using (canvas.Inside(new SKRect(-120, -300, 120, -16))) // its point is in the wool
        {
            using (canvas.At(6, 4)) canvas.ShapeLine(needle, 4, Shadow.WithAlpha(70), blur: 4);
            canvas.Body(needle, Hex("E4ECFF"), slant: 0);
            canvas.Straight(-2, -160, -1, -40, 3, White);
        }
        Thread("M684 994Q622 1010 604 1100T548 1236");
        canvas.Spark(668, 1030, 30, White);

        void Thread(string way)
        {
            using var thread = Svg(way);
            canvas.ShapeLine(thread, 18, Hex("FFC050", 110), blur: 5);
            canvas.ShapeLine(thread, 8, Gold);
        }
    }

    static void NightFountain(SKCanvas canvas, bool isWorn)
    {
        canvas.Scale(0.76f);
        canvas.Oval(4, 2, 116, 13, Night.WithAlpha(150), blur: 6);
        canvas.Across("M-48-30H48L56 2Q0 16-56 2Z", "F0CCD0 B888B0 5C4890");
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
        canvas.Scale(0.82f);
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
        canvas.Scale(0.76f);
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

using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>The last bay of the land. The gold thread leads over the square, the scarf and the sea, to whoever has just tugged.</summary>
sealed class HarbourLights : Place
{
    const float Horizon = 650;

    const float WheelX = 276, WheelFoot = 1026, WheelRadius = 116;

    static readonly SKPoint Lady = new(566, 744);
    static readonly SKColor Night = Hex("1A2470"), Gold = Hex("FFCB5A"), Paper = Hex("F4485A");
    static readonly SKColor[] Glass = Colors("FF7A9A FFD05A 5AE0D0 FF9A5A A88AFF");

    static readonly (int X, int Y, int Size)[] Rocks =
        [(-84, -4, 66), (80, -6, 74), (-30, -6, 110), (36, -6, 104), (-106, 10, 46), (-58, 12, 70), (4, 16, 84), (62, 13, 72), (108, 10, 40)];

    const string Shore = "M-60 1000H322Q388 1002 388 1050V1140Q388 1194 448 1194H624Q684 1194 684 1140V1050Q684 1002 750 1000H1140V2200H-60Z";

    /// <summary>The bridge's way over the water.</summary>
    const string Deck = "M-204-70Q0-150 204-70";

    public HarbourLights()
    {
        Light(4, canvas => City(canvas, isAwake: true));
        Light(7, canvas => Shimmer(canvas, 316, 724, 70, 130, Hex("FFC060")));
        Light(8, canvas =>
        {
            TorchLight(canvas);
            Shimmer(canvas, Lady.X, Lady.Y + 44, 180, 70, Hex("FFB850"));
        });
        Light(9, ThreadToTheSea);
        Light(1, canvas => QuayLamps(canvas, isLit: true));
        Light(1, canvas => canvas.Oval(254, 1344, 150, 36, Hex("FFB060", 150), blur: 22));
        Stand(7, 314, 712, new(300, 170), Liner);
        Stand(8, Lady.X, Lady.Y, new(190, 480), (canvas, isWorn) => canvas.SpoolLady(isWorn));
        Stand(6, WheelX, WheelFoot, new(264, 292), (canvas, isWorn) => canvas.BigWheel(0, 0, WheelRadius, isWorn, Hex("8A9CFF"), isTurning: true));
        Stand(4, 815, 1036, new(240, 404), (canvas, isWorn) => canvas.FullWindows(isWorn));
        Stand(9, 536, 1136, new(420, 250), LastStitch);
        Stand(3, 804, 1210, new(230, 142), (canvas, isWorn) =>
        {
            canvas.Scale(0.81f);
            canvas.CheckerCab("owl", isWorn);
        });
        Stand(1, 246, 1330, new(172, 290), LanternMast);
        Stand(2, 502, 1392, new(230, 214), NightFountain);
        Stand(5, 834, 1408, new(184, 186), BoatKennel);

        var (hub, rim) = BigWheelArt.WheelAt(WheelX, WheelFoot, WheelRadius);
        TurningCabins(6, hub, rim, BigWheelArt.Cabins, new(-26, -16, 26, 36), Globe);
        Glimmer(8, Lady.X + SpoolLadyArt.Torch.X, Lady.Y + SpoolLadyArt.Torch.Y, 38, Hex("FFF3B0"));
    }

    public override SKPoint[] Feet => [new(326, 1512), new(676, 1512)];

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
        Sky(canvas);
        Sea(canvas);
        City(canvas, isAwake: false);
        Island(canvas);
        Square(canvas);
        QuayLamps(canvas, isLit: false);
        GoldThread(canvas);
        Foreground(canvas);
    }

    /// <summary>Every window of Velmora sends a light out to sea, and the sky is stitched up too.</summary>
    public override void DrawFestive(SKCanvas canvas)
    {
        using var heart = Svg(HeartChapelArt.Heart);
        using (canvas.At(210, 190, -8, 2.1f)) canvas.Stitch(heart, 4, Gold);
        foreach (var (i, (x, y, size)) in new[] { (750, 200, 120), (930, 350, 84), (70, 390, 84), (610, 80, 84) }.Index())
        {
            canvas.Rays(x, y, size, 18, Glass[i].Lighter(0.3f));
            canvas.Spark(x, y, size * 0.4f, White);
        }
        var chance = new Random(6);
        for (var i = 0; i < 26; i++)
        {
            float x = chance.Next(20, 1060), y = chance.Next(700, 985);
            if (x is > 350 and < 740) continue; // Tilda's face is there, and the thread
            canvas.SkyLantern(x, y, (y - 560) * 0.1f);
        }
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
        NeedleStars(canvas);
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
        canvas.Box(new(-20, Horizon, 1100, 1210), 0, Colors("F0A8B0 6C78D0 2C58B4 1C3A92 1C2C80 24409C"));
        var chance = new Random(3);
        for (var i = 0; i < 190; i++)
        {
            var near = chance.NextSingle() * chance.NextSingle();
            canvas.Oval(chance.Next(1080), Horizon + 6 + near * 440, 10 + near * 50, 1.2f + near * 2.6f, i % 3 == 0 ? Hex("FFC8A8", 130) : Hex("8AB0FF", 80));
        }
    }

    /// <summary>It holds the bay in its arm. Once one house has found its people, all the others light up.</summary>
    static void City(SKCanvas canvas, bool isAwake)
    {
        var chance = new Random(22);
        Row(Hex("9C88D4"), -30, 150, 668, 40, 90);
        Row(Hex("8478CC"), 640, 1080, 690, 70, 330);
        Row(Hex("5258B8"), 850, 1080, 830, 300, 440);
        Row(Hex("343A94"), 925, 1080, 992, 400, 580);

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

    /// <summary>The torch shows the ship its way.</summary>
    static void TorchLight(SKCanvas canvas)
    {
        float x = Lady.X + SpoolLadyArt.Torch.X, y = Lady.Y + SpoolLadyArt.Torch.Y;
        foreach (var (upper, lower, alpha) in new[] { (440, 690, 120), (500, 640, 150) })
        {
            using var beam = Polygon(new(x, y - 7), new(x, y + 7), new(-80, lower), new(-80, upper));
            using var paint = new SKPaint { IsAntialias = true, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 10) };
            paint.Shader = SKShader.CreateLinearGradient(new(x, y), new(-20, 560), [Hex("FFE9A0", (byte)alpha), Hex("FFC070", 0)], SKShaderTileMode.Clamp);
            canvas.DrawPath(beam, paint);
        }
        canvas.Rays(x, y, 330, 12, Hex("FFE9A8", 70));
        canvas.Glow(x, y, 280, Hex("FFE9A8", 200), Hex("FFC070", 90), Hex("FF9A70", 0));
    }

    /// <summary>Tilda holds the end. The third tug came from the horizon.</summary>
    static void ThreadToTheSea(SKCanvas canvas)
    {
        Tilda(canvas);
        foreach (var (way, width) in new[] { ("M690 944Q664 930 664 872", 7f), ("M664 872Q676 800 676 750", 5), ("M676 750Q672 690 696 652", 3) })
        {
            using var thread = Svg(way);
            canvas.ShapeLine(thread, width * 3, Hex("FFC050", 120), blur: 6);
            canvas.Stitch(thread, width, Gold);
        }
        canvas.Spark(696, 652, 20, Hex("FFF6D0"));
    }

    static void Tilda(SKCanvas canvas)
    {
        using var place = canvas.At(530, 968, scale: 0.58f);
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
        using var ground = Svg(Shore);
        canvas.Cobbles(ground, Hex("EFC4E4"), Hex("7C68D8"));
        using (canvas.Inside(ground))
        {
            canvas.Shape(ground, Hex("7A58D0", 70), Hex("6A48C0", 95), Hex("4A38B0", 140), Hex("1E2074", 200));
            CompassRose(canvas);
            foreach (var (x, y) in new[] { (540, 1360), (70, 1500), (1016, 1500) }) canvas.Oval(x, y, 260, 80, Hex("FFC080", 110), blur: 45);
        }
        canvas.ShapeLine(ground, 17, Hex("5A4AA0"));
        using (canvas.At(-1, -4)) canvas.ShapeLine(ground, 11, Hex("F4CFC8"));
    }

    static void QuayLamps(SKCanvas canvas, bool isLit)
    {
        for (var x = 20; x < 1080; x += 65)
        {
            if (x is > 370 and < 736) continue; // that's the gap
            if (isLit) canvas.Glow(x, 962, 40, Hex("FFD080", 200), Hex("FF8A60", 90), Hex("FF7A60", 0));
            else canvas.Rod(x, 1002, x, 974, 8, Hex("7A68B8"));
            canvas.Ball(x, 962, 11, isLit ? Hex("FFFBD8") : Hex("8C7CB8"), isLit ? Hex("FF8A4A") : Hex("4A3C80"));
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
        using var way = Svg("M540 2180Q470 2000 590 1880Q740 1740 580 1620Q480 1560 500 1470Q450 1380 410 1330Q324 1230 340 1100");
        canvas.ShapeLine(way, 26, Hex("FFC050", 90), blur: 12);
        canvas.Stitch(way, 9, Gold);
    }

    /// <summary>The last place ends where the first one began: at the garden gate.</summary>
    static void Foreground(SKCanvas canvas)
    {
        canvas.GlobeLamp(64, 1500, 0.9f);
        canvas.GlobeLamp(1020, 1500, 0.9f);
        var chance = new Random(9);
        using var night = new SKPaint { ColorFilter = ColorChange.Mute(1, 0.88f, 0.74f, 0.98f) };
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

    /// <summary>Tilda's scarf reaches from bank to bank, if somebody sews it on.</summary>
    static void LastStitch(SKCanvas canvas, bool isWorn)
    {
        if (!isWorn)
        {
            Reflection(canvas);
            Handrail(canvas);
        }
        foreach (var side in new[] { -1, 1 }) BridgePost(canvas, side * 170, -104, 74, 20);
        canvas.Knitting(isWorn ? "M-204-70Q-132-92-112 4" : Deck, 70);
        if (!isWorn)
        {
            GoldSeam(canvas);
            using (canvas.At(-72, -100, scale: 0.56f)) canvas.Person("Agatha", 0, 0);
        }
        foreach (var side in new[] { -1, 1 })
        {
            BridgePost(canvas, side * 186, -26, 112, 26);
            if (isWorn && side > 0) continue;
            foreach (var (i, wool) in Colors("FF5C6C FFC84A 7C6CF0 FF94BC").Index()) // tied on
                canvas.Rod(side * 186 - 13, -86 + i * 13, side * 186 + 13, -82 + i * 13, 13, wool);
        }
        MorasNeedle(canvas, isWorn);
    }

    static void BridgePost(SKCanvas canvas, float x, float foot, float height, float width)
    {
        canvas.Oval(x + 5, foot, 24, 7, Shadow.WithAlpha(130), blur: 4);
        canvas.Rod(x, foot - 10, x, foot - height, width, Hex("E8906A"));
        canvas.Ball(x, foot - height - 8, width * 0.58f, Gold.Lighter(0.4f), Gold.Mix(Paper, 0.4f));
    }

    /// <summary>The water below has all its colours once more.</summary>
    static void Reflection(SKCanvas canvas)
    {
        canvas.Oval(0, -16, 140, 20, Night.WithAlpha(170), blur: 9);
        var wool = Colors("FF5C6C FFC84A FFF4DC 7C6CF0 FF94BC");
        for (var i = 0; i < 22; i++)
            canvas.Oval(i * 83 % 250 - 125, -14 + i * 29 % 50, 20 - i % 4 * 3, 2.4f, wool[i % wool.Length].WithAlpha(150));
    }

    /// <summary>It has been a tent pole and a mast; now it sews again.</summary>
    static void MorasNeedle(SKCanvas canvas, bool isWorn)
    {
        using var place = isWorn ? canvas.At(142, -26, 13) : canvas.At(68, -58, 31);
        using SKPath needle = Svg("M0 0Q-7-60-8-150Q-9-186 0-190Q9-186 8-150Q7-60 0 0Z"), eye = Svg("M0-152V-176");
        using (canvas.At(5, 4)) canvas.ShapeLine(needle, 4, Shadow.WithAlpha(60), blur: 4);
        canvas.Across("M0 0Q-7-60-8-150Q-9-186 0-190Q9-186 8-150Q7-60 0 0Z", "FFFFFF DCE6FF 7C88C8");
        canvas.ShapeLine(eye, 6.5f, Hex("2C2A70"));
        using var thread = Svg(isWorn ? "M0-164Q-40-170-34-120T-50-60" : "M0-164Q40-176 46-130T30-60");
        canvas.ShapeLine(thread, 9, Hex("FFC050", 90), blur: 4);
        canvas.ShapeLine(thread, 5, Gold);
    }

    static void GoldSeam(SKCanvas canvas)
    {
        using SKPath edge = Svg("M-196-36Q0-114 196-36"), seam = Svg("M-192-50Q0-128 192-50");
        canvas.BentRod(edge, 13, Hex("E8906A"));
        canvas.ShapeLine(seam, 24, Hex("FFD060", 130), blur: 6);
        canvas.Stitch(seam, 10, Gold);
    }

    /// <summary>So that nobody falls off the scarf.</summary>
    static void Handrail(SKCanvas canvas)
    {
        for (var x = -128; x <= 128; x += 32) canvas.Straight(x, -140 + x * x / 1000f, x, -184 + x * x / 1000f, 5, Gold.Mix(Night, 0.25f));
        using var rope = Svg("M-170-160Q0-212 170-160");
        canvas.Rod(rope, 9, Gold);
    }

    static void NightFountain(SKCanvas canvas, bool isWorn)
    {
        canvas.Scale(0.93f);
        canvas.Oval(6, -4, 114, 14, Shadow.WithAlpha(130), blur: 7);
        canvas.Across("M-112-48Q-106-6-78 0H78Q106-6 112-48Z", "FFF0DC E0A8B8 6C4C9C");
        canvas.Oval(0, -48, 112, 23, Hex("FFF2E0"));
        canvas.Oval(0, -46, 99, 17, isWorn ? Hex("7A6090") : Hex("2FB4E0"));
        if (isWorn)
        {
            canvas.Across("M-14-46L-9-104H9L14-46Z", "FFF0DC E0A8B8 6C4C9C");
            canvas.Thing("nest-with-eggs", 0, -120, 76);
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

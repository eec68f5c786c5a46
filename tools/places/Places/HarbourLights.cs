/*
 * Builds the scene of a harbour at night. The constructor registers lights, standing objects,
 * turning cabins and a glimmer under position numbers, and the light and the object of one place
 * share a number. DrawLand paints the dark land: Bay through a night filter, then Front without
 * it. TorchLight paints Bay again in gold and has to repeat the shadows and Front on top, while
 * DrawFestive adds fireworks and floating lights. Random details use fixed seeds, so that repeated
 * paintings of the same thing match.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>The last bay of the land. The gold thread leads over the square, the scarf and the sea, to whoever has just tugged.</summary>
sealed class HarbourLights : Place
{
    /// <summary>
    /// The sky ends and the sea begins here. The warm glow of the torch is cut off at the same
    /// height.
    /// </summary>
    const float Horizon = 800;

    /// <summary>
    /// The wheel and its cabins are registered separately but both from these numbers, which keeps
    /// the cabins on the rim.
    /// </summary>
    const float WheelX = 266, WheelFoot = 1086, WheelRadius = 106;

    /// <summary>
    /// Lady is the middle of her foot, and Torch follows from it. Static fields are set in the
    /// order they are written, so Lady has to come first.
    /// </summary>
    static readonly SKPoint Lady = new(530, 1162), Torch = Lady + LanternLadyArt.Torch;
    static readonly SKColor Night = Hex("1A2470"), Gold = Hex("FFCB5A"), Paper = Hex("F4485A");
    /// <summary>
    /// Each filter multiplies the colour channels by its first colour and adds the second. Dark
    /// keeps about 0.55 of the red but 0.85 of the blue and adds nothing, which makes night out of
    /// day colours; Golden keeps nearly everything and adds a little warmth.
    /// </summary>
    static readonly SKColorFilter Dark = SKColorFilter.CreateLighting(Hex("8C98D8"), SKColors.Black), Golden = SKColorFilter.CreateLighting(Hex("FFF4F0"), Hex("22100A"));
    static readonly SKColor[] Glass = Colors("FF7A9A FFD05A 5AE0D0 FF9A5A A88AFF");

    /// <summary>What stands on the cloth throws one away from the torch: its foot, and half its width.</summary>
    static readonly (int X, int Y, int Half)[] Shadows =
        [(834, 1488, 12), (250, 1468, 70), (440, 1512, 40), (658, 1512, 40), (266, 1086, 70), (822, 1184, 84), (530, 1162, 150), (284, 1248, 66)];

    public HarbourLights()
    {
        Light(8, TorchLight);
        Light(4, canvas => City(canvas, isAwake: true));
        // The cloth is laid first, then the light on it, then shadows and threads, which would
        // otherwise be covered by it.
        Light(9, canvas =>
        {
            canvas.SewnQuilt();
            canvas.Glow(Lady.X, 1240, 460, Hex("FFE8A8", 90), Hex("FFC080", 0));
            CastShadows(canvas);
            GoldThread(canvas);
            ThreadToTheSea(canvas);
        });
        Light(1, canvas => HoopLamps(canvas, isLit: true));
        Light(1, canvas => canvas.Oval(836, 1490, 150, 36, Hex("FF7C90", 170), blur: 22));
        Stand(7, 306, 836, new(280, 160), Liner);
        Stand(8, Lady.X, Lady.Y, new(440, 900), (canvas, isWorn) => canvas.LanternLady(isWorn));
        // The wheel is drawn at (0, 0) because Stand has already moved the origin to its foot.
        Stand(6, WheelX, WheelFoot, new(268, 304), (canvas, isWorn) => canvas.BigWheel(0, 0, WheelRadius, isWorn, Hex("8A9CFF"), isTurning: true));
        Stand(4, 824, 1074, new(192, 326), (canvas, isWorn) =>
        {
            // Scaling happens around the foot, so the building shrinks but stays on the ground.
            // Stand puts the canvas back afterwards.
            canvas.Scale(0.8f);
            canvas.FullWindows(isWorn);
        });
        Stand(3, 822, 1186, new(176, 110), (canvas, isWorn) =>
        {
            canvas.Scale(0.62f);
            canvas.CheckerCab("owl", isWorn);
        });
        Stand(9, 540, 1330, new(370, 200), LastStitch);
        Stand(5, 284, 1248, new(166, 168), BoatKennel);
        Stand(2, 250, 1468, new(204, 200), NightFountain);
        Stand(1, 834, 1488, new(172, 290), LanternMast);

        // Hub and rim come from the same numbers as the wheel at position 6. The rectangle is the
        // room of one cabin around its hanging point, and Globe draws into it.
        var (hub, rim) = BigWheelArt.WheelAt(WheelX, WheelFoot, WheelRadius);
        TurningCabins(6, hub, rim, BigWheelArt.Cabins, new(-26, -16, 26, 36), Globe);
        Glimmer(8, Torch.X, Torch.Y - 24, 72, Hex("FFE070", 120));
    }

    /// <summary>
    /// The same two points appear in Shadows, each with a half width of 40, and have to be changed
    /// there as well.
    /// </summary>
    public override SKPoint[] Feet => [new(440, 1512), new(658, 1512)];

    /// <summary>Its drawing starts from the middle of its foot.</summary>
    void Stand(int positionId, float x, float foot, SKSize size, Action<SKCanvas, bool> draw) =>
        Object(positionId, new(x - size.Width / 2, foot - size.Height, x + size.Width / 2, foot), (canvas, isWorn) =>
        {
            // The rectangle above ends at the foot and is centred on x: the ship at (306, 836),
            // 280 by 160, takes 166 to 446 across and 676 to 836 down. The weathering opens inside
            // the moved canvas and closes before it, since the two are disposed in reverse order.
            using var place = canvas.At(x, foot);
            using var weather = canvas.Weathered(isWorn);
            draw(canvas, isWorn);
        });

    public override int Landmark => 8;

    public override void DrawLand(SKCanvas canvas)
    {
        using var night = new SKPaint { ColorFilter = Dark };
        // The layer gathers the whole bay and is filtered once, when it is restored. Front comes
        // after that and keeps its own colours.
        canvas.SaveLayer(night);
        Bay(canvas);
        canvas.Restore();
        Front(canvas);
    }

    /// <summary>What stays as it is, whoever lights a torch.</summary>
    static void Front(SKCanvas canvas)
    {
        // DrawLand and TorchLight both end with this, because each has just painted the bay over
        // the whole picture.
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
        // The city follows the sea because its houses and quay reach below the horizon, down to
        // 986.
        City(canvas, isAwake: false);
        canvas.QuiltHoop();
    }

    /// <summary>A heart in the sky, two shells from the ship, and lights on the water.</summary>
    public override void DrawFestive(SKCanvas canvas)
    {
        using var heart = Svg("M0 48C-18 28-60 4-60-26C-60-48-46-60-30-60C-14-60-4-50 0-36C4-50 14-60 30-60C46-60 60-48 60-26C60 4 18 28 0 48Z");
        using (canvas.At(190, 150, -8, 1.8f)) canvas.Stitch(heart, 4, Gold);
        foreach (var (i, (x, y, size)) in new[] { (610, 126, 150), (930, 440, 110) }.Index())
            Firework(canvas, x, y, size, Glass[i], Glass[(i + 1) % Glass.Length]);
        var chance = new Random(6);
        // Steps of 397, wrapped at 1080, scatter the lanterns across the width: 0, 397, 794, 111
        // and so on. Lower ones are larger, from 10 at height 330 to about 33 near 800.
        for (var i = 0; i < 9; i++)
        {
            var y = chance.Next(330, 800);
            canvas.SkyLantern(i * 397 % 1080, y, 10 + (y - 330) * 0.05f);
        }
        // Size grows towards the viewer: 0.925 at 1640, 1.225 at 1880. It would be zero at 900, so
        // lights must float below that line.
        foreach (var (i, (x, y)) in new[]
            { (110, 1640), (760, 1700), (960, 1636), (500, 1880), (520, 1690) }.Index())
            FloatingLight(canvas, x, y, (y - 900) / 800f, Glass[i % Glass.Length]);
    }

    /// <summary>A paper boat with a flame in it, and what the water shows of it.</summary>
    static void FloatingLight(SKCanvas canvas, float x, float y, float size, SKColor paper)
    {
        using var place = canvas.At(x, y, scale: size);
        // Reflection and glow lie underneath, then the two side petals, and the front petal last
        // to cover the place where they meet.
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
        // The outer shell has 26 sparks at full reach, the inner one 17 at 0.6 of it, each with
        // its own colour.
        foreach (var (reach, count, color) in new[] { (1f, 26, outer), (0.6f, 17, inner) })
            for (var i = 0; i < count; i++)
            {
                var far = size * reach * chance.Between(0.84f, 1.04f);
                // Start, bend and end lie on one ray at 0.2, 0.72 and the full distance. Then the
                // end alone drops by 0.14 of that distance, 21 for a spark that flies 150, and
                // this curves the trail downwards.
                SKPoint start = OnCircle(x, y, far * 0.2f, i * 360f / count), bend = OnCircle(x, y, far * 0.72f, i * 360f / count), end = OnCircle(x, y, far, i * 360f / count);
                end.Y += far * 0.14f;
                using var trail = Svg($"M{start.X} {start.Y}Q{bend.X} {bend.Y} {end.X} {end.Y}");
                using var line = Strokes.Line(size * 0.026f, White);
                // The trail is invisible at the centre and brightest at its tip. Sparks that have
                // dropped may end beyond the radius, where clamping keeps the last colour.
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
        // The seed must stay fixed: the golden bay fades out over the dark one, and stars in other
        // places would show double along the fade. Adding or reordering calls to chance moves all
        // the stars after them.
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
        // The first star is repeated at the end to close the eye of the needle, and the shaft
        // starts from its third star.
        SKPoint[] needle = [new(966, 40), new(946, 112), new(876, 140), new(896, 68), new(966, 40)], point = [new(876, 140), new(748, 282)];
        using SKPath eye = Polyline(needle), shaft = Polyline(point), thread = Svg("M922 90Q1016 150 950 214Q890 270 920 330");
        foreach (var line in new[] { eye, shaft, thread }) canvas.ShapeLine(line, 2, Hex("C8D0FF", 110));
        // Both Skip calls drop a star that would otherwise get two sparks: the repeated first one,
        // and the one shared by eye and shaft. With the two on the thread this makes seven.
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
            // Squaring crowds the waves towards the horizon and makes the near ones long and
            // thick. A value of 0.5 lands at 1131, a quarter of the way down, with a half width of
            // 45.
            canvas.Oval(chance.Next(1080), Horizon + 6 + near * near * 1300, 10 + near * 70, 1.2f + near * 3.4f, i % 3 == 0 ? Hex("FFC8A8", 110) : Hex("8AC0FF", 80));
        }
    }

    /// <summary>It holds the bay in its arm. Once one house has found its people, all the others light up.</summary>
    static void City(SKCanvas canvas, bool isAwake)
    {
        // Asleep or awake, the houses draw on the same seed in the same order, so the lit city
        // falls exactly on the dark one. The rows share it: a change to one row changes those
        // after it. They go from the farthest, with its foot at 818, to the nearest at 960.
        var chance = new Random(22);
        Row(Hex("9C88D4"), -30, 190, 818, 40, 90);
        Row(Hex("8478CC"), 640, 1080, 840, 70, 380);
        Row(Hex("5258B8"), 800, 1080, 910, 240, 500);
        Row(Hex("343A94"), 930, 1080, 960, 280, 510);
        using var quay = Svg("M640 842L800 908H910L950 962H1100V986H930L890 930H790L630 852Z");
        canvas.Shape(quay, Hex("A890D8"), Hex("5A4CA8"));

        void Row(SKColor color, int from, int to, float foot, float low, float high)
        {
            // A house is 74 wide and the next starts 42 to 67 further on, so neighbours overlap by
            // 7 to 32 and no sky shows between their walls.
            for (var x = from; x < to; x += chance.Next(42, 68))
            {
                // The skyline climbs from low at the left end to high at the right, and each house
                // then gets 0.75 to 1 of that height. Halfway along the second row, 225 becomes
                // 169 to 225.
                var top = foot - float.Lerp(low, high, (x - from) / (float)(to - from)) * chance.Between(0.75f, 1);
                Roof(canvas, x + 37, top, chance.Next(4), color);
                // One floor, and one more for each full 27 of height: 200 gives 8.
                var (light, floors) = (isAwake ? Gold.Mix(color, 0.4f) : color.Lighter(0.06f), 1 + (int)((foot - top) / 27));
                canvas.CityBlock(new(x, top, x + 74, foot), color, light, 3, floors, chance, 0.4f);
            }
        }
    }

    static void Roof(SKCanvas canvas, float x, float top, int kind, SKColor color)
    {
        // Kinds 2 and 3 both get the flat block, so about half of the houses have one.
        var roof = kind switch
        {
            0 => $"M{x - 34} {top + 2}Q{x - 30} {top - 40} {x} {top - 44}Q{x + 30} {top - 40} {x + 34} {top + 2}Z",
            1 => $"M{x - 30} {top + 2}L{x} {top - 64}L{x + 30} {top + 2}Z",
            _ => $"M{x - 22} {top + 2}V{top - 20}H{x + 22}V{top + 2}Z",
        };
        if (kind == 0)
        {
            // The mast goes first, so that the dome hides its lower part.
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
            // This layer takes the golden filter when it is restored. The mask has to be drawn
            // before that, or it would cut into the picture below.
            canvas.SaveLayer(light);
            Bay(canvas);
            // DstIn keeps the layer only as far as this gradient is opaque: fully up to 550 from
            // the centre, then less and less until nothing is left at 1100, where the dark bay
            // shows again.
            fade.Shader = SKShader.CreateRadialGradient(new(Lady.X, 960), 1100, [White, White.Clear()], [0.5f, 1], SKShaderTileMode.Clamp);
            canvas.DrawPaint(fade);
            canvas.Restore();
        }
        // Screen can only brighten. The clip ends at the horizon, so the warmth stays in the sky
        // and off the water.
        using (var warm = new SKPaint { BlendMode = SKBlendMode.Screen })
        using (canvas.Inside(new SKRect(-20, SceneFrame.Top, 1100, Horizon)))
        {
            canvas.SaveLayer(warm);
            canvas.Glow(Torch.X, Torch.Y, 700, Hex("FFC860"), Hex("E87838", 200), Hex("A83840", 110), Hex("601840", 0));
            canvas.Restore();
        }
        canvas.Rays(Torch.X, Torch.Y, 520, 16, Hex("FFE9A8", 70));
        canvas.Glow(Torch.X, Torch.Y, 340, Hex("FFE9A8", 200), Hex("FFC070", 90), Hex("FF9A70", 0));
        // One path of light lies on the near water, and a small one below the ship.
        Shimmer(canvas, 540, 1640, 300, 330, Hex("FFB850"));
        Shimmer(canvas, 300, 862, 90, 150, Hex("FFC060"));
        canvas.Glow(Lady.X, 1240, 420, Hex("FFE0A0", 120), Hex("FFC080", 0));
        CastShadows(canvas);
        Front(canvas);
    }

    static void CastShadows(SKCanvas canvas)
    {
        // The light is taken to stand straight above her foot, so her own entry, at the same x, is
        // thrown straight down and the others lean away to either side.
        foreach (var (x, y, half) in Shadows) canvas.LongShadow(new(Lady.X, 700), x, y - 4, half, 130, Hex("8A3088"));
    }

    /// <summary>Tilda holds the end. The third tug came from the horizon.</summary>
    static void ThreadToTheSea(SKCanvas canvas)
    {
        Tilda(canvas);
        foreach (var (way, width) in new[] { ("M470 1000C380 900 250 940 130 880S-20 840-40 838", 6f) })
        {
            using var thread = Svg(way);
            // A blurred line three times as wide makes the halo; the stitches have to come after
            // it to stay sharp.
            canvas.ShapeLine(thread, width * 3, Hex("FFC050", 120), blur: 6);
            canvas.Stitch(thread, width, Gold);
        }
    }

    static void Tilda(SKCanvas canvas)
    {
        using var place = canvas.At(352, 1822, scale: 0.78f);
        canvas.SwimmingDragon();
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
        // Rows of glints follow every 8 downwards. They spread over less width, down to 0.6, and
        // fade from 230 towards 0. The patch at (540, 1640), 300 deep with a half width of 330,
        // gets 38 rows of 11.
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
        // Steps of 18 degrees give 20 lamps. Lit and unlit ones are placed by the same sums, so
        // the lit ball covers the dark one, and the lit pass leaves out the post, which belongs to
        // the unlit one.
        for (var turn = 0; turn < 360; turn += 18)
        {
            var spot = OnCircle(0, 0, QuiltHoopArt.HalfWidth + 16, turn);
            // The circle is flattened to lie like the hoop, and the lower lamps, which are nearer,
            // are larger.
            float x = QuiltHoopArt.X + spot.X, y = QuiltHoopArt.Y + spot.Y * QuiltHoopArt.Flatness, size = 0.8f + spot.Y / 1400;
            if (isLit) canvas.Glow(x, y - 26 * size, 36 * size, Hex("FFE090", 170), Hex("FF9A60", 60), Hex("FF7A60", 0));
            else canvas.Rod(x, y, x, y - 20 * size, 7 * size, Hex("7A68B8"));
            canvas.Ball(x, y - 28 * size, 12 * size, isLit ? Hex("FFFBD8") : Hex("8C7CB8"), isLit ? Hex("FF9A4A") : Hex("4A3C80"));
        }
    }

    /// <summary>It comes from a garden gate, 46 places away.</summary>
    static void GoldThread(SKCanvas canvas)
    {
        // The thread comes up from below and ends at (540, 1320). The seam in LastStitch ends at
        // (540, 1330), so the two overlap by 10 and read as one thread.
        using var way = Svg("M540 2180Q470 2000 590 1880Q740 1760 580 1640Q500 1570 526 1480Q546 1400 540 1320");
        canvas.ShapeLine(way, 26, Hex("FFC050", 90), blur: 12);
        canvas.Stitch(way, 9, Gold);
    }

    /// <summary>The last place ends where the first one began: at the garden gate.</summary>
    static void Foreground(SKCanvas canvas)
    {
        var chance = new Random(9);
        using var night = new SKPaint { ColorFilter = ColorChange.Mute(1, 0.66f, 0.56f, 0.88f) };
        canvas.SaveLayer(night);
        // Both sides mirror their places around the middle, 540. The shrubs share one random
        // source, so each grows differently.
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
        // The clip cuts the hull off at the waterline. It is set before the ship is tilted, so the
        // water stays level while a worn ship lies 10 deeper and leans by 4 degrees.
        using (canvas.Inside(new SKRect(-190, -220, 190, 7)))
        using (canvas.At(0, isWorn ? 10 : 0, isWorn ? -4 : 0)) canvas.WorldLiner(isWorn);
        canvas.Oval(0, 7, 122, 4, Hex("DCE8FF", 200), blur: 2);
        if (!isWorn) foreach (var (x, half) in new[] { (-112, 24), (118, 28) }) canvas.Oval(x, 5, half, 6, White, blur: 2);
    }

    static void Globe(SKCanvas canvas, int number)
    {
        var color = Glass[number % Glass.Length];
        // The height 10 is the middle of the cabin's rectangle, which runs from -16 to 36.
        canvas.Glow(0, 10, 22, color.WithAlpha(190));
        canvas.Ball(0, 10, 12, Hex("FFFDE8"), color);
        canvas.Box(Around(0, -1, 10, 5), 2, Gold);
    }

    /// <summary>Tilda's scarf reaches from land to land, if somebody sews it on.</summary>
    static void LastStitch(SKCanvas canvas, bool isWorn)
    {
        // This takes back the move to the foot made by Stand, so that scarf, seam and needle can
        // use the coordinates of the whole picture. Both numbers must equal those given to Stand
        // for position 9.
        canvas.Translate(-540, -1330);
        if (isWorn) TornScarf(canvas);
        else
        {
            Scarf(canvas);
            using var seam = Svg("M466 1142Q500 1196 540 1236T540 1330");
            canvas.ShapeLine(seam, 18, Hex("D0406C", 90), blur: 6);
            canvas.Stitch(seam, 9, Gold);
            using (canvas.At(604, 1222, scale: 0.5f)) canvas.Person("Agatha", 0, 0);
        }
        MorasNeedle(canvas, isWorn ? 640 : 664, isWorn ? 1250 : 1274, 16);
    }

    /// <summary>It has been torn in two, right before the end.</summary>
    static void TornScarf(SKCanvas canvas)
    {
        using SKPath far = Svg("M250 1000H830V1216L790 1196L750 1222L700 1200L660 1226L610 1204L560 1232L510 1206L460 1230L410 1204L360 1226L310 1200L250 1220Z"),
            near = Svg("M250 1460H830V1250L790 1236L740 1266L690 1242L640 1272L590 1246L540 1276L490 1248L440 1274L390 1246L340 1268L300 1242L250 1260Z"),
            loose = Svg("M454 1212Q470 1230 456 1244T466 1268M554 1214Q540 1232 556 1246T546 1266M648 1208Q664 1226 650 1238T660 1260");
        // Both halves draw the whole scarf and show only their own part of it, so the pattern
        // still fits across the tear. The clip is set after the shift and moves along with the
        // wool. This half goes up and to the left.
        using (canvas.At(-6, -14)) using (canvas.Inside(far)) Scarf(canvas);
        // The near half turns by 2 degrees around (540, 1300) and ends up 6 to the right and 2
        // lower, because the second shift doesn't quite undo the first.
        using (canvas.At(540, 1300, 2)) using (canvas.At(-534, -1298)) using (canvas.Inside(near)) Scarf(canvas);
        canvas.BentRod(loose, 6, DragonKnitArt.Wool[2]);
    }

    static void Scarf(SKCanvas canvas)
    {
        using var way = Svg("M-6 560C20 700-30 860 10 1000");
        // Each wool colour is passed twice in a row, A, A, B, B, before the next one begins.
        canvas.DragonKnit(540, 932, way, [.. DragonKnitArt.Wool.SelectMany(wool => new[] { wool, wool })], eyeLevel: 212, arch: 16);
    }

    /// <summary>It has been a tent pole and a mast; now it sews again.</summary>
    static void MorasNeedle(SKCanvas canvas, float x, float y, float turn)
    {
        // The tip of the needle is the origin, so it leans around the point where it enters the
        // cloth, and (x, y) is that point.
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
        canvas.Across("M-48-30H48L56 2Q0 16-56 2Z", "F0CCD0 B888B0 5C4890");
        // From here on the basin has its own ground line, 18 above the foot, and stands on the
        // base just drawn.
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
        // The widest pair comes first and the inner ones cover it. A smaller reach pulls the bend
        // higher: 88 rises to about -144, 30 to about -190.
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
        // The large lantern in the middle comes last, in front of the two that hang from the ends
        // of the yard.
        foreach (var (x, y, size) in new[] { (-52, -258, 104), (52, -258, 104), (0, -200, 124) })
            canvas.TasselLantern(x, y, size, Paper, !isWorn);
    }

    /// <summary>A boat that was turned over is a good roof for a dog.</summary>
    static void BoatKennel(SKCanvas canvas, bool isWorn)
    {
        canvas.Scale(0.86f);
        canvas.Oval(4, -4, 92, 13, Shadow.WithAlpha(150), blur: 6);
        canvas.Box(new(-70, -112, 70, 0), 5, isWorn ? Colors("C8A8A0 8A6880") : Colors("FFE9C8 F0A878 B4687C"));
        foreach (var y in new[] { -84, -56, -28 }) canvas.Straight(-68, y, 68, y, 3, Hex("8A4668", 120));
        canvas.Across("M-46 0V-62Q-44-108 0-108Q44-108 46-62V0Z", "FFFFFF FFE8D0 C89AB8");
        canvas.Across("M-38 0V-62Q-36-100 0-100Q36-100 38-62V0Z", "4A3878 2E2258");
        // A worn roof turns around the middle of the ground and not around its ridge, so it also
        // slides sideways, by about 9 at a height of 100.
        using (canvas.At(0, 0, isWorn ? 5 : 0)) BoatRoof(canvas, isWorn);
        if (isWorn)
        {
            // In a worn kennel a pair of eyes in the dark doorway replaces the lamplight and the
            // dog.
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
        // The planks run from -100 to 100, wider than the hull at their height, and are cut to its
        // outline.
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

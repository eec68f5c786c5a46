/*
 * Paints a harbour at night and the same harbour under a lighthouse's light. The constructor
 * registers the light, eight numbered objects and their small movements, each with a painter.
 * DrawLand paints the dark land, and FarLight paints it again in bright colours from the same
 * helpers (Sky, Sea, Crag, Wharf, Foreground), so a shape moved in a helper moves in both. The
 * object painters take isWorn and draw either the neglected or the mended state at one fixed spot.
 * Nothing is kept between calls except constants, and scattered details come from fixed random
 * seeds, so repainting gives the same picture.
 */
using Velmora.Game.Dig;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;
using static Velmora.Places.WaitingLooks;

namespace Velmora.Places;

/// <summary>A harbour in the fog. Its lighthouse is as tall as the land is wide, and its light finds whoever is out there.</summary>
sealed class LighthouseBay : Place
{
    /// <summary>
    /// Sky runs 10 past Horizon and Sea begins exactly on it, so the sea has to be painted after
    /// the sky to leave no gap between them.
    /// </summary>
    const float Horizon = 640, TowerSize = 1.62f;

    /// <summary>
    /// Lamp is not computed from Tower: it lies 622 above the foot, which is about 384 units of the
    /// lighthouse drawing at a TowerSize of 1.62. Moving or rescaling the tower means moving Lamp
    /// by hand, or glow and beams leave the lantern.
    /// </summary>
    static readonly SKPoint Tower = new(626, 1066), Lamp = new(626, 444), Wanda = new(346, 890), Moon = new(868, 380);

    static readonly SKImageFilter MoonEdge = EdgeOfLight(4, -3.4f, Hex("DCE8FF", 190));

    static readonly SKColor Stone = Hex("FFBF9A"), ShadedStone = Hex("864C8A");
    static readonly SKColor Wood = Hex("D8925E"), Gold = Hex("FFC24A"), Coral = Hex("FF6F66"), Night = Hex("D2DEF4");
    static readonly SKColor[] Moss = Colors("B4DC8C 3A9484");

    /// <summary>What stands on the quay throws one away from the lamp: its foot, and half its width.</summary>
    static readonly (int X, int Y, int Half)[] Shadows = [(220, 1300, 26), (432, 1270, 36), (856, 1262, 62), (690, 1500, 104), (866, 1510, 34), (250, 1516, 38), (450, 1516, 38)];

    /// <summary>
    /// The numbers tie things together: 8 is the light, the lighthouse and its glimmer, 7 the whale
    /// and her spout, 6 the ferry and its smoke. Whoever renumbers an object must change Movements
    /// too. The rectangles are fixed numbers and do not follow the positions inside the painters.
    /// </summary>
    public LighthouseBay()
    {
        Light(8, FarLight);
        Object(6, new(716, 586, 918, 738), InTheDark(BayFerry, Night, MoonEdge));
        Object(8, new(500, 292, 918, 1070), InTheDark(Lighthouse, Night, MoonEdge));
        Object(7, new(166, 690, 502, 924), InTheDark(KnockingWhale, Night, MoonEdge));
        Object(3, new(164, 1086, 262, 1302), InTheDark(PatientRod, Night, MoonEdge));
        Object(2, new(290, 958, 480, 1280), InTheDark(LuckyHook, Night, MoonEdge));
        Object(5, new(782, 1068, 920, 1272), InTheDark(LordLobster, Night, MoonEdge));
        Object(1, new(552, 1152, 846, 1514), InTheDark(SleepyAnchor, Night, MoonEdge));
        Object(4, new(806, 1408, 918, 1516), InTheDark(RingBuoy, Night, MoonEdge));
        Movements();
    }

    /// <summary>
    /// The last two entries of Shadows, at (250, 1516) and (450, 1516), belong to these points. If
    /// the feet move, those entries must move with them, or the light throws shadows from empty
    /// boards.
    /// </summary>
    public override SKPoint[] Feet => [new(250, 1515), new(450, 1515)];

    void Movements()
    {
        Glimmer(8, Lamp.X, Lamp.Y, 84, Hex("FFF6C8"));
        // The spout shares the whale's scale of 1.26 but not her transform. Its point (364, 745)
        // is about (-14, -115) in her mirrored drawing, so a change to Wanda or to that scale has
        // to be repeated here.
        Moving(7, new(301, 648, 427, 760), Motion.Breathe(new(364, 745), 0.2f, 1.2f), canvas =>
        {
            using var place = canvas.At(364, 745, scale: 1.26f);
            canvas.WhaleSpout();
        }, isBehind: true);
        // This is a point of the ferry's own drawing, about (307, 833), carried through the shift
        // and the 0.48 scale of BayFerry. It does not follow if the ferry is moved there.
        Smoke(6, 781, 616, radius: 9, height: 34);
        Glints(0, 54, (60, 860), (120, 1140), (240, 1770), (560, 1830), (760, 1760));
    }

    /// <summary>
    /// Painted from back to front: the reflections lie on the water but under the crag, and the fog
    /// lies over the crag but under the wharf. The falloff comes last because it has to dim all of
    /// them together.
    /// </summary>
    public override void DrawLand(SKCanvas canvas)
    {
        Sky(canvas, isNight: true);
        ByNight(canvas, Hex("6A88C0"), Sea);
        LastLight(canvas);
        ByNight(canvas, Hex("7C90C4"), Crag);
        Fog(canvas);
        // The wharf gets a muting filter of its own instead of ByNight. It needs a layer so that
        // the filter works on the finished wharf and not on each stroke.
        using (var moonlit = new SKPaint { ColorFilter = ColorChange.Mute(0.3f, 0.5f, 0.5f, 0.86f) })
        {
            canvas.SaveLayer(moonlit);
            Wharf(canvas);
            canvas.Restore();
        }
        canvas.Oval(900, 1330, 250, 150, Hex("C4D4FF", 120), blur: 60); // the moon on the boards
        ByNight(canvas, Hex("7088C4"), Foreground);
        canvas.Falloff(new(720, 700), 1400, "FFFFFF FFFFFF ECE4F8 A8A8DC 6068A8");
    }

    /// <summary>
    /// Draws the parts into one layer and tints it as a whole on Restore. The lighting filter
    /// multiplies each colour channel by the light and adds black, which is nothing: with a light
    /// whose red is 6A (106), a red of 200 becomes about 83. Transparency is kept, so what lies
    /// behind the parts still shows around them.
    /// </summary>
    static void ByNight(SKCanvas canvas, SKColor light, params Action<SKCanvas>[] parts)
    {
        using var night = new SKPaint { ColorFilter = SKColorFilter.CreateLighting(light, SKColors.Black) };
        canvas.SaveLayer(night);
        foreach (var part in parts) part(canvas);
        canvas.Restore();
    }

    /// <summary>The evening lies on the water on one side, the moon on the other.</summary>
    static void LastLight(SKCanvas canvas)
    {
        canvas.Box(new(0, Horizon, Stage.CanvasWidth, 880), 0, Hex("C8849C", 220), Hex("6C6CA8", 110), Hex("4C5CA0", 0));
        canvas.Oval(170, Horizon + 2, 520, 14, Hex("FFB498", 170), blur: 10);
        // The fixed seed repeats the same ripples on each repaint. One more or one fewer draw from
        // it inside the loop shifts all ripples after it.
        var random = new Random(8);
        for (var i = 0; i < 150; i++)
        {
            var nearness = i / 150f;
            // Squaring nearness crowds the ripples at the horizon and spreads them towards the
            // viewer: i = 0 gives y 645, i = 75 gives 765 and i = 149 about 1119. They also grow
            // longer and thicker on the way, while their alpha falls, from 190 to about 21 on the
            // evening side.
            float y = Horizon + 5 + 480 * nearness * nearness, half = random.Between(8, 20 + 34 * nearness);
            canvas.Oval(170 + random.Between(-170, 170), y, half, 1.6f + 2 * nearness, Hex("FF9C88", (byte)(190 - 170 * nearness)));
            canvas.Oval(Moon.X + random.Between(-44, 44) * (1 + nearness), y, half, 1.6f + 2 * nearness, Hex("E4ECFF", (byte)(220 - 90 * nearness)));
        }
    }

    /// <summary>
    /// The land as the light shows it, without Foreground, which FarLight adds later so that it
    /// covers the shadows on the quay.
    /// </summary>
    static void Harbour(SKCanvas canvas)
    {
        Sky(canvas, isNight: false);
        Sea(canvas);
        Crag(canvas);
        Wharf(canvas);
    }

    static void Fog(SKCanvas canvas)
    {
        foreach (var (x, y, half, alpha) in new[] { (420, 850, 420, 60), (60, 990, 420, 70), (980, 960, 320, 70), (300, 1170, 460, 110) })
            canvas.Oval(x, y, half, half * 0.1f, Hex("A8B8E8", (byte)alpha), blur: 30);
    }

    /// <summary>It takes the fog away. Its beam lies over the sea as far as to whoever comes home.</summary>
    static void FarLight(SKCanvas canvas)
    {
        // DstIn keeps what is in the layer only as far as the paint is opaque. The gradient is
        // full up to 0.62 of 1250, that is 775 from its centre, and gone at 1250, so the bright
        // harbour melts into whatever was on the canvas before. The fade must be drawn before
        // Restore; outside the layer it would wipe out that background as well.
        using (var fade = new SKPaint { BlendMode = SKBlendMode.DstIn })
        {
            canvas.SaveLayer();
            Harbour(canvas);
            fade.Shader = SKShader.CreateRadialGradient(new(Tower.X, 900), 1250, [White, White.Clear()], [0.62f, 1], SKShaderTileMode.Clamp);
            canvas.DrawPaint(fade);
            canvas.Restore();
        }
        // Screen can lighten but not darken, so the glow warms the harbour without greying it. The
        // blend mode sits on the layer and takes effect when the layer is restored.
        using (var warm = new SKPaint { BlendMode = SKBlendMode.Screen })
        {
            canvas.SaveLayer(warm);
            canvas.Glow(Lamp.X, Lamp.Y, 400, Hex("FFC860"), Hex("F89048", 150), Hex("C85060", 50), Hex("A04070", 0));
            canvas.Restore();
        }
        canvas.Oval(860, 750, 240, 24, Hex("FFE4A8", 150), blur: 16);
        using (canvas.Shining()) canvas.Oval(Tower.X, 1330, 360, 120, Hex("583414"), blur: 60); // it falls down the steps
        // The shadows start from a point at y 900, not from the lamp at 444, which makes them fan
        // out more. For the foot at (220, 1300) the direction is about 45 degrees off the vertical
        // instead of about 25. The entries are set by hand near the feet of the things on the
        // quay, such as (220, 1300) for the rod at (222, 1298).
        foreach (var (x, y, half) in Shadows) canvas.LongShadow(new SKPoint(Lamp.X, 900), x, y, half, 150, Hex("3A2060"));
        Foreground(canvas);
        canvas.Falloff(new(Lamp.X, 760), 1350, "FFFFFF FFFFFF FFF4E4 E4B8C8 8C78B8 5C5CA4");
        // The beams come after the falloff, so it does not dim them.
        LampBeam(canvas, 26, 860);
        LampBeam(canvas, 200, 1000);
    }

    /// <summary>One falls on the ferry, the other on the night.</summary>
    static void LampBeam(SKCanvas canvas, float turn, float reach)
    {
        (float Aside, byte Alpha)[] half = [(17, 0), (13, 40), (9, 130), (6, 185), (3, 210)];
        // Builds one ring of angles with their alphas, rising from 0 to 360. half runs from the
        // rim inwards, so it is used forwards before the middle and reversed after it: a turn of
        // 26 gives 9, 13, 17, 20, 23, then 29, 32, 35, 39, 43. To keep the angles in order, turn
        // has to stay between 17 and 343.
        canvas.LightFan(Lamp, reach, Hex("FFEDB4"), SKBlendMode.SrcOver,
            [(0, 0), .. half.Select(ray => (turn - ray.Aside, ray.Alpha)), .. half.Reverse().Select(ray => (turn + ray.Aside, ray.Alpha)), (360, 0)]);
    }

    /// <summary>Little lights sail out to greet whoever is on the way.</summary>
    public override void DrawFestive(SKCanvas canvas)
    {
        // The boats' sizes grow with y, from 0.3 at 700 to 1.9 at 1880, and that is what makes
        // them seem near or far. A boat that is moved up or down needs a new size.
        foreach (var (x, y, size) in ((int, int, float)[])
        [
            (70, 840, 0.5f), (96, 726, 0.36f), (100, 1130, 0.8f), (36, 960, 0.6f), (470, 700, 0.3f),
            (740, 1800, 1.6f), (130, 1708, 1.2f), (560, 1880, 1.9f),
        ])
            PaperBoat(canvas, x, y, size);
    }

    static void PaperBoat(SKCanvas canvas, float x, float y, float size)
    {
        using var place = canvas.At(x, y, scale: size);
        canvas.Glow(0, -16, 70, Hex("FFE08A", 190));
        canvas.Oval(0, 22, 12, 26, Hex("FFD878", 120), blur: 6);
        using SKPath sail = Svg("M-16-8L0-40L16-8Z"), hull = Svg("M-38-18L-18 8H18L38-18L0-6Z");
        // The sail goes first, because the hull's raised sides have to cover its lower corners.
        canvas.Shape(sail, Hex("FFFBE0"), Gold);
        canvas.Shape(hull, White, Hex("FFC8A0"));
    }

    /// <summary>
    /// Night and lit sky differ in their colours and in the evening glow alone. Both draw the same
    /// numbers from the same seed, so stars, moon and clouds keep their places when the light comes
    /// on. A random draw made in just one of the two cases would make the stars jump.
    /// </summary>
    static void Sky(SKCanvas canvas, bool isNight)
    {
        canvas.Backcloth(-240, Horizon + 10, Colors(isNight ? "060C30 0A1848 122C68 1E4080 3C5490 806C9C E49094" : "081238 0C2460 103C7C 145490 1C6C9C 3488A4 ECA888"));
        var random = new Random(3);
        for (var i = 0; i < 90; i++)
            canvas.Disc(random.Next(1080), random.Next(-240, 420), random.Between(1, 3.4f), White.WithAlpha((byte)random.Next(90, 230)));
        if (isNight) canvas.Glow(170, Horizon, 420, Hex("FFA884", 200), Hex("F07C88", 90), Hex("A05C98", 0));
        canvas.Glow(Moon.X, Moon.Y, 190, Hex("D8E4FF", 130), Hex("A8C0F8", 50), Hex("A8C0F8", 0));
        canvas.Disc(Moon.X, Moon.Y, 46, Hex("FFFCEC"), Hex("E0E4F8"));
        foreach (var (x, y, size) in new[] { (-16, -12, 9), (14, 6, 12), (-8, 20, 6) }) canvas.Disc(Moon.X + x, Moon.Y + y, size, Hex("B8C4E8", 120));
        // The clouds stand at or up to 10 below the horizon; the sea, painted later, hides their
        // feet.
        foreach (var (x, foot, width) in new[] { (980, 640, 420), (60, 646, 330), (360, 650, 240) })
            canvas.Billow(x, foot, width, isNight ? Hex("B896B8") : Hex("FFDCA8"), isNight ? Hex("34487E") : Hex("3E7CA4"));
    }

    static void Sea(SKCanvas canvas)
    {
        using (var paint = Strokes.Fill(Horizon, 1900, Colors("D8B494 3C98A8 1C80A0 186C9C 14588C 124A7C 10406C 0E3460")))
            canvas.DrawRect(0, Horizon, Stage.CanvasWidth, SceneFrame.Bottom - Horizon, paint);
        var random = new Random(11);
        for (var y = 800; y < SceneFrame.Bottom; y += 46)
            canvas.Oval(random.Next(1080), y, y * 0.2f, y * 0.016f, Hex("4CC4D0", 60), blur: 12);
        for (var i = 0; i < 420; i++)
        {
            var nearness = i / 420f;
            // The square sets the glints close together far out and wide apart near by: halfway
            // through the loop y is 1046, 400 below the first one.
            float x = random.Next(1080), y = Horizon + 6 + 1600 * nearness * nearness, half = 10 + nearness * random.Next(25, 80);
            // Golden glints gather around x = 200, in a path that widens towards the viewer. The
            // chance falls evenly with the distance: 60 away it is one in three at the horizon,
            // where the path reaches 90 to each side, and three in four at nearness 0.5, where it
            // reaches 240.
            var isGolden = MathF.Abs(x - 200) < (90 + 300 * nearness) * random.NextSingle();
            var color = isGolden ? Hex("FFE49C", 220) : Hex("C8F4F0", 80).Mix(Hex("6CD0DC", 100), nearness);
            canvas.Oval(x, y, half, 1.6f + 3 * nearness, color);
        }
    }

    static void Islet(SKCanvas canvas, float x, float y, float half, float height)
    {
        // The pale oval is slightly wider than the rock and painted before it, so what remains is
        // a rim of surf. Abs keeps its width positive should half be negative, as in one Ledge
        // call of Foreground.
        canvas.Oval(x, y + height * 0.9f, MathF.Abs(half) * 1.04f, height * 0.4f, Hex("FFE6DC", 110), blur: 4);
        canvas.Ledge(x, y, half, height, Stone, Moss);
    }

    /// <summary>Its boards lead to the light.</summary>
    static void Wharf(SKCanvas canvas)
    {
        // nearEdge is a fragment without a starting point and has to follow one at the right-hand
        // side. Floor, front and edge line share it, so they bend alike and no gap opens between
        // them. The front starts 4 higher, at 1586, and the floor painted over it covers the
        // overlap.
        const string farEdge = "M-60 1262Q180 1262 420 1234T780 1160T1140 1130", nearEdge = "Q540 1650-60 1590";
        using SKPath top = Svg($"{farEdge}V1590{nearEdge}Z"), front = Svg($"M1140 1586{nearEdge}V1650Q540 1712 1140 1650Z"), far = Svg(farEdge), near = Svg($"M1140 1590{nearEdge}");
        // The posts come before the front board, which hides their heads at y 1620.
        for (var x = 60; x < 1080; x += 190)
        {
            canvas.Oval(x, 1762, 46, 10, Hex("9CE0E0", 120), blur: 3);
            canvas.Rod(x, 1620, x, 1758, 36, Hex("9A5A50"));
        }
        canvas.Shape(front, Hex("A8605A"), Hex("4A2A58"));
        using (canvas.Inside(top)) canvas.DeepFloor(new(Tower.X, 560), 1130, Colors("FFC08A E89468 C06E5C 8A4A5C"));
        canvas.ShapeLine(far, 20, Hex("7A3E50"));
        // The same line once more, thinner, lighter and moved up by 4, leaves the dark one showing
        // as a lower edge.
        using (canvas.At(-1, -4)) canvas.ShapeLine(far, 12, Hex("FFD0A0"));
        canvas.ShapeLine(near, 22, Hex("8A4A54"));
        using (canvas.At(-1, -4)) canvas.ShapeLine(near, 13, Hex("FFC498"));
        foreach (var (x, y, size) in new[] { (940, 1504, 1.7f), (180, 1620, 1.3f) })
            Bollard(canvas, x, y, size);
    }

    static void Bollard(SKCanvas canvas, float x, float y, float size)
    {
        using var place = canvas.At(x, y, scale: size);
        canvas.Oval(8, 0, 32, 8, Shadow.WithAlpha(130), blur: 4);
        canvas.Across("M-17 0L-13-40H13L17 0Q0 8-17 0Z", "9A8CD0 5A4A92 2E2460");
        canvas.Across("M-24-40Q-24-56 0-56T24-40Q0-30-24-40Z", "FFC8B0 8C74B4 3A2C70");
    }

    /// <summary>What the lighthouse stands on, and the steps up to it.</summary>
    static void Crag(SKCanvas canvas)
    {
        Islet(canvas, 800, 1062, 350, 150);
        var random = new Random(2);
        foreach (var (x, y, size) in new[] { (960, 1060, 130), (1050, 1050, 90), (484, 1076, 50) }) Thrift(canvas, x, y, size, random);
        using var flight = Polygon(new(590, 1084), new(662, 1084), new(690, 1200), new(574, 1200));
        canvas.Shape(flight, ShadedStone, ShadedStone.Mix(Shadow, 0.3f));
        // Seven steps from the top down, each 17 lower but 18 high, so they overlap by 1 and show
        // no gaps. They widen from 74 to 116 and drift 6 to the right, which ends flush with the
        // flight's lower corners at 574 and 690.
        for (var i = 0; i < 7; i++)
        {
            var step = Around(626 + i, 1090 + i * 17, 74 + i * 7, 18);
            canvas.Box(step, 2, Stone.Mix(ShadedStone, 0.35f), Stone.Mix(ShadedStone, 0.6f));
            canvas.Box(step with { Bottom = step.Top + 9 }, 3, Stone.Lighter(0.5f), Stone.Lighter(0.2f));
        }
    }

    /// <summary>
    /// The caller hands over its own random, so the bushes of one group differ from each other.
    /// Reordering the bushes changes how they look.
    /// </summary>
    static void Thrift(SKCanvas canvas, float x, float y, float size, Random random) =>
        canvas.Shrub(x, y, size, Hex("A0DC98"), Hex("24747E"), "cherry-blossom", random);

    static void Foreground(SKCanvas canvas)
    {
        var random = new Random(4);
        canvas.Ledge(1050, 1780, -200, 110, Stone.Mix(ShadedStone, 0.4f), Moss);
        canvas.Ledge(0, 1860, 180, 110, Stone.Mix(ShadedStone, 0.4f), Moss);
        foreach (var (x, y, size) in new[] { (1000, 1780, 170), (60, 1850, 170) }) Thrift(canvas, x, y, size, random);
        // Runs from the bollard at (940, 1504) down to the canoe, which is painted last and lies
        // over the rope's end. Moving either one means redrawing this curve.
        using var rope = Svg("M938 1464Q920 1740 520 1752");
        canvas.Rod(rope, 7, Hex("F0C890"));
        canvas.Oval(400, 1796, 160, 22, Hex("0A2850", 170), blur: 9);
        using (canvas.At(400, 1800, turn: -3)) canvas.Canoe(290, Hex("B87A62"));
    }

    static void Lighthouse(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(Tower.X, Tower.Y, scale: TowerSize);
        canvas.Oval(60, 4, 150, 12, Shadow.WithAlpha(120), blur: 8);
        using var weathered = canvas.Weathered(isWorn);
        // Calls the canvas's own drawing of a lighthouse, not this method again. Its beams stay
        // off because FarLight draws them with LampBeam.
        canvas.Lighthouse(!isWorn, cottage: 190, hasBeams: false);
        var random = new Random(5);
        foreach (var (x, width) in new[] { (-62, 34), (76, 46), (166, 30) }) Thrift(canvas, x, 8, width, random);
    }

    /// <summary>She looks up to the tallest whale in the world.</summary>
    static void KnockingWhale(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(Wanda.X, Wanda.Y);
        // The negative scale mirrors her, so positive x in the paths below points left on the
        // canvas: 100 lands at 346 - 126 = 220.
        canvas.Scale(-1.26f, 1.26f);
        // As long as she is worn, a blurred shape under the water and some rings are the whole
        // picture, and the method ends here.
        if (isWorn)
        {
            using var below = Svg("M-104 2C-96-28 30-32 66-8L104-24L94 0L110 24L68 12C30 36-104 36-104 2Z");
            using var deep = new SKPaint { ImageFilter = SKImageFilter.CreateBlur(4, 4) };
            canvas.SaveLayer(deep);
            canvas.Shape(below, Hex("3A5CA8", 190), Hex("2A3C88", 220));
            canvas.Restore();
            canvas.WaterRings(-14, -4, 106);
            return;
        }
        // Left open, this line is the foam; closed by a box above it, it is the clip for the
        // whale. Sharing it keeps the foam exactly on the edge where she is cut off, over the part
        // already drawn by WhaleBelow.
        const string waves = "M-136 1Q-112 8-94-3Q-76 15-54 5Q-34 20-10 9Q12 20 34 6Q54 14 72-2Q90 8 120 0";
        WhaleBelow(canvas);
        using (var above = Svg(waves + "H170V-190H-170V1Z"))
        using (canvas.Inside(above)) canvas.CuriousWhale();
        using var foam = Svg(waves);
        using (canvas.At(0, 5)) canvas.ShapeLine(foam, 9, Hex("BDF0F0", 120), blur: 3);
        canvas.ShapeLine(foam, 4.5f, Hex("FFF8EC", 235));
        foreach (var (x, y, size) in new[] { (-124, 4, 5), (-112, 3, 8), (-94, 0, 7), (-54, 8, 7), (-45, 11, 5), (-10, 12, 7), (34, 9, 7), (43, 11, 5), (72, 2, 7), (96, 4, 8), (109, 3, 5) })
            canvas.Oval(x, y, size * 1.3f, size * 0.7f, Hex("FFF8EC"), blur: 0.8f);
    }

    /// <summary>What the water lets one see of her, and her colours on its ripples.</summary>
    static void WhaleBelow(SKCanvas canvas)
    {
        using SKPath body = Svg("M-112-14Q-100 40-46 56Q44 66 92 20L98-14Z"), belly = Svg("M-108-8Q-98 32-50 42Q-4 36 18 0Z");
        using (var deep = new SKPaint { ImageFilter = SKImageFilter.CreateBlur(1, 1) })
        {
            canvas.SaveLayer(deep);
            canvas.Shape(body, Hex("2C70E0"), Hex("2868D4", 225), Hex("2060C0", 90));
            canvas.Shape(belly, Hex("CDEBFA", 190), Hex("A8DCF0", 60));
            canvas.Restore();
        }
        // Drawn after the blurred layer is restored, so the ripples stay crisp over her soft
        // outline.
        foreach (var (x, y, half, color) in new[] { (-70, 34, 32, Hex("E4F6FC", 150)), (24, 36, 42, Hex("7CB8FA", 160)), (-30, 50, 50, Hex("7CB8FA", 140)), (74, 24, 26, Hex("7CB8FA", 150)), (-76, 62, 22, Hex("E4F6FC", 110)), (20, 64, 34, Hex("5CA4F4", 130)) })
            canvas.Oval(x, y, half, 2.4f, color);
    }

    static void Foam(SKCanvas canvas, float x, float y, float half)
    {
        using var place = canvas.At(x, y);
        // Stretches the line sideways alone, so the waves keep their height. The path reaches 106
        // to each side, a little past half: for a half of 184 it ends at about 195.
        canvas.Scale(half / 100, 1);
        using var foam = Svg("M-106 3Q-60-5-30 2T30 1T106 3");
        canvas.ShapeLine(foam, 6, Hex("FFF3E0", 230));
    }

    static void BayFerry(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(818, 728, scale: 0.48f);
        // From here on the numbers are those of a larger drawing, whose point (384, 1066) lands on
        // (818, 728) at 0.48 of its size.
        canvas.Translate(-384, -1066);
        canvas.Oval(388, 1068, 190, 18, Hex("0C2E5C", 150), blur: 8);
        if (!isWorn) for (var x = 260; x < 500; x += 42) canvas.Oval(x, 1082, 10, 14, Hex("FFD070", 170), blur: 4);
        // The clip ends at the waterline, y 1066, and is set before the turn, so it stays level
        // while the ferry lists. Worn, she sits 12 lower and tilts by 6 degrees, and the clip cuts
        // off more of her hull. The foam drawn afterwards covers the cut.
        using (canvas.Inside(new SKRect(100, 700, 660, 1066)))
        using (canvas.At(384, isWorn ? 1070 : 1058, turn: isWorn ? 6 : 0))
        using (canvas.Weathered(isWorn))
            canvas.Ferry(!isWorn);
        Foam(canvas, 384, 1066, 184);
    }

    static void PatientRod(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(222, 1298, scale: 0.84f);
        canvas.Translate(-702, -1192);
        // The fishing line starts where this path ends, at (636, 1004) or (642, 960). Both are
        // repeated below and have to change along with it.
        using var rod = Svg(isWorn ? "M704 1160Q712 990 664 976Q640 972 636 1004" : "M704 1160Q696 1010 642 960");
        canvas.Rod(rod, 11, isWorn ? Hex("E0B898") : Wood);
        canvas.Rod(704, 1160, 704, 1092, 18, isWorn ? Hex("F0D0B0") : Hex("FFD8A8")); // its grip
        // Worn, the filter multiplies the colours and then adds 503428, so even black turns brown:
        // a red of 100 becomes 180. Mended, there is no filter and the layer changes nothing, but
        // it is still opened so that the one Restore below has its match.
        using (var rust = new SKPaint { ColorFilter = isWorn ? SKColorFilter.CreateLighting(Hex("FFDCC8"), Hex("503428")) : null })
        {
            canvas.SaveLayer(rust);
            using (canvas.Weathered(isWorn)) canvas.Stand("bucket", 702, 1192, 84);
            using var cracks = Svg("M684 1131L690 1139M686 1143L682 1149L691 1165M717 1137L713 1148L714 1160");
            if (isWorn) canvas.ShapeLine(cracks, 2, Hex("2C2333", 150));
            canvas.Restore();
        }
        Reel(canvas, 720, 1098, isWorn ? Hex("D8B8A8") : Hex("4CC4D0"));
        if (isWorn)
        {
            canvas.Straight(636, 1004, 640, 1044, 3, White.WithAlpha(200));
            using var soaked = canvas.Weathered(true);
            canvas.Thing("hiking-boot", 644, 1070, 74, turn: -24); // the best catch for years
            return;
        }
        foreach (var (x, y) in new[] { (690, 1050), (671, 994), (642, 960) }) canvas.Ball(x, y, 9, Hex("F0485C"));
        canvas.Straight(642, 960, 642, 994, 3, White.WithAlpha(220));
        using var bite = canvas.At(642, 1026, turn: 8, scale: 0.94f); // at last
        canvas.Soft("M0 20Q-10 44-26 50Q-2 42 0 50Q2 42 26 50Q10 44 0 20Z", Hex("F07A3C"), 4);
        canvas.Soft("M-18-8L-34 8L-14 14ZM18-8L34 8L14 14Z", Hex("F07A3C"), 4);
        canvas.Soft("M0-36Q24-22 20 4Q14 26 0 30Q-14 26-20 4Q-24-22 0-36Z", Hex("FFC23E"), 7);
        foreach (var x in new[] { -9, 9 })
        {
            canvas.Disc(x, -14, 7.5f, White);
            canvas.Disc(x, -15, 4.5f, Ink);
        }
        canvas.Oval(0, -28, 4.5f, 4, Hex("8A3A4E"));
    }

    static void Reel(SKCanvas canvas, float x, float y, SKColor color)
    {
        canvas.Rod(x + 4, y + 2, x + 24, y + 10, 5, Hex("FFF0D0"));
        canvas.Ball(x + 25, y + 11, 6, Coral.Lighter(0.3f), Coral);
        canvas.Disc(x, y, 18, color.Lighter(0.3f), color.Mix(Shadow, 0.3f));
        canvas.OvalLine(x, y, 11, 11, 4, Hex("FFF6E0"));
    }

    static void LuckyHook(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(438, 1272, scale: 1.04f);
        canvas.Translate(-890, -1236);
        using var weathered = canvas.Weathered(isWorn);
        canvas.Oval(884, 1240, 50, 10, Shadow.WithAlpha(120), blur: 6);
        Beam(canvas, new(890, 1236), new(890, 996), 34);
        if (!isWorn) canvas.Rod(890, 1010, 824, 956, 8, Hex("FFE6C0"));
        Beam(canvas, new(896, 1144), isWorn ? new(798, 976) : new(818, 946), 30);
        using var rope = Svg(isWorn ? "M780 994V1048Q776 1062 784 1074" : "M802 962V1044"); // somebody has cut it
        canvas.Rod(rope, 7, Hex("FFE6C0"));
        // The else belongs to this if, not to the loop. Worn, three short strands fray out from
        // the cut end; mended, the rope runs on down to the winch, which is drawn later and covers
        // its end.
        if (isWorn) foreach (var x in new[] { -9, 0, 9 }) canvas.Straight(784, 1072, 784 + x, 1092, 3, Hex("FFE6C0"));
        else canvas.Rod(838, 974, 862, 1176, 6, Hex("FFE6C0"));
        var (pulley, gold) = (isWorn ? new SKPoint(804, 990) : new(824, 960), isWorn ? Hex("C8A88C") : Gold);
        canvas.Disc(pulley.X, pulley.Y, 26, gold, gold.Mix(Shadow, 0.4f));
        canvas.Disc(pulley.X, pulley.Y, 15, gold.Lighter(0.4f), gold);
        canvas.Disc(pulley.X, pulley.Y, 7, Wood.Mix(Shadow, 0.4f));
        if (!isWorn) Lashing(canvas, 890, 1014, 38, 24, 0);
        Lashing(canvas, 890, 1136, 38, 24, 0);
        Winch(canvas, 876, 1182);
        canvas.Box(new(854, 1210, 916, 1246), 8, Hex("8AA0DC"), Hex("4A4C8E"));
        if (isWorn)
        {
            canvas.Thing("spider-web", 858, 1062, 62);
            using var lying = canvas.At(836, 1240, turn: 84, scale: 0.66f);
            Hook(canvas, Hex("C88A70"));
            return;
        }
        canvas.Glow(806, 1110, 90, Hex("FFE080", 150));
        // A hook's origin is the top of its shank, so it is placed just below the rope's end at
        // (802, 1044), and the clover then covers the joint.
        using (canvas.At(802, 1050, scale: 0.86f)) Hook(canvas, Gold);
        canvas.Thing("four-leaf-clover", 802, 1046, 54, turn: 10, shadow: 3);
        canvas.Spark(826, 1134, 15, White);
    }

    /// <summary>A drum of rope, and its crank.</summary>
    static void Winch(SKCanvas canvas, float x, float y)
    {
        canvas.Disc(x, y, 22, Hex("F6CC8C"), Hex("B87858"));
        canvas.OvalLine(x, y, 15, 15, 3, Hex("A86C50"));
        canvas.Rod(x, y, x - 22, y + 16, 7, Hex("8AA0DC"));
        canvas.Ball(x - 22, y + 16, 7, Coral.Lighter(0.3f), Coral);
        canvas.Disc(x, y, 6, Hex("8AA0DC"), Hex("4A4C8E"));
    }

    /// <summary>Squared timber, with its grain and a lit edge.</summary>
    static void Beam(SKCanvas canvas, SKPoint from, SKPoint to, float width)
    {
        var way = to - from;
        // Turns the canvas so that the beam lies along x, and its box can be drawn from 0 to
        // length. The lit edge is at negative y: on a post drawn upwards, turned by -90 degrees,
        // that is the left side. Swapping from and to would move the light to the right.
        using var place = canvas.At(from.X, from.Y, MathF.Atan2(way.Y, way.X) * 180 / MathF.PI);
        var length = way.Length;
        canvas.Box(new(0, -width / 2, length, width / 2), 4, Wood.Lighter(0.2f), Wood, Wood.Mix(Shadow, 0.45f));
        canvas.Straight(4, -width * 0.36f, length - 4, -width * 0.36f, 2.5f, Hex("FFE0B4", 170));
        // x goes 8, 45, 82 and so on, even and odd by turns, which staggers the grain. Stopping 30
        // before the end keeps the strokes, 24 long, on the wood.
        for (var x = 8f; x < length - 30; x += 37) canvas.Straight(x, width * (x % 2 < 1 ? 0.02f : 0.2f), x + 24, width * 0.1f, 1.8f, Shadow.WithAlpha(110));
    }

    /// <summary>Rope, wound around a beam of that width.</summary>
    static void Lashing(SKCanvas canvas, float x, float y, float width, float height, float turn)
    {
        using var place = canvas.At(x, y, turn);
        // One strand for each 6 of height, tilted a little like wound rope: a height of 24 gives
        // strands at -9, -3, 3 and 9.
        for (var rise = -height / 2 + 3; rise < height / 2; rise += 6)
            canvas.Rod(-width / 2, rise + 1.5f, width / 2, rise - 1.5f, 6, Hex("F6CC8C"));
    }

    static void Hook(SKCanvas canvas, SKColor color)
    {
        using var hook = Svg("M0 0V54Q34 74 26 104Q14 134-16 126Q-40 116-36 88");
        using var barb = Svg("M-36 74L-50 100L-24 98Z");
        canvas.Rod(hook, 20, color);
        canvas.RoundedShape(barb, 6, color.Lighter(0.3f), color);
    }

    static void SleepyAnchor(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(isWorn ? 706 : 690, 1500, scale: 1.58f);
        canvas.Oval(4, 0, 88, 13, Shadow.WithAlpha(120), blur: 7);
        // The back halves of the coils come before the anchor and the front halves after it, and
        // that order is what wraps the rope around it. Worn, it has neither rope nor cap.
        if (!isWorn)
        {
            canvas.Oval(0, -22, 74, 22, Hex("6A3C5C"));
            for (var i = 0; i < 3; i++) Coil(canvas, i, -1);
        }
        using (canvas.At(0, isWorn ? 2 : -16, turn: isWorn ? -18 : 7)) Anchor(canvas, isWorn ? Hex("B08078") : Hex("5C9CF0"));
        if (isWorn) return;
        for (var i = 0; i < 3; i++) Coil(canvas, i, 1);
        // Set by hand over the anchor's ring, which lands near (19, -171) once the anchor is
        // raised by 16 and turned by 7. A different pose for the anchor needs a new place for the
        // cap. The mirroring lets the tassel hang to the left.
        using (canvas.At(16, -152, turn: 7))
        {
            canvas.Scale(-1, 1);
            NightCap(canvas);
        }
        foreach (var (x, y, size) in ((int, int, float)[])[(-50, -128, 0.8f), (-68, -158, 1.2f)])
        {
            using var snore = canvas.At(x, y, turn: 8, scale: size);
            using var letter = Svg("M-7-8H7L-7 8H7");
            canvas.ShapeLine(letter, 4.5f, White);
        }
    }

    /// <summary>Half a turn of the rope it sleeps in, in front of it (1) or behind (-1).</summary>
    static void Coil(SKCanvas canvas, int turn, int side)
    {
        // Higher turns are narrower: turn 0 is 76 to each side at y -14, turn 2 is 70 at -38. side
        // bends the curve down in front and up behind, while both halves keep the same ends and so
        // meet there.
        float half = 76 - turn * 3, y = -14 - turn * 12;
        using var rope = Svg($"M{-half} {y}C{-half} {y + side * 23} {half} {y + side * 23} {half} {y}");
        canvas.Rod(rope, 16, Hex("F6CC8C").Mix(Hex("B87460"), side < 0 ? 0.5f : 0.3f - turn * 0.15f));
        using var way = new SKPathMeasure(rope);
        // Measures along the curve, so the strand marks keep an even distance of 10 also where the
        // rope bends.
        for (var along = 5f; along < way.Length; along += 10)
        {
            way.GetPosition(along, out var strand);
            canvas.Straight(strand.X - 3, strand.Y + 5, strand.X + 3, strand.Y - 5, 2, Hex("8A4A50", 130));
        }
    }

    static void Anchor(SKCanvas canvas, SKColor iron)
    {
        using var arms = Svg("M-60-56Q-48-12 0-10Q48-12 60-56");
        using var flukes = Svg("M-60-80L-44-50L-78-48ZM60-80L78-48L44-50Z");
        canvas.OvalLine(0, -156, 15, 15, 9, iron.Mix(Shadow, 0.3f));
        canvas.Rod(0, -138, 0, -12, 21, iron);
        canvas.Rod(-34, -114, 34, -114, 14, iron);
        canvas.Rod(arms, 21, iron);
        canvas.RoundedShape(flukes, 8, iron.Lighter(0.35f), iron);
    }

    static void NightCap(SKCanvas canvas)
    {
        using var cap = Svg("M-25 0Q-22-44 6-42Q44-40 52 8Q30-18 25 0Z");
        canvas.RoundedShape(cap, 6, Hex("8CF0DC"), Hex("34B0B4"));
        using (canvas.Inside(cap))
            for (var x = -16; x < 60; x += 19) canvas.Straight(x, -50, x + 10, 10, 7, White.WithAlpha(200));
        canvas.Rod(-25, 2, 25, 2, 13, Hex("FFF3E0"));
        canvas.Ball(53, 12, 11, White, Hex("E8C8D8"));
    }

    static void LordLobster(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(850, 1262, scale: 0.82f);
        canvas.Oval(5, 0, 82, 12, Shadow.WithAlpha(120), blur: 7);
        LobsterPot(canvas, isAtHome: !isWorn);
        if (isWorn)
        {
            // The eyes stand 13 to either side of x = -18, the middle of the pot's dark opening,
            // and have to be drawn after the pot.
            foreach (var x in new[] { -31, -5 })
            {
                canvas.Ball(x, -36, 11, White, LampLight);
                canvas.Disc(x + 2, -35, 6, Ink);
            }
            return;
        }
        using var onTop = canvas.At(2, -84, scale: 0.8f);
        canvas.NobleLobster();
        canvas.Thing("top-hat", 2, -140, 62, turn: -6);
    }

    /// <summary>Three hoops with laths and net over them, and a way in that is hardly a way out.</summary>
    static void LobsterPot(SKCanvas canvas, bool isAtHome)
    {
        SKPoint depth = new(30, -24);
        using var hoop = Svg("M-82 0V-36Q-78-76-18-76T46-36V0Z");
        // Stamps the hoop from far to near in steps of about 1.2 across and 1 down, so close that
        // they merge into a solid body. Rounding may leave out the very last step, which does not
        // show, because the front hoop is painted at that place next.
        for (var far = 1f; far >= 0; far -= 0.04f)
            using (canvas.At(depth.X * far, depth.Y * far)) canvas.Shape(hoop, Hex("C88A62"), Hex("7A4A5C"), Hex("5A3458"));
        foreach (var (x, y) in new[] { (-56, -66), (-18, -76), (20, -68), (42, -46), (46, -20) })
            canvas.Rod(x, y, x + depth.X, y + depth.Y, 9, Wood.Lighter(0.15f));
        canvas.Shape(hoop, Hex("5A3468"), Hex("3A2050"));
        // Two slanting lines from each starting point cross their neighbours to make the net; the
        // clip trims them to the hoop.
        using (canvas.Inside(hoop))
            for (var i = -6; i < 6; i++)
                foreach (var side in new[] { -60, 60 }) canvas.Straight(i * 24, -84, i * 24 + side, 4, 3, Hex("F0C890", 170));
        canvas.Oval(-18, -34, 30, 27, Hex("2A1640"));
        if (isAtHome)
        {
            canvas.Oval(-18, -34, 30, 27, Hex("F08A50"));
            canvas.Oval(-18, -32, 23, 20, Hex("FFE890"), blur: 5);
        }
        canvas.OvalLine(-18, -34, 30, 27, 6, Hex("F6CC8C"));
        canvas.Rod(hoop, 10, Wood);
    }

    /// <summary>It leans on a bollard. Before, it has lost a piece, and its air.</summary>
    static void RingBuoy(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(866, 1512, scale: 0.7f);
        canvas.Oval(4, -2, 70, 11, Shadow.WithAlpha(140), blur: 6);
        using var weathered = canvas.Weathered(isWorn);
        // The lift keeps the ring standing on the ground: its outer line has a radius of 70 and is
        // raised by 72, and squashed to 0.46 it needs just 34. The move comes before turn and
        // scale, so they do not change it.
        canvas.Translate(0, isWorn ? -34 : -72);
        canvas.RotateDegrees(isWorn ? 6 : 10);
        if (isWorn) canvas.Scale(1, 0.46f);
        canvas.Hoop(50, 34, Hex("FFF6EA"));
        // The bands start at 32, 122, 212 and 302 degrees. On the worn ring the third is 8 long
        // instead of 26, which is the missing piece.
        for (var i = 0; i < 4; i++) canvas.Arc(50, i * 90 + 32, isWorn && i == 2 ? 8 : 26, 34, Coral);
        canvas.OvalLine(0, 0, 70, 70, 5, Hex("F0C890"));
    }
}

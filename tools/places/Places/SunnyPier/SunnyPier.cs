/*
 * Paints a bay at low and at high tide and registers what stands in it. The constructor hands over
 * eight things by id and box, two lights that paint the bright bay, and the moving parts. Each
 * thing has a draw method whose flag chooses between its worn and its restored look. Coast is the
 * shared ground: DrawLand paints it greyed under clouds, while Bright records it with sun and sky
 * into LowTide and HighTide. Seeded chance keeps the sand and plants alike in these paintings.
 * Coordinates are those of the whole scene, with y growing downwards, until a method moves the
 * origin.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>
/// A bay whose tide is nine years late, under clouds that wait with it. With the first parasol the sun comes out, and with the
/// Brave Biscuit the sea.
/// </summary>
sealed class SunnyPier : Place
{
    /// <summary>
    /// Several of these places stand a second time as plain numbers: in the boxes of the
    /// constructor, in Standing, and in the outlines Bay and Sea. The crab's box, for example, runs
    /// from 502 to 682 around CrabX = 592. Changing a constant does not move them along.
    /// </summary>
    const float Horizon = 560, Deck = 776, HighWater = 846, PierEnd = 556, WheelX = 816, WheelFoot = Deck - 34, WheelRadius = 94, CrabX = 592, CrabFoot = 1282, ShipX = 417, ShipY = 944, ShipSize = 1.52f;

    /// <summary>Wet sand while the sea is late, water when it has come.</summary>
    const string Bay = "M-40 500H1120V2260H-40V1760Q200 1730 400 1650T640 1440Q680 1352 760 1344V1232Q600 1220 420 1196T-40 1204Z";

    /// <summary>What never dries.</summary>
    const string Sea = "M-40 500H1120V838Q1010 850 962 862Q900 840 830 842T600 850T330 826Q200 812 122 842T-40 836Z";

    /// <summary>
    /// Water spreads these from Horizon to 2000, whatever outline it fills. So a colour belongs to
    /// a height in the scene, and the sea at low tide matches the same stretch at high tide.
    /// </summary>
    static readonly SKColor[] SeaColors = Colors("B4ECF6 44BCEE 1C9CDE 22B0D8 5AD6D2 9CECD6 84E6D8 4CCCD0 2CA4C4 2080B0 1A5E94");

    static readonly SKColor Coral = Hex("FF6F5E"), Teal = Hex("35BDB4"), Sand = Hex("FBDD9E");

    /// <summary>
    /// Sun is where the rays and the glow of the bright sky start and what the long shadows point
    /// away from. Gap is the hole in the clouds that guides the beams of FirstSun, before the sky
    /// has cleared.
    /// </summary>
    static readonly SKPoint Sun = new(300, 470), Gap = new(470, 300);

    /// <summary>
    /// Each row of five makes one channel out of red, green, blue, alpha and a constant. White
    /// comes out near 0.77, 0.75 and 0.76 plus 0.03, and the share taken from neighbouring channels
    /// dulls strong colours. The last row leaves alpha alone, so edges keep their softness.
    /// </summary>
    static readonly SKColorFilter Overcast = SKColorFilter.CreateColorMatrix(
        [0.6f, 0.17f, 0, 0, 0, 0.07f, 0.65f, 0.03f, 0, 0, 0.05f, 0.13f, 0.58f, 0, 0.03f, 0, 0, 0, 1, 0]);

    static readonly SKImageFilter FirstLight = WaitingLooks.EdgeOfLight(0.6f, -2.6f, Hex("FFDCB4", 200));

    /// <summary>
    /// Built like Overcast but much darker: the rows add up to 0.5, 0.53 and 0.67 before their
    /// constants, and blue has the largest of those. What is drawn through it turns into a bluish
    /// silhouette.
    /// </summary>
    static readonly SKColorFilter AgainstTheLight = SKColorFilter.CreateColorMatrix(
        [0.4f, 0.1f, 0, 0, 0.04f, 0.1f, 0.38f, 0.05f, 0, 0.03f, 0.05f, 0.22f, 0.4f, 0, 0.1f, 0, 0, 0, 1, 0]);

    /// <summary>
    /// Recorded at first use and then kept for the whole program, as painting a bay takes thousands
    /// of shapes. HighTide may be needed before light 8 is ever drawn, because Pool cuts its water
    /// out of it. Nothing that depends on the state of a single thing can go into these pictures.
    /// </summary>
    static readonly Lazy<SKPicture> LowTide = new(() => Bright(isHigh: false)), HighTide = new(() => Bright(isHigh: true));

    /// <summary>What stands in the sun: its foot, half its width, and how far its shadow reaches.</summary>
    static readonly (int X, int Y, int Half, int Length)[] Standing =
        [(800, 1272, 100, 150), (596, 1282, 54, 110), (440, 1470, 56, 90), (250, 1508, 60, 100), (576, 1512, 46, 150), (832, 1512, 46, 150), (700, 1532, 38, 84)];

    public SunnyPier()
    {
        // The ids tie calls together: 1 is the parasol's spot and the light of low tide, 8 the
        // ship and the light of high tide, 6 the wheel and its tubs, 4 the crab and its flag. They
        // are not in order here, so a new number has to be followed through Light and Movements as
        // well.
        Put(6, new(704, 504, 918, 786), PierWheel);
        Put(8, new(163, 386, 744, 1010), BraveBiscuit);
        Put(3, new(676, 886, 918, 1280), VanillaCone);
        Put(7, new(162, 966, 370, 1122), Dolphin);
        Put(5, new(464, 1020, 656, 1122), Canoe);
        Put(4, new(502, 1134, 682, 1290), Crab);
        Put(1, new(164, 1112, 500, 1486), LazySpot);
        Put(2, new(164, 1352, 324, 1518), SingingShell);
        // The shadows are laid over the picture and not recorded in it. That way Pool, which draws
        // from a recorded picture too, gets water without them.
        Light(1, canvas =>
        {
            canvas.DrawPicture(LowTide.Value);
            Shadows(canvas);
        });
        Light(8, canvas =>
        {
            // Only the part below the horizon is painted anew, with 4 units to spare, so the sky
            // stays as it was. The picture covers any shadows already lying on the sand, which is
            // why they are drawn again.
            using var sea = canvas.Inside(new SKRect(0, Horizon - 4, 1080, SceneFrame.Bottom));
            canvas.DrawPicture(HighTide.Value);
            Shadows(canvas);
        });
        Movements();
    }

    /// <summary>
    /// One place for the common look in the dark, so that the things share the same tint and the
    /// same edge of light.
    /// </summary>
    void Put(int id, SKRect box, Action<SKCanvas, bool> draw) => Object(id, box, WaitingLooks.InTheDark(draw, Hex("CCCCE4"), FirstLight));

    static void Shadows(SKCanvas canvas)
    {
        // Standing repeats places given elsewhere: (576, 1512) and (832, 1512) are the Feet, (700,
        // 1532) is Agatha's, and the others lie at the feet of stall, crab, chair and shell. If
        // one of them moves, its entry has to move too, or the shadow stays behind.
        foreach (var (x, y, half, length) in Standing) canvas.LongShadow(Sun, x, y, half, length, Hex("8E4A5E"));
    }

    public override SKPoint[] Feet => [new(576, 1512), new(832, 1512)];

    void Movements()
    {
        // About 1.05. It scales both the box of a tub and the drawing in it, so they have to use
        // the same number to fit.
        const float size = WheelRadius / 100 * 1.12f;
        // The same three numbers go to BigWheel in PierWheel. That keeps the tubs on the rim that
        // is painted there.
        var (hub, rim) = BigWheelArt.WheelAt(WheelX, WheelFoot, WheelRadius);
        TurningCabins(6, hub, rim, BigWheelArt.Cabins, new(-18 * size, -14 * size, 18 * size, 30 * size), (canvas, i) =>
        {
            canvas.Scale(size);
            canvas.Tub(i);
        });
        Glints(0, 46, (70, 640), (230, 606), (980, 640), (1030, 606));
        // These four places are water only in Bay, since Sea ends above y = 870. The row before
        // lies between 606 and 640, which both outlines cover.
        Glints(8, 60, (90, 930), (60, 1040), (130, 1110), (830, 900));
        Agatha(0, 700, 1532, 0.74f); // she came to check on everybody
        // The box has to hold what GreenFlag paints. That method mirrors x, so its pole at 64
        // stands at CrabX - 64 = 528, and its cloth reaches CrabX - 122 = 470, both inside 454 to
        // 558. The point to sway around is (548, 1228), near the claw.
        Moving(4, new(CrabX - 138, 1100, CrabX - 34, 1244), Motion.Sway(new(CrabX - 44, CrabFoot - 54), 9, 1.6f), GreenFlag);
    }

    public override void DrawLand(SKCanvas canvas)
    {
        canvas.Backcloth(-240, Horizon + 20, Colors("26345C 344470 4C5E8C 7484A8 B4A4B0 F0C098"));
        foreach (var (x, foot, width) in ((int, int, int)[])[(200, 120, 620), (820, 60, 700), (500, 230, 560), (1000, 300, 520), (60, 330, 460)])
            canvas.Billow(x, foot, width, Hex("A8B4D0"), Hex("3E4C7C"));
        foreach (var (x, foot, width) in ((int, int, int)[])[(700, 400, 420), (180, 450, 360), (960, 470, 340)])
            canvas.Billow(x, foot, width, Hex("FFE4C4"), Hex("7C78A4"));
        using var grey = new SKPaint { ColorFilter = Overcast };
        // The filter works on the finished layer at Restore, so the whole coast is greyed at once
        // and no shape in it needs a second set of colours. The clouds were painted before and
        // keep theirs.
        canvas.SaveLayer(grey);
        Coast(canvas, isHigh: false);
        canvas.Restore();
        canvas.Falloff(new(520, Horizon), 1500, "FFFFFF FFF4EC D4CCE4 9094C4 6470A8");
        FirstSun(canvas);
        // The paint can be used again because the layer with Overcast is already closed. The palm
        // is painted a second time, over the one from Coast, so that the light of FirstSun lies
        // behind it and not on its leaves.
        grey.ColorFilter = AgainstTheLight;
        canvas.SaveLayer(grey);
        Palm(canvas);
        canvas.Restore();
    }

    /// <summary>Far out it shines already, through a gap in the clouds.</summary>
    static void FirstSun(SKCanvas canvas)
    {
        // Plus adds the finished layer to the land, so it can only make it lighter. Inside the
        // layer the shapes still cover each other in the normal way, and the sum is made once, at
        // Restore.
        using var gleam = new SKPaint { BlendMode = SKBlendMode.Plus };
        canvas.SaveLayer(gleam);
        canvas.Glow(520, Horizon, 420, Hex("E0A070", 60), Hex("E0A070", 30), Hex("E0A070", 0));
        canvas.Oval(640, 930, 420, 70, Hex("D08848", 60), blur: 40); // on the wet sand, too
        foreach (var (x, half, alpha) in ((int, int, byte)[])[(150, 40, 50), (300, 70, 70), (470, 36, 50), (590, 80, 64), (790, 50, 50)])
        {
            // A beam has its full width at the water and 0.3 of it at the top, and its distance
            // from Gap.X shrinks alike. For x = 150 and half = 40 it runs from 374 ± 12 at y = 270
            // to 150 ± 40 at y = 590. Drawn further up, the beams would meet in one point near y =
            // 133.
            using var beam = Polygon(new(Gap.X + (x - Gap.X) * 0.3f - half * 0.3f, Gap.Y - 30), new(Gap.X + (x - Gap.X) * 0.3f + half * 0.3f, Gap.Y - 30), new(x + half, Horizon + 30), new(x - half, Horizon + 30));
            // Clear at the top, strongest in between, and a third of that at the water, so a beam
            // has no hard end in the clouds. The blur does the same for its sides.
            using var light = Strokes.Fill(Gap.Y - 30, Horizon + 30, Hex("FFD8A0", 0), Hex("FFD8A0", alpha), Hex("FFD8A0", (byte)(alpha / 3)));
            light.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 12);
            canvas.DrawPath(beam, light);
        }
        canvas.Oval(520, Horizon + 18, 640, 26, Hex("E08840", 130), blur: 16);
        foreach (var (x, y, half) in ((int, int, int)[])[(600, 640, 320), (500, 720, 230), (560, 790, 170)]) canvas.Oval(x, y, half, half * 0.07f, Hex("E09858", 120), blur: 9);
        canvas.Restore();
    }

    /// <summary>
    /// Both tides go through the same steps, and only Coast is told which one it is. Blanket,
    /// parasol shade and leaf shadow are painted here and not in Coast, so they are missing from
    /// the grey land. The falloff comes last because it has to tint everything before it.
    /// </summary>
    static SKPicture Bright(bool isHigh) => NightRevealArt.Recorded(canvas =>
    {
        Sky(canvas);
        Coast(canvas, isHigh);
        Blanket(canvas);
        canvas.Oval(400, 1492, 118, 30, Hex("8E4A5E", 90), blur: 12); // the parasol's shade
        LeafShadow(canvas);
        canvas.Falloff(new(460, 800), 1400, "FFFFFF FFFFFF FFFEFA E0ECFC A4B8EC");
    });

    /// <summary>
    /// Goes from far to near, and each step relies on covering the one before: water over the
    /// flats, the pier over the water, the dunes over the foot of the boardwalk. At high tide the
    /// flats are left out, since the water then fills the same outline, Bay.
    /// </summary>
    static void Coast(SKCanvas canvas, bool isHigh)
    {
        Headland(canvas);
        Beach(canvas);
        if (!isHigh) Flats(canvas);
        // Both outlines begin at y = 500, above the horizon at 560. The clip cuts them off there,
        // which gives a straight horizon and keeps foam lines and glow out of the sky.
        using (var view = canvas.Inside(new SKRect(0, Horizon, 1080, SceneFrame.Bottom)))
        {
            using var water = Svg(isHigh ? Bay : Sea);
            Water(canvas, water, isHigh);
        }
        Pier(canvas, isHigh);
        BoardWalk(canvas, isHigh);
        Dunes(canvas);
        Palm(canvas);
    }

    /// <summary>Close to the eye.</summary>
    static void Palm(SKCanvas canvas) => canvas.BowingPalm(new(1066, 136), 1000, 410);

    /// <summary>Everybody who owns a boat is out on the water.</summary>
    public override void DrawFestive(SKCanvas canvas)
    {
        // Size goes with the distance below the horizon: 44 below it a boat has 0.45, 130 below it
        // 0.8. A boat that is moved up or down needs a new size to look right.
        foreach (var (x, y, size, color) in ((int, int, float, string)[])
            [(60, 618, 0.5f, "FFB84A"), (985, 604, 0.45f, "35BDB4"), (120, 690, 0.8f, "6F8CF0"), (1030, 676, 0.7f, "FF6F5E")])
            Dinghy(canvas, x, y, size, Hex(color));
        canvas.SignalFlags(new(-30, 150), new(1066, 190), 52); // from the shore to the palm's trunk, above the ship
        Palm(canvas); // its leaves hang before them
    }

    static void Dinghy(SKCanvas canvas, float x, float y, float size, SKColor color)
    {
        using var place = canvas.At(x, y, 3, size);
        canvas.Oval(4, 8, 44, 7, Hex("0D6E9E", 110), blur: 4);
        using SKPath sail = Svg("M-4-92Q-42-50-40-14H-4Z"), jib = Svg("M4-86Q40-40 36-14H4Z");
        using var hull = Svg("M-44-10H46Q36 10 22 10H-26Q-40 8-44-10Z");
        canvas.Shape(sail, color.Lighter(0.4f), color);
        canvas.Shape(jib, White, Hex("FFE2C8"));
        canvas.Shape(hull, White, Hex("F0B890"));
    }

    static void Sky(SKCanvas canvas)
    {
        // Reaches 40 below the horizon, so no gap can open there. Coast paints over what is too
        // much, including the feet of the two lowest clouds.
        canvas.Backcloth(SceneFrame.Top, Horizon + 40, Colors("1450C0 1E74E0 3E9CF2 78CDF8 C4ECF4 FFEAC8"));
        canvas.Rays(Sun.X, Sun.Y, 1300, 20, Hex("FFFBE0", 70));
        canvas.Glow(Sun.X, Sun.Y, 620, Hex("FFFFF0", 255), Hex("FFF0B8", 190), Hex("FFE0A0", 70), Hex("FFE9D8", 0));
        foreach (var (x, foot, width) in ((int, int, int)[])[(1000, 330, 400), (250, 330, 230), (1020, 580, 420), (40, 600, 300), (560, 120, 260)])
            canvas.Billow(x, foot, width, White, Hex("B4CCF4"));
        foreach (var (x, y, size) in ((int, int, float)[])[(330, 392, 1), (396, 350, 0.7f), (280, 344, 0.55f)]) Gull(canvas, x, y, size);
    }

    static void Gull(SKCanvas canvas, float x, float y, float size)
    {
        using var place = canvas.At(x, y, -6, size);
        using var wings = Svg("M-34-8Q-16-22 0 0Q16-22 34-8Q16-12 0 9Q-16-12-34-8Z");
        canvas.Shape(wings, White, Hex("C3CDEE"));
    }

    static void Headland(SKCanvas canvas)
    {
        using var far = Svg("M-20 460Q80 430 170 474T340 530T500 566H-20Z");
        canvas.Shape(far, Hex("A8D6E6"), Hex("8CC6DA"));
        using var near = Svg("M-20 490Q60 470 130 512T290 540T400 568H-20Z");
        canvas.Shape(near, Hex("A4DCA6"), Hex("6CBBA4"));
        SKColor[] roofs = [Coral, Hex("FFB84A"), Hex("FF8FA8")];
        // The remainder of i sets both the roof and a step of 0, 7 or 14 downwards, so that the
        // row looks uneven. House 4 stands at x = 246 and y = 524 + 20 + 7 = 551, with the second
        // roof colour.
        for (var i = 0; i < 7; i++) House(canvas, 150 + i * 24, 524 + i * 5 + i % 3 * 7, roofs[i % 3]);
        // From here to the end of the method everything is moved by (-285, -62), which puts the
        // tower at x = 74 to 90. Anything that belongs to the hills or houses has to be drawn
        // before this line.
        using var headland = canvas.At(-285, -62);
        canvas.Box(new(359, 476, 375, 556), 4, White, Hex("FFDCC8"));
        canvas.Box(new(359, 500, 375, 516), 0, Coral);
        canvas.Box(new(356, 470, 378, 478), 3, Coral);
        canvas.Disc(367, 464, 8, Hex("FFFBD8"), Hex("FFC94A"));
    }

    static void House(SKCanvas canvas, float x, float y, SKColor roof)
    {
        canvas.Box(new(x - 9, y - 16, x + 9, y), 1, White, Hex("FFE2C8"));
        using var gable = Svg($"M{x - 12} {y - 14}L{x} {y - 27}L{x + 12} {y - 14}Z");
        canvas.RoundedShape(gable, 2, roof.Lighter(0.25f), roof);
    }

    static void Beach(SKCanvas canvas)
    {
        using var paint = Strokes.Fill(800, 2100, Colors("FFE6B4 FFE0A6 FFD08C F6B574 E2906A"));
        canvas.DrawRect(0, 770, 1080, SceneFrame.Bottom - 770, paint);
        // The seed makes the sand lie the same in the grey land and at both tides. One more or one
        // less number drawn from it shifts the waves that follow.
        var chance = new Random(8);
        for (var i = 0; i < 26; i++)
        {
            float x = chance.Next(1080), y = 1150 + i * 38, half = 120 + i * 6;
            // A light wave and, a little below and to the right, a dark one make a fold. Going
            // down, from y = 1150 to 2100, the folds grow from 120 to 270, as nearer ones should.
            canvas.Oval(x, y, half, half * 0.13f, Hex("FFF6D0", 90), blur: 12);
            canvas.Oval(x + 30, y + half * 0.22f, half, half * 0.1f, Hex("C8705E", 34), blur: 12);
        }
        Drift(canvas, "M-40 1250Q110 1196 250 1226T470 1290T610 1380Q480 1352 350 1368T120 1400T-40 1380Z");
        Drift(canvas, "M-40 1460Q60 1400 200 1420T420 1400T640 1410Q600 1500 500 1540T250 1590T-40 1640Z");
        Drift(canvas, "M-40 1620Q120 1560 270 1568T560 1500Q520 1600 400 1660T-40 1790Z");
        RockPool(canvas, 322, 1622, 92);
        foreach (var (x, y, size, turn, color) in ((int, int, int, int, string)[])
            [(452, 1566, 17, 24, "FF9AA8"), (488, 1548, 12, -30, "FFF0E0"), (208, 1586, 14, -18, "C8A0F0"), (548, 1432, 12, 16, "FFF0E0"), (520, 1330, 13, -24, "FF9AA8")])
            Scallop(canvas, x, y, size, turn, Hex(color));
    }

    /// <summary>The wind piles up the sand: its crest lies in the sun, and its far side is combed.</summary>
    static void Drift(SKCanvas canvas, string outline)
    {
        using var drift = Svg(outline);
        using (canvas.At(10, 16)) canvas.ShapeLine(drift, 18, Hex("B4605A", 90), blur: 11);
        canvas.Shape(drift, Hex("FFEFC6"), Hex("FFDDA0"), Hex("F8BE80"));
        using var clip = canvas.Inside(drift);
        // RippleMarks draws at its usual strength, which is right for the wet flats. The layer's
        // alpha of 105 out of 255 turns it down to about 41 % as a whole, so the overlaps of ridge
        // and crest fade evenly.
        using (var combed = new SKPaint { Color = White.WithAlpha(105) })
        {
            canvas.SaveLayer(combed);
            RippleMarks(canvas);
            canvas.Restore();
        }
        // Still inside the clip, so only the inner half of this line shows, and the light does not
        // spill over the sand around the drift.
        canvas.ShapeLine(drift, 14, Hex("FFFBE4", 190), blur: 4);
    }

    /// <summary>The tide forgets something every day.</summary>
    static void RockPool(SKCanvas canvas, float x, float y, float half)
    {
        using var place = canvas.At(x, y, turn: -7, scale: half / 100);
        using SKPath rim = Svg("M-108 2Q-96-34-34-35T60-34Q112-24 108 6Q98 36 34 38T-62 36Q-104 30-108 2Z"),
            water = Svg("M-92 2Q-84-24-30-26T54-25Q94-18 92 5Q84 27 30 29T-54 27Q-88 22-92 2Z");
        using (canvas.At(6, 9)) canvas.ShapeLine(rim, 12, Hex("A8585A", 110), blur: 8);
        canvas.Shape(rim, Hex("E8A878"), Hex("FFE6B8"));
        canvas.Shape(water, Hex("2C9CC0"), Hex("6CDCD4"));
        // The clip keeps the dark line on the water's side of the edge, where it looks like depth.
        // It is closed before the stones are drawn, because they lie across the rim.
        using (canvas.Inside(water))
        {
            canvas.ShapeLine(water, 12, Hex("1C6E9C", 120), blur: 5);
            canvas.LightNet(-60, 60, 18, White.WithAlpha(90));
            using (canvas.At(-30, 6, scale: 0.7f)) Starfish(canvas, 0, 0, 14);
            canvas.Oval(26, -8, 34, 5, White.WithAlpha(170));
        }
        foreach (var (stoneX, stoneY, size, color) in ((int, int, int, string)[])
            [(-98, -14, 20, "A894B8"), (-74, -32, 15, "C8B4C0"), (70, -30, 19, "B89CB0"), (98, -10, 25, "9C8CB4"), (104, 18, 15, "D0B8BC"), (-100, 18, 14, "C8B4C0")])
        {
            canvas.Oval(stoneX + 6, stoneY + size * 0.5f, size * 1.1f, size * 0.4f, Hex("7A3F5A", 110), blur: 4);
            canvas.SoftOval(stoneX, stoneY, size, size * 0.72f, Hex(color), 5);
        }
    }

    static void Scallop(SKCanvas canvas, float x, float y, float size, float turn, SKColor color)
    {
        using var place = canvas.At(x, y, turn, size / 20);
        using var shell = Svg("M-5 16L-22-4Q-20-14-13-13Q-9-22 0-19Q9-22 13-13Q20-14 22-4L5 16Z");
        using (canvas.At(4, 6)) canvas.Shape(shell, Hex("7A3F5A", 80));
        canvas.RoundedShape(shell, 4, color.Lighter(0.5f), color);
        foreach (var rib in (int[])[-12, 0, 12]) canvas.Straight(rib * 0.2f, 12, rib, -12, 2, color.Mix(Hex("A8506A"), 0.4f));
    }

    /// <summary>Another palm stands behind whoever looks: its leaf lies across the planks.</summary>
    static void LeafShadow(SKCanvas canvas)
    {
        const int leaflets = 15;
        using var place = canvas.At(300, 1960, turn: -31);
        // The blades are painted solid into one layer, and blur and alpha act on it once, at
        // Restore. Drawn one by one with a clear colour, they would be darker wherever two of them
        // cross.
        using var shade = new SKPaint { Color = White.WithAlpha(96), ImageFilter = SKImageFilter.CreateBlur(2.4f, 2.4f) };
        canvas.SaveLayer(shade);
        using var rib = Svg("M-60 0H170Q417 0 665-67");
        canvas.ShapeLine(rib, 7, Hex("7A3A62"));
        for (var i = 0; i < leaflets; i++)
            foreach (var side in (int[])[-1, 1])
            {
                // The sag follows the rib without measuring it. The curved part rises 67 over 495
                // units, and with steps of 33 that is close to 0.3 * i * i: about 59 at the last
                // pair. A new rib needs a new factor. The length swells from 92 to 190 near the
                // seventh pair and falls to 55.
                float along = 170 + i * 33, sag = -i * i * 0.3f, length = 190 * MathF.Sin(MathF.PI * (0.16f + 0.8f * i / leaflets));
                using var blade = Svg($"M{along - 5} {sag}Q{along + length * 0.16f} {sag + side * length * 0.44f} {along + length * 0.6f} {sag + side * length * 0.72f}Q{along + length * 0.3f} {sag + side * length * 0.36f} {along + 9} {sag}Z");
                canvas.Shape(blade, Hex("7A3A62"));
            }
        canvas.Restore();
    }

    /// <summary>Where one stays all day, and whoever sings is welcome.</summary>
    static void Blanket(SKCanvas canvas)
    {
        SKPoint farLeft = new(196, 1448), farRight = new(486, 1436), nearRight = new(520, 1508), nearLeft = new(146, 1546);
        using var cloth = Polygon(farLeft, farRight, nearRight, nearLeft);
        using (canvas.At(7, 10)) canvas.ShapeLine(cloth, 8, Hex("8E4A5E", 130), blur: 7);
        var colors = Colors("35BDB4 FFF6E4 FF8A6E FFF6E4 FFC85A FFF6E4");
        const int stripes = 13;
        for (var i = 0; i < stripes; i++)
        {
            // Far and near edge are divided into the same 13 parts, about 22 wide at the back and
            // 29 in front, so the stripes spread towards the eye. Points a to d go round the
            // stripe, as crossed corners would fold it.
            SKPoint a = Along(farLeft, farRight, i), b = Along(farLeft, farRight, i + 1), c = Along(nearLeft, nearRight, i + 1), d = Along(nearLeft, nearRight, i);
            // The near right corner reaches 0.6 under the next stripe, which is painted over it,
            // so that no thin line of sand shows between them.
            using var stripe = Polygon(a, b, new(c.X + 0.6f, c.Y), d);
            canvas.Shape(stripe, colors[i % 6].Mix(Hex("FFF0D0"), 0.2f), colors[i % 6]);
            // Gives three threads to a stripe, at 0.2, 0.5 and 0.8 of its width. Along takes such
            // parts of a stripe as well as whole ones.
            for (var thread = 0.2f; thread < 1; thread += 0.3f)
            {
                var knot = Along(nearLeft, nearRight, i + thread);
                canvas.Straight(knot.X, knot.Y, knot.X - 2, knot.Y + 11, 3.5f, Hex("FFF0D4"));
            }
        }

        static SKPoint Along(SKPoint from, SKPoint to, float stripe) => new(from.X + (to.X - from.X) * stripe / stripes, from.Y + (to.Y - from.Y) * stripe / stripes);
    }

    /// <summary>Ripples, puddles, and what the sea has forgotten.</summary>
    static void Flats(SKCanvas canvas)
    {
        using var view = canvas.Inside(new SKRect(0, 780, 1080, SceneFrame.Bottom));
        // Bay leaves out a tongue of dry sand that comes in from the left, between about y = 1204
        // and y = 1760, and ends at x = 760. The blanket, the chair and the crab have their places
        // on it.
        using var bay = Svg(Bay);
        // These two lines go under the bed, which hides their inner halves and leaves a rim on the
        // dry side. The line after the clip works the other way round and darkens only the inside.
        canvas.ShapeLine(bay, 60, Hex("D99A7C", 120), blur: 14);
        canvas.ShapeLine(bay, 12, Hex("FFF6DC", 200), blur: 2);
        using (var bed = Strokes.Fill(800, 2100, Colors("E2BC9C F8DCB4 FFECC8 FCE0B8 DEB08C"))) canvas.DrawPath(bay, bed);
        using var clip = canvas.Inside(bay);
        canvas.ShapeLine(bay, 40, Hex("A8685C", 90), blur: 12);
        RippleMarks(canvas);
        foreach (var (x, y, half) in ((int, int, int)[])[(70, 960, 90), (985, 1200, 70), (980, 1590, 120), (330, 1830, 130)]) Puddle(canvas, x, y, half);
        foreach (var (x, y, turn) in ((int, int, int)[])[(60, 1090, 20), (992, 1330, 0), (990, 1470, 30)]) Starfish(canvas, x, y, turn);
    }

    /// <summary>The last waves have left their form in the sand.</summary>
    static void RippleMarks(SKCanvas canvas)
    {
        // The seed and the fixed start give the same marks for the whole scene each time. The
        // flats and the drifts only show different cuts of them.
        var chance = new Random(5);
        // Rows move apart by 5 % each, from 14 up to 36, which makes the ground recede: they start
        // at 866, 880, 894.7 and so on. y is moved on with the old gap before the new one is
        // worked out.
        for (float y = 866, gap = 14; y < SceneFrame.Bottom; y += gap, gap = MathF.Min(gap * 1.05f, 36))
            for (var x = -chance.Next(200); x < 1080;)
            {
                // At least 14 gaps long, while the step below takes back at most 4. So x grows by
                // 10 gaps or more, neighbours overlap a little, and the row comes to its end.
                var length = chance.Next(14, 36) * (int)gap;
                using SKPath ridge = Ridge(x, length, y, gap, 0.3f), crest = Ridge(x, length, y - gap * 0.08f, gap, 0.1f);
                canvas.Shape(ridge, Hex("A0604C", 90));
                canvas.Shape(crest, Hex("FFF8E0", 170));
                x += length - chance.Next(1, 5) * (int)gap;
            }
    }

    /// <summary>It begins and ends in a point.</summary>
    static SKPath Ridge(float left, float length, float y, float gap, float thickness)
    {
        const int parts = 24;
        // Goes along the upper edge from left to right and back along the lower one. The way back
        // leaves out both ends, where the sine is 0 and the edges already meet.
        return Polygon([.. Enumerable.Range(0, parts + 1).Select(i => At(i, 0)), .. Enumerable.Range(1, parts - 1).Reverse().Select(i => At(i, gap * thickness))]);

        SKPoint At(int part, float down)
        {
            // The wave depends on the place in the scene and not on the part of the ridge, so
            // ridges that overlap in a row bend together. The second sine only adds thickness,
            // most in the middle: 4.2 for a gap of 14 and a thickness of 0.3.
            var x = left + length * part / parts;
            return new(x, y + gap * (0.4f * MathF.Sin(x / gap / 3.6f + y / 70) + 0.14f * MathF.Sin(x / gap / 1.5f)) + down * MathF.Sin(MathF.PI * part / parts));
        }
    }

    static void Puddle(SKCanvas canvas, float x, float y, float half)
    {
        canvas.Oval(x, y + 3, half + 5, half * 0.24f + 3, Hex("FFF0D0", 170));
        canvas.Oval(x, y, half, half * 0.24f, Hex("7FCFE0"));
        canvas.Oval(x - half * 0.2f, y - half * 0.06f, half * 0.6f, half * 0.1f, Hex("D8F6F4"));
    }

    /// <summary>Its last posts stand where the sea never leaves.</summary>
    static void Pier(SKCanvas canvas, bool isHigh)
    {
        if (!isHigh)
        {
            canvas.Jetty(PierEnd, 1100, Deck, 884);
            return;
        }
        // The water is already painted when this runs. The jetty is given 884, which lies below
        // HighWater at 846, so it is drawn only inside the outline above the water, and the posts
        // under the surface come from a call of their own.
        canvas.PostsInWater(PierEnd, 1100, HighWater);
        using var dry = JettyArt.JettyAbove(PierEnd, 1100, Deck, HighWater);
        using var above = canvas.Inside(dry);
        canvas.Jetty(PierEnd, 1100, Deck, 884);
    }

    /// <summary>From the pier to the player's feet, between posts that have waited for the water, too.</summary>
    static void BoardWalk(SKCanvas canvas, bool isHigh)
    {
        // Way and posts share this one curve, the way as an outline and the posts by the formula
        // below. Both have to keep using the same three points, or the posts leave the edge of the
        // planks.
        SKPoint far = new(892, 766), bend = new(760, 1440), near = new(580, 2260);
        using (canvas.Inside(new SKRect(0, Deck - 3, 1080, SceneFrame.Bottom))) // flush with the pier's planks
            canvas.SandWay($"M{near.X} {near.Y}Q{bend.X} {bend.Y} {far.X} {far.Y}", 0.18f, Horizon);
        // The steps shrink from 0.127 to about 0.1 on the way to the eye. Starting at 0.1 leaves
        // the spot right at the pier without a post.
        for (var share = 0.1f; share < 1; share += 0.13f - share * 0.03f)
        {
            var (a, b, c) = ((1 - share) * (1 - share), 2 * share * (1 - share), share * share);
            // Everything about a post is a share of its distance below the horizon. The first has
            // y = 902, so its size is 342, it stands 70 to the right of the curve and is about 9
            // wide. A post twice as far below the horizon is twice as big.
            float y = far.Y * a + bend.Y * b + near.Y * c, size = y - Horizon, x = far.X * a + bend.X * b + near.X * c + size * 0.206f;
            // High water takes the lower part of the post away: its foot is at 0.04 of the size
            // and not at 0.07, and the ring below is drawn at that new foot.
            float width = size * 0.027f, top = y - size * 0.045f, foot = y + size * (isHigh ? 0.04f : 0.07f);
            canvas.Oval(x + width * 1.4f, foot, width * 1.5f, width * 0.4f, Shadow.WithAlpha(70), blur: 6);
            canvas.Rod(x, top, x, foot, width, Hex("C08A68"));
            canvas.Oval(x, top - width * 0.3f, width * 0.46f, width * 0.2f, Hex("F4CFA0"));
            if (isHigh) canvas.OvalLine(x, foot, width, width * 0.36f, 3, White.WithAlpha(220));
        }
    }

    /// <summary>All water has its colour from its distance.</summary>
    static void Water(SKCanvas canvas, SKPath water, bool isHigh)
    {
        // Wet sand and foam are drawn before the water, which then covers their inner halves. What
        // stays is a dark rim of 17 and a white one of 7.5 on the shore. Filled first, the water
        // would have the lines running through it.
        canvas.ShapeLine(water, 34, Hex("9A5F6E", 80), blur: 7);
        canvas.ShapeLine(water, 15, Hex("FFFFFF", 240));
        using (var paint = Strokes.Fill(Horizon, 2000, SeaColors)) canvas.DrawPath(water, paint);
        using var clip = canvas.Inside(water);
        canvas.ShapeLine(water, 60, Hex("E4FFF4", 130), blur: 12);
        if (isHigh)
        {
            canvas.LightNet(940, 2200, 40, Hex("E8FFF0", 110));
        }
        // One chance serves both loops. At high tide the first loop takes 240 numbers from it, so
        // the sun's pieces below lie elsewhere than at low tide.
        var chance = new Random(7);
        for (var i = 0; i < (isHigh ? 60 : 0); i++) // as far as the player's feet
            canvas.Oval(chance.Next(1080), chance.Next(1250, 2000), chance.Next(14, 40), 4, White.WithAlpha((byte)chance.Next(80, 190)));
        for (var i = 0; i < 420; i++) // the sun lies on it in a thousand pieces
        {
            // The power above 1 pushes the pieces towards the horizon: half of them have a
            // nearness under 0.41. They reach from y = 568 down to 1188 at most, and the clip
            // drops those that miss the water.
            var nearness = MathF.Pow(chance.NextSingle(), 1.3f);
            var y = Horizon + 8 + 620 * nearness;
            // The sum of three numbers, brought to the range from -1 to 1, gathers around 0. This
            // makes the path of light dense in the middle and thin at its sides.
            var aside = (chance.NextSingle() + chance.NextSingle() + chance.NextSingle() - 1.5f) / 1.5f;
            // Each third piece may lie anywhere across. The others follow the path, which is 150
            // to either side at the horizon and 470 at its near end.
            var x = i % 3 == 0 ? chance.Next(1080) : 150 + nearness * 60 + aside * (150 + 320 * nearness);
            canvas.Oval(x, y, 5 + 20 * nearness * chance.Between(0.4f, 1.3f), 1.3f + 2.4f * nearness, Hex("FFFDEC").WithAlpha((byte)chance.Next(110, 245)));
        }
        canvas.Glow(130, Horizon, 260, Hex("FFFBEA", 210));
    }

    static void Dunes(SKCanvas canvas)
    {
        // The same chance is handed on from plant to plant. The lists go down the picture, so
        // nearer plants cover farther ones, and a plant added in between can change the look of
        // those after it.
        var chance = new Random(6);
        foreach (var (x, y, size) in ((int, int, int)[])
        [
            (40, 1290, 90), (110, 1350, 80), (20, 1440, 130), (84, 1556, 110),
        ])
            canvas.Tussock(x, y, size, chance);
        foreach (var (x, y, size) in ((int, int, int)[])
        [
            (10, 1640, 230), (1075, 1660, 220), (120, 1750, 250), (1040, 1830, 300), (10, 1890, 360), (240, 2030, 340),
            (1000, 2060, 330), (40, 2200, 420),
        ])
            canvas.Shrub(x, y, size, Hex("C2E67C"), Hex("24796A"), "hibiscus", chance);
        // Left and right foot take turns through the 16: the steps are at y = 1376, 1406 and 1404,
        // going left by 58.
        for (var i = 0; i < 3; i++) Footprint(canvas, 586 - i * 58, 1376 + i * 14 + i % 2 * 16);
    }

    static void Footprint(SKCanvas canvas, float x, float y)
    {
        using var place = canvas.At(x, y, turn: -6);
        canvas.Oval(0, 2, 17, 8, Hex("FFF3D0", 150));
        canvas.Oval(0, 0, 16, 7, Hex("B8645E", 90));
        canvas.Oval(-22, 0, 7, 6, Hex("B8645E", 90));
    }

    static void Starfish(SKCanvas canvas, float x, float y, float turn)
    {
        using var place = canvas.At(x, y, turn);
        using var star = Star(0, 0, 24, 0.42f);
        using (canvas.At(3, 7)) canvas.RoundedShape(star, 14, Hex("7A3F5A", 70));
        canvas.RoundedShape(star, 14, Hex("FFB08A"), Coral);
        for (var i = 0; i < 5; i++)
        {
            var dot = OnCircle(0, 0, 12, i * 72 - 90);
            canvas.Disc(dot.X, dot.Y, 2.6f, Hex("FFE6C8"));
        }
    }

    static void PierWheel(SKCanvas canvas, bool wornOut)
    {
        canvas.BigWheel(WheelX, WheelFoot, WheelRadius, wornOut, isTurning: true);
        foreach (var side in new[] { -0.74f * WheelRadius, 0.74f * WheelRadius }) // so that its tubs pass above the planks
        {
            canvas.GroundShadow(WheelX + side, Deck - 8, 20);
            // Each block goes from 730, above the wheel's foot at 742, down to 768 on the planks.
            // It is painted after the wheel so that it hides the ends of the legs.
            canvas.Box(new(WheelX + side - 15, WheelFoot - 12, WheelX + side + 15, Deck - 8), 5, wornOut ? Colors("B8A6A8 7C6878") : Colors("FF9A8A E0505C"));
            canvas.Box(new(WheelX + side - 18, WheelFoot - 15, WheelX + side + 18, WheelFoot - 5), 4, wornOut ? Colors("CCBCBC A08C94") : Colors("FFF6E8 F0CFA8"));
        }
    }

    static void BraveBiscuit(SKCanvas canvas, bool wornOut)
    {
        if (wornOut) Sandbank(canvas, ShipX, 1000, 246);
        // The order matters: the bank was painted in scene coordinates, while clip, ship,
        // reflection and ripples share this moved, turned and scaled space.
        using var place = canvas.At(wornOut ? ShipX + 4 : ShipX, wornOut ? ShipY - 4 : ShipY, turn: wornOut ? -9 : 1.5f, scale: ShipSize);
        // The lower edge is the waterline. In the water it lies at 30, which is 30 * 1.52, or
        // about 46, below ShipY, and Ripples gets the same 30. On the sand it is 60, so more of
        // the hull shows. The clip ends before the reflection, which starts at 38.
        using (canvas.Inside(new SKRect(-250, -420, 250, wornOut ? 60 : 30)))
        using (canvas.Weathered(wornOut))
            canvas.SailingShip(Coral, wornOut ? null : "cookie", isNear: true);
        if (wornOut) return;
        Reflection(canvas);
        Ripples(canvas, 4, 30, 136, Coral);
    }

    /// <summary>The hull and its sails lie on the water in pieces, from the waterline down.</summary>
    static void Reflection(SKCanvas canvas)
    {
        var chance = new Random(2);
        for (var i = 0; i < 46; i++)
        {
            var down = i / 46f;
            // The first 21 strokes take the dark red of the hull, the others the colours of the
            // sails, with coral at each third. Further down they draw closer together and fade
            // from 190 to 4.
            var color = (down < 0.45f ? Hex("C83C4C") : i % 3 == 0 ? Coral : Hex("FFF0D8")).WithAlpha((byte)(190 * (1 - down)));
            canvas.Oval(chance.Between(-110, 116) * (1 - down * 0.4f), 38 + 54 * down, chance.Between(12, 34), 2.6f, color);
        }
    }

    /// <summary>As long as the sea is late, it has left at least this much.</summary>
    static void Pool(SKCanvas canvas, float x, float y, float half)
    {
        const float flatness = 0.3f;
        // DstIn below clears whatever lies outside the pool, so it needs a layer of its own: on
        // the bare canvas it would wipe out the scene. The picture is in scene coordinates, which
        // is why Dolphin and Canoe call this before they move the origin.
        canvas.SaveLayer(Around(x, y, half * 2.2f, half * 2.2f * flatness), null);
        canvas.DrawPicture(HighTide.Value);
        using (var fade = new SKPaint { BlendMode = SKBlendMode.DstIn })
        {
            // The matrix flattens a circle into the pool's shape and carries it to (x, y). With
            // half = 112 the water is 33.6 high to each side, full up to 0.86 of its radius and
            // gone at the edge. Clamp keeps everything farther out clear.
            fade.Shader = SKShader.CreateRadialGradient(new(0, 0), half, [White, White, White.Clear()], [0, 0.86f, 1], SKShaderTileMode.Clamp, SKMatrix.CreateScaleTranslation(1, flatness, x, y));
            canvas.DrawPaint(fade);
        }
        canvas.Restore();
        canvas.OvalLine(x, y, half * 0.84f, half * 0.84f * flatness, 3.5f, White.WithAlpha(150));
    }

    static void Dolphin(SKCanvas canvas, bool wornOut)
    {
        if (!wornOut) Pool(canvas, 258, 1080, 112);
        using var place = canvas.At(256, 1084, scale: 0.84f);
        // What follows is written around the point (285, 1134), which this brings to (256, 1084).
        // Both looks use it, and a step added below has to be given in those numbers, not in the
        // scene's.
        canvas.Translate(-285, -1134);
        if (wornOut)
        {
            Puddle(canvas, 285, 1130, 112);
            canvas.WaterRings(285, 1138, 84);
            return;
        }
        using (canvas.At(285, 1146)) canvas.LeapingDolphin();
        Splash(canvas, 348, 1128);
    }

    /// <summary>Where a tail has just left the water.</summary>
    static void Splash(SKCanvas canvas, float x, float y)
    {
        using var place = canvas.At(x, y);
        foreach (var (half, alpha) in new[] { (58, 130), (38, 200) }) canvas.OvalLine(0, 0, half, half * 0.24f, 4, White.WithAlpha((byte)alpha));
        canvas.Oval(0, -1, 32, 8, White.WithAlpha(220), blur: 3);
        foreach (var (dropX, dropY, radius) in ((int, int, int)[])[(-18, -4, 9), (-5, -8, 11), (10, -5, 9), (21, -2, 6), (-34, -20, 5), (-14, -30, 6), (6, -42, 4), (26, -28, 5)])
            canvas.Ball(dropX, dropY, radius, White, Hex("9CE4F4"));
    }

    static void Canoe(SKCanvas canvas, bool wornOut)
    {
        if (wornOut) Sandbank(canvas, 560, 1090, 106);
        else Pool(canvas, 560, 1086, 106);
        using var place = canvas.At(560, 1098, turn: wornOut ? 7 : -2, scale: 0.78f);
        // As with the ship, the clip's lower edge is the waterline, here -8, and Ripples gets the
        // same number. On the sand it lies at 10, so that the bottom of the hull can be seen.
        using (canvas.Inside(new SKRect(-200, -200, 200, wornOut ? 10 : -8)))
            canvas.Canoe(226, wornOut ? Hex("B8968C") : Hex("FFB03E"), wornOut ? "seedling" : null, isHoled: wornOut);
        if (!wornOut) Ripples(canvas, 0, -8, 92, Hex("FFB03E"));
    }

    /// <summary>Where something lies in the water: foam around it, and its colour below.</summary>
    static void Ripples(SKCanvas canvas, float x, float y, float half, SKColor color)
    {
        using var place = canvas.At(x, y);
        canvas.Oval(0, half * 0.16f, half * 0.9f, half * 0.14f, color.Mix(Hex("0D6E9E"), 0.4f).WithAlpha(120), blur: 7);
        canvas.Straight(-half * 0.8f, 20, -half * 0.1f, 20, 5, White.WithAlpha(150));
        canvas.Straight(half * 0.2f, 30, half * 0.9f, 30, 5, White.WithAlpha(120));
        // Only the wave is drawn in units of 100, so the stretch comes after the two lines, which
        // have already used half themselves. It acts on x alone: a wide boat gets a longer wave
        // but not a higher one.
        canvas.Scale(half / 100, 1);
        using var wave = Svg("M-115 4Q-60-5-20 3T60 1T115 4");
        canvas.ShapeLine(wave, 7, White.WithAlpha(230));
    }

    /// <summary>He directs the traffic here. Once he told the tide to stop, and went for ice cream.</summary>
    static void Crab(SKCanvas canvas, bool wornOut)
    {
        if (wornOut)
        {
            Burrow(canvas, CrabX, CrabFoot - 16);
            return;
        }
        using var place = canvas.At(CrabX, CrabFoot);
        // The crab is drawn looking the other way, so positive x lies to the left in the scene.
        // GreenFlag has the same origin and mirror, and that keeps its claw at the crab's side.
        // Changes here belong there, too.
        canvas.Scale(-1, 1);
        canvas.RoundCrab(Hex("FF5E5A"));
        canvas.Soft("M-27-110Q-30-134 0-136Q30-134 27-110Q0-104-27-110Z", White, 6);
        canvas.Soft("M-28-116Q0-108 28-116L32-106Q0-96-32-106Z", Hex("3A6FD0"), 4);
        canvas.Disc(0, -122, 5, GoldThread);
    }

    /// <summary>It says: go.</summary>
    static void GreenFlag(SKCanvas canvas)
    {
        using var place = canvas.At(CrabX, CrabFoot);
        canvas.Scale(-1, 1);
        canvas.Limb("M64-92V-156", 7, Hex("FFF3DC"));
        canvas.Soft("M67-156Q82-165 96-156T122-156L119-120Q107-113 94-120T67-120Z", Hex("35C46A"), 6);
        canvas.Disc(64, -159, 6, GoldThread);
        canvas.CrabClaw(Hex("FF5E5A"), isRight: true);
    }

    /// <summary>Somebody is still ashamed.</summary>
    static void Burrow(SKCanvas canvas, float x, float y)
    {
        using var place = canvas.At(x, y);
        canvas.Oval(6, 8, 72, 22, Hex("9A5F6E", 110), blur: 7);
        canvas.Oval(0, 0, 70, 24, Sand);
        canvas.Oval(0, -4, 46, 15, Hex("5A2F48"));
        foreach (var side in new[] { -16, 16 })
        {
            canvas.Rod(side, -2, side, -28, 7, Hex("F0488A"));
            canvas.Ball(side, -32, 11, White, Hex("E6DCF0"));
            canvas.Disc(side + 3, -33, 5, Ink);
        }
        using var lip = Svg("M-52-2Q0 18 52-2Q40 20 0 21T-52-2Z");
        // Painted last, so that it covers the near edge of the hole: that reaches down to y = 11,
        // and the lip begins at 8 in the middle.
        canvas.Shape(lip, Hex("FFE9B8"), Sand);
    }

    static void SingingShell(SKCanvas canvas, bool wornOut)
    {
        using (canvas.Weathered(wornOut))
        using (canvas.At(242, 1510)) canvas.SingingConch(Hex("FF8FBE"), wornOut);
        // Comes after the conch and outside its weathering, so the sand lies over the foot of the
        // shell and keeps its own colour.
        if (wornOut) Sandbank(canvas, 244, 1510, 82);
        else
            foreach (var (x, y, color) in ((int, int, string)[])[(204, 1372, "FF5E8E"), (240, 1336, "8A5CF0"), (284, 1358, "2E8CE8")])
                Note(canvas, x, y, Hex(color));
    }

    static void Note(SKCanvas canvas, float x, float y, SKColor color)
    {
        using var place = canvas.At(x, y, turn: 8);
        using var flag = Svg("M8 0V-32Q12-20 20-14");
        canvas.ShapeLine(flag, 5, color);
        canvas.Ball(0, 0, 9, color.Lighter(0.4f), color);
    }

    static void VanillaCone(SKCanvas canvas, bool wornOut)
    {
        using var place = canvas.At(803, 1276, scale: 1.06f);
        // Brings the stall's foot, (285, 1340), to (803, 1276). Sign, ice cream and wares below
        // are all placed by that foot.
        canvas.Translate(-285, -1340);
        using (canvas.Weathered(wornOut))
        {
            canvas.Disc(285, 1082, 78, Hex("FFF4DC")); // a sign, before which vanilla shows
            canvas.Disc(285, 1082, 69, Teal.Lighter(0.15f), Teal);
            // In the worn look the clip starts at 1104 and leaves only the lower part. The dashed
            // outline further down, from 1014 to 1100, takes the place of what is cut away, so the
            // two have to change together.
            using (canvas.Inside(new SKRect(180, wornOut ? 1104 : 900, 400, 1340))) canvas.Thing("soft-ice-cream", 285, 1084, 150);
            canvas.MarketStall(285, 1340, 205, Teal, isOpen: !wornOut);
        }
        if (wornOut) // sold out for nine years
        {
            using var missing = Svg("M246 1100Q236 1078 256 1070Q248 1050 268 1044Q266 1026 288 1014Q306 1028 302 1044Q322 1050 314 1070Q334 1078 324 1100");
            using var dashes = Strokes.Line(5, Hex("FFF4DC"));
            dashes.PathEffect = SKPathEffect.CreateDash([11, 10], 0);
            canvas.DrawPath(missing, dashes);
        }
        else
            foreach (var (ware, x) in new[] { ("ice-cream", 232), ("shaved-ice", 284), ("ice-cream", 336) })
                canvas.Thing(ware, x, 1234, 52);
    }

    static void LazySpot(SKCanvas canvas, bool wornOut)
    {
        using var faded = canvas.Weathered(wornOut);
        canvas.Parasol(340, 1444, 278, Coral, hasCloth: !wornOut, lean: -8);
        // Covers the foot of the pole, so it has to follow the parasol. The chair comes last and
        // stands in front of both.
        Sandbank(canvas, 340, 1446, 32);
        canvas.DeckChair(434, 1474, 122, Teal, hasCloth: !wornOut);
    }

    static void Sandbank(SKCanvas canvas, float x, float y, float half)
    {
        // The bank is drawn 100 to each side and scaled as a whole, so its height grows with its
        // width: the ship's, with 246, is 2.46 times as thick as the outline.
        using var place = canvas.At(x, y, scale: half / 100);
        using var bank = Svg("M-100 4Q-88-14-44-16T34-18Q88-18 100 2Q94 18 48 20T-40 23Q-90 20-100 4Z");
        canvas.Oval(5, 8, 100, 20, Hex("7A3F5A", 110), blur: 5);
        canvas.Shape(bank, Hex("E4C8AC"), Hex("C4A090"), Hex("987470"));
    }
}

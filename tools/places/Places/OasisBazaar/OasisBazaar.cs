/*
 * Draws a desert market that lies in moonlight until its golden day is brought back piece by
 * piece. The scenery is painted once, in daylight colours, into shared recordings; DrawLand
 * replays land and gate through darkening filters, and the lights set up in the constructor
 * uncover the same recordings in warm colours. Objects are registered there under the same numbers
 * as their lights, and their drawing methods choose between a worn and a restored look by isWorn.
 * Number 8, the dome, brings back sky, land and gate together. Positions are scene coordinates
 * that several methods repeat, so a thing that moves must be moved in its light, its rectangle and
 * its long shadow too.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>
/// One stands in the shade of the town's gate and looks up the stairs of the water, where the traders sit as close as they can to the
/// palace. The sun of this town is its golden dome.
/// </summary>
sealed class OasisBazaar : Place
{
    /// <summary>
    /// Horizon is where the golden sky ends, and Threshold where the gate's pillars meet its floor.
    /// DomeSize scales the dome itself, but not its reflection.
    /// </summary>
    const float Horizon = 700, Threshold = 1640, DomeSize = 1.42f;

    const int LampX = 810, LampFoot = 1416, DomeX = 540, DomeFoot = 962;

    /// <summary>
    /// Shared by Water, which fills it, and DomeInWater, which clips to it, so the reflection
    /// cannot leave the pool.
    /// </summary>
    const string Pool = "M326 1306C330 1262 420 1254 500 1254S666 1264 670 1306S590 1362 498 1362S322 1350 326 1306Z";

    static readonly SKColor Crimson = Hex("DC3F62"), Teal = Hex("1F9CA6"), Saffron = Hex("F7A531"), Clay = Hex("F5B494");

    static readonly SKColorFilter Night = ColorChange.Mute(0.55f, 0.26f, 0.56f, 0.80f);

    static readonly SKColorFilter ShadeOfGate = ColorChange.Mute(0.5f, 0.42f, 0.34f, 0.66f);

    /// <summary>
    /// Dome is the source of light in GoldenHour, not the foot of the building: it lies 516 above
    /// DomeFoot, and rays, glows and long shadows start from it.
    /// </summary>
    static readonly SKPoint Dome = new(DomeX, 446), Moon = new(800, 258);

    /// <summary>
    /// Recorded on first use and replayed from then on, for every instance alike, so nothing that
    /// changes during play may be drawn in here. The order within the land matters: the square
    /// covers the feet of the town, and the water lies on the steps.
    /// </summary>
    static readonly Lazy<SKPicture> GoldenSky = new(() => NightRevealArt.Recorded(Sky)), GoldenLand = new(() => NightRevealArt.Recorded(canvas =>
    {
        Dunes(canvas);
        Town(canvas);
        Stairs(canvas);
        Water(canvas);
        Greenery(canvas);
    })), Gate = new(() => NightRevealArt.Recorded(canvas =>
    {
        using (canvas.At(540, 0))
        {
            // Stretched about the middle line at 540, the edges of the opening move from 96 and
            // 984 to 34 and 1046, so only a narrow strip of each pillar stays within the 1080 of
            // the scene.
            canvas.Scale(1.14f, 1); // one stands close to it
            canvas.Translate(-540, 0);
            canvas.HorseshoeGate(Threshold);
        }
        // Drawn after the stretch is undone, because the floor is laid out for the full width
        // already.
        GateFloor(canvas);
    }));

    public OasisBazaar()
    {
        // Each entry is a number, a centre and a reach. The numbers are those of the objects
        // below, so the light falls around the thing it belongs to. The drawing runs later, and
        // each one keeps its own values from the loop.
        foreach (var (id, x, y, reach) in new[] { (1, 790, 860, 330), (2, 300, 1060, 400), (3, 400, 1190, 260), (4, 664, 1150, 260), (5, 776, 1100, 400), (6, LampX, 1350, 420), (7, 250, 1450, 320) })
            Light(id, canvas =>
            {
                // The light needs a layer of its own, because the gate is cut out of it below.
                // Without the layer that cut would also erase the night scene already on the
                // canvas.
                canvas.SaveLayer();
                canvas.Reveal(x, y, reach, Hex("FFDCB0"), GoldenLand.Value); // whoever trades by night has a light
                // DstOut uses only the opacity of the gate's picture: where the gate is solid the
                // light vanishes, and in the opening it stays.
                using var gate = new SKPaint { BlendMode = SKBlendMode.DstOut };
                canvas.DrawPicture(Gate.Value, gate); // it ends at the gate
                canvas.Restore();
            });
        Light(8, GoldenHour);
        // The rectangle is written out in scene coordinates and does not follow DomeX, DomeFoot or
        // DomeSize; whoever changes those must adjust it by hand.
        Object(8, new(250, 262, 855, 972), InMoonlight((canvas, isWorn) =>
        {
            using var place = canvas.At(DomeX, DomeFoot, scale: DomeSize);
            canvas.StorkDome(0, 0, isWorn);
        }));
        Object(1, new(655, 560, 918, 936), InMoonlight((canvas, isWorn) => canvas.FeatherPalm(834, 922, 330, isWorn)));
        Object(2, new(160, 868, 445, 1140), InMoonlight((canvas, isWorn) =>
        {
            using var place = canvas.At(302, 1130, scale: 0.82f);
            canvas.TraderTent(0, 0, Crimson, isWorn);
        }));
        Object(5, new(622, 880, 912, 1180), InMoonlight(LuluTheCamel));
        Object(4, new(612, 1054, 716, 1204), InMoonlight(CoolJar));
        Object(3, new(322, 1074, 462, 1216), InMoonlight(BottomlessBasket));
        Object(7, new(165, 1306, 345, 1491), InMoonlight((canvas, isWorn) =>
        {
            // SunnyLizard draws its rock with the foot at 1398, so this shift puts it at 1482,
            // just inside the rectangle's lower edge of 1491.
            using var moved = canvas.At(0, 84);
            SunnyLizard(canvas, isWorn);
        }));
        Object(6, new(652, 1230, 920, 1430), InMoonlight(BrassLamp));
        Glints(0, 40, (420, 1290), (560, 1330), (510, 1300), (540, 1130));
        // Both splashes sit where the falls end in Water, near 1052 and 1272, and have to move
        // with them.
        Splash(0, 538, 1044, 70);
        Splash(0, 532, 1264, 96, 0.4f);
    }

    /// <summary>
    /// GoldenHour repeats these two places, at 1510, for the long shadows, so keep them in step.
    /// </summary>
    public override SKPoint[] Feet => [new(416, 1512), new(606, 1512)];

    /// <summary>
    /// The drawings of the eight objects all pass through here, so the tint of the moonlight is set
    /// in one place.
    /// </summary>
    static Action<SKCanvas, bool> InMoonlight(Action<SKCanvas, bool> draw) => WaitingLooks.InTheDark(draw, Hex("BCDCE8"));

    public override void DrawLand(SKCanvas canvas)
    {
        using var night = new SKPaint { ColorFilter = Night };
        // The night has a sky of its own instead of a darkened golden one. It reaches 20 below the
        // horizon, and the land is painted over its lower part.
        canvas.Backcloth(SceneFrame.Top, 720, Colors("0C1A48 123A68 1E6484 5CA49C E4C898 F0A488"));
        // A fixed seed puts the stars in the same places at each drawing. One more call to chance
        // within the loop would shift them.
        var chance = new Random(8);
        for (var i = 0; i < 90; i++) canvas.Disc(chance.Next(1080), chance.Next(60, 560), chance.Between(1, 3), Hex("FFF8E0", (byte)chance.Next(90, 230)));
        canvas.Glow(Moon.X, Moon.Y, 230, Hex("FFF4D0", 130), Hex("C8E0D0", 50), Hex("C8E0D0", 0));
        canvas.Disc(Moon.X, Moon.Y, 60, Hex("FFF8E0"), Hex("F0DCB8"));
        // One filter over the whole recording turns day into night, so the land needs no second
        // set of colours.
        canvas.DrawPicture(GoldenLand.Value, night);
        canvas.Reveal(60, 800, 460, Hex("D89C94"), GoldenLand.Value); // the day leaves on the left,
        canvas.Glow(820, 1230, 420, Hex("B8E0F0", 84), Hex("A0CCE8", 36), Hex("A0CCE8", 0)); // the moon comes on the right
        using var shade = new SKPaint { ColorFilter = ShadeOfGate };
        // The gate comes last, as it stands in front of the land and of both glows above.
        canvas.DrawPicture(Gate.Value, shade);
    }

    /// <summary>
    /// Works from back to front like DrawLand, but in full colour: sky, rays, land, reflection,
    /// shadows, gate. The rays come before the land, which hides their lower ends, and the
    /// reflection after it, since the pool is part of the land.
    /// </summary>
    static void GoldenHour(SKCanvas canvas)
    {
        canvas.Reveal(Dome.X, Dome.Y, 1500, White, GoldenSky.Value);
        canvas.Rays(Dome.X, Dome.Y, 900, 18, Hex("FFE8B0", 90));
        canvas.Glow(Dome.X, Dome.Y, 480, Hex("FFFCE4"), Hex("FFF0B0", 230), Hex("FFC880", 80), Hex("FFB080", 0));
        canvas.Reveal(Dome.X, 900, 2200, White, GoldenLand.Value);
        canvas.Glow(Dome.X, 980, 460, Hex("FFF0A0", 110), Hex("FFDC80", 50), Hex("FFD080", 0));
        DomeInWater(canvas);
        // Each entry is a foot point and half the width of the shadow. The length is half the drop
        // from the light, so it grows towards the viewer: 363 for the camel at 1172, 532 for the
        // feet at 1510. A foot above 446 would give a negative length.
        foreach (var (x, y, half) in ((int, int, int)[])
            [(416, 1510, 42), (606, 1510, 42), (776, 1172, 92), (LampX, 1420, 92), (664, 1200, 34), (400, 1210, 46), (240, 1478, 74), (302, 1128, 115)])
            canvas.LongShadow(Dome, x, y, half, (y - Dome.Y) * 0.5f, Hex("8A2468"));
        canvas.Reveal(540, 700, 2600, White, Gate.Value);
    }

    /// <summary>Agatha sits in judgement, lamps swim on the pool, and her chicks have learnt to fly.</summary>
    public override void DrawFestive(SKCanvas canvas)
    {
        SKPoint top = new(DomeX, 264), left = new(34, 352), right = new(1006, 262);
        foreach (var hook in new[] { left, right })
        {
            canvas.LanternString(hook, top, 26, 50, [Crimson, Hex("8A5CD0"), Teal]); // from the gate to the dome's tip
            canvas.BrassBead(hook.X, hook.Y, 11);
        }
        canvas.Kilim(160, 468, 184, -5, Crimson, Teal);
        // The bigger chick comes last because it overlaps its two neighbours and sits in front.
        foreach (var (x, y, size) in new[] { (112, 444, 62), (208, 440, 62), (160, 440, 74) })
            canvas.Thing("front-facing-baby-chick", x, y, size, shadow: 2);
        foreach (var (x, y) in new[] { (460, 1286), (590, 1292), (408, 1316) })
        {
            canvas.Glow(x, y, 50, Hex("FFE07A", 220));
            canvas.Thing("diya-lamp", x, y, 44);
        }
        // This placement lasts to the end of the method, so anything added below is drawn in the
        // judge's scaled coordinates. The later shift of -32 lifts her onto the cushion.
        using var judge = canvas.At(540, 1770, scale: 0.86f);
        canvas.GroundShadow(0, 2, 100);
        canvas.VelvetCushion(104, Crimson);
        canvas.Translate(0, -32);
        Creatures.Agatha(canvas);
    }

    static void Sky(SKCanvas canvas)
    {
        canvas.Backcloth(0, Horizon, Colors("2A369C 5A44BC A458C0 E86CA8 FF9C88 FFD08C"));
        foreach (var (x, y, half) in new[] { (760, 290, 210), (880, 322, 150), (300, 270, 170) })
            canvas.Oval(x, y, half, 8, Hex("FFDCC8", 170), blur: 6);
    }

    /// <summary>The way home of all caravans is a crest between sun and shade.</summary>
    static void Dunes(SKCanvas canvas)
    {
        using SKPath far = Svg("M-20 650Q300 640 540 520Q760 390 880 372Q1000 380 1100 440V820H-20Z"),
            shade = Svg("M880 372C850 430 800 430 780 500S690 620 720 820H1100V440Q1000 380 880 372Z"),
            near = Svg("M-20 700Q170 620 360 680T760 700T1100 660V860H-20Z");
        canvas.Shape(far, Colors("FFD2A0 F9A08C E87C84"));
        // The shaded side shares the crest point 880, 372 and the right slope with the far dune;
        // reshape both or a gap opens along the ridge.
        canvas.Shape(shade, Hex("CC6E90"), Hex("E8848A"));
        // SrcIn keeps only the outline of each camel and fills it with one colour, which makes
        // distant silhouettes.
        using var caravan = SKColorFilter.CreateBlendMode(Hex("9A4A80"), SKBlendMode.SrcIn);
        foreach (var (x, y) in new[] { (790, 384), (838, 372), (886, 366) }) canvas.Thing("camel", x, y, 42, filter: caravan);
        canvas.Shape(near, Colors("FFD9A0 F59484"));
    }

    static void Town(SKCanvas canvas)
    {
        foreach (var (x, foot, height) in new[] { (110, 880, 330), (1000, 860, 330) }) canvas.FeatherPalm(x, foot, height, isThirsty: false);
        // Later houses stand in front. The two low ones come last, with their feet lowest, and
        // overlap the taller ones behind them.
        foreach (var (x, foot, width, height, cloth) in ((int, int, int, int, SKColor)[])
        [
            (60, 880, 200, 200, Teal), (800, 850, 170, 170, Teal), (990, 882, 230, 280, Saffron), (870, 884, 180, 130, Crimson), (140, 884, 170, 100, Crimson),
        ])
            House(canvas, x, foot, width, height, cloth);
    }

    /// <summary>
    /// x is the middle and foot the ground line. Widths are shares of the house, but windows and
    /// awning have fixed heights: the windows end 48 below the top and the awning starts 50 above
    /// the foot, so a house lower than 98 would have them collide. The lowest here is 100.
    /// </summary>
    static void House(SKCanvas canvas, float x, float foot, float width, float height, SKColor cloth)
    {
        var wall = Around(x, foot - height / 2, width, height);
        canvas.Box(wall, 8, Clay.Lighter(0.45f), Clay, Hex("DC7E7C"));
        canvas.Box(new(x + width * 0.2f, wall.Top, wall.Right, foot), 8, Sunlight.Plum.WithAlpha(70));
        canvas.Box(new(wall.Left - 4, wall.Top - 6, wall.Right + 4, wall.Top + 8), 6, Hex("FFEBD2"), Clay);
        foreach (var side in new[] { -0.3f, 0f, 0.3f }) canvas.Box(Around(x + side * width, wall.Top + 36, 14, 24), 7, Hex("7A3A6A"));
        canvas.Box(new(x - width * 0.36f, foot - 30, x + width * 0.36f, foot), 2, Hex("7A3A6A"));
        var awning = new SKRect(x - width * 0.42f, foot - 50, x + width * 0.42f, foot - 24);
        canvas.Box(awning, 5, cloth.Lighter(0.2f), cloth);
        // Three pale stripes, each a seventh of the width, leave four of cloth between and beside
        // them.
        foreach (var share in new[] { 0.14f, 0.42f, 0.7f })
            canvas.Box(SKRect.Create(awning.Left + awning.Width * share, awning.Top, awning.Width * 0.14f, 26), 0, Hex("FFF0D0"));
    }

    /// <summary>From the palace down to the gate, each step as broad as a market.</summary>
    static void Stairs(SKCanvas canvas)
    {
        using var square = Svg("M-20 858Q540 848 1100 858V2200H-20Z");
        canvas.Shape(square, Colors("FFDCA4 FFC890 F8A47C E07C80 B85484 8A3C7C"));
        // The second number is the control point of the curve, not its lowest point. In the middle
        // the edge lies halfway between the two: (958 + 1062) / 2 = 1010 here, and 1204 for the
        // next step. The falls in Water start at those heights.
        Step(canvas, 958, 1062, 40, 38);
        Step(canvas, 1146, 1262, 62, 58);
        foreach (var (x, y, half) in new[] { (300, 1430, 240), (840, 1400, 260), (420, 1590, 320), (900, 1560, 240) })
        {
            canvas.Oval(x, y, half, half * 0.1f, Hex("FFF0B8", 80), blur: 14);
            canvas.Oval(x + 40, y + half * 0.16f, half, half * 0.08f, Hex("A8406A", 40), blur: 12);
        }
    }

    /// <summary>Its front is tiled, and bends towards whoever comes.</summary>
    static void Step(SKCanvas canvas, float side, float middle, float height, float tile)
    {
        using SKPath front = Svg($"M-20 {side}Q540 {middle} 1100 {side}V{side + height}Q540 {middle + height} -20 {side + height}Z"),
            edge = Svg($"M-20 {side}Q540 {middle} 1100 {side}"), foot = Svg($"M-20 {side + height}Q540 {middle + height} 1100 {side + height}");
        // Painted before the front, which then covers the upper part and leaves only the shadow on
        // the ground.
        using (canvas.At(0, 12)) canvas.ShapeLine(foot, 30, Sunlight.Plum.WithAlpha(120), blur: 9);
        canvas.Shape(front, Teal);
        // The tiles run in straight rows down to the control point of the curve, lower than the
        // front reaches, and the clip cuts them to the bend.
        using (canvas.Inside(front)) canvas.EightStarTiles(new(-20, side - 8, 1100, middle + height), tile, Teal, Hex("FFE3A8"));
        canvas.Shape(front, Sunlight.Plum.WithAlpha(10), Sunlight.Plum.WithAlpha(80));
        canvas.ShapeLine(foot, 5, Sunlight.Plum.WithAlpha(130));
        canvas.ShapeLine(edge, 16, Hex("E8A080"));
        using (canvas.At(0, -3)) canvas.ShapeLine(edge, 10, Hex("FFF2D4"));
    }

    /// <summary>It comes out of the palace, and falls from step to step into the pool.</summary>
    static void Water(SKCanvas canvas)
    {
        using SKPath pool = Svg(Pool), upper = Svg("M504 962H576L584 1014H494Z"), lower = Svg("M492 1046H586L600 1210H470Z");
        // The rims grow from 14 to 30 towards the viewer. The falls follow after the basins, since
        // they have to run over the rims where one level drops to the next.
        Basin(canvas, upper, 14);
        Basin(canvas, lower, 18);
        Basin(canvas, pool, 30);
        // Starts as wide as the upper basin ends, 494 to 584, on the edge of the first step, and
        // lands in the lower basin.
        Fall(canvas, 494, 584, 1010, 490, 588, 1052);
        Fall(canvas, 470, 600, 1202, 464, 606, 1272);
        using var clip = canvas.Inside(pool);
        WaterArt.Glitter(canvas, pool.Bounds, 30);
    }

    /// <summary>
    /// Rim, tiles and shadow are strokes centred on the outline of the water. The water is filled
    /// over them, so only the outer half is seen: a rim of 30 gives a stroke of 54, of which 27
    /// remain.
    /// </summary>
    static void Basin(SKCanvas canvas, SKPath water, float rim)
    {
        using (canvas.At(3, rim * 0.4f)) canvas.ShapeLine(water, rim * 2, Sunlight.Plum.WithAlpha(100), blur: 5);
        using (canvas.At(0, rim * 0.25f)) canvas.ShapeLine(water, rim * 1.8f, Hex("C87878"));
        canvas.ShapeLine(water, rim * 1.8f, Hex("FFEBCB"));
        using var tiles = Strokes.Line(rim * 0.8f, Teal);
        // Flat ends keep the gaps between the tiles. With a rim of 30 the dashes are 21 long and
        // 15 apart, and round ends would add 12 on either side and close them.
        tiles.StrokeCap = SKStrokeCap.Butt;
        tiles.PathEffect = SKPathEffect.CreateDash([rim * 0.7f, rim * 0.5f], 0);
        canvas.DrawPath(water, tiles);
        canvas.Shape(water, Colors("9CE8F0 38BCD4 1286B4"));
        using var clip = canvas.Inside(water);
        // Inside the clip only the inner half of the stroke is left, which reads as the shadow of
        // the rim on the water.
        canvas.ShapeLine(water, rim * 0.7f, Hex("0A4E7C", 110), blur: 5);
    }

    static void Fall(SKCanvas canvas, float left, float right, float top, float footLeft, float footRight, float foot)
    {
        using var fall = Polygon(new(left, top), new(right, top), new(footRight, foot), new(footLeft, foot));
        canvas.Shape(fall, Hex("D8FFF4"), Hex("7ADCE0"), Hex("E8FFFA"));
        // Seven strands at even eighths of the width, top and bottom. The remainders vary them
        // without chance: they end 5, 10, 3, 8, 1, 6 and 11 above the foot, and are 3 to 5 wide.
        for (var i = 1; i < 8; i++)
            canvas.Straight(float.Lerp(left, right, i / 8f), top + 3, float.Lerp(footLeft, footRight, i / 8f), foot - i * 5 % 12, 3 + i % 3, White.WithAlpha(190));
    }

    static void Greenery(SKCanvas canvas)
    {
        // One seeded source serves both shrubs in turn, so the order of the two is part of how
        // they look.
        var chance = new Random(5);
        foreach (var (x, y, width) in new[] { (120, 1010, 150), (960, 1010, 170) })
            canvas.Shrub(x, y, width, Hex("9ADB6A"), Hex("1E8A6E"), "hibiscus", chance);
    }

    /// <summary>The restored dome looks at itself.</summary>
    static void DomeInWater(SKCanvas canvas)
    {
        using var pool = Svg(Pool);
        using var clip = canvas.Inside(pool);
        using var soft = new SKPaint { ImageFilter = SKImageFilter.CreateBlur(3, 1) };
        // The blur belongs to the layer and takes effect at Restore. The ripples are drawn after
        // that, so they stay sharp.
        canvas.SaveLayer(soft);
        using (canvas.At(DomeX - 30, 1140))
        {
            // The negative scale turns the dome upside down and flattens it. A point 300 above its
            // foot appears at 1140 + 138 = 1278; whatever is lower than about 248 falls above the
            // pool's rim at 1254 and is clipped off.
            canvas.Scale(1, -0.46f);
            canvas.StorkDome(0, 0, isWorn: false);
        }
        canvas.Restore();
        var chance = new Random(3);
        for (var y = 1262; y < 1356; y += 8) // gold on the ripples
        {
            float x = 510 + chance.Between(-80, 60), half = chance.Between(8, 30);
            canvas.Oval(x, y, half, 2.4f, Hex("FFE68A", 230));
        }
    }

    static void GateFloor(SKCanvas canvas)
    {
        using (canvas.Inside(new SKRect(0, Threshold, 1080, SceneFrame.Bottom)))
        {
            canvas.Box(new(0, Threshold, 1080, SceneFrame.Bottom), 0, Colors("C8607E 7A3474 3A2468"));
            using var floor = canvas.At(540, Threshold);
            // Tilts the floor by dividing by 1 - 0.001 * y, so tiles grow and spread towards the
            // viewer: y 45 becomes 47, and 315 becomes 460. The divisor reaches zero at y 1000, so
            // the tiled area must end well before that.
            canvas.Concat(new SKMatrix(1, 0, 0, 0, 1, 0, 0, -0.001f, 1));
            // Columns run from -540 to 540, even on both sides, and the first row starts half a
            // tile below the threshold.
            canvas.EightStarTiles(new(-540, 45, 600, 360), 90, Hex("2C4F88"), Hex("B8688C"));
        }
        // Has to follow the tiles, which it blends with, and precede the sacks, which would
        // otherwise be lit as if they lay flat.
        LightThroughGate(canvas);
        canvas.Box(new(-20, Threshold - 12, 1100, Threshold + 18), 8, Hex("FFE0B4"), Hex("D07884"));
        // The rows go from the threshold towards the viewer, so nearer sacks cover those behind.
        foreach (var (x, y, width, spice) in ((int, int, int, string)[])
        [
            (64, 1680, 160, "F5B028"), (1016, 1680, 170, "D8403A"), (186, 1760, 180, "E0603A"), (900, 1764, 180, "2F8ED0"),
            (40, 1850, 200, "8A5CD0"), (1046, 1860, 210, "F5B028"),
        ])
            canvas.SpiceSack(x, y, width, Hex(spice));
        // Starts fully clear above the threshold, so the darkening has no visible upper edge, and
        // lies over the sacks as well.
        canvas.Box(new(0, 1560, 1080, SceneFrame.Bottom), 0, Shadow.Clear(), Shadow.WithAlpha(130));
    }

    /// <summary>The low sun lays the gate's shape on its tiles.</summary>
    static void LightThroughGate(SKCanvas canvas)
    {
        using var light = Svg("M150 1640H900Q1000 1790 1040 1900Q1130 2080 1010 2160Q760 2240 560 2130Q380 2020 330 1880Q250 1740 150 1640Z");
        using var paint = Strokes.Fill(Threshold, 2150, Hex("FFDC80", 230), Hex("FFB070", 160), Hex("FFB890", 0));
        // Overlay takes its result from what is underneath, so the pattern of the tiles stays
        // visible in the light.
        paint.BlendMode = SKBlendMode.Overlay;
        paint.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 9);
        canvas.DrawPath(light, paint);
    }

    /// <summary>Until she comes, a wooden one keeps her place, and her saddle in shape.</summary>
    static void LuluTheCamel(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(776, 1164);
        canvas.Scale(-1.06f, 1.06f); // she looks towards the water
        if (isWorn) WoodenCamel(canvas);
        else canvas.Camel(Hex("DC9250"));
        // The saddle is common to both looks, so it is drawn outside the choice above. What
        // follows the return is only for the living camel; the wooden one has a collar and bell of
        // its own.
        using (canvas.At(-30, -146, scale: 0.95f)) Saddle(canvas);
        if (isWorn) return;
        canvas.Limb("M80-160Q100-150 120-160", 9, Crimson);
        canvas.BrassBead(100, -148, 10);
        canvas.Thing("hibiscus", 72, -240, 42, shadow: 2);
    }

    static void WoodenCamel(SKCanvas canvas)
    {
        SKColor wood = Hex("D89A64"), dark = wood.Mix(Shadow, 0.3f);
        canvas.GroundShadow(0, 0, 112);
        // The far legs are dark and come first, then neck and body, then the near legs in plain
        // wood, so the order gives the depth.
        foreach (var (top, foot) in new[] { (-58, -48), (44, 34) }) canvas.Rod(top, -100, foot, -8, 14, dark);
        canvas.Rod(-112, -128, -92, -116, 9, dark);
        canvas.Rod(74, -118, 104, -214, 26, wood);
        canvas.Rod(-74, -114, 72, -114, 56, wood);
        foreach (var (top, foot) in new[] { (-74, -88), (62, 76) }) canvas.Rod(top, -104, foot, -6, 16, wood);
        canvas.Rod(90, -242, 96, -218, 13, dark);
        using var head = Svg("M88-236Q112-248 132-234L160-222Q172-208 160-194L112-192Q88-196 88-236Z");
        canvas.RoundedShape(head, 10, wood.Lighter(0.4f), wood, dark);
        canvas.Disc(118, -222, 6.5f, Ink);
        canvas.Straight(138, -202, 160, -205, 4, Hex("7A3A2E"));
        canvas.Rod(82, -166, 108, -158, 9, Crimson);
        canvas.Thing("bell", 98, -136, 44, shadow: 3);
    }

    static void Saddle(SKCanvas canvas)
    {
        using var cloth = Svg("M-31-38Q-24-61 2-61Q28-61 35-38Q44-8 68-4L72 32Q2 56-68 32L-64-4Q-40-8-31-38Z");
        // Eleven beads follow the curve of the hem, from 36.4 at the ends to 47 in the middle.
        // They are drawn before the cloth, which hides their upper parts.
        for (var x = -65; x <= 65; x += 13) canvas.BrassBead(x + 2, 47 - x * x / 400f, 6);
        canvas.Body(cloth, Crimson);
        using var clip = canvas.Inside(cloth);
        foreach (var (down, width, color) in new[] { (24, 14, Teal), (9, 4, GoldThread), (-16, 9, Saffron), (-34, 4, Hex("FFF0D0")) })
        {
            using var band = Svg($"M-70 {down}Q0 {down + 18} 70 {down}");
            canvas.ShapeLine(band, width, color);
        }
    }

    /// <summary>Sand runs out of it, until it holds snow in the desert.</summary>
    static void CoolJar(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(664, 1196, scale: 0.58f);
        canvas.GroundShadow(0, 0, 50);
        // Only the jar itself is weathered. Sand and ice are added after this block, in clean
        // colours and free of the clip, so they can reach beyond the jar.
        using (canvas.Weathered(isWorn))
        {
            foreach (var side in new[] { -1, 1 }) canvas.OvalLine(side * 42, -136, 20, 28, 10, isWorn ? Clay : Teal.Mix(Shadow, 0.2f));
            using var jar = Svg("M-34-176H34Q34-150 24-138Q76-108 66-52Q56-6 26 0H-26Q-56-6-66-52Q-76-108-24-138Q-34-150-34-176Z");
            canvas.Body(jar, isWorn ? Clay : Hex("27B4BE"));
            using var clip = canvas.Inside(jar);
            foreach (var y in new[] { -118, -24 }) canvas.Straight(-80, y, 80, y, 8, Hex("FFF0D0"));
            Snowflake(canvas, 0, -71, 36);
            canvas.Oval(60, -60, 34, 90, Sunlight.Plum.WithAlpha(100), blur: 12);
            canvas.Oval(-36, -96, 9, 30, White.WithAlpha(170), blur: 4);
        }
        if (isWorn) SandRunsOut(canvas);
        else Ice(canvas);
    }

    static void SandRunsOut(SKCanvas canvas)
    {
        using SKPath crack = Svg("M10-130L-4-96L14-78L2-50L20-40L26-70L12-92L24-124Z"),
            heap = Svg("M-30 6Q10-30 22-34Q40-24 70 6Q20 14-30 6Z");
        canvas.Shape(crack, Hex("4A2A5C"));
        // The trickle ends at -24, below the top of the heap, which is painted next and hides its
        // end.
        canvas.Straight(16, -44, 20, -24, 7, Hex("FFD08A"));
        canvas.Shape(heap, Hex("FFE2A4"), Hex("F0A070"));
    }

    /// <summary>Cubes up to the brim, and icicles below it.</summary>
    static void Ice(SKCanvas canvas)
    {
        // The top cube is drawn first and the lower two overlap it. The frost afterwards covers
        // their lower edges, so they seem to stand in the jar.
        foreach (var (x, y, size, turn) in ((int, int, int, int)[])[(2, -214, 33, 12), (-24, -190, 36, -14), (23, -188, 35, 22)]) IceCube(canvas, x, y, size, turn);
        using var frost = Svg("M-40-178Q0-186 40-178Q42-168 36-166L31-140L25-165L17-164L11-148L5-164H-3L-10-130L-17-164L-24-165L-30-146L-36-166Q-42-168-40-178Z");
        canvas.Shape(frost, White, Hex("A8E4FF"));
    }

    static void IceCube(SKCanvas canvas, float x, float y, float size, float turn)
    {
        // The cube is drawn for a size of 40, so a size of 33 scales it by 0.825.
        using var place = canvas.At(x, y, turn, size / 40);
        canvas.Box(Around(0, 0, 42, 42), 8, Hex("F0FCFF"), Hex("8ADCFF"), Hex("3E9EE8"));
        canvas.Box(Around(-2, -2, 28, 28), 6, Hex("7ACBF8"), Hex("D8F6FF"));
        canvas.BoxLine(Around(0, 0, 42, 42), 8, 3, White);
        canvas.Straight(-12, 4, 2, -12, 5, White);
    }

    /// <summary>Painted on its belly.</summary>
    static void Snowflake(SKCanvas canvas, float x, float y, float radius)
    {
        for (var turn = 0; turn < 360; turn += 60)
        {
            using var arm = canvas.At(x, y, turn, radius / 30);
            using var twig = Svg("M0 0V-28M-8-25L0-17L8-25M-7-14L0-7L7-14");
            canvas.ShapeLine(twig, 4.5f, White);
        }
    }

    /// <summary>It grants small wishes, once it has slept enough.</summary>
    static void BrassLamp(SKCanvas canvas, bool isWorn)
    {
        canvas.GroundShadow(LampX, LampFoot, 98);
        using var place = canvas.At(LampX, LampFoot - 2, scale: 0.94f);
        canvas.VelvetCushion(98, Hex("8A5CD0"));
        using (canvas.Weathered(isWorn)) Brassware(canvas, isWorn ? Hex("8AD0AC") : Hex("FFC23E"));
        // Lids that sag are closed in sleep and have no mouth with them; arched ones go with a
        // smile. The face lies outside the weathering, so it stays clear on dull brass too.
        using var face = Svg(isWorn
            ? "M-34-98Q-24-88-14-98M10-98Q20-88 30-98"
            : "M-34-92Q-24-104-14-92M10-92Q20-104 30-92M-10-80Q-2-72 6-80");
        canvas.ShapeLine(face, 5, Hex("7A3A2E"));
        if (!isWorn)
        {
            canvas.Spark(-62, -104, 20, White);
            return;
        }
        using var snores = Svg("M-84-164H-68L-84-146H-68M-112-194H-92L-112-172H-92");
        canvas.ShapeLine(snores, 5, White);
    }

    static void Brassware(SKCanvas canvas, SKColor brass)
    {
        using var handle = Svg("M58-116Q92-138 106-110T62-76");
        // Three strokes of 16, 11 and 4 make a round tube: a dark edge of 2.5 on either side, the
        // brass, and a gleam moved up and left. The belly comes later and covers the ends.
        canvas.ShapeLine(handle, 16, brass.Mix(Crimson.Mix(Shadow, 0.5f), 0.7f));
        canvas.ShapeLine(handle, 11, brass);
        using (canvas.At(-1, -3)) canvas.ShapeLine(handle, 4, brass.Lighter(0.6f));
        canvas.Body("M-34-46H34L20-68H-20Z", brass.Mix(Crimson, 0.2f));
        using var belly = Svg("M72-98Q70-128 0-128Q-48-128-66-110Q-88-108-106-146L-130-136Q-118-80-62-70Q-30-54 14-60Q66-66 72-98Z");
        canvas.ShapeLine(belly, 6, brass.Mix(Crimson.Mix(Shadow, 0.5f), 0.75f)); // else its spout is lost before the sand
        canvas.Body(belly, brass);
        using (canvas.At(-118, -141, turn: -23)) canvas.Oval(0, 0, 15, 6, brass.Mix(Crimson.Mix(Shadow, 0.6f), 0.85f));
        canvas.Body("M-36-126Q-32-152 2-154Q34-152 40-126Q0-116-36-126Z", Teal.Lighter(0.1f));
        canvas.Ball(3, -160, 10, brass.Lighter(0.4f), brass.Mix(Crimson, 0.6f));
    }

    /// <summary>Boots come back in pairs.</summary>
    static void BottomlessBasket(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(404, 1208, scale: 0.66f);
        // Undoes the offset of the drawings below, which are laid out around a foot at 838, 1500.
        // That point lands on 404, 1208, and the boot at 750, 1508 on about 346, 1213.
        canvas.Translate(-838, -1500);
        using (canvas.At(838, 1500, scale: 0.94f))
        {
            canvas.GroundShadow(0, 0, 78);
            // The finds go in before the weave, so the basket hides their lower halves; the scarf
            // comes after it, as it hangs over the rim.
            if (!isWorn) LostAndFound(canvas);
            using (canvas.Weathered(isWorn))
            {
                if (isWorn) TornWeave(canvas);
                else Weave(canvas, isEmpty: false);
            }
            if (!isWorn) Scarf(canvas);
        }
        // The second boot is there only when the basket is restored, and lies behind the one that
        // is drawn in either case.
        if (!isWorn) Boot(canvas, 768, 1494);
        Boot(canvas, 750, 1508);
    }

    static void Boot(SKCanvas canvas, float x, float foot)
    {
        using var place = canvas.At(x, foot);
        canvas.GroundShadow(-6, 0, 28);
        canvas.Body("M-13-52Q2-57 16-52Q18-28 18-4H-38Q-42-26-12-28Z", Hex("D07C40"));
        canvas.Body("M-42-8Q-10-4 20-8V2H-40Z", Hex("7A3C48"));
        canvas.Box(new(-17, -60, 20, -47), 6, Hex("FFF0C8"), Hex("E8B078"));
        foreach (var y in new[] { -40, -31 }) canvas.Straight(-13, y - 1, 0, y + 2, 3.5f, Crimson);
    }

    static void LostAndFound(SKCanvas canvas)
    {
        using (canvas.At(-46, -92, turn: -16))
        {
            using var crook = Svg("M0-60V-84Q0-100-13-100T-26-86");
            canvas.Rod(crook, 8, Hex("D08A50"));
            canvas.Body("M-16 10Q-18-30-5-66H5Q18-30 16 10Z", Hex("8A5CD0"));
            foreach (var fold in new[] { -6, 5 }) canvas.Straight(fold, 8, fold * 0.3f, -56, 2.5f, Sunlight.Plum.WithAlpha(110));
        }
        using var bear = canvas.At(22, -112, turn: 8);
        var fur = Hex("E09A5C");
        canvas.Body("M-26 30Q-34-10 0-14T26 30Z", fur);
        foreach (var side in new[] { -1, 1 })
        {
            canvas.Ball(side * 24, -60, 13, fur);
            canvas.Disc(side * 23, -58, 7, Hex("FFC8A0"));
        }
        canvas.Ball(0, -36, 33, fur);
        canvas.Oval(0, -26, 15, 12, Hex("FFE6C4"));
        foreach (var side in new[] { -1, 1 })
        {
            canvas.Oval(side * 14, -41, 4.5f, 6, Ink);
            // Both glints are moved to the left instead of being mirrored, so the light comes from
            // one side.
            canvas.Disc(side * 14 - 1.5f, -43.5f, 1.9f, White);
        }
        canvas.Oval(0, -31, 5, 3.6f, Ink);
        using var smile = Svg("M-6-23Q0-17 6-23");
        canvas.ShapeLine(smile, 2.6f, Ink);
    }

    /// <summary>It hangs out over the rim.</summary>
    static void Scarf(SKCanvas canvas)
    {
        using var cloth = Svg("M34-104Q54-112 70-98Q66-60 70-30L38-26Q40-64 34-104Z");
        canvas.Body(cloth, Crimson);
        using (canvas.Inside(cloth))
            foreach (var y in new[] { -84, -62, -40 }) canvas.Straight(30, y + 3, 76, y - 3, 8, Hex("FFE3B0"));
        // The fringe hangs below the cloth, so it is drawn once the clip has ended.
        for (var x = 41; x < 70; x += 7) canvas.Straight(x, -28, x, -17, 3, Crimson.Lighter(0.2f));
    }

    /// <summary>Whatever one put in fell out again.</summary>
    static void TornWeave(SKCanvas canvas)
    {
        using var hole = Svg("M-92-110L-50-104L-40-78L-18-66L-26-48L2-40L-10-22L6-6L-30 12H-20L-58-8L-66-40L-92-60Z");
        // The dark inside is painted first and shows through the hole that is cut out of the
        // weave.
        canvas.Body("M-72-84Q0-60 78-96Q76-30 56-6Q0 8-54-6Q-70-30-72-84Z", Hex("5A3358"));
        // The clip ends with this block, because the broken strands drawn next stick out into the
        // hole.
        using (new SKAutoCanvasRestore(canvas))
        {
            canvas.ClipPath(hole, SKClipOperation.Difference, antialias: true);
            Weave(canvas, isEmpty: true);
        }
        foreach (var (x, y, tipX, tipY) in ((int, int, int, int)[])
            [(-40, -80, -66, -92), (-20, -64, -50, -66), (-24, -46, -60, -40), (0, -38, -30, -28), (-10, -22, -44, -14), (-48, -100, -74, -114)])
            canvas.Rod(x, y, tipX, tipY, 6, Hex("F4C070"));
    }

    static void Weave(SKCanvas canvas, bool isEmpty)
    {
        // The dark mouth is drawn only for an empty basket; in a full one it would cover the
        // finds, which are already on the canvas.
        if (isEmpty) canvas.Oval(0, -98, 78, 18, Hex("4A2A5C"));
        using var basket = Svg("M-80-98Q0-74 80-98Q78-30 58-4Q0 12-58-4Q-78-30-80-98Z");
        canvas.Shape(basket, Hex("B8643E"), Hex("8A3E44"));
        using (canvas.Inside(basket))
        {
            // Rows lean 32 degrees one way and then the other, which makes the herringbone.
            // Subtracting x * x / 400 lifts the ends, by 16 at x 80, so the rows sag like the rim.
            for (var row = 0; row < 8; row++)
                for (var x = -96; x < 96; x += 15)
                    using (canvas.At(x, -82 + row * 13 - x * x / 400f, row % 2 == 0 ? 32 : -32))
                        canvas.Box(Around(0, 0, 23, 10), 5, Hex("FFE09A"), Hex("E8A24E"));
            canvas.Oval(74, -40, 40, 70, Sunlight.Plum.WithAlpha(110), blur: 14);
        }
        using var rim = Svg("M-80-98Q0-72 80-98");
        canvas.ShapeLine(rim, 15, Hex("B0683A"));
        using (canvas.At(-1, -3)) canvas.ShapeLine(rim, 9, Hex("FFDC9A"));
    }

    static void SunnyLizard(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(0, 0);
        // Shrinks about the point 168, 1398, so the ground line stays at 1398 while the shadow's
        // middle moves from 255 to about 239, where GoldenHour starts the long shadow.
        canvas.Scale(0.82f, 0.82f, 168, 1398);
        canvas.GroundShadow(255, 1398, 86);
        // Only the rock is weathered. The worn look then shows nothing but eyes, and the lizard
        // itself appears on top once restored.
        using (canvas.Weathered(isWorn)) Sandstone(canvas);
        if (isWorn)
        {
            canvas.EyesInTheDark(262, 1358, 74);
            return;
        }
        using var top = canvas.At(264, 1270);
        canvas.BaskingLizard(Hex("3CCB9C"));
    }

    static void Sandstone(SKCanvas canvas)
    {
        using var rock = Svg(
            "M170 1392Q158 1350 176 1318Q172 1270 214 1262Q250 1236 296 1256Q336 1266 332 1312Q352 1340 342 1392Q254 1410 170 1392Z");
        canvas.Body(rock, Hex("F8B88A"));
        using var clip = canvas.Inside(rock);
        foreach (var y in new[] { 1296, 1334, 1368 })
        {
            using var layer = Svg($"M150 {y}Q210 {y + 16} 260 {y}T360 {y - 6}");
            canvas.ShapeLine(layer, 9, Hex("D8706E", 90), blur: 1.5f);
            using (canvas.At(0, -8)) canvas.ShapeLine(layer, 5, Hex("FFDCB0", 90), blur: 2);
        }
        canvas.Oval(226, 1270, 60, 18, Hex("FFF6C8", 190), blur: 9);
    }
}

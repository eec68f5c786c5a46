/*
 * Draws one scene in two lights from a single set of pictures. MorningSky and MorningLand are
 * recorded once; DrawLand plays them back through a dark filter with Storm in between, and
 * HarbourLight later lays the same pictures on top in their own colours. The constructor registers
 * eight things by id with a box and a drawing method, and ties lights, splashes and a glimmer to
 * the same ids. Positions are repeated as numbers from method to method, so a thing that moves
 * must take its box, terrace and shadow along.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>
/// A harbour on an umbrella that floats in the sky. Clouds are its ships: they lie at its ribs like boats, and wait for the castle's
/// lamp to turn a stormy dusk into morning.
/// </summary>
sealed class CloudHarbour : Place
{
    /// <summary>
    /// In panel coordinates, not the castle's own: HarbourCastle draws from y 866 at scale 1.25, so
    /// this is 380 castle units above its foot. It must follow when the castle is moved or resized.
    /// </summary>
    static readonly SKPoint Lamp = new(436, 391);

    /// <summary>
    /// Lazy puts the recording off until Value is first read. That matters because static fields
    /// are set in the order they are written: recorded right here, the pictures would use Grass,
    /// Coral and Paving before these have their colours.
    /// </summary>
    static readonly Lazy<SKPicture> MorningSky = new(() => NightRevealArt.Recorded(Sky)), MorningLand = new(() => NightRevealArt.Recorded(canvas =>
    {
        // Back to front: the umbrella covers the far banks, the terraces lie on it, and the near
        // clouds cover its rim.
        CloudSea(canvas);
        canvas.UmbrellaLand([(Hex("48CCC4"), Hex("2A7CC0")), (Hex("FFECC8"), Hex("E898B8"))], Coral);
        Harbour(canvas);
        NearClouds(canvas);
    }));

    static readonly SKColor Grass = Hex("7FD6A0"), Rock = Hex("D79AB4"), Haze = Hex("FFD9CC"), Coral = Hex("FF6F6A"), Paving = Hex("FFEBD6"), Blade = Hex("4C5CB8");

    public CloudHarbour()
    {
        // Boxes are in panel coordinates and must enclose what the method draws after its own
        // shifts. The dove's post, for example, stands at (600, 1122), inside 530 to 670 by 930 to
        // 1130.
        Put(2, new(722, 280, 920, 610), MarkerBalloon);
        Put(8, new(520, 590, 920, 900), NimbosRainbow);
        Put(1, new(200, 280, 676, 880), HarbourCastle);
        Light(1, HarbourLight);
        Light(6, LandingLights);
        Light(4, Puddles); // rain at last
        Put(7, new(162, 850, 384, 1125), EdgarTheEagle);
        Put(5, new(530, 930, 670, 1130), PostDove);
        Put(6, new(700, 900, 916, 1150), HarbourHelicopter);
        // The foot is at y 1400 and the fountain is 1.15 × 240 = 276 high, so it reaches up to
        // about 1124, just under the top of its box.
        Put(4, new(164, 1110, 416, 1416), (canvas, isWorn) => canvas.RainFountain(290, 1400, 240, isWorn));
        Put(3, new(735, 1150, 915, 1480), WindKite);
        Glimmer(1, Lamp.X, Lamp.Y - 4, 50, Hex("FFFFF0"));
        // The splashes lie 62 to either side of the fountain's middle at x 290, and Index makes
        // their last argument 0 and 0.4. They have to follow the fountain if it moves.
        foreach (var (i, x) in new[] { 228, 352 }.Index()) Splash(4, x, 1351, 34, i * 0.4f);
        Agatha(4, 456, 1020, 0.58f); // the harbour master
    }

    /// <summary>
    /// HarbourLight casts shadows from these same two points and lets its golden way run out just
    /// above them.
    /// </summary>
    public override SKPoint[] Feet => [new(490, 1508), new(684, 1508)];

    /// <summary>
    /// The eight things are registered through this method, so that they share the look InTheDark
    /// gives them. Calling Object directly would leave a thing without it.
    /// </summary>
    void Put(int id, SKRect box, Action<SKCanvas, bool> draw) => Object(id, box, WaitingLooks.InTheDark(draw));

    public override void DrawLand(SKCanvas canvas)
    {
        // Lighting multiplies each channel by the first colour and adds the second. White turns
        // into (116, 174, 224) and black into (4, 18, 44), so the morning becomes a cold blue dusk
        // without being drawn a second time.
        using var storm = new SKPaint { ColorFilter = SKColorFilter.CreateLighting(Hex("709CB4"), Hex("04122C")) };
        canvas.DrawPicture(MorningSky.Value, storm);
        Storm(canvas);
        // The land goes over the storm, so that rain and lightning stay behind the umbrella. This
        // works because the land's picture is clear wherever nothing was drawn in it.
        canvas.DrawPicture(MorningLand.Value, storm);
    }

    static void Storm(SKCanvas canvas)
    {
        // The stops are translucent, so the darkened morning sky still shows through.
        canvas.Backcloth(SceneFrame.Top, 900, [Hex("061C3C", 220), Hex("0E3C64", 190), Hex("2A6CA4", 150), Hex("9C78C8", 170), Hex("FF94A8", 200)]);
        foreach (var (x, foot, width) in ((int, int, int)[])[(620, 90, -560), (120, 230, 500), (930, 290, 540)])
            canvas.Billow(x, foot, width, Hex("7CA4C4"), Hex("1E4470"));
        // Widest and softest first: a glow, a blurred halo, then the thin bright line on top of
        // both.
        using (var flash = Svg("M838 300L816 346L834 354L808 396L820 402L802 440M834 354L860 368L868 392"))
        {
            canvas.Glow(824, 360, 170, Hex("FFE8D0", 110), Hex("A0E0FF", 60), Hex("80D0FF", 0));
            canvas.ShapeLine(flash, 12, Hex("D8F4FF", 130), blur: 6);
            canvas.ShapeLine(flash, 4, Hex("FFF4E0", 220), blur: 1);
        }
        // The fixed seed gives the same 90 streaks at every drawing. Each streak takes x, y and
        // length in that order, so one more call to chance would shift all the later ones.
        var chance = new Random(13);
        for (var i = 0; i < 90; i++)
        {
            float x = chance.Next(1120), y = chance.Next(240, 720), length = chance.Between(20, 44);
            // The wind slants the rain to the left by 0.3 of its length: a streak of 40 ends 40
            // lower and 12 further left.
            canvas.Straight(x, y, x - length * 0.3f, y + length, 3, Hex("C4D0FF", 90));
        }
    }

    /// <summary>The clouds wake up at their moorings, and set sail with all the others.</summary>
    public override void DrawFestive(SKCanvas canvas)
    {
        // The last four ships have to hide the sleeping clouds of NearClouds, so they share their
        // positions and are a little wider. A ship's cloud is 126 × size: 1.75 gives 220.5 over a
        // sleeper of 216, and 0.94 gives 118.4 over one of 118. The first three have no mooring.
        foreach (var (x, y, size, color) in ((int, int, float, string)[])
        [
            (96, 700, 0.5f, "FF7A8A"), (1010, 690, 0.46f, "FFD25A"), (196, 250, 0.9f, "7E92F2"), (56, 950, 1, "7E92F2"), (1024, 930, 0.94f, "FF7A8A"),
            (150, 1806, 1.75f, "FFD25A"), (906, 1812, 1.6f, "5CD6CC"),
        ])
            CloudShip(canvas, x, y, size, Hex(color));
    }

    static void CloudShip(SKCanvas canvas, float x, float y, float size, SKColor color)
    {
        // From here on the origin is the foot of the cloud, and size scales mast, sails and cloud
        // together.
        using var place = canvas.At(x, y, scale: size);
        canvas.Rod(0, -30, 0, -166, 6, Hex("C88A60"));
        using SKPath sail = Svg("M-5-158Q-64-118-68-60Q-34-50-5-58Z"), jib = Svg("M6-152Q52-106 58-62Q28-52 6-58Z");
        canvas.Shape(sail, color.Lighter(0.5f), color);
        canvas.Shape(jib, color.Lighter(0.8f), color.Lighter(0.35f));
        canvas.Body("M0-168q16-8 38 0q-18 6-38 14Z", Coral);
        // The cloud comes last, to cover the foot of the mast.
        canvas.Nimbo(0, 0, 126, isHappy: true);
    }

    static void Sky(SKCanvas canvas)
    {
        // The last colour stands twice, so the sky ends in an even tone. It is the colour from
        // which CloudSea's mist starts at y 700, which hides the seam between the two pictures.
        canvas.Backcloth(-100, 900, Colors("1488BC 33B0CC 8EDBD8 F2EED8 FFD6B8 FFC2B4 FFC2B4"));
        canvas.Glow(40, 600, 760, Hex("FFF6E4", 250), Hex("FFE6CC", 120), Hex("FFDCCC", 0));
        foreach (var (x, foot, width) in ((int, int, int)[])[(930, 250, 420), (130, 200, 300), (620, 330, 190), (560, -60, 460)])
            canvas.Billow(x, foot, width, Hex("FFF8EC"), Hex("F0B8C4"));
        FarIsland(canvas, 990, 470, 190, "house-with-garden");
        FarIsland(canvas, 700, 610, 110, "hut");
        FarIsland(canvas, 50, 600, 150, "deciduous-tree");
    }

    static void FarIsland(SKCanvas canvas, float x, float y, float width, string picture)
    {
        // Island and picture get the same haze, so that they seem equally far away. The picture's
        // size is a share of the island's: a width of 190 gives 87.4.
        canvas.SkyIsland(x, y, width, 0.9f, Grass, Rock, Haze.WithAlpha(130));
        canvas.Stand(picture, x, y + 2, width * 0.46f, haze: Haze.WithAlpha(130));
    }

    /// <summary>Bank after bank, from rose in the distance to lilac in the umbrella's shade.</summary>
    static void CloudSea(SKCanvas canvas)
    {
        // The mist begins fully clear at y 700, because this picture is laid over the sky and, in
        // DrawLand, over the storm. An opaque first stop would draw a hard line across both.
        using (var mist = Strokes.Fill(700, SceneFrame.Bottom, [Hex("FFC2B4", 0), .. Colors("FFD6C8 E9B4D2 A58AD8 6C9CE0 4FB4D8")]))
            canvas.DrawRect(0, 700, 1080, SceneFrame.Bottom - 700, mist);
        // The rows run from the farthest to the nearest, since each one is painted over those
        // before it.
        canvas.CloudBank(850, 300, "FFF6E6", "F7B6B0", 40, 230, 470, 660, 840, 1040);
        canvas.CloudBank(950, 360, "FFF8EE", "E8A6C2", -20, 180, 900, 1090);
        canvas.CloudBank(1130, 380, "FFFAF4", "CC98D2", 10, 1060);
        canvas.CloudBank(1330, 400, "FBF0FA", "B488D2", -20, 1100);
        canvas.CloudBank(1700, 460, "FFF2F6", "B68CD6", 20, 300, 760, 1060);
    }

    /// <summary>What has been built on the cloth: a terrace for the castle, steps up to its gate, a place to land.</summary>
    static void Harbour(SKCanvas canvas)
    {
        canvas.Glow(436, 900, 460, Hex("FFFBE0", 150), Hex("FFFBE0", 70), Hex("FFFBE0", 0));
        // Each terrace lies under something: the castle at (436, 866), the helicopter's ring at
        // (812, 1128) and the fountain at (290, 1400).
        Terrace(canvas, 438, 866, 262, 44);
        Terrace(canvas, 812, 1128, 118, 44);
        Terrace(canvas, 290, 1394, 144, 42);
        // The nearer stone is the larger one: half widths of 74 and then 86.
        foreach (var (i, spot) in new[] { (450, 926), (458, 962) }.Index()) SteppingStone(canvas, spot.Item1, spot.Item2, 74 + i * 12);
    }

    static void Terrace(SKCanvas canvas, float x, float y, float half, float depth)
    {
        // Half and depth are the two radii of the oval. Shadow, side, rim and paving are stacked
        // in that order, and the side shows because it lies 10 lower than the rim.
        canvas.Oval(x + 8, y + 18, half * 1.03f, depth, Hex("1E5A80", 120), blur: 7);
        canvas.Oval(x, y + 10, half, depth, Hex("C88FA8"));
        canvas.Oval(x, y, half, depth, Hex("FBD8C4"));
        canvas.Oval(x, y - 1, half * 0.88f, depth * 0.84f, Paving);
        for (var turn = 0; turn < 360; turn += 15)
        {
            // A radius of 1 gives a bare direction, which is then stretched by half and depth so
            // that the joints fit the oval. The 24 joints run from 0.88 of half and 0.84 of depth,
            // where the paving ends, out to the rim.
            var ray = OnCircle(0, 0, 1, turn);
            canvas.Straight(x + ray.X * half * 0.88f, y - 1 + ray.Y * depth * 0.84f, x + ray.X * half, y + ray.Y * depth, 3, Hex("D8A0B0"));
        }
    }

    static void SteppingStone(SKCanvas canvas, float x, float y, float half)
    {
        // Half alone sets the size, and the rest are shares of it: at 74 the top is 22.9 high and
        // the side shows 7.4 below it.
        canvas.Oval(x + 4, y + half * 0.2f, half, half * 0.34f, Hex("1E5A80", 110), blur: 4);
        canvas.Oval(x, y + half * 0.1f, half, half * 0.32f, Hex("D49AB4"));
        canvas.Oval(x, y, half, half * 0.31f, Paving);
        canvas.Oval(x - half * 0.1f, y - 2, half * 0.78f, half * 0.2f, Hex("FFF8EC"));
    }

    /// <summary>A cloud that has come home lies on its rope.</summary>
    static void Mooring(SKCanvas canvas, SKPoint tip, float cloudX, float cloudY, float cloudWidth)
    {
        // The control point hangs 40 below the middle of the two ends. A quadratic curve goes
        // about half way towards it, so the rope sags by some 20.
        using var rope = Svg($"M{tip.X} {tip.Y}Q{(tip.X + cloudX) / 2} {(tip.Y + cloudY) / 2 + 40} {cloudX} {cloudY - 10}");
        canvas.ShapeLine(rope, 6, Hex("9A6A5A"));
        canvas.ShapeLine(rope, 3, Hex("FFE0B0"));
        canvas.SleepingCloud(cloudX, cloudY, cloudWidth);
        // Drawn after the rope, so that the ball covers its end on the rib.
        canvas.Ball(tip.X, tip.Y, 13, Hex("FFF0B0"), Hex("D8805A"));
    }

    /// <summary>Before all the rest, and in the morning's shade.</summary>
    static void NearClouds(SKCanvas canvas)
    {
        // Listed roughly from the highest foot to the lowest, so that the nearer rows cover the
        // bottoms of those behind.
        foreach (var (x, foot, width) in ((int, int, int)[])
            [(540, 1960, 420), (20, 1960, 420), (1070, 1960, 420), (300, 2040, 500), (800, 2050, 520), (40, 2150, 520), (560, 2170, 560), (1060, 2160, 480), (300, 2290, 600), (840, 2300, 600)])
            canvas.Billow(x, foot, width, Hex("FFF2F6"), Hex("B68CD6"));
        canvas.Billow(1090, 1190, 300, Hex("FFF8F2"), Hex("D8A0D0"));
        // The moorings follow the billows, or the two lower clouds would vanish behind them. The
        // last three numbers are the cloud's x, y and width, on which DrawFestive relies.
        Mooring(canvas, UmbrellaLandArt.SpotOn(1.02f, 135), 150, 1806, 216);
        Mooring(canvas, UmbrellaLandArt.SpotOn(1.02f, 45), 906, 1812, 198);
        Mooring(canvas, UmbrellaLandArt.SpotOn(0.6f, 178), 56, 950, 124);
        Mooring(canvas, UmbrellaLandArt.SpotOn(0.72f, -5), 1024, 930, 118);
    }

    /// <summary>The rain leaves mirrors for the sky on the cloth.</summary>
    static void Puddles(SKCanvas canvas)
    {
        foreach (var (x, y, half) in ((int, int, int)[])[(188, 1455, 36), (274, 1476, 62)])
        {
            // The paler oval lies 1.5 lower and is a little flatter. At a half width of 62 it
            // leaves about 2.7 of the dark one along the far edge and none along the near one,
            // which makes the water look sunk.
            canvas.Oval(x, y, half, half * 0.2f, Hex("4CB4DC"));
            canvas.Oval(x, y + 1.5f, half * 0.97f, half * 0.18f, Hex("8CE4FF"));
            canvas.Oval(x - half * 0.15f, y, half * 0.6f, half * 0.08f, White.WithAlpha(210), blur: 1);
        }
    }

    static void LandingLights(SKCanvas canvas)
    {
        canvas.Oval(812, 1130, 110, 40, Hex("FFE27A", 150), blur: 12);
        // Nine lamps, 40 degrees apart, on an oval of 110 by 40 around the terrace's middle. That
        // keeps them just inside its rim of 118 by 44.
        for (var turn = 0; turn < 360; turn += 40)
        {
            var ray = OnCircle(0, 0, 1, turn);
            canvas.Glow(812 + ray.X * 110, 1128 + ray.Y * 40, 20, Hex("FFC23A", 230));
            canvas.Oval(812 + ray.X * 110, 1127 + ray.Y * 40, 6, 4, Hex("FFFBD8"));
        }
    }

    /// <summary>The castle's lamp drives the storm away, and its beam stays in the sky.</summary>
    static void HarbourLight(SKCanvas canvas)
    {
        // Order matters here: the bright sky first, then rays and glow upon it, then the bright
        // land, which covers whatever of them fell below the horizon. Shadows, beam and gold
        // follow, as the land would paint them over.
        canvas.Reveal(Lamp.X, Lamp.Y, 1900, White, MorningSky.Value);
        canvas.Rays(Lamp.X, Lamp.Y, 1200, 16, Hex("FFF2B8", 120));
        canvas.Glow(Lamp.X, Lamp.Y, 520, Hex("FFD868"), Hex("FFCC6C", 210), Hex("FFB880", 100), Hex("FFB090", 0));
        canvas.Reveal(Lamp.X + 60, Lamp.Y + 600, 2200, White, MorningLand.Value);
        // The spots are feet drawn elsewhere, among them both points of Feet, the fountain, the
        // lookout, the dove's post and the landing place. They are copied by hand, so they must be
        // kept in step. The shadows are measured from below the lamp, at y 700.
        foreach (var (x, y, half) in ((int, int, int)[])[(490, 1508, 44), (684, 1508, 44), (772, 1432, 14), (290, 1404, 90), (236, 1118, 20), (600, 1126, 26), (812, 1136, 70)])
            canvas.LongShadow(new(436, 700), x, y, half, 110, Hex("6A4AA0"));
        // The beam is 24 high at the lamp and 250 high at x -40, beyond the left edge, so its
        // blurred end stays out of sight.
        using var beam = Polygon(new(Lamp.X, Lamp.Y - 12), new(-40, 120), new(-40, 370), new(Lamp.X, Lamp.Y + 12));
        using var paint = new SKPaint { IsAntialias = true, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 6) };
        // Both points have y 0, so the light fades along x alone, from 240 at the lamp to 40 at
        // the left edge. Clamp holds the end colours beyond them.
        paint.Shader = SKShader.CreateLinearGradient(new(Lamp.X, 0), new(0, 0), [Hex("FFFBE0", 240), Hex("FFF4C0", 40)], SKShaderTileMode.Clamp);
        canvas.DrawPath(beam, paint);
        canvas.Oval(450, 874, 130, 16, Hex("FFD25A", 190), blur: 9);
using var way = Svg("M390 868H482L672 1500H476Z"); // out of the gate, and down the panel
        // The gold is fully clear at y 1500, where the way ends, so no lower edge shows. The way
        // widens from 92 at the gate to 196 there.
        using var gold = Strokes.Fill(868, 1500, Hex("FFE680", 235), Hex("FFE070", 170), Hex("FFE070", 90), Hex("FFE070", 0));
        gold.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 12);
        canvas.DrawPath(way, gold);
    }

    static void HarbourCastle(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(436, 866, scale: 1.25f);
        // This calls the canvas extension of the same name, not the method itself, whose first
        // argument is the canvas.
        canvas.HarbourCastle(0, 0, isWorn);
    }

    /// <summary>Nobody has painted it while Nimbo is sad.</summary>
    static void NimbosRainbow(SKCanvas canvas, bool isWorn)
    {
        const float band = 9.5f;
        // Shifts add up when nested: the middle of the rainbow comes to lie at (694, 808).
        using var place = canvas.At(-6, 124);
        using (canvas.At(700, 684))
        {
            // The arcs are drawn opaque into a layer, and the veil fades the layer as a whole.
            // Fading them one by one would show a darker seam wherever neighbours overlap.
            using var veil = new SKPaint { Color = White.WithAlpha(isWorn ? (byte)210 : (byte)235) };
            canvas.SaveLayer(veil);
            // Seven arcs from radius 184 in to 127, each 1 wider than its step so that no gaps
            // open. When worn, i % 2 * 0.7 is 0 or 0.7, and the bands alternate between two greys.
            foreach (var (i, color) in Colors("FF6478 FF9A52 FFDB5A 7CDD84 4CC4EE 6E92F2 BC84EE").Index())
                canvas.Arc(184 - i * band, 180, 180, band + 1, isWorn ? Hex("CFC6DC").Mix(Hex("7C7298"), i % 2 * 0.7f) : color);
            canvas.Restore();
        }
        // The two clouds hide the ends of the rainbow. Its middle radius is 155.5, so it comes
        // down near x 544.5 and 855.5.
        canvas.Billow(545, 716, 124, Hex("FFFBF0"), Hex("F0B4C8"));
        canvas.Nimbo(852, 708, 126, isHappy: !isWorn);
    }

    /// <summary>It marks where the deep clouds begin.</summary>
    static void MarkerBalloon(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(822, 528, scale: 1.04f);
        using (canvas.Fading(isWorn))
        {
            if (isWorn) LimpBalloon(canvas);
            else
            {
                // These ropes go before the balloon and run up behind it; the inner pair follows
                // it and passes in front.
                foreach (var x in (int[])[-1, 1]) canvas.Straight(x * 62, -118, x * 36, -30, 4, Hex("A8605A"));
                Balloon(canvas, -158, 76);
                foreach (var x in (int[])[-1, 1]) canvas.Straight(x * 20, -88, x * 14, -28, 4, Hex("A8605A"));
            }
            // The tilt lasts until the end of this block, so the cloud below is drawn upright and
            // unfaded.
            using var basket = canvas.At(isWorn ? 28 : 0, isWorn ? -2 : 0, isWorn ? 14 : 0);
            canvas.Body("M-40-30H40L30 14Q0 26-30 14Z", Hex("FFF4E4"));
            canvas.Body("M-38-18H38L35-2Q0 8-35-2Z", Coral);
            canvas.Oval(0, -30, 40, 10, Coral.Lighter(0.25f));
            if (isWorn) canvas.Oval(0, -29, 34, 7, Hex("5A2A50"));
        }
        canvas.Billow(0, 56, 140, Hex("FFFBF6"), Hex("C79AD8"));
    }

    static void Balloon(SKCanvas canvas, float y, float radius)
    {
        canvas.Body($"M-11 {y + radius + 13}L0 {y + radius - 6}L11 {y + radius + 13}Z", Coral);
        // Ovals of equal height but shrinking width, each covering the middle of the last. At
        // radius 76 the half widths are 76, 60.8, 38 and 13.7, and the strips left between them
        // look like curved panels.
        foreach (var (i, share) in ((float[])[1, 0.8f, 0.5f, 0.18f]).Index())
            canvas.Oval(0, y, radius * share, radius, i % 2 == 0 ? Coral : Hex("FFF4E4"));
        // Two half circles, since a single arc that ends where it starts draws nothing. The clip
        // is needed because the shading reaches 1.9 radii from its centre.
        using var ball = Svg($"M{-radius} {y}a{radius} {radius} 0 1 1 {radius * 2} 0a{radius} {radius} 0 1 1 {-radius * 2} 0Z");
        using var clip = canvas.Inside(ball);
        canvas.Glow(
            -radius * 0.4f, y - radius * 0.5f, radius * 1.9f,
            White.WithAlpha(150), White.Clear(), Sunlight.Plum.WithAlpha(60), Sunlight.Plum.WithAlpha(170));
    }

    /// <summary>It has run out of breath, and lies on its cloud.</summary>
    static void LimpBalloon(SKCanvas canvas)
    {
        using var place = canvas.At(22, -34, turn: -66);
        canvas.Scale(0.54f, 0.56f);
        canvas.BalloonCloth([Coral, Hex("FFF4E4")], isLit: false);
    }

    /// <summary>The harbour's lookout. Until he comes, his telescope looks at the sky alone.</summary>
    static void EdgarTheEagle(SKCanvas canvas, bool isWorn)
    {
        using var harbour = canvas.At(-14, 56);
        canvas.GroundShadow(250, 1034, 36);
        // A rung is 5 longer at both ends for every 16 further down, to keep up with the spreading
        // legs.
        for (var rung = 0; rung < 3; rung++) canvas.Rod(222 - rung * 5, 988 + rung * 16, 278 + rung * 5, 988 + rung * 16, 7, Hex("FFC890"));
        foreach (var side in (int[])[-1, 1]) canvas.Rod(250 + side * 26, 970, 250 + side * 44, 1034, 11, Hex("C88A60"));
        canvas.GroundShadow(350, 1012, 28);
        using (canvas.At(350, 972))
        {
            canvas.Scale(-1, 1); // out to the clouds
            canvas.Thing("telescope", 0, 0, 82);
        }
        // The eagle comes after the ladder but before the box, whose front has to hide his feet.
        if (!isWorn)
        {
            using var place = canvas.At(250, 926, scale: 0.95f);
            canvas.Scale(-1, 1);
            canvas.HarbourEagle();
        }
        canvas.Box(new(206, 914, 294, 976), 5, Hex("F0B884"), Hex("C07C58"));
        foreach (var x in (int[])[224, 241, 259, 276]) canvas.Straight(x, 922, x, 974, 3, Hex("8E5444", 150));
        canvas.Rod(200, 918, 300, 918, 12, Hex("FFC890"));
        canvas.Rod(196, 977, 304, 977, 12, Hex("C88A60"));
        using (canvas.At(250, 948)) // a lifebelt
        {
            canvas.OvalLine(1, 3, 17, 17, 12, Hex("6A3450", 120));
            canvas.OvalLine(0, 0, 17, 17, 11, Hex("FFF4E4"));
            // Four coral bands of 45 degrees with gaps of the same size, centred close to the
            // diagonals.
            for (var turn = 22; turn < 360; turn += 90) canvas.Arc(17, turn, 45, 11, Coral);
        }
        if (isWorn) canvas.Thing("feather", 226, 900, 44, turn: -20);
    }

    /// <summary>Somebody has borrowed the rotor, and left an umbrella.</summary>
    static void HarbourHelicopter(SKCanvas canvas, bool isWorn)
    {
        // The drawing is moved down by 92 as a whole, which brings the ring from y 1036 to 1128,
        // the middle of its terrace.
        using var terrace = canvas.At(0, 92);
        canvas.OvalLine(812, 1036, 92, 32, 8, isWorn ? Hex("C09098", 150) : Hex("F0606C")); // painted on the slabs
        if (!isWorn)
        {
            // The rotor goes behind the machine, so that the body can cover the foot of its shaft.
            Rotor(canvas, 794, 884);
        }
        canvas.GroundShadow(808, 1032, 80);
        using (canvas.Fading(isWorn)) LandingGear(canvas);
        // The clip cuts off the picture above 902 and below 996, where Rotor and LandingGear
        // supply their own parts. From x 864 on it reaches up to 860, to leave the tail whole.
        using var belowRotor = Svg("M690 902H864V860H930V996H690Z"); // as far as its own skid
        using (canvas.Fading(isWorn))
        using (canvas.Inside(belowRotor))
            canvas.Thing("helicopter", 808, 938, 214);
        if (!isWorn) TailRotor(canvas, 883, 910);
        if (isWorn) canvas.Thing("umbrella", 812, 864, 104, turn: 6);
    }

    /// <summary>Two skids, and two bows that come out from under the belly.</summary>
    static void LandingGear(SKCanvas canvas)
    {
        foreach (var (belly, far, near) in new[] { (754, 772, 744), (804, 836, 810) })
        {
            canvas.Rod(belly + 6, 984, far, 1012, 7, Hex("B8A4C8"));
            // True on the first turn alone, so the far skid is laid once, and before both near
            // legs, which pass in front of it. It lies 20 higher than the near one and is shaded,
            // to seem further off.
            if (belly == 754) canvas.Rod(748, 1013, 866, 1013, 9, Coral.Mix(Shadow, 0.3f));
            canvas.Rod(belly, 984, near, 1032, 8, Hex("E4D8EC"));
        }
        using var skid = Svg("M712 1022Q716 1033 730 1033H846");
        canvas.BentRod(skid, 12, Coral);
    }

    static void TailRotor(SKCanvas canvas, float x, float y)
    {
        // Four blades a quarter turn apart; the hub follows and covers their roots.
        foreach (var turn in new[] { 25, 115, 205, 295 })
            using (canvas.At(x, y, turn)) canvas.Body("M-3 0L-5-21Q0-26 5-21L3 0Z", Blade);
        canvas.Ball(x, y, 6, Hex("FFE89A"), Hex("E8902E"));
    }

    /// <summary>Two blades, seen a little from above.</summary>
    static void Rotor(SKCanvas canvas, float x, float y)
    {
        using var place = canvas.At(x, y);
        canvas.Rod(0, 0, 0, 24, 9, Hex("D8C8E0"));
        foreach (var side in (int[])[-1, 1])
            using (canvas.At(0, 0, turn: -7))
            {
                // Minus one on both axes is a half turn, not a mirror image, so the second blade
                // carries on the line of the first: its tip at (92, -12) goes to (-92, 12). At is
                // opened anew for each blade, so the scales don't pile up.
                canvas.Scale(side, side);
                canvas.Body("M0-6L92-12Q104-4 94 6L0 6Z", Blade);
                canvas.Body("M74-11L92-12Q104-4 94 6L76 6Z", Hex("FFC23E"));
            }
        canvas.Ball(0, -2, 10, Hex("FFE89A"), Hex("E8902E"));
    }

    static void PostDove(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(600, 1122);
        canvas.GroundShadow(0, 2, 34);
        canvas.Rod(0, 0, 0, -50, 14, Hex("FFF0DC"));
        // The fading ends with the box, and the spilt letters keep their full colours.
        using (canvas.Fading(isWorn))
        {
            canvas.Body("M-52-44V-88Q-50-116-20-116H20Q50-116 52-88V-44Q0-36-52-44Z", Hex("5E8CF0"));
            canvas.Box(new(-34, -92, 34, -82), 5, Hex("2E3A80"));
        }
        if (isWorn)
            foreach (var (x, y, turn) in ((int, int, int)[])[(-26, -104, -16), (18, -106, 12), (-4, -118, -4), (36, -4, 24), (-34, 0, -10)])
                canvas.Thing("envelope", x, y, 48, turn, shadow: 2);
        else
        {
            using (canvas.At(6, -150)) canvas.Dove(hasLetter: true);
            canvas.Thing("love-letter", 0, -70, 44, turn: -6, shadow: 2);
        }
    }

    static void WindKite(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(8, 76);
        canvas.GroundShadow(772, 1354, 26);
        canvas.Rod(772, 1352, 772, 1190, 12, Hex("FFF0DC"));
        canvas.Ball(772, 1186, 11, Hex("FFE89A"), Hex("E8902E"));
        // The string has to end at the kite, whose origin is set below: (848, 1214) meets (853,
        // 1216), and when worn (846, 1330) meets (857, 1322).
        using var line = Svg(isWorn ? "M772 1190Q768 1290 790 1340T846 1330" : "M772 1190Q802 1250 848 1214");
        canvas.ShapeLine(line, 3, Hex("FFF6E6"));
        if (isWorn) canvas.Oval(852, 1336, 76, 42, Hex("0A1C48", 190), blur: 7);
        using var soaked = canvas.Dimmed(isWorn ? Hex("A08C98") : White);
        using var kite = canvas.At(isWorn ? 857 : 853, isWorn ? 1322 : 1216);
        // The squash stands before the turn and so acts on the turned kite, along the panel's
        // axes. When worn, the nose at (0, -80) grows to -83.2, turns to about (-26, 79) and ends
        // near (-31, 57). With the two swapped, the kite would be flattened along its own length.
        if (isWorn) canvas.Scale(1.2f, 0.72f); // it lies flat on the cloth
        canvas.RotateDegrees(isWorn ? 198 : 8);
        canvas.Scale(1.04f);
        Tail(canvas);
        Cloth(canvas, "M0-80L-54-16H0Z", Hex("FF7A8A"));
        Cloth(canvas, "M-54-16L0 80V-16Z", Hex("5CD6CC"));
        Cloth(canvas, "M54-16L0 80V-16Z", Hex("7E92F2"));
        // Left out when worn, which leaves a hole between the sticks.
        if (!isWorn) Cloth(canvas, "M0-80L54-16H0Z", Hex("FFD25A"));
        canvas.Rod(0, -80, 0, 80, 4, Hex("FFF0DC"));
        canvas.Rod(-54, -16, 54, -16, 4, Hex("FFF0DC"));
    }

    static void Tail(SKCanvas canvas)
    {
        using var tail = Svg("M0 80Q30 106 6 128T20 180");
        canvas.ShapeLine(tail, 4, Hex("FFF6E6"));
        // A bow is two triangles that meet at its point on the tail. For (17, 104) the left one
        // spans x 2 to 17 and the right one 17 to 32, both from y 95 to 113.
        foreach (var (x, y, color) in ((int, int, string)[])[(17, 104, "FF7A8A"), (6, 134, "FFD25A"), (20, 168, "7E92F2")])
            Cloth(canvas, $"M{x - 15} {y - 9}L{x} {y}L{x - 15} {y + 9}ZM{x + 15} {y + 9}L{x} {y}L{x + 15} {y - 9}Z", Hex(color));
    }

    static void Cloth(SKCanvas canvas, string outline, SKColor color)
    {
        using var cloth = Svg(outline);
        canvas.RoundedShape(cloth, 4, color.Lighter(0.35f), color);
    }
}

/*
 * Draws an underwater court twice over from one recording. SunnySea holds the whole still scenery
 * in daylight; DrawLand plays it through a darkening filter, and the lights numbered 1 and 3
 * reveal the same picture in its true colours, around the courthouse first and then far beyond it.
 * The things of the court are registered in the constructor, wrapped by InTheDeep, and choose
 * their look from the flag wornOut. Because dark and light come from one picture, their outlines
 * match; what should shine in the dark has to be painted again after the filter, as PearlLamps is.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>
/// The sea's court of justice: everybody sits in a half circle around the evidence, and the judge is larger than all of them. No
/// sunbeam finds its way down before he is back.
/// </summary>
sealed class CoralCourt : Place
{
    /// <summary>
    /// Middle is the axis of the court: steps, rings, dais, courthouse, bench and the large glows
    /// are centred on it. FarSand is the highest point of the sand, reached at that axis, and not a
    /// level line.
    /// </summary>
    const float FarSand = 830, Middle = 540;

    /// <summary>
    /// Sun places only the glow in OpenSea; the beams have a source of their own in Beams. Bench is
    /// where the judge sits, and both of his looks start from it.
    /// </summary>
    static readonly SKPoint Sun = new(470, -260), Bench = new(Middle, 1014);

    static readonly SKColor Coral = Hex("FF7A66"), Pink = Hex("FF86B8"), Amber = Hex("FFB347"), Violet = Hex("A678F0"),
        Lime = Hex("B4E05A"), Weed = Hex("2FA67E"), Teal = Hex("2FBFB4"), Deep = Hex("2C1A6E"), Night = Hex("4A3CB4"),
        Carpet = Hex("E8547C"), Dull = Hex("B08AB4");

    /// <summary>From the lowest to the highest: the height of its middle, its half axes, and how high it is.</summary>
    static readonly (float Y, float Wide, float Deep, float Rise)[] Steps = [(1366, 860, 212, 78), (1138, 640, 212, 58)];

    /// <summary>
    /// Recorded at the first use and then kept for all instances, so nothing inside may depend on
    /// the state of the game. DrawLand and both lights read it. Its order is its depth: the floor
    /// covers the foot of the reef, the arena stands on the floor, and the aisle runs down over the
    /// arena's steps.
    /// </summary>
    static readonly Lazy<SKPicture> SunnySea = new(() => NightRevealArt.Recorded(canvas =>
    {
        OpenSea(canvas);
        FarTown(canvas);
        Reef(canvas);
        Floor(canvas);
        Arena(canvas);
        Aisle(canvas);
        foreach (var mesh in (int[])[26, 40]) canvas.LightNet(FarSand + 10, 1600, mesh, Hex("FFFFF0", 50));
        canvas.Glow(500, 960, 1400, Night.Clear(), Night.Clear(), Night.WithAlpha(14), Night.WithAlpha(190));
        Foreground(canvas);
    }));

    public CoralCourt()
    {
        // The lights have the numbers of the things they belong to: 1 is the courthouse and 3 the
        // judge. This one reveals the daylight picture with a reach of 620 around the courthouse,
        // the other with 2800.
        Light(1, canvas => canvas.Reveal(Middle, 640, 620, Hex("FFE8D0"), SunnySea.Value));
        Light(3, SunOnTheJudge);
        // Each drawing goes through InTheDeep; a new one passed in directly would miss the
        // treatment for the dark. The rectangles are in canvas coordinates, also for those
        // drawings that work from a shifted origin.
        Object(1, new(205, 262, 875, 890), InTheDeep(Courthouse));
        Object(3, new(205, 500, 880, 1024), InTheDeep(JudgeOtto));
        Object(8, new(722, 905, 918, 1086), InTheDeep(Clerk));
        Object(7, new(160, 835, 400, 1090), InTheDeep(GossipFish));
        Object(5, new(658, 1046, 918, 1304), InTheDeep(SlowWitness));
        Object(2, new(704, 1305, 918, 1518), InTheDeep(HeavyEvidence));
        Object(4, new(160, 1040, 428, 1294), InTheDeep(Benches));
        Object(6, new(162, 1306, 350, 1500), InTheDeep(ShellOfSilence));
        // The offsets 0, 0.27, 0.54 and 0.81 keep the four bubbles from rising in step.
        foreach (var (i, (x, y, radius)) in new[] { (130, 1260, 12), (960, 980, 14), (690, 560, 9), (250, 640, 10) }.Index())
            Moving(0, Around(x, y, radius * 2.4f, radius * 2.4f), Motion.Rise(260, 9, i * 0.27f), canvas => canvas.AirBubble(x, y, radius));
    }

    public override SKPoint[] Feet => [new(428, 1512), new(618, 1512)];

    public override SceneAir Air => SceneAir.Underwater;

    /// <summary>
    /// The judge's number, as registered in the constructor.
    /// </summary>
    public override int Landmark => 3;

    /// <summary>
    /// Takes a drawing and gives back one with the same parameters, so the methods below draw their
    /// things in plain colours and need not know about the dark.
    /// </summary>
    static Action<SKCanvas, bool> InTheDeep(Action<SKCanvas, bool> draw) => WaitingLooks.InTheDark(draw, Hex("DCDCE8"));

    public override void DrawLand(SKCanvas canvas)
    {
        // Each channel is multiplied by the first colour and then raised by the second. White
        // becomes 122 + 6, 116 + 10, 148 + 48, which is (128, 126, 196), and black becomes (6, 10,
        // 48): the contrast shrinks and everything turns blue, but no shape is lost.
        using var deep = new SKPaint { ColorFilter = SKColorFilter.CreateLighting(Hex("7A7494"), Hex("060A30")) };
        canvas.DrawPicture(SunnySea.Value, deep);
        canvas.Glow(60, 1000, 620, Hex("3CA878", 110), Hex("3CA878", 50), Hex("3CA878", 0)); // weed glows green on one side
        canvas.Glow(640, 1240, 560, Hex("F0C48C", 80), Hex("F0C48C", 40), Hex("F0C48C", 0));
        // Darkens the outer parts, and so has to come before the blue glow around the courthouse,
        // the beams and the lamps, which should keep their strength.
        canvas.Glow(Middle, 900, 1500, Shadow.Clear(), Shadow.Clear(), Shadow.WithAlpha(110));
        canvas.Glow(Middle, 640, 640, Hex("5CD8E0", 120), Hex("4CB8DC", 50), Hex("4CB8DC", 0));
        Beams(canvas, Hex("A8D8FF", 26));
        PearlLamps(canvas);
    }

    /// <summary>
    /// DrawLand and SunOnTheJudge share these shafts and differ only in the colour, with a strength
    /// of 26 against 64. So the beams grow brighter in place when the sun comes.
    /// </summary>
    static void Beams(SKCanvas canvas, SKColor light) =>
        canvas.SeaBeams(new(500, -900), 2700, light, (73, 3), (79, 4), (86, 7), (93.5f, 5), (100, 4), (106, 3));

    /// <summary>They shine by night too.</summary>
    static void PearlLamps(SKCanvas canvas)
    {
        // Called from three places: within the recording, and again at the end of DrawLand and of
        // SunOnTheJudge, since the layers before would otherwise leave them dimmed. Moving a lamp
        // here moves it in all three.
        canvas.ClamLamp(330, 1700, 130);
        canvas.ClamLamp(758, 1690, 120);
    }

    /// <summary>It falls from above on him, and past him on all who came.</summary>
    static void SunOnTheJudge(SKCanvas canvas)
    {
        // The daylight picture covers the dark one, so it must come first; the blue rim, the
        // beams, the warm glow and the pools of light are laid on top of it.
        canvas.Reveal(Middle, 700, 2800, White, SunnySea.Value);
        canvas.Glow(Middle, 960, 1360, Night.Clear(), Night.Clear(), Hex("2430A0", 40), Hex("2430A0", 160));
        Beams(canvas, Hex("A8FFE8", 64));
        canvas.Glow(Middle, 1030, 520, Hex("FFF4B8", 60), Hex("FFF0B0", 30), Hex("FFF0B0", 0));
        foreach (var (x, y, half) in ((int, int, int)[])[(236, 1230, 190), (836, 1230, 190), (210, 1478, 210), (860, 1478, 210)]) // on the public's side, and on the witnesses'
            canvas.Oval(x, y, half, half * 0.3f, Hex("FFE8B4", 130), blur: 26);
        // The spots are copied by hand from the things that cast the shadows: the judge, the two
        // benches, podium, anchor, shell, and the two places in Feet. The back bench, for example,
        // is drawn at (366, 1144) and moved by (-24, 4), and its shadow starts at (344, 1142).
        // Whoever moves one of these must change its entry here.
        foreach (var (x, y, half) in new[] { (Middle, 1018, 200), (344, 1142, 76), (286, 1280, 104), (788, 1290, 120), (812, 1494, 80), (250, 1486, 70), (428, 1512, 42), (618, 1512, 42) })
            canvas.LongShadow(new(Middle - 100, 500), x, y, half, 150, Deep);
        PearlLamps(canvas);
    }

    /// <summary>Jellyfish light the way.</summary>
    public override void DrawFestive(SKCanvas canvas)
    {
        foreach (var (x, y, size, color) in ((int, int, int, SKColor)[])
        [
            (410, 190, 66, Amber), (580, 140, 84, Violet), (960, 430, 90, Violet), (130, 320, 104, Amber),
        ])
            canvas.JellyLantern(x, y, size, color);
    }

    static void OpenSea(SKCanvas canvas)
    {
        // The backcloth ends at 890, while the sand falls to 960 at the sides. The walls in Reef
        // stand across the strip between them.
        canvas.Backcloth(-200, FarSand + 60, Colors("4FE0DC 22BBD0 1493C4 2A9CC8 86DCD8"));
        canvas.Glow(Sun.X, Sun.Y, 900, Hex("FFFFF0"), Hex("D0FFF0", 170), Hex("8FF0E4", 60), Hex("8FF0E4", 0));
        canvas.LightNet(150, SceneFrame.Top - 700, 40, White.WithAlpha(120));
        canvas.Shoal(330, 300, 120, 17, Hex("4FC8DC"));
        // Lasts to the end of the method and is meant for the whale, so nearer things belong above
        // this line.
        using var far = canvas.ThroughWater(Hex("2AA4CC", 96));
        canvas.Thing("whale", 880, 190, 250, turn: -8);
    }

    /// <summary>Others live here too: towers and gardens, ever paler.</summary>
    static void FarTown(SKCanvas canvas)
    {
        // The further away, the stronger the tint: 205 here, 150 for the garden below, 90 for the
        // plants in Reef.
        using (canvas.ThroughWater(Hex("4FBAD4", 205)))
        {
            using var hill = Svg("M-20 650Q60 560 150 590T300 690T470 720T640 600T820 500T1100 440V900H-20Z");
            canvas.Shape(hill, Hex("6A8CD0"), Hex("B8F0E0"));
            foreach (var (x, y, height) in ((int, int, int)[])[(180, 610, 150), (232, 640, 110), (930, 520, 190), (985, 500, 130), (1040, 480, 170)])
                canvas.SpiralTower(x, y, height, Pink, isLit: true);
        }
        using (canvas.ThroughWater(Hex("46B4CC", 150)))
        {
            foreach (var (x, y, height) in ((int, int, int)[])[(280, 720, 300), (340, 730, 220), (940, 700, 320), (1010, 700, 420), (1070, 700, 300)])
                canvas.Kelp(x, y, height, Weed);
            canvas.Staghorn(400, 750, 150, Coral);
        }
    }

    /// <summary>Its boulders stand around the court like boxes in a theatre.</summary>
    static void Reef(SKCanvas canvas)
    {
        // These plants stand behind the boulders, so they are painted before the walls and paled
        // by the water. The walls come after the scope and keep their full colours.
        using (canvas.ThroughWater(Hex("4FBCD0", 90)))
        {
            canvas.SeaFan(990, 800, 280, Violet);
            canvas.Staghorn(900, 800, 200, Pink);
            canvas.Kelp(126, 900, 560, Weed.Lighter(0.2f));
            canvas.SeaFan(200, 820, 200, Coral);
        }
        canvas.ReefWall(new(-40, 740, 250, 960), 84, Coral, Amber, Pink);
        canvas.ReefWall(new(830, 740, 1120, 960), 84, Pink, Violet, Lime);
    }

    static void Floor(SKCanvas canvas)
    {
        // An arch: Q climbs from 960 at the left to FarSand in the middle, and T mirrors it down
        // to 960 at the right.
        using var sand = Svg($"M-20 960Q160 {FarSand} 540 {FarSand}T1100 960V2200H-20Z");
        // Stroked before the sand is filled, so the inner half of the line disappears under it and
        // a soft dark seam stays along the far edge.
        canvas.ShapeLine(sand, 16, Deep.WithAlpha(80), blur: 9);
        canvas.Shape(sand, Colors("96DCD4 F4F0CE FCE8BE FAD0B8 E6A8C0 A884D0 5F6CCC 3A50B0"));
        for (var i = 0; i < 6; i++)
        {
            float x = i * 397 % 1080, y = 1330 + i * 62, half = 150 + i * 8;
            canvas.Oval(x, y, half, half * 0.12f, Hex("FFFBE0", 120), blur: 12);
            canvas.Oval(x + 40, y + half * 0.2f, half, half * 0.1f, Hex("B0708E", 44), blur: 12);
        }
    }

    /// <summary>Rings of shell, and a round dais for the court itself.</summary>
    static void Arena(SKCanvas canvas)
    {
        // Steps is sorted from the lowest up because the higher one has to cover the back of the
        // lower. Another order would bury it.
        foreach (var (y, wide, deep, rise) in Steps) ShellStep(canvas, y, wide, deep, rise);
        (float Half, SKColor Color)[] rings = [(566, Hex("D87888")), (552, Hex("FFB89C")), (440, Hex("2FA8AC")), (428, Hex("86DCCC")), (392, Hex("2FA8AC")), (382, Hex("FFC690"))];
        // Full ovals, one on the other, so they must go from large to small; what stays visible of
        // each is the band up to the next. Between 552 and 440 that band is 112 wide.
        foreach (var (half, color) in rings) canvas.Oval(Middle, 1150, half, half * 0.4f, color);
        for (var i = 0; i < 44; i++)
        {
            // 44 shells, about 8.2 degrees apart, on radius 496, the middle of the band between
            // 552 and 440. Their height is multiplied by 0.4 like that of the rings, or they would
            // leave the band at front and back.
            var spot = OnCircle(0, 0, 496, i * 360 / 44f);
            canvas.Oval(Middle + spot.X + 1, 1153 + spot.Y * 0.4f, 15, 7, Hex("C87890"));
            canvas.Oval(Middle + spot.X, 1150 + spot.Y * 0.4f, 14, 6.5f, Hex("FFE0C0"));
        }
        // Two round slabs, the lower one first. The sides come from the same oval painted further
        // down: at y + 30 dark, at y + 23 lighter, and the top at y. The upper slab's foot, 972 +
        // 30 = 1002, rests near the lower one's top at 1006.
        foreach (var (y, half, thick) in new[] { (1006, 400, 30), (972, 362, 30) })
        {
            canvas.Oval(Middle + 8, y + thick + 10, half, half * 0.23f, Deep.WithAlpha(110), blur: 10);
            canvas.Oval(Middle, y + thick, half, half * 0.22f, Hex("C8748C"));
            canvas.Oval(Middle, y + thick - 7, half, half * 0.22f, Hex("EEA29C"));
            canvas.Oval(Middle, y, half, half * 0.22f, Hex("FFD0A8"));
        }
    }

    /// <summary>Half a scallop, on which the public and the witnesses have their places. Its ribs are seen from before.</summary>
    static void ShellStep(SKCanvas canvas, float y, float wide, float deep, float rise)
    {
        canvas.Oval(Middle, y + rise + 18, wide * 1.02f, deep * 1.04f, Deep.WithAlpha(130), blur: 14);
        // About one rib for every 12 of half width, rounded down: 860 gives 71 and 640 gives 53.
        var ribs = (int)(wide / 12);
        for (var i = 0; i < ribs; i++)
        {
            // The count runs from the right end to the left, so the higher index is the left edge.
            // Equal angles make the ribs narrow at the sides and broad in front, as on a round
            // wall.
            SKPoint right = At(i), left = At(i + 1);
            // The distance from a point at 0.55 of the way, a little left of the middle, where the
            // ribs are the warmest. With 71 ribs the first gets 38.55 / 71 = 0.54, and so about
            // 0.6 of violet.
            var shade = MathF.Abs(i + 0.5f - ribs * 0.55f) / ribs;
            var color = Hex("FF9C88").Mix(Violet, shade * 1.1f);
            // The upper edge starts 4 too high, so that the top surface, painted later, covers the
            // joint. The lower edge bulges: with its control point at 1.36 the curve reaches 1.18
            // of the rise in its middle, about 92 for a rise of 78.
            using var rib = Svg($"M{left.X} {left.Y - 4}L{right.X} {right.Y - 4}V{right.Y + rise}Q{(left.X + right.X) / 2} {(left.Y + right.Y) / 2 + rise * 1.36f} {left.X} {left.Y + rise}Z");
            canvas.Shape(rib, color.Lighter(0.45f), color, color.Mix(Deep, 0.4f));
            canvas.ShapeLine(rib, 4, color.Mix(Deep, 0.4f).WithAlpha(150), blur: 1.5f);
            // The shine is a fifth of the rib's width but at least 1, since the outermost ribs are
            // less than one unit wide and their shine would vanish.
            canvas.Straight((left.X + right.X) / 2, (left.Y + right.Y) / 2 + 8, (left.X + right.X) / 2, (left.Y + right.Y) / 2 + rise * 0.8f, MathF.Max((right.X - left.X) * 0.2f, 1), White.WithAlpha(70));
        }
        canvas.Oval(Middle, y + 5, wide + 6, deep + 5, Hex("C8688C"));
        canvas.Oval(Middle, y, wide + 6, deep + 4, Hex("FFF2DC"));
        // Two half arcs, because an SVG arc that ends where it starts draws nothing.
        using var top = Svg($"M{Middle - wide} {y}A{wide} {deep} 0 0 1 {Middle + wide} {y}A{wide} {deep} 0 0 1 {Middle - wide} {y}Z");
        canvas.Shape(top, Hex("FFC0A0"), Hex("FFE2B8"));

        // The point on the front edge where a rib begins: 0 is the right end, ribs the left end.
        // The sine is not negative in between, so the points stay on the near half of the oval.
        SKPoint At(int rib)
        {
            var (sin, cos) = MathF.SinCos(rib * MathF.PI / ribs);
            return new(Middle + wide * cos, y + deep * sin);
        }
    }

    /// <summary>The way to justice is long, but soft.</summary>
    static void Aisle(SKCanvas canvas)
    {
        using SKPath cloth = Svg("M452 1030C440 1180 420 1300 396 1440S330 1800 240 2200H880C760 1800 700 1560 680 1440S640 1180 628 1030Z"),
            hems = Svg("M464 1040C452 1180 434 1300 411 1440S348 1800 264 2200M856 2200C742 1800 685 1560 665 1440S628 1180 616 1040");
        using (canvas.At(8, 10)) canvas.ShapeLine(cloth, 10, Deep.WithAlpha(90), blur: 8);
        canvas.Shape(cloth, Carpet.Lighter(0.2f), Carpet, Carpet.Mix(Night, 0.35f), Carpet.Mix(Night, 0.8f));
        canvas.ShapeLine(hems, 8, Hex("FFD98A"));
        // From here on nothing leaves the cloth, so the arcs below can span the whole step and
        // still mark only the carpet.
        using var clip = canvas.Inside(cloth);
        foreach (var (y, wide, deep, rise) in Steps) // it hangs down each step
        {
            using SKPath face = Svg($"M{Middle - wide} {y + rise / 2}A{wide} {deep} 0 0 0 {Middle + wide} {y + rise / 2}"), edge = Svg($"M{Middle - wide} {y}A{wide} {deep} 0 0 0 {Middle + wide} {y}");
            // The arc runs along the front of the step, half a rise below its edge, and is as
            // thick as the rise, so it shades exactly the upright face. It reads Steps like the
            // arena does, so the folds follow when a step is changed.
            canvas.ShapeLine(face, rise, Deep.WithAlpha(90), blur: 3);
            canvas.ShapeLine(edge, 7, Hex("FFC8B8", 190), blur: 2);
        }
    }

    static void Foreground(SKCanvas canvas)
    {
        canvas.Kelp(36, 1120, 860, Weed);
        canvas.Kelp(-4, 1140, 620, Weed);
        canvas.Staghorn(1076, 1080, 250, Hex("7C9CE8"));
        canvas.BrainCoral(20, 1160, 84, Amber);
        canvas.SeaAnemone(1060, 1330, 76, Lime);
        canvas.SeaFan(1090, 1850, 320, Teal);
        canvas.Staghorn(0, 1850, 300, Violet);
        canvas.BrainCoral(210, 1800, 84, Violet);
        canvas.SeaAnemone(880, 1830, 80, Lime);
        PearlLamps(canvas);
        // Holds to the end of the method: the six growths below are in the shade, while the lamps
        // and what comes before them are not.
        using var shade = canvas.OutOfTheBeams();
        canvas.SeaFan(270, 2010, 230, Pink);
        canvas.TubeSponge(90, 2050, 320, Violet);
        canvas.BrainCoral(960, 2000, 150, Teal);
        canvas.Staghorn(1050, 2170, 330, Violet);
        canvas.SeaAnemone(360, 2130, 120, Pink);
        canvas.TubeSponge(760, 2160, 200, Coral);
    }

    /// <summary>Two whisper; everybody hears it. Until they come, their house looks out for them.</summary>
    static void GossipFish(SKCanvas canvas, bool wornOut)
    {
        // The whole group is drawn in its own larger coordinates and then shrunk. The sponge's
        // foot at (256, 690) lands at 37 + 200 = 237 and 520 + 538 = 1058, inside the rectangle of
        // object 7.
        using var place = canvas.At(37, 520, scale: 0.78f);
        using (canvas.Weathered(wornOut)) canvas.TubeSponge(256, 690, 116, Violet);
        if (wornOut)
        {
            canvas.SpeechPuff(300, 540, 96, inside =>
            {
                foreach (var x in new[] { -52, 0, 52 }) inside.Disc(x, 0, 18, Hex("8C7CB4"));
            }, mirrored: true);
            return;
        }
        using (canvas.At(336, 510, turn: -4, scale: 0.86f)) canvas.ChattyFish(Hex("4C9CFF"), Amber);
        using (canvas.At(226, 522, turn: 5))
        {
            // Mirrors the second fish about its own place, so that the two face each other.
            canvas.Scale(-0.8f, 0.8f);
            canvas.ChattyFish(Pink, Violet);
        }
        canvas.SpeechPuff(254, 462, 88, inside => inside.JaspersFace(), mirrored: true);
    }

    /// <summary>Its colours are deep, so that the judge is bright before it.</summary>
    static void Courthouse(SKCanvas canvas, bool wornOut)
    {
        // Without a filter the layer changes nothing, so the worn look passes through as it is.
        // Otherwise red stays, while green and blue fall to about 84 and 82 percent. It takes
        // effect at Restore, on the finished house.
        using var deep = new SKPaint { ColorFilter = wornOut ? null : SKColorFilter.CreateLighting(Hex("FFD6D2"), SKColors.Black) };
        canvas.SaveLayer(deep);
        canvas.Sunlit(new(205, 262, 875, 890), wornOut, () => canvas.ShellCourthouse(Middle, 884, 652, wornOut));
        canvas.Restore();
    }

    static void JudgeOtto(SKCanvas canvas, bool wornOut)
    {
        if (!wornOut)
        {
            canvas.OctopusJudge(Bench.X, Bench.Y, 465);
            return;
        }
        using var bleached = canvas.Weathered(wornOut);
        // The pieces below are offsets from the bench, enlarged by 1.55: the wig stand at (-16,
        // -112) ends up near (515, 840).
        using var place = canvas.At(Bench.X, Bench.Y, scale: 1.55f);
        canvas.JudgesBench();
        canvas.WigStand(-16, -112, 150);
        foreach (var (x, y, turn) in ((int, int, int)[])[(80, -122, 70), (-84, -124, -78)])
            using (canvas.At(x, y, turn)) canvas.Gavel(50);
    }

    static void Clerk(SKCanvas canvas, bool wornOut)
    {
        // Shifts crab and desk together, so the desk's 828, 966 means 832, 1058 on the canvas. The
        // crab is painted first and the desk hides its lower part.
        using var moved = canvas.At(4, 92);
        if (!wornOut)
        {
            using var place = canvas.At(828, 930, scale: 0.98f);
            canvas.RoundCrab(Amber);
            canvas.CrabClaw(Amber, isRight: true);
        }
        using var bleached = canvas.Weathered(wornOut);
        canvas.ClerksDesk(828, 966, 160, isAtWork: !wornOut);
    }

    static void SlowWitness(SKCanvas canvas, bool wornOut)
    {
        // The podium has to come first, since the turtle or the hourglass stands on it.
        using (canvas.Weathered(wornOut)) canvas.ShellPodium(788, 1288, 126, 56, Teal);
        using var bleached = canvas.Weathered(wornOut);
        if (wornOut) canvas.Stand("hourglass-done", 788, 1218, 124);
        else using (canvas.At(790, 1224, scale: 1.2f)) canvas.SlowTurtle();
    }

    static void HeavyEvidence(SKCanvas canvas, bool wornOut)
    {
        // Two weeds before the anchor and a short one after it, so that it looks overgrown from
        // both sides.
        if (wornOut) foreach (var (x, height) in ((int, int)[])[(774, 118), (850, 150)]) canvas.Kelp(x, 1490, height, Weed);
        canvas.SunkenAnchor(812, 1494, 188, wornOut ? Hex("A0705C") : Hex("4C8BE0"), isBound: !wornOut, ground: wornOut ? Hex("B8A0B4") : null);
        if (wornOut) canvas.Kelp(800, 1500, 74, Weed);
    }

    /// <summary>Nobody has sat here for long: one has sunk in, and weed grows on both.</summary>
    static void Benches(SKCanvas canvas, bool wornOut)
    {
        // Moves both looks of the benches alike. The shadows in SunOnTheJudge do not pass through
        // here and need their own change.
        using var moved = canvas.At(-24, 4);
        if (!wornOut)
        {
            canvas.CoralBench(366, 1144, 156, Hex("7C8CF4"), Amber);
            canvas.CoralBench(306, 1284, 226, Hex("7C8CF4"), Amber);
            return;
        }
        using var bleached = canvas.Weathered(wornOut);
        // The bench is drawn at 0, 0 so that it tips about its own spot and not about the canvas
        // corner.
        using (canvas.At(366, 1146, turn: -9)) canvas.CoralBench(0, 0, 150, Dull, null);
        using (canvas.At(306, 1284, turn: 8)) canvas.CoralBench(0, 0, 214, Dull, null);
        foreach (var (x, y, height) in ((int, int, int)[])[(432, 1146, 74), (390, 1290, 134), (230, 1280, 70)]) canvas.Kelp(x, y, height, Weed);
    }

    /// <summary>It sings through every trial, until somebody finds the cork.</summary>
    static void ShellOfSilence(SKCanvas canvas, bool wornOut)
    {
        // The origin is the foot of the cushion, and the numbers below are offsets from it.
        using var place = canvas.At(244, 1490);
        using var bleached = canvas.Weathered(wornOut);
        canvas.Oval(4, 0, 84, 13, Deep.WithAlpha(110), blur: 8);
        canvas.VelvetCushion(80, Violet);
        using (canvas.At(-4, -32, scale: 1.16f))
        {
            // Here the worn look is the loud one: the cork lies beside the conch and notes rise.
            // Otherwise it is silent and holds its breath. The face is drawn within the conch's
            // place, so it grows and moves with it.
            canvas.SingingConch(Teal, isSilent: !wornOut);
            if (!wornOut) HeldBreath(canvas);
        }
        if (wornOut)
        {
            foreach (var (x, y, size, turn) in ((int, int, int, int)[])[(74, -142, 46, 10), (34, -168, 34, -12)]) Note(canvas, x, y, size, turn);
            canvas.Oval(70, 0, 30, 7, Deep.WithAlpha(120), blur: 5);
        }
        // Outside the conch's scope, so these are offsets from the cushion. It comes last, so that
        // the cork lies over the conch's mouth or over its own shadow.
        using (wornOut ? canvas.At(70, -20, turn: 98, scale: 0.8f) : canvas.At(58, -78, turn: 86)) Cork(canvas);
    }

    /// <summary>Its eyes are on the cork, and its cheeks are full of song.</summary>
    static void HeldBreath(SKCanvas canvas)
    {
        foreach (var x in (int[])[-38, -8])
        {
            canvas.SoftOval(x, -56, 13, 15, White, 3);
            // The pupils sit 4 to the right of the middle of the eyes, since the cork is on that
            // side; if it moves, they should follow.
            canvas.Oval(x + 4, -54, 7.5f, 10, Deep);
            canvas.Disc(x + 2, -58, 3, White);
        }
        foreach (var x in (int[])[-50, 8]) canvas.Oval(x, -34, 9, 7, Hex("FF6F94", 190), blur: 1.5f);
        canvas.Straight(-28, -30, -14, -30, 5, Deep);
    }

    static void Note(SKCanvas canvas, float x, float y, float size, float turn)
    {
        // A size of 40 is the drawing's own scale, so 46 enlarges it to 1.15. Size is a float on
        // purpose of this division: with whole numbers 46 / 40 would be 1, and 34 / 40 would be 0.
        using var place = canvas.At(x, y, turn, size / 40);
        using var stem = Svg("M4 14V-18Q8-8 18-6");
        canvas.ShapeLine(stem, 6, White);
        canvas.Oval(-3, 14, 10, 7.5f, White);
    }

    /// <summary>Its wide end is up.</summary>
    static void Cork(SKCanvas canvas)
    {
        // Centred on 0, 0, so that the caller's turn of 98 or 86 degrees spins the cork in place.
        using var cork = Svg("M-30-20Q0-28 30-20L22 24Q0 34-22 24Z");
        canvas.RoundedShape(cork, 6, Hex("F6CF96"), Hex("D09A5E"), Hex("A8693C"));
        canvas.Oval(0, -20, 29, 8, Hex("FFE4B8"));
        foreach (var (x, y) in new[] { (-16, -4), (6, -6), (17, 4), (-6, 8), (-14, 18), (8, 19) }) canvas.Oval(x, y, 4, 2.4f, Hex("8E5632", 170));
    }
}

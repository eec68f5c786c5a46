/*
 * Paints the night scenes of a wood onto a Skia canvas, five backgrounds listed in All. Each entry
 * pairs two painters: the first lays a backcloth and builds up the distance, the subject and its
 * light, the second lays none and adds nearer things such as leaves, grass and animals. Drawing
 * order is the only depth there is, so whatever is painted later covers what came before. Shared
 * painters such as Trunks, Grass and Fireflies serve several scenes, and their random numbers come
 * from fixed seeds, so a pattern holds as long as the draws keep their order. Scopes opened with
 * using decide how long a shift or clip lasts.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A wood at night. Each time something else in it shines: an oak, a jar, a pond, a mushroom, a snail.</summary>
static class FireflyForest
{
    /// <summary>
    /// The painters are passed as method groups, so nothing is drawn by naming them here. Static
    /// fields are set in textual order: Lime, below, is still empty while this array is being
    /// built.
    /// </summary>
    public static readonly Background[] All =
    [
        new(LampOak, LanternsAndFerns),
        new(OpenJar, JarInGrass),
        new(MoonPond, DeerByBrook) { SmallTop = 520 },
        new(GreatMushroom, SnailInRain),
        new(SnailLamp, MothsAroundLantern) { SmallTop = 500 },
    ];

    static readonly SKColor Lime = Hex("E8FF8A");

    /// <summary>Somebody lives in an old oak, and has left the light on.</summary>
    static void LampOak(SKCanvas canvas)
    {
        canvas.Backcloth(SceneFrame.Top, 960, Colors("0E3C50 14605C 2C8A70 8CCC8C"));
        canvas.Glow(540, 760, 700, Hex("E8F4A0", 130), Hex("8CD49C", 50), Hex("8CD49C", 0));
        // The trunks come before the hill, whose crest then hides their feet.
        Trunks(canvas, Hex("4C9484"), (160, 930, 60), (300, 900, 44), (800, 910, 50), (930, 950, 70));
        canvas.Hill(new(930, 20, 1), Hex("6CBC70"), Hex("1C6058"), edge: 6);
        Oak(canvas);
        // The braces end both the door's path and the clip to it, so the round windows further
        // down are drawn unclipped.
        using (var door = Svg("M420 1150Q400 800 540 690Q680 800 660 1150Q540 1180 420 1150Z"))
        {
            canvas.ShapeLine(door, 90, Hex("FFB040", 110), blur: 30);
            // A stroke lies half on either side of its outline. The fill that follows covers the
            // inner half, which leaves a frame about 20 wide.
            canvas.ShapeLine(door, 40, Hex("70403C"));
            canvas.Shape(door, Colors("FFCC6C FFB040 F08C38"));
            using var inside = canvas.Inside(door);
            // Step 0 is centred on (470, 1130) and step 6 on (626, 818): each goes 26 to the right
            // and 52 up. The clip cuts off whatever would stick out of the door.
            for (var step = 0; step < 7; step++) // they wind up to the upper windows
                canvas.Box(Around(470 + step * 26, 1130 - step * 52, 130, 26), 8, Hex("FFE49C"), Hex("D87838"));
            canvas.HangingLamp(540, 850, 90);
        }
        // Three rings from the outside in: a glow 3.4 times as wide as the pane (about 150 for the
        // pane of 44), a dark frame 12 wider than the pane, then the pane itself.
        foreach (var (x, y, half) in ((int, int, int)[])[(470, 400, 44), (620, 300, 36), (590, 520, 30)])
        {
            canvas.Glow(x, y, half * 3.4f, Hex("FFC860", 170));
            canvas.Disc(x, y, half + 12, Hex("70403C"));
            canvas.Disc(x, y, half, Hex("FFE8A0"), Hex("FFB040"));
        }
        // The second number of a pair falls to 0 at both ends, so the fan has no hard edge.
        canvas.LightFan(new(540, 1100), 900, Hex("A86420"), (30, 0), (60, 120), (90, 170), (120, 120), (150, 0));
        // The clip begins at y = 1160, about where the door ends, so that no stone of the path
        // climbs up into the doorway.
        using (canvas.Inside(new SKRect(300, 1160, 760, SceneFrame.Bottom)))
            canvas.WithLitEdge(new(0, -6), Hex("FFE08C"), () =>
            {
                // Far to near, with growing sizes, so a nearer stone overlaps the one behind it.
                // The colour cools on the way: the mix is 0.01 at y = 1210 and 0.89 at y = 2090.
                foreach (var (x, y, size) in ((int, int, int)[])
                    [(545, 1210, 90), (610, 1280, 110), (640, 1370, 135), (570, 1470, 160), (470, 1590, 190), (450, 1740, 225), (540, 1900, 260), (600, 2090, 300)])
                    canvas.FoxWoodsStone(x, y, size, Hex("D0A878").Mix(Hex("5C9C94"), (y - 1200) / 1000f));
            });
        // Comes last, so it acts on the whole picture, the lit door and windows included.
        canvas.Falloff(new(540, 800), 1500, "FFFFFF F4FFF0 A8D8D0 6C9CAC");
    }

    /// <summary>
    /// Hangs leaves and lanterns from the top edge and sets ferns and toadstools at the bottom. The
    /// middle stays open for the oak that LampOak has painted.
    /// </summary>
    static void LanternsAndFerns(SKCanvas canvas)
    {
        var leaf = Hex("5CB458");
        canvas.Leaves(60, -110, 560, 330, 74, leaf);
        canvas.Leaves(1020, -110, 560, 330, 74, leaf);
        canvas.Leaves(540, -220, 700, 130, 74, leaf.Mix(Hex("14505C"), 0.3f));
        foreach (var (x, y, size) in ((int, int, int)[])[(120, 60, 150), (270, -160, 110), (976, 190, 130), (800, -160, 110)])
        {
            // The cord starts above the picture and ends 8 below the lantern's own y. The lantern
            // is drawn over it and hides the loose end.
            canvas.Straight(x, -260, x, y + 8, 5, Hex("4C3C3C"));
            canvas.Lantern(x, y, size, isLit: true);
        }
        Ferns(canvas, Hex("5CD060"), Hex("0C6C50"));
        foreach (var (x, y, size, turn) in ((int, int, int, int)[])
            [(170, 1700, 130, -8), (80, 1760, 90, -14), (930, 1690, 110, 6), (1010, 1770, 150, 10)])
            canvas.Toadstool(x, y, size, turn, Hex("FFA040"), glows: true);
        using (canvas.At(840, 1368, scale: 1.2f)) canvas.Hedgehog();
        Fireflies(canvas, 40);
    }

    /// <summary>Somebody has let them go: from a jar in the grass they rise through the wood, up to the stars.</summary>
    static void OpenJar(SKCanvas canvas)
    {
        canvas.Backcloth(SceneFrame.Top, 960, Colors("141C60 20408C 3C6CB4 7CA8D0"));
        Trunks(canvas, Hex("5C84C4"), (240, 920, 50), (420, 900, 40), (640, 910, 46), (860, 930, 56));
        canvas.Hill(new(920, 20, 1), Hex("4C84B8"), Hex("1C3478"), edge: 6);
        // These two stand in front of the hill, so they are drawn after it, wider and darker than
        // the first four.
        Trunks(canvas, Hex("34509C"), (90, 1060, 120), (980, 1040, 110));
        // Begins at (230, 1150), the mouth of the jar that JarInGrass paints: its foot is at 1368
        // and its rim 98 * 2.25 higher, at about 1147. Move one and the other has to follow.
        using var way = Svg("M230 1150C230 1010 420 1030 560 1150S920 1320 900 1060S200 940 210 700S760 560 770 380S420 140 480 -260");
        // Three strokes on one line, each narrower and stronger than the last, add up to a trail
        // that is brightest in the middle. The blur is a quarter of the width, so 57.5 for the
        // widest.
        foreach (var (width, alpha) in ((int, byte)[])[(230, 40), (130, 60), (50, 90)]) canvas.ShapeLine(way, width, Lime.WithAlpha(alpha), blur: width * 0.25f);
        using var measure = new SKPathMeasure(way);
        var chance = new Random(4);
        // One firefly for every 7 units of the trail. They stray further the longer they have been
        // under way: by up to 16 at the jar, by up to 46 after 1000 units.
        for (var along = 0f; along < measure.Length; along += 7)
        {
            measure.GetPosition(along, out var spot);
            var wide = 16 + along * 0.03f;
            canvas.Firefly(spot.X + chance.Between(-wide, wide), spot.Y + chance.Between(-wide, wide), chance.Between(3, 9));
        }
    }

    /// <summary>
    /// Paints the meadow in front of the wood with the jar in it. The jar comes after the grass, so
    /// no blade crosses the glass.
    /// </summary>
    static void JarInGrass(SKCanvas canvas)
    {
        var leaf = Hex("3C78B8");
        canvas.Leaves(40, -70, 520, 400, 74, leaf);
        canvas.Leaves(1050, -60, 480, 440, 74, leaf);
        // The seed head sits on the upper end of its stalk and grows with it: 34 + 42 = 76 for a
        // height of 420. The grass is drawn afterwards and covers the feet.
        foreach (var (x, foot, height) in ((int, int, int)[])
            [(60, 1800, 420), (930, 1760, 360), (1030, 1860, 520), (800, 1900, 370), (170, 1960, 480), (660, 1990, 400), (980, 2080, 520)])
        {
            canvas.Straight(x, foot, x + 10, foot - height, 6, Hex("5C90C8"));
            canvas.DandelionClock(x + 10, foot - height, 34 + height * 0.1f, 60, Hex("E8F8FF"));
        }
        Grass(canvas, Hex("7CD0E0"), Hex("1C2C74"));
        Jar(canvas, 230, 1368, 225);
        using (canvas.At(440, 1370, scale: 1.2f)) canvas.HungryMouse();
        Fireflies(canvas, 50);
    }

    /// <summary>The moon has fallen into a pond, and lights the wood from below.</summary>
    static void MoonPond(SKCanvas canvas)
    {
        SKPoint moon = new(540, 1160);
        canvas.Backcloth(SceneFrame.Top, 1070, Colors("2C1C68 50349C 8C5CC0 C890D8"));
        Trunks(canvas, Hex("8C68C0"), (200, 970, 56), (380, 950, 44), (700, 950, 50), (900, 980, 60));
        canvas.Hill(new(970, 20, 1), Hex("8C64C0"), Hex("3C2878"), edge: 6);
        Trunks(canvas, Hex("5C4098"), (50, 1130, 120), (1030, 1150, 120));
        // Painted before the water, so the pond covers the point where the beams meet and they
        // seem to rise from its rim.
        canvas.LightFan(moon, 1150, Hex("5CC8C0"), (190, 0), (215, 110), (228, 40), (250, 130), (262, 60), (276, 140), (290, 50), (312, 120), (330, 60), (350, 0));
        using SKPath basin = Svg("M70 1170C70 1020 280 940 540 940S1010 1020 1010 1170S800 1400 540 1400S70 1320 70 1170Z"),
            brook = MoonBrook(), water = basin.Op(brook, SKPathOp.Union);
        using (canvas.At(0, -10)) canvas.ShapeLine(water, 60, Hex("2C1C60", 200), blur: 12);
        // The fill covers the inner half of this stroke, so a rim of about 10 remains.
        canvas.ShapeLine(water, 20, Hex("A88CE0"));
        canvas.Shape(water, Colors("2C78B8 44B8CC 5CD4D4 3C9CC8 2C68B0 3448A0"));
        using var inside = canvas.Inside(water);
        canvas.ShapeLine(water, 60, Hex("2C4CA0", 150), blur: 20);
        // Halves all heights about the moon's centre, so that circles lie flat on the water: a
        // spot 90 below the centre lands 45 below it. It holds for everything that follows in this
        // method, which is why the water's own shading has to come first.
        canvas.Scale(1, 0.5f, 0, moon.Y);
        canvas.Glow(moon.X, moon.Y, 460, Hex("D8FFE8", 220), Hex("90F0E0", 110), Hex("90F0E0", 0));
        canvas.Disc(moon.X, moon.Y, 200, Hex("FFE490"), Hex("F8C468"));
        foreach (var (x, y, half) in ((int, int, int)[])[(-90, -60, 40), (60, -90, 28), (90, 50, 50), (-50, 90, 30)]) canvas.Disc(moon.X + x, moon.Y + y, half, Hex("E8A050", 150));
        foreach (var ring in (int[])[270, 340]) canvas.OvalLine(moon.X, moon.Y, ring, ring, 7, Hex("E8FFF4", 120));
    }

    /// <summary>
    /// Frames the pond with flowering climbers and violet grass, then sets stones, the deer and the
    /// leaves on the brook. It has to agree with MoonPond on where the brook runs.
    /// </summary>
    static void DeerByBrook(SKCanvas canvas)
    {
        // Each hangs from y = -260, bows 40 to the right halfway down and ends at length - 260.
        // The one of 520 reaches y = 260, the one of 170 ends above the picture. They get shorter
        // towards the middle.
        foreach (var (x, length) in ((int, int)[])[(20, 520), (90, 400), (170, 460), (250, 310), (330, 190), (740, 170), (830, 290), (910, 440), (990, 370), (1060, 540)])
            canvas.Climber($"M{x} -260Q{x + 40} {length / 2 - 260} {x} {length - 260}", 46, Hex("7C68D8"), Hex("F0A8FF"), Hex("C88CFF"), Hex("FFD8F8"));
        // Moves nothing. It is there for its scope, which ends the clip below before the stones
        // are drawn.
        using (canvas.At(0, 0))
        {
            using var brook = MoonBrook();
            // Cuts the brook out of the area that can be painted, so the blades stop at its banks
            // and the water already painted stays visible.
            canvas.ClipPath(brook, SKClipOperation.Difference, antialias: true);
            Grass(canvas, Hex("B894F8"), Hex("34207C"));
        }
        using (canvas.Inside(new SKRect(0, 1560, 1080, 2000)))
            canvas.WithLitEdge(new(0, -5), Hex("A8FFF0"), () =>
            {
                foreach (var (x, y, size) in ((int, int, int)[])[(60, 1660, 230), (200, 1700, 130), (1010, 1700, 260), (850, 1760, 140), (90, 1900, 200)])
                    canvas.FoxWoodsStone(x, y, size, Hex("7C64B8"));
            });
        using (canvas.At(120, 1372, scale: 0.94f)) canvas.Deer(Hex("3CC0C0"));
        foreach (var (x, y, width) in ((int, int, int)[])[(560, 1720, 130), (690, 1840, 170), (560, 1950, 200)]) canvas.LotusLeaf(x, y, width, Hex("4CB8B0"));
        Fireflies(canvas, 40);
    }

    /// <summary>Under the largest cap of the wood it never rains.</summary>
    static void GreatMushroom(SKCanvas canvas)
    {
        canvas.Backcloth(SceneFrame.Top, 1080, Colors("141C50 1C4C7C 2C8C98 7CD8C0"));
        Trunks(canvas, Hex("3C98A4"), (80, 1010, 60), (230, 980, 44), (860, 990, 50), (1000, 1010, 70));
        canvas.Hill(new(1010, 20, 1), Hex("4CB8A4"), Hex("1C4C70"), edge: 6);
        // The division is between integers and cuts towards zero, so the turn is 4 at x = 130 and
        // -4 at x = 930: the two sides lean opposite ways.
        foreach (var (x, y, size, color) in ((int, int, int, string)[])
            [(130, 1120, 230, "FF8C5C"), (930, 1110, 260, "9C6CF0"), (1010, 1230, 190, "FF8C5C"), (60, 1270, 200, "F0609C")])
            canvas.Toadstool(x, y, size, (540 - x) / 90, Hex(color), glows: true);
        // The dimming covers this one call only. Window, door and fan come later and keep their
        // full colours.
        using (canvas.Dimmed(Hex("E4B0DC"))) canvas.Toadstool(540, 1340, 940, 0, Hex("F04C9C"), glows: false);
        canvas.LightFan(new(540, 840), 620, Hex("C07038"), (20, 0), (50, 110), (90, 150), (130, 110), (160, 0));
        // Unlike in LampOak, this comes before the window and the door, so they are not darkened
        // with the rest.
        canvas.Falloff(new(540, 900), 1500, "FFFFFF F8FFFF B0D0E8 7C9CCC");
        canvas.ForestWindow(Around(540, 1040, 100, 110), 50, isLit: true);
        // The box is 124 wide and its rounding is 62, half of that, which makes the top a full
        // arch. It ends at y = 1340, where the mushroom stands.
        canvas.Box(new(478, 1170, 602, 1340), 62, Hex("FFC060"), Hex("D8603C"), Hex("8C2C4C"));
        canvas.Ball(580, 1260, 9, Hex("FFF0B0"), Hex("D88040"));
    }

    /// <summary>
    /// Paints clouds and rain at the top, grass, snail and toadstools at the bottom. The rain
    /// starts no lower than y = 289 and ends no lower than 378.
    /// </summary>
    static void SnailInRain(SKCanvas canvas)
    {
        foreach (var (x, y, width) in ((int, int, int)[])[(520, -130, 420), (60, -20, 520), (980, 0, 560)]) canvas.Billow(x, y, width, Hex("8CC8E8"), Hex("2C4C98"));
        var chance = new Random(8);
        for (var i = 0; i < 70; i++)
        {
            // The draws happen from left to right: x, y, length. Swapping them would change every
            // drop.
            float x = chance.Next(1100), y = chance.Next(-20, 290), length = chance.Next(30, 90);
            // A drop slants to the left by a fifth of its length. It is fainter the lower it
            // starts, from alpha 158 at y = -20 to 34 at y = 289, so the cast to byte cannot
            // overflow.
            canvas.Straight(x, y, x - length * 0.2f, y + length, 3, Hex("C8F4FF", (byte)(150 - y * 0.4f)));
        }
        Grass(canvas, Hex("7CE8C0"), Hex("14446C"));
        using (canvas.At(830, 1368, scale: 1.3f)) canvas.RacingSnail();
        foreach (var (x, y, size, turn, color) in ((int, int, int, int, string)[])
            [(120, 1640, 230, -8, "F0609C"), (250, 1720, 130, 6, "FFA04C"), (960, 1660, 250, 8, "9C6CF0"), (830, 1740, 120, -6, "F0609C"), (60, 1860, 190, -12, "9C6CF0"), (1010, 1890, 200, 10, "FFA04C")])
            canvas.Toadstool(x, y, size, turn, Hex(color), glows: true);
        Fireflies(canvas, 30);
    }

    /// <summary>The night watchman sleeps, and his house goes on shining.</summary>
    static void SnailLamp(SKCanvas canvas)
    {
        canvas.Backcloth(SceneFrame.Top, 1100, Colors("3C1450 6C2464 A84474 F08C7C"));
        Trunks(canvas, Hex("A84C80"), (90, 1050, 60), (250, 1020, 44), (960, 1050, 70));
        canvas.Hill(new(1060, 20, 1), Hex("C0607C"), Hex("6C2C74"), edge: 6);
        // Before the glow and the snail, so that neither is darkened by it.
        canvas.Falloff(new(640, 1000), 1500, "FFFFFF FFF0E8 E8B0CC A878B8");
        canvas.Glow(640, 970, 760, Hex("FFB060", 170), Hex("FF8050", 70), Hex("FF8050", 0));
        // Moves everything up to the end of the method down by 290. The shell, given at y = 730,
        // lands at 1020, close to the middle of the glow, which was painted unshifted.
        using var lower = canvas.At(0, 290);
        canvas.Oval(560, 1170, 520, 50, Hex("3C1040", 190), blur: 24);
        // The shell comes before the body, which then covers its lower edge.
        Shell(canvas, 660, 730, 290);
        canvas.Body("M40 1160Q60 1090 90 1000Q70 800 200 780Q330 780 330 920Q350 1040 560 1060Q900 1040 1070 1170Q700 1200 160 1180Q70 1190 40 1160Z", Hex("E890A8"));
        foreach (var (x, y, half) in ((int, int, int)[])
            [(420, 1110, 18), (520, 1090, 12), (640, 1120, 20), (760, 1100, 14), (880, 1130, 17)])
            canvas.Oval(x, y, half * 1.6f, half, Hex("FFC0C0", 110), blur: 2);
        using (var stalks = Svg("M150 800Q110 690 60 700M236 790Q260 680 320 690")) canvas.BentRod(stalks, 34, Hex("E890A8"));
        using (var sleep = Svg("M116 890Q144 920 174 892M226 890Q254 920 284 890M176 950Q200 972 226 950")) canvas.ShapeLine(sleep, 13, Hex("5C2058"));
        foreach (var x in (int[])[110, 290]) canvas.Oval(x, 940, 26, 18, Hex("FF6C80", 150), blur: 6);
    }

    /// <summary>
    /// Frames the snail with jungle leaves and adds a second light at the bottom, with moths around
    /// it.
    /// </summary>
    static void MothsAroundLantern(SKCanvas canvas)
    {
        foreach (var (x, y, length, turn, cut) in ((int, int, int, int, JungleLeafCut)[])
            [
                (-70, -150, 480, 122, JungleLeafCut.Banana), (90, -290, 460, 164, JungleLeafCut.Monstera), (1150, -140, 500, 238, JungleLeafCut.Banana), (980, -290, 480, 198, JungleLeafCut.Monstera),
                (-60, 1760, 460, 30, JungleLeafCut.Banana), (1140, 1740, 480, -32, JungleLeafCut.Banana), (-40, 1990, 480, 48, JungleLeafCut.Monstera), (1120, 1990, 500, -46, JungleLeafCut.Monstera),
                (180, 2230, 420, 12, JungleLeafCut.Banana), (900, 2230, 440, -14, JungleLeafCut.Banana),
            ])
            canvas.JungleLeaf(x, y, length, turn, 0.2f * MathF.Sign(540 - x), Hex(cut == JungleLeafCut.Banana ? "C8508C" : "7C48A8"), cut);
        canvas.Oval(660, 1908, 200, 20, Hex("FFB060", 110), blur: 20);
        canvas.FoxWoodsLantern(660, 1910, 84, isLit: true);
        foreach (var (x, y, size, turn) in ((int, int, int, int)[])
            [(400, 1650, 100, 30), (730, 1720, 80, -40), (440, 1830, 60, 70), (690, 1560, 60, -10), (330, 60, 90, 40), (770, -30, 80, -30), (640, 130, 50, 10)])
            Moth(canvas, x, y, size, turn);
        Fireflies(canvas, 40);
    }

    /// <summary>It stands with its roots spread, and its arms out to both upper corners.</summary>
    static void Oak(SKCanvas canvas)
    {
        // One closed outline for trunk, arms and roots. The shadow, the bark and the clip all take
        // it from here.
        const string outline = "M60 1230Q300 1150 330 960Q376 700 330 470Q270 250-80 150V-30Q220 60 410 240Q460 60 420-280H640Q620 60 700 240Q860 60 1160-30V150Q800 270 750 480"
            + "Q706 700 750 960Q790 1150 1020 1230Q800 1220 720 1170Q630 1230 540 1180Q450 1230 370 1170Q280 1220 60 1230Z";
        using var oak = Svg(outline);
        using (canvas.At(0, 14)) canvas.ShapeLine(oak, 30, Hex("0C3848", 150), blur: 16);
        canvas.Across(outline, "7CA068 94704C B87C54 A06848 6C4848 4C5058");
        using var inside = canvas.Inside(oak);
        // Nineteen grooves, drawn together at the waist and spread at both ends. The outermost
        // runs from x = 1008 at the roots through 756 at y = 700 to 1350 at the top, and the clip
        // cuts what leaves the wood. Dark and light ones alternate, which gives the bark its
        // relief.
        for (var i = -9; i <= 9; i++)
        {
            var x = 540 + i * 24;
            using var groove = Svg($"M{540 + i * 52} 1240Q{x + i * 8} 1000 {x} 700T{540 + i * 30} 180T{540 + i * 90}-120");
            canvas.ShapeLine(groove, 9, i % 2 == 0 ? Hex("54343C", 120) : Hex("E0A878", 90));
        }
        foreach (var (x, y, half) in ((int, int, int)[])[(150, 110, 190), (930, 110, 190), (240, 1180, 160), (860, 1190, 140)]) canvas.Oval(x, y, half, 40, Hex("8CD468", 170), blur: 16); // moss
    }

    /// <summary>It stands on (x, foot). Its lid lies beside it.</summary>
    static void Jar(SKCanvas canvas, float x, float foot, float height)
    {
        // All that follows is drawn in a space where the jar is about 100 high, so line widths and
        // fireflies grow with it.
        using var place = canvas.At(x, foot, scale: height / 100);
        canvas.Glow(0, -50, 150, Lime.WithAlpha(150), Lime.WithAlpha(40), Lime.Clear());
        canvas.Oval(0, 0, 46, 7, Hex("0C1C50", 190), blur: 4);
        using var glass = Svg("M-26-98H26Q24-84 36-78Q42-74 42-64V-10Q42 0 30 0H-30Q-42 0-42-10V-64Q-42-74-36-78Q-24-84-26-98Z");
        canvas.Shape(glass, Hex("E8FFF0", 120), Hex("C8F4B0", 150), Hex("90D8C0", 170));
        // Light and fireflies lie between the filled glass and its outline and highlights, so they
        // appear to be inside.
        canvas.Glow(0, -36, 44, Hex("FFFFD8", 240), Lime.WithAlpha(120), Lime.Clear());
        var chance = new Random(3);
        // The range keeps their centres within the glass, whose walls are at -42 and 42 and whose
        // neck begins at y = -84.
        for (var i = 0; i < 14; i++) canvas.Firefly(chance.Next(-30, 31), chance.Next(-84, -8), chance.Between(1.6f, 3));
        canvas.ShapeLine(glass, 2.4f, Hex("F4FFFF", 210));
        canvas.Straight(-33, -62, -33, -16, 5, White.WithAlpha(170));
        canvas.OvalLine(0, -98, 26, 5, 3, White.WithAlpha(230));
        // Nested in the jar's own space, so (66, -16) are jar units. It is declared after place
        // and therefore closed before it, as the canvas's stack of states requires.
        using var lid = canvas.At(66, -16, turn: 64);
        canvas.Box(new(-28, -7, 28, 7), 4, Hex("FFD890"), Hex("C87C58"));
        canvas.Oval(0, -7, 28, 5, Hex("FFE8B0"));
    }

    /// <summary>
    /// Widens towards the viewer: the function gives about 58 at y = 1350 and 292 at y = 2240. Both
    /// painters of the pond scene call it, so water and grass share the same banks. The caller
    /// disposes of the path.
    /// </summary>
    static SKPath MoonBrook() => LaneArt.Edges("M560 1350C580 1440 420 1480 470 1580S740 1760 600 2240", 0.5f, y => (y - 1130) / 3.8f).Strip();

    /// <summary>A tube that winds inwards, each coil along the one before. The light in it shines through, least at the edges.</summary>
    static void Shell(SKCanvas canvas, float x, float y, float radius)
    {
        // The angles are in degrees, from 120 to 1320, so the tube makes three and a third turns.
        // There have to be as many colours in light as there are layers.
        const int layers = 7, start = 120, end = 1320;
        // After 420 degrees the size is down to 1/e, after a full turn to 0.42. The tube reaches
        // 0.41 of its size to either side, so the next coil's outer edge (0.42 * 1.41 = 0.60) just
        // meets the inner edge of the one before (0.59).
        const float shrink = 420;
        var light = Colors("A03050 CC4850 EC6C44 FF8C40 FFA448 FFBC58 FFD070");
        // Layer by layer over the whole spiral, not disc by disc: otherwise the dark edge of each
        // disc would cover the light of its neighbour. Each layer is narrower and brighter, and
        // dividing by 7.5 leaves the last a fifth of the width.
        for (var layer = 0; layer < layers; layer++)
        {
            for (var turn = start; turn < end; turn += 3)
            {
                var size = radius * MathF.Exp((start - turn) / shrink);
                var spot = OnCircle(x, y, size, turn);
                canvas.Disc(spot.X, spot.Y, size * 0.41f * (1 - layer / 7.5f), light[layer]);
            }
        }
        // Ribs across the tube, one every 18 degrees. They stay inside its edges (0.66 to 1.36 of
        // the size) and slant by 10 degrees, following the winding.
        for (var turn = start; turn < end; turn += 18)
        {
            var size = radius * MathF.Exp((start - turn) / shrink);
            SKPoint inner = OnCircle(x, y, size * 0.66f, turn - 7), outer = OnCircle(x, y, size * 1.36f, turn + 3);
            canvas.Straight(inner.X, inner.Y, outer.X, outer.Y, size * 0.035f, Hex("A83850", 110));
        }
    }

    /// <summary>
    /// Paints one wing pair per side by multiplying each x by -1 or 1. The body comes last and
    /// hides the seam. The glow is placed before the shift, so it takes the canvas's coordinates
    /// and not the moth's.
    /// </summary>
    static void Moth(SKCanvas canvas, float x, float y, float size, float turn)
    {
        canvas.Glow(x, y, size, Hex("FFD0A0", 110));
        using var place = canvas.At(x, y, turn, size / 100);
        foreach (var side in (int[])[-1, 1])
        {
            using var wings = Svg($"M0-6Q{side * 20}-60 {side * 62}-44Q{side * 66}-10 {side * 30} 4Q{side * 50} 30 {side * 30} 46Q{side * 8} 40 0 10Z");
            canvas.RoundedShape(wings, 5, Hex("FFF0D0"), Hex("FFC09C"), Hex("E87C90"));
            canvas.Disc(side * 42, -28, 7, Hex("C8507C"));
        }
        canvas.Box(new(-5, -18, 5, 26), 5, Hex("8C4468"));
    }

    /// <summary>
    /// Paints the trunks into a layer of their own, which is tinted as a whole when Restore puts it
    /// back. SrcATop colours only what has been painted, so the gaps stay clear, and an alpha of
    /// 150 takes the trunks 59 percent of the way to the colour. The paint has to outlive nothing
    /// but SaveLayer and is disposed of at the end.
    /// </summary>
    static void Trunks(SKCanvas canvas, SKColor color, params (int X, int Foot, int Width)[] trunks)
    {
        using var mist = new SKPaint { ColorFilter = SKColorFilter.CreateBlendMode(color.WithAlpha(150), SKBlendMode.SrcATop) };
        canvas.SaveLayer(mist);
        foreach (var (x, foot, width) in trunks) canvas.Trunk(x, foot, width, 1500, color, gnarls: 5);
        canvas.Restore();
    }

    /// <summary>At both sides. The nearest are almost in the dark.</summary>
    static void Ferns(SKCanvas canvas, SKColor far, SKColor near)
    {
        // From far to near. The mix follows the foot: 0.03 at y = 1620, 0.79 at y = 2150.
        foreach (var (x, y, size) in ((int, int, int)[])
            [(30, 1640, 230), (1050, 1620, 250), (-10, 1800, 300), (1090, 1800, 320), (130, 1960, 260), (960, 1980, 280), (0, 2130, 380), (1080, 2150, 400)])
            canvas.Fern(x, y, size, far.Mix(near, (y - 1600) / 700f));
    }

    /// <summary>Higher at both sides. What shines above it touches its tips.</summary>
    static void Grass(SKCanvas canvas, SKColor lit, SKColor shaded)
    {
        const int top = 1790, depth = 520, blades = 900, blade = 115;
        var chance = new Random(6);
        // The blades go from back to front, so each row covers the feet of the one behind it.
        for (var i = 0; i < blades; i++)
        {
            float down = i / (float)blades, x = chance.Next(-20, 1100), aside = MathF.Abs(x - 540) / 540;
            // In the middle the first blades stand at y = 1790, at x = 0 they stand 210 higher,
            // because aside is squared and rises steeply only near the sides. Nearer blades are up
            // to half as large again.
            using var place = canvas.At(x, top - 210 * aside * aside + depth * down, chance.Next(-24, 25), chance.Between(0.7f, 1.3f) * (1 + 0.5f * down));
            using var outline = Svg($"M-9 0Q-6-70 {chance.Next(-30, 31)} {-blade}Q8-60 9 0Z");
            canvas.Shape(outline, lit.Mix(shaded, 0.75f * down), shaded.Mix(lit, 0.3f * (1 - down)));
        }
    }

    /// <summary>Around the board, never before it.</summary>
    static void Fireflies(SKCanvas canvas, int count)
    {
        // The count is also the seed, so scenes that ask for 40 get the same scatter. Every third
        // firefly goes above y = 170, the others below 1350, and the band between stays free of
        // their centres: 14 above and 26 below for a count of 40.
        var chance = new Random(count);
        for (var i = 0; i < count; i++) canvas.Firefly(chance.Next(1080), i % 3 == 0 ? chance.Next(-230, 170) : chance.Next(1350, 2150), chance.Between(4, 10));
    }
}

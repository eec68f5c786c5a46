/*
 * Builds a night scene from one picture of the wood that is painted more than once. DrawLand lays
 * the sky, then the wood under the Night filter; Shine paints the same wood again without that
 * filter, inside a circle of light. The constructor registers its things through Put, which gives
 * each a light and a drawing, and Movements adds smoke, flame, tail and fireflies under the same
 * ids. The repeated wood must match itself, so its scatter comes from Random with fixed seeds.
 * Things are drawn around the middle of their foot, land and movements in the picture's
 * coordinates.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>
/// A clearing in a night wood. The wood is painted in its full colours; the night lies over it as a filter, and what is restored
/// takes the night away around itself.
/// </summary>
sealed class FoxWoods : Place
{
    static readonly SKColorFilter Night = ColorChange.Mute(0.62f, 0.40f, 0.50f, 0.98f);

    /// <summary>For what waits: nearer than the trees, it must be recognisable.</summary>
    static readonly SKColorFilter Moonlight = ColorChange.Mute(0.6f, 0.62f, 0.62f, 0.92f);

    static readonly SKColor Firelight = Hex("FFDCA8"), Candlelight = Hex("FFEBBC"), Mushroomlight = Hex("A0FFF0"), Bark = Hex("B0703E");

    /// <summary>From the hut's door over the clearing to the foot of the picture.</summary>
    const string Trail =
        "M664 846C640 930 560 960 470 1010C300 1060 205 1120 212 1210C220 1330 400 1340 420 1440C430 1560 300 1640 330 1800Q350 1960 260 2200" +
        "H640Q700 1960 640 1800C590 1660 620 1560 640 1440C680 1340 872 1320 872 1200C872 1110 790 1070 700 1020C690 950 735 900 742 846Z";

    /// <summary>
    /// Den paints this outline and MoonOnTheTrail cuts it out of the moonlight, so a change here
    /// reaches both.
    /// </summary>
    const string Bank = "M640 1206Q716 1196 734 1120Q780 1020 880 1016Q960 1010 1100 960V1270Q900 1290 800 1240Q720 1226 640 1206Z";

    public FoxWoods()
    {
        // The ids do not follow the order of the calls. Movements refers to 1, 6, 7 and 8, and Put
        // treats 1 apart, so a renumbering here must be carried over there. After the id come the
        // middle, the foot, the width and the height in the picture; the last number is the reach
        // of the light.
        Put(6, 700, 850, 420, 450, ForestHutArt.ForestHut, Candlelight, 430);
        Put(3, 335, 700, 270, 300, ProfessorUma, Candlelight, 250);
        Put(5, 330, 960, 300, 240, Sized(0.86f, StoryTentArt.StoryTent), Firelight, 340);
        Put(4, 254, 1180, 176, 176, Sized(0.86f, GlowingMushrooms), Mushroomlight, 300);
        Put(1, 540, 1195, 290, 340, (canvas, isWorn) => canvas.Campfire(0, -18, 290, !isWorn), Firelight, 640);
        Put(8, 785, 1215, 210, 235, Felix, Candlelight, 320);
        Put(2, 394, 1322, 220, 130, Sized(0.84f, SittingLog), Candlelight, 320);
        Put(7, 650, 1412, 128, 134, Sized(0.84f, Iggy), Hex("F0FFA8"), 340);
        Movements();
    }

    public override SKPoint[] Feet => [new(248, 1515), new(830, 1515)];

    public override SKColor LightOnPeople => Hex("E8E0FC");

    public override SceneAir Air => SceneAir.Fireflies;

    /// <summary>
    /// The scale works around the origin, which Put has already moved to the foot, so a thing
    /// shrinks without leaving the ground. Put's box is not scaled along: the tent's ridge at -250
    /// comes to -215, inside a box 240 high.
    /// </summary>
    static Action<SKCanvas, bool> Sized(float size, Action<SKCanvas, bool> draw) => (canvas, isWorn) =>
    {
        using var place = canvas.At(0, 0, scale: size);
        draw(canvas, isWorn);
    };

    void Movements()
    {
        // Just above the hut's chimney: 700 + 108 and 850 - 300 put the chimney's origin at (808,
        // 550), and it rises 68 from there with a slight tilt. If the hut moves, this point must
        // be moved by hand.
        Smoke(6, 822, 470, radius: 30, color: Hex("EFE4FF"));
        // The flame belongs on the campfire's wood: its foot 1195 and the offset -18 give 1177,
        // and 290 is the size passed to Campfire too.
        Moving(1, new(462, 952, 618, 1190), Motion.Breathe(new(540, 1174), 0.14f, 0.7f), canvas => canvas.Flame(540, 1177, 290));
        Moving(8, new(790, 1045, 925, 1235), Motion.Sway(new(805, 1209), 5, 1.8f), canvas =>
        {
            // The same origin that Put gives the fox, repeated because a movement does not pass
            // through Put.
            using var place = canvas.At(785, 1215);
            canvas.FoxTail();
        }, isBehind: true);
        // Different starts keep the four from bobbing in step. Each pass has its own x and y, so
        // each stored callback keeps its own place.
        foreach (var (x, y, start) in ((int, int, float)[])[(530, 1290, 0), (712, 1300, 0.4f), (540, 1390, 0.7f), (736, 1360, 0.2f)])
            Moving(7, Around(x, y, 40, 40), Motion.Bob(26, 3.4f, start), canvas => canvas.Firefly(x, y, 7));
    }

    /// <summary>Its light reaches the land around its middle. Before, it stands in the night like everything else.</summary>
    void Put(int id, float x, float foot, float width, float height, Action<SKCanvas, bool> draw, SKColor light, float reach)
    {
        // x is the middle and foot the lower edge. For the campfire that gives 395 to 685 across
        // and 855 to 1195 down, so its light is centred at y 1025 and not on the ground.
        var box = new SKRect(x - width / 2, foot - height, x + width / 2, foot);
        Light(id, canvas => Shine(canvas, x, box.MidY, reach, light));
        Object(id, box, (canvas, isWorn) =>
        {
            // The burning fire gets no lit edge. What is worn, or stands farther back than y 1000,
            // gets a cool one, thinner below a width of 230. The rest are lit warmly from the
            // fire's side at x 540: the log at 394 gets 5, the fox at 785 gets -5.
            if (id == 1 && !isWorn) Draw();
            else if (isWorn || foot < 1000) canvas.WithLitEdge(width < 230 ? new(-2, -3) : new(-4, -4), Hex("D0E0FF", 190), Draw);
            else canvas.WithLitEdge(new(x < 540 ? 5 : -5, -3), Hex("FFE4A0", 210), Draw); // by the fire

            void Draw()
            {
                // The filter works on the layer, and so on the finished thing as a whole; with
                // null the colours pass unchanged.
                using var look = new SKPaint { ColorFilter = isWorn ? Moonlight : null };
                canvas.SaveLayer(look);
                // This scope must close before Restore, which takes back the latest saved state:
                // that has to be the layer by then.
                using (canvas.At(x, foot)) draw(canvas, isWorn);
                canvas.Restore();
            }
        });
    }

    static void Shine(SKCanvas canvas, float x, float y, float reach, SKColor light)
    {
        // Lays the daylight wood over the night one, only around this point and dyed by the light.
        // It fits because Wood depends on nothing but the canvas. The sky is not painted again.
        canvas.ShownBy(new(x, y), reach, () =>
        {
            using var dyed = canvas.Dimmed(light);
            Wood(canvas);
        }, core: 0.42f);
        canvas.Glow(x, y, reach * 0.8f, light.WithAlpha(60));
    }

    public override void DrawLand(SKCanvas canvas)
    {
        // Painted outside the layer, so Night does not mute the sky.
        Sky(canvas);
        using var night = new SKPaint { ColorFilter = Night };
        // The layer starts empty and gets its filter as a whole at Restore, so the wood and its
        // shade both belong between the two calls.
        canvas.SaveLayer(night);
        Wood(canvas);
        DeepShade(canvas);
        canvas.Restore();
        // Comes after Restore, or Night would dull the moonlight as well.
        MoonOnTheTrail(canvas);
    }

    /// <summary>On the trees around the clearing, so that it lies in a frame.</summary>
    static void DeepShade(SKCanvas canvas)
    {
        // SrcATop colours only what is already painted, so the caller needs a layer of its own.
        // There the shade falls on the wood and leaves the empty parts open to the sky.
        using var shade = new SKPaint { BlendMode = SKBlendMode.SrcATop };
        // Without positions the four colours lie evenly, at about 0, 383, 767 and 1150 from the
        // middle. The clearing stays nearly clear, with alpha 10 at 383, and beyond 1150 Clamp
        // holds the darkest.
        shade.Shader = SKShader.CreateRadialGradient(new(500, 900), 1150, [Hex("30185C", 0), Hex("30185C", 10), Hex("30185C", 110), Hex("241050", 190)], SKShaderTileMode.Clamp);
        canvas.DrawPaint(shade);
    }

    /// <summary>It lies on the clearing; what grows around stays in the dark.</summary>
    static void MoonOnTheTrail(SKCanvas canvas)
    {
        using SKPath bank = Svg(Bank);
        // This moves nothing; it saves the canvas so that the clip set next ends with the method.
        // The mist is cut by that clip too.
        using var clip = canvas.At(0, 0);
        canvas.ClipPath(bank, SKClipOperation.Difference, antialias: true);
        using var trail = Svg(Trail);
        using var light = new SKPaint { BlendMode = SKBlendMode.Screen, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 9) };
        // Under Screen black changes nothing, so the light dies out at y 1800, and Clamp leaves
        // the rest of the trail below as it was.
        light.Shader = SKShader.CreateLinearGradient(new(0, 840), new(0, 1800), Colors("A49CDC 6870B0 384078 000000"), SKShaderTileMode.Clamp);
        canvas.DrawPath(trail, light);
        foreach (var (x, y, half) in ((int, int, int)[])[(300, 880, 330), (760, 900, 300), (540, 1010, 260)]) // mist
            canvas.Oval(x, y, half, 22, Hex("C8D4FF", 70), blur: 18);
    }

    /// <summary>A fairy ring around the fire, and paper lanterns in the trees.</summary>
    public override void DrawFestive(SKCanvas canvas)
    {
        SKColor[] colors = [Hex("FF6FB0"), Hex("FFB03E"), Hex("5CE0C0"), Hex("A47CFF")];
        for (var i = 0; i < 15; i++)
        {
            if (i is 3 or 4 or 6 or 10 or 11) continue; // somebody stands there
            var place = OnCircle(0, 0, 1, i * 14 - 8);
            // The unit circle is stretched to 380 by 225, so the ring seems to lie on the ground.
            // The remainders vary the toadstools without chance: i = 5 gives size 61, turn 0 and
            // the second colour.
            canvas.Toadstool(542 + place.X * 380, 1205 + place.Y * 225, 46 + i * 7 % 20, i * 5 % 17 - 8, colors[i % 4], glows: true);
        }
        var random = new Random(8);
        for (var i = 0; i < 40; i++) canvas.Firefly(random.Next(1080), random.Next(900, 1900), random.Next(4, 8));
        (int X, int Y, int Color)[] lanterns =
            [(196, 300, 0), (286, 236, 1), (420, 190, 2), (560, 226, 3), (680, 180, 0), (800, 250, 1), (880, 330, 2)];
        // The box limits how far a lantern can paint around itself. It also cuts the cord at y -
        // 116, and the leaves that follow go over that end.
        foreach (var (x, y, color) in lanterns)
            using (canvas.Inside(new SKRect(x - 110, y - 116, x + 110, y + 110)))
            {
                canvas.PaperLantern(x, y, 62, colors[color]);
                canvas.Straight(x, y - 130, x, y - 30, 3.5f, Hex("E8C89A")); // its cord shines in its light
            }
        using var night = new SKPaint { ColorFilter = Night };
        // Under Night in a layer of their own these leaves match the crown, and DeepShade touches
        // nothing but them. Straight on the canvas it would darken the whole picture again.
        canvas.SaveLayer(night);
        foreach (var (x, y, _) in lanterns) canvas.Leaves(x, y - 134, 84, 60, 46, Hex("58BC5C"), isDense: false); // their threads come out of the crown
        DeepShade(canvas);
        canvas.Restore();
    }

    static void Sky(SKCanvas canvas)
    {
        canvas.Backcloth(0, 820, Colors("1B1658 3C3498 8468C8 F0A0B8 FFC8A8"));
        var random = new Random(4);
        // Arguments are worked out from left to right, so each star takes four numbers in a fixed
        // order; one call more or less would shift the stars after it. The moon comes later and
        // covers those behind it.
        for (var i = 0; i < 70; i++)
            canvas.Disc(random.Next(1080), random.Next(-240, 560), 1.5f + 2.5f * random.NextSingle(), White.WithAlpha((byte)random.Next(90, 230)));
        canvas.Glow(375, 420, 420, Hex("FFF6D0", 150));
        canvas.Disc(375, 420, 150, Colors("FFFDF0 FFE9A8"));
        foreach (var (x, y, radius) in ((int, int, int)[])[(300, 350, 24), (462, 470, 30), (440, 340, 14), (290, 470, 14)])
            canvas.Disc(x, y, radius, Hex("EBD390", 130));
        foreach (var (x, y, width) in ((int, int, int)[])[(250, 500, 130), (500, 360, 120), (600, 380, 150), (800, 250, 130), (450, 300, 60)])
            canvas.Oval(x, y, width, 9, Hex("E4DCFF", 90), blur: 7);
        // The farthest row goes first; each nearer one is lower, taller and darker, and overlaps
        // it.
        foreach (var (foot, height, color) in ((int, int, string)[])[(690, 200, "A090DC"), (750, 240, "6C70C4"), (800, 270, "4450A4")])
            canvas.FarFirs(foot, height, Hex(color), Hex(color).Mix(Hex("F0A8C8"), 0.5f));
    }

    /// <summary>The wood by daylight, without the sky behind it.</summary>
    static void Wood(SKCanvas canvas)
    {
        canvas.Hill(new Ridge(790, 14, 2), Hex("A2DC62"), Hex("2F8A5A"));
        foreach (var (x, foot, width) in ((int, int, int)[])[(930, 820, 74), (130, 850, 90), (1040, 880, 100)])
            canvas.Trunk(x, foot, width, 1100, Bark.Mix(Hex("8878B8"), 0.25f), gnarls: 9);
        foreach (var (x, size) in ((int, int)[])[(210, 130), (330, 100), (460, 120), (580, 90), (900, 150), (990, 120)])
            canvas.Shrub(x, 828, size, Hex("4CAE5A"), Hex("FF8AB4"));
        // Parsed once for two uses: Ground fills it and clips with it, Grass asks it where nothing
        // may grow.
        using var trail = Svg(Trail);
        Ground(canvas, trail);
        Grass(canvas, trail);
        // Goes before the trunk at x 36, which hides the end the branch grows from. In the same
        // way Den follows the trunk at x 1050, so that the bank covers its foot.
        Branch(canvas);
        canvas.Trunk(36, 1110, 190, 1400, Bark, gnarls: 4);
        canvas.Trunk(1050, 1180, 190, 1500, Bark, gnarls: 4);
        Den(canvas);
        Crown(canvas);
        Undergrowth(canvas);
    }

    static void Ground(SKCanvas canvas, SKPath trail)
    {
        // The blurred line goes first; the trail then covers its inner half and leaves a soft
        // green rim outside.
        canvas.ShapeLine(trail, 22, Hex("B8D868", 200), blur: 9);
        canvas.Shape(trail, Hex("F2D08E"), Hex("DFA86E"), Hex("A86A5A"));
        using var clip = canvas.Inside(trail);
        var random = new Random(9);
        for (var i = 0; i < 150; i++)
        {
            // y runs from 860 to about 2112 while the largest possible size grows from 4 to nearly
            // 19, so stones look nearer towards the foot. What falls beside the trail is lost to
            // the clip.
            float y = 860 + i * 8.4f, x = random.Next(210, 870), size = 4 + i * 0.1f * random.NextSingle();
            canvas.Oval(x + 1, y + 3, size * 1.5f, size * 0.8f, Hex("8A4A50", 110));
            canvas.Oval(x, y, size * 1.5f, size * 0.8f, Hex(i % 3 == 0 ? "F4D4A8" : "CC9470"));
        }
        using var walk = Svg("M470 2130Q540 1900 470 1740Q430 1600 520 1460Q600 1330 740 1240");
        canvas.Tracks(walk, 26, Hex("8A4A50", 150));
    }

    static void Grass(SKCanvas canvas, SKPath trail)
    {
        const int count = 240;
        var random = new Random(5);
        for (var i = 0; i < count; i++)
        {
            // The cast matters, since whole numbers would divide to 0. The power crowds the far
            // rows: i = 120 gives 0.5, then about 0.38, so y is near 1247 instead of 1380.
            var near = MathF.Pow(i / (float)count, 1.4f);
            float x = random.Next(1080), y = 830 + near * 1100;
            if (trail.Contains(x, y)) continue;
            if (i % 5 > 0) canvas.GrassTuft(x, y, 22 + near * 30, Hex("58B84E"), random);
            else canvas.Flower(x, y, 14 + near * 18, Hex(i % 10 == 0 ? "FF9ACC" : "FFF6D8"));
        }
    }

    /// <summary>The fox's home, in a bank between the roots.</summary>
    static void Den(SKCanvas canvas)
    {
        canvas.Body(Bank, Hex("78C04E"));
        using var hole = Svg("M744 1208Q734 1086 836 1070Q930 1066 928 1210Q836 1226 744 1208Z");
        canvas.Shape(hole, Hex("3A1A50"), Hex("6C3468"));
        foreach (var root in (string[])["M790 1062Q728 1100 722 1214Q738 1226 756 1212Q758 1130 812 1076Z", "M880 1058Q950 1090 958 1220Q936 1232 918 1214Q926 1130 864 1078Z"])
            canvas.Body(root, Bark);
        // The middle bunch comes last and lies over its neighbours. The remainders 5, 2 and 0 set
        // them at 1045, 1054 and 1060.
        foreach (var x in (int[])[775, 905, 840]) canvas.Leaves(x, 1060 - x % 7 * 3, 100, 56, 26, Hex("64BC52"));
        var random = new Random(3);
        foreach (var x in (int[])[660, 684, 706, 944, 972]) canvas.GrassTuft(x, 1218 + x % 7, 34, Hex("5CB04E"), random);
        canvas.Shrub(1000, 1124, 160, Hex("4CAE5A"), Hex("FF8AB4"));
    }

    static void Branch(SKCanvas canvas)
    {
        using var branch = Svg("M-20 760Q130 600 300 592Q410 586 490 536Q420 614 310 624Q190 640 110 860Z");
        canvas.Body(branch, Bark);
        canvas.Leaves(500, 520, 110, 70, 30, Hex("5CB85A"));
    }

    static void Crown(SKCanvas canvas)
    {
        foreach (var (x, y, width, height) in ((int, int, int, int)[])
        [
            (30, 360, 240, 260), (1060, 400, 260, 320), (330, 10, 400, 200), (780, 20, 400, 220), (90, 100, 420, 330), (1000, 110, 420, 380), (540, -160, 1400, 300),
        ])
            canvas.Leaves(x, y, width, height, 58, Hex("58BC5C"));
    }

    static void Undergrowth(SKCanvas canvas)
    {
        foreach (var (x, y, size) in ((int, int, int)[])[(110, 1180, 120), (1000, 1300, 130), (480, 856, 60), (960, 900, 90), (170, 900, 80)])
            canvas.Fern(x, y, size, Hex("5CC05A"));
        foreach (var (x, y, size) in ((int, int, int)[])[(190, 1660, 170), (890, 1680, 180), (60, 1560, 150), (1030, 1560, 150)])
            canvas.Fern(x, y, size, Hex("4CAE58"));
        foreach (var (x, y, size, turn) in ((int, int, int, int)[])[(264, 1740, 70, -6), (318, 1764, 46, 10), (802, 1750, 54, -8), (850, 1780, 80, 6)])
            canvas.Toadstool(x, y, size, turn, Hex("F0543E"), glows: false);
        foreach (var x in (int[])[20, 1060])
        {
            using var upwards = canvas.At(x, 2010, 180);
            canvas.Leaves(0, 0, 520, 560, 100, Hex("3E9E58"));
        }
    }

    static void ProfessorUma(SKCanvas canvas, bool isWorn)
    {
        // Raises the origin from the foot of the box to the branch: 700 - 100 is y 600, about
        // where Branch passes at x 335. The lantern hangs in the space below.
        using var branch = canvas.At(0, -100);
        canvas.Straight(92, -12, 92, 20, 4, Hex("8A4E3C"));
        canvas.FoxWoodsLantern(92, 92, 74, !isWorn);
        using (canvas.At(-98, 7, turn: -7)) canvas.BookPile(0, 0, 74, Colors("3E8EE0 E0487A 58BC5C"));
        if (isWorn)
        {
            canvas.Eyes(165, -80, 13);
            return;
        }
        // Set after the lantern and the books, so it enlarges only what Creatures.Uma paints.
        canvas.Scale(1.15f);
        Creatures.Uma(canvas);
    }

    static void GlowingMushrooms(SKCanvas canvas, bool isWorn)
    {
        var color = isWorn ? Hex("A88C9C") : Hex("22B4EC");
        if (!isWorn)
        {
            foreach (var (x, y, size, turn) in ((int, int, int, int)[])[(-56, -22, 80, -14), (64, -14, 100, 14), (0, 0, 186, 0)])
                canvas.Toadstool(x, y, size, turn, color, glows: true);
            return;
        }
        canvas.Toadstool(-66, -16, 80, -74, color, glows: false); // fallen over
        // The scope ends the clip, so the bites cut this toadstool and not the snail after it.
        using (canvas.At(0, 0))
        {
            using var bites = new SKPathBuilder();
            foreach (var (x, y, radius) in ((int, int, int)[])[(78, -150, 30), (50, -172, 24), (96, -112, 26)]) bites.AddCircle(x, y, radius);
            using var eaten = bites.Detach();
            canvas.ClipPath(eaten, SKClipOperation.Difference, antialias: true);
            canvas.Toadstool(0, 0, 186, 12, color, glows: false);
        }
        canvas.Stand("snail", 72, 2, 62); // it had supper
    }

    static void SittingLog(SKCanvas canvas, bool isWorn)
    {
        canvas.LogBench(isWorn);
        if (isWorn) return;
        canvas.Thing("violin", -52, -56, 134, turn: -18, shadow: 7, filter: SKColorFilter.CreateLighting(White, Hex("50300C"))); // it leans on the log
    }

    static void Iggy(SKCanvas canvas, bool isWorn)
    {
        if (isWorn)
        {
            // The order hides him: leaves, a dark hollow, the eyes in it, then more leaves over
            // the lower edge.
            LeafHeap(canvas, [(-44, -34, 200), (42, -36, 60), (-20, -60, 150), (22, -64, 20), (0, -72, 280)]);
            canvas.Oval(0, -40, 32, 22, Shadow);
            canvas.Eyes(0, -42, 12);
            LeafHeap(canvas, [(-58, -12, 90), (56, -10, 130), (-26, -10, 30), (24, -8, 250), (0, -4, 170)]);
            return;
        }
        canvas.Hedgehog();
    }

    static void LeafHeap(SKCanvas canvas, (int X, int Y, int Turn)[] leaves)
    {
        foreach (var (x, y, turn) in leaves) canvas.Thing("fallen-leaf", x, y, 70, turn, shadow: 3);
    }

    /// <summary>
    /// The tail that sways is painted from Movements under id 8, so moving the fox means changing
    /// both places.
    /// </summary>
    static void Felix(SKCanvas canvas, bool isWorn)
    {
        if (isWorn)
        {
            canvas.Eyes(50, -72, 16);
            return;
        }
        canvas.SittingFox();
    }
}

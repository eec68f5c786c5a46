/*
 * Draws a queue of animals on a rolled-out bandage, from a clinic's door down to a brook, in rain
 * and in sun. The constructor ties drawings to position numbers, and a flag tells a drawer whether
 * to show the worn or empty look or the finished one. DrawLand tints a recorded sunny land, adds
 * dusk, shower and bench, while Sneezed, the light of position 4, paints the cleared land over all
 * that. Hilltop, Queue and the fixed points are shared by both, so shapes and shadows meet only
 * while those agree. Painting runs from back to front, and random details use fixed seeds, so they
 * repeat on every drawing.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>
/// It rains on whoever waits, until the vet's largest patient sneezes the whole shower over the hills. The waiting room was full long ago,
/// so a bandage has been rolled out around her, and everybody queues on it.
/// </summary>
sealed class VetsMeadow : Place
{
    /// <summary>Under the pony one keeps dry.</summary>
    static readonly SKPoint Seat = new(728, 1284);

    /// <summary>Of the chick, who has never been so far from home.</summary>
    static readonly SKPoint Waiting = new(864, 1338);

    /// <summary>Of the pony, whose colds are larger than she is.</summary>
    static readonly SKPoint Hooves = new(692, 1144);

    /// <summary>Of the goat.</summary>
    static readonly SKPoint Grazing = new(338, 1112);

    /// <summary>Of the clinic. The whole queue leads there.</summary>
    static readonly SKPoint Door = new(644, 806);

    /// <summary>On the ambulance.</summary>
    static readonly SKPoint Lamp = new(320, 755);

    static readonly SKColor Grass = Hex("6CC24E"), Mint = Hex("35C2B4"), Berry = Hex("F0445E"), Linen = Hex("FFF8EC");

    /// <summary>
    /// A land is recorded at its first use and then replayed, for every instance of the class.
    /// DrawLand plays the one without the rainbow, Sneezed the other.
    /// </summary>
    static readonly Lazy<SKPicture> SunnyLand = new(() => Land(hasRainbow: false)), ClearedLand = new(() => Land(hasRainbow: true));

    /// <summary>
    /// The order is the depth: the rainbow comes after the sky and before the valley, so that the
    /// hills stand in front of its ends.
    /// </summary>
    static SKPicture Land(bool hasRainbow) => NightRevealArt.Recorded(canvas =>
    {
        Sky(canvas);
        if (hasRainbow) canvas.Rainbow(new(640, 800), 610);
        Valley(canvas);
        Meadow(canvas);
        Fences(canvas);
        // Darkens the foreground from nothing at y 1540 to alpha 100 at the bottom. It comes last,
        // so that brook, ducks and roll sink into it together.
        canvas.Box(new(0, 1540, 1080, SceneFrame.Bottom), 0, Hex("123C5C", 0), Hex("123C5C", 100));
    });

    /// <summary>
    /// A number joins what belongs together: 4 is both Horse and Sneezed, 1 is Clinic and Lit, 7
    /// has the ambulance and its glimmer, 6 the cupboard and its hearts. Renumber one and its
    /// partner must follow, in Movements and Landmark too.
    /// </summary>
    public VetsMeadow()
    {
        Wait(1, new(390, 260, 916, 830), Clinic);
        // Sneezed paints the whole land, so it would wipe out the glow of Lit if it were painted
        // after it.
        Light(4, Sneezed);
        Light(1, Lit);
        Wait(7, new(166, 666, 430, 886), Ambulance);
        Wait(4, new(370, 762, 918, 1172), Horse);
        Wait(8, new(166, 884, 446, 1140), Goat);
        // Measured from Seat, so that it moves along with it: 636 to 820 across and 1112 to 1296
        // down.
        Wait(5, new(Seat.X - 92, Seat.Y - 172, Seat.X + 92, Seat.Y + 12), Cat);
        Wait(2, new(Waiting.X - 84, Waiting.Y - 180, Waiting.X + 84, Waiting.Y + 8), Chick);
        Wait(6, new(160, 1096, 344, 1400), Cupboard);
        Wait(3, new(690, 1350, 918, 1512), GuideDog);
        Movements();
        Agatha(3, 486, 1292, 0.58f); // the head nurse
        Price(4, 820, 905);
    }

    /// <summary>The last of the evening lies on the edges of whatever stands in the rain, and then the sun.</summary>
    void Wait(int positionId, SKRect box, Action<SKCanvas, bool> draw) => Object(positionId, box, (canvas, isWorn) =>
    {
        // The edge is lit from the upper right at dusk and from the upper left in the sun, the
        // side from which SunShadow throws its shadows. The flag is handed on unchanged, whether
        // the drawer calls it isWorn or isAway.
        if (isWorn) canvas.WithLitEdge(new(4, -5), Hex("FFC4B0", 200), () => WaitingLooks.InTheDark(draw, Hex("A8B0DC"))(canvas, isWorn));
        else canvas.WithLitEdge(new(-4, -4), Hex("FFFCE0", 190), () => draw(canvas, isWorn));
    });

    /// <summary>
    /// Sneezed lays shadows at 392 and 588 with numbers of its own, so moving these points means
    /// moving those as well.
    /// </summary>
    public override SKPoint[] Feet { get; } = [new(392, 1504), new(588, 1514)];

    /// <summary>
    /// The number of the pony, and of the light that clears the sky.
    /// </summary>
    public override int Landmark => 4;

    void Movements()
    {
        // The lamp's light is a glow in Ambulance, at this same point, and this adds the glimmer.
        Glimmer(7, Lamp.X, Lamp.Y, 22, Hex("C8F0FF"));
        // The second heart starts at 0.5, so the two don't rise in step. Each pass of the loop has
        // its own x and size, which the drawing keeps after the loop has ended.
        foreach (var (x, size, start) in ((int, int, float)[])[(178, 30, 0), (190, 22, 0.5f)]) // he purrs
            Moving(6, Around(x, 1150, size + 8, size + 8), Motion.Rise(40, 3, start), canvas => canvas.Thing("pink-heart", x, 1150, size, -12), isBehind: true);
        Glints(0, 40, (236, 1794), (616, 1812), (930, 1808));
    }

    /// <summary>As long as it rains.</summary>
    public override void DrawLand(SKCanvas canvas)
    {
        // Multiplies by the first colour and adds the second. White becomes 112, 134, 216 and
        // black 12, 14, 48, so even the deepest shade turns blue instead of staying black.
        using var rain = new SKPaint { ColorFilter = SKColorFilter.CreateLighting(Hex("6478A8"), Hex("0C0E30")) };
        canvas.DrawPicture(SunnyLand.Value, rain);
        // The same recording once more, so that the brighter patch fits the tinted land beneath it
        // line for line.
        canvas.Reveal(880, 800, 620, Hex("B880B0"), SunnyLand.Value); // the evening reaches in below the clouds
        Dusk(canvas);
        // Dusk has just covered the oak that the recording holds, so it is painted again. The hill
        // is cut out, because in the recording the meadow lies in front of the tree.
        using (var hill = Hilltop())
        using (new SKAutoCanvasRestore(canvas))
        {
            canvas.ClipPath(hill, SKClipOperation.Difference, antialias: true);
            // The layer gathers the whole tree and tints it once, with the paint the land had, so
            // that it matches what it stands on. It has to be restored before the clip around it
            // is lifted.
            canvas.SaveLayer(rain);
            Oak(canvas); // before the clouds
            canvas.Restore();
        }
        // The light is clipped to the strip, so the grass beside it stays dull. The ovals are a
        // fifth as high as they are wide, which lays them flat on the ground.
        using (var queue = Queue(1).Strip())
        using (canvas.Inside(queue))
            foreach (var (x, y, half, color) in ((int, int, int, string)[]) // the evening sky lies on the wet cloth
                [(330, 850, 260, "FF9C90"), (120, 1010, 150, "FF86A8"), (560, 1080, 300, "FFA07C"), (980, 1150, 200, "FF86A8"), (700, 1330, 300, "FF9C90"), (300, 1480, 200, "E884D0")])
                canvas.Oval(x, y, half, half * 0.2f, Hex(color, 120), blur: 34);
        // Multiplying can only darken. Close to (760, 900) hardly anything is lost, while at 1050
        // from there red and green keep about 44 percent, and Clamp holds that for whatever lies
        // farther out.
        using (var dark = new SKPaint { BlendMode = SKBlendMode.Multiply })
        using (var hill = Hilltop())
        {
            dark.Shader = SKShader.CreateRadialGradient(new(760, 900), 1050, Colors("FFF0F0 F0D0E4 A898D8 7070C0"), SKShaderTileMode.Clamp);
            canvas.DrawPath(hill, dark);
        }
        Shower(canvas);
        // The bench comes after the shower, so no streak crosses it, and since the dark above
        // didn't reach it, it is dimmed on its own. Sneezed draws the same bench undimmed.
        using var wet = canvas.Dimmed(Hex("8C98C8"));
        Bench(canvas);
    }

    static void Bench(SKCanvas canvas)
    {
        // Seat is where the basket stands, and the bench has its origin 59 below. Both hang on the
        // one point, so the basket stays on the bench when Seat moves.
        using var place = canvas.At(Seat.X, Seat.Y + 59);
        canvas.Scale(1.16f, 1.4f);
        canvas.Bench(0, 0, showsSeat: true);
    }

    static void Dusk(SKCanvas canvas)
    {
        // The last colour has alpha 0, so the dusk melts into the land at y 800 without a seam.
        canvas.Backcloth(SceneFrame.Top, 800, [Hex("2A2868"), Hex("5A4294", 250), Hex("B4609C", 235), Hex("FF9C80", 190), Hex("FFB888", 0)]);
        // The lower a cloud hangs, the more of the sunset it takes: about 0.11 with its foot at
        // 60, 0.8 at 450. A foot below 560 would ask for a share above 1.
        foreach (var (x, foot, width) in new[]
        {
            (120, 130, 560), (560, 60, 640), (1000, 150, 560), (330, 280, 520), (800, 300, 480), (40, 400, 420), (1080, 440, 420), (460, 450, 380),
        })
            canvas.Cumulus(x, foot, width, Hex("A08CCC").Mix(Hex("FFB49C"), foot / 560f), Hex("3C3A80"));
    }

    static void Shower(SKCanvas canvas)
    {
        // With a fixed seed the shower is the same at every drawing. One more call to chance
        // inside the loop would shift all the drops that follow.
        var chance = new Random(5);
        for (var i = 0; i < 260; i++)
        {
            // A drop farther down is nearer, so it is longer, wider and more slanted: at y 300
            // about 27 long and 1.8 wide, at the bottom about 86 and 3.5.
            float x = chance.Next(-20, 1120), y = chance.Next(300, 1900), near = y / 1900;
            canvas.Straight(x, y, x - 18 * near - 4, y + 70 * near + 16, 1.5f + 2 * near, Hex("D4ECFF", (byte)chance.Next(30, 90)));
            // Only one drop in four, and only below 900, where there is ground to hit. For the
            // nearest ones the ring lies at the streak's end, 22 to the left and about 85 down.
            if (i % 4 == 0 && y > 900) canvas.OvalLine(x - 22, y + 84, 6 + 12 * near, 2 + 4 * near, 2, Hex("D4ECFF", 90)); // it splashes
        }
    }

    /// <summary>The sun is low, up on the left.</summary>
    static void SunShadow(SKCanvas canvas, float x, float foot, float half, float length)
    {
        // A slanted strip: its upper edge lies under whoever stands there, its lower one is moved
        // right by length and down by 0.42 of it. The pony's length of 150 takes it 63 down. The
        // corners go round in order, or the strip would cross itself.
        using var shadow = Polygon([new(x - half, foot - 10), new(x + half, foot - 10), new(x + half + length, foot + length * 0.42f), new(x - half + length, foot + length * 0.42f)]);
        using var paint = new SKPaint { IsAntialias = true, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 9) };
        paint.Shader = SKShader.CreateLinearGradient(new(x, foot), new(x + length, foot + length * 0.42f), [Hex("5A3484", 150), Hex("5A3484", 20)], SKShaderTileMode.Clamp);
        canvas.DrawPath(shadow, paint);
    }

    /// <summary>Nobody runs away from the doctor.</summary>
    static void Fences(SKCanvas canvas)
    {
        foreach (var (left, right, level, height) in new[] { (930, 1090, 838, 50) })
        {
            // Fence and grass follow this one ridge, so neither floats when level changes.
            Ridge ground = new(level, 6, 2);
            canvas.Fence(left, right, ground, height);
            var chance = new Random(level);
            // The roots lie 4 to 15 below the ridge. The tufts draw from the same chance as their
            // heights, so adding one changes those to its right.
            for (var x = left - 10; x < right + 16; x += 6) // no two grow on one line, or the meadow would end there
                canvas.GrassTuft(x, ground.At(x) + 4 + chance.Next(height / 4), height * 0.36f, Grass.Mix(Hex("1C6E6A"), (level - 775) / 2900f), chance);
        }
    }

    static void Sky(SKCanvas canvas)
    {
        canvas.Backcloth(-160, 760, Colors("4650AE 5E74D0 8FB4F0 D2ECFA FFF4CC"));
        // The centre lies beyond the right edge, so only the near side of the dark is seen. The
        // rainbow is painted on it later.
        canvas.Glow(1120, 420, 900, Hex("3E3C96", 235), Hex("4A4AA8", 190), Hex("5A62C0", 0)); // the shower, on its way to the next valley
        canvas.Glow(0, 300, 760, Hex("FFFDF0"), Hex("C4EEFF", 230), Hex("8CCBFF", 120), Hex("8CCBFF", 0));
        foreach (var (x, foot, width) in new[]
        {
            (700, 60, 420), (1010, 90, 520), (830, 190, 400), (1060, 260, 420), (940, 330, 330), (1090, 440, 340), (590, 150, 260),
        })
            canvas.Cumulus(x, foot, width, Hex("8C90E6"), Hex("544EAE"));
        var chance = new Random(5);
        for (var i = 0; i < 90; i++) // it still rains there
        {
            // A narrow patch on the right, inside the dark glow. All these streaks have one slant
            // and one length, since they are too far off for any depth.
            float x = chance.Next(900, 1100), y = chance.Next(380, 620);
            canvas.Straight(x, y, x - 12, y + 40, 2.5f, White.WithAlpha(60));
        }
        // The rays come from outside the left edge, as the fan in Sneezed does, and the shadows
        // fall to the right to match.
        using (canvas.At(-60, 180, turn: 15)) canvas.Rays(0, 0, 1000, 18, Hex("FFFFF0", 90));
        canvas.Cumulus(290, 655, 250);
    }

    static void Valley(SKCanvas canvas)
    {
        // Hill and forest share the ridge, so that the trees stand on its edge.
        Ridge wood = new(672, 22, 4);
        canvas.Hill(new(615, 40, 1.4f), Hex("7C86D0"), Hex("A8C0E4"), edge: 3);
        canvas.Hill(wood, Hex("8ED0B0"), Hex("C8E88C"), edge: 4);
        canvas.Forest(wood, 36, 1, Colors("86D874 B2E06C 62C488"), Hex("A8E4E8", 50));
        canvas.CropField("M120 700Q260 676 420 696L470 800H60Z", new(300, 600), Hex("FFE27A"), Hex("B4DC70"));
        Oak(canvas);
    }

    /// <summary>
    /// Valley records it and DrawLand paints it again over the dusk. Both have to hit the same
    /// spot, so the numbers are here and nowhere else.
    /// </summary>
    static void Oak(SKCanvas canvas) => canvas.Tree(60, 862, 590, Grass);

    /// <summary>
    /// A new path at every call, for the caller to dispose. Meadow fills it, DrawLand cuts out and
    /// darkens it, Sneezed brightens it, so a change of outline reaches all of them.
    /// </summary>
    static SKPath Hilltop() => Svg("M-90 800Q160 730 420 728T820 715T1170 770V2260H-90Z");

    static void Meadow(SKCanvas canvas)
    {
        using var hill = Hilltop();
        canvas.Shape(hill, Colors("D8EE6C 8ED654 4CB25C 2C8C60 1A6A6C"));
        using SKPath queue = Cloth(1), trodden = Queue(1.14f).Strip();
        using (canvas.Inside(hill))
        {
            // The clip takes the outer half of the line, so the bright rim lies on the grass and
            // not in the sky.
            canvas.ShapeLine(hill, 16, Hex("FFFCC0", 200), blur: 4);
            canvas.Oval(660, 1120, 360, 120, Hex("F2F49A", 150), blur: 50); // where she stands
            canvas.Oval(90, 930, 210, 40, Hex("1C6E6A", 70), blur: 16); // the tree's shade
        }
        using var brook = Svg("M-60 1790Q120 1750 300 1776T640 1790T900 1760T1140 1740V1852Q1000 1852 900 1880T620 1900T320 1890T-60 1900Z");
        using var grazed = Svg("M420 900H880V1280H420ZM300 1420H500V1580H300Z"); // nothing grows behind whoever stands there
        // Queue widens with y, as things do when they come nearer: 90 at 800, about 228 at 1110,
        // 330 from 1420 on, times its argument. At 1.14 the lane is a little wider than the cloth,
        // which leaves a trodden border.
        var (left, right) = Queue(1.14f);
        // The lane once more, 80 lower. One edge runs down and the other back up, which closes the
        // outline. It has to reach farther than the 54 that Bandage builds its banks down, or
        // flowers would stand in them.
        using var bank = Polygon([.. left.Concat(right.Reverse()).Select(edge => edge with { Y = edge.Y + 80 })]);
        using SKPath lane = trodden.Op(bank, SKPathOp.Union), still = lane.Op(grazed, SKPathOp.Union), free = still.Op(brook, SKPathOp.Union);
        // Water goes first, so that flowers, grass and bandage can overlap its banks. The ducks
        // come last, to swim on top.
        Water(canvas, brook);
        canvas.PoppyMeadow(735, free, Grass, calm: 1.15f);
        // Each tuft takes its x as its seed, so it keeps its shape when another is added.
        foreach (var x in new[] { 186, 222, 252 }) canvas.GrassTuft(x, 1690, 84, Grass.Mix(Hex("1C6E6A"), 0.3f), new(x));
        Bandage(canvas, queue);
        // Has to follow the bandage: the middle of the queue ends at y 1650, between the roll's
        // 1610 and 1740, so the roll hides where the cloth stops.
        BandageRoll(canvas);
        foreach (var (x, y, size) in new[] { (210, 1852, 1.4f), (316, 1844, 0.88f), (390, 1838, 0.82f), (458, 1830, 0.78f) }) // a family that needs no doctor today
            using (canvas.At(x, y, scale: size)) canvas.PaddlingDuck(size > 1 ? White : Hex("FFEA6A"));
    }

    /// <summary>From the clinic's door down to the brook, with room for a group in each bend.</summary>
    static (SKPoint[] Left, SKPoint[] Right) Queue(float wider) => LaneArt.Edges(
        "M644 806C640 870 520 880 400 876C200 870 90 930 130 1010C180 1100 480 1090 700 1098C960 1108 1130 1150 1080 1250C1020 1350 540 1300 450 1420C400 1520 800 1500 836 1650",
        flat: 0.46f, y => wider * float.Lerp(90, 330, MathF.Pow(float.Clamp((y - 800) / 620, 0, 1), 0.8f)), steps: 360);

    /// <summary>Without the gap that its sharpest turn would leave.</summary>
    static SKPath Cloth(float wider)
    {
        using SKPath strip = Queue(wider).Strip(), gap = Polygon([new(680, 1430), new(770, 1430), new(770, 1500), new(680, 1500)]);
        // The patch has fixed corners and doesn't grow with wider, so it fits only widths close to
        // 1, such as the 1 and 0.96 in use. The result belongs to the caller.
        return strip.Op(gap, SKPathOp.Union);
    }

    /// <summary>Soft, dry, and long enough for everybody.</summary>
    static void Bandage(SKCanvas canvas, SKPath queue)
    {
        // Eighteen copies, the deepest first, each covering all but the lower rim of the one
        // before. The share of dark green falls from 0.925 at the bottom to about 0.29 just below
        // the cloth.
        for (var depth = 54; depth > 0; depth -= 3) // it lies on banks, each a step above the next
            using (canvas.At(0, depth)) canvas.Shape(queue, Hex("A8DC5C").Mix(Hex("1C6E6A"), 0.25f + depth / 80f));
        using (canvas.At(3, 14)) canvas.ShapeLine(queue, 10, Hex("1C4A5E", 110), blur: 6);
        using (canvas.At(2, 9)) canvas.Shape(queue, Hex("C89AA8"));
        canvas.Shape(queue, Colors("FFE9C0 FAD4AA F0BCA4 D49CA8"));
        using (canvas.Inside(queue))
        {
            Folds(canvas);
            // The edges of a narrower queue run alongside those of the cloth, so 0.8 and 0.7 give
            // two threads on either side, the inner one fainter. They come after the folds, or the
            // ridges would cut through them.
            foreach (var share in new[] { 0.8f, 0.7f }) Thread(share, 9, Mint.WithAlpha(share > 0.75f ? (byte)230 : (byte)130));
            canvas.Oval(706, 1450, 84, 56, Hex("E6B0A6"), blur: 16); // where it turns so sharply that its threads would knot
            canvas.Oval(888, 1210, 44, 22, Hex("F2C2A8"), blur: 10);
        }

        void Thread(float share, float width, SKColor color)
        {
            var (left, right) = Queue(share);
            foreach (var edge in new[] { left, right })
            {
                using var line = Polyline(edge);
                canvas.ShapeLine(line, width, color);
            }
        }
    }

    /// <summary>Crêpe: every ridge is a little crooked, and here and there it lies in a soft wave.</summary>
    static void Folds(SKCanvas canvas)
    {
        // The two edges have matching indexes, so joining left[i] to right[i] always crosses the
        // cloth, even in its bends.
        var (left, right) = Queue(1);
        var chance = new Random(9);
        for (var i = 0; i < left.Length - 1; i += 2)
        {
            var ridge = new SKPoint[25];
            for (var step = 0; step < ridge.Length; step++)
            {
                // Goes from 0 to 1 in 24 steps, so step 12 is the middle. Odd steps are pushed 7
                // right and 3 down, which makes the zigzag, while the first and the last are even
                // and stay on the edges.
                var share = step / (ridge.Length - 1f);
                ridge[step] = new(float.Lerp(left[i].X, right[i].X, share) + (step % 2 * 7), float.Lerp(left[i].Y, right[i].Y, share) + step % 2 * 3);
            }
            using var line = Polyline(ridge);
            using (canvas.At(0, 3)) canvas.ShapeLine(line, 2, White.WithAlpha(100));
            canvas.ShapeLine(line, 2.2f, Hex("A8687C", (byte)chance.Next(50, 100)));
            // As i goes up by two, this leaves every thirteenth ridge with a wave: a broad dark
            // line and a lighter one up to its left.
            if (i % 26 != 0) continue;
            canvas.ShapeLine(line, 26, Hex("8A4C80", 64), blur: 12);
            using (canvas.At(-16, -10)) canvas.ShapeLine(line, 16, Hex("FFFBE8", 130), blur: 9);
        }
    }

    /// <summary>There is more, should anybody else catch a cold.</summary>
    static void BandageRoll(SKCanvas canvas)
    {
        // Middle is 1675 and half is 65, so the round end below is as high as the roll.
        const float left = 580, top = 1610, bottom = 1740, middle = (top + bottom) / 2, half = (bottom - top) / 2;
        canvas.Oval(880, bottom - 4, 320, 20, Hex("143C50", 170), blur: 14);
        // Runs on beyond the right edge of the picture, so only its left end needs to be drawn.
        SKRect roll = new(left, top, 1200, bottom);
        canvas.Box(roll, 0, Colors("FFF8E4 FFEDD2 F4D4BC C89898 84607C"));
        using (canvas.Inside(roll))
        {
            for (var x = left; x < 1090; x += 9) // crêpe
            {
                // Fourteen points, ten apart, reach exactly from top to bottom. A taller roll
                // needs more of them.
                using var crinkle = Polyline([.. Enumerable.Range(0, 14).Select(i => new SKPoint(x + (i % 2 * 5), top + i * 10))]);
                canvas.ShapeLine(crinkle, 2, Hex("A8707C", 70));
            }
            foreach (var (x, width, alpha) in new[] { (614, 15, 230), (640, 8, 150) }) canvas.Box(new(x, top, x + width, bottom), 0, Mint.WithAlpha((byte)alpha), Mint.Mix(Shadow, 0.4f).WithAlpha((byte)alpha));
        }
        using (canvas.At(left, middle))
        {
            // Squeezes the circles to 0.42 of their width: the end is 130 high but about 55 wide,
            // as if seen from the side.
            canvas.Scale(0.42f, 1);
            canvas.Disc(0, 0, half, Hex("FFF4DE"), Hex("E4BCB4"));
            // Nearly seven turns of 40 points. The radius grows from 14, just outside the core, to
            // about 61, just inside the rim of 65.
            using var wound = Polyline([.. Enumerable.Range(0, 280).Select(i => OnCircle(2, 0, 14 + i * 0.17f, i * 9))]);
            canvas.ShapeLine(wound, 3.4f, Hex("A8707C", 190));
            canvas.Disc(0, 0, 13, Hex("8A5A84"), Hex("5A3A6C"));
        }
        using (canvas.At(770, middle - 6, scale: 0.64f))
        {
            canvas.Disc(4, 6, 62, Hex("8A5A6C", 110));
            canvas.Disc(0, 0, 62, White, Hex("FFEDE0"));
            // Two bars, one lying and one standing, make the cross.
            foreach (var (width, height) in new[] { (78, 27), (27, 78) }) canvas.Box(Around(0, 0, width, height), 6, Berry);
        }
    }

    static void Water(SKCanvas canvas, SKPath brook)
    {
        // Both lines are centred on the brook's edge and the water then covers their inner halves.
        // What stays is 6 of sand with a darker rim around it.
        canvas.ShapeLine(brook, 22, Hex("2C6E58", 150), blur: 5);
        canvas.ShapeLine(brook, 12, Hex("E4D2A4"));
        canvas.Shape(brook, Colors("6E8EE8 8CC0F8 B4E4FF 78B4EC"));
        using (canvas.Inside(brook))
        {
            // The outline, moved 14 down and clipped to the brook, throws the shade of the upper
            // bank onto the water.
            using (canvas.At(0, 14)) canvas.ShapeLine(brook, 26, Hex("2E4C9C", 110), blur: 8);
            var chance = new Random(12);
            for (var i = 0; i < 44; i++)
                canvas.Oval(chance.Next(1080), chance.Next(1760, 1900), chance.Next(14, 54), 2.4f, White.WithAlpha((byte)chance.Next(60, 170)));
        }
        canvas.GrassFringe(brook, Grass);
    }

    /// <summary>Every brave patient gets a glove with a face.</summary>
    public override void DrawFestive(SKCanvas canvas)
    {
        SKColor[] rubber = Colors("5FE0D0 FF8FB0 FFD45A 8FB4FF FF9A7A");
        // The remainder starts the colours again from the sixth glove on, so the list of places
        // can grow without a new colour.
        foreach (var (i, (x, y, turn)) in new[]
        {
            (196, 160, 10), (104, 236, 6), (930, 150, 10), (1014, 236, 20),
        }.Index())
            canvas.GloveBalloon(x, y, 62, turn, rubber[i % rubber.Length]);
    }

    static void Clinic(SKCanvas canvas, bool isWorn)
    {
        // The queue starts at this point too, but there the numbers are written into its path.
        // Move Door and the path has to be changed by hand.
        using var place = canvas.At(Door.X, Door.Y, scale: 0.98f);
        canvas.AnimalClinic(0, 0, isWorn);
    }

    static void Ambulance(SKCanvas canvas, bool isWorn)
    {
        // The worn one leans by 4 degrees. Only the vehicle is inside the fading, so the bird and
        // the grass keep their full colour.
        using (canvas.At(186, 818, isWorn ? -4 : 0, 0.88f))
        using (canvas.Fading(isWorn)) canvas.CornerwiseAmbulance(isWorn);
        if (!isWorn)
        {
            canvas.Glow(Lamp.X, Lamp.Y, 44, Hex("C8F0FF", 110), Hex("78C8FF", 50), Hex("78C8FF", 0));
            return;
        }
        // The bird sits where the lamp would shine, so one shows only without the other.
        using (canvas.At(Lamp.X, Lamp.Y + 9, scale: 0.56f)) canvas.CheerfulBird(Hex("FF7A6A"));
        var chance = new Random(7);
        foreach (var (x, foot, size) in ((int, int, int)[]) // it grows in the rain, too, and most of all around wheels
            [(232, 832, 30), (200, 830, 48), (216, 837, 36), (184, 832, 24), (312, 852, 34), (268, 850, 42), (290, 858, 54), (250, 846, 24), (330, 860, 28), (366, 846, 36)])
        {
            canvas.Oval(x + 2, foot, size * 0.42f, size * 0.1f, Hex("241C4C", 170), blur: 2);
            // Two tufts on one root. They share chance, which moves on between them, so the second
            // doesn't simply cover the first.
            for (var blades = 0; blades < 2; blades++) canvas.GrassTuft(x, foot, size, Hex("41916E"), chance);
        }
    }

    /// <summary>She has eaten the appointment book, up to Thursday.</summary>
    static void Goat(SKCanvas canvas, bool isAway)
    {
        if (isAway)
        {
            XRay(canvas, Grazing.X - 80, Grazing.Y - 26);
            return;
        }
        using (canvas.At(Grazing.X, Grazing.Y, scale: 0.74f)) // away from the cold
        {
            // Turns the goat to face the other way, and the page with her: its 76 to the right
            // lands 56 left of Grazing. The book is drawn after this block and isn't mirrored.
            canvas.Scale(-1, 1);
            canvas.HungryGoat();
            using (canvas.At(76, -92, 24)) canvas.Soft("M-14-6L4-10L18-4L12 12L-4 8L-12 13Z", White, 3); // Thursday
        }
        canvas.Oval(Grazing.X - 112, Grazing.Y - 13, 40, 7, Shadow.WithAlpha(120), blur: 4);
        EatenBook(canvas, Grazing.X - 118, Grazing.Y - 52, 74, turn: -4);
    }

    /// <summary>It shows where Thursday is.</summary>
    static void XRay(SKCanvas canvas, float x, float y)
    {
        using var place = canvas.At(x, y, -3);
        canvas.Oval(4, 26, 96, 9, Shadow.WithAlpha(130), blur: 5);
        using (canvas.Fading(true))
        {
            foreach (var side in new[] { -1, 1 }) canvas.Rod(side * 62, -10, side * 76, 24, 13, Hex("A8624E"));
            canvas.SoftBox(new(-98, -182, 98, 0), 12, Linen, 8);
        }
        SKRect film = new(-86, -170, 86, -12);
        canvas.Box(film, 6, Hex("40508E"), Hex("1C2250"));
        using var clip = canvas.Inside(film, 6);
        // Four rows for red, green, blue and alpha, the last number of each being added. White
        // comes out as 0.64, 0.82, 0.96 and black as a blue of 0.26, so the goat looks like a film
        // with light behind it.
        using var rays = SKColorFilter.CreateColorMatrix(
            [0.24f, 0.3f, 0.1f, 0, 0, 0.32f, 0.38f, 0.12f, 0, 0, 0.24f, 0.34f, 0.12f, 0, 0.26f, 0, 0, 0, 0.94f, 0]);
        using (var paint = new SKPaint { ColorFilter = rays })
        using (new SKAutoCanvasRestore(canvas))
        {
            // The goat is painted into a layer, so that the filter takes her as one picture. The
            // restore at the end of the block closes the layer as well.
            canvas.SaveLayer(paint);
            using var goat = canvas.At(-14, -22, scale: 0.64f);
            canvas.HungryGoat();
        }
        // After the layer, so that the bones keep their own white.
        Bones(canvas);
        EatenBook(canvas, -14, -78, 40);
    }

    /// <summary>Of the goat on the film.</summary>
    static void Bones(SKCanvas canvas)
    {
        // The same place and scale as the goat in XRay. Change them together, or the bones leave
        // her body.
        using var place = canvas.At(-14, -22, scale: 0.64f);
        using SKPath back = Svg("M-54-108Q-8-118 40-112Q50-124 54-134"), ribs = Svg("M-40-108Q-50-88-36-70M-22-111Q-32-88-18-68M24-111Q34-88 20-68M38-110Q48-90 36-72"),
            legs = Svg("M-47-78L-54-50M-57-42L-56-12M39-76L40-48M39-40V-12");
        foreach (var (part, width) in new[] { (back, 9), (ribs, 5), (legs, 7) }) canvas.ShapeLine(part, width, Hex("F0FAFF", 235));
    }

    /// <summary>A week for each row. Somebody has begun at the corner.</summary>
    static void EatenBook(SKCanvas canvas, float x, float y, float size, float turn = 9)
    {
        // Drawn as a page of 100 by 100 around its middle, so size is its width: 74 on the grass,
        // 40 inside the goat.
        using var place = canvas.At(x, y, turn, size / 100);
        using (new SKAutoCanvasRestore(canvas))
        {
            using var bites = new SKPathBuilder();
            foreach (var (biteX, biteY, radius) in new[] { (-56, -54, 22), (-30, -58, 17), (-58, -26, 18), (-34, -36, 19), (-56, -2, 13) }) bites.AddCircle(biteX, biteY, radius);
            using var eaten = bites.Detach();
            // Whatever follows in this block misses the bites. The clip ends with the block,
            // before the rings are drawn.
            canvas.ClipPath(eaten, SKClipOperation.Difference, antialias: true);
            canvas.Box(new(-46, -44, 54, 54), 7, Hex("C8A0B4"));
            canvas.Box(new(-50, -50, 50, 50), 7, White, Hex("FFF0E0"));
            canvas.Box(new(-50, -50, 50, -20), 7, Berry.Lighter(0.2f), Berry);
            // Twelve days, four to a row. Day 6 is in column 2 of row 1, at (12, 15), and is the
            // only green one.
            for (var day = 0; day < 12; day++) canvas.Box(Around(-34 + day % 4 * 23, -5 + day / 4 * 20, 15, 13), 3, Hex(day == 6 ? "35C2B4" : "D8C8DC"));
            using var page = canvas.Inside(new SKRect(-50, -50, 50, 50), 7);
            // The bites are still cut out and the page clips the rest, so only the outer half of
            // the line shows, as a torn rim along the paper.
            canvas.ShapeLine(eaten, 6, Hex("E0B8B0"));
        }
        foreach (var ring in new[] { 4, 30 }) canvas.Rod(ring, -60, ring, -42, 7, Hex("8A7CB0"));
    }

    static void Horse(SKCanvas canvas, bool isAway)
    {
        if (isAway)
        {
            // Before the hay, which can then cover them from below, and before the dimming, so
            // they stay brighter than the heap.
            using (canvas.At(Hooves.X - 6, Hooves.Y - 232, turn: -5, scale: 0.78f)) canvas.PonysEars(); // the rain won't find her here
            using var wet = canvas.Dimmed(Hex("C4C4E0"));
            using var spot = canvas.At(Hooves.X + 30, Hooves.Y - 2, scale: 1.28f);
            // From the back of the heap to the front, so the wide bundles at the bottom overlap
            // the others.
            foreach (var (x, foot, width) in new[] { (-34, -66, 130), (-70, -46, 160), (24, -50, 180), (-104, -4, 150), (70, -2, 170), (-20, 0, 210) }) canvas.Hay(x, foot, width);
            using var shoe = Svg("M56-44Q36-22 42-2Q54 16 72 4Q86-16 74-42");
            canvas.ShapeLine(shoe, 15, Hex("5A4A80", 120), blur: 3);
            canvas.BentRod(shoe, 11, Hex("A4ACD8"));
            return;
        }
        using var patient = canvas.At(Hooves.X, Hooves.Y, scale: 0.96f);
        canvas.SneezingPony();
        // Placed in the pony's own measure, since her place is still open: it lands near (479,
        // 892), up to the left of her, and moves with her.
        using (canvas.At(-222, -262, turn: 12, scale: 0.9f)) canvas.Sneeze();
    }

    /// <summary>Somebody is in, and everybody who waits can see it.</summary>
    static void Lit(SKCanvas canvas)
    {
        // The first numbers go once around, from 0 to 360. The light is strongest at 90, with 76,
        // and there is none from 200 to 340.
        canvas.LightFan(new(Door.X, Door.Y - 40), 800, Hex("FF9838"), (0, 8), (24, 30), (60, 62), (90, 76), (120, 58), (156, 26), (180, 8), (200, 0), (340, 0), (360, 10));
        using (var queue = Queue(1).Strip())
        using (canvas.Inside(queue))
        using (canvas.At(Door.X - 30, Door.Y + 30))
        {
            // Halves the height of the glow, so it lies on the cloth as a pool 430 to either side
            // and 215 up and down.
            canvas.Scale(1, 0.5f);
            canvas.Glow(0, 0, 430, Hex("FFD860", 235), Hex("FFB03C", 130), Hex("FF9830", 0));
        }
    }

    /// <summary>The sun comes out at once, and there is a rainbow over the whole valley.</summary>
    static void Sneezed(SKCanvas canvas)
    {
        // Covers all that DrawLand has painted, dusk and shower and bench alike. That is why the
        // bench is drawn again below.
        canvas.DrawPicture(ClearedLand.Value);
        using (var sun = new SKPaint { BlendMode = SKBlendMode.SoftLight })
        using (var hill = Hilltop())
        {
            // Soft light brightens under light colours and darkens under dark ones. The warm part
            // reaches about 346 from the centre, and from about 670 on the blue takes over, which
            // draws the eye to the middle.
            sun.Shader = SKShader.CreateRadialGradient(new(560, 960), 1080, [Hex("FFF4B0", 170), Hex("FFE8A0", 70), Hex("2C4C98", 130), Hex("142070", 230)], [0, 0.32f, 0.62f, 1], SKShaderTileMode.Clamp);
            canvas.DrawPath(hill, sun);
        }
        canvas.LightFan(new(-60, 420), 1500, Hex("FFD070"), (0, 0), (20, 8), (36, 18), (50, 8), (64, 14), (78, 6), (100, 0), (360, 0));
        // A little narrower than the cloth, so the colours stop just before its rim.
        using (var queue = Cloth(0.96f))
        using (canvas.Inside(queue))
            foreach (var (x, y, half, color) in ((int, int, int, string)[]) // the rainbow lies on it once more
                [(210, 820, 110, "FF8FB0"), (170, 930, 130, "FFC878"), (230, 1060, 170, "FFF07A"), (400, 1190, 200, "8CE8C0"), (580, 1320, 220, "8CC8FF"), (740, 1470, 260, "C4A0FF")])
                canvas.Oval(x, y, half, half * 0.5f, Hex(color, 130), blur: 36);
        canvas.Oval(Hooves.X + 42, Hooves.Y + 2, 168, 18, Hex("3A4A7C", 130), blur: 13);
        Bench(canvas);
        // Those with a named point follow it. The cupboard, the guide dog and the two feet are
        // typed in and must be changed together with their own numbers. This method isn't told who
        // is still away, so the shadows have to suit either look.
        foreach (var (x, foot, half, length) in new[] { (Hooves.X + 34, Hooves.Y, 132, 150), (Grazing.X, Grazing.Y, 60, 70), (242, 1392, 66, 120), (Seat.X, Seat.Y + 58, 96, 66), (Waiting.X, Waiting.Y, 44, 50), (806, 1498, 74, 90), (392, 1504, 50, 110), (588, 1512, 50, 110) })
            SunShadow(canvas, x, foot, half, length);
    }

    static void Cupboard(SKCanvas canvas, bool isAway)
    {
        // One cupboard for both looks, so it doesn't jump. The dog is painted after it and appears
        // in front, near its top.
        using (canvas.At(242, 1400, scale: 0.74f)) canvas.MedicineCupboard(isStocked: !isAway);
        if (isAway)
        {
            using var climb = Svg("M226 1390Q288 1302 242 1214");
            canvas.Tracks(climb, 13, Hex("FFE9D8", 210)); // somebody went up
            return;
        }
        using (canvas.At(246, 1246, scale: 0.68f)) canvas.PeekingDog();
    }

    static void GuideDog(SKCanvas canvas, bool isAway)
    {
        if (!isAway)
        {
            using var lead = canvas.At(808, 1500, scale: 0.8f);
            canvas.GuideDog();
            return;
        }
        using var larger = canvas.At(808, 1490, scale: 0.86f);
        // The bed is drawn around (650, 1212), and this brings that point to (808, 1490). The dog
        // stands at the same x, 10 lower.
        canvas.Translate(-650, -1212);
        canvas.Oval(656, 1204, 116, 16, Shadow.WithAlpha(120), blur: 7);
        using (canvas.Fading(true))
        {
            canvas.SoftOval(650, 1162, 112, 46, Hex("7C9CE8"), 18);
            canvas.Oval(650, 1152, 80, 25, Hex("38488C"));
            canvas.Oval(650, 1159, 74, 18, Hex("C4D4FF"));
        }
        // Outside the fading, so that moon and bone stay bright on the faded bed.
        canvas.Thing("crescent-moon", 650, 1188, 32); // it is embroidered with her name's picture
        canvas.Thing("bone", 652, 1142, 92, 12, shadow: 5);
    }

    static void Cushion(SKCanvas canvas, float x, float foot, float width, SKColor color)
    {
        // Drawn 100 wide with its foot at the origin, so a width of 124 enlarges everything by
        // 1.24, the height too.
        using var place = canvas.At(x, foot, scale: width / 100);
        canvas.Oval(3, -1, 52, 6, Shadow.WithAlpha(110), blur: 3);
        canvas.Body("M-48-4Q-56-22-46-30Q0-40 46-30Q56-22 48-4Q0 6-48-4Z", color);
        canvas.Oval(0, -25, 36, 7, color.Mix(Shadow, 0.3f), blur: 2);
    }

    static void Cat(SKCanvas canvas, bool isAway)
    {
        // The basket comes first, so that the cat sits in front of its dark inside. When she is
        // away, the shut one has eyes in it instead.
        Basket(canvas, Seat.X, isAway);
        if (!isAway)
            using (canvas.At(Seat.X - 2, Seat.Y, scale: 0.86f)) canvas.BandagedCat();
    }

    /// <summary>Whoever is inside doesn't want to come out.</summary>
    static void Basket(SKCanvas canvas, float x, bool isShut)
    {
        using var place = canvas.At(x, Seat.Y, scale: 0.98f);
        using (canvas.Fading(isShut))
        {
            using var handle = Svg("M-30-112Q-28-142 0-142T30-112");
            canvas.ShapeLine(handle, 10, Hex("C8305A"));
            canvas.Body("M-72-4V-70Q-70-118 0-118T72-70V-4Q0 4-72-4Z", Berry);
            canvas.Body("M-52-8V-62Q-50-98 0-98T52-62V-8Z", Hex("4A2A58"));
        }
        if (!isShut) return;
        // The eyes come before the bars, which have to cross whatever is in there.
        foreach (var eye in new[] { -18, 18 })
        {
            canvas.Oval(eye, -52, 13, 14, Hex("FFE45A"));
            canvas.Oval(eye, -52, 4, 11, Hex("2A1038"));
        }
        // Three bars, at -36, 0 and 36. The outer ones start 12 lower, at -78 instead of -90, to
        // follow the arch of the door.
        for (var bar = -36; bar <= 36; bar += 36) canvas.Straight(bar, -90 + Math.Abs(bar) / 3, bar, -8, 5, Hex("D8C4D4"));
    }

    static void Chick(SKCanvas canvas, bool isAway)
    {
        using var place = canvas.At(Waiting.X, Waiting.Y, scale: 0.92f);
        using (canvas.Fading(isAway)) Cushion(canvas, 0, 0, 124, Mint);
        if (!isAway)
        {
            // The cushion's hollow is at 25 times 1.24, which is 31, so the chick sits right in
            // it. Another cushion width needs another number here.
            using (canvas.At(0, -31, scale: 0.94f)) canvas.FluffyChick();
            canvas.Thing("droplet", 46, -128, 26, 14); // so many people in white
            return;
        }
        canvas.Hover("egg", 0, -70, 112);
        // The turns are 90 degrees apart, so the plasters cross on the egg.
        foreach (var turn in new[] { 40, -50 })
        {
            using var plaster = canvas.At(5, -64, turn, 1.2f);
            canvas.Box(Around(0, 0, 46, 15), 7, Colors("FFD0B0 E89A80"));
        }
    }
}

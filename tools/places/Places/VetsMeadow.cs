/*
 * Paints an outdoor waiting place and the patients in it, all in one set of scene coordinates. The
 * constructor registers a painter with a number and a rectangle for each patient or thing, then
 * adds the small movements. Most painters take a flag and draw either the patient or what is left
 * in its place. DrawLand paints the ground back to front, so later calls cover earlier ones, and
 * DrawFestive adds the balloons. The yard's outline is built once per drawing from the Yard stops
 * and serves both the paving and the poppy meadow.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>
/// The shower has just passed, and the sun lies on the meadow before a dark sky. The waiting room is full, so the patients wait outside.
/// </summary>
sealed class VetsMeadow : Place
{
    /// <summary>
    /// The basket and the cat stand at BenchSeat, the chick's cushion at ChickFoot. The rectangles
    /// in the constructor are derived from both, so they move along when a value changes, but the
    /// bench in DrawLand has its own numbers.
    /// </summary>
    const float BenchSeat = 1386, ChickFoot = 1484;

    static readonly SKColor Grass = Hex("6CC24E"), Mint = Hex("35C2B4"), Berry = Hex("F0445E"), Linen = Hex("FFF8EC");

    /// <summary>
    /// The first argument links entries that belong together: 4 is the horse and also the hat in
    /// the tree, 7 the ambulance and its glimmer, 6 the cupboard dog and its hearts. The numbers do
    /// not follow the order of the calls.
    /// </summary>
    public VetsMeadow()
    {
        Object(1, new(440, 295, 908, 810), (canvas, isWorn) => canvas.AnimalClinic(676, 788, isWorn));
        Object(7, new(170, 630, 420, 850), Ambulance);
        Object(8, new(366, 800, 612, 1043), Goat);
        Object(4, new(602, 780, 918, 1024), Horse);
        Light(4, HatInTheTree);
        Object(6, new(160, 838, 360, 1230), Cupboard);
        Object(3, new(506, 1000, 824, 1246), GuideDog);
        Object(5, new(640, 1210, 810, BenchSeat + 12), Cat);
        Object(2, new(776, 1320, 920, ChickFoot + 4), Chick);
        Movements();
    }

    /// <summary>Where they wait: from the doors along the patients, and on as a path.</summary>
    static readonly LaneStop[] Yard =
    [
        new(600, 772, 380), new(545, 796, 600), new(540, 850, 710), new(590, 930, 700), new(585, 1020, 730), new(556, 1120, 726), new(505, 1210, 630),
        new(520, 1300, 660), new(550, 1385, 735), new(556, 1485, 745), new(552, 1545, 735), new(450, 1610, 520), new(400, 1790, 390), new(470, 2000, 470),
    ];

    /// <summary>
    /// Both points lie on the paving: the stop at y 1485 is 745 wide around 556, so it reaches from
    /// about 184 to 928.
    /// </summary>
    public override SKPoint[] Feet { get; } = [new(262, 1495), new(500, 1510)];

    void Movements()
    {
        // This sits by the ambulance's lamp: the glow at 264, 676 in Ambulance lands near 262, 669
        // once scaled by 0.94 and shifted by 14, 34. Move the two together.
        Glimmer(7, 262, 660, 34, Hex("FFB49A"));
        // The second heart starts half a step later, so the two do not rise in unison. Each box is
        // 8 larger than its heart, 38 for a size of 30, which leaves room for the tilt.
        foreach (var (x, size, start) in ((int, int, float)[])[(178, 30, 0), (190, 22, 0.5f)]) // he purrs
            Moving(6, Around(x, 930, size + 8, size + 8), Motion.Rise(70, 3, start), canvas => canvas.Thing("pink-heart", x, 930, size, -12), isBehind: true);
        Glints(0, 34, (410, 1692), (500, 1712), (318, 1286));
    }

    /// <summary>
    /// The order is from far to near: the valley covers the foot of the rainbow, and the meadow
    /// covers the foot of the valley.
    /// </summary>
    public override void DrawLand(SKCanvas canvas)
    {
        Sky(canvas);
        Rainbow(canvas, new(455, 905), 640);
        Valley(canvas);
        Meadow(canvas);
        Fences(canvas);
        // The stretch comes after the move, so it grows from the bench's own origin at 1450 and
        // makes only the height larger. BenchSeat lies 64 above that origin; whoever changes 1450
        // or 1.5 must adjust it, or the basket leaves the seat.
        using (canvas.At(706, 1450))
        {
            canvas.Scale(1, 1.5f);
            canvas.Bench(0, 0);
        }
        // The shade starts out clear at 1540 and deepens downwards, over everything DrawLand has
        // painted so far.
        canvas.Box(new(0, 1540, 1080, SceneFrame.Bottom), 0, Shadow.Clear(), Shadow.WithAlpha(120));
    }

    /// <summary>Nobody runs away from the doctor.</summary>
    static void Fences(SKCanvas canvas)
    {
        foreach (var (left, right, level, height) in new[] { (930, 1090, 838, 50), (-8, 156, 906, 56), (-20, 160, 1292, 84), (856, 1100, 1262, 82) })
        {
            Ridge ground = new(level, 6, 2);
            canvas.Fence(left, right, ground, height);
            // The seed is the fence's level, so each fence has its own grass, and the same grass
            // at every drawing. GrassTuft draws from the same generator, so a changed step or
            // order alters all tufts after it.
            var chance = new Random(level);
            // Tufts begin 10 before the fence and run past its end. For a height of 50 the offset
            // is 4 to 15 below the ground line. The colour darkens with nearness: level 838 mixes
            // in about 2 percent, level 1292 about 18.
            for (var x = left - 10; x < right + 16; x += 6) // no two grow on one line, or the meadow would end there
                canvas.GrassTuft(x, ground.At(x) + 4 + chance.Next(height / 4), height * 0.36f, Grass.Mix(Hex("1C6E6A"), (level - 775) / 2900f), chance);
        }
    }

    static void Sky(SKCanvas canvas)
    {
        canvas.Backcloth(-160, 760, Colors("4650AE 5E74D0 8FB4F0 D2ECFA FFF4CC"));
        canvas.Glow(1120, 420, 900, Hex("3E3C96", 235), Hex("4A4AA8", 190), Hex("5A62C0", 0)); // the shower, on its way to the next valley
        canvas.Glow(0, 300, 760, Hex("FFFDF0"), Hex("C4EEFF", 230), Hex("8CCBFF", 120), Hex("8CCBFF", 0));
        foreach (var (x, foot, width) in new[]
        {
            (700, 60, 420), (1010, 90, 520), (830, 190, 400), (1060, 260, 420), (940, 330, 330), (1090, 440, 340), (590, 150, 260),
        })
            canvas.Cumulus(x, foot, width, Hex("8C90E6"), Hex("544EAE"));
        // A fixed seed keeps the rain in the same place at every drawing. It falls over the dark
        // clouds painted above, so it has to come after them.
        var chance = new Random(5);
        for (var i = 0; i < 90; i++) // it still rains there
        {
            float x = chance.Next(900, 1100), y = chance.Next(380, 620);
            canvas.Straight(x, y, x - 12, y + 40, 2.5f, White.WithAlpha(60));
        }
        using (canvas.At(-60, 180, turn: 15)) canvas.Rays(0, 0, 1000, 18, Hex("FFFFF0", 90));
        canvas.Cumulus(290, 655, 250);
    }

    /// <summary>
    /// Draws a full ring around the middle; the caller lets other shapes or a clip hide what should
    /// not be seen. Radius is the outer edge, and the band begins at 0.84 of it, so 640 gives a
    /// band from about 538 to 640.
    /// </summary>
    static void Rainbow(SKCanvas canvas, SKPoint middle, float radius)
    {
        const float inner = 0.84f;
        var colors = Colors("B48CFF 7FA0FF 6FE0E8 8CF08C FFF27A FFB45E FF6A6A").Select(color => color.WithAlpha(190)).ToArray();
        // Spreads the seven colours evenly from 0.86 to 0.98 of the radius, 0.02 apart; the fourth
        // lies at 0.92.
        var places = Enumerable.Range(0, colors.Length).Select(i => float.Lerp(inner + 0.02f, 0.98f, i / (colors.Length - 1f)));
        using var paint = new SKPaint { IsAntialias = true };
        // The clear colours at both ends soften the edges, and clamping carries the inner one to
        // the middle, which leaves the sky inside the ring untouched. Colours and places must stay
        // equal in number, here nine each.
        paint.Shader = SKShader.CreateRadialGradient(
            middle, radius, [colors[0].Clear(), .. colors, colors[^1].Clear()], [inner, .. places, 1], SKShaderTileMode.Clamp);
        canvas.DrawCircle(middle, radius, paint);
    }

    static void Valley(SKCanvas canvas)
    {
        // Hill and forest share this ridge, so the trees follow the same line as the ground below
        // them.
        Ridge wood = new(672, 22, 4);
        canvas.Hill(new(615, 40, 1.4f), Hex("7C86D0"), Hex("A8C0E4"), edge: 3);
        canvas.Hill(wood, Hex("8ED0B0"), Hex("C8E88C"), edge: 4);
        canvas.Forest(wood, 36, 1, Colors("86D874 B2E06C 62C488"), Hex("A8E4E8", 50));
        canvas.CropField("M120 700Q260 676 420 696L470 800H60Z", new(300, 600), Hex("FFE27A"), Hex("B4DC70"));
        // The tree belongs here and not in Meadow: its foot at 862 is some 50 below the meadow's
        // edge at this point, so the meadow painted next hides where the trunk ends.
        canvas.Tree(60, 862, 590, Grass);
    }

    static void Meadow(SKCanvas canvas)
    {
        using var hill = Svg("M-90 850Q160 770 420 770T820 745T1170 800V2260H-90Z");
        canvas.Shape(hill, Colors("CDE866 86CE52 48AE58 2C8C60 1F7464"));
        // One outline for paving and poppies, so that both go by the same edge.
        using var mown = Strip(Yard);
        using (canvas.Inside(hill))
        {
            // The clip keeps only the inner half of this line, so the light stays on the meadow
            // and does not spill into the valley.
            canvas.ShapeLine(hill, 16, Hex("FFFCC0", 200), blur: 4);
            foreach (var (x, y, half) in new[] { (130, 905, 190), (290, 950, 170), (90, 960, 210) }) // the tree's shade
                canvas.Oval(x, y, half, half * 0.2f, Hex("1C6E6A", 70), blur: 16);
            PavedYard(canvas, mown);
            foreach (var (x, y, width) in new[] { (440, 1700, 330), (330, 1290, 120) }) Puddle(canvas, x, y, width);
        }
        canvas.PoppyMeadow(775, mown, Grass);
        // Whole-number division makes nearer drops larger: 11 at y 1010, 18 at y 1600.
        foreach (var (x, y) in new[] { (96, 1290), (1010, 1190), (60, 1600), (985, 1560), (962, 1010) })
            canvas.Spark(x, y, y / 85, White); // drops
    }

    /// <summary>Its stones are still wet, so the sky shines in them.</summary>
    static void PavedYard(SKCanvas canvas, SKPath yard)
    {
        canvas.Cobbles(yard, Hex("FFEBC8"), Hex("D0AEB0"));
        // The fringe comes before the clip below, which would cut off blades that reach beyond the
        // yard.
        canvas.GrassFringe(yard, Grass);
        using var clip = canvas.Inside(yard);
        canvas.Glow(430, 1080, 460, Hex("FFF8D4", 130), Hex("FFF6D0", 0));
        canvas.ShapeLine(yard, 44, Hex("8A4E84", 80), blur: 14);
        canvas.Oval(250, 905, 170, 40, Hex("5A3E84", 90), blur: 18); // the tree's shade
        using (var shade = Svg("M470 806H905L975 880Q760 900 560 850Z")) canvas.ShapeLine(shade, 30, Hex("5A3E84", 60), blur: 14);
        foreach (var (x, y, half) in new[] { (280, 1060, 90), (520, 1300, 110), (330, 1380, 110), (800, 1500, 90) })
            canvas.Oval(x, y, half, half * 0.16f, Hex("A8D4FF", 120), blur: 10);
        // The rug reaches to x 917, and the yard's stop at y 1120 ends at 919. A larger rug, or
        // one further right, would be cut by the clip.
        BraidedRug(canvas, 625, 1108, 292);
    }

    /// <summary>It lies in the waiting room otherwise. Whoever sits around it waits together.</summary>
    static void BraidedRug(SKCanvas canvas, float x, float y, float half)
    {
        // Everything below is drawn as plain circles, and this scale flattens them to ovals lying
        // on the ground.
        const float flat = 0.43f;
        SKColor[] braids = Colors("5CC4B8 8ED8C8 C4E8D4 DDF0DC DDF0DC E8F4DE E8F4DE F2F8E2 F2F8E2 F8FAE6");
        using var place = canvas.At(x, y);
        canvas.Scale(1, flat);
        canvas.Oval(5, 16, half + 8, half + 8, Hex("5A3E84", 130), blur: 10);
        canvas.Disc(0, 9, half, Mint.Mix(Shadow, 0.45f));
        // Goes from the largest disc to the smallest, each leaving a ring of the one before
        // visible. With half at 292 the ten radii fall from 292 to 29.2 in steps of 29.2; painting
        // them the other way round would leave only the largest.
        for (var i = 0; i < braids.Length; i++)
        {
            var (radius, width) = (half * (1 - i / (float)braids.Length), half / braids.Length);
            canvas.Disc(0, 0, radius, braids[i].Mix(Shadow, 0.16f));
            canvas.Disc(0, -1, radius - 3, braids[i]);
            // The count follows the radius, 66 strands outside and 6 in the middle, so they stay
            // about 28 apart along every ring. The inner end is turned on by 0.7 of a step, which
            // gives the slant of a braid.
            var strands = (int)(radius / 4.4f);
            for (var strand = 0; strand < strands; strand++)
            {
                SKPoint outer = OnCircle(0, 0, radius - 4, strand * 360f / strands), inner = OnCircle(0, 0, radius - width + 2, (strand + 0.7f) * 360 / strands);
                canvas.Straight(outer.X, outer.Y, inner.X, inner.Y, 3, braids[i].Mix(Shadow, 0.1f));
            }
        }
        using var clip = canvas.Inside(Around(0, 0, half * 2, half * 2), half);
        canvas.Glow(-half * 0.3f, -half * 0.4f, half * 1.5f, Hex("FFFCE0", 110), Hex("FFFCE0", 0), Hex("5A3E84", 90));
    }

    /// <summary>A piece of the sky on the ground.</summary>
    static void Puddle(SKCanvas canvas, float x, float y, float width)
    {
        // The outline is about 200 wide, so width over 200 gives the scale: 330 makes it 1.65.
        using var place = canvas.At(x, y, scale: width / 200);
        using var water = Svg("M-98 2C-92-26-46-16-20-26C20-38 60-26 72-14C110-10 104 18 66 20C30 34-10 22-44 26C-76 26-102 20-98 2Z");
        canvas.ShapeLine(water, 9, Hex("7A5A8C", 120), blur: 3);
        canvas.Shape(water, Colors("6E86E0 9CC4FA DDF4FF"));
        // The middle lies above the water, so only the lowest part of the ring falls inside the
        // clip, and the rainbow hangs upside down as a reflection does.
        using (canvas.Inside(water)) Rainbow(canvas, new(-10, -62), 84);
        canvas.OvalLine(34, 2, 34, 10, 2.5f, White.WithAlpha(190));
        canvas.OvalLine(34, 2, 15, 4.5f, 2.5f, White.WithAlpha(220));
    }

    /// <summary>What lies along these stops.</summary>
    static SKPath Strip(LaneStop[] stops)
    {
        var line = LaneArt.Smooth(stops);
        var left = line.Select(stop => new SKPoint(stop.X - stop.Width / 2, stop.Y));
        var right = line.Select(stop => new SKPoint(stop.X + stop.Width / 2, stop.Y)).Reverse();
        return Polygon([.. left, .. right]);
    }

    /// <summary>Every brave patient gets a glove with a face.</summary>
    public override void DrawFestive(SKCanvas canvas)
    {
        SKColor[] rubber = Colors("5FE0D0 FF8FB0 FFD45A 8FB4FF FF9A7A");
        // There are more gloves than colours, so the remainder starts over: the sixth balloon has
        // the colour of the first.
        foreach (var (i, (x, y, turn)) in new[]
        {
            (392, 330, -8), (488, 262, 10), (424, 436, 6), (350, 500, -4), (962, 352, 10), (1030, 430, 20), (945, 500, 4),
            (90, 1120, -10), (60, 1230, -16), (140, 1010, -4), (1010, 1110, 10), (1040, 1220, 18), (1036, 985, 12),
        }.Index())
            canvas.GloveBalloon(x, y, 62, turn, rubber[i % rubber.Length]);
    }

    static void Ambulance(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(14, 34, scale: 0.94f);
        canvas.Oval(302, 838, 116, 13, Shadow.WithAlpha(150), blur: 7);
        foreach (var wheel in (int[])[240, 354]) canvas.Oval(wheel + 4, 838, 32, 7, Shadow.WithAlpha(170), blur: 3);
        // Fading and the tilt of -5 cover only the car and its lamp. The bird and the grass are
        // drawn after this scope ends, so they stay upright and in full colour.
        using (canvas.Fading(isWorn))
        using (canvas.At(296, 838, isWorn ? -5 : 0))
        {
            canvas.Stand("ambulance", 0, 0, 245);
            canvas.Body("M-50-143V-158Q-50-176-32-176T-14-158V-143Z", Hex("FF4A5A"));
            canvas.Box(new(-56, -148, -8, -138), 4, Linen, Hex("C8B4D8"));
        }
        if (!isWorn)
        {
            canvas.Glow(264, 676, 50, Hex("FFD0B0", 60), Hex("FF7A6A", 60), Hex("FF6A6A", 0));
            canvas.Oval(258, 672, 5, 8, White.WithAlpha(230), blur: 1);
        }
        if (!isWorn) return;
        using (canvas.At(258, 698, scale: 0.46f)) canvas.CheerfulBird(Hex("FF7A6A"));
        var chance = new Random(7);
        for (var x = 186; x < 410; x += 11) canvas.GrassTuft(x, 850, chance.Next(24, 60), Grass, chance);
    }

    /// <summary>She has eaten the appointment book, up to Thursday.</summary>
    static void Goat(SKCanvas canvas, bool isAway)
    {
        // Shifts the table and whatever is on it together. The table is painted first, since the
        // goat and the book or the picture go in front of it.
        using var place = canvas.At(-12, -12);
        WaitingRoomTable(canvas, 492, 1000);
        if (!isAway)
            using (canvas.At(448, 1002, scale: 0.8f)) canvas.HungryGoat();
        if (isAway) XRay(canvas, 488, 990);
        else EatenBook(canvas, 566, 954, 88);
    }

    /// <summary>It shows where Thursday is.</summary>
    static void XRay(SKCanvas canvas, float x, float y)
    {
        using var place = canvas.At(x, y, -3);
        canvas.Oval(4, 0, 100, 9, Shadow.WithAlpha(130), blur: 5);
        using (canvas.Fading(true)) canvas.SoftBox(new(-98, -182, 98, 0), 12, Linen, 8);
        SKRect film = new(-86, -170, 86, -12);
        canvas.Box(film, 6, Hex("40508E"), Hex("1C2250"));
        using var clip = canvas.Inside(film, 6);
        // Each row mixes red, green and blue into one channel, so the goat loses its own colours
        // and keeps only light and dark. Blue gets 0.26 on top, so black turns dark blue, and
        // white becomes about 0.64, 0.82, 0.96.
        using var rays = SKColorFilter.CreateColorMatrix(
            [0.24f, 0.3f, 0.1f, 0, 0, 0.32f, 0.38f, 0.12f, 0, 0, 0.24f, 0.34f, 0.12f, 0, 0.26f, 0, 0, 0, 0.94f, 0]);
        using (var paint = new SKPaint { ColorFilter = rays })
        using (new SKAutoCanvasRestore(canvas))
        {
            // The layer gathers the whole goat before the filter is applied, on restoring. The
            // book is drawn after that and keeps its colours, so it stands out inside her.
            canvas.SaveLayer(paint);
            using var goat = canvas.At(-14, -22, scale: 0.64f);
            canvas.HungryGoat();
        }
        EatenBook(canvas, -14, -78, 40);
    }

    /// <summary>A low one, for what one reads while one waits.</summary>
    static void WaitingRoomTable(SKCanvas canvas, float x, float top)
    {
        SKColor wood = Hex("E8A468"), leg = Hex("A8624E");
        canvas.Oval(x + 6, top + 52, 108, 15, Shadow.WithAlpha(120), blur: 6);
        canvas.Rod(x, top + 10, x, top + 38, 13, leg.Mix(Shadow, 0.3f));
        foreach (var side in new[] { -1, 1 }) canvas.Rod(x + side * 74, top + 8, x + side * 82, top + 50, 14, leg);
        canvas.Oval(x, top + 11, 108, 23, leg.Mix(Shadow, 0.15f));
        canvas.Oval(x, top, 108, 22, wood.Lighter(0.1f));
        canvas.Oval(x - 6, top - 2, 94, 16, wood.Lighter(0.35f), blur: 5);
    }

    static void EatenBook(SKCanvas canvas, float x, float y, float size)
    {
        using var place = canvas.At(x, y, 9, size / 100);
        using var bites = new SKPathBuilder();
        foreach (var (biteX, biteY, radius) in new[] { (48, 10, 14), (46, -14, 17), (36, -38, 21), (6, -50, 12) })
            bites.AddCircle(biteX, biteY, radius);
        using var eaten = bites.Detach();
        // The circles are cut out of the drawing area before the calendar is painted, so whatever
        // lies behind shows through the bites. The clip ends with the place opened above.
        canvas.ClipPath(eaten, SKClipOperation.Difference, antialias: true);
        canvas.Thing("calendar", 0, 0, 100, shadow: 3);
    }

    static void Horse(SKCanvas canvas, bool isAway)
    {
        if (isAway)
        {
            using var spot = canvas.At(794, 1014, scale: 0.92f);
            using var faded = canvas.Fading(true);
            canvas.Hay(-52, -2, 220);
            canvas.Thing("bucket", 70, -40, 92, shadow: 4);
            return;
        }
        using var place = canvas.At(726, 1002, scale: 0.82f);
        // From here on x runs to the left: the tail at 90 ends up near 652, left of the mare's
        // 726. It is drawn before her, so her body covers where it begins.
        canvas.Scale(-1, 1); // she turns away from the others to sneeze
        using (canvas.At(90, -140)) canvas.MaresTail(Hex("FFE0A0"));
        canvas.PatientMare(Hex("C8744A"), Hex("FFE0A0"), Hex("35C2B4"), hasCold: true);
    }

    /// <summary>Where the sneeze carried the doctor's hat.</summary>
    static void HatInTheTree(SKCanvas canvas)
    {
        using SKPath branch = Svg("M226 458Q272 440 304 388"), twig = Svg("M262 440Q300 444 334 428");
        canvas.Rod(twig, 7, Hex("A8684E"));
        canvas.Rod(branch, 12, Hex("A8684E"));
        // Each leaf is turned around its own lower end, so x and y are where it grows from the
        // wood. The hat comes last and covers the end of the branch at 304, 388.
        foreach (var (x, y, turn) in ((int, int, int)[])[(234, 452, -70), (232, 456, -130), (246, 448, 150), (290, 441, 150), (312, 438, 40), (334, 428, 76), (318, 436, 130)])
            using (canvas.At(x, y, turn)) canvas.Soft("M0 4Q-15-16 0-36Q15-16 0 4Z", Hex("6CBF5A"), 4);
        canvas.Thing("womans-hat", 298, 392, 100, -16, shadow: 4);
    }

    static void Cupboard(SKCanvas canvas, bool isAway)
    {
        using (canvas.At(262, 1226, scale: 0.88f)) canvas.MedicineCupboard(isStocked: !isAway);
        if (isAway)
        {
            // The path starts at the cupboard's foot and ends at 254, 1040, where the dog is
            // otherwise seen, so the tracks lead up to its place.
            using var climb = Svg("M236 1220Q300 1130 254 1040");
            canvas.Tracks(climb, 13, Hex("FFE9D8", 210)); // somebody went up
            return;
        }
        using (canvas.At(258, 1042, scale: 0.86f)) canvas.PeekingDog();
    }

    static void GuideDog(SKCanvas canvas, bool isAway)
    {
        if (!isAway)
        {
            using var lead = canvas.At(694, 1226, scale: 1.02f);
            canvas.GuideDog();
            return;
        }
        using var larger = canvas.At(662, 1226, scale: 1.16f);
        // Puts the point 650, 1212 onto 662, 1226 and enlarges around it, so the numbers below are
        // positions before enlarging: the bone at 652, 1142 appears near 664, 1145.
        canvas.Translate(-650, -1212);
        canvas.Oval(656, 1204, 116, 16, Shadow.WithAlpha(120), blur: 7);
        // Only the empty bed is faded; moon and bone follow outside this scope and stay clear.
        using (canvas.Fading(true))
        {
            canvas.SoftOval(650, 1162, 112, 46, Hex("7C9CE8"), 18);
            canvas.Oval(650, 1152, 80, 25, Hex("38488C"));
            canvas.Oval(650, 1159, 74, 18, Hex("C4D4FF"));
        }
        canvas.Thing("crescent-moon", 650, 1188, 32); // it is embroidered with her name's picture
        canvas.Thing("bone", 652, 1142, 92, 12, shadow: 5);
    }

    static void Cushion(SKCanvas canvas, float x, float foot, float width, SKColor color)
    {
        // The shape is drawn for a width of 100 and stands on y 0, so its height grows with the
        // width. At 134 the hollow lies about 33 above the foot, and Chick sets the bird 31 above
        // it; a new width needs a new height there.
        using var place = canvas.At(x, foot, scale: width / 100);
        canvas.Oval(3, -1, 52, 6, Shadow.WithAlpha(110), blur: 3);
        canvas.Body("M-48-4Q-56-22-46-30Q0-40 46-30Q56-22 48-4Q0 6-48-4Z", color);
        canvas.Oval(0, -25, 36, 7, color.Mix(Shadow, 0.3f), blur: 2);
    }

    static void Cat(SKCanvas canvas, bool isAway)
    {
        Basket(canvas, 706, isAway);
        if (!isAway)
            using (canvas.At(704, BenchSeat, scale: 0.82f)) canvas.BandagedCat();
    }

    /// <summary>Whoever is inside doesn't want to come out.</summary>
    static void Basket(SKCanvas canvas, float x, bool isShut)
    {
        using var place = canvas.At(x, BenchSeat);
        using (canvas.Fading(isShut))
        {
            using var handle = Svg("M-30-112Q-28-142 0-142T30-112");
            canvas.ShapeLine(handle, 10, Hex("C8305A"));
            canvas.Body("M-72-4V-70Q-70-118 0-118T72-70V-4Q0 4-72-4Z", Berry);
            canvas.Body("M-52-8V-62Q-50-98 0-98T52-62V-8Z", Hex("4A2A58"));
        }
        // The eyes and bars go over the dark opening, so they need the basket painted first. Open,
        // it stays empty, and Cat puts the cat in front.
        if (!isShut) return;
        foreach (var eye in new[] { -18, 18 })
        {
            canvas.Oval(eye, -52, 13, 14, Hex("FFE45A"));
            canvas.Oval(eye, -52, 4, 11, Hex("2A1038"));
        }
        // The bars follow the arch of the opening: the middle one begins at -90, the outer two at
        // -78.
        for (var bar = -36; bar <= 36; bar += 36) canvas.Straight(bar, -90 + Math.Abs(bar) / 3, bar, -8, 5, Hex("D8C4D4"));
    }

    static void Chick(SKCanvas canvas, bool isAway)
    {
        using (canvas.Fading(isAway)) Cushion(canvas, 853, ChickFoot, 134, Mint);
        if (!isAway)
        {
            using (canvas.At(853, ChickFoot - 31, scale: 1.04f)) canvas.FluffyChick();
            canvas.Thing("droplet", 900, ChickFoot - 138, 26, 14); // so many people in white
            return;
        }
        canvas.Hover("egg", 853, ChickFoot - 82, 122);
        // The turns are 90 apart, so the two plasters form a cross on the egg.
        foreach (var turn in new[] { 40, -50 })
        {
            using var plaster = canvas.At(858, ChickFoot - 76, turn, 1.2f);
            canvas.Box(Around(0, 0, 46, 15), 7, Colors("FFD0B0 E89A80"));
        }
    }
}

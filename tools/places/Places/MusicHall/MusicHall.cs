/*
 * Builds the scene of a music hall and registers its lights and objects with the base class under
 * position ids from 1 to 8. DrawLand paints the dark hall, BallLight paints it again in full
 * light, and both go through Auditorium for what lies behind the stage and Front for the stage
 * itself. DrawFestive adds the audience and the roses. The drawing methods share the fixed points
 * Eye and Ball, the table Cones and the colours. Painting runs from back to front, and colour
 * layers must be opened and restored in pairs around the parts they tint.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>
/// A music hall as its musicians see it. The orchestra has its place on steps of piano keys, below a mirror ball as large as a house,
/// and behind the footlights wait the golden boxes: Bruno has to turn round.
/// </summary>
sealed class MusicHall : Place
{
    /// <summary>
    /// Both the boards and the footlights follow this curve, so they move together. Its middle lies
    /// at y = 905.
    /// </summary>
    const string StageEdge = "M0 950Q540 860 1080 950";

    const float BallRadius = 160;

    /// <summary>
    /// Every drawing of the boxes has to use the same eye: guests and lamps are painted separately
    /// from the walls and would otherwise miss their boxes. Ball is where the cones, the spots and
    /// the chain start.
    /// </summary>
    static readonly SKPoint Eye = new(540, 740), Ball = new(540, 462);
    static readonly SKRect Hall = new(0, SceneFrame.Top, 1080, 950);
    static readonly SKColor Velvet = Hex("12907E"), Rose = Hex("D83A58");
    /// <summary>
    /// From light to dark: index 0 is used for highlights, 1 for the metal itself and 2 for its
    /// shaded side.
    /// </summary>
    static readonly SKColor[] Brass = Colors("FFF0B0 F0B04A A8622C");

    /// <summary>From the lowest to the highest: the height of its middle, its half axes, and how long its keys are.</summary>
    static readonly (float Y, float Wide, float Deep, float Keys)[] Steps = [(1392, 560, 196, 118), (1176, 466, 146, 66), (1040, 352, 92, 50)];

    /// <summary>Everybody has a light of his own: what it falls on, where that stands, and half its width.</summary>
    static readonly (int PositionId, float X, float Y, float Half, string Color)[] Cones =
    [
        (1, 352, 1088, 160, "FF9A30"), (3, 800, 1070, 100, "30D8C0"), (6, 642, 1034, 96, "FF70C8"),
        (2, 260, 1266, 118, "FF4878"), (4, 794, 1280, 100, "4C9CFF"), (7, 570, 1500, 220, "FFE6A0"),
    ];

    /// <summary>
    /// Guests are picked by the remainder of a number, so this must not be empty.
    /// </summary>
    static readonly Cast.Bust[] Guests = [.. Cast.Diners.Values];

    /// <summary>The light is on the stage, and its instruments stand out against the stalls.</summary>
    static readonly SKColorFilter InTheDark = ColorChange.Mute(0.55f, 0.84f, 0.56f, 0.76f);

    /// <summary>The hall has its gold back, and leaves the brightest light to the stage.</summary>
    static readonly SKColorFilter Evening = SKColorFilter.CreateLighting(Hex("C48488"), SKColors.Black);

    /// <summary>
    /// Light and object of a musician share one id, which is also the first value in Cones. Ids 5
    /// and 8 are missing in that table because they have lights of their own: the footlights and
    /// the whole lit hall.
    /// </summary>
    public MusicHall()
    {
        Light(8, BallLight);
        // Each callback keeps the values of its own round. It lays only a flat pool of colour
        // under the instrument, 242 by 66 in half axes for the dog; the beam itself comes from
        // Cone.
        foreach (var (positionId, x, y, half, color) in Cones)
            Light(positionId, canvas => canvas.Oval(x, y - 6, half * 1.1f, half * 0.3f, Hex(color, 150), blur: 12));
        Light(5, FootlightGlow);
        Object(8, Around(Ball.X, Ball.Y - 13, 336, 352), MirrorBall);
        Object(1, new(184, 764, 520, 1092), KettleDrum);
        Object(3, new(712, 676, 888, 1076), Guitar);
        Object(6, new(552, 750, 732, 1032), Violin);
        Object(2, new(162, 1112, 360, 1272), Trumpet);
        Object(4, new(708, 1080, 884, 1288), Saxophone);
        Object(7, new(372, 1000, 758, 1512), Dog);
        Object(5, new(340, 1126, 544, 1512), Microphone);
        foreach (var (i, (x, y)) in new[] { (480, 408), (626, 490), (540, 570) }.Index()) Glimmer(8, x, y, 44, White, i * 0.3f);
    }

    public override SKPoint[] Feet => [new(248, 1516), new(852, 1516)];

    public override void DrawLand(SKCanvas canvas)
    {
        // One filter tints two separate layers. The lamp is painted between them, so it keeps its
        // warm colour and still lies behind curtains and steps. A single layer around everything
        // would turn it blue as well.
        using var dusk = new SKPaint { ColorFilter = SKColorFilter.CreateLighting(Hex("7880B4"), SKColors.Black) };
        canvas.SaveLayer(dusk);
        Auditorium(canvas);
        canvas.Box(Hall, 0, Hex("142C6A", 60), Hex("2A2466", 120), Hex("4A1E52", 110));
        canvas.Restore();
        using (InTheHall(canvas)) canvas.LampInBox(Eye, 0, 4); // somebody has left it on
        canvas.SaveLayer(dusk);
        Front(canvas);
        canvas.Restore();
        Moonlight(canvas);
    }

    /// <summary>It comes in through the dome, and falls on the empty place.</summary>
    static void Moonlight(SKCanvas canvas)
    {
        // Screen can only brighten, so the picture below stays visible in the beam. Beam and pool
        // are first put together in the layer and then blended once.
        using var light = new SKPaint { BlendMode = SKBlendMode.Screen };
        canvas.SaveLayer(light);
        using var beam = Svg("M500-240H660L800 1490A220 62 0 0 1 360 1490Z");
        using var paint = Strokes.Fill(SceneFrame.Top, 1520, Hex("90B8FF", 90), Hex("80B8F0", 56), Hex("A0D8F0", 90));
        paint.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 26);
        canvas.DrawPath(beam, paint);
        canvas.Oval(580, 1486, 230, 58, Hex("B0E0F8", 150), blur: 18);
        canvas.Restore();
    }

    static void Front(SKCanvas canvas)
    {
        Stage(canvas);
        Footlights(canvas);
        // The order of the table matters: each higher step and its shadow are painted onto the top
        // of the one below. The curtains follow, since they hang in front of the steps.
        foreach (var step in Steps) KeyStep(canvas, step.Y, step.Wide, step.Deep, step.Keys);
        Sheets(canvas);
        foreach (var side in (int[])[-1, 1]) GreatCurtain(canvas, side);
        canvas.Box(new(0, SceneFrame.Top, 1080, 420), 0, Shadow.WithAlpha(130), Shadow.Clear());
        canvas.Box(new(0, 1430, 1080, SceneFrame.Bottom), 0, Shadow.Clear(), Shadow.WithAlpha(120), Shadow.WithAlpha(150));
    }

    /// <summary>Who walks up has already played a tune.</summary>
    static void KeyStep(SKCanvas canvas, float y, float wide, float deep, float rise)
    {
        canvas.Oval(540, y + rise + 14, wide * 1.04f, deep * 1.08f, Shadow.WithAlpha(170), blur: 14);
        // One white key for about 9 of the half width: 62, 51 and 39 keys on the three steps.
        var keys = (int)(wide / 9);
        for (var key = 0; key < keys; key++)
        {
            // Distance from the brightest key, as a share of the whole row. Keys are counted from
            // the right, so 0.42 puts the light slightly to the right of the middle. On the lowest
            // step the share is 0.41 at the right end and 0.57 at the left.
            var shade = MathF.Abs(key + 0.5f - keys * 0.42f) / keys;
            Key(key + 0.04f, key + 0.96f, rise, Hex("FFF6E4").Mix(Hex("7A4A90"), shade * 1.3f), Hex("F0C8B8").Mix(Hex("5A3078"), shade * 1.3f));
        }
        // Black keys sit on the joints between white ones, and two joints of seven stay free, as
        // on a piano. They need a loop of their own after the white keys, or the next white key
        // would cover half of each.
        for (var key = 1; key < keys; key++)
            if (key % 7 is not (0 or 3)) Key(key - 0.28f, key + 0.28f, rise * 0.6f, Hex("5A3470"), Hex("2C1448"));
        // The brass rim and the top come after the keys and hide their upper edges.
        canvas.Oval(540, y, wide + 5, deep + 4, Brass[2]);
        canvas.Oval(540, y - 4, wide + 4, deep + 3, Brass[0]);
        using var top = Svg($"M{540 - wide} {y - 2}A{wide} {deep} 0 0 1 {540 + wide} {y - 2}A{wide} {deep} 0 0 1 {540 - wide} {y - 2}Z");
        canvas.Shape(top, Hex("1C5C84"), Hex("2C8CA0"));
        using var inside = canvas.Inside(top);
        canvas.Oval(540 - wide * 0.3f, y + deep * 0.66f, wide * 0.5f, deep * 0.2f, White.WithAlpha(70), blur: 14);

        // Expects from to be smaller than to. Positions grow to the left, so the later one gives
        // the left corner. Both edges drop straight down by the height.
        void Key(float from, float to, float height, SKColor upper, SKColor lower)
        {
            SKPoint left = At(to), right = At(from);
            using var front = Polygon(left, right, new(right.X, right.Y + height), new(left.X, left.Y + height));
            canvas.RoundedShape(front, 2, upper, lower);
        }

        // Walks the front half of the ellipse: 0 is the right end, half of the keys is the point
        // nearest to the viewer, and all of them the left end. The sine is not negative there, so
        // no key lands on the back.
        SKPoint At(float key)
        {
            var (sin, cos) = MathF.SinCos(key / keys * MathF.PI);
            return new(540 + wide * cos, y + deep * sin);
        }
    }

    /// <summary>
    /// Stalls cover the foot of the ceiling, and the boxes cover the sides of both. It has no tint
    /// of its own; the callers wrap it in a layer.
    /// </summary>
    static void Auditorium(SKCanvas canvas)
    {
        Ceiling(canvas);
        Stalls(canvas);
        canvas.HorseshoeHall(Eye, isLit: false);
    }

    /// <summary>The best seats are taken. Agatha conducts, with her beak.</summary>
    public override void DrawFestive(SKCanvas canvas)
    {
        using (InTheHall(canvas))
        {
            // The guests' parapets are painted again in front of them, so this has to be the same
            // filter as in BallLight, or the new parapets would differ from the wall around them.
            using var evening = new SKPaint { ColorFilter = Evening };
            canvas.SaveLayer(evening);
            canvas.HorseshoeGuests(Eye, Guests);
            canvas.Restore();
            using var dark = new SKPaint { ColorFilter = InTheDark };
            canvas.SaveLayer(dark);
            ForEachSeat((seat, number) =>
            {
                // Seats are 24 wide in the last row and gain 8 with each row. The first test drops
                // the three farthest rows. The second drops the nearest, which ends at 942, behind
                // the edge of the stage. People sit in the rows with widths of 48 and 56.
                if (seat.Width < 46 || seat.Bottom > 910) return; // farther back nobody can be made out
                using var place = canvas.At(seat.MidX, seat.MidY - 12);
                canvas.Portrait(Guests[number % Guests.Length], seat.Width * 1.45f);
            });
            canvas.Restore();
            // The heads have just been painted over whatever light was there, so the beams are
            // laid over them, fainter and only in this strip. It narrows the clip of the hall,
            // which still holds.
            using var aboveStage = canvas.Inside(new SKRect(0, 640, 1080, 896));
            using var faint = new SKPaint { Color = White.WithAlpha(110), BlendMode = SKBlendMode.Screen };
            canvas.SaveLayer(faint);
            Beams(canvas);
            canvas.Restore();
        }
        foreach (var (x, y, turn) in new[] { (352, 1546, -64), (468, 1562, 58), (612, 1564, -76), (736, 1550, 66) }) // they reached him
            canvas.ThrownRose(x, y, 62, turn);
        foreach (var (x, y, turn) in new[] { (322, 1762, -70), (560, 1830, 74), (836, 1790, 62) })
            canvas.ThrownRose(x, y, 88, turn);
    }

    /// <summary>
    /// The clip lasts until the returned object is disposed, so callers must hold it in a using. It
    /// leaves out the curtains and the stage, over which glows and guests would otherwise spill.
    /// </summary>
    static SKAutoCanvasRestore InTheHall(SKCanvas canvas)
    {
        using var opening = Svg("M450-260C360 200 100 420 88 949Q540 830 992 949C980 420 720 200 630-260Z");
        return canvas.Inside(opening);
    }

    static void Ceiling(SKCanvas canvas)
    {
        canvas.Box(Hall, 0, Colors("101C58 2A3C98 7058B8 FFB08A"));
        // The fixed seed puts the stars in the same places in the dark and in the lit hall.
        var stars = new Random(2);
        for (var i = 0; i < 40; i++) canvas.Disc(stars.Next(200, 880), stars.Next(-240, 300), stars.Between(1.5f, 4), Hex("FFF6D8"));
        for (var i = -8; i <= 8; i++)
        {
            if (i == 0) continue; // there the chain comes down
            // The ribs fan out: 14 apart at the top, 130 at the foot.
            float top = 540 + i * 14, foot = 540 + i * 130;
            using var rib = Polygon(new(top - 4, -300), new(top + 4, -300), new(foot + 16, 520), new(foot - 16, 520));
            canvas.Shape(rib, Colors("FFE9B0 F0B45A"));
        }
        foreach (var (radius, width) in ((float, float)[])[(330, 16), (470, 10), (590, 22)])
        {
            canvas.OvalLine(540, -300, radius * 1.5f, radius, width, Brass[1]);
            canvas.OvalLine(540, -302, radius * 1.5f, radius, width * 0.4f, Brass[0]);
        }
        BallChain(canvas);
    }

    static void BallChain(SKCanvas canvas)
    {
        var isFlat = true;
        // Starts at 270, just above the ball, and climbs to the top of the scene. Links seen from
        // the front and from the side take turns. A flat one is 46 high but the step is only 38,
        // so neighbours overlap.
        for (var y = Ball.Y - BallRadius * 1.2f; y > SceneFrame.Top; y -= 38, isFlat = !isFlat)
        {
            if (!isFlat) canvas.Rod(540, y - 20, 540, y + 20, 11, Brass[1]);
            else
                foreach (var (width, color) in new[] { (11, Brass[2]), (7, Brass[1]), (2.5f, Brass[0]) })
                    canvas.BoxLine(Around(540, y, 24, 46), 12, width, color);
        }
    }

    static void Stalls(SKCanvas canvas)
    {
        canvas.Box(new(0, 700, 1080, 1000), 0, Colors("7A2A48 4A1A44"));
        ForEachSeat((seat, _) => canvas.Box(seat, seat.Width * 0.42f, Colors("FF9A8A D83A58 7A1C48")));
    }

    /// <summary>From the last row to the first, which is close to the stage.</summary>
    static void ForEachSeat(Action<SKRect, int> draw)
    {
        for (var row = 0; row < 6; row++)
            for (var seat = -20; seat <= 20; seat++)
            {
                // Rows become wider and farther apart towards the stage, from a width of 28 at y =
                // 768 to 68 at y = 908. Odd rows are shifted by half a seat, so the backs stand in
                // the gaps.
                float width = 28 + row * 8, x = 540 + (seat + row % 2 * 0.5f) * width, y = 768 + row * 18 + row * row * 2;
                // Adding 60 keeps the number from falling below zero: seat -20 in row 0 gives 0.
                // DrawFestive relies on it when it takes the remainder as an index.
                draw(Around(x, y, width - 4, width), seat * 3 + row * 5 + 60);
            }
    }

    static void Stage(SKCanvas canvas)
    {
        using var boards = Svg($"{StageEdge}V{SceneFrame.Bottom}H0Z");
        using var clip = canvas.Inside(boards);
        canvas.DeepFloor(new(540, 200), 890, Colors("B87058 94505A 6A3458 40204C"));
    }

    /// <summary>They are all from different songs.</summary>
    static void Sheets(SKCanvas canvas)
    {
        foreach (var (x, y, turn) in ((float, float, float)[])
            [(420, 1900, 24), (880, 2040, 12)])
        {
            using var place = canvas.At(x, y);
            // Must stand before the turn: the sheet is then turned first and flattened afterwards,
            // as seen from the front. The other way round it would only become a shorter sheet.
            canvas.Scale(1, 0.72f); // they lie on the boards
            canvas.RotateDegrees(turn);
            canvas.BoxShadow(Around(0, 0, 116, 88), 4, 5, 6, 130);
            canvas.Box(Around(0, 0, 116, 88), 4, Colors("FFF6E0 F0CDB8"));
            // Leaving out -4 splits the lines into two staves.
            for (var line = -28; line <= 28; line += 8)
                if (line != -4) canvas.Straight(-46, line, 46, line, 1.5f, Hex("8A5070", 150));
            // In C# the remainder keeps its sign, so the three notes stand at different heights:
            // 10, -2 and 22.
            foreach (var note in (int[])[-32, -6, 22]) canvas.HummedNote(note, note % 4 * 6 + 10, 26, 0, Hex("6A3060"));
        }
    }

    static void Footlights(SKCanvas canvas)
    {
        using var edge = Svg(StageEdge);
        canvas.ShapeLine(edge, 18, Brass[2]);
        using (canvas.At(0, -3)) canvas.ShapeLine(edge, 9, Brass[0]);
        ForEachFootlight(canvas, () =>
        {
            canvas.Body("M-27 6Q-34-32 0-36T27 6Q0 14-27 6Z", Hex("F0B04A"));
            canvas.Body("M-19 3Q-24-24 0-27T19 3Q0 8-19 3Z", Hex("A8583A"));
            canvas.Disc(0, -7, 9, Hex("FFE9C0"), Hex("D89A70"));
        });
    }

    /// <summary>
    /// Used for the lamps and for their glow, so both land on the same spots. The edge is divided
    /// into 11 equal parts, and the lamps stand in the middle of nine; the outermost two stay
    /// empty.
    /// </summary>
    static void ForEachFootlight(SKCanvas canvas, Action draw)
    {
        const int count = 11;
        using var edge = Svg(StageEdge);
        using var measure = new SKPathMeasure(edge);
        for (var i = 1; i < count - 1; i++)
        {
            var spot = measure.GetPosition(measure.Length * (i + 0.5f) / count);
            using var place = canvas.At(spot.X, spot.Y);
            draw();
        }
    }

    static void GreatCurtain(SKCanvas canvas, int side)
    {
        using var half = new SKAutoCanvasRestore(canvas);
        // The middle of the scene becomes 0, and a side of -1 mirrors all that follows. One set of
        // numbers thus serves both halves: 456 lands at 996 or at 84.
        canvas.Translate(540, 0);
        canvas.Scale(side, 1);
        canvas.Oval(550, 1752, 190, 26, Shadow.WithAlpha(170), blur: 16);
        canvas.VelvetFolds(
            [new(456, 1010), new(424, 1200), new(416, 1500), new(392, 1750)],
            [new(560, 1010), new(600, 1300), new(660, 1500), new(680, 1770)], 4, Velvet);
        // The gathered upper part is painted over the hanging one, and cord and tassel then hide
        // the seam near 1010.
        canvas.VelvetFolds(
            [new(90, -260), new(180, 200), new(440, 420), new(452, 1010)],
            [new(680, -260), new(680, 260), new(600, 620), new(560, 1010)], 7, Velvet);
        using SKPath braid = Svg("M97-260C187 200 447 420 459 1010"), cord = Svg("M446 1004Q500 1036 580 1008");
        canvas.ShapeLine(braid, 13, Brass[2]);
        using (canvas.At(-2, 0)) canvas.ShapeLine(braid, 8, Brass[1]);
        using (canvas.At(-4, 0)) canvas.ShapeLine(braid, 3, Brass[0]);
        Fringe(canvas);
        canvas.BentRod(cord, 22, Brass[1]);
        canvas.CurtainTassel(464, 1012, 130);
    }

    static void Fringe(SKCanvas canvas)
    {
        using var hem = Svg("M392 1742Q540 1766 680 1760");
        using var measure = new SKPathMeasure(hem);
        // Runs in the mirrored coordinates of GreatCurtain. The steps of 7 leave remainders of 0,
        // 1 and 2, so the threads repeat three tones. The hem comes last and covers their upper
        // ends.
        for (var along = 0f; along < measure.Length; along += 7)
        {
            var thread = measure.GetPosition(along);
            canvas.Straight(thread.X, thread.Y, thread.X, thread.Y + 26, 6, Brass[1].Mix(Brass[2], along % 3 / 3));
        }
        canvas.BentRod(hem, 14, Brass[1]);
    }

    /// <summary>Each musician gets a light, and the hall shows its gold.</summary>
    static void BallLight(SKCanvas canvas)
    {
        using (var evening = new SKPaint { ColorFilter = Evening })
        {
            canvas.SaveLayer(evening);
            Auditorium(canvas);
            canvas.Restore();
        }
        // Outside the filtered layer, so the lamps in the boxes stay brighter than the gold around
        // them. Front must follow, because curtains and steps hide some of the boxes.
        canvas.HorseshoeHall(Eye, isLit: true);
        Front(canvas);
        Reflections(canvas);
        MirrorLights(canvas);
        Beams(canvas);
    }

    /// <summary>Each mirror throws a spot of its own: over the boxes and the curtains, and down the steps.</summary>
    static void MirrorLights(SKCanvas canvas)
    {
        var colors = Colors("FFD070 FF70B8 60E0D8 8A9CFF FFA060");
        using var light = new SKPaint { BlendMode = SKBlendMode.Screen };
        canvas.SaveLayer(light);
        for (var ring = 0; ring < 9; ring++)
            for (var i = 0; i < 22; i++)
            {
                // The rings move apart as they grow: the first has a radius of 230, the last 1302.
                // Each is also turned by 0.37 of a gap, so the spots do not form straight rays.
                var far = 230 + ring * 62 + ring * ring * 9;
                var spot = OnCircle(Ball.X, Ball.Y, far, (i + ring * 0.37f) * 360 / 22);
                if (spot.Y > 1560 || (spot.Y < 330 && MathF.Abs(spot.X - Ball.X) < 250)) continue; // there the dome is open
                var size = 8 + ring * 2;
                // Above 950 a spot lies on a wall and turns with its direction from the ball.
                // Below, it lies on the floor: level, flatter and stronger.
                using var place = canvas.At(spot.X, spot.Y, spot.Y > 950 ? 0 : (i + ring * 0.37f) * 360 / 22);
                canvas.Oval(0, 0, size * 1.35f, size * (spot.Y > 950 ? 0.5f : 0.8f), colors[(i * 2 + ring) % 5].WithAlpha(spot.Y > 950 ? (byte)200 : (byte)120), blur: 2.5f + ring * 0.4f);
            }
        canvas.Restore();
    }

    static void Beams(SKCanvas canvas)
    {
        using var light = new SKPaint { BlendMode = SKBlendMode.Screen }; // folds and boards stay visible in it
        canvas.SaveLayer(light);
        canvas.Glow(Ball.X, Ball.Y, 480, Hex("FFD8B0", 90), Hex("FFA0A0", 45), Hex("E070C0", 0));
        canvas.Restore();
        foreach (var (_, x, y, half, color) in Cones) Cone(canvas, x, y, half, Hex(color));
        // Relies on the singer's cone being the last entry of the table. A narrower one, 185
        // instead of 220 to each side, makes its core brighter.
        Cone(canvas, Cones[^1].X, Cones[^1].Y, Cones[^1].Half * 0.84f, Hex("FFF4D0")); // who sings has the brightest
    }

    /// <summary>The boards are polished: the lights stand in them once more.</summary>
    static void Reflections(SKCanvas canvas)
    {
        using var light = new SKPaint { BlendMode = SKBlendMode.Screen };
        canvas.SaveLayer(light);
        // Takes only those who stand low enough to be mirrored in the boards: ids 2, 4 and 7. The
        // streaks lean away from the middle, by 84 to the left for x = 260.
        foreach (var (_, x, y, half, color) in Cones.Where(cone => cone.Y > 1200))
        {
            using var paint = Strokes.Fill(1400, 1800, Hex(color, 120), Hex(color, 60), Hex(color, 0));
            paint.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 22);
            using var streak = Polygon(new(x - half * 0.8f, 1400), new(x + half * 0.8f, 1400), new(x + half * 1.2f + (x - 540) * 0.3f, 1800), new(x - half * 1.2f + (x - 540) * 0.3f, 1800));
            canvas.DrawPath(streak, paint);
        }
        canvas.Restore();
    }

    static void Cone(SKCanvas canvas, float x, float y, float half, SKColor color)
    {
        using var light = new SKPaint { BlendMode = SKBlendMode.Screen };
        canvas.SaveLayer(light);
        // The beam leaves the ball 40 percent of the way towards its target, so the cones do not
        // all start at one point: x = 352 gives 465. Each cone has its own Screen layer, so
        // colours add up where they cross.
        var from = Ball.X + (x - Ball.X) * 0.4f;
        // Closes with the same flat ellipse as the pool below, so beam and pool meet without an
        // edge.
        using var beam = Svg($"M{from - 14} {Ball.Y + 60}H{from + 14}L{x + half} {y}A{half} {half * 0.26f} 0 0 1 {x - half} {y}Z");
        using var paint = Strokes.Fill(Ball.Y + 160, y, color.WithAlpha(130), color.WithAlpha(110), color.WithAlpha(110));
        paint.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 5);
        canvas.DrawPath(beam, paint);
        canvas.Oval(x, y, half, half * 0.26f, color.WithAlpha(220), blur: 6);
        canvas.Restore();
    }

    static void FootlightGlow(SKCanvas canvas) => ForEachFootlight(canvas, () =>
    {
        canvas.Oval(0, 44, 62, 34, Hex("FFE090", 90), blur: 16);
        canvas.Glow(0, -8, 62, Hex("FFF6D0"), Hex("FFD870", 140), Hex("FFC050", 0));
        canvas.Disc(0, -7, 11, White, Hex("FFF0B0"));
    });

    static void MirrorBall(SKCanvas canvas, bool wornOut)
    {
        // The halo lies behind the ball and must come first. Sparks or the cobweb go on top.
        if (!wornOut) canvas.Glow(Ball.X, Ball.Y, 205, Hex("FFF3D0", 230), Hex("FFD0E0", 110), Hex("FFC0E0", 0));
        canvas.GreatMirrorBall(Ball.X, Ball.Y, BallRadius, wornOut);
        if (wornOut) canvas.Cobweb(442, 372, 140, 10);
        else
            foreach (var (x, y, size) in ((float, float, float)[])[(478, 398, 58), (620, 484, 36), (549, 565, 27)])
                canvas.Spark(x, y, size, White);
    }

    /// <summary>Before, a seedling has moved in.</summary>
    static void Saxophone(SKCanvas canvas, bool wornOut)
    {
        // Coordinates below are scaled by 0.9 and then shifted: the saxophone's (704, 930) lands
        // at about (798, 1183).
        using var place = canvas.At(164, 346, scale: 0.9f);
        canvas.Oval(700, 1042, 62, 10, Shadow.WithAlpha(150), blur: 6);
        using var stand = Svg("M700 960V1020M700 1000L654 1042M700 1000L744 1042");
        canvas.BentRod(stand, 9, Hex("8A5A88"));
        // Drawn before the saxophone, whose bell then hides its lower end, and outside the dust.
        if (wornOut) canvas.Thing("seedling", 652, 890, 84);
        using (canvas.Dusty(wornOut))
        using (canvas.At(704, 930)) canvas.Saxophone();
        if (!wornOut) canvas.Spark(664, 950, 22, White);
    }

    /// <summary>It lies in its case, on velvet.</summary>
    static void Trumpet(SKCanvas canvas, bool wornOut)
    {
        using var place = canvas.At(258, 1264, scale: 0.8f);
        canvas.Oval(6, -2, 122, 14, Shadow.WithAlpha(150), blur: 8);
        using var dust = canvas.Dusty(wornOut);
        if (wornOut)
        {
            // This calls the drawing in BrassArt, not the method around it. The case is painted
            // afterwards and closes over the trumpet.
            using (canvas.At(26, -74, -8)) canvas.Trumpet();
            canvas.Body("M-116-54H116L108-8Q106 0 96 0H-96Q-106 0-108-8Z", Hex("7A4488"));
            // Turns the lid around its left hinge. It holds until the return, so clasps and cobweb
            // tilt with the lid.
            using var shut = canvas.At(-108, -54, turn: -7);
            canvas.Body("M0 0L8-52Q12-66 28-66H188Q204-66 208-52L216 0Z", Hex("8A5498"));
            foreach (var clasp in (int[])[44, 172]) canvas.Box(Around(clasp, -4, 22, 26), 5, Brass);
            canvas.Cobweb(14, -62, 80);
            return;
        }
        canvas.Body("M-108-50L-98-166Q-96-180-80-180H80Q96-180 98-166L108-50Z", Hex("7A4488"));
        canvas.Body("M-94-50L-86-160Q-84-168-76-168H76Q84-168 86-160L94-50Z", Rose);
        using (canvas.At(0, -88, -9)) canvas.Trumpet();
        // The front of the case follows the trumpet, which therefore seems to lie inside.
        canvas.Body("M-116-54H116L108-8Q106 0 96 0H-96Q-106 0-108-8Z", Hex("7A4488"));
        foreach (var clasp in (int[])[-64, 64]) canvas.Box(Around(clasp, -44, 22, 26), 5, Brass);
        canvas.Spark(84, -146, 28, White);
    }

    static void KettleDrum(SKCanvas canvas, bool wornOut)
    {
        using var place = canvas.At(352, 1086, scale: 1.3f);
        canvas.KettleDrum(0, 0, wornOut);
    }

    static void Guitar(SKCanvas canvas, bool wornOut)
    {
        using var place = canvas.At(800, 1070, scale: 1.18f);
        canvas.ConcertGuitar(0, 0, wornOut);
    }

    static void Microphone(SKCanvas canvas, bool wornOut)
    {
        using var place = canvas.At(406, 1500, scale: 1.17f);
        // Mirroring turns the lean of the unplugged stand from left to right, where the singer's
        // cushion is.
        if (wornOut) canvas.Scale(-1, 1); // it hangs its head towards an empty place
        canvas.GreatMicrophone(0, 0, wornOut);
    }

    /// <summary>Tonight he has the great light, and the microphone.</summary>
    static void Dog(SKCanvas canvas, bool wornOut)
    {
        using var place = canvas.At(574, 1498, scale: 1.66f);
        // Together with the line above, this puts (810, 1264) at (574, 1498) and enlarges
        // everything around that point.
        canvas.Translate(-810, -1264);
        canvas.Oval(812, 1262, 106, 14, Shadow.WithAlpha(150), blur: 8);
        using (canvas.Dusty(wornOut))
        using (canvas.At(810, 1260)) canvas.VelvetCushion(99, Hex("D8466C"));
        if (wornOut)
        {
            canvas.Oval(808, 1234, 60, 9, Hex("2A1040", 130), blur: 4);
            canvas.Thing("bone", 808, 1214, 92, turn: 12, shadow: 3);
            return;
        }
        canvas.HummingDog(810, 1242);
        canvas.HummedNote(790, 970, 32, -14, Hex("FF9A30"));
        canvas.HummedNote(762, 1002, 26, 10, Hex("F0508C"), isPair: true);
    }

    /// <summary>Before, it is a pumpkin. A very thin one, with strings.</summary>
    static void Violin(SKCanvas canvas, bool wornOut)
    {
        using var place = canvas.At(642, 1030, scale: 0.92f);
        canvas.Oval(6, 0, 84, 14, Shadow.WithAlpha(150), blur: 7);
        // Covers chair, violin and blanket alike, as it ends only with the method.
        using var weathered = canvas.Weathered(wornOut);
        foreach (var leg in (int[])[-58, 58]) canvas.Rod(leg * 0.8f, -60, leg, -4, 12, Brass[1]);
        canvas.Disc(0, -150, 74, Brass);
        canvas.Disc(0, -150, 62, Colors("F06A7A C02A50 7A1C48"));
        canvas.Body("M-74-72Q-76-96 0-96T74-72Q78-50 62-50H-62Q-78-50-74-72Z", Rose);
        canvas.Box(new(-72, -56, 72, -44), 6, Brass);
        using (canvas.At(0, -70, scale: 0.84f)) canvas.OldViolin(0, 0, -4);
        if (wornOut) Blanket(canvas);
    }

    /// <summary>Only its neck looks out.</summary>
    static void Blanket(SKCanvas canvas)
    {
        // Not undone here: the canvas returns to its old state when Violin ends its scopes, so the
        // blanket has to be the last thing drawn there. Its top comes to -199, while the scroll
        // reaches about -281 and looks out.
        canvas.Scale(1, 0.76f);
        using var blanket = Svg(
            "M4-262Q-34-262-44-206Q-84-170-88-110Q-96-50-84-16Q-62-30-44-14Q-22-28 0-12"
            + "Q22-28 46-14Q66-30 86-18Q98-60 88-112Q82-176 46-206Q38-262 4-262Z");
        canvas.Body(blanket, Hex("D87A48"));
        // Folds and patches are cut off at the edge of the blanket.
        using var clip = canvas.Inside(blanket);
        using var folds = Svg("M-8-262Q-70-140-50 0M4-262Q-14-130-2 0M16-262Q70-140 50 0");
        canvas.ShapeLine(folds, 9, Hex("A8402C", 120), blur: 4);
        foreach (var (x, y, color) in ((float, float, string)[])[(-46, -96, "3AB0A0"), (26, -154, "FFD070"), (46, -58, "E85A78")])
        {
            using SKPath patch = Svg("M-20-18L18-22L22 18L-18 20Z"), seam = Svg("M-15-13L13-17L17 13L-13 15Z");
            using var place = canvas.At(x, y, x / 3);
            canvas.Shape(patch, Hex(color));
            canvas.Stitch(seam, 3, White);
        }
    }
}

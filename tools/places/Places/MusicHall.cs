/*
 * Paints a music hall seen from its stage: seats and boxes at the back, then the rim with its
 * footlights, the boards and the curtains. The constructor registers eight numbered objects with
 * their rectangles and callbacks, and lights under numbers 5, 6 and 8; wornOut tells an object's
 * callback which state to paint. DrawLand paints the dim scene from back to front, and DrawFestive
 * adds guests and roses. BallLight paints the auditorium again, lit, through the opening that
 * DrawFestive also uses. StageEdge, Eye, Ball and ForEachSeat keep these passes aligned.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A music hall as its musicians see it: behind the footlights wait the golden boxes, and Bruno has to turn round.</summary>
sealed class MusicHall : Place
{
    /// <summary>
    /// Highest in the middle, at y (950 + 2 * 860 + 950) / 4 = 905. Boards, brass rim and
    /// footlights are all derived from it, but the opening in InTheHall has numbers of its own and
    /// has to be adapted by hand.
    /// </summary>
    const string StageEdge = "M0 950Q540 860 1080 950";

    /// <summary>
    /// Ball is the centre of the mirror ball, its glow and its rings of specks. The rectangle and
    /// glimmers in the constructor, and the sparks and cobweb in MirrorBall, are fixed numbers and
    /// do not follow it.
    /// </summary>
    static readonly SKPoint Eye = new(540, 740), Ball = new(540, 432);
    static readonly SKRect Hall = new(0, SceneFrame.Top, 1080, 950);
    static readonly SKColor Velvet = Hex("12907E"), Rose = Hex("D83A58");
    static readonly SKColor[] Brass = Colors("FFF0B0 F0B04A A8622C");

    static readonly SKColor[] Specks = [Hex("FFC030", 235), Hex("FF4890", 235), Hex("30D8E8", 225), Hex("9068FF", 235)];

    static readonly Cast.Bust[] Guests = [.. Cast.Diners.Values];

    /// <summary>The light is on the stage, and its instruments stand out against the stalls.</summary>
    static readonly SKColorFilter InTheDark = ColorChange.Mute(0.55f, 0.84f, 0.56f, 0.76f);

    public MusicHall()
    {
        // A light carries the number of the object it belongs to: 8 the mirror ball, 5 the
        // microphone at the footlights, 6 the violin on which the beam ends.
        Light(8, BallLight);
        Light(5, FootlightGlow);
        Light(6, Limelight);
        Object(8, SKRect.Create(370, 256, 340, 340), MirrorBall);
        Object(5, SKRect.Create(446, 650, 170, 316), (canvas, wornOut) => canvas.GreatMicrophone(540, 950, wornOut));
        Object(1, SKRect.Create(166, 816, 254, 246), (canvas, wornOut) => canvas.KettleDrum(292, 1052, wornOut));
        Object(4, SKRect.Create(606, 846, 180, 206), Saxophone);
        Object(3, SKRect.Create(768, 748, 148, 336), (canvas, wornOut) => canvas.ConcertGuitar(838, 1074, wornOut));
        Object(2, SKRect.Create(168, 1056, 244, 204), Trumpet);
        Object(7, SKRect.Create(656, 1104, 262, 240), (canvas, wornOut) =>
        {
            // Dog's own numbers are 70 higher up than the rectangle above. Its cushion, from about
            // y 1208 to 1274, lands on 1278 to 1344, and BallLight leaves out its specks for that
            // place.
            using var nearer = canvas.At(0, 70);
            Dog(canvas, wornOut);
        });
        Object(6, SKRect.Create(446, 968, 190, 310), Violin);
        // The three points lie within the ball's radius of 148, and their last values are 0, 0.3
        // and 0.6, so that no two are alike.
        foreach (var (i, (x, y)) in new[] { (486, 390), (622, 456), (540, 530) }.Index()) Glimmer(8, x, y, 40, White, i * 0.3f);
    }

    public override SKPoint[] Feet => [new(318, 1505), new(616, 1512)];

    public override void DrawLand(SKCanvas canvas)
    {
        Auditorium(canvas);
        // A translucent veil dims the auditorium. It has to come before the stage, since it
        // reaches down to y 950 while the boards begin at 905 in the middle.
        canvas.Box(Hall, 0, Hex("3A1E6A", 170), Hex("4A1E62", 130), Hex("5A1E4A", 140));
        Stage(canvas);
        KeyboardRunner(canvas);
        Footlights(canvas);
        Sheets(canvas);
        foreach (var side in (int[])[-1, 1]) GreatCurtain(canvas, side);
        // The last two boxes shade the top and the bottom of the finished picture, curtains
        // included.
        canvas.Box(new(0, SceneFrame.Top, 1080, 420), 0, Shadow.WithAlpha(130), Shadow.Clear());
        canvas.Box(new(0, 1330, 1080, SceneFrame.Bottom), 0, Shadow.Clear(), Shadow.WithAlpha(120), Shadow.WithAlpha(150));
    }

    /// <summary>
    /// Both DrawLand and BallLight start from this unlit hall; BallLight then paints the lit boxes
    /// over it.
    /// </summary>
    static void Auditorium(SKCanvas canvas)
    {
        Ceiling(canvas);
        Stalls(canvas);
        canvas.HorseshoeHall(Eye, isLit: false);
    }

    /// <summary>A full house. Agatha conducts, with her beak.</summary>
    public override void DrawFestive(SKCanvas canvas)
    {
        using (InTheHall(canvas))
        {
            canvas.HorseshoeGuests(Eye, Guests);
            using var dark = new SKPaint { ColorFilter = InTheDark };
            // The filter takes effect when the layer is restored, so it mutes the guests in the
            // stalls together and leaves those in the boxes, painted before, as they are.
            canvas.SaveLayer(dark);
            ForEachSeat((seat, number) =>
            {
                // Seats are 24 wide in row 0 and 32 in row 1, so the farthest row gets no guests.
                // Row 4 ends at y 902 and is filled; row 5 would end at 942, beyond the stage's
                // edge, and stays empty.
                if (seat.Width <= 30 || seat.Bottom > 910) return;
                using var place = canvas.At(seat.MidX, seat.MidY - 12);
                canvas.Portrait(Guests[number % Guests.Length], seat.Width * 1.3f);
            });
            canvas.Restore();
            // After the restore, so the filter does not mute the beam, and still inside the clip,
            // so only its part within the hall is painted here.
            Limelight(canvas);
        }
        // The fixed seed throws the same roses each time. The calls share one sequence, so one
        // more or one less changes all roses after it.
        var chance = new Random(5);
        for (var i = 0; i < 26; i++)
            canvas.Thing("rose", chance.Next(150, 930), chance.Next(1540, 1860), chance.Next(46, 84), chance.Next(360), shadow: 4);
    }

    /// <summary>
    /// Clips to the gap between the curtains, and the caller has to dispose the result to end the
    /// clip. The lower edge rises to about y 890 in the middle, 15 above the stage's edge, so what
    /// is painted through it stays off the boards.
    /// </summary>
    static SKAutoCanvasRestore InTheHall(SKCanvas canvas)
    {
        using var opening = Svg("M450-260C360 200 100 420 88 949Q540 830 992 949C980 420 720 200 630-260Z");
        return canvas.Inside(opening);
    }

    static void Ceiling(SKCanvas canvas)
    {
        canvas.Box(Hall, 0, Colors("1F7C98 4FB8B8 C8E8C0 FFE2A8"));
        canvas.Billow(430, 190, 230, Hex("FFF6E4"), Hex("F0B0B8"));
        canvas.Billow(670, 110, -200, Hex("FFF6E4"), Hex("F0B0B8"));
        // Seventeen ribs fan out: they are 14 apart at y -300 and 130 apart at y 520, as if they
        // came from one point near y -399.
        for (var i = -8; i <= 8; i++)
        {
            float top = 540 + i * 14, foot = 540 + i * 130;
            using var rib = Polygon(new(top - 4, -300), new(top + 4, -300), new(foot + 16, 520), new(foot - 16, 520));
            canvas.Shape(rib, Colors("FFE9B0 F0B45A"));
        }
        foreach (var (radius, width) in ((float, float)[])[(330, 16), (470, 10), (590, 22)])
        {
            canvas.OvalLine(540, -300, radius * 1.5f, radius, width, Brass[1]);
            canvas.OvalLine(540, -302, radius * 1.5f, radius, width * 0.4f, Brass[0]);
        }
        // The rod ends at y 290, and the ball's top is at 432 - 148 = 284, so the ball covers its
        // end.
        canvas.Rod(540, SceneFrame.Top, 540, 290, 9, Brass[1]);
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
                // Rows grow and spread as they come nearer: widths go from 28 to 68, and y is 768,
                // 788, 812, 840, 872 and 908. Odd rows are shifted by half a seat. Even in the
                // narrowest row 41 seats reach from about -20 to 1100, past both edges.
                float width = 28 + row * 8, x = 540 + (seat + row % 2 * 0.5f) * width, y = 768 + row * 18 + row * row * 2;
                // The number picks a guest by remainder, so it must not be negative. The 60 sees
                // to that: seat -20 in row 0 gives -60 + 0 + 60 = 0.
                draw(Around(x, y, width - 4, width), seat * 3 + row * 5 + 60);
            }
    }

    static void Stage(SKCanvas canvas)
    {
        using var boards = Svg($"{StageEdge}V{SceneFrame.Bottom}H0Z");
        using var clip = canvas.Inside(boards);
        canvas.DeepFloor(new(540, 200), 890, Colors("B87058 94505A 6A3458 40204C"));
    }

    /// <summary>A carpet for shy musicians: who walks on it has already played a tune.</summary>
    static void KeyboardRunner(SKCanvas canvas)
    {
        const int keys = 26;
        for (var key = 0; key < keys; key++)
        {
            var dusk = key / 30f;
            // The dark ground is wider than the keys and runs the full length, while a white key
            // stops at 0.95, so a thin dark gap is left between two keys.
            Piece(key, key + 1, -1.12f, 1.12f, Hex("0F6A66").Mix(Shadow, dusk / 2));
            Piece(key, key + 0.95f, -1, 1, Hex("FFF3DC").Mix(Hex("C08AA0"), dusk), Hex("FFE2BC").Mix(Hex("A87090"), dusk));
        }
        // A black key lies across the joint before its white key and is left out where the
        // remainder is 0 or 3, which leaves five in seven. They need a loop of their own, or the
        // next white key would cover their nearer half.
        for (var key = 1; key < keys; key++)
            if (key % 7 is not (0 or 3))
                Piece(key - 0.3f, key + 0.3f, -1, 0.1f, Hex("6A3A78"), Hex("3A1850"));

        void Piece(float from, float to, float left, float right, params SKColor[] colors)
        {
            // Lengths are counted in keys and widths in halves of the carpet, so -1 and 1 are its
            // edges. The corners go round in order, or the outline would cross itself.
            SKPoint3 far = Way(from), near = Way(to);
            using var piece = Polygon(
                new(far.X + far.Z * left, far.Y), new(far.X + far.Z * right, far.Y),
                new(near.X + near.Z * right, near.Y), new(near.X + near.Z * left, near.Y));
            canvas.RoundedShape(piece, 2, colors);
        }

        // Z is half its width there
        static SKPoint3 Way(float key)
        {
            var down = key / keys;
            // The power of 1.5 makes keys longer as they come nearer: the first is about 9 deep,
            // the last about 70. The key must not be negative, as MathF.Pow would then return NaN.
            var y = 948 + 1230 * MathF.Pow(down, 1.5f);
            return new(540 + 46 * MathF.Sin(down * 6), y, 40 + (y - 948) * 0.145f);
        }
    }

    /// <summary>They are all from different songs.</summary>
    static void Sheets(SKCanvas canvas)
    {
        foreach (var (x, y, turn) in ((float, float, float)[])
            [(226, 1640, -14), (836, 1606, 18), (792, 1764, -8), (206, 1880, 24), (880, 2040, 12)])
        {
            using var place = canvas.At(x, y);
            canvas.Scale(1, 0.72f); // they lie on the boards
            // The scale above is set first and so applies last: the sheet turns in its own plane
            // and is flattened afterwards. The other way round it would be a narrow sheet, tilted.
            canvas.RotateDegrees(turn);
            canvas.BoxShadow(Around(0, 0, 116, 88), 4, 5, 6, 130);
            canvas.Box(Around(0, 0, 116, 88), 4, Colors("FFF6E0 F0CDB8"));
            // Leaving out -4 parts the lines into two groups, of three and of four.
            for (var line = -28; line <= 28; line += 8)
                if (line != -4) canvas.Straight(-46, line, 46, line, 1.5f, Hex("8A5070", 150));
            // The remainder keeps its sign in C#, which spreads the notes: -32 gives 10, -6 gives
            // -2 and 22 gives 22.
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
    /// Spaces the lamps by length along the edge and calls draw with the origin on it, so lamps and
    /// glow meet exactly. Of eleven places the first and the last are left out, because the
    /// curtains hang before them; nine remain.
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
        canvas.Translate(540, 0);
        // Mirrors the left half, so x grows outwards from the middle on both sides. The highlights
        // of the braid, moved by -2 and -4, therefore lie towards the middle on either curtain.
        canvas.Scale(side, 1);
        canvas.Oval(550, 1752, 190, 26, Shadow.WithAlpha(170), blur: 16);
        canvas.VelvetFolds(
            [new(456, 1010), new(424, 1200), new(416, 1500), new(392, 1750)],
            [new(560, 1010), new(600, 1300), new(660, 1500), new(680, 1770)], 4, Velvet);
        // The upper part follows the lower one. They meet at y 1010, and the cord painted later
        // covers the joint.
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
        for (var along = 0f; along < measure.Length; along += 7)
        {
            var thread = measure.GetPosition(along);
            // Steps of 7 leave the remainders 0, 1 and 2 in turn, so three shades of brass repeat
            // along the hem.
            canvas.Straight(thread.X, thread.Y, thread.X, thread.Y + 26, 6, Brass[1].Mix(Brass[2], along % 3 / 3));
        }
        // After the threads, to hide their upper ends.
        canvas.BentRod(hem, 14, Brass[1]);
    }

    /// <summary>Each mirror throws a speck of light on curtain and boards, and the hall shows its gold.</summary>
    static void BallLight(SKCanvas canvas)
    {
        using (var light = new SKPaint { BlendMode = SKBlendMode.Screen }) // folds and boards stay visible in it
        {
            canvas.SaveLayer(light);
            for (var ring = 0; ring < 11; ring++)
                for (var i = 0; i < 15; i++)
                {
                    var speck = Specks[(i + ring) % Specks.Length];
                    // Rings lie ever farther apart, from a radius of 380 to 380 + 800 + 500 =
                    // 1680. Fifteen specks, 24 degrees apart, fill each circle, and 11 degrees
                    // more per ring keep them from lining up.
                    var spot = OnCircle(Ball.X, Ball.Y, 380 + ring * 80 + ring * ring * 5, i * 24 + ring * 11f);
                    if (new SKRect(680, 1270, 930, 1350).Contains(spot)) continue; // half of it would look out from under the dog's cushion
                    using var place = canvas.At(spot.X, spot.Y, scale: 1 + ring * 0.14f);
                    canvas.Scale(1, spot.Y < Hall.Bottom ? 1.6f : 0.6f); // long on the curtain, flat on the ground
                    canvas.Glow(0, 0, 19, speck.WithAlpha(90), speck.Clear());
                    canvas.Box(Around(0, 0, 15, 15), 4, speck.Lighter(0.1f), speck); // as square as its mirror
                }
            canvas.Restore();
        }
        // Only after the specks: the hall painted now covers those that fell inside the opening,
        // so they remain on curtains and boards.
        using var hall = InTheHall(canvas);
        Auditorium(canvas);
        canvas.HorseshoeHall(Eye, isLit: true);
        canvas.Glow(Ball.X, Ball.Y, 420, Hex("FFF0C0", 150), Hex("FFD890", 70), Hex("FFD090", 0));
        // The repainted hall reaches over the tops of the lamps, so they are drawn once more. The
        // clip is still on, and only the part inside the opening is touched.
        Footlights(canvas);
    }

    static void FootlightGlow(SKCanvas canvas) => ForEachFootlight(canvas, () =>
    {
        canvas.Oval(0, 44, 62, 34, Hex("FFE090", 90), blur: 16);
        canvas.Glow(0, -8, 62, Hex("FFF6D0"), Hex("FFD870", 140), Hex("FFC050", 0));
        canvas.Disc(0, -7, 11, White, Hex("FFF0B0"));
    });

    /// <summary>From a box high up, to where somebody has his eyes shut.</summary>
    static void Limelight(SKCanvas canvas)
    {
        // Two beams with the same source overlap, so the middle is brighter than the border. The
        // pools on the boards below use the same two half widths and have to keep them.
        foreach (var half in (float[])[176, 120])
        {
            using var beam = Polygon(new(236, 372), new(252, 362), new(542 + half, 1256), new(542 - half, 1274));
            using var light = Strokes.Fill(360, 1280, Hex("FFF0C0", 150), Hex("FFE49C", 40), Hex("FFE49C", 22), Hex("FFE49C", 14));
            light.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 2.5f);
            canvas.DrawPath(beam, light);
        }
        using (canvas.Shining()) // it brightens the boards, and leaves them their colour
            foreach (var half in (float[])[176, 120])
                canvas.Oval(542, 1266, half, half * 0.24f, Hex("38341C"), blur: 12);
        canvas.Glow(243, 367, 56, White, Hex("FFF0B0", 150), Hex("FFE090", 0));
    }

    static void MirrorBall(SKCanvas canvas, bool wornOut)
    {
        // The glow belongs behind the ball, the sparks or the cobweb in front of it.
        if (!wornOut) canvas.Glow(Ball.X, Ball.Y, 196, Hex("FFF3D0", 230), Hex("FFD0E0", 110), Hex("FFC0E0", 0));
        canvas.GreatMirrorBall(Ball.X, Ball.Y, 148, wornOut);
        if (wornOut) canvas.Cobweb(450, 350, 130, 10);
        else
            foreach (var (x, y, size) in ((float, float, float)[])[(482, 374, 50), (612, 452, 30), (548, 526, 24)])
                canvas.Spark(x, y, size, White);
    }

    /// <summary>Before, a seedling has moved in.</summary>
    static void Saxophone(SKCanvas canvas, bool wornOut)
    {
        canvas.Oval(700, 1042, 62, 10, Shadow.WithAlpha(150), blur: 6);
        using var stand = Svg("M700 960V1020M700 1000L654 1042M700 1000L744 1042");
        canvas.BentRod(stand, 9, Hex("8A5A88"));
        if (wornOut) canvas.Thing("seedling", 652, 890, 84);
        // Stand and seedling are already painted, so Dusty encloses only the instrument.
        using (canvas.Dusty(wornOut))
        using (canvas.At(704, 930)) canvas.Saxophone();
        if (!wornOut) canvas.Spark(664, 950, 22, White);
    }

    /// <summary>It lies in its case, on velvet.</summary>
    static void Trumpet(SKCanvas canvas, bool wornOut)
    {
        using var place = canvas.At(290, 1250);
        canvas.Oval(6, -2, 122, 14, Shadow.WithAlpha(150), blur: 8);
        using var dust = canvas.Dusty(wornOut);
        if (wornOut)
        {
            // Trumpet first, then case and lid over it, so that only what sticks out is seen. The
            // lid turns about its left end, and 7 degrees lift its right end by about 26.
            using (canvas.At(26, -74, -8)) canvas.Trumpet();
            canvas.Body("M-116-54H116L108-8Q106 0 96 0H-96Q-106 0-108-8Z", Hex("7A4488"));
            using var shut = canvas.At(-108, -54, turn: -7);
            canvas.Body("M0 0L8-52Q12-66 28-66H188Q204-66 208-52L216 0Z", Hex("8A5498"));
            foreach (var clasp in (int[])[44, 172]) canvas.Box(Around(clasp, -4, 22, 26), 5, Brass);
            canvas.Cobweb(14, -62, 80);
            return;
        }
        canvas.Body("M-108-50L-98-166Q-96-180-80-180H80Q96-180 98-166L108-50Z", Hex("7A4488"));
        canvas.Body("M-94-50L-86-160Q-84-168-76-168H76Q84-168 86-160L94-50Z", Rose);
        using (canvas.At(0, -88, -9)) canvas.Trumpet();
        // The open case's front comes after the trumpet and hides its lower edge. It is the same
        // outline as in the closed case above, so the two have to be changed together.
        canvas.Body("M-116-54H116L108-8Q106 0 96 0H-96Q-106 0-108-8Z", Hex("7A4488"));
        foreach (var clasp in (int[])[-64, 64]) canvas.Box(Around(clasp, -44, 22, 26), 5, Brass);
        canvas.Spark(84, -146, 28, White);
    }

    static void Dog(SKCanvas canvas, bool wornOut)
    {
        canvas.Oval(812, 1262, 106, 14, Shadow.WithAlpha(150), blur: 8);
        canvas.Body(
            "M714 1242Q696 1208 734 1216Q808 1200 882 1216Q920 1208 904 1242Q918 1274 882 1265Q808 1274 734 1265Q700 1274 714 1242Z",
            Hex("3A9AC0"));
        // The cushion is common to both states; worn out it has a hollow and a bone, and the dog
        // and its notes are not painted.
        if (wornOut)
        {
            canvas.Oval(808, 1234, 60, 9, Hex("1F5A88", 150), blur: 4);
            canvas.Thing("bone", 808, 1214, 92, turn: 12, shadow: 3);
            return;
        }
        canvas.HummingDog(810, 1242);
        canvas.HummedNote(704, 1092, 44, -14, Brass[0]);
        canvas.HummedNote(668, 1150, 34, 10, Hex("FFD0D8"), isPair: true);
    }

    /// <summary>Before, it is a pumpkin. A very thin one, with strings.</summary>
    static void Violin(SKCanvas canvas, bool wornOut)
    {
        using var place = canvas.At(540, 1272);
        canvas.Oval(6, 0, 84, 14, Shadow.WithAlpha(150), blur: 7);
        foreach (var leg in (int[])[-58, 58]) canvas.Rod(leg * 0.8f, -60, leg, -4, 12, Brass[1]);
        canvas.Disc(0, -150, 74, Brass);
        canvas.Disc(0, -150, 62, Colors("F06A7A C02A50 7A1C48"));
        canvas.Body("M-74-72Q-76-96 0-96T74-72Q78-50 62-50H-62Q-78-50-74-72Z", Rose);
        canvas.Box(new(-72, -56, 72, -44), 6, Brass);
        // Encloses violin and blanket only; the chair is painted before and keeps its look in both
        // states.
        using (canvas.Weathered(wornOut))
        {
            using (canvas.At(0, -70, scale: 0.84f)) canvas.OldViolin(0, 0, -4);
            if (wornOut) Blanket(canvas);
        }
    }

    /// <summary>Only its neck looks out.</summary>
    static void Blanket(SKCanvas canvas)
    {
        // This scale is not undone here and lasts until the caller's scope ends, so whatever is
        // drawn after the blanket in that scope would be flattened too.
        canvas.Scale(1, 0.76f);
        using var blanket = Svg(
            "M4-262Q-34-262-44-206Q-84-170-88-110Q-96-50-84-16Q-62-30-44-14Q-22-28 0-12"
            + "Q22-28 46-14Q66-30 86-18Q98-60 88-112Q82-176 46-206Q38-262 4-262Z");
        canvas.Body(blanket, Hex("D87A48"));
        // Keeps the blurred folds and the patches from running over the blanket's edge.
        using var clip = canvas.Inside(blanket);
        using var folds = Svg("M-8-262Q-70-140-50 0M4-262Q-14-130-2 0M16-262Q70-140 50 0");
        canvas.ShapeLine(folds, 9, Hex("A8402C", 120), blur: 4);
        foreach (var (x, y, color) in ((float, float, string)[])[(-46, -96, "3AB0A0"), (26, -154, "FFD070"), (46, -58, "E85A78")])
        {
            using SKPath patch = Svg("M-20-18L18-22L22 18L-18 20Z"), seam = Svg("M-15-13L13-17L17 13L-13 15Z");
            // A third of x serves as the angle, so patches lean outwards: -46 gives about -15
            // degrees, 26 about 9.
            using var place = canvas.At(x, y, x / 3);
            canvas.Shape(patch, Hex(color));
            canvas.Stitch(seam, 3, White);
        }
    }
}

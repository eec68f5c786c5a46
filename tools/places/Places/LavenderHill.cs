/*
 * Shows a hill of lavender that turns from grey waiting to a wedding evening. Two recorded
 * pictures hold the fields in both states: DrawLand shows the grey one under a filter, and the
 * light for id 8 uncovers the evening one. Other lights repaint parts of the same scenery in
 * gloom, so the drawing methods are shared and must give the same shapes on each call. Middle,
 * Pitch and Drop define the perspective that rows, aisle, candles and bridal banks follow. Objects
 * are registered through Put and draw a waiting or a fulfilled state.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>
/// A wedding that is forty years late. The rows of lavender lead to the chapel like pews along an aisle; the bridegroom lives on the next
/// hill, behind the fog. Once the chapel opens, the evening sun stands right behind it, and its light runs down the aisle.
/// </summary>
sealed class LavenderHill : Place
{
    /// <summary>
    /// Where the perspective shrinks to nothing: Pitch is 0 here. Loops that step by a share of y -
    /// Horizon must start below this line, because at 690 the step would be 0 and they would not
    /// end.
    /// </summary>
    const float Horizon = 690;

    /// <summary>
    /// Both share x 640, so the sun stands straight behind the chapel, which is drawn at the same
    /// x. Middle gives 640 at y 770, which brings the aisle to the door.
    /// </summary>
    static readonly SKPoint Sun = new(640, 476), Door = new(640, 772);

    /// <summary>
    /// The grey picture leaves out sky and distance, since DrawLand paints those beneath it with
    /// another filter. The evening picture needs them, because it replaces everything. There the
    /// aisle may precede the rows, as Meadow cuts the way out of its grass.
    /// </summary>
    static readonly Lazy<SKPicture> GreyFields = new(() => NightRevealArt.Recorded(canvas =>
    {
        Fog(canvas);
        Hillside(canvas);
        Rows(canvas, isInBloom: false);
        Aisle(canvas);
    })), WeddingEvening = new(() => NightRevealArt.Recorded(canvas =>
    {
        Sky(canvas, isSunny: true);
        Distance(canvas);
        Hillside(canvas);
        Aisle(canvas);
        NextHill(canvas);
        Rows(canvas, isInBloom: true);
    }));

    /// <summary>
    /// Gloom multiplies each channel and then adds a little, so white becomes A69AF0 and black
    /// 0E0A24: shade that leans to violet. Grey mixes the channels into each other, which dulls the
    /// colours, then lowers red and green and lifts blue; its last row leaves alpha alone.
    /// </summary>
    static readonly SKColorFilter Gloom = SKColorFilter.CreateLighting(Hex("9890CC"), Hex("0E0A24")), Grey = SKColorFilter.CreateColorMatrix(
        [0.6f, 0.2f, 0.04f, 0, -0.09f, 0.12f, 0.62f, 0.06f, 0, -0.09f, 0.08f, 0.26f, 0.54f, 0, 0.04f, 0, 0, 0, 1, 0]);

    static readonly SKColor Straw = Hex("E6C66E"), Grass = Hex("7CB872"), Sage = Hex("A3BE94"), Haze = Hex("FFD8B0", 20), Plum = Sunlight.Plum, Rose = Hex("E84A72");
    /// <summary>
    /// Picked with % 3 and Next(3), so three colours are required: with fewer the index would run
    /// past the end, and a fourth would not be used.
    /// </summary>
    static readonly SKColor[] Roses = Colors("FF7FA6 FFF3E4 FFB8CE");
    /// <summary>
    /// Florets pairs these by position, so both need the same length; a surplus colour in one would
    /// be dropped.
    /// </summary>
    static readonly SKColor[] FarBloom = Colors("B290E6 C4A2EE DABCF6"), NearBloom = Colors("8056CE 9A70E0 B891F0");
    static readonly SKColor[] BridalBloom = Colors("6A34CC 9A54EE D8A0FF");
    /// <summary>
    /// Row numbers as InRow reads them, 1.4 and 2.4 pitches to the right of the aisle's middle.
    /// They continue the spacing of Field, so the bride's rows fall in line with the others.
    /// </summary>
    static readonly float[] BridalRows = [FirstRow, FirstRow + 1];

    const float FirstRow = 1.4f, BridalFar = 1296, BridalNear = 1418;

    /// <summary>Where no lavender grows, because something else stands there.</summary>
    static readonly SKRect[] Clearings =
    [
        Around(700, 770, 470, 70), Around(300, 940, 350, 130), Around(800, 1010, 300, 110), Around(545, 1100, 350, 170),
        Around(295, 1165, 330, 120), Around(760, 1335, 300, 320), Around(775, 1140, 330, 250), Around(540, 1440, 480, 190), Around(250, 1370, 290, 190),
    ];

    /// <summary>
    /// Id 1 lets the rows bloom, 4 clears the next hill, 5 lights the ground by the wagon, and 8
    /// brings the evening over all of it. The first two go through InTheGloom, as the sun is not
    /// out yet.
    /// </summary>
    public LavenderHill()
    {
        Light(1, canvas => InTheGloom(canvas, () => Rows(canvas, isInBloom: true)));
        Light(4, canvas =>
        {
            InTheGloom(canvas, () => NextHill(canvas));
            // Lies around the cottage that GroomsFields places at (330, 590), and outside the
            // gloom, so the lit window keeps its full warmth.
            canvas.Glow(330, 570, 90, Hex("FFE9A0", 230), Hex("FFC860", 90), Hex("FFB050", 0));
        });
        Light(5, canvas => canvas.Oval(318, 994, 102, 18, Hex("FFC03A", 170), blur: 11));
        Light(8, Wedding);
        Put(8, new(515, 300, 912, 800), (canvas, isWaiting) => canvas.HeartChapel(640, 776, 1.1f, isWaiting));
        Put(5, new(160, 636, 474, 988), (canvas, isWaiting) =>
        {
            using var place = canvas.At(318, 976, scale: 1.14f);
            canvas.ShepherdWagon(0, 0, Hex("58BDB2"), isWaiting);
        });
        Put(4, new(685, 804, 915, 1029), (canvas, isWaiting) => canvas.SpoutFountain(800, 1014, !isWaiting));
        Put(2, new(460, 900, 664, 1140), FlowerGirl);
        Put(3, new(162, 1030, 414, 1216), Bicycle);
        Put(1, new(684, 1226, 926, 1446), Lavender);
        Put(7, new(684, 1018, 920, 1236), Butterfly);
        Put(6, new(160, 1260, 340, 1456), Basket);
        // One splash 34 to each side of the fountain's middle at x 800; the second gets 0.4 as its
        // last value, so the two do not run alike.
        foreach (var (i, x) in new[] { 766, 834 }.Index()) Splash(4, x, 980, 34, i * 0.4f);
        Glimmer(8, 640, 700, 70, Hex("FFE9A0"));
        Smoke(5, 386, 659, 18, 80);
    }

    void Put(int id, SKRect box, Action<SKCanvas, bool> draw) => Object(id, box, NightRevealArt.InTheDark(draw));

    /// <summary>
    /// Draws into a layer, and the filter is applied to the whole at Restore, so overlapping shapes
    /// are darkened once, as one picture. The action has to undo its own saves, or Restore would
    /// close the wrong one.
    /// </summary>
    static void InTheGloom(SKCanvas canvas, Action draw)
    {
        using var gloom = new SKPaint { ColorFilter = Gloom };
        canvas.SaveLayer(gloom);
        draw();
        canvas.Restore();
    }

    /// <summary>It takes the grey from the fields, and leaves the nearest flowers in their evening shade.</summary>
    static void Wedding(SKCanvas canvas)
    {
        // The evening picture comes first because it covers the land. Glow, shadows and the light
        // on the aisle are laid on top and would vanish beneath it.
        canvas.Reveal(Sun.X, Sun.Y + 200, 2100, White, WeddingEvening.Value);
        canvas.Glow(Door.X, Door.Y + 20, 420, Hex("FFE9A0", 170), Hex("FFC880", 70), Hex("FFB080", 0));
        // The places belong to those who stand there: sheep, bicycle, basket, and the two points
        // of Feet, 2 lower. If one of them moves, its shadow has to be moved here.
        foreach (var (x, y, half) in ((int, int, int)[])
            [(566, 1098, 66), (278, 1206, 90), (250, 1452, 70), (402, 1506, 46), (592, 1506, 46)])
            canvas.LongShadow(Sun, x, y, half, 100, Hex("7450A4"));
        using SKPath aisle = Ribbon(0.7f);
        // Strongest at the door and gone at y 1560. The blur on the next line softens the ribbon's
        // edge, so it reads as light and not as cloth.
        using var light = Strokes.Fill(Door.Y, 1560, Hex("FFF0A0", 240), Hex("FFD27C", 170), Hex("FFB070", 0));
        light.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 10);
        canvas.DrawPath(aisle, light);
    }

    public override SKPoint[] Feet => [new(402, 1504), new(592, 1504)];

    public override void DrawLand(SKCanvas canvas)
    {
        // Sky and distance get the gloom, while the fields get their own grey afterwards. The
        // coloured wash lies between them, so it tints the sky and leaves the fields alone.
        InTheGloom(canvas, () =>
        {
            Sky(canvas, isSunny: false);
            Distance(canvas);
        });
        canvas.Backcloth(SceneFrame.Top, 870, [Hex("2C1C90", 150), Hex("4A2CA0", 120), Hex("9A50C0", 90), Hex("FF8CB0", 130), Hex("FFB8A0", 170)]);
        using var grey = new SKPaint { ColorFilter = Grey };
        canvas.DrawPicture(GreyFields.Value, grey);
    }

    /// <summary>White cloth leads to the door, candles line it, and from the next hill hearts of paper rise into the evening.</summary>
    public override void DrawFestive(SKCanvas canvas)
    {
        // Sizes grow from 24 at y 470 to 76 at y 150, so the hearts seem to come nearer as they
        // rise.
        foreach (var (x, y, size) in new[] { (452, 470, 24), (402, 400, 34), (118, 420, 30), (320, 300, 46), (60, 250, 58), (500, 210, 60), (190, 150, 76) })
            PaperHeart(canvas, x, y, size);
        using (var cloth = Ribbon(0.44f)) canvas.Shape(cloth, Hex("FFFDF6"), Hex("FFE9EE"), Hex("E0B8DC"));
        // The fixed seed scatters the petals alike on each call; otherwise they would jump about
        // when the scene is redrawn.
        var random = new Random(9);
        // The distance to the horizon grows by 3 percent a step, from 110 up to 1410, which gives
        // 87 blossoms, dense near the door and wider apart in front. Offset and size scale with
        // Pitch, so they stay on the cloth and in perspective.
        for (var y = 800f; y < 2100; y += (y - Horizon) * 0.03f)
            canvas.Blossom(Middle(y) + Pitch(y) * random.Between(-0.5f, 0.5f), y, Pitch(y) * 0.06f, Roses[random.Next(3)]);
        for (var y = 810f; y < 2100; y += (y - Horizon) * 0.22f)
            foreach (var side in y is > 1000 and < 1110 or > 1300 and < 1510 ? [] : new[] { -1, 1 }) Candle(canvas, Middle(y) + side * Pitch(y) * 0.64f, y, Pitch(y) * 0.3f);
        canvas.ClothedTable(540, 1740, 250, Hex("FFB8CE"));
        WeddingCake(canvas, 540, 1750);
        foreach (var (x, y, size) in new[] { (840, 330, 0.74f), (910, 396, 0.56f) })
            using (canvas.At(x, y, scale: size)) canvas.Dove();
    }

    /// <summary>Three tiers; they have waited long enough for all of them.</summary>
    static void WeddingCake(SKCanvas canvas, float x, float foot)
    {
        using var place = canvas.At(x, foot);
        canvas.Oval(8, 2, 104, 18, Plum.WithAlpha(100), blur: 5);
        canvas.Oval(0, 0, 106, 18, Hex("FFD98A"));
        // Each tier starts 2 below the top of the one before: the first ends at -76 and the second
        // stands at -74. Painted from the bottom up, the upper ones cover the seams.
        foreach (var (y, half, height) in ((int, int, int)[])[(-2, 88, 74), (-74, 62, 62), (-134, 38, 52)])
        {
            using var tier = Svg($"M{-half} {y - height}V{y - 8}Q0 {y + 18} {half} {y - 8}V{y - height}Z");
            canvas.Shape(tier, Hex("FFFDF6"), Hex("FFF0EA"), Hex("E8C4D4"));
            // The gradient of a box runs downwards, so the canvas is turned by -90 degrees to make
            // it run across. In the turned frame the first number counts upwards: for the lowest
            // tier -10 to 76 covers y 10 to -76. The clip trims it to the tier.
            using (canvas.Inside(tier))
            using (canvas.At(0, 0, turn: -90)) // round: the shade grows from left to right
                canvas.Box(new(-y - 12, -half, height - y, half), 0, Hex("E8A8C8", 70), White.Clear(), White.Clear(), Hex("C080B4", 60), Hex("A060A4", 150));
            canvas.Oval(0, y - height, half, half * 0.17f, White);
            // Four garlands of half the tier's radius each. The outer ends hang at 14 below the
            // rim and the inner joints at 21, so the chain follows the curve of a round cake, and
            // each begins where the last one ended.
            using var swag = Svg(string.Concat(Enumerable.Range(0, 4).Select(i => $"M{-half + i * half / 2f} {y - height + 14 + (i is 0 ? 0 : 7)}q{half / 4f} 26 {half / 2f} {(i is 0 ? 7 : i is 3 ? -7 : 0)}")));
            canvas.ShapeLine(swag, 6, Hex("FFA8C0"));
            // The offset is 9 in the middle and 0 at both ends, which bends the seven blossoms
            // along the rounded foot of the tier. Adding 3 keeps the colour index from going below
            // zero.
            for (var i = -3; i <= 3; i++) canvas.Blossom(i * half / 3f, y - 4 + 9 * (1 - i * i / 9f), 9, Roses[(i + 3) % 3]);
        }
        foreach (var (side, color) in ((int, SKColor)[])[(-1, Rose), (1, Hex("FF8FB0"))])
        {
            using var heart = canvas.At(side * 15, -210, side * 12, 0.36f);
            canvas.Body(HeartChapelArt.Heart, color);
        }
    }

    static void Candle(SKCanvas canvas, float x, float foot, float height)
    {
        // The candle is modelled in hundredths of its height. The wax ends at 78 and the flame at
        // 146, so the whole rises to almost one and a half times the height passed in.
        using var place = canvas.At(x, foot, scale: height / 100);
        canvas.Glow(0, -90, 150, Hex("FFD060", 210));
        canvas.Oval(6, 0, 34, 9, Plum.WithAlpha(90), blur: 4);
        canvas.Box(new(-26, -78, 26, 2), 12, Colors("FFB0CC E8588E A83A7C"));
        canvas.Body("M0-146Q30-98 0-76Q-30-98 0-146Z", Hex("FFB42E"));
        canvas.Oval(0, -94, 8, 14, Hex("FFFBD8"));
    }

    static void PaperHeart(SKCanvas canvas, float x, float y, float size)
    {
        // The tilt comes from the position, between -8 and just under 8 degrees: x 320 gives -8,
        // and x 452 gives -4. It varies from heart to heart without randomness, so it stays the
        // same when redrawn.
        using var place = canvas.At(x, y, x % 16 - 8, size / 100);
        using var heart = Svg(HeartChapelArt.Heart);
        canvas.Glow(0, 0, 130, Hex("FF8A9A", 150));
        canvas.RoundedShape(heart, 12, Colors("FF6F9A FF9A8A FFE9A0"));
        canvas.Oval(0, 22, 16, 20, Hex("FFFCE0"), blur: 8);
    }

    static void Sky(SKCanvas canvas, bool isSunny)
    {
        canvas.Backcloth(-80, 720, Colors("1F8FB0 58BFC4 BFE6C8 FFEDB4 FFC894 FFAE94"));
        if (isSunny)
        {
            canvas.Rays(Sun.X, Sun.Y, 1200, 18, Hex("FFF6C8", 110));
            canvas.Glow(Sun.X, Sun.Y, 620, Hex("FFEFA0"), Hex("FFCC70", 210), Hex("FFA478", 110), Hex("FF9480", 0));
            canvas.Disc(Sun.X, Sun.Y, 226, Hex("FFFEEC"), Hex("FFDC74"));
        }
        // Clouds come after the sun, so they can pass in front of its disc and rays.
        foreach (var (x, y, size) in new[] { (960, 420, 360), (470, 330, 200), (60, 210, 330), (800, 60, 380) })
            canvas.Cumulus(x, y, size, shaded: Hex("FFA8A8"));
    }

    static void Distance(SKCanvas canvas)
    {
        canvas.Hill(new(600, 34, 2.4f), Hex("E8B4C8"), Hex("FFD9B8"), edge: 4);
        canvas.Hill(new(655, 24, 0.4f), Hex("D0A4D8"), Hex("FFD0C0"), edge: 4);
    }

    static void Fog(SKCanvas canvas)
    {
        // Lies where NextHill later shows the groom's land. The hillside is painted after it and
        // covers its lower part, so the fog seems to rise from behind the crest.
        foreach (var (x, y, half) in new[] { (60, 640, 300), (330, 690, 300), (120, 740, 360), (960, 720, 260) })
            canvas.Oval(x, y, half, half * 0.2f, Hex("FFF6EE", 200), blur: 24);
    }

    /// <summary>Once the air is clear, the bride sees a window with light in it.</summary>
    static void NextHill(SKCanvas canvas)
    {
        using (var ours = Hilltop())
        using (canvas.At(0, 0))
        {
            // Keeps the groom's land out of our own hill, so it can be painted after the hillside
            // and still lie behind it.
            canvas.ClipPath(ours, SKClipOperation.Difference, antialias: true);
            GroomsFields(canvas);
        }
        // Drawn again, because the groom's fields have just been painted over the trees that stand
        // in front of them.
        Cypresses(canvas);
    }

    static void GroomsFields(SKCanvas canvas)
    {
        using var hill = Svg("M-60 690Q60 566 230 560Q420 566 600 720V900H-60Z");
        canvas.Shape(hill, Colors("E8EBA0 BCD88E A2C094"));
        canvas.CropField("M-60 690Q20 610 120 582L190 860H-60Z", new(190, 520), FarBloom[0], Hex("F0D490"));
        canvas.CropField("M372 590Q480 620 600 720V860H420Z", new(300, 500), FarBloom[0], Hex("F0D490"));
        using var lane = Svg("M322 588Q260 610 300 640T290 720T330 860H400Q330 760 344 710T340 640T336 588Z");
        canvas.Shape(lane, Hex("FFF8DC"), Hex("FFE8C4"));
        foreach (var (x, y) in new[] { (188, 628), (226, 650), (176, 672) }) canvas.Thing("ewe", x, y, 30, shadow: 1);
        canvas.Cottage(330, 590, 74, Hex("F07C6C"), isLivedIn: true);
        foreach (var (x, y, height) in new[] { (268, 584, 70), (286, 586, 52), (386, 598, 62) }) canvas.EveningCypress(x, y, height, Hex("FFD8B0", 110));
        canvas.Glow(300, 560, 170, Hex("FFEDC0", 130), Hex("FFEDC0", 0));
        foreach (var (x, half) in new[] { (90, 260), (400, 220) }) canvas.Oval(x, 790, half, 34, Hex("FFF6EE", 190), blur: 18);
    }

    /// <summary>
    /// How much lower the ground lies beside the crest at x 690: 0 there, about 76 at x 0 and 24 at
    /// x 1080. Hill outline, trees and cushions add it to their y, so they stay on the same curve.
    /// </summary>
    static float Drop(float x) => 0.00016f * (x - 690) * (x - 690);

    /// <summary>
    /// The middle of the aisle at a height: 640 at y 770, bending quickly to the left and settling
    /// towards 520; at y 1504 it is about 522.
    /// </summary>
    static float Middle(float y) => 520 + 120 * MathF.Exp((770 - y) / 190);

    /// <summary>
    /// The distance between two neighbouring rows, and the measure for nearly everything that
    /// follows the perspective. It grows evenly from the horizon: about 17 at y 778 and 155 at y
    /// 1504.
    /// </summary>
    static float Pitch(float y) => (y - Horizon) * 0.19f;

    static SKPath Hilltop()
    {
        // The crest runs from x -80 to 1180 in steps of 20, and two corners below the frame close
        // the shape. The caller owns the returned path and disposes of it.
        var edge = Enumerable.Range(-4, 64).Select(i => new SKPoint(i * 20, 758 + Drop(i * 20)));
        return Polygon([.. edge, new(1200, SceneFrame.Bottom + 60), new(-80, SceneFrame.Bottom + 60)]);
    }

    static void Hillside(SKCanvas canvas)
    {
        using var hill = Hilltop();
        canvas.Shape(hill, Colors("FFEDA0 F0CC7C D9A878 A87490 6A4484"));
        canvas.ShapeLine(hill, 10, Hex("FFF8C8", 200), blur: 3);
        foreach (var (x, height) in new[] { (948, 300), (1000, 230), (1052, 280) }) canvas.EveningCypress(x, 772 + Drop(x), height, Haze);
        Cypresses(canvas);
    }

    /// <summary>They stand before the next hill.</summary>
    static void Cypresses(SKCanvas canvas)
    {
        foreach (var (x, height) in new[] { (462, 200), (500, 270) }) canvas.EveningCypress(x, 772 + Drop(x), height, Haze);
    }

    static void Aisle(SKCanvas canvas)
    {
        using var aisle = Ribbon(0.74f);
        canvas.ShapeLine(aisle, 22, Hex("B8865A", 110), blur: 8);
        canvas.Shape(aisle, Colors("FFF8DC FFE8C4 F4C8B0 B98AA4"));
        using var clip = canvas.Inside(aisle);
        // Seeded, so the pebbles lie in the same places in both recorded pictures and do not shift
        // when one replaces the other.
        var random = new Random(3);
        for (var y = 790f; y < SceneFrame.Bottom; y += (y - Horizon) * 0.012f)
        {
            var size = Pitch(y) * random.Between(0.02f, 0.05f);
            var x = Middle(y) + Pitch(y) * random.Between(-0.6f, 0.6f);
            canvas.Oval(x + size * 0.3f, y + size * 0.4f, size * 1.3f, size * 0.8f, Plum.WithAlpha(70));
            canvas.Oval(x, y, size * 1.3f, size * 0.8f, Hex("FFF6E0", 200));
            Track(canvas, y);
        }
    }

    /// <summary>Some bicycle never understood brakes.</summary>
    static void Track(SKCanvas canvas, float y)
    {
        // Has to use the same 0.012 as the loop in Aisle that calls this. Then one piece ends
        // where the next begins; a different step would leave gaps or overlaps in the track.
        var next = y + (y - Horizon) * 0.012f;
        canvas.Straight(X(y), y, X(next), next, Pitch(y) * 0.045f, Hex("B4707A", 110));

        // The logarithm makes a full swing each time the distance to the horizon grows about 2.85
        // times, so the curves lengthen towards the viewer as perspective asks. The swing reaches
        // 0.3 of a pitch, well inside the aisle.
        static float X(float y) => Middle(y) + Pitch(y) * 0.3f * MathF.Sin(6 * MathF.Log(y - Horizon));
    }

    /// <summary>Along the way to the chapel; its width is a share of that between two rows.</summary>
    static SKPath Ribbon(float share)
    {
        // 75 heights from 772 to 2252. The left edge is taken downwards and the right one back up,
        // so the outline closes without crossing itself. The share reaches to each side of the
        // middle, so the full width is twice that; callers dispose of the path.
        var ys = Enumerable.Range(0, 75).Select(i => 772f + i * 20).ToArray();
        var left = ys.Select(y => new SKPoint(Middle(y) - Pitch(y) * share, y));
        var right = ys.Select(y => new SKPoint(Middle(y) + Pitch(y) * share, y)).Reverse();
        return Polygon([.. left, .. right]);
    }

    static void Rows(SKCanvas canvas, bool isInBloom)
    {
        if (!isInBloom)
        {
            // Without blooms the cushions are wider, 0.8 of a pitch against 0.62, and there is no
            // grass between them.
            foreach (var (x, y, pitch) in Field()) canvas.LavenderCushion(x, y, pitch * 0.8f, Sage.Mix(Plum, Dusk(y)));
            return;
        }
        Meadow(canvas);
        foreach (var (x, y, pitch) in Field()) canvas.LavenderCushion(x, y, pitch * 0.62f, Sage.Mix(Plum, Dusk(y)), Florets(y));
        using var hill = Hilltop();
        // Keeps the rosy glow on the hill; its centre at y 740 lies above the crest, so it would
        // otherwise tint the sky.
        using var clip = canvas.Inside(hill);
        canvas.Glow(Sun.X, 740, 520, Hex("FFB4C0", 110));
    }

    /// <summary>Grass grows between the rows and around all that stands there; only the way stays bare.</summary>
    static void Meadow(SKCanvas canvas)
    {
        using SKPath aisle = Ribbon(0.82f), hill = Hilltop();
        using var field = canvas.At(0, 0);
        // Set before the move below, so the way stays where it is while just the grass slides down
        // by 18. At 0.82 the cut is a little wider than the aisle's 0.74, which leaves a bare
        // margin on both sides.
        canvas.ClipPath(aisle, SKClipOperation.Difference, antialias: true);
        canvas.Translate(0, 18); // the feet of the cypresses stay free
        canvas.Shape(hill, Colors("D6E08A A4CC7C 7CB27C 5E8C86 4A5484"));
    }

    /// <summary>
    /// How far the foreground sinks into shade: 0 down to y 1450, half at 2000, and full from 2550
    /// on.
    /// </summary>
    static float Dusk(float y) => Math.Clamp((y - 1450) / 1100, 0, 1);

    /// <summary>Paler than the wedding flowers, which have to stand out from them.</summary>
    static SKColor[] Florets(float y)
    {
        // Rises from 0 at y 1400 to 0.6 at 1700 and stays there, so even the nearest rows keep
        // some of the pale colour.
        var nearness = Math.Clamp((y - 1400) / 500, 0, 0.6f);
        return [.. FarBloom.Zip(NearBloom, (far, near) => far.Mix(near, nearness).Mix(Plum, Dusk(y)))];
    }

    /// <summary>The foot of each cushion, from the farthest row to the nearest, and how far its row is from the next.</summary>
    static IEnumerable<(float X, float Y, float Pitch)> Field()
    {
        // Goes from far to near, so callers that draw in this order let near cushions cover those
        // behind. The distance to the horizon grows by 6.5 percent a row, which widens the gaps
        // towards the viewer.
        for (var y = 778f; y < SceneFrame.Bottom + 120; y += (y - Horizon) * 0.065f)
        {
            var pitch = Pitch(y);
            foreach (var side in new[] { -1, 1 })
            {
                // Walks outwards from the aisle, once to the left and once to the right, until x
                // leaves the picture. Starting at 1.4 pitches keeps the way free, and whole
                // pitches after that line the cushions up into rows that run to the chapel.
                for (var x = Middle(y) + side * pitch * FirstRow; x is > -80 and < 1160; x += side * pitch)
                {
                    var foot = y + Drop(x);
                    // Tested somewhat above the foot, in the body of the cushion, since that is
                    // what would cover the object standing there.
                    if (!Clearings.Any(clearing => IsInside(clearing, x, foot - pitch * 0.3f))) yield return (x, foot, pitch);
                }
            }
        }
    }

    /// <summary>
    /// Reads the rectangle as the oval that fits inside it. The offsets are divided by full width
    /// and height, so the edge lies at half, and 0.5 squared is the 0.25 compared with; a point
    /// exactly on the edge counts as outside.
    /// </summary>
    static bool IsInside(SKRect oval, float x, float y) =>
        MathF.Pow((x - oval.MidX) / oval.Width, 2) + MathF.Pow((y - oval.MidY) / oval.Height, 2) < 0.25f;

    /// <summary>Her wreath hangs ready on the gate, with some of her wool.</summary>
    static void FlowerGirl(SKCanvas canvas, bool isWaiting)
    {
        if (!isWaiting)
        {
            // Multiplying and then taking the remainder scatters the petals over 134 by 40 units
            // without a random source, so they lie the same way in each drawing.
            for (var i = 0; i < 14; i++) canvas.Oval(476 + i * 61 % 134, 1084 + i * 23 % 40, 8, 5, Roses[i % 3]);
            Sheep(canvas, 566, 1096);
            return;
        }
        // Stays in force to the end of the method, so the whole gate, wreath and wool included, is
        // weathered.
        using var old = canvas.Weathered(true);
        Gate(canvas, 556, 1086);
    }

    /// <summary>It keeps the way to the chapel shut.</summary>
    static void Gate(SKCanvas canvas, float x, float foot)
    {
        var wood = Hex("C99468");
        using var place = canvas.At(x, foot);
        canvas.GroundShadow(0, 0, 86);
        // Rails first and darker, so the pales stand in front of them. The upper one drops by 12
        // towards the right, which makes the gate sag.
        foreach (var (y, tilt) in new[] { (-34, 0), (-68, 12) }) canvas.Rod(-66, y, 66, y + tilt, 11, wood.Mix(Plum, 0.2f));
        foreach (var (aside, height) in new[] { (-40, 88), (-14, 96), (12, 92), (38, 80) }) canvas.Rod(aside, -10, aside, -height, 15, wood.Lighter(0.15f));
        foreach (var (side, height) in new[] { (-1, 124), (1, 112) }) canvas.Rod(side * 68, -4, side * 68, -height, 18, wood);
        foreach (var (tuftX, tuftY, size) in new[] { (-26, -62, 12), (-14, -70, 14), (0, -62, 12), (44, -30, 10), (54, -36, 11) }) canvas.Ball(tuftX, tuftY, size, White, Hex("D8C8E8"));
        using var crown = canvas.At(-68, -112, -14);
        Wreath(canvas, 0, 0, 28, 8, 10);
    }

    static void Sheep(SKCanvas canvas, float x, float foot)
    {
        canvas.GroundShadow(x, foot, 76);
        using var place = canvas.At(x, foot);
        // The far pair of legs comes first, 7 higher and mixed with plum; the near pair then
        // stands in front in its clear colour.
        foreach (var (aside, up, tone) in ((int, int, float)[])[(-8, -7, 0.3f), (36, -7, 0.3f), (-28, 0, 0), (54, 0, 0)])
        {
            using var leg = canvas.At(aside, up);
            canvas.Body("M-12-56L-6-16L-8-4H7L6-16L12-56Z", Hex("E8B0A4").Mix(Plum, tone));
            canvas.Body("M-7-10H7L10 0H-10Z", Hex("7A4A5E"));
        }
        // Twelve tufts, 30 degrees apart, make the woolly outline. The four larger ones after them
        // fill the middle, which the ring leaves open.
        for (var i = 0; i < 12; i++)
        {
            var tuft = OnCircle(0, 0, 1, i * 30 + 15);
            canvas.Ball(12 + tuft.X * 56, -84 + tuft.Y * 32, 27, Hex("FFF8F0"), Hex("D9B8DC"));
        }
        foreach (var (tuftX, tuftY) in new[] { (44, -72), (10, -66), (34, -98), (2, -96) }) canvas.Ball(tuftX, tuftY, 32, Hex("FFFDF8"), Hex("EBD2E6"));
        foreach (var side in new[] { -1, 1 })
        {
            using var ear = canvas.At(-42 + side * 36, -122, side * 24);
            canvas.Body("M-22 0Q0-16 22 0Q0 16-22 0Z", Hex("C88A90"));
        }
        canvas.Body("M-42-152C-8-152-10-116-20-92Q-28-74-42-74T-64-92C-74-116-76-152-42-152Z", Hex("F0B8A8"));
        foreach (var (tuftX, tuftY) in new[] { (-62, -146), (-22, -146), (-42, -152) }) canvas.Ball(tuftX, tuftY, 17, Hex("FFFDF8"), Hex("EBD2E6"));
        Gaze(canvas, -42, -116, 15);
        foreach (var cheek in new[] { -60, -24 }) canvas.Oval(cheek, -102, 8, 6, Hex("FF6F8A", 130), blur: 2);
        using (var smile = Svg("M-52-94Q-47-86-42-93Q-37-86-32-94")) canvas.ShapeLine(smile, 3.5f, Hex("7A3A52"));
        Wreath(canvas, -42, -160, 32, 8, 10);
    }

    /// <summary>Two dark eyes with a glint; size is half the distance between them.</summary>
    static void Gaze(SKCanvas canvas, float x, float y, float size)
    {
        foreach (var side in new[] { -1, 1 })
        {
            canvas.Oval(x + side * size, y, size * 0.42f, size * 0.58f, Hex("42204E"));
            canvas.Oval(x + side * size - size * 0.12f, y - size * 0.2f, size * 0.16f, size * 0.18f, White);
        }
    }

    static void Wreath(SKCanvas canvas, float x, float y, float halfWidth, float halfHeight, float blossom)
    {
        canvas.OvalLine(x, y, halfWidth, halfHeight, 9, Hex("6DAE6C"));
        // Eleven blossoms leave no two equal colours side by side: the last has index 10 and takes
        // the second colour, next to the first colour at index 0. Twelve would work too, ten would
        // not.
        for (var i = 0; i < 11; i++)
        {
            var spot = OnCircle(0, 0, 1, i * 360f / 11);
            canvas.Blossom(x + spot.X * halfWidth, y + spot.Y * halfHeight, blossom, Roses[i % 3]);
        }
    }

    /// <summary>The signpost explains why it took so long.</summary>
    static void Bicycle(SKCanvas canvas, bool isWaiting)
    {
        using var place = canvas.At(-6, 2);
        // The sign's arrow points almost straight down while waiting and slightly upwards
        // afterwards. It is drawn before the bicycle, and its fading ends with this statement.
        using (canvas.Weathered(isWaiting)) Signpost(canvas, 396, 1204, isWaiting ? 82 : -8);
        if (isWaiting)
        {
            using (canvas.Weathered(true))
            using (canvas.At(278, 1206, turn: -14)) canvas.Bicycle(Rose, isWorn: true);
            canvas.Thing("snail", 281, 1070, 50, shadow: 2);
            // Drawn after the bicycle, so the lavender has grown up in front of it.
            foreach (var (x, width) in new[] { (206, 74), (268, 62), (340, 80) }) canvas.LavenderCushion(x, 1216, width, Sage);
            return;
        }
        canvas.GroundShadow(278, 1204, 94);
        using (canvas.At(278, 1204)) canvas.Bicycle(Rose);
        canvas.LavenderCushion(212, 1088, 56, Sage, NearBloom);
        canvas.Thing("basket", 212, 1096, 60);
        for (var x = 190; x < 370; x += 15) canvas.GrassTuft(x, 1210, 20, Grass, new(x));
    }

    static void Signpost(SKCanvas canvas, float x, float foot, float turn)
    {
        canvas.GroundShadow(x, foot, 16);
        canvas.Rod(x, foot, x, foot - 158, 12, Hex("B9805A"));
        // The turn applies from here on, around a point 136 up the post, so the board swings while
        // the post stays upright.
        using var place = canvas.At(x, foot - 136, turn);
        canvas.Body("M-26-18H14L32 0L14 18H-26Q-32 0-26-18Z", Hex("FFE9C8"));
        using var heart = canvas.At(-2, 1, scale: 0.22f);
        canvas.Body(HeartChapelArt.Heart, Hex("F0567E"));
    }

    /// <summary>The bride's own two, for her wedding; all the others bloom with them.</summary>
    static void Lavender(SKCanvas canvas, bool isWaiting)
    {
        foreach (var row in BridalRows)
        {
            Earth(canvas, row);
            // The condition skips the loop while waiting, which leaves bare earth. Otherwise each
            // plant is 5.7 percent farther from the horizon than the last, giving four a row at
            // about y 1296, 1331, 1367 and 1406. The half scale and the width of 1.5 pitches
            // together make 0.75 of a pitch.
            for (var y = BridalFar; !isWaiting && y <= BridalNear; y += Pitch(y) * 0.3f)
                using (canvas.At(InRow(row, y).X, y, scale: 0.5f)) // finer flowers than all the others have
                    canvas.LavenderCushion(0, 0, Pitch(y) * 1.5f, Sage, BridalBloom);
        }
        // One post 20 in front of the near end of each row, at about x 723 and 865. They lean at
        // -14 and 3 degrees while waiting, and stand upright for the wedding.
        SKPoint[] posts = [.. BridalRows.Select(row => InRow(row, BridalNear + 20))];
        foreach (var (i, post) in posts.Index())
        {
            using var place = canvas.At(post.X, post.Y, isWaiting ? i * 17 - 14 : 0);
            canvas.GroundShadow(0, 0, 14);
            canvas.Rod(0, 0, 0, -52, 11, Hex("FFF3E0"));
            canvas.Ball(0, -56, 9, White, Hex("E8C4D4"));
        }
        if (isWaiting) return;
        // Pairs each post with its neighbour, so two posts give one ribbon. Its ends are tied 40
        // up, and the bows drawn last cover the knots.
        foreach (var (from, to) in posts.Zip(posts.Skip(1)))
        {
            using var ribbon = Svg($"M{from.X} {from.Y - 40}Q{(from.X + to.X) / 2} {from.Y - 4} {to.X} {to.Y - 40}");
            using (canvas.At(1, 3)) canvas.ShapeLine(ribbon, 8, Plum.WithAlpha(90));
            canvas.ShapeLine(ribbon, 7, Hex("FFFBF6"));
        }
        foreach (var post in posts) WhiteBow(canvas, post.X, post.Y - 38);
    }

    static void WhiteBow(SKCanvas canvas, float x, float y)
    {
        using var place = canvas.At(x, y, scale: 0.56f);
        using var ribbon = Svg("M0 0Q-30-40-52-15T0 0L-34 64L-14 56L0 0L14 56L34 64L0 0Q50 25 52-15T0 0Z");
        using (canvas.At(3, 5)) canvas.ShapeLine(ribbon, 7, Plum.WithAlpha(90), blur: 2);
        canvas.RoundedShape(ribbon, 8, White, Hex("FFE4EE"), Hex("F0B8D0"));
        canvas.Ball(0, 0, 12, White, Hex("F4B4CC"));
    }

    /// <summary>A bank of good earth that runs to the chapel like all the others.</summary>
    static void Earth(SKCanvas canvas, float row)
    {
        // Seeded from the row, so the two banks differ but look the same in each drawing. All
        // clods share this source in sequence, so adding or removing one shifts those that follow.
        var random = new Random((int)(row * 100));
        SKColor soil = Hex("8E5A48");
        using var bank = Polygon([InRow(row - 0.2f, BridalFar - 8), InRow(row + 0.2f, BridalFar - 8), InRow(row + 0.2f, BridalNear), InRow(row - 0.2f, BridalNear)]);
        using (canvas.At(8, 5)) canvas.ShapeLine(bank, 24, Plum.WithAlpha(120), blur: 4);
        canvas.RoundedShape(bank, 22, soil, soil.Mix(Plum, 0.2f));
        // Clods along both edges break the straight outline, lighter on the left and darker on the
        // right, as if lit from the left.
        for (var y = BridalFar - 10; y < BridalNear + 10; y += 5)
            foreach (var side in new[] { -0.27f, 0.27f }) Clod(y, side, 0.06f, side < 0 ? Hex("A87058") : soil.Mix(Plum, 0.3f));
        var (far, near) = (InRow(row - 0.06f, BridalFar - 8), InRow(row - 0.06f, BridalNear - 6));
        canvas.Straight(far.X, far.Y, near.X, near.Y, 26, Hex("B47C5E"));
        for (var y = BridalFar - 12; y < BridalNear + 4; y += 3) Clod(y, random.Between(-0.2f, 0.16f), 0.055f, Hex("C08A68").Mix(soil, random.NextSingle()));

        // Places a clod beside the row's line and scales it by Pitch, so clods shrink with
        // distance like everything else. A darker oval beneath a lighter one shifted up and to the
        // left gives it a lit side.
        void Clod(float y, float aside, float share, SKColor color)
        {
            var spot = InRow(row + aside * random.Between(0.85f, 1.1f), y);
            var size = Pitch(y) * share * random.Between(0.6f, 1.2f);
            canvas.Oval(spot.X, spot.Y, size * 1.3f, size, color.Mix(Plum, 0.25f));
            canvas.Oval(spot.X - size * 0.15f, spot.Y - size * 0.25f, size * 1.1f, size * 0.75f, color);
        }
    }

    /// <summary>A row's number is its distance from the middle of the way.</summary>
    static SKPoint InRow(float row, float y) => new(Middle(y) + Pitch(y) * row, y);

    /// <summary>The best man. He wears his bow tie from the beginning.</summary>
    static void Butterfly(SKCanvas canvas, bool isWaiting)
    {
        if (!isWaiting)
        {
            canvas.Oval(802, 1218, 50, 7, Plum.WithAlpha(90), blur: 5);
            using var place = canvas.At(802, 1127, turn: 4, scale: 0.86f);
            canvas.BestMan();
            return;
        }
        canvas.GroundShadow(806, 1234, 40);
        // The stem ends at (838, 1082), just under the point where the cocoon is hung, so the
        // cocoon covers its tip.
        using var stem = Svg("M802 1230Q776 1094 806 1064Q838 1052 838 1082");
        canvas.ShapeLine(stem, 7, Hex("6E9E78"));
        canvas.LavenderCushion(802, 1236, 76, Sage);
        using var cocoon = canvas.At(838, 1078, turn: 4);
        using var silk = Svg("M0 0C-40 20-38 80 0 122C38 80 40 20 0 0Z");
        canvas.Body(silk, Hex("FF8A9E"));
        using (canvas.Inside(silk))
            foreach (var y in new[] { 16, 62, 80, 97 }) canvas.Straight(-40, y + 5, 40, y - 5, 4, Hex("C8486E", 150));
        canvas.Thing("ribbon", 0, 34, 44, shadow: 2);
    }

    /// <summary>Lunch for two.</summary>
    static void Basket(SKCanvas canvas, bool isWaiting)
    {
        // Shifts everything below, so an x of 838 is drawn at 248 and a y of 1458 at 1428. The box
        // given in the constructor is in scene coordinates and is not shifted.
        using var place = canvas.At(-590, -30);
        if (isWaiting)
        {
            canvas.GroundShadow(838, 1458, 74);
            using (canvas.Weathered(true)) canvas.Thing("basket", 824, 1398, 140, turn: -76);
            canvas.Thing("love-letter", 892, 1446, 62, turn: 12, shadow: 2); // never sent
            return;
        }
        Cloth(canvas);
        canvas.Thing("baguette-bread", 876, 1354, 104, turn: -20);
        canvas.Thing("bouquet", 804, 1362, 100, turn: 24);
        canvas.Thing("love-letter", 846, 1378, 66, turn: -10);
        // The basket comes after bread, flowers and letter, so they appear to stick out of it; its
        // own ribbon is laid on last.
        canvas.Stand("basket", 835, 1460, 158);
        canvas.Thing("ribbon", 835, 1426, 54, shadow: 2);
    }

    static void Cloth(SKCanvas canvas)
    {
        using var cloth = Svg("M770 1418L906 1418L930 1478Q836 1488 748 1478Z");
        canvas.ShapeLine(cloth, 8, Plum.WithAlpha(90), blur: 5);
        canvas.Shape(cloth, White, Hex("FFE6E8"));
        using var inside = canvas.Inside(cloth);
        // The discs rise by up to about 4 towards the sides, following the curved hem, and the
        // clip cuts them along it into scallops.
        for (var i = -6; i <= 6; i++) canvas.Disc(838 + i * 15, 1480 - i * i * 0.12f, 7, Hex("FFB8CE")); // lace
    }
}

/*
 * Paints a fair on a meadow around one long table, and registers in its constructor what can
 * appear there. DrawLand gives the dull state after rain; the drawings handed to Light, Object and
 * TurningCabins add light, dishes, guests and attractions, tied together by position numbers.
 * Objects take isWorn and draw either a shabby or a finished look. Table, Bow, Runner and the
 * colour bands are shared, so that the rainbow in the sky, its strip on the table, the dishes and
 * the seats fit together. Random numbers have fixed seeds, so each picture comes out the same
 * whenever it is painted.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A meadow on a dragon's roof, just after the rain. Everybody sits at one table, and the rainbow is its runner.</summary>
sealed class RainbowFair : Place
{
    /// <summary>How much of the table's width the rainbow takes.</summary>
    const float Runner = 0.44f;

    /// <summary>
    /// Bow.X + BowRadius is 504 + 254 = 758, the x of the table's first point, where the runner
    /// begins. Move the bow and the table together.
    /// </summary>
    const float BowRadius = 254;
    /// <summary>
    /// Both the wheel and its turning cabins are placed by these, so that the cups stay on the rim.
    /// </summary>
    const float WheelX = 292, WheelFoot = 826, WheelRadius = 114;

    static readonly SKColor Deep = Hex("12786A"), Gold = Hex("FFC548");
    static readonly SKColor Soup = Hex("FF9A30"), Lemonade = Hex("FFE04A"), Plum = Sunlight.Plum;

    static readonly SKColor[] Cloth = Colors("FF5468 FFF4E0 FFB838 FFF4E0 FF5468");
    /// <summary>
    /// Trees pick from these by their Kind, which must therefore be 0, 1 or 2.
    /// </summary>
    static readonly SKColor[] Leaves = Colors("4CB860 8CC850 FF8FC4");

    /// <summary>Everybody whom the two kitchens have ever fed.</summary>
    static readonly Cast.Bust[] Guests = [.. Cast.Diners.Values];

    static readonly string[] Sweets = ["shortcake", "custard", "pie", "cupcake", "doughnut", "pancakes"];

    /// <summary>Where the carousel horse has mane and tail, on a picture 400 wide.</summary>
    static readonly (float X, float Y, float Radius)[] Hair =
        [(62, 52, 25), (126, 60, 21), (146, 92, 21), (166, 124, 21), (330, 166, 32), (342, 204, 30), (350, 236, 25)];

    /// <summary>
    /// Band is a place in SupperRainbowArt.Bands. The beds go from far to near, as a nearer one has
    /// to cover a farther one.
    /// </summary>
    static readonly (float X, float Y, float Width, int Band)[] FlowerBeds =
    [
        (970, 1176, 200, 5), (1000, 1226, 250, 4), (990, 1284, 220, 2), (60, 1400, 170, 2),
    ];

    /// <summary>What grows wild has no edge: where parts of a bed lie, how wide they are and how pale, all by its width.</summary>
    static readonly (float Across, float Down, float Share, float Light)[] Clumps =
        [(0.26f, -0.1f, 0.34f, 0.75f), (-0.16f, -0.03f, 0.6f, 0.45f), (0.36f, 0.03f, 0.3f, 0.3f), (0.1f, 0.09f, 0.42f, 0.6f), (-0.46f, 0.08f, 0.16f, 0.7f)];

    static readonly SKPoint Bow = new(504, 600);

    /// <summary>
    /// The points run from the far end to the front: x, y and width. The width shrinks from 94 to
    /// 76 and then grows to 390, and Rainbow repeats the first one, 94, for the foot of the bow.
    /// </summary>
    static readonly LongSupperTable Table = new(
    [
        new(758, 650, 94), new(744, 676, 88), new(670, 714, 82), new(540, 760, 76), new(446, 810, 80), new(422, 872, 90), new(470, 966, 108),
        new(548, 1080, 130), new(566, 1200, 156), new(530, 1340, 190), new(510, 1500, 236), new(530, 1700, 310), new(540, 1900, 390),
    ], [new(440, 970, 600, 1000), new(470, 1000, 684, 1180), new(430, 1276, 616, 1428), new(360, 1180, 470, 1250)]);

    public RainbowFair()
    {
        // A light shares its number with the object it belongs to: 3, for example, is the kettle
        // and the bowls of soup. RainbowRunner paints land and table anew, so it has to lie below
        // the other lights.
        Light(11, RainbowRunner);
        Light(8, FlorasFlowers);
        Light(3, canvas => Serve(canvas, Bowl));
        Light(4, canvas => Serve(canvas, Spoon));
        Light(2, canvas => Serve(canvas, Glass));
        Light(7, Desserts);
        Light(5, Seat);
        // The rainbow has no foot to stand on, so it gets its rectangle directly and draws in the
        // coordinates of the whole picture. The objects after it are sorted by their foot, from
        // 668 down to 1410.
        Object(11, new(164, 272, 830, 656), Rainbow);
        Stand(5, 536, 668, new(170, 236), GuestBalloon);
        Stand(10, WheelX, WheelFoot + 4, new(264, 284), FairWheel);
        Stand(1, 794, 950, new(250, 250), SupperTent);
        Stand(7, 622, 966, new(130, 210), DessertLollipop);
        Stand(2, 240, 1000, new(160, 178), (canvas, isWorn) =>
        {
            canvas.Scale(0.86f);
            canvas.LemonadeBowls(isWorn);
        });
        Stand(6, 800, 1102, new(170, 196), RainbowHorse);
        Stand(4, 560, 1160, new(130, 180), OrlasSpoons);
        Stand(3, 296, 1240, new(262, 248), (canvas, isWorn) =>
        {
            canvas.Scale(1.16f);
            canvas.PumpkinKettle(isWorn);
        });
        Stand(8, 816, 1290, new(186, 184), Flora);
        Stand(9, 518, 1410, new(136, 140), Present);

        var (hub, rim) = BigWheelArt.WheelAt(WheelX, WheelFoot, WheelRadius);
        TurningCabins(10, hub, rim, BigWheelArt.Cabins, new(-26, -8, 26, 36), SoupCup);
    }

    /// <summary>
    /// One point on either side of the table, which at 1500 reaches from 392 to 628.
    /// </summary>
    public override SKPoint[] Feet => [new(210, 1500), new(850, 1516)];

    /// <summary>Its drawing starts from the middle of its foot.</summary>
    void Stand(int positionId, float x, float y, SKSize size, Action<SKCanvas, bool> draw) =>
        Object(positionId, new(x - size.Width / 2, y - size.Height, x + size.Width / 2, y), (canvas, isWorn) =>
        {
            // From here (0, 0) is the foot and up is negative. The balloon at (536, 668), sized
            // 170 by 236, has the rectangle from (451, 432) to (621, 668). Scales and turns set
            // inside draw end with this place.
            using var place = canvas.At(x, y);
            draw(canvas, isWorn);
        });

    /// <summary>It has only just stopped raining.</summary>
    public override void DrawLand(SKCanvas canvas)
    {
        foreach (var (light, draw) in new (SKColor, Action<SKCanvas>)[] { (Hex("8EB4E4"), land => Land(land, isSunny: false)), (Hex("CCCCEC"), Table.DrawBare) })
        {
            // The filter multiplies the finished layer by the light and adds black, which is
            // nothing: 8EB4E4 leaves 56 percent of red, 71 of green and 89 of blue. The table gets
            // a paler light than the land, hence two layers.
            using var rainy = new SKPaint { ColorFilter = SKColorFilter.CreateLighting(light, SKColors.Black) };
            canvas.SaveLayer(rainy);
            draw(canvas);
            canvas.Restore();
        }
        Roses(canvas);
    }

    static void Land(SKCanvas canvas, bool isSunny)
    {
        // The light reaches Sky alone. Distance and Meadow paint the same shapes both times, so
        // the sunny land of RainbowRunner lies exactly over the rainy one.
        Sky(canvas, isSunny);
        Distance(canvas);
        Meadow(canvas);
    }

    /// <summary>Nearer than all light.</summary>
    static void Roses(SKCanvas canvas)
    {
        // DrawLand and RainbowRunner both paint these shrubs, and the fixed seed makes the second
        // lot cover the first leaf by leaf.
        var chance = new Random(46);
        foreach (var (x, y, width) in new[] { (30, 1800, 330), (1050, 1790, 340), (-20, 1930, 420), (1100, 1930, 430), (190, 1960, 280), (900, 1970, 280) })
            canvas.Shrub(x, y, width, Hex("2E9A8C"), Hex("163A6C"), "rose", chance);
    }

    /// <summary>Four thousand guests, and each got a balloon.</summary>
    public override void DrawFestive(SKCanvas canvas)
    {
        var chance = new Random(4);
        for (var i = 0; i < 34; i++)
        {
            // Steps of 331 scatter them across the width: 0, 331, 662, 993, then 1324 - 1080 =
            // 244. Lower ones come later and larger, so they hang in front.
            var (x, y) = (i * 331 % 1080, 60 + i * 16); // the highest are the farthest
            PartyBalloon(canvas, x, y, chance.Next(90, 130) + i * 3, SupperRainbowArt.Bands[i % 6]);
        }
    }

    static void PartyBalloon(SKCanvas canvas, float x, float y, float size, SKColor color)
    {
        using var place = canvas.At(x, y, scale: size / 100);
        using var thread = Svg("M0 16Q14-20 4-64");
        canvas.ShapeLine(thread, 1, White.WithAlpha(200));
        canvas.Ball(4, -74, 12, color.Lighter(0.5f), color);
        canvas.Oval(0, -79, 3, 4, White.WithAlpha(170), blur: 1);
    }

    static void Sky(SKCanvas canvas, bool isSunny)
    {
        canvas.Backcloth(-200, 680, Colors("1C2C66 274288 3A66A8 6AA0D4 C4DCF0 FFE6DC"));
        if (isSunny) canvas.Glow(-20, 360, 620, Hex("FFF2B8"), Hex("FFD0A0", 200), Hex("F49AB0", 90), Hex("C88AD0", 0));
        foreach (var (x, y, width) in new[] { (900, 150, 620), (420, 30, 560), (1040, 330, 380), (60, -60, 520) })
            canvas.Billow(x, y, width, Hex("8C9CD8"), Hex("2C3A74"));
        // These two low clouds on the left and the glow are what changes with the sun; the dark
        // ones above stay.
        foreach (var (x, y, width) in new[] { (20, 330, 330), (200, 250, 220) })
            canvas.Billow(x, y, width, Hex(isSunny ? "FFF2C4" : "A8B4E4"), Hex(isSunny ? "8C88C0" : "3A4888"));
    }

    static void Distance(SKCanvas canvas)
    {
        foreach (var (x, y, size) in new[] { (90, 470, 0.34f), (1010, 400, 0.46f), (860, 500, 0.26f) })
            canvas.Peak(Peaks.High, x, y, size, Colors("F0F0FF B8C4F0 E8D4E4"), Colors("A0ACE0 7C8CCC C8B8DC"));
        canvas.Oval(540, 640, 800, 60, Hex("FFE4D0"), blur: 26);
        // Eight clouds, alternately at 690 and 710, since x % 4 is 0 or 2 here.
        for (var x = -20; x < 1140; x += 150) canvas.Billow(x, 690 + x % 4 * 10, 300, Hex("FFF6DC"), Hex("C8A8D0"));
    }

    static void Meadow(SKCanvas canvas)
    {
        // From far to near: each new rise covers the lower edge of the grass and paths before it,
        // so a hill moved up in this list would bury its own growth.
        canvas.Hill(new(644, 12, 2.4f), Hex("FFEFA0"), Hex("3FA85A"), edge: 4);
        Growth(canvas, 690, 800, (70, 770, 150, 0), (16, 800, 200, 1), (1010, 766, 160, 1), (1066, 792, 200, 0));
        Rise(canvas, new(866, 34, 0.6f), Hex("DCEC68"), Hex("0E8A70"));
        Growth(canvas, 890, 1090, (1050, 1040, 260, 2));
        Trodden(canvas, "M500 1010C560 986 590 950 650 936S860 920 910 946S960 980 930 1004C900 1024 940 1060 920 1094S800 1130 720 1112S700 1060 650 1046S560 1060 520 1052Z");
        Rise(canvas, new(1130, 36, 3.4f), Hex("8EDC6A"), Hex("0A5A74"));
        Growth(canvas, 1190, 1500, (-10, 1230, 280, 0));
        Trodden(canvas, "M456 1178C420 1184 400 1194 380 1200S250 1178 180 1208S110 1268 190 1278S360 1288 410 1268S440 1228 470 1224Z");
        Rise(canvas, new(1540, 34, 1.4f), Hex("38AC84"), Hex("143C70"));
        Growth(canvas, 1600, (int)SceneFrame.Bottom);
        // These follow the feet given in the constructor, so an object that moves needs its shadow
        // moved here as well. The wheel's, with half 130, slides 91 to the right and about 8 down.
        foreach (var (x, y, half) in new[] { (292, 830, 130), (782, 932, 150), (622, 964, 40), (240, 998, 90), (800, 1100, 88), (296, 1238, 134), (816, 1288, 94) })
        {
            using var shadow = canvas.At(x + half * 0.7f, y + half * 0.06f, 5); // the sun stands low at the left
            canvas.Oval(0, 0, half * 1.5f, half * 0.16f, Deep.Mix(Plum, 0.4f).WithAlpha(130), blur: 7);
        }
        foreach (var (x, y, half) in new[] { (330, 720, 250), (760, 900, 260), (200, 1180, 300), (860, 1350, 280) })
            canvas.Oval(x, y, half, half * 0.13f, Hex("FFF6A0", 95), blur: 26);
    }

    /// <summary>Where everybody walks, no grass is left.</summary>
    static void Trodden(SKCanvas canvas, string outline)
    {
        using var ground = Svg(outline);
        using var edge = new SKPathMeasure(ground);
        canvas.ShapeLine(ground, 16, Hex("F0DC90", 130), blur: 7);
        canvas.Shape(ground, Hex("FFEFB4"), Hex("E8C084"));
        // The length of the text serves as a fixed seed, so a path keeps its grass from one
        // painting to the next. SKPathMeasure follows one contour at a time, so an outline should
        // be a single closed line.
        var chance = new Random(outline.Length);
        for (var along = 0f; along < edge.Length; along += chance.Next(8, 26))
        {
            edge.GetPosition(along, out var spot);
            canvas.GrassTuft(spot.X, spot.Y + 3, chance.Next(9, 17), Grass(spot.Y), chance);
        }
    }

    /// <summary>The land dips before it rises again.</summary>
    static void Rise(SKCanvas canvas, Ridge ridge, SKColor lit, SKColor shaded)
    {
        // The shade lies on the land behind, from clear at the top to dark; the hill then covers
        // its lower part and leaves a dim hollow above the ridge.
        canvas.Box(new(0, ridge.Level - 110, 1080, ridge.Level + 60), 0, Deep.Clear(), Deep.WithAlpha(150));
        canvas.Hill(ridge, lit, shaded, edge: 4);
    }

    /// <summary>The grass of one rise, and the trees that stand in it.</summary>
    static void Growth(SKCanvas canvas, int from, int to, params (int X, int Y, int Height, int Kind)[] trees)
    {
        var chance = new Random(from + 2);
        // One tuft for every 12 of height: 690 to 800 gives 110 / 12 = 9. A strip lower than 12
        // gets none.
        for (var i = (to - from) / 12; i > 0; i--)
        {
            var y = chance.Next(from, to);
            canvas.GrassTuft(chance.Next(1080), y, 7 + y * 0.01f, Grass(y), chance);
        }
        foreach (var (x, y, height, kind) in trees) canvas.Tree(x, y, height, Leaves[kind], grass: Grass(y));
    }

    /// <summary>
    /// The share of Deep is 0 at 680 and about a half at 1500, so nearer grass is darker. Callers
    /// stay below the horizon, where y is greater than 680.
    /// </summary>
    static SKColor Grass(float y) => Hex("6CCC60").Mix(Deep, (y - 680) / 1600);

    /// <summary>It brings the sun, runs down the whole table, and colours the grass on both sides.</summary>
    static void RainbowRunner(SKCanvas canvas)
    {
        using (var fade = new SKPaint { BlendMode = SKBlendMode.DstIn })
        {
            // DstIn keeps of the layer what the gradient covers. Without a layer of its own it
            // would also cut away the picture painted before. The sunny land is whole up to 0.6 *
            // 1240 = 744 from (540, 640) and gone at 1240.
            canvas.SaveLayer();
            Land(canvas, isSunny: true);
            fade.Shader = SKShader.CreateRadialGradient(new(540, 640), 1240, [White, White.Clear()], [0.6f, 1], SKShaderTileMode.Clamp);
            canvas.DrawPaint(fade);
            canvas.Restore();
        }
        canvas.SecondRainbow(Bow.X, Bow.Y, 440, 15);
        canvas.Glow(Bow.X, Bow.Y, 420, Hex("FFF2B8", 170), Hex("FFE9A0", 0));
        using (var light = new SKPaint { BlendMode = SKBlendMode.Screen, ImageFilter = SKImageFilter.CreateBlur(34, 20) })
        using (var beside = Table.Ribbon(-1.2f, 1.2f))
        {
            // The blur and the Screen blend act on the whole layer when it is restored. The ribbon
            // is wider than the table, which is painted next, so the green glow remains on the
            // grass beside it.
            canvas.SaveLayer(light);
            canvas.Shape(beside, Hex("78D020", 90));
            canvas.Restore();
        }
        // The sunny land has just covered the place where the table stands, so table and roses
        // have to be painted again.
        Table.DrawBare(canvas);
        foreach (var (i, band) in SupperRainbowArt.Bands.Index())
        {
            // Six strips fill the runner from 0.22 to -0.22 of the table's width; the first goes
            // from 0.22 to 0.147. The division by 6 takes for granted that there are six bands.
            using var strip = Table.Ribbon(Runner * (0.5f - i / 6f), Runner * (0.5f - (i + 1) / 6f));
            canvas.Shape(strip, band.Lighter(0.12f));
        }
        Roses(canvas);
    }

    static void FlorasFlowers(SKCanvas canvas)
    {
        foreach (var (x, y, width, band) in FlowerBeds)
        {
            var size = 3 + (y - 600) * 0.011f;
            // All shares count by the bed's width, even those going down. The bed at (1000, 1226),
            // 250 wide, has its largest clump at (960, 1218.5), 150 wide and 30 high.
            foreach (var (across, down, share, light) in Clumps)
                canvas.Drift(x + across * width, y + down * width, width * share, width * share * 0.2f, size * (0.8f + share * 0.5f),
                    SupperRainbowArt.Bands[band].Lighter(light), Grass(y));
        }
    }

    static void Serve(SKCanvas canvas, Action<SKCanvas> dish)
    {
        foreach (var (x, y, width) in Table.Covers())
        {
            // Dishes are drawn for a width of 100, so they shrink towards the far end. Bowl, Spoon
            // and Glass are separate lights on the same cover and have to leave each other room:
            // the bowl ends at 9, the spoon lies below it, the glass stands beside it.
            using var place = canvas.At(x, y, scale: width / 100);
            dish(canvas);
        }
    }

    static void Bowl(SKCanvas canvas)
    {
        canvas.Body("M-9-3Q-8 4 0 4Q8 4 9-3Z", Hex("5AC8D8"));
        canvas.Oval(0, -3, 9, 4, Hex("D8F8F4"));
        canvas.Oval(0, -2.7f, 7.6f, 3, Soup);
        canvas.Oval(-2, -3.4f, 3, 1, Hex("FFE08A"));
    }

    static void Spoon(SKCanvas canvas)
    {
        canvas.Straight(-1, 9, 7, 8, 1.5f, Hex("E89A2C"));
        canvas.Oval(-3, 9.2f, 3.6f, 2, Gold);
    }

    static void Glass(SKCanvas canvas)
    {
        canvas.Oval(13, -3, 4, 1.6f, Plum.WithAlpha(60), blur: 1);
        canvas.Box(new(8.5f, -13, 14.5f, -3), 1.6f, Lemonade, Hex("FFB020"));
        canvas.Oval(11.5f, -13, 3, 1.2f, Hex("FFFBD0"));
    }

    static void Desserts(SKCanvas canvas)
    {
        foreach (var (i, (x, y, width)) in Table.Covers().Index())
            if (i % 6 == 4)
                canvas.Thing(Sweets[i / 6 % Sweets.Length], x + width * 0.35f, y, width * 0.26f, shadow: width * 0.03f);
    }

    static void Seat(SKCanvas canvas)
    {
        // This moves nothing; it is there so that the clip below ends with the method. The guests
        // are painted after the table, and without the clip they would sit on top of the cloth.
        using var besideTable = canvas.At(0, 0);
        foreach (var (half, down) in ((float, float)[])[(0.5f, 0), (0.55f, 0.2f)]) // their knees are below it
            using (var cloth = Table.Ribbon(-half, half, down)) canvas.ClipPath(cloth, SKClipOperation.Difference, antialias: true);
        foreach (var (i, ((x, y, width), side)) in Table.Seats().Index())
        {
            using var place = canvas.At(x, y + width * 0.2f, scale: width / 100);
            canvas.Oval(0, 3, 11, 5, Plum.WithAlpha(150), blur: 2.4f);
            canvas.Scale(0.24f);
            // Two seats in a row share a glance: 0 and 1 look at the soup, 2 and 3 at their
            // friends, 4 and 5 straight ahead, then again from the start. Side mirrors it for the
            // two sides of the table.
            var towards = (i / 2 % 3) switch { 0 => new SKPoint(side * 0.42f, 0.16f), 1 => new(side * 0.36f, -0.14f), _ => default }; // soup, friends, and you
            // Steps of 7 keep guests who follow each other in the list apart. This reaches
            // everybody as long as their number is not a multiple of 7; with exactly 7 it would
            // seat the first one everywhere.
            Faces.Glancing(towards, () => canvas.AtTable(Guests[i * 7 % Guests.Length], SupperRainbowArt.Bands[i % 6], side));
        }
    }

    static void Rainbow(SKCanvas canvas, bool isWorn)
    {
        canvas.SupperRainbow(Bow.X, Bow.Y, BowRadius, 152, 94 * Runner, 652 - Bow.Y, isWorn);
        var (lit, shaded) = isWorn ? (Hex("A8B0D4"), Hex("4A5488")) : (Hex("FFFDF0"), Hex("D8A8D0"));
        canvas.Billow(330, 652, 240, lit, shaded);
        canvas.Billow(222, 656, 190, lit, shaded);
        // The left foot always stands in clouds. The right one is hidden while the rainbow is
        // worn; afterwards it must stay open, because there it runs on into the table.
        if (isWorn) canvas.Billow(720, 652, 230, lit, shaded);
    }

    static void GuestBalloon(SKCanvas canvas, bool isWorn)
    {
        if (!isWorn)
        {
            canvas.FestivalBalloon(0, 0, 154, Cloth);
            return;
        }
        using var weather = canvas.Weathered(true);
        canvas.GroundShadow(0, 0, 96);
        using (canvas.At(-84, -10, turn: 74)) canvas.BalloonBasket(52, ropes: 34);
        using var lying = canvas.At(-38, -24, turn: 91, scale: 0.62f);
        // The place is already turned by 91, so narrowing x presses the lying cloth flat towards
        // the ground.
        canvas.Scale(0.42f, 1); // most of its air is gone
        canvas.BalloonCloth(Cloth, isLit: false);
    }

    static void FairWheel(SKCanvas canvas, bool isWorn) =>
        canvas.BigWheel(0, -4, WheelRadius, isWorn, isTurning: true);

    /// <summary>Who is early may sit in a soup cup.</summary>
    static void SoupCup(SKCanvas canvas, int number)
    {
        var color = SupperRainbowArt.Bands[number % SupperRainbowArt.Bands.Length];
        canvas.Straight(0, 0, 0, 12, 2, Hex("FFF6E8"));
        // The guest comes before the cup, which then hides the lower part. Number is used without
        // wrapping round, so there must be a guest for each cabin.
        using (canvas.At(0, 6)) canvas.Portrait(Guests[number], 26);
        canvas.OvalLine(14, 18, 5, 4, 2.6f, color);
        canvas.Body("M-14 13H14Q14 28 5 28H-5Q-14 28-14 13Z", color);
    }

    static void SupperTent(SKCanvas canvas, bool isWorn)
    {
        using var weather = canvas.Weathered(isWorn);
        canvas.Scale(0.9f);
        canvas.FairMarquee(0, -6, 262, Hex("F2506C"), !isWorn);
        if (isWorn) return;
        canvas.Ball(0, -119, 30, Hex("FFFBE0"), Hex("F0B860"));
        canvas.Thing("steaming-bowl", 0, -120, 48);
    }

    static void DessertLollipop(SKCanvas canvas, bool isWorn)
    {
        canvas.GroundShadow(0, 0, 30);
        using var weather = canvas.Weathered(isWorn);
        // Turned about the foot, before the origin moves up to the disc, so stick and disc lean as
        // one. The shadow is painted earlier and stays flat.
        if (isWorn) canvas.RotateDegrees(4);
        canvas.Rod(0, 0, 0, -120, 11, Hex("FFF6EE"));
        using var place = canvas.At(0, -142);
        canvas.SwirlDisc(62, isWorn ? [Hex("E8D8D8"), Hex("C8B0C0")] : SupperRainbowArt.Bands);
    }

    static void RainbowHorse(SKCanvas canvas, bool isWorn)
    {
        canvas.Scale(0.92f);
        canvas.GroundShadow(0, -4, 84);
        using var weather = canvas.Weathered(isWorn);
        // A stepped stand: each band lies 2.5 higher and is smaller than the one before, from 84
        // by 16 down to 39 by 6.
        foreach (var (i, band) in SupperRainbowArt.Bands.Index()) canvas.Oval(0, -8 - i * 2.5f, 84 - i * 9, 16 - i * 2, band);
        canvas.Thing("carousel-horse", 0, -102, 184, filter: ColorChange.Mute(0.3f, 1.5f, 1.46f, 1.56f));
        if (isWorn) return;
        canvas.Ball(0, -188, 11, Hex("FFF6C0"), Hex("E8962C"));
        canvas.BrightEye(-64, -148, 7.5f);
        // This lays the 400 wide picture's own coordinates over the horse, which is 184 wide
        // around (0, -102): its corner is (-92, -194) and the scale 0.46. Hair at (62, 52) lands
        // near (-63, -170). Change the horse's size or place and this must follow.
        using var picture = canvas.At(-92, -194, scale: 184 / 400f);
        canvas.Box(new(146, 134, 254, 204), 16, Hex("FF7A9A"), Hex("D83A78"));
        foreach (var (i, (x, y, radius)) in Hair.Index())
            canvas.Ball(x, y, radius, SupperRainbowArt.Bands[i % 6].Lighter(0.35f), SupperRainbowArt.Bands[i % 6]);
    }

    static void OrlasSpoons(SKCanvas canvas, bool isWorn)
    {
        canvas.GroundShadow(0, -4, 44);
        using var weather = canvas.Weathered(isWorn);
        for (var i = 0; i < (isWorn ? 1 : 9); i++)
        {
            using var spoon = canvas.At(0, -40, turn: isWorn ? 34 : (i - 4) * 10);
            // The nine lengths all differ, between 78 and 103: 78, 89, 100, 85 and so on. The
            // handles start at -40, inside the pot, which is painted afterwards and hides their
            // ends.
            GoldenSpoon(canvas, 78 + i * 37 % 26);
        }
        canvas.Body("M-44-74H44Q40-50 46-30Q44 0 0 0Q-44 0-46-30Q-40-50-44-74Z", Hex("2FB4C8"));
        canvas.Rod(-44, -72, 44, -72, 9, Hex("D8F6FF"));
        foreach (var x in (int[])[-26, 0, 26]) canvas.Blossom(x, -36, 11, White);
    }

    static void GoldenSpoon(SKCanvas canvas, float length)
    {
        canvas.Rod(0, 0, 0, -length, 6, Gold);
        canvas.Oval(1, -length - 15, 13, 19, Hex("B8602C"));
        canvas.Oval(0, -length - 16, 12.5f, 18.5f, Hex("FFE070"));
        canvas.Oval(1, -length - 15, 8.5f, 14, Hex("E89A34"));
        canvas.Oval(-3, -length - 20, 3, 6, Hex("FFFBE0"), blur: 1);
    }

    static void Flora(SKCanvas canvas, bool isWorn)
    {
        canvas.GroundShadow(0, -4, 90);
        if (isWorn)
        {
            canvas.Leafage(new(50, -92, 96, -20), 14, Hex("8A9A70"));
            canvas.Leafage(new(-92, -46, 92, 2), 14, Hex("8A9A70"));
            HornInTheBush(canvas);
            return;
        }
        using (canvas.At(0, -6, scale: 0.64f)) canvas.Unicorn(SupperRainbowArt.Bands);
        canvas.FlowerBed(new(-92, 0), new(92, 0), 34, Hex("3E9A5A"), SupperRainbowArt.Bands);
    }

    /// <summary>She believes that nobody can see her.</summary>
    static void HornInTheBush(SKCanvas canvas)
    {
        using var place = canvas.At(-20, -58, turn: -12, scale: 1.3f);
        // Painted from the last ball to the first, so the one next to the horn lies on top. The
        // square lets the row fall away in a curve, from -4 to 28.5.
        for (var i = 5; i >= 0; i--) canvas.Ball(12 + i * 9, i * i * 1.3f - 4, 12, SupperRainbowArt.Bands[i].Lighter(0.3f), SupperRainbowArt.Bands[i]);
        using var horn = Svg("M-11 4L0-74L11 4Q0 10-11 4Z");
        canvas.Body(horn, Gold);
        using (canvas.Inside(horn))
            foreach (var y in (int[])[-6, -22, -37, -51]) canvas.Straight(-14, y + 5, 14, y - 5, 3.4f, Hex("D8782C"));
        // Last of all, so that the leaves cover the foot of the horn and only its upper part
        // shows.
        canvas.Leafage(new(-44, 6, 34, 32), 12, Hex("8A9A70"));
    }

    static void Present(SKCanvas canvas, bool isWorn)
    {
        using var weather = canvas.Weathered(isWorn);
        // A using of null does nothing, so the whole gift stands straight. The squeeze ends with
        // this place, and the cobweb below keeps its shape.
        using (isWorn ? canvas.At(-8, 0, turn: -9) : null) // somebody has sat on it
        {
            if (isWorn) canvas.Scale(1.06f, 0.66f);
            canvas.Stand("wrapped-gift", 0, -4, 140);
        }
        if (isWorn) canvas.Cobweb(-50, -62, 62);
    }
}

/*
 * Draws a fairground of layered shapes and hands the parts to the base class. The constructor
 * registers drawings under numbers: Light for what brightens the land, Object and Stand for the
 * attractions, whose delegates take isWorn and choose between a ruined and a whole picture.
 * DrawLand paints the scene in the rain, and RainbowRunner repeats it in bright colours at the
 * same coordinates; both go through Distance, Meadow, LaidTable and Roses, so a change there shows
 * in both. Within a method, order is depth: what is painted later lies in front. The class keeps
 * no changing state, and its random details come from fixed seeds, so a redraw gives the same
 * picture.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A meadow on a dragon's roof, just after the rain. The whole fair stands on one cake, and the rainbow pours into soup and lemonade.</summary>
sealed class RainbowFair : Place
{
    /// <summary>
    /// Each of these places more than one drawing: the wheel numbers serve the wheel and its
    /// cabins, the kettle numbers serve the kettle and the ash under it in LaidTable. Moving one of
    /// them here keeps the pairs together.
    /// </summary>
    const float WheelX = 588, WheelFoot = 812, WheelRadius = 172, KettleX = 318, KettleFoot = 1280;

    /// <summary>The player's own.</summary>
    static readonly SKPoint Slice = new(392, 1690);

    static readonly SKColor Deep = Hex("12786A"), Gold = Hex("FFC548");
    static readonly SKColor Plum = Sunlight.Plum;

    static readonly SKColor[] Cloth = Colors("FF5468 FFF4E0 FFB838 FFF4E0 FF5468");

    /// <summary>Everybody whom the two kitchens have ever fed.</summary>
    static readonly Cast.Bust[] Guests = [.. Cast.Diners.Values];

    /// <summary>Where the carousel horse has mane and tail, on a picture 400 wide.</summary>
    static readonly (float X, float Y, float Radius)[] Hair =
        [(62, 52, 25), (126, 60, 21), (146, 92, 21), (166, 124, 21), (330, 166, 32), (342, 204, 30), (350, 236, 25)];

    /// <summary>
    /// X and Y are the middle of a bed, and Band is an index into SupperRainbowArt.Bands. Y also
    /// sets the size of the flowers and the green between them, so a bed that is moved down grows
    /// bigger blossoms.
    /// </summary>
    static readonly (float X, float Y, float Width, int Band)[] FlowerBeds =
    [
        (930, 1540, 260, 4), (70, 1420, 150, 1),
    ];

    /// <summary>What grows wild has no edge: where parts of a bed lie, how wide they are and how pale, all by its width.</summary>
    static readonly (float Across, float Down, float Share, float Light)[] Clumps =
        [(0.26f, -0.1f, 0.34f, 0.75f), (-0.16f, -0.03f, 0.6f, 0.45f), (0.36f, 0.03f, 0.3f, 0.3f), (0.1f, 0.09f, 0.42f, 0.6f), (-0.46f, 0.08f, 0.16f, 0.7f)];

    /// <summary>
    /// Numbers tie drawings together: 4, 8 and 11 each name a light and the attraction it belongs
    /// to (spoons, Flora, rainbow), and 10 names the wheel and its cabins. Renumber such a pair
    /// together.
    /// </summary>
    public RainbowFair()
    {
        Light(11, RainbowRunner);
        Light(8, FlorasFlowers);
        Light(4, canvas =>
        {
            // The shadow has the same turn as the spoon but lies 8 to the right and 4 down. Its
            // block ends before the spoon is placed, because the second placing counts from the
            // scene and not from the shadow.
            using (canvas.At(602, 1752, turn: 6)) canvas.Oval(0, -72, 16, 74, Plum.WithAlpha(100), blur: 7);
            using var place = canvas.At(594, 1748, turn: 6, scale: 1.2f);
            GoldenSpoon(canvas, 74);
        });
        Object(11, new(164, 264, 916, 1216), (canvas, isWorn) => canvas.SupperRainbow(isWorn));
        // The 4 added here is taken off again in FairWheel, which draws at -4. The wheel therefore
        // stands at WheelFoot, the height from which WheelAt works out hub and rim for the cabins
        // below.
        Stand(10, WheelX, WheelFoot + 4, new(392, 424), FairWheel);
        Stand(5, 350, 800, new(180, 212), GuestBalloon);
        Stand(7, 474, 950, new(94, 126), DessertLollipop);
        Stand(6, 330, 966, new(146, 170), RainbowHorse);
        Stand(1, 698, 984, new(296, 296), SupperTent);
        Stand(4, 528, 1270, new(110, 126), OrlasSpoons);
        // The size gives the rectangle and does not scale the drawing, so the scale of 1.4 is set
        // apart from it. If one changes, check the other.
        Stand(3, KettleX, KettleFoot, new(302, 330), (canvas, isWorn) =>
        {
            canvas.Scale(1.4f);
            canvas.PumpkinKettle(isWorn);
        });
        Stand(2, 818, 1272, new(196, 212), (canvas, isWorn) =>
        {
            canvas.Scale(1.06f);
            canvas.LemonadeBowls(isWorn);
        });
        Stand(9, 668, 1304, new(94, 104), Present);
        Stand(8, 792, 1508, new(230, 230), Flora);
        Agatha(7, 452, 1506, 0.6f); // the mayor

        var (hub, rim) = BigWheelArt.WheelAt(WheelX, WheelFoot, WheelRadius);
        TurningCabins(10, hub, rim, BigWheelArt.Cabins, new(-24, -8, 24, 32), SoupCup);
    }

    public override SKPoint[] Feet => [new(330, 1515), new(570, 1515)];

    /// <summary>Its drawing starts from the middle of its foot.</summary>
    void Stand(int positionId, float x, float y, SKSize size, Action<SKCanvas, bool> draw) =>
        Object(positionId, new(x - size.Width / 2, y - size.Height, x + size.Width / 2, y), (canvas, isWorn) =>
        {
            // Moves the origin to the middle of the foot until the drawing is done, so the
            // delegates may shift, turn or scale the canvas without undoing it. The balloon, at
            // 350, 800 and sized 180 by 212, gets the rectangle from 260, 588 to 440, 800.
            using var place = canvas.At(x, y);
            draw(canvas, isWorn);
        });

    /// <summary>It has only just stopped raining, and a pale sun goes down.</summary>
    public override void DrawLand(SKCanvas canvas)
    {
        canvas.Backcloth(-200, 700, Colors("0E2050 1E3C78 3C6494 8494A8 F0B488 FFD090"));
        canvas.Glow(60, 690, 520, Hex("FFD8A0", 210), Hex("FFA890", 100), Hex("FFA890", 0));
        // These five clouds stand where SunnySky has five of its six, so they change colour and
        // not place when the bright sky is painted.
        foreach (var (x, y, width) in new[] { (900, 150, 620), (1040, 330, 380), (60, -60, 520), (20, 330, 330), (200, 250, 220) })
            canvas.Billow(x, y, width, Hex("D8A49C"), Hex("2C4878"));
        canvas.Glow(352, 520, 150, Hex("FFF0D8", 150), Hex("FFE0D0", 60), Hex("FFE0D0", 0));
        canvas.Ball(352, 520, 42, Hex("FFFAE8"), Hex("F4D0C0"));
        // Each part of the land is multiplied by its own light, and black adds nothing. White
        // comes out as exactly the light, so 88A0C4 leaves 53% of the red and 77% of the blue. Sky
        // and sun were painted before and keep their colours.
        foreach (var (light, draw) in new (SKColor, Action<SKCanvas>)[]
            { (Hex("88A0C4"), Distance), (Hex("7498A4"), meadow => Meadow(meadow, isSunny: false)), (Hex("8C98BC"), table => LaidTable(table, isPale: true)), (Hex("8C94C8"), Roses) })
        {
            using var rainy = new SKPaint { ColorFilter = SKColorFilter.CreateLighting(light, SKColors.Black) };
            // The filter works on the finished layer at Restore, which is why the drawing methods
            // need to know nothing of rain. Without the layer their own paints would ignore it.
            canvas.SaveLayer(rainy);
            draw(canvas);
            canvas.Restore();
        }
        // Painted after the filtered layers, or the warm spots would be dimmed along with the
        // meadow.
        foreach (var (x, y, half) in new[] { (420, 806, 130), (330, 925, 140), (190, 1190, 110) }) // the last of the sun
            canvas.Oval(x, y, half, half * 0.22f, Hex("FFB880", 125), blur: 24);
    }

    /// <summary>
    /// Leaves out the table and the roses, because RainbowRunner fades this picture towards its
    /// edge and paints those two afterwards at full strength.
    /// </summary>
    static void SunnyLand(SKCanvas canvas)
    {
        SunnySky(canvas);
        Distance(canvas);
        Meadow(canvas, isSunny: true);
    }

    /// <summary>Nearer than all light.</summary>
    static void Roses(SKCanvas canvas)
    {
        // The fixed seed gives the bright roses the same shapes as the rainy ones, so they cover
        // each other. All the bushes share one generator: adding or moving an entry in the list
        // changes those that come after it.
        var chance = new Random(46);
        foreach (var (x, y, width) in new[] { (30, 1800, 330), (1050, 1790, 340), (380, 1960, 330), (700, 1970, 330), (-20, 1930, 420), (1100, 1930, 430), (190, 1960, 280), (900, 1970, 280) })
            canvas.Shrub(x, y, width, Hex("3CAC80"), Hex("144A6C"), "rose", chance, flowers: 0);
    }

    /// <summary>Four thousand guests, and each got a balloon.</summary>
    public override void DrawFestive(SKCanvas canvas)
    {
        var chance = new Random(4);
        // The position in the list picks the band, and Next leaves out its upper end, so sizes run
        // from 130 to 169.
        foreach (var (i, (x, y)) in new[] { (232, 190), (842, 226) }.Index())
            PartyBalloon(canvas, x, y, chance.Next(130, 170), SupperRainbowArt.Bands[i]);
    }

    /// <summary>
    /// The size is a percentage: at 130 the scale is 1.3, and the middle of the ball floats 96
    /// above y. The thread ends at -64, inside the ball, which is painted over it and hides the
    /// end.
    /// </summary>
    static void PartyBalloon(SKCanvas canvas, float x, float y, float size, SKColor color)
    {
        using var place = canvas.At(x, y, scale: size / 100);
        using var thread = Svg("M0 16Q14-20 4-64");
        canvas.ShapeLine(thread, 1, White.WithAlpha(200));
        canvas.Ball(4, -74, 12, color.Lighter(0.5f), color);
        canvas.Oval(0, -79, 3, 4, White.WithAlpha(170), blur: 1);
    }

    static void SunnySky(SKCanvas canvas)
    {
        canvas.Backcloth(-200, 680, Colors("1A2C88 2450B4 3478D8 58A4F0 84C8F8 C8ECF4"));
        using (var light = new SKPaint { BlendMode = SKBlendMode.Screen }) // cream over blue would turn grey
        {
            // The glow is gathered on its own layer and screened over the sky at Restore.
            // Screening can lighten a colour but not darken it, so the blue stays clear where the
            // cream is thin.
            canvas.SaveLayer(light);
            canvas.Glow(-20, 420, 520, Hex("FFF4E8"), Hex("E8F0FF", 150), Hex("C8DCFF", 50), Hex("C8DCFF", 0));
            canvas.Restore();
        }
        canvas.Glow(-20, 420, 380, Hex("FFEFB0", 235), Hex("FFF0C0", 150), Hex("FFF4E0", 50), Hex("FFF8F0", 0));
        foreach (var (x, y, width) in new[] { (900, 150, 620), (420, 30, 560), (1040, 330, 380), (60, -60, 520) })
            canvas.Billow(x, y, width, Hex("FFD4E8"), Hex("8C84DC")); // candyfloss
        foreach (var (x, y, width) in new[] { (20, 330, 330), (200, 250, 220) }) canvas.Billow(x, y, width, Hex("FFF2C4"), Hex("8C88C0"));
    }

    static void Distance(SKCanvas canvas)
    {
        canvas.Oval(540, 640, 800, 60, Hex("FFE4D0"), blur: 26);
        // Clouds 300 wide every 150 overlap and leave no gap. The remainder of x by 4 alternates
        // between 0 and 2, so their heights alternate between 690 and 710.
        for (var x = -20; x < 1140; x += 150) canvas.Billow(x, 690 + x % 4 * 10, 300, Hex("FFF6DC"), Hex("C8A8D0"));
    }

    /// <summary>
    /// Works from the far hill at 644 to the near one at 1540, and each rise covers the foot of
    /// what lies behind it. Grass follows its own hill and comes before the next, or it would be
    /// buried or stand in front. isSunny reaches nothing but the tulips; the rain on the rest comes
    /// from the filter in DrawLand.
    /// </summary>
    static void Meadow(SKCanvas canvas, bool isSunny)
    {
        canvas.Hill(new(644, 12, 2.4f), Hex("FFEFA0"), Hex("3FA85A"), edge: 4);
        TulipFields(canvas, isSunny);
        Growth(canvas, 690, 800);
        Rise(canvas, new(990, 30, 0.6f), Hex("DCEC68"), Hex("0E8A70"));
        Growth(canvas, 1010, 1110);
        Rise(canvas, new(1130, 36, 3.4f), Hex("8EDC6A"), Hex("0A5A74"));
        Growth(canvas, 1190, 1500);
        Rise(canvas, new(1540, 34, 1.4f), Hex("38AC84"), Hex("143C70"));
        PicnicBlanket(canvas);
        Growth(canvas, 1800, (int)SceneFrame.Bottom);
        foreach (var (x, y, half) in new[] { (540, 1040, 300), (330, 720, 250), (760, 900, 260), (200, 1180, 300), (860, 1350, 280) })
            canvas.Oval(x, y, half, half * 0.13f, Hex("FFF6A0", 95), blur: 26);
    }

    static void PicnicBlanket(SKCanvas canvas)
    {
        // Counts of checks. At takes floats, so its divisions by these whole numbers keep their
        // fractions.
        const int across = 12, down = 5;
        SKPoint[] corners = [At(0, 0), At(across, 0), At(across, down), At(0, down)];
        using var blanket = Polygon(corners);
        using (canvas.At(6, 10)) canvas.ShapeLine(blanket, 18, Plum.WithAlpha(120), blur: 9);
        canvas.RoundedShape(blanket, 8, Hex("FFF2E0"), Hex("F4D0C8"));
        for (var row = 0; row < down; row++)
            for (var column = 0; column < across; column++)
            {
                // Weaves a gingham: both even stays bare cloth, both odd is strong, and one of
                // each is pale. Row 0 goes bare, pale, bare; row 1 goes pale, strong, pale.
                if (row % 2 == 0 && column % 2 == 0) continue;
                using var check = Polygon(At(column, row), At(column + 1, row), At(column + 1, row + 1), At(column, row + 1));
                canvas.Shape(check, Hex("F0506E", row % 2 == column % 2 ? (byte)235 : (byte)120));
            }
        canvas.ShapeLine(blanket, 5, Hex("FFF8EC"));
        // The plate lies at Slice, where RainbowRunner later serves the cake. It is drawn in small
        // units, so a half width of 11.5 times 15 becomes 172.5.
        using var plate = canvas.At(Slice.X, Slice.Y);
        canvas.Scale(15, 11);
        Plate(canvas);

        static SKPoint At(float column, float row)
        {
            // Rows grow towards the viewer: of the whole depth the first takes 0.2 * 0.84 = 0.168
            // and the last 0.232. Row 0 gives exactly 0 and row 5 exactly 1, so the cloth keeps
            // its far and near edges.
            var nearness = row / down * (0.8f + 0.2f * row / down);
            // The far edge runs from 196 to 656 and the near one from 90 to 856. The sine lifts a
            // column by up to 5, alike in all rows, so neighbouring checks still share their
            // corners.
            return new(float.Lerp(float.Lerp(196, 656, column / across), float.Lerp(90, 856, column / across), nearness), float.Lerp(1452, 1790, nearness) + 5 * MathF.Sin(column));
        }
    }

    /// <summary>They wait for somebody who brings them their colours.</summary>
    static void TulipFields(SKCanvas canvas, bool isInBloom)
    {
        // The foot lies below the rise at 990, which Meadow paints afterwards, so the last rows of
        // tulips pass under its shade.
        const float top = 704, foot = 1010;
        var chance = new Random(8);
        for (var field = -13; field <= 13; field++)
        {
            // The 24 keeps the remainder from going negative for fields left of the middle and, as
            // a multiple of 6, does not shift the colours: field -1 gives 23 % 6 = 5 and field 0
            // gives 0.
            var band = SupperRainbowArt.Bands[(field + 24) % 6];
            using var ground = Polygon(At(field, top), At(field + 0.9f, top), At(field + 0.9f, foot), At(field, foot));
            canvas.Shape(ground, (isInBloom ? band : Deep).WithAlpha(70), (isInBloom ? band : Deep).WithAlpha(120));
            for (float y = top, step; y < foot; y += step)
            {
                // Must be set before the loop adds it to y. Rows are 5 apart at the top and 10
                // apart a hundred further down, and the blossoms grow by the same step.
                step = 5 + (y - top) * 0.05f;
                // Gives five blossoms to a row, at 0.12, 0.31, 0.5, 0.69 and 0.88. They stay
                // within the 0.9 that the ground covers, so the path beside each field is free.
                for (var i = 0.12f; i < 0.9f; i += 0.19f)
                {
                    var spot = At(field + i, y + chance.Between(-1, 1));
                    canvas.Oval(spot.X, spot.Y, step * 0.62f, step * 0.5f, isInBloom ? band.Lighter(chance.Between(0, 0.45f)) : Grass(y).Mix(Deep, 0.3f));
                }
            }
        }

        // Borders fan out from x 540: a field is 34 wide at the top and about 224 at the foot.
        // Carried upwards they would meet near y 649, close to the level of the far hill.
        static SKPoint At(float field, float y) => new(540 + field * (34 + (y - top) * 0.62f), y + 5 * MathF.Sin(field * 0.5f));
    }

    /// <summary>The land dips before it rises again.</summary>
    static void Rise(SKCanvas canvas, Ridge ridge, SKColor lit, SKColor shaded)
    {
        // The shade deepens downwards and ends 60 below the level of the ridge. The hill goes over
        // it afterwards and leaves the dark in the dip behind.
        canvas.Box(new(0, ridge.Level - 110, 1080, ridge.Level + 60), 0, Deep.Clear(), Deep.WithAlpha(150));
        canvas.Hill(ridge, lit, shaded, edge: 4);
    }

    /// <summary>The grass of one rise. No tree takes anything from the cake.</summary>
    static void Growth(SKCanvas canvas, int from, int to)
    {
        var chance = new Random(from + 2);
        // One tuft for every full 12 of height, so 690 to 800 gets nine. A strip lower than 12, or
        // one turned upside down, gets none, and Next is not called with a bad range.
        for (var i = (to - from) / 12; i > 0; i--)
        {
            var y = chance.Next(from, to);
            canvas.GrassTuft(chance.Next(1080), y, 7 + y * 0.01f, Grass(y), chance);
        }
    }

    /// <summary>
    /// Grass darkens towards the viewer: at 680 it is the plain light green, and at 1480 it is half
    /// Deep.
    /// </summary>
    static SKColor Grass(float y) => Hex("6CCC60").Mix(Deep, (y - 680) / 1600);

    /// <summary>It brings the sun, runs down the whole table, and colours the grass on both sides.</summary>
    static void RainbowRunner(SKCanvas canvas)
    {
        using (var fade = new SKPaint { BlendMode = SKBlendMode.DstIn })
        {
            // The fade wipes out whatever lies on its own layer. Without this layer it would wipe
            // the land underneath as well.
            canvas.SaveLayer();
            SunnyLand(canvas);
            // Only the alpha counts for DstIn. The sunny land is whole up to 0.6 * 1340 = 804 from
            // the middle, half gone at 1072 and gone from 1340 on, where Clamp holds the last,
            // clear stop.
            fade.Shader = SKShader.CreateRadialGradient(new(540, 640), 1340, [White, White.Clear()], [0.6f, 1], SKShaderTileMode.Clamp);
            canvas.DrawPaint(fade);
            canvas.Restore();
        }
        canvas.Glow(540, SupperRainbowArt.Shoulder + 120, 380, Hex("FFF2B8", 110), Hex("FFE9A0", 0));
        LaidTable(canvas, isPale: false);
        using (canvas.At(Slice.X + 14, Slice.Y - 2)) canvas.SliceOfRainbow();
        Roses(canvas);
    }

    static void FlorasFlowers(SKCanvas canvas)
    {
        foreach (var (x, y, width, band) in FlowerBeds)
        {
            // At y 1540 this gives 13.34. The first clump of that bed then lies at 997.6, 1514, is
            // 88.4 wide, and has flowers of 13.34 * 0.97 = 12.9.
            var size = 3 + (y - 600) * 0.011f;
            foreach (var (across, down, share, light) in Clumps)
                canvas.FlowersInGrass(x + across * width, y + down * width, width * share, width * share * 0.2f, size * (0.8f + share * 0.5f),
                    SupperRainbowArt.Bands[band].Lighter(light), Grass(y));
        }
    }

    static void LaidTable(SKCanvas canvas, bool isPale)
    {
        canvas.SupperTable();
        canvas.RainbowCake(isPale);
        // Shadow, rim and ash each lie a little higher and are a little smaller than the one
        // before, so a border of each stays visible at the front.
        canvas.Oval(KettleX + 6, KettleFoot, 166, 33, Plum.WithAlpha(110), blur: 5);
        canvas.Oval(KettleX, KettleFoot - 8, 163, 32, Hex("B8A4CC")); // nothing is burnt but wood
        canvas.Oval(KettleX, KettleFoot - 12, 158, 30, Hex("E8DCF0"));
    }

    static void Plate(SKCanvas canvas)
    {
        canvas.Oval(1, 2, 12, 6.6f, Plum.WithAlpha(70), blur: 1);
        canvas.Oval(0, 0, 11.5f, 6, White);
        canvas.Oval(0, 0.4f, 7.6f, 3.7f, Hex("DDE6F6"));
    }

    static void Arrival(SKCanvas canvas, float x, float y, float width, int number)
    {
        SKColor color = SupperRainbowArt.Bands[number % 6], cream = Hex("FFF4E0");
        using var place = canvas.At(x, y, scale: width / 208);
        // Adding the number of guests keeps the index from being negative: for number 0 the two
        // are the last guest and the second. The portraits come before the basket, which hides
        // them from the chest down.
        foreach (var side in new[] { -1, 1 })
            using (canvas.At(side * 21, -62)) canvas.Portrait(Guests[(number * 2 + side + Guests.Length) % Guests.Length], 58);
        canvas.BalloonBasket(88);
        using (canvas.At(0, -84)) canvas.BalloonCloth([color, cream, color, cream, color]);
    }

    static void GuestBalloon(SKCanvas canvas, bool isWorn)
    {
        if (!isWorn)
        {
            Arrival(canvas, 4, -36, 112, 0);
            return;
        }
        canvas.Translate(4, 0);
        canvas.Scale(0.84f, 1);
        // The shadow goes down before Weathered begins, so the wear does not touch it. The whole
        // balloon has none here, because it hangs 36 above the ground.
        canvas.GroundShadow(0, 0, 100);
        using var weather = canvas.Weathered(true);
        using (canvas.At(-70, -8, turn: 70)) canvas.BalloonBasket(64, ropes: 26);
        LimpCloth(canvas);
    }

    /// <summary>All its air is gone.</summary>
    static void LimpCloth(SKCanvas canvas)
    {
        using var heap = Svg("M-34-30Q-20-48 4-46Q16-74 42-62Q62-78 80-54Q106-54 104-28Q124-10 108 0Q60 10 30 3T-22-4Q-38-14-34-30Z");
        canvas.ShapeLine(heap, 5, Plum.WithAlpha(120), blur: 3);
        // The strips run on to x 130, past the cloth, so the outline has to cut them. Folds and
        // shade lie under the same cut.
        using var clip = canvas.Inside(heap);
        SKPoint mouth = new(-50, -20);
        for (var gore = 0; gore < 9; gore++) // they still run together at its mouth
        {
            // A strip is 17 high at its far end while the next begins 16 lower; the overlap of 1
            // closes the seams. Together the nine reach from -112 to 33, more than the heap needs.
            using var strip = Polygon(mouth, new(130, -112 + gore * 16), new(130, -95 + gore * 16));
            canvas.Shape(strip, Cloth[gore % 2]);
        }
        using SKPath folds = Svg("M4-46Q20-24 10 0M42-62Q40-34 58 2M80-54Q74-30 90-2"), shine = Svg("M-18-38Q0-42 6-38M18-56Q30-66 40-56M58-60Q70-66 78-50");
        canvas.ShapeLine(folds, 11, Plum.WithAlpha(130), blur: 4);
        canvas.ShapeLine(shine, 6, White.WithAlpha(170), blur: 2);
        canvas.Box(new(-40, -24, 120, 8), 0, Plum.Clear(), Plum.WithAlpha(130));
    }

    static void FairWheel(SKCanvas canvas, bool isWorn) =>
        canvas.BigWheel(0, -4, WheelRadius, isWorn, isTurning: true);

    /// <summary>It is served going round.</summary>
    static void SoupCup(SKCanvas canvas, int number)
    {
        // The origin is the point from which the cup hangs, and the cup reaches down to 28, inside
        // the rectangle given to TurningCabins.
        var color = SupperRainbowArt.Bands[number % SupperRainbowArt.Bands.Length];
        canvas.Straight(0, 0, 0, 12, 2, Hex("FFF6E8"));
        canvas.OvalLine(14, 18, 5, 4, 2.6f, color);
        canvas.Body("M-14 13H14Q14 28 5 28H-5Q-14 28-14 13Z", color);
    }

    static void SupperTent(SKCanvas canvas, bool isWorn)
    {
        using var weather = canvas.Weathered(isWorn);
        canvas.Scale(1.1f);
        if (isWorn)
        {
            FallenTent(canvas);
            return;
        }
        canvas.FairMarquee(0, -6, 262, Hex("F2506C"), isOpen: true);
        canvas.Ball(0, -119, 30, Hex("FFFBE0"), Hex("F0B860"));
        canvas.Thing("steaming-bowl", 0, -120, 48);
    }

    /// <summary>Its pole has broken and come through the roof, and half of that hangs inside.</summary>
    static void FallenTent(SKCanvas canvas)
    {
        using SKPath hole = Svg("M-20-240L-4-172L10-186L22-142L38-156L52-118L70-134L86-104L150-106V-240Z"),
            inside = Svg("M-30-150Q20-118 60-122T116-104V-60H-30Z"), flag = Svg("M62-206Q76-196 72-180T82-152L66-160L56-150Q58-180 54-200Z");
        canvas.Shape(inside, Hex("2A1248"), Hex("4A2A68"));
        canvas.Rod(20, -70, 62, -206, 8, Hex("E8B45C"));
        canvas.RoundedShape(flag, 2, Hex("E8386E"));
        using (new SKAutoCanvasRestore(canvas))
        {
            // Keeps the tent out of the hole, so the dark inside, the pole and the flag painted
            // before it remain visible. The restore around it ends the cut.
            canvas.ClipPath(hole, SKClipOperation.Difference, antialias: true);
            canvas.FairMarquee(0, -6, 262, Hex("F2506C"), isOpen: false, isTorn: true);
        }
    }

    static void DessertLollipop(SKCanvas canvas, bool isWorn)
    {
        canvas.Scale(0.8f);
        canvas.GroundShadow(0, 0, isWorn ? 50 : 30);
        using var weather = canvas.Weathered(isWorn);
        if (isWorn)
        {
            BrokenLollipop(canvas);
            return;
        }
        canvas.Rod(0, 0, 0, -70, 11, Hex("FFF6EE"));
        using var place = canvas.At(0, -98);
        canvas.SwirlDisc(56, SupperRainbowArt.Bands);
    }

    /// <summary>It leans, and a third of it has broken off and lies at its foot.</summary>
    static void BrokenLollipop(SKCanvas canvas)
    {
        // One outline serves twice: it is cut out of the disc, then it is all that is kept of a
        // second disc of the same size, so shard and gap match. Its points count from the middle
        // of the disc, so each clip has to follow its placing.
        using var piece = Svg("M90-90V34L40 22L26 2L4 4L-4-20L14-34L2-90Z");
        using (canvas.At(-16, 0, turn: -13))
        {
            canvas.Rod(0, 0, 0, -62, 11, Hex("FFF6EE"));
            using var disc = canvas.At(0, -90);
            canvas.ClipPath(piece, SKClipOperation.Difference, antialias: true);
            canvas.SwirlDisc(52, SupperRainbowArt.Bands);
        }
        using var shard = canvas.At(28, -20, turn: 38);
        canvas.Scale(0.8f, 0.6f);
        canvas.ClipPath(piece, antialias: true);
        canvas.SwirlDisc(52, SupperRainbowArt.Bands);
    }

    static void RainbowHorse(SKCanvas canvas, bool isWorn)
    {
        canvas.Scale(0.8f);
        canvas.GroundShadow(0, -4, 84);
        using var weather = canvas.Weathered(isWorn);
        // Steps of the stand, widest first: the half width shrinks from 84 by 9 each time, which
        // makes 39 at the sixth, and each step lies 2.5 higher.
        foreach (var (i, band) in SupperRainbowArt.Bands.Index()) canvas.Oval(0, -8 - i * 2.5f, 84 - i * 9, 16 - i * 2, band);
        if (isWorn)
        {
            BrokenHorse(canvas);
            return;
        }
        WhiteHorse(canvas);
        canvas.Ball(0, -188, 11, Hex("FFF6C0"), Hex("E8962C"));
        canvas.BrightEye(-64, -148, 7.5f);
        // Lays the units of the 400 wide picture over the horse, which is 184 wide around x 0. The
        // first lock, at 62, 52, lands at about -63.5, -170. A change to the place or size in
        // WhiteHorse has to be made here too.
        using var picture = canvas.At(-92, -194, scale: 184 / 400f);
        canvas.Box(new(146, 134, 254, 204), 16, Hex("FF7A9A"), Hex("D83A78"));
        foreach (var (i, (x, y, radius)) in Hair.Index())
            canvas.Ball(x, y, radius, SupperRainbowArt.Bands[i % 6].Lighter(0.35f), SupperRainbowArt.Bands[i % 6]);
    }

    static void WhiteHorse(SKCanvas canvas) => canvas.Thing("carousel-horse", 0, -102, 184, filter: ColorChange.Mute(0.3f, 1.5f, 1.46f, 1.56f));

    /// <summary>It has come off its pole, and its tail is gone.</summary>
    static void BrokenHorse(SKCanvas canvas)
    {
        canvas.Body("M-7-12V-50L-2-42L2-56L7-44V-12Q0-8-7-12Z", Hex("FFF6EE"));
        using (canvas.At(14, 12, turn: -17))
        {
            // Three patches: the tail, the pole above the back and the pole below the belly. They
            // are measured on the upright horse, so the cut is made after the turn and tilts with
            // it.
            using var lost = Svg("M34-144L44-128Q54-112 56-95V-66H110V-144ZM-12-200H12V-131H-12ZM-12-84H12V0H-12Z");
            canvas.ClipPath(lost, SKClipOperation.Difference, antialias: true);
            WhiteHorse(canvas);
        }
        canvas.Rod(10, 2, 78, -14, 12, Hex("FFF6EE"));
    }

    static void OrlasSpoons(SKCanvas canvas, bool isWorn)
    {
        canvas.Scale(0.72f);
        using var weather = canvas.Weathered(isWorn);
        if (isWorn) // knocked over, and all but one are lost
        {
            canvas.Translate(-4, -18);
            canvas.GroundShadow(0, -2, 56);
            using (canvas.At(-30, -12, turn: 96)) GoldenSpoon(canvas, 66);
            // These two moves stay in force to the end, so the jar below, shared by both states,
            // lies on its side. The lost spoon had to be drawn before them.
            canvas.Translate(-50, -42);
            canvas.RotateDegrees(97);
        }
        else
        {
            canvas.GroundShadow(0, -4, 44);
            // Outer spoons come first and the tallest, in the middle, comes last and lies in
            // front. All start at -40, inside the jar, which is painted afterwards and hides the
            // ends of their handles.
            foreach (var (turn, length) in ((int, int)[])[(-44, 58), (44, 58), (-22, 72), (22, 72), (0, 82)])
                using (canvas.At(0, -40, turn)) GoldenSpoon(canvas, length);
        }
        canvas.Body("M-44-74H44Q40-50 46-30Q44 0 0 0Q-44 0-46-30Q-40-50-44-74Z", Hex("2FB4C8"));
        canvas.Rod(-44, -72, 44, -72, 9, Hex("D8F6FF"));
        foreach (var x in (int[])[-26, 0, 26]) canvas.Blossom(x, -36, 11, White);
    }

    /// <summary>
    /// The origin is the end of the handle. The bowl sits 18 beyond the given length and is 28 high
    /// each way, so it covers the tip of the handle, and the spoon measures length + 46.
    /// </summary>
    static void GoldenSpoon(SKCanvas canvas, float length)
    {
        canvas.Rod(0, 0, 0, -length, 9, Gold);
        using (canvas.At(0, -length - 18))
        {
            canvas.SoftOval(0, 0, 21, 28, Gold, 5);
            canvas.Oval(0, 1, 14.5f, 21, Hex("E08A2C"));
            canvas.Oval(-5, 10, 5, 7, Hex("FFFBE0", 210), blur: 2);
        }
    }

    static void Flora(SKCanvas canvas, bool isWorn)
    {
        canvas.GroundShadow(0, -4, 96);
        if (isWorn)
        {
            BehindTheBushes(canvas);
            return;
        }
        using (canvas.At(0, -6, scale: 0.84f)) canvas.Unicorn(SupperRainbowArt.Bands);
        canvas.FlowerBed(new(-104, 0), new(104, 0), 34, Hex("3E9A5A"), SupperRainbowArt.Bands);
    }

    /// <summary>She believes that nobody can see her.</summary>
    static void BehindTheBushes(SKCanvas canvas)
    {
        // Lowers her by 56 and cuts her off at -10, so that no legs show below the bushes. The cut
        // is set before the shift because it is measured from the ground.
        using (canvas.Inside(new SKRect(-115, -230, 115, -10)))
        using (canvas.At(-14, 56, scale: 0.84f)) canvas.Unicorn(SupperRainbowArt.Bands);
        // Each bush has its own seed from its x, so changing one leaves the others as they are.
        // The middle one comes last and stands in front.
        foreach (var (x, width) in ((int, int)[])[(-62, 100), (66, 96), (4, 108)])
            canvas.Shrub(x, 0, width, Hex("8CC86A"), Hex("2C6E6A"), "blossom", new(8 + x));
    }

    static void Present(SKCanvas canvas, bool isWorn)
    {
        canvas.Scale(0.76f);
        using var weather = canvas.Weathered(isWorn);
        // A using accepts null and then has nothing to undo. The block keeps turn and squash to
        // the gift, so the cobweb afterwards hangs straight.
        using (isWorn ? canvas.At(-8, 0, turn: -9) : null) // somebody has sat on it
        {
            if (isWorn) canvas.Scale(1.06f, 0.66f);
            canvas.Stand("wrapped-gift", 0, -4, 140);
        }
        if (isWorn) canvas.Cobweb(-40, -50, 48);
    }
}

/*
 * Builds the scene of a camp on a giant mitten that floats on a lake. The constructor registers
 * objects, lights and moving parts with the base class under shared ids, mostly through Put;
 * DrawLand paints sky, water and mitten, and DrawFestive adds the decorations. The mitten is
 * recorded once in daylight colours: DrawLand shows it through the Night filter, and the lights
 * from Put reveal the same picture again. The objects' draw methods work around an origin at their
 * foot, and isWorn picks their state.
 */
using Velmora.Game.Merge;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>
/// The largest of all lost gloves has drifted ashore under the northern lights, and the camp of lost things stands in its palm. The water
/// is the sky once more, upside down; the wool is painted by daylight, lies in the night, and each restored thing lights up its own part of it.
/// </summary>
sealed class StarCamp : Place
{
    /// <summary>
    /// Sky ends at this height and Lake mirrors it about the same line, so the two meet without a
    /// gap.
    /// </summary>
    const float Horizon = 690;

    /// <summary>
    /// For the recorded mitten and banks alone; Sky and Lake are painted in night colours from the
    /// start.
    /// </summary>
    static readonly SKColorFilter Night = ColorChange.Mute(0.9f, 0.43f, 0.55f, 0.98f);

    /// <summary>For what waits: nearer than the woods, it must be recognisable.</summary>
    static readonly SKColorFilter Moonlight = ColorChange.Mute(0.62f, 0.74f, 0.82f, 1f);

    static readonly SKColor Lamplight = Hex("FFE2B0");
    static readonly SKColor Wool = Hex("E070B0"), Cream = Hex("FFEBD0"), Grass = Hex("86CC5C"), Needles = Hex("3E9A6C"), Rock = Hex("C8A49C");

    /// <summary>Every light shows the same land once more.</summary>
    static readonly Lazy<SKPicture> ByDaylight = new(() => NightRevealArt.Recorded(Mitten));

    /// <summary>Its thumb lies to the left, its cuff before the player.</summary>
    const string Palm =
        "M250 1570C240 1490 190 1440 120 1390C26 1320 10 1180 70 1110C124 1050 226 1062 276 1122C306 1158 332 1176 352 1164" +
        "C326 1080 326 990 384 930C464 852 630 832 764 836C930 842 1046 904 1064 1030C1086 1190 1000 1400 912 1570Q580 1620 250 1570Z";

    /// <summary>
    /// The fire, its flame, its glow, the stones under it and the shadows it throws are all placed
    /// from this point, so they move together when it changes.
    /// </summary>
    static readonly SKPoint Hearth = new(540, 1276);
    /// <summary>
    /// Scales both the still fire in CocoaFire and the moving flame, which are drawn apart and must
    /// fit each other.
    /// </summary>
    const float FireSize = 1.12f;

    /// <summary>They are brighter than what the water can mirror.</summary>
    static readonly (int X, int Y, int Size)[] BrightStars =
    [
        (120, 90, 20), (620, 70, 24), (960, 250, 20), (510, 300, 16), (800, 60, 14), (330, 40, 16), (80, 330, 14), (420, -130, 22), (900, -160, 18),
    ];

    /// <summary>
    /// An id ties together what belongs to one object: 5 is the fire with its reach, its glow on
    /// the ground and its flame, and 6 is the canoe with the moonlight on the water. The calls go
    /// by foot line from far to near, from 286 to 1450, whatever the id.
    /// </summary>
    public StarCamp()
    {
        Put(8, 286, 470, 252, 200, RingedPlanet);
        Put(1, 722, 882, 500, 590, Telescope, 420);
        Put(6, 246, 900, 186, 108, MoonlightCanoe);
        Put(7, 440, 1034, 200, 330, Rocket, 270);
        Filler(new(500, 876, 640, 1048), canvas => ShelfOfLostThings(canvas, 568, 1040));
        Put(2, 764, 1146, 320, 240, SecretCamp, 380);
        Put(3, 288, 1276, 252, 255, TentOfLostGloves, 270);
        Put(5, Hearth.X, Hearth.Y, 224, 256, CocoaFire, 1150);
        Put(4, 812, 1450, 232, 258, Jasper, 300);
        Light(5, FireOnGround);
        Light(6, MoonOnWater);
        Moving(5, Around(Hearth.X, Hearth.Y - 84, 110, 160), Motion.Breathe(new(Hearth.X, Hearth.Y - 8), 0.16f, 0.7f), canvas =>
            canvas.Flame(Hearth.X, Hearth.Y, 126 * FireSize)); // it never reaches the pot
        // The loop variables are new in each pass, so each stored lambda keeps its own x and y.
        foreach (var (x, y, start) in ((int, int, float)[])[(660, 1430, 0), (150, 1230, 0.35f)])
            Moving(0, Around(x, y, 40, 40), Motion.Bob(24, 3.6f, start), canvas => canvas.Firefly(x, y, 6));
        // These two stars are also drawn, unmoving, in DrawLand; the flicker is laid over them.
        // Take(2) goes by order, so moving entries in BrightStars changes which ones twinkle.
        foreach (var (x, y, size) in BrightStars.Take(2))
            Moving(0, Around(x, y, size * 3.2f, size * 3.2f), Motion.Flicker(1, 1.9f, x * 0.37f % 1), canvas => canvas.Spark(x, y, size * 1.5f, White));
        // The planet is put without a reach, as it lights no land, and gets this glow instead. The
        // centre is the planet's own: foot 470 less the 100 by which RingedPlanet lifts it gives
        // 370.
        Light(8, canvas => canvas.Glow(286, 370, 230, Hex("FFF4C8", 130)));
    }

    public override SKPoint[] Feet => [new(330, 1514), new(556, 1514)];

    /// <summary>Its lamps reach some of the land. Before, it stands in the moonlight.</summary>
    void Put(int id, float x, float foot, float width, float height, Action<SKCanvas, bool> draw, float reach = 0)
    {
        // Without a reach no light is registered here, as for the planet and the canoe. The
        // picture is asked for inside the lambda, so it isn't recorded before a light is first
        // drawn.
        if (reach > 0)
            Light(id, canvas => canvas.Reveal(x, foot, reach, Lamplight, ByDaylight.Value));
        // The bounds stand on the foot line, with 16 more below it for shadows and whatever lies
        // in front. The secret camp, at (764, 1146) with 320 by 240, gets x from 604 to 924 and y
        // from 906 to 1162.
        Object(id, new(x - width / 2, foot - height, x + width / 2, foot + 16), (canvas, isWorn) =>
        {
            using var look = new SKPaint { ColorFilter = isWorn ? Moonlight : null };
            // The object is painted into a layer, and the filter works on the whole of it at
            // Restore; a null filter leaves the colours as they are. A draw method must close each
            // scope it opens, or Restore would end the wrong one. It may scale the canvas freely,
            // since the At below takes that back.
            canvas.SaveLayer(look);
            using (canvas.At(x, foot)) draw(canvas, isWorn);
            canvas.Restore();
        });
    }

    public override SceneAir Air => SceneAir.Fireflies;

    public override void DrawLand(SKCanvas canvas)
    {
        Sky(canvas);
        Lake(canvas);
        // These stars come after the lake, not inside Sky, so they have no mirror image.
        foreach (var (x, y, size) in BrightStars) canvas.Spark(x, y, size, Hex("FFF8D8"));
        using var night = new SKPaint { ColorFilter = Night };
        canvas.DrawPicture(ByDaylight.Value, night);
        using var palm = Svg(Palm);
        // The clip drops the outer half of the line, so that the shine lies on the wool and not on
        // the water.
        using (canvas.Inside(palm)) canvas.ShapeLine(palm, 16, Hex("8CFFD8", 150), blur: 7); // the northern lights on its edge
        foreach (var (x, y, height) in ((int, int, int)[])
        [
            (40, 1730, 270), (130, 1850, 230), (1050, 1760, 300), (950, 1880, 250), (60, 2120, 300), (1010, 2140, 300),
        ])
            canvas.Bulrushes(x, y, height, Hex("2A7C88"));
        // Multiples wrapped by % scatter the fireflies without chance: i = 3 gives x = 1191 % 1080
        // = 111, y = 1060 + 633 = 1693 and size 4.
        for (var i = 0; i < 16; i++) canvas.Firefly(i * 397 % 1080, 1060 + i * 211 % 800, 4 + i % 3);
    }

    /// <summary>Umbrellas bring lanterns down from the sky, where the stars show what else was lost.</summary>
    public override void DrawFestive(SKCanvas canvas)
    {
        // The first text lists the stars in the order in which a line joins them, and the second
        // is the filled figure behind. A line can't be lifted, so the list returns to earlier
        // stars where it has to branch.
        Constellation(canvas, 572, 206, "0 14,-64 20,-46 -28,0 -50,46 -28,64 20,0 14,0 74,20 84,32 70",
            "M-64 20Q-66-48 0-50T64 20Q46 2 32 17Q16 0 0 14Q-16 0-32 17Q-46 2-64 20Z"); // an umbrella
        Constellation(canvas, 892, 170, "-28 30,-30 -14,-2 -54,26 -14,54 -22,50 4,28 30,-28 30,-30 58,30 58,28 30",
            "M-28 30Q-36 0-30-20Q-24-54-2-54T26-12Q36-36 52-26Q66-12 28 30ZM-34 34H34V58H-34Z"); // a mitten
        Constellation(canvas, 150, 180, "0 -60,42 -14,0 46,-42 -14,0 -60,0 46,20 70,4 92,26 110",
            "M0-60L42-14L0 46L-42-14ZM20 70L2 62V80ZM20 70L38 62V80ZM4 92L-14 84V102ZM4 92L22 84V102Z"); // a kite
        foreach (var (x, y, size, turn, color) in ((int, int, int, int, string)[])
        [
            (330, 130, 96, -8, "FFB43C"), (700, 120, 110, 7, "F0588C"), (70, 470, 110, 10, "4C8CF0"),
            (1010, 420, 120, -9, "FFB43C"), (96, 1640, 150, -6, "F4485E"), (990, 1690, 170, 8, "2CB8B0"),
        ])
            FlyingUmbrella(canvas, x, y, size, turn, Hex(color));
        WelcomeSign(canvas);
    }

    /// <summary>The camp is no longer a secret: whoever has lost something may come in.</summary>
    static void WelcomeSign(SKCanvas canvas) => canvas.PictureSign(792, 1566, 3, 0.72f, () =>
    {
        canvas.LostUmbrella(-34, -24, 66, Hex("2CB8B0"));
        canvas.Stand("red-heart", 36, 2, 50);
    });

    static void Constellation(SKCanvas canvas, float x, float y, string stars, string shape)
    {
        using var place = canvas.At(x, y, scale: 1.16f);
        using var body = Svg(shape);
        canvas.RoundedShape(body, 5, Hex("E8FFFF", 150), Hex("BFD8FF", 80));
        // Turns "0 14,-64 20" into the path "M0 14L-64 20". Every point of that path gets a spark,
        // so the list must hold straight lines only: the control points of a curve would shine as
        // stars too.
        using var figure = Svg("M" + stars.Replace(',', 'L'));
        canvas.ShapeLine(figure, 2.4f, Hex("FFF4C8", 150));
        foreach (var star in figure.Points) canvas.Spark(star.X, star.Y, 13, Hex("FFF8D8"));
    }

    /// <summary>
    /// Drawn for a width of 100 and scaled, so 96 gives 0.96. The umbrella comes last and hides the
    /// upper end of the lantern's cord, which starts 8 above the hem.
    /// </summary>
    static void FlyingUmbrella(SKCanvas canvas, float x, float y, float width, float turn, SKColor color)
    {
        using var place = canvas.At(x, y, turn, width / 100);
        canvas.Glow(0, 20, 74, Hex("FFD88A", 170));
        canvas.Straight(0, -8, 0, 22, 2.4f, Hex("FFE0A8"));
        canvas.FoxWoodsLantern(0, 54, 36, true);
        canvas.LostUmbrella(0, 0, 100, color);
    }

    /// <summary>
    /// Runs twice for each picture of the land, once upright and once mirrored by Lake. The
    /// mirrored run leaves out the moon, because its reflection belongs to the canoe's light in
    /// MoonOnWater.
    /// </summary>
    static void Sky(SKCanvas canvas, bool hasMoon = true)
    {
        canvas.Backcloth(-200, Horizon, Colors("0A1444 0E2C66 125A84 2A9C9C 9CE0B4"));
        // The fixed seed gives both runs the same stars; otherwise the water would mirror another
        // sky. A further call to random would shift the stars after it.
        var random = new Random(21);
        for (var i = 0; i < 170; i++)
        {
            var light = White.WithAlpha((byte)random.Next(90, 240));
            canvas.Disc(random.Next(1080), random.Next(-240, 600), 1.2f + 2.4f * random.NextSingle(), light);
        }
        canvas.Aurora("M-40 150C160 330 330 60 560 190S860 420 1130 150", 330, Colors("C050F0 5C8CF0 20D8A0 9CFFC0"));
        canvas.Aurora("M-40 520C180 420 300 590 520 500S900 360 1130 520", 300, Colors("9048E0 2CA8C0 2CE0A0 C8FFC8"));
        if (hasMoon)
        {
            canvas.Glow(216, 606, 260, Hex("FFF6D0", 220), Hex("FFF0B8", 70), Hex("FFF0B8", 0));
            canvas.Thing("full-moon", 216, 606, 130);
            canvas.Disc(216, 606, 57, Hex("FFFEF0", 190), Hex("FFF4D0", 120));
        }
        foreach (var (x, y, scale) in ((int, int, float)[])[(400, 560, 0.62f), (880, 540, 0.72f)])
            canvas.Peak(Peaks.Broad, x, y, scale, Colors("5CB4B4 3E94A8 5CB8B0"), Colors("2C6C94 2A6C90 4AA4A8"));
        canvas.FarFirs(Horizon + 6, 62, Hex("1C5C80"), Hex("58BCA8"));
    }

    static void Lake(SKCanvas canvas)
    {
        // The firs stand 6 below the horizon, and mirrored their feet would rise above it; the
        // clip cuts them off at the waterline.
        using var clip = canvas.Inside(new SKRect(0, Horizon, 1080, SceneFrame.Bottom));
        using (canvas.At(0, Horizon))
        {
            // Together with the Translate below, this maps a height y to 690 - 1.58 * (y - 690):
            // the horizon stays at 690, 500 goes to 990, and the sky's top at -200 goes to 2096.
            // The two calls can't change places, as the shift has to happen before the flip.
            canvas.Scale(1, -1.58f); // so that the sky's top is mirrored at the picture's foot
            canvas.Translate(0, -Horizon);
            Sky(canvas, hasMoon: false);
        }
        canvas.Box(new(0, Horizon, 1080, SceneFrame.Bottom), 0, Hex("0C4C78", 60), Hex("0C3068", 70), Hex("0C2058", 90));
        var random = new Random(2);
        for (var i = 0; i < 90; i++)
        {
            // Squaring crowds the glints towards the horizon, where they are also smaller: i = 9
            // lies at 712 with a half width of 27, and i = 45 at 1048 with 55.
            var near = i / 90f;
            canvas.Oval(random.Next(1080), Horizon + 8 + 1400 * near * near, 20 + 70 * near, 1.5f + 2 * near, Hex("C8FFF0", 60));
        }
    }

    /// <summary>
    /// Runs once, when ByDaylight is first needed, and is replayed from then on, so nothing that
    /// changes during play can be drawn here. It keeps to daylight colours, since DrawLand and the
    /// lights tint the recording.
    /// </summary>
    static void Mitten(SKCanvas canvas)
    {
        Banks(canvas);
        using SKPath palm = Svg(Palm), seam = Svg("M352 1164C392 1260 380 1400 330 1500");
        // The same outline, set 40 lower and blurred, is the shadow on the water; set 30 lower in
        // dark wool, it is the mitten's thick side. The palm then covers all but their lower rims.
        using (canvas.At(0, 40)) canvas.ShapeLine(palm, 34, Hex("1C2A60", 170), blur: 12);
        using (canvas.At(0, 30)) canvas.Shape(palm, Wool.Mix(Shadow, 0.55f));
        canvas.Shape(palm, Wool);
        using (canvas.Inside(palm))
        {
            Knitting(canvas);
            canvas.ShapeLine(palm, 70, Wool.Mix(Shadow, 0.5f).WithAlpha(120), blur: 22); // it is thick, and round at its edges
            // The seam starts at (352, 1164), where the thumb meets the hand in Palm, and carries
            // that crease on into the wool.
            canvas.ShapeLine(seam, 16, Wool.Mix(Shadow, 0.5f).WithAlpha(150), blur: 7);
        }
        Cuff(canvas);
        canvas.Oval(Hearth.X, Hearth.Y + 2, 176, 42, Shadow.WithAlpha(120), blur: 8);
        for (var i = 0; i < 46; i++) // wool mustn't burn
        {
            // A turn of 2.4 radians, close to the golden angle, keeps the stones from lining up,
            // and the square root spreads them evenly instead of crowding the middle. The first
            // lies about 16 from the hearth, the last about 155 if it were straight to the side;
            // 34 in place of 156 flattens the circle into the ground.
            var (turn, far) = (i * 2.4f, MathF.Sqrt((i + 0.5f) / 46));
            canvas.Stone(Hearth.X + 156 * far * MathF.Cos(turn), Hearth.Y + 34 * far * MathF.Sin(turn), 22, Rock);
        }
    }

    /// <summary>The woods from which everything here has been brought.</summary>
    static void Banks(SKCanvas canvas)
    {
        // Both banks begin 60 outside the picture, which runs from 0 to 1080, so their ends don't
        // show.
        foreach (var bank in (string[])["M1140 716Q980 724 940 760Q900 800 990 830Q1060 850 1140 850Z", "M-60 830Q60 830 96 870Q120 910 40 936L-60 950Z"])
            canvas.Body(bank, Grass.Mix(Needles, 0.5f));
        foreach (var (x, foot, height) in ((int, int, int)[])
            [(960, 776, 210), (1050, 766, 360), (1000, 806, 160), (1074, 826, 240), (20, 880, 300), (74, 900, 170), (-6, 930, 200)])
            canvas.Fir(x, foot, height, Needles);
    }

    /// <summary>Rows of stitches, the nearer the larger; a pattern runs across the fingers.</summary>
    static void Knitting(SKCanvas canvas)
    {
        var row = 0;
        // y moves on by the old size before size grows: row 0 lies at 838 with size 15, row 1 at
        // 850.9 with 15.21, and the last stitches are nearly twice as large as the first.
        for (float y = 838, size = 15; y < 1620; y += size * 0.86f, size *= 1.014f, row++)
            for (var column = -50; column <= 50; column++)
            {
                // Columns spread from x = 600, so they fan out as the stitches grow. Fifty to each
                // side reach past both edges even at size 15, and the next line skips what falls
                // outside.
                var x = 600 + column * size * 1.3f;
                if (x is < 0 or > 1080) continue;
                // Rows 6 and 12 are plain cream lines. Between them a figure repeats every 8
                // columns: around column 0, row 9 has cream at columns -1 and 1, rows 8 and 10 at
                // -2 and 2, rows 7 and 11 at -3 and 3. Adding 500 keeps the left side of %
                // positive, because a negative column would give a negative remainder and break
                // the repeat.
                var isPattern = row is 6 or 12 || row is > 6 and < 12 && Math.Abs((column + 500) % 8 - 4) == Math.Abs(row - 9) + 1;
                var wool = isPattern ? Cream : Wool.Lighter(0.08f + 0.05f * MathF.Sin(column * 2.1f + row * 1.3f));
                // A stitch is two loops that lean 32 degrees to either side; under each lies a
                // darker, larger oval that shows as its shaded rim.
                foreach (var side in (int[])[-1, 1])
                {
                    using var loop = canvas.At(x + side * size * 0.3f, y, side * 32);
                    canvas.Oval(0, size * 0.1f, size * 0.36f, size * 0.66f, wool.Mix(Shadow, 0.26f));
                    canvas.Oval(-size * 0.05f, 0, size * 0.27f, size * 0.56f, wool);
                }
            }
    }

    /// <summary>Ribs as thick as logs, and the cord that should have kept it from getting lost.</summary>
    static void Cuff(SKCanvas canvas)
    {
        using SKPath cord = Svg("M860 1690C960 1730 1010 1800 940 1850S760 1900 800 1990S1000 2060 1160 2040"),
            band = Svg("M236 1560Q580 1628 926 1560Q952 1640 948 1706Q580 1790 214 1706Q210 1640 236 1560Z");
        // The cord goes first, so that the band hides the end where it is sewn on.
        canvas.Rod(cord, 22, Cream);
        using (canvas.At(0, 34)) canvas.ShapeLine(band, 20, Hex("1C2A60", 170), blur: 12);
        using (canvas.At(0, 22)) canvas.Shape(band, Cream.Mix(Shadow, 0.6f));
        canvas.Shape(band, Cream.Mix(Hex("C06A8C"), 0.5f));
        using (canvas.Inside(band))
        {
            for (var i = 0; i <= 26; i++)
            {
                // The ribs spread towards the foot: the first runs from x = 242 to 218, the middle
                // one stays at 581, and the last runs from 920 to 944. They are about 26 to 28
                // apart and 25 thick, so the darker band shows between them; the clip cuts their
                // ends to its curve.
                float share = i / 26f, top = float.Lerp(242, 920, share), foot = float.Lerp(218, 944, share);
                canvas.Rod(top, 1550, foot, 1790, 25, Cream);
            }
            canvas.ShapeLine(band, 50, Hex("8A3A78", 80), blur: 16);
        }
        Label(canvas);
    }

    /// <summary>Everything that is found gets one.</summary>
    static void Label(SKCanvas canvas)
    {
        using var place = canvas.At(330, 1606, turn: 7);
        using SKPath thread = Svg("M-16-34Q-34-4 0 26Q30-4 10-34"), paper = Svg("M-34 10H34L54 36V122Q54 130 46 130H-46Q-54 130-54 122V36Z");
        // The thread lies under the paper and ends near the eyelet at (0, 28), so it seems to pass
        // through it.
        canvas.ShapeLine(thread, 4, Hex("5A3C74"));
        using (canvas.At(6, 9)) canvas.Soft("M-34 10H34L54 36V130H-54V36Z", Hex("4A1F63", 120), 5);
        canvas.Body(paper, Hex("FFE8BC"));
        canvas.OvalLine(0, 28, 8, 8, 4, Hex("B4723C"));
        canvas.Thing("red-heart", 0, 82, 62);
    }

    static void MoonOnWater(SKCanvas canvas)
    {
        for (var i = 0; i < 21; i++)
        {
            // The streaks widen towards the viewer, unevenly because of the sine: the first has a
            // half width of 18, the last about 65.
            var half = 18 + i * 3 * (0.7f + 0.3f * MathF.Sin(i * 1.9f));
            canvas.Oval(222 + 16 * MathF.Sin(i * 2.3f), 700 + i * 12, half, 2.6f, Hex("FFF6CC", 210), blur: 1);
        }
    }

    static void FireOnGround(SKCanvas canvas)
    {
        // The scope ends before the shadows, because the squashing to half height is for the glow
        // alone; the shadows use the scene's own coordinates.
        using (canvas.At(Hearth.X, Hearth.Y))
        {
            canvas.Scale(1, 0.5f);
            canvas.Glow(0, 0, 430, Hex("FFF0B0", 200), Hex("FFD078", 100), Hex("FFD078", 0));
        }
        // The places of the glove tent, Jasper and the rocket, as given to Put in the constructor.
        // Whoever moves one there must move it here too, or its shadow stays behind.
        foreach (var (x, y, half) in ((int, int, int)[])[(288, 1276, 100), (812, 1450, 70), (440, 1034, 54)])
            canvas.LongShadow(Hearth, x, y, half, 170, Hex("5A1A60"));
    }

    static void RingedPlanet(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(0, -100, turn: -20, scale: 0.9f);
        // The ring goes around the ball by order: far half, ball, near half. On the worn planet
        // both halves come after the ball, smaller and askew, as the ring has slipped off.
        if (!isWorn) Ring(canvas, from: 180);
        canvas.Ball(0, 0, 84, Hex("FF8A5C"));
        using (canvas.Inside(Around(0, 0, 168, 168), 84))
            foreach (var (y, half, color) in ((int, int, string)[])[(-50, 8, "FFD08A"), (-14, 12, "FFB06A"), (28, 7, "FFE0A0"), (54, 9, "E8607A")])
                canvas.Oval(0, y, 100, half, Hex(color, 150), blur: 3);
        if (!isWorn)
        {
            Ring(canvas, from: 0);
            return;
        }
        canvas.Cobweb(-78, -32, 92, turn: 8); // nobody has dusted it
        using var slipped = canvas.At(34, 66, turn: 42, scale: 0.72f);
        Ring(canvas, from: 180);
        Ring(canvas, from: 0);
    }

    /// <summary>The half of the planet's ring behind it, or the one before it.</summary>
    static void Ring(SKCanvas canvas, float from)
    {
        using var flat = canvas.At(0, 0);
        // Flattens circles into ellipses, so radius 126 is about 33 high. From 180 the arc runs
        // over the top, which is the far half; from 0 it runs along the bottom.
        canvas.Scale(1, 0.26f);
        foreach (var (radius, width, color) in ((int, int, string)[])[(126, 24, "FFEDB0"), (106, 11, "FF8CB8"), (146, 8, "8AF0E0")])
            canvas.Arc(radius, from, 180, width, Hex(color));
    }

    static void Telescope(SKCanvas canvas, bool isWorn)
    {
        canvas.Scale(1.4f);
        using var tarnished = new SKPaint { ColorFilter = isWorn ? ColorChange.Mute(0.5f, 1.08f, 1.02f, 0.92f) : null };
        // This layer tarnishes the telescope alone. The nest is drawn after Restore and gets just
        // the moonlight that Put lays over the whole object.
        canvas.SaveLayer(tarnished);
        canvas.StarTelescope(isWorn);
        canvas.Restore();
        if (isWorn) canvas.Thing("nest-with-eggs", -90, -284, 90, turn: -16);
    }

    static void MoonlightCanoe(SKCanvas canvas, bool isWorn)
    {
        canvas.Scale(0.82f);
        canvas.Oval(0, 0, isWorn ? 104 : 84, 9, Hex("0C3068", 150), blur: 4);
        if (!isWorn)
        {
            canvas.Canoe(200, Hex("FF6F66"));
            canvas.FoxWoodsLantern(-62, -50, 56, true);
            return;
        }
        // The clip cuts the canoe at the waterline, 3 below its foot. It is set before the tilt,
        // so the water stays level while the hull, sunk by 18, leans 13 degrees.
        using var water = canvas.Inside(new SKRect(-120, -160, 120, 3)); // it has run full
        using var listing = canvas.At(-16, 18, turn: 13);
        canvas.Canoe(184, Hex("FFA090"), isHoled: true);
    }

    static void Rocket(SKCanvas canvas, bool isWorn)
    {
        canvas.Scale(0.9f);
        canvas.Oval(8, 0, 100, 13, Shadow.WithAlpha(120), blur: 7);
        using (canvas.At(0, 0, turn: isWorn ? -5 : 0)) canvas.PatchedRocket(isWorn);
        if (isWorn) return;
        foreach (var (x, y, radius) in ((int, int, int)[])
            [(-100, -6, 16), (-74, -12, 24), (-46, -4, 14), (38, -5, 13), (66, -13, 25), (96, -6, 17)])
            canvas.Oval(x, y, radius, radius * 0.8f, Hex("FFF4F4", 205), blur: 4); // steam
    }

    static void SecretCamp(SKCanvas canvas, bool isWorn)
    {
        canvas.Scale(0.94f);
        canvas.DenTent(isWorn);
        if (!isWorn) return;
        foreach (var (x, y, width) in ((int, int, int)[])[(-104, -150, 90), (-50, -190, 110)])
            canvas.Leaves(x, y, width, 70, 30, Hex("8CBC78")); // it was a secret
    }

    /// <summary>One glove still hopes.</summary>
    static void ShelfOfLostThings(SKCanvas canvas, float x, float foot)
    {
        using var place = canvas.At(x, foot);
        canvas.Oval(0, 0, 72, 9, Shadow.WithAlpha(120), blur: 5);
        canvas.Box(new(-56, -142, 56, -4), 8, Colors("8A5638 6A3C30"));
        // Boards, with their tops at -76 and -8; the things below stand at -74 and -6, 2 under the
        // edge, so they don't seem to float.
        foreach (var board in new[] { -76, -8 })
        {
            canvas.Box(new(-62, board, 62, board + 12), 5, Colors("F4BE78 C88248"));
            for (var tag = -34; tag <= 34; tag += 34) canvas.Box(new(tag - 8, board + 3, tag + 8, board + 15), 2, Hex("FFF6DC"));
        }
        foreach (var side in new[] { -60, 60 }) canvas.Box(new(side - 6, -150, side + 6, 0), 5, Colors("F4BE78 C88248"));
        canvas.Stand("umbrella", -26, -74, 56);
        canvas.Stand("gloves", 26, -74, 50);
        canvas.Stand("trumpet", 0, -6, 62);
    }

    static void TentOfLostGloves(SKCanvas canvas, bool isWorn)
    {
        canvas.WoollyTent(isWorn, isWorn ? [] : Colors("4CA8FF FFC83C 5CD898 C480F8"));
        if (isWorn) canvas.LostMitten(62, -68, 54, Hex("7CE4FF"));
    }

    static void CocoaFire(SKCanvas canvas, bool isWorn)
    {
        canvas.Scale(FireSize);
        // These come before the campfire, the poles and the pot, and so stay behind them.
        if (!isWorn) // flames lick around the pot
        {
            canvas.Soft("M-30-60Q-72-84-62-124Q-60-146-66-164Q-40-150-36-120Z", Hex("F83440"), 4);
            canvas.Soft("M30-60Q74-80 62-116Q58-136 68-152Q40-144 36-116Z", Hex("F83440"), 4);
        }
        canvas.Campfire(0, 0, 176, !isWorn);
        canvas.Rod(-92, 6, 8, -224, 9, Hex("B8744A"));
        canvas.Rod(92, 6, -8, -224, 9, Hex("B8744A"));
        // The poles cross about 206 above the ground, and the cord starts just over that point.
        canvas.Straight(0, -212, 0, -176, 4, Hex("5A3C74"));
        using var pot = canvas.At(0, -140);
        canvas.OvalLine(0, -26, 34, 30, 4, Hex("5A3C74"));
        canvas.Body("M-44-26Q-50 32 0 32T44-26Z", Hex("5C8CF0"));
        canvas.Oval(0, -26, 45, 12, Hex("C8DCFF"));
        canvas.Oval(0, -25, 37, 8, Hex("7A3C2C"));
        canvas.Thing("white-heart", 0, 6, 30);
        if (isWorn) return;
        // The origin is still that of the pot, 140 up, so 158 puts the mugs 18 before the fire's
        // foot.
        foreach (var x in (int[])[-66, 70]) canvas.Thing("hot-beverage", x, 158, 50, shadow: 3);
    }

    /// <summary>A stump with an umbrella for a roof.</summary>
    static void Jasper(SKCanvas canvas, bool isWorn)
    {
        // The scope keeps the stretching to the trunk; the hollow and whoever lives in it must not
        // be widened.
        using (canvas.At(0, -8))
        {
            canvas.Scale(1.5f, 1); // a stump is broader than a trunk
            canvas.Trunk(0, 0, 80, 168, Hex("C07A48"));
        }
        foreach (var (x, size, turn) in ((int, int, int)[])[(-112, 44, -10), (-78, 62, 4)])
            canvas.Toadstool(x, 8, size, turn, Hex("F4485E"), glows: false);
        canvas.Oval(0, -82, 60, 64, Hex("8A4E3C"));
        canvas.Oval(0, -80, 51, 56, Shadow);
        if (isWorn) canvas.Eyes(0, -84, 14);
        else
        {
            canvas.Glow(0, -80, 52, Hex("FFC860"), Hex("FF9A4A", 140));
            using (canvas.At(0, -82, scale: 0.88f)) canvas.RaccoonHead();
            foreach (var x in (int[])[-38, 38]) canvas.Ball(x, -34, 13, Hex("8C8498")); // his paws
            canvas.FoxWoodsLantern(88, 0, 70, true);
        }
        // The roof comes last and covers the stump's top. On the worn stump it has slipped 14 to
        // the right and 10 down, and tilts by 13 degrees.
        canvas.LostUmbrella(isWorn ? 14 : 0, isWorn ? -136 : -146, 216, Hex("2CC4B8"), isWorn ? 13 : -3);
    }
}

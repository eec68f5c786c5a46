/*
 * Builds a sky port whose night and morning are painted from the same two recordings, one of the
 * sky and one of the clouds with the scarf. The constructor registers objects, lights and motions
 * under numbers, and a thing shares its number with its light, as the house does with Morning.
 * DrawLand tints the recordings for the night, and Morning lays them down again in full colour.
 * The drawing methods of the objects take a worn flag and paint both states at the same spot.
 * Positions are scene coordinates, and several are repeated between an object and its shadow, so
 * they have to move together.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>
/// The sun is a balloon here, and somebody lives in it: once it wakes, it's morning. Tilda's scarf lies on the clouds, and is the only
/// runway long enough for everybody.
/// </summary>
sealed class BalloonPort : Place
{
    /// <summary>
    /// The cloud sea and the scarf both begin at this height, and the night tint ends 60 below it.
    /// </summary>
    const float Horizon = 722;

    /// <summary>
    /// Sun is the middle of the balloon house's cloth as well as the source of rays and shadows.
    /// MooredHouse takes only X from it and has its own height, so a new Y must be matched there.
    /// </summary>
    static readonly SKPoint Sun = new(638, 470), Rainbow = new(356, 744);

    /// <summary>
    /// There are two recordings because DrawLand puts the stars between them. Lazy also delays the
    /// painting until the class is set up: Sky reads Haze and Cloths, which are initialised further
    /// down and would still be empty here.
    /// </summary>
    static readonly Lazy<SKPicture> DaySky = new(() => NightRevealArt.Recorded(Sky)), DayClouds = new(() => NightRevealArt.Recorded(canvas =>
    {
        CloudSea(canvas);
        Scarf(canvas);
    }));

    /// <summary>The lamps on the edge of the runway, by their foot and height.</summary>
    static readonly (int X, int Y, int Height)[] Lamps = [(44, 1530, 96), (1036, 1530, 96)];

    static readonly SKColor Haze = Hex("BCDCF8"), Cream = Hex("FFF0D4"), Coral = Hex("F4586A"), Teal = Hex("2FA6B8");

    static readonly SKColor[] TravelCloth = Colors("7A6CE0 FFC85A");

    /// <summary>
    /// From the outermost band to the innermost.
    /// </summary>
    static readonly SKColor[] Bow = Colors("FF5C78 FF9248 FFD848 6CD88A 40BCEC 6A88F0 B474EC");

    /// <summary>
    /// Static fields are set from top to bottom, so this must stay below Coral, Cream, Teal and
    /// TravelCloth. Sky and the constructor pick from it by position, so a new order would recolour
    /// their balloons.
    /// </summary>
    static readonly SKColor[][] Cloths =
        [[Coral, Cream], TravelCloth, [Teal, Cream, Hex("FF8A5C")], [Hex("FFB43E"), Hex("FFF0D4"), Hex("E85A9A")], [Hex("4A8CE8"), Cream]];

    public BalloonPort()
    {
        Light(1, Morning);
        // The same lamps are already there unlit, and the lit ones are painted exactly over them.
        Light(4, canvas => RunwayLamps(canvas, isLit: true));
        Light(8, canvas => canvas.Glow(Rainbow.X, Rainbow.Y - 60, 330, Hex("FFFFFF", 190), Hex("FFF6FF", 120), Hex("FFE0F0", 0)));
        // The objects are listed from far to near by the lower edge of their boxes, 780 for the
        // rainbow down to 1486 for the fountain. The numbers follow another order.
        Object(8, new(164, 530, 548, 780), WaitingLooks.InTheDark(WayHomeRainbow));
        // The box is left, top, right, bottom and has to hold the scaled house: 460 * 1.17 is 538
        // wide around 638, and 490 * 1.17 is 573 high above 846, so it reaches up to 273. The
        // lower edge is the foot of its clouds.
        Object(1, new(366, 264, 910, 880), WaitingLooks.InTheDark(MooredHouse));
        Object(6, new(716, 750, 918, 1060), WaitingLooks.InTheDark(JustInCase));
        Object(2, new(164, 716, 440, 1116), WaitingLooks.InTheDark(TravelBalloon));
        Object(4, new(352, 920, 666, 1132), WaitingLooks.InTheDark((canvas, isWorn) => canvas.SpoonPlane(508, 1120, 306, isWorn)));
        Object(7, new(632, 982, 788, 1256), WaitingLooks.InTheDark((canvas, isWorn) => canvas.WeatherHouse(710, 1250, isWorn)));
        Object(3, new(166, 1140, 420, 1442), WaitingLooks.InTheDark(WindFish));
        Object(5, new(680, 1196, 916, 1486), WaitingLooks.InTheDark((canvas, isWorn) => canvas.TargetFountain(800, 1478, isWorn)));
        // Two jets for the fountain, the second offset by 0.4 so that they differ in time.
        foreach (var (i, x) in new[] { 762, 838 }.Index()) Splash(5, x, 1402, 36, i * 0.4f);
        // Each turn of the loop has its own x, y and i, so the drawing lambda keeps the right
        // balloon even when it runs later.
        foreach (var (i, (x, y)) in new[] { (226, 236), (790, 196) }.Index())
            Moving(1, Around(x, y - 40, 76, 110), Motion.Bob(14, 6, i * 0.5f), canvas => canvas.FestivalBalloon(x, y, 62, Cloths[i], Haze.WithAlpha(110)));
        Price(1, 650, 790);
    }

    /// <summary>
    /// The first two shadows in Morning start 2 above these points and have to follow them.
    /// </summary>
    public override SKPoint[] Feet => [new(384, 1508), new(576, 1508)];

    public override void DrawLand(SKCanvas canvas)
    {
        // Each channel is multiplied by the first colour and then raised by the second. White
        // becomes (126, 120, 248) and black becomes (18, 12, 60), so even the darkest parts stay
        // blue.
        using var night = new SKPaint { ColorFilter = SKColorFilter.CreateLighting(Hex("6C6CBC"), Hex("120C3C")) };
        canvas.DrawPicture(DaySky.Value, night);
        // Half transparent, so the day's clouds and distant balloons still show through the
        // night's colours.
        canvas.Backcloth(SceneFrame.Top, Horizon + 60, [Hex("120C48", 190), Hex("1C1460", 130), Hex("5A38A8", 80), Hex("C070C8", 140), Hex("FF9CB0", 170)]);
        // The fixed seed puts the stars in the same places at every drawing. One more call to
        // chance in the loop would move nearly all of them. The upper bound of 230 keeps the alpha
        // within a byte.
        var chance = new Random(30);
        for (var i = 0; i < 120; i++) canvas.Disc(chance.Next(1080), chance.Next(-240, 600), chance.Between(1, 3), Hex("FFF8E0", (byte)chance.Next(90, 230)));
        // After the stars, so that clouds which rise above the horizon hide them.
        canvas.DrawPicture(DayClouds.Value, night);
        RunwayLamps(canvas, isLit: false);
    }

    static void Morning(SKCanvas canvas)
    {
        // The night lies beneath, so the day is painted over it from back to front: sky, rays,
        // glow, then clouds. The sun's glow reaches down to 1030, far below the horizon, and the
        // clouds have to cover that part.
        canvas.Reveal(Sun.X - 110, Sun.Y, 1500, White, DaySky.Value);
        canvas.Rays(Sun.X, Sun.Y, 1100, 18, Hex("FFF2B0", 120));
        canvas.Glow(Sun.X, Sun.Y, 560, Hex("FFF6B8"), Hex("FFE08A", 190), Hex("FFC080", 80), Hex("FFB080", 0));
        canvas.Reveal(Sun.X - 110, Sun.Y + 400, 1960, White, DayClouds.Value);
        // A second, weaker glow after the clouds gives them light on their upper side.
        canvas.Glow(Sun.X, 780, 400, Hex("FFE9A0", 150), Hex("FFD090", 60), Hex("FFC080", 0));
        // Foot and half width of what throws a shadow: the two places in Feet, the pole of the
        // fish, the fountain, the plane and the travel balloon. Whoever moves one of these changes
        // it here too.
        foreach (var (x, y, half) in ((int, int, int)[])[(384, 1506, 46), (576, 1506, 42), (188, 1430, 12), (800, 1476, 104), (508, 1118, 76), (306, 1098, 60)])
            canvas.LongShadow(Sun, x, y, half, 130, Hex("5A2C84"));
        // The revealed clouds have covered the lamps from DrawLand, so they are painted again,
        // still unlit.
        RunwayLamps(canvas, isLit: false);
    }

    /// <summary>
    /// Sizes are shares of the height. For 96 the ball sits 67 above the foot with a radius of 23,
    /// and the post ends at 48, just behind the ball's lower edge.
    /// </summary>
    static void RunwayLamps(SKCanvas canvas, bool isLit)
    {
        foreach (var (x, y, height) in Lamps)
        {
            if (isLit) canvas.Glow(x, y - height * 0.7f, height * 1.1f, Hex("FFF2A0", 220), Hex("FFC060", 100), Hex("FFB050", 0));
            canvas.Oval(x + height * 0.06f, y + height * 0.03f, height * 0.24f, height * 0.09f, Sunlight.Plum.WithAlpha(130), blur: height * 0.04f);
            canvas.SoftOval(x, y, height * 0.17f, height * 0.08f, Hex("8A5AA8"), 3);
            canvas.Rod(x, y, x, y - height * 0.5f, height * 0.1f, Hex("8A5AA8"));
            canvas.Ball(x, y - height * 0.7f, height * 0.24f, isLit ? Hex("FFFDE0") : Hex("A89CD8"), isLit ? Hex("FFB43E") : Hex("5A4CA0"));
        }
    }

    /// <summary>All of Velmora comes to supper, and everybody brings something.</summary>
    public override void DrawFestive(SKCanvas canvas)
    {
        foreach (var (dish, x, y, size) in ((Action<SKCanvas>, int, int, int)[])
        [
            (SupperBalloonsArt.Cup, 86, 330, 136), (SupperBalloonsArt.Strawberry, 336, 372, 116), (SupperBalloonsArt.Doughnut, 996, 226, 112),
            (SupperBalloonsArt.Cupcake, 996, 610, 140), (SupperBalloonsArt.Gourd, 66, 830, 104),
        ])
        {
            // The dishes are painted 100 wide, so size / 100 brings them to their width: 136 gives
            // 1.36. The basket comes first, so the dish covers the upper ends of its ropes.
            using var place = canvas.At(x, y, scale: size / 100f);
            using (canvas.At(0, 82, scale: 0.67f)) canvas.BalloonBasket(44, 60);
            dish(canvas);
        }
        canvas.Steam(84, 274, 56);
    }

    static void Sky(SKCanvas canvas)
    {
        canvas.Backcloth(-100, 760, Colors("2A6AD4 3E8CE8 6CB4F4 A6D8FA DCF0FC FFF6DC"));
        foreach (var (x, foot, width) in ((int, int, int)[])[(150, 260, 360), (980, 190, 420), (560, 90, 240)])
            canvas.Billow(x, foot, width, Hex("FFFFFF"), Hex("9CB4EC"));
        // The last number picks from Cloths. The narrower a balloon is, the denser its haze, so it
        // seems farther away: 36 wide gives an alpha of 174, 58 gives 152. A width above 210 would
        // no longer fit the byte.
        foreach (var (x, y, width, cloth) in ((int, int, int, int)[])
        [
            (240, 360, 58, 1), (440, 420, 44, 2),
            (60, 640, 46, 4), (470, 250, 36, 0),
        ])
            canvas.FestivalBalloon(x, y, width, Cloths[cloth], Haze.WithAlpha((byte)(210 - width)));
    }

    static void CloudSea(SKCanvas canvas)
    {
        using (var depths = Strokes.Fill(Horizon, 1300, Colors("FFE2A8 FFB48C D88AB8 8E78D8 5E62C8")))
            canvas.DrawRect(0, Horizon, 1080, SceneFrame.Bottom - Horizon, depths);
        // The banks go from far to near, and each later one overlaps those behind it. Their
        // colours turn from cream and peach to violet on the way down.
        canvas.CloudBank(790, 250, "FFF6D8", "FFB48E", 30, 210, 540, 690, 880, 1050);
        canvas.CloudBank(790, 170, "FFFAE0", "FFC094", 360, 440);
        canvas.CloudBank(880, 340, "FFF2DC", "E894A8", -10, 250, 800, 1060);
        canvas.CloudBank(1000, 400, "FFEEE0", "B884C8", 60, 900);
        canvas.CloudBank(1170, 460, "FFE8E4", "8C7AD8", 20, 1050);
        canvas.CloudBank(1400, 480, "F4DCF0", "6C6CD0", -20, 1110);
    }

    /// <summary>
    /// The order is the depth: knitting, hearts on it, clouds across it, wool beside it. The end
    /// comes last, because it paints over everything below the needle.
    /// </summary>
    static void Scarf(SKCanvas canvas)
    {
        using var way = Svg("M0 95V290C0 420-50 470-30 560C10 700 107 850 107 980C107 1300-125 1600-125 1960C-125 2600-500 3200-500 3900");
        canvas.DragonKnit(540, Horizon, way, Colors(
            "D83E6C D83E6C E2506C EE6A6A F98A6C FFAA78 FFAA78 F98A6C EE6A6A E2506C D83E6C D83E6C FFE4BC FFE4BC"));
        Threshold(canvas);
        canvas.CloudBank(826, 200, "FFFBEA", "FFC09C", 424);
        canvas.CloudBank(1130, 190, "FFF4EC", "B89AE0", 118, 960);
        canvas.CloudBank(1440, 260, "F8E4F4", "8478D8", 10, 1076);
        WoolHills(canvas);
        UnfinishedEnd(canvas);
    }

    /// <summary>What she hasn't knitted yet lies about like hills, and clouds settle on it.</summary>
    static void WoolHills(SKCanvas canvas)
    {
        foreach (var (x, y, radius, wool, shaded) in ((int, int, int, string, string)[])
        [
            (72, 1010, 118, "7C6CF0", "D898B8"), (1010, 1030, 124, "FFC04A", "D898B8"), (16, 1236, 184, "FF8C5C", "A888D8"),
            (1022, 1236, 156, "2FB0B8", "A888D8"),
        ])
        {
            // Shadow, ball and clouds in this order, so the clouds hide where the ball rests. With
            // a radius of 118 at 1010 the shadow lies at 1116 and the clouds stand at 1142.
            canvas.Oval(x + 10, y + radius * 0.9f, radius * 1.1f, radius * 0.22f, Sunlight.Plum.WithAlpha(120), blur: 14);
            canvas.DragonYarn(x, y, radius, Hex(wool));
            foreach (var (aside, width) in ((float, float)[])[(-0.7f, 1.1f), (0.72f, -1)])
                canvas.Billow(x + aside * radius, y + radius * 1.12f, width * radius, Hex("FFF4EC"), Hex(shaded));
        }
    }

    /// <summary>Hearts of felt, sewn on where the runway begins.</summary>
    static void Threshold(SKCanvas canvas)
    {
        foreach (var (x, y, scale, colors, thread) in new[]
        {
            (232, 1652, 0.62f, "FFF6DC FFE2B8", Coral), (848, 1652, 0.62f, "FFF6DC FFE2B8", Coral),
            (540, 1650, 1, "FF7A8C E83A68", Cream),
        })
        {
            using var place = canvas.At(x, y, scale: scale);
            using SKPath heart = Svg("M0 74C-52 42-112 14-112-28C-112-66-36-82 0-44C36-82 112-66 112-28C112 14 52 42 0 74Z"), seam = new(heart);
            // The seam is a copy, so the heart keeps its size. Shrinking towards the origin, which
            // lies inside the heart, brings the stitches from 112 to about 92 at the widest.
            seam.Transform(SKMatrix.CreateScale(0.82f, 0.8f));
            Felt(canvas, heart, seam, Colors(colors), thread);
        }
    }

    static void Felt(SKCanvas canvas, SKPath cloth, SKPath seam, SKColor[] colors, SKColor thread)
    {
        // The shadow is the same shape, moved by (3, 8), and must come before the cloth.
        using (canvas.At(3, 8)) canvas.RoundedShape(cloth, 10, Sunlight.Plum.WithAlpha(120));
        canvas.RoundedShape(cloth, 10, colors);
        canvas.Stitch(seam, 4, thread);
    }

    static void UnfinishedEnd(SKCanvas canvas)
    {
        // The fill begins at 1806, the height of the needle, and hides the rest of the scarf,
        // whose path runs on much further. That makes the knitting end at the needle.
        using (var depths = Strokes.Fill(1800, SceneFrame.Bottom, Colors("8A62C4 5A58BC 3C4AA0")))
            canvas.DrawRect(0, 1806, 1080, SceneFrame.Bottom - 1806, depths);
        canvas.CloudBank(2030, 400, "F6DCF4", "7462C8", 60, 470, 1000);
        canvas.CloudBank(2200, 520, "E4CCF2", "5A54B8", 240, 800);
        canvas.DragonYarn(900, 1990, 130, Hex("F08A6C"));
        using var yarn = Svg("M1010 1800C1130 1850 1020 1900 960 1880");
        canvas.Rod(yarn, 20, Hex("D8627A"));
        // Last, so that it covers both the cut edge of the scarf and the start of the loose yarn.
        canvas.DragonNeedle(1806, Hex("C2487E"));
    }

    /// <summary>The cloud on which something rests: the lower, the more violet.</summary>
    static void Settled(SKCanvas canvas, float x, float foot, float width, bool isWorn)
    {
        // The house at 880 and the rainbow at 772 get the peach shade, the case at 1080 the violet
        // one. A worn cloud ignores this and has one shade at any height.
        var shaded = foot < 900 ? Hex("FFB89C") : Hex("B89AE0");
        canvas.Billow(x, foot, width, isWorn ? Hex("C4B4EC") : Hex("FFF8E8"), isWorn ? Hex("8C78CC") : shaded);
    }

    /// <summary>It has settled on the clouds like a hen.</summary>
    static void MooredHouse(SKCanvas canvas, bool isWorn)
    {
        // The middle of the cloth is 322 above the doorstep, and 846 - 322 * 1.17 is about 469,
        // which puts it on Sun.Y. Changing the foot or the scale alone would pull the house away
        // from its rays.
        using (canvas.At(Sun.X, 846, scale: 1.17f)) canvas.BalloonHouse(0, 0, isWorn);
        foreach (var (x, width) in ((int, int)[])[(558, 150), (724, -170), (640, 120)]) Settled(canvas, x, 880, width, isWorn);
    }

    /// <summary>As long as nobody finds home, it is only tacked on with a running stitch.</summary>
    static void WayHomeRainbow(SKCanvas canvas, bool isWorn)
    {
        // The seven bands step inwards by 10 but are 11 wide, so no gaps show. When worn, only
        // bands 0, 3 and 6 are drawn, as seams with radii 176, 149 and 122.
        using (canvas.At(Rainbow.X, Rainbow.Y))
            foreach (var (i, color) in Bow.Index())
                if (!isWorn) canvas.Arc(180 - i * 10, 187, 166, 11, color);
                else if (i % 3 == 0) Seam(canvas, 176 - i * 9, color.Mix(Hex("B09CC0"), 0.5f));
        // The clouds come after the bow to cover both its ends.
        foreach (var x in (int[])[186, 502]) Settled(canvas, x, 772, 176, isWorn);
        if (isWorn) canvas.Thing("thread", 518, 712, 64, turn: 12);
    }

    static void Seam(SKCanvas canvas, float radius, SKColor thread)
    {
        // 0.985 and 0.17 are about the cosine and sine of 10 degrees, so both ends lie on the
        // circle, a little above its middle. The arc between them spans about 160 degrees, which
        // is why the path asks for the smaller arc.
        float side = radius * 0.985f, foot = radius * -0.17f;
        using var arc = Svg($"M{-side} {foot}A{radius} {radius} 0 0 1 {side} {foot}");
        canvas.ShapeLine(arc, 22, Cream.WithAlpha(90));
        canvas.Stitch(arc, 6, thread);
    }

    /// <summary>A case that brings its own parachute, once somebody has packed it properly.</summary>
    static void JustInCase(SKCanvas canvas, bool isWorn)
    {
        Settled(canvas, 824, 1080, 210, isWorn);
        if (isWorn)
        {
            // The fading ends before the front clouds are drawn, since Settled already picks worn
            // colours itself.
            using (canvas.Weathered(true))
            {
                using (canvas.At(796, 1000, turn: 62, scale: 0.66f)) // it has tipped over
                {
                    canvas.ParachuteLines();
                    canvas.ParachuteCloth();
                }
                using (canvas.At(790, 1046, turn: -6)) canvas.StrappedCase(0, 0, 84, Hex("D07A4A"));
            }
            foreach (var (x, width) in ((int, int)[])[(786, 150), (866, -140)]) Settled(canvas, x, 1080, width, isWorn);
            return;
        }
        canvas.StrappedCase(814, 1014, 88, Hex("D07A4A"));
        using var parachute = canvas.At(814, 960, turn: 3);
        canvas.ParachuteLines();
        canvas.ParachuteCloth();
    }

    static void TravelBalloon(SKCanvas canvas, bool isWorn)
    {
        canvas.GroundShadow(isWorn ? 326 : 306, isWorn ? 1138 : 1098, 80);
        if (isWorn) LyingBalloon(canvas);
        else canvas.FestivalBalloon(306, 1102, 250, TravelCloth);
    }

    /// <summary>Its basket has tipped over, and the ropes hang loose.</summary>
    static void LyingBalloon(SKCanvas canvas)
    {
        using var faded = canvas.Weathered(true);
        using var lying = canvas.At(278, 1130, scale: 1.04f);
        // The turn is applied outside the scaling, so the cloth is flattened along its own axes
        // first and then laid on its side.
        using (canvas.At(10, -43, turn: 100))
        {
            canvas.Scale(0.51f, 0.42f);
            canvas.BalloonCloth(TravelCloth);
        }
        using (var ropes = Svg("M-24-56Q-6-42 12-55M-22-41Q-4-26 11-48M-19-21Q0-10 9-39M-17-6Q4 4 8-31")) canvas.ShapeLine(ropes, 2.6f, Hex("8A5A48"));
        using var basket = canvas.At(-56, -27, turn: 82);
        // No ropes of its own, as the slack ones have just been drawn. The basket comes after them
        // and covers their ends.
        canvas.BalloonBasket(58, ropes: 0);
    }

    static void WindFish(SKCanvas canvas, bool isWorn)
    {
        // Moves pole and fish down together, so the foot at 1400 stands at 1430, where Morning
        // starts its shadow.
        using var place = canvas.At(0, 30);
        canvas.GroundShadow(188, 1402, 28);
        using var faded = canvas.Weathered(isWorn);
        canvas.Rod(188, 1400, 188, 1130, 13, Cream);
        canvas.Ball(188, 1122, 13, Hex("FFC24A"));
        canvas.ClothCarp(196, 1178, 2, Hex("2F9CD0"), isWorn);
        canvas.ClothCarp(196, 1262, 1.1f, Hex("FFB52E"), isWorn);
    }
}

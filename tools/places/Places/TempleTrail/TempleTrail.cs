/*
 * Composes the whole temple scene in one coordinate system. The constructor registers lights and
 * objects under numbers, with a drawing method for each; objects get an isWorn flag that chooses
 * between two states. The unchanging scenery is recorded in two versions, with the lotus closed or
 * open: DrawLand shows the closed one through a blue filter, and Sunrise paints sky, sun and the
 * open one over it. Causeway and dance floor are shared by several layers, so their geometry lives
 * in constants and helpers. Most pieces depend on being drawn from back to front.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>
/// A temple in the heart of a lotus as large as an island, which opens with the sun. A causeway leads from it over the pool to the round
/// stone floor where the whole jungle used to dance.
/// </summary>
sealed class TempleTrail : Place
{
    /// <summary>
    /// The sun stands at x = 560, like the middle of temple, lotus and causeway, which is written
    /// out as 560 in many places below. The floor has its own middle at 540. WayHorizon is where
    /// the edges of the causeway would meet, and WayTop is where its flat part begins.
    /// </summary>
    const float SunX = 560, SunY = 440, FloorX = 540, FloorY = 1404, FloorHalf = 470, WayHorizon = 580, WayTop = 914;

    static readonly SKColor Stone = Hex("EDA27E"), Plum = Hex("5A2048"), Leaf = Hex("3FA860"), DeepLeaf = Hex("0F5A58");
    /// <summary>
    /// One filter for each call of Shaded, which disposes its paint but leaves this alone.
    /// </summary>
    static readonly SKColorFilter BeforeSunrise = ColorChange.Mute(0.45f, 0.68f, 0.78f, 0.96f);
    static readonly SKColor Marigold = Hex("FFAA28"), Red = Hex("F0384C");

    public TempleTrail()
    {
        // Lights 1 and 8 have the numbers of the temple and the dancing master.
        Light(1, Sunrise);
        Light(8, LitFloor);
        // The rectangles are in picture coordinates, as are the positions given to Scaled. Temple
        // and Canoe apply the shade themselves, and Moti uses Weathered instead, so these three
        // aren't wrapped in Shaded here.
        Object(1, new(299, 272, 821, 830), Temple);
        Object(2, new(764, 716, 920, 926), (canvas, isWorn) =>
            Shaded(canvas, isWorn, () => Scaled(canvas, 840, 908, 0.98f, () => canvas.RedHibiscus(0, 0, isWorn))));
        Object(4, new(314, 728, 430, 910), (canvas, isWorn) =>
            Shaded(canvas, isWorn, () => Scaled(canvas, 372, 890, 0.76f, () => canvas.StoneDoorman(0, 0, isWorn))));
        Object(3, new(160, 654, 300, 902), (canvas, isWorn) =>
            Shaded(canvas, isWorn, () => Scaled(canvas, 230, 898, 0.88f, () => canvas.RainJar(0, 0, isWorn))));
        // Canoe is drawn in coordinates of its own and moved here as a whole: its shadow at (286,
        // 1018) lands at about (277, 1028), inside the rectangle. The tiger below works the same
        // way.
        Object(6, new(170, 920, 390, 1042), (canvas, isWorn) =>
            Scaled(canvas, 48, 214, 0.8f, () => Canoe(canvas, isWorn)));
        Object(7, new(164, 1046, 420, 1222), (canvas, isWorn) =>
            Scaled(canvas, 8, 24, 0.97f, () => Shaded(canvas, isWorn, () => TigerOnHoliday(canvas, isWorn))));
        Object(5, new(588, 980, 886, 1280), Moti);
        Object(8, new(430, 1226, 650, 1514), (canvas, isWorn) =>
            Shaded(canvas, isWorn, () => DancingMaster(canvas, isWorn)));
        Glints(0, 50, (150, 980), (930, 1060), (120, 1130), (980, 1260), (330, 1690), (760, 1740));
        Glimmer(1, 566, 650, 60, Hex("FFF0A0"));
    }

    /// <summary>
    /// Both lie 250 from the middle of the floor. Sunrise casts long shadows at the same two x, so
    /// they have to move together.
    /// </summary>
    public override SKPoint[] Feet => [new(290, 1512), new(790, 1512)];

    /// <summary>What nobody has restored still stands in the blue shade of the night.</summary>
    static void Shaded(SKCanvas canvas, bool isWorn, Action draw)
    {
        // The layer collects everything that draw paints, and the filter works once on the
        // finished result, so overlapping shapes are not tinted one by one. Without a filter the
        // layer passes through unchanged.
        using var shade = new SKPaint { ColorFilter = isWorn ? BeforeSunrise : null };
        canvas.SaveLayer(shade);
        draw();
        canvas.Restore();
    }

    static void Scaled(SKCanvas canvas, float x, float y, float scale, Action draw)
    {
        using var place = canvas.At(x, y, scale: scale);
        draw();
    }

    /// <summary>
    /// Each version is recorded when it is first needed and then replayed, as the scenery takes
    /// thousands of small shapes. Anything that should change between drawings can't go into Land.
    /// </summary>
    static readonly Lazy<SKPicture> Asleep = new(() => NightRevealArt.Recorded(canvas => Land(canvas, isOpen: false))),
        Awake = new(() => NightRevealArt.Recorded(canvas => Land(canvas, isOpen: true)));

    public override void DrawLand(SKCanvas canvas)
    {
        canvas.Backcloth(-100, 700, Colors("1C3C70 2C6490 589CA8 A4D0B4 F0E4C8"));
        // The fixed seed puts the stars in the same places at each drawing. One more call on
        // chance would move all the stars after it.
        var chance = new Random(32);
        for (var i = 0; i < 60; i++) canvas.Disc(chance.Next(1080), chance.Next(-100, 400), chance.Between(1, 3), Hex("F0FFF4", (byte)chance.Next(80, 220)));
        foreach (var (x, foot, width) in ((int, int, int)[])[(900, 520, 300), (130, 480, 260), (60, 640, 300), (1040, 640, 320)])
            canvas.Cumulus(x, foot, width, Hex("B4DCD0"), Hex("5C98AC"));
        // The first colour multiplies and the second is added: white turns into 78C0F0 and black
        // into 0C2038, which leaves the sleeping land in a bluish haze.
        using var mist = new SKPaint { ColorFilter = SKColorFilter.CreateLighting(Hex("6CA0B8"), Hex("0C2038")) };
        canvas.DrawPicture(Asleep.Value, mist);
    }

    static void Land(SKCanvas canvas, bool isOpen)
    {
        // The order is the distance: jungle and water first, then lotus and causeway, then the
        // floor, which covers the near end of the causeway, and the canopy over everything.
        JungleSea(canvas);
        Pool(canvas);
        Undergrowth(canvas);
        GreatLotus(canvas, isOpen);
        Causeway(canvas);
        canvas.StranglerFig();
        canvas.Climber("M1010 940Q930 800 1000 640T970 380T1020 130", 24, Leaf, Red, Marigold);
        canvas.DanceFloor(FloorX, FloorY, FloorHalf);
        SteppingStones(canvas);
        Lotuses(canvas);
        Canopy(canvas);
    }

    /// <summary>Its far petals stand around the temple, the near ones lie on the water and carry what belongs to it.</summary>
    static void GreatLotus(SKCanvas canvas, bool isOpen)
    {
        // Only the far petals move. Closed, they stand at 0.44 of their angle, so the outermost
        // goes from 75 to 33 degrees, and they are shorter and narrower; the near ones just change
        // colour.
        var pink = isOpen ? Hex("FF5C90") : Hex("D47CB0");
        canvas.Oval(560, 960, 520, 130, Hex("0C4C5C", 170), blur: 24);
        foreach (var (turn, length) in ((int, int)[])[(18, 520), (36, 530), (55, 540), (75, 545)])
            foreach (var side in (int[])[-1, 1])
                Petal(canvas, side * turn * (isOpen ? 1 : 0.44f), length * (isOpen ? 1 : 0.86f), isOpen ? 240 : 190, pink);
        // These three calls squash everything about the line y = 900, so that the near petals lie
        // on the water: y = 1000 lands at 950. The turn inside Petal happens before the squash, as
        // it should for something flat.
        using var place = canvas.At(560, 900);
        canvas.Scale(1, 0.5f);
        canvas.Translate(-560, -900);
        foreach (var (turn, length) in ((int, int)[])[(94, 520), (136, 270)])
            foreach (var side in (int[])[-1, 1]) Petal(canvas, side * turn, length, 310, pink.Lighter(0.16f));
    }

    static void Petal(SKCanvas canvas, float turn, float length, float width, SKColor color)
    {
        using var place = canvas.At(560, 900, turn);
        // The petal is designed for about 100 by 100 units with its base at the origin. Its tip is
        // at -109, so a length of 520 reaches about 567. Line widths are stretched along with it.
        canvas.Scale(width / 100, length / 100);
        using var petal = Svg("M-8 0C-44-12-56-34-52-56C-49-75-33-87-17-95C-9-99-3-103 0-109C3-103 9-99 17-95C33-87 49-75 52-56C56-34 44-12 8 0Z");
        canvas.ShapeLine(petal, 5, Plum.WithAlpha(110), blur: 3);
        canvas.Shape(petal, color, color.Lighter(0.22f), color.Lighter(0.5f), Hex("FFF0D0"));
        using (canvas.Inside(petal))
        {
            // The fold covers only the right half, and the clip cuts it to the petal's edge.
            using var fold = Svg("M0 0Q8-50 0-107H70V0Z");
            canvas.Shape(fold, color.Mix(Plum, 0.3f).WithAlpha(90), color.Mix(Plum, 0.3f).WithAlpha(30));
            for (var vein = -3; vein <= 3; vein++)
            {
                // The veins fan out from the base and come together again near the tip, for the
                // outer one from 6 over 72 to 3.
                using var line = Svg($"M{vein * 2} 0Q{vein * 24}-56 {vein}-100");
                canvas.ShapeLine(line, 0.7f, color.Mix(Plum, 0.2f).WithAlpha(90));
            }
        }
        canvas.ShapeLine(petal, 1, Hex("FFF4E4", 170));
    }

    /// <summary>The floor wears a carpet of petals, and every lotus leaf on the pool carries a light.</summary>
    public override void DrawFestive(SKCanvas canvas)
    {
        PetalCarpet(canvas);
        // The two garlands share the point (560, 318), so they look like one thread that is tied
        // up in the middle.
        canvas.MarigoldGarland(new(-20, 330), new(560, 318), 130);
        canvas.MarigoldGarland(new(560, 318), new(1110, 270), 110);
        foreach (var (x, y, size) in ((int, int, int)[])
            [(130, 1010, 34), (960, 1040, 40), (60, 1290, 56), (1036, 1290, 60), (660, 1800, 80), (210, 1770, 70), (730, 1910, 96)])
            canvas.LotusLight(x, y, size);
    }

    static void PetalCarpet(SKCanvas canvas)
    {
        using var ground = canvas.OnDancingStone(FloorX, FloorY);
        // No wreath lies between the radii 248 and 404, which leaves the inlaid steps free: they
        // run at about 291 and 348.
        foreach (var (radius, count, size, color) in ((int, int, int, string)[])
            [(438, 76, 19, "FFAA28"), (404, 70, 17, "F0384C"), (248, 44, 18, "FFAA28"), (216, 38, 17, "FFF4D8"), (184, 34, 16, "FF6C9C")])
            for (var i = 0; i < count; i++)
            {
                // 360f keeps the division from dropping its fraction; with 76 blossoms whole
                // degrees would leave a gap in the wreath.
                var spot = OnCircle(0, 0, radius, i * 360f / count);
                canvas.Blossom(spot.X, spot.Y, size, Hex(color));
            }
    }

    static void Sky(SKCanvas canvas)
    {
        // This covers the same band as the night sky in DrawLand, so nothing of the stars is left.
        canvas.Backcloth(-100, 700, Colors("D8546C F4845C FFB45C FFDC84 FFF2BC"));
        canvas.Glow(SunX, SunY, 560, Hex("FFF6C8", 200), Hex("FFE49C", 90), Hex("FFE49C", 0));
        foreach (var (x, y, half) in ((int, int, int)[])[(820, 330, 190), (950, 400, 160), (180, 300, 140), (700, 240, 120)])
        {
            canvas.Oval(x, y, half, 9, Hex("FFF0C8", 170), blur: 5);
            canvas.Oval(x + half * 0.3f, y + 15, half * 0.6f, 6, Hex("FF9C74", 130), blur: 4);
        }
        foreach (var (x, foot, width) in ((int, int, int)[])[(900, 640, 330), (700, 650, 220), (1060, 610, 300), (40, 640, 300)])
            canvas.Cumulus(x, foot, width, Hex("FFF4D0"), Hex("FFB088"));
        foreach (var (x, y, size) in ((int, int, float)[])
            [(690, 330, 0.9f), (742, 306, 0.7f), (780, 344, 0.6f), (730, 366, 0.5f), (826, 322, 0.5f)])
        {
            // The place ends with each turn of the loop, so the birds' shifts don't add up.
            using var bird = canvas.At(x, y, -10, size);
            canvas.Body("M-40-14Q-18-22 0 0Q18-22 40-14Q18-10 4 8Q0 12-4 8Q-18-10-40-14Z", Hex("A8506C"));
        }
    }

    /// <summary>It opens the lotus, shines through the gate, shows the way to the floor, and glitters on the pool.</summary>
    static void Sunrise(SKCanvas canvas)
    {
        // The sun is painted before the open land, so it rises behind whatever that picture
        // contains. Glow, glitter and shadows follow because they fall on the land.
        Sky(canvas);
        canvas.Rays(SunX, SunY, 900, 22, Hex("FFFCE0", 110));
        canvas.Glow(SunX, SunY, 380, Hex("FFFBD8", 230), Hex("FFE890", 0));
        canvas.Disc(SunX, SunY, 216, Colors("FFFFF0 FFF3A8 FFD45C"));
        canvas.DrawPicture(Awake.Value);
        // The same path as in the recorded land, now in a lit colour; it fits exactly, since both
        // go through Way.
        Way(canvas, Hex("FFC87C"));
        canvas.Glow(560, 860, 420, Hex("FFF4B0", 130), Hex("FFD878", 50), Hex("FFD878", 0));
        var chance = new Random(5);
        // i % 2 * 2 - 1 is -1 or 1 in turn, so the glints lie on both sides, at least 180 from the
        // middle. They fade from alpha 240 to 60 on their way down.
        for (var i = 0; i < 46; i++)
            canvas.Oval(SunX + (i % 2 * 2 - 1) * chance.Next(180, 330), 1040 + i * 5, chance.Next(14, 50), 3, Hex("FFF6B8", (byte)(240 - i * 4)), blur: 1);
        foreach (var (x, y, half) in ((int, int, int)[])
            [(230, 894, 50), (372, 892, 46), (840, 912, 32), (736, 1266, 112), (540, 1450, 90), (290, 1508, 46), (790, 1508, 46)])
            canvas.LongShadow(new(SunX, SunY), x, y, half, 130, Plum);
    }

    /// <summary>Crowns and old towers look out of the mist, paler the farther away they are.</summary>
    static void JungleSea(SKCanvas canvas)
    {
        // A larger haze mixes in more of the pale yellow.
        foreach (var (x, foot, width, haze) in ((int, int, int, float)[])
            [(60, 650, 60, 0.62f), (226, 640, 40, 0.74f), (850, 640, 48, 0.7f), (936, 668, 84, 0.5f), (1040, 650, 52, 0.66f)])
            canvas.BudTower(x, foot, width, width * 2.1f, Stone.Mix(Hex("FFDC9C"), haze));
        foreach (var (foot, size, color) in ((int, int, string)[])[(652, 40, "F0C880"), (690, 58, "B4B870"), (740, 80, "4C9470")])
        {
            for (var x = -60; x < 1140; x += size * 2)
                canvas.Leafage(Around(x, foot + x * 7 % 29, size * 2.8f, size * 1.5f), size * 0.26f, Hex(color));
            // The mist covers the foot of each row before the next, nearer row is drawn.
            canvas.Oval(540, foot + size * 0.6f, 760, size * 0.45f, Hex("FFECB8", 160), blur: 20);
        }
    }

    static void Pool(SKCanvas canvas)
    {
        canvas.Box(new(-10, 860, 1090, 2170), 0, Colors("E4ECC0 B0E4C8 54C0AC 1C9888 107468 0C5858 0A3C48"));
        canvas.Box(new(-10, 900, 1090, 1040), 0, Hex("1C7484", 190), Hex("1C7484", 0)); // the terrace, upside down
        var chance = new Random(3);
        for (var i = 0; i < 200; i++)
        {
            var near = i / 200f;
            float half = (14 + 70 * near) * chance.Between(0.4f, 1.2f);
            var color = i % 3 == 0 ? Hex("0C4C54", 70) : Hex("FFE4A8", (byte)(160 - 120 * near));
            // Squaring near crowds the ripples towards the far shore: halfway through the loop, y
            // is only about 1216 of a range from 908 to 2126. They also grow longer and thicker as
            // they come closer.
            canvas.Oval(chance.Next(1080), 908 + near * near * 1230, half, 1.4f + 3.4f * near, color);
        }
    }

    static void Causeway(SKCanvas canvas)
    {
        canvas.Oval(560, 1080, 190, 150, Hex("0C4C5C", 110), blur: 22);
        // The unlit version. It is part of the recorded land, and Sunrise lays a lit one over it.
        Way(canvas, Stone.Mix(Plum, 0.22f));
    }

    /// <summary>It lies flat, and grows narrow towards the horizon.</summary>
    static float HalfWay(float y) => 100 * (y - WayHorizon) / (WayTop - WayHorizon);

    /// <summary>Steps down to the water, then flat slabs as far as the dance floor.</summary>
    static void Way(SKCanvas canvas, SKColor stone)
    {
        const int rows = 9, columns = 4;
        using (new SKAutoCanvasRestore(canvas))
        {
            // The far half of the dance floor's rim. Way is cut off there, so that the lit
            // version, drawn after the floor, doesn't spill onto it. Invariant writes 216.2 with a
            // point under any culture, which path data needs.
            using var floor = Svg(FormattableString.Invariant($"M{FloorX - FloorHalf} {FloorY}a{FloorHalf} {FloorHalf * 0.46f} 0 0 1 {FloorHalf * 2} 0Z"));
            canvas.ClipPath(floor, SKClipOperation.Difference, antialias: true);
            // Kerb, joints and slabs lie on top of each other; what shows between the slabs is the
            // layer for the joints.
            using (var kerb = Across(0, rows, -1.09f, 1.09f)) canvas.Shape(kerb, stone.Lighter(0.3f), stone.Lighter(0.12f));
            using (var joints = Across(0, rows, -1, 1)) canvas.Shape(joints, stone.Mix(Plum, 0.3f));
            for (var row = 0; row < rows; row++)
                for (var column = 0; column < columns; column++)
                {
                    // Sides run from -1 to 1 across the way. The first column spans -0.98 to -0.52
                    // and the next starts at -0.48, so a joint of 0.04 remains.
                    using var slab = Across(row + 0.05f, row + 0.95f, column * 2f / columns - 0.98f, (column + 1) * 2f / columns - 1.02f);
                    var tone = (row + column) % 2 == 0 ? stone.Lighter(0.36f) : stone.Mix(Plum, 0.06f);
                    canvas.Shape(slab, tone.Lighter(0.1f), tone);
                }
            canvas.Box(new(560 - HalfWay(WayTop), WayTop, 560 + HalfWay(WayTop), WayTop + 22), 0, Plum.WithAlpha(90), Plum.WithAlpha(0)); // below the last step
        }
        // Outside the block above, so the clip no longer applies to the stairs.
        canvas.StoneStairs([new(560, 820, 170), new(560, 912, 196)], stone);

        static SKPath Across(float from, float to, float left, float right)
        {
            // Each edge takes its width from its own y, so the piece becomes a trapezium that is
            // narrower at the top.
            float top = RowAt(from), bottom = RowAt(to);
            return Polygon(
                new(560 + left * HalfWay(top), top), new(560 + right * HalfWay(top), top),
                new(560 + right * HalfWay(bottom), bottom), new(560 + left * HalfWay(bottom), bottom));
        }

        // Rows of equal depth look shorter the farther away they are, so the inverse of the
        // distance to the horizon is interpolated, not y itself. Row 0 is at 914 and row 9 at
        // 1240, but row 4.5 is at about 1024 instead of the midpoint 1077.
        static float RowAt(float row) => WayHorizon + 1 / float.Lerp(1 / (WayTop - WayHorizon), 1 / (1240 - WayHorizon), row / rows);
    }

    /// <summary>The jungle takes back the ends of the terrace.</summary>
    static void Undergrowth(SKCanvas canvas)
    {
        // The palms come before the bushes, which hide the foot of their trunks.
        canvas.FeatherPalm(150, 870, 330, isThirsty: false);
        canvas.FeatherPalm(60, 900, 440, isThirsty: false);
        foreach (var (x, y, width, height) in ((int, int, int, int)[])
            [(150, 760, 130, 60), (20, 780, 200, 150), (60, 880, 270, 130), (170, 916, 150, 60), (1040, 860, 330, 170), (930, 930, 200, 70)])
            canvas.Leafage(Around(x, y, width, height), 22, Leaf.Mix(DeepLeaf, 0.25f));
        foreach (var (x, y, size) in ((int, int, int)[])[(176, 940, 90), (80, 960, 120), (1000, 970, 130)])
            canvas.Fern(x, y, size, Hex("6CC060"));
    }

    /// <summary>One dances to the floor: left, right, left.</summary>
    static void SteppingStones(SKCanvas canvas)
    {
        // The stones grow as they come closer and lie left and right in turn; the test for x < 400
        // turns the foot to match, so a moved stone may need another look at it.
        foreach (var (x, y, half) in ((int, int, int)[])[(470, 1776, 74), (330, 1842, 86), (500, 1926, 98), (340, 2020, 112), (530, 2130, 126)])
        {
            canvas.DancingStone(x, y, half, 26);
            using var ground = canvas.OnDancingStone(x, y);
            canvas.BareFoot(0, 0, half, x < 400 ? -14 : 14);
        }
    }

    static void Lotuses(SKCanvas canvas)
    {
        // All leaves come before all flowers, so no leaf covers a stalk.
        foreach (var (x, y, size) in ((int, int, int)[])
        [
            (60, 1130, 90), (120, 1180, 70), (1010, 1130, 100), (970, 1176, 80), (40, 1700, 170), (130, 1800, 190), (980, 1740, 200),
            (850, 1830, 180), (760, 1930, 150),
        ])
            canvas.LotusLeaf(x, y, size, Leaf);
        foreach (var (x, y, height) in ((int, int, int)[])
        [
            (1000, 1120, 80), (70, 1120, 80), (60, 1790, 240), (150, 1900, 170), (1010, 1850, 290), (900, 1880, 190), (-10, 2100, 300),
            (960, 2130, 260),
        ])
            canvas.SunriseLotus(x, y, height, Hex("FF7C9C"));
    }

    static void LitFloor(SKCanvas canvas)
    {
        // A round glow in the squashed ground plane becomes an ellipse that fits the floor; 430
        // stays inside its radius of 470.
        using var ground = canvas.OnDancingStone(FloorX, FloorY);
        canvas.Glow(0, 0, 430, Hex("FFF4B0", 190), Hex("FFD860", 90), Hex("FFD860", 0));
    }

    static void Canopy(SKCanvas canvas)
    {
        // A plain block closes the top of the picture, and the leaves hide its lower edge.
        canvas.Box(new(-10, -250, 1090, -130), 0, Hex("1C6450"));
        foreach (var (x, y, width, height) in ((int, int, int, int)[])
        [
            (540, -250, 1200, 160), (500, -170, 700, 130), (60, -90, 460, 300), (330, -150, 460, 200), (720, -130, 520, 260), (1000, -40, 420, 360),
        ])
            canvas.Leaves(x, y, width, height, 54, Hex("2A8C58"));
    }

    static void Temple(SKCanvas canvas, bool isWorn) => Shaded(canvas, isWorn, () =>
    {
        // Together with Translate this puts the point (565, 744) on (560, 824) at 1.16 times the
        // size. Everything below uses the coordinates from before that move, also the leaves and
        // climbers of the worn state.
        using var place = canvas.At(560, 824, scale: 1.16f);
        canvas.Translate(-565, -744);
        canvas.SunriseTemple(565, 744, isWorn);
        if (!isWorn)
        {
            // The four colours are spread evenly over the radius of 520: warm light in the middle,
            // nothing at about 347, and a plum shade at the rim.
            StandingArt.Over(canvas, new(300, 240, 830, 780), SKShader.CreateRadialGradient(
                new(565, 414), 520, [Hex("FFF4B0", 130), Hex("FFD070", 50), Plum.WithAlpha(0), Plum.WithAlpha(90)], SKShaderTileMode.Clamp));
            canvas.Glow(565, 650, 84, Hex("FFFCDC", 240), Hex("FFEC90", 90), Hex("FFE078", 0));
            return;
        }
        foreach (var turn in (int[])[-70, 74, -34, 38, 0]) canvas.JungleLeaf(565, 312, 64, turn, turn * 0.006f, Leaf, JungleLeafCut.Banana);
        canvas.Climber("M352 690Q420 620 392 540T470 450T450 396", 20, Leaf);
        canvas.Climber("M700 676Q640 560 690 500T610 380", 18, Leaf);
    });

    static void Canoe(SKCanvas canvas, bool isWorn)
    {
        // Shadow and ripples stay outside Shaded, so the water keeps its colours in both states.
        canvas.Oval(286, 1018, 120, 15, Hex("0C4C60", 150), blur: 7);
        // The waterline is y = 1020. The clip cuts off whatever part of the canoe lies below it.
        using (canvas.Inside(new SKRect(136, 826, 436, 1020)))
        Shaded(canvas, isWorn, () =>
        {
            using var place = canvas.At(286, isWorn ? 1016 : 1026);
            if (isWorn)
            {
                canvas.SinkingCanoe(240, Hex("2468C8"));
                return;
            }
            canvas.Canoe(240, Hex("2468C8"));
            for (var i = 0; i <= 16; i++)
            {
                var x = -112 + i * 14;
                // The cosine runs through 1, 0, -1, 0 and makes a wave of four blossoms; the
                // square raises the ends by about 17.6, to follow the curve of the hull.
                canvas.Blossom(x, -42 + 12 * MathF.Cos(i * MathF.PI / 2) - x * x * 0.0014f, 9, i % 2 == 0 ? Marigold : Red);
            }
        });
        // The counterpart of the clip above: only the front half of each ripple shows, below the
        // waterline.
        foreach (var (half, depth, alpha) in ((int, int, byte)[])[(92, 5, 150), (124, 11, 70)])
            using (canvas.Inside(new SKRect(136, 1020, 436, 1050))) canvas.OvalLine(286, 1019, half, depth, 3, White.WithAlpha(alpha));
    }

    /// <summary>Tilda remembers him tiny: so are his stool and his blanket.</summary>
    static void Moti(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(736, 1274, scale: 1.1f);
        if (isWorn)
        {
            // It multiplies with the 1.1 above, so stool, blanket and bell are drawn at 1.375.
            canvas.Scale(1.25f);
            using var weather = canvas.Weathered(true);
            canvas.GroundShadow(0, -4, 70);
            canvas.Body("M-54-78L-66-8Q0 14 66-8L54-78Z", Hex("3C8CD8"));
            canvas.Oval(0, -78, 56, 16, Hex("FFE0A0"));
            Blanket(canvas, 0, -90);
            canvas.Thing("bell", 0, -114, 50, shadow: 3);
            return;
        }
        canvas.HappyElephant();
        // The same blanket as on the stool, only placed higher, on the elephant's back.
        Blanket(canvas, -4, -252);
    }

    static void Blanket(SKCanvas canvas, float x, float y)
    {
        using var place = canvas.At(x, y);
        canvas.Body("M-38 2Q0-10 38 2L42 60Q0 72-42 60Z", Red);
        canvas.Body("M-41 50Q0 62 41 50L42 60Q0 72-42 60Z", Marigold, slant: 0);
        // The fringe follows the hem: the ball at -38 hangs about 5.8 higher than one in the
        // middle would.
        for (var i = -38; i <= 38; i += 12) canvas.Ball(i, 68 - i * i * 0.004f, 5, Hex("FFF4A0"), Marigold);
        // SrcIn keeps only the outline of the picture and fills it with this one colour.
        using var emblem = SKColorFilter.CreateBlendMode(Hex("FFE27A"), SKBlendMode.SrcIn);
        canvas.Thing("elephant", 0, 27, 46, filter: emblem);
    }

    /// <summary>He has booked the whole leaf.</summary>
    static void TigerOnHoliday(SKCanvas canvas, bool isWorn)
    {
        // The squash is only for leaf and shadow; it ends before parasol and tiger, which stand
        // upright.
        using (canvas.At(266, 1190))
        {
            canvas.Scale(1, 0.76f);
            canvas.Oval(4, 20, 100, 24, Hex("0C4C60", 150), blur: 9);
            canvas.LotusLeaf(0, 0, 208, Leaf);
        }
        canvas.Parasol(340, 1186, 112, Marigold, hasCloth: !isWorn, lean: 8);
        if (isWorn)
        {
            canvas.Stand("luggage", 264, 1192, 100);
            canvas.Thing("paw-prints", 206, 1184, 44);
            return;
        }
        using var seat = canvas.At(240, 1194, scale: 0.74f);
        canvas.TigerAtLeisure();
    }

    static void DancingMaster(SKCanvas canvas, bool isWorn)
    {
        // The stone belongs to both states, so it is drawn before the choice.
        canvas.DancingStone(540, 1446, 92, 26);
        if (!isWorn)
        {
            using var stage = canvas.At(540, 1446, scale: 0.9f);
            canvas.DancingPeacock();
            return;
        }
        using var weather = canvas.Weathered(true);
        // The feathers are fanned around one point and come before the drum, which hides their
        // lower ends.
        foreach (var turn in (int[])[-34, 30, -4]) TailFeather(canvas, 540, 1416, turn);
        canvas.Thing("drum", 540, 1404, 104, shadow: 4);
    }

    static void TailFeather(SKCanvas canvas, float x, float y, float turn)
    {
        // Feathers turn about the lower end of the quill, which is the origin here.
        using var place = canvas.At(x, y, turn);
        canvas.Rod(0, 0, 0, -100, 5, Hex("C8D86C"));
        canvas.Body("M0-76Q-30-96-22-126Q-12-146 0-148Q12-146 22-126Q30-96 0-76Z", Hex("3CD084"));
        canvas.Oval(0, -116, 13, 17, Hex("FFE25C"));
        canvas.Oval(0, -112, 9, 11, Hex("3C7CE8"));
    }
}

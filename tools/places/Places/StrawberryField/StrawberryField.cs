/*
 * Sets out a moonlit strawberry valley as one place with two looks. The constructor registers the
 * objects, lights and glimmers with their numbers and drawing routines, and DrawLand paints the
 * scene before the window light is on. Field is recorded once as ByLamplight; DrawLand and
 * WindowLight both replay it darkened and then reveal parts of it. Lane, beds, plants and flour
 * take their geometry from Trail, mostly through Band, so they bend and widen together.
 * DrawFestive adds lanterns and fireflies.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;
using static Velmora.Places.WaitingLooks;

namespace Velmora.Places;

/// <summary>A midsummer night under the strawberry moon, in a valley where the plants are as large as trees. Somebody has spread flour on the path, and the bee keeps watch.</summary>
sealed class StrawberryField : Place
{
    const float MoonRadius = 262;

    static readonly SKColor Plum = Sunlight.Plum, Cream = Hex("FFF4E2"), Wood = Hex("D8966A"), Red = Hex("F0324E"), Leaf = Hex("58B868");

    const float HouseX = 572, HouseFoot = 884, HouseSize = 1.3f;

    /// <summary>
    /// The lamp inside the house, from which WindowLight casts its long shadows.
    /// </summary>
    static readonly SKPoint Hearth = new(HouseX, 760);

    /// <summary>
    /// Each stop is a middle x, a y and a width, from the doorstep to the foreground. The width
    /// grows from 120 to 340, so anything measured as a share of it gets its perspective for free.
    /// </summary>
    static readonly LaneStop[] Trail = [.. LaneArt.Smooth(
    [
        new(572, 878, 120), new(560, 930, 122), new(500, 1000, 126), new(505, 1090, 146), new(580, 1190, 170),
        new(600, 1290, 196), new(580, 1400, 226), new(570, 1570, 280), new(540, 1780, 340),
    ])];

    /// <summary>
    /// Shared by the bee and the rabbit, so a change here alters both faces.
    /// </summary>
    static readonly Face Friendly = new(Hex("A05A34")) { EyesApart = 15, EyeSize = 11.5f, BrowWidth = 0, Smile = 7, MouthY = 19 };

    /// <summary>
    /// Its root is the origin and it rises 84 from there. The bee wears it as wings, the rabbit as
    /// ears.
    /// </summary>
    static readonly SKPath Wing = Svg("M0 0C-34-24-30-84 0-84S34-24 0 0Z");

    /// <summary>The field as the house's windows show it.</summary>
    static readonly Lazy<SKPicture> ByLamplight = new(() => NightRevealArt.Recorded(Field));

    /// <summary>
    /// The boxes are in scene coordinates, and the routines place themselves with numbers of their
    /// own: the tulip's foot is at (340, 1038), its box ends at 1044. Whoever moves one has to move
    /// the other, and the matching entry in WindowLight's shadows.
    /// </summary>
    public StrawberryField()
    {
        Light(1, WindowLight);
        Object(8, new(160, 440, 300, 950), Asleep(Bee));
        // At a scale of 1.3 the house is about 585 wide and 611 high. With its foot at 884 it
        // therefore fills this box almost to the edges.
        Object(1, new(272, 270, 872, 904), Asleep((canvas, isWorn) =>
        {
            using var place = canvas.At(HouseX, HouseFoot, scale: HouseSize);
            canvas.BerryHouse(0, 0, isWorn);
        }));
        Object(7, new(730, 846, 920, 1006), Asleep(Tractor));
        Object(5, new(286, 834, 396, 1044), Asleep(Tulip));
        Object(2, new(160, 1040, 536, 1296), Asleep(Strawberries));
        Object(4, new(690, 1020, 910, 1240), Asleep(Rabbit));
        Object(6, new(524, 1148, 634, 1312), Asleep(CreamBucket));
        Object(3, new(634, 1218, 920, 1522), Asleep(Basket));
        Light(6, Flour);
        // Sits on the lantern in the hive, which Bee draws 219 above its foot at 946.
        Glimmer(8, 229, 728, 26, Hex("FFE9A0", 130));
        Glimmer(7, 744, 940, 22, Hex("FFF0A0", 130), 0.5f);
        Light(8, BootPrints);
    }

    static Action<SKCanvas, bool> Asleep(Action<SKCanvas, bool> draw) => InTheDark(draw, Hex("E4E6FF"));

    /// <summary>
    /// The last two shadows in WindowLight belong to these spots and repeat their coordinates.
    /// </summary>
    public override SKPoint[] Feet { get; } = [new(246, 1508), new(452, 1512)];

    public override void DrawLand(SKCanvas canvas)
    {
        Overcast(canvas);
        // Each channel is multiplied by the first colour and raised by the second, so the hills
        // lose contrast and turn blue: white becomes about (116, 168, 192).
        using (var dusk = new SKPaint { ColorFilter = SKColorFilter.CreateLighting(Hex("6C9098"), Hex("081828")) })
        {
            canvas.SaveLayer(dusk);
            Distance(canvas);
            canvas.Restore();
        }
        using var night = new SKPaint { ColorFilter = ColorChange.Mute(0.24f, 0.42f, 0.54f, 0.66f) };
        // The first use of the value records the field. It holds neither sky nor hills, so both
        // have to be painted before it.
        canvas.DrawPicture(ByLamplight.Value, night);
        // Both patches come from the recording that was just drawn dark, so their shapes line up
        // with it exactly.
        canvas.Reveal(850, 900, 600, Hex("AC8470"), ByLamplight.Value); // the last of the day
        canvas.Reveal(500, 1130, 460, Hex("8CACC4"), ByLamplight.Value); // and the first of the moon
        using SKPath lane = Band(-0.46f, 0.46f);
        // The sheen runs out to full transparency, and its band is a little narrower than the
        // lane, which leaves the blur some room at the edges.
        using var silver = Strokes.Fill(870, 1640, Hex("FFF4D0", 190), Hex("C8ECF0", 120), Hex("A0D8E8", 0));
        silver.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 12);
        canvas.DrawPath(lane, silver);
    }

    /// <summary>The moon is pale as long as nobody is at home to see it.</summary>
    static void Overcast(SKCanvas canvas)
    {
        canvas.Backcloth(-240, 780, Colors("10203E 17365A 2A6478 78A094 F0C88C FFB070"));
        canvas.Glow(860, 740, 560, Hex("FFE0A0", 200), Hex("FFB070", 110), Hex("FFB070", 0));
        // A fixed seed puts the stars in the same places each time the sky is drawn.
        var random = new Random(5);
        for (var i = 0; i < 50; i++)
            canvas.Disc(random.Next(1080), random.Next(-240, 260), random.Between(1, 3), White.WithAlpha((byte)random.Next(60, 170)));
        canvas.Glow(300, 310, 420, Hex("E8F4E0", 150), Hex("A8D0C8", 60), Hex("A8D0C8", 0));
        canvas.Ball(300, 310, 150, Hex("FFFBE4"), Hex("D8D8B8"));
        foreach (var (x, y, half, high) in ((int, int, int, int)[])[(330, 366, 230, 15), (180, 396, 200, 20), (930, 570, 230, 11), (990, 590, 170, 15)])
            canvas.Oval(x, y, half, high, Hex("3A7480", 190), blur: 9);
    }

    static void Field(SKCanvas canvas)
    {
        // From far to near: each step covers the feet of the one before. The closing box darkens
        // the bottom edge over all of them.
        Ground(canvas);
        Lane(canvas);
        Rows(canvas);
        Valley(canvas);
        Foreground(canvas);
        canvas.Box(new(0, 1500, 1080, SceneFrame.Bottom), 0, Hex("1E1858", 0), Hex("1E1858", 84));
    }

    /// <summary>A house in which somebody is at home lights all the rows that lead to it.</summary>
    static void WindowLight(SKCanvas canvas)
    {
        // Paints the scene afresh from the back, because the sky and the moon differ from those in
        // Overcast. The field follows, first dark and then revealed around the house.
        Sky(canvas);
        Moon(canvas);
        Distance(canvas);
        using (var night = new SKPaint { ColorFilter = ColorChange.Mute(0.7f, 0.36f, 0.5f, 0.74f) }) canvas.DrawPicture(ByLamplight.Value, night);
        canvas.Reveal(Hearth.X, 1060, 980, Hex("FFE4B0"), ByLamplight.Value);
        // Plus adds the glow to the colours beneath, so it can only brighten them. The layer is
        // needed to blend the glow as a whole, and the clip keeps it off everything above 880.
        using (var warm = new SKPaint { BlendMode = SKBlendMode.Plus })
        {
            canvas.SaveLayer(warm);
            using (canvas.Inside(new SKRect(0, 880, 1080, 1900))) canvas.Glow(HouseX, 900, 620, Hex("F86838", 46), Hex("F04838", 30), Hex("E03040", 0));
            canvas.Restore();
        }
        // Pairs of an angle and a strength. The beams peak at 20, 50, 82 to 98, 130 and 160, with
        // dips between them, and the half from 180 to 360 stays at 0, so no light goes up into the
        // sky.
        canvas.LightFan(new(HouseX, 840), 760, Hex("FF8A48"), (0, 0), (20, 44), (34, 8), (50, 60), (64, 10), (82, 64), (98, 64), (116, 10), (130, 60), (146, 8), (160, 44), (180, 0), (360, 0));
        // Each entry is the foot of something in the scene and half the width of its shadow. The
        // rabbit needs two, 752 for himself and 856 for the post of his board. The house has none,
        // since the light comes from it.
        foreach (var (x, y, half) in ((int, int, int)[])
            [(226, 946, 30), (340, 1036, 22), (826, 998, 66), (344, 1284, 150), (752, 1226, 50), (856, 1226, 12), (576, 1302, 38), (778, 1504, 116), (246, 1510, 40), (452, 1512, 40)])
            canvas.LongShadow(Hearth, x, y - 4, half, 60 + y * 0.07f, Hex("1C1450"));
    }

    static void Sky(SKCanvas canvas)
    {
        canvas.Backcloth(-100, 760, Colors("1F2F8C 3558BC 6C86DC C8A8E0 FFB8B4"));
        var random = new Random(5);
        for (var i = 0; i < 110; i++)
            canvas.Disc(random.Next(1080), random.Next(-240, 520), random.Between(1, 3.6f), White.WithAlpha((byte)random.Next(90, 240)));
        foreach (var (x, y, size) in ((int, int, int)[])[(900, 150, 18), (560, 90, 13), (985, 420, 14), (90, 60, 15)])
            canvas.Spark(x, y, size, Cream);
    }

    /// <summary>In June it's called the strawberry moon. Its craters look like seeds.</summary>
    static void Moon(SKCanvas canvas)
    {
        canvas.Glow(360, 470, 640, Hex("FFC8B0", 230), Hex("FF9AA8", 90), Hex("FF9AA8", 0));
        canvas.Ball(360, 470, MoonRadius, Hex("FFE8C8"), Hex("FF5C78"));
        for (var row = -3; row <= 3; row++)
            for (var i = -3; i <= 3; i++)
            {
                // Odd rows are shifted by half a step, so the seeds sit in the gaps of their
                // neighbours. For negative odd rows the remainder is -1, and the shift goes to the
                // left.
                var spot = new SKPoint((i + row % 2 * 0.5f) * 74, row * 66);
                // Keeps the seeds 24 away from the rim. In row 3, at a height of 198, an x of 111
                // is 227 from the middle and stays, while 185 is 271 away and is dropped.
                if (spot.Length > MoonRadius - 24) continue;
                canvas.Oval(360 + spot.X, 470 + spot.Y, 9, 14, Hex("E85878", 100), blur: 2);
                canvas.Oval(362 + spot.X, 473 + spot.Y, 6, 10, Hex("FFF8E0", 130), blur: 2);
            }
        foreach (var (x, foot, width) in ((int, int, int)[])[(70, 690, 330), (985, 700, 420), (800, 690, 260)])
            canvas.Cumulus(x, foot, width, Hex("FFE6DC"), Hex("A890DC"));
        foreach (var (x, y, half) in ((int, int, int)[])[(200, 430, 190), (470, 585, 150), (930, 300, 170)])
            canvas.Oval(x, y, half, 9, Hex("FFE8F0", 130), blur: 6);
    }

    static void Distance(SKCanvas canvas)
    {
        canvas.Hill(new(690, 26, 2), Hex("9C94DC"), Hex("6A78C0"), edge: 3);
        // The hedge follows the same curve as its hill, but 2 lower, so that no gap shows beneath
        // the leaves. The nearer one sits 10 lower.
        Hedgerow(canvas, new(692, 26, 2), 13, Hex("6A7CC4"));
        canvas.Hill(new(742, 20, 5), Hex("78B4B8"), Hex("3E7E9A"), edge: 4);
        Hedgerow(canvas, new(752, 20, 5), 20, Hex("4A90A0"));
    }

    static void Hedgerow(SKCanvas canvas, Ridge ridge, float size, SKColor leaves)
    {
        // Seeding with the size gives each hedge a pattern of its own that comes out the same in
        // both looks of the scene.
        var random = new Random((int)size);
        for (var x = -10f; x < 1100; x += size * random.Between(0.2f, 0.6f))
        {
            // Two waves of different length make the height swing between -0.5 and 2.7 sizes.
            // Where it falls to 0.3 or less no tuft is drawn, which opens gaps in the hedge.
            var tall = 1.1f + MathF.Sin(x / size / 3.3f) + 0.6f * MathF.Sin(x / size);
            if (tall > 0.3f) canvas.Tuft(x, ridge.At(x) - size * tall * random.Between(0, 0.7f), size * random.Between(0.5f, 0.9f), leaves, random);
        }
    }

    static void Ground(SKCanvas canvas)
    {
        using var field = Svg("M-90 906Q250 858 572 866T1170 890V2300H-90Z");
        canvas.Shape(field, Colors("D8E094 8CBC7C 5C9C78 4C8878 40747C"));
        canvas.ShapeLine(field, 12, Hex("FFF2C0", 190), blur: 4);
    }

    static void Lane(SKCanvas canvas)
    {
        // Band goes down the trail along one share of its width and back up along the other. From
        // -0.5 to 0.5 is the whole lane, and larger shares lie in the field beside it.
        using var lane = Band(-0.5f, 0.5f);
        // Drawn before the lane itself, so that only the outer half of the line remains as a soft
        // edge.
        canvas.ShapeLine(lane, 20, Plum.WithAlpha(80), blur: 8);
        canvas.Shape(lane, Colors("FFEFD4 FAD2B0 E8B0AC CC98B8 9474BC"));
        foreach (var side in (float[])[-0.27f, 0.21f])
        {
            using var rut = Band(side - 0.06f, side + 0.06f);
            canvas.ShapeLine(rut, 8, Plum.WithAlpha(40), blur: 5);
            canvas.Shape(rut, Plum.WithAlpha(24));
        }
        // The pebbles are strewn over a plain rectangle, and this clip takes away those that miss
        // the lane. Their size grows with y, about fivefold at 2100 against twofold at 840.
        using var clip = canvas.Inside(lane);
        var random = new Random(6);
        for (var i = 0; i < 260; i++)
        {
            float x = random.Next(250, 800), y = random.Next(820, 2100), size = y / 420 * random.Between(0.4f, 1.6f);
            canvas.Oval(x + 1, y + 2, size * 1.6f, size, Plum.WithAlpha(90));
            canvas.Oval(x, y, size * 1.5f, size * 0.8f, Hex("FFE0D4", 170));
        }
        using var way = Svg("M470 2100Q560 1850 520 1700T600 1520");
        canvas.Tracks(way, 20, Plum.WithAlpha(90));
    }

    /// <summary>A part of the trail, between two shares of its width.</summary>
    static SKPath Band(float left, float right) => Polygon(
    [
        .. Trail.Select(stop => new SKPoint(stop.X + stop.Width * left, stop.Y)),
        .. Trail.Reverse().Select(stop => new SKPoint(stop.X + stop.Width * right, stop.Y)),
    ]);

    /// <summary>Leafy beds that swing along with the lane.</summary>
    static void Rows(SKCanvas canvas)
    {
        // The outermost beds come first, so those closer to the lane overlap them.
        foreach (var side in (int[])[-1, 1])
            for (var row = 5; row >= 0; row--)
            {
                // A bed is 0.7 wide and the next one starts 0.92 further out, which leaves a
                // furrow of 0.22. The first runs from 0.66 to 1.36, clear of the lane's edge at
                // 0.5.
                float inner = side * (0.66f + row * 0.92f), outer = inner + side * 0.7f;
                using SKPath bed = Band(inner, outer), crest = Band(inner + side * 0.14f, inner + side * 0.4f);
                using (canvas.At(6, 12)) canvas.ShapeLine(bed, 16, Hex("5A2C58", 70), blur: 8);
                canvas.Shape(bed, Colors("A4DC84 78CC7C 54B078 3C9478"));
                // The blur belongs to the layer, so the crest is softened as one piece when
                // Restore puts it down.
                using var soft = new SKPaint { ImageFilter = SKImageFilter.CreateBlur(9, 9) };
                canvas.SaveLayer(soft);
                canvas.Shape(crest, Hex("DCF89C", 130), Hex("B8EC8C", 100));
                canvas.Restore();
                // Half of 0.7, the middle of the bed.
                Plants(canvas, inner + side * 0.35f);
            }
    }

    /// <summary>One behind the other along a bed, which lies at this share of the trail's width.</summary>
    static void Plants(SKCanvas canvas, float share)
    {
        // Random takes the absolute value of a negative seed, so the beds on the left and right
        // start from the same sequence.
        var random = new Random((int)(share * 100));
        // The step widens with nearness, from 10 at 880 to almost 33 at 1800. It would be zero at
        // 480, so a start there or above would keep the loop from ending.
        for (var y = 880f; y < 1800; y += y / 40 - 12)
        {
            // The nearest stop stands in for the exact width at this height, which is close enough
            // because Trail has been smoothed.
            var stop = Trail.MinBy(it => MathF.Abs(it.Y - y));
            var (x, size) = (stop.X + stop.Width * share, stop.Width * 0.36f);
            // Outer beds run off the scene, and plants out there would only cost time.
            if (x is < -60 or > 1140) continue;
            for (var i = -1; i < 2; i++)
                canvas.BerryLeaf(x + i * size * 0.5f, y + random.Next(8), size * random.Between(0.8f, 1.1f), i * 50 + random.Next(-20, 20), Hex("80D07C").Mix(Hex("5CB87A"), random.NextSingle()));
        }
    }

    /// <summary>Plants as high as trees stand on both sides.</summary>
    static void Valley(SKCanvas canvas)
    {
        foreach (var side in (int[])[-1, 1])
        {
            using var place = canvas.At(540, 0);
            // The origin is the middle of the scene, so a scale of -1 mirrors the same list to the
            // other side: 610 stands at 1150 and at -70.
            canvas.Scale(side, 1);
            foreach (var (x, y, length, turn) in ((int, int, int, int)[])[(610, 330, 250, 150), (640, 90, 270, 128), (560, -90, 250, 110), (610, 560, 190, -150), (620, 820, 200, 170), (630, 1060, 200, -170), (610, 700, 170, -110), (620, 940, 170, 140)])
                canvas.GiantLeaf(x, y, length, turn, Hex("48A878"), flatness: 0.94f);
        }
    }

    /// <summary>So near that one could pick them.</summary>
    static void Foreground(SKCanvas canvas)
    {
        // The index counts the rows from the back. Each further row starts 26 further out and has
        // larger, bluer leaves. The innermost leaf of the first row stands 250 from the middle,
        // which keeps the lane in view, and it is drawn last so that it lies on top.
        foreach (var (row, y) in new[] { 1724, 1810, 1900 }.Index())
            foreach (var side in (int[])[-1, 1])
                for (var i = 4; i >= 0; i--)
                    canvas.BerryLeaf(524 + side * (250 + row * 26 + i * 92), y - i % 2 * 26, 176 + row * 20, (i * 37 + row * 53) % 60 - 30 + side * 8, Hex("58BC84").Mix(Hex("2E8C88"), row * 0.3f));
        foreach (var (x, y, size, turn) in ((int, int, int, int)[])
            [(70, 1800, 190, 24), (-10, 1790, 200, -14), (150, 1880, 190, 52), (20, 1960, 220, 10), (130, 2040, 220, 48), (20, 2140, 240, 0),
                (1000, 1800, 190, -20), (1090, 1790, 200, 16), (930, 1886, 190, -54), (1070, 1960, 220, -8), (950, 2040, 220, -46), (1060, 2140, 240, 0)])
            canvas.BerryLeaf(x, y, size, turn, Hex("3FA48A"));
        foreach (var (x, y, size, turn) in ((int, int, int, int)[])
            [(60, 1806, 128, -14), (1016, 1816, 138, 10), (60, 2060, 150, 8), (1010, 2070, 150, -8)])
        {
            // The dark blur, shifted down to the right, lifts the berry off the leaves behind it.
            canvas.Oval(x + 10, y + 12, size * 0.4f, size * 0.46f, Hex("1E1858", 120), blur: 12);
            canvas.MoonBerry(x, y, size, turn);
        }
    }

    /// <summary>Tonight, the thief will leave footprints.</summary>
    static void Flour(SKCanvas canvas)
    {
        // Stays well inside the lane and fades out towards the player, so it has no hard edge in
        // front.
        using var flour = Band(-0.24f, 0.22f);
        using var paint = Strokes.Fill(800, 1400, Hex("FFFBF0", 240), Hex("FFF8F0", 220), Hex("FFF0F4", 150), Hex("FFF0F8", 0));
        paint.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 9);
        canvas.DrawPath(flour, paint);
    }

    /// <summary>Big boots. They go right through the flour.</summary>
    static void BootPrints(SKCanvas canvas)
    {
        Walk(canvas, "M640 812C570 850 486 900 472 965C466 1040 550 1090 590 1160Q606 1200 600 1240");
    }

    static void Walk(SKCanvas canvas, string svg)
    {
        using var way = Svg(svg);
        using var measure = new SKPathMeasure(way);
        // Starts a little way in and changes feet with each print.
        for (var (along, side) = (4f, 1); along < measure.Length; side = -side)
        {
            measure.GetPositionAndTangent(along, out var spot, out var ahead);
            // Perspective: about 0.35 where the path begins at 812, and 2 at its end at 1240. The
            // stride is 32 times this, so a path has to stay below 720, or the loop would not move
            // forward.
            var size = (spot.Y - 720) / 260;
            // A print is drawn with its toe upwards, while an angle of 0 points to the right. The
            // extra 90 degrees turn the toe into the direction of travel.
            using (canvas.At(spot.X, spot.Y, 90 + float.RadiansToDegrees(MathF.Atan2(ahead.Y, ahead.X)), size)) BootPrint(canvas, side * 9);
            along += 32 * size;
        }
    }

    static void BootPrint(SKCanvas canvas, float x)
    {
        canvas.Box(new(x - 6, -17, x + 6, 4), 6, Hex("A878A8", 170));
        canvas.Box(new(x - 5, 7, x + 5, 15), 4, Hex("A878A8", 170));
        // Three bars across the sole, at -11, -6 and -1. The heel gets none.
        for (var tread = -11; tread < 2; tread += 5) canvas.Straight(x - 4, tread, x + 4, tread, 1.4f, White.WithAlpha(150));
    }

    /// <summary>Her tower overlooks the field; she wears a nightcap, but she doesn't sleep.</summary>
    static void Bee(SKCanvas canvas, bool isAway)
    {
        using var place = canvas.At(229, 946);
        canvas.GroundShadow(0, 0, 46);
        using (canvas.Fading(isAway)) HiveStand(canvas);
        // Nothing of the upright hive may follow here, so this branch draws the fallen one with a
        // pair of eyes and leaves.
        if (isAway) // the hive has come down
        {
            using var fallen = canvas.At(-2, 10, turn: -14);
            using (canvas.Fading(true)) canvas.StrawDome(0, 0, 62, 122, 7, Hex("F6BC50"));
            canvas.EyesInTheDark(0, -46, 52);
            return;
        }
        canvas.StrawDome(0, -176, 62, 140, 7, Hex("F6BC50"));
        canvas.Oval(0, -220, 20, 17, Hex("5A2A30"));
        canvas.Disc(0, -219, 13, Hex("FFF0A8"), Hex("F6A04C")); // she keeps a light on
        // Last, so that the bee sits in front of the dome.
        using (canvas.At(-18, -422, -6, 0.74f)) NightWatch(canvas); // before the moon
    }

    /// <summary>Honey is heavy: four stout legs, braced crosswise, under a thick board.</summary>
    static void HiveStand(SKCanvas canvas)
    {
        // Back legs, braces, front legs and board follow each other from behind, and each hides
        // the ends of the ones before. The darker wood of the rear parts shows their depth.
        SKColor behind = Wood.Mix(Plum, 0.42f);
        foreach (var side in (int[])[-1, 1]) canvas.Rod(side * 32, -12, side * 30, -160, 15, behind);
        canvas.Rod(-48, -34, 46, -138, 12, behind.Lighter(0.12f));
        canvas.Rod(48, -34, -46, -138, 12, Wood.Mix(Plum, 0.2f));
        foreach (var side in (int[])[-1, 1]) canvas.Rod(side * 50, 0, side * 47, -160, 20, Wood);
        canvas.Box(new(-62, -158, 62, -142), 5, Wood, Wood.Mix(Plum, 0.4f));
        canvas.Box(new(-69, -182, 69, -156), 8, Wood.Lighter(0.36f), Wood, Wood.Mix(Plum, 0.3f));
    }

    static void NightWatch(SKCanvas canvas)
    {
        foreach (var side in (int[])[-1, 1])
            using (canvas.At(side * 24, 16, side * 64)) canvas.Shape(Wing, Hex("FFFFFF", 240), Hex("A8D8FF", 220));
        using var body = Svg("M0-16C44-16 48 30 32 54Q14 76 0 84Q-14 76-32 54C-48 30-44-16 0-16Z");
        canvas.Body(body, Hex("FFC23A"));
        // The stripes are wider than the body and are cut off at its outline.
        using (canvas.Inside(body))
            foreach (var y in (int[])[20, 48]) canvas.Oval(0, y + 6, 52, 8, Hex("5A2E5A"));
        canvas.Ball(0, -24, 42, Hex("FFEC9A"), Hex("F0A030"));
        using (canvas.At(0, -17)) canvas.Features(Friendly);
        canvas.Body("M-42-36C-42-78-4-98 34-84C68-72 82-40 74-6C62-28 54-38 41-36Q0-58-42-36Z", Hex("4A6AF0"));
        foreach (var (x, y) in ((int, int)[])[(-18, -70), (12, -78), (36, -60), (58, -48)]) canvas.Spark(x, y, 9, Hex("FFE07A"));
        using var brim = Svg("M-39-37Q0-60 39-37");
        canvas.Rod(brim, 14, Cream);
        canvas.Ball(74, -2, 12, White, Hex("FFD0C0"));
    }

    /// <summary>What pulls the harvest is one itself.</summary>
    static void Tractor(SKCanvas canvas, bool isWorn) => canvas.GrandfathersTractor(826, 1000, 168, Hex("58C088"), isWorn, it =>
    {
        using var hood = it.At(-52, -104);
        // Applied outside the berry's own turn of 90 degrees, so it flattens the hood from above
        // and leaves its length alone. The tip of the berry points to the left.
        it.Scale(1, 0.86f);
        it.MoonBerry(0, 0, 158, 90);
    }, pipe: [Plum.Lighter(0.4f), Plum], lodger: "snail");

    static void Tulip(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(340, 1038, scale: 0.78f);
        canvas.GroundShadow(0, 0, 40);
        using var faded = canvas.Fading(isWorn);
        // The wilted stem ends at (40, -136), the upright one at (0, -130). The heads below are
        // placed on these ends, so both have to change together.
        using var stem = Svg(isWorn ? "M0 0Q-14-90 2-142Q20-180 40-136" : "M0 0Q-8-60 0-130");
        canvas.Rod(stem, 11, Leaf);
        canvas.Body("M0 0C-50-20-66-70-56-128C-30-100-8-60 0 0Z", Leaf);
        canvas.Body("M0 0C40-14 60-50 60-104C30-86 6-50 0 0Z", Leaf.Mix(Hex("2A8068"), 0.3f));
        // A turn of 168 degrees lets the head hang almost upside down.
        if (isWorn) using (canvas.At(40, -136, 168, 0.78f)) TulipHead(canvas, isOpen: false);
        else using (canvas.At(0, -122)) TulipHead(canvas, isOpen: true);
    }

    /// <summary>An open one has a light in it.</summary>
    static void TulipHead(SKCanvas canvas, bool isOpen)
    {
        canvas.Body("M0-124C-34-100-36-40-20-6H20C36-40 34-100 0-124Z", Red.Mix(Plum, 0.25f));
        // Between the rear petal and the front ones, so the light seems to come from inside the
        // flower.
        if (isOpen) canvas.Glow(0, -84, 62, Hex("FFF6C0"), Hex("FFC860", 160), Hex("FFC860", 0));
        canvas.Body("M-2 2C-62 0-74-62-52-118C-22-98 2-56-2 2Z", Red);
        canvas.Body("M2 2C62 0 74-62 52-118C22-98-2-56 2 2Z", Red.Mix(Plum, 0.1f));
        canvas.Body("M0-88C36-62 42-8 0 4C-42-8-36-62 0-88Z", Red.Lighter(0.12f));
    }

    static void CreamBucket(SKCanvas canvas, bool isWorn)
    {
        // The drawing below has its foot at (390, 1086). These three steps put that point at (576,
        // 1304) and shrink everything around it to 0.7, which holds for the empty bucket too.
        canvas.Translate(576, 1304);
        canvas.Scale(0.7f);
        canvas.Translate(-390, -1086);
        if (isWorn)
        {
            EmptyBucket(canvas);
            return;
        }
        // Cream first, then the bucket in front of its foot, and the drips last, as they run down
        // over the rim.
        canvas.IcingSwirl(390, 976, 122, 74, Cream);
        canvas.MoonBerry(390, 896, 52, 12);
        canvas.Stand("bucket", 390, 1086, 152);
        using var drips = Svg("""
            M338 958H442V974Q438 988 430 980T418 984Q412 1014 402 1010T394 984
            Q384 974 378 990T362 994T352 978Q340 984 338 970Z
            """);
        canvas.Shape(drips, White, Cream, Hex("E8CCD8"));
    }

    /// <summary>Somebody has licked it clean, and let it lie.</summary>
    static void EmptyBucket(SKCanvas canvas)
    {
        using var place = canvas.At(388, 1084, scale: 0.9f);
        canvas.GroundShadow(0, 0, 78);
        using SKPath body = Svg("M-52-106L62-88Q78-48 62-8L-52 6Z"), hoops = Svg("M-18-100Q2-50-18 1M40-91Q58-48 40-5"), handle = Svg("M-56-98Q-112-70-92-22Q-84 2-56 0");
        canvas.Shape(body, Colors("C4CCD8 98A4B8 66708C"));
        // Hoops and stains reach past the metal and are trimmed to it. The opening is drawn after
        // the clip has ended.
        using (canvas.Inside(body))
        {
            canvas.ShapeLine(hoops, 6, Hex("6A7698"));
            foreach (var (x, y, half) in ((int, int, int)[])[(8, -80, 13), (22, -68, 8), (56, -34, 15), (-6, -12, 12)]) canvas.Oval(x, y, half, half * 0.7f, Hex("9A6858"));
        }
        canvas.Oval(-52, -50, 23, 57, Hex("A87C70"));
        canvas.Oval(-52, -50, 16, 49, Hex("2E2244"));
        canvas.Rod(handle, 8, Hex("A8A0B4"));
    }

    static void Strawberries(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(346, 1286, scale: 1.48f);
        canvas.GroundShadow(0, -4, 122);
        if (isWorn) using (canvas.Fading(true)) Plant(canvas, true);
        else Plant(canvas, false);
        // The healthy plant gets a sparkle, the worn one a bug, which lies outside the fading and
        // is weathered on its own.
        if (!isWorn) canvas.Spark(-34, -92, 18, White);
        else using (canvas.Weathered(true)) canvas.Thing("bug", 8, -62, 84, turn: -12);
    }

    static void Plant(SKCanvas canvas, bool isWorn)
    {
        // From the rear leaf to the front one. Depth is the share of dark blue-green mixed in, 0.5
        // at the back and 0 for the nearest.
        foreach (var (x, y, size, turn, depth) in ((int, int, int, int, float)[])
            [(4, -96, 78, 4, 0.5f), (-44, -92, 76, -30, 0.24f), (50, -90, 74, 34, 0.34f), (-78, -62, 70, -72, 0), (82, -60, 68, 74, 0.1f)])
        {
            // A leaf consists of several shapes. The layer joins them first, so the leaf throws
            // one shadow on those behind it, not one for each shape.
            using var apart = new SKPaint { ImageFilter = SKImageFilter.CreateDropShadow(2, 3, 3, 3, Hex("0C3448", 190)) };
            canvas.SaveLayer(apart);
            // A worn leaf sits 20 lower, is smaller and bends further: a turn of -72 becomes
            // -93.6, so it droops past the horizontal.
            canvas.BerryLeaf(x, isWorn ? y + 20 : y, isWorn ? size * 0.84f : size, isWorn ? turn * 1.3f : turn, (isWorn ? Hex("B89858") : Leaf).Mix(Hex("14606C"), depth));
            canvas.Restore();
        }
        foreach (var (x, y, size, turn) in ((int, int, int, int)[])[(-82, -46, 88, 24), (84, -44, 84, -26), (0, -56, 116, 4)])
            canvas.MoonBerry(x, isWorn ? y + 12 : y, isWorn ? size * 0.9f : size, turn);
        if (!isWorn) return;
        foreach (var (x, y, half) in ((int, int, int)[])[(-94, -24, 9), (-72, -40, 6), (94, -40, 7), (76, -14, 10), (24, -42, 15), (-14, -14, 7)])
            canvas.Oval(x, y, half, half * 0.7f, Hex("3A1838"));
    }

    /// <summary>A count who counts. Before he comes out, the board is empty.</summary>
    static void Rabbit(SKCanvas canvas, bool isAway)
    {
        using var place = canvas.At(798, 1230, scale: 0.88f);
        // The board fades together with the rabbit's absence and loses its strokes: 0 in place of
        // 11.
        using (canvas.Fading(isAway)) TallyBoard(canvas, 62, isAway ? 0 : 11);
        if (isAway)
        {
            canvas.GroundShadow(-40, 0, 76);
            using (canvas.Weathered(true)) canvas.Hay(-36, 0, 186);
            canvas.EyesInTheDark(-36, -38, 70);
            return;
        }
        using (canvas.At(-56, 0)) Count(canvas);
    }

    static void Count(SKCanvas canvas)
    {
        canvas.GroundShadow(0, 0, 62);
        canvas.Body("M-62-126Q0-76 62-126C54-80 60-30 68-2Q0 12-68-2C-60-30-54-80-62-126Z", Hex("6A3CB0"));
        canvas.Body("M0-96C30-96 44-40 40-4H-40C-44-40-30-96 0-96Z", Red);
        canvas.Body("M0-92C24-92 34-50 32-2H-32C-34-50-24-92 0-92Z", Hex("FFF6F4"));
        foreach (var side in (int[])[-1, 1])
        {
            canvas.Ball(side * 19, -7, 13, White, Hex("D8C0E8"));
            using var ear = canvas.At(side * 15, -138, side * 12);
            // The ears are drawn before the head, which covers their roots. The pink inside is the
            // same shape, made narrower and shorter by the scale below.
            canvas.Body(Wing, Hex("FFF6F4"));
            canvas.Scale(0.5f, 0.78f);
            canvas.Shape(Wing, Hex("FFB0B8"));
        }
        canvas.Ball(0, -114, 42, White, Hex("D0B8E8"));
        using (canvas.At(0, -117)) canvas.Features(Friendly);
        canvas.OvalLine(15, -116, 15, 15, 4, Hex("F0A830"));
        canvas.Oval(0, -105, 5, 3.5f, Hex("FF7A90"));
        canvas.Body("M0-72L-20-82V-60ZM0-72L20-82V-60Z", Hex("6A3CB0"));
    }

    static void TallyBoard(SKCanvas canvas, float x, int count)
    {
        canvas.Rod(x, 0, x, -90, 11, Wood);
        canvas.Box(new(x - 56, -186, x + 56, -76), 10, Wood.Lighter(0.3f), Wood.Mix(Plum, 0.3f));
        canvas.Box(new(x - 47, -177, x + 47, -85), 6, Hex("3E7A78"), Hex("2A4E6E"));
        // Strokes come in fives, one group to a row: 11 makes two full groups and a single stroke.
        // The slate has room for three rows, so 15 is the most it can show.
        for (var i = 0; i < count; i++)
        {
            float left = x - 36 + i % 5 * 14, top = -168 + i / 5 * 28;
            // The fifth stroke of a group crosses the other four, which stand between x - 36 and x
            // + 6.
            if (i % 5 == 4) canvas.Straight(x - 42, top + 18, x + 12, top + 2, 4, Cream);
            else canvas.Straight(left, top, left, top + 20, 4, Cream);
        }
    }

    static void Basket(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(778, 1514, scale: 1.24f);
        // Everything below is placed around (583, 1432), which this moves to the basket's foot at
        // (778, 1514).
        canvas.Translate(-583, -1432);
        // The heap goes behind the basket, which hides its lowest berries in part. A width of 190
        // and a size of 58 make rows of 4, 3 and 2.
        if (!isWorn) canvas.BerryHeap(583, 1318, 190, 3, 58);
        using (canvas.Fading(isWorn)) canvas.Stand("basket", 583, 1432, 215);
        if (isWorn) canvas.Cobweb(540, 1236, 70);
    }

    /// <summary>For one night, the moon wears its leaves, and blossoms shine along the rows.</summary>
    public override void DrawFestive(SKCanvas canvas)
    {
        foreach (var (x, y, height) in ((int, int, int)[])
            [(60, 1100, 150), (1030, 1130, 150), (300, 1800, 210), (800, 1800, 210)])
            BlossomLantern(canvas, x, y, height);
        var random = new Random(3);
        for (var i = 0; i < 60; i++)
        {
            var y = random.Next(820, 1800);
            // Fireflies further down are nearer and therefore larger, from about 3 at 820 to
            // almost 7 at 1800.
            canvas.Firefly(random.Next(1080), y, y / 260f);
        }
    }

    static void BlossomLantern(SKCanvas canvas, float x, float y, float height)
    {
        using var place = canvas.At(x, y, scale: height / 100);
        // The origin is already the lantern's foot, so the mirroring turns it on the spot.
        if (x > 540) canvas.Scale(-1, 1); // they all bow to the path
        canvas.GroundShadow(0, 0, 12);
        using var cane = Svg("M0 0V-76Q2-98 22-98Q38-96 36-78");
        canvas.Rod(cane, 5, Wood);
        using (var light = new SKPaint { BlendMode = SKBlendMode.Plus }) // leaves stay green in it
        {
            canvas.SaveLayer(light);
            canvas.Glow(34, -50, 64, Hex("FFC870", 130), Hex("FFA050", 50), Hex("FFA050", 0));
            canvas.Restore();
        }
        canvas.Blossom(34, -50, 23, Hex("FFF8F4"));
        // After the blossom, so the light shines out of its middle and not from behind it.
        canvas.Glow(34, -48, 21, Hex("FFFBD0"), Hex("FFE080", 150), Hex("FFE080", 0));
    }
}

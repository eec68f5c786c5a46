/*
 * Sets up a scene whose land is recorded once and shown twice: dim under a storm, then bright in
 * the light of the castle's lamp. The constructor registers objects, light effects and splashes
 * under numbers, and an effect carries the number of the object it goes with. DrawLand replays two
 * recordings through a dark filter, with the storm between them; HarbourLight reveals the same
 * recordings unfiltered, so both views match point for point. DrawFestive puts ships on the moored
 * clouds. The objects draw themselves in two states, chosen by isWorn.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>
/// A quay among islands in the sky. Clouds are its ships: they lie at the bollards like boats, and wait for the castle's lamp to turn a
/// stormy dusk into morning.
/// </summary>
sealed class CloudHarbour : Place
{
    /// <summary>Where the quay ends and the clouds begin.</summary>
    const string Rim = "M-60 1014C60 966 180 950 272 985C376 1026 360 1130 452 1166C520 1190 596 1186 650 1154"
        + "C700 1124 610 1040 790 968C870 936 1000 936 1140 966";

    /// <summary>Its near edge, over the open sky.</summary>
    const string Front = "V1654Q1096 1708 1040 1662Q1000 1690 950 1664Q900 1726 850 1666Q790 1696 730 1668Q690 1718 640 1666Q560 1700 500 1664"
        + "Q450 1724 396 1666Q350 1694 300 1668Q240 1714 190 1664Q130 1696 80 1666Q20 1718-60 1658Z";

    /// <summary>
    /// The reveal of the sky, the rays, the glow, the beam, the long shadows and the glimmer start
    /// from this point. The castle is placed separately at (350, 742), so whoever moves it must
    /// move the lamp by the same amount.
    /// </summary>
    static readonly SKPoint Lamp = new(350, 362);

    /// <summary>
    /// Sky and land are separate because DrawLand paints the storm between them. Each is recorded
    /// at its first use and then shared by all instances, so nothing in it may depend on one of
    /// them. The delay matters for another reason: static fields are set from top to bottom, and
    /// Grass, Rock, Haze and Paving stand below. Recording at once would paint with colours not yet
    /// set.
    /// </summary>
    static readonly Lazy<SKPicture> MorningSky = new(() => NightRevealArt.Recorded(Sky)), MorningLand = new(() => NightRevealArt.Recorded(canvas =>
    {
        CloudSea(canvas);
        Quay(canvas);
    }));

    static readonly SKColor Grass = Hex("7FD6A0"), Rock = Hex("D79AB4"), Haze = Hex("FFD9CC"), Coral = Hex("FF6F6A"), Paving = Hex("FFEBD6"), Blade = Hex("4C5CB8");
    static readonly SKColor[] Petals = Colors("FFB0D0 FFFFFF C8A8FF");

    public CloudHarbour()
    {
        // The boxes and the numbers inside the draw methods are both scene coordinates, so moving
        // an object means changing both, and also the effects that share its number. The fountain
        // at x = 285, for example, has its splashes at 226 and 344, 59 to either side.
        Put(8, new(484, 470, 916, 720), NimbosRainbow);
        Put(1, new(165, 264, 535, 750), (canvas, isWorn) => canvas.HarbourCastle(350, 742, isWorn));
        Light(1, HarbourLight);
        Light(6, LandingLights);
        // Lawn has already painted the same beds without petals; this paints them again in the
        // same places, now in bloom.
        Light(4, canvas => Flowers(canvas, Petals)); // rain at last
        Light(3, canvas =>
        {
            foreach (var (x, y, size, turn) in ((int, int, int, int)[])
                [(250, 1440, 40, 30), (340, 1600, 34, 50), (690, 1610, 36, 44), (800, 1500, 30, 30), (880, 1440, 26, 20), (690, 1290, 30, 36), (640, 1220, 24, 24), (430, 1650, 40, 20)])
                canvas.DandelionSeed(x, y, size, turn);
        });
        Put(2, new(456, 728, 696, 1090), MarkerBalloon);
        Put(7, new(165, 800, 365, 1075), EdgarTheEagle);
        Put(6, new(700, 800, 916, 1050), HarbourHelicopter);
        Put(5, new(415, 1060, 555, 1258), PostDove);
        Put(4, new(170, 1100, 400, 1390), (canvas, isWorn) => canvas.RainFountain(285, 1372, 222, isWorn));
        Put(3, new(735, 1080, 915, 1410), WindKite);
        Glimmer(1, Lamp.X, Lamp.Y - 4, 50, Hex("FFFFF0"));
        foreach (var (i, x) in new[] { 226, 344 }.Index()) Splash(4, x, 1326, 34, i * 0.4f);
    }

    /// <summary>
    /// HarbourLight lists the same two points for its long shadows. Change them together, or the
    /// shadows start beside the feet.
    /// </summary>
    public override SKPoint[] Feet => [new(490, 1508), new(684, 1508)];

    /// <summary>
    /// Registering through this method passes the drawing through InTheDark first; calling Object
    /// directly would leave that out.
    /// </summary>
    void Put(int id, SKRect box, Action<SKCanvas, bool> draw) => Object(id, box, NightRevealArt.InTheDark(draw));

    public override void DrawLand(SKCanvas canvas)
    {
        // The filter multiplies each channel by the first colour and adds the second. White
        // becomes (132 + 12, 144 + 10, 188 + 44) = (144, 154, 232), and black (12, 10, 44), so
        // even the deepest shade turns blue.
        using var storm = new SKPaint { ColorFilter = SKColorFilter.CreateLighting(Hex("8490BC"), Hex("0C0A2C")) };
        canvas.DrawPicture(MorningSky.Value, storm);
        // The storm has dark colours of its own and gets no filter. It has to come between the two
        // pictures, so that the land covers the rain and the clouds.
        Storm(canvas);
        canvas.DrawPicture(MorningLand.Value, storm);
    }

    static void Storm(SKCanvas canvas)
    {
        // The colours are translucent, densest at the top, so the filtered morning sky still shows
        // through.
        canvas.Backcloth(SceneFrame.Top, 900, [Hex("14104C", 200), Hex("2A2478", 170), Hex("5A40A8", 120), Hex("B868C0", 130), Hex("FF98A8", 130)]);
        foreach (var (x, foot, width) in ((int, int, int)[])[(620, 90, -560), (120, 230, 500), (930, 290, 540)])
            canvas.Billow(x, foot, width, Hex("8A80D0"), Hex("3A3290"));
        // The second M starts at (834, 354), a corner of the first line, and so makes the bolt
        // fork there. Glow, broad blurred line and thin bright line are laid over each other in
        // that order.
        using (var flash = Svg("M838 300L816 346L834 354L808 396L820 402L802 440M834 354L860 368L868 392"))
        {
            canvas.Glow(824, 360, 170, Hex("FFE8D0", 110), Hex("E0A0FF", 60), Hex("C080FF", 0));
            canvas.ShapeLine(flash, 12, Hex("FFD8F0", 130), blur: 6);
            canvas.ShapeLine(flash, 4, Hex("FFF4E0", 220), blur: 1);
        }
        // The fixed seed gives the same rain at each repaint. Each streak takes x, y and length in
        // this order; another draw in between would rearrange all that follow.
        var chance = new Random(13);
        for (var i = 0; i < 90; i++)
        {
            float x = chance.Next(1120), y = chance.Next(240, 720), length = chance.Between(20, 44);
            canvas.Straight(x, y, x - length * 0.3f, y + length, 3, Hex("C4D0FF", 90));
        }
    }

    /// <summary>The clouds wake up at their moorings, and set sail with all the others.</summary>
    public override void DrawFestive(SKCanvas canvas)
    {
        // The four ships at (62, 920), (1020, 910), (196, 1836) and (890, 1826) stand exactly on
        // the clouds that Quay moors. Their sizes hide the sleepers: 1.75 * 126 = 220 against a
        // width of 216, 1.6 * 126 = 202 against 198, and 126 against 124. The others are extra
        // ships, without a mooring.
        foreach (var (x, y, size, color) in ((int, int, float, string)[])
        [
            (612, 756, 0.46f, "FFD25A"), (930, 772, 0.56f, "5CD6CC"), (96, 776, 0.52f, "FF7A8A"), (700, 806, 0.62f, "FF8FC0"),
            (210, 220, 0.9f, "7E92F2"), (850, 190, 1, "FFD25A"), (62, 920, 1, "7E92F2"), (1020, 910, 1, "FF7A8A"),
            (196, 1836, 1.75f, "FFD25A"), (890, 1826, 1.6f, "5CD6CC"),
        ])
            CloudShip(canvas, x, y, size, Hex(color));
    }

    static void CloudShip(SKCanvas canvas, float x, float y, float size, SKColor color)
    {
        // Mast and sails are drawn first; the cloud, which is the hull, then covers the foot of
        // the mast.
        using var place = canvas.At(x, y, scale: size);
        canvas.Rod(0, -30, 0, -166, 6, Hex("C88A60"));
        using SKPath sail = Svg("M-5-158Q-64-118-68-60Q-34-50-5-58Z"), jib = Svg("M6-152Q52-106 58-62Q28-52 6-58Z");
        canvas.Shape(sail, color.Lighter(0.5f), color);
        canvas.Shape(jib, color.Lighter(0.8f), color.Lighter(0.35f));
        canvas.Body("M0-168q16-8 38 0q-18 6-38 14Z", Coral);
        canvas.Nimbo(0, 0, 126, isHappy: true);
    }

    static void Sky(SKCanvas canvas)
    {
        canvas.Backcloth(-100, 900, Colors("1488BC 33B0CC 8EDBD8 F2EED8 FFD6B8 FFC2B4 FFC2B4"));
        canvas.Glow(40, 600, 760, Hex("FFF6E4", 250), Hex("FFE6CC", 120), Hex("FFDCCC", 0));
        foreach (var (x, foot, width) in ((int, int, int)[])[(930, 250, 420), (130, 200, 300), (620, 330, 190), (560, -60, 460)])
            canvas.Billow(x, foot, width, Hex("FFF8EC"), Hex("F0B8C4"));
        FarIsland(canvas, 990, 470, 190, "house-with-garden");
        FarIsland(canvas, 700, 610, 110, "hut");
        FarIsland(canvas, 50, 600, 150, "deciduous-tree");
    }

    static void FarIsland(SKCanvas canvas, float x, float y, float width, string picture)
    {
        canvas.SkyIsland(x, y, width, 0.9f, Grass, Rock, Haze.WithAlpha(130));
        canvas.Stand(picture, x, y + 2, width * 0.46f, haze: Haze.WithAlpha(130));
    }

    /// <summary>Bank after bank, from rose in the distance to lilac in the harbour's shade.</summary>
    static void CloudSea(SKCanvas canvas)
    {
        // The mist starts fully transparent at 700, while Sky reaches down to 900. So the land
        // picture fades in over the sky without a visible edge.
        using (var mist = Strokes.Fill(700, 1200, Hex("FFD2C0", 0), Hex("FFD6C8"), Hex("E9B4D2"), Hex("B58AD2")))
            canvas.DrawRect(0, 700, 1080, 520, mist);
        Bank(canvas, 800, 300, "FFF6E6", "F7B6B0", 40, 230, 470, 660, 840, 1040);
        // The island goes between two banks: it hides part of the one behind, and the next bank
        // drifts across its underside.
        CastleIsland(canvas);
        Bank(canvas, 890, 380, "FFF8EE", "E8A6C2", -20, 720, 640, 900, 1090);
        Bank(canvas, 980, 330, "FFFAF4", "CC98D2", 70, 300, 500, 740, 960);
        Bank(canvas, 1090, 270, "FBF0FA", "B488D2", 420, 640);
        // Six floating steps lead from the castle down to the quay. They grow from 56 to 106 wide
        // as they come nearer, and the sine makes the way wind by up to 26 to either side.
        for (var step = 0; step < 6; step++)
            canvas.SkyIsland(376 + step * 9 + 26 * MathF.Sin(step * 1.3f), 790 + step * 44, 56 + step * 10, 0.5f, Hex("FFE8D0"), Rock, Haze.Clear());
    }

    static void Bank(SKCanvas canvas, float foot, float width, string lit, string shaded, params int[] places)
    {
        // Neighbours must not look alike: the foot is shifted by 0, 17, 4, 21 and 8 in turn, and
        // the width alternates between its full value and -1.15 times that.
        foreach (var (i, x) in places.Index())
            canvas.Billow(x, foot + i * 17 % 30, width * (i % 2 == 0 ? 1 : -1.15f), Hex(lit), Hex(shaded));
    }

    static void CastleIsland(SKCanvas canvas)
    {
        canvas.SkyIsland(350, 752, 440, 0.66f, Grass, Rock, Haze.Clear());
        canvas.Oval(362, 757, 62, 11, Paving);
        foreach (var (x, size) in ((int, int)[])[(170, 66), (548, 74), (510, 48)])
            canvas.Leafage(Around(x, 752 - size * 0.35f, size, size * 0.8f), size * 0.16f, Hex("6CC89C"));
    }

    static void Quay(SKCanvas canvas)
    {
        using var rim = Svg(Rim);
        // Front is only a continuation: it begins with V, from where Rim ends at (1140, 966), and
        // its Z closes the shape at Rim's start. Rim stays usable alone as an open line, which the
        // promenade and the edge stones need.
        using var land = Svg(Rim + Front);
        Cliff(canvas);
        canvas.Shape(land, Colors("CDF0A4 98DC90 5CC48A 36A48C 26828A"));
        // Promenade draws lines centred on the rim, so half their width would lie over the clouds.
        // The clip removes that half.
        using (canvas.Inside(land))
        {
            Lawn(canvas);
            Promenade(canvas, rim);
            LandingPlace(canvas);
        }
        // The edge stones are drawn after the clip has ended, at full width, and cover the cut
        // edge of lawn and promenade.
        canvas.ShapeLine(rim, 20, Hex("B878A0"));
        using (canvas.At(0, -5)) canvas.ShapeLine(rim, 15, Hex("FFF6E2"));
        // The last numbers of each mooring are the cloud's place and width; DrawFestive relies on
        // them.
        Mooring(canvas, 946, 944, 1020, 910);
        Mooring(canvas, 140, 968, 62, 920);
        Mooring(canvas, 348, 1652, 196, 1836, 216);
        Mooring(canvas, 760, 1650, 890, 1826, 198);
        canvas.FruitTree(30, 1240, 300, Hex("5CC8A0"), Hex("FFC4D8"));
        canvas.FruitTree(1056, 1260, 290, Hex("5CC8A0"), Hex("FFC4D8"));
    }

    /// <summary>The quay floats as well: below its front there are clouds again.</summary>
    static void Cliff(SKCanvas canvas)
    {
        // The depths start at 1500, well above the quay's lower edge near 1660. The land is
        // painted over them afterwards, so no gap can show between its scallops.
        using (var depths = Strokes.Fill(1600, SceneFrame.Bottom, Colors("B58AD2 7C9CE0 4FB4D8")))
            canvas.DrawRect(0, 1500, 1080, SceneFrame.Bottom - 1500, depths);
        // The remainder of x by 3 varies the fourth argument: x = 40, 240 and 440 give 0.88, 0.8
        // and 0.96, then it repeats.
        for (var x = 40; x < 1100; x += 200)
            canvas.SkyIsland(x, 1640, 330, 0.8f + x % 3 * 0.08f, Hex("227E88"), Rock.Mix(Sunlight.Plum, 0.15f), Haze.Clear());
        foreach (var (x, foot, width) in ((int, int, int)[])
            [(20, 1880, 380), (560, 1910, 400), (1070, 1870, 400), (300, 1990, 500), (830, 2000, 520), (40, 2120, 520), (560, 2140, 560), (1060, 2130, 480), (300, 2270, 600), (840, 2280, 600)])
            canvas.Billow(x, foot, width, Hex("FFF2F6"), Hex("B68CD6"));
    }

    static void Lawn(SKCanvas canvas)
    {
        // Both loops and the grass tufts draw from this one generator. An extra draw anywhere
        // shifts everything random after it, though each repaint still gives the same lawn.
        var chance = new Random(5);
        for (var i = 0; i < 22; i++)
            canvas.Oval(chance.Next(1080), 1120 + i * 28, 130, 17, i % 2 == 0 ? Hex("E4FFC0", 46) : Hex("176E80", 34), blur: 12);
        for (var i = 0; i < 64; i++)
        {
            // The tufts run from far to near, so nearer ones overlap. The division is between
            // integers: y = 1150 gives a size of 12 + 12 = 24, and the last, y = 1717, gives 12 +
            // 19 = 31.
            var y = 1150 + i * 9;
            canvas.GrassTuft(chance.Next(1080), y, 12 + y / 90, Hex("62C898").Mix(Hex("1E8088"), i / 64f), chance);
        }
        canvas.Oval(560, 1430, 500, 130, Hex("F4FFB4", 110), blur: 60); // the sun finds a gap between the clouds
        canvas.Oval(600, 1680, 420, 60, Hex("E4FFC0", 50), blur: 40);
        SteppingStone(canvas, 285, 1369, 130); // below the fountain
        // The square term stretches the path towards the viewer: the first two stones are 51
        // apart, the last two 79, while half the width grows from 44 to 79.
        for (var step = 0; step < 6; step++)
            SteppingStone(canvas, 552 + (step % 2 == 0 ? 10 : -16), 1314 + step * 48 + step * step * 3.4f, 44 + step * 7);
        Flowers(canvas);
        foreach (var (x, y, height, lean) in ((int, int, int, int)[])
            [(150, 1560, 180, 30), (60, 1616, 300, 50), (20, 1626, 180, 40), (930, 1556, 160, 26), (1000, 1620, 290, 40), (1060, 1630, 180, 20)])
            canvas.Dandelion(x, y, height, lean);
    }

    /// <summary>In dry years they are only green.</summary>
    static void Flowers(SKCanvas canvas, params SKColor[] petals)
    {
        // Without petals the loose drifts are left out, but the beds below are still drawn, with
        // an empty list.
        if (petals.Length > 0)
        {
            canvas.Drift(new(170, 1440, 420, 1500), 8, petals);
            canvas.Drift(new(690, 1470, 950, 1530), 8, petals);
        }
        canvas.FlowerBed(new(-30, 1642), new(310, 1660), 92, Hex("2E9C8C"), petals);
        canvas.FlowerBed(new(796, 1652), new(1110, 1638), 92, Hex("2E9C8C"), petals);
    }

    static void SteppingStone(SKCanvas canvas, float x, float y, float half)
    {
        // Stones get darker towards the front: y = 1314 gives a share of 0.06, y = 1639 gives
        // 0.35. Keep y between 1250 and 2350, or the share leaves the range from 0 to 1.
        var dusk = (y - 1250) / 1100;
        canvas.Oval(x + 4, y + 9, half, half * 0.32f, Hex("14586A", 130), blur: 3);
        canvas.Oval(x, y + 5, half, half * 0.32f, Hex("C890A8").Mix(Hex("2C7A8E"), dusk));
        canvas.Oval(x, y, half, half * 0.31f, Paving.Mix(Hex("3E9AA0"), dusk));
        canvas.Oval(x - half * 0.1f, y - 3, half * 0.8f, half * 0.2f, Hex("FFF4E6").Mix(Hex("5CB4B0"), dusk));
    }

    /// <summary>Slabs that follow the rim.</summary>
    static void Promenade(SKCanvas canvas, SKPath rim)
    {
        const float breadth = 92, slab = 58;
        // The widths are doubled because only the half inside the clip remains: 184 leaves the
        // full breadth of 92. The line of breadth + 3 under the one of breadth leaves a thin seam
        // at 46, between the two rows of slabs.
        canvas.ShapeLine(rim, breadth * 2 + 22, Hex("1E7A80", 120), blur: 5);
        canvas.ShapeLine(rim, breadth * 2 + 8, Hex("C88FA8"));
        canvas.ShapeLine(rim, breadth * 2, Hex("FBD8C4"));
        canvas.ShapeLine(rim, breadth + 3, Hex("D8A0B0"));
        canvas.ShapeLine(rim, breadth, Paving);
        using var measure = new SKPathMeasure(rim);
        for (var way = 0f; way < measure.Length; way += slab)
            for (var row = 0; row < 2; row++)
            {
                // The second row starts half a slab further on, 29, so its joints fall between
                // those of the first, as in a laid pavement.
                measure.GetPositionAndTangent(way + row * slab / 2, out var spot, out var ahead);
                float near = breadth / 2 * row, far = near + breadth / 2;
                // (-ahead.Y, ahead.X) is the direction of the rim turned by a quarter. The rim
                // runs from left to right, so (1, 0) becomes (0, 1), down into the quay. If Rim
                // were written the other way round, the joints would point out over the clouds and
                // be clipped away.
                canvas.Straight(
                    spot.X - ahead.Y * near, spot.Y + ahead.X * near, spot.X - ahead.Y * far, spot.Y + ahead.X * far, 3, Hex("D8A0B0"));
            }
    }

    /// <summary>Here the promenade widens to a round terrace.</summary>
    static void LandingPlace(SKCanvas canvas)
    {
        canvas.Oval(814, 1050, 130, 52, Hex("1E7A80", 120), blur: 5);
        canvas.Oval(812, 1042, 128, 52, Hex("C88FA8"));
        canvas.Oval(812, 1037, 128, 52, Hex("FBD8C4"));
        canvas.Oval(812, 1036, 110, 42, Paving);
        for (var turn = 0; turn < 360; turn += 20)
        {
            // One point on a unit circle is stretched to both ovals, 110 by 42 and 128 by 52, so
            // that each joint spans the outer ring exactly.
            var ray = OnCircle(0, 0, 1, turn);
            canvas.Straight(812 + ray.X * 110, 1036 + ray.Y * 42, 812 + ray.X * 128, 1037 + ray.Y * 52, 3, Hex("D8A0B0"));
        }
    }

    static void LandingLights(SKCanvas canvas)
    {
        canvas.Oval(812, 1038, 120, 46, Hex("FFE27A", 150), blur: 12);
        for (var turn = 0; turn < 360; turn += 40)
        {
            // The lamps sit in the middle of the terrace's outer ring: 119 is halfway between 110
            // and 128, and 47 between 42 and 52. At 40 degrees apart they stand on every second
            // joint.
            var ray = OnCircle(0, 0, 1, turn);
            canvas.Glow(812 + ray.X * 119, 1036 + ray.Y * 47, 20, Hex("FFC23A", 230));
            canvas.Oval(812 + ray.X * 119, 1035 + ray.Y * 47, 6, 4, Hex("FFFBD8"));
        }
    }

    /// <summary>A cloud that has come home lies on its rope.</summary>
    static void Mooring(SKCanvas canvas, float x, float y, float cloudX, float cloudY, float cloudWidth = 124)
    {
        // The control point lies below both ends, so the rope sags. Cloud and bollard are drawn
        // after it and hide its ends.
        using var rope = Svg($"M{x} {y - 12}Q{(x + cloudX) / 2} {y + 6} {cloudX} {cloudY - 10}");
        canvas.ShapeLine(rope, 6, Hex("9A6A5A"));
        canvas.ShapeLine(rope, 3, Hex("FFE0B0"));
        canvas.SleepingCloud(cloudX, cloudY, cloudWidth);
        canvas.Oval(x + 6, y + 8, 24, 8, Sunlight.Plum.WithAlpha(110), blur: 4);
        canvas.Body($"M{x - 13} {y + 8}V{y - 20}H{x + 13}V{y + 8}Q{x} {y + 15} {x - 13} {y + 8}Z", Hex("5E78D8"));
        canvas.Oval(x, y - 22, 20, 9, Hex("3E50A8"));
        canvas.Oval(x - 1, y - 25, 19, 8, Hex("9CB4FF"));
    }

    /// <summary>The castle's lamp drives the storm away, and its beam stays in the sky.</summary>
    static void HarbourLight(SKCanvas canvas)
    {
        // The order builds the light up: first the bright sky, then rays and glow upon it, then
        // the land, so that the rays stay behind castle and quay. Shadows and beam come last, on
        // top of the revealed land.
        canvas.Reveal(Lamp.X, Lamp.Y, 1900, White, MorningSky.Value);
        canvas.Rays(Lamp.X, Lamp.Y, 1200, 16, Hex("FFF2B8", 120));
        canvas.Glow(Lamp.X, Lamp.Y, 520, Hex("FFD868"), Hex("FFCC6C", 210), Hex("FFB880", 100), Hex("FFB090", 0));
        canvas.Reveal(Lamp.X + 100, Lamp.Y + 500, 2100, White, MorningLand.Value);
        // The first two are the places in Feet, the third is the foot of the kite's pole in
        // WindKite. They are copied by hand and have to move along with these.
        foreach (var (x, y, half) in ((int, int, int)[])[(490, 1508, 44), (684, 1508, 44), (764, 1354, 14)])
            canvas.LongShadow(Lamp, x, y, half, 96, Hex("2A7A80"));
        using var beam = Polygon(new(Lamp.X, Lamp.Y - 10), new(1100, 150), new(1100, 400), new(Lamp.X, Lamp.Y + 12));
        using var paint = new SKPaint { IsAntialias = true, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 6) };
        // The beam fades up to x = 1080, though its shape ends at 1100; Clamp keeps the last
        // colour for the rest.
        paint.Shader = SKShader.CreateLinearGradient(new(Lamp.X, 0), new(1080, 0), [Hex("FFFBE0", 240), Hex("FFF4C0", 40)], SKShaderTileMode.Clamp);
        canvas.DrawPath(beam, paint);
        canvas.Oval(356, 762, 130, 16, Hex("FFD25A", 190), blur: 9); // out of the gate, and down the steps
        // These are the first four floating steps of CloudSea, worked out by hand: its second step
        // lies at x = 385 + 26 * sin 1.3 = 410, y = 834, and gets its light at (408, 836).
        foreach (var (x, y) in new[] { (376, 792), (408, 836), (405, 880), (387, 924) }) canvas.Oval(x, y, 30, 5, Hex("FFF0A0", 220), blur: 3);
    }

    /// <summary>Nobody has painted it while Nimbo is sad.</summary>
    static void NimbosRainbow(SKCanvas canvas, bool isWorn)
    {
        const float band = 9.5f;
        using (canvas.At(700, 684))
        {
            // The bands are made translucent together, as one layer. They overlap by 1 to leave no
            // gaps, and if each were translucent itself, the overlaps would show as lines.
            using var veil = new SKPaint { Color = White.WithAlpha(isWorn ? (byte)210 : (byte)235) };
            canvas.SaveLayer(veil);
            // Each colour gets a radius 9.5 smaller than the last, from 184 to 127. The unpainted
            // rainbow alternates between two greys, so its bands can still be told apart.
            foreach (var (i, color) in Colors("FF6478 FF9A52 FFDB5A 7CDD84 4CC4EE 6E92F2 BC84EE").Index())
                canvas.Arc(184 - i * band, 180, 180, band + 1, isWorn ? Hex("CFC6DC").Mix(Hex("7C7298"), i % 2 * 0.7f) : color);
            canvas.Restore();
        }
        // The two clouds come last and cover the feet of the rainbow.
        canvas.Billow(545, 716, 124, Hex("FFFBF0"), Hex("F0B4C8"));
        canvas.Nimbo(852, 708, 126, isHappy: !isWorn);
    }

    /// <summary>It marks where the deep clouds begin.</summary>
    static void MarkerBalloon(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(576, 1044, scale: 1.34f);
        using (canvas.Fading(isWorn))
        {
            if (isWorn) LimpBalloon(canvas);
            else
            {
                // The outer ropes are drawn before the balloon and the inner ones after it, which
                // puts one pair behind and one in front.
                foreach (var x in (int[])[-1, 1]) canvas.Straight(x * 62, -118, x * 36, -30, 4, Hex("A8605A"));
                Balloon(canvas, -158, 76);
                foreach (var x in (int[])[-1, 1]) canvas.Straight(x * 20, -88, x * 14, -28, 4, Hex("A8605A"));
            }
            // This shift lasts only to the end of the block, so the tipped basket does not tilt
            // the cloud below, which hides the foot in both states.
            using var basket = canvas.At(isWorn ? 28 : 0, isWorn ? -2 : 0, isWorn ? 14 : 0);
            canvas.Body("M-40-30H40L30 14Q0 26-30 14Z", Hex("FFF4E4"));
            canvas.Body("M-38-18H38L35-2Q0 8-35-2Z", Coral);
            canvas.Oval(0, -30, 40, 10, Coral.Lighter(0.25f));
            if (isWorn) canvas.Oval(0, -29, 34, 7, Hex("5A2A50"));
        }
        canvas.Billow(0, 56, 140, Hex("FFFBF6"), Hex("C79AD8"));
    }

    static void Balloon(SKCanvas canvas, float y, float radius)
    {
        canvas.Body($"M-11 {y + radius + 13}L0 {y + radius - 6}L11 {y + radius + 13}Z", Coral);
        // Narrower ovals are stacked in alternating colours. Of each, only the outer margins
        // remain visible, and these look like upright stripes on a ball.
        foreach (var (i, share) in ((float[])[1, 0.8f, 0.5f, 0.18f]).Index())
            canvas.Oval(0, y, radius * share, radius, i % 2 == 0 ? Coral : Hex("FFF4E4"));
        using var ball = Svg($"M{-radius} {y}a{radius} {radius} 0 1 1 {radius * 2} 0a{radius} {radius} 0 1 1 {-radius * 2} 0Z");
        using var clip = canvas.Inside(ball);
        // One glow, clipped to the ball, does light and shade: white at the upper left, clear,
        // then darker towards the far side.
        canvas.Glow(
            -radius * 0.4f, y - radius * 0.5f, radius * 1.9f,
            White.WithAlpha(150), White.Clear(), Sunlight.Plum.WithAlpha(60), Sunlight.Plum.WithAlpha(170));
    }

    /// <summary>It has run out of breath, and lies on its cloud.</summary>
    static void LimpBalloon(SKCanvas canvas)
    {
        using var place = canvas.At(22, -34, turn: -66);
        canvas.Scale(0.54f, 0.56f);
        canvas.BalloonCloth([Coral, Hex("FFF4E4")], isLit: false);
    }

    /// <summary>The harbour's lookout. Until he comes, his telescope looks at the sky alone.</summary>
    static void EdgarTheEagle(SKCanvas canvas, bool isWorn)
    {
        canvas.GroundShadow(250, 1034, 36);
        canvas.Rod(250, 1032, 250, 970, 20, Hex("C88A60"));
        canvas.GroundShadow(318, 1064, 28);
        using (canvas.At(318, 1024))
        {
            // This mirrors the picture about its own foot; the scope ends with the block, so
            // nothing after it is flipped.
            canvas.Scale(-1, 1); // out to the clouds
            canvas.Thing("telescope", 0, 0, 82);
        }
        if (!isWorn)
        {
            using var place = canvas.At(250, 926, scale: 0.95f);
            canvas.Scale(-1, 1);
            canvas.HarbourEagle();
        }
        // The lookout's basket follows the eagle, so that he stands in it and not before it.
        canvas.Body("M204 916H296L284 976Q250 988 216 976Z", Hex("E0A070"));
        foreach (var x in (int[])[-22, 0, 22]) canvas.Straight(250 + x * 1.1f, 922, 250 + x * 0.8f, 976, 3, Hex("8E5444", 150));
        canvas.Rod(204, 918, 296, 918, 12, Hex("FFC890"));
        if (isWorn) canvas.Thing("feather", 226, 900, 44, turn: -20);
    }

    /// <summary>Somebody has borrowed the rotor, and left an umbrella.</summary>
    static void HarbourHelicopter(SKCanvas canvas, bool isWorn)
    {
        canvas.OvalLine(812, 1036, 92, 32, 8, isWorn ? Hex("C09098", 150) : Hex("F0606C")); // painted on the slabs
        if (!isWorn)
        {
            // The rotor is painted before the body, which then covers the foot of its mast.
            Rotor(canvas, 794, 884);
        }
        canvas.GroundShadow(808, 1032, 80);
        using (canvas.Fading(isWorn)) // the farther skid
        {
            foreach (var x in new[] { 786, 842 }) canvas.Rod(x - 4, 986, x + 8, 1012, 6, Hex("D8C8E0"));
            canvas.Rod(738, 1014, 872, 1014, 9, Coral.Mix(Shadow, 0.25f));
        }
        // The clip leaves out the picture above 902, and above 860 at the tail from x = 864 on.
        // Rotor supplies the blades there, and in the worn state they are simply missing.
        using var belowRotor = Svg("M690 902H864V860H930V1060H690Z");
        using (canvas.Fading(isWorn))
        using (canvas.Inside(belowRotor))
            canvas.Thing("helicopter", 808, 938, 214);
        if (!isWorn) TailRotor(canvas, 883, 910);
        if (isWorn) canvas.Thing("umbrella", 812, 864, 104, turn: 6);
    }

    static void TailRotor(SKCanvas canvas, float x, float y)
    {
        foreach (var turn in new[] { 25, 115, 205, 295 })
            using (canvas.At(x, y, turn)) canvas.Body("M-3 0L-5-21Q0-26 5-21L3 0Z", Blade);
        canvas.Ball(x, y, 6, Hex("FFE89A"), Hex("E8902E"));
    }

    /// <summary>Two blades, seen a little from above.</summary>
    static void Rotor(SKCanvas canvas, float x, float y)
    {
        using var place = canvas.At(x, y);
        canvas.Rod(0, 0, 0, 24, 9, Hex("D8C8E0"));
        foreach (var side in (int[])[-1, 1])
            using (canvas.At(0, 0, turn: -7))
            {
                // Both axes are flipped, which is a half turn: the second blade continues the
                // first in a straight, tilted line. Flipping only x would bend the pair into a V.
                canvas.Scale(side, side);
                canvas.Body("M0-6L92-12Q104-4 94 6L0 6Z", Blade);
                canvas.Body("M74-11L92-12Q104-4 94 6L76 6Z", Hex("FFC23E"));
            }
        canvas.Ball(0, -2, 10, Hex("FFE89A"), Hex("E8902E"));
    }

    static void PostDove(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(485, 1250);
        canvas.GroundShadow(0, 2, 34);
        canvas.Rod(0, 0, 0, -50, 14, Hex("FFF0DC"));
        // Only the letter box fades; its post and the spilled letters keep their full colour.
        using (canvas.Fading(isWorn))
        {
            canvas.Body("M-52-44V-88Q-50-116-20-116H20Q50-116 52-88V-44Q0-36-52-44Z", Hex("5E8CF0"));
            canvas.Box(new(-34, -92, 34, -82), 5, Hex("2E3A80"));
        }
        if (isWorn)
            foreach (var (x, y, turn) in ((int, int, int)[])[(-26, -104, -16), (18, -106, 12), (-4, -118, -4), (36, -4, 24), (-34, 0, -10)])
                canvas.Thing("envelope", x, y, 48, turn, shadow: 2);
        else
        {
            using (canvas.At(6, -150)) canvas.Dove(hasLetter: true);
            canvas.Thing("love-letter", 0, -70, 44, turn: -6, shadow: 2);
        }
    }

    static void WindKite(SKCanvas canvas, bool isWorn)
    {
        canvas.GroundShadow(764, 1354, 26);
        canvas.Rod(764, 1352, 764, 1190, 12, Hex("FFF0DC"));
        canvas.Ball(764, 1186, 11, Hex("FFE89A"), Hex("E8902E"));
        using var faded = canvas.Fading(isWorn);
        // The line's end is set by hand to lie beneath the kite in either state, and the cloth
        // drawn later hides it. Moving the kite means moving this point too.
        using var line = Svg(isWorn ? "M764 1190Q780 1222 813 1210" : "M764 1190Q794 1236 832 1196");
        canvas.ShapeLine(line, 3, Hex("FFF6E6"));
        using var kite = canvas.At(isWorn ? 830 : 846, isWorn ? 1270 : 1190, isWorn ? -14 : -6, isWorn ? 1 : 1.24f);
        Tail(canvas);
        Cloth(canvas, "M0-80L-54-16H0Z", Hex("FF7A8A"));
        Cloth(canvas, "M-54-16L0 80V-16Z", Hex("5CD6CC"));
        Cloth(canvas, "M54-16L0 80V-16Z", Hex("7E92F2"));
        // The worn kite lacks its upper right panel, so the crossed rods are bare there.
        if (!isWorn) Cloth(canvas, "M0-80L54-16H0Z", Hex("FFD25A"));
        canvas.Rod(0, -80, 0, 80, 4, Hex("FFF0DC"));
        canvas.Rod(-54, -16, 54, -16, 4, Hex("FFF0DC"));
    }

    static void Tail(SKCanvas canvas)
    {
        using var tail = Svg("M0 80Q30 106 6 128T20 180");
        canvas.ShapeLine(tail, 4, Hex("FFF6E6"));
        // Each bow is two triangles that meet at (x, y), a point on the tail's curve. The tail
        // starts at (0, 80), the kite's lower tip, and shares its tilt because it is drawn inside
        // the kite's scope.
        foreach (var (x, y, color) in ((int, int, string)[])[(17, 104, "FF7A8A"), (6, 134, "FFD25A"), (20, 168, "7E92F2")])
            Cloth(canvas, $"M{x - 15} {y - 9}L{x} {y}L{x - 15} {y + 9}ZM{x + 15} {y + 9}L{x} {y}L{x + 15} {y - 9}Z", Hex(color));
    }

    static void Cloth(SKCanvas canvas, string outline, SKColor color)
    {
        using var cloth = Svg(outline);
        canvas.RoundedShape(cloth, 4, color.Lighter(0.35f), color);
    }
}

/*
 * Paints a giant's pot, cut open to show a kitchen below and an attic under a thatched roof, in a
 * dim and in a lit state. The constructor ties numbers from 1 to 8 to painters: an object's
 * painter takes a wornOut flag and draws its broken or its restored look, and a light's painter
 * redraws part of the scene brightly. DrawLand paints the dim scene from back to front, and the
 * lights reuse its helpers with isLit set or without the dusk, so a change in Attic, Outdoors or
 * Kitchen shows in both states. Coordinates are absolute and shared through constants and repeated
 * numbers, so things that stand on one another have to be moved together.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>
/// Who cooks for a giant can live in his old pot: it is cut open like a doll's house, has a lid of straw, and stands where it always stood.
/// </summary>
sealed class OldKitchen : Place
{
    /// <summary>
    /// Chimney is an x, the middle line of chimney, hearth and cauldron; the other four are
    /// heights, growing downwards. Loft is the attic's floor, Ceiling the kitchen's top, Floor the
    /// line where its back wall meets the tiles, and Ashes the foot of the hearth.
    /// </summary>
    const float Loft = 548, Ceiling = 600, Floor = 1090, Chimney = 484, Ashes = 1136;

    /// <summary>
    /// Both paths are left open on purpose. Measuring Roof runs only from eave to eave, with no
    /// stretch along the bottom, and Doorway ends at its right side so that BackDoor and View can
    /// each add their own lower edge, at 1090 and at 908.
    /// </summary>
    const string Roof = "M50 572C96 270 320 104 540 104S984 270 1030 572", Doorway = "M764 908V806Q764 692 862 692T960 806";

    /// <summary>
    /// This outline surrounds Room on the sides and below; the enamel left between the two is the
    /// pot's wall, and its broad strip under the kitchen carries the blossoms and the festive
    /// bowls.
    /// </summary>
    const string Pot = "M94 580C84 800 48 1000 52 1340Q58 1704 300 1724H780Q1022 1704 1028 1340C1032 1000 996 800 986 580Z";

    static readonly SKColor Wood = Hex("B8683C"), Plaster = Hex("FFD49A"), Clay = Hex("D9693F"), Door = Hex("3F8F8A"), Fire = Hex("FF8E30"),
        Enamel = Hex("3C86D8"), Cream = Hex("FFF2DC"), Grass = Hex("5CB060");
    static readonly SKColor[] Night = Colors("4A3E9C 7A5AB8 B87CC0 F0A0A8 FFD0A8"), Sunset = Colors("9A9AE8 E0A8E0 FFA8A0 FFD890");
    /// <summary>
    /// Both are also read by position: BackDoor takes Brass[1], and DrawFestive takes Preserves[0]
    /// to Preserves[4], so neither may become shorter than that.
    /// </summary>
    static readonly SKColor[] Brass = Colors("FFE9A0 E8A848 A8622C"), Preserves = Colors("E8506A F2A03C 8ABF5A 9A5AB8 F0C84A D8603C");

    /// <summary>What one sees through its side.</summary>
    static readonly SKPath Room = Svg("M128 590C118 800 86 1000 90 1340Q92 1480 132 1530Q540 1612 948 1530Q988 1480 990 1340C994 1000 962 800 952 590Z");

    public OldKitchen()
    {
        // Each rectangle encloses what its painter draws at fixed scene coordinates. Mouse, for
        // example, starts from (592, 544), inside 524 to 794 by 366 to 552, so moving an object
        // means changing both the rectangle and the painter.
        Object(5, SKRect.Create(524, 366, 270, 186), Mouse);
        Object(7, SKRect.Create(276, 760, 416, 440), Soup);
        Object(2, SKRect.Create(162, 790, 186, 128), Pan);
        Object(4, SKRect.Create(756, 790, 162, 128), Bread);
        Object(1, SKRect.Create(164, 1036, 262, 276), Chair);
        Object(6, SKRect.Create(598, 984, 206, 182), Teapot);
        Object(8, SKRect.Create(792, 1020, 128, 168), Cake);
        // Two methods are called Carrots; the delegate type expected here picks the one with the
        // wornOut flag, not the one that plants a list of spots.
        Object(3, SKRect.Create(418, 1210, 244, 250), Carrots);
        Glimmer(7, Chimney, 1124, 110, Hex("FFD870"));
        // Logs paints four still flames, at x 306, 438, 644 and 776, and leaves the middle free
        // for this moving one. The breathing is given the same point as the flame, so change both
        // together.
        Moving(7, new(470, 1660, 610, 1846), Motion.Breathe(new(540, 1838), 0.1f, 0.8f), canvas => canvas.Flame(540, 1838, 158, isWhole: true));
        Smoke(7, 450, 872, 20, 100);
        Smoke(6, 612, 1010, 10, 60);
        Light(5, AtticLight);
        Light(7, FireLight);
        // A light that is really a sheet of paper: DrawLand leaves it out, so the chimney is bare
        // until then. FireLight repaints the wall behind it and would cover it if painted later.
        Light(6, List);
    }

    /// <summary>
    /// FireLight casts two shadows at these same x values, 2 higher, so they have to follow when
    /// the feet move.
    /// </summary>
    public override SKPoint[] Feet => [new(268, 1508), new(812, 1508)];

    public override int Landmark => 7;

    public override void DrawLand(SKCanvas canvas)
    {
        Evening(canvas);
        Attic(canvas, isLit: false);
        // Comes after the attic so that the pot's upper edge lies over the ends of the straw, and
        // before the kitchen so that the night shade at its end does not darken the room a second
        // time.
        Outdoors(canvas, isLit: false);
        using (canvas.Inside(Room))
        {
            Kitchen(canvas);
            // Kitchen itself knows no dusk; this violet veil makes the dim state, and FireLight
            // gets the bright one by leaving it out.
            canvas.Box(Room.Bounds, 0, Hex("38186C", 175), Hex("5A2080", 125), Hex("62207A", 120));
            canvas.Glow(834, 860, 330, Hex("FF9A90", 90), Hex("FF9A90", 0));
            // Painted over the veil, so the sunset in the door stays bright while the room is dim.
            View(canvas);
        }
        // Last, and outside the clip, so that the thick line covers the cut edge of the room on
        // both sides.
        Rims(canvas, Cream.Mix(Hex("7A5AB0"), 0.45f));
    }

    /// <summary>How far down the kitchen's floor reaches.</summary>
    static float Lip(float x)
    {
        // This is the lower curve of Room written as a function. That curve runs from (132, 1530)
        // to (948, 1530) with its control point at (540, 1612), so x grows evenly with share and
        // the sag is 2 * 82 * share * (1 - share). At x 540 the share is 0.5 and the result 1571.
        // It fits the curve only for x from 132 to 948, and both have to change together.
        var share = (x - 132) / 816;
        return 1530 + 164 * share * (1 - share);
    }

    /// <summary>Everybody is full. Ninety carrots were more than the soup needed.</summary>
    public override void DrawFestive(SKCanvas canvas)
    {
        using var roof = Svg(Roof);
        using var way = new SKPathMeasure(roof);
        // Lamps hang every 46 along the roof's outline, the first one 40 from the left eave; the
        // loop ends before the length is reached, so each position exists.
        for (var along = 40f; along < way.Length; along += 46)
        {
            way.GetPosition(along, out var spot);
            canvas.Glow(spot.X, spot.Y, 40, Hex("FFF6C0", 230), Hex("FFD050", 120), Hex("FFB040", 0));
            canvas.Ball(spot.X, spot.Y, 10, White, Hex("FFC83C"));
        }
        for (var from = 140; from < 940; from += 200) // from one white blossom to the next
        {
            // Each garland is drawn as if level and 200 long, then turned to the slope between its
            // ends. From 140 to 340 the lip drops by about 30, which gives a turn of about 8
            // degrees. The 44 is the same drop that Outdoors gives its white blossoms.
            using var place = canvas.At(from, Lip(from) + 44, float.RadiansToDegrees(MathF.Atan2(Lip(from + 200) - Lip(from), 200)));
            using var line = Svg("M26 8Q100 46 174 8");
            canvas.ShapeLine(line, 5, GoldThread);
            // The square lifts the outer carrots to follow the sagging line: offsets -2 to 2 give
            // heights 36, 43.5, 46, 43.5 and 36, which keeps each about 19 below the thread.
            for (var i = -2; i <= 2; i++) canvas.Carrot(100 + i * 27, 46 - i * i * 2.5f, 46);
        }
        foreach (var (i, x) in new float[] { 376, 458, 540, 622, 704 }.Index()) canvas.SoupBowl(x, Lip(x) + 4, 64, Preserves[i]);
    }

    static void Evening(SKCanvas canvas)
    {
        canvas.Backcloth(SceneFrame.Top, 1300, Night);
        // A fixed seed gives the same stars on each drawing. Each star uses up three numbers in
        // turn, so another call in the loop would move the stars that follow.
        var chance = new Random(4);
        for (var i = 0; i < 40; i++) canvas.Spark(chance.Next(1080), chance.Next(-230, 330), chance.Next(5, 15), Hex("FFF3C8"));
        canvas.Thing("crescent-moon", 880, 110, 120, turn: -20);
    }

    /// <summary>
    /// Called by DrawLand for the dim attic and by AtticLight for the warm one; just the tints
    /// differ, so both pictures match line for line.
    /// </summary>
    static void Attic(SKCanvas canvas, bool isLit)
    {
        // The chimney above the roof comes first, so the thatch hides where it enters; the wider
        // stretch inside the attic is drawn separately under the roof's clip.
        canvas.Brickwork(new(Chimney - 58, -130, Chimney + 58, 300));
        canvas.Moulding(Around(Chimney, -136, 144, 30), Hex("D87A5A"));
        using var roof = Svg(Roof);
        using (canvas.Inside(roof))
        {
            canvas.Planks(new(0, 40, 1080, Loft), 22, Hex("8A4A5C"), Hex("B8705C"));
            canvas.Brickwork(new(Chimney - 64, 0, Chimney + 64, Loft));
            // This tint lies behind the stores and darkens only the boards and bricks. The step
            // after Stores covers them too, with a warm glow when lit and a blue shade when not.
            canvas.Box(new(0, 0, 1080, Loft), 0, Hex("3A2070", (byte)(isLit ? 80 : 170)), Hex("4A2468", (byte)(isLit ? 20 : 60)));
            Stores(canvas);
            if (isLit) canvas.Glow(620, 420, 560, Hex("FFD070", 170), Hex("FFA050", 100), Hex("FFA050", 0));
            else canvas.Box(new(0, 0, 1080, Loft), 0, Hex("24185C", 130));
        }
        // Waits until the clip has ended, because the straw spreads to both sides of the outline
        // and would lose its outer half inside it.
        canvas.Thatch(roof, 104);
        Ropes(canvas, roof);
        canvas.StrawDome(540, 116, 84, 100, 5, Hex("F2B85A"));
    }

    /// <summary>They hold the straw together.</summary>
    static void Ropes(SKCanvas canvas, SKPath roof)
    {
        using var way = new SKPathMeasure(roof);
        for (var i = 0; i < 10; i++)
        {
            // The added half puts the ten pairs of ropes at 5, 15 and so on up to 95 percent of
            // the way, so none falls on an eave. The tangent turns the canvas, so a rope drawn
            // upright lies across the straw; it is 106 long against the thatch's 104.
            way.GetPositionAndTangent(way.Length * (i + 0.5f) / 10, out var spot, out var ahead);
            using var place = canvas.At(spot.X, spot.Y, float.RadiansToDegrees(MathF.Atan2(ahead.Y, ahead.X)));
            using var rope = Svg("M0-53Q12 0 0 53");
            foreach (var aside in (int[])[-7, 7])
                using (canvas.At(aside, 0)) canvas.Rod(rope, 11, Hex("D0704A"));
        }
    }

    /// <summary>The pot from outside, and the giant's fire under it.</summary>
    static void Outdoors(SKCanvas canvas, bool isLit)
    {
        canvas.Hill(new Ridge(1180, 30, 2), Hex("A8A0D8"), Hex("6A70B8"));
        canvas.Hill(new Ridge(1420, 26, 1), Grass.Mix(Hex("6AA0C0"), 0.4f), Grass.Mix(Hex("3A6A9A"), 0.5f));
        canvas.Hill(new Ridge(1620, 12, 3), Hex("9CD468"), Hex("2E7A60"));
        // Listed from the farthest to the nearest, so larger carrots in front overlap those
        // behind. The third number is a size in percent.
        Carrots(canvas, [(34, 1690, 130), (1050, 1700, 130), (84, 1790, 170), (1004, 1800, 170), (40, 1920, 210), (1050, 1930, 210), (210, 2030, 230), (870, 2040, 230), (540, 2060, 240)]);
        canvas.Oval(540, 1800, 440, 96, Shadow.WithAlpha(150), blur: 16);
        canvas.Oval(540, 1800, 380, 74, Hex("4A2440"));
        if (isLit) canvas.Oval(540, 1796, 350, 52, Hex("FF7A2E"), blur: 14);
        // The side mirrors one handle about the pot's middle at 540. Both come before the pot,
        // whose body then covers their inner ends.
        foreach (var side in (int[])[-1, 1])
        {
            using var handle = Svg($"M{540 + side * 452} 690Q{540 + side * 514} 690 {540 + side * 512} 756T{540 + side * 462} 822");
            canvas.Rod(handle, 30, Cream);
        }
        using var pot = Svg(Pot);
        canvas.Body(pot, Enamel);
        using (canvas.Inside(pot))
        {
            // The seed keeps the specks in the same places in the dim and the lit picture, so they
            // do not jump when one is painted over the other.
            var chance = new Random(6);
            for (var i = 0; i < 420; i++) canvas.Disc(chance.Next(50, 1030), chance.Next(620, 1720), chance.Between(1.5f, 4.5f), White.WithAlpha(150));
            // Even steps give large cream blossoms at x 140, 340, 540, 740 and 940, and odd ones
            // small yellow ones between them. The festive garlands hang from the large ones and
            // repeat these numbers.
            for (var i = 0; i < 9; i++) canvas.Blossom(140 + i * 100, Lip(140 + i * 100) + (i % 2 == 0 ? 44 : 36), i % 2 == 0 ? 27 : 15, i % 2 == 0 ? Cream : Hex("FFC84A"));
            if (isLit) canvas.Oval(540, 1726, 300, 26, Hex("FFA04A", 230), blur: 16);
        }
        if (isLit) FireGlow(canvas);
        Logs(canvas, isLit);
        // Gets darker from y 640 downwards and covers hills, pot and logs alike; the kitchen is
        // painted later and has its own veil.
        if (!isLit) canvas.Box(new(0, 640, 1080, SceneFrame.Bottom), 0, Hex("2A1A70", 0), Hex("2A1A70", 120), Hex("2A1668", 150), Hex("1E1258", 190));
    }

    static void FireGlow(SKCanvas canvas)
    {
        // Screen blending can only brighten. The layer collects the glow and is blended in at
        // Restore, so the blue enamel and the grass catch the firelight instead of being covered
        // with orange.
        using var light = new SKPaint { BlendMode = SKBlendMode.Screen };
        canvas.SaveLayer(light);
        canvas.Glow(540, 1850, 500, Hex("FF9A30", 190), Hex("F06A20", 100), Hex("F06A20", 0));
        canvas.Restore();
    }

    static void Logs(SKCanvas canvas, bool isLit)
    {
        var wood = isLit ? Hex("B0603A") : Hex("7A5A68");
        // Each log runs from its near end at x to a far end shifted by reach, so the outer ones
        // lean inwards. They are drawn from the outside to the middle, and a smaller lift places a
        // log lower and in front.
        foreach (var (x, reach, lift) in ((int, int, int)[])[(250, 130, 16), (830, -130, 16), (360, 90, 0), (720, -90, 0), (540, 10, -8)])
        {
            canvas.Rod(x + reach, 1756 - lift, x, 1836 - lift, 56, wood);
            canvas.Oval(x, 1838 - lift, 27, 25, wood.Lighter(0.6f));
            canvas.OvalLine(x, 1838 - lift, 15, 14, 4, wood.Lighter(0.2f));
        }
        if (isLit)
            foreach (var (x, width) in ((int, int)[])[(306, 112), (776, 118), (438, 138), (644, 142)]) canvas.Flame(x, 1838, width, isWhole: true);
        for (var turn = 12; turn <= 168; turn += 13)
        {
            var spot = OnCircle(0, 0, 1, turn);
            // A unit circle is stretched to 400 by 80, which lays the ring of thirteen stones
            // flat. The remainder varies their size from 84 to 100 without chance: turn 12 gives
            // 100 and turn 25 gives 89.
            canvas.FoxWoodsStone(540 + spot.X * 400, 1800 + spot.Y * 80, 84 + turn * 7 % 17, Hex("B8A8D0"));
        }
    }

    /// <summary>Ninety grow here.</summary>
    static void Carrots(SKCanvas canvas, (int X, int Y, int Size)[] spots)
    {
        foreach (var (x, y, size) in spots)
        {
            using var place = canvas.At(x, y, scale: size / 100f);
            canvas.Oval(0, 0, 40, 10, Hex("6A4450"));
            // Clips away what is below the ground, except for a shallow bulge 8 deep in the
            // middle, so the carrot seems to stick in its hole.
            using var above = Svg("M-70 0V-120H70V0H30Q0 16-30 0Z");
            using var earth = canvas.Inside(above);
            // The remainder of x picks a lean of -4, 0 or 4: x 1050 gives -4, 34 gives 0 and 1004
            // gives 4.
            canvas.Carrot(0, -2, 100, turn: x % 3 * 4 - 4);
        }
    }

    /// <summary>Where it was cut, it is as white as inside.</summary>
    static void Rims(SKCanvas canvas, SKColor cream)
    {
        canvas.Rod(Room, 24, cream);
        // This bar, 54 thick around y 576, reaches from 549 to 603 and so hides the seam between
        // the attic's floor at 548 and the kitchen's ceiling at 600.
        canvas.Rod(70, 576, 1010, 576, 54, cream);
    }

    /// <summary>What keeps well under a dry roof.</summary>
    static void Stores(SKCanvas canvas)
    {
        canvas.Straight(348, 300, 352, 400, 5, Bronze);
        foreach (var (name, x, y, size, turn) in new[]
        {
            ("onion", 352, 372, 58, 170), ("onion", 334, 410, 58, 200), ("onion", 362, 424, 58, 180), ("garlic", 294, 420, 54, 180),
            ("herb", 640, 262, 130, 160), ("herb", 684, 274, 130, 200),
        })
            canvas.Thing(name, x, y, size, turn, shadow: 4);
        canvas.BookPile(900, Loft, 120, Colors("4A8AB8 D0606A E8A84A"));
        canvas.Pumpkin(328, Loft, 108);
        canvas.Pumpkin(234, Loft + 2, 78);
    }

    /// <summary>
    /// Paints across the full width of 1080 and past the pot's wall, so the caller has to clip to
    /// Room first. It takes no light flag; callers lay dusk or firelight over it.
    /// </summary>
    static void Kitchen(SKCanvas canvas)
    {
        canvas.Box(new(0, Ceiling, 1080, Floor), 0, Plaster.Mix(Wood, 0.45f), Plaster, Plaster.Mix(Clay, 0.3f));
        for (var joist = 110; joist < 1000; joist += 135)
            canvas.Box(Around(joist, Ceiling + 13, 48, 26), 7, Wood.Lighter(0.2f), Wood.Mix(Shadow, 0.25f));
        BackDoor(canvas);
        canvas.TiledFloor(new(540, 640), Floor, 1590, Clay, Hex("FFCB90"));
        canvas.Hearth(Chimney, Ashes, Ceiling);
        canvas.Thing("mantelpiece-clock", 346, 678, 92, shadow: 4);
        Stove(canvas);
        Plate(canvas);
        RagRug(canvas);
        // Teapot and Cake stand on this table at coordinates of their own, and have to be moved
        // with it.
        canvas.ClothedTable(794, 1164, 346, Hex("E8484A"));
    }

    /// <summary>Much too wide for somebody as small as a broom.</summary>
    static void BackDoor(SKCanvas canvas)
    {
        using var opening = Svg(Doorway + "V1090H764Z");
        canvas.RoundedShape(opening, 56, Wood.Mix(Shadow, 0.4f));
        canvas.RoundedShape(opening, 42, Wood.Lighter(0.3f), Wood);
        // Only the lower half is closed. The opening above stays plain wood until View paints the
        // evening into it.
        canvas.Planks(new(764, 920, 990, Floor), 7, Door.Lighter(0.2f), Door.Mix(Shadow, 0.3f));
        foreach (var y in (float[])[966, 1056]) canvas.Rod(900, y, 970, y, 12, Brass[1]);
        canvas.Moulding(new(742, 908, 1000, 932), Wood);
    }

    /// <summary>The evening above the lower half of the back door.</summary>
    static void View(SKCanvas canvas)
    {
        // Ends at 908, the upper edge of the moulding that BackDoor lays across the door, and the
        // clip keeps the broad hills from spilling onto the wall.
        using var opening = Svg(Doorway + "V908H764Z");
        canvas.Shape(opening, Sunset);
        using var clip = canvas.Inside(opening);
        canvas.Glow(740, 850, 150, Hex("FFFBE0"), Hex("FFE8A0", 170), Hex("FFE8A0", 0));
        canvas.Oval(960, 960, 230, 130, Hex("8A8AD0"));
        canvas.Oval(700, 970, 190, 100, Hex("6AA0B8"));
        canvas.Oval(930, 990, 170, 110, Hex("4A9A90"));
        canvas.Thing("evergreen-tree", 896, 850, 100);
        canvas.Thing("evergreen-tree", 700, 862, 70);
        canvas.Planks(new(928, 660, 970, 908), 3, Door.Lighter(0.3f), Door.Mix(Shadow, 0.2f)); // the upper half stands open
    }

    /// <summary>Granny's evening: beans, cat, two tugs at the yarn. It is found behind the teapot.</summary>
    static void List(SKCanvas canvas)
    {
        using var place = canvas.At(Chimney, 668, turn: -3, scale: 0.9f);
        canvas.BoxShadow(Around(0, 0, 92, 112), 6, 5, 5);
        canvas.Box(Around(0, 0, 92, 112), 6, Colors("FFFBEA F8DDB0"));
        canvas.Ball(0, -50, 7, Hex("FF8A8A"), Hex("B02A50"));
        canvas.Thing("beans", -18, -26, 34);
        canvas.Thing("black-cat", -18, 6, 34);
        canvas.Thing("yarn", -18, 38, 34);
        // These heights repeat those of the three pictures, one tick to each.
        foreach (var y in (float[])[-26, 6, 38])
        {
            using var tick = Svg($"M14 {y}L22 {y + 8}L36 {y - 10}");
            canvas.ShapeLine(tick, 5, Hex("3F9F7A"));
        }
    }

    static void Plate(SKCanvas canvas)
    {
        using var place = canvas.At(190, 674);
        canvas.Disc(0, 0, 46, White, Hex("E8D0D8"));
        canvas.OvalLine(0, 0, 37, 37, 6, Hex("4A9AD0"));
        canvas.Blossom(0, 0, 18, Hex("4A9AD0"));
    }

    static void Stove(SKCanvas canvas)
    {
        canvas.Oval(150, 1112, 110, 14, Shadow.WithAlpha(120), blur: 8);
        canvas.Box(new(56, 912, 262, 1112), 8, Colors("FFF6E4 E8C8B8"));
        for (var i = 0; i < 12; i++)
        {
            // The remainder gives the column and the division the row, four by three, with gaps of
            // 4 between tiles: number 6 is in column 2 and row 1, at (184, 990).
            using var tile = canvas.At(96 + i % 4 * 44, 946 + i / 4 * 44);
            canvas.Box(Around(0, 0, 40, 40), 4, Colors("FFFFFF E0E8F4"));
            canvas.Spark(0, 0, 17, Hex("4A7AC8"));
        }
        canvas.Soft("M40 902L62 856H268L286 902Z", Hex("8474A8"), 5); // its plate, with two rings
        // The larger ring, at x 226, is the one on which Pan stands at (228, 872).
        foreach (var (x, half) in ((int, int)[])[(112, 30), (226, 46)])
        {
            canvas.Oval(x, 880, half, half * 0.26f, Hex("3A2C5C"));
            canvas.OvalLine(x, 880, half * 0.66f, half * 0.17f, 3, Hex("7A6A9C"));
        }
        canvas.Box(new(40, 898, 288, 922), 8, Colors("8C7CB0 4A3A6C"));
    }

    static void RagRug(SKCanvas canvas)
    {
        using var place = canvas.At(540, 1424);
        // Squeezes the height, so the round rings below lie flat on the floor as ovals.
        canvas.Scale(1, 0.27f);
        canvas.Oval(0, 16, 350, 350, Shadow.WithAlpha(120), blur: 10);
        var rags = Colors("3F8F8A FFE2B4 E8606A F2B04A 5A6AB0 FFE2B4 3F8F8A E8606A");
        for (var ring = 0; ring < 8; ring++)
        {
            // From 346 down to 52, largest first, so each disc leaves a band of 42 of the one
            // before. The stitches run 21 inside the edge, in the middle of that band. There must
            // be a colour for each of the eight rings.
            var radius = 346 - ring * 42;
            canvas.Disc(0, 0, radius, rags[ring].Lighter(0.15f), rags[ring]);
            canvas.DashedBox(Around(0, 0, 2 * radius - 42, 2 * radius - 42), radius, 9, rags[ring].Lighter(0.35f));
        }
    }

    /// <summary>Somebody small has come home, and the whole attic is warm.</summary>
    static void AtticLight(SKCanvas canvas)
    {
        // Stops at the attic's floor. The roof reaches down to 572, and without this clip the
        // straw would be painted over the white bar that begins at 549.
        using var room = canvas.Inside(new SKRect(0, 20, 1080, Loft));
        Attic(canvas, isLit: true);
    }

    /// <summary>The same kitchen without the dusk.</summary>
    static void FireLight(SKCanvas canvas)
    {
        // Clipped at the ceiling, so the relit hills and pot leave the attic as it is, whichever
        // state it is in.
        using (canvas.Inside(new SKRect(0, Ceiling, 1080, SceneFrame.Bottom))) Outdoors(canvas, isLit: true);
        // Here the rim comes before the kitchen, which then covers the inner half of the line
        // around the room.
        Rims(canvas, Cream);
        using var room = canvas.Inside(Room);
        Kitchen(canvas);
        canvas.Glow(706, 650, 90, Hex("FFE890", 220), Fire.Clear());
        canvas.Thing("candle", 706, 680, 84, shadow: 4);
        // Warm near the hearth and nearly clear a little farther out, then red and deep violet
        // towards the edge, so the same glow also darkens the far corners.
        canvas.Glow(Chimney, 1060, 800, Fire.WithAlpha(120), Fire.WithAlpha(20), Hex("B8404A", 120), Hex("5A1A60", 225));
        // Keeps the beams and shadows on the floor, below the foot of the hearth.
        using (canvas.Inside(new SKRect(0, Ashes, 1080, 1600)))
        {
            canvas.LightFan(new(Chimney, 1000), 640, Hex("FF9A48"), (0, 0), (30, 10), (66, 90), (90, 120), (114, 90), (150, 10), (180, 0), (360, 0));
            // The first two shadows belong to the chair at (282, 1300) and the carrot basket at
            // (540, 1448), the last two to the places in Feet.
            foreach (var (x, y, half) in ((int, int, int)[])[(290, 1300, 70), (540, 1444, 90), (268, 1506, 40), (812, 1506, 40)])
                canvas.LongShadow(new(Chimney, 1060), x, y, half, 170, Hex("7A2048"));
        }
        // Again after the glow, so the firelight does not redden the sky outside.
        View(canvas);
        canvas.Box(new(52, Ceiling, 1028, Ceiling + 60), 0, Shadow.WithAlpha(90), Shadow.Clear());
    }

    /// <summary>He doesn't like cheese, but it makes a good seat.</summary>
    static void Mouse(SKCanvas canvas, bool wornOut)
    {
        using var place = canvas.At(592, 544);
        using var hole = Svg("M-38 0V-80A38 38 0 0 1 38-80V0Z");
        canvas.RoundedShape(hole, 16, Wood.Lighter(0.4f), Wood);
        canvas.Shape(hole, wornOut ? Colors("1E1038 3A2058") : Colors("FFF6C0 FFD45A FF9A3C"));
        // Only the table and the cheese are weathered; the hole changes by its colours, and the
        // eyes and cobweb are added afterwards at full strength.
        using (canvas.Weathered(wornOut))
        {
            canvas.Box(new(50, -32, 82, 2), 4, Colors("F06A8A B03A68")); // a reel of thread is a table
            foreach (var y in (float[])[-34, 0]) canvas.Box(Around(66, y, 48, 8), 4, Colors("FFD8A0 C07A4A"));
            canvas.Thing("cheese-wedge", 146, -36, 94, shadow: 3);
        }
        if (wornOut)
        {
            canvas.Eyes(0, -50, 15);
            canvas.Cobweb(110, -64, 70);
            return;
        }
        canvas.Body("M-38 0L-64 4V-62Q-62-104-38-106Z", Door);
        canvas.Disc(-57, -46, 4, Brass);
        canvas.SoupBowl(66, -36, 40, Door);
        using var seat = canvas.At(142, -66, scale: 0.94f);
        canvas.HungryMouse();
    }

    static void Soup(SKCanvas canvas, bool wornOut)
    {
        if (!wornOut) canvas.Glow(Chimney, 1060, 240, Hex("FFE070"), Hex("FF8A30", 200), Hex("FF6A30", 0));
        canvas.Campfire(Chimney, 1148, 276, isLit: !wornOut, flame: 0.6f);
        // Painted over the campfire so that the flames stay behind the cauldron; the ladder then
        // leans in front of both.
        canvas.Cauldron(Chimney, 1098, 390, wornOut);
        if (!wornOut) Ladder(canvas);
    }

    /// <summary>The cook was as small as a broom.</summary>
    static void Ladder(SKCanvas canvas)
    {
        using var place = canvas.At(396, 1150, turn: -4);
        // Seven rungs, from -34 up to -286, drawn before the rails so that these cross in front of
        // their ends. The rails draw together towards the top, to 0.86 of their distance.
        for (var y = -34; y > -290; y -= 42) canvas.Rod(-25, y, 25, y, 9, Wood.Lighter(0.45f));
        foreach (var side in (int[])[-26, 26]) canvas.Rod(side, 0, side * 0.86f, -312, 12, Wood.Lighter(0.2f));
    }

    static void Pan(SKCanvas canvas, bool wornOut)
    {
        using var place = canvas.At(228, 872, scale: 0.86f);
        canvas.Oval(6, 21, 62, 9, Shadow.WithAlpha(130), blur: 4);
        var iron = wornOut ? Hex("A8705C") : Hex("5A4A8C");
        canvas.Body("M-70-10Q-62 20-40 22H40Q62 20 70-10Z", iron);
        using var handle = Svg("M62-2Q88-8 112-20");
        canvas.Rod(handle, 15, iron);
        canvas.Oval(0, -12, 71, 24, iron.Lighter(0.35f));
        canvas.Oval(0, -10, 63, 19, iron.Mix(Shadow, 0.5f));
        if (wornOut)
        {
            canvas.Cobweb(-60, -14, 60, -20);
            canvas.Thing("spider", 6, -28, 48);
            return;
        }
        foreach (var (x, y) in ((float, float)[])[(-24, -12), (24, -8)])
        {
            canvas.Oval(x, y, 27, 10, White);
            canvas.Ball(x, y - 4, 9, Hex("FFE27A"), Hex("F08A2A"));
        }
        canvas.Steam(-10, -30, 60);
    }

    /// <summary>Before, it has grown a fur.</summary>
    static void Bread(SKCanvas canvas, bool wornOut)
    {
        using var place = canvas.At(838, 910, scale: 0.92f);
        using (canvas.Dusty(wornOut))
        {
            canvas.Box(new(-82, -10, 82, 2), 5, Colors("F0B070 A8603C"));
            // The old loaf is whole and fills -72 to 72. The fresh one is cut off at about -30,
            // and the two slices stand in the space on its left, which is also why only the old
            // loaf gets a third cut there.
            canvas.Body(wornOut ? "M-72-8Q-84-78 0-82Q84-78 72-8Q0 2-72-8Z" : "M-30-8Q-54-78 16-82Q88-78 74-8Q20 2-30-8Z", Hex("E8924A"));
            using var cuts = Svg("M-6-68Q8-46 2-20M28-64Q44-44 36-22" + (wornOut ? "M-40-60Q-26-40-30-20" : ""));
            canvas.ShapeLine(cuts, 11, Hex("FFE2A8"));
            if (!wornOut)
                foreach (var (x, turn, scale) in ((int, int, float)[])[(-26, 0, 1), (-52, -16, 0.94f)]) Slice(canvas, x, turn, scale);
        }
        if (wornOut)
        {
            foreach (var (x, y, size) in ((int, int, int)[])[(-40, -50, 15), (20, -64, 19), (54, -30, 12)])
            {
                // Each patch of fur is drawn twice, pale and wide first, then green at 0.6 of the
                // size on top. Adding the size to the angle turns each patch differently, so they
                // do not look alike.
                foreach (var (reach, color) in new[] { (1f, Hex("D8F0D0", 230)), (0.6f, Hex("6CB890")) })
                    for (var i = 0; i < 6; i++)
                    {
                        var tuft = OnCircle(x, y, size * 0.6f * reach, i * 60 + size);
                        canvas.Oval(tuft.X, y + (tuft.Y - y) * 0.7f, size * 0.56f * reach, size * 0.5f * reach, color, blur: 1.5f);
                    }
            }
        }
        else canvas.Steam(16, -80, 44);
    }

    /// <summary>Soft inside, and buttered.</summary>
    static void Slice(SKCanvas canvas, float x, float turn, float scale)
    {
        using var place = canvas.At(x, -6, turn, scale);
        canvas.Soft("M-18 0Q-24-34-22-52Q-16-72 4-70Q22-68 22-48Q22-22 16 0Q0 4-18 0Z", Hex("C8703A"), 5);
        canvas.Soft("M-15-4Q-19-34-17-50Q-12-65 2-64Q16-62 16-46Q16-22 12-4Q0-1-15-4Z", Hex("FFEBC0"), 4);
    }

    static void Chair(SKCanvas canvas, bool wornOut)
    {
        using var place = canvas.At(282, 1300, scale: 0.88f); // Granny was as small as a broom
        canvas.RockingChair(0, 0, wornOut);
    }

    static void Teapot(SKCanvas canvas, bool wornOut)
    {
        using var place = canvas.At(706, 1162, scale: 0.92f);
        canvas.Oval(6, 0, 84, 12, Shadow.WithAlpha(110), blur: 6);
        using (canvas.Dusty(wornOut))
        {
            var blue = Hex("3FA0D0");
            using var handle = Svg("M66-112Q114-120 98-72Q90-42 60-36");
            canvas.Rod(handle, 17, blue);
            // The whole spout and its broken stump both come before the body, which covers the
            // place where they join.
            if (!wornOut) canvas.Body("M-60-30Q-92-40-90-84Q-92-108-108-116L-84-124Q-66-106-64-80Z", blue);
            else canvas.Body("M-60-30Q-86-38-88-60L-78-66L-76-80L-64-80Z", blue);
            canvas.Body("M-52-4Q-86-30-82-76Q-76-134 0-136Q76-134 82-76Q86-30 52-4Q0 6-52-4Z", blue);
            foreach (var (x, y, radius) in ((int, int, int)[])[(-40, -70, 14), (6, -50, 17), (46, -84, 13), (-4, -104, 10), (44, -34, 9)])
                canvas.Blossom(x, y, radius, White);
            canvas.Oval(-40, -108, 22, 12, White.WithAlpha(150), blur: 5);
            if (wornOut) BrokenTeapot(canvas, blue);
            else
            {
                canvas.Body("M-46-132Q-40-162 0-162T46-132Q0-122-46-132Z", blue.Lighter(0.2f));
                canvas.Ball(0, -168, 13, Hex("FFE27A"), Hex("E8803A"));
            }
        }
        if (!wornOut) canvas.Steam(-96, -122, 60);
    }

    /// <summary>Its lid leans on it, its spout lies before it, and a piece of its side is gone.</summary>
    static void BrokenTeapot(SKCanvas canvas, SKColor blue)
    {
        var dark = Hex("1E1840");
        canvas.Oval(0, -131, 46, 9, dark);
        using (var hole = Svg("M2-96L24-104L34-88L54-80L44-62L26-58L16-70L-4-74Z")) canvas.Shape(hole, dark, Hex("3A3064"));
        // The four cracks start at corners of the hole, so they have to change with its outline.
        using (var cracks = Svg("M2-96L-14-112L-10-128M-4-74L-22-62L-26-44L-42-36M26-58L30-40L20-26L28-10M54-80L68-88")) canvas.ShapeLine(cracks, 5, dark);
        using (canvas.At(-74, -2, turn: -74))
        {
            canvas.Body("M-6 4Q-4-20 8-36L30-28Q20-10 20 8Z", blue.Lighter(0.1f));
            canvas.Oval(19, -32, 11, 5, dark);
        }
        using var lid = canvas.At(58, -14, turn: 62);
        canvas.Body("M-42 10Q-36-20 0-20T42 10Q0 20-42 10Z", blue.Lighter(0.25f));
        canvas.Ball(0, -26, 12, Hex("FFE27A"), Hex("E8803A"));
    }

    static void Cake(SKCanvas canvas, bool wornOut)
    {
        using var place = canvas.At(856, 1180, scale: 0.84f);
        canvas.Oval(4, 0, 44, 8, Shadow.WithAlpha(110), blur: 5);
        canvas.Body("M-34 2Q-10-10-10-36H10Q10-10 34 2Q0 10-34 2Z", Hex("F4E4F0"));
        canvas.Oval(0, -38, 74, 14, Hex("C8A8D0"));
        canvas.Oval(0, -42, 74, 13, Hex("FFF8FA"));
        if (wornOut)
        {
            canvas.Thing("strawberry", 24, -84, 46, turn: 70);
            canvas.Thing("ant", 22, -58, 56);
            // The remainder of a negative number is negative or zero here, so the first three
            // crumbs lie 2 higher than the last, which stays at -44.
            foreach (var x in (float[])[-50, -38, -20, -30]) canvas.Ball(x, -44 + x % 3, 4, Hex("FFD890"), Hex("C8804A"));
            return;
        }
        canvas.Box(new(-62, -112, 62, -38), 14, Colors("FFD890 F0A85A"));
        canvas.Box(new(-63, -80, 63, -64), 7, Colors("FF8AA0 E8486A"));
        // The outer berries lean by half their x, to 163 and 197 degrees. They come before the
        // icing, which covers their lower ends and makes them sit in it.
        foreach (var (x, y) in ((float, float)[])[(-34, -142), (34, -142), (0, -150)])
            canvas.Thing("strawberry", x, y, 52, turn: 180 + x * 0.5f, shadow: 2);
        var cream = Hex("FFF6F4");
        canvas.Body(
            "M-66-108Q-66-128 0-128T66-108V-96Q58-80 48-94Q38-102 30-90Q18-70 8-92Q-4-104-14-90Q-26-76-36-94Q-46-104-54-90Q-66-84-66-108Z",
            cream);
        for (var x = -50; x <= 50; x += 25) canvas.IcingSwirl(x, -112, 27, 24, cream, 2);
    }

    static void Carrots(SKCanvas canvas, bool wornOut) => canvas.CarrotBasket(540, 1448, wornOut);
}

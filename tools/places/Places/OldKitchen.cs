/*
 * Paints a place of three storeys and sets up eight things in it, each with a worn and a mended
 * look. The constructor ties each thing to a number, an area and a drawing method, and hangs
 * smoke, a glimmer and lights on some of the same numbers. DrawLand paints the dim background from
 * back to front. AtticLight and FireLight paint two of the rooms again, brighter, through the
 * shared Attic, Kitchen and View, so a change to those shows in both states. DrawFestive adds
 * decorations along the roof and the lower beam.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>
/// A cottage cut open like a doll's house, on a blue evening: a loft under the thatch, the kitchen with its fire, and the cellar.
/// </summary>
sealed class OldKitchen : Place
{
    /// <summary>
    /// Chimney is an x; the others are heights, growing downwards. Loft to Ceiling is the thickness
    /// of the upper beam, and Edge is the top of the lower one.
    /// </summary>
    const float Loft = 548, Ceiling = 600, Floor = 1090, Edge = 1536, Chimney = 484, Ashes = 1136;

    /// <summary>
    /// Both paths are left open on purpose. DrawFestive measures the roof's length, and a closing
    /// line would send its lamps along the bottom too. The doorway ends at its right side, so that
    /// BackDoor can close it at 1090 and View at 908.
    /// </summary>
    const string Roof = "M-80 560Q330 400 540 60Q750 400 1160 560", Doorway = "M774 908V810Q774 684 934 684T1094 810";

    static readonly SKColor Wood = Hex("B8683C"), Plaster = Hex("FFD49A"), Clay = Hex("D9693F"), Door = Hex("3F8F8A"), Fire = Hex("FF8E30");
    static readonly SKColor[] Night = Colors("4A3E9C 7A5AB8 B87CC0 F0A0A8 FFD0A8"), Sunset = Colors("9A9AE8 E0A8E0 FFA8A0 FFD890");
    /// <summary>
    /// These are read by index: Brass at 0 to 2, and the first five Preserves by DrawFestive, so
    /// neither list can be cut shorter than that.
    /// </summary>
    static readonly SKColor[] Brass = Colors("FFE9A0 E8A848 A8622C"), Preserves = Colors("E8506A F2A03C 8ABF5A 9A5AB8 F0C84A D8603C");

    /// <summary>The kitchen between its beams and walls.</summary>
    static readonly SKRect Room = new(52, Ceiling, 1028, Edge);

    static readonly string[] Roots = ["onion", "garlic", "potato", "honey-pot", "red-apple"];

    /// <summary>
    /// The number is what joins the parts: 7 is the soup, its glimmer, its smoke and the firelight,
    /// and Landmark names it too. Areas are in canvas coordinates while the drawing methods place
    /// themselves, so moving a thing means changing both, and any smoke as well.
    /// </summary>
    public OldKitchen()
    {
        Object(5, SKRect.Create(524, 366, 270, 186), Mouse);
        Object(7, SKRect.Create(276, 760, 416, 440), Soup);
        Object(2, SKRect.Create(162, 790, 186, 128), Pan);
        Object(4, SKRect.Create(756, 790, 162, 128), Bread);
        Object(1, SKRect.Create(164, 1036, 262, 276), Chair);
        Object(6, SKRect.Create(560, 934, 240, 226), Teapot);
        Object(8, SKRect.Create(778, 986, 142, 184), Cake);
        Object(3, SKRect.Create(418, 1210, 244, 250), Carrots);
        Glimmer(7, Chimney, 1124, 110, Hex("FFD870"));
        Smoke(7, 450, 872, 20, 100);
        Smoke(6, 574, 970, 10, 60);
        Light(5, AtticLight);
        Light(7, FireLight);
        // The note is registered as a light, though it gives none. It hangs on the chimney, which
        // FireLight paints over.
        Light(6, List);
    }

    /// <summary>
    /// FireLight casts shadows from these two spots and DrawFestive leaves gaps between its bowls
    /// there, so all three must move together.
    /// </summary>
    public override SKPoint[] Feet => [new(268, 1508), new(812, 1508)];

    public override int Landmark => 7;

    /// <summary>
    /// The order matters. The attic covers the lower sky, and the dusk lies over the finished
    /// kitchen. View comes after the dusk, so the evening in the doorway isn't dimmed. Walls and
    /// beams come last and hide the seams between the storeys.
    /// </summary>
    public override void DrawLand(SKCanvas canvas)
    {
        Evening(canvas);
        Attic(canvas, isLit: false);
        Kitchen(canvas);
        canvas.Box(Room, 0, Hex("38186C", 175), Hex("5A2080", 125), Hex("62207A", 120));
        canvas.Glow(834, 860, 330, Hex("FF9A90", 90), Hex("FF9A90", 0));
        View(canvas);
        Cellar(canvas);
        // Half of 116 on either side of -6 and 1086 ends at 52 and 1028, which are the sides of
        // Room.
        foreach (var x in (float[])[-6, 1086]) canvas.CutWall(x, Loft - 20, SceneFrame.Bottom, 116);
        canvas.Moulding(new(-20, Loft, 1100, Ceiling), Wood);
        canvas.Moulding(new(-20, Edge, 1100, Edge + 44), Wood);
    }

    /// <summary>Everybody is full. Ninety carrots were more than the soup needed.</summary>
    public override void DrawFestive(SKCanvas canvas)
    {
        using var roof = Svg(Roof);
        using var way = new SKPathMeasure(roof);
        // Steps are measured along the curve, not across, so the lamps stay evenly spaced where
        // the roof is steep.
        for (var along = 40f; along < way.Length; along += 46)
        {
            way.GetPosition(along, out var spot);
            canvas.Glow(spot.X, spot.Y, 40, Hex("FFF6C0", 230), Hex("FFD050", 120), Hex("FFB040", 0));
            canvas.Ball(spot.X, spot.Y, 10, White, Hex("FFC83C"));
        }
        // Four swags of 243 run from 54 to 1026, just inside the walls.
        for (var swag = 0; swag < 4; swag++)
        {
            using var place = canvas.At(54 + swag * 243, Edge + 40);
            using var line = Svg("M0 0Q121 84 243 0");
            canvas.ShapeLine(line, 5, GoldThread);
            // The carrots follow the line's own curve, about 24 below it. At the middle, i = 4,
            // the line sags 42 and the carrot is at 24 + 16 * 2.6 = 65.6.
            for (var i = 1; i < 8; i++) canvas.Carrot(i * 30.4f, 24 + i * (8 - i) * 2.6f, 48);
        }
        foreach (var (i, x) in new float[] { 112, 432, 540, 648, 968 }.Index()) canvas.SoupBowl(x, Edge + 6, 68, Preserves[i]);
    }

    static void Evening(SKCanvas canvas)
    {
        canvas.Backcloth(SceneFrame.Top, Loft, Night);
        // The fixed seed puts the stars in the same places at each drawing. Each star takes three
        // numbers in turn, so one more draw in the loop would move the rest.
        var chance = new Random(4);
        for (var i = 0; i < 40; i++) canvas.Spark(chance.Next(1080), chance.Next(-230, 330), chance.Next(5, 15), Hex("FFF3C8"));
        canvas.Thing("crescent-moon", 880, 110, 120, turn: -20);
    }

    /// <summary>
    /// Used for both the dim and the lit attic. The stack outside is painted first, so the roof
    /// covers its foot. The first veil darkens only the boards and bricks; the stores come after
    /// it, and then either the glow or a second veil falls on them too. The thatch waits until the
    /// clip has ended, because its edge lies across the outline.
    /// </summary>
    static void Attic(SKCanvas canvas, bool isLit)
    {
        canvas.Brickwork(new(Chimney - 58, -130, Chimney + 58, 300));
        canvas.Moulding(Around(Chimney, -136, 144, 30), Hex("D87A5A"));
        using var roof = Svg(Roof);
        using (canvas.Inside(roof))
        {
            canvas.Planks(new(0, 40, 1080, Loft), 22, Hex("8A4A5C"), Hex("B8705C"));
            canvas.Brickwork(new(Chimney - 64, 0, Chimney + 64, Loft));
            canvas.Box(new(0, 0, 1080, Loft), 0, Hex("3A2070", 170), Hex("4A2468", 60));
            Stores(canvas);
            if (isLit) canvas.Glow(670, 440, 420, Hex("FFD070", 150), Hex("FFA050", 70), Hex("FFA050", 0));
            else canvas.Box(new(0, 0, 1080, Loft), 0, Hex("24185C", 130));
        }
        canvas.Thatch(roof, 104);
        canvas.StrawDome(540, 112, 74, 104, 5, Hex("F2B85A"));
    }

    /// <summary>What keeps well under a dry roof.</summary>
    static void Stores(SKCanvas canvas)
    {
        // The cord goes first so that the onions hide its lower end. Turns near 180 hang things
        // upside down.
        canvas.Straight(348, 300, 352, 400, 5, Bronze);
        foreach (var (name, x, y, size, turn) in new[]
        {
            ("onion", 352, 372, 58, 170), ("onion", 334, 410, 58, 200), ("onion", 362, 424, 58, 180), ("garlic", 294, 420, 54, 180),
            ("herb", 570, 262, 84, 160), ("herb", 596, 282, 84, 200),
        })
            canvas.Thing(name, x, y, size, turn, shadow: 4);
        canvas.BookPile(900, Loft, 120, Colors("4A8AB8 D0606A E8A84A"));
        canvas.Pumpkin(328, Loft, 108);
        canvas.Pumpkin(234, Loft + 2, 78);
    }

    /// <summary>
    /// Leaves the upper doorway without a view. Both callers tint the room afterwards and then call
    /// View, which keeps the sky free of the tint.
    /// </summary>
    static void Kitchen(SKCanvas canvas)
    {
        canvas.Box(new(0, Ceiling, 1080, Floor), 0, Plaster.Mix(Wood, 0.45f), Plaster, Plaster.Mix(Clay, 0.3f));
        // Seven joists, from 110 to 920.
        for (var joist = 110; joist < 1000; joist += 135)
            canvas.Box(Around(joist, Ceiling + 13, 48, 26), 7, Wood.Lighter(0.2f), Wood.Mix(Shadow, 0.25f));
        BackDoor(canvas);
        canvas.TiledFloor(new(540, 640), Floor, Edge, Clay, Hex("FFCB90"));
        canvas.Hearth(Chimney, Ashes, Ceiling);
        canvas.Thing("mantelpiece-clock", 346, 678, 92, shadow: 4);
        Stove(canvas);
        Shelf(canvas);
        RagRug(canvas);
        canvas.ClothedTable(748, 1150, 396, Hex("E8484A"));
    }

    /// <summary>Much too wide for somebody as small as a broom.</summary>
    static void BackDoor(SKCanvas canvas)
    {
        using var opening = Svg(Doorway + "V1090H774Z");
        // The wider, darker pass comes first and stays visible as a rim around the lighter frame.
        // The floor is laid later and covers what reaches below it.
        canvas.RoundedShape(opening, 56, Wood.Mix(Shadow, 0.4f));
        canvas.RoundedShape(opening, 42, Wood.Lighter(0.3f), Wood);
        canvas.Planks(new(774, 920, 1094, Floor), 7, Door.Lighter(0.2f), Door.Mix(Shadow, 0.3f));
        foreach (var y in (float[])[966, 1056]) canvas.Rod(966, y, 1034, y, 12, Brass[1]);
        canvas.Moulding(new(752, 908, 1112, 932), Wood);
    }

    /// <summary>The evening above the lower half of the back door.</summary>
    static void View(SKCanvas canvas)
    {
        using var opening = Svg(Doorway + "V908H774Z");
        canvas.Shape(opening, Sunset);
        // The clip holds until the method ends. It cuts the hills off at the ledge, so only their
        // tops show: the first one, 130 high from its centre at 960, rises 78 above 908. It also
        // trims the open door, which starts at 660, above the arch's top at 684.
        using var clip = canvas.Inside(opening);
        canvas.Glow(740, 850, 150, Hex("FFFBE0"), Hex("FFE8A0", 170), Hex("FFE8A0", 0));
        canvas.Oval(960, 960, 230, 130, Hex("8A8AD0"));
        canvas.Oval(700, 970, 190, 100, Hex("6AA0B8"));
        canvas.Oval(930, 990, 170, 110, Hex("4A9A90"));
        canvas.Thing("evergreen-tree", 958, 850, 100);
        canvas.Thing("evergreen-tree", 700, 862, 70);
        canvas.Planks(new(958, 660, 1000, 908), 3, Door.Lighter(0.3f), Door.Mix(Shadow, 0.2f)); // the upper half stands open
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
        // The rows are those of the three pictures, so each tick stands beside its own.
        foreach (var y in (float[])[-26, 6, 38])
        {
            using var tick = Svg($"M14 {y}L22 {y + 8}L36 {y - 10}");
            canvas.ShapeLine(tick, 5, Hex("3F9F7A"));
        }
    }

    /// <summary>A plate and a ladle for a small eater, and for a good one.</summary>
    static void Shelf(SKCanvas canvas)
    {
        // The origin is the top of the shelf, so a plate of radius 46 centred at -46 stands on it
        // at either scale. The shelf is painted last and hides the top of the small ladle, which
        // starts at 720 + 20 * 0.45 = 729.
        foreach (var (x, size, color) in ((float, float, string)[])[(92, 0.45f, "F0787A"), (174, 1, "4A9AD0")])
        {
            using var place = canvas.At(x, 720, scale: size);
            canvas.Disc(0, -46, 46, White, Hex("E8D0D8"));
            canvas.OvalLine(0, -46, 37, 37, 6, Hex(color));
            canvas.Blossom(0, -46, 18, Hex(color));
            canvas.Rod(0, 20, 0, 92, 10, Brass[1]);
            canvas.Ball(0, 110, 26, Brass[0], Brass[2]);
        }
        canvas.Moulding(new(56, 720, 236, 738), Wood);
    }

    static void Stove(SKCanvas canvas)
    {
        canvas.Oval(150, 1112, 110, 14, Shadow.WithAlpha(120), blur: 8);
        canvas.Box(new(56, 912, 262, 1112), 8, Colors("FFF6E4 E8C8B8"));
        // Four columns and three rows; the division drops the remainder. Tile 7 is in column 3 and
        // row 1, at 228 and 990. A step of 44 leaves 4 between tiles of 40.
        for (var i = 0; i < 12; i++)
        {
            using var tile = canvas.At(96 + i % 4 * 44, 946 + i / 4 * 44);
            canvas.Box(Around(0, 0, 40, 40), 4, Colors("FFFFFF E0E8F4"));
            canvas.Spark(0, 0, 17, Hex("4A7AC8"));
        }
        canvas.Soft("M40 902L62 856H268L286 902Z", Hex("8474A8"), 5); // its plate, with two rings
        // The pan stands on the right ring, so the two move together.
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
        // Everything after this is drawn as circles and flattened into a rug lying on the floor.
        canvas.Scale(1, 0.27f);
        canvas.Oval(0, 16, 350, 350, Shadow.WithAlpha(120), blur: 10);
        var rags = Colors("3F8F8A FFE2B4 E8606A F2B04A 5A6AB0 FFE2B4 3F8F8A E8606A");
        for (var ring = 0; ring < 8; ring++)
        {
            // Rings shrink from 346 to 52, each painted over the last, so a band of 42 stays
            // visible. The stitches run 21 inside the edge, in the middle of the band: at 325 for
            // the first ring. There must be a colour for each of the eight rings.
            var radius = 346 - ring * 42;
            canvas.Disc(0, 0, radius, rags[ring].Lighter(0.15f), rags[ring]);
            canvas.DashedBox(Around(0, 0, 2 * radius - 42, 2 * radius - 42), radius, 9, rags[ring].Lighter(0.35f));
        }
    }

    /// <summary>Shelves behind three arches.</summary>
    static void Cellar(SKCanvas canvas)
    {
        var box = new SKRect(0, Edge, 1080, SceneFrame.Bottom);
        canvas.Box(box, 0, Hex("4A2048"), Hex("2E1640"));
        // These are the middles of the three openings in Arches, 132 from each left side.
        foreach (var x in (float[])[206, 540, 874]) canvas.Glow(x, Edge + 190, 230, Hex("E8804A", 150), Hex("E8804A", 0));
        var chance = new Random(17);
        for (var shelf = Edge + 200; shelf < SceneFrame.Bottom; shelf += 170)
        {
            // The body sets the width before the step uses it, so jars of 56 to 83 stand 8 apart.
            // The last may reach past 1006, where the right arch ends, and the bricks hide it.
            for (float x = 66, width; x < 1000; x += width + 8)
            {
                width = chance.Next(56, 84);
                // About one place in four holds a root, picked by its position: at 66 the
                // remainder by 5 is 1, a garlic. A jar takes two more random numbers and a root
                // takes none, so changing one place changes those after it.
                if (chance.Next(4) == 0) canvas.Thing(Roots[(int)x % Roots.Length], x + width / 2, shelf - 30, 66);
                else canvas.Preserve(x + width / 2, shelf, width, chance.Next(74, 116), Preserves[chance.Next(Preserves.Length)]);
            }
            canvas.Moulding(new(40, shelf, 1040, shelf + 18), Wood.Mix(Shadow, 0.25f));
        }
        Arches(canvas, box);
        canvas.Box(box, 0, Hex("3A1450", 110), Hex("3A1450", 70), Hex("2A1040", 190));
    }

    /// <summary>
    /// Builds one path of three openings, each 264 wide, with pillars of 70 between them. The soft
    /// line is drawn before the bricks, which cover its outer half and leave a shadow only within
    /// the openings. The clay edge comes last and hides where the bricks were cut.
    /// </summary>
    static void Arches(SKCanvas canvas, SKRect wall)
    {
        var arches = ((int[])[74, 408, 742]).Select(x => $"M{x} 2200V1710Q{x} 1612 {x + 132} 1612T{x + 264} 1710V2200Z");
        using var openings = Svg(string.Concat(arches));
        canvas.ShapeLine(openings, 44, Shadow.WithAlpha(150), blur: 12);
        using (new SKAutoCanvasRestore(canvas))
        {
            // Difference keeps the bricks out of the openings, so the shelves stay visible. The
            // restore at the end of the block lifts it again.
            canvas.ClipPath(openings, SKClipOperation.Difference, antialias: true);
            canvas.Brickwork(wall);
        }
        canvas.Rod(openings, 16, Clay.Lighter(0.2f));
    }

    /// <summary>Somebody small has come home, and the whole attic is warm.</summary>
    static void AtticLight(SKCanvas canvas)
    {
        // Attic also paints the stack and thatch, so the clip keeps the repaint between the walls
        // and above the beam.
        using var room = canvas.Inside(new SKRect(56, 20, 1024, Loft));
        Attic(canvas, isLit: true);
    }

    /// <summary>The same kitchen without the dusk.</summary>
    static void FireLight(SKCanvas canvas)
    {
        using var room = canvas.Inside(Room);
        // Paints over the dusk from DrawLand, because a veil can't be taken away again. The clip
        // to Room leaves walls and beams as they are.
        Kitchen(canvas);
        canvas.Glow(706, 650, 90, Hex("FFE890", 220), Fire.Clear());
        canvas.Thing("candle", 706, 680, 84, shadow: 4);
        canvas.Glow(Chimney, 1060, 800, Fire.WithAlpha(120), Fire.WithAlpha(20), Hex("B8404A", 120), Hex("5A1A60", 225));
        // Firelight and shadows fall on the floor alone, from Ashes down to Edge.
        using (canvas.Inside(new SKRect(0, Ashes, 1080, Edge)))
        {
            canvas.LightFan(new(Chimney, 1000), 640, Hex("FF9A48"), (0, 0), (30, 10), (66, 90), (90, 120), (114, 90), (150, 10), (180, 0), (360, 0));
            // The places belong to the chair, the carrot basket and the two Feet, and each shadow
            // falls away from the fire. Move one of those and its shadow must follow.
            foreach (var (x, y, half) in ((int, int, int)[])[(290, 1300, 70), (540, 1444, 90), (268, 1506, 40), (812, 1506, 40)])
                canvas.LongShadow(new(Chimney, 1060), x, y, half, 170, Hex("7A2048"));
        }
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
        // Only the furniture is weathered; the hole picks its own colours, and what looks out of
        // it is drawn afterwards.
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
        // The glow lies behind fire and cauldron, so it has to come first.
        if (!wornOut) canvas.Glow(Chimney, 1060, 240, Hex("FFE070"), Hex("FF8A30", 200), Hex("FF6A30", 0));
        canvas.Campfire(Chimney, 1152, 330, isLit: !wornOut, flame: 0.6f);
        canvas.Cauldron(Chimney, 1098, 390, wornOut);
        if (!wornOut) Ladder(canvas);
    }

    /// <summary>The cook was as small as a broom.</summary>
    static void Ladder(SKCanvas canvas)
    {
        using var place = canvas.At(396, 1150, turn: -4);
        // Seven rungs, from -34 to -286, below the rails' top at -312. The rails follow and cover
        // the rungs' ends, even where they lean in from 26 to about 22.
        for (var y = -34; y > -290; y -= 42) canvas.Rod(-25, y, 25, y, 9, Wood.Lighter(0.45f));
        foreach (var side in (int[])[-26, 26]) canvas.Rod(side, 0, side * 0.86f, -312, 12, Wood.Lighter(0.2f));
    }

    static void Pan(SKCanvas canvas, bool wornOut)
    {
        using var place = canvas.At(228, 872, scale: 0.86f);
        // Rim and hollow come after the body and handle, and hide where the two join. Both states
        // share this shape; only the iron's colour and what lies in it differ.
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

    /// <summary>Before, it calls for a hammer.</summary>
    static void Bread(SKCanvas canvas, bool wornOut)
    {
        using var place = canvas.At(838, 910, scale: 0.92f);
        // Dust falls on the board and the loaf but not on the crack and the hammer, which are
        // drawn after it.
        using (canvas.Dusty(wornOut))
        {
            canvas.Box(new(-82, -10, 82, 2), 5, Colors("F0B070 A8603C"));
            // The worn loaf is whole and starts near -84. The good one starts near -54, narrower
            // at its foot, which leaves room on the board for two slices; the third cut would fall
            // outside it.
            canvas.Body(wornOut ? "M-72-8Q-84-78 0-82Q84-78 72-8Q0 2-72-8Z" : "M-30-8Q-54-78 16-82Q88-78 74-8Q20 2-30-8Z", Hex("E8924A"));
            using var cuts = Svg("M-6-68Q8-46 2-20M28-64Q44-44 36-22" + (wornOut ? "M-40-60Q-26-40-30-20" : ""));
            canvas.ShapeLine(cuts, 11, Hex("FFE2A8"));
            if (!wornOut)
                foreach (var (x, turn, scale) in ((int, int, float)[])[(-26, 0, 1), (-52, -16, 0.94f)]) Slice(canvas, x, turn, scale);
        }
        if (wornOut)
        {
            using var crack = Svg("M14-82L4-62L18-48L8-30");
            canvas.ShapeLine(crack, 4, Hex("3A1C40"));
            canvas.Thing("hammer", 22, -84, 124, turn: -20, shadow: 4);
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
        using var place = canvas.At(676, 1146, scale: 1.04f);
        canvas.Oval(6, 0, 84, 12, Shadow.WithAlpha(110), blur: 6);
        using (canvas.Dusty(wornOut))
        {
            var blue = Hex("3FA0D0");
            // Handle and spout come before the body, which covers their ends. When worn, the spout
            // is only a stump, and BrokenTeapot lays the rest on the table.
            using var handle = Svg("M66-112Q114-120 98-72Q90-42 60-36");
            canvas.Rod(handle, 17, blue);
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
        using (var cracks = Svg("M2-96L-14-112L-10-128M-4-74L-22-62L-26-44L-42-36M26-58L30-40L20-26L28-10M54-80L68-88")) canvas.ShapeLine(cracks, 5, dark);
        // The braces end this placing before the lid gets its own; otherwise the lid would be
        // turned and moved by both.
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
        using var place = canvas.At(850, 1164, scale: 0.92f);
        canvas.Oval(4, 0, 44, 8, Shadow.WithAlpha(110), blur: 5);
        canvas.Body("M-34 2Q-10-10-10-36H10Q10-10 34 2Q0 10-34 2Z", Hex("F4E4F0"));
        canvas.Oval(0, -38, 74, 14, Hex("C8A8D0"));
        canvas.Oval(0, -42, 74, 13, Hex("FFF8FA"));
        if (wornOut)
        {
            canvas.Thing("strawberry", 24, -84, 46, turn: 70);
            canvas.Thing("ant", 22, -58, 56);
            // The remainder keeps the sign of x, so the crumbs are uneven: -50, -38 and -20 give
            // -2 and lie at -46, while -30 gives 0 and lies at -44.
            foreach (var x in (float[])[-50, -38, -20, -30]) canvas.Ball(x, -44 + x % 3, 4, Hex("FFD890"), Hex("C8804A"));
            return;
        }
        canvas.Box(new(-62, -112, 62, -38), 14, Colors("FFD890 F0A85A"));
        canvas.Box(new(-63, -80, 63, -64), 7, Colors("FF8AA0 E8486A"));
        // The outer two lean by 17 degrees, turned 163 and 197, and the middle one comes last, in
        // front. The cream is painted after them and covers their lower ends.
        foreach (var (x, y) in ((float, float)[])[(-34, -142), (34, -142), (0, -150)])
            canvas.Thing("strawberry", x, y, 52, turn: 180 + x * 0.5f, shadow: 2);
        var cream = Hex("FFF6F4");
        canvas.Body(
            "M-66-108Q-66-128 0-128T66-108V-96Q58-80 48-94Q38-102 30-90Q18-70 8-92Q-4-104-14-90Q-26-76-36-94Q-46-104-54-90Q-66-84-66-108Z",
            cream);
        for (var x = -50; x <= 50; x += 25) canvas.IcingSwirl(x, -112, 27, 24, cream, 2);
    }

    /// <summary>
    /// FireLight's shadow at 540, 1444 belongs to this basket.
    /// </summary>
    static void Carrots(SKCanvas canvas, bool wornOut) => canvas.CarrotBasket(540, 1448, wornOut);
}

/*
 * Paints a mine as one scene and hands the base class the objects in it that have a worn and a
 * bright state. The constructor registers each object with a number, its bounds and a drawing
 * method, which is told by isWorn which state to draw. DrawLand paints the fixed scenery from the
 * far halls to the shaded foreground, and DrawFestive sets lamps along the same Track that carries
 * the rails. Scenery is placed in scene coordinates, with y growing downwards, while most objects
 * are drawn around their own foot. The colours, filters and tables they share are only read.
 */
using Velmora.Game.Dig;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A hall of crystals deep in the mountain, and the rails on which the echo is still on its way.</summary>
sealed class CrystalMine : Place
{
    static readonly SKColor Rose = Hex("FF74C8"), Mint = Hex("46DCC8"), Azure = Hex("5A9CFF"), Lilac = Hex("A67CFF"), Amber = Hex("FFC04A");
    static readonly SKColor Stone = Hex("B4A6EC"), DarkStone = Hex("5A429E"), Wood = Hex("E0A067"), DarkWood = Hex("7A4050");
    static readonly SKColor[] Iron = Colors("8E78D0 4A3478"), Moss = Colors("7CF0B8 2AA898"), Roof = Colors("E8587A FF9A7A");
    /// <summary>
    /// Lamps take these colours in turn by remainder, so the list may grow or shrink but must not
    /// be empty.
    /// </summary>
    static readonly SKColor[] Party = [Rose, Amber, Mint, Azure];

    /// <summary>
    /// Stand picks Dim for worn objects less than 200 wide and Unlit for the wider ones. Both
    /// filters are shared by all stands, so no drawing may dispose them.
    /// </summary>
    static readonly SKColorFilter Unlit = ColorChange.Mute(0.35f, 0.70f, 0.62f, 0.84f), Dim = ColorChange.Mute(0.35f, 0.92f, 0.84f, 1.04f);

    /// <summary>
    /// Each stop is the middle of the rails and their width there, from 28 far away to 310 in
    /// front. The frames in Gates and the gap in DrawFestive repeat places on this line by hand, so
    /// they must be moved along with it.
    /// </summary>
    static readonly LaneStop[] Track =
    [
        new(612, 742, 28), new(604, 790, 58), new(568, 870, 98), new(496, 970, 136), new(444, 1076, 168), new(484, 1280, 204),
        new(532, 1500, 236), new(520, 1780, 310),
    ];

    /// <summary>Below the singing crystal, the hut with its two steps and the mushroom.</summary>
    static readonly (float X, float Y, float Half, float Height)[] Ledges =
    [
        (352, 770, 206, 46), (700, 946, -62, 24), (674, 968, 70, 24), (864, 890, -250, 60), (860, 1276, 190, 56),
    ];

    public CrystalMine()
    {
        // Stand takes the middle of the foot and the size. The hut at (768, 896) with 290 by 310
        // gets the bounds 623, 586 to 913, 896.
        Stand(7, 354, 772, new(374, 480), SingingCrystal);
        // Viola is registered without Stand because she is drawn in scene coordinates, inside the
        // hollow of the rock. So she gets no ground shadow, no filter and no turn.
        Object(8, new(640, 300, 870, 480), Viola);
        Stand(1, 768, 896, new(290, 310), Hut);
        Stand(2, 445, 1080, new(226, 230), Cart, wornTurn: -9);
        Stand(6, 752, 1064, new(150, 176), RoundCrystal);
        Stand(4, 265, 1246, new(200, 170), GrumblingRock);
        Stand(5, 846, 1284, new(150, 210), LampMushroom, wornTurn: 6);
        Stand(3, 650, 1258, new(176, 190), Pickaxe, wornTurn: 10);
        // Both glimmers lie within the bounds of the object with the same number, the singing
        // crystal and the mushroom, and the three glints lie on the pool. None of them follows if
        // its object is moved.
        Glimmer(7, 292, 428, 60, White);
        Glimmer(5, 838, 1150, 70, Hex("FFF0B0"), 0.4f);
        Glints(0, 46, (90, 880), (200, 910), (150, 950));
    }

    public override SKPoint[] Feet => [new(296, 1500), new(768, 1500)];

    /// <summary>Its drawing starts from the middle of its foot. While it waits it has neither light nor colour.</summary>
    void Stand(int positionId, float x, float y, SKSize size, Action<SKCanvas, bool> draw, float wornTurn = 0) =>
        Object(positionId, new(x - size.Width / 2, y - size.Height, x + size.Width / 2, y), (canvas, isWorn) =>
        {
            // From here on (0, 0) is the foot, and things stand at negative y. Leaving the block
            // takes back all that is changed on the canvas below.
            using var place = canvas.At(x, y);
            // The shadow is drawn before the layer and the turn, so it stays flat on the ground
            // and keeps its tone even when the object above it is muted and tilted.
            canvas.Oval(5, 0, size.Width * 0.46f, 8 + size.Width * 0.03f, Shadow.WithAlpha(130), blur: 7);
            // The limit is strict: at 200 wide the grumbling rock counts as large, while the round
            // crystal, the mushroom and the pickaxe count as small.
            var isSmall = size.Width < 200; // the dark would swallow it
            if (isWorn && isSmall) canvas.Glow(0, -size.Height * 0.48f, size.Width * 0.66f, Hex("B8A8FF", 110), Hex("A898FF", 60), Hex("A090F4", 0));
            using var dust = new SKPaint { ColorFilter = !isWorn ? null : isSmall ? Dim : Unlit };
            // The layer gathers the whole drawing and filters it once as it is laid down, so the
            // drawing methods need not mute their own colours. Without a filter it is laid down
            // unchanged. No Restore follows here: the end of place has to close the layer too.
            canvas.SaveLayer(dust);
            // The turn is about the foot. A negative angle leans to the left, as with the cart at
            // -9.
            if (isWorn) canvas.RotateDegrees(wornTurn);
            draw(canvas, isWorn);
        });

    public override SceneAir Air => SceneAir.Fireflies;

    /// <summary>
    /// The order is the depth: halls, hills, ground, pool, ledges, rails, frames, foreground and
    /// last the dust over everything. A step that is moved up or down changes what covers what.
    /// </summary>
    public override void DrawLand(SKCanvas canvas)
    {
        Deep(canvas);
        canvas.Hill(new(745, 10, 1), Hex("B4C8FA"), Hex("6A5CC8"), edge: 5);
        foreach (var (x, size) in new[] { (40, 190), (140, 120), (950, 230), (1050, 150) })
            canvas.Crystals(x, 796, size, Hex("98A8FA"), Hex("B09CF8"));
        canvas.Hill(new(806, 12, 3), Hex("A498F0"), Hex("5036A4"));
        Ground(canvas);
        Pool(canvas);
        // These ledges come before the rails, which therefore run over them; the single ledge
        // after the rails lies on top of them instead.
        foreach (var (x, y, half, height) in Ledges) canvas.Ledge(x, y, half, height, Stone, Moss);
        canvas.Rails(Track, Hex("A08CDC"));
        canvas.Ledge(156, 1244, -216, 56, Stone, Moss); // of the rock, up to the rails
        Gates(canvas);
        Foreground(canvas);
        Motes(canvas);
    }

    /// <summary>The echo arrives at last, and the mine has lit lamps for it all along the rails.</summary>
    public override void DrawFestive(SKCanvas canvas)
    {
        // The first index thins the smoothed line to its points 3, 10, 17 and so on; Index then
        // counts the chosen ones afresh, and that count picks the colour. Skipped points are
        // counted too, so the colours run on across the gap.
        foreach (var (i, stop) in LaneArt.Smooth(Track).Where((_, i) => i % 7 == 3).Index())
        {
            // The two feet at y = 1500 and the pickaxe at 1258 both fall into this range; if they
            // move, it has to move with them.
            if (stop.Y is > 1090 and < 1570) continue; // people and the pickaxe stand there
            // Distance and height both come from the width of the rails, so the lamps follow the
            // perspective: at a width of 100 they stand 74 from the middle and are 26 high. The
            // stone comes after the lamp and hides its foot.
            foreach (var side in new[] { -0.74f, 0.74f })
            {
                Lamp(canvas, stop.X + side * stop.Width, stop.Y, stop.Width * 0.26f, Party[i % Party.Length]);
                canvas.Stone(stop.X + side * stop.Width, stop.Y, stop.Width * 0.09f, Stone);
            }
        }
        for (var i = 0; i < 15; i++)
        {
            // Threads 4 and 5 hang near x = 339 and 394, above the singing crystal, whose bounds
            // begin at y = 292. From 130 the lower of these lamps ends near 232; from 230 it would
            // reach 332 and cover the tip.
            var top = i is 4 or 5 or 8 or 9 ? 130 : 230; // the crystal and the bat sing below
            float x = 36 + i * 72 + 16 * MathF.Sin(i * 5), end = top + 70 * MathF.Sin(i * 1.7f);
            canvas.Straight(x, SceneFrame.Top, x, end, 3, White.WithAlpha(110));
            // Turned by 180 about its foot, the lamp hangs from the end of the thread with its
            // point down.
            Lamp(canvas, x, end, 46, Party[i % Party.Length], turn: 180);
        }
    }

    /// <summary>
    /// (x, y) is the foot and also the point it turns about. The glow sits at half the height and
    /// reaches past the crystal on all sides.
    /// </summary>
    static void Lamp(SKCanvas canvas, float x, float y, float height, SKColor color, float turn = 0)
    {
        using var place = canvas.At(x, y, turn);
        canvas.Glow(0, height * -0.5f, height * 1.35f, color.WithAlpha(200));
        canvas.Crystal(0, 0, height * 0.5f, height, color.Lighter(0.2f));
    }

    /// <summary>Hall behind hall, each paler than the one before.</summary>
    static void Deep(SKCanvas canvas)
    {
        // Farthest things come first, and the three walls of rock grow darker as they come nearer,
        // which gives the hall its depth.
        canvas.Backcloth(260, 800, Colors("8CA8F4 A8E4F4 E4FFF2"));
        canvas.Rock(new(590, 400, 330, 4), Hex("8A94EC"), Hex("B4D4FA"), White);
        canvas.Crystals(500, 770, 190, Hex("B4CCFF"), Hex("CDBEFF"));
        canvas.Crystals(730, 760, 230, Hex("B4E8F8"), Hex("C4CCFF"));
        canvas.Rock(new(560, 230, 520, 8), Hex("5A48BE"), Hex("8C8CEC"), Hex("BFE8FF"));
        Roost(canvas);
        // Three narrow ovals, 1040 high and slightly turned, become shafts of light. They lie over
        // the walls and the roost but under the crystals overhead, which keep their full colour.
        foreach (var (x, turn, half) in new[] { (150, 8, 46), (240, -6, 60), (330, -17, 40) })
        {
            using var daylight = canvas.At(x, 380, turn);
            canvas.Oval(0, 0, half, 520, Hex("E0E4FF", 70), blur: 26);
        }
        // Crystals grow upwards when not turned. At 146 they point down to the right and at 216
        // down to the left, so both groups lean in from the upper corners.
        foreach (var (x, y, turn, size) in new[] { (60, 280, 146, 210), (1020, 270, 216, 240) })
        {
            using var overhead = canvas.At(x, y, turn);
            canvas.Crystals(0, 0, size, Lilac, Azure, Lilac.Mix(DarkStone, 0.4f));
        }
        canvas.Rock(new(540, 80, 600, 15), Hex("2C1866"), Hex("5E40B0"), Hex("9C8CF0"));
    }

    /// <summary>A hanging rock with a hollow.</summary>
    static void Roost(SKCanvas canvas)
    {
        using var rock = Svg("M600 60Q668 190 678 330Q690 440 744 486Q764 520 778 480Q832 430 838 330Q850 190 930 60Z");
        // Up to (744, 486) this path repeats the left edge of the rock, so a change to that edge
        // has to be made in both.
        using var lit = Svg("M600 60Q668 190 678 330Q690 440 744 486Q712 400 716 300Q716 180 680 60Z");
        canvas.RoundedShape(rock, 8, Hex("3C2484"), Hex("6A50C0"), Hex("9C90F0"));
        canvas.Shape(lit, Hex("B4B0FF", 0), Hex("B4B0FF", 120));
        // The dark oval is smaller and shifted by 4, so a pale rim about 9 wide remains on the
        // left and almost none on the right. Viola's eyes and her glow are placed by this hollow,
        // and the glow ends in its dark colour.
        canvas.Oval(762, 352, 56, 50, Hex("A89CF4"));
        canvas.Oval(766, 356, 51, 46, Hex("2A1258"));
    }

    /// <summary>Timber frames along the rails, each with its lamp, until the deep swallows them.</summary>
    static void Gates(SKCanvas canvas)
    {
        // The farthest frame comes first, so that nearer ones cover it. Haze mixes the wood with
        // pale blue, from half at the back to none in front; at a scale of 0.34 the beam of 164 is
        // only about 56 wide.
        foreach (var (x, y, scale, haze) in new[] { (611, 748, 0.34f, 0.5f), (603, 776, 0.62f, 0.25f), (584, 822, 1f, 0f) })
        {
            using var place = canvas.At(x, y, scale: scale);
            SKColor light = Wood.Mix(Hex("C4DCFF"), haze), dark = DarkWood.Mix(Hex("9CB4F4"), haze);
            foreach (var side in new[] { -1, 1 })
            {
                canvas.Oval(side * 62, 2, 22, 6, Shadow.WithAlpha(90), blur: 3);
                canvas.Box(Around(side * 62, -66, 20, 136), 5, light, dark);
                canvas.Straight(side * 56, -104, side * 30, -134, 9, dark);
            }
            canvas.Box(Around(0, -142, 164, 22), 6, light.Lighter(0.2f), dark);
            canvas.Lantern(-24, -132, 40, isLit: true);
        }
    }

    static void Ground(SKCanvas canvas)
    {
        // A fixed seed gives the same ground at each drawing. One more or one fewer call to random
        // in the loop would shift all stones after it.
        var random = new Random(12);
        for (var i = 0; i < 90; i++)
        {
            // Rows lie 15 apart from 830 to 2165, from back to front, and the base size grows from
            // 14 to about 41 before chance changes it.
            float x = random.Next(-20, 1100), y = 830 + i * 15, half = (14 + i * 0.3f) * random.Between(0.5f, 1.4f);
            if (i % 3 == 0) canvas.Oval(x, y, half * 5, half, (i % 2 == 0 ? Stone : Moss[1]).WithAlpha(70), blur: half * 0.6f);
            canvas.Stone(x, y, half, Stone.Mix(DarkStone, 0.3f + i / 140f).Mix(Moss[1], i % 4 * 0.14f));
            // A quarter of x pushes the crystals to the sides: 400 becomes 100, and 800 becomes
            // 1010. The middle, from 135 to 945, stays free for the rails and the objects.
            if (i % 9 == 0) canvas.Crystals(x < 540 ? x * 0.25f : 810 + x * 0.25f, y, half * 3, i % 2 == 0 ? Mint : Rose, Lilac);
        }
    }

    /// <summary>Dust that shines in the light of the crystals.</summary>
    static void Motes(SKCanvas canvas)
    {
        // Its own seed keeps the specks in place from one drawing to the next, whatever the ground
        // or the pool draws by chance.
        var random = new Random(6);
        for (var i = 0; i < 60; i++)
            canvas.Glow(random.Next(1080), random.Next(150, 1900), random.Next(5, 15), White, Mint.WithAlpha(90), Mint.Clear());
    }

    static void Pool(SKCanvas canvas)
    {
        // The left end lies at x = -60, beyond the picture, so the pool seems to go on there.
        using var water = Svg("M-60 836Q60 800 190 812Q330 816 322 866Q316 912 250 930Q240 990 90 1004Q0 1014-60 1010Z");
        // The line runs along the shore; its inner half vanishes under the water, and the outer
        // half stays as a dark bank.
        canvas.ShapeLine(water, 44, DarkStone.WithAlpha(150), blur: 8);
        canvas.Shape(water, Hex("C4FFF0"), Hex("4CCCE4"), Hex("2A86D0"));
        using (canvas.Inside(water))
        {
            // The clip keeps only the inner half of this line, about 20 wide, which makes the
            // water look deeper at its edge.
            canvas.ShapeLine(water, 40, Hex("1A4CA0", 110), blur: 8);
            WaterArt.Glitter(canvas, water.Bounds, 22);
        }
        var random = new Random(4);
        using var bank = new SKPathMeasure(water);
        // Stones are set along the length of the shore, 16 to 39 apart and in sizes from 14 to 33,
        // so they crowd together and hide the hard edge of the water. They come after the clip has
        // ended, or they would be cut off there.
        for (var along = 0f; along < bank.Length; along += random.Next(16, 40))
        {
            var spot = bank.GetPosition(along);
            canvas.Stone(spot.X, spot.Y, random.Next(14, 34), Stone.Mix(DarkStone, random.Between(0, 0.5f)));
        }
    }

    /// <summary>In the shade, so that the eye moves on into the hall.</summary>
    static void Foreground(SKCanvas canvas)
    {
        // Both middles lie outside the picture, so only the soft inner sides of the ovals darken
        // its edges.
        foreach (var x in new[] { -40, 1120 }) canvas.Oval(x, 1840, 330, 560, Shadow.WithAlpha(130), blur: 90);
        SKColor[] cool = [Lilac.Mix(DarkStone, 0.5f), Azure.Mix(DarkStone, 0.4f), Lilac.Mix(DarkStone, 0.2f), Mint.Mix(DarkStone, 0.4f)];
        foreach (var (x, y, size) in new[] { (30, 1590, 340), (1056, 1560, 320), (950, 1830, 200), (130, 1880, 230), (1010, 2120, 300) })
            canvas.Crystals(x, y, size, cool);
    }

    static void SingingCrystal(SKCanvas canvas, bool isWorn)
    {
        // Light, rays and rings come before the crystals so that they shine from behind; the notes
        // and the spark come at the end, in front.
        if (!isWorn)
        {
            canvas.Glow(0, -244, 250, White.WithAlpha(210), Rose.WithAlpha(150), Rose.Clear());
            canvas.Rays(0, -244, 250, 14, White.WithAlpha(150));
            // The larger the ring, the fainter: 140, 185 and 228 give an alpha of 110, 65 and 22.
            // A radius above 250 would make the value negative and spoil the cast.
            foreach (var radius in new[] { 140, 185, 228 })
                canvas.OvalLine(0, -244, radius, radius, 5, White.WithAlpha((byte)(250 - radius)));
            canvas.Oval(0, 0, 190, 30, Rose.WithAlpha(170), blur: 12);
        }
        canvas.Crystal(-94, 0, 90, 250, Azure, -19);
        canvas.Crystal(96, 0, 90, 280, Lilac, 20);
        canvas.Crystal(-4, 4, 190, 480, Rose, 1);
        if (!isWorn) canvas.Oval(-30, -180, 30, 130, White.WithAlpha(110), blur: 20);
        canvas.Crystal(-64, 4, 70, 170, Mint, -12);
        canvas.Crystal(66, 4, 64, 140, Rose, 12);
        // The remainder keeps the sign of x, so the stones differ from left to right: x = -90
        // gives y = 2 and size 8, while x = 90 gives y = 10 and size 32.
        for (var x = -120; x < 130; x += 30) canvas.Stone(x, 6 + x % 4 * 2, 20 + x % 7 * 2, Stone.Mix(isWorn ? DarkStone : Rose, 0.3f));
        if (isWorn)
        {
            using var crack = Svg("M12-432L-8-392L26-348L-10-290L20-238L4-196M26-348L56-316M-10-290L-44-264");
            canvas.ShapeLine(crack, 6, Shadow.WithAlpha(190));
            canvas.Cobweb(58, -330, 150, turn: 14);
            return;
        }
        Note(canvas, -140, -400, 30, -10);
        Note(canvas, 134, -420, 36, 12);
        canvas.Spark(-52, -352, 42, White);
    }

    static void Note(SKCanvas canvas, float x, float y, float size, float turn)
    {
        // The drawing is made for size 30, so 36 enlarges it by 1.2. The origin is the head of the
        // note, and the stem rises from it.
        using var place = canvas.At(x, y, turn, size / 30);
        using var flag = Svg("M9-44Q12-30 26-26Q30-12 20-4Q24-18 9-24Z");
        canvas.Glow(6, -16, 44, Hex("FFF6C0", 120));
        canvas.Straight(9, 0, 9, -42, 5, White);
        canvas.Shape(flag, White);
        canvas.Oval(0, 2, 12, 9, White);
    }

    /// <summary>Until she dares to come out, only her eyes are seen.</summary>
    static void Viola(SKCanvas canvas, bool isWorn)
    {
        if (isWorn)
        {
            // The eyes are in scene coordinates and lie in the dark hollow that Roost has painted.
            foreach (var x in new[] { 746, 782 })
            {
                canvas.Oval(x, 356, 12, 14, LampLight);
                canvas.Oval(x + 2, 359, 6, 9, Shadow);
            }
            return;
        }
        canvas.Glow(766, 356, 46, LampLight, Amber, Hex("2A1258"));
        using (canvas.At(756, 410)) canvas.SingingBat();
        Note(canvas, 664, 326, 26, -8);
    }

    static void Hut(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(-14, 0, scale: 0.94f);
        foreach (var (x, y, size) in new[] { (88, -326, 15), (98, -350, 20), (116, -376, 14) })
            if (!isWorn) canvas.Oval(x, y, size, size * 0.8f, White.WithAlpha(150), blur: 3);
        canvas.Box(new(70, -300, 104, -200), 6, Hex("B89AE0"), DarkStone);
        canvas.Box(new(64, -308, 110, -290), 6, Stone, DarkStone);
        using var side = Svg("M40-6V-150H126V-16Z");
        using var front = Svg("M-112 0V-146L-36-246L44-146V0Z");
        canvas.Shape(side, Hex("A86A58"), DarkWood);
        canvas.RoundedShape(front, 4, Hex("FFD49A"), Wood, Hex("BC7656"));
        // The lines between the boards run over the full width, and the clip cuts them to the
        // slope of the gable.
        using (canvas.Inside(front))
            for (var y = -28; y > -240; y -= 28) canvas.Straight(-112, y, 44, y, 4, Hex("8A4A48", 90));
        Shingles(canvas, isWorn);
        canvas.LitWindow(new(64, -112, 108, -60), 8, !isWorn);
        canvas.LitWindow(Around(-36, -176, 42, 42), 21, !isWorn);
        canvas.LitWindow(new(-20, -108, 28, -58), 8, !isWorn);
        // The origin is the lower hinge, so a worn door tilts about it by 7 degrees together with
        // its knob.
        using (canvas.At(-92, 0, isWorn ? -7 : 0))
        {
            canvas.Box(new(-4, -104, 56, 0), 26, DarkWood);
            canvas.Box(new(2, -98, 50, 0), 22, Hex("5ED0B8"), Hex("2A8A98"));
            canvas.Disc(42, -46, 5, Amber);
        }
        canvas.Lantern(-122, -116, 46, !isWorn);
        if (isWorn) WornOutArt.Planks(canvas, 0, 0, 130, 270);
    }

    static void Shingles(SKCanvas canvas, bool hasHoles)
    {
        using (canvas.At(-36, -262))
        {
            // from here on, 100 to the right is along the ridge and 100 down is along the slope
            canvas.Concat(new SKMatrix(1.08f, 0.94f, 0, 0.04f, 1.24f, 0, 0, 0, 1));
            canvas.Box(new(0, 0, 100, 106), 4, Hex("8E2F5E"));
            using var inside = canvas.Inside(new SKRect(0, 0, 100, 112), 4);
            // Counting down lays the lowest row first. Each shingle is 28 long but the rows are 20
            // apart, so the row above covers 8 of it, as on a real roof.
            for (var i = 34; i >= 0; i--)
            {
                // i / 7 is a whole division and gives rows 0 to 4. Odd rows start at -20 instead
                // of -10, which sets the joints off by half a shingle; the clip trims what sticks
                // out.
                float row = i / 7, left = i % 7 * 20 - 10 * (1 + row % 2);
                // Left out are 1, 7, 13, 19, 25 and 31, and the dark board beneath shows there. 7
                // and 13 lie beyond the clipped edges, so four holes remain to be seen.
                if (!hasHoles || i % 6 != 1) canvas.Box(new(left, row * 20, left + 19, row * 20 + 28), 7, Roof);
            }
        }
        using var gable = Svg("M-126-132L-36-252L58-132");
        canvas.ShapeLine(gable, 24, Hex("8E2F5E"));
        using var lit = canvas.At(-1, -3);
        canvas.ShapeLine(gable, 16, Roof[1]);
    }

    /// <summary>Seen from its front and a little from above, as the rails are.</summary>
    static void Cart(SKCanvas canvas, bool isWorn)
    {
        foreach (var (x, y, half) in ((int, int, int)[])[(-46, -34, 15), (60, -34, 15), (-56, -18, 21), (58, -18, 21)])
        {
            canvas.Box(Around(x, y, half, half * 2.3f), half * 0.4f, Iron[0], Iron[1], Shadow);
            canvas.Box(Around(x - half * 0.2f, y, half * 0.3f, half * 1.9f), 3, Stone, Iron[0]);
        }
        canvas.Box(new(-78, -44, 80, -26), 7, Iron);
        foreach (var x in new[] { -34, 36 }) canvas.Ball(x, -32, 12, Stone, Iron[1]);
        using SKPath inside = Svg("M-62-200H90L100-146H-100Z"), side = Svg("M100-146L90-200L104-186L86-70L72-44Z");
        canvas.RoundedShape(side, 5, Wood.Mix(DarkWood, 0.5f), DarkWood);
        canvas.RoundedShape(inside, 8, Shadow, DarkWood);
        using var rim = Svg("M-96-146L-62-200H90L100-146");
        canvas.ShapeLine(rim, 13, Iron[1]);
        using (canvas.At(-1, -3)) canvas.ShapeLine(rim, 6, Iron[0]);
        // The load goes between the inner wall and the tub, which then hides the feet of the
        // crystals. Its back row is listed first. A worn cart stays empty.
        if (!isWorn)
        {
            foreach (var (x, y, size, color, other) in new[]
                { (-34, -164, 84, Azure, Lilac), (56, -164, 84, Amber, Rose), (10, -160, 100, Mint, Azure), (-54, -136, 76, Amber, Mint), (62, -136, 76, Lilac, Azure), (4, -132, 84, Rose, Amber) })
                canvas.Crystals(x, y, size, color, other);
        }
        using var tub = Svg("M-100-146H100L76-42Q0-32-76-42Z");
        canvas.RoundedShape(tub, 8, Hex("FFC88A"), Wood, Hex("B06A54"));
        // The tub narrows from 100 to 76 on each side, so every joint ends at 0.76 of its upper x:
        // 60 becomes 45.6.
        foreach (var x in new[] { -60, -20, 20, 60 }) canvas.Straight(x, -140, x * 0.76f, -42, 4, Hex("8A4A48", 110));
        foreach (var x in new[] { -1, 1 }) canvas.Straight(x * 92, -140, x * 72, -46, 14, Iron[1]);
        canvas.Box(new(-108, -156, 108, -134), 9, Iron);
        canvas.Lantern(0, -118, 62, !isWorn);
    }

    static void RoundCrystal(SKCanvas canvas, bool isWorn)
    {
        if (!isWorn) canvas.Glow(0, -104, 116, Mint.WithAlpha(210), Mint.Clear());
        foreach (var side in new[] { -1, 1 })
        {
            canvas.Crystal(side * 48, -8, 36, 84, Lilac, side * 26);
            canvas.Crystal(side * 56, -4, 26, 48, Rose, side * 42);
        }
        // Here Glow paints the ball itself: its last colour is opaque, and the disc that follows
        // has the same radius of 68.
        canvas.Glow(0, -104, 68, isWorn ? [Hex("E4D4CC"), Hex("A8949C"), Hex("5C4A64")] : [White, Hex("C4FFF0"), Mint, Azure, Hex("4A4CC8")]);
        canvas.Disc(0, -104, 68, White.Clear(), Lilac.WithAlpha(110));
        canvas.Oval(-26, -136, 20, 12, White.WithAlpha(isWorn ? (byte)90 : (byte)210), blur: 2);
        using (var crack = Svg("M18-170L4-142L24-122L8-98L22-76M24-122L46-112M4-142L-14-132"))
            if (isWorn) canvas.ShapeLine(crack, 5, Shadow.WithAlpha(190));
        // The ball ends at y = -36 and the points of the cradle rise to -66, so the stone must
        // come after it to seem to hold it.
        using var cradle = Svg("M-64-66Q-76-10-46 0Q0 8 46 0Q76-10 64-66L44-44L26-50L8-32L-12-44L-28-34L-46-48Z");
        canvas.RoundedShape(cradle, 6, Stone.Lighter(0.4f), Stone, DarkStone);
        if (!isWorn) foreach (var (x, y, size) in new[] { (14, -96, 20), (-22, -84, 12), (30, -128, 11) }) canvas.Spark(x, y, size, White);
    }

    static void GrumblingRock(SKCanvas canvas, bool isWorn)
    {
        using var boulder = Svg("M-92 0Q-110-50-74-104Q-40-146 26-138Q84-130 98-62Q106-14 90 0Q0 12-92 0Z");
        using var lit = Svg("M-86-62Q-74-116-30-132Q20-144 44-130Q-4-118-24-100Q-70-92-86-62Z");
        using var shade = Svg("M98-62Q106-14 90 0Q50 8 30 4Q84-20 78-112Q92-92 98-62Z");
        canvas.RoundedShape(boulder, 6, Stone.Lighter(0.35f), Stone, DarkStone.Lighter(0.2f));
        canvas.Shape(lit, White.WithAlpha(130), White.WithAlpha(30));
        canvas.Shape(shade, DarkStone.WithAlpha(120));
        foreach (var side in new[] { -1, 1 }) Eye(canvas, side, isAsleep: isWorn);
        using var mouth = Svg("M-16-16Q0-30 18-14");
        canvas.ShapeLine(mouth, 7, DarkStone.Darker(0.4f));
        // Asleep, the rock ends here, without moustache or crystals.
        if (isWorn) return;
        using var moustache = Svg("M2-48Q-22-60-56-26Q-26-18 2-34Q28-18 60-26Q26-60 2-48Z");
        canvas.RoundedShape(moustache, 6, Moss);
        canvas.Crystals(34, -132, 50, Mint, Amber);
    }

    /// <summary>
    /// Side is -1 or 1 and mirrors the eye.
    /// </summary>
    static void Eye(SKCanvas canvas, int side, bool isAsleep)
    {
        if (isAsleep) canvas.Straight(side * 46, -66, side * 22, -64, 6, DarkStone.Darker(0.3f));
        else
        {
            canvas.Oval(side * 34, -72, 17, 18, White);
            // The 6 is not multiplied by side, so both pupils move to the right and the eyes look
            // the same way.
            canvas.Oval(side * 34 + 6, -70, 9, 11, Shadow);
            canvas.Oval(side * 70, -44, 14, 9, Rose.WithAlpha(150), blur: 3);
        }
        // The inner end is 5 lower than the outer one, and this makes the frown, awake or asleep.
        canvas.Straight(side * 56, -97, side * 20, -92, 15, isAsleep ? DarkStone : Moss[1]);
    }

    static void LampMushroom(SKCanvas canvas, bool isWorn)
    {
        if (!isWorn) canvas.Glow(0, -104, 124, LampLight.WithAlpha(220), Amber.WithAlpha(90), Amber.Clear());
        using var stem = Svg("M-28 0Q-14-60-20-112H20Q14-60 32 0Q0 10-28 0Z");
        using var cap = Svg("M-74-104Q-82-204 0-208Q82-204 74-104Q0-70-74-104Z");
        canvas.Shape(stem, Hex("FFF8D8"), Hex("F4C4C0"), Hex("C88AB8"));
        canvas.RoundedShape(cap, 6, Hex("FFF09A"), Hex("FFAE4A"), Hex("F0607A"));
        canvas.Oval(0, -102, 66, 16, isWorn ? DarkWood : Hex("FFFBE0"));
        foreach (var (x, y, size) in new[] { (-38, -160, 15), (6, -180, 18), (46, -146, 13), (0, -138, 10) })
            canvas.Oval(x, y, size, size * 0.8f, Hex("FFFBE0", 220));
        canvas.Straight(44, -96, 44, -58, 4, Iron[1]);
        canvas.Disc(44, -52, 8, White, Amber);
    }

    /// <summary>It has corks on its points, a smile, and a cushion to rest on.</summary>
    static void Pickaxe(SKCanvas canvas, bool isWorn)
    {
        if (!isWorn)
        {
            // The smaller scale holds for the cushion and also for the pickaxe on it; it ends only
            // with the place that Stand has opened.
            canvas.Scale(0.88f);
            canvas.VelvetCushion(88, Hex("F07AC4"));
        }
        // Bright, it is raised by 24 onto the cushion and leans by 14. Worn, it leans by 8, and
        // the 10 from Stand are added to that.
        using var leaning = canvas.At(0, isWorn ? 0 : -24, isWorn ? 8 : 14);
        canvas.Rod(0, -6, 0, -136, 20, isWorn ? Wood.Lighter(0.45f) : Wood);
        using var blade = Svg("M-86-104Q-62-150-12-162H12Q62-150 86-104Q46-124 14-124H-14Q-46-124-86-104Z");
        canvas.Body(blade, isWorn ? Hex("DCD0F0") : Hex("DCE6FF"));
        canvas.Box(new(-26, -170, 26, -114), 10, isWorn ? [Iron[0].Lighter(0.35f), Iron[0]] : Iron);
        if (isWorn)
        {
            canvas.Cobweb(10, -118, 84);
            return;
        }
        using var smile = Svg("M-15-146Q-10-153-5-146M5-146Q10-153 15-146M-8-134Q0-126 8-134");
        canvas.ShapeLine(smile, 3.5f, White);
        foreach (var side in new[] { -1, 1 })
            using (canvas.At(side * 82, -108, side * 52))
            {
                canvas.Body("M-17-14H17L13 15Q0 20-13 15Z", Hex("F0B878"));
                canvas.Oval(0, -14, 17, 6, Hex("FFE4B4"));
            }
    }
}

/*
 * Holds five painted rooms, each an entry in All that pairs two painters: the first builds the
 * room itself, the second the nearer things, with the sleeping cat among them. The painters layer
 * from back to front, so moving a call changes what hides what. Depth comes from simple rules:
 * points are pushed away from an eye point by Outwards, or shapes are repeated at growing scales.
 * Random numbers are drawn from fixed seeds, so the scatter made here stays the same at each
 * drawing.
 */
using Velmora.Game.Merge;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Five rooms to be at home in. The same cat has found the best place in each.</summary>
static class CosyRooms
{
    /// <summary>
    /// The entries hold the methods themselves, so nothing is painted when this list is made.
    /// </summary>
    public static readonly Background[] All =
    [
        new(Attic, QuiltHills) { SmallTop = 190 },
        new(WinterGarden, OrangeCorner),
        new(BookWheel, ReadingRug),
        new(BreakfastKitchen, LaidTable) { SmallTop = 180 },
        new(TreeHouse, HammockCorner),
    ];

    /// <summary>The gable is a window, and the night sky comes in.</summary>
    static void Attic(SKCanvas canvas)
    {
        // The eye is the vanishing point: boards, rafters and floor are all laid out from it. The
        // ridge is the top of the gable on the back wall.
        SKPoint eye = new(540, 660), ridge = new(540, 90);
        canvas.DeepFloor(eye, 1110, Colors("FFC484 E8A468 7C5074"));
        canvas.Outline("M540 70L1010 690V1120H70V690Z", Colors("7CA4E0 6488D0 5068B8"));
        foreach (var side in (int[])[-1, 1])
        {
            SKPoint eaves = new(540 + side * 460, 690), sill = new(eaves.X, 1110);
            // Eleven boards divide the slope from ridge to eaves. The term i * 5 % 3 gives 0, 2,
            // 1, 0, 2, 1 and so on, so neighbouring boards never have the same tint.
            for (var i = 0; i < 11; i++) Board(canvas, eye, Between(ridge, eaves, i / 11f), Between(ridge, eaves, (i + 1) / 11f), Hex("5C8CD4").Mix(Sunlight.Plum, i * 5 % 3 * 0.07f));
            for (var i = 0; i < 4; i++) Board(canvas, eye, Between(eaves, sill, i / 4f), Between(eaves, sill, (i + 1) / 4f), Hex("5078C4").Mix(Sunlight.Plum, i % 2 * 0.07f));
        }
        GableWindow(canvas);
        // The same three points of the back wall are pushed out by each factor, from the farthest
        // frame to the nearest, so that near rafters cover far ones. Width, shadow and blur grow
        // along: the beam is 24 thick at 1 and 86 at 3.6.
        foreach (var near in (float[])[1, 1.5f, 2.3f, 3.6f])
        {
            using var rafters = Polyline(Outwards(eye, new(80, 690), near), Outwards(eye, ridge, near), Outwards(eye, new(1000, 690), near));
            using (canvas.At(0, 12 * near)) canvas.ShapeLine(rafters, 24 * near, Hex("2A1040", 90), blur: 8 * near);
            canvas.Rod(rafters, 24 * near, Hex("F8B888"));
        }
        canvas.Outline("M200 1110H880L1120 1480H-40Z", Hex("FFF0D8", 70), Hex("FFF0D8", 0));
        canvas.Falloff(new(540, 600), 1500, "FFFFFF F4ECF8 B4A4E0 6C5CB4");
    }

    /// <summary>Whoever lies in bed has hills of patchwork before the eyes.</summary>
    static void QuiltHills(SKCanvas canvas)
    {
        // Both strings end at (540, -210), so they look like one that is held up in the middle.
        canvas.LightString(new(-20, -40), new(540, -210), 90, 74, Hex("FFB478"));
        canvas.LightString(new(540, -210), new(1100, -20), 100, 74, Hex("FFB478"));
        canvas.BedLamp(110, 1454);
        // The upper edge takes 41 points, 30 apart, from x -60 to 1140. They come from Sewn with
        // row 0, the function that also places the patches, so cloth and outline share the same
        // hills. Its cosine puts the knees at x 270 and 810, with y 1360, and the dip between them
        // at 540, with y 1508. The wave weakens with each row and is gone at row 7.
        using var quilt = Polygon([new(-60, 2300), .. Enumerable.Range(0, 41).Select(i => Sewn(i * 30f - 60, 0)), new(1140, 2300)]);
        canvas.ShapeLine(quilt, 40, Hex("2A1040", 130), blur: 18);
        var cloths = Colors("E8607C F2A850 4CACB0 6474D8 F0C890 A068C8");
        using (canvas.Inside(quilt))
        {
            // Seven rows reach down to y 2351 and the columns go past both sides, so no bare cloth
            // is left within the quilt.
            for (var row = 0; row < 7; row++)
                for (var column = -2; column < 10; column++)
                {
                    // The lower seam is reversed so that the points run round the patch; without
                    // that its sides would cross. Neighbours compute their common border from the
                    // same values and leave no gap.
                    using var patch = Polygon([.. Seam(column, row), .. Seam(column, row + 1).Reverse()]);
                    // The colour moves on by one for each column and by two for each row. Adding
                    // 12 keeps the index from going negative: row 0, column -2 gives 10 % 6 = 4.
                    var cloth = cloths[(row * 2 + column + 12) % cloths.Length];
                    canvas.Shape(patch, cloth.Lighter(0.14f), cloth.Mix(Sunlight.Plum, 0.14f));
                    canvas.Stitch(patch, 4, Hex("FFF0D8", 200));
                }
            // The light ovals lie over the two knees that Sewn raises, the dark ones in the dips
            // between and beside them. Whoever moves the hills must move these as well.
            foreach (var (x, y, half, light) in ((int, int, int, bool)[])[(270, 1414, 170, true), (810, 1414, 170, true), (540, 1594, 120, false), (20, 1614, 120, false), (1070, 1614, 120, false)])
                canvas.Oval(x, y, half, half * 0.7f, light ? Hex("FFE8C0", 100) : Hex("2A1050", 150), blur: 50);
        }
        canvas.SleepingCat(310, 1372);
        canvas.ButtonBear(830, 1374, 210, hasBothEyes: true);

        // Six points make five steps, so a seam ends exactly where that of the next column begins,
        // 135 further on before Sewn widens the row.
        static IEnumerable<SKPoint> Seam(int column, int row) => Enumerable.Range(0, 6).Select(i => Sewn((column + i / 5f) * 135, row));
    }

    /// <summary>Outside it snows, and inside the oranges are ripe.</summary>
    static void WinterGarden(SKCanvas canvas)
    {
        SKPoint eye = new(540, 760);
        const float radius = 420;
        var iron = Hex("2E9480");
        canvas.Backcloth(SceneFrame.Top, SceneFrame.Bottom, Colors("2C64B8 4A8CD4 78B8EC A0D0F2 A8DCE8 6CB8AC"));
        canvas.Glow(700, 480, 420, Hex("F4FCFF", 220), Hex("D0F0FF", 110), Hex("C8ECFF", 0));
        canvas.Outline("M-40 960C200 860 420 930 600 900C780 860 960 900 1120 940V1200H-40Z", Colors("C4E0F8 88B8E8"));
        var chance = new Random(18);
        // The flakes take their places and sizes from one sequence, so another call on chance in
        // between would move all that follow.
        for (var i = 0; i < 90; i++) canvas.Disc(chance.Next(1080), chance.Next(-240, 960), chance.Between(3, 9), White.WithAlpha(190));
        foreach (var (x, foot, height) in ((int, int, int)[])[(250, 980, 300), (340, 1000, 210), (860, 990, 330), (770, 1010, 200), (180, 1020, 220)]) canvas.Fir(x, foot, height, Hex("4C98A8"), Hex("DCECFF"));
        canvas.TiledFloor(eye, 1100, 2400, Hex("6CB4A0"), Hex("A8D0B0"));
        canvas.Oval(540, 1290, 290, 78, Hex("2C7C74", 110), blur: 10);
        canvas.Oval(540, 1276, 280, 74, Hex("F0E0C0"));
        canvas.Oval(540, 1272, 250, 62, Hex("2C94B4"));
        canvas.Oval(520, 1278, 210, 44, Hex("6CD4E0"));
        // One arch is repeated at growing scales around the eye, the nearest last. Its legs are
        // 340 * near long and so stand on the floor as it comes closer: at y 1100 for the back
        // wall, where the tiles begin, and at 1457 for 2.05.
        foreach (var near in (float[])[1, 1.42f, 2.05f, 3])
        {
            using var arch = canvas.At(eye.X, eye.Y);
            // The arch of the back wall gets no snow. The canvas already has its origin at the
            // eye, which SnowOnGlass relies on.
            if (near > 1) SnowOnGlass(canvas, radius * near);
            canvas.Arc(radius * near, 180, 180, 20 * near, iron);
            foreach (var side in (int[])[-1, 1]) canvas.Straight(side * radius * near, 0, side * radius * near, 340 * near, 20 * near, iron);
        }
        // The angles 180 to 360 cover the upper half, since y grows downwards and 270 points up.
        // Each of the ten bars has two pieces that meet at the back arch: a thick one coming
        // towards the viewer and a thin one within the window, which ends at the small arc of
        // radius 130.
        for (var turn = 180; turn <= 360; turn += 20)
        {
            SKPoint inner = OnCircle(eye.X, eye.Y, radius, turn), outer = OnCircle(eye.X, eye.Y, 1700, turn);
            canvas.Straight(inner.X, inner.Y, outer.X, outer.Y, 14, iron);
            inner = OnCircle(eye.X, eye.Y, 130, turn);
            outer = OnCircle(eye.X, eye.Y, radius, turn);
            canvas.Straight(inner.X, inner.Y, outer.X, outer.Y, 10, iron);
        }
        using (canvas.At(eye.X, eye.Y)) canvas.Arc(130, 180, 180, 14, iron);
        canvas.Straight(eye.X - radius, eye.Y, eye.X + radius, eye.Y, 16, iron);
        // The sign of the turn also sets the sign of the next argument, so leaves on the left and
        // on the right mirror each other.
        foreach (var (x, y, size, turn) in ((int, int, int, int)[])[(60, 1180, 560, 10), (40, 1200, 480, 42), (10, 1180, 520, -14), (1030, 1180, 560, -12), (1050, 1200, 470, -44), (1080, 1180, 540, 12)])
            canvas.JungleLeaf(x, y, size, turn, MathF.Sign(turn) * 0.3f, Hex("2EA468"), JungleLeafCut.Banana);
        foreach (var (x, y, width, height) in ((int, int, int, int)[])[(-120, 1020, 360, 300), (840, 1020, 360, 300)]) canvas.Leafage(SKRect.Create(x, y, width, height), 40, Hex("3CB070"));
    }

    /// <summary>The floor is heated, a cushion lies in the right place, and some oranges were ripe.</summary>
    static void OrangeCorner(SKCanvas canvas)
    {
        foreach (var (x, y, width, height) in ((int, int, int, int)[])[(-170, -340, 480, 330), (-130, -150, 260, 300), (800, -340, 450, 300), (960, -170, 260, 260)]) canvas.OrangeLeaves(SKRect.Create(x, y, width, height));
        canvas.OrangeTree(112, 1690);
        canvas.OrangeTree(968, 1690);
        foreach (var (x, y, size, turn) in ((int, int, int, int)[])[(-40, 2180, 460, 22), (30, 2200, 420, 52), (1120, 2180, 460, -22), (1050, 2200, 420, -52)])
            canvas.JungleLeaf(x, y, size, turn, MathF.Sign(turn) * 0.3f, Hex("24A06C"), JungleLeafCut.Palm);
        using (canvas.At(540, 1380)) canvas.VelvetCushion(150, Hex("F07850"));
        canvas.SleepingCat(540, 1344);
        foreach (var (x, y) in ((int, int)[])[(400, 1870), (452, 1888), (690, 1880)])
        {
            // The shadow goes down first and a little to the right, so the orange covers most of
            // it.
            canvas.Oval(x + 6, y + 20, 26, 8, Hex("1C5C58", 130), blur: 5);
            canvas.Ball(x, y, 24, Hex("FFC850"), Hex("F0682C"));
        }
    }

    /// <summary>The books stand around the window like the rays of a sun.</summary>
    static void BookWheel(SKCanvas canvas)
    {
        SKPoint window = new(540, 640);
        canvas.Backcloth(SceneFrame.Top, SceneFrame.Bottom, Colors("4A1C40 5A2444 4A1C40"));
        var chance = new Random(15);
        SKColor[] bindings = Colors("B8304C E0603C F4A848 D88C40 9C3454 742858");
        // Each pair is the inner and outer radius of one ring of books. Between the rings 30 is
        // left free, into which the hoop of the next shelf fits.
        foreach (var (inner, outer) in ((int, int)[])[(310, 450), (480, 640), (670, 850), (880, 1080)])
        {
            // Whole division gives 28, 43, 60 and 80 books. The count grows with the radius, so
            // each book has about 69 of the inner circle in every ring, close to the 64 to 84 that
            // a spine is wide.
            var books = inner / 11;
            for (var i = 0; i < books; i++)
            {
                using var place = canvas.At(window.X, window.Y, i * 360f / books);
                // Going once round the ring passes once through all the bindings. Book 14 of 28
                // has share 3 and gets the fourth colour unmixed; the remainder keeps the last
                // books blending back into the first colour.
                var (share, half) = ((float)i / books * bindings.Length, chance.Between(32, 42));
                var color = bindings[(int)share].Mix(bindings[((int)share + 1) % bindings.Length], share % 1);
                // The foot stands on the inner circle and the height varies between 78 and 98
                // percent of the ring. The ornament is 0 or 2. Width, height and ornament are
                // drawn in this order, so an extra draw would change all later books.
                canvas.Spine(new(-half, -inner - (outer - inner) * chance.Between(0.78f, 0.98f), half, -inner), color, ornament: chance.Next(2) * 2);
            }
            using var shelf = canvas.At(window.X, window.Y);
            canvas.Hoop(inner - 12, 26, Hex("E09058"));
        }
        RainyWindow(canvas, window, 286);
        // The floor comes after the wheel and hides its lower part; the moulding then covers the
        // seam between them.
        canvas.DeepFloor(window, 1190, Colors("B8644C 8A3C4C 54243C"));
        canvas.Moulding(new(-20, 1160, 1100, 1200), Hex("C87048"));
        canvas.Falloff(window, 1500, "FFFFFF FFF0E4 D09CB0 A0648C");
    }

    /// <summary>Whoever still reads there has cocoa.</summary>
    static void ReadingRug(SKCanvas canvas)
    {
        using (canvas.At(540, 1634))
        {
            // Halving the height turns circles into a rug that lies flat. All within this block is
            // therefore written as if seen from above.
            canvas.Scale(1, 0.5f);
            canvas.Oval(0, 30, 600, 600, Hex("200828", 130), blur: 20);
            foreach (var (i, color) in Colors("8C2848 F0A850 B83850 E8C088 2C8490 1C6478").Index())
            {
                // The discs shrink from 590 to 170, so each leaves a ring 84 wide of the one
                // before. The dashed seam runs in the middle of that ring, for the first at 590 -
                // 42 = 548. Its box has corners rounder than half its side, which makes it a
                // circle.
                var radius = 590 - i * 84;
                canvas.Disc(0, 0, radius, color.Lighter(0.1f), color);
                canvas.DashedBox(Around(0, 0, radius * 2 - 84, radius * 2 - 84), radius, 7, color.Lighter(0.4f).WithAlpha(150));
            }
        }
        canvas.BookPile(124, 1590, 190, Colors("C8384C 2C8490 F0A850 742858"));
        canvas.BookPile(966, 1600, 170, Colors("F0A850 B8304C 2C8490"));
        canvas.HangingLamp(130, 90, 110);
        canvas.HangingLamp(960, 30, 90);
        canvas.SleepingCat(660, 1370);
        canvas.Mug(400, 1370, 96, Hex("F0A850"));
    }

    /// <summary>The sun is sunny side up.</summary>
    static void BreakfastKitchen(SKCanvas canvas)
    {
        canvas.Backcloth(SceneFrame.Top, SceneFrame.Bottom, Colors("F0A848 F8C05C F4B858 E8A050"));
        for (var x = 10; x < 1080; x += 120) canvas.Box(new(x, -240, x + 60, 960), 0, Hex("FFE08A", 90));
        MorningWindow(canvas);
        canvas.Box(new(-20, 1110, 1100, 1600), 0, Colors("5C9CDC 3C74BC"));
        // Four doors fit, at x 20, 290, 560 and 830, with 40 between them.
        for (var x = 20; x < 1080; x += 270)
        {
            canvas.BoxLine(new(x, 1160, x + 230, 1560), 24, 8, Hex("9CCCF4", 170));
            canvas.Ball(x + 200, 1290, 14, Hex("FFE8A0"), Hex("C87C38"));
        }
        canvas.Box(new(-20, 1050, 1100, 1120), 10, Colors("FFC080 D08858"));
        canvas.Kettle(210, 1064);
        // The flowers stand at y 1010, below the vase's rim at 940. The vase is painted next and
        // hides the ends of their stems.
        foreach (var (x, height) in ((int, int)[])[(800, 250), (930, 230), (868, 310)]) canvas.Sunflower(x, 1010, height);
        canvas.Across("M800 940H940Q980 1010 930 1066H810Q760 1010 800 940Z", "B8E0FC 5CA4E8 3464B4");
        canvas.Outline("M170 940H910L1120 1600H240Z", Hex("FFF4B8", 90), Hex("FFF4B8", 0));
    }

    /// <summary>Everybody is still upstairs, except one.</summary>
    static void LaidTable(SKCanvas canvas)
    {
        Gingham(canvas);
        canvas.Pancakes(220, 1346);
        canvas.Mug(900, 1366, 150, Hex("F07858"));
        canvas.SleepingCat(600, 1368);
        using var swag = Svg("M-30-260H1110V200Q1040 250 960 150Q780-70 540-70T120 150Q40 250-30 200Z");
        // The shadow is painted under the cloth, so only what reaches past its edge can be seen.
        canvas.ShapeLine(swag, 20, Hex("8A4838", 110), blur: 12);
        canvas.Shape(swag, Colors("F0F4FC D8E8F8"));
        using (canvas.Inside(swag))
        {
            for (var x = -30; x < 1110; x += 60) canvas.Box(new(x, -260, x + 30, 260), 0, Hex("4C94E0", 120));
            // Band 0 nearly follows the lower edge of the curtain, and the others repeat it in
            // steps of 60, mostly upwards. Thus the checks hang with the cloth instead of lying
            // flat.
            for (var drop = -8; drop < 5; drop++)
            {
                using var band = Svg($"M-30 {220 + drop * 60}Q60 {240 + drop * 60} 120 {150 + drop * 60}Q300 {-70 + drop * 60} 540 {-70 + drop * 60}T960 {150 + drop * 60}Q1020 {240 + drop * 60} 1110 {220 + drop * 60}");
                canvas.ShapeLine(band, 30, Hex("4C94E0", 120));
            }
            foreach (var x in (int[])[40, 170, 300, 780, 910, 1040]) canvas.Oval(x, 40, 20, 240, Hex("2C4C94", 90), blur: 16);
            // The clip is still in force, so just the inner half of this 16 wide border shows.
            canvas.ShapeLine(swag, 16, Hex("F07858"));
        }
    }

    /// <summary>One lives in the hollow of an old tree, and a bridge leads to the neighbours.</summary>
    static void TreeHouse(SKCanvas canvas)
    {
        SKPoint sun = new(400, 560);
        canvas.Backcloth(SceneFrame.Top, SceneFrame.Bottom, Colors("E04870 FF7C58 FFB45C FFDC84 C8C860 6C9C50"));
        canvas.Rays(sun.X, sun.Y, 900, 16, Hex("FFF0A8", 90));
        canvas.Glow(sun.X, sun.Y, 420, Hex("FFF8C8", 250), Hex("FFE08A", 120), Hex("FFE08A", 0));
        canvas.Forest(new(700, 20, 2), 90, 2, Colors("E8B458 D8A450"), Hex("FFD070", 110));
        canvas.Forest(new(800, 24, 5), 130, 2, Colors("A8B850 C0B850"), Hex("FFD070", 60));
        canvas.Forest(new(930, 24, 1), 180, 3, Colors("5CA458 78B050"), Hex("FFD070", 10));
        // The neighbours are painted before the wall, so they are seen only through the hollow.
        Neighbours(canvas);
        const string hollow = "M540 40C320 220 140 460 140 760C140 1010 320 1140 540 1140S940 1010 940 760C940 460 760 220 540 40Z";
        using SKPath wall = Svg($"M-200-400H1280V2300H-200Z{hollow}"), rim = Svg(hollow);
        // The path holds a large box and the hollow, which runs round in the opposite direction.
        // Under the winding rule that keeps the hollow open, so the view behind it stays visible;
        // turning one of them round could fill it.
        canvas.Shape(wall, Colors("5C3450 94544C 8C4C4C 5C3048"));
        for (var ring = 1; ring < 12; ring++)
        {
            // Moving to (540, 680), scaling and moving back keeps that point fixed, so the rim
            // grows around it from 1.12 to 2.32 times its size and becomes the grain of the wood.
            using var grain = canvas.At(540, 680, scale: 1 + ring * 0.12f);
            canvas.Translate(-540, -680);
            canvas.ShapeLine(rim, 6, ring % 2 == 0 ? Hex("FFC080", 90) : Hex("5A2840", 90));
        }
        // The three lines go from wide to narrow, each leaving the edges of the one beneath: a
        // soft glow, the wood, and a bright ridge.
        canvas.ShapeLine(rim, 130, Hex("FFC070", 90), blur: 40);
        canvas.ShapeLine(rim, 60, Hex("E89858"));
        canvas.ShapeLine(rim, 20, Hex("FFD890"));
        foreach (var vine in (string[])["M470 1150C250 1120 110 980 116 760C120 560 240 330 400 170", "M620 1150C840 1110 966 980 964 760C960 600 880 420 760 280"]) canvas.Climber(vine, 62, Hex("58A850"), Colors("FFF0D0 FF8C8C"));
        canvas.Outline("M-40 1270Q540 1130 1120 1270V2200H-40Z", Colors("F0B070 D88C58 A86048 6A3848"));
        // The rings are less than half as high as they are wide, which lays the sawn floor flat.
        for (var ring = 1; ring < 15; ring++) canvas.OvalLine(540, 1560, ring * 66, ring * 30, 5, Hex("8A4838", 120));
    }

    /// <summary>
    /// Frames the picture with leaves and lanterns and leaves the middle to Hammock, which is
    /// painted last and so hangs in front.
    /// </summary>
    static void HammockCorner(SKCanvas canvas)
    {
        foreach (var (x, y, width, height) in ((int, int, int, int)[])[(-170, -340, 460, 300), (-130, -190, 220, 260), (820, -340, 430, 290), (980, -190, 240, 300)]) canvas.Leafage(SKRect.Create(x, y, width, height), 36, Hex("6CA844"));
        foreach (var (x, y, height) in ((int, int, int)[])[(130, 190, 110), (250, 60, 80), (960, 150, 100)])
        {
            // The cord ends at y - height, the top of the lantern, which is painted over its end.
            canvas.Straight(x, SceneFrame.Top, x, y - height, 5, Hex("5A2C40"));
            canvas.FoxWoodsLantern(x, y, height, isLit: true);
        }
        canvas.BookPile(190, 1914, 160, Colors("4C9C8C E0604C"));
        canvas.FoxWoodsLantern(890, 1908, 84, isLit: true);
        Hammock(canvas);
    }

    /// <summary>
    /// Paints the frame first, then the night inside the clip, then the crossbars over both. It
    /// fills the gable that Attic has prepared, and the rafters come after it.
    /// </summary>
    static void GableWindow(SKCanvas canvas)
    {
        using var window = Svg("M540 210L880 650V970H200V650Z");
        canvas.RoundedShape(window, 76, Hex("8A4858"));
        canvas.RoundedShape(window, 54, Hex("FFC08C"));
        canvas.RoundedShape(window, 16, Colors("142070 2C48B4 5C74E0 A08CE4 E0A0D0"));
        using (canvas.Inside(window))
        {
            canvas.Stars(new(200, 230, 880, 800), 70);
            canvas.Glow(640, 560, 340, Hex("FFF0D0", 150), Hex("C0A8F0", 60), Hex("C0A8F0", 0));
            canvas.Disc(640, 560, 118, Colors("FFF6D0 FFD98A"));
            // The clouds come after the moon and before the cottages, so they may drift across the
            // one but not the others.
            canvas.CloudBank(860, 240, "B8B0F4", "6468CC", 250, 820);
            foreach (var (x, y, width, roof) in ((int, int, int, string)[])[(300, 990, 230, "4A54B4"), (770, 1000, 250, "6A48A8"), (530, 1020, 230, "3C48A4")]) canvas.Cottage(x, y, width, Hex(roof), isLivedIn: true);
        }
        canvas.Curve("M540 210V970M200 650H880", 24, Hex("FFC08C"));
    }

    /// <summary>
    /// A share of 0 gives from and 1 gives to. Neighbouring boards use the same share for their
    /// common edge and thus meet without a gap.
    /// </summary>
    static SKPoint Between(SKPoint from, SKPoint to, float share) => new(float.Lerp(from.X, to.X, share), float.Lerp(from.Y, to.Y, share));

    /// <summary>A point of the back wall, moved towards whoever looks.</summary>
    static SKPoint Outwards(SKPoint eye, SKPoint spot, float near) => new(eye.X + (spot.X - eye.X) * near, eye.Y + (spot.Y - eye.Y) * near);

    /// <summary>It runs from the back wall out of the picture.</summary>
    static void Board(SKCanvas canvas, SKPoint eye, SKPoint from, SKPoint to, SKColor color)
    {
        // Two corners lie on the back wall, and the other two are the same points six times as far
        // from the eye. For the eaves at (80, 690) and the eye at (540, 660) that is (-2220, 840),
        // well outside the picture. The long edges therefore all point at the eye.
        using var board = Polygon(from, to, Outwards(eye, to, 6), Outwards(eye, from, 6));
        canvas.Shape(board, color);
        canvas.ShapeLine(board, 3, Hex("4A2050", 110));
    }

    /// <summary>A spot of the quilt, which lies over two knees.</summary>
    static SKPoint Sewn(float x, float row) => new(
        540 + (x - 540) * (1 + row * 0.05f), 1434 - 74 * MathF.Cos((x - 270) * MathF.PI / 270) * (1 - row / 7) + row * (96 + row * 5));

    /// <summary>
    /// Lays a crescent of snow on top of an arch whose middle is at (0, 0). Both arcs join the same
    /// two points, at 202 and 338 degrees. The returning one has the smaller radius and so bulges
    /// higher, by about 0.086 of radius at the top, or 51 for an arch of 596. Its factor must stay
    /// above 0.93, half the distance between the ends, or no such arc fits.
    /// </summary>
    static void SnowOnGlass(SKCanvas canvas, float radius)
    {
        SKPoint from = OnCircle(0, 0, radius, 202), to = OnCircle(0, 0, radius, 338);
        canvas.Outline($"M{from.X} {from.Y}A{radius} {radius} 0 0 1 {to.X} {to.Y}A{radius * 0.96f} {radius * 0.96f} 0 0 0 {from.X} {from.Y}Z", Hex("F4FAFF", 230), Hex("C0DCF8", 230));
    }

    /// <summary>It is wet out there. That is what makes the seat so good.</summary>
    static void RainyWindow(SKCanvas canvas, SKPoint middle, float radius)
    {
        using var place = canvas.At(middle.X, middle.Y);
        // The circle is made of two half arcs, because an arc in path data that ends where it
        // starts draws nothing.
        using var glass = Svg($"M{-radius} 0A{radius} {radius} 0 0 1 {radius} 0A{radius} {radius} 0 0 1 {-radius} 0Z");
        canvas.Shape(glass, Colors("1C4C84 2C7CA4 5CB4BC 8CD4C4"));
        using (canvas.Inside(glass))
        {
            foreach (var (x, foot, width, roof) in ((int, int, int, string)[])[(-170, 90, 190, "2C5C8C"), (150, 100, 210, "34648C"), (0, 116, 170, "245080")]) canvas.Cottage(x, foot, width, Hex(roof), isLivedIn: true, hasSmoke: false);
            var chance = new Random(4);
            // Drops start anywhere in the square around the pane, and the clip keeps them within
            // the circle. Each falls a quarter of its length to the left, so one of 40 slants by
            // 10.
            for (var i = 0; i < 70; i++)
            {
                float x = chance.Between(-radius, radius), y = chance.Between(-radius, radius), length = chance.Between(20, 60);
                canvas.Straight(x, y, x - length * 0.25f, y + length, 4, White.WithAlpha(90));
            }
            canvas.Box(new(-radius, 130, radius, radius), 0, Colors("F0606C A83058"));
            foreach (var (x, turn, color) in ((int, int, string)[])[(-160, 24, "F4B44C"), (160, -22, "3CA4A4"), (-66, 6, "F0805C")])
            {
                using var cushion = canvas.At(x, 130, turn);
                canvas.Soft("M-64-58Q0-44 64-58Q50 0 64 58Q0 46-64 58Q-50 0-64-58Z", Hex(color), 14);
            }
        }
        // Bars and hoop are painted after the clip has ended. The hoop comes last and covers the
        // rim of the glass and the ends of the bars.
        canvas.Straight(0, -radius, 0, 70, 14, Hex("E8A068"));
        canvas.Straight(-radius, -40, radius, -40, 14, Hex("E8A068"));
        canvas.Hoop(radius, 34, Hex("E8A068"));
    }

    static void MorningWindow(SKCanvas canvas)
    {
        using var window = Svg("M170 900V420Q170 230 540 230T910 420V900Z");
        // The lines are drawn before the pane, which then covers their inner halves. What remains
        // of the 56 wide one is a frame of 28 around the opening.
        canvas.ShapeLine(window, 70, Hex("C87840", 120), blur: 14);
        canvas.ShapeLine(window, 56, Hex("5C9CDC"));
        canvas.ShapeLine(window, 16, Hex("A8D4F8"));
        canvas.Shape(window, Colors("3C94E4 6CBCF4 A0D8F4 F8E4B8"));
        using (canvas.Inside(window))
        {
            // The cloud is the white of the egg, and the sun is set into it as the yolk. The hills
            // come later and would hide whatever hung too low.
            canvas.Outline("M250 500C230 400 340 380 400 350C470 300 560 340 620 350C720 340 800 400 790 480C850 560 770 640 690 620C610 680 520 640 460 640C360 680 290 620 310 570C270 560 250 540 250 500Z", Colors("F0F8FF D0E4F8"));
            canvas.Glow(540, 490, 190, Hex("FFD070", 200), Hex("FFE8C0", 0));
            canvas.Ball(540, 490, 112, Hex("FFE070"), Hex("F88C28"));
            canvas.Outline("M100 820C300 660 500 720 640 780C760 700 900 720 1000 760V1000H100Z", Colors("B8DC6C 6CB85C"));
            canvas.Outline("M100 860C300 800 420 820 560 860C720 800 860 800 1000 850V1000H100Z", Colors("8CCC60 4CA45C"));
        }
        canvas.Curve("M540 240V900M180 610H900", 18, Hex("5C9CDC"));
        canvas.Moulding(new(110, 888, 970, 936), Hex("5C9CDC"));
    }

    /// <summary>A cloth whose checks grow towards whoever sits down.</summary>
    static void Gingham(SKCanvas canvas)
    {
        const float far = 1290;
        using var cloth = Svg("M-40 1304Q540 1276 1120 1304V2200H-40Z");
        canvas.ShapeLine(cloth, 30, Hex("2C3C84", 130), blur: 14);
        canvas.Shape(cloth, Colors("E4F0FC F4F8FC DCE8F8"));
        using var clip = canvas.Inside(cloth);
        // The strips fan out around x 540: they are 90 apart at the far edge and 170 at y 2200,
        // and each fills half of its space. The colour is half transparent, so it darkens where
        // the bands below cross it, which makes the checks.
        for (var i = -12; i < 12; i++)
        {
            using var strip = Polygon(new(540 + i * 90, far - 20), new(585 + i * 90, far - 20), new(540 + (i + 0.5f) * 170, 2200), new(540 + i * 170, 2200));
            canvas.Shape(strip, Hex("4C94E0", 125));
        }
        // Each band is followed by a gap of its own depth, and only then does the depth grow by 14
        // percent. The bands start at 1280, 1332 and 1391, so they widen towards the viewer.
        for (float y = far - 10, depth = 26; y < 2200; y += depth * 2, depth *= 1.14f) canvas.Box(new(0, y, 1080, y + depth), 0, Hex("4C94E0", 125));
        canvas.Glow(760, 1330, 700, Hex("FFFAF0", 120), Hex("FFFAF0", 0));
    }

    /// <summary>
    /// Paints the house next door in its tree, and then the bridge that leads down from it towards
    /// the hollow.
    /// </summary>
    static void Neighbours(SKCanvas canvas)
    {
        canvas.Trunk(760, 1200, 120, 700, Hex("A8644C"));
        canvas.Leafage(new(600, 300, 980, 560), 40, Hex("6CB050"));
        canvas.Cottage(740, 720, 210, Hex("E8604C"), isLivedIn: true);
        var edges = LaneArt.Edges("M690 730Q560 860 540 1160", 0.4f, y => 14 + (y - 730) * 0.16f, 30);
        // Each pair of points from the two edges becomes one plank. The thickness grows with y,
        // from 10 at 730 to 18.6 at 1160, as the bridge comes closer.
        foreach (var (left, right) in edges.Left.Zip(edges.Right)) canvas.Rod(left.X, left.Y, right.X, right.Y, 10 + (left.Y - 730) * 0.02f, Hex("D89060"));
    }

    static void Hammock(SKCanvas canvas)
    {
        using SKPath cloth = Svg("M-60 1140Q540 1440 1140 1140Q980 1500 540 1510Q100 1500-60 1140Z"), hem = Svg("M-60 1140Q540 1440 1140 1140");
        canvas.Oval(540, 1700, 520, 60, Hex("3A1838", 120), blur: 24);
        // The cat is drawn at (0, 0) of a moved canvas, so the scale enlarges it on the spot. The
        // cloth follows and covers its lower part, so it lies in the hammock and not on it.
        using (canvas.At(570, 1296, scale: 1.3f)) canvas.SleepingCat(0, 0);
        canvas.Shape(cloth, Colors("4CB4A0 2C8C8C 1C5C74"));
        // The stripes drop by 26 at the ends but their control point by 56, so they spread where
        // the cloth sags.
        using (canvas.Inside(cloth))
            for (var i = 1; i < 6; i++) canvas.Curve($"M-60 {1140 + i * 26}Q540 {1440 + i * 56} 1140 {1140 + i * 26}", 18, i % 2 == 0 ? Hex("F07C5C") : Hex("FFD890"));
        canvas.Rod(hem, 14, Hex("FFE0A8"));
    }
}

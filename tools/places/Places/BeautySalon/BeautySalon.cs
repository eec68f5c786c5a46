/*
 * Builds a glass salon around one point, Eye, from which the window, the vault and the floor are
 * measured. DrawLand paints the shut hall at dusk by running the parts of the hall through
 * darkening layers, while LitHall paints the same parts in daylight colours into a recording.
 * Light 3, which belongs to the mirror, reveals that recording over the dusk and adds the coloured
 * light. For this to look like one room, both versions have to keep the same order, positions and
 * random seed. The furniture is registered through Put, and its methods paint a worn and a
 * restored state.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>
/// A glass winter garden on a roof, because no other salon has a door for a dragon. The window opens like a peacock's tail, the
/// floor answers like a shell, and the mirror stands where they meet.
/// </summary>
sealed class BeautySalon : Place
{
    /// <summary>
    /// The window's radius, and how far below Eye the wall meets the floor. With Eye at 560 that
    /// edge is at 890, and the backcloths and the town's clip end there.
    /// </summary>
    const float Radius = 400, Floor = 330;

    static readonly SKPoint Eye = new(540, 560);
    static readonly SKColor Jade = Hex("2F9C86"), Blush = Hex("FFA9B4"), Cream = Hex("FFF1DC"), Leaf = Hex("3FB46A"), Gold = Hex("F2B64A");
    static readonly SKColor Ruby = Hex("E0305C"), Honey = Hex("F6B640");
    static readonly SKColor[] Sky = Colors("62C4DC A0E0E0 FFF2CC FFC8AC"), Glass = Colors("F56A98 35B98C 2C6FA8");
    static readonly SKColor[] Roses = Colors("FF7A9C FFC2C8 FFF0DC F4508A");

    /// <summary>What the dusk makes of the old town.</summary>
    static readonly SKColor Dusk = Hex("4A3C78");

    /// <summary>
    /// Two colours for the climbers before the light, where Roses has four.
    /// </summary>
    static readonly SKColor[] Buds = Colors("8CB07A A8C08A");

    /// <summary>
    /// Recorded once at first use, then only replayed by the light.
    /// </summary>
    static readonly Lazy<SKPicture> ByBulbs = new(() => NightRevealArt.Recorded(canvas => LitHall(canvas)));

    public BeautySalon()
    {
        // SKRect.Create takes left, top, width and height, so this box ends at (740, 944), just
        // below the mirror's foot at 928.
        Put(3, SKRect.Create(340, 326, 400, 618), Mirror);
        Put(1, SKRect.Create(160, 832, 250, 166), Sofa);
        Put(8, SKRect.Create(716, 656, 204, 324), Dress);
        Put(4, SKRect.Create(586, 964, 330, 310), Bath);
        Put(7, SKRect.Create(162, 948, 180, 230), Bouquet);
        Put(5, SKRect.Create(450, 1068, 106, 126), Candle);
        Put(6, SKRect.Create(290, 966, 158, 240), Lipstick);
        Put(2, SKRect.Create(436, 1246, 232, 268), Margot);
        Light(3, canvas =>
        {
            // From here on the dusk is covered, so whatever should be seen in the lit hall must be
            // in the recording or be painted after it.
            canvas.Reveal(540, 720, 2600, White, ByBulbs.Value);
            using (canvas.Shining()) canvas.Glow(540, 940, 560, Hex("38220C"), Hex("180E06"), Hex("000000"));
            ColouredLight(canvas);
            // The table is in the recording too, but ColouredLight has just painted across it. One
            // of its drops begins near (334, 1219), at the front edge of the table top, so the
            // table is laid over the light again.
            Table(canvas);
        });
        Glimmer(5, 504, 1086, 30, Hex("FFF0A0"));
        Moving(4, new(700, 930, 760, 1000), Motion.Bob(16, 3.4f), canvas => canvas.AirBubble(730, 966, 24));
        Light(5, canvas => canvas.Glow(504, 1096, 130, Hex("FFD880", 170), Hex("FFB070", 0)));
    }

    public override SKPoint[] Feet => [new(270, 1505), new(812, 1505)];

    /// <summary>
    /// Gives all the furniture the same tint for the dark, so a new piece should be added through
    /// this method.
    /// </summary>
    void Put(int id, SKRect box, Action<SKCanvas, bool> draw) => Object(id, box, WaitingLooks.InTheDark(draw, Hex("C4B8E8")));

    /// <summary>Nobody needs light in a salon that is shut: only the last of the day comes in.</summary>
    public override void DrawLand(SKCanvas canvas)
    {
        canvas.Backcloth(0, Eye.Y + Floor, Colors("1C2C60 3C4C8C 8468A4 E08C98 FFC494"));
        // The same clouds as in LitHall, only in other colours. If the two lists differed, the
        // clouds would jump when the light comes.
        foreach (var (x, foot, width) in ((int, int, int)[])[(130, 150, 240), (900, 40, 320), (790, 650, 190), (250, 690, 150)])
            canvas.Cumulus(x, foot, width, Hex("C898B8"), Hex("6C5C98"));
        Town(canvas, isEvening: true);
        // From back to front, each part with its own colour for the dusk. The greenery gets Buds
        // here, while LitHall gives it Roses.
        foreach (var (light, draw) in ((SKColor, Action<SKCanvas>)[])
            [(Hex("8C94BC"), Glasshouse), (Hex("64809C"), Tiles), (Hex("A488B0"), Marble), (Hex("586C90"), hall => Greenery(hall, Buds)), (Hex("8478A8"), Tables)])
        {
            // With black as the second colour nothing is added, so this only multiplies: white
            // tiles would turn to exactly the layer's colour, (100, 128, 156), and black stays
            // black.
            using var dusk = new SKPaint { ColorFilter = SKColorFilter.CreateLighting(light, SKColors.Black) };
            // The filter works on the finished layer when it is restored, so overlapping strokes
            // inside a part are darkened once, as a whole. The drawing in between must leave the
            // canvas's save count as it found it, or Restore would close the wrong level.
            canvas.SaveLayer(dusk);
            draw(canvas);
            canvas.Restore();
        }
        canvas.Falloff(new(540, 700), 1400, "FFFFFF FFF0E8 D8C4DC 8C8CC0 5464A0"); // far from the window
        // The glow ends in opaque black, so it belongs inside Shining: painted in the usual way,
        // its rim would darken the hall.
        using (canvas.Shining()) canvas.Glow(540, 740, 560, Hex("58301C"), Hex("2C1810"), Hex("000000")); // where the sun went down
    }

    /// <summary>The ivy opens its flowers for the mirror's bulbs.</summary>
    static void LitHall(SKCanvas canvas)
    {
        // The steps follow DrawLand, as the two pictures show the same hall.
        canvas.Backcloth(60, Eye.Y + Floor, Sky);
        canvas.Glow(330, 400, 420, Hex("FFFDE8"), Hex("FFF3C0", 130), Hex("FFE8B0", 0));
        foreach (var (x, foot, width) in ((int, int, int)[])[(130, 150, 240), (900, 40, 320), (790, 650, 190), (250, 690, 150)])
            canvas.Cumulus(x, foot, width, White, Hex("FFD8D0"));
        Town(canvas, isEvening: false);
        Glasshouse(canvas);
        Tiles(canvas);
        Marble(canvas);
        // After the floor and before the plants, so the beams lie on the marble but not across the
        // leaves.
        Sunbeams(canvas);
        Greenery(canvas, Roses);
        Tables(canvas);
        canvas.Falloff(new(540, 700), 1500, "FFFFFF FFFFFF FFF8EC F4E0EC D4B8E4 A890D4");
    }

    static void Glasshouse(SKCanvas canvas)
    {
        canvas.PeacockWindow(Eye, Radius, Jade, Glass);
        // The vault shares Eye and Radius with the window, so its ribs meet the window's rim.
        canvas.GlassVault(Eye, Radius, Floor, Jade);
    }

    static void Tiles(SKCanvas canvas)
    {
        // It starts 10 above the floor's edge, so no strip of the background shows along the seam.
        canvas.Box(new(0, Eye.Y + Floor - 10, 1080, 1240), 0, Leaf.Mix(Shadow, 0.5f)); // between the leaves
        canvas.ScaleTiles(Eye, Radius, Floor, Hex("3CB496"), Hex("1A6480"));
    }

    static void Marble(SKCanvas canvas)
    {
        Shell(canvas);
        Dais(canvas);
    }

    static void Greenery(SKCanvas canvas, SKColor[] flowers)
    {
        // The trees stand at 96 and 984, the pots at 8 and 1072, half outside the picture. The
        // flowers passed in go only to the climbers; the trees always take theirs from Roses.
        foreach (var side in (int[])[-1, 1])
        {
            PomPomTree(canvas, 540 + side * 444, 1010);
            LeafyPot(canvas, 540 + side * 532, 1190);
        }
        // Both climbers follow a circle of 454 around Eye, 54 outside the window. The left one
        // rises at 540 - 454 = 86, the right one at 994, so a change of Radius or Eye has to be
        // worked into these paths by hand.
        canvas.Climber("M86 660V560A454 454 0 0 1 420 122", 34, Leaf, flowers);
        canvas.Climber("M994 640V560A454 454 0 0 0 900 282", 30, Leaf, flowers);
    }

    static void Tables(SKCanvas canvas)
    {
        DressingTable(canvas);
        Table(canvas);
    }

    /// <summary>The bath was a success, and the hall wears its jewels.</summary>
    public override void DrawFestive(SKCanvas canvas)
    {
        // Nine garlands of 20 degrees each, from the left end of the window over the top to the
        // right. Each turn hangs a blossom at its start only.
        for (var turn = 180; turn < 360; turn += 20)
        {
            SKPoint from = OnCircle(Eye.X, Eye.Y, Radius, turn), to = OnCircle(Eye.X, Eye.Y, Radius, turn + 20);
            var eye = OnCircle(Eye.X, Eye.Y, Radius * 0.78f, turn + 10);
            canvas.Glow(eye.X, eye.Y, 40, Hex("FFFBE0", 230), Hex("FFF0A0", 120), Hex("FFE890", 0));
            // The control point lies 110 below the middle of the chord, and a quadratic curve goes
            // half that way, so the pearls sag by 55.
            canvas.PearlString($"M{from.X} {from.Y}Q{(from.X + to.X) / 2} {(from.Y + to.Y) / 2 + 110} {to.X} {to.Y}", 9);
            canvas.Blossom(from.X, from.Y, 26, Roses[turn / 20 % 2]);
        }
        // The loop leaves out the far end, so its blossom is added here, in the colour of the very
        // first one: 180 / 20 is 9, which is odd and picks Roses[1].
        canvas.Blossom(Eye.X + Radius, Eye.Y, 26, Roses[1]);
        // The seed keeps the bubbles in place from one drawing to the next.
        var chance = new Random(12);
        for (var i = 0; i < 46; i++)
        {
            // All three numbers are drawn before the test, so changing the condition hides or
            // shows bubbles without moving the others.
            var (x, y, radius) = (chance.Next(1080), chance.Next(-100, 1700), chance.Next(10, 46));
            if (y < 1100 && SKPoint.Distance(new(x, y), Eye) > Radius + 40 && (y < 500 || x is < 120 or > 960)) canvas.SoapBubble(x, y, radius); // before nobody's nose
        }
    }

    /// <summary>The old town climbs its hill, row above row.</summary>
    static void Town(SKCanvas canvas, bool isEvening)
    {
        // The rows start left of the window and end right of it, and the clip cuts them to 140 to
        // 940 across and 560 to 890 down.
        using var window = canvas.Inside(new SKRect(Eye.X - Radius, Eye.Y, Eye.X + Radius, Eye.Y + Floor));
        // Evening and day start from the same seed and ask for the same numbers in the same order,
        // so the same houses stand in both. Anything random that only one of them used would
        // change the town at the reveal.
        var chance = new Random(34);
        SKColor[] walls = Colors("FFD494 FFB48C F0B8C8 FFE6BC B4D8CC"), roofs = Colors("D8503C E8783C 2C8C84 C8405C");
        // The back row comes first. Each house starts 1 before the last one ends, so no sky shows
        // between them.
        for (var row = 0; row < 3; row++)
            for (float x = 96 - row * 26, width; x < 980; x += width - 1)
            {
                width = chance.Next(80, 112) + row * 8;
                // Haze pales the roofs of the back row by 0.4 and leaves the front row clear. In
                // the evening the nearer rows are the darker ones, from 0.7 to 0.84.
                var (haze, dark) = (0.4f - row * 0.2f, isEvening ? 0.7f + row * 0.07f : 0);
                using var house = canvas.At(x + width / 2, 652 + row * 84 + chance.Next(18));
                // The arguments are worked out from left to right, so gable, wall and roof take
                // their random numbers in that order. The lamp comes from x instead, to leave the
                // sequence alone: x = 96 gives 96 % 4 - 1 = -1, the left window, and a remainder
                // of 3 gives 2, no window.
                TownHouse(canvas, width / 2, chance.Next(3) > 0, walls[chance.Next(walls.Length)].Mix(Dusk, dark),
                    roofs[chance.Next(roofs.Length)].Mix(Hex("FFD8B0"), haze).Mix(Dusk, dark), isEvening ? (int)x % 4 - 1 : null);
            }
    }

    /// <summary>Its eaves are at the origin.</summary>
    /// <param name="lamp">In the evening: behind which window somebody is at home, from -1; 2 for none.</param>
    static void TownHouse(SKCanvas canvas, float half, bool hasGable, SKColor wall, SKColor roof, int? lamp)
    {
        var eaves = half + 5;
        // The chimney is painted before the roof, which then covers its lower end.
        canvas.Box(new(half * 0.4f, -46, half * 0.4f + 13, -8), 2, wall.Mix(roof, 0.5f), wall.Mix(Shadow, 0.3f));
        canvas.Box(new(-half, 0, half, 110), 0, wall, wall.Mix(Shadow, 0.16f));
        canvas.Box(new(-half, 0, half, 14), 0, Shadow.WithAlpha(110), Shadow.Clear());
        if (hasGable)
        {
            using SKPath front = Polygon(new(-half, 1), new(0, -38), new(half, 1)), slopes = Polyline([new(-eaves, 3), new(0, -42), new(eaves, 3)]);
            canvas.Shape(front, wall.Lighter(0.2f), wall);
            canvas.ShapeLine(slopes, 11, roof.Mix(Shadow, 0.25f));
            using (canvas.At(0, -2)) canvas.ShapeLine(slopes, 8, roof);
            canvas.Disc(0, -14, 6, Hex("3C6C94"));
        }
        else
        {
            // The measures are fractions, and a culture that writes a decimal comma would spoil
            // the path, hence the invariant format.
            canvas.Soft(FormattableString.Invariant($"M{-eaves} 4L{-half + 12}-34H{half - 12}L{eaves} 4Z"), roof, 3);
            // The lines grow shorter towards the ridge, as the roof narrows: they are inset by 7
            // at -4 and by 12 at -24.
            foreach (var y in (int[])[-24, -14, -4]) canvas.Straight(-half + 6 - y / 4f, y, half - 6 + y / 4f, y, 2, roof.Mix(Shadow, 0.3f));
        }
        for (var window = -1; window <= 1; window++)
        {
            // No lamp at all means daylight, with white frames and blue panes. In the evening only
            // the window whose number equals lamp is lit, so 2 matches none of the three.
            canvas.Box(Around(window * half / 2, 27, 18, 25), 3, lamp == null ? White : wall.Lighter(0.16f));
            canvas.Box(Around(window * half / 2, 27, 12, 19), 2, lamp == null ? Colors("3C6C94 78A8BC") : lamp == window ? Colors("FFE8A0 FFB868") : Colors("2C2C5C 44447C"));
        }
    }

    /// <summary>Pink marble that spreads from the mirror's foot to the viewer.</summary>
    static void Shell(SKCanvas canvas)
    {
        using var place = canvas.At(Eye.X, 880);
        canvas.Scale(1, 1.06f);
        using var rib = Svg("M0 0L-82-560C-78-650 78-650 82-560Z");
        using var shaded = Svg("M0 0L-82-560C-80-605-44-627 0-627Z"); // turned half round, its left is on the right
        // From the outside in, so that the middle rib lies on top and its neighbours tuck under it
        // evenly on both sides.
        foreach (var i in (int[])[-3, 3, -2, 2, -1, 1, 0])
        {
            // The rib is drawn pointing up and turned by 180 towards the viewer. With 16.4 degrees
            // between ribs the fan reaches 49.2 to each side.
            using var turned = canvas.At(0, 0, 180 + i * 16.4f);
            canvas.RoundedShape(rib, 18, GoldThread, Bronze);
            canvas.Shape(rib, Cream, Blush.Lighter(0.3f), Blush);
            canvas.Shape(shaded, Ruby.WithAlpha(26), Ruby.WithAlpha(34));
        }
    }

    /// <summary>The honest mirror throws the window's colours on the floor.</summary>
    static void ColouredLight(SKCanvas canvas)
    {
        // Origin, stretch and angles repeat those of Shell, so one drop falls in the middle of
        // each rib. Change them together.
        using var place = canvas.At(Eye.X, 880);
        canvas.Scale(1, 1.06f);
        using var drop = Svg("M0 380C-18 450-46 500-46 546A46 46 0 0 0 46 546C46 500 18 450 0 380Z");
        for (var i = -3; i <= 3; i++)
        {
            using var turned = canvas.At(0, 0, i * -16.4f);
            // The loop starts at -3, and in C# a negative number keeps its sign under %, so 3 is
            // added before picking. The drops alternate between the first two colours of Glass.
            canvas.ShapeLine(drop, 9, Glass[(i + 3) % 2].WithAlpha(60), blur: 7);
            canvas.Shape(drop, Glass[(i + 3) % 2].WithAlpha(30), Glass[(i + 3) % 2].WithAlpha(150));
            canvas.Oval(0, 548, 15, 17, Hex("FFFBE0", 225), blur: 3);
        }
    }

    static void Sunbeams(SKCanvas canvas)
    {
        foreach (var (left, width) in ((int, int)[])[(-420, 150), (-190, 240), (160, 110)])
        {
            // The beams slant to the right and widen on the way down. The first is 150 wide at the
            // top and runs from 280 to 595 at the bottom, 315 wide.
            using var beam = Polygon(new(left, -240), new(left + width, -240), new(left + width * 1.7f + 760, 1560), new(left + 700, 1560));
            canvas.Shape(beam, Hex("FFFBDC", 110), Hex("FFFBDC", 60), Hex("FFFBDC", 0));
        }
    }

    static void Dais(SKCanvas canvas)
    {
        canvas.Oval(294, 1000, 168, 36, Shadow.WithAlpha(90), blur: 9);
        // Each smaller oval covers the middle of the one before, which leaves the borders of the
        // rug as rings. The rug comes before the steps, so they overlap its edge.
        foreach (var (inset, color) in ((int, SKColor)[])[(0, GoldThread), (7, Cream), (22, Ruby.Lighter(0.3f)), (28, Blush.Lighter(0.2f))])
            canvas.Oval(288, 986, 164 - inset, 34 - inset * 0.5f, color); // the sofa's rug
        // The lower, wider step first. In each step the shaded side and the gold edge are the same
        // oval set 12 and 4 lower, which makes it look thick.
        foreach (var (y, half) in ((int, int)[])[(946, 224), (922, 186)])
        {
            canvas.Oval(548, y + 18, half, half * 0.2f, Shadow.WithAlpha(90), blur: 9);
            canvas.Oval(540, y + 12, half, half * 0.2f, Blush.Mix(Shadow, 0.3f));
            canvas.Oval(540, y + 4, half, half * 0.2f, GoldThread);
            canvas.Oval(540, y, half, half * 0.2f, Cream);
        }
    }

    /// <summary>Margot has it clipped like herself.</summary>
    static void PomPomTree(SKCanvas canvas, float x, float y)
    {
        // The trunk starts 60 above the ground, which is inside the pot, as that is about 77 high
        // at this size. The pot has to come last to hide it.
        canvas.Rod(x, y - 60, x, y - 380, 13, Hex("B8745C"));
        foreach (var (up, half) in ((int, int)[])[(170, 66), (296, 54), (398, 40)])
        {
            canvas.Leafage(Around(x, y - up, half * 1.7f, half * 1.6f), half * 0.3f, Leaf);
            canvas.Blossom(x - half * 0.4f, y - up - half * 0.3f, 13, Roses[0]);
            canvas.Blossom(x + half * 0.5f, y - up + half * 0.4f, 11, Roses[1]);
        }
        Pot(canvas, x, y, 0.62f);
    }

    static void LeafyPot(SKCanvas canvas, float x, float y)
    {
        // The sign of turn also sets the bend, so left and right leaves curve opposite ways.
        // Longer leaves take more Jade: 290 mixes in 0.58, 190 only 0.38. They start below the
        // rim, and the pot covers their stems.
        foreach (var (turn, length) in ((int, int)[])[(-44, 250), (46, 250), (2, 290), (-78, 200), (80, 200), (-24, 190), (26, 190)])
            canvas.JungleLeaf(x, y - 90, length, turn, turn / 200f, Leaf.Mix(Jade, length / 500f), JungleLeafCut.Monstera);
        Pot(canvas, x, y, 1);
    }

    static void Pot(SKCanvas canvas, float x, float y, float size)
    {
        using var place = canvas.At(x, y, scale: size);
        canvas.GroundShadow(0, 0, 80);
        canvas.Across("M-72-110H72L52-6Q0 8-52-6Z", "FFF8EC FFD8CC C07A98");
        canvas.Box(new(-80, -124, 80, -98), 10, GoldThread, Gold, Bronze);
    }

    static void Table(SKCanvas canvas)
    {
        canvas.Oval(392, 1284, 150, 18, Shadow.WithAlpha(110), blur: 10);
        canvas.Across("M336 1190H384Q376 1250 430 1284Q360 1300 290 1284Q344 1250 336 1190Z", "FFF2B8 F2B64A A8622C");
        // Three ovals, each a little higher than the last, give the top its thickness. Bouquet,
        // Candle and Lipstick have their feet at 1172, 1188 and 1202 to stand on it, so they must
        // move with the table.
        canvas.Oval(360, 1196, 214, 40, Bronze);
        canvas.Oval(360, 1190, 214, 40, GoldThread);
        canvas.Oval(360, 1182, 210, 38, Cream);
        canvas.Oval(300, 1174, 120, 18, White.WithAlpha(160), blur: 8);
    }

    /// <summary>The viewer sits at it.</summary>
    static void DressingTable(SKCanvas canvas)
    {
        // The slab runs 20 past the picture on both sides, so its side edges and their shadow stay
        // out of sight.
        using var slab = Svg("M-20 1690Q540 1820 1100 1690V2180H-20Z");
        canvas.ShapeLine(slab, 30, Shadow.WithAlpha(120), blur: 14);
        canvas.Shape(slab, Cream, Blush.Lighter(0.2f), Blush.Mix(Shadow, 0.2f));
        // Only the curved front of the slab, so the gold does not run around the other three
        // sides.
        using var edge = Svg("M-20 1690Q540 1820 1100 1690");
        canvas.Rod(edge, 18, Gold);
        using var veins = Svg("M-20 1900Q160 1960 300 2060T700 2100M420 1760Q560 1980 760 2010T1100 2130M700 1800Q820 1900 1100 1930");
        canvas.ShapeLine(veins, 7, White.WithAlpha(120), blur: 2);
        using (canvas.At(322, 1856, turn: 88)) canvas.PeacockFeather(430, Jade, Glass);
        const string
            round = "M-12-100C-66-92-72 0-34 0H34C72 0 66-92 12-100Z",
            heart = "M-12-100C-84-104-80-38-22 0H22C80-38 84-104 12-100Z",
            tall = "M-14-100Q-18-60-40-8Q-40 0-32 0H32Q40 0 40-8Q18-60 14-100Z";
        canvas.ScentFlacon(202, 1778, 220, tall, Jade);
        canvas.ScentFlacon(76, 1826, 260, heart, Ruby);
        canvas.ScentFlacon(896, 1784, 200, round, Honey);
        canvas.ScentFlacon(1010, 1832, 290, tall, Hex("9A6AD8"));
        canvas.Box(new(0, 1500, 1080, SceneFrame.Bottom), 0, Hex("5A2468", 0), Hex("5A2468", 16), Hex("5A2468", 30)); // so near, they would outshine the hall
    }

    static void Mirror(SKCanvas canvas, bool wornOut)
    {
        using var place = canvas.At(540, 928, scale: 1.28f);
        using var glass = Svg("M0-52C-82-52-108-130-108-216C-108-320-66-388 0-388S108-320 108-216C108-130 82-52 0-52Z");
        using (canvas.Weathered(wornOut))
        {
            canvas.Across("M-104 4Q-96-22-50-24Q-24-30-22-60H22Q24-30 50-24Q96-22 104 4Q0 24-104 4Z", "FFD070 F6C25A C8803A");
            canvas.Scallop(0, -388, 78, Hex("F58AA8"));
            // A line is centred on its path, so half of these 62 falls inside the glass.
            // Reflection is painted afterwards and covers that half.
            canvas.ShapeLine(glass, 62, Bronze);
            using (canvas.At(-2, -3)) canvas.ShapeLine(glass, 54, Gold);
        }
        // Outside the fading, as Reflection has its own dull colours for the worn state. The
        // fading is opened again for the thin inner rim, which hides the edge of the clip.
        using (canvas.Inside(glass)) Reflection(canvas, wornOut);
        using (canvas.Weathered(wornOut)) canvas.ShapeLine(glass, 12, Hex("FFF0B8"));
        using var way = new SKPathMeasure(glass);
        for (var i = 0; i < 18; i++)
        {
            // Bulbs at equal distances along the outline. The count stops before 18 because that
            // would be the starting point again.
            way.GetPosition(way.Length * i / 18, out var spot);
            // Moves the bulb from the edge of the glass out onto the frame, measured from the
            // middle at -216: the widest point goes from 108 to about 126, the top from -388 to
            // about -409.
            var (x, y) = (spot.X * 1.17f, (spot.Y + 216) * 1.12f - 216);
            if (!wornOut) canvas.Glow(x, y, 26, Hex("FFF6C0"), Hex("FFE08A", 90), Hex("FFE08A", 0));
            // When worn, bulbs 2, 7, 12 and 17 are missing and the other fourteen are dark.
            if (!wornOut) canvas.Ball(x, y, 10, White, Hex("FFDC80"));
            else if (i % 5 != 2) canvas.Ball(x, y, 10, Hex("B8A0B8"), Hex("5A4470"));
        }
    }

    /// <summary>Big, and not at all grey.</summary>
    static void Reflection(SKCanvas canvas, bool wornOut)
    {
        // Wider than the glass at every side, because the caller's clip gives it the shape.
        canvas.Box(new(-110, -390, 110, -50), 0, Colors(wornOut ? "A89AB0 7C6C90 5A4A74" : "F4FFFA FFE6E0 FFC4CC"));
        if (wornOut)
        {
            using var smile = Svg("M-44-250V-232M44-250V-232M-52-184Q0-130 52-184");
            canvas.ShapeLine(smile, 13, Hex("D8D0E4", 210)); // by a finger, in the dust
            canvas.Cobweb(-92, -366, 110);
            return;
        }
        canvas.Glow(0, -210, 150, White, White.WithAlpha(0));
        using (canvas.At(3, -68, scale: 1.16f)) Creatures.TildasReflection(canvas);
        // The tint, the streak and the spark come after Tilda, so she appears behind the glass.
        canvas.Box(new(-110, -390, 110, -50), 0, Hex("C8F0FF", 40), Hex("F0C8FF", 64));
        using var streak = Svg("M-120-250L40-400H80L-120-190ZM-120-170L100-390V-376L-120-150Z");
        canvas.Shape(streak, White.WithAlpha(95));
        canvas.Spark(-2, -352, 24, White);
    }

    /// <summary>A dragon has sat on it.</summary>
    static void Sofa(SKCanvas canvas, bool wornOut)
    {
        using var place = canvas.At(286, 992);
        canvas.Scale(0.75f, 0.78f);
        if (wornOut)
        {
            canvas.GroundShadow(0, -4, 160);
            foreach (var side in (int[])[1, -1]) canvas.Box(Around(side * 128, -18, 22, 36), 6, Bronze.Mix(Shadow, 0.3f));
            // The whole sofa is drawn twice, each time cut to one half. Each half turns by 7
            // degrees around the middle, so the outer ends rise and the seat sinks where it broke.
            // The clip is set after the turn and tilts along with it. It also ends at -16, which
            // is why the feet are drawn separately above.
            foreach (var side in (int[])[1, -1])
            {
                using var broken = canvas.At(0, 12, turn: side * -7);
                using var half = canvas.Inside(new SKRect(side < 0 ? -220 : 0, -260, side < 0 ? 0 : 220, -16));
                canvas.Sofa(0, 0, Honey, wornOut: true);
            }
            return;
        }
        canvas.Sofa(0, 0, Honey, wornOut: false);
        canvas.Oval(-64, -94, 46, 7, Ruby.Mix(Shadow, 0.5f).WithAlpha(130), blur: 5);
        using var cushion = canvas.At(-66, -126, 9);
        canvas.Soft("M-46-38Q0-26 46-38Q34 0 46 36Q0 28-46 36Q-34 0-46-38Z", Roses[0], 9);
        canvas.Ball(0, -1, 6, Roses[1], Ruby);
    }

    /// <summary>Before, only its hoops are there.</summary>
    static void Dress(SKCanvas canvas, bool wornOut)
    {
        using var worn = canvas.Weathered(wornOut);
        using var place = canvas.At(820, 942, scale: 0.86f);
        canvas.GroundShadow(0, 0, 76);
        canvas.Oval(8, 2, 88, 13, Shadow.WithAlpha(120), blur: 6);
        canvas.Rod(0, -4, 0, -200, 10, Gold);
        canvas.Body("M-44 0Q-30-18 0-20Q30-18 44 0Q0 8-44 0Z", Gold);
        canvas.Ball(0, -304, 12, Hex("FFF0B8"), Gold);
        canvas.Body("M-12-292H12Q14-276 46-268Q54-230 30-180H-30Q-54-230-46-268Q-14-276-12-292Z", Hex("F0DCC8"));
        if (wornOut)
        {
            using var tapes = Svg("M-30-180Q-58-120-90-32M30-180Q58-120 90-32M-10-180Q-22-110-34-17M10-180Q22-110 34-17");
            canvas.ShapeLine(tapes, 7, Hex("FFF0DC"));
            // The hoops widen from 46 to 92 on the way down. Each has a dark copy 3 lower that
            // sets it off from the tapes.
            foreach (var (y, half) in ((int, int)[])[(-146, 46), (-108, 65), (-70, 80), (-32, 92)])
            {
                canvas.OvalLine(0, y + 3, half, half * 0.17f, 9, Hex("5A3A5C"));
                canvas.OvalLine(0, y, half, half * 0.17f, 8, Hex("FFF4E4"));
            }
            using var tape = Svg("M-40-262Q-20-220 6-232T44-180L48-130");
            canvas.ShapeLine(tape, 11, Hex("E8C860"));
            return;
        }
        using var flounce = Svg(
            "M30-10C50 60 100 110 98 162A17 15 0 0 1 66 168A17 15 0 0 1 33 172A17 15 0 0 1 0 174" +
            "A17 15 0 0 1-33 172A17 15 0 0 1-66 168A17 15 0 0 1-98 162C-100 110-50 60-30-10Z");
        canvas.Oval(0, -46, 88, 11, Ruby.Mix(Shadow, 0.6f)); // the stand comes out of its lining
        canvas.Rod(0, -4, 0, -44, 10, Gold);
        // The largest first, so the shorter layers fall over it. All hang from the waist at -186,
        // and their hems end near -43, -72 and -100. The upper ones are slightly less light than
        // Ruby's palest mix allows but lighter than the layer beneath.
        foreach (var size in (float[])[1, 0.8f, 0.6f])
        {
            using var layer = canvas.At(0, -186, scale: size);
            canvas.Scale(1, 0.82f);
            canvas.ShapeLine(flounce, 10, Hex("8A1450", 90), blur: 6);
            canvas.Body(flounce, Ruby.Lighter(0.3f - size * 0.25f), slant: 0);
        }
        // Bodice, belt and blossom follow in this order, each hiding the join left by what came
        // before.
        canvas.Body("M-44-262Q-22-236 0-250Q22-236 44-262Q50-226 31-182H-31Q-50-226-44-262Z", Ruby);
        canvas.Box(Around(0, -184, 68, 14), 7, GoldThread, Gold);
        canvas.Blossom(20, -184, 17, Roses[1]);
    }

    static void Bath(SKCanvas canvas, bool wornOut)
    {
        using var worn = canvas.Weathered(wornOut);
        // Takes whether the bath is restored, the opposite of the flag used here.
        canvas.SunflowerBath(750, 1264, Hex("3CB8AC"), !wornOut);
        if (!wornOut) return;
        canvas.Cobweb(872, 1014, 90, 90);
        canvas.SoapBubble(700, 1074, 24); // the last one
    }

    static void Bouquet(SKCanvas canvas, bool wornOut)
    {
        using var place = canvas.At(238, 1172, scale: 1.04f);
        using var worn = canvas.Weathered(wornOut);
        canvas.GroundShadow(0, 0, 44);
        (int X, int Y, int Size)[] flowers = wornOut ? [(-66, -70, 16), (60, -60, 15), (-30, -126, 14)]
            : [(-50, -128, 25), (46, -132, 27), (-4, -170, 28), (-26, -104, 24), (28, -96, 25), (0, -132, 30)];
        // A worn bouquet has no leaves: the loop starts at 180, beyond its end, and never runs.
        // Otherwise there are five, from -70 to 70.
        for (var turn = wornOut ? 180 : -70; turn <= 70; turn += 35)
            canvas.JungleLeaf(0, -70, 110, turn, turn / 200f, Leaf, JungleLeafCut.Banana);
        foreach (var (i, (x, y, size)) in flowers.Index())
        {
            // x / 3 divides whole numbers and drops the rest, so -50 gives -16. That bends the
            // stem: it leaves the vase nearly upright and leans out towards its flower. The stems
            // start at -60, below the vase's rim at -84, and the vase is painted last to hide
            // them.
            using var stem = Svg($"M0-60Q{x / 3} {y - 40} {x} {y}");
            canvas.ShapeLine(stem, 5, Leaf.Mix(Jade, 0.5f));
            canvas.Blossom(x, y, size, Roses[i % Roses.Length]);
        }
        canvas.Across("M-20-84H20Q18-64 34-44Q46-8 22 0H-22Q-46-8-34-44Q-18-64-20-84Z", "E8FFF8 7AD4C8 2A7C94");
    }

    static void Candle(SKCanvas canvas, bool wornOut)
    {
        using var worn = canvas.Weathered(wornOut);
        using var place = canvas.At(504, 1188, scale: 0.64f);
        canvas.RoseCandle(0, 0, Hex(wornOut ? "FFE4B0" : "FF8AA0"), !wornOut);
    }

    static void Lipstick(SKCanvas canvas, bool wornOut)
    {
        using var worn = canvas.Weathered(wornOut);
        using var place = canvas.At(366, 1202, scale: 1.04f);
        canvas.TallLipstick(0, 0, Ruby, wornOut);
    }

    /// <summary>Before, her crown keeps her seat free.</summary>
    static void Margot(SKCanvas canvas, bool wornOut)
    {
        using var place = canvas.At(552, 1500);
        using (canvas.Weathered(wornOut))
        {
            canvas.GroundShadow(0, 0, 108);
            canvas.VelvetCushion(102, Ruby);
            // Only in the worn state. Once restored, the cushion is taken by Margot herself, drawn
            // outside the fading.
            if (wornOut) canvas.Thing("crown", 0, -64, 80, turn: -14, shadow: 3);
        }
        if (wornOut) return;
        // Raised by 36 so that she sits on the cushion and not on the floor.
        using var seat = canvas.At(0, -36, scale: 0.82f);
        canvas.SittingMargot();
    }
}

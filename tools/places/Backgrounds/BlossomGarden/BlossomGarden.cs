/*
 * Paints five garden scenes in vector shapes, each as a pair in All: one method for the scene
 * itself and one for the figures and plants set before it. Both work from the back to the front,
 * so the order of the calls decides what hides what. Smaller helpers such as Bough, Strand and
 * FlatStone draw what recurs. Moves, clips and dimming last as long as their using, and those
 * declared without braces hold until the method ends. Scattered details come from Random with
 * fixed seeds, so a new run repeats the same picture; one more draw from a generator shifts all
 * that follow it.
 */
using Velmora.Game.Merge;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>
/// One day in the garden of the cherry trees: morning behind the moon gate, noon on the tea hill, a shower, a sunset that leaves
/// through a bridge, and the tree that is a fountain by night.
/// </summary>
static class BlossomGarden
{
    /// <summary>
    /// The place in this array gives the number in the file name: as theme 5 these become
    /// Background21 to Background25, so reordering them swaps the pictures that levels show.
    /// </summary>
    public static readonly Background[] All =
    [
        new(MoonGate, EavesAndCat),
        new(PetalHill, GoatInTea),
        new(UmbrellaPond, FrogOnUmbrella),
        new(SunBridge, SwansAndIrises),
        new(FountainTree, DeerByTheLake),
    ];

    /// <summary>Where the lake begins before the red bridge.</summary>
    const float Shore = 1290;

    /// <summary>
    /// Shared by the scenes and their helpers; Plum serves as the shadow tone into which other
    /// colours are mixed.
    /// </summary>
    static readonly SKColor Rose = Hex("FF8FB4"), Plum = ShrineBuildings.Plum, Jade = Hex("2E9CA8");

    /// <summary>Whoever has swept the path has left the round door open.</summary>
    static void MoonGate(SKCanvas canvas)
    {
        // The opening reaches from 78 to 1002 across and from 258 to 1182 down. The garden is
        // painted first and in full, and the wall laid over it afterwards leaves only this circle
        // of it to be seen.
        const float x = 540, y = 720, radius = 462;
        canvas.Backcloth(SceneFrame.Top, 860, Colors("1C6CA8 2488B4 3CACBC 78CCB0 F8C47C"));
        canvas.Rays(690, 560, 900, 16, Hex("FFE890", 80));
        canvas.Glow(690, 560, 330, Hex("FFEC9C"), Hex("FFCC68", 170), Hex("FFCC68", 0));
        canvas.Hill(new(710, 70, 0.4f), Hex("8CCCC0"), Hex("5CB0B4"), edge: 0);
        canvas.Hill(new(790, 40, 2.2f), Hex("7CC498"), Hex("3C9488"), edge: 0);
        using (canvas.At(350, 850, scale: 0.72f)) canvas.PetalTower(0, 0, Jade, isLit: true);
        foreach (var (cloud, puff) in ((SKRect, float)[])
            [(new(100, 690, 300, 830), 30), (new(410, 780, 570, 856), 24), (new(790, 620, 1020, 800), 34), (new(700, 760, 870, 856), 26)])
            canvas.CherryCloud(cloud, puff);
        canvas.Box(new(0, 850, 1080, 1400), 0, Colors("F0CC88 60C0B4 2498A8 1C7898"));
        canvas.LightRoad(690, 856, 1106, 280, Hex("FFF0A8", 130), Hex("FFE0A0", 30), glint: 1.6f);
        canvas.MossGardenBank("M-60 1010Q180 960 330 1010Q430 1060 380 1110Q500 1150 480 1300H-60Z");
        canvas.MossGardenBank("M1140 960Q900 940 800 1000Q720 1060 800 1110Q640 1150 620 1300H1140Z");
        canvas.MossGardenStones((590, 1010, 70), (560, 1050, 90), (590, 1096, 110), (550, 1150, 140));

        // With the even-odd rule the circle inside the rectangle counts twice and so becomes a
        // hole. With the default winding rule the wall could close over the garden.
        using var wall = new SKPathBuilder { FillType = SKPathFillType.EvenOdd };
        wall.AddRect(new(-20, 0, 1100, 1240));
        wall.AddCircle(x, y, radius);
        using var plaster = wall.Detach();
        canvas.Shape(plaster, Colors("F08C78 E0688A A84488 743880"));
        using (canvas.Inside(plaster))
        {
            // The stains are clipped to the plaster, so those that fall on the opening do not
            // float in the air of the garden.
            var chance = new Random(4);
            for (var i = 0; i < 70; i++)
                canvas.Oval(chance.Next(1080), chance.Next(1240), chance.Next(40, 130), chance.Next(10, 40), i % 2 == 0 ? Hex("FFC8A0", 40) : Hex("6A2A70", 34), blur: 16);
        }
        // The dark ring is 48 wide about a radius of 480, thus from 456 to 504. The light one
        // after it covers 456 to 484 and leaves 20 of the dark as an outer rim. Both reach 6 into
        // the opening and hide the wall's cut edge.
        canvas.OvalLine(x, y, radius + 18, radius + 18, 48, Hex("6C3478"));
        canvas.OvalLine(x, y, radius + 8, radius + 8, 28, Hex("F09C90"));
        // The arc runs from 60 to 210 degrees, clockwise from the right, and its middle at 135
        // points down and left: just opposite the sun, which stands up and right of the gate's
        // centre.
        using (canvas.At(x, y)) canvas.Arc(radius - 3, 60, 150, 11, Hex("FFEDB8")); // where the sun reaches it
        // Comes after the wall because the moss has to cover the wall's lower edge at 1240 and the
        // foot of the ring.
        Court(canvas);
    }

    static void EavesAndCat(SKCanvas canvas)
    {
        TiledEaves(canvas);
        WindBell(canvas, 190, 104);
        // Bough is drawn for the upper left corner; mirrored it hangs on the right and leaves the
        // left to the wind bell.
        using (canvas.Mirrored()) Bough(canvas);
        foreach (var (x, y, width) in ((int, int, int)[])
            [(30, 1500, 210), (1050, 1470, 230), (-10, 1840, 380), (1070, 1860, 420), (130, 2080, 400), (960, 2120, 400)])
        {
            // The list goes roughly from the far bushes to the near ones, and each lays its shadow
            // before its leaves, so a nearer bush darkens the one behind it. The blossoms keep to
            // a slightly smaller box than the leaves and let a green edge show.
            var bush = Around(x, y, width, width * 0.74f);
            canvas.Oval(x + 10, bush.Bottom - 10, width * 0.5f, width * 0.1f, Plum.WithAlpha(120), blur: 10);
            canvas.Leafage(bush, width * 0.085f, MossGardenArt.DeepMoss);
            canvas.Drift(bush.Inset(width * 0.06f), width * 0.054f, White, Rose, Hex("F0689A"));
        }
        canvas.CherryPetals(new(160, 1340, 920, 2160), 110);
        // Holds until the method ends, so the shadow and the cat share one origin and scale; the
        // shadow goes first to lie beneath her.
        using var cat = canvas.At(240, 1374, scale: 1.3f);
        canvas.GroundShadow(0, -18, 78);
        canvas.MochiCat();
    }

    /// <summary>The tree on its top has more blossom than it can hold, and the hill has a way of petals.</summary>
    static void PetalHill(SKCanvas canvas)
    {
        canvas.Backcloth(SceneFrame.Top, 800, Colors("1468D8 2C94F0 74CCF8 C8F0F0"));
        canvas.Rays(150, -60, 1500, 20, Hex("FFFFFF", 60));
        canvas.Glow(150, -60, 420, Hex("FFFDE0"), Hex("FFF8C8", 200), Hex("E0F8FF", 90), Hex("E0F8FF", 0));
        foreach (var (x, foot, width) in ((int, int, int)[])[(960, 480, 420), (90, 660, 460), (860, 740, 400)]) canvas.Billow(x, foot, width, White, Hex("A8C8F4"));
        canvas.TeaRows(new(60, 790, 6, 10, 16, Hex("58C0A0")));
        canvas.TeaRows(new(1030, 750, 7, 10, 16, Hex("48B494")));
        canvas.TeaRows(new(540, 690, 13, 13, 24, Hex("4CB85C")));
        // The last argument widens the way as it comes nearer: 16 at y = 660 and 174 at y = 2240.
        var edges = LaneArt.Edges("M540 684C600 720 720 760 640 850S300 960 380 1130S820 1260 720 1480S260 1700 380 2240", 0.5f, y => 16 + 0.1f * (y - 660));
        using var way = edges.Strip();
        // The blurred shadow is the same strip, moved a little to the lower right, and must lie
        // beneath the pink.
        using (canvas.At(8, 12)) canvas.ShapeLine(way, 14, Hex("14505E", 130), blur: 8);
        canvas.Shape(way, Colors("FFD0E0 FFA4C4 FF8CB8 F878AC"));
        var chance = new Random(2);
        foreach (var (left, right) in edges.Left.Zip(edges.Right)) // they lie deepest at its edges
        {
            // Petals grow with the way, from 4 at y = 660 to nearly 20 at y = 2240, which keeps
            // the perspective of its width.
            var size = 4 + 0.01f * (left.Y - 660);
            for (var petal = 0; petal < 26; petal++)
            {
                // The cosine crowds the values at both ends: 0 gives -0.06, a quarter gives about
                // 0.10, a half gives 0.5 and 1 gives 1.06. So about half of the petals lie within
                // a tenth of the width from an edge, and some spill just over it.
                var across = 0.5f - 0.56f * MathF.Cos(MathF.PI * chance.NextSingle());
                float x = float.Lerp(left.X, right.X, across), y = float.Lerp(left.Y, right.Y, across) + chance.Between(-2, 2) * size;
                canvas.Oval(x, y, size, size * 0.6f, Hex("FFD8E8").Mix(Hex("FF7CB0"), chance.NextSingle()));
            }
        }
        // The trunk covers the upper end of the way at 684, and the blossom painted next hides the
        // trunk's top.
        canvas.Straight(540, 710, 546, 560, 34, LateCherryArt.Bark);
        foreach (var (cloud, puff) in ((SKRect, float)[])
            [(new(280, 400, 560, 600), 44), (new(520, 410, 800, 610), 44), (new(370, 270, 720, 520), 50)])
            canvas.CherryCloud(cloud, puff);
        // Painted last, so that the light from the tree takes in hill, way and blossom alike.
        canvas.Falloff(new(420, 560), 1700, "FFFFFF FFFFFF FFFFF8 F0E4EC C8B8E0");
    }

    static void GoatInTea(SKCanvas canvas)
    {
        using (canvas.Mirrored()) Bough(canvas);
        canvas.Billow(50, 190, 440, White, Hex("A8C8F4"));
        canvas.CherryPetals(new(200, 1320, 900, 2160), 130);
        // These boxes reach past the picture's sides, so the flowers are cut by its edge and frame
        // a middle that stays open.
        foreach (var corner in (SKRect[])[new(-220, 1600, 250, 2300), new(760, 1860, 1300, 2300), new(960, 1380, 1200, 1700)])
            canvas.Drift(corner, 25, White, Hex("FFE070"), Rose);
        canvas.PickersBasket(860, 1366, 160);
        using (canvas.At(230, 1370, scale: 1.1f)) canvas.HungryGoat(); // she picks, too
    }

    /// <summary>The party has run from the shower, and its umbrellas swim like lotus leaves.</summary>
    static void UmbrellaPond(SKCanvas canvas)
    {
        // The water fills the whole frame without a horizon, as the pond is seen from above.
        canvas.Backcloth(SceneFrame.Top, SceneFrame.Bottom, Colors("8CE0D4 4CBCC4 2890B4 22689C 24508C 263C74"));
        canvas.Glow(120, -60, 900, Hex("FFFBD0", 170), Hex("E8FFE8", 60), Hex("E8FFE8", 0));
        var chance = new Random(8);
        for (var i = 0; i < 26; i++)
        {
            // Steps of 0.618 of the width, wrapped at 1, spread the rings without clumps: x is 0,
            // 667, 255, 922 and so on, while y goes down by 90 each time.
            float x = i * 0.618f % 1 * 1080, y = -200 + i * 90, half = chance.Next(26, 110);
            // The outer rings are fainter, with an opacity of 100, 70 and 40, as ripples fade on
            // their way out.
            for (var ring = 1; ring <= 3; ring++) canvas.OvalLine(x, y, half * ring / 3, half * ring * 0.26f, 3, Hex("DCFFF8", (byte)(130 - ring * 30)));
        }
        foreach (var (x, y, width, color) in ((int, int, int, string)[])
            [(960, 330, 200, "4CB48C"), (880, 396, 140, "6CC890"), (90, 1330, 230, "3CA088"), (210, 1400, 150, "58B888"), (560, 1330, 170, "3CA088")])
            canvas.LotusLeaf(x, y, width, Hex(color));
        canvas.GreatCarp("M250 600Q120 700 250 900", 100, Colors("FFF8EC F4512E"), Hex("2C88B0", 70));
        foreach (var (x, y, width, turn, paper, band) in ((int, int, int, int, string, string)[])
        [
            (150, 330, 330, 20, "FFAC48", "FFF0C0"), (640, 700, 840, 4, "F0507C", "FFD0D0"), (70, 1060, 440, 15, "B838A8", "FFD0E8"), (900, 1236, 350, 8, "FF9450", "FFF0C0"),
        ])
            canvas.PaperUmbrella(x, y, width, turn, Hex(paper), Hex(band));
    }

    static void FrogOnUmbrella(SKCanvas canvas)
    {
        canvas.GreatCarp("M520 1470Q720 1430 930 1476", 76, Colors("FFF8EC F4512E"), Hex("2C70A8", 40));
        canvas.GreatCarp("M440 1870Q600 1846 790 1874", 62, Colors("FFE0A0 FF9C3C"), Hex("2C5C98", 40));
        canvas.GreatCarp("M800 2108Q620 2070 420 2106", 76, Colors("FFF8EC F4512E"), Hex("2C5C98", 40));
        foreach (var (x, y, width) in ((int, int, int)[])
            [(1040, 1570, 210), (950, 2080, 240), (1050, 1800, 160), (30, 1590, 180)])
            canvas.LotusLeaf(x, y, width, Hex("3CA888"));
        canvas.PaperUmbrella(130, 1960, 520, 12, Hex("3CB4B0"), Hex("FFF0C0"));
        canvas.PaperUmbrella(250, 1318, 330, 6, Hex("FFD048"), Hex("FFF6D8"));
        // The frog sits 22 above the tip of the umbrella painted just before, so both have to be
        // moved together.
        using (canvas.At(250, 1296, scale: 1.3f)) canvas.SittingFrog();
        // The twig is nearest to the eye and therefore comes last.
        MapleTwig(canvas);
    }

    /// <summary>The bridge and its likeness in the water are the ring through which the day leaves.</summary>
    static void SunBridge(SKCanvas canvas)
    {
        // Recorded once and played twice, so that the likeness in the water cannot differ from the
        // bridge. The recording must live until Reflection has used it.
        using var above = NightRevealArt.Recorded(SunAndBridge);
        canvas.DrawPicture(above);
        // The canvas inside the lambda is the one that Reflection hands over, not the method's
        // own.
        canvas.Reflection(Shore, 255, canvas => canvas.DrawPicture(above), depth: 3000, height: 1);
        // The tint thickens from an opacity of 60 at the shore to full at the bottom, where
        // nothing of the likeness is left. It has to follow the reflection, and the sun's light on
        // the water has to follow it, or the tint would dull that light.
        canvas.Box(new(0, Shore, 1080, SceneFrame.Bottom), 0, Hex("FFA058", 60), Hex("C03C7C", 130), Hex("6A2084", 215), Hex("4A1C78", 235), Hex("301858"));
        canvas.Oval(540, Shore + 40, 200, 130, Hex("FFC860", 110), blur: 40);
        canvas.LightRoad(540, Shore + 20, Shore + 1220, 310, Hex("FFD880", 200), Hex("FF8C70", 150), glint: 1.8f);
    }

    static void SwansAndIrises(SKCanvas canvas)
    {
        canvas.LanternString(new(-30, -40), new(1110, -40), 60, 92, Colors("FF5C4C FFB04A F0588C"));
        canvas.AgainstTheLight(isAbove: true, Hex("D880B4"), Hex("FFD08C"), () =>
        {
            Bough(canvas);
            // Both usings hold for the one Bough below them: it is mirrored into the right corner
            // and raised by 40, so the two sides are not quite alike.
            using (canvas.Mirrored())
            using (canvas.At(0, -40)) Bough(canvas);
        });
        canvas.AgainstTheLight(isAbove: false, Hex("D094C8"), Hex("FFC08C"), () =>
        {
            foreach (var (x, foot, height) in ((int, int, int)[])[(16, 1900, 460), (1066, 1930, 520)]) canvas.ScreenIrises(x, foot, height, 4);
        });
        foreach (var (x, y, width) in ((int, int, int)[])
            [(190, 1870, 190), (930, 1860, 210), (30, 1930, 330), (1050, 1950, 340), (880, 2030, 260), (200, 2040, 280), (30, 2130, 320), (1030, 2130, 330), (420, 2130, 190)])
            canvas.LotusLeaf(x, y, width, Hex("7C60B0"));
        // Set only now, so that the evening tint falls on the swans and not on the leaves and
        // irises already painted.
        using var evening = canvas.Dimmed(Hex("FFD4D4"));
        using var swans = canvas.At(540, 1366);
        canvas.Twice(() => canvas.RoseSwan(108, 0, 190, isBlushing: true, isPlumed: true));
    }

    /// <summary>By night its twigs rise and fall like water, and the lamps below them make every drop shine.</summary>
    static void FountainTree(SKCanvas canvas)
    {
        canvas.Backcloth(SceneFrame.Top, 1200, Colors("0E1440 1C2268 30288C 542898 9C3CA0"));
        canvas.Stars(new(0, SceneFrame.Top, 1080, 700), 120);
        canvas.Glow(540, 620, 760, Hex("FFC898", 190), Hex("F070B0", 110), Hex("8C38B0", 0));
        canvas.Hill(new(950, 40, 1.4f), Hex("4C4CA0"), Hex("282C70"), edge: 0);
        canvas.Box(new(0, 1060, 1080, SceneFrame.Bottom), 0, Colors("6C30A0 402898 282878 181C58"));
        // The light starts at 1270, the lower edge of the island's middle, and the bank painted
        // next covers its beginning.
        canvas.LightRoad(540, 1270, 1830, 380, Hex("FFD890", 220), Hex("FF8CC8", 60), glint: 1.8f);
        canvas.MossGardenBank("M180 1220Q360 1130 540 1130T900 1220Q760 1270 540 1270T180 1220Z");
        canvas.CherryWood("M470 1200Q520 1000 500 820Q480 640 440 480L470 470Q520 560 540 640Q560 540 620 450L650 466Q590 620 584 800Q580 1000 630 1200Q550 1180 470 1200Z");
        var chance = new Random(9);
        for (var i = 0; i < 64; i++)
        {
            // Steps of 2.4 radians keep the twigs changing sides: the sine is 0, 0.68, -1.00, 0.79
            // and so on. The random factor of at least a half varies how far they reach, up to 560
            // to either side.
            float side = MathF.Sin(i * 2.4f) * chance.Between(0.5f, 1), reach = 560 * side, rise = chance.Between(180, 300);
            // Each twig leaves the crown near y = 400, climbs towards a point at 120 to 240 and
            // falls to between 820 and 1139, like a jet of water.
            using var way = Svg($"M{540 + side * 90} {470 - rise * 0.3f}C{540 + reach * 0.5f} {420 - rise} {540 + reach} {480 - rise * 0.2f} {540 + reach * 1.05f} {chance.Next(820, 1140)}");
            // Later strands are larger, from 9 up to about 16.6, and lighter. As they lie over the
            // earlier ones, the dark and small ones seem to hang behind.
            Strand(canvas, way, 9 + i * 0.12f, Hex("B83C98").Mix(Hex("FFA8CC"), i / 64f));
        }
        foreach (var (x, y, height) in ((int, int, int)[])[(330, 880, 110), (450, 1000, 90), (650, 950, 100), (770, 850, 120), (550, 780, 90)])
            canvas.TasselLantern(x, y, height, Hex("FF8C4C"), glow: 190);
    }

    /// <summary>One comes by boat, or on foot.</summary>
    static void DeerByTheLake(SKCanvas canvas)
    {
        foreach (var (x, length) in ((int, int)[])[(20, 460), (70, 380), (130, 300), (190, 250), (900, 260), (960, 340), (1020, 420), (1066, 480)])
        {
            // The twigs start well above y = 0, where tall windows still look. The bend of 14 at
            // the control point moves the middle aside by only 7.
            using var way = Svg($"M{x} -260Q{x + 14} {-260 + length / 2} {x} {-260 + length}");
            Strand(canvas, way, 17, Rose);
        }
        canvas.MossGardenBank("M-60 1320Q150 1290 330 1340Q420 1400 300 1460Q120 1520-60 1510Z");
        // Dims the stone lantern and the deer only; the glow of the lantern is painted after the
        // block so that it keeps its full strength.
        using (canvas.Dimmed(Hex("D4C8F4")))
        {
            canvas.ShrineStoneLantern(84, 1356, 230);
            using (canvas.At(256, 1372, scale: 0.95f)) canvas.Deer(Rose);
        }
        canvas.Glow(84, 1212, 130, Hex("FFDC90", 190), Hex("FFB060", 70), Hex("FFB060", 0));
        canvas.CherryPetals(new(-100, 1500, 1180, 2200), 190);
        using SKPath hull = Svg("M180 2260Q240 1960 540 1822Q840 1960 900 2260Z"), floor = Svg("M270 2260Q330 2010 540 1888Q750 2010 810 2260Z");
        canvas.ShapeLine(hull, 40, Hex("0C1040", 150), blur: 16);
        canvas.Shape(hull, Colors("FFB478 C86C5C 7C3C6C"));
        canvas.Shape(floor, Colors("7C3C60 5A2C60 3C2058"));
        // The planks close up towards the bow: the outermost left one stands at x = 508 above and
        // at 332 below. The clip keeps them on the floor of the boat.
        using (canvas.Inside(floor)) foreach (var x in (int[])[-160, -96, -32, 32, 96, 160]) canvas.Straight(540 + x * 0.2f, 1860, 540 + x * 1.3f, 2240, 5, Hex("C87868", 90));
        canvas.ShapeLine(floor, 7, Hex("FFD8A0"));
        canvas.Body("M320 2110Q540 2070 760 2110L776 2160Q540 2120 304 2160Z", Hex("E88C64"));
        canvas.TasselLantern(540, 1800, 150, Hex("FF8C4C"), glow: 170);
    }

    /// <summary>The moss before the gate, with the morning that falls through, and stones to walk on.</summary>
    static void Court(SKCanvas canvas)
    {
        // The moss rises to about 1176 in the middle, just above the opening's lowest point at
        // 1182, and so closes the gap between garden and court.
        using var moss = Svg("M-20 1222Q540 1130 1100 1222V2200H-20Z");
        canvas.Shape(moss, Colors("A8D488 58B084 2C8484 28587C 2C3C74"));
        canvas.Oval(540, 1300, 330, 110, Hex("FFF0A0", 130), blur: 44);
        var chance = new Random(6);
        for (var i = 0; i < 60; i++)
        {
            // near goes from 0 to almost 1 from the gate to the player. Patches become larger with
            // it, from 60 to about 148, while their light fades from 90 to about 35.
            float near = i / 60f, x = chance.Next(1080), y = 1250 + near * 900, half = 60 + 90 * near;
            canvas.Oval(x + 12, y + 16, half, half * 0.24f, Hex("1C4C70", 60), blur: 9);
            canvas.Oval(x, y, half * 0.9f, half * 0.2f, Hex("E0F094").WithAlpha((byte)(90 - 56 * near)), blur: 10);
        }
        // From far to near, so that a nearer stone lies over the one behind it. The light falls
        // from 0.5 at y = 1170 to 0.1 at y = 2130, as the sun comes through the gate.
        foreach (var (x, y, width) in ((int, int, int)[])
            [(548, 1170, 250), (596, 1250, 200), (520, 1340, 240), (610, 1444, 290), (480, 1570, 340), (600, 1730, 400), (440, 1930, 480), (640, 2130, 520)])
            FlatStone(canvas, x, y, width, 0.5f - (y - 1170) / 2400f);
    }

    static void FlatStone(SKCanvas canvas, float x, float y, float width, float light)
    {
        using var place = canvas.At(x, y, scale: width / 200);
        // Stones on the right half are mirrored, which hides that all have one outline. It also
        // mirrors the sideways shift of their shadows.
        if (x > 540) canvas.Scale(-1, 1);
        var stone = Hex("B48CB8").Mix(Hex("FFE0B8"), light);
        using var top = Svg("M-98-4Q-92-34-40-36Q10-44 62-30Q102-18 98 6Q84 34 20 34Q-50 40-82 24Q-100 12-98-4Z");
        // Shadow, side and top are one outline at three heights. The darker side shows 13 below
        // the top and gives the stone its thickness.
        using (canvas.At(4, 20)) canvas.ShapeLine(top, 8, Hex("143C68", 130), blur: 8);
        using (canvas.At(0, 13)) canvas.Shape(top, stone.Mix(Plum, 0.5f));
        canvas.Shape(top, stone.Lighter(0.25f), stone);
        // Only the inner half of the line that follows remains, as a lit edge within the stone.
        using var inside = canvas.Inside(top);
        canvas.ShapeLine(top, 5, Hex("FFF4D8", 130), blur: 2);
        canvas.Oval(-30, -8, 50, 9, Hex("FFF4D8", 60), blur: 6);
    }

    /// <summary>The wall wears a roof, too: round tiles, each with a blossom at its end.</summary>
    static void TiledEaves(SKCanvas canvas)
    {
        const float pitch = 60;
        canvas.Box(new(0, 40, 1080, 110), 0, Plum.WithAlpha(150), Plum.Clear());
        for (var x = 0f; x <= 1080; x += pitch)
        {
            // The row sags in the middle and rises at the ends: 0 at x = 540, -13 at 270 and -52
            // at 0. Upwards is negative.
            var rise = -52 * MathF.Pow((x - 540) / 540, 2);
            // The flat strip runs from one joint to the next, and the round tile centred on x
            // covers the joint with the strip before it. The ball and its blossom close the tile's
            // lower end.
            canvas.Box(new(x, rise - 96, x + pitch, rise + 40), 0, Jade.Mix(Plum, 0.7f), Jade.Mix(Plum, 0.4f));
            canvas.Box(Around(x, rise - 30, pitch * 0.6f, 150), 16, Jade.Mix(Plum, 0.2f), Jade, Jade.Lighter(0.3f));
            canvas.Ball(x, rise + 42, pitch * 0.37f, Hex("A8F0D8"), Jade.Mix(Plum, 0.4f));
            canvas.Blossom(x, rise + 42, 13, Hex("FFE0C0"));
        }
        // Follows the same rise of 52, from -108 in the middle to -160 at the ends, and hides the
        // upper ends of the tiles.
        using var ridge = Svg("M-20-160Q270-108 540-108T1100-160");
        canvas.Rod(ridge, 36, Jade);
    }

    /// <summary>Of painted glass; a strip of paper catches the wind for it. (x, y) is its middle.</summary>
    static void WindBell(SKCanvas canvas, float x, float y)
    {
        // Thread and strip come before the glass, which is not fully opaque and lets the thread
        // show through.
        using var place = canvas.At(x, y);
        canvas.Straight(0, -90, 0, 74, 3, Hex("FFE8C8"));
        using (canvas.At(0, 72, 7)) canvas.Box(new(-17, 0, 17, 84), 4, Hex("FFF4E4"), Rose);
        using var glass = Svg("M-40 36Q-56 4-44-20Q-26-48 0-48T44-20Q56 4 40 36Q0 46-40 36Z");
        canvas.Shape(glass, Hex("F4FFFC", 235), Hex("A4E4E4", 220), Hex("5CB8D0", 230));
        canvas.Oval(-24, -14, 8, 18, White.WithAlpha(210), blur: 3);
        foreach (var (aside, down, size) in ((int, int, int)[])[(16, -8, 14), (-6, 14, 11), (28, 16, 9)]) canvas.Blossom(aside, down, size, Rose);
        canvas.Ball(0, -50, 7, Hex("FFE8A0"), Hex("D89048"));
    }

    /// <summary>It still drips.</summary>
    static void MapleTwig(SKCanvas canvas)
    {
        using var twig = Svg("M-40-90Q120-40 210 30T420 60");
        canvas.Rod(twig, 14, LateCherryArt.Bark);
        var chance = new Random(3);
        foreach (var (x, y, size) in ((int, int, int)[])
            [(-10, -130, 190), (130, -130, 170), (30, 60, 210), (250, -60, 180), (150, 60, 170), (400, 10, 150), (290, 90, 150), (440, 90, 120), (-10, 170, 150), (130, 150, 120)])
        {
            // Each leaf lays its shadow just before itself, so it falls on the leaves painted
            // earlier and lifts this one above them.
            canvas.Oval(x + 10, y + 16, size * 0.4f, size * 0.36f, Hex("123468", 90), blur: 12);
            canvas.MapleLeaf(x, y, size, chance.Next(120, 240), Hex("2CB078").Mix(Hex("C8E85C"), chance.NextSingle()));
            canvas.Glow(x + 12, y + size * 0.16f, 10, White, Hex("C8FFF8", 200), Hex("C8FFF8", 70));
        }
    }

    static void SunAndBridge(SKCanvas canvas)
    {
        // The sun's centre stands 30 above the shore, so part of its disc reaches below the
        // waterline, where SunBridge paints the water afterwards.
        const float sunY = Shore - 30;
        canvas.Backcloth(-200, Shore, Colors("4A2488 9C3490 F0566C FF9450 FFD470"));
        canvas.Rays(540, sunY, 1300, 22, Hex("FFE8A0", 80));
        canvas.Glow(540, sunY, 620, Hex("FFF3B0"), Hex("FFD070", 170), Hex("FF9C58", 0));
        canvas.Disc(540, sunY, 216, Hex("FFF3B8"), Hex("FFDC78"), Hex("FFB04C"));
        canvas.Hill(new(Shore - 60, 50, 1.4f), Hex("E8607C"), Hex("A8407C"), edge: 0);
        using (canvas.Dimmed(Hex("E08CA8")))
            foreach (var (cloud, puff) in ((SKRect, float)[])
                [(new(-90, 1060, 130, 1250), 34), (new(60, 1160, 190, 1270), 26), (new(930, 1000, 1170, 1240), 36), (new(880, 1170, 1010, 1270), 26)])
                canvas.CherryCloud(cloud, puff);
        foreach (var bank in (string[])["M-20 1240Q120 1220 220 1292V1320H-20Z", "M1100 1230Q940 1220 860 1292V1320H1100Z"]) canvas.Body(bank, Hex("7C3C80"));
        DrumBridge(canvas, 540, Shore, 390);
    }

    /// <summary>Half a ring of red wood over the water's level.</summary>
    static void DrumBridge(SKCanvas canvas, float x, float y, float radius)
    {
        using var place = canvas.At(x, y);
        // Fifteen posts, 12 degrees apart and even about the top at 270. The tip keeps the foot's
        // x, so they stand upright instead of spreading like spokes.
        for (var turn = 186; turn <= 354; turn += 12)
        {
            SKPoint foot = OnCircle(0, 0, radius + 20, turn), tip = new(foot.X, foot.Y - 86);
            canvas.Rod(foot.X, foot.Y, tip.X, tip.Y, 16, Hex("E8402C"));
            canvas.Ball(tip.X, tip.Y - 8, 13, Hex("FFE890"), Hex("D8803C"));
        }
        // The rails are the same arc moved up, not wider arcs, and so meet every post at the same
        // height above its foot.
        foreach (var up in (int[])[36, 70]) using (canvas.At(0, -up)) canvas.Arc(radius + 20, 184, 172, 12, Hex("FF6A3C"));
        // The arch follows the posts and covers their feet at radius + 20. The red leaves a dark
        // band below it, and the thin gold line edges the inside.
        canvas.Arc(radius + 24, 180, 180, 60, Hex("8C1C4C"));
        canvas.Arc(radius + 32, 180, 180, 40, Hex("F04830"));
        canvas.Arc(radius - 4, 180, 180, 8, Hex("FFC870"));
    }

    /// <summary>A twig that hangs, with blossom from its root to its tip.</summary>
    static void Strand(SKCanvas canvas, SKPath way, float size, SKColor petals)
    {
        canvas.ShapeLine(way, size * 0.24f, LateCherryArt.Bark.Mix(Plum, 0.4f));
        using var measure = new SKPathMeasure(way);
        // Seeding by the length gives a twig the same blossom each time and lets twigs of
        // different lengths differ.
        var chance = new Random((int)measure.Length);
        // Blossoms stand 0.8 to 1.8 sizes apart, thus 8 to 18 for a size of 10. The first sits at
        // the root; a path without length gets none.
        for (var along = 0f; along < measure.Length; along += size * chance.Between(0.8f, 1.8f))
        {
            measure.GetPosition(along, out var spot);
            canvas.Blossom(spot.X + chance.Between(-0.7f, 0.7f) * size, spot.Y, size * chance.Between(0.5f, 1), petals.Lighter(0.4f * chance.NextSingle()));
        }
    }

    /// <summary>In the upper left corner.</summary>
    static void Bough(SKCanvas canvas)
    {
        // The wood starts beyond the left edge, so its cut end stays out of sight. Callers mirror
        // or move the canvas for other corners.
        canvas.CherryWood("M-40-20Q120 30 330-70L336-58Q140 90-40 60Z");
        foreach (var (cloud, puff) in ((SKRect, float)[])
            [(new(-120, -150, 160, 60), 42), (new(100, -170, 360, -10), 40), (new(-90, 0, 130, 140), 34)])
            canvas.CherryCloud(cloud, puff);
    }
}

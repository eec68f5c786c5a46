/*
 * Paints a courtyard before a dragon's head, asleep by night or awake at dusk, and registers the
 * nine things that stand in it. The constructor ties every drawing to an id with Put, and hangs
 * glimmers, lights and a price on the same ids. DrawLand paints the sleeping land; GateLight, the
 * light of object 1, paints the same land again in waking colours, with a golden beam, a carpet
 * and long shadows on top. Both go through Sky, Ground and Arms and differ by isAwake, so a shape
 * changed there changes in both. No state is kept between drawings: the tables and colours are
 * static, and random shades come from fixed seeds.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>
/// The last door of the land, where a wall like a dragon's back ends in a head. It sleeps in a night as blue as the pattern of Tilda's
/// only cup; once it wakes, everything warm comes out of its mouth.
/// </summary>
sealed class DragonGate : Place
{
    static readonly SKColor Cobalt = Hex("3C62D4"), Deep = Hex("3440A8"), Milk = Hex("FFF4E2"), Needles = Hex("2C8C98");

    /// <summary>
    /// The gate's foot line in the scene, and the enlargement of its drawing. Both are used only
    /// where object 1 is put.
    /// </summary>
    const float GateFoot = 926, GateSize = 1.28f;

    /// <summary>
    /// Rays, glow, disc and rings in Sky are all centred here, so the moon moves as one.
    /// </summary>
    static readonly SKPoint Moon = new(540, 400);

    /// <summary>
    /// Each filter multiplies a colour channel by channel with its first value and then adds its
    /// second, leaving alpha alone. Under Night, Milk (FFF4E2) becomes about 7C82D4: red is 255 *
    /// 120 / 255 + 4 = 124. Black does not stay black, but takes the second colour.
    /// </summary>
    static readonly SKColorFilter Night = SKColorFilter.CreateLighting(Hex("7884D0"), Hex("04041C")),
        Dusk = SKColorFilter.CreateLighting(Hex("F0C8EC"), Hex("0C0410")), Golden = SKColorFilter.CreateLighting(Hex("FFF0C4"), Hex("1C0C00"));

    /// <summary>What stands in the courtyard throws one away from the door: its foot, and half its width.</summary>
    static readonly (int X, int Y, int Half)[] Shadows =
        [(232, 1006, 30), (850, 1000, 40), (358, 998, 34), (264, 1246, 86), (462, 1334, 78), (748, 1278, 140), (242, 1496, 54), (394, 1522, 34), (640, 1510, 40), (832, 1510, 44)];

    /// <summary>On the hills, by the middle of their feet.</summary>
    static readonly (int X, int Y, float Size)[] Houses =
    [
        (112, 548, 0.7f), (158, 530, 0.7f), (204, 552, 0.8f), (240, 580, 0.9f),
        (858, 574, 0.8f), (906, 556, 0.7f), (826, 640, 1), (862, 656, 1.1f), (900, 630, 0.9f),
    ];

    /// <summary>
    /// The calls run roughly from the gate at the back to the swords in front, and do not follow
    /// the ids. The id is what connects an object with its Glimmer, Light and Price below, so it
    /// has to change in all of them together.
    /// </summary>
    public DragonGate()
    {
        // Width and height are in scene units, while the drawing is scaled inside them: 604 by 658
        // here leaves about 472 by 514 units of the gate's own drawing at 1.28. A new GateSize
        // needs a new box.
        Put(1, 540, GateFoot, 604, 658, (canvas, isWorn) =>
        {
            canvas.Scale(GateSize);
            canvas.DragonFaceGate(isWorn);
        });
        Put(2, 232, 1010, 200, 290, (canvas, isWorn) => canvas.DoormansBox(isWorn));
        Put(3, 850, 1004, 150, 240, (canvas, isWorn) => canvas.GemNightLight(isWorn));
        Put(5, 358, 1002, 128, 146, (canvas, isWorn) =>
        {
            canvas.Scale(0.8f);
            canvas.SpareKey(isWorn);
        });
        Put(9, 748, 1282, 340, 356, (canvas, isWorn) =>
        {
            canvas.Scale(1.08f);
            TildaAtHome(canvas, isWorn);
        });
        Put(7, 264, 1250, 206, 246, (canvas, isWorn) =>
        {
            canvas.Scale(0.88f);
            canvas.DragonKettle(isWorn);
        });
        Put(8, 462, 1334, 200, 212, (canvas, isWorn) =>
        {
            canvas.Scale(1.04f);
            canvas.OnlyCup(isWorn);
        });
        Put(6, 240, 1500, 150, 200, (canvas, isWorn) => canvas.ForgottenShield(isWorn));
        Put(4, 394, 1526, 118, 190, (canvas, isWorn) =>
        {
            canvas.Scale(0.74f);
            canvas.SwordsInStand(isWorn);
        });
        // These points are scene coordinates written out by hand, not taken from Put. If the
        // kettle moves, its glimmer here and its floor light below must be moved with it.
        Glimmer(7, 264, 1210, 66, Hex("FFE27A"));
        Glimmer(2, 232, 832, 42, Hex("FFF6C0"), 0.4f);
        Glimmer(3, 850, 872, 60, Hex("B8F6FF"), 0.7f);
        // The lights draw in scene coordinates as well, without the shift to an object's foot that
        // Put gives to its drawings.
        Light(1, GateLight);
        Light(7, canvas => FloorLight(canvas, 264, 1236, 230));
        Light(9, GoodNightLights);
        Price(1, 540, 850);
    }

    /// <summary>
    /// The same two spots, at 640 and 832, close the Shadows table, so whoever stands there has a
    /// long shadow once the gate is lit. Each read builds a new array.
    /// </summary>
    public override SKPoint[] Feet => [new(640, 1512), new(832, 1512)];

    /// <summary>Its drawing starts from the middle of its foot.</summary>
    void Put(int id, float x, float foot, float width, float height, Action<SKCanvas, bool> draw) =>
        Object(id, new(x - width / 2, foot - height, x + width / 2, foot + 8), (canvas, isWorn) =>
        {
            // The box above is centred on x and reaches 8 units below the foot: object 2 gets 132
            // to 332 across and 720 to 1018 down. The two scopes end in reverse order after draw,
            // which also ends any Scale that draw has set; without that, the enlargement would
            // leak into the next object.
            using var place = canvas.At(x, foot);
            using var weather = canvas.Weathered(isWorn);
            draw(canvas, isWorn);
        });

    public override SceneAir Air => SceneAir.Petals;

    public override void DrawLand(SKCanvas canvas)
    {
        // The sky has its own night colours and therefore stays outside the tinted layer.
        Sky(canvas, isAwake: false);
        using var night = new SKPaint { ColorFilter = Night };
        // Ground is painted in its day colours into a layer, and the filter falls on the whole of
        // it at Restore. Overlapping shapes are thus blended first and tinted once.
        canvas.SaveLayer(night);
        Ground(canvas, isAwake: false);
        canvas.Restore();
        canvas.Oval(540, 1000, 330, 90, Hex("C8DCFF", 90), blur: 60); // the moon's
        // Arms brings its own filter, so it has to come after Restore; inside the layer it would
        // be tinted twice.
        Arms(canvas, isAwake: false);
    }

    /// <summary>
    /// Painted from far to near, each part covering the foot of the one before.
    /// </summary>
    static void Ground(SKCanvas canvas, bool isAwake)
    {
        FarHills(canvas, isAwake);
        NearHills(canvas);
        Courtyard(canvas);
    }

    /// <summary>
    /// Whoever sleeps with open arms is easy to visit: all of the courtyard lies in them. The pearl below each paw never goes out.
    /// </summary>
    static void Arms(SKCanvas canvas, bool isAwake)
    {
        // Only the left arm is written down, with x counted from the middle of the scene.
        const string arm = "M-390 1560C-500 1540-560 1400-530 1250S-470 930-290 850";
        var scales = PorcelainHillArt.DragonScales(isAwake);
        using var light = new SKPaint { ColorFilter = isAwake ? Dusk : Night };
        foreach (var side in (int[])[-1, 1])
        {
            // For side -1 the scale is 1 and the arm stays on the left; for side 1 it is -1 and
            // mirrors it. The pearl at -372 so lands at 168 and at 912.
            using var place = canvas.At(540, 0);
            canvas.Scale(-side, 1);
            canvas.Oval(-372, 1796, 126, 24, Shadow.WithAlpha(150), blur: 12);
            canvas.Glow(-372, 1720, 260, Hex("FFD890", 200), Hex("FF9C70", 80), Hex("FF8C70", 0));
            canvas.Disc(-372, 1702, 102, Hex("FFFFF8"), Hex("FFF0C0"), Hex("FFA878"));
            canvas.BrushRings(-372, 1712, 84, 17, 5, Hex("F08468", 130));
            // Pearl and glow are already painted when the layer opens, so the filter does not dim
            // them. Only the arm and its paw are tinted.
            canvas.SaveLayer(light);
            using (var line = Svg(arm))
            using (canvas.At(14, 16)) canvas.ShapeLine(line, 150, Shadow.WithAlpha(110), blur: 18);
            canvas.DragonBack(arm, 200, 120, isAwake, hasSpine: false);
            // The middle toe comes last, because it lies over the two outer ones.
            foreach (var (x, y, turn) in ((int, int, int)[])[(-466, 1604, 16), (-308, 1604, -16), (-386, 1618, 0)])
            {
                using var toe = canvas.At(x, y, turn);
                using var claw = Svg("M-19 56H19Q22 90 0 114Q-22 90-19 56Z");
                canvas.Shape(claw, Hex("D88C48"), Hex("FFF4CC"), Hex("FFFFF4"));
                // Three discs, at 0, 14 and 28 with radii 54, 51 and 48, make one toe. The last
                // reaches down to 76 and so covers the root of the claw, which begins at 56. Each
                // has a shadow one unit larger and three lower, which falls on the joint before
                // it.
                for (var joint = 0; joint < 3; joint++)
                {
                    canvas.Disc(0, joint * 14 + 3, 55 - joint * 3, Shadow.WithAlpha(120));
                    canvas.Disc(0, joint * 14, 54 - joint * 3, scales);
                }
            }
            canvas.Restore();
        }
    }

    /// <summary>The head wakes, the lamps go on along its back, and its open mouth lays a broad path of gold down to whoever comes.</summary>
    static void GateLight(SKCanvas canvas)
    {
        // The same layering as in DrawLand: sky untinted, ground through a filter. The arms are
        // left for the end of the method, so that beam, carpet and shadows pass below them.
        canvas.ShownBy(new(540, 880), 1220, () =>
        {
            using var dusk = new SKPaint { ColorFilter = Dusk };
            Sky(canvas, isAwake: true);
            canvas.SaveLayer(dusk);
            Ground(canvas, isAwake: true);
            canvas.Restore();
        });
        using (var golden = new SKPaint { ColorFilter = Golden })
        using (var beam = new SKPaint { BlendMode = SKBlendMode.DstIn })
        {
            using var path = Svg("M470 890H610C700 1020 740 1200 770 1560L800 2140H280L310 1560C340 1200 380 1020 470 890Z");
            // Two nested layers cut the beam out of a golden courtyard. The inner one is laid on
            // with DstIn, which keeps the courtyard only as far as the path is opaque; then the
            // outer one is tinted and laid on the scene. Without the outer layer, DstIn would wipe
            // out the scene beside the path.
            canvas.SaveLayer(golden);
            Courtyard(canvas, isGolden: true);
            canvas.SaveLayer(beam);
            using var shape = Strokes.Fill(1500, 2140, White, White.Clear());
            shape.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 22);
            canvas.DrawPath(path, shape);
            canvas.Restore();
            canvas.Restore();
        }
        Carpet(canvas);
        FloorLight(canvas, 540, 960, 420);
        // Shadows run away from the open mouth at (540, 800) and grow with the distance from it: a
        // foot at 1006 gets a length of 103, one at 1522 gets 361. The table repeats the places
        // given in the constructor, so an object that moves needs its entry changed, too.
        foreach (var (x, y, half) in Shadows)
            canvas.LongShadow(new(540, 800), x, y, half, (y - 800) * 0.5f, Hex("5A2C90"));
        Arms(canvas, isAwake: true);
    }

    /// <summary>Whoever comes to visit lets a lantern fly.</summary>
    public override void DrawFestive(SKCanvas canvas)
    {
        // The last argument is worked out from x and lies between -6 and 6, so neighbours differ
        // without chance: 90 gives 6, 560 gives -5.
        foreach (var (x, y, height) in ((int, int, int)[])
            [(90, 250, 74), (560, 250, 44), (480, 120, 60), (1012, 216, 84), (716, 132, 48), (70, 70, 60), (640, 60, 40)])
            canvas.SkyLantern(x, y, height, x % 13 - 6);
    }

    /// <summary>The moon is the cup's saucer, and hangs behind the sleeper's head.</summary>
    static void Sky(SKCanvas canvas, bool isAwake)
    {
        canvas.Backcloth(-240, 880, isAwake ? Colors("2C3CB4 5C54D0 A868D8 F488C0 FFB494 FFE0A0") : Colors("0E1450 16207C 2438A4 4460CC 7C8CE4 A8A8F0"));
        if (isAwake) canvas.Rays(Moon.X, Moon.Y, 900, 20, Hex("FFE08C", 120));
        var light = isAwake ? Hex("FFEAA8") : Hex("A8C4FF");
        canvas.Glow(Moon.X, Moon.Y, 560, light.WithAlpha(200), light.WithAlpha(80), light.Clear());
        canvas.Disc(Moon.X, Moon.Y, 280, isAwake ? Colors("FFFFF4 FFF2C4 FFCC8C") : Colors("F0F4FF C8D4FC 8CA4EC"));
        canvas.BrushRings(Moon.X, Moon.Y, 258, 40, 5, isAwake ? Hex("F0A060", 90) : Hex("5478D8", 90));
        // Multiplying by i and taking the remainder scatters the stars without a random generator,
        // over x from 0 to 1079 and y from -230 to 289. Star 3 stands at (111, -117). As nothing
        // here depends on isAwake, the waking sky has its stars in the same places.
        for (var i = 0; i < 46; i++) canvas.Disc(i * 397 % 1080, i * 211 % 520 - 230, 1.6f + i % 3, Hex("FFF4E0", 190));
        foreach (var (x, y, size) in ((int, int, float)[])
            [(150, 330, 0.9f), (940, 330, 0.9f), (250, 90, 0.7f), (980, 60, 1.1f), (60, -130, 1.1f), (600, -120, 0.9f)])
            canvas.PorcelainCloud(x, y, size);
        foreach (var (x, y, size, turn) in ((int, int, int, int)[])[(880, 200, 74, -8), (800, 150, 58, 6)]) canvas.Thing("dove", x, y, size, turn);
    }

    static void FarHills(SKCanvas canvas, bool isAwake)
    {
        // The higher a hill's foot, the paler it is: the share of the pale colour is 0.72 at y 470
        // and falls to about 0.31 at 610, which makes the upper hills look farther away.
        foreach (var (x, y, width) in ((int, int, int)[])
            [(180, 480, 330), (930, 470, 360), (430, 560, 280), (640, 590, 240), (10, 560, 300), (1060, 580, 320), (300, 600, 300), (810, 610, 300)])
            canvas.PorcelainHill(x, y, width, 300, Cobalt.Mix(Hex("B8B4F0"), 0.72f - (y - 470) / 340f));
        // The houses stand between two rows of hills, so the cobalt ones that follow may cover
        // them.
        Village(canvas);
        foreach (var (x, y, width) in ((int, int, int)[])[(30, 690, 380), (1030, 700, 380), (330, 730, 320), (760, 730, 300)])
            canvas.PorcelainHill(x, y, width, 300, Cobalt);
        canvas.DragonBack("M-80 840C60 820 30 720 90 640S250 640 300 850", 66, 100, isAwake);
        canvas.DragonBack("M1090 800C1130 660 1010 640 960 560S900 470 960 430", 62, 16, isAwake);
        // The heart sits by the end of the second back's path, which is (960, 430). If that path
        // changes, this point must follow.
        if (isAwake) canvas.Thing("pink-heart", 972, 410, 84, turn: 20);
    }

    static void NearHills(SKCanvas canvas)
    {
        canvas.Box(new(0, 900, 1080, SceneFrame.Bottom), 0, Milk, Hex("C8D4F8"));
        // The place in the list decides the colour: the first hill is pure Cobalt, the last is
        // mixed by 5 / 8. Reordering the hills recolours them.
        foreach (var (i, (x, y, width)) in (((int, int, int)[])
        [
            (20, 1660, 420), (1060, 1670, 440), (60, 1850, 460), (1010, 1840, 460), (30, 2050, 480), (1060, 2050, 480),
        ]).Index())
            canvas.PorcelainHill(x, y, width, 330, Cobalt.Mix(i is 2 or 5 ? Hex("2C9CB0") : Deep, i / 8f));
    }

    static void Courtyard(SKCanvas canvas, bool isGolden = false)
    {
        using var floor = Svg("M-20 910Q540 800 1100 910V1560Q540 1690-20 1560Z");
        // The wall goes below the floor. Its upper edge runs 20 units above the floor's lower one
        // (1605 against 1625 in the middle), and this overlap keeps a gap from opening between
        // them.
        Rampart(canvas);
        canvas.Shape(floor, isGolden ? Colors("FFE8A8 FFE4A4 FFD49C FFC49C") : Colors("FFDCC0 FFF0DC F8E0E0 D8CCEC"));
        // Stones, lights and shadows spill over the edge of the floor and are cut off there; inlay
        // and gardens come after the clip has ended and may reach beyond it.
        using (canvas.Inside(floor))
        {
            Paving(canvas);
            canvas.Glow(240, 940, 700, Hex("FFF4C8", 130));
            // The violet evening is left out for the golden beam, which would otherwise be
            // darkened by it.
            if (!isGolden)
            {
                canvas.Glow(1100, 1560, 620, Hex("8A5CC0", 120));
                canvas.Glow(-60, 1640, 420, Hex("8A5CC0", 80));
                canvas.Box(new(0, 1240, 1080, 1640), 0, Hex("5A4AB8", 0), Hex("4A3CB0", 150)); // the evening comes up from the sea
            }
            foreach (var (x, y, half) in ((int, int, int)[])
                [(540, 866, 290), (256, 926, 70), (930, 1000, 110), (970, 1080, 150), (980, 1250, 160), (80, 1330, 170), (130, 1500, 190), (950, 1530, 210)])
                canvas.Oval(x, y, half, half * 0.2f, Hex("4C3CA4", 100), blur: 15); // below gate, lamps and trees
        }
        Inlay(canvas);
        Gardens(canvas);
        canvas.CherryPetals(new(120, 1580, 960, 2150), 44);
    }

    /// <summary>The courtyard is a bend of the wall; this is its outer side, and steps like the rings that a call makes.</summary>
    static void Rampart(SKCanvas canvas)
    {
        using var wall = Svg("M-20 1540Q540 1670 1100 1540V1690Q540 1800-20 1690Z");
        canvas.Shape(wall, Hex("D4CCF0"), Hex("6C78CC"));
        // The lowest step is painted first, so that each higher one lies on top of it. Going down,
        // the distances grow from 66 to 114 units, and the half width from 330 to 652.
        for (var step = 7; step >= 0; step--)
        {
            float y = 1560 + step * 62 + step * step * 4, half = 330 + step * 46;
            canvas.Oval(540, y + 46, half + 8, half * 0.28f, Shadow.WithAlpha(90), blur: 12);
            canvas.Oval(540, y + 28, half, half * 0.28f, Hex("8C84D0").Mix(Deep, step / 12f));
            canvas.Oval(540, y, half, half * 0.28f, Hex("FFF0E4").Mix(Hex("B4B4F0"), step / 9f));
            canvas.OvalLine(540, y - 4, half - 16, half * 0.28f - 10, 5, Cobalt.WithAlpha(150));
            // Dividing by the half width keeps the little rings equally far apart on every step:
            // the narrowest turns by about 6.06 each time, the widest by about 3.07.
            for (var turn = 36f; turn < 146; turn += 2000 / half)
            {
                var spot = OnCircle(0, 0, half, turn);
                canvas.OvalLine(540 + spot.X, y + 14 + spot.Y * 0.28f, 8, 8, 3, Milk.WithAlpha(130));
            }
        }
    }

    /// <summary>The cup's pattern again, large enough to dance on.</summary>
    static void Inlay(SKCanvas canvas)
    {
        // Height by width of the rings, as they lie on the ground: the outer one is 396 wide and
        // about 261 high, each counted from its middle.
        const float flatness = 0.66f;
        foreach (var (half, width) in ((int, int)[])[(396, 12), (372, 4), (206, 4), (186, 10)])
            canvas.OvalLine(540, 1240, half, half * flatness, width, Cobalt.WithAlpha(60));
    }

    /// <summary>What grows where nobody needs to walk.</summary>
    static void Gardens(SKCanvas canvas)
    {
        // The fixed seed gives the same shrubs at each painting. All of them draw from one
        // generator, so adding or moving an entry in the list can change those after it.
        var chance = new Random(7);
        foreach (var (x, y, width) in ((int, int, int)[])[(20, 930, 150), (116, 920, 90), (966, 920, 90), (1054, 936, 170)])
            canvas.Shrub(x, y, width, Hex("5CC4A4"), Hex("2C6C98"), "cherry-blossom", chance);
        canvas.CloudPine("M1080 1100C1060 1040 1040 960 1030 900S1020 820 1000 750", 34, Needles,
            (1010, 730, 110), (1050, 890, 100));
    }

    /// <summary>Stones like scales, from the far ones to the near ones.</summary>
    static void Paving(SKCanvas canvas)
    {
        // The courtyard is painted once asleep and twice for the gate's light, one over the other.
        // The fixed seed makes the shades of the stones agree in all three.
        var chance = new Random(45);
        var row = 0;
        // Both steps run in this order: y moves on by the old size, then the size grows, so the
        // second row is at 860.92 with size 26.68. Stones are half their size high on either side
        // but rows only 0.42 apart, so each row overlaps the last.
        for (float y = 850, size = 26; y < 1680; y += size * 0.42f, size *= 1.026f, row++)
            for (var column = -22; column < 23; column++)
            {
                // Odd rows are shifted by half a stone. Even the smallest size puts column 22
                // about 1087 units from the middle, so 45 columns fill the width.
                var x = 540 + (column + row % 2 * 0.5f) * size * 1.9f;
                // Stones out of sight are skipped before a random number is taken; other limits
                // here would shift the shades of the stones that follow.
                if (x is < -60 or > 1140) continue;
                canvas.Oval(x, y, size * 0.95f, size * 0.5f, Hex("A88CC0", 70));
                canvas.Oval(x, y - 2, size * 0.9f, size * 0.46f, Hex("FFF2E0").Mix(Hex("F4C8C0"), chance.NextSingle() * 0.5f));
            }
    }

    /// <summary>Whoever opens such a mouth in such a friendly way puts out a carpet, too, like a tongue. Its end has a fringe.</summary>
    static void Carpet(SKCanvas canvas)
    {
        using SKPath carpet = Svg("M484 920H596Q614 1000 626 1098Q628 1120 606 1122Q576 1114 548 1124T484 1120Q460 1118 462 1098Q472 1000 484 920Z"),
            border = Svg("M494 920Q484 1000 475 1130M586 920Q602 1000 613 1130"),
            hem = Svg("M614 1122Q576 1114 548 1124T476 1120");
        using (canvas.At(5, 8)) canvas.ShapeLine(carpet, 10, Shadow.WithAlpha(120), blur: 8);
        // A thread every 8 units along the hem, measured on the curve. They start 4 units above it
        // and are painted before the carpet, which hides their upper ends.
        using (var fringe = new SKPathMeasure(hem))
            for (var along = 4f; along < fringe.Length; along += 8)
            {
                fringe.GetPosition(along, out var knot);
                canvas.Rod(knot.X, knot.Y - 4, knot.X, knot.Y + 14, 5, Hex("FFC548"));
            }
        canvas.Shape(carpet, Hex("FF8C84"), Hex("F0587C"), Hex("E0406C"));
        // The clip holds to the end of the method, so of border, rings and hem only what lies on
        // the carpet is seen.
        using var clip = canvas.Inside(carpet);
        canvas.ShapeLine(border, 9, Hex("FFC548"));
        // Gives four rings, at about 944, 982, 1025 and 1074, growing towards the viewer. They
        // drift to the right by 3 units in 100, as the carpet does.
        for (var (y, size) = (944f, 21f); y < 1100; y += size * 1.8f, size *= 1.14f)
            canvas.BrushRings(540 + (y - 920) * 0.03f, y, size * 1.3f, size * 0.42f, 4, Hex("FFE2A0", 200), 0.6f);
        canvas.ShapeLine(hem, 12, Hex("FFC548"));
    }

    static void FloorLight(SKCanvas canvas, float x, float y, float half)
    {
        using var flat = canvas.At(x, y);
        // The glow is drawn at the shifted origin, so flattening changes its shape but not its
        // place: a half width of 230 becomes 92 in height.
        canvas.Scale(1, 0.4f);
        canvas.Glow(0, 0, half, Hex("FFC04C", 190), Hex("FFC860", 90), Hex("FFD070", 0));
    }

    static void Village(SKCanvas canvas)
    {
        foreach (var (x, foot, size) in Houses)
        {
            using var place = canvas.At(x, foot, scale: size);
            canvas.Box(new(-14, -22, 14, 0), 3, Hex("FFF8EC"), Hex("B8B4E8"));
            canvas.Body("M-21-19Q-10-24 0-41Q10-24 21-19Z", Hex("F0644E"));
            // The dark window: 10 by 11 units, with its middle at -9.5. GoodNightLights paints
            // over exactly this spot.
            canvas.Box(new(-5, -15, 5, -4), 2, Deep);
        }
    }

    /// <summary>She calls, and far away they put on their lamps.</summary>
    static void GoodNightLights(SKCanvas canvas)
    {
        // The canvas is not scaled here, so each measure is multiplied by the size of the house. A
        // lit pane of 11 by 12 around the same middle is one unit larger than the dark window and
        // leaves no rim of it.
        foreach (var (x, foot, size) in Houses)
        {
            canvas.Glow(x, foot - 10 * size, 38 * size, Hex("FFD060", 220));
            canvas.Box(Around(x, foot - 9.5f * size, 11 * size, 12 * size), 2, Hex("FFFBE0"), Hex("FFD860"));
        }
    }

    static void TildaAtHome(SKCanvas canvas, bool isWorn)
    {
        canvas.Oval(8, -6, 160, 20, Shadow.WithAlpha(130), blur: 9);
        canvas.Body("M-160-30Q-168 2-120 4H120Q168 2 160-30Z", Hex("F0587C"));
        canvas.Oval(0, -34, 160, 26, Hex("FF8CA4"));
        canvas.OvalLine(0, -32, 157, 25, 6, Hex("FFD070"));
        // Worn means that she is away: a hollow in the cushion, and her knitting left in it. The
        // early return keeps her from being drawn.
        if (isWorn)
        {
            canvas.Oval(0, -32, 96, 14, Hex("B83C70"), blur: 5);
            canvas.Knitting("M50-62Q-40-70-70-26T-96 4", 38);
            canvas.DragonYarn(72, -78, 50, Hex("FFB04C"));
            // The needles cross, since the side changes sign from foot to top: one runs from 18 to
            // 76, the other from 70 to 4.
            foreach (var side in (int[])[-1, 1]) canvas.Rod(44 + side * 26, -60, 40 - side * 36, -158, 8, Hex("FFD070"));
            return;
        }
        canvas.DragonYarn(-112, -64, 34, Hex("FFB04C"));
        // This comes on top of the 1.08 from the constructor, so she is drawn at about 1.53 times
        // her own size.
        using var seat = canvas.At(4, -26, scale: 1.42f);
        Creatures.Tilda(canvas);
    }
}

/*
 * Paints a lake scene whose nine objects each have a worn and a restored look. The constructor
 * hands the base class a box and a painter for each object, and under the same number a painter
 * for what lights up with it. DrawLand paints the fixed scenery from back to front, and
 * DrawFestive adds the gold thread, lights and petals. The tables of trees, bushes and rocks are
 * shared: scenery and lights read the same entries, so that blossom lands on its own buds. Numbers
 * are scene coordinates unless a painter moves the origin.
 */
using static Velmora.Places.MossGardenArt;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>
/// Evening over a lake, seen from the raked sand where Hana pours her tea: the sun stands in the gate, and steps lead on to the tower.
/// The cherry trees are late. With each thing that is restored, one more of them blooms.
/// </summary>
sealed class BlossomShrine : Place
{
    /// <summary>
    /// The sun's middle and the height of the waterline. Sky, water, thread and lights all reckon
    /// from them. The sun has a radius of 146 and so ends at 642, 48 above the lake.
    /// </summary>
    const float SunX = 432, SunY = 496, Lake = 690;

    /// <summary>
    /// One closed outline in two strings. The second begins with a command letter, so they join
    /// without a space.
    /// </summary>
    const string TowerHill =
        "M396 862Q440 800 520 772Q600 738 700 742Q860 730 960 752L1120 730V1090Q1000 1100 900 1078" +
        "Q760 1080 690 1050Q622 1016 630 962Q604 972 588 932Q552 946 522 904Q478 918 448 884Q412 890 396 862Z";

    static readonly SKColor Rose = Hex("F0689A"), Plum = ShrineBuildings.Plum;

    /// <summary>The trees of the land, and which object makes each bloom.</summary>
    static readonly (int PositionId, float Puff, SKRect[] Crowns)[] Trees =
    [
        (1, 42, [new(-120, -240, 520, -20), new(-140, 40, 190, 300), new(120, -40, 420, 150)]),
        (3, 40, [new(600, -240, 1200, -60), new(860, -110, 1160, 110), new(340, -90, 660, 80)]),
        (4, 22, [new(868, 590, 1010, 700), new(960, 560, 1130, 710)]),
        (5, 32, [new(930, 880, 1140, 1080)]),
        (6, 24, [new(-60, 770, 130, 900)]),
    ];

    /// <summary>Where a crown grows along a bough, and not from its foot.</summary>
    static readonly Dictionary<SKRect, SKPoint[]> Boughs = new()
    {
        [new(-120, -240, 520, -20)] = [new(190, 215), new(400, 135), new(560, 55)],
        [new(-140, 40, 190, 300)] = [new(10, 400), new(112, 265), new(190, 215)],
        [new(120, -40, 420, 150)] = [new(190, 215), new(400, 135)],
        [new(340, -90, 660, 80)] = [new(400, 135), new(560, 55), new(690, -30)],
        [new(860, -110, 1160, 110)] = [new(880, 34), new(1120, -26)],
    };

    /// <summary>
    /// Objects 2 and 7 have no tree and make these bloom instead. Wood paints the leaves into the
    /// same boxes.
    /// </summary>
    static readonly (int PositionId, SKRect Box)[] Bushes = [(2, new(-170, 1640, 180, 2220)), (7, new(900, 1640, 1250, 2220))];

    /// <summary>
    /// Used twice, for the rocks themselves and for the bends in the furrows, so a rock moved here
    /// takes its furrows along.
    /// </summary>
    static readonly (float X, float Y, float Size)[] Rocks = [(300, 1740, 150), (800, 1660, 100), (410, 1790, 70)];

    /// <summary>
    /// The number ties a light to its object, not the order of the calls. Each number from 1 to 9
    /// has one object and one light.
    /// </summary>
    public BlossomShrine()
    {
        // Each round of the loop has its own variables, so every painter keeps its own crowns and
        // puff until it is run.
        foreach (var (id, puff, crowns) in Trees)
            Light(id, canvas => { foreach (var crown in crowns) canvas.CherryCloud(crown, puff); });
        foreach (var (id, bush) in Bushes) Light(id, canvas => canvas.Drift(bush.Inset(30), 20, White, Rose, Rose.Lighter(0.4f)));
        Light(8, WaterLilies);
        Light(9, canvas => canvas.Glow(806, 970, 230, Hex("FFE08A", 190), Hex("FFC47A", 70), Hex("FFC47A", 0)));
        // The boxes don't place the pictures: the painters hold their own scene coordinates.
        // Whoever moves an object must change both, here the box and the tower's foot at (685,
        // 746).
        Object(4, new(490, 272, 880, 752), Tower);
        Object(3, new(180, 262, 330, 540), RedLantern);
        Object(6, new(166, 570, 420, 872), Carps);
        Object(8, new(320, 756, 670, 1062), (canvas, isWorn) => Faded(canvas, isWorn, () => canvas.ShrineWaterGate(495, 1020, isWorn)));
        Object(9, new(684, 800, 916, 1056), Bell);
        Object(1, new(162, 976, 390, 1256), FirstBlossom);
        Object(7, new(470, 1110, 630, 1256), Mochi);
        Object(5, new(750, 1050, 914, 1290), WishingBamboo);
        Object(2, new(415, 1310, 665, 1490), Tea);
        // Lies on the red lantern, whose ball has its middle at (255, 402).
        Glimmer(3, 254, 404, 70, Hex("FFE9A0"));
        Glints(0, 44, (340, 888), (400, 1010), (620, 960)); // clear of the swimming lights
        // Starts just above the brim of the upright teacup, which is at 1484 - 58 - 84 = 1342.
        Smoke(2, 540, 1330, 12, 70);
    }

    public override SKPoint[] Feet => [new(290, 1508), new(790, 1508)];

    /// <summary>
    /// All that the given action paints falls within one weathering, which ends with this method.
    /// What should stay fresh on a worn object has to be painted outside.
    /// </summary>
    static void Faded(SKCanvas canvas, bool isWorn, Action draw)
    {
        using var faded = canvas.Weathered(isWorn);
        draw();
    }

    public override SceneAir Air => SceneAir.Petals;

    public override void DrawLand(SKCanvas canvas)
    {
        // Far things first. Sky must come before water, which covers the feet of the distant
        // trees, and each bank covers the lower edge of what lies behind it.
        Sky(canvas);
        Water(canvas);
        canvas.MossGardenBank(TowerHill);
        canvas.ShrineWay("M700 750C712 790 724 806 712 846S662 900 666 950S686 1010 668 1054", 28, 66);
        canvas.MossGardenBank("M-60 830Q80 800 190 842Q280 862 250 886Q160 920-60 930Z");
        canvas.MossGardenBank("M-60 1076Q90 1030 230 1072Q320 1116 420 1146Q540 1176 650 1154Q760 1132 870 1150Q980 1166 1140 1142V1460H-60Z");
        RakedSand(canvas);
        // Size and spacing both grow towards the viewer: the steps between the stones are 38, 46,
        // 54 and 62.
        canvas.MossGardenStones((656, 1084, 60), (648, 1122, 70), (662, 1168, 84), (684, 1222, 98), (706, 1284, 112));
        canvas.ShrineStoneLantern(984, 1276, 186);
        // Last, because the boughs hang in front of everything else in the land.
        Wood(canvas);
    }

    /// <summary>Paper lights swim on the lake, and the gold thread leads from the bell to where the sun goes.</summary>
    public override void DrawFestive(SKCanvas canvas)
    {
        // Before the lights, so that they float on top of the thread.
        GoldThread(canvas);
        foreach (var (x, y, size) in ((int, int, int)[])
        [
            (250, 716, 20), ((int)SunX + 10, (int)Lake + 38, 38), (60, 750, 26), (270, 930, 46), (40, 975, 60), (184, 968, 62),
        ])
            SwimmingLight(canvas, x, y, size);
        canvas.CherryPetals(new(-100, 1150, 1180, 2150), 260);
        canvas.CherryPetals(new(100, 100, 1000, 760), 50);
    }

    /// <summary>In the water it becomes the sun's own way.</summary>
    static void GoldThread(SKCanvas canvas)
    {
        using var thread = Svg("M770 1030Q720 1040 690 1060Q650 1086 600 1078T486 1024Q440 980 470 930T452 812Q432 770 442 698");
        using var measure = new SKPathMeasure(thread);
        // Three full passes, not three discs at each spot: first the shade 8 below, then the gold,
        // then the shine 1 above. Otherwise later gold would cover earlier shine.
        foreach (var (down, width, color) in new[] { (8, 4, Hex("1F5A78", 40)), (0, 3.6f, Hex("E8962E")), (-1, 2, Hex("FFF0A0")) })
            for (var way = 0f; way < measure.Length; way++)
            {
                measure.GetPosition(way, out var spot);
                // Tapers with distance to 0.3 of the width, so the gold shrinks from 3.6 to about
                // 1.1.
                canvas.Disc(spot.X, spot.Y + down, width * (1 - 0.7f * way / measure.Length), color);
            }
        for (var i = 0; i < 26; i++)
        {
            // Falls from 1 at the near end towards 0 at the horizon. Squared in the height below,
            // it crowds the glints far out: 1 gives y 1036, a half gives 782.5, and the last lies
            // just under 699.
            var near = 1 - i / 26f;
            var x = float.Lerp(SunX + 10, 486, near) + 30 * near * MathF.Sin(i * 2.4f);
            canvas.Oval(x, Lake + 8 + 338 * near * near, 8 + 20 * near, 1.5f + 2.5f * near, Hex(i % 3 == 0 ? "FFFBE0" : "FFD45E"));
        }
    }

    static void SwimmingLight(SKCanvas canvas, float x, float y, float size)
    {
        // Drawn for a size of 100, so a light of size 20 has a paper box 18.4 high.
        using var place = canvas.At(x, y, scale: size / 100);
        canvas.Glow(0, -40, 150, Hex("FFD070", 220));
        canvas.Oval(0, 30, 44, 26, Hex("FFB45A", 170), blur: 8);
        canvas.Box(new(-40, -92, 40, 0), 10, Colors("FFFBDC FFD45E FF8E4E"));
        canvas.Box(new(-58, -4, 58, 12), 8, Hex("B4586A"), Plum);
        canvas.Blossom(0, -46, 20, Hex("FF8AA8"));
    }

    static void Sky(SKCanvas canvas)
    {
        canvas.Backcloth(-100, Lake, Colors("1F6E94 4FAFB4 B4DEC0 FFEBBE FFC39E"));
        canvas.Glow(SunX, SunY, 520, Hex("FFF3C8", 230), Hex("FFE0A8", 110), Hex("FFE0A8", 0));
        canvas.Disc(SunX, SunY, 146, Colors("FFD894 FF9E7C FF7C8E"));
        // After the sun, so that the first two bars of cloud cross its disc.
        foreach (var (x, y, half) in ((int, int, int)[])[(300, 560, 190), (560, 530, 150), (930, 330, 210), (780, 250, 130), (90, 470, 170)])
            canvas.Oval(x, y, half, 9, Hex("FFF6E0", 170), blur: 5);
        Cranes(canvas);
        canvas.Hill(new(590, 70, 0.9f), Hex("F2B4B4"), Hex("FFD9B8"), edge: 0);
        canvas.Hill(new(640, 44, 3.4f), Hex("B79BBE"), Hex("F2C4B4"), edge: 0);
        // A fixed seed gives the same treetops at every drawing. One more or one fewer call to it
        // changes all that follow.
        var chance = new Random(1);
        // Far treetops along the shore, 0 to 11 above the waterline and 9 to 19 in radius. They
        // may hang below it, as the water is painted over them.
        for (var x = -10; x < 1090; x += 17) canvas.Ball(x, Lake - chance.Next(12), chance.Next(9, 20), Hex("FFD8DC"), Hex("CF9CBE"));
    }

    static void Cranes(SKCanvas canvas)
    {
        foreach (var (x, y, size) in ((int, int, float)[])[(404, 300, 0.9f), (470, 262, 0.7f), (350, 268, 0.6f)])
        {
            using var crane = canvas.At(x, y, -12, size);
            canvas.Body("M-46-16Q-20-26 0 0Q16-30 50-28Q28-14 14 8Q32 10 44 4Q30 18 4 16Q-16 14-46-16Z", Hex("FFFAF0"));
        }
    }

    static void Water(SKCanvas canvas)
    {
        // The lower edge at 1300 stays out of sight behind the near bank, which reaches down to
        // 1460.
        canvas.Box(new(-10, Lake, 1090, 1300), 0, Colors("FFD8AE C6DCBC 62BDB4 2C8C9E 1F6E94"));
        var chance = new Random(2);
        for (var i = 0; i < 90; i++)
        {
            var near = i / 90f;
            // The square packs the ripples at the horizon: halfway through the loop they are only
            // 105 of 420 down. Their length and thickness grow with nearness as well.
            float y = Lake + 6 + near * near * 420, half = (14 + 60 * near) * chance.Between(0.5f, 1.2f);
            // Every other ripple carries the sun's colour and stays below the sun, in a band that
            // widens from 90 to nearly 180 to each side. The rest lie anywhere across the water.
            float x = i % 2 == 0 ? SunX + chance.Next(-90, 90) * (1 + near) : chance.Next(1080);
            canvas.Oval(x, y, half, 1.5f + 4 * near, i % 2 == 0 ? Hex("FF9C86", 190) : Hex("E8FFF0", 110));
        }
    }

    static void RakedSand(SKCanvas canvas)
    {
        using var sand = Svg("M-60 1330Q120 1270 300 1268Q420 1240 560 1262Q720 1290 860 1310Q1000 1310 1140 1360V2240H-60Z");
        // Painted before the sand, which covers the inner half of this line and leaves a soft
        // shade along the shore.
        canvas.ShapeLine(sand, 18, Hex("2F7A68", 120), blur: 7);
        canvas.Shape(sand, Colors("FFEFD8 F8D6CC CFA6CC 8F7CBC"));
        // The clip ends the furrows at the edge of the sand and is gone before the rocks are
        // painted. Gaps widen from about 18 to 43 towards the viewer.
        using (canvas.Inside(sand))
            for (var i = 0; i < 36; i++) Furrow(canvas, 1250 + i * 18 + i * i * 0.36f, 2.5f + i * 0.09f);
        foreach (var (x, y, size) in Rocks) canvas.MossGardenRock(x, y, size);
    }

    /// <summary>The rake went round every rock.</summary>
    static void Furrow(SKCanvas canvas, float level, float width)
    {
        // The second number of Range is a count: points run from x -20 to 1130, past both sides of
        // the picture. Each height adds up the detours round all rocks, so neighbouring bends
        // merge.
        using var line = Polyline([.. Enumerable.Range(-2, 116).Select(i => new SKPoint(i * 10, level + Rocks.Sum(rock => Detour(rock, i * 10))))]);
        canvas.ShapeLine(line, width, Hex("8A5C98", 70));
        // A light line one width below the dark one turns a flat stroke into a groove with a
        // ridge.
        using (canvas.At(0, width)) canvas.ShapeLine(line, width, Hex("FFF8EC", 110));

        float Detour((float X, float Y, float Size) rock, float x)
        {
            // Distances in rock sizes, so big rocks push farther and wider; a size must not be 0.
            // For the rock at (300, 1740) of size 150, a furrow at 1890 has a down of 1 and bends
            // by 75 * e^-0.9, about 30, to 1920 right below it.
            float aside = (x - rock.X) / rock.Size, down = (level - rock.Y) / rock.Size;
            // The sign sends furrows above the middle upwards and the others downwards, so none
            // runs through it. A furrow exactly level with the middle goes below, as 0 counts as
            // positive.
            return MathF.CopySign(rock.Size * 0.5f, down) * MathF.Exp(-aside * aside * 1.5f - MathF.Abs(down) * 0.9f);
        }
    }

    static void WaterLilies(SKCanvas canvas)
    {
        foreach (var (x, y, size) in ((int, int, int)[])
            [(100, 1000, 62), (180, 1024, 50), (350, 930, 44), (296, 946, 34), (590, 1112, 60), (520, 1094, 44)])
        {
            // The shade is painted before the squeeze below, so its numbers are already flat.
            canvas.Oval(x + 3, y + size * 0.14f, size * 0.5f, size * 0.2f, Hex("17587A", 130), blur: 3);
            using var flat = canvas.At(x, y);
            canvas.Scale(1, 0.62f);
            canvas.Hover("lotus", 0, 0, size);
        }
    }

    static void Wood(SKCanvas canvas)
    {
        canvas.CherryWood("M-80 720Q-10 340 110 250Q230 190 400 120Q560 60 700-40L712-30Q590 90 420 160Q290 210 190 262Q60 350-30 700Z");
        canvas.Straight(255, 215, 255, 270, 5, Plum);
        foreach (var (x, y, height) in ((int, int, int)[])[(938, 742, 90), (1046, 742, 90), (34, 890, 80), (1036, 1090, 120)])
            canvas.Rod(x, y, x + 6, y - height, height * 0.18f, LateCherryArt.Bark);
        // Buds fill the very crowns that later bloom. The boughs are looked up by the rectangle's
        // value, so their keys must repeat the numbers in Trees exactly. A crown without an entry
        // passes null.
        foreach (var (_, puff, crowns) in Trees)
            foreach (var crown in crowns) canvas.CherryBuds(crown, puff, Boughs.GetValueOrDefault(crown));
        // Painted after the buds, so this bough lies in front of them, unlike the first.
        canvas.CherryWood("M1140-90Q1000 10 850 30L852 40Q1010 50 1140 0Z");
        foreach (var (_, bush) in Bushes) canvas.Leafage(bush, 34, DeepMoss);
        // The size of the leaves follows the height of the mound: 14.4 for one of 90, 5.8 for one
        // of 36.
        foreach (var mound in (SKRect[])
        [
            new(-70, 1200, 80, 1290), new(930, 1230, 1040, 1300), new(1010, 1190, 1160, 1310), new(800, 762, 872, 798), new(850, 750, 950, 802),
        ])
            canvas.Leafage(mound, mound.Height * 0.16f, Hex("5CAE78"));
    }

    /// <summary>
    /// The last argument is turned round: the tower is told whether it is whole.
    /// </summary>
    static void Tower(SKCanvas canvas, bool isWorn) => Faded(canvas, isWorn, () => canvas.PetalTower(685, 746, Rose, !isWorn));

    static void Bell(SKCanvas canvas, bool isWorn)
    {
        Faded(canvas, isWorn, () => canvas.ShrineBellHouse(799, 1050, Hex("2FA8AC"), isWorn));
        // Nest and spark are painted after the weathering has ended, so the nest keeps its full
        // colours on the worn bell house.
        if (isWorn)
        {
            canvas.Thing("nest-with-eggs", 799, 1012, 62, shadow: 2);
            return;
        }
        canvas.Spark(783, 950, 24, White);
    }

    static void RedLantern(SKCanvas canvas, bool isWorn) => Faded(canvas, isWorn, () =>
    {
        // The origin is the top of the cord, so the worn lantern tilts about the point it hangs
        // from. Wood paints the cord above, down to 270, and the two overlap.
        using var place = canvas.At(255, 268, isWorn ? 7 : 0);
        canvas.Straight(0, 0, 0, 40, 5, Plum);
        if (!isWorn) canvas.Glow(0, 134, 118, Hex("FFC070", 230), Hex("FF9A60", 0));
        canvas.Ball(0, 134, 78, Hex("FF8A5C"), Hex("C42848"));
        // A second light over the ball, where the first one lies behind it: one is the halo, the
        // other the glow within.
        if (!isWorn) canvas.Glow(0, 150, 72, Hex("FFF0A0", 230), Hex("FFB050", 0));
        foreach (var rib in (int[])[26, 54]) canvas.OvalLine(0, 134, rib, 77, 2.5f, Hex("9C2038", 130));
        canvas.Blossom(0, 134, 34, Hex("FFF6EC"));
        foreach (var y in (int[])[56, 212]) canvas.Box(Around(0, y, 70, 18), 6, Hex("FFCE62"), Hex("B4623A"));
        if (isWorn) canvas.Body("M20 86Q44 78 58 100Q66 128 52 152Q44 128 36 136Q24 128 22 140Q12 110 20 86Z", Hex("8A4A6A"));
        else for (var x = -12; x <= 12; x += 6) canvas.Straight(x * 0.4f, 222, x, 262, 4, Hex("FFCE62"));
    });

    static void Carps(SKCanvas canvas, bool isWorn) => Faded(canvas, isWorn, () =>
    {
        canvas.GroundShadow(190, 868, 26);
        canvas.Rod(188, 866, 188, 604, 11, Hex("E8A468"));
        canvas.Ball(188, 592, 15, Hex("FFF0A0"), Hex("E08A2C"));
        // The pole stands at x 188 and the carps hang from 196, the largest on top.
        foreach (var (y, size, color) in ((int, float, string)[])[(632, 2.1f, "4468D0"), (700, 1.75f, "F2503C"), (758, 1.18f, "F58AB4")])
            canvas.ClothCarp(196, y, size, Hex(color), isWorn);
    });

    static void FirstBlossom(SKCanvas canvas, bool isWorn)
    {
        // Fallen petals are given in scene coordinates and so must come before the origin moves to
        // the tree.
        if (!isWorn) canvas.CherryPetals(new(150, 1200, 450, 1270), 50);
        using var place = canvas.At(274, 1246);
        canvas.GroundShadow(0, 0, 80);
        canvas.CherryWood(
            "M-22 2Q-2-40-16-84Q-32-118-74-136L-70-146Q-28-136-6-112Q-2-158-26-212L-16-214Q14-172 14-126Q38-142 60-186L70-180Q52-120 20-90Q6-46 26 2Z");
        canvas.RootedInMoss(34);
        // The worn tree isn't faded: bare wood, a scarf and a single blossom tell its state. Trunk
        // and moss are common to both looks.
        if (isWorn)
        {
            canvas.Thing("scarf", -2, -66, 84, shadow: 3);
            canvas.Blossom(-22, -220, 17, Rose.Lighter(0.5f));
            return;
        }
        foreach (var cloud in (SKRect[])[Around(-58, -150, 100, 66), Around(64, -166, 96, 70), Around(30, -212, 110, 70), Around(-32, -222, 116, 80)])
            canvas.CherryCloud(cloud, 20);
    }

    static void Mochi(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(550, 1246);
        canvas.GroundShadow(0, 0, 78);
        canvas.VelvetCushion(76, Hex("8A5CD0"));
        if (isWorn) canvas.Thing("paw-prints", 0, -30, 44);
        else canvas.MochiCat();
    }

    static void WishingBamboo(SKCanvas canvas, bool isWorn) => Faded(canvas, isWorn, () =>
    {
        using var place = canvas.At(838, 1284, scale: 0.88f);
        canvas.GroundShadow(0, 0, 50);
        foreach (var (foot, tip, height) in ((int, int, int)[])[(-18, -48, 206), (20, 54, 196), (2, 6, 240)])
        {
            for (var joint = 0; joint < 6; joint++)
            {
                // Each of the six pieces stops at 0.94 of its length, and the gap makes the joint.
                float from = joint / 6f, to = (joint + 0.94f) / 6;
                // The square keeps the foot upright and bends the tip: a stem from -18 to -48 is
                // only at -25.5 halfway up. Thickness drops from 13 to 8.
                canvas.Rod(float.Lerp(foot, tip, from * from), -height * from, float.Lerp(foot, tip, to * to), -height * to, 13 - joint, isWorn ? Hex("E8C47C") : Hex("7CC85A"));
            }
        }
        foreach (var (x, y) in ((int, int)[])[(-50, -182), (54, -172), (4, -218), (-30, -122), (38, -112)])
            canvas.Leaves(x, y, 62, 40, 26, isWorn ? Hex("D8A860") : Hex("58B85E"));
        canvas.RootedInMoss(38);
        // A worn bamboo keeps one wish. Otherwise seven hang 22 apart, and the remainder scatters
        // their heights: 0, 37, 74, 21, 58, 5 and 42 below -184.
        if (isWorn) Wish(canvas, 30, -150, Hex("FFE28A"));
        else foreach (var (i, color) in Colors("FF6FA0 FFD24E 57B8F0 FFFFFF B98AF5 FF8A4E 6FD8B0").Index())
            Wish(canvas, -66 + i * 22, -184 + i * 37 % 90, color);
    });

    static void Wish(SKCanvas canvas, float x, float y, SKColor paper)
    {
        canvas.Straight(x, y - 12, x, y, 2, Plum);
        // The thread above is straight, only the paper turns, and more so the farther out it
        // hangs: 5.3 degrees at x 66, none in the middle.
        using var place = canvas.At(x, y, x * 0.08f);
        canvas.Box(new(-8, 0, 10, 58), 2, Plum.WithAlpha(70));
        canvas.Box(new(-9, -2, 9, 55), 2, paper.Lighter(0.3f), paper);
        canvas.Straight(0, 10, 0, 42, 2.5f, Plum.WithAlpha(130));
    }

    /// <summary>Three dumplings on a stick, which leans on the cup.</summary>
    static void Dango(SKCanvas canvas)
    {
        // Uses the origin that Tea has set. The stick comes first, and the dumplings follow its
        // slope, 10 across for every 25 up.
        canvas.Rod(-96, -66, -58, -160, 6, Hex("E0A868"));
        foreach (var (x, y, color) in new[] { (-84, -94, Hex("8ACB62")), (-74, -119, Hex("FFF4E0")), (-64, -144, Hex("FF9CBC")) }) canvas.Ball(x, y, 16, color);
    }

    static void Tea(SKCanvas canvas, bool isWorn) => Faded(canvas, isWorn, () =>
    {
        using var place = canvas.At(540, 1484);
        canvas.GroundShadow(0, 0, 112);
        foreach (var x in (int[])[-84, 84]) canvas.Rod(x, -34, x, -4, 16, Plum);
        canvas.Body("M-116-52Q-116-64-96-64H96Q116-64 116-52Q116-34 96-34H-96Q-116-34-116-52Z", ShrineBuildings.Vermilion);
        canvas.Thing("teapot", 76, -98, 86, shadow: 3);
        if (!isWorn) Dango(canvas);
        // The tipped cup turns about its foot. Its half width of 46 brings the lower side to -104
        // + 46 = -58, the height on which the upright cup stands.
        using var cup = canvas.At(isWorn ? -70 : 0, isWorn ? -104 : -58, isWorn ? 86 : 0);
        canvas.Body("M-46-84H46Q46-14 20-8V0H-20V-8Q-46-14-46-84Z", Hex("8FD8D0"));
        canvas.Oval(0, -84, 46, 10, Hex("E4FFF6"));
        // Tea in the upright cup; in the tipped one only its dark inside.
        canvas.Oval(0, -82, 39, 7, isWorn ? Plum : Hex("A8C83C"));
        canvas.Blossom(0, -44, 15, Hex("FFD0DE"));
        if (isWorn) return;
        // Still in the cup's coordinates, so the steam rises from just above the brim at -84.
        using var steam = Svg("M-16-100Q-28-116-14-130T-16-158M14-98Q2-114 16-128T14-152");
        canvas.ShapeLine(steam, 8, White.WithAlpha(170), blur: 3);
    });
}

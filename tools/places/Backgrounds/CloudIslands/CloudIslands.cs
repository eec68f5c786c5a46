/*
 * Paints five sky scenes as vector shapes on a Skia canvas. All pairs two methods for each scene:
 * the first lays a Backcloth and builds the view, the second adds a foreground without a Backcloth
 * of its own, so it counts on the first being there. Later calls cover earlier ones, which makes
 * the order of calls the order of depth. The helpers further down (castle, whale, lake, ship,
 * sail) draw around a local origin or a given point, so scenes can reuse them at other sizes.
 * Nothing is kept between calls but the canvas state, and moves and clips end with their using
 * scope.
 */
using Velmora.Game.Merge;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Up there, everything that floats is land: a whale, the moon, a fountain of lakes. One gets about by ship, or by rainbow.</summary>
static class CloudIslands
{
    /// <summary>
    /// The entries hold the methods themselves, not their results, so nothing is painted when this
    /// list is built.
    /// </summary>
    public static readonly Background[] All =
    [
        new(RainbowRoad, RainbowsEnd),
        new(WhaleIsland, WhaleCalf) { SmallTop = 224 },
        new(LakeFountain, LowestLake) { SmallTop = 210 },
        new(IntoTheSunset, ShipsBow),
        new(MoonHarbour, MouseFleet),
    ];

    /// <summary>The rainbow is a road: it comes out of the castle's gate, and down to whoever looks.</summary>
    static void RainbowRoad(SKCanvas canvas)
    {
        // Rays, glow and the later Falloff all start from this point; move the sun here and the
        // light on the scene moves along.
        SKPoint sun = new(230, 270);
        canvas.Backcloth(SceneFrame.Top, SceneFrame.Bottom, Colors("3A64D4 4E90EC 7CC4F2 C4CCEE E0A8DC C494E0 A088E0 8680DC 6A78D8"));
        canvas.Rays(sun.X, sun.Y, 1300, 16, Hex("FFF0F4", 80));
        canvas.Glow(sun.X, sun.Y, 520, Hex("FFFBF0", 250), Hex("FFE8E8", 120), Hex("FFDCF0", 0));
        canvas.CloudBank(760, 330, "FCE6F4", "CCA0E2", 40, 250, 1040);
        canvas.CloudBank(920, 420, "F6DCF4", "B494E2", 30, 1060);
        canvas.SkyIsland(750, 640, 580, 0.7f, Hex("6CCB8E"), Hex("C48AB8"), Hex("E6D4F4", 40));
        RainbowCastle(canvas, 750, 630);
        // The last argument gives the road's breadth for a height y, growing faster than a
        // straight line so that it seems to come nearer: 17 at the gate (y 640), about 233 at y
        // 1310, and 17 + 480 = 497 at y 1980. Math.Max holds the base at zero above the gate,
        // because a negative base with the exponent 1.15 would give NaN.
        var edges = LaneArt.Edges("M750 634C750 710 470 690 350 790C210 920 860 950 800 1210C750 1410 420 1440 380 1780C360 1980 380 2220 380 2620", 0.42f,
            y => 17 + MathF.Pow(Math.Max(0, y - 640) / 1340, 1.15f) * 480);
        using var road = edges.Strip();
        // Comes after the castle and before the road, so the sky and the island take this shading
        // while the road keeps its full colours.
        canvas.Falloff(sun, 2300, "FFFFFF FFFFFF E6DCF8 B4AEEA");
        // The shadow lies 26 lower than the road and is painted first; the bands then cover its
        // inner part and leave a soft rim below the road's edge.
        using (canvas.At(6, 26)) canvas.ShapeLine(road, 18, Hex("5A4AB0", 70), blur: 16);
        // Seven colours share the breadth in equal parts, so the divisor 7 here and below must
        // follow the number of colours.
        foreach (var (i, color) in Colors("FF7C92 FFA468 FFD76A 86D88C 62C4EC 8294F0 C08CEC").Index())
        {
            // One edge runs down and the other comes back reversed, so the outline closes without
            // crossing itself. The extra 0.04 lets each band reach a little under the next, which
            // hides the seam: band 2 goes from 0.286 to 0.434, while band 3 starts at 0.429.
            using var band = Polygon([.. edges.Along(i / 7f), .. edges.Along((i + 1.04f) / 7).Reverse()]);
            canvas.Shape(band, color.Mix(Hex("D8C4F0"), 0.2f));
        }
        // Both usings belong to the one stroke after them. The clip keeps its wide blur on the
        // road, a fifth of the way across from the first edge.
        using (canvas.Inside(road))
        using (var gloss = Polyline([.. edges.Along(0.2f)])) canvas.ShapeLine(gloss, 60, White.WithAlpha(90), blur: 26);
        // These banks go on after the road and so lie in front of it, which makes it dip in and
        // out of the clouds.
        canvas.CloudBank(860, 230, "FCE8F6", "C8A0E2", 610, 960);
        canvas.CloudBank(1150, 460, "EEDCF6", "9C8ADE", -20, 1110);
        canvas.CloudBank(1410, 520, "ECDCF8", "8680DA", -60, 1150);
    }

    /// <summary>Somebody comes down on it, between young clouds that sleep. Two others have rained, each drop in a colour that the rainbow has left over.</summary>
    static void RainbowsEnd(SKCanvas canvas)
    {
        // The cast gives the bracketed list its type; a collection expression has none of its own,
        // and foreach would not compile without it. The same form is used for the other tables
        // here.
        foreach (var (x, y, size) in ((int, int, int)[])[(300, 1580, 26), (720, 1590, 30), (440, 1850, 34), (640, 1990, 26), (250, 2040, 30), (180, 1400, 16)])
            canvas.Spark(x, y, size, Hex("FFFDF0"));
        canvas.CloudBank(1840, 480, "FFF6FC", "A892E8", -40, 1120);
        canvas.CloudBank(2010, 560, "FFF6FC", "9486E4", -30, 1120);
        canvas.CloudBank(2240, 620, "FFF2FC", "8478DC", 60, 1000);
        // Highest of the four lower banks but painted last, so it lies in front of them where they
        // meet. The elephant and the sleepers come after it and rest on top.
        canvas.CloudBank(1500, 380, "FFF8FD", "B49CEA", -30, 1110);
        // Inside this scope (0, 0) is the point (556, 1364), and sizes shrink with it: the
        // shadow's 100 becomes 84.
        using (canvas.At(556, 1364, scale: 0.84f))
        {
            canvas.GroundShadow(0, 0, 100);
            canvas.HappyElephant();
        }
        canvas.SleepingCloud(930, 1372, 240);
        canvas.SleepingCloud(140, 1376, 200);
        canvas.CloudBank(-60, 420, "FFFFFF", "A8C0F4", 10, 1070);
        // Six of the road's seven colours, written out again, so a new colour in RainbowRoad has
        // to be repeated here to keep the match. The two clouds come afterwards and cover the tops
        // of drops that reach up to them.
        foreach (var (x, y, size, color) in ((int, int, int, string)[])
            [(76, 196, 22, "FF7C92"), (160, 238, 18, "FFA468"), (246, 190, 20, "FFD76A"), (770, 170, 16, "62C4EC"), (836, 214, 18, "86D88C"), (898, 172, 15, "C08CEC")])
            Raindrop(canvas, x, y, size, Hex(color));
        canvas.SleepingCloud(160, 140, 240);
        canvas.SleepingCloud(832, 124, 170);
    }

    /// <summary>A village that lives on a whale. The sun comes up below its belly.</summary>
    static void WhaleIsland(SKCanvas canvas)
    {
        SKPoint sun = new(660, 1130);
        canvas.Backcloth(SceneFrame.Top, SceneFrame.Bottom, Colors("2A2A80 43379A 7C50B4 C86AA4 FF9A8A FFC88C F0A894 B478B0 6C58B0 40409C"));
        canvas.Glow(sun.X, sun.Y, 900, Hex("FFF2B8", 255), Hex("FFD08A", 150), Hex("FFB080", 0));
        canvas.Rays(sun.X, sun.Y, 1500, 18, Hex("FFE6B0", 70));
        canvas.CloudBank(470, 300, "F6A8B8", "8A5AB0", 20, 1070);
        // The disc is painted before the whale, which hides its upper rim: the belly's lowest
        // point (680, 950) lands at about (659, 1000) after the move and scale below, and the
        // disc's top is at 1130 - 150 = 980.
        canvas.Disc(sun.X, sun.Y, 150, Colors("FFF6C8 FFD67A"));
        using (canvas.At(6, 88, scale: 0.96f))
        {
            Whale(canvas);
            // Positions are in the whale's own units, because the scope is still open. The feet
            // stand within the green patch that Whale paints on its back, so trees and cottages
            // move and shrink with it.
            foreach (var (x, y, height) in ((int, int, int)[])[(420, 430, 150), (890, 440, 170), (610, 400, 130)]) canvas.Tree(x, y, height, Hex("5EBE7A"));
            foreach (var (x, y, width, roof) in ((int, int, int, string)[])[(520, 420, 130, "FF7A6A"), (700, 410, 170, "7A6CE0"), (812, 440, 110, "FFB04A")])
                canvas.Cottage(x, y, width, Hex(roof), isLivedIn: true);
        }
        canvas.CloudBank(1270, 360, "FFE6B8", "E88A9C", 60, 360, 660, 960);
        canvas.CloudBank(1420, 480, "FFD4B4", "B46CA8", -20, 300, 780, 1100);
    }

    /// <summary>It follows its mother through the clouds, with a garden of its own.</summary>
    static void WhaleCalf(SKCanvas canvas)
    {
        canvas.CloudBank(1560, 380, "FFDCC8", "B070B4", 560, 900);
        canvas.CloudBank(1700, 420, "FFD8C8", "9C64B4", 60, 1080);
        // The same whale at 0.31, so about 350 wide instead of 1130. It faces right, and the turn
        // of -8 degrees lifts its head.
        using (canvas.At(60, 1108, -8, 0.31f))
        {
            Whale(canvas);
            canvas.Tree(640, 410, 210, Hex("5EBE7A"));
        }
        // From here on the banks are painted after the calf and lie in front of it; the two above
        // are behind.
        canvas.CloudBank(1850, 480, "FFD8C8", "8C5CB0", 20, 480, 1080);
        canvas.CloudBank(2030, 560, "FFC8CC", "6C50B0", 250, 840);
        canvas.CloudBank(2240, 620, "F0B0CC", "5448A8", 0, 540, 1080);
        canvas.CloudBank(20, 400, "C88AC4", "4A3A9C", -10, 1090);
        foreach (var (x, y, height, turn) in ((int, int, int, int)[])[(110, 100, 100, -8), (270, 190, 60, 6), (270, -110, 60, 6), (850, 80, 90, 7), (826, -130, 90, -5), (1000, 262, 66, 4), (900, 1290, 100, 5), (1010, 1190, 66, -6), (760, 1340, 54, 4)])
            canvas.SkyLantern(x, y, height, turn);
    }

    /// <summary>Each lake flows over into the next lower one.</summary>
    static void LakeFountain(SKCanvas canvas)
    {
        SKPoint sun = new(880, 60);
        canvas.Backcloth(SceneFrame.Top, SceneFrame.Bottom, Colors("0E5CC8 1E7CE0 3CA0F0 78C8F8 9CDCF8 6CC4EE 3CA4DC 2A8CCC"));
        canvas.Rays(sun.X, sun.Y, 1500, 18, Hex("FFFFFF", 70));
        canvas.Glow(sun.X, sun.Y, 420, White, Hex("E4F8FF", 150), Hex("C8F0FF", 0));
        canvas.CloudBank(640, 400, "FFFFFF", "9CC4F4", 1010, 660);
        canvas.CloudBank(1060, 480, "FFFFFF", "8CB8F0", 60, 1100);
        // Painted from the lowest lake up, so that each fall lies over the water it lands in. A
        // fall comes down at x + aside and must meet the lake below: the middle one at 740 - 110 =
        // 630, inside the lowest water (-30 to 710) and at foot 1236 near its level 1230; the top
        // one at 320 + 160 = 480, inside the middle water (429 to 1051). Whoever moves one lake
        // must check its neighbour.
        Lake(canvas, 340, 1230, 880, 90, 1700);
        Lake(canvas, 740, 850, 740, -110, 1236);
        Lake(canvas, 320, 490, 540, 160, 856);
        // The tree stands on the middle lake's level, 850, and the next one on the top lake's,
        // 490; they have to follow if those lakes move.
        canvas.MapleTree(940, 850, 300, Hex("FF8CB4"));
        canvas.Tree(170, 490, 250, Hex("4EB85A"));
        canvas.CloudBank(1560, 500, "FFFFFF", "86B4EE", 1080, -40);
    }

    /// <summary>There a swan brings its young home, among flowers and below the roots of yet another island.</summary>
    static void LowestLake(SKCanvas canvas)
    {
        // The water's edge rises to about y 1314 in the middle and runs past both sides of the
        // scene, so its ends do not show.
        canvas.Outline("M-40 1350C200 1300 880 1300 1120 1360V2200H-40Z", Colors("A8F0FA 4CC8EC 2298D8 186CB4 14549C"));
        // The spray sits at x 430 because the lowest fall in LakeFountain comes down there: 340 +
        // 90.
        canvas.Glow(430, 1360, 260, Hex("F4FFFF", 240), Hex("E0FAFF", 130), Hex("E0FAFF", 0));
        // Rings grow wider, lower, thinner and fainter as they leave the fall. The first is 150 by
        // 21 with alpha 190, the third 380 by 53 with alpha 100. A sixth ring would push the alpha
        // below zero before the cast to byte.
        foreach (var (i, half) in ((int[])[150, 250, 380]).Index()) canvas.OvalLine(430, 1380 + i * 22, half, half * 0.14f, 7 - i, White.WithAlpha((byte)(190 - i * 45)));
        canvas.RoseSwan(790, 1372, 210);
        foreach (var (x, size) in ((int, float)[])[(940, 0.8f), (1016, 0.7f)])
            using (canvas.At(x, 1374, scale: size)) canvas.PaddlingDuck(Hex("E8E4F4"));
        foreach (var (x, y, width) in ((int, int, int)[])[(250, 1500, 130), (700, 1560, 150), (400, 1720, 170), (400, 2040, 180)])
        {
            canvas.LotusLeaf(x, y, width, Hex("4CB868"));
            // The width also picks the colour: 130, 150 and 170 leave 10 when divided by 20 and
            // get a pink flower, 180 leaves 0 and gets the pale one. A new leaf width therefore
            // chooses a colour too.
            canvas.Blossom(x + width * 0.1f, y - width * 0.08f, width * 0.16f, Hex(width % 20 == 10 ? "FF8CC0" : "FFF0F8"));
        }
        // Kept out of the table above because it carries the frog instead of a flower; the two
        // share x 656 and must be moved together.
        canvas.LotusLeaf(656, 1886, 210, Hex("4CB868"));
        using (canvas.At(656, 1898, scale: 0.8f)) canvas.SittingFrog();
        foreach (var (x, y, width, height) in ((int, int, int, int)[])[(-150, 1560, 220, 420), (-130, 1740, 300, 520), (-80, 1930, 440, 400), (1010, 1500, 220, 420), (920, 1700, 300, 520), (760, 1960, 440, 360)])
            canvas.Leafage(SKRect.Create(x, y, width, height), 38, Hex("3CA85C"));
        // Each of these rectangles lies inside one of the leaf rectangles above, so the petals
        // have green around them. Being painted later, they stay in front of the leaves.
        foreach (var (x, y, width, height, petals) in ((int, int, int, int, string)[])
        [
            (-60, 1590, 120, 160, "FFD25A"), (-60, 1790, 190, 150, "FF7CB0"), (20, 1960, 280, 180, "FFF6FA"),
            (1030, 1540, 100, 170, "B890FF"), (960, 1760, 170, 150, "FFD25A"), (810, 1990, 260, 160, "FF7CB0"),
        ])
            canvas.Drift(SKRect.Create(x, y, width, height), 23, Hex(petals), Hex(petals).Lighter(0.4f));
        foreach (var (x, y, width) in ((int, int, int)[])[(-140, -330, 330), (840, -320, 380)]) canvas.Leafage(SKRect.Create(x, y, width, 190), 36, Hex("3CA85C"));
        // Each vine starts at y -200 within one of the two clumps of leaves just painted, three in
        // the left and three in the right, so that it seems to grow out of them.
        foreach (var vine in (string[])["M10-200C80-100 20 0 70 140", "M60-200C130-130 110-70 160 10", "M140-220C220-190 200-140 250-90", "M1080-200C1000-100 1070 0 1016 190", "M1010-200C940-130 980-60 930 20", "M900-220C860-180 890-150 850-100"])
            canvas.Climber(vine, 38, Hex("4CB85A"), Colors("FF8CC0 FFF0F8"));
    }

    /// <summary>Seen from a ship's bow: it sails straight into the sun.</summary>
    static void IntoTheSunset(SKCanvas canvas)
    {
        SKPoint sun = new(540, 600);
        canvas.Backcloth(SceneFrame.Top, SceneFrame.Bottom, Colors("4E1A74 8A2A80 D84470 FF7A50 FFAC50 F8806C C04C84 7C3890 4A2C80 36246C"));
        canvas.Rays(sun.X, sun.Y, 1500, 20, Hex("FFE08A", 80));
        canvas.Glow(sun.X, sun.Y, 640, Hex("FFF0A0", 255), Hex("FFC860", 140), Hex("FFB050", 0));
        canvas.Disc(sun.X, sun.Y, 210, Colors("FFF4B0 FFD060 FF9E50"));
        // The tree is measured from its island, so both shrink together: a width of 300 gives a
        // tree of 180, set 30 left of the middle.
        foreach (var (x, y, width) in ((int, int, int)[])[(150, 560, 300), (950, 500, 240), (350, 420, 110)])
        {
            canvas.SkyIsland(x, y, width, 0.9f, Hex("C0587C"), Hex("7A3080"), Hex("C04880", 110));
            canvas.MapleTree(x - width * 0.1f, y, width * 0.6f, Hex("E0507C"));
        }
        canvas.CloudBank(820, 260, "FFE09A", "F07A62", 30, 210, 400, 680, 860, 1050);
        canvas.CloudBank(930, 360, "FFC88A", "D85878", 40, 1040);
        canvas.CloudBank(1080, 440, "FFB090", "A84488", -20, 1100);
        // Distance is told by size and height together: the ship at 0.7 has its waterline at 930,
        // this one at 1 has it at 1010, and the nearest, at 1.16, has it at 1326. Clouds painted
        // between them keep them apart.
        SkyShip(canvas, 170, 1010, 1, Hex("E8607C"));
        SkyShip(canvas, 850, 930, 0.7f, Hex("F0785C"));
        canvas.CloudBank(1100, 240, "FFB090", "B44C88", 110, 240);
        canvas.CloudBank(980, 170, "FFC088", "D0587C", 800, 900);
        canvas.SkyIsland(170, 1226, 300, 0.6f, Hex("C86C70"), Hex("8A3C80"), Hex("FFB080", 40));
        canvas.MapleTree(80, 1224, 190, Hex("F0604C"));
        canvas.Cottage(196, 1228, 130, Hex("FFB050"), isLivedIn: true);
        SkyShip(canvas, 890, 1326, 1.16f, Hex("FFC070"));
        canvas.CloudBank(1420, 230, "F89A9A", "8C3C90", 820, 950);
        canvas.CloudBank(1440, 420, "F89A9A", "7C3890", -60, 1140);
    }

    /// <summary>The lookout has seen where it goes, and now looks at whoever steers.</summary>
    static void ShipsBow(SKCanvas canvas)
    {
        canvas.CloudBank(1580, 460, "F08C98", "6A3088", -20, 1100);
        canvas.CloudBank(1780, 520, "D87898", "54287C", -40, 1120);
        using SKPath deck = Svg("M540 1340C765 1390 1040 1650 1190 2240H-110C40 1650 315 1390 540 1340Z"), rail = Svg("M-110 2240C40 1640 320 1380 540 1330C760 1380 1040 1640 1190 2240");
        // The deck is a closed shape, while the rail is an open line along the same edge, 10
        // higher at the bow, so that Railing can measure it from end to end. Change one curve and
        // the other has to follow.
        canvas.Shape(deck, Colors("F0A060 B8604C 7A3850 542850"));
        using (canvas.Inside(deck))
        {
            // Seams fan out from the bow to give depth: the outermost start only 80 from the
            // middle, at x 460 and 620, and end 880 from it, at -340 and 1420. The clip cuts off
            // what runs over the deck's edge.
            for (var i = -8; i <= 8; i++) canvas.Curve($"M{540 + i * 10} 1330Q{540 + i * 90} 1600 {540 + i * 110} 2200", 4, Hex("54204C", 150));
            canvas.Glow(540, 1340, 460, Hex("FFD080", 220), Hex("FFB060", 90), Hex("FFB060", 0));
            // A stroke lies half on each side of its path; inside the clip just the inner half is
            // left, as a shadow along the rail.
            canvas.ShapeLine(deck, 60, Hex("3A1448", 150), blur: 18);
        }
        Railing(canvas, rail);
        // Stands at the rail's foremost point, (540, 1330), and is painted after it, so the rail
        // passes behind.
        using (canvas.At(540, 1328, scale: 1.36f)) canvas.Chipmunk();
        SteeringWheel(canvas, 540, 2120, 240);
        // The hem begins at the corner's height, -250, so the sail's upper edge is level. The
        // numbers at the end are shares of the hem's length, one for each lantern.
        Sail(canvas, new(-30, -250), "M430-250C390-80 220 130-30 230", 0.62f, 0.86f);
        Sail(canvas, new(1110, -250), "M720-250C760-90 900 60 1110 120", 0.72f);
    }

    /// <summary>The moon is a harbour, and a village lives in its bend.</summary>
    static void MoonHarbour(SKCanvas canvas)
    {
        canvas.Backcloth(SceneFrame.Top, SceneFrame.Bottom, Colors("0C1048 141C64 20308C 3044A8 4858BC 444CB0 303894 20246C"));
        canvas.Stars(new(0, SceneFrame.Top, 1080, 1100), 190);
        canvas.Glow(560, 760, 800, Hex("90A0FF", 130), Hex("7088F4", 70), Hex("6070E0", 0));
        using var moon = Svg("M250 330C40 540 60 920 320 1100C580 1270 900 1170 1010 910C900 980 640 1000 450 840C310 710 260 520 250 330Z");
        // The blurred stroke goes under the moon, so its outer half is left as a halo. The same
        // outline is drawn once more inside the clip below, where the inner half is left as a lit
        // rim.
        canvas.ShapeLine(moon, 60, Hex("FFE6A0", 90), blur: 30);
        canvas.Shape(moon, Colors("FFE9A8 F8C878 E8A070 C87C88"));
        using (canvas.Inside(moon))
        {
            foreach (var (x, y, half) in ((int, int, int)[])[(200, 640, 46), (290, 860, 64), (230, 760, 26), (470, 1060, 74), (640, 1110, 44), (860, 1070, 54)])
            {
                // A crater is a dark oval with a smaller, lighter one pushed to the lower right.
                // For half 64 the dark rim is nearly 17 wide on the left and little more than 1 on
                // the right.
                canvas.Oval(x, y, half, half * 0.8f, Hex("C87858", 130), blur: 3);
                canvas.Oval(x + half * 0.12f, y + half * 0.14f, half * 0.86f, half * 0.66f, Hex("F0B070"), blur: 3);
            }
            canvas.ShapeLine(moon, 70, Hex("FFF4C8", 150), blur: 24);
        }
        // The feet follow the moon's inner curve, which passes through about (760, 961) halfway
        // along. If the moon's path changes, these heights have to be set anew.
        foreach (var (x, y, width, roof) in ((int, int, int, string)[])[(560, 920, 150, "E0607C"), (700, 958, 190, "5C6CD8"), (850, 968, 140, "3CA0A8")])
            canvas.Cottage(x, y, width, Hex(roof), isLivedIn: true);
        // Hung between the moon's two tips, near (250, 330) and (1010, 910).
        canvas.LanternString(new(256, 344), new(1000, 912), -60, 74, Colors("FF9A5A FFD25A FF7C9C"));
        SkyShip(canvas, 800, 316, 1, Hex("FF9A7A"));
        canvas.CloudBank(420, 200, "A8ACF0", "3E48A4", 740, 870);
        canvas.CloudBank(1320, 460, "9CA4EC", "3A3C98", 0, 420, 1060);
        canvas.CloudBank(1490, 520, "8890E0", "2C3088", 200, 860);
    }

    /// <summary>Mice have set sail: from down here it looks like cheese.</summary>
    static void MouseFleet(SKCanvas canvas)
    {
        // Both ships share the waterline 1356. They go first, so the banks that follow can cover
        // their hulls.
        MouseShip(canvas, 770, 1356, 1.3f, Hex("FFB45A"));
        MouseShip(canvas, 220, 1356, 0.9f, Hex("FF8CA8"));
        canvas.CloudBank(1500, 340, "98A0EC", "4448A4", 210, 830);
        canvas.CloudBank(1560, 400, "98A0EC", "383C98", 130, 620, 1010);
        canvas.CloudBank(1700, 440, "8890E0", "30348C", -30, 400, 860);
        canvas.CloudBank(1860, 460, "949CE8", "2C3088", 260, 800);
        canvas.CloudBank(1960, 520, "7C84D8", "242878", -20, 540, 1100);
        canvas.CloudBank(2200, 620, "6870C8", "1C2068", 200, 860);
        canvas.CloudBank(20, 360, "6C78CC", "1C2470", 0, 1090);
        foreach (var (x, y, size) in ((int, int, int)[])[(70, 130, 34), (190, 30, 24), (300, -90, 20), (1010, 110, 36), (900, 20, 24), (800, -110, 20)]) canvas.HangingStar(x, y, size);
    }

    /// <summary>Its captain stands where the view is best.</summary>
    static void MouseShip(SKCanvas canvas, float x, float y, float size, SKColor sail)
    {
        // SkyShip undoes its own move before it returns, so the same move is made again for the
        // captain.
        SkyShip(canvas, x, y, size, sail);
        using var place = canvas.At(x, y, scale: size);
        // The lower edge of this clip repeats the curve of SkyShip's gunwale, from (112, -50) to
        // (40, -18), in the other direction. The mouse is cut off along it and seems to stand
        // inside the hull; a new hull shape needs a new clip.
        using var aboard = Svg("M-40-260H220V40H122L112-50Q84-20 40-18H-40Z");
        using var clip = canvas.Inside(aboard);
        using (canvas.At(64, -6)) canvas.HungryMouse();
    }

    static void RainbowCastle(SKCanvas canvas, float x, float y)
    {
        using var place = canvas.At(x, y);
        // Heights count upwards from the foot, so they turn negative in the paths. The first tower
        // has its middle at -134 + 28 = -106 and the tip of its roof at -96 - 74 = -170. The last
        // entry, with roof 0, is the wall: it gets no roof or flag and comes last to stand before
        // the towers.
        foreach (var (left, height, width, roof) in ((int, int, int, int)[])[(-134, 96, 56, 74), (82, 116, 60, 80), (-52, 196, 54, 96), (10, 158, 48, 76), (-84, 88, 172, 0)])
        {
            canvas.Across($"M{left} 0V{-height}H{left + width}V0Z", "FFF4E4 FFDCE0 D8A0CC 9C78C0");
            if (roof == 0) continue;
            var (middle, tip) = (left + width / 2, -height - roof);
            canvas.Across($"M{left - 12} {-height}L{middle} {tip}L{left + width + 12} {-height}Z", "FF9AB0 F0608E A84498");
            canvas.Straight(middle, tip, middle, tip - 30, 4, Hex("8A4A90"));
            canvas.Outline($"M{middle} {tip - 32}q24-6 38 8q-18 8-38 10Z", Hex("FFD25A"));
        }
        // The arc's radius, 28, is half the gate's width, which makes a half circle. The gate ends
        // 6 below the castle's foot, at y 636 in RainbowRoad, and the road begins at 640.
        canvas.Outline("M-28 6V-40A28 28 0 0 1 28-40V6Z", Colors("FFF6C0 FFC860"));
        // The windows sit at the middles of the four towers (-25, 34, -106 and 112), so they must
        // be moved along with the table above.
        foreach (var (windowX, windowY) in ((int, int)[])[(-25, -152), (34, -120), (-106, -66), (112, -80)]) canvas.Box(Around(windowX, windowY, 16, 28), 8, Hex("FFE07A"));
    }

    static void Raindrop(SKCanvas canvas, float x, float y, float size, SKColor color)
    {
        // The glow uses the scene's units and has to come before the scale: for size 22 it reaches
        // 57. The drop itself is drawn for size 20, so the same 22 scales it by 1.1.
        canvas.Glow(x, y, size * 2.6f, White.WithAlpha(100));
        using var place = canvas.At(x, y, scale: size / 20);
        canvas.Outline("M0-38C8-16 20-4 20 10A20 20 0 0 1-20 10C-20-4-8-16 0-38Z", color.Lighter(0.7f), color, color.Mix(Sunlight.Plum, 0.15f));
        canvas.Oval(-8, 8, 4, 8, White.WithAlpha(220), blur: 1);
    }

    /// <summary>1130 wide. It swims to the right, and dreams.</summary>
    static void Whale(SKCanvas canvas)
    {
        using SKPath body = Svg("M952 470C1050 510 1100 620 1062 730C1020 850 880 950 680 950C430 950 250 830 160 650C110 550 96 470 92 380L150 372C200 450 260 480 340 470C520 420 780 410 952 470Z"),
            belly = Svg("M1100 690C960 740 820 720 700 760C560 800 430 860 240 760L300 1000H1100Z");
        // The tail is painted before the body, which then covers the place where the two join.
        canvas.Outline("M122 400C60 370-30 350-60 230C30 222 100 262 124 318C140 250 214 190 306 206C296 300 214 372 148 404Z", Colors("7CA8E4 3E5CB0"));
        canvas.Shape(body, Colors("5C94D8 4878C8 4A62B8 6A5AB0"));
        using (canvas.Inside(body))
        {
            // The belly's outline runs out beyond the body on purpose of the clip, which gives it
            // the body's own edge.
            canvas.Shape(belly, Colors("F6B0A8 FFC69A FFDCA0"));
            for (var i = 0; i < 7; i++)
            {
                // Grooves draw together towards the tail: seven of them start 34 apart at the
                // chin, from 730 to 934, and end 20 apart, from 800 to 920.
                using var groove = Svg($"M1100 {730 + i * 34}C960 {776 + i * 34} 820 {760 + i * 32} 700 {800 + i * 28}C560 {840 + i * 22} 430 {890 + i * 16} 260 {800 + i * 20}");
                canvas.ShapeLine(groove, 7, Hex("C46A90", 130));
            }
            canvas.ShapeLine(body, 30, Hex("FFD8A0", 120), blur: 14);
        }
        using SKPath smile = Svg("M1050 698C990 724 930 722 880 690"), lid = Svg("M906 622Q936 652 968 624");
        canvas.ShapeLine(smile, 10, Hex("34408C"));
        canvas.ShapeLine(lid, 11, Hex("2A2A70"));
        canvas.Oval(900, 676, 34, 20, Hex("FF8AA0", 150), blur: 6);
        canvas.Outline("M656 790C610 900 510 980 400 990C410 890 460 800 550 750C600 730 660 750 656 790Z", Colors("5A88D0 3E50A8"));
        // Painted last and outside the clip, because the green rises above the back: its top is
        // near y 380, the back's near 429. WhaleIsland and WhaleCalf plant things on this patch.
        canvas.Outline("M300 486C360 410 470 380 600 380C760 376 880 420 962 486C940 520 900 500 872 530C840 500 800 506 770 536C720 500 690 500 640 534C590 500 560 506 520 538C470 500 440 506 410 524C370 500 330 512 300 486Z",
            Colors("9CD87A 4EA886 2E7A8E"));
    }

    /// <summary>An island that is mostly water, which runs over its rim, aside from its middle, and falls down to its foot.</summary>
    static void Lake(SKCanvas canvas, float x, float y, float width, float aside, float foot)
    {
        canvas.SkyIsland(x, y, width, 0.75f, Hex("64C85A"), Hex("A88CC0"), White.Clear());
        // The bank is a little larger than the water and 6 higher, so it shows mainly at the far
        // side: for a width of 880 about 13 at the back and 1 at the front.
        canvas.Oval(x, y - 6, width * 0.43f, width * 0.06f, Hex("2E9E6A"));
        canvas.Oval(x, y, width * 0.42f, width * 0.052f, Hex("3CC4E8"));
        canvas.Oval(x - width * 0.1f, y - 2, width * 0.25f, width * 0.02f, Hex("C8F8FF", 190), blur: 4);
        // The middle of the fall and half its breadth at the rim. For the lowest lake that is 430
        // and 88, and the foot is a quarter wider, 110 to each side.
        float spring = x + aside, half = width * 0.1f;
        // The upper bends are pulled towards y + 90 and the lower ones towards foot - 60, so the
        // foot has to lie more than 150 below the lake for the sides to fall smoothly. The three
        // falls here drop 366 to 470.
        using var fall = Svg($"M{spring - half} {y + 8}Q{spring} {y - 12} {spring + half} {y + 8}C{spring + half * 1.2f} {y + 90} {spring + half * 1.1f} {foot - 60} {spring + half * 1.25f} {foot}H{spring - half * 1.25f}C{spring - half * 1.1f} {foot - 60} {spring - half * 1.2f} {y + 90} {spring - half} {y + 8}Z");
        canvas.Shape(fall, Colors("5CD0F0 8CE4FA 6CD0F4 B8F0FC"));
        // Five streaks spread with the fall: the outer ones end 1.24 halves from the middle, just
        // within the 1.25 of its edge. They also start later, at y + 68 against y + 20 in the
        // middle, where the water bends over the rim.
        using (canvas.Inside(fall))
            for (var i = -2; i <= 2; i++) canvas.Straight(spring + i * half * 0.5f, y + 20 + i * i * 12, spring + i * half * 0.62f, foot, half * 0.16f, White.WithAlpha(150));
        // Spray comes last, to soften the fall's straight lower end.
        canvas.Glow(spring, foot, half * 2.6f, Hex("F4FFFF", 230), Hex("E0FAFF", 110), Hex("E0FAFF", 0));
    }

    /// <summary>Its posts grow towards whoever steers.</summary>
    static void Railing(SKCanvas canvas, SKPath rail)
    {
        using var sill = Svg("M20 2240C130 1700 350 1470 540 1410C730 1470 950 1700 1060 2240");
        using SKPathMeasure above = new(rail), below = new(sill);
        canvas.Rod(sill, 22, Hex("A8503E"));
        // Posts join equal shares of the two curves, so rail and sill must both run from left to
        // right, or the posts would cross. The shares go from 0.05 to 0.95; the limit 0.97 leaves
        // room for rounding in the repeated sum and keeps the very end free.
        for (var share = 0.05f; share < 0.97f; share += 0.05f)
        {
            above.GetPosition(above.Length * share, out var head);
            below.GetPosition(below.Length * share, out var foot);
            // Thickness follows the height of the post's head: 8 at the bow, y 1330, and about 35
            // at y 2240, nearest to the viewer.
            canvas.Rod(head.X, head.Y, foot.X, foot.Y, 8 + (head.Y - 1330) * 0.03f, Hex("E88A58"));
        }
        // The rail goes over the heads of the posts and hides where they end.
        canvas.Rod(rail, 40, Hex("D8744E"));
        using (canvas.At(0, -12)) canvas.ShapeLine(rail, 5, Hex("FFDC90"));
    }

    static void SteeringWheel(SKCanvas canvas, float x, float y, float radius)
    {
        using var place = canvas.At(x, y);
        canvas.Oval(20, 30, radius * 1.1f, radius * 1.1f, Hex("2A0C3C", 120), blur: 20);
        // Ten spokes, 36 degrees apart. For radius 240 each runs from 48 to about 307, and its
        // thicker grip starts at about 269, outside the hoop.
        for (var turn = 0; turn < 360; turn += 36)
        {
            SKPoint inner = OnCircle(0, 0, radius * 0.2f, turn + 18), outer = OnCircle(0, 0, radius * 1.28f, turn + 18), grip = OnCircle(0, 0, radius * 1.12f, turn + 18);
            canvas.Rod(inner.X, inner.Y, outer.X, outer.Y, 18, Hex("E08C54"));
            canvas.Rod(grip.X, grip.Y, outer.X, outer.Y, 30, Hex("FFB868"));
        }
        canvas.Hoop(radius, 46, Hex("C8643E"));
        canvas.Hoop(radius, 10, Hex("FFD070"));
        // The hub's radius, 0.26, is larger than the 0.2 at which the spokes begin, so it covers
        // their inner ends; it has to be painted after them.
        canvas.Ball(0, 0, radius * 0.26f, Hex("FFE08A"), Hex("B8603A"));
    }

    /// <summary>The sun shines through its cloth, strongest at the hem, on which lanterns hang.</summary>
    static void Sail(SKCanvas canvas, SKPoint corner, string hem, params float[] lanterns)
    {
        using SKPath rope = Svg(hem), sail = Svg($"{hem}L{corner.X} {corner.Y}Z");
        using var way = new SKPathMeasure(rope);
        canvas.Shape(sail, Colors("8A2C70 D04C6C FF9460"));
        using (canvas.Inside(sail))
        {
            // Five stripes start at 0.06, 0.28, 0.5, 0.72 and 0.94 of the hem and run together at
            // the corner. The last would end at 1.05; the path measure holds that at the hem's
            // end.
            for (var share = 0.06f; share < 1; share += 0.22f)
            {
                way.GetPosition(way.Length * share, out var from);
                way.GetPosition(way.Length * (share + 0.11f), out var to);
                using var stripe = Polygon(corner, from, to);
                canvas.Shape(stripe, Hex("FFD0A0", 150));
            }
            canvas.ShapeLine(rope, 120, Hex("FFE0A0", 150), blur: 34);
        }
        // Drawn after the clip has ended, so the rope keeps its full thickness, half of it outside
        // the cloth.
        canvas.Rod(rope, 13, Hex("FFD8A0"));
        foreach (var share in lanterns)
        {
            way.GetPosition(way.Length * share, out var hook);
            canvas.TasselLantern(hook.X, hook.Y, 100, Hex("FF8A4A"));
        }
    }

    /// <summary>(x, y) is its waterline, where it lies in the clouds; 210 wide. It carries a light.</summary>
    static void SkyShip(SKCanvas canvas, float x, float y, float size, SKColor sail)
    {
        using var place = canvas.At(x, y, scale: size);
        canvas.Glow(0, -70, 170, Hex("FFD890", 120), Hex("FFC070", 40), Hex("FFC070", 0));
        // The shorter mast is painted first, so the taller one's sail passes in front. For height
        // 140 the pole reaches to -156, the cloth from -140 down to -34, and the flag flies from
        // the pole's top.
        foreach (var (mast, height) in ((int, int)[])[(-34, 140), (26, 170)])
        {
            canvas.Rod(mast, 0, mast, -height - 16, 5, Hex("A8604C"));
            canvas.Outline($"M{mast - 30} {-height}H{mast + 22}Q{mast + 56} {-height * 0.65f} {mast + 34} -34H{mast - 36}Q{mast - 4} {-height * 0.6f} {mast - 30} {-height}Z", sail.Lighter(0.6f), sail, sail.Mix(Sunlight.Plum, 0.3f));
            canvas.Outline($"M{mast} {-height - 16}q22-10 36 2q-16 6-36 10Z", Hex("FFD25A"));
        }
        // The hull comes after the masts and hides their feet at y 0. It runs from -98 to 112,
        // which makes the width of 210.
        canvas.Outline("M-98-34Q-40-14 40-18Q84-20 112-50Q108 6 70 30H-56Q-92 14-98-34Z", Colors("E08C5C A84E58 5A2A64"));
        // Repeats the hull's upper edge point for point. MouseShip clips along the right part of
        // the same curve, so three places have to change together.
        canvas.Curve("M-98-34Q-40-14 40-18Q84-20 112-50", 8, Hex("FFC880"));
        foreach (var port in (int[])[-50, -16, 18, 52]) canvas.Disc(port, 2, 6, Hex("FFE890"));
        canvas.TasselLantern(-92, -82, 40, Hex("FFB04A"));
    }
}

/*
 * Paints five jungle scenes and lists them as backgrounds, each made of two drawing methods: one
 * for the scene itself, from the sky or ground to the far trees, and one for the figures and
 * leaves before it. The methods share the canvas they are handed and four fixed colours, and keep
 * nothing between calls. They paint from back to front, so the order of calls is the order of
 * depth. The picture is 1080 wide with its middle at x = 540, and y grows downwards. Random
 * numbers come from fixed seeds, so that a scene can repeat itself.
 */
using Velmora.Game.Merge;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>
/// The jungle as those see it who can fly: falls like a parrot's tail, the sky between the palms, a river that is a snake, a sun that
/// is the heart of a flower, and a nest for the moon.
/// </summary>
static class ParrotTreetops
{
    /// <summary>
    /// Static fields are set in the order in which they are written, so the colours below are still
    /// unset while this array is built. The painters are handed over here as delegates; one that
    /// ran during this initialisation would see default colours.
    /// </summary>
    public static readonly Background[] All =
    [
        new(FeatherFalls, MacawAndFrog),
        new(SkyAmongPalms, FrogInHammock),
        new(SnakeRiver, MacawsOverClouds) { SmallTop = 240 },
        new(FlowerSun, LeopardOnRiver),
        new(MoonNest, MonkeyAndFireflies) { SmallTop = 230 },
    ];

    static readonly SKColor Leaf = Hex("34B060"), DeepLeaf = Hex("14807C"), Night = Hex("0C2C5C"), Cream = Hex("FFF6E4");

    /// <summary>All colours of a macaw fall into one pool.</summary>
    static void FeatherFalls(SKCanvas canvas)
    {
        canvas.Backcloth(SceneFrame.Top, 600, Colors("0C80B0 2CB0C4 84D8BC F8DC90"));
        canvas.Rays(540, 290, 1000, 18, Hex("FFFBD0", 90));
        canvas.Glow(540, 290, 440, Hex("FFF8D0"), Hex("FFE890", 190), Hex("FFE890", 0));
        canvas.Hill(new(350, 40, 1.2f), Hex("8CD08C"), Hex("1C8C80"), edge: 0);
        // The rock starts at 380, while the sky reaches down to 600, and it ends at 1300, 90 below
        // the top of the pool. The overlaps leave no unpainted strip between the layers.
        canvas.Box(new(0, 380, 1080, 1300), 0, Hex("2C8C7C"), Hex("145C70"));
        foreach (var side in (int[])[-1, 1])
            for (var i = 0; i < 9; i++)
            {
                // The clumps step down the rock from y = 390 to 1222 and drift outwards, odd ones
                // 40 further so that the edge isn't straight: x is 70 and 1010 for i = 0, but -54
                // and 1134 for i = 7. The share of DeepLeaf grows from 0.15 to 0.95 on the way.
                var trees = Around(540 + side * (470 + i * 12 + i % 2 * 40), 390 + i * 104, 420 + i % 3 * 60, 250);
                canvas.Leafage(trees, 40 + i * 2, Hex("7CCC5C").Mix(DeepLeaf, 0.15f + i * 0.1f));
            }
        Pool(canvas);
        foreach (var (x, y, width) in ((int, int, int)[])[(-20, 1240, 260), (150, 1216, 180), (1090, 1250, 280), (930, 1220, 170)])
        {
            canvas.Oval(x, y + 40, width * 0.6f, 22, Hex("0C4C6C", 130), blur: 10);
            canvas.Leafage(Around(x, y, width, 110), 26, Hex("5CB85C").Mix(DeepLeaf, 0.4f));
        }
        // From the outer pair to the middle: i = 0 leaves the rock 170 either side of 540 and ends
        // 420 either side at y = 1130, while i = 5 falls straight down to 1310, both sides in one
        // place. A feather is 156 wide and the tips are 84 apart, so the later, inner ones lie
        // over the outer.
        foreach (var (i, color) in Colors("4C74E0 2CA8CC 44B87C F8C850 FC9858 F05C6C").Index())
            foreach (var side in (int[])[-1, 1]) WaterFeather(canvas, 540 + side * (5 - i) * 34, 540 + side * (5 - i) * 84, 364, 1130 + i * 36, 78, color);
        for (var i = -5; i <= 5; i++)
        {
            // Foam for the eleven places where a tip meets the pool. The steps of 84 and 36 are
            // those of the feathers above, and y is 4 above the tip (1306 against 1310 in the
            // middle, 1126 against 1130 at the ends), so change both together.
            float x = 540 + i * 84, y = 1306 - Math.Abs(i) * 36;
            canvas.Oval(x, y, 74, 20, Hex("E8FFF8", 110), blur: 12);
            for (var ring = 1; ring < 4; ring++) canvas.OvalLine(x, y + ring * 8, 50 + ring * 22, 12 + ring * 7, 4, Hex("E8FFF8", (byte)(150 - ring * 36)));
        }
    }

    static void MacawAndFrog(SKCanvas canvas)
    {
        LeafyCorner(canvas);
        using (canvas.Mirrored()) LeafyCorner(canvas);
        using (var perch = Svg("M-40 220Q110 160 270 188")) canvas.Rod(perch, 24, Hex("A06C58"));
        using (canvas.At(170, 182, scale: 0.74f)) canvas.Macaw();
        foreach (var (x, y, width) in ((int, int, int)[])
            [(60, 1590, 230), (1030, 1570, 200), (800, 1376, 230), (423, 1886, 230), (800, 1960, 240), (640, 2090, 260)])
            canvas.LotusLeaf(x, y, width, Leaf);
        // The frog has the very spot of the third lotus leaf, and the blossom below nearly that of
        // the fourth. They have to move with their leaves and be drawn after them.
        using (canvas.At(800, 1376, scale: 1.4f)) canvas.SittingFrog();
        canvas.Blossom(430, 1876, 36, Hex("FF8CC0"));
        LeafyFoot(canvas, Leaf.Mix(DeepLeaf, 0.4f));
    }

    /// <summary>Whoever lies in the hammock has it for a window.</summary>
    static void SkyAmongPalms(SKCanvas canvas)
    {
        SKPoint sky = new(540, 700);
        // One plain colour, the same as the last of the glow that follows, so that no rim shows
        // where the glow ends at 1250.
        canvas.Backcloth(SceneFrame.Top, SceneFrame.Bottom, Colors("0C6C8C 0C6C8C"));
        canvas.Glow(sky.X, sky.Y, 1250, Colors("A8ECF0 80DCF0 48BCEC 2898D8 1478A8 0C6C8C"));
        canvas.Rays(sky.X, sky.Y, 1200, 14, Hex("FFFFF0", 60));
        foreach (var (x, y, size, turn) in ((int, int, float, int)[])[(470, 560, 0.9f, -14), (640, 720, 1.2f, 10), (480, 830, 0.7f, 4)])
            using (canvas.At(x, y, turn, size)) canvas.FlyingParrot(Hex(size > 1 ? "FF5A4E" : "FFC43C"), 30, -8);
        foreach (var (count, reach, green) in ((int, float, SKColor)[])[(9, 1.5f, DeepLeaf), (8, 1.06f, Hex("8CD04C"))]) // the tallest last
            for (var i = 0; i < count; i++)
            {
                // Adding reach before dividing the circle turns the two rings against each other:
                // the first starts at 1.5 * 40 = 60 degrees, the second at 1.06 * 45 = 47.7.
                var turn = (i + reach) * 360 / count;
                // The foot lies three times as far from the sky's middle as the ring's reach, well
                // outside the picture, so the trunks seem to rise towards one point overhead. The
                // 4 degrees between foot and crown keep them from being quite radial.
                SKPoint crown = Upwards(reach * (1 + i % 3 * 0.1f), turn), foot = Upwards(reach * 3, turn + 4);
                canvas.Rod(foot.X, foot.Y, crown.X, crown.Y, 44, Hex("C08C64"));
                // Eleven fronds 33 degrees apart reach 330, which leaves 30 for the last gap, so
                // the crown closes evenly. Adding i * 11 keeps neighbouring crowns from looking
                // alike.
                for (var frond = 0; frond < 11; frond++) canvas.JungleLeaf(crown.X, crown.Y, 270, frond * 33 + i * 11, 0.2f, green.Mix(Leaf, i % 3 * 0.3f), JungleLeafCut.Palm);
            }
        canvas.Falloff(sky, 1700, "FFFFFF FFFFFF D8ECE8 8CB4C8 4C7CA8");

        SKPoint Upwards(float reach, float turn)
        {
            // A unit circle stretched to 460 by 640 about the sky's middle, because the picture is
            // taller than it is wide. A reach of 1 therefore lies 460 to the side, but 640 above
            // or below.
            var spot = OnCircle(0, 0, reach, turn);
            return new(sky.X + spot.X * 460, sky.Y + spot.Y * 640);
        }
    }

    static void FrogInHammock(SKCanvas canvas)
    {
        foreach (var (x, y, turn, size, coat) in ((int, int, int, float, string)[])
            [(166, 140, -12, 1.25f, "FF5A4E"), (940, 234, 8, 0.9f, "3C8CF4")])
            using (canvas.At(x, y, turn, size)) canvas.FlyingParrot(Hex(coat), 30, -8);
        Hammock(canvas);
        using (canvas.At(700, 1374, -4, 1.5f)) canvas.SittingFrog();
    }

    /// <summary>As wide as the picture, for whoever looks lies in it.</summary>
    static void Hammock(SKCanvas canvas)
    {
        // The upper edge hangs from 1245 at both sides to 1380 in the middle, and its ends lie 40
        // outside the picture so that they can't be seen.
        using var cloth = Svg("M-40 1245Q200 1380 540 1380T1120 1245V2240H-40Z");
        using (canvas.At(0, -14)) canvas.ShapeLine(cloth, 30, Night.WithAlpha(120), blur: 16);
        using (canvas.Inside(cloth))
        {
            // Each pass paints the whole cloth again, further down, and leaves a band of the one
            // before it uncovered; the order can't be turned round. The offsets are 0, 39, 84 and
            // so on to 759, so the bands widen from 39 to 99 towards the viewer.
            foreach (var (i, color) in Colors("F86C7C FFC860 F86C7C 34C0AC FFF0C8 34C0AC 8C70E0 FFC860 8C70E0 F86C7C FFF0C8 F86C7C").Index())
                using (canvas.At(0, i * (36 + i * 3)))
                {
                    canvas.Shape(cloth, color.Mix(Sunlight.Plum, i * 0.03f));
                    canvas.Stitch(cloth, 5, color.Lighter(0.45f).WithAlpha(170));
                }
            foreach (var x in (int[])[-60, 170, 390, 690, 910, 1140])
            {
                // The folds draw together towards the viewer: one that starts at x = -60 ends at
                // 180, one that starts at 1140 ends at 900.
                using var fold = Svg($"M{x} 1200Q{x} 1700 {540 + (x - 540) * 0.6f} 2240");
                canvas.ShapeLine(fold, 90, Sunlight.Plum.WithAlpha(80), blur: 36);
            }
        }
        // Drawn after the clip is lifted, so that the line keeps its outer half as well.
        canvas.ShapeLine(cloth, 9, Hex("FFF0C8"));
    }

    /// <summary>It has found the way to the sea, and smiles.</summary>
    static void SnakeRiver(SKCanvas canvas)
    {
        canvas.Backcloth(SceneFrame.Top, SceneFrame.Bottom, Colors("3C2C78 3C2C78"));
        // The seed fixes the wood, but so does the order of the draws: a width and then a colour
        // for each tree. One more call in the loop would change the trees that follow.
        var chance = new Random(4);
        var trees = Colors("8458CC A468DC 6C50C0 9C60D4 4C78B8 D07CC8");
        using (canvas.Dimmed(Hex("A468E8"))) // a low sun
            for (var i = 0; i < 100; i++)
            {
                // Steps of 0.618, taken modulo 1, spread the trees without clumps or visible
                // columns: x is -50, then about 679, then 228. Rows go down by 25, so a nearer
                // tree covers the one behind.
                float width = chance.Next(230, 380), x = i * 0.618f % 1 * 1180 - 50, y = -260 + i * 25;
                canvas.Oval(x + 24, y + 40, width * 0.5f, width * 0.36f, Hex("1C1450", 130), blur: 16);
                canvas.Leafage(Around(x, y, width, width * 0.76f), 33, trees[chance.Next(trees.Length)]);
            }
        // The path runs from the neck at (330, 1240) up and out of the picture. SnakesHead sits at
        // nearly the same point and is drawn last to hide the blunt start.
        using var river = Svg("M330 1240C560 1170 900 1200 900 990S180 800 190 610S880 430 870 220S420 10 430-300");
        canvas.ShapeLine(river, 196, Hex("1C1450", 160), blur: 22);
        // The same path from the widest stroke to the narrowest, so what remains of each is its
        // border: the first shows (170 - 148) / 2 = 11 on either side.
        foreach (var (width, color, blur) in ((int, string, int)[])
            [(170, "FFE8A8", 0), (148, "E87838", 0), (124, "F8A03C", 10), (70, "FFCC5C", 14)])
            canvas.ShapeLine(river, width, Hex(color), blur);
        using var way = new SKPathMeasure(river);
        // The pattern begins 190 along the path, clear of the head.
        for (var along = 190f; along < way.Length; along += 124)
        {
            way.GetPositionAndTangent(along, out var spot, out var ahead);
            // The tangent gives the angle, so that in local coordinates x runs along the river and
            // y across it.
            using var place = canvas.At(spot.X, spot.Y, float.RadiansToDegrees(MathF.Atan2(ahead.Y, ahead.X)));
            canvas.Soft("M-50 0Q-14-14 0-46Q14-14 50 0Q14 14 0 46Q-14 14-50 0Z", Hex("E85C48"), 8);
            canvas.Oval(0, 0, 15, 13, Hex("FFE890"));
            // 62 is half the step of 124, which puts this pair midway between two marks.
            foreach (var side in (int[])[-1, 1]) canvas.Oval(62, side * 40, 22, 4, White.WithAlpha(150), blur: 1);
        }
        SnakesHead(canvas);
    }

    static void MacawsOverClouds(SKCanvas canvas)
    {
        foreach (var (x, foot, width) in ((int, int, int)[])
            [(1010, 60, 520), (30, -60, 460), (1060, 1760, 460), (40, 1900, 560), (1050, 2130, 560)])
            canvas.Billow(x, foot, width, Hex("FFF4F0"), Hex("C8A8E8"));
        MacawFromAbove(canvas, 190, 110, 0.9f, 40, Hex("F8405C"));
        MacawFromAbove(canvas, 890, 1264, 0.74f, -40, Hex("3C8CF4"));
        MacawFromAbove(canvas, 690, 1296, 0.5f, -34, Hex("FFC43C"));
    }

    /// <summary>The river is its stamen, and the last lights are its pollen.</summary>
    static void FlowerSun(SKCanvas canvas)
    {
        const float horizon = 930;
        SKPoint heart = new(540, 610);
        canvas.Backcloth(SceneFrame.Top, horizon, Colors("2C1868 5C2480 A83C88 F08070 FFC080"));
        // Five petals 72 degrees apart, the lowest first and the upright one last, on top. The
        // lowest two reach below the horizon, so the hill and the water have to be painted after
        // them.
        foreach (var turn in (int[])[144, -144, 72, -72, 0]) SkyPetal(canvas, heart, turn + 4);
        canvas.Glow(heart.X, heart.Y, 330, Hex("FFE890"), Hex("FFB048", 220), Hex("F8503C", 90), Hex("F8503C", 0));
        canvas.Disc(heart.X, heart.Y, 104, Hex("FFF3B8"), Hex("FFD060"));
        canvas.Hill(new(horizon - 40, 26, 2.4f), Hex("A84880"), Hex("7C3470"), edge: 0);
        canvas.Box(new(0, horizon, 1080, SceneFrame.Bottom), 0, Colors("FFB868 F87C6C C84480 6C2C80 2C2064"));
        canvas.LightRoad(540, horizon, 2150, 290, Hex("FFE890", 230), Hex("FF9C58", 170), glint: 1.7f);
        foreach (var side in (int[])[-1, 1])
            for (var i = 0; i < 9; i++)
            {
                // near runs from 0 at the horizon to 1 at the front. Its square in y crowds the
                // far clumps together: i = 4 is halfway, yet it has sunk by 130 of the 520 only.
                // Width grows from 170 to 600, and the banks open from 300 to 700 either side of
                // the middle.
                float near = i / 8f, width = 170 + 430 * near, x = 540 + side * (300 + 400 * near), y = horizon - 20 + 520 * near * near;
                canvas.Oval(x, y + width * 0.2f, width * 0.55f, width * 0.08f, Hex("3C1458", 130), blur: 12);
                // The clumps 1, 4 and 7 get a palm that leans towards the river. It comes before
                // the leaves, which hide its foot.
                if (i % 3 == 1) canvas.CoconutPalm(x, y, new(x - side * width * 0.1f, y - width * 0.8f), width * 0.42f, isWithered: false, Hex("5C6C80"));
                canvas.Leafage(Around(x, y, width, width * 0.4f), 14 + 22 * near, Hex("B8507C").Mix(Hex("2C7080"), 0.3f + 0.7f * near));
            }
    }

    static void LeopardOnRiver(SKCanvas canvas)
    {
        canvas.AgainstTheLight(isAbove: true, Hex("D08CC8"), Hex("FFC890"), () =>
        {
            foreach (var (x, y, turn, size, coat) in ((int, int, int, float, string)[])[(150, 100, -10, 1.2f, "FF5A4E"), (290, 190, -6, 0.7f, "FFC43C"), (820, -120, 6, 0.8f, "3C8CF4")])
                using (canvas.At(x, y, turn, size)) canvas.FlyingParrot(Hex(coat), 30, -8);
        });
        canvas.AgainstTheLight(isAbove: false, Hex("A878B8"), Hex("FFC890"), () =>
        {
            canvas.CoconutPalm(-10, 1990, new(110, 1480), 260, isWithered: false);
            canvas.CoconutPalm(1100, 2010, new(980, 1440), 290, isWithered: false);
            LeafyFoot(canvas, Leaf);
        });
        // From here to the end of the method the origin is the boat's. The leopard is drawn before
        // the canoe, whose hull can then cover its lower part.
        using var boat = canvas.At(540, 1376);
        canvas.Oval(0, 2, 180, 12, Hex("2C1454", 150), blur: 6);
        using (canvas.At(-26, -44, scale: 0.74f)) canvas.Leopard();
        canvas.Canoe(330, Hex("FF6F5C"));
    }

    /// <summary>It is tired in the morning, too.</summary>
    static void MoonNest(SKCanvas canvas)
    {
        canvas.Backcloth(SceneFrame.Top, SceneFrame.Bottom, Colors("061C40 0C3C60 14687C 1C8484 14687C 0C3C60 061C40"));
        canvas.Stars(new(0, SceneFrame.Top, 1080, 900), 130);
        canvas.Glow(540, 940, 800, Hex("FFE8A0", 190), Hex("8CE0B0", 80), Hex("8CE0B0", 0));
        canvas.Disc(540, 940, 370, Hex("FFF0B8"), Hex("FFDC88"), Hex("FFC468"));
        foreach (var (x, y, half) in ((int, int, int)[])
            [(370, 810, 58), (650, 720, 40), (730, 910, 68), (440, 1010, 40), (540, 860, 26), (570, 626, 22), (270, 960, 30)])
            canvas.Oval(x, y, half, half * 0.9f, Hex("E0904C", 130), blur: 4);
        MoonAsleep(canvas);
        for (var i = 0; i < 24; i++) // the roof of the jungle, far below
            canvas.Leafage(Around(i * 0.618f % 1 * 1160 - 40, 1460 + i * 30, 380, 190), 36, Hex("3CA890").Mix(Hex("1C5C80"), i / 24f));
        canvas.Box(new(0, 1300, 1080, 1760), 0, Hex("2C8C90", 0), Hex("2C8C90", 150), Hex("2C8C90", 0));
        Bough(canvas);
        Nest(canvas);
        // The left bird is the right one mirrored. The scale has to follow At, so that it flips
        // about the bird's own origin and not about the edge of the picture.
        foreach (var (x, y, size, mirrored) in ((int, int, float, bool)[])[(196, 1300, 0.8f, true), (886, 1298, 0.8f, false)])
        {
            using var place = canvas.At(x, y, scale: size);
            if (mirrored) canvas.Scale(-1, 1);
            canvas.Macaw();
        }
        canvas.Falloff(new(540, 740), 1500, "FFFFFF FFFFFF E8F0E8 90B0C8 6080B0");
    }

    /// <summary>Its face is low enough to look over the nest's rim.</summary>
    static void MoonAsleep(SKCanvas canvas)
    {
        // The mouth sinks to 1221 at its lowest, while the twigs of the nest pass the middle from
        // about 1251 down. Lower the face or raise the nest, and the twigs cover it.
        var brown = Hex("8C4858");
        foreach (var side in (int[])[-1, 1])
        {
            canvas.Curve($"M{540 + side * 70} 1150Q{540 + side * 116} 1192 {540 + side * 162} 1146", 13, brown);
            canvas.Oval(540 + side * 176, 1204, 34, 20, Hex("FF8C78", 150), blur: 8);
        }
        canvas.Curve("M506 1206Q540 1236 574 1206", 11, brown);
    }

    static void MonkeyAndFireflies(SKCanvas canvas)
    {
        canvas.AgainstTheLight(isAbove: true, Hex("6C9CC0"), Hex("FFE8A0", 190), () =>
        {
            LeafyCorner(canvas);
            using (canvas.Mirrored()) LeafyCorner(canvas);
        });
        canvas.AgainstTheLight(isAbove: true, Hex("C4CCE0"), Hex("FFE8A0", 190), () =>
        {
            // The ropes at 138 and 242 have their middle at 190, where the monkey sits; the bar
            // reaches 18 beyond both.
            foreach (var x in (int[])[138, 242]) canvas.Rod(x, SceneFrame.Top - 20, x, 194, 9, Hex("8CC878"));
            canvas.Rod(120, 196, 260, 196, 16, Hex("D89A6C"));
            using (canvas.At(190, 190)) canvas.SwingingMonkey();
        });
        canvas.AgainstTheLight(isAbove: false, Hex("6C9CC0"), Hex("FFE8A0", 190), () => LeafyFoot(canvas, Leaf));
        var chance = new Random(12);
        // Every third firefly, nine of the 26, goes to the top and the others below 1560, which
        // keeps the middle of the picture free of them.
        for (var i = 0; i < 26; i++) canvas.Firefly(chance.Next(1080), i % 3 == 0 ? chance.Next(-200, 160) : chance.Next(1560, 2140), chance.Between(4, 9));
    }

    static void Pool(SKCanvas canvas)
    {
        canvas.Box(new(0, 1210, 1080, SceneFrame.Bottom), 0, Colors("5CD4C4 24A4B8 14709C 143C78"));
        var chance = new Random(2);
        var colors = Colors("F05C6C FC9858 F8C850 44B87C 2CA8CC 4C74E0");
        for (var i = 0; i < 160; i++) // each colour lies in the water once more
        {
            float near = i / 160f, aside = chance.Between(-1, 1);
            // The colours run from the middle outwards, the reverse of the falls' list, so red
            // lies below red. 5.9 instead of 6 keeps the index at 5 even when aside is exactly 1
            // or -1. The gleams fade from 190 to 40 towards the viewer.
            var color = colors[(int)(MathF.Abs(aside) * 5.9f)].Lighter(0.2f).WithAlpha((byte)(190 - 150 * near));
            canvas.Oval(540 + aside * (430 + near * 120), 1290 + near * 640, 30 + 50 * near, 4 + 5 * near, color, blur: 2);
        }
    }

    /// <summary>Narrow where it leaves the rock, and round at its tip.</summary>
    static void WaterFeather(SKCanvas canvas, float x, float tipX, float top, float tip, float half, SKColor color)
    {
        var middle = (top + tip) / 2;
        // The outline starts 44 wide at x, swells to a little more than half on either side of
        // tipX and turns into the round tip over the last 150. A fall shorter than that would fold
        // over itself.
        using var feather = Svg($"M{x - 22} {top}Q{tipX - half * 1.1f} {middle} {tipX - half} {tip - 150}Q{tipX - half * 0.8f} {tip} {tipX} {tip}" +
            $"Q{tipX + half * 0.8f} {tip} {tipX + half} {tip - 150}Q{tipX + half * 1.1f} {middle} {x + 22} {top}Z");
        canvas.ShapeLine(feather, 12, Night.WithAlpha(90), blur: 10);
        canvas.Shape(feather, color.Lighter(0.45f), color, color, color.Lighter(0.4f));
        using var inside = canvas.Inside(feather);
        for (var i = -5; i <= 5; i++)
        {
            // The strands fan out with the outline and stay just within it: at most 20 of 22 aside
            // at the top, 70 of 78 at the tip.
            using var strand = Svg($"M{x + i * 4} {top}Q{tipX + i * 17} {middle} {tipX + i * 14} {tip}");
            // The middle strand is 9 wide; the others are 4, 7, 7, 4 and 3 from the middle
            // outwards, alike on both sides because i is squared.
            canvas.ShapeLine(strand, i == 0 ? 9 : 3 + i * i % 5, White.WithAlpha((byte)(i == 0 ? 150 : 90)), blur: 1);
        }
    }

    /// <summary>Large leaves that hang into the picture from the upper left corner.</summary>
    static void LeafyCorner(SKCanvas canvas)
    {
        // Later leaves lie on top and have less DeepLeaf in them, from 0.5 down to 0.02, so the
        // corner brightens towards the viewer.
        foreach (var (i, (x, y, length, turn)) in (((int, int, int, int)[])
            [(-60, 60, 380, 150), (60, -190, 440, 164), (-50, -60, 430, 116), (-40, -210, 440, 128), (-70, -150, 330, 96)]).Index())
            canvas.JungleLeaf(x, y, length, turn, 0.2f, Leaf.Mix(DeepLeaf, 0.5f - i * 0.12f), i % 2 == 0 ? JungleLeafCut.Banana : JungleLeafCut.Monstera);
    }

    /// <summary>And those that grow up from both lower corners.</summary>
    static void LeafyFoot(SKCanvas canvas, SKColor color)
    {
        // The leaves are listed in pairs, left and then right, and i % 4 < 2 gives both of a pair
        // the same cut. The sign of turn also sets the bend, so that the two sides mirror each
        // other. Night fades from 0.3 to 0.09 towards the front.
        foreach (var (i, (x, y, length, turn)) in (((int, int, int, int)[])
            [(-60, 1900, 400, 24), (1140, 1880, 420, -26), (-60, 2060, 420, 58), (1140, 2080, 440, -56), (-20, 2240, 470, 30), (1110, 2250, 480, -28), (120, 2270, 330, 10), (960, 2270, 330, -8)]).Index())
            canvas.JungleLeaf(x, y, length, turn, turn < 0 ? -0.3f : 0.3f, color.Mix(Night, 0.3f - i * 0.03f), i % 4 < 2 ? JungleLeafCut.Monstera : JungleLeafCut.Banana);
    }

    static void SnakesHead(SKCanvas canvas)
    {
        // The head looks to the left, with its eyes above and below the axis. The tongue comes
        // first so that its root vanishes under the head.
        using var head = canvas.At(330, 1246, -8);
        using var tongue = Svg("M-150 10Q-200 0-226 12L-262-10M-226 12L-256 44");
        canvas.ShapeLine(tongue, 12, Hex("F83C6C"));
        canvas.Oval(16, 34, 180, 120, Hex("1C1450", 150), blur: 22);
        canvas.Soft("M-160 10Q-166-76-60-112Q60-140 140-60Q160 0 140 60Q60 140-60 124Q-160 100-160 10Z", Hex("F8A83C"), 26);
        foreach (var side in (int[])[-1, 1])
        {
            canvas.Oval(-44, side * 62, 38, 34, Hex("E87838"));
            canvas.Oval(-48, side * 62, 31, 28, Hex("FFFBE8"));
            canvas.Oval(-58, side * 60, 17, 19, Hex("2C1450"));
            // The glint sits 7 higher in both eyes and isn't mirrored, as the light is the same
            // for both.
            canvas.Disc(-64, side * 60 - 7, 6, White);
            canvas.Oval(-112, side * 66, 20, 13, Hex("FF6C6C", 150), blur: 5);
        }
        using var smile = Svg("M-120-34Q-146 8-120 48");
        canvas.ShapeLine(smile, 9, Hex("A83C50"));
    }

    static void MacawFromAbove(SKCanvas canvas, float x, float y, float size, float turn, SKColor coat)
    {
        using var place = canvas.At(x, y, turn, size);
        using (var shadow = Svg("M-120 10Q-60-40 0-30Q60-40 120 10M0-30V130")) using (canvas.At(70, 90)) canvas.ShapeLine(shadow, 34, Hex("1C1450", 90), blur: 12);
        foreach (var (aside, color) in ((int, SKColor)[])
            [(-9, Hex("2C7CF0")), (9, Hex("FFC838")), (0, coat)])
            canvas.Body($"M{aside - 10} 20Q{aside * 2 - 12} 110 {aside * 2} 160Q{aside * 2 + 12} 110 {aside + 10} 20Z", color);
        foreach (var side in (int[])[-1, 1])
            foreach (var (reach, color) in ((float, SKColor)[])[(1, Hex("2C7CF0")), (0.8f, Hex("FFC838")), (0.62f, coat)])
            {
                // At(0, 0) moves nothing; disposing of it undoes the Scale, which would otherwise
                // pile up from feather row to feather row. The rows shrink from 1 to 0.62, so each
                // leaves a rim of the larger one showing.
                using var wing = canvas.At(0, 0);
                canvas.Scale(side * reach, reach);
                canvas.Soft("M0-30Q60-66 104-40Q146-14 150 34Q128 24 116 34Q104 26 92 38Q78 30 64 40Q40 34 0 34Z", color, 6);
            }
        canvas.Body("M-24-20Q-28-64 0-72Q28-64 24-20Q22 40 0 50Q-22 40-24-20Z", coat);
        canvas.Body("M-10-64Q-8-88 0-94Q8-88 10-64Z", Hex("FFE2A0"));
        foreach (var side in (int[])[-1, 1]) canvas.Oval(side * 15, -56, 6, 7, Cream);
    }

    /// <summary>One of five, with its root in the sun.</summary>
    static void SkyPetal(SKCanvas canvas, SKPoint heart, float turn)
    {
        using var place = canvas.At(heart.X, heart.Y, turn, 1.16f);
        using var petal = Svg("M0 0C-70-120-290-250-262-430C-250-520-170-530-130-556C-80-590-40-530 8-552C60-584 110-570 150-530C210-520 262-480 258-400C262-240 70-120 0 0Z");
        canvas.ShapeLine(petal, 26, Hex("5C1460", 130), blur: 18);
        canvas.Shape(petal, Colors("FFA0B8 FF7498 FC4C7C D82060 8C1048"));
        using var inside = canvas.Inside(petal);
        for (var vein = -4; vein <= 4; vein++)
        {
            using var line = Svg($"M0 0Q{vein * 46}-220 {vein * 58 + 8}-560");
            canvas.ShapeLine(line, 9, Hex("FFD0C8", 100), blur: 4);
        }
        // Still inside the clip, so just the inner half of this line, 8 of 16, is seen.
        canvas.ShapeLine(petal, 16, Hex("FFDCD0", 190), blur: 4);
    }

    static void Bough(SKCanvas canvas)
    {
        using var bough = Svg("M-40 1580Q240 1510 540 1510T1120 1350V1460Q860 1620 560 1620T-40 1740Z");
        canvas.Shape(bough, Colors("C08C68 7C4C58 3C2850"));
        // The grain is the bough's own outline, shifted from -20 to 112 in steps of 12 and cut off
        // at its edge, so it follows every bend.
        using (canvas.Inside(bough))
            for (var i = 0; i < 12; i++)
                using (canvas.At(0, i * 12 - 20)) canvas.ShapeLine(bough, 4, i % 2 == 0 ? Hex("FFD8A0", 70) : Hex("2C1C44", 90), blur: 1);
        foreach (var (x, y, length, turn) in ((int, int, int, int)[])
            [(60, 1650, 260, 170), (300, 1610, 220, 200), (840, 1570, 250, 160), (1010, 1470, 280, 190), (700, 1612, 200, 176)])
            canvas.JungleLeaf(x, y, length, turn, 0.2f, Hex("2C9C7C"), JungleLeafCut.Banana);
    }

    static void Nest(SKCanvas canvas)
    {
        using var nest = Svg("M176 1270Q540 1360 904 1270Q900 1570 540 1580T176 1270Z");
        canvas.Shape(nest, Colors("B47C50 7C4850 3C2448"));
        var chance = new Random(3);
        for (var i = 0; i < 330; i++)
        {
            // Half the nest's width at this height, from an ellipse: about 410 at the rim and 207
            // at the last twig. y ends at 1532, so y - 1230 stays below 350 and the root is real;
            // more twigs or wider steps have to respect that.
            float y = 1236 + i * 0.9f, half = 410 * MathF.Sqrt(1 - MathF.Pow((y - 1230) / 350, 2));
            // Both ends lie on their own side of the middle, so each twig crosses it, and up to 4
            // percent beyond the edge, which frays the outline.
            float from = 540 - half * chance.Between(0.2f, 1.04f), to = 540 + half * chance.Between(0.2f, 1.04f);
            using var twig = Svg($"M{from} {y - 20}Q540 {y + chance.Next(50, 130)} {to} {y - 20}");
            canvas.ShapeLine(twig, chance.Next(5, 12), Hex("6C4050").Mix(Hex("FFC878"), chance.NextSingle() * (1 - (y - 1236) / 320)));
        }
    }
}

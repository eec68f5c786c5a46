/*
 * Paints a sleeping whale and then the town on it, from far to near. SleepingWhale leads the whole
 * picture: it shapes the body, adds eye, cheek and spout, and then goes through three streets,
 * where the helpers set houses, lit windows and a belfry. OnBack holds the town together, since
 * lanes, tufts, houses and belfry take their height from it. One random generator with a fixed
 * seed is handed along, so an extra draw anywhere changes the houses after it.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A town that was built on the back of a whale.</summary>
static class WhaleTownArt
{
    static readonly SKColor Plum = Hex("4A1F63");

    public static void SleepingWhale(this SKCanvas canvas)
    {
        using var whale = Svg("M70 934C-10 870 20 710 150 636Q280 556 450 570Q640 600 740 710Q810 790 866 710Q900 650 890 570Q800 570 770 480Q870 450 930 520Q980 440 1076 450Q1070 560 970 580Q990 730 930 830Q870 920 780 934Z");
        canvas.Shape(whale, Hex("FFC0A0")); // the last light is on his edge
        using (canvas.Inside(whale))
        {
            using (canvas.At(-8, 6)) canvas.ShapeLine(whale, 2, Hex("B0A0D8"), blur: 3);
            // Moved 9 to the left and 7 down, the blue body leaves a thin rim of the light shape
            // bare at the upper right, and the clip keeps it from spilling over the outline.
            using (canvas.At(-9, 7)) canvas.Shape(whale, Hex("6C8CE8"), Hex("4C68C8"), Hex("3C4CA8"));
            using SKPath chin = Svg("M-20 800Q120 880 330 866Q480 880 560 960H-20Z"), grooves = Svg("M40 856Q180 900 330 886M60 884Q190 922 360 908M100 912Q200 934 360 930");
            canvas.Shape(chin, Hex("E0D4F8"), Hex("A89CDC"));
            canvas.ShapeLine(grooves, 6, Hex("8478C4", 190));
            canvas.Oval(300, 600, 320, 60, Hex("A8C0FF", 110), blur: 40);
        }
        using (var lid = Svg("M108 796Q134 822 164 800M116 812L108 822M134 818L133 830M152 812L160 822")) canvas.ShapeLine(lid, 7, Hex("241C60"));
        canvas.Oval(190, 826, 26, 14, Hex("FF90B0", 150), blur: 6);
        using (canvas.At(196, 612, scale: 1.5f)) canvas.WhaleSpout();
        var chance = new Random(12);
        for (var row = 0; row < 3; row++)
        {
            // Thirty points, 17 - row apart, reach from 268 to 761 in row 0 and from 296 to 731 in
            // row 2, always 6 below the feet of the houses.
            using (var lane = Polyline([.. Enumerable.Range(0, 30).Select(i => new SKPoint(268 + row * 14 + i * (17 - row), OnBack(268 + row * 14 + i * (17 - row), row) + 6))]))
            {
                canvas.ShapeLine(lane, 22, Hex("FFB860", 130), blur: 9);
                canvas.ShapeLine(lane, 7, Hex("FFE8A8"));
            }
            // Row 1 starts at 320 instead of 280, so that the houses stand staggered, and the
            // right end draws in from 740 to 706 and 672.
            for (var x = 280 + row % 2 * 40; x < 740 - row * 34; x += chance.Next(66, 84))
            {
                canvas.Tuft(x + 36, OnBack(x + 36, row) - 12, 17, Hex("3C8C88"), chance);
                TownHouse(canvas, x, OnBack(x, row), chance.Between(0.95f, 1.25f), chance);
            }
            // Comes after the ridge houses but before the next row, whose roofs may then stand in
            // front of it.
            if (row == 0) Belfry(canvas, 452, OnBack(452, 0) + 10);
        }
    }

    /// <summary>Where the streets of the town run, from its ridge (0) down to the harbour.</summary>
    static float OnBack(float x, int row) => 584 + 0.0011f * (x - 410) * (x - 410) * (1 - row * 0.2f) + row * 98;

    static void TownHouse(SKCanvas canvas, float x, float foot, float size, Random chance)
    {
        var wall = Colors("E8A898 D8889C D0A8C4 E8A878 B894D0")[chance.Next(5)];
        var roof = Colors("D84C68 D86848 8448B0 2C8CA0")[chance.Next(4)];
        using var place = canvas.At(x, foot, scale: size);
        int half = chance.Next(19, 25), height = chance.Next(34, 66);
        canvas.Box(new(-half, -height, half, 4), 2, wall, wall.Mix(Plum, 0.4f));
        using var gable = Svg($"M{-half - 6} {-height + 4}L0 {-height - 30}L{half + 6} {-height + 4}Z");
        canvas.RoundedShape(gable, 4, roof.Lighter(0.2f), roof.Mix(Plum, 0.2f));
        // A height of 42 gives one row of windows at -28, because -8 already ends the loop; 43
        // gives two, at -29 and -9.
        for (var y = -height + 14; y < -8; y += 20)
            foreach (var side in (int[])[-9, 9]) LitPane(canvas, side, y, 9);
    }

    static void LitPane(SKCanvas canvas, float x, float y, float width)
    {
        canvas.Glow(x, y, width * 1.8f, Hex("FFD060", 200));
        canvas.Box(Around(x, y, width, width * 1.3f), width * 0.3f, Hex("FFFBD8"), Hex("FFC850"));
    }

    static void Belfry(SKCanvas canvas, float x, float foot)
    {
        using var place = canvas.At(x, foot);
        canvas.Across("M-26 0V-128H26V0Z", "F8C0A8 E898A0 9C5C98");
        canvas.Across("M-34-126Q-22-150-14-176Q-4-190 0-214Q4-190 14-176Q22-150 34-126Q0-116-34-126Z", "5CC4C8 2C8CA0 2C4C88");
        canvas.Ball(0, -214, 6, White, GoldThread);
        LitPane(canvas, 0, -96, 22);
        foreach (var y in (int[])[-58, -28]) LitPane(canvas, 0, y, 11);
    }
}

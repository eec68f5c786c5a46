/*
 * Draws the river scene, the pan and the brook in code, and Register enters the drawing methods
 * under the names by which they are asked for. The scene counts y downwards from its top, while
 * the pan and the brook are drawn around their own middle. Later shapes cover earlier ones, so the
 * order of calls is the order of depth. The random numbers have fixed seeds, so a picture comes
 * out alike each time; one more draw changes those after it.
 */
using Velmora.Game.Activities;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.GoldCollection;

/// <summary>A river between red rocks that carries gold, and the pan that it is washed in.</summary>
static class GoldRushArt
{
    /// <summary>
    /// BrookPlace turns NearShore, counted down from the top, into a height above the middle of the
    /// screen. The brook's upper end then lies 6 above the shore line, so that no gap shows where
    /// it leaves the river.
    /// </summary>
    const float FarShore = 440, NearShore = 676, BrookLength = 1800;

    /// <summary>Where the brook leaves the river, to run down behind the stages: it changes sides with them.</summary>
    public static readonly Vector2 BrookPlace = new(-370, Stage.CanvasHeight / 2 - NearShore + 6 - BrookLength / 2);

    static readonly SKColor[] Iron = Colors("7F8CB8 3A4270"), Water = Colors("A8F4F0 48CCE8 34B4DC");
    static readonly SKColor Dark = Hex("3A1808"), Silver = Hex("C4D0F0"), Foam = Hex("E4FFFF");

    public static void Register()
    {
        Scenes.Add("GoldRush", River);
        Pictures.Add("GoldPan", 460, 460, Pan);
        Pictures.Add("GoldBrook", 230, BrookLength, Brook);
    }

    static void Pan(SKCanvas canvas)
    {
        const float rim = 56;
        var random = new Random(4);
        canvas.Oval(0, 190, 130, 14, Dark.WithAlpha(120), blur: 5);
        using var dish = Svg("M-210 56L-124 164Q-108 182 -80 182H80Q108 182 124 164L210 56Z");
        canvas.RoundedShape(dish, 20, Ink);
        canvas.RoundedShape(dish, 4, Iron);
        using var shine = Svg("M-158 108L-112 158");
        canvas.ShapeLine(shine, 14, White.WithAlpha(100));
        canvas.Oval(0, rim, 225, 74, Ink);
        canvas.Oval(0, rim, 216, 65, Silver);
        canvas.Oval(0, rim, 190, 50, Hex("2C3258"));
        // The heap goes from a back row of one nugget to a front row of five. Outer nuggets sit
        // higher, to follow the rim: in the last row the middle one is at y 48 and the ends at 30.
        for (var row = 0; row < 5; row++)
        {
            for (var i = 0; i <= row; i++)
                Nugget(canvas, random, (i - row / 2f) * 78, -104 + row * 38 - 9 * MathF.Abs(i - row / 2f), random.Next(46, 62));
        }
        // The front half of the rim comes after the heap, so the nuggets seem to lie inside the
        // pan.
        using var lip = Svg("M-203 56A203 57.5 0 0 0 203 56");
        canvas.ShapeLine(lip, 34, Ink);
        canvas.ShapeLine(lip, 19, Silver);
        foreach (var (x, y) in ((int, int)[])[(-120, -80), (66, -140), (172, -30)]) canvas.Spark(x, y, 36, White);
    }

    static void Nugget(SKCanvas canvas, Random random, float x, float y, float size)
    {
        using var place = canvas.At(x, y, scale: size / 50);
        using var lump = Lump(random, 42);
        canvas.RoundedShape(lump, 28, Hex("8A4408"));
        canvas.RoundedShape(lump, 15, Colors("FFD83C F49A14"));
        using var shine = Svg("M-24-8Q-20-26 2-28");
        canvas.ShapeLine(shine, 13, Hex("FFF6B8"));
        canvas.Disc(16, 14, 6, Hex("D87A0C"));
    }

    /// <summary>
    /// Seven corners 360/7 degrees apart, each at 72 to 109 percent of the size, as Next leaves out
    /// its upper bound.
    /// </summary>
    static SKPath Lump(Random random, float size) =>
        Polygon([.. Enumerable.Range(0, 7).Select(i => OnCircle(0, 0, size * random.Next(72, 110) / 100, i * 360 / 7f))]);

    static void River(SKCanvas canvas)
    {
        var random = new Random(8);
        canvas.Backcloth(0, FarShore, Colors("38A0F0 8CDCFF FFF2C0"));
        canvas.Rays(540, 400, 640, 16, White.WithAlpha(120));
        canvas.Glow(540, 400, 420, Hex("FFFBE0"), Hex("FFF0A0", 150), Hex("FFE080", 0));
        foreach (var (x, width, height) in ((int, int, int)[])[(330, 260, 130), (760, 300, 170)]) Rock(canvas, x, width, height, haze: 0.45f);
        foreach (var (x, width, height) in ((int, int, int)[])[(90, 420, 330), (1010, 400, 290)]) Rock(canvas, x, width, height, haze: 0);
        foreach (var (x, size) in ((int, int)[])[(318, 150), (262, 190)]) canvas.Stand("evergreen-tree", x, FarShore + 2, size);
        canvas.Stand("tent", 856, FarShore + 2, 140);
        // Drawn after the trees and the tent, the water covers their feet, which stand 2 below the
        // shore line. It runs 20 past NearShore so that the bank's uneven edge has water behind
        // it.
        canvas.Box(new(0, FarShore, 1080, NearShore + 20), 0, Water);
        canvas.Box(new(0, FarShore, 1080, FarShore + 7), 0, Foam);
        WaterArt.Glitter(canvas, new(0, FarShore + 20, 1080, NearShore), 60);
        Bank(canvas, random);
    }

    /// <summary>A table mountain in layers, on the far shore.</summary>
    static void Rock(SKCanvas canvas, float x, float width, float height, float haze)
    {
        using var place = canvas.At(x, FarShore);
        // The mountain is drawn about 200 wide and 100 high, standing on y 0; a width of 420 and a
        // height of 330 stretch it by 2.1 and 3.3.
        canvas.Scale(width / 200, height / 100);
        using var outline = Svg("M-104 2L-84-34L-72-40L-64-94Q-62-100-54-100H48Q56-100 58-92L66-52L82-44L104 2Z");
        using var inside = canvas.Inside(outline);
        SKColor[] layers = Colors("FFC488 F48A50 FFB070 E86C40 F89058 D85838 F08048 C84C38");
        // Each layer reaches down to the foot, and the next one covers all but its top 13, so no
        // gaps can open between them.
        for (var i = 0; i < layers.Length; i++)
            canvas.Box(new(-110, -100 + i * 13, 110, 4), 0, layers[i].Mix(Hex("FFE8C0"), haze));
        using var shade = Svg("M22-100L30-50L24-30L40 4H110V-100Z");
        // The haze that pales the layers also thins the shade: 0.45 takes its alpha from 90 to 49.
        canvas.Shape(shade, Hex("8A2848", (byte)(90 * (1 - haze))));
    }

    static void Bank(SKCanvas canvas, Random random)
    {
        var shore = new Ridge(NearShore, 6, 2);
        canvas.Hill(shore, Hex("F0B868"), Hex("B87038"), edge: 10);
        for (var i = 0; i < 150; i++)
        {
            var (x, y) = (random.Next(1080), random.Next((int)NearShore + 40, (int)SceneFrame.Bottom));
            using var place = canvas.At(x, y);
            canvas.Scale(1, 0.7f);
            using var pebble = Lump(random, random.Next(14, 44));
            var color = i % 6 == 0 ? Hex("FFC83A") : Hex("D89850").Mix(Hex("8A5030"), random.Next(20, 70) / 100f);
            canvas.RoundedShape(pebble, 12, color.Darker(0.3f));
            canvas.RoundedShape(pebble, 4, color.Lighter(0.15f), color);
        }
    }

    static void Brook(SKCanvas canvas)
    {
        const float top = -BrookLength / 2;
        Bed(204, top - 120, Hex("8A5028"));
        Bed(184, top - 120, Foam);
        Bed(168, top - 120, Water[^1]);
        Bed(90, top + 160, Hex("5CD0EC"));
        WaterArt.Glitter(canvas, new(-36, top, 36, -top), 80);

        void Bed(float width, float from, SKColor color)
        {
            // The bend depends on y alone, and the starts differ by 280, a multiple of the step of
            // 20, so the beds curve together. The widest reaches 102 + 12 = 114 from the middle,
            // just inside the picture's half width of 115.
            using var bed = Polyline([.. Enumerable.Range(0, 105).Select(i => from + i * 20).Select(y => new SKPoint(12 * MathF.Sin(y / 36), y))]);
            canvas.ShapeLine(bed, width, color);
        }
    }
}

/*
 * Paints the hall as a scene for each metal, registered under that metal's own key. Hall works
 * from back to front, so the order of its calls is the depth: wall, window, floor, carpet, rays,
 * then pillars, banners and plants, and sparks on top. The helpers share one coordinate space,
 * with y growing downwards, and take their colours mostly from the metal. Random numbers come from
 * fixed seeds, so a repainted hall looks the same.
 */
using Velmora.Game.Activities;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.League;

/// <summary>The league's hall: a high window, pillars, banners in its metal, and a carpet that leads to the cup.</summary>
static class HallArt
{
    /// <summary>
    /// The height where wall meets floor, and the axis of the picture, half of its width of 1080.
    /// </summary>
    const float Floor = 1130, Middle = 540;

    public static void Register()
    {
        foreach (var metal in Metal.All) Scenes.Add(metal.Hall, canvas => Hall(canvas, metal));
    }

    static void Hall(SKCanvas canvas, Metal metal)
    {
        canvas.Backcloth(0, Floor, [metal.Wall.Mix(Shadow, 0.6f), metal.Wall, metal.Wall.Mix(Shadow, 0.35f)]);
        Stones(canvas);
        Window(canvas, metal);
        Tiles(canvas, metal);
        Carpet(canvas, metal);
        canvas.Rays(Middle, 330, 1100, 20, metal.Light.WithAlpha(46));
        // Mirrors the furniture about the middle: the pillars stand at 540 - 505 = 35 and 540 +
        // 505 = 1045.
        foreach (var side in (int[])[-1, 1])
        {
            Pillar(canvas, metal, Middle + side * 505);
            Banner(canvas, metal, Middle + side * 385, 400, 0.72f);
            Banner(canvas, metal, Middle + side * 290, -10, 1);
            canvas.Stand("potted-plant", Middle + side * 440, Floor + 110, 240);
        }
        // Each spark uses three draws in a fixed order; another draw in between would move the
        // sparks after it.
        var random = new Random(4);
        for (var i = 0; i < 26; i++) canvas.Spark(random.Next(1080), random.Next((int)Floor), random.Next(6, 18), metal.Light);
    }

    static void Stones(SKCanvas canvas)
    {
        var random = new Random(2);
        for (var row = -3; row * 84 < Floor; row++)
        {
            // Odd rows shift by half a stone, 90 of 180. In C# -3 % 2 is -1, so row -3 starts at
            // -180 and row 1 at 0, which is still the same bond.
            for (var x = row % 2 * 90 - 90; x < 1170; x += 180)
                canvas.Box(
                    new(x + 4, row * 84 + 4, x + 176, row * 84 + 80), 12, White.WithAlpha((byte)random.Next(8, 26)), White.WithAlpha(4));
        }
    }

    static void Window(SKCanvas canvas, Metal metal)
    {
        using var arch = Svg("M320 1000V290C320 140 440 60 540 24C640 60 760 140 760 290V1000Z");
        // Widest line first: each narrower one leaves a rim of the last, here (46 - 30) / 2 = 8 of
        // edge colour.
        canvas.ShapeLine(arch, 90, metal.Light.WithAlpha(90), blur: 40);
        canvas.ShapeLine(arch, 46, metal.Edge);
        canvas.ShapeLine(arch, 30, metal.Body);
        // Held to the end of the method, so that the fill, lattice and glow keep within the arch.
        using var inside = canvas.Inside(arch);
        canvas.Shape(arch, metal.Wall.Mix(Shadow, 0.3f), metal.Cloth, metal.Cloth.Lighter(0.6f));
        // Starts far above the arch because each line falls 600 on its way across; from 0, the
        // first would cross the middle only at 300 and leave the tip bare.
        for (var y = -500; y < 1100; y += 100)
        {
            canvas.Straight(300, y, 780, y + 600, 4, White.WithAlpha(60));
            canvas.Straight(780, y, 300, y + 600, 4, White.WithAlpha(60));
        }
        canvas.Glow(Middle, 320, 300, White.WithAlpha(170), White.WithAlpha(0));
    }

    static void Tiles(SKCanvas canvas, Metal metal)
    {
        canvas.Box(new(0, Floor, 1080, SceneFrame.Bottom), 0, Hex("F6DFC8").Mix(metal.Wall, 0.35f), metal.Wall.Mix(Shadow, 0.4f));
        for (var row = 0; row < 9; row++)
        {
            // Every second column, shifted by one in odd rows, makes the chequers; the base colour
            // shows between them.
            for (var column = -8 + row % 2; column < 8; column += 2)
            {
                using var tile = Polygon(
                    Corner(column, row), Corner(column + 1, row), Corner(column + 1, row + 1), Corner(column, row + 1));
                canvas.Shape(tile, Shadow.WithAlpha(50));
            }
        }
        // Painted after the tiles to cover the seam between wall and floor.
        canvas.Box(new(0, Floor - 30, 1080, Floor + 4), 0, metal.Light, metal.Shade, metal.Edge);

        // Width grows evenly with depth, so column edges are straight lines that would meet at
        // (540, 680), where 90 + depth * 0.2 is zero.
        static SKPoint Corner(int column, int row) => new(Middle + column * (90 + Depth(row) * 0.2f), Floor + Depth(row));
        // Rows deepen towards the viewer: the first edges lie at 0, 53, 124 and 213, so each row
        // is 18 taller than the last.
        static float Depth(int row) => row * (44 + row * 9);
    }

    static void Carpet(SKCanvas canvas, Metal metal)
    {
        // Starts at Floor + 4, right where the strip along the wall ends.
        using var carpet = Svg("M380 1134H700L1040 2170H40Z");
        using var seams = Svg("M404 1134L96 2170M676 1134L984 2170");
        canvas.ShapeLine(carpet, 16, Shadow.WithAlpha(90), blur: 8);
        canvas.Shape(carpet, metal.Cloth, metal.Wall, metal.Wall.Mix(Shadow, 0.5f));
        canvas.ShapeLine(seams, 10, metal.Body);
    }

    static void Pillar(SKCanvas canvas, Metal metal, float x)
    {
        var stone = Hex("FFF1DC").Mix(metal.Wall, 0.25f);
        SKRect shaft = new(x - 60, SceneFrame.Top, x + 60, Floor + 30);
        canvas.BoxShadow(shaft, 0, 0, 22, 170);
        canvas.Box(shaft, 0, stone.Mix(metal.Wall, 0.7f), stone, stone.Mix(metal.Wall, 0.3f));
        for (var flute = -40; flute <= 40; flute += 27)
            canvas.Straight(x + flute, shaft.Top, x + flute, Floor, 9, metal.Wall.WithAlpha(60));
        // Capital and base come after the shaft; the base hides its lower end and those of the
        // flutes.
        foreach (var y in (float[])[260, Floor + 10])
        {
            canvas.Box(Around(x, y, 156, 54), 16, metal.Edge);
            canvas.Box(Around(x, y - 2, 146, 42), 12, metal.Light, metal.Body, metal.Shade);
        }
    }

    /// <summary>Hangs from (x, y), or from a rod above the picture.</summary>
    static void Banner(SKCanvas canvas, Metal metal, float x, float y, float scale)
    {
        using var place = canvas.At(x, y, scale: scale);
        // In the banner's own units, before scaling. At y -10 and scale 1 the rod lies 50 above
        // the frame; a smaller scale could pull it into view.
        var top = y > 0 ? 0 : SceneFrame.Top - 40;
        using var cloth = Svg($"M-74 {top}H74V400L0 340L-74 400Z");
        using var seam = Svg($"M-58 {top}V366L0 319L58 366V{top}");
        canvas.ShapeLine(cloth, 26, Shadow.WithAlpha(130), blur: 14);
        canvas.ShapeLine(cloth, 10, metal.Edge);
        canvas.Shape(cloth, metal.Shade, metal.Body, metal.Light, metal.Body, metal.Shade);
        canvas.ShapeLine(seam, 7, metal.Cloth);
        canvas.Disc(0, 210, 46, metal.Edge);
        canvas.Disc(0, 210, 40, metal.Cloth, metal.Wall);
        using var star = Star(0, 211, 28, 0.5f);
        canvas.RoundedShape(star, 4, White, metal.Body);
        // Last, so that the rod covers the top edge of the cloth and the seam's ends.
        canvas.Box(Around(0, top, 196, 22), 11, metal.Light, metal.Shade, metal.Edge);
    }
}

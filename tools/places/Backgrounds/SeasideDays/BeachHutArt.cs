/*
 * Paints a bathing hut and a ball that stand on the sand, each in units of its own that are scaled
 * to the size asked for. Both take the point where the thing touches the ground, and both fill a
 * clipped outline with stripes that run past its edge. Parts go from back to front, so moving a
 * line up or down changes what hides what.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Small houses for bathers, and what they are dressed with on a fine day.</summary>
static class BeachHutArt
{
    static readonly SKColor Plum = Hex("4A1F63"), Cream = Hex("FFF2DC"), Wood = Hex("D8925E");

    /// <summary>Striped, on short legs, with its door to the bay. Its long side leads away to the left (-1) or to the right (1).</summary>
    public static void BeachHut(this SKCanvas canvas, float x, float foot, float width, SKColor color, int side)
    {
        using var place = canvas.At(x, foot, scale: width / 100);
        // The shadow is laid before the canvas is mirrored, so it multiplies its offset by the
        // side itself.
        canvas.Oval(side * 16, 2, 74, 8, Plum.WithAlpha(90), blur: 5);
        foreach (var leg in (int[])[-40, 0, 40]) canvas.Rod(leg, -12, leg, 2, 7, Wood.Mix(Plum, 0.3f));
        // From here on, x is mirrored for -1, down to the door knob, so the shapes are written
        // once, for a long side on the right. Only -1 and 1 keep the proportions; 0 would flatten
        // the hut to nothing.
        canvas.Scale(side, 1);
        using SKPath wall = Svg("M50-10V-84L92-94V-20Z"), front = Svg("M-50-10V-84L0-134L50-84V-10Z"), slope = Svg("M-4-146L62-78L106-90L42-154Z"), gable = Svg("M-60-78L0-140L60-78");
        canvas.Shape(wall, color.Mix(Plum, 0.3f), color.Mix(Plum, 0.45f));
        canvas.Shape(front, color.Lighter(0.2f), color);
        // The stripes start above the roof, and the clip cuts them to the slant of the gable. It
        // also keeps the shadow under the eaves off the long wall.
        using (canvas.Inside(front))
        {
            for (var stripe = -50; stripe < 50; stripe += 25) canvas.Box(SKRect.Create(stripe, -140, 12.5f, 134), 0, Cream, Cream.Mix(color, 0.3f));
            canvas.ShapeLine(gable, 22, Plum.WithAlpha(70), blur: 5);
        }
        canvas.Shape(slope, color.Mix(Plum, 0.1f), color.Mix(Plum, 0.3f));
        canvas.ShapeLine(gable, 11, Cream.Mix(Plum, 0.2f));
        using (canvas.At(-0.6f, -1.6f)) canvas.ShapeLine(gable, 8, White);
        canvas.Box(Around(0, -40, 36, 64), 5, White, Cream.Mix(Plum, 0.14f));
        canvas.Box(Around(0, -38, 27, 56), 3, color.Mix(Plum, 0.22f), color.Mix(Plum, 0.4f));
        canvas.Disc(0, -50, 8, Hex("FFF6C8"), Hex("FFC85E"));
        canvas.Disc(9, -34, 2.4f, GoldThread);
        canvas.Disc(0, -102, 10, White);
        canvas.Disc(0, -102, 7, Hex("9CE4F0"), Hex("5CB4DC"));
        canvas.Box(new(-54, -13, 54, -6), 3, Cream, Wood);
        canvas.Box(new(-20, -7, 20, 0), 3, Cream.Mix(Wood, 0.4f), Wood);
    }

    /// <summary>It lies on the sand at (x, y).</summary>
    public static void BeachBall(this SKCanvas canvas, float x, float y, float radius, SKColor[] colors)
    {
        // The ball rests on y, so its middle is one radius higher. At least five colours are
        // needed, as indexes 0 to 4 are read; further ones are ignored.
        canvas.GroundShadow(x, y, radius * 0.9f);
        using var place = canvas.At(x, y - radius, 24, radius / 100);
        using SKPath gore = Svg("M0-100Q46 0 0 100Q-46 0 0-100Z"), ball = Svg("M-100 0A100 100 0 0 1 100 0A100 100 0 0 1-100 0Z");
        using (canvas.Inside(ball))
        {
            for (var i = 0; i < 5; i++) canvas.Box(new(-100 + i * 40, -100, -60 + i * 40, 100), 0, colors[i]);
            // One gore is 46 wide at its middle and is stretched sideways for each stripe: 4.2
            // gives about 193 of the ball's 200, 0.9 about 41. They go from widest to narrowest,
            // because each covers the middle of the one before.
            foreach (var (side, wide, color) in ((float, float, SKColor)[])[(0, 4.2f, colors[0]), (-8, 3.2f, White), (-2, 2, colors[2]), (4, 0.9f, colors[4])])
                using (canvas.At(side, 0))
                {
                    canvas.Scale(wide, 1);
                    canvas.Shape(gore, color);
                }
        }
        canvas.Glow(0, 0, 100, White.WithAlpha(50), White.Clear(), Plum.WithAlpha(110));
        canvas.Oval(-36, -46, 26, 17, White.WithAlpha(190), blur: 5);
    }
}

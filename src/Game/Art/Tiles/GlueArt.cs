/*
 * Draws a blob of goo over the seam between two tiles, layered from shadow through rim and filling
 * to glints and bubbles, so the order of the calls decides what stays visible.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Art;

static class GlueArt
{
    const string Outline =
        "M-58-18C-66-42-30-42-22-34C-14-56 16-54 22-36C40-46 66-36 58-12C70 2 60 22 46 18C44 52 28 50 27 22" +
        "C16 26 14 70 0 70C-14 70-10 28-20 24C-24 44-40 42-40 20C-62 26-70 0-58-18Z";

    /// <summary>Goo over the seam of two neighbours; x is the seam.</summary>
    public static void DrawGlue(this SKCanvas canvas, float x, float y)
    {
        // The scale shrinks line widths as well: the rim of 8 comes out about 5.9 wide.
        using var place = canvas.At(x, y, scale: 0.74f);
        using var goo = Svg(Outline);
        // The shift ends with this statement, so only the shadow sits 7 lower.
        using (canvas.At(0, 7)) canvas.ShapeLine(goo, 4, Shadow.WithAlpha(130), blur: 5);
        // Drawn before the filling, which covers the inner half of this line.
        canvas.ShapeLine(goo, 8, Hex("2E7A34"));
        canvas.Shape(goo, Colors("D6FF7A 7BDD4E 3DB14B"));

        canvas.Oval(-4, -34, 5, 5, White.WithAlpha(220)); // glints
        canvas.Oval(-2, 48, 4, 9, White.WithAlpha(220));
        using (canvas.At(-36, -26, turn: -14)) canvas.Oval(0, 0, 15, 6, White.WithAlpha(220));
        Bubble(canvas, 19, -13, 5);
        Bubble(canvas, -34, 2, 4);
    }

    static void Bubble(SKCanvas canvas, float x, float y, float radius)
    {
        canvas.Disc(x + 1, y + 1, radius * 1.3f, Hex("2E7A34", 120));
        canvas.Disc(x, y - 1, radius * 0.8f, Hex("EDFFB0"));
    }
}

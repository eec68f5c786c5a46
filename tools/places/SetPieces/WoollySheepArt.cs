/*
 * Paints a sheep from back to front in a single pass: shadow, legs, wool, ears, head, the curls on
 * its forehead and the face.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class WoollySheepArt
{
    /// <summary>A woolly sheep, 150 wide, that looks at us.</summary>
    public static void WoollySheep(this SKCanvas canvas, SKColor? shadow = null)
    {
        canvas.Oval(0, 0, 66, 8, shadow ?? Hex("1E5A44", 110), blur: 4);
        foreach (var x in new[] { -34, -14, 20, 38 }) canvas.Box(new(x - 6, -36, x + 6, 0), 5, Colors("7A5560 4E3448"));
        // The discs overlap into one fleece. The largest comes last and covers the seams in the
        // middle.
        foreach (var (x, y, size) in new[] { (-46, -56, 25), (44, -52, 25), (-26, -38, 24), (4, -34, 25), (30, -36, 22), (-24, -78, 27), (8, -82, 28), (36, -74, 24), (0, -58, 36) })
            canvas.Disc(x, y, size, Colors("FFFFFF FFF4E4 E4CFE0"));
        // The head is centred on x = 38, so the ears lie at 12 and 64, and the box below runs from
        // 17 to 59.
        foreach (var side in new[] { -1, 1 }) canvas.Oval(38 + side * 26, -82, 13, 7, Hex("6A4656"));
        canvas.Box(new(17, -106, 59, -48), 21, Colors("8A6270 5E3E50"));
        foreach (var x in new[] { 22, 38, 54 }) canvas.Disc(x, -106, 13, Colors("FFFFFF F4E4EC"));
        foreach (var x in new[] { 29, 47 })
        {
            canvas.Oval(x, -81, 8.5f, 10, White);
            canvas.Oval(x + 0.5f, -79, 6, 8, Ink);
            canvas.Disc(x - 1.5f, -83, 2.6f, White);
        }
        canvas.Oval(38, -65, 5, 3.5f, Hex("F2A0A8"));
        using var smile = Svg("M31-58Q38-51 45-58");
        canvas.ShapeLine(smile, 3, Hex("FFC8C8"));
    }
}

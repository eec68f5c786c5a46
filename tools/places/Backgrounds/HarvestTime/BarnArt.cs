/*
 * Paints a barn in one call, from its shadow to the leaves of its gate, in units where the barn is
 * about 200 wide; the scale set at the start holds until the method ends. Later calls lie over
 * earlier ones, so the glow has to follow the wall and precede the lit gateway.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class BarnArt
{
    /// <summary>A red barn with its gate open, and the light on. (x, y) is the middle of its foot; it is almost as high as wide.</summary>
    public static void Barn(this SKCanvas canvas, float x, float y, float width)
    {
        SKColor trim = Hex("FFF0DC"), red = Hex("D8404A");
        using var place = canvas.At(x, y, scale: width / 200);
        canvas.Oval(0, 0, 112, 9, Shadow.WithAlpha(120), blur: 6);
        using SKPath front = Svg("M-96 0V-90L-70-140L0-172L70-140L96-90V0Z"), roof = Svg("M-110-78L-78-146L0-184L78-146L110-78");
        canvas.Shape(front, red.Lighter(0.2f), red, red.Mix(Shadow, 0.35f));
        // The boards end below the gable: at -158 in the middle, under a ridge at -172, and at
        // -107.6 when 84 away from it.
        for (var board = -84; board <= 84; board += 12) canvas.Straight(board, -4, board, -158 + MathF.Abs(board) * 0.6f, 1.5f, Shadow.WithAlpha(60));
        canvas.ShapeLine(roof, 17, Hex("6C3454"));
        using (canvas.At(0, 6)) canvas.ShapeLine(roof, 7, trim);
        canvas.Straight(-94, -92, 94, -92, 5, trim);
        canvas.Window(Around(0, -122, 28, 28), isLit: true);
        canvas.Glow(0, -36, 110, Hex("FFC860", 130));
        canvas.Box(new(-38, -80, 38, 0), 3, trim);
        canvas.Box(new(-33, -75, 33, 0), 2, Colors("FFE49C FFB84C E8803C"));
        foreach (var side in (int[])[-1, 1])
        {
            // Pushed 62 aside, a leaf covers 42 to 82 and leaves the gateway, which ends at 38,
            // open.
            using var leaf = canvas.At(side * 62, 0);
            canvas.Box(new(-20, -78, 20, -1), 3, trim);
            canvas.Box(new(-15, -73, 15, -6), 2, red, red.Mix(Shadow, 0.3f));
            using var cross = Svg("M-15-73L15-6M15-73L-15-6");
            canvas.ShapeLine(cross, 5, trim);
        }
    }
}

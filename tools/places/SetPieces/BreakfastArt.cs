/*
 * Paints a round table under a checkered cloth in layers from back to front: ground shadow, legs,
 * hanging cloth, then the top. The cloth and the top are each painted inside a clip of their own
 * outline, so the checks may overshoot and get cut there. Measures are for a table 260 wide, and
 * the first scale turns them into the wanted width.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class BreakfastArt
{
    /// <summary>A round table under a checkered cloth. (x, y) is the middle of its top.</summary>
    public static void ClothedTable(this SKCanvas canvas, float x, float y, float width, SKColor check)
    {
        using var place = canvas.At(x, y, scale: width / 260);
        canvas.Oval(12, 116, 130, 20, Shadow.WithAlpha(110), blur: 9);
        foreach (var (legX, foot) in new[] { (-84, 112), (84, 112), (0, 122) })
            canvas.Box(new(legX - 8, 60, legX + 8, foot), 7, Colors("A8683C 6E3E34"));
        using var drop = Svg("M-130 0V62Q-112 84-92 68Q-70 98-44 76Q-20 104 8 80Q34 102 56 76Q78 94 96 68Q116 80 130 58V0Z");
        using (canvas.Inside(drop)) // it hangs round the table: the checks close up towards the sides
        {
            canvas.Box(new(-130, 0, 130, 110), 0, Hex("F3D9D2"));
            // Equal steps of 24 degrees become x by the sine: the stripe from -12 to 0 degrees is
            // 27 wide, the one from -84 to -72 only about 6.
            for (var turn = -84; turn < 90; turn += 24)
                canvas.Box(new(130 * MathF.Sin(turn * MathF.PI / 180), 0, 130 * MathF.Sin((turn + 12) * MathF.PI / 180), 110), 0, check.WithAlpha(125));
            for (var row = 0; row < 4; row++)
            {
                // The middle of each band hangs 31 below its ends. Where it crosses a stripe, the
                // two half-clear colors add up to the darker check.
                using var band = Svg($"M-134 {row * 28 - 6}Q0 {row * 28 + 56} 134 {row * 28 - 6}");
                canvas.ShapeLine(band, 13, check.WithAlpha(125));
            }
            foreach (var fold in new[] { -92, -44, 8, 56, 96 }) canvas.Oval(fold, 74, 6, 44, Hex("6A2C4A", 110), blur: 5);
            foreach (var crest in new[] { -70, -20, 34, 78 }) canvas.Oval(crest, 84, 8, 36, White.WithAlpha(110), blur: 5);
        }
        canvas.Shape(drop, Hex("6A2C4A", 90), Hex("6A2C4A", 10), Hex("6A2C4A", 60));
        using var top = new SKPathBuilder();
        top.AddOval(Around(0, 0, 262, 84));
        using var board = top.Detach();
        // Drawn before the top and 6 lower, so the top leaves only its near side visible.
        using (canvas.At(0, 6)) canvas.ShapeLine(board, 6, Hex("6A2C4A", 90), blur: 3);
        canvas.Shape(board, White);
        using (canvas.Inside(board))
            for (var i = -5; i < 5; i++)
            {
                canvas.Box(new(i * 26, -50, i * 26 + 13, 50), 0, check.WithAlpha(125));
                canvas.Box(new(-140, i * 11, 140, i * 11 + 5.5f), 0, check.WithAlpha(125)); // seen from the side, they are flat
            }
        canvas.ShapeLine(board, 4, White.WithAlpha(210));
    }
}

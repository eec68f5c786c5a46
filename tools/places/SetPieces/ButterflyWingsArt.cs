/*
 * Paints a butterfly by drawing one set of right-hand wings twice, mirrored for the left, and then
 * the body over the gap between them.
 */
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class ButterflyWingsArt
{
    /// <summary>Spread out, 180 wide; (0, 0) is where the upper ones grow.</summary>
    public static void ButterflyWings(this SKCanvas canvas)
    {
        foreach (var side in new[] { -1, 1 })
        {
            // Moves nothing, but ends the mirroring with each pass; otherwise the right wings
            // would be flipped as well.
            using var wings = canvas.At(0, 0);
            canvas.Scale(side, 1);
            canvas.Body("M4 12C40 4 76 22 66 58C54 92 14 62 4 20Z", Hex("FF7A8E"));
            canvas.Body("M4 10C10-40 62-84 84-62C100-40 74 16 4 18Z", Hex("FFB52E"));
            canvas.Body("M22-2C30-34 60-60 70-48C78-34 56 2 22-2Z", Hex("FFE58A"));
            canvas.Body("M20 26C38 22 58 36 54 54C44 66 26 50 20 26Z", Hex("FFB4B4"));
        }
        canvas.Body("M0-22C16-20 14 30 0 62C-14 30-16-20 0-22Z", Hex("5A3488"));
    }
}

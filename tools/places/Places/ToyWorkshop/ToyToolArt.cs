/*
 * Draws one of four toy tools, chosen by number, in the coordinates of the canvas, so that the
 * caller sets place, turn and size beforehand. The handle and its band are the same for all four;
 * the switch then adds a head above them.
 */
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Tools with painted handles, 120 high, around the origin.</summary>
static class ToyToolArt
{
    static readonly SKColor Steel = Hex("D4DCF4");

    public static void ToyTool(this SKCanvas canvas, int kind, SKColor paint)
    {
        canvas.SoftBox(new(-11, -14, 11, 60), 10, paint, 5);
        canvas.SoftBox(new(-12, 34, 12, 44), 4, paint.Lighter(0.55f), 3);
        // Numbers from 4 on start again, so 4 is a second hammer. Heads begin at -12, which
        // overlaps the handle's top at -14 and leaves no gap.
        switch (kind % 4)
        {
            case 0: // a hammer
                canvas.SoftBox(new(-6, -40, 6, -12), 2, Steel, 3);
                canvas.Soft("M-36-62H16Q36-60 40-36Q24-42 12-36H-36Z", Steel, 7);
                break;
            case 1: // a spanner
                canvas.SoftBox(new(-8, -40, 8, -12), 2, Steel, 3);
                canvas.Soft("M-10-32Q-30-40-28-60L-14-74V-54L0-46L14-54V-74L28-60Q30-40 10-32Z", Steel, 6);
                break;
            case 2: // a screwdriver
                canvas.SoftBox(new(-5, -58, 5, -12), 2, Steel, 3);
                canvas.Soft("M-5-52L-10-70H10L5-52Z", Steel, 3);
                break;
            default: // a brush
                canvas.SoftBox(new(-16, -34, 16, -12), 4, Steel, 4);
                canvas.Soft("M-16-34Q-22-58 0-74Q22-58 16-34Z", Hex("FFE2B0"), 6);
                break;
        }
    }
}

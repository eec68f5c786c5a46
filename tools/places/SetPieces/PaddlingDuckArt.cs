/*
 * Paints one swimming duck from back to front, ending with a pale ring on the water that crosses
 * the lower edge of her body.
 */
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class PaddlingDuckArt
{
    /// <summary>She swims to the left; the water line is at 0.</summary>
    public static void PaddlingDuck(this SKCanvas canvas, SKColor down)
    {
        canvas.Oval(4, 5, 40, 7, Hex("2E4C9C", 120), blur: 3);
        canvas.Soft("M-30-4Q-34-28-8-30Q16-30 38-44Q44-16 28 0Q0 8-22 2Z", down, 5);
        canvas.Soft("M-2-22Q20-26 28-18Q20-2 2-6Q-8-12-2-22Z", down.Mix(Hex("F0B060"), 0.14f), 3);
        canvas.Soft("M-42-44L-60-38Q-60-30-42-32Z", Hex("FF9A3C"), 4);
        // Comes after the beak, whose base at x -42 is hidden by the head's edge at -46.
        canvas.SoftOval(-26, -44, 20, 19, down, 4);
        canvas.Oval(-33, -47, 4, 5, Hex("3A1C40"));
        canvas.Disc(-34.4f, -49, 1.6f, White);
        canvas.Oval(-26, -38, 5, 3, Hex("FF7A90", 130), blur: 1);
        canvas.OvalLine(0, 4, 50, 7, 2, White.WithAlpha(150));
    }
}

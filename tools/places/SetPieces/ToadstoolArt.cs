/*
 * Draws one mushroom from back to front: shadow and glow, then stem, gills and cap, and the spots
 * last, clipped to the cap. Shapes have fixed coordinates with the foot at (0, 0); the scope
 * opened first moves, turns and scales them.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Mushrooms of any colour, which may glow.</summary>
static class ToadstoolArt
{
    /// <summary>Size is the width of its cap; (x, y) is where it grows.</summary>
    public static void Toadstool(this SKCanvas canvas, float x, float y, float size, float turn, SKColor color, bool glows)
    {
        using var place = canvas.At(x, y, turn, size / 212);
        canvas.Oval(4, 2, 56, 10, Shadow.WithAlpha(120), blur: 6);
        if (glows) canvas.Glow(0, -110, 165, color.Lighter(0.3f).WithAlpha(170));
        canvas.Body("M-28-98Q-20-40-40 0Q0 16 40 0Q20-40 28-98Z", White.Mix(color, 0.15f));
        canvas.Oval(0, -100, 94, 26, color.Lighter(0.35f));
        canvas.Oval(0, -98, 84, 20, glows ? Hex("FBFFE4") : White.Mix(color, 0.3f));
        // The outer ends follow a curve that rises to the sides: gill 0 ends at y = -81, gill 4 at
        // about -89. Beyond 4 the root fails, as 25 / 22 exceeds 1 and gives NaN.
        for (var gill = -4; gill <= 4; gill++)
            canvas.Straight(gill * 5, -112, gill * 18, -98 + 17 * MathF.Sqrt(1 - gill * gill / 22f), 2.5f, color.WithAlpha(90));
        using var cap = Svg("M-106-98Q-112-206 0-212Q112-206 106-98Q60-124 0-124Q-60-124-106-98Z");
        canvas.Body(cap, color);
        using var clip = canvas.Inside(cap);
        foreach (var (spotX, spotY, radius) in ((int, int, int)[])[(-56, -146, 20), (6, -176, 26), (62, -142, 18), (-16, -136, 11), (-84, -112, 10), (40, -206, 10)])
            canvas.Oval(spotX, spotY, radius, radius * 0.8f, White.Mix(color, glows ? 0 : 0.3f), blur: glows ? 2 : 0);
    }
}

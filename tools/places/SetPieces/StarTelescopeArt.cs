/*
 * Draws a telescope on a stand, with the tube raised and its lens bright when awake, or sunk and
 * dark when asleep. StarTelescope paints the stand, turns the canvas around the pivot for Tube,
 * and then covers the joint with a ball and a star. Tube lies flat along the x axis with its open
 * end on the left, and builds itself from Barrel pieces.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A brass telescope as tall as a house. The middle of its stand is the origin, and it looks to the upper left.</summary>
static class StarTelescopeArt
{
    static readonly SKColor Brass = Hex("FFB53C"), Velvet = Hex("6A4CC8"), Wood = Hex("C47A4A");

    public static void StarTelescope(this SKCanvas canvas, bool isAsleep)
    {
        canvas.Oval(10, 2, 150, 15, Shadow.WithAlpha(120), blur: 8);
        canvas.Rod(0, -190, 24, -14, 20, Wood.Mix(Shadow, 0.3f));
        foreach (var foot in (int[])[-120, 128]) canvas.Rod(0, -196, foot, -4, 24, Wood);
        canvas.Rod(-66, -92, 70, -92, 12, Brass);
        using (canvas.At(0, -216, turn: isAsleep ? -9 : 42)) Tube(canvas, isAsleep);
        canvas.Ball(0, -210, 34, Brass);
        canvas.Thing("star", 0, -211, 42);
    }

    static void Tube(SKCanvas canvas, bool isAsleep)
    {
        // From the narrow end to the wide one: the pieces overlap, so each wider barrel covers the
        // end of the one before it.
        Barrel(canvas, 150, 184, 18, Velvet);
        Barrel(canvas, 84, 156, 32, Brass);
        Barrel(canvas, -70, 92, 46, Velvet);
        foreach (var (x, y, size) in ((int, int, int)[])[(-34, -14, 30), (4, 18, 22), (48, -8, 28)]) canvas.Thing("star", x, y, size, turn: x);
        Barrel(canvas, -176, -64, 60, Brass);
        // The rings stand out 3 or 4 beyond the barrels they clasp: radius 64 at -70, 50 at 86 and
        // 35 at 152.
        foreach (var x in (int[])[-70, 86, 152]) Barrel(canvas, x - 7, x + 7, x < 0 ? 64 : x < 100 ? 50 : 35, Brass.Lighter(0.2f));
        Barrel(canvas, -192, -172, 70, Brass.Lighter(0.2f));
        canvas.Oval(-192, 0, 20, 70, Hex("A8602C"));
        canvas.Oval(-193, 0, 15, 60, isAsleep ? Hex("4A4478") : Hex("8AF4FF"));
        if (isAsleep) return;
        canvas.Oval(-196, -14, 7, 30, White.WithAlpha(220), blur: 3);
    }

    /// <summary>
    /// The corner never exceeds half the length, so a ring 14 long gets 7 and not 8.
    /// </summary>
    static void Barrel(SKCanvas canvas, float left, float right, float radius, SKColor color) =>
        canvas.Box(
            new(left, -radius, right, radius), MathF.Min(8, (right - left) / 2),
            color.Mix(Shadow, 0.15f), color.Lighter(0.55f), color, color.Mix(Shadow, 0.25f), color.Mix(Shadow, 0.55f));
}

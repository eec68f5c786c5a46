/*
 * Draws a parasol and a deck chair, each with its cloth or without. Both methods first move and
 * scale the canvas, so that 200 units for the parasol and 100 for the chair become the width asked
 * for. They then paint from back to front, and Parasol builds its top from Gore and Rib between
 * the x values in Ribs.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>What one needs to do nothing at all.</summary>
static class ParasolArt
{
    /// <summary>
    /// Ends of the ribs on the hem, from left to right; neighbours share a gore, so six ends give
    /// five gores.
    /// </summary>
    static readonly float[] Ribs = [-100, -74, -28, 28, 74, 100];
    static readonly SKColor Wood = Hex("D89A62");

    /// <summary>(x, y) is where its pole stands. Without its cloth only the ribs are left.</summary>
    public static void Parasol(this SKCanvas canvas, float x, float y, float width, SKColor color, bool hasCloth, float lean = 12, bool hasShadow = true)
    {
        using var place = canvas.At(x, y, scale: width / 200);
        // Painted before the canvas leans, so that the shadow stays flat on the ground.
        if (hasShadow) canvas.Oval(50, 2, hasCloth ? 104 : 40, 15, Shadow.WithAlpha(90), blur: 8);
        using var leaning = canvas.At(0, 0, lean);
        canvas.Rod(0, 0, 0, -226, 8, Wood);
        using var top = canvas.At(0, -150);
        // Odd gores take the colour and even ones cream, so both edges are coloured. Without cloth
        // the gore at i = 2, from -74 to -28, is still painted.
        for (var i = 1; i < Ribs.Length; i++)
            if (hasCloth || i == 2) Gore(canvas, Ribs[i - 1], Ribs[i], i % 2 == 0 ? Hex("FFF8EA") : color);
        if (!hasCloth) foreach (var rib in Ribs) Rib(canvas, rib);
        canvas.Ball(0, -84, 7, Hex("FFE9B8"), Wood);
    }

    /// <summary>Its cloth may be gone with the wind.</summary>
    public static void DeckChair(this SKCanvas canvas, float x, float y, float width, SKColor color, bool hasCloth)
    {
        using var place = canvas.At(x, y, scale: width / 100);
        canvas.Oval(4, 0, 58, 8, Shadow.WithAlpha(100), blur: 5);
        canvas.Rod(34, 0, -22, -50, 6, Wood.Mix(Shadow, 0.2f));
        if (hasCloth)
        {
            using var sling = Svg("M-56-84L-34-88Q-22-30 44-28L40-14Q-34-10-56-84Z");
            canvas.Shape(sling, color.Lighter(0.3f), color, color.Mix(Shadow, 0.2f));
            using var stripe = Svg("M-46-86Q-30-22 42-21");
            canvas.ShapeLine(stripe, 6, Hex("FFF8EA"));
        }
        canvas.Rod(-50, -86, 22, 0, 6, Wood);
        canvas.Rod(-36, 0, 46, -26, 6, Wood);
    }

    static void Gore(SKCanvas canvas, float left, float right, SKColor color)
    {
        using var gore = Svg($"M0-84Q{left * 0.9f}-78 {left} 0Q{(left + right) / 2} 16 {right} 0Q{right * 0.9f}-78 0-84Z");
        canvas.Shape(gore, color.Lighter(0.35f), color, color.Mix(Shadow, 0.2f));
    }

    static void Rib(SKCanvas canvas, float end)
    {
        // The same curve as the side of a gore, so a bare rib runs where the seam would be.
        using var rib = Svg($"M0-84Q{end * 0.9f}-78 {end} 0");
        canvas.ShapeLine(rib, 5, Hex("8E6A66"));
    }
}

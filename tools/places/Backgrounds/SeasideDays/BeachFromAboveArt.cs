/*
 * Paints things on the beach and above the sea as they look from straight overhead. Each method
 * moves, turns and scales the canvas with At and then paints around (0, 0) in units of its own,
 * from the lowest layer to the topmost. The using on that place undoes the change when the method
 * ends, so one call leaves the next unmoved, and only the order of calls decides what covers what.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A beach as gulls know it.</summary>
static class BeachFromAboveArt
{
    static readonly SKColor Plum = Hex("4A1F63"), Cream = Hex("FFF2DC"), Coral = Hex("FF6F66"), Wood = Hex("D8925E");

    public static void ParasolFromAbove(this SKCanvas canvas, float x, float y, float radius, SKColor color)
    {
        // Painted before the canvas is moved, so it is in the caller's units and must scale by the
        // radius itself: for a radius of 100 it lies 34 to the right and 40 down.
        canvas.Oval(x + radius * 0.34f, y + radius * 0.4f, radius * 1.02f, radius * 0.98f, Plum.WithAlpha(110), blur: radius * 0.05f);
        using var place = canvas.At(x, y, scale: radius / 100);
        using SKPath gore = Svg("M0 0L-39-93Q-20-86 0-101Q20-86 39-93Z"), rib = Svg("M0 0L-39-93");
        for (var i = 0; i < 8; i++)
        {
            // The edges of a gore lie about 22.75 degrees from its middle, a little more than half
            // of the 45 between gores, so no gap shows. Adding x turns parasols differently
            // without any chance, but it also means that moving one sideways turns it.
            using var turned = canvas.At(0, 0, i * 45 + x);
            var cloth = i % 2 == 0 ? color : Cream;
            canvas.Shape(gore, cloth.Mix(Plum, 0.06f), cloth);
            canvas.ShapeLine(rib, 1.6f, Plum.WithAlpha(60));
        }
        // This comes after the turned gores and outside their turn, so the bright spot stays at
        // the upper left whatever x has added.
        using var light = new SKPaint { IsAntialias = true };
        light.Shader = SKShader.CreateRadialGradient(new(-34, -44), 165, [White.WithAlpha(110), White.Clear(), Plum.WithAlpha(150)], SKShaderTileMode.Clamp);
        canvas.DrawCircle(0, 0, 95, light);
        canvas.Ball(0, 0, 7, White, Wood);
    }

    public static void Towel(this SKCanvas canvas, float x, float y, float size, float turn, SKColor color)
    {
        using var place = canvas.At(x, y, turn, size);
        canvas.Box(Around(4, 5, 84, 150), 5, Plum.WithAlpha(90));
        canvas.Box(Around(0, 0, 84, 150), 5, color.Lighter(0.2f), color);
        foreach (var stripe in (int[])[-56, -30, 30, 56]) canvas.Box(Around(0, stripe, 84, 12), 0, Cream);
        canvas.Oval(0, 0, 17, 13, Cream.WithAlpha(220));
    }

    public static void SwimRing(this SKCanvas canvas, float x, float y, float radius)
    {
        using var place = canvas.At(x, y, 20, radius / 100);
        canvas.OvalLine(10, 14, 72, 72, 50, Plum.WithAlpha(90));
        canvas.OvalLine(0, 0, 72, 72, 50, White);
        // Arcs of 46 degrees leave 44 degrees of the white ring between them.
        foreach (var turn in (int[])[0, 90, 180, 270]) canvas.Arc(72, turn, 46, 50, Coral);
        canvas.OvalLine(-5, -6, 74, 74, 10, White.WithAlpha(150));
    }

    /// <summary>With its wake.</summary>
    public static void SailFromAbove(this SKCanvas canvas, float x, float y, float size, float turn, SKColor color)
    {
        using var place = canvas.At(x, y, turn, size);
        using SKPath wake = Svg("M-8 30Q-26 110-64 190M8 30Q26 110 64 190M0 40V150"), hull = Svg("M0-78Q28-30 19 50Q0 58-19 50Q-28-30 0-78Z"), deck = Svg("M0-58Q17-24 11 40H-11Q-17-24 0-58Z"), sail = Svg("M0-66Q78-8 40 62Q36 6 0-22Z");
        canvas.ShapeLine(wake, 7, White.WithAlpha(150), blur: 3);
        // It lies inside the turned place, so this shadow swings around with the boat, while a
        // parasol's keeps its direction.
        canvas.Oval(16, 18, 24, 46, Hex("0C3C84", 120), blur: 6);
        canvas.Shape(hull, White, Hex("E8C8B8"));
        canvas.Shape(deck, Hex("F0B478"), Hex("B8704C"));
        canvas.Shape(sail, color.Lighter(0.3f), color);
    }

    public static void GullFromAbove(this SKCanvas canvas, float x, float y, float size, float turn)
    {
        using var place = canvas.At(x, y, turn, size);
        using SKPath wings = Svg("M0-20Q50-58 118-40Q170-26 196 14Q150-4 108 2Q50 10 0 26Q-50 10-108 2Q-150-4-196 14Q-170-26-118-40Q-50-58 0-20Z"),
            tips = Svg("M150-30Q182-14 196 14Q176 2 154-2ZM-150-30Q-182-14-196 14Q-176 2-154-2Z"), body = Svg("M0-52Q17-46 16-20Q20 20 7 44L20 74H-20L-7 44Q-20 20-16-20Q-17-46 0-52Z");
        // The wide offset lifts the bird off the ground. It is in the gull's own units and turns
        // with it.
        using (canvas.At(40, 96)) canvas.ShapeLine(wings, 16, Hex("0C3C84", 70), blur: 12);
        canvas.Shape(wings, White, Hex("C8D8F4"), Hex("A8BCE4"));
        canvas.Shape(tips, Hex("4A4A84"));
        canvas.Shape(body, White, Hex("DCE6FA"));
        canvas.RoundedShape(Svg("M-5-50L0-66L5-50Z"), 4, Hex("FFC84E"));
    }
}

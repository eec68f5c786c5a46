/*
 * Builds the cat from back to front: tail, body, legs, napkin, head, then the face. Lit gives body
 * and head their pale edge, and the loop over side mirrors ear, eye, lid and whiskers. The order
 * matters, since the head covers the napkin's upper edge and the lids cover the tops of the eyes.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A black cat in the light of lanterns, 165 high, who sits on the origin with a napkin round her neck. She isn't impressed yet.</summary>
static class CriticCatArt
{
    static readonly SKColor Fur = Hex("54408E"), Night = Hex("1E1038"), Rim = Hex("FFB8A0"), Amber = Hex("FFDC4C");

    public static void CriticCat(this SKCanvas canvas)
    {
        const string body = "M-40 0Q-50-64-22-88H22Q54-60 44 0Q0 8-40 0Z";
        const string head = "M-50-114L-48-164L-20-146H20L48-164L50-114Q48-70 0-70T-50-114Z";
        using var tail = Svg("M34-8Q84 0 78-42T96-88");
        // One unit wider than the fur and shifted up and left, this copy peeks out as a light edge
        // there.
        using (canvas.At(-3, -2)) canvas.ShapeLine(tail, 19, Rim);
        canvas.Rod(tail, 18, Fur);
        Lit(canvas, body);
        foreach (var x in (int[])[-15, 15]) canvas.Body($"M{x - 12}-44Q{x}-56 {x + 12}-44L{x + 14}-4Q{x} 5 {x - 14}-4Z", Fur.Lighter(0.1f));
        canvas.Body("M-32-84H32Q24-44 0-34Q-24-44-32-84Z", Hex("FFF4E8"));
        using var hem = Svg("M-26-66Q-18-48 0-40Q18-48 26-66");
        canvas.ShapeLine(hem, 4, Hex("F05A6C"));
        Lit(canvas, head);
        foreach (var side in (int[])[-1, 1])
        {
            canvas.Body($"M{side * 41}-126L{side * 41}-150L{side * 25}-140Z", Hex("F08CB0"));
            canvas.Oval(side * 22, -110, 17, 16, Amber);
            canvas.Oval(side * 21, -108, 7, 13, Night);
            // The 4 isn't multiplied by side, so both glints sit to the left of their pupils'
            // middles, at -25 and 17.
            canvas.Disc(side * 21 - 4, -113, 4, White);
            using var lid = Svg($"M{side * 42}-110Q{side * 38}-130 {side * 20}-129Q{side * 4}-124 {side * 3}-108Q{side * 20}-118 {side * 42}-110Z");
            canvas.Shape(lid, Fur.Lighter(0.1f));
            canvas.Straight(side * 32, -90, side * 58, -94, 2.5f, Hex("E8DCFF", 190));
            canvas.Straight(side * 32, -85, side * 56, -82, 2.5f, Hex("E8DCFF", 190));
        }
        canvas.Oval(0, -94, 6, 4, Hex("FF8CAC"));
        using var mouth = Svg("M-12-86Q-5-79 0-87Q5-79 12-86");
        canvas.ShapeLine(mouth, 3.5f, Hex("FFC4D8"));
    }

    static void Lit(SKCanvas canvas, string outline)
    {
        using var shape = Svg(outline);
        // The fur painted next leaves a thin strip of this shifted copy in sight.
        using (canvas.At(-3, -3)) canvas.RoundedShape(shape, 6, Rim);
        canvas.RoundedShape(shape, 6, Fur.Lighter(0.12f), Fur, Fur.Mix(Night, 0.5f));
    }
}

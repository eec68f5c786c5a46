/*
 * Paints a sitting dog who sings, and the notes for his tune as separate pieces that the caller
 * places. HummingDog layers tail, body, legs and scarf in one place on the canvas, then opens a
 * second, turned place inside it for Head, which therefore draws in coordinates of its own.
 * HummedNote shares nothing with them but the canvas.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Somebody who knows every tune, and the notes that he hums.</summary>
static class HummingDogArt
{
    static readonly SKColor Fur = Hex("F6BE7E"), Ear = Hex("A85A44"), Nose = Hex("4A1E3C"), Milk = Hex("FFF0DA");

    /// <summary>He sits on (x, y), 200 high, and sings to the left with his eyes shut.</summary>
    public static void HummingDog(this SKCanvas canvas, float x, float y)
    {
        using var place = canvas.At(x, y);
        canvas.Limb("M62-20Q112-24 102-72", 19, Fur);
        canvas.Soft("M-42-4Q-54-84-36-128H22Q52-110 68-70Q92-4 60 0H-30Z", Fur, 14);
        canvas.SoftOval(50, -8, 27, 11, Fur.Mix(Ear, 0.14f), 5); // his hind foot
        canvas.Soft("M12-4Q4-60 42-62Q84-56 76-10Q72 2 56 2H20Z", Fur.Lighter(0.08f), 9);
        canvas.Soft("M-42-112Q-54-70-36-44Q-12-56-6-108Z", Milk, 7);
        foreach (var (shoulder, paw) in ((int, int)[])[(2, 2), (-26, -30)]) canvas.Limb($"M{shoulder}-66L{paw}-10", 23, Fur);
        foreach (var paw in (int[])[0, -34]) canvas.SoftOval(paw - 4, -7, 19, 12, Milk, 5);
        canvas.Soft("M-44-130Q-8-116 28-132L30-116Q-8-100-42-114Z", Hex("1FA89C"), 5);
        canvas.Ball(-18, -104, 10, Hex("FFC84A"));
        // The turn tips the snout, which points left in Head's coordinates, up into the air. Head
        // must come last to cover the neck and the scarf's upper edge.
        using var head = canvas.At(-10, -144, 34);
        Head(canvas);
    }

    /// <summary>A golden quaver, or two that hold hands; (x, y) is the middle of its first head.</summary>
    public static void HummedNote(this SKCanvas canvas, float x, float y, float size, float turn, SKColor color, bool isPair = false)
    {
        using var place = canvas.At(x, y, turn, size / 100);
        using var stem = Svg(isPair ? "M16-6V-74L76-88V-20" : "M16-6V-80Q26-54 46-46");
        canvas.ShapeLine(stem, 12, color);
        // The second head sits at (60, -13.8), so its stem, which starts at (76, -20), meets it at
        // the same spot as the first: about 16 to the right and 6 up.
        foreach (var head in isPair ? [0, 60] : (int[])[0])
            using (canvas.At(head, head * -0.23f, -20)) canvas.Oval(0, 0, 24, 18, color);
        canvas.Oval(-7, -6, 8, 5, White.WithAlpha(170));
    }

    static void Head(SKCanvas canvas)
    {
        // Jaw, mouth and tongue come first; skull and muzzle then cover their upper edges, and
        // what stays visible between is the open mouth.
        canvas.Soft("M-14 26Q-50 42-70 24Q-60 8-20 0Z", Milk, 6);
        canvas.Body("M-16 18Q-44 30-64 18L-58-4L-16-4Z", Nose);
        canvas.Oval(-44, 16, 14, 7, Hex("FF7A90"));
        canvas.Soft("M-40-6Q-44-62 4-62Q50-60 46-12Q42 30 2 30Q-24 30-40-6Z", Fur, 11);
        canvas.Soft("M-8-36Q-68-46-86-22Q-90-2-62 2L-18 10Q4-12-8-36Z", Milk, 8);
        canvas.Ball(-82, -26, 13, Nose);
        using var eye = Svg("M-16-38Q-5-26 7-38");
        canvas.ShapeLine(eye, 5.5f, Nose);
        canvas.Oval(2, -12, 12, 8, Hex("FF8A80", 150), blur: 3);
        canvas.Soft("M16-52Q58-56 62-4Q64 48 42 50Q20 48 22 4Z", Ear, 9);
    }
}

/*
 * Paints a sitting dog and single musical notes. HummingDog places the canvas once and stacks the
 * body from tail to head, and Firm gives nearly all of his parts the same outline, light and
 * shade. HummedNote stands alone and can be used without the dog. All positions are relative to
 * the point the caller passes in.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Somebody who knows every tune, and the notes that he hums.</summary>
static class HummingDogArt
{
    static readonly SKColor Fur = Hex("F6BE7E"), Ear = Hex("A85A44"), Nose = Hex("4A1E3C"), Milk = Hex("FFF0DA"), Edge = Hex("8A3A38");

    /// <summary>He sits on (x, y), 200 high, and sings to the left with his eyes shut.</summary>
    public static void HummingDog(this SKCanvas canvas, float x, float y)
    {
        using var place = canvas.At(x, y);
        canvas.Firm("M60-28Q94-28 92-70Q96-84 106-78Q114-72 112-56Q110-10 62-10Z", Fur, 5);
        canvas.Firm("M92-66Q92-88 106-82Q116-74 113-56L106-63L100-56Z", Milk, 3);
        canvas.Firm("M-34-4Q-46-84-36-128H22Q52-110 68-70Q92-4 60 0H-30Z", Fur, 9);
        using (var belly = Svg("M14-66Q30-58 18-36Q10-20 14-2H-30V-50Z")) canvas.Shape(belly, Fur.Mix(Ear, 0.34f), Fur.Mix(Ear, 0.5f));
        canvas.Firm("M14-4Q4-60 42-62Q84-56 76-10Q72 2 56 2H20Z", Fur.Lighter(0.08f), 7);
        canvas.Firm("M20 3Q12-14 34-15H58Q72-12 68 3Z", Milk, 4); // his hind foot
        // The far leg comes first and a little darker; the near one, 31 to the left, then overlaps
        // it.
        foreach (var (shoulder, color) in ((int, SKColor)[])[(0, Fur.Mix(Ear, 0.12f)), (-31, Fur)])
        {
            using var leg = canvas.At(shoulder, 0);
            canvas.Firm("M-12-78Q-14-36-10-8H12Q12-36 16-74Q2-88-12-78Z", color, 6);
            canvas.Firm("M-23 3Q-28-14-10-17H8Q18-14 15 3Z", Milk, 4);
            foreach (var toe in (int[])[-13, -4]) canvas.Straight(toe, -6, toe, 2, 2, Ear);
        }
        foreach (var toe in (int[])[32, 42]) canvas.Straight(toe, -5, toe, 2, 2, Ear);
        canvas.Firm("M-40-118Q-52-84-46-66L-38-72L-34-56L-25-66L-17-52L-10-66L0-58L2-74L12-72Q14-98 6-118Z", Milk, 5);
        canvas.Firm("M-44-130Q-8-116 28-132L30-116Q-8-100-42-114Z", Hex("1FA89C"), 3);
        canvas.Ball(-18, -104, 10, Hex("FFC84A"));
        // The head is drawn upright around its own origin and turned here by 34 degrees, on top of
        // the placing above. It comes last because it covers the neck and the edge of the scarf.
        using var head = canvas.At(-10, -144, 34);
        Head(canvas);
    }

    /// <summary>Light on its upper left, and shade all around the other side.</summary>
    static void Firm(this SKCanvas canvas, string outline, SKColor color, float shade)
    {
        using var sharp = Svg(outline);
        using var path = sharp.WithRoundCorners(2);
        canvas.ShapeLine(path, 1.2f, color.Mix(Edge, 0.5f));
        canvas.Shape(path, color.Lighter(0.34f), color, color.Mix(Edge, 0.2f));
        // From here on nothing leaves the shape. The two blurred strokes below follow the same
        // outline but are shifted, and the clip cuts off what would stick out on the other side.
        using var clip = canvas.Inside(path);
        using (canvas.At(shade * 0.35f, shade * 0.4f)) canvas.ShapeLine(path, shade * 0.7f, Milk.WithAlpha(130), blur: shade * 0.4f);
        // Moved up and to the left, so the dark stroke reaches inwards at the lower right. A
        // larger shade makes the part look rounder: 9 gives a stroke 16.2 wide, 3 only 5.4.
        using (canvas.At(-shade * 0.5f, -shade * 0.4f)) canvas.ShapeLine(path, shade * 1.8f, color.Mix(Edge, 0.55f).WithAlpha(150), blur: shade * 0.8f);
    }

    /// <summary>A golden quaver, or two that hold hands; (x, y) is the middle of its first head.</summary>
    public static void HummedNote(this SKCanvas canvas, float x, float y, float size, float turn, SKColor color, bool isPair = false)
    {
        using var place = canvas.At(x, y, turn, size / 100);
        using var stem = Svg(isPair ? "M16-6V-74L76-88V-20" : "M16-6V-80Q26-54 46-46");
        canvas.ShapeLine(stem, 12, color);
        // The second head sits 60 to the right and 13.8 higher, where the second stem ends.
        foreach (var head in isPair ? [0, 60] : (int[])[0])
            using (canvas.At(head, head * -0.23f, -20)) canvas.Oval(0, 0, 24, 18, color);
        canvas.Oval(-7, -6, 8, 5, White.WithAlpha(170));
    }

    /// <summary>
    /// Snout and jaw lie under the skull, while muzzle, nose and ear lie over it.
    /// </summary>
    static void Head(SKCanvas canvas)
    {
        canvas.Firm("M-14 26Q-50 42-70 24Q-60 8-20 0Z", Milk, 3);
        canvas.Body("M-16 18Q-44 30-64 18L-58-4L-16-4Z", Nose);
        canvas.Oval(-44, 16, 14, 7, Hex("FF7A90"));
        canvas.Firm("M-40-6Q-44-62 4-62Q50-60 46-12Q42 30 2 30Q-24 30-40-6Z", Fur, 6);
        canvas.Firm("M-8-36Q-68-46-86-22Q-90-2-62 2L-18 10Q4-12-8-36Z", Milk, 5);
        canvas.Ball(-82, -26, 13, Nose);
        using var eye = Svg("M-16-38Q-5-26 7-38");
        canvas.ShapeLine(eye, 5.5f, Nose);
        canvas.Oval(2, -12, 12, 8, Hex("FF8A80", 150), blur: 3);
        canvas.Firm("M16-52Q58-56 62-4Q64 48 42 50Q20 48 22 4Z", Ear, 6);
    }
}

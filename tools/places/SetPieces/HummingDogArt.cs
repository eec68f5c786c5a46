using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Somebody who knows every tune, and the notes that he hums.</summary>
static class HummingDogArt
{
    static readonly SKColor Fur = Hex("F6BE7E"), Ear = Hex("A85A44"), Nose = Hex("4A1E3C");

    /// <summary>He sits on (x, y), 200 high, and sings to the left with his eyes shut.</summary>
    public static void HummingDog(this SKCanvas canvas, float x, float y)
    {
        using var place = canvas.At(x, y);
        using var tail = Svg("M62-22Q112-26 100-74");
        canvas.Rod(tail, 20, Fur);
        canvas.Body("M-40-4Q-52-84-34-126H20Q50-110 66-70Q92-4 60 0H-30Z", Fur);
        canvas.Body("M12-4Q4-58 42-60Q82-54 74-10Q72 2 56 2H20Z", Fur.Lighter(0.08f));
        canvas.Rod(-26, -80, -30, -10, 25, Fur);
        canvas.Rod(0, -70, -2, -10, 25, Fur);
        foreach (var paw in (int[])[-38, -8, 36]) canvas.Ball(paw, -6, 15, Hex("FFF0DA"));
        canvas.Oval(-26, -92, 17, 30, Hex("FFF0DA", 200), blur: 5);
        using (canvas.At(-10, -142, 34)) Head(canvas);
        canvas.Box(new(-40, -128, 26, -112), 8, Colors("3AC0A8 14706C"));
        canvas.Ball(-16, -106, 10, Hex("FFC84A"));
    }

    /// <summary>A golden quaver, or two that hold hands; (x, y) is the middle of its first head.</summary>
    public static void HummedNote(this SKCanvas canvas, float x, float y, float size, float turn, SKColor color, bool isPair = false)
    {
        using var place = canvas.At(x, y, turn, size / 100);
        using var stem = Svg(isPair ? "M16-6V-74L76-88V-20" : "M16-6V-80Q26-54 46-46");
        canvas.ShapeLine(stem, 12, color);
        foreach (var head in isPair ? [0, 60] : (int[])[0])
            using (canvas.At(head, head * -0.23f, -20)) canvas.Oval(0, 0, 24, 18, color);
        canvas.Oval(-7, -6, 8, 5, White.WithAlpha(170));
    }

    static void Head(SKCanvas canvas)
    {
        canvas.Body("M-40-6Q-44-62 4-62Q50-60 46-12Q42 30 2 30Q-24 30-40-6Z", Fur);
        canvas.Body("M-14-34Q-74-40-82-20Q-86 2-64 6L-20 18Z", Hex("FFF0DA"));
        canvas.Oval(-62, 9, 12, 10, Nose);
        canvas.Oval(-62, 12, 7, 5, Hex("FF7A90"));
        canvas.Ball(-80, -24, 12, Nose);
        using var eye = Svg("M-22-36Q-12-26-2-36");
        canvas.ShapeLine(eye, 5, Nose);
        canvas.Oval(-4, -12, 12, 8, Hex("FF8A80", 130), blur: 3);
        canvas.Body("M12-52Q56-56 60-4Q62 46 40 48Q18 46 20 4Z", Ear);
    }
}

using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>The vet's patients sit, about 200 high, and look at us. The middle between their paws is the origin.</summary>
static class PatientsArt
{
    static readonly SKColor Ink = Hex("3A1C40"), Rose = Hex("FF7A90"), Cream = Hex("FFF4E2"), Linen = Hex("FFFDF8");

    public static void SpottedDog(this SKCanvas canvas) => canvas.SpottedDog(Hex("FFF3E4"), Hex("A8583A"));

    public static void SpottedDog(this SKCanvas canvas, SKColor coat, SKColor spot)
    {
        Tail(canvas, coat);
        Seat(canvas, coat, White, coat);
        canvas.Oval(40, -58, 13, 19, spot, blur: 1);
        DogHead(canvas, coat, spot, White, patch: spot);
        canvas.Box(new(-32, -106, 32, -94), 6, Colors("FF7A8A D8305C"));
        canvas.Ball(0, -92, 9, Hex("FFC84A"));
    }

    /// <summary>At work, in harness.</summary>
    public static void BlackGuideDog(this SKCanvas canvas)
    {
        var coat = Hex("5A4A78");
        HarnessHandle(canvas);
        Tail(canvas, coat);
        Seat(canvas, coat, coat.Lighter(0.2f), coat.Lighter(0.15f));
        Harness(canvas);
        DogHead(canvas, coat, Hex("44345E"), Hex("C8A0A8"), patch: coat);
    }

    /// <summary>Nobody is in it.</summary>
    public static void EmptyHarness(this SKCanvas canvas)
    {
        HarnessHandle(canvas);
        Harness(canvas);
    }

    static void HarnessHandle(SKCanvas canvas)
    {
        using SKPath handle = Svg("M30-84L104-148Q116-158 128-146L142-130Q150-120 140-108L48-34"), grip = Svg("M112-153Q120-155 128-146L142-130Q148-122 145-114");
        canvas.Rod(handle, 10, Linen);
        canvas.Rod(grip, 18, Hex("D83E56"));
    }

    static void Harness(SKCanvas canvas)
    {
        canvas.Body("M-36-104Q0-84 36-104L46-62Q0-40-46-62Z", Hex("FF5A5E"));
        canvas.Thing("crescent-moon", 0, -70, 27);
    }

    public static void BandagedCat(this SKCanvas canvas)
    {
        SKColor coat = Hex("FF9E45"), stripe = Hex("D4602A");
        using (var tail = Svg("M44-16Q96-14 84-66Q78-84 88-98")) canvas.Rod(tail, 17, coat);
        canvas.Rod(82, -70, 84, -86, 22, Linen);
        Seat(canvas, coat, Cream, Cream);
        using var place = canvas.At(0, -138);
        canvas.Twice(() =>
        {
            canvas.Body("M-54-6L-55-66Q-52-76-43-70L-8-44Z", coat);
            canvas.Body("M-47-24L-47-58L-22-42Z", Rose);
        });
        using var skull = Svg("M-58 4Q-60-50 0-52Q60-50 58 4Q50 42 0 42Q-50 42-58 4Z");
        canvas.Body(skull, coat);
        using (canvas.Inside(skull))
        {
            canvas.Twice(() => canvas.Body("M-62 4L-36 9L-62 16ZM-62 20L-38 21L-56 30Z", stripe));
            canvas.Body("M-64-34Q0-18 64-54V-30Q0 4-64-12Z", Linen);
        }
        canvas.Box(Around(22, -28, 7, 21), 2, Rose);
        canvas.Box(Around(22, -28, 21, 7), 2, Rose);
        canvas.Oval(0, 22, 24, 15, Cream);
        Face(canvas, 27, 4, nose: 13, Rose);
    }

    public static void HungryGoat(this SKCanvas canvas)
    {
        SKColor coat = Hex("FFF6EA"), horn = Hex("B08A78");
        Seat(canvas, coat, White, Hex("7A5468"));
        using var place = canvas.At(0, -134);
        canvas.Twice(() =>
        {
            using var curve = Svg("M-14-48Q-20-84-46-86");
            canvas.Rod(curve, 15, horn);
            canvas.Body("M-28-38Q-76-52-88-20Q-64-2-30-16Z", coat);
            canvas.Body("M-38-30Q-66-36-76-20Q-58-12-38-20Z", Hex("FFB4B4"));
        });
        canvas.Body("M-14 34Q-12 70 6 78Q18 60 14 34Z", Hex("F0DCCB"));
        canvas.Body("M-40-34Q-36-60 0-60Q36-60 40-34Q40 0 28 26Q20 44 0 44Q-20 44-28 26Q-40 0-40-34Z", coat);
        foreach (var (x, y) in new[] { (-14, -54), (14, -54), (0, -46) }) canvas.Ball(x, y, 14, White);
        canvas.Oval(0, 22, 24, 17, Hex("FFD2C8"));
        Face(canvas, 22, -14, nose: 14, Hex("C8607A"));
    }

    static void Seat(SKCanvas canvas, SKColor coat, SKColor chest, SKColor paw)
    {
        canvas.Oval(6, -1, 78, 8, Sunlight.Plum.WithAlpha(110), blur: 4);
        canvas.Body("M-52-6Q-62-66-30-116H30Q62-66 52-6Q0 4-52-6Z", coat);
        foreach (var side in new[] { -1, 1 })
        {
            canvas.Ball(side * 44, -26, 25, coat);
            canvas.Box(Around(side * 50, -8, 36, 18), 9, paw.Lighter(0.3f), paw);
        }
        canvas.Oval(0, -76, 24, 30, chest, blur: 5);
        foreach (var side in new[] { -17, 17 })
        {
            canvas.Box(Around(side, -36, 28, 68), 14, coat.Lighter(0.25f), coat, coat.Mix(Sunlight.Plum, 0.18f));
            canvas.Box(Around(side, -9, 34, 22), 11, paw.Lighter(0.35f), paw);
        }
    }

    static void Tail(SKCanvas canvas, SKColor coat)
    {
        using var tail = Svg("M44-14Q74-10 84-32Q90-48 82-64");
        canvas.Rod(tail, 19, coat);
        canvas.Ball(82, -64, 9.5f, coat);
    }

    static void DogHead(SKCanvas canvas, SKColor coat, SKColor ear, SKColor muzzle, SKColor patch)
    {
        using var place = canvas.At(0, -142);
        using var skull = Svg("M-50-6Q-52-58 0-60Q52-58 50-6Q48 42 0 44Q-48 42-50-6Z");
        canvas.Body(skull, coat);
        using (canvas.Inside(skull)) canvas.Oval(30, -16, 25, 34, patch);
        canvas.Twice(() => canvas.Body("M-26-56Q-74-64-76-4Q-74 34-56 28Q-40 8-26-56Z", ear));
        canvas.Oval(0, 18, 28, 21, muzzle);
        canvas.Body("M-8 26H8Q10 44 0 44Q-10 44-8 26Z", Rose);
        Face(canvas, 23, -12, nose: 20, Ink);
    }

    static void Face(SKCanvas canvas, float apart, float y, float nose, SKColor noseColor)
    {
        foreach (var x in new[] { -apart, apart })
        {
            canvas.Disc(x, y, 11, Linen);
            canvas.Disc(x, y, 9.5f, Ink);
            canvas.Disc(x - 3, y - 4, 3.6f, White);
            canvas.Oval(x * 1.4f, y + 19, 9, 6, Rose.WithAlpha(130), blur: 3);
        }
        using var mouth = Svg("M-13 22Q-7 31 0 22Q7 31 13 22");
        canvas.ShapeLine(mouth, 3.5f, Ink);
        canvas.Oval(0, 12, nose / 2, nose * 0.36f, noseColor);
    }
}

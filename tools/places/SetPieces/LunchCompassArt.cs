using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A ship's compass on its column. Wherever it points, there is lunch.</summary>
static class LunchCompassArt
{
    static readonly SKColor Gold = Hex("FFC54D"), Bronze = Hex("B86A2A"), Night = Hex("0E2250");

    /// <summary>Its foot is at (x, y); it is 222 high.</summary>
    public static void LunchCompass(this SKCanvas canvas, float x, float y, bool isBroken)
    {
        using var place = canvas.At(x, y, turn: isBroken ? 7 : 0);
        canvas.Oval(8, 0, 66, 11, Night.WithAlpha(120), blur: 7);
        canvas.Across("M-44 2L-28-84H28L44 2Z", "F0A868 C8744A 6A3A5C");
        canvas.Box(new(-54, -14, 54, 4), 8, Gold.Lighter(0.4f), Bronze);
        canvas.Rod(-78, -96, 78, -96, 11, Gold);
        canvas.Ball(-80, -108, 19, Hex("FFA28C"), Hex("B45F58"));
        canvas.Ball(80, -108, 19, Hex("82D3C2"), Hex("227A7E"));
        using var dial = canvas.At(0, -148);
        canvas.Ball(0, 0, 74, Gold.Lighter(0.5f), Bronze);
        canvas.Disc(0, 0, 60, Hex("FFFDF2"), Hex("F8DFC0"));
        using var rose = Star(0, 0, 40, 0.4f);
        canvas.Shape(rose, Hex("9ADCD4"), Hex("5FB0C4"));
        if (isBroken) Crack(canvas);
        else
        {
            Lunch(canvas);
            SpinningNeedle(canvas);
            canvas.Arc(50, 190, 70, 7, White.WithAlpha(190));
        }
    }

    static void Crack(SKCanvas canvas)
    {
        using var crack = Svg("M-46-30L-14-8L-20 14L12 24L20 52M-14-8L16-34");
        canvas.ShapeLine(crack, 4, Night.WithAlpha(170));
    }

    static void Lunch(SKCanvas canvas)
    {
        foreach (var (x, y, dish) in ((int, int, string)[])[(0, -41, "pizza"), (41, 0, "sandwich"), (0, 41, "pie"), (-41, 0, "curry-rice")])
            canvas.Thing(dish, x, y, 34);
    }

    /// <summary>One sees where it was a moment ago.</summary>
    static void SpinningNeedle(SKCanvas canvas)
    {
        for (var ago = 4; ago >= 0; ago--)
        {
            using var needle = canvas.At(0, 0, 34 - ago * 16);
            var alpha = (byte)(ago == 0 ? 255 : 120 - ago * 25);
            canvas.Body("M-7 0L0-50L7 0Z", Urgent.WithAlpha(alpha));
            canvas.Body("M-7 0L0 50L7 0Z", Hex("3A4A9C", alpha));
        }
        canvas.Ball(0, 0, 8, White, Gold);
    }
}

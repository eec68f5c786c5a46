/*
 * Draws toys and what belongs to painting them: a named picture on its shadow, a row of paint
 * pots, and a doll that is bare or finished. The methods don't depend on one another; BareWood is
 * a filter that a caller can hand to StandingToy.
 */
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>
/// BareWood runs ColorChange.Mute first and its matrix on the result. The matrix turns black into
/// (0.44, 0.27, 0.12) and white into (0.99, 0.85, 0.67), and leaves alpha alone. It is one shared
/// instance, so users must not dispose it.
/// </summary>
static class ToyPaintArt
{
    /// <summary>Any picture, carved from lime wood.</summary>
    public static readonly SKColorFilter BareWood = SKColorFilter.CreateCompose(
        SKColorFilter.CreateColorMatrix([0.55f, 0, 0, 0, 0.44f, 0, 0.58f, 0, 0, 0.27f, 0, 0, 0.55f, 0, 0.12f, 0, 0, 0, 1, 0]),
        ColorChange.Mute(0));

    /// <summary>A picture that stands on (x, y), indoors.</summary>
    public static void StandingToy(this SKCanvas canvas, string picture, float x, float y, float size, SKColorFilter? filter = null)
    {
        canvas.Oval(x + size * 0.03f, y, size * 0.44f, size * 0.04f + 2, Shadow.WithAlpha(120), blur: 2 + size * 0.02f);
        canvas.Thing(picture, x, y - size * 0.43f, size, filter: filter);
    }

    /// <summary>Opened pots; (x, y) is where the first one stands.</summary>
    public static void ToyPaintPots(this SKCanvas canvas, float x, float y, float height, SKColor[] paints)
    {
        foreach (var (i, paint) in paints.Index())
        {
            // A pot is 26 wide at a height of 30, and the next one stands 34.5 further on, which
            // leaves a gap of 8.5.
            using var place = canvas.At(x + i * height * 1.15f, y, scale: height / 30);
            canvas.Oval(2, 0, 15, 3, Shadow.WithAlpha(120), blur: 2);
            canvas.Box(new(-13, -28, 13, 0), 4, Colors("FFFFFF C8BCD8"));
            canvas.Oval(0, -28, 13, 5, paint.Lighter(0.2f));
            canvas.Box(new(-10, -28, -2, -12), 4, paint);
        }
    }

    /// <summary>A wooden doll, 100 high, on (0, 0). Her face is the last thing that she gets.</summary>
    public static void NestingSister(this SKCanvas canvas, SKColor color, bool isPainted)
    {
        canvas.Oval(3, 0, 34, 5, Shadow.WithAlpha(120), blur: 3);
        canvas.Body("M0-100C-24-100-30-80-24-62C-42-48-42-10-28 0H28C42-10 42-48 24-62C30-80 24-100 0-100Z", color);
        canvas.Oval(0, -75, 16, 16, Hex("FFE0C0"));
        canvas.Straight(-35, -36, 35, -36, 1.6f, color.Mix(Shadow, 0.5f));
        // The unpainted doll has her body, the blank disc of her face and the line round her
        // waist; hair, features and flower belong to the finished one.
        if (!isPainted) return;
        using var hair = Outlines.Svg("M-16-76Q-16-92 0-92T16-76Q10-86 0-87Q-10-86-16-76Z");
        canvas.Shape(hair, Hex("7A4030"));
        foreach (var side in (int[])[-1, 1])
        {
            canvas.Disc(side * 6, -75, 2.3f, Hex("3A1C38"));
            canvas.Oval(side * 10, -69, 3.4f, 2.4f, Hex("FF8A8A", 190));
        }
        using var smile = Outlines.Svg("M-4-69Q0-65 4-69");
        canvas.ShapeLine(smile, 1.8f, Hex("A8384E"));
        canvas.Oval(0, -20, 20, 15, Hex("FFF0D0"));
        canvas.Flower(0, -21, 20, color.Lighter(0.1f));
    }
}

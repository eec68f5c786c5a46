using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class JarLightArt
{
    /// <summary>A string between two points with glowing jars of honey on it.</summary>
    public static void JarLights(this SKCanvas canvas, SKPoint from, SKPoint to, float sag, int count)
    {
        using var thread = Svg($"M{from.X} {from.Y}Q{(from.X + to.X) / 2} {(from.Y + to.Y) / 2 + 2 * sag} {to.X} {to.Y}");
        canvas.ShapeLine(thread, 5, Hex("8A5A3C"));
        for (var i = 1; i <= count; i++)
        {
            var share = i / (count + 1f);
            float x = float.Lerp(from.X, to.X, share), y = float.Lerp(from.Y, to.Y, share) + 4 * sag * share * (1 - share);
            using var bail = Svg($"M{x - 15} {y + 32}Q{x - 12} {y + 12} {x} {y}Q{x + 12} {y + 12} {x + 15} {y + 32}");
            canvas.ShapeLine(bail, 3.5f, Hex("8A5A3C"));
            canvas.HoneyLight(x, y + 76, 54);
        }
    }

    /// <summary>One jar with a candle in its honey; (x, y) is the middle of its foot.</summary>
    public static void HoneyLight(this SKCanvas canvas, float x, float y, float height)
    {
        using var place = canvas.At(x, y, scale: height / 100);
        canvas.Glow(0, -40, 130, Hex("FFE27A", 190));
        canvas.Box(new(-34, -74, 34, 0), 20, Colors("FFF6C0 FFC83E F08A1E"));
        canvas.Oval(-18, -44, 5, 18, White.WithAlpha(170));
        canvas.Oval(2, -34, 9, 16, Hex("FFFCE0"), blur: 3);
        canvas.Box(new(-30, -94, 30, -70), 7, Colors("F58AA0 C84A6E"));
    }
}

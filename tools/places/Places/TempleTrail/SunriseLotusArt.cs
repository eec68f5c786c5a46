/*
 * Draws lotus flowers, standing on a stalk or lying on a leaf with a flame, and garlands of
 * marigolds. Both flowers are built by Petals, which fans a single petal shape around its base.
 * The petals come in a far and a near group, so that LotusLight can put its flame between the two.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>What a lotus pool gives to a feast.</summary>
static class SunriseLotusArt
{
    static readonly SKPath Petal = Svg("M0 0Q-27-20-24-46Q-18-66 0-78Q18-66 24-46Q27-20 0 0Z");
    /// <summary>
    /// The middle petal comes last and so lies over its neighbours; the near group has the same
    /// order.
    /// </summary>
    static readonly (int, float)[] FarPetals = [(-40, 0.94f), (40, 0.94f), (-20, 1), (20, 1), (0, 1.02f)];
    static readonly (int, float)[] NearPetals =
        [(-78, 0.86f), (78, 0.86f), (-56, 0.84f), (56, 0.84f), (-28, 0.8f), (28, 0.8f), (0, 0.74f)];

    /// <summary>A lotus that holds its flower above the water; (x, y) is where its stalk comes out.</summary>
    public static void SunriseLotus(this SKCanvas canvas, float x, float y, float height, SKColor color)
    {
        // Stalk and petals reach about 200 units up, so height / 200 makes the flower as high as
        // asked.
        using var place = canvas.At(x, y, scale: height / 200);
        canvas.Oval(4, 2, 26, 6, Hex("062838", 120), blur: 3);
        using var stalk = Svg("M0 0Q-12-70 0-130");
        canvas.Rod(stalk, 8, Hex("5CB068"));
        using var head = canvas.At(0, -124);
        Petals(canvas, color, [.. FarPetals, .. NearPetals]);
    }

    static void Petals(SKCanvas canvas, SKColor color, (int Turn, float Reach)[] petals)
    {
        foreach (var (turn, reach) in petals)
        {
            using var turned = canvas.At(0, 0, turn, reach);
            // Petals on the left are lighter: turn -78 lightens by 0.66, turn 78 by 0.34.
            canvas.Shape(Petal, color, color.Lighter(0.5f + turn * -0.002f), Hex("FFF4D4"));
            canvas.Straight(0, -14, 0, -58, 1.4f, color.WithAlpha(90));
        }
    }

    /// <summary>A flower that lies on its leaf and holds a flame between its petals.</summary>
    public static void LotusLight(this SKCanvas canvas, float x, float y, float size)
    {
        using var place = canvas.At(x, y, scale: size / 100);
        canvas.Glow(0, -50, 130, Hex("FFF8CC", 230), Hex("C4F8C4", 90), Hex("B0F4CC", 0));
        canvas.LotusLeaf(0, 10, 190, Hex("3FA860"));
        canvas.Oval(4, 12, 52, 11, Hex("062838", 120), blur: 4);
        // Only flower and flame shrink; glow, leaf and shadow are already drawn.
        canvas.Scale(0.92f);
        Petals(canvas, Hex("F46070"), FarPetals);
        canvas.Body("M-17-48Q-24-84 0-122Q24-84 17-48Q0-34-17-48Z", Hex("FFC23E"));
        canvas.Body("M-9-50Q-12-72 0-94Q12-72 9-50Q0-42-9-50Z", Hex("FFF8CC"));
        Petals(canvas, Hex("F46070"), NearPetals);
    }

    /// <summary>Marigolds on a thread, head to head, with tassels of them.</summary>
    public static void MarigoldGarland(this SKCanvas canvas, SKPoint from, SKPoint to, float sag, float size = 22)
    {
        // A quadratic curve reaches half as far as its middle point, so doubling sag makes the
        // thread hang by exactly sag.
        using var thread = Svg($"M{from.X} {from.Y}Q{(from.X + to.X) / 2} {(from.Y + to.Y) / 2 + sag * 2} {to.X} {to.Y}");
        using var measure = new SKPathMeasure(thread);
        var count = (int)(measure.Length / size / 0.8f);
        for (var i = 0; i <= count; i++)
        {
            measure.GetPosition(measure.Length * i / count, out var spot);
            // A tassel is drawn from its lowest, smallest head upwards, so each head covers the
            // one below it. Adding head to i makes the colours alternate down the tassel too.
            for (var head = i % 6 == 3 ? 4 : 0; head >= 0; head--)
                Marigold(canvas, spot.X, spot.Y + head * size * 0.7f, size * (0.6f - head * 0.05f), i + head);
        }
    }

    static void Marigold(SKCanvas canvas, float x, float y, float radius, int sort)
    {
        var color = Hex(sort % 2 == 0 ? "FFB428" : "FF8A1C");
        canvas.Ball(x, y, radius, color.Lighter(0.1f), color.Mix(Hex("B43820"), 0.6f));
        for (var i = 0; i < 15; i++)
        {
            var petal = OnCircle(x, y, radius * (0.86f - i / 5 * 0.3f), i * 72 + i / 5 * 30);
            canvas.Ball(petal.X, petal.Y, radius * 0.34f, color.Lighter(0.16f + i / 5 * 0.12f), color.Mix(Hex("D85018"), 0.4f));
        }
    }
}

/*
 * Strings marigolds along a curve from one point to another. MarigoldGarland measures the thread,
 * spaces the heads evenly on it and hangs a tassel at some of them, while Marigold builds each
 * head from a ball and three rings of petals.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class MarigoldArt
{
    /// <summary>Marigolds on a thread, head to head, with tassels of them.</summary>
    public static void MarigoldGarland(this SKCanvas canvas, SKPoint from, SKPoint to, float sag, float size = 22)
    {
        using var thread = Svg($"M{from.X} {from.Y}Q{(from.X + to.X) / 2} {(from.Y + to.Y) / 2 + sag * 2} {to.X} {to.Y}");
        using var measure = new SKPathMeasure(thread);
        // Heads stand about 0.8 of their size apart: a thread of 220 at size 22 gives 12 steps and
        // 13 heads.
        var count = (int)(measure.Length / size / 0.8f);
        for (var i = 0; i <= count; i++)
        {
            measure.GetPosition(measure.Length * i / count, out var spot);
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
            // i / 5 is the ring: radii 0.86, 0.56 and 0.26, each turned 30 degrees on.
            var petal = OnCircle(x, y, radius * (0.86f - i / 5 * 0.3f), i * 72 + i / 5 * 30);
            canvas.Ball(petal.X, petal.Y, radius * 0.34f, color.Lighter(0.16f + i / 5 * 0.12f), color.Mix(Hex("D85018"), 0.4f));
        }
    }
}

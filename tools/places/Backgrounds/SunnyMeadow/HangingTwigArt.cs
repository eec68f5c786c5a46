/*
 * Paints two kinds of plant that hang in from above, as extension methods of SKCanvas. Both turn
 * SVG path text into paths, draw the wood first and then set blossoms or leaves on it. They keep
 * no state, and their scatter comes from the arguments and fixed numbers, so a repeated call gives
 * the same picture.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>What hangs into a picture from above.</summary>
static class HangingTwigArt
{
    /// <summary>An apple tree's. It reaches into the picture from the upper left, in full blossom.</summary>
    public static void BlossomingBough(this SKCanvas canvas)
    {
        string[] ways = ["M-60-130Q100-40 240-70T460-190", "M90-66Q170 30 290 60", "M20-96Q10 90 70 240", "M-40 40Q-10 200 30 330"];
        foreach (var (i, way) in ways.Index())
            using (var bough = Svg(way)) canvas.Rod(bough, 18 - i * 3, Hex("A86A58"));
        foreach (var way in ways) canvas.Climber(way, 44, Hex("5CBF62"));
        foreach (var (x, y, radius) in new[]
        {
            (430, -180, 30), (330, -110, 42), (220, -70, 52), (280, 56, 36), (180, 10, 34), (90, -50, 62), (66, 226, 30), (40, 120, 44), (20, 20, 58),
            (26, 320, 24), (-6, 210, 36),
        })
        {
            var chance = new Random(x + y);
            canvas.Oval(x, y + radius * 0.4f, radius, radius * 0.8f, Hex("2C7A6C", 100), blur: 9);
            // Counts down, so that the outer, smaller blossoms come first and the largest, at i =
            // 0 in the middle, lies on top.
            for (var i = 6; i >= 0; i--)
            {
                var spot = OnCircle(x, y, radius * MathF.Sqrt(i / 6f), i * 137.5f + chance.Next(-30, 30));
                canvas.Blossom(spot.X, spot.Y, radius * (0.62f - i * 0.04f), Hex("FFF4F6").Mix(Hex("FF9CBC"), chance.Between(0, 0.7f)));
            }
        }
    }

    /// <summary>One twig, hanging down into the picture.</summary>
    public static void WillowTwig(this SKCanvas canvas, float x, float tip, float sway)
    {
        // Invariant, because SVG needs a point in its decimals, whatever the culture.
        using var twig = Svg(FormattableString.Invariant($"M{x} -260Q{x + sway * 2} {(tip - 260) / 2} {x - sway} {tip}"));
        canvas.ShapeLine(twig, 3.4f, Hex("8C7C6C"));
        using var measure = new SKPathMeasure(twig);
        using var leaf = Svg("M0 0C-10 22-9 56 0 82C9 56 10 22 0 0Z");
        for (var way = 10f; way < measure.Length; way += 15)
        {
            measure.GetPosition(way, out var spot);
            // Sides alternate: way 10 gives 0 and so -1, way 25 gives 1 and so +1.
            var side = (int)(way / 15) % 2 * 2 - 1;
            using var place = canvas.At(spot.X, spot.Y, side * (24 + 10 * MathF.Sin(way)), 0.66f);
            canvas.Shape(leaf, Hex("E8D478").Mix(Hex("6CAC78"), 0.5f + 0.5f * MathF.Sin(way * 0.7f + x)), Hex("5C9C7C"));
        }
    }
}

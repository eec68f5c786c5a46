using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Boughs that hang into the picture, close to the eye.</summary>
static class BoughArt
{
    /// <summary>(x, y) is the middle of the leaf, size its height.</summary>
    public delegate void Leaf(SKCanvas canvas, float x, float y, float size, float turn, SKColor color);

    /// <summary>Along a way in SVG notation, from the trunk to the tip: shaded leaves behind the wood, lit ones before it.</summary>
    public static void Bough(this SKCanvas canvas, string way, float size, SKColor bark, SKColor[] colors, Leaf leaf)
    {
        using var line = Svg(way);
        using var measure = new SKPathMeasure(line);
        var random = new Random(way.Length);
        foreach (var isLit in (bool[])[false, true])
        {
            for (var along = 0f; along < measure.Length; along += size * 0.2f)
            {
                measure.GetPosition(along, out var spot);
                var rest = 1.1f - 0.7f * along / measure.Length;
                float x = spot.X + size * rest * random.Between(-1, 1), y = spot.Y + size * rest * random.Between(isLit ? -0.7f : -0.9f, 1.2f);
                var color = colors[random.Next(colors.Length)];
                leaf(canvas, x, y, size * random.Between(0.65f, 1.05f), random.Next(120, 240), isLit ? color : color.Mix(Sunlight.Plum, 0.42f));
            }
            if (isLit) continue;
            for (var along = 0f; along < measure.Length; along += 4)
            {
                measure.GetPosition(along, out var spot);
                var half = size * 0.2f * (1.05f - along / measure.Length);
                canvas.Ball(spot.X, spot.Y, half, bark.Lighter(0.2f), bark.Mix(Shadow, 0.4f));
            }
        }
    }

    /// <summary>A plain pointed leaf, as fruit trees have it.</summary>
    public static void FruitLeaf(SKCanvas canvas, float x, float y, float size, float turn, SKColor color)
    {
        using var place = canvas.At(x, y, turn, size / 120);
        using var leaf = Svg("M0 60Q-44 26-30-20Q-20-50 0-64Q20-50 30-20Q44 26 0 60Z");
        canvas.Shape(leaf, color.Mix(Hex("F4FF9C"), 0.4f), color, color.Mix(Hex("14506C"), 0.3f));
        canvas.Straight(0, 60, 0, -44, 3, color.Mix(Hex("F4FF9C"), 0.5f).WithAlpha(170));
    }
}

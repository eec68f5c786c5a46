using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Apples on the bough, and the basket for them.</summary>
static class AppleHarvestArt
{
    public static readonly SKColor[] Sorts = Colors("F0324A E8283E F4503E FF6A48"), Leaves = Colors("4C9C48 64B450 84C858");

    /// <summary>A <see cref="BoughArt.Bough"/> with four apples on it.</summary>
    public static void AppleBough(this SKCanvas canvas, string way, float leaf)
    {
        canvas.Bough(way, leaf, Hex("8C5C4C"), Leaves, BoughArt.FruitLeaf);
        using var line = Svg(way);
        using var measure = new SKPathMeasure(line);
        for (var i = 0; i < Sorts.Length; i++)
        {
            measure.GetPosition(measure.Length * (i * 0.22f + 0.28f), out var spot);
            canvas.CiderApple(spot.X, spot.Y + leaf * (1 - i % 2 * 0.4f), leaf * 0.42f, i * 17 - 23, Sorts[i]);
        }
    }

    /// <summary>(x, y) is the middle of its foot; it is 0.44 times as high as wide.</summary>
    public static void Basket(this SKCanvas canvas, float x, float y, float width)
    {
        using var place = canvas.At(x, y, scale: width / 100);
        using var basket = Svg("M-50-40H50L40-4Q0 6-40-4Z");
        canvas.Shape(basket, Colors("F4C480 C8844C 8C5048"));
        using (canvas.Inside(basket))
            for (var row = 0; row < 5; row++)
                for (var weave = -48 + row % 2 * 7; weave < 52; weave += 14) canvas.Box(SKRect.Create(weave, -38 + row * 8, 11, 6), 3, Hex("FFE0A4"), Hex("D0905C"));
        canvas.Box(new(-54, -44, 54, -36), 4, Hex("FFE0A4"), Hex("B87448"));
    }
}

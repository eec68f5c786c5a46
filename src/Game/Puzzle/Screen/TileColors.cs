using System.Collections.Concurrent;

namespace Velmora.Game.Puzzle;

/// <summary>The main colours of a tile's picture, for what flies off when it bursts.</summary>
static class TileColors
{
    const int Side = 24;

    static readonly ConcurrentDictionary<(int, int), SKColor[]> Known = new();

    public static SKColor[] Of(int skin, int kind) => Known.GetOrAdd((skin, kind), Find);

    /// <summary>The most colourful spots of a small copy, and white for the light.</summary>
    static SKColor[] Find((int Skin, int Kind) tile)
    {
        if (Pictures.Find($"TileIcons{tile.Skin}[{tile.Kind}]") is not { } picture) return [SKColors.White];
        using var bitmap = new SKBitmap(Side, Side);
        using (var canvas = new SKCanvas(bitmap))
        {
            canvas.Translate(Side / 2f, Side / 2f);
            canvas.Scale(Side / picture.Size.X);
            picture.Paint(canvas);
        }
        var colorful = bitmap.Pixels.Where(pixel => pixel.Alpha > 200).OrderByDescending(Strength).ToArray();
        return colorful.Length < 20 ? [SKColors.White] : [colorful[4], colorful[10], colorful[18], SKColors.White];
    }

    static float Strength(SKColor color)
    {
        color.ToHsv(out _, out var saturation, out var value);
        return saturation * value;
    }
}

using System.Globalization;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Art;

/// <summary>The ready-made pictures, by name. Painters draw with them; a sprite shows one as "Things[balloon]".</summary>
static class Things
{
    /// <summary>The small pictures are 256 pixels wide: drawn larger than this they blur.</summary>
    const float LargestSmall = 230;

    public static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    /// <summary>Draws a picture with its middle at (x, y). Shadow is how far it floats above the ground behind it.</summary>
    public static void Thing(
        this SKCanvas canvas, string name, float x, float y, float size,
        float turn = 0, float shadow = 0, SKColorFilter? filter = null)
    {
        using var place = canvas.At(x, y, turn);
        using var paint = new SKPaint { ColorFilter = filter };
        if (shadow > 0)
        {
            var softness = shadow * 0.6f;
            paint.ImageFilter = SKImageFilter.CreateDropShadow(0, shadow, softness, softness, Shadow.WithAlpha(120));
        }
        canvas.DrawImage(ForSize(name, size), Around(0, 0, size, size), Smooth, paint);
    }

    public static SKImage ForSize(string name, float size) => ThingShelf.Current.Take(name, isLarge: size > LargestSmall);

    /// <summary>Where the opaque part of a picture lies, in shares of its width.</summary>
    public static SKRect SolidPart(string name) => ThingShelf.Current.SolidPart(name);
}

/// <summary>Keeps the pictures that painters used last, so that a scene with thirty trees reads one.</summary>
sealed class ThingShelf
{
    const int Budget = 16_000_000; // bytes

    static readonly SKRect WholePicture = new(0.06f, 0.06f, 0.94f, 0.94f);

    readonly Assets assets = Stage.Current.Assets;
    readonly Dictionary<string, SKRect> solidParts;
    readonly LinkedList<(string File, SKImage Image)> images = []; // the last used first
    int bytes;

    public ThingShelf() => solidParts = ReadSolidParts(assets.ReadText("pictures/ThingsLarge/solid.tsv") ?? "");

    public static ThingShelf Current => Stage.Current.Single<ThingShelf>();

    /// <summary>Not every picture exists in both sizes: the other one is better than none.</summary>
    public SKImage Take(string name, bool isLarge)
    {
        string small = $"pictures/Things/{name}.webp", large = $"pictures/ThingsLarge/{name}.webp";
        var file = assets.Has(isLarge ? large : small) ? isLarge ? large : small : isLarge ? small : large;
        for (var node = images.First; node != null; node = node.Next)
        {
            if (node.Value.File != file) continue;
            images.Remove(node);
            images.AddFirst(node);
            return node.Value.Image;
        }
        return Read(file);
    }

    public SKRect SolidPart(string name) => solidParts.GetValueOrDefault(name, WholePicture);

    SKImage Read(string file)
    {
        var image = Decode(file);
        images.AddFirst((file, image));
        bytes += image.Width * image.Height * 4;
        while (bytes > Budget && images.Last is { } oldest && images.Count > 1)
        {
            // left to the collector: a painter may still hold it
            bytes -= oldest.Value.Image.Width * oldest.Value.Image.Height * 4;
            images.RemoveLast();
        }
        return image;
    }

    SKImage Decode(string file)
    {
        if (assets.ReadBytes(file) is { } bytes)
        {
            using var encoded = SKImage.FromEncodedData(bytes);
            return encoded.ToRasterImage(true);
        }
        Stage.Current.ReportMissing("picture file", file);
        using var nothing = SKSurface.Create(new SKImageInfo(1, 1));
        return nothing.Snapshot();
    }

    static Dictionary<string, SKRect> ReadSolidParts(string table) => table
        .Split('\n', StringSplitOptions.RemoveEmptyEntries)
        .Select(line => line.Split('\t'))
        .ToDictionary(cells => cells[0], cells => new SKRect(Number(cells[1]), Number(cells[2]), Number(cells[3]), Number(cells[4])));

    static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);
}

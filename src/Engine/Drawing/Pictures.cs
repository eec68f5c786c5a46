using System.Collections.Concurrent;

namespace Velmora.Engine;

/// <summary>
/// The pictures that sprites name, "Atlas[Sprite]": painted by code, registered once for the whole program,
/// or a file below the content folder, pictures/Atlas/Sprite.webp.
/// </summary>
public static class Pictures
{
    static readonly ConcurrentDictionary<string, PictureSource> Painters = new();

    /// <summary>
    /// Registers vector code: y down, origin in the middle of a box of the given size.
    /// Shadows and glows may reach beyond the box by the margin.
    /// </summary>
    public static void Add(string key, float width, float height, Action<SKCanvas> paint, float margin = 0) =>
        Painters[key] = new(new(width, height), paint, margin);

    public static bool Has(string key) => Painters.ContainsKey(key) || FileOf(key) != null;

    /// <summary>Every painter's key, for galleries and checks.</summary>
    public static IEnumerable<string> PaintedKeys => Painters.Keys;

    /// <summary>The picture alone, as wide as high; for the window's icon. Null where nothing has that name.</summary>
    public static SKImage? ToImage(string key, int side)
    {
        if (Find(key) is not { } picture) return null;
        using var surface = SKSurface.Create(new SKImageInfo(side, side));
        surface.Canvas.Translate(side / 2f, side / 2f);
        surface.Canvas.Scale(side / MathF.Max(picture.Size.X, picture.Size.Y));
        picture.Paint(surface.Canvas);
        return surface.Snapshot();
    }

    /// <summary>Null where nothing has that name.</summary>
    public static PictureSource? Find(string key)
    {
        var files = Stage.Current.FilePictures;
        if (Painters.TryGetValue(key, out var known) || files.TryGetValue(key, out known)) return known;
        return FileOf(key) is { } file && FromFile(file) is { } picture ? files[key] = picture : null;
    }

    /// <summary>A file that is no picture counts as missing.</summary>
    static PictureSource? FromFile(string file)
    {
        if (PictureFiles.Current.SizeOf(file) is not { } size) return null;
        var box = SKRect.Create(-size.Width / 2f, -size.Height / 2f, size.Width, size.Height);
        return new(new(size.Width, size.Height), canvas => PictureFiles.Current.Draw(canvas, file, box));
    }

    static string? FileOf(string key)
    {
        var bracket = key.IndexOf('[');
        if (bracket <= 0 || !key.EndsWith(']')) return null;
        var path = $"pictures/{key[..bracket]}/{key[(bracket + 1)..^1]}";
        var assets = Stage.Current.Assets;
        return assets.Has(path + ".webp") ? path + ".webp" : assets.Has(path + ".png") ? path + ".png" : null;
    }
}

/// <summary>A picture that can be drawn at any size.</summary>
public sealed record PictureSource(Vector2 Size, Action<SKCanvas> Paint, float Margin = 0);

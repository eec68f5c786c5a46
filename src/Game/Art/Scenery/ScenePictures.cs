using System.Collections.Concurrent;

namespace Velmora.Game.Art;

/// <summary>
/// Pictures of whole landscapes. Drawing one takes a third of a second, so they are drawn beforehand (tools/scenes)
/// and read from content/pictures/Scenes; one that isn't there is drawn on the spot.
/// </summary>
public static class ScenePictures
{
    static readonly ConcurrentDictionary<string, PictureSource> Scenes = new();

    /// <summary>Every scene with the code that draws it.</summary>
    public static IEnumerable<KeyValuePair<string, PictureSource>> Painters => Scenes;

    public static string FileOf(string key) => $"pictures/Scenes/{key.Replace('[', '_').TrimEnd(']')}.webp";

    internal static void Add(string key, float width, float height, Action<SKCanvas> paint)
    {
        Scenes[key] = new(new(width, height), paint);
        var file = FileOf(key);
        Pictures.Add(key, width, height, canvas =>
        {
            if (Stage.Current.Assets.ReadBytes(file) is not { } bytes)
            {
                paint(canvas);
                return;
            }
            var toPixels = canvas.TotalMatrix;
            using var image = Decode(bytes, width * new Vector2(toPixels.ScaleX, toPixels.SkewY).Length());
            using var smooth = new SKPaint { IsAntialias = true };
            canvas.DrawImage(image, Outlines.Around(0, 0, width, height), new SKSamplingOptions(SKFilterMode.Linear), smooth);
        });
    }

    /// <summary>Straight at the size on screen, which is much faster than to shrink it afterwards.</summary>
    static SKImage Decode(byte[] bytes, float pixelWidth)
    {
        using var codec = SKCodec.Create(new MemoryStream(bytes));
        var share = Math.Clamp(pixelWidth / codec.Info.Width, 0.05f, 1);
        var size = share < 0.98f ? codec.GetScaledDimensions(share) : codec.Info.Size;
        using var bitmap = new SKBitmap(new SKImageInfo(size.Width, size.Height, SKImageInfo.PlatformColorType, SKAlphaType.Premul));
        codec.GetPixels(bitmap.Info, bitmap.GetPixels());
        bitmap.SetImmutable();
        return SKImage.FromBitmap(bitmap);
    }
}

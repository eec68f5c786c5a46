using System.Collections.Concurrent;

namespace Velmora.Game.Art;

/// <summary>
/// Pictures of whole landscapes. Drawing one takes a third of a second, so they are drawn beforehand (tools/scenes)
/// and read from content/pictures/Scenes; one that isn't there, or is damaged, is drawn on the spot.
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
            using var smooth = new SKPaint { IsAntialias = true };
            if (PictureFiles.Current.Draw(canvas, file, Outlines.Around(0, 0, width, height), smooth)) return;
            if (Stage.Current.Assets.Has(file)) Log.Error($"\"{file}\" is damaged.");
            paint(canvas);
        });
    }
}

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

    /// <param name="hole">
    /// An oval that is left out when it is shown: a file with see-through parts takes much longer to read.
    /// </param>
    internal static void Add(string key, float width, float height, Action<SKCanvas> paint, SKRect? hole = null)
    {
        Scenes[key] = new(new(width, height), paint);
        var file = FileOf(key);
        Pictures.Add(key, width, height, canvas =>
        {
            if (hole is { } oval) CutOut(canvas, oval);
            using var smooth = new SKPaint { IsAntialias = true };
            if (!PictureFiles.Current.Draw(canvas, file, Outlines.Around(0, 0, width, height), smooth)) paint(canvas);
        });
    }

    static void CutOut(SKCanvas canvas, SKRect oval)
    {
        using var outline = new SKRoundRect(oval, oval.Width / 2, oval.Height / 2);
        canvas.ClipRoundRect(outline, SKClipOperation.Difference, antialias: true);
    }
}

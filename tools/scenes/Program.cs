using System.Runtime.CompilerServices;

// dotnet run -c Release --project tools/scenes [-- part of a name ...]: draws the landscapes into content/pictures/Scenes
const int Quality = 82;

RuntimeHelpers.RunModuleConstructor(typeof(GameManager).Module.ModuleHandle); // painters are there once the game is loaded
var content = Assets.FindContent();
Directory.CreateDirectory(Path.Combine(content, "pictures", "Scenes"));
var scenes = ScenePictures.Painters.Where(scene => args.Length == 0 || args.Any(scene.Key.Contains)).ToArray();
long bytes = 0;
Parallel.ForEach(scenes, new() { MaxDegreeOfParallelism = 4 }, scene =>
{
    using var driver = new StageDriver(new StageOptions { Content = content, Data = "" });
    var (size, paint, _) = scene.Value;
    using var surface = SKSurface.Create(new SKImageInfo((int)size.X, (int)size.Y));
    surface.Canvas.Translate(size.X / 2, size.Y / 2);
    paint(surface.Canvas);
    using var image = surface.Snapshot();
    using var data = image.Encode(SKEncodedImageFormat.Webp, Quality);
    File.WriteAllBytes(Path.Combine(content, ScenePictures.FileOf(scene.Key)), data.ToArray());
    Interlocked.Add(ref bytes, data.Size);
});
Console.WriteLine($"{scenes.Length} scenes, {bytes / 1_000_000.0:0.0} MB");

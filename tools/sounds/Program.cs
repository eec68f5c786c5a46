using Velmora.Tools;

// dotnet run --project tools/sounds                   renders everything
// dotnet run --project tools/sounds -- WIN BGM_Map    renders only these
// dotnet run --project tools/sounds -- check          only measures what is there
var root = AppContext.BaseDirectory;
while (!File.Exists(Path.Combine(root, "Velmora.slnx")))
    root = Path.GetDirectoryName(root) ?? throw new DirectoryNotFoundException("Run this inside the project's folder.");
var source = Path.Combine(root, "tools", "sounds");
var target = Directory.CreateDirectory(Path.Combine(root, "content", "sounds")).FullName;

var scores = Directory.GetFiles(Path.Combine(source, "music"), "*.txt").Order().Select(Score.Read).ToList();
var effects = Effect.ReadAll(Path.Combine(source, "effects.txt"));
bool Wanted(string name) => args.Length == 0 || args.Contains(name);

foreach (var score in scores.Where(s => Wanted(s.Name)))
    Ogg.Write(Path.Combine(target, score.Name + ".ogg"), score.Render(), quality: 4);

Parallel.ForEach(effects.Where(e => e.SameAs == null && Wanted(e.Name)), new ParallelOptions { MaxDegreeOfParallelism = 4 },
    effect => Ogg.Write(Path.Combine(target, effect.Name + ".ogg"), effect.Render(), quality: effect.LoopMilliseconds > 0 ? 4 : 5, effect.IsFanfare));
foreach (var effect in effects.Where(e => e.SameAs != null && Wanted(e.Name)))
    File.Copy(Path.Combine(target, effect.SameAs + ".ogg"), Path.Combine(target, effect.Name + ".ogg"), overwrite: true);

var faults = 0;
Console.WriteLine(Measurement.Heading);
foreach (var score in scores.Where(s => Wanted(s.Name) || args is ["check"]))
    Report(new Measurement(Path.Combine(target, score.Name + ".ogg"), loop: true), score.Loudness, score.Seconds);
foreach (var effect in effects.Where(e => Wanted(e.Name) || args is ["check"]))
    Report(new Measurement(Path.Combine(target, effect.Name + ".ogg"), effect.LoopMilliseconds > 0), effect.Loudness, effect.LoopMilliseconds / 1000.0);
return faults == 0 ? 0 : 1;

void Report(Measurement measured, double loudness, double seconds)
{
    var complaints = measured.Complaints(loudness, seconds).ToList();
    faults += complaints.Count;
    Console.WriteLine($"{measured}   {string.Join(", ", complaints)}");
}

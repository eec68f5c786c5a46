using Velmora.Tools;
using Assets = Velmora.Engine.Assets;

// dotnet run --project tools/sounds                   renders everything
// dotnet run --project tools/sounds -- WIN BGM_Map    renders only these
// dotnet run --project tools/sounds -- check WIN      only measures what is there
var content = Assets.FindContent();
var source = Path.Combine(content, "..", "tools", "sounds");

var scores = Directory.GetFiles(Path.Combine(source, "music"), "*.txt").Order().Select(Score.Read).ToList();
var effects = Effect.ReadAll(Path.Combine(source, "effects.txt"));
var names = args.Except(["check"]).ToHashSet();
bool IsWanted(string name) => names.Count == 0 || names.Contains(name);
scores.RemoveAll(score => !IsWanted(score.Name));
effects.RemoveAll(effect => !IsWanted(effect.Name));

if (!args.Contains("check")) Render();

var faults = 0;
Console.WriteLine(Measurement.Heading);
foreach (var score in scores)
    Report(new Measurement(FileOf(score.Name), loop: true), score.Loudness, score.Seconds);
foreach (var effect in effects)
    Report(new Measurement(FileOf(effect.Name), effect.LoopMilliseconds > 0), effect.Loudness, effect.LoopMilliseconds / 1000.0);
return faults == 0 ? 0 : 1;

void Render()
{
    foreach (var score in scores) Ogg.WriteLoop(FileOf(score.Name), score.Render());
    Parallel.ForEach(effects.Where(e => e.SameAs == null), new ParallelOptions { MaxDegreeOfParallelism = 4 }, effect =>
    {
        if (effect.LoopMilliseconds > 0) Ogg.WriteLoop(FileOf(effect.Name), effect.Render());
        else Ogg.WriteEffect(FileOf(effect.Name), effect.Render(), effect.IsFanfare);
    });
    foreach (var effect in effects.Where(e => e.SameAs != null)) File.Copy(FileOf(effect.SameAs!), FileOf(effect.Name), overwrite: true);
}

string FileOf(string name) => Path.Combine(content, "sounds", name + ".ogg");

void Report(Measurement measured, double loudness, double seconds)
{
    var complaints = measured.Complaints(loudness, seconds).ToList();
    faults += complaints.Count;
    Console.WriteLine($"{measured}   {string.Join(", ", complaints)}");
}

using Velmora.Tools;
using Assets = Velmora.Engine.Assets;

// dotnet run --project tools/sounds                   renders everything
// dotnet run --project tools/sounds -- WIN BGM_Map    renders only these
// dotnet run --project tools/sounds -- check WIN      only measures what is there
// dotnet run --project tools/sounds -- read BGM_Map   looks for what would sound wrong in a score, and renders nothing
// dotnet run --project tools/sounds -- draw BGM_Map   draws notes and spectrum into out/sounds
// dotnet run --project tools/sounds -- mix out/mix    measures a recorded mix
string[] ways = ["check", "read", "draw", "mix"];
var way = ways.FirstOrDefault(args.Contains);
var content = Assets.FindContent();
var project = Path.Combine(content, "..");
var source = Path.Combine(project, "tools", "sounds");

var scores = Directory.GetFiles(Path.Combine(source, "music"), "*.txt").Order().Select(Score.Read).ToList();
var effects = Effect.ReadAll(Path.Combine(source, "effects.txt"));
var names = args.Except(ways).ToHashSet();
bool IsWanted(string name) => names.Count == 0 || names.Contains(name);
scores.RemoveAll(score => !IsWanted(score.Name));
effects.RemoveAll(effect => !IsWanted(effect.Name));

switch (way)
{
    case "read":
        foreach (var harmony in scores.Select(score => new Harmony(score)))
            Console.WriteLine(string.Join("\n    ", harmony.Complaints.Prepend(harmony.ToString())));
        return 0;
    case "draw":
        var drawings = Directory.CreateDirectory(Path.Combine(project, "out", "sounds")).FullName;
        foreach (var score in scores) ScorePicture.Draw(score, FileOf(score.Name), Path.Combine(drawings, score.Name + ".png"));
        return 0;
    case "mix":
        MixReport.Print(names.Single());
        return 0;
    case null:
        Render();
        break;
}

var faults = 0;
Console.WriteLine(Measurement.Heading);
foreach (var score in scores)
    Report(new Measurement(FileOf(score.Name), isMusic: true, score.IsLoop), score.Loudness, score.Seconds);
foreach (var effect in effects)
    Report(new Measurement(FileOf(effect.Name), isMusic: false, effect.LoopMilliseconds > 0), effect.Loudness, effect.LoopMilliseconds / 1000.0);
return faults == 0 ? 0 : 1;

void Render()
{
    foreach (var score in scores) Ogg.WriteMusic(FileOf(score.Name), score.Render(), score.IsLoop);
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

using System.Globalization;
using Velmora.Game.Puzzle;
using Velmora.Levels;

// dotnet run -c Release --project tools/levels                  makes all levels again, the same ones each time; those from the editor stay
// dotnet run -c Release --project tools/levels -- list          notes what the editor has changed, for the level table
// dotnet run -c Release --project tools/levels -- sheet 1 100   draws levels from above into out/levels.png
// dotnet run -c Release --project tools/levels -- judge 1 30    plays levels many times and says how hard they are
// dotnet run -c Release --project tools/levels -- summary      says how hard each class is for both players
var folder = new LevelFolder(Assets.FindContent());
switch (args)
{
    case []:
        folder.MakeAll();
        break;
    case ["summary"]:
        folder.Summarise();
        break;
    case ["list"]:
        folder.List();
        break;
    case ["sheet", var from, var to]:
        ContactSheet.Draw(Path.Combine("out", "levels.png"), folder.Read(Number(from), Number(to)));
        break;
    case ["judge", var from, var to]:
        foreach (var (number, level) in folder.Read(Number(from), Number(to))) Console.WriteLine($"{number}: {Judge.Describe(level)}");
        break;
    default:
        Console.Error.WriteLine("Give nothing, 'list', 'summary', or 'sheet' or 'judge' with the first and the last level.");
        return 1;
}
return 0;

static int Number(string text) => int.Parse(text, CultureInfo.InvariantCulture);

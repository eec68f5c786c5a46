using Velmora.Tables;

// Makes all tables and their English texts again: dotnet run --project tools/tables
// What reading them costs: dotnet run -c Release --project tools/tables -- measure
// How a bot fares in both kitchens: dotnet run -c Release --project tools/tables -- kitchens
var project = Path.GetDirectoryName(Assets.FindContent())!;
if (args is ["measure"])
{
    Measure.Print(project);
    return 0;
}

var made = Maker.MakeAll(project);
if (args is ["kitchens"])
{
    KitchenTrial.Print(made.Tables);
    return 0;
}

var faults = TableCheck.FindFaults(made.Tables);
foreach (var fault in faults) Console.Error.WriteLine(fault);
if (faults.Count > 0) return 1;

foreach (var (path, text) in made.Files)
{
    var file = Path.Combine(project, path);
    Directory.CreateDirectory(Path.GetDirectoryName(file)!);
    File.WriteAllText(file, text);
}
Console.WriteLine($"{made.Tables.All.Count} tables");
return 0;

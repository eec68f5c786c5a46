using Velmora.Tools;

// dotnet run --project tools/texts: compares the texts of all languages with the English ones, and counts what isn't translated
var check = new TextCheck(Path.Combine(Assets.FindContent(), "..", "tools", "texts"));
foreach (var fault in check.Faults) Console.WriteLine(fault);
foreach (var language in check.Missing.GroupBy(missing => missing.Key.Split('/')[0]))
{
    var subjects = language.Select(missing => $"{missing.Key.Split('/')[1]} {missing.Value}");
    Console.WriteLine($"{language.Key}: {language.Sum(missing => missing.Value)} texts in English ({string.Join(", ", subjects)})");
}
Console.WriteLine($"{check.Faults.Count} faults");
return check.Faults.Count == 0 ? 0 : 1;

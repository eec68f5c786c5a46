using Velmora.Tools;

var folder = Path.Combine(Assets.FindContent(), "..", "tools", "texts");
var check = new TextCheck(folder);
foreach (var fault in check.Faults) Console.WriteLine(fault);
foreach (var language in check.Missing.GroupBy(missing => missing.Key.Split('/')[0]))
    Console.WriteLine($"{language.Key}: {language.Sum(missing => missing.Value)} texts in English ({string.Join(", ", language.Select(missing => $"{missing.Key.Split('/')[1]} {missing.Value}"))})");
Console.WriteLine($"{check.Faults.Count} faults");
return check.Faults.Count == 0 ? 0 : 1;

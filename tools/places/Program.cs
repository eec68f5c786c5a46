using System.Runtime.CompilerServices;
using Velmora.Places;

// dotnet run -c Release --project tools/places -- 3 [4 ...]: draws places of the story to out/places, as a player will see them
// dotnet run -c Release --project tools/places -- backgrounds 2 [3 ...]: draws the levels' backgrounds of these themes to out/places
// dotnet run -c Release --project tools/places -- make backgrounds [2 3 ...]: makes the game's files of these themes, or of all
// dotnet run -c Release --project tools/places -- cast: draws the people who look on there
// dotnet run -c Release --project tools/places -- make people: makes the game's files of these
// dotnet run -c Release --project tools/places -- make prices: lays out the price buttons anew, after the story's order has changed
// dotnet run -c Release --project tools/places -- make [3 4 ...]: makes the game's files of these places, or of all
RuntimeHelpers.RunModuleConstructor(typeof(GameManager).Module.ModuleHandle); // painters are there once the game is loaded
if (args is ["cast"])
{
    using var driver = Workshop.OpenContent();
    Preview.DrawCast();
    return;
}
if (args is ["make", "people"])
{
    Workshop.MakePeople();
    return;
}
if (args is ["make", "prices"])
{
    Workshop.MakePrices();
    return;
}
if (args is ["backgrounds", .. var themes])
{
    using var driver = Workshop.OpenContent();
    foreach (var theme in themes) Backgrounds.Preview(int.Parse(theme));
    return;
}
if (args is ["make", "backgrounds", .. var wanted])
{
    using var driver = Workshop.OpenContent();
    foreach (var theme in wanted) Backgrounds.Make(int.Parse(theme));
    if (wanted.Length == 0) Backgrounds.MakeAll();
    return;
}
var isMaking = args is ["make", ..];
var numbers = args.Skip(isMaking ? 1 : 0).Select(int.Parse).ToArray();
if (isMaking)
{
    Workshop.Make(numbers.Length > 0 ? numbers : [.. Enumerable.Range(1, StoryPlaces.Count)]);
    return;
}
foreach (var number in numbers)
{
    using var driver = Workshop.OpenContent();
    Preview.Draw(number);
}

using System.Runtime.CompilerServices;
using Velmora.Places;

// dotnet run -c Release --project tools/places -- 3 [4 ...]: draws places of the story to out/places, as a player will see them
RuntimeHelpers.RunModuleConstructor(typeof(GameManager).Module.ModuleHandle); // painters are there once the game is loaded
foreach (var number in args.Select(int.Parse))
{
    using var driver = new StageDriver(new StageOptions { Content = Assets.FindContent(), Data = "" });
    GameManager.DataTable.CreateDataTable<DTIdleDialogue>().ReadNow();
    Preview.Draw(number);
}

using System.Globalization;
using Velmora.Desktop;
using Velmora.Engine;
using Velmora.Game.Ads;
using Velmora.Game.Frame;
using Velmora.Game.UI;

// "--walk 2026-12-26T12:00" lets tools/walk play on that date, and answers its questions; a game for players doesn't know it
DateTime? walkDate = DebuggerComponent.IsDeveloperBuild && args is ["--walk", var date]
    ? DateTime.Parse(date, CultureInfo.InvariantCulture)
    : null;

// "VELMORA_CARD=any" draws through OpenGL even where the processor plays the card, so that this way can be tried on any machine
var takesAnyCard = DebuggerComponent.IsDeveloperBuild && Environment.GetEnvironmentVariable("VELMORA_CARD") == "any";

// "--second-player" plays a saved game of its own, also beside the first player's
var isSecondPlayer = args is ["--second-player"];
using var onlyGame = isSecondPlayer ? null : OnlyGame.Begin(Stage.PlayersFolder);
if (onlyGame == null && !isSecondPlayer) return Environment.ExitCode;

_ = GameManager.WarmUp();
using var stage = new Stage(new() { Now = walkDate, Seed = walkDate?.DayOfYear, Player = isSecondPlayer ? 2 : 1 });
LogFile.Begin(stage.DataFolder);
stage.LineLogged += line => Console.Error.WriteLine($"{line.Level}: {line.Text}");

string[] needed = ["fonts", "pictures", "Tables"];
if (Array.Find(needed, folder => !stage.Assets.List(folder).Any()) is { } missing)
{
    Console.Error.WriteLine($"Velmora! can't start without its content: {Path.Combine(Assets.FindContent(), missing)} is missing.");
    return 1;
}

try
{
    using var icon = Pictures.ToImage("TileIcons1[2]", 128);
    using var window = new GameWindow(stage, "Velmora!", icon, takesAnyCard) { IsCalled = () => onlyGame?.IsCalled() == true };
    stage.Root.Add(new SplashScene());
    window.Draw(); // the player sees the game's name while everything else is made
    AdvertTheatre.Open();
    GameManager.StartGame();
    if (walkDate != null) Informant.Serve(Console.In, Console.Out);
    window.Run();
    return 0;
}
catch (NoDisplayException exception)
{
    Console.Error.WriteLine($"Velmora! needs a screen to play on, and found none ({exception.Message}).");
    return 1;
}

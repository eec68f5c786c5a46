using Velmora.Engine;
using Velmora.Game.Frame;
using Velmora.Game.UI;

GameManager.WarmUp();
using var stage = new Stage();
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
    using var window = new GameWindow(stage, "Velmora!", icon);
    stage.Root.Add(new SplashScene());
    window.Draw(); // the player sees the game's name while everything else is made
    Velmora.Game.Ads.AdvertTheatre.Open();
    GameManager.StartGame();
    window.Run();
    return 0;
}
catch (NoDisplayException exception)
{
    Console.Error.WriteLine($"Velmora! needs a screen to play on, and found none ({exception.Message}).");
    return 1;
}

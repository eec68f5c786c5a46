using Velmora.Engine;
using Velmora.Game;

using var stage = new Stage();
stage.LineLogged += line => Console.Error.WriteLine($"{line.Level}: {line.Text}");
try
{
    using var window = new GameWindow(stage, "Velmora!");
    GameManager.StartGame();
    window.Run();
    return 0;
}
catch (NoDisplayException exception)
{
    Console.Error.WriteLine($"Velmora! needs a screen to play on, and found none ({exception.Message}).");
    return 1;
}

using Velmora.Engine;

using var stage = new Stage();
stage.LineLogged += line => Console.Error.WriteLine($"{line.Level}: {line.Text}");
try
{
    using var window = new GameWindow(stage, "Velmora!");
    stage.Root.Add(new Shape(400, 200, SkiaSharp.SKColors.Gold, SkiaSharp.SKColors.Orange) { Radius = 60, Shadow = 12 }).PunchScale(0.2f, 2);
    window.Run();
    return 0;
}
catch (NoDisplayException exception)
{
    Console.Error.WriteLine($"Velmora! needs a screen to play on, and found none ({exception.Message}).");
    return 1;
}

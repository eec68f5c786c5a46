using System.Runtime.CompilerServices;

namespace Velmora.Tests;

public class PaintersTests
{
    [Fact]
    public void Every_drawn_picture_finds_its_parts_and_shows_something()
    {
        RuntimeHelpers.RunModuleConstructor(typeof(GameManager).Module.ModuleHandle); // painters are there once the game is loaded
        using var driver = new StageDriver();
        Assert.Contains("TileIcons1[2]", Pictures.PaintedKeys);
        using var surface = SKSurface.Create(new SKImageInfo(32, 32, SKColorType.Rgba8888, SKAlphaType.Premul));
        var empty = Pictures.PaintedKeys.Where(key => !LeavesPaint(surface, Pictures.Find(key)!)).ToArray();
        Assert.Empty(empty);
    }

    static bool LeavesPaint(SKSurface surface, PictureSource picture)
    {
        var canvas = surface.Canvas;
        canvas.Clear(SKColors.Transparent);
        canvas.Save();
        canvas.Translate(16, 16);
        canvas.Scale(32 / MathF.Max(picture.Size.X, picture.Size.Y));
        picture.Paint(canvas);
        canvas.Restore();
        using var pixels = surface.PeekPixels();
        return pixels.GetPixelSpan().ContainsAnyExcept((byte)0);
    }
}

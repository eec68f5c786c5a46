using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>What tells that something is still missing.</summary>
static class WaitingLooks
{
    /// <summary>Until the returned value is disposed, all that is drawn has lost its colour, unless it is restored.</summary>
    public static SKAutoCanvasRestore Fading(this SKCanvas canvas, bool isWorn)
    {
        var restore = new SKAutoCanvasRestore(canvas);
        using var faded = new SKPaint { ColorFilter = isWorn ? WornOutArt.Fading : null };
        canvas.SaveLayer(faded);
        return restore;
    }

    /// <summary>Until the returned value is disposed, all that is drawn lies in this light.</summary>
    public static SKAutoCanvasRestore Dimmed(this SKCanvas canvas, SKColor light)
    {
        var restore = new SKAutoCanvasRestore(canvas);
        using var dim = new SKPaint { ColorFilter = SKColorFilter.CreateLighting(light, SKColors.Black) };
        canvas.SaveLayer(dim);
        return restore;
    }

    /// <summary>A dark hole, and somebody in it who waits.</summary>
    public static void EyesInTheDark(this SKCanvas canvas, float x, float y, float width)
    {
        using var place = canvas.At(x, y, scale: width / 100);
        canvas.Oval(0, 0, 50, 35, Hex("2A1C40", 235), blur: 2);
        foreach (var side in new[] { -1, 1 })
        {
            canvas.Oval(side * 19, 0, 12, 15, White);
            canvas.Oval(side * 16, 2, 6, 8, Hex("2A1C40"));
        }
    }
}

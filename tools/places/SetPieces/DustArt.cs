using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>What years without visitors leave on things.</summary>
static class DustArt
{
    static readonly SKColorFilter Dust = ColorChange.Mute(0.42f, 0.82f, 0.74f, 0.86f);

    /// <summary>Everything drawn until the returned value is disposed has lost its colour, if it is worn out.</summary>
    public static SKAutoCanvasRestore Dusty(this SKCanvas canvas, bool wornOut)
    {
        var restore = new SKAutoCanvasRestore(canvas);
        if (!wornOut) return restore;
        using var paint = new SKPaint { ColorFilter = Dust };
        canvas.SaveLayer(paint);
        return restore;
    }

    /// <summary>A web in a corner; unturned, its threads run to the right and down.</summary>
    public static void Cobweb(this SKCanvas canvas, float x, float y, float size, float turn = 0)
    {
        using var place = canvas.At(x, y, turn, size / 100);
        using var threads = Outlines.Svg(
            "M0 0L100 4M0 0L88 40M0 0L52 72M0 0L6 96M34 1Q26 12 30 14Q18 18 18 25Q8 22 2 33M66 3Q52 20 58 26Q36 34 34 47Q16 44 4 64");
        canvas.ShapeLine(threads, 2.2f, White.WithAlpha(150));
    }
}

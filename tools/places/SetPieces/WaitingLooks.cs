using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>What tells that something is still missing.</summary>
static class WaitingLooks
{
    static readonly SKColorFilter Faded = ColorChange.Mute(0.30f, 0.80f, 0.76f, 0.72f);

    /// <summary>As long as a thing waits, it stands in the dark like the land around it.</summary>
    /// <param name="edge">What a far light leaves on it: see <see cref="EdgeOfLight"/>.</param>
    public static Action<SKCanvas, bool> InTheDark(Action<SKCanvas, bool> draw, SKColor? dark = null, SKImageFilter? edge = null) => (canvas, isWorn) =>
    {
        using var far = new SKPaint { ImageFilter = isWorn ? edge : null };
        canvas.SaveLayer(far);
        using (canvas.Dimmed(isWorn ? dark ?? Hex("C0C8F4") : White)) draw(canvas, isWorn);
        canvas.Restore();
    };

    /// <summary>The same for what also sinks into the dusk towards its foot.</summary>
    public static Action<SKCanvas, bool> AtDusk(SKRect box, Action<SKCanvas, bool> draw, SKColor dark, SKImageFilter edge) => InTheDark((canvas, isWorn) =>
    {
        draw(canvas, isWorn);
        if (!isWorn) return;
        using var dusk = new SKPaint { BlendMode = SKBlendMode.SrcATop };
        dusk.Shader = Gradients.Down(box.Top, box.Bottom, [Hex("FFC090", 50), Hex("3A2470", 0), Hex("241C60", 84)]);
        canvas.DrawPaint(dusk);
    }, dark, edge);

    /// <summary>A bright edge on the side from which the light comes: (right, down) leads there, and is as long as the edge is wide.</summary>
    public static SKImageFilter EdgeOfLight(float right, float down, SKColor light)
    {
        // shadows on the ground are no part of it
        var solid = SKImageFilter.CreateColorFilter(SKColorFilter.CreateColorMatrix([1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 4, -3]));
        var edge = SKImageFilter.CreateBlendMode(SKBlendMode.DstOut,
            SKImageFilter.CreateDilate(1, 1, solid), // its soft outline, too
            SKImageFilter.CreateBlur(2, 2, SKImageFilter.CreateOffset(-right, -down, solid)));
        var lit = SKImageFilter.CreateColorFilter(SKColorFilter.CreateBlendMode(light, SKBlendMode.SrcIn), edge);
        return SKImageFilter.CreateBlendMode(SKBlendMode.SrcATop, null, lit);
    }

    /// <summary>Draws something with an <see cref="EdgeOfLight"/>, whether it waits or not.</summary>
    public static void WithLitEdge(this SKCanvas canvas, SKPoint towards, SKColor light, Action draw)
    {
        using var edge = new SKPaint { ImageFilter = EdgeOfLight(towards.X, towards.Y, light) };
        canvas.SaveLayer(edge);
        draw();
        canvas.Restore();
    }

    /// <summary>Until the returned value is disposed, all that is drawn has lost its colour, unless it is restored.</summary>
    public static SKAutoCanvasRestore Fading(this SKCanvas canvas, bool isWorn)
    {
        var restore = new SKAutoCanvasRestore(canvas);
        using var faded = new SKPaint { ColorFilter = isWorn ? Faded : null };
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

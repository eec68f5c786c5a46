using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>
/// A picture that lies behind the tiles, drawn from <see cref="SceneFrame.Top"/> to <see cref="SceneFrame.Bottom"/>. Players collect
/// them.
/// </summary>
/// <param name="Land">What is far. Behind the tiles it is soft, so that it never competes with them.</param>
/// <param name="Near">What frames it, crisp: in the upper corners, and from below the tiles down.</param>
sealed record Background(Action<SKCanvas> Land, Action<SKCanvas>? Near = null)
{
    const float FarBlur = 2.5f, BoardBlur = 13;

    /// <summary>Where the small picture begins: it leaves out the highest sky.</summary>
    public float SmallTop { get; init; } = 330;

    /// <summary>For lists and prizes: all of it crisp.</summary>
    public void DrawSmall(SKCanvas canvas)
    {
        canvas.Scale(AreaPictures.SmallBackground.X / Stage.CanvasWidth);
        canvas.Translate(0, -SmallTop);
        Land(canvas);
        Near?.Invoke(canvas);
    }

    public void Draw(SKCanvas canvas)
    {
        using var land = Picture.Draw(SceneFrame.Whole, Land, SKColors.Black);
        canvas.Picture(land);
        SoftBehindTiles(canvas, land, top: 170, bottom: 1120, parts: 12);
        Near?.Invoke(canvas);
    }

    /// <param name="parts">It fades in over the first part of its height, and out again over the last.</param>
    static void SoftBehindTiles(SKCanvas canvas, Picture land, float top, float bottom, int parts)
    {
        canvas.SaveLayer(null);
        Soft(canvas, land, BoardBlur);
        using var mask = Strokes.Fill(top, bottom, [White.Clear(), .. Enumerable.Repeat(White, parts - 1), White.Clear()]);
        mask.BlendMode = SKBlendMode.DstIn;
        canvas.DrawRect(SceneFrame.Whole, mask);
        canvas.Restore();
    }

    static void Soft(SKCanvas canvas, Picture picture, float blur)
    {
        // within its own edges, or they darken
        using var filter = SKImageFilter.CreateBlur(blur, blur, SKShaderTileMode.Clamp, null, SceneFrame.Whole);
        using var paint = new SKPaint { ImageFilter = filter };
        canvas.SaveLayer(paint);
        canvas.Picture(picture);
        canvas.Restore();
    }
}

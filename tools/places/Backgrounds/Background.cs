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
        SoftBehindTiles(canvas, land);
        Near?.Invoke(canvas);
    }

    static void SoftBehindTiles(SKCanvas canvas, Picture land)
    {
        const float top = 170, bottom = 1120, blur = 13;
        const int parts = 12; // it fades in over the first, and out again over the last

        canvas.SaveLayer(null);
        using (var filter = SKImageFilter.CreateBlur(blur, blur, SKShaderTileMode.Clamp, null, SceneFrame.Whole)) // or the edges darken
        using (var soft = new SKPaint { ImageFilter = filter })
        {
            canvas.SaveLayer(soft);
            canvas.Picture(land);
            canvas.Restore();
        }
        using var mask = Strokes.Fill(top, bottom, [White.Clear(), .. Enumerable.Repeat(White, parts - 1), White.Clear()]);
        mask.BlendMode = SKBlendMode.DstIn;
        canvas.DrawRect(SceneFrame.Whole, mask);
        canvas.Restore();
    }
}

namespace Velmora.Game.Art;

/// <summary>
/// Landscapes are drawn on the canvas from (0, 0) to (1080, 1920), and on above and below it for windows that are taller.
/// </summary>
static class SceneFrame
{
    public const float Top = -240, Bottom = Stage.CanvasHeight + 240, Height = Bottom - Top;

    public static readonly SKRect Whole = new(0, Top, Stage.CanvasWidth, Bottom);

    /// <summary>Colours across the whole width; above their top the first one goes on.</summary>
    public static void Backcloth(this SKCanvas canvas, float top, float bottom, SKColor[] colors)
    {
        using var paint = Strokes.Fill(top, bottom, colors);
        canvas.DrawRect(0, Top, Stage.CanvasWidth, bottom - Top, paint);
    }
}

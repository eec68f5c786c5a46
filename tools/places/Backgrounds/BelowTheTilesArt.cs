using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class BelowTheTilesArt
{
    /// <summary>
    /// Between a level's tiles and its rack, usual and tall windows show the same of a background: from y = 1130 to 1370. Whoever has a
    /// face looks out there, and from there down the land is drawn once more, crisp.
    /// </summary>
    public static void CrispBelowTheTiles(this SKCanvas canvas, Action<SKCanvas> land)
    {
        const float hidden = 1040, visible = 1120;
        using var clip = canvas.Inside(new SKRect(0, hidden, Stage.CanvasWidth, SceneFrame.Bottom));
        canvas.SaveLayer(null);
        land(canvas);
        using var fade = new SKPaint { BlendMode = SKBlendMode.DstIn };
        fade.Shader = SKShader.CreateLinearGradient(new(0, hidden), new(0, visible), [White.Clear(), White], SKShaderTileMode.Clamp);
        canvas.DrawPaint(fade);
        canvas.Restore();
    }
}

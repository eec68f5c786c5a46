using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>What frames a background whose light comes from the middle.</summary>
static class AgainstTheLightArt
{
    static readonly SKRect Above = new(0, SceneFrame.Top, Stage.CanvasWidth, 400), Below = new(0, 1100, Stage.CanvasWidth, SceneFrame.Bottom);

    /// <summary>Things above the board or below it, in the colour of the dusk, with an edge towards the light.</summary>
    public static void AgainstTheLight(this SKCanvas canvas, bool isAbove, SKColor dusk, SKColor light, Action draw)
    {
        using var part = canvas.Inside(isAbove ? Above : Below); // every pixel in it takes its time
        canvas.WithLitEdge(new(0, isAbove ? 4 : -4), light, () =>
        {
            using var dim = canvas.Dimmed(dusk);
            draw();
        });
    }
}

namespace Velmora.Places;

/// <summary>What stands below the buttons of a level.</summary>
static class LowestGroundArt
{
    /// <summary>Draws it above the lower edge of a usual window, and once more above that of the tallest: buttons hide the ground between them.</summary>
    public static void OnLowestGround(this SKCanvas canvas, Action draw)
    {
        draw();
        using var lower = canvas.At(0, SceneFrame.Bottom - Stage.CanvasHeight);
        draw();
    }
}

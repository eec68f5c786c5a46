namespace Velmora.Places;

/// <summary>What is the same on both sides.</summary>
static class MirroredArt
{
    /// <summary>Left, and mirrored right.</summary>
    public static void Twice(this SKCanvas canvas, Action draw)
    {
        draw();
        using var restore = new SKAutoCanvasRestore(canvas);
        canvas.Scale(-1, 1);
        draw();
    }

    /// <summary>What frames a picture: drawn with the middle of the picture at x = 0, once as it is, and once as in a mirror.</summary>
    public static void OnBothSides(this SKCanvas canvas, Action draw)
    {
        using var middle = canvas.At(Stage.CanvasWidth / 2, 0);
        canvas.Twice(draw);
    }

    /// <summary>Until the returned value is disposed, what belongs to the left side of the picture is drawn on its right one.</summary>
    public static SKAutoCanvasRestore Mirrored(this SKCanvas canvas)
    {
        var restore = canvas.At(Stage.CanvasWidth, 0);
        canvas.Scale(-1, 1);
        return restore;
    }
}

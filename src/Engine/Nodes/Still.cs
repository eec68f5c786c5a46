namespace Velmora.Engine;

/// <summary>Draws its children as one picture for as long as none of them changes: for large scenes of many parts.</summary>
public class Still : Node
{
    const int FramesToRest = 4;

    BakedPicture? picture;
    long drawnAt, seenAt;
    int restingFrames;
    float drawnDensity;
    bool isDrawnMirrored;

    /// <summary>
    /// While a child fades, or the scene comes closer, the children are drawn themselves: they stay sharp, and no picture of the whole is
    /// made that is out of date in the next frame.
    /// </summary>
    public bool WaitsForRest { get; init; }

    protected internal override void DrawChildren(Brush brush)
    {
        if (WaitsForRest && !IsAtRest(brush))
        {
            base.DrawChildren(brush);
            return;
        }
        if (picture == null || drawnAt != ChangedAt || drawnDensity != brush.Density || isDrawnMirrored != brush.IsMirrored) Bake(brush);
        brush.DrawPicture(picture!, BoxCenter, SKColors.White, creeps: false);
    }

    protected override void OnDestroy() => picture?.Image.Dispose();

    protected override void OnCloned() => picture = null;

    bool IsAtRest(Brush brush)
    {
        restingFrames = seenAt == ChangedAt ? restingFrames + 1 : 0;
        seenAt = ChangedAt;
        return restingFrames >= FramesToRest && brush.IsAtOwnSize;
    }

    void Bake(Brush brush)
    {
        picture?.Image.Dispose();
        isDrawnMirrored = brush.IsMirrored;
        var canvas = brush.Canvas;
        var (matrix, alpha, density) = (brush.Matrix, brush.Alpha, brush.Density);
        var sides = isDrawnMirrored ? Matrix3x2.CreateScale(-1, 1, new(BoxCenter.X, 0)) : Matrix3x2.Identity;
        var corner = Matrix3x2.CreateTranslation(-BoxCenter.X + Width / 2, BoxCenter.Y + Height / 2);
        var toPicture = sides * corner * Matrix3x2.CreateScale(density);
        var (width, height) = ((int)MathF.Ceiling(Width * density), (int)MathF.Ceiling(Height * density));
        var (image, baking) = brush.Pictures.Oven.Bake(width, height, own => brush.DrawBelow(own, this, toPicture, density));
        picture = new(image, baking, new(-Width / 2, -Height / 2, Width / 2, Height / 2), new(density));
        (drawnAt, drawnDensity) = (ChangedAt, density);
        brush.Resume(canvas, matrix, alpha, density);
    }
}

namespace Velmora.Engine;

/// <summary>
/// Something drawn once, at any cost, and kept as a picture at the window's real pixel size; afterwards it is only copied.
/// While it grows or shrinks the old picture is stretched; when it rests at a new size it is drawn anew.
/// </summary>
public abstract class Painted : Node
{
    const int FramesToRest = 4;
    const float CreepingSpeed = 0.5f; // pixels a frame
    const float LargestSwell = 1.1f;

    BakedPicture? picture;
    Vector2 lastScale, lastPlace, bakedScale;
    float bakedDensity;
    int restingFrames;
    bool isStale = true, isTurned, isShared;
    SKColor tint = SKColors.White;
    float gray;

    /// <summary>Multiplied with the picture's colours.</summary>
    public SKColor Tint
    {
        get => tint;
        set
        {
            if (tint == value) return;
            tint = value;
            Changed();
        }
    }

    /// <summary>What breathes never comes to rest: its picture is stretched for good.</summary>
    public bool Breathes { get; init; }

    /// <summary>0 keeps the colours, 1 takes them away.</summary>
    public float Gray
    {
        get => gray;
        set
        {
            if (gray == value) return;
            gray = value;
            Repaint();
        }
    }

    /// <summary>Stands for what it shows: equal as long as that is the same. Null where it is nobody else's.</summary>
    public object? Looks => LookKey;

    /// <summary>Draws it once more, as part of another picture.</summary>
    public void PaintOn(SKCanvas canvas) => PaintAsShown(canvas);

    /// <summary>Draws with y down and the origin in the middle of the box.</summary>
    protected abstract void Paint(SKCanvas canvas);

    /// <summary>What <see cref="Paint"/> may cover, shadows included.</summary>
    protected virtual SKRect PaintArea => new(-Width / 2, -Height / 2, Width / 2, Height / 2);

    /// <summary>Nodes with equal looks and sizes share one picture. Null: this one has its own.</summary>
    protected virtual object? LookKey => null;

    /// <summary>The part to show, in shares of the picture; null: all of it.</summary>
    protected virtual SKRect? VisiblePart => null;

    /// <summary>Bars and arrows point the other way in languages that are read from the right. Pictures and texts never do.</summary>
    protected virtual bool PointsAside => false;

    /// <summary>The content changed: draw it anew before it is shown next.</summary>
    protected internal void Repaint()
    {
        isStale = true;
        Changed();
    }

    protected override void OnResized() => Repaint();

    /// <summary>What nobody sees is the cache's to keep or to forget.</summary>
    protected override void OnDisable()
    {
        if (isShared) LetGo();
        restingFrames = 0; // or it may miss the frame in which it comes to rest
    }

    protected override void OnDestroy() => LetGo();

    protected override void OnCloned() => (picture, isStale) = (null, true);

    protected internal override void Draw(Brush brush)
    {
        var matrix = brush.Matrix;
        var scale = new Vector2(new Vector2(matrix.M11, matrix.M12).Length(), new Vector2(matrix.M21, matrix.M22).Length());
        if (scale.X < 0.001f || scale.Y < 0.001f || PaintArea.Width <= 0 || PaintArea.Height <= 0)
        {
            lastScale = scale; // what shrank away and pops up again is at no size at rest
            return;
        }

        var place = new Vector2(matrix.M31, matrix.M32);
        var isMoving = place != lastPlace;
        // only what creeps needs to stand between pixels; on whole ones it is copied, at a fraction of the cost
        var creeps = isMoving && Vector2.Distance(place, lastPlace) < CreepingSpeed;
        restingFrames = Vector2.DistanceSquared(scale, lastScale) < 1e-7f ? restingFrames + 1 : 0;
        (lastScale, lastPlace) = (scale, place);

        var turns = PointsAside && brush.IsMirrored;
        if (isTurned != turns) (isTurned, isStale) = (turns, true);

        if ((brush.IsInStill || Breathes) && bakedDensity != brush.Density) LetGo(); // they never come to rest
        if (picture == null) Bake(brush, bakedDensity == brush.Density ? bakedScale : FirstScale(scale, brush.Density));
        else if (isStale) Bake(brush, restingFrames > 0 ? scale : picture.Scale);
        else if (restingFrames == FramesToRest && !Breathes && Vector2.DistanceSquared(scale, picture.Scale) > 1e-7f) Bake(brush, scale);

        // once more when it has come to rest: on whole pixels and at its own size
        if (isMoving || restingFrames < FramesToRest) Stage.Current.NeedsDraw = true;

        picture!.LastUsed = Stage.Current.Clock.Frame;
        var part = VisiblePart;
        if (isTurned && part is { } cut) part = new(1 - cut.Right, cut.Top, 1 - cut.Left, cut.Bottom);
        brush.DrawPicture(picture, BoxCenter, tint, creeps, part);
    }

    /// <summary>Draws the picture before it is first shown.</summary>
    internal void Prepare(Brush brush, float density)
    {
        if (picture == null && PaintArea is { Width: > 0, Height: > 0 }) Bake(brush, ScaleXY * density);
    }

    /// <summary>
    /// The size at which it will probably rest: what grows into view ends at full size, and what is a little larger only swells.
    /// A popup painted as large as it is in its first frame would be painted again as soon as it stands.
    /// </summary>
    static Vector2 FirstScale(Vector2 scale, float density) =>
        new(scale.X < density * LargestSwell ? density : scale.X, scale.Y < density * LargestSwell ? density : scale.Y);

    void Bake(Brush brush, Vector2 scale)
    {
        LetGo();
        // equal looks share a picture only if their scales are equal to the last digit
        scale = new(MathF.Round(scale.X, 4), MathF.Round(scale.Y, 4));
        (bakedScale, bakedDensity) = (scale, brush.Density);
        var look = LookKey;
        isShared = look != null;
        picture = look != null
            ? brush.Pictures.Get(new(look, Width, Height, scale.X, scale.Y, gray, isTurned), PaintArea, PaintAsShown)
            : brush.Pictures.Oven.Bake(PaintArea, scale, PaintAsShown);
        if (isShared) picture.Take();
        isStale = false;
    }

    /// <summary>A picture of its own goes at once: a bar that fills draws one in every frame.</summary>
    void LetGo()
    {
        if (isShared) picture?.GiveBack();
        else picture?.Image.Dispose();
        picture = null;
    }

    void PaintAsShown(SKCanvas canvas)
    {
        if (isTurned) canvas.Scale(-1, 1);
        using var paint = new SKPaint { ColorFilter = gray > 0 ? ColorFilters.Saturation(1 - gray) : null };
        var saved = canvas.SaveCount;
        if (gray > 0) canvas.SaveLayer(paint);
        try
        {
            Paint(canvas);
        }
        catch (Exception exception)
        {
            Log.Error($"{Name}: paint", exception);
        }
        canvas.RestoreToCount(saved);
    }
}

/*
 * Shows a picture found by key, whole or cut to a fill amount. Setting the key looks up the
 * source, which Paint later scales to the node's size. Straight fills keep one baked picture and
 * cut it through VisiblePart while it is copied; a radial fill is clipped inside Paint, so each
 * new amount needs a new picture.
 */
namespace Velmora.Engine;

public enum FillMethod { None, LeftToRight, RightToLeft, BottomToTop, TopToBottom, Radial }

/// <summary>A picture by its key. Without a size it takes the picture's own.</summary>
public class Sprite : Painted
{
    string key = "";
    PictureSource? source;
    FillMethod fillMethod;
    float fillAmount = 1;
    bool flipX;

    public Sprite() { }

    public Sprite(string key) => Key = key;

    /// <summary>
    /// The key comes first and may bring the picture's own size, which the given one then replaces.
    /// </summary>
    public Sprite(string key, float width, float height) : this(key) => Size = new(width, height);

    /// <summary>"Atlas[Sprite]". An unknown one is logged and shows as a striped box, so that it is found.</summary>
    public string Key
    {
        get => key;
        set
        {
            if (key == value) return;
            key = value;
            source = value == "" ? null : Pictures.Find(value);
            if (source == null && value != "" && !Pictures.Has(value)) Stage.Current.ReportMissing("picture", value);
            // Only a size of zero is filled in; a later key keeps the size already there.
            if (Size == Vector2.Zero && source != null) Size = source.Size;
            Repaint();
        }
    }

    /// <summary>How the amount cuts the picture; radial turns clockwise from the top.</summary>
    public FillMethod FillMethod
    {
        get => fillMethod;
        set
        {
            fillMethod = value;
            Repaint();
        }
    }

    /// <summary>From 0, nothing, to 1, the whole picture.</summary>
    public float FillAmount
    {
        get => fillAmount;
        set
        {
            // Clamped before the comparison, so 1.2 on a full sprite changes nothing.
            value = Math.Clamp(value, 0, 1);
            if (fillAmount == value) return;
            fillAmount = value;
            if (fillMethod == FillMethod.Radial) Repaint();
            else Changed();
        }
    }

    /// <summary>
    /// Shows the mirror image. A <see cref="Node.ScaleX"/> below 0 doesn't: it moves what is below the node to the other side.
    /// </summary>
    public bool FlipX
    {
        get => flipX;
        set
        {
            if (flipX == value) return;
            flipX = value;
            Repaint();
        }
    }

    public void SetNativeSize()
    {
        if (source != null) Size = source.Size;
    }

    protected override SKRect PaintArea
    {
        get
        {
            var area = base.PaintArea;
            if (source is not { Margin: > 0 }) return area;
            // The margin counts in the source's units: 4 on a source 100 wide, shown 200 wide,
            // adds 8 on each side.
            area.Inflate(source.Margin * Width / source.Size.X, source.Margin * Height / source.Size.Y);
            return area;
        }
    }

    /// <summary>
    /// A radial picture contains its sector, so it isn't shared. For straight fills the amount
    /// stays out of the key, and bars at different amounts can use the same picture.
    /// </summary>
    protected override object? LookKey => fillMethod == FillMethod.Radial ? null : (key, flipX);

    protected override bool PointsAside => fillMethod is FillMethod.LeftToRight or FillMethod.RightToLeft;

    /// <summary>
    /// Shares count from the top left: BottomToTop at 0.25 gives 0.75 to 1 downwards, the lowest
    /// quarter. Draw mirrors the part itself when the picture is turned.
    /// </summary>
    protected override SKRect? VisiblePart => fillMethod switch
    {
        FillMethod.LeftToRight => new(0, 0, fillAmount, 1),
        FillMethod.RightToLeft => new(1 - fillAmount, 0, 1, 1),
        FillMethod.BottomToTop => new(0, 1 - fillAmount, 1, 1),
        FillMethod.TopToBottom => new(0, 0, 1, fillAmount),
        _ => null,
    };

    protected internal override void Draw(Brush brush)
    {
        // An empty key has no source and would otherwise be painted as missing; at amount 0
        // nothing is baked either.
        if (key != "" && fillAmount > 0) base.Draw(brush);
    }

    protected override void Paint(SKCanvas canvas)
    {
        // Clipped before the flip, so the sector still runs clockwise while the image in it is
        // mirrored.
        if (fillMethod == FillMethod.Radial && fillAmount < 1) ClipToSector(canvas);
        if (flipX) canvas.Scale(-1, 1);
        if (source == null) PaintMissing(canvas);
        else
        {
            canvas.Scale(Width / source.Size.X, Height / source.Size.Y);
            source.Paint(canvas);
        }
    }

    void ClipToSector(SKCanvas canvas)
    {
        // Longer than the way from the centre to any corner, so the arc never cuts the box: 150
        // against about 56 for 100 by 50.
        var reach = Width + Height;
        using var builder = new SKPathBuilder();
        builder.MoveTo(0, 0);
        // Angles start at the right and grow clockwise with y down, so -90 is the top; 0.25 sweeps
        // 90 degrees, to the right.
        builder.ArcTo(new(-reach, -reach, reach, reach), -90, 360 * fillAmount, false);
        builder.Close();
        using var sector = builder.Detach();
        canvas.ClipPath(sector, SKClipOperation.Intersect, antialias: true);
    }

    void PaintMissing(SKCanvas canvas)
    {
        using var paint = new SKPaint { Color = SKColors.Magenta };
        // Stripes of 8 with gaps of 8: a height of 40 gets three, at -20, -4 and 12.
        for (var y = -Height / 2; y < Height / 2; y += 16) canvas.DrawRect(-Width / 2, y, Width, 8, paint);
    }
}

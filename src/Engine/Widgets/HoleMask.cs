namespace Velmora.Engine;

/// <summary>
/// Dims the screen around a hole. Taps inside the hole reach what lies below, unless the mask's owner says no; all others end here.
/// </summary>
public class HoleMask : Shade, IPressable
{
    Vector2 holeCenter, holeSize;
    float holeRadius = 24;

    public HoleMask() => Color = new(0x1B, 0x0B, 0x3C, 175);

    /// <summary>Decides tap by tap, with the place on the canvas: true lets it through. By default, inside the hole.</summary>
    public Func<Vector2, bool>? LetsThrough { get; set; }

    /// <summary>A tap that wasn't let through.</summary>
    public Action? Missed { get; set; }

    /// <summary>Places the hole on the canvas; a size of 0 closes it.</summary>
    public void SetHole(Vector2 canvasCenter, Vector2 size, float radius = 24)
    {
        (holeCenter, holeSize, holeRadius) = (canvasCenter, size, radius);
        Changed();
    }

    public void SetHole(Node target, float margin = 12)
    {
        var (corner, center) = (target.ToCanvas(target.BoxCenter + target.Size / 2), target.ToCanvas(target.BoxCenter));
        SetHole(center, Vector2.Abs(corner - center) * 2 + new Vector2(margin * 2));
    }

    public void OnClick(Pointer pointer) => Missed?.Invoke();

    public override bool Covers(Vector2 point)
    {
        var place = ToCanvas(point);
        return !(LetsThrough?.Invoke(place) ?? IsInHole(place));
    }

    public bool IsInHole(Vector2 canvasPoint)
    {
        var distance = Vector2.Abs(canvasPoint - holeCenter) * 2;
        return distance.X < holeSize.X && distance.Y < holeSize.Y;
    }

    protected internal override void Draw(Brush brush)
    {
        var center = FromCanvas(holeCenter);
        brush.PlaceCanvas(this, Everywhere, HashCode.Combine(center, holeSize, holeRadius, Color));
        var canvas = brush.Canvas;
        canvas.Save();
        if (holeSize.X > 0 && holeSize.Y > 0)
        {
            var hole = new SKRect(
                center.X - holeSize.X / 2, -center.Y - holeSize.Y / 2, center.X + holeSize.X / 2, -center.Y + holeSize.Y / 2);
            using var rounded = new SKRoundRect(hole, holeRadius, holeRadius);
            canvas.ClipRoundRect(rounded, SKClipOperation.Difference, antialias: true);
        }
        Darken(brush, Everywhere);
        canvas.Restore();
    }
}

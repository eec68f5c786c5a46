/*
 * Keeps children inside the node's box in two ways: drawing is clipped around the base call, and
 * taps outside the box are not passed down to them.
 */
namespace Velmora.Engine;

/// <summary>Cuts its children to its own box.</summary>
public class Clip : Node
{
    readonly SKRoundRect rounded = new();

    public float Radius { get; init; }

    protected internal override bool LetsTapsIn(Vector2 point) => Covers(point);

    protected internal override void DrawChildren(Brush brush)
    {
        // The origin is the middle: 200 by 100 spans -100 to 100 and -50 to 50.
        var box = new SKRect(-Width / 2, -Height / 2, Width / 2, Height / 2);
        brush.PlaceCanvas(this, box, Radius.GetHashCode());
        var outer = brush.Marks?.BeginClip(brush.Canvas.TotalMatrix.MapRect(box)) ?? default;
        // Paired with Restore below; without it the clip would go on cutting what is drawn after
        // this node.
        brush.Canvas.Save();
        if (Radius > 0)
        {
            rounded.SetRect(box, Radius, Radius);
            brush.Canvas.ClipRoundRect(rounded, SKClipOperation.Intersect, antialias: true);
        }
        else
        {
            brush.Canvas.ClipRect(box);
        }
        base.DrawChildren(brush);
        brush.Canvas.Restore();
        brush.Marks?.EndClip(outer);
    }
}

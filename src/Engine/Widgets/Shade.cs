namespace Velmora.Engine;

/// <summary>Darkens the window: the canvas by itself, and what a wide window shows beside it.</summary>
public abstract class Shade : Node
{
    protected Shade()
    {
        Stretch = true;
        TakesTaps = true;
    }

    /// <summary>All that are on the stage, the first one first.</summary>
    public static List<Shade> Showing => Stage.Current.Single<List<Shade>>();

    public SKColor Color { get; set; }

    /// <summary>As faint as the form that it belongs to is just now.</summary>
    public float ShownAlpha
    {
        get
        {
            var alpha = 1f;
            for (Node? node = this; node != null; node = node.Parent) alpha *= node.Alpha;
            return alpha;
        }
    }

    /// <summary>Darkens a part of its own space.</summary>
    public virtual void Darken(Brush brush, SKRect area, float alpha = 1) =>
        brush.Canvas.DrawRect(area, brush.PaintFor(Color.WithAlpha((byte)(Color.Alpha * alpha))));

    protected override void OnEnable() => Showing.Add(this);

    protected override void OnDisable() => Showing.Remove(this);
}

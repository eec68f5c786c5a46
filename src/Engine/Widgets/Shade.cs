namespace Velmora.Engine;

/// <summary>Darkens the window: the canvas by itself, and what a wide window shows beside it.</summary>
public abstract class Shade : Node
{
    protected Shade()
    {
        Stretch = true;
        TakesTaps = true;
    }

    public SKColor Color { get; set; }

    /// <summary>The whole window, which may be wider than the canvas, and more: the screen may shake.</summary>
    protected static SKRect Everywhere
    {
        get
        {
            var reach = Stage.Current.VisibleSize;
            return new(-reach.X, -reach.Y, reach.X, reach.Y);
        }
    }

    /// <summary>Darkens a part of its own space.</summary>
    public virtual void Darken(Brush brush, SKRect area, float alpha = 1) =>
        brush.Canvas.DrawRect(area, brush.PaintFor(Color.WithAlpha((byte)(Color.Alpha * alpha))));
}

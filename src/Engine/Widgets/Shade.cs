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
    public SKColor ShownColor
    {
        get
        {
            var alpha = (float)Color.Alpha;
            for (Node? node = this; node != null; node = node.Parent) alpha *= node.Alpha;
            return Color.WithAlpha((byte)alpha);
        }
    }

    protected override void OnEnable() => Showing.Add(this);

    protected override void OnDisable() => Showing.Remove(this);
}

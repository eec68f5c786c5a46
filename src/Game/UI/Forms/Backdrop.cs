namespace Velmora.Game.UI;

/// <summary>Dims what lies behind a popup, over the whole window, and takes the taps that miss it.</summary>
public class Backdrop : Node, IPressable
{
    static readonly SKColor Dim = Palette.Hex("1F0C44", 176);

    public Backdrop()
    {
        Stretch = true;
        TakesTaps = true;
    }

    /// <summary>All that are on the stage, the first one first.</summary>
    public static List<Backdrop> Showing => Stage.Current.Single<List<Backdrop>>();

    public Action? Clicked { get; set; }

    public SKColor Color { get; init; } = Dim;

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

    public void OnClick(Pointer pointer) => Clicked?.Invoke();

    public override bool Covers(Vector2 point) => true;

    protected override void OnEnable() => Showing.Add(this);

    protected override void OnDisable()
    {
        Showing.Remove(this);
        Aim.Current.Uncover();
    }

    /// <summary>Straight onto the surface: a kept picture of this size would cost more memory than all buttons together.</summary>
    protected override void Draw(Brush brush)
    {
        var reach = Stage.Current.VisibleSize; // past the edges, on windows wider than the canvas and while the screen shakes
        var all = new SKRect(-reach.X, -reach.Y, reach.X, reach.Y);
        brush.PlaceCanvas(this, all, Color.GetHashCode());
        brush.Canvas.DrawRect(all, brush.PaintFor(Color));
    }
}

namespace Velmora.Game;

/// <summary>Dims everything behind a popup, over the whole window, and keeps taps away from it.</summary>
public sealed class Backdrop : Node, IPressable
{
    static readonly SKColor Dim = Palette.Hex("1F0C44", 176);

    public Backdrop()
    {
        Stretch = true;
        TakesTaps = true;
    }

    /// <summary>Often the way out of a popup.</summary>
    public Action? Clicked { get; init; }

    public void OnClick(Pointer pointer) => Clicked?.Invoke();

    /// <summary>A window wider than the canvas is dimmed to its edges.</summary>
    public override bool Covers(Vector2 point) => true;

    protected override void Draw(Brush brush)
    {
        brush.PlaceCanvas(this);
        var reach = Stage.Current.VisibleSize;
        brush.Canvas.DrawRect(-reach.X, -reach.Y, reach.X * 2, reach.Y * 2, brush.PaintFor(Dim));
    }
}

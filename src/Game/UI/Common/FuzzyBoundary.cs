namespace Velmora.Game.UI;

/// <summary>
/// The strips beside the canvas in a window that is wider than it. Once shown it stays; in a narrow window the strips have no width.
/// </summary>
public sealed class FuzzyBoundary : UIForm
{
    static readonly SKColor Edge = Palette.Hex("54279C"), Far = Palette.Hex("1B0B3C"), Seam = Palette.Hex("FFD77A");

    public FuzzyBoundary() => UIType = UIFormType.FuzzyBoundaryUI;

    public override bool IsAutoRelease => false;

    protected override void Draw(Brush brush)
    {
        var strip = (Stage.Current.VisibleSize.X - Stage.CanvasWidth) / 2;
        if (strip <= 0) return;
        const float half = Stage.CanvasWidth / 2;
        brush.PlaceCanvas(this, new(-half - strip, -Height, half + strip, Height), looks: 0);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            // velvet that darkens away from the game, with a golden seam
            for (var part = 0; part < 8; part++)
            {
                var from = half + strip * part / 8;
                var left = side > 0 ? from : -from - strip / 8;
                brush.Canvas.DrawRect(left, -Height, strip / 8 + 1, Height * 2, brush.PaintFor(Edge.Mix(Far, (part + 1) / 8f)));
            }
            brush.Canvas.DrawRect(side * (half + 3) - 3, -Height, 6, Height * 2, brush.PaintFor(Seam));
        }
    }
}

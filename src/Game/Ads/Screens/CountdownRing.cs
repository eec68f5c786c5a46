/*
 * Shows a countdown as a number inside an arc: Show stores the share that is left, and the nested
 * Arc reads it from its ring when it draws.
 */
namespace Velmora.Game.Ads;

/// <summary>The seconds until an advert may be left, in a gold ring that runs empty.</summary>
public sealed class CountdownRing : Node
{
    const float Radius = 47;

    readonly RichText number;
    float share = 1;
    int shownSeconds;

    public CountdownRing() => Children =
    [
        new Shape(124, 124, Palette.Hex("6A35B0"), Palette.Ink) { Radius = 62, Stroke = 5, StrokeColor = Palette.Bronze, Shadow = 8 },
        new Arc(this),
        number = new RichText(TextLook.White, 56),
    ];

    public void Show(float secondsLeft, float seconds)
    {
        // The whole span must be above zero; 2 of 5 seconds left give 0.4, an arc of 144 degrees.
        share = secondsLeft / seconds;
        Changed();
        var whole = (int)MathF.Ceiling(secondsLeft);
        // Rounded up, 4.2 seconds read 5, and the text is set only when the whole number changes.
        if (whole != shownSeconds) number.Text = $"{shownSeconds = whole}";
    }

    sealed class Arc(CountdownRing ring) : Node
    {
        readonly SKPaint line = Strokes.Line(12, VelvetArt.Gold[1]);

        protected override void Draw(Brush brush)
        {
            brush.PlaceCanvas(this, new(-2 * Radius, -2 * Radius, 2 * Radius, 2 * Radius), ring.share.GetHashCode());
            brush.Canvas.DrawArc(new(-Radius, -Radius, Radius, Radius), -90, -360 * ring.share, false, line);
        }

        protected override void OnDestroy() => line.Dispose();
    }
}

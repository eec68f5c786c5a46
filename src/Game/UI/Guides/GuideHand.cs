namespace Velmora.Game.UI;

/// <summary>A hand that shows where to tap: its fingertip is the place of the node.</summary>
public sealed class GuideHand : Node
{
    const float PressSeconds = 0.2f;

    readonly Sprite hand;
    readonly Shape ring;

    public GuideHand(float size = 190)
    {
        BlocksTaps = false;
        KeepsSides = true;
        Children =
        [
            ring = new Shape(110, 110, SKColors.Transparent) { Radius = 55, Stroke = 9, StrokeColor = SKColors.White, Alpha = 0 },
            hand = new Sprite("Things[backhand-index-pointing-up]", size, size) { Pivot = new(0.36f, 0.95f), Rotation = 16 },
        ];
    }

    /// <summary>Presses once; a ring runs from the fingertip.</summary>
    public Sequence Press() => Tween.Sequence(this)
        .Append(hand.ScaleTo(0.8f, PressSeconds))
        .Call(Ring)
        .Append(hand.ScaleTo(1, PressSeconds));

    /// <summary>Taps on and on.</summary>
    public void Tap()
    {
        this.KillTweens();
        Alpha = 0;
        this.FadeTo(1, PressSeconds);
        Tween.Sequence(this).Append(Press()).Interval(0.5f).SetLoops(-1);
    }

    void Ring()
    {
        ring.KillTweens();
        (ring.Scale, ring.Alpha) = (0.3f, 0.9f);
        ring.ScaleTo(1.3f, 0.4f);
        ring.FadeTo(0, 0.4f);
    }
}

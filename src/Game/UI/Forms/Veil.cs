namespace Velmora.Game.UI;

/// <summary>
/// Can't be seen, and keeps taps from a screen while something is on its way there. Whoever taps all the same has seen enough: time
/// flies until the veil is lifted, and brings home whatever is in the air, with all that it does when it lands.
/// </summary>
public sealed class Veil : Backdrop, IPressable
{
    const float Haste = 20;

    /// <summary>The last frame that was hurried. Between two steps of the map the veil is gone for a moment, and the hurry lives on.</summary>
    long hurriedFrame = long.MinValue;

    public Veil() => Color = SKColors.Transparent;

    void IPressable.OnPress(Pointer pointer) => hurriedFrame = Stage.Current.Clock.Frame;

    protected override void OnUpdate()
    {
        var clock = Stage.Current.Clock;
        if (clock.Frame > hurriedFrame + 1) return;
        (hurriedFrame, clock.Haste) = (clock.Frame, Haste);
    }

    protected override void Draw(Brush brush) { }
}

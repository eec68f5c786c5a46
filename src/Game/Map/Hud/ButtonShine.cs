/*
 * Slides a tilted band across a button in a loop, clipped to the button's rounded shape; Start
 * restarts the loop and Stop ends and hides it.
 */
namespace Velmora.Game.Map;

/// <summary>A band of light that wanders over a button now and then. Only strong devices get it.</summary>
sealed class ButtonShine : Clip
{
    const float Sweep = 0.7f, Rest = 5.8f;

    readonly Shape band;

    public ButtonShine(float width, float height)
    {
        Size = new(width, height);
        Radius = height * 0.34f;
        BlocksTaps = false;
        Active = false;
        band = Add(new Shape(64, height * 1.6f, Palette.White.WithAlpha(110), Palette.White.WithAlpha(40)) { Rotation = -22, X = -width });
    }

    public void Start()
    {
        Stop();
        if (SystemInfoManager.DeviceType != DeviceType.High) return;
        // After a first second, each sweep takes 0.7 seconds and 5.8 pass before the next: 4.8 at
        // the end of the loop, 1 at its start.
        Tween.Sequence(this).Interval(1)
            .Call(() => (Active, band.X) = (true, -Width * 0.7f))
            .Append(band.MoveXTo(Width * 0.7f, Sweep).SetEase(Ease.InOutSine))
            .Call(() => Active = false)
            .Interval(Rest - 1).SetLoops(-1);
    }

    public void Stop()
    {
        this.KillTweens();
        Active = false;
    }
}

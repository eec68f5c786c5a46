namespace Velmora.Game.Puzzle;

/// <summary>Two quiet swells and a pause, in time with the warning of the bar: this here would help now.</summary>
sealed class Beckoning(Node part)
{
    const float Swell = 1.14f, SwellSeconds = 0.25f, PauseSeconds = 0.6f;

    Sequence? show;

    public void Set(bool isOn)
    {
        if (isOn == (show != null)) return;
        show?.Kill();
        show = null;
        part.Scale = 1;
        if (!isOn) return;
        show = Tween.Sequence(part);
        for (var i = 0; i < 2; i++) show.Append(part.ScaleTo(Swell, SwellSeconds)).Append(part.ScaleTo(1, SwellSeconds));
        show.Interval(PauseSeconds).SetLoops(-1);
    }
}

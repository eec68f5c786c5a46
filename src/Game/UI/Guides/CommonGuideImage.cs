namespace Velmora.Game.UI;

public enum HighlightAreaType { Circle, Rect }

/// <summary>
/// The dark of a guide, whole or with a hole through which taps reach the screen below. Places and sizes are those of the canvas.
/// Each callback hears of one touch and is then forgotten.
/// </summary>
public sealed class CommonGuideImage : HoleMask
{
    const float FadeSeconds = 0.2f;

    /// <summary>A guide that follows another so soon goes on in its dark: the screen below would else flash between them.</summary>
    const float SecondsBetween = 0.1f;

    /// <summary>A round hole ignores the touch that was meant for what came before.</summary>
    const float InputDelay = 0.5f;

    HighlightAreaType areaType;
    Vector2 center, reach;
    double listensFrom = double.MaxValue;
    (float Alpha, double Until) last;

    public CommonGuideImage()
    {
        Color = Palette.DeepNight;
        Alpha = 0;
        LetsThrough = IsInArea;
    }

    /// <summary>Of the whole screen, from 0 to 1.</summary>
    public float Darkness { get; set; } = 0.78f;

    public Action? AreaClicked { get; set; }

    public Action? TargetAreaClicked { get; set; }

    public Action? NonTargetAreaClicked { get; set; }

    /// <summary>Every touch goes through, and counts as one on the target.</summary>
    public bool RaycastAll
    {
        get => !BlocksTaps;
        set => BlocksTaps = !value;
    }

    public void OnInit(Vector2 place, float radius)
    {
        Cut(HighlightAreaType.Circle, place, new(radius), radius);
        listensFrom = Stage.Current.Clock.Time + InputDelay;
    }

    /// <param name="rectX">Half the width.</param>
    /// <param name="rectY">Half the height.</param>
    public void OnInit(Vector2 place, float rectX, float rectY)
    {
        Cut(HighlightAreaType.Rect, place, new(rectX, rectY), rounding: 24);
        InitClick();
    }

    /// <summary>Touches are reported, with or without a hole.</summary>
    public void InitClick() => listensFrom = 0;

    public void FadeIn()
    {
        if (Stage.Current.Clock.Time < last.Until) Alpha = last.Alpha;
        this.FadeTo(Darkness, FadeSeconds);
    }

    public void OnReset()
    {
        this.KillTweens();
        if (Alpha > 0) last = (Alpha, Stage.Current.Clock.Time + SecondsBetween);
        Cut(HighlightAreaType.Circle, default, default, 0);
        (Alpha, RaycastAll, listensFrom) = (0, false, double.MaxValue);
        AreaClicked = TargetAreaClicked = NonTargetAreaClicked = null;
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        Stage.Current.Input.AnyPress += OnTouch;
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        Stage.Current.Input.AnyPress -= OnTouch;
    }

    void Cut(HighlightAreaType type, Vector2 place, Vector2 halfSize, float rounding)
    {
        (areaType, center, reach) = (type, place, halfSize);
        SetHole(place, halfSize * 2, rounding);
    }

    bool IsInArea(Vector2 place)
    {
        if (reach == default) return false;
        var distance = Vector2.Abs(place - center);
        return areaType == HighlightAreaType.Circle ? distance.Length() <= reach.X : distance.X <= reach.X && distance.Y <= reach.Y;
    }

    void OnTouch(Pointer pointer)
    {
        if (!RaycastAll && Stage.Current.Clock.Time < listensFrom) return;
        var isOnTarget = RaycastAll || IsInArea(pointer.Position);
        var heard = AreaClicked + (isOnTarget ? TargetAreaClicked : NonTargetAreaClicked);
        AreaClicked = null;
        if (isOnTarget) TargetAreaClicked = null;
        else NonTargetAreaClicked = null;
        heard?.Invoke();
    }
}

using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.UI;

/// <summary>A gauge around something: it fills clockwise, from the lower left to the lower right, behind a bright head.</summary>
public sealed class CircleFillArea : KitPart
{
    const float Line = 26, Opening = 64; // degrees, at the bottom

    readonly Skin skin;
    Tween? filling;
    float currentValue;

    public CircleFillArea(float size, Skin? skin = null)
    {
        this.skin = skin ?? Skin.Yellow;
        Size = new(size, size);
    }

    /// <summary>Runs once, when the gauge reaches its target.</summary>
    public Action? OnCompleteAction { get; set; }

    public float TargetValue { get; private set; }

    /// <summary>From 0, empty, to 1, full.</summary>
    public float CurrentValue { get => currentValue; private set => Change(ref currentValue, value); }

    /// <summary>It only ever fills: a value below the last one changes nothing.</summary>
    public void SetValue(float value, float duration = 0)
    {
        if (value < TargetValue) return;
        TargetValue = MathF.Min(value, 1);
        filling?.Kill();
        if (duration > 0)
        {
            filling = Tween.Value(CurrentValue, TargetValue, duration, share => CurrentValue = share, this)
                .SetEase(Ease.Linear)
                .OnComplete(Complete);
        }
        else Complete();
    }

    public void OnReset()
    {
        filling?.Kill();
        OnCompleteAction = null;
        CurrentValue = TargetValue = 0;
    }

    protected override void Paint(SKCanvas canvas)
    {
        var radius = (Width - Line) / 2 - 4;
        const float start = 90 + Opening / 2, whole = 360 - Opening;
        canvas.Arc(radius, start, whole, Line + 8, White.WithAlpha(210));
        canvas.Arc(radius, start, whole, Line, Ink);
        if (currentValue <= 0) return;

        var filled = whole * currentValue;
        canvas.Arc(radius, start, filled, Line - 8, skin.Bottom);
        canvas.Arc(radius + 4, start, filled, 5, White.WithAlpha(130));
        var head = OnCircle(0, 0, radius, start + filled);
        canvas.Disc(head.X, head.Y, Line * 0.75f, skin.Rim);
        canvas.Disc(head.X, head.Y, Line * 0.6f, White, skin.Top);
    }

    void Complete()
    {
        CurrentValue = TargetValue;
        var action = OnCompleteAction;
        OnCompleteAction = null;
        action?.Invoke();
    }
}

using System.Globalization;

namespace Velmora.Game.UI;

/// <summary>A bar that says how much of a total is reached: "3 / 10".</summary>
public sealed class SimpleSlider : Node
{
    const float Rounding = 0.001f; // 0.3 of 10 is 3, whatever a float makes of it

    readonly ProgressBar bar;
    Tween? anim;
    float currentValue, currentNum;

    public SimpleSlider(float width, float height, Skin? skin = null)
    {
        Size = new(width, height);
        bar = Add(new ProgressBar(width, height, skin));
    }

    /// <summary>What is begun shows at least this much of the bar.</summary>
    public float MinValue { get; init; }

    /// <summary>False: the bar alone, without numbers.</summary>
    public bool HasCaption { get; set; } = true;

    /// <summary>What stands on the bar. A term or words set here stay until the value next changes.</summary>
    public string Caption { get => bar.Text; set => bar.Text = value; }

    public bool AllowExceedTotalNum { get; set; }

    /// <summary>Counts from the next <see cref="CurrentNum"/> on.</summary>
    public float TotalNum { get; set; }

    public float CurrentNum
    {
        get => currentNum;
        set
        {
            currentNum = value;
            Refresh();
        }
    }

    /// <summary>The reached share of the total, from 0 to 1.</summary>
    public float Value
    {
        get => currentValue;
        set
        {
            currentValue = value;
            currentNum = value * TotalNum;
            Show(MathF.Min(currentNum, TotalNum));
        }
    }

    public void Refresh()
    {
        currentValue = TotalNum > 0 ? currentNum / TotalNum : 1;
        Show(AllowExceedTotalNum ? currentNum : MathF.Min(currentNum, TotalNum));
    }

    /// <summary>Moves to a share of the total.</summary>
    public Tween DOValue(float sliderValue, float duration, Action? completeAction = null)
    {
        anim?.Kill();
        return anim = Tween.Value(Value, sliderValue, duration, value => Value = value, this).OnComplete(() =>
        {
            Refresh();
            completeAction?.Invoke();
        });
    }

    /// <summary>Moves to a number, perhaps of another total.</summary>
    public Tween DOValue(float targetNum, float totalNum, float duration, Action? completeAction = null)
    {
        TotalNum = totalNum;
        return DOValue(totalNum > 0 ? MathF.Min(targetNum / totalNum, 1) : 1, duration, () =>
        {
            CurrentNum = targetNum;
            completeAction?.Invoke();
        });
    }

    public void OnReset() => anim?.Kill();

    void Show(float number)
    {
        bar.Share = currentValue > 0 ? MathF.Max(currentValue, MinValue) : 0;
        Caption = HasCaption ? string.Create(CultureInfo.InvariantCulture, $"{(int)(number + Rounding)} / {TotalNum:0.##}") : "";
    }
}

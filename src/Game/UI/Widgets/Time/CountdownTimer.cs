using System.Globalization;

namespace Velmora.Game.UI;

/// <summary>The time left until a date. It tells once that the date is reached, seen or not, unless its screen was closed.</summary>
public sealed class CountdownTimer : RichTextLocalize
{
    const string Offline = "Common.Offline", Finished = "Story.Finished";

    DateTime targetTime;
    long shownSeconds;
    bool isOffline;
    Action? countdownOver;
    Tween? watch;

    public CountdownTimer(TextLook? look = null, float fontSize = 34) : base("", look ?? TextLook.White, fontSize) => Wrap = false;

    /// <summary>What happens once when the date is reached. A handler that is added twice is held once.</summary>
    public Action? CountdownOver
    {
        get => countdownOver;
        set => countdownOver = (Action?)Delegate.Combine(value?.GetInvocationList().Distinct().ToArray());
    }

    /// <summary>Another second has passed, or the text says something else.</summary>
    public Action? Ticked { get; set; }

    /// <summary>Says that it is offline or finished, instead of standing still.</summary>
    public bool HasCaption { get; init; } = true;

    /// <summary>False: three days are 72 hours.</summary>
    public bool CountDownTextUseDay { get; set; } = true;

    public bool IsStart { get; private set; }

    /// <summary>Below zero once the date has passed.</summary>
    public TimeSpan LeftTime => IsStart ? targetTime - Dates.Now : TimeSpan.Zero;

    public void StartCountdown(DateTime target)
    {
        (targetTime, IsStart) = (target, true);
        // a tween, because unlike an update it goes on while the node is switched off
        if (watch is not { IsAlive: true }) watch = Tween.Value(0, 1, 1, _ => WatchForEnd(), this).SetLoops(-1).SetUnscaled();
        Refresh();
    }

    /// <summary>The count stands still without a connection.</summary>
    public void SetOffline(bool isOffline)
    {
        if (this.isOffline == isOffline) return;
        this.isOffline = isOffline;
        if (IsStart || isOffline) Refresh();
    }

    /// <summary>Ends the count without telling anybody.</summary>
    public void SetFinishState()
    {
        IsStart = false;
        Show(Finished);
        Ticked?.Invoke();
    }

    /// <summary>As new: whoever waited for the end isn't told any more.</summary>
    public void OnReset()
    {
        IsStart = false;
        CountdownOver = null;
    }

    public static string Write(TimeSpan left, bool useDays = true) => left switch
    {
        { Days: > 0 } when useDays => GameManager.Localization.GetString("Unit.DaysHours", $"{left.Days}", $"{left.Hours}"),
        { TotalHours: >= 1 } =>
            string.Create(CultureInfo.InvariantCulture, $"{(int)left.TotalHours:D2}:{left.Minutes:D2}:{left.Seconds:D2}"),
        _ => string.Create(CultureInfo.InvariantCulture, $"{left.Minutes:D2}:{left.Seconds:D2}"),
    };

    protected override void OnEnable()
    {
        base.OnEnable();
        if (IsStart) Refresh();
    }

    protected override void OnUpdate()
    {
        if (IsStart && !isOffline && (long)LeftTime.TotalSeconds != shownSeconds) Refresh();
    }

    protected override void OnCloned()
    {
        base.OnCloned();
        watch = null;
    }

    void WatchForEnd()
    {
        if (!IsStart) watch?.Kill();
        if (!IsStart || isOffline || LeftTime > TimeSpan.Zero || IsOnClosedScreen()) return;
        Refresh();
        IsStart = false;
        CountdownOver?.Invoke();
    }

    bool IsOnClosedScreen()
    {
        Node top = this;
        while (top.Parent is { } parent and not UIGroup) top = parent;
        return top is UIForm { Active: false, UIGroup: { } group } screen && group.GetUIFormInfo(screen) == null;
    }

    void Refresh()
    {
        var left = LeftTime;
        shownSeconds = (long)left.TotalSeconds;
        if (isOffline) Show(Offline);
        else if (left <= TimeSpan.Zero) Show(Finished);
        else Term = Write(left, CountDownTextUseDay);
        Ticked?.Invoke();
    }

    void Show(string caption)
    {
        if (HasCaption) Term = caption;
    }
}

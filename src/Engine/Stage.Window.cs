namespace Velmora.Engine;

/// <summary>What the window tells the game.</summary>
public sealed partial class Stage
{
    public bool HasFocus { get; private set; } = true;

    /// <summary>Minimised: the game stands still until it is shown again.</summary>
    public bool IsPaused { get; private set; }

    public event Action<bool>? FocusChanged;

    public event Action<bool>? PauseChanged;

    /// <summary>The program ends after this; the last chance to save.</summary>
    public event Action? Quitting;

    public event Action? MemoryLow;

    public void SetFocus(bool hasFocus)
    {
        if (HasFocus == hasFocus) return;
        HasFocus = hasFocus;
        Tell(() => FocusChanged?.Invoke(hasFocus));
    }

    public void SetPaused(bool isPaused)
    {
        if (IsPaused == isPaused) return;
        IsPaused = isPaused;
        Tell(() => PauseChanged?.Invoke(isPaused));
    }

    public void SayQuitting() => Tell(() => Quitting?.Invoke());

    public void SayMemoryLow() => Tell(() => MemoryLow?.Invoke());

    void Tell(Action news)
    {
        current = this;
        Guard(news, "window event");
    }
}

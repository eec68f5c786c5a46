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
        Tell(FocusChanged, listener => listener(hasFocus));
    }

    public void SetPaused(bool isPaused)
    {
        if (IsPaused == isPaused) return;
        IsPaused = isPaused;
        Tell(PauseChanged, listener => listener(isPaused));
    }

    public void SayQuitting() => Tell(Quitting, listener => listener());

    public void SayMemoryLow() => Tell(MemoryLow, listener => listener());

    /// <summary>One listener that fails keeps no other from saving.</summary>
    void Tell<T>(T? listeners, Action<T> tell) where T : Delegate
    {
        current = this;
        foreach (var listener in Delegate.EnumerateInvocationList(listeners)) Guard(() => tell(listener), "window event");
    }
}

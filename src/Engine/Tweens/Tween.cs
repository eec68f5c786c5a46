namespace Velmora.Engine;

/// <summary>
/// A change over time. It starts in the frame after it is made and takes its starting value then.
/// Movement only shows what has already happened: no rule may wait for its end.
/// </summary>
public class Tween
{
    readonly Func<Action<float>>? begin;
    Action<float>? apply;
    Action? completed, killed, stepped;
    Ease ease = Ease.OutQuad;
    float overshoot = 1.70158f, delay;
    int loops = 1;
    bool yoyo, unscaled;
    double time;

    /// <summary>The function is called when the movement starts and returns what sets a share of it.</summary>
    internal Tween(object? target, float seconds, Func<Action<float>>? begin)
    {
        Target = target;
        Seconds = MathF.Max(0, seconds);
        this.begin = begin;
    }

    public object? Target { get; }

    /// <summary>Of one loop, without the delay.</summary>
    public virtual float Seconds { get; }

    public bool IsAlive { get; private set; } = true;

    internal float TotalSeconds => loops < 0 ? float.PositiveInfinity : delay + Seconds * loops;

    /// <summary>Part of a sequence, which moves it.</summary>
    internal bool IsLed { get; set; }

    public Tween SetEase(Ease value, float overshoot = 1.70158f)
    {
        (ease, this.overshoot) = (value, overshoot);
        return this;
    }

    public Tween SetDelay(float seconds)
    {
        delay = seconds;
        return this;
    }

    /// <summary>Below zero: for ever. Yoyo: every second loop runs backwards.</summary>
    public Tween SetLoops(int count, bool yoyo = false)
    {
        (loops, this.yoyo) = (count, yoyo);
        return this;
    }

    /// <summary>Runs on while the game's time is slowed or stopped.</summary>
    public Tween SetUnscaled()
    {
        unscaled = true;
        return this;
    }

    public Tween OnComplete(Action action)
    {
        completed += action;
        return this;
    }

    public Tween OnStep(Action action)
    {
        stepped += action;
        return this;
    }

    /// <summary>However it ends.</summary>
    public Tween OnKill(Action action)
    {
        killed += action;
        return this;
    }

    public void Kill(bool complete = false)
    {
        if (!IsAlive) return;
        if (complete && loops > 0)
        {
            GoTo(TotalSeconds);
            return;
        }
        End();
    }

    internal void Advance(Clock clock) => GoTo(time + (unscaled ? clock.UnscaledDeltaTime : clock.DeltaTime));

    /// <summary>Can run once more, from the same start.</summary>
    internal virtual void Rewind() => (IsAlive, time) = (true, 0);

    internal virtual void KillFor(object target, bool complete)
    {
        if (ReferenceEquals(Target, target)) Kill(complete);
    }

    internal virtual bool Moves(object target) => IsAlive && ReferenceEquals(Target, target);

    internal void GoTo(double seconds)
    {
        if (!IsAlive) return;
        time = seconds;
        var own = time - delay;
        if (own < 0) return;

        apply ??= begin?.Invoke();
        var isOver = loops >= 0 && own >= Seconds * loops - 1e-4;
        var passed = Seconds <= 0 ? Math.Max(loops, 1) : own / Seconds;
        var loop = isOver ? Math.Max(loops - 1, 0) : (int)passed;
        var share = isOver ? 1 : (float)(passed - loop);
        Apply(yoyo && loop % 2 == 1 ? 1 - share : share);
        stepped?.Invoke();
        if (!isOver || !IsAlive) return;
        End();
        completed?.Invoke();
    }

    protected virtual void Apply(float share) => apply?.Invoke(ease.At(share, overshoot));

    protected virtual void End()
    {
        IsAlive = false;
        killed?.Invoke();
    }

    /// <summary>From one number to another.</summary>
    public static Tween Value(float from, float to, float seconds, Action<float> set, object? target = null) =>
        Stage.Current.Begin(new Tween(target, seconds, () => share => set(from + (to - from) * share)));

    /// <summary>Something that happens after a while, unless its target is gone by then.</summary>
    public static Tween Delay(float seconds, Action action, object? target = null) =>
        Stage.Current.Begin(new Tween(target, seconds, null).OnComplete(action));

    public static Sequence Sequence(object? target = null) => (Sequence)Stage.Current.Begin(new Sequence(target));
}

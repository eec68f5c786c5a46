/*
 * Plays child tweens and calls at set times on one timeline in seconds. The building methods add
 * parts and stretch end, which is the sequence's length; Apply turns its share into a time, drives
 * the tweens that have started and fires the calls newly passed. Rewinding, killing and ending are
 * handed on to the child tweens.
 */
namespace Velmora.Engine;

/// <summary>Tweens and calls on one timeline.</summary>
public sealed class Sequence(object? target) : Tween(target, 0, null)
{
    readonly List<(float Start, Tween? Tween, Action? Call)> parts = [];
    float end, lastStart;
    /// <summary>
    /// The time played so far; -1 means nothing yet, so that a call at 0 still counts as new.
    /// </summary>
    float reached = -1;

    public override float Seconds => end;

    /// <summary>After everything that was added so far.</summary>
    public Sequence Append(Tween tween) => Insert(end, tween);

    /// <summary>Together with the last one added.</summary>
    public Sequence Join(Tween tween) => Insert(lastStart, tween);

    public Sequence Insert(float start, Tween tween)
    {
        tween.IsLed = true;
        parts.Add((start, tween, null));
        lastStart = start;
        // An endless tween doesn't lengthen the sequence, so what is appended next doesn't wait
        // for it.
        if (float.IsFinite(tween.TotalSeconds)) end = MathF.Max(end, start + tween.TotalSeconds);
        return this;
    }

    public Sequence Interval(float seconds)
    {
        // Join after an interval starts together with the pause, not after it.
        lastStart = end;
        end += seconds;
        return this;
    }

    public Sequence Call(Action action) => CallAt(end, action);

    public Sequence CallAt(float start, Action action)
    {
        parts.Add((start, null, action));
        end = MathF.Max(end, start);
        return this;
    }

    protected override void Apply(float share)
    {
        var now = share * end;
        // Time that runs backwards means a new pass.
        if (now < reached) Restart();
        // by index: a call may add parts
        for (var i = 0; i < parts.Count; i++)
        {
            var (start, tween, call) = parts[i];
            if (start > now + 1e-4f) continue;
            // The small extra keeps rounding from leaving a tween just short of its end.
            if (tween != null) tween.GoTo(now - start + 1e-4);
            else if (start > reached) call!();
            // A part may have ended this sequence; the rest must then not play.
            if (!IsAlive) return;
        }
        reached = MathF.Max(now, reached);
    }

    internal override void Rewind()
    {
        base.Rewind();
        Restart();
    }

    internal override void KillFor(object target, bool complete)
    {
        base.KillFor(target, complete);
        foreach (var (_, tween, _) in parts) tween?.KillFor(target, complete);
    }

    internal override bool Moves(object target) =>
        base.Moves(target) || (IsAlive && parts.Exists(part => part.Tween?.Moves(target) == true));

    /// <summary>A new loop calls and moves everything again.</summary>
    void Restart()
    {
        reached = -1;
        foreach (var (_, tween, _) in parts) tween?.Rewind();
    }

    protected override void End()
    {
        base.End();
        // Led tweens, endless ones too, must not outlive their sequence.
        foreach (var (_, tween, _) in parts) tween?.Kill();
    }
}

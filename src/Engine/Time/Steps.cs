using System.Collections;

namespace Velmora.Engine;

/// <summary>What a sequence of steps can wait for.</summary>
public sealed class Wait
{
    readonly Func<Clock, bool> isOver;

    Wait(Func<Clock, bool> isOver) => this.isOver = isOver;

    /// <summary>Seconds of the game, which the time scale can slow or stop.</summary>
    public static Wait Seconds(float seconds)
    {
        double left = seconds;
        return new(clock => (left -= clock.DeltaTime) <= Clock.FrameSeconds / 2);
    }

    public static Wait Until(Func<bool> condition) => new(_ => condition());

    internal bool IsOver(Clock clock) => isOver(clock);
}

/// <summary>
/// A method that goes on over several frames: it yields null for a frame, a <see cref="Wait"/>, a tween or further steps.
/// It stops with the node that runs it.
/// </summary>
public sealed class Steps
{
    readonly Node owner;
    readonly Stack<IEnumerator> levels = [];

    internal Steps(Node owner, IEnumerator first)
    {
        this.owner = owner;
        levels.Push(first);
    }

    public bool IsRunning { get; private set; } = true;

    public void Stop() => IsRunning = false;

    /// <summary>Goes on until something has to be waited for.</summary>
    internal void Advance(Clock clock)
    {
        if (!owner.ActiveInTree) IsRunning = false;
        while (IsRunning)
        {
            var level = levels.Peek();
            if (level.Current is Wait wait && !wait.IsOver(clock)) return;
            if (level.Current is Tween { IsAlive: true }) return;
            if (!MoveNext(level)) continue;
            if (level.Current is IEnumerator inner) levels.Push(inner);
            else return;
        }
    }

    bool MoveNext(IEnumerator level)
    {
        try
        {
            if (level.MoveNext()) return true;
        }
        catch (Exception exception)
        {
            Log.Error($"{owner.Name}: steps", exception);
            IsRunning = false;
            return false;
        }
        levels.Pop();
        IsRunning = levels.Count > 0;
        return false;
    }
}

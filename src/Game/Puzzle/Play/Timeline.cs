namespace Velmora.Game.Puzzle;

/// <summary>Steps that follow after a while, in the order of their time and then of their planning.</summary>
sealed class Timeline
{
    readonly PriorityQueue<Action, (double Time, int Order)> steps = new();
    int planned;

    public double Now { get; private set; }

    public bool IsEmpty => steps.Count == 0;

    public void After(double seconds, Action step) => At(Now + seconds, step);

    public void At(double time, Action step) => steps.Enqueue(step, (time, planned++));

    public void Advance(double seconds)
    {
        var end = Now + seconds;
        while (steps.TryPeek(out _, out var next) && next.Time <= end)
        {
            Now = next.Time;
            steps.Dequeue()();
        }
        Now = end;
    }

    public void Clear() => steps.Clear();

    /// <summary>Runs everything that is still to come.</summary>
    public void Finish()
    {
        while (steps.TryDequeue(out var step, out var next))
        {
            Now = Math.Max(Now, next.Time);
            step();
        }
    }
}

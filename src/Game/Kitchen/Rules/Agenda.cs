namespace Velmora.Game.Kitchen;

/// <summary>What is to happen in a moment. It has a time of its own, so that a level can be played without a stage.</summary>
sealed class Agenda
{
    readonly PriorityQueue<Action, (double Due, int Turn)> waiting = new();
    double now;
    int turns;

    public void After(float seconds, Action action) => waiting.Enqueue(action, (now + seconds, turns++));

    public void Advance(float seconds)
    {
        now += seconds;
        while (waiting.TryPeek(out _, out var next) && next.Due <= now) waiting.Dequeue()();
    }

    public void Clear() => waiting.Clear();
}

namespace Velmora.Game.Activities;

/// <summary>Somebody who waits for the outside world, but only so long. They are answered once: with false when the time is up.</summary>
public sealed class Deadline
{
    readonly int timer;
    Action<bool>? waiting;

    public Deadline(float seconds, Action<bool>? answer)
    {
        waiting = answer;
        timer = GameManager.Task.AddDelayTriggerTask(seconds, () => Answer(false));
    }

    public bool IsWaiting => waiting != null;

    public void Answer(bool succeeded)
    {
        var answer = waiting;
        waiting = null;
        GameManager.Task.RemoveDelayTriggerTask(timer);
        EngineUtility.InvokeSafely(answer, succeeded);
    }
}

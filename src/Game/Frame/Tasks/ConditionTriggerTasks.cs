namespace Velmora.Game.Frame;

/// <summary>Tasks that run strictly one after another, each until it says it is done or its time is over.</summary>
/// <param name="finished">After each task, however it ended.</param>
public sealed class ConditionTriggerTasks(Action finished)
{
    readonly Queue<ConditionTriggerTask> waiting = [];
    ConditionTriggerTask? running;
    float waitTime;

    public int Count => waiting.Count + (running == null ? 0 : 1);

    /// <param name="isComplete">None: the task only takes its time.</param>
    /// <param name="timeOut">In unscaled seconds; 0: it may take for ever.</param>
    public void Add(string name, Action start, Func<bool>? isComplete, float timeOut) =>
        waiting.Enqueue(new ConditionTriggerTask(name, start, isComplete, timeOut));

    public void Update(float realElapseSeconds)
    {
        if (running != null && IsOver(running, realElapseSeconds)) Finish();
        if (running == null) StartNext(); // in the same frame: there are fifty tasks, and the player waits for all
    }

    void StartNext()
    {
        if (!waiting.TryDequeue(out running)) return;
        waitTime = 0;
        try
        {
            running.Start();
        }
        catch (Exception e)
        {
            Log.Error($"The task \"{running.Name}\" can't start", e);
            Finish();
        }
    }

    bool IsOver(ConditionTriggerTask task, float realElapseSeconds)
    {
        try
        {
            if (task.IsComplete?.Invoke() == true) return true;
        }
        catch (Exception e)
        {
            Log.Error($"The task \"{task.Name}\" failed", e);
            return true;
        }
        waitTime += realElapseSeconds;
        if (task.TimeOut <= 0 || waitTime <= task.TimeOut) return false;
        if (task.IsComplete != null) Log.Warning($"The task \"{task.Name}\" isn't done after {task.TimeOut} s: going on without it");
        return true;
    }

    void Finish()
    {
        running = null;
        finished();
    }

    sealed record ConditionTriggerTask(string Name, Action Start, Func<bool>? IsComplete, float TimeOut);
}

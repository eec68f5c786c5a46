namespace Velmora.Game.Frame;

/// <summary>Actions that wait for some seconds of game time, then run once.</summary>
public sealed class DelayTriggerTasks
{
    readonly LinkedList<DelayTriggerTask> active = [];
    readonly List<DelayTriggerTask> added = [];
    LinkedListNode<DelayTriggerTask>? next;
    int lastSerialId;

    /// <summary>The task's serial id, to take it back with.</summary>
    public int Add(float waitTime, Action endAction, bool clearTrigger)
    {
        var id = ++lastSerialId;
        added.Add(new DelayTriggerTask(id, endAction, clearTrigger) { WaitTime = waitTime });
        return id;
    }

    public bool Remove(int serialId)
    {
        for (var node = active.First; node != null; node = node.Next)
        {
            if (node.Value.SerialId != serialId) continue;
            if (node == next) next = node.Next;
            active.Remove(node);
            return true;
        }
        return added.RemoveAll(t => t.SerialId == serialId) > 0;
    }

    /// <summary>Drops all; those that ask for it run now.</summary>
    public void Clear()
    {
        if (active.Count + added.Count == 0) return;
        DelayTriggerTask[] dropped = [.. active, .. added];
        next = null;
        active.Clear();
        added.Clear();
        foreach (var task in dropped)
        {
            if (task.ClearTrigger) EngineUtility.InvokeSafely(task.EndAction);
        }
    }

    /// <summary>Runs what is due, oldest first. What those actions add waits for the next frame at least.</summary>
    public void Update(float elapseSeconds)
    {
        foreach (var task in added) active.AddLast(task);
        added.Clear();

        for (var node = active.First; node != null; node = next)
        {
            next = node.Next;
            node.Value.WaitTime -= elapseSeconds;
            if (node.Value.WaitTime > 0) continue;
            active.Remove(node);
            EngineUtility.InvokeSafely(node.Value.EndAction);
        }
    }

    sealed record DelayTriggerTask(int SerialId, Action EndAction, bool ClearTrigger)
    {
        public float WaitTime { get; set; }
    }
}

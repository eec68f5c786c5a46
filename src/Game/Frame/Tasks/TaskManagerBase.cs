namespace Velmora.Game.Frame;

/// <summary>An activity that lives from what won levels collect.</summary>
public abstract class TaskManagerBase
{
    /// <summary>What it collects; none where it counts otherwise.</summary>
    public virtual TaskTarget GetTaskTarget => TaskTarget.None;

    public virtual void OnInit() { }

    public virtual void OnReset() { }

    /// <summary>A level was won with these counts.</summary>
    public virtual void ConfirmTargetCollection(TaskTargetCollection collection) { }
}

/// <summary>An activity that sets the player one task after another, each with its reward.</summary>
public abstract class RewardTaskManager<T> : TaskManagerBase where T : class
{
    /// <summary>Null before the first and after the last.</summary>
    public T? CurrentTask { get; protected set; }
}

namespace Velmora.Game.Activities;

/// <summary>
/// The four phases of each arrival on the map, in the order they run. None shows a popup: it queues a step behind its own.
/// </summary>
public interface IActivityProcess
{
    void ActivityPreEndProcess();

    /// <summary>Grants what is due if the run is over, and frees the slot.</summary>
    void ActivityEndProcess();

    /// <summary>Runs for the one activity whose turn it is. It still has to ask whether it can start.</summary>
    void ActivityStartProcess();

    void ActivityAfterStartProcess();
}

/// <summary>One of the activities that take turns. It joins them with a line in <see cref="RoutineActivities"/>.</summary>
public abstract class ActivityManagerBase : IActivityProcess
{
    public abstract int ActivityID { get; }

    protected bool IsInitialized { get; private set; }

    public void Initialize()
    {
        if (IsInitialized) return;
        IsInitialized = true;
        EngineUtility.InvokeSafely(OnInitialize);
    }

    public void Shutdown()
    {
        if (!IsInitialized) return;
        IsInitialized = false;
        EngineUtility.InvokeSafely(OnShutdown);
    }

    /// <summary>The start of the game waits for this, however long it takes.</summary>
    public virtual bool CheckInitializationComplete() => IsInitialized;

    public abstract bool CheckActivityCanStart();

    public abstract bool CheckActivityHasStarted();

    public abstract void ActivityPreEndProcess();

    public abstract void ActivityEndProcess();

    public abstract void ActivityStartProcess();

    public abstract void ActivityAfterStartProcess();

    /// <param name="levelFailTime">How often the level was lost before.</param>
    public abstract void OnLevelWin(int levelFailTime, int hardIndex);

    public abstract void OnLevelLose();

    protected virtual void OnInitialize() { }

    protected virtual void OnShutdown() { }
}

namespace Velmora.Game.Activities;

/// <summary>The timed activities. None runs yet.</summary>
public sealed partial class ActivityComponent : FrameworkComponent
{
    public void Initialize() { }

    public bool CheckInitializationComplete() => true;

    /// <param name="levelFailTimes">How often the level was lost before.</param>
    public void OnLevelWin(int levelFailTimes, int hardness) { }

    public void OnLevelLose() { }

    // the phases of each arrival on the map, in the order they run

    public void ActivityPreEndProcess() { }

    public void ActivityEndProcess() { }

    public void ActivityStartProcess() { }

    public void ActivityAfterStartProcess() { }
}

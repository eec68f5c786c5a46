/*
 * Holds the managers of the collecting activities and registers them with the task component. They
 * exist from construction on, but join the shared taskManagers list only in OnInit, and from then
 * on ConfirmTargetCollection and OnReset reach them. IsInit also gates the balloon manager's
 * update.
 */
using Velmora.Game.BalloonRace;
using Velmora.Game.CalendarChallenge;
using Velmora.Game.Glacier;
using Velmora.Game.GoldCollection;
using Velmora.Game.League;

namespace Velmora.Game.Frame;

// the activities that collect what levels bring
partial class TaskComponent
{
    public bool IsInit { get; private set; }

    public PersonRankActivityManager PersonRankManager { get; } = new();

    public CalendarChallengeManager CalendarChallengeManager { get; } = new();

    public GoldCollectionTaskManager GoldCollectionTaskManager { get; } = new();

    public GlacierQuestTaskManager GlacierQuestTaskManager { get; } = new();

    public BalloonRiseActivityManager BalloonRiseManager { get; } = new();

    /// <summary>Starts the activities, once, when the map first comes up.</summary>
    public void OnInit()
    {
        if (IsInit) return;
        // Set before any manager starts, so a repeated or nested call returns early.
        IsInit = true;
        AddTaskManager(PersonRankManager);
        AddTaskManager(CalendarChallengeManager);
        AddTaskManager(GoldCollectionTaskManager);
        AddTaskManager(GlacierQuestTaskManager);
        AddTaskManager(BalloonRiseManager);
        foreach (var manager in taskManagers) EngineUtility.InvokeSafely(manager.OnInit);
    }
}

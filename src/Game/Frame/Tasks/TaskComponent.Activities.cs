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

    public PersonRankActivityManager? PersonRankManager { get; private set; }

    public CalendarChallengeManager? CalendarChallengeManager { get; private set; }

    public GoldCollectionTaskManager? GoldCollectionTaskManager { get; private set; }

    public GlacierQuestTaskManager? GlacierQuestTaskManager { get; private set; }

    public BalloonRiseActivityManager? BalloonRiseManager { get; private set; }

    /// <summary>Makes the activities, once, when the map first comes up.</summary>
    public void OnInit()
    {
        if (IsInit) return;
        IsInit = true;
        AddTaskManager(PersonRankManager = new());
        AddTaskManager(CalendarChallengeManager = new());
        AddTaskManager(GoldCollectionTaskManager = new());
        AddTaskManager(GlacierQuestTaskManager = new());
        AddTaskManager(BalloonRiseManager = new());
        foreach (var manager in taskManagers) EngineUtility.InvokeSafely(manager.OnInit);
    }
}

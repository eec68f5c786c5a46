namespace Velmora.Game;

// The activities that live from won levels, until each moves into a room of its own. Closed ones never open here.

public enum PersonRankState { None, Playing, Finished, SendingReward, End }

/// <summary>The league.</summary>
public sealed class PersonRankActivityManager : TaskManagerBase
{
    public override TaskTarget GetTaskTarget => TaskTarget.LevelPass;

    public PersonRankState TaskState => PersonRankState.None;

    /// <summary>There is nothing to welcome the player to yet.</summary>
    public bool HasShownTodayWelcome { get; set; } = true;

    public bool CheckIsOpen() => false;
}

public sealed class CalendarChallengeManager : TaskManagerBase
{
    /// <summary>The level that runs is one of the calendar's.</summary>
    public bool IsPlayingCalendarChallenge => GameManager.DataNode.HasData("CalendarChallengeDate");

    public bool NeedToShowAnim => false;

    public DateTime? LastFailDate => null;

    public bool HasShowedCalendarChallengeGuide => false;
}

public sealed class GoldCollectionTaskManager : TaskManagerBase
{
    public bool HasCurrentTask => false;

    public bool CheckAllTaskComplete() => false;
}

public sealed class GlacierQuestTaskManager : TaskManagerBase
{
    public override TaskTarget GetTaskTarget => TaskTarget.LevelPass;

    /// <summary>Opens the quest's form if one is due, which then ends the step GlacierQuest.</summary>
    public bool CheckIsComplete() => false;
}

/// <summary>The balloon race.</summary>
public sealed class BalloonRiseActivityManager : TaskManagerBase
{
    public void Update(float elapseSeconds, float realElapseSeconds) { }
}

public enum PkGameStatus { None, Playing, Over }

public enum PkGameOverStatus { Win, Lose, Deuce }

/// <summary>The duel.</summary>
public sealed class PkGameModel
{
    public static PkGameModel Instance => Stage.Current.Single<PkGameModel>();

    public bool IsActivityOpen => false;

    public bool IsCanOpenByLevel => false;

    public bool IsCanOpenByTime => false;

    public bool IsHaveAutoOpenPanel { get; set; }

    public int PkItemFlyNum => 0;

    public PkGameStatus PkGameStatus => PkGameStatus.None;

    public PkGameOverStatus PkGameOverStatus => PkGameOverStatus.Deuce;

    /// <summary>The state in which the last level began.</summary>
    public PkGameStatus RecordEnterGameStatus { get; set; }

    public void RemoveListen() { }
}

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

/// <summary>The player's place in the league.</summary>
public sealed class PersonRankModel
{
    public static PersonRankModel Instance => Stage.Current.Single<PersonRankModel>();

    /// <summary>A lost level ends the row of wins.</summary>
    public void GameLose() { }
}

public sealed class CalendarChallengeManager : TaskManagerBase
{
    /// <summary>The level that runs is one of the calendar's.</summary>
    public bool IsPlayingCalendarChallenge => GameManager.DataNode.HasData("CalendarChallengeDate");

    public bool NeedToShowAnim => false;

    public DateTime? LastFailDate => null;

    public bool HasShowedCalendarChallengeGuide => false;

    /// <summary>What the level that runs was started with: 0 nothing, 1 an advert, 2 coins.</summary>
    public int ChallengeStartType { get; set; }

    /// <summary>The number under which the chosen day's level is played.</summary>
    public int GetRandomLevel() => DTLevelID.ChallengeLevelBase + 1 + (GameManager.DataNode.GetData("CalendarChallengeDate", DateTime.MinValue).DayOfYear - 1) % 100;

    /// <summary>Month and day, as the player's language writes them.</summary>
    public static string GetSelectedDateString(DateTime date) => date.ToString("M", GameManager.Localization.GetCultureInfoFromLanguage(GameManager.Localization.Language));

    /// <summary>The chosen day is won.</summary>
    public void CalendarChallengeWin()
    {
        GameManager.DataNode.SetData("ContinueLevelCount", 0);
        GameManager.DataNode.RemoveNode("CalendarChallengeDate");
    }

    /// <summary>The chosen day stays open.</summary>
    public void CalendarChallengeFail() => GameManager.DataNode.RemoveNode("CalendarChallengeDate");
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

    /// <summary>The points that a won level brings.</summary>
    public int Win() => 0;

    public void Lose() { }

    /// <summary>Asks how the rival is doing.</summary>
    public void GetTargetDataByService() { }

    /// <summary>Whether there is something new to say about the score, and what.</summary>
    public bool IsShowGameOverGuideText(int points, out int code)
    {
        code = 0;
        return false;
    }
}

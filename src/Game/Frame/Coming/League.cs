namespace Velmora.Game.Frame;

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

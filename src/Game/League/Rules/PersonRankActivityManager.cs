namespace Velmora.Game.League;

/// <summary>The league's clock: it opens and finishes terms, says which wins count, and keeps reads of the group rare.</summary>
public sealed class PersonRankActivityManager : TaskManagerBase
{
    /// <summary>So many requests go unanswered between two reads.</summary>
    const int HeldReads = 6;

    int pullCount;

    /// <summary>Starts with the first visit to the map.</summary>
    public static PersonRankActivityManager Current => GameManager.Task.PersonRankManager;

    public static bool IsUnlocked => GameManager.PlayerData.NowLevel >= Constant.GameConfig.UnlockPersonRankGameLevel;

    public override TaskTarget GetTaskTarget => TaskTarget.LevelPass;
    public PersonRankState TaskState => Model.TaskState;

    public bool HasShownTodayWelcome
    {
        get => PlayerBehaviorModel.Instance.HasShownTodayWelcomeMenu();
        set => PlayerBehaviorModel.Instance.RecordHasShownTodayWelcomeMenu(value);
    }

    static PersonRankModel Model => PersonRankModel.Instance;

    public override void OnInit()
    {
        Model.Init();
        Stage.Current.Quitting += () => Model.TellScore();
        Stage.Current.PauseChanged += isPaused =>
        {
            if (isPaused) Model.TellScore();
        };
    }

    public override void ConfirmTargetCollection(TaskTargetCollection collection)
    {
        if (!CheckIsOpen() || TaskState == PersonRankState.Finished) return;
        if (collection.GetTargetCollectNum(TaskTarget.LevelPass) > 0 && GameManager.Network.IsOnline) Model.GameWin();
    }

    /// <summary>A term is open to a player whom it has welcomed.</summary>
    public bool CheckIsOpen()
    {
        CheckActivityTime();
        return IsUnlocked && TaskState != PersonRankState.End && Model.HasShownWelcome;
    }

    public void CheckActivityTime()
    {
        var now = Dates.Now;
        if (TaskState == PersonRankState.SendingReward) Model.TaskState = PersonRankState.Finished;
        if (TaskState == PersonRankState.Playing && Model.EndTime <= now) Model.TaskState = PersonRankState.Finished;
        // a term that the player never joined has no result
        if (TaskState is PersonRankState.None or PersonRankState.End && Model.EndTime <= now) Model.RestartGame();
        if (TaskState == PersonRankState.End && Model.StartTime <= now) Model.TaskState = PersonRankState.None;
        if (TaskState == PersonRankState.None && Model.StartTime > now) Model.TaskState = PersonRankState.End;
    }

    public void GetPersonRankDataFromServer(bool force)
    {
        if (!force && pullCount++ < HeldReads) return;
        pullCount = 0;
        Model.TellScore();
        Model.GetPersonRankDataFromServer();
    }
}

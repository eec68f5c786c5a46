using Velmora.Game.LevelFlow;

namespace Velmora.Game.Kitchen;

/// <summary>Where the player comes from when the hub opens: its host speaks of that.</summary>
public enum HubEntry { Map, Win, Loss }

// tickets, the levels they pay for, and the stages that those finish
partial class KitchenManagerBase
{
    const int CostWithoutTask = 3, FirstTryTimes = 3, FirstContinuePrice = 900, LaterContinuePrice = 1800;

    public abstract IReadOnlyList<DTKitchenTaskDatas> Tasks { get; }

    protected abstract IReadOnlyList<DTKitchenLevelDatas> Levels { get; }

    public int Tickets => Player.GetItemNum(Kind.Ticket);

    /// <summary>The tickets that one level costs.</summary>
    public int Cost => GetCurrentTaskDatas()?.ChallengeToolNumber ?? CostWithoutTask;

    public int ChallengeCount => Cost > 0 ? Tickets / Cost : 0;

    public bool CanOpenGame => Tickets >= Cost;

    /// <summary>The tickets of the last ordinary level, until they have flown to the entrance.</summary>
    public int WonTickets
    {
        get => GameManager.DataNode.GetData(Kind.Name + "LevelWinChefHatNum", 0);
        set => GameManager.DataNode.SetData(Kind.Name + "LevelWinChefHatNum", value);
    }

    public HubEntry HubEntry { get; set; }

    /// <summary>Once in a level.</summary>
    public bool CanWatchAdsContinue { get; set; } = true;

    public int ContinueOfCoinNum { get; private set; }

    public int ContinuePrice => ContinueOfCoinNum == 0 ? FirstContinuePrice : LaterContinuePrice;

    /// <summary>The praise has reached the current stage's target.</summary>
    public bool IsStageDue => GetCurrentTaskDatas() is { } task && Model.PraiseNum >= task.TargetPraise;

    public float TaskProgress => GetCurrentTaskDatas() is { TargetPraise: > 0 } task ? (float)Model.PraiseNum / task.TargetPraise : 0;

    /// <summary>The first level whose win brings tickets, as the screens around it see it.</summary>
    protected abstract int FirstShownLevel { get; }

    /// <summary>What winning it now would bring.</summary>
    public static int TicketsOfCurrentLevel =>
        GetPropNum(DTLevelUtil.GetLevelHard(Player.RealLevel(0)), isFirstTry: LevelExit.LossesOf(Player.NowLevel) == 0);

    public static int GetPropNum(int hardIndex, bool isFirstTry) => LevelHardness.Multiplier(hardIndex) * (isFirstTry ? FirstTryTimes : 1);

    /// <summary>The screens around an ordinary level speak of this kitchen's tickets.</summary>
    public bool CheckLevelWinCanGetTarget() =>
        IsInitialized && CheckActivityHasStarted() && Player.NowLevel >= FirstShownLevel && CheckHaveAsset()
            && (GameManager.Network.IsOnline || Dates.Now < EndTime);

    public override void OnLevelWin(int levelFailTime, int hardIndex)
    {
        if (!CheckActivityIsUnlock() || Player.NowLevel <= Kind.UnlockLevel) return;
        WonTickets = GetPropNum(hardIndex, isFirstTry: levelFailTime == 0);
        Player.AddItemNum(Kind.Ticket, WonTickets);
    }

    public override void OnLevelLose() { }

    /// <summary>Null without a run, and past its last stage.</summary>
    public DTKitchenTaskDatas? GetCurrentTaskDatas()
    {
        if (!CheckActivityHasStarted()) return null;
        if (Model.TaskId < 1) AcceptNextTask();
        return Tasks.GetKitchenTaskDataById(Model.TaskId);
    }

    /// <summary>False, and nothing is spent, where the tickets don't suffice.</summary>
    public virtual bool PayChallenge()
    {
        if (GetCurrentTaskDatas() == null || !Player.UseItem(Kind.Ticket, Cost)) return false;
        RefreshChallengeNum();
        Tell(CommonEventType.KitchenInfoChanged);
        return true;
    }

    /// <summary>An advert may stand in for the tickets.</summary>
    public abstract bool OffersAdvert();

    public virtual void NoteAdvert() { }

    /// <summary>A new try at the current stage's level; stages beyond the last level play that one again.</summary>
    public KitchenPlay MakeLevel()
    {
        var task = GetCurrentTaskDatas() ?? Tasks[^1];
        var level = Levels.GetKitchenLevelDataByLevel(Tasks.GetKitchenTaskIndex(task.ID)) ?? Levels[^1];
        (CanWatchAdsContinue, ContinueOfCoinNum) = (true, 0);
        return new(task, level, Model.FailedNum, Stage.Current.Random, Model.IsShowGameGuide);
    }

    /// <summary>
    /// Winning this level may still lead to a prize. Once the time is up, it does where this win finishes the stage, with the levels that
    /// tickets or an advert pay for right after it. Nobody pays to go on for nothing.
    /// </summary>
    public bool IsWorthWinning(KitchenPlay level) =>
        GetCurrentTaskDatas() is { } task
            && (!EndTime.HasPassed() || OffersAdvert()
                || Model.PraiseNum + (1 + ChallengeCount) * level.Counter.Total >= task.TargetPraise);

    public bool BuyContinue()
    {
        if (!Player.UseItem(TotalItemData.Coin, ContinuePrice, isPlayCoinAudio: true)) return false;
        ContinueOfCoinNum++;
        return true;
    }

    public void ActivityLevelWin(int praise)
    {
        Model.CurrentLevel++;
        Model.FailedNum = 0;
        Model.OldPraiseNum = Model.PraiseNum;
        Model.PraiseNum += praise;
    }

    public void ActivityLevelLose() => Model.FailedNum++;

    /// <summary>Takes the target off the praise, queues the rewards and goes on to the next stage, all in one save.</summary>
    public virtual void PayStage()
    {
        var task = GetCurrentTaskDatas()!;
        Model.PraiseNum -= task.TargetPraise;
        RewardManager.Instance.AddNeedGetReward(task.RewardsList, task.RewardsNumList);
        AcceptNextTask();
        RefreshChallengeNum();
    }

    /// <summary>At the end: every stage that the praise still covers. What is paid isn't due again.</summary>
    public virtual void PayDues()
    {
        while (IsStageDue) PayStage();
    }

    public void Record(string name, params (string, object)[] parameters) =>
        GameManager.Firebase.RecordMessageByEvent("Kitchen_Match_" + name, parameters);

    void RefreshChallengeNum() => Model.ChallengeNum = ChallengeCount;

    /// <summary>After the last stage the number stands one past it.</summary>
    void AcceptNextTask()
    {
        var next = Tasks.FirstOrDefault(task => task.ID > Model.TaskId);
        Model.TaskId = next?.ID ?? Model.TaskId + 1;
        if (next != null) Record("Task_Stage", ("stage", next.ID));
    }
}

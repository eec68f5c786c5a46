namespace Velmora.Game.BalloonRace;

/// <summary>
/// The balloon race: in each of three timed stages, wins in a row lift the player's balloon against four rivals, and the first at
/// the top takes the chest. A stage that isn't won is played again. All its state lies in <see cref="BalloonRiseModel"/>.
/// </summary>
public sealed class BalloonRiseActivityManager : TaskManagerBase
{
    /// <summary>Endless lives for the first start of a period.</summary>
    public const int GiftMinutes = 60;

    const int LastStage = 3;

    public static BalloonRiseActivityManager Instance => GameManager.Task.BalloonRiseManager;

    public bool CheckIsOpen => Model.CheckIsOpen();

    /// <summary>It runs, or waits to be settled.</summary>
    public bool HasStage => Model.IsStageRunning;

    /// <summary>A balloon has reached the target.</summary>
    public bool CheckIsFinishStage => Model.CheckIsFinishStage;

    public bool IsStageOver => CheckIsFinishStage || (HasStage && StageEndTime.HasPassed());

    public bool IsStageWon => Model.IsStageWon;

    public DateTime EndTime => Model.Data.endTime;

    /// <summary>0 before the first start of a period.</summary>
    public int Stage => Model.Data.stage;

    public int NextStage => Math.Clamp(Stage + (Model.Upgrade ? 1 : 0), 1, LastStage);

    /// <summary>What the next start begins, and whether it brings the period's gift. Both change at midnight.</summary>
    public (int Stage, bool HasGift) Invitation => (NextStage, !Model.ShowedStartMenu);

    public DateTime StageEndTime => Model.Data.stageEndTime;

    public int StageTarget => Model.StageTarget;

    public int Score => Model.Score;

    /// <summary>The player's place; 0 without a stage.</summary>
    public int Rank => PlayerDatas.Find(racer => racer.IsSelf)?.Rank ?? 0;

    public List<BalloonRiseRobotPlayer> RobotPlayers => Model.Data.robotPlayerDatas;

    /// <summary>The standings, the leader first.</summary>
    public List<BalloonRisePlayerBase> PlayerDatas => Model.BalloonRisePlayerDatas;

    /// <summary>The five as they stand side by side, with their ranks: the player in the middle.</summary>
    public BalloonRisePlayerBase[] Lanes => PlayerDatas.Find(racer => racer.IsSelf) is { } self
        ? [.. RobotPlayers[..2], self, .. RobotPlayers[2..]]
        : [];

    public BalloonRiseStage? Reward => GameManager.DataTable.Get<DTBalloonRiseReward>().GetRewardByStageNum(Stage);

    static BalloonRiseModel Model => BalloonRiseModel.Instance;

    /// <summary>The rivals play on in every frame, also during a level.</summary>
    public void Update(float realElapseSeconds)
    {
        if (!HasStage || Dates.Now > StageEndTime) return;
        for (var i = 0; i < RobotPlayers.Count && !CheckIsFinishStage; i++) RobotPlayers[i].UpdateByTime(realElapseSeconds);
    }

    /// <summary>The rivals catch up with the clock. Of several who arrive meanwhile, chance lets one win.</summary>
    public void UpdateRobotScore()
    {
        if (CheckIsFinishStage || RobotPlayers.Count == 0) return;
        foreach (var rival in RobotPlayers) rival.CheckTimeAfterLoad();
        var arrived = RobotPlayers.FindAll(rival => rival.Score == StageTarget);
        Engine.Stage.Current.Random.Shuffle(arrived);
        foreach (var beaten in arrived.Skip(1)) beaten.Score = StageTarget - 1;
        Model.SaveToLocal();
    }

    /// <summary>Begins the next stage. True: the gift of the period's first start was granted, and waits to be shown.</summary>
    public bool StartStage()
    {
        if (HasStage) return false;
        Model.InitStage();
        if (Model.ShowedStartMenu) return false;
        Model.ShowedStartMenu = true;
        RewardManager.Instance.AddNeedGetReward(TotalItemData.InfiniteLifeTime, GiftMinutes);
        return true;
    }

    /// <summary>The screen has drawn this score: the next rise starts there.</summary>
    public void RecordShown(BalloonRisePlayerBase racer)
    {
        racer.RecordScore = racer.Score;
        if (racer.IsSelf) Model.RecordScore = racer.Score;
        else Model.SaveToLocal();
    }

    /// <summary>Ends a stage that is over. A won one is paid in the same save, and its chest waits to be shown.</summary>
    public void Settle()
    {
        if (!IsStageOver) return;
        Model.Upgrade = IsStageWon;
        if (Model.Upgrade)
        {
            if (Reward is { } row) RewardManager.Instance.AddNeedGetReward(row.RewardTypeList, row.RewardNumList);
            GameManager.Firebase.RecordMessageByEvent("Balloon_Finish", ("Stage", Stage));
        }
        Model.ResetStage();
    }
}

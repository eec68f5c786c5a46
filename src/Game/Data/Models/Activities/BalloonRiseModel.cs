namespace Velmora.Game.Data;

public sealed class BalloonRiseData
{
    /// <summary>End of the period that the player is in.</summary>
    public DateTime endTime;

    /// <summary>The last stage was won: the next one is a stage higher.</summary>
    public bool upgrade;

    public int stage;

    /// <summary>Unset while no stage runs.</summary>
    public DateTime stageEndTime;

    public int stageTarget;
    public int stageStartLevel;
    public List<BalloonRiseRobotPlayer> robotPlayerDatas = [];
    public string? serialNumber;
    public int score;
    public int recordScore;
    public DateTime updateTime;
    public int rank;
    public int winningStreakTimes;
    public bool scoreChange;
    public bool showedStartMenu;
    public bool popedStartMenu;
    public bool checkIsFinishStage;

    /// <summary>A new day has begun, and waits until the stage that is won is paid.</summary>
    public bool isNewDayDue;
}

/// <summary>The balloon race: its stages, its four rivals and the player's place among them.</summary>
public sealed class BalloonRiseModel : BaseModel<BalloonRiseModel, BalloonRiseData>
{
    /// <summary>In wins.</summary>
    public const int LongestStage = 7;

    /// <summary>So many rivals never chose a name.</summary>
    const double ShareOfNameless = 0.07;

    static readonly (int Wins, int Minutes)[] Stages = [(3, 15), (5, 25), (LongestStage, 40)];

    const int RobotCount = 4;
    const int LastStage = 3;

    readonly List<BalloonRisePlayerBase> playerDatas = [];
    RandomNamesConfig? robotNames;

    /// <summary>The race is drawn and played step by step: a damaged target would stop the game.</summary>
    public int StageTarget => Math.Clamp(Data.stageTarget, 1, LongestStage);

    public bool IsStageRunning => Data.stageEndTime != default;

    /// <summary>Its chest waits for the player.</summary>
    public bool IsStageWon => CheckIsFinishStage && BalloonRisePlayerDatas is [{ IsSelf: true }, ..];

    public bool Upgrade { get => Data.upgrade; set => Change(ref Data.upgrade, value); }

    public int Score
    {
        get => Data.score;
        set
        {
            if (value == Data.score) return;
            Data.updateTime = Dates.Now;
            Store(ref Data.score, value);
        }
    }

    public int RecordScore { get => Data.recordScore; set => Change(ref Data.recordScore, value); }

    public int Rank { get => Data.rank; set => Change(ref Data.rank, value); }

    public int WinningStreakTimes { get => Data.winningStreakTimes; set => Change(ref Data.winningStreakTimes, value); }

    public bool ScoreChange { get => Data.scoreChange; set => Change(ref Data.scoreChange, value); }

    public bool ShowedStartMenu { get => Data.showedStartMenu; set => Change(ref Data.showedStartMenu, value); }

    public bool PoppedStartMenu { get => Data.popedStartMenu; set => Change(ref Data.popedStartMenu, value); }

    public bool CheckIsFinishStage { get => Data.checkIsFinishStage; set => Change(ref Data.checkIsFinishStage, value); }

    /// <summary>All five, the leader first; empty while no stage runs.</summary>
    public List<BalloonRisePlayerBase> BalloonRisePlayerDatas
    {
        get
        {
            if (!IsStageRunning) return [];
            if (Data.robotPlayerDatas.Count > RobotCount) Data.robotPlayerDatas.Clear();
            if (Data.robotPlayerDatas.Count < RobotCount) AddRobot(RobotCount - Data.robotPlayerDatas.Count);

            playerDatas.Clear();
            playerDatas.AddRange(Data.robotPlayerDatas);
            playerDatas.Add(LocalPlayer);
            OrderPlayerDatas(playerDatas);
            return playerDatas;
        }
    }

    public BalloonRisePlayer LocalPlayer => new()
    {
        SerialNumber = Data.serialNumber,
        Name = GameManager.PlayerData.PlayerName,
        Avatar = GameManager.PlayerData.HeadPortrait,
        Score = Data.score,
        RecordScore = Data.recordScore,
        UpdateTime = Data.updateTime,
        Rank = Data.rank,
    };

    /// <summary>Also begins a new period when the last one is over.</summary>
    public bool CheckIsOpen()
    {
        var now = Dates.Now;
        var schedule = GameManager.DataTable.Get<DTBalloonRiseScheduleData>();
        Data.endTime = schedule.BalloonRiseSchedules.PlausibleEnd(Data.endTime);
        var isUnlocked = GameManager.PlayerData.NowLevel >= Constant.GameConfig.UnlockBalloonRiseLevel;
        if (isUnlocked && Data.endTime < now && !IsStageRunning)
        {
            var end = schedule.GetNowActiveActivityEndTime();
            if (end != Data.endTime)
            {
                Data.endTime = end;
                ResetByNewDay();
            }
        }
        var isWon = Data.stage == LastStage && Data.upgrade;
        return IsStageRunning || (isUnlocked && now < Data.endTime && !isWon);
    }

    public void InitStage()
    {
        Data.stage = Math.Clamp(Data.upgrade ? Data.stage + 1 : Data.stage, 1, LastStage);
        Data.upgrade = false;
        (Data.stageTarget, var minutes) = Stages[Data.stage - 1];
        Data.stageEndTime = Dates.Now.AddMinutes(minutes);
        Data.stageStartLevel = GameManager.PlayerData.NowLevel;
        AddRobot(RobotCount);
        // the player starts level with one of the rivals, not always behind them
        GameManager.Task.AddDelayTriggerTask(0.01f, () =>
        {
            if (Data.robotPlayerDatas.Count > 0) Store(ref Data.updateTime, Stage.Current.Random.Pick(Data.robotPlayerDatas).UpdateTime);
        });
        GameManager.Firebase.RecordMessageByEvent("Balloon_Start", ("Stage", Data.stage));
    }

    /// <summary>Ends the stage.</summary>
    public void ResetStage()
    {
        Data.stageEndTime = default;
        Data.robotPlayerDatas = [];
        if (Data.score != 0) Data.updateTime = Dates.Now;
        Data.score = Data.recordScore = Data.rank = Data.winningStreakTimes = 0;
        Data.scoreChange = Data.checkIsFinishStage = false;
        if (Data.isNewDayDue)
        {
            Data.stage = 0;
            Data.isNewDayDue = Data.showedStartMenu = Data.popedStartMenu = false;
        }
        SaveToLocal();
    }

    /// <summary>Back to the first stage. It ends any other, but one that is won is paid first.</summary>
    public void ResetByNewDay()
    {
        Data.isNewDayDue = true;
        if (IsStageWon) SaveToLocal();
        else ResetStage();
    }

    /// <summary>Back to the ground, unless the balloon has arrived: a chest that is won stays won.</summary>
    public void GameLose()
    {
        if (CheckIsFinishStage && Score >= StageTarget) return;
        WinningStreakTimes = 0;
        Score = 0;
    }

    /// <summary>Lets one rival play on alone, if there is one at that place.</summary>
    public void SimulateRobotTimeAdd(int index, float seconds) => Data.robotPlayerDatas.ElementAtOrDefault(index)?.UpdateByTime(seconds);

    public void AddRobot(int robotNum)
    {
        for (; robotNum > 0; robotNum--)
        {
            var name = GetRobotName();
            while (Data.robotPlayerDatas.Exists(rival => rival.Name == name)) name = GetRobotName();
            var robot = new BalloonRiseRobotPlayer();
            robot.InitRobot(name);
            Data.robotPlayerDatas.Add(robot);
        }
        SaveToLocal();
    }

    /// <summary>Sorts by score and gives everyone with a name their place.</summary>
    public void OrderPlayerDatas(List<BalloonRisePlayerBase> players)
    {
        players.Sort((a, b) => a.Score == b.Score ? a.UpdateTime.CompareTo(b.UpdateTime) : b.Score.CompareTo(a.Score));
        var rank = 0;
        foreach (var player in players)
        {
            if (string.IsNullOrEmpty(player.Name)) continue;
            player.Rank = ++rank;
            if (player.IsSelf) Rank = rank;
        }
    }

    /// <summary>Now and then a rival has no name of their own.</summary>
    public string GetRobotName()
    {
        if (Stage.Current.Random.Chance(ShareOfNameless)) return $"User{Stage.Current.Random.Next(1000)}";
        robotNames ??= (GameManager.DataTable.GetDataTable<RandomNamesConfig>()
            ?? GameManager.DataTable.CreateDataTable<RandomNamesConfig>()).ReadNow();
        return robotNames.GetRandomName();
    }
}

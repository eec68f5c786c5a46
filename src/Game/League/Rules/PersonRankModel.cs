namespace Velmora.Game.League;

/// <summary>
/// The player's term in the league: wins earn trophies by the streak, trophies make the rank in a group of fifty, and the rank at
/// the end pays and promotes. When that happens is the business of <see cref="PersonRankActivityManager"/>.
/// </summary>
public sealed partial class PersonRankModel : BaseModel<PersonRankModel, PersonRankRecordedData>
{
    /// <summary>The trophies of a win after so many wins in a row.</summary>
    public static readonly IReadOnlyList<int> MultipleNum = [1, 2, 4, 6, 10];

    const int Podium = 3;

    public int RankTerm { get; private set; }
    public string SerialNum => Data.SerialNum;
    public bool HasPlace => Place.Exists;
    public PersonRankLevel RankLevel { get => Data.RankLevel; set => Change(ref Data.RankLevel, value); }
    public PersonRankState TaskState { get => Data.TaskState; internal set => Change(ref Data.TaskState, value); }
    public DateTime StartTime => Data.StartTime;
    public DateTime EndTime => Data.EndTime;
    public int Score => Data.Score;
    public int ScoreInGame => Data.ScoreInGame;
    public int ContinuousWinTime => Data.ContinuousWinTime;
    public int LastContinuousWinTime => Data.LastContinuousWinTime;
    public bool NeedToFlyMedal => Data.NeedToFlyMedal;
    public bool HasMedalToFly => NeedToFlyMedal && ScoreInGame > 0;
    public int LastRank { get => Data.LastRank; set => Change(ref Data.LastRank, value); }
    public int LastUpRank { get => Data.LastUpRank; set => Change(ref Data.LastUpRank, value); }
    public bool HasShownWelcome { get => Data.HasShownWelcome; set => Change(ref Data.HasShownWelcome, value); }

    /// <summary>The player's own entry, as it is now.</summary>
    public PersonRankData LocalData => new(GameManager.PlayerData.PlayerName, Score, SerialNum, GameManager.PlayerData.HeadPortrait);

    /// <summary>The group from the best down. Of equals the player stands last.</summary>
    public List<PersonRankData> RankDatas =>
    [
        .. Data.RankDatas.Where(member => !IsSelf(member) && member is { Name: not "", Score: > 0 })
            .Append(LocalData)
            .OrderByDescending(member => member.Score),
    ];

    /// <summary>0 outside of a term.</summary>
    public int Rank => TaskState is PersonRankState.None or PersonRankState.End ? 0 : RankDatas.FindIndex(IsSelf) + 1;

    /// <summary>The last rank that moves up; nobody does from the highest league.</summary>
    public int UpRange => RankLevel == PersonRankLevel.Supreme ? 0 : Table.GetPersonRankTaskDataByLevel((int)RankLevel)?.UpRange ?? 0;

    public bool WillLevelUp => Rank > 0 && Rank <= UpRange;

    LeaguePlace Place => LeaguePlace.Read(SerialNum);
    static DTPersonRankTaskData Table => GameManager.DataTable.Get<DTPersonRankTaskData>();

    public bool IsSelf(PersonRankData member) => member.SerialNum == SerialNum;

    public Dictionary<TotalItemData, int> RewardsOf(int rank) => Table.GetRewardsByLevel((int)RankLevel, rank);

    public void Init()
    {
        if (TaskState == PersonRankState.None && Dates.Now > EndTime) Data.ResetData();
        InitTimer();
    }

    public void GameWin()
    {
        Data.LastRank = Rank;
        Data.ScoreInGame = MultipleNum[ContinuousWinTime];
        (Data.LastScore, Data.LastContinuousWinTime) = (Score, ContinuousWinTime);
        Data.Score += ScoreInGame;
        Data.LevelPass++;
        Data.ContinuousWinTime = Math.Min(ContinuousWinTime + 1, MultipleNum.Count - 1);
        Data.NeedToFlyMedal = true;
        SaveToLocal();
        SyncData(() => GetPersonRankDataFromServer());
    }

    /// <summary>A lost level ends the streak; the trophies stay.</summary>
    public void GameLose()
    {
        (Data.LastScore, Data.LastContinuousWinTime) = (Score, ContinuousWinTime);
        Data.ContinuousWinTime = Data.ScoreInGame = 0;
        SaveToLocal();
    }

    /// <summary>The last level's trophies are on their way to the map's button.</summary>
    public void RecordMedalFlown()
    {
        (Data.NeedToFlyMedal, Data.ScoreInGame) = (false, 0);
        SaveToLocal();
    }

    /// <summary>Pays a finished term, promotes, and begins the next one, all in one save.</summary>
    public void SendRewards()
    {
        if (TaskState != PersonRankState.Finished) return;
        var (rank, league) = (Rank, $"{RankLevel}");
        RewardManager.Instance.AddNeedGetReward(RewardsOf(rank));
        GameManager.Firebase.RecordMessageByEvent("PersonRank_Reward_Claim", ("RankLevel", league), ("Rank", rank));
        if (rank <= Podium)
            GameManager.Firebase.RecordMessageByEvent(
                "PersonRank_TrophiesNumbuer_Get", ("Stage", league), ("Rank", rank), ("TrophiesNum", Score));
        if (WillLevelUp) RankLevel++;
        RestartGame();
    }

    /// <summary>Leaves the term for the one that runs now.</summary>
    public void RestartGame()
    {
        TaskState = PersonRankState.End;
        Data.ResetData();
        InitTimer();
    }

    /// <summary>Who has a place stays in its term until that is settled.</summary>
    void InitTimer()
    {
        var term = HasPlace ? new(Place.Term) : LeagueTerm.At(Dates.Now);
        (RankTerm, Data.StartTime, Data.EndTime) = (term.Number, term.Start, term.End);
        SaveToLocal();
    }
}

namespace Velmora.Game.Duel;

/// <summary>
/// The duel: two players pay a fee and collect flags by winning levels for some minutes. Who has more takes both fees and moves up
/// a ladder of four stages, each dearer than the last. Its life: <see cref="Enter"/>, <see cref="Begin"/>, <see cref="Settle"/>.
/// </summary>
public sealed partial class PkGameModel : BaseModel<PkGameModel, PkGameModelData>
{
    public const int PreviewPkGameLevel = 27, OpenPkGameLevel = 34;
    public const string ForceOpenKey = "IsForceOpenPkGame";

    /// <summary>From here on players meet among themselves.</summary>
    const int VeteranLevel = 100;

    const int UsualMinutes = 15, MostTauntsOfAKind = 3;

    static readonly int[] Fees = [100, 200, 500, 1000];
    static readonly int[] FlagsByTry = [10, 5, 2];

    /// <summary>The fee was paid in this run of the game, and the duel hasn't begun.</summary>
    public bool IsSearching { get; private set; }

    /// <summary>The state in which the last level began: only a level begun in time counts.</summary>
    public PkGameStatus RecordEnterGameStatus { get; set; }

    public bool IsDuelLevel => RecordEnterGameStatus == PkGameStatus.Playing && !ProcedureUtil.IsCalendarLevel;

    /// <summary>Flags that have yet to fly to the map's button.</summary>
    public int PkItemFlyNum { get; set; }

    /// <summary>The last flags came at the first try.</summary>
    public bool IsFirstWin { get; private set; }

    public static TimeSpan Length =>
        TimeSpan.FromMinutes(GameManager.Firebase.GetLong(Constant.RemoteConfig.Pk_Game_Each_Time_Lenght, UsualMinutes));

    public bool IsCanPreviewByLevel => Player.NowLevel >= PreviewPkGameLevel;
    public bool IsCanOpenByLevel => Player.NowLevel >= OpenPkGameLevel;
    public bool IsCanOpenPkGame =>
        GetInt(ForceOpenKey, 0) == 1 || GameManager.Firebase.GetBool(Constant.RemoteConfig.Is_Can_Open_Pk_Game, false);
    public bool IsCanOpenByTime => IsCanOpenPkGame && DuelWeekend.Covers(Clock.Now);
    public bool IsActivityOpen => Data.IsActivityOpen;
    public bool IsHaveAutoOpenPanel { get => Data.IsHaveAutoOpenPanel; set => Change(ref Data.IsHaveAutoOpenPanel, value); }

    public PkGameStatus PkGameStatus =>
        !IsActivityOpen ? PkGameStatus.None : Data.EndDateTime > Clock.UtcNow ? PkGameStatus.Playing : PkGameStatus.Over;

    public PkGameOverStatus PkGameOverStatus => Data.GameOverStatus();
    public DateTime LocalEndDateTime => Clock.ToLocal(DateTime.SpecifyKind(Data.EndDateTime, DateTimeKind.Utc));
    public int NeedCoinStartPkGame => MultipleByRank(Data.CurRankNum);

    public PkGamePlayerData Self => new(Player.PlayerName, Player.HeadPortrait, Data.SelfItemNum);
    public PkGamePlayerData Rival => Data.TargetPlayerPkData;

    /// <summary>No rival was ever found.</summary>
    public bool IsNoNetwork => Rival == PkGamePlayerData.Nobody;

    /// <summary>The flags that a win would bring now.</summary>
    public int PkRewardItemNum => FlagsAfter(Data.CurLevelFailCount);

    static PlayerDataComponent Player => GameManager.PlayerData;
    static Clock Clock => Stage.Current.Clock;

    /// <summary>The fee of a stage.</summary>
    public static int MultipleByRank(int stage) => stage is >= 1 and <= PkGameModelData.LastStage ? Fees[stage - 1] : Fees[0];

    public static int PrizeOf(int stage) => 2 * MultipleByRank(stage);

    public static int FlagsAfter(int losses) => FlagsByTry[Math.Min(losses, FlagsByTry.Length - 1)];

    /// <summary>By the stage whose fee was paid, whatever has become of the ladder since.</summary>
    public int GetRewardCoinNumByRank(PkGameOverStatus result) => result switch
    {
        PkGameOverStatus.Win => PrizeOf(Data.PaidRankNum),
        PkGameOverStatus.Deuce => MultipleByRank(Data.PaidRankNum),
        _ => 0,
    };

    /// <summary>Takes the fee, and notes in the same save that a duel is owed. False with too few coins.</summary>
    public bool Enter()
    {
        if (!Player.UseItem(TotalItemData.Coin, NeedCoinStartPkGame, isPlayCoinAudio: true)) return false;
        IsSearching = true;
        Data.PaidRankNum = Data.LastRankNum = Data.CurRankNum;
        Data.GroupPath = Player.NowLevel >= VeteranLevel ? "PkGame" : "PkGameLessThan100";
        Data.RecordVersionNew = DuelWeekend.WeekOf(Clock.Now);
        Data.LastOpenDateTime = DuelWeekend.EndOf(Clock.Now);
        SaveToLocal();
        GameManager.Firebase.RecordMessageByEvent("PKMatch_Stage", ("stage", Data.CurRankNum));
        GameManager.Firebase.RecordMessageByEvent("PKMatch_Start", ("Num", Data.EnterPkGameCount));
        return true;
    }

    /// <summary>Starts the clock of a duel that is paid for, with or without a rival.</summary>
    public void Begin()
    {
        if (IsActivityOpen || Data.PaidRankNum == 0) return;
        (IsSearching, Data.IsActivityOpen, Data.EndDateTime) = (false, true, Clock.UtcNow + Length);
        SaveToLocal();
        if (Rival.PlayerHeadPortrait == 0) GameManager.Firebase.RecordMessageByEvent("PkMatch_EmptyMatch");
        GameManager.Event.Fire(this, CommonEventArgs.Create(CommonEventType.PkGameStart));
        AddListen();
    }

    /// <summary>Goes on where the game was closed: in a duel, or in the search for one.</summary>
    public void Resume()
    {
        if (IsSearching) return;
        if (!IsActivityOpen && Data.PaidRankNum != 0)
        {
            Begin();
            GetTargetDataByService();
        }
        var latestEnd = Clock.UtcNow + Length;
        if (IsActivityOpen && Data.EndDateTime > latestEnd) Store(ref Data.EndDateTime, latestEnd); // the clock was set back
        SetLastOpenPkDateTime();
        AddListen();
        TellScore(); // the game may have been closed before the last win was heard
    }

    /// <summary>A level is won. Answers its flags.</summary>
    public int Win()
    {
        if (!IsActivityOpen) return 0;
        (PkItemFlyNum, IsFirstWin) = (PkRewardItemNum, Data.CurLevelFailCount == 0);
        Data.SelfItemNum += PkItemFlyNum;
        Store(ref Data.CurLevelFailCount, 0);
        SaveSelfDataToService();
        GetTargetDataByService();
        return PkItemFlyNum;
    }

    public void Lose()
    {
        if (IsActivityOpen) Store(ref Data.CurLevelFailCount, Data.CurLevelFailCount + 1);
    }

    /// <summary>What the rival says to a win that brought so many flags: nothing twice in a row, and nothing too often.</summary>
    public Taunt TauntAfter(int gain)
    {
        var lead = Data.SelfItemNum - Rival.ItemNum;
        var taunt = lead - gain >= 0
            ? lead > 0 ? Taunt.StillAhead : Taunt.None
            : lead switch { > 0 => Taunt.Overtaken, < 0 => Taunt.StillBehind, _ => Taunt.DrawnLevel };
        var heard = Data.RecordGameOverTextDict.GetValueOrDefault((int)taunt);
        if (taunt == Taunt.None || (int)taunt == Data.LastTextNum || heard >= MostTauntsOfAKind) return Taunt.None;

        Data.RecordGameOverTextDict[(int)taunt] = heard + 1;
        Store(ref Data.LastTextNum, (int)taunt);
        return taunt;
    }

    /// <summary>Queues the prize and forgets the duel, in one save.</summary>
    public void Settle()
    {
        if (!IsActivityOpen) return;
        var result = PkGameOverStatus;
        GameManager.Firebase.RecordMessageByEvent(
            result switch { PkGameOverStatus.Win => "PKMatch_Win", PkGameOverStatus.Lose => "PKMatch_Lose", _ => "PKMatch_Draw" });
        if (result == PkGameOverStatus.Win && IsNoNetwork) GameManager.Firebase.RecordMessageByEvent("PKMatch_Win_NoNetwork");
        if (GetRewardCoinNumByRank(result) is > 0 and var coins) RewardManager.Instance.AddNeedGetReward(TotalItemData.Coin, coins);
        BalanceActivity();
        GameManager.Event.FireNow(this, CommonEventArgs.Create(CommonEventType.PkGameOver));
    }

    public void BalanceActivity()
    {
        RemoveListen();
        isDecided = false;
        Data.Balance();
        SetLastOpenPkDateTime();
        SaveToLocal();
    }

    /// <summary>The ladder lasts for one weekend.</summary>
    public void SetLastOpenPkDateTime()
    {
        var left = Data.LastOpenDateTime - Clock.Now;
        if (Data is { CurRankNum: 1, LastRankNum: 1 } || left > TimeSpan.Zero && left <= TimeSpan.FromDays(7)) return;
        Data.CurRankNum = Data.LastRankNum = 1;
        SaveToLocal();
    }

    /// <summary>The ladder has shown the stage.</summary>
    public void SetRank() => Change(ref Data.LastRankNum, Data.CurRankNum);

    public void SetFirstGuide() => Change(ref Data.IfOpenFirstGuide, true);

    public void SetSecondGuide() => Change(ref Data.IfOpenUpgradesGuide, true);

    /// <summary>The score bar has shown both scores.</summary>
    public void RecordOldSorce()
    {
        Change(ref Data.SelfOldSorce, Data.SelfItemNum);
        RecordOldTargetSorce();
    }

    public void RecordOldTargetSorce() => Change(ref Data.TargetOldSorce, Rival.ItemNum);
}

/// <summary>How a won level leaves the player beside the rival. The numbers stand in saved games.</summary>
public enum Taunt { None = 0, StillAhead = 2, Overtaken = 4, StillBehind = 5, DrawnLevel = 6 }

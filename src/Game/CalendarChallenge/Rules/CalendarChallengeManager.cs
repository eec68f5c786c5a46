using System.Globalization;

namespace Velmora.Game.CalendarChallenge;

/// <summary>What a start of a day's level would take.</summary>
public enum ButtonState { Free, NeedAds, NeedCoins, Locked }

/// <summary>
/// A level for every day of this month and the last. Today's first try is free, every other costs coins or an advert, and none
/// costs a life. The finished days of a month open four chests.
/// </summary>
public sealed class CalendarChallengeManager : TaskManagerBase
{
    public const int Price = 30, WinCoins = 30;
    const int Week = 7;
    const string DateNode = "CalendarChallengeDate";

    /// <summary>The level that runs is one of the calendar's.</summary>
    public bool IsPlayingCalendarChallenge => GameManager.DataNode.HasData(DateNode);

    /// <summary>The number of the level that is being played; 0 while there is none.</summary>
    public int PlayingLevel => PlayingDay is { } day ? Model.DailyLevelNum.GetValueOrDefault(DayKey(day)) : 0;

    /// <summary>The day whose level runs, as its sign shows it.</summary>
    public string PlayingDayText => GetSelectedDateString(PlayingDay ?? Today);

    /// <summary>The day that was won, until the calendar has celebrated it; a restored game may not have that win.</summary>
    public DateTime? LastWinDate => CheckFinishDay(Model.LastWinDate) ? Model.LastWinDate : null;

    public bool NeedToShowAnim => LastWinDate != null;

    /// <summary>The day that was lost, until the calendar has shown it.</summary>
    public DateTime? LastFailDate { get; set; }

    /// <summary>What the level that runs was started with.</summary>
    public ButtonState ChallengeStartType { get; private set; }

    public bool HasUsedTodayFreeChance => Behavior.HasUsedTodayFreeChance();

    public bool HasShowedCalendarChallengeGuide
    {
        get => Behavior.HasShownCalendarChallengeGuide();
        set => Behavior.RecordHasShownCalendarChallengeGuide(value);
    }

    public bool HasShownCalendarSwitchGuide
    {
        get => Behavior.HasShownCalendarSwitchGuide();
        set => Behavior.RecordHasShownCalendarSwitchGuide(value);
    }

    /// <summary>The earliest day that is offered. Only a loss leads back to an earlier month, whose days are open then.</summary>
    public DateTime LastDay => MonthOf(Today).AddMonths(-1);

    public static DateTime Today => Dates.Now.Date;

    static CultureInfo Culture => Cultures.Of(GameManager.Localization.Language);

    static CalendarChallengeModel Model => CalendarChallengeModel.Instance;

    static PlayerBehaviorModel Behavior => PlayerBehaviorModel.Instance;

    static DateTime? PlayingDay => GameManager.DataNode.HasData(DateNode) ? GameManager.DataNode.GetData(DateNode, Today) : null;

    public static DateTime MonthOf(DateTime day) => new(day.Year, day.Month, 1);

    /// <summary>Month and day, as the player's language writes them.</summary>
    public static string GetSelectedDateString(DateTime date) => date.ToString("M", Culture);

    /// <summary>The same with a shortened month, for a button.</summary>
    public static string GetShortDateString(DateTime date) =>
        date.ToString(Culture.DateTimeFormat.MonthDayPattern.Replace("MMMM", "MMM"), Culture);

    /// <summary>The finished days that open each of the month's chests.</summary>
    public static int[] GetRewardNeedDays(DateTime month) => [Week, 2 * Week, 3 * Week, DateTime.DaysInMonth(month.Year, month.Month)];

    public static Dictionary<TotalItemData, int> RewardsOf(int chest) =>
        GameManager.DataTable.Get<DTCalendarChallengeData>().GetRewardsByLevel(chest);

    public override void OnInit() => Model.Init();

    public bool CheckFinishDay(DateTime day) => Model.FinishDays.GetValueOrDefault(DayKey(day)) > 0;

    public int GetChallengeProgressByMonth(DateTime month) =>
        Enumerable.Range(0, DateTime.DaysInMonth(month.Year, month.Month)).Count(day => CheckFinishDay(MonthOf(month).AddDays(day)));

    /// <summary>Null when every day is finished.</summary>
    public DateTime? GetNearestUncompletedLevel() =>
        DaysBackTo(LastDay).Where(day => !CheckFinishDay(day)).Cast<DateTime?>().FirstOrDefault();

    public ButtonState StateOf(DateTime day)
    {
        if (CheckFinishDay(day) || day > Today) return ButtonState.Locked;
        if (day == Today && !HasUsedTodayFreeChance) return ButtonState.Free;
        return GameManager.PlayerData.CoinNum < Price && GameManager.Ads.CheckRewardedAdIsLoaded()
            ? ButtonState.NeedAds
            : ButtonState.NeedCoins;
    }

    /// <summary>
    /// Takes the coins, if it is paid with them, and starts the day's level. A second call on its way there does nothing.
    /// </summary>
    public void StartCalendarChallenge(DateTime day, ButtonState payment)
    {
        if (IsPlayingCalendarChallenge || GameManager.Procedure.CurrentProcedure is not MapProcedure { IsToGame: false }) return;
        if (payment == ButtonState.NeedCoins && !GameManager.PlayerData.UseItem(TotalItemData.Coin, Price, isPlayCoinAudio: true)) return;
        ChallengeStartType = payment;
        GameManager.DataNode.SetData(DateNode, day);
        if (day.Date == Today) Behavior.RecordHasUsedTodayFreeChance(true);
        if (!Behavior.DailyFirstStartLevel()) GameManager.Firebase.RecordMessageByEvent("DailyChallenge_Start_One_Level_Day");
        Behavior.RecordDailyFirstStartLevel(true);
        GameManager.Event.Fire(this, CommonEventArgs.Create(CommonEventType.ChangBGImageID, Constant.GameConfig.CalendarBgIndex));
        ProcedureUtil.ProcedureMapToGame();
    }

    /// <summary>The number under which the chosen day's level is played. A day keeps the one it got when it was first opened.</summary>
    public int GetRandomLevel()
    {
        if (PlayingDay is not { } day) return LevelDealer.Any();
        if (PlayingLevel > 0) return PlayingLevel;
        var number = Model.DailyLevelNum[DayKey(day)] = LevelDealer.Next(Model.Data);
        Model.SaveToLocal();
        return number;
    }

    /// <summary>The day that is being played has been lost before.</summary>
    public bool CheckIfNeedToShowFreeSkillProb() => PlayingDay is { } day && Model.LevelPlayedTimes.GetValueOrDefault(DayKey(day)) > 0;

    /// <summary>The day's level has opened under this number.</summary>
    public void ReportStart(int levelNum)
    {
        var firebase = GameManager.Firebase;
        if (ChallengeStartType == ButtonState.NeedAds)
            firebase.RecordMessageByEvent("DailyChallenge_Watch_AD_Start", ("LevelNum", levelNum));
        if (ChallengeStartType == ButtonState.NeedCoins)
            firebase.RecordMessageByEvent("DailyChallenge_Spend_Coin_Start", ("LevelNum", levelNum));
        firebase.RecordMessageByEvent("DailyChallenge_Level_Start", ("DailyLevel", levelNum));
    }

    /// <summary>The day is finished and its coins are the player's, in one save; the page of the win only shows them.</summary>
    public void CalendarChallengeWin()
    {
        if (PlayingDay is not { } day) return;
        LeaveLevel();
        CollectionHelper.Increase(Model.FinishDays, DayKey(day), 1);
        Model.LastWinDate = day;
        RewardManager.Instance.SaveRewardData(TotalItemData.Coin, WinCoins);
    }

    /// <summary>The chosen day stays open.</summary>
    public void CalendarChallengeFail()
    {
        if (PlayingDay is { } day)
        {
            Model.LevelPlayedTimes.TryAdd(DayKey(day), 1);
            LastFailDate = day;
        }
        LeaveLevel();
    }

    /// <summary>The day's level could not be opened: its coins, or the free try, are the player's again.</summary>
    public void CancelChallenge()
    {
        if (!IsPlayingCalendarChallenge) return;
        if (ChallengeStartType == ButtonState.NeedCoins) GameManager.PlayerData.AddItemNum(TotalItemData.Coin, Price);
        if (ChallengeStartType == ButtonState.Free) Behavior.RecordHasUsedTodayFreeChance(false);
        LeaveLevel();
    }

    /// <summary>The won day has been celebrated. If it has reached a chest, that is granted and queued, and its number answered.</summary>
    public int? SendRewards()
    {
        if (LastWinDate is not { } day) return null;
        var chest = Array.IndexOf(GetRewardNeedDays(day), GetChallengeProgressByMonth(day));
        var month = day.ToString("yyyy-MM", CultureInfo.InvariantCulture);
        var isDue = Model.MonthlyChestStatus.GetValueOrDefault(month) <= chest;
        if (isDue)
        {
            GameManager.Firebase.RecordMessageByEvent("DailyChallenge_Open_Chest", ("ChestLevel", chest));
            RewardManager.Instance.AddNeedGetReward(RewardsOf(chest));
            CollectionHelper.Increase(Model.MonthlyChestStatus, month, 1);
        }
        Model.LastWinDate = DateTime.MinValue;
        return isDue ? chest : null;
    }

    /// <summary>For trials: every day from today back to this one counts as won.</summary>
    public void FinishBackTo(DateTime first)
    {
        foreach (var day in DaysBackTo(first)) Model.FinishDays.TryAdd(DayKey(day), 1);
        Model.SaveToLocal();
    }

    static string DayKey(DateTime day) => day.ToString("yyyy-MM-dd", CultureInfo.InvariantCulture);

    static IEnumerable<DateTime> DaysBackTo(DateTime first)
    {
        for (var day = Today; day >= first; day = day.AddDays(-1)) yield return day;
    }

    static void LeaveLevel() => GameManager.DataNode.RemoveNode(DateNode);
}

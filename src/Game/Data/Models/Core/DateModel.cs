using System.Text.Json.Serialization;

namespace Velmora.Game.Data;

/// <summary>How the player's last visit lies to today.</summary>
public enum LoginStatus { PRE_DO = 0, TODAY = 1, NEW_DAY = 2, LONG_AGO = 3 }

public sealed class DateModelData
{
    public DateTime LastLoginDate = Constant.GameConfig.DateTimeMin;
    public DateTime FirstLoginDate = Constant.GameConfig.DateTimeMin;
    public int ContinuousLoginDay;

    /// <summary>Days of play before the last one, in the order they were played: a wrong clock mixes up their dates.</summary>
    public List<DateTime> EarlierDays = [];

    [JsonIgnore] public LoginStatus LoginStatus;

    /// <summary>The coming midnight, once today has been checked.</summary>
    [JsonIgnore] public DateTime TodayEndTime = Constant.GameConfig.DateTimeMin;
}

/// <summary>Counts the player's days and notices when a new one begins.</summary>
public sealed class DateModel : BaseModel<DateModel, DateModelData>
{
    const int FramesBetweenFirstChecks = 60, RememberedDays = 9;

    /// <summary>Whole days, counted from the hour of the first login.</summary>
    public int DaysSinceFirstLogin => (Dates.Now - Data.FirstLoginDate).Days;

    /// <summary>
    /// The clock was set back today, or to before most days of play. It may have been ahead until then, or be behind now: nobody can tell.
    /// </summary>
    public bool IsClockInDoubt
    {
        get
        {
            var today = Dates.Now.Date;
            List<DateTime> days = [.. Data.EarlierDays, Data.LastLoginDate.Date];
            return days.FindLast(day => day != today) > today || days.Count(day => day > today) > days.Count(day => day < today);
        }
    }

    /// <summary>Called every frame; does its work in the first second of a start, and at midnight before any countdown ends.</summary>
    public void RefreshDate(Action newDayEvent)
    {
        var isStarting = Data.TodayEndTime == Constant.GameConfig.DateTimeMin;
        if (isStarting && Stage.Current.Clock.Frame % FramesBetweenFirstChecks != 0) return;
        var now = Dates.Now;
        if (now < Data.TodayEndTime) return;
        try
        {
            WelcomeNewPlayer();
            BeginDay(now, newDayEvent);
        }
        catch (Exception e)
        {
            Log.Error("The day check failed", e);
        }
    }

    /// <summary>
    /// The start runs it before anything else asks who is new. Two records know: who has lost only one of them isn't.
    /// </summary>
    public void WelcomeNewPlayer()
    {
        var isNew = CommonModel.Instance.Data.NewPlayer;
        CommonModel.Instance.SetNewPlayer(false);
        Change(ref Data.FirstLoginDate, Data.FirstLoginDate.AtMost(Dates.Now)); // nobody's first day is yet to come
        if (Data.FirstLoginDate != Constant.GameConfig.DateTimeMin) return;
        Store(ref Data.FirstLoginDate, Dates.Now);
        if (isNew) GameManager.DataNode.SetData("IsNewPlayer", true);
    }

    public LoginStatus CheckLoginStatus() => (Dates.Now - Data.LastLoginDate.Date).Days switch
    {
        0 => LoginStatus.TODAY,
        1 => LoginStatus.NEW_DAY,
        _ => LoginStatus.LONG_AGO,
    };

    void BeginDay(DateTime now, Action newDayEvent)
    {
        Data.TodayEndTime = now.Date.AddDays(1);
        Data.LoginStatus = CheckLoginStatus();
        if (Data.LoginStatus is LoginStatus.NEW_DAY or LoginStatus.LONG_AGO) newDayEvent();
        if (Data.LoginStatus == LoginStatus.NEW_DAY) Data.ContinuousLoginDay++;
        if (Data.LoginStatus == LoginStatus.LONG_AGO) Data.ContinuousLoginDay = 0;
        var earlier = Data.EarlierDays.Append(Data.LastLoginDate.Date).Where(day => day.IsSet() && day != now.Date);
        (Data.EarlierDays, Data.LastLoginDate) = ([.. earlier.TakeLast(RememberedDays)], now);
        SaveToLocal();

        var objective = GameManager.Objective;
        if (Data.LoginStatus == LoginStatus.NEW_DAY) objective.ChangeObjectiveProgress(ObjectiveType.Continuous_Login, 1);
        if (Data.LoginStatus == LoginStatus.LONG_AGO) objective.SetObjectiveProgress(ObjectiveType.Continuous_Login, 1);
        objective.SetObjectiveProgress(ObjectiveType.Accumulated_Login, DaysSinceFirstLogin + 1);
    }
}

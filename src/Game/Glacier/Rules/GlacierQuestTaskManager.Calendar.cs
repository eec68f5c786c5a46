using static Velmora.Game.Data.GlacierQuestState;

namespace Velmora.Game.Glacier;

// what the clock does to the quest: its periods, the weekly window, new days and pauses that end
partial class GlacierQuestTaskManager
{
    const int WindowHour = 15;

    /// <summary>The player takes part in a period that hasn't been finished.</summary>
    public bool CheckActivityIsOpen => Model.CurrentActivityID > 0 && !WasFinished(Model.CurrentActivityID) && IsUnlock;

    public bool CheckIsOpenTime => Dates.Now.DayOfWeek switch
    {
        DayOfWeek.Wednesday => Dates.Now.Hour >= WindowHour,
        DayOfWeek.Thursday => true,
        DayOfWeek.Friday => Dates.Now.Hour < WindowHour,
        _ => false,
    };

    public bool CheckIsInActivityOpenDay => IsInRunningPeriod && CheckIsOpenTime;

    public bool CanStart => CheckActivityIsOpen && CheckIsInActivityOpenDay && ActivityState == GlacierQuestState.Wait;

    /// <summary>Until when today's invitation holds.</summary>
    public DateTime StartDeadline => Dates.Now.DayOfWeek == DayOfWeek.Friday ? Dates.Now.Date.AddHours(WindowHour) : Dates.Midnight;

    static DTGlacierQuestScheduleData Schedule => GameManager.DataTable.Get<DTGlacierQuestScheduleData>();

    static bool IsInRunningPeriod => Model.CurrentActivityID > 0 && Model.CurrentActivityID == Schedule.GetNowActiveActivityID();

    static bool CheckIsInLastActivityOpenDay => Dates.Now.DayOfWeek == DayOfWeek.Friday || Dates.Now.Date == Model.ActivityEndTime.Date;

    public override void OnInit() => FollowClock();

    /// <summary>
    /// Brings the quest up to now. An open run outlasts its period; nothing else does. A period that lies ahead again, as on a
    /// journey west, isn't over.
    /// </summary>
    public void FollowClock()
    {
        UpdateActivityState();
        if (IsInRunningPeriod || ActivityState == Open) return;
        if (!Model.IsFirstStart && Model.ActivityEndTime.HasPassed()) FinishPeriod();
        TakeUpPeriod(); // also in place of one from a day when the clock was ahead
    }

    /// <summary>On an open day the quest waits for the player again; on any other it shuts.</summary>
    public void NewDayRefresh()
    {
        var behaviour = PlayerBehaviorModel.Instance;
        if (!behaviour.Data.GlacierQuestDayData.isNewDayRefresh) return;
        behaviour.Data.GlacierQuestDayData.isNewDayRefresh = false;
        behaviour.SaveToLocal();
        Model.TodayOpenCount = 0;
        if (IsInRunningPeriod && Dates.Now.DayOfWeek is >= DayOfWeek.Wednesday and <= DayOfWeek.Friday)
        {
            if (ActivityState != Open) (Model.ActivityState, Model.NeedPopStart) = (GlacierQuestState.Wait, true);
        }
        else if (ActivityState is Open or Close ? Model.EndTime.HasPassed() : ActivityState != Clear)
        {
            Shut();
        }
    }

    /// <summary>A run lasts a day at most, and a pause until its restart time.</summary>
    void UpdateActivityState()
    {
        if (ActivityState == Open) Model.EndTime = Model.EndTime.AtMost(Dates.Now.AddDays(1));
        var wasPaused = ActivityState is Time or ClearTime;
        var restart = Model.RestartTime.IfWithin(TimeSpan.FromMinutes(MinutesAfterFall));
        if (wasPaused ? !restart.HasPassed() : ActivityState != Open || !Model.EndTime.HasPassed()) return;
        Model.ActivityState = GlacierQuestState.Wait;
        Model.IsRechallenge = wasPaused;
    }

    static bool WasFinished(int id) => Model.FinishedActivityIDList.Contains(id);

    static void FinishPeriod()
    {
        Model.RecordFinishActivityId(Model.CurrentActivityID);
        Model.IsFirstStart = true;
        Shut();
    }

    static void TakeUpPeriod()
    {
        var id = Schedule.GetNowActiveActivityID();
        if (id < 1 || WasFinished(id)) return;
        (Model.IsFirstStart, Model.CurrentActivityID) = (false, id);
        (Model.ActivityState, Model.ActivityEndTime) = (GlacierQuestState.Wait, Schedule.GetNowActiveActivityEndTime());
        Model.RestartActivity();
    }

    static void Shut()
    {
        Model.ActivityState = Close;
        Model.RestartActivity();
    }
}

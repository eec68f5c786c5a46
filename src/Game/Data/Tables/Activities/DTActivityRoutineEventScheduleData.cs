namespace Velmora.Game.Data;

/// <summary>The windows in which the activities that take turns can begin.</summary>
public sealed class DTActivityRoutineEventScheduleData
{
    public List<ActivityRoutineEventScheduleData> ScheduleDatas { get; init; } = [];

    public ActivityRoutineEventScheduleData? GetScheduleData(int id) => ScheduleDatas.Find(row => row.ID == id);

    /// <summary>The activity's window that is open now, unless it is the period that began last. The end is no longer open.</summary>
    public ActivityRoutineEventScheduleData? CheckIsInSchedule(int activityID, int periodID)
    {
        var now = Dates.Now;
        return ScheduleDatas.Find(row =>
            row.ActivityID == activityID && row.ID != periodID && row.StartTimeDT <= now && now < row.EndTimeDT);
    }
}

public sealed class ActivityRoutineEventScheduleData : Schedule
{
    public int ID { get; init; }
    public int ActivityID { get; init; }

    /// <summary>Minutes that the activity runs once it has begun.</summary>
    public int Time { get; init; }
}

namespace Velmora.Game.Data;

/// <summary>The card seasons, in order.</summary>
public sealed class DTCardScheduleData
{
    public List<CardSchedule> CardSchedules { get; init; } = [];

    /// <summary>A season counts from the day before it begins, when it is announced.</summary>
    public int GetNowActiveActivityID()
    {
        var now = Dates.Now;
        return CardSchedules.Find(row => row.StartTimeDT.AddDays(-1) <= now && now <= row.EndTimeDT)?.ActivityID ?? -1;
    }

    public CardSchedule? GetSeason(int activityID) => activityID < 1 ? null : CardSchedules.Find(row => row.ActivityID == activityID);

    public DateTime GetActivityEndTimeByID(int activityID) => GetSeason(activityID)?.EndTimeDT ?? Cell.NoDate;

    /// <summary>Between two seasons, and before the first, the start of the next one.</summary>
    public DateTime GetNextActivityStartTime()
    {
        var now = Dates.Now;
        var next = CardSchedules.FindIndex(row => row.StartTimeDT > now);
        return next == 0 || next > 0 && CardSchedules[next - 1].EndTimeDT < now ? CardSchedules[next].StartTimeDT : Cell.NoDate;
    }
}

public sealed class CardSchedule : Schedule
{
    public int ID { get; init; }
    public int ActivityID { get; init; }
    public AlbumTheme Album { get; init; }
}

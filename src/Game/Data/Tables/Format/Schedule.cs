namespace Velmora.Game.Data;

/// <summary>A row that holds for a time; both ends are included.</summary>
public abstract class Schedule
{
    DateTime start, end;

    public string StartTime { get; init; } = "";
    public string EndTime { get; init; } = "";

    public DateTime StartTimeDT => start == Cell.NoDate ? start = Cell.Date(StartTime) : start;

    public DateTime EndTimeDT => end == Cell.NoDate ? end = Cell.Date(EndTime) : end;

    public bool Covers(DateTime time) => StartTimeDT <= time && time <= EndTimeDT;
}

static class Schedules
{
    /// <summary>The first row that holds now.</summary>
    public static T? Running<T>(this List<T> rows) where T : Schedule
    {
        var now = Stage.Current.Clock.Now;
        return rows.Find(row => row.Covers(now));
    }
}

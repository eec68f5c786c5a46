namespace Velmora.Game.Data;

/// <summary>A row that holds for a time; both ends are included.</summary>
public abstract class Schedule
{
    static readonly DateTime LongAgo = Cell.NoDate.AddDays(1);

    DateTime start, end;

    public string StartTime { get; init; } = "";
    public string EndTime { get; init; } = "";

    public DateTime StartTimeDT => start == Cell.NoDate ? start = Read(StartTime, DateTime.MaxValue) : start;

    public DateTime EndTimeDT => end == Cell.NoDate ? end = Read(EndTime, LongAgo) : end;

    public bool Covers(DateTime time) => StartTimeDT <= time && time <= EndTimeDT;

    /// <summary>A row with a date that can't be read never holds, and the others go on without it.</summary>
    static DateTime Read(string cell, DateTime never)
    {
        try
        {
            return Cell.Date(cell);
        }
        catch (FormatException) when (Stage.HasCurrent)
        {
            Log.Warning($"A schedule has a date that can't be read: \"{cell}\"");
            return never;
        }
    }
}

static class Schedules
{
    /// <summary>The first row that holds now.</summary>
    public static T? Running<T>(this List<T> rows) where T : Schedule
    {
        var now = Dates.Now;
        return rows.Find(row => row.Covers(now));
    }

    /// <summary>The end of the period that a player is in, but none later than that of the last one to begin soon.</summary>
    public static DateTime PlausibleEnd<T>(this List<T> rows, DateTime end) where T : Schedule
    {
        var soon = Dates.Soon;
        return end.AtMost(rows.Where(row => row.StartTimeDT <= soon).Select(row => row.EndTimeDT).DefaultIfEmpty(end).Max());
    }
}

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

    /// <summary>
    /// The end of the period that a player is in, whichever version's dates it comes from. One that is further off than any that begins
    /// soon comes from a clock that was ahead: it ends with the last of those.
    /// </summary>
    public static DateTime PlausibleEnd<T>(this List<T> rows, DateTime end) where T : Schedule
    {
        var soon = Dates.Soon;
        var begun = rows.FindAll(row => row.StartTimeDT <= soon);
        if (begun.Count == 0 || end <= soon + begun.Max(row => row.EndTimeDT - row.StartTimeDT)) return end;
        return end.AtMost(begun.Max(row => row.EndTimeDT));
    }
}

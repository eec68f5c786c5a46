namespace Velmora.Game.Duel;

/// <summary>Duels begin from Friday to Monday at three, local time.</summary>
public static class DuelWeekend
{
    const int Hour = 15, Week = 7;

    static readonly DateTime FirstWeek = new(2024, 1, 1);

    public static bool Covers(DateTime time) => time.DayOfWeek switch
    {
        DayOfWeek.Saturday or DayOfWeek.Sunday => true,
        DayOfWeek.Friday => time.Hour >= Hour,
        DayOfWeek.Monday => time.Hour < Hour,
        _ => false,
    };

    /// <summary>The Monday that closes the weekend; from Tuesday to Thursday the one just past.</summary>
    public static DateTime EndOf(DateTime time)
    {
        var daysSinceFriday = (time.DayOfWeek - DayOfWeek.Friday + Week) % Week;
        return time.Date.AddDays(3 - daysSinceFriday).AddHours(Hour);
    }

    /// <summary>Players meet only within a week; weeks turn when Monday begins.</summary>
    public static int WeekOf(DateTime time) => (time - FirstWeek).Days / Week;
}

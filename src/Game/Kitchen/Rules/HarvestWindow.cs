namespace Velmora.Game.Kitchen;

/// <summary>When the harvest kitchen takes new cooks: from the 15th of every month to its end, in local time.</summary>
public static class HarvestWindow
{
    static readonly DateTime First = new(2025, 11, 15);

    public static bool IsOpen(DateTime now) => now >= First && now.Day >= First.Day;

    /// <summary>In the month of that day.</summary>
    public static DateTime OpeningIn(DateTime day) => new(day.Year, day.Month, First.Day);

    /// <summary>The end of the window that is open, or else of the next.</summary>
    public static DateTime EndAfter(DateTime now)
    {
        var day = now < First ? First : now;
        return new DateTime(day.Year, day.Month, 1).AddMonths(1);
    }
}

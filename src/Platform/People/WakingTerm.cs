namespace Velmora.Platform;

/// <summary>A term of the league in waking time, which stands still from midnight to seven: then nobody plays.</summary>
public readonly record struct WakingTerm(int Number)
{
    const int Last = 9999;

    /// <summary>From the start of a term, at three in the afternoon, to midnight, and from then to seven.</summary>
    const double HoursBeforeNight = 9, HoursOfNight = 7;

    public static readonly TimeSpan Day = TimeSpan.FromHours(24 - HoursOfNight);

    static readonly DateTime FirstStart = new(2023, 11, 10, 15, 0, 0);

    public bool Exists => Number is > 0 and <= Last;

    /// <summary>Odd terms last three days, even ones four.</summary>
    public int Days => Number % 2 == 1 ? 3 : 4;

    public DateTime Start => FirstStart.AddDays(Number / 2 * 7 + Number % 2 * 3 - Days);
    public TimeSpan Length => Days * Day;

    public TimeSpan At(DateTime now)
    {
        var time = now - Start;
        var hours = time.TotalHours - time.Days * 24;
        return time.Days * Day + TimeSpan.FromHours(Math.Min(hours, HoursBeforeNight) + Math.Max(0, hours - HoursBeforeNight - HoursOfNight));
    }
}

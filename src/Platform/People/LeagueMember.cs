namespace Velmora.Platform;

/// <summary>
/// Somebody who plays in a few sittings a day, loses a level now and then, and earns trophies by the streak as players do.
/// </summary>
/// <param name="Keenness">The share of all people who play less.</param>
public sealed record LeagueMember(string Name, int Portrait, double Keenness, int Seed)
{
    const double MinutesALevel = 3, LevelsASitting = 6;
    const double LeastSkill = 0.6, MostSkill = 0.85;

    /// <summary>From the start of a term, at three in the afternoon, to midnight, and from then to seven.</summary>
    const double HoursBeforeNight = 9, HoursOfNight = 7;

    const double Wakefulness = 1 - HoursOfNight / 24;

    static readonly int[] TrophiesByStreak = [1, 2, 4, 6, 10];
    static readonly (double Keenness, double LevelsADay)[] Paces = [(0, 2), (0.36, 8), (0.5, 12), (0.73, 25), (1, 60)];

    double LevelsADay
    {
        get
        {
            var next = Math.Max(1, Array.FindIndex(Paces, pace => pace.Keenness >= Keenness));
            var (below, above) = (Paces[next - 1], Paces[next]);
            return double.Lerp(below.LevelsADay, above.LevelsADay, (Keenness - below.Keenness) / (above.Keenness - below.Keenness));
        }
    }

    /// <summary>After so much of a term of so many days. The first trophy is the one that brought them in.</summary>
    public int TrophiesAfter(TimeSpan time, int days)
    {
        var chance = new Random(Seed);
        var skill = double.Lerp(LeastSkill, MostSkill, chance.NextDouble());
        var wins = WinTimes(chance, days).Count(win => win <= time);
        var (trophies, streak) = (TrophiesByStreak[0], 1);
        for (var i = 0; i < wins; i++)
        {
            if (chance.NextDouble() > skill) streak = 0;
            trophies += TrophiesByStreak[Math.Min(streak++, TrophiesByStreak.Length - 1)];
        }
        return trophies;
    }

    List<TimeSpan> WinTimes(Random chance, int days)
    {
        var levels = (int)Math.Round(LevelsADay * days) - 1;
        var sittings = Math.Max(days, (int)(levels / LevelsASitting));
        var gap = TimeSpan.FromDays(days) / sittings;
        List<TimeSpan> times = [];
        for (var sitting = 0; sitting < sittings; sitting++)
        {
            var count = (levels + sitting) / sittings;
            var start = WhenAwake(gap * sitting + (gap - TimeSpan.FromMinutes(count * MinutesALevel / Wakefulness)) * chance.NextDouble());
            for (var level = 0; level < count; level++) times.Add(start + TimeSpan.FromMinutes(level * MinutesALevel));
        }
        return times;
    }

    /// <summary>Spreads over the waking hours what was spread over whole days: who sleeps isn't overtaken by all the others.</summary>
    static TimeSpan WhenAwake(TimeSpan time)
    {
        var hours = TimeSpan.FromDays(time.TotalDays % 1) * Wakefulness;
        return TimeSpan.FromDays(time.Days) + hours + TimeSpan.FromHours(hours.TotalHours < HoursBeforeNight ? 0 : HoursOfNight);
    }
}

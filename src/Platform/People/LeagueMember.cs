namespace Velmora.Platform;

/// <summary>
/// Somebody who plays in a few sittings a day, loses a level now and then, and earns trophies by the streak as players do.
/// </summary>
/// <param name="Keenness">The share of all people who play less.</param>
public sealed record LeagueMember(string Name, int Portrait, double Keenness, int Seed)
{
    const double MinutesALevel = 3, LevelsASitting = 6, MostLevelsAnHour = 15;

    /// <summary>Who comes in the last hours came to play: a good part of a day's levels all the same.</summary>
    const double LeastDays = 0.3;

    const double LeastSkill = 0.6, MostSkill = 0.85;

    /// <summary>Who joins is playing just now.</summary>
    static readonly TimeSpan FirstSitting = TimeSpan.FromHours(1);

    static readonly int[] TrophiesByStreak = [1, 2, 4, 6, 10];
    static readonly (double Keenness, double LevelsADay)[] Paces = [(0, 2), (0.57, 8), (0.82, 25), (1, 60)];

    double LevelsADay
    {
        get
        {
            var next = Math.Max(1, Array.FindIndex(Paces, pace => pace.Keenness >= Keenness));
            var (below, above) = (Paces[next - 1], Paces[next]);
            return double.Lerp(below.LevelsADay, above.LevelsADay, (Keenness - below.Keenness) / (above.Keenness - below.Keenness));
        }
    }

    /// <summary>After so much waking time of the whole that they have. The first trophy is the one that brought them in.</summary>
    public int TrophiesAfter(TimeSpan time, TimeSpan whole)
    {
        var chance = new Random(Seed);
        var skill = double.Lerp(LeastSkill, MostSkill, chance.NextDouble());
        var wins = WinTimes(chance, whole).Count(win => win <= time);
        var (trophies, streak) = (TrophiesByStreak[0], 1);
        for (var i = 0; i < wins; i++)
        {
            if (chance.NextDouble() > skill) streak = 0;
            trophies += TrophiesByStreak[Math.Min(streak++, TrophiesByStreak.Length - 1)];
        }
        return trophies;
    }

    List<TimeSpan> WinTimes(Random chance, TimeSpan whole)
    {
        var days = Math.Max(whole / WakingTerm.Day, LeastDays);
        var levels = Math.Clamp((int)Math.Round(LevelsADay * days) - 1, 0, (int)(whole.TotalHours * MostLevelsAnHour));
        var sittings = (int)Math.Ceiling(Math.Max(days, levels / LevelsASitting));
        var gap = whole / sittings;
        List<TimeSpan> times = [];
        for (var sitting = 0; sitting < sittings; sitting++)
        {
            var count = (levels + sitting) / sittings;
            var span = sitting == 0 && gap > FirstSitting ? FirstSitting : gap;
            var start = gap * sitting + (span - TimeSpan.FromMinutes(count * MinutesALevel)) * chance.NextDouble();
            for (var level = 0; level < count; level++) times.Add(start + TimeSpan.FromMinutes(level * MinutesALevel));
        }
        return times;
    }
}

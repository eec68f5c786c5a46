namespace Velmora.Platform;

/// <summary>All that a simulated rival will do in one duel, settled when the player enters it. Times are seconds since 1970.</summary>
/// <param name="Due">Until then the seat is kept for a real player.</param>
/// <param name="Flags">What the rival has in the end.</param>
public sealed record RivalPlan(long Start, long Due, long End, int Flags, int Seed, bool IsSeated = false)
{
    const int FirstTry = 10, SecondTry = 5, LaterTry = 2;
    const int UsualFlags = 30, MostFlags = 1000;

    static readonly int[] Moods = [-10, -5, -5, -2, 0, 2, 5, 5, 10];
    static readonly int[] Gains = [FirstTry, FirstTry, FirstTry, FirstTry, FirstTry, FirstTry, SecondTry, SecondTry, LaterTry];

    /// <summary>
    /// One of the player's own results, on a better or a worse day: so each wins half of the duels, whoever the player is.
    /// </summary>
    public static int DrawFlags(IReadOnlyList<long> earlierResults, Random chance)
    {
        var usual = earlierResults.Count == 0 ? UsualFlags : earlierResults[chance.Next(earlierResults.Count)];
        return (int)Math.Clamp(usual + Moods[chance.Next(Moods.Length)], LaterTry, MostFlags);
    }

    public int FlagsAt(long time)
    {
        var chance = new Random(Seed);
        var gains = Levels(chance);
        var share = (double)(time - Start) / Math.Max(End - Start, 1);
        // each level ends somewhere in the second half of its share of the time
        return gains.Where((_, level) => (level + 1 - chance.NextDouble() / 2) / gains.Length <= share).Sum();
    }

    internal static RivalPlan? Read(IReadOnlyDictionary<string, object>? values) => values.Whole("End") == 0 ? null : new(
        values.Whole("Start"), values.Whole("Due"), values.Whole("End"), (int)Math.Clamp(values.Whole("Flags"), 0, MostFlags),
        (int)values.Whole("Seed"), values!.GetValueOrDefault("IsSeated") is true);

    internal Dictionary<string, object> Write() => new()
    {
        ["Start"] = Start, ["Due"] = Due, ["End"] = End, ["Flags"] = (long)Flags, ["Seed"] = (long)Seed, ["IsSeated"] = IsSeated,
    };

    /// <summary>Wins that add up to the flags.</summary>
    int[] Levels(Random chance)
    {
        List<int> gains = [];
        for (var left = Flags; left >= LaterTry; left -= gains[^1])
        {
            int[] fitting = [.. Gains.Where(gain => left - gain is 0 or LaterTry or > LaterTry + 1)];
            gains.Add(fitting.Length > 0 ? fitting[chance.Next(fitting.Length)] : LaterTry);
        }
        int[] levels = [.. gains];
        chance.Shuffle(levels);
        return levels;
    }
}

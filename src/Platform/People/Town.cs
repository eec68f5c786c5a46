namespace Velmora.Platform;

/// <summary>What the simulated people know of the game in which they live.</summary>
/// <param name="Player">Tells this game's player from all others on the same store.</param>
/// <param name="Now">Local time, by which the league's terms go.</param>
public sealed record Town(
    string Player, Func<DateTime> Now, Func<DateTime> UtcNow, Func<IReadOnlyList<string>> Names, Func<TimeSpan> DuelLength)
{
    internal const int FirstPortrait = 1, LastPortrait = 9;

    /// <summary>Seconds since 1970: the same in every time zone.</summary>
    internal long Seconds => (long)(UtcNow() - DateTime.UnixEpoch).TotalSeconds;

    /// <summary>The same for the same words, in every run and on every machine.</summary>
    internal static Random ChanceOf(string words) => new(words.Aggregate(17, (seed, letter) => unchecked(seed * 486187739 + letter)));
}

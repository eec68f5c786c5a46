using System.Text.RegularExpressions;

namespace Velmora.Platform;

/// <summary>
/// One group of one league in one term, and the people who are in it: its path alone decides who they are and how they play.
/// Its number tells when its first real player came, and they came shortly before: nobody meets people who have been at it for days.
/// </summary>
public sealed partial record LeagueGroup(string Path, WakingTerm Term, int Number)
{
    public const int Places = 50, SimulatedPlaces = 45;

    /// <summary>Real players meet in a group until so much of its first one's time is over.</summary>
    const double ShareOpen = 0.2;

    static readonly TimeSpan BetweenNumbers = TimeSpan.FromMinutes(5), PeopleAreAhead = TimeSpan.FromMinutes(30);

    TimeSpan PeopleCame => FirstPlayerCame(Term, Number) is var time && time > PeopleAreAhead ? time - PeopleAreAhead : TimeSpan.Zero;

    /// <summary>Null for a path that is no group's.</summary>
    public static LeagueGroup? At(string path) =>
        Pattern().Match(path) is { Success: true, Groups: var parts } && new WakingTerm(int.Parse(parts[1].Value)) is { Exists: true } term
            ? new(path, term, int.Parse(parts[2].Value))
            : null;

    /// <summary>How many of a league's places are gone when its next real player comes, those of the people included.</summary>
    /// <param name="taken">How many were gone until then.</param>
    public static long PlacesGone(WakingTerm term, long taken, DateTime now)
    {
        var time = term.At(now);
        var (groups, inLast) = Math.DivRem(taken, Places);
        if (inLast > 0)
        {
            var first = FirstPlayerCame(term, ++groups);
            if (inLast < SimulatedPlaces || time - first <= (term.Length - first) * ShareOpen) return taken;
        }
        return Math.Max(groups, (long)(time / BetweenNumbers)) * Places + SimulatedPlaces;
    }

    /// <summary>For the places 1 to 45. Every group has its share of the lazy and of the keen, and no name twice.</summary>
    public LeagueMember[] Members(IReadOnlyList<string> names)
    {
        var chance = Town.ChanceOf(Path);
        string[] unused = [.. names.Distinct()];
        int[] keenness = [.. Enumerable.Range(0, SimulatedPlaces)];
        chance.Shuffle(unused);
        chance.Shuffle(keenness);
        return
        [
            .. keenness.Select((rung, i) => new LeagueMember(
                unused[i % unused.Length], chance.Next(Town.FirstPortrait, Town.LastPortrait + 1),
                (rung + chance.NextDouble()) / SimulatedPlaces, chance.Next())),
        ];
    }

    public int TrophiesOf(LeagueMember member, DateTime now) =>
        member.TrophiesAfter(Term.At(now) - PeopleCame, Term.Length - PeopleCame);

    /// <summary>So many may come that the numbers run ahead of the clock, but not beyond the term.</summary>
    static TimeSpan FirstPlayerCame(WakingTerm term, long number) =>
        (number - 1) * BetweenNumbers is var time && time < term.Length ? time : term.Length;

    [GeneratedRegex(@"^PersonRank/([0-9]{8})/\w+/Group([0-9]{8})$")]
    private static partial Regex Pattern();
}

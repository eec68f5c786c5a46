using System.Text.RegularExpressions;

namespace Velmora.Platform;

/// <summary>
/// One group of one league in one term, and the people who are in it: its path alone decides who they are and how they play.
/// </summary>
public sealed partial record LeagueGroup(string Path, int Term, int Number)
{
    public const int Places = 50, SimulatedPlaces = 45;

    const int LastTerm = 9999;

    static readonly DateTime FirstTermStart = new(2023, 11, 10, 15, 0, 0);

    /// <summary>Odd terms last three days, even ones four.</summary>
    public int Days => Term % 2 == 1 ? 3 : 4;

    public DateTime Start => FirstTermStart.AddDays(Term / 2 * 7 + Term % 2 * 3 - Days);

    /// <summary>Null for a path that is no group's.</summary>
    public static LeagueGroup? At(string path) =>
        Pattern().Match(path) is { Success: true, Groups: var parts } && int.Parse(parts[1].Value) is > 0 and <= LastTerm and var term
            ? new(path, term, int.Parse(parts[2].Value))
            : null;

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

    [GeneratedRegex(@"^PersonRank/([0-9]{8})/\w+/Group([0-9]{8})$")]
    private static partial Regex Pattern();
}

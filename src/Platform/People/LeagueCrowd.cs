using Values = System.Collections.Generic.IReadOnlyDictionary<string, object>;

namespace Velmora.Platform;

/// <summary>Fills the league's groups. It has nothing to remember: every game works out the same people from a group's path.</summary>
sealed class LeagueCrowd(IDocuments store, Town town)
{
    /// <summary>Null for a path that isn't the document which hands out a term's places.</summary>
    public static WakingTerm? CounterTerm(string path) =>
        path.Split('/') is ["PersonRank", var number] && int.TryParse(number, out var term) && new WakingTerm(term) is { Exists: true } found
            ? found
            : null;

    /// <summary>Where a player would be the first of a group, the people take their places just before, in the same change.</summary>
    public DocumentChange? GoFirst(WakingTerm term, Values? counters, Func<Values?, DocumentChange?> takePlace)
    {
        var change = takePlace(counters);
        var league = change?.Values?.Keys.FirstOrDefault(name => change.Values.Whole(name) == counters.Whole(name) + 1);
        if (league == null || LeagueGroup.PlacesGone(term, counters.Whole(league), town.Now()) is var gone && gone == counters.Whole(league))
            return change;

        var afterPeople = counters?.ToDictionary() ?? [];
        afterPeople[league] = gone;
        return takePlace(afterPeople);
    }

    public void CatchUp(LeagueGroup group, Action<bool> done)
    {
        var wasAsked = false;
        store.Transact(group.Path, entries =>
        {
            wasAsked = true;
            return entries != null && News(group, entries) is { Count: > 0 } news ? DocumentChange.Merge(group.Path, news) : null;
        }, _ => done(wasAsked));
    }

    /// <summary>The entries that are missing or behind the clock.</summary>
    Dictionary<string, object> News(LeagueGroup group, Values entries)
    {
        var members = group.Members(town.Names());
        Dictionary<string, object> news = [];
        if (!AreTheirPlaces(members, entries)) return news;

        var now = town.Now();
        foreach (var (i, member) in members.Index())
        {
            var place = i + 1;
            long trophies = group.TrophiesOf(member, now);
            if (trophies <= entries.Map($"{place}").Whole("Score")) continue;
            news[$"{place}"] = new Dictionary<string, object>
            {
                ["HeadId"] = (long)member.Portrait,
                ["Name"] = member.Name,
                ["Score"] = trophies,
                ["SerialNum"] = $"{group.Term.Number:D4}_{group.Number:D4}_{place:D2}",
                ["IsNoShowInGroup"] = false,
            };
        }
        return news;
    }

    /// <summary>A game without simulated people may have begun the group: then real players stand in its first places.</summary>
    static bool AreTheirPlaces(LeagueMember[] members, Values entries)
    {
        var taken = Enumerable.Range(1, members.Length).Where(place => entries.ContainsKey($"{place}")).ToList();
        var theirs = taken.Count(place => members[place - 1].Name.Equals(entries.Map($"{place}")?.GetValueOrDefault("Name")));
        return taken.Count == 0 ? entries.Count > 0 : theirs > members.Length / 2;
    }
}

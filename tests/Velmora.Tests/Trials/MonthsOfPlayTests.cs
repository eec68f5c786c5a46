namespace Velmora.Tests;

/// <summary>
/// A casual, a steady and a keen player install the game and play it day after day, and one more comes back every fourth day. Their
/// diaries are in out/trials.
/// </summary>
public class MonthsOfPlayTests
{
    /// <summary>Of the wins that a player means to have; a day may end while they wait for lives.</summary>
    const double LeastShare = 0.98;

    static readonly (int WinsADay, int Rhythm)[] Players = [(8, 1), (25, 1), (60, 1), (25, 4)];

    /// <summary>VELMORA_DAYS sets how long; the ordinary run follows only the casual player, for two days.</summary>
    [Fact]
    public async Task NobodyMeetsAnErrorOrADeadEnd()
    {
        var days = Trial.Length("VELMORA_DAYS", 2);
        var players = await Trial.SideBySide(
            days > 2 ? Players.Length : 1, player => new Regular(Players[player].WinsADay, Players[player].Rhythm).Play(days));

        var forms = new UnseenForms(players.SelectMany(diary => diary.SeenForms));
        Trial.Report("months-forms-never-seen", forms.Account);
        List<string> faults = [.. players.SelectMany(diary => diary.Faults.Concat(diary.Arrivals.Faults).Concat(diary.BrokenPromises))];
        if (days >= Career.DaysToRecur)
        {
            faults.AddRange(forms.Faults);
            faults.AddRange(players.Select(diary => new Balance(diary.Evenings)).Where(balance => !balance.IsSound).Select(b => $"{b}"));
        }
        Expect.Nothing(faults);
        foreach (var (diary, (wins, _)) in players.Zip(Players))
            Assert.True(diary.Evenings[^1].Level > LeastShare * diary.Evenings.Count * wins, $"Only level {diary.Evenings[^1].Level} was reached");
    }
}

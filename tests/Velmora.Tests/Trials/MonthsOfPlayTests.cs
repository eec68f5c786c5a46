namespace Velmora.Tests;

/// <summary>A casual, a steady and a keen player install the game and play it day after day. Their diaries are in out/trials.</summary>
public class MonthsOfPlayTests
{
    /// <summary>Of the wins that a player means to have; a day may end while they wait for lives.</summary>
    const double LeastShare = 0.98;

    static readonly int[] WinsADay = [8, 25, 60];

    /// <summary>VELMORA_DAYS sets how long; the ordinary run follows only the casual player, for two days.</summary>
    [Fact]
    public async Task NobodyMeetsAnErrorOrADeadEnd()
    {
        var days = Trial.Length("VELMORA_DAYS", 2);
        var players = await Trial.SideBySide(days > 2 ? WinsADay.Length : 1, player => new Regular(WinsADay[player]).Play(days));

        var forms = new UnseenForms(players.SelectMany(diary => diary.SeenForms));
        Trial.Report("months-forms-never-seen", forms.Account);
        List<string> faults = [.. players.SelectMany(diary => diary.Faults.Concat(diary.BrokenPromises))];
        if (days >= Career.DaysToRecur)
        {
            faults.AddRange(forms.Faults);
            faults.AddRange(players.Select(diary => new Balance(diary.Evenings)).Where(balance => !balance.IsSound).Select(b => $"{b}"));
        }
        Expect.Nothing(faults);
        foreach (var (diary, wins) in players.Zip(WinsADay))
            Assert.True(diary.Evenings[^1].Level > LeastShare * days * wins, $"Only level {diary.Evenings[^1].Level} was reached");
    }
}

namespace Velmora.Tests;

/// <summary>A casual, a steady and a keen player install the game and play it day after day. Their diaries are in out/trials.</summary>
public class MonthsOfPlayTests
{
    static readonly int[] WinsADay = [8, 25, 60];

    /// <summary>VELMORA_DAYS sets how long; the ordinary run follows only the casual player, for two days.</summary>
    [Fact]
    public async Task NobodyMeetsAnErrorOrADeadEnd()
    {
        var days = Trial.Length("VELMORA_DAYS", 2);
        var players = await Trial.SideBySide(days > 2 ? WinsADay.Length : 1, player => new Regular(WinsADay[player]).Play(days));

        Expect.Nothing(players.SelectMany(diary => diary.Faults));
        Assert.All(players, diary => Assert.True(diary.Level > days * WinsADay[0], $"Only level {diary.Level} was reached"));
    }
}

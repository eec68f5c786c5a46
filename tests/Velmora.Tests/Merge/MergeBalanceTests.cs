using Velmora.Game.Merge;
using static Velmora.Tests.MergeRulesGame;

namespace Velmora.Tests;

/// <summary>The bot plays whole periods on the real rules. MERGE_PERIODS=100 measures properly, and prints the medians.</summary>
public class MergeBalanceTests
{
    static readonly int Periods = int.TryParse(Environment.GetEnvironmentVariable("MERGE_PERIODS"), out var periods) ? periods : 3;

    [Theory]
    [InlineData(300, 1, 1)]
    [InlineData(915, 5, 7)]
    [InlineData(2180, 15, 17)]
    public void BoxesBringFinalChests(int boxes, int least, int most)
    {
        var periods = Enumerable.Range(1, Periods).Select(seed => Play(boxes, seed)).ToList();
        var (chests, first) = (Median(periods.Select(period => period.Chests)), Median(periods.Select(period => period.BoxesToFirst)));
        if (Periods > 3) Console.WriteLine($"{boxes} boxes: {chests} final chests, the first after {first}");
        Assert.InRange(chests, least, most);
        Assert.InRange(first, 160, 230);
    }

    static (int Chests, int BoxesToFirst) Play(int boxes, int seed)
    {
        using var game = new MergeRulesGame(seed);
        MergeManager.PlayerData.AddMergeEnergyBoxNum(boxes - Boxes);
        var board = Open(null);
        var (bot, first) = (new MergeBot(board), 0);
        while (bot.Move())
            if (Model.GetFinalRewardTime == 0) first = bot.BoxesOpened;
        Assert.True(Boxes == 0, $"stuck with seed {seed}: {board.Describe()}");
        return (Model.GetFinalRewardTime, first);
    }

    static int Median(IEnumerable<int> numbers) => numbers.Order().ElementAt(Periods / 2);
}

/*
 * Measures how far a number of pickaxes carries a player in the dig theme. For each case, Play
 * lets a bot dig through seeded periods until it has no move left, and the median number of
 * finished stages must fall within the given range. The seeds count up from 1, so a run can be
 * repeated.
 */
using Velmora.Game.Merge;
using static Velmora.Tests.MergeRulesGame;

namespace Velmora.Tests;

/// <summary>The bot digs through whole periods. MERGE_PERIODS=100 measures properly, and prints the medians.</summary>
public class MineBalanceTests
{
    /// <summary>
    /// Unset or unreadable gives 1. It has to be at least 1, because Median takes an element from
    /// the list.
    /// </summary>
    static readonly int Periods = int.TryParse(Environment.GetEnvironmentVariable("MERGE_PERIODS"), out var periods) ? periods : 1;

    [Theory]
    [InlineData(300, 4, 6)]
    [InlineData(915, 9, 11)]
    [InlineData(2180, 15, 16)]
    [InlineData(3500, 19, 21)]
    public void PickaxesBringStageRewards(int pickaxes, int least, int most)
    {
        var periods = Enumerable.Range(1, Periods).Select(seed => Play(pickaxes, seed)).ToList();
        var stages = Median(period => period.Stages);
        if (Periods > 1)
        {
            Console.WriteLine($"{pickaxes} pickaxes: {stages} stages, fossil {Median(period => period.BestFossil)}, "
                + $"{Median(period => period.Chests)} final chests, "
                + $"{Median(period => period.Metres)} m, {Median(period => period.Stored)} stored");
        }

        Assert.InRange(stages, least, most);

        // Takes the upper middle: of 100 sorted figures the one at index 50, of a single one index
        // 0.
        int Median(Func<Outcome, int> figure) => periods.Select(figure).Order().ElementAt(Periods / 2);
    }

    static Outcome Play(int pickaxes, int seed)
    {
        using var game = new MergeRulesGame(seed, MergeTheme.DigTreasure);
        // Adding the difference brings the stock to exactly the figure of the case, whatever the
        // new game started with.
        MergeManager.PlayerData.AddMergeEnergyBoxNum(pickaxes - Boxes);
        var mine = new Mine(Open(null));
        var bot = new MineBot(mine);
        while (bot.Move()) { }
        // The bot may only stop for want of pickaxes. The seed and the board in the message let a
        // stuck period be replayed.
        Assert.True(Boxes == 0, $"stuck with seed {seed}: {mine.Board.Describe()}");
        // Number is the stage still being worked on, so one less is finished. CurrentMaxMergeStage
        // counts from 0, hence the one added.
        return new(
            MineStages.Number - 1, Model.CurrentMaxMergeStage + 1, Model.GetFinalRewardTime, MineDepth.Metres,
            MergeManager.PlayerData.StoredProps.Count);
    }

    sealed record Outcome(int Stages, int BestFossil, int Chests, int Metres, int Stored);
}

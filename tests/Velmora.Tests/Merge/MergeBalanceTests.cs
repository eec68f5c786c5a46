/*
 * Measures how far a number of boxes carries a player through a period. Each theory lets a
 * MergeBot play the same number with the seeds from 1 to Periods, and compares the medians with a
 * range, so that one lucky or unlucky seed doesn't decide. Play counts final chests on the
 * ordinary boards, and Woo counts the stages won against the thief. Both demand that no box is
 * left, since a bot that got stuck would spoil the figures.
 */
using Velmora.Game.Merge;
using static Velmora.Tests.MergeRulesGame;

namespace Velmora.Tests;

/// <summary>The bot plays whole periods on the real rules. MERGE_PERIODS=100 measures properly, and prints the medians.</summary>
public class MergeBalanceTests
{
    /// <summary>
    /// Three when the variable is missing or no number. It must be at least 1, as Median has
    /// nothing to pick from an empty list.
    /// </summary>
    static readonly int Periods = int.TryParse(Environment.GetEnvironmentVariable("MERGE_PERIODS"), out var periods) ? periods : 3;

    /// <summary>
    /// Four themes by three players make twelve cases; Least and Most bound the median number of
    /// final chests.
    /// </summary>
    public static IEnumerable<object[]> SmallBoards =>
        from theme in new[] { MergeTheme.StPatricks, MergeTheme.Halloween, MergeTheme.Christmas, MergeTheme.Cinderella }
        from player in new[] { (Boxes: 300, Least: 1, Most: 1), (Boxes: 915, Least: 5, Most: 7), (Boxes: 2180, Least: 15, Most: 17) }
        select new object[] { theme, player.Boxes, player.Least, player.Most };

    [Theory]
    [MemberData(nameof(SmallBoards))]
    public void BoxesBringFinalChests(MergeTheme theme, int boxes, int least, int most)
    {
        // ToList matters: two medians are taken, and a lazy query would play all the periods once
        // for each.
        var periods = Enumerable.Range(1, Periods).Select(seed => Play(theme, boxes, seed)).ToList();
        var (chests, first) = (Median(periods.Select(period => period.Chests)), Median(periods.Select(period => period.BoxesToFirst)));
        if (Periods > 3) Console.WriteLine($"{theme}, {boxes} boxes: {chests} final chests, the first after {first}");
        Assert.InRange(chests, least, most);
        Assert.InRange(first, 160, 230);
    }

    [Theory]
    [InlineData(320, 4, 14, 14)]
    [InlineData(975, 7, 12, 14)]
    [InlineData(2320, 7, 5, 6)]
    public void BoxesWinTheThiefsStages(int boxes, int stages, int firstDay, int lastDay)
    {
        var periods = Enumerable.Range(1, Periods).Select(seed => Woo(boxes, seed)).ToList();
        var (won, day) = (Median(periods.Select(period => period.Stages)), Median(periods.Select(period => period.LastDay)));
        if (Periods > 3) Console.WriteLine($"{boxes} boxes: {won} stages by day {day}");
        Assert.Equal(stages, won);
        Assert.InRange(day, firstDay, lastDay);
    }

    static (int Stages, int LastDay) Woo(int boxes, int seed)
    {
        // A double, so that the division in the result keeps its fraction for Ceiling: 500 of 975
        // boxes give 7.18, which is day 8.
        const double days = 14;
        using var game = new MergeRulesGame(seed, MergeTheme.LoveGiftBattle);
        // Adds what is missing to the boxes the game begins with, so the total is exactly the
        // number asked for.
        MergeManager.PlayerData.AddMergeEnergyBoxNum(boxes - Boxes);
        var board = Open(null);
        var (bot, battle) = (new MergeBot(board), new ThiefBattle(board.Tables));
        while (bot.Move()) battle.DeliverAll(board);
        Assert.True(Boxes == 0, $"stuck with seed {seed}: {board.Describe()}");
        // CurStage is the stage being played, so one less has been won.
        return (ThiefBattle.CurStage - 1, (int)Math.Ceiling(bot.BoxesOpened * days / boxes));
    }

    static (int Chests, int BoxesToFirst) Play(MergeTheme theme, int boxes, int seed)
    {
        using var game = new MergeRulesGame(seed, theme);
        MergeManager.PlayerData.AddMergeEnergyBoxNum(boxes - Boxes);
        var board = Open(null);
        var (bot, first) = (new MergeBot(board), 0);
        // Overwritten after each move until a final chest is won, so it keeps the boxes opened up
        // to the move before that; if none is won, it ends as the full count.
        while (bot.Move())
            if (Model.GetFinalRewardTime == 0) first = bot.BoxesOpened;
        Assert.True(Boxes == 0, $"stuck with seed {seed}: {board.Describe()}");
        return (Model.GetFinalRewardTime, first);
    }

    /// <summary>
    /// The middle after sorting: index 1 of 3, or index 50 of 100, the upper of the two middle
    /// ones. It expects exactly Periods numbers.
    /// </summary>
    static int Median(IEnumerable<int> numbers) => numbers.Order().ElementAt(Periods / 2);
}

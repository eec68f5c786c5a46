using System.Collections.Concurrent;
using Velmora.Game.Puzzle;

namespace Velmora.Levels;

/// <summary>
/// Makes a series of levels. For each a board is drawn that looks like no other, and played until it is as hard as planned and
/// can be won in several deals. Where that fails, or two new boards look alike, another is drawn.
/// </summary>
sealed class LevelMaker(IReadOnlyList<LevelPlan> plans, int seed)
{
    const int MostRounds = 50_000;
    const int MostSketches = 200_000;

    /// <summary>So many keep every core busy, though some boards take a thousand times as long as others.</summary>
    const int BoardsAtOnce = 2000;

    /// <summary>Boards that are hard enough for a thoughtful player are rare: with each that isn't, a little less will do.</summary>
    const double BoardsToLenience = 1000, MostLenience = 0.12;

    /// <summary>Summits are few: ten times as many can be tried for each.</summary>
    const int SummitPatience = 10;

    readonly BoardArtist artist = new();
    readonly Gallery gallery = new(plans.Count);
    readonly DavoZuzad_LevelData?[] levels = new DavoZuzad_LevelData?[plans.Count];

    /// <summary>Levels made by hand keep their place in the gallery, and those from the editor the class they were given there.</summary>
    public void Set(int level, BoardSketch board, DavoZuzad_LevelData data)
    {
        gallery.Hang(level, board);
        if (!data.IsMadeByHand) data.TileLevelHardType = plans[level - 1].Class;
        levels[level - 1] = data;
    }

    /// <summary>No board of this series will look like one of these.</summary>
    public void Avoid(IEnumerable<DavoZuzad_LevelData> others)
    {
        foreach (var level in others) gallery.Remember(BoardSketch.Of(level));
    }

    public IReadOnlyList<DavoZuzad_LevelData> Make()
    {
        var round = 0;
        while (plans.Where(plan => levels[plan.Level - 1] == null).ToList() is { Count: > 0 } missing)
        {
            if (round >= MostRounds) throw new InvalidOperationException($"No board was found for level {missing[0].Level}.");
            var tries = Math.Max(1, BoardsAtOnce / missing.Count);
            Console.WriteLine($"{missing.Count} levels to make, {tries} boards for each");
            var made = TryAll(missing, round, tries);
            foreach (var (plan, boards) in missing.Zip(made))
                if (Array.Find(boards, board => board.Level != null) is { Level: { } level } first && gallery.TryHang(plan.Level, first.Board))
                    levels[plan.Level - 1] = level;
            round += tries;
        }
        return levels!;
    }

    /// <summary>For each level its boards, up to the first that succeeds; what comes after it may be missing.</summary>
    (BoardSketch Board, DavoZuzad_LevelData? Level)[][] TryAll(List<LevelPlan> missing, int round, int tries)
    {
        var made = missing.ConvertAll(_ => new (BoardSketch Board, DavoZuzad_LevelData? Level)[tries]).ToArray();
        var order = Enumerable.Range(0, missing.Count * tries).Select(i => (Plan: i % missing.Count, Try: i / missing.Count));
        Parallel.ForEach(
            Partitioner.Create(order, EnumerablePartitionerOptions.NoBuffering),
            new ParallelOptions { MaxDegreeOfParallelism = Environment.ProcessorCount },
            next =>
            {
                var boards = made[next.Plan];
                if (!boards.Take(next.Try).Any(board => board.Level != null))
                    boards[next.Try] = Try(missing[next.Plan], round + next.Try);
            });
        return made;
    }

    (BoardSketch Board, DavoZuzad_LevelData? Level) Try(LevelPlan plan, int round)
    {
        var random = new Rng(seed + plan.Level * 7919 + round * 104729);
        for (var sketch = 0; sketch < MostSketches; sketch++)
            if (artist.Draw(plan, random) is { } board && gallery.Admits(plan.Level, board))
                return (board, Finish(plan with { Lenience = LenienceAt(plan, round) }, board, round));
        throw new InvalidOperationException($"No new board can be drawn for level {plan.Level}.");
    }

    static double LenienceAt(LevelPlan plan, int round) =>
        Math.Min(MostLenience, round / (BoardsToLenience * (plan.IsSummit ? SummitPatience : 1)));

    /// <summary>Null when the board can't be made as hard as planned, or a deal can't be won.</summary>
    DavoZuzad_LevelData? Finish(LevelPlan plan, BoardSketch board, int round)
    {
        var random = new Rng(seed + plan.Level * 331 + round);
        var level = board.ToLevel(plan.Class);
        return KindTuner.Tune(level, plan, random) && Judge.CanBeWon(level, plan.Level) ? level : null;
    }
}

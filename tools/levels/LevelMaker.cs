using System.Collections.Concurrent;
using Velmora.Game.Puzzle;

namespace Velmora.Levels;

/// <summary>
/// Makes a series of levels. For each a board is drawn that looks like no other, and played until it is as hard as planned and
/// can be won in several deals. Where that fails, or two new boards look alike, another is drawn.
/// </summary>
/// <param name="findsFile">
/// Where each board was found the last time: it begins there, and notes at once what it had to look for again. A long search can be
/// stopped and started again.
/// </param>
sealed class LevelMaker(IReadOnlyList<LevelPlan> plans, int seed, string findsFile)
{
    const int MostRounds = 50_000;
    const int MostSketches = 200_000;

    /// <summary>So many keep every core busy, though some boards take a thousand times as long as others.</summary>
    const int BoardsAtOnce = 2000;

    readonly Dictionary<int, Find> finds = Find.Read(findsFile);
    readonly BoardArtist artist = new();
    readonly Gallery gallery = new(plans);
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

    IEnumerable<LevelPlan> Missing => plans.Where(plan => levels[plan.Level - 1] == null);

    public IReadOnlyList<DavoZuzad_LevelData> Make()
    {
        var known = Missing.Where(plan => finds.ContainsKey(plan.Level)).AsParallel().AsOrdered().Select(DrawAgain).ToList();
        known.ForEach(Keep);
        var round = 0;
        while (Missing.ToList() is { Count: > 0 } missing)
        {
            if (round >= MostRounds) throw new InvalidOperationException($"No board was found for level {missing[0].Level}.");
            var tries = Math.Max(1, BoardsAtOnce / missing.Count);
            Console.WriteLine($"{missing.Count} levels to make, {tries} boards for each");
            foreach (var boards in TryAll(missing, round, tries)) Keep(Array.Find(boards, made => made?.Level != null));
            Find.Write(findsFile, finds);
            round += tries;
        }
        return levels!;
    }

    void Keep(Made? made)
    {
        if (made is not { Level: { } level, Plan.Level: var number } || !gallery.TryHang(number, made.Board)) return;
        levels[number - 1] = level;
        finds[number] = made.Find;
    }

    /// <summary>For each level its boards, up to the first that succeeds; what comes after it may be missing.</summary>
    List<Made?[]> TryAll(List<LevelPlan> missing, int round, int tries)
    {
        var made = missing.ConvertAll(_ => new Made?[tries]);
        var order = Enumerable.Range(0, missing.Count * tries).Select(i => (Plan: i % missing.Count, Try: i / missing.Count));
        Parallel.ForEach(
            Partitioner.Create(order, EnumerablePartitionerOptions.NoBuffering),
            new ParallelOptions { MaxDegreeOfParallelism = Environment.ProcessorCount },
            next =>
            {
                var boards = made[next.Plan];
                if (!boards.Take(next.Try).Any(board => board?.Level != null))
                    boards[next.Try] = Try(missing[next.Plan], round + next.Try);
            });
        return made;
    }

    Made Try(LevelPlan plan, int round)
    {
        var random = RandomOf(plan, round);
        for (var sketch = 0; sketch < MostSketches; sketch++)
            if (artist.Draw(plan, random) is { } board && gallery.Admits(plan.Level, board))
                return new(plan, new(round, sketch), board, Finish(plan, board, round));
        throw new InvalidOperationException($"No new board can be drawn for level {plan.Level}.");
    }

    /// <summary>Null where boards are no longer drawn as they were.</summary>
    Made? DrawAgain(LevelPlan plan)
    {
        var find = finds[plan.Level];
        var random = RandomOf(plan, find.Round);
        for (var sketch = 0; sketch < find.Sketch; sketch++) artist.Draw(plan, random);
        return artist.Draw(plan, random) is { } board ? new(plan, find, board, Finish(plan, board, find.Round)) : null;
    }

    Rng RandomOf(LevelPlan plan, int round) => new(seed + plan.Level * 7919 + round * 104729);

    /// <summary>Null when the board can't be made as hard as planned, or a deal can't be won.</summary>
    DavoZuzad_LevelData? Finish(LevelPlan plan, BoardSketch board, int round)
    {
        var random = new Rng(seed + plan.Level * 331 + round);
        var level = board.ToLevel(plan.Class);
        return KindTuner.Tune(level, plan, random) && Judge.CanBeWon(level, plan.Level) ? level : null;
    }

    /// <summary>A board that was drawn, and the level made of it, if it was good enough.</summary>
    sealed record Made(LevelPlan Plan, Find Find, BoardSketch Board, DavoZuzad_LevelData? Level);
}

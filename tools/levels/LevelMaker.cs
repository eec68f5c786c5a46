using System.Collections.Concurrent;
using Velmora.Game.Puzzle;

namespace Velmora.Levels;

/// <summary>
/// Makes a series of levels. Boards are drawn one after the other, so that no two look alike; then all are played at once
/// until each is as hard as planned and can be won in several deals. Those that fail are drawn again.
/// </summary>
sealed class LevelMaker(IReadOnlyList<LevelPlan> plans, int seed)
{
    const int MostRounds = 5000;
    const int MostSketches = 5000;
    const int RoundsAtOnce = 16;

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
        for (var round = 0; round < MostRounds; round++)
        {
            var missing = plans.Where(plan => levels[plan.Level - 1] == null).ToList();
            if (missing.Count == 0) return levels!;
            Console.WriteLine($"Round {round + 1}: {missing.Count} boards to draw and play");
            if (missing is [var last])
            {
                MakeLast(last, round);
                round += RoundsAtOnce - 1;
                continue;
            }
            var boards = Draw(missing, round);
            ForEach(Enumerable.Range(0, missing.Count), i => levels[missing[i].Level - 1] = Finish(missing[i], boards[i], round));
            foreach (var plan in missing.Where(plan => levels[plan.Level - 1] == null)) gallery.TakeDown(plan.Level);
        }
        throw new InvalidOperationException($"No board was found for level {Array.IndexOf(levels, null) + 1}.");
    }

    /// <summary>Nobody else's board depends on it any more, so it plays several rounds at once: the first that succeeds counts.</summary>
    void MakeLast(LevelPlan plan, int round)
    {
        var tried = new (BoardSketch Board, DavoZuzad_LevelData? Level)[RoundsAtOnce];
        ForEach(Enumerable.Range(0, RoundsAtOnce), i =>
        {
            var dice = DiceFor(plan, round + i);
            var board = Sketch(plan, dice);
            for (var turn = 1; !gallery.Admits(plan.Level, board); turn++)
            {
                if (turn == MostSketches) throw new InvalidOperationException($"No new board was found for level {plan.Level}.");
                board = Sketch(plan, dice);
            }
            tried[i] = (board, Finish(plan, board, round + i));
        });
        if (Array.Find(tried, attempt => attempt.Level != null) is not { Level: { } level } first) return;
        gallery.Hang(plan.Level, first.Board);
        levels[plan.Level - 1] = level;
    }

    /// <summary>
    /// All draw at once, each with dice of its own; they hang their boards up in turn, and who is turned away draws again.
    /// </summary>
    BoardSketch[] Draw(List<LevelPlan> wanted, int round)
    {
        var dice = wanted.ConvertAll(plan => DiceFor(plan, round));
        var boards = new BoardSketch[wanted.Count];
        var drawing = Enumerable.Range(0, wanted.Count).ToList();
        for (var turn = 0; drawing.Count > 0; turn++)
        {
            if (turn == MostSketches) throw new InvalidOperationException($"No new board was found for level {wanted[drawing[0]].Level}.");
            ForEach(drawing, i => boards[i] = Sketch(wanted[i], dice[i]));
            drawing.RemoveAll(i => gallery.TryHang(wanted[i].Level, boards[i]));
        }
        return boards;
    }

    Rng DiceFor(LevelPlan plan, int round) => new(seed + plan.Level * 7919 + round * 104729);

    /// <summary>One at a time to whichever core is free: some boards take a hundred times as long as others.</summary>
    static void ForEach(IEnumerable<int> boards, Action<int> work) => Parallel.ForEach(
        Partitioner.Create(boards, EnumerablePartitionerOptions.NoBuffering),
        new ParallelOptions { MaxDegreeOfParallelism = Environment.ProcessorCount },
        work);

    BoardSketch Sketch(LevelPlan plan, Rng random) =>
        Enumerable.Range(0, MostSketches).Select(_ => artist.Draw(plan, random)).FirstOrDefault(board => board != null)
        ?? throw new InvalidOperationException($"No board can be drawn for level {plan.Level}.");

    /// <summary>Null when the board can't be made as hard as planned, or a deal can't be won.</summary>
    DavoZuzad_LevelData? Finish(LevelPlan plan, BoardSketch board, int round)
    {
        var random = new Rng(seed + plan.Level * 331 + round);
        var level = board.ToLevel(plan.Class);
        var isTuned = plan.Class == TileLevelHardType.Heroic
            ? HeroicTuner.Tune(level, plan, random)
            : KindTuner.Tune(level, plan, random);
        return isTuned && Trial.Second(level, plan).IsPassed && Judge.CanBeWon(level, plan.Level) ? level : null;
    }
}

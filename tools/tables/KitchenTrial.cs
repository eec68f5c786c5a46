/*
 * Simulates the kitchens with a bot and prints how hard they are. Print first measures each stage
 * by itself through PrintStages, with a brisk hand and a slow one, and then lets PlayRun spend a
 * budget of tickets over the stages of the ordinary kitchen. Nearly all of it goes through Play,
 * which sets up one level and lets the bot finish it; only SavedShare leaves the counting to
 * KitchenBot. Random numbers are seeded by the index of the try, so stages and budgets are
 * compared on the same seeds.
 */
using System.Diagnostics;
using Velmora.Game.Kitchen;

namespace Velmora.Tables;

/// <summary>Lets the bot play every stage of both kitchens, and then whole runs on the tickets of a few days.</summary>
static class KitchenTrial
{
    /// <summary>
    /// Levels is the number of tries for each stage, Runs the number of seeds for slow hands and
    /// for whole runs. Raising either steadies the averages and lengthens the trial.
    /// </summary>
    const int Levels = 500, Runs = 100, RunDays = 3, FirstTickets = 5, MostFailures = 20;

    /// <summary>Of the ordinary levels: one in ten is hard, one in ten super hard, and two in three are won at the first try.</summary>
    const double TicketsPerWin = 1.3 * (1 + 2 * 2 / 3.0);

    public static void Print(TableSet tables)
    {
        var (tasks, levels) = (tables.Get<DTKitchenTaskData>().KitchenTaskDatas, tables.Get<DTKitchenLevelData>().KitchenLevelDatas);
        PrintStages("Kitchen", tasks, levels);
        PrintStages(
            "Harvest", tables.Get<DTHarvestKitchenTaskData>().KitchenTaskDatas, tables.Get<DTHarvestKitchenLevelData>().KitchenLevelDatas);
        foreach (var perDay in (int[])[8, 25])
        {
            // TicketsPerWin is 1.3 * 7 / 3, about 3.03. So 8 levels a day for 3 days give 72.8,
            // cut to 72, and with the first 5 that makes 77 tickets; 25 a day make 232.
            var tickets = FirstTickets + (int)(perDay * RunDays * TicketsPerWin);
            var stages = Enumerable.Range(0, Runs).Average(seed => PlayRun(tasks, levels, tickets, new(seed)));
            Console.WriteLine($"{perDay} levels a day, {tickets} hats: {stages:0.0} stages of a kitchen run");
        }
    }

    static void PrintStages(string name, IEnumerable<DTKitchenTaskDatas> tasks, IEnumerable<DTKitchenLevelDatas> levels)
    {
        // Tasks and levels belong together by their position, not by ID, and Zip stops at the
        // shorter list.
        foreach (var (task, level) in tasks.Zip(levels))
        {
            var watch = Stopwatch.StartNew();
            // ToList makes the tries happen here, while the watch runs. Without it the pace would
            // measure nothing, and each figure printed below would play all the levels again.
            var tries = Enumerable.Range(0, Levels).Select(seed => Play(task, level, 0, new(seed))).ToList();
            var pace = Levels / watch.Elapsed.TotalSeconds;
            var slowly = Enumerable.Range(0, Runs).Average(seed => CountSlowTries(task, level, new(seed)));
            Console.WriteLine(
                $"{name} {task.ID,2}: {100.0 * tries.Count(one => one.IsWon) / Levels,5:0.0} % won, "
                + $"{tries.Average(one => one.Seconds),3:0} s, at most {tries.Max(one => one.Seconds),3:0} s; "
                + $"{pace:0} levels a second; a slow hand needs {slowly:0.0} tries, or wins {SavedShare(task, level):0 %} by going on");
        }
    }

    /// <summary>Of the levels that a slow hand loses, those that it wins after paying to go on once.</summary>
    static double SavedShare(DTKitchenTaskDatas task, DTKitchenLevelDatas level)
    {
        // With no lost level the divisor becomes 1, so the share is 0 instead of a division by
        // zero.
        var (lost, saved) = KitchenBot.CountSaved(task, level, Levels);
        return saved / Math.Max(lost, 1.0);
    }

    /// <summary>
    /// Each try is told how many failed before it. A win at the third try returns 3; a stage that
    /// is never won stops after 20 failures and counts as 21, which keeps the loop finite.
    /// </summary>
    static int CountSlowTries(DTKitchenTaskDatas task, DTKitchenLevelDatas level, Rng random)
    {
        var failures = 0;
        while (failures < MostFailures && !Play(task, level, failures, random, KitchenBot.Slow).IsWon) failures++;
        return failures + 1;
    }

    /// <summary>How many stages the tickets finish.</summary>
    static int PlayRun(List<DTKitchenTaskDatas> tasks, List<DTKitchenLevelDatas> levels, int tickets, Rng random)
    {
        int stage = 0, praise = 0, failures = 0;
        // The ticket price is taken within the condition, before the level is played. With 7
        // tickets at 3 each, 4 and then 1 are left, and the third try ends the run. The stage is
        // tested first, so that no price is read past the last task.
        while (stage < tasks.Count && (tickets -= tasks[stage].ChallengeToolNumber) >= 0)
        {
            // Failures add up until a win and are then forgotten; the next try gets the count.
            failures = Play(tasks[stage], levels[stage], failures, random).IsWon ? 0 : failures + 1;
            // Praise beyond the target is kept for the next stage: 12 against a target of 10
            // leaves 2. The loop below can therefore finish several stages after one win.
            if (failures == 0) praise += levels[stage].TargetCustomer;
            while (stage < tasks.Count && praise >= tasks[stage].TargetPraise) praise -= tasks[stage++].TargetPraise;
        }
        return stage;
    }

    /// <summary>
    /// The level and the bot draw from the same random source, so one seed settles both. IsLost has
    /// its final value only after PlayOut, so the order of the two steps matters.
    /// </summary>
    static (bool IsWon, float Seconds) Play(
        DTKitchenTaskDatas task, DTKitchenLevelDatas level, int failures, Rng random, float tapSeconds = KitchenBot.Brisk)
    {
        var play = new KitchenPlay(task, level, failures, random);
        var seconds = new KitchenBot(play, random, tapSeconds).PlayOut();
        return (!play.IsLost, seconds);
    }
}

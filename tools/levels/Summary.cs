/*
 * Plays every given level again and prints a few lines for each class that occurs among them. The
 * win rates of the hasty and the attentive player are measured first, for all levels at once; the
 * slower look at how a level feels follows class by class. Averages are taken over levels, so each
 * level weighs the same.
 */
using Velmora.Game.Puzzle;

namespace Velmora.Levels;

/// <summary>How hard the finished levels are for both players, by class, with other luck than they were tuned with.</summary>
static class Summary
{
    const int Seed = 77_000_000;
    const int AttemptsToFeel = 5;

    /// <summary>
    /// Level 12 starts at 77,012,000, far above the tuning trials, which start near level * 1000.
    /// </summary>
    static int SeedOf(int level) => Seed + level * 1000;

    public static void Print(string title, IEnumerable<(int Number, DavoZuzad_LevelData Level)> levels)
    {
        // Parallel results come in no fixed order. Sorted by number, a tie for the hardest goes to
        // the lowest level.
        var judged = levels.AsParallel()
            .Select(entry => (entry.Number, entry.Level, Wins: Judge.Wins(entry.Level, SeedOf(entry.Number))))
            .OrderBy(entry => entry.Number)
            .ToList();
        foreach (var group in judged.GroupBy(entry => entry.Level.TileLevelHardType).OrderBy(group => group.Key))
        {
            var mean = new WinRates(group.Average(entry => entry.Wins.Hasty), group.Average(entry => entry.Wins.Attentive));
            var hardest = group.MinBy(entry => entry.Wins.Attentive);
            var (kinds, layers) = (
                group.Average(entry => entry.Level.TotalItemNum), group.Average(entry => entry.Level.AllLayerTileDict.Count));
            Console.WriteLine(
                FormattableString.Invariant($"{title}, {group.Count()} {group.Key}: {mean}; {kinds:F1} kinds, {layers:F1} layers"));
            var felt = group.AsParallel().Select(entry => Judge.FeelOf(entry.Level, SeedOf(entry.Number), AttemptsToFeel)).ToList();
            Console.WriteLine(FormattableString.Invariant(
                $"    with much thought {felt.Average(one => one.Wins) * 100:F1} %, {felt.Average(one => one.Close) * 100:F1} % close, ")
                + FormattableString.Invariant($"{felt.Average(one => one.Fights) * 100:F1} % fights"));
            Console.WriteLine($"    {CountWith(AttachIds.Ice)} with ice, {CountWith(AttachIds.Glue)} with glue");
            Console.WriteLine($"    the hardest, {hardest.Number}: {hardest.Wins}");

            // Counts levels, not tiles: one tile with the attachment is enough.
            int CountWith(int attachment) => group.Count(entry =>
                entry.Level.AllLayerTileDict.Values.Any(cells => cells.Values.Any(tile => tile.AttachID == attachment)));
        }
    }
}

using Velmora.Game.Puzzle;

namespace Velmora.Levels;

/// <summary>How hard the finished levels are for both players, by class, with other luck than they were tuned with.</summary>
static class Summary
{
    const int Seed = 77_000_000;

    static int SeedOf(int level) => Seed + level * 1000;

    public static void Print(string title, IEnumerable<(int Number, DavoZuzad_LevelData Level)> levels)
    {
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
            var careful = group.AsParallel()
                .Select(entry => Judge.WithUtmostCare(entry.Level, SeedOf(entry.Number), Judge.Attempts))
                .ToList();
            Console.WriteLine(FormattableString.Invariant(
                $"    with the utmost care {careful.Average(felt => felt.Wins) * 100:F1} %, {careful.Average(felt => felt.Close) * 100:F1} % close"));
            Console.WriteLine(FormattableString.Invariant(
                $"    {careful.Average(felt => felt.Offers):F1} triples open at a look, squeezed at {careful.Average(felt => felt.Squeezed) * 100:F1} %"));
            Console.WriteLine($"    {CountWith(AttachIds.Ice)} with ice, {CountWith(AttachIds.Glue)} with glue");
            Console.WriteLine($"    the hardest, {hardest.Number}: {hardest.Wins}");

            int CountWith(int attachment) => group.Count(entry =>
                entry.Level.AllLayerTileDict.Values.Any(cells => cells.Values.Any(tile => tile.AttachID == attachment)));
        }
    }
}

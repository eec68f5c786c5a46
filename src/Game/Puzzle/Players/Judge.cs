namespace Velmora.Game.Puzzle;

/// <summary>Plays a level to see how hard it is and whether every deal can be won.</summary>
static class Judge
{
    /// <summary>Enough to tell easy from hard, and quick.</summary>
    public const int Attempts = 60;

    const int Deals = 5;
    const int SolverTries = 150;

    /// <summary>For a verdict on a finished level: the rare deal whose way isn't found at once gets more time.</summary>
    const int PatientTries = 6000;

    /// <summary>The share of first attempts that a casual player wins.</summary>
    public static double Wins(DavoZuzad_LevelData level, int seed, int attempts = Attempts)
    {
        var won = 0;
        for (var i = 0; i < attempts; i++)
        {
            var random = new Rng(seed + i);
            if (new CasualPlayer(random).Play(Deal.Start(level, random)).Won) won++;
        }
        return (double)won / attempts;
    }

    public static string Describe(DavoZuzad_LevelData level)
    {
        var open = Deal.Start(level, new Rng(1)).Board.Tiles.Count(tile => !tile.IsDark);
        var wins = Wins(level, seed: 1, attempts: 300);
        return FormattableString.Invariant($"{level.TotalCount} tiles, {level.TotalItemNum} kinds, {open} open, {wins:P0} of first attempts won, ")
            + (CanBeWon(level, seed: 1) || CanBeWon(level, seed: 1, PatientTries) ? "every deal can be won" : "NO WAY FOUND to win some deal");
    }

    public static bool CanBeWon(DavoZuzad_LevelData level, int seed, int tries = SolverTries)
    {
        var solver = new Solver(tries);
        var deals = level.AllLayerTileDict.Values.Any(cells => cells.Values.Any(tile => DavoZuzadUtil.IsNeedRandom(tile.TileID))) ? Deals : 1;
        return Enumerable.Range(seed, deals).All(deal => solver.Solve(() => Deal.Start(level, new Rng(deal)), deal) != null);
    }
}

namespace Velmora.Game.Puzzle;

/// <summary>The shares of first attempts, without props, that the two players win.</summary>
readonly record struct WinRates(double Hasty, double Attentive)
{
    public override string ToString() => FormattableString.Invariant($"attentive {Attentive * 100:F1} %, hasty {Hasty * 100:F1} %");
}

/// <summary>What a level is to somebody who thinks before each tap.</summary>
/// <param name="Close">The share of attempts that were lost, or once a tap away from it.</param>
/// <param name="Fights">The share that went on beyond half of the board, and got away from the brink at least once.</param>
readonly record struct Feel(double Wins, double Close, double Fights);

/// <summary>Plays a level to see how hard it is and whether every deal can be won.</summary>
static class Judge
{
    /// <summary>Enough to tell easy from hard, and quick.</summary>
    public const int Attempts = 30;

    const int Deals = 5;
    const int SolverTries = 150;

    /// <summary>For a verdict on a finished level: the rare deal whose way isn't found at once gets more time.</summary>
    const int PatientTries = 6000;

    /// <param name="attempts">Of each player.</param>
    public static WinRates Wins(DavoZuzad_LevelData level, int seed, int attempts = Attempts) =>
        new(HastyWins(level, seed, attempts), AttentiveWins(level, seed, attempts));

    public static double HastyWins(DavoZuzad_LevelData level, int seed, int attempts) =>
        Play(random => new CasualPlayer(random), level, seed, attempts).Average(attempt => attempt.Won ? 1 : 0);

    public static double AttentiveWins(DavoZuzad_LevelData level, int seed, int attempts) =>
        PlayAttentively(level, seed, attempts).Average(attempt => attempt.Won ? 1 : 0);

    public static IEnumerable<Attempt> PlayAttentively(DavoZuzad_LevelData level, int seed, int attempts) =>
        Play(random => new AttentivePlayer(random), level, seed, attempts);

    public static Feel FeelOf(DavoZuzad_LevelData level, int seed, int attempts)
    {
        var played = PlayThoughtfully(level, seed, attempts).ToList();
        return new(
            played.Average(attempt => attempt.Won ? 1 : 0),
            played.Average(attempt => attempt.WasClose ? 1 : 0),
            played.Average(attempt => attempt.WasFight ? 1 : 0));
    }

    /// <summary>As slow as they are telling: take no more of them than a verdict needs.</summary>
    public static IEnumerable<Attempt> PlayThoughtfully(DavoZuzad_LevelData level, int seed, int attempts) =>
        Play(random => new ThoughtfulPlayer(random), level, seed, attempts);

    public static string Describe(DavoZuzad_LevelData level)
    {
        var open = Deal.Start(level, new Rng(1)).Board.Tiles.Count(tile => !tile.IsDark);
        var wins = Wins(level, seed: 1, attempts: 300);
        return FormattableString.Invariant(
            $"{level.TotalCount} tiles, {level.TotalItemNum} kinds, {open} open, {wins} of first attempts won, ")
            + (CanBeWon(level, seed: 1) || CanBeWon(level, seed: 1, PatientTries)
                ? "every deal can be won"
                : "NO WAY FOUND to win some deal");
    }

    public static bool CanBeWon(DavoZuzad_LevelData level, int seed, int tries = SolverTries)
    {
        var solver = new Solver(tries);
        var deals = level.AllLayerTileDict.Values.Any(cells => cells.Values.Any(tile => DavoZuzadUtil.IsNeedRandom(tile.TileID)))
            ? Deals
            : 1;
        return Enumerable.Range(seed, deals).All(deal => solver.Solve(() => Deal.Start(level, new Rng(deal)), deal) != null);
    }

    static IEnumerable<Attempt> Play(Func<Rng, SimulatedPlayer> player, DavoZuzad_LevelData level, int seed, int attempts) =>
        Enumerable.Range(seed, attempts)
            .Select(attempt => new Rng(attempt))
            .Select(random => player(random).Play(Deal.Start(level, random)));
}

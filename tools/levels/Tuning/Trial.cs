using Velmora.Game.Puzzle;

namespace Velmora.Levels;

/// <summary>
/// A level held against its plan. Each player plays only when a verdict needs it: most boards are turned away by the first.
/// </summary>
sealed class Trial(DavoZuzad_LevelData level, LevelPlan plan, int seed, int attempts)
{
    public const int SeedsOfALevel = 1000;

    /// <summary>
    /// Even somebody who makes no slip has to feel a hard level: now and then one tap away from losing. And a deal that can be learnt
    /// has to beat them.
    /// </summary>
    const double FewestCloseOfHard = 0.4, MostCarefulWinsOfHeroic = 0.4;

    /// <summary>While a triple lies open at every look, or the bar stays half empty, people call any level easy.</summary>
    const double MostOffersOfHard = 2.6, LeastSqueezedOfHeroic = 0.42;

    double? hasty, attentive;

    public static Trial First(DavoZuzad_LevelData level, LevelPlan plan) => new(level, plan, plan.Level * SeedsOfALevel, Judge.Attempts);

    /// <summary>A longer look with other luck, since the first one chose among several tries.</summary>
    public static Trial Second(DavoZuzad_LevelData level, LevelPlan plan) =>
        new(level, plan, plan.Level * SeedsOfALevel + Judge.Attempts, 3 * Judge.Attempts);

    /// <summary>Below 0 where it is too hard.</summary>
    public double TooEasyBy => (plan.Class == TileLevelHardType.Normal ? (Hasty + Attentive) / 2 : Attentive) - plan.Wins;

    /// <summary>Near enough to the plan, not hopeless for the hasty player, and if called hard, no stroll for a careful one.</summary>
    public bool IsPassed => plan.Class switch
    {
        TileLevelHardType.Heroic => IsWithin(0.08) && Hasty >= 0.05
            && Careful is var felt && felt.Wins <= MostCarefulWinsOfHeroic && felt.Squeezed >= LeastSqueezedOfHeroic,
        TileLevelHardType.Hard => Hasty >= 0.25 && IsWithin(0.06)
            && Careful is var felt && felt.Close >= FewestCloseOfHard && felt.Offers <= MostOffersOfHard,
        _ => Hasty >= 0.5 && IsWithin(0.05),
    };

    double Hasty => hasty ??= Judge.HastyWins(level, seed, attempts);

    double Attentive => attentive ??= Judge.AttentiveWins(level, seed, attempts);

    Feel Careful => Judge.WithUtmostCare(level, seed, attempts);

    bool IsWithin(double tolerance) => Math.Abs(TooEasyBy) <= tolerance;
}

using Velmora.Game.Puzzle;

namespace Velmora.Levels;

/// <summary>
/// A level held against its plan. Each player plays only when a verdict needs it, the slowest last: most boards are turned away by
/// the first.
/// </summary>
sealed class Trial(DavoZuzad_LevelData level, LevelPlan plan, int seed, int attempts)
{
    const int SeedsOfALevel = 1000;

    /// <summary>Whoever thinks before each tap plays so much slower, and more evenly.</summary>
    const int ThoughtfulShare = 3;

    double? hasty, attentive;

    public static Trial First(DavoZuzad_LevelData level, LevelPlan plan) => new(level, plan, plan.Level * SeedsOfALevel, Judge.Attempts);

    /// <summary>
    /// A longer look with other luck, since the first one chose among several tries. The longest is at super-hard levels: a little
    /// more, and nobody would win.
    /// </summary>
    public static Trial Second(DavoZuzad_LevelData level, LevelPlan plan) => new(
        level, plan, plan.Level * SeedsOfALevel + Judge.Attempts, (plan.Class == TileLevelHardType.Heroic ? 12 : 3) * Judge.Attempts);

    /// <summary>Below 0 where it is too hard.</summary>
    public double TooEasyBy => (plan.Class == TileLevelHardType.Normal ? (Hasty + Attentive) / 2 : Attentive) - plan.Wins;

    /// <summary>Near enough to the plan, not hopeless for the hasty player, and if called hard, no stroll for a thoughtful one.</summary>
    public bool IsPassed => plan.Class switch
    {
        TileLevelHardType.Heroic => IsWithin(0.06) && Hasty >= 0.04 && IsTrying(
            mostWins: plan.Wins + 0.12, leastClose: 0.8, leastSqueezed: plan.IsSummit ? 0.35 : 0),
        TileLevelHardType.Hard => IsWithin(0.06) && Hasty >= plan.Wins - 0.55 && IsTrying(mostWins: plan.Wins + 0.05, leastClose: 0.53),
        _ => Hasty >= 0.5 && IsWithin(0.05),
    };

    double Hasty => hasty ??= Judge.HastyWins(level, seed, attempts);

    double Attentive => attentive ??= Judge.AttentiveWins(level, seed, attempts);

    /// <summary>
    /// Even somebody who thinks before each tap has to feel that a level is hard: by losing now and then, by often being one tap away
    /// from it, and on a summit by a bar that is mostly full. The trial ends as soon as that is out of reach.
    /// </summary>
    bool IsTrying(double mostWins, double leastClose, double leastSqueezed = 0)
    {
        var all = attempts / ThoughtfulShare;
        var (won, calm, squeezed) = (0, 0, 0.0);
        foreach (var attempt in Judge.PlayThoughtfully(level, seed, all))
        {
            if (attempt.Won) won++;
            if (!attempt.WasClose) calm++;
            squeezed += attempt.Squeezed;
            if (won > (mostWins + plan.Lenience) * all || calm > (1 - leastClose + plan.Lenience) * all) return false;
        }
        return squeezed >= leastSqueezed * all;
    }

    bool IsWithin(double tolerance) => Math.Abs(TooEasyBy) <= tolerance;
}

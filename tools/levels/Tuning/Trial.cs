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

    const int Glance = 20;

    /// <summary>The share of the board by which about half of the losses at a super-hard level have happened.</summary>
    const float LongEnough = 0.7f;

    double? hasty;
    List<Attempt>? attentive;

    public static Trial First(DavoZuzad_LevelData level, LevelPlan plan) => new(level, plan, plan.Level * SeedsOfALevel, Judge.Attempts);

    /// <summary>
    /// A longer look with other luck, since the first one chose among several tries. The longest is at super-hard levels: a little
    /// more, and nobody would win.
    /// </summary>
    public static Trial Second(DavoZuzad_LevelData level, LevelPlan plan) => new(
        level, plan, plan.Level * SeedsOfALevel + Judge.Attempts, (plan.Class == TileLevelHardType.Heroic ? 20 : 3) * Judge.Attempts);

    /// <summary>Below 0 where it is too hard.</summary>
    public double TooEasyBy => (plan.Class == TileLevelHardType.Normal ? (Hasty + AttentiveWins) / 2 : AttentiveWins) - plan.Wins;

    /// <summary>
    /// Near enough to the plan, not hopeless for the hasty player, and if called hard, lost late and no stroll for a thoughtful one.
    /// </summary>
    public bool IsPassed => plan.Class switch
    {
        TileLevelHardType.Heroic => IsPromising && !IsStroll && IsWithin(0.06) && IsLostLate(0.88) && IsLostBy(LongEnough, 0.45)
            && Hasty >= 0.01 && IsTrying(mostWins: plan.Wins + 0.1, leastClose: 0.8, leastFights: 0.5, leastLate: 0.85),
        TileLevelHardType.Hard => IsWithin(0.06) && IsLostLate(0.8) && Hasty >= plan.Wins - 0.55 && IsTrying(
            mostWins: plan.Wins + 0.06, leastClose: 0.5),
        _ => Hasty >= 0.5 && IsWithin(0.05),
    };

    double Hasty => hasty ??= Judge.HastyWins(level, seed, attempts);

    List<Attempt> Attentive => attentive ??= [.. Judge.PlayAttentively(level, seed, attempts)];

    double AttentiveWins => Attentive.Average(attempt => attempt.Won ? 1 : 0);

    /// <summary>Turns most of the boards away that won't pass, after a sixth of the attempts.</summary>
    bool IsPromising
    {
        get
        {
            var first = new Trial(level, plan, seed, attempts / 6);
            return first.IsWithin(0.12) && first.IsLostLate(0.84) && first.IsLostBy(LongEnough, 0.4);
        }
    }

    /// <summary>Most boards that stop an attentive player don't stop a thoughtful one: a few attempts tell, and spare hundreds.</summary>
    bool IsStroll => Judge.PlayThoughtfully(level, seed, Glance).Count(attempt => attempt.Won) > (plan.Wins + 0.12) * Glance;

    /// <summary>Who loses in the first minute calls it luck.</summary>
    bool IsLostLate(double share) =>
        Attentive.Count(attempt => attempt.EndedEarly) <= (1 - share) * Attentive.Count(attempt => !attempt.Won);

    /// <summary>What flows until shortly before its end is called hard, however seldom it's won.</summary>
    bool IsLostBy(float cleared, double share) =>
        Attentive.Count(attempt => !attempt.Won && attempt.Cleared < cleared) >= share * Attentive.Count(attempt => !attempt.Won);

    /// <summary>
    /// Even somebody who thinks before each tap has to feel that a level is hard: by losing now and then, by often being one tap away
    /// from it, and where it is called super hard by getting away from there. The trial ends as soon as that is out of reach.
    /// </summary>
    bool IsTrying(double mostWins, double leastClose, double leastFights = 0, double leastLate = 0)
    {
        var all = attempts / ThoughtfulShare;
        var (won, calm, dull, early) = (0, 0, 0, 0);
        foreach (var attempt in Judge.PlayThoughtfully(level, seed, all))
        {
            if (attempt.Won) won++;
            if (!attempt.WasClose) calm++;
            if (!attempt.WasFight) dull++;
            if (attempt.EndedEarly) early++;
            if (won > mostWins * all || calm > (1 - leastClose) * all || dull > (1 - leastFights) * all) return false;
        }
        return early <= (1 - leastLate) * (all - won);
    }

    bool IsWithin(double tolerance) => Math.Abs(TooEasyBy) <= tolerance;
}

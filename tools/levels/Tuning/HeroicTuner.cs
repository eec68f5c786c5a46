using Velmora.Game.Puzzle;

namespace Velmora.Levels;

/// <summary>Super-hard boards are dealt once and for all. The more kinds and the more of them swapped, the harder.</summary>
static class HeroicTuner
{
    const double Tolerance = 0.08;

    static readonly (int Kinds, double Swapped)[] Ladder =
        [(11, 0.1), (11, 0.2), (12, 0.1), (12, 0.2), (13, 0.1), (13, 0.2), (14, 0.1), (14, 0.2), (15, 0.2)];

    public static bool Tune(DavoZuzad_LevelData level, LevelPlan plan, Rng random)
    {
        var order = DavoZuzadUtil.NormalKinds.ToList();
        random.Shuffle(order);
        foreach (var (kinds, swapped) in Ladder)
        {
            level.TotalItemNum = kinds;
            level.TileItemArray = [.. order.Take(kinds)];
            FixedDeal.Apply(level, swapped, random);
            var wins = Judge.Wins(level, plan.Level * 1000);
            if (Math.Abs(wins - plan.Wins) <= Tolerance) return true;
            if (wins < plan.Wins) return false;
        }
        return false;
    }
}

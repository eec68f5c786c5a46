using Velmora.Game.Puzzle;

namespace Velmora.Levels;

/// <summary>
/// Super-hard boards are dealt once and for all. The more kinds and the more of them swapped, the harder; and every deal has its own luck.
/// </summary>
static class HeroicTuner
{
    const int DealsOfAStep = 3;

    static readonly (int Kinds, double Swapped)[] Ladder =
        [(10, 0.3), (10, 0.6), (11, 0.3), (11, 0.6), (12, 0.3), (12, 0.6), (13, 0.3), (13, 0.6)];

    public static bool Tune(DavoZuzad_LevelData level, LevelPlan plan, Rng random)
    {
        var order = DavoZuzadUtil.NormalKinds.ToList();
        random.Shuffle(order);
        foreach (var (kinds, swapped) in Ladder)
        {
            level.TotalItemNum = kinds;
            level.TileItemArray = [.. order.Take(kinds)];
            var hardest = double.MaxValue;
            for (var deal = 0; deal < DealsOfAStep; deal++)
            {
                FixedDeal.Apply(level, swapped, random);
                var trial = Trial.First(level, plan);
                if (trial.IsPassed) return true;
                hardest = Math.Min(hardest, trial.TooEasyBy);
            }
            if (hardest < -0.35) return false;
        }
        return false;
    }
}

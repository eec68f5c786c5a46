using Velmora.Game.Puzzle;

namespace Velmora.Levels;

/// <summary>Super-hard boards are dealt once and for all. The more kinds, the harder; and every deal has its own luck.</summary>
static class HeroicTuner
{
    const int FewestKinds = 11, MostKinds = 14;
    const int DealsOfAStep = 8;
    const double Swapped = 0.6;

    public static bool Tune(DavoZuzad_LevelData level, LevelPlan plan, Rng random)
    {
        var order = DavoZuzadUtil.NormalKinds.ToList();
        random.Shuffle(order);
        for (var kinds = FewestKinds; kinds <= MostKinds; kinds++)
        {
            level.TotalItemNum = kinds;
            level.TileItemArray = [.. order.Take(kinds)];
            var tooEasyBy = 0.0;
            for (var deal = 0; deal < DealsOfAStep; deal++)
            {
                FixedDeal.Apply(level, Swapped, random);
                var trial = Trial.First(level, plan);
                if (trial.IsPassed) return true;
                tooEasyBy += trial.TooEasyBy;
            }
            if (tooEasyBy < 0) return false;
        }
        return false;
    }
}

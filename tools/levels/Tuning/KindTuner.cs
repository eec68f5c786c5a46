using Velmora.Game.Puzzle;

namespace Velmora.Levels;

/// <summary>Finds the number of kinds with which a board is as hard as planned. Each kind more costs 5 to 15 wins in a hundred.</summary>
static class KindTuner
{
    const double WorthASecondLook = 0.08;

    /// <returns>False where no number of kinds comes near.</returns>
    public static bool Tune(DavoZuzad_LevelData level, LevelPlan plan, Rng random)
    {
        var order = DavoZuzadUtil.NormalKinds.ToList();
        random.Shuffle(order);
        var (fewest, most) = Range(plan);
        var best = (Kinds: plan.Kinds, Miss: double.MaxValue);
        for (int kinds = Math.Min(plan.Kinds, most), step = 0; kinds >= fewest && kinds <= most; kinds += step)
        {
            Use(kinds);
            var miss = Trial.First(level, plan).TooEasyBy;
            if (Math.Abs(miss) < best.Miss) best = (kinds, Math.Abs(miss));
            var towards = miss > 0 ? 1 : -1;
            if (step == -towards) break;
            step = towards;
        }
        Use(best.Kinds);
        return best.Miss <= WorthASecondLook && Trial.Second(level, plan).IsPassed;

        void Use(int kinds)
        {
            level.TotalItemNum = kinds;
            level.TileItemArray = [.. order.Take(kinds)];
        }
    }

    /// <summary>
    /// A super-hard level has as many kinds as planned or more, which makes it feel dangerous. On a golden one fewer kinds leave more
    /// of the commonest, which turns to gold.
    /// </summary>
    static (int Fewest, int Most) Range(LevelPlan plan) => plan switch
    {
        { Class: TileLevelHardType.Heroic } => (plan.Kinds, 14),
        { Class: TileLevelHardType.Hard } => (5, 14),
        { Gold: true } => (8, 10),
        _ => (9, 13),
    };
}

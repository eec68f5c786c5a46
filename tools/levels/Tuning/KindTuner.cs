namespace Velmora.Levels;

/// <summary>Finds the number of kinds with which a board is as hard as planned. Each kind more costs 5 to 15 wins in a hundred.</summary>
static class KindTuner
{
    const int MostKinds = 15;

    /// <returns>False where no number of kinds comes near.</returns>
    public static bool Tune(DavoZuzad_LevelData level, LevelPlan plan, Rng random)
    {
        var order = DavoZuzadUtil.NormalKinds.ToList();
        random.Shuffle(order);
        var (fewest, most) = plan.Class == TileLevelHardType.Normal ? (Math.Min(8, plan.Kinds), 14) : (9, MostKinds);
        var best = (Kinds: plan.Kinds, Miss: double.MaxValue);
        for (int kinds = plan.Kinds, step = 0; kinds >= fewest && kinds <= most; kinds += step)
        {
            Use(kinds);
            var wins = Judge.Wins(level, plan.Level * 1000);
            var miss = Math.Abs(wins - plan.Wins);
            if (miss < best.Miss) best = (kinds, miss);
            var towards = wins > plan.Wins ? 1 : -1;
            if (step == -towards) break;
            step = towards;
        }
        Use(best.Kinds);
        return best.Miss <= (plan.Class == TileLevelHardType.Normal ? 0.07 : 0.1);

        void Use(int kinds)
        {
            level.TotalItemNum = kinds;
            level.TileItemArray = [.. order.Take(kinds)];
        }
    }
}

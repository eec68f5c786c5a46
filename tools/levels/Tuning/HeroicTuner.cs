using Velmora.Game.Puzzle;

namespace Velmora.Levels;

/// <summary>
/// Super-hard boards are dealt once and for all. Chance alone hardly ever deals one that tries a careful player and still leaves
/// a hasty one some hope, so tiles change places for as long as that brings the level nearer to it.
/// </summary>
static class HeroicTuner
{
    const int FewestKinds = 11, MostKinds = 13;
    const double Swapped = 0.6;

    const int MostSteps = 600;

    /// <summary>Whoever is still so far off after these steps seldom arrives.</summary>
    const int FirstSteps = 60;
    const double StillFar = 0.45;

    /// <summary>Fewer than a verdict takes: there are many steps.</summary>
    const int Attempts = 25;

    /// <summary>Part of what a climb reaches is luck. From there the next one, with other luck, has a short way.</summary>
    const int MostClimbs = 6, SeedsOfAClimb = 130;

    /// <summary>Stricter than the trial that follows, where some of this turns out to have been luck.</summary>
    const double FewestHastyWins = 0.1, MostCarefulWins = 0.3, LeastSqueezed = 0.47;

    public static bool Tune(DavoZuzad_LevelData level, LevelPlan plan, Rng random)
    {
        var order = DavoZuzadUtil.NormalKinds.ToList();
        random.Shuffle(order);
        level.TotalItemNum = random.Next(FewestKinds, MostKinds + 1);
        level.TileItemArray = [.. order.Take(level.TotalItemNum)];
        FixedDeal.Apply(level, Swapped, random);
        for (var luck = 1; luck <= MostClimbs; luck++)
        {
            if (!Climb(level, plan, plan.Level * Trial.SeedsOfALevel + luck * SeedsOfAClimb, random)) return false;
            if (Trial.Second(level, plan).IsPassed) return true;
        }
        return false;
    }

    static bool Climb(DavoZuzad_LevelData level, LevelPlan plan, int seed, Rng random)
    {
        var cells = level.AllLayerTileDict.SelectMany(layer => layer.Value.Keys.Select(cell => (Layer: layer.Key, Cell: cell))).ToList();
        var miss = MissOf(level, plan, seed, double.MaxValue);
        for (var step = 0; step < MostSteps && miss > 0; step++)
        {
            if (step == FirstSteps && miss > StillFar) return false;
            var (one, other) = (random.Pick(cells), random.Pick(cells));
            Exchange(level, one, other);
            if (MissOf(level, plan, seed, miss) is var now && now <= miss) miss = now;
            else Exchange(level, one, other);
        }
        return miss == 0;
    }

    static void Exchange(DavoZuzad_LevelData level, (int Layer, int Cell) one, (int Layer, int Cell) other)
    {
        var (cells, otherCells) = (level.AllLayerTileDict[one.Layer], level.AllLayerTileDict[other.Layer]);
        var (tile, otherTile) = (cells[one.Cell], otherCells[other.Cell]);
        cells[one.Cell] = tile with { TileID = otherTile.TileID };
        otherCells[other.Cell] = otherTile with { TileID = tile.TileID };
    }

    /// <summary>How far the level is from what it is to be. Where that is more than the worst allowed, it isn't measured to the end.</summary>
    static double MissOf(DavoZuzad_LevelData level, LevelPlan plan, int seed, double worst)
    {
        var felt = Judge.WithUtmostCare(level, seed, Attempts); // who plans ahead is stuck early, and so judges soonest
        var miss = Math.Max(0, felt.Wins - MostCarefulWins) + Math.Max(0, LeastSqueezed - felt.Squeezed);
        if (miss > worst) return miss;
        miss += 2 * Math.Max(0, FewestHastyWins - Judge.HastyWins(level, seed, Attempts));
        if (miss > worst) return miss;
        return miss + 2 * Math.Max(0, Math.Abs(Judge.AttentiveWins(level, seed, Attempts) - plan.Wins) - 0.03);
    }
}

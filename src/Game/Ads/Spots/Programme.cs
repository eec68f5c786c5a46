namespace Velmora.Game.Ads;

/// <summary>
/// Chooses the next spot: never the same twice running, and no feature more often for having several. Its chance is its own.
/// </summary>
public sealed class Programme(int seed)
{
    const int NearLevels = 10, ChancesOfNearOnes = 4;

    readonly Rng chance = new(seed);
    Spot? last;

    /// <param name="level">The player's, if they allow it: features that are near then come more often.</param>
    /// <param name="fits">Leaves out all others. Where it leaves none, one of the wheel comes: that turns for everybody.</param>
    public Spot Next(int? level, Predicate<Spot>? fits = null)
    {
        var spots = Spot.All.Where(spot => fits?.Invoke(spot) != false).ToList();
        if (spots.Count == 0) spots.AddRange(Spot.All.Where(spot => spot.Entrance == Spot.All[0].Entrance));
        if (spots.Count > 1) spots.RemoveAll(spot => spot == last);
        var features = spots.GroupBy(spot => spot.Entrance).SelectMany(feature => Enumerable.Repeat(feature.ToList(), Chances(feature.First())));
        return last = chance.Pick(chance.Pick(features.ToList()));

        int Chances(Spot spot) => level is { } now && Math.Abs(spot.Level - now) <= NearLevels ? ChancesOfNearOnes : 1;
    }
}

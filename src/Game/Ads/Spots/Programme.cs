namespace Velmora.Game.Ads;

/// <summary>Chooses the next spot: never the same twice running. Its chance is its own.</summary>
public sealed class Programme(int seed)
{
    const int NearLevels = 10, ChancesOfNearOnes = 4;

    readonly Rng chance = new(seed);
    Spot? last;

    /// <param name="level">The player's, if they allow it: features that are near then come more often.</param>
    public Spot Next(int? level)
    {
        List<Spot> lots = [.. Spot.All.Where(spot => spot != last).SelectMany(spot => Enumerable.Repeat(spot, Chances(spot)))];
        return last = chance.Pick(lots);

        int Chances(Spot spot) => level is { } now && Math.Abs(spot.Level - now) <= NearLevels ? ChancesOfNearOnes : 1;
    }
}

namespace Velmora.Game.Turntable;

/// <summary>The jackpot is forced every so many spins, of whatever kind: soon for a new player, later rarely.</summary>
/// <param name="Spins">Since the last forced jackpot. One that comes by chance doesn't count.</param>
public readonly record struct JackpotGuarantee(int Level, int Spins)
{
    public const int LongestWait = 30;

    /// <summary>Spins until the forced jackpot, at the first levels of the guarantee.</summary>
    static readonly int[] EarlyWaits = [1, 1, 5, 10, 1, 1];

    int Threshold => Level < EarlyWaits.Length ? EarlyWaits[Math.Max(Level, 0)] : LongestWait;

    /// <summary>The next spin's slice, and the guarantee after it. The first slice is the jackpot.</summary>
    public (TurntableReward Prize, JackpotGuarantee Next) Draw(List<TurntableReward> slices, Rng random) =>
        Spins + 1 >= Threshold ? (slices[0], new(Level + 1, 0)) : (ByWeight(slices, random), this with { Spins = Spins + 1 });

    static TurntableReward ByWeight(List<TurntableReward> slices, Rng random)
    {
        var rest = random.Float(0, slices.Sum(slice => slice.Probability));
        foreach (var slice in slices)
        {
            if (slice.Probability >= rest) return slice;
            rest -= slice.Probability;
        }
        return slices[Math.Min(1, slices.Count - 1)]; // rounding never wins the jackpot
    }
}

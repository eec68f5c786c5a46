namespace Velmora.Game.Puzzle;

/// <summary>How closely an <see cref="AttentivePlayer"/> looks, and how far it thinks.</summary>
sealed record Care
{
    /// <summary>The share of the open tiles that it misses at a look.</summary>
    public float Overlooks { get; private init; }

    /// <summary>Under more than these it doesn't read a grey tile, even where a corner shows.</summary>
    public int MostTilesOnAReadOne { get; private init; }

    /// <summary>In taps.</summary>
    public int LongestPlan { get; private init; }

    /// <summary>How often it plans that far where it has to dig; otherwise one tap fewer.</summary>
    public double SeesLongestDig { get; private init; }

    /// <summary>By how many slots of the bar it may misjudge a plan.</summary>
    public float Whim { get; private init; }

    /// <summary>What each layer of height is worth to it: in a triple that it sees, and in a tap that it ventures.</summary>
    public (float Triple, float Venture) Height { get; private init; }

    /// <summary>Somebody who takes their time, on a better or a worse day.</summary>
    public static Care Usual(Rng random) => new()
    {
        Overlooks = random.Float(0.03f, 0.2f),
        MostTilesOnAReadOne = 2,
        LongestPlan = 3,
        SeesLongestDig = 0.25,
        Whim = 3,
        Height = (0.25f, 0.3f),
    };

    /// <summary>
    /// Misses nothing that shows, and spares the low tiles as partners for what the tall piles bring. How strictly differs
    /// from attempt to attempt, so that a fixed deal can't pass for hard by tripping one habit.
    /// </summary>
    public static Care Utmost(Rng random) => new()
    {
        MostTilesOnAReadOne = int.MaxValue,
        LongestPlan = 6,
        SeesLongestDig = 1,
        Whim = random.Float(0.2f, 1),
        Height = (random.Float(0.3f, 2), random.Float(0.3f, 1.2f)),
    };
}

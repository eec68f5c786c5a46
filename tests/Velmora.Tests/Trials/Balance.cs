namespace Velmora.Tests;

/// <summary>What a player has when they close the game. Attempts are counted from the first day.</summary>
/// <param name="Stranded">Attempts that were lost with neither a life nor the coins to go on.</param>
sealed record Evening(int Day, int Level, int Coins, int Props, int Stars, int Areas, int Attempts, int Lost, int Stranded)
{
    public const string Heading = "day\tlevel\tcoins\tprops\tstars\tareas\tattempts\tlost\tstranded";

    public string Line => string.Join('\t', Day, Level, Coins, Props, Stars, Areas, Attempts, Lost, Stranded);
}

/// <summary>Whether a player who pays nothing has neither too little nor too much.</summary>
sealed class Balance(IReadOnlyList<Evening> evenings)
{
    const double MostStranded = 0.03;

    readonly Stock coins = new("coins", 2000, 6000, [.. evenings.Select(evening => evening.Coins).Order()]);
    readonly Stock props = new("props", 5, 25, [.. evenings.Select(evening => evening.Props).Order()]);

    public bool IsSound => coins.IsSound && props.IsSound && Last.Stranded < MostStranded * Last.Attempts;

    Evening Last => evenings[^1];

    public override string ToString() => $"Level {Last.Level}; {coins}; {props}; stranded in {Last.Stranded} of {Last.Attempts} attempts";

    /// <summary>A large prize or purchase takes it out of its range for a day or two; most evenings must find it within.</summary>
    sealed record Stock(string Name, int Least, int Most, int[] Sorted)
    {
        public bool IsSound => 2 * InRange > Sorted.Length;

        int InRange => Sorted.Count(count => count >= Least && count <= Most);

        public override string ToString() =>
            $"{Name} {Sorted[0]} to {Sorted[^1]}, median {Sorted[Sorted.Length / 2]}, in range on {InRange} of {Sorted.Length} evenings";
    }
}

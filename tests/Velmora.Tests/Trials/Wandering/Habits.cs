namespace Velmora.Tests;

/// <summary>What kind of person a <see cref="Wanderer"/> is.</summary>
sealed record Habits
{
    const int FewProps = 10, ManyProps = 20;

    /// <summary>Takes part in all that opens, pays no money, and buys for coins only when rich.</summary>
    public static readonly Habits Thrifty = new() { KeptCoins = 6000, WinsBetweenVisits = 5 };

    /// <summary>Is everywhere all the time, buys whatever is offered, and throws a level away now and then.</summary>
    public static readonly Habits Lavish = new() { IsRash = true, WinsBetweenVisits = 1 };

    /// <summary>As lavish, but goes only where the game leads.</summary>
    public static readonly Habits Incurious = Lavish with { WinsBetweenVisits = null };

    /// <summary>With fewer coins than these, only playing on and taking part are worth a price.</summary>
    public int KeptCoins { get; init; }

    public bool IsRich => GameManager.PlayerData.CoinNum > KeptCoins;

    /// <summary>Who is short of props buys those first; but they are for sale only once one has run out.</summary>
    public bool AffordsLuxury => IsRich && (Purse.Count(Purse.IsProp) >= FewProps || !Purse.LacksAProp);

    /// <summary>Nobody loses a level with dozens of props unused.</summary>
    public static bool HasManyProps => Purse.Count(Purse.IsProp) > ManyProps;

    /// <summary>How soon an entrance that calls is followed again; null: never.</summary>
    public int? WinsBetweenVisits { get; init; }

    /// <summary>Pays money, uses props for nothing, plays badly and gives up.</summary>
    public bool IsRash { get; init; }
}

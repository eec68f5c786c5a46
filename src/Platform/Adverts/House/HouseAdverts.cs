namespace Velmora.Platform;

/// <summary>The game advertises only itself: three small networks on this machine, whose money is make-believe.</summary>
public sealed class HouseAdverts : IAdverts
{
    const double SecondsOfRest = 600;
    const double FillShare = 0.9, FillShareOfPriceGroups = 0.5;

    readonly Func<bool> isOnline;

    /// <summary>For each interstitial that was handed out since the last advert: takes it back unless it was shown.</summary>
    readonly List<Action> lent = [];

    /// <summary>The end of the last advert, or the start: whoever has just come is spared as well.</summary>
    double restsSince;

    public HouseAdverts(GameHost host, Func<bool> isOnline, IAdvertVenue venue, int seed)
    {
        Host = host;
        this.isOnline = isOnline;
        Venue = venue;
        Chance = new Random(seed);
        First = new(this, "Marionette") { Pays = true };
        Second = new(this, "Glove");
        Third = new(this, "Shadow") { TellsRewards = false };
        Consent = new(this);
    }

    /// <summary>Until the house opens nothing fills and nobody is asked, unless a script says so.</summary>
    public bool IsOpen { get; set; }

    public HouseNetwork First { get; }

    public HouseNetwork Second { get; }

    public HouseNetwork Third { get; }

    public HouseConsent Consent { get; }

    public IEnumerable<HouseNetwork> Networks => [First, Second, Third];

    internal GameHost Host { get; }

    internal IAdvertVenue Venue { get; }

    /// <summary>Their own, so that adverts never change the luck of the game.</summary>
    internal Random Chance { get; }

    IAdvertNetwork IAdverts.First => First;

    IAdvertNetwork IAdverts.Second => Second;

    IAdvertNetwork IAdverts.Third => Third;

    IConsent IAdverts.Consent => Consent;

    public INativeAdvert CreateNative(AdvertKind kind, INativeListener listener) => new HouseNativeAdvert(First, kind, listener);

    /// <summary>
    /// An advert has ended, chosen or not. For a while the player meets none unasked: what other slots hold ready is taken back.
    /// </summary>
    internal void Rest()
    {
        restsSince = Host.Seconds();
        foreach (var takeBack in lent) takeBack();
        lent.Clear();
    }

    internal static bool IsUnasked(AdvertKind kind) => kind is AdvertKind.Interstitial or AdvertKind.NativeInterstitial;

    internal void Lend(Action takeBack) => lent.Add(takeBack);

    /// <summary>Whether there is an advert for this request.</summary>
    internal bool HandsOut(AdvertRequest request)
    {
        if (!IsOpen || !isOnline()) return false;
        if (Chance.NextDouble() >= (request.Targeting == null ? FillShare : FillShareOfPriceGroups)) return false;
        return !IsUnasked(request.Kind) || Host.Seconds() - restsSince >= SecondsOfRest;
    }
}

/*
 * Serve decides whether and when a request is filled, and both Load and the banners build on it.
 * Load wraps the new id in an advert and, for kinds that come unasked, lends it to the house,
 * which may take it back. A script can replace the chance, the delay, the price and the outcome.
 * News reaches the game through Tell, on the calling thread or on another.
 */
namespace Velmora.Platform;

/// <summary>One of the house's networks. It takes its time and sometimes has nothing, as those out there do.</summary>
public sealed class HouseNetwork(HouseAdverts house, string name) : IAdvertNetwork
{
    const double QuickestAnswer = 0.3, SlowestAnswer = 1.5;
    const string NoFill = "No fill";

    /// <summary>
    /// Counts fills only, so the first id of a network called Glove is Glove-1.
    /// </summary>
    int served;

    public AdvertScript Script { get; set; } = new();

    public bool IsChildDirected { get; set; }

    internal string Name => name;

    internal bool Pays { get; init; }

    internal bool TellsRewards { get; init; } = true;

    internal HouseAdverts House => house;

    public void Start(Action ready) => house.Host.Post(() => Tell(ready));

    public void Load(AdvertRequest request, Action<IAdvert?, string> answer) => Serve(request, (responseId, error) =>
    {
        var outcome = responseId == null ? default : Script.Show?.Invoke(request.Kind) ?? ShowOutcome.Plays;
        var advert = responseId == null ? null : new HouseAdvert(this, request.Kind, responseId, outcome);
        Tell(() => answer(advert, error));
        // Scripted loads are left out, so no rest of the house disturbs a trial.
        if (advert == null || Script.Load != null || !HouseAdverts.IsUnasked(request.Kind)) return;
        house.Lend(() =>
        {
            // An advert that was shown or disposed in the meantime is passed over in silence.
            if (!advert.IsSpent) Tell(() => answer(null, "Taken back"));
        });
    });

    public IBannerView CreateBanner(string unitId, bool refreshesItself) => new HouseBanner(this, unitId, refreshesItself);

    /// <summary>Answers the id of a new response, or none and why.</summary>
    internal void Serve(AdvertRequest request, Action<string?, string> answer)
    {
        var scripted = Script.Load?.Invoke(request);
        if (scripted == LoadOutcome.Silence) return;
        // An open house without a script waits from 0.3 to just under 1.5 seconds: a draw of 0.5
        // gives 0.9. Otherwise nothing is drawn, and the random sequence stays where it was.
        var seconds = scripted != null || !house.IsOpen ? 0 : QuickestAnswer + house.Chance.NextDouble() * (SlowestAnswer - QuickestAnswer);
        house.Host.After(seconds, () =>
        {
            // The house is asked after the wait, so the connection and the rest at that moment
            // count, not those at the request.
            if (scripted == null ? house.HandsOut(request) : scripted == LoadOutcome.Fill) answer($"{name}-{++served}", "");
            else answer(null, NoFill);
        });
    }

    internal void Pay(AdvertKind kind, Action<AdvertValue>? paid)
    {
        if (!Pays) return;
        var (least, most) = kind switch
        {
            AdvertKind.Banner => (50, 300),
            AdvertKind.Interstitial or AdvertKind.NativeInterstitial => (2_000, 20_000),
            _ => (5_000, 40_000),
        };
        // Next leaves out its upper bound, hence the 1: a banner pays 50 to 300 millionths, both
        // included.
        var value = Script.Price?.Invoke(kind) ?? new(ValuePrecision.Estimated, house.Chance.Next(least, most + 1), "USD");
        Tell(() => paid?.Invoke(value));
    }

    /// <summary>Everything that the game hears of this network goes through here.</summary>
    internal void Tell(Action news)
    {
        if (!Script.AnswersOnAnotherThread)
        {
            news();
            return;
        }
        var thread = new Thread(() => news());
        thread.Start();
        // Waiting also keeps the news in order, Opened before Closed. The news must not wait for
        // the calling thread, which stands still here.
        thread.Join(); // a trial has the same frames in each run
    }
}

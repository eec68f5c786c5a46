/*
 * Starts the advert services on a stage without screens and records what they do. Network scripts
 * pass requests through Load and note them with their time, while analytics and reward events land
 * in lists of their own. A test builds it, usually waits with Loaded, calls Show, and compares the
 * lists. It must be disposed to release its driver.
 */
using Velmora.Game.Ads;

namespace Velmora.Tests;

/// <summary>The game's services without its screens, and networks that follow a script and skip their shows.</summary>
sealed class AdsGame : IDisposable, IAnalytics
{
    public const string SecondStack = """{ "If_Use_AdmobSDK": false }""", PriceGroups = """{ "Is_Use_KVGroup": true }""";

    /// <summary>
    /// The order matters: settings and analytics are in place before the services start, and level
    /// and scripts before Ads.Init, because the level decides which units load. Driver and Script
    /// exist already, as property initializers run before this body.
    /// </summary>
    public AdsGame(int level = 11, string remote = "{}", Func<AdvertRequest, LoadOutcome>? load = null)
    {
        File.WriteAllText(Path.Combine(Driver.Stage.DataFolder, "remote-settings.json"), remote);
        Outside.Analytics = this;
        GameManager.CreateServices();
        GameManager.Firebase.InitFirebaseApp();
        GameManager.AppsFlyer.Init();
        GameManager.PlayerData.NowLevel = level;
        GameManager.Event.Subscribe(
            RewardAdEarnedRewardEventArgs.EventId, (_, e) => Rewards.Add(((RewardAdEarnedRewardEventArgs)e).UserData));
        Load = load ?? (_ => LoadOutcome.Fill);
        // Reads Load at each request, so a test can replace it in mid-game. Replacing Script.Load
        // itself also ends the recording.
        Script.Load = request =>
        {
            Requests.Add((request, Driver.Stage.Clock.Time));
            return Load(request);
        };
        foreach (var network in House.Networks) network.Script = Script;
        Ads.Init();
        Driver.AdvanceFrames(8);
    }

    public StageDriver Driver { get; } = new();

    public AdvertScript Script { get; } = new() { SkipsShows = true };

    public Func<AdvertRequest, LoadOutcome> Load { get; set; }

    public List<(AdvertRequest Request, double Time)> Requests { get; } = [];

    /// <summary>The placement of every reward event.</summary>
    public List<object?> Rewards { get; } = [];

    public List<AnalyticsEvent> Events { get; } = [];

    public AdsComponent Ads => GameManager.Ads;

    public HouseAdverts House => (HouseAdverts)Outside.Adverts;

    public bool HasBanner => Driver.Stage.Root.Children.OfType<BannerStrip>().Any(strip => strip.IsVisible);

    public static Func<AdvertRequest, LoadOutcome> Only(params AdvertKind[] kinds) =>
        request => kinds.Contains(request.Kind) ? LoadOutcome.Fill : LoadOutcome.Failure;

    public static AdvertValue Dollars(long micros) => new(ValuePrecision.Estimated, micros, "USD");

    public List<AdvertRequest> RequestsOf(AdvertKind kind) =>
        [.. Requests.Select(entry => entry.Request).Where(request => request.Kind == kind)];

    public int Count(string name) => Events.Count(e => e.Name == name);

    /// <summary>Until every first load was made.</summary>
    public AdsGame Loaded()
    {
        // First loads come two seconds apart and are at most five, so the last is asked for at
        // about ten seconds.
        Driver.Advance(10.5f);
        return this;
    }

    /// <summary>One show, and the time its unit needs to load again.</summary>
    public void Show(bool isRewarded, float rest = 12)
    {
        // Fails at once if the show is refused, so tests that expect a refusal call Ads directly.
        Assert.True(isRewarded ? Ads.ShowRewardedAd("Test") : Ads.ShowInterstitialAd(null));
        Driver.WatchAdvert();
        Driver.Advance(rest);
    }

    public void Record(string name, IReadOnlyList<(string Name, object Value)> parameters) => Events.Add(new(name, parameters));

    public void Dispose() => Driver.Dispose();
}

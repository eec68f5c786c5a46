/*
 * Gives the game one place to reach documents, sign-in, adverts, the store and other services. The
 * static properties forward to the instance that belongs to the current stage, and their setters
 * swap a single service there. The constructor builds the first set around one GameHost; whether a
 * ServerSetting is found decides between local and server versions of documents and sign-in.
 * Dispose ends only the simulated people and the document store.
 */
using Velmora.Game.Ads;

namespace Velmora.Game.Frame;

/// <summary>The world outside the game. At first everything in it is on this machine; tests and trials put others in its place.</summary>
public sealed class Outside : IDisposable
{
    public static IDocuments Documents { get => Current.documents; set => Current.documents = value; }
    public static ISignIn SignIn { get => Current.signIn; set => Current.signIn = value; }
    public static IRemoteSettings RemoteSettings { get => Current.remoteSettings; set => Current.remoteSettings = value; }
    public static IAnalytics Analytics { get => Current.analytics; set => Current.analytics = value; }
    public static IAnalytics Attribution { get => Current.attribution; set => Current.attribution = value; }
    public static IAdverts Adverts { get => Current.adverts; set => Current.adverts = value; }
    public static IStore Store { get => Current.store; set => Current.store = value; }
    public static IReview Review { get => Current.review; set => Current.review = value; }
    public static INetwork Network { get => Current.network; set => Current.network = value; }
    public static IDownloads Downloads { get => Current.downloads; set => Current.downloads = value; }
    public static INotifications Notifications { get => Current.notifications; set => Current.notifications = value; }
    public static IDevice Device { get => Current.device; set => Current.device = value; }

    /// <summary>The database behind <see cref="Documents"/>, for trials that give it trouble.</summary>
    public static DocumentStore DocumentStore => Current.documentStore;

    /// <summary>Other players can be met: there is a connection, and the documents' server, if there is one, lets the game in.</summary>
    public static bool ReachesOthers => DocumentStore.IsReachable;

    /// <summary>
    /// Looked up at each access and not kept, so callers follow Stage.Current when it changes.
    /// </summary>
    static Outside Current => Stage.Current.Single<Outside>();

    /// <summary>
    /// Null means that the game runs without a server.
    /// </summary>
    readonly ServerSetting? server;
    /// <summary>
    /// Has no setter: putting another service in Documents leaves this store in place, and
    /// ReachesOthers and Dispose still go by it.
    /// </summary>
    readonly DocumentStore documentStore;
    readonly SimulatedPeople? people;
    IDocuments documents;
    ISignIn signIn;
    IRemoteSettings remoteSettings;
    IAnalytics analytics;
    IAnalytics attribution;
    IAdverts adverts;
    IStore store;
    IReview review;
    IDownloads downloads;
    /// <summary>
    /// These three need no host, so they are set before the constructor's body runs.
    /// </summary>
    INetwork network = new LocalNetwork();
    INotifications notifications = new LocalNotifications();
    IDevice device = new LocalDevice();

    /// <summary>Of this machine's clock. Players whose clocks differ meet by the server's.</summary>
    TimeSpan serverIsAhead;

    public Outside()
    {
        // The lambdas below hold on to this stage, so they keep reading its clock even if
        // Stage.Current is another one later.
        var stage = Stage.Current;
        var host = new GameHost(
            stage.Post, () => stage.Clock.UnscaledTime, () => stage.Clock.Now, stage.DataFolder, text => Log.Warning(text))
        {
            IsDriven = stage.IsDriven,
        };
        server = ServerSetting.Read(host);
        // The connection is asked for through a lambda that reads the field at each call, so a
        // network put in its place later counts here too, as it does for adverts, store and
        // downloads.
        documentStore = server == null
            ? new LocalDocuments(host, () => network.IsReachable)
            : new ServerDocuments(host, server, () => network.IsReachable)
            {
                TimeTold = time => serverIsAhead = time - stage.Clock.UtcNow,
            };
        // Without a server the left side is null, which differs from false, so simulated people
        // join in; only a server setting that says false keeps them out.
        if (server?.SimulatedPeople != false) people = new(documentStore, host, TownOf(stage));
        // With simulated people, the game's documents go through them and they work on the store;
        // otherwise the game uses the store directly.
        documents = people ?? (IDocuments)documentStore;
        signIn = server == null
            ? new LocalSignIn(host) { Chooser = AccountChooserPanel.Ask }
            : new ServerSignIn(host, server, documentStore) { Chooser = AccountChooserPanel.Ask };
        remoteSettings = new LocalRemoteSettings(host);
        analytics = new LocalAnalytics(host, "events.log");
        attribution = new LocalAnalytics(host, "attribution.log");
        adverts = new HouseAdverts(host, () => network.IsReachable, AdvertTheatre.Instance, AdvertTheatre.Seed);
        // a second game on this machine is a second customer
        var purchases = stage.Settings.Player == 1 ? "purchases.json" : $"purchases-{stage.Settings.Player}.json";
        // Player 1 uses purchases.json, player 2 purchases-2.json.
        store = new LocalStore(host, () => network.IsReachable, purchases) { Asker = Shop.StoreSheet.Ask };
        review = new LocalReview(host);
        downloads = new LocalDownloads(host, () => network.IsReachable, PackSize);
    }

    public void Dispose()
    {
        // The people go first, as they were built on the store.
        people?.Dispose();
        documentStore.Dispose();
    }

    /// <summary>
    /// The second clock adds serverIsAhead when it is read, so a time told later still counts: if
    /// the server says 12:05 while this machine has 12:00, it runs five minutes ahead. Until a
    /// server tells its time the difference is zero.
    /// </summary>
    Town TownOf(Stage stage) => new(
        server?.Login ?? $"Player{stage.Settings.Player}", () => stage.Clock.Now, () => stage.Clock.UtcNow + serverIsAhead,
        () => [.. RandomNamesConfig.Table.RandomNames.Select(row => row.Name)], () => Duel.PkGameModel.Length);

    /// <summary>The later areas and their small pictures don't come with the game.</summary>
    static long PackSize(string key)
    {
        const string area = "DecorationArea_";
        // An area below StartNeedDownloadArea gives 0, a later one 1400 × 1024 = 1,433,600. When
        // no number follows the prefix, the key falls through to the last line and gives 0.
        if (key.StartsWith(area, StringComparison.Ordinal) && int.TryParse(key.AsSpan(area.Length), out var id))
            return id < Constant.GameConfig.StartNeedDownloadArea ? 0 : 1400 << 10;
        // A key such as "Area12_After" gives 90 × 1024 = 92,160, whatever its number; other keys
        // give 0.
        return key.StartsWith("Area", StringComparison.Ordinal) && key.EndsWith("_After", StringComparison.Ordinal) ? 90 << 10 : 0;
    }
}

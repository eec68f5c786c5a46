namespace Velmora.Platform;

/// <summary>
/// Company for a player who is alone. These people stand in front of a store and write its league and duel documents as other
/// games would. They don't run by themselves: whenever a game looks at one of their documents, they first catch up with the clock.
/// </summary>
public sealed class SimulatedPeople : IDocuments, IDisposable
{
    const double SecondsBetweenLooks = 1;

    readonly IDocuments store;
    readonly GameHost host;
    readonly Presence presence;
    readonly LeagueCrowd league;
    readonly DuelRivals duels;
    readonly List<Watch> watches = [];
    readonly Action everyFrame;
    double nextLook;
    bool hasLeft;

    public SimulatedPeople(DocumentStore store, GameHost host, Town town)
    {
        (this.store, this.host) = (store, host);
        presence = new(store, town);
        league = new(store, town);
        duels = new(store, town, presence);
        host.Post(everyFrame = Live);
    }

    public void Read(string path, Action<DocumentReading> answer) => CatchUp(path, isReachable =>
    {
        if (isReachable) store.Read(path, answer);
        else answer(default);
    });

    public void Commit(IReadOnlyList<DocumentChange> changes, Action<bool>? answer = null)
    {
        store.Commit(changes, answer);
        foreach (var change in changes) duels.Overhear(change);
    }

    public void Transact(string path, Func<IReadOnlyDictionary<string, object>?, DocumentChange?> decide, Action<bool> answer)
    {
        if (LeagueCrowd.CounterTerm(path) is { } term) store.Transact(path, values => league.GoFirst(term, values, decide), answer);
        else if (DuelSeat.IsCounter(path)) duels.FillOverdueSeat(path, Go);
        else Go(isReachable: true);

        void Go(bool isReachable)
        {
            if (isReachable) store.Transact(path, decide, answer);
            else answer(false);
        }
    }

    public IDisposable Listen(string path, Action<IReadOnlyDictionary<string, object>?> changed)
    {
        var watch = new Watch(path, store.Listen(path, changed), watches);
        watches.Add(watch);
        return watch;
    }

    /// <summary>This game ends; the store stays open.</summary>
    public void Dispose()
    {
        hasLeft = true;
        presence.Leave();
    }

    /// <param name="done">False where the store didn't answer: asking it once more would only double the wait.</param>
    void CatchUp(string path, Action<bool> done)
    {
        if (LeagueGroup.At(path) is { } group) league.CatchUp(group, done);
        else if (DuelSeat.At(path) is { IsSecond: true } seat) duels.CatchUp(seat, done);
        else done(true);
    }

    void Live()
    {
        if (hasLeft) return;
        host.Post(everyFrame);
        presence.Keep(); // a server may just have set the clock right, and somebody look for company
        if (host.Seconds() < nextLook) return;

        nextLook = host.Seconds() + SecondsBetweenLooks;
        for (var i = 0; i < watches.Count; i++) CatchUpFor(watches[i]);
    }

    void CatchUpFor(Watch watch)
    {
        if (watch.IsCatchingUp) return;
        watch.IsCatchingUp = true;
        CatchUp(watch.Path, _ => watch.IsCatchingUp = false);
    }

    sealed class Watch(string path, IDisposable listener, List<Watch> all) : IDisposable
    {
        public string Path => path;
        public bool IsCatchingUp { get; set; }

        public void Dispose()
        {
            all.Remove(this);
            listener.Dispose();
        }
    }
}

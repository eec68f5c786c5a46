namespace Velmora.Platform;

/// <summary>Takes up the duels that no real player comes to, and plays them by their <see cref="RivalPlan"/>.</summary>
sealed class DuelRivals(IDocuments store, Town town, Presence presence)
{
    const long SecondsKeptInCompany = 60;

    readonly DuelHistory history = new(store, town);

    /// <summary>Seats that this game has won for a rival, or knows to be one's.</summary>
    readonly Dictionary<DuelSeat, RivalPlan> seated = [];

    readonly Dictionary<DuelSeat, int> writtenFlags = [];

    long playersFace;

    /// <summary>The player writes their own score.</summary>
    public void Overhear(DocumentChange change)
    {
        if (DuelSeat.At(change.Path) is not { } seat) return;
        history.Note(seat, change.Values.Whole("ItemNum"));
        playersFace = change.Values.Whole("PlayerHeadPortrait");
    }

    /// <summary>Whoever waits there has long begun: a newcomer shouldn't get them as a partner.</summary>
    public void FillOverdueSeat(string counter, Action<bool> done) => store.Read(counter, reading =>
    {
        var next = new DuelSeat(counter, reading.Values.Whole(DuelSeat.CounterField) + 1);
        if (next.IsSecond) Follow(next, withoutPlan: () => done(true), done);
        else done(reading.Succeeded);
    });

    /// <summary>The player looks at the seat beside their own.</summary>
    public void CatchUp(DuelSeat seat, Action<bool> done) => Follow(seat, withoutPlan: () => Plan(seat, done), done);

    void Follow(DuelSeat seat, Action withoutPlan, Action<bool> done)
    {
        if (seated.TryGetValue(seat, out var known))
        {
            Play(seat, known, done);
            return;
        }
        store.Read(seat.PlanPath, reading =>
        {
            if (!reading.Succeeded) done(false);
            else if (RivalPlan.Read(reading.Values) is not { } plan) withoutPlan();
            else if (plan.IsSeated) Play(seat, seated[seat] = plan, done);
            else if (town.Seconds >= plan.Due) Take(seat, plan, done);
            else done(true);
        });
    }

    void Plan(DuelSeat seat, Action<bool> done)
    {
        var now = town.Seconds;
        presence.AskForOthers(hasCompany => history.AskForEarlier(seat.Before, (results, last) =>
        {
            var chance = Town.ChanceOf($"{seat.Path} {town.UtcNow().Ticks}");
            var plan = new RivalPlan(
                now, now + (hasCompany ? SecondsKeptInCompany : 0), now + (long)town.DuelLength().TotalSeconds,
                RivalPlan.DrawFlags(results, chance), DrawSeed(chance, last));
            store.Transact(
                seat.PlanPath, other => RivalPlan.Read(other) == null ? DocumentChange.Set(seat.PlanPath, plan.Write()) : null,
                _ => Follow(seat, withoutPlan: () => done(true), done)); // who is alone needn't wait for a real player
        }));
    }

    /// <summary>Two drivers with one face would leave open who has won, and twice the same rival would look like no search at all.</summary>
    int DrawSeed(Random chance, RivalPlan? last)
    {
        var seed = chance.Next(int.MaxValue - 2);
        while (FaceOf(seed) == playersFace || last != null && FaceOf(seed) == FaceOf(last.Seed)) seed++;
        return seed;
    }

    static long FaceOf(int seed) => Town.FirstPortrait + (uint)seed % (Town.LastPortrait - Town.FirstPortrait + 1);

    /// <summary>From the counter, as every player does: if a real one was quicker, nothing happens.</summary>
    void Take(DuelSeat seat, RivalPlan plan, Action<bool> done) => store.Transact(
        seat.Counter,
        counter => counter.Whole(DuelSeat.CounterField) == seat.Before.Position
            ? DocumentChange.Merge(seat.Counter, new Dictionary<string, object> { [DuelSeat.CounterField] = seat.Position })
            : null,
        isTaken =>
        {
            if (isTaken) Play(seat, seated[seat] = plan with { IsSeated = true }, done);
            else done(true);
        });

    void Play(DuelSeat seat, RivalPlan plan, Action<bool> done)
    {
        var flags = plan.FlagsAt(town.Seconds);
        if (flags <= writtenFlags.GetValueOrDefault(seat, -1))
        {
            done(true);
            return;
        }
        var names = town.Names();
        Dictionary<string, object> rival = new()
        {
            ["PlayerName"] = names[new Random(plan.Seed).Next(names.Count)],
            ["PlayerHeadPortrait"] = FaceOf(plan.Seed),
            ["ItemNum"] = (long)flags,
        };
        store.Commit([DocumentChange.Set(seat.PlanPath, plan.Write()), DocumentChange.Set(seat.Path, rival)], isWritten =>
        {
            if (isWritten) writtenFlags[seat] = flags;
            done(isWritten);
        });
    }
}

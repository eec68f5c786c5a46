/*
 * Exercises the event service behind GameManager.Event, where FireNow calls the subscribed
 * handlers at once and Fire queues an event until Update delivers it. Handlers write into the
 * shared list heard, so one comparison checks who was called, how often and in which order. The
 * field initializers run from top to bottom, so the StageDriver exists before the service is read
 * from GameManager.
 */
namespace Velmora.Tests;

public sealed class EventTests : IDisposable
{
    readonly StageDriver driver = new();
    readonly EventComponent events = GameManager.Event;
    readonly List<string> heard = [];

    public void Dispose() => driver.Dispose();

    [Fact]
    public void HandlersHearInOrderAndOnce()
    {
        Listen("A", "B");
        // Subscribing the same delegate under the same id a second time adds nothing: "twice" is
        // heard once, after A and B.
        events.Subscribe(StarNumRefreshEventArgs.EventId, Twice);
        events.Subscribe(StarNumRefreshEventArgs.EventId, Twice);
        events.FireNow(this, StarNumRefreshEventArgs.Create());
        Assert.Equal(["A", "B", "twice"], heard);

        void Twice(object? sender, GameEventArgs e) => heard.Add("twice");
    }

    [Fact]
    public void AnEventFiredByAHandlerJoinsTheSameFrame()
    {
        // While Update drains the queue (star, coin 3), this handler puts coin 5 behind them. The
        // same Update still reaches it, which gives 3 before 5.
        events.Subscribe(StarNumRefreshEventArgs.EventId, (_, _) => events.Fire(this, CoinNumChangeEventArgs.Create(5, null)));
        events.Subscribe(CoinNumChangeEventArgs.EventId, (_, e) => heard.Add($"{((CoinNumChangeEventArgs)e).ChangeNum}"));
        events.Fire(this, StarNumRefreshEventArgs.Create());
        events.Fire(this, CoinNumChangeEventArgs.Create(3, null));
        Assert.Empty(heard);
        events.Update(0, 0);
        Assert.Equal(["3", "5"], heard);
    }

    [Fact]
    public void WhoLeavesDuringADeliveryIsNotCalled()
    {
        // self has to be assigned before the lambda can mention it; the lambda reads the variable
        // when it is called, by which time it holds the real handler.
        EventHandler<GameEventArgs> b = (_, _) => heard.Add("B"), self = null!;
        self = (_, _) =>
        {
            heard.Add("A");
            events.Unsubscribe(StarNumRefreshEventArgs.EventId, b);
            events.Unsubscribe(StarNumRefreshEventArgs.EventId, self);
        };
        events.Subscribe(StarNumRefreshEventArgs.EventId, self);
        events.Subscribe(StarNumRefreshEventArgs.EventId, b);
        Listen("C");
        // The first delivery calls A, which removes B and itself, and still goes on to C. The
        // second finds C alone, hence A, C, C.
        events.FireNow(this, StarNumRefreshEventArgs.Create());
        events.FireNow(this, StarNumRefreshEventArgs.Create());
        Assert.Equal(["A", "C", "C"], heard);
    }

    [Fact]
    public void AFailingHandlerStopsNobodyElse()
    {
        events.Subscribe(StarNumRefreshEventArgs.EventId, (_, _) => throw new InvalidOperationException("broken"));
        Listen("B");
        events.FireNow(this, StarNumRefreshEventArgs.Create());
        Assert.Equal(["B"], heard);
    }

    [Fact]
    public void ADeliveredEventIsEmptiedAndUsedAgain()
    {
        var args = CoinNumChangeEventArgs.Create(7, null);
        events.FireNow(this, args);
        // After delivery the 7 is cleared and the same object comes back from the next Create, so
        // a handler must not keep the args for later.
        Assert.Equal(0, args.ChangeNum);
        Assert.Same(args, CoinNumChangeEventArgs.Create(1, null));
    }

    [Fact]
    public void WhatAnotherThreadFiresIsHeardInTheNextFrame()
    {
        Listen("A");
        var thread = new Thread(() => events.Fire(null, StarNumRefreshEventArgs.Create()));
        thread.Start();
        // Once Join returns the event is surely queued, so an empty list proves that delivery
        // waits for Update.
        thread.Join();
        Assert.Empty(heard);
        events.Update(0, 0);
        Assert.Equal(["A"], heard);
    }

    void Listen(params string[] names)
    {
        // Each pass makes a new delegate with its own name, so these handlers do not count as
        // duplicates of one another.
        foreach (var name in names) events.Subscribe(StarNumRefreshEventArgs.EventId, (_, _) => heard.Add(name));
    }
}

using System.Collections.Concurrent;

namespace Velmora.Game.Frame;

/// <summary>Tells features what happened in others, without their knowing each other.</summary>
public sealed class EventComponent : FrameworkComponent
{
    readonly Dictionary<int, List<EventHandler<GameEventArgs>>> handlers = [];
    readonly ConcurrentQueue<(object? Sender, GameEventArgs Args)> queue = [];
    readonly List<Delivery> deliveries = [];

    /// <summary>How many events wait for the next frame.</summary>
    public int EventCount => queue.Count;

    /// <summary>How many kinds of events have a handler.</summary>
    public int EventHandlerCount => handlers.Count;

    public int Count(int id) => handlers.TryGetValue(id, out var list) ? list.Count : 0;

    public bool Check(int id, EventHandler<GameEventArgs> handler) => handlers.TryGetValue(id, out var list) && list.Contains(handler);

    /// <summary>Handlers are called in the order they came; the same one twice counts once.</summary>
    public void Subscribe(int id, EventHandler<GameEventArgs> handler)
    {
        if (handler == null) throw new ArgumentException("Event handler is invalid.");
        if (!handlers.TryGetValue(id, out var list)) handlers[id] = list = [];
        if (!list.Contains(handler)) list.Add(handler);
    }

    public void Unsubscribe(int id, EventHandler<GameEventArgs> handler)
    {
        if (handler == null) throw new ArgumentException("Event handler is invalid.");
        if (!handlers.TryGetValue(id, out var list)) return;
        var index = list.IndexOf(handler);
        if (index < 0) return;

        foreach (var delivery in deliveries)
        {
            if (delivery.Handlers == list) delivery.Removed(index);
        }
        list.RemoveAt(index);
        if (list.Count == 0) handlers.Remove(id);
    }

    /// <summary>Delivers the event in the next frame. May be called from any thread.</summary>
    public void Fire(object? sender, GameEventArgs args) =>
        queue.Enqueue((sender, args ?? throw new ArgumentException("Event is invalid.")));

    /// <summary>Delivers the event before it returns.</summary>
    public void FireNow(object? sender, GameEventArgs args)
    {
        if (args == null) throw new ArgumentException("Event is invalid.");
        if (handlers.TryGetValue(args.Id, out var list)) Deliver(list, sender, args);
        ReferencePool.Release(args);
    }

    /// <summary>Events fired by handlers join the same frame.</summary>
    public override void Update(float elapseSeconds, float realElapseSeconds)
    {
        while (queue.TryDequeue(out var waiting)) FireNow(waiting.Sender, waiting.Args);
    }

    public override void Shutdown()
    {
        queue.Clear();
        handlers.Clear();
    }

    void Deliver(List<EventHandler<GameEventArgs>> list, object? sender, GameEventArgs args)
    {
        var delivery = new Delivery(list);
        deliveries.Add(delivery);
        while (delivery.Next() is { } handler)
        {
            try
            {
                handler(sender, args);
            }
            catch (Exception e)
            {
                Log.Error($"{handler.Target?.GetType().Name}.{handler.Method.Name} failed on {args.GetType().Name}", e);
            }
        }
        deliveries.Remove(delivery);
    }

    /// <summary>One event on its way along its handlers, some of which may leave meanwhile.</summary>
    sealed class Delivery(List<EventHandler<GameEventArgs>> handlers)
    {
        int next = handlers.Count > 0 ? 0 : -1;

        public List<EventHandler<GameEventArgs>> Handlers => handlers;

        /// <summary>Fixes the one after it before it is called: who joins during the last call waits for the next event.</summary>
        public EventHandler<GameEventArgs>? Next()
        {
            if (next < 0) return null;
            var handler = handlers[next];
            next = next + 1 < handlers.Count ? next + 1 : -1;
            return handler;
        }

        public void Removed(int index)
        {
            if (next > index) next--;
            else if (next == index && index == handlers.Count - 1) next = -1;
        }
    }
}

namespace Velmora.Game.Frame;

/// <summary>
/// Something that happened. The event service owns it from the moment it is fired, and empties it after the last handler.
/// </summary>
public abstract class GameEventArgs : IReference
{
    /// <summary>The same for every event of one class: what handlers subscribe to.</summary>
    public abstract int Id { get; }

    public abstract void Clear();
}

/// <summary>Gives an event class its <see cref="EventId"/>: <c>class LifeArgs : GameEventArgs&lt;LifeArgs&gt;</c>.</summary>
public abstract class GameEventArgs<T> : GameEventArgs where T : GameEventArgs<T>, new()
{
    public static readonly int EventId = typeof(T).MetadataToken;

    public sealed override int Id => EventId;

    public override void Clear() { }

    protected static T Acquire() => ReferencePool.Acquire<T>();
}

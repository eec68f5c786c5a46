namespace Velmora.Game.Frame;

/// <summary>An object that is emptied and used again.</summary>
public interface IReference
{
    void Clear();
}

/// <summary>Used objects by class, waiting for their next use.</summary>
public sealed class ReferencePool
{
    readonly Dictionary<Type, Stack<IReference>> idle = [];

    /// <summary>A used object of the class, or a new one.</summary>
    public static T Acquire<T>() where T : class, IReference, new() =>
        // an answer from another thread may bring an event of its own: it has no game to borrow from
        Stage.HasCurrent && Stage.Current.Single<ReferencePool>().idle.GetValueOrDefault(typeof(T))?.TryPop(out var known) == true
            ? (T)known
            : new T();

    /// <summary>Empties the object and keeps it for the next <see cref="Acquire"/>.</summary>
    public static void Release(IReference? reference)
    {
        if (reference == null) return;
        reference.Clear();
        var idle = Stage.Current.Single<ReferencePool>().idle;
        if (!idle.TryGetValue(reference.GetType(), out var pool)) idle[reference.GetType()] = pool = [];
        pool.Push(reference);
    }
}

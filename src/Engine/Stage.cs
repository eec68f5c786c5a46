namespace Velmora.Engine;

/// <summary>One running game: its tree of nodes, its time and chance, its services.</summary>
public sealed partial class Stage
{
    [ThreadStatic] static Stage? current;

    readonly Dictionary<Type, object> singles = [];

    /// <summary>The game that runs on this thread.</summary>
    public static Stage Current => current ?? throw new InvalidOperationException("No game runs on this thread.");

    public static bool HasCurrent => current != null;

    /// <summary>Everything logged; the window prints it, tests read it.</summary>
    public event Action<LogLine>? LineLogged;

    public Stage() => current = this;

    /// <summary>The game's one instance of a type, made on first use.</summary>
    public T Single<T>() where T : class, new()
    {
        if (singles.TryGetValue(typeof(T), out var known)) return (T)known;
        var made = new T();
        singles[typeof(T)] = made;
        return made;
    }

    internal void Logged(LogLine line) => LineLogged?.Invoke(line);
}

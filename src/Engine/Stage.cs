using System.Collections.Concurrent;

namespace Velmora.Engine;

/// <summary>One running game: its tree of nodes, its time and chance, its services.</summary>
public sealed partial class Stage : IDisposable
{
    [ThreadStatic] static Stage? current;

    readonly Dictionary<Type, object> singles = [];
    readonly ConcurrentQueue<Action> posted = new();
    readonly HashSet<string> reportedMissing = [];

    /// <summary>Unless it is told to look, the drawing library uses only what every processor has, at half the speed.</summary>
    static Stage() => SKGraphics.Init();

    public Stage(StageOptions? options = null)
    {
        options ??= new();
        current = this;
        Clock = new(options.Now);
        Random = options.Seed is { } seed ? new(seed) : new();
        Assets = new(options.Content);
        DataFolder = options.Data != "" ? options.Data : PlayersFolder;
        player = options.Player;
        Pictures = new(Clock);
        brush = new(Pictures);
        Input = new(this);
        Root = new Node { Name = "Root", IsRoot = true, Size = new(CanvasWidth, CanvasHeight) };
        Root.RefreshActivity(true);
    }

    /// <summary>The game that runs on this thread.</summary>
    public static Stage Current => current ?? throw new InvalidOperationException("No game runs on this thread.");

    public static bool HasCurrent => current != null;

    public Node Root { get; }

    public Clock Clock { get; }

    public Rng Random { get; }

    public Assets Assets { get; }

    public Input Input { get; }

    public static string PlayersFolder => Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), "Velmora");

    /// <summary>Where the game keeps what it saves.</summary>
    public string DataFolder { get; }

    /// <summary>A driver lets its time pass, not a window.</summary>
    public bool IsDriven { get; init; }

    /// <summary>The desktop around the game; without one, a stand-in that remembers what was asked of it.</summary>
    public IDesktop Desktop { get; set; } = new NoDesktop();

    /// <summary>Everything logged; the window prints it, tests read it.</summary>
    public event Action<LogLine>? LineLogged;

    /// <summary>The game's one instance of a type, made on first use.</summary>
    public T Single<T>() where T : class, new()
    {
        if (singles.TryGetValue(typeof(T), out var known)) return (T)known;
        var made = new T();
        singles.TryAdd(typeof(T), made);
        return (T)singles[typeof(T)];
    }

    /// <summary>The instances that have been made so far.</summary>
    public IEnumerable<object> Singles => singles.Values;

    /// <summary>Forgets an instance, so that the next use makes a new one.</summary>
    public void ForgetSingle(Type type) => singles.Remove(type);

    /// <summary>From any thread: runs on the game's thread in its next frame.</summary>
    public void Post(Action action) => posted.Enqueue(action);

    /// <summary>Says once that something asked for by name doesn't exist.</summary>
    public void ReportMissing(string kind, string name)
    {
        if (reportedMissing.Add($"{kind} {name}")) Log.Error($"No {kind} is named \"{name}\", asked for by {Caller()}");
    }

    public void Dispose()
    {
        MakeCurrent();
        Root.Destroy();
        foreach (var single in singles.Values.OfType<IDisposable>().ToArray()) single.Dispose();
        foreach (var service in services) service.Dispose();
        brush.Dispose();
        Pictures.Dispose();
        current = null;
    }

    /// <summary>For a thread that runs several games in turn.</summary>
    public void MakeCurrent() => current = this;

    internal PictureCache Pictures { get; }

    internal Dictionary<string, PictureSource> FilePictures { get; } = new();

    internal void Logged(LogLine line) => LineLogged?.Invoke(line);

    /// <summary>Is closed with the stage.</summary>
    T Owned<T>(T service) where T : IDisposable
    {
        services.Add(service);
        return service;
    }

    readonly List<IDisposable> services = [];

    /// <summary>The first method outside the engine that led here. Services that only pass a name on are marked as hidden.</summary>
    static string Caller()
    {
        foreach (var frame in new System.Diagnostics.StackTrace(1, false).GetFrames())
        {
            if (frame.GetMethod() is not { DeclaringType: { } type } method || type.Namespace == typeof(Stage).Namespace) continue;
            if (!type.IsDefined(typeof(System.Diagnostics.StackTraceHiddenAttribute), false)) return $"{type.Name}.{method.Name}";
        }
        return "the engine";
    }
}

public sealed record StageOptions
{
    /// <summary>The date the game starts on; null follows the system's clock.</summary>
    public DateTime? Now { get; init; }

    /// <summary>Makes chance repeatable.</summary>
    public int? Seed { get; init; }

    public string Content { get; init; } = Assets.FindContent();

    /// <summary>
    /// Where the game keeps what it saves. Empty: the player's own folder; a driven game takes one for the moment instead.
    /// </summary>
    public string Data { get; init; } = "";

    /// <summary>Each player of a folder has a saved game of their own.</summary>
    public int Player { get; init; } = 1;
}

namespace Velmora.Engine;

/// <summary>
/// Small values by name that outlive the game. Once <see cref="Flush"/> has returned true,
/// a value survives the end of the game, however it ends; a power cut only after the disk has caught up, some milliseconds later.
/// </summary>
public sealed class SettingsStore : IDisposable
{
    readonly Dictionary<string, object> values;
    readonly HashSet<string> changed = [];
    readonly SettingsFile? file;
    bool emptied, isErased, isRefused;

    /// <summary>A store that only lives in memory.</summary>
    public SettingsStore() => values = [];

    SettingsStore(SettingsFile file) => values = (this.file = file).Load();

    /// <summary>
    /// The store in a folder. While another game uses it, this game plays as a second player with a store of its own.
    /// Where nothing can be written, it holds what can be read, and every flush fails.
    /// </summary>
    /// <param name="player">Whose store it shall be, if no other game uses that.</param>
    public static SettingsStore Open(string folder, int player = 1)
    {
        if (TryOpen(wanted => SettingsFile.Claim(wanted, player), folder) is { } store) return store;
        return TryOpen(SettingsFile.ReadOnly, folder) ?? new SettingsStore { isRefused = true };
    }

    static SettingsStore? TryOpen(Func<string, SettingsFile> find, string folder)
    {
        try
        {
            return new SettingsStore(find(folder));
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error($"Nothing can be saved in {folder}: {e.Message}");
            return null;
        }
    }

    /// <summary>1, or more when other games were already running on the same folder.</summary>
    public int Player => file?.Player ?? 1;

    /// <summary>Both files were damaged, so some values may be missing or older than the others.</summary>
    public bool HasGaps => file?.HasGaps == true;

    public int Count => values.Count;

    public IReadOnlyDictionary<string, object> All => values;

    public string GetString(string key, string fallback = "") => Get(key, fallback);
    public int GetInt(string key, int fallback = 0) => Get(key, fallback);
    public float GetFloat(string key, float fallback = 0) => Get(key, fallback);

    public void SetString(string key, string value) => Set(key, value);
    public void SetInt(string key, int value) => Set(key, value);
    public void SetFloat(string key, float value) => Set(key, value);

    public bool Has(string key) => values.ContainsKey(key);

    public void Delete(string key)
    {
        if (values.Remove(key)) changed.Add(key);
    }

    public void DeleteAll()
    {
        values.Clear();
        changed.Clear();
        emptied = true;
    }

    /// <summary>Empties the store on disk. What is set afterwards is forgotten when the game closes.</summary>
    public void EraseForGood()
    {
        DeleteAll();
        file?.Erase();
        isErased = true;
    }

    /// <summary>Saves all changes since the last time, together. False: the disk refused them, and the next flush tries again.</summary>
    public bool Flush()
    {
        if (isErased || (changed.Count == 0 && !emptied)) return true;
        if (isRefused || file?.Save(changed, emptied) == false) return false;
        changed.Clear();
        emptied = false;
        return true;
    }

    public void Dispose()
    {
        Flush();
        file?.Dispose();
    }

    T Get<T>(string key, T fallback) => values.TryGetValue(key, out var value) && value is T known ? known : fallback;

    void Set<T>(string key, T value) where T : notnull
    {
        if (values.TryGetValue(key, out var known) && known.Equals(value)) return;
        values[key] = value;
        changed.Add(key);
    }
}

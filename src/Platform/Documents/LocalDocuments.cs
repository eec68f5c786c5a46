using System.Text.Json;
using Microsoft.Data.Sqlite;

namespace Velmora.Platform;

/// <summary>Documents for all games that run on this machine, in one database in the user's data folder.</summary>
public sealed class LocalDocuments(GameHost host, Func<bool> isOnline) : IDocuments, IDisposable
{
    const double SecondsBetweenLooks = 0.25;
    const int Corrupt = 11, NotADatabase = 26;

    /// <summary>With a log of its own the database lets one game write while others read.</summary>
    static readonly string[] preparations =
    [
        "PRAGMA busy_timeout = 1000",
        "PRAGMA journal_mode = WAL",
        "PRAGMA synchronous = NORMAL",
        "CREATE TABLE IF NOT EXISTS document (path TEXT PRIMARY KEY, content TEXT NOT NULL) WITHOUT ROWID",
    ];

    readonly List<Listener> listeners = [];
    SqliteConnection? database;
    (long Others, long Own)? seen;
    double nextLook;
    bool isLooking;

    /// <summary>What goes wrong from now on, for trials.</summary>
    public DocumentTrouble Trouble { get; set; }

    /// <summary>How long an answer may take before it counts as failed.</summary>
    public double TimeOut { get; set; } = 10;

    public void Read(string path, Action<DocumentReading> answer) =>
        Do(() => new DocumentReading(true, Find(path)), answer);

    public void Commit(IReadOnlyList<DocumentChange> changes, Action<bool>? answer = null) =>
        Do(() => Together(() => changes), answer ?? (_ => { }));

    public void Transact(string path, Func<IReadOnlyDictionary<string, object>?, DocumentChange?> decide, Action<bool> answer) =>
        Do(() => Together(() => decide(Find(path)) is { } change ? [change] : []), answer);

    public IDisposable Listen(string path, Action<IReadOnlyDictionary<string, object>?> changed)
    {
        var listener = new Listener(this, path, changed);
        listeners.Add(listener);
        nextLook = 0;
        seen = null;
        if (!isLooking) host.Post(Look);
        isLooking = true;
        return listener;
    }

    public void Dispose()
    {
        listeners.Clear();
        database?.Dispose();
        database = null;
    }

    /// <summary>The database is quick enough to work at once; the answer still comes later, as from afar.</summary>
    void Do<T>(Func<T> work, Action<T> answer)
    {
        T? result = default;
        if (Trouble == DocumentTrouble.Silence)
        {
            host.After(TimeOut, () => answer(result!));
            return;
        }
        try
        {
            if (Trouble == DocumentTrouble.None && isOnline()) result = work();
        }
        catch (Exception e)
        {
            host.Report($"The documents failed: {e}");
        }
        host.Post(() => answer(result!));
    }

    /// <summary>While a listener waits, this runs in every frame and now and then asks whether anybody wrote.</summary>
    void Look()
    {
        isLooking = listeners.Count > 0;
        if (!isLooking) return;
        host.Post(Look);
        if (host.Seconds() < nextLook || Trouble != DocumentTrouble.None || !isOnline()) return;
        nextLook = host.Seconds() + SecondsBetweenLooks;
        try
        {
            var changes = ((long)Ask("PRAGMA data_version")!, (long)Ask("SELECT total_changes()")!);
            if (changes == seen) return;
            seen = changes;
            foreach (var listener in listeners.ToArray()) listener.Tell(FindText(listener.Path));
        }
        catch (Exception e)
        {
            seen = null; // the next look tells those who haven't heard yet
            host.Report($"Listening to documents failed: {e}");
        }
    }

    bool Together(Func<IReadOnlyList<DocumentChange>> decide)
    {
        // takes the right to write before it reads
        using var transaction = Database.BeginTransaction(deferred: false);
        var changes = decide();
        foreach (var change in changes) Apply(change);
        transaction.Commit();
        return changes.Count > 0;
    }

    void Apply(DocumentChange change)
    {
        if (change.Values == null)
        {
            Ask("DELETE FROM document WHERE path = $path", change.Path);
            return;
        }
        var values = change.KeepsOthers && Find(change.Path) is { } known ? DocumentText.Merge(known, change.Values) : change.Values;
        Ask("INSERT OR REPLACE INTO document (path, content) VALUES ($path, $content)", change.Path, DocumentText.Write(values));
    }

    /// <summary>A document whose text makes no sense is there, but holds no values.</summary>
    Dictionary<string, object>? Find(string path)
    {
        if (FindText(path) is not { } text) return null;
        try
        {
            return DocumentText.Read(text);
        }
        catch (Exception e) when (e is JsonException or InvalidOperationException or ArgumentException)
        {
            host.Report($"The document {path} can't be read: {e.Message}");
            return [];
        }
    }

    string? FindText(string path) => (string?)Ask("SELECT content FROM document WHERE path = $path", path);

    SqliteConnection Database => database ??= Open();

    object? Ask(string question, string? path = null, string? content = null)
    {
        using var command = Database.CreateCommand();
        command.CommandText = question;
        if (path != null) command.Parameters.AddWithValue("$path", path);
        if (content != null) command.Parameters.AddWithValue("$content", content);
        return command.ExecuteScalar();
    }

    SqliteConnection Open()
    {
        Directory.CreateDirectory(host.Folder);
        string file = Path.Combine(host.Folder, "documents.db");
        try
        {
            return Connect(file);
        }
        catch (SqliteException e) when (e.SqliteErrorCode is Corrupt or NotADatabase)
        {
            host.SetAside(file, e.Message);
            return Connect(file);
        }
    }

    static SqliteConnection Connect(string file)
    {
        var connection = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = file, Pooling = false, DefaultTimeout = 2 }.ToString());
        try
        {
            connection.Open();
            using var command = connection.CreateCommand();
            foreach (string preparation in preparations)
            {
                command.CommandText = preparation;
                command.ExecuteNonQuery();
            }
            return connection;
        }
        catch
        {
            connection.Dispose();
            throw;
        }
    }

    sealed class Listener(LocalDocuments owner, string path, Action<IReadOnlyDictionary<string, object>?> changed) : IDisposable
    {
        string? known;
        bool hasTold;

        public string Path => path;

        public void Tell(string? text)
        {
            if (hasTold && text == known || !owner.listeners.Contains(this)) return;
            hasTold = true;
            known = text;
            changed(text == null ? null : DocumentText.Read(text));
        }

        public void Dispose() => owner.listeners.Remove(this);
    }
}

/// <summary>What can be wrong with the documents: every call is refused, or none is answered.</summary>
public enum DocumentTrouble { None, Refusal, Silence }

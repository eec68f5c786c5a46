/*
 * Keeps each document as one row of JSON text in an SQLite table. The base class runs the calls in
 * turn, and its writes reach Put and Remove only inside Together's transaction. The connection
 * opens at the first use and is kept until Close. This class doesn't tell of changes, so what
 * other games write is found by the base class's regular looks.
 */
using Microsoft.Data.Sqlite;

namespace Velmora.Platform;

/// <summary>Documents for all games that run on this machine, in one database in the user's data folder.</summary>
public sealed class LocalDocuments(GameHost host, Func<bool> isOnline) : DocumentStore(host, isOnline)
{
    const int Corrupt = 11, NotADatabase = 26;

    /// <summary>With a log of its own the database lets one game write while others read.</summary>
    static readonly string[] preparations =
    [
        "PRAGMA busy_timeout = 1000",
        "PRAGMA journal_mode = WAL",
        "PRAGMA synchronous = NORMAL",
        "CREATE TABLE IF NOT EXISTS document (path TEXT PRIMARY KEY, content TEXT NOT NULL) WITHOUT ROWID",
    ];

    SqliteConnection? database;

    protected override bool WorksAtOnce => Host.IsDriven;

    /// <summary>Its text serves as its version: what was decided on these very values is still right.</summary>
    protected override StoredDocument? Find(string path) =>
        Ask("SELECT content FROM document WHERE path = $path", path) is string text ? new(text, text) : null;

    /// <summary>
    /// The paths go unused, since the transaction shuts out all other writers to the database. If
    /// work throws, the commit is skipped and disposal rolls everything back.
    /// </summary>
    protected override bool Together(IEnumerable<string> paths, Func<bool> work)
    {
        // takes the right to write before it reads
        using var transaction = Database.BeginTransaction(deferred: false);
        var isDone = work();
        // After a false there is nothing to undo: Write checks the version before its first
        // change.
        transaction.Commit();
        return isDone;
    }

    protected override void Put(string path, string text) =>
        Ask("INSERT OR REPLACE INTO document (path, content) VALUES ($path, $content)", path, text);

    protected override void Remove(string path) => Ask("DELETE FROM document WHERE path = $path", path);

    protected override void Close() => database?.Dispose();

    /// <summary>
    /// Stays null when Open throws, so the next call tries again.
    /// </summary>
    SqliteConnection Database => database ??= Open();

    object? Ask(string question, string? path = null, string? content = null)
    {
        using var command = Database.CreateCommand();
        command.CommandText = question;
        if (path != null) command.Parameters.AddWithValue("$path", path);
        if (content != null) command.Parameters.AddWithValue("$content", content);
        // Null without a row, which Find takes as no document.
        return command.ExecuteScalar();
    }

    SqliteConnection Open()
    {
        // SQLite creates a missing file, but not its folder.
        Directory.CreateDirectory(Host.Folder);
        string file = Path.Combine(Host.Folder, "documents.db");
        try
        {
            return OpenFile(file);
        }
        catch (SqliteException e) when (e.SqliteErrorCode is Corrupt or NotADatabase)
        {
            (Host with { Report = text => Host.Post(() => Host.Report(text)) }).SetAside(file, e.Message);
            return OpenFile(file);
        }
    }

    static SqliteConnection OpenFile(string file)
    {
        var connection = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = file, Pooling = false, DefaultTimeout = 2 }
            .ToString());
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
            // Lets go of the file before Open sets it aside; without pooling, disposal really
            // closes it.
            connection.Dispose();
            throw;
        }
    }
}

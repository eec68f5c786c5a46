using System.Diagnostics;
using System.Security.Authentication;
using Npgsql;

namespace Velmora.Platform;

/// <summary>
/// Documents on a PostgreSQL server that <c>tools/server/documents.sql</c> has prepared. One connection does the work;
/// a second one waits for the server to name what has changed.
/// </summary>
public sealed partial class ServerDocuments(GameHost host, ServerSetting setting, Func<bool> isOnline)
    : DocumentStore(host, () => setting.IsUsable && isOnline())
{
    static readonly TimeSpan RestAfterFailure = TimeSpan.FromSeconds(1);

    NpgsqlConnection? connection;
    volatile Refusal? refusal;

    /// <summary>How long the server may take to let the game in, or to answer one question.</summary>
    public int SecondsOfPatience { get; init; } = 4;

    /// <summary>Hears the server's universal time again and again, on the game's thread.</summary>
    public Action<DateTime>? TimeTold { get; init; }

    /// <summary>A connection that the server has dropped in the meantime must not cost the call.</summary>
    protected override void Connect()
    {
        if (connection != null && Answers(connection)) return;
        Close();
        // a line of calls doesn't wait for the same dead server one after the other
        if (refusal is var (known, since) && since.Elapsed < RestAfterFailure) throw known;
        try
        {
            connection = Open();
        }
        catch (Exception fault)
        {
            refusal = new(fault, Stopwatch.StartNew());
            throw;
        }
    }

    protected override StoredDocument? Find(string path)
    {
        using var command = Command("SELECT content, version FROM document WHERE path = $1", path);
        using var row = command.ExecuteReader();
        return row.Read() ? new(row.GetString(0), row.GetInt64(1)) : null;
    }

    /// <summary>
    /// Locks the paths and not the rows, since a document that doesn't exist yet has none; in order, so that two never wait for each other.
    /// </summary>
    protected override bool Together(IEnumerable<string> paths, Func<bool> work)
    {
        using var transaction = connection!.BeginTransaction();
        foreach (var path in paths.Distinct().Order(StringComparer.Ordinal))
            Run("SELECT pg_advisory_xact_lock(hashtextextended($1, 0))", path);
        var isDone = work();
        transaction.Commit();
        return isDone;
    }

    protected override void Put(string path, string text) =>
        Run("INSERT INTO document (path, content) VALUES ($1, $2) ON CONFLICT (path) DO UPDATE SET content = excluded.content", path, text);

    protected override void Remove(string path) => Run("SELECT delete_document($1)", path);

    protected override void Close()
    {
        connection?.Dispose();
        connection = null;
    }

    protected override string Describe(Exception fault) => $"The server {setting.Host}:{setting.Port} " + fault switch
    {
        PostgresException { SqlState: PostgresErrorCodes.InvalidPassword } => $"doesn't accept the password of {setting.Login}.",
        PostgresException { SqlState: PostgresErrorCodes.UndefinedTable } =>
            $"has no table of documents in {setting.Database}: run documents.sql there.",
        PostgresException refused => $"refuses: {refused.MessageText}",
        NpgsqlException { InnerException: TimeoutException } or TimeoutException => "doesn't answer.",
        NpgsqlException { InnerException: AuthenticationException } => "shows no certificate for its name that this machine trusts.",
        _ => $"can't be used: {fault.GetBaseException().Message.ReplaceLineEndings(" ")}",
    };

    NpgsqlConnection Open()
    {
        var opened = new NpgsqlConnection(setting.ToConnection(SecondsOfPatience).ToString());
        try
        {
            opened.Open();
            AskForTime(opened);
            return opened;
        }
        catch
        {
            opened.Dispose();
            throw;
        }
    }

    bool Answers(NpgsqlConnection connection)
    {
        try
        {
            AskForTime(connection);
            return true;
        }
        catch (Exception fault) when (fault is NpgsqlException or InvalidOperationException)
        {
            return false;
        }
    }

    void AskForTime(NpgsqlConnection connection)
    {
        using var question = new NpgsqlCommand("SELECT clock_timestamp()", connection);
        var time = (DateTime)question.ExecuteScalar()!;
        Host.Post(() => TimeTold?.Invoke(time));
    }

    void Run(string text, params string[] values)
    {
        using var command = Command(text, values);
        command.ExecuteNonQuery();
    }

    NpgsqlCommand Command(string text, params string[] values)
    {
        var command = new NpgsqlCommand(text, connection);
        foreach (var value in values) command.Parameters.Add(new() { Value = value });
        return command;
    }

    sealed record Refusal(Exception Fault, Stopwatch Since);
}

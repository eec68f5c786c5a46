using System.Net;
using System.Text.Json;
using System.Text.Json.Serialization;
using Npgsql;

namespace Velmora.Platform;

/// <summary>Which database server keeps the documents, and who the player is there. It has no place for a password.</summary>
[JsonUnmappedMemberHandling(JsonUnmappedMemberHandling.Disallow)]
public sealed record ServerSetting(string Host, string Database, string Login)
{
    public const string FileName = "server.json";

    /// <summary>There is a setting, but it can't be used: nothing is reached, rather than the wrong documents.</summary>
    static readonly ServerSetting Unusable = new("", "", "");

    public int Port { get; init; } = 5432;

    /// <summary>Unless it is given: none on this machine, else checked.</summary>
    public ServerEncryption? Encryption { get; init; }

    /// <summary>Whether simulated people fill the league and take up duels.</summary>
    public bool SimulatedPeople { get; init; } = true;

    /// <summary>The host is named in the log, so it must be no address with a password. The login is part of paths.</summary>
    [JsonIgnore]
    public bool IsUsable => Uri.CheckHostName(Host) != UriHostNameType.Unknown && Port is > 0 and <= ushort.MaxValue
        && !string.IsNullOrEmpty(Database) && !string.IsNullOrEmpty(Login) && !Login.Contains('/');

    bool IsOnThisMachine => Host == "localhost" || IPAddress.TryParse(Host, out var address) && IPAddress.IsLoopback(address);

    /// <summary>Null where the data folder has none.</summary>
    public static ServerSetting? Read(GameHost host)
    {
        var file = Path.Combine(host.Folder, FileName);
        if (!Path.Exists(file)) return null;
        string reason;
        try
        {
            if (JsonSerializer.Deserialize<ServerSetting>(File.ReadAllText(file)) is { IsUsable: true } setting) return setting;
            reason = "it needs a Host's plain name, a Database and a Login without a slash";
        }
        catch (JsonException fault)
        {
            // the message would quote what stands there, and that may be a password
            reason = $"line {fault.LineNumber + 1} is not understood";
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            reason = fault.Message;
        }
        host.Report($"{FileName} can't be used: {reason}. The game plays without its documents.");
        return Unusable;
    }

    /// <summary>The password comes from PostgreSQL's password file or variable.</summary>
    public NpgsqlConnectionStringBuilder ToConnection(int secondsOfPatience) => new()
    {
        Host = Host,
        Port = Port,
        Database = Database,
        Username = Login,
        SslMode = (Encryption ?? (IsOnThisMachine ? ServerEncryption.None : ServerEncryption.Checked)) switch
        {
            ServerEncryption.None => SslMode.Disable,
            ServerEncryption.Unchecked => SslMode.Require,
            _ => SslMode.VerifyFull,
        },
        GssEncryptionMode = GssEncryptionMode.Disable,
        Pooling = false,
        Timeout = secondsOfPatience,
        CommandTimeout = secondsOfPatience,
        CancellationTimeout = -1,
        // the server gives up too: a game that vanishes in mid-write would else keep its documents locked for hours
        Options = $"-c statement_timeout={secondsOfPatience}s -c idle_in_transaction_session_timeout={secondsOfPatience}s",
    };
}

[JsonConverter(typeof(JsonStringEnumConverter<ServerEncryption>))]
public enum ServerEncryption
{
    /// <summary>Encrypted, and the certificate must be the server's.</summary>
    Checked,

    /// <summary>Encrypted, whoever answers.</summary>
    Unchecked,

    None,
}

using System.Diagnostics;
using System.Net;
using System.Net.Sockets;
using Npgsql;

namespace Velmora.Tests;

/// <summary>These run only beside the server of <c>tools/server/trial</c>.</summary>
[Trait("Needs", "Server")]
public sealed partial class ServerDocumentTests() : DocumentTests(isDriven: false)
{
    static readonly ServerSetting Server = new("127.0.0.1", "velmora", "player1")
    {
        Port = int.Parse(Environment.GetEnvironmentVariable("VELMORA_SERVER_PORT") ?? "0"),
    };

    protected override int Crowd => 50;

    [Fact]
    public void ASaveIsItsOwnersAlone()
    {
        var save = FirebaseServiceUtil.AllModelDocumentPath("player1");
        Assert.True(Commit(DocumentChange.Set(save, Number(120))));
        var stranger = Open();
        Assert.Null(Read(save, stranger));
        Assert.False(Await<bool>(answer =>
            stranger.Commit([DocumentChange.Set(PathOf("a"), Number(1)), DocumentChange.Set(save, Number(1))], answer)));
        Assert.Null(Read(PathOf("a")));
        Await<bool>(answer => stranger.Commit([DocumentChange.Delete(save)], answer));

        using var byHand = ByHand("player2");
        Assert.Equal(0, new NpgsqlCommand("UPDATE document SET content = '{}' WHERE path LIKE 'AllUsers/player1/%'", byHand).ExecuteNonQuery());
        string[] attacks =
        [
            "DELETE FROM document", "TRUNCATE document", "UPDATE document SET path = 'PkGame/mine'", "SET ROLE player1",
            "BEGIN; LOCK TABLE document", // what else would keep everybody from reading
        ];
        foreach (var attack in attacks)
        {
            var refusal = Assert.Throws<PostgresException>(() => new NpgsqlCommand(attack, byHand).ExecuteNonQuery());
            Assert.Equal(PostgresErrorCodes.InsufficientPrivilege, refusal.SqlState);
        }
        Assert.Equal(120L, Read(save)!["Number"]);

        Assert.False(Commit(DocumentChange.Set("Elsewhere/a", Number(1))));
        Assert.False(Commit(DocumentChange.Set(PathOf("huge"), new Dictionary<string, object> { ["Text"] = new string('x', 1 << 20) })));
    }

    /// <summary>What a player makes under a name that the game uses would run in the others' sessions, or hand out old versions.</summary>
    [Fact]
    public void APlayerCanPutNothingInThePlaceOfTheServersOwn()
    {
        using var byHand = ByHand("player2");
        using var decoy = new NpgsqlCommand("CREATE FUNCTION hashtextextended(text, int) RETURNS bigint RETURN 1", byHand);
        Assert.Throws<PostgresException>(() => decoy.ExecuteNonQuery());

        new NpgsqlCommand("CREATE TEMP SEQUENCE document_version START -5 MINVALUE -5", byHand).ExecuteNonQuery();
        using var writing = new NpgsqlCommand($"INSERT INTO document VALUES ('{PathOf("a")}', '') RETURNING version", byHand);
        Assert.True((long)writing.ExecuteScalar()! > 0);
    }

    [Fact]
    public void AGameThatVanishesInMidWriteKeepsNobodyOut()
    {
        using var vanished = ByHand("player2", secondsOfPatience: 5);
        new NpgsqlCommand($"BEGIN; SELECT pg_advisory_xact_lock(hashtextextended('{PathOf("a")}', 0))", vanished).ExecuteNonQuery();
        Assert.True(Commit(DocumentChange.Set(PathOf("a"), Number(1))));
    }

    [Fact]
    public void AServerThatComesBackIsUsedAndHeardAgain()
    {
        var (duel, rival) = (PathOf("duel"), Open());
        object? heard = null;
        Commit(DocumentChange.Set(duel, Number(1)));
        Read(duel, rival);
        Documents.Listen(duel, values => heard = values?["Number"]);
        Host.PassUntil(() => heard is 1L);

        Control("stop");
        try
        {
            Assert.False(Commit(DocumentChange.Set(duel, Number(2))));
        }
        finally
        {
            Control("start");
        }
        // the rival never noticed that its connection was cut
        Assert.True(Await<bool>(answer => rival.Commit([DocumentChange.Set(duel, Number(3))], answer)));
        Host.PassUntil(() => heard is 3L);
        rival.Commit([DocumentChange.Set(duel, Number(4))]);
        Host.PassUntil(() => heard is 4L);
    }

    [Fact]
    public void WhatIsWrongIsSaidInOneLine()
    {
        using var mute = new TcpListener(IPAddress.Loopback, 0);
        mute.Start();
        (ServerSetting Setting, string Says)[] cases =
        [
            (Server with { Login = "forgetful" }, "doesn't accept the password of forgetful"),
            (Server with { Database = "unprepared" }, "has no table of documents"),
            (Server with { Port = ((IPEndPoint)mute.LocalEndpoint).Port }, "doesn't answer"),
            (Server with { Encryption = ServerEncryption.Checked }, "SSL"),
        ];
        foreach (var (setting, says) in cases)
        {
            Host.Reports.Clear();
            var store = Keep(new ServerDocuments(Host.Game, setting, () => true) { SecondsOfPatience = 2 });
            Assert.False(TryRead(PathOf("a"), store).Succeeded || TryRead(PathOf("b"), store).Succeeded);
            Host.PassUntil(() => !store.IsReachable);
            Assert.Contains(says, Assert.Single(Host.Reports));
            store.Dispose();
        }
    }

    protected override DocumentStore Make(int game) =>
        new ServerDocuments(Host.Game, Server with { Login = $"player{(game - 1) % 50 + 1}" }, () => IsOnline) { SecondsOfPatience = 30 };

    static NpgsqlConnection ByHand(string login, int secondsOfPatience = 30)
    {
        var connection = new NpgsqlConnection((Server with { Login = login }).ToConnection(secondsOfPatience).ToString());
        connection.Open();
        return connection;
    }

    static void Control(string command)
    {
        using var control = Process.Start(Path.Combine(Assets.FindContent(), "..", "tools", "server", "trial"), command);
        control.WaitForExit();
        Assert.Equal(0, control.ExitCode);
    }
}

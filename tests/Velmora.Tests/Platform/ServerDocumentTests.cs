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

        using var byHand = new NpgsqlConnection((Server with { Login = "player2" }).ToConnection(10).ToString());
        byHand.Open();
        foreach (var attack in new[] { "UPDATE document SET content = '{}'", "DELETE FROM document" })
            Assert.Equal(0, new NpgsqlCommand($"{attack} WHERE path LIKE 'AllUsers/player1/%'", byHand).ExecuteNonQuery());
        foreach (var attack in new[] { "TRUNCATE document", "UPDATE document SET path = 'PkGame/mine'", "SET ROLE player1" })
            Assert.Throws<PostgresException>(() => new NpgsqlCommand(attack, byHand).ExecuteNonQuery());
        Assert.Equal(120L, Read(save)!["Number"]);

        Assert.False(Commit(DocumentChange.Set("Elsewhere/a", Number(1))));
        Assert.False(Commit(DocumentChange.Set(PathOf("huge"), new Dictionary<string, object> { ["Text"] = new string('x', 1 << 20) })));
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
            Assert.Contains(says, Assert.Single(Host.Reports));
        }
    }

    protected override DocumentStore Make(int game) =>
        new ServerDocuments(Host.Game, Server with { Login = $"player{(game - 1) % 50 + 1}" }, () => IsOnline) { SecondsOfPatience = 30 };

    static void Control(string command)
    {
        using var control = Process.Start(Path.Combine(Assets.FindContent(), "..", "tools", "server", "trial"), command);
        control.WaitForExit();
        Assert.Equal(0, control.ExitCode);
    }
}

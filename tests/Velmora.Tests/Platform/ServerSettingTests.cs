using Npgsql;

namespace Velmora.Tests;

public class ServerSettingTests
{
    [Theory]
    [InlineData("no JSON")]
    [InlineData("null")]
    [InlineData("""{ "Host": "club.example", "Login": "ann" }""")]
    [InlineData("""{ "Host": "club.example", "Database": "velmora", "Login": "ann/Data" }""")]
    [InlineData("""{ "Host": "club.example", "Database": "velmora", "Login": "ann", "Password": "sesame" }""")]
    [InlineData("""{ "Host": "postgres://ann:sesame@club.example", "Database": "velmora", "Login": "ann" }""")]
    public void AnUnreadableSettingLeavesTheGameOfflineAndSignedIn(string text)
    {
        using var game = new StageDriver();
        File.WriteAllText(Path.Combine(game.Stage.DataFolder, ServerSetting.FileName), text);
        bool? succeeded = null;
        Outside.Documents.Read("PkGame/1", reading => succeeded = reading.Succeeded);
        Assert.True(SpinWait.SpinUntil(() => { game.AdvanceFrames(); return succeeded != null; }, TimeSpan.FromMinutes(1)));
        Assert.False(succeeded);
        Assert.False(Outside.ReachesOthers);
        Assert.True(Outside.SignIn.Accepts("whoever"));
        Assert.DoesNotContain(game.Lines, line => line.Text.Contains("sesame"));
        Assert.Single(game.Lines, line => line.Text.Contains(ServerSetting.FileName));
        Assert.False(File.Exists(Path.Combine(game.Stage.DataFolder, "documents.db")));
    }

    [Theory]
    [InlineData("ann", "ann")]
    [InlineData("ben", "")]
    public void OnlyTheLoginStaysSignedIn(string signedIn, string afterwards)
    {
        using var game = new StageDriver();
        File.WriteAllText(
            Path.Combine(game.Stage.DataFolder, ServerSetting.FileName),
            """{ "Host": "127.0.0.1", "Port": 1, "Database": "velmora", "Login": "ann", "SimulatedPeople": false }""");
        GameManager.PlayerData.UserID = signedIn;
        GameManager.Firebase.InitFirebaseApp();
        Assert.Equal(afterwards, GameManager.PlayerData.UserID);
        Assert.IsType<ServerDocuments>(Outside.Documents); // no simulated people stand in front of it
    }

    [Theory]
    [InlineData("localhost", null, SslMode.Disable)]
    [InlineData("::1", null, SslMode.Disable)]
    [InlineData("localhost,club.example", null, SslMode.VerifyFull)]
    [InlineData("club.example", null, SslMode.VerifyFull)]
    [InlineData("club.example", ServerEncryption.Unchecked, SslMode.Require)]
    public void BeyondThisMachineTheCertificateIsChecked(string host, ServerEncryption? encryption, SslMode mode) =>
        Assert.Equal(mode, new ServerSetting(host, "velmora", "ann") { Encryption = encryption }.ToConnection(1).SslMode);
}

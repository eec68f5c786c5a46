using System.Diagnostics;
using Velmora.Game.Duel;

namespace Velmora.Tests;

partial class ServerDocumentTests
{
    [Fact]
    public void TwoMachinesMeetInTheLeagueAndInADuelAndAThirdGetsTheFirstGameBack()
    {
        using var ann = new Contestant("Ann", Machine("first", "player48"));
        using var ben = new Contestant("Ben", Machine("second", "player49"));
        Contestant[] both = [ann, ben];

        ann.WinForLeague();
        PassUntil(() => ann.League.RankDatas.Count == 46, both);
        ben.WinForLeague();
        PassUntil(() => ben.League.RankDatas.Count == 47, both);
        ann.WinForLeague();
        PassUntil(() => ann.League.RankDatas.Count == 47, both);
        Assert.Contains(ann.League.RankDatas, member => member is { Name: "Ben", SerialNum: "0327_0169_47" });
        Assert.Contains(ben.League.RankDatas, member => member is { Name: "Ann", SerialNum: "0327_0169_46" });

        ann.Search();
        PassUntil(() => ann.Duel.Data.PlayerPosNum == 1, both);
        // a player who is alone would have got a simulated rival by now
        var later = ann.Driver.Stage.Clock.Now.AddSeconds(8);
        PassUntil(() => ann.Driver.Stage.Clock.Now > later, both);
        ben.Search();
        PassUntil(() => (ann.Duel, ben.Duel) is ({ IsActivityOpen: true, Rival.PlayerName: "Ben" }, { IsActivityOpen: true }), both);
        WinAndAgree(10, 10);

        Control("stop");
        try
        {
            ann.Duel.Win();
            PassUntil(() => ann.Driver.Lines.Any(line => line is { Level: LogLevel.Warning } && line.Text.Contains("127.0.0.1")), both);
            PassUntil(() => both.All(SeesOffline), both);
        }
        finally
        {
            Control("start");
        }
        PassUntil(() => !both.Any(SeesOffline), both);
        WinAndAgree(30, 20);

        var (annsCoins, bensCoins) = (ann.Coins, ben.Coins);
        foreach (var player in both) player.Skip(PkGameModel.Length);
        PassUntil(() => ann.Form<PkGameWinPanel>() != null && ben.Form<PkGameFailPanel>() != null, both);
        foreach (var player in both)
        {
            player.Driver.Advance(1);
            player.Game.Press("Continue");
        }
        Assert.Equal((annsCoins + 200, bensCoins), (ann.Coins, ben.Coins));
        ann.Collect();

        ann.Player.RecordSetPlayerName = true; // else the account's name takes its place
        SignIn(ann);
        PassUntil(() => ann.Driver.Shows("Your progress is saved!"), ann);

        using var fresh = new Contestant(null, Machine("third", "player48"));
        fresh.Game.ReachMap();
        SignIn(fresh);
        WaitFor<SyncAccountDataPanel>(fresh);
        fresh.Driver.Tap(fresh.Driver.Find("Account.Cloud").Find("Keep")!);
        PassUntil(() => fresh.Player.NowLevel == 40, fresh);
        Assert.Equal(("Ann", annsCoins + 200), (fresh.Player.PlayerName, fresh.Coins));

        void WinAndAgree(int anns, int bens)
        {
            foreach (var player in both) player.Duel.Win();
            PassUntil(() => (ben.Duel.Rival.ItemNum, ann.Duel.Rival.ItemNum) == (anns, bens), both);
        }
    }

    [Fact]
    public void WithoutSimulatedPeopleTheRealOnesMeetInAGroupAndADuelOfTheirOwn()
    {
        const string wish = """, "SimulatedPeople": false""";
        var weekBefore = Contestant.Saturday.AddDays(-7); // with documents of its own
        using var ann = new Contestant("Ann", Machine("first", "player46", wish), weekBefore);
        using var ben = new Contestant("Ben", Machine("second", "player47", wish), weekBefore);
        Contestant[] both = [ann, ben];

        ann.WinForLeague();
        PassUntil(() => ann.League is { HasPlace: true, Rank: 1 }, both);
        ben.WinForLeague(2);
        PassUntil(() => ben.League.RankDatas.Count == 2, both);
        Assert.Equal(("0325_0001_01", "0325_0001_02"), (ann.League.SerialNum, ben.League.SerialNum));

        ann.Search();
        PassUntil(() => ann.Duel.IsActivityOpen, both);
        Assert.True(ann.Duel.IsNoNetwork);
        ben.Search();
        PassUntil(() => (ann.Duel.Rival.PlayerName, ben.Duel.Rival.PlayerName) is ("Ben", "Ann"), both);
        ann.Duel.Win();
        PassUntil(() => ben.Duel.Rival.ItemNum == 10, both);
    }

    /// <summary>A computer on which two systems take turns is often wrong by its distance from Greenwich.</summary>
    [Theory]
    [InlineData(1, 2)]
    [InlineData(-1, 3)]
    public void PlayersWhoseClocksAreAnHourApartMeetInADuelToo(int hours, int weeksBefore)
    {
        var noon = Contestant.Saturday.AddDays(-7 * weeksBefore); // with documents of its own
        using var ann = new Contestant("Ann", Machine("first", "player44"), noon);
        using var ben = new Contestant("Ben", Machine("second", "player45"), noon.AddHours(hours));
        Contestant[] both = [ann, ben];
        foreach (var player in both) player.WinForLeague();
        PassUntil(() => both.All(player => player.League.HasPlace), both); // the server has answered
        ann.Search();
        PassUntil(() => ann.Duel.IsActivityOpen, both);
        ben.Search();
        PassUntil(() => ann.Duel.Rival != PkGamePlayerData.Nobody && ben.Duel.Rival != PkGamePlayerData.Nobody, both);
        Assert.Equal(("Ben", "Ann"), (ann.Duel.Rival.PlayerName, ben.Duel.Rival.PlayerName));
    }

    /// <summary>With nobody to meet, every duel would be won, and double its fee.</summary>
    [Fact]
    public void AGameThatTheServerRefusesIsOfflineForLeagueDuelAndAccount()
    {
        using var player = new Contestant("Ann", Machine("first", "forgetful"));
        PassUntil(() => SeesOffline(player), player);
        player.Enter<PkGameEntrance>();
        Assert.Null(player.Form<PkGameStartPanel>());
        GameManager.UI.ShowUIForm(nameof(SignInPanel));
        player.Game.Press("Google_Btn");
        PassUntil(() => player.Driver.Shows("internet connection and try again"), player);
        Assert.Single(player.Driver.Lines, line => line.Text.Contains("127.0.0.1"));
    }

    static bool SeesOffline(Contestant player) => player.Driver.Shows("Offline");

    static void SignIn(Contestant player)
    {
        player.Driver.AdvanceFrames();
        GameManager.UI.ShowUIForm(nameof(SignInPanel));
        player.Game.Press("Google_Btn");
        WaitFor<AccountChooserPanel>(player);
        player.Game.Press("Account");
        player.Game.Press("Continue_Btn", wait: 0);
    }

    static void WaitFor<T>(Contestant player) where T : UIForm
    {
        PassUntil(() => player.Form<T>() != null, player);
        player.Driver.Advance(1);
    }

    /// <summary>The server answers by the real clock, so the games' time mustn't run far ahead of it.</summary>
    static void PassUntil(Func<bool> condition, params Contestant[] players)
    {
        for (var waiting = Stopwatch.StartNew(); !condition(); Thread.Sleep(8))
        {
            Assert.True(waiting.Elapsed.TotalMinutes < 1, $"It never came true: {string.Join('\n', players[0].Driver.Lines.TakeLast(5))}");
            foreach (var player in players) player.Driver.AdvanceFrames();
        }
    }

    /// <summary>A data folder of its own, which knows nothing but the server and a login.</summary>
    string Machine(string name, string login, string wish = "")
    {
        var folder = Directory.CreateDirectory(Path.Combine(Host.Folder, name)).FullName;
        File.WriteAllText(
            Path.Combine(folder, ServerSetting.FileName),
            $$"""{ "Host": "{{Server.Host}}", "Port": {{Server.Port}}, "Database": "{{Server.Database}}", "Login": "{{login}}"{{wish}} }""");
        return folder;
    }
}

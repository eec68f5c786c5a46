/*
 * Checks the remote settings and the events of GameManager.Firebase in a fresh game. Once
 * InitFirebaseApp has run and frames have passed, a value comes from remote-settings.json if it
 * can be read as the type asked for, then from the game's own values, then from the caller's
 * default. Events are read back from the local analytics, the local attribution and events.log.
 */
namespace Velmora.Tests;

public sealed class FirebaseTests : IDisposable
{
    readonly StageDriver game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void RemoteSettingsGoFromTheFileToOursToTheCallers()
    {
        // The comment and the trailing comma are not strict JSON and must be tolerated.
        File.WriteAllText(Path.Combine(game.Stage.DataFolder, "remote-settings.json"), """
            {
                // tried out by hand
                "Bg_Music_Volume": 55, "ShowRateLevel": "12", "Is_Turn_Off_Hint": "perhaps",
            }
            """);
        var firebase = GameManager.Firebase;
        Assert.False(firebase.GetBool("Is_Can_Open_Pk_Game", false));

        firebase.InitFirebaseApp();
        game.AdvanceFrames(2);
        Assert.True(firebase.IsFetchRemoteConfig);
        Assert.True(firebase.GetBool("Is_Can_Open_Pk_Game", false));
        Assert.Equal(55.0, firebase.GetDouble("Bg_Music_Volume", 30));
        Assert.Equal(12, firebase.GetLong("ShowRateLevel", 10));
        Assert.Equal((true, false), (firebase.GetBool("Is_Turn_Off_Hint", true), firebase.GetBool("Is_Turn_Off_Hint", false)));
        // The first default given for an unknown key sticks: asking again with 4 still yields 3.
        Assert.Equal((3, 3), (firebase.GetLong("Unknown", 3), firebase.GetLong("Unknown", 4)));
    }

    [Fact]
    public void AFileThatCannotBeReadLeavesOurValues()
    {
        File.WriteAllText(Path.Combine(game.Stage.DataFolder, "remote-settings.json"), "{ \"Bg_Music_Volume\": ");
        GameManager.Firebase.InitFirebaseApp();
        game.AdvanceFrames(2);
        // The caller offers 1, so 30 can only be the game's own value.
        Assert.Equal(30, GameManager.Firebase.GetLong("Bg_Music_Volume", 1));
        Assert.Contains(game.Lines, line => line.Text.Contains("remote-settings.json"));
    }

    [Fact]
    public void EventsAreTakenDownFromTheStartOfTheServices()
    {
        var firebase = GameManager.Firebase;
        firebase.RecordMessageByEvent("Too_Early");
        GameManager.AppsFlyer.Init();
        firebase.InitFirebaseApp();
        // The first shortage is recorded twice, once under the extra FirstTime name; the second
        // only once.
        firebase.RecordCoinNotEnough(CoinWay.Prop, 7);
        firebase.RecordCoinNotEnough(CoinWay.Prop, 8);
        firebase.RecordMessageByEventSelectContent("menu", "");
        // The amount is in millionths: 2,500,000 becomes 2.5.
        firebase.RecordOnPaidEvent("NativeRewardedAd", 2_500_000L, "USD", "Precise", "unit", "adapter");
        firebase.RecordOnPaidEvent("BannerAd", 1L, "EUR", "Precise", "unit", "adapter");

        var events = ((LocalAnalytics)Outside.Analytics).Events;
        Assert.Equal(
            ["app_open", "Coin_Not_Enough_FirstTime", "Coin_Not_Enough", "Coin_Not_Enough", "select_content",
                "OnPaidEvent", "ad_impression", "ad_impression_rv", "OnPaidEvent", "ad_impression"],
            events.Select(e => e.Name));
        Assert.Equal((8, 2.5), (events[3]["Level"], events[7]["value"]));
        // The empty second argument is left out of the event.
        Assert.Single(events[4].Parameters);
        Assert.Equal(["USD", "EUR"], ((LocalAnalytics)Outside.Attribution).Events.Select(e => e["currency"]));
        Assert.Contains("Coin_Not_Enough WayIndex=2 Level=8", File.ReadAllText(Path.Combine(game.Stage.DataFolder, "events.log")));
    }
}

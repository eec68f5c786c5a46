/*
 * Tests how map buttons react to taps, pauses, locks and a lost connection. Entrance writes what
 * it is told into Heard, so a test can check both the calls and their order. Some tests show the
 * buttons in the small form Map, others in the real top panel through ShowHud. The connection is
 * switched through one LocalNetwork that the constructor hands to Outside.
 */
using Velmora.Game.Map;

namespace Velmora.Tests;

/// <summary>What a tap on a feature's map button does with and without a connection.</summary>
public sealed class EntranceTests : IDisposable
{
    readonly FormStage game = new();
    readonly LocalNetwork network = new();

    /// <summary>
    /// Field initialisers run before this body, so the stage already exists when the network is put
    /// in place, and no form has been shown yet.
    /// </summary>
    public EntranceTests() => Outside.Network = network;

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Records the callbacks instead of opening anything, and opens the protected methods of
    /// EntranceUIForm to the tests.
    /// </summary>
    class Entrance() : EntranceUIForm("Trophy", "Things[trophy]", Skin.Violet)
    {
        public List<string> Heard { get; } = [];

        public override void OnButtonClick() => Heard.Add("open");

        protected override void OnOffline() => Heard.Add("offline");

        protected override void OnOnline() => Heard.Add("online");

        public void Tell(int level) => ShowUnlockPromptBox(level);

        public void CountTo(DateTime end) => ShowTime(end, () => Heard.Add("over"));

        public void Say(string text) => ShowCaption(text);

        public void BeQuiet() => HideUnlockPromptBox();
    }

    sealed class NetworkEntrance : Entrance
    {
        /// <summary>
        /// The one difference from Entrance: without a connection this button refuses taps.
        /// </summary>
        protected override bool OfflineAffected => true;
    }

    /// <summary>A form beside the others, as the map holds it.</summary>
    sealed class Map : CenterForm
    {
        public Entrance Free { get; }

        public Entrance Net { get; }

        public Map() => Children = [Free = new Entrance { X = -200 }, Net = new NetworkEntrance { X = 200 }];
    }

    [Fact]
    public void WithoutAConnectionOnlyWhatNeedsItAsksForOne()
    {
        var map = game.Show<Map>();
        Tap(map.Free, map.Net);
        Assert.Equal(["open"], map.Free.Heard);
        // The button hears that it is online before its first tap opens anything.
        Assert.Equal(["online", "open"], map.Net.Heard);

        network.IsReachable = false;
        Tap(map.Free, map.Net); // before anything has noticed
        Assert.Equal(["open", "open"], map.Free.Heard);
        // The tap looks at the network itself: it brings "offline" and no second "open".
        Assert.Equal(["online", "open", "offline"], map.Net.Heard);
        Assert.True(game.Driver.Shows("PersonRank.Please check your internet connection") && game.Driver.Shows("Common.Offline"));

        network.IsReachable = true;
        Tap(map.Net); // at once, without waiting for the next look at the network
        Assert.Equal(["online", "open", "offline", "online", "open"], map.Net.Heard);
        Assert.False(game.Driver.Shows("Common.Offline"));
    }

    [Fact]
    public void TheNetworkIsLookedAtOnceASecondAndTheRemoteSwitchLiftsTheRule()
    {
        network.IsReachable = false;
        var map = game.Show<Map>();
        // Showing the form is enough for the first look. No time has to pass.
        Assert.Equal(["offline"], map.Net.Heard);
        network.IsReachable = true;
        // A little more than the second between two looks, so one is sure to have happened.
        game.Driver.Advance(1.2f);
        Assert.Equal(["offline", "online"], map.Net.Heard);

        network.IsReachable = false;
        game.Driver.Advance(1.2f);
        // The remote settings are read from this file, so it must be written before
        // InitFirebaseApp is called.
        File.WriteAllText(
            Path.Combine(game.Driver.Stage.DataFolder, "remote-settings.json"),
            $$"""{ "{{Constant.RemoteConfig.Enable_Offline_Restrictions}}": false }""");
        GameManager.Firebase.InitFirebaseApp(); // the settings come after the map
        game.Driver.Advance(1.2f);
        Assert.False(game.Driver.Shows("Common.Offline"));
        Tap(map.Net);
        // The network is still unreachable here. The last "online" and "open" come from the switch
        // having lifted the rule.
        Assert.Equal(["offline", "online", "offline", "online", "open"], map.Net.Heard);
    }

    [Fact]
    public void APausedEntranceTakesNoTapsAndItsPlaceIsItsOwn()
    {
        var map = game.Show<Map>();
        map.Free.EntranceBtn.OnClick(game.Driver.Stage.Input.Pointer); // its lock must not end the pause
        map.Free.OnPause();
        Tap(map.Free);
        // Neither the direct click before the pause nor the tap during it has opened anything.
        Assert.Empty(map.Free.Heard);
        map.Free.OnResume();
        Tap(map.Free);
        Assert.Equal(["open"], map.Free.Heard);
        // Free is the first child of Map, and neither the pause nor the click may move it.
        Assert.Equal(0, map.Free.SiblingIndex);

        map.Free.OnLocked();
        Assert.True(map.Free.IsLocked);
        map.Free.OnUnlocked();
        Assert.False(map.Free.IsLocked);
    }

    [Fact]
    public void TheMapSaysWhichLevelOpensALockedOne()
    {
        var entrance = game.Driver.Stage.Root.Add(new Entrance());
        entrance.Tell(40); // without a map nobody says it
        ShowHud();
        entrance.Tell(40);
        game.Driver.Advance(0.5f);
        Assert.True(game.Driver.Shows("Unlocks at level 40"));
        entrance.BeQuiet();
        game.Driver.AdvanceFrames(1);
        Assert.False(game.Driver.Shows("Unlocks at level 40"));
    }

    /// <summary>
    /// A button that hides itself once it is set up, after the base has run, as a feature that is
    /// not open yet would.
    /// </summary>
    sealed class GatedEntrance : Entrance
    {
        public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
        {
            base.OnInit(group, completeAction, userData);
            Active = false;
        }
    }

    sealed class Page : CenterForm;

    [Fact]
    public void InTheHudAnEntranceKeepsItsOwnVisibilityAndItsTaps()
    {
        var (gated, open) = (new GatedEntrance(), new Entrance());
        ShowHud(gated, open);
        Assert.False(gated.Active);

        // This refresh reaches the buttons in the panel. It must neither show the gated one nor
        // leave the other deaf to taps.
        GameManager.UI.RefreshUIByFirebaseLogin();
        game.Driver.Advance(1);
        Tap(open);
        Assert.False(gated.Active);
        Assert.Equal(["open"], open.Heard);
    }

    [Fact]
    public void ItsCountdownEndsAfterAPageAndBehindACaption()
    {
        var entrance = new Entrance();
        ShowHud(entrance);
        entrance.CountTo(game.Driver.Stage.Clock.Now.AddSeconds(3));
        // Opens a page above the panel and closes it at once. The countdown has to survive being
        // covered.
        GameManager.UI.HideUIForm(game.Show<Page>());
        // The caption takes the place of the clock, but the end must still be told, and just once.
        entrance.Say("Common.Full");
        game.Driver.Advance(4);
        Assert.Equal(["over"], entrance.Heard);
    }

    void ShowHud(params Entrance[] entrances)
    {
        // The panel is built from the catalogue when the map opens, so the entry has to be in
        // place before StartGame.
        FormCatalog.Instance.Add(nameof(MapTopPanelManager), () => new MapTopPanelManager(entrances));
        GameManager.PlayerData.NowLevel = 2;
        GameManager.StartGame();
        game.Driver.AdvanceUntil(() => LevelGame.IsOnMap);
    }

    void Tap(params Entrance[] entrances)
    {
        foreach (var entrance in entrances)
        {
            // Taps by position, so the input has to find the button as it would for a finger. The
            // short wait lets one tap take effect before the next.
            game.Driver.Tap(entrance.CanvasPosition);
            game.Driver.Advance(0.1f);
        }
    }
}

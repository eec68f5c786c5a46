/*
 * Works the settings page of a player at level 21 by taps and keys, and compares what the page
 * shows with what the player's data holds. Most tests open it with Setting_Btn and go on to a page
 * above it, such as the portraits, the languages or the sign-in. Pages lie over one another, so a
 * test has to close the upper one, by Escape or its button, before it can press what is below.
 */
using Velmora.Game.Ads;
using Velmora.Game.Decoration;
using Velmora.Game.Map;

namespace Velmora.Tests;

public sealed class SettingsTests() : MapGame(level: 21)
{
    [Fact]
    public void SwitchesStoreAtOnceAndShowWhatIsStored()
    {
        string[] switches = ["Settings.Music", "Settings.Sound", "Settings.Vibration", "Settings.Hints", "Settings.Notifications"];
        // Known values first: each press flips a switch, so the outcome depends on where it stood.
        Player.MusicMuted = Player.AudioMuted = Player.ShakeMuted = Player.TurnOffTips = Player.NotificationForbidden = false;
        game.Press("Setting_Btn");
        foreach (var name in switches) game.Press(name);
        Assert.True(Player is { MusicMuted: true, AudioMuted: true, ShakeMuted: true, TurnOffTips: true, NotificationForbidden: true });
        Driver.Escape();
        // The stored flags say what is off, the switches what is on. Clearing ShakeMuted while the
        // page is closed must therefore turn on the third switch alone when it opens again.
        Player.ShakeMuted = false;
        game.Press("Setting_Btn");
        Assert.Equal([false, false, true, false, false], switches.Select(name => ((SwitchButton)Driver.Find(name)).IsOn));
    }

    /// <summary>
    /// Three taps on one spot: the first closes the panel, the second, 0.1 seconds later, must be
    /// swallowed, and the third, after a full second, opens the settings. The third proves that the
    /// cross really lies above the gear; without it the test would pass on any empty spot.
    /// </summary>
    [Fact]
    public void ADoubleTapOnTheCrossAboveTheGearOpensNoSettings()
    {
        GameManager.UI.ShowUIForm(nameof(ChangeImagePanel));
        Driver.Advance(1);
        var cross = Driver.Find(nameof(ChangeImagePanel)).Find<CloseButton>()!;
        var place = cross.ToCanvas(cross.BoxCenter);
        Driver.Tap(place);
        Driver.Advance(0.1f);
        Driver.Tap(place);
        Driver.Advance(1);
        Assert.Null(GameManager.UI.GetUIForm<MapSettingMenuPanel>());
        Driver.Tap(place);
        Driver.Advance(1);
        Assert.NotNull(GameManager.UI.GetUIForm<MapSettingMenuPanel>());
    }

    /// <summary>
    /// Thirteen characters are cut to twelve. Spaces, a zero-width space and a Hangul filler show
    /// nothing, so such a name is refused and the old one stays, in the field as well.
    /// </summary>
    [Theory]
    [InlineData("Marigold", "Marigold")]
    [InlineData("一二三四五六七八九十百千万", "一二三四五六七八九十百千")]
    [InlineData("   ", "Before")]
    [InlineData("\u200B", "Before")]
    [InlineData("\u3164", "Before")]
    public void ANameHasOneToTwelveLetters(string typed, string kept)
    {
        Player.PlayerName = "Before";
        game.Press("Setting_Btn");
        game.Press("ChangeName_Btn");
        // Selects the old name so that the typed one replaces it and isn't added to it.
        Driver.Press(Key.A, control: true);
        Driver.Type(typed);
        Driver.Press(Key.Enter);
        Assert.Equal((kept, kept), (Player.PlayerName, ((TextField)Driver.Find("PlayerName_Input")).Text));
        // The mark of a chosen name may be set only when one was accepted; a refused name leaves
        // it unset.
        Assert.Equal(kept != "Before", Player.RecordSetPlayerName);
    }

    [Fact]
    public void ANewPortraitIsStoredOnceAndShownInTheSettings()
    {
        Player.HeadPortrait = 1;
        game.Press("Setting_Btn");
        var changes = 0;
        // Counts the events of this one type from here on. A single one shows that picking a
        // portrait and confirming it with OK don't both store it.
        GameManager.Event.Subscribe(CommonEventArgs.EventId, (_, args) =>
            changes += args is CommonEventArgs { Type: CommonEventType.ChangeHeadPortrait } ? 1 : 0);
        game.Press("ChangeHeadPortrait_Btn");
        game.Press("Portrait7");
        game.Press("OK");
        var settings = GameManager.UI.GetUIForm<MapSettingMenuPanel>()!;
        Assert.Equal((1, 1, "HeadPortrait_7_7"), (changes, LevelGame.Reports("Edit_Avatar_Count"), settings.Find<HeadPortrait>()!.Key));
        var goal = GameManager.Objective.GetData(1101, isAllTime: true)!;
        Assert.Equal((ObjectiveType.Change_Avatar, 1), (goal.Type, GameManager.Objective.GetObjectiveProgress(goal, true)));
        Assert.False(settings.Find("PortraitRedPoint")!.Active);
    }

    /// <summary>
    /// Enter is never pressed, so closing the page itself has to store the name, whether by Escape
    /// or by the cross.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ANameThatIsStillBeingTypedIsKeptWhenTheSettingsClose(bool byKey)
    {
        game.Press("Setting_Btn");
        game.Press("ChangeName_Btn");
        Driver.Press(Key.A, control: true);
        Driver.Type("Marigold");
        if (byKey) Driver.Escape();
        else game.Press("Close");
        Driver.Advance(0.5f);
        Assert.Equal("Marigold", Player.PlayerName);
    }

    /// <summary>
    /// Consent is given first so that the later refusal has something to overturn; the button must
    /// remain for another change of mind.
    /// </summary>
    [Fact]
    public void TheAnswerAboutAdvertsCanBeChanged()
    {
        AdvertTheatre.Open();
        GameManager.Ads.RequestAds();
        game.Press("ConsentYes");
        game.Press("Setting_Btn");
        game.Press("PrivacyOptionsBtn");
        game.Press("ConsentNo");
        Assert.Equal(("0", true), (AdvertTheatre.Instance.Purposes, Driver.Find("PrivacyOptionsBtn").ActiveInTree));
    }

    [Fact]
    public void ALanguageHoldsAtOnce()
    {
        game.Press("Setting_Btn");
        game.Press("Language_Btn");
        // The page was built in the former language, so finding German words on it after the
        // language list has closed shows that open pages change their text too.
        game.Press(nameof(Language.German), wait: 1);
        Driver.Escape();
        Driver.Advance(0.5f);
        Assert.Equal("German", Player.Language);
        Assert.True(Driver.Shows("Einstellungen") && Driver.Shows("Deutsch"));
    }

    /// <summary>
    /// Level 21 brings no guide and level 22 does. Once an account is set, the guide stays away and
    /// the account button leads to the connected account.
    /// </summary>
    [Fact]
    public void FromLevelTwentyTwoOnThePlayerIsLedToSavingOnce()
    {
        Assert.False(OpensWithGuide());
        Driver.Escape();
        Player.NowLevel = 22;
        GameManager.UI.RefreshUIByFirebaseLogin();
        Assert.True(OpensWithGuide());
        game.Press("SaveData_Btn");
        Assert.True(IsOpen<SignInPanel>());
        (Player.UserID, Player.LoginSdkName) = ("somebody", LoginType.Google);
        // The account is filled in while the sign-in page is still open, so that the settings find
        // it when they come back to the front.
        Driver.Escape();
        Driver.Advance(0.5f);
        Assert.False(IsOpen<CommonGuideMenu>());
        game.Press("Account_Btn");
        Assert.True(IsOpen<ConnectAccountPanel>());

        // Presses the gear each time it is called, so the settings must be closed before.
        bool OpensWithGuide()
        {
            game.Press("Setting_Btn");
            return IsOpen<CommonGuideMenu>();
        }
    }

    [Fact]
    public void TheSmallPrintIsInThePlayersLanguageAndTheMailHasNoBareSpaces()
    {
        game.Press("Setting_Btn");
        game.Press("Email_Btn");
        var desktop = (NoDesktop)Driver.Stage.Desktop;
        var mail = Assert.Single(desktop.OpenedLinks);
        // The pattern allows neither a space nor a plus in the body: in a mailto link a plus stays
        // a plus, so spaces have to be written as %20.
        Assert.Matches(@"^mailto:[^?]+\?subject=Velmora%21%20Support%20Request&body=[^ +]+English%0A$", mail);

        // When the desktop can't open links, the bare address goes to the clipboard and a message
        // names it.
        desktop.OpensLinks = false;
        game.Press("Email_Btn");
        Assert.Matches(@"^[^@ ]+@[^@ ]+$", desktop.Clipboard);
        Assert.True(Driver.Shows($"Address copied: {desktop.Clipboard}"));

        game.Press("Language_Btn");
        game.Press(nameof(Language.German), wait: 1);
        Driver.Escape();
        game.Press("Service_Btn");
        Assert.True(Driver.Shows("Velmora! ist ein Spiel. Du darfst es so lange und so oft spielen, wie du magst."));
        game.Press("OK");
        game.Press("Policy_Btn");
        Assert.True(IsOpen<PrivacyPanel>());
    }
}

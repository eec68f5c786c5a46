/*
 * Lets a signed-in player save to the cloud, sign out or go on to deleting the account; a second
 * popup asks before the sign-out and then closes both. Saving runs under LoadingMenu, and its
 * result and its time-out both arrive in Tell, which hides that menu and reports. The provider's
 * name is read at each opening, not when the popups are built.
 */
namespace Velmora.Game.Data;

/// <summary>What a signed-in player can do with their account.</summary>
public sealed class ConnectAccountPanel : PopupMenuForm
{
    const float SecondsToSave = 15;

    readonly AccountWindow window;
    readonly LocalDataPanelManager localData = new();

    public ConnectAccountPanel() => Children =
    [
        new Backdrop { Clicked = HideSelf },
        window = new AccountWindow(
            "Settings.Account", "Things[cloud]", "Account.Signed in with {0}", localData, Velvet.Normal,
            new CandyButton(600, 144, Skin.Green, "Account.Save now") { Name = "GameSync_Btn", Clicked = SaveNow },
            new CandyButton(600, 144, Skin.Blue, "Account.Sign out")
            {
                Name = "Quit_Btn", Clicked = () => GameManager.UI.ShowUIForm(nameof(SaveYourDataPanel)),
            },
            new CandyButton(600, 144, Skin.Red, "Account.Delete")
            {
                Name = "DeleteAccount_Btn", Clicked = () => GameManager.UI.ShowUIForm(nameof(DeleteAccountPanel)),
            })
        { Closed = HideSelf },
    ];

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        var provider = $"Settings.{GameManager.PlayerData.LoginSdkName}";
        window.Ribbon!.Text = provider;
        // The ribbon is given the key itself, while the text's {0} is filled with the words looked
        // up for it.
        window.Text.SetParameterValue("0", GameManager.Localization.GetString(provider));
        // The panel is built once but can be opened often, so its data view is set up again each
        // time.
        localData.OnInit(true);
        base.OnInit(group, completeAction, userData);
    }

    /// <summary>
    /// The save starts only when the menu has been shown, and after the time-out action is set, so
    /// that even an immediate result finds a menu to hide.
    /// </summary>
    static void SaveNow() => GameManager.UI.ShowUIForm(nameof(LoadingMenu), form =>
    {
        ((LoadingMenu)form).SetTimeOutAction(() => Tell(CloudSaveResult.Unreachable));
        FirebaseServiceUtil.SaveToServiceInOneDoc(Tell);
    }, userData: SecondsToSave);

    /// <summary>Where the cloud has another game, the player is asked for their choice already.</summary>
    static void Tell(CloudSaveResult result)
    {
        // Comes first, as the menu must go whatever the result. Then Done and Malformed have their
        // own hints, OtherCopy stays silent, and all other results are told as unreachable.
        GameManager.UI.HideUIForm(nameof(LoadingMenu));
        if (result == CloudSaveResult.Done) GameManager.UI.ShowWeakHint("Settings.Data sync successful!", Vector2.Zero);
        else if (result == CloudSaveResult.Malformed) GameManager.UI.ShowWeakHint("Account.Read failed");
        else if (result != CloudSaveResult.OtherCopy) FirebaseServiceUtil.TellUnreachable();
    }
}

/// <summary>Asks before the player signs out.</summary>
public sealed class SaveYourDataPanel : PopupMenuForm
{
    readonly AccountWindow window;

    public SaveYourDataPanel() => Children =
    [
        new Backdrop { Clicked = HideSelf },
        window = new AccountWindow(
            "Settings.Account", "Things[waving-hand]", "Account.Sign out text",
            new CandyButton(360, 144, Skin.Red, "Account.Sign out") { Name = "Yes_Btn", Clicked = SignOut },
            new CandyButton(360, 144, Skin.Green, "Common.Cancel") { Name = "No_Btn", Clicked = HideSelf })
        { Closed = HideSelf },
    ];

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        // Set at each opening, since the next sign-in may be with another provider.
        window.Ribbon!.Text = $"Settings.Log out from {GameManager.PlayerData.LoginSdkName}?";
        base.OnInit(group, completeAction, userData);
    }

    void SignOut()
    {
        // Both popups close afterwards, because the one beneath still describes the account that
        // was just left.
        GameManager.Firebase.SignOut();
        HideSelf();
        GameManager.UI.HideUIForm(nameof(ConnectAccountPanel));
    }
}

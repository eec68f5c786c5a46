namespace Velmora.Game.Data;

/// <summary>The player has signed in. Whichever way they leave, the account's saved game is looked for.</summary>
public sealed class SuccessSaveDataPanel : PopupMenuForm, ICustomOnEscapeBtnClicked
{
    readonly AccountWindow window;
    bool isLooking;

    public SuccessSaveDataPanel() => Children =
    [
        new Backdrop(),
        window = new AccountWindow(
            "Settings.Account",
            "Things[party-popper]",
            "Account.Signed in text",
            new CandyButton(600, 144, Skin.Green, "Common.Continue") { Name = "Continue_Btn", Clicked = LookForSavedGame })
        { Closed = LookForSavedGame },
    ];

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        window.Ribbon!.Text = $"Settings.{GameManager.PlayerData.LoginSdkName}";
        base.OnInit(group, completeAction, userData);
    }

    public void OnEscapeBtnClicked() => LookForSavedGame();

    /// <summary>The wait is shown for a while only: who then asks once more is shown it again, and gets the one answer.</summary>
    void LookForSavedGame() => GameManager.UI.ShowUIForm(nameof(LoadingMenu), _ =>
    {
        if (isLooking) return;
        isLooking = true;
        FirebaseServiceUtil.GetDataFromServiceInOneDoc(Offer, OnNothingRead);
    });

    void Offer(CloudSaveSummary server, CloudSaveSummary device, Action useServer, Action useDevice)
    {
        HideWaiting();
        FirebaseServiceUtil.AskPlayer(server, device, useServer, useDevice);
    }

    /// <summary>
    /// Only where the account surely has no game yet, this one becomes it. A game that couldn't be read must not be lost to a new one.
    /// </summary>
    void OnNothingRead(CloudSaveResult reason)
    {
        HideWaiting();
        if (reason == CloudSaveResult.NoCopy) FirebaseServiceUtil.SaveToServiceInOneDoc(TellSaved);
        else if (reason == CloudSaveResult.Unreachable) FirebaseServiceUtil.TellUnreachable(LookForSavedGame);
        else if (reason == CloudSaveResult.Malformed) GameManager.UI.ShowWeakHint("Account.Read failed");
    }

    void TellSaved(CloudSaveResult result)
    {
        if (result == CloudSaveResult.Done) GameManager.UI.ShowWeakHint("Settings.Data sync successful!", Vector2.Zero);
        else OnNothingRead(result);
    }

    void HideWaiting()
    {
        isLooking = false;
        GameManager.UI.HideUIForm(nameof(SuccessSaveDataPanel));
        GameManager.UI.HideUIForm(nameof(LoadingMenu));
    }
}

/// <summary>The cloud can't be reached. The user data may be an action that tries again.</summary>
public sealed class ConnectionLostPanel : PopupMenuForm
{
    readonly CandyButton button;
    Action? action;

    public ConnectionLostPanel() => Children =
    [
        new Backdrop { Clicked = HideSelf },
        new AccountWindow(
            "Connection.Lost",
            "Things[satellite-antenna]",
            "Connection.Check it and try again",
            button = new CandyButton(600, 144, Skin.Green) { Name = "Play_Btn", Clicked = TryAgain })
        { Closed = HideSelf },
    ];

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        action = userData as Action;
        button.Text = action == null ? "Common.OK" : "Common.Retry";
        base.OnInit(group, completeAction, userData);
    }

    void TryAgain()
    {
        var retry = action;
        HideSelf();
        EngineUtility.InvokeSafely(retry);
    }
}

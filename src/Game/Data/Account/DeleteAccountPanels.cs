/*
 * Three popups in a row delete a signed-in player's account, each opening the next and hiding
 * itself once that one is shown. The second keeps its button shut until the word is typed; the
 * third deletes, first in the cloud, then on this device, and quits the game. Nothing is deleted
 * before that last button, and backing out hides only the popup in front. ConfirmField, the field
 * for the word, also serves DeleteAccountMenu.
 */
namespace Velmora.Game.Data;

// the way to delete an account: what will be gone, a word to type, the last question

public sealed class DeleteAccountPanel : PopupMenuForm
{
    readonly LocalDataPanelManager localData = new();

    public DeleteAccountPanel() => Children =
    [
        new Backdrop { Clicked = HideSelf },
        new AccountWindow(
            "Account.Delete title",
            "Things[crying-face]",
            "Account.Delete text",
            localData,
            Velvet.SuperHard,
            new CandyButton(600, 144, Skin.Red, "Common.Continue") { Name = "Continue_Btn", Clicked = GoOn })
        { Closed = HideSelf },
    ];

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        localData.OnInit(true);
        base.OnInit(group, completeAction, userData);
    }

    /// <summary>
    /// Hides in the callback and not at once, so this popup remains if the next one isn't shown.
    /// </summary>
    void GoOn() => GameManager.UI.ShowUIForm(nameof(SureDeleteAccountPanel), _ => HideSelf());
}

public sealed class SureDeleteAccountPanel : PopupMenuForm
{
    readonly ConfirmField Claim_InputField = new();
    /// <summary>
    /// The node takes its name from this field through nameof, so renaming the field renames the
    /// node.
    /// </summary>
    readonly CandyButton Ok_Btn;

    /// <summary>
    /// "Confirm" and "CONFIRM" open the button, but "confirm " with a space doesn't, because the
    /// text is lowered and not trimmed. DeleteAccountMenu does it the other way round.
    /// </summary>
    public SureDeleteAccountPanel()
    {
        Children =
        [
            new Backdrop { Clicked = HideSelf },
            new AccountWindow(
                "Settings.Confirm title",
                "Things[locked]",
                "Account.Confirm text",
                Claim_InputField,
                Velvet.SuperHard,
                Ok_Btn = new CandyButton(600, 144, Skin.Red, "Common.OK") { Name = nameof(Ok_Btn), Clicked = GoOn })
            { Closed = HideSelf },
        ];
        // capitals count as well, spaces don't
        Claim_InputField.TextChanged = text => Ok_Btn.Usable = text.ToLowerInvariant() == ConfirmField.Word;
    }

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        Claim_InputField.Text = "";
        // Shut by hand, so that it doesn't depend on whether emptying the field raises
        // TextChanged.
        Ok_Btn.Usable = false;
        base.OnInit(group, completeAction, userData);
    }

    void GoOn() => GameManager.UI.ShowUIForm(nameof(DeleteAccountContinuePanel), _ => HideSelf());
}

public sealed class DeleteAccountContinuePanel : PopupMenuForm
{
    public DeleteAccountContinuePanel() => Children =
    [
        new Backdrop { Clicked = HideSelf },
        new AccountWindow(
            "Account.Last title", "Things[crying-face]", "Account.Last text", null, Velvet.SuperHard,
            new CandyButton(360, 144, Skin.Red, "Account.Delete") { Name = "Continue_Btn", IsFinal = true, Clicked = Delete },
            new CandyButton(360, 144, Skin.Green, "Common.Cancel") { Name = "Cancel", Clicked = HideSelf })
        { Closed = HideSelf },
    ];

    /// <summary>The device forgets its game only once the cloud has; until then the player has lost nothing.</summary>
    static void Delete() => GameManager.UI.ShowUIForm(nameof(LoadingMenu), _ => FirebaseServiceUtil.DeleteServiceDataInOneDoc(deleted =>
    {
        // Success and failure both pass here, so the menu doesn't outlast the answer.
        GameManager.UI.HideUIForm(nameof(LoadingMenu));
        if (!deleted)
        {
            GameManager.UI.ShowWeakHint("Account.Delete failed");
            return;
        }
        // The user id is read before the settings are erased, and only after the cloud has
        // confirmed.
        EngineUtility.InvokeSafely(Outside.SignIn.Forget, GameManager.PlayerData.UserID!);
        Stage.Current.Settings.EraseForGood();
        // Follows at once, so that the player doesn't go on in a game that is no longer kept.
        Stage.Current.Desktop.Quit();
    }), userData: 15f);
}

/// <summary>Where the player types the word that stands for their will.</summary>
sealed class ConfirmField : Node
{
    /// <summary>
    /// Must stay in lower case, as SureDeleteAccountPanel compares it with lowered text, and within
    /// the field's 20 characters. It is also the hint, which shows the player what to type.
    /// </summary>
    public const string Word = "confirm";

    readonly TextField input;

    public ConfirmField()
    {
        Size = new(600, 116);
        Children =
        [
            new Well(600, 116) { Radius = 40 },
            input = new TextField(TextLooks.Reading, 54, TextLook.Plain(Palette.ReadingText.WithAlpha(90)))
            {
                Name = "Claim_InputField", Size = new(540, 116), Align = TextAlign.Center, MaxLength = 20, Hint = Word,
            },
        ];
    }

    /// <summary>
    /// Holds one handler: assigning another replaces the one before.
    /// </summary>
    public Action<string>? TextChanged { set => input.TextChanged = value; }

    public string Text { get => input.Text; set => input.Text = value; }
}

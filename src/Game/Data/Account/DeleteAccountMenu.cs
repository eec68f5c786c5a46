/*
 * Leads through three windows that lie in one form, with only areas[currentArea] active. The
 * forward buttons share TakeStep, which erases the game on leaving the word step and quits on the
 * last one. Crosses, Cancel and Escape share OnClose: before the erasing it just hides the form,
 * and on the farewell it quits as well.
 */
namespace Velmora.Game.Data;

/// <summary>Deletes the game on this device, for players without an account: what will be gone, the word to type, the farewell.</summary>
public sealed class DeleteAccountMenu : PopupMenuForm, ICustomOnEscapeBtnClicked
{
    /// <summary>
    /// Index of the area with the word field; it must match the order in Areas and areas.
    /// </summary>
    const int WordStep = 1;

    static readonly (string Title, string Picture, string Text)[] Areas =
    [
        ("Account.Delete title", "Things[crying-face]", "Account.Delete text"),
        ("Settings.Confirm title", "Things[locked]", "Account.Confirm text"),
        ("Account.Gone title", "Things[waving-hand]", "Account.Gone text"),
    ];

    readonly AccountWindow[] areas;
    readonly ConfirmField inputField = new();
    readonly CandyButton okButton;
    int currentArea;

    public DeleteAccountMenu()
    {
        okButton = new CandyButton(600, 144, Skin.Green, "Common.OK") { Name = nameof(okButton), Clicked = TakeStep };
        areas =
        [
            Area(
                0,
                null,
                new(360, 144, Skin.Red, "Common.Continue") { Name = "continueButton", Clicked = TakeStep },
                new(360, 144, Skin.Green, "Common.Cancel") { Name = "cancelButton", Clicked = OnClose }),
            Area(WordStep, inputField, okButton),
            Area(2, null, new CandyButton(600, 144, Skin.Green, "Common.OK") { Name = "quitButton", Clicked = TakeStep }),
        ];
        Children = [new Backdrop(), .. areas];
        inputField.TextChanged = _ => RefreshOkButton();
    }

    bool IsLast => currentArea == areas.Length - 1;

    /// <summary>
    /// The base class may ask before the constructor has filled areas, and then gets null.
    /// </summary>
    protected override Node? Body => areas?[currentArea];

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        // Each opening starts over with an empty field, so a word typed earlier can't carry over.
        currentArea = 0;
        inputField.Text = "";
        ShowArea();
        base.OnInit(group, completeAction, userData);
    }

    public override void OnClose()
    {
        // On the last area the game has been erased already, so there is nothing to go back to.
        if (IsLast) Stage.Current.Desktop.Quit();
        HideSelf();
        base.OnClose();
    }

    public void OnEscapeBtnClicked() => OnClose();

    /// <summary>Nothing that the game writes from now on is kept.</summary>
    public static void DeleteAccount() => Stage.Current.Settings.EraseForGood();

    AccountWindow Area(int number, Node? more, params CandyButton[] buttons) =>
        new(Areas[number].Title, Areas[number].Picture, Areas[number].Text, more, Velvet.SuperHard, buttons) { Closed = OnClose };

    void TakeStep()
    {
        // From area 0 to 1 nothing is lost; from 1 to 2 the game is erased before the farewell
        // appears; on 2 the step quits. There is no way back once the word is confirmed.
        if (currentArea == WordStep) DeleteAccount();
        if (IsLast)
        {
            Stage.Current.Desktop.Quit();
            return;
        }
        // Can't run past the end, since the last area has returned above.
        currentArea++;
        ShowArea();
        var shown = areas[currentArea];
        shown.Scale = 0;
        // Pops up from nothing to slightly too large and back, 0.4 seconds in all.
        Tween.Sequence(shown).Append(shown.ScaleTo(1.03f, 0.2f)).Append(shown.ScaleTo(1, 0.2f));
    }

    void ShowArea()
    {
        for (var i = 0; i < areas.Length; i++) areas[i].Active = i == currentArea;
        RefreshOkButton();
    }

    /// <summary>Here spaces around the word don't matter, but capitals do.</summary>
    void RefreshOkButton() => okButton.Usable = inputField.Text.Trim() == ConfirmField.Word;
}

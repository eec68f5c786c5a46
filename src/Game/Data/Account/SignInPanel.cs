/*
 * Leads the player through signing in with Google and shows how it ended. The button hands the
 * sign-in method to SignIn, which opens LoadingMenu, runs the method and then opens
 * SuccessSaveDataPanel or FailSaveDataPanel. After a failure SignInPanel stays open, so the player
 * can try again; after a success it closes.
 */
namespace Velmora.Game.Data;

/// <summary>The way into an account, which keeps the player's progress.</summary>
public sealed class SignInPanel : PopupMenuForm
{
    /// <summary>
    /// Goes to LoadingMenu as its user data; the sign-in call itself is given no limit here.
    /// </summary>
    const float SecondsToSignIn = 10;

    readonly CandyButton Google_Btn;

    public SignInPanel() => Children =
    [
        new Backdrop { Clicked = HideSelf },
        new AccountWindow(
            "Account.Sign in title", "Things[cloud]", "Account.Sign in text", null, Velvet.Normal,
            Google_Btn = new CandyButton(600, 144, Skin.Green)
            {
                Name = nameof(Google_Btn), Clicked = () => SignIn(GameManager.Firebase.SigninWithGoogle),
            })
        { Closed = HideSelf },
    ];

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        Google_Btn.Text = SignInWith(LoginType.Google);
        base.OnInit(group, completeAction, userData);
    }

    static string SignInWith(LoginType type)
    {
        var texts = GameManager.Localization;
        // The inner lookup finds the service's name under a key such as Settings.Google, and the
        // outer one puts it in place of {0}.
        return texts.GetString("Account.Sign in with {0}", texts.GetString($"Settings.{type}"));
    }

    void SignIn(Action<Action<bool>> signIn)
    {
        var ui = GameManager.UI;
        ui.ShowUIForm(nameof(LoadingMenu), _ => signIn(succeeded =>
        {
            if (!succeeded)
            {
                ui.ShowUIForm(nameof(FailSaveDataPanel), _ => ui.HideUIForm(nameof(LoadingMenu)));
                return;
            }
            ui.ShowUIForm(nameof(SuccessSaveDataPanel), _ =>
            {
                // Both forms go only once the success form calls back, and this one first, so that
                // it isn't bared when the loading menu goes.
                ui.HideUIForm(this);
                ui.HideUIForm(nameof(LoadingMenu));
            });
        }), userData: SecondsToSignIn);
    }
}

/// <summary>Nobody is signed in: there is no connection, or the player changed their mind.</summary>
public sealed class FailSaveDataPanel : PopupMenuForm
{
    readonly AccountWindow window;

    public FailSaveDataPanel() => Children =
    [
        new Backdrop { Clicked = HideSelf },
        window = new AccountWindow(
            "Account.Failed title",
            "Things[mobile-phone]",
            "Account.Failed text",
            new CandyButton(600, 144, Skin.Blue, "Common.OK") { Name = "Play_Btn", Clicked = HideSelf })
        { Closed = HideSelf },
    ];

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        // Set at each opening in both cases, so the text of an earlier failure can't remain.
        window.Text.Term = Outside.ReachesOthers ? "Account.Failed text" : "Connection.Check it and try again";
        base.OnInit(group, completeAction, userData);
    }
}

namespace Velmora.Game.LevelFlow;

/// <summary>
/// Asks whether the player really wants to leave the level: each Quit turns a warning page, and the last one gives it up.
/// </summary>
public class GameLoseLifePanel : LevelPopup, ICustomOnEscapeBtnClicked
{
    readonly PopupWindow window;
    readonly FailPages pages;

    public GameLoseLifePanel()
    {
        var quit = new CandyButton(420, 130, Skin.Red, "Lose.Quit") { Name = "Quit", Y = -400, Clicked = Quit };
        Children =
        [
            new Backdrop(),
            window = new PopupWindow(960, 1110, "Settings.Are You Sure?")
            {
                Closed = Stay,
                Children =
                [
                    pages = new FailPages { Y = 180, PageShown = ShowTitle, WayOut = quit },
                    new CandyButton(620, 186, Skin.Green, "Game.Play on") { Name = "Stay", Y = -205, Clicked = Stay },
                    quit,
                ],
            },
        ];
    }

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        pages.Open(FailHost.Quit);
        base.OnInit(group, completeAction, userData);
    }

    public void OnEscapeBtnClicked() => Stay();

    void ShowTitle() => window.Ribbon!.Text = pages.Title;

    /// <summary>Not while a page is on its way out: whoever has left the last one has given the level up.</summary>
    void Stay()
    {
        if (!pages.IsLeaving) HideSelf();
    }

    void Quit() => pages.Next(() => LevelExit.GameFail(this));
}

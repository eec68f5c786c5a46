namespace Velmora.Game.LevelFlow;

/// <summary>
/// Asks whether the player really wants to leave the level: each Quit turns a warning page, and the last one gives it up.
/// </summary>
public class GameLoseLifePanel : LevelPopup
{
    readonly PopupWindow window;
    readonly FailPages pages;

    public GameLoseLifePanel() => Children =
    [
        new Backdrop(),
        window = new PopupWindow(960, 1110, "Settings.Are You Sure?")
        {
            Closed = Stay,
            Children =
            [
                pages = new FailPages { Y = 180, PageShown = ShowTitle },
                new CandyButton(620, 186, Skin.Green, "Game.Play on") { Name = "Stay", Y = -205, Clicked = Stay },
                new CandyButton(420, 130, Skin.Red, "Lose.Quit") { Name = "Quit", IsFinal = true, Y = -400, Clicked = Quit },
            ],
        },
    ];

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        pages.Open(FailHost.Quit);
        base.OnInit(group, completeAction, userData);
    }

    void ShowTitle() => window.Ribbon!.Text = pages.Title;

    void Stay()
    {
        if (!pages.IsLeaving) HideSelf();
    }

    void Quit() => pages.Next(() => LevelExit.GameFail(this));
}

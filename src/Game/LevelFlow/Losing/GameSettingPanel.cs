namespace Velmora.Game.LevelFlow;

/// <summary>
/// The pause over a running level: what is heard, felt and hinted at, and the way out. The level's clock stands meanwhile.
/// </summary>
public sealed class GameSettingPanel : LevelPopup
{
    /// <summary>Who comes back to the game only wants to go on.</summary>
    const string ForReturn = "ShowByFocus";

    const float FullHeight = 1157, ReturnHeight = 900;

    readonly PopupWindow window;
    readonly Node resume, quit;

    public GameSettingPanel() => Children =
    [
        new Backdrop(),
        window = new PopupWindow(1032, FullHeight, "Game.Paused")
        {
            Closed = HideSelf,
            Children =
            [
                SettingSwitch.Music(() => GameManager.Sound.PlayMusic(GameManager.PlayerData.HappyBgMusicName)).At(-222, -236, Anchors.Top),
                SettingSwitch.Sound().At(222, -236, Anchors.Top),
                SettingSwitch.Vibration().At(-222, -456, Anchors.Top),
                SettingSwitch.Hints().At(222, -456, Anchors.Top),
                resume = new CandyButton(660, 196, Skin.Green, "Common.Continue")
                {
                    Name = "Resume", Anchor = Anchors.Top, Clicked = HideSelf,
                },
                quit = new CandyButton(480, 150, Skin.Red, "Lose.Quit") { Name = "Quit", Anchor = Anchors.Bottom, Y = 180, Clicked = Quit },
            ],
        },
    ];

    static PlayerDataComponent Player => GameManager.PlayerData;

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        quit.Active = userData is not ForReturn;
        (window.Height, resume.Y) = quit.Active ? (FullHeight, -745) : (ReturnHeight, -712);
        base.OnInit(group, completeAction, userData);
    }

    /// <summary>What costs something is given up only after its warnings.</summary>
    void Quit()
    {
        if (LevelExit.CostsNothing)
        {
            LevelExit.GameFail(this);
            return;
        }
        HideSelf();
        LevelAttempt.Current.IsQuitFromPause = true;
        GameManager.UI.ShowUIForm(nameof(GameLoseLifePanel));
    }
}

using Velmora.Game.LevelFlow;

using Velmora.Game.Puzzle;

namespace Velmora.Game.LevelFlow;

/// <summary>The pause over a running level: what is heard, felt and hinted at, and the way out. The level's clock stands meanwhile.</summary>
public sealed class GameSettingPanel : LevelPopup
{
    /// <summary>Who comes back to the game only wants to go on.</summary>
    const string ForReturn = "ShowByFocus";

    const float FullHeight = 1157, ReturnHeight = 900;

    readonly PopupWindow window;
    readonly Node resume, quit;
    readonly SettingSwitch music, audio, shake, tips;

    public GameSettingPanel() => Children =
    [
        new Backdrop(),
        window = new PopupWindow(1032, FullHeight, "Game.Paused")
        {
            Closed = HideSelf,
            Children =
            [
                music = new SettingSwitch("Things[musical-notes]", "Settings.Music", SwitchMusic) { Anchor = Anchors.Top, X = -222, Y = -236 },
                audio = new SettingSwitch("Things[speaker-high-volume]", "Settings.Sound", SwitchAudio) { Anchor = Anchors.Top, X = 222, Y = -236 },
                shake = new SettingSwitch("Things[vibration-mode]", "Settings.Vibration", SwitchShake) { Anchor = Anchors.Top, X = -222, Y = -456 },
                tips = new SettingSwitch("Things[light-bulb]", "Settings.Hints", SwitchTips) { Anchor = Anchors.Top, X = 222, Y = -456 },
                resume = new CandyButton(660, 196, Skin.Green, "Common.Continue") { Name = "Resume", Anchor = Anchors.Top, Clicked = HideSelf },
                quit = new CandyButton(480, 150, Skin.Red, "Lose.Quit") { Name = "Quit", Anchor = Anchors.Bottom, Y = 180, Clicked = Quit },
            ],
        },
    ];

    static PlayerDataComponent Player => GameManager.PlayerData;

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        quit.Active = userData is not ForReturn;
        (window.Height, resume.Y) = quit.Active ? (FullHeight, -745) : (ReturnHeight, -712);
        music.Show(!Player.MusicMuted);
        audio.Show(!Player.AudioMuted);
        shake.Show(!Player.ShakeMuted);
        tips.Show(!Player.TurnOffTips);
        base.OnInit(group, completeAction, userData);
    }

    static bool SwitchMusic()
    {
        var isMuted = Player.MusicMuted = !Player.MusicMuted;
        GameManager.Sound.MuteMusic(isMuted);
        if (isMuted) GameManager.Sound.StopMusic(0);
        else GameManager.Sound.PlayMusic(Player.HappyBgMusicName);
        return !isMuted;
    }

    static bool SwitchAudio()
    {
        var isMuted = Player.AudioMuted = !Player.AudioMuted;
        GameManager.Sound.MuteAudio(isMuted);
        return !isMuted;
    }

    static bool SwitchShake() => !(Player.ShakeMuted = !Player.ShakeMuted);

    static bool SwitchTips() => !(Player.TurnOffTips = !Player.TurnOffTips);

    /// <summary>What costs something is given up only after its warnings.</summary>
    void Quit()
    {
        if (LevelExit.CostsNothing)
        {
            LevelExit.GameFail(this);
            return;
        }
        HideSelf();
        GameManager.DataNode.SetData("GameSettingQuit", true);
        GameManager.UI.ShowUIForm(nameof(GameLoseLifePanel));
    }
}

/// <summary>One thing that the player can switch off, with its picture and name.</summary>
sealed class SettingSwitch : Node
{
    readonly CandySwitch knob;

    /// <param name="flip">Changes the setting and returns whether it is on now.</param>
    public SettingSwitch(string picture, string name, Func<bool> flip)
    {
        Size = new(420, 200);
        Children =
        [
            new Card(420, 200),
            new Sprite(picture, 110, 110) { X = -126, Y = 26 },
            knob = new CandySwitch { X = 70, Y = 30 },
            new RichTextLocalize(name, TextLooks.Reading, 42) { Y = -60, Size = new(370, 56), Reading = true },
        ];
        knob.Clicked = () => knob.ShowStatusChangeAnim(flip(), isMove: true);
    }

    public void Show(bool isOn) => knob.SetStatus(isOn, isMoveAnim: true);
}

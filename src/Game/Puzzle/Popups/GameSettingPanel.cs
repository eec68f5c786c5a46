/*
 * Builds the pause popup: four switches for settings, a button to resume, and a row with the ways
 * out. OnInit reads the stored settings and fits the layout to why the popup opened and whether
 * leaving costs anything. A tap on a SettingSwitch runs one of the static Switch methods, which
 * flips the stored flag and returns whether the setting is now on, and the knob follows that
 * answer. Leave either gives the level up at once or passes the choice on to GameLoseLifePanel.
 */
using Velmora.Game.LevelFlow;

namespace Velmora.Game.Puzzle;

/// <summary>The pause over a running level: what is heard, felt and hinted at, and the ways out. The level's clock stands meanwhile.</summary>
public sealed class GameSettingPanel : LevelPopup
{
    /// <summary>Who comes back to the game only wants to go on.</summary>
    const string ForReturn = "ShowByFocus";

    /// <summary>
    /// The lower height drops the 200 units that the row of exits takes up.
    /// </summary>
    const float FullHeight = 1040, ReturnHeight = 840;

    readonly PopupWindow window;
    readonly Node exits, home, retry;
    readonly SettingSwitch music, audio, shake, tips;

    public GameSettingPanel() => Children =
    [
        new Backdrop(),
        window = new PopupWindow(880, FullHeight, "Game.Paused")
        {
            Closed = HideSelf,
            Children =
            [
                music = new SettingSwitch("Things[musical-notes]", "Settings.Music", SwitchMusic) { Anchor = Anchors.Top, X = -192, Y = -226 },
                audio = new SettingSwitch("Things[speaker-high-volume]", "Settings.Sound", SwitchAudio) { Anchor = Anchors.Top, X = 192, Y = -226 },
                shake = new SettingSwitch("Things[vibration-mode]", "Settings.Vibration", SwitchShake) { Anchor = Anchors.Top, X = -192, Y = -428 },
                tips = new SettingSwitch("Things[light-bulb]", "Settings.Hints", SwitchTips) { Anchor = Anchors.Top, X = 192, Y = -428 },
                new CandyButton(640, 180, Skin.Green, "Game.Resume") { Name = "Resume", Anchor = Anchors.Top, Y = -656, Clicked = HideSelf },
                exits = new Node
                {
                    Anchor = Anchors.Bottom, Y = 150, Size = new(760, 130),
                    Children =
                    [
                        home = new CandyButton(366, 130, Skin.Blue, "Common.Home") { Name = "Home", Icon = "Things[house]", Clicked = () => Leave(triesAgain: false) },
                        retry = new CandyButton(366, 130, Skin.Violet, "Game.Retry") { Name = "Retry", X = 192, Clicked = () => Leave(triesAgain: true) },
                    ],
                },
            ],
        },
    ];

    static PlayerDataComponent Player => GameManager.PlayerData;

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        // Only the exact text of ForReturn hides the exits; null or any other userData shows them.
        exits.Active = userData is not ForReturn;
        window.Height = exits.Active ? FullHeight : ReturnHeight;
        // Where leaving costs nothing, only the way home is offered, and it moves to the middle of
        // the row. Otherwise home stands at -192 and retry at 192.
        retry.Active = !LevelExit.CostsNothing;
        home.X = retry.Active ? -192 : 0;
        // The player's data holds what is off, while a switch shows what is on, hence the negation
        // in all four.
        music.Show(!Player.MusicMuted);
        audio.Show(!Player.AudioMuted);
        shake.Show(!Player.ShakeMuted);
        tips.Show(!Player.TurnOffTips);
        base.OnInit(group, completeAction, userData);
    }

    static bool SwitchMusic()
    {
        // Stores the flipped flag and keeps the new value. From sounding music, MusicMuted goes
        // from false to true, the method returns false and the knob moves to off.
        var isMuted = Player.MusicMuted = !Player.MusicMuted;
        GameManager.Sound.MuteMusic(isMuted);
        // Muting also stops the track, so switching on has to start it again by its stored name.
        if (isMuted) GameManager.Sound.StopMusic(0);
        else GameManager.Sound.PlayMusic(Player.HappyBgMusicName);
        return !isMuted;
    }

    static bool SwitchAudio()
    {
        var isMuted = Player.AudioMuted = !Player.AudioMuted;
        // No track has to be restarted here, so the mute flag is enough.
        GameManager.Sound.MuteAudio(isMuted);
        return !isMuted;
    }

    /// <summary>
    /// The assignment yields the new flag, and its negation says whether vibration is on now.
    /// </summary>
    static bool SwitchShake() => !(Player.ShakeMuted = !Player.ShakeMuted);

    static bool SwitchTips() => !(Player.TurnOffTips = !Player.TurnOffTips);

    /// <summary>Either way costs the life of this try, which the next page says.</summary>
    void Leave(bool triesAgain)
    {
        // Nothing is at stake, so no question is asked. triesAgain plays no part here, as the
        // retry button is hidden in this case.
        if (LevelExit.CostsNothing)
        {
            LevelExit.GiveUp(this);
            return;
        }
        HideSelf();
        // Set before the next page opens, so the mark is already there when that page starts.
        GameManager.DataNode.SetData("GameSettingQuit", true);
        // GameLoseLifePanel reads this bool to choose between another try and leaving.
        GameManager.UI.ShowUIForm(nameof(GameLoseLifePanel), UIFormType.PopupUI, userData: triesAgain);
    }
}

/// <summary>One thing that the player can switch off, with its picture and name.</summary>
sealed class SettingSwitch : Node
{
    readonly CandySwitch knob;

    /// <param name="flip">Changes the setting and returns whether it is on now.</param>
    public SettingSwitch(string picture, string name, Func<bool> flip)
    {
        Size = new(366, 186);
        Children =
        [
            new Card(366, 186),
            new Sprite(picture, 96, 96) { X = -112, Y = 26 },
            knob = new CandySwitch { X = 62, Y = 30 },
            new RichTextLocalize(name, TextLooks.Reading, 42) { Y = -54, Size = new(320, 56), Reading = true },
        ];
        // flip runs first and the knob shows its result, so the picture can't drift from the
        // stored setting.
        knob.Clicked = () => knob.ShowStatusChangeAnim(flip(), isMove: true);
    }

    /// <summary>
    /// Sets the knob without calling flip, so opening the popup changes no setting.
    /// </summary>
    public void Show(bool isOn) => knob.SetStatus(isOn, isMoveAnim: true);
}

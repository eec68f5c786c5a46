/*
 * Each factory joins a picture and a term with a way to read and write one stored flag. The flags
 * say that something is off, while the knob shows that it is on, hence the negations. A click
 * writes the opposite of the stored flag and then moves the knob. The switch keeps no copy of the
 * state, so the stored flag decides.
 */
namespace Velmora.Game.UI;

/// <summary>
/// One thing that the player can switch off, with its picture and name. It shows what is stored whenever it comes into view.
/// </summary>
public sealed class SettingSwitch : Node
{
    readonly CandySwitch knob;
    readonly Func<bool> isOff;

    SettingSwitch(string picture, string term, Func<bool> isOff, Action<bool> setOff)
    {
        this.isOff = isOff;
        Size = new(420, 200);
        Children =
        [
            new Card(420, 200),
            new Sprite(picture, 110, 110) { X = -126, Y = 26 },
            knob = new CandySwitch { Name = term, X = 70, Y = 30 },
            new RichTextLocalize(term, TextLooks.Reading, 42) { Y = -60, Size = new(370, 56), Reading = true },
        ];
        knob.Clicked = () =>
        {
            // The flag is read again after the write, so the knob shows what was really stored:
            // muted true becomes false, and the knob moves to on.
            setOff(!isOff());
            knob.ShowStatusChangeAnim(!isOff(), isMove: true);
        };
    }

    /// <summary>
    /// Looked up at each use, so the stored delegates don't hold on to one PlayerData.
    /// </summary>
    static PlayerDataComponent Player => GameManager.PlayerData;

    /// <param name="play">Starts the track that belongs to this screen.</param>
    public static SettingSwitch Music(Action play) => new("Things[musical-notes]", "Settings.Music", () => Player.MusicMuted, isMuted =>
    {
        Player.MusicMuted = isMuted;
        GameManager.Sound.MuteMusic(isMuted);
        // Muting also stops the track, so unmuting alone would stay silent: play has to start it
        // again.
        if (isMuted) GameManager.Sound.StopMusic(0);
        else play();
    });

    public static SettingSwitch Sound() => new("Things[speaker-high-volume]", "Settings.Sound", () => Player.AudioMuted, isMuted =>
    {
        Player.AudioMuted = isMuted;
        GameManager.Sound.MuteAudio(isMuted);
    });

    public static SettingSwitch Vibration() =>
        new("Things[vibration-mode]", "Settings.Vibration", () => Player.ShakeMuted, isOff => Player.ShakeMuted = isOff);

    public static SettingSwitch Hints() =>
        new("Things[light-bulb]", "Settings.Hints", () => Player.TurnOffTips, isOff => Player.TurnOffTips = isOff);

    public static SettingSwitch Notifications() =>
        new("Things[bell]", "Settings.Notifications", () => Player.NotificationForbidden, isOff =>
        {
            Player.NotificationForbidden = isOff;
            if (isOff) GameManager.Notification.Shutdown();
            else GameManager.Notification.Init(); // a start with reminders off has left that out
        });

    /// <summary>
    /// Returns the switch itself, so that it can be placed in the same expression that makes it.
    /// </summary>
    public SettingSwitch At(float x, float y, Vector2 anchor)
    {
        (Anchor, Position) = (anchor, new(x, y));
        return this;
    }

    /// <summary>
    /// The constructor gives the knob no status; this sets it, and catches up with changes made
    /// while the switch was hidden.
    /// </summary>
    protected override void OnEnable() => knob.SetStatus(!isOff(), isMoveAnim: true);
}

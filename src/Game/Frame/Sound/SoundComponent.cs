using System.Diagnostics;
using System.Text.Json;

namespace Velmora.Game.Frame;

/// <summary>Music and sounds by name, in groups that the player can mute.</summary>
[StackTraceHidden]
public sealed class SoundComponent : FrameworkComponent
{
    public const string Music = "Music", Sound = "Sound", UISound = "UISound", NormalBallSound = "NormalBallSound";

    /// <summary>Answered for a sound that the player has muted; no real sound has this number.</summary>
    public const int MutedId = Sounds.NoSoundId;

    readonly SoundGroup[] groups =
    [
        // players hear music at 30 % by default: that is 6 to 10 dB below the effects, as tools/sounds measures
        new(Music, 1) { IsMusic = true, Volume = 1.36f },
        // more than are ever heard at once: nothing new is dropped, the oldest gives way
        new(Sound, 32),
        new(UISound, 8),
        new(NormalBallSound, 4),
    ];

    readonly HashSet<string> forbidden = [];
    bool isMuteSound;
    bool isMuteMusic;

    public SoundComponent()
    {
        Background = new(this);
        KeepFrequentSounds();
    }

    /// <summary>Music and sounds stand still, as while an advert plays.</summary>
    public bool IsSuspended
    {
        get => groups[^1].IsPaused;
        set
        {
            Array.ForEach(groups, group => Player.SetPaused(group, value));
            if (!value) Background.EndHumming();
        }
    }

    internal BackgroundMusic Background { get; }

    internal string? CurrentBgMusicName => Background.Name;

    static Sounds Player => Stage.Current.Sound;

    /// <summary>All else still stands still, but it isn't quiet any more.</summary>
    public void HumMusic()
    {
        if (isMuteMusic) return;
        Player.SetPaused(groups[0], false);
        Background.Hum();
    }

    public override void Update(float elapseSeconds, float realElapseSeconds)
    {
        if (!isMuteMusic) Background.Update(elapseSeconds);
    }

    public SoundGroup? GetSoundGroup(string name) => Array.Find(groups, group => group.Name == name);

    /// <summary>Returns the sound's number; 0 when nothing plays, <see cref="MutedId"/> when the group is muted.</summary>
    public int PlaySound(string? assetName, string groupName, PlaySoundParams? parameters = null)
    {
        try
        {
            if (groupName == Music ? isMuteMusic : isMuteSound) return MutedId;
            if (string.IsNullOrEmpty(assetName) || IsSoundForbidden(assetName) || GetSoundGroup(groupName) is not { } group) return 0;
            // a tap on an advert's own button is heard, though all else stands still
            return Player.Play(assetName, group is { IsPaused: true, IsMusic: false } ? null : group, parameters?.ToOptions());
        }
        finally
        {
            if (parameters?.referenced == true) ReferencePool.Release(parameters);
        }
    }

    public void StopSound(int serialId, float? fadeOutSeconds = null) => Player.Stop(serialId, fadeOutSeconds);

    public void StopAllLoadedSound()
    {
        Background.Stop(0);
        Player.StopAll();
    }

    public void StopAllLoadingSounds() => Player.StopLoading();

    /// <summary>Music that is muted goes on unheard. False: there is no such group.</summary>
    public bool MuteSoundGroup(string groupName, bool mute)
    {
        if (groupName == Music) isMuteMusic = mute;
        else isMuteSound = mute;
        if (GetSoundGroup(groupName) is not { } group) return false;
        group.Mute = mute;
        return true;
    }

    public bool IsSoundForbidden(string assetName) => forbidden.Contains(assetName);

    public void ForbidSound(string assetName, bool forbid)
    {
        if (forbid) forbidden.Add(assetName);
        else forbidden.Remove(assetName);
    }

    static void KeepFrequentSounds()
    {
        const string List = "sounds/NoUnloadSounds.json";
        try
        {
            if (Stage.Current.Assets.ReadText(List) is { } text) Player.Keep(RecordJson.Read<string[]>(text) ?? []);
        }
        catch (JsonException exception)
        {
            Log.Error($"{List} can't be read", exception);
        }
    }
}

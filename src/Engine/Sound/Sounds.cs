namespace Velmora.Engine;

/// <summary>
/// Plays the files of content/sounds by name. Without a sound card, as in tests, sounds start and end as ever,
/// only unheard; <see cref="Played"/> tells what was asked for.
/// </summary>
public sealed class Sounds : IDisposable
{
    /// <summary>A number that no sound ever has, for callers who must answer something.</summary>
    public const int NoSoundId = 1;

    const int PlayedKept = 256;
    const float SecondsBetweenLooks = 2, SecondsBetweenTries = 10;

    readonly Stage stage;
    readonly Mixer mixer = new();
    readonly Dictionary<string, WeakReference<SoundClip>> clips = [];
    readonly Dictionary<string, SoundClip?> kept = [];
    readonly List<PlayedSound> played = [];

    /// <summary>What plays and what played before it. To read a long piece again up to where it was left would take a second.</summary>
    (SoundClip? Now, SoundClip? Before) music;

    ISoundCard? card;
    double skippedTo, nextLook;

    internal Sounds(Stage stage)
    {
        this.stage = stage;
        skippedTo = stage.Clock.UnscaledTime;
        stage.PauseChanged += OnPauseChanged;
    }

    /// <summary>The latest sounds that really started, oldest first.</summary>
    public IReadOnlyList<PlayedSound> Played => played;

    public bool HasCard => card != null;

    /// <summary>Starts a sound and returns its number: 0 when it doesn't exist or too much plays already.</summary>
    public int Play(string name, SoundGroup? group = null, SoundOptions? options = null)
    {
        SkipUnheard();
        if (Find(name) is not { } clip) return 0;
        var id = mixer.Play(clip, group, options ?? new(), stage.Clock.UnscaledTime);
        if (id == 0) return 0;
        if (group?.IsMusic == true && clip != music.Now) music = (clip, music.Now);
        if (played.Count == PlayedKept) played.RemoveAt(0);
        played.Add(new(id, name, group?.Name));
        return id;
    }

    /// <summary>Ends a sound over some seconds, or as it was meant to end when it was started.</summary>
    public void Stop(int id, float? fadeOut = null) => mixer.Stop(id, fadeOut);

    /// <summary>Makes a sound that plays louder or softer; 1 is as it was recorded.</summary>
    public void SetVolume(int id, float volume, float seconds) => mixer.SetVolume(id, volume, seconds);

    /// <summary>Where a sound has come to, in seconds, so that it can go on from there another time.</summary>
    public float PositionOf(int id)
    {
        SkipUnheard();
        return mixer.PositionOf(id);
    }

    public float SecondsLeftOf(int id)
    {
        SkipUnheard();
        return mixer.SecondsLeftOf(id);
    }

    /// <summary>Music and loops of the group stand still, and go on from there afterwards. Other sounds fade out.</summary>
    public void SetPaused(SoundGroup group, bool isPaused)
    {
        SkipUnheard();
        group.IsPaused = isPaused;
    }

    public void StopAll() => mixer.StopAll(onlyLoading: false);

    /// <summary>Only those that haven't been heard yet.</summary>
    public void StopLoading() => mixer.StopAll(onlyLoading: true);

    public bool IsPlaying(int id)
    {
        SkipUnheard();
        return mixer.IsPlaying(id);
    }

    /// <summary>Sounds that stay in memory, ready to be heard at once.</summary>
    public void Keep(IEnumerable<string> names)
    {
        foreach (var name in names)
        {
            kept.TryAdd(name, null);
            if (card != null) Find(name);
        }
    }

    internal Mixer Mixer => mixer;

    /// <summary>
    /// Opens the sound card; in each later frame it sees in time that the card has gone, or that there is one at last: a headset was
    /// plugged in, the system's sound server is back.
    /// </summary>
    internal void TendCard()
    {
        var now = stage.Clock.UnscaledTime;
        if (now < nextLook) return;
        if (card?.IsLost == true) CloseCard();
        if (card == null) OpenCard();
        nextLook = now + (card == null ? SecondsBetweenTries : SecondsBetweenLooks);
    }

    internal void OpenCard()
    {
        if (SoundCard.Open(mixer) is { } found) Use(found);
        else if (nextLook == 0) Log.Info($"The game is silent: {SDL.SDL3.SDL_GetError()}");
    }

    /// <summary>From now on sounds are read and heard.</summary>
    internal void Use(ISoundCard newCard)
    {
        SkipUnheard();
        card = newCard;
        foreach (var reference in clips.Values)
            if (reference.TryGetTarget(out var clip)) Decode(clip);
        foreach (var name in kept.Keys.ToArray()) Find(name);
    }

    internal void CloseCard()
    {
        SkipUnheard();      // until now all was heard
        card?.Dispose();
        card = null;
    }

    public void Dispose() => CloseCard();

    static string FileOf(string name) => $"sounds/{name}.ogg";

    SoundClip? Find(string name)
    {
        if (!clips.TryGetValue(name, out var known) || !known.TryGetTarget(out var clip)) clip = Open(name);
        if (kept.ContainsKey(name)) kept[name] = clip;
        return clip;
    }

    SoundClip? Open(string name)
    {
        using var file = stage.Assets.Open(FileOf(name));
        if (file == null)
        {
            stage.ReportMissing("sound", name);
            return null;
        }
        var clip = SoundClip.Measure(name, file);
        clips[name] = new(clip);
        if (card != null) Decode(clip);
        return clip;
    }

    void Decode(SoundClip clip)
    {
        if (clip.IsTaken || stage.Assets.Open(FileOf(clip.Name)) is not { } file) return;
        clip.IsTaken = true;
        if (stage.IsDriven) Read(); // whose time flies
        else Task.Run(Read);

        void Read()
        {
            try
            {
                clip.Decode(file);
            }
            catch (Exception exception)
            {
                stage.Post(() => Log.Error($"The sound {clip.Name} can't be read", exception));
            }
        }
    }

    /// <summary>Without a card the game's own clock moves the sounds on, whenever somebody asks.</summary>
    void SkipUnheard()
    {
        var now = stage.Clock.UnscaledTime;
        if (card == null) mixer.Skip((int)((now - skippedTo) * Mixer.Rate));
        skippedTo = now;
    }

    void OnPauseChanged(bool isPaused)
    {
        if (isPaused) card?.Pause();
        else card?.Resume();
    }
}

/// <summary>A sound that was started, and in which group.</summary>
public readonly record struct PlayedSound(int Id, string Name, string? Group);

namespace Velmora.Game.Frame;

/// <summary>The one track that plays behind everything.</summary>
sealed class BackgroundMusic(SoundComponent sound)
{
    /// <summary>However suddenly a track has to end, the ear wants a moment for it.</summary>
    const float ShortestFade = 0.35f;

    const float FadeIn = 1;

    /// <summary>Where players stay for hours, several pieces go by one name.</summary>
    readonly Dictionary<string, Medley> medleys = new()
    {
        ["BGM_Map"] = new("BGM_Map", "BGM_Map_2", "BGM_Map_3"),
        ["BGM_Levels"] = new("BGM_Levels", "BGM_Levels_2", "BGM_Levels_3", "BGM_Levels_4"),
    };

    int id;
    float volume;
    string? lastName;
    bool isOnlyHummed;
    (string Name, float Volume, float Seconds)? next;

    public string? Name { get; private set; }

    static Sounds Player => Stage.Current.Sound;

    Medley Medley => medleys.TryGetValue(Name!, out var known) ? known : medleys[Name!] = new(Name!);

    /// <summary>Returns 0 for the track that plays already: it goes on undisturbed, at most louder or softer.</summary>
    public int Play(string newName, float newVolume)
    {
        next = null;
        isOnlyHummed = false;
        return Change(newName, newVolume);
    }

    /// <summary>Unless other music is asked for before.</summary>
    public void PlayLater(string newName, float newVolume, float seconds) => next = (newName, newVolume, seconds);

    public void Stop(float fadeOut)
    {
        next = null;
        End(fadeOut);
    }

    /// <summary>Softly goes on, or begins again, what was heard last.</summary>
    public void Hum(float newVolume)
    {
        isOnlyHummed = Name == null;
        if (!isOnlyHummed) Player.SetVolume(id, newVolume, FadeIn);
        else if (lastName != null) Change(lastName, newVolume);
    }

    public void EndHumming()
    {
        if (isOnlyHummed) End(fadeOut: 0);
        else if (Name != null) Player.SetVolume(id, volume, FadeIn);
        isOnlyHummed = false;
    }

    public void Update(float seconds)
    {
        if (next is { } coming)
        {
            if (coming.Seconds > seconds) next = coming with { Seconds = coming.Seconds - seconds };
            else Play(coming.Name, coming.Volume);
        }
        // when a piece has rung out, another has its turn
        if (Name == null || Medley.IsOnePiece || Player.IsPlaying(id)) return;
        Medley.TakeTurn();
        Start(fadeIn: 0);
    }

    int Change(string newName, float newVolume)
    {
        if (newName == Name)
        {
            if (newVolume != volume) Player.SetVolume(id, volume = newVolume, FadeIn);
            return 0;
        }
        End(fadeOut: 0);
        (Name, lastName, volume) = (newName, newName, newVolume);
        return Start(FadeIn);
    }

    void End(float fadeOut)
    {
        if (Name == null) return;
        Medley.Position = Player.PositionOf(id);
        sound.StopSound(id, MathF.Max(fadeOut, ShortestFade));
        Name = null;
    }

    int Start(float fadeIn)
    {
        var parameters = PlaySoundParams.Create();
        parameters.fadeInSeconds = fadeIn;
        parameters.priority = 64;
        parameters.loop = Medley.IsOnePiece;
        parameters.time = Medley.Position;
        parameters.volumeInSoundGroup = volume;
        return id = sound.PlaySound(Medley.Piece, SoundComponent.Music, parameters);
    }
}

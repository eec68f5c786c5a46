namespace Velmora.Game.Frame;

/// <summary>The one track that plays behind everything.</summary>
sealed class BackgroundMusic(SoundComponent sound)
{
    /// <summary>However suddenly a track has to end, the ear wants a moment for it.</summary>
    const float ShortestFade = 0.35f;

    const float FadeIn = 1;

    /// <summary>Under an advert music only keeps silence away.</summary>
    const float HummedShare = 0.7f;

    /// <summary>The next piece begins while the last tone of the one before rings out: a breath, but no hole.</summary>
    const float RingOut = 0.8f;

    /// <summary>Where players stay for hours, several pieces go by one name.</summary>
    static readonly Dictionary<string, string[]> pieces = new()
    {
        ["BGM_Map"] = ["BGM_Map", "BGM_Map_2", "BGM_Map_3"],
        ["BGM_Levels"] = ["BGM_Levels", "BGM_Levels_2", "BGM_Levels_3", "BGM_Levels_4"],
    };

    readonly Dictionary<string, Medley> medleys = [];
    int id;
    float volume, hummedShare = 1;
    bool isOnlyHummed;
    (string Name, float Volume, float Seconds)? next;

    public string? Name { get; private set; }

    /// <summary>So much of its volume a place leaves to the music, whatever is played there.</summary>
    public float Share
    {
        get;
        set
        {
            field = value;
            FollowVolume();
        }
    } = 1;

    float Volume => volume * Share * hummedShare;

    static Sounds Player => Stage.Current.Sound;

    /// <summary>Who plays for a few minutes a day would always hear the same first piece: the level reached says which one it is.</summary>
    Medley Medley => medleys.TryGetValue(Name!, out var known)
        ? known
        : medleys[Name!] = new(pieces.GetValueOrDefault(Name!, [Name!]), first: Math.Max(GameManager.PlayerData.NowLevel - 1, 0));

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

    /// <summary>
    /// Softly goes on. Over a page that stands in silence the map's is heard: what was ended there doesn't return. Whatever begins
    /// meanwhile is as soft.
    /// </summary>
    public void Hum()
    {
        hummedShare = HummedShare;
        isOnlyHummed = Name == null;
        if (isOnlyHummed) Change(GameManager.PlayerData.BGMusicName, volume);
        else FollowVolume();
    }

    public void EndHumming()
    {
        hummedShare = 1;
        if (isOnlyHummed) End(fadeOut: 0);
        else if (Name != null) FollowVolume();
        isOnlyHummed = false;
    }

    public void Update(float seconds)
    {
        if (next is { } coming)
        {
            if (coming.Seconds > seconds) next = coming with { Seconds = coming.Seconds - seconds };
            else Play(coming.Name, coming.Volume);
        }
        if (Name == null || Medley.IsOnePiece || Player.SecondsLeftOf(id) > RingOut) return;
        sound.StopSound(id, RingOut);
        Medley.TakeTurn();
        Start(fadeIn: 0);
    }

    int Change(string newName, float newVolume)
    {
        if (newName == Name)
        {
            volume = newVolume;
            FollowVolume();
            return 0;
        }
        End(fadeOut: 0);
        (Name, volume) = (newName, newVolume);
        return Start(FadeIn);
    }

    void FollowVolume() => Player.SetVolume(id, Volume, FadeIn);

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
        parameters.volumeInSoundGroup = Volume;
        return id = sound.PlaySound(Medley.Piece, SoundComponent.Music, parameters);
    }
}

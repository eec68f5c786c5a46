namespace Velmora.Engine;

/// <summary>
/// Adds up all that plays. The sound card's thread asks it for samples while the game starts and stops voices;
/// mixing itself makes no garbage.
/// </summary>
sealed class Mixer
{
    public const int Rate = 44100;

    const int BlockFrames = 256;
    const int MostEffects = 24, MostOfOneName = 3;
    const double SecondsApart = .05, LongestWait = .1, LongestRow = .5;
    const float DuckedDecibels = -6, DuckSeconds = .08f, ReturnSeconds = .6f, GivingWaySeconds = .08f;

    readonly Lock gate = new();
    readonly List<Voice> voices = new(64);
    readonly Dictionary<string, (double AskedAt, double StartsAt)> latest = [];
    long mixedFrames;
    float duck;
    int lastId = Sounds.NoSoundId;

    /// <summary>Sounds that were asked for and never began: too many of one name in the same frame, or of a group.</summary>
    public int Refused { get; private set; }

    /// <summary>
    /// Starts a sound and returns its number, or 0 when there are too many already. In a quick row the newest is always heard,
    /// and the oldest gives way; only within one frame, where nobody could tell them apart, a fourth one is refused.
    /// </summary>
    /// <param name="now">The game's time in seconds. The card takes samples in gulps; without a time of its own a row would stumble.</param>
    public int Play(SoundClip clip, SoundGroup? group, SoundOptions options, double now)
    {
        lock (gate)
        {
            int same = 0, together = 0, effects = 0;
            Voice? oldest = null, weakest = null;
            foreach (var voice in voices)
            {
                if (voice.IsStopping) continue;
                if (voice.Clip.Name == clip.Name)
                {
                    same++;
                    if (voice.AskedAt == now) together++;
                    oldest ??= voice;
                }
                if (voice.IsMusic) continue;
                effects++;
                if (weakest == null || voice.Priority < weakest.Priority) weakest = voice;
            }
            if (together >= MostOfOneName) return Refuse();
            if (same >= MostOfOneName) oldest!.Stop(GivingWaySeconds);
            else if (group != null && Count(group) >= group.Voices) return Refuse();
            else if (group?.IsMusic != true && effects >= MostEffects)
            {
                if (!GivesWay(weakest!, options.Priority)) return Refuse();
                weakest!.Stop(GivingWaySeconds);
            }
            voices.Add(new(++lastId, clip, group, options, now, wait: FindPlace(clip.Name, now)));
            return lastId;
        }
    }

    /// <summary>Over the given seconds, or as the sound itself wants to end.</summary>
    public void Stop(int id, float? seconds)
    {
        lock (gate) Find(id)?.Stop(seconds);
    }

    public void StopAll(bool onlyLoading)
    {
        lock (gate)
        {
            foreach (var voice in voices)
                if (!onlyLoading || voice.IsLoading) voice.Stop(0);
        }
    }

    public void SetVolume(int id, float volume, float seconds)
    {
        lock (gate) Find(id)?.SetVolume(volume, seconds);
    }

    public bool IsPlaying(int id)
    {
        lock (gate) return Find(id) != null;
    }

    /// <summary>Where a sound has come to, in seconds.</summary>
    public float PositionOf(int id)
    {
        lock (gate) return Find(id)?.Position ?? 0;
    }

    /// <summary>The next samples, left and right in turn.</summary>
    /// <param name="music">What of them is music, for whoever measures; else it is empty.</param>
    public void Mix(Span<float> output, Span<float> music = default)
    {
        output.Clear();
        lock (gate)
        {
            while (output.Length > 0)
            {
                var block = output[..Math.Min(output.Length, BlockFrames * 2)];
                var musicGain = Duck(block.Length / 2);
                foreach (var voice in voices)
                    if (voice.IsMusic) voice.Mix(block, musicGain);
                if (music.Length > 0)
                {
                    block.CopyTo(music);
                    music = music[block.Length..];
                }
                foreach (var voice in voices)
                    if (!voice.IsMusic) voice.Mix(block, 1);
                Limit(block);
                voices.RemoveAll(static voice => voice.IsOver);
                output = output[block.Length..];
                mixedFrames += block.Length / 2;
            }
        }
    }

    /// <summary>Lets time pass without a sound card, so that sounds end there as well.</summary>
    public void Skip(int frames)
    {
        lock (gate)
        {
            mixedFrames += frames;
            foreach (var voice in voices) voice.Skip(frames);
            voices.RemoveAll(static voice => voice.IsOver);
        }
    }

    /// <summary>
    /// How many frames a sound has to wait: equal ones keep the distance in which they were asked for, and those of one game frame
    /// a short one.
    /// </summary>
    int FindPlace(string name, double now)
    {
        var soonest = mixedFrames / (double)Rate;
        var start = soonest;
        if (latest.TryGetValue(name, out var last) && now - last.AskedAt < LongestRow)
            start = Math.Clamp(last.StartsAt + (now == last.AskedAt ? SecondsApart : now - last.AskedAt), soonest, soonest + LongestWait);
        latest[name] = (now, start);
        return (int)Math.Round((start - soonest) * Rate);
    }

    int Refuse()
    {
        Refused++;
        return 0;
    }

    Voice? Find(int id) => voices.Find(voice => voice.Id == id && !voice.IsStopping);

    int Count(SoundGroup group)
    {
        var count = 0;
        foreach (var voice in voices)
            if (voice.Group == group && !voice.IsStopping) count++;
        return count;
    }

    static bool GivesWay(Voice voice, int priority) =>
        voice.Priority < priority || voice.Priority == priority && voice.Group?.AvoidBeingReplacedBySamePriority == false;

    /// <summary>How loud music is now: it steps back quickly for a fanfare and returns slowly.</summary>
    float Duck(int frames)
    {
        var fanfare = false;
        foreach (var voice in voices) fanfare |= voice.HoldsMusicDown;
        var seconds = frames / (float)Rate;
        duck = fanfare
            ? Math.Max(DuckedDecibels, duck + DuckedDecibels * seconds / DuckSeconds)
            : Math.Min(0, duck - DuckedDecibels * seconds / ReturnSeconds);
        return duck == 0 ? 1 : MathF.Pow(10, duck / 20);
    }

    /// <summary>Leaves ordinary loudness alone and bends what is louder, so that it never passes -1 dB.</summary>
    static void Limit(Span<float> samples)
    {
        const float Knee = .7f, Top = .891f;
        foreach (ref var sample in samples)
        {
            var size = Math.Abs(sample);
            if (size > Knee) sample = MathF.CopySign(Knee + (Top - Knee) * MathF.Tanh((size - Knee) / (Top - Knee)), sample);
        }
    }
}

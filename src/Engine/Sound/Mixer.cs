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
    const double SecondsApart = .03, LongestWait = .1, LongestRow = .5;
    const float DuckedDecibels = -4.5f, DuckSeconds = .08f, ReturnSeconds = .6f, GivingWaySeconds = .08f, CardSeconds = .01f;

    readonly Lock gate = new();
    readonly List<Voice> voices = new(64);
    readonly Dictionary<string, (double AskedAt, double StartsAt)> latest = [];
    Fader whole = new(1);
    long mixedFrames;
    float duck;
    int lastId = Sounds.NoSoundId;

    /// <summary>Sounds that were left out beside three equal ones of the same frame: nobody could tell them apart.</summary>
    public int Merged { get; private set; }

    /// <summary>All others that were asked for and never heard, because there were too many.</summary>
    public int Missed { get; private set; }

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
            Voice? weakest = null;
            foreach (var voice in voices)
            {
                if (!voice.TakesPlace(now)) continue;
                if (voice.Clip.Name == clip.Name)
                {
                    same++;
                    if (voice.AskedAt == now) together++;
                }
                if (voice.IsMusic) continue;
                effects++;
                if (weakest == null || voice.Priority < weakest.Priority) weakest = voice;
            }
            if (together >= MostOfOneName)
            {
                Merged++;
                return 0;
            }
            if (same >= MostOfOneName) EndOldest(clip.Name, now, same - MostOfOneName + 1);
            else if (group != null && Count(group) >= group.Voices) return Refuse();
            else if (group?.IsMusic != true && effects >= MostEffects)
            {
                if (!GivesWay(weakest!, options.Priority)) return Refuse();
                GiveWay(weakest!);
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
                if (!voice.IsStopping && (!onlyLoading || voice.IsLoading)) voice.Stop(0);
        }
    }

    public void SetVolume(int id, float volume, float seconds)
    {
        lock (gate) Find(id)?.SetVolume(volume, seconds);
    }

    /// <summary>All together, as before the card is put to rest: a wave that breaks off would click.</summary>
    public void SetWhole(float volume)
    {
        lock (gate) whole.GoTo(volume, CardSeconds);
    }

    public bool IsSilent
    {
        get
        {
            lock (gate) return whole.Value == 0;
        }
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

    /// <summary>What remains of a sound; 0 once it is over, and a loop has no end.</summary>
    public float SecondsLeftOf(int id)
    {
        lock (gate) return Find(id)?.SecondsLeft ?? 0;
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
                FadeWhole(block);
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

    void EndOldest(string name, double now, int count)
    {
        foreach (var voice in voices)
        {
            if (voice.Clip.Name != name || !voice.TakesPlace(now)) continue;
            GiveWay(voice);
            if (--count == 0) return;
        }
    }

    void GiveWay(Voice voice)
    {
        if (!voice.HasBegun) Missed++;
        voice.Stop(GivingWaySeconds);
    }

    int Refuse()
    {
        Missed++;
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

    void FadeWhole(Span<float> block)
    {
        var gain = whole.Value;
        whole.Pass(block.Length / 2);
        if (gain == 1 && whole.Value == 1) return;
        var step = (whole.Value - gain) / block.Length;
        foreach (ref var sample in block) sample *= gain += step;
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

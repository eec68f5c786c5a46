namespace Velmora.Engine;

/// <summary>
/// Adds up all that plays. The sound card's thread asks it for samples while the game starts and stops voices;
/// mixing itself makes no garbage.
/// </summary>
sealed class Mixer
{
    public const int Rate = 44100;

    const int BlockFrames = 256;
    const int MostEffects = 16, MostOfOneName = 3, FramesApart = Rate / 20;
    const float DuckedDecibels = -8, DuckSeconds = .08f, ReturnSeconds = .6f;

    readonly Lock gate = new();
    readonly List<Voice> voices = new(64);
    float duck;
    int lastId = Sounds.NoSoundId;

    /// <summary>Starts a sound and returns its number, or 0 when there are too many already.</summary>
    public int Play(SoundClip clip, SoundGroup? group, SoundOptions options)
    {
        lock (gate)
        {
            if (group != null && Count(group) >= group.Voices) return 0;
            int same = 0, effects = 0;
            long wait = 0;
            Voice? weakest = null;
            foreach (var voice in voices)
            {
                if (voice.IsStopping) continue;
                if (voice.Clip.Name == clip.Name)
                {
                    same++;
                    wait = Math.Max(wait, FramesApart - voice.Age);
                }
                if (voice.IsMusic) continue;
                effects++;
                if (weakest == null || voice.Priority < weakest.Priority) weakest = voice;
            }
            if (same >= MostOfOneName) return 0;
            if (group?.IsMusic != true && effects >= MostEffects)
            {
                if (!GivesWay(weakest!, options.Priority)) return 0;
                weakest!.Stop(0);
            }
            voices.Add(new(++lastId, clip, group, options, (int)wait));
            return lastId;
        }
    }

    /// <summary>Over the given seconds, or as the sound itself wants to end.</summary>
    public void Stop(int id, float? seconds)
    {
        lock (gate) voices.Find(voice => voice.Id == id && !voice.IsStopping)?.Stop(seconds);
    }

    public void StopAll(bool onlyLoading)
    {
        lock (gate)
        {
            foreach (var voice in voices)
                if (!onlyLoading || voice.IsLoading) voice.Stop(0);
        }
    }

    public bool IsPlaying(int id)
    {
        lock (gate) return voices.Exists(voice => voice.Id == id && !voice.IsStopping);
    }

    /// <summary>The next samples, left and right in turn.</summary>
    public void Mix(Span<float> output)
    {
        output.Clear();
        lock (gate)
        {
            while (output.Length > 0)
            {
                var block = output[..Math.Min(output.Length, BlockFrames * 2)];
                var musicGain = Duck(block.Length / 2);
                foreach (var voice in voices) voice.Mix(block, voice.IsMusic ? musicGain : 1);
                Limit(block);
                voices.RemoveAll(static voice => voice.IsOver);
                output = output[block.Length..];
            }
        }
    }

    /// <summary>Lets time pass without a sound card, so that sounds end there as well.</summary>
    public void Skip(int frames)
    {
        lock (gate)
        {
            foreach (var voice in voices) voice.Skip(frames);
            voices.RemoveAll(static voice => voice.IsOver);
        }
    }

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

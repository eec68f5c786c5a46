namespace Velmora.Engine;

/// <summary>One sound that plays.</summary>
sealed class Voice
{
    /// <summary>A pause, as for an advert, takes the sound back and brings it again; so does the player's switch.</summary>
    const float WithdrawalSeconds = .35f;

    /// <summary>By then a sound has begun, unless something holds it up.</summary>
    const double LongestStart = .25;

    readonly SoundClip clip;
    readonly SoundGroup? group;
    readonly SoundOptions options;
    Fader fade, volume, presence;
    double position;
    bool wasWithdrawn;
    float gain = -1;

    /// <param name="askedAt">The game's time when it was asked for, in seconds.</param>
    /// <param name="wait">Frames until it begins.</param>
    public Voice(int id, SoundClip clip, SoundGroup? group, SoundOptions options, double askedAt, int wait)
    {
        Id = id;
        this.clip = clip;
        this.group = group;
        this.options = options;
        AskedAt = askedAt;
        Age = -wait;
        position = options.Start * (double)Mixer.Rate;
        volume = new(options.Volume);
        fade = new(options.FadeIn > 0 ? 0 : 1);
        fade.GoTo(1, options.FadeIn);
        wasWithdrawn = IsWithdrawn;
        presence = new(wasWithdrawn ? 0 : 1);
    }

    public int Id { get; }

    public double AskedAt { get; }

    public SoundClip Clip => clip;

    public SoundGroup? Group => group;

    public int Priority => options.Priority;

    public bool IsMusic => group?.IsMusic == true;

    /// <summary>It fades out, and its place is free for another.</summary>
    public bool IsStopping { get; private set; }

    public bool IsOver { get; private set; }

    /// <summary>Frames since it began; negative while it still waits for that.</summary>
    public long Age { get; private set; }

    public bool HasBegun => Age > 0;

    /// <summary>Where it has come to, in seconds.</summary>
    public float Position => (float)(position / Mixer.Rate);

    /// <summary>Nothing of it can be heard yet; it begins, and fades in, once that changes.</summary>
    public bool IsLoading => clip.Frames > 0 && clip.Ready <= position && clip.Ready < clip.Frames && !HasBegun;

    public float SecondsLeft => options.Loop ? float.PositiveInfinity : (float)((clip.Frames - position) / options.Pitch / Mixer.Rate);

    public bool HoldsMusicDown => position < clip.FanfareFrames && !IsStopping && !IsWithdrawn;

    /// <summary>
    /// When there are too many, it counts, and may have to end. Not while it is about to begin: it was asked for in an earlier frame,
    /// and nobody has heard it yet.
    /// </summary>
    public bool TakesPlace(double now) => !IsStopping && (HasBegun || AskedAt == now || now - AskedAt > LongestStart);

    bool IsWithdrawn => group is { IsPaused: true } or { Mute: true };

    public void Stop(float? seconds)
    {
        IsStopping = true;
        IsOver = IsLoading || !HasBegun || presence.Value == 0;
        fade.GoTo(0, seconds ?? options.FadeOut);
    }

    public void SetVolume(float loudness, float seconds) => volume.GoTo(loudness, seconds);

    /// <summary>Adds its next frames to what the others gave.</summary>
    public void Mix(Span<float> output, float outerGain)
    {
        if (IsLoading || IsOver || StandsStill(output.Length / 2)) return;
        var late = (int)Math.Max(0, -Age);
        Age += output.Length / 2;
        if (!HasBegun) return;
        output = output[(late * 2)..];

        Fade(output.Length / 2);
        var target = fade.Value * volume.Value * presence.Value * (group?.Volume ?? 1) * outerGain;
        if (gain < 0) gain = options.FadeIn > 0 ? 0 : target;
        var step = (target - gain) / (output.Length / 2);
        float left = Math.Min(1, 1 - options.Pan) / 32768, right = Math.Min(1, 1 + options.Pan) / 32768;
        var (frames, ready) = (clip.Frames, clip.Ready);
        var samples = clip.Samples;     // asked for last: they are there before any of them is ready
        for (var i = 0; i < output.Length; i += 2)
        {
            if (position >= frames && !Wrap()) break;
            var index = (int)position;
            if (index >= ready)     // not decoded that far: it waits, and fades in again
            {
                target = 0;
                break;
            }
            var part = (float)(position - index);
            var next = index + 1 < ready ? index + 1 : options.Loop && ready == frames ? 0 : index;
            gain += step;
            output[i] += (samples[2 * index] + (samples[2 * next] - samples[2 * index]) * part) * left * gain;
            output[i + 1] += (samples[2 * index + 1] + (samples[2 * next + 1] - samples[2 * index + 1]) * part) * right * gain;
            position += options.Pitch;
        }
        gain = target;
        if (position >= frames) Wrap();
    }

    /// <summary>Time passes, but nobody listens.</summary>
    public void Skip(int frames)
    {
        if (StandsStill(frames)) return;
        Age += frames;
        frames = (int)Math.Clamp(Age, 0, frames);
        if (HasBegun) gain = 0;     // a card that appears meanwhile hears it rise, not break in
        Fade(frames);
        position += frames * (double)options.Pitch;
        if (position >= clip.Frames) Wrap();
    }

    void Fade(int frames)
    {
        fade.Pass(frames);
        volume.Pass(frames);
        if (IsStopping && fade.Value == 0) IsOver = true;
    }

    /// <summary>While its group pauses, once that can't be heard any more. What is muted goes on.</summary>
    bool StandsStill(int frames)
    {
        if (wasWithdrawn != IsWithdrawn)
        {
            wasWithdrawn = !wasWithdrawn;
            presence.GoTo(wasWithdrawn ? 0 : 1, WithdrawalSeconds);
        }
        presence.Pass(frames);
        if (presence.Value > 0) return false;
        var isPaused = group?.IsPaused == true;
        // the second half of a fanfare, or of a fade, would be heard long after the first
        IsOver |= IsStopping || isPaused && HasBegun && !options.Loop && !IsMusic;
        return isPaused;
    }

    /// <summary>A loop goes on at its start to the exact frame; other sounds are over.</summary>
    bool Wrap()
    {
        if (options.Loop && clip.Frames > 0) position %= clip.Frames;
        else IsOver = true;
        return !IsOver;
    }
}

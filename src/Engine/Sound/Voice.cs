namespace Velmora.Engine;

/// <summary>One sound that plays.</summary>
sealed class Voice(int id, SoundClip clip, SoundGroup? group, SoundOptions options, int delay)
{
    double position = options.Start * Mixer.Rate;
    long age = -delay;
    float fade = options.FadeIn > 0 ? 0 : 1;
    float fadePerFrame = options.FadeIn > 0 ? 1 / (options.FadeIn * Mixer.Rate) : 0;
    float gain = -1;

    public int Id => id;

    public SoundClip Clip => clip;

    public SoundGroup? Group => group;

    public int Priority => options.Priority;

    public bool IsMusic => group?.IsMusic == true;

    /// <summary>It fades out, and its place is free for another.</summary>
    public bool IsStopping { get; private set; }

    public bool IsOver { get; private set; }

    /// <summary>Frames since it began; negative while it still waits for that.</summary>
    public long Age => age;

    /// <summary>Nothing of it can be heard yet; it begins, and fades in, once that changes.</summary>
    public bool IsLoading => clip.Ready == 0 && clip.Frames > 0;

    double FramesLeft => options.Loop ? double.PositiveInfinity : (clip.Frames - position) / options.Pitch;

    /// <summary>Music may come back a little before a fanfare has rung out.</summary>
    public bool HoldsMusicDown => clip.IsFanfare && !IsStopping && group?.Mute != true && FramesLeft > Mixer.Rate / 2;

    public void Stop(float? seconds)
    {
        IsStopping = true;
        IsOver = IsLoading || age <= 0;
        // even a sudden end takes a few milliseconds, or it would click
        fadePerFrame = -1 / (Math.Max(seconds ?? options.FadeOut, .005f) * Mixer.Rate);
    }

    /// <summary>Adds its next frames to what the others gave.</summary>
    public void Mix(Span<float> output, float outerGain)
    {
        if (IsLoading || IsOver || group?.IsPaused == true) return;
        var late = (int)Math.Max(0, -age);
        age += output.Length / 2;
        if (age <= 0) return;
        output = output[(late * 2)..];

        Fade(output.Length / 2);
        var target = group?.Mute == true ? 0 : fade * options.Volume * (group?.Volume ?? 1) * outerGain;
        if (gain < 0) gain = options.FadeIn > 0 ? 0 : target;
        var step = (target - gain) / (output.Length / 2);
        float left = Math.Min(1, 1 - options.Pan) / 32768, right = Math.Min(1, 1 + options.Pan) / 32768;
        var samples = clip.Samples;
        var (frames, ready) = (clip.Frames, clip.Ready);
        for (var i = 0; i < output.Length; i += 2)
        {
            if (position >= frames && !Wrap()) break;
            var index = (int)position;
            if (index >= ready) break;      // not decoded that far: it waits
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
        if (group?.IsPaused == true) return;
        age += frames;
        frames = (int)Math.Clamp(age, 0, frames);
        Fade(frames);
        position += frames * (double)options.Pitch;
        if (position >= clip.Frames) Wrap();
    }

    void Fade(int frames)
    {
        fade = Math.Clamp(fade + fadePerFrame * frames, 0, 1);
        if (IsStopping && fade == 0) IsOver = true;
    }

    /// <summary>A loop goes on at its start to the exact frame; other sounds are over.</summary>
    bool Wrap()
    {
        if (options.Loop && clip.Frames > 0) position %= clip.Frames;
        else IsOver = true;
        return !IsOver;
    }
}

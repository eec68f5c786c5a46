namespace Velmora.Tests;

/// <summary>Stands where the sound card would, and hears as much as it is told to.</summary>
sealed class Ear : ISoundCard
{
    readonly Mixer mixer;

    public Ear(StageDriver driver)
    {
        mixer = driver.Stage.Sound.Mixer;
        driver.Stage.Sound.Use(this);
    }

    public bool IsLost => false;

    /// <summary>The loudest sample of the next seconds.</summary>
    public float Hear(float seconds)
    {
        var samples = new float[(int)(seconds * Mixer.Rate) * 2];
        mixer.Mix(samples);
        return samples.Max(MathF.Abs);
    }

    public void Pause() { }

    public void Resume() { }

    public void Dispose() { }
}

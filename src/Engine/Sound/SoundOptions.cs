namespace Velmora.Engine;

/// <summary>How one sound is played.</summary>
public readonly record struct SoundOptions()
{
    /// <summary>Where it starts, in seconds.</summary>
    public float Start { get; init; }

    public float Volume { get; init; } = 1;

    /// <summary>2 is an octave higher and twice as fast.</summary>
    public float Pitch { get; init; } = 1;

    /// <summary>-1 is left, 1 is right.</summary>
    public float Pan { get; init; }

    public bool Loop { get; init; }

    /// <summary>When too much is heard at once, the least important sound gives way.</summary>
    public int Priority { get; init; }

    public float FadeIn { get; init; }

    /// <summary>Seconds it takes to fall silent once it is stopped.</summary>
    public float FadeOut { get; init; }
}

namespace Velmora.Engine;

/// <summary>Sounds that share a volume and a number of voices.</summary>
public sealed class SoundGroup(string name, int voices)
{
    public string Name => name;

    /// <summary>How many of its sounds play at once; a further one is dropped.</summary>
    public int Voices => voices;

    /// <summary>What plays goes on unheard.</summary>
    public bool Mute { get; set; }

    public bool IsPaused { get; internal set; }

    public float Volume { get; set; } = 1;

    /// <summary>Music steps back while a fanfare plays, and isn't counted among the effects.</summary>
    public bool IsMusic { get; init; }

    /// <summary>When too much is heard at once, its sounds give way only to more important ones.</summary>
    public bool AvoidBeingReplacedBySamePriority { get; set; }
}

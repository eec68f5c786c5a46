using static Velmora.Game.Frame.Constant.SoundConfig;

namespace Velmora.Game.Frame;

/// <summary>How one sound is played; taken from the pool and returned there by whoever plays it.</summary>
public sealed class PlaySoundParams : IReference
{
    public bool referenced;
    public float time;
    public bool muteInSoundGroup;
    public bool loop;
    public int priority;
    public float volumeInSoundGroup;
    public float fadeInSeconds;
    public float fadeOutSeconds;
    public float pitch;
    public float panStereo;

    // the place of a sound in a room; the game is flat, and nothing moves past the ear
    public float spatialBlend;
    public float maxDistance;
    public float dopplerLevel;

    public PlaySoundParams() => Clear();

    public static PlaySoundParams Create()
    {
        var created = ReferencePool.Acquire<PlaySoundParams>();
        created.referenced = true;
        return created;
    }

    public void Clear()
    {
        referenced = false;
        (time, muteInSoundGroup, loop, priority, pitch, panStereo) =
            (DefaultTime, DefaultMute, DefaultLoop, DefaultPriority, DefaultPitch, DefaultPanStereo);
        (volumeInSoundGroup, fadeInSeconds, fadeOutSeconds) = (DefaultVolume, DefaultFadeInSeconds, DefaultFadeOutSeconds);
        (spatialBlend, maxDistance, dopplerLevel) = (DefaultSpatialBlend, DefaultMaxDistance, DefaultDopplerLevel);
    }

    internal SoundOptions ToOptions() => new()
    {
        Start = time,
        Volume = muteInSoundGroup ? 0 : volumeInSoundGroup,
        Pitch = pitch,
        Pan = panStereo,
        Loop = loop,
        Priority = priority,
        FadeIn = fadeInSeconds,
        FadeOut = fadeOutSeconds,
    };
}

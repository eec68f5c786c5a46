/*
 * Plays its sound at once on resuming and again whenever the interval has passed, stopping the
 * last one by its id first, so that its plays don't overlap.
 */
namespace Velmora.Game.Decoration;

/// <summary>A quiet sound that comes again and again. It is silent until it is resumed.</summary>
public sealed class AutoPlaySound(string soundName, float playSoundInterval) : Node
{
    float accumulatedTime;
    int? audioID;

    public bool IsMute { get; private set; } = true;

    public void MuteSound()
    {
        IsMute = true;
        Stop();
    }

    public void ResumeSound()
    {
        IsMute = false;
        PlaySound();
    }

    protected override void OnUpdate()
    {
        // Time runs on while muted, and resuming doesn't reset it, so the first repeat may follow
        // sooner than a full interval.
        accumulatedTime += Stage.Current.Clock.DeltaTime;
        if (accumulatedTime <= playSoundInterval) return;
        accumulatedTime = 0;
        if (!IsMute) PlaySound();
    }

    protected override void OnDestroy() => MuteSound();

    void PlaySound()
    {
        Stop();
        audioID = GameManager.Sound.PlayAudio(soundName);
    }

    void Stop()
    {
        if (audioID is { } id) Stage.Current.Sound.Stop(id);
        audioID = null;
    }
}

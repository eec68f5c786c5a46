namespace Velmora.Engine;

public sealed partial class Stage
{
    Sounds? sound;

    /// <summary>Music and effects by name. Silent until the window opens the sound card.</summary>
    public Sounds Sound => sound ??= Owned(new Sounds(this));
}

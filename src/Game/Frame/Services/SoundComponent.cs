namespace Velmora.Game;

/// <summary>Music and sounds by name.</summary>
public sealed partial class SoundComponent : FrameworkComponent
{
}

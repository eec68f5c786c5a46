namespace Velmora.Game;

/// <summary>The timed activities.</summary>
public sealed partial class ActivityComponent : FrameworkComponent
{
}

namespace Velmora.Game;

/// <summary>The steps that take turns on the map.</summary>
public sealed partial class ProcessComponent : FrameworkComponent
{
}

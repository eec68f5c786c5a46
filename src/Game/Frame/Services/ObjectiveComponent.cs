namespace Velmora.Game;

/// <summary>Daily and all-time objectives.</summary>
public sealed partial class ObjectiveComponent : FrameworkComponent
{
}

namespace Velmora.Game;

/// <summary>Pools of nodes that come and go often.</summary>
public sealed partial class ObjectPoolComponent : FrameworkComponent
{
}

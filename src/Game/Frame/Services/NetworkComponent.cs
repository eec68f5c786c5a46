namespace Velmora.Game;

/// <summary>Whether the game is online.</summary>
public sealed partial class NetworkComponent : FrameworkComponent
{
}

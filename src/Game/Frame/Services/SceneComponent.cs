namespace Velmora.Game;

/// <summary>Which part of the game is showing.</summary>
public sealed partial class SceneComponent : FrameworkComponent
{
}

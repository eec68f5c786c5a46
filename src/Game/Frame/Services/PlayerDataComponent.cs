namespace Velmora.Game;

/// <summary>What the player owns and has chosen.</summary>
public sealed partial class PlayerDataComponent : FrameworkComponent
{
}

namespace Velmora.Game;

/// <summary>The game's stages from launch to the map and into levels.</summary>
public sealed partial class ProcedureComponent : FrameworkComponent
{
}

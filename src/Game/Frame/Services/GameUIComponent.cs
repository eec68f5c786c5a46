namespace Velmora.Game;

/// <summary>Forms: shown, stacked and hidden by name.</summary>
public sealed partial class GameUIComponent : FrameworkComponent
{
}

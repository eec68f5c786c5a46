namespace Velmora.Game;

/// <summary>Texts in the player's language.</summary>
public sealed partial class LocalizationComponent : FrameworkComponent
{
}

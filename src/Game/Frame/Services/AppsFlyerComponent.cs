namespace Velmora.Game;

/// <summary>Where a player came from.</summary>
public sealed partial class AppsFlyerComponent : FrameworkComponent
{
}

namespace Velmora.Game;

/// <summary>Adverts.</summary>
public sealed partial class AdsComponent : FrameworkComponent
{
}

namespace Velmora.Game;

/// <summary>The shop's real purchases.</summary>
public sealed partial class PurchaseComponent : FrameworkComponent
{
}

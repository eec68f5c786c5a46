namespace Velmora.Game.Shop;

/// <summary>The shop's real purchases. Nothing is for sale yet.</summary>
public sealed partial class PurchaseComponent : FrameworkComponent
{
    public void Init() { }

    public bool CheckInitComplete() => true;
}

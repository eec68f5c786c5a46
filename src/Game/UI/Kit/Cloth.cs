namespace Velmora.Game.UI;

/// <summary>What a whole page stands on. It fills the window, and no tap gets past it.</summary>
public abstract class Cloth : KitPart
{
    protected Cloth() => (Stretch, TakesTaps) = (true, true);

    protected override float Reach => 0;
}

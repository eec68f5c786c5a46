using Velmora.Game.Puzzle;

namespace Velmora.Game.LevelFlow;

/// <summary>For what is chosen before a level, and for the rack's extra slot.</summary>
public sealed class BoostPurchaseMenu : PurchaseMenu
{
    protected override void OnBought() => GameManager.UI.GetUIForm<LevelPlayMenu>()?.SelectTargetBooster(Item.TotalItemType);
}

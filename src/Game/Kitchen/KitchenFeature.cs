using static Velmora.Game.UI.DeveloperTools;

namespace Velmora.Game.Kitchen;

/// <summary>The two kitchens.</summary>
sealed class KitchenFeature : Feature
{
    public override DeveloperSection DeveloperRows => new("Kitchens",
    [
        Giver("+15 chef hats", 15, TotalItemData.KitchenChefHat),
        new DeveloperButton("Kitchen level won", () => WinKitchenLevel<KitchenModel, KitchenData>(KitchenModel.Instance)),
        Giver("+15 baskets", 15, TotalItemData.KitchenBasket),
        new DeveloperButton(
            "Harvest level won", () => WinKitchenLevel<HarvestKitchenModel, HarvestKitchenData>(HarvestKitchenModel.Instance)),
    ]);

    static void WinKitchenLevel<TModel, TData>(TModel kitchen)
        where TModel : KitchenModelBase<TModel, TData>, new()
        where TData : KitchenDataBase, new()
    {
        kitchen.CurrentLevel++;
        kitchen.FailedNum = 0;
        kitchen.OldPraiseNum = kitchen.PraiseNum;
        kitchen.PraiseNum += 100;
    }
}

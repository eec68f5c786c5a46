namespace Velmora.Game.Shop;

/// <summary>A visit to the shop for the coins that a continue lacks. Who comes back with a purchase needn't ask again.</summary>
public sealed class ShopErrand
{
    public static readonly ShopErrand ForLevel = new("OutOfMoveLeakCoin"), ForKitchen = new("KitchenFailLackOfCoin");

    readonly string dataKey;

    ShopErrand(string dataKey) => this.dataKey = dataKey;

    public void Begin()
    {
        GameManager.DataNode.SetData(dataKey, true);
        GameManager.Purchase.OpenShop(ShopSource.BuyContinue);
    }

    /// <summary>True once: for the news that what was bought on this errand has landed.</summary>
    public bool EndsWith(GameEventArgs news)
    {
        if (news is not CommonEventArgs { Type: CommonEventType.ShopBuyGetRewardComplete }) return false;
        var wasUnderWay = GameManager.DataNode.GetData(dataKey, false);
        Forget();
        return wasUnderWay;
    }

    public void Forget() => GameManager.DataNode.SetData(dataKey, false);
}

namespace Velmora.Game.Shop;

/// <summary>All that a paid purchase changes, in one frame and so in one save, whether or not its menu is open.</summary>
static class Delivery
{
    /// <summary>Does nothing for a transaction that was granted before.</summary>
    public static void Grant(ProductNameType product, StorePurchase purchase)
    {
        var records = PurchaseModel.Instance;
        if (!records.RecordTransaction(purchase.TransactionId)) return;

        var order = records.TakeOrder(product);
        GrantPackage(product);
        foreach (var feature in Features.All) EngineUtility.InvokeSafely(feature.OnPurchased, order);
        records.RecordBuyItem(product);
        RemovePopupAds();
        PurchaseEvents.Paid(product, purchase);
    }

    /// <summary>Any purchase ends the adverts that nobody asked for.</summary>
    public static void RemovePopupAds()
    {
        GameManager.PlayerData.IsRemoveAds = true;
        GameManager.Event.Fire(null, CommonEventArgs.Create(CommonEventType.IsRemovePopupAds));
    }

    /// <summary>The merge game shows its offers on its own board.</summary>
    static void GrantPackage(ProductNameType product)
    {
        var isSilent = product is >= ProductNameType.Halloween_Merge_Offer_1 and <= ProductNameType.Halloween_Merge_Offer_9;
        if (isSilent) RewardManager.Instance.SaveRewardData(product);
        else RewardManager.Instance.AddNeedGetReward(product);
    }
}

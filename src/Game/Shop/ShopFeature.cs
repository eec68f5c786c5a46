namespace Velmora.Game.Shop;

/// <summary>The shop and its offers.</summary>
sealed class ShopFeature : Feature
{
    public override DeveloperSection DeveloperRows => new("Shop",
    [
        new DeveloperButton("Piggy bank +1000", PiggyBankModel.Instance.AddCoinPigTotalCoins1000),
        new DeveloperButton("Piggy bank +100", PiggyBankModel.Instance.AddCoinPigTotalCoins100),
    ]);

    public override void AddPictures() => ShopPainters.Register();

    public override void OnPurchased(PurchaseOrder order)
    {
        if (order.Product == ProductNameType.Special_Offer) GameManager.PlayerData.RecordEverBoughtSpecialOfferPack(true);
    }
}

namespace Velmora.Game.Data;

public sealed class PurchaseData
{
    public List<ProductNameType> RecordHaveBuyItems = [];

    /// <summary>What was bought through the purchase banner of each item, repeats included.</summary>
    public Dictionary<TotalItemType, List<ProductNameType>> RecordBuyProductByPos = [];
}

/// <summary>What the player has bought.</summary>
public sealed class PurchaseModel : BaseModel<PurchaseModel, PurchaseData>
{
    public bool IsHaveBuy(ProductNameType product) => Data.RecordHaveBuyItems.Contains(product);

    public void RecordBuyItem(ProductNameType product)
    {
        if (IsHaveBuy(product)) return;
        Data.RecordHaveBuyItems.Add(product);
        SaveToLocal();
    }

    public int GetBuyProductCountByPos(TotalItemType itemType) => BoughtFor(itemType)?.Count ?? 0;

    public bool IsHaveBuyByPos(TotalItemType itemType, ProductNameType product) => BoughtFor(itemType)?.Contains(product) == true;

    public void RecordProductByPos(TotalItemType itemType, ProductNameType product)
    {
        if (BoughtFor(itemType) is { } bought) bought.Add(product);
        else Data.RecordBuyProductByPos[itemType] = [product];
        SaveToLocal();
    }

    List<ProductNameType>? BoughtFor(TotalItemType itemType) => Data.RecordBuyProductByPos.GetValueOrDefault(itemType);
}

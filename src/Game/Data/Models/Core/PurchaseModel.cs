namespace Velmora.Game.Data;

public sealed class PurchaseData
{
    public List<ProductNameType> RecordHaveBuyItems = [];

    /// <summary>What was bought through the purchase banner of each item, repeats included.</summary>
    public Dictionary<TotalItemType, List<ProductNameType>> RecordBuyProductByPos = [];

    /// <summary>The last order of each product that the store hasn't confirmed.</summary>
    public List<PurchaseOrder> OpenOrders = [];

    /// <summary>The latest transactions that were granted, oldest first.</summary>
    public List<string> Transactions = [];
}

/// <summary>What the player has bought.</summary>
public sealed class PurchaseModel : BaseModel<PurchaseModel, PurchaseData>
{
    const int RememberedTransactions = 50;

    public void RecordOrder(PurchaseOrder order)
    {
        Data.OpenOrders.RemoveAll(open => open.Product == order.Product);
        Data.OpenOrders.Add(order);
        SaveToLocal();
    }

    /// <summary>One that this game doesn't know of has no purpose.</summary>
    public PurchaseOrder OrderOf(ProductNameType product) => Data.OpenOrders.Find(open => open.Product == product) ?? new(product);

    /// <summary>Closes the product's order.</summary>
    public PurchaseOrder TakeOrder(ProductNameType product)
    {
        var order = OrderOf(product);
        Data.OpenOrders.Remove(order);
        SaveToLocal();
        return order;
    }

    /// <summary>False for one that is known already.</summary>
    public bool RecordTransaction(string id)
    {
        if (Data.Transactions.Contains(id)) return false;
        Data.Transactions = [.. Data.Transactions.TakeLast(RememberedTransactions - 1), id];
        SaveToLocal();
        return true;
    }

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

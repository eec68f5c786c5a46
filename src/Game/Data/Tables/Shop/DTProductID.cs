namespace Velmora.Game.Data;

/// <summary>The products as the store knows them.</summary>
public sealed class DTProductID
{
    public List<ProductIDData> ProductIDDatas { get; init; } = [];

    public string? GetProductID(ProductNameType productType)
    {
        var name = productType.ToString();
        return ProductIDDatas.Find(row => row.ProductName == name)?.ProductID;
    }

    public string? GetProductID(int id) => ProductIDDatas.Find(row => row.ID == id)?.ProductID;

    public string? GetProductName(string productID) => Find(productID)?.ProductName;

    /// <summary>Empty for a number below 1, which names no product.</summary>
    public string? GetProductNameById(int id) => id < 1 ? "" : ProductIDDatas.Find(row => row.ID == id)?.ProductName;

    public StoreProductType GetProductType(string productID) => Find(productID)?.ProductType ?? default;

    /// <summary>The price before the store has answered. It is the same in every currency: the code isn't looked at.</summary>
    public double GetProductPriceByCode(string productID, string code) => Find(productID)?.GetPriceByCode(code) ?? 0;

    ProductIDData? Find(string productID) => ProductIDDatas.Find(row => row.ProductID == productID);
}

public sealed class ProductIDData
{
    public int ID { get; init; }

    /// <summary>A name of <see cref="ProductNameType"/>.</summary>
    public string ProductName { get; init; } = "";

    public string ProductID { get; init; } = "";
    public StoreProductType ProductType { get; init; }
    public double Price { get; init; }

    public double GetPriceByCode(string code) => Price;
}

public enum StoreProductType { Consumable = 0, NonConsumable = 1, Subscription = 2 }

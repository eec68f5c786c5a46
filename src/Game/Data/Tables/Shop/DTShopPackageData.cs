namespace Velmora.Game.Data;

/// <summary>What the products hold, and where the shop shows them.</summary>
public sealed class DTShopPackageData
{
    public List<ShopPackageData> ShopPackageDatas { get; init; } = [];

    /// <summary>The packages of this part of the shop and those before it.</summary>
    public List<ShopPackageData> GetShopPackageDatas(int type) =>
        ShopPackageDatas.FindAll(row => row.ShowType > ProductPosType.None && (int)row.ShowType <= type);

    public ShopPackageData? GetShopPackageData(ProductNameType packageType) => ShopPackageDatas.Find(row => row.Type == packageType);

    public List<ItemData>? GetShopPackageItemDatas(ProductNameType packageType) => GetShopPackageData(packageType)?.GetItemDatas();
}

public sealed class ShopPackageData
{
    List<ItemData>? itemDatas;

    public int ID { get; init; }
    public ProductNameType Type { get; init; }
    public string ProductNameTerm { get; init; } = "";
    public string Items { get; init; } = "";
    public string Nums { get; init; } = "";
    public ProductPosType ShowType { get; init; }

    /// <summary>The kind of bar that shows it.</summary>
    public string BarName { get; init; } = "";

    public int Sort { get; init; }

    /// <summary>The term on its corner; empty for none.</summary>
    public string SideMarkTerm { get; init; } = "";

    /// <summary>None where items and counts don't pair up.</summary>
    public List<ItemData>? GetItemDatas()
    {
        if (itemDatas != null) return itemDatas;
        var (items, counts) = (Items.Split(','), Nums.Split(','));
        if (items.Length != counts.Length) return null;
        return itemDatas = [.. Cell.StrictItems(Items).Zip(Cell.StrictNumbers(Nums), (item, count) => new ItemData(item, count))];
    }
}

/// <summary>The part of the shop that lists a package.</summary>
public enum ProductPosType { None = 0, ShopMenu_1 = 1, ShopMenu_2 = 2, ShopMenu_3 = 3 }

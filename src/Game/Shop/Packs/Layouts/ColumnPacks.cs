namespace Velmora.Game.Shop;

/// <summary>The three sizes of a pack.</summary>
public sealed record PackSizes(ProductNameType Small, ProductNameType Middle, ProductNameType Big)
{
    public ProductNameType[] All => [Small, Middle, Big];

    /// <summary>What two columns show: the small one only to who has never bought.</summary>
    public ProductNameType[] Pair(bool isFirstTime) => [isFirstTime ? Small : Middle, Big];
}

/// <summary>Two packages, each with what it would cost in coins crossed out.</summary>
public abstract class TwoColumnPackMenuBase : SeasonPackMenu
{
    readonly PackSizes products, comparisons;
    readonly PackageColumn[] columns;
    readonly FormerPrice[] formerPrices;

    protected TwoColumnPackMenuBase(SeasonalPack pack, PackSizes products, PackSizes comparisons) : base(pack)
    {
        (this.products, this.comparisons) = (products, comparisons);
        columns = AddColumns(2, gap: 28, footer: 220);
        formerPrices = [.. columns.Select(column => column.Add(new FormerPrice { Y = column.BuyButton.Y + 102 }))];
    }

    protected virtual PackSizes Products => products;

    protected override void RefreshDisplay()
    {
        for (var i = 0; i < columns.Length; i++)
        {
            columns[i].Sell(new(Products.Pair(OneTimePackExist)[i]), ShowGoodsAndClose);
            formerPrices[i].Show(comparisons.Pair(OneTimePackExist)[i]);
        }
    }
}

/// <summary>While a card season runs, each package comes with a pack of cards.</summary>
public abstract class TwoColumnCardPackMenuBase(SeasonalPack pack, PackSizes products, PackSizes comparisons, PackSizes withCards)
    : TwoColumnPackMenuBase(pack, products, comparisons)
{
    protected override PackSizes Products => CardModel.Instance.IsInCardActivity ? withCards : base.Products;
}

/// <summary>All three sizes side by side.</summary>
public abstract class ThreeColumnPackMenuBase : SeasonPackMenu
{
    readonly PackSizes products;
    readonly PackageColumn[] columns;

    protected ThreeColumnPackMenuBase(SeasonalPack pack, PackSizes products, float height = PackPoster.GoodsHeight) : base(pack) =>
        (this.products, columns) = (products, AddColumns(3, height));

    protected override void RefreshDisplay()
    {
        foreach (var (column, product) in columns.Zip(products.All)) column.Sell(new(product), ShowGoodsAndClose);
    }
}

/// <summary>Three sizes, and below them all three at once.</summary>
public abstract class ThreeColumnPackBuyAllMenuBase : ThreeColumnPackMenuBase
{
    const float RowHeight = 204;

    readonly ProductNameType buyAll;
    readonly PackageRow row;

    protected ThreeColumnPackBuyAllMenuBase(SeasonalPack pack, PackSizes products, ProductNameType buyAll)
        : base(pack, products, PackPoster.GoodsHeight - RowHeight - 30)
    {
        this.buyAll = buyAll;
        row = Poster.Add(new PackageRow(PackPoster.GoodsWidth, RowHeight, Skin.Yellow));
        row.Y = PackPoster.GoodsY - (PackPoster.GoodsHeight - RowHeight) / 2;
        row.Add(new Badge("Pack.Get all", 54) { Position = row.BuyButton.Position + new Vector2(0, 88) });
    }

    protected override void RefreshDisplay()
    {
        base.RefreshDisplay();
        row.Sell(new(buyAll), ShowGoodsAndClose);
    }
}

/// <summary>A list of packages, each on its own; it closes when its time is over.</summary>
public abstract class CommonGiftMenu : SeasonPackMenu
{
    readonly ProductNameType[] products;
    readonly PackageRow[] rows;

    protected CommonGiftMenu(SeasonalPack pack, params ProductNameType[] products) : base(pack) =>
        (this.products, rows) = (products, AddRows(products.Length, gap: 22));

    protected override void RefreshDisplay()
    {
        foreach (var (row, product) in rows.Zip(products)) row.Sell(new(product), ShowGoodsAndClose);
    }

    protected override void OnCountdownOver() => HideSelf();
}

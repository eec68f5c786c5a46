/*
 * Builds the bars of the shop's list, with a class for each look. ShopBar.Of picks the class from
 * the table row, the base constructor lays down the tray and the buy button, and the subclasses
 * add their pictures and texts. The bars don't handle the sale themselves: ShopMenuManager arms
 * BuyButton, arranges the bars by their size and opens RewardPanel after a purchase. ShopAdsBar
 * stands apart, as a notice without a product.
 */
namespace Velmora.Game.Shop;

/// <summary>One product on the shop's shelves. The package table names its kind.</summary>
public abstract class ShopBar : Node
{
    /// <summary>
    /// Three coin bars of 320 with the menu's two gaps of 20 fill this exactly, so a wider bar or
    /// gap would push the third onto a shelf of its own.
    /// </summary>
    public const float FullWidth = 1000;

    /// <summary>
    /// The tray comes first and the button second; what a subclass adds follows both unless it
    /// gives an index, which matters where they overlap.
    /// </summary>
    protected ShopBar(ShopPackageData row, Vector2 size, Skin skin, CommonBuyButton button)
    {
        Product = row.Type;
        Name = row.Type.ToString();
        Size = size;
        BuyButton = button;
        Children = [new GoodsTray(size, skin), button];
    }

    public ProductNameType Product { get; }

    public CommonBuyButton BuyButton { get; }

    public virtual RewardPanelType RewardPanel => RewardPanelType.DefaultRewardPanel;

    /// <summary>
    /// The table has to hold the exact class names, so renaming a class breaks its match. A name
    /// that isn't listed gets the package bar and no error.
    /// </summary>
    public static ShopBar Of(ShopPackageData row) => row.BarName switch
    {
        nameof(ShopCoinBar) => new ShopCoinBar(row),
        nameof(ShopRemoveAdsBar) => new ShopRemoveAdsBar(row),
        nameof(ShopSpecialOfferBar) => new ShopSpecialOfferBar(row),
        _ => new ShopPackageBar(row),
    };
}

/// <summary>A heap of coins; three stand on a shelf.</summary>
public sealed class ShopCoinBar : ShopBar
{
    /// <summary>
    /// Index 1 puts the heap between the tray and the button, so that it can't cover the button.
    /// </summary>
    public ShopCoinBar(ShopPackageData row) : base(row, new(320, 310), Skin.Yellow, new(276, 96) { Y = -88 }) =>
        Add(new DisplayCoinArea(190) { Y = 62 }, index: 1).Show(Package.CoinsOf(Product));
}

/// <summary>Coins in a container of their own, with props and lives.</summary>
public class ShopPackageBar : ShopBar
{
    public ShopPackageBar(ShopPackageData row) : this(row, row.ShowType == ProductPosType.ShopMenu_1 ? Skin.Blue : Skin.Violet) { }

    /// <summary>
    /// Takes the skin from outside, so that the special offer keeps its pink whatever the row's
    /// ShowType is.
    /// </summary>
    protected ShopPackageBar(ShopPackageData row, Skin skin)
        : base(row, new(FullWidth, 320), skin, new(300, 112) { Position = new(322, -80) })
    {
        Add(new DisplayCoinArea(260) { Position = new(-335, 4) }).Show(Package.CoinsOf(Product), ShopPainters.ContainerOf(Product));
        Add(new Well(650, 150) { Position = new(148, 62), Radius = 34 });
        Add(new PackageDisplayArea(columns: 5, cell: 126) { Position = new(148, 62), IsTight = false }).OnInit(Package.ExtrasOf(Product));
        Add(new RichTextLocalize(row.ProductNameTerm, skin.Text, 54) { Position = new(-10, -78), Size = new(340, 116) });
        Add(new Badge(row.SideMarkTerm, 56) { Anchor = Anchors.TopLeft, Pivot = Anchors.Left, Position = new(-8, -10), Rotation = 3 });
    }

    /// <summary>
    /// The special offer inherits this panel; the coin and advert bars keep the default one.
    /// </summary>
    public override RewardPanelType RewardPanel => RewardPanelType.NewPlayerPackageRewardPanel;
}

/// <summary>The bundle that can be bought once.</summary>
public sealed class ShopSpecialOfferBar(ShopPackageData row) : ShopPackageBar(row, Skin.Pink);

/// <summary>No more adverts, and some coins.</summary>
public sealed class ShopRemoveAdsBar : ShopBar
{
    public ShopRemoveAdsBar(ShopPackageData row) : base(row, new(FullWidth, 230), Skin.Red, new(300, 112) { X = 322 })
    {
        Add(new Sprite("Shop[NoAds]", 180, 180) { X = -380 });
        Add(new RichTextLocalize(row.ProductNameTerm, Skin.Red.Text, 54) { X = -145, Size = new(270, 170) });
        Add(new DisplayCoinArea(150) { Position = new(75, 6) }).Show(Package.CoinsOf(Product));
    }
}

/// <summary>Says that any purchase removes the pop-up adverts.</summary>
public sealed class ShopAdsBar : Node
{
    public ShopAdsBar()
    {
        // Set before the children, because the plaque takes its Width and Height from it.
        Size = new(ShopBar.FullWidth, 100);
        Children =
        [
            new Plaque(Width, Height),
            new Sprite("Shop[NoAds]", 116, 116) { X = -425 },
            new RichTextLocalize("Shop.Any purchase", Skin.Violet.Text, 42) { X = 50, Size = new(800, 66) },
        ];
    }
}

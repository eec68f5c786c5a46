namespace Velmora.Game.Shop;

/// <summary>A card with what a product holds and the button that buys it: the two can't disagree.</summary>
public abstract class PackageCard : Node
{
    readonly DisplayCoinArea coins;
    readonly PackageDisplayArea extras;

    protected PackageCard(Vector2 size, Skin skin, DisplayCoinArea coins, PackageDisplayArea extras, CommonBuyButton button)
    {
        (this.coins, this.extras, BuyButton, Size) = (coins, extras, button, size);
        Children = [new GoodsTray(size, skin), coins, extras, button];
    }

    public CommonBuyButton BuyButton { get; }

    /// <summary>What draws the eye, in reading order.</summary>
    public IEnumerable<Node> Goods => [coins, .. extras.Children.Where(slot => slot.Active)];

    public void Show(ProductNameType product, string? container = null)
    {
        coins.Show(Package.CoinsOf(product), container);
        extras.OnInit(Package.ExtrasOf(product));
    }

    public void Sell(PurchaseOrder order, Action bought, string? container = null)
    {
        Show(order.Product, container);
        BuyButton.Init(order, bought);
    }
}

/// <summary>Coins above, the other goods below, the button at the foot.</summary>
public sealed class PackageColumn(float width, float height, Skin skin, float footer = 150) : PackageCard(
    new(width, height), skin,
    new DisplayCoinArea(MathF.Min(width * 0.74f, 270)) { Y = height / 2 - 150 },
    new PackageDisplayArea(columns: width > 400 ? 3 : 2, cell: width > 400 ? 128 : 116) { Y = (footer - 300) / 2 },
    new CommonBuyButton(width - 44, 124) { Y = -height / 2 + 86 });

/// <summary>Coins on one side, the other goods in the middle, the button on the other side.</summary>
public sealed class PackageRow(float width, float height, Skin skin) : PackageCard(
    new(width, height), skin,
    new DisplayCoinArea(190) { X = -width / 2 + 130, Y = 8 },
    new PackageDisplayArea(columns: 3, cell: 108) { X = -25 },
    new CommonBuyButton(270, 120) { X = width / 2 - 162 });

/// <summary>What a package would cost in coins, crossed out. Without a price it is gone.</summary>
public sealed class FormerPrice : Node
{
    readonly RichText text;
    readonly Shape stroke;

    public FormerPrice() => Children =
    [
        text = new RichText(TextLooks.Reading, 44) { Reading = true },
        stroke = new Shape(10, 6, Skin.Red.Bottom) { Radius = 3, Rotation = 5 },
    ];

    public void Show(ProductNameType comparison)
    {
        text.Text = GameManager.Purchase.GetPrice(comparison);
        stroke.Width = text.PreferredSize.X + 20;
        Active = text.Text != "";
    }
}

/// <summary>Cream paper in a coloured rim, which stands out against any scene.</summary>
public sealed class GoodsTray : KitPart
{
    const float Radius = 44;

    readonly Skin skin;

    public GoodsTray(Vector2 size, Skin skin) => (this.skin, Size) = (skin, size);

    protected override object LookKey => (typeof(GoodsTray), skin);

    protected override void Paint(SKCanvas canvas)
    {
        canvas.Box(Box.Moved(0, 14), Radius, Palette.Shadow.WithAlpha(70));
        canvas.Box(Box.Moved(0, 6), Radius, skin.Rim);
        canvas.Box(Box, Radius, skin.Top, skin.Bottom);
        canvas.Box(Box.Inset(11), Radius - 10, skin.Top.Lighter(0.5f), Palette.Hex("FFFCF2"), Palette.Hex("FFEFD0"));
        canvas.BoxLine(Box.Inset(12), Radius - 11, 3, SKColors.White);
    }
}

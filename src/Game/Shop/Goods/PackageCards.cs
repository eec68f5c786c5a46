namespace Velmora.Game.Shop;

/// <summary>A card with what a product holds and the button that buys it: the two can't disagree.</summary>
public abstract class PackageCard : Node
{
    readonly DisplayCoinArea coins;
    readonly PackageDisplayArea extras;
    readonly Sprite tick;

    protected PackageCard(Vector2 size, Skin skin, DisplayCoinArea coins, PackageDisplayArea extras, CommonBuyButton button)
    {
        this.coins = coins;
        this.extras = extras;
        BuyButton = button;
        Size = size;
        tick = new Sprite("Sign[Tick]", 120, 120) { Position = button.Position, Active = false };
        Children = [new GoodsTray(size, skin), coins, extras, button, tick];
    }

    public CommonBuyButton BuyButton { get; }

    /// <summary>A tick stands in place of the button.</summary>
    public bool IsTaken { set => (tick.Active, BuyButton.Active) = (value, !value); }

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
/// <param name="footer">The room that the goods leave free at the foot.</param>
public sealed class PackageColumn(float width, float height, Skin skin, float footer = 150) : PackageCard(
    new(width, height), skin,
    new DisplayCoinArea(Header(width, height) - 30) { Y = (height - Header(width, height)) / 2 - 12 },
    new PackageDisplayArea(columns: width > 400 ? 3 : 2, cell: height > 700 ? 132 : 104) { Y = (footer - Header(width, height)) / 2 },
    new CommonBuyButton(width - 44, 124) { Y = -height / 2 + 86 })
{
    static float Header(float width, float height) => MathF.Min(width * 0.88f, height * 0.38f);
}

/// <summary>Coins on one side, the other goods in the middle, the button on the other side.</summary>
public sealed class PackageRow(float width, float height, Skin skin) : PackageCard(
    new(width, height), skin,
    new DisplayCoinArea(MathF.Min(height - 44, 200)) { X = -width / 2 + 132, Y = 8 },
    new PackageDisplayArea(columns: height > 230 ? 3 : 4, cell: height > 230 ? 108 : 88) { X = -28, Y = 4 },
    new CommonBuyButton(270, 120) { X = width / 2 - 162 });

/// <summary>For an offer of one package: a large heap, the other goods in a line, a large button.</summary>
public sealed class PackageShowcase(float width, float height, Skin skin, float footer = 200) : PackageCard(
    new(width, height), skin,
    new DisplayCoinArea(300) { Y = height / 2 - 175 },
    new PackageDisplayArea(columns: 4, cell: 164) { Y = (footer - 340) / 2 },
    new CommonBuyButton(520, 156) { Y = -height / 2 + 108 });

/// <summary>For a package of coins and one more thing: the two side by side, equally large.</summary>
public sealed class PackagePair(float width, float height, Skin skin) : PackageCard(
    new(width, height), skin,
    new DisplayCoinArea(300) { Position = new(-190, 50) },
    new PackageDisplayArea(columns: 1, cell: 310) { Position = new(200, 28) },
    new CommonBuyButton(520, 156) { Y = -height / 2 + 108 });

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
